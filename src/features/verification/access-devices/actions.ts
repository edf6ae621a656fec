import { action } from '@/core/store/action';
import type { AccessDevice } from './records';

const type = (name: string) => `vantorix/account/login/${name}`;

/** The devices from which the user signed in lately, with each new copy of the user record. */
export const accessDevicesLoaded = action<AccessDevice[]>(type('ACCESS_DEVICES_LOADED'));
export const dismissAccessDevice = action<{ id: AccessDevice['id'] }>(type('DISMISS_ACCESS_DEVICE'));
