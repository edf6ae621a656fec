/*
 * Holds the Swedish wording for Vantorix Pay, for the shop that registers, sells and sends
 * invoices as well as for the customer who pays. Short messages with values are functions
 * returning strings, longer ones with links, lists or paragraphs return markup, and fixed texts
 * are plain strings. Nothing is worked out here: the caller decides which state a payment is in,
 * picks the matching entry and passes finished amounts. Several payment events have two entries,
 * with merchant_came_ speaking to the payer and merchant_got_ to the shop, so choosing the wrong
 * one addresses the wrong person.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * Keys are matched letter by letter and do not share one style: 'Stay here' contains a space, so
 * it needs quotes here and brackets when read, and enterNumber is in camel case. Renaming one to
 * fit the others would break its lookup.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      Tryck på <VText>{registerLink}</VText> för att registrera dig som handlare och sälja dina produkter på nätet.{' '}
      <VText>{landingPage}</VText>
    </VText>
  ),
  // Both values are placed as visible content and nothing here gives them a target, so the caller
  // has to pass finished links with their own text. The comma between them belongs to this
  // sentence.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      Ta betalt på din egen webbplats med <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  // The explicit space separates the link from the words before it. The line breaks inside the
  // link are dropped by JSX, so the clickable text begins and ends exactly with the words
  // "villkoren för handlare".
  agree_with_merchant_terms_of_use: () => (
    <VText>
      Jag godkänner{' '}
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        villkoren för handlare
      </ExternalLink>
    </VText>
  ),
  // The items are text to read and carry no value or handler, so editing one changes the
  // explanation and not the choice it explains. "Annat" stands last, as the place for a business
  // that fits none of the others.
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>Nätbutik</Li>
        <Li>Internettjänster</Li>
        <Li>Turism, resor och uthyrning</Li>
        <Li>Företagstjänster</Li>
        <Li>Spel om pengar</Li>
        <Li>Datorspel</Li>
        <Li>Marknadsföring och utveckling på nätet</Li>
        <Li>Annat</Li>
      </Ul>
    </VText>
  ),
  // Explains the other business type in the same way, but has no "Annat" item. A new kind of
  // crypto business therefore needs a line of its own.
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>Decentraliserad finans</Li>
        <Li>NFT</Li>
        <Li>Kryptobörs</Li>
      </Ul>
    </VText>
  ),
  payments_and_invoices_description: () => (
    <VText>
      Ta emot kryptobetalningar med allt som Vantorix Pay erbjuder. Registrera dig som handlare{' '}
      <ExternalLink href="/vantorix_pay">här</ExternalLink>.
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      Läs våra{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        vanliga frågor
      </ExternalLink>
      . Kontakt:
    </VText>
  ),
  // The country follows the preposition "i", so it has to be a name that can stand there, such as
  // "Norge", and not a country code. The first link opens a new tab, and noopener keeps the opened
  // page from reaching back to this one through window.opener. The mail address is both target and
  // visible text, which lets the reader copy it if no mail program opens.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Vantorix Pay finns inte i {country} än. Läs{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        den här artikeln
      </ExternalLink>
      &nbsp;för att veta mer, eller skriv till{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>&nbsp;om du har frågor.
    </VText>
  ),
  // The two explicit newlines give a blank row: the first ends the sentence's row and the second
  // makes the empty one. The typed line breaks between them add nothing, so taking one newline
  // away would pull the link up directly under the sentence.
  no_invoice: () => (
    <VText>
      Lär dig skapa och skicka kryptofakturor.{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">Mer information</ExternalLink>
    </VText>
  ),
  no_product: () => (
    <VText>
      Lär dig ta emot kryptobetalningar för dina produkter.{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">
        Mer information
      </ExternalLink>
    </VText>
  ),
  // The full stop after the first link begins a new source line, yet no gap shows before it,
  // because JSX removes the break. The comma after the mail address has to stay directly behind
  // the closing tag for the same sentence to read on correctly.
  common_questions_description: () => (
    <VText>
      Svar på vanliga frågor hittar du{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        här
      </ExternalLink>
      . Gäller det något annat, skriv till{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>, så hjälper vi dig.
    </VText>
  ),
  // Names three ways to be paid: on a website, with a page for a product, or by invoice.
  // payment_gateway_subheading_description lists the same three, so a way that is added or dropped
  // has to be changed in both texts.
  pg_faq_1_answer: () => (
    <VText>
      Med Vantorix Pay kan ditt företag ta emot kryptobetalningar: på din webbplats, med en betalsida för varje produkt,
      eller med faktura. Läs mer i{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">den här artikeln</ExternalLink>.
    </VText>
  ),
  // The conditions named here return as messages in the registration form: merchant_phone_missing,
  // merchant_certificate_missing and merchant_location_closed. If a condition changes, the answer
  // and the form text have to change together, or the reader prepares the wrong papers.
  pg_faq_2_answer: () => (
    <VText>
      Företag som vi har godkänt. Du behöver ett Vantorix-konto på nivå 1 eller högre (verifiera ditt telefonnummer för
      att nå den) och ditt registreringsbevis. Registrera dig{' '}
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">här</ExternalLink>&nbsp;för att bli
      handlare. Vantorix Pay finns bara i länder där kryptobetalningar är lagliga.
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>Det finns tre sätt att betala. Alla butiker tar inte emot alla.</VText>
      </P>
      {'\n'}
      {'\n'}
      <P>
        <VText bold>1: Köp krypto</VText>
      </P>
      {'\n'}
      <P>
        Köp den kryptovaluta som butiken vill ha. Så snart du har fått den använder vi den för att göra betalningen.
      </P>
      {'\n'}
      {'\n'}
      <P>
        <VText bold>2: Vantorix-plånbok</VText>
      </P>
      {'\n'}
      <P>
        Betala med krypto du redan har. Om butiken vill ha en annan kryptovaluta byter vi din, och du betalar
        bytesavgiften.
      </P>
      {'\n'}
      {'\n'}
      <P>
        <VText bold>3: Från en annan plånbok</VText>
      </P>
      {'\n'}
      <P>
        Sätt in krypto i din Vantorix-plånbok för betalningen. Om butiken vill ha en annan kryptovaluta byter vi din,
        och du betalar bytesavgiften.
      </P>
    </VText>
  ),
  // The currency is used twice, once as the unit and once as the first half of a compound word, so
  // it has to be a bare code. With 0.01 and BTC the text reads "0.01 BTC från din BTC-plånbok". An
  // amount that already carried its unit would show it twice.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      Vi drar <VText bold>{coin_amount}</VText>&nbsp;{coin_currency} från din {coin_currency}-plånbok för att göra
      betalningen.
    </VText>
  ),
  // Belongs under pending_payment_resume_title. The reference is put in as it comes and is what
  // lets a customer with several payments tell which one is unfinished.
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `Betalningen ${pendingChargeRef} är inte klar än. Fortsätt där du var.`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `Välj en annons från en annan användare och köp eller sälj Bitcoin för ${currencyName}. Vantorix låser säljarens Bitcoin tills betalningen är bekräftad.`,
  // The visible text is built from siteName(), while the target is a path within the site. A
  // changed name shows up in the text by itself, but a changed route has to be edited in both the
  // text and the target. The comma on the line after the link continues the sentence without a
  // gap.
  common_questions_item_4_content: () => (
    <VText>
      För att investera i andra kryptovalutor än Bitcoin går du till{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>
      , väljer en kryptovaluta, anger ett belopp och skapar din investering. Följ den på Min sida och avsluta den när du
      vill.
    </VText>
  ),
  // Uses two names for the same money: currency goes into the compound with "-plånbok" and suits a
  // code, while currencyName stands alone as the object of the verbs. With EUR and "euro" it reads
  // "en EUR-plånbok" and then "sätta in euro".
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      Ja. Med en {currency}-plånbok på Vantorix kan du sätta in {currencyName}, och ta ut {currencyName} till ditt
      lokala bankkonto. Följ stegen för att sätta in och ta ut {currencyName}{' '}
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        här
      </ExternalLink>
      .
    </VText>
  ),
  // The points carry no numbers in their text; the order comes from their place in the list, so
  // they can be moved without renumbering. The coin's name appears in the first and the last
  // point, the second time after "dina", so it has to read well there too. The 5 seconds and the
  // 100,000 customers are fixed wording.
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Därför är det här plånboken för dig:
      <Ol>
        <Li>Klar på 5 sekunder: ange din e-postadress och börja ta emot {coin} genast.</Li>
        <Li>Gjord för nybörjare.</Li>
        <Li>Beprövad av 100,000 Vantorix-kunder.</Li>
        <Li>Säker: slå på en autentiseringsapp för att skydda dina {coin} ännu bättre.</Li>
      </Ol>
    </VText>
  ),
  check_again: 'Kontrollera igen',
  login_required_before_making_payment: 'Logga in eller skapa ett konto för att göra betalningen.',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `Gå till ${url}`,
  'Stay here': 'Stanna här',
  // The amount arrives with its formatting and unit, since nothing is added to it here. The colour
  // is set on the outer element and the weight on the inner one, so both apply to the amount and
  // neither to the rest. The promise is limited to a first trade made for this very payment.
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      Få{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>
      &nbsp;i återbäring om din första affär är för den här betalningen.
    </VText>
  ),
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Sätt in ${coin_currency}`,
  // "Ovan" points at a wallet shown above, so this message has to be placed below it on the page.
  // It asks the payer not to send again because the first transfer may still be on its way, and a
  // second one would then arrive as well.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `Ingen ny insättning har kommit till ${currency}-plånboken ovan än. En överföring kan ta en stund, så skicka den inte igen. Om den inte dyker upp, kontakta kundtjänst.`,
  // Covers a payment that is too small to be sent in as a deposit. If the price is 3 USDT and the
  // smallest deposit is 5 USDT, waiting does not help, so the payer is pointed to another currency
  // or way of paying.
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `Betalningen är mindre än den minsta ${currency}-insättningen. Välj en annan valuta eller ett annat betalningssätt.`,
  // The limit applies to one payment, and the amount has to bring its currency. With a limit of
  // 500 USDT and a price of 1,200 USDT, the shop would need to split it into at least three
  // payments: 500, 500 and 200.
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `Du kan betala upp till ${amount} i en betalning. Be butiken dela upp den i flera betalningar, eller skriv till kundtjänst.`,
  // level is the one to reach, not the one the customer has. Someone at level 1 who needs level 2
  // should see 2.
  account_verification_need_message: ({ level }: Values<'level'>) =>
    `Verifiera ditt konto upp till nivå ${level} för att fortsätta.`,
  // Begins with a small letter because it continues a line, so it needs an amount or other text in
  // front of it. source_coin is what the payer gives and destination_coin what it becomes: BTC and
  // USDT give "byta BTC till USDT". The parameter names them in the opposite order, which has no
  // effect as they are taken by name.
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `inklusive avgiften för att byta ${source_coin} till ${destination_coin}`,
  // Starts with the same word as merchant_pay_amount, but this one says who is paid and the other
  // how much. A mix-up would still give a readable text.
  merchant_pay_to: ({ name }: Values<'name'>) => `Betala ${name}`,
  merchant_is_verified: 'Verifierad handlare',
  merchant_is_not_verified: 'Vi har inte kontrollerat den här handlaren. Betala bara om du vet vem det är.',
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `Betala ${amount}`,
  merchant_vantorix_coin_wallet: 'Vantorix-plånbok',
  merchant_buy_coin: 'Köp krypto nu',
  merchant_deposit_coin: 'Från en annan plånbok',
  merchant_network_fee: 'Nätverksavgift, betalas av mottagaren',
  merchant_receives: 'Mottagaren får',
  // Explains two outcomes: coins that come in time are passed on without the customer returning,
  // and coins that come too late stay in the customer's wallet while the shop goes unpaid. The
  // second has to remain in the text, because a completed purchase of coins is not yet a completed
  // payment.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `Så snart du har fått din krypto använder vi den för att betala ${name}. Du behöver inte komma tillbaka för det. Krypto som kommer för sent stannar i din plånbok, och ${name} får inte betalt.`,
  merchant_partner_offers: 'Köp av en partner',
  merchant_send_exactly: 'Skicka exakt',
  // Says that nothing has been drawn, so it must not be shown once the wallet has been charged.
  // The amount is the whole new price and not the difference: when 20.00 has become 20.40, the
  // caller passes 20.40.
  merchant_price_changed: ({ amount }: Values<'amount'>) =>
    `Kursen ändrades innan du bekräftade. Inget har dragits. Nu betalar du ${amount}.`,
  // The unit is added here, so the value is a bare number of seconds: 15 gives "Ny kurs om 15 s".
  // A running countdown needs a new call for each new number.
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `Ny kurs om ${seconds} s`,
  // Gives two pieces of advice, and the order matters. Whoever has already sent coins is told
  // first to wait and not pay again; the advice to choose another way is meant for those who have
  // sent nothing.
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `Det går inte att sätta in ${coin} just nu. Om du har skickat något som inte har kommit fram än, vänta på det och betala inte igen. Om inte, gå tillbaka och välj ett annat sätt att betala.`,
  merchant_coin_sent: 'Jag har skickat kryptovalutan',
  merchant_other_way: 'Betala på ett annat sätt',
  merchant_keep_way: 'Fortsätt vänta',
  // Warns before the choice is made, with merchant_other_way and merchant_keep_way as the two
  // answers. The point is that coins already on their way are not lost but no longer pay the shop.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `Om du väljer ett annat sätt nu går krypto som kommer senare till din plånbok, och ${name} får inte längre betalt med den.`,
  // States the same consequence without the opening condition, so it fits when the other way is
  // already chosen. A change to the rule has to be made in both texts.
  merchant_coins_on_way: ({ name }: Values<'name'>) =>
    `Krypto som kommer senare går till din plånbok, och ${name} får inte längre betalt med den.`,
  // Speaks to the payer. For a price of 10 USDT with 8 USDT received, missing is 2 USDT: the
  // remainder, not the full price. Both values need their unit, as none is added here.
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `${received} har kommit och finns i din plånbok. Betalningen behöver ${missing} till.`,
  // amount is the surplus alone. If 12 USDT came for a price of 10 USDT, the caller passes 2 USDT;
  // passing 12 would tell the payer that the whole sum was too much.
  merchant_came_too_much: ({ amount }: Values<'amount'>) =>
    `${amount} mer än vad som behövs har kommit. Det gick till din plånbok.`,
  // The shop's view of merchant_came_too_little. It begins by saying that the payment is not made,
  // since the sum mentioned next is held by the customer and is not yet the shop's money.
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `Inte betalt än: kunden har ${received} redo och behöver ${missing} till.`,
  // The shop's view of merchant_came_too_much, with the same surplus as its value. The shop has no
  // claim on it and nothing to pay back, because it stays with the customer.
  merchant_got_too_much: ({ amount }: Values<'amount'>) =>
    `${amount} mer än vad som behövs har kommit. Kunden behåller det.`,
  // Here amount is what actually came before closing, neither the price nor the part that was
  // missing. With 8 of 10 USDT received, the shop reads that the customer keeps 8 USDT and so
  // knows that it got nothing.
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `Betalningen stängdes innan hela beloppet hade kommit. Kunden behåller de ${amount} som kom.`,
  // Tells the payer about the same closed payment and takes the same amount.
  // merchant_pay_after_all can follow it: the coins now in the wallet may be used for a new
  // payment, which the shop has to create first.
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `Betalningen stängdes innan hela beloppet hade kommit. De ${amount} som kom gick till din plånbok.`,
  merchant_payment_pending: 'Väntar på din betalning',
  merchant_payment_confirmed: 'Väntar på din betalning',
  merchant_payment_pre_processing: 'Din betalning är på väg',
  merchant_payment_processing: 'Din betalning är på väg',
  merchant_payment_completed: 'Betalt',
  merchant_payment_cancelled: 'Betalningen avbröts',
  merchant_pay_after_all:
    'Vill du fortfarande betala? Be butiken om en ny betalning: du kan använda kryptovalutan i din plånbok till den.',
  merchant_open_wallet: 'Öppna din plånbok',
  merchant_price: 'Pris',
  merchant_paid_with: 'Betalt med',
  merchant_payment_number: 'Betalningsnummer',
  merchant_payment_time: 'Skapad',
  merchant_time_left: 'Tid kvar att betala',
  select_payment_method: 'Hur vill du betala?',
  select_coin_to_pay: 'Vilken kryptovaluta betalar du med?',
  select_coin_to_deposit: 'Vilken kryptovaluta sätter du in?',
  kyc_now: 'Verifiera nu',
  account_verification_need: 'Verifiera ditt konto först',
  swap_rate: 'Kurs',
  checking: 'Kontrollerar',
  otherwise: 'Eller',
  payment_information: 'Betalningsuppgifter',
  order_information: 'Din beställning',
  pending_payment_resume_title: 'Slutför din betalning',
  receiver: 'Mottagare',
  merchant_pay: 'Betala',
  merchant_amount_missing: 'Ange ett belopp.',
  merchant_payment_message: 'Meddelande till mottagaren (valfritt)',
  merchant_quantity_wrong: 'Ange hur många du vill ha, till exempel 2.',

  // Payments and invoices
  payments: 'Betalningar',
  no_payment: 'Inga betalningar här än.',
  view_details: 'Visa detaljer',
  download_charge_history_notice: 'Vi mejlar dig periodens slutförda betalningar.',
  create_new_invoice: 'Ny faktura',
  create_invoice_successfully: 'Din faktura har skickats.',
  merchant_invoices: 'Fakturor',
  merchant_invoice: 'Faktura',
  merchant_invoice_payer: 'Vem ska betala? Användarnamn eller e-postadress',
  merchant_invoice_payer_missing: 'Ange ett användarnamn eller en e-postadress.',
  merchant_invoice_description: 'Vad gäller den? (valfritt)',
  merchant_send_invoice: 'Skicka faktura',
  merchant_check_amount:
    'Kontrollera beloppet innan du lämnar ut något. Den som betalar via en länk kan ändra vad den begär.',
  merchant_payer: 'Betalare',

  // A merchant's products and profile
  products: 'Produkter',
  add_product_successfully: 'Din produkt har lagts till.',
  update_product_successfully: 'Dina ändringar har sparats.',
  merchant_profile: 'Handlarprofil',
  logo: 'Logotyp',
  uploaded_file: 'Din fil',
  preferred_payment_options_field_label: 'Sätt att betala',
  preferred_payment_options_field_description: 'Dina kunder kan välja bland de här. Välj inget för att erbjuda alla.',
  merchant_all_ways: 'Alla',
  vantorix_coin_wallet: 'Vantorix-plånbok',
  deposit_coin: 'Från en annan plånbok',
  merchant_your_shop: 'Din butik',
  merchant_settings: 'Butikens inställningar',
  merchant_timeline_7d: '7 dagar',
  merchant_timeline_30d: '30 dagar',
  merchant_timeline_90d: '90 dagar',
  merchant_new_product: 'Ny produkt',
  merchant_edit_product: 'Ändra produkt',
  merchant_add_product: 'Lägg till produkt',
  merchant_product: 'Produkt',
  merchant_product_name: 'Namn',
  merchant_product_name_missing: 'Ange ett namn som dina kunder känner igen.',
  merchant_product_price_missing: 'Ange ett pris över 0.',
  merchant_product_description: 'Beskrivning (valfritt)',
  merchant_product_since: 'Tillagd',
  merchant_product_link: 'För dina kunder',
  merchant_product_link_guide:
    'Skicka länken eller skriv ut koden. Dina kunder beställer och betalar på sidan som öppnas.',
  merchant_shop_link: 'Få betalt med ditt namn',
  merchant_shop_link_guide: 'Dina kunder skannar koden i kassan, eller öppnar länken, och anger beloppet själva.',

  // Becoming a merchant
  website_url: 'Webbplats',
  website_url_field_description: 'Där dina kunder hittar dig',
  business_location: 'Företagets land',
  business_certificate: 'Registreringsbevis',
  describe_further_about_your_business: 'Vad säljer du, och till vem?',
  create_merchant_registration_request_successfully: 'Vi har fått din registrering.',
  merchant_registration_title: 'Bli handlare',
  merchant_registration_intro: 'Berätta om ditt företag. Du kan ta betalt så snart vi har godkänt det.',
  merchant_registration_send: 'Skicka registreringen',
  merchant_website_missing: 'Ange en adress, till exempel shop.com.',
  merchant_phone_missing: 'Ange ett telefonnummer där vi når dig.',
  merchant_location_missing: 'Välj företagets land.',
  merchant_location_closed: 'Företag i det här landet kan inte ta betalt än.',
  merchant_choose_country: 'Välj land',
  merchant_certificate_missing: 'Ladda upp företagets registreringsbevis.',
  enterNumber: 'Telefonnummer',
  merchant_registration_result: 'Din registrering',
  merchant_registration_pending: 'Vi granskar ditt företag. Vi hör av oss så snart vi vet mer.',
  merchant_registration_approved: 'Nu kan du ta betalt.',
  merchant_registration_rejected:
    'Vi kan inte låta ditt företag ta betalt än. Du kan ändra dina uppgifter och registrera dig igen.',
  merchant_open_dashboard: 'Öppna din butik',
  merchant_register_first:
    'Det här är för butiker som vi har godkänt. Registrera din, eller se hur det går med din registrering.',
  merchant_leave_form: 'Lämna utan att spara',
  merchant_register_again: 'Registrera igen',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description: 'Ta emot kryptobetalningar från kunder var som helst, och se varje betalning komma in.',
  payment_gateway_subheading: 'Ett konto för alla sätt du säljer på',
  payment_gateway_subheading_description: 'På din webbplats, med en betalsida för varje produkt, eller med faktura.',
  vantorix_pay_supports_coins_section_heading: 'Dina kunder väljer kryptovaluta',
  vantorix_pay_supports_coins_section_subheading: 'Du får USDT, eller den kryptovaluta som du har satt ditt pris i.',
  integration: 'Lägg till det i din butik',
  integration_description: 'Välj det som passar ditt sätt att sälja.',
  common_questions: 'Vanliga frågor',
  merchant_watch_video: 'Se hur det fungerar',
  merchant_gain_live: 'Se pengarna komma in',
  merchant_gain_live_description:
    'Din betalningslista uppdateras direkt: du vet att du har fått betalt medan kunden fortfarande är där.',
  merchant_gain_product: 'Sälj utan webbplats',
  merchant_gain_product_description: 'Varje produkt har en egen sida. Skicka länken, eller skriv ut koden.',
  merchant_gain_money: 'Sätt priser i din egen valuta',
  merchant_gain_money_description:
    'På din webbplats räknas priset i din valuta om till rätt mängd krypto när kunden betalar.',
  merchant_gain_invoice: 'Skicka fakturor',
  merchant_gain_invoice_description:
    'För kunder som har ett Vantorix-konto: deras användarnamn eller e-postadress räcker.',
  merchant_integration_api: 'Anslut din webbplats',
  merchant_integration_plugin: 'Lägg till en betalknapp',
  pg_faq_1_question: 'Vad är Vantorix Pay?',
  pg_faq_2_question: 'Vem kan ta betalt?',
  pg_faq_3_question: 'Vad behöver mina kunder?',
  pg_faq_3_answer:
    'Ett Vantorix-konto och, för större belopp, en verifierad identitet. De betalar med krypto de har, köper den medan de betalar, eller skickar den från en annan plånbok.',
  pg_faq_4_question: 'När har jag pengarna?',
  pg_faq_4_answer: 'Så snart en betalning är slutförd finns kryptovalutan i din Vantorix-plånbok.',
};
