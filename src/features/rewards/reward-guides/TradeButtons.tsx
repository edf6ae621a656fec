/*
 * Offers buying, selling and swapping as buttons that open the landing page in the matching mode.
 * Guides use it for their trading step and pass the function that closes them.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

/** The three ways to trade. */
export function TradeButtons({ onLeave }: { onLeave(): void }) {
  const stateGo = useStateGo();
  // Called with a payload while rendering, it returns the handler; nothing moves before the press.
  // The handler moves first and then lets the guide close.
  const go = (payload: Record<string, string>) => () => {
    stateGo({ type: 'root.landing', payload });
    onLeave();
  };
  return (
    <View style={styles.row}>
      <Button
        size="small"
        backgroundColor="green500"
        title={translate('landing_buy_now')}
        onPress={go({ mode: 'btc', type: 'buy' })}
      />
      <Button
        size="small"
        backgroundColor="red500"
        title={translate('landing_sell_now')}
        onPress={go({ mode: 'btc', type: 'sell' })}
      />
      <Button size="small" title={translate('landing_swap_now')} onPress={go({ mode: 'swap' })} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
