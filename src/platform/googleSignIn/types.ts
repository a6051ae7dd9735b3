/** `code` of what this adapter's operations reject with. */
export const googleErrorCodes = {
  cancelled: 'google/sign-in-cancelled',
  inProgress: 'google/in-progress',
  playServicesNotAvailable: 'google/play-services-not-available',
} as const

export interface GoogleSignIn {
  configure(settings: { webClientId?: string }): Promise<void>
  /** Rejects when the phone lacks the services that the sign-in needs. */
  hasPlayServices(): Promise<void>
  signIn(): Promise<{ idToken: string; email: string }>
  signOut(): Promise<void>
}
