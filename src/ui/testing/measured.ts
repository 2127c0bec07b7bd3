import { vi } from 'vitest'

/** The simulated browser lays nothing out. This gives every element a width, for widgets that wait for theirs. */
export function measureAs(width: number) {
  vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(width)
  class Observer {
    constructor(private report: (entries: { target: Element; contentRect: object }[]) => void) {}
    observe = (target: Element) => this.report([{ target, contentRect: { width, height: width } }])
    unobserve() {}
    disconnect() {}
  }
  vi.stubGlobal('ResizeObserver', Observer)
}
