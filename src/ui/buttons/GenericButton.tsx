/*
 * Puts optional components before and after the children in a row; the caller's style comes last
 * and can change the direction or the gap.
 */
import type { ReactNode } from 'react'
import { spacing } from '#/theme/spacing'
import { TransparentButton } from './TransparentButton'
import type { TouchableProps } from './Touchable'

interface GenericButtonProps extends TouchableProps {
  leftComponent?: ReactNode
  rightComponent?: ReactNode
}

export const GenericButton = ({
  leftComponent,
  rightComponent,
  style,
  children,
  ...touchable
}: GenericButtonProps) => (
  <TransparentButton {...touchable} style={[{ flexDirection: 'row', gap: spacing.s }, style]}>
    {leftComponent}
    {children}
    {rightComponent}
  </TransparentButton>
)
