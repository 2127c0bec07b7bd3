/*
 * Draws its lettering over an SVG shape, because a border radius can't cut corners at an angle.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { BodyText2 } from '#/theme/Text'
import { TransparentButton } from './TransparentButton'

/**
 * Cuts the top left and bottom right corners by 12 across and 16 down. The points stay 2 inside
 * the 144 by 62 canvas, so the stroke, reaching 0.75 outwards, isn't clipped.
 */
const BEVELLED = 'M14 2H142V44L130 60H2V18Z'

export const GetStartedButton = ({ onPress }: { onPress: () => void }) => (
  <TransparentButton onPress={onPress} style={styles.touchable}>
    <View style={styles.label}>
      <View style={styles.shape}>
        <Svg width={144} height={62}>
          <Path d={BEVELLED} fill="#7e38f4" fillOpacity={0.5} stroke="white" strokeWidth={1.5} />
        </Svg>
      </View>
      <BodyText2 style={styles.lettering}>Get started</BodyText2>
    </View>
  </TransparentButton>
)

/**
 * `shape` is absolute, so it takes no room and the text is centred over it.
 */
const styles = StyleSheet.create({
  touchable: { padding: 5, alignSelf: 'flex-start' },
  label: {
    width: 144,
    height: 62,
    alignItems: 'center',
    justifyContent: 'center',
    filter: [{ dropShadow: { offsetX: 0, offsetY: 4, standardDeviation: 4, color: 'rgba(0, 0, 0, 0.25)' } }],
  },
  shape: { position: 'absolute' },
  lettering: { color: 'white' },
})
