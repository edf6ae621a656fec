/*
 * Holds Russian page titles and descriptions in one object typed against the English table of the
 * same name. An entry is either a finished string or a function that sets a currency, coin or
 * country into a sentence, so a caller must call the second kind with named values before it has
 * any text. The title and description of a page are separate entries tied together only by the
 * tail of their keys, and some pages have just a description here. Both imports bring in types
 * alone and vanish when compiled, so loading this table does not load the English one.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationHeads as english } from '../en/navigationHeads';

/** What search engines and link previews are told. It is loaded with the code that tells them. */
export const navigationHeads: Translated<typeof english> = {
  // The currency goes in exactly as passed, after «за», which asks for the accusative. A code
  // reads well unchanged: RUB gives «покупка и продажа криптовалюты за RUB». A written-out name
  // would have to arrive already declined.
  cano_title_home: ({ country_currency }: Values<'country_currency'>) =>
    `Vantorix: покупка и продажа криптовалюты за ${country_currency}`,
  // The country stands alone after «Страна:» because a preposition would change its ending:
  // Казахстан would have to become «в Казахстане», and the value is inserted as it comes. The last
  // sentence is repeated word for word in two other descriptions of this table, so a change to
  // that promise belongs in all three.
  cano_desc_home: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Покупайте и продавайте биткоины и другую криптовалюту за ${country_currency}. Страна: ${country_name}. Мы держим криптовалюту продавца в резерве, пока оплата не подтверждена.`,
  // With BTC and KZT this gives «Купить и продать BTC за KZT». Only the title takes values; the
  // description paired with it is a fixed string and must not be called.
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `Купить и продать ${coin} за ${country_currency}`,
  cano_desc_root_landing:
    'Сравнивайте объявления настоящих людей и платите, как вам удобно. Мы держим криптовалюту продавца в резерве, пока оплата не подтверждена.',
  cano_title_gift_cards: 'Купить и продать биткоины за подарочные карты',
  cano_desc_gift_cards: 'Обменивайте подарочные карты на биткоины с людьми, о которых можно прочитать отзывы.',
  // The colon keeps the country in its dictionary form, whatever its gender or number.
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) =>
    `Покупка и продажа криптовалюты: ${country_name}`,
  // Here the country closes the text and the full stop is already written, so the value must not
  // bring its own.
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Покупайте и продавайте криптовалюту за ${country_currency}. Страна: ${country_name}.`,
  // «для» asks for the genitive, which a currency code does not show: USD gives «Калькулятор
  // криптовалют для USD».
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Калькулятор криптовалют для ${country_currency}`,
  // No rate is passed in or quoted, so the text stays true while prices move.
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Узнайте, сколько ваша криптовалюта стоит в ${country_currency} прямо сейчас.`,
  cano_title_forum_all: 'Форум Vantorix',
  cano_desc_forum_all: 'Новости, руководства и вопросы о криптовалюте от сообщества Vantorix.',
  cano_title_forum_news: 'Новости криптовалют',
  cano_desc_forum_news: 'Что происходит на рынке криптовалют, простыми словами.',
  cano_title_forum_knowledge: 'Учимся разбираться в криптовалюте',
  cano_desc_forum_knowledge: 'Короткие руководства о криптовалюте, кошельках и безопасных сделках.',
  cano_title_forum_discussion: 'Что спрашивают о криптовалюте',
  cano_desc_forum_discussion:
    'Вопросы и истории людей, которые каждый день покупают, продают и используют криптовалюту.',
  cano_title_forum_blog: 'Блог Vantorix',
  cano_desc_forum_blog: 'Как у нас всё устроено: рассказывают те, кто это делает.',
  cano_title_forum_announcement: 'Объявления Vantorix',
  cano_desc_forum_announcement: 'Что нового, что меняется и когда мы отвечаем.',
  cano_title_forum_game: 'Загадки о криптовалюте',
  cano_desc_forum_game: 'Короткие загадки о монетах, адресах и ценах. Пишите свои догадки под ними.',
  cano_title_forum_fendara: 'Fendara: криптовалюта для начинающих',
  cano_desc_forum_fendara: 'Короткие уроки о криптовалюте, от первой покупки до первого обмена.',
  cano_title_forum_artuvo: 'Artuvo: о творческих проектах',
  cano_desc_forum_artuvo: 'Что вы получаете, когда у вас есть доля в доходе фильма, песни или картины.',
  cano_title_forum_go_solvira: 'Solvira',
  cano_desc_forum_go_solvira: 'Новости о Solvira.',
  cano_title_forum_go_spin_to_win: 'Колесо призов',
  cano_desc_forum_go_spin_to_win: 'Как работает колесо и за что при выигрыше никогда не платят.',
  cano_title_forum_distributor: 'Для дистрибьюторов',
  cano_desc_forum_distributor: 'Как рассказывать другим о криптовалюте и что обещать.',
  cano_desc_kovra_ref_link: 'Майните KOVRA на телефоне бесплатно. Приглашайте друзей и зарабатывайте вместе больше.',
  cano_title_invest_landing: 'Инвестиции в криптовалюту',
  cano_desc_invest_landing: 'Выберите монету, выберите сумму и следите за инвестицией в одном месте.',
  cano_title_swap_landing: 'Обмен криптовалюты',
  cano_desc_swap_landing: 'Меняйте одну монету на другую за секунды. Комиссию вы видите до подтверждения.',
  cano_title_pool: 'Пулы ликвидности',
  cano_desc_pool: 'Внесите криптовалюту в пул и получайте долю его комиссий за обмен.',
  // The value is named currency here, not country_currency as in the entries above. Passing an
  // object made for those would print «undefined» in the title.
  fiat_agency_title: ({ currency }: Values<'currency'>) => `Стать агентом по ${currency}`,
  // The currency follows two verbs that both take the accusative, so one undeclined code serves
  // both.
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `Помогайте людям вносить и выводить ${currency}. Вы выбираете цену, а разница остаётся вам.`,
  cano_title_root_lending: 'Занять и дать в долг',
  cano_desc_root_lending: 'Занимайте под залог криптовалюты, не продавая её, или давайте в долг под проценты.',
  cano_desc_root_careers: 'Открытые вакансии в Vantorix. Приходите работать с нами.',
  cano_desc_root_press: 'Новости, факты и фото о Vantorix для прессы.',
  cano_desc_root_postDetails: 'Статья с форума Vantorix.',
  cano_seo_title_root_about: 'О Vantorix: кто управляет биржей',
  // The country is a sentence of its own between two others, so an empty value would leave a bare
  // «Страна: .» in the middle of the description.
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `Vantorix – рынок, где люди покупают и продают криптовалюту друг другу. Страна: ${country_name}. Узнайте, кто им управляет и как с нами связаться.`,
  cano_title_root_quick_buy_sell: 'Быстрая покупка и продажа',
  cano_desc_root_quick_buy_sell: 'Введите сумму, и мы найдём для вас лучшую цену.',
  cano_title_artuvo: 'Artuvo: инвестиции в творческие проекты',
  cano_desc_artuvo: 'Получайте долю дохода фильмов, музыки и искусства с NFT на Artuvo.',
  cano_title_gamehub: 'Игры: играйте и зарабатывайте',
  cano_desc_gamehub: 'Играйте в небольшие игры и выигрывайте криптовалюту.',
  cano_desc_contact_us: 'Как связаться с Vantorix: адрес, почта и телефон.',
  cano_desc_root_partners: 'Работайте с Vantorix: расскажите, кто вы и что предлагаете.',
  cano_desc_root_apps_download: 'Скачайте приложение Vantorix на телефон и заключайте сделки где угодно.',
  cano_desc_root_escrowService:
    'Мы держим криптовалюту продавца в резерве, пока оплата не подтверждена. Как это работает и что делать, если что-то пошло не так.',
  vantorix_products_explain: 'Что можно делать с криптовалютой и деньгами на Vantorix.',
  cano_title_aml: 'Политика противодействия отмыванию денег',
  cano_desc_aml: 'Как Vantorix не пропускает краденые и незаконные деньги.',
};
