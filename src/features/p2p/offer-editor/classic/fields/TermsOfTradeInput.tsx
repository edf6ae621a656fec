import { useFormikContext } from 'formik';
import { translate } from '@/i18n';
import { TextareaInput } from '@/ui/classic/TextareaInput';
import type { OfferFormValues } from '../../records';

/** What the owner wants the other side to know. Some payment methods need it, and say so from the start. */
export function TermsOfTradeInput() {
  const { values, errors, setFieldValue } = useFormikContext<OfferFormValues>();
  return (
    <TextareaInput
      name="terms_of_trade"
      size="lg"
      rows={4}
      label={translate('offer_terms')}
      placeholder={translate('offers_explain_terms')}
      value={values.terms_of_trade ?? ''}
      onChange={({ nativeEvent }) => void setFieldValue('terms_of_trade', nativeEvent.text)}
      hasError={Boolean(errors.terms_of_trade)}
      message={errors.terms_of_trade}
    />
  );
}
