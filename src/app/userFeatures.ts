import { logoutFeature } from '@/account/logout/feature';
import { notificationsFeature } from '@/core/notifications/feature';
import { sessionFeature } from '@/core/session/feature';
import { socketFeature } from '@/core/socket/feature';
import type { Feature } from '@/core/store';

/** What whoever is signed in has from the first screen on. To get out, for example, needs no line. */
export const userFeatures: Feature[] = [sessionFeature, socketFeature, notificationsFeature, logoutFeature];
