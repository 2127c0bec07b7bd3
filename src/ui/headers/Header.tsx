/*
 * Builds a bar from three layers of boxes: a container that takes the caller's view props, an
 * optional spacer as high as the status bar, and a padded box with the title's row and the bottom
 * component. The side components are positioned absolutely within the row, so they take no width
 * from the title.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { BlurLayer } from '../platform/BlurLayer'
import { useTopInset } from '../platform/statusBar'

/**
 * `children` is left out because the content comes through the component props; the remaining view
 * props go to the container.
 */
interface HeaderProps extends Omit<ViewProps, 'children'> {
  /**
   * A string becomes a heading in the screen title style, while an element is drawn as it is and
   * brings its own role.
   */
  title?: string | ReactElement
  titleAlign?: 'center' | 'left'
  leftComponent?: ReactElement
  rightComponent?: ReactElement
  bottomComponent?: ReactElement
  /** Glass over the top of the screen: the content scrolls beneath it and must leave it room. */
  isBlurred?: boolean
  /**
   * Turn it off where something above the header already leaves room for the status bar.
   */
  safeAreaOnTop?: boolean
  verticalContentPadding?: boolean
  leftContentPadding?: boolean
  rightContentPadding?: boolean
  /** The row of the title. */
  contentContainerStyle?: StyleProp<ViewStyle>
}

/** The bar at the top of a screen. The components at its sides lie over the title, which so stays centred. */
export function Header({
  title,
  titleAlign = 'center',
  leftComponent,
  rightComponent,
  bottomComponent,
  isBlurred = false,
  safeAreaOnTop = true,
  verticalContentPadding = true,
  leftContentPadding = true,
  rightContentPadding = true,
  contentContainerStyle,
  style,
  ...view
}: HeaderProps) {
  // Read even when `safeAreaOnTop` is false, since a hook can't be called conditionally.
  const topInset = useTopInset()
  // Switching `isBlurred` on a mounted header changes the component type, so React mounts
  // everything inside it anew and local state there is lost.
  const Container = isBlurred ? BlurLayer : View
  return (
    <Container {...view} style={[isBlurred && styles.overScreen, style]}>
      {safeAreaOnTop && <View style={{ height: topInset }} />}
      <View
        style={{
          paddingVertical: verticalContentPadding ? spacing.m : 0,
          paddingLeft: leftContentPadding ? spacing.m : 0,
          paddingRight: rightContentPadding ? spacing.m : 0,
        }}
      >
        <View style={[styles.row, contentContainerStyle]}>
          <View style={[styles.title, { alignItems: titleAlign === 'left' ? 'flex-start' : 'center' }]}>
            {typeof title === 'string' ? (
              <Text role="heading" variant="ScreenTitle">{` ${title} `}</Text>
            ) : (
              title
            )}
          </View>
          {leftComponent && <View style={[styles.side, styles.left]}>{leftComponent}</View>}
          {rightComponent && <View style={[styles.side, styles.right]}>{rightComponent}</View>}
        </View>
        {bottomComponent}
      </View>
    </Container>
  )
}

/**
 * A side spans the row's height but has no width limit, so a long title can run beneath it.
 */
const styles = StyleSheet.create({
  overScreen: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 25 },
  title: { width: '100%', minHeight: 25, justifyContent: 'center' },
  side: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  left: { left: 0 },
  right: { right: 0 },
})
