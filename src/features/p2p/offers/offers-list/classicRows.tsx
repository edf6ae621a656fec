/*
 * Lays out one classic offer row from a prepared row item, in columns or stacked. Both layouts
 * share the price, the payment details, the trader and the action button, so a change to one of
 * these parts reaches both. A readonly row has no button, but the wide layout keeps the empty
 * column, so that its columns still line up with those of other rows.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { isVerified } from '../offer-row/ToProfile';
import { UsernameBadge } from '../offer-row/UsernameBadge';
import { OfferPaymentAndOtherInfo } from './OfferPaymentAndOtherInfo';
import { OfferPriceInfo } from './OfferPriceInfo';
import type { RowItem } from './rowItem';

/**
 * The icon for a verified trader is asked for on a landing page alone, and there only if the
 * offer's trader is verified.
 */
const Trader = ({ offerLocalState: offer, preview, isLandingPage }: RowItem) => (
  <UsernameBadge offer={offer} preview={preview} needShowKycIcon={isLandingPage && isVerified(offer)} />
);

/**
 * The label is the counter side, what the reader would do. Callers check displayCounterOfferType
 * and readonly before they draw it.
 */
const Action = ({ counterOfferType, handleClickOffer, blacklisted }: RowItem) => (
  <View style={styles.right}>
    <VButton variant="tertiary" disabled={blacklisted} onClick={handleClickOffer}>
      {translate(counterOfferType)}
    </VButton>
  </View>
);

/** For wide windows. */
export const HorizontalOfferItem = (item: RowItem) => (
  <Row alignItems="center">
    <Col md={4}>
      <OfferPriceInfo {...item} />
    </Col>
    <Col md={4}>
      <OfferPaymentAndOtherInfo {...item} />
    </Col>
    <Col md={2}>
      <Trader {...item} />
    </Col>
    {item.displayCounterOfferType && <Col md={2}>{!item.readonly && <Action {...item} />}</Col>}
  </Row>
);

/** For narrow ones. */
export const VerticalOfferItem = (item: RowItem) => (
  <View style={styles.ends}>
    <View style={styles.facts}>
      <VerticalLayout itemSpacing="sm">
        <OfferPriceInfo {...item} />
        <OfferPaymentAndOtherInfo {...item} />
        <Trader {...item} />
      </VerticalLayout>
    </View>
    {item.displayCounterOfferType && !item.readonly && <Action {...item} />}
  </View>
);

/**
 * The facts may shrink, so that long text wraps instead of pushing the button out of the row.
 */
const styles = StyleSheet.create({
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  facts: { flexShrink: 1 },
  right: { alignItems: 'flex-end' },
});
