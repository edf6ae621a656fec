/*
 * Supplies the Brazilian Portuguese wording for mining KOVRA alone, in shared rooms, in a ranked
 * challenge and through a referred team. Entries take three forms: plain strings, functions over
 * Values that return a string, and functions that return VText markup, with Nodes as their
 * parameter type where they take arguments. The markup form is used where part of a sentence is
 * bold or a link, and a caller has to render its result rather than treat it as text. Amounts,
 * names and times are inserted as received, so formatting and rounding are done before the call.
 * Some thresholds and bonuses are instead written into the sentences and change only by editing
 * them here.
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
      Ganhe <VText bold>{bonus_new_signup}&nbsp;KOVRA</VText> por cada amigo que se cadastrar.
    </VText>
  ),
  // The {' '} before the bold amount is needed because JSX drops a line break together with its
  // indentation; without it "ganha" would run into the number. The &nbsp; keeps amount and unit on
  // one line when the text wraps.
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      Por cada novo cadastro que você trouxer para sua sala, você ganha{' '}
      <VText bold>{kovra_new_signup_bonus}&nbsp;KOVRA</VText>
    </VText>
  ),
  // Pays for a different event than view_rule_detail2: that one counts new sign-ups, this one new
  // miners. By the definitions further down, a new miner has never mined, while a new sign-up has
  // also created the account through one's link within the last 7 days. Keep the two terms apart
  // when rewording.
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      Por cada minerador novo que você trouxer para sua sala, você ganha{' '}
      <VText bold>{kovra_newbie_bonus}&nbsp;KOVRA</VText>
    </VText>
  ),
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `${kovra_locked}\u00a0KOVRA das suas recompensas estão bloqueados. Cada vez que um membro destas salas verifica a identidade, você recebe uma parte.`,
  // Takes no values but is still a function, because the bold parts need markup. The &nbsp; after
  // each closing tag is the gap between the bold words and the next one, so removing it joins
  // them. The shorter expired_rule states the same outcome as plain text.
  expired_description: () => (
    <VText>
      Se ainda <VText bold>não houver membros suficientes</VText>&nbsp;quando o tempo acabar, a sala fecha
      automaticamente e você <VText bold>não recebe recompensa</VText>&nbsp;por ela. Depois, você pode criar outra sala
      ou entrar em uma.
    </VText>
  ),
  expired_rule: 'Se uma sala não encher dentro do prazo, ela fecha sem recompensa.',
  // The number follows a colon instead of standing before a noun, so 1 and 3 both read correctly
  // without a separate singular. Keep this pattern when rewording, as no plural handling is done
  // here. The last sentence defines "minerador novo" for readers who meet the term here first.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Esta sala começa quando todos os lugares estiverem ocupados.{' '}
      <VText bold>Mineradores novos que ainda faltam, no mínimo: {need_newbie}</VText>. Um minerador novo é alguém que
      nunca minerou.
    </VText>
  ),
  // The parameter is named need_newbie, as in the entry above, but this sentence presents it as
  // the number of members still missing, whether or not they have mined before. Pass the count of
  // open places that fits that wording.
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Membros que ainda faltam nesta sala: {need_newbie}. <VText bold>Convide</VText>&nbsp;mais pessoas para começar a
      minerar.
    </VText>
  ),
  // Both numbers are minimums that apply together. They are matched by name, so it does not matter
  // that the text shows them in the opposite order to the parameters: newbie_need 2 and
  // veteran_need 1 give "experientes: 1, novos: 2.". The full stop sits on its own source line to
  // stay outside the bold part, and JSX removes the line break before it, so no space appears.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      Esta sala começa quando todos os lugares estiverem ocupados. Entre quem entrar, ainda faltam no mínimo{' '}
      <VText bold>
        experientes: {veteran_need}, novos: {newbie_need}
      </VText>
      .
    </VText>
  ),
  // The bonus of 1 KOVRA is part of the text here, whereas view_rule_detail2 receives its amount
  // as a value. A changed bonus therefore reaches that entry through its caller but this one only
  // by an edit.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1&nbsp;KOVRA</VText> por cada novo cadastro que você trouxer para a sala
    </VText>
  ),
  // Fixed in the text like the sign-up bonus above, and five times smaller: five new miners bring
  // as much as one new sign-up. The decimal point matches the comma used for thousands elsewhere
  // in these tables, as in 100,000,000.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0.2&nbsp;KOVRA</VText> por cada minerador novo que você trouxer para a sala
    </VText>
  ),
  // countInvited means the sign-ups still to be invited before one gets a position, not those
  // already made. The name is reused in the entries below with other meanings, so check the
  // sentence before wiring a value to it.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      Novos cadastros que você ainda precisa convidar: <VText bold>{countInvited}</VText>. Depois, você terá uma posição
      no desafio.
    </VText>
  ),
  room_challenge_verify: 'Verifique para participar',
  // The address is built when the entry is called, not when the module loads. The 'en' argument is
  // fixed, so the link does not follow the language of this table. The same article number serves
  // ambassador_need_referrals_up_level below and artuvo_kyc_process_details in launchpadPages; if
  // the article moves, change all three.
  room_challenge_need_kyc: () => (
    <VText>
      Verifique sua identidade até o nível 2 antes de participar.{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>Como verificar</ExternalLink>
    </VText>
  ),
  // The minimum of 2 is written into the sentence. Unlike the countInvited values in the
  // neighbouring entries, it does not follow a change in the caller.
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      Ninguém está na classificação ainda. Estreie a lista: convide no mínimo <VText bold>2 novos cadastros</VText>.
    </VText>
  ),
  // The text names 10 miners and 80%, whatever the key suggests, and both figures are fixed here.
  // The second line starts with &nbsp; because the line break after the closing tag is dropped;
  // without it "80%" and "do" would touch.
  room_challenge_ranking_top5: () => (
    <VText>
      Os <VText bold>10 mineradores</VText>&nbsp;que mais convidarem novos cadastros <VText bold>levam 80%</VText>
      &nbsp;do prêmio total.
    </VText>
  ),
  // Here countInvited is a threshold that a single person has to reach, not a total over all
  // participants. No currency is added after prizePool, so the value has to arrive with its unit.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      Prêmio total de <VText bold>{prizePool}</VText>: desbloqueado quando alguém tiver convidado no mínimo{' '}
      <VText bold>{countInvited} novos cadastros</VText>.
    </VText>
  ),
  // Here countInvited is the number of new miners a room still lacks, and nextPrizePool is the
  // prize they would unlock. As above, the unit has to come with the value.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      Mineradores novos que ainda faltam nesta sala: <VText bold>{countInvited}</VText>. Eles desbloqueiam o prêmio
      total de <VText bold>{nextPrizePool}</VText>.
    </VText>
  ),
  // Here countInvited is what the user has already achieved. The # is part of the text, so rank is
  // passed bare: 3 is shown as "#3".
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      Sua posição: <VText bold>#{rank}</VText>. Novos cadastros que você convidou: <VText bold>{countInvited}</VText>
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      Sua equipe: <VText bold>{downliners_count}</VText>&nbsp;no <VText bold>grau {tier}</VText>&nbsp;(desde {from})
    </VText>
  ),
  // The link is a path on the current site, unlike the help articles, so it stays on whichever
  // host serves the page. Level 2 appears twice with different meanings: the ambassador level
  // wanted and the identity level it requires.
  ambassador_need_kyc_lv2: () => (
    <VText>
      Para ser embaixador de nível 2, verifique primeiro sua identidade até o nível 2.{' '}
      <ExternalLink href="/kovra/kyc">Verificar sua identidade agora</ExternalLink>
    </VText>
  ),
  // kycReferralsNeed is the remaining difference, not the total for the next level: with 10
  // required and 7 verified, pass 3. One link explains the verification and the other opens the
  // team list.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      Membros da equipe com identidade verificada que ainda faltam para o próximo nível: {kycReferralsNeed}. Convide
      mais pessoas e peça que concluam o <ExternalLink href={helpArticle(2460994, 'en')}>KYC nível 2</ExternalLink>, ou
      abra <ExternalLink href="/kovra/kovra-downliners">a lista da sua equipe</ExternalLink>&nbsp;para ver quem você
      pode ajudar.
    </VText>
  ),
  // The user is counted separately from the team: downlines 10 means eleven verified people
  // including the user. The % signs are in the text, so tier_1 and tier_2 are bare numbers, for
  // example 20 and 5.
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `Quando você e ${downlines} membros da sua equipe tiverem verificado a identidade até o nível 2, você ganha ${tier_1}% de KOVRA do grau 1 e ${tier_2}% de KOVRA do grau 2.`,
  ambassador_what: 'O que é um embaixador?',
  ambassador_explained:
    'Alguém que traz pessoas para KOVRA. Quanto mais gente da sua equipe tiver verificado a identidade, mais alto é seu nível de embaixador.',
  downliner_kyc_level: ({ level }: Values<'level'>) => `Nível ${level}`,
  tier_1: 'Grau 1',
  tier_2: 'Grau 2',
  referral_no_friend: 'Ninguém aqui ainda. Compartilhe seu link para trazer amigos.',
  remind_downliners_kyc: 'Lembrar a equipe de verificar',
  remind_downliners_kyc_success: 'Enviamos um lembrete à sua equipe.',

  // Mining alone
  mining_power: 'Poder de mineração',
  get_boost: 'Minerar mais rápido',
  remind_friends_to_mine_kovra: 'Lembrar amigos de minerar',
  downlines: 'Sua equipe',
  // Label first and number last, so that 0, 1 and many share one wording; downlines_inactive does
  // the same.
  downlines_active: ({ count }: Values<'count'>) => `Minerando: ${count}`,
  downlines_inactive: ({ count }: Values<'count'>) => `Sem minerar: ${count}`,
  // time is placed after "em" unchanged, so it has to be a finished duration such as "45 min", not
  // a number of seconds or a clock time.
  mine_kovra_again_in: ({ time }: Values<'time'>) => `Minerar de novo em ${time}`,
  mine_kovra_first: 'Entre na sua conta e toque uma vez para minerar KOVRA para sua carteira.',
  mine_kovra_code: 'Mostre que é você',
  mine_kovra_code_sent: 'De vez em quando, conferimos se é uma pessoa que está minerando. Enviamos um código por SMS.',
  mine_kovra_code_label: 'Digite o código',
  kovra_balance: 'Seus KOVRA',
  // power is an hourly rate for mining alone. The room reward comes on top, as the second sentence
  // says, and must not be added into the value.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `Você pode minerar até ${power}\u00a0KOVRA por hora por conta própria. Minere em uma sala com amigos e receba também a recompensa dela.`,
  remind_friends_to_mine_kovra_success: 'Enviamos um lembrete aos seus amigos.',

  // The coin and its network
  chain_coin_intro:
    'A cripto da nossa própria rede. Minerar não custa nada, e o que você minera por conta própria entra na sua carteira na hora.',
  how_to_mine_kovra: 'Como minerar',
  how_to_mine_kovra_press: 'Toque no botão',
  how_to_mine_kovra_press_text: 'Cada toque coloca KOVRA na sua carteira.',
  how_to_mine_kovra_wait: 'Volte depois da contagem regressiva',
  how_to_mine_kovra_wait_text: 'O app do celular avisa quando você pode minerar de novo.',
  how_to_mine_kovra_together: 'Traga seus amigos',
  how_to_mine_kovra_together_text: 'Encham uma sala juntos, e todos nela dividem uma recompensa.',
  crypto_journey: 'Aonde ir a partir daqui',
  crypto_journey_swap: 'Criptos que muita gente escolhe depois',
  crypto_journey_get: ({ coin }: Values<'coin'>) => `Converter em ${coin}`,
  cryptocurrency_exchanged: 'Criptos negociadas',
  countries_supported: 'Países',
  customers_served: 'Clientes',
  how_to_mine_kovra_tutorial: 'Ver como funciona a mineração',
  miners: 'Pessoas minerando',
  total_mined: 'Minerado até agora',
  kovra_whitepaper_description: 'O que é KOVRA, como surge e quanto vale.',

  // The challenge
  room_challenge_game_rules: 'Regras',
  room_challenge_leaderboard: 'Classificação',
  summary_rules: 'As regras em resumo',
  room_challenge_prize_upto: 'Quanto mais gente participar, maior o prêmio.',
  room_challenge_expire_at: 'O desafio termina quando a contagem chegar a zero.',
  room_challenge_kovra_reward:
    'A maior parte dos KOVRA vai para quem traz mais novos cadastros. O resto é dividido entre todos na sala.',
  room_challenge_prize_detail: 'Ver todos os prêmios',
  party_room_rankings: 'Resultados do último desafio',

  // Rooms
  rooms_title: 'Minerem juntos',
  rooms_who_is_who: 'Quem é quem',
  room_own: 'Sua sala',
  // names is one ready string. Nothing is joined here, so separators and the final "e" are up to
  // the caller.
  room_who_is_in: ({ names }: Values<'names'>) => `Nesta sala: ${names}`,
  // Speaks of a reward still to come, while room_has_mined below reports one already earned.
  // Choose between them by whether the room has mined. Both append the unit themselves, so amount
  // comes without it.
  room_you_get: ({ amount }: Values<'amount'>) => `Depois que a sala minerar, você recebe ${amount}\u00a0KOVRA`,
  room_reward_can_lock:
    'Uma parte da sua recompensa pode continuar bloqueada até que todos os membros da sala verifiquem a identidade.',
  room_if_not_full: 'E se ela não encher?',
  room_has_expired: 'Sua última sala não encheu a tempo',
  room_join_this: ({ id }: Values<'id'>) => `Entrar na sala ${id}`,
  room_has_mined: ({ amount }: Values<'amount'>) => `Sua sala minerou, e você ganhou ${amount}\u00a0KOVRA.`,
  room_fills_within: 'Tempo restante para encher a sala:',
  room_joined: ({ id }: Values<'id'>) => `Você entrou na sala ${id}.`,
  room_search: 'Buscar pelo ID da sala',
  room_not_found: 'Nenhuma sala aberta tem este ID. Ela é privada? Peça um convite a um membro.',
  room_show_locked: 'Mostrar salas',
  room_invite_to: ({ id }: Values<'id'>) => `Convidar amigos para a sala ${id}`,
  room_invite_this: ({ username }: Values<'username'>) => `Convidar ${username}`,
  room_invite_link: 'Link de convite',
  room_share_link: 'Compartilhar link',
  room_invitation: 'Minere KOVRA comigo no Vantorix.',
  room_search_friend: 'Buscar pelo nome de usuário',
  room_picture: 'Imagem da sala (opcional)',
  room_private: 'Sala privada',
  // reward is the amount for the whole room, not per member, as the text says. With 5 members and
  // 10 KOVRA, passing 2 would understate it.
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `Membros: ${members} · Recompensa para todos juntos: ${reward}\u00a0KOVRA`,
  room_challenge: 'Desafio',
  room_challenge_ends_in: 'Tempo restante:',
  room_list: 'Salas abertas',
  room_reward_shared: 'A recompensa é dividida entre todos os membros da sala.',
  room_reward: 'Recompensa',
  room_newbie: 'Mineradores novos',
  room_veteran: 'Mineradores experientes',
  room_members: 'Membros',
  room_mining: 'Minerando',
  room_invite: 'Convidar',
  join: 'Participar',
  create_room: 'Abrir uma sala',
  quick_join: 'Entrada rápida',
  miner_not_in_room: 'Você ainda não está em uma sala. Abra uma ou entre em uma que precise de gente.',
  no_room_active: 'Nenhuma sala aberta no momento.',
  invite_friend_success: 'Seu amigo foi convidado.',
  invite_newbie_bonus: 'Pelos mineradores novos que você convidou',
  invite_new_signup_user_bonus: 'Pelos novos cadastros que você convidou',
  new_signup_user_bonus: 'Seu bônus de boas-vindas',
  private_room_info_detail1: 'Uma sala privada não aparece na lista de salas abertas.',
  private_room_info_detail2: 'Só pode entrar quem for convidado por um membro.',
  private_room_info_detail3: 'Você não pode mudar isto depois que a sala for aberta.',
  kovra_locked: 'KOVRA bloqueados',
  user_not_kyc: 'Membros que ainda precisam fazer a verificação',
  view_rule_detail1: 'Quando uma sala enche, todos nela mineram juntos e dividem a recompensa.',
  veteran_description: 'pessoas que já mineraram antes.',
  newbie_description: 'Nunca mineraram antes.',
  newbie_description2: 'Você ganha um bônus por cada minerador novo que trouxer para sua sala.',
  room_new_signup: 'Novos cadastros',
  new_signup_description: 'pessoas que nunca mineraram e criaram a conta pelo seu link nos últimos 7 dias.',
};
