import type { ServerEnv } from '@/core/env/records';
import { moneySettings } from '../../environment/money';

/** Money that a recurring buy spends each time: two dollars' worth or more, in a round figure. */
const leastOf = (currency: string) =>
  Number((2 * Number(moneySettings.currency_rates?.[currency] ?? 1)).toPrecision(1));

export const recurringSettings: ServerEnv = {
  recurring_buy_enabled: true,
  recurring_buy_min_amounts: Object.fromEntries(
    Object.keys(moneySettings.currency_to_fiat_token ?? {}).map(code => [code.toLowerCase(), leastOf(code)]),
  ),
};
