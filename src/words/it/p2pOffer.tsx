import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

/**
 * Some texts stand here twice under keys of different style, for example profile_block_explanation
 * and blockExplanation with the same words. Change such pairs together, or two places will
 * describe blocking differently.
 */
export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `Prezzo per 1\u00a0${coin}, commissione inclusa`,
  // price must already contain its currency, while percent comes without its sign. "100 EUR" and
  // "1" give "100 EUR prima della commissione (1%)".
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) =>
    `${price} prima della commissione (${percent}%)`,
  // No plus or minus is added, so percent has to carry it: "+2" gives "+2% rispetto al mercato",
  // and a bare "2" would not say in which direction. A price equal to the market has its own text,
  // offer_price_as_market.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `${percent}% rispetto al mercato`,
  offer_price_as_market: 'Al prezzo di mercato',
  offer_you_pay_by: 'Paghi con',
  offer_you_are_paid_by: 'Ricevi con',
  offer_whole_trade_takes: 'Durata abituale dello scambio',
  // "Min" is the same for one minute and for many, so 1 and 30 both work without a plural form.
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} min`,
  offer_available: 'Disponibile',
  offer_still_wanted: "L'acquirente cerca ancora",
  offer_see_profile: 'Profilo',
  // The long explanation of how coins are held during a trade. It names both ways out, confirmed
  // or cancelled, so it covers the seller's return of the coins as well as the buyer's receipt.
  explain: ({ coin }: Values<'coin'>) =>
    `Quando uno scambio inizia, il venditore non ha più i suoi ${coin} nel wallet: li spostiamo nel deposito di garanzia di Vantorix. Restano bloccati lì finché lo scambio non è confermato o annullato, quindi il venditore non può riprenderli mentre paghi.`,
  // For a payment that somebody has to confirm. The warning to pay only when the trade asks for it
  // matters because no coins are held yet while the reader is still looking at the offer.
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Il venditore non può riprendere i suoi ${coin}: li blocchiamo finché il pagamento non è confermato. Paga solo quando lo scambio te lo chiede.`,
  // The variant for a seller whose bank reports payments: here that report sets the coins free,
  // not a person's confirmation. Shown for another kind of offer, it would promise an automatic
  // release that the other texts do not.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Il venditore non può riprendere i suoi ${coin}: li blocchiamo. Quando la sua banca segnala il tuo pagamento, li ricevi automaticamente. Paga solo quando lo scambio te lo chiede.`,
  // When both sides trade from wallets, coins and money change hands at the same moment, so there
  // is no time in which the seller has to check a payment. offer_wallet_buyer_protection tells the
  // buyer the same.
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `I tuoi ${coin} vanno all'acquirente solo nel momento in cui i suoi soldi arrivano nel tuo wallet.`,
  // Two parties can confirm the payment, the seller and support. The buyer's own word is left out
  // on purpose of the sentence: marking a trade as paid does not hand over the coins.
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `L'acquirente riceve i tuoi ${coin} solo quando tu o la nostra assistenza confermate il pagamento.`,

  // How much to trade
  offer_you_pay: 'Paghi',
  offer_you_send: 'Invii',
  offer_you_receive: 'Ricevi',
  // The currency is printed once, after the upper limit, so min and max must be bare numbers in
  // the same currency. 10, 500 and "EUR" give "Da 10 a 500 EUR per scambio".
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `Da ${min} a ${max}\u00a0${currency} per scambio`,
  // Takes the same three values as offer_limits_range. Passing the same figures to both keeps the
  // error in line with the limits the reader has seen.
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `Inserisci un importo da ${min} a ${max}\u00a0${currency}.`,
  // amount is the tax, not what remains after it. If 1 was held back from 100, pass 1; the 99
  // shown as received is already reduced, and the reader must not subtract again.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Da quello che ricevi sono già tolte le imposte: ${amount}\u00a0${currency}.`,
  offer_agree: 'Accetto le condizioni',
  offer_agree_first: 'Accetta le condizioni per continuare.',
  // The amount is money and not a quantity of coin: 50 and "EUR" give "Compra per 50 EUR", the sum
  // the buyer pays.
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Compra per ${amount}\u00a0${currency}`,
  // The same form for a seller, where the sum is what comes in.
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Vendi per ${amount}\u00a0${currency}`,
  offer_login_keeps_amount: "Il prossimo passo è l'accesso. Non dovrai inserire di nuovo l'importo.",
  offer_price_warning: 'Controlla il prezzo',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Per questo scambio ti mancano ${amount}\u00a0${currency} nel wallet ${currency}.`,
  // Goes with offer_wallet_lacks_money, whose amount is the part still missing and not the full
  // price. For a trade of 100 with 60 in the wallet, that part is 40, and this label then reads
  // "Deposita 40 EUR".
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `Deposita ${amount}\u00a0${currency}`,
  offer_finish_deposit: 'Completa il tuo deposito',

  // Why an offer cannot be taken
  offer_gone: 'Questo annuncio non esiste più.',
  offer_not_loaded: 'Non siamo riusciti a caricare questo annuncio. Controlla la connessione e riprova.',
  offer_see_others: 'Vedi altri annunci',
  offer_switched_off: 'Questo annuncio al momento è chiuso.',
  offer_user_barred: 'Al momento il tuo account non può fare scambi. La nostra assistenza può dirti perché.',
  offer_is_yours_off: 'Questo annuncio è tuo. È disattivato, quindi nessuno può rispondere.',
  offer_asks_for_documents:
    'Prima verifichi la tua identità. Per inviare il documento bastano pochi minuti, poi lo controlliamo.',
  offer_documents_in_review:
    'Stiamo ancora controllando i tuoi documenti. Potrai fare scambi appena li avremo accettati.',
  // The buyer's half of offer_wallet_seller_protection: payment and delivery happen together. It
  // therefore has no advice about waiting or confirming, unlike the texts for bank payments.
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Paghi dal tuo wallet e nello stesso momento ricevi i tuoi ${coin}.`,
  offer_is_yours: 'Questo annuncio è tuo, quindi non puoi rispondere tu.',
  offer_change: 'Modifica annuncio',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `Su ${username}`,
  trader_country: 'Paese',
  trader_phone: 'Numero di telefono',
  trader_documents: 'Identità',
  trader_bank: 'Conto bancario',
  trader_peers: 'Altri utenti si fidano',
  trader_bank_known: 'Registrato',
  trader_verified: 'Verifica superata',
  trader_not_verified: 'Nessuna verifica',
  trader_in_review: 'In verifica',
  trader_rejected: 'Verifica respinta',
  trader_vouched_for: 'Sì',
  trader_not_vouched_for: 'Non ancora',
  trader_good_reviews: 'Recensioni positive',
  trader_positive: 'Positive',
  trader_neutral: 'Neutre',
  trader_negative: 'Negative',
  // The noun "iscrizione" avoids choosing between "iscritto" and "iscritta". It begins with a
  // small letter, so it reads best after other details in a line.
  trader_since: ({ date }: Values<'date'>) => `iscrizione: ${date}`,
  trader_no_volume: 'Ancora nessuno scambio',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  // offerType is a ready-made label set in brackets, so it needs no grammar of its own. "vendita",
  // "Bitcoin", "BTC", "60000" and "EUR" give a text that starts "Annuncio di un utente (vendita):
  // Bitcoin (BTC)" and ends "60000 EUR".
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `Annuncio di un utente (${offerType}): ${coinName} (${coinCurrency}) su Vantorix, ${pricePerCoin}\u00a0${currency}`,
  // What is left in the offer is less than its smallest trade. With a minimum of 10 and 4 left, no
  // amount could be right, so the text sends the reader to another offer instead of asking for a
  // different amount.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `In questo annuncio non restano abbastanza ${coin_currency} per lo scambio minimo. Scegli un altro annuncio per scambiare ${coin_currency}.`,
  // Asks a seller, who loses when the price is low. percent is a limit that has been passed, as
  // "oltre" says: with 10, the market is more than 10% above this buyer's price.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Il prezzo di mercato è sopra il prezzo di questo acquirente di oltre ${percent}%. Vuoi vendere lo stesso?`,
  // The mirror of the question above for a buyer, who loses when the price is high. The order of
  // comparison is turned round too: here the offer's price is above the market.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Il prezzo di questo venditore è sopra il prezzo di mercato di oltre ${percent}%. Vuoi comprare lo stesso?`,
  profile_block: 'Blocca',
  profile_blocked: 'Hai bloccato questo utente.',
  profile_block_explanation: "Non vedrete più gli annunci l'uno dell'altro.",
  profile_unblock: 'Sblocca',
  profile_unblock_explanation:
    "Vedrete di nuovo gli annunci l'uno dell'altro, a meno che anche questo utente non ti abbia bloccato.",
  profile_error_blocking: 'Non ha funzionato. Riprova.',
  unblock: 'Sblocca',
  blockExplanation: "Non vedrete più gli annunci l'uno dell'altro.",
  unblockExplanation:
    "Vedrete di nuovo gli annunci l'uno dell'altro, a meno che anche questo utente non ti abbia bloccato.",
  tradeVolume: 'Volume degli scambi',
  tradeCount: 'Scambi conclusi',
  partnerCount: 'Persone con cui ha scambiato',
  feedbackFor: ({ username }: Values<'username'>) => `Recensioni di ${username}`,
  certify_this_account: 'Conosco questo utente e mi fido',
  certified_this_account: 'Ti fidi di questo utente',
  certify_explanation: 'Altri ci fanno affidamento. Dillo solo se conosci davvero questo utente.',
  offer_payment_time: 'Tempo per pagare',
  offers_out_of_sight: 'Nessuno vedrà i tuoi annunci finché non potrai di nuovo fare scambi.',
  offers_all_paused: 'Al momento nessuno può rispondere ai tuoi annunci. Attivane uno per ricevere scambi.',
  offer_more: 'Altro su questo annuncio',
  number_of_uncompleted_trade_tooltip: 'Scambi iniziati ma non ancora conclusi.',

  price_included_fee: 'I prezzi includono la commissione.',
  blockedAccounts: 'Utenti bloccati',
  profileErrorBlocking: 'Non ha funzionato. Riprova.',
};
