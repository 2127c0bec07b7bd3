/*
 * Gives two ways into the flow that makes a training split, a small plus button and a card with a
 * text. Both navigate without parameters, unlike the duplicate option of OptionsButton, which
 * sends a split along.
 */
import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import type { MainRoutes } from '#/navigation/routes'
import { BodyText2, HeadlineText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { IconButton } from '#/ui/buttons/IconButton'
import { MaterialCard } from '#/ui/cards/MaterialCard'

/**
 * It calls a hook, so it has to run while a component renders. The onPress props below therefore
 * call it and receive the function that it returns.
 */
function useNewSplit() {
  const navigation = useNavigation<NativeStackNavigationProp<MainRoutes>>()
  return () => navigation.navigate('TrainingSplitFlowScreen')
}

export const NewMicrocycleButton = () => (
  <IconButton
    variant="primary"
    size="small"
    icon="plus"
    accessibilityLabel="New training split"
    onPress={useNewSplit()}
  />
)

/** An invitation to design a week. */
export const CreateMicrocycleCard = () => (
  <MaterialCard gap="s" alignItems="flex-start">
    <HeadlineText>Feeling creative?</HeadlineText>
    <BodyText2 semanticColor="labelSecondary">Make a new microcycle and train with total control.</BodyText2>
    <Button variant="primary" size="small" onPress={useNewSplit()}>
      Design Training Split
    </Button>
  </MaterialCard>
)
