// The questionnaire replaces the welcome pages, which the navigation doesn't count as a step.

let isKept = false

/** What follows the welcome pages gets an entry of its own in the browser's history. */
export function keepWelcomeEntry(): void {
  if (!isKept) window.history.pushState(window.history.state, '')
  isKept = true
}

/** Calls `goBack` once the browser has gone back to the entry of the welcome pages. Returns how to stop listening. */
export function onWelcomeEntry(goBack: () => void): () => void {
  const listen = () => {
    if (window.location.search) return // that of another question
    isKept = false
    goBack()
  }
  window.addEventListener('popstate', listen)
  return () => window.removeEventListener('popstate', listen)
}
