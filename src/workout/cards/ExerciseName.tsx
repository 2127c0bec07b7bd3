import { StyleSheet } from 'react-native'
import { HeaderText5 } from '#/theme/Text'

export const ExerciseName = ({ name }: { name: string }) => (
  <HeaderText5 role="heading" style={styles.name}>
    {name}
  </HeaderText5>
)

const styles = StyleSheet.create({ name: { flex: 1 } })
