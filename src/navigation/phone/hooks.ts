import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCoinAccount as useAccountIn } from '@/core/accounts';
import {
  selectAppLanguage,
  selectCodePushPendingVersion,
  selectCurrentRoute,
  selectNetworkReachable,
} from '@/core/app-state';
import { RouteLocationActions } from '@/core/app-state/actions';
import { isPublishedFeature, type PublishedFeature, useServerEnv } from '@/core/env';
import { selectLastSelectedCoin } from '@/core/last-coin';
import { selectLocation } from '@/core/location';
import { selectPendingNotificationCount } from '@/core/notifications/slice';
import { selectIsUserLoading, selectUserId, useCurrentUser } from '@/core/session';
import type { RootState } from '@/core/store';
import { selectAppTheme } from './selectAppTheme';

export { useFiatCoinAccount } from '@/core/accounts';
export { useIsLoggedIn } from '@/core/session';
export { useCodePushMetaData } from './useCodePushMetaData';

export const useIsUserLoading = () => useSelector(selectIsUserLoading);
export const useCurrentUserId = () => useSelector(selectUserId);
/** The navigators' theme, in the colour of the coin that was chosen last. */
export const useAppTheme = () => useSelector(selectAppTheme);
/** The coin that was chosen last, anywhere in the app. */
export const selectCurrentCoin = selectLastSelectedCoin;
/** What the signed-in user has in that coin. */
export const useCoinAccount = () => useAccountIn(useSelector(selectCurrentCoin) ?? '');
/** The focused screen, with its parameters. */
export const useCurrentRoute = () => useSelector(selectCurrentRoute);
export const useNetworkReachable = () => useSelector(selectNetworkReachable);
export const useCodePushPendingVersion = () => useSelector(selectCodePushPendingVersion);
export const usePendingNotificationCount = () => useSelector(selectPendingNotificationCount);
export const useTestingPublishedFeature = (name: PublishedFeature) => isPublishedFeature(name, useCurrentUser());

export function useCountryAndLocale(): [country: string, locale: string] {
  const country = useSelector((state: RootState) => selectLocation(state).payload.country as string | undefined);
  const language = useSelector(selectAppLanguage);
  const env = { country: useServerEnv('current_country'), locale: useServerEnv('locale') };
  return [country || env.country || 'au', language || env.locale || 'en'];
}

/** Whether a change of country or language is being applied. */
export const useIsReloadCountryAndLocale = () =>
  useSelector((state: RootState) => selectLocation(state).reloadCountryAndLocale ?? false);

/** Says which route is in front, as long as the calling screen is. */
export function useRouteLocationFocused(locationType?: string) {
  const isFocused = useIsFocused();
  const dispatch = useDispatch();
  useEffect(() => {
    if (isFocused && locationType) dispatch(RouteLocationActions.setCurrentRouteLocationType(locationType));
  }, [isFocused, dispatch, locationType]);
}
