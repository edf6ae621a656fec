import { createElement } from 'react';
import { logoutFeature } from '@/account/logout/feature';
import { notificationsFeature } from '@/core/notifications/feature';
import { sessionFeature } from '@/core/session/feature';
import { socketFeature } from '@/core/socket/feature';
import type { Feature } from '@/core/store';
import { aboveThePage } from '@/navigation/flash/aboveThePage';
import { later } from '@/ui/shared/later';
import { accessDevicesFeature } from '@/verification/access-devices/feature';

/** What whoever is signed in has from the first screen on. To get out, for example, needs no line. */
export const userFeatures: Feature[] = [
  sessionFeature,
  socketFeature,
  notificationsFeature,
  logoutFeature,
  accessDevicesFeature,
];

// Strangers have no account to be told about, and the first screen waits for no code of it.
const AccountAlerts = later(async () => (await import('@/verification/alerts')).AccountAlerts, null);
aboveThePage.alerts = createElement(AccountAlerts);
