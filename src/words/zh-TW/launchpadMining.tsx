/*
 * Supplies the Traditional Chinese texts for mining KOVRA: rooms, the challenge and its ranking,
 * the team a user has brought, and mining alone. Fixed wording is a plain string, wording with
 * values filled in is a function returning a string, and wording with bold or linked parts is a
 * function returning markup. Parameters placed inside markup are typed as Nodes, those joined into
 * strings as Values. Nothing is calculated here: the caller passes finished numbers and names, and
 * the sentence adds units and measure words around them. The entries share no state and can be
 * called in any order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { helpArticle } from '@/ui/markup/addresses';
import type { launchpadMining as english } from '../en/launchpadMining';

/** Mining KOVRA, alone and together. */
export const launchpadMining: Translated<typeof english> = {
  // Mining KOVRA together
  kovra_bonus_new_signup_description: ({ bonus_new_signup }: Nodes<'bonus_new_signup'>) => (
    <VText>
      每有一位好友註冊，您得到 <VText bold>{bonus_new_signup} KOVRA</VText>。
    </VText>
  ),
  // The sentence adds the unit KOVRA itself, so the bonus must come as a bare amount: 1 gives "1
  // KOVRA", while "1 KOVRA" would show the unit twice.
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      每帶一位新註冊用戶進入您的房間，您得到 <VText bold>{kovra_new_signup_bonus} KOVRA</VText>
    </VText>
  ),
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      每帶一位挖礦新手進入您的房間，您得到 <VText bold>{kovra_newbie_bonus} KOVRA</VText>
    </VText>
  ),
  // Returns a string, so the amount is joined in as text. An element passed here would come out as
  // "[object Object]", which is why this entry takes Values and not Nodes.
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `您的獎勵中有 ${kovra_locked} KOVRA 處於鎖定狀態。這些房間裡每有一位成員完成身分驗證，您就會收到其中一部分。`,
  // Takes no parameters but is still a function, so its elements are made when it is called. JSX
  // drops the line break before the closing full stop, which therefore follows the bold words
  // without a gap. The plain entry expired_rule states the same rule, so a change to the rule
  // touches both.
  expired_description: () => (
    <VText>
      如果時間到了<VText bold>人數仍然不夠</VText>，房間會自動關閉，您<VText bold>不會得到獎勵</VText>
      。之後您可以開設或加入其他房間。
    </VText>
  ),
  expired_rule: '如果時間到了房間還沒坐滿，就會關閉，沒有獎勵。',
  // The number counts newcomers who are still needed at the least, not free places. With
  // need_newbie 2 the bold part ends in "2 位", and the room still waits until its other places are
  // taken.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      所有位置坐滿後，房間開始挖礦。<VText bold>至少還需要挖礦新手：{need_newbie} 位</VText>。挖礦新手是從未挖過礦的人。
    </VText>
  ),
  // The number arrives as need_newbie, but the sentence speaks of members in general and does not
  // ask for newcomers.
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      此房間還需要成員：{need_newbie} 位。<VText bold>邀請</VText>更多人，開始挖礦。
    </VText>
  ),
  // Veterans are named before newcomers, the reverse of the parameter order. With newbie_need 2
  // and veteran_need 1 the text asks for 1 veteran and 2 newcomers; swapping the two placeholders
  // would still compile and mislead the room.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      所有位置坐滿後，房間開始挖礦。新加入的人中，至少還需要
      <VText bold>
        挖礦老手：{veteran_need} 位，挖礦新手：{newbie_need} 位
      </VText>
      。
    </VText>
  ),
  // The amount is written into the sentence, unlike in view_rule_detail2, which receives it. A
  // change of this bonus has to be made here by hand, as with the 0.2 KOVRA of the next entry.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      每帶一位新註冊用戶進入房間，得 <VText bold>1 KOVRA</VText>
    </VText>
  ),
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      每帶一位挖礦新手進入房間，得 <VText bold>0.2 KOVRA</VText>
    </VText>
  ),
  // Here countInvited is how many new sign-ups are still to be invited before the user gets a
  // place. Other challenge texts use the same name for a threshold or for people already invited,
  // so check the sentence before passing a number.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      您還需邀請新註冊用戶：<VText bold>{countInvited}</VText> 位，即可獲得名次。
    </VText>
  ),
  room_challenge_verify: '驗證後加入',
  // The link asks for the help article with 'en', although the text around it is Chinese. The same
  // article number serves the ambassador text below and the verification guide of the launchpad
  // pages.
  room_challenge_need_kyc: () => (
    <VText>
      加入之前，請把身分驗證升到 2 級。<ExternalLink href={helpArticle(2460994, 'en')}>如何驗證</ExternalLink>
    </VText>
  ),
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      排行榜上還沒有人。來當第一個：請至少邀請 <VText bold>2 位新註冊用戶</VText>。
    </VText>
  ),
  // Both the 10 places and the 80% share are fixed words in the sentence. A different split of the
  // prize needs new text here, since no value is passed in.
  room_challenge_ranking_top5: () => (
    <VText>
      邀請新註冊用戶最多的<VText bold>前 10 名</VText>礦工，<VText bold>分得 80%</VText> 的總獎金。
    </VText>
  ),
  // In this sentence countInvited is a threshold: the pool opens once one person has invited at
  // least that many. With 5 and "100 KOVRA" it announces a pool of 100 KOVRA that unlocks at 5 new
  // sign-ups.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      <VText bold>{prizePool}</VText> 獎金池：有人至少邀請 <VText bold>{countInvited} 位新註冊用戶</VText>後解鎖。
    </VText>
  ),
  // This time countInvited is the number of mining newcomers the room still lacks, and
  // nextPrizePool is what opens when they have come.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      此房間還需挖礦新手：<VText bold>{countInvited}</VText> 位，即可解鎖 <VText bold>{nextPrizePool}</VText> 獎金池。
    </VText>
  ),
  // Now countInvited is what the user has already achieved, shown beside the rank. Passing the
  // remaining number would turn the meaning round.
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      您排<VText bold>第 {rank}</VText>。您已邀請新註冊用戶：<VText bold>{countInvited}</VText>
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      您的團隊：<VText bold>第 {tier} 層</VText>有 <VText bold>{downliners_count}</VText> 人（自 {from} 起）
    </VText>
  ),
  ambassador_need_kyc_lv2: () => (
    <VText>
      要成為 2 級大使，請先把身分驗證升到 2 級。<ExternalLink href="/kovra/kyc">立即驗證</ExternalLink>
    </VText>
  ),
  // JSX drops a line break between text and an element, so the explicit {' '} keeps a space before
  // the link that begins with Latin letters. The second link follows Chinese text directly and
  // needs none.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      升到下一級，還需要已完成身分驗證的團隊成員：{kycReferralsNeed} 位。請邀請更多人，並請他們完成{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>KYC 2 級驗證</ExternalLink>，或開啟
      <ExternalLink href="/kovra/kovra-downliners">您的團隊名單</ExternalLink>，看看可以幫助誰。
    </VText>
  ),
  // The percent signs belong to the sentence, so the rates come without them. With downlines 10,
  // tier_1 20 and tier_2 5 it promises 20% from the first tier and 5% from the second, once the
  // user and 10 others are verified; the user is not part of the 10.
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `您和 ${downlines} 位團隊成員的身分驗證升到 2 級後，您可從第 1 層得到 ${tier_1}% KOVRA，從第 2 層得到 ${tier_2}% KOVRA。`,
  ambassador_what: '大使是什麼？',
  ambassador_explained: '把更多人帶到 KOVRA 的人。團隊中完成身分驗證的人越多，您的大使等級越高。',
  downliner_kyc_level: ({ level }: Values<'level'>) => `${level} 級`,
  tier_1: '第 1 層',
  tier_2: '第 2 層',
  referral_no_friend: '這裡還沒有人。分享您的連結，帶好友來。',
  remind_downliners_kyc: '提醒他們完成驗證',
  remind_downliners_kyc_success: '我們已提醒您的團隊。',

  // Mining alone
  mining_power: '挖礦算力',
  get_boost: '挖得更快',
  remind_friends_to_mine_kovra: '提醒好友挖礦',
  downlines: '您的團隊',
  downlines_active: ({ count }: Values<'count'>) => `在挖礦：${count} 人`,
  downlines_inactive: ({ count }: Values<'count'>) => `沒在挖礦：${count} 人`,
  mine_kovra_again_in: ({ time }: Values<'time'>) => `${time} 後可再次挖礦`,
  mine_kovra_first: '請登入，然後點選一次，KOVRA 就會挖進您的錢包。',
  mine_kovra_code: '證明是您本人',
  mine_kovra_code_sent: '我們偶爾會確認挖礦的是真人。驗證碼已用簡訊傳給您。',
  mine_kovra_code_label: '輸入驗證碼',
  kovra_balance: '您的 KOVRA',
  // The power is read as KOVRA per hour and as an upper limit for mining alone. Room rewards are
  // named as extra, so they must not be included in the number.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `您獨自挖礦，每小時最多可得 ${power} KOVRA。與好友一起在房間挖礦，還能另得房間獎勵。`,
  remind_friends_to_mine_kovra_success: '我們已提醒您的好友。',

  // The coin and its network
  chain_coin_intro: '我們自己網路的幣。挖礦不花錢，您獨自挖到的幣立即進入您的錢包。',
  how_to_mine_kovra: '如何挖礦',
  how_to_mine_kovra_press: '點選按鈕',
  how_to_mine_kovra_press_text: '每次點選，都有 KOVRA 進入您的錢包。',
  how_to_mine_kovra_wait: '倒數結束後再來',
  how_to_mine_kovra_wait_text: '可以再次挖礦時，手機 App 會提醒您。',
  how_to_mine_kovra_together: '帶上您的好友',
  how_to_mine_kovra_together_text: '一起坐滿一個房間，裡面的每個人共享獎勵。',
  crypto_journey: '接下來去哪裡',
  crypto_journey_swap: '很多人接著換的幣',
  crypto_journey_get: ({ coin }: Values<'coin'>) => `兌換 ${coin}`,
  cryptocurrency_exchanged: '交易的幣別',
  countries_supported: '國家',
  customers_served: '客戶',
  how_to_mine_kovra_tutorial: '觀看挖礦過程',
  miners: '挖礦人數',
  total_mined: '累計挖出',
  kovra_whitepaper_description: 'KOVRA 是什麼、如何產生、值多少。',

  // The challenge
  room_challenge_game_rules: '規則',
  room_challenge_leaderboard: '排行榜',
  summary_rules: '規則簡述',
  room_challenge_prize_upto: '參加的人越多，獎金越高。',
  room_challenge_expire_at: '倒數歸零時，挑戰結束。',
  room_challenge_kovra_reward: '大部分 KOVRA 歸邀請新註冊用戶最多的人，其餘由房間裡的所有人共享。',
  room_challenge_prize_detail: '查看全部獎金',
  party_room_rankings: '上次挑戰的結果',

  // Rooms
  rooms_title: '一起挖礦',
  rooms_who_is_who: '各類成員說明',
  room_own: '您的房間',
  // The names go in as one value; the separator between them is not chosen here.
  room_who_is_in: ({ names }: Values<'names'>) => `房間成員：${names}`,
  // Shown as a promise for when mining ends; room_has_mined reports the same kind of amount after
  // it has been earned.
  room_you_get: ({ amount }: Values<'amount'>) => `房間挖礦完成後，您得到 ${amount} KOVRA`,
  room_reward_can_lock: '您的部分獎勵可能會保持鎖定，直到房間裡的所有成員都完成身分驗證。',
  room_if_not_full: '如果沒有坐滿呢？',
  room_has_expired: '您上一個房間沒有準時坐滿',
  room_join_this: ({ id }: Values<'id'>) => `加入房間 ${id}`,
  room_has_mined: ({ amount }: Values<'amount'>) => `您的房間已完成挖礦，您賺到 ${amount} KOVRA。`,
  room_fills_within: '坐滿房間的剩餘時間：',
  room_joined: ({ id }: Values<'id'>) => `您已加入房間 ${id}。`,
  room_search: '以房間編號搜尋',
  room_not_found: '沒有此編號的開放房間。是私人房間嗎？請讓成員邀請您。',
  room_show_locked: '顯示房間',
  room_invite_to: ({ id }: Values<'id'>) => `邀請好友加入房間 ${id}`,
  room_invite_this: ({ username }: Values<'username'>) => `邀請 ${username}`,
  room_invite_link: '邀請連結',
  room_share_link: '分享連結',
  room_invitation: '來 Vantorix 和我一起挖 KOVRA。',
  room_search_friend: '以使用者名稱搜尋',
  room_picture: '房間圖片（選填）',
  room_private: '私人房間',
  // The reward is the sum for the whole room, not the share of one member: members 5 and reward 10
  // read as 5 people and 10 KOVRA together.
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `成員：${members} 位 · 全體獎勵合計：${reward} KOVRA`,
  room_challenge: '挑戰',
  room_challenge_ends_in: '剩餘時間：',
  room_list: '開放的房間',
  room_reward_shared: '獎勵由房間裡的所有人共享。',
  room_reward: '獎勵',
  room_newbie: '挖礦新手',
  room_veteran: '挖礦老手',
  room_members: '成員',
  room_mining: '挖礦中',
  room_invite: '邀請',
  join: '加入',
  create_room: '開設房間',
  quick_join: '快速加入',
  miner_not_in_room: '您還沒有加入房間。請開設一個，或加入缺人的房間。',
  no_room_active: '目前沒有開放的房間。',
  invite_friend_success: '已邀請您的好友。',
  invite_newbie_bonus: '您邀請挖礦新手的獎勵',
  invite_new_signup_user_bonus: '您邀請新註冊用戶的獎勵',
  new_signup_user_bonus: '您的新人獎勵',
  private_room_info_detail1: '私人房間不會出現在開放房間清單中。',
  private_room_info_detail2: '只有受成員邀請的人才能加入。',
  private_room_info_detail3: '房間開設後，此項無法變更。',
  kovra_locked: '鎖定的 KOVRA',
  user_not_kyc: '尚未驗證的成員',
  view_rule_detail1: '房間坐滿後，裡面的每個人一起挖礦，共享獎勵。',
  veteran_description: '以前挖過礦的人。',
  newbie_description: '從未挖過礦的人。',
  newbie_description2: '每帶一位挖礦新手進入您的房間，您都能得到獎勵。',
  room_new_signup: '新註冊用戶',
  new_signup_description: '從未挖過礦，並在最近 7 天內透過您的連結註冊的人。',
};
