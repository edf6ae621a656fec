/*
 * Supplies the longer Simplified Chinese wording for games, invitations, distributors and lucky
 * draws, some of it with bold text or a link. Three shapes occur side by side: plain strings,
 * functions returning a string, and functions returning markup. Functions typed with Values fill a
 * template string, while those typed with Nodes put their inputs inside elements, so these inputs
 * may be rendered pieces too. A caller has to handle the shape of the entry it picks, above all
 * among the numbered lucky draw messages.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * Markup without inputs is still wrapped in a function, so its elements are built when the entry
 * is called and not when the module loads. The distributor text also asks for the marketing
 * address at that moment, twice: once for the mail link and once for the visible words.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: '找不到这个游戏',
  game_refused: '您目前不能玩这个游戏。请稍后重试。',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      只有好友以下列方式买币时，您才能赚取佣金：{'\n'}- 通过“按最优报价买入”，或“市场”页面的报价列表买币{'\n'}-
      通过“按市场价兑换”，用本国货币买币<VText italic>（“按您的价格兑换”没有佣金）</VText>.
    </VText>
  ),
  rate_app_popup_title: '您觉得 Vantorix 怎么样？',
  rate_app_text: '您的评价能帮助别人选择。只需一分钟。',
  rate_app_text_in_za: '您的评价能帮助南非的其他人选择。只需一分钟。',
  review_now: '写评价',
  // The bonus and the commission rate are written into the sentence, not passed in, so a change of
  // offer means editing this text.
  referral_reward_description: () => (
    <VText>
      现在邀请好友，<VText bold>免费获得 200 DOGE</VText> 和<VText bold>超过 40% 的终身佣金！</VText>
    </VText>
  ),
  // The 2 BTC threshold is fixed in the text and in the key; only the reward can vary. The amount
  // needs its own coin.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      好友交易满 2 BTC 后，您得到 <VText bold>{amount}</VText>。
    </VText>
  ),
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Vantorix 从您直接或间接带来的每个人那里赚到的收入，您即时得到其中的 <VText bold>20%</VText>。
    </VText>
  ),
  // The one amount is shown twice, for the reader and for the friend, so this wording suits equal
  // rewards only. The explicit space keeps a gap before the second amount, because JSX drops
  // whitespace around a line break.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      好友的前 <VText bold>{maxTimes}</VText> 笔交易，每笔您即时得到 <VText bold>{amount}</VText>，好友也得到{' '}
      <VText bold>{amount}</VText>。
    </VText>
  ),
  // MaxTimes is a limit per friend, not a total over several friends. It should match the number
  // given in the two-sided reward text above.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      每位好友，您最多可得 <VText bold>{maxTimes} 次</VText>此奖励。如果发现欺诈企图，我们可能拒绝发放。
    </VText>
  ),
  invitation_email_sent: ({ email }: Values<'email'>) => `我们已把您的邀请发到 ${email}。`,
  // Ends without a full stop, unlike the full sentences nearby. The volume is a bare number: 100
  // reads as at least 100 USDT. Level 1 stands for the phone number.
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `加入后 ${days} 天内，验证手机号，并用钱买卖价值至少 ${requiredTradeVolumeInUsdt} USDT 的币`,
  // Same inputs and window as level 1, with the identity check in place of the phone number.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `加入后 ${days} 天内，通过身份认证，并用钱买卖价值至少 ${requiredTradeVolumeInUsdt} USDT 的币`,
  coin_rewards_given: ({ coin }: Values<'coin'>) => `已发放的 ${coin} 奖励`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      用于推广 Vantorix 的标志和图片。需要其他素材？请写信至{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>。
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} 将于 ${due_date} 结束`,
  lucky_trade_congrats: '恭喜',
  // The ten gift messages take the same two inputs, so one can replace another without changing
  // the call. The amount needs its coin, and due_date must read well in the middle of a sentence.
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} 已在您的钱包里。抽奖持续到 ${due_date}。`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `您赢得 ${amount}，已在您的钱包里。抽奖持续到 ${due_date}。`,
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `额外 ${amount}，专为您准备。抽奖会一直进行到 ${due_date}。`,
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `今天是您的幸运日：您赢得 ${amount}。抽奖将于 ${due_date} 结束。`,
  // Here due_date opens a sentence and is followed by 之前, "before", so it has to be a plain date
  // or time without a preposition of its own.
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `我们的一点谢意：${amount}。${due_date} 之前，还会抽出下一批礼物。`,
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} 来到了您的钱包。抽奖将于 ${due_date} 结束。`,
  // Besides the prize it says friends can still win before the date, so it makes sense while the
  // draw is running.
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `您赢得 ${amount}。${due_date} 之前，好友也能中奖。`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `您赢得 ${amount}。抽奖会一直进行到 ${due_date}。`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `您赢得 ${amount}。${due_date} 之前，还会抽出下一批礼物。`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `这份我们请客：${amount}。${due_date} 之前，好友也能中奖。`,
  // The messages for no prize are not uniform: most take a username and return a string, number 2
  // returns markup, and number 13 is a fixed string without a name. Code choosing by number must
  // allow for each shape.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `${username}，这次没有礼物。下次抽奖又是新机会。`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `${username}，这次没有礼物。也许下次抽奖就有。`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) => `${username}，这次没中。祝您下次抽奖好运。`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) => `${username}，今天没有礼物。也许下次就有。`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `${username}，这次礼物归了别人。下一份可能就是您的。`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `${username}，这次别人更幸运。下次也许就是您。`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `${username}，没有赢，也没有输。下次抽奖又是机会。`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `${username}，这次抽奖没有您的礼物。感谢您的参与。`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) => `${username}，这次没有礼物。下次可能会有。`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `${username}，今天的抽奖很平静。祝您下次好运。`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) => `${username}，感谢参加。下次抽奖见。`,
  // Typed with Nodes because the name is shown in bold, so the result is an element and cannot be
  // joined to a string like its neighbours.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      嗨，<VText bold>{username}</VText>：这次没有礼物。下次抽奖又是机会。 #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13: '这次没有礼物。您的下一笔交易会再次参加抽奖。 #Pellucor',
  // For trades below the minimum. This is the one of the four that also needs a username; the
  // other three take the minimum alone.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>，宇宙想告诉您：只有达到 <VText bold>{min_volume_usdt} USDT</VText>{' '}
      的金额，才能参加幸运抽奖。 #Pellucor
    </VText>
  ),
  // The text adds USDT inside the bold part, so the minimum is passed as a bare figure: 50 reads
  // 50 USDT.
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      这次金额太小，不能参加抽奖。宇宙把礼物送给达到 <VText bold>{min_volume_usdt} USDT</VText> 的金额。 #Pellucor
    </VText>
  ),
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      这次不能参加抽奖。达到 <VText bold>{min_volume_usdt} USDT</VText> 的金额，有机会赢得特别礼物。 #Pellucor
    </VText>
  ),
  // Speaks of the next trade reaching the minimum, so earlier small trades are not described as
  // adding up.
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      差一点！下一笔交易达到 <VText bold>{min_volume_usdt} USDT</VText>，特别礼物就可能是您的。 #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: '多交易，多得礼物',
  reward_center_use: '使用',
  reward_center_use_later: '以后使用',
};
