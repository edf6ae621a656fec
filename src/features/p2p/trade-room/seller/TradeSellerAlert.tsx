import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { amountToSendFor, displayedFor, isDepositClosed, lacksMoneyToSell } from '../model';
import type { TradeWithRole } from '../records';

/** What a seller must know at this moment: what to deposit, and what to look at before the coin goes. */
export function TradeSellerAlert({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { trade, partner } = tradeWithRole;
  const coin = displayedFor(tradeWithRole, trade.coin_currency);
  const contents = {
    // Money has no address: it comes from a bank into the wallet.
    awaiting: () =>
      !lacksMoneyToSell(tradeWithRole) &&
      !isDepositClosed(tradeWithRole) &&
      translate('trade_deposit', {
        buyer_username: partner.username,
        coin,
        coin_amount: amountToSendFor(tradeWithRole).formattedAmount,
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
