interface SheetState {
  phase: 'closed' | 'opening' | 'open' | 'closing'
  /** Whether its owner wants it open, which it may not be yet, or any more. */
  isWanted: boolean
}

export type SheetEvent = 'open' | 'close' | 'appeared' | 'disappeared'

/** What the sheet on the screen is then told. */
type Command = 'present' | 'expand' | 'dismiss'

export const closedSheet: SheetState = { phase: 'closed', isWanted: false }

/**
 * A sheet ignores what it is told in the middle of opening or closing, so that waits until the movement has ended.
 */
export function sheetStep({ phase, isWanted }: SheetState, event: SheetEvent): [SheetState, Command?] {
  switch (event) {
    case 'open':
      if (phase === 'closed') return [{ phase: 'opening', isWanted: true }, 'present']
      return [{ phase, isWanted: true }, phase === 'open' ? 'expand' : undefined]
    case 'close':
      if (phase === 'open') return [{ phase: 'closing', isWanted: false }, 'dismiss']
      return [{ phase, isWanted: false }]
    case 'appeared':
      if (phase !== 'opening') return [{ phase, isWanted }]
      return isWanted ? [{ phase: 'open', isWanted }] : [{ phase: 'closing', isWanted }, 'dismiss']
    case 'disappeared':
      // One that the user has dragged down is still wanted, but not again.
      return phase === 'closing' && isWanted ? [{ phase: 'opening', isWanted }, 'present'] : [closedSheet]
  }
}
