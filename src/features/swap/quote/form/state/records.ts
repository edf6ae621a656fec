import type { Amount } from '@/core/amounts';
import type { SwapTabStatus } from '@/core/market/records';
import type { NormalizedSwapRoute, SwapRouteInfo } from '../../records';

export type SwapOrderType = 'market' | 'limit';
export type SwapAmountName = 'sourceAmount' | 'destinationAmount';
export type SwapInputName = SwapAmountName | 'limitPrice';

/** What stands in the form's fields; "" in one that was emptied. */
export type SwapInputValues = Partial<Record<SwapInputName, Amount>>;

/** By field; the slippage tolerance has its own message with its kind. A key that is absent means that all is well. */
export type SwapInputErrors = Partial<Record<SwapInputName, string>> & {
  slippageToleranceMessage?: string;
  slippageToleranceType?: 'danger' | 'warning';
};

/** What the page shows of itself in its address, and finds again when it is opened without one. */
export interface SwapPageState {
  /** Lower case: a coin, or money under its own code. Null for what cannot be swapped. */
  sourceCoin?: string | null;
  destinationCoin?: string | null;
  orderType?: SwapOrderType;
  /** The tab of the orders below the form. */
  tabStatus?: SwapTabStatus;
  /** One of `SWAP_BACK_PAGES`. */
  backPage?: string;
  inputValues?: SwapInputValues;
  /** Whose amounts the device keeps. */
  userId?: number;
}

/** What a quote was asked for. It counts only as long as the same stands in the fields. */
export interface QuotedFor {
  sourceCoin: string;
  destinationCoin: string;
  orderType: SwapOrderType;
  lastAmountInputName: SwapAmountName;
  /** In the field that was typed last. */
  amount: Amount;
  limitPrice: Amount;
}

/** All that the form shows of a quote. */
export interface SwapQuoteFigures {
  quotedFor: QuotedFor;
  /** "normal" for the order books; anything else for the pools. */
  swapEngine: 'normal' | 'amm';
  /** A fraction: 0.05 is 5 %. Null when the amount does not move the price, or nobody knows. */
  priceImpact: number | null;
  /** How much of the destination one of the source brings at the market's price; 0 without a price. */
  instantSwapRate: number;
  /** What the market would be as a limit price: in counter coin for one base coin; 0 without a price. */
  marketSwapRate: number;
  /** In per cent; null for a limit price that is as good as the market, or better. */
  badLimitPricePercentage: number | null;
  /** The amount that was worked out; "" when there is no quote. */
  inputValues: SwapInputValues;
  /** What the way through the pools costs, and how it was worked out: a market order takes both along. */
  estimatedSwapRoute?: NormalizedSwapRoute | null;
  swapRouteInfo?: SwapRouteInfo;
}

export interface SwapFormState extends Partial<Omit<SwapQuoteFigures, 'inputValues'>> {
  /** Lower case. Null for what the address names and nobody can swap. */
  sourceCoin: string | null;
  destinationCoin: string | null;
  orderType: SwapOrderType;
  tabStatus: SwapTabStatus;
  backPage?: string;
  inputValues: SwapInputValues;
  /** Whoever touched a field keeps what they typed there. */
  inputTouched: Partial<Record<SwapInputName, boolean>>;
  lastAmountInputName: SwapAmountName;
  inputErrors: SwapInputErrors;
  loaded: boolean;
  country: string | null;
  /** In per cent. */
  slippageTolerance: number;
  showChart: boolean;
  /** The pair as its price is named: so many counter coins for one base coin. */
  baseCoin?: string;
  counterCoin?: string;
  coinPricePrecision: number;
  mirvaloOptions: MirvaloOption[];
}

/** A coin of the sister savings product. */
export interface MirvaloOption {
  currency: string;
  name?: string;
  isMirvalo: true;
}
