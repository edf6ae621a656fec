import type { SandboxFeature } from '../core/sandbox';
import { serverSettings } from '../environment/settings';
import { bookOrders } from './orders/bookOrders';
import { orderLists } from './orders/lists';
import { poolOrders } from './orders/poolOrders';
import { swapSwitches } from './orders/switches';
import { swapSettings } from './settings';

const settings: SandboxFeature = sandbox => serverSettings(sandbox).bring(swapSettings);

export const swap = [settings, bookOrders, poolOrders, orderLists, swapSwitches];
