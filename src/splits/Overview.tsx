import { StyleSheet, View } from 'react-native'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import type { SemanticColor } from '#/theme/schemes'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { HeaderText4, HeaderText5 } from '#/theme/Text'
import { Circle } from '#/ui/layout/Circle'
import { SideBySide, WholeWords } from '#/ui/selection/WholeWords'

type Frequencies = Partial<
  Pick<CustomTrainingSplit, 'squatFrequency' | 'benchFrequency' | 'deadliftFrequency'>
>

/** How often each main lift comes in a week. */
export const Overview = ({ squatFrequency = 0, benchFrequency = 0, deadliftFrequency = 0 }: Frequencies) => (
  <View style={styles.column}>
    <HeaderText5 role="heading">Overview</HeaderText5>
    <SideBySide>
      {isStacked => (
        <View style={isStacked ? styles.column : styles.row}>
          <FrequencyCard frequency={squatFrequency} label="Squat" color="squatData" />
          <FrequencyCard frequency={benchFrequency} label="Bench" color="benchData" />
          <FrequencyCard frequency={deadliftFrequency} label="Deadlift" color="deadliftData" />
        </View>
      )}
    </SideBySide>
  </View>
)

interface FrequencyCardProps {
  frequency: number
  label: string
  color: SemanticColor
}

function FrequencyCard({ frequency, label, color }: FrequencyCardProps) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <View style={[styles.card, { borderRadius: cornerRadius.L, backgroundColor: colors.bgTertiary }]}>
      <HeaderText4 semanticColor="labelPrimary">{frequency}x</HeaderText4>
      <Circle size={8} semanticColor={color} />
      <WholeWords variant="LabelLarge" textAlign="center" semanticColor="labelPrimary">
        {label}
      </WholeWords>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: spacing.s },
  row: { flexDirection: 'row', gap: spacing.s },
  card: { flexGrow: 1, flexBasis: 0, alignItems: 'center', gap: spacing.xs, padding: spacing.sm },
})
