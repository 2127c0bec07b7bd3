import { openScreen } from '#/navigation/openScreen'
import { showAlert } from '#/state/platform/alert'
import { wait } from '#/state/wait'

/** Whether food may be logged on a day that the lifter has declared for fasting. */
export async function askToEndFast(): Promise<boolean> {
  const pressed = await showAlert(
    'Warning',
    'It looks like you selected that you are fasting for today, are you sure you want to start logging food?',
    [
      { text: 'End Fasting', style: 'destructive' },
      { text: 'Cancel', style: 'cancel' },
    ],
  )
  return pressed === 0
}

/** After food has been saved: the tab with today's log. */
export const openToday = () =>
  openScreen('NutritionTab', { screen: 'NutritionMain', params: { timestamp: Date.now() }, initial: true })

/** The same for pages that stay for a moment. */
export async function openTodaySoon() {
  await wait(500)
  openToday()
}
