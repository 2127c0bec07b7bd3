import type { ReactElement } from 'react'
import { DoubleTapShield } from '#/questions/DoubleTapShield'
import { ScreenLayout } from './ScreenLayout'

/** Every step of a questionnaire. */
export const QuestionLayout = ({ children }: { children: ReactElement }) => (
  <ScreenLayout>
    <>
      {children}
      <DoubleTapShield />
    </>
  </ScreenLayout>
)
