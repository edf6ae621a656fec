/*
 * Puts the facts of one trade into a card, one row under another. Each amount row, like the title
 * and the status, receives the whole tradeWithRole and works out its own content; what is decided
 * here is their order and which optional rows appear. The deposit fee, the transfer fee and the
 * pair of tax rows depend on separate conditions, so a trade can show several of them or none.
 */
import { formatDateString } from '@/core/dates';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Card } from '@/ui/kit/Card';
import { isTradeFiatTokenCurrency, useTradeShouldShowDepositFee } from '../model';
import type { TradeWithRole } from '../records';
import {
  TradeInfoBeforeTdsDeductionContainer,
  TradeInfoDepositFeeContainer,
  TradeInfoPriceContainer,
  TradeInfoQuantityReceiveContainer,
  TradeInfoQuantitySendContainer,
  TradeInfoTdsDeductionContainer,
  TradeInfoTransferFeeContainer,
} from './amounts';
import { RowItem, RowItemLabel, RowItemValue } from './RowItem';
import { TradeInfoReferrenceView } from './TradeInfoReferrenceView';
import { TradeInfoStatusContainer } from './TradeInfoStatusContainer';
import { TradeInfoTitleContainer } from './TradeInfoTitleContainer';

/** What was agreed in a trade. */
export const TradeInfoContainer = withComponentMemo(({ tradeWithRole }: { tradeWithRole: TradeWithRole }) => {
  const { trade } = tradeWithRole;
  // A missing amount becomes NaN, and NaN > 0 is false, so it hides the tax rows just as '0' does;
  // '0.00001' shows them.
  const isTaxed = Number(trade.tds_deduction_coin_amount) > 0;
  // Called on every render, ahead of the JSX, because a hook must not stand inside a condition.
  const hasDepositFee = useTradeShouldShowDepositFee(tradeWithRole);
  return (
    <Card testID="trade-facts" style={{ gap: 12 }}>
      <TradeInfoTitleContainer tradeWithRole={tradeWithRole} />
      <TradeInfoStatusContainer tradeWithRole={tradeWithRole} />
      <TradeInfoQuantitySendContainer tradeWithRole={tradeWithRole} />
      <TradeInfoQuantityReceiveContainer tradeWithRole={tradeWithRole} />
      <TradeInfoPriceContainer tradeWithRole={tradeWithRole} />
      {hasDepositFee && <TradeInfoDepositFeeContainer tradeWithRole={tradeWithRole} />}
      {isTradeFiatTokenCurrency(tradeWithRole) && <TradeInfoTransferFeeContainer tradeWithRole={tradeWithRole} />}
      {isTaxed && (
        <>
          <TradeInfoBeforeTdsDeductionContainer tradeWithRole={tradeWithRole} />
          <TradeInfoTdsDeductionContainer tradeWithRole={tradeWithRole} />
        </>
      )}
      <TradeInfoReferrenceView tradeRef={trade.ref} />
      <TradeInfoTimeView createdAt={formatDateString(trade.created_at)} />
    </Card>
  );
}, 'TradeInfoContainer');

/**
 * Takes finished text: the container has already run created_at through formatDateString, so the
 * format is chosen there.
 */
const TradeInfoTimeView = withComponentMemo(
  ({ createdAt }: { createdAt: string }) => (
    <RowItem
      testID="trade-info-time"
      label={<RowItemLabel text={translate('time')} />}
      value={<RowItemValue text={createdAt} />}
    />
  ),
  'TradeInfoTimeView',
);
