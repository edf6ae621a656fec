/*
 * Puts a heading with a flag icon above a list of offers. The wording is settled first, from the
 * scope of the list and then from its side, and the component adds the colour.
 */
import { spokenCurrencyName } from '@/core/amounts';
import { translate } from '@/i18n';
import type { AnyColor } from '@/ui/base/palette';
import { H3 } from '@/ui/classic/H3';
import { IconWithText } from '@/ui/classic/IconWithText';
import { PlainText } from '@/ui/classic/PlainText';
import type { OfferScope, OfferType } from '../records';

interface OffersListTitleProps {
  coin?: string;
  username?: string;
  offerType: OfferType;
  offerScope: OfferScope;
  offerHeaderColor?: AnyColor;
}

/**
 * A personal list of 'sell' offers for coin 'btc' and username 'minhanh' takes
 * personalSellOffersHeader with coinCurrency 'BTC'. A scope that is neither public nor personal
 * falls through to the reader's own headings, which name no coin.
 */
function titleOf({ coin = '', username = '', offerType, offerScope }: OffersListTitleProps) {
  const buys = offerType === 'buy';
  if (offerScope === 'public') {
    return translate(buys ? 'buyOffersHeader' : 'sellOffersHeader', { coinName: spokenCurrencyName(coin) });
  }
  if (offerScope === 'personal') {
    const whose = { username, coinCurrency: coin.toUpperCase() };
    return translate(buys ? 'personalBuyOffersHeader' : 'personalSellOffersHeader', whose);
  }
  return translate(buys ? 'myBuyOffersHeader' : 'mySellOffersHeader');
}

/** Whose offers a list holds, and of which side. */
export function OffersListTitle(props: OffersListTitleProps) {
  // Without a colour the icon turns 'secondary', while the text is left to its own default.
  const { offerHeaderColor } = props;
  return (
    <IconWithText icon="flag-squared" iconProps={{ color: offerHeaderColor ?? 'secondary' }}>
      <H3>
        <PlainText color={offerHeaderColor}>{titleOf(props)}</PlainText>
      </H3>
    </IconWithText>
  );
}
