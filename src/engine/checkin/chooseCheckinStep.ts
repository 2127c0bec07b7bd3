import type { ProgramWeek } from '#/model/types'

/** What follows once a week's answers are saved. */
export type CheckinStep =
  /** The lifter goes to the next week, and the program stays as it is. */
  | { kind: 'goOn' }
  /** The next block is built. */
  | { kind: 'openBlock' }
  /** Only the lifter's changes count. When the back end refuses them, the other step follows. */
  | { kind: 'changeBridge'; otherwise: CheckinStep }
  | { kind: 'adjustWeek' }
  | { kind: 'endBlock' }

interface BlockEnd {
  /** Second character of the week's code. */
  blockLength: string | undefined
  /** Third character. */
  blockWeek: string | undefined
  /** Deloads come when the lifter needs one, not at the end of each block. */
  wantsDeload: boolean
  isOrvaneProgram: boolean
}

function isEndOfBlock({ blockLength, blockWeek, wantsDeload, isOrvaneProgram }: BlockEnd): boolean {
  if (blockWeek === blockLength) return true
  return !isOrvaneProgram && wantsDeload && Number(blockWeek) === Number(blockLength) - 1
}

interface EndedWeek
  extends Pick<ProgramWeek, 'blockType' | 'cycleID'>, Omit<BlockEnd, 'blockLength' | 'blockWeek'> {
  /** The block of the next week, if there is one. */
  nextCycleID: number | undefined
  withProgramModifications: boolean
  /** Since the next block was made. Only one behind a preparatory week is made before they enter it. */
  hasNewPreferences: boolean
}

export function chooseCheckinStep(week: EndedWeek): CheckinStep {
  const { blockType, cycleID, nextCycleID, withProgramModifications, hasNewPreferences } = week
  const [letter, blockLength, blockWeek] = blockType
  const isPreparatory = letter === 'R'
  const isBridge = letter === 'B' && nextCycleID === cycleID
  if (isPreparatory && (withProgramModifications || hasNewPreferences)) return { kind: 'openBlock' }
  if ((isPreparatory || isBridge) && !withProgramModifications) return { kind: 'goOn' }

  const endsBlock = isEndOfBlock({ ...week, blockLength, blockWeek })
  if (isBridge) return { kind: 'changeBridge', otherwise: { kind: endsBlock ? 'endBlock' : 'adjustWeek' } }
  if (nextCycleID !== cycleID && (letter === 'B' || !endsBlock)) return { kind: 'openBlock' }
  return { kind: endsBlock ? 'endBlock' : 'adjustWeek' }
}
