export interface FacebookLogin {
  logIn(permissions: string[]): Promise<{ isCancelled: boolean }>
  getAccessToken(): Promise<string | null>
  /** The address of the account that is logged in, asked of the provider ("/me?fields=email"). */
  getEmail(): Promise<string | undefined>
}
