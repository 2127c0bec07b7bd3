import { logError } from '../errors'
import { getDeliveryTime, type NotificationRequest } from './notificationRequest'

// A page can't leave a notification with the system: it shows one itself, as long as it is open.

const waiting = new Map<string, ReturnType<typeof setTimeout>>()
const shown = new Map<string, Notification>()

async function askForNotifications(): Promise<boolean> {
  if (!('Notification' in globalThis)) return false
  return (await Notification.requestPermission()) === 'granted'
}

export async function setupNotification(request: NotificationRequest): Promise<void> {
  const { id, title, body } = request
  clearTimeout(waiting.get(id))
  const show = () => {
    waiting.delete(id)
    try {
      shown.set(id, new Notification(title, { body, tag: id }))
    } catch (error) {
      logError(error, 'setupNotification') // some browsers show them only from a service worker
    }
  }
  const timeout = setTimeout(show, getDeliveryTime(request) - Date.now())
  waiting.set(id, timeout)
  const isAllowed = await askForNotifications().catch(() => false)
  if (isAllowed || waiting.get(id) !== timeout) return
  clearTimeout(timeout)
  waiting.delete(id)
}

export async function cancelNotification(id: string): Promise<void> {
  clearTimeout(waiting.get(id))
  waiting.delete(id)
  shown.get(id)?.close()
  shown.delete(id)
}

export async function cancelAllNotifications(): Promise<void> {
  await Promise.all([...waiting.keys(), ...shown.keys()].map(cancelNotification))
}
