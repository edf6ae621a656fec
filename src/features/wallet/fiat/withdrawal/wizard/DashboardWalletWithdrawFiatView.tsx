/*
 * Lays out the withdrawal form and, once there is something to check, the confirmation with it.
 * `useWithdrawalForm` owns the form, the chosen account and `prepared`; this view hands them to
 * its parts and sends their presses back. The button submits the form, a set `prepared` brings up
 * the confirmation, and `closeCheck` is called when that closes. The estimated durations come from
 * the wizard's slice and go to both the accounts and the confirmation.
 */
import { FormikProvider } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { displayCurrency, formatFiatAmount, withdrawalTerms } from '@/core/amounts';
import { translate } from '@/i18n';
import { NoticeMessages } from '@/navigation/notices';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Loading } from '@/ui/classic/Loading';
import { VText } from '@/ui/kit/VText';
import { FormFields } from '@/ui/shared/fields/FormFields';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { UnlessMoneyStopped } from '../../../money-stopped';
import { FiatWithdrawalConfirm } from '../confirm/FiatWithdrawalConfirm';
import { AccountsSelection } from './AccountsSelection';
import { AmountToWithdraw } from './AmountToWithdraw';
import { ContinueButton } from './ContinueButton';
import { PageTitle } from './PageTitle';
import { fiatWithdrawalWizard } from './slice';
import { useWithdrawalForm } from './useWithdrawalForm';

/** Takes a country's money out of the wallet: how much, to which account, and a last look before it leaves. */
export function DashboardWalletWithdrawFiatView({ currency }: { currency: string }) {
  const { estimatedFiatWithdrawalDurations } = useSelector(fiatWithdrawalWizard.select);
  const { form, available, account, prepared, isUnderWay, ...wizard } = useWithdrawalForm(currency);
  // Where a currency has no terms, no fee can be named and a general notice takes its place.
  const terms = withdrawalTerms(currency);
  const hasBar = useHasNextStepBar();
  // Made once for two possible places: the bar if there is one, otherwise the end of the page. The
  // two conditions exclude each other, so the button is never drawn twice.
  const nextStep = (
    <UnlessMoneyStopped>
      <ContinueButton onPress={() => void form.submitForm()} />
    </UnlessMoneyStopped>
  );
  // This has to stay below the hooks, which React needs to run in the same order on each render.
  if (isUnderWay) return <Loading />;
  // The account's problem shows after a first submit without an account. It goes as soon as one is
  // chosen, although `submitCount` stays above 0.
  return (
    <FormikProvider value={form}>
      <FormFields>
        <PageWithNextStep nextStep={hasBar && nextStep}>
          <ContainerCompact testID="fiat-withdrawal-wizard">
            <View style={styles.page}>
              <PageTitle currency={currency} />
              <NoticeMessages places={['wallet_coin_withdrawal']} coinCurrency={currency} />
              <AmountToWithdraw currency={currency} available={available} />
              <AccountsSelection
                {...{ currency, estimatedFiatWithdrawalDurations }}
                withdrawalType={wizard.withdrawalType}
                switchWithdrawalType={wizard.switchWithdrawalType}
                fiatAmount={form.values.fiat_amount}
                selectedAccount={account}
                selectAccount={wizard.chooseAccount}
                problem={form.submitCount > 0 && !account ? translate('fiat_withdrawal_choose_account') : undefined}
              />
              <VText type="l4" color="text500" style={styles.fee}>
                {terms
                  ? translate('fiat_withdrawal_costs', {
                      fee: formatFiatAmount(terms.fee, currency, { unitFormat: 'unit' }),
                    })
                  : translate('fiat_withdrawal_fee_notice', { currency: displayCurrency(currency) })}
              </VText>
              {!hasBar && nextStep}
            </View>
          </ContainerCompact>
        </PageWithNextStep>
        {prepared && (
          <FiatWithdrawalConfirm
            currency={currency}
            withdrawalType={wizard.withdrawalType}
            fiatWithdrawal={prepared}
            withdrawalDurations={estimatedFiatWithdrawalDurations}
            onClose={wizard.closeCheck}
          />
        )}
      </FormFields>
    </FormikProvider>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 16 },
  fee: { marginBottom: 16 },
});
