import type { Amount } from '@/core/amounts';
import type { OrderBookPriceLevels, PoolState } from '@/core/market/records';

/** Two currencies in lower case: what is paid and what comes for it. */
export interface SwapPair {
  sourceCoin: string;
  destinationCoin: string;
}

/** By what is got and what is paid: "btc_usdt" turns usdt into btc. */
export type OrderBooks = Record<string, OrderBookPriceLevels>;

/** Switches of a single user, who may try another engine than everybody else. */
export type TestingFeatures = Record<string, boolean | string>;

/** What every quote through the pools needs to know. The pools themselves are read from the live market. */
export interface PoolQuoteParams extends SwapPair {
  orderBooksMap?: OrderBooks;
  /** Whether the rate is the one after fees. */
  feeIncluded?: boolean;
}

/** What a pool or an order book takes for its part of a hop. */
export interface SwapFee {
  /** Decimal text, in the coin that is paid there. */
  feeAmount: string;
  sourceCoin: string;
  destinationCoin?: string;
  /** Absent for an order book. */
  pool_id?: PoolState['id'];
  zero_for_one?: boolean;
}

/** The fees of a quote, hop by hop. An order takes it along as its estimated route. */
export type NormalizedSwapRoute = SwapFee[];

/** Decimal text; the fee is in what is paid. */
interface PlannedPart {
  source_amount: string;
  destination_amount: string;
}

/** Which part of an amount goes through the pool of two coins, and which through their order book. */
export interface PlannedHop {
  source_coin: string;
  destination_coin: string;
  pool?: PlannedPart & { pool_id: PoolState['id']; zero_for_one: boolean };
  order_book?: PlannedPart;
}

/**
 * How a quote was worked out, for the server: an order that is filled like this brings exactly what was promised while
 * the market stands still. Routes stand side by side; in a route, what one hop brings is what the next one takes.
 */
export interface SwapRouteInfo {
  routes?: (PlannedPart & { hops: PlannedHop[] })[];
}

interface Quote {
  /** Nothing where only a rate was asked for, or where there is no quote. */
  swapRoute: NormalizedSwapRoute | null;
  /** How much of the destination one of the source brings; 0 when nobody trades the pair. */
  swapRate: number;
  swapRouteInfo?: SwapRouteInfo;
}

/** What an amount brings. The amounts are null or 0 when there is no quote. */
export interface DestinationData extends Quote {
  /** Not rounded. */
  rawDestinationAmountAmm?: Amount | null;
  /** Rounded down to the pair's decimals, and written with all of them. */
  destinationAmountAmm: Amount | null;
}

/** What an amount costs. The amounts are null or 0 when there is no quote. */
export interface SourceData extends Quote {
  /** Not rounded. */
  rawSourceAmountAmm?: Amount | null;
  /** Rounded up to the pair's decimals, and written with all of them. */
  sourceAmountAmm: Amount | null;
}

/** One hop, divided between the pool and the order book of its pair. All amounts and prices are multiplied by 10^18. */
export interface SwapStep {
  SourceAmount: bigint;
  DestinationAmount: bigint;
  PoolSourceAmount: bigint;
  PoolDestinationAmount: bigint;
  OrderBookSourceAmount: bigint;
  OrderBookDestinationAmount: bigint;
  /** What one brings at first, after the fee: on each side, null for one that is not there, and on the better one. */
  PoolBestSwapPrice: bigint | null;
  OrderBookBestSwapPrice: bigint | null;
  BestSwapPrice: bigint;
  Fees: SwapFeeRecord[];
}

/** One way from a coin to another: direct, or through one bridge coin. Amounts and prices as in its steps. */
export interface SwapRoute {
  SourceCoin: string;
  DestinationCoin: string;
  SourceAmount: bigint;
  DestinationAmount: bigint;
  /** How much of the destination one of the source brings: on the whole, and at the beginning. */
  AverageSwapPrice: bigint;
  BestSwapPrice: bigint;
  /** "" for a direct route. */
  BridgeCoin: string;
  IsDirect: boolean;
  DirectSwapStep: SwapStep | null;
  BridgeSwapStep1: SwapStep | null;
  BridgeSwapStep2: SwapStep | null;
}

/** A fee with what it was taken for, as the engines count: amounts are multiplied by 10^18. */
export interface SwapFeeRecord extends Omit<SwapFee, 'feeAmount' | 'destinationCoin'> {
  destinationCoin: string;
  feeAmount: bigint;
  /** The fee included. */
  sourceAmount: bigint;
  destinationAmount: bigint;
}

/** A level of an order book that a quote means to fill. Amounts and prices as above. */
export interface PlannedSwapStep extends SwapPair {
  sourceAmount: bigint;
  destinationAmount: bigint;
  /** "" for a level that leads to the wanted coin directly. */
  bridgeCoin: string;
  /** The key of its book. */
  pair: string;
  price: bigint;
}
