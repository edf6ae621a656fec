/*
 * Supplies the Swedish text around a single offer: its price and limits, the protection each side
 * gets, the reasons it cannot be taken, and what is shown about the trader behind it. Each entry
 * is a string or a function that returns one; none builds elements. Functions insert their values
 * unchanged, so numbers, dates and names must arrive ready to read. The table makes no decisions:
 * several entries describe rival situations, and the caller has to choose the one that matches how
 * the offer is paid and who is reading.
 */
import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

/**
 * Some texts appear under two keys, such as profile_block_explanation and blockExplanation, or
 * profile_error_blocking and profileErrorBlocking. A change of wording has to be made in both, or
 * the same action will be described in two ways.
 */
export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `Pris per ${coin}, inklusive avgift`,
  // The price has to bring its own currency, while the per cent sign is added here: '100 SEK' and
  // 1 give '100 SEK före avgiften på 1%'.
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) => `${price} före avgiften på ${percent}%`,
  // No sign is added, so it has to come with the value: '+2' gives '+2% mot marknaden' and '-2'
  // gives '-2% mot marknaden'. A price equal to the market has its own text in
  // offer_price_as_market.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `${percent}% mot marknaden`,
  offer_price_as_market: 'Till marknadspris',
  offer_you_pay_by: 'Du betalar med',
  offer_you_are_paid_by: 'Du får betalt med',
  offer_whole_trade_takes: 'Hela affären tar oftast',
  // 'min' is the same for one and for many, so no plural form has to be chosen: 1 gives '1 min',
  // 30 gives '30 min'.
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} min`,
  offer_available: 'Tillgängligt',
  offer_still_wanted: 'Köparen söker fortfarande',
  offer_see_profile: 'Profil',
  explain: ({ coin }: Values<'coin'>) =>
    `När en affär startar flyttas de ${coin} du köper från säljarens plånbok till ett låst förvar hos Vantorix. Där ligger de kvar tills affären bekräftas eller avbryts, så säljaren kan inte ta tillbaka dem medan du betalar.`,
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Vi låser säljarens ${coin} tills betalningen är bekräftad. Betala först när affären ber dig om det.`,
  // Differs from offer_buyer_protection in what frees the coin: a report from the seller's bank,
  // not a confirmation. Shown for any other offer, it would promise an automatic release that the
  // way of paying does not give.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Vi låser säljarens ${coin}. När säljarens bank rapporterar din betalning får du dem automatiskt. Betala först när affären ber dig om det.`,
  // For a seller who is paid from wallet to wallet. Coin and money move at the same moment, so no
  // confirmation is mentioned, unlike in offer_seller_protection. The buyer's side of the same
  // trade is offer_wallet_buyer_protection.
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `Dina ${coin} går till köparen först i samma stund som köparens pengar kommer till din plånbok.`,
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `Köparen får dina ${coin} först när du eller kundtjänst har bekräftat betalningen.`,

  // How much to trade
  offer_you_pay: 'Du betalar',
  offer_you_send: 'Du skickar',
  offer_you_receive: 'Du får',
  // The currency is written once, after the upper limit, so both limits must be in that currency:
  // 10, 500 and 'SEK' give 'Från 10 till 500 SEK per affär'. The no-break space keeps 500 and SEK
  // on one line.
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `Från ${min} till ${max}\u00a0${currency} per affär`,
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `Ange ett belopp från ${min} till ${max}\u00a0${currency}.`,
  // The amount is the tax itself, not what is left after it, and the sentence says it has already
  // been taken off. It must not be subtracted again from the sum shown as received.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `${amount}\u00a0${currency} i skatt är redan avdraget från det du får.`,
  offer_agree: 'Jag godkänner villkoren',
  offer_agree_first: 'Godkänn villkoren för att fortsätta.',
  // The amount is money to spend, not a quantity of coin: 200 and 'SEK' give 'Köp för 200 SEK'.
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Köp för ${amount}\u00a0${currency}`,
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Sälj för ${amount}\u00a0${currency}`,
  offer_login_keeps_amount: 'Härnäst loggar du in. Du behöver inte ange beloppet igen.',
  offer_price_warning: 'Kontrollera priset',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Du behöver ${amount}\u00a0${currency} till i din ${currency}-plånbok för den här affären.`,
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `Sätt in ${amount}\u00a0${currency}`,
  offer_finish_deposit: 'Slutför din insättning',

  // Why an offer cannot be taken
  offer_gone: 'Annonsen finns inte längre.',
  offer_not_loaded: 'Det gick inte att läsa in annonsen. Kontrollera anslutningen och försök igen.',
  offer_see_others: 'Se andra annonser',
  offer_switched_off: 'Annonsen är stängd för tillfället.',
  offer_user_barred: 'Ditt konto kan inte handla just nu. Kundtjänst kan berätta varför.',
  offer_is_yours_off: 'Det här är din egen annons. Den är avstängd, så ingen kan handla via den.',
  offer_asks_for_documents:
    'Först verifierar du din identitet. Det tar några minuter att skicka din id-handling, sedan granskar vi den.',
  offer_documents_in_review: 'Vi granskar fortfarande dina dokument. Du kan handla så snart vi har godkänt dem.',
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Du betalar från din plånbok och får dina ${coin} i samma stund.`,
  offer_is_yours: 'Det här är din egen annons, så du kan inte handla via den själv.',
  offer_change: 'Ändra annons',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `Om ${username}`,
  trader_country: 'Land',
  trader_phone: 'Telefonnummer',
  trader_documents: 'Identitet',
  trader_bank: 'Bankkonto',
  trader_peers: 'Betrodd av andra',
  trader_bank_known: 'Registrerat',
  trader_verified: 'Verifierat',
  trader_not_verified: 'Inte verifierat',
  trader_in_review: 'Granskas',
  trader_rejected: 'Nekat',
  trader_vouched_for: 'Ja',
  trader_not_vouched_for: 'Inte än',
  trader_good_reviews: 'Bra omdömen',
  trader_positive: 'Bra',
  trader_neutral: 'OK',
  trader_negative: 'Dåligt',
  // Starts with a small letter, so it reads on from the words before it and not as a sentence of
  // its own.
  trader_since: ({ date }: Values<'date'>) => `med sedan ${date}`,
  trader_no_volume: 'Inga affärer än',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  // Coin name and coin currency are separate values, and so are the price and its currency.
  // 'Bitcoin', 'BTC', 900000 and 'SEK' end up as 'Bitcoin (BTC) på Vantorix, 900000 SEK'.
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `En användares annons (${offerType}): ${coinName} (${coinCurrency}) på Vantorix, ${pricePerCoin}\u00a0${currency}`,
  // This value is spelled coin_currency, while offer_sharing_text has coinCurrency. The names are
  // not interchangeable: a missing one would print 'undefined' in the sentence.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `Annonsen har inte tillräckligt med ${coin_currency} kvar för sin minsta affär. Välj en annan annons för att handla ${coin_currency}.`,
  // The percentage is a threshold counted from the buyer's price, not the exact gap. With 10 and a
  // buyer's price of 100, the sentence is true once the market is above 110.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Marknadspriset är mer än ${percent}% över köparens pris. Vill du sälja ändå?`,
  // Here the threshold is counted from the market price, the reverse of low_bid_rate_confirmation.
  // With 10 and a market price of 100, it is true for a seller's price above 110.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Säljarens pris är mer än ${percent}% över marknadspriset. Vill du köpa ändå?`,
  profile_block: 'Blockera',
  profile_blocked: 'Du har blockerat den här användaren.',
  profile_block_explanation: 'Ni ser inte längre varandras annonser.',
  profile_unblock: 'Sluta blockera',
  profile_unblock_explanation: 'Ni ser varandras annonser igen, om inte den här användaren också har blockerat dig.',
  profile_error_blocking: 'Det gick inte. Försök igen.',
  unblock: 'Sluta blockera',
  blockExplanation: 'Ni ser inte längre varandras annonser.',
  unblockExplanation: 'Ni ser varandras annonser igen, om inte den här användaren också har blockerat dig.',
  tradeVolume: 'Handlat för',
  tradeCount: 'Avslutade affärer',
  partnerCount: 'Antal motparter',
  feedbackFor: ({ username }: Values<'username'>) => `Omdömen om ${username}`,
  certify_this_account: 'Jag känner och litar på den här användaren',
  certified_this_account: 'Du litar på den här användaren',
  certify_explanation: 'Andra förlitar sig på det här. Intyga det bara om du verkligen känner användaren.',
  offer_payment_time: 'Tid att betala',
  offers_out_of_sight: 'Ingen ser dina annonser förrän du kan handla igen.',
  offers_all_paused: 'Ingen kan handla via dina annonser just nu. Slå på en för att få affärer.',
  offer_more: 'Mer för den här annonsen',
  number_of_uncompleted_trade_tooltip: 'Affärer som har startat men inte är klara än.',

  price_included_fee: 'Avgiften ingår i priserna.',
  blockedAccounts: 'Blockerade användare',
  profileErrorBlocking: 'Det gick inte. Försök igen.',
};
