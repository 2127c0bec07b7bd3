import { confirmed, ServerError } from '../documents/backendFunctions'
import { onConnectionLoss } from './connectionLoss'

/** What only the server can answer fails as soon as the device loses its connection, not after the longest wait. */
export function whileConnected<Result>(answer: Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const stop = onConnectionLoss(() => reject(new ServerError('The device went offline.', 'unavailable')))
    answer.then(resolve, reject).finally(stop)
  })
}

const TIME_TO_CONNECT = 12_000

/** The database answers soon or not at all. */
export const answered = <Result>(answer: Promise<Result>) =>
  whileConnected(confirmed(answer, TIME_TO_CONNECT))
