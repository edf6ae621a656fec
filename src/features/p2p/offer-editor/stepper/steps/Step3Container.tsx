/*
 * Collects the free text and the tags of an offer, then shows a preview. Server settings decide
 * whether terms can be written, whether they are marked as required, and which tags are offered.
 * The tag section also appears when the server offers none but the offer still has some, so that
 * they can be removed. Picking tags happens in a dialog whose open state lives here.
 */
import { useState } from 'react';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { TextareaInput } from '@/ui/classic/TextareaInput';
import { Button } from '@/ui/kit/Button';
import { KitField } from '@/ui/kit/KitField';
import { Section } from '../../classic/sections/Section';
import { RequiredName } from '../fields/RequiredName';
import { useCreateEditOffer } from '../form';
import { ChosenItems } from '../payment/DisplayInlineSelectedItem';
import { OfferPreview } from '../preview/OfferPreview';
import { titleCase } from '../titleCase';
import { OfferTagSelectionDialogContainer } from './OfferTagSelectionDialog';

/** What the owner wants others to know. */
export function Step3Container() {
  const [isOpenOfferTagDialog, setOpenOfferTagDialog] = useState(false);
  // The remaining form members are gathered under the name offer, so offer.offer is the offer
  // record itself, while offer.autoReplyMessage comes from the form beside it.
  const { countryCode, selectedOfferTags, removeOfferTag, terms, setTerms, errors, touched, ...offer } =
    useCreateEditOffer();
  const hasTerms = useServerEnv('country_has_terms_of_trade')?.[countryCode];
  // Looked up by payment method, whereas the terms field itself depends on the country. This
  // changes the label alone, and only where the field is drawn.
  const needsTerms = useServerEnv('terms_of_trade_required')?.[offer.offer.payment_method ?? ''];
  // The label alone is reshaped: "new trader" is shown as "New Trader", while the value stays "new
  // trader" and is what the form stores.
  const options = useServerEnv('all_offer_tags', []).map(tag => ({ value: tag, label: titleCase(tag) }));
  // An error stays hidden until the field counts as touched, so an untouched form does not show
  // its complaints at once.
  const termsError = touched.terms_of_trade ? errors.terms_of_trade : undefined;
  return (
    <>
      <Section testID="offer-terms">
        {hasTerms && (
          <TextareaInput
            name="terms"
            size="lg"
            rows={4}
            label={needsTerms ? <RequiredName>{translate('offer_terms')}</RequiredName> : translate('offer_terms')}
            placeholder={translate('offers_explain_terms')}
            value={terms}
            onChange={({ nativeEvent }) => setTerms(nativeEvent.text)}
            hasError={Boolean(termsError)}
            message={termsError}
          />
        )}
        <TextareaInput
          name="auto-reply"
          size="lg"
          rows={3}
          label={`${translate('offer_auto_reply')} (${translate('optional')})`}
          placeholder={translate('offer_auto_reply_explain')}
          value={offer.autoReplyMessage}
          onChange={({ nativeEvent }) => offer.setAutoReplyMessage(nativeEvent.text)}
        />
      </Section>
      {(options.length > 0 || selectedOfferTags.length > 0) && (
        <Section testID="offer-tags">
          <KitField label={`${translate('offer_tags')} (${translate('optional')})`}>
            <ChosenItems items={selectedOfferTags} nameOf={tag => titleCase(tag)} onRemove={removeOfferTag} />
          </KitField>
          <Button
            testID="choose-tags"
            type="light"
            size="small"
            title={`${translate('add_new')} +`}
            onPress={() => setOpenOfferTagDialog(true)}
          />
        </Section>
      )}
      <OfferTagSelectionDialogContainer
        isOpen={isOpenOfferTagDialog}
        options={options}
        onClose={() => setOpenOfferTagDialog(false)}
      />
      <OfferPreview />
    </>
  );
}
