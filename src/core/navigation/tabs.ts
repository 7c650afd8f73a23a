import BookOpen from 'lucide-react-native/icons/book-open'
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import ChartLine from 'lucide-react-native/icons/chart-line'
import House from 'lucide-react-native/icons/house'
import NotebookPen from 'lucide-react-native/icons/notebook-pen'

import { StackNavigatorRoute } from './routes'

/** The five tabs in their order. */
export const tabs = [
  { route: StackNavigatorRoute.Dashboard, title: 'Home', Icon: House },
  { route: StackNavigatorRoute.Schedule, title: 'Schedule', Icon: CalendarDays },
  { route: StackNavigatorRoute.Track, title: 'Track', Icon: NotebookPen },
  { route: StackNavigatorRoute.Reports, title: 'Reports', Icon: ChartLine },
  { route: StackNavigatorRoute.Articles, title: 'Articles', Icon: BookOpen },
] as const

export type Tab = (typeof tabs)[number]
export type TabRoute = Tab['route']

export const isTabRoute = (name: string): name is TabRoute =>
  tabs.some(({ route }) => route === name)
