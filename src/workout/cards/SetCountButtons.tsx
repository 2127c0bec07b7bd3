import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { IconButton } from '#/ui/buttons/IconButton'
import { Row } from '#/ui/layout/Row'
import { BodyText2 } from '#/theme/Text'

type Change = (update: (count: number) => number) => void

export const AddSetButton = ({ setUserAddedSets }: { setUserAddedSets: Change }) => (
  <IconButton
    variant="text"
    size="large"
    icon="plus"
    noMargin
    accessibilityLabel="Add a set"
    onPress={() => setUserAddedSets(count => count + 1)}
  />
)

interface RemoveSetButtonProps {
  setUserRemovedSets: Change
  numberOfSetsRemaining: number
  /** The number of the last set that is logged: no press hides it. */
  lastLogged: number
}

const SECONDS_TO_CONFIRM = 3

/** With the last set the whole exercise goes, so the lifter is asked. */
export function RemoveSetButton({
  setUserRemovedSets,
  numberOfSetsRemaining,
  lastLogged,
}: RemoveSetButtonProps) {
  const [isAsking, setAsking] = useState(false)
  const isLast = numberOfSetsRemaining <= 1
  useEffect(() => {
    if (!isAsking) return
    const end = setTimeout(() => setAsking(false), 1000 * SECONDS_TO_CONFIRM)
    return () => clearTimeout(end)
  }, [isAsking])
  const remove = () => setUserRemovedSets(count => count - 1)

  if (isAsking && isLast) {
    return (
      <Row style={styles.shrinking}>
        {/* Not where the minus was: a further press on that removes nothing. */}
        <IconButton
          variant="error"
          size="large"
          icon="trash"
          noMargin
          accessibilityLabel="Remove the exercise"
          onPress={remove}
        />
        <BodyText2 semanticColor="error" style={styles.shrinking}>
          Remove Exercise?
        </BodyText2>
      </Row>
    )
  }
  return (
    <IconButton
      variant="text"
      size="large"
      icon="minus"
      noMargin
      accessibilityLabel="Remove a set"
      disabled={numberOfSetsRemaining <= lastLogged}
      onPress={() => (isLast ? setAsking(true) : remove())}
    />
  )
}

const styles = StyleSheet.create({ shrinking: { flexShrink: 1 } })
