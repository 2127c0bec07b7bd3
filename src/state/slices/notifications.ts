/*
 * Holds the one notification that can be on screen, as an error or a success. Showing another
 * replaces it whole; there is no queue, so the earlier message is gone.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

interface NotificationPayload {
  title?: string
  description: string
}

interface NotificationsState {
  showNotification: boolean
  title: string
  description: string
  alertType: 'error' | 'success'
}

const initialState: NotificationsState = {
  showNotification: false,
  title: 'Error',
  description: 'Error message',
  alertType: 'error',
}

const slice = createSlice({
  name: 'notifications',
  initialState,
  reducers: {
    // The default title steps in for a missing title only: an empty string is kept, because `??`
    // tests for null and undefined.
    showErrorNotification: (_state, { payload }: PayloadAction<NotificationPayload>): NotificationsState => ({
      showNotification: true,
      title: payload.title ?? 'Error',
      description: payload.description,
      alertType: 'error',
    }),
    showSuccessNotification: (
      _state,
      { payload }: PayloadAction<NotificationPayload>,
    ): NotificationsState => ({
      showNotification: true,
      title: payload.title ?? 'Success',
      description: payload.description,
      alertType: 'success',
    }),
    // Only the flag changes. Text and type stay, so that what is still being drawn doesn't switch
    // to the defaults.
    dismissNotification: state => void (state.showNotification = false),
  },
})

export const { showErrorNotification, showSuccessNotification, dismissNotification } = slice.actions
export const notifications = slice.reducer
