/*
 * Holds the volume and intensity pages in one sheet and switches between them with a button group.
 * The selected position picks both the sheet's title and the component below the buttons. Sheet
 * and page get the same interval key, so the chosen period stays when the page changes.
 */
import { useState, type Ref } from 'react'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { LabelMediumText } from '#/theme/Text'
import { MaterialButtonGroup } from '#/ui/buttons/MaterialButtonGroup'
import { Row } from '#/ui/layout/Row'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { AnalyticsBottomSheet } from '../kit/AnalyticsBottomSheet'
import { HighlightedContent } from '../kit/blocks'
import type { IntervalKey } from '../slice'
import { IntensityBottomSheetContent } from './IntensityBottomSheetContent'
import { VolumeBottomSheetContent } from './VolumeBottomSheetContent'

/**
 * The literal titles kept by "as const" also form the type of initialContent, so a new page
 * becomes a valid start by being added here.
 */
const CONTENTS = [
  { icon: 'soundwave', title: 'Volume', Content: VolumeBottomSheetContent },
  { icon: 'lightning', title: 'Intensity', Content: IntensityBottomSheetContent },
] as const

interface TotalBottomSheetProps {
  ref: Ref<FullScreenSheetHandle>
  intervalKey: IntervalKey
  initialContent: (typeof CONTENTS)[number]['title']
}

/** All main lifts together: how much, and how hard. */
export function TotalBottomSheet({ ref, intervalKey, initialContent }: TotalBottomSheetProps) {
  // Read at the first render only; a later change of initialContent does not move the selection.
  const [selected, setSelected] = useState(CONTENTS.findIndex(({ title }) => title === initialContent))
  // Content has a capital letter because JSX would take a lower-case name for a built-in element.
  // Switching mounts another component, so state inside a page, such as the heatmap's lift filter,
  // starts afresh.
  const { title, Content } = CONTENTS[selected]!
  return (
    <AnalyticsBottomSheet ref={ref} title={`Total ${title}`} intervalKey={intervalKey}>
      <HighlightedContent>
        <MaterialButtonGroup
          accessibilityLabel="Total"
          data={CONTENTS}
          keyExtractor={content => content.title}
          selectedIndex={selected}
          onSelectedIndexChange={setSelected}
          renderItem={({ item, isSelected }) => (
            <Row style={{ opacity: isSelected ? 1 : 0.65 }}>
              <SvgIcon type={item.icon} size={18} semanticColor="onSurface" />
              <LabelMediumText>{item.title}</LabelMediumText>
            </Row>
          )}
        />
      </HighlightedContent>
      <Content intervalKey={intervalKey} />
    </AnalyticsBottomSheet>
  )
}
