import type { FastifyRequest } from 'fastify'

import type { ContentPage } from '@/content/pages/types'
import { courses, FILM } from './courses'
import { mediaAddress } from './mediaRoutes'

/** The pages of all courses, in the order of their links as texts, as the service lists them. */
export const coursePages = (request: FastifyRequest) =>
  courses
    .flatMap(({ content, picture, pages }) =>
      pages.map(([header, body], step) => ({
        contentId: `page-of-${content}-${step}`,
        slug: `${content}-${step}`,
        header,
        body: body.replace(FILM, mediaAddress(request, 'breathing.mp4')),
        imageUrl: mediaAddress(request, `${picture}.jpg`),
        thumbnailUrl: mediaAddress(request, `${picture}.jpg`),
      })),
    )
    .sort((one, other) => one.slug.localeCompare(other.slug)) satisfies ContentPage[]
