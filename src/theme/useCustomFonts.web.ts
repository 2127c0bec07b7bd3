import { useEffect } from 'react'
import { logError } from '#/state/errors'
import { chartFaces, faces } from './faces'

// A browser fetches a face when a text first asks for it. Nothing waits for that: a page has no launch screen.
function add(added: Record<string, unknown>) {
  const rules = Object.entries(added).map(
    ([name, address]) => `@font-face { font-family: '${name}'; src: url('${address}') }`,
  )
  document.head.appendChild(document.createElement('style')).textContent = rules.join('\n')
}
add(faces)

/** Later all of them are fetched, so that every screen looks right without connection, too. */
const fetchAll = () => document.fonts.forEach(face => void face.load().catch(logError))

export function useCustomFonts(): { fontsLoaded: boolean; fontError: Error | null } {
  useEffect(() => {
    // The more faces there are, the longer the first picture takes.
    const timers = [setTimeout(() => add(chartFaces)), setTimeout(fetchAll, 3000)]
    return () => timers.forEach(clearTimeout)
  }, [])
  return { fontsLoaded: true, fontError: null }
}
