import type { ZandrelEngine } from '#/model/detailsTypes'

interface Question {
  title: string
  options: readonly string[]
  explainer?: { title: string; text: string }
}

/** Squat, bench, deadlift. */
export const weaknessQuestions: Record<ZandrelEngine, readonly Question[]> = {
  orvane: [
    {
      title: 'Squat weakness',
      options: ['Balanced', 'Weak quads', 'Weak glutes'],
      explainer: {
        title: 'Squat Weakness',
        text: '"Weak quads" presents as the knees travelling back during the squat with dramatic chest fall. "Weak glutes" presents as a loss of upward momentum without the knees travelling back.',
      },
    },
    {
      title: 'Bench weakness',
      options: ['Balanced', 'Weak pecs', 'Weak shoulders'],
      explainer: {
        title: 'Bench Weakness',
        text: '"Weak pecs" presents as a loss of momentum off the chest without excessive elbow flare. "Weak shoulders" presents as the tendency to flare elbows as the bar moves off the chest, travelling back over the shoulder joint.',
      },
    },
    {
      title: 'Deadlift weakness',
      options: ['Balanced', 'Weak hip extension', 'Weak spinal extension'],
      explainer: {
        title: 'Deadlift Weakness',
        text: '"Weak hip extension" presents as a loss of momentum off the floor with dramatic changes in spinal position. "Weak spinal extension" presents as a relatively stable spinal position with dramatic slowing when approaching lockout (very rare).',
      },
    },
  ],
  pyrrel: [
    { title: 'Squat weakness', options: ['Rounding over', 'In the hole', 'Above parallel'] },
    { title: 'Bench weakness', options: ['Off the chest', 'Mid-range', 'Lockout'] },
    { title: 'Deadlift weakness', options: ['Off the floor', 'Mid-range', 'Lockout'] },
  ],
}
