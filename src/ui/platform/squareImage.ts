import { manipulateAsync } from 'expo-image-manipulator'
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
} from 'expo-image-picker'
import { DOCUMENT_SIDE, QUALITY } from './squareImageSize'

type ImageSource = 'camera' | 'library'

const options: ImagePickerOptions = {
  mediaTypes: ['images'],
  allowsEditing: true,
  aspect: [1, 1],
  quality: QUALITY,
}

/** A photo that the user takes or picks and cuts to a square; null when they leave it. */
export async function pickSquareImage(
  source: ImageSource,
  { base64 }: { base64: boolean },
): Promise<ImagePickerAsset | null> {
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync
  const { assets } = await launch(options)
  const [picked] = assets ?? []
  if (!picked) return null
  return base64 ? { ...picked, ...(await shrink(picked)) } : picked
}

// The package's newer calls don't pass the type check for browsers.
const shrink = ({ uri, width }: ImagePickerAsset) =>
  manipulateAsync(uri, [{ resize: { width: Math.min(width, DOCUMENT_SIDE) } }], {
    base64: true,
    compress: QUALITY,
  })
