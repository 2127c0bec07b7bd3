let resolveFirstPage = () => {}

/** Resolves when the first page is there. Whatever is loaded ahead waits for it. */
export const firstPage = new Promise<void>(resolve => (resolveFirstPage = resolve))

export const noteFirstPage = () => resolveFirstPage()
