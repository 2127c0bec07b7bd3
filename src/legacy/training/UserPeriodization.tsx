/*
 * Asks whether the lifter wants to choose periodization styles and, after a yes, shows one group
 * of answers for each lift and block. The groups come from a flat list built once at load, and the
 * answers sit in the slice as a style per block within each lift. A no completes the page
 * immediately, while a yes needs at least one style.
 */
import {
  choicesUiData,
  periodizationSubtypesUiData,
  periodizationTypesUiData,
  readStyles,
} from '#/onboarding/questions/program/periodizationStyles'
import { NO, YES } from '#/onboarding/questions/yesNo'
import { createUserProgramData } from '#/model/detailsDefaults'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { BodyText2 } from '#/theme/Text'
import type { StepProps } from '../flow/LegacyStack'
import { ContentWrapper, StyledSectionHeader } from '../kit/page'
import { Answers, YesOrNo } from './Answers'
import { isAnswered } from './stepRules'
import { TrainingStep } from './TrainingStep'

const QUESTION = 'Do you want to pick your own periodization styles?'

/**
 * Pairs each lift with each block, lift by lift. isFirst marks index 0 within a lift, so the
 * lift's name appears once, above its first block.
 */
const sections = periodizationTypesUiData.flatMap(({ lift }) =>
  periodizationSubtypesUiData.map(({ block, title }, index) => ({ lift, block, title, isFirst: !index })),
)
const liftNames = { squat: 'Squat', bench: 'Bench', deadlift: 'Deadlift' }

export default function UserPeriodization(step: StepProps) {
  const dispatch = useAppDispatch()
  const { periodizationYN, ...stored } = useTypedSelector(({ signUp }) => signUp.userProgramData)
  // Defaults stand in when no styles are stored, so the lookups by lift and block below have an
  // object to read.
  const periodization = stored.periodization ?? createUserProgramData().periodization
  // One chosen style is enough; the others may stay open. some also passes the index and the array
  // to isAnswered, so a second parameter there would change this check.
  const hasStyle = Object.values(readStyles(periodization)).some(isAnswered)
  return (
    <TrainingStep {...step} isComplete={periodizationYN === NO || (periodizationYN === YES && hasStyle)}>
      <StyledSectionHeader>{QUESTION}</StyledSectionHeader>
      <YesOrNo
        question={QUESTION}
        answer={periodizationYN}
        recommended={NO}
        onAnswer={answer => dispatch(updateProgramData({ periodizationYN: answer }))}
      />
      {periodizationYN === YES &&
        sections.map(({ lift, block, title, isFirst }) => (
          <ContentWrapper key={`${lift} ${block}`}>
            {isFirst && <StyledSectionHeader>{liftNames[lift]}</StyledSectionHeader>}
            <BodyText2 semanticColor="onSurfaceVariant">{title} Periodization</BodyText2>
            <Answers
              question={`${liftNames[lift]}, ${title}`}
              options={choicesUiData}
              answer={periodization[lift][block]}
              onAnswer={answer =>
                dispatch(
                  updateProgramData({
                    periodization: { ...periodization, [lift]: { ...periodization[lift], [block]: answer } },
                  }),
                )
              }
            />
          </ContentWrapper>
        ))}
    </TrainingStep>
  )
}
