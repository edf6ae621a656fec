/*
 * Builds the steps that a reward guide shows to a referrer or a referee. Their order is fixed: a
 * proof of identity where one is needed, then a trade of one's own or the wait for friends, then
 * the reward. The campaign gives the terms and the summary what is known of this user. The store
 * is read with getState while the steps are built, so they are a snapshot, and a later change
 * shows only after another call.
 */
import { displayCurrencyName, toUpperCase } from '@/core/amounts';
import { getServerEnvFromStore } from '@/core/env';
import { selectCurrentUser } from '@/core/session';
import { getState } from '@/core/store';
import { translate } from '@/i18n';
import type { StepperItem } from '@/ui/base/props';
import { rewardText, SwapsCount, selectOwnPromise } from '../referral-program';
import { DAYS_TO_TRADE, type ReferralCampaignSummary, type ReferralProgramCampaign } from '../referral-program/records';
import { hasKycStep, isKycLevel2Required, type KycLevel } from './currentStep';
import { ChatWithFriends, VerifyNow } from './NextPage';
import { ownProof } from './ownProof';
import type { UserRole } from './records';
import { TradeActions } from './TradeActions';

interface Guide {
  userRole: UserRole;
  campaign: ReferralProgramCampaign;
  campaignSummary: Partial<ReferralCampaignSummary>;
  currentStep: number;
  onLeave(): void;
}

/** What somebody has to do for a reward, or to wait for, in order. */
export function getStepItems(guide: Guide): StepperItem[] {
  const { userRole, campaign, currentStep, onLeave } = guide;
  const { kyc_level: kycLevel, skip_referrer_kyc: skipReferrerKyc } = campaign;
  // True when no proof step comes first. A referee then trades at step 1, otherwise at step 2, so
  // the caller has to count currentStep by the same rule.
  const isFirst = !hasKycStep({ kycLevel, skipReferrerKyc, userRole });
  return [
    ...(isFirst ? [] : [proofStep(kycLevel, currentStep, onLeave)]),
    userRole === 'referee' ? tradeStep(guide, currentStep === (isFirst ? 1 : 2)) : waitingStep(guide),
    rewardStep(guide),
  ];
}

/**
 * Past step 1 the text says that this is done, whatever ownProof still asks. The button needs step
 * 1 and something to hand in: with "patience" or "nothing" there is only the text.
 */
function proofStep(kycLevel: KycLevel, currentStep: number, onLeave: () => void): StepperItem {
  const { asked, title, todo } = ownProof(kycLevel, selectCurrentUser(getState()));
  return {
    title,
    description: currentStep > 1 ? translate('successful_setup_profile') : todo,
    extra: currentStep === 1 && (asked === 'phone' || asked === 'documents') && (
      <VerifyNow needsDocument={asked === 'documents'} onLeave={onLeave} />
    ),
  };
}

function tradeStep({ campaign, campaignSummary, onLeave }: Guide, isCurrent: boolean): StepperItem {
  // The terms in the referee's own operation go before those of the campaign, which serve only
  // while the summary has none.
  const value = (campaignSummary.current_user_as_referee_operation ?? campaign)
    .trade_volume_target1_required_trade_volume_in_usdt;
  // The campaign is the one of the user's own country, whichever market they look at.
  const country = selectCurrentUser(getState())?.country_code ?? getServerEnvFromStore('current_country', '');
  // As their wallet calls it. What is paid from a bank counts too.
  const fiat = toUpperCase(getServerEnvFromStore('country_currencies', {})[country]);
  // Chooses the title and the text together; only the text for money names the fiat currency.
  const isForMoney = campaign.applicable_for_on_off_ramp_only;
  return {
    title: translate(isForMoney ? 'buy_sell_swap_crypto_fiat' : 'buy_sell_swap_cryptocurrency'),
    description: isForMoney
      ? translate('buy_or_sell_total_value_with_fiat', { fiat, value })
      : translate('buy_or_sell_total_value', { value }),
    extra: <TradeActions isCurrent={isCurrent} unsupportedPairs={campaign.unsupported_pairs} onLeave={onLeave} />,
  };
}

function waitingStep({ campaign, campaignSummary, onLeave }: Guide): StepperItem {
  // At least two digits: none or an unknown number gives "00", 3 gives "03", and 12 stays as it
  // is.
  const count = String(campaignSummary.number_of_pending_referees ?? 0).padStart(2, '0');
  // Used only if the campaign names a KYC level; without one the text speaks of trading alone.
  const level = isKycLevel2Required(campaign.kyc_level) ? 2 : 1;
  const value = campaign.trade_volume_target1_required_trade_volume_in_usdt;
  return {
    title: translate('wait_for_friends', { count }),
    description: campaign.kyc_level
      ? translate(`they_need_to_kyc_level_${level}_and_trade`, { value, days: DAYS_TO_TRADE })
      : translate('they_need_to_trade', { value, days: DAYS_TO_TRADE }),
    extra: (
      <>
        <SwapsCount campaign={campaign} />
        <ChatWithFriends onLeave={onLeave} />
      </>
    ),
  };
}

function rewardStep({ campaign, userRole }: Guide): StepperItem {
  // False for a referrer, who therefore always gets the campaign's amounts below, as does a
  // referee without a promise of their own.
  const promised = userRole === 'referee' && selectOwnPromise(getState());
  if (promised)
    return {
      title: translate('get_free_coin', { coin: displayCurrencyName(promised.coin_currency) }),
      description: rewardText(promised.amount, promised.coin_currency),
    };
  const { coin_currency: coin } = campaign;
  const friend = rewardText(campaign.trade_volume_target1_amount, coin);
  const referrer = rewardText(campaign.trade_volume_target1_amount_for_referrer, coin);
  // The text puts the reader's share first, so the two amounts change places with the role.
  const [own, other] = userRole === 'referee' ? [friend, referrer] : [referrer, friend];
  return {
    title: translate('get_free_coin', { coin: displayCurrencyName(coin) }),
    description: translate('get_amount_of_dollar_in_coin_for_both', { own, other }),
  };
}
