/*
 * Shows the buyer where the bought coin went, read from the trade's coin_withdrawal record. An
 * external delivery gets a card with its address, an internal one a line of text, and a trade
 * without an operation gets the way back to the wallet. These checks are independent of each
 * other, so more than one part can show. Details are drawn for two statuses: scheduled, with a
 * countdown, and processed, with a link to the address.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { displayCurrencyName } from '@/core/amounts';
import { selectUserP2PV2Enabled } from '@/core/session';
import { beforeValue, translate, withColon } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';
import { deliveryTime } from '../model';
import { purposeOf } from '../now/situation';
import { TradeBackToWallet } from '../now/TradeBackToWallet';
import type { TradeWithRole } from '../records';
import { CoinAddressLink } from './CoinAddressLink';

interface Props {
  tradeWithRole: TradeWithRole;
}

/**
 * Falls back to an empty string, so the translated sentences are never handed undefined as the
 * coin.
 */
const coinNameOf = ({ trade }: TradeWithRole) => displayCurrencyName(trade.coin_currency) ?? '';

/** Where the bought coin is: in the wallet, with another user, or on its way to an address outside. */
export function TradeCoinWithdrawalStatus({ tradeWithRole }: Props) {
  const isNewer = useSelector(selectUserP2PV2Enabled);
  // May be missing altogether. Each check below uses ?. for that: without a record nothing counts
  // as external or internal, and has_operation counts as false, so the way back to the wallet is
  // shown.
  const { coin_withdrawal: delivery } = tradeWithRole;
  const coin = coinNameOf(tradeWithRole);
  return (
    <View style={styles.parts}>
      {delivery?.external && (
        <Card>
          <TradeCoinWithdrawalDetails tradeWithRole={tradeWithRole} />
        </Card>
      )}
      {delivery?.internal && !isNewer && <VText align="center">{translate('btc_sent_internally', { coin })}</VText>}
      {!delivery?.has_operation && (
        <>
          {!isNewer && !delivery?.internal && !purposeOf(tradeWithRole) && (
            <VText align="center">{translate('btc_credited', { coin })}</VText>
          )}
          <TradeBackToWallet investmentRef={tradeWithRole.investment_ref} />
        </>
      )}
    </View>
  );
}

function TradeCoinWithdrawalDetails({ tradeWithRole }: Props) {
  // The ?? {} lets the fields be read without a record: status is then undefined and nothing is
  // drawn.
  const { status, coin_address = '', coin_currency = '', coin_layer } = tradeWithRole.coin_withdrawal ?? {};
  const coin = coinNameOf(tradeWithRole);
  const time = deliveryTime(tradeWithRole);
  // The timer takes milliseconds. A delivery 90 seconds ahead starts at 90000; one that is past,
  // or has no time, starts at 0 instead of below it. The key mounts a fresh timer when the
  // delivery time changes, because the remaining time is only handed over as a starting value.
  if (status === 'scheduled')
    return (
      <View style={styles.lines}>
        <VText>
          {beforeValue(translate('coin_withdrawal_will_be_sent_to', { coin }))}
          <VText bold>{coin_address}</VText>
        </VText>
        <VText>
          {beforeValue(translate('btc_will_be_sent_in', { coin }))}
          <VText bold>
            <CountdownTimer
              key={time}
              initialTimeRemaining={Math.max(0, (time ?? 0) - Date.now())}
              interval={30}
              withMillisecond
              splitMillisecondWithDot
            />
          </VText>
        </VText>
      </View>
    );
  if (status !== 'processed') return null;
  return (
    <View style={styles.lines}>
      <VText>{withColon(translate('trade_btc_withdrew_to', { coin }))}</VText>
      <CoinAddressLink coinAddress={coin_address} coinCurrency={coin_currency} coinLayer={coin_layer} />
    </View>
  );
}

const styles = StyleSheet.create({ parts: { gap: 12 }, lines: { gap: 4 } });
