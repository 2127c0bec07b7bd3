/*
 * Lists options as radio rows in a bottom sheet and reports the index of the one that is pressed.
 * It doesn't store the choice: the mark moves once the owner passes the new `selectedIndex`. The
 * remaining props go to the sheet, among them the `ref` by which the owner opens and closes it.
 */
import type { Ref } from 'react'
import type { IconName, IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { BodyText1, BodyText3 } from '#/theme/Text'
import { RadioMark } from '../checks/RadioMark'
import type { SheetHandle } from '../platform/Sheet'
import { RadioButtons } from '../selection/RadioButtons'
import { ModalBottomSheet, type ModalBottomSheetProps } from '../sheets/ModalBottomSheet'
import { MenuItem } from './MenuItem'

export interface Option {
  /**
   * Also the row's key, so titles have to differ within a list.
   */
  title: string
  description?: string
  icon?: IconName
  /**
   * Has an effect only together with `icon`.
   */
  iconVariant?: IconVariant
  isRecommended?: boolean
  /**
   * Greys the texts and disables the row. It stays a touchable, since it still has its `onPress`,
   * and so is still presented as a radio button that can't be chosen.
   */
  isDisabled?: boolean
}

export interface OptionSheetProps extends Pick<
  ModalBottomSheetProps,
  'title' | 'subtitle' | 'backgroundColor' | 'snapPoints' | 'onClose' | 'children'
> {
  ref?: Ref<SheetHandle>
  options: readonly Option[]
  /** -1 for none. */
  selectedIndex: number
  /**
   * Gets the position in `options`. It is also called for a press on the option that is already
   * selected.
   */
  onSelectedIndexChange: (index: number) => void
}

/** Lets one option be chosen of a few. It stays open, unless its owner closes it. `children` stand below the options. */
export function OptionSheet({
  options,
  selectedIndex,
  onSelectedIndexChange,
  children,
  ...sheet
}: OptionSheetProps) {
  return (
    <ModalBottomSheet {...sheet}>
      <RadioButtons
        data={options}
        selectedIndex={selectedIndex}
        keyExtractor={({ title }) => title}
        renderItem={({ item, index, isSelected }) => (
          <MenuItem
            accessibilityRole="radio"
            aria-checked={isSelected}
            disabled={item.isDisabled}
            leftComponent={
              item.icon && <SvgIcon type={item.icon} variant={item.iconVariant} semanticColor="primary" />
            }
            onPress={() => onSelectedIndexChange(index)}
            rightComponent={<RadioMark isSelected={isSelected} />}
          >
            <OptionText {...item} />
          </MenuItem>
        )}
      />
      {children}
    </ModalBottomSheet>
  )
}

/**
 * The recommendation is nested in the title's text, so it runs on in the same line and wraps with
 * it. It keeps its primary colour even when the option is disabled.
 */
const OptionText = ({ title, description, isRecommended, isDisabled }: Option) => (
  <>
    <BodyText1 semanticColor={isDisabled ? 'onSurfaceDisabled' : 'onSurface'}>
      {title}
      {isRecommended && <BodyText1 semanticColor="primary"> (recommended)</BodyText1>}
    </BodyText1>
    {description && (
      <BodyText3 semanticColor={isDisabled ? 'onSurfaceDisabled' : 'onSurfaceVariant'}>
        {description}
      </BodyText3>
    )}
  </>
)
