import { isNativeApp } from '@/platform/target';
import type { SideViewPayload } from '../records';

/** On the phone the deposit of a coin is a screen of its own, with the address and nothing beside it. */
export const standsAlone = (choice: SideViewPayload | undefined): choice is SideViewPayload =>
  isNativeApp && choice?.actionType === 'deposit' && choice.currencyType === 'coin';
