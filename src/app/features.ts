import { notificationsFeature } from '@/core/notifications/feature';
import type { Feature } from '@/core/store';

/** Every feature of the exchange. The phone app registers them all at the start. */
export const features: Feature[] = [notificationsFeature];
