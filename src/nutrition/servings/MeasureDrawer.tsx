/*
 * Lists the measures as radio items in a Drawer and reports a tap by its place, which also serves
 * as the key, so two measures of the same name stay apart. A choice doesn't close the drawer: the
 * parent does that through `isOpen`.
 */
import { Fragment } from 'react'
import type { ServingMeasurement } from '#/model/food'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { MenuItem } from '#/ui/menus/MenuItem'
import { Drawer } from './Drawer'

interface MeasureDrawerProps {
  isOpen: boolean
  measures: readonly ServingMeasurement[]
  selectedIndex: number
  onSelect: (index: number) => void
  /**
   * Follows a closing without a choice, too.
   */
  onClosed: () => void
}

/** All measures in which a food can be served. */
export const MeasureDrawer = ({
  isOpen,
  measures,
  selectedIndex,
  onSelect,
  onClosed,
}: MeasureDrawerProps) => (
  <Drawer title="Choose a serving" isOpen={isOpen} onClosed={onClosed}>
    {measures.map(({ measure }, index) => (
      <Fragment key={index}>
        <MenuItem
          accessibilityRole="radio"
          aria-checked={index === selectedIndex}
          onPress={() => onSelect(index)}
        >
          {measure}
        </MenuItem>
        <HorizontalLine />
      </Fragment>
    ))}
  </Drawer>
)
