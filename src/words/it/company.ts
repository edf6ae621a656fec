/*
 * Provides the Italian wording for the pages about the company, its trade protection, its products
 * and its partners, and for the pages on Bitcoin prices by country. Most entries are finished
 * strings; the few functions insert a coin or currency name and return a plain string, so no
 * markup is needed here. Two keys are whole English sentences instead of identifiers, and a lookup
 * finds them only if it matches them letter for letter, punctuation included. The way a trade is
 * protected is told in several entries, so a change to one of those promises has to be carried
 * through the others.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/** Who we are, what we offer, and how to reach us. */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: 'Le persone scambiano con le persone',
  // The coin name goes straight after "di", so pass it without an article: "Bitcoin" gives
  // "Vantorix è un mercato di Bitcoin da persona a persona". The second half says "cripto" and so
  // holds for any coin. Its promise that the seller's crypto stays locked until payment is
  // confirmed is repeated in about_us_between_text and the escrow texts, which have to keep
  // agreeing with it.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix è un mercato di ${coin} da persona a persona: si compra e si vende direttamente, e noi blocchiamo le cripto del venditore finché il pagamento non è confermato.`,
  vantorixGrowth:
    'Abbiamo iniziato nel 2014. Oggi qui si scambia in Vietnam, Nigeria, Sudafrica, India e altri paesi, ognuno con la propria moneta.',
  about_contact: 'Puoi scriverci:',
  about_assistance: 'Quando ti serve aiuto',
  about_law_enforcement: 'Per polizia e tribunali',
  about_marketing: 'Per la stampa e i partner',
  about_us_title: 'I tuoi soldi, da persona a persona',
  about_us_text:
    'Vantorix è un mercato dove le persone comprano e vendono cripto fra loro, con la moneta e la banca che usano già.',
  about_us_between_title: 'Stiamo tra acquirente e venditore',
  about_us_between_text:
    "Le cripto del venditore vengono bloccate prima che l'acquirente paghi. Vanno all'acquirente quando il venditore conferma il pagamento. Se qualcosa va storto, la nostra assistenza esamina le prove di entrambe le parti e decide.",
  our_story_in_number: 'La nostra storia in cifre',
  years_in_business: 'Anni di attività',
  trading_volume: 'Scambiato finora',
  supported_countries: 'Paesi',
  our_core_values: 'In cosa crediamo',
  value_clear: 'Chiarezza',
  value_clear_text: 'Vedi il prezzo, la nostra commissione e quanto ricevi prima di confermare.',
  value_fair: 'Equità',
  value_fair_text: 'Le stesse regole valgono per tutti, e in una contestazione si ascoltano entrambe le parti.',
  value_careful: 'Prudenza',
  value_careful_text: 'Confermi ogni prelievo prima che esca dal tuo wallet.',
  value_near: 'Vicinanza',
  value_near_text:
    "La tua valuta, i metodi di pagamento della tua zona, e un'app che funziona su un telefono semplice.",
  about_us_fees_title: 'Come guadagniamo',
  about_us_fees_text:
    'Chiediamo una commissione per alcune delle cose che fai qui. La vedi prima di confermare, e tutte le nostre commissioni sono su una sola pagina.',
  about_us_fees_link: 'Vedi tutte le commissioni',
  about_us_rules_title: 'Regole che si possono leggere',
  about_us_rules_text:
    'Cosa promettiamo, cosa ti chiediamo, cosa facciamo con i tuoi dati, e come teniamo fuori il denaro rubato.',
  cano_h1_careers: 'Lavora con noi',
  join_our_team: 'Entra nel nostro team',
  join_our_team_description:
    'Costruiamo una piattaforma a cui le persone affidano i propri soldi. Scopri dove potresti dare una mano.',

  // How a trade is protected
  escrowedCanoTitle: 'Protezione degli scambi',
  escrow_intro: "Mentre l'acquirente paga, le cripto le teniamo noi, e nessuna delle due parti può toccarle.",
  escrow_lock: 'Le cripto vengono bloccate',
  escrow_lock_text:
    "Prima blocchiamo le cripto del venditore, e solo dopo l'acquirente vede dove pagare. Il venditore non può spenderle né prelevarle.",
  escrow_pay: "L'acquirente paga il venditore",
  escrow_pay_text:
    "I soldi vanno direttamente dall'uno all'altro, nel modo indicato dall'annuncio. Lo scambio mostra il conto, l'importo esatto e quanto tempo c'è per pagare.",
  escrow_release: 'Il venditore consegna le cripto',
  escrow_release_text:
    "Quando i soldi sono arrivati, il venditore lo conferma, e le cripto sono nel wallet dell'acquirente.",
  escrow_trouble: 'Se qualcosa va storto',
  escrow_unpaid: "L'acquirente non paga",
  escrow_unpaid_text:
    'Quando il tempo finisce, lo scambio viene annullato e le cripto tornano al venditore. Quindi, se compri, segna lo scambio come pagato appena hai inviato i soldi.',
  escrow_unreleased: 'Il venditore non consegna le cripto',
  escrow_unreleased_text:
    'Apri una contestazione. Le cripto restano bloccate mentre la nostra assistenza esamina le prove di entrambe le parti e decide.',
  escrow_limits: 'Cosa non possiamo proteggere',
  escrow_limits_text:
    'Le cripto consegnate non si possono riprendere. Quindi controlla il tuo conto bancario prima di consegnarle: una schermata o un messaggio non è una prova. E quello che concordi fuori dalla chat dello scambio non conta in una contestazione.',
  escrow_rules: 'Leggi le regole degli scambi',

  // What we offer
  product_market_title: 'Compra e vendi',
  product_market_tagline: 'Da persone vere, con la tua valuta',
  // The currency follows "in" directly, so a code such as "ZAR" or a bare name fits, while a name
  // with its article would not, because Italian merges the two into "nel" or "nella". The order
  // told here, with the crypto arriving after the seller confirms the payment, matches
  // escrow_release_text and should change together with it.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `Confronta gli annunci in ${currency}, paga come preferisci, e ricevi le cripto quando il venditore ha confermato il pagamento.`,
  explore_now: "Dai un'occhiata",
  explore_more: 'Vedi altro',
  convert_everything_instantly: "Trasforma una cripto in un'altra",
  swap_product_description: 'Vedi il prezzo e la commissione prima di confermare.',
  liquidity: 'Pool',
  boost_your_passive_income: 'Guadagna una parte delle commissioni di conversione',
  liquidity_product_description:
    'Metti cripto in un pool. Più persone ci convertono, più guadagni. I prezzi possono anche muoversi contro di te.',
  borrow_and_lend_crypto_in_a_second: 'Dai in prestito le tue cripto, o usale come garanzia',
  lending_product_description:
    'Dai in prestito quello che hai e guadagna interessi, o usalo come garanzia per un prestito.',
  wallet: 'Wallet',
  safely_store_your_crypto: 'Tieni tutte le tue cripto in un solo posto',
  wallet_product_description: 'Deposita, preleva e invia cripto, e segui quanto valgono.',

  // The apps
  vantorix_apps: 'Vantorix sul tuo telefono',
  trade_anytime_anywhere: 'Scambia ovunque ti trovi',

  apps_scan: 'Scansiona con il telefono',
  apps_google_play: 'Scaricala da Google Play',
  apps_app_store: "Scaricala dall'App Store",
  apps_already_here: "Stai già usando l'app.",

  // The press
  canoTitleMedia: 'Cosa scrive la stampa di Vantorix',
  exchangesListedOn: 'Dove sono elencati i nostri prezzi',
  press_none: 'Ancora nessun articolo. Quando la stampa scriverà di noi, potrai leggerlo qui.',
  media_contact: 'Per la stampa',
  media_contact_text: 'Hai una domanda, o vuoi parlare con qualcuno di noi? Scrivici:',
  vantorix_in_the_news: 'Vantorix nelle notizie',
  vantorix_in_media: 'Cosa scrive la stampa',
  vantorix_in_media_description: 'Leggi cosa dicono di noi.',

  // Reaching us
  love_to_hear_from_you: 'Ci fa piacere sentirti.',
  contact_address: 'Indirizzo',
  email: 'Email',
  contact_phone_number: 'Numero di telefono',

  // Partners
  partners_intro: 'Vuoi lavorare con noi? Dicci chi sei e che cosa hai in mente.',
  partners_name: 'Il tuo nome',
  partners_name_missing: 'Inserisci il tuo nome.',
  partners_company: 'Azienda (facoltativo)',
  partners_message: 'Che cosa hai in mente',
  partners_message_missing: 'Dicci di che cosa si tratta.',
  'Thanks for your message. We will contact you shortly for further discussion.':
    'Grazie per il tuo messaggio. Ti contatteremo presto per parlarne.',
  'Internal server error': 'Qualcosa è andato storto da parte nostra.',
  partner_program_title: 'Porta persone su Vantorix',
  partner_program_text:
    'Scrivi, insegni o gestisci una community? Entra nel programma, e il nostro team partner ti scriverà per email su cosa possiamo fare insieme.',
  partner_program_join: 'Entra nel programma',
  partner_program_joined: 'Ora sei partner',
  partner_program_joined_text: 'Il nostro team partner ha il tuo indirizzo email e ti scriverà.',

  // A country's own page
  register_enjoy_0_fees: 'Crea account',
  country_pay_with: 'Compra con:',
  country_others: 'Altri paesi:',
  converter_note: 'Al cambio di oggi. Ogni annuncio ha il suo prezzo.',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `Bitcoin in ${currency}`,
  // The currency appears three times, once after "i tuoi", which is masculine plural. A code such
  // as "ZAR" reads well in all three places, but a feminine name such as "rupie" would clash with
  // those words. Both directions are described, from the currency to Bitcoin and back, so the text
  // suits a calculator that can be used either way.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `Scopri quanto valgono in Bitcoin i tuoi ${currency}. Il nostro calcolatore converte ${currency} in Bitcoin e Bitcoin in ${currency} al cambio attuale.`,
  // A heading, hence no full stop. It takes the same currency value as the description that
  // follows, and both should receive the same one, or the heading and the sentence under it would
  // speak of different money.
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `Prezzi di Bitcoin in ${currency}`,
  // Contains no rate or amount itself; the prices have to be shown next to it. It speaks of
  // today's rate, so figures placed under it should not come from an older day. With "ZAR" it
  // begins "Quanto vale Bitcoin in ZAR al cambio di oggi".
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `Quanto vale Bitcoin in ${currency} al cambio di oggi, per gli importi più cercati.`,
  // The direction depends entirely on which value is given as from. BTC as from and ZAR as to
  // gives "Da BTC a ZAR"; exchanging the two gives the heading for the opposite table. Because the
  // values are read by name, their order in the argument has no effect.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `Da ${from} a ${to}`,
  converter_week: ({ currency }: Values<'currency'>) => `1\u00a0BTC in ${currency}, giorno per giorno`,
};
