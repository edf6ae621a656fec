/*
 * Draws the head of the home page's list with the same `columns` styles as its rows, so that each
 * label stands over its values. The price label names the currency in capitals: `usd` gives
 * `(USD)` after the translated word.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { columns } from './columns';

/** What the columns of the home page's list show. */
export const LandingHeader = ({ fiatCurrency }: { fiatCurrency: string }) => (
  <View testID="coin-list-header" style={[columns.row, columns.wraps, styles.head]}>
    <View style={[columns.coin, columns.wholeCode]}>
      <VText type="l5" color="text500">
        {translate('coin_list_label_coin')}
      </VText>
    </View>
    <View style={columns.price}>
      <VText type="l5" color="text500">
        {`${translate('price')} (${fiatCurrency.toUpperCase()})`}
      </VText>
    </View>
    <View style={columns.change}>
      <VText type="l5" color="text500">
        {translate('twenty_four_hour')}
      </VText>
    </View>
  </View>
);

const styles = StyleSheet.create({ head: { height: 32 } });
