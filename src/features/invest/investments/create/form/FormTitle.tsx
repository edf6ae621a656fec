import { useFormikContext } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { displayCurrencyName, toLowerCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { selectAltcoinListMap } from '../../coins';
import { useCreateScreen } from '../InvestmentCreateProvider';
import type { InvestmentValues } from './calculations';

/** Says in which coin, and lets the user choose another. */
export function FormTitle() {
  const { baseCoin } = useFormikContext<InvestmentValues>().values;
  const { showCoinDialog } = useCreateScreen();
  const investingCoin = useSelector(selectAltcoinListMap)[baseCoin];
  return (
    <View style={styles.line}>
      <View style={styles.title}>
        <CoinIconWithText icon={toLowerCase(baseCoin)} size={32} spacing="md">
          {/* The phone's header is the title of the page. */}
          <VText heading={isNativeApp ? 2 : 1} size={24} bold style={styles.words}>
            {translate('you_re_investing_form_title', {
              coinName: investingCoin?.name ?? displayCurrencyName(baseCoin),
            })}
          </VText>
        </CoinIconWithText>
      </View>
      <Button
        testID="btn-select-altcoin"
        type="light"
        size="extra-small"
        accessibilityLabel={translate('invest_other_coin')}
        left={<Icon name="edit" size={16} />}
        onPress={showCoinDialog}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1 },
  words: { flexShrink: 1, lineHeight: 32 },
});
