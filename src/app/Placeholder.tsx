/*
 * Draws a page with a header, a line of text and whatever children it is given, titled by its prop
 * or else by the route's name. It has to be rendered inside a navigator's screen, because both
 * hooks need one.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { BodyText1 } from '#/theme/Text'
import { BackButton } from '#/ui/buttons/BackButton'
import { Header } from '#/ui/headers/Header'
import { Center } from '#/ui/layout/Center'
import { MainContainer } from '#/ui/layout/MainContainer'
import { spacing } from '#/theme/spacing'

/** "TrainingDayScreen" as "Training Day" */
const readable = (route: string) =>
  route.replace(/(Screen|Stack|Tab)$/, '').replace(/([a-z\d])([A-Z])/g, '$1 $2')

/** Stands for a screen that has not been built. */
export function Placeholder({ title, children }: { title?: string; children?: ReactNode }) {
  const { name } = useRoute()
  const { type, index } = useNavigation().getState() ?? {}
  // A tab navigator has no back button here, nor does a stack's first screen, whose index is 0.
  // Without a state both values are undefined, which also means no button.
  const canGoBack = type === 'stack' && index !== 0
  return (
    <MainContainer>
      <Header
        title={title ?? readable(name)}
        leftComponent={canGoBack ? <BackButton size="small" noMargin /> : undefined}
      />
      <Center style={{ flex: 1, gap: spacing.m, padding: spacing.l }}>
        <BodyText1 semanticColor="onSurfaceVariant" textAlign="center">
          This page is not ready yet.
        </BodyText1>
        {children}
      </Center>
    </MainContainer>
  )
}
