/*
 * Maps a set of short names to drawings of the shared icon set and renders them in a square frame.
 * A name is looked up in one table, whose entry gives the drawing, its variant and a few hints:
 * turn rotates the frame, isQuiet changes the default colour and isSolid adds a fill. The type of
 * the names and the list of them are both derived from that table, so a new entry extends them
 * too.
 */
import { memo } from 'react'
import { StyleSheet, View, type ColorValue } from 'react-native'
import type { IconName, IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { useStyledTheme } from '#/theme/styledTheme'

/**
 * Without isSolid the fill prop is left out altogether, not passed as undefined.
 */
interface Picture {
  type: IconName
  variant?: IconVariant
  /** Degrees. */
  turn?: number
  /** Drawn in the grey of descriptions. */
  isQuiet?: boolean
  /** Painted within its outline, too. */
  isSolid?: boolean
}

/**
 * as const keeps the keys literal for LegacyIconName, while satisfies checks the entries against
 * Picture. Names may share a drawing: dumbbells and trainingOnly both show 'dumbbell', and info
 * and infoWhite differ in their default colour alone.
 */
const pictures = {
  adjust: { type: 'sliders-horiz' },
  arrowDown: { type: 'arrow-bottom' },
  arrowLeft: { type: 'arrow-left' },
  arrowUp: { type: 'arrow-top' },
  balance: { type: 'balance-scale-2' },
  calendar: { type: 'calendar', variant: 'filled' },
  caretRight: { type: 'chevron-right' },
  calorieShift: { type: 'arrow-up-arrow-down' },
  close: { type: 'cross' },
  dashboard: { type: 'dashboard' },
  dumbbells: { type: 'dumbbell' },
  dots: { type: 'more-horiz', variant: 'filled' },
  eggAndBacon: { type: 'egg' },
  female: { type: 'female' },
  flag: { type: 'flag' },
  gear1: { type: 'gear-1' },
  gear2: { type: 'gear-2' },
  info: { type: 'info', isQuiet: true },
  infoWhite: { type: 'info' },
  lowCarb: { type: 'leaf' },
  male: { type: 'male' },
  noNutritionData: { type: 'cutlery-4' },
  powerbuilding: { type: 'bicep', variant: 'filled' },
  powerlifting: { type: 'weighter' },
  scrub: { type: 'circle', variant: 'gestalt', isSolid: true },
  snack: { type: 'bread' },
  trainingAndNutrition: { type: 'apple-carrot', variant: 'filled' },
  trainingOnly: { type: 'dumbbell' },
  trash: { type: 'trash' },
  undefinedGender: { type: 'user' },
  verticalRule: { type: 'minus', turn: 90 },
} as const satisfies Record<string, Picture>

export type LegacyIconName = keyof typeof pictures

/**
 * Object.keys is typed as string[], so the cast brings the names back. They come in the order of
 * the table.
 */
export const legacyIcons = Object.keys(pictures) as LegacyIconName[]

const ICON_SIZE = 30

export interface IconProps {
  name?: LegacyIconName
  size?: number
  tintColor?: ColorValue
  testID?: string
}

/** A picture of the oldest screens. A name without one leaves its place empty. */
export const Icon = memo(({ name, size = ICON_SIZE, tintColor, testID }: IconProps) => {
  const { oldColors } = useStyledTheme()
  // Widened to Picture because most literal entries lack the optional fields that are read below.
  // Without a name it is undefined, and the frame still keeps its width and height.
  const picture: Picture | undefined = name && pictures[name]
  // A tintColor wins even over isQuiet. Without one, info is drawn in descriptionGray and the
  // other names in white.
  const color = (tintColor as string) ?? oldColors[picture?.isQuiet ? 'descriptionGray' : 'white']
  return (
    <View
      testID={testID}
      style={[
        styles.frame,
        { width: size, height: size },
        picture?.turn !== undefined && { transform: [{ rotate: `${picture.turn}deg` }] },
      ]}
    >
      {picture && (
        <SvgIcon
          type={picture.type}
          variant={picture.variant}
          size={size}
          color={color}
          {...(picture.isSolid && { fill: color })}
        />
      )}
    </View>
  )
})
Icon.displayName = 'Icon'

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } })
