import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useEffect } from 'react'
import type { MainRoutes } from '#/navigation/routes'

/** The form of a new training split is the first page of its flow. */
export default function NewTrainingSplitScreen({
  navigation,
}: NativeStackScreenProps<MainRoutes, 'TrainingSplit'>) {
  useEffect(() => navigation.replace('TrainingSplitFlowScreen'), [navigation])
  return null
}
