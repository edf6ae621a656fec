/*
 * Shows the form for a new loan together with its costs and risk. useBorrowForm supplies the form,
 * the plan and the change handlers; the borrow field shows the form's own value, while the
 * collateral field shows the plan's figure. The term is chosen in its own container and lives in
 * the store. One button serves both kinds of visitor: it submits the form for a logged-in user and
 * leads a stranger to the login with the typed amount.
 */
import { FormikProvider } from 'formik';
import { View } from 'react-native';
import { useIsLoggedIn } from '@/core/session';
import { beforeValue, translate } from '@/i18n';
import { useLoginWithAmount } from '@/navigation/location/useAmountBeforeLogin';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { FormFields } from '@/ui/shared/fields/FormFields';
import { CoinInputContainer, inCoin } from '../../coin-input';
import { useFixedLending } from '../hooks';
import type { FixedLendingReserve } from '../records';
import type { BorrowFormContainerProps } from './BorrowFormContainer';
import { LendingInfoCard } from './LendingInfoCard';
import { RiskManagementCard } from './RiskManagementCard';
import { TermsSelectionContainer } from './TermsSelectionContainer';
import { useBorrowForm } from './useBorrowForm';

interface Props extends BorrowFormContainerProps {
  /**
   * The reserve that is lent. It also gives the least and the most that the hint under the amount
   * names.
   */
  borrowed: FixedLendingReserve;
  /**
   * The reserve that serves as collateral, in whose currency the available balance is shown.
   */
  standsOn: FixedLendingReserve;
}

/** Everything that a loan costs, and can cost, stands above the button that takes it. */
export function BorrowForm({ borrowed, standsOn, onToggleAssetDialog, onDone }: Props) {
  // Both come from the store and not from Formik, so the button's loading state does not depend on
  // Formik's own isSubmitting.
  const { isSubmitted, error } = useFixedLending();
  const isLoggedIn = useIsLoggedIn();
  // The fields call type and secure only if the text differs from what they show. Without that
  // check, a collateral of 0.5 that the plan filled in and the field reported back would count as
  // typed by the user.
  const { form, plan, balance, type, secure, isComplete } = useBorrowForm({ borrowed, standsOn, onDone });
  // Being a hook, it has to run on each render, even though the button uses it just for strangers.
  const logIn = useLoginWithAmount(form.values.borrowAmount);
  const { currency } = borrowed;
  // Built from the reserves in use and not from the pair in the store or address, which may name a
  // currency that is not offered and was replaced by the first one.
  const pair = { borrowCurrency: currency, collateralCurrency: standsOn.currency };
  // While the plan has no amount, the button carries the plain word without a figure.
  const borrowing = plan.amount
    ? translate('fixed_lending_borrow', { amount: inCoin(plan.amount, currency) })
    : translate('borrow');
  return (
    <FormikProvider value={form}>
      <FormFields>
        <View style={{ gap: 20 }}>
          <CoinInputContainer
            name="borrowAmount"
            label={translate('fixed_lending_borrow_amount')}
            amount={form.values.borrowAmount}
            currency={currency}
            helperText={translate('fixed_lending_range', {
              least: inCoin(borrowed.min_amount, currency),
              most: inCoin(borrowed.max_amount, currency),
            })}
            onChange={text => text !== form.values.borrowAmount && type(text)}
            onToggleAssetDialog={() => onToggleAssetDialog('borrowAmount')}
          />
          <CoinInputContainer
            name="collateralAmount"
            label={translate('fixed_lending_collateral_amount')}
            amount={plan.collateral}
            currency={standsOn.currency}
            helperText={
              balance === undefined
                ? undefined
                : `${beforeValue(translate('available'))}${inCoin(balance, standsOn.currency)}`
            }
            onChange={text => text !== plan.collateral && secure(text)}
            onToggleAssetDialog={() => onToggleAssetDialog('collateralAmount')}
          />
          <TermsSelectionContainer />
          <LendingInfoCard reserve={borrowed} plan={plan} />
          {error && (
            <Alert variant="danger">
              <View role="alert">
                <VText>{error}</VText>
              </View>
            </Alert>
          )}
          <Button
            testID="submit-fixed-loan"
            takesEnter
            fullWidth
            title={isLoggedIn ? borrowing : translate('lending_login_to_continue')}
            disabled={isLoggedIn && !isComplete}
            loading={isSubmitted}
            onPress={isLoggedIn ? () => void form.submitForm() : logIn}
          />
          {plan.liquidationPrice && <RiskManagementCard {...pair} liquidationPrice={plan.liquidationPrice} />}
        </View>
      </FormFields>
    </FormikProvider>
  );
}
