import { createContext, use, useState, type ReactNode } from 'react'
import { View } from 'react-native'

interface AdjustmentSelector {
  /** The picker that is open: a screen shows one at a time. */
  adjustmentSelector: string | null
  setAdjustmentSelector: (picker: string | null) => void
}

const AdjustmentSelectorContext = createContext<AdjustmentSelector | null>(null)

export function useAdjustmentSelectorContext(): AdjustmentSelector {
  const context = use(AdjustmentSelectorContext)
  if (!context) throw new Error('useAdjustmentSelectorContext needs an AdjustmentSelectorProvider around it.')
  return context
}

/** Stands around a screen whose exercises have pickers of progressions. */
export function AdjustmentSelectorProvider({ children }: { children: ReactNode }) {
  const [adjustmentSelector, setAdjustmentSelector] = useState<string | null>(null)
  return (
    <AdjustmentSelectorContext value={{ adjustmentSelector, setAdjustmentSelector }}>
      {children}
    </AdjustmentSelectorContext>
  )
}

/** A tap beside all buttons closes the open picker. */
export function ProgressionBackground({ children }: { children: ReactNode }) {
  const { adjustmentSelector, setAdjustmentSelector } = useAdjustmentSelectorContext()
  // Not a pressable: that one would be announced as a button around everything.
  return (
    <View
      onStartShouldSetResponder={() => adjustmentSelector !== null}
      onResponderRelease={() => setAdjustmentSelector(null)}
    >
      {children}
    </View>
  )
}
