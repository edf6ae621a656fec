import { StyleSheet, View } from 'react-native';
import { spokenCurrencyName } from '@/core/amounts';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { releasesItself } from '../../offerKind';
import type { OfferRecord } from '../../records';

/** Why nobody has to trust the other side with their money. */
export const Protection = ({ offer }: { offer: OfferRecord }) => (
  <View style={styles.row}>
    <Icon name="shield" size={18} color="primaryA" />
    <View style={styles.words}>
      <VText type="l4" color="text600">
        {translate(protectionOf(offer), { coin: spokenCurrencyName(offer.coin_currency) })}
      </VText>
    </View>
  </View>
);

function protectionOf(offer: OfferRecord) {
  const { offer_type, payment_method } = offer;
  if (releasesItself(offer)) return 'offer_automatic_buyer_protection';
  // Coin and money change hands at once: nobody has to pay later or to confirm anything.
  const isAtOnce = payment_method === 'fiat_wallet';
  if (offer_type === 'sell') return isAtOnce ? 'offer_wallet_buyer_protection' : 'offer_buyer_protection';
  return isAtOnce ? 'offer_wallet_seller_protection' : 'offer_seller_protection';
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, words: { flexShrink: 1 } });
