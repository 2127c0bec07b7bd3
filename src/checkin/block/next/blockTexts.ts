/*
 * Holds the fixed texts that introduce a block, looked up by block type. Each entry pairs short
 * titled features with longer paragraphs that speak to the lifter. The paragraphs follow on from
 * each other in the order work capacity, hypertrophy, strength, peaking: the first promises harder
 * blocks ahead, and strength says that the muscle has been built. Whoever rewords one block should
 * read its neighbours too.
 */
import type { BlockType } from '#/model/weekCode'

// What a lifter reads about a block before it begins.

interface BlockText {
  /**
   * Titles are unique within a block but not across blocks: strength and peaking both have "Low
   * Rep Ranges". A title can therefore tell features apart in one block's list, but not in a list
   * that mixes blocks.
   */
  features: readonly { title: string; description: string }[]
  /**
   * Plain strings in reading order, since later ones build on earlier ones. They carry no markup
   * or placeholders, so they can be shown as they are.
   */
  paragraphs: readonly string[]
}

/**
 * The Record type demands an entry for each BlockType, so a new block type does not compile until
 * its texts are written here. That holds at compile time only: a type name from stored data that
 * is not in the union would find undefined. The entries now have three features and three
 * paragraphs each, but the arrays' types do not enforce that number.
 */
export const BLOCK_TEXTS: Readonly<Record<BlockType, BlockText>> = {
  workCapacity: {
    features: [
      {
        title: 'Higher Rep Ranges',
        description: 'Work capacity blocks focus on higher rep ranges to build endurance and capacity.',
      },
      {
        title: 'Broader Exercise Selection',
        description: 'Variants are used to allow for higher workloads and broader physical development.',
      },
      {
        title: 'Improve Physical Preparedness',
        description:
          'This block is all about building muscular endurance and aerobic capacity that will support your performance.',
      },
    ],
    paragraphs: [
      'Expect more reps in a set than usual. They test your endurance as much as your strength, and a wider choice of exercises gets all of you ready for work.',
      'Make your last set look like your first, even late in a long session. You will recover faster between sets and last longer.',
      'By the end you have the base for the harder blocks ahead. You are building a bigger engine before you push it.',
    ],
  },
  hypertrophy: {
    features: [
      {
        title: 'Moderate Rep Ranges',
        description: 'Moderate rep ranges to build muscle while maintaining strength skill.',
      },
      {
        title: 'Balanced Exercise Selection',
        description: 'The exercise selection strikes a balance between specificity and variety.',
      },
      {
        title: 'Develop Strength Capacity',
        description: 'Focused on building muscle while maintaining strength skill.',
      },
    ],
    paragraphs: [
      'Most of your sets are of moderate reps, where muscle grows best. You keep practising your main lifts, with enough variety around them to grow.',
      'This is about more than size. New muscle is strength that later blocks can bring out.',
      'Take your time with it: what you build here carries the heavy work that follows.',
    ],
  },
  strength: {
    features: [
      {
        title: 'Low Rep Ranges',
        description: 'Strength blocks focus on low rep ranges to optimize your strength expression.',
      },
      {
        title: 'Highly Specific Exercise Selection',
        description: 'Movements are chosen to directly contribute to your strength goals.',
      },
      {
        title: 'Strength Expression',
        description: 'Improve both neuromuscular and movement efficiency.',
      },
    ],
    paragraphs: [
      'Fewer reps, heavier bars. A set ends before it wears you out, and every exercise serves the lifts that you want to improve.',
      'You have built the muscle; now you learn to use all of it. Loads close to your max will start to feel familiar.',
      'This is where the work of the earlier blocks turns into weight on the bar.',
    ],
  },
  peaking: {
    features: [
      {
        title: 'Low Rep Ranges',
        description: 'Peaking blocks focus on low rep ranges to prepare you for maximum performance.',
      },
      {
        title: 'Streamlined Training',
        description: 'Highly specific exercises are calibrated to ensure peak performance.',
      },
      {
        title: 'Maximize Performance',
        description: 'This block ensures you reach your absolute best for a specific event or date.',
      },
    ],
    paragraphs: [
      'Everything so far has led up to this: low reps and your main lifts, timed for one day, be it a meet or a test.',
      'You sharpen what you have and let fatigue go, so that your work shows when it counts. There is nothing left to build.',
      'When the day comes you are ready to show how far you have come, and maybe to set a record.',
    ],
  },
}
