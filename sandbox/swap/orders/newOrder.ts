/*
 * Turns the coins and the amount of a request into a `NewSwap`, or refuses it. Codes become lower
 * case here, so callers should go on with the returned names and not with those of the request.
 * The coins are checked before the amount, so that a price is asked only for a coin that the
 * market has.
 */
import type Big from 'big.js';
import type { Amount } from '@/core/amounts';
import { refuse } from '../../core/refuse';
import type { Sandbox } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';
import { marketPrices } from '../../market';
import { amountOf, keptAs } from '../coins';

interface SwapRequest {
  source_coin: string;
  destination_coin: string;
  source_amount: Amount;
}

export interface NewSwap {
  source: string;
  destination: string;
  paid: Big;
}

/** What every request to swap is checked for. The balance is looked at when the money is set aside. */
export function swapOf(sandbox: Sandbox, request: SwapRequest): NewSwap {
  // A code left out becomes the text 'undefined', which isn't empty, and so it is left to the
  // market's check below.
  const [source, destination] = [request.source_coin, request.destination_coin].map(code => String(code).toLowerCase());
  const market = marketPrices(sandbox);
  if (!source || !destination || source === destination) return notSupported();
  if (!market.has(source) || !market.has(destination)) return notSupported();
  const paid = amountOf(request.source_amount, source);
  const least = Number(serverSettings(sandbox).of('').swap_min_usdt_value ?? 0);
  // A swap worth exactly the minimum passes. Without the setting the minimum is 0.
  if (paid.times(market.usd(keptAs(source))).lt(least))
    refuse(`Swap at least ${least} USDT worth.`, `Hãy swap ít nhất ${least} USDT.`);
  return { source, destination, paid };
}

export const notSupported = (): never =>
  refuse("These two can't be swapped for each other.", 'Không thể swap cặp này.', 'pair_not_supported');
