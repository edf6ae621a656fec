/*
 * Supplies the Traditional Chinese wording for invitations, referral rewards, distributors and
 * lucky draws, as one table whose keys follow the English one. Texts without inserted values are
 * mostly plain strings; the others are functions that a caller runs with named values when the
 * text is displayed. Functions typed with Values return a template string, and those typed with
 * Nodes return VText markup, so the key decides whether the caller gets a string or an element.
 * The table keeps no state and does no arithmetic or formatting, so values must arrive ready to
 * read.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * The annotation is built from the type of the English table, so a key or parameter is changed in
 * both places together. That import is type-only and is erased from the running program.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: '找不到這個遊戲',
  game_refused: '您目前不能玩這個遊戲。請稍後重試。',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      只有好友以下列方式買幣時，您才能賺取佣金：{'\n'}- 透過「以最佳報價買入」，或「市場」頁面的報價清單買幣{'\n'}-
      透過「以市價兌換」，用本國貨幣買幣<VText italic>（「以您的價格兌換」沒有佣金）</VText>。
    </VText>
  ),
  rate_app_popup_title: '您覺得 Vantorix 怎麼樣？',
  rate_app_text: '您的評價能幫助別人選擇。只需一分鐘。',
  rate_app_text_in_za: '您的評價能幫助南非的其他人選擇。只需一分鐘。',
  review_now: '寫評價',
  // Both figures are part of the sentence, not parameters, so a change of the reward terms has to
  // be made here by hand.
  referral_reward_description: () => (
    <VText>
      現在邀請好友，<VText bold>免費獲得 200 DOGE</VText> 和<VText bold>超過 40% 的終身佣金！</VText>
    </VText>
  ),
  // Only the reward is passed in. The 2 BTC threshold is fixed in the wording, as in the key.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      好友交易滿 2 BTC 後，您得到 <VText bold>{amount}</VText>。
    </VText>
  ),
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Vantorix 從您直接或間接帶來的每個人那裡賺到的收入，您即時得到其中的 <VText bold>20%</VText>。
    </VText>
  ),
  // The amount is placed twice, once for the inviter and once for the friend, so this text fits
  // only equal rewards. With maxTimes 3 and amount "5 USDT", each of the first 3 trades gives 5
  // USDT to both.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      好友的前 <VText bold>{maxTimes}</VText> 筆交易，每筆您即時得到 <VText bold>{amount}</VText>，好友也得到{' '}
      <VText bold>{amount}</VText>。
    </VText>
  ),
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      每位好友，您最多可得 <VText bold>{maxTimes} 次</VText>此獎勵。如果發現詐欺企圖，我們可能拒絕發放。
    </VText>
  ),
  // This is a template string, so the value must be text: an element put here would print as
  // "[object Object]".
  invitation_email_sent: ({ email }: Values<'email'>) => `我們已把您的邀請寄到 ${email}。`,
  // Units are in the sentence, so both values come bare: days 7 and volume 100 read as "7 天內" and
  // "100 USDT".
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `加入後 ${days} 天內，驗證手機號碼，並用錢買賣價值至少 ${requiredTradeVolumeInUsdt} USDT 的幣`,
  // Differs from the level 1 text only in its first condition, identity verification instead of a
  // phone number. Rewording the trading condition means editing both.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `加入後 ${days} 天內，通過身分驗證，並用錢買賣價值至少 ${requiredTradeVolumeInUsdt} USDT 的幣`,
  coin_rewards_given: ({ coin }: Values<'coin'>) => `已發放的 ${coin} 獎勵`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      用於推廣 Vantorix 的標誌和圖片。需要其他素材？請寫信至{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>。
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} 將於 ${due_date} 結束`,
  lucky_trade_congrats: '恭喜',
  // The gift texts 1 to 10 take the same two values, so one can replace another without changing
  // the call. No coin is added, so amount must name it, as in "5 USDT".
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} 已在您的錢包裡。抽獎持續到 ${due_date}。`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `您贏得 ${amount}，已在您的錢包裡。抽獎持續到 ${due_date}。`,
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `額外 ${amount}，專為您準備。抽獎會一直進行到 ${due_date}。`,
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `今天是您的幸運日：您贏得 ${amount}。抽獎將於 ${due_date} 結束。`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `我們的一點謝意：${amount}。${due_date} 之前，還會抽出下一批禮物。`,
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} 來到了您的錢包。抽獎將於 ${due_date} 結束。`,
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `您贏得 ${amount}。${due_date} 之前，好友也能中獎。`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `您贏得 ${amount}。抽獎會一直進行到 ${due_date}。`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `您贏得 ${amount}。${due_date} 之前，還會抽出下一批禮物。`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `這份我們請客：${amount}。${due_date} 之前，好友也能中獎。`,
  // The no-gift texts share one number series but not one shape: 2 returns markup, 13 is a plain
  // string, and the rest turn a username into a string. Code that picks one by number has to
  // handle all three.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `${username}，這次沒有禮物。下次抽獎又是新機會。`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `${username}，這次沒有禮物。也許下次抽獎就有。`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) => `${username}，這次沒中。祝您下次抽獎好運。`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) => `${username}，今天沒有禮物。也許下次就有。`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `${username}，這次禮物歸了別人。下一份可能就是您的。`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `${username}，這次別人更幸運。下次也許就是您。`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `${username}，沒有贏，也沒有輸。下次抽獎又是機會。`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `${username}，這次抽獎沒有您的禮物。感謝您的參與。`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) => `${username}，這次沒有禮物。下次可能會有。`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `${username}，今天的抽獎很平靜。祝您下次好運。`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) => `${username}，感謝參加。下次抽獎見。`,
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      嗨，<VText bold>{username}</VText>：這次沒有禮物。下次抽獎又是機會。 #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13: '這次沒有禮物。您的下一筆交易會再次參加抽獎。 #Pellucor',
  // Alone among the four "trade more" texts, this one also needs the username. USDT is already in
  // the bold part, so a threshold of 100 is passed as the bare number.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>，宇宙想告訴您：只有達到 <VText bold>{min_volume_usdt} USDT</VText>{' '}
      的金額，才能參加幸運抽獎。 #Pellucor
    </VText>
  ),
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      這次金額太小，不能參加抽獎。宇宙把禮物送給達到 <VText bold>{min_volume_usdt} USDT</VText> 的金額。 #Pellucor
    </VText>
  ),
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      這次不能參加抽獎。達到 <VText bold>{min_volume_usdt} USDT</VText> 的金額，有機會贏得特別禮物。 #Pellucor
    </VText>
  ),
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      差一點！下一筆交易達到 <VText bold>{min_volume_usdt} USDT</VText>，特別禮物就可能是您的。 #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: '多交易，多得禮物',
  reward_center_use: '使用',
  reward_center_use_later: '以後使用',
};
