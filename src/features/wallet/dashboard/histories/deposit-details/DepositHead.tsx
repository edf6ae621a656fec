/*
 * Heads the details with the kind of operation in brackets and the coin's icon and name, both in
 * capitals.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrencyName } from '@/core/amounts';
import { translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { VText } from '@/ui/kit/VText';

/** "[DEPOSIT] TETHER" */
export const DepositHead = ({ coin }: { coin: string }) => (
  <View style={styles.head}>
    <VText type="h6" color="green600">
      {`[${translate('transaction_coin_deposit_operation').toUpperCase()}]`}
    </VText>
    <CoinIconWithText icon={coin} size={24}>
      <VText bold>{displayCurrencyName(coin).toUpperCase()}</VText>
    </CoinIconWithText>
  </View>
);

/**
 * Wraps, so that a long translation or coin name moves to the next line instead of being squeezed.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, paddingBottom: 12 },
});
