/*
 * Buttons that add a set to an exercise or take one away. Taking the last one needs two presses:
 * the first calls ask, which shows a question for three seconds, and the second, on the bin,
 * removes. The question's state lives in useRemoveConfirmation, which the parent calls and hands
 * to RemoveSetButton.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { BodyText2 } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { CardButton } from './CardButton'

/**
 * Takes a function of the current count, so two quick presses both have an effect.
 */
type Change = (update: (count: number) => number) => void

export const AddSetButton = ({ setUserAddedSets }: { setUserAddedSets: Change }) => (
  <CardButton
    icon="plus"
    accessibilityLabel="Add a set"
    onPress={() => setUserAddedSets(count => count + 1)}
  />
)

const SECONDS_TO_CONFIRM = 3

/** With the last set the whole exercise goes, so the lifter is asked. */
export function useRemoveConfirmation(numberOfSetsRemaining: number) {
  const [isAsking, setAsking] = useState(false)
  useEffect(() => {
    if (!isAsking) return
    const end = setTimeout(() => setAsking(false), 1000 * SECONDS_TO_CONFIRM)
    // Stops the timer when the question ends or the component unmounts.
    return () => clearTimeout(end)
  }, [isAsking])
  const isLast = numberOfSetsRemaining <= 1
  // Once a set is added, it is no longer the last one and the question disappears at once, before
  // its time is up.
  return { isLast, isAsking: isAsking && isLast, ask: () => setAsking(true) }
}

interface RemoveSetButtonProps {
  setUserRemovedSets: Change
  numberOfSetsRemaining: number
  /** The number of the last set that is logged: no press hides it. */
  lastLogged?: number
  confirmation: ReturnType<typeof useRemoveConfirmation>
}

export function RemoveSetButton({
  setUserRemovedSets,
  numberOfSetsRemaining,
  lastLogged = 0,
  confirmation: { isLast, isAsking, ask },
}: RemoveSetButtonProps) {
  const remove = () => setUserRemovedSets(count => count - 1)
  if (isAsking) {
    return (
      <Row style={styles.shrinking}>
        {/* Not where the minus was: a further press on that removes nothing. */}
        <CardButton variant="error" icon="trash" accessibilityLabel="Remove the exercise" onPress={remove} />
        <BodyText2 semanticColor="error" style={styles.shrinking}>
          Remove Exercise?
        </BodyText2>
      </Row>
    )
  }
  // With 4 sets left and number 3 logged last, one can go. At 3 the button is disabled, and so a
  // single logged set can't lead to the question.
  return (
    <CardButton
      icon="minus"
      accessibilityLabel="Remove a set"
      disabled={numberOfSetsRemaining <= lastLogged}
      onPress={isLast ? ask : remove}
    />
  )
}

const styles = StyleSheet.create({ shrinking: { flexShrink: 1 } })
