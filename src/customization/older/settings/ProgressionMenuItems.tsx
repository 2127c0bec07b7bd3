/*
 * Shows and saves two choices for the lift and kind of block taken from context: how effort moves
 * between weeks and how reps vary within one. Both rows put the lifter's saved answer first and
 * fall back on what the volume data holds. Saving goes through savePreferences, directly for
 * periodization and by way of savePreference for the rep style.
 */
import { selectProgram } from '#/program/documents/programDocuments'
import { useProfile } from '#/state/profile'
import { useTypedSelector } from '#/state/store'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { useBlockContext } from '../BlockProvider'
import { useMovementContext } from '../MovementProvider'
import { savePreferences } from '../savePreferences'
import { readLandmarks } from '../volume/landmarks'
import { liftBlockOrDUPPreferenceTypes, liftPeriodizationPreferenceTypes } from './options'
import { PreferenceRow } from './PreferenceRow'
import { savePreference, useProgramDetails } from './preferences'

interface ProgressionMenuItemProps {
  editable: boolean
}

/** How the lift's effort moves from week to week. */
export function PeriodizationMenuItem({ editable }: ProgressionMenuItemProps) {
  const { blockType, formattedBlockType } = useBlockContext()
  const { movement } = useMovementContext()
  const { currentBlock = 0 } = useProfile()
  // Periodization is read from the block being trained, not from the program's own volume data.
  // Without a number in the profile that is Block0.
  const block = useTypedSelector(({ firestore }) => firestore.data.programBlocks?.[`Block${currentBlock}`])
  const current = readLandmarks(block?.volumeData, { movement, blockType }).periodization ?? 'Linear'
  // -1 is no position in the list, so a missing answer leads to the fallback below.
  const chosen = useProgramDetails().userProgramData?.periodization?.[movement]?.[blockType] ?? -1
  const save = (index: number) => {
    const field = `${movement}.${blockType}`
    // The answer is stored as a position and the volume data as a title, so both are written
    // together. For squat, hypertrophy and index 1, periodization.squat.hypertrophy becomes 1 and
    // squat.hypertrophy.periodization becomes "Alternating".
    return savePreferences('periodization', {
      'program/programDetails': { [`userProgramData.periodization.${field}`]: index },
      'program/volumeData': { [`${field}.periodization`]: liftPeriodizationPreferenceTypes[index]!.title },
    })
  }
  // Without a usable answer, the option titled like the current periodization is selected. If no
  // title matches, findIndex gives -1 and the row shows "Not set".
  return (
    <PreferenceRow
      label="Periodization"
      details={[`Current: ${current}`]}
      editable={editable}
      title={`${capitalizeFirstLetter(movement)} ${formattedBlockType} Periodization`}
      subtitle="This will determine how your intensity for the lift progresses week to week"
      options={liftPeriodizationPreferenceTypes}
      selectedIndex={
        liftPeriodizationPreferenceTypes[chosen]
          ? chosen
          : liftPeriodizationPreferenceTypes.findIndex(({ title }) => title === current)
      }
      onSelectedIndexChange={index => void save(index)}
    />
  )
}

/** How the lift's reps change within a week. */
export function BlockOrDUPMenuItem({ editable }: ProgressionMenuItemProps) {
  const { blockType, formattedBlockType } = useBlockContext()
  const { movement } = useMovementContext()
  const volumeData = useTypedSelector(state => selectProgram(state).volumeData)
  // The flag becomes a position in the options: 1 is DUP, 0 is flat reps, also when the flag is
  // missing.
  const current = readLandmarks(volumeData, { movement, blockType }).blockOrDUP ? 1 : 0
  const chosen = useProgramDetails().userProgramData?.blockOrDUP?.[movement]?.[blockType] ?? -1
  // An answer outside the list gives way to the current style, so the lookup of the style below
  // finds an option.
  const selected = liftBlockOrDUPPreferenceTypes[chosen] ? chosen : current
  // The row shows the short style, such as "DUP", where the sheet lists "Daily Undulating
  // Programming".
  return (
    <PreferenceRow
      label="Rep Style"
      details={[`Current: ${current ? 'DUP' : 'Block'}`]}
      value={liftBlockOrDUPPreferenceTypes[selected]!.style}
      editable={editable}
      title={`${capitalizeFirstLetter(movement)} ${formattedBlockType} Rep Style`}
      subtitle="This will determine the reps protocols for the lift within each week"
      options={liftBlockOrDUPPreferenceTypes}
      selectedIndex={selected}
      onSelectedIndexChange={index =>
        void savePreference(`userProgramData.blockOrDUP.${movement}.${blockType}`, index)
      }
    />
  )
}
