/*
 * Centres the content logo horizontally in the width it is given.
 */
import { View } from 'react-native'
import { ContentLogo } from './ContentLogo'

export const CenteredContentLogo = () => (
  <View style={{ alignItems: 'center' }}>
    <ContentLogo />
  </View>
)
