/*
 * Builds the market's title and the line beneath it from translation keys put together out of the
 * side and the reach. The title is a hook of its own because NarrowBoard needs it without the
 * rest.
 */
import { StyleSheet, View } from 'react-native';
import { spokenCurrencyName } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { VText } from '@/ui/kit/VText';
import { usePaymentSettings } from '../../best-offers';
import { EVERYWHERE } from '../../filters/marketTypes';
import { useMarketCountry } from '../../filters/useMarketCountry';
import type { BoardProps } from './board';

/** What people do in this market, in a few words. */
export function useMarketTitle({ coin, side }: BoardProps['market']) {
  const { fiatCurrency: currency } = usePaymentSettings();
  const reach = useMarketCountry() === EVERYWHERE ? '_everywhere' : '';
  // A buyer's market gives "market_buy", or "market_buy_everywhere" when no single country is
  // chosen; each variant needs its own translation.
  return translate(`market_${side}${reach}`, { coinName: spokenCurrencyName(coin), currency });
}

/** What this market is, and why one can trust its people. */
export function MarketHeading({ market }: Pick<BoardProps, 'market'>) {
  const countryCode = useMarketCountry();
  const names = useServerEnv('country_names', {});
  // A country without a name in the server's table shows its code in capitals. Undefined stands
  // for everywhere and picks the other sentence below.
  const country = countryCode === EVERYWHERE ? undefined : (names[countryCode] ?? countryCode.toUpperCase());
  return (
    <View style={styles.heading}>
      <LandingTitle>{useMarketTitle(market)}</LandingTitle>
      <VText type="l2" color="text500">
        {translate(`market_${market.side}_promise${country ? '' : '_everywhere'}`, { country })}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({ heading: { flexShrink: 1, gap: 4 } });
