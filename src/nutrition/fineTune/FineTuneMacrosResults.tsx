/*
 * Reads the lifter's stored nutrition data and the freshly computed targets from the store, hands
 * both to the cards for comparison, and saves the new targets on a button press. Until both are
 * there it shows a loading state. After a save it opens today's log.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { selectProgram } from '#/program/documents/programDocuments'
import { getFineTunedTargets } from '#/program/targets/fineTunedTargets'
import { saveFineTunedTargets } from '#/program/targets/updatedMacros'
import { isSame } from '#/state/isSame'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { BackButtonWithText } from '#/ui/buttons/BackButtonWithText'
import { Button } from '#/ui/buttons/Button'
import { Header } from '#/ui/headers/Header'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { BottomSafeArea } from '#/ui/settings/BottomSafeArea'
import { openToday } from '../logging'
import { AdjustedTargets } from './AdjustedTargets'
import { Explanation } from './Explanation'

/** Offers targets that follow from the last week's food and weight, beside the present ones. */
export default function FineTuneMacrosResults() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const stored = useTypedSelector(state => selectProgram(state).programDetails2?.userNutritionData)
  // isSame compares the old and new results, so an equal result in a new object does not cause
  // another render.
  const results = useTypedSelector(getFineTunedTargets, isSame)
  const [isSaving, setSaving] = useState(false)
  // Stored data without results means that there is nothing to offer, and the effect then leaves
  // the screen. Without stored data the screen just keeps loading.
  const hasNone = !!stored && !results
  useEffect(() => {
    if (hasNone) navigation.goBack()
  }, [hasNone, navigation])

  if (!stored || !results) return <MainContainer isLoading />

  async function save() {
    // TypeScript does not carry the check above into a hoisted function, so the results are
    // narrowed again here.
    if (!results) return
    // Set before the await, so that the disabled button cannot start a second save.
    setSaving(true)
    await dispatch(saveFineTunedTargets(results))
    openToday()
  }

  return (
    <MainContainer>
      <Header leftComponent={<BackButtonWithText />} />
      <MaterialScrollContainer gap="m">
        <AdjustedTargets stored={stored} results={results} />
        <Explanation previousTdee={stored.currentTdee} results={results} />
        <Button variant="primary" size="large" disabled={isSaving} onPress={() => void save()}>
          Save New Macro Targets
        </Button>
        <BottomSafeArea />
      </MaterialScrollContainer>
    </MainContainer>
  )
}
