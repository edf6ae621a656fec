import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/app-access/${name}`;

/** What an app asks for, in the address with which it sends its user here. */
export interface AccessRequest {
  appName: string;
  /** How the app knows the user. */
  appUserRef?: string;
  /** Where the user goes once they have confirmed. */
  redirectUrl?: string;
  /** Where they go if the app has access already. */
  redirectUri?: string;
}

/** Asks for access in the name of the app. It begins once the user has confirmed it. */
export const authorizeApp = action<AccessRequest>(type('AUTHORIZE_APP'));
/** The server waits for the user's confirmation. */
export const authorizeAppPending = action(type('AUTHORIZE_APP_PENDING'));
export const authorizeAppSuccess = action(type('AUTHORIZE_APP_SUCCESS'));
export const authorizeAppError = action(type('AUTHORIZE_APP_ERROR'));
