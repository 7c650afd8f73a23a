import { MixpanelTracker } from '@/platform/eventAnalytics'

/** Lists the analytics events from now on, each as its name and its properties. */
export const listenToEvents = () =>
  jest.spyOn(MixpanelTracker, 'trackWithProperties').mockClear().mock.calls
