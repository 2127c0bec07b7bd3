/*
 * Renders one question per competition lift and writes each answer to the signUp slice, with no
 * state of its own. The caller picks the field and supplies the texts; isAnsweredForAll checks the
 * same field, so a page can hold back its button until the three lifts are answered.
 */
import { View } from 'react-native'
import { ORVANE_MOVEMENTS } from '#/model/movements'
import type { UserLiftingData } from '#/model/detailsTypes'
import type { CompetitionLift } from '#/model/types'
import { updateLiftingData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { StyledSectionDescription } from '../kit/page'
import { Answers } from './Answers'
import { isAnswered } from './stepRules'

type LiftField = 'style' | 'weakness'

/**
 * One unanswered lift is enough to make this false; every stops at the first one it meets.
 */
export const isAnsweredForAll = (lifts: UserLiftingData, field: LiftField) =>
  ORVANE_MOVEMENTS.every(lift => isAnswered(lifts[lift][field]))

interface LiftAnswersProps {
  field: LiftField
  questions: Record<CompetitionLift, { title: string; options: readonly string[] }>
}

/** The same question on each of the three lifts. */
export function LiftAnswers({ field, questions }: LiftAnswersProps) {
  const dispatch = useAppDispatch()
  const lifts = useTypedSelector(({ signUp }) => signUp.userLiftingData)
  return ORVANE_MOVEMENTS.map(lift => {
    const { title, options } = questions[lift]
    // Spreading lifts[lift] sends the lift's other values along with the new one, so answering
    // style carries weakness and max unchanged.
    return (
      <View key={lift}>
        <StyledSectionDescription>{title}</StyledSectionDescription>
        <Answers
          question={title}
          options={options}
          answer={lifts[lift][field]}
          onAnswer={answer => dispatch(updateLiftingData({ [lift]: { ...lifts[lift], [field]: answer } }))}
        />
      </View>
    )
  })
}
