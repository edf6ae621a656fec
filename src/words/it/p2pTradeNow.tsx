/*
 * Tells each side of a trade, in Italian, what is going on and who has to act. Keys combine the
 * reader with the state of the trade, so code that knows both can pick an entry; no state is
 * worked out here. Many entries share three facts, in which partner is the other side and not the
 * reader. Sentences that name a button return markup, and the rest are strings or functions that
 * give strings, so callers must handle all three forms. The wording has to agree across both
 * sides, since two people read about the same trade at the same time.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * The facts most sentences draw on. Each function takes out just those it uses,
 * trade_now_buyer_aborted for example only coin, so a caller can build one object and hand it to
 * any entry of this type. Entries that need a card, a code or a name declare their own values
 * instead.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/** What goes on in a trade at this moment, by who reads it and where the trade stands. */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'Non pagare ancora',
  trade_title_buyer_stopped: 'Non pagare',
  trade_title_buyer_aborted: 'Questo scambio non è iniziato',
  trade_title_buyer_awaiting_fiat: 'Aggiungi soldi al tuo wallet',
  trade_title_buyer_aborted_fiat: 'Questo scambio non è iniziato',
  // The one title that needs a value and so has to be called; the other titles are plain strings.
  // Code that shows titles must allow for both.
  trade_title_seller_awaiting: ({ coin }: Facts) => `Deposita i tuoi ${coin} in vendita`,
  trade_title_seller_aborted: 'Questo scambio non è iniziato',
  trade_title_seller_awaiting_fiat: "In attesa dei soldi dell'acquirente",
  trade_title_seller_paid: 'Controlla di aver ricevuto i soldi',
  trade_title_seller_card_given: 'Riscatta la gift card',
  trade_title_seller_aborted_fiat: 'Questo scambio non è iniziato',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} deve ancora depositare i suoi ${coin}. Appena saranno bloccati per te, ti mostreremo come pagare.`,
  // No payment step follows in this case: the money leaves the wallet as soon as the coins arrive.
  // That is why the reader is told to have enough balance by then, where the entry above promises
  // instructions for paying.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner} deve ancora depositare i suoi ${coin}. Appena arrivano, li ricevi e dal tuo wallet vengono presi ${money}. Assicurati che per allora il saldo disponibile basti.`,
  // Says that nothing was ever locked, which sets this state apart from a cancelled trade, where
  // the partner gets coins back.
  trade_now_buyer_aborted: ({ coin }: Facts) => `Non abbiamo mai bloccato ${coin} per te, quindi non pagare nulla.`,
  // Here the buyer's money is missing. Two things must be true for the trade to go through: the
  // balance is enough, and the partner still has the coins, because nothing holds them yet. With
  // 60 available for a price of 100, the reader still has 40 to add.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `Paghi ${money} dal tuo wallet, ma il saldo disponibile non basta ancora. Appena basterà, riceverai i tuoi ${coin}, se ${partner} li avrà ancora.`,
  trade_now_buyer_aborted_fiat: 'Non abbiamo preso nulla dal tuo wallet. Se hai già inviato un deposito, arriverà lì.',
  // "Questo importo" and "qui sotto" point to things outside the sentence, so the amount and the
  // account must be shown around it. The amount has to be exact because trade_now_seller_paid
  // tells the seller to confirm only that figure.
  trade_now_buyer_unpaid: () => (
    <VText>
      Invia esattamente questo importo al conto qui sotto, poi premi <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // Puts the case of a buyer who has already paid first, since the costly mistake after reopening
  // is to pay twice. Only the second sentence asks for money.
  trade_now_buyer_reopened: () => (
    <VText>
      Se hai già pagato, non pagare di nuovo: premi soltanto <ButtonName of="trade_mark_as_paid" />. Se non hai ancora
      pagato, prima paga esattamente questo importo.
    </VText>
  ),
  // The payment details come after the terms, so this text must not appear beside an account to
  // pay to.
  trade_now_buyer_terms: ({ partner }: Facts) =>
    `Prima leggi le condizioni di ${partner}. Poi ti mostriamo come pagare.`,
  trade_now_buyer_to_confirm: 'Prima compila il modulo qui sotto. Poi ti mostriamo come pagare.',
  // The same words as trade_now_buyer_unpaid under the key for a buyer who has just accepted. A
  // change to the instructions belongs in both.
  trade_now_buyer_picked: () => (
    <VText>
      Invia esattamente questo importo al conto qui sotto, poi premi <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_pickable: 'Accetta solo se puoi inviare subito questo importo. Poi ti mostriamo dove pagare.',
  // Covers both kinds of buyer: whoever has not paid owes nothing, and whoever has paid must say
  // so before the time is up. The button's label is the entry trade_paid_already, just below.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      Abbiamo fermato questo scambio con {partner}, quindi non devi pagare nulla. Hai già pagato? Premi{' '}
      <ButtonName of="trade_paid_already" /> prima che finisca il tempo e deciderà la nostra assistenza.
    </VText>
  ),
  trade_paid_already: 'Ho già pagato',
  trade_now_buyer_unpicked: 'Le cripto non sono più bloccate per te, quindi non pagare nulla.',
  // When time runs out after the buyer has reported a payment, the trade goes to support and is
  // not cancelled. Compare trade_now_buyer_cancelled_automatically, where no payment was reported
  // and the coins go back.
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} deve controllare che i soldi siano arrivati e poi consegnarti i tuoi ${coin}. Fino ad allora conserva la ricevuta. Se il tempo finisce prima, se ne occupa la nostra assistenza.`,
  // Says "questi" and not "i tuoi", because it is still open who will get the coins. The seller's
  // version can say "i tuoi", as they were the seller's before the trade.
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `La nostra assistenza sta esaminando questo scambio e deciderà. Fino ad allora, questi ${coin} restano bloccati. Se l'assistenza ha domande, rispondi in chat.`,
  trade_now_buyer_released: ({ coin }: Facts) => `Questi ${coin} sono tuoi.`,
  // The payment to the shop may have closed in the meantime, so the use of the coins is stated as
  // a condition. Their arrival is not: they belong to the buyer either way.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) =>
    `I tuoi ${coin} sono arrivati. Se il tuo pagamento al negozio è ancora aperto, li usiamo per quello.`,
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `I tuoi ${coin} sono arrivati. Se il tuo investimento li sta ancora aspettando, li usiamo per quello.`,
  // Names support as the one that decided, which trade_now_buyer_released does not, so the reader
  // learns how the dispute ended.
  trade_now_buyer_decided_released: ({ coin }: Facts) =>
    `La nostra assistenza ha trovato il tuo pagamento. Questi ${coin} sono tuoi.`,
  // The decision went against the buyer, and some buyers may have paid all the same. The last
  // sentence gives them a next step and asks for the receipt that earlier texts told them to keep.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `La nostra assistenza ha deciso di restituire a ${partner} i suoi ${coin}. Se hai pagato e non hai riavuto i soldi, invia la ricevuta alla nostra assistenza.`,
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) =>
    `Non pagare nulla adesso. ${partner} ha riavuto i suoi ${coin}.`,
  // Gives the reason, time that ran out, before the result. "Non pagare nulla adesso" is still
  // needed, because the reader may have the partner's account details at hand.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `Il tempo è finito prima che tu confermassi il pagamento, quindi ${partner} ha riavuto i suoi ${coin}. Non pagare nulla adesso.`,

  // In this state the seller acts first: the coins are sent and locked, and then the partner pays.
  // The address is shown below the text and is not part of it.
  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `Invia questo importo all'indirizzo qui sotto. Noi lo blocchiamo, e poi ${partner} ti paga.`,
  // The wallet already covers the trade, so another deposit would be needless, and the text says
  // so before anything else. The button is there in case the start is slow.
  trade_now_seller_covered: () => (
    <VText>
      Ora il saldo del tuo wallet basta, quindi non inviare nulla. Se lo scambio non inizia a breve, premi{' '}
      <ButtonName of="trade_try_start" />.
    </VText>
  ),
  // A deposit can still be on its way when the trade ends. The text tells the seller where it will
  // arrive, so that it does not seem lost.
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `I tuoi ${coin} sono ancora tuoi. Se li hai già inviati all'indirizzo di questo scambio, arriveranno nel tuo wallet.`,
  // The coins are not locked while the partner's money is missing, so the seller may still use
  // them. Hence the condition "se avrai ancora": without the coins the trade cannot go through.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} deve ancora aggiungere soldi al suo wallet. Appena ci saranno, riceverai il pagamento, se avrai ancora i tuoi ${coin}. Fino ad allora restano tuoi.`,
  trade_now_seller_aborted_fiat: ({ coin }: Facts) =>
    `Non hai ricevuto nessun pagamento, e noi non ti abbiamo preso ${coin}.`,
  // States the condition for handing over the coins: a confirmation by the seller or by support.
  // The same sentence returns in the next two entries, so a change to the rule touches all of
  // them.
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} deve inviarti questo importo. Riceverà i tuoi ${coin} solo quando tu o la nostra assistenza confermate il pagamento.`,
  // "Forse" is needed because a reopened trade may or may not have been paid before. The seller
  // should look at the account and not wait for a new transfer.
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner} ha riaperto questo scambio e forse ha già pagato. Riceverà i tuoi ${coin} solo quando tu o la nostra assistenza confermate il pagamento.`,
  // After the partner has accepted, the money is described as on its way.
  // trade_now_seller_pickable is for the moment before, when acceptance is still awaited.
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} ha accettato e ti sta inviando questo importo. Riceverà i tuoi ${coin} solo quando tu o la nostra assistenza confermate il pagamento.`,
  trade_now_seller_pickable: ({ partner }: Facts) =>
    `${partner} deve prima accettare lo scambio, poi ti invia questo importo.`,
  // The return of the coins has an exception, a partner who has already paid. It matches
  // trade_now_buyer_stopped, which lets that partner report the payment, so neither text may
  // promise more than the other.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `Abbiamo fermato questo scambio e chiesto a ${partner} di non pagare. I tuoi ${coin} tornano nel tuo wallet, a meno che ${partner} non abbia già pagato.`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `I tuoi ${coin} sono tornati nel tuo wallet.`,
  // "Dice di aver inviato" treats the payment as the partner's claim. The proof is the exact
  // amount on the seller's account, and confirming earlier could give the coins away for nothing.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} dice di aver inviato i soldi. Controlla il conto su cui ricevi i pagamenti, e conferma solo quando vedi lì esattamente questo importo. Se il tempo finisce prima, se ne occupa la nostra assistenza.`,
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `La nostra assistenza sta esaminando questo scambio e deciderà. Fino ad allora, i tuoi ${coin} restano bloccati. Se non hai ricevuto i soldi, scrivilo in chat e rispondi lì alle domande dell'assistenza.`,
  trade_now_seller_released: ({ partner, coin }: Facts) => `Tu hai i soldi, e ${partner} ha i suoi ${coin}.`,
  // The seller may disagree with this decision, so the text says what to do when the money did not
  // arrive.
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `La nostra assistenza ha trovato il pagamento, quindi ${partner} ha ricevuto i tuoi ${coin}. Se il pagamento non ti è arrivato, contatta la nostra assistenza.`,
  // Addresses a seller who got the coins back and perhaps the money as well, and asks for word of
  // it. The texts for a cancelled trade end with the same request.
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `La nostra assistenza ha deciso di restituirti i tuoi ${coin}: sono tornati nel tuo wallet. Se hai ricevuto i soldi, dillo alla nostra assistenza.`,
  trade_now_seller_cancelled: ({ coin }: Facts) =>
    `I tuoi ${coin} sono tornati nel tuo wallet. Se i soldi ti sono comunque arrivati, dillo alla nostra assistenza.`,
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} non ha confermato un pagamento in tempo, quindi i tuoi ${coin} sono tornati nel tuo wallet. Se i soldi ti sono comunque arrivati, dillo alla nostra assistenza.`,
  trade_now_withdrawer_unpaid:
    'Il tuo prelievo ti mostra come si prosegue. Se i soldi di questo scambio ti sono comunque arrivati, dillo alla nostra assistenza.',
  // The reader here is taking money out and sees this trade as a part of that. The text therefore
  // points to the withdrawal for what comes next and does not say that coins return to the wallet.
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `Abbiamo fermato questo scambio e chiesto a ${partner} di non pagare. Il tuo prelievo ti mostra come si prosegue.`,
  trade_see_withdrawal: 'Vedi il tuo prelievo',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: 'I soldi sono arrivati',
  trade_title_paid_to_bank: 'In attesa della banca',
  // The bank's report is what releases the coins, so more is asked than an exact amount: the given
  // reference and an account in the buyer's own name. The amount, account and reference have to be
  // shown with the text.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      Invia esattamente questo importo al conto qui sotto, con la causale indicata e da un conto intestato a te. Poi
      premi <ButtonName of="trade_mark_as_paid" />. Ricevi i tuoi {coin} appena la banca di {partner} segnala il tuo
      pagamento.
    </VText>
  ),
  // Waits for the partner's bank and not for the partner, which is the difference from
  // trade_now_buyer_paid.
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `Ricevi i tuoi ${coin} appena la banca di ${partner} segnala il tuo pagamento. Fino ad allora conserva la ricevuta.`,
  // Describes the short moment between the bank's report and the delivery. Nothing is asked of the
  // buyer, who should not press or pay anything again.
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `La banca di ${partner} ha segnalato il tuo pagamento. Tra pochi secondi ricevi i tuoi ${coin}.`,
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} deve inviarti questo importo. Appena la tua banca lo segnala, consegniamo i tuoi ${coin} al posto tuo.`,
  // There are two ways to the same end: delivery when the bank reports the payment, or by the
  // seller who sees the exact amount sooner. The second is an option and not a duty.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} dice di aver inviato i soldi. Consegniamo i tuoi ${coin} appena la tua banca segnala il pagamento. Se prima di allora vedi esattamente questo importo sul tuo conto, puoi consegnarli tu.`,
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `La tua banca ha segnalato esattamente questo importo. Tra pochi secondi ${partner} riceve i tuoi ${coin}.`,
  // A payment has come in that may belong to this trade, though it is not certain. Sending the
  // money again could mean paying twice, so the buyer is told to report the payment and ask the
  // partner.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      {partner} ha ricevuto un pagamento che potrebbe essere il tuo. Se lo è, non inviare i soldi un'altra volta: premi{' '}
      <ButtonName of="trade_mark_as_paid" /> e chiedi a {partner} in chat.
    </VText>
  ),
  // The same doubt once the trade is over. Reporting a payment is no longer the way, so the button
  // reopens the trade, and support is the fallback when that is not possible.
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      {partner} ha ricevuto un pagamento che potrebbe essere il tuo. Se lo è, non inviare i soldi un'altra volta: premi{' '}
      <ButtonName of="trade_reopen" />. Se non è più possibile, contatta la nostra assistenza.
    </VText>
  ),
  // The partner has not yet said that they paid, so the seller is told to ask and not to hand
  // anything over. The decision comes after that confirmation and stays with the seller.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `La tua banca ha segnalato un pagamento che potrebbe essere di ${partner}: chiedi in chat. Quando ${partner} avrà confermato qui di aver pagato, deciderai tu se consegnare i tuoi ${coin}.`,
  // Here the seller can act at once, by checking the account and then confirming. A report that
  // merely might fit does not replace that check.
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `La tua banca ha segnalato un pagamento che potrebbe essere di ${partner}. Controlla il tuo conto, e conferma solo quando vedi lì esattamente questo importo. Se il tempo finisce prima, se ne occupa la nostra assistenza.`,
  // Written for the buyer about money on the partner's account, which the buyer cannot see. That
  // is why the task of checking goes to the partner, while similar_vtxes_seller gives it to the
  // reader.
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `Questo è arrivato sul conto di ${partner}. Non possiamo essere certi che sia il pagamento di questo scambio, quindi ${partner} deve controllarlo.`,
  similar_vtxes_seller: ({ partner }: Facts) =>
    `Questo potrebbe essere il pagamento di ${partner}. Confrontalo con questo scambio e controllalo sul tuo conto.`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `Da: ${name}`,
  // Compares the sender with the partner, so it belongs below similar_vtxes_sender, where the
  // other name is shown. It must not appear when the names agree, as it speaks of a possible
  // fraud.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `Questo non è il nome di ${partner}, quindi potrebbe essere una truffa. Nel dubbio, chiedi alla nostra assistenza prima di consegnare qualsiasi cosa.`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      Se hai già inviato il codice, non inviarne un altro: premi soltanto <ButtonName of="trade_mark_as_paid" />. Se non
      l'hai ancora inviato, prima inseriscilo qui sotto.
    </VText>
  ),
  // card is the kind of gift card and stands in the middle of the sentence, without its value. The
  // value is "questo importo", which has to be shown nearby.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      Inserisci qui sotto il codice della tua gift card {card}. La carta deve valere questo importo. Poi premi{' '}
      <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // Accepting requires that the buyer already has the card, since the time to send the code starts
  // to matter afterwards. The code itself is asked for in the next step.
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `Accetta solo se hai già una gift card ${card} di questo importo. Poi potrai inserire qui il suo codice.`,
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner} deve inviarti il codice di una gift card ${card} di questo importo. Riceverà i tuoi ${coin} solo quando tu o la nostra assistenza confermate il pagamento.`,
  // A code that was sent proves nothing about its value, so redeeming comes before confirming. The
  // reverse order could release the coins for an empty card.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner} dice di aver inviato il codice della gift card ${card}. Prima riscattala, e conferma solo quando ne hai l'intero valore.`,
  // The buyer keeps both the card and the receipt, because support may need them if time runs out
  // before the seller confirms.
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner} deve riscattare la gift card e poi consegnarti i tuoi ${coin}. Fino ad allora conserva la carta e la ricevuta. Se il tempo finisce prima, se ne occupa la nostra assistenza.`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) => `La gift card è tua, e ${partner} ha i suoi ${coin}.`,
  // Repeats the code inside the question so that a typing error can be seen before the buyer
  // answers. partner, code and money must be those of the same trade.
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `Hai inviato a ${partner} il codice ${code}. Questa gift card vale l'intero importo di ${money}?`,
  trade_card_cancel_not_when_sent: 'Non annullare se hai già inviato il codice.',
  // Cancelling does not take back a code: the partner can still redeem it. The text therefore
  // leads a buyer who sent the right one to a dispute, where the coins are not simply given back.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `Se hai inviato il codice giusto, non annullare: ${partner} può riscattare la gift card anche dopo l'annullamento. Apri invece una contestazione, e la nostra assistenza ti aiuterà.`,
  trade_card_why_unused: "Cos'è successo alla gift card?",
  trade_card_not_sent: 'Non ho mai inviato il codice giusto.',
  trade_card_not_redeemed: 'Il codice non è stato riscattato.',
  // A statement in the buyer's own voice, to be agreed to, which is why it is in the first person.
  // It speaks of the full value, so a card that has been partly used does not fit it.
  trade_card_still_full: ({ money }: Facts) =>
    `Ho controllato che la gift card abbia ancora l'intero valore di ${money}`,
  trade_card_payment: 'Pagamento con gift card',
  trade_card_send_code: 'Invia il codice',
  trade_card_code_sent: ({ code }: Values<'code'>) => `Codice inviato: ${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `Ho riscattato la carta, e valeva ${money}`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `${coin} bloccati`,
  trade_buyer_step_money: 'Soldi pronti',
  trade_buyer_step_accept: 'Accetti',
  trade_buyer_step_pay: 'Paghi',
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `Ricevi ${coin}`,

  // Around the coin
  trade_locked_for_you: 'Bloccati per te',
  // Holds while the buyer is paying: the partner cannot take the coins back in that time.
  // trade_disputed_buyer_is_safe says the same for the time in which support decides.
  trade_buyer_is_safe: ({ partner, coin }: Facts) =>
    `Abbiamo bloccato questi ${coin}, quindi ${partner} non può riprenderli mentre paghi.`,
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${partner} non può riprendere questi ${coin} mentre la nostra assistenza decide.`,
  // Once payment is reported, a missing confirmation brings in support. The sentence promises that
  // the coins stay locked, not that the buyer will get them.
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `Questi ${coin} restano bloccati. Se il pagamento non viene confermato in tempo, interviene la nostra assistenza.`,
  trade_time_seller_deposits: ({ partner }: Facts) => `Tempo rimasto a ${partner} per depositare le cripto`,
  trade_time_bank_reports: ({ partner }: Facts) =>
    `Tempo rimasto alla banca di ${partner} per segnalare il tuo pagamento`,
  trade_time_own_bank_reports: 'Tempo rimasto alla tua banca per segnalare il pagamento',
  trade_buyer_time_to_add_money: "Tempo rimasto all'acquirente per aggiungere i soldi",
  trade_buyer_time_to_accept: "Tempo rimasto all'acquirente per accettare",
  // The money has arrived but is not spent without asking, so this is a question. money is the sum
  // in the wallet and coin is what it would buy.
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `Nel tuo wallet ci sono ${money}. Vuoi usarli ora per comprare ${coin}?`,
  trade_add_money: 'Aggiungi soldi',
  trade_time_add_money: 'Tempo rimasto per aggiungere i soldi',
  // time is how long the trade took and not an hour of the day: "100 EUR" and "12 min" give "Hai
  // inviato 100 EUR. Durata: 12 min."
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `Hai inviato ${given}. Durata: ${time}.`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'Sul tuo conto bancario',
  trade_payout_cancelled: 'Di nuovo nel tuo wallet',
  trade_payout_failed: 'Rifiutato, di nuovo nel tuo wallet',
  trade_payout_on_its_way: 'In viaggio verso la tua banca',

  // Depositing a coin for a trade
  trade_try_start: 'Controlla ora',

  // Questions before something final
  trade_something_wrong: 'Qualcosa non va?',
  trade_do_not_accept: 'Ora non posso pagare',
  trade_command_under_way: 'Ci vuole più tempo del solito, ma ci stiamo ancora lavorando: non serve premere di nuovo.',
  trade_keep: 'Non annullare',
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `Stai comprando ${coin} da ${partner}`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `Stai vendendo ${coin} a ${partner}`,
  // Points to another trade, so partner and money must come from that one and not from the trade
  // on the screen: "Prossimo: user7, 100 EUR".
  trade_next: ({ partner, money }: Facts) => `Prossimo: ${partner}, ${money}`,
  trade_not_released: ({ coin }: Facts) => `I tuoi ${coin} non sono stati consegnati e sono ancora bloccati.`,
  // "A" shows that the buyer's money goes to the partner. The entry for the seller has the same
  // two values and differs only in "da", so using the wrong one would reverse the direction of
  // payment.
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} a ${partner}`,
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} da ${partner}`,
  // A label with a number after a colon avoids separate forms for one and many: 1 gives "Altri: 1"
  // and 5 gives "Altri: 5".
  trade_open_more: ({ count }: Values<'count'>) => `Altri: ${count}`,
  trade_task_pay: 'Paga ora',
  trade_task_say_paid: 'Conferma di aver pagato',
  trade_task_release: 'Controlla i soldi, poi consegna',
  trade_task_redeem: 'Riscatta la gift card, poi consegna',
  trade_task_deposit: 'Deposita le tue cripto',
  trade_task_prove: 'Aggiungi la ricevuta del pagamento',
  trade_may_be_old:
    'Ora non riusciamo a raggiungere i nostri server, quindi questo potrebbe essere cambiato. Continuiamo a provare.',
  trade_not_found: 'Nel tuo account non esiste questo scambio. Controlla il numero.',
  // Names the sum and the account in the question, so a transfer to a wrong account can be noticed
  // before the buyer confirms it.
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) => `Hai inviato ${money} a ${account}?`,
  // Tells both results of cancelling, for a trade in which coins are locked. Before that point
  // trade_cancel_before_start applies, since there is nothing to give back.
  trade_cancel_explanation: ({ partner, coin }: Facts) => `${partner} riavrà i suoi ${coin}, e tu non riceverai nulla.`,
  trade_cancel_before_start: 'Non è ancora bloccato nulla. Lo scambio finirà, e ognuno terrà quello che ha.',
  trade_cancel_not_when_paid: 'Non annullare se hai già inviato i soldi.',
  // Cancelling would return the coins to a partner who may already have the money. The condition
  // leaves room for a payment that never arrived or was sent back, the two cases worded just
  // below.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `Questo scambio è segnato come pagato. Se ${partner} ha i tuoi soldi, non annullare. Apri invece una contestazione, e la nostra assistenza ti aiuterà.`,
  trade_cancel_in_dispute: ({ partner }: Facts) =>
    `Se ${partner} ha ricevuto i soldi, non annullare. La nostra assistenza sta già esaminando questo scambio.`,
  trade_where_is_money: 'Dove sono ora i tuoi soldi?',
  trade_money_not_sent: 'Sul mio conto. Non li ho mai inviati.',
  trade_money_returned: 'Sono tornati sul mio conto.',
  // "Lì" refers to an account named elsewhere, so the statement needs it in view. It asks for the
  // full sum: 95 on the account for a trade of 100 does not fit.
  trade_see_full_amount: ({ money }: Facts) => `Vedo lì l'importo intero: ${money}`,
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `Ho cercato un bonifico con la causale ${memo}`,
  trade_release_question: ({ coin }: Facts) => `Vuoi consegnare i tuoi ${coin}?`,
  trade_release_later: 'Non ancora',
  trade_release_confirm: ({ coin }: Facts) => `Consegna ${coin}`,
  // Warns that handing over the coins cannot be undone. It belongs before the action, together
  // with the question and the button worded above.
  trade_release_is_final: ({ partner, coin }: Facts) =>
    `${partner} riceverà subito i tuoi ${coin}. Non si può annullare.`,
  // The seller declares that the money was seen on the account, which is more than the partner's
  // word. Reading the amount here lets it be compared with the bank's figure once more.
  trade_money_is_there: ({ money }: Facts) =>
    `Ho controllato il conto su cui ricevo i pagamenti, e i soldi ci sono: ${money}`,
  trade_remind_partner: ({ username }: Values<'username'>) => `Sollecita ${username}`,
  trade_what_happened: "Cos'è successo?",

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `Com'è andato lo scambio con ${user}?`,
  trade_feedback_words: 'Il tuo commento, visibile a tutti (facoltativo)',
  trade_feedback_send: 'Invia',
  survey: 'Sondaggio',
};
