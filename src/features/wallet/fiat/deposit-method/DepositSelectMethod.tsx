/*
 * Asks for the deposit methods for an amount and a country and shows what comes back. The outer
 * component reads the slice, settles the currency and hands withLoading the callback that starts
 * the load; Methods draws the answer. Without options it gives advice, and while a deposit is
 * being generated or the only option has been taken it shows a spinner. Otherwise it lists the
 * methods, for some users next to the withdrawals of others. A choice leaves through
 * handleMethodSelected.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { countryCodeToCurrency } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import type { Amount } from '@/core/market/records';
import { selectTestingFeatures } from '@/core/session';
import { translate } from '@/i18n';
import { type LoadedList, useLocationStateParams, withLoading } from '@/navigation';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Hr } from '@/ui/classic/Hr';
import { Icon } from '@/ui/classic/Icon';
import { Loading } from '@/ui/classic/Loading';
import { selectIsGeneratingFiatDeposit } from '../deposit';
import { fetchAvailableMethods } from './actions';
import { useDrawing } from './drawing';
import { NoAvailableDepositMethods } from './NoAvailableDepositMethods';
import type { AvailableMethods, DepositOption, DepositSource } from './records';
import { SelectDepositMethods } from './SelectDepositMethods';
import { SelectFiatWithdrawalStep } from './SelectFiatWithdrawalStep';
import { fiatDepositSelectMethodSlice } from './slice';
import { useOnlyOption } from './useOnlyOption';

export interface DepositSelectMethodProps {
  fiatAmount: Amount;
  countryCode: string;
  /** Given the way that the user chose; the only one there is, without being asked. */
  handleMethodSelected(method: DepositOption): void;
  fromSource: DepositSource;
  /** The money; that which the page's address names when absent. */
  currency?: string;
}

/** How to put an amount into the wallet. */
export const DepositSelectMethod = withComponentMemo((props: DepositSelectMethodProps) => {
  const { fiatAmount, countryCode, handleMethodSelected, fromSource } = props;
  const dispatch = useDispatch();
  const { loading, loaded, error, availableMethods } = useSelector(fiatDepositSelectMethodSlice.select);
  const ofPage = useLocationStateParams() as { currency?: string };
  // Each step is passed over only on null or undefined. With no currency prop, 'VND' in the page's
  // address and a country that uses another currency, the result is 'VND'.
  const currency = props.currency ?? ofPage.currency ?? countryCodeToCurrency(countryCode) ?? '';
  // What is there before the first question is about an earlier amount.
  const [isAsked, setAsked] = useState(false);
  // Only the amount and the country are sent, the same two values as in filters. The currency is
  // for the parts below.
  const onLoad = () => {
    setAsked(true);
    dispatch(fetchAvailableMethods({ amount: fiatAmount, countryCode }));
  };
  return (
    <View style={styles.place}>
      <Methods
        filters={{ fiatAmount, countryCode }}
        loading={loading}
        error={error ? translate('fetching_data_error') : null}
        onLoad={onLoad}
        loaded={isAsked && loaded}
        {...{ availableMethods, handleMethodSelected, fromSource, fiatAmount, currency }}
      />
    </View>
  );
}, 'DepositSelectMethod');

interface MethodsProps extends LoadedList, Pick<DepositSelectMethodProps, 'handleMethodSelected' | 'fromSource'> {
  loaded: boolean;
  availableMethods: AvailableMethods;
  fiatAmount: Amount;
  currency: string;
}

const Methods = withLoading()((props: MethodsProps) => {
  const { loaded, availableMethods, handleMethodSelected, fromSource, fiatAmount, currency } = props;
  const { Panel, Words } = useDrawing();
  const generating = useSelector(selectIsGeneratingFiatDeposit);
  // The hook stands on the left so that it runs on every render. Behind the check of fromSource it
  // would be skipped for other sources, and the order of hooks would change.
  const mayPickWithdrawal = useMayPickWithdrawal() && fromSource === 'Wallet';
  const { depositOptions } = availableMethods;
  // The only option is not taken before the answer is there, nor where a withdrawal may be picked:
  // even with a single method that user still has two ways to choose from. This hook must stay
  // above the early returns.
  const isTaken = useOnlyOption(depositOptions, loaded && !mayPickWithdrawal, handleMethodSelected);
  const deposit = { fiatAmount, currency };

  // Has to come before the check for zero options, or a question without an answer yet would look
  // like a country without methods.
  if (!loaded) return null;
  if (depositOptions.length === 0)
    return <NoAvailableDepositMethods shouldShowPickingFiatWithdrawal={mayPickWithdrawal} {...deposit} />;
  if (generating || isTaken) return <Loading />;
  const methods = (
    <SelectDepositMethods availableMethods={availableMethods} onSelect={handleMethodSelected} {...deposit} />
  );
  // Without the second way the methods stand alone, with no panel around them.
  if (!mayPickWithdrawal) return methods;
  return (
    <View style={styles.ways}>
      <Panel>{methods}</Panel>
      <Panel>
        <View style={styles.title}>
          <Icon icon="gift-alt" size={24} color="primaryA" />
          <View style={styles.words}>
            <Words bold>{translate('or_pick_awaiting_fiat_withdrawal_to_get_bonus')}</Words>
          </View>
        </View>
        <Hr size="sm" />
        <SelectFiatWithdrawalStep {...deposit} />
      </Panel>
    </View>
  );
});

/** Whether this user may pay out the withdrawal of somebody else in place of a deposit. */
function useMayPickWithdrawal() {
  const here = useServerEnv('current_country', '');
  const countries = useServerEnv('p2p_fiat_allow_user_pick_fiat_withdrawal_enabled_countries');
  const features = useSelector(selectTestingFeatures);
  // Either is enough: the country is switched on in the server's settings, or the user has the
  // testing feature. With { VN: true } and 'VN' as the current country, no feature is needed.
  // Settings that are absent count as no.
  return !!(countries?.[here] || features?.p2p_fiat_allow_user_pick_fiat_withdrawal_enabled);
}

const styles = StyleSheet.create({
  // Nothing jumps when the ways arrive.
  place: { minHeight: 120 },
  ways: { gap: 12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
});
