import { Image, type ImageProps } from 'react-native'
import { useScreen } from '../platform/screen'

/** A picture as large as the screen, behind what follows it. */
export function BackgroundImage({ resizeMode = 'cover', style, ...image }: ImageProps) {
  const { width, height } = useScreen()
  return (
    <Image
      {...image}
      resizeMode={resizeMode}
      style={[{ position: 'absolute', top: 0, left: 0, width, height }, style]}
    />
  )
}
