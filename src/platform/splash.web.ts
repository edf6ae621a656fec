const drawn = () => document.querySelector('#market, #article');

/** The server has drawn the first offers, and they can be read. */
export const isMarketDrawn = () => drawn()?.id === 'market';

let isKept = false;

/** The page shows its logo, or what the server drew, until the app has drawn something in the same place. */
export const hideSplashScreen = async (): Promise<void> => {
  if (!isKept) drawn()?.remove();
};

/** For a page whose data is still on its way: what the server drew can be read until the returned function is called. */
export function keepSplashScreen() {
  isKept = true;
  return () => {
    isKept = false;
    void hideSplashScreen();
  };
}
