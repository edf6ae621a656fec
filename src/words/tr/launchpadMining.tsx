/*
 * Holds the Turkish texts for mining KOVRA alone or in rooms, for the invitation challenge and for
 * the user's team. Entries come in three forms: fixed strings, functions that return a plain
 * string, and functions that return VText markup with bold parts or links. The markup functions
 * that take parameters accept nodes, while the string functions accept values for a template
 * literal, so the two kinds are not interchangeable for a caller that needs text only. No function
 * keeps state or does arithmetic; amounts, counts and times must arrive ready to show.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { helpArticle } from '@/ui/markup/addresses';
import type { launchpadMining as english } from '../en/launchpadMining';

/**
 * In the markup entries, JSX drops whitespace that contains a line break next to a tag, and folds
 * a break inside running text into one space. A gap at such a spot therefore needs an explicit {'
 * '} or &nbsp;, or two words run together when the text is rewrapped. The &nbsp; before KOVRA also
 * keeps the amount and its unit on one line.
 */
export const launchpadMining: Translated<typeof english> = {
  // Mining KOVRA together
  kovra_bonus_new_signup_description: ({ bonus_new_signup }: Nodes<'bonus_new_signup'>) => (
    <VText>
      Kaydolan her arkadaşınız için <VText bold>{bonus_new_signup}&nbsp;KOVRA</VText> kazanın.
    </VText>
  ),
  // Concerns new members, which new_signup_description defines more narrowly than new miners: they
  // have never mined and also opened their account through the user's link within the last 7 days.
  // Keep the two terms, üye and madenci, apart when rewording.
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      Odanıza getirdiğiniz her yeni üye için <VText bold>{kovra_new_signup_bonus}&nbsp;KOVRA</VText> kazanırsınız
    </VText>
  ),
  // Here the condition is only that the person has never mined before, however old the account is.
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      Odanıza getirdiğiniz her yeni madenci için <VText bold>{kovra_newbie_bonus}&nbsp;KOVRA</VText> kazanırsınız
    </VText>
  ),
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `Ödüllerinizin ${kovra_locked}\u00a0KOVRA tutarı kilitlidir. Bu odaların üyelerinden biri kimliğini doğruladıkça bunun bir kısmını alırsınız.`,
  // Takes no parameters but is still a function, since it builds markup; callers have to call it,
  // unlike expired_rule, which states the same outcome as a plain string.
  expired_description: () => (
    <VText>
      Süre dolduğunda hâlâ <VText bold>yeterli üye yoksa</VText>&nbsp;oda otomatik olarak kapanır ve ondan{' '}
      <VText bold>hiç ödül almazsınız</VText>. Sonra başka bir oda açabilir veya başka bir odaya katılabilirsiniz.
    </VText>
  ),
  expired_rule: 'Süresi dolduğunda dolmamış olan oda ödülsüz kapanır.',
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Bu oda, tüm yerler dolunca başlar. <VText bold>Hâlâ gereken yeni madenci, en az: {need_newbie}</VText>. Yeni
      madenci, daha önce hiç kazmamış olandır.
    </VText>
  ),
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Bu odaya hâlâ gereken üye: {need_newbie}. Kazmaya başlamak için daha fazla kişi <VText bold>davet edin</VText>.
    </VText>
  ),
  // The values are matched by name, not position, and the text shows the veterans first:
  // veteran_need 2 with newbie_need 1 reads "eski madenci: 2, yeni madenci: 1". The full stop on
  // its own line ends up directly after the bold part, because the line breaks around it are
  // dropped.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      Bu oda, tüm yerler dolunca başlar. Katılacaklar arasında hâlâ en az şu kadarı gerekiyor:{' '}
      <VText bold>
        eski madenci: {veteran_need}, yeni madenci: {newbie_need}
      </VText>
      .
    </VText>
  ),
  // The amount is part of the text here, whereas view_rule_detail2 receives it from the caller. A
  // changed bonus has to be edited by hand in this entry.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      Odaya getirdiğiniz her yeni üye için <VText bold>1&nbsp;KOVRA</VText>
    </VText>
  ),
  // Also a fixed amount: five new miners at 0.2 come to 1 KOVRA, as much as a single new member
  // brings in the entry above.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      Odaya getirdiğiniz her yeni madenci için <VText bold>0.2&nbsp;KOVRA</VText>
    </VText>
  ),
  // countInvited is the number of new members still to be invited in this sentence. In
  // room_challenge_your_rank the same name carries the number already invited, so the two must not
  // be fed from the same value.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      Daha davet etmeniz gereken yeni üye: <VText bold>{countInvited}</VText>. Sonra sıralamadaki yeriniz belli olur.
    </VText>
  ),
  room_challenge_verify: 'Katılmak için doğrula',
  room_challenge_need_kyc: () => (
    <VText>
      Katılmadan önce kimliğinizi 2. seviyeye kadar doğrulayın.{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>Nasıl doğrulanır</ExternalLink>
    </VText>
  ),
  // Covers the empty ranking. The minimum of 2 is fixed in the text, while the threshold in
  // room_challenge_require_unlock_reward comes from the caller.
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      Sıralamada henüz kimse yok. İlk siz olun: en az <VText bold>2 yeni üye</VText>&nbsp;davet edin.
    </VText>
  ),
  // The ending in %80'ini follows the spoken number, so another percentage may need another
  // ending, for example %50'sini. With a pool of 1000, the share named here is 800. The &nbsp;
  // opens the last line because an ordinary space there would be dropped.
  room_challenge_ranking_top5: () => (
    <VText>
      En çok yeni üye davet eden <VText bold>ilk 10</VText>&nbsp;madenci, <VText bold>toplam ödülün %80'ini</VText>
      &nbsp;alır.
    </VText>
  ),
  // countInvited is a threshold that one single person has to reach. No unit is added after
  // prizePool, so the caller supplies it along with the amount if it should be shown.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      <VText bold>{prizePool}</VText>&nbsp;ödül havuzu: Biri en az <VText bold>{countInvited} yeni üye</VText>
      &nbsp;davet edince açılır.
    </VText>
  ),
  // Here countInvited is how many more new miners the room as a whole needs before the next pool
  // opens.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      <VText bold>{nextPrizePool}</VText>&nbsp;ödül havuzunun açılması için bu odaya <VText bold>{countInvited}</VText>
      &nbsp;yeni madenci daha gerekiyor.
    </VText>
  ),
  // The rank is printed as given after the #, so it has to count from 1: the leader passes 1 and
  // sees "#1".
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      Sıranız: <VText bold>#{rank}</VText>. Davet ettiğiniz yeni üye: <VText bold>{countInvited}</VText>
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      Ekibiniz: <VText bold>kademe {tier}</VText>&nbsp;içinde <VText bold>{downliners_count}</VText>&nbsp;kişi
      (başlangıç: {from})
    </VText>
  ),
  // Two different scales meet here: level 2 as an ambassador requires identity level 2 first.
  ambassador_need_kyc_lv2: () => (
    <VText>
      2. seviye elçi olmak için önce kimliğinizi 2. seviyeye kadar doğrulayın.{' '}
      <ExternalLink href="/kovra/kyc">Kimliğinizi şimdi doğrulayın</ExternalLink>
    </VText>
  ),
  // Uses the same help article call as room_challenge_need_kyc, so a change of article concerns
  // both entries.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      Sonraki seviye için hâlâ gereken, kimliği doğrulanmış ekip üyesi: {kycReferralsNeed}. Daha fazla kişi davet edip{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>KYC 2. Seviye</ExternalLink>&nbsp;doğrulamasını tamamlamalarını
      isteyin veya kimlere yardım edebileceğinizi görmek için{' '}
      <ExternalLink href="/kovra/kovra-downliners">ekip listenizi</ExternalLink>&nbsp;açın.
    </VText>
  ),
  // All three figures come from the caller: downlines 20, tier_1 10 and tier_2 5 give "20 kişi",
  // "%10 KOVRA" and "%5 KOVRA". The percent signs are already in the text.
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `Siz ve ekibinizden ${downlines} kişi kimliğini 2. seviyeye kadar doğrulayınca 1. kademeden %${tier_1} KOVRA, 2. kademeden %${tier_2} KOVRA kazanırsınız.`,
  ambassador_what: 'Elçi nedir?',
  ambassador_explained:
    "İnsanları KOVRA'ya getiren kişidir. Ekibinizde kimliğini doğrulayanlar arttıkça elçi seviyeniz yükselir.",
  downliner_kyc_level: ({ level }: Values<'level'>) => `Seviye ${level}`,
  tier_1: '1. kademe',
  tier_2: '2. kademe',
  referral_no_friend: 'Burada henüz kimse yok. Arkadaş getirmek için bağlantınızı paylaşın.',
  remind_downliners_kyc: 'Doğrulamayı hatırlat',
  remind_downliners_kyc_success: 'Ekibinize hatırlattık.',

  // Mining alone
  mining_power: 'Kazma gücü',
  get_boost: 'Daha hızlı kaz',
  remind_friends_to_mine_kovra: 'Arkadaşlara kazmayı hatırlat',
  downlines: 'Ekibiniz',
  downlines_active: ({ count }: Values<'count'>) => `Şu anda kazıyor: ${count}`,
  downlines_inactive: ({ count }: Values<'count'>) => `Kazmıyor: ${count}`,
  // The remaining time is inserted as it stands, so the caller formats it and repeats the call to
  // make it count down.
  mine_kovra_again_in: ({ time }: Values<'time'>) => `Yeniden kazmaya kalan: ${time}`,
  mine_kovra_first: 'Giriş yapın, sonra bir kez basıp KOVRA kazın; cüzdanınıza geçer.',
  mine_kovra_code: 'Siz olduğunuzu gösterin',
  mine_kovra_code_sent: 'Ara sıra, madencinin gerçek bir kişi olduğunu kontrol ederiz. Size SMS ile bir kod gönderdik.',
  mine_kovra_code_label: 'Kodu girin',
  kovra_balance: 'KOVRA bakiyeniz',
  // The power is an hourly upper limit for mining alone; a room's reward comes on top and must not
  // be included in it.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `Tek başınıza saatte en fazla ${power}\u00a0KOVRA kazabilirsiniz. Arkadaşlarınızla bir odada kazarsanız odanın ödülü üstüne eklenir.`,
  remind_friends_to_mine_kovra_success: 'Arkadaşlarınıza hatırlattık.',

  // The coin and its network
  chain_coin_intro: 'Kendi ağımızın coini. Kazmak ücretsizdir ve tek başınıza kazdığınız hemen cüzdanınızda olur.',
  how_to_mine_kovra: 'Nasıl kazılır',
  how_to_mine_kovra_press: 'Düğmeye basın',
  how_to_mine_kovra_press_text: 'Her basışta cüzdanınıza KOVRA gelir.',
  how_to_mine_kovra_wait: 'Geri sayım bitince tekrar gelin',
  how_to_mine_kovra_wait_text: 'Yeniden kazabileceğiniz zamanı telefon uygulaması hatırlatır.',
  how_to_mine_kovra_together: 'Arkadaşlarınızı getirin',
  how_to_mine_kovra_together_text: 'Bir odayı birlikte doldurun, içindeki herkes bir ödülü paylaşsın.',
  crypto_journey: 'Buradan sonra',
  crypto_journey_swap: 'Çoğu kişinin sonra aldığı coinler',
  // The coin name stands as a bare object without a case ending, so any name or symbol fits
  // unchanged.
  crypto_journey_get: ({ coin }: Values<'coin'>) => `Takasla ${coin} al`,
  cryptocurrency_exchanged: 'İşlem gören coin',
  countries_supported: 'Ülke',
  customers_served: 'Müşteri',
  how_to_mine_kovra_tutorial: 'Kazmanın nasıl işlediğini izleyin',
  miners: 'Madenci',
  total_mined: 'Şimdiye kadar kazılan',
  kovra_whitepaper_description: 'KOVRA nedir, nasıl oluşur ve ne kadar eder.',

  // The challenge
  room_challenge_game_rules: 'Kurallar',
  room_challenge_leaderboard: 'Sıralama',
  summary_rules: 'Kısaca kurallar',
  room_challenge_prize_upto: 'Ne kadar çok kişi katılırsa ödül o kadar büyür.',
  room_challenge_expire_at: 'Yarışma, geri sayım sıfırlanınca biter.',
  room_challenge_kovra_reward: "KOVRA'nın çoğu, en çok yeni üye getirenlere gider. Kalanı odadaki herkes paylaşır.",
  room_challenge_prize_detail: 'Tüm ödülleri gör',
  party_room_rankings: 'Son yarışmanın sonuçları',

  // Rooms
  rooms_title: 'Birlikte kazın',
  rooms_who_is_who: 'Kim kimdir',
  room_own: 'Odanız',
  // Expects the names as one ready value; the separators between people are the caller's choice.
  room_who_is_in: ({ names }: Values<'names'>) => `Bu odadakiler: ${names}`,
  // For a room that has not finished: the amount is this user's own share. Once mining is over,
  // room_has_mined says the same in the past tense.
  room_you_get: ({ amount }: Values<'amount'>) => `Oda kazmayı bitirince ${amount}\u00a0KOVRA alırsınız`,
  room_reward_can_lock: 'Odadaki tüm üyeler kimliğini doğrulayana kadar ödülünüzün bir kısmı kilitli kalabilir.',
  room_if_not_full: 'Ya dolmazsa?',
  room_has_expired: 'Son odanız zamanında dolmadı',
  // The number follows a colon because inside the sentence it would need an ending that varies
  // with its sound, such as 5'e but 6'ya.
  room_join_this: ({ id }: Values<'id'>) => `Odaya katıl: ${id}`,
  room_has_mined: ({ amount }: Values<'amount'>) => `Odanız kazmayı bitirdi, ${amount}\u00a0KOVRA kazandınız.`,
  room_fills_within: 'Odayı doldurmak için kalan süre:',
  room_joined: ({ id }: Values<'id'>) => `Katıldığınız oda: ${id}.`,
  room_search: 'Oda numarasıyla ara',
  room_not_found: 'Bu numarada açık oda yok. Özel bir oda mı? Bir üyeden sizi davet etmesini isteyin.',
  room_show_locked: 'Odaları göster',
  room_invite_to: ({ id }: Values<'id'>) => `Arkadaşlarınızı davet edeceğiniz oda: ${id}`,
  // The case ending sits on kullanıcısını, so the username itself stays untouched.
  room_invite_this: ({ username }: Values<'username'>) => `${username} kullanıcısını davet et`,
  room_invite_link: 'Davet bağlantısı',
  room_share_link: 'Bağlantıyı paylaş',
  room_invitation: "Vantorix'te benimle KOVRA kaz.",
  room_search_friend: 'Kullanıcı adıyla ara',
  room_picture: 'Odanın resmi (isteğe bağlı)',
  room_private: 'Özel oda',
  // The reward is the total for the whole room, not one member's part: members 5 and reward 10
  // read "Üye: 5 · Toplam ödül: 10 KOVRA", with no division.
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `Üye: ${members} · Toplam ödül: ${reward}\u00a0KOVRA`,
  room_challenge: 'Yarışma',
  room_challenge_ends_in: 'Kalan süre:',
  room_list: 'Açık odalar',
  room_reward_shared: 'Ödülü odadaki herkes paylaşır.',
  room_reward: 'Ödül',
  room_newbie: 'Yeni madenciler',
  room_veteran: 'Eski madenciler',
  room_members: 'Üyeler',
  room_mining: 'Kazıyor',
  room_invite: 'Davet et',
  join: 'Katıl',
  create_room: 'Oda aç',
  quick_join: 'Hızlı katıl',
  miner_not_in_room: 'Henüz bir odada değilsiniz. Oda açın veya kişi gereken bir odaya katılın.',
  no_room_active: 'Şu anda açık oda yok.',
  invite_friend_success: 'Arkadaşınız davet edildi.',
  invite_newbie_bonus: 'Davet ettiğiniz yeni madenciler için',
  invite_new_signup_user_bonus: 'Davet ettiğiniz yeni üyeler için',
  new_signup_user_bonus: 'Hoş geldin bonusunuz',
  private_room_info_detail1: 'Özel oda, açık odalar listesinde yer almaz.',
  private_room_info_detail2: 'Yalnızca bir üyenin davet ettikleri katılabilir.',
  private_room_info_detail3: 'Oda açıldıktan sonra bunu değiştiremezsiniz.',
  kovra_locked: 'Kilitli KOVRA',
  user_not_kyc: 'Henüz doğrulamamış üyeler',
  view_rule_detail1: 'Oda dolunca içindeki herkes birlikte kazar ve ödülü paylaşır.',
  veteran_description: 'daha önce kazmış olanlar.',
  newbie_description: 'Daha önce hiç kazmadılar.',
  newbie_description2: 'Odanıza getirdiğiniz her yeni madenci için bonus alırsınız.',
  room_new_signup: 'Yeni üyeler',
  new_signup_description: 'daha önce hiç kazmamış ve hesabını son 7 gün içinde sizin bağlantınızla oluşturmuş olanlar.',
};
