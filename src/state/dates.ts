/** A date as the database and restored state may hold it; `dateToDate` reads every form. */
export type StoredDate =
  | string
  | Date
  | { toDate(): Date }
  | { seconds: number; nanoseconds?: number }
  | { _seconds: number; _nanoseconds?: number }
