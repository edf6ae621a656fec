/*
 * Gathers the parts of swapping into one list, with the settings first, for whoever sets up the
 * sandbox.
 */
import type { SandboxFeature } from '../core/sandbox';
import { serverSettings } from '../environment/settings';
import { mirvalo } from './mirvalo';
import { bookOrders } from './orders/bookOrders';
import { orderLists } from './orders/lists';
import { pastOrders } from './orders/pastOrders';
import { poolOrders } from './orders/poolOrders';
import { swapSwitches } from './orders/switches';
import { pastPositions } from './positions/pastPositions';
import { positionRequests } from './positions/requests';
import { swapSettings } from './settings';

/**
 * Wrapped as a feature, so that the swap settings join the server settings when the list is
 * applied to a sandbox.
 */
const settings: SandboxFeature = sandbox => serverSettings(sandbox).bring(swapSettings);

export const swap = [
  settings,
  pastOrders,
  bookOrders,
  poolOrders,
  orderLists,
  swapSwitches,
  pastPositions,
  positionRequests,
  mirvalo,
];
