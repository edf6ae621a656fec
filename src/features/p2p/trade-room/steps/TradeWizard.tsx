import { StepWizard } from '@/ui/shared/StepWizard';
import { getTradePhaseByTradeStatus } from '../model/status';
import type { TradeWithRole } from '../records';
import { buildStepList, withCurrentStep } from './buildStepList';

interface WizardProps {
  tradeWithRole: TradeWithRole;
}

const endOf = ({ trade }: TradeWithRole) => {
  if (trade.is_payment_stopped) return 'stopped';
  const phase = getTradePhaseByTradeStatus(trade.status);
  if (phase === 'released') return 'done';
  return phase === 'cancelled' ? 'stopped' : undefined;
};

export function SellerTradeWizard({ tradeWithRole }: WizardProps) {
  const { stepList, currentStep } = buildStepList(tradeWithRole.trade);
  return <StepWizard step={currentStep} stepList={stepList} end={endOf(tradeWithRole)} showStepByStep={false} />;
}

/** A buyer thinks of three things: that the coin is safe, that they have to pay, and that they get it. */
export function BuyerTradeWizard({ tradeWithRole }: WizardProps) {
  const { status, enable_picking_checkpoint, use_fiat_deposit } = tradeWithRole.trade;
  const { stepList, currentStep } = withCurrentStep(
    [
      {
        stepName: use_fiat_deposit ? 'trade_buyer_step_money' : 'trade_buyer_step_locked',
        testID: 'step-coin-locked',
        statuses: ['awaiting', 'aborted', 'awaiting_fiat', 'aborted_fiat'],
      },
      enable_picking_checkpoint && {
        stepName: 'trade_buyer_step_accept',
        testID: 'step-accept',
        statuses: ['unpaid', 'unpicked'],
      },
      {
        stepName: 'trade_buyer_step_pay',
        testID: 'step-pay',
        statuses: ['unpaid', 'picked', 'unpicked', 'cancelled', 'cancelled_automatically'],
      },
      { stepName: 'trade_buyer_step_get', testID: 'step-get', statuses: ['paid', 'disputed', 'released'] },
    ],
    status,
  );
  return <StepWizard step={currentStep} stepList={stepList} end={endOf(tradeWithRole)} />;
}
