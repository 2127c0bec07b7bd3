/*
 * Renders the icon, heading and subtitle of a sheet as one padded block, and the action buttons
 * after it. The two parts are decided apart: without icon, title and subtitle the block goes
 * together with its padding, while buttons can still stand alone.
 */
import type { ReactElement, ReactNode } from 'react'
import { HeadlineText, LabelMediumText } from '#/theme/Text'
import { IconOrElement, type IconSource } from '../IconOrElement'
import { Row } from '../layout/Row'
import { Spacer } from '../layout/Spacer'
import { SubtitleSection } from './SubtitleSection'
import { TitleSection } from './TitleSection'

export interface SheetTitleProps {
  icon?: IconSource
  title?: string
  subtitle?: string | ReactElement
  /** Between the title and the content. */
  actionButtons?: ReactNode
}

/** What stands above a sheet's content. */
export const SheetTitle = ({
  icon,
  title,
  subtitle,
  isSubtitleInset = false,
  actionButtons,
}: SheetTitleProps & { isSubtitleInset?: boolean }) => (
  <>
    {(icon || title || subtitle) && (
      <TitleSection>
        {icon && (
          <Row>
            <IconOrElement icon={icon} />
          </Row>
        )}
        {title && (
          <>
            <HeadlineText role="heading" textAlign="center">
              {title}
            </HeadlineText>
            <Spacer height="s" />
          </>
        )}
        {isSubtitleInset ? (
          <SubtitleSection>{textOrElement(subtitle)}</SubtitleSection>
        ) : (
          textOrElement(subtitle)
        )}
      </TitleSection>
    )}
    {actionButtons && (
      <>
        {actionButtons}
        <Spacer height="m" />
      </>
    )}
  </>
)

/**
 * A string gets the centred label style. An element is rendered as it came, with its own look, and
 * a missing subtitle stays undefined, which draws nothing.
 */
const textOrElement = (subtitle: SheetTitleProps['subtitle']) =>
  typeof subtitle === 'string' ? (
    <LabelMediumText semanticColor="onSurfaceVariant" textAlign="center">
      {subtitle}
    </LabelMediumText>
  ) : (
    subtitle
  )
