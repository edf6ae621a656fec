/*
 * Supplies the French wording for mining, both alone and in groups, with its bonuses, referral
 * team, ambassador levels and challenge ranking. Fixed sentences are mostly plain strings,
 * sentences with a figure are often template strings filled by a function, and those that need
 * bold text or links are functions returning markup with the passed nodes set in as children.
 * Whatever is passed in is printed as it comes: nothing is computed, rounded or formatted here.
 * Caller and sentence must therefore agree on what a named value means, since one name can stand
 * for different things in different entries.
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
      Recevez <VText bold>{bonus_new_signup}&nbsp;KOVRA</VText> pour chaque ami qui s'inscrit.
    </VText>
  ),
  // JSX drops the line break and indentation after a line of text, so {' '} is what keeps
  // "recevez" apart from the bold amount. The &nbsp; holds the figure and the coin name together
  // when the line wraps.
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      Pour chaque nouvel inscrit que vous amenez dans votre groupe, vous recevez{' '}
      <VText bold>{kovra_new_signup_bonus}&nbsp;KOVRA</VText>
    </VText>
  ),
  // Differs from the rule above in whom it counts: a débutant has never mined, while a nouvel
  // inscrit has also created the account through the member's link within the last 7 days, as
  // newbie_description and new_signup_description put it. The two amounts must not be swapped.
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      Pour chaque débutant que vous amenez dans votre groupe, vous recevez{' '}
      <VText bold>{kovra_newbie_bonus}&nbsp;KOVRA</VText>
    </VText>
  ),
  // The kovra_locked taken here is an amount from the caller. The table also has an entry with
  // that key, but it is a fixed label and the two are not linked.
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `${kovra_locked} KOVRA de vos récompenses sont bloqués. Chaque fois qu'un membre de ces groupes vérifie son identité, vous en recevez une partie.`,
  // Takes no values but is still a function, because it returns markup: the element is built when
  // the entry is called, not when the module loads. The entry expired_rule states the same rule as
  // a plain string, so a change to the rule concerns both.
  expired_description: () => (
    <VText>
      S'il n'y a <VText bold>pas assez de membres</VText>&nbsp;quand le temps est écoulé, le groupe se ferme
      automatiquement et vous <VText bold>n'en recevez aucune récompense</VText>. Vous pouvez alors créer ou rejoindre
      un autre groupe.
    </VText>
  ),
  expired_rule: "Si un groupe n'est pas complet quand son temps est écoulé, il se ferme sans récompense.",
  // The number is a lower bound, as "au moins" says: débutants may also take the other free
  // places. With need_newbie 2 the bold part ends in "au moins : 2", and the full stop after it
  // stays outside the bold.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Ce groupe commence quand toutes les places sont prises.{' '}
      <VText bold>Débutants qui manquent encore, au moins : {need_newbie}</VText>. Un débutant est une personne qui n'a
      jamais miné.
    </VText>
  ),
  // Here need_newbie is printed as the number of members still missing, without saying of which
  // kind, whereas the entry above uses the same name for débutants alone.
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Membres qui manquent encore à ce groupe : {need_newbie}. <VText bold>Invitez</VText>&nbsp;d'autres personnes pour
      commencer à miner.
    </VText>
  ),
  // The closing full stop sits on a line of its own, yet no space appears before it, because JSX
  // removes whitespace that contains a line break next to a tag. With veteran_need 2 and
  // newbie_need 1 the end reads "habitués : 2, débutants : 1."
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      Ce groupe commence quand toutes les places sont prises. Parmi les personnes qui le rejoignent, il manque encore au
      moins{' '}
      <VText bold>
        habitués : {veteran_need}, débutants : {newbie_need}
      </VText>
      .
    </VText>
  ),
  // The amount of 1 is written into the sentence, unlike in view_rule_detail2, which prints what
  // it is given. If this bonus changes, the text has to be edited here.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1&nbsp;KOVRA</VText> pour chaque nouvel inscrit que vous amenez dans le groupe
    </VText>
  ),
  // The 0.2 is fixed wording too, while view_rule_detail3 gets its amount for débutants from the
  // caller.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0.2&nbsp;KOVRA</VText> pour chaque débutant que vous amenez dans le groupe
    </VText>
  ),
  // countInvited means the invitations still to be made, not those already made. Someone who needs
  // 2 and has brought 1 should see 1, so the caller does the subtraction.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      Nouveaux inscrits que vous devez encore inviter : <VText bold>{countInvited}</VText>. Vous verrez alors votre rang
      ici.
    </VText>
  ),
  room_challenge_verify: 'Vérifier mon identité pour participer',
  // The level is part of the sentence, and the link asks helpArticle for the same article as
  // ambassador_need_referrals_up_level below.
  room_challenge_need_kyc: () => (
    <VText>
      Vérifiez votre identité jusqu'au niveau&nbsp;2 avant de participer.{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>Comment faire</ExternalLink>
    </VText>
  ),
  // The threshold of 2 is fixed in this text, whereas the entry before the ranking,
  // room_challenge_need_invited_miner, prints a count it is given. A new threshold has to be
  // changed here by hand.
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      Personne n'est encore dans le classement. Soyez la première personne : invitez au moins{' '}
      <VText bold>2 nouveaux inscrits</VText>.
    </VText>
  ),
  // The 80% is part of the wording and no value can alter it. For a total prize of 1000 it tells
  // the reader that 800 is shared among the top places.
  room_challenge_ranking_top5: () => (
    <VText>
      Les <VText bold>10 premiers</VText>&nbsp;par le nombre de nouveaux inscrits invités{' '}
      <VText bold>se partagent 80%</VText>&nbsp;du prix total.
    </VText>
  ),
  // In this entry countInvited is the threshold one person has to reach to open the pot, not
  // anybody's progress. prizePool is printed without a unit, so the caller has to include the
  // currency if it should show.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      Cagnotte de <VText bold>{prizePool}</VText> : elle s'ouvre quand une personne a invité au moins{' '}
      <VText bold>{countInvited} nouveaux inscrits</VText>.
    </VText>
  ),
  // Here countInvited counts the débutants the group still lacks, and nextPrizePool is the pot
  // they would open. It too gets no unit from the text.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      Débutants qui manquent encore à ce groupe : <VText bold>{countInvited}</VText>. Ils ouvrent la cagnotte de{' '}
      <VText bold>{nextPrizePool}</VText>.
    </VText>
  ),
  // This time countInvited is the number already invited, the opposite of its use in
  // room_challenge_need_invited_miner. Passing the remaining number would show a wrong score
  // beside the rank.
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      Votre rang : <VText bold>{rank}</VText>. Nouveaux inscrits que vous avez invités :{' '}
      <VText bold>{countInvited}</VText>
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      Votre équipe : <VText bold>{downliners_count}</VText>&nbsp;au <VText bold>rang {tier}</VText>&nbsp;(depuis le{' '}
      {from})
    </VText>
  ),
  // The second sentence follows the first through {' '}; without it the full stop and the link
  // text would touch. The level 2 of the ambassador and the level 2 of the identity check are
  // separate scales that happen to share a number here.
  ambassador_need_kyc_lv2: () => (
    <VText>
      Pour devenir ambassadeur de niveau&nbsp;2, vérifiez d'abord votre identité jusqu'au niveau&nbsp;2.{' '}
      <ExternalLink href="/kovra/kyc">Vérifier votre identité maintenant</ExternalLink>
    </VText>
  ),
  // kycReferralsNeed is what is still missing for the next level, not the level's total: with 10
  // required and 7 verified, the caller passes 3.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      Membres de l'équipe à l'identité vérifiée qui vous manquent pour le niveau suivant : {kycReferralsNeed}. Invitez
      d'autres personnes et demandez-leur de terminer le{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>KYC de niveau&nbsp;2</ExternalLink>, ou ouvrez{' '}
      <ExternalLink href="/kovra/kovra-downliners">la liste de votre équipe</ExternalLink>&nbsp;pour voir qui vous
      pouvez aider.
    </VText>
  ),
  // tier_1 and tier_2 are rates here, while the entries of the same names below are labels. The
  // text adds the percent sign, so 20 gives "20%" and a fraction such as 0.2 would read as "0.2%".
  // The required identity level is fixed at 2 in the sentence.
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `Une fois que vous et ${downlines} membres de votre équipe avez vérifié votre identité jusqu'au niveau 2, vous gagnez ${tier_1}% de KOVRA du rang 1 et ${tier_2}% de KOVRA du rang 2.`,
  ambassador_what: "Qu'est-ce qu'un ambassadeur ?",
  ambassador_explained:
    "Une personne qui en amène d'autres à KOVRA. Plus il y a de membres de votre équipe à l'identité vérifiée, plus votre niveau d'ambassadeur est élevé.",
  downliner_kyc_level: ({ level }: Values<'level'>) => `Niveau ${level}`,
  tier_1: 'Rang 1',
  tier_2: 'Rang 2',
  referral_no_friend: 'Personne ici pour le moment. Partagez votre lien pour amener des amis.',
  remind_downliners_kyc: 'Leur rappeler de vérifier leur identité',
  remind_downliners_kyc_success: 'Nous avons envoyé un rappel à votre équipe.',

  // Mining alone
  mining_power: 'Puissance de minage',
  get_boost: 'Miner plus vite',
  remind_friends_to_mine_kovra: 'Rappeler à vos amis de miner',
  downlines: 'Votre équipe',
  // The number follows a colon instead of standing inside a sentence, so no singular or plural has
  // to be chosen from it, and zero reads "Minent : 0".
  downlines_active: ({ count }: Values<'count'>) => `Minent : ${count}`,
  downlines_inactive: ({ count }: Values<'count'>) => `Ne minent pas : ${count}`,
  // time has to arrive as finished text: "05:12" gives "Miner à nouveau dans 05:12", while a raw
  // count of seconds would appear without a unit.
  mine_kovra_again_in: ({ time }: Values<'time'>) => `Miner à nouveau dans ${time}`,
  mine_kovra_first: 'Connectez-vous, puis appuyez une fois pour miner des KOVRA dans votre portefeuille.',
  mine_kovra_code: "Montrez-nous que c'est vous",
  mine_kovra_code_sent:
    "De temps en temps, nous vérifions que c'est bien une personne qui mine. Nous vous avons envoyé un code par SMS.",
  mine_kovra_code_label: 'Saisissez le code',
  kovra_balance: 'Vos KOVRA',
  // power is an hourly rate, because "par heure" is part of the text. The amount for a longer
  // session would overstate it. The group reward is described as coming on top, so it does not
  // belong in this figure.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `Vous pouvez miner jusqu'à ${power} KOVRA par heure en solo. Minez dans un groupe avec des amis, et vous recevez sa récompense en plus.`,
  remind_friends_to_mine_kovra_success: 'Nous avons envoyé un rappel à vos amis.',

  // The coin and its network
  chain_coin_intro:
    'La crypto de notre propre réseau. La miner ne coûte rien, et ce que vous minez en solo est tout de suite dans votre portefeuille.',
  how_to_mine_kovra: 'Comment miner',
  how_to_mine_kovra_press: 'Appuyez sur le bouton',
  how_to_mine_kovra_press_text: 'Chaque appui met des KOVRA dans votre portefeuille.',
  how_to_mine_kovra_wait: 'Revenez après le compte à rebours',
  how_to_mine_kovra_wait_text: "L'application du téléphone vous rappelle quand vous pouvez miner à nouveau.",
  how_to_mine_kovra_together: 'Amenez vos amis',
  how_to_mine_kovra_together_text: 'Remplissez un groupe ensemble, et tous ses membres se partagent une récompense.',
  crypto_journey: 'Et ensuite',
  crypto_journey_swap: 'Les cryptos que beaucoup prennent ensuite',
  // The article "des" stays the same before a vowel or a consonant, so any coin code fits: "des
  // USDT", "des ETH". With "de" the wording would have to change to "d'" before a vowel.
  crypto_journey_get: ({ coin }: Values<'coin'>) => `Échanger contre des ${coin}`,
  cryptocurrency_exchanged: 'Cryptos échangées',
  countries_supported: 'Pays',
  customers_served: 'Clients',
  how_to_mine_kovra_tutorial: 'Voir comment fonctionne le minage',
  miners: 'Personnes qui minent',
  total_mined: "Miné jusqu'ici",
  kovra_whitepaper_description: "Ce qu'est KOVRA, comment il est créé et ce qu'il vaut.",

  // The challenge
  room_challenge_game_rules: 'Règles',
  room_challenge_leaderboard: 'Classement',
  summary_rules: 'Les règles en bref',
  room_challenge_prize_upto: 'Plus il y a de participants, plus le prix est gros.',
  room_challenge_expire_at: 'Le défi se termine quand le compte à rebours arrive à zéro.',
  room_challenge_kovra_reward:
    'La plupart des KOVRA vont à ceux qui amènent le plus de nouveaux inscrits. Le reste est partagé entre tous les membres du groupe.',
  room_challenge_prize_detail: 'Voir tous les prix',
  party_room_rankings: 'Résultats du dernier défi',

  // Rooms
  rooms_title: 'Miner ensemble',
  rooms_who_is_who: 'Qui est qui',
  room_own: 'Votre groupe',
  // Expects the names already joined into one text. An array put into a template string would come
  // out with bare commas and no spaces.
  room_who_is_in: ({ names }: Values<'names'>) => `Dans ce groupe : ${names}`,
  // Announces the reader's own share before the group has mined; room_has_mined confirms it
  // afterwards. Both take the share of one person, not the reward of the whole group.
  room_you_get: ({ amount }: Values<'amount'>) => `Une fois que le groupe a miné, vous recevez ${amount} KOVRA`,
  room_reward_can_lock:
    "Une partie de votre récompense peut rester bloquée jusqu'à ce que tous les membres du groupe aient vérifié leur identité.",
  room_if_not_full: "Et s'il n'est pas complet ?",
  room_has_expired: "Votre dernier groupe n'a pas été complet à temps",
  // The id is shown to the reader, and room_search looks groups up by ID, so it should be the same
  // ID that can be typed there.
  room_join_this: ({ id }: Values<'id'>) => `Rejoindre le groupe ${id}`,
  room_has_mined: ({ amount }: Values<'amount'>) => `Votre groupe a miné, et vous avez gagné ${amount} KOVRA.`,
  room_fills_within: 'Temps restant pour remplir le groupe :',
  room_joined: ({ id }: Values<'id'>) => `Vous avez rejoint le groupe ${id}.`,
  room_search: 'Chercher par ID du groupe',
  room_not_found: "Aucun groupe ouvert n'a cet ID. Est-il privé ? Demandez à un membre de vous inviter.",
  room_show_locked: 'Voir les groupes',
  room_invite_to: ({ id }: Values<'id'>) => `Inviter des amis dans le groupe ${id}`,
  room_invite_this: ({ username }: Values<'username'>) => `Inviter ${username}`,
  room_invite_link: "Lien d'invitation",
  room_share_link: 'Partager le lien',
  room_invitation: 'Viens miner des KOVRA avec moi sur Vantorix.',
  room_search_friend: "Chercher par nom d'utilisateur",
  room_picture: 'Photo du groupe (facultatif)',
  room_private: 'Groupe privé',
  // reward is the sum for the whole group, as the label says. For 5 members sharing 10, pass 10,
  // not 2: the line then reads "Membres : 5 · Récompense pour tous ensemble : 10 KOVRA".
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `Membres : ${members} · Récompense pour tous ensemble : ${reward} KOVRA`,
  room_challenge: 'Défi',
  room_challenge_ends_in: 'Temps restant :',
  room_list: 'Groupes ouverts',
  room_reward_shared: 'La récompense est partagée entre tous les membres du groupe.',
  room_reward: 'Récompense',
  room_newbie: 'Débutants',
  room_veteran: 'Habitués',
  room_members: 'Membres',
  room_mining: 'Minage',
  room_invite: 'Inviter',
  join: 'Rejoindre',
  create_room: 'Ouvrir un groupe',
  quick_join: 'Rejoindre vite',
  miner_not_in_room: "Vous n'êtes pas encore dans un groupe. Ouvrez-en un, ou rejoignez-en un qui cherche des membres.",
  no_room_active: 'Aucun groupe ouvert en ce moment.',
  invite_friend_success: 'Votre ami est invité.',
  invite_newbie_bonus: 'Pour les débutants que vous avez invités',
  invite_new_signup_user_bonus: 'Pour les nouveaux inscrits que vous avez invités',
  new_signup_user_bonus: 'Votre bonus de bienvenue',
  private_room_info_detail1: "Un groupe privé n'est pas dans la liste des groupes ouverts.",
  private_room_info_detail2: 'Seules les personnes invitées par un membre peuvent le rejoindre.',
  private_room_info_detail3: 'Vous ne pouvez plus changer cela une fois le groupe ouvert.',
  kovra_locked: 'KOVRA bloqués',
  user_not_kyc: 'Membres qui doivent encore vérifier leur identité',
  view_rule_detail1: 'Une fois un groupe complet, tous ses membres minent ensemble et se partagent la récompense.',
  veteran_description: 'des personnes qui ont déjà miné.',
  newbie_description: "Des personnes qui n'ont jamais miné.",
  newbie_description2: 'Vous recevez un bonus pour chaque débutant que vous amenez dans votre groupe.',
  room_new_signup: 'Nouveaux inscrits',
  new_signup_description:
    "des personnes qui n'ont jamais miné et qui ont créé leur compte avec votre lien au cours des 7 derniers jours.",
};
