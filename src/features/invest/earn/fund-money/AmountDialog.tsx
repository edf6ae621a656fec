/*
 * A dialog with one amount field, shared by deposits and withdrawals. Formik runs amountFault on
 * the text, and only an amount without a fault reaches onSubmit, in normalized form. The caller
 * sets the title and the maximum, and decides what happens next; nothing is sent from here.
 */
import { Formik } from 'formik';
import { type Amount, normalizeAmountString } from '@/core/amounts';
import { CoinAmount } from '@/features/wallet/dashboard/amount-input';
import { beforeValue, translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VText } from '@/ui/kit/VText';
import { amountFault, digitsOf, inCoin } from '../../coin-input';
import type { FormDialogProps } from './useMoney';

interface Props extends FormDialogProps {
  /**
   * Serves as the heading and also as the text of the confirming button.
   */
  title: string;
  /** Nothing while it is not known. */
  maximum?: Amount;
  /**
   * Stands before the maximum in the help line, which shows "--" while the maximum is unknown.
   */
  maximumLabel: string;
}

/** Asks for an amount of the fund's coin. */
export const AmountDialog = ({ fund, title, maximum, maximumLabel, onSubmit, onClose }: Props) => (
  <Formik
    initialValues={{ coinAmount: '' }}
    validate={({ coinAmount }) => {
      // With a maximum of 5, "7" gives a fault and blocks submitting; an empty object tells Formik
      // that all is well. The message waits until the field is touched, which submitting does too,
      // so an untouched empty field shows no error at first.
      const fault = amountFault(coinAmount, fund.coin_currency, maximum);
      return fault ? { coinAmount: fault } : {};
    }}
    onSubmit={({ coinAmount }) => onSubmit(normalizeAmountString(coinAmount))}
  >
    {({ submitForm, touched, errors }) => (
      <ConfirmDialog
        isOpened
        testID="fund-amount"
        title={title}
        cancelText={translate('button_cancel')}
        confirmText={title}
        onClose={onClose}
        onConfirm={() => void submitForm()}
        body={
          <CoinAmount
            name="coinAmount"
            inputTestID="coinAmount"
            label={translate('amount')}
            autoFocus
            coinCurrency={fund.coin_currency}
            maxPrecisions={digitsOf(fund.coin_currency)}
            maxAmount={maximum}
            showMaxButton={maximum !== undefined}
            hasError={touched.coinAmount && !!errors.coinAmount}
            message={touched.coinAmount && errors.coinAmount}
            showHelpIcon={false}
            help={
              <VText>
                {beforeValue(maximumLabel)}
                <VText bold>{inCoin(maximum, fund.coin_currency)}</VText>
              </VText>
            }
            onSubmitEditing={() => void submitForm()}
          />
        }
      />
    )}
  </Formik>
);
