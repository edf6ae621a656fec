import { translate } from '@/i18n';
import type { LozengeVariant } from '@/ui/base/props';
import type { LendingTransaction } from '../records';

const variants: Record<string, LozengeVariant | undefined> = {
  processed: 'success-light',
  cancelled: 'cancel-light',
  processing: 'primary-light',
  pending: 'warning-light',
};

/** How a request's status looks. */
export const statusMapping = (status: string) => variants[status];

/** What a kind of request is called without the words that all of them share: "LendingSupplyRequest" is "Supply". */
export const getNameFromType = (type: string) =>
  type &&
  (['Lending', 'Request', 'Update'].reduce((name, word) => name.replace(new RegExp(word, 'gi'), ''), type) || type);

const kinds = ['supply', 'borrow', 'withdraw', 'repay', 'liquidation'] as const;

/**
 * The same in the reader's language, for every kind that we have words for: "Withdrawn" once it is done, and "Withdraw" as
 * long as it is only wanted.
 */
export function kindText({ request_type, status }: Pick<LendingTransaction, 'request_type' | 'status'>) {
  const name = getNameFromType(request_type);
  const kind = kinds.find(one => one === name.toLowerCase());
  if (!kind) return name;
  return translate(status === 'processed' || kind === 'liquidation' ? `lending_type_${kind}` : kind);
}

/** The amount that stands beside `kindText`. Of a sale that is what was sold, and not the loan that it repaid. */
export function movedBy({
  request_type,
  status,
  currency,
  amount,
  processed_amount,
  liquidation_info,
}: LendingTransaction) {
  if (request_type === 'LendingLiquidationRequest' && liquidation_info)
    return { coin: liquidation_info.collateral_currency, moved: liquidation_info.collateral_amount };
  return { coin: currency, moved: status === 'processed' ? processed_amount : amount };
}
