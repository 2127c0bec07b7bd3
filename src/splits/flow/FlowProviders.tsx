import { createContext, useContext, type ReactNode } from 'react'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import type { BlockType } from '#/model/weekCode'
import type { FlowPage } from './pages'

interface TrainingSplitFlowState {
  /** The stored split that the flow stands for. A new one has none until it is saved. */
  microcycleKey: string | undefined
  /** That split as it is stored now, or the copy that is yet to be saved. */
  microcycle: CustomTrainingSplit | undefined
  isDuplicate: boolean
  /** Which train by the split, in the order of a macrocycle. */
  selectedBlocks: readonly BlockType[]
  /** The lifter passed by the assignment to blocks. */
  wasSkipped: boolean
}

export interface TrainingSplitFlowEvents {
  /** Opens the next page. With a key the flow stands for that stored split from then on. */
  onNext: (params?: { microcycleKey: string }) => void
  setPage: (page: FlowPage) => void
  setWasSkipped: (wasSkipped: boolean) => void
  /** Leaves the flow. */
  onFinish: () => void
}

const StateContext = createContext<TrainingSplitFlowState | null>(null)
const EventsContext = createContext<TrainingSplitFlowEvents | null>(null)

export function useTrainingSplitFlowStateContext(): TrainingSplitFlowState {
  const context = useContext(StateContext)
  if (!context) throw new Error('useTrainingSplitFlowStateContext needs FlowProviders around it.')
  return context
}

export function useTrainingSplitFlowEventsContext(): TrainingSplitFlowEvents {
  const context = useContext(EventsContext)
  if (!context) throw new Error('useTrainingSplitFlowEventsContext needs FlowProviders around it.')
  return context
}

interface FlowProvidersProps {
  state: TrainingSplitFlowState
  events: TrainingSplitFlowEvents
  children?: ReactNode
}

/** What the pages of the flow know of the split, and how they lead on. */
export const FlowProviders = ({ state, events, children }: FlowProvidersProps) => (
  <EventsContext value={events}>
    <StateContext value={state}>{children}</StateContext>
  </EventsContext>
)
