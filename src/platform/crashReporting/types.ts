export type Severity = 'info' | 'warning' | 'error'

export type ReportContext = { level: Severity; tags?: Record<string, string> }

export type Breadcrumb = {
  category: string
  level: Severity
  message: string
  data?: Record<string, unknown>
}

/** No report ever carries a token, a password or what the user entered. */
export type CrashReporting = {
  captureException: (error: unknown, context?: ReportContext) => void
  captureMessage: (message: string, context?: ReportContext) => void
  addBreadcrumb: (breadcrumb: Breadcrumb) => void
  setUser: (user: { id?: string; email?: string } | null) => void
}
