/*
 * Vietnamese wording for inviting friends, locked balances, reward steps, vouchers, swap cashback
 * and games, held in one flat table. Entries without a placeholder are plain strings; the others
 * are functions that take one object of named values and return a string, so a caller has to call
 * them before showing the text. Nothing is calculated or formatted here: amounts, dates and
 * percentages land in the sentence as passed. Both imports are type-only, so the English table
 * shapes this one at compile time and adds nothing at run time.
 */
import type { Translated } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/**
 * The arrow functions below carry no annotations; their parameter types come from this type,
 * derived from the English table. Placeholders are matched by name, so a sentence may use them in
 * whatever order Vietnamese needs.
 */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: 'Mời bạn bè, cùng nhận thưởng',
  refer_friends_profit_text: 'Bạn nhận một phần phí của chúng tôi khi người được mời mua coin.',
  referral_join_now: 'Mời bạn bè',
  referees_invited: 'Bạn bè được mời',
  grab_your_reward: 'Nhận thưởng',
  remind_trade: 'Nhắc',
  invitation_expired: 'Hết hạn',
  referral_ebook_title: 'Hướng dẫn cho bạn bè của bạn',
  referral_ebook_desc: 'Giải thích về coin từ đầu.',
  referral_change_default_link_successfully: 'Đây là liên kết mặc định của bạn.',
  chat_with_them_now: 'Nhắn cho họ',
  referral_share_via_email: 'Mời qua email',
  enter_email: 'Email của bạn bè',
  referralCompleted: 'Hoàn tất',
  referral_earn_together: 'Mời bạn bè, cả hai cùng nhận thưởng',
  // Condition: trading volume alone. The text adds USDT after volume but no unit after the
  // rewards, so pass volume as a bare number and the rewards with their coin: volume 100 and
  // forYou "5 USDT" read "100 USDT" and "5 USDT".
  referral_promise_campaign: ({ forYou, forFriend, volume, days }) =>
    `Bạn nhận ${forYou} và người được mời nhận ${forFriend} khi người đó mua hoặc bán coin bằng tiền với tổng giá trị ${volume} USDT trong vòng ${days} ngày kể từ khi tham gia.`,
  // Same promise with a verified phone number required as well as the volume. Both have to happen
  // within the stated days of joining.
  referral_promise_phone_verified: ({ forYou, forFriend, volume, days }) =>
    `Bạn nhận ${forYou} và người được mời nhận ${forFriend} khi người đó xác minh số điện thoại và mua hoặc bán coin bằng tiền với tổng giá trị ${volume} USDT trong vòng ${days} ngày kể từ khi tham gia.`,
  // The strictest of the three promises: identity verification plus the volume. Choosing the wrong
  // one would promise a reward on easier terms than the campaign has.
  referral_promise_document_verified: ({ forYou, forFriend, volume, days }) =>
    `Bạn nhận ${forYou} và người được mời nhận ${forFriend} khi người đó xác minh danh tính và mua hoặc bán coin bằng tiền với tổng giá trị ${volume} USDT trong vòng ${days} ngày kể từ khi tham gia.`,
  // The percent sign is in the text, so pass 20 for "20%", not 0.2. The share is of the fee
  // charged, not of the amount traded.
  referral_promise_share: ({ percentage }) =>
    `Bạn nhận ${percentage}% phí chúng tôi thu khi người được mời mua coin từ người khác, hoặc swap tiền thành coin theo giá thị trường.`,
  referral_link: 'liên kết mời của bạn',
  referral_share: 'Chia sẻ liên kết',
  referral_message: 'Tham gia Vantorix cùng mình: nơi mọi người mua bán coin với nhau.',
  // Written in the sender's voice for the friend to read, so reward is what the friend receives,
  // the counterpart of forFriend above, not the sender's own share.
  referral_message_campaign: ({ reward, volume, days }) =>
    `Tham gia Vantorix cùng mình và nhận ${reward} khi bạn mua hoặc bán coin bằng tiền với tổng giá trị ${volume} USDT trong vòng ${days} ngày kể từ khi tham gia.`,
  // Goes with the phone-verified promise; the friend should read the same condition that the
  // inviter was shown.
  referral_message_phone_verified: ({ reward, volume, days }) =>
    `Tham gia Vantorix cùng mình và nhận ${reward} khi bạn xác minh số điện thoại và mua hoặc bán coin bằng tiền với tổng giá trị ${volume} USDT trong vòng ${days} ngày kể từ khi tham gia.`,
  // Goes with the identity-verified promise, again naming only the friend's reward.
  referral_message_document_verified: ({ reward, volume, days }) =>
    `Tham gia Vantorix cùng mình và nhận ${reward} khi bạn xác minh danh tính và mua hoặc bán coin bằng tiền với tổng giá trị ${volume} USDT trong vòng ${days} ngày kể từ khi tham gia.`,
  referral_inviters: 'Người đã mời bạn bè',
  referral_earned: 'Đã nhận đến nay',
  referral_verified: 'Trong đó đã xác minh danh tính',
  referral_friends_traded: 'Bạn bè đã mang lại phần thưởng',
  referral_friends_waiting: 'Bạn bè chưa đạt điều kiện',
  // Needs an amount complete with its unit, since the text adds none.
  referral_amount_waiting: ({ amount }) => `Đang chờ: ${amount}`,
  // Seen by the inviter: the friend is the one who must trade and verify. The "if any" in brackets
  // lets one sentence serve campaigns with and without a verification step.
  referral_waiting_referrer: ({ days }) =>
    `Bạn nhận được nếu người được mời giao dịch đủ và hoàn tất xác minh bắt buộc (nếu có) trong vòng ${days} ngày kể từ khi tham gia`,
  // Seen by the invited person, who must meet the conditions personally. Like the line before, it
  // ends without a full stop.
  referral_waiting_referee: ({ days }) =>
    `Bạn nhận được nếu giao dịch đủ và hoàn tất xác minh bắt buộc (nếu có) trong vòng ${days} ngày kể từ khi tham gia`,
  referral_show_friends: 'Xem bạn bè của tôi',
  referral_own_pending: 'Một phần thưởng đang chờ bạn',
  referral_own_processed: 'Phần thưởng đã vào ví của bạn vì bạn được bạn bè mời',
  // Shows the invited user's own progress. With volume 100, days 30 and traded 40 it ends in "40
  // USDT" against a goal of "100 USDT"; the remainder is not worked out here.
  referral_own_progress_campaign: ({ volume, days, traded }) =>
    `Bạn được bạn bè mời. Phần thưởng là của bạn khi bạn mua hoặc bán coin bằng tiền với tổng giá trị ${volume} USDT trong vòng ${days} ngày kể từ khi tham gia. Đến nay: ${traded} USDT.`,
  // Progress covers the traded volume only. Someone at 100 of 100 USDT may still be waiting for
  // identity verification, which the sentence names but does not report on.
  referral_own_progress_document_verified: ({ volume, days, traded }) =>
    `Bạn được bạn bè mời. Phần thưởng là của bạn khi bạn xác minh danh tính và mua hoặc bán coin bằng tiền với tổng giá trị ${volume} USDT trong vòng ${days} ngày kể từ khi tham gia. Đến nay: ${traded} USDT.`,
  // Phone variant of the progress text. The traded figure gets its USDT from the template, so it
  // must be in USDT before it is passed in.
  referral_own_progress_phone_verified: ({ volume, days, traded }) =>
    `Bạn được bạn bè mời. Phần thưởng là của bạn khi bạn xác minh số điện thoại và mua hoặc bán coin bằng tiền với tổng giá trị ${volume} USDT trong vòng ${days} ngày kể từ khi tham gia. Đến nay: ${traded} USDT.`,
  referral_swaps_count: 'Lệnh swap cũng có thể được tính.',
  referral_how: 'Cách nhận thưởng',
  referral_step_share: 'Chia sẻ liên kết',
  referral_step_share_text: 'Gửi cho bạn bè, hoặc để họ quét mã QR.',
  referral_step_join: 'Bạn bè tham gia',
  referral_step_join_text: 'Họ tạo tài khoản bằng liên kết của bạn và mua coin.',
  referral_step_trade: 'Bạn bè tham gia và giao dịch',
  referral_step_reward: 'Phần thưởng vào ví của bạn',
  // The count stands after a colon, so the sentence reads properly for 0, 1 or 20 without separate
  // forms.
  referral_link_friends: ({ count }) => `Số bạn bè đã đến: ${count}`,
  referral_link_default: 'Đang dùng',
  referral_link_make_default: 'Dùng liên kết này',
  referral_tier_1: 'Bạn bè của tôi',
  referral_tier_2: 'Người do bạn bè mời',
  // The text already contains the word for "day" before the placeholder, so the date should come
  // without it.
  referral_joined: ({ date }) => `Tham gia ngày ${date}`,
  referral_no_friends: 'Chưa có bạn bè nào. Hãy chia sẻ liên kết của bạn.',
  referral_no_friends_here: 'Không có bạn bè nào ở đây.',
  // Unlike the progress texts, this one adds no currency; amount has to bring its own.
  referral_traded: ({ amount }) => `Đã giao dịch: ${amount}`,
  referral_tab_all: 'Tất cả',
  referral_tab_pending: 'Đang chờ',
  referral_tab_processed: 'Hoàn tất',
  referral_tab_expired: 'Hết hạn',
  // Confirms a reminder already sent, so show it after the request has succeeded.
  referral_reminded: ({ username }) => `Đã nhắc ${username}.`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }) => `${coin} đang khóa`,
  frozen_explanation: 'Mỗi khoản đang chờ điều gì và khi nào được mở khóa.',
  frozen_none: 'Không có khoản nào đang khóa.',
  frozen_see_details: 'Xem chi tiết',
  frozen_for_trade: 'Trong một giao dịch, đến khi hoàn tất hoặc bị hủy',
  frozen_for_withdrawal: 'Trong một lệnh rút, đến khi tiền được chuyển đi hoặc lệnh bị hủy',
  frozen_for_order: 'Trong một lệnh swap, đến khi khớp hoặc bị hủy',
  frozen_for_investment: 'Tài sản thế chấp cho khoản vay, hoặc đang chuyển vào một khoản đầu tư hoặc khoản vay',
  frozen_for_mission: 'Được giữ riêng cho các nhiệm vụ của bạn, đến khi hoàn tất, hết hạn hoặc bị xóa',
  frozen_for_payment: 'Trong một khoản thanh toán đang thực hiện',
  frozen_for_gift: 'Trong một món quà chưa có ai nhận',
  frozen_for_other: 'Được giữ cho một việc đang diễn ra',
  frozen_deposit_unproved: 'Trong một lệnh nạp, đến khi xác nhận được tài khoản ngân hàng là của bạn',
  amount_kovra_locked_on_blockchain: 'Đang khóa trên chuỗi',
  kovra_frozen_description: 'Bạn bè của bạn cần xác minh danh tính trước.',
  pending_referrer_give_away_amount: 'Thuộc về bạn ngay khi bạn bè xác minh danh tính',
  // Counts friends still lacking identity verification, not all invited friends.
  referred_friends_without_document_verification: ({ count }) => `Số bạn bè còn cần xác minh danh tính: ${count}`,
  pending_fiat_withdrawal_amount: 'Trong một lệnh rút, đến khi tiền được chuyển đi hoặc lệnh bị hủy',
  coin_amount_locked_profit_share: 'Tiền thưởng của bạn, khi bạn hoàn tất giao dịch đầu tiên',
  // For the user who joined through an invitation. The placeholder coin stands where the reward
  // itself is named, so it can hold an amount with its coin, such as "5 USDT".
  coin_amount_locked_reward_as_refereree: ({ coin, days }) =>
    `Thưởng ${coin} vì tham gia qua lời mời của bạn bè, nếu bạn giao dịch đủ và hoàn tất xác minh bắt buộc (nếu có) trong vòng ${days} ngày kể từ khi tham gia`,
  // The inviter's side of the same locked reward: here the friends have to trade and verify, and
  // the days count from their joining.
  coin_amount_locked_reward_as_referrer: ({ coin, days }) =>
    `Thưởng ${coin} vì đã mời bạn bè, nếu họ giao dịch đủ và hoàn tất xác minh bắt buộc (nếu có) trong vòng ${days} ngày kể từ khi tham gia`,

  // How to get a reward
  how_to_get_your_reward: 'Cách nhận thưởng',
  verify_your_document: 'Xác minh danh tính',
  verify_your_phone_number: 'Xác minh số điện thoại',
  successful_setup_profile: 'Đã xong.',
  please_verify_document: 'Chỉ mất vài phút và cần giấy tờ tùy thân.',
  reward_documents_in_review: 'Chúng tôi đang kiểm tra giấy tờ của bạn.',
  reward_documents_refused: 'Chúng tôi không thể nhận thêm giấy tờ của bạn.',
  please_verify_phone: 'Chúng tôi gửi cho bạn một mã.',
  buy_sell_swap_crypto_fiat: 'Mua hoặc bán coin bằng tiền',
  buy_sell_swap_cryptocurrency: 'Mua, bán hoặc swap coin',
  landing_buy_now: 'Mua',
  landing_sell_now: 'Bán',
  landing_swap_now: 'Swap',
  // "At least" makes the limit inclusive: with value 100, a total of exactly 100 USDT is enough.
  buy_or_sell_total_value: ({ value }) => `Giao dịch tổng cộng ít nhất ${value} USDT.`,
  // Narrows the volume to trades between coin and one currency. The threshold is still stated in
  // USDT, whatever fiat is.
  buy_or_sell_total_value_with_fiat: ({ fiat, value }) =>
    `Giao dịch tổng cộng ít nhất ${value} USDT giữa coin và ${fiat}.`,
  // The window starts at joining, not at the first trade. The placeholder is day here, while the
  // other sentences use days.
  qualified_trade_volume_within_days: ({ day }) => `Chỉ tính các giao dịch trong vòng ${day} ngày kể từ khi tham gia.`,
  // Pass one ready-made string. An array would be joined by commas without spaces, and an empty
  // value would leave the sentence ending in a bare colon and full stop, so leave the line out
  // when no pair is excluded.
  swap_coin_pairs_not_count: ({ pairs }) => `Không tính các lệnh swap của những cặp này: ${pairs}.`,
  // Number of friends waiting, placed after the colon as in the other counts.
  wait_for_friends: ({ count }) => `Số bạn bè đang chờ: ${count}`,
  // Level 1 means a verified phone number in this wording. The volume is asked of each friend
  // separately, not of the group together.
  they_need_to_kyc_level_1_and_trade: ({ value, days }) =>
    `Trong vòng ${days} ngày kể từ khi tham gia, mỗi người xác minh số điện thoại và mua hoặc bán coin bằng tiền với tổng giá trị ${value} USDT.`,
  // Level 2 means verified identity. Apart from that condition it matches the level 1 sentence, so
  // edit the two together.
  they_need_to_kyc_level_2_and_trade: ({ value, days }) =>
    `Trong vòng ${days} ngày kể từ khi tham gia, mỗi người xác minh danh tính và mua hoặc bán coin bằng tiền với tổng giá trị ${value} USDT.`,
  // For campaigns without any verification step; only the volume and the days remain.
  they_need_to_trade: ({ value, days }) =>
    `Trong vòng ${days} ngày kể từ khi tham gia, mỗi người mua hoặc bán coin bằng tiền với tổng giá trị ${value} USDT.`,
  // Followed directly by the word for "your", so coin may be a name or an amount with its name.
  get_free_coin: ({ coin }) => `Nhận ${coin} của bạn`,
  // Keep own and other the right way round: own is the reader's reward, other the friend's.
  // Swapping them still gives a valid sentence with the wrong promise.
  get_amount_of_dollar_in_coin_for_both: ({ own, other }) => `${own} cho bạn và ${other} cho bạn bè của bạn`,
  first_trade_bonus_trade: 'Hoàn tất giao dịch đầu tiên',
  first_trade_bonus_paid: 'Tiền thưởng vào ví của bạn',
  // With percentage 10 and amount "5 USDT" this reads as 10% of the trade, capped at 5 USDT; a
  // trade of 80 USDT would reach the cap.
  first_trade_bonus_share: ({ percentage, amount }) => `${percentage}% giá trị giao dịch, tối đa ${amount}`,
  // States the cap alone, without the percentage.
  first_trade_bonus_up_to: ({ amount }) => `Tối đa ${amount}`,

  // Vouchers
  reward_center_description: 'Voucher của bạn và những gì bạn nhận được.',
  reward_center_list: 'Voucher của bạn',
  reward_center_valid: 'Còn hạn',
  reward_center_expired: 'Đã kết thúc',
  reward_center_placeholder: 'Mã voucher',
  apply: 'Thêm',
  reward_center_use_now: 'Dùng',
  reward_center_exp: 'Có hiệu lực đến',
  valid_from: 'Có hiệu lực từ',
  // least is the smallest swap that counts and most is the cap on the cashback, not on the swap.
  // With 5, "100 USDT" and "10 USDT", a swap of 100 brings 5, and from 200 upward the cap of 10
  // applies.
  reward_center_cashback: ({ percentage, least, most }) =>
    `Hoàn ${percentage}% cho lệnh swap từ ${least}, tối đa ${most}.`,
  // What the voucher will pay, for use before it is redeemed.
  reward_center_brings: ({ amount }) => `${amount} vào ví của bạn.`,
  // The past-tense partner of the line before, for after the amount has reached the wallet.
  reward_center_brought: ({ amount }) => `${amount} đã vào ví của bạn.`,
  reward_center_used: 'Bạn đã dùng voucher này.',
  reward_center_lapsed: 'Voucher này đã hết hạn.',
  // title is the voucher's own name, inserted untranslated.
  reward_center_added: ({ title }) => `Đã thêm voucher: ${title}`,
  reward_center_voucher: 'Voucher của bạn',
  reward_center_none: 'Bạn chưa có voucher nào. Nếu có mã, hãy thêm ở trên.',
  reward_center_none_expired: 'Không có voucher nào đã dùng hoặc hết hạn.',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }) =>
    `Hoàn ${percentage}% cho mỗi lệnh swap từ ${least}, cho đến khi hết ngân sách.`,
  // What is left of the cashback budget, which the promise above names as its limit.
  cashback_left: ({ amount }) => `Hiện còn ${amount}.`,
  // Gives the end by date; the promise also ends earlier if the budget runs out.
  cashback_until: ({ date }) => `Kết thúc ngày ${date}.`,

  // Games
  ongoing: 'Đang diễn ra',
  upcoming: 'Sắp diễn ra',
  ended: 'Đã kết thúc',
  gamehub_none: 'Hiện chưa có trò chơi nào. Hãy quay lại sau.',
  gamehub_list: 'Trò chơi',
  cano_h1_gamehub: 'Trung tâm trò chơi',
  gamehub_description: 'Những trò chơi nhỏ cho lúc nghỉ ngơi.',
};
