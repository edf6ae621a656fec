/*
 * Bundles the loaded devices and the remembered dismissals for the store.
 */
import type { Feature } from '@/core/store';
import { accessDevices, dismissedAccessDevices } from './slice';

export const accessDevicesFeature: Feature = { slices: [accessDevices, dismissedAccessDevices] };
