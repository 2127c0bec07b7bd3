import { memo } from 'react'
import { StyledTypography, type StyledTypographyProps } from './StyledTypography'

/** Text of the oldest screens, whose layouts have no room for the system's larger sizes. */
export const Typography = memo((props: StyledTypographyProps) => (
  <StyledTypography allowFontScaling={false} {...props} />
))
Typography.displayName = 'Typography'
