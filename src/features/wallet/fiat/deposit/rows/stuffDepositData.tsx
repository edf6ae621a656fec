/*
 * Builds the rows that tell somebody how to pay a deposit. A choice of methods comes first, then
 * what the payment mode calls for: account rows for a local bank, or a partner's own view for the
 * collection mode. With any other mode only the choice can be left, or an empty list.
 */
import { translate } from '@/i18n';
import { InlineSelect } from '@/ui/kit/InlineSelect';
import type { DetailsRow } from '../payment/detailsRow';
import type { FiatDeposit } from '../records';
import { accountRow } from './accountRow';
import { namesOfRows } from './namesOfRows';
import { PartnerPayment } from './PartnerPayment';

/** Where money can be sent in more than one way. */
export interface DepositMethodSwitcher {
  depositMethod: string;
  setDepositMethod(method: string): void;
  depositMethods: string[];
}

interface DepositToPay {
  deposit: FiatDeposit;
  depositMethodSwitcher?: DepositMethodSwitcher;
  /** For the newer view. */
  isP2pV2Published: boolean;
}

/** All that somebody needs in order to pay a deposit, line by line. */
export function stuffDepositData({ deposit, depositMethodSwitcher, isP2pV2Published }: DepositToPay) {
  const rows: (DetailsRow | undefined)[] = [];
  // With one method there is nothing to choose, so the switcher needs at least two.
  if (depositMethodSwitcher && depositMethodSwitcher.depositMethods.length > 1)
    rows.push(methodRow(depositMethodSwitcher));
  if (deposit.payment_mode === 'local_bank') {
    const names = namesOfRows(deposit, depositMethodSwitcher?.depositMethod);
    // The chosen method decides which names are listed. Entries may be undefined and are handed on
    // unfiltered, so whoever draws the rows must expect gaps.
    rows.push(...names.map(name => accountRow(name, deposit, isP2pV2Published)));
  }
  if (deposit.payment_mode === 'gtcollection') rows.push({ data: <PartnerPayment deposit={deposit} /> });
  return rows;
}

const methodRow = ({ depositMethod, setDepositMethod, depositMethods }: DepositMethodSwitcher): DetailsRow => ({
  title: translate('offer_payment_method'),
  data: (
    <InlineSelect
      items={depositMethods.map(method => ({ label: translate(method), value: method }))}
      value={depositMethod}
      onChange={setDepositMethod}
    />
  ),
});
