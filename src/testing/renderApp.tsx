import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { assignStore, createAppStore, type Feature } from '@/core/store';

/** A phone ends the app over a text that stands outside of `Text`. */
const options = { unstable_validateStringsRenderedWithinText: true };

/** Draws a screen with the real store and the routines of the given features. */
export function renderApp(screen: ReactElement, ...features: Feature[]) {
  const { appStore } = createAppStore({
    features,
    report: bug => {
      throw bug;
    },
  });
  assignStore(appStore);
  return { store: appStore, ...render(<Provider store={appStore}>{screen}</Provider>, options) };
}
