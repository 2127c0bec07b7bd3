/*
 * Starts the success vibration without making callers wait; failures are logged.
 */
import * as Haptics from 'expo-haptics'
import { logError } from '../errors'

export const successHaptic = () =>
  void Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success).catch(logError)
