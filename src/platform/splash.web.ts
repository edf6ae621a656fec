/** A browser shows the logo of the page itself, which the first drawing replaces. */
export const hideSplashScreen = async (): Promise<void> => {};
