import type { ComponentType } from 'react'
import { Buttons } from './Buttons'
import { Layout } from './Layout'

/** One section for each family of widgets, under the name by which the address asks for it. */
export const sections: Record<string, ComponentType> = {
  layout: Layout,
  buttons: Buttons,
}
