import { createPortal } from 'react-dom'
import { StyleSheet } from 'react-native'
import Animated, { FadeOut } from 'react-native-reanimated'
import { ModalLayer } from './ModalLayer'
import type { ModalWindowProps } from './modalWindowProps'

// Not by `entering`, which hides a view at first: nothing in there could take the focus.
const fadeIn = { animationName: { from: { opacity: 0 } }, animationDuration: 300 }

/** Covers everything, and fades in and out. */
export const ModalWindow = ({ isVisible, onClose, children }: ModalWindowProps) =>
  createPortal(
    isVisible && (
      <Animated.View exiting={FadeOut} style={[StyleSheet.absoluteFill, fadeIn]}>
        <ModalLayer onClose={onClose}>{children}</ModalLayer>
      </Animated.View>
    ),
    document.body,
  )
