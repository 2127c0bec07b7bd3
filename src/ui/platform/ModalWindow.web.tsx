import { createPortal } from 'react-dom'
import { StyleSheet } from 'react-native'
import Animated, { FadeOut } from 'react-native-reanimated'
import { fadeIn } from '../fadeIn'
import { ModalLayer } from './ModalLayer'
import type { ModalWindowProps } from './modalWindowProps'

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
