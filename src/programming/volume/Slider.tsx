/*
 * Puts labels, a disabled look and accessibility props around a draggable track. The track needs
 * its width in pixels, so it is drawn only after the first layout has reported one.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText3, LabelSmallText } from '#/theme/Text'
import { adjustable } from '#/ui/sliders/adjustable'
import type { SliderScale } from '#/ui/sliders/BaseSlider'
import { SliderTrack } from './SliderTrack'

interface SliderProps extends SliderScale {
  onValueChange: (value: number) => void
}

/** Sets a movement's weekly sets. Without a choice between its ends it is disabled. */
export function Slider({ min, max, value, onValueChange }: SliderProps) {
  const [width, setWidth] = useState(0)
  // Keeps the handle on the track: between 4 and 16, a value of 20 is drawn at 16. This changes
  // only what is shown, as `onValueChange` isn't called for it.
  const scale = { min, max, value: Math.min(Math.max(value, min), max) }
  // The maximum can also lie below the minimum. With a minimum of 4 and a maximum of 0, both
  // labels read 0.
  const disabled = max <= min
  return (
    <View style={[styles.column, disabled && styles.disabled]}>
      <LabelSmallText semanticColor="onSurfaceVariant">PER WEEK</LabelSmallText>
      <View
        {...adjustable({ ...scale, step: 1, label: 'Sets per week', disabled, onValueChange })}
        onLayout={event => setWidth(event.nativeEvent.layout.width)}
        style={styles.area}
      >
        {width > 0 && (
          <SliderTrack {...scale} width={width} disabled={disabled} onValueChange={onValueChange} />
        )}
      </View>
      <View style={styles.labels}>
        <BodyText3 semanticColor="labelSecondary">{Math.min(min, max)}</BodyText3>
        <BodyText3 semanticColor="labelSecondary">{max} sets</BodyText3>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: spacing.sm },
  disabled: { opacity: 0.38 },
  area: { marginHorizontal: 4, minHeight: 42 },
  labels: { flexDirection: 'row', justifyContent: 'space-between' },
})
