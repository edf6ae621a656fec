/*
 * Holds the Simplified Chinese wording for mining KOVRA alone, in rooms and with a team, as one
 * object typed against the English table. Fixed wording is a plain string, while wording that
 * depends on a number, a name or a time is a function the caller feeds. Arguments typed Nodes go
 * into JSX, where parts can be bold or linked; arguments typed Values go into a template string.
 * Keep the two apart, since an element placed in a template string would print as [object Object].
 * The English import is type-only and is gone at run time.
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
      每有一位好友注册，您得到 <VText bold>{bonus_new_signup} KOVRA</VText>。
    </VText>
  ),
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      每带一位新注册用户进入您的房间，您得到 <VText bold>{kovra_new_signup_bonus} KOVRA</VText>
    </VText>
  ),
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      每带一位挖矿新手进入您的房间，您得到 <VText bold>{kovra_newbie_bonus} KOVRA</VText>
    </VText>
  ),
  // The locked amount is worded as a part of the reward, not as an extra: with a reward of 5 and
  // kovra_locked 2, the reader is told that 2 of the 5 are locked.
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `您的奖励中有 ${kovra_locked} KOVRA 处于锁定状态。这些房间里每有一位成员完成身份认证，您就会收到其中一部分。`,
  // JSX drops a line break next to a tag, so the full stop on its own line still sits directly
  // against the bold words before it.
  expired_description: () => (
    <VText>
      如果到时间<VText bold>人数仍然不够</VText>，房间会自动关闭，您<VText bold>不会得到奖励</VText>
      。之后您可以开设或加入其他房间。
    </VText>
  ),
  expired_rule: '如果到时间房间还没有满员，就会关闭，没有奖励。',
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      所有位置坐满后，房间开始挖矿。<VText bold>至少还需要挖矿新手：{need_newbie} 位</VText>。挖矿新手是从未挖过矿的人。
    </VText>
  ),
  // The number is printed here as members still needed, of whatever kind, whereas
  // room_alert_need_newbie prints the argument of the same name as newcomers to mining.
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      此房间还需要成员：{need_newbie} 位。<VText bold>邀请</VText>更多人，开始挖矿。
    </VText>
  ),
  // Veterans are named first although newbie_need comes first in the signature. Arguments are
  // picked by name, so the order is free: veteran_need 1 and newbie_need 2 read as 1 veteran, then
  // 2 newbies.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      所有位置坐满后，房间开始挖矿。新加入的人中，至少还需要
      <VText bold>
        挖矿老手：{veteran_need} 位，挖矿新手：{newbie_need} 位
      </VText>
      。
    </VText>
  ),
  // The amount is part of the wording here and in the next entry (1 and 0.2 KOVRA), unlike
  // view_rule_detail2 and view_rule_detail3, which receive theirs. A changed bonus has to be
  // edited in the text.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      每带一位新注册用户进入房间，得 <VText bold>1 KOVRA</VText>
    </VText>
  ),
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      每带一位挖矿新手进入房间，得 <VText bold>0.2 KOVRA</VText>
    </VText>
  ),
  // countInvited is how many sign-ups are still to be invited. In room_challenge_your_rank the
  // same name carries how many have been invited already, so a 3 means "3 to go" here and "3 done"
  // there.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      您还需邀请新注册用户：<VText bold>{countInvited}</VText> 位，即可获得名次。
    </VText>
  ),
  room_challenge_verify: '认证后加入',
  room_challenge_need_kyc: () => (
    <VText>
      加入之前，请把身份认证升到 2 级。<ExternalLink href={helpArticle(2460994, 'en')}>怎样认证</ExternalLink>
    </VText>
  ),
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      排行榜上还没有人。来当第一个：请至少邀请 <VText bold>2 位新注册用户</VText>。
    </VText>
  ),
  room_challenge_ranking_top5: () => (
    <VText>
      邀请新注册用户最多的<VText bold>前 10 名</VText>矿工，<VText bold>分得 80%</VText> 的总奖金。
    </VText>
  ),
  // Here countInvited is the threshold one person must reach to unlock the pool, not a remainder.
  // The entry after this one prints it as the newbies still lacking before nextPrizePool opens.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      <VText bold>{prizePool}</VText> 奖池：有人至少邀请 <VText bold>{countInvited} 位新注册用户</VText>后解锁。
    </VText>
  ),
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      此房间还需挖矿新手：<VText bold>{countInvited}</VText> 位，即可解锁 <VText bold>{nextPrizePool}</VText> 奖池。
    </VText>
  ),
  // The text supplies the ordinal sign, so rank is the bare number: 4 gives 第 4.
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      您排<VText bold>第 {rank}</VText>。您已邀请新注册用户：<VText bold>{countInvited}</VText>
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      您的团队：<VText bold>第 {tier} 层</VText>有 <VText bold>{downliners_count}</VText> 人（自 {from} 起）
    </VText>
  ),
  ambassador_need_kyc_lv2: () => (
    <VText>
      要成为 2 级大使，请先把身份认证升到 2 级。<ExternalLink href="/kovra/kyc">立即认证</ExternalLink>
    </VText>
  ),
  // The explicit {' '} keeps a space before the link, because JSX would otherwise drop the
  // whitespace at the end of that line. The second link goes to a path within the site, the first
  // to a help article.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      升到下一级，还需要已完成身份认证的团队成员：{kycReferralsNeed} 位。请邀请更多人，并请他们完成{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>KYC 2 级认证</ExternalLink>，或打开
      <ExternalLink href="/kovra/kovra-downliners">您的团队名单</ExternalLink>，看看可以帮助谁。
    </VText>
  ),
  // The percent signs are in the text, so rates come as percentages and not fractions: downlines
  // 5, tier_1 10 and tier_2 3 read as 10% from the first tier and 3% from the second once 5 team
  // members are verified.
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `您和 ${downlines} 位团队成员的身份认证升到 2 级后，您可从第 1 层得到 ${tier_1}% KOVRA，从第 2 层得到 ${tier_2}% KOVRA。`,
  ambassador_what: '大使是什么？',
  ambassador_explained: '把更多人带到 KOVRA 的人。团队中完成身份认证的人越多，您的大使等级越高。',
  downliner_kyc_level: ({ level }: Values<'level'>) => `${level} 级`,
  tier_1: '第 1 层',
  tier_2: '第 2 层',
  referral_no_friend: '这里还没有人。分享您的链接，带好友来。',
  remind_downliners_kyc: '提醒他们完成认证',
  remind_downliners_kyc_success: '我们已提醒您的团队。',

  // Mining alone
  mining_power: '挖矿算力',
  get_boost: '挖得更快',
  remind_friends_to_mine_kovra: '提醒好友挖矿',
  downlines: '您的团队',
  downlines_active: ({ count }: Values<'count'>) => `在挖矿：${count} 人`,
  downlines_inactive: ({ count }: Values<'count'>) => `没在挖矿：${count} 人`,
  // No unit is added, so time must arrive as finished wording that includes one, such as 3 小时; a
  // bare 3 would leave the reader guessing.
  mine_kovra_again_in: ({ time }: Values<'time'>) => `${time} 后可再次挖矿`,
  mine_kovra_first: '请登录，然后点击一次，KOVRA 就会挖进您的钱包。',
  mine_kovra_code: '证明是您本人',
  mine_kovra_code_sent: '我们偶尔会确认挖矿的是真人。验证码已用短信发给您。',
  mine_kovra_code_label: '输入验证码',
  kovra_balance: '您的 KOVRA',
  // power is read as the most KOVRA one can mine alone in an hour, so it must be an hourly amount,
  // not a multiplier or a percentage. Room rewards come on top of it.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `您独自挖矿，每小时最多可得 ${power} KOVRA。与好友一起在房间挖矿，还能另得房间奖励。`,
  remind_friends_to_mine_kovra_success: '我们已提醒您的好友。',

  // The coin and its network
  chain_coin_intro: '我们自己网络的币。挖矿不花钱，您独自挖到的币立即进入您的钱包。',
  how_to_mine_kovra: '怎样挖矿',
  how_to_mine_kovra_press: '点击按钮',
  how_to_mine_kovra_press_text: '每次点击，都有 KOVRA 进入您的钱包。',
  how_to_mine_kovra_wait: '倒计时结束后再来',
  how_to_mine_kovra_wait_text: '可以再次挖矿时，手机应用会提醒您。',
  how_to_mine_kovra_together: '带上您的好友',
  how_to_mine_kovra_together_text: '一起坐满一个房间，里面的每个人共享奖励。',
  crypto_journey: '接下来去哪里',
  crypto_journey_swap: '很多人接着换的币',
  crypto_journey_get: ({ coin }: Values<'coin'>) => `兑换 ${coin}`,
  cryptocurrency_exchanged: '交易的币种',
  countries_supported: '国家',
  customers_served: '客户',
  how_to_mine_kovra_tutorial: '观看挖矿过程',
  miners: '挖矿人数',
  total_mined: '累计挖出',
  kovra_whitepaper_description: 'KOVRA 是什么、怎样产生、值多少。',

  // The challenge
  room_challenge_game_rules: '规则',
  room_challenge_leaderboard: '排行榜',
  summary_rules: '规则简述',
  room_challenge_prize_upto: '参加的人越多，奖金越高。',
  room_challenge_expire_at: '倒计时归零时，挑战结束。',
  room_challenge_kovra_reward: '大部分 KOVRA 归邀请新注册用户最多的人，其余由房间里的所有人共享。',
  room_challenge_prize_detail: '查看全部奖金',
  party_room_rankings: '上次挑战的结果',

  // Rooms
  rooms_title: '一起挖矿',
  rooms_who_is_who: '各类成员说明',
  room_own: '您的房间',
  // The names arrive as one piece of text, already joined with the separator the reader should
  // see; nothing is put between them here.
  room_who_is_in: ({ names }: Values<'names'>) => `房间成员：${names}`,
  room_you_get: ({ amount }: Values<'amount'>) => `房间挖矿完成后，您得到 ${amount} KOVRA`,
  room_reward_can_lock: '您的部分奖励可能会保持锁定，直到房间里的所有成员都完成身份认证。',
  room_if_not_full: '如果没有坐满呢？',
  room_has_expired: '您上一个房间没有按时坐满',
  room_join_this: ({ id }: Values<'id'>) => `加入房间 ${id}`,
  // Told once mining is over, with the amount as earned; room_you_get words the same kind of
  // amount as still to come.
  room_has_mined: ({ amount }: Values<'amount'>) => `您的房间已完成挖矿，您赚到 ${amount} KOVRA。`,
  room_fills_within: '坐满房间的剩余时间：',
  room_joined: ({ id }: Values<'id'>) => `您已加入房间 ${id}。`,
  room_search: '按房间编号搜索',
  room_not_found: '没有此编号的开放房间。是私人房间吗？请让成员邀请您。',
  room_show_locked: '显示房间',
  room_invite_to: ({ id }: Values<'id'>) => `邀请好友加入房间 ${id}`,
  room_invite_this: ({ username }: Values<'username'>) => `邀请 ${username}`,
  room_invite_link: '邀请链接',
  room_share_link: '分享链接',
  room_invitation: '来 Vantorix 和我一起挖 KOVRA。',
  room_search_friend: '按用户名搜索',
  room_picture: '房间图片（选填）',
  room_private: '私人房间',
  // reward is the total for the whole room. With members 5 and reward 10 the line shows 5 and 10,
  // and no share per member is worked out.
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `成员：${members} 位 · 全体奖励合计：${reward} KOVRA`,
  room_challenge: '挑战',
  room_challenge_ends_in: '剩余时间：',
  room_list: '开放的房间',
  room_reward_shared: '奖励由房间里的所有人共享。',
  room_reward: '奖励',
  room_newbie: '挖矿新手',
  room_veteran: '挖矿老手',
  room_members: '成员',
  room_mining: '挖矿中',
  room_invite: '邀请',
  join: '加入',
  create_room: '开设房间',
  quick_join: '快速加入',
  miner_not_in_room: '您还没有加入房间。请开设一个，或加入缺人的房间。',
  no_room_active: '目前没有开放的房间。',
  invite_friend_success: '已邀请您的好友。',
  invite_newbie_bonus: '您邀请挖矿新手的奖励',
  invite_new_signup_user_bonus: '您邀请新注册用户的奖励',
  new_signup_user_bonus: '您的新人奖励',
  private_room_info_detail1: '私人房间不会出现在开放房间列表中。',
  private_room_info_detail2: '只有受成员邀请的人才能加入。',
  private_room_info_detail3: '房间开设后，此项无法更改。',
  kovra_locked: '锁定的 KOVRA',
  user_not_kyc: '尚未认证的成员',
  view_rule_detail1: '房间坐满后，里面的每个人一起挖矿，共享奖励。',
  veteran_description: '以前挖过矿的人。',
  newbie_description: '从未挖过矿的人。',
  newbie_description2: '每带一位挖矿新手进入您的房间，您都能得到奖励。',
  room_new_signup: '新注册用户',
  new_signup_description: '从未挖过矿，并在最近 7 天内通过您的链接注册的人。',
};
