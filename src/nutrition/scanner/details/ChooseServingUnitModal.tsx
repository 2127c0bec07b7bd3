/*
 * Lists a food's units as radio items in a sheet. It keeps no choice of its own: the selected
 * index comes in by props, a press hands the index of its row to the parent, and the parent's
 * visibility flag decides whether the sheet is open. The close button in the header takes another
 * way, through the sheet's own handle.
 */
import { Fragment, useRef } from 'react'
import type { ServingMeasurement } from '#/model/food'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { HeadlineText } from '#/theme/Text'
import { Header } from '#/ui/headers/Header'
import { Footer } from '#/ui/layout/Footer'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { OldCloseButton } from '#/ui/legacy/OldCloseButton'
import { MenuItem } from '#/ui/menus/MenuItem'
import { Sheet, type SheetHandle } from '#/ui/platform/Sheet'

interface ChooseServingUnitModalProps {
  units: readonly ServingMeasurement[]
  /**
   * Index into `units`. One that matches no row, such as -1, leaves all rows unchecked.
   */
  selectedIndex: number
  isVisible: boolean
  /**
   * Called for a press on the row already selected, too. The press alone doesn't close the sheet;
   * the parent does that by `isVisible`.
   */
  onSelectedIndexChange: (index: number) => void
  onClose: () => void
}

/** All units of a food, over the lower half of the screen. */
export function ChooseServingUnitModal({
  units,
  selectedIndex,
  isVisible,
  onSelectedIndexChange,
  onClose,
}: ChooseServingUnitModalProps) {
  // Gives the header's button a way to close the sheet from within, without a change of
  // `isVisible` first.
  const sheet = useRef<SheetHandle>(null)
  const { colors, cornerRadius, shadows } = useAppTheme()
  // Shared by the sheet and its scrolled part, so that both show one colour.
  const fill = { backgroundColor: colors.surfaceContainerHighest }
  return (
    <Sheet
      ref={sheet}
      isOpen={isVisible}
      onClose={onClose}
      snapPoints={['50%']}
      backdropOpacity={0}
      style={[
        fill,
        shadows.containerHigh,
        { borderTopLeftRadius: cornerRadius.XXL, borderTopRightRadius: cornerRadius.XXL },
      ]}
      scrollStyle={fill}
      contentContainerStyle={{ paddingHorizontal: spacing.m }}
      header={
        <Header
          safeAreaOnTop={false}
          title={<HeadlineText role="heading">Choose a Serving</HeadlineText>}
          rightComponent={<OldCloseButton onPress={() => sheet.current?.close()} />}
        />
      }
    >
      {units.map(({ measure }, index) => (
        <Fragment key={index}>
          {index > 0 && <HorizontalLine thickness={1} semanticColor="outlineVariant" />}
          <MenuItem
            accessibilityRole="radio"
            aria-checked={index === selectedIndex}
            aria-label={measure}
            onPress={() => onSelectedIndexChange(index)}
          >
            <HeadlineText>{measure}</HeadlineText>
          </MenuItem>
        </Fragment>
      ))}
      <Footer />
    </Sheet>
  )
}
