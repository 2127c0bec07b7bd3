/*
 * Reads a max as text in either unit and has one lift's attempts planned from it again. The route
 * gives the lift and the values to start with; later edits live in local state. An update runs in
 * a fixed order: check the text, ask if marks would be lost, write in kilograms, and leave only if
 * the write succeeded.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { TextInput } from 'react-native-paper'
import { Units, unitOfIndex } from '#/exercises/settings/Units'
import { replaceLocalDecimalWithDot } from '#/model/numbers'
import type { CompetitionLift } from '#/model/types'
import type { MainRoutes } from '#/navigation/routes'
import { showAlert } from '#/state/platform/alert'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { Button } from '#/ui/buttons/Button'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { MaterialInput } from '#/ui/inputs/MaterialInput'
import { keepFocus } from '#/ui/keepFocus'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { HEAVIEST } from '#/workout/logging/setForm'
import { hasMarks } from './attempts'
import { selectMeetDay, updateEstimatedMax } from './meetDay'
import { isWeight, resultInKilograms } from './meetResults'

async function mayWipe(lift: CompetitionLift): Promise<boolean> {
  const pressed = await showAlert('Update Max?', `New attempts take the place of your ${lift} marks.`, [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Update Max', style: 'destructive' },
  ])
  // Position 1 is the Update Max button in the list above.
  return pressed === 1
}

/** Takes the max that the lifter expects of themselves: their three attempts follow from it. */
export default function UpdateMaxScreen({
  navigation,
  route: { params },
}: NativeStackScreenProps<MainRoutes, 'UpdateMaxScreen'>) {
  const { lift } = params
  const dispatch = useAppDispatch()
  // The question is needed only here, as updateEstimatedMax replaces the lift's whole entry and
  // sets each status back to pending.
  const isMarked = useTypedSelector(state => hasMarks(selectMeetDay(state)?.[lift]))
  const [max, setMax] = useState(params.max)
  // Changing the unit later doesn't convert the text: 400 typed for pounds then reads as 400 kg,
  // and is checked against the limit for kilograms.
  const [unitIndex, setUnitIndex] = useState(params.units === 'kg' ? 1 : 0)
  const units = unitOfIndex(unitIndex)
  const [isRefused, setRefused] = useState(false)

  async function update() {
    // An empty text is allowed although isWeight refuses it. Number('') is 0, and an estimate of 0
    // plans attempts of 0, which describeAttempt shows as N/A.
    const isValid = max === '' || isWeight(max, units)
    setRefused(!isValid)
    if (!isValid || (isMarked && !(await mayWipe(lift)))) return
    const isDone = await dispatch(updateEstimatedMax(lift, resultInKilograms(Number(max), units)))
    // The lifter may have left while the write was under way; going back then would close some
    // other screen. After a failure the screen stays, with the text as typed.
    if (isDone && navigation.isFocused()) navigation.goBack()
  }

  return (
    <MainContainer>
      <ModalScreenHeader singleRow title="Update Max" />
      <MaterialScrollContainer gap="m">
        <Units selectedIndex={unitIndex} onSelectedIndexChange={setUnitIndex} />
        <MaterialInput
          mode="outlined"
          label="Max"
          placeholder="enter max"
          keyboardType="decimal-pad"
          returnKeyType="done"
          selectTextOnFocus={!!max}
          value={max}
          onChangeText={text => setMax(replaceLocalDecimalWithDot(text))}
          onSubmitEditing={() => void update()}
          errorMessage={isRefused ? `The max must be a number from 0 to ${HEAVIEST[units]}.` : undefined}
          right={<TextInput.Affix text={units} />}
          style={{ textAlign: 'right' }}
        />
        <Button {...keepFocus} variant="primary" size="large" onPress={() => void update()}>
          Update Max
        </Button>
      </MaterialScrollContainer>
    </MainContainer>
  )
}
