/** What the engines' quotes look like, for those who only pass them on. */
export type {
  NormalizedSwapRoute,
  OrderBooks,
  SwapPair,
  SwapRoute,
  SwapRouteInfo,
  TestingFeatures,
} from './engines/records';
