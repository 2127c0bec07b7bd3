/** Only reads: a full disk refuses what is written, but still has the rest. */
function findOut(): boolean {
  try {
    localStorage.getItem('')
    return Boolean(indexedDB)
  } catch {
    return false
  }
}

/**
 * Whether things outlast the page. Where a browser blocks site data, its database is there and fails only when it is
 * opened, or already when it is named; the small storage tells at once.
 */
export const keepsSiteData = findOut()
