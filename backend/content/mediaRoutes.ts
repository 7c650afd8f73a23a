import { createReadStream } from 'node:fs'
import type { FastifyInstance } from 'fastify'

const types = { 'breathing.mp4': 'video/mp4', 'breathing_thumbnail.jpg': 'image/jpeg' }

/** The film, and its first picture, that the articles of the stand-in show. */
export function addMediaRoutes(server: FastifyInstance) {
  for (const [file, type] of Object.entries(types)) {
    server.get(`/media/${file}`, async (_, reply) =>
      reply.type(type).send(createReadStream(new URL(`media/${file}`, import.meta.url))),
    )
  }
}
