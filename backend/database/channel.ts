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

const MAX_CARRIED = 1024 * 1024 // by one back channel: the client keeps its whole text until it ends

export const frame = (text: string) => `${text.length}\n${text}`

export class Channel {
  readonly id = randomUUID()
  last = 0 // number of our newest message
  private stream: Stream | undefined
  private received = 0 // messages from the client
  private readonly waiting = new Map<number, string>() // the client's messages, until those before them are here
  private unconfirmed: [number: number, message: unknown][] = []
  private written = 0 // newest number written to the back channel
  private isBehind = false // more waits than the back channel could take
  private back: ServerResponse | undefined // while the client holds one open
  private carried = 0 // length of what was written to it
  private isLongPolling = false
  private failed = false
  private isWorking = false // through the client's messages
  private isEnding = false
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

  get unread() {
    return this.isBehind ? this.last - this.written : 0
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
    for (const [name, message] of form) {
      const number = first + Number(/^req(\d+)___data__$/.exec(name)?.[1])
      if (number >= this.received) this.waiting.set(number, message) // others are sent again, because our answer got lost
    }
    if (!this.isWorking) this.work()
  }

  /** Closes the channel once everything that has come in is done. */
  end() {
    if (this.isWorking) this.isEnding = true
    else this.close()
  }

  /** A browser sends all that waits for the line at once, so others get their turn after each message. */
  private work() {
    if (this.failed) this.waiting.clear()
    const message = this.waiting.get(this.received)
    this.isWorking = message !== undefined
    if (message === undefined) {
      if (this.isEnding) this.close()
      return
    }
    this.waiting.delete(this.received++)
    this.attempt(() => this.stream?.receive(JSON.parse(message)))
    setImmediate(() => this.work())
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
    this.carried = 0
    const timer = setInterval(() => this.send(['noop']), beat)
    response.on('close', () => {
      clearInterval(timer)
      if (this.back === response) this.back = undefined
      if (!this.back) this.expire()
    })
    response.flushHeaders()
    this.flush()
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
    this.post(() => {
      this.unconfirmed.push([++this.last, message])
      // What belongs together goes out together, because a long-polling client gets one batch per request.
      if (this.flushing) return
      this.flushing = true
      queueMicrotask(() => {
        this.flushing = false
        this.flush()
      })
    })
  }

  private flush() {
    const first = this.unconfirmed[0]?.[0] ?? this.last + 1
    let next = Math.max(this.written + 1, first) - first
    const texts: string[] = []
    while (this.back && this.carried < MAX_CARRIED && next < this.unconfirmed.length) {
      const text = JSON.stringify(this.unconfirmed[next++])
      this.carried += text.length
      texts.push(text)
    }
    if (texts.length) {
      this.back?.write(frame(`[${texts.join()}]`))
      this.written = first + next - 1
      // The client confirms when it asks again, and only then do we forget what it has.
      if (this.isLongPolling || this.carried >= MAX_CARRIED) this.detach()
    }
    const wasBehind = this.isBehind
    this.isBehind = this.written < this.last
    if (wasBehind && !this.isBehind) this.attempt(() => this.stream?.resume?.())
  }
}
