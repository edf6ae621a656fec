/*
 * Arranges an offer's page from the form that the caller owns: title, trader and price first, then
 * the controls, then further information. The offer is taken out of the form for the parts that
 * just show it, while PriceSummary gets the form and OfferControllerView all props.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/kit/Card';
import { useLgScreen } from '@/ui/kit/config/screens';
import { getPaymentMethodsV2 } from '../../offer-price';
import { OfferControllerView } from './OfferControllerView';
import { OfferTitle } from './OfferTitle';
import { PriceSummary } from './PriceSummary';
import { Trader } from './Trader';
import { ViewOfferInformation } from './ViewOfferInformation';
import type { OfferViewProps } from './viewProps';

/** The offer as the newer generations of the market draw it: who, for how much, how. */
export function OfferDetailsView(props: OfferViewProps) {
  const { form, isMyOffer } = props;
  const { offer } = form;
  // Worked out again only for another offer object, so a change made inside the same object would
  // not show here.
  const paymentMethod = useMemo(() => getPaymentMethodsV2(offer), [offer]);
  const isLgScreen = useLgScreen();
  // Made once and placed in one of two spots: above the card on large screens, inside it on
  // smaller ones.
  const title = <OfferTitle offer={offer} isLgScreen={isLgScreen} />;
  return (
    <View style={styles.page}>
      {isLgScreen && <View style={styles.heading}>{title}</View>}
      <Card style={styles.summary}>
        {!isLgScreen && title}
        <Trader offer={offer} />
        <PriceSummary form={form} />
      </Card>
      <Card>
        <OfferControllerView {...props} />
      </Card>
      <ViewOfferInformation offer={offer} isMyOffer={isMyOffer} paymentMethod={paymentMethod} />
    </View>
  );
}
OfferDetailsView.displayName = 'OfferDetailsView';

const styles = StyleSheet.create({
  page: { paddingTop: 12 },
  heading: { paddingTop: 16, paddingBottom: 12 },
  summary: { gap: 12 },
});
