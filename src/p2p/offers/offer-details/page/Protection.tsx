/*
 * Shows a shield with a sentence on protection, worded for the reader's side. An offer of type
 * "sell" has a buyer as its reader, so it gets the text for buyers, with the coin's name in it.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrencyName } from '@/core/amounts';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import type { OfferRecord } from '../../records';

/** Why nobody has to trust the other side with their money. */
export const Protection = ({ offer: { offer_type, coin_currency } }: { offer: OfferRecord }) => (
  <View style={styles.row}>
    <Icon name="shield" size={18} color="primaryA" />
    <View style={styles.words}>
      <VText type="l4" color="text600">
        {translate(offer_type === 'sell' ? 'offer_buyer_protection' : 'offer_seller_protection', {
          coin: displayCurrencyName(coin_currency),
        })}
      </VText>
    </View>
  </View>
);

/**
 * `flexShrink` lets the sentence wrap beside the icon.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, words: { flexShrink: 1 } });
