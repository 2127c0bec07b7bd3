/*
 * Holds the pieces that the cards of a training day share, so that planned, completed and combo
 * cards look alike. Header is plain text; PlannedHeader wraps it in a button that opens the
 * exercise and adds a swap button where swapping is possible.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useExerciseNav } from '#/exercises/swap/useExerciseNav'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText3, LabelMediumText, Text } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'

// What the cards of a training day are made of.

export const ExerciseCard = ({ children }: { children: ReactNode }) => (
  <MaterialCard noShadow gap="sm" backgroundColor="surfaceContainerHigh">
    {children}
  </MaterialCard>
)

export const Divider = () => <HorizontalLine thickness={1} semanticColor="outlineVariant" />

/** An exercise's name, below it how many sets it has. */
export const Header = ({ title, children }: { title: string; children?: string }) => (
  <View>
    <Text role="heading" variant="SettingsTitle">
      {title}
    </Text>
    {children && (
      <Text variant="SettingsTitle" semanticColor="onSurfaceVariant" style={styles.count}>
        {children}
      </Text>
    )}
  </View>
)

/** The header of an exercise that is still to be done: the lifter can set it up, or take another one. */
export function PlannedHeader({
  lift,
  exerciseDetails,
  children,
}: {
  lift: ProgramDayLift
  exerciseDetails: ExerciseSettings
  /**
   * The count below the name. Combo headers leave it out, and the swap button then stays level
   * instead of moving up.
   */
  children?: string
}) {
  // The exercise is known here, so the hook gets its details and the swap opens as "Swap". The
  // empty slot passes null and opens the same choice as "Select".
  const nav = useExerciseNav({ lift, exerciseDetails })
  return (
    <Row>
      <Pressable role="button" onPress={nav.navigateToIndividualExercise} style={styles.name}>
        <Header title={exerciseDetails.exerciseName ?? ''}>{children}</Header>
      </Pressable>
      {nav.canSwap && (
        <IconButton
          variant="text"
          size="medium"
          icon="arrow-swap"
          noMargin
          accessibilityLabel="Swap"
          onPress={() => nav.navigateToExerciseSwap('Swap')}
          style={styles.thumb}
          outerContainerStyle={children ? styles.besideName : undefined}
        />
      )}
    </Row>
  )
}

/** "Total sets: 3 sets" */
export const FooterText = ({ caption, value }: { caption: string; value: string | number }) => (
  <BodyText3 semanticColor="onSurfaceVariant">
    {`${caption}: `}
    <BodyText3>{value}</BodyText3>
  </BodyText3>
)

/** The number of a set. */
export function SetLabel({ children }: { children: string | number }) {
  // The badge is at least 20 by 20 with a radius of 10, so one digit sits in a circle. Longer text
  // widens it into a pill, as the size is a minimum and the sides are padded.
  const { colors } = useAppTheme()
  return (
    <View style={[styles.label, { backgroundColor: colors.surfaceDim }]}>
      <LabelMediumText>{children}</LabelMediumText>
    </View>
  )
}

/**
 * Stands in place of the set list when a completed lift or group has nothing to list.
 */
export const NoPerformanceText = () => <BodyText3>Performance wasn't logged.</BodyText3>

/**
 * The name takes the free width and pushes the swap button to the right edge. Both are at least 44
 * high to stay easy to tap, and the button drops its padding so that the icon has the full square.
 */
const styles = StyleSheet.create({
  name: { flex: 1, minHeight: 44, justifyContent: 'center' },
  thumb: { width: 44, height: 44, padding: 0 },
  /** Half of the count's line up. */
  besideName: { top: -8 },
  count: { fontSize: 14 },
  label: {
    minWidth: 20,
    minHeight: 20,
    paddingHorizontal: spacing.xs,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
