import { translate } from '@/i18n';
import type { LozengeVariant } from '@/ui/base/props';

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

/** The same in the reader's language, for every kind that we have words for. */
export function kindText(type: string) {
  const name = getNameFromType(type);
  const kind = kinds.find(one => one === name.toLowerCase());
  return kind ? translate(`lending_type_${kind}`) : name;
}
