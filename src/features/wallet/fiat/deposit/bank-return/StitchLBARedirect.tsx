/*
 * Reads what the device remembered before the user left for the bank, compares it with the answer
 * in the address, and leads on to one of three pages. With both code and state, the linking goes
 * on; without them, the user returns to the deposit with its amount and the activation is
 * cancelled. With no remembered currency or amount, the wallets are the only way on.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useStateGo } from '@/core/location';
import { getAsyncStorageItem } from '@/core/storage';
import { noticeError, noticeWarning } from '@/core/toast';
import { translate } from '@/i18n';
import { useLocationQuery } from '@/navigation';
import { Loading } from '@/ui/classic/Loading';
import { cancelActivationStitchBankAccount } from '../../deposit-method/stitch/actions';

/** Where a bank sends the website's reader back whom it asked about one of their accounts. */
export function StitchLBARedirect() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { code, state } = useLocationQuery() as { code?: string; state?: string };
  useEffect(() => {
    async function leadOn() {
      const currency = await getAsyncStorageItem<string>('link_stitch_account_temp_currency');
      const amount = await getAsyncStorageItem<number | string>('link_stitch_account_temp_amount');
      // `redirect` is spread last, so a payload cannot override it.
      const goTo = (type: string, payload = {}) => stateGo({ type, payload: { ...payload, redirect: true } });
      const hasAgreed = code && state;
      if (!hasAgreed) noticeWarning(translate('link_account_declined'));
      // Another browser began this, and knows for which deposit.
      if (!currency || !amount) {
        if (hasAgreed) noticeError(translate('link_account_unsuccessfully'));
        return goTo('root.dashboard.wallets');
      }
      if (hasAgreed) return goTo('root.fiatDepositCreationLinkStitchRedirect', { currency, amount, code, state });
      goTo('root.fiatDepositCreationWithAmount', { currency, amount });
      dispatch(cancelActivationStitchBankAccount({ state }));
    }
    // Runs once, with the query of the first render: the address has to be known before this page
    // is mounted.
    void leadOn();
  }, []);
  return <Loading />;
}
