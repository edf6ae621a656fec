const drawn = () => document.querySelector('#figures, #article');

/** The server has drawn the first prices or offers, and they can be read. */
export const areFiguresDrawn = () => drawn()?.id === 'figures';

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
