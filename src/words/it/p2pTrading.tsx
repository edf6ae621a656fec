/*
 * Holds the Italian wording for person-to-person trading: opening a trade, cross-country requests,
 * quick trades, trade lists, chat, deposits and publishing an offer. An entry is either a plain
 * string or a function that takes named values and returns the finished text; a few return VText
 * markup because part of the sentence is bold, pressable or names a button. Amounts, prices and
 * names are dropped in as given, so rounding, number format and currency must be settled before
 * the call. The table keeps no state, and it is tied to the English table only through a type
 * import, which loads no English text at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * The annotation checks this table against the type of the English one, so keys and placeholder
 * names should be changed in both places together. Turning a plain string into a function, or
 * back, also changes how callers must use that key. Italian elisions put apostrophes in many
 * texts, and those are written in double quotes or backticks so that the apostrophe does not end
 * the string.
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: 'Verifica il tuo numero di telefono per aprire questo scambio.',
  account_verification_is_required_to_buy: 'Verifica la tua identità per aprire questo scambio.',
  trade_require_kyc_message: 'Verifica la tua identità per aprire questo scambio.',
  buyer_sending_bank_name_label: 'Da quale banca pagherai?',
  buyer_sending_bank_name_confirming_label:
    'La mia banca non è quella del venditore. So che i soldi potrebbero arrivare solo il prossimo giorno lavorativo.',
  other_bank: "Un'altra banca",
  choose_transfer_bank: 'Scegli la tua banca',
  choose_transfer_bank_description:
    'Ti mostreremo il conto del venditore più adatto alla tua banca, così i soldi arrivano prima.',
  deposit_from_bank_name: 'Paga da',
  // Takes Nodes rather than Values because the code is placed inside markup, where it gets its own
  // bold VText. JSX folds the line break in the middle of the sentence into one space, so wrapping
  // the text differently does not change what is shown. The full stop sits directly after the
  // closing tag to stay tight against the code.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      Qualcosa è andato storto mentre cercavamo una persona per il tuo scambio. Se succede ancora, comunica alla nostra
      assistenza questo riferimento: <VText bold>{errorCode}</VText>.
    </VText>
  ),

  trade_change_amount: "Cambia l'importo",
  // The reader is the buyer here and username is the seller; the next entry is the mirror case.
  // Swapping the two would reverse who hands over the coins.
  trade_buying_from: ({ username }: Values<'username'>) => `Compri da ${username}`,
  trade_selling_to: ({ username }: Values<'username'>) => `Vendi a ${username}`,
  trade_how_it_goes: 'Cosa succede dopo',
  trade_ready_to_open: 'Tutto pronto per aprire lo scambio',
  trade_open: 'Apri lo scambio',
  // For the buyer in a trade where coins are locked first and payment follows. The wallet texts
  // further down describe another sequence, in which the coins are not locked while the trade
  // waits for money, so the two sets cannot stand in for each other.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Quando lo scambio inizia, il venditore non può più toccare i suoi ${coin}: li blocchiamo per te. Paga solo quando lo scambio te lo chiede.`,
  // The seller's side of the same promise. It names both ways the coins can be released, by the
  // seller's own confirmation or by support in a dispute, so it has to change if either way
  // changes.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `Blocchiamo i tuoi ${coin} prima che l'acquirente paghi. L'acquirente li riceve solo quando il pagamento è confermato: da te o, in caso di contestazione, dalla nostra assistenza.`,
  trade_pay_from_own_account: 'Paga da un conto intestato a te, e non nominare cripto o criptovalute nella causale.',
  trade_do_not_explain_again: 'Lo so già. Non mostrarlo più.',
  // Start of the wallet-paid variant, where opening the trade itself moves the money. There is no
  // later payment step to warn about, so this sentence has to be read before the trade is opened.
  // The value money needs its currency included, as in "50 €".
  trade_wallet_pays_now: ({ money }: Values<'money'>) => `Appena apri lo scambio, dal tuo wallet escono ${money}.`,
  // Goes with the entry above: the money has left the wallet, so the buyer is told that nothing
  // else is due. It would be wrong in a trade paid by bank transfer or gift card.
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) => `Ricevi subito i tuoi ${coin}. Non c'è altro da pagare.`,
  // Covers a buyer whose wallet is short. The second sentence matters most: during this wait the
  // coins are not reserved, unlike in the locked-coin trades above. Pass minutes as a bare number,
  // since the unit is in the text: 15 gives "fino a 15 minuti".
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `Se nel tuo wallet non c'è abbastanza, lo scambio aspetta i tuoi soldi fino a ${minutes} minuti. Nel frattempo le cripto non sono bloccate per te.`,
  // Seller's counterpart of the wallet-paid texts. Release is automatic here, whereas in the
  // locked-coin trades the seller confirms the payment.
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) =>
    `I tuoi ${coin} vanno all'acquirente automaticamente. Non devi consegnarli tu.`,
  // Names the buyer's wallet as the source, so the seller knows not to look for a bank transfer.
  trade_wallet_gets_money: ({ money }: Values<'money'>) =>
    `Nel tuo wallet arrivano ${money} dal wallet dell'acquirente.`,
  // Same wait as in trade_wallet_can_wait, told from the seller's side: there the coins are "not
  // locked for you", here they "remain yours". Both describe one state, so edit them together.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `Se nel wallet dell'acquirente non c'è abbastanza, lo scambio aspetta i soldi fino a ${minutes} minuti. Nel frattempo i tuoi ${coin} restano tuoi.`,
  // Button-length wording for the buyer. The sum is repeated here because pressing it spends the
  // money at once, as trade_wallet_pays_now explains.
  trade_wallet_pay: ({ money }: Values<'money'>) => `Paga ${money} ora`,
  // The placeholder is coins, not the coin used by its neighbours. Passing coin instead would
  // leave the value undefined, and a template literal prints that as the word "undefined".
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `Vendi ${coins}`,
  trade_card_to_pay_with: 'Con quale gift card pagherai?',
  trade_card_to_get: 'Quale gift card vuoi?',
  // Same lock as in trade_coin_locked_for_you, but the thing to hold back is the gift card code. A
  // code that has been sent cannot be taken back, hence the "only when asked".
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Quando lo scambio inizia, il venditore non può più toccare i suoi ${coin}: li blocchiamo per te. Invia il codice solo quando lo scambio te lo chiede.`,
  trade_card_send_code_there:
    'Invia il codice della gift card nella pagina dello scambio. Lì lo vede anche la nostra assistenza e può aiutarti.',
  // One time limit covers two actions, sending the code and confirming it. With minutes 30 and
  // coin BTC it reads "Hai 30 minuti per inviare il codice e confermarlo. Poi il venditore riavrà
  // i suoi BTC."
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `Hai ${minutes} minuti per inviare il codice e confermarlo. Poi il venditore riavrà i suoi ${coin}.`,
  // Addresses the seller, and the order is the point: redeem the card, check its full value, then
  // hand over the coins. The last sentence gives the reason, since the handover cannot be undone.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `Prima riscatta la gift card, e consegna i tuoi ${coin} solo quando ne hai l'intero valore. Non si può annullare.`,
  trade_open_accepts_terms: 'Aprendo lo scambio accetti queste condizioni.',
  // Heading for the other person's own terms. The name follows "di" without an article, so any
  // username fits unchanged.
  trade_terms_of: ({ username }: Values<'username'>) => `Condizioni di ${username}`,
  trade_your_bank: 'La tua banca',
  trade_choose_bank: 'Scegli una banca',
  trade_service_to_pay_with: 'Con quale pagherai?',
  trade_known_accounts: 'I tuoi conti salvati:',
  trade_where_you_are_paid: 'Dove vuoi ricevere i soldi?',
  // Answers who will see the seller's account details. The username must be the trading partner's,
  // not the reader's, or the sentence misstates who can see them.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `Lo vedono solo ${username} e la nostra assistenza.`,
  offer_publish_needs_phone: 'Verifica il tuo numero di telefono per pubblicare il tuo annuncio.',
  offer_publish_needs_documents:
    "Prima di pubblicare l'annuncio, verifica la tua identità. Tutto quello che hai scritto resta.",
  trade_search: 'Nome, importo o numero dello scambio',
  trade_verify_phone: 'Il tuo numero di telefono',
  trade_opening: 'Apertura dello scambio',
  trade_opening_description: 'Ci vogliono pochi secondi. Non pagare ancora nulla.',
  trade_none_prepared: "Non c'è ancora uno scambio da aprire. Prima scegli un annuncio.",
  trade_choose_offer: 'Vedi gli annunci',

  // Trading across countries
  document_type: 'Documento',
  note: 'Nota',
  submit_cross_country_trade_request_success: "Abbiamo ricevuto la tua richiesta. Vedrai qui l'esito.",
  document_photo: 'Foto del documento',
  document_photo_required: 'Aggiungi una foto del documento.',
  passport: 'Passaporto',
  driving_license: 'Patente',
  national_id: "Carta d'identità",
  // The country stands after a colon here and in the other cross-country texts. Italian would
  // otherwise need a preposition that varies with the name, such as "in Francia" but "negli Stati
  // Uniti". Keep the colon when rewording.
  cross_country_request_title: ({ country }: Values<'country'>) => `Scambi in un altro paese: ${country}`,
  // Two countries are involved, and only one is a placeholder. The country that issued the
  // document is described in words, while the value is the further country the reader is asking
  // for. Passing the issuing country would make the request sound pointless.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `Puoi creare annunci di acquisto nel paese che ha rilasciato il tuo documento. Per crearli anche in questo paese, inviaci un documento: ${country}. Lo controlleremo e ti mostreremo qui l'esito.`,
  // Shown in place of a request when the country is already open to the reader. A request always
  // concerns the market being viewed, which is why the text says to switch market before asking
  // for another.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `Puoi già fare scambi in questo paese: ${country}. Per chiederne un altro, passa prima al suo mercato.`,
  cross_country_request_send: 'Invia richiesta',
  cross_country_request_pending: 'In verifica',
  cross_country_request_pending_text:
    'Stiamo controllando il tuo documento. Puoi uscire da questa pagina: ti avviseremo.',
  cross_country_request_approved: 'Approvata',
  // Repeats the country because approval covers that one alone, not trading abroad in general.
  cross_country_request_approved_text: ({ country }: Values<'country'>) =>
    `Ora puoi fare scambi in questo paese: ${country}.`,
  cross_country_request_rejected: 'Non approvata',
  cross_country_request_rejected_text: 'Non abbiamo potuto accettare questo documento. Puoi inviarne un altro.',
  cross_country_request_again: 'Invia un altro documento',
  cross_country_request_sent_at: 'Inviata',
  // The state before any request exists. It differs from cross_country_request_not_loaded, where a
  // request may exist but could not be fetched; mixing them up would invite a second request.
  cross_country_request_none: ({ country }: Values<'country'>) =>
    `Non hai ancora chiesto di fare scambi in questo paese: ${country}.`,
  cross_country_request_ask: 'Chiedi ora',
  cross_country_request_not_loaded: 'Non siamo riusciti a caricare la tua richiesta.',

  // Best offers for an amount
  noOffers: 'Al momento non ci sono annunci. Crea il tuo e lascia che siano gli altri a cercarti.',
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Al momento non ci sono annunci per ${amount}\u00a0${currency}. Prova un altro importo o crea il tuo annuncio.`,
  no_ads_text: 'Ancora nessun annuncio qui',
  create_advertisement: 'Crea annuncio',
  // Works as a short label, so a currency code such as EUR fits better than a name: "Wallet EUR".
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `Wallet ${currency}`,
  secure: 'immediato',
  upgrade_kyc_guide_message: 'Verifica la tua identità per comprare e vendere.',
  price_impact: 'Effetto sul prezzo',
  price_impact_warning: 'Forte effetto sul prezzo',
  price_impact_explanation:
    'Gli ordini grandi muovono il prezzo. Questo indica quanto il tuo prezzo è peggiore di quello di mercato.',
  // The words already say the price is worse for the buyer, so the value only gives the size of
  // the gap and should carry its own percent sign. "4,2%" gives "(differenza: 4,2%)"; a signed
  // value would state the direction twice.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Pagheresti più del prezzo di mercato (differenza: ${formattedPriceImpactPercentage}).`,
  // Same figure as for the buyer but the opposite harm: a seller receives less instead of paying
  // more. Choose the text by the side of the trade, not by the sign of the number.
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Riceveresti meno del prezzo di mercato (differenza: ${formattedPriceImpactPercentage}).`,
  agree_to_buy_with_worse_price: 'Accetto di comprare a questo prezzo',
  agree_to_sell_with_worse_price: 'Accetto di vendere a questo prezzo',
  // Says "no other user", which leaves room for an offer that does not come from a user, such as
  // the pool trade explained in quick_pool_explanation.
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `Al momento nessun altro utente vende ${amount}.`,
  // Fallback when there is no nearby amount to suggest. If one is known, one of the two texts
  // below is more helpful because it names it.
  quick_no_offers: ({ amount }: Values<'amount'>) =>
    `Al momento nessuno accetta ${amount}. Prova un altro importo o metodo di pagamento.`,
  // Here near must be higher than amount, because the text says "or more". With amount "20 €" and
  // near "50 €" it advises trying 50 € or more. Nothing in this function compares the two.
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Al momento nessuno accetta ${amount}. Prova con ${near} o più.`,
  // Here near must be lower than amount. With amount "5.000 €" and near "2.000 €" it advises 2.000
  // € or less. Using the wrong one of the pair would send the reader away from the offers that
  // exist.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Al momento nessuno accetta ${amount}. Prova con ${near} o meno.`,
  // Says the order was sent, not that it was filled, so it holds even while the order is still
  // being executed. The value is the currency alone, without a quantity.
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Il tuo ordine di acquisto di ${coinCurrency} è stato inviato.`,
  // Selling counterpart of the text above, with the same care to promise only that the order was
  // sent.
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Il tuo ordine di vendita di ${coinCurrency} è stato inviato.`,
  // Although the key speaks of success, only the deposit request exists at this point. The text
  // therefore still asks for the money and should not be reworded as if it had arrived.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `Aspettiamo il tuo deposito in ${currency}. Invia i soldi per completarlo.`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Compri circa ${formattedCoinAmount} per ${formattedFiatAmount}.`,
  // Takes only the coin's name, unlike you_buy_coin, which states both quantities. It suits a
  // button or a title.
  offer_buy_coin: ({ coin }: Values<'coin'>) => `Compra ${coin}`,
  // Reads the same as trade_wallet_sell, but the placeholder here is coin, so the two are not
  // interchangeable for callers.
  offer_sell_coin: ({ coin }: Values<'coin'>) => `Vendi ${coin}`,
  // "Circa" stands before the money here and before the coins in you_buy_coin. The side the reader
  // gives is exact, and the side they receive is an estimate until the order is executed. Moving
  // the word would promise a fixed result.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Vendi ${formattedCoinAmount} per circa ${formattedFiatAmount}.`,
  quick_pool_fee: 'Commissione, inclusa',
  quick_pool_explanation:
    "Fai lo scambio con Vantorix, non con un altro utente. Il tuo wallet paga e viene pagato appena l'ordine è eseguito.",
  quick_see_offer: "Vedi l'annuncio completo",
  // The two values are built differently: coinAmount is a bare number joined to coinCurrency,
  // while totalAmountFormatted must already include its currency. For 0,01, BTC, anna and "500 €"
  // it asks "Vuoi comprare 0,01 BTC da anna per 500 €?". No "circa" appears, because a user's
  // offer gives fixed figures.
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Vuoi comprare ${coinAmount}\u00a0${coinCurrency} da ${user} per ${totalAmountFormatted}?`,
  // Mirror of the purchase question: "a" replaces "da" before the user's name, and the total is
  // what the reader receives.
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Vuoi vendere ${coinAmount}\u00a0${coinCurrency} a ${user} per ${totalAmountFormatted}?`,
  // The money sent and the wallet balance received are separate values, so the two may differ.
  // Here the fiat sum goes out and the token sum comes in; the withdrawal questions below use the
  // same names in the opposite direction.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Vuoi inviare ${fiatAmountFormatted} a ${user} e ricevere ${fiatTokenAmountFormatted} nel tuo wallet?`,
  // Reverses the deposit: the token sum leaves the wallet and the fiat sum arrives. The wording
  // fixes the destination as a bank account, so it does not suit a payout by other means.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Vuoi inviare ${fiatTokenAmountFormatted} dal tuo wallet a ${user} e ricevere ${fiatAmountFormatted} sul tuo conto bancario?`,
  // For payouts that do not end in a bank account. The method's name takes that place after
  // "tramite", which needs no article.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `Vuoi inviare ${fiatTokenAmountFormatted} dal tuo wallet a ${user} e ricevere ${fiatAmountFormatted} tramite ${method}?`,
  // For a swap against the pool rather than a user, so no name appears. Only the coins received
  // are approximate; the money paid is exact.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Vuoi comprare circa ${formattedCoinAmount} per ${formattedFiatAmount}?`,
  // The estimate moves to the money, because the coins handed over are now the exact side. It
  // matches you_sell_coin, so the question and the summary should keep "circa" in the same place.
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Vuoi vendere ${formattedCoinAmount} per circa ${formattedFiatAmount}?`,
  // A function even though it takes no values, so the markup is built when it is called and not
  // when the module loads. The {' '} is needed because JSX drops the space at a line end, and "i"
  // would otherwise run into "Termini". Only the inner VText has onPress, so pressing the words
  // before it does not open the policy.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      Ho letto e accetto i{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        Termini di servizio P2P di Vantorix
      </VText>
    </VText>
  ),
  insufficient_balance: 'Saldo insufficiente',
  // Says "disponibili" because what counts is the free balance, not everything the reader owns.
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `Non hai abbastanza ${coin} disponibili`,
  // The two values concern different things: totalAmount is the money to deposit, with its
  // currency, and coin is what the reader wants to buy afterwards. The purchase is not made
  // automatically, so the text says only that it will become possible.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `Deposita ${totalAmount}. Potrai comprare i tuoi ${coin} quando nel wallet ci sarà abbastanza.`,
  // Names what is being deposited, which is not the coin to be bought as in the entry above.
  deposit_coin_title: ({ coin }: Values<'coin'>) => `Deposita ${coin}`,
  kyc_required_notice: 'Verifica la tua identità per aprire questo scambio.',

  // My trades
  dashboard_escrow_active_trades: 'Scambi in corso',
  dashboard_escrow_disputed_trades: 'Scambi in contestazione',
  dashboard_escrow_closed_trades: 'Scambi annullati',
  dashboard_escrow_completed_trades: 'Scambi conclusi',
  reference: 'Numero dello scambio',
  tradesNotFound: 'Ancora nessuno scambio qui',
  download_csv_button: 'Inviami questo elenco per email',
  download_trade_history_notice: 'Stiamo preparando il tuo elenco. Lo riceverai per email tra qualche minuto.',
  download_trade_history_error: 'Non siamo riusciti a preparare il tuo elenco. Riprova più tardi.',
  time_remaining: 'Tempo rimasto',
  // The number follows a colon, so the same text reads correctly for 0, 1 or 20 and needs no
  // singular form.
  trade_unread_messages: ({ count }: Values<'count'>) => `Messaggi nuovi: ${count}`,
  // Uses the same label-and-number form as the unread count, which spares a separate wording for
  // one trade.
  banker_open_trades: ({ count }: Values<'count'>) => `Scambi aperti come agente: ${count}`,
  banker_commission_now: 'La tua provvigione',
  banker_commission_next: 'Provvigione con più scambi',
  value: 'Importo',
  tradeValue: 'Valore',
  time: 'Orario',
  tradePrefixBuyer: '(compri)',
  tradePrefixSeller: '(vendi)',

  // Followed trades
  follow: 'Segui',
  unfollow: 'Non seguire più',
  followed_trades: 'Scambi',
  // The button is named by its key, follow, so its label is not written out a second time here.
  // The spaces around ButtonName survive because they lie on the same line as the text beside
  // them; a line break directly next to the tag would remove them.
  followed_none: () => (
    <VText>
      Scegli <ButtonName of="follow" /> in uno scambio concluso, e vedrai qui quanto varrebbe oggi.
    </VText>
  ),
  followed_swaps: 'Conversioni',
  // The participle stands as a label before the colon, so it does not have to agree in gender or
  // number with the value.
  followed_bought: ({ value }: Values<'value'>) => `Comprato: ${value}`,
  followed_sold: ({ value }: Values<'value'>) => `Venduto: ${value}`,
  followed_worth_now: 'Valore attuale',
  followed_buys_now: 'Con quei soldi oggi compri',
  trade_back_now: "Fai ora l'operazione inversa",
  follow_trade_success: 'Ora segui questo scambio.',
  follow_trade_not_success: 'Non siamo riusciti ad aggiungere questo scambio a quelli che segui. Riprova.',
  unfollow_trade_success: 'Non segui più questo scambio.',
  unfollow_trade_not_success: 'Non ha funzionato, quindi segui ancora questo scambio. Riprova.',

  // Where the money of a trade goes
  trade_where_to_pay: 'Paga qui',
  trade_where_you_paid: 'Hai pagato qui',
  trade_where_you_get_paid: 'Ricevi i soldi qui',
  // Used when the reader looks at the other person's account. The three strings above address the
  // reader directly and would name the wrong owner here.
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `${partner} riceve i soldi qui`,
  trade_deposit_needs_details: 'Dicci di più sul tuo bonifico, così possiamo trovarlo',
  trade_faster_next_time: 'Fai più in fretta il prossimo scambio',

  // Chat
  chat_with: 'Chat:',
  quick_our_offer: 'Annuncio di Vantorix',
  chat_system: 'Sistema',
  chat_auto_reply: '(risposta automatica)',
  trade_status: 'Scambio',
  opening: 'in corso',
  trade_dispute: 'in contestazione',
  unknown: 'sconosciuto',
  view_file: 'Apri il file',
  live_chat_enable_placeholder: 'Scrivi un messaggio',
  live_chat_disable_placeholder: 'Questa chat è chiusa',
  // The two numbers appear in the reverse of their order in the signature: the limit first, then
  // the reader's own length. With length 1200 and most 1000 it says up to 1000 characters are
  // allowed and this message has 1200. The check itself happens before the call.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `Un messaggio può avere fino a ${most} caratteri. Il tuo ne ha ${length}. Accorcialo o invialo in due parti.`,
  chat_support_team: 'Assistenza',
  chat_message_unreadable: 'Non possiamo mostrare questo messaggio.',
  chat_unreadable: 'Al momento non possiamo mostrare questa chat. Lo scambio non ne risente.',
  chat_empty: 'Ancora nessun messaggio',
  chat_new_messages: 'Messaggi nuovi',
  chat_earlier_messages: 'Messaggi precedenti',
  today: 'Oggi',
  yesterday: 'Ieri',
  chat_sending: 'Invio in corso…',
  chat_not_sent: 'Non inviato',
  chat_send_again: 'Invia di nuovo',
  chat_picture: 'Immagine della chat',
  chat_open_picture: "Vedi l'immagine intera",
  chat_add_picture: "Aggiungi un'immagine",
  chat_another_picture: "Scegli un'altra immagine",
  chat_contact_warning:
    "È un numero di telefono, un indirizzo email o un'altra app di chat? Possiamo aiutarti solo per quello che concordate qui.",
  chat_no_contact: "No, è un'altra cosa",

  // Paying for an offer
  deposit_at_partner: 'Online, con il nostro partner di pagamento',
  fiat_deposit_select_method: 'Come vuoi pagare?',
  // States the sum as a plain sentence with its own full stop, so amount should include the
  // currency but no closing punctuation.
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `Depositi ${amount}.`,
  no_deposit_methods_available:
    "Al momento non c'è modo di depositare questo importo. Prova un altro importo o torna più tardi.",
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal:
    'Oppure paga qualcuno che sta prelevando questo importo o meno',
  // The &nbsp; before "e" does real work. JSX discards the line break and indentation after
  // ButtonName, so without it the button's name and the next word would touch. In followed_none
  // the text continues on the same line, so no such entity is needed.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      Al momento non c'è modo di depositare questo importo. Premi <ButtonName of="escrow_create_offer" />
      &nbsp;e lascia che siano gli altri a cercarti.
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    'Oppure paga qualcuno che sta prelevando questo importo o meno',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus:
    'Oppure paga qualcuno che sta prelevando. Alcuni pagamenti ti danno un bonus.',
  link_an_account: 'Collega un conto bancario',
  // The bank belongs to a person who is withdrawing, and the deposit is made by paying them
  // directly. The name should be the receiving bank, not the one the reader pays from.
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `Invia ${amount} a ${bankName}`,
  // The bonus comes on top of the payment, so amount is the extra alone and not the total
  // credited.
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `Ricevi un bonus di ${amount}`,
  deposit_no_withdrawals: 'Al momento nessuno sta prelevando questo importo o meno.',
  deposit_linked_accounts: 'I tuoi conti collegati',
  // The names must already be joined into one readable string. An array in a template literal
  // would print as "A,B", with no space after the comma.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `Puoi collegare conti di queste banche: ${banks}.`,

  // Publishing an offer
  offer_offer_created_successfully: 'Il tuo annuncio è online.',
  offer_offer_created_successfully_and_adjusted:
    "Il tuo annuncio è online. Abbiamo ridotto l'importo per rispettare il tuo limite attuale.",
  offer_offer_created_successfully_and_disabled_due_to_aml:
    'Il tuo annuncio è salvato ma disattivato, perché hai raggiunto il limite del tuo livello.',
  offer_offer_updated_successfully: 'Il tuo annuncio è salvato.',
  offer_offer_updated_successfully_and_adjusted:
    "Il tuo annuncio è salvato. Abbiamo ridotto l'importo per rispettare il tuo limite attuale.",
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    'Il tuo annuncio è salvato ma disattivato, perché hai raggiunto il limite del tuo livello.',
  // The coin follows a colon, which avoids choosing an article for each coin's name.
  offer_title_sell: ({ coin }: Values<'coin'>) => `Annuncio di vendita: ${coin}`,
  // Describes what the publisher does, so "acquisto" means the publisher buys and the person
  // answering sells.
  offer_title_buy: ({ coin }: Values<'coin'>) => `Annuncio di acquisto: ${coin}`,
  offer_total_amount_sell: 'Quanto vendi',
  offer_total_amount_buy: 'Quanto compri',
  offer_fee: 'Commissione',
  // Holds for the price at this moment and for the whole quantity. Selling 2 coins at 100 each
  // would need 200 passed in, because the product is not worked out here. The amount has to be
  // refreshed when price or quantity changes.
  offer_sells_for: ({ amount }: Values<'amount'>) => `Al tuo prezzo attuale, ricevi ${amount} quando tutto è venduto.`,
  // Buying counterpart, with the same condition that everything is bought at the current price.
  // With a price that follows the market the final sum can differ, hence "attuale".
  offer_buys_for: ({ amount }: Values<'amount'>) => `Al tuo prezzo attuale, paghi ${amount} quando tutto è comprato.`,
  // The placeholder is COIN in capitals, and names are case-sensitive, so passing coin does not
  // fill it.
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `Scambio massimo in ${COIN}`,
  offer_largest_below_smallest: 'Il massimo è più basso del minimo. Cambia uno dei due.',
  offer_total_below_smallest: 'È meno del tuo scambio minimo. Inserisci un importo più alto, o abbassa il minimo.',
  // In this group of four, sell or buy is the publisher's side, and taker or maker is whose price
  // is shown. On a sell offer the taker is the buyer, so this label speaks of what the buyer pays.
  // The text works for any coin despite the btc in the key.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `Chi compra paga per 1\u00a0${coin}`,
  // On a buy offer the taker is the seller, so the price is what that person receives.
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `Chi vende riceve per 1\u00a0${coin}`,
  // The publisher's own view of a sell offer. It can differ from the taker's price by the fee, as
  // offer_unit_price_explain tells the reader.
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `Ricevi per 1\u00a0${coin}`,
  // The publisher's own view of a buy offer, so the verb changes from receiving to paying.
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `Paghi per 1\u00a0${coin}`,
  offer_dollar_rate: 'Il tuo cambio per un dollaro USA',
  // The rate must be a bare number because "dollari USA" is already in the text: USDT and 1,001
  // give "Ora 1 USDT vale 1,001 dollari USA". It explains why a price set through a dollar rate
  // still moves while that rate stays the same.
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `Ora 1\u00a0${coin} vale ${rate} dollari USA. Il tuo prezzo si muove di conseguenza.`,
  offer_margin: 'Percentuale del prezzo di mercato',
  // Gives a reference to judge one's own price against, so price needs the same currency as the
  // offer.
  offer_market_price: ({ price }: Values<'price'>) => `Prezzo di mercato: ${price}`,
  offer_seen_by_buyers: 'Questo è quello che vede chi compra',
  offer_seen_by_sellers: 'Questo è quello che vede chi vende',
  offer_fee_included: 'commissione inclusa',
  offer_best_now: 'Miglior annuncio ora',
  offers_by_side: 'Tipo',
  offers_by_state: 'Stato',
  offer_column_offer: 'Annuncio',
  offer_column_price: 'Il tuo prezzo',
  offer_column_limits: 'Per scambio',
  offer_column_payment: 'Pagamento',
  offer_column_seen: 'Visibile agli altri',
  // Place is counted from 1 within count, so 3 and 40 read "posizione 3 su 40 annunci". For a
  // place too far down to be worth a number there is offer_place_far.
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `Prezzo: posizione ${place} su ${count} annunci`,
  offer_place_far: 'Molti annunci hanno un prezzo migliore',
  // The offer still exists but is hidden until the consent is renewed, so the text names the bank
  // where the reader must act.
  offer_lacks_consent: ({ bank }: Values<'bank'>) =>
    `Nessuno vede questo annuncio finché non rinnovi il tuo consenso presso ${bank}`,
  // Pass the distance from the market price without sign or percent mark, since both are in the
  // text. A price of 150 against a market of 100 is 50, shown as "+50%". The closing question
  // hints at an extra digit, a common slip that gives a price about ten times too high.
  offer_price_far_above: ({ percent }: Values<'percent'>) =>
    `Rispetto al prezzo di mercato, questo è più alto: +${percent}%. C'è una cifra di troppo?`,
  // Also takes a positive number, because the minus sign is written in the text. A price of 10
  // against a market of 100 is 90, shown as "−90%"; passing -90 would print two signs. A missing
  // digit is the likely slip in this direction.
  offer_price_far_below: ({ percent }: Values<'percent'>) =>
    `Rispetto al prezzo di mercato, questo è più basso: −${percent}%. Manca una cifra?`,
  offer_look_again: 'Alcuni campi qui sopra vanno ricontrollati.',
  offer_publishing: 'Pubblicazione del tuo annuncio',
  offer_publishing_description: 'Ci vogliono pochi secondi.',
  offer_none_prepared: "Non c'è ancora un annuncio da pubblicare. Prima creane uno.",
  offer_step_1_description: 'Cripto e pagamento',
  offer_step_2_description: 'Prezzo e importo',
  offer_step_3_description: 'Condizioni',
  offer_unit_price: 'Prezzo unitario',
  offer_enter_your_price: 'Il tuo prezzo',
  offer_order_limit: 'Scambio minimo e massimo',
  offer_currency: 'Valuta del prezzo',
  offer_unit_price_explain:
    "Quanto ricevi o paghi per un'unità. Se c'è una commissione, per chi compra si aggiunge e per chi vende si toglie, quindi gli altri possono vedere un prezzo leggermente diverso.",
  offer_payment_time_explain:
    'È il tempo che ha chi compra per pagare e per dire di averlo fatto. Se ci mette di più, lo scambio viene annullato e le cripto tornano al venditore.',
  offer_payment_account: 'Dove ricevi i soldi',
  offer_choose_banks: 'Scegli le banche',
  offer_bank_missing: 'Scegli almeno una banca.',
  offer_choose_gift_cards: 'Scegli le gift card',
  offer_gift_card_missing: 'Scegli almeno una gift card.',
  offer_choose_services: 'Scegli i servizi',
  offer_service_missing: 'Scegli almeno un servizio di pagamento.',
  offer_payment_account_missing: 'Scegli dove ricevere i soldi, o aggiungi un conto nuovo.',
  offer_payment_account_forget: 'Vuoi togliere questo conto dal tuo elenco? I tuoi annunci lo mantengono.',
  offer_payment_account_new: 'Conto nuovo',
  offer_tags: 'Etichette',
  offer_auto_reply: 'Messaggio automatico',
  offer_auto_reply_explain: "L'altra persona lo riceve appena si apre uno scambio.",
  // Choose this by the balance that runs short, not by the word "buying" in the key: the text
  // addresses a publisher who lacks coins to cover the offer.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `Non hai così tanti ${coin} disponibili. Riduci l'importo o depositane altri.`,
  // For a publisher whose fiat wallet sets the limit, with the result expressed in coins. A wallet
  // of 1.000 EUR at 50.000 EUR per BTC covers 0,02, so that is the maxQuantity to pass. The
  // division is done before the call, and fiat is used twice, for the wallet and for what to
  // deposit.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `Il tuo wallet ${fiat} basta per ${maxQuantity}\u00a0${coin}. Riduci l'importo o deposita altri ${fiat}.`,
  // The bounds are shares of the market price and the text adds no percent sign, so pass "80%" and
  // "120%" rather than 80 and 120. The signature lists max first, but the sentence prints min
  // first.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `Scegli un prezzo tra ${min} e ${max} del prezzo di mercato.`,
  preview: 'Anteprima',
  offer_form_preview_text: 'Guarda il tuo annuncio come lo vedranno gli altri.',
  offer_price_type_fixed: 'Prezzo fisso',
  offer_price_type_dynamic: 'Segue il mercato',
  offer_max_coin_price: 'Prezzo massimo che vuoi pagare',
  offer_min_coin_price: 'Prezzo minimo che accetti',
  offer_reference_exchange: 'Prezzo di mercato da',
  // Pairs with offer_maximum_amount and takes the same capitalised COIN.
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `Scambio minimo in ${COIN}`,
  // Keeps number and unit together with a non-breaking space: 0,001 and BTC give "Almeno 0,001
  // BTC". Amount must not already contain the unit.
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `Almeno ${amount}\u00a0${COIN}`,
  payment_time_limit: 'Tempo per pagare',
  // The rate sits in its own bold, coloured VText, which is why this entry takes Nodes. The line
  // breaks around that tag are dropped by JSX, so the brackets close tightly on the number, as in
  // "(50.000)". The space before the second VText is on the same line and stays. Exchange is shown
  // twice, once as the source of the price and once as the reason it changes.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      Questo è il prezzo di {coin} secondo la quotazione attuale di {exchange} (
      <VText bold color="primary">
        {rate}
      </VText>
      ). <VText color="base-light">Cambia ogni volta che cambia la quotazione di {exchange}.</VText>
    </VText>
  ),
  offers_explain_terms: "Di' all'altra persona che cosa è importante per te, per esempio quali banche accetti.",
  terms_of_trade_invalid: 'Scrivi le tue condizioni per questo metodo di pagamento.',
  allow_user_level_from: "Livello minimo dell'altra persona",
  not_set: 'Qualsiasi livello',
  advertisements: 'Annunci',
  market_buy_price: 'Prezzo di acquisto sul mercato',
  market_sell_price: 'Prezzo di vendita sul mercato',
  accept_bad_buy_price: 'Accetto di comprare sopra il prezzo di mercato',
  accept_bad_sell_price: 'Accetto di vendere sotto il prezzo di mercato',

  // Payment details
  buy_more_than_missing: 'Puoi anche comprarne di più. Quello che avanza resta nel tuo wallet.',
  trade_payment_details: 'Dati per il pagamento',
  vantorix_wallet: 'Wallet Vantorix',
  bank_name: 'Banca',
  bank_account_number: 'Numero di conto',
  bank_account_name: 'Intestatario del conto',
  payment_method: 'Metodo di pagamento',
  ifsc_code: 'Codice IFSC',
  document_id_number: 'Numero del documento',
  phone_number: 'Numero di telefono',
  account_holder_looking: 'Chiediamo alla banca di chi è questo conto…',
  account_holder_unknown:
    'Non siamo riusciti a sapere di chi è questo conto. Controlla il numero, poi inserisci tu il nome.',
  linked_account: 'Conto bancario collegato',
  linked_accounts_none: 'Al momento non hai conti bancari collegati che si possano usare.',
  // The example should be a complete number in the form the field accepts, since the reader will
  // copy its pattern. The text puts a full stop right after it, so it should not end in one.
  account_check_phone: ({ example }: Values<'example'>) => `Inserisci il numero di telefono completo, come ${example}.`,
  account_check_email: 'Inserisci un indirizzo email, come linh@example.com.',
  trade_check_account_number: "Non sembra corretto. Copialo dall'app della tua banca.",
  invalid_bank_account_number: 'Questo numero di conto non sembra corretto. Controllalo e riprova.',
  add_new: 'Aggiungi',
  p2p_banking_notice_info:
    'Scegli un conto bancario collegato, e consegniamo noi le tue cripto quando la banca segnala il pagamento.',
  alipay_email: 'Account Alipay',
  alipay_qr_url: 'Codice QR Alipay',
  wechat_qr_url: 'Codice QR WeChat',
  offer_alipay_email: 'Account Alipay',
  offer_alipay_email_explain: "L'email o il numero di telefono del tuo account Alipay",
  offer_alipay_qr_url: 'Codice QR Alipay',
  offer_alipay_qr_url_explain: "Un'immagine del codice da scansionare per pagarti",
  offer_wechat_qr_url: 'Codice QR WeChat',
  offer_wechat_qr_url_explain: "Un'immagine del codice da scansionare per pagarti",
};
