const CONTROLS = ':is(a, button, input, textarea, [tabindex]):not([tabindex="-1"], :disabled, [inert] *)'

const findControl = (element: HTMLElement | undefined) =>
  element?.matches(CONTROLS) ? element : element?.querySelector<HTMLElement>(CONTROLS)

/**
 * In a browser. Remembers where a control is, since what it does often takes it away: a set that is logged is drawn by
 * another control, and an exercise that is done folds. Returns how to find it, or what stands there or beside it now.
 */
export function markPlace(control: HTMLElement): () => HTMLElement | undefined {
  // Weakly, or the place would keep a screen that is closed.
  const line: { element: WeakRef<HTMLElement>; index: number }[] = []
  for (let element: HTMLElement | null = control; element; element = element.parentElement)
    line.push({
      element: new WeakRef(element),
      index: Array.from(element.parentElement?.children ?? []).indexOf(element),
    })

  return () => {
    const elements = line.map(({ element }) => element.deref())
    // What fades away is still in the page, but no longer in what it was drawn in.
    const gone = elements.findLastIndex(element => !element?.isConnected)
    if (gone < 0) return elements[0]
    for (let at = gone + 1; at < line.length; at++) {
      const successor = elements[at]?.children[line[at - 1]!.index] as HTMLElement | undefined
      const found = findControl(successor) ?? findControl(elements[at])
      if (found) return found
    }
  }
}
