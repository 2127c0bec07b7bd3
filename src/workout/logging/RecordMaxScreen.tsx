/*
 * Takes a one-rep or ten-rep max as text, checks it and stores it through `updateUserMax`, then
 * goes back. The route names the exercise and the kind of max, and gives the unit to begin with.
 * Text, unit, bodyweight and bands all feed `fault`, which is worked out on each render but shown
 * only after a press on the save button. If storing fails, the screen stays open with the button
 * enabled again.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { TextInput } from 'react-native-paper'
import type { WeightUnit } from '#/model/exerciseTypes'
import { replaceLocalDecimalWithDot } from '#/model/numbers'
import type { MainRoutes } from '#/navigation/routes'
import { updateUserMax } from '#/program/exercises/maxes'
import { useAppDispatch } from '#/state/store'
import { BodyText3 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { MaterialInput } from '#/ui/inputs/MaterialInput'
import { Footer } from '#/ui/layout/Footer'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { Row } from '#/ui/layout/Row'
import { AboveKeyboard } from '#/ui/platform/AboveKeyboard'
import { countBands } from './bands'
import { BodyweightAndBands } from './BodyweightAndBands'
import { HEAVIEST } from './setForm'
import { Units, unitOfIndex } from '#/exercises/settings/Units'
import { useBands } from './useBands'

const maxes = {
  '1RM': { name: '1 Rep Max', subtitle: 'Loads will be calculated based on this number' },
  '10RM': {
    name: '10 Rep Max',
    subtitle: 'Certain training protocols and estimated 1RMs rely on this number',
  },
}

/** Why a max can't be stored yet. Only a ten-rep max can do without a weight. */
function findMaxFault(max: string, units: WeightUnit, canBeEmpty: boolean): string | undefined {
  // An empty text that is allowed goes on to the range check and passes it, as `Number` turns it
  // into 0.
  if (!max && !canBeEmpty) return 'Enter the max.'
  // Text that is no number becomes NaN, which fails both comparisons, so '12a' gets the range
  // message just as -5 does. Both ends of the range are allowed.
  const isMax = Number(max) >= 0 && Number(max) <= HEAVIEST[units]
  return isMax ? undefined : `The max must be a number from 0 to ${HEAVIEST[units]}.`
}

/** Lets the lifter type an exercise's max. */
export default function RecordMaxScreen({
  navigation,
  route,
}: NativeStackScreenProps<MainRoutes, 'RecordMaxScreen'>) {
  const { shortcode, initialUnits, type = '1RM', previousMax } = route.params
  const { name, subtitle } = maxes[type]
  const dispatch = useAppDispatch()
  // The index that `Units` works with: 0 for 'lb' in upper or lower case, 1 for anything else.
  const [unitIndex, setUnitIndex] = useState(initialUnits.toLowerCase() === 'lb' ? 0 : 1)
  const units = unitOfIndex(unitIndex)
  // A previous max of 0 leaves the field empty, as a missing one does.
  const [max, setMax] = useState(previousMax ? String(previousMax) : '')
  const [isChecked, setChecked] = useState(false)
  const [isSaving, setSaving] = useState(false)
  const [usingBodyweight, setUsingBodyweight] = useState(false)
  const { usesBands, setUsesBands, bands, bandsButtons } = useBands(units)
  // Switching the bands on isn't enough: a band has to be counted, or bodyweight be on, before a
  // ten-rep max may stay empty.
  const hasOtherLoad = usingBodyweight || countBands(bands) > 0
  const fault = findMaxFault(max, units, type === '10RM' && hasOtherLoad)

  async function save() {
    setChecked(true)
    if (fault) return
    setSaving(true)
    const exercise = { exerciseID: shortcode, type, bands, usingBodyweight }
    // An empty max that passed the check is sent as 0, and `bands` and `usingBodyweight` then say
    // what the load was.
    const isSaved = await dispatch(updateUserMax({ ...exercise, units, max: Number(max) }))
    setSaving(false)
    // The lifter may have left while the max was being stored; going back then would close another
    // screen.
    if (isSaved && navigation.isFocused()) navigation.goBack()
  }

  return (
    <MainContainer>
      <ModalScreenHeader title={`Update ${name}`} subtitle={subtitle} />
      <MaterialScrollContainer gap="m">
        <Units selectedIndex={unitIndex} onSelectedIndexChange={setUnitIndex} />
        <HorizontalLine />
        <MaterialInput
          mode="outlined"
          label={name}
          placeholder="Enter Max"
          keyboardType="decimal-pad"
          returnKeyType="done"
          value={max}
          onChangeText={text => {
            // The decimal sign must be a dot by the time `Number` reads the text: '102,5' would
            // give NaN and be refused.
            setMax(replaceLocalDecimalWithDot(text))
            // Typing hides the message until the next press on the save button, even if the text
            // is still wrong.
            setChecked(false)
          }}
          errorMessage={isChecked ? fault : undefined}
          right={<TextInput.Affix text={units} />}
          style={{ textAlign: 'right' }}
        />
        <Row justifyContent="flex-end">
          <BodyweightAndBands {...{ usingBodyweight, setUsingBodyweight, usesBands, setUsesBands }} />
        </Row>
        {usesBands && max !== '0' && (
          <MaterialCard backgroundColor="warningContainer">
            <BodyText3 semanticColor="onWarningContainer">
              Band tension will not be accounted for in your prescribed weights.
            </BodyText3>
          </MaterialCard>
        )}
        {bandsButtons}
        {usesBands && <HorizontalLine />}
      </MaterialScrollContainer>
      <AboveKeyboard>
        <Footer>
          <Button variant="primary" size="large" disabled={isSaving} onPress={() => void save()}>
            {`Save ${name}`}
          </Button>
        </Footer>
      </AboveKeyboard>
    </MainContainer>
  )
}
