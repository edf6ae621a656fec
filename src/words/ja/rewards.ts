/*
 * Supplies the Japanese wording for inviting friends, locked funds, vouchers, cashback and games.
 * Fixed phrases are plain strings, while phrases with figures or names are functions that take one
 * object of named values and return a finished string. Both imports are type-only, so the English
 * table serves here as the shape to check against and is not loaded at run time. The functions
 * neither calculate nor format: numbers, amounts and dates appear exactly as the caller passes
 * them. Some templates write USDT or % themselves, so look at the template before deciding whether
 * a value should carry its unit.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/** Inviting friends, vouchers and gifts. */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: '友達を招待して、一緒に収入を得る',
  refer_friends_profit_text: '友達がコインを購入すると、Vantorixの手数料の一部を受け取れます。',
  referral_join_now: '友達を招待',
  referees_invited: '招待した友達',
  grab_your_reward: '報酬を受け取る',
  remind_trade: '催促',
  invitation_expired: '期限切れ',
  referral_ebook_title: '友達のためのガイド',
  referral_ebook_desc: 'コインを最初から説明しています。',
  referral_change_default_link_successfully: '今後、これがご自身のリンクになります。',
  chat_with_them_now: 'メッセージを送る',
  referral_share_via_email: 'メールで招待',
  enter_email: '友達のメールアドレス',
  referralCompleted: '完了',
  referral_earn_together: '友達を招待すると、二人とも報酬を受け取れます',
  // Speaks to the person who invites. Only volume gets its unit here; forYou and forFriend must
  // bring theirs. With days 30, volume 100, forYou "5 USDT" and forFriend "3 USDT", the text asks
  // for 100 USDT of trading within 30 days and then promises 5 USDT to the reader and 3 USDT to
  // the friend.
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `友達が参加から${days}日以内に、お金で${volume} USDT相当のコインを売買すると、お客様は${forYou}、友達は${forFriend}を受け取れます。`,
  // Takes the same four values as the campaign promise but puts phone verification first. The
  // remaining wording is repeated, so a change to the shared terms belongs in all three promises.
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `友達が電話番号を認証し、参加から${days}日以内に、お金で${volume} USDT相当のコインを売買すると、お客様は${forYou}、友達は${forFriend}を受け取れます。`,
  // Differs from the phone version only in asking for an identity check, the stricter wording of
  // the pair.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `友達が本人確認をし、参加から${days}日以内に、お金で${volume} USDT相当のコインを売買すると、お客様は${forYou}、友達は${forFriend}を受け取れます。`,
  // Expects percentage as a whole figure without its sign: 20 reads as 20%, while the fraction 0.2
  // would read as 0.2%.
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `招待した友達が、ほかの人からコインを購入するか、市場価格でお金をコインにスワップすると、Vantorixの手数料の${percentage}%を受け取れます。`,
  referral_link: '招待リンク',
  referral_share: 'リンクをシェア',
  referral_message: 'Vantorixに参加しませんか。人と人がコインを売買できる場所です。',
  // Text to send to the friend, so it names a single reward, the friend's own, instead of the
  // forYou and forFriend pair. The three messages mirror the three promises; keep their conditions
  // in step, or the two people read different terms.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Vantorixに参加しませんか。参加から${days}日以内に、お金で${volume} USDT相当のコインを売買すると、${reward}を受け取れます。`,
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Vantorixに参加しませんか。電話番号を認証し、参加から${days}日以内に、お金で${volume} USDT相当のコインを売買すると、${reward}を受け取れます。`,
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Vantorixに参加しませんか。本人確認をし、参加から${days}日以内に、お金で${volume} USDT相当のコインを売買すると、${reward}を受け取れます。`,
  referral_inviters: '招待している人',
  referral_earned: 'これまでの報酬',
  referral_verified: 'そのうち本人確認済み',
  referral_friends_traded: '報酬につながった友達',
  referral_friends_waiting: '条件をまだ満たしていない友達',
  // The amount needs its unit already attached, because nothing follows it in the template.
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `待機中：${amount}`,
  // Here the reader waits for a friend to act, so the friend is the subject of the sentence.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `友達が参加から${days}日以内に、必要な確認と取引を済ませると受け取れます`,
  // Same condition seen from the invited side: the reader must act, and the friend is not
  // mentioned.
  referral_waiting_referee: ({ days }: Values<'days'>) =>
    `参加から${days}日以内に、必要な確認と取引を済ませると受け取れます`,
  referral_show_friends: '友達を見る',
  referral_own_pending: '受け取り待ちの報酬があります',
  referral_own_processed: '友達からの招待で、報酬を受け取りました',
  // Shows an invited person the target and the progress so far. With volume 100, days 30 and
  // traded 40, it asks for 100 USDT within 30 days and ends with 40 USDT so far. Both figures get
  // USDT here, and the remaining 60 is not worked out.
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `友達からの招待の報酬です。参加から${days}日以内に、お金で${volume} USDT相当のコインを売買すると受け取れます。これまで：${traded} USDT。`,
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `友達からの招待の報酬です。本人確認をし、参加から${days}日以内に、お金で${volume} USDT相当のコインを売買すると受け取れます。これまで：${traded} USDT。`,
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `友達からの招待の報酬です。電話番号を認証し、参加から${days}日以内に、お金で${volume} USDT相当のコインを売買すると受け取れます。これまで：${traded} USDT。`,
  referral_swaps_count: 'スワップも対象になる場合があります。',
  referral_how: 'しくみ',
  referral_step_share: 'リンクをシェア',
  referral_step_share_text: '友達に送るか、QRコードを読み取ってもらいます。',
  referral_step_join: '友達が参加',
  referral_step_join_text: '友達がリンクからアカウントを作成し、コインを購入します。',
  referral_step_trade: '友達が参加して取引',
  referral_step_reward: '報酬がウォレットに入る',
  // Japanese needs no separate plural, so 0, 1 and 5 all go through this one template.
  referral_link_friends: ({ count }: Values<'count'>) => `参加した友達：${count}`,
  referral_link_default: '使用中',
  referral_link_make_default: 'このリンクを使う',
  referral_tier_1: '自分の友達',
  referral_tier_2: '友達の友達',
  // A particle follows the date directly, so pass a date that reads naturally inside a sentence.
  referral_joined: ({ date }: Values<'date'>) => `${date}に参加`,
  referral_no_friends: 'ここにはまだ友達がいません。招待するには、リンクをシェアしてください。',
  referral_no_friends_here: 'ここに友達はいません。',
  referral_traded: ({ amount }: Values<'amount'>) => `取引額：${amount}`,
  referral_tab_all: 'すべて',
  referral_tab_pending: '待機中',
  referral_tab_processed: '完了',
  referral_tab_expired: '期限切れ',
  // The polite suffix is added here; pass the bare username, or it appears twice.
  referral_reminded: ({ username }: Values<'username'>) => `${username}さんに知らせました。`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `ロック中の${coin}`,
  frozen_explanation: 'それぞれの額が何を待っているか、どうすれば使えるようになるか。',
  frozen_none: 'ロックされているものはありません。',
  frozen_see_details: '詳細を見る',
  frozen_for_trade: '取引中（完了またはキャンセルまで）',
  frozen_for_withdrawal: '出金中（送られるか、キャンセルされるまで）',
  frozen_for_order: 'スワップの注文中（成立またはキャンセルまで）',
  frozen_for_investment: 'ローンの担保、または投資・ローンに移す途中',
  frozen_for_mission: 'ミッションのために確保（完了、削除、終了まで）',
  frozen_for_payment: '支払いの処理中',
  frozen_for_gift: 'まだ誰も受け取っていないギフト',
  frozen_for_other: '進行中のもののために確保',
  frozen_deposit_unproved: '入金（ご本人の銀行口座であることが確認されるまで）',
  amount_kovra_locked_on_blockchain: 'チェーンでロック中',
  kovra_frozen_description: '先に、友達の本人確認が必要です。',
  pending_referrer_give_away_amount: '友達の本人確認が終わり次第、受け取れます',
  referred_friends_without_document_verification: ({ count }: Values<'count'>) => `本人確認がまだの友達：${count}`,
  pending_fiat_withdrawal_amount: '出金中（送られるか、キャンセルされるまで）',
  coin_amount_locked_profit_share: '最初の取引をすると受け取れるボーナス',
  // For someone who joined by invitation: days counts from the reader's own joining. The coin name
  // only labels the reward, and no amount is included.
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `友達の招待で参加した${coin}の報酬。参加から${days}日以内に、必要な確認と取引を済ませると受け取れます`,
  // For the inviter: the same number of days counts from the friend's joining, and the friend has
  // to meet the conditions.
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `友達を招待した${coin}の報酬。友達が参加から${days}日以内に、必要な確認と取引を済ませると受け取れます`,

  // How to get a reward
  how_to_get_your_reward: '報酬の受け取り方',
  verify_your_document: '本人確認をする',
  verify_your_phone_number: '電話番号を認証する',
  successful_setup_profile: '完了しました。',
  please_verify_document: '本人確認書類があれば、数分で終わります。',
  reward_documents_in_review: '書類を審査しています。',
  reward_documents_refused: '新しい書類は受け付けられません。',
  please_verify_phone: 'コードをお送りします。',
  buy_sell_swap_crypto_fiat: 'お金でコインを売買する',
  buy_sell_swap_cryptocurrency: 'コインを購入、売却、スワップする',
  landing_buy_now: '購入',
  landing_sell_now: '売却',
  landing_swap_now: 'スワップ',
  // The wording makes the minimum inclusive: with value 100, a total of exactly 100 USDT is
  // enough.
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `合計${value} USDT以上を取引してください。`,
  // Narrows the previous requirement to trades between coins and the named currency; value is
  // still stated in USDT.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `コインと${fiat}の間で、合計${value} USDT以上を取引してください。`,
  // The key is day in the singular, unlike days elsewhere in this table, yet it holds the length
  // of the period: 30 means within 30 days of joining.
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) => `対象は、参加から${day}日以内の取引だけです。`,
  // Puts pairs in as one piece and adds no separators, so several pairs should be joined into
  // readable text beforehand.
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `次のペアのスワップは対象外です：${pairs}。`,
  wait_for_friends: ({ count }: Values<'count'>) => `待っている友達：${count}`,
  // The condition applies to each friend separately, not to their combined trading.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `参加から${days}日以内に、それぞれが電話番号を認証し、お金で${value} USDT相当のコインを売買します。`,
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `参加から${days}日以内に、それぞれが本人確認をし、お金で${value} USDT相当のコインを売買します。`,
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `参加から${days}日以内に、それぞれがお金で${value} USDT相当のコインを売買します。`,
  get_free_coin: ({ coin }: Values<'coin'>) => `${coin}を受け取る`,
  // Both amounts need their own units: own "5 USDT" and other "3 USDT" give 5 USDT for the reader
  // and 3 USDT for the friend.
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) => `ご自身に${own}、友達に${other}`,
  first_trade_bonus_trade: '最初の取引をする',
  first_trade_bonus_paid: 'ボーナスがウォレットに入る',
  // States a rate and its ceiling without applying either. Percentage 10 with amount "50 USDT"
  // reads as 10% of the trade, at most 50 USDT.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `取引額の${percentage}%、最大${amount}`,
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `最大${amount}`,

  // Vouchers
  reward_center_description: 'バウチャーと、その使い道です。',
  reward_center_list: '自分のバウチャー',
  reward_center_valid: '有効',
  reward_center_expired: '終了',
  reward_center_placeholder: 'バウチャーコード',
  apply: '追加',
  reward_center_use_now: '使う',
  reward_center_exp: '有効期限',
  valid_from: '利用開始日',
  // least is the smallest swap that qualifies and most is the cap on what comes back. With
  // percentage 5, least "100 USDT" and most "20 USDT", swaps from 100 USDT return 5%, up to 20
  // USDT.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `${least}以上のスワップで${percentage}%、最大${most}を還元します。`,
  // Present tense, for a voucher that has yet to pay out; the next entry is its past form, for
  // money already in the wallet.
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount}がウォレットに入ります。`,
  reward_center_brought: ({ amount }: Values<'amount'>) => `${amount}がウォレットに入りました。`,
  reward_center_used: 'このバウチャーは使用済みです。',
  reward_center_lapsed: 'このバウチャーは期限切れです。',
  reward_center_added: ({ title }: Values<'title'>) => `バウチャーに追加しました：${title}`,
  reward_center_voucher: 'バウチャー',
  reward_center_none: 'バウチャーはまだありません。コードをお持ちなら、上で追加してください。',
  reward_center_none_expired: '使用済みや期限切れのバウチャーはありません。',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `残りがある間、${least}以上のスワップごとに${percentage}%を還元します。`,
  // A full sentence with its own full stop, so it can stand after the cashback promise, which
  // depends on something being left.
  cashback_left: ({ amount }: Values<'amount'>) => `現在の残り：${amount}。`,
  cashback_until: ({ date }: Values<'date'>) => `${date}に終了します。`,

  // Games
  ongoing: '開催中',
  upcoming: 'まもなく',
  ended: '終了',
  gamehub_none: '現在、ゲームはありません。またお越しください。',
  gamehub_list: 'ゲーム',
  cano_h1_gamehub: 'ゲームハブ',
  gamehub_description: '短い休憩のための小さなゲームです。',
};
