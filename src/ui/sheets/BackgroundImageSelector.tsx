/*
 * Shows an image icon and a button that opens a sheet for selecting an image. The sheet is driven
 * through its handle instead of through state: the button calls `expand`, while the sheet's
 * `onClose` and `onSave` both end in `close`.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { Button } from '../buttons/Button'
import { Circle } from '../layout/Circle'
import type { SheetHandle } from '../platform/Sheet'
import { SelectImageBottomSheet } from './SelectImageBottomSheet'

/** Offers to choose an image, which nothing keeps yet. */
export function BackgroundImageSelector() {
  const { colors } = useAppTheme()
  const sheet = useRef<SheetHandle>(null)
  // The handle is null until the sheet has mounted, and a call before that does nothing.
  const close = () => sheet.current?.close()
  // `onSave` ignores whatever it is given and closes the sheet; being async, it hands its caller a
  // promise.
  return (
    <View style={styles.column}>
      <Circle size={40} semanticColor="inverseTintMedium">
        <SvgIcon type="image" variant="filled" semanticColor="white" />
      </Circle>
      <Button
        variant="primary"
        size="small"
        backgroundColor={rgba(colors.black, 0.15)}
        onPress={() => sheet.current?.expand()}
      >
        Choose Image
      </Button>
      <SelectImageBottomSheet ref={sheet} onClose={close} onSave={async () => close()} />
    </View>
  )
}

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    gap: spacing.m + spacing.xs,
    paddingTop: spacing.xl,
    paddingBottom: 2 * spacing.xl,
  },
})
