/*
 * Fetches the user's account for one currency and shows it as rows to copy. Opening the page or
 * changing the currency dispatches the request; the routine answers into the slice, and the
 * selector brings the result back here. An error takes the place of everything else and offers the
 * same request again, which clears the error and brings the skeleton back.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { EmbeddedView } from '../payment/EmbeddedView';
import { DepositStep } from '../wizard/DepositStep';
import { accountRows } from './accountRows';
import { fetchVirtualDepositAccount } from './actions';
import { selectVirtualAccountFor } from './slice';

/** The user's own account number: whatever arrives there is in the wallet, without an order. */
export function VirtualDepositAccount({ currency }: { currency: string }) {
  const dispatch = useDispatch();
  // Before the effect below has run, the selector already reports loading, so the first render
  // shows the skeleton and not an empty account.
  const { loading, error, account } = useSelector(selectVirtualAccountFor(currency));
  // Returns nothing, because React would take a returned value for the effect's cleanup.
  const load = () => void dispatch(fetchVirtualDepositAccount(currency));
  useEffect(load, [currency]);

  if (error)
    return (
      <DepositStep currency={currency}>
        <LoadFailed message={error} onReload={load} />
      </DepositStep>
    );
  return (
    <DepositStep testID="fiat-deposit-details" currency={currency}>
      {loading ? (
        <Skeleton rows={4} />
      ) : (
        <View testID="virtual-deposit-account" style={{ gap: 16 }}>
          <VText>{translate('fiat_deposit_own_account', { currency: displayCurrency(currency) })}</VText>
          {currency === 'inr' && (
            <AlertSection type="warning" hideCloseBtn content={translate('in_virtual_deposit_warning')} />
          )}
          <EmbeddedView rows={accountRows(account, currency)} />
        </View>
      )}
    </DepositStep>
  );
}
