import { readFile } from 'node:fs/promises'
import http from 'node:http'
import { extname, join, sep } from 'node:path'
import { packings } from './pack.mjs'

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.jpg': 'image/jpeg',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
}

/** A file in the best form that the browser accepts; without content where there is none. */
async function readBest(file, accepted = '') {
  for (const { encoding, ending } of packings) {
    const content = accepted.includes(encoding) && (await readFile(file + ending).catch(() => undefined))
    if (content) return { content, encoding }
  }
  return { content: await readFile(file).catch(() => undefined) }
}

/**
 * Serves a built web app on loopback; addresses without a file get its page. `backendPorts` tells the app where the local
 * back end listens.
 */
export async function serve({ folder, port = 0, backendPorts }) {
  const settings = backendPorts ? `<script>BACKEND_PORTS = ${JSON.stringify(backendPorts)}</script>` : ''

  async function answer(request, response) {
    const path = decodeURIComponent(new URL(request.url, 'http://localhost').pathname)
    const file = join(folder, path)
    const isFile = extname(path) && path !== '/index.html' && file.startsWith(folder + sep)
    const { content, encoding } = isFile ? await readBest(file, request.headers['accept-encoding']) : {}
    if (content) {
      if (encoding) response.setHeader('Content-Encoding', encoding)
      response.setHeader('Vary', 'Accept-Encoding')
      response.setHeader('Content-Type', types[extname(path)] ?? 'application/octet-stream')
      // Names of built files hold a hash of their content.
      const isLasting = path.startsWith('/_expo/') || path.startsWith('/assets/')
      response.setHeader('Cache-Control', isLasting ? 'max-age=31536000, immutable' : 'no-cache')
      return response.end(content)
    }
    const page = await readFile(join(folder, 'index.html'), 'utf8') // anew each time: the app may have been rebuilt
    response.setHeader('Content-Type', types['.html'])
    response.setHeader('Cache-Control', 'no-cache')
    response.end(page.replace('<head>', `<head>${settings}`))
  }

  const server = http.createServer((request, response) => {
    answer(request, response).catch(() => response.writeHead(400).end())
  })
  await new Promise((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, '127.0.0.1', resolve)
  })
  return { url: `http://localhost:${server.address().port}`, stop: () => server.close() }
}
