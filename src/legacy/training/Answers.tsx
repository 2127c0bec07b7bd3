/*
 * Draws the possible answers to a question as a column of large buttons and reports the position
 * of the one pressed. The parent holds the chosen answer.
 */
import {
  ButtonContainerFive,
  ButtonContainerFour,
  ButtonContainerSeven,
  ButtonContainerThree,
  ButtonContainerTwo,
  StyledLargeButton,
} from '../kit/page'

const columns = {
  2: ButtonContainerTwo,
  3: ButtonContainerThree,
  4: ButtonContainerFour,
  5: ButtonContainerFive,
  7: ButtonContainerSeven,
}

interface AnswersProps {
  /** For screen readers. */
  question: string
  /**
   * There must be 2, 3, 4, 5 or 7 of them, since only those counts have a column, and the cast
   * below hides any other from the type checker. The texts serve as keys, so they must differ.
   */
  options: readonly string[]
  /** The position of the chosen one. */
  answer: number | null | undefined
  recommended?: number
  onAnswer: (index: number) => void
}

/** The answers to a question, one below the other. */
export function Answers({ question, options, answer, recommended, onAnswer }: AnswersProps) {
  const Column = columns[options.length as keyof typeof columns]
  return (
    <Column aria-label={question}>
      {options.map((option, index) => (
        <StyledLargeButton
          key={option}
          alignLeft
          isSelected={answer === index}
          isRecommended={index === recommended}
          onPress={() => onAnswer(index)}
        >
          {option}
        </StyledLargeButton>
      ))}
    </Column>
  )
}

/**
 * No is position 0 and Yes is position 1, so onAnswer gets 1 for a yes.
 */
export const YesOrNo = (props: Omit<AnswersProps, 'options'>) => (
  <Answers options={['No', 'Yes']} {...props} />
)
