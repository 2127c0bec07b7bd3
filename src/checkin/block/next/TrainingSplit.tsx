/*
 * Shows the next block's week and lets the user adjust it. Frequencies and training days come from
 * the readiness context, the weekly sets from the volume context. Both go into `getPreviewedWeek`,
 * and the day data made from its week feeds the graph, the exercise counts and the set details. A
 * change goes back to its context and brings a new preview with the next rendering.
 */
import { StyleSheet, View } from 'react-native'
import { getMicrocycleDayData } from '#/engine/split/microcycle'
import type { CompetitionLift } from '#/model/types'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useOrvaneSystemAdvisedFrequency } from '#/program/slots/useOrvaneSystemAdvisedFrequency'
import { chooseFrequency, type LiftFrequencies } from '#/programming/blockPreferences/frequencyChoice'
import { AdjustSection } from '#/programming/volume/AdjustSection'
import { ExerciseCodeProvider } from '#/programming/volume/ExerciseCodeProvider'
import { VolumeGraph } from '#/programming/volume/graph/VolumeGraph'
import { MovementIndexProvider } from '#/programming/volume/MovementIndexProvider'
import { getPreviewedWeek } from '#/programming/volume/previewedWeek'
import { Section } from '#/programming/volume/Section'
import { getExerciseCounts } from '#/programming/volume/setCounts'
import { SetDetails } from '#/programming/volume/SetDetails'
import { useAccessoryChoice } from '#/programming/volume/useAccessoryChoice'
import { useVolumeContext } from '#/programming/volume/VolumeProvider'
import { useTypedSelector } from '#/state/store'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { ChipAlt } from './ChipAlt'
import { MovementButton } from './MovementButton'
import { useReadinessContext } from './ReadinessStateProvider'
import { SectionTitle } from './SectionTitle'

/** The next block's week, with its frequencies and weekly sets. */
export function TrainingSplit() {
  // A manual block gets no frequency buttons, but its week and sets are still shown.
  const { programMode } = useReadinessContext()
  return (
    <View style={styles.section}>
      <SectionTitle>TRAINING SPLIT</SectionTitle>
      {programMode !== 'manual' && <FrequencyButtons />}
      <WeeklyVolume />
    </View>
  )
}

/**
 * The buttons appear in this order, and `movement` is also the key by which a lift's frequency is
 * looked up and replaced.
 */
const LIFTS: readonly { movement: CompetitionLift; movementCode: string; color: SemanticColor }[] = [
  { movement: 'squat', movementCode: 'SQ', color: 'squatData' },
  { movement: 'bench', movementCode: 'BN', color: 'benchData' },
  { movement: 'deadlift', movementCode: 'DL', color: 'deadliftData' },
]

function FrequencyButtons() {
  const { blockValue, selectedDays, changeBlock } = useReadinessContext()
  const advised = useOrvaneSystemAdvisedFrequency()
  // A lift without a frequency counts as 2. On a change `chooseFrequency` gets all three with the
  // new one in place, the lift that was changed and the advised values: from 2, 2, 2, picking 3x
  // for bench passes squat 2, bench 3, deadlift 2 and 'bench'.
  const frequencies: LiftFrequencies = {
    squat: blockValue.squatFrequency ?? 2,
    bench: blockValue.benchFrequency ?? 2,
    deadlift: blockValue.deadliftFrequency ?? 2,
  }
  return (
    <View style={styles.buttons}>
      {LIFTS.map(lift => (
        <MovementButton
          key={lift.movement}
          {...lift}
          frequency={frequencies[lift.movement]}
          onFrequencyChange={frequency =>
            changeBlock(
              chooseFrequency({ ...frequencies, [lift.movement]: frequency }, lift.movement, advised),
            )
          }
          selectedDays={selectedDays}
        />
      ))}
    </View>
  )
}

/** Nothing while no week fits the chosen frequencies. */
function WeeklyVolume() {
  const { block, blockValue } = useReadinessContext()
  // Without a volume the graph stands alone, with no editor. `setVolume` gets the whole volume
  // with the changed sets laid over it, so the other values stay.
  const { volume, setVolume } = useVolumeContext()
  const userProgramData = useTypedSelector(selectProgramData)
  // Built from the edited values, so the preview doesn't wait for the volume to be saved.
  const week = userProgramData && getPreviewedWeek({ userProgramData, block, values: blockValue, volume })
  // Runs even without a week, because the counts feed the hook below, and hooks must be called in
  // every rendering.
  const data = getMicrocycleDayData(week, blockValue.trainingDays)
  const exerciseCounts = getExerciseCounts(data)
  // One choice shared by the adjusting section, the code provider and the set details, so that
  // they agree on the selected accessory.
  const accessories = useAccessoryChoice(exerciseCounts)
  // Has to stay behind the last hook: returning earlier would change the number of hooks between
  // renderings.
  if (!week) return null
  return (
    <MovementIndexProvider>
      <VolumeGraph data={data} renderChip={chip => <ChipAlt {...chip} />} />
      {volume && (
        <Section style={styles.editor}>
          <ExerciseCodeProvider selectedAccessory={accessories.selectedAccessory}>
            <AdjustSection
              {...accessories}
              volume={volume}
              exerciseCounts={exerciseCounts}
              onChange={sets => setVolume({ ...volume, ...sets })}
            >
              <SetDetails
                data={data}
                selectedAccessory={accessories.selectedAccessory}
                blockFullName={block}
              />
            </AdjustSection>
          </ExerciseCodeProvider>
        </Section>
      )}
    </MovementIndexProvider>
  )
}

const styles = StyleSheet.create({
  section: { gap: spacing.m },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
  editor: { padding: 0 },
})
