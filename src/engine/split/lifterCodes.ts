import type { ProgramType } from '#/model/defaultVolume'

// The lifter's answers as the small codes from which frequencies are advised.

/** 1 up to 170.18 cm, 0 below 187.96 cm, -1 for taller lifters and unknown heights. */
export function classifyHeight(height: number | null | undefined): 1 | 0 | -1 {
  if (typeof height !== 'number') return -1
  if (height <= 170.18) return 1
  return height < 187.96 ? 0 : -1
}

export function getClassificationLevel(className: string): 2 | 1 | 0 {
  if (['Class 4', 'Class 3', 'Class 2'].includes(className)) return 2
  return className === 'Class 1' || className === 'Master' ? 1 : 0
}

export function getProgramType(programIndex: number | null | undefined): ProgramType {
  return (['PL', 'PB', 'BB'] as const)[programIndex ?? 0] ?? 'PL'
}

export function getTrainingHistoryKey(trainingHistory: number | null | undefined): 0 | 1 | 2 {
  if (trainingHistory === 0 || trainingHistory === 1) return 0
  return trainingHistory === 2 || trainingHistory === 3 ? 1 : 2
}
