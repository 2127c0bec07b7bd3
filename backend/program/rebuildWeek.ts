import { findExercise } from '#/data/exercises/catalogue'
import type { LiftExercise, ProgramDay, ProgramDayLift, ProgramWeek } from '#/model/types'
import { isFinalPhase } from '#/model/weekCode'
import { isNewerEngine } from '#/model/engines'
import { isBegun } from './adjustWeek'
import { getShortcode } from './lifts'
import { fillWeek, getMovements, type ProgramPlan } from './weeks'

// Open weeks after the lifter has changed their answers. What they have done and chosen themselves stays.

interface Week {
  week: ProgramWeek
  days: ProgramDay[]
}

const liftsOf = ({ mainLifts = [], accLifts = [] }: ProgramDay) => [...mainLifts, ...accLifts]

/** A swap changes the code alone: the name beside it is still that of the program's own exercise. */
function isSwapped({ exercise }: ProgramDayLift): boolean {
  const { exerciseShortcode, blockPreferenceExerciseShortcode: trained, exerciseName } = exercise
  // Finished days name the exercise that was done, be it the program's own.
  return (
    (!!trained && trained !== exerciseShortcode) ||
    findExercise(exerciseShortcode)?.exerciseName !== exerciseName
  )
}

/** Accessories of a week share their slot, and are told apart by the program's own exercise. */
const placeOf = ({ exercise, isAccessory }: ProgramDayLift): string =>
  `${exercise.movement}_${isAccessory ? exercise.exerciseName : exercise.type}`

const findExercises = (days: readonly ProgramDay[], counts: (lift: ProgramDayLift) => boolean) =>
  new Map(
    days
      .flatMap(liftsOf)
      .filter(counts)
      .map(lift => [placeOf(lift), lift.exercise]),
  )

function changeExercises(
  day: ProgramDay,
  change: (lift: ProgramDayLift) => Partial<LiftExercise> | undefined,
): ProgramDay {
  const changeLift = (lift: ProgramDayLift) => ({ ...lift, exercise: { ...lift.exercise, ...change(lift) } })
  const lists = {
    ...(day.mainLifts && { mainLifts: day.mainLifts.map(changeLift) }),
    ...(day.accLifts && { accLifts: day.accLifts.map(changeLift) }),
  }
  return { ...day, ...lists, exercises: liftsOf({ ...day, ...lists }).map(getShortcode) }
}

/** Which slots the program trains on which days; nothing for weeks that lifters can't arrange. */
function getLayout({ week, days }: Week, { details }: ProgramPlan): string | undefined {
  if (!isNewerEngine(details.userProgramData) || isFinalPhase(week.blockType)) return undefined
  return JSON.stringify(days.map(({ mainLifts }) => mainLifts?.map(placeOf)))
}

const hasSameDays = (one: Week, other: Week): boolean =>
  one.days.length === other.days.length && String(one.week.trainingDays) === String(other.week.trainingDays)

/**
 * New lifts in the places where the lifter has put the old ones. What they have added or deleted themselves stays so.
 */
function arrangeLifts(fresh: readonly ProgramDay[], arranged: readonly ProgramDay[]): ProgramDay[] {
  const renewed = new Map(fresh.flatMap(liftsOf).map(lift => [placeOf(lift), lift]))
  const renew = (lift: ProgramDayLift): ProgramDayLift => {
    const { exercise, ...others } = (!lift.performance && renewed.get(placeOf(lift))) || lift
    const { liftID, exercise: stored } = lift
    return { ...others, liftID, exercise: { ...exercise, category: stored.category } }
  }
  return fresh.map((day, index) => {
    const mainLifts = arranged[index]!.mainLifts?.map(renew)
    return mainLifts ? { ...day, mainLifts, movements: getMovements(mainLifts) } : day
  })
}

/**
 * The week as the present answers have it. Where they ask for the same slots on the same days as the `former` ones, the
 * lifts stand as the lifter has arranged them.
 */
export function rebuildWeek(
  { week: stored, days }: Week,
  program: ProgramPlan,
  former: ProgramPlan = program,
): Week {
  const fresh = fillWeek(stored, program)
  const layout = getLayout(fresh, program)
  const isSame = hasSameDays(fresh, { week: stored, days })
  if (layout && isSame && layout === getLayout(fillWeek(stored, former), former))
    fresh.days = arrangeLifts(fresh.days, days)
  const touched = new Map(days.filter(isBegun).map(day => [day.day, day]))
  // With another number of days nobody could tell which of them are done.
  if (touched.size && fresh.days.length !== days.length) return { week: stored, days }

  const swapped = findExercises(days, isSwapped)
  const rebuilt = fresh.days.map(day => {
    const keepSwap = (lift: ProgramDayLift) => {
      const { exerciseShortcode, blockPreferenceExerciseShortcode = null } = swapped.get(placeOf(lift)) ?? {}
      return exerciseShortcode ? { exerciseShortcode, blockPreferenceExerciseShortcode } : undefined
    }
    return touched.get(day.day) ?? changeExercises(day, keepSwap)
  })
  const trainingDayStatus = rebuilt.map(({ status }) => status)
  const { status } = stored
  return { week: { ...stored, ...fresh.week, status, trainingDayStatus }, days: rebuilt }
}

/** The same week with the exercises of the present answers. The days keep the lifts that the lifter gave them. */
export function renewExercises({ week, days }: Week, program: ProgramPlan): Week {
  const fresh = findExercises(fillWeek(week, program).days, () => true)
  const renew = (lift: ProgramDayLift) => {
    const exercise = fresh.get(placeOf(lift))
    if (!exercise || isSwapped(lift)) return undefined
    // The newer engine's categories name the lift's position.
    return lift.isOrvaneProgram ? { ...exercise, category: lift.exercise.category } : exercise
  }
  return { week, days: days.map(day => (isBegun(day) ? day : changeExercises(day, renew))) }
}
