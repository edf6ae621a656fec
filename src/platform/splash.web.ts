/** The server has drawn the first prices or offers, and they can be read. */
export const areFiguresDrawn = () => document.querySelector('#figures') !== null;

/**
 * The page shows its logo, or what the server drew, until the app has drawn something in the same place. An article
 * stays for as long as `keepArticle` says.
 */
export const hideSplashScreen = async (): Promise<void> =>
  document.querySelector('#figures, #article:not([data-kept])')?.remove();
