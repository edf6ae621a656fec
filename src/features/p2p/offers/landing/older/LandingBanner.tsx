import { StyleSheet, View } from 'react-native';
import { getCurrentCoin } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { colorValue } from '@/ui/base/palette';
import { VText } from '@/ui/kit/VText';
import { useGeneration } from '../../offer-row/generation';
import { BrandPromise } from '../BrandPromise';

/** What the market is for, beside the way into it. */
export function LandingBanner() {
  const currency = useServerEnv('current_currency', '').toUpperCase();
  const isClassic = useGeneration() === 'classic';
  return (
    <View style={styles.banner}>
      <VText type="d4" color={isClassic ? 'white' : 'text900'}>
        {translate('landing_buy_sell_in_one_minute', {
          currency: (
            <VText type="d4" color="white" style={styles.currency}>
              {` ${currency} `}
            </VText>
          ),
        })}
      </VText>
      <BrandPromise coin={usePromisedCoin()} />
    </View>
  );
}

/** Where money changes hands only through the exchange's wallets, its own token needs no promise: the coin that people want does. */
function usePromisedCoin() {
  const coin = getCurrentCoin();
  const country = useServerEnv('current_country', '');
  const tokens = useServerEnv('fiat_tokens', []);
  const walletsOnly = useServerEnv('only_allow_fiat_trade_via_wallet_countries', []);
  return tokens.includes(coin) && walletsOnly.includes(country) ? 'btc' : coin;
}

const styles = StyleSheet.create({
  banner: { flex: 1, justifyContent: 'center', gap: 24 },
  currency: { backgroundColor: colorValue('darkPurple500'), borderRadius: 4 },
});
