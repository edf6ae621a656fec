/*
 * Puts one text and one address together from the offer and hands both to each of the two share
 * buttons, so the networks get the same content.
 */
import { StyleSheet, View } from 'react-native';
import { formatFiatAmount, getCurrentCoinsName, toUpperCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { getDomainWithCurrentModeAndCountry } from '@/navigation/menus';
import { ShareSocial } from '@/ui/shared/ShareSocial';
import type { OfferRecord } from '../../records';

/** Lets the reader show the offer to others. The text says what its owner does: "Trader's offer (SELL): Bitcoin …". */
export function SharingButtons({ offer }: { offer: OfferRecord }) {
  const { id, canonical_name, offer_type, coin_currency, currency, price_per_coin } = offer;
  // `offer_type` serves as the translation key itself, so the side is the owner's, the reverse of
  // the page's title. The price is the one in the record, not one worked out from a live rate.
  const sharingText = translate('offer_sharing_text', {
    ...getCurrentCoinsName(),
    offerType: toUpperCase(translate(offer_type)),
    coinCurrency: toUpperCase(coin_currency),
    pricePerCoin: formatFiatAmount(price_per_coin, currency, { coinCurrency: coin_currency }),
    currency: toUpperCase(currency),
  });
  // With the domain in front, because it is opened from outside the app. An id of 12 and the name
  // "sell-bitcoin" end in `/offers/12-sell-bitcoin`.
  const sharingUrl = `${getDomainWithCurrentModeAndCountry()}/offers/${id}-${canonical_name}`;
  return (
    <View testID="offer-share-btns" style={styles.row}>
      <ShareSocial network="facebook" title={sharingText} url={sharingUrl} size="lg" />
      <ShareSocial network="twitter" title={sharingText} url={sharingUrl} size="lg" />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 } });
