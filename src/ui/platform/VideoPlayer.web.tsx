/*
 * In a browser the video runs in a plain iframe that neither the pointer nor the Tab key can
 * reach.
 */
import { videoAddress, type VideoPlayerProps } from './videoPlayerProps'

export const VideoPlayer = ({ videoId, width, height }: VideoPlayerProps) => (
  <iframe
    title="Video"
    src={videoAddress(videoId)}
    width={width}
    height={height}
    allow="autoplay; encrypted-media"
    referrerPolicy="strict-origin-when-cross-origin"
    tabIndex={-1}
    style={{ border: 0, pointerEvents: 'none' }}
  />
)
