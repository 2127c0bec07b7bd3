/*
 * Shows the stored attempts of the three lifts as one card each, in the unit picked at the top,
 * and has them planned when they are missing. The attempts come from the store through
 * selectMeetDay, so whatever an operation writes returns here by that way; only the unit and the
 * explanation sheet are state of the screen. One button copies the record and moves on to the
 * review, the other replaces it, after a question if results would be lost.
 */
import { useEffect, useState } from 'react'
import { Units, unitOfIndex } from '#/exercises/settings/Units'
import { COMPETITION_EXERCISES, COMPETITION_LIFTS, type MeetDayRecord } from '#/model/meetDay'
import { METRIC_INDEX } from '#/model/units'
import { openScreen } from '#/navigation/openScreen'
import { showAlert } from '#/state/platform/alert'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { Button } from '#/ui/buttons/Button'
import { InfoButton } from '#/ui/buttons/InfoButton'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { handleKGConvert, hasResults } from './attempts'
import { LiftCard } from './LiftCard'
import { backupMeetDayNumbers, createFirstAttempts, createMeetDayNumbers, selectMeetDay } from './meetDay'
import { MeetDayBottomSheet } from './MeetDayBottomSheet'
import { selectMeetLifts, useMeetLifts } from './useMeetLifts'

/**
 * Plans the meet once, as soon as the device knows the lifts: what follows from them changes with the review. One that the
 * server lacks, too, is a failure that the lifter reads about.
 */
function usePlanning(meetDay: MeetDayRecord | undefined, areLiftsConfirmed: boolean) {
  const dispatch = useAppDispatch()
  const isLoaded = useTypedSelector(({ firestore }) => firestore.data.userProgram !== undefined)
  const areLiftsKnown = useTypedSelector(state => !!selectMeetLifts(state))
  // The squat stands for all three lifts, as a plan writes them together. Once the attempts reach
  // the store this turns false; while it stays true the effect doesn't run again, so a failed
  // creation isn't repeated in a loop.
  const isMissing = isLoaded && (areLiftsKnown || areLiftsConfirmed) && !meetDay?.squat
  useEffect(() => {
    if (isMissing) void dispatch(createFirstAttempts())
  }, [isMissing, dispatch])
}

async function mayWipe(meetDay: MeetDayRecord | undefined): Promise<boolean> {
  if (!hasResults(meetDay)) return true
  const pressed = await showAlert(
    'Re-Calculate Attempts?',
    'New attempts take the place of the marks and the review that you have entered.',
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Re-Calculate', style: 'destructive' },
    ],
  )
  // The answer is the position in the list of buttons: 0 is Cancel, 1 is Re-Calculate. Reordering
  // the buttons would turn the meaning around.
  return pressed === 1
}

/** Guides the lifter through the nine attempts of their meet, without a signal, too. */
export default function MeetDayScreen() {
  const dispatch = useAppDispatch()
  const meetDay = useTypedSelector(selectMeetDay)
  const { exercises, isConfirmed } = useMeetLifts()
  const [unitIndex, setUnitIndex] = useState<number>(METRIC_INDEX)
  const [isExplained, setExplained] = useState(false)
  usePlanning(meetDay, isConfirmed)

  function complete() {
    // Not awaited, so that the review opens without waiting for the copy to be written.
    void dispatch(backupMeetDayNumbers())
    openScreen('MeetDayReviewScreen', { userUnits: unitIndex })
  }
  async function recalculate() {
    if (await mayWipe(meetDay)) await dispatch(createMeetDayNumbers())
  }

  return (
    <MainContainer>
      <ModalScreenHeader
        singleRow
        title="Meet Day"
        icon={<InfoButton iconSize="medium" onPress={() => setExplained(true)} />}
      />
      <MaterialScrollContainer gap="m">
        <Units selectedIndex={unitIndex} onSelectedIndexChange={setUnitIndex} />
        {COMPETITION_LIFTS.map(lift => {
          const attempts = meetDay?.[lift]
          // In kilograms whatever unit is shown, and 0 while the exercises or the max are absent.
          const max = handleKGConvert(exercises?.[COMPETITION_EXERCISES[lift]]?.max) ?? 0
          const units = unitOfIndex(unitIndex)
          // A lift without attempts renders nothing, which leaves only the buttons and units until
          // the plan is there.
          return attempts && <LiftCard key={lift} {...{ lift, attempts, max, units }} />
        })}
        <Button variant="primary" size="large" onPress={complete}>
          Complete Meet
        </Button>
        <Button variant="secondary" size="large" onPress={() => void recalculate()}>
          Re-Calculate Attempts
        </Button>
      </MaterialScrollContainer>
      <MeetDayBottomSheet isVisible={isExplained} onClose={() => setExplained(false)} />
    </MainContainer>
  )
}
