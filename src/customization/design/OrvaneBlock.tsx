/*
 * Draws one block type as a card: a title row, a line telling who decides the program, and a graph
 * of the week. The outer component wraps the card in the state provider, and the parts inside read
 * mode, values and week from that context instead of props, so they throw when rendered outside
 * it. Edits made in the customizing sheet come back through the same context.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { BLOCK_TITLES } from '#/data/blockNames'
import { getMicrocycleBlockGraphData } from '#/engine/split/microcycle'
import type { BlockType } from '#/model/weekCode'
import { ContentRow } from '#/programming/blockPreferences/ContentRow'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { BlockGraph } from '#/ui/blockGraph/BlockGraph'
import { IconButton } from '#/ui/buttons/IconButton'
import { Card } from '#/ui/cards/Card'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { CustomizeBlockBottomSheet } from './CustomizeBlockBottomSheet'
import { OrvaneBlockStateProvider, useOrvaneBlockStateContext } from './OrvaneBlockStateProvider'
import { TitleRow } from './TitleRow'

interface OrvaneBlockProps {
  block: BlockType
  width: number
}

/** How the week of a block type is built, and by whom. */
export const OrvaneBlock = ({ block, width }: OrvaneBlockProps) => (
  <OrvaneBlockStateProvider block={block}>
    <View role="group" aria-label={BLOCK_TITLES[block]} style={[styles.block, { width }]}>
      <TitleRow />
      <Card>
        <ProgramDetailsRow />
        <Week width={width - 2 * spacing.sm} />
      </Card>
    </View>
  </OrvaneBlockStateProvider>
)

/**
 * A manual block shows the name of the split it follows and gets no settings button. In the other
 * two modes the system's label stands, with "Modified" added for a collaborative block.
 */
function ProgramDetailsRow() {
  const { mode, programName } = useOrvaneBlockStateContext()
  return (
    <ContentRow>
      {mode === 'manual' ? (
        <BodyText1 style={styles.name}>{programName}</BodyText1>
      ) : (
        <BodyText1 style={styles.name}>
          System Recommendations
          {mode === 'collaborative' && <BodyText1 semanticColor="warning"> Modified</BodyText1>}
        </BodyText1>
      )}
      {mode !== 'manual' && <SettingsButton />}
    </ContentRow>
  )
}

function SettingsButton() {
  const { block } = useOrvaneBlockStateContext()
  // The sheet is opened and closed through this handle, not through state, so pressing the button
  // doesn't render the row again. It is null until the sheet has mounted, hence the optional
  // calls.
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <IconButton
        variant="text"
        size="normal"
        icon="edit"
        semanticIconColor="labelTertiary"
        noMargin
        accessibilityLabel={`Customize ${BLOCK_TITLES[block]}`}
        aria-haspopup="dialog"
        onPress={() => sheet.current?.expand()}
      />
      <CustomizeBlockBottomSheet ref={sheet} onClose={() => sheet.current?.close()} />
    </>
  )
}

function Week({ width }: { width: number }) {
  // Both come from one describeBlock call, so the days and the structure belong to the same
  // source, be it a split or the block's preference. The week is null while there is no program
  // data.
  const { values, week } = useOrvaneBlockStateContext()
  return (
    <BlockGraph
      width={width}
      data={getMicrocycleBlockGraphData({
        newStructure: week,
        trainingDays: values.trainingDays,
        includeAccessories: true,
      })}
      block={values}
      showExplainerBox={false}
    />
  )
}

const styles = StyleSheet.create({
  block: { gap: spacing.s },
  name: { flexShrink: 1 },
})
