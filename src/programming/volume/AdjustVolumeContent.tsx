/*
 * Puts the graph of a block's week above the controls that change its volume. The volume from the
 * context is laid out into days by usePreviewedDays, and those days give the exercise counts that
 * the controls work with. A change is merged into the volume and set on the context, which draws
 * the week anew; nothing is saved here. A VolumeProvider and a MovementIndexProvider have to stand
 * around it, while it brings the ExerciseCodeProvider itself.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { fullBlockNiceName } from '#/data/blockNames'
import type { BlockValues } from '#/engine/split/blockValues'
import { getMicrocycleDayData, type MicrocycleDayData } from '#/engine/split/microcycle'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import type { BlockType } from '#/model/weekCode'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { HeaderText2, HeaderText5, LabelSmallText } from '#/theme/Text'
import { Footer } from '#/ui/layout/Footer'
import { AdjustSection } from './AdjustSection'
import { ExerciseCodeProvider } from './ExerciseCodeProvider'
import { GraphSection } from './graph/GraphSection'
import { defaultVolumes } from './limits'
import { getPreviewedWeek } from './previewedWeek'
import { Section } from './Section'
import { getExerciseCounts } from './setCounts'
import { useAccessoryChoice } from './useAccessoryChoice'
import { useVolumeContext } from './VolumeProvider'

interface AdjustVolumeContentProps {
  block: BlockType
  /** Lends its week. Without one that has a week, the block's own is drawn. */
  microcycle?: CustomTrainingSplit
}

/** Edits a block's weekly sets, under the week that they make. */
export function AdjustVolumeContent({ block, microcycle }: AdjustVolumeContentProps) {
  const { colors } = useAppTheme()
  // A block with neither stored nor edited sets shows the defaults. usePreviewedDays falls back to
  // the same ones, so that the graph and the controls agree.
  const { volume = defaultVolumes, setVolume } = useVolumeContext()
  const data = usePreviewedDays({ block, microcycle })
  const exerciseCounts = getExerciseCounts(data)
  const accessories = useAccessoryChoice(exerciseCounts)
  return (
    <ExerciseCodeProvider selectedAccessory={accessories.selectedAccessory}>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.page}>
        <View style={styles.title}>
          <LabelSmallText semanticColor="labelSecondary">ADJUST VOLUME</LabelSmallText>
          <HeaderText2 role="heading">{fullBlockNiceName(block)}</HeaderText2>
        </View>
        <Section style={{ backgroundColor: colors.bgPrimary }}>
          <GraphSection data={data} selectedAccessory={accessories.selectedAccessory} />
        </Section>
        <Section>
          <HeaderText5 role="heading">Adjust</HeaderText5>
          <AdjustSection
            {...accessories}
            volume={volume}
            exerciseCounts={exerciseCounts}
            onChange={sets => setVolume({ ...volume, ...sets })}
          />
        </Section>
        <Footer />
      </ScrollView>
    </ExerciseCodeProvider>
  )
}

/**
 * Gives the days of the week as the unsaved volume would make them, or none while there is no
 * program data.
 */
function usePreviewedDays({ block, microcycle }: AdjustVolumeContentProps): MicrocycleDayData[] {
  const { volume = defaultVolumes } = useVolumeContext()
  const userProgramData = useTypedSelector(selectProgramData)
  if (!userProgramData) return []
  // A microcycle counts only if it has a `newStructure`. The week and its training days are both
  // read from the values chosen here, so that they belong together.
  const values: BlockValues = microcycle?.newStructure
    ? microcycle
    : (userProgramData.orvaneBlockTypePreferences?.[block] ?? {})
  return getMicrocycleDayData(
    getPreviewedWeek({ userProgramData, block, values, volume }),
    values.trainingDays,
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { paddingHorizontal: spacing.m, paddingTop: spacing.m },
})
