/*
 * Asks for the kind of program and keeps the questionnaire's flow in step with the answer. A press
 * on an option stores programIndex and program; useMatchingFlow sees the new index and stores the
 * flow that fits it. Steps are then read from that flow, and goOn rebuilds the navigation history
 * from them instead of just opening the next screen.
 */
import { useEffect } from 'react'
import { updateFlow, updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { getNewFlow, getNewRoutes } from '../flow/flowSwitching'
import { useFlowSteps, type StepProps } from '../flow/LegacyStack'
import { StyledPadding, StyledSectionHeader } from '../kit/page'
import { isAnswered } from './stepRules'
import { ProgramSelectionItem, tints } from './optionItems'
import { TrainingPage } from './TrainingStep'

const POWERBUILDING = 1

/**
 * The stored answer is programIndex, not the position here: powerbuilding is shown first but has
 * index 1. The program value doubles as icon name and list key, and as const keeps it a literal
 * type.
 */
const programs = [
  {
    programIndex: POWERBUILDING,
    program: 'powerbuilding',
    iconColor: tints.purple,
    title: 'Powerbuilding',
    sub1: 'Ideal for general strength & physique development, as well as off-season powerlifting training',
    sub2: 'Focuses your training on building muscle while improving your Squat, Bench & Deadlift',
    sub3: 'Much greater focus on accessories',
  },
  {
    programIndex: 0,
    program: 'powerlifting',
    iconColor: tints.blue,
    title: 'Powerlifting',
    sub1: 'Ideal for preparing for a meet or mock meet',
    sub2: 'Focuses your training on getting strong in Squat, Bench & Deadlift',
    sub3: 'Less focus on accessories',
  },
] as const

/** Only powerbuilders have a question on their focus: the answer decides which steps the questionnaire has. */
function useMatchingFlow(programIndex: number | null) {
  // No answer yet counts as not powerbuilding, since null === 1 is false.
  const dispatch = useAppDispatch()
  const current = useTypedSelector(({ signUp }) => signUp.flow)
  // Storing a different flow changes current and runs this effect again, so getNewFlow has to give
  // back the same flow once it matches the answer, or the effect would keep dispatching.
  useEffect(() => {
    dispatch(updateFlow(getNewFlow({ current, partialPowerBuilding: programIndex === POWERBUILDING })))
  }, [dispatch, current, programIndex])
}

export default function ProgramSelection({ navigation, route }: StepProps) {
  const dispatch = useAppDispatch()
  const answer = useTypedSelector(({ signUp }) => signUp.userProgramData.programIndex)
  const steps = useFlowSteps()
  useMatchingFlow(answer)

  /**
   * Behind the lifter, too, lie only steps of the chosen flow. Those that they came by stay, and with them their place
   * in the history.
   */
  function goOn() {
    // The last step has nothing after it, so next is undefined and the press does nothing.
    const next = steps[steps.findIndex(({ name }) => name === route.name) + 1]
    if (!next) return
    const stack = navigation.getState()
    const { index, routes } = getNewRoutes(steps, next.name)
    // Routes already in the history are reused as whole objects, found by name, which keeps their
    // keys and so their mounted screens. A step not visited yet gets its own name as key. This
    // relies on a step name occurring once in the history.
    navigation.reset({
      ...stack,
      index,
      routes: routes.map(({ name }) => stack.routes.find(each => each.name === name) ?? { name, key: name }),
    })
  }
  return (
    <TrainingPage isDisabled={!isAnswered(answer)} onPress={goOn}>
      <StyledSectionHeader>Select what to focus on</StyledSectionHeader>
      <StyledPadding />
      {programs.map(({ programIndex, program, ...texts }) => (
        <ProgramSelectionItem
          key={program}
          icon={program}
          {...texts}
          isSelected={answer === programIndex}
          onPress={() => dispatch(updateProgramData({ programIndex, program }))}
        />
      ))}
    </TrainingPage>
  )
}
