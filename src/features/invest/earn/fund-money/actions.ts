import { action } from '@/core/store/action';
import type { FundMove } from '../records';

const type = (name: string) => `vantorix/earn/FundItem/${name}`;

export const depositEarnFund = action<FundMove>(type('DEPOSIT_EARN_FUND'));
export const withdrawEarnFund = action<FundMove>(type('WITHDRAW_EARN_FUND'));

export const subscribeHoldings = action(type('SUBSCRIBE_HOLDINGS'));
export const unsubscribeHoldings = action(type('UNSUBSCRIBE_HOLDINGS'));
/** A deposit or a withdrawal is through, or may be: what is shown of funds has to be asked for anew. */
export const earnHoldingChanged = action(type('HOLDING_CHANGED'));
