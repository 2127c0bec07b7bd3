/*
 * Lists past weighings in editable rows and saves one correction at a time. Focus or a change in a
 * row goes to edit, which makes that weighing the current one and keeps its text under the day and
 * id; getText then shows this text in place of the stored weight. Save turns the current row's
 * text into kilograms, checks it and dispatches the update. Texts typed in other rows stay
 * visible, but are not written until their row is current again.
 */
import { useState } from 'react'
import { FlatList } from 'react-native'
import { toStoredWeight } from '#/model/shownWeight'
import { updateWeightLogItem, type Weighing } from '#/program/weight/weightLog'
import { showAlert } from '#/state/platform/alert'
import { useAppDispatch } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { Button } from '#/ui/buttons/Button'
import { Header } from '#/ui/headers/Header'
import { Footer } from '#/ui/layout/Footer'
import { MainContainer } from '#/ui/layout/MainContainer'
import { AboveKeyboard } from '#/ui/platform/AboveKeyboard'
import { KeyboardScrollView } from '#/ui/platform/KeyboardScrollView'
import { IconTitle } from '../IconTitle'
import { useUnitsIndex } from './useUnitsIndex'
import { useWeightHistory } from './useWeightHistory'
import { WeighingRow } from './WeighingRow'
import { checkWeighing, getWeightText, type TypedWeight } from './weightText'

/** Ids are only different within a day. */
const getKey = ({ day, id }: Weighing) => `${day}/${id}`

/** All weighings, each of which can be corrected. */
export default function BodyWeightHistoryScreen() {
  const dispatch = useAppDispatch()
  const unitsIndex = useUnitsIndex()
  const { weighings, isReading } = useWeightHistory()
  // Each text is kept with the unit it was typed in, so a change of units converts it instead of
  // reading 81 kilograms as 81 pounds.
  const [typed, setTyped] = useState<Record<string, TypedWeight>>({})
  const [current, setCurrent] = useState<Weighing>()
  const [isSaving, setSaving] = useState(false)

  const getText = (weighing: Weighing) => getWeightText(weighing.weight, unitsIndex, typed[getKey(weighing)])

  function edit(weighing: Weighing, text: string) {
    setCurrent(weighing)
    setTyped(texts => ({ ...texts, [getKey(weighing)]: { text, unitsIndex } }))
  }

  async function save(weighing: Weighing) {
    // The text is already in the present unit: "81" typed in kilograms shows as 178.60 in pounds
    // and is stored as about 81.01. An emptied field counts as 0, which the check refuses.
    const kilograms = toStoredWeight(Number(getText(weighing)), unitsIndex)
    const fault = checkWeighing(kilograms)
    if (fault) return showAlert(fault)
    // Until the update ends the rows are read-only and the button is disabled, so no second save
    // can overlap this one.
    setSaving(true)
    const isSaved = await dispatch(updateWeightLogItem(weighing, kilograms))
    setSaving(false)
    if (!isSaved) void showAlert('Update failed')
  }

  return (
    <MainContainer isLoading={isReading && !weighings.length}>
      <Header title={<IconTitle icon="scale-1">Body Weight History</IconTitle>} />
      <FlatList
        data={weighings}
        keyExtractor={getKey}
        renderItem={({ item }) => (
          <WeighingRow
            timestamp={item.timestamp}
            text={getText(item)}
            unitsIndex={unitsIndex}
            isCurrent={!!current && getKey(item) === getKey(current)}
            readOnly={isSaving}
            onEdit={text => edit(item, text)}
          />
        )}
        renderScrollComponent={props => <KeyboardScrollView {...props} />}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: spacing.m }}
      />
      <AboveKeyboard style={{ paddingTop: spacing.s }}>
        <Footer>
          <Button
            variant="primary"
            size="large"
            disabled={!current || isSaving}
            onPress={() => current && void save(current)}
          >
            Save
          </Button>
        </Footer>
      </AboveKeyboard>
    </MainContainer>
  )
}
