/*
 * Declares the actions for fetching the authorized apps and for removing one, each with its
 * success and error.
 */
import { action } from '@/core/store/action';
import type { AuthorizedApp } from './records';

const type = (name: string) => `vantorix/account/settings/app-authorizations/${name}`;

export const fetchAuthorizationApps = action(type('FETCH_AUTHORIZATION_APPS'));
export const fetchAuthorizationAppsSuccess = action<{ apps: AuthorizedApp[] }>(
  type('FETCH_AUTHORIZATION_APPS_SUCCESS'),
);
export const fetchAuthorizationAppsError = action(type('FETCH_AUTHORIZATION_APPS_ERROR'));

/** From now on the app is a stranger again. */
export const unAuthorizeApp = action<Pick<AuthorizedApp, 'id'>>(type('UNAUTHORIZE_APP'));
/**
 * Carries no id, so whoever handles it must know the app from the request.
 */
export const unAuthorizeAppSuccess = action(type('UNAUTHORIZE_APP_SUCCESS'));
export const unAuthorizeAppError = action(type('UNAUTHORIZE_APP_ERROR'));
