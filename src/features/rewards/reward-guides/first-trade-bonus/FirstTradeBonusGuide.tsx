/*
 * Shows the two steps to the first trade bonus, trading and being paid, in a sheet that a flag in
 * the store opens and closes. The hook gives other components the same two switches. Choosing a
 * way to trade closes the sheet as well.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Stepper } from '@/ui/kit/Stepper';
import { rewardText } from '../../referral-program';
import { GuideSheet } from '../GuideSheet';
import { TradeButtons } from '../TradeButtons';
import { toggleFirstTradeBonusGuide } from './actions';
import { selectFirstTradeBonusCampaign, selectFirstTradeBonusGuideVisible } from './slice';

/**
 * Wraps the one toggle action, so callers needn't know its true and false.
 */
export function useFirstTradeBonusGuide() {
  const dispatch = useDispatch();
  return {
    showFirstTradeBonusGuide: () => void dispatch(toggleFirstTradeBonusGuide(true)),
    hideFirstTradeBonusGuide: () => void dispatch(toggleFirstTradeBonusGuide(false)),
  };
}

/** How the bonus for a first trade gets into the wallet. */
export function FirstTradeBonusGuide() {
  const campaign = useSelector(selectFirstTradeBonusCampaign);
  const { hideFirstTradeBonusGuide: hide } = useFirstTradeBonusGuide();
  const isVisible = useSelector(selectFirstTradeBonusGuideVisible);
  // Stands below the hooks, which have to run in the same order on every render, with or without a
  // campaign.
  if (!campaign) return null;
  const amount = rewardText(campaign.max_bonus_amount, campaign.coin_currency);
  // When the percentage is missing or 0, the text names just the highest amount.
  const { bonus_percentage: percentage } = campaign;
  const description = percentage
    ? translate('first_trade_bonus_share', { percentage, amount })
    : translate('first_trade_bonus_up_to', { amount });
  const steps = [
    { title: translate('first_trade_bonus_trade'), extra: <TradeButtons onLeave={hide} /> },
    { title: translate('first_trade_bonus_paid'), description },
  ];
  // The stepper gets no current step, since nothing here looks at how far the user has come.
  return (
    <GuideSheet isVisible={isVisible} onHide={hide}>
      <Stepper direction="vertical" items={steps} />
    </GuideSheet>
  );
}
