/*
 * Shows a tab for each movement, with a dot in its data colour. The chosen index is kept in a
 * context, which ExerciseSlots and Bar read too.
 */
import { ORVANE_MOVEMENT_WITH_AC_CODES, ORVANE_MOVEMENTS_WITH_AC_FULL_NAME } from '#/model/movements'
import { useMovementIndexContext } from '#/programming/volume/MovementIndexProvider'
import { spacing } from '#/theme/spacing'
import { Circle } from '#/ui/layout/Circle'
import { PrimaryTabbar } from '#/ui/tabs/PrimaryTabbar'
import { getDataColor } from './week'

/**
 * Built once, when the module loads. Labels and codes are matched by index, so both lists must
 * keep the same order.
 */
const tabs = ORVANE_MOVEMENTS_WITH_AC_FULL_NAME.map((label, index) => ({
  label,
  icon: <Circle size={7} semanticColor={getDataColor(ORVANE_MOVEMENT_WITH_AC_CODES[index]!)} />,
}))

/** Whose slots are listed, and whose bars have an outline. */
export function MovementTabbar() {
  const { movementIndex, setMovementIndex } = useMovementIndexContext()
  return (
    <PrimaryTabbar
      data={tabs}
      selectedIndex={movementIndex}
      onSelectedIndexChange={setMovementIndex}
      contentContainerStyle={{ paddingHorizontal: spacing.m }}
    />
  )
}
