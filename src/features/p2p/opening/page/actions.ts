/*
 * Names the messages between the opening page, `onCreatingTrade` and `tradeCreateSlice`.
 * `createTrade` is answered by success or error; the AML pair raises and lowers the need for
 * documents.
 */
import { action } from '@/core/store/action';
import type { OfferType } from '../../offers/records';
import type { PaymentDetails } from '../../trade-room/records';

const type = (name: string) => `vantorix/trade-create/${name}`;

/** Opens the prepared trade. */
export const createTrade = action<{ offerType?: OfferType; paymentDetails?: PaymentDetails } | undefined>(
  type('CREATE_TRADE'),
);
export const createTradeSuccess = action<{ ref: string } | undefined>(type('CREATE_TRADE_SUCCESS'));
/**
 * Carries no reason: the routine shows the message itself, or raises the need for documents right
 * after this.
 */
export const createTradeError = action(type('CREATE_TRADE_ERROR'));
/** The trade opens only for somebody whose documents are verified. */
export const setAmlRequireVerifiedDoc = action(type('SET_AML_REQUIRE_VERIFIED_DOC'));
export const clearAmlRequireVerifiedDoc = action<unknown>(type('CLEAR_AML_REQUIRE_VERIFIED_DOC'));
