/*
 * Asks the taker of an offer for the payment details that the trade needs before it can go on. The
 * fields and their first values come from the offer, Formik holds what is typed, and one of two
 * views shows it with a button that submits. A submit that passes validation brings the account
 * number into its plain form, hands the account to useKeepAccount for later sales and then to the
 * caller through onSubmitted.
 */
import { Formik, type FormikErrors } from 'formik';
import { useSelector } from 'react-redux';
import { accountProblems, plainAccountNumber } from '@/core/payment-accounts';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import { Card } from '@/ui/classic/Card';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Button } from '@/ui/kit/Button';
import { Space } from '@/ui/kit/Space';
import { FormFields } from '@/ui/shared/fields/FormFields';
import type { OfferRecord } from '../../offers/records';
import { StepFrame, TradeSummary } from '../../opening/step-frame';
import { TermsOfTrade } from '../payment-information/TermsOfTrade';
import type { PaymentDetails } from '../records';
import { choicesOf, fieldsOf } from './fieldsOf';
import { PaymentFields } from './PaymentFields';
import { useKeepAccount } from './useKeepAccount';

interface TradePaymentDetailsFormProps {
  offer: OfferRecord;
  onSubmitted(details: PaymentDetails): void;
}

/** Somebody who sells says where the buyer is to pay; of several gift cards or services, the taker says which one it is. */
export function TradePaymentDetailsForm({ offer, onSubmitted }: TradePaymentDetailsFormProps) {
  const isNewer = useSelector(selectUserP2PV2Enabled);
  // An offer of type sell gets the newer view even for users without the newer design, so the
  // older view only meets the other offers.
  const FormView = isNewer || offer.offer_type === 'sell' ? TradePaymentDetailFormViewV2 : TradePaymentDetailFormView;
  const fields = fieldsOf(offer);
  // Every field starts with a string, never undefined, which keeps the inputs controlled and lets
  // Formik mark each field as touched on submit.
  const initialValues: PaymentDetails = Object.fromEntries(fields.map(field => [field, firstValue(field, offer)]));
  const validate = (values: PaymentDetails): FormikErrors<PaymentDetails> =>
    accountProblems(fields, values, offer.country_code);
  const keep = useKeepAccount(offer);
  // The kept account and the submitted one are the same object, so both carry the number in its
  // plain form. With no number typed, the key is left out altogether instead of being sent empty.
  const submit = ({ bank_account_number: typed, ...details }: PaymentDetails) => {
    const account = typed ? { ...details, bank_account_number: plainAccountNumber(typed) } : details;
    keep(account);
    onSubmitted(account);
  };
  return (
    <Formik initialValues={initialValues} validate={validate} validateOnBlur={false} onSubmit={submit}>
      {({ submitForm }) => (
        <FormFields>
          <FormView offer={offer} submit={() => void submitForm()} />
        </FormFields>
      )}
    </Formik>
  );
}

/** What leaves no choice is chosen already, and so is the first kind of gift card. */
function firstValue(field: string, offer: OfferRecord) {
  // With choices A and B, bank_name starts empty and waits for a decision, while gift_card_type
  // starts with A. A single choice A is taken for any field, and a field without choices starts
  // empty.
  const [first = '', ...others] = choicesOf(field, offer) ?? [];
  return others.length === 0 || field === 'gift_card_type' ? first : '';
}

interface FormViewProps {
  offer: OfferRecord;
  submit(): void;
}

/**
 * For gift cards this view shows the terms in place of the fields, so what it submits are the
 * initial values. That is why firstValue has to pick a card type by itself.
 */
function TradePaymentDetailFormView({ offer, submit }: FormViewProps) {
  return (
    <ContainerCompact>
      <Space size="3x" />
      <TradeSummary />
      <Card testID="trade-payment-information" header={translate('trade_payment_details')}>
        {offer.payment_method === 'Gift Cards' ? (
          <TermsOfTrade termsOfTrade={offer.terms_of_trade} onConfirm={submit} />
        ) : (
          <VerticalLayout itemSpacing="lg">
            <PaymentFields offer={offer} />
            <VButton block size="lg" variant="primary" onClick={submit}>
              {translate('continue')}
            </VButton>
          </VerticalLayout>
        )}
      </Card>
    </ContainerCompact>
  );
}

function wordsOf({ offer_type, payment_method, username }: OfferRecord) {
  // The offer's type tells what its maker does: on an offer of type sell, the reader is the one
  // who buys and pays.
  const buys = offer_type === 'sell';
  if (payment_method === 'Gift Cards')
    return { title: translate(buys ? 'trade_card_to_pay_with' : 'trade_card_to_get') };
  if (buys) return { title: translate('trade_service_to_pay_with') };
  return {
    title: translate('trade_where_you_are_paid'),
    description: translate('trade_where_you_are_paid_description', { username }),
  };
}

const TradePaymentDetailFormViewV2 = ({ offer, submit }: FormViewProps) => (
  <StepFrame
    testID="trade-payment-information"
    {...wordsOf(offer)}
    nextStep={<Button fullWidth title={translate('continue')} onPress={submit} />}
  >
    <PaymentFields offer={offer} />
  </StepFrame>
);
