import { displayCurrencyName } from '@/core/amounts/currencies';
import { getStateParams } from '@/core/location';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from './globals';

/**
 * The first word of an address names a coin or an area of the exchange: its mode. Each test takes a mode, or asks about
 * the page that is open.
 */
const currentMode = () => getStateParams().mode as string | undefined;
const isMode =
  (area: string) =>
  (mode = currentMode()) =>
    mode === area;

export const isHomeMode = (mode = currentMode()) => !mode || mode === 'home';
export const isInvestMode = isMode('invest');
export const isLendingMode = isMode('lending');
export const isForumMode = isMode('forum');
export const isNewsMode = isMode('news');
export const isLearnMode = isMode('learn');
export const isLandingMode = isMode('r');
export const isMissionMode = isMode('mission');
export const isSwapMode = isMode('swap');
export const isPoolMode = isMode('pool');
export const isSwapAmmMode = isMode('swap-amm');
export const isMiningKovraMode = isMode('kovra');
export const isEarnMode = isMode('earn');
export const isFiatAgencyMode = isMode('fiat-agency');
export const isNftMode = isMode('nft');

export const isSameCurrentMode = (mode: string) => mode === currentMode();

/** Where else the coin is traded, for prices to compare with. */
export const getExchanges = (coin: string) =>
  (SERVER_ENV.reference_exchanges?.[coin] ?? []).map(([code, name]) => ({ code, name }));

/**
 * Makes the server environment speak of this mode: its coin, its counter coin, its trading fee. What an earlier mode
 * set and this one does not name stays. Whoever calls this puts `updateServerEnvAction` with it afterwards.
 */
export function updateEnvFromMode(mode?: string) {
  if (!mode) return;
  const { invest_counter_coin, fiat_token_pair_enabled, fiat_token_name, original_trading_fee } = SERVER_ENV;

  if (isInvestMode(mode)) {
    Object.assign(SERVER_ENV, {
      mode,
      counter_coin: invest_counter_coin,
      COUNTER_COIN: invest_counter_coin?.toUpperCase(),
    });
  } else if (COIN_CURRENCY_CONFIG.not_coin_modes.includes(mode)) {
    SERVER_ENV.mode = mode;
  } else {
    Object.assign(SERVER_ENV, {
      mode,
      exchanges: getExchanges(mode),
      coin_currency: mode,
      COIN_CURRENCY: mode.toUpperCase(),
      coin_currency_name: displayCurrencyName(mode),
      pair: '',
    });
  }

  if (!fiat_token_pair_enabled) return;
  const isFiatToken = mode === fiat_token_name;
  Object.assign(SERVER_ENV, {
    is_in_fiat_token_mode: isFiatToken,
    trading_fee: isFiatToken ? 0 : original_trading_fee,
  });
}
