/*
 * Turns the account's fields into rows, sorted by key so that their order does not depend on the
 * server's. A null account gives no rows.
 */
import { fieldLabel, getBankInfoByCurrencyAndName } from '@/core/payment-accounts';
import type { DetailsRow } from '../payment/detailsRow';
import type { VirtualAccount } from './records';

/** What a banking app asks for, each to be copied alone. */
export const accountRows = (account: VirtualAccount | null, currency: string): DetailsRow[] =>
  Object.entries(account ?? {})
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([name, value]) => {
      // A bank may be shown under its custom name, while the copy options keep the raw value.
      const isBank = name === 'bank_name';
      return {
        title: fieldLabel(name),
        data: (isBank && getBankInfoByCurrencyAndName(currency, value)?.custom_name) || value,
        dataCustomProps: { testID: `fiat-deposit-field ${name}` },
        copiable: true,
        copyOptions: { value, name, disabled: isBank },
      };
    });
