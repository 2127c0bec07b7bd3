import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { AddSetButton, RemoveSetButton } from './SetCountButtons'

export interface SingleSetCardFooterProps {
  numberOfSetsRemaining: number
  lastLogged: number
  onRemoveSet: (update: (count: number) => number) => void
  onAddSet: (update: (count: number) => number) => void
  onTouchStart?: () => void
}

export function SingleSetCardFooter({
  onRemoveSet,
  onAddSet,
  onTouchStart,
  ...counts
}: SingleSetCardFooterProps) {
  const { colors } = useAppTheme()
  return (
    <View onTouchStart={onTouchStart} style={[styles.footer, { borderColor: colors.inverseTintLighter }]}>
      <RemoveSetButton {...counts} setUserRemovedSets={onRemoveSet} />
      <AddSetButton setUserAddedSets={onAddSet} />
    </View>
  )
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: spacing.s,
    marginTop: 'auto',
    borderTopWidth: 1,
  },
})
