/*
 * Shows the lifter's picture, or a drawn portrait without one, and lets a press replace it. The
 * press expands the sheet, the sheet hands the chosen image to savePhoto, and the new picture
 * comes back through useProfile. The sheet also reports when it is saving, which lays the loading
 * overlay over the picture.
 */
import type { ImagePickerAsset } from 'expo-image-picker'
import { useRef, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Circle, Path, Svg } from 'react-native-svg'
import { logError } from '#/state/errors'
import { currentUserDocRef, updateProfile, useProfile } from '#/state/profile'
import { settleWrite } from '#/state/settleWrite'
import { useAppTheme } from '#/theme/appTheme'
import { Touchable } from '#/ui/buttons/Touchable'
import { MaterialLoadingOverlay } from '#/ui/layout/MaterialLoadingOverlay'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { SelectImageBottomSheet } from '#/ui/sheets/SelectImageBottomSheet'

export const PROFILE_IMAGE_SIZE = 132
/**
 * Space around the photo inside its frame: 132 - 2 * 5 leaves a photo 122 wide, with the frame's
 * background showing as a ring.
 */
const MARGIN = 5
/** In characters. The database refuses a profile of more than a megabyte, and would take the picture back later. */
const LARGEST_PHOTO = 900_000

async function savePhoto({ base64 }: ImagePickerAsset) {
  // Checked before anything is written, so a refused picture leaves the profile as it was. The
  // length is that of the base64 text, which takes 4 characters for 3 bytes: 900,000 characters
  // hold about 675,000 bytes of image.
  if (!base64 || base64.length > LARGEST_PHOTO) throw new Error('The picture has no data or too much.')
  await settleWrite(updateProfile({ photo: base64 }), currentUserDocRef(), logError)
}

/** The lifter's picture. A press changes it. */
export function ProfileImage() {
  const { colors } = useAppTheme()
  const { photo } = useProfile()
  const sheet = useRef<SheetHandle>(null)
  const [isSaving, setSaving] = useState(false)
  return (
    <>
      <Touchable
        accessibilityLabel={photo ? 'Change your picture' : 'Add a picture'}
        onPress={() => sheet.current?.expand()}
        style={[styles.frame, !!photo && { backgroundColor: colors.background }]}
      >
        {photo ? (
          <Image source={{ uri: `data:image/png;base64,${photo}` }} style={styles.photo} />
        ) : (
          <Portrait color={colors.primary} />
        )}
        {isSaving && (
          <View style={StyleSheet.absoluteFill}>
            <MaterialLoadingOverlay size="small" />
          </View>
        )}
      </Touchable>
      <SelectImageBottomSheet
        ref={sheet}
        base64
        onSave={savePhoto}
        onSaving={setSaving}
        onClose={() => sheet.current?.close()}
      />
    </>
  )
}

/**
 * Drawn in a fixed space of 132 by 132 and scaled to the size. The outer ring reaches 63 + 4 / 2 =
 * 65 from the middle, just inside the edge at 66.
 */
const Portrait = ({ color }: { color: string }) => (
  <Svg width={PROFILE_IMAGE_SIZE} height={PROFILE_IMAGE_SIZE} viewBox="0 0 132 132" fill="none">
    <Circle cx={66} cy={66} r={63} stroke={color} strokeWidth={4} />
    <Circle cx={66} cy={52} r={20} stroke={color} strokeWidth={4} />
    <Path d="M27 114c4-21 20-31 39-31s35 10 39 31" stroke={color} strokeWidth={4} strokeLinecap="round" />
  </Svg>
)

/**
 * Half the size as radius makes the frame a circle, and the hidden overflow cuts the loading
 * overlay to it.
 */
const styles = StyleSheet.create({
  frame: {
    width: PROFILE_IMAGE_SIZE,
    height: PROFILE_IMAGE_SIZE,
    borderRadius: PROFILE_IMAGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  photo: {
    width: PROFILE_IMAGE_SIZE - 2 * MARGIN,
    height: PROFILE_IMAGE_SIZE - 2 * MARGIN,
    borderRadius: PROFILE_IMAGE_SIZE / 2,
  },
})
