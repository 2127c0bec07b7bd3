/*
 * Lists the three volume levels and shows them as radio buttons in a bottom sheet. The parent
 * opens and closes the sheet through the ref, passes the selected position and learns of a press
 * through `onSelectedIndexChange`. The sheet keeps no selection of its own, and the list is
 * exported so that the menu can show the short text of the same level.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText3 } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { RadioMark } from '#/ui/checks/RadioMark'
import { indexOfStyle } from '#/ui/menus/indexOfStyle'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { RadioButtons } from '#/ui/selection/RadioButtons'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'

/**
 * `title` also serves as the item's key in the radio list, so two levels must not share one.
 */
interface VolumeType {
  title: string
  description: string
  /** What the menu shows of it. */
  text: string
}

/** By the stored volume preference. */
export const squatBenchDeadliftAccessoryVolumeTypes: readonly VolumeType[] = [
  {
    title: 'Low Volume',
    description: '2 to 3 sets per exercise, more sets on primary slots',
    text: '2 to 3 sets/exercise',
  },
  { title: 'Average Volume', description: '3 sets per exercise', text: '3 sets/exercise' },
  {
    title: 'High Volume',
    description: '3 to 4 sets per exercise, more sets on primary slots',
    text: '3 to 4 sets/exercise',
  },
]

/** No screen uses it. */
export const liftBlockOrDUPTypeIndexFromStyle = (style: string): number =>
  indexOfStyle(squatBenchDeadliftAccessoryVolumeTypes, style)

interface SquatBenchDeadliftAccessoryVolumeTypesStyleBottomSheetProps {
  /**
   * Passed on to `ModalBottomSheet`; the menu item calls `expand` and `close` through it.
   */
  ref: Ref<SheetHandle>
  data: readonly VolumeType[]
  /**
   * Position in `data`, which is also the stored level: 0 low, 1 average, 2 high.
   */
  selectedIndex: number
  /**
   * Reports the position only. A press neither stores the level nor closes the sheet, so the
   * caller has to do both.
   */
  onSelectedIndexChange: (index: number) => void
}

export const SquatBenchDeadliftAccessoryVolumeTypesStyleBottomSheet = ({
  ref,
  data,
  selectedIndex,
  onSelectedIndexChange,
}: SquatBenchDeadliftAccessoryVolumeTypesStyleBottomSheetProps) => (
  <ModalBottomSheet
    ref={ref}
    title="Volume Type"
    subtitle="This will determine the reps protocols for the lift within each week"
  >
    <RadioButtons
      data={data}
      keyExtractor={({ title }) => title}
      selectedIndex={selectedIndex}
      renderItem={({ item, index, isSelected }) => (
        <Touchable
          accessibilityRole="radio"
          aria-checked={isSelected}
          onPress={() => onSelectedIndexChange(index)}
          style={styles.option}
        >
          <View style={styles.texts}>
            <BodyText1>{item.title}</BodyText1>
            <BodyText3 semanticColor="onSurfaceVariant">{item.description}</BodyText3>
          </View>
          <RadioMark isSelected={isSelected} />
        </Touchable>
      )}
    />
  </ModalBottomSheet>
)

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, paddingVertical: spacing.s },
  texts: { flex: 1, gap: spacing.xxs },
})
