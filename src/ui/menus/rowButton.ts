/*
 * Lets a menu row as a whole act as the button. A right side that is one of the two chevron texts
 * and has `onPress` gives its handler up to the row; anything else comes back as it was, without a
 * `button`.
 */
import { cloneElement, isValidElement, type ReactNode } from 'react'
import type { IconSource } from '../IconOrElement'
import { MaterialTextWithChevron } from '../settings/MaterialTextWithChevron'
import { MenuTextWithChevronRight } from './MenuTextWithChevronRight'

interface Value {
  onPress?: () => void
  disabled?: boolean
  children?: ReactNode
}

export const isValue = (content: unknown) =>
  isValidElement<Value>(content) &&
  (content.type === MenuTextWithChevronRight || content.type === MaterialTextWithChevron)

const isText = (content: ReactNode) => typeof content === 'string' || typeof content === 'number'

/** A value that can be pressed makes its whole row the button, which is called by the label and the value. */
export function rowButton<Right extends IconSource>(label: ReactNode, right: Right | undefined) {
  // `isValue` returns a plain boolean, so `isValidElement` is repeated to give `right.props` its
  // type.
  if (!isValue(right) || !isValidElement<Value>(right) || !right.props.onPress) return { right }
  const { onPress, disabled, children } = right.props
  // JSX such as `{3} sets` arrives as the array [3, ' sets'] and becomes '3 sets', so that the row
  // can be called 'Volume, 3 sets'.
  const value = Array.isArray(children) ? children.join('') : children
  return {
    right: cloneElement(right, { onPress: undefined }),
    button: {
      onPress,
      disabled,
      accessibilityLabel: isText(label)
        ? [label, isText(value) && value].filter(Boolean).join(', ')
        : undefined,
    },
  }
}
