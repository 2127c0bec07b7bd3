import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getMicrocycleDayData } from '#/engine/split/microcycle'
import type { CompetitionLift } from '#/model/types'
import { selectProgramData } from '#/program/documents/programDocuments'
import { updateOrvaneBlockTypePreferences } from '#/program/making/detailsWriters'
import { useOrvaneSystemAdvisedFrequency } from '#/program/slots/useOrvaneSystemAdvisedFrequency'
import { useEditedCopy } from '#/programming/useEditedCopy'
import { ExerciseCodeProvider } from '#/programming/volume/ExerciseCodeProvider'
import { MovementIndexProvider } from '#/programming/volume/MovementIndexProvider'
import { Section } from '#/programming/volume/Section'
import { ALL_ACCESSORIES, getAccessoryChoices, getExerciseCounts } from '#/programming/volume/setCounts'
import { useVolumeContext } from '#/programming/volume/VolumeProvider'
import { useTypedSelector } from '#/state/store'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { AdjustSectionAlt } from './AdjustSectionAlt'
import { chooseFrequency, getPreviewedWeek, type LiftFrequencies } from './blockSetup'
import { VolumeGraphAlt } from './graph/VolumeGraphAlt'
import { MovementButton } from './MovementButton'
import { useReadinessContext } from './ReadinessStateProvider'
import { SectionTitle } from './SectionTitle'

/** The next block's week, with its frequencies and weekly sets. */
export function TrainingSplit() {
  const { programMode, blockValue } = useReadinessContext()
  const [frequencies, setFrequencies] = useEditedCopy<LiftFrequencies>({
    squat: blockValue.squatFrequency ?? 2,
    bench: blockValue.benchFrequency ?? 2,
    deadlift: blockValue.deadliftFrequency ?? 2,
  })
  return (
    <View style={styles.section}>
      <SectionTitle>TRAINING SPLIT</SectionTitle>
      {programMode !== 'manual' && (
        <FrequencyButtons frequencies={frequencies} onFrequenciesChange={setFrequencies} />
      )}
      <WeeklyVolume frequencies={frequencies} />
    </View>
  )
}

const LIFTS: readonly { movement: CompetitionLift; movementCode: string; color: SemanticColor }[] = [
  { movement: 'squat', movementCode: 'SQ', color: 'squatData' },
  { movement: 'bench', movementCode: 'BN', color: 'benchData' },
  { movement: 'deadlift', movementCode: 'DL', color: 'deadliftData' },
]

interface FrequencyButtonsProps {
  frequencies: LiftFrequencies
  onFrequenciesChange: (frequencies: LiftFrequencies) => void
}

function FrequencyButtons({ frequencies, onFrequenciesChange }: FrequencyButtonsProps) {
  const { block, selectedDays } = useReadinessContext()
  const advised = useOrvaneSystemAdvisedFrequency()
  return (
    <View style={styles.buttons}>
      {LIFTS.map(lift => (
        <MovementButton
          key={lift.movement}
          {...lift}
          frequency={frequencies[lift.movement]}
          onFrequencyChange={frequency => {
            const chosen = { ...frequencies, [lift.movement]: frequency }
            onFrequenciesChange(chosen)
            const data = chooseFrequency(chosen, lift.movement, advised)
            void updateOrvaneBlockTypePreferences({ blockType: block, data })
          }}
          selectedDays={selectedDays}
        />
      ))}
    </View>
  )
}

/** Nothing while no week fits the chosen frequencies. */
function WeeklyVolume({ frequencies }: { frequencies: LiftFrequencies }) {
  const { block, programMode, blockValue } = useReadinessContext()
  const { volume, setVolume } = useVolumeContext()
  const userProgramData = useTypedSelector(selectProgramData)
  const [chosenAccessory, setChosenAccessory] = useState(ALL_ACCESSORIES)
  if (!userProgramData) return null

  const week = getPreviewedWeek({ userProgramData, block, programMode, blockValue, frequencies, volume })
  if (!week) return null
  const data = getMicrocycleDayData(week, blockValue.trainingDays)
  const exerciseCounts = getExerciseCounts(data)
  const accessories = getAccessoryChoices(exerciseCounts)
  // A change of the week can take the chosen one out of it.
  const accessory = accessories.includes(chosenAccessory) ? chosenAccessory : ALL_ACCESSORIES
  return (
    <MovementIndexProvider>
      <VolumeGraphAlt data={data} />
      {volume && (
        <Section style={styles.editor}>
          <ExerciseCodeProvider selectedAccessory={accessory}>
            <AdjustSectionAlt
              volume={volume}
              exerciseCounts={exerciseCounts}
              onChange={sets => setVolume({ ...volume, ...sets })}
              accessoryData={accessories}
              selectedAccessory={accessory}
              onAccessorySelect={setChosenAccessory}
              data={data}
              blockFullName={block}
            />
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
