/*
 * Runs the full training questionnaire in its own flow, starting from the powerbuilding variant.
 * TrainingSteps first fills the signUp slice through beginTrainingUpdate and shows a loading view
 * meanwhile; on success it mounts the step stack, otherwise it navigates back. From then on the
 * flow in the store picks the list of steps, so an answer in ProgramSelection changes what
 * follows.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { masterScreens } from '#/onboarding/masterScreens'
import { FlowState } from '#/state/slices/flowState'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { LoadingView } from '#/ui/LoadingView'
import { LegacyQuestionnaire, LegacyStack, type StepScreens } from '../flow/LegacyStack'
import { beginTrainingUpdate } from './beginTrainingUpdate'
import {
  UserBlockLengthPreference,
  UserBlockOrDUPPreference,
  UserCompPreference,
  UserDeloadPreference,
  UserRepPreference,
} from './preferenceSteps'
import ProgramSelection from './ProgramSelection'
import TrainingDays from './TrainingDays'
import UserBridgeBlocks from './UserBridgeBlocks'
import UserMaxes from './UserMaxes'
import UserMeetDay from './UserMeetDay'
import UserPeriodization from './UserPeriodization'
import UserProgramFocus from './UserProgramFocus'
import UserTechnique from './UserTechnique'
import UserWeaknesses from './UserWeaknesses'

/**
 * Covers the steps of both flows, so the same map serves whichever list is chosen. The keys are
 * the step names.
 */
const screens: StepScreens = {
  UserRepPreference,
  UserDeloadPreference,
  UserBlockLengthPreference,
  UserBlockOrDUPPreference,
  UserCompPreference,
  ProgramSelection,
  UserProgramFocus,
  TrainingDays,
  UserMeetDay,
  UserPeriodization,
  UserBridgeBlocks,
  UserMaxes,
  UserTechnique,
  UserWeaknesses,
}

const { TrainingPartialPowerBuilding, TrainingPartialPowerlifting } = FlowState

/** All questions on training, for a lifter's next program. */
const UpdateTrainingStack = () => (
  <LegacyQuestionnaire flow={TrainingPartialPowerBuilding}>
    <TrainingSteps />
  </LegacyQuestionnaire>
)
export default UpdateTrainingStack

/** The answer to one of the first steps decides which ones follow. */
function TrainingSteps() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  // The stack waits for this because pages such as UserMaxes copy stored answers into local state
  // on their first render and would hold on to old values if mounted before the fill.
  const [isBegun, setBegun] = useState(false)
  useEffect(() => {
    void dispatch(beginTrainingUpdate()).then(isFilled => (isFilled ? setBegun(true) : navigation.goBack()))
  }, [dispatch, navigation])

  // Any flow but the powerlifting one falls back to the powerbuilding steps.
  const isPowerlifter = useTypedSelector(({ signUp }) => signUp.flow === TrainingPartialPowerlifting)
  const steps = masterScreens[isPowerlifter ? TrainingPartialPowerlifting : TrainingPartialPowerBuilding]!
  return isBegun ? <LegacyStack steps={steps} screens={screens} /> : <LoadingView text="" />
}
