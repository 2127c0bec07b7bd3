/*
 * Rows for preferences that apply to a lift or to the whole program. Each reads its current answer
 * from the program details and saves a new one under a dotted field path. What is stored is the
 * index into the row's options, so their order gives saved answers their meaning. The saves are
 * not awaited, and the selection shown comes from the details, not from local state.
 */
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { useMovementContext } from '../MovementProvider'
import {
  getLiftBodyPartFocusPreferenceTypes,
  getLiftCompStylePreferenceTypes,
  getLiftCompWeaknessPreferenceTypes,
  getLiftPowerliftingVsPowerbuildingFocusPreferenceTypes,
} from './options'
import { PreferenceRow } from './PreferenceRow'
import { savePreference, useProgramDetails } from './preferences'

// Preferences that are the same in every kind of block. -1 stands for an unanswered question.

export function CompStyleMenuItem() {
  // The movement names both the field that is read and the path that is written, so each lift has
  // its own answer.
  const { movement } = useMovementContext()
  const { userLiftingData } = useProgramDetails()
  return (
    <PreferenceRow
      label="Comp Style"
      title={`${capitalizeFirstLetter(movement)} Comp Style`}
      subtitle="This will determine the reps protocols for the lift within each week"
      options={getLiftCompStylePreferenceTypes(movement)}
      selectedIndex={userLiftingData?.[movement].style ?? -1}
      onSelectedIndexChange={index => void savePreference(`userLiftingData.${movement}.style`, index)}
    />
  )
}

export function CompWeaknessMenuItem() {
  const { movement } = useMovementContext()
  // Taken out first because it both marks the selection and picks the text for `value`. At -1 the
  // lookup in `options` finds nothing, and the row gets no value.
  const weakness = useProgramDetails().userLiftingData?.[movement].weakness ?? -1
  const options = getLiftCompWeaknessPreferenceTypes(movement)
  return (
    <PreferenceRow
      label="Comp Weakness"
      value={options[weakness]?.style}
      title={`${capitalizeFirstLetter(movement)} Comp Weakness`}
      subtitle="This will help determine which exercises to use for your weaknesses"
      options={options}
      selectedIndex={weakness}
      onSelectedIndexChange={index => void savePreference(`userLiftingData.${movement}.weakness`, index)}
    />
  )
}

export function BodyPartFocusMenuItem() {
  const { movement } = useMovementContext()
  const { userProgramData } = useProgramDetails()
  // Bench has its own answer in `upperFocus`; every other movement shares `lowerFocus`, so
  // changing it for one of them changes it for all. The title still names the current movement.
  const half = movement === 'bench' ? 'upper' : 'lower'
  return (
    <PreferenceRow
      label="Muscle Focus"
      title={`${capitalizeFirstLetter(movement)} Muscle Focus`}
      subtitle="This will help determine which exercises to use for your weaknesses"
      options={getLiftBodyPartFocusPreferenceTypes(half)}
      selectedIndex={userProgramData?.powerbuilding[`${half}Focus`] ?? -1}
      onSelectedIndexChange={index =>
        void savePreference(`userProgramData.powerbuilding.${half}Focus`, index)
      }
    />
  )
}

export function PowerliftingVsPowerbuildingFocusMenuItem() {
  // No movement is involved: there is one answer for the whole program, whichever lift is open.
  const { userProgramData } = useProgramDetails()
  return (
    <PreferenceRow
      label="PL vs PB Focus"
      title="PL vs PB Focus"
      subtitle="This determines how much of your gross set volume is dedicated to main compound lifts vs single joint accessory lifts"
      options={getLiftPowerliftingVsPowerbuildingFocusPreferenceTypes()}
      selectedIndex={userProgramData?.powerbuilding.plFocus ?? -1}
      onSelectedIndexChange={index => void savePreference('userProgramData.powerbuilding.plFocus', index)}
    />
  )
}
