/*
 * Starts the setup of the signed-in user and keeps the support chat informed about their training.
 * One effect watches the confirmed uid and the store's set-up flag and dispatches the session
 * setup. The other waits for the profile and the program details, then sends a summary of them,
 * and sends it again when the details change.
 */
import { useEffect, useRef } from 'react'
import type { ProgramDetails } from '#/model/detailsTypes'
import { selectProgram } from '#/program/documents/programDocuments'
import { dateToDate } from '#/model/dates'
import { logError } from '#/state/errors'
import { services } from '#/state/services'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { setUpSession } from './setUpSession'
import { useConfirmedUid } from '#/state/useConfirmedUid'

export function useUserInit() {
  const dispatch = useAppDispatch()
  const uid = useConfirmedUid()
  const isSetUp = useTypedSelector(state => state.firebase.isSetUp)
  // A ref, as writing it must not render again. It starts empty at each mount, so a stored isSetUp
  // of true doesn't stop the first run.
  const lastUid = useRef<string>(undefined)

  // Each launch sets the user up anew, behind their screens when they already have something to show.
  useEffect(() => {
    // Once setup has run and isSetUp turns true, the effect comes by again and stops here. A
    // different uid, or isSetUp back at false, lets it through.
    if (!uid || (isSetUp && lastUid.current === uid)) return
    lastUid.current = uid
    void dispatch(setUpSession())
  }, [dispatch, uid, isSetUp])

  const details = useTypedSelector(state => selectProgram(state).programDetails)
  const isProfileLoaded = useTypedSelector(state => state.firebase.profile.isLoaded)
  useEffect(() => {
    if (!uid || !isProfileLoaded || !details) return
    services.supportChat
      .updateUser({ customAttributes: describeLifter(details) })
      .catch((error: unknown) => logError(error, 'support chat'))
  }, [uid, isProfileLoaded, details])
}

/** What the support team sees of the person who writes. */
function describeLifter({ userBioData, userLiftingData, userProgramData }: Partial<ProgramDetails>) {
  const gender = userBioData?.genderIndex === 0 ? 'male' : 'female'
  return {
    'Deadlift Class': userLiftingData?.deadlift?.class,
    'Squat Class': userLiftingData?.squat?.class,
    'Bench Class': userLiftingData?.bench?.class,
    'Training History': userBioData?.trainingHistory,
    Birthday: userBioData && dateToDate(userBioData.birthday).toISOString(),
    'Diet Goal': userBioData?.dietGoal,
    Sleep: userBioData?.sleep,
    Stress: userBioData?.lifeStress,
    Gender: userBioData?.genderPreferNotToSay ? 'prefer_not_to_say' : gender,
    'App Meet date': userProgramData && dateToDate(userProgramData.meetDate).toISOString(),
    Program: userProgramData?.program,
  }
}
