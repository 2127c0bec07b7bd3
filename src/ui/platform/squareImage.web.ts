/*
 * Lets the user take or pick a picture, then draws its middle square onto a canvas, scaled down
 * where it is too large. The result is a JPEG held in a data URL.
 */
import { launchCameraAsync, launchImageLibraryAsync, type ImagePickerAsset } from 'expo-image-picker'
import { DOCUMENT_SIDE, QUALITY } from './squareImageSize'

const LARGEST_SIDE = 1024

/** The browser hands over the file as it is, so its middle is cut out here. */
export async function pickSquareImage(
  source: 'camera' | 'library',
  { base64 }: { base64: boolean },
): Promise<ImagePickerAsset | null> {
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync
  const { assets } = await launch({ mediaTypes: ['images'] })
  const [picked] = assets ?? []
  // Null too when the user picks nothing, as `assets` is then null.
  return picked?.file ? cutSquare(picked.file, base64) : null
}

async function cutSquare(file: File, base64: boolean): Promise<ImagePickerAsset> {
  const picture = await createImageBitmap(file)
  const cut = Math.min(picture.width, picture.height)
  // A picture of 4000 by 3000 is cut to 3000 from `left` 500 and drawn at 1024, or at 400 for
  // base64. A small one is never enlarged.
  const side = Math.min(cut, base64 ? DOCUMENT_SIDE : LARGEST_SIDE)
  const canvas = Object.assign(document.createElement('canvas'), { width: side, height: side })
  const left = (picture.width - cut) / 2
  const top = (picture.height - cut) / 2
  canvas.getContext('2d')?.drawImage(picture, left, top, cut, cut, 0, 0, side, side)
  const uri = canvas.toDataURL('image/jpeg', QUALITY)
  // `base64` is only what follows the comma, without the data URL's prefix.
  return { uri, width: side, height: side, type: 'image', ...(base64 && { base64: uri.split(',')[1] }) }
}
