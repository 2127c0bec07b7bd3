/*
 * Lets the lifter choose the intensity of the current lift. The block type appears in the title
 * only and has no part in the stored field.
 */
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { useBlockContext } from '../BlockProvider'
import { useMovementContext } from '../MovementProvider'
import { intensityPreferenceTypes } from './options'
import { PreferenceRow } from './PreferenceRow'
import { savePreference, useProgramDetails } from './preferences'

/** One for all kinds of blocks. */
export function IntensityPreference() {
  const { formattedBlockType } = useBlockContext()
  const { movement } = useMovementContext()
  const { userProgramData } = useProgramDetails()
  // Capitalised because it is also part of the field's name: "bench" gives `intensityBench`.
  const lift = capitalizeFirstLetter(movement)
  // The lift's own answer comes first, then the general `intensity`, then the first option. Saving
  // writes the lift's field alone, so other lifts keep falling back to the general one.
  return (
    <PreferenceRow
      label="Intensity"
      title={`${lift} ${formattedBlockType} Intensity`}
      options={intensityPreferenceTypes}
      selectedIndex={userProgramData?.[`intensity${lift}`] ?? userProgramData?.intensity ?? 0}
      onSelectedIndexChange={index => void savePreference(`userProgramData.intensity${lift}`, index)}
    />
  )
}
