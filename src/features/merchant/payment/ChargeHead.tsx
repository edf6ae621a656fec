import { StyleSheet, View } from 'react-native';
import { formatFiatAmount } from '@/core/amounts';
import { getTradePhaseByTradeStatus } from '@/features/p2p/trade-room/model';
import { translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { MerchantPaymentCountDownTimer, MerchantStanding } from '../branding';
import { amountText } from '../received';
import type { MerchantCharge } from './records';

interface Props {
  charge: MerchantCharge;
  /** The time is up: the server says what that means. */
  onDeadline(): void;
}

/** A trade that has locked the coin pays the charge whenever it ends: its buyer needn't hurry for this. */
const isBoughtInTime = ({ trade_with_role: trade }: MerchantCharge) =>
  getTradePhaseByTradeStatus(trade?.trade.status) === 'locked';

/** The first thing to read: how much, to whom, and until when. */
export const ChargeHead = ({ charge, onDeadline }: Props) => (
  <Card style={styles.head}>
    <VText color="text600" heading={PAGE_HEADING}>
      {translate('merchant_pay_to', { name: charge.merchant_name })}
    </VText>
    <MerchantStanding isVerified={charge.merchant_verified} />
    <View style={styles.amounts}>
      <VText type="d4" style={styles.figures}>
        {amountText(charge.coin_amount, charge.coin_currency)}
      </VText>
      {charge.price_type === 'fiat' && charge.fiat_amount && (
        <VText color="text600">
          {`~ ${formatFiatAmount(charge.fiat_amount, charge.fiat_currency ?? '', { unitFormat: 'unit' })}`}
        </VText>
      )}
    </View>
    {charge.description && <VText>{charge.description}</VText>}
    {charge.status === 'pending' && !isBoughtInTime(charge) && (
      <MerchantPaymentCountDownTimer
        deadlineRemainingSeconds={charge.deadline_remaining_seconds}
        knownAt={charge.known_at}
        onComplete={onDeadline}
      />
    )}
  </Card>
);

const styles = StyleSheet.create({
  head: { gap: 4 },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  figures: { fontVariant: ['tabular-nums'] },
});
