/*
 * Lists the lifter's stored splits, drafts apart from finished ones, and ends with the week of the
 * present block. The splits arrive as a record, become items that keep their keys, and are parted
 * by isDraft before each one goes to a row. The present block takes no part in that path: it reads
 * the profile and the store itself and derives its structure from them.
 */
import { View } from 'react-native'
import { getOrvaneProgramMode } from '#/engine/split/blockValues'
import { getMicrocycleBlockGraphData } from '#/engine/split/microcycle'
import { selectProgramData } from '#/program/documents/programDocuments'
import { DayGroup } from '#/programming/blockPreferences/DayGroup'
import { useProfile } from '#/state/profile'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { BlockGraph } from '#/ui/blockGraph/BlockGraph'
import { useScreen } from '#/ui/platform/screen'
import { BottomSafeArea } from '#/ui/settings/BottomSafeArea'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'
import { SettingsHeader } from '#/ui/settings/SettingsHeader'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { useMicrocycles } from '../useMicrocycle'
import { CurrentMicrocycle } from './CurrentMicrocycle'
import { DescriptionCard } from './DescriptionCard'
import { MicrocycleRow } from './MicrocycleRow'
import { NewMicrocycleButton } from './newSplit'
import type { SplitListItem } from './OptionsButton'

/** All of the lifter's own training splits, and the one that they train by now. */
export default function MicrocyclesHomeScreen() {
  // The key travels with the split because the row's menu deletes and assigns by it. It also
  // serves as the React key of the row.
  const items = Object.entries(useMicrocycles()).map(([key, microcycle]) => ({ key, microcycle }))
  return (
    <SettingsScreen
      header={<SettingsHeader title="" bottomBorder rightComponent={<NewMicrocycleButton />} />}
    >
      <View style={{ gap: spacing.l }}>
        <DescriptionCard />
        <Microcycles title="DRAFTS" microcycles={items.filter(({ microcycle }) => microcycle.isDraft)} />
        <Microcycles
          title="CUSTOM TRAINING SPLITS"
          microcycles={items.filter(({ microcycle }) => !microcycle.isDraft)}
        />
        <PresentBlock />
        <BottomSafeArea />
      </View>
    </SettingsScreen>
  )
}

interface MicrocyclesProps {
  title: string
  microcycles: readonly SplitListItem[]
}

/**
 * An empty list gives false, which React does not draw, so the title goes away together with the
 * rows: without drafts there is no DRAFTS heading.
 */
const Microcycles = ({ title, microcycles }: MicrocyclesProps) =>
  microcycles.length > 0 && (
    <SettingsGroup title={title} rowStyle={{ paddingHorizontal: spacing.sm }}>
      {microcycles.map(item => (
        <MicrocycleRow key={item.key} item={item} />
      ))}
    </SettingsGroup>
  )

/**
 * One call of getOrvaneProgramMode feeds the card, the graph and the day group, so the three
 * describe the same block.
 */
function PresentBlock() {
  // The graph gets the same width as the one in MicrocycleRow, but here the spacing.sm on each
  // side is the graph's own padding and not that of a row.
  const { width } = useScreen()
  // The default stands in for undefined alone; a null would be passed on as it is.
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
    <View style={{ gap: spacing.sm }}>
      <CurrentMicrocycle orvaneProgramMode={orvaneProgramMode} currentBlockTypeTrainingStructure={values} />
      <BlockGraph
        width={width - 2 * spacing.m - 2 * spacing.sm}
        data={getMicrocycleBlockGraphData({ newStructure, trainingDays, includeAccessories: true })}
        block={values}
        style={{ paddingHorizontal: spacing.sm }}
      />
      <DayGroup currentBlockTypeMode={orvaneProgramMode} currentBlockTypeTrainingStructure={values} />
    </View>
  )
}
