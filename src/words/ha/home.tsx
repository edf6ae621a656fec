/*
 * Provides the Hausa text of the front page, from the welcome line and coin lists to product
 * cards, community figures, price alerts and the savings fund. Entries are independent: fixed
 * strings are read by key, and the few functions place the caller's values into a template without
 * rounding, converting or adding units. Periods and counts such as "awa 24", "kwana 7" and "coins
 * 350" are part of the wording, so they don't follow a change in the data beside them. The promise
 * that the seller's coin stays locked stands word for word in both `home_fact_locked` and the
 * subtitle of the person-to-person card; change them together.
 */
import type { Translated, Values } from '@/i18n/table';
import type { home as english } from '../en/home';

/** The front page, coin prices and price alerts. */
export const home: Translated<typeof english> = {
  // The top of the page
  home_welcome: ({ currency }: Values<'currency'>) => `Ku saya ku sayar da coin da ${currency}`,
  // Continues the welcome line above, which names the currency while this one names the country.
  // The name lands straight after the preposition "a" (in) and is not translated here, so it
  // should arrive in the form the reader is to see.
  home_people: ({ country }: Values<'country'>) => `Tare da mutane a ${country}`,
  home_fact_locked: 'Muna kulle coin ɗin mai sayarwa har sai an tabbatar da biyan kuɗin',
  home_fact_fast: 'Yawancin ciniki ba ya kaiwa rabin awa',
  home_fact_support: 'Idan an samu matsala, customer care suna yanke hukunci',
  home_buy: 'Sayi coin',
  home_sell: 'Sayar da coin',
  home_see_offers: 'Duba talla',

  // Coin prices
  swing_coin_list: 'Farashin coins',
  popular_coin_list: 'Fitattu',
  gainers_coin_list: 'Masu hawa',
  losers_coin_list: 'Masu sauka',
  coin_list_label_coin: 'Coin',
  coin_list_label_view_all_coins: 'Duba duk coins',
  twenty_four_hour: 'awa 24',
  coin_list_one_day_volume: 'Ciniki cikin awa 24',
  coin_list_seven_days: 'kwana 7',
  coin_list_none: 'Babu coin a nan yau',
  coin_list_not_found: 'Ba a samu coin ba',

  // What Vantorix offers
  promoted_trade_title: 'Ciniki',
  promoted_trade_subtitle: 'Saya, sayar, yi musaya',
  promoted_earn_title: 'Riba',
  promoted_earn_subtitle: 'Ku samu riba da coin ɗinku',
  promoted_none: 'Babu komai a nan don ƙasarku tukuna',
  product_section_homepage_widget_lending_title: 'Karɓa da ba da bashi',
  product_section_homepage_widget_lending_subtitle: 'Ku karɓi bashi da jinginar coin ɗinku, ba tare da sayar da shi ba',
  product_section_homepage_widget_gamehub_title: 'Wurin wasanni',
  product_section_homepage_widget_gamehub_subtitle: 'Ku yi ƙananan wasanni ku lashe coins',
  product_section_homepage_widget_landing_title: 'Saye da sayarwa da mutane',
  product_section_homepage_widget_landing_subtitle:
    'Muna kulle coin ɗin mai sayarwa har sai an tabbatar da biyan kuɗin',
  product_section_homepage_widget_swap_title: 'Musayar coins',
  product_section_homepage_widget_swap_subtitle: 'Coin ɗaya zuwa wani cikin sakan kaɗan',
  product_section_homepage_pool_list_title: 'Pools na liquidity',
  product_section_homepage_pool_list_subtitle: 'Ku samu kaso na cajin musaya',
  product_section_homepage_artuvo_launchpad_title: 'Ayyukan fasaha',
  product_section_homepage_artuvo_launchpad_subtitle: 'Ku samu kaso a abin da fina-finai, waƙoƙi da zane suke samu',
  product_section_homepage_reward_center_title: 'Lada',
  product_section_homepage_reward_center_subtitle: 'Vouchers ɗinku, da abin da za ku samu da su',
  product_section_homepage_recurring_buy_title: 'Saye akai-akai',
  product_section_homepage_recurring_buy_subtitle: 'Ku sayi kaɗan kowace rana, mako ko wata',
  product_section_homepage_widget_express_title: 'Saya ko sayar nan take',
  product_section_homepage_widget_express_subtitle: 'Ku rubuta adadi, ku yi ciniki da mu cikin sakan kaɗan',
  product_section_homepage_widget_buy_sell_usd_title: 'Saye da sayarwa da dalar Amurka',
  product_section_homepage_widget_buy_sell_usd_subtitle: "Tallan mutane daga ko'ina a duniya",
  product_section_homepage_widget_gift_card_title: 'Gift cards',
  product_section_homepage_widget_gift_card_subtitle: 'Ku ba da gift cards ɗinku, ku samu coin',
  product_section_homepage_promoted_trading_title: 'Ciniki',
  product_section_homepage_promoted_trading_subtitle: 'Duk hanyoyin saye, sayarwa da musaya',
  product_section_homepage_promoted_earn_title: 'Riba',
  product_section_homepage_promoted_earn_subtitle: 'Duk hanyoyin samun riba da coin ɗinku',

  // News and community
  register_now: 'Buɗe account',
  home_start_trading_title: 'Kun shirya yin cinikinku na farko?',
  home_start_trading_cta: 'Fara ciniki',
  mrv_community_join: 'Ku shigo cikinmu',
  mrv_comumutiy_channel: 'Ku zaɓi inda kuka fi so',
  mrv_community_follower_title: 'Masu bibiya',
  mrv_community_follower_des: 'suna karanta labaranmu kullum',
  mrv_community_member_title: 'Mambobi',
  mrv_community_member_des: 'suna hira a groups ɗinmu',
  mrv_community_email_title: 'Masu karɓar email',
  mrv_community_email_des: 'suna samun email ɗinmu',
  mrv_community_trustpilot_title: "Ra'ayoyi",
  mrv_community_trustpilot_des: 'daga mutanen da suke ciniki a nan',

  // Price alerts
  button_create: 'Saka',
  price_alert_create: 'Saka sanarwar farashi',
  alert_price: 'Farashin sanarwa',
  name: 'Suna',
  // A label for the current price, with the coin first: `BTC` gives "BTC yanzu" (BTC now). The
  // price is not part of the text and has to be shown next to it.
  price_alert_now: ({ coin }: Values<'coin'>) => `${coin} yanzu`,
  price_alert_which_price:
    'Wannan shi ne farashin kasuwa, wanda sanarwa take bi. Idan kuna ciniki, za ku iya biyan ɗan fiye da haka ko samun ɗan ƙasa da haka.',
  price_alert_rises: 'Idan ya hau zuwa',
  price_alert_drops: 'Idan ya sauka zuwa',
  // Names both the pair and the price because one pair can have alerts at several prices, and the
  // reader must know which one went before choosing `price_alert_undo`. With `BTC/USDT` and
  // `65,000` it reads "An goge: BTC/USDT a 65,000". Separators and any currency must already be in
  // `price`.
  price_alert_deleted: ({ pair, price }: Values<'pair' | 'price'>) => `An goge: ${pair} a ${price}`,
  price_alert_undo: 'Dawo da shi',
  price_alert_none: 'Babu sanarwar farashi tukuna. Ku rubuta farashi a sama, za mu gaya muku idan an kai shi.',

  // The savings fund
  fund_vantorix_cooperate_with_mirvalo: 'Vantorix da Mirvalo',
  fund_vantorix_investing_with_350_cryptocurrencies: 'Zuba jari a coins 350',
  fund_instant_usdt_transfer_zero_fee: 'Ku tura USDT tsakanin apps ɗin biyu nan take, ba caji',
  fund_join_mirvalo_community: 'Ku shiga cikin mutanen Mirvalo',
  fund_scan_to_download: 'Yi scan don saukewa',
  fund_ios_and_android: 'Don iPhone da Android',
};
