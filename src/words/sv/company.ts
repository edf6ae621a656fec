/*
 * Swedish wording for the pages about the company: its story, how a trade is protected, the
 * products, the apps, the press, partners, and the pages for single countries with their Bitcoin
 * converter. Apart from a few functions that put a coin, a currency or a pair of units into a
 * template string, the entries are fixed strings. The protection of a trade is described in
 * several places, so a change to those rules has to be carried through all of them. Two keys are
 * whole English sentences, and a lookup finds them only if spelling, capitals and full stop match
 * exactly.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/** Who we are, what we offer, and how to reach us. */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: 'Människor handlar med människor',
  // The coin is inserted twice, and "låsta" is a plural form that agrees with it, so a code such
  // as BTC reads well: "säljarens BTC låsta". The sentence says the coins stay locked until the
  // payment is confirmed. The texts about standing between buyer and seller and about the lock
  // further down make the same promise, and should be kept in step with this one.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix är en marknad för ${coin} mellan privatpersoner: man köper och säljer direkt med varandra, och vi håller säljarens ${coin} låsta tills betalningen är bekräftad.`,
  vantorixGrowth:
    'Vi började 2014. I dag handlar folk här i Vietnam, Nigeria, Sydafrika, Indien och andra länder, var och en med sina egna pengar.',
  about_contact: 'Du kan skriva till oss:',
  about_assistance: 'När du behöver hjälp',
  about_law_enforcement: 'För polis och domstolar',
  about_marketing: 'För press och partner',
  about_us_title: 'Dina pengar, från människa till människa',
  about_us_text:
    'Vantorix är en marknad där människor köper och säljer krypto av varandra, med de pengar och den bank de redan använder.',
  about_us_between_title: 'Vi står mellan köpare och säljare',
  about_us_between_text:
    'Säljarens krypto låses innan köparen betalar. Köparen får den när säljaren bekräftar betalningen. Om något går fel granskar kundtjänst bevisen från båda sidor och avgör.',
  our_story_in_number: 'Vår historia i siffror',
  years_in_business: 'År i branschen',
  trading_volume: 'Omsatt hittills',
  supported_countries: 'Länder',
  our_core_values: 'Vad vi står för',
  value_clear: 'Tydligt',
  value_clear_text: 'Du ser priset, vår avgift och vad du får innan du bekräftar.',
  value_fair: 'Rättvist',
  value_fair_text: 'Samma regler gäller för alla, och i en tvist får båda sidor komma till tals.',
  value_careful: 'Noggrant',
  value_careful_text: 'Du bekräftar varje uttag innan det lämnar din plånbok.',
  value_near: 'Nära dig',
  value_near_text: 'Din egen valuta, betalningssätt från där du bor, och en app som fungerar på en enkel telefon.',
  about_us_fees_title: 'Så tjänar vi våra pengar',
  about_us_fees_text:
    'Vi tar en avgift för en del av det du gör här. Du ser den innan du bekräftar, och alla våra avgifter finns på en sida.',
  about_us_fees_link: 'Se alla avgifter',
  about_us_rules_title: 'Regler som går att läsa',
  about_us_rules_text:
    'Vad vi lovar, vad vi ber dig om, vad vi gör med dina uppgifter och hur vi håller stulna pengar borta.',
  cano_h1_careers: 'Jobba med oss',
  join_our_team: 'Bli en av oss',
  join_our_team_description:
    'Vi bygger en handelsplats som människor anförtror sina egna pengar. Se var du kan hjälpa till.',

  // How a trade is protected
  escrowedCanoTitle: 'Skydd för affären',
  escrow_intro: 'Medan köparen betalar håller vi kryptovalutan, och ingen av sidorna kommer åt den.',
  escrow_lock: 'Kryptovalutan låses',
  escrow_lock_text:
    'Vi låser säljarens krypto först, och först därefter ser köparen vart betalningen ska. Säljaren kan inte använda eller ta ut den.',
  escrow_pay: 'Köparen betalar säljaren',
  escrow_pay_text:
    'Pengarna går direkt från den ena till den andra, på det sätt som annonsen anger. Affären visar kontot, det exakta beloppet och hur lång tid som finns att betala.',
  escrow_release: 'Säljaren lämnar över kryptovalutan',
  escrow_release_text: 'När pengarna har kommit bekräftar säljaren det, och kryptovalutan finns i köparens plånbok.',
  escrow_trouble: 'Om något går fel',
  escrow_unpaid: 'Köparen betalar inte',
  escrow_unpaid_text:
    'Affären avbryts när tiden är ute, och säljaren får tillbaka sin krypto. Så om du köper, markera affären som betald så snart du har skickat pengarna.',
  escrow_unreleased: 'Säljaren lämnar inte över kryptovalutan',
  escrow_unreleased_text:
    'Öppna en tvist. Kryptovalutan är låst medan kundtjänst granskar bevisen från båda sidor och avgör.',
  escrow_limits: 'Vad vi inte kan skydda',
  escrow_limits_text:
    'Krypto som har lämnats över går inte att få tillbaka. Kontrollera därför ditt eget bankkonto innan du lämnar över: en skärmbild eller ett meddelande är inget bevis. Och det ni kommer överens om utanför affärens chatt räknas inte i en tvist.',
  escrow_rules: 'Läs handelsreglerna',

  // What we offer
  product_market_title: 'Köp och sälj',
  product_market_tagline: 'Av riktiga människor, med dina egna pengar',
  // The currency is the one the advertisements are priced in, not the coin being bought: SEK gives
  // "annonser i SEK". The order of events matters as well. The buyer gets the crypto after the
  // seller has confirmed the payment, which is also what the text on releasing a trade says.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `Jämför annonser i ${currency}, betala på ditt sätt, och få din krypto när säljaren har bekräftat betalningen.`,
  explore_now: 'Ta en titt',
  explore_more: 'Se mer',
  convert_everything_instantly: 'Gör en kryptovaluta till en annan',
  swap_product_description: 'Du ser priset och avgiften innan du bekräftar.',
  liquidity: 'Pooler',
  boost_your_passive_income: 'Tjäna en del av bytesavgifterna',
  liquidity_product_description:
    'Lägg krypto i en pool. Ju mer som byts i den, desto mer tjänar du. Priserna kan också gå emot dig.',
  borrow_and_lend_crypto_in_a_second: 'Låna ut krypto, eller låna mot den',
  lending_product_description: 'Låna ut det du har och få ränta, eller använd det som säkerhet för ett lån.',
  wallet: 'Plånbok',
  safely_store_your_crypto: 'Ha all din krypto på ett ställe',
  wallet_product_description: 'Sätt in, ta ut och skicka krypto, och följ vad den är värd.',

  // The apps
  vantorix_apps: 'Vantorix i mobilen',
  trade_anytime_anywhere: 'Handla var du än är',

  apps_scan: 'Skanna det här med telefonen',
  apps_google_play: 'Hämta på Google Play',
  apps_app_store: 'Hämta i App Store',
  apps_already_here: 'Du använder redan appen.',

  // The press
  canoTitleMedia: 'Vad pressen skriver om Vantorix',
  exchangesListedOn: 'Där våra priser visas',
  press_none: 'Inga artiklar än. När pressen skriver om oss kan du läsa det här.',
  media_contact: 'För pressen',
  media_contact_text: 'Har du en fråga, eller vill du prata med någon av oss? Skriv till oss:',
  vantorix_in_the_news: 'Vantorix i nyheterna',
  vantorix_in_media: 'Vad pressen skriver',
  vantorix_in_media_description: 'Läs vad andra säger om oss.',

  // Reaching us
  love_to_hear_from_you: 'Vi blir glada när du hör av dig.',
  contact_address: 'Adress',
  email: 'E-post',
  contact_phone_number: 'Telefonnummer',

  // Partners
  partners_intro: 'Vill du samarbeta med oss? Berätta vem du är och vad du har i tankarna.',
  partners_name: 'Ditt namn',
  partners_name_missing: 'Ange ditt namn.',
  partners_company: 'Företag (valfritt)',
  partners_message: 'Vad du har i tankarna',
  partners_message_missing: 'Berätta vad det gäller.',
  'Thanks for your message. We will contact you shortly for further discussion.':
    'Tack för ditt meddelande. Vi hör snart av oss för att prata vidare.',
  'Internal server error': 'Något gick fel hos oss',
  partner_program_title: 'Ta med människor till Vantorix',
  partner_program_text:
    'Skriver du, undervisar du eller leder du en grupp? Gå med i programmet, så mejlar vårt partnerteam dig om vad vi kan göra tillsammans.',
  partner_program_join: 'Gå med i programmet',
  partner_program_joined: 'Du är partner',
  partner_program_joined_text: 'Vårt partnerteam har din e-postadress och skriver till dig.',

  // A country's own page
  register_enjoy_0_fees: 'Skapa konto',
  country_pay_with: 'Köp med:',
  country_others: 'Andra länder:',
  converter_note: 'Till dagens kurs. Varje annons har sitt eget pris.',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `Bitcoin i ${currency}`,
  // One argument fills three places, and the first follows "dina" and "värda", both plural forms.
  // A code works in all three, as in "dina SEK är värda", while a singular name such as "krona"
  // would break the grammar of the first sentence. The text names both directions of conversion,
  // so it suits only a converter that can be used either way.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `Se vad dina ${currency} är värda i Bitcoin. Vår räknare räknar om ${currency} till Bitcoin och Bitcoin till ${currency} med den aktuella kursen.`,
  // Heading for the list of ready-made amounts, with the currency after "i" just as in the
  // converter's own heading. SEK gives "Bitcoinpriser i SEK". The coin is written into the Swedish
  // compound, so this entry cannot serve another coin by changing an argument.
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `Bitcoinpriser i ${currency}`,
  // The sentence makes two claims about the list beneath it: that the prices use today's rate, and
  // that the amounts are those most people search for. If either the rate or the choice of amounts
  // comes from somewhere else, this text must be changed along with it. Only the currency is
  // filled in.
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `Vad Bitcoin är värt i ${currency} till dagens kurs, för de belopp som flest söker efter.`,
  // Neither side gets a unit or a number here, so each argument must be complete in itself. With
  // "100 SEK" as from and "BTC" as to, the result is "100 SEK till BTC". Exchanging the two turns
  // the conversion round, and nothing in the types would show it if both are plain text.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} till ${to}`,
  converter_week: ({ currency }: Values<'currency'>) => `1\u00a0BTC i ${currency}, dag för dag`,
};
