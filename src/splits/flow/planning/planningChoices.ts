/*
 * Lists the two answers to when a split takes effect, shared by the flow's page and the separate
 * screen.
 */
import type { ChoiceOption } from '#/questions/SingleChoiceQuestion'

/** When a finished split counts. */
export const planningChoices = [
  {
    title: 'Use this block next time around',
    icon: { type: 'skip' },
    text: 'Your updated selections will take effect the next time you move into a block of this type. For now, you’ll keep training as normal toward your goals. Your current training will not be changed.',
  },
  {
    title: 'Create New Training Cycle Now',
    icon: { type: 'travel2' },
    text: 'This will overwrite your current training plan with a new one, and your new training will begin immediately. Only use this if you’re ready for a new training plan.',
  },
] satisfies ChoiceOption[]

/**
 * The place of "Create New Training Cycle Now" in the list above. Reordering the list without
 * changing this would send lifters down the wrong path.
 */
export const NEW_CYCLE_INDEX = 1
