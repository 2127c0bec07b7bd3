/*
 * Shows the name of the chosen split style as a button and opens a sheet with the alternatives.
 * The choice itself belongs to the parent: it comes in as an index and goes out through the
 * callback, while this component keeps just the handle of its sheet.
 */
import { useRef } from 'react'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { HeadlineText } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { DEFAULT_HIT_SLOP } from '#/ui/hitSlop'
import { Row } from '#/ui/layout/Row'
import { OptionSheet } from '#/ui/menus/OptionSheet'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { frequencyPreferencePowerbuildingTypes, frequencyPreferencePowerliftingTypes } from './splitStyles'

/**
 * Spread into the sheet as props, so the keys must match what OptionSheet takes. An index has
 * meaning only within the list of its kind.
 */
const KINDS = {
  Powerlifting: {
    options: frequencyPreferencePowerliftingTypes,
    title: 'Choose Lift Distribution',
    subtitle: 'This will determine how squat, bench, and deadlift are distributed throughout the week',
  },
  Powerbuilding: {
    options: frequencyPreferencePowerbuildingTypes,
    title: 'Choose Powerbuilding Training Split',
  },
}

interface SplitStyleSelectorProps {
  kind: keyof typeof KINDS
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
}

/** How the main lifts are spread over the week. */
export function SplitStyleSelector({ kind, selectedIndex, onSelectedIndexChange }: SplitStyleSelectorProps) {
  const sheet = useRef<SheetHandle>(null)
  // Read from the same list that the sheet shows, so button and sheet name the same option.
  const style = KINDS[kind].options[selectedIndex]?.title
  return (
    <>
      <Touchable
        accessibilityLabel={`Training split: ${style}`}
        hitSlop={DEFAULT_HIT_SLOP}
        onPress={() => sheet.current?.expand()}
        style={{ alignSelf: 'flex-start' }}
      >
        <Row gap="xs">
          <HeadlineText semanticColor="onSurfaceVariant">{style}</HeadlineText>
          <SvgIcon type="chevron-down" strokeWidth={2.5} semanticColor="onSurfaceLight" />
        </Row>
      </Touchable>
      <OptionSheet
        ref={sheet}
        {...KINDS[kind]}
        selectedIndex={selectedIndex}
        onSelectedIndexChange={index => {
          // Closes the sheet, then reports the choice. The button's text follows once the parent
          // passes the new index back.
          sheet.current?.close()
          onSelectedIndexChange(index)
        }}
      />
    </>
  )
}
