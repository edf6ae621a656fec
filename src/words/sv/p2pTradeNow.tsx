/*
 * Tells the buyer or the seller, in Swedish, what a trade needs from them now, and words the
 * buttons, time limits and questions around it. Many keys join a reader and a state, so the caller
 * works out both and then looks up the text. Further variants depend on how money moves: from a
 * wallet, to a bank account, to an account whose bank reports payments, or as a gift card code.
 * The texts say when to pay and when coin is handed over, so a wrong variant could make somebody
 * pay too early or twice. Entries are strings, functions returning strings, or functions returning
 * elements where a button is named.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * Values shared by many of the entries. Each function takes out only those its sentence needs, so
 * one object with the other trader's name, the coin and the sum serves them all. Entries that need
 * something else, such as a card or a code, declare their own values.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/** What goes on in a trade at this moment, by who reads it and where the trade stands. */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'Betala inte än',
  trade_title_buyer_stopped: 'Betala inte',
  trade_title_buyer_aborted: 'Affären startade inte',
  trade_title_buyer_awaiting_fiat: 'Sätt in pengar i din plånbok',
  trade_title_buyer_aborted_fiat: 'Affären startade inte',
  // Unlike the titles around it, this one is a function because it names the coin. Code that reads
  // titles by key has to cope with both a string and a function.
  trade_title_seller_awaiting: ({ coin }: Facts) => `Sätt in de ${coin} du säljer`,
  trade_title_seller_aborted: 'Affären startade inte',
  trade_title_seller_awaiting_fiat: 'Väntar på köparens pengar',
  trade_title_seller_paid: 'Kontrollera att du har fått betalt',
  trade_title_seller_card_given: 'Lös in presentkortet',
  trade_title_seller_aborted_fiat: 'Affären startade inte',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} behöver först sätta in sina ${coin}. Så snart de är låsta för dig visar vi hur du betalar.`,
  // The wallet variant has no later payment step: the money is taken when the coin arrives. That
  // is why the buyer is asked to keep the sum available, and not told that payment details will
  // follow.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner} behöver först sätta in sina ${coin}. Så snart de kommer får du dem, och ${money} dras från din plånbok. Se till att beloppet finns tillgängligt där till dess.`,
  trade_now_buyer_aborted: ({ coin }: Facts) => `Säljarens ${coin} låstes aldrig för dig, så betala ingenting.`,
  // Here the buyer's wallet is what falls short, not the seller's deposit. Nothing is locked yet,
  // so the text promises the coin only if the seller still has it when the money is there.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `Du betalar ${money} från din plånbok, men så mycket är inte tillgängligt där än. Så snart det är det får du dina ${coin}, om ${partner} har dem kvar då.`,
  trade_now_buyer_aborted_fiat:
    'Vi har inte tagit något från din plånbok. Har du redan skickat en insättning så kommer den dit.',
  // ButtonName is given the key trade_mark_as_paid and not the words on the button, so the
  // sentence holds no copy of them. 'Det här beloppet' and 'nedan' rely on the sum and the account
  // being shown beside the text.
  trade_now_buyer_unpaid: () => (
    <VText>
      Skicka exakt det här beloppet till kontot nedan och tryck sedan på <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // A reopened trade may already have been paid. The warning not to pay again therefore comes
  // first, and the instruction to pay is only for those who have not.
  trade_now_buyer_reopened: () => (
    <VText>
      Har du redan betalat ska du inte betala igen: tryck bara på <ButtonName of="trade_mark_as_paid" />. Om inte,
      betala först exakt det här beloppet.
    </VText>
  ),
  trade_now_buyer_terms: ({ partner }: Facts) => `Läs först villkoren från ${partner}. Sedan visar vi hur du betalar.`,
  trade_now_buyer_to_confirm: 'Fyll först i formuläret nedan. Sedan visar vi hur du betalar.',
  // Same words as trade_now_buyer_unpaid, for a buyer who has accepted the trade. Change the two
  // together if they are to stay alike.
  trade_now_buyer_picked: () => (
    <VText>
      Skicka exakt det här beloppet till kontot nedan och tryck sedan på <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_pickable:
    'Acceptera bara om du kan skicka det här beloppet nu genast. Sedan visar vi vart du betalar.',
  // A stopped trade leaves one way out for a buyer whose money is already on its way: the button
  // worded by trade_paid_already, and only before the time runs out. Its key must stay in step
  // with the one named here.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      Vi har stoppat affären med {partner}, så du är inte skyldig några pengar. Har du redan betalat? Tryck på{' '}
      <ButtonName of="trade_paid_already" /> innan tiden går ut, så avgör kundtjänst.
    </VText>
  ),
  trade_paid_already: 'Jag har redan betalat',
  trade_now_buyer_unpicked: 'Säljarens krypto är inte längre låst för dig, så betala ingenting.',
  // The buyer has nothing left to do but wait, so the text names the next actor, what to keep as
  // proof, and who takes over if the time runs out.
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} behöver kontrollera att pengarna har kommit och sedan lämna över dina ${coin}. Spara kvittot till dess. Om tiden går ut först utreder kundtjänst saken.`,
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `Kundtjänst granskar affären och avgör. Tills dess är säljarens ${coin} låsta. Svara i chatten om kundtjänst har frågor.`,
  trade_now_buyer_released: ({ coin }: Facts) => `Du har fått dina ${coin}.`,
  // Only the coin is known here, not whether the shop has been paid, so the use of the coin is put
  // as a condition. The text stays true before and after that payment.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) =>
    `Dina ${coin} är här. Om din betalning till butiken inte är klar använder vi dem till den.`,
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `Dina ${coin} är här. Om din investering fortfarande väntar på dem använder vi dem till den.`,
  trade_now_buyer_decided_released: ({ coin }: Facts) => `Kundtjänst hittade din betalning. Du har fått dina ${coin}.`,
  // Support has ruled for the seller, so unlike trade_now_buyer_cancelled this tells a buyer who
  // did pay where to send the receipt.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `Kundtjänst har beslutat att ${partner} får tillbaka sina ${coin}. Om du har betalat och inte fått tillbaka pengarna, skicka ditt kvitto till kundtjänst.`,
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) =>
    `Betala ingenting nu. ${partner} har fått tillbaka sina ${coin}.`,
  // Gives the reason that trade_now_buyer_cancelled leaves out: the time ran out. Use it only when
  // no one cancelled by hand.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `Tiden gick ut innan du bekräftade din betalning, så ${partner} har fått tillbaka sina ${coin}. Betala ingenting nu.`,

  // The sum is not part of the sentence; it only says 'this amount' and 'the address below', so
  // both have to be visible next to it.
  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `Skicka det här beloppet till adressen nedan. Vi låser det, och sedan betalar ${partner} dig.`,
  // Replaces the request to deposit once the wallet holds enough, since following
  // trade_now_seller_awaiting then would send coin that is not needed. The named button has its
  // words in trade_try_start.
  trade_now_seller_covered: () => (
    <VText>
      Saldot i din plånbok räcker nu, så skicka ingenting. Om affären inte startar strax, tryck på{' '}
      <ButtonName of="trade_try_start" />.
    </VText>
  ),
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `Dina ${coin} är fortfarande dina. Har du redan skickat dem till affärens adress så kommer de till din plånbok.`,
  // While the buyer's money is awaited, the seller's coin is not locked. The text says so, and
  // makes payment depend on the coin still being there.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} behöver först sätta in pengar i sin plånbok. Du får betalt så snart de finns där, om du har dina ${coin} kvar då. Tills dess är dina ${coin} dina egna.`,
  trade_now_seller_aborted_fiat: ({ coin }: Facts) =>
    `Du har inte fått betalt, och vi har inte tagit några ${coin} från dig.`,
  // The partner's name opens both sentences and never takes an ending, so any user name fits:
  // 'anna' gives 'anna behöver skicka …' and 'anna får dina …'.
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} behöver skicka det här beloppet till dig. ${partner} får dina ${coin} först när du eller kundtjänst har bekräftat betalningen.`,
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner} har öppnat affären igen och kan redan ha betalat. ${partner} får dina ${coin} först när du eller kundtjänst har bekräftat betalningen.`,
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} har accepterat och skickar det här beloppet till dig. ${partner} får dina ${coin} först när du eller kundtjänst har bekräftat betalningen.`,
  // The buyer has not accepted yet, so this names two steps in order: accept, then send. After
  // acceptance, trade_now_seller_picked takes its place.
  trade_now_seller_pickable: ({ partner }: Facts) =>
    `${partner} behöver först acceptera affären och skickar sedan det här beloppet till dig.`,
  // The return of the coin is conditional because the buyer may still report a payment, as
  // trade_now_buyer_stopped allows. An unconditional promise could turn out untrue.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `Vi har stoppat affären och bett ${partner} att inte betala. Dina ${coin} går tillbaka till din plånbok, om inte ${partner} redan har betalat.`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `Dina ${coin} är tillbaka i din plånbok.`,
  // Here the seller's own check is what counts: the buyer's word is reported as a claim, and
  // confirming comes after seeing the exact sum. Dropping that order would invite release without
  // payment.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} säger att pengarna är skickade. Kontrollera kontot där du får betalt, och bekräfta först när du ser exakt det här beloppet där. Om tiden går ut först utreder kundtjänst saken.`,
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `Kundtjänst granskar affären och avgör. Tills dess är dina ${coin} låsta. Har du inte fått betalt, skriv det i chatten och svara på kundtjänstens frågor där.`,
  trade_now_seller_released: ({ partner, coin }: Facts) => `Du har pengarna, och ${partner} har fått sina ${coin}.`,
  // Support decided this release, so the seller may not agree that the money came. It therefore
  // avoids the 'Du har pengarna' of trade_now_seller_released and points to support.
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `Kundtjänst hittade betalningen, så ${partner} har fått sina ${coin}. Om betalningen inte har nått dig, kontakta kundtjänst.`,
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `Kundtjänst har beslutat att du får tillbaka dina ${coin}. De är i din plånbok igen. Om du har fått betalt, säg till kundtjänst.`,
  trade_now_seller_cancelled: ({ coin }: Facts) =>
    `Dina ${coin} är tillbaka i din plånbok. Om du ändå har fått betalt, säg till kundtjänst.`,
  // Names the missing confirmation as the reason, the seller's view of
  // trade_now_buyer_cancelled_automatically. Money may still turn up after the coin has gone back,
  // hence the last sentence.
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} bekräftade ingen betalning i tid, så dina ${coin} är tillbaka i din plånbok. Om du ändå har fått betalt, säg till kundtjänst.`,
  trade_now_withdrawer_unpaid:
    'Ditt uttag visar vad som händer nu. Om du ändå har fått betalt i den här affären, säg till kundtjänst.',
  // A seller who is withdrawing money follows the withdrawal and not the trade, so this leaves out
  // the coin and sends the reader there.
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `Vi har stoppat affären och bett ${partner} att inte betala. Ditt uttag visar vad som händer nu.`,
  trade_see_withdrawal: 'Se ditt uttag',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: 'Pengarna är här',
  trade_title_paid_to_bank: 'Väntar på banken',
  // The bank's report takes the place of the seller's check, so the buyer is asked for three
  // things: the exact sum, an account in their own name and the given message. 'Dina {coin}' is
  // joined inside JSX, so the coin may start or end a line.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      Skicka exakt det här beloppet till kontot nedan, från ett konto i ditt eget namn och med det meddelande till
      mottagaren som visas där. Tryck sedan på <ButtonName of="trade_mark_as_paid" />. Du får dina {coin} så snart
      banken rapporterar att {partner} har fått din betalning.
    </VText>
  ),
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `Du får dina ${coin} så snart banken rapporterar att ${partner} har fått din betalning. Spara kvittot till dess.`,
  // Follows trade_now_buyer_paid_to_bank once the report is in. The wait is then a few seconds and
  // no longer depends on the bank, so the receipt is not mentioned.
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `Banken har rapporterat att ${partner} har fått din betalning. Du får dina ${coin} om några sekunder.`,
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} behöver skicka det här beloppet till dig. Så snart din bank rapporterar det lämnar vi över dina ${coin} åt dig.`,
  // Release is automatic after the bank's report, but the seller may act sooner. The condition for
  // that is the same as elsewhere: seeing exactly this sum in the account.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} säger att pengarna är skickade. Vi lämnar över dina ${coin} så snart din bank rapporterar dem. Ser du exakt det här beloppet på ditt konto innan dess kan du lämna över själv.`,
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `Din bank har rapporterat exakt det här beloppet. ${partner} får sina ${coin} om några sekunder.`,
  // For a trade still running, with a payment that might be the buyer's. It says 'may' and warns
  // against sending twice, because the match is not certain. Once the trade has ended,
  // trade_now_buyer_paid_after_end names the reopen button instead.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      {partner} har fått en betalning som kan vara din. Om den är det, skicka inte pengarna igen: tryck på{' '}
      <ButtonName of="trade_mark_as_paid" /> och fråga {partner} i chatten.
    </VText>
  ),
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      {partner} har fått en betalning som kan vara din. Om den är det, skicka inte pengarna igen: tryck på{' '}
      <ButtonName of="trade_reopen" />. Går det inte längre, kontakta kundtjänst.
    </VText>
  ),
  // The buyer has not confirmed paying yet, so the seller is told to ask and can decide only
  // afterwards. trade_now_seller_may_be_paid sends the seller straight to the bank account and on
  // to confirming.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `Din bank har rapporterat en betalning som kan komma från ${partner}, så fråga i chatten. När köparen har bekräftat betalningen här avgör du om dina ${coin} ska lämnas över till ${partner}.`,
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `Din bank har rapporterat en betalning som kan komma från ${partner}. Kontrollera ditt bankkonto, och bekräfta först när du ser exakt det här beloppet där. Om tiden går ut först utreder kundtjänst saken.`,
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `Det här har kommit in på kontot hos ${partner}. Vi vet inte säkert att det är betalningen för den här affären, så ${partner} behöver kontrollera det.`,
  similar_vtxes_seller: ({ partner }: Facts) =>
    `Det här kan vara betalningen från ${partner}. Jämför den med affären och kontrollera den på ditt konto.`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `Från: ${name}`,
  // Meant for a sender whose name differs from the partner's. The text compares nothing itself, so
  // it must be shown only after the names have been found to differ, or it would warn about an
  // honest payment.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `Det här är inte samma namn som ${partner} har, så det kan vara ett bedrägeri. Är du osäker, fråga kundtjänst innan du lämnar över något.`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      Har du redan skickat koden ska du inte skicka en till: tryck bara på <ButtonName of="trade_mark_as_paid" />. Om
      inte, ange den först nedan.
    </VText>
  ),
  // The card's name follows 'från', so it should be the shop or brand alone: 'Butik' gives
  // 'presentkort från Butik'. The sum to match is shown beside the text, not in it.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      Ange koden till ditt presentkort från {card} nedan. Kortet måste vara värt det här beloppet. Tryck sedan på{' '}
      <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `Acceptera bara om du redan har ett presentkort från ${card} som är värt det här beloppet. Sedan kan du ange koden här.`,
  // Takes card in place of money, so Facts does not fit. The code has not been sent yet; once it
  // has, trade_now_seller_card_given asks the seller to redeem the card before confirming.
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner} behöver skicka koden till ett presentkort från ${card} som är värt det här beloppet. ${partner} får dina ${coin} först när du eller kundtjänst har bekräftat betalningen.`,
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner} säger att koden till presentkortet från ${card} är skickad. Lös in det först, och bekräfta bara när du har fått hela värdet.`,
  // Redeeming comes before release, so the buyer has to keep both the card and the receipt until
  // then: the code alone would not show what the card was worth.
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner} behöver lösa in presentkortet och sedan lämna över dina ${coin}. Spara kortet och kvittot till dess. Om tiden går ut först utreder kundtjänst saken.`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) =>
    `Presentkortet är ditt, och ${partner} har fått sina ${coin}.`,
  // Repeats the code and the full value so that a typing mistake can be seen before the answer:
  // 'AB12', 'anna' and '500 SEK' give 'Du skickade koden AB12 till anna. Är presentkortet värt
  // hela 500 SEK?'
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `Du skickade koden ${code} till ${partner}. Är presentkortet värt hela ${money}?`,
  trade_card_cancel_not_when_sent: 'Avbryt inte om du redan har skickat koden.',
  // A code that has been sent cannot be taken back, so cancelling could cost the buyer both the
  // card and the coin. The text therefore leads to a dispute.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `Om du har skickat rätt kod ska du inte avbryta: ${partner} kan fortfarande lösa in presentkortet efteråt. Öppna i stället en tvist, så hjälper kundtjänst dig.`,
  trade_card_why_unused: 'Vad hände med presentkortet?',
  trade_card_not_sent: 'Jag skickade aldrig rätt kod.',
  trade_card_not_redeemed: 'Koden löstes inte in.',
  // Said by the buyer about a card that has not been used: the whole sum is still on it.
  // trade_card_is_redeemed is the seller's opposite statement.
  trade_card_still_full: ({ money }: Facts) => `Jag har kontrollerat att hela ${money} finns kvar på presentkortet`,
  trade_card_payment: 'Betalning med presentkort',
  trade_card_send_code: 'Skicka koden',
  trade_card_code_sent: ({ code }: Values<'code'>) => `Skickad kod: ${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `Jag har löst in kortet, och det var värt ${money}`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `${coin} låses`,
  trade_buyer_step_money: 'Pengarna klara',
  trade_buyer_step_accept: 'Du accepterar',
  trade_buyer_step_pay: 'Du betalar',
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `Du får ${coin}`,

  // Around the coin
  trade_locked_for_you: 'Låst för dig',
  // Only true while the coin is locked and the buyer is yet to pay. Under a dispute
  // trade_disputed_buyer_is_safe applies, and after payment trade_paid_buyer_is_safe.
  trade_buyer_is_safe: ({ partner, coin }: Facts) =>
    `Vi har låst säljarens ${coin}, så ${partner} kan inte ta tillbaka dem medan du betalar.`,
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${partner} kan inte ta tillbaka sina ${coin} medan kundtjänst avgör.`,
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `Säljarens ${coin} är fortsatt låsta. Om betalningen inte bekräftas i tid tar kundtjänst över.`,
  trade_time_seller_deposits: ({ partner }: Facts) => `Tid kvar för ${partner} att sätta in`,
  // The bank meant is the one that receives the payment, on the partner's side. The seller reads
  // trade_time_own_bank_reports for the same wait.
  trade_time_bank_reports: ({ partner }: Facts) => `Tid kvar för banken att rapportera din betalning till ${partner}`,
  trade_time_own_bank_reports: 'Tid kvar för din bank att rapportera betalningen',
  trade_buyer_time_to_add_money: 'Tid kvar för köparen att sätta in pengarna',
  trade_buyer_time_to_accept: 'Tid kvar för köparen att acceptera',
  // The sum is treated as a plural ('Dina', 'dem'), and is already in the wallet when this is
  // asked: '500 SEK' and 'BTC' give 'Dina 500 SEK finns i din plånbok. Vill du köpa BTC för dem
  // nu?'
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `Dina ${money} finns i din plånbok. Vill du köpa ${coin} för dem nu?`,
  trade_add_money: 'Sätt in pengar',
  trade_time_add_money: 'Tid kvar att sätta in pengarna',
  // The time has to come with its unit: '500 SEK' and '4 min' give 'Du skickade 500 SEK. Det tog 4
  // min.'
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `Du skickade ${given}. Det tog ${time}.`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'På ditt bankkonto',
  trade_payout_cancelled: 'Tillbaka i din plånbok',
  trade_payout_failed: 'Nekat, tillbaka i din plånbok',
  trade_payout_on_its_way: 'På väg till din bank',

  // Depositing a coin for a trade
  trade_try_start: 'Kontrollera nu',

  // Questions before something final
  trade_something_wrong: 'Är något fel?',
  trade_do_not_accept: 'Jag kan inte betala nu',
  trade_command_under_way:
    'Det här tar längre tid än vanligt. Vi arbetar fortfarande med det, så du behöver inte trycka igen.',
  trade_keep: 'Behåll affären',
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `Du köper ${coin} av ${partner}`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `Du säljer ${coin} till ${partner}`,
  // A short pointer to another trade, told apart by name and sum: 'anna' and '500 SEK' give
  // 'Nästa: anna, 500 SEK'.
  trade_next: ({ partner, money }: Facts) => `Nästa: ${partner}, ${money}`,
  trade_not_released: ({ coin }: Facts) => `Dina ${coin} lämnades inte över och är fortfarande låsta.`,
  // The direction is in the preposition: money goes 'till' the partner for a buyer and comes
  // 'från' the partner for a seller. Swapping the two keys would reverse who pays.
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} till ${partner}`,
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} från ${partner}`,
  // The count is how many are left over, not the total: with five trades and two shown, pass 3 to
  // get '+3 till'.
  trade_open_more: ({ count }: Values<'count'>) => `+${count} till`,
  trade_task_pay: 'Betala nu',
  trade_task_say_paid: 'Bekräfta att du har betalat',
  trade_task_release: 'Se efter att pengarna har kommit, lämna sedan över',
  trade_task_redeem: 'Lös in presentkortet, lämna sedan över',
  trade_task_deposit: 'Sätt in din krypto',
  trade_task_prove: 'Lägg till ditt betalningskvitto',
  trade_may_be_old: 'Vi når inte våra servrar just nu, så det här kan ha ändrats. Vi fortsätter att försöka.',
  trade_not_found: 'Affären finns inte på ditt konto. Kontrollera numret.',
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) =>
    `Har du skickat ${money} till ${account}?`,
  // Spells out the result for the buyer: the coin goes back and nothing comes in return. It fits
  // only when coin has been locked; before that, trade_cancel_before_start says that both keep
  // what they have.
  trade_cancel_explanation: ({ partner, coin }: Facts) => `${partner} får tillbaka sina ${coin}, och du får ingenting.`,
  trade_cancel_before_start: 'Inget är låst än. Affären avslutas, och ni behåller båda det ni har.',
  trade_cancel_not_when_paid: 'Avbryt inte om du redan har skickat pengarna.',
  // Once the trade is marked as paid, cancelling gives up the coin while the partner may hold the
  // money. trade_cancel_in_dispute covers the case where a dispute is already open, so it does not
  // suggest opening one.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `Den här affären är markerad som betald. Om ${partner} har dina pengar ska du inte avbryta. Öppna i stället en tvist, så hjälper kundtjänst dig.`,
  trade_cancel_in_dispute: ({ partner }: Facts) =>
    `Om ${partner} har fått betalt ska du inte avbryta. Kundtjänst granskar redan affären.`,
  trade_where_is_money: 'Var är dina pengar nu?',
  trade_money_not_sent: 'På mitt konto. Jag skickade dem aldrig.',
  trade_money_returned: 'De kom tillbaka till mitt konto.',
  trade_see_full_amount: ({ money }: Facts) => `Jag ser hela ${money} där`,
  // The memo goes last and unquoted, so it can be compared with the message on the transfer just
  // as it was given.
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `Jag har letat efter en överföring med meddelandet ${memo}`,
  trade_release_question: ({ coin }: Facts) => `Vill du lämna över dina ${coin}?`,
  trade_release_later: 'Inte än',
  // The button repeats the coin from trade_release_question, so the reader sees again what is
  // about to leave: 'BTC' gives 'Lämna över BTC'.
  trade_release_confirm: ({ coin }: Facts) => `Lämna över ${coin}`,
  // The release takes effect at once and cannot be undone, so this belongs before the confirming
  // step and not after it.
  trade_release_is_final: ({ partner, coin }: Facts) => `${partner} får dina ${coin} genast. Det går inte att ångra.`,
  // A statement the seller makes about having looked at the account, naming the full sum. It says
  // more than trade_see_full_amount, which answers where the money was seen.
  trade_money_is_there: ({ money }: Facts) => `Jag har kontrollerat kontot där jag får betalt, och ${money} finns där`,
  trade_remind_partner: ({ username }: Values<'username'>) => `Påminn ${username}`,
  trade_what_happened: 'Vad hände?',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `Hur var din affär med ${user}?`,
  trade_feedback_words: 'Din kommentar, som alla kan läsa (valfritt)',
  trade_feedback_send: 'Skicka',
  survey: 'Enkät',
};
