/*
 * Shows what a lift's slot is for and which exercise fills it, and lets the lifter swap that
 * exercise or go back. The programmed lift supplies the description and the baseline, the
 * overridden one the current choice; comparing their shortcodes decides between the recommended
 * view and the swapped one. Swapping is left to the caller through `onSwapExercisePress`, while
 * going back is dispatched to the store from here. No state is held here, so the view follows the
 * props and the store.
 */
import { StyleSheet, View } from 'react-native'
import { getSlotKey } from '#/engine/dayEntries'
import { describeExercise } from '#/engine/exerciseNames'
import { isMovementCode, orvaneFullNames } from '#/model/orvaneMovements'
import type { ProgramDayLift } from '#/model/types'
import { resetExercise } from '#/program/day/resetExercise'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { ButtonSmallText, LabelLargeText, LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Tag } from '#/ui/chips/Tag'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { toCategory, toExerciseType } from './slotTexts'

interface MovementProps {
  /** As `getBlockTypeFromWeek` names it. */
  blockType: string
  /** The lift's block. */
  cycleID: number | null
  /** As programmed. */
  unalteredLift: ProgramDayLift
  /** As the lifter's preferences for its slot rewrite it. */
  overriddenLift: ProgramDayLift
  onSwapExercisePress: () => void
}

/**
 * Looks the name up in the store's exercises, so it follows when that list changes. A missing
 * shortcode is accepted too, since a hook has to run on each render whether or not there is an
 * exercise to name.
 */
const useExerciseName = (shortcode: string | null | undefined) =>
  useTypedSelector(({ firestore }) => describeExercise(shortcode, firestore.data.allExercises))

/** What a lift's slot is for, and which exercise fills it. */
export function Movement({
  blockType,
  cycleID,
  unalteredLift,
  overriddenLift,
  onSwapExercisePress,
}: MovementProps) {
  const dispatch = useAppDispatch()
  const orvaneSlot = getSlotKey(overriddenLift)
  // An empty choice counts as none: the recommended view then shows, as it does when the choice
  // equals the programmed exercise.
  const chosen = overriddenLift.exercise.exerciseShortcode
  const programmed = unalteredLift.exercise.exerciseShortcode
  const programmedName = useExerciseName(programmed)
  const chosenName = useExerciseName(chosen)
  const reset = () => {
    // The programmed lift goes along, since it holds the exercise to return to. A missing
    // `isAccessory` becomes false.
    const lift = { lift: unalteredLift, isAccessory: !!unalteredLift.isAccessory, cycleID }
    // Without a slot key there is no preference to address, so the press does nothing. `void`
    // marks that the result is not waited for.
    if (orvaneSlot) void dispatch(resetExercise({ blockType, orvaneSlot, ...lift }))
  }
  return (
    <MaterialCard noShadow backgroundColor="fillQuaternary" gap="sm">
      <MovementDescription unalteredLift={unalteredLift} />
      {chosen && chosen !== programmed ? (
        <SwappedMovement previous={programmedName} current={chosenName} onReset={reset} />
      ) : (
        <DefaultMovement exerciseName={programmedName} onSwapExercisePress={onSwapExercisePress} />
      )}
    </MaterialCard>
  )
}

function MovementDescription({ unalteredLift }: { unalteredLift: ProgramDayLift }) {
  const { colors, cornerRadius } = useAppTheme()
  // Missing fields become empty strings, so the chip's text can still be put together.
  const { movement = '', type = '' } = unalteredLift.exercise
  // A movement that is no known code is shown as it stands: 'XY' with type '1' would read "XY -
  // Primary Strength".
  const name = isMovementCode(movement) ? orvaneFullNames[movement] : movement
  return (
    <>
      <View style={[styles.chip, { borderRadius: cornerRadius.S, backgroundColor: colors.gray2 }]}>
        <LabelLargeText semanticColor="labelPrimary">{`${name} - ${toCategory(String(type))}`}</LabelLargeText>
      </View>
      <LabelLargeText semanticColor="labelSecondary">
        {toExerciseType(String(type), movement, unalteredLift)}
      </LabelLargeText>
    </>
  )
}

interface DefaultMovementProps {
  exerciseName: string
  onSwapExercisePress: () => void
}

const DefaultMovement = ({ exerciseName, onSwapExercisePress }: DefaultMovementProps) => (
  <FadeTransitionView style={styles.column}>
    <Caption>RECOMMENDED MOVEMENT</Caption>
    <View style={styles.row}>
      <ProgrammedExercise name={exerciseName} />
      <Button variant="primary" size="small" onPress={onSwapExercisePress} style={styles.thumb}>
        Swap
      </Button>
    </View>
  </FadeTransitionView>
)

/**
 * The box may shrink and its text keeps to one line, so a long name is cut short instead of
 * pushing the Swap button out of the row.
 */
function ProgrammedExercise({ name }: { name: string }) {
  const { colors, cornerRadius, padding } = useAppTheme().components.tag
  const { horizontal, vertical } = padding.default
  return (
    <View
      style={{
        flexShrink: 1,
        paddingHorizontal: horizontal,
        paddingVertical: vertical,
        borderRadius: cornerRadius.default,
        backgroundColor: colors.toggleOff,
      }}
    >
      <ButtonSmallText semanticColor="onSurfaceVariant" numberOfLines={1}>
        {name}
      </ButtonSmallText>
    </View>
  )
}

interface SwappedMovementProps {
  previous: string
  current: string
  onReset: () => void
}

/**
 * The new exercise's tag is itself the way back: pressing it calls `onReset`. Its label names both
 * exercises, because the curved arrow tells a screen reader nothing.
 */
const SwappedMovement = ({ previous, current, onReset }: SwappedMovementProps) => (
  <FadeTransitionView style={[styles.column, styles.centred]}>
    <Caption>PREVIOUS</Caption>
    <Tag state="toggleOff" containerStyle={styles.centredTag} textStyle={styles.struckThrough}>
      {previous}
    </Tag>
    <SvgIcon type="arrow-bottom" size={18} semanticColor="labelTertiary" />
    <Caption>NEW</Caption>
    <Tag
      state="toggleOn"
      rightIcon="arrow-left-curved-circle"
      accessibilityLabel={`${current}, back to ${previous}`}
      onPress={onReset}
      containerStyle={styles.centredTag}
      style={styles.thumb}
    >
      {current}
    </Tag>
  </FadeTransitionView>
)

const Caption = ({ children }: { children: string }) => (
  <LabelMediumText semanticColor="onSurfaceVariant">{children}</LabelMediumText>
)

/**
 * `thumb` keeps what can be pressed at least 44 high, however small its text.
 */
const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start', paddingVertical: 4, paddingHorizontal: 6 },
  column: { gap: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.s },
  centred: { alignItems: 'center' },
  centredTag: { alignSelf: 'center' },
  struckThrough: { textDecorationLine: 'line-through' },
  thumb: { minHeight: 44 },
})
