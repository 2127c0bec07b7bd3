const digits = (value: number, length = 2) => String(value).padStart(length, '0')

/** A day and a time of day as the browser's date fields write them, in local time. */
export const dayText = (date: Date) =>
  `${digits(date.getFullYear(), 4)}-${digits(date.getMonth() + 1)}-${digits(date.getDate())}`
export const timeText = (date: Date) => `${digits(date.getHours())}:${digits(date.getMinutes())}`

/** The same time of day on another day. (Built from its parts: `new Date('2026-05-01')` would be UTC.) */
export function withDay(date: Date, day: string) {
  const [year = 0, month = 1, dayOfMonth = 1] = day.split('-').map(Number)
  const changed = new Date(date)
  changed.setFullYear(year, month - 1, dayOfMonth)
  return changed
}

/** Another time on the same day. */
export function withTime(date: Date, time: string) {
  const [hours = 0, minutes = 0] = time.split(':').map(Number)
  const changed = new Date(date)
  changed.setHours(hours, minutes, 0, 0)
  return changed
}
