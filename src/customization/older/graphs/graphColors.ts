import type { SemanticColor } from '#/theme/schemes'

/** Of the lifts in the graphs, by their codes. */
export const GRAPH_COLORS: Readonly<Record<string, SemanticColor>> = {
  SQ: 'primaryDataMiddle',
  BN: 'secondaryDataMiddle',
  DL: 'tertiaryDataMiddle',
  UP: 'quaternaryDataMiddle',
}
