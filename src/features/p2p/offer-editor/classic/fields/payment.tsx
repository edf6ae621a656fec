/*
 * Holds the choices around payment: method, the owner's details, time limit, reference exchange
 * and the level asked of the other side. Each reads the offer from the form, and the lists come
 * from the server's settings or from tables here. SelectField writes a choice back, while the
 * details are left to PaymentDetails. A part that does not apply draws nothing, but leaves the
 * form's value as it is.
 */
import { useFormikContext } from 'formik';
import { StyleSheet, View } from 'react-native';
import { isFiatToken } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { selectExchangeRate } from '@/core/market';
import { detailsOf } from '@/core/payment-accounts';
import { useCurrentUser } from '@/core/session';
import { PaymentDetails } from '@/features/wallet/bank-accounts/payment-details';
import { inSeries, pmTranslate, translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { namesIn } from '../../../offers/offer-price';
import type { OfferFormValues } from '../../records';
import { useTakesLinkedAccount } from '../../useTakesLinkedAccount';
import { useOfferCreateEdit } from '../OfferCreateEditContext';
import { SelectField } from './SelectField';

/** How the offer is paid: as people in its country pay each other. */
export function PaymentMethodSelection() {
  const { values } = useFormikContext<OfferFormValues>();
  const { currency, coin_currency, offer_type } = values;
  const known = useServerEnv('offer_payment_methods', []);
  // The hook stands before the check of the side on purpose: the other way round, && would skip it
  // for a buy offer, and the order of hooks would change when the side does.
  const hasLinkedAccounts = useTakesLinkedAccount(currency) && offer_type === 'sell';
  // One method can stand for several names, which are joined into one label. The same function
  // names a stored method that the list no longer has.
  const nameOf = (method = '') =>
    inSeries(namesIn(method).map(one => pmTranslate({ method: one, currency, withoutCurrency: true })));
  // A token of a currency is not paid from a wallet that holds the same.
  const methods = known.map(({ name }) => name).filter(name => name !== 'fiat_wallet' || !isFiatToken(coin_currency));
  // Linked accounts are not among the methods listed by this component's server setting; they are
  // added at the end, and only when selling.
  const offered = hasLinkedAccounts ? [...methods, 'p2p_banking'] : methods;
  return (
    <>
      {hasLinkedAccounts && <AlertSection hideCloseBtn content={translate('p2p_banking_notice_info')} />}
      <SelectField
        name="payment_method"
        label={translate('offer_payment_method')}
        options={offered.map(method => ({ value: method, label: nameOf(method) }))}
        nameOf={nameOf}
      />
    </>
  );
}

/** Where the owner is paid, or from where they pay. */
export function TemporaryPaymentDetails() {
  const { values } = useFormikContext<OfferFormValues>();
  const { payment_method = '', offer_type } = values;
  const { countryCode } = useOfferCreateEdit();
  // Without this the empty wrapper would stay in the form for methods that ask for no details
  // here.
  if (detailsOf(payment_method, countryCode, offer_type).length === 0) return null;
  return (
    <View style={styles.details}>
      <PaymentDetails fromOfferForm countryCode={countryCode} paymentMethod={payment_method} side={offer_type} />
    </View>
  );
}

/** Minutes that a buyer has, by the country; cash takes its time everywhere. */
const timesIn: Record<string, number[] | undefined> = { in: [15, 30, 45], global: [15, 30, 45, 60] };

export function PaymentTimeSelection() {
  const { values } = useFormikContext<OfferFormValues>();
  const { countryCode } = useOfferCreateEdit();
  // Cash goes before the country: with cash_deposit even "in" gets 120, 180 and 240. Otherwise
  // "in" gets 15, 30 and 45, and a code without an entry only 15. A stored time that is not in the
  // list, such as 15 after a change to cash, is added by SelectField as one more choice.
  const times = values.payment_method === 'cash_deposit' ? [120, 180, 240] : (timesIn[countryCode] ?? [15]);
  const nameOf = (time = 0) => translate('short_minutes', { count: time });
  return (
    <SelectField
      name="payment_time"
      label={translate('payment_time_limit')}
      options={times.map(time => ({ value: time, label: nameOf(time) }))}
      nameOf={nameOf}
    />
  );
}

/** The market outside that a price follows. The dollar coin has none: it is worth a dollar. */
export function ReferenceExchangeSelection() {
  const { values } = useFormikContext<OfferFormValues>();
  const exchanges = useServerEnv('exchanges', []);
  // Both hooks have to run before this return, as the coin can change between renders.
  if (values.coin_currency === 'usdt') return null;
  return (
    <SelectField
      name="reference_exchange"
      label={translate('offer_reference_exchange')}
      options={exchanges.map(({ code, name }) => ({
        value: code,
        label: `${name} - ${selectExchangeRate(code) ?? ''}`,
      }))}
    />
  );
}

/** Who sells money for tokens can leave out people who have not proven enough. */
export function AllowUserLevelFrom() {
  const { values } = useFormikContext<OfferFormValues>();
  const isOpen = useServerEnv('allow_user_level_from');
  const hasOwnLimit = useCurrentUser()?.max_amount_by_level_enabled;
  // All four must hold: the server allows it, the user has no limits by level of their own, the
  // offer sells, and it is about a token of a currency. Level 0 is a real choice and reads as not
  // set.
  if (!isOpen || hasOwnLimit || values.offer_type !== 'sell' || !isFiatToken(values.coin_currency)) return null;
  return (
    <SelectField
      name="allow_user_level_from"
      label={translate('allow_user_level_from')}
      options={([0, 1, 2, 3] as const).map(level => ({
        value: level,
        label: level === 0 ? translate('not_set') : translate('level_name', { level }),
      }))}
    />
  );
}

/**
 * Keeps the blocks of payment details apart.
 */
const styles = StyleSheet.create({ details: { gap: 16 } });
