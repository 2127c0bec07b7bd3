/*
 * Asks how one lift went: the best weight, whether it becomes the new max, and a verdict from a
 * fixed list. The card keeps no state: each value comes in with its setter, and a change goes to
 * the parent and returns as a prop. The footer either leads to the next card or submits the whole
 * review.
 */
import { StyleSheet, View } from 'react-native'
import type { WeightUnit } from '#/model/exerciseTypes'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText2, LabelLargeText } from '#/theme/Text'
import { MaterialTouchable, type MaterialTouchableProps } from '#/ui/buttons/MaterialTouchable'
import { RadioMark } from '#/ui/checks/RadioMark'
import { Switch } from '#/ui/checks/Switch'
import { Step } from '#/ui/headers/Step'
import { Row } from '#/ui/layout/Row'
import { Radios } from '#/ui/selection/Radios'
import { StepperValueInput } from '#/workout/logging/StepperValueInput'
import { NextButton } from '../steps/NextButton'
import { stepResult, VERDICTS } from './meetResults'

/**
 * The weight stays the text that was typed, so an empty or half-typed entry survives a render.
 * Numbers are made of it only where they are needed, as in stepResult.
 */
interface LiftPerformance {
  weight: string
  units: WeightUnit
}

/**
 * A card gets onNext or onSubmit. The rest object "step" carries it, and the presence of onSubmit
 * picks the button that shows loading.
 */
type TrainingPerformanceCardProps = {
  title: string
  performance: LiftPerformance
  setPerformance: (performance: LiftPerformance) => void
  updateMax: boolean
  onUpdateMaxChange: (updateMax: boolean) => void
  /**
   * A position in VERDICTS, so the order of that list gives the number its meaning.
   */
  feedbackIndex: number
  onFeedbackIndexChange: (index: number) => void
} & ({ onNext: () => void } | { onSubmit: () => Promise<void> })

/** How one lift went: on the platform, and in the program before. */
export function TrainingPerformanceCard({
  title,
  performance,
  setPerformance,
  updateMax,
  onUpdateMaxChange,
  feedbackIndex,
  onFeedbackIndexChange,
  ...step
}: TrainingPerformanceCardProps) {
  const { weight, units } = performance
  // The parent receives a whole new performance, so the units have to go along with each new text.
  const setWeight = (text: string) => setPerformance({ weight: text, units })
  return (
    <Step
      title={title}
      subtitle="Training Performance"
      footer={
        'onSubmit' in step ? (
          <NextButton showLoading onPress={step.onSubmit}>
            Finish Review
          </NextButton>
        ) : (
          <NextButton onPress={step.onNext} />
        )
      }
    >
      <StepperValueInput
        canEdit
        label={`Best ${title}`}
        placeholder="weight"
        value={weight}
        units={units}
        onChangeText={setWeight}
        handleChange={direction => setWeight(stepResult(weight, units, direction))}
      />
      <Row justifyContent="space-between">
        <BodyText1 style={styles.shrinking}>Update Max?</BodyText1>
        <Switch accessibilityLabel="Update Max?" value={updateMax} onValueChange={onUpdateMaxChange} />
      </Row>
      <View role="radiogroup" aria-label="Training Performance">
        <Radios
          data={VERDICTS}
          keyExtractor={({ text }) => text}
          selectedIndex={feedbackIndex}
          onSelectedIndexChange={onFeedbackIndexChange}
        >
          {({ choice, touch }) => (
            <RadioButtonRow {...choice.item} isSelected={choice.isSelected} touch={touch} />
          )}
        </Radios>
      </View>
    </Step>
  )
}

interface RadioButtonRowProps {
  text: string
  description: string
  isSelected: boolean
  /**
   * Comes from Radios and has to be spread on the touchable, or a press on the row would choose
   * nothing.
   */
  touch: MaterialTouchableProps
}

const RadioButtonRow = ({ text, description, isSelected, touch }: RadioButtonRowProps) => (
  <MaterialTouchable {...touch}>
    <Row gap="m" paddingVertical="s">
      <RadioMark isSelected={isSelected} />
      <View style={styles.shrinking}>
        <BodyText2>{text}</BodyText2>
        <LabelLargeText semanticColor="onSurfaceVariant">{description}</LabelLargeText>
      </View>
    </Row>
  </MaterialTouchable>
)

/**
 * Lets the text take the remaining width and wrap, instead of pushing the switch or the radio mark
 * aside.
 */
const styles = StyleSheet.create({ shrinking: { flex: 1, gap: spacing.xs } })
