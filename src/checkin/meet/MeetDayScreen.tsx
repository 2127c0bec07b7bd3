import { useEffect, useState } from 'react'
import { Units, unitOfIndex } from '#/exercises/settings/Units'
import { COMPETITION_EXERCISES, COMPETITION_LIFTS, type MeetDayRecord } from '#/model/meetDay'
import { METRIC_INDEX } from '#/model/units'
import { openScreen } from '#/navigation/openScreen'
import { onServerReached } from '#/program/checkin/onServerReached'
import { isSame } from '#/state/isSame'
import { showAlert } from '#/state/platform/alert'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { Button } from '#/ui/buttons/Button'
import { InfoButton } from '#/ui/buttons/InfoButton'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { handleKGConvert, hasResults, isPlanned } from './attempts'
import { LiftCard } from './LiftCard'
import {
  backupMeetDayNumbers,
  createFirstAttempts,
  createMeetDayNumbers,
  selectAttempts,
  selectMeetDay,
} from './meetDay'
import { MeetDayBottomSheet } from './MeetDayBottomSheet'
import { useMeetLifts } from './useMeetLifts'

/** Plans the meet as soon as the server can be asked whether it is planned already. */
function usePlanning(meetDay: MeetDayRecord | undefined, areLiftsLoaded: boolean) {
  const dispatch = useAppDispatch()
  const isLoaded = useTypedSelector(({ firestore }) => firestore.data.userProgram !== undefined)
  const isMissing = isLoaded && areLiftsLoaded && !isPlanned(meetDay)
  useEffect(
    () => (isMissing ? onServerReached(() => void dispatch(createFirstAttempts())) : undefined),
    [isMissing, dispatch],
  )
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
  return pressed === 1
}

/** Guides the lifter through the nine attempts of their meet, without a signal, too. */
export default function MeetDayScreen() {
  const dispatch = useAppDispatch()
  const meetDay = useTypedSelector(selectMeetDay)
  const planned = useTypedSelector(selectAttempts, isSame)
  const { exercises, isConfirmed } = useMeetLifts()
  const [unitIndex, setUnitIndex] = useState<number>(METRIC_INDEX)
  const [isExplained, setExplained] = useState(false)
  usePlanning(meetDay, isConfirmed)

  function complete() {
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
          const attempts = planned?.[lift]
          const max = handleKGConvert(exercises?.[COMPETITION_EXERCISES[lift]]?.max) ?? 0
          const units = unitOfIndex(unitIndex)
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
