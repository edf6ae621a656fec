/*
 * Supplies the Swedish words for a wallet that holds a country's money: depositing, withdrawing,
 * proving a payment, and earning as an agent who trades with other users. The table is typed from
 * its English counterpart and keeps no state. Fixed wording is a plain string, wording with values
 * is a function of one object, and wording with bold text or lists is a function that returns
 * markup, even when it takes no values. Amounts, dates, rates and names are inserted as they come,
 * so formatting and the choice of entry belong to the caller.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/** The wallet for a country's money: what goes in, what comes out, and who helps with both. */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `Sätt in ${currency}`,
  // Names the bank that is being ruled out, not the one to use: "Bank A" gives "En annan bank än
  // Bank A".
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `En annan bank än ${bankName}`,
  // The currency is not added here, so the suggested amount has to carry it: "500 KES" gives "Sätt
  // in 500 KES i stället."
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) =>
    `Sätt in ${suggest_amount} i stället.`,
  // The promise that deposits are free is fixed in the wording, so this suits just those
  // currencies where we charge nothing. The last sentence keeps the user's own bank out of that
  // promise.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `Det är gratis att sätta in ${currency}: Vantorix tar ingen avgift för ${currency}-insättningar. Din bank kan ta ut en liten avgift för överföringen.`,
  // The counterpart for withdrawals. It says that we take no fee, which contradicts
  // fiat_withdrawal_costs below, so the two must not be shown for the same withdrawal.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `Det är gratis att ta ut ${currency}: Vantorix tar ingen avgift för ${currency}-uttag. Din bank kan ta ut en liten avgift för överföringen.`,
  // For withdrawals that do have a fee. It tells the user that the fee comes out of the amount:
  // withdrawing 1000 with a fee of 10 leaves 990 to be paid out.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `Ett uttag kostar ${fee}. Vi drar det från beloppet.`,
  // The line break is written as a string expression because JSX folds an ordinary newline in the
  // text into a space. The 2 months before a refund are also stated in in_virtual_deposit_warning,
  // so change both together.
  fiat_deposit_recommendation: () => (
    <VText>
      Vi tar emot tusentals insättningar varje dag. Skicka exakt det belopp och exakt det meddelande till mottagaren som
      visas, så att vi kan kreditera din. Ett misstag kan kosta dig dina pengar.{'\n'}Pengar från ett bankkonto som inte
      är ditt behöver en extra kontroll. Om vi inte kan verifiera en insättning betalar vi tillbaka den efter 2 månader.
    </VText>
  ),
  exactly_transfer_displaying_amount: 'För över exakt det belopp som visas',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) =>
    `ner till de sista ${number_of_digits} siffrorna`,
  transaction_not_success_due_to_not_exact_fiat_amount:
    'För över exakt belopp, även småpengarna, så att vi kan behandla din insättning i tid.',
  // The non-breaking space stands outside the bold part and ties the stressed word to the one
  // after it.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      Din affär slutförs <VText bold>AUTOMATISKT</VText>&nbsp;när pengarna når bankkontot inom den tillåtna tiden.
    </VText>
  ),
  // Takes no values: the payment methods, the minimum of 200 INR and the charge of Rs 10 are
  // written into the text. If any of them changes, it has to be edited here. The non-breaking
  // spaces stop a line from ending between a currency and its number.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>Betala till bankkontot nedan endast med IMPS, NEFT eller RTGS.</Li>
        <Li>
          Sätt inte in från någon annans bankkonto. Om vi inte kan verifiera en insättning betalar vi tillbaka den efter
          2 månader.
        </Li>
        <Li>Sätt in eller ta ut minst 200&nbsp;INR.</Li>
        <Li>Varje insättning eller uttag kostar Rs&nbsp;10.</Li>
      </Ul>
    </VText>
  ),
  // The address is shown as an account number, so that is what the caller has to pass. The comma
  // after the content stays outside the bold text, so that a user copying the message does not
  // take it for a part of it. The message must match exactly, since the automatic confirmation is
  // promised on that condition.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      För över till kontonummer <VText bold>{address}</VText>&nbsp;med exakt meddelandet <VText bold>{content}</VText>,
      så bekräftar vi din insättning automatiskt.
    </VText>
  ),
  // A fragment with one text element for each step, so the steps stay separate without a wrapper
  // of their own. The space after each colon is inside the bold element and on the same line as
  // the words that follow, where JSX keeps it.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>Steg 1: </VText>Öppna din bankapp
      </VText>
      <VText>
        <VText bold>Steg 2: </VText>Skanna koden eller en skärmbild av den. Allt är ifyllt.
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `Skicka ${amount}`,
  // The hyphen makes the Swedish compound, so a currency code fits without being inflected: KES
  // gives "KES-plånbok". The same pattern is used in the deposit titles below.
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `I din ${currency}-plånbok finns dina pengar på Vantorix. Sätt in ${currency} en gång, så kan du betala och få betalt direkt.`,
  // Covers both cases in one answer, so the caller need not know the balance: with enough money in
  // the wallet the coins come at once, otherwise they come when the deposit arrives. Each value is
  // used twice.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Om du redan har tillräckligt med ${currency} på Vantorix får du dina ${coin} genast. Annars sätter du in i din ${currency}-plånbok på Vantorix: du får dina ${coin} så snart pengarna kommer.`,
  // Written for the buyer: the coins are the seller's and the money is the reader's. It opens with
  // "Ja", so it has to stand under a question that can be answered with yes.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Ja. Säljarens ${coin} och dina ${currency} är båda låsta på Vantorix under affären. Vi bekräftar din betalning och levererar kryptovalutan till din plånbok.`,
  // The same question from the seller's side, so the owners are swapped: the coins are the
  // reader's and the money is the buyer's. The order it promises is money in first, coins out
  // second.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Dina ${coin} lämnas över först när köparens ${currency} finns på Vantorix. Sedan går dina ${currency} rakt in i din plånbok.`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `Du får betalt från köparens Vantorix-plånbok till din: direkt, om köparen har tillräckligt med ${currency} där. Sedan kan du ta ut pengarna till ett konto hos de här bankerna:`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Din ${currency}-insättning förbereds`,
  // The title that asks the user to act, unlike the ones around it, which report where the deposit
  // stands. "Dina" is plural and the code is left uninflected: "Skicka dina KES nu".
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Skicka dina ${currency} nu`,
  // Here the check is ours and the user waits, which is why it says "vi".
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Vi kontrollerar din ${currency}-insättning`,
  // The money is on its way and not yet there. The title for a completed deposit is the first to
  // say that it has come.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Dina ${currency} är på väg`,
  // Says that the money has arrived, so it must not be used while a check is still going on.
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Dina ${currency} har kommit`,
  // Held, not refused: the fuller text in fiat_deposit_next_locked says that the money is with us
  // and has to be checked before it can go into the wallet.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Din ${currency}-insättning hålls kvar`,
  // This one is a refusal, and its fuller text sends the user to customer support about the money.
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Din ${currency}-insättning nekades`,
  // Describes the deposit and not the money, since a user may have paid before the deposit was
  // called off. The matching longer text covers that case.
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Din ${currency}-insättning är avbruten`,
  // Present tense, for a refund that is still under way. The next title differs from it in tense
  // alone, so the two are easy to mix up.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Vi skickar tillbaka dina ${currency}`,
  // Past tense: we have sent the money, which does not mean that the user's bank shows it yet. The
  // longer text allows a few days for that.
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Vi har skickat tillbaka dina ${currency}`,
  successful: 'Klart',
  creation_time: 'Skapat',
  investment_ref: 'Referensnummer',
  reason: 'Orsak',
  trade_you_received: 'Du har fått',
  go_to_swap: 'Gå till bytet',

  // Ordering a deposit
  fiat_deposit_how_much: 'Hur mycket vill du sätta in i din plånbok?',
  fiat_deposit_fee: 'Insättningsavgift',
  fiat_deposit_you_send: 'Du skickar',
  fiat_deposit_step_pay: 'Betala',
  // The amount needs its currency included, because the separate currency value is used just for
  // the wallet's name. With "500 KES" and KES it speaks of paying 500 KES and of the
  // "KES-plånbok".
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Härnäst visar vi hur du betalar ${amount}. Sedan finns pengarna oftast i din ${currency}-plånbok inom några minuter.`,
  // For an account number that belongs to this user alone. It does not fit an account described by
  // fiat_deposit_pre_credit_message, which is ours and good for a single deposit.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `Kontonumret är bara ditt. Pengar som skickas dit finns oftast i din ${currency}-plånbok inom några minuter.`,
  // Asks about the account that the money leaves, not the one that it goes to.
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `Från vilket konto hos ${bankName} betalar du?`,
  fiat_deposit_choose_account: 'Välj ditt konto',
  // Names an account at a bank that is already chosen, so the bank must be known before this is
  // shown.
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `Ditt konto hos ${bankName}`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: 'Vi gör i ordning ett konto för din betalning.',
  fiat_deposit_unfinished:
    'Den här insättningen är inte avslutad. Om du inte har betalat än, betala den eller avbryt den innan du börjar på en ny.',
  fiat_deposit_next_ready:
    'Skicka pengarna i en enda betalning och säg till här att du har betalat, inom 10 minuter från att du började eller försökte igen. De finns oftast i din plånbok några minuter senare.',
  fiat_deposit_next_ready_online:
    'Betala inom 10 minuter från att du började eller försökte igen. Pengarna finns oftast i din plånbok några minuter senare.',
  fiat_deposit_next_informed:
    'Vi letar efter din betalning hos vår bank. Den finns oftast i din plånbok inom några minuter.',
  fiat_deposit_next_verifying: 'Vi kontrollerar din betalning. Den finns oftast i din plånbok inom några minuter.',
  fiat_deposit_next_longer: 'Pengarna finns hos oss, och kontrollen pågår fortfarande. Du behöver inte göra något.',
  fiat_next_unknown:
    'Den här versionen av Vantorix kan inte visa hur det går. Öppna den senaste, eller fråga kundtjänst.',
  fiat_deposit_next_ownership:
    'Pengarna finns hos oss. Vi granskar ditt bevis. Om vi kan godkänna det läggs pengarna i din plånbok.',
  fiat_deposit_next_locked:
    'Pengarna finns hos oss. Vi måste kontrollera dem innan de kan läggas i din plånbok. Du behöver inte göra något.',
  fiat_deposit_next_unproven:
    'Pengarna finns hos oss. Visa oss att kontot du betalade från är ditt. När vi har godkänt ditt bevis läggs pengarna i din plånbok.',
  fiat_deposit_next_arriving: 'Pengarna finns hos oss och vi lägger in dem i din plånbok.',
  fiat_deposit_next_cancelled:
    'Skicka inte den här betalningen längre. Om du redan har gjort det, kontakta kundtjänst.',
  fiat_deposit_next_failed:
    'Ingen betalning har nått oss. Om du redan har betalat, kontakta kundtjänst innan du försöker igen.',
  fiat_deposit_next_illegal: 'Vi kunde inte ta emot betalningen. Kontakta kundtjänst om dina pengar.',
  fiat_deposit_next_refunding:
    'Pengarna är på väg tillbaka på samma sätt som du betalade. Det kan ta några dagar innan de kommer fram.',
  fiat_deposit_next_refunded:
    'Pengarna skickades tillbaka på samma sätt som du betalade. Det kan ta några dagar innan de kommer fram.',
  fiat_deposit_step_check: 'Vår kontroll',
  fiat_deposit_step_wallet: 'I din plånbok',
  fiat_deposit_time: 'Tid sedan du började',
  fiat_deposit_over_at: 'Avslutat',
  fiat_deposit_try_less: 'Din bank kan ha en gräns för en enskild betalning. Du kan också prova med mindre:',
  fiat_deposit_not_found: 'Vi hittar inte insättningen. I din plånbok ser du alla.',

  // Where a deposit has to go
  fiat_deposit_details: 'Hit skickar du pengarna',
  fiat_deposit_instruction: 'Betala från ett konto i ditt eget namn.',
  deposit_stanbic_notice_message: 'Överföringar till Stanbic Bank från en annan bank kan ta upp till en dag.',
  account_managed_by_vantorix: 'Konto som tillhör Vantorix',
  certified_bank_account: 'Verifierat bankkonto',
  fiat_deposit_pre_credit_message:
    'Kontot tillhör Vantorix. Använd det bara för den här insättningen. Börja på en ny varje gång du sätter in, så att vi vet att pengarna är dina.',
  fiat_deposit_amount: 'Belopp',
  amount_must_be_exact: 'Exakt det här beloppet',
  fiat_deposit_memo: 'Meddelande till mottagaren',
  transfer_with_this_content: 'Det här och inget annat',
  fiat_deposit_confirm_amount_and_memo_instruction:
    'Kontrollera först beloppet och meddelandet till mottagaren. Om något av dem är fel kan det ta dagar innan pengarna kommer, eller så går de tillbaka till kontot de kom från.',
  fiat_deposit_confirm_amount_instruction:
    'Kontrollera först beloppet. Om du skickar ett annat kan pengarna gå tillbaka till kontot de kom från.',
  fiat_deposit_banks_rest:
    'En överföring till en annan bank sent på kvällen kommer kanske inte fram förrän nästa morgon.',
  fiat_deposit_scan: 'Eller skanna',
  fiat_deposit_show_code: 'Visa koden',
  fiat_deposit_hide_code: 'Dölj koden',
  pago_movil: 'Pago móvil',
  fee_details: 'Insättningsavgifter',
  // One step in a list of fees, with the range first and the fee last. From 0, to 1000 and a fee
  // of 10 give "Från 0 till 1000: 10". Any currency has to be part of the values.
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `Från ${from} till ${to}: ${fee}`,
  // The step with no upper limit, which is why it takes no "to". After a step that ends at 1000 it
  // could read "Från 1000: 25".
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `Från ${from}: ${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: 'Jag har betalat',
  waiting_for_approval: 'Vi kontrollerar din betalning',
  deposit_informed: 'Vi känner till din betalning och kontrollerar den.',
  fiat_deposit_pay_at_partner: 'Betala på vår partners sida',
  fiat_deposit_cancel_now: 'Avbryt insättningen',
  deposit_cancelled_successfully: 'Din insättning har avbrutits.',
  fiat_deposit_cancel_warning:
    'Har du redan skickat pengarna? Avbryt då inte: de kommer fram snabbare om insättningen fortsätter.',
  fiat_deposit_cancel_reason: 'Varför vill du avbryta?',
  // The value opens the line as a label, so it should start with a capital. With the words of
  // sent_money it reads "Skicka pengarna: bara från ett konto i ditt eget namn".
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) =>
    `${send_money}: bara från ett konto i ditt eget namn`,
  // Built the same way, with a label before the colon. The entry take_of_payment_proof just below
  // has the same name as the value and fits as that label.
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}: vi kan be dig om det`,
  take_of_payment_proof: 'Ta en bild på kvittot',
  sent_money: 'Skicka pengarna',

  // The proof of a payment
  trade_submit_appendix: 'Betalningskvitto',
  fiat_deposit_proof_helps: 'Berätta hur du betalade, så hittar vi dina pengar snabbare.',
  pay_via: 'Så betalade du',
  deposit_mobile_banking: 'Bankapp i mobilen',
  deposit_ibank: 'Internetbank',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'USSD-kod',
  offer_payment_method_cash_deposit: 'Kontant på ett bankkontor',
  sending_account_number: 'Kontot du betalade från',
  sending_phone_number: 'Telefonnumret du betalade från',
  image_need_to_be_crystal: 'Allt i bilden måste vara lätt att läsa.',

  // Paying through the bank itself
  stitch_payment_authorization: 'Betala med din bank',
  fiat_deposit_bank_asks: 'Din bank ber dig godkänna betalningen. Sedan kommer du tillbaka hit.',
  payment_authorization_has_been_successful: 'Din bank har godkänt betalningen.',
  payment_authorization_has_failed:
    'Din bank har inte rapporterat någon godkänd betalning. Innan du betalar igen, kontrollera att inga pengar har lämnat ditt konto.',

  // Withdrawals
  select_withdrawal_type: 'Hur ska vi betala dig?',
  fiat_withdrawal_add_new_account: 'Lägg till ett bankkonto',
  fiat_withdrawal_order_title: 'Ditt uttag',
  fiat_withdrawal_awaiting_title: 'Väntar på utbetalning',
  sub_payments: 'Betalas i delar',
  fiat_withdrawal_how_much: 'Hur mycket vill du ta ut?',
  fiat_withdrawal_to_account: 'Till vilket konto ska vi betala?',
  fiat_withdrawal_choose_account: 'Välj eller lägg till kontot som vi betalar till.',
  // The amount is used as given, currency included: "500 KES" gives "Tillgängligt: 500 KES".
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `Tillgängligt: ${amount}`,
  fiat_withdrawal_check_note: 'Du kan kontrollera allt en gång till innan pengarna skickas.',
  fiat_withdrawal_own_name: 'Vi betalar bara till konton i ditt eget namn.',
  // Expects one finished piece of text, since no names are joined here. With no banks to name, the
  // line would end after the colon, so it should be left out then.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `Snabbast just nu: ${banks}`,
  fiat_withdrawal_more_accounts: 'Fler konton',
  fiat_withdrawal_confirm_account: 'Bekräfta kontot för att använda det',
  fiat_withdrawal_delete_account: 'Vill du ta bort kontot?',
  fiat_withdrawal_check: 'Kontrollera ditt uttag',
  fiat_withdrawal_you_get: 'Du får',
  // Repeats the amount in the words for the act itself, so it has to follow the amount that the
  // user has entered.
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `Ta ut ${amount}`,
  fiat_withdrawal_by_user: 'Låt en annan användare betala mig',
  fiat_withdrawal_by_user_explained:
    'Den andra användaren skickar pengarna från sin egen bank. Du kontrollerar ditt bankkonto och bekräftar, och då går samma belopp från din plånbok till den andra.',
  fiat_withdrawal_next_unconfirmed:
    'Pengarna är reserverade i din plånbok. När du har bekräftat uttaget letar vi efter någon som kan betala dig.',
  fiat_withdrawal_next_awaiting:
    'Pengarna är reserverade i din plånbok. Vi letar efter någon som kan betala dig; det kan ta några minuter.',
  fiat_withdrawal_next_trade:
    'En annan användare betalar dig. Kontrollera ditt bankkonto: när pengarna finns där bekräftar du det i affären.',
  fiat_withdrawal_next_processing: 'Pengarna är reserverade i din plånbok. Vi förbereder överföringen till din bank.',
  fiat_withdrawal_next_pending: 'Pengarna är på väg till din bank.',
  fiat_withdrawal_next_delivered:
    'Vi har skickat pengarna till ditt konto. Det kan ta en stund innan din bank visar dem.',
  fiat_withdrawal_next_paid_by_user: 'En annan användare har skickat pengarna till ditt konto.',
  fiat_withdrawal_next_cancelled: 'Inget skickades. Pengarna är tillbaka i din plånbok.',
  fiat_withdrawal_next_error:
    'Det gick inte att betala till kontot. Pengarna är tillbaka i din plånbok. Ändra kontot för att försöka igen.',
  fiat_withdrawal_next_partly: 'En del av pengarna skickades, som du ser nedan. Resten är tillbaka i din plånbok.',
  fiat_withdrawal_next_rest:
    'En del av pengarna skickades, som du ser nedan. Resten är tillbaka i din plånbok. Ändra kontot för att skicka bara resten igen.',
  fiat_withdrawal_next_rest_prepared:
    'En del av pengarna skickades, som du ser nedan. Vi förbereder överföringen av resten.',
  fiat_withdrawal_next_rest_pending: 'En del av pengarna skickades, som du ser nedan. Resten är på väg till din bank.',
  // The duration needs its unit in Swedish and no full stop of its own, as one follows: "5
  // minuter" gives "Vanlig tid till din bank: 5 minuter."
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `Vanlig tid till din bank: ${duration}.`,
  fiat_withdrawal_takes_longer: 'Det här tar längre tid än vanligt. Kontakta kundtjänst om du är orolig.',
  fiat_withdrawal_step_prepare: 'Förbereds',
  fiat_withdrawal_step_send: 'På väg',
  fiat_withdrawal_step_bank: 'Hos din bank',
  fiat_withdrawal_time: 'Tid sedan du började',
  fiat_withdrawal_open_trade: 'Gå till affären',
  fiat_withdrawal_not_found: 'Vi hittar inte uttaget. I din plånbok ser du alla.',

  // Agents
  deposit_ads: 'Insättningar',
  withdrawal_ads: 'Uttag',
  total_bonus: 'Total bonus',
  include: 'Här ingår:',
  volume_of_deposits: 'Insättningar, belopp',
  volume_of_withdrawals: 'Uttag, belopp',
  number_of_deposits: 'Insättningar, antal',
  number_of_withdrawals: 'Uttag, antal',
  transactions: 'betalningar',
  // Singular "insättning" is right here, since the currency and the word form one compound:
  // "Annonser för KES-insättning".
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `Annonser för ${currency}-insättning`,
  // Must stay parallel to the entry above, as the two name the two sides of an agent's work.
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `Annonser för ${currency}-uttag`,
  // Takes the token and not the currency, because an agent's ad buys or sells the token while the
  // currency moves between banks.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `Skapa en annons för ${fiat_token} för att bli ombud`,
  // The sentence uses the values in another order than the parameters: bonus, the user's own rate,
  // then the average. A bonus of 5 with rates of 2 % and 6 % reads "5 extra för att du avbryter
  // färre affärer: 2 %, mot 6 % i genomsnitt". The percent signs must come with the values. The
  // wording holds just when the user's rate is below the average, and nothing here checks that.
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `${bonus} extra för att du avbryter färre affärer: ${your_rate}, mot ${avg_rate} i genomsnitt`,
  // Begins like the reason above, with the bonus followed by "extra", so that several reasons can
  // stand in one list.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `${bonus} extra från oss på Vantorix`,
  agency_about: 'Om ombud',
  agency_offers: 'Mina annonser',
  agency_today: 'I dag',
  agency_income: 'Inkomst',
  agency_banks: 'Mina banker',
  agency_help_deposit: 'Hjälp andra att sätta in',
  // Helping with a deposit means selling: the other user pays the agent through a bank and gets
  // tokens, which are then their money in the wallet. Take care not to swap the two values,
  // because the token is sold and the currency is paid.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Sälj ${fiat_token} till ditt eget pris. Köparen betalar dig ${currency} med banköverföring.`,
  agency_help_withdraw: 'Hjälp andra att ta ut',
  // The mirror image: somebody who withdraws sells tokens, so the agent buys them and pays through
  // a bank.
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Köp ${fiat_token} till ditt eget pris. Du betalar säljaren ${currency} med banköverföring.`,
  agency_create_deposit_offer: 'Skapa insättningsannons',
  agency_create_withdrawal_offer: 'Skapa uttagsannons',
  // Uses the currency, not the token, since it speaks to readers who may not yet know what the
  // token is.
  agency_landing_title: ({ currency }: Values<'currency'>) => `Hjälp andra att sätta in och ta ut ${currency}`,
  // The fixed rate of one token to one unit of currency is part of the wording, so this holds just
  // for such a token. The non-breaking spaces are written as escapes because an HTML entity in a
  // template string would be shown as plain characters.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `Ombud köper och säljer ${fiat_token}. 1\u00a0${fiat_token} är 1\u00a0${currency} i en Vantorix-plånbok. Du väljer ditt pris, och mellanskillnaden är din.`,
  agency_agents: 'Ombud',
  agency_deposits: 'Insatt via ombud',
  agency_withdrawals: 'Uttaget via ombud',
  // The colon is included, so the step texts below start directly with their sentence and carry no
  // number.
  agency_step: ({ number }: Values<'number'>) => `Steg ${number}:`,
  // First of three steps for helping with deposits, where the agent sells. The bank account is the
  // one that the agent is paid to.
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Skapa en annons för att sälja ${fiat_token}, med ditt pris och det bankkonto du vill få betalt till.`,
  // Tells the seller that the tokens are locked while the payment is on its way, so they cannot be
  // used elsewhere in the meantime.
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Någon svarar på din annons. Dina ${fiat_token} är låsta medan pengarna skickas till dig.`,
  // The order matters: the agent first sees the money in the bank account and then hands over the
  // tokens. A rewording must not turn this round, or the agent could give them up unpaid.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Kontrollera att pengarna finns på ditt bankkonto, och lämna sedan över dina ${fiat_token}.`,
  // First of three steps for helping with withdrawals, where the agent buys. The banks are now the
  // ones that the agent can pay to, not the one that receives.
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Skapa en annons för att köpa ${fiat_token}, med ditt pris och de banker du kan betala till.`,
  // Here the locked tokens are the seller's, held for the agent, so the possessive differs from
  // the same step for deposits.
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Någon svarar på din annons. Säljarens ${fiat_token} låses för dig.`,
  // The agent pays first and gets the tokens when the seller has confirmed. "Dina" is used because
  // they are the agent's from then on.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Skicka pengarna till säljaren från ditt eget bankkonto. När säljaren har bekräftat det får du dina ${fiat_token}.`,
  agency_what_you_get: 'Vad du får',
  // The gain is measured against a price of exactly 1. Selling a token for 1.02 or buying one for
  // 0.98 earns 0.02 in either case.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Mellanskillnaden mot 1\u00a0${currency}, för varje ${fiat_token} som du säljer för mer eller köper för mindre.`,
  agency_get_points: 'Poäng för varje insättning och uttag. De avgör din placering bland ombuden.',
  agency_get_bonus: 'En extra bonus vissa månader, till exempel för att du avbryter färre affärer än andra.',
  agency_read_more: 'Läs mer',
  agency_bonus_this_month: 'Extra bonus den här månaden',
  agency_no_bonus_yet: 'Ingen extra bonus hittills.',
  // Any currency must come with the bonus. The label names last month, so the caller has to pick
  // the figure for that month.
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `Förra månaden: ${bonus}`,
  agency_apr: 'Uppskattad årsavkastning (APR)',
  agency_apr_needs_capital: 'Ange pengarna du arbetar med för att se din uppskattning.',
  agency_apr_meaning:
    'Så mycket skulle du tjäna på ett år om varje dag vore som dagarna nedan. Det kan bli mer eller mindre.',
  agency_capital: 'Pengar du arbetar med',
  agency_earned: 'Tjänat på dina annonser',
  agency_days: 'Dagar',
  agency_earned_today: 'Tjänat i dag',
  agency_nothing_today: 'Inga avslutade affärer än i dag.',
  // The label says "i dag", so it should be given today's place and not one for a longer period.
  agency_rank: ({ rank }: Values<'rank'>) => `Din placering bland ombuden i dag: ${rank}`,
  // A bare total after a label, which avoids having to match a Swedish noun to the number.
  agency_points: ({ points }: Values<'points'>) => `Poäng: ${points}`,
  // The rate by volume: an amount of "1000 KES" and 5 points give "Poäng för varje 1000 KES: 5".
  // The amount is the size of one step, not what the agent has traded.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `Poäng för varje ${amount}: ${points}`,
  // The flat part, given for a payment whatever its size. It adds to the points by amount, as
  // agency_points_meaning explains.
  agency_points_for_one: ({ points }: Values<'points'>) => `Poäng för varje betalning: ${points}`,
  agency_what_are_points: 'Vad är poäng?',
  agency_points_meaning:
    'Du får poäng för varje insättning och uttag som du hjälper till med: några för beloppet, några för själva betalningen. De avgör din placering bland ombuden.',
  agency_by_day: 'Dagar',
  agency_by_week: 'Veckor',
  agency_by_month: 'Månader',
  agency_no_income: 'Ingen inkomst än. Den börjar med din första avslutade affär.',
  // Shown to somebody who wants to sell tokens and finds no buyer, so the ad it suggests is one
  // for selling. The token is named twice and must be the same in both places.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `Ingen köper ${fiat_token} just nu. Försök igen senare, eller skapa en egen annons för att sälja ${fiat_token}.`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: 'Verifiera ditt telefonnummer',
  // Gives the reason for asking for the phone number: one text message opens the wallet in the
  // named currency.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) =>
    `Ett sms, och du kan använda din ${currency}-plånbok.`,
  fiat_wallet_verify_documents: 'Verifiera med id-handling i stället',
};
