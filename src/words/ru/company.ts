/*
 * Holds the Russian wording for the pages about the company, its trades, its apps, partners and
 * country pages, as one flat table from key to text. An entry is either a finished string or an
 * arrow function that takes one object of named values and returns the sentence with them filled
 * in, so a caller has to call those entries and can read the rest directly. The table is typed
 * against its English counterpart, which is imported as a type and so adds nothing at run time.
 * Two keys are themselves English sentences; since a key is how the text is found, their spelling
 * and full stop must stay exactly as they are.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/** Who we are, what we offer, and how to reach us. */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: 'Люди заключают сделки с людьми',
  // The same coin is printed twice, first as what the market deals in and then as what is held for
  // the seller, so 'BTC' gives "рынок BTC" and later "держим BTC продавца в резерве". Both places
  // need a form that doesn't change with Russian case, which a ticker gives and a declined noun
  // would not. The promise about the reserve is repeated in about_us_between_text and
  // escrow_lock_text, so a change to how trades are protected touches all three.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix – рынок ${coin} между людьми: они покупают и продают напрямую друг другу, а мы держим ${coin} продавца в резерве, пока оплата не подтверждена.`,
  vantorixGrowth:
    'Мы начали в 2014 году. Сегодня здесь заключают сделки во Вьетнаме, Нигерии, Южной Африке, Индии и других странах, каждый в своей валюте.',
  about_contact: 'Можно написать нам:',
  about_assistance: 'Если нужна помощь',
  about_law_enforcement: 'Для полиции и судов',
  about_marketing: 'Для прессы и партнёров',
  about_us_title: 'Ваши деньги, от человека к человеку',
  about_us_text:
    'Vantorix – рынок, где люди покупают и продают криптовалюту друг другу своими деньгами и через свой банк.',
  about_us_between_title: 'Мы стоим между покупателем и продавцом',
  about_us_between_text:
    'Криптовалюта продавца переходит в резерв до того, как покупатель заплатит. Покупатель получает её, когда продавец подтверждает оплату. Если что-то пошло не так, служба поддержки изучает доказательства обеих сторон и принимает решение.',
  our_story_in_number: 'Наша история в цифрах',
  years_in_business: 'Лет работы',
  trading_volume: 'Объём сделок',
  supported_countries: 'Страны',
  our_core_values: 'Что для нас важно',
  value_clear: 'Понятно',
  value_clear_text: 'До подтверждения вы видите цену, нашу комиссию и то, что получите.',
  value_fair: 'Честно',
  value_fair_text: 'Правила одни для всех, а при споре мы слушаем обе стороны.',
  value_careful: 'Бережно',
  value_careful_text: 'Вы подтверждаете каждый вывод, прежде чем он уйдёт из кошелька.',
  value_near: 'Рядом с вами',
  value_near_text: 'Ваша валюта, привычные вам способы оплаты и приложение, которое работает на простом телефоне.',
  about_us_fees_title: 'На чём мы зарабатываем',
  about_us_fees_text:
    'За часть того, что вы здесь делаете, мы берём комиссию. Вы видите её до подтверждения, а все наши комиссии собраны на одной странице.',
  about_us_fees_link: 'Все комиссии',
  about_us_rules_title: 'Правила, которые можно прочитать',
  about_us_rules_text:
    'Что мы обещаем, о чём просим вас, что делаем с вашими данными и как не пропускаем краденые деньги.',
  cano_h1_careers: 'Работайте с нами',
  join_our_team: 'Присоединиться к команде',
  join_our_team_description: 'Мы строим биржу, которой люди доверяют свои деньги. Посмотрите, где вы могли бы помочь.',

  // How a trade is protected
  escrowedCanoTitle: 'Защита сделки',
  escrow_intro: 'Пока покупатель платит, криптовалюта у нас, и ни одна из сторон не может ею распоряжаться.',
  escrow_lock: 'Криптовалюта в резерве',
  escrow_lock_text:
    'Сначала мы берём криптовалюту продавца в резерв, и только потом покупатель видит, куда платить. Продавец не может ни потратить её, ни вывести.',
  escrow_pay: 'Покупатель платит продавцу',
  escrow_pay_text:
    'Деньги идут напрямую от одного к другому, способом из объявления. В сделке указаны счёт, точная сумма и время на оплату.',
  escrow_release: 'Продавец передаёт криптовалюту',
  escrow_release_text:
    'Когда деньги пришли, продавец подтверждает это, и криптовалюта оказывается в кошельке покупателя.',
  escrow_trouble: 'Если что-то пошло не так',
  escrow_unpaid: 'Покупатель не платит',
  escrow_unpaid_text:
    'Когда время выходит, сделка отменяется, и криптовалюта возвращается к продавцу. Поэтому, если вы покупаете, отмечайте сделку оплаченной сразу после перевода денег.',
  escrow_unreleased: 'Продавец не передаёт криптовалюту',
  escrow_unreleased_text:
    'Откройте спор. Криптовалюта останется в резерве, пока служба поддержки изучает доказательства обеих сторон и принимает решение.',
  escrow_limits: 'От чего мы не можем защитить',
  escrow_limits_text:
    'Переданную криптовалюту нельзя вернуть. Поэтому сначала проверьте свой банковский счёт: снимок экрана или сообщение ничего не доказывают. А то, о чём вы договорились вне чата сделки, при споре не учитывается.',
  escrow_rules: 'Прочитать правила сделок',

  // What we offer
  product_market_title: 'Покупка и продажа',
  product_market_tagline: 'У настоящих людей, за свои деньги',
  // Currency follows "объявления в", so 'VND' reads "Сравнивайте объявления в VND". A code fits
  // because it needs no ending, while a currency name would have to arrive already declined. The
  // end of the sentence keeps the order told in the escrow texts: coins are handed over after the
  // seller confirms the payment, not when the buyer sends it.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `Сравнивайте объявления в ${currency}, платите, как вам удобно, и получайте криптовалюту, когда продавец подтвердит оплату.`,
  explore_now: 'Посмотреть',
  explore_more: 'Ещё',
  convert_everything_instantly: 'Превратите одну монету в другую',
  swap_product_description: 'Вы видите цену и комиссию до подтверждения.',
  liquidity: 'Пулы',
  boost_your_passive_income: 'Получайте долю комиссий за обмен',
  liquidity_product_description:
    'Внесите криптовалюту в пул. Чем больше в нём обменов, тем больше вы зарабатываете. Цены могут и пойти против вас.',
  borrow_and_lend_crypto_in_a_second: 'Давайте криптовалюту в долг или занимайте под её залог',
  lending_product_description:
    'Дайте в долг то, что у вас есть, и получайте проценты или используйте это как залог для займа.',
  wallet: 'Кошелёк',
  safely_store_your_crypto: 'Вся ваша криптовалюта в одном месте',
  wallet_product_description: 'Вносите, выводите и отправляйте криптовалюту и следите за её стоимостью.',

  // The apps
  vantorix_apps: 'Vantorix на вашем телефоне',
  trade_anytime_anywhere: 'Заключайте сделки где угодно',

  apps_scan: 'Отсканируйте это телефоном',
  apps_google_play: 'Скачать в Google Play',
  apps_app_store: 'Скачать в App Store',
  apps_already_here: 'Вы уже в приложении.',

  // The press
  canoTitleMedia: 'Что пресса пишет о Vantorix',
  exchangesListedOn: 'Где публикуются наши цены',
  press_none: 'Статей пока нет. Когда пресса напишет о нас, вы сможете прочитать это здесь.',
  media_contact: 'Для прессы',
  media_contact_text: 'Есть вопрос или хотите поговорить с кем-то из нас? Напишите нам:',
  vantorix_in_the_news: 'Vantorix в новостях',
  vantorix_in_media: 'Что пишет пресса',
  vantorix_in_media_description: 'Прочитайте, что о нас говорят другие.',

  // Reaching us
  love_to_hear_from_you: 'Мы рады, когда нам пишут.',
  contact_address: 'Адрес',
  email: 'Почта',
  contact_phone_number: 'Номер телефона',

  // Partners
  partners_intro: 'Хотите работать с нами? Расскажите, кто вы и что предлагаете.',
  partners_name: 'Ваше имя',
  partners_name_missing: 'Введите имя.',
  partners_company: 'Компания (необязательно)',
  partners_message: 'Что вы предлагаете',
  partners_message_missing: 'Напишите, о чём речь.',
  'Thanks for your message. We will contact you shortly for further discussion.':
    'Спасибо за сообщение. Скоро мы свяжемся с вами, чтобы всё обсудить.',
  'Internal server error': 'Ошибка на сервере',
  partner_program_title: 'Приводите людей в Vantorix',
  partner_program_text:
    'Вы пишете, преподаёте или ведёте сообщество? Присоединяйтесь к программе, и наша партнёрская команда напишет вам, что мы можем сделать вместе.',
  partner_program_join: 'Присоединиться к программе',
  partner_program_joined: 'Вы наш партнёр',
  partner_program_joined_text: 'У нашей партнёрской команды есть ваша почта, вам напишут.',

  // A country's own page
  register_enjoy_0_fees: 'Создать аккаунт',
  country_pay_with: 'Купить за:',
  country_others: 'Другие страны:',
  converter_note: 'По сегодняшнему курсу. В каждом объявлении своя цена.',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `Биткоин в ${currency}`,
  // One value fills three places with different grammar: "ваши USD стоят", "переводит USD в
  // биткоины" and "биткоины в USD". A currency code reads correctly in all of them; a name in a
  // single case would break at least one, and the plural "ваши ... стоят" would clash with a
  // singular name. Bitcoin is written into the words, so this text can't serve a converter for
  // another coin.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `Узнайте, сколько ваши ${currency} стоят в биткоинах. Калькулятор переводит ${currency} в биткоины и биткоины в ${currency} по текущему курсу.`,
  // Heads the list that popular_price_conversions_desc explains, so both should be given the same
  // currency. With 'EUR' it reads "Цены биткоина в EUR".
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `Цены биткоина в ${currency}`,
  // Promises today's rate and popular amounts, which the function can't check: it puts the
  // currency into the sentence and nothing more. The figures shown with it have to match that
  // promise.
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `Сколько биткоин стоит в ${currency} по сегодняшнему курсу, для самых популярных сумм.`,
  // The direction lies entirely in which name holds which value: from 'BTC' and to 'USD' gives
  // "BTC в USD", and exchanging the two gives "USD в BTC". As no coin is written into the text,
  // one entry covers both directions. The values are passed by name, so their order in the object
  // doesn't matter.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} в ${to}`,
  // The amount and the coin are fixed in the words, so with 'INR' this reads "1 BTC в INR по дням"
  // and the figures beside it must be prices of one whole bitcoin. The key speaks of a week, but
  // the text says just "by day" and would stay true for a longer or shorter run of days.
  converter_week: ({ currency }: Values<'currency'>) => `1 BTC в ${currency} по дням`,
};
