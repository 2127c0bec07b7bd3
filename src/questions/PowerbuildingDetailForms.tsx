/*
 * Three questions that tune a powerbuilding program: one on a scale and two with a list of body
 * parts. Each form only translates between what its caller stores and what ScaleQuestion or
 * SingleChoiceQuestion works with; checking and drawing happen there. The scale hands back a mark,
 * the lists hand back a position counted from 0.
 */
import { ScaleQuestion } from './ScaleQuestion'
import { SingleChoiceQuestion } from './SingleChoiceQuestion'

/** The balance of a powerbuilding program. A stored focus counts from 0, the scale from its `min`. */
export const PowerbuildingDetailUiData1 = {
  min: 1,
  minLabel: 'Mostly powerlifting',
  max: 5,
  maxLabel: 'Mostly bodybuilding',
}
/**
 * Chosen at first when plFocus is absent altogether, which differs from -1, where no mark is
 * chosen.
 */
const MIDDLE = 3

interface PowerbuildingDetailFormValues1 {
  value: number
}
interface PowerbuildingDetailFormValues2 {
  selectedIndex: number
}
type PowerbuildingDetailFormValues3 = PowerbuildingDetailFormValues2

interface Form1Props {
  /** -1: not answered, so nothing is chosen at first. */
  plFocus?: number
  onSubmit: (values: PowerbuildingDetailFormValues1) => void
}

/**
 * Shifts the focus by the scale's min: 0 becomes mark 1, 4 becomes mark 5, and -1 becomes 0, which
 * lies off the scale and is refused on "Next". The way out isn't shifted back: onSubmit gets the
 * mark itself, 1 to 5.
 */
export const PowerbuildingDetailForm1 = ({ plFocus, onSubmit }: Form1Props) => (
  <ScaleQuestion
    sectionLabel="Periodization"
    title="How do you want to focus your powerbuilding program?"
    scale={PowerbuildingDetailUiData1}
    value={plFocus === undefined ? MIDDLE : plFocus + PowerbuildingDetailUiData1.min}
    explainer={[
      'At the powerlifting end, more of your training is shifted to powerlifting/compound main lifts, with less work on accessory/single joint exercise overall.',
      'At the bodybuilding end, you might only do powerlifting/compound main lifts once per week with most of your work focused on accessory/single joint exercise volume.',
    ]}
    onSubmit={value => onSubmit({ value })}
  />
)

const options = (...titles: string[]) => titles.map(title => ({ title }))
/**
 * Answers are positions in these lists, so reordering or inserting a title changes what an
 * existing number means: 2 is "Chest" here.
 */
const upperBody = options('Back', 'Biceps', 'Chest', 'Shoulders', 'Triceps')
const lowerBody = options('Calves', 'Glutes', 'Hamstrings', 'Quads')

const bodyPart = {
  sectionLabel: 'Periodization',
  columns: 2,
  explainer: 'This will slightly shift the emphasis of your training toward the chosen body part.',
} as const

interface Form2Props {
  upperFocus?: number
  onSubmit: (values: PowerbuildingDetailFormValues2) => void
}

export const PowerbuildingDetailForm2 = ({ upperFocus, onSubmit }: Form2Props) => (
  <SingleChoiceQuestion
    {...bodyPart}
    title="What upper body part do you most want to improve?"
    options={upperBody}
    answer={upperFocus}
    onSubmit={selectedIndex => onSubmit({ selectedIndex })}
  />
)

interface Form3Props {
  lowerFocus?: number
  onSubmit: (values: PowerbuildingDetailFormValues3) => void
}

export const PowerbuildingDetailForm3 = ({ lowerFocus, onSubmit }: Form3Props) => (
  <SingleChoiceQuestion
    {...bodyPart}
    title="What lower body part do you most want to improve?"
    options={lowerBody}
    answer={lowerFocus}
    onSubmit={selectedIndex => onSubmit({ selectedIndex })}
  />
)
