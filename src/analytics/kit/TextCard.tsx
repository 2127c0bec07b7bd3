import type { ReactNode } from 'react'
import { BodyText1 } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'

interface TextCardProps {
  text: string
  /** Under a line. */
  children?: ReactNode
}

/** A sentence, and the drawing that it sums up. */
export const TextCard = ({ text, children }: TextCardProps) => (
  <MaterialCard gap="m">
    <BodyText1>{text}</BodyText1>
    {children && (
      <>
        <HorizontalLine thickness={1} />
        {children}
      </>
    )}
  </MaterialCard>
)
