/*
 * Lays out the competition lifts and then the lifter's favourites in one grid of three columns,
 * followed by the way to add another. Each card reads its own analytics record by exercise code
 * and turns it into figures. A tap sends that code back up to `open`, which presents the one
 * exercise sheet that all cards share. Both sheets stay mounted below the grid and are driven
 * through refs.
 */
import { useRef } from 'react'
import { View } from 'react-native'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { Grid } from '#/ui/layout/Grid'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { COMPETITION_LIFTS, selectExerciseRecord, selectFavorites } from '../../state/profileAnalytics'
import { useAnalytics } from '../../state/useAnalytics'
import { AddFavoriteSection } from './AddFavoriteSection'
import { AddNewFavoriteBottomSheet } from './AddNewFavoriteBottomSheet'
import { FavoriteCard } from './FavoriteCard'
import { getFavoriteFigures, getLiftFigures } from './favoriteFigures'
import { IndividualExerciseBottomSheet, type ExerciseSheetHandle } from '../IndividualExerciseBottomSheet'

/** The three lifts of every competition, and the exercises that matter most to this lifter. */
export function FavoriteCardsSection() {
  // Empty places are filtered out before the cards are made; they would otherwise become blank
  // cards with the same key.
  const favorites = useTypedSelector(selectFavorites)
  const addSheet = useRef<FullScreenSheetHandle>(null)
  const exerciseSheet = useRef<ExerciseSheetHandle>(null)
  // The code travels with the call, so no selected exercise has to be kept in state here. Before
  // the sheet has mounted, the call does nothing.
  const open = (exerciseShortcode: string) => exerciseSheet.current?.present(exerciseShortcode)
  return (
    <View style={{ gap: spacing.s }}>
      <Grid columns={3}>
        {Object.entries(COMPETITION_LIFTS).map(([lift, code]) => (
          <LiftCard key={lift} title={lift} exerciseShortcode={code} onPress={open} />
        ))}
        {favorites.filter(Boolean).map(code => (
          <ChosenCard key={code} exerciseShortcode={code} onPress={open} />
        ))}
      </Grid>
      <AddFavoriteSection onPress={() => addSheet.current?.present()} />
      <AddNewFavoriteBottomSheet ref={addSheet} />
      <IndividualExerciseBottomSheet ref={exerciseSheet} />
    </View>
  )
}

/**
 * The handler takes the code, so one function serves all cards.
 */
interface ExerciseCardProps {
  exerciseShortcode: string
  onPress: (exerciseShortcode: string) => void
}

/**
 * Both kinds of card read through this hook, each for its own code only.
 */
const useExerciseRecord = (exerciseShortcode: string) =>
  useAnalytics(state => selectExerciseRecord(state, exerciseShortcode))

/**
 * Its title is the lift's key in `COMPETITION_LIFTS`, so it is there even without a record. A
 * missing record leaves `figures` undefined, which the card shows as loading.
 */
function LiftCard({ title, exerciseShortcode, onPress }: ExerciseCardProps & { title: string }) {
  const record = useExerciseRecord(exerciseShortcode)
  return (
    <FavoriteCard
      title={title}
      isFixed
      figures={record && getLiftFigures(record)}
      onPress={() => onPress(exerciseShortcode)}
    />
  )
}

/**
 * Takes its name from the record, so the title stays empty until there is one. Its figures come
 * from the best sets, not from the lift summary.
 */
function ChosenCard({ exerciseShortcode, onPress }: ExerciseCardProps) {
  const record = useExerciseRecord(exerciseShortcode)
  return (
    <FavoriteCard
      title={record?.exerciseName ?? ''}
      figures={record && getFavoriteFigures(record)}
      onPress={() => onPress(exerciseShortcode)}
    />
  )
}
