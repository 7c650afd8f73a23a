/*
 * Lists the rows of the side menu in the order in which they appear, and tells which of them may
 * be shown. An id does more than tell rows apart: the drawer makes the translation key and the
 * test ID from it, as in app.drawer.account and accountButton, and useNavigateToScreen singles out
 * some rows by it. A changed id therefore has to be changed in those places too.
 */
import BookOpen from 'lucide-react-native/icons/book-open'
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import ChartLine from 'lucide-react-native/icons/chart-line'
import CircleUser from 'lucide-react-native/icons/circle-user-round'
import Heart from 'lucide-react-native/icons/heart'
import House from 'lucide-react-native/icons/house'
import Info from 'lucide-react-native/icons/info'
import LogOut from 'lucide-react-native/icons/log-out'
import MessageCircle from 'lucide-react-native/icons/message-circle'
import NotebookPen from 'lucide-react-native/icons/notebook-pen'
import UserPlus from 'lucide-react-native/icons/user-plus'

import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { buildSettings } from '@/platform/buildSettings'

/** The rows of the side menu. A row without a route does something else than open a screen. */
export const drawerData = [
  { id: 'account', navigationRoute: StackNavigatorRoute.Settings, Icon: CircleUser },
  { id: 'saved', navigationRoute: Route.SettingsSaved, Icon: Heart, hasUnderline: true },
  { id: 'dashboard', navigationRoute: StackNavigatorRoute.Dashboard, Icon: House },
  { id: 'mycare', navigationRoute: StackNavigatorRoute.Schedule, Icon: CalendarDays },
  { id: 'log', navigationRoute: StackNavigatorRoute.Track, Icon: NotebookPen },
  { id: 'reports', navigationRoute: StackNavigatorRoute.Reports, Icon: ChartLine },
  {
    id: 'articles',
    navigationRoute: StackNavigatorRoute.Articles,
    Icon: BookOpen,
    hasUnderline: true,
  },
  { id: 'feedback', navigationRoute: Route.ContactUs, Icon: MessageCircle },
  { id: 'faq', navigationRoute: Route.LearnAboutTheApp, Icon: Info },
  { id: 'share', Icon: UserPlus },
  { id: 'logout', Icon: LogOut },
] as const

/**
 * The as const above keeps each id and route a literal, so this is a union of the exact rows, and
 * a test such as 'navigationRoute' in row narrows it.
 */
export type DrawerRow = (typeof drawerData)[number]

/** An invitation needs the address that it invites to. */
export const isOffered = ({ id }: DrawerRow) => id !== 'share' || !!buildSettings.SHARED_URL
