/*
 * Adds picture addresses to the projects of a user's record for one answer. Changed projects and
 * the record itself are copied, so the addresses, which depend on the request, don't get into the
 * kept account. A project without a known programme passes through as it is.
 */
import type { FastifyRequest } from 'fastify'

import type { CurrentUserRecord, UserProject } from '@/accounts/user/types'
import { mediaAddress } from '@backend/content/mediaRoutes'
import { findProgramme } from './programmes'

/** Only a request tells at which address the phone finds the stand-in's pictures. */
export function withProjectPictures(record: CurrentUserRecord, request: FastifyRequest) {
  const withPicture = (project: UserProject): UserProject => {
    const programme = findProgramme(project.projectId)
    if (!programme) return project
    const imageUrl = mediaAddress(request, programme.picture)
    return { ...project, imageUrl, imageThumbnailUrl: imageUrl }
  }
  return { ...record, projects: record.projects?.map(withPicture) }
}
