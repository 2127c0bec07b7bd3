/*
 * Composes the program design page: the current cycle's graph, the carousel of blocks and the
 * training splits. The graph and the carousel share one focused index kept here, so swiping to a
 * block's card also marks that block in the graph. Opening the page can also write to the program,
 * when it has no block preferences yet.
 */
import { useEffect, useState } from 'react'
import { MacrocycleGraph } from '#/dashboard/MacrocycleGraph'
import { BLOCK_TITLES } from '#/data/blockNames'
import { BLOCKS } from '#/model/movements'
import { selectProgramData } from '#/program/documents/programDocuments'
import { createDefaultOrvaneBlockTypePreferences } from '#/program/making/detailsWriters'
import { Section } from '#/programming/volume/Section'
import { useTypedSelector } from '#/state/store'
import { BodyText1, HeaderText2, HeaderText4 } from '#/theme/Text'
import { BottomSafeArea } from '#/ui/settings/BottomSafeArea'
import { SettingsHeader } from '#/ui/settings/SettingsHeader'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { Blocks } from './Blocks'
import { TrainingSplits } from './TrainingSplits'

/** Where a lifter shapes the blocks that their program is made of. */
export default function MesocyclesHomeScreen() {
  // A position in BLOCKS, which the carousel also draws from; the graph wants a title, so the
  // index is turned into a block and then into its title. It has to stay within the list.
  const [focusedIndex, setFocusedIndex] = useState(0)
  useDefaultPreferences()
  return (
    <SettingsScreen header={<SettingsHeader title="" bottomBorder />} padding="none">
      <Section>
        <HeaderText2 role="heading">Program Design</HeaderText2>
        <BodyText1 semanticColor="labelSecondary">
          Create new training splits or customize your training
        </BodyText1>
      </Section>
      <Section>
        <HeaderText4 role="heading">Current Training Cycle</HeaderText4>
        <MacrocycleGraph focusedBlock={BLOCK_TITLES[BLOCKS[focusedIndex]!]} />
      </Section>
      <Blocks focusedIndex={focusedIndex} onFocusedIndexChange={setFocusedIndex} />
      <TrainingSplits />
      <BottomSafeArea />
    </SettingsScreen>
  )
}

/** Programs from before there were preferences get them here. */
function useDefaultPreferences() {
  // Undefined while there is no program data, and then nothing is written. The effect runs again
  // when the data changes, and existing preferences are left as they are.
  const userProgramData = useTypedSelector(selectProgramData)
  useEffect(() => {
    if (userProgramData && !userProgramData.orvaneBlockTypePreferences)
      void createDefaultOrvaneBlockTypePreferences(userProgramData)
  }, [userProgramData])
}
