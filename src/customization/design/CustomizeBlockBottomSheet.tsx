/*
 * Shows the sheet in which a block's training days, lift frequencies, split and volume are set.
 * The values and the week built from them come from the block's context, and the rows for days,
 * frequencies and split report to that context's one change function. The new values then come
 * back through the context and redraw the graph at the top. Volume has a screen of its own, and
 * the reset button goes through a separate hook instead of the change function.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { getMicrocycleBlockGraphData } from '#/engine/split/microcycle'
import { openScreen } from '#/navigation/openScreen'
import { countTrainingDays } from '#/programming/blockPreferences/dayRules'
import { TrainingDays } from '#/programming/blockPreferences/TrainingDays'
import { TrainingSplitRow } from '#/programming/blockPreferences/TrainingSplitRow'
import { useRevertBlock } from '#/programming/blockPreferences/useRevertBlock'
import { spacing } from '#/theme/spacing'
import { BlockGraph } from '#/ui/blockGraph/BlockGraph'
import { Button } from '#/ui/buttons/Button'
import { useScreen } from '#/ui/platform/screen'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'
import { SettingsGroupItem } from '#/ui/settings/SettingsGroupItem'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { FrequencyGroup } from './FrequencyGroup'
import { useOrvaneBlockStateContext, type OrvaneBlockState } from './OrvaneBlockStateProvider'

/**
 * The ref is handed on to the modal sheet, so the owner of this component is the one who holds its
 * handle.
 */
interface CustomizeBlockBottomSheetProps {
  ref?: Ref<SheetHandle>
  onClose: () => void
}

/** Changes how a block's week is built. The week, above, follows each change. */
export function CustomizeBlockBottomSheet({ ref, onClose }: CustomizeBlockBottomSheetProps) {
  // Read out here and passed down as props, since the sheet's content can't reach the context
  // itself. A new row has to get its data in the same way.
  const { block, values, week, onChange } = useOrvaneBlockStateContext()
  const revert = useRevertBlock()
  // The sheet is closed as well, so that it doesn't stay open when the volume screen comes up.
  const openVolume = () => {
    openScreen('VolumeScreen', { block })
    onClose()
  }
  return (
    <ModalBottomSheet ref={ref} title="Customize Block" snapPoints={['90%']}>
      <View style={styles.groups}>
        <Week values={values} week={week} />
        <SettingsGroup rowStyle={styles.row}>
          <TrainingDays {...values} onChange={onChange} />
        </SettingsGroup>
        <SettingsGroup rowStyle={styles.row}>
          <FrequencyGroup
            {...values}
            daysPerWeek={countTrainingDays(values.trainingDays ?? {})}
            onChange={onChange}
          />
        </SettingsGroup>
        <SettingsGroup rowStyle={styles.row}>
          <TrainingSplitRow trainingSplit={values.trainingSplit} onChange={onChange} />
        </SettingsGroup>
        <SettingsGroup>
          <SettingsGroupItem rightComponent="chevron-right" onPress={openVolume}>
            Volume
          </SettingsGroupItem>
        </SettingsGroup>
        <Button variant="primary" size="large" onPress={() => void revert(block)}>
          Reset to Default
        </Button>
      </View>
    </ModalBottomSheet>
  )
}

/** Takes its block from outside: no context reaches into a sheet. */
function Week({ values, week }: Pick<OrvaneBlockState, 'values' | 'week'>) {
  // The graph needs a width in numbers, so the spacing at both sides is taken off the screen's
  // width. The graph gets the training days next to the week, and leaves accessories out of both
  // its data and its legend.
  const { width } = useScreen()
  return (
    <BlockGraph
      width={width - 2 * spacing.m}
      data={getMicrocycleBlockGraphData({
        newStructure: week,
        trainingDays: values.trainingDays,
        includeAccessories: false,
      })}
      block={values}
      includeAccessoryLegend={false}
      showExplainerBox={false}
      isEdited
      style={styles.graph}
    />
  )
}

const styles = StyleSheet.create({
  graph: { flex: undefined },
  groups: { gap: spacing.m },
  row: { paddingVertical: spacing.s },
})
