import { FlatList, StyleSheet, View } from 'react-native'
import { getMicrocycleBlockGraphData } from '#/engine/split/microcycle'
import { getOrvaneProgramMode } from '#/engine/split/blockValues'
import { DayGroup } from '#/programming/blockPreferences/DayGroup'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useProfile } from '#/state/profile'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { BlockGraph } from '#/ui/blockGraph/BlockGraph'
import { MainContainer } from '#/ui/layout/MainContainer'
import { useScreen } from '#/ui/platform/screen'
import { BottomSafeArea } from '#/ui/settings/BottomSafeArea'
import { SettingsHeader } from '#/ui/settings/SettingsHeader'
import { useMicrocycles } from '../useMicrocycle'
import { CurrentMicrocycle } from './CurrentMicrocycle'
import { DescriptionCard } from './DescriptionCard'
import { MicrocycleRow } from './MicrocycleRow'
import { CreateMicrocycleCard, NewMicrocycleButton } from './newSplit'
import type { SplitListItem } from './OptionsButton'

/** All of the lifter's own training splits, and the one that they train by now. */
export default function MicrocyclesHomeScreen() {
  const items = Object.entries(useMicrocycles()).map(([key, microcycle]) => ({ key, microcycle }))
  const drafts = items.filter(({ microcycle }) => microcycle.isDraft)
  const saved = items.filter(({ microcycle }) => !microcycle.isDraft)
  const rows: (SplitListItem | string)[] = [
    ...(drafts.length ? ['DRAFTS', ...drafts] : []),
    ...(saved.length ? ['CUSTOM TRAINING SPLITS', ...saved] : []),
  ]
  return (
    <MainContainer>
      <SettingsHeader title="" bottomBorder rightComponent={<NewMicrocycleButton />} />
      <FlatList
        data={rows}
        keyExtractor={row => (typeof row === 'string' ? row : `split ${row.key}`)}
        initialNumToRender={rows.length} // rows that come later would push the buttons below away from under a finger
        contentContainerStyle={styles.list}
        ListHeaderComponent={items.length ? <DescriptionCard /> : <EmptyLibrary />}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <LabelLargeText role="heading" semanticColor="onSurfaceVariant" style={styles.title}>
              {item}
            </LabelLargeText>
          ) : (
            <MicrocycleRow item={item} />
          )
        }
        ListFooterComponent={<PresentBlock />}
      />
    </MainContainer>
  )
}

const EmptyLibrary = () => (
  <View style={styles.group}>
    <DescriptionCard />
    <CreateMicrocycleCard />
  </View>
)

function PresentBlock() {
  const { width } = useScreen()
  const { currentBlock = 0 } = useProfile()
  const programData = useTypedSelector(selectProgramData)
  const programBlocks = useTypedSelector(({ firestore }) => firestore.data.programBlocks)
  const { orvaneProgramMode, currentBlockTypeTrainingStructure: values } = getOrvaneProgramMode(
    programData,
    currentBlock,
    programBlocks,
  )
  const { newStructure, trainingDays } = values
  return (
    <View style={styles.group}>
      <CurrentMicrocycle orvaneProgramMode={orvaneProgramMode} currentBlockTypeTrainingStructure={values} />
      {newStructure && trainingDays && (
        <BlockGraph
          width={width - 2 * spacing.m - 2 * spacing.sm}
          data={getMicrocycleBlockGraphData({ newStructure, trainingDays, includeAccessories: true })}
          block={values}
        />
      )}
      <DayGroup currentBlockTypeMode={orvaneProgramMode} currentBlockTypeTrainingStructure={values} />
      <BottomSafeArea />
    </View>
  )
}

const styles = StyleSheet.create({
  list: { padding: spacing.m, gap: spacing.sm },
  title: { paddingLeft: spacing.s, paddingTop: spacing.s },
  group: { gap: spacing.sm, paddingTop: spacing.s },
})
