/*
 * Draws the first choices of an offer from the shared form: side, coin and money. In edit mode it
 * stops at a coloured heading, so nothing here can change the offer. Otherwise a tab and two
 * dropdowns show the form's values and write each choice straight back through its setters, with
 * no state of their own.
 */
import { displayCurrencyName, getP2pSupportedCoins, spokenCurrencyName, toUpperCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Dropdown } from '@/ui/kit/Dropdown';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { VText } from '@/ui/kit/VText';
import { useCreateEditOffer } from '../form';

/**
 * The tab index is a position in this list: 'buy' shows as tab 1, and pressing tab 1 reads 'buy'
 * back. The tabs are mapped from the same list, so both orders stay equal.
 */
const sides = ['sell', 'buy'] as const;

/** What is sold or bought, for which money. An offer that others have seen stays what it is. */
export function OfferSubject() {
  const { mode, offerType, assetValue, withFiatValue, ...offer } = useCreateEditOffer();
  // Several countries can share a currency. Upper-casing before the Set makes "eur" and "EUR" one
  // option, and the dropdown's value is upper-cased too so that it matches.
  const currencies = new Set(Object.values(useServerEnv('country_currencies', {})).map(toUpperCase));
  if (mode === 'edit')
    return (
      <VText type="h5" heading={2} color={offerType === 'sell' ? 'red500' : 'green500'}>
        {translate(offerType === 'sell' ? 'offer_sell_coin' : 'offer_buy_coin', {
          coin: spokenCurrencyName(assetValue),
        })}
      </VText>
    );
  return (
    <>
      <SegmentTab
        testID="offer-type"
        activeTextColor={offerType === 'buy' ? 'green600' : 'red500'}
        currentTab={sides.indexOf(offerType)}
        tabs={sides.map(side => ({ name: translate(side), testID: `offer-type-${side}` }))}
        onChangeTab={index => offer.setOfferType(sides[index] ?? 'sell')}
      />
      <Dropdown
        testID="coin"
        size="lg"
        label={translate('ui_coin')}
        value={assetValue}
        options={getP2pSupportedCoins().map(coin => ({ value: coin, label: displayCurrencyName(coin) }))}
        onSelect={offer.setAssetValue}
      />
      <Dropdown
        testID="currency"
        size="lg"
        label={translate('offer_currency')}
        value={toUpperCase(withFiatValue)}
        options={[...currencies].map(currency => ({ value: currency, label: currency }))}
        onSelect={offer.setWithFiatValue}
      />
    </>
  );
}
