/*
 * Swedish page titles and descriptions, again typed from an English table that is imported as a
 * type only. Entries that depend on a country, a currency or a coin are functions returning a
 * string, and the rest are fixed strings. There is no markup here, so each text can go straight
 * into a page's head. Titles and descriptions are separate entries, and some pages have only a
 * description here, so the caller must look up each one and give both the same values where both
 * take them.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationHeads as english } from '../en/navigationHeads';

/** What search engines and link previews are told. It is loaded with the code that tells them. */
export const navigationHeads: Translated<typeof english> = {
  // The currency comes last with no ending added, so a bare code reads well: SEK gives a title
  // that ends in "krypto med SEK".
  cano_title_home: ({ country_currency }: Values<'country_currency'>) =>
    `Vantorix: köp och sälj krypto med ${country_currency}`,
  // Needs both values, which is why Values is given a union of two names. The country follows "i"
  // in a Swedish sentence, so it should arrive as "Sverige", not "Sweden". The sentence about
  // locking the seller's crypto also stands in cano_desc_root_landing and
  // cano_desc_root_escrowService, so the three should change together.
  cano_desc_home: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Köp och sälj Bitcoin och andra kryptovalutor med ${country_currency} i ${country_name}. Vi låser säljarens krypto tills betalningen är bekräftad.`,
  // Bitcoin and SEK give "Köp och sälj Bitcoin med SEK". The matching description is a fixed
  // string, so the coin and the currency are named in the title alone.
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `Köp och sälj ${coin} med ${country_currency}`,
  cano_desc_root_landing:
    'Jämför annonser från riktiga människor och betala på ditt sätt. Vi låser säljarens krypto tills betalningen är bekräftad.',
  cano_title_gift_cards: 'Köp och sälj Bitcoin med presentkort',
  cano_desc_gift_cards: 'Byt dina presentkort mot Bitcoin med personer vars omdömen du kan läsa.',
  // Takes the country but not the currency, which is left to the description: "Köp och sälj krypto
  // i Sverige" is followed there by the same offer "med SEK".
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) => `Köp och sälj krypto i ${country_name}`,
  // Nothing here checks that the currency belongs to the country. The caller must take both from
  // the same place, or the sentence will read well and still be wrong.
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Köp och sälj krypto med ${country_currency} i ${country_name}.`,
  // SEK gives "Kryptoräknare för SEK". The description below names the currency too, so both need
  // the same value.
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Kryptoräknare för ${country_currency}`,
  // Holds no rate or amount, so the text stays true when prices move; the figures belong to the
  // page.
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Se vad din krypto är värd i ${country_currency} just nu.`,
  cano_title_forum_all: 'Vantorix forum',
  cano_desc_forum_all: 'Nyheter, guider och frågor om krypto från alla på Vantorix.',
  cano_title_forum_news: 'Kryptonyheter',
  cano_desc_forum_news: 'Vad som händer på kryptomarknaden, i klartext.',
  cano_title_forum_knowledge: 'Lär dig om krypto',
  cano_desc_forum_knowledge: 'Korta guider som förklarar krypto, plånböcker och trygga affärer.',
  cano_title_forum_discussion: 'Vad folk undrar om krypto',
  cano_desc_forum_discussion: 'Frågor och berättelser från dem som köper, säljer och använder krypto varje dag.',
  cano_title_forum_blog: 'Vantorix blogg',
  cano_desc_forum_blog: 'Hur det fungerar här, berättat av dem som bygger det.',
  cano_title_forum_announcement: 'Meddelanden från Vantorix',
  cano_desc_forum_announcement: 'Vad som är nytt, vad som ändras och när vi svarar.',
  cano_title_forum_game: 'Kryptogåtor',
  cano_desc_forum_game: 'Korta gåtor om krypto, adresser och priser. Skriv din gissning under dem.',
  cano_title_forum_fendara: 'Fendara: krypto för nybörjare',
  cano_desc_forum_fendara: 'Korta lektioner om krypto, från ditt första köp till ditt första byte.',
  cano_title_forum_artuvo: 'Artuvo: kreativa projekt förklarade',
  cano_desc_forum_artuvo: 'Vad du får när du tar del av det en film, en låt eller en bild tjänar.',
  cano_title_forum_go_solvira: 'Solvira',
  cano_desc_forum_go_solvira: 'Nyheter om Solvira.',
  cano_title_forum_go_spin_to_win: 'Snurra och vinn',
  cano_desc_forum_go_spin_to_win: 'Hur hjulet fungerar, och vad en vinst aldrig kostar.',
  cano_title_forum_distributor: 'För distributörer',
  cano_desc_forum_distributor: 'Hur du förklarar krypto för andra, och vad du kan lova.',
  cano_desc_kovra_ref_link: 'Utvinn KOVRA gratis i mobilen. Bjud in vänner och tjäna mer tillsammans.',
  cano_title_invest_landing: 'Investera i krypto',
  cano_desc_invest_landing: 'Välj valuta och belopp, och följ din investering på ett ställe.',
  cano_title_swap_landing: 'Byt krypto',
  cano_desc_swap_landing: 'Byt en kryptovaluta mot en annan på några sekunder. Du ser avgiften innan du bekräftar.',
  cano_title_pool: 'Likviditetspooler',
  cano_desc_pool: 'Lägg krypto i en pool och tjäna en del av dess bytesavgifter.',
  // The value is called currency here, not country_currency as in the entries above. Passing an
  // object with the other name would put "undefined" in the title.
  fiat_agency_title: ({ currency }: Values<'currency'>) => `Bli ombud för ${currency}`,
  // Quotes no rate, since what an agent earns is the margin on a price the agent sets.
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `Hjälp andra att sätta in och ta ut ${currency}. Du väljer ditt pris och behåller mellanskillnaden.`,
  cano_title_root_lending: 'Låna och låna ut',
  cano_desc_root_lending: 'Låna mot din krypto utan att sälja den, eller låna ut och få ränta.',
  cano_desc_root_careers: 'Lediga jobb på Vantorix. Kom och bygg med oss.',
  cano_desc_root_press: 'Nyheter, fakta och bilder om Vantorix för pressen.',
  cano_desc_root_postDetails: 'En artikel från Vantorix forum.',
  cano_seo_title_root_about: 'Om Vantorix: vilka som driver handelsplatsen',
  // The title for this page is cano_seo_title_root_about, so its key can't be found by swapping
  // "desc" for "title" in this one. Only the description takes the country; the title is the same
  // everywhere.
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `Vantorix är en marknad där personer i ${country_name} köper och säljer krypto av varandra. Läs vilka som driver den och hur du når oss.`,
  cano_title_root_quick_buy_sell: 'Snabbköp och snabbsälj',
  cano_desc_root_quick_buy_sell: 'Ange ett belopp, så hittar vi den bästa annonsen åt dig.',
  cano_title_artuvo: 'Artuvo: investera i kreativa projekt',
  cano_desc_artuvo: 'Ta del av det film, musik och konst tjänar, med NFT på Artuvo.',
  cano_title_gamehub: 'Spelhörnan: spela och tjäna',
  cano_desc_gamehub: 'Spela små spel och vinn krypto.',
  cano_desc_contact_us: 'Så når du Vantorix: adress, e-post och telefonnummer.',
  cano_desc_root_partners: 'Samarbeta med Vantorix: berätta vem du är och vad du har i tankarna.',
  cano_desc_root_apps_download: 'Hämta Vantorix-appen till mobilen och handla krypto var du än är.',
  cano_desc_root_escrowService:
    'Vi låser säljarens krypto tills betalningen är bekräftad. Hur det går till, och vad du gör när något går fel.',
  vantorix_products_explain: 'Vad du kan göra med din krypto och dina pengar på Vantorix.',
  cano_title_aml: 'Policy mot penningtvätt',
  cano_desc_aml: 'Hur Vantorix håller stulna och olagliga pengar borta.',
};
