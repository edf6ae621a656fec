/*
 * Supplies the Italian wording for the front page: the welcome, coin prices, product tiles,
 * community figures, price alerts and the savings fund. Four entries are functions that put named
 * values into a sentence, and the rest are fixed strings. Despite the tsx extension no entry
 * returns markup, so every text can also go where a plain string is required, such as a title or a
 * label. Values are inserted as they come, so currencies, pairs and prices must be formatted by
 * the caller. The English table is imported as a type, which ties the shape of this constant to it
 * without loading it at run time.
 */
import type { Translated, Values } from '@/i18n/table';
import type { home as english } from '../en/home';

/** The front page, coin prices and price alerts. */
export const home: Translated<typeof english> = {
  // The top of the page
  home_welcome: ({ currency }: Values<'currency'>) => `Compra e vendi cripto in ${currency}`,
  // The country stands after a dot, outside the grammar of the phrase, so a bare name fits
  // whatever its gender or number: "Kenya" gives "Da persona a persona · Kenya". Inside a running
  // sentence Italian would need "in", "nel" or "negli" depending on the country, and one template
  // could not serve them all.
  home_people: ({ country }: Values<'country'>) => `Da persona a persona · ${country}`,
  home_fact_locked: 'Blocchiamo le cripto del venditore finché il pagamento non è confermato',
  home_fact_fast: "La maggior parte degli scambi dura meno di mezz'ora",
  home_fact_support: "Se qualcosa va storto, decide l'assistenza",
  home_buy: 'Compra cripto',
  home_sell: 'Vendi cripto',
  home_see_offers: 'Vedi gli annunci',

  // Coin prices
  swing_coin_list: 'Prezzi delle cripto',
  popular_coin_list: 'Popolari',
  gainers_coin_list: 'In rialzo',
  losers_coin_list: 'In ribasso',
  coin_list_label_coin: 'Cripto',
  coin_list_label_view_all_coins: 'Vedi tutte le cripto',
  twenty_four_hour: '24 h',
  coin_list_one_day_volume: 'Scambiato in 24 h',
  coin_list_seven_days: '7 giorni',
  coin_list_none: 'Oggi nessuna cripto qui',
  coin_list_not_found: 'Nessuna cripto trovata',

  // What Vantorix offers
  promoted_trade_title: 'Scambia',
  promoted_trade_subtitle: 'Compra, vendi e converti',
  promoted_earn_title: 'Guadagna',
  promoted_earn_subtitle: 'Guadagna con le tue cripto',
  promoted_none: 'Nel tuo paese ancora niente qui',
  product_section_homepage_widget_lending_title: 'Prestiti',
  product_section_homepage_widget_lending_subtitle: 'Un prestito con le tue cripto in garanzia, senza venderle',
  product_section_homepage_widget_gamehub_title: 'Giochi',
  product_section_homepage_widget_gamehub_subtitle: 'Piccoli giochi per vincere cripto',
  product_section_homepage_widget_landing_title: 'Compra e vendi da persona a persona',
  product_section_homepage_widget_landing_subtitle:
    'Blocchiamo le cripto del venditore finché il pagamento non è confermato',
  product_section_homepage_widget_swap_title: 'Converti cripto',
  product_section_homepage_widget_swap_subtitle: "Da una cripto a un'altra in pochi secondi",
  product_section_homepage_pool_list_title: 'Pool di liquidità',
  product_section_homepage_pool_list_subtitle: 'Guadagna una parte delle commissioni di conversione',
  product_section_homepage_artuvo_launchpad_title: 'Progetti creativi',
  product_section_homepage_artuvo_launchpad_subtitle: 'Partecipa ai guadagni di film, musica e arte',
  product_section_homepage_reward_center_title: 'Premi',
  product_section_homepage_reward_center_subtitle: 'I tuoi voucher, e cosa ottieni in cambio',
  product_section_homepage_recurring_buy_title: 'Acquisto ricorrente',
  product_section_homepage_recurring_buy_subtitle: "Compra un po' ogni giorno, settimana o mese",
  product_section_homepage_widget_express_title: "Compra e vendi all'istante",
  product_section_homepage_widget_express_subtitle: 'Inserisci un importo, e scambia con noi in pochi secondi',
  product_section_homepage_widget_buy_sell_usd_title: 'Compra e vendi in dollari USA',
  product_section_homepage_widget_buy_sell_usd_subtitle: 'Annunci di persone di tutto il mondo',
  product_section_homepage_widget_gift_card_title: 'Gift card',
  product_section_homepage_widget_gift_card_subtitle: 'Scambia le tue gift card con cripto',
  product_section_homepage_promoted_trading_title: 'Scambia',
  product_section_homepage_promoted_trading_subtitle: 'Tutti i modi per comprare, vendere e convertire',
  product_section_homepage_promoted_earn_title: 'Guadagna',
  product_section_homepage_promoted_earn_subtitle: 'Tutti i modi per guadagnare con le tue cripto',

  // News and community
  register_now: 'Crea account',
  home_start_trading_title: 'Vuoi fare il tuo primo scambio?',
  home_start_trading_cta: 'Inizia a scambiare',
  mrv_community_join: 'Entra nella nostra community',
  mrv_comumutiy_channel: 'Scegli il canale che preferisci',
  mrv_community_follower_title: 'Follower',
  mrv_community_follower_des: 'leggono le nostre notizie ogni giorno',
  mrv_community_member_title: 'Membri',
  mrv_community_member_des: 'parlano nei nostri gruppi',
  mrv_community_email_title: 'Iscritti',
  mrv_community_email_des: 'ricevono le nostre email',
  mrv_community_trustpilot_title: 'Recensioni',
  mrv_community_trustpilot_des: 'di chi fa scambi qui',

  // Price alerts
  button_create: 'Crea',
  price_alert_create: 'Crea avviso di prezzo',
  alert_price: "Prezzo dell'avviso",
  name: 'Nome',
  // Builds a label without the price itself: "BTC" gives "BTC ora", and the figure has to be shown
  // next to it. The text that follows, price_alert_which_price, explains that this figure is the
  // market price, which can differ from the price in a trade.
  price_alert_now: ({ coin }: Values<'coin'>) => `${coin} ora`,
  price_alert_which_price:
    "È il prezzo di mercato, quello che gli avvisi seguono. In uno scambio potresti pagare un po' di più o ricevere un po' di meno.",
  price_alert_rises: 'Quando sale a',
  price_alert_drops: 'Quando scende a',
  // Takes both the pair and the price, because one pair can have alerts at several prices and the
  // pair alone would not tell which one went. With "BTC/USDT" and "60.000" it reads "Eliminato:
  // BTC/USDT a 60.000". The values are picked by name, so their order in the call does not matter.
  // No unit is added to the price. The entry below, price_alert_undo, is the wording for bringing
  // the alert back.
  price_alert_deleted: ({ pair, price }: Values<'pair' | 'price'>) => `Eliminato: ${pair} a ${price}`,
  price_alert_undo: 'Ripristina',
  price_alert_none:
    'Ancora nessun avviso di prezzo. Inserisci un prezzo qui sopra, e ti avviseremo quando si raggiunge.',

  // The savings fund
  fund_vantorix_cooperate_with_mirvalo: 'Vantorix e Mirvalo',
  fund_vantorix_investing_with_350_cryptocurrencies: 'Investi in 350 cripto',
  fund_instant_usdt_transfer_zero_fee: "Invia USDT tra le due app all'istante, senza commissioni",
  fund_join_mirvalo_community: 'Entra nella community di Mirvalo',
  fund_scan_to_download: 'Scansiona per scaricare',
  fund_ios_and_android: 'Per iPhone e Android',
};
