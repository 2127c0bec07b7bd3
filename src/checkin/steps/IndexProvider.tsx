import { createContext, useContext, type ReactNode } from 'react'

interface PageContext {
  /** The page is the one on show. */
  isFocused?: boolean
  onNext?: () => void
}

interface IndexProviderProps {
  /** The page's place in its flow. */
  index: number
  currentIndex: number
  setCardIndex: (index: number) => void
  children: ReactNode
}

const IndexContext = createContext<PageContext>({})

/** Tells a page of a flow whether it is on show, and how to move on. */
export const IndexProvider = ({ index, currentIndex, setCardIndex, children }: IndexProviderProps) => (
  <IndexContext value={{ isFocused: index === currentIndex, onNext: () => setCardIndex(index + 1) }}>
    {children}
  </IndexContext>
)

/** Empty outside a flow. */
export const useIndexContext = () => useContext(IndexContext)
