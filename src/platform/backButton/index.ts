/** Phones give their back button to the screens by themselves. */
export const followBackButton =
  (_goBack: () => boolean): (() => void) =>
  () => {}
