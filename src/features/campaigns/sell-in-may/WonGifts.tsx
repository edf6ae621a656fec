import { StyleSheet, View } from 'react-native';
import { formatUniAmount } from '@/core/amounts';
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { WonGift } from './records';

/** What the boxes have brought so far. All of it is in the wallet. */
export const WonGifts = ({ gifts }: { gifts: WonGift[] }) => (
  <View style={styles.card}>
    <VText type="h5" heading={3}>
      {translate('may_gifts')}
    </VText>
    {gifts.length === 0 ? (
      <VText color="text600">{translate('may_no_gifts')}</VText>
    ) : (
      <Facts>
        {gifts.map(({ amount, currency, won_at_timestamp }, at) => (
          <Fact key={gifts.length - at} label={formatDateTime(won_at_timestamp)}>
            {formatUniAmount(amount, currency, { unitFormat: 'unit' })}
          </Fact>
        ))}
      </Facts>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 24, borderRadius: 4, backgroundColor: COLORS.white },
});
