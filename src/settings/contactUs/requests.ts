import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'

export const submitContactUsRequest = defineRequest<{ text: string }, object>(
  'SUBMIT_CONTACT_US_REQUEST',
  ({ text }) => ({ method: 'post', url: api`api/v1/user/feedback`, data: { text } }),
)
