/*
 * Puts a heading above its children in a Section, which spaces them evenly.
 */
import type { ReactNode } from 'react'
import { HeaderText4 } from '#/theme/Text'
import { Section } from './blocks'

export const TitledSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <Section>
    <HeaderText4 role="heading">{title}</HeaderText4>
    {children}
  </Section>
)
