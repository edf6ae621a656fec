/*
 * Draws one button whose label and target both hang on withdrawalAfter, so they have to change
 * together: a withdrawal opens by its id, anything else leads to the landing page.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { TradeWithRole } from '../records';
import { withdrawalAfter } from './situation';

/** The way on from a trade that came to nothing: to others, or to the withdrawal that it was for. */
export function SeeOtherOffers({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { role, trade } = tradeWithRole;
  const stateGo = useStateGo();
  const withdrawal = withdrawalAfter(tradeWithRole);
  // The side follows the reader's role, not taker_side: a buyer of 'btc' gets { mode: 'btc', type:
  // 'buy' } even if the offer was their own.
  const payload = { mode: trade.coin_currency, type: role === 'buyer' ? 'buy' : 'sell' };
  return (
    <View style={styles.wayOn}>
      <Button
        testID="see-other-offers"
        fullWidth
        title={translate(withdrawal ? 'trade_see_withdrawal' : 'trade_choose_offer')}
        onPress={() =>
          stateGo(
            withdrawal
              ? { type: 'root.fiatWithdrawalDetails', payload: { id: withdrawal.id } }
              : { type: 'root.landing', payload },
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ wayOn: { paddingHorizontal: 16, paddingBottom: 16 } });
