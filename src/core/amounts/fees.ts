import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '../env/globals';
import { type Amount, add } from './decimals';
import { invalidAmount, parseFloatAmount } from './typedAmounts';

type Amounts = Record<string, Amount>;

/** What a deposit of the coin costs, by its usual network when none is named. */
export function getDepositFee(coin: string, layer?: string) {
  const usual = SERVER_ENV.default_layers as Record<string, string> | undefined;
  const network = layer ?? usual?.[coin];
  const fee = (SERVER_ENV.deposit_fees as Amounts | undefined)?.[network ? `${coin}_${network}` : coin];
  return parseFloatAmount(fee) || 0;
}

/** From each amount on, up to and with the other, a deposit costs so much. */
export interface DepositFeeTier {
  from: Amount;
  /** Open to the top when absent. */
  to?: Amount | null;
  fee: Amount;
}

/** What has to be deposited so that `fiatAmount` arrives: the country's deposit fee comes on top, where one is taken. */
export function applyDepositFee(
  fiatAmount: Amount,
  countryCode: string,
  user?: { testing_features?: Record<string, boolean | string> },
) {
  const amount = parseFloatAmount(fiatAmount);
  const country = countryCode.toLowerCase();
  const feesApply = SERVER_ENV.apply_fiat_deposit_fee || user?.testing_features?.apply_deposit_fee;
  const countries = (SERVER_ENV.show_deposit_fee_countries as string[] | undefined) ?? [];
  if (!feesApply || !countries.includes(country)) return amount;

  const tiers = (SERVER_ENV.deposit_fee_by_country as Record<string, DepositFeeTier[]> | undefined)?.[country] ?? [];
  const tier = tiers.find(
    ({ from, to }) => amount >= parseFloatAmount(from) && (invalidAmount(to) || amount <= parseFloatAmount(to)),
  );
  return add(amount, tier?.fee ?? 0);
}

/** By coin, or by coin and network: "btc", "usdt_tron". */
export const getMinDeposits = (): Amounts => COIN_CURRENCY_CONFIG.min_deposits ?? {};
export const getMinWithdrawals = (): Amounts => COIN_CURRENCY_CONFIG.min_withdrawals ?? {};

/** Whether the current country's money can lie in a wallet here. */
export const isFiatWalletTechnicallyPossible = () => {
  const currencies = (SERVER_ENV.fiat_wallet_currencies as string[] | undefined) ?? [];
  return currencies.includes((SERVER_ENV.current_currency ?? '').toLowerCase());
};
