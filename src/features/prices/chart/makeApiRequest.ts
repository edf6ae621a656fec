import { get } from '@/core/http';
import type { PriceBar } from './records';

/** Asks the exchange for what a price did. */
export const makeApiRequest = (query: string) => get<{ bars: PriceBar[] }>(`/api/v1/tickers/trading_view?${query}`);
