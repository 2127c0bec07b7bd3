/*
 * Draws the movements as segmented buttons that read and set the shared index. The position of a
 * label is its index, so the order of the labels carries meaning.
 */
import { SegmentedButtons } from '#/ui/selection/SegmentedButtons'
import { useMovementIndexContext } from './MovementIndexProvider'

const MOVEMENTS = ['Squat', 'Bench', 'Deadlift', 'Acc']

export function MovementSelector() {
  const { movementIndex, setMovementIndex } = useMovementIndexContext()
  return (
    <SegmentedButtons
      accessibilityLabel="Lift"
      data={MOVEMENTS}
      selectedIndex={movementIndex}
      onSelectedIndexChange={setMovementIndex}
      selectionColor="bgTertiary"
      buttonStyle={{ paddingHorizontal: 0 }} // four words have to fit on a small phone
    />
  )
}
