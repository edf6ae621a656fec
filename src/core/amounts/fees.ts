import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '../env/globals';
import { type Amount, add } from './decimals';
import { toLowerCase } from './strings';
import { invalidAmount, parseFloatAmount } from './typedAmounts';

type Amounts = Record<string, Amount>;

/** What a deposit of the coin costs, by its usual network when none is named. */
export function getDepositFee(coin: string, layer?: string) {
  const network = layer ?? SERVER_ENV.default_layers?.[coin];
  const fee = SERVER_ENV.deposit_fees?.[network ? `${coin}_${network}` : coin];
  return parseFloatAmount(fee) || 0;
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
  if (!feesApply || !SERVER_ENV.show_deposit_fee_countries?.includes(country)) return amount;

  const tier = SERVER_ENV.deposit_fee_by_country?.[country]?.find(
    ({ from, to }) => amount >= parseFloatAmount(from) && (invalidAmount(to) || amount <= parseFloatAmount(to)),
  );
  return add(amount, tier?.fee ?? 0);
}

/** What it costs to pay money out, and the least of one withdrawal; nothing where it is free. */
export const withdrawalTerms = (currency: string) => SERVER_ENV.fiat_withdrawal_terms?.[toLowerCase(currency)];

/** By coin, or by coin and network: "btc", "usdt_tron". */
export const getMinDeposits = (): Amounts => COIN_CURRENCY_CONFIG.min_deposits ?? {};
export const getMinWithdrawals = (): Amounts => COIN_CURRENCY_CONFIG.min_withdrawals ?? {};

/** Whether the current country's money can lie in a wallet here. */
export const isFiatWalletTechnicallyPossible = () =>
  !!SERVER_ENV.fiat_wallet_currencies?.includes(toLowerCase(SERVER_ENV.current_currency));
