/** On which terms each coin is lent, and what others had in the pool when the sandbox opened. */
export interface Terms {
  loanToValue: string;
  marginCall: string;
  liquidation: string;
  supplyRate: string;
  borrowRate: string;
  /** Not lent out. */
  cash: number;
  lent: number;
  limit: number;
}

const dear = { loanToValue: '0.75', marginCall: '0.8', liquidation: '0.85' };

export const terms: Record<string, Terms> = {
  usdt: {
    ...{ loanToValue: '0.8', marginCall: '0.85', liquidation: '0.9', supplyRate: '0.041', borrowRate: '0.06' },
    ...{ cash: 640_000, lent: 1_380_000, limit: 5_000_000 },
  },
  btc: { ...dear, supplyRate: '0.006', borrowRate: '0.021', cash: 31, lent: 14, limit: 120 },
  // Nearly all of it is lent out.
  eth: { ...dear, supplyRate: '0.019', borrowRate: '0.032', cash: 0.8, lent: 310, limit: 2000 },
  // Nearly full.
  bnb: { ...dear, supplyRate: '0.004', borrowRate: '0.017', cash: 1799.5, lent: 200, limit: 2000 },
};
