import { View } from 'react-native'
import { WebView } from 'react-native-webview'
import { videoAddress, type VideoPlayerProps } from './videoPlayerProps'

/** Plays a video that nobody needs to touch. */
export const VideoPlayer = ({ videoId, width, height }: VideoPlayerProps) => (
  <View style={{ width, height, pointerEvents: 'none' }}>
    <WebView
      // The player refuses apps that don't say who they are.
      source={{ uri: videoAddress(videoId), headers: { Referer: 'https://app.tovrin' } }}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      androidLayerType="hardware"
      scrollEnabled={false}
    />
  </View>
)
