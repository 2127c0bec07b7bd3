/*
 * Lays out the overview page as one scrolling column, with the training section between two blocks
 * of profile details. That section stacks the program chart with its chip, the DOTS card and the
 * strip of days. None of them is handed any data here.
 */
import { StyleSheet, View } from 'react-native'
import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import { spacing } from '#/theme/spacing'
import { HeaderText4 } from '#/theme/Text'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'
import { DotsCard } from './DotsCard'
import { Logging } from './Logging'
import { ProfileDetails } from './ProfileDetails'
import { ProfileDetailsInformation } from './ProfileDetailsInformation'
import { CURRENT_PROGRAM_CHIP_HEIGHT, CurrentProgramChip, TrainingChart } from './TrainingChart'

/** How strong the lifter is, where in the program, and what is next. */
export const Overview = () => (
  <ScrollContainer contentContainerStyle={styles.page}>
    <ProfileDetails />
    <Training />
    <ProfileDetailsInformation />
    <BottomTabBarAvoidingFooter extraOffset="m" />
  </ScrollContainer>
)

/**
 * Chart and chip share one box because the chip is positioned against it; the chip comes second
 * and so is drawn over the chart.
 */
const Training = () => (
  <View style={styles.training}>
    <HeaderText4 role="heading">Training</HeaderText4>
    <View style={styles.dial}>
      <TrainingChart />
      <View style={styles.chip}>
        <CurrentProgramChip />
      </View>
    </View>
    <DotsCard />
    <Logging />
  </View>
)

/**
 * The chip's offset follows its exported height: at 40 it would sit 40 / 2 - 5 = 15 above the
 * bottom of the dial.
 */
const styles = StyleSheet.create({
  page: { gap: spacing.l },
  training: { gap: spacing.m },
  dial: { alignItems: 'center' },
  chip: { position: 'absolute', bottom: CURRENT_PROGRAM_CHIP_HEIGHT / 2 - 5 },
})
