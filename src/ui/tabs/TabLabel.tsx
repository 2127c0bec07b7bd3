/*
 * Gives the labels of all three kinds of tab button the same type, leaving the colour to each
 * button.
 */
import type { ReactNode } from 'react'
import { Text } from '#/theme/Text'

export const TabLabel = ({ color, children }: { color: string; children?: ReactNode }) => (
  <Text style={{ fontSize: 13, fontWeight: '600', letterSpacing: -0.35, color }}>{children}</Text>
)
