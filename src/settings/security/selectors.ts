import type { WithSecurity } from './types'

export const getAndroidHideAppPreview = ({ security }: WithSecurity) =>
  security.androidHideAppPreview
