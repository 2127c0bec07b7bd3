import {
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
} from 'expo-image-picker'

export type ImageSource = 'camera' | 'library'

const options: ImagePickerOptions = {
  mediaTypes: ['images'],
  allowsEditing: true,
  aspect: [1, 1],
  quality: 0.5,
}

/** A photo that the user takes or picks and cuts to a square; null when he leaves it. */
export async function pickSquareImage(
  source: ImageSource,
  { base64 }: { base64: boolean },
): Promise<ImagePickerAsset | null> {
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync
  const { assets } = await launch({ ...options, base64 })
  return assets?.[0] ?? null
}
