/*
 * Holds the Hausa wording for shops that take crypto payments and for the people who pay them,
 * from registration through checkout to invoices and products. Fixed texts are plain strings,
 * texts with a value dropped in are functions that return a string, and texts with links, lists or
 * bold parts are functions that return elements. The caller passes the inserted parts already
 * worded, and the shared contact and help addresses are fetched by helper calls when a text is
 * built. No entry reads another or keeps state, so their order is only grouping. Several payment
 * statuses share one wording, so the shown text can't be used to tell statuses apart.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * The type is derived from the English table, which is imported as a type alone, so the import
 * vanishes at build time and this module loads no English text. Keys are lookup names even when
 * they read like a sentence, as 'Stay here' does: translate the value and leave the key as it is.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      Ku danna <VText>{registerLink}</VText> don yin rijista a matsayin merchant ku sayar da kayanku online.{' '}
      <VText>{landingPage}</VText>
    </VText>
  ),
  // Both links arrive as finished elements, so their wording and targets belong to the caller.
  // Only the comma and space between them are fixed here; a caller that passes an empty second
  // link would leave the sentence ending in a comma.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      Ku karɓi biya a website ɗinku da <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  // Takes no values but is still a function, because its text holds an element: each call builds a
  // fresh one. The explicit {' '} before the link is needed because JSX drops white space that
  // contains a line break, and without it the link would stick to the word before it.
  agree_with_merchant_terms_of_use: () => (
    <VText>
      Na yarda da{' '}
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        sharuɗɗan merchants
      </ExternalLink>
    </VText>
  ),
  // The items are display text only and carry no id or value, so nothing here ties a line to what
  // a form stores. Reordering or rewording them changes just what the reader sees.
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>Shagon online</Li>
        <Li>Ayyukan intanet</Li>
        <Li>Yawon buɗe ido, tafiya da haya</Li>
        <Li>Ayyuka ga kamfanoni</Li>
        <Li>Caca</Li>
        <Li>Wasanni</Li>
        <Li>Tallace-tallace da gina website</Li>
        <Li>Wani abu dabam</Li>
      </Ul>
    </VText>
  ),
  // Built like the e-commerce list above. The first item explains the idea in Hausa and keeps the
  // English term in brackets, so a reader who knows only one of the two can still recognise it.
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>Harkar kuɗi ba tare da banki ba (decentralised finance)</Li>
        <Li>NFT</Li>
        <Li>Kasuwar crypto</Li>
      </Ul>
    </VText>
  ),
  // The full stop stands right after the closing link tag, outside the link and with no space
  // before it. Moving it to a line of its own would still be fine, since JSX trims the line break,
  // but an added {' '} would show as a gap.
  payments_and_invoices_description: () => (
    <VText>
      Ku karɓi biya da crypto ta duk hanyoyin da Vantorix Pay yake da su. Ku yi rijista a matsayin merchant{' '}
      <ExternalLink href="/vantorix_pay">a nan</ExternalLink>.
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      Ku karanta{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        FAQ
      </ExternalLink>{' '}
      ɗinmu. Ku tuntuɓi:
    </VText>
  ),
  // The contact address is fetched twice, once for the mailto target and once for the visible
  // text, so the reader sees the same address that the link opens. The forum link asks for a new
  // tab, which leaves the current page in place, and noopener keeps the opened page from reaching
  // back through window.opener. The country goes in after 'a', meaning 'in', so it has to be a
  // name that reads well in mid-sentence.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Babu Vantorix Pay a {country} tukuna. Ku karanta{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        wannan rubutu
      </ExternalLink>{' '}
      don ƙarin bayani, ko ku rubuto wa{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink> idan kuna da tambaya.
    </VText>
  ),
  // The line breaks are written as '\n' expressions because JSX folds breaks in the source away.
  // Two in a row put an empty line between the sentence and the link, provided the element around
  // them is styled to keep line breaks.
  no_invoice: () => (
    <VText>
      Ku koyi yadda ake yin invoice na crypto da tura shi.{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">Ƙarin bayani</ExternalLink>
    </VText>
  ),
  // Shares the layout of no_invoice: a sentence, an empty line, then the link with no closing full
  // stop. Keep the two alike if the spacing changes.
  no_product: () => (
    <VText>
      Ku koyi yadda ake karɓar biya da crypto don kayanku.{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">Ƙarin bayani</ExternalLink>
    </VText>
  ),
  // The full stop sits on its own source line after the first link. JSX trims the break and
  // indentation around it, so it still lands directly against the link, and the space after it
  // survives because it is on the same line as the next word.
  common_questions_description: () => (
    <VText>
      Za ku ga amsoshin tambayoyin da ake yawan yi{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        a nan
      </ExternalLink>
      . Idan wani abu ne dabam, ku rubuto wa{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>, za mu taimaka muku.
    </VText>
  ),
  // Pairs with the string pg_faq_1_question further down. Answers 1 and 2 are functions because
  // they contain links, while answers 3 and 4 are plain strings, so code that walks through the
  // questions has to cope with both forms.
  pg_faq_1_answer: () => (
    <VText>
      Vantorix Pay yana sa kasuwancinku ya karɓi biya da crypto: a website ɗinku, da shafin biya na kowane kaya, ko ta
      invoice. Ku ƙara karantawa a <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">wannan rubutu</ExternalLink>.
    </VText>
  ),
  // The conditions are part of the wording, not values passed in: level 1 or higher, a confirmed
  // phone number, a registration paper and a country whose law allows crypto payment. If one of
  // these rules changes, this sentence must be edited by hand.
  pg_faq_2_answer: () => (
    <VText>
      Kamfanonin da muka amince da su. Kuna buƙatar account ɗin Vantorix na level 1 ko sama da haka (ku tabbatar da
      lambar wayarku don kai shi) da takardar rijistar kasuwancinku. Ku yi rijista{' '}
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">a nan</ExternalLink> don zama merchant.
      Vantorix Pay yana aiki ne kawai a ƙasashen da doka ta yarda da biya da crypto.
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>Akwai hanyoyin biya 3. Ba kowane shago yake karɓar su duka ba.</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1: Sayi coin</VText>
      </P>
      {'\n'}
      <P>Ku sayi coin ɗin da shagon yake so. Da zarar kun same shi, za mu yi amfani da shi don wannan biya.</P>
      {'\n\n'}
      <P>
        <VText bold>2: Wallet ɗin Vantorix</VText>
      </P>
      {'\n'}
      <P>
        Ku biya da coin da kuke da shi. Idan shagon yana son wani coin, za mu musanya naku, ku kuma za ku biya cajin
        musaya.
      </P>
      {'\n\n'}
      <P>
        <VText bold>3: Daga wani wallet</VText>
      </P>
      {'\n'}
      <P>
        Ku saka coin a wallet ɗinku na Vantorix don wannan biya. Idan shagon yana son wani coin, za mu musanya naku, ku
        kuma za ku biya cajin musaya.
      </P>
    </VText>
  ),
  // The currency is placed twice, first as the unit of the amount and then as the name of the
  // wallet it leaves, so both always agree. With 0.5 and BTC it reads 'Za mu cire 0.5 BTC daga
  // wallet ɗinku na BTC don wannan biya.' Only the amount is bold.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      Za mu cire <VText bold>{coin_amount}</VText> {coin_currency} daga wallet ɗinku na {coin_currency} don wannan biya.
    </VText>
  ),
  // Returns a string, so it takes Values and not Nodes: an element put into a template literal
  // would come out as '[object Object]'. The same holds for the other entries here that build
  // their text with backticks. A reference of A12 gives 'Ba a gama biyan A12 ba tukuna', under the
  // heading in pending_payment_resume_title.
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `Ba a gama biyan ${pendingChargeRef} ba tukuna. Ku ci gaba daga inda kuka tsaya.`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `Ku zaɓi tallan wani mai ciniki, ku sayi Bitcoin ko ku sayar da shi da ${currencyName}. Vantorix yana kulle Bitcoin ɗin mai sayarwa har sai an tabbatar da biyan kuɗin.`,
  // The visible address is put together from the site name and a typed '/invest', separately from
  // the link's own href. Change the path in both places, or the reader will see one address and be
  // taken to another.
  common_questions_item_4_content: () => (
    <VText>
      Don zuba jari a altcoins, ku je{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>
      , ku zaɓi coin, ku rubuta adadi, ku saka jarinku. Ku bi shi a shafinku, ku rufe shi duk lokacin da kuke so.
    </VText>
  ),
  // The two values are not interchangeable: currency labels the wallet, while currencyName is the
  // money paid in and out and appears three times. With NGN and naira, the text speaks of the NGN
  // wallet and of adding and withdrawing naira. The help article is requested with 'en' although
  // the text around it is Hausa, and both that language and the article number are fixed here.
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      Eh. Da wallet ɗin Vantorix na {currency} za ku iya saka {currencyName}, kuma ku cire {currencyName} zuwa account
      ɗin bankinku na gida. Don saka da cire {currencyName}, ku bi matakan da ke{' '}
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        nan
      </ExternalLink>
      .
    </VText>
  ),
  // Despite its name this gives reasons for choosing the wallet, not steps to follow. The list is
  // numbered, so moving an item changes the number shown beside it. The coin appears in the first
  // and last items, and the figures of 5 seconds and 100,000 customers are fixed wording that no
  // value updates.
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Me ya sa wannan wallet ya dace da ku:
      <Ol>
        <Li>A shirye cikin sakan 5: ku rubuta adireshin email ɗinku, ku fara karɓar {coin} nan take.</Li>
        <Li>An yi shi don masu koyo.</Li>
        <Li>Kwastomomin Vantorix 100,000 sun gwada shi.</Li>
        <Li>Yana da tsaro: ku kunna app ɗin authenticator don ƙara kare {coin} ɗinku.</Li>
      </Ol>
    </VText>
  ),
  check_again: 'Sake dubawa',
  login_required_before_making_payment: 'Ku shiga ko ku buɗe account don yin wannan biya.',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `Je ${url}`,
  'Stay here': 'Zauna a nan',
  // The amount is wrapped twice because colour and weight are set on separate elements: the outer
  // one marks it as a success and the inner one makes it bold. The explicit spaces on both sides
  // keep it apart from the words around it. The offer is worded as conditional, for a first trade
  // made for this very payment.
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      Ku samu cashback na{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>{' '}
      idan cinikinku na farko don wannan biya ne.
    </VText>
  ),
  // The coin follows the verb unchanged, so USDT gives 'Saka USDT'. Use this when the coin is
  // known; select_coin_to_deposit is the question for when it is still to be chosen.
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Saka ${coin_currency}`,
  // The text speaks of the wallet 'da ke sama', the one above, so it reads correctly only when
  // shown below that wallet. It tells the reader not to send again because the first transfer may
  // still be on its way, and a second one would then arrive on top of it.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `Babu sabon abu da ya shiga wallet na ${currency} da ke sama tukuna. Turawa za ta iya ɗaukar lokaci, don haka kada ku sake turawa. Idan bai iso ba har yanzu, ku tuntuɓi customer care.`,
  // Names the currency but not the minimum itself, so the caller has no figure to format. The way
  // out it offers is another coin or another way to pay, not a larger amount.
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `Wannan biya bai kai mafi ƙarancin saka ${currency} ba. Ku zaɓi wani coin ko wata hanyar biya.`,
  // The amount is the most that can be paid in one go, not what the shop asked for. It needs its
  // unit already attached, because the text adds none: '500 USDT' reads as up to 500 USDT at a
  // time.
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `Za ku iya biyan har zuwa ${amount} a lokaci ɗaya. Ku ce wa shagon ya raba shi kashi-kashi, ko ku rubuta wa customer care.`,
  // The level is the one to reach, not the one the reader has now. Someone on level 1 who needs
  // level 2 should be shown 2.
  account_verification_need_message: ({ level }: Values<'level'>) =>
    `Don ci gaba, ku tabbatar da account ɗinku har zuwa level ${level}.`,
  // A fragment with a small first letter and no full stop, meant to follow something else such as
  // a price. The values are matched by name, so the sentence can put the source first: BTC as
  // source and USDT as destination give 'har da cajin musanya BTC zuwa USDT'.
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `har da cajin musanya ${source_coin} zuwa ${destination_coin}`,
  // Uses the same verb as merchant_pay_amount, but what follows here is who gets the money.
  // Passing an amount would still read as Hausa, so a mix-up between the two would be easy to
  // miss.
  merchant_pay_to: ({ name }: Values<'name'>) => `Biya ${name}`,
  merchant_is_verified: 'Merchant da aka tabbatar',
  merchant_is_not_verified: 'Ba mu duba wannan merchant ba. Kada ku biya sai idan kun san shi.',
  // The amount must carry its unit, as in '25 USDT', which gives 'Biya 25 USDT'.
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `Biya ${amount}`,
  merchant_vantorix_coin_wallet: 'Wallet ɗin Vantorix',
  merchant_buy_coin: 'Sayi coin yanzu',
  merchant_deposit_coin: 'Daga wani wallet',
  merchant_network_fee: 'Cajin network, mai karɓa ne yake biya',
  merchant_receives: 'Mai karɓa zai samu',
  // Makes two promises: coins that arrive in time are used for this payment without the reader
  // coming back, and late ones stay in the reader's wallet while the shop goes unpaid. The second
  // promise is repeated in merchant_other_way_note and merchant_coins_on_way, so the three must
  // keep saying the same.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `Da zarar kun samu coin ɗin, za mu yi amfani da shi don biyan ${name}. Ba sai kun dawo don haka ba. Coin da ya makara zai zauna a wallet ɗinku, kuma ba za a biya ${name} ba.`,
  merchant_partner_offers: 'Saya daga abokin hulɗa',
  merchant_send_exactly: 'Ku tura daidai',
  // The amount is the new price, since the sentence says what will be paid from now on. It also
  // states that nothing was taken, so it fits only when the change is noticed before any coin
  // leaves the wallet.
  merchant_price_changed: ({ amount }: Values<'amount'>) =>
    `Rate ya canja kafin ku tabbatar. Ba a cire komai ba. Yanzu za ku biya ${amount}.`,
  // The number comes after the noun and the noun keeps its form, so no separate singular is
  // needed: 1 gives 'sakan 1' and 30 gives 'sakan 30'.
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `Sabon rate cikin sakan ${seconds}`,
  // Covers two readers at once, since the text doesn't know whether a coin was sent before
  // deposits closed. Whoever has sent one is told to wait and not pay twice; whoever hasn't is
  // sent back to choose another way.
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `Ba za a iya saka ${coin} yanzu ba. Idan akwai wanda kuka tura kuma bai iso ba tukuna, ku jira shi kuma kada ku sake biya. Idan babu, ku koma baya ku zaɓi wata hanyar biya.`,
  merchant_coin_sent: 'Na tura coin ɗin',
  merchant_other_way: 'Biya ta wata hanya',
  merchant_keep_way: 'Ci gaba da jira',
  // A warning for before the choice, worded with 'if'. It explains what becomes of a coin already
  // on its way: it goes to the payer's wallet and no longer counts towards the shop.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `Idan kuka zaɓi wata hanya yanzu, coin da ya iso daga baya zai shiga wallet ɗinku, ba zai biya ${name} ba kuma.`,
  // The same outcome as the note above without the 'if', for when the other way is no longer just
  // a possibility. Change both together.
  merchant_coins_on_way: ({ name }: Values<'name'>) =>
    `Coin da ya iso daga baya zai shiga wallet ɗinku, ba zai biya ${name} ba kuma.`,
  // Addressed to the payer when part of the sum has come. The function does no arithmetic, so the
  // caller works out both figures: with 10 USDT due and 7 arrived, received is 7 USDT and missing
  // is 3 USDT.
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `${received} ya iso, yana wallet ɗinku. Wannan biya yana buƙatar ${missing} har yanzu.`,
  // The amount is the surplus alone, not the total that came. With 10 USDT due and 12 arrived,
  // pass 2 USDT.
  merchant_came_too_much: ({ amount }: Values<'amount'>) =>
    `An turo ƙarin ${amount} fiye da abin da ake buƙata. Ya shiga wallet ɗinku.`,
  // The shop's view of merchant_came_too_little, with the same two figures. It opens by saying
  // that the payment is not made yet, so the shop doesn't take a partial sum for a finished sale.
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `Ba a biya ba tukuna: kwastoma yana da ${received} a shirye, saura ${missing}.`,
  // The shop's view of merchant_came_too_much, again with the surplus alone. It says the extra
  // belongs to the customer; showing the payer's text here would tell the shop that the money had
  // gone into its own wallet.
  merchant_got_too_much: ({ amount }: Values<'amount'>) =>
    `An turo ƙarin ${amount} fiye da abin da ake buƙata. Na kwastoma ne.`,
  // For the shop, when the payment closed before the full sum was there. The amount is everything
  // that did arrive, not the part still lacking: if 7 of 10 USDT came, pass 7 USDT.
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `An rufe biyan kafin kuɗin su cika. ${amount} da ya iso na kwastoma ne.`,
  // The payer's view of the same event, with the same figure. In this group 'came' in the key
  // marks the text for the payer and 'got' the one for the shop, and picking the wrong one
  // misstates whose wallet holds the coins.
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `An rufe biyan kafin kuɗin su cika. ${amount} da ya iso ya shiga wallet ɗinku.`,
  merchant_payment_pending: 'Ana jiran ku biya',
  merchant_payment_confirmed: 'Ana jiran ku biya',
  merchant_payment_pre_processing: 'Kuɗin da kuka biya suna hanya',
  merchant_payment_processing: 'Kuɗin da kuka biya suna hanya',
  merchant_payment_completed: 'An biya',
  merchant_payment_cancelled: 'An soke wannan biya',
  merchant_pay_after_all:
    'Har yanzu kuna so ku biya? Ku nemi sabon biya daga shagon: za ku iya amfani da coin da ke wallet ɗinku.',
  merchant_open_wallet: 'Buɗe wallet ɗinku',
  merchant_price: 'Farashi',
  merchant_paid_with: 'An biya da',
  merchant_payment_number: 'Lambar biya',
  merchant_payment_time: 'An fara',
  merchant_time_left: 'Sauran lokacin biya',
  select_payment_method: 'Ta yaya kuke so ku biya?',
  select_coin_to_pay: 'Da wane coin za ku biya?',
  select_coin_to_deposit: 'Wane coin za ku saka?',
  kyc_now: 'Tabbatar yanzu',
  account_verification_need: 'Ku fara tabbatar da account ɗinku',
  swap_rate: 'Rate',
  checking: 'Ana dubawa',
  otherwise: 'Ko',
  payment_information: 'Bayanin biya',
  order_information: 'Odarku',
  pending_payment_resume_title: 'Ku gama biyanku',
  receiver: 'Mai karɓa',
  merchant_pay: 'Biya',
  merchant_amount_missing: 'Ku rubuta adadi.',
  merchant_payment_message: 'Saƙo ga mai karɓa (ba dole ba)',
  merchant_quantity_wrong: 'Ku rubuta guda nawa kuke so, kamar 2.',

  // Payments and invoices
  payments: 'Biyan kuɗi',
  no_payment: 'Babu wani biya a nan tukuna.',
  view_details: 'Duba bayani',
  download_charge_history_notice: 'Za mu turo muku jerin biyan da aka gama a wannan lokaci ta email.',
  create_new_invoice: 'Sabon invoice',
  create_invoice_successfully: 'An tura invoice ɗinku.',
  merchant_invoices: 'Invoices',
  merchant_invoice: 'Invoice',
  merchant_invoice_payer: 'Wa zai biya? Username ko adireshin email',
  merchant_invoice_payer_missing: 'Ku rubuta username ko adireshin email.',
  merchant_invoice_description: 'Na mene ne? (ba dole ba)',
  merchant_send_invoice: 'Tura invoice',
  merchant_check_amount:
    'Ku duba adadin kafin ku ba da kaya. Duk wanda yake biya ta link zai iya canja adadin da aka nema.',
  merchant_payer: 'Mai biya',

  // A merchant's products and profile
  products: 'Kaya',
  add_product_successfully: 'An saka kayanku.',
  update_product_successfully: 'An ajiye canje-canjenku.',
  merchant_profile: 'Profile ɗin merchant',
  logo: 'Logo',
  uploaded_file: 'Fayil ɗinku',
  preferred_payment_options_field_label: 'Hanyoyin biya',
  preferred_payment_options_field_description:
    'Kwastomominku za su iya zaɓa daga waɗannan. Kada ku zaɓi ko ɗaya idan kuna so a nuna duka.',
  merchant_all_ways: 'Duka',
  vantorix_coin_wallet: 'Wallet ɗin Vantorix',
  deposit_coin: 'Daga wani wallet',
  merchant_your_shop: 'Shagonku',
  merchant_settings: 'Saitunan shagonku',
  merchant_timeline_7d: 'kwana 7',
  merchant_timeline_30d: 'kwana 30',
  merchant_timeline_90d: 'kwana 90',
  merchant_new_product: 'Sabon kaya',
  merchant_edit_product: 'Gyara kaya',
  merchant_add_product: 'Saka kaya',
  merchant_product: 'Kaya',
  merchant_product_name: 'Suna',
  merchant_product_name_missing: 'Ku rubuta sunan da kwastomominku za su gane.',
  merchant_product_price_missing: 'Ku rubuta farashi sama da 0.',
  merchant_product_description: 'Bayani (ba dole ba)',
  merchant_product_since: 'An saka',
  merchant_product_link: 'Don kwastomominku',
  merchant_product_link_guide:
    'Ku tura wannan link ko ku buga code ɗin a takarda. Kwastomominku za su yi oda su biya a shafin da zai buɗe.',
  merchant_shop_link: 'A biya ku ta sunanku',
  merchant_shop_link_guide:
    'Kwastomominku za su yi scan ɗin wannan code a wurin biya, ko su buɗe link ɗin, su rubuta adadin da kansu.',

  // Becoming a merchant
  website_url: 'Website',
  website_url_field_description: 'Inda kwastomominku suke samun ku',
  business_location: 'Ƙasar kasuwancinku',
  business_certificate: 'Takardar rijistar kasuwanci',
  describe_further_about_your_business: 'Me kuke sayarwa, kuma ga wa?',
  create_merchant_registration_request_successfully: 'Mun karɓi rijistarku.',
  merchant_registration_title: 'Zama merchant',
  merchant_registration_intro: 'Ku gaya mana game da kasuwancinku. Za ku iya karɓar biya da zarar mun amince da shi.',
  merchant_registration_send: 'Tura rijista',
  merchant_website_missing: 'Ku rubuta adireshi kamar shop.com.',
  merchant_phone_missing: 'Ku rubuta lambar wayar da za mu iya samun ku.',
  merchant_location_missing: 'Ku zaɓi ƙasar kasuwancinku.',
  merchant_location_closed: 'Kamfanonin wannan ƙasa ba za su iya karɓar biya ba tukuna.',
  merchant_choose_country: 'Zaɓi ƙasa',
  merchant_certificate_missing: 'Ku ɗora takardar rijistar kasuwancinku.',
  enterNumber: 'Lambar waya',
  merchant_registration_result: 'Rijistarku',
  merchant_registration_pending: 'Muna duba kasuwancinku. Za mu sanar da ku da zarar mun san ƙari.',
  merchant_registration_approved: 'Yanzu za ku iya karɓar biya.',
  merchant_registration_rejected:
    'Ba za mu iya barin kasuwancinku ya karɓi biya ba tukuna. Za ku iya canja bayananku ku sake yin rijista.',
  merchant_open_dashboard: 'Buɗe shagonku',
  merchant_register_first:
    'Wannan na shagunan da muka amince da su ne. Ku yi rijistar naku, ko ku duba yadda rijistarku take.',
  merchant_leave_form: 'Fita ba tare da ajiyewa ba',
  merchant_register_again: 'Sake yin rijista',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description: "Ku karɓi biya da crypto daga kwastomomi a ko'ina, ku ga kowanne yana shigowa.",
  payment_gateway_subheading: 'Account ɗaya don duk hanyar da kuke sayarwa',
  payment_gateway_subheading_description: 'A website ɗinku, da shafin biya na kowane kaya, ko ta invoice.',
  vantorix_pay_supports_coins_section_heading: 'Kwastomominku suna zaɓar coin',
  vantorix_pay_supports_coins_section_subheading: 'Ku kuna karɓar USDT, ko coin ɗin da kuka saka farashi da shi.',
  integration: 'Ku saka shi a shagonku',
  integration_description: 'Ku zaɓi abin da ya dace da yadda kuke sayarwa.',
  common_questions: 'Tambayoyin da ake yawan yi',
  merchant_watch_video: 'Kalli yadda ake yi',
  merchant_gain_live: 'Ku ga kuɗin suna shigowa',
  merchant_gain_live_description: 'Jerin biyanku yana nunawa nan take: kun san an biya ku tun kwastoma yana gabanku.',
  merchant_gain_product: 'Ku sayar ba tare da website ba',
  merchant_gain_product_description: 'Kowane kaya yana da shafinsa. Ku tura link ɗinsa, ko ku buga code ɗinsa.',
  merchant_gain_money: 'Ku saka farashi da kuɗin ƙasarku',
  merchant_gain_money_description:
    'A website ɗinku, farashi da kuɗinku yana zama daidai adadin coin idan kwastoma ya biya.',
  merchant_gain_invoice: 'Ku tura invoice',
  merchant_gain_invoice_description:
    'Don kwastomomin da suke da account na Vantorix: username ko adireshin email ɗinsu ya isa.',
  merchant_integration_api: 'Haɗa website ɗinku',
  merchant_integration_plugin: 'Saka maɓallin biya',
  pg_faq_1_question: 'Mene ne Vantorix Pay?',
  pg_faq_2_question: 'Wa zai iya karɓar biya?',
  pg_faq_3_question: 'Me kwastomomina suke buƙata?',
  pg_faq_3_answer:
    'Account ɗin Vantorix; idan kuɗin suna da yawa, sai sun tabbatar da shaidarsu. Suna biya da coin da suke da shi, ko su saya yayin biya, ko su turo daga wani wallet.',
  pg_faq_4_question: 'Yaushe zan samu kuɗin?',
  pg_faq_4_answer: 'Da zarar an gama biya, coin ɗinsa yana wallet ɗinku na Vantorix.',
};
