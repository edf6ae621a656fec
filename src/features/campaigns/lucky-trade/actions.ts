import { action } from '@/core/store/action';
import type { LuckyTradeInfo } from './records';

const type = (name: string) => `vantorix/lucky-trade/${name}`;

/** A page that shows gifts for trades is open, or closes. */
export const subscribeLuckyTradePopup = action(type('SUBSCRIBE_LUCKY_TRADE_POPUP'));
export const unsubscribeLuckyTradePopup = action(type('UNSUBSCRIBE_LUCKY_TRADE_POPUP'));
/** The same for gifts for payments to merchants. */
export const subscribeLuckyMerchantChargePopup = action(type('SUBSCRIBE_LUCKY_MERCHANT_CHARGE_POPUP'));
export const unsubscribeLuckyMerchantChargePopup = action(type('UNSUBSCRIBE_LUCKY_MERCHANT_CHARGE_POPUP'));

export const onLuckyTradePopupReceived = action<LuckyTradeInfo>(type('EVENT_LUCKY_TRADE_POPUP'));
export const onLuckyTradePopupClosed = action(type('EVENT_LUCKY_TRADE_POPUP_CLOSED'));
