import { useRef, type ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'

interface SwipeToDeleteProps {
  /** How far the swipe opens it. */
  width: number
  onDelete: () => void
  children: ReactNode
}

/** A row that a swipe to the left opens on a delete button. */
export function SwipeToDelete({ width, onDelete, children }: SwipeToDeleteProps) {
  const { colors } = useAppTheme()
  const row = useRef<SwipeableMethods>(null)
  const remove = () => {
    row.current?.close()
    onDelete()
  }
  return (
    <ReanimatedSwipeable
      ref={row}
      overshootRight={false}
      renderRightActions={() => (
        // Who can't swipe has the button in the row.
        <Pressable
          aria-hidden
          tabIndex={-1}
          onPress={remove}
          style={[styles.revealed, { width, backgroundColor: colors.error }]}
        >
          <SvgIcon type="trash" semanticColor="onError" />
        </Pressable>
      )}
    >
      {children}
    </ReanimatedSwipeable>
  )
}

const styles = StyleSheet.create({ revealed: { alignItems: 'center', justifyContent: 'center' } })
