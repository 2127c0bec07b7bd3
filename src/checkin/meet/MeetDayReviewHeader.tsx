/*
 * Puts a back button, a title and a progress bar on top of the review pages; the page itself is
 * tracked by the owner.
 */
import { StyleSheet, View, type DimensionValue } from 'react-native'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { BackButton } from '#/ui/buttons/BackButton'
import { Header } from '#/ui/headers/Header'
import { FlowProgress } from '../steps/FlowProgress'

interface MeetDayReviewHeaderProps {
  /**
   * Decides what back means, be it the previous page or leaving the review.
   */
  onBackPress: () => void
  /** The filled part of the bar, such as "25%". */
  progress: DimensionValue
}

export const MeetDayReviewHeader = ({ onBackPress, progress }: MeetDayReviewHeaderProps) => (
  <Header
    leftComponent={<BackButton size="small" noMargin onPress={onBackPress} />}
    title={
      <Text role="heading" variant="MeetDayReviewHeader" textAlign="center" style={styles.title}>
        Meet Day Review
      </Text>
    }
    bottomComponent={
      <View style={styles.bar}>
        <FlowProgress progress={progress} />
      </View>
    }
  />
)

/**
 * The title has the same margin on both sides, which keeps it centred while leaving room for the
 * back button.
 */
const styles = StyleSheet.create({
  title: { marginHorizontal: 2 * spacing.l },
  bar: { paddingTop: spacing.m },
})
