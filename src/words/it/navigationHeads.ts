/*
 * Supplies Italian titles and descriptions for page heads, mostly in pairs whose keys differ in
 * "title" and "desc". Every entry gives a plain string, directly or from a function, so it can
 * stand in a title or an attribute where elements cannot. Pages that depend on a coin, currency or
 * country pass it in by name, and the text prints it as received. Country names stand after a
 * colon or in brackets, because Italian would otherwise need a preposition that changes with the
 * name, as in "in Italia" but "negli Stati Uniti".
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationHeads as english } from '../en/navigationHeads';

/** What search engines and link previews are told. It is loaded with the code that tells them. */
export const navigationHeads: Translated<typeof english> = {
  // "Con" is followed by the currency without an article, so a code fits best: "EUR" gives "compra
  // e vendi cripto con EUR". A written-out name would often call for an article, which this
  // sentence cannot add.
  cano_title_home: ({ country_currency }: Values<'country_currency'>) =>
    `Vantorix: compra e vendi cripto con ${country_currency}`,
  // The union names the two values the sentence uses; both are needed, it is not a choice between
  // them. With "USD" and "Stati Uniti" the middle part reads "Mercato: Stati Uniti.", which stays
  // correct for any country's gender or number.
  cano_desc_home: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Compra e vendi Bitcoin e altre cripto con ${country_currency}. Mercato: ${country_name}. Blocchiamo le cripto del venditore finché il pagamento non è confermato.`,
  // With "Bitcoin" and "EUR" this reads "Compra e vendi Bitcoin con EUR". Its description, the
  // next entry, takes no values, so the title alone tells the pages of different coins apart.
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `Compra e vendi ${coin} con ${country_currency}`,
  cano_desc_root_landing:
    'Confronta gli annunci di persone vere e paga come preferisci. Blocchiamo le cripto del venditore finché il pagamento non è confermato.',
  cano_title_gift_cards: 'Compra e vendi Bitcoin con gift card',
  cano_desc_gift_cards: 'Scambia le tue gift card con Bitcoin, con persone di cui puoi leggere le recensioni.',
  // The country comes after a colon like a label, so "Italia" and "Paesi Bassi" both fit without a
  // change to the words before them.
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) => `Compra e vendi cripto: ${country_name}`,
  // Takes the same two values as cano_desc_home but leaves out the promise about locked coins. If
  // the wording of the market is changed, both descriptions should follow.
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Compra e vendi cripto con ${country_currency}. Mercato: ${country_name}.`,
  // The currency is the unit in which the result is shown, hence "in" here where the trading
  // titles say "con": "EUR" gives "Calcolatore di cripto in EUR".
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Calcolatore di cripto in ${country_currency}`,
  // Names the currency again although the title has it, because a description may be read apart
  // from its title.
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Scopri quanto valgono ora le tue cripto in ${country_currency}.`,
  cano_title_forum_all: 'Forum di Vantorix',
  cano_desc_forum_all: 'Notizie, guide e domande sulle cripto, dalla community di Vantorix.',
  cano_title_forum_news: 'Notizie sulle cripto',
  cano_desc_forum_news: 'Cosa succede nel mercato delle cripto, in parole semplici.',
  cano_title_forum_knowledge: 'Conosci le cripto',
  cano_desc_forum_knowledge: 'Brevi guide che spiegano cripto, wallet e scambi sicuri.',
  cano_title_forum_discussion: 'Cosa si chiede sulle cripto',
  cano_desc_forum_discussion: 'Domande e storie di chi compra, vende e usa le cripto ogni giorno.',
  cano_title_forum_blog: 'Il blog di Vantorix',
  cano_desc_forum_blog: 'Come funzionano le cose qui, raccontato da chi le fa.',
  cano_title_forum_announcement: 'Comunicazioni di Vantorix',
  cano_desc_forum_announcement: 'Cosa è nuovo, cosa cambia e quando rispondiamo.',
  cano_title_forum_game: 'Enigmi sulle cripto',
  cano_desc_forum_game: 'Brevi enigmi su cripto, indirizzi e prezzi. Scrivi sotto la tua risposta.',
  cano_title_forum_fendara: 'Fendara: le cripto per chi inizia',
  cano_desc_forum_fendara: 'Brevi lezioni sulle cripto, dal primo acquisto alla prima conversione.',
  cano_title_forum_artuvo: 'Artuvo: i progetti creativi spiegati',
  cano_desc_forum_artuvo: 'Cosa ottieni quando partecipi ai guadagni di un film, una canzone o un quadro.',
  cano_title_forum_go_solvira: 'Solvira',
  cano_desc_forum_go_solvira: 'Notizie su Solvira.',
  cano_title_forum_go_spin_to_win: 'Gira e vinci',
  cano_desc_forum_go_spin_to_win: 'Come funziona la ruota, e cosa non costa mai un premio.',
  cano_title_forum_distributor: 'Per i distributori',
  cano_desc_forum_distributor: 'Come spiegare le cripto agli altri, e cosa promettere.',
  cano_desc_kovra_ref_link: 'Mina KOVRA sul telefono, gratis. Invita amici e guadagnate di più insieme.',
  cano_title_invest_landing: 'Investi in cripto',
  cano_desc_invest_landing: 'Scegli una cripto e un importo, e segui il tuo investimento in un solo posto.',
  cano_title_swap_landing: 'Converti cripto',
  cano_desc_swap_landing: "Converti una cripto in un'altra in pochi secondi. Vedi la commissione prima di confermare.",
  cano_title_pool: 'Pool di liquidità',
  cano_desc_pool: 'Aggiungi le tue cripto a un pool e guadagna una parte delle sue commissioni di conversione.',
  // The value is called currency here, while the entries above use country_currency. A caller that
  // passes the other name would get "Diventa agente per undefined", since a template prints a
  // missing value as that word.
  fiat_agency_title: ({ currency }: Values<'currency'>) => `Diventa agente per ${currency}`,
  // The currency is the object of both verbs, deposit and withdraw, so it is the money the agent
  // handles and not the one in which the agent is paid.
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `Aiuta gli altri a depositare e prelevare ${currency}. Scegli il tuo prezzo e tieni la differenza.`,
  cano_title_root_lending: 'Prestiti in cripto',
  cano_desc_root_lending:
    'Prendi un prestito dando in garanzia le tue cripto, senza venderle, oppure prestale e guadagna interessi.',
  cano_desc_root_careers: 'Posizioni aperte in Vantorix. Vieni a costruire con noi.',
  cano_desc_root_press: 'Notizie, dati e immagini di Vantorix per la stampa.',
  cano_desc_root_postDetails: 'Un articolo dal forum di Vantorix.',
  cano_seo_title_root_about: 'Chi è Vantorix: chi gestisce la piattaforma',
  // The country stands in brackets at the end of the first sentence, so it needs no preposition.
  // An empty name would leave "()" in the text, so the caller must have one.
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `Vantorix è un mercato dove le persone comprano e vendono cripto fra loro (${country_name}). Leggi chi lo gestisce e come contattarci.`,
  cano_title_root_quick_buy_sell: 'Compra e vendi in fretta',
  cano_desc_root_quick_buy_sell: "Inserisci un importo e troviamo per te l'annuncio migliore.",
  cano_title_artuvo: 'Artuvo: investi in progetti creativi',
  cano_desc_artuvo: 'Partecipa ai guadagni di film, musica e arte, con gli NFT su Artuvo.',
  cano_title_gamehub: 'Giochi: gioca e guadagna',
  cano_desc_gamehub: 'Piccoli giochi per vincere cripto.',
  cano_desc_contact_us: 'Come contattare Vantorix: indirizzo, email e numero di telefono.',
  cano_desc_root_partners: 'Lavora con Vantorix: dicci chi sei e che cosa hai in mente.',
  cano_desc_root_apps_download: "Scarica l'app Vantorix sul telefono, e scambia cripto ovunque ti trovi.",
  cano_desc_root_escrowService:
    'Blocchiamo le cripto del venditore finché il pagamento non è confermato. Come funziona, e cosa fare se qualcosa va storto.',
  vantorix_products_explain: 'Cosa puoi fare su Vantorix con le tue cripto e i tuoi soldi.',
  cano_title_aml: 'Politica antiriciclaggio',
  cano_desc_aml: 'Come Vantorix tiene fuori il denaro rubato e illegale.',
};
