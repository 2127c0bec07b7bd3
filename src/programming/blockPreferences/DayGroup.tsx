/*
 * Turns a block's stored values into a week of training and draws one group for each day of it. A
 * manual block shows the structure stored with it, while the other modes have theirs computed from
 * frequencies, day count and split.
 */
import type { BlockValues } from '#/engine/split/blockValues'
import { getMicrocycleDayData } from '#/engine/split/microcycle'
import { processTrainingStructure } from '#/engine/split/trainingStructure'
import type { OrvaneProgramMode, UserProgramData } from '#/model/detailsTypes'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { MicrocycleDayExercises } from './MicrocycleDayExercises'

interface DayGroupProps {
  currentBlockTypeMode: OrvaneProgramMode
  /** The block's preference, or the split that it follows. */
  currentBlockTypeTrainingStructure: BlockValues
}

/** A sample week of a block, day by day. */
export function DayGroup({ currentBlockTypeMode, currentBlockTypeTrainingStructure: values }: DayGroupProps) {
  const userProgramData = useTypedSelector(selectProgramData)
  // Both the computed week and the fallback need the program data, so nothing is drawn until it is
  // there.
  if (!userProgramData) return null
  // The fallback covers both branches: a manual block without a `newStructure` shows the week that
  // the program data alone gives.
  const structure =
    (currentBlockTypeMode === 'manual' ? values.newStructure : getPreferredWeek(userProgramData, values)) ??
    processTrainingStructure({ userProgramData })
  return getMicrocycleDayData(structure).map(({ day, exercises }) => (
    <MicrocycleDayExercises key={day} day={day} exercises={exercises} />
  ))
}

/** As the block is built. */
const getPreferredWeek = (
  userProgramData: UserProgramData,
  { squatFrequency, benchFrequency, deadliftFrequency, trainingDaysPerWeek, trainingSplit }: BlockValues,
) =>
  processTrainingStructure({
    userProgramData,
    squatFrequency,
    benchFrequency,
    deadliftFrequency,
    daysPerWeek: trainingDaysPerWeek,
    trainingSplit: trainingSplit ?? 0,
  })
