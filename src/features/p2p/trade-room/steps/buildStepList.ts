import { isFiatToken } from '@/core/amounts/currencies';
import { translate } from '@/i18n/translate';
import type { WizardStep } from '@/ui/shared/StepWizard';
import { displayedFor } from '../model/viewer';
import { isUncertain } from '../now/situation';
import type { TradeStatus, TradeWithRole } from '../records';

/** One step on the way of a trade. */
export interface TradeStep extends WizardStep {
  /** Where the trade stands while this is the step it is at. */
  statuses: readonly TradeStatus[];
}

interface StepList {
  stepList: TradeStep[];
  currentStep: number;
}

type Step = Omit<TradeStep, 'activeValue'>;

/** Numbers the steps and finds the one that a trade is at: the first that knows its status, else the first of all. */
export function withCurrentStep(steps: (Step | false | undefined)[], status: TradeStatus): StepList {
  const stepList = steps
    .filter((step): step is Step => Boolean(step))
    .map((step, activeValue) => ({ ...step, activeValue }));
  return { stepList, currentStep: stepList.find(({ statuses }) => statuses.includes(status))?.activeValue ?? 0 };
}

/** The way of a trade as its seller sees it. */
export function buildStepList(one: TradeWithRole): StepList {
  const { trade } = one;
  const { coin_currency, taker_side, status } = trade;
  const coin = displayedFor(one, coin_currency);
  const isFiatDeposit = trade.use_fiat_deposit && taker_side === 'buy';
  const isWithdrawal = isFiatToken(coin_currency) && taker_side === 'sell';
  const paymentStep = isWithdrawal ? 'trade_seller_fiat_token_wait_for_payment' : 'trade_seller_wait_for_payment';
  return withCurrentStep(
    [
      { stepName: 'trade_initialize', testID: 'step-wait-for-seller', statuses: ['awaiting', 'aborted'] },
      {
        stepName: 'trade_seller_deposit',
        // Whoever takes money out of their wallet has no coins in this.
        ...(isFiatToken(coin_currency) && { translatedStepName: translate('trade_buyer_step_locked', { coin }) }),
        testID: 'step-deposit',
        statuses: ['awaiting_fiat', 'aborted_fiat'],
      },
      (isFiatDeposit || (trade.enable_picking_checkpoint && !trade.is_reopened)) && {
        stepName: 'trade_wait_for_buyer',
        testID: 'step-wait-for-buyer-fiat',
        statuses: ['unpaid', 'unpicked', 'cancelled', 'cancelled_automatically'],
      },
      {
        stepName: isUncertain(one) ? 'payment' : paymentStep,
        testID: 'step-wait-for-payment',
        statuses: ['picked', 'paid', 'unpaid', 'unpicked', 'cancelled', 'cancelled_automatically'],
      },
      {
        stepName: 'trade_seller_release',
        translatedStepName: translate('trade_seller_release', { COIN: coin }),
        testID: 'step-release',
        statuses: ['disputed', 'released'],
      },
    ],
    status,
  );
}
