/*
 * Asks for the unit system and keeps the choice in local state until the form is submitted. The
 * choice is an index into UNIT_TYPE_DATA, which supplies both the toggle's items and the stored
 * name.
 */
import { useState } from 'react'
import { updateBioData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { UNIT_TYPE_DATA } from '#/model/units'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { DefaultToggleItem } from '#/ui/inputs/DefaultToggleItem'
import { ToggleInput } from '#/ui/inputs/ToggleInput'
import { QuestionnaireForm } from '#/questions/QuestionnaireForm'
import { useStackNavigation } from '#/questions/useStackNavigation'

/**
 * Keyed by the entries of UNIT_TYPE_DATA, which are looked up here when the toggle is drawn.
 */
const names = { standard: 'Imperial', metric: 'Metric' }

export function UnitsScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const stored = useTypedSelector(({ signUp }) => signUp.userBioData.unitsIndex)
  const [chosen, choose] = useState(stored)

  function submit() {
    // Index and name are written together so that they keep naming the same system. An unchanged
    // choice writes nothing, but still goes on.
    if (chosen !== stored) dispatch(updateBioData({ unitsIndex: chosen, units: UNIT_TYPE_DATA[chosen] }))
    goOn()
  }
  return (
    <QuestionnaireForm sectionLabel="Initial Data" title="What units do you prefer to use?" onSubmit={submit}>
      <ToggleInput
        data={UNIT_TYPE_DATA}
        keyExtractor={system => system}
        renderItem={({ item, isSelected }) => (
          <DefaultToggleItem isSelected={isSelected}>{names[item]}</DefaultToggleItem>
        )}
        selectedIndex={chosen}
        onSelectedIndexChange={choose}
      />
      <ExplainerText>
        Selection for weight will influence how we display bar loads and body weights.
      </ExplainerText>
    </QuestionnaireForm>
  )
}
