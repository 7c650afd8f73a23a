import { merge } from '../merge'
import articles from './en-US/articles.json'
import chats from './en-US/chats.json'
import completeProfile from './en-US/completeProfile.json'
import courses from './en-US/courses.json'
import dashboard from './en-US/dashboard.json'
import feedback from './en-US/feedback.json'
import login from './en-US/login.json'
import logs from './en-US/logs.json'
import mycare from './en-US/mycare.json'
import onboarding from './en-US/onboarding.json'
import programmes from './en-US/programmes.json'
import questionnaire from './en-US/questionnaire.json'
import { enGB } from './enGB'

/** American English, written down only where it differs from British English. */
export const enUS = merge(enGB, {
  app: {
    articles,
    chats,
    completeProfile,
    courses,
    dashboard,
    feedback,
    login,
    logs,
    mycare,
    onboarding,
    programmes,
    questionnaire,
  },
})
