/*
 * Shows the groups of buttons from which one is chosen, in a newer, a material and an old form.
 * All of them are fed the same list and the same selected index, so a choice made in one moves the
 * others along, which makes their ways of showing a selection easy to compare.
 */
import { useState } from 'react'
import { LabelLargeText } from '#/theme/Text'
import { ButtonGroup } from '#/ui/buttons/ButtonGroup'
import { MaterialButtonGroup } from '#/ui/buttons/MaterialButtonGroup'
import { VerticalLine } from '#/ui/layout/VerticalLine'
import { OldButtonGroupSection } from '#/ui/legacy/OldButtonGroupSection'
import { Sample } from './Sample'

/**
 * One for each of the three selection colours below; a fourth period would fall back to "primary".
 */
const periods = ['Week', 'Block', 'Year']
/**
 * The texts serve as their own keys, so they have to differ.
 */
const keyExtractor = (item: string) => item

export function Choices() {
  // Named after the props, so that both can go into the object below in short form. Index 1 is
  // "Block".
  const [selectedIndex, onSelectedIndexChange] = useState(1)
  // Spread into all five groups; what differs between them is written out at each.
  const list = { data: periods, keyExtractor, selectedIndex, onSelectedIndexChange }
  return (
    <>
      <Sample of="ButtonGroup, stretched and not" style={{ gap: 8 }}>
        <ButtonGroup
          {...list}
          stretchItems
          renderItem={({ item, isSelected }) => (
            <LabelLargeText semanticColor={isSelected ? 'onSecondary' : 'onSurface'}>{item}</LabelLargeText>
          )}
        />
        <ButtonGroup {...list} renderItem={({ item }) => <LabelLargeText>{item}</LabelLargeText>} />
      </Sample>
      <Sample of="MaterialButtonGroup, plain, with separators and colours" style={{ gap: 8 }}>
        <MaterialButtonGroup {...list} renderItem={({ item }) => <LabelLargeText>{item}</LabelLargeText>} />
        <MaterialButtonGroup
          {...list}
          selectionColor={index => (['red300', 'blue300', 'primary'] as const)[index] ?? 'primary'}
          renderItem={({ item }) => <LabelLargeText>{item}</LabelLargeText>}
          renderSeparator={() => <VerticalLine height={20} semanticColor="outline" />}
        />
      </Sample>
      <Sample of="OldButtonGroupSection">
        <OldButtonGroupSection
          {...list}
          title="Period"
          stretchItems
          renderItem={({ item }) => <LabelLargeText>{item}</LabelLargeText>}
        />
      </Sample>
    </>
  )
}
