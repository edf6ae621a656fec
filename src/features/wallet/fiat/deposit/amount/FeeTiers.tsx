/*
 * Lists the deposit fees that the server's settings hold for the country of a currency, one line
 * for each tier in the order given.
 */
import { StyleSheet, View } from 'react-native';
import { type Amount, formatFiatAmount, invalidAmount } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { countryOfDeposit } from './depositFee';

/** What deposits of each size cost. */
export function FeeTiers({ currency }: { currency: string }) {
  // Settings that have not arrived, or a country without tiers, give an empty list and so an empty
  // view. A tier whose upper bound is no valid amount is worded as open-ended.
  const tiers = useServerEnv('deposit_fee_by_country')?.[countryOfDeposit(currency)] ?? [];
  const money = (amount: Amount) => formatFiatAmount(amount, currency, { unitFormat: 'unit' });
  return (
    <View style={styles.tiers}>
      {tiers.map(({ from, to, fee }) => (
        <VText key={from}>
          {invalidAmount(to)
            ? translate('fee_limit_and_more', { from: money(from), fee: money(fee) })
            : translate('fee_limit', { from: money(from), to: money(to), fee: money(fee) })}
        </VText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ tiers: { gap: 12 } });
