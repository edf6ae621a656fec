/*
 * Shows the sent amount in large type with its status and an optional note below. The amount is
 * the one without the fee, so a withdrawal of 100 with a fee of 1 reads 100 here and 101 among the
 * facts.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatCoinAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { type SentCoin, SentCoinStatus, standingOf } from '../standing';

/** What the receiver gets, and how it stands. */
export function SentCoinHead({ sent }: { sent: SentCoin }) {
  const { coin_amount, coin_currency } = sent;
  // A text key, translated where it is drawn; without one the line is left out.
  const { note } = standingOf(sent);
  return (
    <View style={styles.head}>
      <VText type="d4">{`${formatCoinAmount(coin_amount, coin_currency)} ${displayCurrency(coin_currency)}`}</VText>
      <View aria-live="polite" style={styles.standing}>
        <SentCoinStatus sent={sent} />
        {note && <VText color="text600">{translate(note)}</VText>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ head: { gap: 4 }, standing: { gap: 8, marginTop: 4 } });
