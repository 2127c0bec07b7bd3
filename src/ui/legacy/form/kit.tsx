/*
 * Builds a surface, a text, an input and a button on plain React Native components. Each forms the
 * name of a theme colour from a prop or from its own state and looks it up in `appTheme`. The
 * caller's `style` stands last in each list of styles, so it overrides the kit's. Focus and press
 * are tracked here because they only change colours; values and what happens on a press belong to
 * the caller.
 */
import { useState, type ReactNode, type Ref } from 'react'
import {
  StyleSheet,
  Text,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextProps,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import { Biennale } from '#/theme/fonts'
import { appTheme } from '#/theme/formTheme'
import { Touchable, type TouchableProps } from '../../buttons/Touchable'
import { fieldState } from '../../inputs/fieldState'

// The few widgets that the legacy forms are made of, in the colours of their own theme.

export type SurfaceLevel = '1' | '2' | '3' | '4'

/**
 * The level is part of the colour's name: '3' looks up `background-basic-color-3`. A new level
 * therefore needs a colour of that name in the theme.
 */
export const Surface = ({ level = '1', style, ...view }: ViewProps & { level?: SurfaceLevel }) => (
  <View {...view} style={[{ backgroundColor: appTheme[`background-basic-color-${level}`] }, style]} />
)

/**
 * `satisfies` checks the styles but keeps the exact keys, and `FormText` takes its allowed
 * categories from them. A size added here can be used there at once.
 */
const categories = {
  h4: { fontSize: 26 },
  p1: { fontSize: 15 },
  label: { fontSize: 12 },
  c2: { fontSize: 12 },
} satisfies Record<string, TextStyle>

interface FormTextProps extends TextProps {
  category?: keyof typeof categories
  appearance?: 'default' | 'hint'
}

/**
 * The category sets only the size and `appearance` only the colour, so they combine freely. A
 * colour in `style` replaces both appearances, which is how the caption and the outlined button
 * get theirs.
 */
export const FormText = ({ category = 'p1', appearance = 'default', style, ...text }: FormTextProps) => (
  <Text
    {...text}
    style={[
      styles.text,
      categories[category],
      { color: appTheme[appearance === 'hint' ? 'text-hint-color' : 'button-filled-text-color-default'] },
      style,
    ]}
  />
)

export interface FormInputProps extends TextInputProps {
  accessoryLeft?: ReactNode
  accessoryRight?: ReactNode
  /** What is wrong with the value. */
  caption?: string
  /** The box. `style` is for the text in it. */
  boxStyle?: StyleProp<ViewStyle>
  /**
   * Gets to the inner input with the rest of the props, not to the box around it.
   */
  ref?: Ref<TextInput>
}

/**
 * `onFocus` and `onBlur` are taken out of the props because the field needs both events for its
 * border. Its own handlers call the caller's after noting the change; without those calls the
 * caller would never hear of either event.
 */
export function FormInput({
  accessoryLeft,
  accessoryRight,
  caption,
  boxStyle,
  style,
  onFocus,
  onBlur,
  ...input
}: FormInputProps) {
  const [isFocused, setFocused] = useState(false)
  // A caption outranks focus: a field with something wrong keeps its warning colour while it is
  // being typed in.
  const border = caption ? 'color-warning-500' : isFocused ? 'color-primary-500' : 'color-basic-700'
  return (
    <View>
      <View style={[styles.box, { borderColor: appTheme[border] }, boxStyle]}>
        {accessoryLeft}
        <TextInput
          {...fieldState(caption)}
          placeholderTextColor={appTheme['text-hint-color']}
          selectionColor={appTheme['color-primary-500']}
          {...input}
          onFocus={event => {
            setFocused(true)
            onFocus?.(event)
          }}
          onBlur={event => {
            setFocused(false)
            onBlur?.(event)
          }}
          style={[styles.text, styles.input, shortened, style]}
        />
        {accessoryRight}
      </View>
      {caption && (
        <FormText
          category="c2"
          accessibilityLiveRegion="polite"
          style={[styles.caption, { color: appTheme['color-warning-500'] }]}
        >
          {caption}
        </FormText>
      )}
    </View>
  )
}

/** The kit's outlined button. */
export function OutlineButton({ children, style, ...touchable }: TouchableProps & { children: string }) {
  // Picks all three colours, of border, background and text, by one suffix: `active` while held
  // and `default` otherwise. Its press-in and press-out handlers come after the spread and so
  // replace any that are passed in, whereas `activeOpacity` can be overridden.
  const [isPressed, setPressed] = useState(false)
  const state = isPressed ? 'active' : 'default'
  return (
    <Touchable
      activeOpacity={1}
      {...touchable}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={[
        styles.button,
        {
          borderColor: appTheme[`button-outline-border-color-${state}`],
          backgroundColor: appTheme[`button-outline-background-color-${state}`],
        },
        style,
      ]}
    >
      <FormText style={[styles.label, { color: appTheme[`button-outline-text-color-${state}`] }]}>
        {children}
      </FormText>
    </Touchable>
  )
}

/** Phones shorten a long text by themselves. */
const shortened = { textOverflow: 'ellipsis' } as TextStyle

/**
 * In `input`, `minWidth: 0` matters in a browser, where an input otherwise refuses to get narrower
 * than its natural width and would push an accessory out of the box. `outlineWidth: 0` removes the
 * browser's focus ring, as the box's border already shows focus.
 */
const styles = StyleSheet.create({
  text: { fontFamily: Biennale.Regular400 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: 12,
    gap: 8,
    borderWidth: 1,
    borderRadius: 4,
    backgroundColor: appTheme['background-basic-color-3'],
  },
  input: { flex: 1, minWidth: 0, paddingVertical: 12, fontSize: 15, color: 'white', outlineWidth: 0 },
  caption: { marginTop: 4 },
  button: {
    minHeight: 48,
    paddingHorizontal: 20,
    paddingVertical: 14,
    borderWidth: 1,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: 16 },
})
