/*
 * Asks for a store rating and keeps the number and time of the requests as one JSON record, from
 * which the next due date follows. The button's way skips that rule but still counts, so it also
 * delays the automatic request.
 */
import * as StoreReview from 'expo-store-review'
import { useEffect, useEffectEvent } from 'react'
import { logError } from './errors'
import { storage } from './platform/storage'
import { isReviewDue, type ReviewRecord } from './reviewRule'

const KEY = 'reviews'

const readRecord = () => JSON.parse(storage.get(KEY) ?? '{}') as ReviewRecord

const canAsk = async () => (await StoreReview.hasAction()) && (await StoreReview.isAvailableAsync())

function rememberRequest() {
  const timesShown = (readRecord().timesShown ?? 0) + 1
  // The date is stored as ISO text, which `isReviewDue` parses again.
  storage.set(KEY, JSON.stringify({ timesShown, lastSent: new Date() }))
}

/** Asks for a rating when `shouldShow` is on and it is time. */
export function useReviews({ shouldShow, currentWeek }: { shouldShow: boolean; currentWeek: number }): void {
  // Reads the latest `currentWeek` without making it a dependency: a new week alone doesn't ask
  // again.
  const askWhenDue = useEffectEvent(async () => {
    try {
      if (!(await canAsk()) || !isReviewDue(currentWeek, readRecord(), new Date())) return
      // Not awaited, so the request counts even if it fails later.
      StoreReview.requestReview().catch((error: unknown) => logError(error, 'review'))
      rememberRequest()
    } catch (error) {
      logError(error, 'review')
    }
  })
  useEffect(() => {
    if (shouldShow) void askWhenDue()
  }, [shouldShow])
}

/** For a button: asks whenever the store can. No screen uses it. */
export const useManualReview = () => ({ reviewAsync })

async function reviewAsync() {
  try {
    if (!(await canAsk())) return
    await StoreReview.requestReview()
    rememberRequest()
  } catch (error) {
    logError(error, 'review')
  }
}
