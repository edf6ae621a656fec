/*
 * Supplies the Russian texts of the distributor programme and its courses, from short labels to
 * whole paragraphs with links. Entries come in three shapes: plain strings, functions that put
 * values into a string, and functions that return markup, some of which take ready-made elements
 * from the caller and set them inside the sentence. In the markup, line breaks in the source don't
 * reach the reader: a break between words becomes one space, and one next to a tag or brace
 * vanishes. That is why explicit spaces and newlines stand in braces, and removing them would run
 * words or paragraphs together. Nothing here keeps state, so entries can be called in any order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { distributors as english } from '../en/distributors';

/** The distributor network: what one earns, learns and writes there. */
export const distributors: Translated<typeof english> = {
  // Courses and lessons
  need_verify_to_receive_reward: () => (
    <VText>
      Пройдите{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYC уровня 2
      </ExternalLink>
      , чтобы получить награду после курса.
    </VText>
  ),
  // The key speaks of words but the sentence counts characters, so the number passed must be a
  // minimum length in characters. With 50 it reads "Напишите не меньше 50 знаков." The ending of
  // "знаков" is fixed and suits round numbers; 21 would need "знака".
  sharing_minimum_words: ({ number }: Values<'number'>) => `Напишите не меньше ${number} знаков.`,
  progress: 'Прогресс',
  learn_now: 'Учиться сейчас',
  estimate_lesson_duration: 'Нужно времени',
  previous_question: 'Назад',
  next_question: 'Далее',
  learn_and_earn_subscribe_email: 'Получать письмо, когда появится новый курс',
  register: 'Подписаться',
  subscribe_lae_success: 'Мы вам напишем.',
  move_to_ostavel: 'Наши курсы переехали в Ostavel.',
  go_to_ostavel: 'Открыть Ostavel',
  course_reward: 'Награда',
  course_lessons: 'Уроки',
  course_log_in: 'Войти, чтобы учиться',
  course_read_again: 'Читать снова',
  course_feedback: 'Что вы думаете об этом курсе?',
  course_done: 'Вы прошли этот курс.',
  course_reward_paid: 'Награда в вашем кошельке.',
  courses_none: 'Курсов пока нет. Загляните позже.',
  courses_more: 'Все курсы',
  lesson_to_questions: 'Ответить на вопросы',
  lesson_log_in_to_answer: 'Войти, чтобы ответить',
  lesson_back_to_text: 'Вернуться к уроку',
  lesson_read_again: 'Три ответа подряд неверны. Прочитайте урок ещё раз и попробуйте снова.',
  lesson_see_answers: 'Смотреть вопросы и ответы',
  lesson_finish: 'Завершить урок',
  lesson_done: 'Вы прошли этот урок.',
  lesson_next: 'Следующий урок',
  question_several_answers: 'Верных ответов несколько.',
  question_right_answer: 'Верный ответ',
  question_check: 'Проверить ответ',
  question_wrong_answer: 'Пока неверно. Выберите снова.',
  distributor_certified: 'Сертифицированный дистрибьютор',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      Дистрибьюторы приводят людей в Vantorix напрямую, через сеть с собственными ветвями.{'\n'}
      {'\n'}Если ваша сеть хорошо растёт, вы получаете больше вознаграждения, чем в программе приглашений.{'\n'}
      {'\n'}Обратите внимание: это не <ExternalLink href="/referral">программа приглашений</ExternalLink>. Дистрибьютор
      может получать вознаграждение в обеих.
    </VText>
  ),
  // The bullets are plain text, a newline followed by a hyphen, not list elements. Each newline in
  // braces has to stay directly before its hyphen, or two benefits end up on one line.
  distributor_benefit_content: () => (
    <VText>
      Присоединяйтесь к сети дистрибьюторов Vantorix, чтобы увеличить доход:{'\n'}- <VText bold>Вознаграждение</VText>,
      которое растёт вместе с вашим уровнем{'\n'}- <VText bold>Доля общего фонда вознаграждений</VText> за каждый месяц,
      когда вы выполняете условия{'\n'}- <VText bold>Обучение Vantorix</VText>, которое помогает развивать сеть.{' '}
      <ExternalLink href="/mission/mlm-training">Начните учиться!</ExternalLink>
    </VText>
  ),
  // The caller passes the link as an element, and the brackets around it belong to the sentence,
  // so it should come without its own. The last sentence states the rule for two months: level 3
  // last month and level 2 this month counts as level 3.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Ваш уровень зависит от всех PV, заработанных за месяц (<VText>{linkToLevelsTable}</VText>). Считается более
      высокий из уровней этого и прошлого месяца.
    </VText>
  ),
  // Differs from distributor_level_explanation by a second condition: enough PV alone doesn't give
  // the level. For level 4, for instance, at least two distributors at level 3 are needed as well.
  // The comparison with the previous month stays, and here it decides the reward, not the level
  // reached in the month itself.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Уровень месяца зависит от двух условий:
      <Ul>
        <Li>
          Все PV, которые вы заработали за месяц (<VText>{linkToLevelsTable}</VText>)
        </Li>
        <Li>Не меньше двух дистрибьюторов на один уровень ниже вас</Li>
      </Ul>
      Вознаграждение считается по более высокому из уровней этого и прошлого месяца.
    </VText>
  ),
  // Takes no values because the closing date is part of the wording. The space in braces before
  // the link keeps it apart from the full stop.
  stop_distributors_program: () => (
    <VText>
      Программа дистрибьюторов закончилась 1 ноября 2021 года.{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        Подробнее
      </ExternalLink>
    </VText>
  ),
  // PV follows the platform's income from trades, not the size of the trades. If it earns $30 on a
  // person's own trades and $70 on those of people they invited, that person has 100 PV, exactly
  // the monthly minimum named in receive_commissions_requirement_content.
  what_is_PV_content: () => (
    <VText>
      PV – это единица прибыли. 1 PV равен $1 дохода Vantorix: за каждый $1, который мы зарабатываем на ваших сделках
      или сделках приглашённых вами, вы получаете 1 PV. Как считаются PV, смотрите{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">здесь</ExternalLink>.
    </VText>
  ),
  // Both conditions must be met in the month, and the 100 PV include what invited people bring.
  // That figure is written into the text, while mlm_qualified_condition_term receives its amount
  // from the caller, so a new threshold has to be changed here by hand to keep the two in step.
  // The visible address is put together from siteName() when the entry is called, but the link
  // itself goes to a path within the site.
  receive_commissions_requirement_content: () => (
    <VText>
      Чтобы каждый месяц получать вознаграждение, выполните эти 2 условия:{'\n'}- Пройдите обучение для дистрибьюторов:{' '}
      <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'}- Заработайте за месяц не меньше 100 PV вместе с приглашёнными вами. Как считается вознаграждение, смотрите{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">здесь</ExternalLink>.
    </VText>
  ),
  // The link stands after a finished sentence, so its text must make sense alone, as "Учиться
  // сейчас" does, and brings its own punctuation if it needs some.
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      Пройдите обучение для дистрибьюторов, чтобы получать вознаграждение. <VText>{learnNowLink}</VText>
    </VText>
  ),
  // "PV" is added here in the same bold run, so pass the amount without a unit: 100 shows as "100
  // PV".
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      Чтобы выполнить условия, заработайте за месяц не меньше <VText bold>{qualifiedMlmProfitValueAmount} PV</VText>.
    </VText>
  ),
  // Expects the remainder, already worked out by the caller: with 60 PV earned out of 100, pass
  // 40. At zero it would still say that something is lacking, so it suits a positive remainder.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      Чтобы выполнить условия, не хватает ещё <VText bold>{morePv} PV</VText>.
    </VText>
  ),
  // After "за" the month stands in the accusative, which for Russian month names equals the
  // dictionary form: 'май' gives "Уровень за май". The form used in full dates, "мая", would be
  // wrong here.
  level_in_month: ({ month }: Values<'month'>) => `Уровень за ${month}`,
  // Putting the number after a colon avoids declining the noun, which would otherwise be "1 балл",
  // "2 балла" or "5 баллов".
  credit_user_have_points: ({ points }: Values<'points'>) => `Ваши баллы: ${points}`,

  // The page of the distributors
  learn_and_earn: 'Учиться и зарабатывать',
  learning_announcements: 'Новости',
  distributor_profile: 'Ваша сеть',
  distributor_points: 'Баллы',
  distributor_invite: 'Развивайте сеть',
  distributor_invite_explained: 'Когда люди, пришедшие по вашей ссылке, заключают сделки, вы получаете PV.',
  lae_unfinished: 'Не хватает некоторых уроков',
  lae_recent_stories: 'Чему научились другие',
  lae_other_stories: 'Другие истории',
  distributor_not_yet: 'Вы ещё не дистрибьютор',
  distributor_only: 'Это только для дистрибьюторов.',
  distributor_by_invitation:
    'Дистрибьюторы приглашают друг друга: попросите приглашение у кого-нибудь из них. Курсы открыты для всех.',
  distributor_see_courses: 'Смотреть курсы',

  // Invitations
  distributor_invitation_title: 'Приглашение',
  // The present tense keeps the verb free of gender, so the name can be anyone's; a past tense
  // would have to agree with the inviter.
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} приглашает вас стать дистрибьютором`,
  // The date follows "до" and needs a form that fits there: "5 мая" or a numeric date does, "5
  // май" doesn't. It is the last moment for accepting, not the day the invitation was sent.
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `Это приглашение для ${username}. Принять его можно до ${date}.`,
  distributor_accept: 'Принять',
  distributor_decline: 'Отклонить',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'MMMM YYYY',
  no_referrer: 'никто',
  change: 'Изменить',
  level: 'Уровень',
  commission_percentage: 'Вознаграждение',
  commission_percentage_detail: 'Уровни и вознаграждение',
  estimated_pool_commission_if_qualified: 'Ваша доля фонда, если выполните условия',
  referrals_in_month: 'Новые в вашей сети',
  account_username: 'Имя пользователя',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: 'В этом списке никого нет. Пригласите кого-нибудь в свою сеть.',
  distributor_own_network: 'Люди, которых вы привели',
  distributor_none_in_month: 'В этом месяце новых людей нет.',
  distributor_levels_table: 'таблица уровней',
  // Marks the reader's own level among others: level 3 becomes "3 (вы)". The result is text, so
  // compare or sort levels before calling this.
  distributor_own_level: ({ level }: Values<'level'>) => `${level} (вы)`,
  distributor_qualified: 'Вы получаете вознаграждение',
  distributor_not_qualified: 'Вознаграждения пока нет',
  distributor_unpaid_month: 'За этот месяц вознаграждения нет',
  distributor_information: 'Дистрибьютор',
  own_profit_value: 'Свои PV',
  total_profit_value: 'Все PV',
  final_level: 'Уровень, который считается',

  // What a distributor is
  footer_faq: 'Что спрашивают',
  what_is_distributor_title: 'Кто такой дистрибьютор?',
  what_is_PV_title: 'Что такое PV?',
  receive_commissions_requirement_title: 'Что нужно для вознаграждения?',
  when_receive_commissions_title: 'Когда я получу вознаграждение?',
  when_receive_commissions_content: 'Каждый месяц, за предыдущий месяц. Оно поступает в ваш кошелёк.',
  distributor_benefit_title: 'Что получают дистрибьюторы?',
  commissions_old_referral_title: 'Что будет с вознаграждением за приглашения?',
  commissions_old_referral_content: 'Оно остаётся. Доход дистрибьютора к нему прибавляется.',

  // Stories and questions about a lesson
  stories_of_enlightenment: 'Истории',
  share_story_of_enlightenment_placeholder: 'Чему вас научил этот урок?',
  submit_sharing: 'Отправить',
  require_content: 'Сначала напишите что-нибудь.',
  sharing_stories: 'Истории',
  sharing_questions: 'Вопросы',
  sharing_your_story: 'Ваша история',
  sharing_your_question: 'Ваш вопрос',
  sharing_log_in: 'Войти, чтобы читать и писать об этом уроке',
  sharing_finish_lesson_first: 'Завершите этот урок, чтобы написать свою историю.',
  sharing_pending: 'Пока мы это не прочитали, текст видите только вы.',
  sharing_like: 'Нравится',
  sharing_liked: 'Вам нравится',
  sharing_reply: 'Ответить',
  // The noun "пользователю" carries the dative ending, which lets the username stand unchanged
  // after it. Without that noun the name itself would have to be declined.
  sharing_reply_to: ({ username }: Values<'username'>) => `Ответ пользователю ${username}`,
  share_course: 'Поделиться курсом',

  // Points
  credit_user_get_points: 'Как получить баллы',
  credit_user_received_points: 'Полученные баллы',
  credit_user_points: 'Баллы',
  credit_user_available: 'У вас есть',
  credit_user_accumulate: 'Проходите уроки и пишите о них, чтобы получать больше баллов.',
  credit_user_how_to_get_points: 'Что вы делаете',
  credit_user_points_will_be_received: 'Вы получаете',
  credit_user_complete_lession: 'Пройти урок',
  credit_user_complete_lession_approved_enlightenement: 'Пройти урок и написать историю, которую одобрят',
  credit_user_complete_lession_approved_question: 'Пройти урок и задать вопрос, который одобрят',
  credit_user_exchange_points_for_kovra: 'Обменять баллы на KOVRA',
  redeem: 'Обменять',
  request_successfully: 'Готово. KOVRA в вашем кошельке.',
  credit_own_points: 'Ваши баллы',
  credit_spent_points: 'Обменянные баллы',
  credit_none_earned: 'Баллов пока нет. Пройдите урок, чтобы получить первые.',
  credit_none_spent: 'Вы ещё не обменивали баллы.',
  credit_points_to_swap: 'Сколько баллов обменять',
  credit_kovra_you_get: 'Вы получите',
  // Points is the amount about to be exchanged, not the balance: choosing 200 out of 500 gives
  // "Обменять баллы: 200".
  credit_swap_points: ({ points }: Values<'points'>) => `Обменять баллы: ${points}`,
  // Points here is the balance, not the amount that was refused. With 300 points and a request for
  // 500, pass 300; passing 500 would tell people they own what they asked for.
  credit_too_many_points: ({ points }: Values<'points'>) => `Это больше, чем у вас есть. Ваши баллы: ${points}`,
  // Points is the smallest amount allowed, again not what was entered: with a minimum of 100 and
  // an entry of 40, pass 100.
  credit_too_few_points: ({ points }: Values<'points'>) => `Наименьшее число баллов для обмена: ${points}.`,

  // Chat
  away: 'Нет на месте',
  search_user: 'Найти дистрибьютора',
  search_user_nobody: 'В вашей сети нет никого с таким именем.',
  chat_choose: 'Выберите чат или найдите, кому написать.',
  chat_list_empty: 'Сообщений пока нет.',
};
