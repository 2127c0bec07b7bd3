/*
 * Feeds made-up layout events to the hook and reads the scale after each: 300 of room for 400 of
 * text gives 0.75.
 */
import { act } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { expect, test } from 'vitest'
import { draw } from '../testing/draw'
import { useFittingText } from './useFittingText'

test('text keeps its size while another page hides it', async () => {
  let text!: ReturnType<typeof useFittingText>
  const Text = () => {
    // Taken anew in each render, since watchText divides by the scale of the render it came from.
    text = useFittingText()
    return null
  }
  await draw(<Text />)
  const measure = async (part: 'watchRoom' | 'watchText', width: number) =>
    act(async () => text[part]({ nativeEvent: { layout: { width } } } as LayoutChangeEvent))
  await measure('watchRoom', 300)
  await measure('watchText', 400)
  expect(text.scale).toBe(0.75)

  // Widths of 0 are ignored, so 300 and 400 still count.
  await measure('watchRoom', 0)
  await measure('watchText', 0)
  expect(text.scale).toBe(0.75)
  await measure('watchRoom', 200)
  expect(text.scale).toBe(0.5)
})
