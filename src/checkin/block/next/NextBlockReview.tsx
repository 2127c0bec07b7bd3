/*
 * Lets the user look over and change the next block's preferences. `ReadinessStateProvider` holds
 * the edited values, and the parts below read them from its context and report through
 * `changeBlock`, so a change in one part shows in the others. The mode decides which parts appear:
 * a manual block has no training options.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DayGroup } from '#/programming/blockPreferences/DayGroup'
import { TrainingDays } from '#/programming/blockPreferences/TrainingDays'
import { TrainingSplitRow } from '#/programming/blockPreferences/TrainingSplitRow'
import { spacing } from '#/theme/spacing'
import { BodyText1, HeaderText3 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Label } from '#/ui/chips/Label'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { EditButton } from './EditButton'
import { ReadinessStateProvider, useReadinessContext } from './ReadinessStateProvider'
import { SectionTitle } from './SectionTitle'
import { TrainingSplit } from './TrainingSplit'

/** The next block as it is set up, for the last changes before it begins. */
export const NextBlockReview = ({ currentBlockNumber }: { currentBlockNumber: number }) => (
  <ReadinessStateProvider currentBlockNumber={currentBlockNumber}>
    <Preferences />
  </ReadinessStateProvider>
)

/**
 * A component of its own because `useReadinessContext` throws unless the provider is above its
 * caller, and `NextBlockReview` itself renders that provider.
 */
function Preferences() {
  const { block, programMode } = useReadinessContext()
  // Comes from the edited values where they name a mode, so label and options can change while the
  // user edits. `TrainingSplit` checks the same mode itself to hide its frequency buttons.
  const isManual = programMode === 'manual'
  return (
    <>
      <View style={styles.head}>
        <View style={styles.title}>
          <Label variant={isManual ? 'blue' : 'grey'} size="small">
            {capitalizeFirstLetter(programMode)}
          </Label>
          <HeaderText3 role="heading">{capitalizeFirstLetter(block.toLowerCase())} Preferences</HeaderText3>
        </View>
        <EditButton mode={programMode} block={block} />
      </View>
      <BodyText1>Review and update your next {block} preferences before moving to the next block.</BodyText1>
      <TrainingSplit />
      {!isManual && <TrainingOptions />}
      <SampleWeek />
    </>
  )
}

/**
 * Both rows share `blockValue` and `changeBlock`. `TrainingDays` also gets the squat and bench
 * frequencies, so it sees a change made with the buttons of the training split.
 */
function TrainingOptions() {
  const { blockValue, changeBlock } = useReadinessContext()
  return (
    <SettingsGroup title={<SectionTitle>TRAINING OPTIONS</SectionTitle>}>
      <TrainingDays
        trainingDays={blockValue.trainingDays}
        squatFrequency={blockValue.squatFrequency}
        benchFrequency={blockValue.benchFrequency}
        onChange={changeBlock}
      />
      <TrainingSplitRow trainingSplit={blockValue.trainingSplit} onChange={changeBlock} />
    </SettingsGroup>
  )
}

function SampleWeek() {
  const { programMode, blockValue } = useReadinessContext()
  // `DayGroup` is mounted only while this is true, so state inside it is lost on closing.
  const [isOpen, setOpen] = useState(false)
  return (
    <View style={styles.sampleWeek}>
      <Button
        variant="outlined"
        size="large"
        rightIcon="chevron-down"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
      >
        Sample Week
      </Button>
      {isOpen && (
        <DayGroup currentBlockTypeMode={programMode} currentBlockTypeTrainingStructure={blockValue} />
      )}
    </View>
  )
}

/**
 * The title may shrink, so a long block name wraps instead of pushing the edit button out of the
 * row.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.s },
  title: { flexShrink: 1 },
  sampleWeek: { gap: spacing.m },
})
