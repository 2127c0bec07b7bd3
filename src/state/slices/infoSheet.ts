/*
 * Keeps what the explanation sheet shows and whether it is open. Opening builds the state anew
 * from the payload, so a video or title of an earlier sheet can't linger: left out, they become
 * null and empty. Closing brings back the initial state, content included.
 */
import { createAction, createReducer } from '@reduxjs/toolkit'

/** An explanation that lies over the screen. */
interface InfoSheetState {
  action: 'close_info_sheet' | 'open_info_sheet'
  infoType: string
  videoID: string | null
  title: string
}

const initialState: InfoSheetState = {
  action: 'close_info_sheet',
  infoType: 'readiness',
  videoID: null,
  title: '',
}

export const openInfoSheet = createAction(
  'OPEN_INFO_SHEET',
  (sheet: { infoType: string; videoID?: string; title?: string }) => ({ payload: sheet }),
)
export const closeInfoSheet = createAction('CLOSE_INFO_SHEET')

export const infoSheet = createReducer(initialState, builder =>
  builder
    .addCase(openInfoSheet, (_, { payload: { infoType, videoID = null, title = '' } }) => ({
      infoType,
      videoID,
      title,
      action: 'open_info_sheet',
    }))
    .addCase(closeInfoSheet, () => initialState),
)
