import { Pressable, StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { CoinIcon } from '@/ui/kit/CoinIcon';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { inCoin } from '../../coin-input';
import type { EarnFund } from '../records';

interface Props {
  fund: EarnFund;
  detailsDisplayed: boolean;
  toggleDetails(): void;
  isLoggedIn: boolean;
}

export const FundItemBasicInfo = ({ fund, detailsDisplayed, toggleDetails, isLoggedIn }: Props) => (
  <Pressable role="button" aria-expanded={detailsDisplayed} onPress={toggleDetails} style={styles.row}>
    <CoinIcon coin={fund.coin_currency} size={32} />
    <View style={styles.name}>
      <VText bold>{fund.name}</VText>
      <VText type="l4" color="text500">
        {displayCurrency(fund.coin_currency)}
      </VText>
    </View>
    {isLoggedIn && (
      <View style={styles.holding}>
        <VText type="l4" color="text500">
          {translate('fund_you_have')}
        </VText>
        <VText bold testID={`holding-${fund.id}`}>
          {inCoin(fund.current_user_asset_value, fund.coin_currency)}
        </VText>
      </View>
    )}
    <Icon name={detailsDisplayed ? 'chevron-up' : 'chevron-down'} size={20} color="text500" />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  name: { flex: 1, gap: 2 },
  holding: { alignItems: 'flex-end', gap: 2 },
});
