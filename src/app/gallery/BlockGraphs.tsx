/*
 * Shows the block graph three times: asked for accessories, not asked for them, and with no data
 * at all. One training structure and one set of days are made when the module loads and feed both
 * filled graphs, so those two differ only in what the data function is asked for and in their
 * props.
 */
import { getMicrocycleBlockGraphData } from '#/engine/split/microcycle'
import { processTrainingStructure } from '#/engine/split/trainingStructure'
import { createTrainingDays } from '#/model/trainingDays'
import { spacing } from '#/theme/spacing'
import { BlockGraph } from '#/ui/blockGraph/BlockGraph'
import { useScreen } from '#/ui/platform/screen'
import { Sample } from './Sample'

/**
 * The second sample repeats these frequencies by hand in its block prop, so a change here has to
 * be made there too.
 */
const newStructure = processTrainingStructure({
  userProgramData: { programOrvane: 'powerbuildingOrvane', trainingDaysPerWeek: 4 },
  benchFrequency: 3,
  squatFrequency: 2,
})
/**
 * Four days, to agree with trainingDaysPerWeek above.
 */
const trainingDays = createTrainingDays('monday', 'tuesday', 'thursday', 'saturday')

export function BlockGraphs() {
  const { width } = useScreen()
  // The graph takes its width as a number, so the margins on both sides come off here.
  const room = width - 2 * spacing.m
  return (
    <>
      <Sample of="BlockGraph">
        <BlockGraph
          width={room}
          data={getMicrocycleBlockGraphData({ newStructure, trainingDays, includeAccessories: true })}
        />
      </Sample>
      <Sample of="BlockGraph, of main lifts">
        <BlockGraph
          width={room}
          data={getMicrocycleBlockGraphData({ newStructure, trainingDays })}
          showExplainerBox={false}
          includeAccessoryLegend={false}
          block={{ squatFrequency: 2, benchFrequency: 3, deadliftFrequency: 1 }}
        />
      </Sample>
      <Sample of="BlockGraph, without a structure">
        <BlockGraph width={room} data={[]} showExplainerBox={false} />
      </Sample>
    </>
  )
}
