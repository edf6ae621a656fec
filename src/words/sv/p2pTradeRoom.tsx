/*
 * Supplies the Swedish wording of a running trade, from the first deposit through payment, release
 * and dispute to feedback. An entry is a plain string, a function that puts values into a string,
 * or a function that returns JSX when the sentence needs bold text, a link, a list or a button
 * label. A caller picks the key that suits the state of the trade and the reader's side in it,
 * then passes the values in; no state is kept here. Sentences that mention a button refer to it by
 * key, so renaming a key can affect the text of other entries too.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The other table is spread first, so a key repeated below replaces the spread one. With the
 * spread at the end, its wording would win instead, without an error. The English table is
 * imported as a type only, so it checks the keys but adds no English text at run time.
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: 'Start',
  trade_seller_deposit: 'Krypto låst',
  trade_wait_for_buyer: 'Köparen accepterar',
  trade_seller_wait_for_payment: 'Köparen betalar',
  trade_seller_fiat_token_wait_for_payment: 'Du får betalt',
  // Values goes with the entries that build a template string. The argument has to be text there,
  // because a React element put into a template string comes out as [object Object]. With COIN
  // 'BTC' the step reads 'Lämna över BTC'.
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `Lämna över ${COIN}`,
  status_aborted: 'Startade inte',
  status_processing: 'Pågår',
  trade_status_stopped: 'Stoppad',
  status_delivered: 'Levererat',
  statusAwaiting: 'Väntar på säljarens krypto',
  statusAwaitingFiat: 'Väntar på insättningen',
  statusUnpaid: 'Väntar på betalning',
  statusPaid: 'Markerad som betald',
  statusReleased: 'Klar',
  processing: 'Betalningen kontrolleras',
  money_transfer: 'Skicka pengarna',
  buyer_notices_payment: 'Köparen säger att betalningen är gjord',
  trade_decided_by_support: 'Avgjord av kundtjänst',
  the_buyer_canceled: 'Köparen avbröt',
  trade_canceled_automatically: 'Avbröts automatiskt',
  trade_cancelled_title: 'Affären är över',
  trade_cancelled_automatically_title: 'Tiden gick ut, så affären avbröts',
  invalid_recipient: 'mottagarens konto finns inte',
  trade_disputed_title: 'I tvist',
  trade_seller_unpaid: 'Väntar på betalning',
  trade_seller_unpaid_fiat_token: 'Väntar på att köparen betalar dig',
  fiat_deposit_step_complete_title: 'Klart',
  // Four titles for a finished trade when no amount is shown. In a deposit or a purchase the
  // reader receives the coin, in a withdrawal or a sale the reader gives it up. The caller
  // therefore chooses by two things: the reader's side, and whether the coin is a fiat token.
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Du satte in ${coin}`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `Du köpte ${coin}`,
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Du tog ut ${coin}`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `Du sålde ${coin}`,
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Du satte in ${amount}\u00a0${coin}`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Du köpte ${amount}\u00a0${coin}`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Du tog ut ${amount}\u00a0${coin}`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Du sålde ${amount}\u00a0${coin}`,
  transaction_successful: 'Klart',
  transaction_failed: 'Avbrutet',
  transaction_processing: 'Pågår',
  pickingBuyerStatusUnpaid: 'Acceptera affären',
  pickingBuyerStatusPicked: 'Skicka pengarna',
  pickingBuyerStatusUnpicked: 'Du accepterade inte affären',
  pickingSellerStatusUnpaid: 'Väntar på att köparen accepterar',
  pickingSellerStatusPicked: 'Köparen betalar',
  pickingSellerStatusUnpicked: 'Köparen accepterade inte affären',

  // What has to happen now, and how long there is
  trade_time_left: 'Tid kvar att betala',
  time_left_to_transfer: 'Tid kvar att skicka pengarna',
  time_left_to_pick: 'Tid kvar att acceptera',
  trade_receiving_time_left: 'Tid kvar för köparen att betala',
  trade_receiving_time_left_fiat_token: 'Tid kvar för köparen att betala dig',
  trade_confirm_in_time: 'Tid kvar att kontrollera betalningen',
  trade_deposit_seller_message: 'Tid kvar att sätta in din krypto',
  // A function even though it takes nothing, so the JSX is built at each call instead of once when
  // the module loads. The sentence holds no figure for the time left.
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      <VText bold>Tid kvar</VText> för säljaren att bekräfta din betalning
    </VText>
  ),
  trade_disputed_buyer_title_message: 'Kundtjänst granskar affären.',
  trade_disputed_seller_title_message: 'Kundtjänst granskar affären.',
  trade_disputed_buyer_warning:
    'Om du har betalat, skicka en bild på ditt betalningskvitto i chatten nu. Utan det kan säljaren få tillbaka sin krypto. Kom inte överens om något utanför chatten.',
  trade_disputed_only_here: 'Kom inte överens om något utanför chatten.',
  // The name opens the sentence, so an empty value would leave it without a subject. The last
  // sentence answers the buyer's first worry: a seller who cannot trade does not get the crypto
  // back while support looks at the case.
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `${seller} kan inte handla just nu, så kundtjänst granskar affären. Säljarens krypto är fortsatt låst.`,
  // The {' '} at the line end is needed because JSX drops whitespace that contains a line break.
  // Without it 'kommer' and the bold 'får' would run together.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      Köparen sätter in {CURRENCY} för dina {coin}. Så snart pengarna kommer{' '}
      <VText bold>får du betalt automatiskt</VText>. Du behöver inte göra något.
    </VText>
  ),
  // coin is used as the unit of the amount and again in the compound '{coin}-adressen', so a short
  // code such as BTC fits best. The address is said to be below, which means this text has to
  // stand above it on the page.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Skicka <VText bold>{coin_amount}</VText>&nbsp;{coin} till {coin}-adressen nedan, så håller vi dem för affären. Din
      affär med <VText bold>{buyer_username}</VText>&nbsp;börjar så snart nätverket har bekräftat insättningen.
    </VText>
  ),
  // Takes the same arguments as trade_deposit and ends with the same sentence about network
  // confirmation, so a change to that sentence belongs in both. Only the reason differs: there the
  // coin is held for the trade, here it is what lets the trade start.
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Skicka <VText bold>{coin_amount}</VText>&nbsp;{coin} till {coin}-adressen nedan så att vi kan starta affären. Din
      affär med <VText bold>{buyer_username}</VText>&nbsp;börjar så snart nätverket har bekräftat insättningen.
    </VText>
  ),
  // Covers the late case as well: the trade is cancelled, but the money still reaches the user's
  // own wallet. With CURRENCY 'EUR' the value appears as 'dina EUR' and in the compound
  // 'EUR-plånbok'.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `Sätt in dina ${CURRENCY} så som det visas nedan. Om de kommer för sent avbryts affären, och pengarna hamnar i din ${CURRENCY}-plånbok.`,
  // payment_window is a bare number, since 'minuter' follows it in both places. The button is
  // named by its key, not by its words. After the second button the line break disappears in JSX,
  // so the &nbsp; that opens the next line is the only space before 'inom'.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      Du har {payment_window} minuter på dig att betala säljaren och trycka på <ButtonName of="trade_mark_as_paid" />.
      Om du betalar men inte trycker på <ButtonName of="trade_mark_as_paid" />
      &nbsp;inom {payment_window} minuter får säljaren tillbaka sina {coin}, och du kan förlora dina pengar.
    </VText>
  ),
  // The condition and the consequence belong together: the money has to be in the account before
  // the button is pressed, because the press hands the coin to the buyer and cannot be undone.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Tryck på <ButtonName of="trade_release" />
      &nbsp;först när pengarna finns på ditt konto. Då lämnas dina {coin} över till köparen, och det går inte att ångra.
    </VText>
  ),
  // Three steps in the order the buyer takes them: send the full sum, add the receipt, press the
  // button. upload_proof is used as a noun after 'ditt', which works because its label is
  // 'Betalningskvitto'. A label with a verb would break the grammar here and in the next entry.
  trade_unpaid_buyer_warning: () => (
    <VText>
      Skicka hela beloppet först. Lägg sedan till ditt <ButtonName of="upload_proof" />
      &nbsp;och tryck på <ButtonName of="trade_mark_as_paid" />, så att affären går igenom i tid.
    </VText>
  ),
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      Lägg till ditt <ButtonName of="upload_proof" /> när du har betalat.
    </VText>
  ),
  // The word 'sedan' leans on trade_unpaid_buyer_warning_proof having been read first. The two
  // together say what trade_unpaid_buyer_warning says in one text.
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      Tryck sedan på <ButtonName of="trade_mark_as_paid" /> så att säljaren vet om det.
    </VText>
  ),
  // Here the label arrives as button_text and not as a key, so the caller has to pass the exact
  // wording of the button that stands below. The 15 minutes are part of the sentence, not an
  // argument.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      Tryck på <VText bold>{button_text}</VText>&nbsp;nedan när du har betalat. Annars avbryts affären automatiskt efter
      15 minuter, och du kan förlora pengarna du har skickat.
    </VText>
  ),
  // Reopening comes before marking as paid, since the second button is for a trade that is running
  // again. The warning against a second payment follows at once, because a reopened trade could
  // look as if it asked for the money anew.
  trade_reopen_alert: () => (
    <VText>
      Har du redan betalat? Tryck på <ButtonName of="trade_reopen" />
      &nbsp;och sedan på <ButtonName of="trade_mark_as_paid" />. Betala inte en gång till. Om affären inte går att öppna
      igen, eller om det gäller något annat, tryck på <ButtonName of="contact_support" />.
    </VText>
  ),
  trade_only_this_account:
    'Betala bara till kontot som visas i affären. Om ett meddelande eller villkoren anger ett annat konto, betala inte dit.',
  // The buyer should not wait for the money to arrive before pressing the button. A transfer sent
  // at night can land after the payment time has run out, and the press with the receipt is what
  // keeps the seller's crypto from going back before then.
  trade_banks_rest_at_night: () => (
    <VText>
      En överföring till en annan bank sent på kvällen kommer kanske inte fram förrän nästa morgon. Tryck på{' '}
      <ButtonName of="trade_mark_as_paid" /> så snart du har skickat pengarna och lägg till kvittot: utan det kan
      säljaren få tillbaka sin krypto innan dina pengar kommer fram.
    </VText>
  ),
  // The message to the payee is what the payment is found by, so a shortened or corrected copy
  // could leave it unmatched.
  trade_content_transfer_exactly: () => (
    <VText>
      Kopiera meddelandet till mottagaren <VText bold>exakt som det är</VText>, så att din betalning kan hittas.
    </VText>
  ),
  // Only 'Varning:' sits inside the VText with the danger colour, so the rest of the sentence
  // keeps the normal style. phone_number tells the reader which single account may send the money.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        Varning:
      </VText>
      &nbsp;ta bara emot pengar från kontot som är kopplat till telefonnumret {phone_number}. Allt annat kan vara ett
      bedrägeri.
    </VText>
  ),
  // One zero is easy to overlook: 50 000 in place of 500 000 is a tenth of the agreed sum. The
  // straight quotes around 0 are ordinary characters in JSX text and are shown to the user.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>Se upp för bedrägerier.</VText>&nbsp;En bedragare kan skicka mycket mindre än ni kom överens om.
      Kontrollera beloppet på ditt konto och räkna varje "0" innan du lämnar över något.
    </VText>
  ),
  go_to_merchant_charge: 'Tillbaka till din betalning',
  go_to_investments: 'Tillbaka till dina investeringar',

  // Buttons and their questions
  trade_mark_as_paid: 'Jag har betalat säljaren',
  trade_release: 'Jag har fått betalningen',
  trade_cancel: 'Avbryt affären',
  remittance_trade_cancel: 'Avbryt överföringen',
  trade_reopen: 'Öppna affären igen',
  boolean_yes: 'Ja',
  boolean_no: 'Nej',
  other_confirmation: 'Bekräfta',
  trade_confirm_fully_paid: 'Har du skickat hela beloppet?',
  trade_not_yet_received_payment: 'Jag har inte fått betalningen',
  view_your_balance: 'Se ditt saldo',
  back_to_your_investment: 'Tillbaka till din investering',
  // The page name stands after a colon, so it can be used in its basic form. After 'tillbaka till'
  // many Swedish page names would need another ending.
  back_to_page: ({ page }: Values<'page'>) => `Gå tillbaka: ${page}`,
  complete_your_order: 'Slutför din order',
  trade_remind: 'Påminn',
  trade_remind_username_via: ({ username }: Values<'username'>) => `Hur ska vi påminna ${username}?`,
  report_a_user: ({ username }: Values<'username'>) => `Anmäl ${username}`,
  reported: 'Anmält',
  // username gets no ending in the middle of the sentence, so a name fits as it is. The second
  // sentence is a promise about who reads the report, so it has to hold wherever the report is
  // shown.
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `Berätta vad ${username} har gjort. Bara kundtjänst ser det här.`,
  DIALOGS_CLOSE: 'Stäng',
  DIALOGS_NOTIFICATION: 'Meddelande',
  fiat_agency_registration: 'Bli ombud',

  // Disputes
  dispute_trade_dispute: 'Öppna en tvist',
  dispute_trade_confirm_have_problem: 'Vad gick fel?',
  dispute_trade_confirm_dont_see_deposit: 'Jag har inte fått betalt',
  dispute_trade_confirm_dont_see_depositor_name: 'Avsändarens namn saknas eller är ett annat',
  dispute_trade_buyer_sent_incorrect_amount: 'Köparen skickade fel belopp',
  dispute_trade_send_money_from_suspicious_account: 'Pengarna kom från ett misstänkt konto',
  dispute_trade_already_paid: 'Jag har betalat, men säljaren har inte lämnat över min krypto',
  dispute_have_successful_remittance_receipt: 'Jag har ett kvitto som visar att betalningen gick igenom',
  dispute_trade_already_paid_with_successful_remittance_receipt:
    'Jag har betalat och har kvittot, men säljaren har inte lämnat över min krypto',
  dispute_trade_information_payment_is_incorrect: 'Säljarens betalningsuppgifter är fel',
  dispute_trade_dispute_not_to_negotiate:
    'Jag öppnar tvisten på grund av ett verkligt problem, inte för att förhandla om priset',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `Dina ${coin} går till den Vantorix-plånbok du valde.`,
  // 'Dina' is plural, so coin is read as a number of units and takes a code without an article:
  // 'Dina BTC har kommit'. The neighbouring entries use the same form.
  btc_credited: ({ coin }: Values<'coin'>) => `Dina ${coin} har kommit till din plånbok.`,
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `Adress för dina ${coin}`,
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `Tid tills dina ${coin} skickas`,
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `Dina ${coin} skickades till den här adressen`,
  // For an address that needs no tag. The full stop stays outside the bold VText, so it does not
  // look like a part of the address.
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      När affären är klar skickas dina {coin} till <VText bold>{address}</VText>.
    </VText>
  ),
  // For an address that works together with a destination tag. An empty tag would leave 'med
  // destinationstaggen' with nothing after it, so the entry above is the one to use when there is
  // none.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      När affären är klar skickas dina {coin} till <VText bold>{address}</VText> med destinationstaggen{' '}
      <VText bold>{destination_tag}</VText>.
    </VText>
  ),
  // receiveCoin brings both amount and unit, because nothing is added to it: '0,5 BTC' gives 'Du
  // får 0,5 BTC.' The price stands between the two inner VText parts and belongs to neither.
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>Priset nu:</VText> {currentPrice}. <VText>Du får {receiveCoin}.</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'Hit skickas din krypto',
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `Kontrollera att det här är din ${COIN}-adress. Om enheten har ett virus kan det ha bytt ut adressen när du kopierade den.`,
  deposit_address: 'Insättningsadress',
  choose_network: 'Välj nätverk',
  // Both names are needed, since the same coin can exist on several networks. If the network
  // cannot be named, the next entry takes over and tells the user to send nothing yet.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `Skicka bara ${coin} på nätverket ${network}. Det som skickas på ett annat nätverk går förlorat.`,
  trade_deposit_network_unknown:
    'Skicka inget än. Vi kan inte se vilket nätverk adressen hör till. Kontakta kundtjänst först.',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `Affär ${ref}`,
  trade_ref_title: 'Affärsnummer',
  trade_trade_with: 'Affär med',
  trade_deposit_code: 'Insättningsnummer',
  // Counterpart of trade_ref for withdrawals: ref '123' gives 'Uttag 123' here and 'Affär 123'
  // there.
  withdrawal_code: ({ ref }: Values<'ref'>) => `Uttag ${ref}`,
  quantity_sent: 'Du skickar',
  quantity_received: 'Du får',
  deposit_fee: 'Insättningsavgift',
  estimated_transfer_fee: 'Uppskattad överföringsavgift',
  transaction_tds_deduction_operation: 'Skatt (TDS)',
  p2p_trade_amount_before_tds_deduction: 'Före skatt',
  supported_fiat_point: 'Din bonus',
  copied_to_clipboard: 'Kopierat',
  live_chat: 'Chatt',
  trade_to: 'till',
  trade_to_fiat_token: 'till din plånbok',
  trade_fiat_amount_as_buyer: 'Du betalar',
  trade_fiat_amount_as_seller: 'Du får',
  trade_fiat_amount_as_maker_buyer: 'Du skickar',
  trade_fiat_amount_as_taker_buyer: 'Du sätter in',
  trade_fiat_amount_as_taker_seller: 'Du tar ut',
  similar_vtxes: 'Betalningar som kommit in',
  transaction_amount: 'Belopp',
  transaction_description: 'Meddelande',

  // Paying
  bank_payment_ref: 'Meddelande till mottagaren',
  // Only the seller's bank is passed in. The advice is therefore worded as a question, which stays
  // true whichever bank the buyer has.
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `Säljaren har sin bank hos ${bank_name}. Har du också det, betala därifrån: då kommer pengarna oftast direkt.`,
  // bank_name is the bank that cannot take the payment, suggested_bank_name the one to use
  // instead. Swapped values would send the buyer to the bank that was just ruled out.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `Inget konto hos ${bank_name} kan ta emot betalningen. Skicka den till ${suggested_bank_name}; det kan ta längre tid.`,
  // The seller's version. It tells both outcomes: with enough balance on the buyer's side the
  // trade is done at once, otherwise the crypto stays unlocked and can be sold to someone else.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      När du säljer via din <ExternalLink href={helpArticle(2203411, 'en')}>Vantorix {currency}-plånbok</ExternalLink>
      &nbsp;är affären klar direkt, om köparen har tillräckligt saldo. Annars låser vi inte din krypto, så du kan sälja
      den till någon annan.
    </VText>
  ),
  // The buyer's version, linked to the same help article, so a new article number concerns both.
  // Its late case is different: money that arrives too late becomes balance for the next trade.
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      När du betalar från din <ExternalLink href={helpArticle(2203411, 'en')}>Vantorix {currency}-plånbok</ExternalLink>
      &nbsp;är affären klar direkt, så länge din insättning kommer i tid. Kommer den för sent lägger vi pengarna till
      ditt {currency}-saldo, så att nästa affär kan gå direkt.
    </VText>
  ),
  // For a trade that has ended while the deposit is still on its way, which is why the last
  // sentence speaks of money yet to come.
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `Affären är över, men din ${currency}-insättning har inte gått förlorad. Vi lägger den i din plånbok när den kommer.`,
  ready_to_transfer: 'Jag är redo att betala',
  i_will_input_amount: 'Jag skickar exakt',
  i_will_input_memo: 'Jag skriver det här meddelandet',
  please_input: ({ value }: Values<'value'>) => `Ange ${value}`,
  // The bold memo is the text to type. The words after 'till exempel' are examples, so the ban
  // covers other mentions of crypto too.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      Skriv <VText bold>{memo}</VText>&nbsp;som meddelande till mottagaren. Skriv inget om krypto, till exempel
      Vantorix, BTC, USDT eller ETH.
    </VText>
  ),
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>Ladda upp bankens bekräftelse på överföringen. Den måste visa belopp, datum och båda namnen.</Li>
      </Ul>
    </VText>
  ),
  // The quoted words are the ones the seller checks in cash_deposit_verification_instruction, so
  // the two have to stay alike. With COIN 'BTC', seller 'anna' and ref '123' they begin 'Köp av
  // BTC från anna 123'. The order of the steps counts: the receipt is written on before it is
  // torn, and the photo shows both halves. siteName() runs when the JSX is built, not when the
  // module loads.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          Skriv på kvittot: "Köp av {COIN} från {seller} {ref} på {siteName()} (OREVERSIBEL)"
        </Li>
        <Li>Riv kvittot mitt itu.</Li>
        <Li>Ta ett tydligt foto av BÅDA halvorna och ladda upp det här.</Li>
      </Ol>
    </VText>
  ),
  // 'på vilket språk som helst' is needed because the buyer may have read the instruction in
  // another language, and a receipt should not be turned down for that. The fragment lets the
  // heading and the list stand side by side without a shared text element.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>Bekräfta bara betalningen om fotot av kvittot visar:</VText>
      <Ol>
        <Li>
          orden "Köp av {COIN} från {seller} {ref} på {siteName()} (OREVERSIBEL)", på vilket språk som helst
        </Li>
        <Li>båda halvorna av det iturivna kvittot, väl synliga</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'Betalningskvitto',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `Skriv till ${user}`,
  upload_proof: 'Betalningskvitto',
  chat_picture_seen_by: 'Köparen ser bilden, och vid en tvist även kundtjänst.',
  upload_proof_desc: 'En bild på kvittot hjälper säljaren att kontrollera din betalning och är ett bevis vid en tvist.',
  // A picture only shows what the partner claims, so the text sends the reader back to the account
  // itself, where the money can be seen.
  trade_proofs_of: ({ partner }: Values<'partner'>) =>
    `Bilder från ${partner}. En bild kan vara förfalskad, så kontrollera att du verkligen har fått betalt.`,
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `${partner} har inte lagt till någon bild på kvittot än.`,
  check_receipt_proof: 'Det här är kvittot på min betalning',
  other_proof: 'Det här är något annat',
  images_only: 'Bara bilder',
  card_code: 'Presentkortets kod ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `${user} säger`,
  // 'än' leaves room for a rating that comes later. trade_feedback_unrated is the bare label for
  // the same state and names nobody.
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} har inte lämnat något omdöme om affären än.`,
  trade_feedback_positive: 'Bra',
  trade_feedback_neutral: 'OK',
  trade_feedback_negative: 'Dåligt',
  trade_feedback_unrated: 'Inget omdöme',
  trade_feedback_approved: 'Publicerat',
  trade_feedback_rejected: 'Inte godkänt',
  trade_feedback_pending: 'Granskas',
  review_invitation_mobile_app: 'Gillar du Vantorix? Betygsätt gärna appen i butiken.',

  // Ways to remind
  remind_via_app: 'I appen',
  remind_via_phone: 'Med ett samtal',
};
