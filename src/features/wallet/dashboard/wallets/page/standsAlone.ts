import { isNativeApp } from '@/platform/target';
import type { SideViewPayload } from '../records';

/** On the phone a coin is deposited and sent on a screen of its own, with nothing beside it. */
export const standsAlone = (choice: SideViewPayload | undefined): choice is SideViewPayload =>
  isNativeApp && choice?.currencyType === 'coin' && choice.actionType !== 'history';
