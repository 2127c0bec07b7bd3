/*
 * Asks three questions on the focus of a powerbuilding program, all on one page. The list of
 * questions drives both the rendering and the check for completeness, and each answer is written
 * under its field in the powerbuilding object of the slice.
 */
import { Fragment } from 'react'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import type { StepProps } from '../flow/LegacyStack'
import { ContentWrapper, StyledSectionHeader } from '../kit/page'
import { Answers } from './Answers'
import { isAnswered } from './stepRules'
import { TrainingStep } from './TrainingStep'

/**
 * Each field is a key of the stored powerbuilding object. as const keeps the keys as literal
 * types, without which focus[field] wouldn't type-check. A question added here is also required
 * before the lifter can go on.
 */
const questions = [
  {
    field: 'plFocus',
    title: 'How do you want to focus your powerbuilding program?',
    options: [
      '70% Powerlifting / 30% Bodybuilding',
      '60% / 40%',
      '50% / 50%',
      '40% / 60%',
      '30% Powerlifting / 70% Bodybuilding',
    ],
  },
  {
    field: 'upperFocus',
    title: 'What upper body part do you want to improve?',
    options: ['Back', 'Biceps', 'Chest', 'Shoulders', 'Triceps'],
  },
  {
    field: 'lowerFocus',
    title: 'What lower body part do you want to improve?',
    options: ['Calves', 'Glutes', 'Hamstrings', 'Quads'],
  },
] as const

export default function UserProgramFocus(step: StepProps) {
  const dispatch = useAppDispatch()
  const focus = useTypedSelector(({ signUp }) => signUp.userProgramData.powerbuilding)
  return (
    <TrainingStep {...step} isComplete={questions.every(({ field }) => isAnswered(focus[field]))}>
      {questions.map(({ field, title, options }, index) => {
        // The first question follows the page's top directly and needs no wrapper; index 0 is
        // falsy and gives a Fragment, which still accepts the key.
        const Section = index ? ContentWrapper : Fragment
        return (
          <Section key={field}>
            <StyledSectionHeader>{title}</StyledSectionHeader>
            <Answers
              question={title}
              options={options}
              answer={focus[field]}
              onAnswer={answer =>
                dispatch(updateProgramData({ powerbuilding: { ...focus, [field]: answer } }))
              }
            />
          </Section>
        )
      })}
    </TrainingStep>
  )
}
