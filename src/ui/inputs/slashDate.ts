const twoDigits = (value: number) => String(value).padStart(2, '0')

/** The day in local time as 12/31/2024. */
export const formatSlashDate = (date: Date) =>
  `${twoDigits(date.getMonth() + 1)}/${twoDigits(date.getDate())}/${date.getFullYear()}`
