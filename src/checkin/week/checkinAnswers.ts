import type { MainRoutes } from '#/navigation/routes'
import { endOfWeekSheet, type EndOfWeekAction, type EndOfWeekSheetState } from '#/state/slices/endOfWeekSheet'
import { useAppDispatch, useTypedSelector, type AppThunk } from '#/state/store'

type CheckinAnswers = Pick<
  EndOfWeekSheetState,
  'mindset' | 'mainLiftsReport' | 'accessoriesReport' | 'programModifiers'
>

type CheckinWeek = Pick<MainRoutes['EndOfWeekScreen'], 'week' | 'blockType' | 'blockVolume' | 'cycleID'>

const untouched = endOfWeekSheet(undefined, { type: 'nothing answered yet' })

/** Answers about another week, whose check-in was left, don't count. */
function getAnswers(sheet: EndOfWeekSheetState, { week, blockType, cycleID }: CheckinWeek): CheckinAnswers {
  const isOfWeek = sheet.week === week && sheet.blockType === blockType && sheet.cycleID === cycleID
  const { mindset, mainLiftsReport, accessoriesReport, programModifiers } = isOfWeek ? sheet : untouched
  return { mindset, mainLiftsReport, accessoriesReport, programModifiers }
}

/** Without a change it stores what the lifter has left as it was. */
export const storeAnswers =
  ({ week, blockType, blockVolume, cycleID }: CheckinWeek, change: Partial<CheckinAnswers> = {}): AppThunk =>
  (dispatch, getState) => {
    const asked = { week, blockType, blockVolume, cycleID }
    const answers = { ...getAnswers(getState().endOfWeekSheet, asked), ...change }
    dispatch({ type: 'END_OF_WEEK_MODIFICATION', ...asked, ...answers } satisfies EndOfWeekAction)
  }

export interface CheckinControl {
  answers: CheckinAnswers
  change: (change: Partial<CheckinAnswers>) => void
}

/** The check-in's form. The device keeps its state with the app's own: a lifter who is interrupted goes on later. */
export function useCheckinAnswers(week: CheckinWeek): CheckinControl {
  const dispatch = useAppDispatch()
  const sheet = useTypedSelector(state => state.endOfWeekSheet)
  return {
    answers: getAnswers(sheet, week),
    change: change => dispatch(storeAnswers(week, change)),
  }
}
