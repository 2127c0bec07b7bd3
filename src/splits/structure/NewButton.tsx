/*
 * Renders a bordered pill that opens a bottom sheet for picking an exercise. The press reaches the
 * sheet through a ref, so the component keeps no open or closed state of its own. A choice travels
 * back as a movement code to the caller, which decides what to store and on which day.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import type { MovementCode } from '#/model/slotTypes'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { SelectExerciseBottomSheet } from '../flow/pickers/SelectExerciseBottomSheet'

/** Narrower ones have room for the icon only. */
const WIDTH_WITH_TEXT = 75

interface NewButtonProps {
  /**
   * Goes into the accessibility label and nowhere else; the day that receives the movement is
   * fixed by the caller's callback.
   */
  day: string
  /** Of the column that the button fills. */
  width: number
  onExerciseAdd: (code: MovementCode) => void
}

/** Adds a movement to a day. */
export function NewButton({ day, width, onExerciseAdd }: NewButtonProps) {
  const { colors, cornerRadius } = useAppTheme()
  // Null until the sheet has mounted, hence the optional calls below: a press before that does
  // nothing.
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <Touchable
        accessibilityLabel={`Add to ${day}`}
        onPress={() => sheet.current?.expand()}
        style={[
          styles.pill,
          { width, borderRadius: cornerRadius.round, borderColor: colors.labelQuaternary },
        ]}
      >
        <SvgIcon type="plus" size={18} strokeWidth={1.8} semanticColor="labelPrimary" />
        {width > WIDTH_WITH_TEXT && (
          <Text numberOfLines={1} semanticColor="labelPrimary" style={styles.text}>
            New
          </Text>
        )}
      </Touchable>
      <SelectExerciseBottomSheet
        ref={sheet}
        title="Select Exercise To Add"
        subtitle="Does not impact total sets per week"
        onChange={({ code }) => {
          // The caller gets the code before the sheet starts to close.
          onExerciseAdd(code)
          sheet.current?.close()
        }}
      />
    </>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    minHeight: 44,
    borderWidth: 1,
  },
  text: { fontSize: 14, fontWeight: '600' },
})
