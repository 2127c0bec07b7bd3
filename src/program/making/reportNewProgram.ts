/*
 * Reports for whom a program was made, as a profile for the support chat and as user properties
 * for analytics. Both calls start at once and independently, so a failure of one does not hold
 * back the other. An event for the created program follows, which a rebuild also sends alone,
 * without the profile.
 */
import { dateToDate, type StoredDate } from '#/model/dates'
import { logError } from '#/state/errors'
import { services } from '#/state/services'
import type { SignUpPayload } from './signUpPayload'

/**
 * The promise is dropped here, so the catch is what keeps a rejection from going unhandled: it
 * ends in the error log.
 */
const inBackground = (call: Promise<unknown>) =>
  void call.catch((error: unknown) => logError(error, 'report new program'))

/**
 * A missing date stays null, and the caller decides what to send for it: the support chat gets an
 * empty birthday, analytics gets null.
 */
const toIsoText = (date: StoredDate | null) => (date ? dateToDate(date).toISOString() : null)

/**
 * The refusal is checked first, so a genderIndex that is also set isn't reported.
 */
function genderOf({ genderPreferNotToSay, genderIndex }: SignUpPayload['userBioData']): string {
  if (genderPreferNotToSay) return 'prefer_not_to_say'
  return genderIndex === 0 ? 'male' : 'female'
}

/** Tells analytics and the support team for whom a program was made. Nobody waits for it, and it never fails. */
export function reportNewProgram({ userBioData, userLiftingData, userProgramData }: SignUpPayload): void {
  const { analytics, supportChat } = services
  const hasMeet = userProgramData.meetIndex === 1
  const meetDate = toIsoText(userProgramData.meetDate)
  const birthday = toIsoText(userBioData.birthday)
  const { program } = userProgramData

  inBackground(
    supportChat.updateUser({
      customAttributes: {
        created_program: 'true',
        'Deadlift Class': userLiftingData.deadlift.class,
        'Squat Class': userLiftingData.squat.class,
        'Bench Class': userLiftingData.bench.class,
        'Training History': userBioData.trainingHistory,
        Birthday: birthday ?? '',
        'Diet Goal': userBioData.dietGoal,
        Sleep: userBioData.sleep,
        Stress: userBioData.lifeStress,
        Gender: genderOf(userBioData),
        'App Meet date': meetDate,
        Program: program,
        historic_Workload: userBioData.historicWorkload,
      },
    }),
  )
  // Numbers and flags go out as text. The meet date is sent only with a meetIndex of 1. The bridge
  // length is one more than the stored bridgeBlocks: 2 becomes '3', and a missing value becomes
  // '1'.
  inBackground(
    analytics.setUserProperties({
      userGender: genderOf(userBioData),
      birthday,
      bodyweight: String(userBioData.bodyweight),
      height: String(userBioData.height),
      repPreference: String(userBioData.repPreference),
      deloadPreference: String(userBioData.deloadPreference),
      blockLengthPreference: String(userBioData.blockLengthPreference),
      dietType: String(userBioData.dietType),
      trainingHistory: String(userBioData.trainingHistory),
      historicWorkload: String(userBioData.historicWorkload),
      sleep: String(userBioData.sleep),
      lifeStress: String(userBioData.lifeStress),
      program,
      startDate: toIsoText(userProgramData.startDate),
      meetDate: hasMeet ? meetDate : null,
      hasMeet: String(hasMeet),
      bridgeBlocksYN: String(userProgramData.bridgeBlocksYN === 1),
      bridgeBlockLength: String((userProgramData.bridgeBlocks ?? 0) + 1),
      customPeriodizations: String(userProgramData.periodizationYN === 1),
      trainingDaysPerWeek: String(userProgramData.trainingDaysPerWeek),
    }),
  )
  reportCreatedProgram(program)
}

/**
 * Takes just the name, so that a rebuild can report the event without the answers at hand.
 */
export const reportCreatedProgram = (program: string | null): void =>
  inBackground(services.supportChat.logEvent('created_app_program', { program }))
