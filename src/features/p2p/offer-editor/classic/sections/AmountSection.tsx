/*
 * Shows the total, the least and the greatest amount, and leaves out the least where it cannot be
 * set.
 */
import { useFormikContext } from 'formik';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import type { OfferFormValues } from '../../records';
import { MaxAmountInput, MinAmountInput, TotalAmountInput } from '../fields';
import { useOfferCreateEdit } from '../OfferCreateEditContext';
import { Section } from './Section';

export function AmountSection() {
  const { payment_method } = useFormikContext<OfferFormValues>().values;
  const { mode, isFiatToken } = useOfferCreateEdit();
  const here = useServerEnv('current_country', '');
  const tokensHaveLeast = useServerEnv('fiat_allow_set_min_amount_when_create_offer_enabled')?.[here];
  // A new offer paid by fiat_wallet has no minimum, but an edited one shows it. A token of a
  // currency also needs the current country's flag.
  const hasLeast = (!isFiatToken || tokensHaveLeast) && (payment_method !== 'fiat_wallet' || mode === 'edit');
  return (
    <Section testID="offer-amount" title={translate('amount')}>
      <TotalAmountInput />
      {hasLeast && <MinAmountInput />}
      <MaxAmountInput />
    </Section>
  );
}
