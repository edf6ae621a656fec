/*
 * Gathers the features around accounts in one list, so that a sandbox can take them all with a
 * single import.
 */
import { apiKeys } from './apiKeys';
import { closing } from './closing';
import { connectedApps } from './connectedApps';
import { crossCountry } from './crossCountry';
import { deviceList } from './deviceList';
import { levels } from './levels';
import { login } from './login';
import { notifications } from './notifications';
import { preferences } from './preferences';
import { protection } from './protection';
import { removals } from './removals';
import { secondFactor } from './secondFactor';
import { session } from './session';

/**
 * Features such as closing or deviceList add their routes when called with a sandbox, so one left
 * out here isn't reached through this list.
 */
export const account = [
  session,
  login,
  levels,
  notifications,
  crossCountry,
  secondFactor,
  removals,
  closing,
  deviceList,
  protection,
  preferences,
  apiKeys,
  connectedApps,
];
