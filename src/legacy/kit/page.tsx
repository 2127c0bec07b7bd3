import type { ReactNode } from 'react'
import { StyleSheet, View, type ScrollViewProps, type ViewProps } from 'react-native'
import { spacing } from '#/theme/spacing'
import { Touchable, type TouchableProps } from '#/ui/buttons/Touchable'
import { Button, type LegacyButtonProps } from '#/ui/legacy/Button'
import { getScrollViewBottomMargin } from '#/ui/legacy/form/SubmitSection'
import { TextInput } from '#/ui/legacy/TextInput'
import { KeyboardScrollView } from '#/ui/platform/KeyboardScrollView'
import type { StyledTypographyProps } from '#/ui/text/StyledTypography'
import { Typography } from '#/ui/text/Typography'

// What the pages of the legacy questionnaires are put together from.

const CTA_ROOM = 60

interface PageProps extends ScrollViewProps {
  /** Leaves more room at the bottom. */
  padBottom?: boolean
}

/** The page. What is typed in stays above the keyboard. */
export const MainWrapper = ({ padBottom = false, children, ...page }: PageProps) => (
  <KeyboardScrollView
    bounces={false}
    keyboardShouldPersistTaps="handled"
    {...page}
    style={styles.page}
    contentContainerStyle={{ flexGrow: 1, paddingBottom: getScrollViewBottomMargin(padBottom) + CTA_ROOM }}
  >
    {children}
  </KeyboardScrollView>
)

/** The same with content that is as high as the page. No screen uses it. */
export const MainNoScrollWrapper = ({ padBottom = false, children, ...page }: PageProps) => (
  <KeyboardScrollView
    bounces={false}
    keyboardShouldPersistTaps="handled"
    {...page}
    style={[styles.page, { marginBottom: getScrollViewBottomMargin(padBottom) }]}
    contentContainerStyle={{ height: '100%' }}
  >
    {children}
  </KeyboardScrollView>
)

interface HeaderProps extends StyledTypographyProps {
  alignCenter?: boolean
  /** Stands behind the text. */
  icon?: ReactNode
}

/** A question. */
export const StyledSectionHeader = ({ alignCenter = false, icon, ...text }: HeaderProps) => (
  <View style={[styles.header, alignCenter && styles.centred]}>
    <Typography
      role="heading"
      variant="sectionHeader"
      textAlign={alignCenter ? 'center' : 'left'}
      {...text}
      style={[styles.shrinking, !icon && styles.growing, text.style]}
    />
    {icon}
  </View>
)

export const StyledSectionDescription = ({ style, ...text }: StyledTypographyProps) => (
  <Typography
    variant="sectionDescription"
    color="descriptionGray"
    {...text}
    style={[styles.description, style]}
  />
)

const gap = (marginTop: number) =>
  function Gap({ style, ...view }: ViewProps) {
    return <View {...view} style={[{ marginTop }, style]} />
  }

/** The second and every later question of a page. */
export const ContentWrapper = gap(36)
export const StyledPadding = gap(24)
export const StyledSmallPadding = gap(12) // no screen uses it
export const StyledCtaPadding = gap(80) // no screen uses it
export const StyledCtaWrapper = gap(62) // no screen uses it

export const TapableIconWrapper = (touchable: TouchableProps) => (
  <Touchable hitSlop={12} {...touchable} style={{ paddingLeft: 4 }} />
)

interface AnswerProps extends LegacyButtonProps {
  isSelected?: boolean
  /** One of several that go together. */
  isToggle?: boolean
}

/** A button that looks chosen or not. Without `onPress` it is only a label. */
const AnswerButton = ({ isSelected = false, isToggle = false, ...button }: AnswerProps) => (
  <Button
    accessibilityRole={!button.onPress ? 'text' : isToggle ? 'checkbox' : 'radio'}
    aria-checked={button.onPress && isSelected}
    disabled={!button.onPress}
    color={isSelected ? 'buttonSelected' : 'buttonUnselected'}
    {...button}
  />
)

export const StyledLargeButton = (button: AnswerProps) => <AnswerButton {...button} />

/** Two stand side by side. */
export const StyledMediumButton = (button: AnswerProps) => <AnswerButton size="medium" {...button} />

/** Shows a date, and opens its picker. */
export const StyledDateButton = ({ isSelected = false, ...button }: AnswerProps) => (
  <Button size="date" alignLeft color={isSelected ? 'buttonSelected' : 'buttonUnselected'} {...button} />
)

/** Leads on from a page. */
export const StyledCtaButton = ({
  isDisabled = false,
  ...button
}: LegacyButtonProps & { isDisabled?: boolean }) => (
  <Button
    size="Cta"
    color="skyBlue"
    variant={isDisabled ? 'outlined' : 'contained'}
    textColor={isDisabled ? 'skyBlue' : 'primary'}
    disabled={isDisabled}
    customStyles={{ text: { textAlign: 'center' } }}
    {...button}
  />
)

/** At the foot of the page, in the room that its content leaves. A label of two lines moves the content up. */
export const StyledAnchoredCtaWrapper = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.anchored, style]} />
)

const column = (height: number) =>
  function ButtonColumn({ style, ...view }: ViewProps) {
    return <View role="radiogroup" {...view} style={[styles.column, { minHeight: height }, style]} />
  }

// As high as that many large buttons with the gaps between them.
export const ButtonContainerTwo = column(148)
export const ButtonContainerThree = column(234)
export const ButtonContainerFour = column(316)
export const ButtonContainerFive = column(398)
export const ButtonContainerSix = column(480) // no screen uses it
export const ButtonContainerSeven = column(562)
export const ButtonContainer = column(225) // no screen uses it
export const ButtonContainerThreeExtraLarge = column(444) // no screen uses it
export const ButtonContainerExtraLarge = column(500) // no screen uses it

export const MediumButtonWrapper = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.pair, style]} />
)
export const MediumButtonTopPaddedWrapper = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.pair, { paddingTop: 12 }, style]} />
)

/** A number with its unit. */
export const InputContentWrapper = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[{ flexDirection: 'row' }, style]} />
)
export const LeftInputWrapper = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[{ flex: 7 }, style]} />
)
const RightInputWrapper = ({ style, ...view }: ViewProps) => <View {...view} style={[styles.unit, style]} />

/** The unit beside a field, in a box as high as the field's. */
export const UnitLabel = ({ children }: { children: string }) => (
  <RightInputWrapper>
    <StyledLargeButton height={0} style={{ flex: 1 }}>
      {children}
    </StyledLargeButton>
  </RightInputWrapper>
)

export const StyledTextInput = TextInput

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 27, paddingBottom: spacing.l },
  header: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  centred: { justifyContent: 'center' },
  shrinking: { flexShrink: 1 },
  growing: { flexGrow: 1 },
  description: { width: '100%', marginVertical: 12 },
  anchored: { width: '100%', marginTop: 'auto', paddingTop: 20, marginBottom: -CTA_ROOM },
  column: { marginVertical: 16, justifyContent: 'space-between', gap: 8 },
  pair: { flexDirection: 'row', justifyContent: 'space-between' },
  unit: {
    flex: 3,
    marginLeft: 15,
    width: 100,
    height: 70,
    paddingVertical: spacing.s,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
