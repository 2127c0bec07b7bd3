/*
 * Shows the logo 18 high and therefore 126 wide.
 */
import { View } from 'react-native'
import { Logo } from './Logo'

export const HeaderLogo = () => (
  <View>
    <Logo height={18} />
  </View>
)
