/*
 * Offers the parts a legacy form's page is put together from: the scrolling page, a captioned
 * group, inputs with a fixed text at one end, and a row for a choice. They take their look from
 * the kit and hold no state. The two input wrappers set their accessory after the caller's props,
 * so one passed in for that side is replaced, even by nothing when there is no `suffix`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { appTheme } from '#/theme/formTheme'
import { BodyText1 } from '#/theme/Text'
import { RadioMark } from '../../checks/RadioMark'
import { KeyboardScrollView } from '../../platform/KeyboardScrollView'
import { FormInput, FormText, Surface, type FormInputProps, type SurfaceLevel } from './kit'

const SHADOW = '0 2px 2.62px rgba(0, 0, 0, 0.23)'

const choice = {
  backgroundColor: appTheme['background-basic-color-4'],
  borderRadius: 10,
  boxShadow: SHADOW,
  elevation: 4,
} satisfies ViewStyle

/**
 * `innerSwipe` fills the page and spreads its children from top to bottom. `FormWrapper` puts an
 * empty surface first, which takes the top place: a single child therefore ends up at the bottom,
 * and of two the first stands in between.
 */
const SignUpStyles = StyleSheet.create({
  inputGroup: { marginBottom: 10 },
  innerSwipe: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: 20 },
  radioButton: { ...choice, paddingVertical: 20, paddingLeft: 15, paddingRight: 20 },
  checkboxButton: {
    ...choice,
    paddingVertical: 20,
    paddingHorizontal: 10,
    marginVertical: 5,
    width: '48%',
  },
})

interface FormControlProps {
  label?: string
  /**
   * Left out, it falls to the default of `Surface`, level 1.
   */
  level?: SurfaceLevel
  containerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A caption over one or more fields. */
export const FormControl = ({ label, level, containerStyle, children }: FormControlProps) => (
  <Surface level={level} style={[SignUpStyles.inputGroup, containerStyle]}>
    {label && (
      <FormText category="label" appearance="hint" style={styles.label}>
        {label}
      </FormText>
    )}
    {children}
  </Surface>
)

/** A field with its unit behind the text. */
export const SuffixInput = ({ suffix, ...input }: FormInputProps & { suffix?: string }) => (
  <FormInput {...input} accessoryRight={suffix ? <BodyText1>{suffix}</BodyText1> : undefined} />
)

/** The same with the text before it. */
export const PrefixInput = ({ suffix, ...input }: FormInputProps & { suffix?: string }) => (
  <FormInput {...input} accessoryLeft={suffix ? <FormText>{suffix}</FormText> : undefined} />
)

/**
 * Draws a choice that is never selected, since the mark and `aria-checked` are both fixed at
 * false, and that doesn't react to presses. Its parameters fit `map`, as in `['Yes',
 * 'No'].map(renderRadio)`. The index is the key, so it suits lists whose order doesn't change.
 */
export const renderRadio = (label: string, index: number) => (
  <View key={index} role="radio" aria-checked={false} aria-label={label} style={styles.radio}>
    <RadioMark isSelected={false} />
    <FormText>{label}</FormText>
  </View>
)

/** A form's page, which keeps the field that is typed in above the keyboard. */
export const FormWrapper = ({ header, children }: { header?: ReactNode; children?: ReactNode }) => (
  <KeyboardScrollView
    style={{ backgroundColor: appTheme['background-basic-color-1'] }}
    contentContainerStyle={styles.page}
    keyboardShouldPersistTaps="handled"
  >
    {header}
    <Surface style={SignUpStyles.innerSwipe}>
      <Surface />
      {children}
    </Surface>
  </KeyboardScrollView>
)

/**
 * `flexGrow` on `page` makes short content fill the screen, while longer content can still grow
 * past it and scroll.
 */
const styles = StyleSheet.create({
  label: { marginBottom: 4 },
  radio: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  page: { flexGrow: 1, justifyContent: 'space-between' },
})
