/**
 * Types `serve.mjs` for TypeScript; without `port` the system picks a free one, which `url` names.
 */
export function serve(options: {
  folder: string
  port?: number
  backendPorts?: { database: number; auth: number; functions: number }
}): Promise<{ url: string; stop: () => void }>
