import { toLowerCase } from '@/core/amounts';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import type { RouteMatch } from '@/core/location/records';
import { DEFAULT_DESTINATION_COIN, regenerateDestinationCoinIfConflict } from '../../swapLinks';
import type { SwapOrderType, SwapPageState } from './records';

type Route = Partial<Pick<RouteMatch, 'params'>> | null;

const canBeSwapped = (code: string) =>
  [
    COIN_CURRENCY_CONFIG.altcoin_currencies,
    SERVER_ENV.fiat_wallet_currencies,
    SERVER_ENV.depositable_and_withdrawable_coins,
  ].some(codes => codes?.includes(code));

/** What an address says about the form. A coin that nobody can swap at the market's price is null. */
export function calculateSwapStatusFromParams(route?: Route) {
  const { currency, destinationCurrency, backPage, ...params } = route?.params ?? {};
  const orderType: SwapOrderType = params.orderType === 'limit' ? 'limit' : 'market';
  const coin = (code: string) => (orderType === 'limit' || canBeSwapped(code) ? code : null);
  const sourceCoin = coin(toLowerCase(currency || 'btc'));
  const destinationCoin = coin(toLowerCase(destinationCurrency || DEFAULT_DESTINATION_COIN));
  return {
    sourceCoin,
    destinationCoin:
      sourceCoin && destinationCoin
        ? regenerateDestinationCoinIfConflict(sourceCoin, destinationCoin)
        : destinationCoin,
    orderType,
    backPage,
  } satisfies SwapPageState;
}

/** A link to the usual pair says nothing but where it comes from: `backPage` alone means that pair. */
const SAYS_SOMETHING = ['currency', 'destinationCurrency', 'orderType', 'sourceAmount', 'limitPrice', 'backPage'];

/** Whether an address leaves it to the form what it begins with. */
export const isSwapUrlParamsEmpty = (route?: Route) => !SAYS_SOMETHING.some(name => route?.params?.[name]);
