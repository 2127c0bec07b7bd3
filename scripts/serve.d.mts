export function serve(options: { folder: string; port?: number }): Promise<{ url: string; stop: () => void }>
