/*
 * A small round button with a pencil-style edit icon on a raised background.
 */
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { TransparentButton } from './TransparentButton'

/**
 * Used as the radius too, which is more than half the side and so gives a circle. The border of 2
 * leaves 24 inside, 4 on each side of the icon of 16.
 */
const SIZE = 28

export function EditButton({ onPress }: { onPress: () => void }) {
  const { colors } = useAppTheme()
  return (
    <TransparentButton
      accessibilityLabel="Edit"
      onPress={onPress}
      style={{
        width: SIZE,
        height: SIZE,
        borderRadius: SIZE,
        borderWidth: 2,
        borderColor: colors.onBackground,
        backgroundColor: colors.surfaceContainerHighest,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <SvgIcon type="edit-3" variant="gestalt" size={16} semanticColor="onBackground" />
    </TransparentButton>
  )
}
