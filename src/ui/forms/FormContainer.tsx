import type { ComponentProps, ReactElement } from 'react'
import { LabelMediumText } from '#/theme/Text'
import { Header } from '../headers/Header'
import { MainContainerWithBgImage } from '../layout/MainContainerWithBgImage'
import { ScrollContainer } from '../layout/ScrollContainer'
import { Spacer } from '../layout/Spacer'
import { FormTitle } from './FormTitle'

export interface FormContainerProps extends ComponentProps<typeof MainContainerWithBgImage> {
  header?: ReactElement
  /** A line above the title that says to which part of a longer form the screen belongs. */
  sectionLabel?: string
  title?: string | ReactElement
}

/** A screen with a header and a scrolling form below it. */
export const FormContainer = ({
  header = <Header />,
  sectionLabel,
  title,
  children,
  ...mainContainer
}: FormContainerProps) => (
  <MainContainerWithBgImage {...mainContainer}>
    {header}
    <ScrollContainer paddingTop="s">
      {sectionLabel && <LabelMediumText semanticColor="onSurfaceVariant">{sectionLabel}</LabelMediumText>}
      <Spacer height="m" />
      {typeof title === 'string' ? title && <FormTitle>{title}</FormTitle> : title}
      {children}
    </ScrollContainer>
  </MainContainerWithBgImage>
)
