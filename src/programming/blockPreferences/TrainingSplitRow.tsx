/*
 * Shows the split of squat and deadlift days as text, with a menu to change it. The menu reports
 * the index of the chosen text, and that index is itself the value handed on for storing, so the
 * order of the texts is part of the data's meaning.
 */
import { StyleSheet } from 'react-native'
import type { OrvaneBlockTypePreference } from '#/model/detailsTypes'
import { BodyText1, LabelLargeText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { ChoiceMenu } from './ChoiceMenu'
import { ContentRow } from './ContentRow'
import { EditButton } from './EditButton'

/** By the stored `trainingSplit`. */
const TRAINING_SPLITS = ['SQ/DL On Same Day', 'SQ/DL On Separate Days']

interface TrainingSplitRowProps {
  /**
   * Missing counts as 0, which reads "SQ/DL On Same Day"; the sample week in DayGroup makes the
   * same assumption.
   */
  trainingSplit?: number
  onChange: (data: Partial<OrvaneBlockTypePreference>) => void
}

/** Whether squat and deadlift share a day in this block. */
export const TrainingSplitRow = ({ trainingSplit = 0, onChange }: TrainingSplitRowProps) => (
  <ContentRow style={styles.row}>
    <BodyText1>Training Split</BodyText1>
    <Row gap="xs" style={styles.choice}>
      <LabelLargeText semanticColor="labelSecondary" style={styles.label}>
        {TRAINING_SPLITS[trainingSplit]}
      </LabelLargeText>
      <ChoiceMenu
        options={TRAINING_SPLITS}
        selectedIndex={trainingSplit}
        onSelectedIndexChange={index => onChange({ trainingSplit: index })}
        anchor={open => <EditButton onPress={open} accessibilityLabel="Change training split" />}
      />
    </Row>
  </ContentRow>
)

/**
 * The automatic left margin keeps the choice at the right edge even when it wraps below the title.
 */
const styles = StyleSheet.create({
  row: { flexWrap: 'wrap' },
  choice: { flexShrink: 1, marginLeft: 'auto' },
  label: { flexShrink: 1 },
})
