/*
 * Shows a profile picture as a bordered circle, with a loading overlay as its sibling while
 * `isLoading` is set.
 */
import { Image } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { MaterialLoadingOverlay } from '../layout/MaterialLoadingOverlay'

const AVATAR_SIZE = 75.722

/**
 * The picture's data comes without a "data:" prefix, which `Avatar` adds itself.
 */
interface AvatarProps {
  /** A PNG picture. */
  base64: string
  isLoading?: boolean
  /** Without effect. */
  editable?: boolean
}

/**
 * The corner radius equals the full size, more than the half that a circle needs.
 */
export function Avatar({ base64, isLoading = false }: AvatarProps) {
  const { colors } = useAppTheme()
  return (
    <>
      <Image
        accessibilityLabel="Profile picture"
        source={{ uri: `data:image/png;base64,${base64}` }}
        resizeMode="cover"
        style={{
          width: AVATAR_SIZE,
          height: AVATAR_SIZE,
          borderRadius: AVATAR_SIZE,
          borderWidth: 3.5,
          borderColor: colors.onBackground,
        }}
      />
      {isLoading && <MaterialLoadingOverlay size="small" />}
    </>
  )
}
