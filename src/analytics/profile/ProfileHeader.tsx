/*
 * Shows the profile's title bar with a refresh button and a way to the settings. Refreshing runs
 * the three analytics loaders behind a loading message, and the fetched documents reach the
 * screens through the store, not through this component.
 */
import { openScreen } from '#/navigation/openScreen'
import { hideLoading, showLoading } from '#/state/slices/globalUI'
import { useAppDispatch } from '#/state/store'
import { IconButton } from '#/ui/buttons/IconButton'
import { Header } from '#/ui/headers/Header'
import { Row } from '#/ui/layout/Row'
import { fetchAllExercises, fetchAllReadiness, fetchAllWorkoutHistory } from '../state/loaders'

export const ProfileHeader = () => (
  <Header
    title="Profile"
    titleAlign="left"
    rightComponent={
      <Row>
        <RefreshAnalyticsIconButton />
        <IconButton
          variant="text"
          size="normal"
          icon="gear"
          semanticIconColor="onSurface"
          accessibilityLabel="Settings"
          onPress={() => openScreen('SettingsScreen')}
        />
      </Row>
    }
  />
)

/** For a lifter who has trained with another phone, and wants to be sure. */
function RefreshAnalyticsIconButton() {
  const dispatch = useAppDispatch()
  const refresh = async () => {
    dispatch(showLoading('Gathering most recent workout data...'))
    // One after the other: each load is awaited before the next begins. A loader answers a result
    // other than true with an error notification and still resolves, so the remaining ones get
    // their turn and the loading message goes away.
    for (const load of [fetchAllExercises, fetchAllWorkoutHistory, fetchAllReadiness]) await dispatch(load())
    dispatch(hideLoading())
  }
  return (
    <IconButton
      variant="primary"
      size="normal"
      icon="refresh-cw"
      accessibilityLabel="Refresh"
      onPress={() => void refresh()}
    />
  )
}
