import { defineSlice, throttleTimeFast } from '@/core/store';
import { accessDevicesLoaded, dismissAccessDevice } from './actions';
import type { AccessDevice } from './records';

type Id = AccessDevice['id'];

interface AccessDevices {
  /** In the server's order. */
  ids: Id[];
  items: Record<Id, AccessDevice>;
  error: null;
  submitting: boolean;
}

export const accessDevices = defineSlice<AccessDevices>({
  key: 'accessDevices',
  initial: { ids: [], items: {}, error: null, submitting: false },
  on: on => {
    on(accessDevicesLoaded, (state, devices) => ({
      ...state,
      ids: devices.map(({ id }) => id),
      items: Object.fromEntries(devices.map(device => [device.id, device])),
    }));
    on(dismissAccessDevice, ({ ids, items, ...state }, { id: dismissed }) => {
      const { [dismissed]: _, ...others } = items;
      return { ...state, ids: ids.filter(id => id !== dismissed), items: others, submitting: false };
    });
  },
  resetAtLogout: true,
});

/** The server goes on listing a device that was dismissed. What was read on this phone stays read, whoever is signed in. */
export const dismissedAccessDevices = defineSlice({
  key: 'dismissedAccessDeviceIDs',
  initial: { ids: [] as string[] },
  on: on => {
    on(dismissAccessDevice, ({ ids }, { id }) => ({ ids: [...ids, String(id)] }));
  },
  persist: { throttle: throttleTimeFast },
});
