import { Modal } from 'react-native'
import type { ModalWindowProps } from './modalWindowProps'

/** Covers everything, screens that lie over others included, and fades in and out. */
export const ModalWindow = ({ isVisible, onClose, children }: ModalWindowProps) => (
  <Modal
    visible={isVisible}
    transparent
    animationType="fade"
    statusBarTranslucent
    navigationBarTranslucent
    onRequestClose={onClose}
  >
    {children}
  </Modal>
)
