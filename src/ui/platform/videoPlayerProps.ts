export interface VideoPlayerProps {
  /** YouTube's id of the video. */
  videoId: string
  width: number
  height: number
}

/** The bare picture, without sound. It starts by itself and stops at its end. */
export const videoAddress = (videoId: string) =>
  `https://www.youtube-nocookie.com/embed/${encodeURIComponent(videoId)}?autoplay=1&mute=1&controls=0&playsinline=1&rel=0`
