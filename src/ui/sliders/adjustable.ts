/*
 * Builds the view props that make a slider operable without dragging. Key presses and
 * accessibility actions become a number of steps, and both go through one function that clamps the
 * result and reports it.
 */
import { Platform, type ViewProps } from 'react-native'

interface Adjustable {
  min: number
  max: number
  value: number
  /** How far one press of a key moves the value. */
  step: number
  label?: string
  disabled?: boolean
  onValueChange: (value: number) => void
}

const STEPS_BY_KEY: Record<string, number> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  Home: -Infinity,
  End: Infinity,
}

/** Lets the keyboard and a screen reader move a slider. */
export function adjustable({ min, max, value, step, label, disabled, onValueChange }: Adjustable): ViewProps {
  const move = (steps: number) => {
    // Home and End are infinite steps that the clamp turns into `min` and `max`. At 10 of 10 an
    // arrow up gives 10 again, and nothing is reported.
    const next = Math.min(max, Math.max(min, value + steps * step))
    if (!disabled && next !== value) onValueChange(next)
  }
  const handleKeyDown = (event: KeyboardEvent) => {
    const steps = STEPS_BY_KEY[event.key]
    if (!steps) return
    event.preventDefault() // the page would scroll
    move(steps)
  }
  return {
    accessible: true,
    role: 'slider',
    'aria-label': label,
    'aria-disabled': disabled,
    'aria-valuemin': min,
    'aria-valuemax': max,
    'aria-valuenow': value,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => move(nativeEvent.actionName === 'increment' ? 1 : -1),
    ...(Platform.OS === 'web' && { tabIndex: disabled ? -1 : 0, onKeyDown: handleKeyDown }),
  }
}
