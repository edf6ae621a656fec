/*
 * Holds the Russian wording for mining KOVRA: rooms shared with others, the team one has brought,
 * mining alone, and the challenge with its ranking. The table's type is derived from the English
 * table, which is imported as a type only and so adds nothing at run time. Fixed wording is mostly
 * a plain string, while a text with a gap is a function that gets one object of named values from
 * its caller. Functions typed with Nodes return markup and can set a gap in bold; those typed with
 * Values return a template string, so what fills their gaps must read well as plain text.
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
      Получите <VText bold>{bonus_new_signup} KOVRA</VText> за каждого друга, который зарегистрируется.
    </VText>
  ),
  // The quoted space before the bold part is needed because JSX drops a line break together with
  // the indentation around it; without it the amount would stick to the word before. The
  // non-breaking space keeps the number and KOVRA on one line. With 5 the sentence ends in "вы
  // получите 5 KOVRA".
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      За каждого нового пользователя, которого вы приведёте в свою комнату, вы получите{' '}
      <VText bold>{kovra_new_signup_bonus}&nbsp;KOVRA</VText>
    </VText>
  ),
  // A newcomer (новичок) is not the same as a new user in the entry above. By newbie_description
  // and new_signup_description further down, a newcomer has never mined, while a new user has also
  // opened an account through your link in the last 7 days. Keep the two Russian terms apart,
  // since each has its own bonus.
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      За каждого новичка, которого вы приведёте в свою комнату, вы получите{' '}
      <VText bold>{kovra_newbie_bonus}&nbsp;KOVRA</VText>
    </VText>
  ),
  // A template string, so the amount cannot be set in bold here. The unit is part of the sentence:
  // pass 12, not "12 KOVRA", or the unit appears twice.
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `${kovra_locked} KOVRA ваших наград остаются в резерве. Каждый раз, когда кто-то из участников этих комнат подтверждает личность, вы получаете часть этой суммы.`,
  // Takes no values but is still a function, because it returns markup with two bold parts. The
  // plain string expired_rule below states the same rule in short, so a change to the rule has to
  // reach both.
  expired_description: () => (
    <VText>
      Если к концу времени участников всё ещё <VText bold>не хватает</VText>, комната автоматически закроется, и вы{' '}
      <VText bold>не получите за неё награды</VText>. После этого можно создать другую комнату или войти в неё.
    </VText>
  ),
  expired_rule: 'Если к концу времени комната не заполнена, она закрывается без награды.',
  // The number follows a colon, so the noun need not agree with it: Russian would otherwise want a
  // different form after 1, 2 and 5. The closing sentence explains the word newcomer on the spot,
  // and has to agree with newbie_description.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Майнинг в этой комнате начнётся, когда все места будут заняты.{' '}
      <VText bold>Ещё нужно новичков, не меньше: {need_newbie}</VText>. Новичок – тот, кто ещё никогда не майнил.
    </VText>
  ),
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      В этой комнате не хватает участников: {need_newbie}. <VText bold>Пригласите</VText> ещё людей, чтобы начать
      майнинг.
    </VText>
  ),
  // Both gaps sit inside one bold part, veterans first. The full stop stands on its own source
  // line to stay out of the bold; JSX removes the line break, so no space appears before it. With
  // veteran_need 2 and newbie_need 1 the end reads "опытных майнеров – 2, новичков – 1."
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      Майнинг в этой комнате начнётся, когда все места будут заняты. Среди новых участников должно быть не меньше:{' '}
      <VText bold>
        опытных майнеров – {veteran_need}, новичков – {newbie_need}
      </VText>
      .
    </VText>
  ),
  // The bonus of 1 KOVRA is written into the sentence, unlike view_rule_detail2, which is given
  // its amount. If the bonus changes, this text must be edited by hand.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1 KOVRA</VText> за каждого нового пользователя, которого вы приведёте в комнату
    </VText>
  ),
  // Here too the amount is fixed in the wording, 0.2 KOVRA for a newcomer against 1 KOVRA for a
  // new user in the entry above.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0.2 KOVRA</VText> за каждого новичка, которого вы приведёте в комнату
    </VText>
  ),
  // The name countInvited covers different counts in this group. Here it is how many invitations
  // are still lacking, in room_challenge_require_unlock_reward it is the threshold to reach, and
  // in room_challenge_your_rank it is how many were already made. With a threshold of 2 and one
  // invited, this text needs 1, not 2.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      Сколько новых пользователей ещё нужно пригласить: <VText bold>{countInvited}</VText>. Тогда у вас появится место в
      рейтинге.
    </VText>
  ),
  room_challenge_verify: 'Подтвердить личность, чтобы войти',
  // The level and the help article are both fixed here. The same article number is used in
  // ambassador_need_referrals_up_level and in artuvo_kyc_process_details of the launchpad pages,
  // so a replaced article means changing all three.
  room_challenge_need_kyc: () => (
    <VText>
      Прежде чем войти, подтвердите личность до уровня 2.{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>Как подтвердить</ExternalLink>
    </VText>
  ),
  // The minimum of 2 new users for a place is part of the wording; no value is passed in that
  // could change it.
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      В таблице лидеров пока никого нет. Первое место свободно: пригласите не меньше{' '}
      <VText bold>2 новых пользователей</VText>.
    </VText>
  ),
  room_challenge_ranking_top5: () => (
    <VText>
      <VText bold>10 лучших</VText> майнеров, которые пригласят больше всего новых пользователей,{' '}
      <VText bold>получат 80%</VText> всего приза.
    </VText>
  ),
  // No unit follows prizePool, so the caller has to include one if it should be seen: "500 KOVRA"
  // gives "Призовой фонд 500 KOVRA откроется", a bare 500 shows only the number.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      Призовой фонд <VText bold>{prizePool}</VText> откроется, когда кто-нибудь пригласит{' '}
      <VText bold>новых пользователей: не меньше {countInvited}</VText>.
    </VText>
  ),
  // countInvited is what the room still lacks, and nextPrizePool is the prize those people would
  // open. As above, the prize must arrive with its unit.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      Сколько новичков ещё нужно этой комнате: <VText bold>{countInvited}</VText>. Они откроют призовой фонд{' '}
      <VText bold>{nextPrizePool}</VText>.
    </VText>
  ),
  // The # is added here, so rank has to be the bare number: 3 becomes "#3", while "#3" would
  // become "##3".
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      Ваше место: <VText bold>#{rank}</VText>. Приглашено новых пользователей: <VText bold>{countInvited}</VText>
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      Ваша команда: <VText bold>{downliners_count}</VText>, <VText bold>уровень {tier}</VText> (с {from})
    </VText>
  ),
  // The link is a path without a host, so the browser resolves it against the site the page is on.
  ambassador_need_kyc_lv2: () => (
    <VText>
      Чтобы стать амбассадором уровня 2, сначала подтвердите личность до уровня 2.{' '}
      <ExternalLink href="/kovra/kyc">Подтвердить личность сейчас</ExternalLink>
    </VText>
  ),
  // Two ways forward are offered, each with its own link: the help article to pass on to the team,
  // and the in-app team list. The count comes after a colon, which lets the sentence stand
  // unchanged for 1, 2 or 5 people.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      Сколько участников команды с подтверждённой личностью не хватает до следующего уровня: {kycReferralsNeed}.
      Пригласите больше людей и попросите их пройти{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>KYC уровня 2</ExternalLink> или откройте{' '}
      <ExternalLink href="/kovra/kovra-downliners">список команды</ExternalLink>, чтобы увидеть, кому вы можете помочь.
    </VText>
  ),
  // The percent signs are in the text, so the shares are passed as whole percentages: 20 and 5
  // give "20% KOVRA с уровня 1 и 5% KOVRA с уровня 2", whereas 0.2 would read as a fifth of one
  // percent. downlines is the smallest number of verified team members, besides the user.
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `Вы будете получать ${tier_1}% KOVRA с уровня 1 и ${tier_2}% KOVRA с уровня 2, когда вы и участники вашей команды (не меньше ${downlines}) подтвердите личность до уровня 2.`,
  ambassador_what: 'Кто такой амбассадор?',
  ambassador_explained:
    'Тот, кто приводит людей в KOVRA. Чем больше в вашей команде людей с подтверждённой личностью, тем выше ваш уровень амбассадора.',
  // Gives the verification level of one person. The fixed strings tier_1 and tier_2 below read the
  // same for 1 and 2 but are separate entries.
  downliner_kyc_level: ({ level }: Values<'level'>) => `Уровень ${level}`,
  tier_1: 'Уровень 1',
  tier_2: 'Уровень 2',
  referral_no_friend: 'Здесь пока никого нет. Поделитесь ссылкой, чтобы привести друзей.',
  remind_downliners_kyc: 'Напомнить о подтверждении',
  remind_downliners_kyc_success: 'Мы отправили напоминание вашей команде.',

  // Mining alone
  mining_power: 'Мощность майнинга',
  get_boost: 'Майнить быстрее',
  remind_friends_to_mine_kovra: 'Напомнить друзьям о майнинге',
  downlines: 'Ваша команда',
  // Count after a colon again: "Майнят: 1" and "Майнят: 5" are both correct Russian without plural
  // forms.
  downlines_active: ({ count }: Values<'count'>) => `Майнят: ${count}`,
  // The counterpart of downlines_active; keep the two in the same form.
  downlines_inactive: ({ count }: Values<'count'>) => `Не майнят: ${count}`,
  // The time is inserted as it comes, so the caller formats it: "01:30" gives "Снова через 01:30".
  mine_kovra_again_in: ({ time }: Values<'time'>) => `Снова через ${time}`,
  mine_kovra_first: 'Войдите и нажмите один раз, чтобы намайнить KOVRA в свой кошелёк.',
  mine_kovra_code: 'Покажите, что это вы',
  mine_kovra_code_sent: 'Иногда мы проверяем, что майнит человек. Мы отправили вам код по СМС.',
  mine_kovra_code_label: 'Введите код',
  kovra_balance: 'Ваши KOVRA',
  // power is an hourly upper bound for mining alone. The second sentence says that a room's reward
  // comes on top, so a figure that already includes the room would count it twice.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `В одиночку вы можете намайнить до ${power} KOVRA в час. Майните в комнате с друзьями, и к этому добавится её награда.`,
  remind_friends_to_mine_kovra_success: 'Мы отправили напоминание вашим друзьям.',

  // The coin and its network
  chain_coin_intro:
    'Монета нашей собственной сети. Майнинг ничего не стоит, а то, что вы намайнили в одиночку, сразу в вашем кошельке.',
  how_to_mine_kovra: 'Как майнить',
  how_to_mine_kovra_press: 'Нажмите кнопку',
  how_to_mine_kovra_press_text: 'Каждое нажатие добавляет KOVRA в ваш кошелёк.',
  how_to_mine_kovra_wait: 'Вернитесь после отсчёта',
  how_to_mine_kovra_wait_text: 'Приложение на телефоне напомнит, когда можно майнить снова.',
  how_to_mine_kovra_together: 'Приведите друзей',
  how_to_mine_kovra_together_text: 'Заполните комнату вместе, и все в ней разделят награду.',
  crypto_journey: 'Куда дальше',
  crypto_journey_swap: 'Что многие берут следом',
  // coin is placed after "на" without being declined, which suits a ticker such as USDT.
  crypto_journey_get: ({ coin }: Values<'coin'>) => `Обменять на ${coin}`,
  cryptocurrency_exchanged: 'Объём сделок',
  countries_supported: 'Страны',
  customers_served: 'Клиенты',
  how_to_mine_kovra_tutorial: 'Посмотреть, как работает майнинг',
  miners: 'Сколько людей майнит',
  total_mined: 'Намайнено всего',
  kovra_whitepaper_description: 'Что такое KOVRA, как она появляется и сколько стоит.',

  // The challenge
  room_challenge_game_rules: 'Правила',
  room_challenge_leaderboard: 'Таблица лидеров',
  summary_rules: 'Правила коротко',
  room_challenge_prize_upto: 'Чем больше участников, тем больше приз.',
  room_challenge_expire_at: 'Соревнование закончится, когда отсчёт дойдёт до нуля.',
  room_challenge_kovra_reward:
    'Большая часть KOVRA достаётся тем, кто привёл больше всего новых пользователей. Остальное делят все в комнате.',
  room_challenge_prize_detail: 'Все призы',
  party_room_rankings: 'Итоги прошлого соревнования',

  // Rooms
  rooms_title: 'Майните вместе',
  rooms_who_is_who: 'Кто есть кто',
  room_own: 'Ваша комната',
  // The names go in as one text, so the caller joins them. An array put into a template string
  // would come out with commas but no spaces.
  room_who_is_in: ({ names }: Values<'names'>) => `В этой комнате: ${names}`,
  // Speaks of a reward still to come; room_has_mined below is the wording once mining has
  // finished.
  room_you_get: ({ amount }: Values<'amount'>) => `Когда комната закончит майнинг, вы получите ${amount} KOVRA`,
  room_reward_can_lock:
    'Часть вашей награды может оставаться в резерве, пока все участники комнаты не подтвердят личность.',
  room_if_not_full: 'Что, если она не заполнится?',
  room_has_expired: 'Ваша прошлая комната не заполнилась вовремя',
  // An invitation to act, while room_joined states that one is already inside the room with this
  // id.
  room_join_this: ({ id }: Values<'id'>) => `Войти в комнату ${id}`,
  // The amount is the user's own earnings, not what the whole room mined.
  room_has_mined: ({ amount }: Values<'amount'>) => `Ваша комната закончила майнинг, ваш заработок – ${amount} KOVRA.`,
  room_fills_within: 'Осталось времени, чтобы заполнить комнату:',
  // Describes membership only; it says nothing about whether the room is full or already mining.
  room_joined: ({ id }: Values<'id'>) => `Вы в комнате ${id}.`,
  room_search: 'Поиск по номеру комнаты',
  room_not_found: 'Открытой комнаты с таким номером нет. Может быть, она закрытая? Попросите участника вас пригласить.',
  room_show_locked: 'Показать комнаты',
  // Invites friends into a room by its id, whereas room_invite_this below names one person to
  // invite.
  room_invite_to: ({ id }: Values<'id'>) => `Пригласите друзей в комнату ${id}`,
  // The username stays undeclined after the verb, so any name can be inserted as it is.
  room_invite_this: ({ username }: Values<'username'>) => `Пригласить ${username}`,
  room_invite_link: 'Ссылка-приглашение',
  room_share_link: 'Поделиться ссылкой',
  room_invitation: 'Майни KOVRA вместе со мной на Vantorix.',
  room_search_friend: 'Поиск по имени пользователя',
  room_picture: 'Картинка комнаты (необязательно)',
  room_private: 'Закрытая комната',
  // reward is the sum for the whole room, not for each member: 5 and 10 give "Участников: 5 ·
  // Награда на всех: 10 KOVRA", which members then share.
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `Участников: ${members} · Награда на всех: ${reward} KOVRA`,
  room_challenge: 'Соревнование',
  room_challenge_ends_in: 'Осталось времени:',
  room_list: 'Открытые комнаты',
  room_reward_shared: 'Награда делится между всеми участниками комнаты.',
  room_reward: 'Награда',
  room_newbie: 'Новички',
  room_veteran: 'Опытные майнеры',
  room_members: 'Участники',
  room_mining: 'Майнинг',
  room_invite: 'Пригласить',
  join: 'Войти',
  create_room: 'Открыть комнату',
  quick_join: 'Быстрый вход',
  miner_not_in_room: 'Вы пока не в комнате. Откройте свою или войдите в ту, где нужны люди.',
  no_room_active: 'Сейчас открытых комнат нет.',
  invite_friend_success: 'Ваш друг приглашён.',
  invite_newbie_bonus: 'За приглашённых новичков',
  invite_new_signup_user_bonus: 'За приглашённых новых пользователей',
  new_signup_user_bonus: 'Ваш приветственный бонус',
  private_room_info_detail1: 'Закрытой комнаты нет в списке открытых.',
  private_room_info_detail2: 'Войти могут только те, кого пригласит участник.',
  private_room_info_detail3: 'Когда комната открыта, изменить это нельзя.',
  kovra_locked: 'KOVRA в резерве',
  user_not_kyc: 'Участники, которым ещё нужно подтвердить личность',
  view_rule_detail1: 'Когда комната заполнена, все в ней майнят вместе и делят награду.',
  veteran_description: 'люди, которые уже майнили раньше.',
  newbie_description: 'Они ещё никогда не майнили.',
  newbie_description2: 'Вы получаете бонус за каждого новичка, которого приведёте в свою комнату.',
  room_new_signup: 'Новые пользователи',
  new_signup_description: 'люди, которые никогда не майнили и создали аккаунт по вашей ссылке за последние 7 дней.',
};
