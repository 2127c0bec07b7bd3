import type { UserBioData } from '#/model/detailsTypes'
import { operation } from '#/program/documents/operation'
import { programDetailsDoc } from '#/program/making/detailsWriters'
import { db, writeBatch } from '#/state/firebase/client'
import { currentUserDocRef } from '#/state/profile'
import type { UserProfile } from '#/state/profileTypes'
import { updateBioData } from '#/state/slices/signUp'

/** Changes the profile together with those answers that the next program is made of. */
export const saveProfile = operation(
  { name: 'saveProfile', failure: 'Unable to update, please try later' },
  async ({ dispatch, getState, settle }, profile: UserProfile, answers: Partial<UserBioData> = {}) => {
    const batch = writeBatch(db)
    batch.set(currentUserDocRef(), profile, { merge: true })
    const fields = Object.entries(answers).map(([name, value]) => [`userBioData.${name}`, value])
    if (fields.length) batch.update(programDetailsDoc(), Object.fromEntries(fields))
    await settle(batch.commit(), currentUserDocRef())
    // A questionnaire that is filled on this device would store its older answers again.
    if (getState().signUp.userBioData.birthday) dispatch(updateBioData(answers))
  },
)
