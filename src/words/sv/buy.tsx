/*
 * Swedish wording for buying and selling coins: by card through a partner, as a quick order,
 * directly with the exchange, and on a repeating schedule. An entry is a plain string, a function
 * returning a string, or a function returning markup, so the last two must be called before there
 * is anything to show. Values types the arguments that go into template strings, Nodes those
 * placed between tags. Links to the card partner get their address from cardPartner when the entry
 * is called, not when the module loads.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * The type is derived from the English table, which is imported as a type only and so adds nothing
 * at run time. Reword the Swedish freely, but keep keys and argument names: arguments are unpacked
 * by name, and a missing one prints as "undefined" in a template string.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      När du bekräftar skickas du till{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>
      &nbsp;för att betala.{'\n'}Kortbetalningar hanteras av <VText color="simplex">Simplex</VText>, en fristående
      plattform som ägs av ett annat företag.
    </VText>
  ),
  // JSX drops the line break and indentation after a text line, so the {' '} is what keeps "Se"
  // apart from the link. The same trimming means the link's label, though on its own line, has no
  // blanks around it.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      Om du har betalat får du ett mejl från <VText color="simplex">Simplex</VText> med detaljerna. Se{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        hur det går med din betalning
      </ExternalLink>
    </VText>
  ),
  you_can_contact_simplex: () => (
    <VText>
      Har du frågor? Kontakta{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        Simplex kundtjänst
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Köp ${coin_currency}`,
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Sälj ${coin_currency}`,
  // No currency is added here, so both amounts must bring their own: 500 SEK and 0.01 BTC give a
  // request to deposit 500 SEK for an order of 0.01 BTC. The &nbsp; keeps the deposit and the next
  // word on one line.
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      Sätt in <VText bold>{fiat_amount}</VText>&nbsp;för att slutföra din order att köpa{' '}
      <VText bold>{coin_amount}</VText>
    </VText>
  ),
  // Unlike in the buying text above, fiat_amount is not the sum to deposit. It is roughly what the
  // sale would bring at the current price; the deposit itself is the missing crypto, whose size
  // the sentence leaves out.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      Sätt in den krypto som saknas, och kom sedan tillbaka hit för att sälja. Med priset nu skulle du få ungefär{' '}
      <VText bold>{fiat_amount}</VText>.
    </VText>
  ),
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      Vi har skickat en kod till <VText bold>{userPhoneNumber}</VText>. Ange den nedan för att verifiera ditt nummer.
    </VText>
  ),
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Du har inte <VText bold>tillräckligt med {currency}</VText> i din Vantorix-plånbok.
    </VText>
  ),
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      Du har satt in {formattedFiatAmount} för att köpa {coinCurrency}.
    </VText>
  ),
  // The arguments are listed alphabetically, but the sentence names source first and destination
  // second. Swapping them would tell the user to move the money the wrong way.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      För över pengarna från <VText bold>{source}</VText> till <VText bold>{destination}</VText> för att slutföra ditt
      köp.
    </VText>
  ),
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Skicka bara <VText bold>{coin}</VText> för den här transaktionen.
    </VText>
  ),
  // The hyphen builds a Swedish compound, so pass a bare code: USDT gives "USDT-plånbok". The text
  // also promises that a short balance buys nothing and pauses the schedule, so it has to change
  // if that rule does.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `Varje köp betalas från din ${sourceCoin}-plånbok. Om saldot inte räcker köps inget, och ditt återkommande köp pausas.`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'Köp och sälj krypto direkt med Vantorix',
  excellent_speed_secured_transaction: 'Klart på några sekunder, och du ser priset först',
  trade_directly_with_vantorix: 'Handla direkt med Vantorix.',
  vantorix_express_recent_orders: 'Senaste ordrar',
  no_orders: 'Inga ordrar än.',
  express_note: 'Du handlar direkt med Vantorix, på några sekunder, med det du har i din plånbok.',
  express_history: 'Historik',
  express_buy_at: ({ coin }: Values<'coin'>) => `Pris för att köpa 1\u00a0${coin}`,
  express_sell_at: ({ coin }: Values<'coin'>) => `Pris för att sälja 1\u00a0${coin}`,
  express_pay: 'Jag vill betala',
  express_give: 'Jag vill sälja',
  express_get: 'Jag får ungefär',
  express_returned: ({ coin }: Values<'coin'>) => `Dina ${coin} är tillbaka i din plånbok.`,
  express_in_wallet: ({ amount }: Values<'amount'>) => `Tillgängligt: ${amount}.`,
  express_deposit_rest: 'Räcker det inte? Sätt in resten i nästa steg.',
  express_price: ({ price }: Values<'price'>) => `${price}, inklusive avgift`,
  // "Köp för" introduces what is spent, not what is received, so 500 SEK fits here and 0.01 BTC
  // does not. The selling label below takes the amount given up.
  express_buy_for: ({ amount }: Values<'amount'>) => `Köp för ${amount}`,
  express_sell_amount: ({ amount }: Values<'amount'>) => `Sälj ${amount}`,
  express_before_confirm: 'Du ser priset igen innan du bekräftar.',
  // The percent sign is part of the text, and "sämre" already says the price gets worse. Pass a
  // positive number alone: 3 gives "3% sämre".
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `Det här beloppet gör priset ${percentage}% sämre. Ett mindre får ett bättre pris.`,
  express_quota: 'Dina gränser',
  express_quota_day: 'Per 24 timmar',
  express_quota_month: 'Per 30 dagar',
  express_quota_verify:
    'Det här är mer än du kan handla för innan vi vet vem du är. Verifiera din identitet för att höja dina gränser.',
  express_quota_waiting:
    'Det här är mer än du kan handla för medan vi granskar din id-handling. Välj ett mindre belopp, eller kom tillbaka när den är verifierad.',
  express_quota_reached: 'Det här är mer än dina gränser tillåter just nu. Välj ett mindre belopp.',
  express_change_amount: 'Ändra belopp',
  express_price_with_fee: 'Pris, inklusive avgift',
  qbs_document_verification: 'Verifiera din identitet',

  // The card partner's form
  simplex_form_info_title: 'Om köpet',
  simplex_seller: 'Säljare',
  // Order in the braces does not matter, as the values are matched by name. With min 50 and max
  // 20000 the result is "50 till 20000", without a currency.
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `${min} till ${max}`,
  simplex_you_pay: 'Du betalar',
  simplex_you_get: 'Du får',
  simplex_confirm_title: 'Kontrollera ditt köp',
  simplex_email: 'Din e-post',
  limit_amount: 'Gräns',
  payment_methods: 'Betalningssätt',
  what_you_can_do_next: 'Vad som händer sedan',
  back_to_home: 'Till startsidan',

  // Recurring buys
  create_recurring_buy: 'Ställ in återkommande köp',
  edit_recurring_buy: 'Ändra återkommande köp',
  confirm_to_create_recurring_buy_schedule: 'Vill du ställa in det återkommande köpet?',
  confirm_to_edit_recurring_buy_schedule: 'Vill du spara ändringarna?',
  create_recurring_buy_schedule_success: 'Ditt återkommande köp är inställt.',
  edit_recurring_buy_schedule_success: 'Ditt återkommande köp har ändrats.',
  amount_per_period: 'Belopp varje gång',
  minimum: 'Minst:',
  frequency: 'Hur ofta',
  daily: 'Varje dag',
  weekly: 'Varje vecka',
  monthly: 'Varje månad',
  day_of_week: 'Veckodag',
  monday: 'Måndag',
  tuesday: 'Tisdag',
  wednesday: 'Onsdag',
  thursday: 'Torsdag',
  friday: 'Fredag',
  saturday: 'Lördag',
  sunday: 'Söndag',
  local_time: 'din lokala tid',
  recurring_buy_time_warning: 'Köpet kan göras några minuter efter hel timme.',
  recurring_buy_price_note:
    'Varje köp görs till marknadspriset just då. Avgiften ingår i beloppet och kan ändras till dess.',
  buying_history: 'Tidigare köp',
  recurring_buy_schedule_history_empty: 'Inget köpt än. Varje köp visas här när det är gjort.',

  // What a recurring buy does
  recurring_buy_intro: 'Vi köper åt dig varje dag, vecka eller månad. Du kan pausa eller stoppa när du vill.',
  recurring_buy_none_ongoing: 'Inget återkommande köp är igång. Pausade finns under "Pausat".',
  recurring_buy_none_paused: 'Inget återkommande köp är pausat.',
  recurring_buy_none_cancelled: 'Du har inte stoppat något återkommande köp.',
  recurring_buy_coin: 'Valuta',
  recurring_buy_every_day: ({ time }: Values<'time'>) => `Varje dag kl. ${time}`,
  // Here day is a weekday name. The colon lets the capitalised names from this table stand
  // unchanged: "Måndag" and 09:00 give "Varje vecka: Måndag, 09:00".
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `Varje vecka: ${day}, ${time}`,
  // The same argument name now means a day number: 15 and 09:00 give "Dag 15 varje månad kl.
  // 09:00". A weekday name would not make sense in this sentence.
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `Dag ${day} varje månad kl. ${time}`,
  recurring_buy_next: 'Nästa köp',
  recurring_buy_spent: 'Betalat hittills',
  recurring_buy_bought: 'Köpt hittills',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: 'Igång',
  recurring_buy_paused: 'Pausat',
  recurring_buy_cancelled: 'Stoppat',
  recurring_buy_pause: 'Pausa',
  recurring_buy_resume: 'Återuppta',
  recurring_buy_cancel: 'Stoppa',
  recurring_buy_leave: 'Ändra inget',
  recurring_buy_pause_question: 'Vill du pausa det återkommande köpet?',
  recurring_buy_resume_question: 'Vill du återuppta det återkommande köpet?',
  recurring_buy_cancel_question: 'Vill du stoppa det återkommande köpet?',
  recurring_buy_pause_effect: 'Inget köps förrän du återupptar det.',
  recurring_buy_resume_effect: 'Vi köper igen från och med nästa datum. Det som missades köps inte i efterhand.',
  recurring_buy_cancel_effect: 'Inget mer köps. Det du har stannar i din plånbok. Det går inte att ångra.',
  confirm_to_pause_recurring_buy_schedule_success: 'Ditt återkommande köp är pausat',
  confirm_to_resume_recurring_buy_schedule_success: 'Ditt återkommande köp är igång igen',
  confirm_to_cancel_recurring_buy_schedule_success: 'Ditt återkommande köp är stoppat',
};
