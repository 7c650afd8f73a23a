import androidExactAlarmModal from './en-GB/androidExactAlarmModal.json'
import articles from './en-GB/articles.json'
import chats from './en-GB/chats.json'
import common from './en-GB/common.json'
import completeProfile from './en-GB/completeProfile.json'
import contactUs from './en-GB/contactUs.json'
import courses from './en-GB/courses.json'
import dashboard from './en-GB/dashboard.json'
import downTime from './en-GB/downTime.json'
import drawer from './en-GB/drawer.json'
import feedback from './en-GB/feedback.json'
import fitbit from './en-GB/fitbit.json'
import forceUpdate from './en-GB/forceUpdate.json'
import general from './en-GB/general.json'
import login from './en-GB/login.json'
import logs from './en-GB/logs.json'
import mycare from './en-GB/mycare.json'
import onboarding from './en-GB/onboarding.json'
import programmes from './en-GB/programmes.json'
import questionnaire from './en-GB/questionnaire.json'
import reports from './en-GB/reports.json'
import settings from './en-GB/settings.json'
import tutorial from './en-GB/tutorial.json'

/** British English: the default language, and the source of every key. */
export const enGB = {
  app: {
    drawer,
    forceUpdate,
    downTime,
    androidExactAlarmModal,
    articles,
    chats,
    common,
    completeProfile,
    courses,
    dashboard,
    feedback,
    contactUs,
    fitbit,
    general,
    login,
    logs,
    mycare,
    onboarding,
    programmes,
    questionnaire,
    reports,
    settings,
    tutorial,
  },
}
