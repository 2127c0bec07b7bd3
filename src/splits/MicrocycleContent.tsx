import { StyleSheet, View } from 'react-native'
import { getMicrocycleBlockGraphData, getMicrocycleDayData } from '#/engine/split/microcycle'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import { sortTrainingDays } from '#/model/trainingDays'
import { MicrocycleDayExercises } from '#/programming/blockPreferences/MicrocycleDayExercises'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText3, HeaderText3, HeaderText5 } from '#/theme/Text'
import { BlockGraph } from '#/ui/blockGraph/BlockGraph'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { useScreen } from '#/ui/platform/screen'
import { Overview } from './Overview'
import { useMicrocycle } from './useMicrocycle'

/** A training split as it is stored now, by its name. */
export function MicrocycleContent({ programName }: { programName: string }) {
  const split = useMicrocycle(programName)
  return (
    <View style={styles.content}>
      <TitleRow programName={programName} split={split} />
      <HorizontalLine thickness={1} semanticColor="gray5" />
      <Details split={split} />
    </View>
  )
}

function TitleRow({ programName, split }: { programName: string; split?: CustomTrainingSplit }) {
  const initials = sortTrainingDays(split?.trainingDays).map(([day]) => day[0]!.toUpperCase())
  return (
    <View style={styles.title}>
      <HeaderText3 role="heading">{programName}</HeaderText3>
      {split?.description ? <BodyText1>{split.description}</BodyText1> : null}
      <BodyText3 semanticColor="labelSecondary">
        {split?.daysPerWeek ?? 0} Days/week · {initials.join(' ')}
      </BodyText3>
    </View>
  )
}

function Details({ split }: { split?: CustomTrainingSplit }) {
  const { newStructure, trainingDays } = split ?? {}
  const { width } = useScreen()
  return (
    <>
      <Overview {...split} />
      <BlockGraph
        width={width - 2 * spacing.m}
        data={getMicrocycleBlockGraphData({ newStructure, trainingDays, includeAccessories: true })}
        block={split}
      />
      <HeaderText5 role="heading">Sample Week</HeaderText5>
      {getMicrocycleDayData(newStructure).map(({ day, exercises }) => (
        <MicrocycleDayExercises key={day} day={day} exercises={exercises} />
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.m },
  title: { gap: spacing.xs },
})
