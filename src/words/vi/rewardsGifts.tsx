/*
 * Vietnamese wording for referral rewards, rating requests, promotional material and lucky draws,
 * including the texts that need bold, italics or a link. Entries come in three shapes: plain
 * strings, functions returning a string, and functions returning a VText element, so a caller must
 * be able to render elements as well as text. Placeholders set inside elements are typed with
 * Nodes, those inserted into template strings with Values. The difference matters, because a React
 * element put into a template string would print as "[object Object]". The numbered lucky-draw
 * entries are alternative wordings for the same few outcomes.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * Parameters are annotated here, unlike in the rewards table. Keep each annotation in line with
 * the English entry, and switch between Values and Nodes when a sentence moves from a string to an
 * element or back.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: 'Không tìm thấy trò chơi này',
  game_refused: 'Hiện bạn chưa chơi được trò chơi này. Hãy thử lại sau.',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      Bạn chỉ nhận hoa hồng từ những người được mời khi họ:{'\n'} - mua coin bằng nút "Mua với giá tốt nhất" hoặc từ
      danh sách trên trang "Thị trường"{'\n'} - dùng tiền của nước họ để mua coin với "Swap theo giá thị trường"{' '}
      <VText italic>(không áp dụng cho "Swap theo giá bạn đặt")</VText>.
    </VText>
  ),
  rate_app_popup_title: 'Bạn thấy Vantorix thế nào?',
  rate_app_text: 'Đánh giá của bạn giúp người khác lựa chọn. Chỉ mất một phút.',
  rate_app_text_in_za: 'Đánh giá của bạn giúp người khác ở Nam Phi lựa chọn. Chỉ mất một phút.',
  review_now: 'Viết đánh giá',
  // 200 DOGE and 40% are part of the text and take no placeholder, so a new offer means editing
  // this entry. The {' '} keeps the space before the second bold part, because JSX drops
  // whitespace around a line break next to an element.
  referral_reward_description: () => (
    <VText>
      Giới thiệu bạn bè ngay để nhận <VText bold>200 DOGE miễn phí</VText> và{' '}
      <VText bold>hơn 40% hoa hồng trọn đời!</VText>
    </VText>
  ),
  // Only the reward is passed in; the goal of 2 BTC is fixed in the sentence.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      Nhận <VText bold>{amount}</VText> khi người bạn giới thiệu giao dịch đủ 2 BTC.
    </VText>
  ),
  // The 20% is written into the text too. It speaks of friends referred directly or indirectly, so
  // it covers more than the reader's own invitations.
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Nhận ngay <VText bold>20%</VText> doanh thu của Vantorix từ mọi người bạn giới thiệu, trực tiếp hoặc gián tiếp.
    </VText>
  ),
  // The same amount is shown twice, since both sides receive equal rewards. With amount "1 USDT"
  // and maxTimes 3, each side can get 3 USDT in total from one friend.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      Bạn nhận ngay <VText bold>{amount}</VText> và người bạn giới thiệu cũng nhận <VText bold>{amount}</VText> cho mỗi
      giao dịch trong <VText bold>{maxTimes}</VText> giao dịch đầu tiên của người đó.
    </VText>
  ),
  // The limit applies per friend, not per inviter: with maxTimes 3, two friends allow up to six
  // rewards. The line break inside the sentence is harmless, as JSX folds it into one space.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      Bạn được nhận khoản thưởng này tối đa <VText bold>{maxTimes} lần</VText> cho mỗi người bạn. Chúng tôi có quyền từ
      chối trả thưởng nếu phát hiện hành vi gian lận.
    </VText>
  ),
  // Past tense, so it belongs after the mail was accepted for sending. The address is inserted as
  // a plain string.
  invitation_email_sent: ({ email }: Values<'email'>) => `Đã gửi lời mời đến ${email}.`,
  // Level 1 again stands for a verified phone number, matching the level 1 sentence in the rewards
  // table. The threshold is a minimum, and the text supplies the USDT.
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Xác minh số điện thoại và mua hoặc bán coin bằng tiền với tổng giá trị ít nhất ${requiredTradeVolumeInUsdt} USDT trong vòng ${days} ngày kể từ khi tham gia`,
  // Level 2 asks for verified identity instead of the phone number. Neither sentence ends in a
  // full stop.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Xác minh danh tính và mua hoặc bán coin bằng tiền với tổng giá trị ít nhất ${requiredTradeVolumeInUsdt} USDT trong vòng ${days} ngày kể từ khi tham gia`,
  // Reports a reward already paid out; coin opens the sentence.
  coin_rewards_given: ({ coin }: Values<'coin'>) => `${coin} đã được trả thưởng`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      Logo và hình ảnh để quảng bá Vantorix. Cần thêm? Viết cho{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>.
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} kết thúc vào ${due_date}`,
  lucky_trade_congrats: 'Chúc mừng bạn',
  // First of ten winning messages that share the placeholders amount and due_date, so a caller can
  // pick one by number and pass the same values. This one says the gift is already in the wallet,
  // so it must not appear before the credit.
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} đã vào ví của bạn. Rút thăm kéo dài đến ${due_date}.`,
  // Also claims that the gift has arrived in the wallet.
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Bạn trúng ${amount}. Quà đã vào ví của bạn. Rút thăm kéo dài đến ${due_date}.`,
  // Worded as something extra for the reader, without mentioning the wallet.
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Thêm ${amount} dành riêng cho bạn. Rút thăm kéo dài đến ${due_date}.`,
  // The date follows the word for "day" here, so a due_date that already starts with that word
  // would repeat it.
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Hôm nay là ngày may mắn của bạn: bạn trúng ${amount}. Rút thăm kết thúc ngày ${due_date}.`,
  // Says that further gifts are drawn until the date, so it fits a draw that is still running.
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Lời cảm ơn nhỏ từ chúng tôi: ${amount}. Các món quà tiếp theo được rút thăm đến ${due_date}.`,
  // Another wording that promises the amount is in the wallet, and one with the word for "day"
  // before the date.
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} đã tìm đến ví của bạn. Rút thăm kết thúc ngày ${due_date}.`,
  // Invites friends to take part, which makes sense only while the draw is open.
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Bạn trúng ${amount}. Bạn bè của bạn cũng có thể trúng đến ${due_date}.`,
  // The plainest winning text: the amount and how long the draw runs.
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Bạn trúng ${amount}. Rút thăm kéo dài đến ${due_date}.`,
  // Amount plus a note that later gifts are still to be drawn.
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Bạn trúng ${amount}. Các món quà tiếp theo được rút thăm đến ${due_date}.`,
  // amount follows a colon here, so it should read well by itself, with its coin.
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Món này chúng tôi tặng: ${amount}. Bạn bè của bạn cũng có thể trúng đến ${due_date}.`,
  // First of the messages for no prize. Most take username as a string, but numbers 2 and 13
  // differ, so check the shape before calling.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `Lần này chưa có quà, ${username}. Lượt rút thăm tới là cơ hội mới.`,
  // Points to the next draw as another chance without promising a prize.
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `Lần này chưa có quà, ${username}. Biết đâu lượt rút thăm tới sẽ có.`,
  // username sits between a comma and a full stop, so an empty name would leave stray punctuation.
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `Chưa trúng lần này, ${username}. Chúc bạn may mắn ở lượt rút thăm tới.`,
  // Speaks of "today", so it suits being shown right after the draw.
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `Hôm nay chưa có quà, ${username}. Biết đâu lần sau.`,
  // Says the gift went to somebody else, which assumes that the draw had a winner.
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `Lần này quà thuộc về người khác, ${username}. Món tiếp theo có thể là của bạn.`,
  // Also implies another winner, in different words.
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `Lần này người khác may mắn hơn, ${username}. Lần sau có thể là bạn.`,
  // Tells the reader that nothing was lost by taking part.
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `Chưa trúng nhưng cũng không mất gì, ${username}. Lượt rút thăm tới là một cơ hội nữa.`,
  // Thanks the reader and makes no mention of a next draw, so it also fits the last one.
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `Lượt này chưa có gì cho bạn, ${username}. Cảm ơn bạn đã ở đây.`,
  // Says only that the next round may bring a gift.
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `Lượt này không có quà, ${username}. Lượt tới có thể có.`,
  // Blames a quiet draw and not another winner, so it fits when nobody won.
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `Hôm nay rút thăm hơi yên ắng, ${username}. Chúc bạn may mắn lượt tới.`,
  // Thanks the user for taking part and looks ahead to the next draw.
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `Cảm ơn bạn đã tham gia, ${username}. Hẹn gặp ở lượt rút thăm tới.`,
  // The one no-prize text that returns an element, because the name is bold; hence Nodes and not
  // Values. Number 13 is the opposite case, a plain string for when there is no name to show.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      Chào <VText bold>{username}</VText>: lần này chưa có quà. Lượt rút thăm tới là một cơ hội nữa. #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13: 'Lần này chưa có quà. Giao dịch tiếp theo của bạn lại được tham gia. #Pellucor',
  // For a trade too small to enter the draw, which is not the same as losing it. The limit is
  // inclusive: with min_volume_usdt 50, a trade of exactly 50 USDT gets a chance.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText> ơi, vũ trụ muốn bạn biết: chỉ những khoản từ{' '}
      <VText bold>{min_volume_usdt} USDT</VText> trở lên mới có một lượt rút thăm may mắn. #Pellucor
    </VText>
  ),
  // Same outcome without a name, so it also works where the username is unknown.
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Số tiền này chưa đủ để được rút thăm. Vũ trụ dành quà cho số tiền từ <VText bold>{min_volume_usdt} USDT</VText>{' '}
      trở lên. #Pellucor
    </VText>
  ),
  // Pass the bare number: USDT is already inside the bold part, so "50 USDT" would show the unit
  // twice.
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Lần này bạn chưa có lượt rút thăm. Số tiền từ <VText bold>{min_volume_usdt} USDT</VText> trở lên có cơ hội nhận
      quà đặc biệt. #Pellucor
    </VText>
  ),
  // Says the user was close, so it reads best when the amount fell just short of the minimum.
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Gần được rồi! Giao dịch tiếp theo từ <VText bold>{min_volume_usdt} USDT</VText> trở lên, món quà đặc biệt có thể
      là của bạn. #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: 'Giao dịch nhiều hơn, nhận nhiều quà hơn',
  reward_center_use: 'Dùng',
  reward_center_use_later: 'Dùng sau',
};
