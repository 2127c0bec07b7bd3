import { Barlow_700Bold } from '@expo-google-fonts/barlow/700Bold'
import { Barlow_700Bold_Italic } from '@expo-google-fonts/barlow/700Bold_Italic'
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular'
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium'
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold'
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold'
import { Nunito_300Light } from '@expo-google-fonts/nunito/300Light'
import { Nunito_400Regular } from '@expo-google-fonts/nunito/400Regular'
import { Nunito_500Medium } from '@expo-google-fonts/nunito/500Medium'
import { Nunito_600SemiBold } from '@expo-google-fonts/nunito/600SemiBold'
import { Nunito_700Bold } from '@expo-google-fonts/nunito/700Bold'
import { Outfit_400Regular } from '@expo-google-fonts/outfit/400Regular'
import { RobotoMono_400Regular } from '@expo-google-fonts/roboto-mono/400Regular'
import { RobotoMono_500Medium } from '@expo-google-fonts/roboto-mono/500Medium'
import { RobotoMono_600SemiBold } from '@expo-google-fonts/roboto-mono/600SemiBold'
import { Sora_400Regular } from '@expo-google-fonts/sora/400Regular'
import { Sora_500Medium } from '@expo-google-fonts/sora/500Medium'
import { Sora_600SemiBold } from '@expo-google-fonts/sora/600SemiBold'
import { Sora_700Bold } from '@expo-google-fonts/sora/700Bold'
import { Sora_800ExtraBold } from '@expo-google-fonts/sora/800ExtraBold'

/** The app's own faces, by the family under which texts ask for them. */
export const faces = {
  'Biennale-Regular': Outfit_400Regular,
  'PPNeueMachina-InktrapRegular.ttf': Sora_400Regular,
  'PPNeueMachina-InktrapMedium.ttf': Sora_500Medium,
  'PPNeueMachina-InktrapSemibold.ttf': Sora_600SemiBold,
  'PPNeueMachina-InktrapBold.ttf': Sora_700Bold,
  'PPNeueMachina-InktrapUltrabold': Sora_800ExtraBold,
  'RobotoMono-Regular.ttf': RobotoMono_400Regular,
  'supr-bold.otf': Barlow_700Bold,
  'supr-bold-italic.otf': Barlow_700Bold_Italic,
}

/** Those of charts and their numbers. No first screen shows them, so the launch doesn't wait for them. */
export const chartFaces = {
  'Saira-Regular.ttf': Inter_400Regular,
  'Saira-Medium.ttf': Inter_500Medium,
  'Saira-Bold.ttf': Inter_700Bold,
  'SF-Compact-Display-Medium.otf': Inter_500Medium,
  'SF-Compact-Display-Semibold.otf': Inter_600SemiBold,
  'SF-Compact-Text-Regular.otf': Inter_400Regular,
  'SF-Compact-Text-Medium.otf': Inter_500Medium,
  'SF-Compact-Text-Semibold.otf': Inter_600SemiBold,
  'SF-Compact-Rounded-Light.otf': Nunito_300Light,
  'SF-Compact-Rounded-Regular.otf': Nunito_400Regular,
  'SF-Compact-Rounded-Medium.otf': Nunito_500Medium,
  'SF-Compact-Rounded-Semibold.otf': Nunito_600SemiBold,
  'SF-Compact-Rounded-Bold.otf': Nunito_700Bold,
  'SF-Pro-Rounded-Medium.otf': Nunito_500Medium,
  'SF-Pro-Rounded-Semibold.otf': Nunito_600SemiBold,
  'SF-Pro-Display-Regular.otf': Inter_400Regular,
  'SF-Pro-Display-Medium.otf': Inter_500Medium,
  'SF-Pro-Display-Semibold.otf': Inter_600SemiBold,
  'SF-Pro-Display-Bold.otf': Inter_700Bold,
  'SF-Pro-Text-Regular.otf': Inter_400Regular,
  'SF-Pro-Text-Semibold.otf': Inter_600SemiBold,
  'SF-Mono-Regular.otf': RobotoMono_400Regular,
  'SF-Mono-Medium.otf': RobotoMono_500Medium,
  'SF-Mono-Semibold.otf': RobotoMono_600SemiBold,
}
