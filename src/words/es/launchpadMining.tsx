/*
 * Supplies the Spanish wording for mining KOVRA alone, in shared rooms and in a challenge for
 * bringing in new users, and for the ambassador levels that grow with a verified team. Sentences
 * with bold parts or links return markup, and the rest are strings or filled templates. Some
 * bonuses and thresholds are passed in while others are written into the sentence, so a change to
 * the rules can mean editing text here. Links lead either to a path on the site or to an address
 * built by helpArticle.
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
      Recibe <VText bold>{bonus_new_signup} KOVRA</VText> por cada amigo que se registre.
    </VText>
  ),
  // For new users, who are a narrower group than new miners: new_signup_description asks for an
  // account made through the user's link in the last 7 days and no mining so far. The unit is in
  // the text, so 1 shows as "1 KOVRA".
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      Por cada usuario nuevo que traigas a tu sala, recibes <VText bold>{kovra_new_signup_bonus} KOVRA</VText>
    </VText>
  ),
  // For new miners, meaning anyone who has never mined, however old the account. Keep this bonus
  // apart from the one for new users, since the two amounts can differ.
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      Por cada minero nuevo que traigas a tu sala, recibes <VText bold>{kovra_newbie_bonus} KOVRA</VText>
    </VText>
  ),
  // The release goes step by step: each verified member frees a part, not the whole sum. Pass the
  // total still locked as a bare number, so 12 reads "12 KOVRA de tus recompensas están
  // bloqueados".
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `${kovra_locked} KOVRA de tus recompensas están bloqueados. Cada vez que un miembro de estas salas verifica su identidad, recibes una parte.`,
  // Takes no values but is still a function, so it has to be called like its neighbours. It also
  // says what the user can do next, which the short expired_rule leaves out.
  expired_description: () => (
    <VText>
      Si al acabarse el tiempo todavía <VText bold>no hay suficientes miembros</VText>, la sala se cierra
      automáticamente y <VText bold>no recibes recompensa</VText> de ella. Después puedes crear otra sala o unirte a
      una.
    </VText>
  ),
  expired_rule: 'Si una sala no se llena antes de que acabe su tiempo, se cierra sin recompensa.',
  // The number is the minimum of new miners still missing, not the number of free places. It
  // stands after a colon so that the noun needn't agree with it: 1 and 3 both read correctly. The
  // definition of a new miner is given here because the request makes no sense without it.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Esta sala empieza cuando se ocupan todos los lugares.{' '}
      <VText bold>Mineros nuevos que todavía necesita, como mínimo: {need_newbie}</VText>. Un minero nuevo es alguien
      que nunca ha minado.
    </VText>
  ),
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Miembros que todavía necesita esta sala: {need_newbie}. <VText bold>Invita</VText> a más personas para empezar a
      minar.
    </VText>
  ),
  // For a room that still lacks both kinds of miner. With veteran_need 2 and newbie_need 3 the
  // bold part reads "mineros con experiencia: 2, mineros nuevos: 3". The full stop on its own line
  // is not bold and still sits right against the text, because JSX removes the line break before
  // it.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      Esta sala empieza cuando se ocupan todos los lugares. Entre quienes se unan, todavía necesita al menos{' '}
      <VText bold>
        mineros con experiencia: {veteran_need}, mineros nuevos: {newbie_need}
      </VText>
      .
    </VText>
  ),
  // The amount is fixed wording here, while view_rule_detail2 gets its bonus from the caller. If
  // the bonus changes, this sentence has to be edited by hand.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1 KOVRA</VText> por cada usuario nuevo que traigas a la sala
    </VText>
  ),
  // Also a fixed amount. At 0.2 KOVRA each, five new miners bring as much as one new user does in
  // the entry above.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0.2 KOVRA</VText> por cada minero nuevo que traigas a la sala
    </VText>
  ),
  // countInvited is the number still missing here, not the number reached. If 2 are needed and 1
  // has been invited, pass 1. The same name means something else in other challenge texts, so
  // check the sentence before reusing a value.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      Usuarios nuevos que todavía te faltan por invitar: <VText bold>{countInvited}</VText>. Después tendrás un puesto
      en el reto.
    </VText>
  ),
  room_challenge_verify: 'Verificar para participar',
  // Links to the same help article as ambassador_need_referrals_up_level. If the article is
  // replaced, the number has to change in both places.
  room_challenge_need_kyc: () => (
    <VText>
      Verifica tu identidad hasta el nivel 2 antes de unirte.{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>Cómo verificar</ExternalLink>
    </VText>
  ),
  // The threshold of 2 is written into the text, so it must match the rule that decides who enters
  // the ranking.
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      Todavía no hay nadie en la tabla de posiciones. Para encabezarla, invita al menos a{' '}
      <VText bold>2 usuarios nuevos</VText>.
    </VText>
  ),
  room_challenge_ranking_top5: () => (
    <VText>
      Los <VText bold>10 mejores</VText>, los que invitan a más usuarios nuevos, <VText bold>se llevan el 80%</VText>{' '}
      del premio total.
    </VText>
  ),
  // Here countInvited is a threshold that a single person has to reach; invitations by several
  // people are not added up in this wording. The prize needs its unit, for example "500 KOVRA".
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      Fondo de premios de <VText bold>{prizePool}</VText>: se abre cuando alguien haya invitado al menos a{' '}
      <VText bold>{countInvited} usuarios nuevos</VText>.
    </VText>
  ),
  // Here countInvited counts the new miners the room still needs, and nextPrizePool is the prize
  // that opens once they have joined. Pass the coming prize, not one that is already open.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      Mineros nuevos que todavía necesita esta sala: <VText bold>{countInvited}</VText>. Con ellos se abre el fondo de
      premios de <VText bold>{nextPrizePool}</VText>.
    </VText>
  ),
  // Here countInvited is what the user has already achieved. The # is added in the text, so rank
  // is the bare position: 3 shows as "#3".
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      Estás en el puesto <VText bold>#{rank}</VText>. Usuarios nuevos que invitaste: <VText bold>{countInvited}</VText>
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      Tu equipo: <VText bold>{downliners_count}</VText> en la <VText bold>línea {tier}</VText> (desde {from})
    </VText>
  ),
  // The link is a path on the site, where the user can act at once, unlike the help article used
  // in the challenge text.
  ambassador_need_kyc_lv2: () => (
    <VText>
      Para ser embajador de nivel 2, primero verifica tu identidad hasta el nivel 2.{' '}
      <ExternalLink href="/kovra/kyc">Verifica tu identidad ahora</ExternalLink>
    </VText>
  ),
  // Counts team members who still have to verify, so with 10 needed and 7 verified pass 3. It
  // offers two ways on: inviting more people, or helping those already in the team through the
  // list behind the second link.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      Miembros de tu equipo con identidad verificada que te faltan para el siguiente nivel: {kycReferralsNeed}. Invita a
      más personas y pídeles que completen el{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>nivel 2 de KYC</ExternalLink>, o abre{' '}
      <ExternalLink href="/kovra/kovra-downliners">la lista de tu equipo</ExternalLink> para ver a quién puedes ayudar.
    </VText>
  ),
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `Cuando tú y ${downlines} miembros de tu equipo hayan verificado su identidad hasta el nivel 2, ganas un ${tier_1}% en KOVRA de la línea 1 y un ${tier_2}% en KOVRA de la línea 2.`,
  ambassador_what: '¿Qué es un embajador?',
  ambassador_explained:
    'Alguien que trae personas a KOVRA. Cuantos más miembros de tu equipo hayan verificado su identidad, más alto es tu nivel de embajador.',
  downliner_kyc_level: ({ level }: Values<'level'>) => `Nivel ${level}`,
  tier_1: 'Línea 1',
  tier_2: 'Línea 2',
  referral_no_friend: 'Todavía no hay nadie aquí. Comparte tu enlace para traer amigos.',
  remind_downliners_kyc: 'Recordarles que verifiquen',
  remind_downliners_kyc_success: 'Le enviamos un recordatorio a tu equipo.',

  // Mining alone
  mining_power: 'Poder de minado',
  get_boost: 'Minar más rápido',
  remind_friends_to_mine_kovra: 'Recordar a tus amigos que minen',
  downlines: 'Tu equipo',
  // The count follows a colon, so no plural form is needed and 0 works as well: "Minando: 0".
  downlines_active: ({ count }: Values<'count'>) => `Minando: ${count}`,
  downlines_inactive: ({ count }: Values<'count'>) => `Sin minar: ${count}`,
  // Expects a finished text for the time left, such as "2 h 15 min"; a bare number would have no
  // unit.
  mine_kovra_again_in: ({ time }: Values<'time'>) => `Mina otra vez en ${time}`,
  mine_kovra_first: 'Inicia sesión y presiona una vez para minar KOVRA en tu cartera.',
  mine_kovra_code: 'Muéstranos que eres tú',
  mine_kovra_code_sent: 'De vez en cuando comprobamos que sea una persona quien mina. Te enviamos un código por SMS.',
  mine_kovra_code_label: 'Escribe el código',
  kovra_balance: 'Tus KOVRA',
  // The figure is an hourly upper limit for mining alone. The room's reward comes on top, so don't
  // add it to the value.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `Puedes minar hasta ${power} KOVRA por hora por tu cuenta. Mina en una sala con amigos y recibes además la recompensa de la sala.`,
  remind_friends_to_mine_kovra_success: 'Les enviamos un recordatorio a tus amigos.',

  // The coin and its network
  chain_coin_intro:
    'La cripto de nuestra propia red. Minarla no cuesta nada, y lo que minas por tu cuenta está en tu cartera de inmediato.',
  how_to_mine_kovra: 'Cómo minar',
  how_to_mine_kovra_press: 'Presiona el botón',
  how_to_mine_kovra_press_text: 'Cada vez que presionas, llegan KOVRA a tu cartera.',
  how_to_mine_kovra_wait: 'Vuelve después de la cuenta regresiva',
  how_to_mine_kovra_wait_text: 'La app del teléfono te avisa cuando puedes minar otra vez.',
  how_to_mine_kovra_together: 'Trae a tus amigos',
  how_to_mine_kovra_together_text: 'Llenen juntos una sala y todos en ella comparten una recompensa.',
  crypto_journey: 'Cómo seguir desde aquí',
  crypto_journey_swap: 'Criptos que muchas personas eligen después',
  crypto_journey_get: ({ coin }: Values<'coin'>) => `Cambiar por ${coin}`,
  cryptocurrency_exchanged: 'Criptos operadas',
  countries_supported: 'Países',
  customers_served: 'Clientes',
  how_to_mine_kovra_tutorial: 'Mira cómo funciona minar',
  miners: 'Personas minando',
  total_mined: 'Minado hasta ahora',
  kovra_whitepaper_description: 'Qué es KOVRA, cómo se crea y cuánto vale.',

  // The challenge
  room_challenge_game_rules: 'Reglas',
  room_challenge_leaderboard: 'Tabla de posiciones',
  summary_rules: 'Las reglas en breve',
  room_challenge_prize_upto: 'Cuantas más personas se unan, mayor es el premio.',
  room_challenge_expire_at: 'El reto termina cuando la cuenta regresiva llega a cero.',
  room_challenge_kovra_reward:
    'La mayor parte de los KOVRA es para quienes traen más usuarios nuevos. El resto se reparte entre todos los de la sala.',
  room_challenge_prize_detail: 'Ver todos los premios',
  party_room_rankings: 'Resultados del último reto',

  // Rooms
  rooms_title: 'Minen juntos',
  rooms_who_is_who: 'Quién es quién',
  room_own: 'Tu sala',
  // Expects one finished string. An array placed in a template would be joined by commas without
  // spaces, so the caller should join the names first.
  room_who_is_in: ({ names }: Values<'names'>) => `En esta sala: ${names}`,
  // Pass the user's own share and not the room's whole reward, which room_template_facts shows.
  // "Cuando la sala haya minado" puts the payment after the mining, so this doesn't fit a room
  // that is done.
  room_you_get: ({ amount }: Values<'amount'>) => `Cuando la sala haya minado, recibes ${amount} KOVRA`,
  room_reward_can_lock:
    'Una parte de tu recompensa puede seguir bloqueada hasta que todos los miembros de la sala verifiquen su identidad.',
  room_if_not_full: '¿Y si no se llena?',
  room_has_expired: 'Tu última sala no se llenó a tiempo',
  room_join_this: ({ id }: Values<'id'>) => `Unirme a la sala ${id}`,
  // The past-tense counterpart, for a room that has finished. It also states the user's share,
  // with KOVRA added by the text.
  room_has_mined: ({ amount }: Values<'amount'>) => `Tu sala ya minó y ganaste ${amount} KOVRA.`,
  room_fills_within: 'Tiempo que queda para llenar la sala:',
  // Confirms a join that has already happened, so show it only after success; room_join_this is
  // the wording for the step before.
  room_joined: ({ id }: Values<'id'>) => `Te uniste a la sala ${id}.`,
  room_search: 'Buscar por ID de sala',
  room_not_found: 'Ninguna sala abierta tiene este ID. ¿Es privada? Pídele a un miembro que te invite.',
  room_show_locked: 'Ver salas',
  room_invite_to: ({ id }: Values<'id'>) => `Invita amigos a la sala ${id}`,
  room_invite_this: ({ username }: Values<'username'>) => `Invitar a ${username}`,
  room_invite_link: 'Enlace de invitación',
  room_share_link: 'Compartir enlace',
  room_invitation: 'Mina KOVRA conmigo en Vantorix.',
  room_search_friend: 'Buscar por nombre de usuario',
  room_picture: 'Imagen de la sala (opcional)',
  room_private: 'Sala privada',
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `Miembros: ${members} · Recompensa para todos juntos: ${reward} KOVRA`,
  room_challenge: 'Reto',
  room_challenge_ends_in: 'Tiempo restante:',
  room_list: 'Salas abiertas',
  room_reward_shared: 'La recompensa se reparte entre todos los miembros de la sala.',
  room_reward: 'Recompensa',
  room_newbie: 'Mineros nuevos',
  room_veteran: 'Mineros con experiencia',
  room_members: 'Miembros',
  room_mining: 'Minando',
  room_invite: 'Invitar',
  join: 'Unirme',
  create_room: 'Abrir una sala',
  quick_join: 'Entrada rápida',
  miner_not_in_room: 'Todavía no estás en una sala. Abre una o únete a otra que necesite gente.',
  no_room_active: 'No hay salas abiertas en este momento.',
  invite_friend_success: 'Tu amigo recibió la invitación.',
  invite_newbie_bonus: 'Por mineros nuevos que invitaste',
  invite_new_signup_user_bonus: 'Por usuarios nuevos que invitaste',
  new_signup_user_bonus: 'Tu bono de bienvenida',
  private_room_info_detail1: 'Una sala privada no aparece en la lista de salas abiertas.',
  private_room_info_detail2: 'Solo pueden unirse las personas que invite un miembro.',
  private_room_info_detail3: 'No puedes cambiar esto cuando la sala ya está abierta.',
  kovra_locked: 'KOVRA bloqueados',
  user_not_kyc: 'Miembros que todavía tienen que verificar',
  view_rule_detail1: 'Cuando una sala está llena, todos en ella minan juntos y comparten la recompensa.',
  veteran_description: 'personas que ya han minado.',
  newbie_description: 'Nunca han minado.',
  newbie_description2: 'Recibes un bono por cada minero nuevo que traigas a tu sala.',
  room_new_signup: 'Usuarios nuevos',
  new_signup_description: 'personas que nunca han minado y crearon su cuenta con tu enlace en los últimos 7 días.',
};
