import BookOpen from 'lucide-react-native/icons/book-open'
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import ChartLine from 'lucide-react-native/icons/chart-line'
import House from 'lucide-react-native/icons/house'
import NotebookPen from 'lucide-react-native/icons/notebook-pen'

import { StackNavigatorRoute as Stack } from './routes'

/** The five tabs in their order. */
export const tabs = [
  { route: Stack.Dashboard, title: 'app.drawer.dashboard', Icon: House, testID: 'HomeTab' },
  { route: Stack.Schedule, title: 'app.drawer.mycare', Icon: CalendarDays, testID: 'ScheduleTab' },
  { route: Stack.Track, title: 'app.drawer.log', Icon: NotebookPen, testID: 'TrackTab' },
  { route: Stack.Reports, title: 'app.drawer.reports', Icon: ChartLine, testID: 'ReportsTab' },
  { route: Stack.Articles, title: 'app.drawer.articles', Icon: BookOpen, testID: 'ArticlesTab' },
] as const

export type Tab = (typeof tabs)[number]
export type TabRoute = Tab['route']

export const isTabRoute = (name: string): name is TabRoute =>
  tabs.some(({ route }) => route === name)
