import type { Amount } from '@/core/amounts';
import { TRANSLATIONS, translate } from '@/i18n';

/** Their names say that money went there: of what comes back, because it wasn't needed or wasn't taken, that is untrue. */
const WAYS_OUT = [
  ...['add_liquidity', 'open_investment', 'earn_deposit', 'lending_supply', 'lending_repay'],
  ...['fixed_loan_collateral', 'coin_withdrawal', 'fiat_withdrawal'],
].map(kind => `transaction_${kind}_operation`);

/** What a change of a balance came from. The exchange may do more than this version of the app knows. */
export function operationName(details_key: string, amount: Amount) {
  if (Number(amount) > 0 && WAYS_OUT.includes(details_key)) return translate('transaction_came_back');
  return Object.hasOwn(TRANSLATIONS, details_key)
    ? translate(details_key)
    : translate(details_key.replace(/^transaction_|_operation$/g, ''), {}, TRANSLATIONS, true);
}
