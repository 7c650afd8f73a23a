declare module 'mixpanel-react-native/javascript/mixpanel-queue' {
  export const MixpanelQueueManager: {
    clearQueue: (token: string, type: '/track/' | '/engage/') => Promise<void>
  }
}
