/*
 * Drives the hook for the shown day through the real switcher, with a faked clock. The heading
 * tells how the day is named and the note which date it is, so a day that is merely called "Today"
 * by mistake would be noticed.
 */
import { act } from 'react'
import { expect, test, vi } from 'vitest'
import { controls, draw, press } from '#/ui/testing/draw'
import { DaySwitcher } from './DaySwitcher'
import { useShownDay } from './useShownDay'

function Day({ arriving }: { arriving?: number }) {
  const { shownDay, showDay } = useShownDay(arriving)
  return (
    <>
      <DaySwitcher timestamp={shownDay} onChange={showDay} />
      <p role="note">{new Date(shownDay).toDateString()}</p>
    </>
  )
}

test('a tab that is left open shows the new day, but stays on a day that was chosen', async () => {
  const shown = () => [...controls('heading'), ...controls('note')].map(({ textContent }) => textContent)
  // Only Date and setInterval are faked; other timers stay real, so waiting for a drawing isn't
  // held up by the stopped clock.
  vi.useFakeTimers({ now: new Date(2026, 2, 4, 23, 59), toFake: ['Date', 'setInterval'] })
  const wait = (hours: number) => act(() => vi.advanceTimersByTime(hours * 3_600_000))
  // They come from logging their supper.
  const redraw = await draw(<Day arriving={Date.now()} />)
  expect(shown()).toEqual(['Today', 'Wed Mar 04 2026'])
  // From 23:59 to 7:59 on March 5, past midnight without any press.
  await wait(8)
  expect(shown()).toEqual(['Today', 'Thu Mar 05 2026'])

  await press('button', 'Day before')
  expect(shown()).toEqual(['Wednesday, Mar 4', 'Wed Mar 04 2026'])
  // Now it is March 6, yet the chosen Wednesday stays.
  await wait(24)
  expect(shown()).toEqual(['Wednesday, Mar 4', 'Wed Mar 04 2026'])

  // A new arriving time drops the earlier choice, and as it lies in today, the tab follows today
  // again.
  await redraw(<Day arriving={Date.now()} />)
  expect(shown()).toEqual(['Today', 'Fri Mar 06 2026'])
  vi.useRealTimers()
})

test('today is still shown once the lifter has flown west', async () => {
  vi.stubEnv('TZ', 'Europe/Berlin')
  vi.useFakeTimers({ now: new Date(2026, 2, 5, 1), toFake: ['Date', 'setInterval'] })
  await draw(<Day />)
  await act(() => vi.advanceTimersByTime(14 * 3_600_000))
  // 15:00 in Berlin is 9:00 in New York, still March 5. Berlin's midnight, however, is 18:00 on
  // March 4 there, so a day kept as that instant would show Wednesday.
  vi.stubEnv('TZ', 'America/New_York')
  await act(() => vi.advanceTimersByTime(60_000))
  expect([...controls('heading'), ...controls('note')].map(({ textContent }) => textContent)).toEqual([
    'Today',
    'Thu Mar 05 2026',
  ])
  await press('button', 'Day before')
  expect(controls('heading')[0]!.textContent).toBe('Wednesday, Mar 4')
  vi.useRealTimers()
  vi.unstubAllEnvs()
})
