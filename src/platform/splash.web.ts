const market = () => document.getElementById('market');

/** The server has drawn the first offers, and they can be read. */
export const isMarketDrawn = () => market() !== null;

/** The page shows its logo, or a market as the server drew it, until the app has drawn something in the same place. */
export const hideSplashScreen = async (): Promise<void> => market()?.remove();
