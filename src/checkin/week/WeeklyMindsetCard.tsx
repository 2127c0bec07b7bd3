/*
 * Draws the check-in step with the focus word field. The text lives in the check-in answers and
 * not here: each edit goes out through the control's change function and comes back as the field's
 * value. The text isn't checked, so an empty one is as good as any.
 */
import { StyleSheet } from 'react-native'
import { BodyText1 } from '#/theme/Text'
import { Step } from '#/ui/headers/Step'
import { leftByReturn } from '#/ui/inputs/leftByReturn'
import { MaterialInput } from '#/ui/inputs/MaterialInput'
import { NextButton } from '../steps/NextButton'
import type { CheckinControl } from './checkinAnswers'

/** Asks for a word to go by in the coming week. They may do without. */
export const WeeklyMindsetCard = ({ control: { answers, change } }: { control: CheckinControl }) => (
  <Step title="Weekly Mindset" subtitle="Sports Psychology" footer={<NextButton leftIcon="arrow-right" />}>
    <BodyText1>
      As you think about the week ahead, pick a focus word or phrase to help you perform your best. Choose
      something you can actively do each day.
    </BodyText1>
    <MaterialInput
      mode="outlined"
      multiline
      {...leftByReturn}
      returnKeyType="done"
      accessibilityLabel="Weekly Mindset"
      placeholder="My process-oriented word or phrase"
      value={answers.mindset}
      onChangeText={mindset => change({ mindset })}
      style={styles.field}
    />
  </Step>
)

/**
 * A minimum and not a fixed height, so that the multiline field isn't held to 100 when the text
 * needs more.
 */
const styles = StyleSheet.create({ field: { minHeight: 100 } })
