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
}

const QUALITY = 0.5
/** Of a picture that goes into a document, which must stay below a megabyte at the camera's full size. */
const DOCUMENT_QUALITY = 0.2

/** A photo that the user takes or picks and cuts to a square; null when he leaves it. */
export async function pickSquareImage(
  source: ImageSource,
  { base64 }: { base64: boolean },
): Promise<ImagePickerAsset | null> {
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync
  const { assets } = await launch({ ...options, base64, quality: base64 ? DOCUMENT_QUALITY : QUALITY })
  return assets?.[0] ?? null
}
