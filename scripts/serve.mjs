import { createReadStream } from 'node:fs'
import { readFile, stat } from 'node:fs/promises'
import http from 'node:http'
import { extname, join, normalize } from 'node:path'

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
}

/** Serves a built web app on loopback; addresses without a file get its page. */
export async function serve({ folder, port = 0 }) {
  const page = await readFile(join(folder, 'index.html'))
  const server = http.createServer(async (request, response) => {
    const path = normalize(decodeURIComponent(new URL(request.url, 'http://localhost').pathname))
    const file = join(folder, path)
    const isFile = extname(path) && file.startsWith(folder) && (await stat(file).catch(() => null))?.isFile()
    if (!isFile || path === '/index.html') {
      response.setHeader('Content-Type', types['.html'])
      response.setHeader('Cache-Control', 'no-cache')
      return response.end(page)
    }
    response.setHeader('Content-Type', types[extname(path)] ?? 'application/octet-stream')
    // Names of built files hold a hash of their content.
    response.setHeader(
      'Cache-Control',
      path.startsWith('/_expo/') ? 'max-age=31536000, immutable' : 'no-cache',
    )
    createReadStream(file).pipe(response)
  })
  await new Promise((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, '127.0.0.1', resolve)
  })
  return { url: `http://localhost:${server.address().port}`, stop: () => server.close() }
}
