/*
 * Ends the form: first the terms and previews of the offer, then the buttons that submit or leave
 * it. The previews are fed with the form's current values. Saving goes through Formik's
 * submitForm, and so through validation before OfferForm's submit, while the state of saving and
 * the server's answer come back by the context.
 */
import { useFormikContext } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { usePressOnce } from '@/ui/base/usePressOnce';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Button } from '@/ui/kit/Button';
import type { OfferFormValues } from '../../records';
import { MarketPreview } from '../../standing';
import { TermsOfTradeInput } from '../fields';
import { useOfferCreateEdit } from '../OfferCreateEditContext';
import { PreviewIconWithText } from './PreviewIconWithText';
import { Section } from './Section';

/** What the other side will read and see. */
export function ActionSection() {
  const { values } = useFormikContext<OfferFormValues>();
  // The setting is a table by country code in small letters. Without the table or an entry the
  // terms have no field, but the preview stays.
  const hasTerms = useServerEnv('country_has_terms_of_trade')?.[useOfferCreateEdit().countryCode];
  return (
    <>
      <Section testID="offer-terms">
        {hasTerms && <TermsOfTradeInput />}
        <PreviewIconWithText />
      </Section>
      <MarketPreview values={values} />
    </>
  );
}

/** The last step: to publish or save it, or to leave all as it was. */
export function SaveButtons() {
  const stateGo = useStateGo();
  // Errors are kept up to date while typing, even before the first attempt. The count of attempts
  // keeps the general notice silent until then; afterwards it goes once no error is left. An error
  // from saving is shown in its place.
  const { submitForm, submitCount, errors } = useFormikContext<OfferFormValues>();
  const { mode, saving, submitError } = useOfferCreateEdit();
  const { press } = usePressOnce(submitForm);
  // The mode picks the button's title and also where cancelling leads: to the list of offers after
  // an edit, to the landing page for a new one. Cancelling saves nothing.
  const isEdit = mode === 'edit';
  // A field with a fault may be out of sight.
  const problem = submitError || (submitCount > 0 && Object.keys(errors).length > 0 && translate('offer_look_again'));
  return (
    <View style={styles.action}>
      {problem && <AlertSection hideCloseBtn type="error" testID="submit-error" content={problem} />}
      <View style={styles.buttons}>
        <Button
          type="light"
          style={styles.cancel}
          title={translate('cancel')}
          onPress={() => stateGo({ type: isEdit ? 'root.dashboard.escrow.offers' : 'root.landing' })}
        />
        <Button
          testID="save-offer"
          style={styles.save}
          loading={saving}
          title={translate(isEdit ? 'button_update' : 'escrow_create_offer')}
          onPress={press}
        />
      </View>
    </View>
  );
}

/**
 * The saving button takes two thirds of the width that the gap leaves, cancelling one third.
 */
const styles = StyleSheet.create({
  action: { gap: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
  cancel: { flex: 1 },
  save: { flex: 2 },
});
