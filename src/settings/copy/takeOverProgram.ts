import { dateToDate, type StoredDate } from '#/model/dates'
import { unmarkActiveWorkout } from '#/program/day/activeWorkout'
import { callBackend, confirmed } from '#/program/documents/backendFunctions'
import { getProgramWeeks } from '#/program/documents/listeners'
import { operation } from '#/program/documents/operation'
import { clearProgram } from '#/program/making/clearProgram'
import { whileConnected } from '#/program/making/whileConnected'
import { auth } from '#/state/firebase/client'
import { EXPORT_ADDRESS } from '#/state/settings'
import { showLoading } from '#/state/slices/globalUI'
import { showSuccessNotification } from '#/state/slices/notifications'
import type { AppDispatch } from '#/state/store'

// How an administrator gets another user's program into their own account, where it takes the place of the one there.

interface Source {
  userToCopy: string
}

/** What the device remembers of the old program says nothing about the new one. */
async function showNewProgram(dispatch: AppDispatch) {
  await dispatch(clearProgram({ reset: 'partial', hideLoadingScreen: false }))
  await unmarkActiveWorkout()
  void dispatch(getProgramWeeks())
}

const reportSuccess = () =>
  showSuccessNotification({
    title: 'Program copied and regenerated!',
    description: 'Your program is updated',
  })

/** Finds the user by their e-mail address. */
export const copyProgram = operation(
  {
    name: 'copyProgram',
    overlay: 'Finding User...',
    failure:
      'Unable to copy program, please try again. If this problem persists please reach out to our team.',
  },
  async ({ dispatch }, { userToCopy: email }: Source) => {
    const userToCopy = await whileConnected(
      callBackend('fetchUserByID-getUserID', { email: email.toLowerCase() }),
    )
    dispatch(showLoading('Copying New Program...'))
    await whileConnected(callBackend('powerlifting-copyProgram', { userToCopy }))
    await showNewProgram(dispatch)
    await whileConnected(callBackend('nutrition-copyProgram', { userToCopy }))
    dispatch(reportSuccess())
  },
)

interface ProgramExport extends Record<string, unknown> {
  programDetails: Record<'userBioData' | 'userProgramData', Record<string, unknown>>
}

async function fetchExport(user: string): Promise<ProgramExport> {
  const address = `${EXPORT_ADDRESS}/powerlifting-exportProgram?uid=${encodeURIComponent(user)}`
  const headers = { Authorization: `Bearer ${await auth.currentUser?.getIdToken()}` }
  const response = await fetch(address, { headers })
  if (!response.ok) throw new Error(`The export was answered with ${response.status}.`)
  return (await response.json()) as ProgramExport
}

function toText(date: unknown): string {
  if (typeof (date as { _seconds?: number } | undefined)?._seconds !== 'number')
    throw new Error('The export lacks a date.')
  return String(dateToDate(date as StoredDate))
}

/** The import reads these dates as text. */
function withTextDates({ programDetails, ...rest }: ProgramExport) {
  const { userBioData, userProgramData } = programDetails
  return {
    ...rest,
    programDetails: {
      ...programDetails,
      userBioData: { ...userBioData, birthday: toText(userBioData.birthday) },
      userProgramData: {
        ...userProgramData,
        meetDate: toText(userProgramData.meetDate),
        startDate: toText(userProgramData.startDate),
      },
    },
  }
}

/** For developers: takes the program from where the exports are, which can be another project. */
export const importToEmulator = operation(
  { name: 'importToEmulator', overlay: 'Importing to emulator' },
  async ({ dispatch }, { userToCopy }: Source) => {
    const program = withTextDates(await whileConnected(confirmed(fetchExport(userToCopy))))
    await whileConnected(callBackend('powerlifting-importExternalProgram', { program }))
    await showNewProgram(dispatch)
    dispatch(reportSuccess())
  },
)
