/*
 * Pairs text keys with Italian wording: plain strings where nothing varies, functions where a
 * value is filled in or markup is needed. Values appear exactly as passed; nothing here formats a
 * number, picks a plural or compares amounts, so callers hand over finished text and choose the
 * key that fits the situation. Entries that return JSX must be called even when they take no
 * arguments. For a deposit, the titles name its state and the fiat_deposit_next_ texts say where
 * the money is and what the user has to do, so the two have to agree.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/** The wallet for a country's money: what goes in, what comes out, and who helps with both. */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `Deposita ${currency}`,
  // "da" is followed by the bare bank name. A name passed with its article would need a contracted
  // form such as "dalla", which this template can't produce.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `Una banca diversa da ${bankName}`,
  // The amount needs its currency already attached, since the sentence adds none: "500 EUR" gives
  // "Deposita invece 500 EUR." The closing full stop is supplied here.
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) => `Deposita invece ${suggest_amount}.`,
  // That the deposit is free is fixed wording, not the result of a fee lookup. It fits just those
  // currencies where no deposit fee is charged; in_virtual_deposit_warning, for one, names a
  // charge.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `Depositare ${currency} è gratis: Vantorix non applica commissioni sui depositi in ${currency}. La tua banca potrebbe applicare una piccola commissione per il bonifico.`,
  // States flatly that withdrawing is free, so it contradicts fiat_withdrawal_costs. The caller
  // has to show one or the other, depending on whether a fee applies.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `Prelevare ${currency} è gratis: Vantorix non applica commissioni sui prelievi in ${currency}. La tua banca potrebbe applicare una piccola commissione per il bonifico.`,
  // The fee comes out of the amount and is not added to it: withdrawing 100 EUR with a fee of 2
  // EUR pays out 98 EUR, and the wallet is not charged 102. The subtraction happens elsewhere;
  // this text just announces it.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `Un prelievo costa ${fee}. Lo togliamo dall'importo.`,
  // JSX folds a line break in the source into a single space, so the explicit newline string is
  // what separates the advice on exact amounts from the rule on other people's accounts. The
  // refund after 2 months is also written out in in_virtual_deposit_warning; change both together.
  fiat_deposit_recommendation: () => (
    <VText>
      Ogni giorno riceviamo migliaia di depositi. Invia l'importo esatto con la causale esatta indicata, così possiamo
      accreditare il tuo. Un errore può costarti i tuoi soldi.{'\n'}I soldi che arrivano da un conto bancario non tuo
      richiedono un controllo in più. Se non riusciamo a verificare un deposito, lo rimborsiamo dopo 2 mesi.
    </VText>
  ),
  exactly_transfer_displaying_amount: "Invia esattamente l'importo indicato",
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) =>
    `fino alle ultime ${number_of_digits} cifre`,
  transaction_not_success_due_to_not_exact_fiat_amount:
    "Invia l'importo esatto, fino all'ultima cifra, così possiamo elaborare il tuo deposito in tempo.",
  // The non-breaking space keeps the bold word and "quando" on the same line when the text wraps.
  // An ordinary space would also separate them but could become the break.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      Il tuo scambio si conclude <VText bold>AUTOMATICAMENTE</VText>&nbsp;quando i soldi arrivano sul conto bancario
      entro il tempo previsto.
    </VText>
  ),
  // The payment systems, the minimum of 200 INR and the charge of Rs 10 are written into the text
  // with no parameters, so this warning suits rupee accounts alone. If a limit or charge changes,
  // it has to be edited here by hand, in step with whatever enforces it.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>Paga sul conto bancario qui sotto solo con IMPS, NEFT o RTGS.</Li>
        <Li>
          Non depositare dal conto bancario di un'altra persona. Se non riusciamo a verificare un deposito, lo
          rimborsiamo dopo 2 mesi.
        </Li>
        <Li>Deposita o preleva almeno 200&nbsp;INR.</Li>
        <Li>Ogni deposito o prelievo costa Rs&nbsp;10.</Li>
      </Ul>
    </VText>
  ),
  // Both values are placed as JSX children, which lets them be elements as well as text. The
  // explicit space after "causale" is needed because JSX drops whitespace at the end of a source
  // line: without it, a memo of AB12 would read "causaleAB12".
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      Fai un bonifico al conto numero <VText bold>{address}</VText>&nbsp;con esattamente la causale{' '}
      <VText bold>{content}</VText>&nbsp;e confermeremo il tuo deposito automaticamente.
    </VText>
  ),
  // Returns a fragment with two sibling texts, so the parent lays out two blocks and not one. The
  // space after each colon sits inside the bold part, and it is what separates the step number
  // from the instruction.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>Passo 1: </VText>Apri l'app della tua banca
      </VText>
      <VText>
        <VText bold>Passo 2: </VText>Scansiona questo codice o una sua schermata. È già tutto compilato.
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `Invia ${amount}`,
  // The currency goes in without an article, both as part of the wallet's name and as the thing
  // deposited, so a code such as EUR reads correctly in both places.
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `Il tuo wallet ${currency} custodisce i tuoi soldi su Vantorix. Deposita ${currency} una volta, e potrai pagare e ricevere pagamenti all'istante.`,
  // Covers both outcomes in one text, because it doesn't know the balance: with enough money in
  // the wallet the coins come at once, otherwise they come when the deposit arrives. "i tuoi" is
  // fixed, so the coin name is treated as a masculine plural, as in "i tuoi BTC".
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Se hai già abbastanza ${currency} su Vantorix, ricevi subito i tuoi ${coin}. Altrimenti deposita nel tuo wallet Vantorix in ${currency}: ricevi i tuoi ${coin} appena i soldi arrivano.`,
  // Opens with "Sì.", so it has to stand directly below a yes-or-no question. It speaks to the
  // buyer: "i suoi" are the seller's locked coins and "i tuoi" the buyer's own money.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Sì. Durante lo scambio, il venditore ha i suoi ${coin} bloccati su Vantorix, e tu i tuoi ${currency}. Noi confermiamo il tuo pagamento e consegniamo le cripto nel tuo wallet.`,
  // The seller's counterpart to the text above, with the roles turned round: here the coins are
  // the reader's and the money is the buyer's. Swapping the two keys would tell each side that it
  // owns what the other one holds.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `I tuoi ${coin} vengono consegnati solo quando l'acquirente ha i suoi ${currency} su Vantorix. Quei soldi vanno poi direttamente nel tuo wallet.`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `Il denaro passa dal wallet Vantorix dell'acquirente al tuo: all'istante, se l'acquirente ha abbastanza ${currency}. Poi puoi prelevare verso un conto di queste banche:`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Prepariamo il tuo deposito in ${currency}`,
  // Asks the user to act, unlike the titles for the later states, so it belongs to the time before
  // the money has been sent.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Invia ora i tuoi ${currency}`,
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) =>
    `Stiamo controllando il tuo deposito in ${currency}`,
  // The verb is plural to agree with "i tuoi", here and in the title for a completed deposit. That
  // works for codes like EUR, but a singular currency word would not fit.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `I tuoi ${currency} sono in arrivo`,
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `I tuoi ${currency} sono arrivati`,
  // From here to the cancelled title the adjective or participle agrees with "deposito" and not
  // with the currency, so these sentences stay grammatical whatever currency is passed.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Il tuo deposito in ${currency} è sospeso`,
  // Promises no refund. The matching fiat_deposit_next_illegal text sends the user to support
  // about the money, and returning it has titles of its own below.
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Il tuo deposito in ${currency} è stato rifiutato`,
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Il tuo deposito in ${currency} è annullato`,
  // Says that the return is under way, while the next title says it has been made. The texts that
  // go with both still allow for a few days, so "refunded" doesn't mean the money has reached the
  // user's bank.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Ti stiamo restituendo i tuoi ${currency}`,
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Ti abbiamo restituito i tuoi ${currency}`,
  successful: 'Concluso',
  creation_time: 'Creato',
  investment_ref: 'Riferimento',
  reason: 'Motivo',
  trade_you_received: 'Hai ricevuto',
  go_to_swap: 'Vai alla conversione',

  // Ordering a deposit
  fiat_deposit_how_much: 'Quanto vuoi aggiungere al tuo wallet?',
  fiat_deposit_fee: 'Commissione di deposito',
  fiat_deposit_you_send: 'Invii',
  fiat_deposit_step_pay: 'Paga',
  // The amount is shown with whatever currency text it carries, and currency separately names the
  // wallet: "50 EUR" and "EUR" give "come pagare 50 EUR" and "nel tuo wallet EUR".
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Ora ti mostriamo come pagare ${amount}. Dopo, i soldi di solito sono nel tuo wallet ${currency} entro pochi minuti.`,
  // Meant for an account number reserved for this user. fiat_deposit_pre_credit_message says the
  // opposite, that the account serves a single deposit, so showing the wrong one would invite
  // people to reuse details that are good for one payment.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `Questo numero di conto è solo tuo. I soldi inviati lì di solito sono nel tuo wallet ${currency} entro pochi minuti.`,
  // The bank name directly follows "conto" as a label, so it needs neither article nor
  // preposition: "Da quale conto Banca A paghi?"
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `Da quale conto ${bankName} paghi?`,
  fiat_deposit_choose_account: 'Scegli il tuo conto',
  // "presso" takes the bare name too, which lets the same bankName value serve this label and the
  // question above.
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `Il tuo conto presso ${bankName}`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: 'Stiamo preparando un conto per il tuo pagamento.',
  fiat_deposit_unfinished:
    'Questo deposito è ancora aperto. Se non hai ancora pagato, pagalo o annullalo prima di iniziarne un altro.',
  fiat_deposit_next_ready:
    "Invia tutto in un solo pagamento e dicci qui che hai pagato, entro 10 minuti dall'inizio o dal nuovo tentativo. Di solito i soldi sono nel tuo wallet pochi minuti dopo.",
  fiat_deposit_next_ready_online:
    "Paga entro 10 minuti dall'inizio o dal nuovo tentativo. Di solito i soldi sono nel tuo wallet pochi minuti dopo.",
  fiat_deposit_next_informed:
    'Stiamo cercando il tuo pagamento presso la nostra banca. Di solito i soldi sono nel tuo wallet entro pochi minuti.',
  fiat_deposit_next_verifying:
    'Stiamo controllando il tuo pagamento. Di solito i soldi sono nel tuo wallet entro pochi minuti.',
  fiat_deposit_next_longer: 'Abbiamo ricevuto i soldi e li stiamo ancora controllando. Non devi fare nulla.',
  fiat_next_unknown:
    "Questa versione di Vantorix non può mostrare a che punto siamo. Apri l'ultima, o chiedi alla nostra assistenza.",
  fiat_deposit_next_ownership:
    'Abbiamo noi i soldi. Stiamo controllando la tua prova. Se possiamo accettarla, i soldi vanno nel tuo wallet.',
  fiat_deposit_next_locked:
    'Abbiamo noi i soldi. Il nostro team deve controllarli prima che possano andare nel tuo wallet. Non devi fare nulla.',
  fiat_deposit_next_unproven:
    'Abbiamo noi i soldi. Mostraci che il conto da cui hai pagato è tuo. Quando avremo accettato la tua prova, i soldi andranno nel tuo wallet.',
  fiat_deposit_next_arriving: 'Abbiamo noi i soldi, e li stiamo mettendo nel tuo wallet.',
  fiat_deposit_next_cancelled: "Non inviare più questo pagamento. Se lo hai già inviato, contatta l'assistenza.",
  fiat_deposit_next_failed:
    "Non ci è arrivato nessun pagamento. Se hai già pagato, contatta l'assistenza prima di riprovare.",
  fiat_deposit_next_illegal: "Non abbiamo potuto accettare questo pagamento. Contatta l'assistenza per i tuoi soldi.",
  fiat_deposit_next_refunding:
    'Ti stiamo restituendo i soldi con lo stesso metodo con cui hai pagato. Possono metterci qualche giorno ad arrivare.',
  fiat_deposit_next_refunded:
    'Ti abbiamo restituito i soldi con lo stesso metodo con cui hai pagato. Possono metterci qualche giorno ad arrivare.',
  fiat_deposit_step_check: 'Il nostro controllo',
  fiat_deposit_step_wallet: 'Nel tuo wallet',
  fiat_deposit_time: "Tempo dall'inizio",
  fiat_deposit_over_at: 'Finito',
  fiat_deposit_try_less: 'La tua banca potrebbe avere un limite per singolo pagamento. Puoi anche provare con meno:',
  fiat_deposit_not_found: 'Non troviamo questo deposito. Nel tuo wallet li vedi tutti.',

  // Where a deposit has to go
  fiat_deposit_details: 'Dove inviare i soldi',
  fiat_deposit_instruction: 'Paga da un conto intestato a te.',
  deposit_stanbic_notice_message:
    "I bonifici verso Stanbic Bank da un'altra banca possono richiedere fino a un giorno.",
  account_managed_by_vantorix: 'Conto di Vantorix',
  certified_bank_account: 'Conto bancario verificato',
  fiat_deposit_pre_credit_message:
    'Questo conto è di Vantorix. Usalo solo per questo deposito. Iniziane uno nuovo ogni volta che versi, così sappiamo che i soldi sono tuoi.',
  fiat_deposit_amount: 'Importo',
  amount_must_be_exact: 'Esattamente questo importo',
  fiat_deposit_memo: 'Causale',
  transfer_with_this_content: "Questa e nient'altro",
  fiat_deposit_confirm_amount_and_memo_instruction:
    "Prima controlla l'importo e la causale. Se uno dei due è diverso, i tuoi soldi possono metterci giorni ad arrivare, oppure tornare sul conto da cui sono partiti.",
  fiat_deposit_confirm_amount_instruction:
    "Prima controlla l'importo. Se ne invii uno diverso, i soldi possono tornare sul conto da cui sono partiti.",
  fiat_deposit_banks_rest:
    "Un bonifico verso un'altra banca, fatto in tarda serata, può arrivare solo la mattina dopo.",
  fiat_deposit_scan: 'Oppure scansiona',
  fiat_deposit_show_code: 'Mostra il codice',
  fiat_deposit_hide_code: 'Nascondi il codice',
  pago_movil: 'Pago móvil',
  fee_details: 'Commissioni di deposito',
  // One row of a fee table with an upper bound. Values are matched by name, so their order in the
  // parameter doesn't matter: from "0 EUR", to "100 EUR" and fee "2 EUR" give "Da 0 EUR a 100 EUR:
  // 2 EUR".
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `Da ${from} a ${to}: ${fee}`,
  // For the last row, which has no upper bound. Using fee_limit there without a value for "to"
  // would print "undefined" in the sentence.
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `Da ${from} in su: ${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: 'Ho pagato',
  waiting_for_approval: 'Stiamo controllando il tuo pagamento',
  deposit_informed: 'Sappiamo del tuo pagamento e lo stiamo controllando.',
  fiat_deposit_pay_at_partner: 'Paga sulla pagina del nostro partner',
  fiat_deposit_cancel_now: 'Annulla deposito',
  deposit_cancelled_successfully: 'Il tuo deposito è stato annullato.',
  fiat_deposit_cancel_warning:
    'Hai già inviato i soldi? Allora non annullare: arrivano prima se il deposito resta aperto.',
  fiat_deposit_cancel_reason: 'Perché vuoi annullare?',
  // The passed phrase starts the line and is not capitalised here, so it must begin with a
  // capital, as "Invia i soldi" does.
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) =>
    `${send_money}: solo da un conto intestato a te`,
  // The ending of "chiedertela" is feminine and refers back to the passed phrase. It fits "Fai una
  // foto della ricevuta"; if that wording changes to a masculine noun, this one has to change with
  // it.
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}: potremmo chiedertela`,
  take_of_payment_proof: 'Fai una foto della ricevuta',
  sent_money: 'Invia i soldi',

  // The proof of a payment
  trade_submit_appendix: 'Ricevuta del pagamento',
  fiat_deposit_proof_helps: 'Dicci come hai pagato, così troviamo prima i tuoi soldi.',
  pay_via: 'Come hai pagato',
  deposit_mobile_banking: 'App della banca',
  deposit_ibank: 'Home banking',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'Codice USSD',
  offer_payment_method_cash_deposit: 'Contanti in filiale',
  sending_account_number: 'Conto da cui hai pagato',
  sending_phone_number: 'Numero di telefono da cui hai pagato',
  image_need_to_be_crystal: "Tutto nell'immagine deve essere ben leggibile.",

  // Paying through the bank itself
  stitch_payment_authorization: 'Paga con la tua banca',
  fiat_deposit_bank_asks: 'La tua banca ti chiede di approvare questo pagamento. Dopo torni qui.',
  payment_authorization_has_been_successful: 'La tua banca ha approvato il pagamento.',
  payment_authorization_has_failed:
    'La tua banca non ha segnalato un pagamento approvato. Prima di pagare di nuovo, controlla che dal tuo conto non siano usciti soldi.',

  // Withdrawals
  select_withdrawal_type: 'Come vuoi ricevere i soldi?',
  fiat_withdrawal_add_new_account: 'Aggiungi un conto bancario',
  fiat_withdrawal_order_title: 'Il tuo prelievo',
  fiat_withdrawal_awaiting_title: 'Prelievo in attesa',
  sub_payments: 'Pagato in più parti',
  fiat_withdrawal_how_much: 'Quanto vuoi prelevare?',
  fiat_withdrawal_to_account: 'Su quale conto paghiamo?',
  fiat_withdrawal_choose_account: 'Scegli o aggiungi il conto su cui paghiamo.',
  // A label and not a sentence, so a balance of zero reads as well as any other: "Disponibile: 0
  // EUR".
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `Disponibile: ${amount}`,
  fiat_withdrawal_check_note: 'Puoi ricontrollare tutto prima che i soldi partano.',
  fiat_withdrawal_own_name: 'Paghiamo solo su conti intestati a te.',
  // Takes one string, so the caller joins the names first: "Banca A, Banca B". A single name also
  // reads well, but an empty string would leave the label with nothing after it.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `Più veloci ora: ${banks}`,
  fiat_withdrawal_more_accounts: 'Altri conti',
  fiat_withdrawal_confirm_account: 'Conferma questo conto per usarlo',
  fiat_withdrawal_delete_account: 'Vuoi rimuovere questo conto?',
  fiat_withdrawal_check: 'Controlla il tuo prelievo',
  fiat_withdrawal_you_get: 'Ricevi',
  // Names the amount the user asks to withdraw. Where a fee is taken off, what arrives is less,
  // and fiat_withdrawal_you_get is the label for that figure.
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `Preleva ${amount}`,
  fiat_withdrawal_by_user: 'Fatti pagare da un altro utente',
  fiat_withdrawal_by_user_explained:
    "L'altra persona ti invia i soldi dalla sua banca. Tu controlli il tuo conto bancario e confermi, e lei riceve lo stesso importo dal tuo wallet.",
  fiat_withdrawal_next_unconfirmed:
    'I soldi sono messi da parte nel tuo wallet. Quando avrai confermato il prelievo, cercheremo qualcuno che ti paghi.',
  fiat_withdrawal_next_awaiting:
    'I soldi sono messi da parte nel tuo wallet. Stiamo cercando qualcuno che ti paghi; può volerci qualche minuto.',
  fiat_withdrawal_next_trade:
    'Un altro utente ti sta pagando. Controlla il tuo conto bancario: quando i soldi sono lì, confermalo nello scambio.',
  fiat_withdrawal_next_processing:
    'I soldi sono messi da parte nel tuo wallet. Stiamo preparando il bonifico alla tua banca.',
  fiat_withdrawal_next_pending: 'I soldi sono in viaggio verso la tua banca.',
  fiat_withdrawal_next_delivered:
    "Abbiamo inviato i soldi al tuo conto. La tua banca potrebbe metterci un po' a mostrarli.",
  fiat_withdrawal_next_paid_by_user: 'Un altro utente ha inviato i soldi al tuo conto.',
  fiat_withdrawal_next_cancelled: 'Nulla è stato inviato. I soldi sono tornati nel tuo wallet.',
  fiat_withdrawal_next_error:
    'Non siamo riusciti a pagare su questo conto. I soldi sono tornati nel tuo wallet. Cambia il conto per riprovare.',
  fiat_withdrawal_next_partly:
    'Una parte dei soldi è stata inviata, come vedi qui sotto. Il resto è tornato nel tuo wallet.',
  fiat_withdrawal_next_rest:
    'Una parte dei soldi è stata inviata, come vedi qui sotto. Il resto è tornato nel tuo wallet. Cambia il conto per inviare di nuovo solo il resto.',
  fiat_withdrawal_next_rest_prepared:
    'Una parte dei soldi è stata inviata, come vedi qui sotto. Stiamo preparando il bonifico del resto.',
  fiat_withdrawal_next_rest_pending:
    'Una parte dei soldi è stata inviata, come vedi qui sotto. Il resto è in viaggio verso la tua banca.',
  // The duration must be worded in Italian with its unit, such as "10 minuti". The full stop is
  // added here, so an abbreviation ending in one would show two.
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `Tempo abituale fino alla tua banca: ${duration}.`,
  fiat_withdrawal_takes_longer: "Ci sta mettendo più del solito. Se hai dubbi, contatta l'assistenza.",
  fiat_withdrawal_step_prepare: 'In preparazione',
  fiat_withdrawal_step_send: 'In viaggio',
  fiat_withdrawal_step_bank: 'Alla tua banca',
  fiat_withdrawal_time: "Tempo dall'inizio",
  fiat_withdrawal_open_trade: 'Apri lo scambio',
  fiat_withdrawal_not_found: 'Non troviamo questo prelievo. Nel tuo wallet li vedi tutti.',

  // Agents
  deposit_ads: 'Depositi',
  withdrawal_ads: 'Prelievi',
  total_bonus: 'Bonus totale',
  include: 'Comprende:',
  volume_of_deposits: 'Depositi, per importo',
  volume_of_withdrawals: 'Prelievi, per importo',
  number_of_deposits: 'Depositi, per numero',
  number_of_withdrawals: 'Prelievi, per numero',
  transactions: 'pagamenti',
  // This label and the next use the currency, while most of the agent texts below speak of
  // fiat_token, the unit that is bought and sold in the wallet. The two values are not
  // interchangeable.
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `Annunci di deposito in ${currency}`,
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `Annunci di prelievo in ${currency}`,
  // Needs the token and not the currency, because the token is what an agent's offer trades.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `Per diventare agente, crea un annuncio per ${fiat_token}`,
  // Claims that the user cancels fewer trades than others, but compares nothing, so use it when
  // your_rate is below avg_rate. Both rates need their percent sign: "5 EUR", "2%" and "6%" give
  // "5 EUR in più perché annulli meno scambi: 2%, contro una media di 6%".
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `${bonus} in più perché annulli meno scambi: ${your_rate}, contro una media di ${avg_rate}`,
  // The other reason for an extra bonus: one added by hand, with no rates to explain it.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `${bonus} in più dal team Vantorix`,
  agency_about: 'Informazioni',
  agency_offers: 'I miei annunci',
  agency_today: 'Oggi',
  agency_income: 'Guadagni',
  agency_banks: 'Le mie banche',
  agency_help_deposit: 'Aiuta chi deposita',
  // Helping a depositor means selling: the agent gives tokens and receives currency by bank
  // transfer. If the two values were swapped, the text would have the agent sell bank money for
  // tokens.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Vendi ${fiat_token} al tuo prezzo. L'acquirente ti paga in ${currency} con un bonifico.`,
  agency_help_withdraw: 'Aiuta chi preleva',
  // The mirror image: the agent pays currency by transfer and receives the tokens of the person
  // who withdraws.
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Compra ${fiat_token} al tuo prezzo. Paghi il venditore in ${currency} con un bonifico.`,
  agency_create_deposit_offer: 'Crea annuncio di deposito',
  agency_create_withdrawal_offer: 'Crea annuncio di prelievo',
  agency_landing_title: ({ currency }: Values<'currency'>) => `Aiuta gli altri a depositare e prelevare ${currency}`,
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `Gli agenti comprano e vendono ${fiat_token}. 1\u00a0${fiat_token} è 1\u00a0${currency} in un wallet Vantorix. Scegli tu il prezzo, e la differenza è tua.`,
  agency_agents: 'Agenti',
  agency_deposits: 'Depositato tramite agenti',
  agency_withdrawals: 'Prelevato tramite agenti',
  // Brings its own colon, and the text of the step follows it. The number comes from the caller
  // and must match the key shown, for example 2 with agency_deposit_step_2.
  agency_step: ({ number }: Values<'number'>) => `Passo ${number}:`,
  // Names the account where the agent wants to be paid, because in this direction money comes in.
  // The first withdrawal step asks for banks the agent can pay to instead.
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Crea un annuncio per vendere ${fiat_token}, con il tuo prezzo e il conto bancario su cui vuoi ricevere i soldi.`,
  // The locked tokens are the agent's own here, "i tuoi". In the second withdrawal step they
  // belong to the other person, "i suoi".
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Qualcuno risponde al tuo annuncio. I tuoi ${fiat_token} restano bloccati mentre ti invia i soldi.`,
  // The order is the point: the agent first sees the money in the bank account and then hands over
  // the tokens, since the lock is what covers the buyer until then.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Controlla che i soldi siano sul tuo conto bancario, poi consegna i tuoi ${fiat_token}.`,
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Crea un annuncio per comprare ${fiat_token}, con il tuo prezzo e le banche su cui puoi pagare.`,
  // The tokens are locked before the agent sends money in the next step, so the agent doesn't pay
  // while the seller can still move them.
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Qualcuno risponde al tuo annuncio. I suoi ${fiat_token} vengono bloccati per te.`,
  // "li" refers to the money, not the tokens: the seller confirms the payment, and that is when
  // the tokens become the agent's.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Invia i soldi al venditore dal tuo conto bancario. Quando li avrà confermati, questi ${fiat_token} saranno tuoi.`,
  agency_what_you_get: 'Cosa ottieni',
  // Describes a margin per token against a value of 1. Selling at 1.02 earns 0.02 and buying at
  // 0.97 earns 0.03; trading at exactly 1 earns nothing from the difference.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `La differenza rispetto a 1\u00a0${currency}, per ogni ${fiat_token} che vendi a più o compri a meno.`,
  agency_get_points: 'Punti per ogni deposito e prelievo. Decidono la tua posizione tra gli agenti.',
  agency_get_bonus: 'In alcuni mesi un bonus extra, per esempio se annulli meno scambi degli altri.',
  agency_read_more: 'Leggi di più',
  agency_bonus_this_month: 'Bonus extra di questo mese',
  agency_no_bonus_yet: 'Finora nessun bonus extra.',
  // Needs a value even when there was no bonus, such as "0 EUR"; agency_no_bonus_yet speaks of the
  // time so far and not of last month.
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `Mese scorso: ${bonus}`,
  agency_apr: 'Rendimento annuo stimato (APR)',
  agency_apr_needs_capital: 'Inserisci il denaro con cui lavori per vedere la tua stima.',
  agency_apr_meaning:
    'È quanto guadagneresti in un anno se ogni giorno fosse come quelli qui sotto. Può essere di più o di meno.',
  agency_capital: 'Denaro con cui lavori',
  agency_earned: 'Guadagnato con i tuoi annunci',
  agency_days: 'Giorni',
  agency_earned_today: 'Guadagnato oggi',
  agency_nothing_today: 'Oggi ancora nessuno scambio concluso.',
  // The rank follows a colon, so a plain number will do and no ordinal form is needed.
  agency_rank: ({ rank }: Values<'rank'>) => `La tua posizione tra gli agenti oggi: ${rank}`,
  // Label and number are kept apart so that 1 reads as well as 5. Written as "1 punti", the
  // singular would be wrong.
  agency_points: ({ points }: Values<'points'>) => `Punti: ${points}`,
  // The part of the points that grows with the amount. Read with the next entry: at 5 points per
  // 100 EUR and 2 per payment, a payment of 300 EUR brings 15 + 2 = 17.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `Punti ogni ${amount}: ${points}`,
  // The flat part, the same for a small payment as for a large one, which agency_points_meaning
  // describes as points for the payment itself.
  agency_points_for_one: ({ points }: Values<'points'>) => `Punti per ogni pagamento: ${points}`,
  agency_what_are_points: 'Cosa sono i punti?',
  agency_points_meaning:
    "Ricevi punti per ogni deposito e prelievo in cui aiuti: alcuni per l'importo, altri per il pagamento in sé. Decidono la tua posizione tra gli agenti.",
  agency_by_day: 'Giorni',
  agency_by_week: 'Settimane',
  agency_by_month: 'Mesi',
  agency_no_income: 'Ancora nessun guadagno. Inizia con il tuo primo scambio concluso.',
  // Withdrawing this way means selling tokens to somebody who pays by bank, so having no buyer
  // means having no one to pay out. The second suggestion therefore has the user place a selling
  // offer and wait for a buyer.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `Al momento nessuno compra ${fiat_token}. Riprova più tardi, o crea il tuo annuncio per vendere ${fiat_token}.`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: 'Verifica il tuo numero di telefono',
  // Gives the reason for the phone check and says that one SMS is enough, so it suits users for
  // whom that is the last step before using the wallet.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) => `Un SMS, e puoi usare il tuo wallet ${currency}.`,
  fiat_wallet_verify_documents: 'Verifica invece con il tuo documento',
};
