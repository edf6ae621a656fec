/*
 * Holds the Italian wording for paying with crypto, for merchants who sell through it and for
 * their registration, products and invoices. An entry is either a plain string, a function that
 * builds a string from named values, or a function that returns markup when the sentence needs
 * links, bold text or a list. The code that asks for a text supplies the amounts, coins and names
 * ready to show; nothing here formats, rounds or adds them up. Support addresses and the site name
 * come from helper calls made when a text is built, while most link paths are written straight
 * into the sentences. The entries keep no state and do not call one another, so their order
 * matters only to readers.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * The annotation ties this table to the type of the English one, which is imported as a type only
 * and so loads no English text at run time. Turning a string entry into a function, or the
 * reverse, changes how callers must use it. The names inside the braces are a contract too: a
 * template string prints the word undefined for a name that the caller did not pass.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      Premi <VText>{registerLink}</VText>&nbsp;per registrarti come esercente e vendere online i tuoi prodotti.{' '}
      <VText>{landingPage}</VText>
    </VText>
  ),
  // Both links arrive as finished elements, so their targets and labels are chosen by the caller.
  // The comma and space sit on one source line between them, which is why no explicit space is
  // needed here.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      Ricevi pagamenti sul tuo sito con <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  // JSX drops the whitespace where a text line ends, so the {' '} is what separates "Accetto i"
  // from the link. The link label stands on its own line without gaining spaces, because JSX trims
  // both ends of it.
  agree_with_merchant_terms_of_use: () => (
    <VText>
      Accetto i{' '}
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        termini d'uso per esercenti
      </ExternalLink>
    </VText>
  ),
  // Examples of what falls under this business type, as wording only: the items carry no value or
  // identifier, so rewording or reordering them changes just the display. The catch-all "Altro"
  // belongs at the end. Items written out by hand like this need no keys, unlike a list built from
  // an array.
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>Negozio online</Li>
        <Li>Servizi internet</Li>
        <Li>Turismo, viaggi e noleggio</Li>
        <Li>Servizi alle imprese</Li>
        <Li>Gioco d'azzardo</Li>
        <Li>Videogiochi</Li>
        <Li>Marketing e sviluppo web</Li>
        <Li>Altro</Li>
      </Ul>
    </VText>
  ),
  // Counterpart of the e-commerce list above, for crypto businesses. It has no catch-all item, so
  // what is named here is the whole of what the reader sees for this type.
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>Finanza decentralizzata</Li>
        <Li>NFT</Li>
        <Li>Piattaforma di scambio di criptovalute</Li>
      </Ul>
    </VText>
  ),
  // The full stop touches the closing tag on purpose: a space typed between them on the same line
  // would show up before the stop.
  payments_and_invoices_description: () => (
    <VText>
      Ricevi pagamenti in criptovalute con tutto quello che offre Vantorix Pay. Registrati come esercente{' '}
      <ExternalLink href="/vantorix_pay">qui</ExternalLink>.
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      Leggi le nostre{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        FAQ
      </ExternalLink>
      . Contatto:
    </VText>
  ),
  // The country follows a colon, so the sentence works for any name without picking an Italian
  // preposition ("in Francia" but "negli Stati Uniti"). The &nbsp; at the start of a line survives
  // JSX trimming, where an ordinary space would vanish and glue the words to the link. The email
  // helper is called for both the mailto target and the visible label, which keeps the two equal.
  // The article opens in a new tab, and noopener denies that page a handle on this one.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Vantorix Pay non è ancora disponibile in questo paese: {country}. Leggi{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        questo articolo
      </ExternalLink>
      &nbsp;per saperne di più, o scrivi a{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>
      &nbsp;se hai domande.
    </VText>
  ),
  // JSX discards source line breaks, so both '\n' strings are needed: the first ends the sentence
  // and the second makes the empty line before the link. Whether they show as breaks depends on
  // the text element preserving them, since HTML normally collapses newlines into a space.
  no_invoice: () => (
    <VText>
      Scopri come creare e inviare fatture in criptovalute.{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">Maggiori informazioni</ExternalLink>
    </VText>
  ),
  // Uses the same two explicit newlines as no_invoice, so the two hints for an empty page keep the
  // same layout. Change the spacing in both together.
  no_product: () => (
    <VText>
      Scopri come ricevere pagamenti in criptovalute per i tuoi prodotti.{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">
        Maggiori informazioni
      </ExternalLink>
    </VText>
  ),
  // The full stop after the first link starts its own source line but still prints right against
  // "qui", because JSX removes the line break and indentation before it. The help address comes
  // from the same call as in payment_gateway_contact_support_via, so both texts lead to one place.
  common_questions_description: () => (
    <VText>
      Trovi le risposte alle domande più comuni{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        qui
      </ExternalLink>
      . Per qualsiasi altra cosa, scrivi a{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>&nbsp;e ti aiuteremo.
    </VText>
  ),
  // The article path is also written out in vantorix_payment_gateway_not_supported_message; if the
  // article moves, both need the new path. The break between "pagina di" and "pagamento" is
  // harmless, as JSX joins wrapped text lines with a single space.
  pg_faq_1_answer: () => (
    <VText>
      Vantorix Pay permette alla tua attività di ricevere pagamenti in criptovalute: sul tuo sito, con una pagina di
      pagamento per ogni prodotto, o con fattura. Leggi di più in{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">questo articolo</ExternalLink>.
    </VText>
  ),
  // The conditions (level 1 or higher, a verified phone number, a business certificate) are fixed
  // words, not values passed in. If the rules for merchants change, this answer has to be edited
  // by hand.
  pg_faq_2_answer: () => (
    <VText>
      Le attività che abbiamo approvato. Ti servono un account Vantorix di livello 1 o superiore (per raggiungerlo,
      verifica il tuo numero di telefono) e il certificato della tua attività. Registrati{' '}
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">qui</ExternalLink>&nbsp;per diventare
      esercente. Vantorix Pay è disponibile solo nei paesi dove i pagamenti in criptovalute sono legali.
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>Ci sono 3 modi per pagare. Non tutti i negozi li accettano tutti.</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1: Compra cripto</VText>
      </P>
      {'\n'}
      <P>Compra la cripto che il negozio chiede. Appena l'hai ricevuta, la usiamo per fare questo pagamento.</P>
      {'\n\n'}
      <P>
        <VText bold>2: Wallet Vantorix</VText>
      </P>
      {'\n'}
      <P>
        Paga con le cripto che hai già. Se il negozio ne chiede un'altra, convertiamo le tue, e tu paghi la commissione
        di conversione.
      </P>
      {'\n\n'}
      <P>
        <VText bold>3: Da un altro wallet</VText>
      </P>
      {'\n'}
      <P>
        Deposita cripto nel tuo wallet Vantorix per questo pagamento. Se il negozio ne chiede un'altra, convertiamo le
        tue, e tu paghi la commissione di conversione.
      </P>
    </VText>
  ),
  // The currency is shown twice, once as the unit and once as the wallet's name, so one value must
  // suit both. With 0.5 and BTC it reads "Prenderemo 0.5 BTC dal tuo wallet BTC per fare questo
  // pagamento." Only the amount is bold, and the no-break space stops the unit from wrapping away
  // from it.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      Prenderemo <VText bold>{coin_amount}</VText>&nbsp;{coin_currency} dal tuo wallet {coin_currency} per fare questo
      pagamento.
    </VText>
  ),
  // Returns a plain string, so it also fits where markup cannot go. The reference is inserted
  // untouched: "A17" gives "Il pagamento A17 non è ancora concluso."
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `Il pagamento ${pendingChargeRef} non è ancora concluso. Riprendi da dove eri.`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `Scegli l'annuncio di un altro utente e compra o vendi Bitcoin. Valuta: ${currencyName}. Vantorix blocca i Bitcoin del venditore finché il pagamento non è confermato.`,
  // The visible address is built from the site name plus "/invest", while the link itself is a
  // relative path and so stays on the host the reader is using. The two share only the "/invest"
  // part; change it in both. The comma on the next line still prints directly after the link.
  common_questions_item_4_content: () => (
    <VText>
      Per investire in altcoin, vai su{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>
      , scegli una cripto, inserisci un importo e crea il tuo investimento. Seguilo dal tuo pannello e chiudilo quando
      vuoi.
    </VText>
  ),
  // Takes the currency in two forms: the first labels the wallet, the second is the name used in
  // running text and appears three times. With VND and "dong" it starts "Sì. Con un wallet
  // Vantorix in VND puoi depositare dong e prelevare dong". Swapping them would still compile but
  // read wrongly.
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      Sì. Con un wallet Vantorix in {currency} puoi depositare {currencyName} e prelevare {currencyName} sul tuo conto
      bancario locale. Per depositare e prelevare {currencyName}, segui i passi{' '}
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        qui
      </ExternalLink>
      .
    </VText>
  ),
  // The coin is shown in the first and last points. The last one puts "i tuoi" before it, so the
  // name passed in has to read well after a masculine plural, as in "i tuoi Bitcoin".
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Perché questo è il wallet per te:
      <Ol>
        <Li>Pronto in 5 secondi: inserisci il tuo indirizzo email e inizia subito a ricevere {coin}.</Li>
        <Li>Fatto per chi inizia.</Li>
        <Li>Provato da 100,000 clienti di Vantorix.</Li>
        <Li>Sicuro: attiva un'app di autenticazione per proteggere ancora meglio i tuoi {coin}.</Li>
      </Ol>
    </VText>
  ),
  check_again: 'Controlla di nuovo',
  login_required_before_making_payment: 'Accedi o crea un account per fare questo pagamento.',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `Vai a ${url}`,
  'Stay here': 'Resta qui',
  // The outer element sets the colour and the inner one the weight, so the reward gets both. The
  // amount must arrive with its unit, since none is added here: "5 USDT" gives "Ricevi 5 USDT di
  // cashback".
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      Ricevi{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>
      &nbsp;di cashback se il tuo primo scambio è per questo pagamento.
    </VText>
  ),
  // No article stands before the coin, so a code such as BTC and a full name both fit: "Deposita
  // BTC".
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Deposita ${coin_currency}`,
  // Describes a deposit that has not shown up yet, not one that failed, and so asks the reader not
  // to send it again: a second transfer would be a second payment out of their pocket. "Qui sopra"
  // assumes the wallet is displayed above this message; shown elsewhere, the text would point at
  // nothing.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `Nel wallet ${currency} qui sopra non è ancora arrivato nessun nuovo deposito. Un trasferimento può richiedere tempo, quindi non inviarlo di nuovo. Se continua a mancare, contatta l'assistenza.`,
  // Names the coin but not the minimum itself, because the currency is the only value it receives.
  // Both remedies avoid that coin's minimum: another coin, or another way to pay.
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `Questo pagamento è sotto il deposito minimo in ${currency}. Scegli un'altra cripto o un altro metodo di pagamento.`,
  // The limit applies to a single payment, hence the advice to split. With a limit of 1000 USDT,
  // an order of 2500 USDT needs at least three payments. Pass the limit with its unit, not the
  // amount the customer tried to pay.
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `Puoi pagare fino a ${amount} con un solo pagamento. Chiedi al negozio di dividerlo in più pagamenti, o scrivi alla nostra assistenza.`,
  // The level is the one to reach, not the one the reader already has: passing 2 gives "verifica
  // il tuo account fino al livello 2".
  account_verification_need_message: ({ level }: Values<'level'>) =>
    `Per continuare, verifica il tuo account fino al livello ${level}.`,
  // A fragment, with a small first letter and no full stop, meant to stand beside an amount. The
  // braces list the destination first but the sentence names the source first; matching goes by
  // name, so that is harmless. Source BTC and destination USDT give "per convertire BTC in USDT".
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `inclusa la commissione per convertire ${source_coin} in ${destination_coin}`,
  // Differs from merchant_pay_amount only in what follows the verb: here whom to pay, there how
  // much.
  merchant_pay_to: ({ name }: Values<'name'>) => `Paga ${name}`,
  merchant_is_verified: 'Esercente verificato',
  merchant_is_not_verified: 'Non abbiamo controllato questo esercente. Paga solo se lo conosci.',
  // The amount needs its unit already attached, as in "Paga 20 USDT"; the text adds nothing after
  // it.
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `Paga ${amount}`,
  merchant_vantorix_coin_wallet: 'Wallet Vantorix',
  merchant_buy_coin: 'Compra cripto ora',
  merchant_deposit_coin: 'Da un altro wallet',
  merchant_network_fee: 'Commissione di rete, pagata dal destinatario',
  merchant_receives: 'Il destinatario riceve',
  // Makes two promises that the payment flow has to keep: coins that arrive in time are used
  // without the buyer returning, and coins that arrive too late stay in the buyer's wallet with
  // the payment left undone. If either behaviour changes, this text must change with it.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `Appena hai le cripto, le usiamo per pagare ${name}. Per questo non devi tornare qui. Le cripto che arrivano troppo tardi restano nel tuo wallet, e il pagamento a ${name} non viene fatto.`,
  merchant_partner_offers: 'Compra da un partner',
  merchant_send_exactly: 'Invia esattamente',
  // Pass the new amount, as it completes "Ora paghi". If the price went from 100 to 102, the value
  // is 102. The text also states that nothing was taken, so it suits only a change found before
  // any money moves.
  merchant_price_changed: ({ amount }: Values<'amount'>) =>
    `Il cambio è variato prima della tua conferma. Non è stato preso nulla. Ora paghi ${amount}.`,
  // The abbreviation "s" avoids choosing between "secondo" and "secondi", so 1 and 30 both read
  // correctly. Nothing is rounded here: 4.7 would print as "4.7 s", so callers should pass whole
  // seconds.
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `Nuovo cambio tra ${seconds} s`,
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `Al momento non si può depositare ${coin}. Se i tuoi sono già in viaggio, aspetta che arrivino e non pagare di nuovo. Altrimenti, torna indietro e scegli un altro modo di pagare.`,
  merchant_coin_sent: 'Ho inviato le cripto',
  merchant_other_way: 'Paga in un altro modo',
  merchant_keep_way: 'Continua ad aspettare',
  // Warns before the choice is made: coins still travelling will land in the wallet and no longer
  // count towards this payment. Its ending matches merchant_coins_on_way, so keep the two in step.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `Se ora scegli un altro modo, le cripto ancora in arrivo andranno nel tuo wallet e non serviranno più a pagare ${name}.`,
  // The same consequence as merchant_other_way_note without the "if you choose now" condition, so
  // it fits once the choice no longer needs to be offered.
  merchant_coins_on_way: ({ name }: Values<'name'>) =>
    `Le cripto ancora in arrivo andranno nel tuo wallet e non serviranno più a pagare ${name}.`,
  // Speaks to the payer. Both figures come from the caller and are not checked against each other:
  // for a price of 10 with 7 arrived, pass 7 as received and 3 as missing.
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `Nel tuo wallet sono arrivati ${received}. A questo pagamento mancano ancora ${missing}.`,
  // The amount is the surplus, not the total. If 12 arrive for a price of 10, pass 2; passing 12
  // would tell the payer that all of it was too much.
  merchant_came_too_much: ({ amount }: Values<'amount'>) =>
    `Sono arrivati ${amount} di troppo. L'eccedenza è andata nel tuo wallet.`,
  // The merchant's view of the same shortfall as merchant_came_too_little: it opens with "not yet
  // paid" and speaks of the customer, not of "your wallet". Received and missing keep the same
  // meaning in both.
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `Non ancora pagato: il cliente ha pronti ${received}, e ne mancano ancora ${missing}.`,
  // The merchant's view of a surplus. It takes the surplus alone, as merchant_came_too_much does,
  // and makes clear that the extra belongs to the customer.
  merchant_got_too_much: ({ amount }: Values<'amount'>) => `Sono arrivati ${amount} di troppo. Restano al cliente.`,
  // Here the amount is everything that arrived, not the surplus or the gap: 7 if 7 of 10 came
  // before the payment closed. Placing it after a colon spares the sentence from agreeing with it
  // in number.
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `Il pagamento è stato chiuso prima che arrivasse l'importo intero. Quello che è arrivato resta al cliente: ${amount}.`,
  // The payer's version of merchant_got_too_late, with the same amount but ending in "your
  // wallet". Mixing up the two would tell a merchant that the customer's coins are theirs.
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `Il pagamento è stato chiuso prima che arrivasse l'importo intero. Quello che è arrivato è andato nel tuo wallet: ${amount}.`,
  merchant_payment_pending: 'In attesa del tuo pagamento',
  merchant_payment_confirmed: 'In attesa del tuo pagamento',
  merchant_payment_pre_processing: 'Il tuo pagamento è in viaggio',
  merchant_payment_processing: 'Il tuo pagamento è in viaggio',
  merchant_payment_completed: 'Pagato',
  merchant_payment_cancelled: 'Questo pagamento è stato annullato',
  merchant_pay_after_all:
    'Vuoi pagare lo stesso? Chiedi al negozio un nuovo pagamento: puoi usare le cripto nel tuo wallet.',
  merchant_open_wallet: 'Apri il tuo wallet',
  merchant_price: 'Prezzo',
  merchant_paid_with: 'Pagato con',
  merchant_payment_number: 'Numero del pagamento',
  merchant_payment_time: 'Creato',
  merchant_time_left: 'Tempo rimasto per pagare',
  select_payment_method: 'Come vuoi pagare?',
  select_coin_to_pay: 'Con quale cripto paghi?',
  select_coin_to_deposit: 'Quale cripto depositi?',
  kyc_now: 'Verifica ora',
  account_verification_need: 'Prima verifica il tuo account',
  swap_rate: 'Cambio',
  checking: 'Controllo in corso',
  otherwise: 'Oppure',
  payment_information: 'Dettagli del pagamento',
  order_information: 'Il tuo ordine',
  pending_payment_resume_title: 'Completa il tuo pagamento',
  receiver: 'Destinatario',
  merchant_pay: 'Paga',
  merchant_amount_missing: 'Inserisci un importo.',
  merchant_payment_message: 'Messaggio per il destinatario (facoltativo)',
  merchant_quantity_wrong: 'Inserisci quanti ne vuoi, per esempio 2.',

  // Payments and invoices
  payments: 'Pagamenti',
  no_payment: 'Ancora nessun pagamento qui.',
  view_details: 'Vedi i dettagli',
  download_charge_history_notice: 'Ti invieremo per email i pagamenti conclusi di questo periodo.',
  create_new_invoice: 'Nuova fattura',
  create_invoice_successfully: 'La tua fattura è stata inviata.',
  merchant_invoices: 'Fatture',
  merchant_invoice: 'Fattura',
  merchant_invoice_payer: 'Chi deve pagare? Nome utente o indirizzo email',
  merchant_invoice_payer_missing: 'Inserisci un nome utente o un indirizzo email.',
  merchant_invoice_description: 'Per che cosa è? (facoltativo)',
  merchant_send_invoice: 'Invia fattura',
  merchant_check_amount:
    "Controlla l'importo prima di consegnare qualsiasi cosa. Chi paga con un link può cambiare quanto chiede.",
  merchant_payer: 'Chi paga',

  // A merchant's products and profile
  products: 'Prodotti',
  add_product_successfully: 'Il tuo prodotto è stato aggiunto.',
  update_product_successfully: 'Le tue modifiche sono state salvate.',
  merchant_profile: 'Profilo esercente',
  logo: 'Logo',
  uploaded_file: 'Il tuo file',
  preferred_payment_options_field_label: 'Modi di pagare',
  preferred_payment_options_field_description:
    'I tuoi clienti possono scegliere fra questi. Non sceglierne nessuno per offrirli tutti.',
  merchant_all_ways: 'Tutti',
  vantorix_coin_wallet: 'Wallet Vantorix',
  deposit_coin: 'Da un altro wallet',
  merchant_your_shop: 'Il tuo negozio',
  merchant_settings: 'Impostazioni del tuo negozio',
  merchant_timeline_7d: '7 giorni',
  merchant_timeline_30d: '30 giorni',
  merchant_timeline_90d: '90 giorni',
  merchant_new_product: 'Nuovo prodotto',
  merchant_edit_product: 'Modifica prodotto',
  merchant_add_product: 'Aggiungi prodotto',
  merchant_product: 'Prodotto',
  merchant_product_name: 'Nome',
  merchant_product_name_missing: 'Inserisci un nome che i tuoi clienti riconosceranno.',
  merchant_product_price_missing: 'Inserisci un prezzo maggiore di 0.',
  merchant_product_description: 'Descrizione (facoltativo)',
  merchant_product_since: 'Aggiunto',
  merchant_product_link: 'Per i tuoi clienti',
  merchant_product_link_guide:
    'Invia questo link o stampa il codice. I tuoi clienti ordinano e pagano nella pagina che si apre.',
  merchant_shop_link: 'Fatti pagare con il tuo nome',
  merchant_shop_link_guide:
    "I tuoi clienti scansionano questo codice alla cassa, o aprono il link, e inseriscono loro l'importo.",

  // Becoming a merchant
  website_url: 'Sito web',
  website_url_field_description: 'Dove ti trovano i tuoi clienti',
  business_location: 'Paese della tua attività',
  business_certificate: "Certificato dell'attività",
  describe_further_about_your_business: 'Cosa vendi, e a chi?',
  create_merchant_registration_request_successfully: 'Abbiamo ricevuto la tua registrazione.',
  merchant_registration_title: 'Diventa esercente',
  merchant_registration_intro: "Parlaci della tua attività. Puoi ricevere pagamenti appena l'avremo approvata.",
  merchant_registration_send: 'Invia registrazione',
  merchant_website_missing: 'Inserisci un indirizzo, come shop.com.',
  merchant_phone_missing: 'Inserisci un numero di telefono a cui possiamo chiamarti.',
  merchant_location_missing: 'Scegli il paese della tua attività.',
  merchant_location_closed: 'Le attività di questo paese non possono ancora ricevere pagamenti.',
  merchant_choose_country: 'Scegli un paese',
  merchant_certificate_missing: 'Carica il certificato della tua attività.',
  enterNumber: 'Numero di telefono',
  merchant_registration_result: 'La tua registrazione',
  merchant_registration_pending: 'Stiamo controllando la tua attività. Ti avviseremo appena sapremo di più.',
  merchant_registration_approved: 'Ora puoi ricevere pagamenti.',
  merchant_registration_rejected:
    'La tua attività non può ancora ricevere pagamenti. Puoi cambiare i tuoi dati e registrarti di nuovo.',
  merchant_open_dashboard: 'Apri il tuo negozio',
  merchant_register_first:
    'È per i negozi che abbiamo approvato. Registra il tuo, o guarda a che punto è la tua registrazione.',
  merchant_leave_form: 'Esci senza salvare',
  merchant_register_again: 'Registrati di nuovo',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description: 'Ricevi pagamenti in criptovalute da clienti ovunque, e vedi arrivare ogni pagamento.',
  payment_gateway_subheading: 'Un solo account per ogni modo di vendere',
  payment_gateway_subheading_description: 'Sul tuo sito, con una pagina di pagamento per ogni prodotto, o con fattura.',
  vantorix_pay_supports_coins_section_heading: 'I tuoi clienti scelgono la cripto',
  vantorix_pay_supports_coins_section_subheading: 'Tu ricevi USDT, o la cripto in cui hai fissato il prezzo.',
  integration: 'Aggiungilo al tuo negozio',
  integration_description: 'Scegli quello che si adatta al tuo modo di vendere.',
  common_questions: 'Domande comuni',
  merchant_watch_video: 'Guarda come funziona',
  merchant_gain_live: 'Vedi arrivare i soldi',
  merchant_gain_live_description:
    'Il tuo elenco dei pagamenti è in tempo reale: sai di aver ricevuto i soldi mentre il cliente è ancora lì.',
  merchant_gain_product: 'Vendi senza un sito',
  merchant_gain_product_description: 'Ogni prodotto ha la sua pagina. Invia il link, o stampa il codice.',
  merchant_gain_money: 'Fissa i prezzi nella tua valuta',
  merchant_gain_money_description:
    'Sul tuo sito, un prezzo nella tua valuta diventa la giusta quantità di cripto quando il cliente paga.',
  merchant_gain_invoice: 'Invia fatture',
  merchant_gain_invoice_description: "Per i clienti con un account Vantorix: basta il nome utente o l'indirizzo email.",
  merchant_integration_api: 'Collega il tuo sito',
  merchant_integration_plugin: 'Aggiungi un pulsante di pagamento',
  pg_faq_1_question: "Cos'è Vantorix Pay?",
  pg_faq_2_question: 'Chi può ricevere pagamenti?',
  pg_faq_3_question: 'Cosa serve ai miei clienti?',
  pg_faq_3_answer:
    "Un account Vantorix e, per gli importi più alti, l'identità verificata. Pagano con le cripto che hanno, le comprano mentre pagano, o le inviano da un altro wallet.",
  pg_faq_4_question: 'Quando ho i soldi?',
  pg_faq_4_answer: 'Appena un pagamento è concluso, le sue cripto sono nel tuo wallet Vantorix.',
};
