import type { ReactNode } from 'react'
import { useClosedForGood } from './useClosedForGood'

/** For the screens of a stack that are fetched with it; those fetched by themselves see to it on their own. */
export const StaysClosed = ({ children }: { children: ReactNode }) => (useClosedForGood() ? null : children)
