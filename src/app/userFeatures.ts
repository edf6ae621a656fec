import { createElement } from 'react';
import { notificationsFeature } from '@/core/notifications/feature';
import { sessionFeature } from '@/core/session/feature';
import { socketFeature } from '@/core/socket/feature';
import type { Feature } from '@/core/store';
import { logoutFeature } from '@/features/account/logout/feature';
import { accessDevicesFeature } from '@/features/verification/access-devices/feature';
import { aboveThePage } from '@/navigation/flash/aboveThePage';
import { later } from '@/ui/shared/later';
import { CodeNeeded } from './CodeNeeded';

/** What whoever is signed in has from the first screen on. To get out, for example, needs no line. */
export const userFeatures: Feature[] = [
  sessionFeature,
  socketFeature,
  notificationsFeature,
  logoutFeature,
  accessDevicesFeature,
];

// Strangers have no account to be told about, and the first screen waits for no code of it.
const AccountAlerts = later(async () => (await import('@/features/verification/alerts')).AccountAlerts, null);
aboveThePage.alerts = createElement(AccountAlerts);
aboveThePage.question = createElement(CodeNeeded);
