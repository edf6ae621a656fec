/*
 * Asks for a last confirmation of a card purchase. The amounts and currencies come from the
 * parent, while the quote's id, the error and the progress come from the simplexCreate slice.
 * Confirming dispatches validatePayment and does not close the dialog: the parent swaps it for the
 * partner's page once a payment_id is in the store, and after a refusal it stays open with the
 * reason.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { formatCoinAmount, formatFiatAmount } from '@/core/amounts';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Fact, Facts } from '@/ui/shared/Facts';
import { validatePayment } from './actions';
import type { SimplexValues } from './limits';
import { simplexCreate } from './slice';

interface Props extends SimplexValues {
  coinCurrency: string;
  fiatCurrency: string;
  showModal: boolean;
  closeModal(): void;
}

const full = { unitFormat: 'unit' } as const;

/** Shows what will be paid before the partner takes over. */
export function PaymentConfirmPopup({
  coinAmount,
  fiatAmount,
  coinCurrency,
  fiatCurrency,
  showModal,
  closeModal,
}: Props) {
  const dispatch = useDispatch();
  // Undefined without a user or a mail address; the row for it is then left out.
  const email = useCurrentUser()?.email;
  // The dialog counts as busy during a quote as well as during the sending of a payment, and
  // isPriceOver blocks the confirm button.
  const { loading, isSubmitingToSimplex, error, isPriceOver, paymentData } = useSelector(simplexCreate.select);
  // The amounts are the form's own values, so they have to belong to the quote whose id is read
  // from the store here.
  const pay = () =>
    void dispatch(
      validatePayment({
        quote_id: paymentData.quote_id ?? '',
        coin_currency: coinCurrency,
        fiat_currency: fiatCurrency,
        coin_amount: coinAmount,
        fiat_amount: fiatAmount,
      }),
    );
  return (
    <ConfirmDialog
      testID="simplex-confirm"
      isOpened={showModal}
      title={translate('simplex_confirm_title')}
      confirmText={translate('continue')}
      cancelText={translate('cancel')}
      loading={loading || isSubmitingToSimplex}
      disableConfirmButton={isPriceOver}
      onConfirm={pay}
      onClose={closeModal}
      body={
        <View style={{ gap: 16 }}>
          {error && (
            <View role="alert">
              <AlertSection type="error" hideCloseBtn content={error} />
            </View>
          )}
          <Facts>
            <Fact label={translate('simplex_you_pay')}>{formatFiatAmount(fiatAmount, fiatCurrency, full)}</Fact>
            <Fact label={translate('simplex_you_get')}>{formatCoinAmount(coinAmount, coinCurrency, full)}</Fact>
            {email && <Fact label={translate('simplex_email')}>{email}</Fact>}
          </Facts>
          {translate('simplex_confirm_payment_redirect_simplex_body')}
        </View>
      }
    />
  );
}
