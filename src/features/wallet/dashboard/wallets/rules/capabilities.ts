import { toLowerCase } from '@/core/amounts';
import { SERVER_ENV } from '@/core/env/globals';
import type { PoolState } from '@/core/market';
import { useLendingAssetListMap } from '@/features/invest/lending';
import { isIos } from '@/platform/target';
import type { CurrencyType } from '../records';

const isListed = (list: string[] | undefined, code: string) => !!list?.includes(toLowerCase(code));

export const isDepositableAndWithdrawableCoin = (code: string) =>
  isListed(SERVER_ENV.depositable_and_withdrawable_coins, code);
/** Money that the exchange has a token for: "vnd" by "vndk". */
export const isDepositableAndWithdrawableFiat = (code: string) => isListed(SERVER_ENV.fiat_tokens, `${code}k`);
export const isDepositableAndWithdrawableCurrency = (code: string) =>
  isDepositableAndWithdrawableCoin(code) || isDepositableAndWithdrawableFiat(code);
export const isAltcoin = (code: string) => isListed(SERVER_ENV.altcoin_currencies, code);

export const checkExchangeAllowed = (code: string, type: CurrencyType) =>
  type === 'fiat' || (code !== 'vndk' && isDepositableAndWithdrawableCoin(code));

/** Some pool trades it. */
export function checkSwapAllowed(code: string, poolStates?: Record<string, Pick<PoolState, 'token0' | 'token1'>>) {
  const coin = toLowerCase(code);
  const pools = Object.values(poolStates ?? {});
  return !coin.startsWith('nft') && pools.some(({ token0, token1 }) => token0 === coin || token1 === coin);
}

/** Reads the store while a component draws: called like a hook, always. */
export const checkSupplyAllowed = (code: string) => Object.keys(useLendingAssetListMap()[code] ?? {}).length > 0;

/** Money can be paid in and out only where its country has banks for it. */
export function checkWalletItemClickEnabled(code: string, type: CurrencyType) {
  if (type !== 'fiat') return true;
  const country = SERVER_ENV.fiat_wallet_required_doc_countries?.[code];
  return !!country && !!SERVER_ENV.country_fiat_deposits?.[country];
}

export const checkKovraMiningEnabled = () => !isIos || !!SERVER_ENV.mining_kovra_on_ios_enabled;
