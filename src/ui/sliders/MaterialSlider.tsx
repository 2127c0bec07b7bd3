/*
 * Frames a tap slider with a title and a helper line, and makes its row reachable for keyboard and
 * screen reader. The row measures itself, and `MaterialSliderTrack` draws into that width and
 * turns taps into values. Taps and key presses both end in `onValueChange`; the slider keeps no
 * value of its own, so the thumb moves once the owner passes the new one.
 */
import { useState } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { HeadlineText, LabelMediumText } from '#/theme/Text'
import { Spacer } from '../layout/Spacer'
import { adjustable } from './adjustable'
import type { SliderScale } from './BaseSlider'
import { THUMB_OUTER_CIRCLE_SIZE } from './materialScale'
import { MaterialSliderTrack } from './MaterialSliderTrack'

interface MaterialSliderProps extends SliderScale {
  /**
   * `borderWidth` and `borderColor` have an effect only when this is 'outlined', which also adds
   * padding.
   */
  mode?: 'regular' | 'outlined'
  title?: string
  titleColor?: SemanticColor
  /**
   * It's also the row's `aria-valuetext`, so a screen reader can speak it in place of the bare
   * number.
   */
  helperText?: string
  helperTextColor?: SemanticColor
  onValueChange: (value: number) => void
  /**
   * Dims the row, and neither taps nor keys change the value then.
   */
  disabled?: boolean
  borderWidth?: number
  borderColor?: SemanticColor
  inactiveTrackColor?: SemanticColor
  activeTrackColor?: SemanticColor
  calloutTextColor?: SemanticColor
  /** The track row and the helper line. */
  contentStyle?: StyleProp<ViewStyle>
  accessibilityLabel?: string
}

/** A short scale of whole numbers, on which a tap picks one. */
export function MaterialSlider({
  mode = 'regular',
  title,
  titleColor = 'onSurface',
  helperText,
  helperTextColor = 'onSurfaceVariant',
  min,
  max,
  value,
  onValueChange,
  disabled = false,
  borderWidth = 1,
  borderColor = 'outline',
  inactiveTrackColor = 'surfaceContainer',
  activeTrackColor = 'primary',
  calloutTextColor = 'onPrimary',
  contentStyle,
  accessibilityLabel = title,
}: MaterialSliderProps) {
  const { colors, cornerRadius } = useAppTheme()
  // Zero until the first layout. The track waits for it because the gap between marks would come
  // out negative: five values on a width of 0 give (0 - 4 - 10) / 4 = -3.5.
  const [trackWidth, setTrackWidth] = useState(0)
  const frame: ViewStyle = { borderWidth, borderColor: colors[borderColor], padding: spacing.m }
  return (
    <View style={[{ borderRadius: cornerRadius.L }, mode === 'outlined' && frame]}>
      {title && <HeadlineText semanticColor={titleColor}>{title}</HeadlineText>}
      <View style={contentStyle}>
        <View
          {...adjustable({ min, max, value, step: 1, disabled, label: accessibilityLabel, onValueChange })}
          aria-valuetext={helperText}
          onLayout={event => setTrackWidth(event.nativeEvent.layout.width)}
          style={{
            height: THUMB_OUTER_CIRCLE_SIZE,
            justifyContent: 'center',
            opacity: disabled ? 0.38 : 1,
          }}
        >
          {trackWidth > 0 && (
            <MaterialSliderTrack
              trackWidth={trackWidth}
              min={min}
              max={max}
              value={value}
              onPick={disabled ? undefined : onValueChange}
              inactiveColor={inactiveTrackColor}
              activeColor={activeTrackColor}
              calloutTextColor={calloutTextColor}
            />
          )}
        </View>
        {helperText && (
          <>
            <Spacer height="xs" />
            <LabelMediumText semanticColor={helperTextColor}>{helperText}</LabelMediumText>
          </>
        )}
      </View>
    </View>
  )
}
