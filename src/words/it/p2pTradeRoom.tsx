/*
 * Italian wording for the pages of a trade between a buyer and a seller of crypto, from the first
 * deposit through payment, release, disputes, withdrawal and ratings. Fixed phrases are plain
 * strings, while wording that needs a placeholder, bold text, a link or a button name is a
 * function the page calls when it shows the text. Functions that take Values put them into a
 * template string, and those that take Nodes place them inside JSX, so the two kinds of result are
 * not interchangeable for a caller. The entries hold no state, but some depend on each other's
 * wording: instructions name buttons by their key in this same table, and the receipt phrase the
 * buyer must write is the one the seller is told to look for.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The annotation ties this table to the shape of the English one, so a key or placeholder changed
 * there has to be followed here. English is imported as a type only, which adds no runtime
 * dependency on its text. The spread comes first on purpose: a key written below replaces one of
 * the same name from p2pTradeNow, and moving the spread to the end would reverse that.
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: 'Inizio',
  trade_seller_deposit: 'Cripto bloccate',
  trade_wait_for_buyer: "L'acquirente accetta",
  trade_seller_wait_for_payment: "L'acquirente paga",
  trade_seller_fiat_token_wait_for_payment: 'Ricevi i soldi',
  // Placeholder names are case-sensitive, and this table uses both COIN and coin. A caller must
  // pass the spelling each entry declares.
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `Consegni ${COIN}`,
  status_aborted: 'Non iniziato',
  status_processing: 'In corso',
  trade_status_stopped: 'Fermato',
  status_delivered: 'Consegnato',
  statusAwaiting: 'In attesa delle cripto',
  statusAwaitingFiat: 'In attesa del deposito',
  statusUnpaid: 'In attesa del pagamento',
  statusPaid: 'Segnato come pagato',
  statusReleased: 'Concluso',
  processing: 'Controllo del pagamento in corso',
  money_transfer: 'Invia i soldi',
  buyer_notices_payment: "L'acquirente dice di aver pagato",
  trade_decided_by_support: 'Deciso dalla nostra assistenza',
  the_buyer_canceled: "L'acquirente ha annullato",
  trade_canceled_automatically: 'Annullato automaticamente',
  trade_cancelled_title: 'Questo scambio è finito',
  trade_cancelled_automatically_title: 'Il tempo è finito, quindi questo scambio è stato annullato',
  invalid_recipient: 'il conto del destinatario non esiste',
  trade_disputed_title: 'In contestazione',
  trade_seller_unpaid: 'In attesa del pagamento',
  trade_seller_unpaid_fiat_token: "In attesa che l'acquirente ti paghi",
  fiat_deposit_step_complete_title: 'Fatto',
  // Trades in a fiat token are worded as money moving in or out: buying one reads "Hai
  // depositato", selling one reads "Hai prelevato". Only real coins are "comprato" or "venduto",
  // so the four titles can't be merged into a buy and a sell pair.
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Hai depositato ${coin}`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `Hai comprato ${coin}`,
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Hai prelevato ${coin}`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `Hai venduto ${coin}`,
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `Hai depositato ${amount}\u00a0${coin}`,
  // Same non-breaking join as the deposit title; a plain space could leave the coin alone on the
  // next line.
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Hai comprato ${amount}\u00a0${coin}`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `Hai prelevato ${amount}\u00a0${coin}`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Hai venduto ${amount}\u00a0${coin}`,
  transaction_successful: 'Concluso',
  transaction_failed: 'Annullato',
  transaction_processing: 'In corso',
  pickingBuyerStatusUnpaid: 'Accetta lo scambio',
  pickingBuyerStatusPicked: 'Invia i soldi',
  pickingBuyerStatusUnpicked: 'Non hai accettato lo scambio',
  pickingSellerStatusUnpaid: "In attesa che l'acquirente accetti",
  pickingSellerStatusPicked: "L'acquirente sta pagando",
  pickingSellerStatusUnpicked: "L'acquirente non ha accettato lo scambio",

  // What has to happen now, and how long there is
  trade_time_left: 'Tempo rimasto per pagare',
  time_left_to_transfer: 'Tempo rimasto per inviare i soldi',
  time_left_to_pick: 'Tempo rimasto per accettare',
  trade_receiving_time_left: "Tempo rimasto all'acquirente per pagare",
  trade_receiving_time_left_fiat_token: "Tempo rimasto all'acquirente per pagarti",
  trade_confirm_in_time: 'Tempo rimasto per controllare il pagamento',
  trade_deposit_seller_message: 'Tempo rimasto per depositare le tue cripto',
  // Takes no values but is still a function, because part of the sentence is bold and the result
  // is markup rather than a string.
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      <VText bold>Tempo rimasto</VText> al venditore per confermare il tuo pagamento
    </VText>
  ),
  trade_disputed_buyer_title_message: 'La nostra assistenza sta esaminando questo scambio.',
  trade_disputed_seller_title_message: 'La nostra assistenza sta esaminando questo scambio.',
  trade_disputed_buyer_warning:
    "Se hai pagato, invia subito in chat un'immagine della ricevuta del pagamento. Senza, le cripto possono tornare al venditore. Non prendere accordi fuori da questa chat.",
  trade_disputed_only_here: 'Non prendere accordi fuori da questa chat.',
  // The seller's name falls mid-sentence and the rest tells the reader that the crypto stays
  // locked while support checks, so this suits only a trade where that lock is in place.
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `Al momento ${seller} non può fare scambi, quindi la nostra assistenza sta controllando lo scambio. Le cripto restano bloccate.`,
  // JSX drops a line break together with its indentation, so the explicit {' '} is what separates
  // "arriva," from the bold words after it. Removing it would join them.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      L'acquirente sta depositando {CURRENCY} per i tuoi {coin}. Appena il deposito arriva,{' '}
      <VText bold>ricevi i soldi automaticamente</VText>. Non devi fare nulla.
    </VText>
  ),
  // Bold covers the amount alone; the &nbsp; after it ties the number to its coin. The text
  // promises that the trade starts on network confirmation, not at the moment of sending.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Invia <VText bold>{coin_amount}</VText>&nbsp;{coin} all'indirizzo qui sotto: li terremo per lo scambio. Lo scambio
      con <VText bold>{buyer_username}</VText>&nbsp;inizia appena la rete ha confermato il deposito.
    </VText>
  ),
  // Takes the same three placeholders as trade_deposit but gives starting the trade as the reason
  // to send, instead of saying the coins will be held. A change to the confirmation rule has to be
  // made in both.
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Invia <VText bold>{coin_amount}</VText>&nbsp;{coin} all'indirizzo qui sotto, così possiamo avviare lo scambio. Lo
      scambio con <VText bold>{buyer_username}</VText>&nbsp;inizia appena la rete ha confermato il deposito.
    </VText>
  ),
  // CURRENCY appears twice, once for the money to deposit and once for the wallet that receives it
  // if it comes late. deposit_will_be_post_processed makes the same promise about late money, so
  // the two must keep agreeing.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `Deposita i tuoi ${CURRENCY} come indicato qui sotto. Se arrivano in ritardo, lo scambio viene annullato e i soldi vanno nel tuo wallet ${CURRENCY}.`,
  // The word "minuti" is in the sentence, so payment_window is the bare number: 15 gives "Hai 15
  // minuti". It is shown twice, as the time allowed and as the deadline after which the seller
  // gets the coins back. The &nbsp; that opens a line supplies the space after the button name,
  // since JSX would trim an ordinary one there.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      Hai {payment_window} minuti per pagare il venditore e premere <ButtonName of="trade_mark_as_paid" />. Se paghi ma
      non premi <ButtonName of="trade_mark_as_paid" />
      &nbsp;entro {payment_window} minuti, il venditore riavrà i suoi {coin} e tu potresti perdere i tuoi soldi.
    </VText>
  ),
  // The condition "solo quando i soldi sono sul tuo conto" and the warning that release can't be
  // undone belong together; shortening the text must not lose either, because the seller gives up
  // the coins with this button.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Premi <ButtonName of="trade_release" />
      &nbsp;solo quando i soldi sono sul tuo conto. Così consegni i tuoi {coin} all'acquirente, e non si può annullare.
    </VText>
  ),
  // The order is the instruction: send the whole amount, add the receipt, then press the paid
  // button. The article "la" agrees with the upload_proof label, "Ricevuta del pagamento", so a
  // new label of another gender needs a new article here and in trade_unpaid_buyer_warning_proof.
  trade_unpaid_buyer_warning: () => (
    <VText>
      Prima invia l'importo intero. Poi aggiungi la <ButtonName of="upload_proof" />
      &nbsp;e premi <ButtonName of="trade_mark_as_paid" />, così lo scambio va a buon fine in tempo.
    </VText>
  ),
  // First half of the longer buyer warning, for showing the receipt step on its own.
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      Dopo aver pagato, aggiungi la <ButtonName of="upload_proof" />.
    </VText>
  ),
  // Opens with "Poi", so it only reads properly after the receipt step in
  // trade_unpaid_buyer_warning_proof.
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      Poi premi <ButtonName of="trade_mark_as_paid" />, così il venditore lo sa.
    </VText>
  ),
  // The button label comes from the caller here, so it must match the button actually displayed
  // below the text. The 15 minutes are part of the sentence rather than a placeholder, unlike in
  // mark_as_paid_on_time, so the wording fits a trade with exactly that limit.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      Dopo aver pagato, premi <VText bold>{button_text}</VText>&nbsp;qui sotto. Altrimenti lo scambio viene annullato
      automaticamente dopo 15 minuti, e potresti perdere i soldi che hai inviato.
    </VText>
  ),
  // For a buyer who paid before the trade was cancelled. Reopening comes before marking as paid,
  // and "Non pagare una seconda volta" stops the buyer from taking a reopened trade as a new
  // request for money. Support is the way out when reopening is no longer possible.
  trade_reopen_alert: () => (
    <VText>
      Hai già pagato? Premi <ButtonName of="trade_reopen" />, poi <ButtonName of="trade_mark_as_paid" />. Non pagare una
      seconda volta. Se lo scambio non si può più riaprire, o per qualsiasi altra cosa, premi{' '}
      <ButtonName of="contact_support" />.
    </VText>
  ),
  trade_only_this_account:
    'Paga solo sul conto indicato in questo scambio. Se un messaggio o le condizioni ne indicano un altro, non pagare lì.',
  // Explains why a late-evening transfer may look missing until morning. The buyer is asked to
  // mark the trade as paid on sending, not on arrival, and to add the receipt to cover the gap.
  trade_banks_rest_at_night: () => (
    <VText>
      Un bonifico verso un'altra banca, fatto in tarda serata, può arrivare solo la mattina dopo. Premi{' '}
      <ButtonName of="trade_mark_as_paid" /> appena hai inviato i soldi e aggiungi la ricevuta: senza, le cripto possono
      tornare al venditore prima che arrivino i tuoi soldi.
    </VText>
  ),
  // The reference is how the payment is matched to the trade, so the reader is told to copy it
  // unchanged rather than retype or add to it.
  trade_content_transfer_exactly: () => (
    <VText>
      Copia la causale <VText bold>esattamente com'è</VText>, così il tuo pagamento si può trovare.
    </VText>
  ),
  // The danger colour applies to the first word only. The leading &nbsp; after it keeps the space
  // that JSX would otherwise trim at the line break.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        Attenzione:
      </VText>
      &nbsp;accetta soldi solo dal conto collegato al numero di telefono {phone_number}. Qualsiasi altro pagamento può
      essere una truffa.
    </VText>
  ),
  // Counting zeros matters because one missing zero is easy to overlook: 100.000 in place of
  // 1.000.000 is a tenth of the price. The check is on the account itself, not on a picture or
  // message.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>Attenzione alle truffe.</VText> Un truffatore può inviarti molto meno di quanto concordato. Prima di
      consegnare qualsiasi cosa, controlla l'importo sul tuo conto e conta ogni "0".
    </VText>
  ),
  go_to_merchant_charge: 'Torna al tuo pagamento',
  go_to_investments: 'Torna ai tuoi investimenti',

  // Buttons and their questions
  trade_mark_as_paid: 'Ho pagato il venditore',
  trade_release: 'Ho ricevuto il pagamento',
  trade_cancel: 'Annulla scambio',
  remittance_trade_cancel: 'Annulla il trasferimento',
  trade_reopen: 'Riapri lo scambio',
  boolean_yes: 'Sì',
  boolean_no: 'No',
  other_confirmation: 'Serve la tua conferma',
  trade_confirm_fully_paid: "Hai inviato l'importo intero?",
  trade_not_yet_received_payment: 'Non ho ricevuto il pagamento',
  view_your_balance: 'Vedi il tuo saldo',
  back_to_your_investment: 'Torna al tuo investimento',
  // The page name stands after a colon, so it needs no article or preposition to agree with it:
  // page "Saldo" gives "Torna indietro: Saldo".
  back_to_page: ({ page }: Values<'page'>) => `Torna indietro: ${page}`,
  complete_your_order: 'Completa il tuo ordine',
  trade_remind: 'Sollecita',
  // The remind_via_ labels at the end of the table are worded as answers to this question:
  // "Nell'app", "Con una telefonata". Rephrase them together.
  trade_remind_username_via: ({ username }: Values<'username'>) => `Come vuoi sollecitare ${username}?`,
  report_a_user: ({ username }: Values<'username'>) => `Segnala ${username}`,
  reported: 'Segnalazione inviata',
  // Tells the reporter that only support will read the account, so the text should change if
  // reports are ever shown to the other party.
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `Raccontaci cosa ha fatto ${username}. Lo vedrà solo la nostra assistenza.`,
  DIALOGS_CLOSE: 'Chiudi',
  DIALOGS_NOTIFICATION: 'Avviso',
  fiat_agency_registration: 'Diventa agente',

  // Disputes
  dispute_trade_dispute: 'Apri una contestazione',
  dispute_trade_confirm_have_problem: "Cos'è andato storto?",
  dispute_trade_confirm_dont_see_deposit: 'Non ho ricevuto il pagamento',
  dispute_trade_confirm_dont_see_depositor_name: 'Il nome di chi ha pagato manca o è diverso',
  dispute_trade_buyer_sent_incorrect_amount: "L'acquirente ha inviato un importo sbagliato",
  dispute_trade_send_money_from_suspicious_account: 'I soldi sono arrivati da un conto sospetto',
  dispute_trade_already_paid: 'Ho pagato, ma il venditore non ha consegnato le cripto',
  dispute_have_successful_remittance_receipt: 'Ho una ricevuta che dimostra che il pagamento è andato a buon fine',
  dispute_trade_already_paid_with_successful_remittance_receipt:
    'Ho pagato e ho la ricevuta, ma il venditore non ha consegnato le cripto',
  dispute_trade_information_payment_is_incorrect: 'I dati di pagamento del venditore sono sbagliati',
  dispute_trade_dispute_not_to_negotiate:
    'Apro questa contestazione per un problema reale, non per rinegoziare il prezzo',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `I tuoi ${coin} vanno nel wallet Vantorix che hai scelto.`,
  btc_credited: ({ coin }: Values<'coin'>) => `I tuoi ${coin} sono arrivati nel tuo wallet.`,
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `Indirizzo per i tuoi ${coin}`,
  // A label for a remaining time, worded without a number so the time can be shown beside it.
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `Tempo prima dell'invio dei tuoi ${coin}`,
  // Past tense, for coins already sent; trade_btc_will_be_withdrawn_to is the wording for before
  // that.
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `I tuoi ${coin} sono stati inviati a questo indirizzo`,
  // The sending is tied to the end of the trade, so this must not be used once the coins have
  // left. Bold sets the address apart for checking.
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      Quando lo scambio sarà concluso, i tuoi {coin} saranno inviati a <VText bold>{address}</VText>.
    </VText>
  ),
  // For coins whose address needs a second identifier. Address and tag are both bold because the
  // reader has to check both; use trade_btc_will_be_withdrawn_to when there is no tag, or the
  // sentence ends in an empty space.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      Quando lo scambio sarà concluso, i tuoi {coin} saranno inviati a <VText bold>{address}</VText>&nbsp;con il
      Memo/Tag <VText bold>{destination_tag}</VText>.
    </VText>
  ),
  // The inner VText elements wrap separate pieces of one line, and the full stop after
  // currentPrice sits outside them, so the price should be passed without its own punctuation.
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>Prezzo attuale:</VText> {currentPrice}. <VText>Riceverai {receiveCoin}.</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'Dove andranno le tue cripto',
  // Asks for a comparison after pasting, since some malware swaps a copied address for another
  // one. The coin is named so that the reader checks against the right wallet.
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `Controlla che questo sia il tuo indirizzo ${COIN}. Se il tuo dispositivo ha un virus, potrebbe averlo sostituito mentre lo copiavi.`,
  deposit_address: 'Indirizzo di deposito',
  choose_network: 'Scegli la rete',
  // Needs a known network, as the name is the whole point of the warning: coin "ETH" and network
  // "Ethereum" give "Invia solo ETH sulla rete Ethereum." When the network can't be told,
  // trade_deposit_network_unknown applies instead and asks the reader to send nothing.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `Invia solo ${coin} sulla rete ${network}. Le cripto inviate su qualsiasi altra rete andranno perse.`,
  trade_deposit_network_unknown:
    "Non inviare ancora nulla. Non riusciamo a capire su quale rete sia questo indirizzo. Prima contatta l'assistenza.",

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `Scambio ${ref}`,
  trade_ref_title: 'Numero dello scambio',
  trade_trade_with: 'Scambio con',
  trade_deposit_code: 'Numero del deposito',
  withdrawal_code: ({ ref }: Values<'ref'>) => `Prelievo ${ref}`,
  quantity_sent: 'Invii',
  quantity_received: 'Ricevi',
  deposit_fee: 'Commissione di deposito',
  estimated_transfer_fee: 'Commissione stimata per il trasferimento',
  transaction_tds_deduction_operation: 'Imposta (TDS)',
  p2p_trade_amount_before_tds_deduction: 'Prima delle imposte',
  supported_fiat_point: 'Il tuo bonus',
  copied_to_clipboard: 'Copiato',
  live_chat: 'Chat',
  trade_to: 'a',
  trade_to_fiat_token: 'nel tuo wallet',
  trade_fiat_amount_as_buyer: 'Paghi',
  trade_fiat_amount_as_seller: 'Ricevi',
  trade_fiat_amount_as_maker_buyer: 'Invii',
  trade_fiat_amount_as_taker_buyer: 'Depositi',
  trade_fiat_amount_as_taker_seller: 'Prelevi',
  similar_vtxes: 'Pagamenti arrivati',
  transaction_amount: 'Importo',
  transaction_description: 'Causale',

  // Paying
  bank_payment_ref: 'Causale',
  // Worded as a condition, because the buyer may have no account at that bank, and with "di
  // solito", because quick arrival is likely but not promised.
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `Il venditore ha il conto presso ${bank_name}. Se ne hai uno lì anche tu, paga da quello: di solito i soldi arrivano subito.`,
  // The two banks play opposite parts: bank_name is the one that can't take the payment,
  // suggested_bank_name the one to pay instead. Swapping them would direct the buyer to the bank
  // that failed.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `Nessun conto presso ${bank_name} può ricevere questo pagamento. Invialo a ${suggested_bank_name}; può volerci più tempo.`,
  // Covers both outcomes for the seller: with enough buyer balance the trade ends at once, without
  // it the coins are not locked and can be sold to someone else. The link asks for the article in
  // 'en' explicitly and uses the same article number as suggest_buyer_use_fiat_wallet, so a moved
  // article means editing both.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Quando vendi tramite il tuo{' '}
      <ExternalLink href={helpArticle(2203411, 'en')}>Portafoglio Vantorix {currency}</ExternalLink>, lo scambio si
      conclude all'istante se l'acquirente ha un saldo sufficiente. Se non ce l'ha, non blocchiamo le tue cripto, così
      puoi venderle a qualcun altro.
    </VText>
  ),
  // The buyer's counterpart. Being instant depends on the deposit arriving in time; a late one is
  // added to the balance in the same currency, which is why the text points to the next trade.
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Quando paghi dal tuo{' '}
      <ExternalLink href={helpArticle(2203411, 'en')}>Portafoglio Vantorix {currency}</ExternalLink>, lo scambio si
      conclude all'istante, purché il tuo deposito arrivi in tempo. Se arriva tardi, aggiungiamo {currency} al tuo
      saldo, e il prossimo scambio può essere immediato.
    </VText>
  ),
  // Reassures a buyer whose trade ended before the money came in: the deposit is credited on
  // arrival rather than lost.
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `Questo scambio è finito, ma il tuo deposito in ${currency} non è perso. Quando arriva, lo aggiungiamo al tuo wallet.`,
  ready_to_transfer: 'Ora posso pagare',
  i_will_input_amount: 'Invierò esattamente',
  i_will_input_memo: 'Userò questa causale',
  // The value follows the verb directly, so it must bring its own article: "l'importo" gives
  // "Inserisci l'importo".
  please_input: ({ value }: Values<'value'>) => `Inserisci ${value}`,
  // The memo itself is passed in and shown in bold, so it should not contain any of the words the
  // sentence then forbids.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      Usa <VText bold>{memo}</VText>&nbsp;come causale, e non scrivere nulla che riguardi le criptovalute, come
      Vantorix, BTC, USDT o ETH.
    </VText>
  ),
  // The three things the confirmation must show, amount, date and both names, are what lets the
  // payment be tied to this trade. The list has one item but keeps the layout of a list.
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>Carica la conferma del bonifico della tua banca. Deve mostrare l'importo, la data e i due nomi.</Li>
      </Ul>
    </VText>
  ),
  // The steps are ordered: the phrase is written before the receipt is torn, and the photo comes
  // last so that it shows both halves. The quoted phrase is repeated word for word in
  // cash_deposit_verification_instruction, and siteName() fills in the site's name in both, so
  // edit the two together.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          Scrivi sulla ricevuta: "Acquistare {COIN} da {seller} {ref} su {siteName()} (IRREVERSIBILE)"
        </Li>
        <Li>Strappa la ricevuta a metà.</Li>
        <Li>Scatta una foto nitida di ENTRAMBE le metà e caricala qui.</Li>
      </Ol>
    </VText>
  ),
  // The seller's checklist for the photo that cash_deposit_submission_instruction asks for. "In
  // qualsiasi lingua" is needed because the buyer may have followed the instruction in another
  // language. The root is a fragment, so the caller receives a paragraph and a list side by side
  // rather than one text element.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>Conferma il pagamento solo se la foto della ricevuta mostra:</VText>
      <Ol>
        <Li>
          le parole "Acquistare {COIN} da {seller} {ref} su {siteName()} (IRREVERSIBILE)", in qualsiasi lingua
        </Li>
        <Li>entrambe le metà della ricevuta strappata, ben visibili</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'Ricevuta del pagamento',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `Scrivi a ${user}`,
  upload_proof: 'Ricevuta del pagamento',
  chat_picture_seen_by: "L'acquirente vede questa immagine, e in caso di contestazione anche la nostra assistenza.",
  upload_proof_desc:
    "Un'immagine della ricevuta aiuta il venditore a controllare il tuo pagamento, e vale come prova in una contestazione.",
  // A heading for the partner's pictures that also warns against relying on them; the proof that
  // counts is the money received.
  trade_proofs_of: ({ partner }: Values<'partner'>) =>
    `Immagini di ${partner}. Un'immagine può essere falsa, quindi controlla di aver ricevuto davvero i soldi.`,
  // The empty case of trade_proofs_of. The name opens the sentence, so it is shown exactly as
  // passed, with no capital added.
  trade_no_proofs_of: ({ partner }: Values<'partner'>) =>
    `${partner} non ha ancora aggiunto un'immagine della ricevuta.`,
  check_receipt_proof: 'Questa è la ricevuta del mio pagamento',
  other_proof: "Questa è un'altra cosa",
  images_only: 'Solo immagini',
  card_code: 'Codice della gift card ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `Il parere di ${user}`,
  // Stands in for the rating while the named user has given none; "ancora" leaves open that one
  // may follow.
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} non ha ancora valutato questo scambio.`,
  trade_feedback_positive: 'Positivo',
  trade_feedback_neutral: 'Neutro',
  trade_feedback_negative: 'Negativo',
  trade_feedback_unrated: 'Non valutato',
  trade_feedback_approved: 'Pubblicato',
  trade_feedback_rejected: 'Non accettato',
  trade_feedback_pending: 'In verifica',
  review_invitation_mobile_app: "Ti piace Vantorix? Valuta l'app nello store.",

  // Ways to remind
  remind_via_app: "Nell'app",
  remind_via_phone: 'Con una telefonata',
};
