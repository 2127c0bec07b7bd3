import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/** 0 while another page hides the text. */
const widthOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.width

/**
 * For text that is so large already that it leaves the screen where everything is enlarged: how much smaller it has to be,
 * and what watches its width and the room for it.
 * @param margin stays free
 */
export function useFittingText(margin = 0) {
  const [room, setRoom] = useState(Infinity)
  const [fullWidth, setFullWidth] = useState(0)
  const scale = Math.min(1, Math.floor((100 * (room - margin)) / fullWidth) / 100)
  return {
    scale,
    watchRoom: (event: LayoutChangeEvent) => setRoom(widthOf(event) || room),
    watchText: (event: LayoutChangeEvent) => setFullWidth(widthOf(event) / scale || fullWidth),
  }
}
