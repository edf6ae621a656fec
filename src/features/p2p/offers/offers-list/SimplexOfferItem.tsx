/*
 * Draws the sale of a coin for a card as if it were one more 'sell' offer in the list. Prices,
 * limits and the reference exchange come from the server environment, the market rate from the
 * caller. They are put together into a priced offer, so that the same price component can show it
 * as shows other offers. Pressing the row or its button opens the same route.
 */
import { divide, formatFiatAmount, getSimplexFiatCurrency } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { getExchangeReference } from '@/core/market';
import type { Amount } from '@/core/market/records';
import { beforeValue, translate } from '@/i18n';
import type { RouteAction } from '@/navigation';
import { Col } from '@/ui/classic/Col';
import { IconWithText } from '@/ui/classic/IconWithText';
import { PlainText } from '@/ui/classic/PlainText';
import { Row } from '@/ui/classic/Row';
import { RowWithThickLeftBorder } from '@/ui/classic/RowWithThickLeftBorder';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { useLgScreen } from '@/ui/kit/config/screens';
import { cardPartner } from '@/ui/markup/addresses';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { OfferPrice, type PricedOffer } from '../offer-price';

/**
 * The caller passes the rate and the navigation in; the other figures are read here.
 */
interface SimplexOfferItemProps {
  coinCurrency: string;
  /** US dollars for one coin. */
  offerExchangeRate?: Amount;
  stateGo(route: RouteAction): void;
}

export function SimplexOfferPriceInfo({ offer }: { offer: PricedOffer }) {
  const limits = useServerEnv('simplex_limits');
  // Without limits from the server this is undefined and the line reads as unlimited. Otherwise
  // the maximum is written in dollars without decimals.
  const most = limits && formatFiatAmount(limits.max, 'usd', { precision: 0, unitFormat: 'unit' });
  return (
    <VerticalLayout itemSpacing="xs">
      <OfferPrice offer={offer} beforeFee hasToggleUsdPrice={false} />
      <PlainText>{`${beforeValue(translate('maximum'))}${most ?? translate('unlimited')}`}</PlainText>
    </VerticalLayout>
  );
}

/** The coin can be bought with a card too, from the company that sells coins for cards. */
export function SimplexOfferItem({ coinCurrency, offerExchangeRate = '', stateGo }: SimplexOfferItemProps) {
  const cardPrice = useServerEnv('simplex_prices')?.[coinCurrency] ?? '';
  // The server's default exchange for the coin wins; the market's own reference is asked when
  // there is none.
  const reference_exchange = useServerEnv('default_exchanges')?.[coinCurrency] ?? getExchangeReference(coinCurrency);
  // Wide windows get a button and a link to the partner. In others the row itself is what one
  // presses, and the partner's name is plain text.
  const hasButton = useLgScreen();
  const open = () => stateGo({ type: 'root.simplexCreate' });
  // Where the whole row is the button, no link fits in it.
  const partner = <IconWithText icon="simplex-square">Simplex</IconWithText>;
  // The price is a ratio and not an amount: a card price of 66000 over a market rate of 60000
  // makes 1.1, which is ten percent above the market. Both figures have to be in the same currency
  // for that.
  const offer: PricedOffer = {
    offer_type: 'sell',
    currency: getSimplexFiatCurrency(),
    coin_currency: coinCurrency,
    reference_exchange,
    price: divide(cardPrice, offerExchangeRate),
  };
  // isShortcut tells the row that a button in it does the same.
  return (
    <RowWithThickLeftBorder testID="offer simplex-offer" onClick={open} isShortcut={hasButton}>
      <Row alignItems="center" verticalSpacing="sm">
        <Col lg={4}>
          <SimplexOfferPriceInfo offer={offer} />
        </Col>
        <Col lg={4}>
          <PlainText>{translate('simplex_supported_payment_methods')}</PlainText>
        </Col>
        <Col lg={2}>{hasButton ? <ExternalLink href={cardPartner()}>{partner}</ExternalLink> : partner}</Col>
        {hasButton && (
          <Col lg={2}>
            <VButton variant="tertiary" onClick={open}>
              {translate('buy')}
            </VButton>
          </Col>
        )}
      </Row>
    </RowWithThickLeftBorder>
  );
}
