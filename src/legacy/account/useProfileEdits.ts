/*
 * Reads the lifter's profile and offers the functions that change it. Each value comes from the
 * profile first and, apart from the name, from the answers given before the program if the profile
 * lacks it. Typed texts are checked here, then saveProfile stores them in the profile and, where a
 * program is made of them, in the answers too. The returned promises tell a typed row whether to
 * let go of its text.
 */
import { isStandard, METRIC_INDEX, STANDARD_INDEX, UNIT_TYPE_DATA } from '#/model/units'
import { selectProgram } from '#/program/documents/programDocuments'
import { logError } from '#/state/errors'
import { showAlert } from '#/state/platform/alert'
import { useProfile } from '#/state/profile'
import { services } from '#/state/services'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { capitalizeFullString } from '#/ui/text/capitalize'
import {
  checkName,
  readMeasure,
  showBodyweight,
  showHeight,
  toStoredBodyweight,
  toStoredHeight,
} from './profileTexts'
import { saveProfile } from './saveProfile'

/**
 * A missing index becomes 0, so the first switch of an unset gender gives 0.
 */
const other = (index: number | null | undefined) => (index === 0 ? 1 : 0)

/** What the lifter has told about themselves, and how they change it. Texts resolve with whether they were taken. */
export function useProfileEdits() {
  const dispatch = useAppDispatch()
  const profile = useProfile()
  // Most lifters have told it only in the questions before their program.
  const answers = useTypedSelector(state => selectProgram(state).programDetails?.userBioData)

  // Reduced to one of the two indexes, which the rows, the conversions and the switch below all
  // rely on.
  const unitsIndex = isStandard(profile.units ?? answers?.unitsIndex) ? STANDARD_INDEX : METRIC_INDEX
  const genderIndex = profile.genderIndex ?? answers?.genderIndex
  const {
    bodyweight = { value: answers?.bodyweight ?? undefined, units: 'kg' },
    height = { value: answers?.height ?? undefined, units: 'cm' },
  } = profile

  async function saveMeasure(
    name: 'bodyweight' | 'height',
    text: string,
    toStored: (typed: number, unitsIndex: number) => number,
  ) {
    const value = readMeasure(text)
    if (value) {
      // The profile keeps the number as typed, with its units, so it is shown again without
      // rounding. The answers get the converted one: 200 typed in pounds is stored as 200 here and
      // as 90 there.
      const measure = { [name]: { value, units: unitsIndex } }
      return dispatch(saveProfile(measure, { [name]: toStored(value, unitsIndex) }))
    }
    // Reached when readMeasure gives 0, as for an empty text. False leaves the text in the row to
    // be corrected.
    void showAlert(`Change ${name}`, 'Please use only numbers and decimal places')
    return false
  }

  return {
    unitsIndex,
    genderIndex,
    prefersNotToSay: !!answers?.genderPreferNotToSay,
    birthday: profile.birthday ?? answers?.birthday,
    name: profile.name ?? '',
    height: showHeight(height, unitsIndex),
    bodyweight: showBodyweight(bodyweight, unitsIndex),

    switchUnits() {
      // Height and bodyweight are not rewritten, as each carries its own units and is converted
      // when shown.
      const units = other(unitsIndex)
      void dispatch(saveProfile({ units }, { unitsIndex: units, units: UNIT_TYPE_DATA[units] }))
    },
    switchGender() {
      const gender = other(genderIndex)
      void dispatch(saveProfile({ genderIndex: gender }, { genderIndex: gender }))
    },
    saveBirthday: (birthday: Date) => void dispatch(saveProfile({ birthday }, { birthday })),
    async saveName(text: string) {
      const fault = checkName(text)
      if (fault) {
        void showAlert('Change Name', fault)
        return false
      }
      // checkName has made sure of two words, so last is defined. The chat gets just these two,
      // the profile the whole text.
      const [first, last] = text.trim().split(/\s+/)
      // Not awaited: a failure is logged and does not keep the name from being saved.
      services.supportChat
        .updateUser({ name: `${first} ${last}` })
        .catch((error: unknown) => logError(error, 'support chat'))
      return dispatch(saveProfile({ name: capitalizeFullString(text) }))
    },
    saveHeight: (text: string) => saveMeasure('height', text, toStoredHeight),
    saveBodyweight: (text: string) => saveMeasure('bodyweight', text, toStoredBodyweight),
  }
}
