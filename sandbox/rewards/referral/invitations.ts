import Big from 'big.js';
import { displayCurrency } from '@/core/amounts/currencies';
import type { ReferralProgramCampaign, WaitingReward } from '@/features/rewards/referral-program/records';
import { said } from '../../core/languages';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { marketPrices } from '../../market';
import { tradeBook } from '../../p2p/trades/tradeBook';
import { makers } from '../../swap/makers';
import { orderList } from '../../swap/orders/orderList';
import { isCoin } from '../../wallet/accounts';
import { onDeal } from '../deals';
import { referralCampaigns } from './campaigns';

/** Who has brought whom, and what came of it. */
export interface Invitation {
  id: number;
  referrer: SandboxUser;
  friend: SandboxUser;
  /** Under which the friend came. */
  code: string;
  /** What ran where the referrer shared the link. Its promise holds to the end. */
  campaign: ReferralProgramCampaign | null;
  /** Unix seconds. */
  joinedAt: number;
  /** What the friend has traded since, in USDT. */
  volume: Big;
  /** What the referrer has got for it, in the campaign's coin, else in USDT. */
  earned: Big;
  /** What whoever invited the referrer has got for it, in USDT. */
  earnedByNext: Big;
  /** In ms since the epoch: nobody is reminded all the time. */
  mayRemindFrom: number;
}

const DAYS = 60;
/** Of the fees of a friend, and of the friends of a friend. */
const shares = { friend: 0.5, next: 0.1 };
const levels = { phone_verified: 1, document_verified: 2 };

export const expiresAt = ({ joinedAt }: Invitation) => joinedAt + DAYS * 24 * 3600;

