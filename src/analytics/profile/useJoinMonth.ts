import { MONTHS } from '#/model/dates'
import { useTypedSelector } from '#/state/store'

/** "March 2024"; this month for an account that doesn't tell. */
export function useJoinMonth(): string {
  const created = useTypedSelector(({ firebase }) => firebase.auth.creationTime)
  const date = created ? new Date(created) : new Date()
  return `${MONTHS[date.getMonth()]} ${date.getFullYear()}`
}
