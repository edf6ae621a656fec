/*
 * Sets out an offer as rows of label and value: owner, price, ways to pay, limits and time to pay.
 * An obstacle, if there is one, comes first with its button. The table only displays; the one
 * thing it reports is a limit that was pressed, which goes up through onAmountChange to the form.
 */
import type { ReactNode } from 'react';
import { displayCurrency } from '@/core/amounts';
import { inSeries, pmTranslate, translate } from '@/i18n';
import { PlainText } from '@/ui/classic/PlainText';
import VTable from '@/ui/classic/VTable';
import { getPaymentMethodsV2, OfferPrice } from '../../offer-price';
import { isVerified, UsernameBadge } from '../../offer-row';
import type { OfferRecord } from '../../records';
import { OfferLimitRange } from './OfferLimitRange';
import type { Obstacle } from './obstacle';
import { RowRequireAction } from './RowRequireAction';

interface OfferDetailsTableProps {
  offer: OfferRecord;
  /**
   * Used only in the label of the price. DetailsTable passes the app's current coin here, not the
   * one stored in the offer.
   */
  coin: string;
  obstacle?: Obstacle;
  onAmountChange(amount: string): void;
}

/**
 * The label takes two fifths of the width and the value three, the same in each row, so the
 * columns line up.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <VTable.Row>
    <VTable.Data flex={2}>
      <PlainText color="base-light">{label}</PlainText>
    </VTable.Data>
    <VTable.Data flex={3}>{children}</VTable.Data>
  </VTable.Row>
);

/** What there is to know about an offer, line by line. */
export function OfferDetailsTable({ offer, coin, obstacle, onAmountChange }: OfferDetailsTableProps) {
  // The row for payment_time is left out when the value is undefined or the offer is paid from a
  // fiat_wallet; a value of 0 would still be shown.
  const { currency, payment_time } = offer;
  // The names leave out the currency, and inSeries joins them into one text for a single row.
  const ways = getPaymentMethodsV2(offer).map(method => pmTranslate({ method, currency, withoutCurrency: true }));
  return (
    <VTable fullWidth>
      {obstacle && (
        <RowRequireAction translateTitle={obstacle.title} translateBtnName={obstacle.button} toLink={obstacle.to} />
      )}
      <Row label={translate('buy_from')}>
        <UsernameBadge offer={offer} needShowKycIcon={isVerified(offer)} />
      </Row>
      <Row label={translate('offer_price_with_fee', { coin: displayCurrency(coin) })}>
        <OfferPrice offer={offer} />
      </Row>
      <Row label={translate('offer_payment_method')}>{inSeries(ways)}</Row>
      <Row label={translate('offer_trade_limit')}>
        <OfferLimitRange offer={offer} onAmountChange={onAmountChange} />
      </Row>
      {payment_time !== undefined && offer.payment_method !== 'fiat_wallet' && (
        <Row label={translate('offer_payment_time')}>
          {translate('offer_minutes_to_pay', { minutes: payment_time })}
        </Row>
      )}
    </VTable>
  );
}
