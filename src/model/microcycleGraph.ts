import type { ContainerKey } from './slotTypes'

// A training week as a bar graph: a column for each day, a piece for each lift or group of accessories.

/** Keys of the theme's colours. */
export type GraphColor = 'squatData' | 'benchData' | 'deadliftData' | 'gray1'
export type GraphTextColor = 'onSquatData' | 'onBenchData' | 'onDeadliftData' | 'gray1'

export interface GraphContainer {
  movementCode: string
  color: GraphColor
  textColor: GraphTextColor
  /** The container's key, such as "SQ1". */
  text: ContainerKey
  /** The lift whose heaviest session this is, else "". */
  primaryMovement: string
  numberOfExercises: number
  label?: 'MAIN'
}

export interface MicrocycleGraphDay {
  /** The weekday's initial. */
  day?: string
  exercises: GraphContainer[]
}
