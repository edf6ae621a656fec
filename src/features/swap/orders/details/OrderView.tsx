/*
 * Lays out one order and hands the same order, expected amount and way to swap back to the parts
 * that need them. The hooks at the top run for any order, whatever its standing, and the standing
 * then decides which parts appear. On wide web screens the parts stand in two columns, elsewhere
 * below one another.
 */
import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { WrapperContent } from '@/features/wallet/fiat/on-its-way';
import { loadWords, translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { Card } from '@/ui/kit/Card';
import { useLgScreen } from '@/ui/kit/config/screens';
import { later } from '@/ui/shared/later';
import { PageWithNextStep } from '@/ui/shared/PageWithNextStep';
import type { SwapOrder } from '../records';
import { isHalted, isOpenOrder } from '../standing';
import { useExpectedAmount, useLiveMarket, useSwapBack } from '../swap-back';
import { AskForReview } from './AskForReview';
import { MayLeave } from './head/MayLeave';
import { OrderResult } from './head/OrderResult';
import { TransactionStatusHeaderView } from './head/TransactionStatusHeaderView';
import { OrderFacts } from './rows/OrderFacts';
import { SwapDetailMoreDetail } from './rows/SwapDetailMoreDetail';
import { SwapDetailFieldActionButtons } from './SwapDetailFieldActionButtons';
import { useWayBack } from './useWayBack';

/**
 * The banner's code and its words are fetched together, so that it is not drawn before its texts
 * are there.
 */
const ReferralRewardBanner = later(async () => {
  const [{ ReferralRewardBanner }] = await Promise.all([
    import('@/features/rewards/referral-program'),
    loadWords('rewardsGifts', 'rewards', 'swap'),
  ]);
  return ReferralRewardBanner;
}, null);

/** An order of whatever kind: how it stands, what comes of it, and what its owner can do now. */
export function OrderView({ order }: { order: SwapOrder }) {
  useLiveMarket();
  const user = useCurrentUser();
  const back = useSwapBack(order);
  const mayCome = useExpectedAmount(order);
  // A halted order promises nothing: without an amount `OrderResult` leaves out its sum. The hook
  // above is still called, since it may not depend on the standing.
  const expected = isHalted(order) ? undefined : mayCome;
  // The hook comes first in the condition so that it is called on every platform.
  const isWide = useLgScreen() && isWeb;
  // One element for two places: in a card under the result when wide, else as the next step of the
  // page. Both conditions hang on `isWide`, so it is never shown twice.
  const buttons = <SwapDetailFieldActionButtons order={order} back={back} />;
  return (
    <PageWithNextStep nextStep={!isWide && buttons}>
      <WrapperContent
        title={translate('swap_details')}
        back={useWayBack()}
        head={<TransactionStatusHeaderView order={order} />}
      >
        <View style={isWide && styles.columns}>
          <View style={isWide && styles.main}>
            <OrderResult order={order} amount={expected} />
            {isWide && <Card>{buttons}</Card>}
          </View>
          <View style={isWide && styles.beside}>
            <OrderFacts order={order} expected={expected} back={back} />
            <SwapDetailMoreDetail order={order} />
            {isOpenOrder(order) && !isHalted(order) && <MayLeave />}
            {order.status === 'filled' && <ReferralRewardBanner user={user} />}
            <AskForReview order={order} />
          </View>
        </View>
      </WrapperContent>
    </PageWithNextStep>
  );
}

/**
 * Used only when wide. The columns share the width 7 to 5 after the gap: of 1224 points, 700 and
 * 500.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 24 },
  main: { flex: 7 },
  beside: { flex: 5 },
});
