import { journey } from '@e2e/support/journey'
import { consentAndGiveDiagnosis, signUpByInvitation, takeTheTour } from './week/arriving'
import { addAppointment, addCyclicMedicine, attendAppointment } from './week/carePlan'
import { findDayOff, skipDose, takeDose, takeDoseWhenReminded } from './week/doses'
import { findNothingOnScreens, findNothingStored, handPhoneOver } from './week/handingOver'
import { answerCheckIn, logFever, logSymptom, putOffHealthApps } from './week/logs'
import { answerQuestionnaire, chatAboutApp, putOffRating, readArticle } from './week/pastimes'
import { findAnswersInSettings, findDaysInReports, findWeekInReports } from './week/reports'
import { findWeekInAnalytics } from './week/services'
import { adjustSchedule, carryPhone, comeBackAt, HOME } from './week/travelling'

journey(
  "a patient's week is found in the reports, and the next user of the phone finds nothing of it",
  async (week) => {
    const travelTo = await carryPhone(week)

    await signUpByInvitation(week)
    await consentAndGiveDiagnosis(week)
    await takeTheTour(week)
    await addCyclicMedicine(week)
    await addAppointment(week)
    await logSymptom(week, 'Nausea', 2)
    await putOffHealthApps(week)
    await takeDoseWhenReminded(week, '2026-06-17T12:00+01:00')

    await comeBackAt(week, '2026-06-18T12:15+01:00')
    await answerCheckIn(week, 'nausea', 2)
    await skipDose(week)
    await answerQuestionnaire(week)

    // Friday's dose is forgotten.
    await comeBackAt(week, '2026-06-19T16:00+01:00')
    await answerCheckIn(week, 'nausea', 1)
    await attendAppointment(week)
    await logFever(week)

    await comeBackAt(week, '2026-06-21T10:00+01:00')
    await findDayOff(week, { forgottenOn: '2026-06-19' })
    await chatAboutApp(week)
    await readArticle(week)

    await travelTo('Asia/Tokyo')
    await comeBackAt(week, '2026-06-22T11:00+09:00')
    await adjustSchedule(week)
    await takeDose(week)
    await putOffRating(week)

    // At home it is still Monday.
    await comeBackAt(week, '2026-06-23T06:00+09:00')
    await logSymptom(week, 'Headache', 1)
    await findWeekInReports(week)
    await findDaysInReports(week)
    await findAnswersInSettings(week)
    await findWeekInAnalytics(week)

    await handPhoneOver(week)
    await findNothingOnScreens(week)
    await findNothingStored(week)
  },
  {
    isNewcomer: true,
    withAnalytics: true,
    startsAt: '2026-06-17T11:00+01:00',
    homeZone: HOME,
    // A zone that the browser is given at its start can't be changed on the way.
    zone: undefined,
    settings: { HIDE_BANNERS: undefined },
  },
)
