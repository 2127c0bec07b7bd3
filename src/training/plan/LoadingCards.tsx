import { MaterialCard } from '#/ui/cards/MaterialCard'

/** About as high as a card with its planned sets. */
const HEIGHT = 200

/** Keeps the place of exercises that are still to arrive. */
export const LoadingCards = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, index) => (
    <MaterialCard key={index} noShadow backgroundColor="surfaceContainerHigh" style={{ height: HEIGHT }} />
  ))
