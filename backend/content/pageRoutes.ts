/*
 * Answers requests for text pages, either one by its link or all those of a course by their stem.
 * Both routes build the pages anew for each request, because the film and picture addresses in
 * them depend on its host.
 */
import type { FastifyInstance } from 'fastify'

import type { getCourseStepsRequest } from '@/content/courses/requests'
import type { getContentRequest } from '@/content/pages/requests'
import type { AnswerTo } from '@/core/requests/defineRequest'
import { found } from '@backend/core/refusal'
import { coursePages } from './coursePages'
import { mediaAddress } from './mediaRoutes'
import { pagesWith } from './pages'

/** The pages of text that the backend's editors keep. */
export function addPageRoutes(server: FastifyInstance) {
  server.get<{ Params: { link: string } }>('/api/v1/content/:link', async (request) => {
    const { link } = request.params
    // Course pages are searched first, so a course slug would win over a fixed page with the same
    // link.
    const coursePage = coursePages(request).find(({ slug }) => slug === link)
    if (coursePage) return coursePage
    const page = found(pagesWith(mediaAddress(request, 'breathing.mp4'))[link], 'page')
    return { contentId: `page-of-${link}`, slug: link, ...page } satisfies AnswerTo<
      typeof getContentRequest
    >
  })

  // The dash after the stem keeps "calm-course" from matching a longer word that merely starts the
  // same. A stem without pages gives an empty list, not a 404.
  server.get<{ Params: { stem: string } }>(
    '/api/v1/content/list/:stem',
    async (request) =>
      coursePages(request).filter(({ slug }) =>
        slug.startsWith(`${request.params.stem}-`),
      ) satisfies AnswerTo<typeof getCourseStepsRequest>,
  )
}
