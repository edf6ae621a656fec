/*
 * Offers a button that leads from a trade back to the landing page, set to the same coin and the
 * same side as before.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/app-state';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { TradeWithRole } from '../records';

/** The way on from a trade that came to nothing. */
export function SeeOtherOffers({ tradeWithRole: { role, trade } }: { tradeWithRole: TradeWithRole }) {
  const stateGo = useStateGo();
  // Someone who was the buyer gets `buy` and anyone else `sell`, so the search goes on in the same
  // direction.
  const payload = { mode: trade.coin_currency, type: role === 'buyer' ? 'buy' : 'sell' };
  return (
    <View style={styles.wayOn}>
      <Button
        testID="see-other-offers"
        fullWidth
        title={translate('trade_choose_offer')}
        onPress={() => stateGo({ type: 'root.landing', payload })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ wayOn: { paddingHorizontal: 16, paddingBottom: 16 } });
