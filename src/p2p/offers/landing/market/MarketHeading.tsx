/*
 * Draws the title and the promise of the market. Side and country together choose the translation
 * keys, while coin, currency and country fill the texts.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrencyName } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { EVERYWHERE } from '../../filters/marketTypes';
import { useMarketCountry } from '../../filters/useMarketCountry';
import { usePaymentSettings } from '../../quick-trade';
import type { BoardProps } from './board';

/** What this market is, and why one can trust its people. */
export function MarketHeading({ market: { coin, side } }: Pick<BoardProps, 'market'>) {
  const countryCode = useMarketCountry();
  const names = useServerEnv('country_names', {});
  const { fiatCurrency: currency } = usePaymentSettings();
  const what = { coinName: displayCurrencyName(coin), currency };
  // A country without a name shows its code, so "vn" becomes "VN". EVERYWHERE gives undefined,
  // which for the side "buy" selects market_buy_everywhere and market_buy_promise_everywhere.
  const country = countryCode === EVERYWHERE ? undefined : (names[countryCode] ?? countryCode.toUpperCase());
  return (
    <View style={styles.heading}>
      <View role="heading" aria-level={1}>
        <VText type="d4">{translate(`market_${side}${country ? '' : '_everywhere'}`, what)}</VText>
      </View>
      <VText type="l2" color="text500">
        {translate(`market_${side}_promise${country ? '' : '_everywhere'}`, { country })}
      </VText>
    </View>
  );
}

/**
 * The heading may shrink, so long texts wrap when something stands beside it in a row.
 */
const styles = StyleSheet.create({ heading: { flexShrink: 1, gap: 4 } });
