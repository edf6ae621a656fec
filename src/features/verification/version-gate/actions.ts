import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/Shared/AuthVersionApp/${name}`;

/** The oldest version of the phone app that each feature works with, by the feature's name. */
export type AllowedVersions = Record<string, string | undefined>;

export const fetchAllowVersionApp = action(type('FETCH_ALLOW_VERSION_APP'));
export const setAllowVersionApp = action<AllowedVersions>(type('SET_ALLOW_VERSION_APP'));
export const fetchAllowVersionAppError = action(type('FETCH_ALLOW_VERSION_APP_ERROR'));
