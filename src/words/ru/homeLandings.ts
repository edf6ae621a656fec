/*
 * Holds the Russian wording for the landing pages: a general one filled in with a country and
 * currency, one for swapping a pair of currencies, one for South Africa, and a short set about a
 * chain. Entries that take values are functions returning text; the rest are fixed strings.
 */
import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `Покупайте и продавайте биткоины за ${currency}`,
  // As a labelled item the country keeps its dictionary form, so no declined name is needed in the
  // middle of the paragraph.
  landing_hero_text: ({ country }: Values<'country'>) =>
    `Сделки напрямую с людьми. Страна: ${country}. Мы держим криптовалюту продавца в резерве, пока оплата не подтверждена.`,
  landing_points_title: 'Почему сделки заключают здесь',
  landing_points_text: 'Сначала вы видите цену и на каждом шаге знаете, где ваши деньги.',
  landing_locked_title: 'Криптовалюта в резерве',
  landing_locked_text:
    'Когда вы покупаете, мы берём криптовалюту продавца в резерв. Она переходит к вам, как только продавец подтвердит вашу оплату.',
  landing_payment_title: 'Платите как обычно',
  // «деньгами» takes the instrumental ending that the sentence calls for, which leaves the
  // currency unchanged after it, as in «деньгами KES».
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `Банковским переводом или деньгами ${currency} из кошелька Vantorix.`,
  landing_support_title: 'Вам ответят',
  landing_support_text:
    'Служба поддержки на связи днём и ночью. Если стороны не согласны, она изучает доказательства и принимает решение.',
  // Order carries the meaning: what is given comes before «на», what is received after it. BTC and
  // USDT give «BTC на USDT».
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency} на ${destination}`,
  landing_swap_text: 'Введите сумму и узнайте, что вы за неё получите сейчас.',
  landing_swap_give: 'Вы отдаёте',
  landing_swap_get: 'Вы получаете около',
  landing_swap_turn: 'Поменять местами',
  // Keeps the same order as the title above, so both must be given the pair the same way round.
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `Обменять ${currency} на ${destination}`,
  landing_buy: 'Купить биткоины у людей',
  landing_reviews_title: 'Что о нас говорят',
  landing_reviews_text: 'Написано на других сайтах, где мы ни на что не влияем.',
  // Putting the noun before the colon avoids matching it to the number, since 1, 4 and 5 would
  // each need a different form. The top of the scale, 5, is fixed in the text.
  review_stars: ({ stars }: Values<'stars'>) => `Звёзд: ${stars} из 5`,
  landing_closing_text:
    'Чтобы создать аккаунт, достаточно адреса почты. Перед сделками с людьми нужно подтвердить номер телефона и личность.',

  // South Africa. These stay English in every language.
  landing_za_support_title: 'Поддержка 24/7',
  landing_za_news_title: 'Хотите больше новостей и знаний о рынке?',
  landing_za_news_button: 'Блог Vantorix',
  landing_za_community_title: 'Хотите больше общения?',
  landing_za_community_button: 'Присоединиться к сообществу',
  landing_za_chat_title: 'Нужна дополнительная помощь?',
  landing_za_chat_button: 'Чат 24/7',
  landing_za_one_click: 'Всего одно нажатие',
  landing_za_join: 'Присоединяйтесь к сообществу пользователей из Южной Африки',

  // Our own chain
  chain_introduction: 'О KOVRA',
  chain_mine: 'Майнинг KOVRA',
};
