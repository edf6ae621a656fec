/*
 * Holds the Russian wording for promotional campaigns: a friends' race, a prize wheel, coupons,
 * gift boxes, community pages and an investment contest. Fixed texts are plain strings; texts with
 * changing values are functions that insert ready-formatted values into a template literal, and
 * two contest banners are functions returning markup. Nothing is calculated or formatted here, so
 * currency signs, dates and number grouping must be settled before a value is passed in. Several
 * prizes, shares and time limits are written straight into the fixed texts, so a change in
 * campaign terms may need edits both here and where the values are produced.
 */
import type { Translated, Values } from '@/i18n/table';
/** Campaigns, each with texts of its own. */ import { VText } from '@/ui/kit/VText';
import type { campaigns as english } from '../en/campaigns';

/**
 * Typed against the English campaigns table, which is imported as a type only, so that import
 * brings no English text into the running program. When a key or placeholder is renamed, the
 * English table, this one and the callers need to move together. Terms that appear more than once,
 * such as the level 2 identity check, should be searched for across the whole table before one of
 * them is reworded.
 */
export const campaigns: Translated<typeof english> = {
  // Playing
  request_switch_new_version: 'Обновите приложение, чтобы играть в эту игру.',

  // Friendship race
  race_title: 'Гонка друзей',
  race_text:
    'Когда приглашённые вами друзья обменивают криптовалюту, вы продвигаетесь вперёд. Чем больше они обменивают, тем дальше вы уедете.',
  race_swap: 'Обменять сейчас',
  race_rules: 'Как устроена гонка',
  // Russian nouns change with the number: 1 друг, 2 друга, 5 друзей. Putting the count after a
  // label avoids choosing a form, so "Друзей: 1" and "Друзей: 5" both work, and zero reads
  // naturally too. Turning this into a full sentence would require plural handling.
  race_friends: ({ count }: Values<'count'>) => `Друзей: ${count}`,
  // Says that the reward is already in the wallet, so it suits an amount that has been paid out,
  // not one that is still expected. The currency must be part of the amount, since the text names
  // none.
  race_reward: ({ amount }: Values<'amount'>) => `Ваша награда, уже в кошельке: ${amount}`,

  // Lucky wheel
  wheel_title: 'КОЛЕСО УДАЧИ',
  wheel_open: 'Показать колесо',
  wheel_spin: 'Крутить колесо',
  // Whatever is passed lands after the colon as it is. Several gifts should be joined into one
  // readable string first, because an array in a template literal comes out with bare commas, such
  // as "R70,R100".
  wheel_gifts: ({ gifts }: Values<'gifts'>) => `Подарки на колесе: ${gifts}`,
  wheel_has_turn: 'Сегодня у вас есть попытка.',
  wheel_no_turn: 'На сегодня попыток не осталось. Возвращайтесь завтра.',
  // The percent sign is part of the text, so the value is a whole-number style share: 20 gives
  // "20% – ваши", while a fraction such as 0.2 would be shown as "0.2%". The same condition
  // appears in spin_part_kyc with 20% written in, so a new split has to be changed there as well.
  wheel_part_kyc: ({ percent }: Values<'percent'>) => `${percent}% – ваши, когда личность подтверждена до уровня 2.`,
  // Counterpart of the identity share, released by selling cryptocurrency for rand. The fixed text
  // in spin_part_sale gives this part as 80%, which together with the 20% for identity makes 100%.
  // Shares passed to these two entries should add up in the same way.
  wheel_part_sale: ({ percent }: Values<'percent'>) => `${percent}% – ваши, когда вы продадите криптовалюту за рэнды.`,
  // For a share that has already been credited. Unlike the two entries above it names no
  // condition, so it can stand for either part once that part is paid.
  wheel_part_paid: ({ percent }: Values<'percent'>) => `${percent}% уже в вашем кошельке.`,
  // The time comes after "до", so it must be in a form that fits the preposition, such as "18:00"
  // or "5 мая, 18:00". The fixed text in spin_step_3 gives the period as 24 hours after the gift
  // is received, so the moment passed here has to agree with that period.
  wheel_parts_until: ({ time }: Values<'time'>) =>
    `У вас есть время до ${time}. После этого недостающую часть получить нельзя.`,
  wheel_next_kyc: 'Подтвердить личность',
  wheel_next_sale: 'Продать криптовалюту за рэнды',
  solvira_win_gift_title: 'Ваш выигрыш',
  solvira_unlock_des: 'Он в вашем кошельке.',
  solvira_unlock_reward_now: 'Открыть кошелёк',

  // Every campaign
  load_more: 'Показать ещё',
  solvira_register_with_email: 'Создать аккаунт по почте',

  // Coupons
  coupon_code: 'Код купона',
  coupon_code_required: 'Введите код купона.',
  coupon_use: 'Применить купон',
  coupon_use_successfully: 'Купон применён. То, что вы получили, в кошельке.',
  coupon_log_in: 'Войти, чтобы применить купон',
  // The sentence adds its own full stop after the date. A Russian long date that ends in "г."
  // would therefore end in two stops. The month also has to be in the genitive, as in "до 5 мая".
  coupon_until: ({ date }: Values<'date'>) => `Купоны действуют до ${date}.`,
  coupon_over: 'Эта акция закончилась. Её купоны больше не действуют.',
  coupon_rules: 'Что вы получите',
  coupon_video: 'Смотреть видео',

  // Sell in May
  may_until: ({ date }: Values<'date'>) => `Участвовать можно до ${date}.`,
  may_daily: 'Коробки дня',
  may_trade: 'Коробки за сделки',
  // Uses a label and a number for the same reason as the friend count: the word for boxes would
  // otherwise need three forms. With 3 left it gives "Осталось открыть: 3".
  may_left: ({ count }: Values<'count'>) => `Осталось открыть: ${count}`,
  // The colon lets the value be a clock time, a date or a word like "завтра" without rewording the
  // sentence. When no further boxes will come there is no time to pass; may_last covers that case
  // with a fixed text.
  may_next: ({ time }: Values<'time'>) => `Новые появятся: ${time}.`,
  may_over: 'Эта акция закончилась. Ваш выигрыш в кошельке.',
  may_last: 'Новых больше не будет.',
  // The threshold is inclusive: "не меньше" means that a trade of exactly the least amount earns a
  // box. With least R500 and traded R200 the text asks for at least R500 and then reports R200 so
  // far. Someone with no trades needs a written zero such as R0, since an empty value would leave
  // the last sentence ending in a colon and a full stop.
  may_for_trades: ({ least, traded }: Values<'least' | 'traded'>) =>
    `Первая сделка с каждым человеком приносит коробку, если она не меньше ${least}. Объём ваших сделок пока: ${traded}.`,
  may_open: 'Открыть коробку',
  may_gifts: 'Ваши подарки',
  may_no_gifts: 'Пока нет. Выигрыш сразу поступает в кошелёк.',

  // Spin to win
  spin_business_title: 'Принимайте оплату криптовалютой',
  spin_to_win: 'Крутите и выигрывайте',
  spin_hero_text: 'Срочно нужны ZAR? Обменяйте криптовалюту прямо на ZAR за 2 секунды.',
  spin_join_community: 'Присоединиться к сообществу',
  spin_activities_title: 'У вас свой бизнес или вы работаете по найму?',
  spin_activities_text: 'Кем бы вы ни были, Vantorix помогает делать с деньгами больше. Смотрите советы ниже',
  spin_discover: 'Узнать сейчас',
  spin_handbook: 'Справочник по криптовалюте',
  spin_trusted_title: 'Они нам доверяют',
  spin_trusted_text: 'Мы очень рады, потому что наши клиенты довольны.',
  spin_about_title: 'Почему Vantorix',
  spin_about_1: 'Небольшой капитал',
  spin_about_1_text: 'Простые инвестиции всего от 1 USD',
  spin_about_2: 'Приложение',
  spin_about_2_text: 'Удобно даже для новичков',
  spin_about_3: 'Денежный кошелёк',
  spin_about_3_text: 'Покупайте и продавайте прямо за обычные деньги',
  spin_about_4: 'Форум',
  spin_about_4_text: 'Множество новостей и бесплатных знаний',
  spin_about_5: 'Рейтинг',
  spin_about_5_text: 'Оценка 4.7/5 на Trustpilot',
  spin_about_6: 'Поддержка',
  spin_about_6_text: 'Отзывчивая поддержка 24/7',
  spin_register_email: 'Регистрация по почте за 1 шаг',
  spin_rewards_how: 'Подробно о том, как получить приз',
  spin_no_turn:
    'На сегодня попыток не осталось. Возвращайтесь завтра и выполните все задания ниже, чтобы их заработать',
  spin_step_1: 'Шаг 1: Создайте новый аккаунт',
  spin_step_2: 'Шаг 2: Получите попытку со случайным подарком от R70 до R720',
  spin_step_3:
    'Шаг 3: За 24 часа после получения подарка пройдите KYC уровня 2 (обязательно) и впервые продайте криптовалюту за ZAR, чтобы получить бонус',
  spin_part_kyc: '*KYC уровня 2: открывает 20%',
  spin_part_sale: '*Продажа криптовалюты за ZAR: открывает 80%',
  wheel_subtitle: 'ПОДАРКИ НОВЫМ ДРУЗЬЯМ | КРУТИТЕ И ВЫИГРЫВАЙТЕ',
  spin_business_text: 'Клиенты платят телефоном. Вы получаете деньги в кошелёк.',
  spin_payday_title: 'Инвестируйте понемногу с каждой зарплаты',
  spin_payday_text: 'Выберите монеты и начните с суммы, которая у вас свободна.',
  spin_rand_title: 'Превратите криптовалюту в рэнды',
  spin_rand_text: 'До обмена вы видите, сколько получите с учётом комиссии.',

  // A handbook about coins
  handbook_get: 'Получить справочник',
  handbook_open: 'Открыть справочник',
  phone_is_required: 'Введите номер телефона.',
  phone_invalid: 'Введите только цифры, без пробелов и знаков.',
  solvira_crypto_handbook_op_1: 'Прежде чем начать',
  solvira_crypto_handbook_op_1_1: 'Что такое криптовалюта',
  solvira_crypto_handbook_op_1_2: 'Где её хранят',
  solvira_crypto_handbook_op_1_3: 'Почему меняются цены',
  solvira_crypto_handbook_op_2: 'Ваша первая криптовалюта',
  solvira_crypto_handbook_op_2_1: 'Как выбрать объявление',
  solvira_crypto_handbook_op_2_2: 'Как заплатить продавцу',
  solvira_crypto_handbook_op_2_3: 'Сколько это стоит',
  solvira_crypto_handbook_op_3: 'Сохраните то, что имеете',
  solvira_crypto_handbook_op_3_1: 'Ссылки для входа и коды',
  solvira_crypto_handbook_op_3_2: 'Как распознать обман',
  solvira_crypto_handbook_op_3_3: 'Что такое спор',
  solvira_crypto_handbook_op_4: 'Следующие шаги',
  solvira_crypto_handbook_op_4_1: 'Покупайте понемногу каждый месяц',
  solvira_crypto_handbook_op_4_2: 'Когда продавать',

  // Morvane
  mrv_intro_text: 'Узнавайте о криптовалюте, зарабатывайте на ней и растите вместе с теми, кто делает то же.',
  mrv_activities_title: 'Что можно делать',
  mrv_activities_content_post_one: 'Ответьте на вопрос под статьёй.',
  mrv_activities_title_two: 'Оцените статью',
  mrv_activities_content_post_two: 'Расскажите другим, что вы о ней думаете.',
  mrv_join_now: 'Присоединиться',
  mrv_comming_soon: 'Скоро',
  mrv_core_value_title: 'О чём это',
  mrv_core_values_01_des: 'Поймите, что покупаете, прежде чем купить.',
  mrv_slogan: 'Учиться – Зарабатывать – Расти',
  mrv_core_values_01_title: 'Учиться',
  mrv_core_values_02_title: 'Зарабатывать',
  mrv_core_values_03_title: 'Расти',
  mrv_core_values_02_des: 'Зарабатывайте на том, что знаете.',
  mrv_core_values_03_des: 'Идите дальше вместе с другими.',
  mrv_about_op_1: 'Начните с малого',
  mrv_about_op_1_sub: 'Начните с суммы, которая у вас свободна.',
  mrv_about_op_2: 'Одно приложение',
  mrv_about_op_2_sub: 'Покупайте, продавайте, обменивайте и инвестируйте в одном месте.',
  mrv_about_op_3: 'Ваша валюта',
  mrv_about_op_3_sub: 'Платите и получайте оплату в деньгах своей страны.',
  mrv_about_op_4: 'Форум',
  mrv_about_op_4_sub: 'Спрашивайте, отвечайте и читайте, чему научились другие.',
  mrv_about_op_5: 'Отзывы',
  mrv_about_op_5_sub: 'До сделки посмотрите, что другие говорят о человеке.',
  mrv_about_op_6: 'Поддержка',
  mrv_about_op_6_sub: 'Служба поддержки отвечает днём и ночью.',

  // Solvira
  solvira_confidence: 'Уверенность',
  solvira_self_control: 'Самообладание',
  solvira_earn_money: 'Заработок',
  solvira_intro_desc:
    'Для женщин, которые сами решают, что делать со своими деньгами. Узнавайте о криптовалюте, спрашивайте других, начинайте с малого.',
  solvira_join_fb: 'Мы в Facebook',
  solvira_featured_activities: 'Участвуйте',
  solvira_featured_activities_sub_one: 'О каждом мероприятии есть статья на нашем форуме.',
  solvira_featured_activities_sub_two: 'В ней сказано, как участвовать.',
  solvira_featured_activities_title: 'Фотоконкурс',
  solvira_content_post_one: 'Покажите на одном фото, что для вас значат собственные деньги.',
  solvira_content_post_two_title: 'Прямые эфиры',
  solvira_content_post_two: 'На ваши вопросы отвечают женщины, которые торгуют криптовалютой.',
  solvira_content_post_three_title: 'Колесо Solvira',
  solvira_content_post_three: 'Как оно работает и что можно выиграть.',
  solvira_join_now: 'Узнать как',
  solvira_core_value: 'Что важно для Solvira',
  solvira_core_value_sub: 'Знайте свои деньги и решайте сами.',
  solvira_core_value_intro_one: 'Узнайте слова и шаги, прежде чем что-либо потратить.',
  solvira_core_value_intro_two: 'Сначала решите, сколько у вас свободных денег, и не выходите за эту сумму.',
  solvira_core_value_intro_three: 'Продавайте по цене, которую выбираете сами, и заранее знайте комиссию.',
  solvira_crypto_handbook: 'Справочник по криптовалюте',
  solvira_about_op_1: 'С небольшой суммы',
  solvira_about_op_1_sub: 'Сколько – решаете вы.',
  solvira_about_op_2: 'На вашем телефоне',
  solvira_about_op_2_sub: 'Ваша криптовалюта и сделки, где бы вы ни были.',
  solvira_about_op_3: 'С вашим банком',
  solvira_about_op_3_sub: 'Платите и получайте оплату в своей валюте.',
  solvira_about_op_4: 'Вместе с другими',
  solvira_about_op_4_sub: 'Читайте и спрашивайте на нашем форуме.',
  solvira_about_op_5: 'С теми, кого выбрали вы',
  solvira_about_op_5_sub: 'Сначала прочитайте отзывы о человеке.',
  solvira_about_op_6: 'С поддержкой',
  solvira_about_op_6_sub: 'Служба поддержки отвечает днём и ночью.',

  // Investment contest
  investment_contest_title: 'Конкурс инвестиций',
  // Written as a function because parts of the sentence are bold, which a plain string cannot
  // carry. The source line break between "или" and "в команде" becomes a single space, as it lies
  // between words of the same text. A break placed right beside a bold tag would instead vanish
  // and join the words, so take care when rewrapping these lines.
  investment_contest_banner_program_describe: () => (
    <VText>
      <VText>
        Примите вызов нашего конкурса по торговле криптовалютой <VText bold>без всякого капитала</VText>. В одиночку или
        в команде вы можете выиграть <VText bold>настоящий приз больше 4,000 USD!</VText>
      </VText>
    </VText>
  ),
  // Repeats the prize of the banner text above in a shorter form. Both contain 4,000 USD as fixed
  // text and take no values, so a different prize has to be entered in each of them.
  investment_contest_banner_program_get_more: () => (
    <VText>
      <VText>
        Вложите <VText bold>0 USD</VText>, получите больше <VText bold>4,000 USD</VText>
      </VText>
    </VText>
  ),
  investment_contest_banner_program_join: 'Записаться',
  // The date follows a colon, so it can stand in any form, but the full stop is added here. A
  // missing value would not fail at run time: the template literal would print the word
  // "undefined" in the sentence.
  investment_contest_over: ({ date }: Values<'date'>) => `Этот конкурс закончился: ${date}.`,
  investment_contest_next: 'Можно записаться на следующий.',
  investment_contest_capital: 'Без собственных денег',
  investment_contest_capital_text: 'Все начинают с одинаковой суммы. Вносить её никому не нужно.',
  investment_contest_profit: 'Побеждает самая высокая прибыль в процентах',
  investment_contest_profit_text: 'У каждой недели свои таблицы, для людей и для команд.',
  investment_contest_risk: 'Прежде чем торговать своими деньгами',
  investment_contest_risk_text:
    'Цены падают так же быстро, как растут. То, что удалось в конкурсе, потом может стоить вам денег.',
  investment_contest_rule: 'Правила',
  investment_contest_rule_participants: 'Кто может участвовать',
  investment_contest_rule_participants_condition: 'все, у кого есть аккаунт Vantorix, в одиночку или в команде',
  investment_contest_rule_registration_period: 'Время записи',
  // A fragment in lower case without a full stop, like the participants' condition, so that it
  // reads as the value belonging to the registration period label: "до 5 мая". It gives just the
  // end of the period, not its start.
  investment_contest_rule_time_registration: ({ date }: Values<'date'>) => `до ${date}`,
  investment_contest_rule_learn_more: 'Все правила',
  investment_contest_boards: 'Таблицы лидеров',
  investment_contest_no_boards: 'Первая неделя ещё не началась.',
  investment_contest_board_users: 'Люди',
  investment_contest_board_teams: 'Команды',
  investment_contest_board_name: 'Имя',
  investment_contest_board_members: 'Участники',
  investment_contest_board_profit: 'Прибыль',
  investment_contest_team_challenge: 'Командное задание',
  investment_contest_team_challenge_challenge: 'Что сделать',
  investment_contest_team_challenge_reward: 'Что получит команда',
  investment_contest_team_challenge_invite_friend: 'Пригласить друга в команду',
  investment_contest_team_challenge_profit: ' (прибыль)',
  investment_contest_team_challenge_join_now: 'Записаться с командой',
  investment_contest_partner: 'Партнёры',
  investment_contest_about_us: 'О Vantorix',
  investment_contest_about_us_established: 'Люди заключают здесь сделки с криптовалютой с 2014 года.',
  investment_contest_about_us_trading_platform:
    'Мы держим криптовалюту продавца в резерве, пока оплата не подтверждена.',
  investment_contest_about_us_join_now: 'Записаться сейчас',
};
