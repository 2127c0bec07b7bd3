/*
 * Shows a main lift's current maximum and its descriptions as tiles, with the volume below them.
 * The lift, its descriptions and its volume arrive ready-made as route params from the screen
 * before, while the maximum is looked up in the store, so it follows later changes there.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { StyleSheet, View } from 'react-native'
import type { DashboardRoutes } from '#/navigation/routes'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelMediumText } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { wordWidth } from '#/ui/layout/wordWidth'
import type { Fact } from './programFacts'
import { ReviewPage } from './ReviewPage'
import { VolumeStats } from './StatGroupCard'

/**
 * The keys of the main lifts in the store's exercises, by the type that the route brings.
 */
const exercises = { Squat: 'SQ0', Bench: 'BN0', Deadlift: 'DL0' }

/** One main lift: how the lifter does it, and how much of it the program has. */
export default function MovementOverviewScreen({
  route,
}: NativeStackScreenProps<DashboardRoutes, 'Movement Overview'>) {
  const { type, movementDetails, volumeData } = route.params
  // Missing exercises or a missing maximum leave the value undefined, and the tile stays with an
  // empty text.
  const max = useTypedSelector(({ firestore }) => firestore.data.allExercises?.[exercises[type]]?.max)
  return (
    <ReviewPage title={type}>
      <InfoTileGroup
        items={[
          ['Current Max', max ? `${max.amount}${max.units}` : ''],
          ['Class', movementDetails.liftClass],
          ['Competition Style', movementDetails.compStyle],
          ['Sticking Point', movementDetails.stickingPoint],
        ]}
      />
      <VolumeStats volumeData={volumeData} />
    </ReviewPage>
  )
}

/** Two tiles to a row. */
const InfoTileGroup = ({ items }: { items: readonly Fact[] }) => (
  <View style={styles.tiles}>
    {items.map(([title, value]) => (
      <MaterialCard key={title} gap="xs" style={[styles.tile, { minWidth: wordWidth() }]}>
        <LabelMediumText semanticColor="onSurfaceVariant">{title}</LabelMediumText>
        <BodyText1>{value}</BodyText1>
      </MaterialCard>
    ))}
  </View>
)

/**
 * Two tiles of 40% fit in a row and grow to fill it, a third would need 120% and wraps. When the
 * minimum width is larger than half the row, each tile gets a row of its own.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.m },
  tile: { flexGrow: 1, flexBasis: '40%' },
})
