/*
 * Supplies the Traditional Chinese wording for invitations, locked money, the steps towards a
 * reward, vouchers, swap cashback and games. Entries are strings, or functions that place named
 * values into a template; none needs markup. Reward texts come in variants by condition (trading
 * alone, with a verified phone number, or with verified identity), and the same condition has to
 * be chosen for the promise, the message to the friend and the progress text. Volumes are bare
 * numbers with USDT written in the text, while rewards bring their own unit.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/** Inviting friends, vouchers and gifts. */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: '邀請好友，一起賺',
  refer_friends_profit_text: '好友買幣時，您分得一份我們的手續費。',
  referral_join_now: '邀請好友',
  referees_invited: '已邀請的好友',
  grab_your_reward: '領取您的獎勵',
  remind_trade: '提醒',
  invitation_expired: '已過期',
  referral_ebook_title: '給好友的指南',
  referral_ebook_desc: '從頭講解加密貨幣。',
  referral_change_default_link_successfully: '從現在起，這就是您的連結。',
  chat_with_them_now: '寫訊息給好友',
  referral_share_via_email: '以電子郵件邀請',
  enter_email: '好友的電子郵件',
  referralCompleted: '已完成',
  referral_earn_together: '邀請一位好友，各得一份獎勵',
  // The variant with trading as its sole condition. With days 30, volume 100, forYou "5 USDT" and
  // forFriend "3 USDT", the friend has 30 days from joining to trade 100 USDT worth of coins for
  // money; then the inviter gets 5 USDT and the friend 3.
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `好友加入後 ${days} 天內，用錢買賣的幣價值達到 ${volume} USDT，您得到 ${forYou}，好友得到 ${forFriend}。`,
  // Adds phone verification to the trading volume, and both must happen within the same days.
  // Using the plain variant instead would hide a condition from the inviter.
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `好友加入後 ${days} 天內，如果驗證手機號碼，並用錢買賣價值 ${volume} USDT 的幣，您得到 ${forYou}，好友得到 ${forFriend}。`,
  // The strictest of the three, requiring full identity verification within the period besides the
  // volume.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `好友加入後 ${days} 天內，如果完成身分驗證，並用錢買賣價值 ${volume} USDT 的幣，您得到 ${forYou}，好友得到 ${forFriend}。`,
  // percentage is a bare number, since % is in the text: 20 reads as 20%. It is a share of the
  // fee, not of the sum the friend trades.
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `您邀請的好友向其他用戶買幣，或以市價用錢兌換幣時，您得到我們手續費的 ${percentage}%。`,
  referral_link: '您的邀請連結',
  referral_share: '分享我的連結',
  referral_message: '和我一起加入 Vantorix：大家在這裡互相買賣加密貨幣。',
  // This text is sent to the friend, so it says 你 rather than the 您 used towards the user. It
  // carries a single reward, which has to be the friend's part, not the inviter's.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `和我一起加入 Vantorix。加入後 ${days} 天內，你用錢買賣的幣價值達到 ${volume} USDT，就能得到 ${reward}。`,
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `和我一起加入 Vantorix。加入後 ${days} 天內，如果你驗證手機號碼，並用錢買賣價值 ${volume} USDT 的幣，就能得到 ${reward}。`,
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `和我一起加入 Vantorix。加入後 ${days} 天內，如果你完成身分驗證，並用錢買賣價值 ${volume} USDT 的幣，就能得到 ${reward}。`,
  referral_inviters: '邀請人數',
  referral_earned: '累計收入',
  referral_verified: '其中已完成身分驗證',
  referral_friends_traded: '已帶來獎勵的好友',
  referral_friends_waiting: '尚未達標的好友',
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `達標後可得：${amount}`,
  // For the inviter the period runs from the day the friend joined; the next text, for the invited
  // person, counts from their own joining. The two must not be exchanged.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `好友加入後 ${days} 天內完成所需驗證且交易額達標，即歸您所有`,
  referral_waiting_referee: ({ days }: Values<'days'>) => `您加入後 ${days} 天內完成所需驗證且交易額達標，即歸您所有`,
  referral_show_friends: '查看我的好友',
  referral_own_pending: '達標後，您可得獎勵',
  referral_own_processed: '您受好友邀請加入，已收到獎勵',
  // traded is the progress so far in the same unit as volume: volume 100 and traded 40 show 40
  // USDT reached out of 100. Pass "0" at the start, as a missing value would print "undefined".
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `有好友邀請了您。加入後 ${days} 天內，您用錢買賣的幣價值達到 ${volume} USDT，獎勵就歸您所有。目前：${traded} USDT。`,
  // The progress text for rewards that also need verified identity. Reaching the volume alone is
  // not enough, so the condition stays in the sentence.
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `有好友邀請了您。加入後 ${days} 天內，如果您完成身分驗證，並用錢買賣價值 ${volume} USDT 的幣，獎勵就歸您所有。目前：${traded} USDT。`,
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `有好友邀請了您。加入後 ${days} 天內，如果您驗證手機號碼，並用錢買賣價值 ${volume} USDT 的幣，獎勵就歸您所有。目前：${traded} USDT。`,
  referral_swaps_count: '兌換也可能計入。',
  referral_how: '邀請流程',
  referral_step_share: '分享您的連結',
  referral_step_share_text: '傳給好友，或讓好友掃描它的 QR 碼。',
  referral_step_join: '好友加入',
  referral_step_join_text: '好友透過您的連結註冊並買幣。',
  referral_step_trade: '好友加入並交易',
  referral_step_reward: '獎勵進入您的錢包',
  referral_link_friends: ({ count }: Values<'count'>) => `帶來的好友：${count} 位`,
  referral_link_default: '使用中',
  referral_link_make_default: '使用此連結',
  referral_tier_1: '我的好友',
  referral_tier_2: '好友的好友',
  referral_joined: ({ date }: Values<'date'>) => `${date} 加入`,
  referral_no_friends: '這裡還沒有好友。分享您的連結來邀請吧。',
  referral_no_friends_here: '這裡沒有好友。',
  referral_traded: ({ amount }: Values<'amount'>) => `已交易：${amount}`,
  referral_tab_all: '全部',
  referral_tab_pending: '待達標',
  referral_tab_processed: '已完成',
  referral_tab_expired: '已過期',
  referral_reminded: ({ username }: Values<'username'>) => `我們已提醒 ${username}。`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `鎖定的 ${coin}`,
  frozen_explanation: '每筆金額在等什麼，以及如何恢復可用。',
  frozen_none: '沒有鎖定的金額。',
  frozen_see_details: '查看詳情',
  frozen_for_trade: '用於交易，直到交易完成或取消',
  frozen_for_withdrawal: '用於提領，直到轉出或取消',
  frozen_for_order: '用於兌換訂單，直到成交或取消',
  frozen_for_investment: '借款的擔保品，或正在轉入投資或借款',
  frozen_for_mission: '為您的任務預留，直到任務完成、刪除或結束',
  frozen_for_payment: '用於正在進行的付款',
  frozen_for_gift: '用於還沒有人領取的禮物',
  frozen_for_other: '為仍在進行的操作預留',
  frozen_deposit_unproved: '來自儲值，直到確認銀行帳戶屬於您',
  amount_kovra_locked_on_blockchain: '鎖定在鏈上',
  kovra_frozen_description: '您的好友需要先完成身分驗證。',
  pending_referrer_give_away_amount: '好友一完成身分驗證，即歸您所有',
  referred_friends_without_document_verification: ({ count }: Values<'count'>) => `還需完成身分驗證的好友：${count} 位`,
  pending_fiat_withdrawal_amount: '用於提領，直到轉出或取消',
  coin_amount_locked_profit_share: '您的獎勵，完成第一筆交易後可得',
  // Explains coins locked for someone who was invited: the days count from their own joining. The
  // entry below is for the inviter and counts from the friend's.
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `您受好友邀請加入的 ${coin} 獎勵，加入後 ${days} 天內完成所需驗證且交易額達標可得`,
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `您邀請好友的 ${coin} 獎勵，好友加入後 ${days} 天內完成所需驗證且交易額達標可得`,

  // How to get a reward
  how_to_get_your_reward: '如何領取您的獎勵',
  verify_your_document: '完成身分驗證',
  verify_your_phone_number: '驗證您的手機號碼',
  successful_setup_profile: '已完成。',
  please_verify_document: '需要幾分鐘和您的證件。',
  reward_documents_in_review: '我們還在審核您的證件。',
  reward_documents_refused: '我們無法再接收您的證件。',
  please_verify_phone: '我們會把驗證碼傳給您。',
  buy_sell_swap_crypto_fiat: '用錢買賣幣',
  buy_sell_swap_cryptocurrency: '買入、賣出或兌換幣',
  landing_buy_now: '買入',
  landing_sell_now: '賣出',
  landing_swap_now: '兌換',
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `累計交易至少 ${value} USDT。`,
  // Narrower than the text above: it speaks of trades between coins and the given fiat currency,
  // although the threshold itself is still expressed in USDT.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `幣與 ${fiat} 之間，累計交易至少 ${value} USDT。`,
  // The placeholder is day, in the singular, while the other reward texts use days. Passing days
  // here would print "undefined".
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) => `只計算加入後 ${day} 天內的交易。`,
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `以下交易對的兌換不計入：${pairs}。`,
  wait_for_friends: ({ count }: Values<'count'>) => `正在等待的好友：${count} 位`,
  // Level 1 in the key stands for a verified phone number in the wording, and level 2 in the next
  // entry for verified identity. The third variant asks for trading alone.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `每位好友需在加入後 ${days} 天內驗證手機號碼，並用錢買賣價值 ${value} USDT 的幣。`,
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `每位好友需在加入後 ${days} 天內完成身分驗證，並用錢買賣價值 ${value} USDT 的幣。`,
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `每位好友需在加入後 ${days} 天內，用錢買賣價值 ${value} USDT 的幣。`,
  get_free_coin: ({ coin }: Values<'coin'>) => `領取您的 ${coin}`,
  // own is the reader's part and other the friend's. Both bring their unit, as the text adds none.
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) => `您得 ${own}，好友得 ${other}`,
  first_trade_bonus_trade: '完成第一筆交易',
  first_trade_bonus_paid: '獎勵進入您的錢包',
  // amount caps the bonus: at 10% and at most "20 USDT", a trade of 500 USDT brings 20, not 50.
  // percentage is bare, while amount carries its unit.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `您交易額的 ${percentage}%，最多 ${amount}`,
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `最多 ${amount}`,

  // Vouchers
  reward_center_description: '您的優惠券，以及能換到什麼。',
  reward_center_list: '您的優惠券',
  reward_center_valid: '有效',
  reward_center_expired: '已結束',
  reward_center_placeholder: '優惠券代碼',
  apply: '新增',
  reward_center_use_now: '去使用',
  reward_center_exp: '有效期至',
  valid_from: '生效時間',
  // least and most limit different things: least is the smallest swap that counts, most the
  // largest cashback paid. With 5%, "100 USDT" and "10 USDT", a swap of 300 USDT brings 10, not
  // 15.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `兌換至少 ${least}，現金回饋 ${percentage}%，最多 ${most}。`,
  // Announces what the voucher will bring; the next entry says that the money has already arrived.
  // Choose by whether the payment has been made.
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount}，進入您的錢包。`,
  reward_center_brought: ({ amount }: Values<'amount'>) => `${amount} 已在您的錢包裡。`,
  reward_center_used: '您已使用過這張優惠券。',
  reward_center_lapsed: '這張優惠券已過期。',
  reward_center_added: ({ title }: Values<'title'>) => `已加入您的優惠券：${title}`,
  reward_center_voucher: '您的優惠券',
  reward_center_none: '還沒有優惠券。如果有代碼，請在上面新增。',
  reward_center_none_expired: '沒有已使用或已過期的優惠券。',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `每筆至少 ${least} 的兌換，現金回饋 ${percentage}%，發完為止。`,
  // Completes the promise above, which holds until the money runs out: amount is what remains to
  // be given, not what the user has earned.
  cashback_left: ({ amount }: Values<'amount'>) => `目前剩餘：${amount}。`,
  cashback_until: ({ date }: Values<'date'>) => `${date} 結束。`,

  // Games
  ongoing: '進行中',
  upcoming: '即將開始',
  ended: '已結束',
  gamehub_none: '目前沒有遊戲。請過些時候再來。',
  gamehub_list: '遊戲',
  cano_h1_gamehub: '遊戲中心',
  gamehub_description: '短暫休息時玩的小遊戲。',
};
