/*
 * Puts the parts of the page in one column and keeps no state of its own. The form is made by the
 * page above and shared by the trade form, the note on missing money and the limits in the table,
 * so a limit pressed there changes the amount typed here. An obstacle takes away everything that
 * leads to a trade, while the facts and the owner stay.
 */
import { StyleSheet, View } from 'react-native';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { useLgScreen } from '@/ui/kit/config/screens';
import { OpenTradeFormView } from '../../open-trade-form';
import { DetailsTable } from './DetailsTable';
import { MissingMoney } from './MissingMoney';
import { OfferPartner } from './OfferPartner';
import { OfferTitle } from './OfferTitle';
import { OwnerBlocking } from './OwnerBlocking';
import { Protection } from './Protection';
import { TermsOfTrade } from './TermsOfTrade';
import type { OfferViewProps } from './viewProps';

/** The offer as the first generation of the market draws it: its facts in a table, then the form. */
export function ClassicOffer({ form, isMyOffer, obstacle, nextStep }: OfferViewProps) {
  const { offer } = form;
  // Terms stand here on large screens and inside DetailsTable on others. Both must ask for the
  // same screen size, or the terms would appear twice or not at all.
  const isLgScreen = useLgScreen();
  return (
    <ContainerCompact testID="offer-details-container">
      <View style={styles.page}>
        <OfferTitle offer={offer} isLgScreen={isLgScreen} />
        {!obstacle && (
          <>
            <OpenTradeFormView form={form} />
            <MissingMoney form={form} />
            {nextStep}
            <Protection offer={offer} />
          </>
        )}
        <DetailsTable offer={offer} obstacle={obstacle} onAmountChange={form.onAmountChange} />
        {isLgScreen && !!offer.terms_of_trade && <TermsOfTrade offer={offer} />}
        <OfferPartner offer={offer} />
        {!isMyOffer && <OwnerBlocking offer={offer} />}
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });
