/** The page shows its logo, or a market as the server drew it, until the app has drawn something in the same place. */
export const hideSplashScreen = async (): Promise<void> => document.getElementById('market')?.remove();
