/*
 * Holds the fixed lists that the two picker sheets show. Movements come in two groups, main lifts
 * and accessories, which are also joined into one list. Block types have a list of their own,
 * where each choice pairs its texts with the value that the model uses. The order here is the
 * order on the screen, and the sheets hand the pressed entry back whole.
 */
import type { MovementCode } from '#/model/slotTypes'
import type { BlockType } from '#/model/weekCode'

/**
 * The name and the description are for reading; the code is what identifies the movement to the
 * model.
 */
export interface MovementChoice {
  /**
   * Also serves as the React key in the sheet, so it must not occur twice in a list.
   */
  code: MovementCode
  exerciseName: string
  description: string
}

/**
 * Kept apart so that the accessories can be offered without them.
 */
const mainLifts: readonly MovementChoice[] = [
  { code: 'SQ', exerciseName: 'Squat', description: 'Squat pattern and knee extension' },
  { code: 'BN', exerciseName: 'Bench', description: 'Upper body horizontal press pattern' },
  { code: 'DL', exerciseName: 'Deadlift', description: 'Hip hinge pattern' },
]

export const accessoryChoices: readonly MovementChoice[] = [
  { code: 'QU', exerciseName: 'Quadriceps', description: 'Knee extension and quadriceps focus' },
  { code: 'CH', exerciseName: 'Chest', description: 'Horizontal press pattern and chest development' },
  { code: 'LA', exerciseName: 'Lats', description: 'Upper body pull pattern' },
  { code: 'TR', exerciseName: 'Triceps', description: 'Elbow extensions of all varieties' },
  { code: 'BI', exerciseName: 'Biceps', description: 'Elbow flexion and biceps focus' },
  { code: 'HA', exerciseName: 'Hamstrings', description: 'Knee flexion and hamstrings involvement' },
  { code: 'GL', exerciseName: 'Glutes', description: 'Lower body hip extension and glute strength' },
  { code: 'CO', exerciseName: 'Core', description: 'Trunk rotation and contraction' },
  { code: 'UB', exerciseName: 'Upper Back', description: 'Upper body pull pattern and upper back strength' },
  { code: 'FD', exerciseName: 'Front Delts', description: 'Shoulder flexion and front deltoid focus' },
  { code: 'LD', exerciseName: 'Lateral Delts', description: 'Shoulder abduction and lateral deltoid focus' },
  { code: 'RD', exerciseName: 'Rear Delts', description: 'Shoulder extension and rear deltoid focus' },
  { code: 'CA', exerciseName: 'Calves', description: 'Lower body plantar flexion and calf strength' },
]

/**
 * The main lifts must stay in front, because the folded sheet shows the first three entries.
 */
export const movementChoices: readonly MovementChoice[] = [...mainLifts, ...accessoryChoices]

export interface BlockTypeChoice {
  /**
   * A letter for the circle and the React key, unique within the list. Unlike a movement's code it
   * is a plain string that the model doesn't know.
   */
  code: string
  mesocycleName: string
  description: string
  /**
   * What an owner should read from the choice: picking "Work Capacity" gives 'workCapacity', not
   * "W".
   */
  orvaneBlockType: BlockType
}

/**
 * Nothing checks that each BlockType has an entry, so a new type has to be added here by hand to
 * be offered.
 */
export const blockTypeChoices: readonly BlockTypeChoice[] = [
  {
    code: 'W',
    mesocycleName: 'Work Capacity',
    description: 'Increase work capacity through higher rep ranges',
    orvaneBlockType: 'workCapacity',
  },
  {
    code: 'H',
    mesocycleName: 'Hypertrophy',
    description: 'Focus on hypertrophy and by training closer to failure',
    orvaneBlockType: 'hypertrophy',
  },
  {
    code: 'S',
    mesocycleName: 'Strength',
    description: 'Transition to strength training with lower rep ranges',
    orvaneBlockType: 'strength',
  },
  {
    code: 'P',
    mesocycleName: 'Peaking',
    description: 'Peak strength and performance for a one rep max test',
    orvaneBlockType: 'peaking',
  },
]
