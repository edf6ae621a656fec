import { StyleSheet, View } from 'react-native';
import { displayCurrencyName } from '@/core/amounts';
import { translate } from '@/i18n';
import { AutoStackedInlineList } from '@/ui/classic/AutoStackedInlineList';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { PlainText } from '@/ui/classic/PlainText';

export const DepositHead = ({ coin }: { coin: string }) => (
  <View style={styles.head}>
    <AutoStackedInlineList breakpoint="sm">
      <PlainText bold size={24} color="success" transform="uppercase">
        {`[${translate('deposit')}]`}
      </PlainText>
      <CoinIconWithText icon={coin} size={24}>
        <PlainText size={16} transform="uppercase">
          {displayCurrencyName(coin)}
        </PlainText>
      </CoinIconWithText>
    </AutoStackedInlineList>
  </View>
);

const styles = StyleSheet.create({ head: { paddingBottom: 12 } });
