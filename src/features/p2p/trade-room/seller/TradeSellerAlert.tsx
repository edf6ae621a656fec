import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { displayedFor } from '../model';
import { useCoinToSend } from '../now/useCoinToSend';
import type { TradeWithRole } from '../records';

/** What a seller must know at this moment: what to deposit, and what to look at before the coin goes. */
export function TradeSellerAlert({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { trade, partner } = tradeWithRole;
  const { toSend } = useCoinToSend(tradeWithRole);
  const coin = displayedFor(tradeWithRole, trade.coin_currency);
  const contents = {
    awaiting: () =>
      toSend &&
      translate('trade_deposit', {
        buyer_username: partner.username,
        coin,
        coin_amount: toSend.formattedAmount,
      }),
    // Whoever is paid with a gift card has no account to look at.
    unpaid: () => !trade.gift_card_type && translate('release_when_get_paid', { coin }),
    paid: () => !trade.gift_card_type && translate('warning_before_release_trade'),
  };
  const content = Object.hasOwn(contents, trade.status) && contents[trade.status as keyof typeof contents]();
  return (
    content && (
      <View style={styles.alert}>
        <AlertSection type="warning" hideCloseBtn content={content} />
      </View>
    )
  );
}

const styles = StyleSheet.create({ alert: { marginBottom: 12 } });
