/*
 * Builds the questionnaire steps that ask how the lifter likes to train, from one factory. A
 * question supplies its texts and two functions: one reads the chosen option's index out of the
 * signUp state, the other turns a tapped index into store actions. Dispatching those changes the
 * state, which renders the step again with the new choice marked. Icons passed beside the question
 * decide between picture cards and a plain list of answers.
 */
import { blockLengthQuestion } from '#/onboarding/questions/program/BlockLengthScreen'
import { blockPreferenceQuestion } from '#/onboarding/questions/program/BlockPreferenceScreen'
import { compPreferenceQuestion } from '#/onboarding/questions/program/CompPreferenceScreen'
import { deloadPreferenceQuestion } from '#/onboarding/questions/program/DeloadPreferenceScreen'
import type { StoredChoice } from '#/questions/singleChoiceScreen'
import { updateBioData } from '#/state/slices/signUp'
import { Store, useAppDispatch, useTypedSelector } from '#/state/store'
import type { LegacyIconName } from '#/ui/legacy/Icon'
import type { StepProps } from '../flow/LegacyStack'
import { StyledPadding, StyledSectionDescription, StyledSectionHeader } from '../kit/page'
import { Answers } from './Answers'
import { isAnswered } from './stepRules'
import { RepPreferenceItem, tints } from './optionItems'
import { TrainingStep } from './TrainingStep'

/**
 * The part of a stored choice that a step needs, so imported questions and the literal one below
 * both fit. The options' order matters, because an answer is stored as a position in it.
 */
type Preference = Pick<StoredChoice, 'options' | 'explainer' | 'read' | 'store'> & { title: string }

/**
 * Matched to options by position, like the icons. A question shown with icons can therefore have
 * two options at most, and needs an icon for each.
 */
const colors = [tints.purple, tints.blue]

/** Makes the step of a question on how the lifter likes to train. Answers that give reasons have a picture, too. */
const preferenceStep = (
  { title, options, explainer, read, store }: Preference,
  icons: readonly LegacyIconName[] = [],
) =>
  function PreferenceStep(step: StepProps) {
    const dispatch = useAppDispatch()
    // Subscribes to this one answer, so a change to it redraws the step and moves the selection.
    const answer = useTypedSelector(({ signUp }) => read(signUp))
    // Reads the state at the moment of the tap rather than at render. The question may return one
    // action or a list; wrapping and flattening handles both, and the actions are dispatched in
    // their order.
    const choose = (index: number) =>
      [store(index, Store.getState().signUp)].flat().forEach(action => dispatch(action))
    return (
      <TrainingStep {...step} isComplete={isAnswered(answer)}>
        <StyledSectionHeader>{title}</StyledSectionHeader>
        {explainer && <StyledSectionDescription>{explainer}</StyledSectionDescription>}
        {icons.length ? (
          <>
            <StyledPadding />
            {options.map(({ title: option, bulletPoints: [sub1 = '', sub2 = '', sub3 = ''] = [] }, index) => (
              <RepPreferenceItem
                key={option}
                icon={icons[index]!}
                iconColor={colors[index]!}
                title={option}
                {...{ sub1, sub2, sub3 }}
                isSelected={answer === index}
                onPress={() => choose(index)}
              />
            ))}
          </>
        ) : (
          <Answers
            question={title}
            options={options.map(option => option.title)}
            answer={answer}
            onAnswer={choose}
          />
        )}
      </TrainingStep>
    )
  }

/**
 * The components are created once, when the module loads. Calling the factory during a render
 * would give React a new component type each time and remount the step.
 */
export const UserRepPreference = preferenceStep(
  {
    title: 'Select your rep preference',
    options: [
      {
        title: 'Lower Rep Focus',
        bulletPoints: [
          'Ideal for those who respond well to lower reps',
          'The majority of training blocks will be in the 3-6 rep range',
          'Greater focus on comp specific lifts',
        ],
      },
      {
        title: 'Higher Rep Focus',
        bulletPoints: [
          'Ideal for those who respond to higher reps',
          'Training blocks will be in the 6-10 rep range',
          'Greater focus on exercise variations',
        ],
      },
    ],
    read: ({ userBioData }) => userBioData.repPreference,
    // Tapping "Higher Rep Focus" passes 1, stores repPreference 1, and the read above then marks
    // the second card.
    store: repPreference => updateBioData({ repPreference }),
  },
  ['powerbuilding', 'powerlifting'],
)
export const UserDeloadPreference = preferenceStep(deloadPreferenceQuestion, ['gear2', 'gear1'])
/**
 * Without icons the step lists only the option titles; bullet points are not shown.
 */
export const UserBlockLengthPreference = preferenceStep(blockLengthQuestion)
export const UserBlockOrDUPPreference = preferenceStep(blockPreferenceQuestion)
export const UserCompPreference = preferenceStep(compPreferenceQuestion, ['gear1', 'gear2'])
