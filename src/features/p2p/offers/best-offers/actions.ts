import { action } from '@/core/store/action';
import type { OfferRecord } from '../records';
import type { AmmQuickTradeParams, BestOffersCriteria, QuickTradeFiatDeposit } from './records';

const type = (name: string) => `vantorix/Trade/Quick/${name}`;

/** Looks for the offers that take an amount, the best first. A later search replaces this one. */
export const findTargetOffers = action<BestOffersCriteria>(type('FIND_TARGET_OFFERS'));
export const findOffersSuccess = action<OfferRecord[]>(type('FIND_OFFERS_SUCCESS'));
export const findOffersError = action<string>(type('FIND_OFFERS_ERROR'));
/** The last search has ended, with whatever result. */
export const doneFindOffers = action(type('DONE_FIND_OFFERS'));
export const clearOffers = action<{ successCallback?: () => void } | undefined>(type('CLEAR_OFFERS'));
export const setLoading = action<boolean>(type('SET_LOADING'));

/** Nobody was found for the amount, or the search itself failed. */
export const setQuickTradeFailed = action<boolean>(type('SET_QUICK_TRADE_FAILED'));
/** After that the user gave the amount in coins instead of money, or the other way round. */
export const setChangeCoinInputAfterFailed = action<boolean>(type('SET_CHANGE_COIN_INPUT_AFTER_FAILED'));

/** Trades with the liquidity pools instead of a person. */
export const createQuickTradeAmmSwap = action<{
  params: AmmQuickTradeParams;
  tradeType?: 'buy' | 'sell';
  coinCurrency?: string;
}>(type('CREATE_QUICK_TRADE_AMM_SWAP'));
export const createQuickTradeFiatDeposit = action<QuickTradeFiatDeposit>(type('CREATE_QUICK_TRADE_FIAT_DEPOSIT'));
/** The server took the order or the deposit, or refused it. */
export const quickTradeOrdered = action(type('ORDERED'));
/** What the pools would give for the amount of the last search. */
export const foundAmmSwapForQuickTrade = action<unknown>(type('FOUND_AMM_SWAP_FOR_QUICK_TRADE'));
export const setSourceTracking = action<string | undefined>(type('SET_SOURCE_TRACKING'));

/** The user wants their trades paid from the money they have here, or no longer. The server remembers it. */
export const setP2pInstantTradeToggleValue = action<{ toggleValue: boolean }>(
  'vantorix/quick-trade/SET_P2P_INSTANT_TRADE_TOGGLE_VALUE',
);

/** Which special market is open; what is left out is not. */
export const setP2PFeature = action<
  Partial<Record<'isP2PLandingFeature' | 'isBuySellUSDFeature' | 'isGiftCardFeature' | 'isTradeDetailScreen', boolean>>
>('vantorix/Shared/P2PFeature/SET_P2P_FEATURE');
