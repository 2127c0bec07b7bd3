import { Fragment } from 'react'
import type { ServingMeasurement } from '#/model/food'
import { RadioMark } from '#/ui/checks/RadioMark'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { MenuItem } from '#/ui/menus/MenuItem'
import { Drawer } from './Drawer'

interface MeasureDrawerProps {
  title?: string
  isOpen: boolean
  measures: readonly ServingMeasurement[]
  selectedIndex: number
  onSelect: (index: number) => void
  onClosed: () => void
}

/** All measures in which a food can be served. */
export const MeasureDrawer = ({
  title = 'Choose a serving',
  isOpen,
  measures,
  selectedIndex,
  onSelect,
  onClosed,
}: MeasureDrawerProps) => (
  <Drawer title={title} isOpen={isOpen} onClosed={onClosed}>
    {measures.map(({ measure }, index) => (
      <Fragment key={index}>
        <MenuItem
          accessibilityRole="radio"
          aria-checked={index === selectedIndex}
          rightComponent={<RadioMark isSelected={index === selectedIndex} />}
          onPress={() => onSelect(index)}
        >
          {measure}
        </MenuItem>
        <HorizontalLine />
      </Fragment>
    ))}
  </Drawer>
)
