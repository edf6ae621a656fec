/*
 * Stacks the facts around an offer: its own data with the terms, then its owner, then sharing and
 * support. The record is passed on whole to the parts that need it. Blocking is left out on one's
 * own offer.
 */
import { StyleSheet, View } from 'react-native';
import { ContactSupportV2 } from '@/features/verification/contact-support';
import { Card } from '@/ui/kit/Card';
import type { OfferRecord } from '../../records';
import { OfferAdvertisement } from './OfferAdvertisement';
import { OfferPartner } from './OfferPartner';
import { OwnerBlocking } from './OwnerBlocking';
import { SharingButtons } from './SharingButtons';
import { TermsOfTrade } from './TermsOfTrade';

interface ViewOfferInformationProps {
  /**
   * Its terms may be empty. The `!!` makes that `false`, since React Native can't draw a bare
   * string outside a text.
   */
  offer: OfferRecord;
  isMyOffer: boolean;
  paymentMethod: string[];
}

/** What else there is to know before trading. */
export const ViewOfferInformation = ({ offer, isMyOffer, paymentMethod }: ViewOfferInformationProps) => (
  <View>
    <Card style={styles.part}>
      <OfferAdvertisement offer={offer} isMyOffer={isMyOffer} paymentMethod={paymentMethod} />
      {!!offer.terms_of_trade && <TermsOfTrade offer={offer} />}
    </Card>
    <Card style={styles.part}>
      <OfferPartner offer={offer} />
      {!isMyOffer && <OwnerBlocking offer={offer} />}
    </Card>
    <SharingButtons offer={offer} />
    <View style={styles.help}>
      <ContactSupportV2 />
    </View>
  </View>
);

/**
 * The space between parts is a gap, so terms or blocking that aren't drawn leave no hole.
 */
const styles = StyleSheet.create({
  part: { gap: 16 },
  help: { paddingTop: 12 },
});
