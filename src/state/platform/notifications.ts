import {
  AndroidImportance,
  cancelAllScheduledNotificationsAsync,
  cancelScheduledNotificationAsync,
  dismissAllNotificationsAsync,
  dismissNotificationAsync,
  getPermissionsAsync,
  requestPermissionsAsync,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications'
import { logError } from '../errors'
import { getDeliveryTime, type NotificationRequest } from './notificationRequest'

// A lifter who is looking at the app hears the end of their rest, too.
setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: false,
  }),
})

/** Asks the system when nobody has before. */
async function askForNotifications(): Promise<boolean> {
  const { granted } = await getPermissionsAsync()
  return granted || (await requestPermissionsAsync()).granted
}

/** The lifter may have taken their time to answer. */
const isOver = ({ timestamp }: NotificationRequest) => timestamp !== undefined && timestamp <= Date.now()

/** Hands a notification to the system, which shows it even when the app is closed. Never throws. */
export async function setupNotification(request: NotificationRequest): Promise<void> {
  const { id, name = id, title, body, vibrationPattern } = request
  try {
    if (!(await askForNotifications()) || isOver(request)) return
    await setNotificationChannelAsync(id, {
      name,
      importance: AndroidImportance.HIGH,
      sound: 'default',
      enableVibrate: vibrationPattern !== undefined,
      vibrationPattern,
    })
    await scheduleNotificationAsync({
      identifier: id,
      content: {
        title,
        body,
        sound: 'default',
        vibrate: vibrationPattern,
        interruptionLevel: 'timeSensitive',
      },
      trigger: { type: SchedulableTriggerInputTypes.DATE, date: getDeliveryTime(request), channelId: id },
    })
  } catch (error) {
    logError(error, 'setupNotification')
  }
}

/** Takes back a notification that is still to come, and removes it where it shows. Never throws. */
export async function cancelNotification(id: string): Promise<void> {
  try {
    await cancelScheduledNotificationAsync(id)
    await dismissNotificationAsync(id)
  } catch (error) {
    logError(error, 'cancelNotification')
  }
}

/** The same for all of them. */
export async function cancelAllNotifications(): Promise<void> {
  try {
    await cancelAllScheduledNotificationsAsync()
    await dismissAllNotificationsAsync()
  } catch (error) {
    logError(error, 'cancelAllNotifications')
  }
}
