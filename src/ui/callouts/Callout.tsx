/*
 * Shows an explanatory card in a portal, placed relative to the children it wraps, which stay
 * where they are in the layout. Becoming visible starts a measurement of the children, whose
 * result is kept as the anchor. The card is then laid out unseen to learn its own height, and
 * appears once both are known.
 */
import { useEffect, useRef, useState, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Portal } from 'react-native-paper'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { HeadlineText } from '#/theme/Text'
import { CloseButton } from '../buttons/CloseButton'
import { MaterialCard } from '../cards/MaterialCard'
import { measureInScreen, useScreen } from '../platform/screen'
import { useBackButton } from '../platform/useBackButton'
import { DownPointer, POINTER_WIDTH, UpPointer } from './Pointer'

export interface CalloutProps {
  isVisible?: boolean
  /** Where its pointer points: `up` stands under the element, `down` above it, `none` above the tab bar. */
  direction?: 'none' | 'up' | 'down'
  title?: string
  content?: ReactElement
  footer?: ReactElement
  onClosePress?: () => void
  /** The element that is explained. */
  children?: ReactNode
}

interface Anchor {
  top: number
  height: number
  /**
   * The horizontal centre of the element, measured from the screen's left edge.
   */
  middle: number
}

/** A card over the screen that explains one of its elements. */
export function Callout({
  isVisible = false,
  direction = 'none',
  title,
  content,
  footer,
  onClosePress,
  children,
}: CalloutProps) {
  const view = useRef<View>(null)
  const [anchor, setAnchor] = useState<Anchor>()
  // Covers card and pointer together, since it is measured on the view around both. Until the
  // first layout it is 0 and the callout is transparent.
  const [calloutHeight, setCalloutHeight] = useState(0)
  const { width: screenWidth, height: screenHeight } = useScreen()
  const { cornerRadius } = useAppTheme()
  const tabBarHeight = useTypedSelector(state => state.bottomTabBar.bottomTabBarHeight ?? 0)

  // The condition holds only while the callout shows and has something to call on closing.
  useBackButton(isVisible && !!onClosePress, () => onClosePress?.())
  // Measures when visibility changes, not when the element moves, so the callout doesn't follow
  // scrolling.
  useEffect(() => {
    if (isVisible)
      measureInScreen(view.current, (x, y, width, height) =>
        setAnchor({ top: y, height, middle: x + width / 2 }),
      )
  }, [isVisible])

  // The top edge of the callout. For `up`, an element at 100 with a height of 40 gives 140 plus
  // the gap. The other two directions subtract the callout's own height, as its bottom edge is
  // what has to fit. Only `none` takes the tab bar into account.
  const top = ({ top, height }: Anchor) => {
    if (direction === 'up') return top + height + spacing.m
    if (direction === 'down') return top - calloutHeight - spacing.m / 2
    return screenHeight - tabBarHeight - calloutHeight - spacing.s
  }
  // The pointer stays below the card's straight edge.
  const reach = screenWidth / 2 - spacing.m - cornerRadius.XL - POINTER_WIDTH / 2
  // How far the element's middle lies from the screen's: at 350 on a screen 400 wide it is 150, at
  // 50 it is -150.
  const aside = (anchor?.middle ?? 0) - screenWidth / 2
  // The pointer is centred by the layout, so this shift starts from the middle of the screen and
  // is held between -reach and reach.
  const pointed = { transform: [{ translateX: Math.min(reach, Math.max(-reach, aside)) }] }

  // `collapsable={false}` keeps Android from flattening the wrapper away, which would leave
  // nothing to measure.
  return (
    <>
      <View ref={view} collapsable={false}>
        {children}
      </View>
      <Portal>
        {isVisible && anchor && (
          <View
            aria-live="polite"
            onLayout={event => setCalloutHeight(event.nativeEvent.layout.height)}
            style={[styles.callout, { top: top(anchor), opacity: calloutHeight > 0 ? 1 : 0 }]}
          >
            {direction === 'up' && <UpPointer color="primary" style={pointed} />}
            <MaterialCard backgroundColor="primary" gap="s" style={styles.card}>
              {title && <HeadlineText semanticColor="onPrimaryFixed">{title}</HeadlineText>}
              {content}
              {footer}
              <View style={styles.close}>
                <CloseButton onPress={onClosePress} />
              </View>
            </MaterialCard>
            {direction === 'down' && <DownPointer color="primary" style={pointed} />}
          </View>
        )}
      </Portal>
    </>
  )
}

const styles = StyleSheet.create({
  callout: { position: 'absolute', left: spacing.m, right: spacing.m, alignItems: 'center' },
  card: { width: '100%', zIndex: 1 },
  close: { position: 'absolute', top: 5, right: 5 },
})
