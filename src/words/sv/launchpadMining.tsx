/*
 * Supplies the Swedish wording for mining KOVRA alone, in rooms and in the room challenge, as one
 * object looked up by key. An entry is a plain string, a function that fits named values into a
 * string, or a function that returns VText markup where bold parts or links are needed. A caller
 * has to know which form a key has, because a function must be called before its result can be
 * shown. The functions do no arithmetic and keep no state: amounts, counts and times are placed as
 * given. The English table is imported as a type alone, so it brings in no text at run time.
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
      Få <VText bold>{bonus_new_signup}&nbsp;KOVRA</VText> för varje vän som registrerar sig.
    </VText>
  ),
  // The explicit space at the end of the first line is the gap before the bold amount. JSX drops
  // the line break and the indentation, so without it an amount of 5 would read "får du5 KOVRA".
  // The no-break space then keeps the amount and KOVRA on one row.
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      För varje nyregistrerad som du tar med till ditt rum får du{' '}
      <VText bold>{kovra_new_signup_bonus}&nbsp;KOVRA</VText>
    </VText>
  ),
  // Beginners and newly registered people are different groups in these texts: a beginner has
  // never mined, while new_signup_description also asks for an account made through the user's
  // link in the last 7 days. That is why this bonus has a value of its own.
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      För varje nybörjare som du tar med till ditt rum får du <VText bold>{kovra_newbie_bonus}&nbsp;KOVRA</VText>
    </VText>
  ),
  // This is a template string, not markup, so the no-break space is written as an escape; an HTML
  // entity would be shown letter by letter. The value has to be text or a number, since a markup
  // element placed here would turn into "[object Object]".
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `${kovra_locked}\u00a0KOVRA av dina belöningar är låsta. Varje gång en medlem i de här rummen verifierar sin identitet får du en del av dem.`,
  // Takes no values but is still a function, because the bold parts need markup. expired_rule
  // tells the same outcome as a plain string, so the two have to stay in agreement: not full when
  // time is out means closed and no reward.
  expired_description: () => (
    <VText>
      Om det fortfarande <VText bold>saknas medlemmar</VText>&nbsp;när tiden är ute stängs rummet automatiskt, och du{' '}
      <VText bold>får ingen belöning</VText>&nbsp;från det. Sedan kan du skapa eller gå med i ett annat rum.
    </VText>
  ),
  expired_rule: 'Om ett rum inte är fullt när tiden är ute stängs det utan belöning.',
  // The number is a minimum within a larger condition. With need_newbie at 2, at least two of
  // those who join must be beginners, but the room still waits until its other places are taken as
  // well.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Rummet startar när alla platser är tagna.{' '}
      <VText bold>Nybörjare som fortfarande behövs, minst: {need_newbie}</VText>. En nybörjare är någon som aldrig har
      utvunnit förut.
    </VText>
  ),
  // The sentence speaks of members in general, although the value is called need_newbie as in the
  // entry above. The number stands after a colon, so the wording fits 1 as well as 4 and no plural
  // form has to be chosen.
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Medlemmar som rummet fortfarande behöver: {need_newbie}. <VText bold>Bjud in</VText>&nbsp;fler för att börja
      utvinna.
    </VText>
  ),
  // With veteran_need 1 and newbie_need 3 the bold part reads "veteraner: 1, nybörjare: 3". The
  // values are taken by name, so their order in the parameter has no effect. The full stop on its
  // own line still sits right against the bold text, because JSX removes the break before it.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      Rummet startar när alla platser är tagna. Bland dem som går med behövs fortfarande minst{' '}
      <VText bold>
        veteraner: {veteran_need}, nybörjare: {newbie_need}
      </VText>
      .
    </VText>
  ),
  // The amount is part of the wording here, while view_rule_detail2 is given its amount. A changed
  // bonus therefore has to be edited in this text by hand.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1&nbsp;KOVRA</VText> för varje nyregistrerad som du tar med till rummet
    </VText>
  ),
  // Also a fixed amount. By this wording five beginners bring 5 × 0.2 = 1 KOVRA, as much as one
  // newly registered person in the entry above.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0.2&nbsp;KOVRA</VText> för varje nybörjare som du tar med till rummet
    </VText>
  ),
  // countInvited is the number still missing here, not the number already invited. If two are
  // needed for a placing and one has come, the caller passes 1.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      Nyregistrerade som du fortfarande behöver bjuda in: <VText bold>{countInvited}</VText>. Sedan får du en placering.
    </VText>
  ),
  room_challenge_verify: 'Verifiera dig för att gå med',
  // Opens the same help article as ambassador_need_referrals_up_level and, in launchpadPages,
  // artuvo_kyc_process_details. If the article gets another number, these have to change together.
  room_challenge_need_kyc: () => (
    <VText>
      Verifiera din identitet till nivå 2 innan du går med.{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>Så verifierar du</ExternalLink>
    </VText>
  ),
  // The minimum of 2 is written into the sentence, so it does not follow the counts passed to the
  // neighbouring entries and has to be edited by hand.
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      Ingen är med på topplistan än. Bli den första: bjud in minst <VText bold>2 nyregistrerade</VText>.
    </VText>
  ),
  room_challenge_ranking_top5: () => (
    <VText>
      De <VText bold>10</VText>&nbsp;som bjuder in flest nyregistrerade <VText bold>får 80%</VText>&nbsp;av den totala
      vinsten.
    </VText>
  ),
  // prizePool runs straight into "-prispott" to form one compound word, so it should bring its
  // unit and no trailing space: "500 KOVRA" gives "500 KOVRA-prispott". countInvited is the
  // threshold that one single person has to reach.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      <VText bold>{prizePool}</VText>-prispott: öppnas när någon har bjudit in minst{' '}
      <VText bold>{countInvited} nyregistrerade</VText>.
    </VText>
  ),
  // countInvited counts the beginners the room still lacks, and nextPrizePool is the pot they
  // would open, not the one the room has now.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      Nybörjare som rummet fortfarande behöver: <VText bold>{countInvited}</VText>. De öppnar prispotten på{' '}
      <VText bold>{nextPrizePool}</VText>.
    </VText>
  ),
  // The # sign is part of the text, so rank comes as a bare number: 4 gives "#4". Here
  // countInvited is the total already invited, unlike in room_challenge_need_invited_miner.
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      Du är <VText bold>#{rank}</VText>. Nyregistrerade som du har bjudit in: <VText bold>{countInvited}</VText>
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      Ditt team: <VText bold>{downliners_count}</VText>&nbsp;i <VText bold>led {tier}</VText>&nbsp;(sedan {from})
    </VText>
  ),
  // Level 2 means two things in this sentence: the ambassador level someone wants and the identity
  // level it requires. Both are fixed in the wording, so the text suits no other level.
  ambassador_need_kyc_lv2: () => (
    <VText>
      För att bli ambassadör på nivå 2 verifierar du först din identitet till nivå 2.{' '}
      <ExternalLink href="/kovra/kyc">Verifiera din identitet nu</ExternalLink>
    </VText>
  ),
  // Expects the remaining number, not the total. With 10 verified team members required and 7 in
  // place, the caller passes 3.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      Teammedlemmar med verifierad identitet som du fortfarande behöver för nästa nivå: {kycReferralsNeed}. Bjud in fler
      och be dem slutföra <ExternalLink href={helpArticle(2460994, 'en')}>KYC-nivå 2</ExternalLink>, eller öppna{' '}
      <ExternalLink href="/kovra/kovra-downliners">din teamlista</ExternalLink>&nbsp;för att se vilka du kan hjälpa.
    </VText>
  ),
  // The percent signs are added here, so tier_1 and tier_2 come as bare numbers: 20 and 5 give
  // "20% KOVRA från led 1 och 5% KOVRA från led 2". These parameters have nothing to do with the
  // keys tier_1 and tier_2 below, which hold labels.
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `När du och ${downlines} av dina teammedlemmar har verifierat er identitet till nivå 2 tjänar du ${tier_1}% KOVRA från led 1 och ${tier_2}% KOVRA från led 2.`,
  ambassador_what: 'Vad är en ambassadör?',
  ambassador_explained:
    'Någon som tar med människor till KOVRA. Ju fler i ditt team som har verifierat sin identitet, desto högre är din ambassadörsnivå.',
  downliner_kyc_level: ({ level }: Values<'level'>) => `Nivå ${level}`,
  tier_1: 'Led 1',
  tier_2: 'Led 2',
  referral_no_friend: 'Ingen här än. Dela din länk för att ta med vänner.',
  remind_downliners_kyc: 'Påminn dem om att verifiera sig',
  remind_downliners_kyc_success: 'Vi har påmint ditt team.',

  // Mining alone
  mining_power: 'Utvinningskraft',
  get_boost: 'Utvinn snabbare',
  remind_friends_to_mine_kovra: 'Påminn vänner om att utvinna',
  downlines: 'Ditt team',
  downlines_active: ({ count }: Values<'count'>) => `Utvinner: ${count}`,
  downlines_inactive: ({ count }: Values<'count'>) => `Utvinner inte: ${count}`,
  // The value follows "om", so it has to be a length of time, such as "2 tim", and not a time of
  // day. The string does not count down by itself; it has to be built again as the time shrinks.
  mine_kovra_again_in: ({ time }: Values<'time'>) => `Utvinn igen om ${time}`,
  mine_kovra_first: 'Logga in och tryck sedan en gång för att utvinna KOVRA till din plånbok.',
  mine_kovra_code: 'Visa oss att det är du',
  mine_kovra_code_sent: 'Då och då kontrollerar vi att det är en människa som utvinner. Vi har skickat en kod med sms.',
  mine_kovra_code_label: 'Ange koden',
  kovra_balance: 'Dina KOVRA',
  // The rate is per hour and an upper limit: a power of 0.5 means at most 1 KOVRA in two hours. A
  // room's reward comes on top of it and is not part of the number.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `Du kan utvinna upp till ${power}\u00a0KOVRA i timmen på egen hand. Utvinn i ett rum med vänner, så får du rummets belöning utöver det.`,
  remind_friends_to_mine_kovra_success: 'Vi har påmint dina vänner.',

  // The coin and its network
  chain_coin_intro:
    'Kryptovalutan i vårt eget nätverk. Det kostar inget att utvinna den, och det du utvinner på egen hand finns genast i din plånbok.',
  how_to_mine_kovra: 'Så utvinner du',
  how_to_mine_kovra_press: 'Tryck på knappen',
  how_to_mine_kovra_press_text: 'Varje tryck lägger KOVRA i din plånbok.',
  how_to_mine_kovra_wait: 'Kom tillbaka efter nedräkningen',
  how_to_mine_kovra_wait_text: 'Mobilappen påminner dig när du kan utvinna igen.',
  how_to_mine_kovra_together: 'Ta med dina vänner',
  how_to_mine_kovra_together_text: 'Fyll ett rum tillsammans, så delar alla i det på en belöning.',
  crypto_journey: 'Vart du kan gå härifrån',
  crypto_journey_swap: 'Kryptovalutor som många skaffar härnäst',
  crypto_journey_get: ({ coin }: Values<'coin'>) => `Byt till ${coin}`,
  cryptocurrency_exchanged: 'Omsatt krypto',
  countries_supported: 'Länder',
  customers_served: 'Kunder',
  how_to_mine_kovra_tutorial: 'Se hur utvinning fungerar',
  miners: 'Personer som utvinner',
  total_mined: 'Utvunnet hittills',
  kovra_whitepaper_description: 'Vad KOVRA är, hur det uppstår och vad det är värt.',

  // The challenge
  room_challenge_game_rules: 'Regler',
  room_challenge_leaderboard: 'Topplista',
  summary_rules: 'Reglerna i korthet',
  room_challenge_prize_upto: 'Ju fler som går med, desto större vinst.',
  room_challenge_expire_at: 'Utmaningen slutar när nedräkningen når noll.',
  room_challenge_kovra_reward:
    'Största delen av rummets KOVRA går till dem som tar med flest nyregistrerade. Alla i rummet delar på resten.',
  room_challenge_prize_detail: 'Se alla vinster',
  party_room_rankings: 'Resultat från förra utmaningen',

  // Rooms
  rooms_title: 'Utvinn tillsammans',
  rooms_who_is_who: 'Vem är vem',
  room_own: 'Ditt rum',
  // Expects one finished string. An array would be joined with commas but no spaces, so An and Bo
  // would come out as "An,Bo".
  room_who_is_in: ({ names }: Values<'names'>) => `I det här rummet: ${names}`,
  // This is the reader's own share, told before the room has mined; room_has_mined tells it
  // afterwards. The whole room's sum belongs in room_template_facts.
  room_you_get: ({ amount }: Values<'amount'>) => `När rummet har utvunnit får du ${amount}\u00a0KOVRA`,
  room_reward_can_lock: 'En del av din belöning kan förbli låst tills alla i rummet har verifierat sin identitet.',
  room_if_not_full: 'Vad händer om det inte blir fullt?',
  room_has_expired: 'Ditt förra rum blev inte fullt i tid',
  room_join_this: ({ id }: Values<'id'>) => `Gå med i rum ${id}`,
  room_has_mined: ({ amount }: Values<'amount'>) => `Ditt rum har utvunnit, och du har tjänat ${amount}\u00a0KOVRA.`,
  room_fills_within: 'Tid kvar att fylla rummet:',
  room_joined: ({ id }: Values<'id'>) => `Du har gått med i rum ${id}.`,
  room_search: 'Sök på rummets id',
  room_not_found: 'Inget öppet rum har det id:t. Är det privat? Be en medlem bjuda in dig.',
  room_show_locked: 'Visa rum',
  room_invite_to: ({ id }: Values<'id'>) => `Bjud in vänner till rum ${id}`,
  room_invite_this: ({ username }: Values<'username'>) => `Bjud in ${username}`,
  room_invite_link: 'Inbjudningslänk',
  room_share_link: 'Dela länk',
  room_invitation: 'Utvinn KOVRA med mig på Vantorix.',
  room_search_friend: 'Sök på användarnamn',
  room_picture: 'Bild på rummet (valfritt)',
  room_private: 'Privat rum',
  // reward is the sum for the whole room. With 5 members and 10 KOVRA the text says 10, and the
  // caller must not divide it first.
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `Medlemmar: ${members} · Belöning för alla tillsammans: ${reward}\u00a0KOVRA`,
  room_challenge: 'Utmaning',
  room_challenge_ends_in: 'Tid kvar:',
  room_list: 'Öppna rum',
  room_reward_shared: 'Alla i rummet delar på belöningen.',
  room_reward: 'Belöning',
  room_newbie: 'Nybörjare',
  room_veteran: 'Veteraner',
  room_members: 'Medlemmar',
  room_mining: 'Utvinner',
  room_invite: 'Bjud in',
  join: 'Gå med',
  create_room: 'Öppna ett rum',
  quick_join: 'Gå med snabbt',
  miner_not_in_room: 'Du är inte med i något rum än. Öppna ett, eller gå med i ett som behöver folk.',
  no_room_active: 'Inga öppna rum just nu.',
  invite_friend_success: 'Din vän har bjudits in.',
  invite_newbie_bonus: 'För nybörjare du har bjudit in',
  invite_new_signup_user_bonus: 'För nyregistrerade du har bjudit in',
  new_signup_user_bonus: 'Din välkomstbonus',
  private_room_info_detail1: 'Ett privat rum finns inte i listan över öppna rum.',
  private_room_info_detail2: 'Bara den som en medlem bjuder in kan gå med.',
  private_room_info_detail3: 'Du kan inte ändra det här när rummet är öppnat.',
  kovra_locked: 'Låsta KOVRA',
  user_not_kyc: 'Medlemmar som ännu inte har verifierat sig',
  view_rule_detail1: 'När ett rum är fullt utvinner alla i det tillsammans och delar på belöningen.',
  veteran_description: 'personer som har utvunnit förut.',
  newbie_description: 'De har aldrig utvunnit förut.',
  newbie_description2: 'Du får en bonus för varje nybörjare som du tar med till ditt rum.',
  room_new_signup: 'Nyregistrerade',
  new_signup_description:
    'personer som aldrig har utvunnit och som har skapat sitt konto via din länk de senaste 7 dagarna.',
};
