/*
 * Puts a movement's name above its volume, with a button to the overview screen if there is
 * something to open. The overview passed in is handed on unchanged as the route's params, so the
 * caller decides by giving it or not whether the button appears.
 */
import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { View } from 'react-native'
import type { DashboardRoutes } from '#/navigation/routes'
import { spacing } from '#/theme/spacing'
import { HeaderText4 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Row } from '#/ui/layout/Row'
import { VolumeStats, type ShownVolume } from './StatGroupCard'

interface MovementReviewSectionProps {
  /**
   * The heading, and also part of the button's accessibility label, which tells apart the "See
   * More" buttons of several sections.
   */
  type: string
  volumeData: ShownVolume
  /**
   * Handed on to VolumeStats and not used for anything else here.
   */
  isAccessory?: boolean
  /** What "See More" opens. Only main lifts have it. */
  overview?: DashboardRoutes['Movement Overview']
}

/** How much of a movement the program has. */
export function MovementReviewSection({
  type,
  volumeData,
  isAccessory,
  overview,
}: MovementReviewSectionProps) {
  const navigation = useNavigation<NativeStackNavigationProp<DashboardRoutes>>()
  return (
    <View style={{ gap: spacing.s }}>
      <Row justifyContent="space-between" style={{ flexWrap: 'wrap' }}>
        <HeaderText4 role="heading">{type}</HeaderText4>
        {overview && (
          <Button
            variant="text"
            size="small"
            accessibilityLabel={`See More, ${type}`}
            onPress={() => navigation.navigate('Movement Overview', overview)}
          >
            See More
          </Button>
        )}
      </Row>
      <VolumeStats volumeData={volumeData} isAccessory={isAccessory} />
    </View>
  )
}
