/*
 * Makes the demo account and lives through its training week by week, with the clock set to each
 * past moment before the app's operations run. For each week the loop makes a new program if one
 * begins, trains and eats on the training days, then answers the check-in that ends the week. The
 * weeks have to go in order, as each builds on what the Store and the back end hold from the last.
 * An account that is already complete is left as it is.
 */
import { test, vi } from 'vitest'
import { createSampleDetails, type SampleLifter } from '../../backend/program/sampleLifter'
import { getCalendarDay, getIsoWeekday, getMidnight } from '#/model/dates'
import { createUser, updateUserAccountData } from '#/program/account/accounts'
import { endOfWeekCheckin } from '#/program/checkin/endOfWeekCheckin'
import { skipTrainingDay } from '#/program/day/trainingDayState'
import { getAllExercises, getProgramDays, getWorkoutHistory } from '#/program/documents/listeners'
import { updateExercise } from '#/program/exercises/exerciseSettings'
import { initializeUserData } from '#/program/making/createProgram'
import { answerCheckin, arrival, openTrainingDay } from '#/program/testing'
import { isErrorMessage } from '#/state/errors'
import { auth, deleteUser, signInWithEmailAndPassword } from '#/state/firebase/client'
import { updateProfile } from '#/state/profile'
import { resetData, updateBioData, updateLiftingData, updateProgramData } from '#/state/slices/signUp'
import { startSession } from '#/state/startSession'
import { Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { wait } from '#/state/wait'
import { eat } from './food'
import { train } from './session'
import { pick } from './strength'

// Fourteen months of a lifter, up to yesterday: everything that they do goes through the app's own operations.

const [EMAIL, PASSWORD] = ['demo@example.com', 'squat-bench-deadlift']

const zone = Intl.DateTimeFormat().resolvedOptions().timeZone
/**
 * Taken before the clock is first moved, so it stays the real present: trainWeek stops at it and
 * the test returns to it.
 */
const now = new Date()
const WEEKS = 61
const today = getCalendarDay(now, zone)
/**
 * On a Thursday, weekday 4, today - 4 + 1 is this week's Monday, and 61 weeks are 427 days before
 * that. Week 61 is thus the current one.
 */
const firstMonday = today - getIsoWeekday(today) + 1 - 7 * WEEKS
/** Of the sample lifter: Monday, Tuesday, Thursday and Friday. */
const TRAINING_DAYS = [0, 1, 3, 4]
const WEEK_OFF = 43

/**
 * Weeks and days count from 0, with Monday as day 0: timeOf(0, 5) is the midnight with which the
 * first Saturday begins. A day of 7 runs on into the next week.
 */
const timeOf = (week: number, day: number, hour = 0) =>
  new Date(getMidnight(firstMonday + 7 * week + day, zone).getTime() + hour * 3_600_000)

interface Program extends SampleLifter {
  /** The first one is in pounds, and they train in kilograms since. */
  changesToKilograms?: boolean
}

/** By the week in which they begin with them. The last one leads to a meet that is still to come. */
const PROGRAMS: Readonly<Partial<Record<number, Program>>> = {
  0: { engine: 'pyrrel', program: 'powerbuilding', meet: timeOf(34, 5), bio: { unitsIndex: 0 } },
  24: { engine: 'orvane', program: 'powerbuilding', meet: timeOf(50, 5), changesToKilograms: true },
  46: { engine: 'orvane', program: 'powerlifting', meet: timeOf(WEEKS + 10, 5) },
}

/** False when they are there already. One who was left half-made goes first. */
async function signUp(): Promise<boolean> {
  startSession()
  // A failed sign-in counts as an account that doesn't exist yet.
  const known = await signInWithEmailAndPassword(auth, EMAIL, PASSWORD).catch(() => undefined)
  if (known) {
    // The profile arrives after the sign-in, so its flag means nothing until it is loaded.
    const { firebase } = await stateWhere(state => state.firebase.profile.isLoaded)
    if (firebase.profile.isPostSignUpComplete) return false
    await deleteUser(known.user)
  }
  // Set before the account is made, so that it dates from the first Monday and not from today.
  vi.setSystemTime(timeOf(0, 0, 8))
  const uid = await Store.dispatch(createUser({ email: EMAIL, password: PASSWORD }))
  if (isErrorMessage(uid)) throw new Error(uid.message)
  const consents = { terms: true, shareData: false, marketing: false }
  await Store.dispatch(updateUserAccountData({ uid, firstName: 'Dana', lastName: 'Strong', ...consents }))
  return true
}

async function makeProgram({ changesToKilograms, ...lifter }: Program, start: Date): Promise<void> {
  const { userBioData, userLiftingData, userProgramData } = createSampleDetails({ ...lifter, start, zone })
  // This runs once for each program in the same Store, so the answers given for the previous one
  // have to go first.
  Store.dispatch(resetData())
  Store.dispatch(updateBioData({ ...userBioData, birthday: new Date('1992-03-14'), goalWeight: 88 }))
  Store.dispatch(updateLiftingData(userLiftingData))
  Store.dispatch(updateProgramData(userProgramData))
  await Store.dispatch(initializeUserData())
  await Promise.all(
    [getProgramDays(), getAllExercises(), getWorkoutHistory()].map(load => Store.dispatch(load)),
  )
  // The listeners have only been started above. One known exercise in the state shows that the
  // collection has arrived, and its codes are needed below.
  const { firestore } = await stateWhere(state => state.firestore.data.allExercises?.SQ0)
  if (changesToKilograms)
    for (const shortcode of Object.keys(firestore.data.allExercises!))
      await Store.dispatch(updateExercise(shortcode, { units: 'kg' }))
}

async function endWeek(week: number): Promise<void> {
  // Logged sessions reach the state with a delay, so this waits until no day is pending or active.
  // A week that isn't loaded yet also keeps it waiting.
  await stateWhere(({ firestore }) => {
    const statuses = firestore.data.programWeeks?.[`week${week}`]?.trainingDayStatus
    return statuses && !statuses.includes('pending') && !statuses.includes('active')
  })
  answerCheckin(week)
  await Store.dispatch(endOfWeekCheckin())
  await arrival()
}

/**
 * The first number counts from the start of the training, the second from 1 within the program:
 * week 30 is week 7 of the program that began in week 24.
 */
async function trainWeek(week: number, number: number): Promise<void> {
  for (const [index, day] of TRAINING_DAYS.entries()) {
    // A day counts only once it is over, so today is not trained. This is reached in the last week
    // alone.
    if (timeOf(week, day + 1) > now) return
    vi.setSystemTime(timeOf(week, day, 18))
    await openTrainingDay(number, index + 1)
    const form = pick(1, 1, 1, 0.98, 0.97, 0.92)
    if (week === WEEK_OFF) await Store.dispatch(skipTrainingDay({ reason: 'scheduling' }))
    else await train({ weeks: week, form }, 92 - week / 15 + pick(-0.4, 0, 0.4))
    await eat()
  }
}

async function trainForMonths(): Promise<void> {
  let firstWeek = 0
  // Includes week 61, the current one. It is trained as far as it has gone and gets no check-in,
  // as it hasn't ended.
  for (let week = 0; week <= WEEKS; week++) {
    const program = PROGRAMS[week]
    if (program) {
      firstWeek = week
      await makeProgram(program, timeOf(week, 0, 8))
    }
    await trainWeek(week, week - firstWeek + 1)
    if (week === WEEKS) return
    // Sunday evening, after the last training day and before the next program can begin on Monday.
    vi.setSystemTime(timeOf(week, 6, 18))
    await endWeek(week - firstWeek + 1)
    if (week % 10 === 9) console.log(`${week + 1} of ${WEEKS} weeks are trained.`)
  }
}

test('the demo lifter', async () => {
  const isNew = await signUp()
  if (isNew) {
    await trainForMonths()
    // Back to the present before the profile is marked as complete, which is what signUp looks for
    // in a later run.
    vi.setSystemTime(now)
    await wait(1500) // the last session names its week in the profile a second after its start
    await updateProfile({ isSignUpComplete: true, isPostSignUpComplete: true })
  }
  console.log(`\nThe demo lifter is there${isNew ? '' : ' already'}. After "npm start", sign in:`)
  console.log(`  Email     ${EMAIL}\n  Password  ${PASSWORD}\n`)
})
