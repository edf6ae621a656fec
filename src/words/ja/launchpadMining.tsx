/*
 * Holds the Japanese wording for mining a coin: rooms that mine once they are full, a challenge
 * for inviting people, the team a user has brought, and mining alone. Plain sentences are strings,
 * those with a value in them are functions, and those with bold words or links are functions that
 * return JSX. Nodes types the placeholders set between JSX tags, where a rendered element fits;
 * Values types those put into template strings, where an element would come out as "[object
 * Object]". Nothing is calculated here: amounts, counts and times arrive ready from the caller.
 * The object is typed from the English table, whose import is type-only and leaves nothing at run
 * time.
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
      友達が一人登録するごとに、<VText bold>{bonus_new_signup} KOVRA</VText> を受け取れます。
    </VText>
  ),
  // The figure must come without a unit, because the coin's name follows it inside the same bold
  // part.
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      新規登録者を一人ルームに連れてくるごとに、<VText bold>{kovra_new_signup_bonus} KOVRA</VText> を受け取れます
    </VText>
  ),
  // By the descriptions near the end of this object, a newbie is anyone who has never mined, while
  // a new sign-up must also have opened an account through the user's link in the past 7 days. The
  // two bonuses therefore have placeholders of their own and must not be swapped.
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      初参加者を一人ルームに連れてくるごとに、<VText bold>{kovra_newbie_bonus} KOVRA</VText> を受け取れます
    </VText>
  ),
  // A template string, so kovra_locked has to be text or a number. The sentence promises a part of
  // the locked sum for each member who finishes identity verification, not the whole sum at once.
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `報酬のうち${kovra_locked} KOVRAはロックされています。これらのルームのメンバーの誰かが本人確認を終えるたびに、その一部を受け取れます。`,
  // expired_rule states the same rule in one short sentence, so a change to what happens to an
  // unfilled room has to be made in both.
  expired_description: () => (
    <VText>
      時間切れになってもまだ <VText bold>メンバーが足りない</VText> 場合、ルームは自動的に閉じ、そこからの{' '}
      <VText bold>報酬はありません</VText>。その後、別のルームを作るか、別のルームに参加できます。
    </VText>
  ),
  expired_rule: '時間内に満員にならなかったルームは、報酬なしで閉じます。',
  // The full stop after the bold part opens a new source line. JSX drops a line break beside a
  // tag, so no gap shows before it; a {' '} there would add one.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      このルームは、満員になると始まります。<VText bold>まだ必要な初参加者（最低）：{need_newbie}</VText>
      。初参加者とは、マイニングをしたことがない人です。
    </VText>
  ),
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      このルームにまだ必要なメンバー：{need_newbie}。マイニングを始めるには、さらに人を <VText bold>招待</VText>{' '}
      してください。
    </VText>
  ),
  // Both counts are minimums for the people still to join. They are matched by name, not position:
  // newbie_need 1 and veteran_need 2 read as two veterans and one newbie, with the veterans first.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      このルームは、満員になると始まります。これから参加する人のうち、最低でも{' '}
      <VText bold>
        経験者{veteran_need}人、初参加者{newbie_need}人
      </VText>{' '}
      が必要です。
    </VText>
  ),
  // The amount is part of the text here, whereas view_rule_detail2 takes it as a placeholder. If
  // the bonus changes, this sentence has to be edited by hand.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      新規登録者を一人ルームに連れてくるごとに <VText bold>1 KOVRA</VText>
    </VText>
  ),
  // As with the sign-up line above, the 0.2 is fixed text and does not follow the value given to
  // view_rule_detail3.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      初参加者を一人ルームに連れてくるごとに <VText bold>0.2 KOVRA</VText>
    </VText>
  ),
  // countInvited is what is still lacking before the user gets a rank. Other entries of the
  // challenge use the same placeholder name for different quantities, so check the sentence before
  // passing a number.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      あと招待が必要な新規登録者：<VText bold>{countInvited}</VText> 人。達成すると、順位が付きます。
    </VText>
  ),
  room_challenge_verify: '参加するには本人確認',
  room_challenge_need_kyc: () => (
    <VText>
      参加する前に、レベル2まで本人確認を済ませてください。
      <ExternalLink href={helpArticle(2460994, 'en')}>確認の方法</ExternalLink>
    </VText>
  ),
  // The minimum of two new sign-ups is written into the sentence and has to agree with the count
  // that room_challenge_need_invited_miner works down from.
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      順位表にはまだ誰もいません。<VText bold>新規登録者を2人</VText> 以上招待して、最初の一人になりましょう。
    </VText>
  ),
  // The text speaks of the top ten miners and 80% of the prize money; both are fixed words, not
  // placeholders.
  room_challenge_ranking_top5: () => (
    <VText>
      新規登録者を最も多く招待した <VText bold>上位10人</VText> のマイナーが、賞金総額の <VText bold>80%を獲得</VText>{' '}
      します。
    </VText>
  ),
  // Here countInvited is the threshold one person must reach to open the prize pool, not the
  // number still missing.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      <VText bold>{prizePool}</VText> の賞金プール：誰かが新規登録者を <VText bold>{countInvited}人</VText>{' '}
      以上招待すると、獲得できるようになります。
    </VText>
  ),
  // In this sentence countInvited is the remainder the whole room still needs for the next prize
  // pool, and it counts newbies rather than new sign-ups.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      賞金プール <VText bold>{nextPrizePool}</VText> を獲得できるようになるまで、このルームに必要な初参加者：あと{' '}
      <VText bold>{countInvited}</VText> 人。
    </VText>
  ),
  // Here countInvited is the number already invited. The # is part of the text, so rank comes as a
  // bare number: 3 shows as #3.
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      現在 <VText bold>#{rank}</VText> です。招待した新規登録者：<VText bold>{countInvited}</VText> 人
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      自分のチーム：<VText bold>第{tier}階層</VText> に <VText bold>{downliners_count}</VText>（{from}から）
    </VText>
  ),
  ambassador_need_kyc_lv2: () => (
    <VText>
      レベル2のアンバサダーになるには、先にレベル2まで本人確認を済ませてください。
      <ExternalLink href="/kovra/kyc">今すぐ本人確認</ExternalLink>
    </VText>
  ),
  // The help article is the one room_challenge_need_kyc links to; a new article number has to be
  // entered in both.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      次のレベルまでに必要な、本人確認済みのチームメンバー：{kycReferralsNeed} 人。さらに人を招待し、
      <ExternalLink href={helpArticle(2460994, 'en')}>KYCレベル2</ExternalLink> を完了するよう頼むか、
      <ExternalLink href="/kovra/kovra-downliners">チームの一覧</ExternalLink> で、お手伝いできる人を確かめてください。
    </VText>
  ),
  // The percent signs are in the text, so tier_1 and tier_2 are percentages, not fractions: 10
  // reads as 10%, while 0.1 would read as 0.1%.
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `ご自身とチームメンバー${downlines}人がレベル2まで本人確認を済ませると、第1階層から${tier_1}%、第2階層から${tier_2}%のKOVRAを得られます。`,
  ambassador_what: 'アンバサダーとは何ですか？',
  ambassador_explained:
    'KOVRAに人を紹介する人です。チームに本人確認済みの人が多いほど、アンバサダーのレベルが上がります。',
  downliner_kyc_level: ({ level }: Values<'level'>) => `レベル${level}`,
  tier_1: '第1階層',
  tier_2: '第2階層',
  referral_no_friend: 'まだ誰もいません。リンクをシェアして、友達を招待しましょう。',
  remind_downliners_kyc: '本人確認を促す',
  remind_downliners_kyc_success: 'チームに知らせました。',

  // Mining alone
  mining_power: 'マイニングの力',
  get_boost: 'もっと速くマイニング',
  remind_friends_to_mine_kovra: '友達にマイニングを促す',
  downlines: '自分のチーム',
  downlines_active: ({ count }: Values<'count'>) => `マイニング中：${count}`,
  downlines_inactive: ({ count }: Values<'count'>) => `休止中：${count}`,
  mine_kovra_again_in: ({ time }: Values<'time'>) => `次のマイニングまで${time}`,
  mine_kovra_first: 'ログインして一度押すと、KOVRAがウォレットに入ります。',
  mine_kovra_code: 'ご本人の確認',
  mine_kovra_code_sent: 'ときどき、人がマイニングしていることを確かめます。SMSでコードをお送りしました。',
  mine_kovra_code_label: 'コードを入力',
  kovra_balance: '自分のKOVRA',
  mining_power_explained: ({ power }: Values<'power'>) =>
    `一人で1時間に最大${power} KOVRAをマイニングできます。友達とルームでマイニングすると、ルームの報酬も加わります。`,
  remind_friends_to_mine_kovra_success: '友達に知らせました。',

  // The coin and its network
  chain_coin_intro:
    'Vantorix独自のネットワークのコインです。マイニングに費用はかからず、一人でマイニングした分はすぐにウォレットに入ります。',
  how_to_mine_kovra: 'マイニングの方法',
  how_to_mine_kovra_press: 'ボタンを押す',
  how_to_mine_kovra_press_text: '押すたびに、KOVRAがウォレットに入ります。',
  how_to_mine_kovra_wait: 'カウントダウンが終わったら戻る',
  how_to_mine_kovra_wait_text: '次にマイニングできるようになると、スマートフォンアプリがお知らせします。',
  how_to_mine_kovra_together: '友達を連れてくる',
  how_to_mine_kovra_together_text: '一緒にルームを満員にすると、全員で報酬を分け合います。',
  crypto_journey: 'この次は',
  crypto_journey_swap: '次に多くの人が手に入れるコイン',
  crypto_journey_get: ({ coin }: Values<'coin'>) => `${coin}にスワップ`,
  cryptocurrency_exchanged: '取引されたコイン',
  countries_supported: '国の数',
  customers_served: 'お客様の数',
  how_to_mine_kovra_tutorial: 'マイニングのしくみを動画で見る',
  miners: 'マイニング中の人',
  total_mined: 'これまでのマイニング量',
  kovra_whitepaper_description: 'KOVRAとは何か、どう生まれ、どれだけの価値があるか。',

  // The challenge
  room_challenge_game_rules: 'ルール',
  room_challenge_leaderboard: '順位表',
  summary_rules: 'ルールのまとめ',
  room_challenge_prize_upto: '参加者が増えるほど、賞金も増えます。',
  room_challenge_expire_at: 'カウントダウンが終わると、チャレンジも終了します。',
  room_challenge_kovra_reward:
    'KOVRAの大半は、新規登録者を最も多く招待した人たちが受け取ります。残りはルームの全員で分け合います。',
  room_challenge_prize_detail: 'すべての賞金を見る',
  party_room_rankings: '前回のチャレンジの結果',

  // Rooms
  rooms_title: '一緒にマイニング',
  rooms_who_is_who: 'メンバーの区分',
  room_own: '自分のルーム',
  // names goes in as one piece, so the caller joins several members, separators included,
  // beforehand.
  room_who_is_in: ({ names }: Values<'names'>) => `このルームのメンバー：${names}`,
  // The promise made while the room is still mining; room_has_mined is its counterpart once the
  // reward has been earned.
  room_you_get: ({ amount }: Values<'amount'>) => `ルームのマイニングが終わると、${amount} KOVRAを受け取れます`,
  room_reward_can_lock:
    'ルームのメンバー全員が本人確認を終えるまで、報酬の一部がロックされたままになることがあります。',
  room_if_not_full: '満員にならなかったら？',
  room_has_expired: '前回のルームは、時間内に満員になりませんでした',
  room_join_this: ({ id }: Values<'id'>) => `ルーム${id}に参加`,
  room_has_mined: ({ amount }: Values<'amount'>) => `ルームのマイニングが終わり、${amount} KOVRAを獲得しました。`,
  room_fills_within: '満員にするまでの残り時間：',
  room_joined: ({ id }: Values<'id'>) => `ルーム${id}に参加しました。`,
  room_search: 'ルームIDで検索',
  room_not_found: 'このIDの参加できるルームはありません。非公開のルームなら、メンバーに招待を頼んでください。',
  room_show_locked: 'ルームを見る',
  room_invite_to: ({ id }: Values<'id'>) => `ルーム${id}に友達を招待`,
  room_invite_this: ({ username }: Values<'username'>) => `${username}さんを招待`,
  room_invite_link: '招待リンク',
  room_share_link: 'リンクをシェア',
  room_invitation: 'Vantorixで一緒にKOVRAをマイニングしませんか。',
  room_search_friend: 'ユーザー名で検索',
  room_picture: 'ルームの画像（任意）',
  room_private: '非公開ルーム',
  // reward is the total for all members together, not one person's share: a room of 4 that earns 2
  // is passed as 4 and 2, not 4 and 0.5.
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `メンバー：${members} · 全員分の報酬：${reward} KOVRA`,
  room_challenge: 'チャレンジ',
  room_challenge_ends_in: '残り時間：',
  room_list: '参加できるルーム',
  room_reward_shared: '報酬はルームの全員で分け合います。',
  room_reward: '報酬',
  room_newbie: '初参加者',
  room_veteran: '経験者',
  room_members: 'メンバー',
  room_mining: 'マイニング中',
  room_invite: '招待',
  join: '参加',
  create_room: 'ルームを作る',
  quick_join: 'すぐに参加',
  miner_not_in_room: 'まだルームに参加していません。自分で作るか、人を募集しているルームに参加しましょう。',
  no_room_active: '現在、参加できるルームはありません。',
  invite_friend_success: '友達を招待しました。',
  invite_newbie_bonus: '招待した初参加者の分',
  invite_new_signup_user_bonus: '招待した新規登録者の分',
  new_signup_user_bonus: '登録のボーナス',
  private_room_info_detail1: '非公開ルームは、参加できるルームの一覧に表示されません。',
  private_room_info_detail2: '参加できるのは、メンバーが招待した人だけです。',
  private_room_info_detail3: 'ルームを作った後は変更できません。',
  kovra_locked: 'ロック中のKOVRA',
  user_not_kyc: '本人確認がまだのメンバー',
  view_rule_detail1: 'ルームが満員になると、全員で一緒にマイニングし、報酬を分け合います。',
  veteran_description: 'マイニングをしたことがある人。',
  newbie_description: 'マイニングをしたことがない人です。',
  newbie_description2: '初参加者を一人ルームに連れてくるごとに、ボーナスを受け取れます。',
  room_new_signup: '新規登録者',
  new_signup_description: 'マイニングをしたことがなく、過去7日以内にお客様のリンクからアカウントを作成した人。',
};
