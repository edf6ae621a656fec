/*
 * Holds the Russian wording for the home page: the welcome, the price lists, the product cards,
 * the community links, the price alerts and the fund shared with a partner app. Fixed wording is a
 * plain string, while a sentence with a currency, country, coin, pair or price in it is a function
 * that takes one object and returns text. No entry here returns markup, so the results can also go
 * where only a string fits. The promise that the seller's crypto is held until payment is
 * confirmed appears twice, in home_fact_locked and in the card for trading with people, and a
 * change to one has to be repeated in the other.
 */
import type { Translated, Values } from '@/i18n/table';
import type { home as english } from '../en/home';

/** The front page, coin prices and price alerts. */
export const home: Translated<typeof english> = {
  // The top of the page
  home_welcome: ({ currency }: Values<'currency'>) => `Покупайте и продавайте криптовалюту за ${currency}`,
  // The country follows a label and a colon, so it stays in its dictionary form. Written into the
  // sentence, it would need the prepositional case: «Кения» would become «в Кении», and a value
  // dropped in unchanged could not do that. With Кения the line reads «Сделки с людьми. Страна:
  // Кения». Keep this shape when rewording, unless the caller starts to pass declined names.
  home_people: ({ country }: Values<'country'>) => `Сделки с людьми. Страна: ${country}`,
  home_fact_locked: 'Мы держим криптовалюту продавца в резерве, пока оплата не подтверждена',
  home_fact_fast: 'Большинство сделок занимает меньше получаса',
  home_fact_support: 'Если что-то пошло не так, решает поддержка',
  home_buy: 'Купить',
  home_sell: 'Продать',
  home_see_offers: 'Смотреть объявления',

  // Coin prices
  swing_coin_list: 'Курсы криптовалют',
  popular_coin_list: 'Популярные',
  gainers_coin_list: 'Растут',
  losers_coin_list: 'Падают',
  coin_list_label_coin: 'Монета',
  coin_list_label_view_all_coins: 'Все монеты',
  twenty_four_hour: '24 ч',
  coin_list_one_day_volume: 'Объём за 24 ч',
  coin_list_seven_days: '7 дней',
  coin_list_none: 'Сегодня здесь нет монет',
  coin_list_not_found: 'Монета не найдена',

  // What Vantorix offers
  promoted_trade_title: 'Сделки',
  promoted_trade_subtitle: 'Покупка, продажа и обмен',
  promoted_earn_title: 'Доход',
  promoted_earn_subtitle: 'Зарабатывайте на криптовалюте',
  promoted_none: 'В вашей стране здесь пока ничего нет',
  product_section_homepage_widget_lending_title: 'Занять и дать в долг',
  product_section_homepage_widget_lending_subtitle: 'Занимайте под залог криптовалюты, не продавая её',
  product_section_homepage_widget_gamehub_title: 'Игры',
  product_section_homepage_widget_gamehub_subtitle: 'Играйте в небольшие игры и выигрывайте криптовалюту',
  product_section_homepage_widget_landing_title: 'Сделки с людьми',
  product_section_homepage_widget_landing_subtitle:
    'Мы держим криптовалюту продавца в резерве, пока оплата не подтверждена',
  product_section_homepage_widget_swap_title: 'Обмен криптовалюты',
  product_section_homepage_widget_swap_subtitle: 'Одна монета на другую за секунды',
  product_section_homepage_pool_list_title: 'Пулы ликвидности',
  product_section_homepage_pool_list_subtitle: 'Получайте долю комиссий за обмен',
  product_section_homepage_artuvo_launchpad_title: 'Творческие проекты',
  product_section_homepage_artuvo_launchpad_subtitle: 'Доля в доходе фильмов, музыки и искусства',
  product_section_homepage_reward_center_title: 'Награды',
  product_section_homepage_reward_center_subtitle: 'Ваши ваучеры и что вы за них получаете',
  product_section_homepage_recurring_buy_title: 'Регулярная покупка',
  product_section_homepage_recurring_buy_subtitle: 'Покупайте понемногу каждый день, неделю или месяц',
  product_section_homepage_widget_express_title: 'Купить и продать мгновенно',
  product_section_homepage_widget_express_subtitle: 'Введите сумму и заключите сделку с нами за секунды',
  product_section_homepage_widget_buy_sell_usd_title: 'Покупка и продажа за доллары США',
  product_section_homepage_widget_buy_sell_usd_subtitle: 'Объявления людей со всего мира',
  product_section_homepage_widget_gift_card_title: 'Подарочные карты',
  product_section_homepage_widget_gift_card_subtitle: 'Обменивайте подарочные карты на криптовалюту',
  product_section_homepage_promoted_trading_title: 'Сделки',
  product_section_homepage_promoted_trading_subtitle: 'Все способы купить, продать и обменять',
  product_section_homepage_promoted_earn_title: 'Доход',
  product_section_homepage_promoted_earn_subtitle: 'Все способы заработать на криптовалюте',

  // News and community
  register_now: 'Создать аккаунт',
  home_start_trading_title: 'Готовы к первой сделке?',
  home_start_trading_cta: 'Начать',
  mrv_community_join: 'Присоединяйтесь к сообществу',
  mrv_comumutiy_channel: 'Выберите удобный канал',
  mrv_community_follower_title: 'Подписчики',
  mrv_community_follower_des: 'читают наши новости каждый день',
  mrv_community_member_title: 'Участники',
  mrv_community_member_des: 'общаются в наших группах',
  mrv_community_email_title: 'Подписчики рассылки',
  mrv_community_email_des: 'получают наши письма',
  mrv_community_trustpilot_title: 'Отзывы',
  mrv_community_trustpilot_des: 'от людей, которые заключают здесь сделки',

  // Price alerts
  button_create: 'Создать',
  price_alert_create: 'Создать оповещение о цене',
  alert_price: 'Цена для оповещения',
  name: 'Название',
  // The coin comes first and nothing governs its case, so a code or a full name can be passed as
  // it is: BTC gives «BTC сейчас». The price itself is not part of the text and has to be shown
  // beside it.
  price_alert_now: ({ coin }: Values<'coin'>) => `${coin} сейчас`,
  price_alert_which_price:
    'Это рыночная цена, по ней и приходят оповещения. В сделке вы можете заплатить немного больше или получить немного меньше.',
  price_alert_rises: 'Когда вырастет до',
  price_alert_drops: 'Когда упадёт до',
  // «Удалено» is impersonal and agrees with nothing, so it fits whatever pair follows the colon.
  // The pair and the price are joined only by a comma, and no currency is added, so the price must
  // arrive already formatted. With BTC/USDT and 65 000 the line reads «Удалено: BTC/USDT, 65 000».
  // The next entry, «Вернуть», is worded to follow this message.
  price_alert_deleted: ({ pair, price }: Values<'pair' | 'price'>) => `Удалено: ${pair}, ${price}`,
  price_alert_undo: 'Вернуть',
  price_alert_none: 'Оповещений о ценах пока нет. Введите цену выше, и мы сообщим, когда она будет достигнута.',

  // The savings fund
  fund_vantorix_cooperate_with_mirvalo: 'Vantorix и Mirvalo',
  fund_vantorix_investing_with_350_cryptocurrencies: 'Инвестируйте в 350 монет',
  fund_instant_usdt_transfer_zero_fee: 'Мгновенные переводы USDT между двумя приложениями без комиссии',
  fund_join_mirvalo_community: 'Присоединяйтесь к сообществу Mirvalo',
  fund_scan_to_download: 'Отсканируйте, чтобы скачать',
  fund_ios_and_android: 'Для iPhone и Android',
};
