import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatCoinAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { VText } from '@/ui/kit/VText';
import { type SentCoin, SentCoinStatus, standingOf } from '../standing';

/** What the receiver gets, and how it stands. */
export function SentCoinHead({ title, sent }: { title: string; sent: SentCoin }) {
  const { coin_amount, coin_currency } = sent;
  const { note } = standingOf(sent);
  return (
    <View style={styles.head}>
      {/* The phone's header says it already. */}
      {!isNativeApp && (
        <VText heading={1} type="l3" color="text500">
          {title}
        </VText>
      )}
      <VText
        heading={isNativeApp ? 1 : undefined}
        type="d4"
      >{`${formatCoinAmount(coin_amount, coin_currency)} ${displayCurrency(coin_currency)}`}</VText>
      <View aria-live="polite" style={styles.standing}>
        <SentCoinStatus sent={sent} />
        {note && <VText color="text600">{translate(note)}</VText>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ head: { gap: 4 }, standing: { gap: 8, marginTop: 4 } });
