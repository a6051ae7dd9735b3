type Properties = Record<string, unknown>

/** Where the app tells what its user does. No analytics service is connected, so every operation does nothing. */
export class Analytics {
  static init(isTrackingAllowed: boolean): void {}
  static async onSignIn(user: object): Promise<void> {}
  static onSignUp(user: object): void {}
  static onSignOut(): void {}
  static setCurrentScreen(name: string, properties?: Properties): void {}
  static setCurrentTab(name: string, properties?: Properties): void {}
  static logEvent(name: string, properties?: Properties): void {}
  static addToBetCard(bet: object): void {}
  static goBet(bet: object): void {}
  static logSportsbookClick(address: string): void {}
}

/** What of a route's parameters may go along with the name of its screen. */
export const getPropertiesFromParams = (params: unknown): Properties => ({})
