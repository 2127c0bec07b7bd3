/*
 * Supplies the buttons at the end of a form and the rule for when it can be submitted.
 * `SubmitSection` gets the errors and touched fields from its owner, passes them through
 * `canSubmit` together with its own last answer, and turns the result into the disabled state of a
 * `CTAButton`. The validation itself and the submitting stay with the owner.
 */
import { useState } from 'react'
import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native'
import { MaterialActivityIndicator } from '../../layout/MaterialActivityIndicator'
import { Button, type LegacyButtonProps } from '../Button'
import { OutlineButton, Surface } from './kit'

export const getScrollViewBottomMargin = (extra: boolean) => (extra ? 55 : 30)

const StyledCtaWrapper = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[{ marginVertical: 5 }, style]} />
)

/**
 * `size` comes before the spread, so a caller's own size would win.
 */
const StyledCtaButton = (button: LegacyButtonProps) => <Button size="Cta" {...button} />

/** No screen uses it. */
export const StyledAnchoredCtaWrapper = ({ style, ...view }: ViewProps) => (
  <View
    {...view}
    style={[{ position: 'absolute', width: '100%', bottom: getScrollViewBottomMargin(false) }, style]}
  />
)

interface CTAButtonProps {
  text?: string
  onPress?: () => void
  isDisabled?: boolean
  loading?: boolean
  /** Stands out. */
  primary?: boolean
  style?: StyleProp<ViewStyle>
  /**
   * For the wrapper, which also holds the spinner. `style` goes to the button itself.
   */
  containerStyle?: StyleProp<ViewStyle>
}

function getLabelColor({ isDisabled, loading }: CTAButtonProps) {
  // Loading is tested first, so the label is hidden even if the button is disabled too. It is
  // still laid out, which keeps the button as wide as before while the spinner shows.
  if (loading) return 'transparent'
  return isDisabled ? 'skyBlue' : 'white'
}

/** The button that ends a legacy form: an empty outline until it can be pressed. */
export function CTAButton({
  text = 'NEXT',
  onPress,
  isDisabled = false,
  loading = false,
  primary = false,
  style,
  containerStyle,
}: CTAButtonProps) {
  // Loading counts as off, so a second press can't submit again as long as the owner keeps
  // `loading` set.
  const isOff = isDisabled || loading
  return (
    <StyledCtaWrapper style={containerStyle}>
      <StyledCtaButton
        color={primary ? 'black' : 'secondary'}
        variant={isOff ? 'outlined' : 'contained'}
        textColor={getLabelColor({ isDisabled, loading })}
        disabled={isOff}
        onPress={onPress}
        style={style}
      >
        {text}
      </StyledCtaButton>
      {loading && <MaterialActivityIndicator size="small" />}
    </StyledCtaWrapper>
  )
}

interface FormProgress {
  errors?: Readonly<Record<string, unknown>>
  touched?: Readonly<Record<string, unknown>>
  /** How many fields have to be touched. */
  items?: number
}

/** With fewer touched fields than that, and without errors, it stays as it was. */
function canSubmit(could: boolean, { errors = {}, touched = {}, items = 1 }: FormProgress): boolean {
  // Only truthy entries count: `{ name: true, age: false }` gives 1.
  const count = Object.values(touched).filter(Boolean).length
  // An error counts by its key, whatever its value, so the owner has to remove the key of a field
  // that has become valid.
  if (!count || Object.keys(errors).length) return false
  // With `items` at 3, two touched fields give false and three give true. Back at two it stays
  // true, because `could` is now set. An error turns it off, and then three are needed again.
  return could || count >= items
}

interface SubmitSectionProps extends FormProgress {
  handleSubmit: () => void
  goBack?: () => void
  submitLabel?: string
  showBack?: boolean
}

/** The foot of a legacy form. */
export function SubmitSection({
  handleSubmit,
  goBack,
  submitLabel = 'NEXT',
  showBack = true,
  ...progress
}: SubmitSectionProps) {
  const [isEnabled, setEnabled] = useState(false)
  const next = canSubmit(isEnabled, progress)
  // Setting state while rendering makes React run this component again at once, before the buttons
  // are drawn with the old value. It can't loop: with the same progress, `canSubmit` returns
  // `next` again when it is given `next`.
  if (next !== isEnabled) setEnabled(next)
  return (
    <Surface>
      <View style={{ marginVertical: 15 }}>
        <CTAButton primary text={submitLabel} isDisabled={!isEnabled} onPress={handleSubmit} />
      </View>
      {showBack && (
        <OutlineButton onPress={goBack} style={{ marginBottom: 15 }}>
          BACK
        </OutlineButton>
      )}
    </Surface>
  )
}
