/*
 * Lays out the three lift frequencies side by side, with one error line for all of them. For each
 * lift getField supplies the value and its handler, and the cell is a button while the value is 0
 * and a card once it is set. Both sit in a bottom sheet as its anchor. The button opens that
 * sheet, and so does the card unless onOpenWeek is given, in which case a press on the card goes
 * to the week instead.
 */
import { StyleSheet, View } from 'react-native'
import type { CompetitionLift } from '#/model/types'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { CaptionText, HeaderText4, LabelMediumText, LabelSmallText } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { PreferenceCard } from '#/ui/cards/PreferenceCard'
import { FieldError } from '#/ui/inputs/FieldError'
import { Circle } from '#/ui/layout/Circle'
import { Grid } from '#/ui/layout/Grid'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { FrequencyBottomSheet } from '../form/FrequencyBottomSheet'
import { EMPTY_FILL } from './emptyFill'

/**
 * The order is that of the columns, and the length matches the grid's three. The const assertion
 * keeps the names as literals, so they fit CompetitionLift.
 */
const LIFTS = [
  ['squat', 'SQ'],
  ['bench', 'BN'],
  ['deadlift', 'DL'],
] as const

interface FrequencyListProps {
  daysPerWeek: number
  /**
   * Called while rendering, for the cells and again for the error line, so it must be free of side
   * effects.
   */
  getField: (movement: CompetitionLift) => {
    value: number
    error?: string
    onChange: (value: number) => void
  }
  /** For a split that has a week already: there its frequencies can be changed. */
  onOpenWeek?: () => void
}

/**
 * The presence of onOpenWeek doubles as the sign that the split is made, which also sets the look
 * of the cards.
 */
export const FrequencyList = ({ daysPerWeek, getField, onOpenWeek }: FrequencyListProps) => (
  <View>
    <Grid columns={3}>
      {LIFTS.map(([movement, code]) => {
        // The field's own error is left out here: a single message under the grid covers the three
        // lifts, however many of them lack a value.
        const { value, onChange } = getField(movement)
        return (
          <FrequencyBottomSheet
            key={movement}
            movement={movement}
            daysPerWeek={daysPerWeek}
            frequency={value}
            onChange={onChange}
            anchor={open =>
              value ? (
                <FrequencyCard
                  movement={movement}
                  frequency={value}
                  isMade={!!onOpenWeek}
                  onPress={onOpenWeek ?? open}
                />
              ) : (
                <SelectFrequencyButton movement={movement} code={code} onPress={open} />
              )
            }
          />
        )
      })}
    </Grid>
    <FieldError>
      {LIFTS.some(([movement]) => getField(movement).error) ? 'All frequencies must be selected.' : undefined}
    </FieldError>
  </View>
)

interface SelectFrequencyButtonProps {
  movement: CompetitionLift
  code: string
  onPress?: () => void
}

/**
 * The label gives screen readers the lift's name in place of the short code and the text broken
 * over two lines. Without onPress the button is disabled.
 */
function SelectFrequencyButton({ movement, code, onPress }: SelectFrequencyButtonProps) {
  const { cornerRadius } = useAppTheme()
  const name = capitalizeFirstLetter(movement)
  return (
    <Touchable
      accessibilityLabel={`${name} Frequency`}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.cell, styles.button, { borderRadius: cornerRadius.L, backgroundColor: EMPTY_FILL }]}
    >
      <Circle size={36} semanticColor="tintMedium">
        <LabelMediumText maxFontSizeMultiplier={1.2}>{code}</LabelMediumText>
      </Circle>
      <LabelSmallText textAlign="center">{`${name}\nFrequency`}</LabelSmallText>
    </Touchable>
  )
}

interface FrequencyCardProps {
  movement: CompetitionLift
  frequency: number
  isMade: boolean
  onPress?: () => void
}

/**
 * A frequency of 2 reads '2x/WEEK'. The unit is nested in the number's text so that both share one
 * line and baseline.
 */
function FrequencyCard({ movement, frequency, isMade, onPress }: FrequencyCardProps) {
  const color = isMade ? 'tintSolid' : 'labelPrimary'
  return (
    <PreferenceCard
      title={capitalizeFirstLetter(movement)}
      tint="light"
      isBlurred={isMade}
      onTitlePress={onPress}
      style={styles.cell}
    >
      <View>
        <HeaderText4 semanticColor={color}>
          {frequency}x<CaptionText semanticColor={color}>/WEEK</CaptionText>
        </HeaderText4>
        <CaptionText semanticColor={color}>FREQUENCY</CaptionText>
      </View>
    </PreferenceCard>
  )
}

/**
 * The cell style is shared by button and card, so a lift takes up its column in the same way
 * before and after the choice.
 */
const styles = StyleSheet.create({
  cell: { flex: 1 },
  button: { alignItems: 'center', gap: spacing.s, padding: spacing.s },
})
