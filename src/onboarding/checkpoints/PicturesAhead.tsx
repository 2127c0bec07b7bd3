import { Image, Platform, StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { pictures } from '#/ui/pictures'

/**
 * In a browser a picture comes over the network when it is first shown, and by then the line may be gone. This one loads the
 * questionnaire's while there is one, and shows nothing.
 */
export function PicturesAhead() {
  const { dark } = useAppTheme()
  if (Platform.OS !== 'web') return null
  const ahead = [
    pictures.checkpointBackground,
    dark ? pictures.athletesProgressDark : pictures.athletesProgressLight,
    pictures.healthBenefits,
    pictures.testimonialWoman,
    pictures.testimonialMan,
    pictures.stressRecoveryAdaptation,
    pictures.summaryOfTrainingBackground,
  ]
  return (
    <View aria-hidden style={styles.hidden}>
      {ahead.map((picture, index) => (
        <Image key={index} source={picture} style={styles.hidden} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ hidden: { position: 'absolute', width: 0, height: 0 } })
