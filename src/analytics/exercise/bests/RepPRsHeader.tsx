/*
 * Shows the best load of the chosen rep count beside a dropdown that picks another count. It holds
 * no state: the menu reports the new index to the parent, which passes it back.
 */
import { ButtonTinyText } from '#/theme/Text'
import { ChoiceMenu } from '#/programming/blockPreferences/ChoiceMenu'
import { Row } from '#/ui/layout/Row'
import { Dropdown } from '../../kit/Dropdown'
import { REP_COUNTS } from './repRecords'
import { SheetValue } from '../../kit/SheetValue'

interface RepPRsHeaderProps {
  value?: string
  unitType?: string
  /** One rep less. */
  selectedIndex: number
  /**
   * Gets an index from zero, not a rep count: "5 RM" reports 4.
   */
  onMenuItemPress: (index: number) => void
}

/**
 * Written with a space, unlike the "5RM" keys of nameRepMax, so these labels can't look up merged
 * records.
 */
const OPTIONS = REP_COUNTS.map(count => `${count} RM`)

export function RepPRsHeader({ value, unitType, selectedIndex, onMenuItemPress }: RepPRsHeaderProps) {
  // The index must lie within 0 to 9 to find a label.
  const name = OPTIONS[selectedIndex]
  return (
    <Row alignItems="flex-start" justifyContent="space-between">
      <SheetValue value={value} suffix={unitType} description={`Best ${name}`} />
      <ChoiceMenu
        options={OPTIONS}
        selectedIndex={selectedIndex}
        onSelectedIndexChange={onMenuItemPress}
        anchor={open => (
          <Dropdown onPress={open}>
            <ButtonTinyText semanticColor="onPrimary">{name}</ButtonTinyText>
          </Dropdown>
        )}
      />
    </Row>
  )
}
