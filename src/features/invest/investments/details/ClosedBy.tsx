import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { liquidatedLossPercentage, profitPercentage } from '../figures';
import type { InvestmentRecord } from '../records';

/** A payout is rounded to cents, so that a limit of 20% may end at 19.995%. */
const ROUNDING = 0.01;

/** Which of its limits closed an investment. It ends exactly there, so the profit tells. */
function limitReached(investment: InvestmentRecord) {
  const { auto_close_upper_pnl_percentage: upper, auto_close_lower_pnl_percentage: lower } = investment;
  const profit = profitPercentage(investment);
  const leverage = investment.margin_leverage;
  if (upper !== null && profit >= upper - ROUNDING) return 'take_profit';
  if (lower !== null && profit <= lower + ROUNDING) return 'stop_loss';
  const isLiquidated = leverage > 1 && profit <= -liquidatedLossPercentage(leverage) * leverage + ROUNDING;
  return isLiquidated ? 'liquidation' : undefined;
}

/** Tells who did not close an investment themselves why it is closed. */
export function ClosedBy({ investment }: { investment: InvestmentRecord }) {
  const limit = limitReached(investment);
  if (!limit) return null;
  return (
    <AlertSection
      hideCloseBtn
      type={limit === 'liquidation' ? 'warning' : 'info'}
      content={translate(`investment_closed_by_${limit}`)}
    />
  );
}
