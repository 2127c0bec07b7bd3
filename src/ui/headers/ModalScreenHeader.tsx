/*
 * Lays out a row of buttons and a block of titles, either one above the other or side by side. The
 * status bar offset comes first in the flow, while the background is absolute from the top edge
 * and so reaches up behind that offset as well. Colours are looked up by their semantic name in
 * the current theme, and the close button is drawn in both arrangements.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { HeaderText4, LabelMediumText } from '#/theme/Text'
import { Button } from '../buttons/Button'
import type { ButtonVariant } from '../buttons/buttonColors'
import { CloseButton } from '../buttons/CloseButton'
import { FadeTransitionView } from '../FadeTransitionView'
import { Spacer } from '../layout/Spacer'
import { useScreen } from '../platform/screen'
import { AndroidStatusBarOffset } from './AndroidStatusBarOffset'

interface ModalScreenHeaderProps {
  /**
   * A string gets the header's own text style and the heading role; an element is drawn unchanged.
   */
  title?: string | ReactElement
  /**
   * When present, a small spacer separates it from the title.
   */
  subtitle?: string | ReactElement
  /** Before the buttons. */
  icon?: ReactElement
  /** In the middle of the buttons' row, behind them. */
  centeredIcon?: ReactElement
  /** Behind the header's content, as wide as the screen. */
  background?: ReactElement
  /**
   * Sets the height of the whole header, not only that of the background. Without it the content
   * decides the height.
   */
  backgroundHeight?: number
  /**
   * A key of the theme's colours, not a colour value; the default leaves the header see-through.
   */
  backgroundColor?: SemanticColor
  closeButtonVariant?: ButtonVariant
  /** Goes back one screen by default. */
  onClose?: () => void
  /**
   * Adds a button to the left of the close button. It doesn't close the screen by itself:
   * `onDonePress` has to do whatever should follow.
   */
  showDoneButton?: boolean
  isDoneButtonDisabled?: boolean
  onDonePress?: () => void
  /** Title on the left and buttons on the right of one row. */
  singleRow?: boolean
  /**
   * Applied last, so it can override the height and the background colour above.
   */
  style?: StyleProp<ViewStyle>
}

/** The header of a screen that opens over the others. */
export function ModalScreenHeader({
  title,
  subtitle,
  icon,
  centeredIcon,
  background,
  backgroundHeight,
  backgroundColor = 'transparent',
  closeButtonVariant,
  onClose,
  showDoneButton = false,
  isDoneButtonDisabled = false,
  onDonePress,
  singleRow = false,
  style,
}: ModalScreenHeaderProps) {
  const { colors } = useAppTheme()
  // The background is absolute with only top and left set, so without an explicit width it would
  // shrink to its content.
  const { width } = useScreen()
  return (
    <View
      style={[styles.header, { height: backgroundHeight, backgroundColor: colors[backgroundColor] }, style]}
    >
      <AndroidStatusBarOffset />
      {background && <View style={[styles.background, { width }]}>{background}</View>}
      <View style={singleRow && styles.singleRow}>
        <View style={styles.buttons}>
          {centeredIcon && <View style={styles.middle}>{centeredIcon}</View>}
          {icon}
          {showDoneButton && (
            <FadeTransitionView style={styles.done}>
              <Button variant="warning" size="medium" disabled={isDoneButtonDisabled} onPress={onDonePress}>
                Done
              </Button>
            </FadeTransitionView>
          )}
          <CloseButton variant={closeButtonVariant} onPress={onClose} />
        </View>
        {!singleRow && <Spacer height="s" />}
        <View style={styles.titles}>
          {typeof title === 'string' ? (
            <HeaderText4 role="heading" textAlign={singleRow ? 'left' : 'center'}>
              {title}
            </HeaderText4>
          ) : (
            title
          )}
          {subtitle && <Spacer height="s" />}
          {typeof subtitle === 'string' ? (
            <LabelMediumText semanticColor="onSurfaceVariant" textAlign="center">
              {subtitle}
            </LabelMediumText>
          ) : (
            subtitle
          )}
        </View>
      </View>
    </View>
  )
}

/**
 * The buttons come before the titles in the tree, and `row-reverse` is what puts them on the right
 * in a single row. The middle layer covers the whole buttons' row; with `box-none` it takes no
 * touches itself, though the icon inside it still can.
 */
const styles = StyleSheet.create({
  header: { padding: spacing.m, zIndex: 1 },
  background: { position: 'absolute', top: 0, left: 0 },
  singleRow: { flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'space-between' },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  done: { marginRight: spacing.s },
  titles: { flexShrink: 1, alignItems: 'center' },
})