export const invitations = service(sandbox => {
  const { clock, notices } = sandbox;
  const market = marketPrices(sandbox);
  const trades = tradeBook(sandbox);
  const campaigns = referralCampaigns(sandbox);
  const { pay } = makers(sandbox);
  const all: Invitation[] = [];

  const ofFriend = (user: SandboxUser) => all.find(({ friend }) => friend === user);
  const statusOf = (invitation: Invitation) => {
    if (invitation.earned.gt(0)) return 'processed';
    return clock.seconds() < expiresAt(invitation) ? 'pending' : 'expired';
  };

  const add = (facts: Pick<Invitation, 'referrer' | 'friend' | 'code'> & Partial<Invitation>) => {
    const invitation: Invitation = {
      id: all.length + 1,
      campaign: campaigns.of(facts.referrer.record.country_code),
      joinedAt: clock.seconds(),
      volume: new Big(0),
      earned: new Big(0),
      earnedByNext: new Big(0),
      mayRemindFrom: 0,
      ...facts,
    };
    all.push(invitation);
    return invitation;
  };

  /** Both get what they were promised, once. */
  const reward = (invitation: Invitation, campaign: ReferralProgramCampaign) => {
    const { referrer, friend } = invitation;
    const { coin_currency: coin, trade_volume_target1_amount: forFriend } = campaign;
    const forReferrer = campaign.trade_volume_target1_amount_for_referrer;
    invitation.earned = new Big(forReferrer);
    const cause = { type: 'referral_reward' };
    pay(referrer.id, coin, new Big(forReferrer), cause);
    pay(friend.id, coin, new Big(forFriend), cause);
    const pathOf = ({ record }: SandboxUser, page: string) => `/home/${record.country_code}/${page}`;
    const [won, own] = [forReferrer, forFriend].map(amount => `${amount} ${displayCurrency(coin)}`);
    notices.notify(referrer.id, {
      message: said(
        `Your friend ${friend.record.username} has traded: ${won} is in your wallet.`,
        `Bạn ${friend.record.username} đã giao dịch: ${won} đã vào ví của bạn.`,
      ),
      path: pathOf(referrer, 'referral/friends'),
    });
    notices.notify(friend.id, {
      message: said(
        `${own} is in your wallet: your reward for joining and trading.`,
        `${own} đã vào ví của bạn: phần thưởng vì bạn đã tham gia và giao dịch.`,
      ),
      path: pathOf(friend, 'dashboard/wallets'),
    });
  };

  const rewardIfDue = (invitation: Invitation) => {
    const { campaign, friend, volume } = invitation;
    if (!campaign || statusOf(invitation) !== 'pending') return;
    const { kyc_level, trade_volume_target1_required_trade_volume_in_usdt: required } = campaign;
    const hasProven = !kyc_level || friend.played || (friend.record.level ?? 0) >= levels[kyc_level];
    if (hasProven && volume.gte(required)) reward(invitation, campaign);
  };

  /** Counts what a friend has traded. */
  const traded = (invitation: Invitation, worth: Big.BigSource) => {
    invitation.volume = invitation.volume.plus(worth);
    rewardIfDue(invitation);
  };

  /** Where no campaign runs, whoever has brought a buyer gets a share of our fee. */
  const shareFee = (buyer: SandboxUser, coin: string, amountOfFee: Big.BigSource) => {
    const fee = market.inUsdt(coin, amountOfFee);
    const payShare = (share: number, to: SandboxUser) => {
      const amount = fee.times(share).round(6, Big.roundDown);
      if (amount.gt(0)) pay(to.id, 'usdt', amount, { type: 'referral_reward' });
      return amount;
    };
    const invitation = ofFriend(buyer);
    if (!invitation || invitation.campaign) return;
    invitation.earned = invitation.earned.plus(payShare(shares.friend, invitation.referrer));
    const next = ofFriend(invitation.referrer);
    if (!next || next.campaign) return;
    invitation.earnedByNext = invitation.earnedByNext.plus(payShare(shares.next, next.referrer));
  };

  onDeal(sandbox, ({ user, worth, isForMoney }) => {
    const invitation = ofFriend(user);
    if (!invitation) return;
    if (isForMoney || !invitation.campaign?.applicable_for_on_off_ramp_only) traded(invitation, worth);
  });
  trades.onChange((trade, before) => {
    const { status, buyer, offer } = trade;
    if (status !== 'released' || before === 'released') return;
    const { seller_sending_coin_amount: sent, buyer_receiving_coin_amount: received } = trade;
    shareFee(buyer, offer.record.coin_currency, new Big(sent).minus(received));
  });
  orderList(sandbox).onFilled(({ owner, record }) => {
    const { order_type, source_coin, destination_coin, destination_fee_amount: fee } = record;
    const buysWithMoney = order_type === 'market' && !isCoin(source_coin) && isCoin(destination_coin);
    if (buysWithMoney) shareFee(owner, destination_coin, fee ?? 0);
  });

  return {
    add,
    statusOf,
    /** What people were promised and have not got yet, whichever campaign runs by now, and wherever they live. */
    waiting(user: SandboxUser): WaitingReward[] {
      const sums = new Map<string, WaitingReward>();
      for (const invitation of all) {
        const { campaign, referrer, friend } = invitation;
        if (!campaign || ![referrer, friend].includes(user) || statusOf(invitation) !== 'pending') continue;
        const { coin_currency, trade_volume_target1_amount_for_referrer: forReferrer } = campaign;
        const [role, promised] =
          referrer === user
            ? (['referrer', forReferrer] as const)
            : (['referee', campaign.trade_volume_target1_amount] as const);
        const key = `${role} ${coin_currency}`;
        const amount = new Big(promised).plus(sums.get(key)?.amount ?? 0).toFixed();
        sums.set(key, { role, coin_currency, amount });
      }
      return [...sums.values()];
    },
    traded,
    ofFriend,
    of: (user: SandboxUser) => all.filter(({ referrer }) => referrer === user).reverse(),
    /** Somebody has proven who they are: what they traded before counts now. */
    proven(friend: SandboxUser) {
      const invitation = ofFriend(friend);
      if (invitation) rewardIfDue(invitation);
    },
    /** Somebody says who invited them. That counts as long as they have not traded yet. */
    name(friend: SandboxUser, referrer: SandboxUser, code: string) {
      friend.record.referral_code = code;
      if (trades.of(friend).some(({ status }) => status === 'released')) return;
      const known = ofFriend(friend);
      if (!known) add({ friend, referrer, code });
      else if (known.volume.eq(0) && known.earned.eq(0))
        Object.assign(known, { referrer, code, campaign: campaigns.of(referrer.record.country_code) });
    },
  };
});
