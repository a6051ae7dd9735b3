export interface ReportScope {
  setUser(user: { id?: string; email?: string; username?: string } | null): void
  setTag(name: string, value: string): void
  setContext(name: string, context: Record<string, unknown> | null): void
}

export interface CrashReporter {
  /** Changes the scope that every later report carries. */
  configureScope(configure: (scope: ReportScope) => void): void
  /** Runs the block with a scope of its own; what it captures carries both. */
  withScope(run: (scope: ReportScope) => void): void
  /** Both give the report's identifier. */
  captureException(error: unknown): string
  captureMessage(message: string): string
}
