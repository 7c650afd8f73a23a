import { existsSync, readFileSync, statSync } from 'node:fs'
import { extname, join } from 'node:path'
import fastify from 'fastify'

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
}

const isFile = (path: string) => existsSync(path) && statSync(path).isFile()

/** Serves the exported browser build; every address that is no file is the app itself. */
export async function serveBuild(folder: string) {
  const server = fastify()
  server.get('/*', async (request, reply) => {
    const asked = join(folder, decodeURIComponent(request.url.split('?')[0]))
    const file = isFile(asked) ? asked : join(folder, 'index.html')
    return reply.type(types[extname(file)] ?? 'application/octet-stream').send(readFileSync(file))
  })
  const address = await server.listen({ port: 0, host: 'localhost' })
  return { address, close: () => server.close() }
}
