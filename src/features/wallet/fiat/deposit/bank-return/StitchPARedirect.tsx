import { useEffect } from 'react';
import { useStateGo } from '@/core/location';
import { getAsyncStorageItem, removeAsyncStorageItem } from '@/core/storage';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { useLocationQuery } from '@/navigation';
import { Loading } from '@/ui/classic/Loading';

/** Whoever leaves for their bank is awaited, once. */
const DEPOSIT = 'stitch_fiat_deposit_details_id';

/**
 * Where a bank sends the website's reader back whom it asked to approve a payment. Anybody can make up such an address:
 * only who left for their bank from here is told that it went well, and how the deposit stands its own page says.
 */
export function StitchPARedirect() {
  const stateGo = useStateGo();
  const { status } = useLocationQuery();
  useEffect(() => {
    async function leadOn() {
      const id = await getAsyncStorageItem<number>(DEPOSIT);
      await removeAsyncStorageItem(DEPOSIT);
      if (!id) return stateGo({ type: 'root.dashboard.wallets', payload: { redirect: true } });
      if (status === 'complete') noticeSuccess(translate('payment_authorization_has_been_successful'));
      else noticeError(translate('payment_authorization_has_failed'));
      stateGo({ type: 'root.fiatDepositDetailsStitchPARedirect', payload: { id, redirect: true } });
    }
    void leadOn();
  }, []);
  return <Loading />;
}
