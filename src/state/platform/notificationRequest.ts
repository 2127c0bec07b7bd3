export interface NotificationRequest {
  /** A later request with the same id takes its place. It also names the channel. */
  id: string
  /** The channel's name in the system's settings; the id when absent. */
  name?: string
  title: string
  body: string
  /** Milliseconds: still, buzzing, still ... */
  vibrationPattern?: number[]
  /** From now on; without a `timestamp`. */
  seconds?: number
  /** Milliseconds since the epoch. */
  timestamp?: number
}

export const getDeliveryTime = ({ timestamp, seconds }: NotificationRequest): number =>
  timestamp ?? Date.now() + 1000 * (seconds || 1)
