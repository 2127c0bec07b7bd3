import { inTurn, newestFields } from '#/program/documents/documents'
import { operation } from '#/program/documents/operation'
import { currentUserDocRef, updateProfile } from '#/state/profile'
import type { UserProfile } from '#/state/profileTypes'

/** A place for each, filled from the first one on. */
export const defaultFavoriteCardExercises: readonly string[] = ['', '', '', '', '', '']

/** `change` gets the exercises that the lifter has chosen so far, whatever the screen shows. */
const changeFavorites = operation(
  { name: 'favoriteCardExercises' },
  ({ getState, settle }, change: (chosen: string[]) => string[]) =>
    inTurn(async () => {
      const document = currentUserDocRef()
      const profile = await newestFields<UserProfile>(document, getState().firebase.profile)
      const chosen = change((profile?.favoriteCardExercises ?? []).filter(Boolean))
      const favoriteCardExercises = defaultFavoriteCardExercises.map((empty, slot) => chosen[slot] ?? empty)
      await settle(updateProfile({ favoriteCardExercises }), document)
    }),
)

export function withFavorite(chosen: readonly string[], exerciseShortcode: string, isFavorite: boolean) {
  const others = chosen.filter(other => other !== exerciseShortcode)
  return isFavorite ? [...others, exerciseShortcode] : others
}

export const createDefaultValues = () => changeFavorites(chosen => chosen)

/** Puts an exercise behind the others, or takes it out of their row. When all places are taken, nothing is added. */
export const setFavorite = (exerciseShortcode: string, isFavorite: boolean) =>
  changeFavorites(chosen => withFavorite(chosen, exerciseShortcode, isFavorite))
