/** A browser goes back through its own history. */
export const listenBackButton =
  (_goBack: () => void): (() => void) =>
  () => {};
