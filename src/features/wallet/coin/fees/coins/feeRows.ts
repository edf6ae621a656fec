import type { Amount } from '@/core/amounts';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';

export interface FeeRow {
  /** "btc", "usdt_tron": where the tables of fees and limits have it. */
  coinAndLayer: string;
  coinCurrency: string;
  layer?: string;
}

/** Every way by which coins come and go, as far as the exchange says something about it. */
export const feeRows = (...tables: (Record<string, Amount> | undefined)[]): FeeRow[] =>
  (SERVER_ENV.depositable_and_withdrawable_coins ?? [])
    .flatMap((coinCurrency): FeeRow[] => {
      const layers = COIN_CURRENCY_CONFIG.coin_to_layers?.[coinCurrency];
      if (!layers) return [{ coinAndLayer: coinCurrency, coinCurrency }];
      return layers.map(layer => ({ coinAndLayer: `${coinCurrency}_${layer}`, coinCurrency, layer }));
    })
    .filter(({ coinAndLayer }) => tables.some(table => table && Object.hasOwn(table, coinAndLayer)));
