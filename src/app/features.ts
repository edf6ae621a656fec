import { biometricsFeature } from '@/core/biometrics/feature';
import { marketFeature } from '@/core/market/feature';
import { notificationsFeature } from '@/core/notifications/feature';
import { pushFeature } from '@/core/push/feature';
import { socketFeature } from '@/core/socket/feature';
import type { Feature } from '@/core/store';

/** Every feature of the exchange. The phone app registers them all at the start. */
export const features: Feature[] = [socketFeature, marketFeature, notificationsFeature, pushFeature, biometricsFeature];
