/*
 * Supplies the Japanese wording for games, invitation terms, promotional material and lucky draws.
 * Entries come in three forms: plain strings, functions that return a string, and functions that
 * return VText markup where part of a sentence needs bold, italics or a link. Parameters typed
 * with Values go into template strings, while those typed with Nodes become children of markup, so
 * a caller has to know which form a key has. JSX drops the white space around a line break beside
 * a tag, which is why spaces and new lines that must survive are written out as string
 * expressions.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * Checked against the shape of the English table, so keys and their forms should change in both
 * together. Markup entries are functions, so their elements, and the address from marketingEmail,
 * are produced when an entry is called rather than when the module loads.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: 'このゲームが見つかりません',
  game_refused: '現在、このゲームでは遊べません。しばらくしてから、もう一度お試しください。',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      コミッションの対象は、次の取引をする友達だけです：{'\n'}-
      「最もよい価格で買う」、または「マーケット」ページのオファー一覧からコインを購入する{'\n'}-
      「市場価格でのスワップ」を使い、自国の通貨でコインを購入する
      <VText italic>（「指定価格でのスワップ」にコミッションはありません）</VText>。
    </VText>
  ),
  rate_app_popup_title: 'Vantorixはいかがですか？',
  rate_app_text: '評価は、ほかの人が選ぶときの助けになります。1分ほどで終わります。',
  rate_app_text_in_za: '評価は、南アフリカの人が選ぶときの助けになります。1分ほどで終わります。',
  review_now: '評価を書く',
  // The 200 DOGE and the 40% are part of the text, not arguments, so new terms mean editing this
  // sentence. The explicit space keeps the two bold parts apart across the line break.
  referral_reward_description: () => (
    <VText>
      今すぐ友達を招待すると、<VText bold>無料の200 DOGE</VText> と{' '}
      <VText bold>40％を超える生涯コミッションを獲得できます！</VText>
    </VText>
  ),
  // Only the reward varies; the 2 BTC threshold is fixed in the sentence and echoed in the key.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      友達の取引が2 BTCに達すると、<VText bold>{amount}</VText> を受け取れます。
    </VText>
  ),
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      直接・間接に招待したすべての人から、Vantorixが得る収入の <VText bold>20％</VText> をすぐに受け取れます。
    </VText>
  ),
  // The single amount is shown twice, so this text fits only offers that give both people the
  // same. With amount "5 USDT" and maxTimes 3, each side is promised 5 USDT for each of the
  // friend's first 3 trades.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      ご自身に <VText bold>{amount}</VText>、友達に <VText bold>{amount}</VText> がすぐに入ります。友達の最初の{' '}
      <VText bold>{maxTimes}</VText> 回の取引ごとに受け取れます。
    </VText>
  ),
  // The counter word sits inside the bold text with the number, so 3 is emphasised as one unit, "3
  // times".
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      このボーナスは、友達一人につき <VText bold>{maxTimes}回</VText>{' '}
      まで受け取れます。不正の試みを検知した場合は、お支払いしないことがあります。
    </VText>
  ),
  invitation_email_sent: ({ email }: Values<'email'>) => `${email}に招待を送りました。`,
  // Ends without a full stop because it names a task rather than forming a sentence. Pass the
  // volume as a bare figure: 100 becomes "100 USDT or more", with exactly 100 included.
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `電話番号を認証し、参加から${days}日以内に、お金で${requiredTradeVolumeInUsdt} USDT相当以上のコインを売買する`,
  // The same task with an identity check in place of phone verification; keep the deadline and
  // volume wording equal in both.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `本人確認を済ませ、参加から${days}日以内に、お金で${requiredTradeVolumeInUsdt} USDT相当以上のコインを売買する`,
  coin_rewards_given: ({ coin }: Values<'coin'>) => `支払われた${coin}の報酬`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      Vantorixを紹介するためのロゴと画像です。ほかに必要なものがあれば、
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink> までご連絡ください。
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name}は${due_date}に終了します`,
  lucky_trade_congrats: 'おめでとうございます',
  // The ten gift texts take the same two values, so one can replace another without changing the
  // arguments. The amount must include its coin, since no unit is added.
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount}がウォレットに入りました。抽選は${due_date}まで続きます。`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount}が当たりました。ウォレットに入っています。抽選は${due_date}まで続きます。`,
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `お客様に、さらに${amount}をプレゼント。抽選は${due_date}まで続きます。`,
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `今日はラッキーな日です。${amount}が当たりました。抽選は${due_date}に終了します。`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Vantorixからの小さなお礼です：${amount}。次のギフトの抽選は${due_date}までです。`,
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount}がウォレットに届きました。抽選は${due_date}に終了します。`,
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount}が当たりました。${due_date}まで、友達にもチャンスがあります。`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount}が当たりました。抽選は${due_date}まで続きます。`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount}が当たりました。次のギフトの抽選は${due_date}までです。`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Vantorixからのプレゼントです：${amount}。${due_date}まで、友達にもチャンスがあります。`,
  // In this family, number 2 returns markup and number 13 is a plain string without a username;
  // the others are functions returning strings. Code that picks by number has to handle all three
  // forms.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `${username}さん、今回はギフトがありませんでした。次の抽選に、またチャンスがあります。`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `${username}さん、今回はギフトがありませんでした。次の抽選では当たるかもしれません。`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `${username}さん、今回は当たりませんでした。次の抽選で幸運がありますように。`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `${username}さん、今日はギフトがありませんでした。次は当たるかもしれません。`,
  // Uses the username twice, first to address the reader and then as the possible next winner, so
  // a long name lengthens the text doubly.
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `${username}さん、今回のギフトはほかの人に当たりました。次は${username}さんかもしれません。`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `${username}さん、今回はほかの人のほうが幸運でした。次は${username}さんの番かもしれません。`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `${username}さん、当たりはなく、失ったものもありません。次の抽選に、またチャンスがあります。`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `${username}さん、今回の抽選は外れでした。ご参加ありがとうございます。`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `${username}さん、今回はギフトがありませんでした。次は届くかもしれません。`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `${username}さん、今日の抽選は静かでした。次の抽選で幸運がありますように。`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `${username}さん、ご参加ありがとうございます。次の抽選でお会いしましょう。`,
  // The name is bold but its polite suffix is outside the bold part, separated by the explicit
  // space.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      こんにちは、<VText bold>{username}</VText>{' '}
      さん。今回はギフトがありませんでした。次の抽選に、またチャンスがあります。 #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13: '今回はギフトがありませんでした。次の取引でまた抽選に参加できます。 #Pellucor',
  // Of the four texts about trades below the minimum, only this one also needs a username. The
  // minimum is inclusive: with 50, a trade of exactly 50 USDT can enter.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText> さんに宇宙からのお知らせです。抽選に参加できるのは、
      <VText bold>{min_volume_usdt} USDT</VText> 以上の取引だけです。 #Pellucor抽選
    </VText>
  ),
  // Takes the minimum as a bare figure, since USDT is written beside it inside the bold part.
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      この金額では抽選に参加できませんでした。宇宙は、<VText bold>{min_volume_usdt} USDT</VText>{' '}
      以上の取引にギフトを贈ります。 #Pellucor
    </VText>
  ),
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      今回は抽選に参加できませんでした。<VText bold>{min_volume_usdt} USDT</VText>{' '}
      以上の取引なら、特別なものが当たるチャンスがあります。 #Pellucor
    </VText>
  ),
  // The hashtag may stay on its own source line: JSX joins neighbouring lines of plain text with
  // one space, so no explicit space is needed there.
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      あと少し！次の取引が <VText bold>{min_volume_usdt} USDT</VText> 以上になると、特別なギフトが当たるかもしれません。
      #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: '取引が増えると、ギフトも増えます',
  reward_center_use: '使う',
  reward_center_use_later: '後で使う',
};
