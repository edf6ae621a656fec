/*
 * Lets components read the session from the store: each hook passes a selector to useSelector, so
 * a component renders again when the value it reads changes by reference. They only read; changes
 * go through the session's actions.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import {
  selectCurrentUser,
  selectIsAuthenticatorEnabled,
  selectIsLoggedIn,
  selectIsWithdrawalWhitelistEnabled,
  selectUserId,
} from './selectors';

export const useIsLoggedIn = () => useSelector(selectIsLoggedIn);
export const useCurrentUser = () => useSelector(selectCurrentUser);
export const useIsAuthenticatorEnabled = () => useSelector(selectIsAuthenticatorEnabled);
export const useIsWithdrawalWhitelistEnabled = () => useSelector(selectIsWithdrawalWhitelistEnabled);
/** Whether the user wants notifications of this kind; absent while the server said nothing about it. */
export const useUserNotificationConfigs = (key: string) =>
  useSelector((state: RootState) => selectCurrentUser(state)?.notification_settings?.[key]);
/**
 * The wrapping object is new at each call, so dependency lists should name currentUserId, not the
 * object.
 */
export const useCurrentUserDetails = () => ({ currentUserId: useSelector(selectUserId) });
