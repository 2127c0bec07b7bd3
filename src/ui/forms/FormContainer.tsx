import type { ComponentProps, ReactElement, Ref } from 'react'
import type { ScrollView } from 'react-native'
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
  scrollView?: Ref<ScrollView>
}

/** A screen with a header and a scrolling form below it. */
export const FormContainer = ({
  header = <Header />,
  sectionLabel,
  title,
  scrollView,
  children,
  ...mainContainer
}: FormContainerProps) => (
  <MainContainerWithBgImage {...mainContainer}>
    {header}
    <ScrollContainer ref={scrollView} paddingTop="s">
      {sectionLabel && <LabelMediumText semanticColor="onSurfaceVariant">{sectionLabel}</LabelMediumText>}
      <Spacer height="m" />
      {typeof title === 'string' ? title && <FormTitle>{title}</FormTitle> : title}
      {children}
    </ScrollContainer>
  </MainContainerWithBgImage>
)
