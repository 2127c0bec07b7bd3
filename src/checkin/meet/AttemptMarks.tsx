/*
 * Shows two buttons for the result of an attempt and dispatches what a press makes of it. It keeps
 * no state: the chosen button follows from `status`, which changes once the dispatched mark has
 * come back as a prop.
 */
import { StyleSheet } from 'react-native'
import type { AttemptStatus } from '#/model/meetDay'
import { useAppDispatch } from '#/state/store'
import { Button } from '#/ui/buttons/Button'
import { Row } from '#/ui/layout/Row'
import type { AttemptPlace } from './attempts'
import { markAttempt } from './meetDay'

interface AttemptMarksProps extends AttemptPlace {
  status: AttemptStatus | undefined
}

/**
 * In the order of the buttons. `chosen` is the button's variant while its mark applies.
 */
const marks = [
  { status: 'miss', label: 'Missed', icon: 'cross', chosen: 'error' },
  { status: 'pass', label: 'Good', icon: 'check', chosen: 'success' },
] as const

/** What the referees said. A second press takes it back. */
export function AttemptMarks({ lift, type, status }: AttemptMarksProps) {
  const dispatch = useAppDispatch()
  return (
    <Row>
      {marks.map(mark => {
        // With `pass` set, a press on Good sends `pending` and one on Missed sends `miss`. An
        // undefined or pending status matches neither button.
        const isChosen = mark.status === status
        return (
          <Button
            key={mark.status}
            variant={isChosen ? mark.chosen : 'greytone'}
            size="large"
            leftIcon={mark.icon}
            semanticTextColor={isChosen ? undefined : 'onSurface'}
            aria-pressed={isChosen}
            onPress={() => void dispatch(markAttempt({ lift, type }, isChosen ? 'pending' : mark.status))}
            containerStyle={styles.mark}
          >
            {mark.label}
          </Button>
        )
      })}
    </Row>
  )
}

const styles = StyleSheet.create({ mark: { flex: 1 } })
