/*
 * Supplies the Hausa wording for mining KOVRA alone, in shared rooms, in the room challenge and
 * through an invited team. Entries come in three shapes: plain strings, functions that fill a
 * template string, and functions that return `VText` markup, so a caller has to know which shape a
 * key has. A function takes one object of named values and puts them into the sentence as given;
 * there is no rounding, number formatting or choice of plural here. The table keeps no state, so
 * its entries can be used in any order.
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
      Ku samu <VText bold>{bonus_new_signup} KOVRA</VText> kan kowane aboki da ya yi rijista.
    </VText>
  ),
  // The amount arrives bare and the text adds the unit: 5 becomes "5 KOVRA". The `{' '}` keeps the
  // space before the bold part, because JSX drops whitespace that contains a line break at the end
  // of a text line.
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      Kan kowane sabon mai rijista da kuka kawo room ɗinku, za ku samu{' '}
      <VText bold>{kovra_new_signup_bonus} KOVRA</VText>
    </VText>
  ),
  // Differs from the rule above in whom it counts: this one is for anyone who has never mined,
  // while a new sign-up must also have opened an account through the reader's link within the last
  // 7 days, as `new_signup_description` puts it.
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      Kan kowane sabon hannu da kuka kawo room ɗinku, za ku samu <VText bold>{kovra_newbie_bonus} KOVRA</VText>
    </VText>
  ),
  // Returns a string, so `kovra_locked` has to be something that reads well as text; a React
  // element would print as "[object Object]". The sentence promises a share when one of the
  // members verifies, not the whole locked sum.
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `${kovra_locked} KOVRA na ladanku yana kulle. Duk lokacin da wani daga cikin mambobin waɗannan rooms ya tabbatar da shaidarsa, za ku samu kaso daga ciki.`,
  // Takes no values but is still a function, because its bold parts need markup. `expired_rule`
  // below tells the same rule in short as a plain string, so a change to the rule touches both.
  expired_description: () => (
    <VText>
      Idan <VText bold>mambobi ba su isa ba</VText> har lokaci ya ƙare, room ɗin zai rufe kai tsaye kuma{' '}
      <VText bold>ba za ku samu lada</VText> daga gare shi ba. Sannan za ku iya buɗe wani room ko ku shiga wani.
    </VText>
  ),
  expired_rule: 'Idan room bai cika ba har lokacinsa ya ƙare, zai rufe ba tare da lada ba.',
  // The number is a minimum ("aƙalla"), and it follows a colon so that the wording fits any count.
  // Zero is printed as 0, so a caller that wants no notice at zero must leave the entry out
  // itself.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Wannan room zai fara da zarar an cike duk wurare.{' '}
      <VText bold>Sababbin hannu da ake buƙata har yanzu, aƙalla: {need_newbie}</VText>. Sabon hannu shi ne wanda bai
      taɓa yin mining ba.
    </VText>
  ),
  // `need_newbie` is printed here as the number of members the room still needs, without limiting
  // them to newcomers as the entry above does.
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Mambobin da wannan room yake buƙata har yanzu: {need_newbie}. Ku <VText bold>gayyato</VText> ƙarin mutane don fara
      mining.
    </VText>
  ),
  // Experienced miners are named first, though `newbie_need` comes first in the parameters:
  // `newbie_need` 2 and `veteran_need` 1 read "tsofaffin hannu: 1, sababbin hannu: 2". The full
  // stop on its own line still closes up to the bold text, since JSX removes the line break
  // between them.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      Wannan room zai fara da zarar an cike duk wurare. Cikin masu shigowa, ana buƙatar aƙalla{' '}
      <VText bold>
        tsofaffin hannu: {veteran_need}, sababbin hannu: {newbie_need}
      </VText>
      .
    </VText>
  ),
  // The amount is part of the wording here, whereas `view_rule_detail2` gets its amount from the
  // caller. A different bonus means editing this text.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1 KOVRA</VText> kan kowane sabon mai rijista da kuka kawo room ɗin
    </VText>
  ),
  // Also a fixed amount: by this wording, three newcomers brought to the room earn 3 × 0.2 = 0.6
  // KOVRA.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0.2 KOVRA</VText> kan kowane sabon hannu da kuka kawo room ɗin
    </VText>
  ),
  // `countInvited` is the number still to be invited before the reader gets a rank, not the number
  // already invited. Passing the latter would turn the meaning round, as the same name means
  // different things in the entries below.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      Sababbin masu rijista da saura ku gayyato: <VText bold>{countInvited}</VText>. Sannan za ku samu matsayi.
    </VText>
  ),
  room_challenge_verify: 'Tabbatar don shiga',
  // The link goes to the same help article as `ambassador_need_referrals_up_level` and
  // `artuvo_kyc_process_details`, so a new article number has to be changed in all three.
  room_challenge_need_kyc: () => (
    <VText>
      Ku tabbatar da shaidarku zuwa level 2 kafin ku shiga.{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>Yadda ake tabbatarwa</ExternalLink>
    </VText>
  ),
  // The minimum of 2 is written into the sentence, while `room_challenge_require_unlock_reward`
  // takes its minimum as a value. The two can disagree if only one is changed.
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      Babu kowa a jerin gwanaye tukuna. Ku zama na farko: ku gayyato aƙalla <VText bold>sababbin masu rijista 2</VText>.
    </VText>
  ),
  // Both the number of winners and their 80% share are fixed words; nothing the caller passes can
  // alter them.
  room_challenge_ranking_top5: () => (
    <VText>
      Masu mining <VText bold>10 na farko</VText> da suka fi gayyato sababbin masu rijista{' '}
      <VText bold>za su ɗauki 80%</VText> na jimlar kyautar.
    </VText>
  ),
  // Here `countInvited` is the threshold that one person must reach to open the prizes.
  // `prizePool` is printed without a unit, so the value has to bring its own.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      <VText bold>{prizePool}</VText> na asusun kyaututtuka: za a buɗe su da zarar wani ya gayyato aƙalla{' '}
      <VText bold>sababbin masu rijista {countInvited}</VText>.
    </VText>
  ),
  // In this entry `countInvited` counts the newcomers the room still lacks, and filling those
  // places opens `nextPrizePool`, which also needs its unit included.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      Sababbin hannu da wannan room yake buƙata har yanzu: <VText bold>{countInvited}</VText>. Su ne za su buɗe{' '}
      <VText bold>{nextPrizePool}</VText> na asusun kyaututtuka.
    </VText>
  ),
  // Now `countInvited` is what the reader has already achieved. The "#" is added here, so rank 3
  // is passed as 3 and shows as "#3".
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      Kuna na <VText bold>#{rank}</VText>. Sababbin masu rijista da kuka gayyato: <VText bold>{countInvited}</VText>
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      Ƙungiyarku: <VText bold>{downliners_count}</VText> a <VText bold>rukuni {tier}</VText> (tun {from})
    </VText>
  ),
  // The target is a path within the site, unlike the help article linked for the same level 2
  // check in `room_challenge_need_kyc`.
  ambassador_need_kyc_lv2: () => (
    <VText>
      Don zama jakada na level 2, ku fara tabbatar da shaidarku zuwa level 2.{' '}
      <ExternalLink href="/kovra/kyc">Ku tabbatar da shaidarku yanzu</ExternalLink>
    </VText>
  ),
  // `kycReferralsNeed` is the number of further verified members needed, not the total for the
  // next level. The two links serve different people: the article is for the members who must
  // verify, the list is for the reader who wants to help them.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      Mambobin ƙungiyarku masu tabbatacciyar shaida da kuke buƙata don level na gaba: {kycReferralsNeed}. Ku gayyato
      ƙarin mutane, ku ce su gama <ExternalLink href={helpArticle(2460994, 'en')}>KYC Level 2</ExternalLink>, ko ku buɗe{' '}
      <ExternalLink href="/kovra/kovra-downliners">jerin ƙungiyarku</ExternalLink> don ganin wa za ku iya taimakawa.
    </VText>
  ),
  // The percent signs are in the text, so shares are passed as whole percentages: 10 gives "10%",
  // while 0.1 would give "0.1%". `downlines` leaves out the reader, whom the sentence names
  // separately.
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `Da zarar ku da mambobin ƙungiyarku ${downlines} kun tabbatar da shaidarku zuwa level 2, za ku samu ${tier_1}% KOVRA daga rukuni 1 da ${tier_2}% KOVRA daga rukuni 2.`,
  ambassador_what: 'Mene ne jakada?',
  ambassador_explained:
    'Wanda yake kawo mutane KOVRA. Idan mambobin ƙungiyarku da yawa sun tabbatar da shaidarsu, level ɗinku na jakada yana hawa.',
  downliner_kyc_level: ({ level }: Values<'level'>) => `Level ${level}`,
  tier_1: 'Rukuni 1',
  tier_2: 'Rukuni 2',
  referral_no_friend: 'Babu kowa a nan tukuna. Ku raba link ɗinku don kawo abokai.',
  remind_downliners_kyc: 'Tunatar da su su tabbatar',
  remind_downliners_kyc_success: 'Mun tunatar da ƙungiyarku.',

  // Mining alone
  mining_power: 'Ƙarfin mining',
  get_boost: 'Ƙara saurin mining',
  remind_friends_to_mine_kovra: 'Tunatar da abokai su yi mining',
  downlines: 'Ƙungiyarku',
  // The count follows a colon, so 0, 1 and 20 all fit without a plural form.
  downlines_active: ({ count }: Values<'count'>) => `Suna mining: ${count}`,
  downlines_inactive: ({ count }: Values<'count'>) => `Ba sa mining: ${count}`,
  // `time` is printed untouched, so it must arrive already formatted; a raw count of seconds would
  // appear as a bare number.
  mine_kovra_again_in: ({ time }: Values<'time'>) => `Sake mining bayan ${time}`,
  mine_kovra_first: 'Ku shiga account ɗinku, sannan ku danna sau ɗaya don mining ɗin KOVRA zuwa wallet ɗinku.',
  mine_kovra_code: 'Ku nuna mana cewa ku ne',
  mine_kovra_code_sent: 'Lokaci-lokaci muna duba ko mutum ne yake mining. Mun turo muku code ta SMS.',
  mine_kovra_code_label: 'Ku rubuta code ɗin',
  kovra_balance: 'KOVRA ɗinku',
  // `power` is an hourly rate for mining alone. What a room earns comes on top of it and must not
  // be added in beforehand.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `Za ku iya yin mining ɗin har zuwa ${power} KOVRA a awa ku kaɗai. Ku yi mining a room tare da abokai, za ku samu ladansa a kai.`,
  remind_friends_to_mine_kovra_success: 'Mun tunatar da abokanku.',

  // The coin and its network
  chain_coin_intro:
    'Coin na network ɗinmu. Mining ɗinsa kyauta ne, kuma abin da kuka yi mining ku kaɗai yana shiga wallet ɗinku nan take.',
  how_to_mine_kovra: 'Yadda ake mining',
  how_to_mine_kovra_press: 'Ku danna maɓallin',
  how_to_mine_kovra_press_text: 'Kowace dannawa tana saka KOVRA a wallet ɗinku.',
  how_to_mine_kovra_wait: 'Ku dawo idan lokaci ya cika',
  how_to_mine_kovra_wait_text: 'App ɗin waya yana tunatar da ku idan za ku iya sake mining.',
  how_to_mine_kovra_together: 'Ku kawo abokanku',
  how_to_mine_kovra_together_text: 'Ku cike room tare, duk wanda yake ciki zai samu kaso na lada.',
  crypto_journey: 'Inda za ku je daga nan',
  crypto_journey_swap: 'Coins da mutane da yawa suke samu bayan wannan',
  crypto_journey_get: ({ coin }: Values<'coin'>) => `Musanya zuwa ${coin}`,
  cryptocurrency_exchanged: 'Coins da aka yi cinikinsu',
  countries_supported: 'Ƙasashe',
  customers_served: 'Kwastomomi',
  how_to_mine_kovra_tutorial: 'Kalli yadda ake mining',
  miners: 'Masu mining',
  total_mined: 'An yi mining zuwa yanzu',
  kovra_whitepaper_description: 'Mene ne KOVRA, yadda ake samar da shi, da darajarsa.',

  // The challenge
  room_challenge_game_rules: "Ƙa'idoji",
  room_challenge_leaderboard: 'Jerin gwanaye',
  summary_rules: "Ƙa'idoji a taƙaice",
  room_challenge_prize_upto: 'Idan mutane suka ƙara shigowa, kyautar za ta ƙara girma.',
  room_challenge_expire_at: 'Gasar za ta ƙare idan lokaci ya kai sifili.',
  room_challenge_kovra_reward:
    'Yawancin KOVRA na waɗanda suka fi kawo sababbin masu rijista ne. Sauran za a raba wa kowa a room ɗin.',
  room_challenge_prize_detail: 'Duba duk kyaututtuka',
  party_room_rankings: 'Sakamakon gasar da ta wuce',

  // Rooms
  rooms_title: 'Yi mining tare',
  rooms_who_is_who: 'Su wane ne',
  room_own: 'Room ɗinku',
  // `names` goes in as one text, so the caller joins the names first. A bare array would come out
  // as "a,b", with no space after the comma.
  room_who_is_in: ({ names }: Values<'names'>) => `A wannan room: ${names}`,
  // A promise that depends on the room finishing; `room_has_mined` is its counterpart once the
  // mining is done. In both, `amount` is the reader's own part, not the room's total.
  room_you_get: ({ amount }: Values<'amount'>) => `Idan room ɗin ya gama mining, za ku samu ${amount} KOVRA`,
  room_reward_can_lock:
    'Wani kaso na ladanku zai iya kasancewa a kulle har sai duk mambobin room ɗin sun tabbatar da shaidarsu.',
  room_if_not_full: 'Idan bai cika ba fa?',
  room_has_expired: 'Room ɗinku na baya bai cika a kan lokaci ba',
  room_join_this: ({ id }: Values<'id'>) => `Shiga room ${id}`,
  room_has_mined: ({ amount }: Values<'amount'>) => `Room ɗinku ya gama mining, kun samu ${amount} KOVRA.`,
  room_fills_within: 'Sauran lokacin cike room ɗin:',
  room_joined: ({ id }: Values<'id'>) => `Kun shiga room ${id}.`,
  room_search: 'Nemi ta lambar room',
  room_not_found: 'Babu room a buɗe mai wannan lamba. Na sirri ne? Ku ce wa wani memba ya gayyace ku.',
  room_show_locked: 'Nuna rooms',
  room_invite_to: ({ id }: Values<'id'>) => `Gayyato abokai zuwa room ${id}`,
  room_invite_this: ({ username }: Values<'username'>) => `Gayyaci ${username}`,
  room_invite_link: 'Link na gayyata',
  room_share_link: 'Raba link',
  room_invitation: 'Ku yi mining ɗin KOVRA tare da ni a Vantorix.',
  room_search_friend: 'Nemi ta username',
  room_picture: 'Hoton room (ba dole ba)',
  room_private: 'Room na sirri',
  // `reward` is what all members get together, so it is not interchangeable with the `amount` in
  // `room_you_get`. With 5 members and 20 KOVRA it reads "Mambobi: 5 · Ladan kowa tare: 20 KOVRA".
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `Mambobi: ${members} · Ladan kowa tare: ${reward} KOVRA`,
  room_challenge: 'Gasa',
  room_challenge_ends_in: 'Sauran lokaci:',
  room_list: 'Rooms da suke buɗe',
  room_reward_shared: 'Ana raba ladan tsakanin duk mambobin room ɗin.',
  room_reward: 'Lada',
  room_newbie: 'Sababbin hannu',
  room_veteran: 'Tsofaffin hannu',
  room_members: 'Mambobi',
  room_mining: 'Ana mining',
  room_invite: 'Gayyata',
  join: 'Shiga',
  create_room: 'Buɗe room',
  quick_join: 'Shiga da sauri',
  miner_not_in_room: 'Ba ku cikin room tukuna. Ku buɗe ɗaya, ko ku shiga wanda yake buƙatar mutane.',
  no_room_active: 'Babu room a buɗe yanzu.',
  invite_friend_success: 'An gayyaci abokinku.',
  invite_newbie_bonus: 'Na sababbin hannu da kuka gayyato',
  invite_new_signup_user_bonus: 'Na sababbin masu rijista da kuka gayyato',
  new_signup_user_bonus: 'Bonus ɗinku na maraba',
  private_room_info_detail1: 'Room na sirri ba ya cikin jerin rooms a buɗe.',
  private_room_info_detail2: 'Wanda memba ya gayyata ne kawai zai iya shiga.',
  private_room_info_detail3: 'Ba za ku iya canja wannan ba da zarar an buɗe room ɗin.',
  kovra_locked: 'KOVRA da yake kulle',
  user_not_kyc: 'Mambobin da saura su tabbatar',
  view_rule_detail1: 'Da zarar room ya cika, duk wanda yake ciki yana mining tare, a raba lada.',
  veteran_description: 'mutanen da suka taɓa yin mining.',
  newbie_description: 'Ba su taɓa yin mining ba.',
  newbie_description2: 'Za ku samu bonus kan kowane sabon hannu da kuka kawo room ɗinku.',
  room_new_signup: 'Sababbin masu rijista',
  new_signup_description:
    'mutanen da ba su taɓa yin mining ba, kuma suka buɗe account ta link ɗinku a cikin kwana 7 da suka wuce.',
};
