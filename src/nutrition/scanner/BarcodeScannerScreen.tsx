/*
 * Asks for the camera, shows its picture full screen and reports each product code it sees to the
 * scan state. That state decides when the next code may be read and collects the foods, which the
 * footer counts and previews. Going on opens the details screen with all of them at once. Until
 * access is granted, a notice takes the footer's place.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { Camera, CameraView, type BarcodeSettings } from 'expo-camera'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ThemeProvider } from 'react-native-paper'
import { openScreen } from '#/navigation/openScreen'
import type { MainRoutes } from '#/navigation/routes'
import { logError } from '#/state/errors'
import { darkTheme } from '#/theme/appTheme'
import { Text } from '#/theme/Text'
import { CloseButton } from '#/ui/buttons/CloseButton'
import { OldHeader } from '#/ui/headers/OldHeader'
import { MainContainer } from '#/ui/layout/MainContainer'
import { Spacer } from '#/ui/layout/Spacer'
import { StatusBarText } from '#/ui/platform/statusBar'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'
import { prepareBarcodeReader } from './barcodeReader'
import { isReady } from './scan'
import { ScannerFooter } from './ScannerFooter'
import { useScan } from './useScan'

/** What stands on packaged foods. */
const productCodes: BarcodeSettings = { barcodeTypes: ['ean13', 'ean8', 'upc_a', 'upc_e'] }

/**
 * Pending lasts until the permission request is answered; refused also covers a failed request and
 * a camera that does not start.
 */
type Access = 'pending' | 'granted' | 'refused'

/** Packaged foods are held up to the camera, one after another, and then logged together. */
export default function BarcodeScannerScreen({
  route,
}: NativeStackScreenProps<MainRoutes, 'BarcodeScannerScreen'>) {
  // The scan holds the message and the foods found so far; seen codes go in through report.
  const { scan, report } = useScan()
  const [access, setAccess] = useCameraAccess()
  // The camera is unmounted while another screen is in front, and the foods stay in the scan state
  // meanwhile.
  const isFocused = useIsFocusedScreen()
  useEffect(prepareBarcodeReader, []) // anew each time: the last reader may have been lost on its way
  // The code handler is taken away while the scan is not ready, since a camera reports the same
  // code over and over. In the parameters for the next screen the found foods come last, so they
  // replace any foodItems already in the route's.
  return (
    // Everything lies over the camera's picture, which is no brighter by day.
    <ThemeProvider theme={darkTheme}>
      <StatusBarText isLight />
      <MainContainer backgroundColor="tintSolid">
        {access === 'granted' && isFocused && (
          <CameraView
            style={StyleSheet.absoluteFill}
            barcodeScannerSettings={productCodes}
            onBarcodeScanned={isReady(scan) ? ({ data }) => report({ type: 'seen', code: data }) : undefined}
            onMountError={() => setAccess('refused')}
          />
        )}
        <OldHeader
          hideBottomBorder
          title={<Spacer height="xl" />}
          rightComponent={<CloseButton noMargin />}
        />
        {access === 'granted' ? (
          <ScannerFooter
            message={scan.message}
            count={scan.foods.length}
            lastFood={scan.foods.at(-1)?.food}
            onNext={() =>
              openScreen('EditDetailsScreen', {
                ...route.params,
                foodItems: scan.foods.map(({ food }) => food),
              })
            }
          />
        ) : (
          <View style={styles.middle}>
            <Text textAlign="center" style={styles.notice}>
              {access === 'pending' ? 'Requesting for camera permission' : 'No access to camera'}
            </Text>
          </View>
        )}
      </MainContainer>
    </ThemeProvider>
  )
}

/**
 * Asks for permission once per mount, because the setter in the effect's dependencies never
 * changes.
 */
function useCameraAccess() {
  const state = useState<Access>('pending')
  // Taken from the pair by position, since the pair itself is what the hook returns.
  const [, setAccess] = state
  useEffect(() => {
    Camera.requestCameraPermissionsAsync()
      .then(({ granted }) => setAccess(granted ? 'granted' : 'refused'))
      .catch((error: unknown) => {
        // Set before logging, so the notice stops saying that the request is still running.
        setAccess('refused')
        logError(error, 'camera permission')
      })
  }, [setAccess])
  // The setter goes out too, because the screen must be able to turn granted into refused when the
  // camera fails to mount.
  return state
}

const styles = StyleSheet.create({
  middle: {
    position: 'absolute',
    top: 200,
    bottom: 200,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  notice: { fontSize: 18 },
})
