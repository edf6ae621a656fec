import { createElement } from 'react';
import { logoutFeature } from '@/account/logout/feature';
import { notificationsFeature } from '@/core/notifications/feature';
import { sessionFeature } from '@/core/session/feature';
import { socketFeature } from '@/core/socket/feature';
import type { Feature } from '@/core/store';
import { aboveThePage } from '@/navigation/flash/aboveThePage';
import { accessDevicesFeature } from '@/verification/access-devices/feature';
import { AccountAlerts } from '@/verification/alerts';

/** What whoever is signed in has from the first screen on. To get out, for example, needs no line. */
export const userFeatures: Feature[] = [
  sessionFeature,
  socketFeature,
  notificationsFeature,
  logoutFeature,
  accessDevicesFeature,
];

// Strangers have no account to be told about, and wait for no code of it.
aboveThePage.alerts = createElement(AccountAlerts);
