/*
 * Serves a film and the JPEG pictures from the `media` folder beside this module, and builds the
 * addresses that lead to them. Types, addresses and routes all come from the same lists, so a name
 * added to `pictures` needs its file in that folder and nothing more here.
 */
import { createReadStream } from 'node:fs'
import type { FastifyInstance, FastifyRequest } from 'fastify'

const pictures = [
  'books',
  'bowl',
  'fruit',
  'houses',
  'night',
  'path',
  'plant',
  'sunrise',
  'tea',
  'waves',
] as const

export type Picture = (typeof pictures)[number]

const files = [
  'breathing.mp4',
  'breathing_thumbnail.jpg',
  ...pictures.map((name) => `${name}.jpg` as const),
] as const

/**
 * Uses the request's own protocol and host, so the link leads back to the server by the name the
 * client used.
 */
export const mediaAddress = ({ protocol, host }: FastifyRequest, file: (typeof files)[number]) =>
  `${protocol}://${host}/media/${file}`

/** The film and the pictures that the texts of the stand-in show. */
export function addMediaRoutes(server: FastifyInstance) {
  for (const file of files) {
    const type = file.endsWith('.mp4') ? 'video/mp4' : 'image/jpeg'
    server.get(`/media/${file}`, async (_, reply) =>
      reply.type(type).send(createReadStream(new URL(`media/${file}`, import.meta.url))),
    )
  }
}
