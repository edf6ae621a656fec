/*
 * Shows a trader's volume for each coin, then the number of released trades and of partners, as
 * facts in one table. It loads nothing and takes the figures from its props, each of which may be
 * absent.
 */
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { CurrencyAmount } from '@/ui/shared/CurrencyAmount';
import { Fact } from '../Facts';

interface TradingSummaryProps {
  /** Coin → amount. */
  volume?: Record<string, Amount>;
  /**
   * Absent is shown as 0, the same as a trader who has released nothing yet.
   */
  tradesReleased?: number;
  partnersTraded?: number;
}

/**
 * The default covers undefined, so formatNumber gets a number even before the figure is known.
 */
const Count = ({ label, count = 0 }: { label: string; count?: number }) => (
  <Fact label={label}>
    <VText bold color="green600">
      {formatNumber(count)}
    </VText>
  </Fact>
);

/** How much somebody has traded here, and with how many. */
export const TradingSummary = ({ volume = {}, tradesReleased, partnersTraded }: TradingSummaryProps) => (
  <>
    <Fact label={translate('tradeVolume')}>
      {Object.keys(volume).length === 0 ? (
        translate('trader_no_volume')
      ) : (
        <View style={styles.volumes}>
          {Object.entries(volume).map(([coin, amount]) => (
            <CurrencyAmount key={coin} amount={amount} coinCurrency={coin} stripInsignificantZeros />
          ))}
        </View>
      )}
    </Fact>
    <Count label={translate('tradeCount')} count={tradesReleased} />
    <Count label={translate('partnerCount')} count={partnersTraded} />
  </>
);

/**
 * Many coins wrap onto further lines and stay at the right edge, under the end of the line above.
 */
const styles = StyleSheet.create({
  volumes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 6 },
});
