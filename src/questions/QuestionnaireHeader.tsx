/*
 * Draws the top of a questionnaire screen: a Back button where going back is allowed, and below it
 * a progress bar where there is progress to show. One handler, onBackPress, serves both the button
 * drawn here and useBackButton.
 */
import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BackButton } from '#/ui/buttons/BackButton'
import { Header } from '#/ui/headers/Header'
import { useBackButton } from '#/ui/platform/useBackButton'
import { HorizontalProgressBar } from '#/ui/progress/HorizontalProgressBar'

export interface QuestionnaireHeaderProps {
  canGoBack?: boolean
  /** Without one, Back leads to the screen before. */
  onBackPress?: () => void
  /** The filled part of the bar, such as "40%". No bar without it. */
  progress?: DimensionValue
  /** Keeps the bar's room. */
  hideProgressBar?: boolean
  style?: StyleProp<ViewStyle>
}

export function QuestionnaireHeader({
  canGoBack = true,
  onBackPress,
  progress,
  hideProgressBar = false,
  style,
}: QuestionnaireHeaderProps) {
  // Called on every render, as hooks must be, with the condition as an argument. The flag is true
  // only if going back is allowed and a handler was given; otherwise this component has nothing of
  // its own to run.
  useBackButton(canGoBack && !!onBackPress, () => onBackPress?.())
  return (
    <View style={style}>
      <Header
        style={styles.header}
        leftComponent={canGoBack ? <BackButton {...(onBackPress && { onPress: onBackPress })} /> : undefined}
      />
      {progress !== undefined && (
        <View style={[styles.bar, hideProgressBar && styles.hidden]}>
          <HorizontalProgressBar progress={progress} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { minHeight: 100, justifyContent: 'center' },
  bar: { paddingHorizontal: spacing.m },
  hidden: { opacity: 0 },
})
