/*
 * Lets the lifter choose one of the `ENGINES` and saves the choice when Update is pressed. The
 * selection is an index into that list, and it starts from the engine in the route's parameters.
 * Update looks the index up: where it finds no engine it only shows the error, otherwise it writes
 * the engine, clears the kept answers and goes back.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { View } from 'react-native'
import type { SettingsRoutes } from '#/navigation/routes'
import { updateNextZandrelEngine } from '#/program/making/detailsWriters'
import { updateSignUpData } from '#/state/slices/signUp'
import { useAppDispatch } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText2, BodyText3, ErrorText, HeadlineText, LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { MUST_SELECT_AN_OPTION } from '#/ui/forms/validationMessages'
import { SelectItem } from '#/ui/selection/SelectItem'
import { SingleSelect } from '#/ui/selection/SingleSelect'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { EngineDrawing } from './EngineDrawing'
import { ENGINES } from './engines'

type Props = NativeStackScreenProps<SettingsRoutes, 'TrainingEngineScreen'>

/** Which engine makes the lifter's next program. */
export default function TrainingEngineScreen({ navigation, route }: Props) {
  const dispatch = useAppDispatch()
  // Worked out for the first render only, so parameters that change later don't move the
  // selection. 'pyrrel' gives 1; null or an unknown engine gives -1, which is no place in the
  // list.
  const [selected, setSelected] = useState(() =>
    ENGINES.findIndex(({ engine }) => engine === route.params?.nextZandrelEngine),
  )
  // Kept apart from the selection, so that the error shows after a press of Update and not as soon
  // as the screen opens with nothing chosen.
  const [isMissing, setMissing] = useState(false)
  const update = () => {
    const chosen = ENGINES[selected]
    // `ENGINES[-1]` is undefined, so this catches the missing choice. Nothing is written and the
    // screen stays open.
    if (!chosen) return setMissing(true)
    // The write isn't awaited, so going back doesn't depend on how long it takes.
    void updateNextZandrelEngine(chosen.engine)
    dispatch(updateSignUpData({ keptAnswers: {} })) // a change of program that was left half-way may have another one
    navigation.goBack()
  }
  return (
    <SettingsScreen>
      <View style={{ gap: spacing.m }}>
        <SingleSelect
          data={ENGINES}
          selectedIndex={selected}
          onSelectedIndexChange={index => {
            // A choice answers the error, so it goes away here without another press of Update.
            setSelected(index)
            setMissing(false)
          }}
          keyExtractor={({ title }) => title}
          renderItem={({ item, isSelected }) => (
            <SelectItem
              isSelected={isSelected}
              backgroundColor="bgTertiary"
              selectionColor="bgTertiary"
              leftComponent={<EngineDrawing engine={item.engine} />}
              rightComponent={
                <SvgIcon
                  type="check-circle"
                  variant={isSelected ? 'filled' : 'line'}
                  semanticColor={isSelected ? 'primary' : 'labelTertiary'}
                />
              }
            >
              <HeadlineText semanticColor="labelPrimary">{item.title}</HeadlineText>
              {item.isRecommended && <LabelMediumText semanticColor="primary">Recommended</LabelMediumText>}
              <BodyText2 semanticColor="labelPrimary">{item.subtitle}</BodyText2>
              <BodyText3 semanticColor="labelSecondary">{item.description}</BodyText3>
            </SelectItem>
          )}
        />
        {isMissing && <ErrorText>{MUST_SELECT_AN_OPTION}</ErrorText>}
        <BodyText3 semanticColor="labelSecondary">
          Selection will take effect the next time you create new training or modify existing training.
        </BodyText3>
        <Button variant="primary" size="normal" onPress={update}>
          Update
        </Button>
      </View>
    </SettingsScreen>
  )
}
