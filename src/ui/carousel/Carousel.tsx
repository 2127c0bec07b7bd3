import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useScreen } from '../platform/screen'
import { SnapScrollView } from '../platform/SnapScrollView'

interface CarouselProps {
  /** As wide as the screen by default. */
  pageWidth?: number
  selectedIndex: number
  /** After a swipe has come to rest at another page. */
  onSelectionChange?: (index: number) => void
  style?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
  /** The pages. */
  children: ReactNode
}

export function Carousel({ pageWidth, onSelectionChange, ...view }: CarouselProps) {
  const { width } = useScreen()
  return (
    <SnapScrollView
      {...view}
      horizontal
      isPaged
      itemSize={pageWidth ?? width}
      onSelectedIndexChange={onSelectionChange}
    />
  )
}
