/*
 * Draws one tile for each listed coin that passes isCoinCurrency, with a link to the swap form
 * filled in from USDT to that coin.
 */
import { StyleSheet, View } from 'react-native';
import { isCoinCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { TwoOverlappedIcons } from '@/ui/classic/TwoOverlappedIcons';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';

/**
 * The tiles keep this order. The code serves in capitals for the icon and the text, and in small
 * letters for the route: BTC gives the destination currency btc.
 */
const coins = ['BTC', 'ETH', 'BCH', 'BNB', 'ADA', 'SHIB'];

/** Leads to the coins that most people get next, where the exchange has them. */
export const CryptoJourneySwap = () => (
  <View style={styles.part}>
    <VText type="h6">{translate('crypto_journey_swap')}</VText>
    <View style={styles.coins}>
      {coins.filter(isCoinCurrency).map(coin => (
        <View key={coin} style={styles.coin}>
          <TwoOverlappedIcons leftIcon="usdt" rightIcon={coin} iconSize={28} />
          {/* Links stand at the top of their place. */}
          <View>
            <RootLink
              isTarget
              to={{
                type: 'root.swapForm',
                payload: { mode: 'swap', currency: 'usdt', destinationCurrency: coin.toLowerCase() },
              }}
            >
              {translate('crypto_journey_get', { coin })}
            </RootLink>
          </View>
        </View>
      ))}
    </View>
  </View>
);

/**
 * A tile starts at 150 and grows, so the tiles of a row fill it. In a row 500 wide three fit, as 3
 * × 150 + 2 × 12 = 474, and they share the remaining 26.
 */
const styles = StyleSheet.create({
  part: { gap: 12 },
  coins: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  coin: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    flexGrow: 1,
    flexBasis: 150,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
});
