import { dateToDate } from '#/model/dates'
import type { ProgramWeek } from '#/model/types'
import { readPayload } from './payload'
import { pathOf } from './programDocuments'
import { goOn, readProgram, type StoredProgram } from './storedProgram'
import type { BackendFunction, Fields, FunctionContext, FunctionWrite } from './types'

// An answer can get lost, and the app asks again, be it days later. The lifter may have trained meanwhile.

/** The last one that was checked in, of those that count. */
export function findLastCheckIn(
  { weeks }: StoredProgram,
  counts: (week: ProgramWeek) => boolean = () => true,
): ProgramWeek | undefined {
  const timeOf = ({ checkIn }: ProgramWeek) => (checkIn ? dateToDate(checkIn.date).getTime() : 0)
  const checkedIn = Object.values(weeks).filter(week => week.checkIn && counts(week))
  return checkedIn.sort((a, b) => timeOf(b) - timeOf(a))[0]
}

interface Request {
  payload: Fields
  context: FunctionContext
  program: StoredProgram
}

/** Makes a function of the back end that changes the program once for each check-in of the week that it is about. */
export const onceACheckIn =
  (
    name: string,
    findCheckedIn: (program: StoredProgram, payload: Fields) => ProgramWeek | undefined,
    prepare: (request: Request) => Promise<FunctionWrite[]>,
  ): BackendFunction =>
  async (data, context) => {
    const payload = readPayload(data, context)
    const program = await readProgram(context)
    const week = findCheckedIn(program, payload)
    const number = week?.checkIn?.number
    if (number !== undefined && week?.doneCheckIns?.[name] === number) {
      await context.db.write(await goOn(context, Object.values(program.weeks)))
      return
    }
    const writes = await prepare({ payload, context, program })
    // Behind all others: a large change can be stored in parts.
    if (week && number !== undefined) {
      const path = pathOf(context, `programWeeks/week${week.startingWeek}`)
      writes.push({ path, merge: { doneCheckIns: { [name]: number } } })
    }
    await context.db.write(writes)
  }
