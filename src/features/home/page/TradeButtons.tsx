import { StyleSheet, View } from 'react-native';
import { getCurrentCoin } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { useMainFeatureEntry } from '@/navigation';
import { Button } from '@/ui/kit/Button';

/** The two things that people come for. */
export function TradeButtons() {
  const stateGo = useStateGo();
  const buying = useMainFeatureEntry();
  const selling = { type: 'root.landing', payload: { mode: getCurrentCoin(), type: 'sell' } };
  return (
    <View style={styles.row}>
      <Button
        title={translate('home_buy')}
        backgroundColor="green500"
        // Where one page serves both, it would open with the side that was last in use.
        onPress={() => stateGo({ ...buying, query: { type: 'buy' } })}
        style={styles.half}
      />
      <Button
        title={translate('home_sell')}
        type="light"
        backgroundColor="white"
        borderColor="gray200"
        titleProps={{ color: 'text900' }}
        onPress={() => stateGo(selling)}
        style={styles.half}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 }, half: { flex: 1 } });
