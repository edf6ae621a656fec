import { useFormikContext } from 'formik';
import { useEffect } from 'react';
import { useServerEnv } from '@/core/env';
import { accountFieldsOf, detailsOf } from '@/core/payment-accounts';
import { P2pBanking } from '../linked-accounts';
import { AccountFields, type AccountFieldsProps } from './AccountFields';
import { useAccountHolder } from './useAccountHolder';

type Details = Record<string, string | undefined>;

export interface PaymentDetailsProps {
  paymentMethod: string;
  countryCode: string;
  /** What whoever fills it in does: only who sells is paid. */
  side: 'buy' | 'sell';
  /** The part of the form that holds the details. */
  parentFormSection?: string;
  /** In an offer, buyers say less than where they would be paid. */
  fromOfferForm?: boolean;
  isInFiatDeposit?: boolean;
  isInFiatWithdrawal?: boolean;
  disabled?: boolean;
  /** Chosen until somebody chooses another. */
  defaultBankName?: string;
  /** The form holds the name of the bank already: nobody is asked for it. */
  isBankKnown?: boolean;
  /** Instead of every kind of gift card. */
  giftCardType?: string[];
}

/** Where somebody is paid by a payment method, inside a form. */
export function PaymentDetails(props: PaymentDetailsProps) {
  const { paymentMethod, countryCode, side, parentFormSection = 'payment_details', disabled } = props;
  const { values, errors, touched, submitCount, submitForm, setFieldValue, setFieldTouched } =
    useFormikContext<Record<string, unknown>>();
  const details = (values[parentFormSection] ?? {}) as Details;
  const problems = (errors[parentFormSection] ?? {}) as Details;
  const left = (touched[parentFormSection] ?? {}) as Record<string, boolean | undefined>;
  const nameOf = (field: string) => `${parentFormSection}.${field}`;
  const set = (field: string, value: string) => void setFieldValue(nameOf(field), value);

  const fields = (
    props.fromOfferForm ? detailsOf(paymentMethod, countryCode, side) : accountFieldsOf(paymentMethod, countryCode)
  ).filter(field => !(props.isBankKnown && field === 'bank_name'));
  useFirstChoice(props, fields, details, set);
  const lookup = useAccountHolder({
    countryCode,
    bankName: details.bank_name,
    accountNumber: fields.includes('bank_account_number') ? details.bank_account_number : '',
    isInFiatDepositOrWithdrawal: props.isInFiatDeposit || props.isInFiatWithdrawal,
    form: {
      values,
      name: details.bank_account_name,
      needsName: Boolean(problems.bank_account_name),
      attempts: submitCount,
      save: submitForm,
    },
    onFound: name => set('bank_account_name', name),
  });

  const field: AccountFieldsProps = {
    fields,
    countryCode,
    values: details,
    // An attempt to save leaves all fields, also those that hold nothing yet.
    errors: Object.fromEntries(fields.filter(one => left[one] || submitCount > 0).map(one => [one, problems[one]])),
    onChange: set,
    onLeave: one => void setFieldTouched(nameOf(one)),
    lookup,
    disabled,
    size: props.fromOfferForm ? 'lg' : 'md',
    choices: props.giftCardType && { gift_card_type: props.giftCardType },
  };
  return paymentMethod === 'p2p_banking' ? <P2pBanking {...field} /> : <AccountFields {...field} />;
}

/** A list that somebody has to choose from begins with a choice, where most would make it. */
function useFirstChoice(
  { defaultBankName, giftCardType }: PaymentDetailsProps,
  fields: string[],
  details: Details,
  set: (field: string, value: string) => void,
) {
  const cards = useServerEnv('gift_card_type_list');
  const firstCard = fields.includes('gift_card_type') && !details.gift_card_type && (giftCardType ?? cards)?.[0];
  const firstBank = fields.includes('bank_name') && !details.bank_name && defaultBankName;
  useEffect(() => {
    if (firstCard) set('gift_card_type', firstCard);
    if (firstBank) set('bank_name', firstBank);
  }, [firstCard, firstBank]);
}
