/*
 * Lays out one offer's page from the trade form it is handed: title, trader, price, the trade's
 * own controls and the facts about the offer. The form carries the offer, so the parts read one
 * and the same record, while `OfferControllerView` gets the props whole, with `obstacle` and
 * `nextStep` among them. The width of the window picks between a single column and two columns
 * sharing the room 7 to 5.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { Card } from '@/ui/kit/Card';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { getPaymentMethodsV2 } from '../../offer-price';
import { OfferControllerView } from './OfferControllerView';
import { OfferTitle } from './OfferTitle';
import { PriceSummary } from './PriceSummary';
import { Protection } from './Protection';
import { Trader } from './Trader';
import { ViewOfferInformation } from './ViewOfferInformation';
import type { OfferViewProps } from './viewProps';

/**
 * The offer as the newer generations of the market draw it: who, for how much, how. In wide windows the form and what
 * there is to know stand side by side, as they do when the trade opens.
 */
export function OfferDetailsView(props: OfferViewProps) {
  const { form, isMyOffer } = props;
  const { offer } = form;
  // Kept while the offer stays the same object, so typing in the form doesn't make a new list for
  // the facts beside it.
  const paymentMethod = useMemo(() => getPaymentMethodsV2(offer), [offer]);
  const isLgScreen = useLgScreen();
  // Made once and put in one of two places: above both columns in a wide window, inside the
  // summary card otherwise.
  const title = <OfferTitle offer={offer} isLgScreen={isLgScreen} />;
  return (
    <View testID="offer-details-container">
      {/* The phone's header goes on behind the price. */}
      {isNativeApp && <View style={styles.band} />}
      <Container>
        {isLgScreen && <View style={styles.heading}>{title}</View>}
        <View style={isLgScreen ? styles.besides : styles.stacked}>
          <View style={isLgScreen && styles.trade}>
            <Card style={styles.summary}>
              {!isLgScreen && title}
              <Trader offer={offer} />
              <PriceSummary form={form} />
            </Card>
            <Card>
              <OfferControllerView {...props} />
            </Card>
            {!isMyOffer && (
              <View style={styles.note}>
                <Protection offer={offer} />
              </View>
            )}
          </View>
          <View style={isLgScreen && styles.facts}>
            <ViewOfferInformation offer={offer} isMyOffer={isMyOffer} paymentMethod={paymentMethod} />
          </View>
        </View>
      </Container>
    </View>
  );
}
OfferDetailsView.displayName = 'OfferDetailsView';

/**
 * The band is out of the flow and takes up no height. Being the first child, it is painted before
 * the container, which therefore lies over it. `minWidth: 0` lets a column get narrower than its
 * content, so that long words can't upset the 7 to 5 split.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 64, backgroundColor: COLORS.violet1000 },
  heading: { paddingTop: 40, paddingBottom: 20 },
  stacked: { paddingTop: 12 },
  besides: { flexDirection: 'row', alignItems: 'flex-start', gap: 24 },
  trade: { flex: 7, minWidth: 0 },
  facts: { flex: 5, minWidth: 0 },
  summary: { gap: 12 },
  note: { paddingHorizontal: 4, paddingTop: 4, paddingBottom: 16 },
});
