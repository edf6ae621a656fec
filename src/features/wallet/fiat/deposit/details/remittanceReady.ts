/*
 * Holds back the payment details until the user has confirmed, and keeps that confirmation on the
 * device under the deposit's ref. The first value comes from the user's setting; once the deposit
 * is ready, a stored value replaces it, and without one it stays.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { reportError, sendEventLog } from '@/core/analytics';
import { selectUserRemittanceReadinessConfirmationEnabled } from '@/core/session';
import { appAsyncStorage } from '@/platform/storage';
import type { FiatDeposit } from '../records';

const keyOf = ({ ref }: FiatDeposit) => `remittanceReadyTrade${ref}`;

/** Whether the user may see where to pay: some have to confirm the amount and the message first, once on each device. */
export function useRemittanceReady(fiatDeposit: FiatDeposit) {
  const mustConfirm = useSelector(selectUserRemittanceReadinessConfirmationEnabled);
  const [remittanceReady, setReady] = useState(!mustConfirm);
  const { ref, from_bank_name: bank_name, currency } = fiatDeposit;
  const isToBePaid = fiatDeposit.status === 'ready';

  useEffect(() => {
    if (!isToBePaid) return;
    let isShown = true;
    const getLocalStorageData = async () => {
      // A failed read counts as nothing stored.
      const stored = await appAsyncStorage.getItem(keyOf(fiatDeposit)).catch(() => null);
      // The page may be gone, or show another deposit, by the time the read ends.
      if (!isShown) return;
      if (stored !== null) setReady(stored === 'true');
      sendEventLog(stored === null ? 'fiat_deposit_view_transfer_info' : 'fiat_deposit_view_memo_confirm', {
        source: 'wallet',
        bank_name,
        currency,
      });
    };
    void getLocalStorageData();
    return () => {
      isShown = false;
    };
  }, [ref, isToBePaid]);

  const handleRemittanceReadinessConfirm = () => {
    // Shows the details without waiting for storage; if saving fails, only the next visit asks
    // again.
    setReady(true);
    void appAsyncStorage.setItem(keyOf(fiatDeposit), 'true').catch(reportError);
  };
  return { remittanceReady, handleRemittanceReadinessConfirm };
}
