/*
 * Runs the program modification page against the real store, to see that ticking and unticking
 * changes leaves the other answers alone and that answers stay with their own week. The steps
 * build on each other, since they share one store and one drawn page.
 */
import { act } from 'react'
import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { Store } from '#/state/store'
import { controls, draw, press } from '#/ui/testing/draw'
import { StepPager } from '../steps/StepPager'
import { storeAnswers, useCheckinAnswers } from './checkinAnswers'
import { ModifyProgramContent } from './ModifyProgramContent'

const week = { week: 2, blockType: 'H42_1', blockVolume: 10, cycleID: 0 } as const
const mainLiftsReport = { squat: 1, bench: 5, deadlift: 3, upperPull: 3 }

/**
 * Takes the week as a prop so that a redraw can move the same page on to another week.
 */
function Page({ week: number = 2 }) {
  return (
    <StepPager currentIndex={0} onIndexChange={() => {}}>
      <ModifyProgramContent
        control={useCheckinAnswers({ ...week, week: number })}
        isTrainingDaysDisabled
        onCompleteWeek={async () => {}}
        onModifyProgram={() => {}}
      />
    </StepPager>
  )
}

test('taking a change back keeps what the lifter has said about their week', async () => {
  Store.dispatch(storeAnswers(week, { mindset: 'Brace', mainLiftsReport }))
  const redraw = await draw(<Provider store={Store}>{<Page />}</Provider>)
  // The training days are disabled on this page, so they aren't among the rows. Rows without text
  // are dropped by the flatMap.
  expect(controls('checkbox').flatMap(row => row.textContent || [])).toEqual([
    'No changes',
    'Competition Lifting Styles',
    'Weaknesses',
  ])
  await press('checkbox', 'Weaknesses')
  expect(controls('button', 'Modify Program')).toHaveLength(1)
  await press('checkbox', 'No changes')
  expect(controls('button', 'Complete Week')).toHaveLength(1)
  expect(Store.getState().endOfWeekSheet).toMatchObject({ ...week, mindset: 'Brace', mainLiftsReport })

  // The next week starts without them.
  await press('checkbox', 'Weaknesses')
  // The sheet still holds the ticked weakness of week 2, but its week doesn't match 3, so the page
  // gets the untouched answers.
  await redraw(<Provider store={Store}>{<Page week={3} />}</Provider>)
  expect(controls('button', 'Complete Week')).toHaveLength(1)
  // Storing without a change writes those untouched answers under week 3, which replaces what week
  // 2 had left.
  await act(async () => void Store.dispatch(storeAnswers({ ...week, week: 3 })))
  expect(Store.getState().endOfWeekSheet).toMatchObject({ week: 3, mindset: '' })
})
