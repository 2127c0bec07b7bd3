/*
 * Shows the week as absolutely placed rows over the grounds of their days, and turns a finished
 * drag into a new order of the list. The list fills the shared positions and layouts, the gestures
 * of the rows change these, and the drop sorts the list by them. In between, React's list stays as
 * it was.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import type { WeekExerciseItem } from '#/program/week/weekExercises'
import { spacing } from '#/theme/spacing'
import { Exercise } from '../Exercise'
import { ExerciseHeader } from '../ExerciseHeader'
import { useExerciseName } from '../useExerciseName'
import { useModeContext, useUpdatedDayDataContext } from '../WeekEditorProviders'
import { DayContainer } from './DayContainer'
import { Item } from './Item'
import {
  createPositions,
  getContentContainerHeight,
  getDayContainerLayouts,
  getPosition,
  type DayContainerLayout,
  type Gaps,
  type Positions,
} from './positions'

const GAPS: Gaps = { dayPadding: 0, dayGap: spacing.s, exerciseGap: spacing.s }

/** The week's list in rows of one height, each on the ground of its day. */
export function ExerciseListSelector() {
  const { mode } = useModeContext()
  const { list, setUnsavedDragPositions, raiseManualChanges } = useUpdatedDayDataContext()
  const positions = useSharedValue<Positions>({})
  const dayContainerLayouts = useSharedValue<DayContainerLayout[]>([])
  // A new list replaces whatever the gestures have left in the shared values. Both are set from
  // the same positions, so that grounds and rows agree.
  useEffect(() => {
    const fresh = createPositions(list)
    positions.set(fresh)
    dayContainerLayouts.set(getDayContainerLayouts({ positions: fresh, ...GAPS }))
  }, [list, positions, dayContainerLayouts])

  // Runs once a dropped row has come to rest. Headers are sorted along with the exercises, so an
  // exercise belongs to the header it now follows. The list is copied first, because sort changes
  // its array in place.
  const keepOrder = () => {
    const topOf = (id: string) => getPosition({ for: id, positions: positions.get(), ...GAPS })
    raiseManualChanges()
    setUnsavedDragPositions([...list].sort((a, b) => topOf(a.id) - topOf(b.id)))
  }
  const shared = { ...GAPS, positions, dayContainerLayouts, onDragEnd: keepOrder }
  return (
    <View style={{ height: getContentContainerHeight({ data: list, ...GAPS }) }}>
      {list
        .filter(({ type }) => type === 'header')
        .map(({ id }, index) => (
          <DayContainer key={id} index={index} layouts={dayContainerLayouts} />
        ))}
      {list.map(item =>
        item.type === 'header' ? (
          <Item key={item.id} {...shared} id={item.id} enabled={false}>
            <View style={styles.header}>
              <ExerciseHeader tag={item.tag} day={item.day} />
            </View>
          </Item>
        ) : (
          <Item key={item.id} {...shared} id={item.id} enabled={mode === 'edit'}>
            <NamedExercise item={item} />
          </Item>
        ),
      )}
    </View>
  )
}

/**
 * A component of its own, since a hook can't be called for some rows of a loop and not for others.
 */
const NamedExercise = ({ item }: { item: WeekExerciseItem }) => (
  <Exercise name={useExerciseName(item)} item={item} />
)

const styles = StyleSheet.create({ header: { flex: 1 } })
