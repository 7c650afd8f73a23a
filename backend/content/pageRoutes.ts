import type { FastifyInstance } from 'fastify'

import type { getCourseStepsRequest } from '@/content/courses/requests'
import type { getContentRequest } from '@/content/pages/requests'
import type { AnswerTo } from '@/core/requests/defineRequest'
import { Refusal } from '@backend/core/refusal'
import { coursePages } from './coursePages'
import { pagesWith } from './pages'

/** The pages of text that the backend's editors keep. */
export function addPageRoutes(server: FastifyInstance) {
  server.get<{ Params: { link: string } }>('/api/v1/content/:link', async (request) => {
    const { link } = request.params
    const coursePage = coursePages(request).find(({ slug }) => slug === link)
    if (coursePage) return coursePage
    const page = pagesWith(`${request.protocol}://${request.host}/media/breathing.mp4`)[link]
    if (!page) throw new Refusal(404, { msg: 'There is no such page' })
    return { contentId: `page-of-${link}`, slug: link, ...page } satisfies AnswerTo<
      typeof getContentRequest
    >
  })

  server.get<{ Params: { stem: string } }>(
    '/api/v1/content/list/:stem',
    async (request) =>
      coursePages(request).filter(({ slug }) =>
        slug.startsWith(`${request.params.stem}-`),
      ) satisfies AnswerTo<typeof getCourseStepsRequest>,
  )
}
