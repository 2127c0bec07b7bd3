/*
 * Draws a card with a title and a list of ticked points, which acts as one radio button. The owner
 * holds `checked` and has to change it in answer to `onChange`; the only state here is whether the
 * card is being pressed. That state picks the background level and the shadow, while `checked`
 * picks the border, so both can show at once.
 */
import { useState } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import namedColors, { appTheme } from '#/theme/formTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { Touchable } from '../../buttons/Touchable'
import { FormText, Surface, type SurfaceLevel } from './kit'

interface StatusCardProps extends ViewProps {
  level?: SurfaceLevel
  status?: 'basic' | 'primary' | 'danger'
  /**
   * Swaps the grey shadow for a glow in the success colour. The glow's opacity is the `a1` put
   * behind the theme's value, 161 of 255 or about 63%, so that value has to be a hex colour of six
   * digits.
   */
  pressedIn?: boolean
}

/**
 * The basic border is transparent rather than absent: the card keeps its width of 2 on each side,
 * and its content stays in place when it gets checked.
 */
const borders = {
  basic: 'transparent',
  primary: appTheme['color-success-500'],
  danger: appTheme['color-danger-500'],
}

const StatusCard = ({
  level = '2',
  status = 'basic',
  pressedIn = false,
  style,
  ...view
}: StatusCardProps) => (
  <Surface
    {...view}
    level={level}
    style={[
      styles.card,
      {
        borderColor: borders[status],
        boxShadow: pressedIn
          ? `1px 2px 5.62px ${appTheme['color-success-500']}a1`
          : '2px 2px 2.62px rgba(3, 3, 3, 0.23)',
      },
      style,
    ]}
  />
)

interface RadioDescriptionProps {
  title: string
  /**
   * Each text is also its row's key, so no two may be the same within a card.
   */
  points: readonly string[]
  checked: boolean
  onChange: () => void
  status?: string
}

/** An answer with its reasons. */
export function RadioDescription({ title, points, checked, onChange, status }: RadioDescriptionProps) {
  // Stands in for the usual fading, which `activeOpacity={1}` turns off. The card goes from level
  // 3 to level 2 while it is held.
  const [pressedIn, setPressedIn] = useState(false)
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={checked}
      activeOpacity={1}
      onPress={onChange}
      onPressIn={() => setPressedIn(true)}
      onPressOut={() => setPressedIn(false)}
    >
      <StatusCard level={pressedIn ? '2' : '3'} pressedIn={pressedIn} status={checked ? 'primary' : 'basic'}>
        <FormText
          category="h4"
          appearance={status === 'disabled' ? 'hint' : 'default'}
          style={{ marginBottom: 5 }}
        >
          {title}
        </FormText>
        {points.map(point => (
          <View key={point} style={styles.point}>
            <SvgIcon type="check" size={20} color={namedColors.appPink} />
            <FormText category="c2">{point}</FormText>
          </View>
        ))}
      </StatusCard>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: { padding: 20, marginTop: 15, borderRadius: 14, borderWidth: 2 },
  point: { flexDirection: 'row', gap: 10, marginBottom: 5, paddingRight: 15 },
})
