import { randomUUID } from 'node:crypto'
import type { ServerResponse } from 'node:http'
import { describeFault } from '../faults'
import type { Post } from './outbox'
import type { Stream } from './streams'

// The client's streaming channel. The client POSTs its messages, and holds one GET open (the back channel) on which it
// receives ours. Both sides number their messages, so that after a broken connection nothing is lost and nothing counts
// twice.

const BEAT = 25_000 // the client gives up a back channel that is silent for 45 s
const PATIENCE = 60_000 // a client that vanished never says so

export const frame = (data: unknown) => {
  const text = JSON.stringify(data)
  return `${text.length}\n${text}`
}

export class Channel {
  readonly id = randomUUID()
  last = 0 // number of our newest message
  private stream: Stream | undefined
  private received = 0 // messages from the client
  private readonly waiting = new Map<number, string>() // the client's messages, until those before them are here
  private unconfirmed: [number: number, message: unknown][] = []
  private written = 0 // newest number written to the back channel
  private back: ServerResponse | undefined // while the client holds one open
  private isLongPolling = false
  private failed = false
  private flushing = false
  private timer: NodeJS.Timeout | undefined

  constructor(
    private readonly post: Post,
    private readonly onClose: () => void,
  ) {
    this.expire()
  }

  get hasBackChannel() {
    return this.back !== undefined
  }

  /** `open` may refuse the client by throwing. */
  start(open: (send: (message: unknown) => void) => Stream) {
    this.attempt(() => (this.stream = open(message => this.send([message]))))
  }

  close() {
    clearTimeout(this.timer)
    this.stream?.close()
    this.stream = undefined
    this.detach()
    this.onClose()
  }

  receive(form: URLSearchParams) {
    const first = Number(form.get('ofs') ?? 0)
    for (let i = 0; i < Number(form.get('count')); i++) {
      const message = form.get(`req${i}___data__`)
      if (first + i < this.received || message === null) continue // sent again, because our answer got lost
      this.waiting.set(first + i, message)
    }
    for (;;) {
      const message = this.waiting.get(this.received)
      if (message === undefined || this.failed) break
      this.waiting.delete(this.received++)
      this.attempt(() => this.stream?.receive(JSON.parse(message)))
    }
  }

  confirm(number: number) {
    this.unconfirmed = this.unconfirmed.filter(([n]) => n > number)
  }

  attach(response: ServerResponse, confirmed: number, isLongPolling: boolean, beat = BEAT) {
    this.detach()
    clearTimeout(this.timer)
    this.back = response
    this.isLongPolling = isLongPolling
    this.written = confirmed
    const timer = setInterval(() => this.send(['noop']), beat)
    response.on('close', () => {
      clearInterval(timer)
      if (this.back === response) this.back = undefined
      if (!this.back) this.expire()
    })
    response.flushHeaders()
    this.post(() => this.flush())
  }

  private attempt(action: () => void) {
    try {
      action()
    } catch (error) {
      // The client will send again whatever followed the message that failed, so that must not count here.
      this.failed = true
      this.send([{ error: describeFault(error) }])
    }
  }

  private expire() {
    clearTimeout(this.timer)
    this.timer = setTimeout(() => this.close(), PATIENCE).unref()
  }

  private detach() {
    this.back?.end()
    this.back = undefined
  }

  private send(message: unknown) {
    this.unconfirmed.push([++this.last, message])
    // What belongs together goes out together, because a long-polling client gets one batch per request.
    if (this.flushing) return
    this.flushing = true
    this.post(() => {
      this.flushing = false
      this.flush()
    })
  }

  private flush() {
    const batch = this.unconfirmed.filter(([n]) => n > this.written)
    if (!this.back || !batch.length) return
    this.back.write(frame(batch))
    this.written = this.last
    // The client confirms when it asks again, so we let it ask now and then; else a busy listener's messages pile up here.
    if (this.isLongPolling || this.unconfirmed.length > 500) this.detach()
  }
}
