/*
 * Holds the Italian wording for buying by card, for quick and one-step trades, and for recurring
 * buys. A screen picks a key and gets a string, or a function to call with named values that are
 * already formatted. Links to the card partner are the exception: their addresses come from
 * cardPartner, which is called each time such a text is built. The recurring-buy texts follow a
 * schedule from setup through pause and resume to a final stop, and use the same words for each
 * state throughout.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * Typed against the English table, so parameter names have to be kept as they are, including the
 * mix of styles such as coin_amount and coinCurrency. Only the wording is free to change.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      Dopo la conferma, andrai su{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>
      &nbsp;per pagare.{'\n'}I pagamenti con carta sono forniti da <VText color="simplex">Simplex</VText>, una
      piattaforma separata che appartiene a terzi.
    </VText>
  ),
  // Opens with "Se hai pagato" because the text does not know whether the payment went through;
  // the link leads to the partner's page for checking that.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      Se hai pagato, riceverai un'email da <VText color="simplex">Simplex</VText> con i dettagli. Controlla{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        lo stato del tuo pagamento
      </ExternalLink>
    </VText>
  ),
  // Sends questions about the card payment to the partner's support rather than to the app's own.
  // The article is part of the link text, so "l'assistenza" stays in one piece.
  you_can_contact_simplex: () => (
    <VText>
      Hai domande? Contatta{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        l'assistenza clienti di Simplex
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Compra ${coin_currency}`,
  // Expects a ticker such as BTC, giving "Vendi BTC"; a name that needs an article would read
  // wrongly.
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Vendi ${coin_currency}`,
  // The money to deposit comes first and the coins last, whatever order the values are passed in:
  // 100 € and 0,002 BTC give "Deposita 100 € per completare il tuo ordine di acquisto: 0,002 BTC".
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      Deposita <VText bold>{fiat_amount}</VText>&nbsp;per completare il tuo ordine di acquisto:{' '}
      <VText bold>{coin_amount}</VText>
    </VText>
  ),
  // Says "circa" because the amount rests on the current price, which can move before the missing
  // coins arrive. It should not be shown as a fixed quote.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      Deposita le cripto che mancano, poi torna qui per vendere. Al prezzo attuale riceveresti circa{' '}
      <VText bold>{fiat_amount}</VText>.
    </VText>
  ),
  // Show the number the code was really sent to, so that a typing mistake is noticed before the
  // code is entered.
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      Abbiamo inviato un codice a <VText bold>{userPhoneNumber}</VText>. Inseriscilo qui sotto per verificare il tuo
      numero.
    </VText>
  ),
  // The bold covers "abbastanza" and the currency together, so the currency should come without
  // styling of its own.
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Nel tuo wallet Vantorix non hai <VText bold>abbastanza {currency}</VText>.
    </VText>
  ),
  // The amount must already carry its currency and separators, since nothing is added around it.
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      Hai depositato {formattedFiatAmount} per comprare {coinCurrency}.
    </VText>
  ),
  // The text runs from source to destination while the parameters are listed the other way round.
  // Swapping them would send people to move money in the wrong direction.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      Trasferisci i soldi da <VText bold>{source}</VText> a <VText bold>{destination}</VText> per completare l'acquisto.
    </VText>
  ),
  // A warning to show before coins are sent, so the coin must be the one this transaction expects.
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Per questa transazione invia solo <VText bold>{coin}</VText>.
    </VText>
  ),
  // sourceCoin is the coin that pays, not the one being bought. A low balance is described as all
  // or nothing: no partial purchase, and the schedule is paused, so it then needs
  // recurring_buy_resume.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `Ogni acquisto si paga dal tuo wallet ${sourceCoin}. Se non c'è abbastanza, non si compra nulla e il tuo acquisto ricorrente va in pausa.`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'Compra e vendi cripto direttamente con Vantorix',
  excellent_speed_secured_transaction: 'Fatto in pochi secondi, e prima controlli il prezzo',
  trade_directly_with_vantorix: 'Scambia direttamente con Vantorix.',
  vantorix_express_recent_orders: 'Ordini recenti',
  no_orders: 'Ancora nessun ordine.',
  express_note: "Scambi direttamente con Vantorix, in pochi secondi, con quello che c'è nel tuo wallet.",
  express_history: 'Cronologia',
  express_buy_at: ({ coin }: Values<'coin'>) => `Prezzo per comprare 1\u00a0${coin}`,
  // Separate from the buying label because the two prices can differ, so each needs its own value
  // beside it.
  express_sell_at: ({ coin }: Values<'coin'>) => `Prezzo per vendere 1\u00a0${coin}`,
  express_pay: 'Voglio pagare',
  express_give: 'Voglio vendere',
  express_get: 'Ricevo circa',
  express_returned: ({ coin }: Values<'coin'>) => `I tuoi ${coin} sono tornati nel tuo wallet.`,
  // The amount brings its own unit, and the full stop is added here: 0,5 BTC gives "Disponibile:
  // 0,5 BTC."
  express_in_wallet: ({ amount }: Values<'amount'>) => `Disponibile: ${amount}.`,
  express_deposit_rest: 'Non basta? Deposita il resto nel prossimo passo.',
  // Only adds words, so the price passed in must already contain the fee.
  express_price: ({ price }: Values<'price'>) => `${price}, commissione inclusa`,
  // Here the amount is the money spent: 100 € gives "Compra per 100 €".
  express_buy_for: ({ amount }: Values<'amount'>) => `Compra per ${amount}`,
  // Here the amount is the coins given up, not the money received: 0,01 BTC gives "Vendi 0,01
  // BTC".
  express_sell_amount: ({ amount }: Values<'amount'>) => `Vendi ${amount}`,
  express_before_confirm: 'Vedi di nuovo il prezzo prima di confermare.',
  // Pass the number without a percent sign or minus: 2,5 gives "(differenza: 2,5%)", and
  // "peggiora" already tells the direction.
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `Con questo importo il prezzo peggiora (differenza: ${percentage}%). Con uno più piccolo il prezzo è migliore.`,
  express_quota: 'I tuoi limiti',
  express_quota_day: 'Ogni 24 ore',
  express_quota_month: 'Ogni 30 giorni',
  express_quota_verify:
    'È più di quanto puoi scambiare prima che sappiamo chi sei. Verifica la tua identità per alzare i tuoi limiti.',
  express_quota_waiting:
    'È più di quanto puoi scambiare mentre controlliamo il tuo documento. Scegli un importo più piccolo, o torna quando sarà verificato.',
  express_quota_reached: 'È più di quanto consentono ora i tuoi limiti. Scegli un importo più piccolo.',
  express_change_amount: 'Cambia importo',
  express_price_with_fee: 'Prezzo, commissione inclusa',
  qbs_document_verification: 'Verifica la tua identità',

  // The card partner's form
  simplex_form_info_title: 'Su questo acquisto',
  simplex_seller: 'Venditore',
  // Prints the minimum first although max is listed first: 50 and 20.000 give "da 50 a 20.000". No
  // currency is added.
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `da ${min} a ${max}`,
  simplex_you_pay: 'Paghi',
  simplex_you_get: 'Ricevi',
  simplex_confirm_title: 'Controlla il tuo acquisto',
  simplex_email: 'La tua email',
  limit_amount: 'Limite',
  payment_methods: 'Metodi di pagamento',
  what_you_can_do_next: 'Cosa succede dopo',
  back_to_home: 'Torna alla pagina iniziale',

  // Recurring buys
  create_recurring_buy: 'Imposta acquisto ricorrente',
  edit_recurring_buy: 'Modifica acquisto ricorrente',
  confirm_to_create_recurring_buy_schedule: 'Vuoi impostare questo acquisto ricorrente?',
  confirm_to_edit_recurring_buy_schedule: 'Vuoi salvare queste modifiche?',
  create_recurring_buy_schedule_success: 'Il tuo acquisto ricorrente è impostato.',
  edit_recurring_buy_schedule_success: 'Il tuo acquisto ricorrente è stato modificato.',
  amount_per_period: 'Importo ogni volta',
  minimum: 'Minimo:',
  frequency: 'Ogni quanto',
  daily: 'Ogni giorno',
  weekly: 'Ogni settimana',
  monthly: 'Ogni mese',
  day_of_week: 'Giorno della settimana',
  monday: 'Lunedì',
  tuesday: 'Martedì',
  wednesday: 'Mercoledì',
  thursday: 'Giovedì',
  friday: 'Venerdì',
  saturday: 'Sabato',
  sunday: 'Domenica',
  local_time: 'la tua ora locale',
  recurring_buy_time_warning: "L'acquisto può partire qualche minuto dopo l'ora indicata.",
  recurring_buy_price_note:
    "Ogni acquisto avviene al prezzo di mercato di quel momento. La commissione è inclusa nell'importo e può cambiare nel frattempo.",
  buying_history: 'Acquisti passati',
  recurring_buy_schedule_history_empty: 'Ancora nessun acquisto. Ogni acquisto compare qui dopo che è stato fatto.',

  // What a recurring buy does
  recurring_buy_intro: 'Compriamo per te ogni giorno, settimana o mese. Puoi mettere in pausa o fermare quando vuoi.',
  recurring_buy_none_ongoing: 'Nessun acquisto ricorrente è attivo. Quelli in pausa sono sotto "In pausa".',
  recurring_buy_none_paused: 'Nessun acquisto ricorrente è in pausa.',
  recurring_buy_none_cancelled: 'Non hai fermato nessun acquisto ricorrente.',
  recurring_buy_coin: 'Cripto',
  // "Ore" avoids the choice between "all'1" and "alle 9", so any formatted time fits.
  recurring_buy_every_day: ({ time }: Values<'time'>) => `Ogni giorno, ore ${time}`,
  // Here day is the name of a weekday, as in "Ogni settimana: lunedì, ore 09:00".
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `Ogni settimana: ${day}, ore ${time}`,
  // Here day is a number within the month: 15 gives "Ogni mese: giorno 15, ore 09:00". A weekday
  // name would make no sense after "giorno".
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `Ogni mese: giorno ${day}, ore ${time}`,
  recurring_buy_next: 'Prossimo acquisto',
  recurring_buy_spent: 'Speso finora',
  recurring_buy_bought: 'Comprato finora',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: 'Attivo',
  recurring_buy_paused: 'In pausa',
  recurring_buy_cancelled: 'Fermato',
  recurring_buy_pause: 'Metti in pausa',
  recurring_buy_resume: 'Riprendi',
  recurring_buy_cancel: 'Ferma',
  recurring_buy_leave: "Lascia com'è",
  recurring_buy_pause_question: 'Vuoi mettere in pausa questo acquisto ricorrente?',
  recurring_buy_resume_question: 'Vuoi riprendere questo acquisto ricorrente?',
  recurring_buy_cancel_question: 'Vuoi fermare questo acquisto ricorrente?',
  recurring_buy_pause_effect: 'Non si compra nulla finché non lo riprendi.',
  recurring_buy_resume_effect: 'Ricominciamo a comprare dalla prossima data. Gli acquisti saltati non si recuperano.',
  recurring_buy_cancel_effect: 'Non si compra più nulla. Quello che hai resta nel tuo wallet. Non si può annullare.',
  confirm_to_pause_recurring_buy_schedule_success: 'Il tuo acquisto ricorrente è in pausa',
  confirm_to_resume_recurring_buy_schedule_success: 'Il tuo acquisto ricorrente è di nuovo attivo',
  confirm_to_cancel_recurring_buy_schedule_success: 'Il tuo acquisto ricorrente è fermato',
};
