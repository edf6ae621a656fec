/*
 * Supplies the Italian wording for mining, the rooms, the challenge, the team and the coin, as one
 * table typed against its English counterpart. Fixed sentences are plain strings; sentences with
 * gaps or inner markup are functions that the caller runs to get the text. Functions taking Nodes
 * put their values into JSX, while those taking Values build a template string, where a JSX
 * element would turn into "[object Object]". The English table is imported as a type only, so it
 * is not loaded at run time. Many sentences put a count after a colon, which reads correctly for
 * one as well as for several.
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
      Ricevi <VText bold>{bonus_new_signup}&nbsp;KOVRA</VText> per ogni persona che inviti e si iscrive.
    </VText>
  ),
  // Second of three rule texts. The first, view_rule_detail1, is a plain string in the rooms part
  // further down, so a change to the rules touches both places. The unit KOVRA is written here, so
  // the caller passes the bare amount.
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      Per ogni nuovo iscritto che porti nella tua stanza, ricevi <VText bold>{kovra_new_signup_bonus}&nbsp;KOVRA</VText>
    </VText>
  ),
  // Same shape as the rule before it, but for beginners rather than new sign-ups. The two groups
  // differ: newbie_description counts anyone who has never mined, while new_signup_description
  // also asks for an account created through the inviter's link in the last 7 days.
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      Per ogni principiante che porti nella tua stanza, ricevi <VText bold>{kovra_newbie_bonus}&nbsp;KOVRA</VText>
    </VText>
  ),
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `Dei tuoi premi, ${kovra_locked}\u00a0KOVRA sono bloccati. Ogni volta che un membro di queste stanze verifica la sua identità, ne ricevi una parte.`,
  // Takes no values but is still a function, because the sentence has bold parts and the JSX is
  // built on each call. The {' '} at the line end keeps the space before the bold words: JSX drops
  // whitespace that contains a line break.
  expired_description: () => (
    <VText>
      Se quando il tempo finisce <VText bold>mancano ancora membri</VText>, la stanza si chiude automaticamente e{' '}
      <VText bold>non ricevi nessun premio</VText>. Poi puoi creare una nuova stanza o entrare in un'altra.
    </VText>
  ),
  expired_rule: 'Se una stanza non è al completo quando il tempo finisce, si chiude senza premio.',
  // The number is a minimum, as "almeno" says, since the room starts only when every place is
  // taken. The closing definition of a beginner has to agree with newbie_description.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Questa stanza parte quando tutti i posti sono occupati.{' '}
      <VText bold>Principianti che servono ancora, almeno: {need_newbie}</VText>. Un principiante è chi non ha mai
      minato prima.
    </VText>
  ),
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Membri che servono ancora a questa stanza: {need_newbie}. <VText bold>Invita</VText>&nbsp;altre persone per
      iniziare a minare.
    </VText>
  ),
  // Shows both shortfalls in one bold run: veteran_need 2 and newbie_need 1 give "veterani: 2,
  // principianti: 1.". The full stop on its own line still sits right after the bold text, because
  // JSX removes the line breaks and indentation around it.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      Questa stanza parte quando tutti i posti sono occupati. Fra chi entra servono ancora almeno{' '}
      <VText bold>
        veterani: {veteran_need}, principianti: {newbie_need}
      </VText>
      .
    </VText>
  ),
  // The amount is part of the sentence here, whereas view_rule_detail2 receives it from the
  // caller. A changed bonus therefore needs an edit in this text too.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1&nbsp;KOVRA</VText> per ogni nuovo iscritto che porti nella stanza
    </VText>
  ),
  // Also a fixed amount, in contrast to view_rule_detail3, which is handed its beginner bonus.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0.2&nbsp;KOVRA</VText> per ogni principiante che porti nella stanza
    </VText>
  ),
  // countInvited is the number of people still to be invited here, not those already invited. The
  // same name carries other meanings in the entries below, so read the sentence before wiring up a
  // value.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      Nuovi iscritti che devi ancora invitare: <VText bold>{countInvited}</VText>. Poi vedrai qui la tua posizione.
    </VText>
  ),
  room_challenge_verify: 'Verifica per entrare',
  // The required level, 2, is fixed in the text. The help article is the one that
  // ambassador_need_referrals_up_level links to, so a new article number must be changed in both.
  room_challenge_need_kyc: () => (
    <VText>
      Verifica la tua identità fino al livello 2 prima di entrare.{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>Come verificare</ExternalLink>
    </VText>
  ),
  // Shown for an empty ranking. The threshold of 2 sign-ups is written into the sentence and does
  // not follow any value passed by the caller.
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      In classifica non c'è ancora nessuno. Apri tu la classifica: invita almeno <VText bold>2 nuovi iscritti</VText>.
    </VText>
  ),
  room_challenge_ranking_top5: () => (
    <VText>
      I <VText bold>primi 10</VText>&nbsp;per nuovi iscritti invitati <VText bold>prendono l'80%</VText>&nbsp;del premio
      totale.
    </VText>
  ),
  // Here countInvited is the target that a single person has to reach before the prize is
  // unlocked. No unit is added after prizePool, so the value has to bring its own.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      <VText bold>{prizePool}</VText>&nbsp;di montepremi: si sblocca quando qualcuno ha invitato almeno{' '}
      <VText bold>{countInvited} nuovi iscritti</VText>.
    </VText>
  ),
  // In this sentence countInvited counts beginners the room still lacks. Like prizePool above,
  // nextPrizePool is printed without a unit.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      Principianti che servono ancora a questa stanza: <VText bold>{countInvited}</VText>. Sbloccano il montepremi di{' '}
      <VText bold>{nextPrizePool}</VText>.
    </VText>
  ),
  // This time countInvited is what the reader has already achieved. The # is added here, so rank
  // is passed bare: 3 becomes "#3".
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      La tua posizione: <VText bold>#{rank}</VText>. Nuovi iscritti che hai invitato: <VText bold>{countInvited}</VText>
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      Il tuo team: <VText bold>{downliners_count}</VText>&nbsp;al <VText bold>grado {tier}</VText>&nbsp;(data di inizio:{' '}
      {from})
    </VText>
  ),
  // Links to a path inside the app, where the reader can act at once, rather than to a help
  // article.
  ambassador_need_kyc_lv2: () => (
    <VText>
      Per diventare ambassador di livello 2, prima verifica la tua identità fino al livello 2.{' '}
      <ExternalLink href="/kovra/kyc">Verifica ora la tua identità</ExternalLink>
    </VText>
  ),
  // Offers two ways forward: the help article for people who still have to verify, and the team
  // list for finding them. The {' '} pieces and &nbsp; keep the links from running into the
  // neighbouring words.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      Membri del team con identità verificata che ti servono ancora per il livello successivo: {kycReferralsNeed}.
      Invita altre persone e chiedi loro di completare{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>KYC Livello 2</ExternalLink>, oppure apri{' '}
      <ExternalLink href="/kovra/kovra-downliners">l'elenco del tuo team</ExternalLink>&nbsp;per vedere chi puoi
      aiutare.
    </VText>
  ),
  // The placeholders tier_1 and tier_2 are percentages and have nothing to do with the table
  // entries of the same names below, which are labels. The percent signs are in the text, so 25
  // and 5 give "25%" and "5%".
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `Quando tu e ${downlines} membri del tuo team avrete verificato la vostra identità fino al livello 2, guadagnerai ${tier_1}% di KOVRA dal grado 1 e ${tier_2}% di KOVRA dal grado 2.`,
  ambassador_what: "Cos'è un ambassador?",
  ambassador_explained:
    'Chi porta persone in KOVRA. Più membri del tuo team hanno verificato la loro identità, più alto è il tuo livello di ambassador.',
  // The word is included, so the caller passes only the level: 2 gives "Livello 2".
  downliner_kyc_level: ({ level }: Values<'level'>) => `Livello ${level}`,
  tier_1: 'Grado 1',
  tier_2: 'Grado 2',
  referral_no_friend: 'Ancora nessuno qui. Condividi il tuo link per portare amici.',
  remind_downliners_kyc: 'Ricorda loro di verificare',
  remind_downliners_kyc_success: 'Abbiamo mandato un promemoria al tuo team.',

  // Mining alone
  mining_power: 'Potenza di mining',
  get_boost: 'Mina più in fretta',
  remind_friends_to_mine_kovra: 'Ricorda agli amici di minare',
  downlines: 'Il tuo team',
  // Counts only the team members who are mining; the entry below covers the rest.
  downlines_active: ({ count }: Values<'count'>) => `Minano: ${count}`,
  downlines_inactive: ({ count }: Values<'count'>) => `Non minano: ${count}`,
  // The value follows "tra", so it must be a remaining duration that is already formatted, not a
  // clock time.
  mine_kovra_again_in: ({ time }: Values<'time'>) => `Mina di nuovo tra ${time}`,
  mine_kovra_first: 'Accedi, poi premi una volta per minare KOVRA nel tuo wallet.',
  mine_kovra_code: 'Mostraci che sei tu',
  mine_kovra_code_sent: 'Ogni tanto controlliamo che a minare sia una persona. Ti abbiamo inviato un codice per SMS.',
  mine_kovra_code_label: 'Inserisci il codice',
  kovra_balance: 'I tuoi KOVRA',
  // The sentence ends in "all'ora", so power has to be an hourly rate. It covers mining alone; a
  // room's reward comes on top.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `Per conto tuo puoi minare fino a ${power}\u00a0KOVRA all'ora. Se mini in una stanza con amici, ricevi in più il suo premio.`,
  remind_friends_to_mine_kovra_success: 'Abbiamo mandato un promemoria ai tuoi amici.',

  // The coin and its network
  chain_coin_intro:
    'La cripto della nostra rete. Minarla non costa nulla, e quello che mini per conto tuo è subito nel tuo wallet.',
  how_to_mine_kovra: 'Come minare',
  how_to_mine_kovra_press: 'Premi il pulsante',
  how_to_mine_kovra_press_text: 'Ogni volta che premi, arrivano KOVRA nel tuo wallet.',
  how_to_mine_kovra_wait: 'Torna dopo il conto alla rovescia',
  how_to_mine_kovra_wait_text: "L'app del telefono ti ricorda quando puoi minare di nuovo.",
  how_to_mine_kovra_together: 'Porta i tuoi amici',
  how_to_mine_kovra_together_text: 'Riempite insieme una stanza, e tutti quelli che ci sono si dividono un premio.',
  crypto_journey: 'Cosa fare dopo',
  crypto_journey_swap: 'Le cripto che molti prendono dopo',
  crypto_journey_get: ({ coin }: Values<'coin'>) => `Converti in ${coin}`,
  cryptocurrency_exchanged: 'Cripto scambiate',
  countries_supported: 'Paesi',
  customers_served: 'Clienti',
  how_to_mine_kovra_tutorial: 'Guarda come funziona il mining',
  miners: 'Persone che minano',
  total_mined: 'Minati finora',
  kovra_whitepaper_description: "Cos'è KOVRA, come nasce e quanto vale.",

  // The challenge
  room_challenge_game_rules: 'Regole',
  room_challenge_leaderboard: 'Classifica',
  summary_rules: 'Le regole in breve',
  room_challenge_prize_upto: 'Più persone partecipano, più grande è il premio.',
  room_challenge_expire_at: 'La sfida finisce quando il conto alla rovescia arriva a zero.',
  room_challenge_kovra_reward:
    'La maggior parte dei KOVRA va a chi porta più nuovi iscritti. Il resto è diviso tra tutti nella stanza.',
  room_challenge_prize_detail: 'Vedi tutti i premi',
  party_room_rankings: "Risultati dell'ultima sfida",

  // Rooms
  rooms_title: 'Minate insieme',
  rooms_who_is_who: 'Chi è chi',
  room_own: 'La tua stanza',
  // Expects the names as one finished text, since no separators are added here.
  room_who_is_in: ({ names }: Values<'names'>) => `In questa stanza: ${names}`,
  // The amount is what this reader receives, and it is a promise for when the room has mined;
  // room_has_mined reports the same thing afterwards.
  room_you_get: ({ amount }: Values<'amount'>) => `Quando la stanza ha minato, ricevi ${amount}\u00a0KOVRA`,
  room_reward_can_lock:
    'Una parte del tuo premio può restare bloccata finché tutti i membri della stanza non hanno verificato la loro identità.',
  room_if_not_full: 'E se non si riempie?',
  room_has_expired: 'La tua ultima stanza non si è riempita in tempo',
  room_join_this: ({ id }: Values<'id'>) => `Entra nella stanza ${id}`,
  // Past tense, so it is only true once the room has mined.
  room_has_mined: ({ amount }: Values<'amount'>) => `La tua stanza ha minato, e hai guadagnato ${amount}\u00a0KOVRA.`,
  room_fills_within: 'Tempo rimasto per riempire la stanza:',
  room_joined: ({ id }: Values<'id'>) => `Ora sei nella stanza ${id}.`,
  room_search: 'Cerca per ID della stanza',
  room_not_found: 'Nessuna stanza aperta ha questo ID. È privata? Chiedi a un membro di invitarti.',
  room_show_locked: 'Mostra le stanze',
  // The id is the one that room_search asks for, so a friend can also find an open room by it.
  room_invite_to: ({ id }: Values<'id'>) => `Invita amici nella stanza ${id}`,
  room_invite_this: ({ username }: Values<'username'>) => `Invita ${username}`,
  room_invite_link: 'Link di invito',
  room_share_link: 'Condividi il link',
  room_invitation: 'Mina KOVRA con me su Vantorix.',
  room_search_friend: 'Cerca per nome utente',
  room_picture: 'Immagine della stanza (facoltativo)',
  room_private: 'Stanza privata',
  // The reward is the total for the whole room, unlike the personal amount in room_you_get. With
  // members 5 and reward 10 it reads "Membri: 5 · Premio per tutti insieme: 10 KOVRA".
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `Membri: ${members} · Premio per tutti insieme: ${reward}\u00a0KOVRA`,
  room_challenge: 'Sfida',
  room_challenge_ends_in: 'Tempo rimasto:',
  room_list: 'Stanze aperte',
  room_reward_shared: 'Il premio si divide tra tutti i membri della stanza.',
  room_reward: 'Premio',
  room_newbie: 'Principianti',
  room_veteran: 'Veterani',
  room_members: 'Membri',
  room_mining: 'Sta minando',
  room_invite: 'Invita',
  join: 'Entra',
  create_room: 'Apri una stanza',
  quick_join: 'Entra subito',
  miner_not_in_room: 'Non sei ancora in una stanza. Aprine una, o entra in una che cerca persone.',
  no_room_active: 'Al momento nessuna stanza aperta.',
  invite_friend_success: "L'invito è stato inviato.",
  invite_newbie_bonus: 'Per i principianti che hai invitato',
  invite_new_signup_user_bonus: 'Per i nuovi iscritti che hai invitato',
  new_signup_user_bonus: 'Il tuo bonus di benvenuto',
  private_room_info_detail1: "Una stanza privata non è nell'elenco delle stanze aperte.",
  private_room_info_detail2: 'Può entrare solo chi è invitato da un membro.',
  private_room_info_detail3: 'Quando la stanza è aperta, non puoi più cambiarlo.',
  kovra_locked: 'KOVRA bloccati',
  user_not_kyc: 'Membri che devono ancora verificare',
  view_rule_detail1:
    'Quando una stanza è al completo, tutti quelli che ci sono minano insieme e si dividono il premio.',
  veteran_description: 'persone che hanno già minato.',
  newbie_description: 'Non hanno mai minato prima.',
  newbie_description2: 'Ricevi un bonus per ogni principiante che porti nella tua stanza.',
  room_new_signup: 'Nuovi iscritti',
  new_signup_description:
    'persone che non hanno mai minato e hanno creato il loro account con il tuo link negli ultimi 7 giorni.',
};
