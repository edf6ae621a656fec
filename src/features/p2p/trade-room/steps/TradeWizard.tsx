import { translate } from '@/i18n';
import { StepWizard } from '@/ui/shared/StepWizard';
import { getTradePhaseByTradeStatus } from '../model/status';
import { displayedFor } from '../model/viewer';
import { isUncertain, mustNotPay } from '../now/situation';
import type { TradeWithRole } from '../records';
import { buildStepList, type TradeStep, withCurrentStep } from './buildStepList';

interface WizardProps {
  tradeWithRole: TradeWithRole;
}

const endOf = ({ trade }: TradeWithRole) => {
  if (trade.is_payment_stopped) return 'stopped';
  const phase = getTradePhaseByTradeStatus(trade.status);
  if (phase === 'released') return 'done';
  return phase === 'cancelled' ? 'stopped' : undefined;
};

/** A buyer who pays from the wallet has nothing to accept: the money has to be there, and only then the coin is locked. */
const paidFromWallet = ({ trade }: TradeWithRole, steps: TradeStep[]) =>
  steps.map(step => {
    if (step.stepName === 'trade_seller_deposit')
      return { ...step, translatedStepName: translate('trade_buyer_step_money') };
    const isAccepted = step.stepName !== 'trade_wait_for_buyer' || trade.enable_picking_checkpoint;
    return isAccepted ? step : { ...step, translatedStepName: translate('trade_seller_deposit') };
  });

export function SellerTradeWizard({ tradeWithRole }: WizardProps) {
  const { stepList, currentStep } = buildStepList(tradeWithRole);
  const steps = tradeWithRole.trade.use_fiat_deposit ? paidFromWallet(tradeWithRole, stepList) : stepList;
  return <StepWizard step={currentStep} stepList={steps} end={endOf(tradeWithRole)} showStepByStep={false} />;
}

/** A buyer thinks of three things: that the coin is safe, that they have to pay, and that they get it. */
export function BuyerTradeWizard({ tradeWithRole }: WizardProps) {
  const { status, enable_picking_checkpoint, is_reopened, use_fiat_deposit, coin_currency } = tradeWithRole.trade;
  const coin = displayedFor(tradeWithRole, coin_currency); // whoever deposits money gets no coins
  // Who pays from the wallet may wait for the seller's coin: then it isn't their money that is missing.
  const beginsWithCoin = !use_fiat_deposit || status === 'awaiting' || status === 'aborted';
  const named = (stepName: 'trade_buyer_step_locked' | 'trade_buyer_step_get') => ({
    stepName,
    translatedStepName: translate(stepName, { coin }),
  });
  const { stepList, currentStep } = withCurrentStep(
    [
      {
        ...(beginsWithCoin ? named('trade_buyer_step_locked') : { stepName: 'trade_buyer_step_money' as const }),
        testID: 'step-coin-locked',
        statuses: ['awaiting', 'aborted', 'awaiting_fiat', 'aborted_fiat'],
      },
      enable_picking_checkpoint &&
        !is_reopened && {
          stepName: 'trade_buyer_step_accept',
          testID: 'step-accept',
          statuses: ['unpaid', 'unpicked'],
        },
      {
        // Whoever may have paid already, or must not pay, doesn't read that it is their turn.
        stepName: mustNotPay(tradeWithRole) || isUncertain(tradeWithRole) ? 'payment' : 'trade_buyer_step_pay',
        testID: 'step-pay',
        statuses: ['unpaid', 'picked', 'unpicked', 'cancelled', 'cancelled_automatically'],
      },
      { ...named('trade_buyer_step_get'), testID: 'step-get', statuses: ['paid', 'disputed', 'released'] },
    ],
    status,
  );
  return <StepWizard step={currentStep} stepList={stepList} end={endOf(tradeWithRole)} />;
}
