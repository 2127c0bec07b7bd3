/*
 * Shows the session RPE as a figure, a level in words and a position on a bar from easy to hard,
 * on a card that opens the detailed sheet. The check-ins from the store are used twice: a summary
 * fills the card, and three series by date, week and month go to the sheet. While the check-ins
 * are missing, only a loading card is drawn.
 */
import { useRef } from 'react'
import { View } from 'react-native'
import { BodyText1 } from '#/theme/Text'
import { GradientProgressBar } from '#/ui/progress/GradientProgressBar'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { ValueText } from '../kit/CardValueText'
import { LoadingCard, TitledCard } from '../kit/TitledCard'
import { selectAllReadiness } from '../state/profileAnalytics'
import { useAnalytics } from '../state/useAnalytics'
import { createSessionRPESeries, summarizeSessionRPE } from './sessionEffort'
import { SessionRPEBottomSheet } from './SessionRPEBottomSheet'

const TITLE = { icon: 'dashboard', title: 'SESSION RPE' } as const
const EASY_TO_HARD = { angle: 90, colors: ['#61B3FF', '#FF6161'], locations: [0, 1] }

export function SessionRPE() {
  const sheet = useRef<FullScreenSheetHandle>(null)
  const checkins = useAnalytics(selectAllReadiness)
  // The hooks stand above this return because React needs them called in the same order on each
  // render.
  if (!checkins) return <LoadingCard {...TITLE} />
  const { figure, level, position } = summarizeSessionRPE(checkins)
  const { byDate, byWeek, byMonth } = createSessionRPESeries(checkins)
  // The card can be pressed even when the series are empty; the sheet then shows its notice for a
  // period without data.
  return (
    <>
      <TitledCard {...TITLE} onPress={() => sheet.current?.present()}>
        <ValueText>{figure}</ValueText>
        <BodyText1 semanticColor="onSurfaceVariant">{level}</BodyText1>
        <View>
          <GradientProgressBar height={4} gradient={EASY_TO_HARD} progress={position} />
        </View>
        <BodyText1>Appropriate Session RPE average</BodyText1>
      </TitledCard>
      <SessionRPEBottomSheet
        ref={sheet}
        allSessionRPEByDate={byDate}
        allSessionRPEByDateGroupedByWeek={byWeek}
        allSessionRPEByDateGroupedByMonth={byMonth}
      />
    </>
  )
}
