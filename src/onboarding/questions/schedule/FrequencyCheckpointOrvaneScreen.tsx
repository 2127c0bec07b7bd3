/*
 * Lets the lifter set how often a week to squat, bench and deadlift, and shows the resulting week
 * and sets. Stored program data and the system's advice are combined into options and a current
 * choice, and that choice feeds the volume, the preview and the selected buttons. A press writes a
 * full answer to the store, whose new state then renders the screen again. No local copy of the
 * choice is held here.
 */
import { StyleSheet, View } from 'react-native'
import { getMicrocycleBlockGraphData } from '#/engine/split/microcycle'
import { dietGoalString } from '#/model/dietGoals'
import { useOrvaneSystemAdvisedFrequency } from '#/program/slots/useOrvaneSystemAdvisedFrequency'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { BlockGraph } from '#/ui/blockGraph/BlockGraph'
import { useScreen } from '#/ui/platform/screen'
import { QuestionnaireForm } from '#/questions/QuestionnaireForm'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { SegmentedButtons } from '#/ui/selection/SegmentedButtons'
import { Settings } from '#/ui/settings/Settings'
import {
  answerFrequencies,
  getVolume,
  previewWeek,
  readFrequencies,
  readVolumePreferences,
  type Frequencies,
} from './mainLiftFrequency'
import { SquatBenchDeadliftAccessoryVolumeMenuItem } from '../program/SquatBenchDeadliftAccessoryVolumeMenuItem'

/**
 * The goal assumed when no diet goal has been stored.
 */
const MAINTAIN = 1

/**
 * The lift values are keys into the options and the chosen frequencies, so they must match the
 * keys of Frequencies.
 */
const lifts = [
  { lift: 'squat', title: 'Squat Frequency' },
  { lift: 'bench', title: 'Bench Frequency' },
  { lift: 'deadlift', title: 'Deadlift Frequency' },
] as const

/** Every choice is stored at once, so that the week and the sets on the screen follow it. */
export function FrequencyCheckpointOrvaneScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const { width } = useScreen()
  const data = useTypedSelector(({ signUp }) => signUp.userProgramData)
  const navigationFlow = useTypedSelector(({ signUp }) => signUp.navigationFlow)
  // Nutrition data can be absent here, and the missing goal then falls back to MAINTAIN in submit.
  const dietGoal = useTypedSelector(({ signUp }) => signUp.userNutritionData?.currentDietGoal)
  const advice = useOrvaneSystemAdvisedFrequency()
  // The choice is already limited to what the present training days allow. The week graph waits
  // for isStored, which holds once all three frequencies are set; the buttons show the advised
  // values until then.
  const { options, advised, chosen, isStored } = readFrequencies(data, advice)
  // Computed from the choice on screen and not from the stored volume, so there are sets to show
  // before anything has been stored.
  const volume = getVolume(data, advice, chosen)
  const { squatVolumePreference, benchVolumePreference, deadliftVolumePreference } = readVolumePreferences(
    data,
    advice,
  )

  // Takes all three frequencies, even when one button changed, because the volume and the block
  // preferences are derived from the three together.
  const store = (frequencies: Frequencies) =>
    dispatch(updateProgramData(answerFrequencies(data, advice, frequencies)))

  function submit() {
    // Needed even though presses store too: a lifter who accepts the advice has pressed nothing,
    // so nothing would be stored. It also replaces a choice that no longer fits, such as a bench
    // frequency of 5 that is shown as 3 with three training days.
    store(chosen)
    // A lifter who keeps their weight is not asked how fast it should change.
    const isMaintain = dietGoalString(dietGoal ?? MAINTAIN) === 'maintain'
    // An explicit screen is named only for a maintaining lifter outside the Change Program flow.
    // In the other cases undefined leaves the destination to goOn, as in the calls without an
    // argument on other screens.
    goOn(navigationFlow !== 'Change Program' && isMaintain ? 'PreferredDietScreen' : undefined)
  }
  return (
    <QuestionnaireForm sectionLabel="Training Structure" title="Main Lift Frequency" onSubmit={submit}>
      <Settings
        title="Volume Target/Exercise"
        description={[
          `Days/week: ${data.trainingDaysPerWeek} `,
          `Advised Frequency: SQ:${advised.squat}, BN: ${advised.bench}, and DL: ${advised.deadlift}. `,
          'Frequency scales baseline volume up and down.',
        ].join('\n')}
      >
        <View style={styles.frequencies}>
          {isStored && (
            <BlockGraph
              width={width - 4 * spacing.m}
              data={getMicrocycleBlockGraphData({
                newStructure: previewWeek(data, chosen),
                trainingDays: data.trainingDays,
              })}
              includeAccessoryLegend={false}
            />
          )}
          {lifts.map(({ lift, title }) => (
            <View key={lift} role="group" aria-label={title} style={styles.frequency}>
              <LabelLargeText semanticColor="onSurfaceVariant">{title}</LabelLargeText>
              <SegmentedButtons
                variant="thin"
                data={options[lift]}
                selectedIndex={options[lift].indexOf(chosen[lift])}
                onSelectedIndexChange={index => store({ ...chosen, [lift]: options[lift][index]! })}
              />
            </View>
          ))}
        </View>
      </Settings>
      <Settings
        title="Volume Target/Exercise"
        description="Baseline Volume Targets, this is anchored to your frequency and shifted between low, average, and high based on your questionnaire responses."
      >
        <SquatBenchDeadliftAccessoryVolumeMenuItem
          lift="Squat"
          defaultVolumeProfile={volume}
          stringToLookup="SQ"
          volumeLevel={squatVolumePreference}
        />
        <SquatBenchDeadliftAccessoryVolumeMenuItem
          lift="Bench"
          defaultVolumeProfile={volume}
          stringToLookup="BN"
          volumeLevel={benchVolumePreference}
        />
        <SquatBenchDeadliftAccessoryVolumeMenuItem
          lift="Deadlift"
          defaultVolumeProfile={volume}
          stringToLookup="DL"
          volumeLevel={deadliftVolumePreference}
        />
      </Settings>
    </QuestionnaireForm>
  )
}

const styles = StyleSheet.create({
  frequencies: { gap: spacing.m, paddingVertical: spacing.m },
  frequency: { gap: spacing.xs },
})
