/*
 * Chooses between two layouts of the buyer's part of a trade by a flag of the user, and words the
 * countdown for both. Each layout hands TradeNow a countdown and, as children, what stands with
 * it. The title comes from countdownTitle, where the first case that fits wins, so the order of
 * its tests matters. An undefined title means that no time is shown in either layout.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import { getBuyerTitleByStatus, isDepositClosed, isTradeClosed, isTradeFiatTokenCurrency } from '../model';
import { factsOf, hasArrived, isUncertain, mustNotPay, waitsForBank } from '../now/situation';
import { TradeNow } from '../now/TradeNow';
import type { TradeWithRole } from '../records';
import { CountdownView } from '../time/Countdown';
import { HeadInfoContainer } from './HeadInfoContainer';
import { ShortInfoView } from './ShortInfoView';
import { TradeCoinWithdrawalStatus } from './TradeCoinWithdrawalStatus';

interface Props {
  tradeWithRole: TradeWithRole;
}

/** What the buyer's time is for. */
function countdownTitle(one: TradeWithRole) {
  // What has arrived is theirs in seconds: nobody has to hurry.
  if (hasArrived(one)) return undefined;
  // Stands before the tests below, so a paid trade that waits for the bank gets these words even
  // if one of them would hold too. A paid trade that does not wait goes on down.
  if (one.trade.status === 'paid' && waitsForBank(one)) return translate('trade_time_bank_reports', factsOf(one));
  // Has to come before the tests of the status: an awaiting trade that must not be paid gets the
  // neutral words here, not those about the seller's deposit.
  if (mustNotPay(one) || isDepositClosed(one) || isUncertain(one)) return translate('time_remaining');
  // An agent who lacks money has no coins to deposit.
  if (one.trade.status === 'awaiting')
    return isTradeFiatTokenCurrency(one)
      ? translate('time_remaining')
      : translate('trade_time_seller_deposits', factsOf(one));
  return one.trade.status === 'awaiting_fiat' ? translate('trade_time_add_money') : getBuyerTitleByStatus(one);
}

/** What the buyer reads and does, by the phase of the trade. */
export const BuyerPhaseContent = (props: Props) =>
  useSelector(selectUserP2PV2Enabled) ? <NewerContent {...props} /> : <ClassicContent {...props} />;

/**
 * A disputed trade keeps its bar, in red and without a running clock. Closed trades are not sorted
 * out here, unlike in ClassicContent.
 */
function NewerContent({ tradeWithRole }: Props) {
  const { status } = tradeWithRole.trade;
  const isDisputed = status === 'disputed';
  return (
    <TradeNow
      tradeWithRole={tradeWithRole}
      countdown={
        <HeadInfoContainer
          tradeWithRole={tradeWithRole}
          countdownTitle={countdownTitle(tradeWithRole)}
          showTimer={!isDisputed}
          backgroundColor={isDisputed ? 'red100' : 'yellow100'}
        />
      }
    >
      {status === 'released' && <TradeCoinWithdrawalStatus tradeWithRole={tradeWithRole} />}
    </TradeNow>
  );
}

/**
 * The title is tested before CountdownView is rendered, so that one does not appear without words.
 * Closed and disputed trades have no countdown here at all.
 */
const ClassicContent = ({ tradeWithRole }: Props) => (
  <TradeNow
    tradeWithRole={tradeWithRole}
    countdown={
      !isTradeClosed(tradeWithRole.trade.status) &&
      tradeWithRole.trade.status !== 'disputed' &&
      countdownTitle(tradeWithRole) && (
        <View style={styles.countdown}>
          <CountdownView tradeWithRole={tradeWithRole} title={countdownTitle(tradeWithRole)} />
        </View>
      )
    }
  >
    <ShortInfoView trade={tradeWithRole.trade} showTradeShortInfo />
    {tradeWithRole.trade.status === 'released' && <TradeCoinWithdrawalStatus tradeWithRole={tradeWithRole} />}
  </TradeNow>
);

const styles = StyleSheet.create({ countdown: { paddingTop: 16, paddingHorizontal: 16 } });
