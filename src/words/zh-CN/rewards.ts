/*
 * Supplies the Simplified Chinese wording for inviting friends, locked money, vouchers, cashback
 * and games as one object, typed against the English table. That table is imported as a type, so
 * nothing of it is loaded at run time from here. Fixed wording is a plain string; wording with
 * inputs is a function that places named values in a template and returns a string. The functions
 * do no rounding, date formatting or checking, so callers pass values ready to read. Volumes and
 * percentages come bare because the text adds USDT and %, while amounts and rewards must bring
 * their own unit.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/** Inviting friends, vouchers and gifts. */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: '邀请好友，一起赚',
  refer_friends_profit_text: '好友买币时，您分得一份我们的手续费。',
  referral_join_now: '邀请好友',
  referees_invited: '已邀请的好友',
  grab_your_reward: '领取您的奖励',
  remind_trade: '提醒',
  invitation_expired: '已过期',
  referral_ebook_title: '给好友的指南',
  referral_ebook_desc: '从头讲解加密货币。',
  referral_change_default_link_successfully: '从现在起，这就是您的链接。',
  chat_with_them_now: '给好友写消息',
  referral_share_via_email: '用邮件邀请',
  enter_email: '好友的邮箱',
  referralCompleted: '已完成',
  referral_earn_together: '邀请一位好友，各得一份奖励',
  // The version with a trading condition and no verification. With days 30, volume 100, forYou "5
  // USDT" and forFriend "3 USDT" it reads 30 天内, 100 USDT, then the two rewards exactly as passed.
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `好友加入后 ${days} 天内，用钱买卖的币价值达到 ${volume} USDT，您得到 ${forYou}，好友得到 ${forFriend}。`,
  // Takes the same four values as the campaign version but adds a verified phone number. Both
  // conditions fall inside the same window of days, counted from the friend's joining, so choosing
  // the wrong version misstates what earns the reward.
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `好友加入后 ${days} 天内，如果验证手机号，并用钱买卖价值 ${volume} USDT 的币，您得到 ${forYou}，好友得到 ${forFriend}。`,
  // Here the extra condition is 身份认证, the identity check, instead of the phone number.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `好友加入后 ${days} 天内，如果完成身份认证，并用钱买卖价值 ${volume} USDT 的币，您得到 ${forYou}，好友得到 ${forFriend}。`,
  // The percent sign is part of the text: 20 reads 20%, while "20%" would read 20%%.
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `您邀请的好友向其他用户买币，或按市场价用钱兑换币时，您得到我们手续费的 ${percentage}%。`,
  referral_link: '您的邀请链接',
  referral_share: '分享我的链接',
  referral_message: '和我一起加入 Vantorix：大家在这里互相买卖加密货币。',
  // Written for the friend who receives it, hence 你 where the rest of the page says 您. It names
  // one reward, the friend's own; passing the inviter's share would promise the friend the wrong
  // sum.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `和我一起加入 Vantorix。加入后 ${days} 天内，你用钱买卖的币价值达到 ${volume} USDT，就能得到 ${reward}。`,
  // Keep its conditions in step with the phone version of the promise, since inviter and friend
  // read about the same offer in two texts.
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `和我一起加入 Vantorix。加入后 ${days} 天内，如果你验证手机号，并用钱买卖价值 ${volume} USDT 的币，就能得到 ${reward}。`,
  // The identity check version of the invitation; days again run from the friend's joining.
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `和我一起加入 Vantorix。加入后 ${days} 天内，如果你完成身份认证，并用钱买卖价值 ${volume} USDT 的币，就能得到 ${reward}。`,
  referral_inviters: '邀请人数',
  referral_earned: '累计收入',
  referral_verified: '其中已完成身份认证',
  referral_friends_traded: '已带来奖励的好友',
  referral_friends_waiting: '尚未达标的好友',
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `达标后可得：${amount}`,
  // For the person who invited: the window runs from the day the friend joined, not from the
  // reader's own.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `好友加入后 ${days} 天内完成所需认证且交易额达标，即归您所有`,
  // For the person who was invited: the window runs from the reader's own joining. Exchanging this
  // with the referrer text would show the wrong deadline.
  referral_waiting_referee: ({ days }: Values<'days'>) => `您加入后 ${days} 天内完成所需认证且交易额达标，即归您所有`,
  referral_show_friends: '查看我的好友',
  referral_own_pending: '达标后，您可得奖励',
  referral_own_processed: '您受好友邀请加入，已收到奖励',
  // Traded is the progress so far and gets the same USDT label as volume, so both must be in that
  // unit. With volume 100 and traded 40 the text ends in 目前：40 USDT; the remaining 60 is not
  // worked out here.
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `有好友邀请了您。加入后 ${days} 天内，您用钱买卖的币价值达到 ${volume} USDT，奖励就归您所有。目前：${traded} USDT。`,
  // The progress at the end covers volume alone. Even when traded reaches volume, the sentence
  // still lists the identity check as a condition.
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `有好友邀请了您。加入后 ${days} 天内，如果您完成身份认证，并用钱买卖价值 ${volume} USDT 的币，奖励就归您所有。目前：${traded} USDT。`,
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `有好友邀请了您。加入后 ${days} 天内，如果您验证手机号，并用钱买卖价值 ${volume} USDT 的币，奖励就归您所有。目前：${traded} USDT。`,
  referral_swaps_count: '兑换也可能计入。',
  referral_how: '邀请流程',
  referral_step_share: '分享您的链接',
  referral_step_share_text: '发给好友，或让好友扫描它的二维码。',
  referral_step_join: '好友加入',
  referral_step_join_text: '好友通过您的链接注册并买币。',
  referral_step_trade: '好友加入并交易',
  referral_step_reward: '奖励进入您的钱包',
  // 位 is the measure word for people and does not change with number, so 0, 1 and 5 share one
  // template without plural forms.
  referral_link_friends: ({ count }: Values<'count'>) => `带来的好友：${count} 位`,
  referral_link_default: '使用中',
  referral_link_make_default: '使用此链接',
  referral_tier_1: '我的好友',
  referral_tier_2: '好友的好友',
  referral_joined: ({ date }: Values<'date'>) => `${date} 加入`,
  referral_no_friends: '这里还没有好友。分享您的链接来邀请吧。',
  referral_no_friends_here: '这里没有好友。',
  referral_traded: ({ amount }: Values<'amount'>) => `已交易：${amount}`,
  referral_tab_all: '全部',
  referral_tab_pending: '待达标',
  referral_tab_processed: '已完成',
  referral_tab_expired: '已过期',
  // Says the reminder has already gone out, so it fits after a successful send and not while one
  // is under way.
  referral_reminded: ({ username }: Values<'username'>) => `我们已提醒 ${username}。`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `锁定的 ${coin}`,
  frozen_explanation: '每笔金额在等什么，以及怎样恢复可用。',
  frozen_none: '没有锁定的金额。',
  frozen_see_details: '查看详情',
  frozen_for_trade: '用于交易，直到交易完成或取消',
  frozen_for_withdrawal: '用于提现，直到转出或取消',
  frozen_for_order: '用于兑换订单，直到成交或取消',
  frozen_for_investment: '借款的抵押币，或正在转入投资或借款',
  frozen_for_mission: '为您的任务预留，直到任务完成、删除或结束',
  frozen_for_payment: '用于正在进行的付款',
  frozen_for_gift: '用于还没有人领取的礼物',
  frozen_for_other: '为仍在进行的操作预留',
  frozen_deposit_unproved: '来自充值，直到确认银行账户属于您',
  amount_kovra_locked_on_blockchain: '锁定在链上',
  kovra_frozen_description: '您的好友需要先完成身份认证。',
  pending_referrer_give_away_amount: '好友一完成身份认证，即归您所有',
  referred_friends_without_document_verification: ({ count }: Values<'count'>) => `还需完成身份认证的好友：${count} 位`,
  pending_fiat_withdrawal_amount: '用于提现，直到转出或取消',
  coin_amount_locked_profit_share: '您的奖励，完成第一笔交易后可得',
  // The reader is the invited friend here, so the days count from the reader's own joining.
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `您受好友邀请加入的 ${coin} 奖励，加入后 ${days} 天内完成所需认证且交易额达标可得`,
  // The reader is the inviter here, so the same number of days counts from the friend's joining.
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `您邀请好友的 ${coin} 奖励，好友加入后 ${days} 天内完成所需认证且交易额达标可得`,

  // How to get a reward
  how_to_get_your_reward: '怎样领取您的奖励',
  verify_your_document: '完成身份认证',
  verify_your_phone_number: '验证您的手机号',
  successful_setup_profile: '已完成。',
  please_verify_document: '需要几分钟和您的证件。',
  reward_documents_in_review: '我们还在审核您的证件。',
  reward_documents_refused: '我们无法再接收您的证件。',
  please_verify_phone: '我们会把验证码发给您。',
  buy_sell_swap_crypto_fiat: '用钱买卖币',
  buy_sell_swap_cryptocurrency: '买入、卖出或兑换币',
  landing_buy_now: '买入',
  landing_sell_now: '卖出',
  landing_swap_now: '兑换',
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `累计交易至少 ${value} USDT。`,
  // The threshold stays in USDT whatever fiat is. With value 100 and fiat VND it asks for 100 USDT
  // of trades between coins and VND, not 100 VND.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `币与 ${fiat} 之间，累计交易至少 ${value} USDT。`,
  // The input is called day, unlike days in the neighbouring entries; a value passed as days would
  // not reach this text.
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) => `只计算加入后 ${day} 天内的交易。`,
  // Pairs goes in as one finished piece of text, so the caller joins several pairs with a
  // separator beforehand.
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `以下币对的兑换不计入：${pairs}。`,
  wait_for_friends: ({ count }: Values<'count'>) => `正在等待的好友：${count} 位`,
  // Level 1 means a verified phone number in this wording. The required volume comes on top of it,
  // within the same days.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `每位好友需在加入后 ${days} 天内验证手机号，并用钱买卖价值 ${value} USDT 的币。`,
  // Level 2 means the identity check, so its text must not be exchanged with the level 1 text.
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `每位好友需在加入后 ${days} 天内完成身份认证，并用钱买卖价值 ${value} USDT 的币。`,
  // For offers that need trading alone, with no verification mentioned.
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `每位好友需在加入后 ${days} 天内，用钱买卖价值 ${value} USDT 的币。`,
  get_free_coin: ({ coin }: Values<'coin'>) => `领取您的 ${coin}`,
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) => `您得 ${own}，好友得 ${other}`,
  first_trade_bonus_trade: '完成第一笔交易',
  first_trade_bonus_paid: '奖励进入您的钱包',
  // The percentage is bare but the cap brings its coin. With 10 and "5 USDT", a trade of 30 USDT
  // would earn 3, while one of 80 would stop at 5 instead of 8.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `您交易额的 ${percentage}%，最多 ${amount}`,
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `最多 ${amount}`,

  // Vouchers
  reward_center_description: '您的优惠券，以及能换到什么。',
  reward_center_list: '您的优惠券',
  reward_center_valid: '有效',
  reward_center_expired: '已结束',
  reward_center_placeholder: '优惠券代码',
  apply: '添加',
  reward_center_use_now: '去使用',
  reward_center_exp: '有效期至',
  valid_from: '生效时间',
  // Least is the smallest swap that counts and most is the cap on the money returned, so they
  // limit different things. With least "100 USDT", percentage 2 and most "5 USDT", a swap of 200
  // returns 4 and one of 400 returns 5.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `兑换至少 ${least}，返现 ${percentage}%，最多 ${most}。`,
  // Describes what a voucher brings; the next entry says the same money is already in the wallet,
  // so the two belong before and after payment.
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount}，进入您的钱包。`,
  reward_center_brought: ({ amount }: Values<'amount'>) => `${amount} 已在您的钱包里。`,
  reward_center_used: '您已使用过这张优惠券。',
  reward_center_lapsed: '这张优惠券已过期。',
  reward_center_added: ({ title }: Values<'title'>) => `已加入您的优惠券：${title}`,
  reward_center_voucher: '您的优惠券',
  reward_center_none: '还没有优惠券。如果有代码，请在上面添加。',
  reward_center_none_expired: '没有已使用或已过期的优惠券。',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `每笔至少 ${least} 的兑换，返现 ${percentage}%，发完为止。`,
  // What remains of the cashback budget, matching the promise above that it lasts until the money
  // runs out.
  cashback_left: ({ amount }: Values<'amount'>) => `目前剩余：${amount}。`,
  cashback_until: ({ date }: Values<'date'>) => `${date} 结束。`,

  // Games
  ongoing: '进行中',
  upcoming: '即将开始',
  ended: '已结束',
  gamehub_none: '目前没有游戏。请过些时候再来。',
  gamehub_list: '游戏',
  cano_h1_gamehub: '游戏中心',
  gamehub_description: '短暂休息时玩的小游戏。',
};
