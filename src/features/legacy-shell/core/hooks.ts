/*
 * Lets views read single values of the shell's state: each hook hands one selector to
 * `useSelector`, so the store has a component drawn anew only when that value changes. `useTexts`
 * reads the language the same way and returns a lookup bound to it.
 */
import { useSelector } from 'react-redux';
import * as select from './selectors';
import { type ShellText, textIn } from './texts';

export const useIsWelcomeOpen = () => useSelector(select.selectIsWelcomeOpen);
export const useCoinCurrency = () => useSelector(select.selectCoinCurrency);
export const useMobileSites = () => useSelector(select.selectMobileSites);
export const useCountries = () => useSelector(select.selectCountries);
export const useCountryCode = () => useSelector(select.selectCountryCode);
export const useMainColor = () => useSelector(select.selectMainColor);
export const useNetworkReachable = () => useSelector(select.selectNetworkReachable);
export const useCodePushDownloadingProgress = () => useSelector(select.selectCodePushDownloadingProgress);
export const useActiveDomain = () => useSelector(select.selectActiveDomain);

/** The shell's texts in views: they change with the language. */
export function useTexts() {
  const language = useSelector(select.selectLanguageCode);
  // A new function on each call, so it is no stable dependency for an effect or a memo.
  return (key: ShellText) => textIn(language, key);
}
