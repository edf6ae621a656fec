import type { Feature } from '@/core/store';
import { watchQuickOrders } from './routine';

/** Orders that need no offer. Nobody who only looks at the market waits for them. */
export const quickOrdersFeature: Feature = { routines: { watchQuickOrders } };
