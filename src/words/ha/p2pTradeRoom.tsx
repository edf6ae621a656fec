/*
 * Supplies the Hausa wording shown around a peer-to-peer trade: its stages, deadlines, buttons,
 * disputes, payment instructions and reminders. Fixed phrases are plain strings, while wording
 * with gaps or markup is a function that builds its result on each call. Functions typed with
 * Values return text from a template, and those typed with Nodes return JSX with the given pieces
 * placed inside it. Button labels stored here are referred to by key from the longer instructions
 * through ButtonName. The table keeps no state, so the result depends on the arguments and on the
 * address helpers it calls.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The annotation ties this table to the type of the English one, which is imported as a type and
 * so adds nothing at run time. The spread comes first so that a key written out below wins over
 * the same key in p2pTradeNow; moved to the end, the spread would win instead.
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: 'Farawa',
  trade_seller_deposit: 'An kulle coin',
  trade_wait_for_buyer: 'Mai saye zai karɓa',
  trade_seller_wait_for_payment: 'Mai saye zai biya',
  trade_seller_fiat_token_wait_for_payment: 'Za a biya ku',
  // Argument names are case-sensitive: this entry reads COIN, while many others read coin. With
  // COIN set to "BTC" it gives "Miƙa BTC"; an argument object carrying just coin would print "Miƙa
  // undefined".
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `Miƙa ${COIN}`,
  status_aborted: 'Bai fara ba',
  status_processing: 'Ana yi',
  trade_status_stopped: 'An dakatar',
  status_delivered: 'An kai',
  statusAwaiting: 'Ana jiran coin',
  statusAwaitingFiat: 'Ana jiran a saka kuɗi',
  statusUnpaid: 'Ana jiran biya',
  statusPaid: 'An ce an biya',
  statusReleased: 'An gama',
  processing: 'Ana duba biyan kuɗin',
  money_transfer: 'Ku tura kuɗin',
  buyer_notices_payment: 'Mai saye ya ce ya biya',
  trade_decided_by_support: 'Customer care sun yanke hukunci',
  the_buyer_canceled: 'Mai saye ya soke',
  trade_canceled_automatically: 'An soke kai tsaye',
  trade_cancelled_title: 'Wannan ciniki ya ƙare',
  trade_cancelled_automatically_title: 'Lokaci ya ƙare, don haka an soke wannan ciniki',
  invalid_recipient: 'babu account ɗin mai karɓa',
  trade_disputed_title: 'Ana ƙorafi',
  trade_seller_unpaid: 'Ana jiran biya',
  trade_seller_unpaid_fiat_token: 'Ana jiran mai saye ya biya ku',
  fiat_deposit_step_complete_title: 'An gama',
  // This title and the three after it name the coin without an amount. The four that follow them
  // say the same things with one.
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Kun saka ${coin}`,
  // Speaks to the buyer of a coin, so the verb is "bought", unlike the deposit title above.
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `Kun sayi ${coin}`,
  // Selling a fiat token is worded as a withdrawal ("Kun cire"), because to the seller it means
  // taking money out.
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Kun cire ${coin}`,
  // An ordinary coin keeps the verb for selling, so the caller has to choose between this and the
  // fiat token title by what was traded.
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `Kun sayar da ${coin}`,
  // The amount must come without its unit, since the coin is added after a space. "0.5" and "BTC"
  // give "Kun saka 0.5 BTC", but "0.5 BTC" as the amount would give "Kun saka 0.5 BTC BTC".
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Kun saka ${amount} ${coin}`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Kun sayi ${amount} ${coin}`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Kun cire ${amount} ${coin}`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Kun sayar da ${amount} ${coin}`,
  transaction_successful: 'An gama',
  transaction_failed: 'An soke',
  transaction_processing: 'Ana yi',
  pickingBuyerStatusUnpaid: 'Ku karɓi cinikin',
  pickingBuyerStatusPicked: 'Ku tura kuɗin',
  pickingBuyerStatusUnpicked: 'Ba ku karɓi cinikin ba',
  pickingSellerStatusUnpaid: 'Ana jiran mai saye ya karɓa',
  pickingSellerStatusPicked: 'Mai saye yana biya',
  pickingSellerStatusUnpicked: 'Mai saye bai karɓi cinikin ba',

  // What has to happen now, and how long there is
  trade_time_left: 'Sauran lokacin biya',
  time_left_to_transfer: 'Sauran lokacin tura kuɗin',
  time_left_to_pick: 'Sauran lokacin karɓar cinikin',
  trade_receiving_time_left: 'Sauran lokacin da mai saye zai biya',
  trade_receiving_time_left_fiat_token: 'Sauran lokacin da mai saye zai biya ku',
  trade_confirm_in_time: 'Sauran lokacin duba biyan kuɗin',
  trade_deposit_seller_message: 'Sauran lokacin saka coin ɗinku',
  // The space after the bold words survives because text follows on the same line. JSX drops
  // whitespace that contains a line break, which is why other entries here write {' '} at the end
  // of a line.
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      <VText bold>Sauran lokaci</VText> don mai sayarwa ya tabbatar da kuɗin da kuka biya
    </VText>
  ),
  trade_disputed_buyer_title_message: 'Customer care suna duba wannan ciniki.',
  trade_disputed_seller_title_message: 'Customer care suna duba wannan ciniki.',
  trade_disputed_buyer_warning:
    "Idan kun biya, ku turo hoton rasit ɗin biyanku a chat yanzu. Idan babu shi, coin ɗin zai iya komawa wurin mai sayarwa. Kada ku yi yarjejeniya a ko'ina sai a wannan chat.",
  trade_disputed_only_here: "Kada ku yi yarjejeniya a ko'ina sai a wannan chat.",
  // The seller's name sits between two commas as an aside, so it should be a bare name without
  // punctuation. The message also tells the reader that the coin stays locked while customer care
  // looks at the trade.
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `Mai sayarwa, ${seller}, ba ya iya yin ciniki yanzu, don haka customer care suna duba wannan ciniki. Coin ɗin yana kulle.`,
  // Tells the seller to do nothing, because payment follows automatically once the money arrives;
  // release_when_get_paid is the opposite case, where the seller must act. The full stop at the
  // start of a line is deliberate: JSX removes the line break before it, so it lands right against
  // the bold words.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      Mai saye yana saka {CURRENCY} don {coin} ɗinku. Da zarar kuɗin sun iso, <VText bold>za a biya ku kai tsaye</VText>
      . Ba sai kun yi komai ba.
    </VText>
  ),
  // The amount and the coin are separate pieces so that the amount alone is bold: 0.5 and BTC read
  // "Ku tura 0.5 BTC". The trade is said to begin when the network confirms the deposit, not when
  // it is sent.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Ku tura <VText bold>{coin_amount}</VText> {coin} zuwa adireshin da ke ƙasa, za mu riƙe shi don cinikin. Cinikinku
      da <VText bold>{buyer_username}</VText> zai fara da zarar network ya tabbatar da shi.
    </VText>
  ),
  // Takes the same three pieces as trade_deposit but gives starting the trade as the reason to
  // send, where the other says the coin will be held. A change to the confirmation rule has to be
  // made in both.
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Ku tura <VText bold>{coin_amount}</VText> {coin} zuwa adireshin da ke ƙasa don mu fara cinikin. Cinikinku da{' '}
      <VText bold>{buyer_username}</VText> zai fara da zarar network ya tabbatar da shi.
    </VText>
  ),
  // CURRENCY is used twice, for the money to deposit and for the wallet that receives it if it
  // comes late. Late money cancels the trade but is kept for the user, the same promise
  // deposit_will_be_post_processed makes.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `Ku saka ${CURRENCY} ɗinku kamar yadda aka nuna a ƙasa. Idan kuɗin sun makara, za a soke cinikin, kuɗin kuma za su shiga wallet ɗinku na ${CURRENCY}.`,
  // payment_window has to be a bare number of minutes, as the word "minti" is already in the
  // sentence: 30 reads "minti 30" in both places. Paying is not enough by itself; without the
  // button press in that time the coin goes back to the seller.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      Kuna da minti {payment_window} don biyan mai sayarwa da danna <ButtonName of="trade_mark_as_paid" />. Idan kun
      biya amma ba ku danna <ButtonName of="trade_mark_as_paid" /> cikin minti {payment_window} ba, {coin} ɗin zai koma
      wurin mai sayarwa, kuma za ku iya rasa kuɗinku.
    </VText>
  ),
  // Warns the seller before a step that cannot be undone. The test is money that has reached the
  // account, not the buyer's word that it was sent.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Kada ku danna <ButtonName of="trade_release" /> sai kuɗin sun shiga account ɗinku. Idan kun danna, za a miƙa wa
      mai saye {coin} ɗinku, kuma ba za a iya sokewa ba.
    </VText>
  ),
  // The order matters: send the full amount, add the receipt, then press the paid button. The two
  // entries after this one give the last two steps separately.
  trade_unpaid_buyer_warning: () => (
    <VText>
      Ku fara tura duk kuɗin. Sannan ku saka <ButtonName of="upload_proof" />, ku danna{' '}
      <ButtonName of="trade_mark_as_paid" />, don a gama cinikin a kan lokaci.
    </VText>
  ),
  // Covers the receipt step alone and applies if the user has already paid.
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      Ku saka <ButtonName of="upload_proof" /> idan kun biya.
    </VText>
  ),
  // Opens with "Sannan" (then), so it reads properly only after another step, such as the receipt
  // one above.
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      Sannan ku danna <ButtonName of="trade_mark_as_paid" /> don mai sayarwa ya sani.
    </VText>
  ),
  // The caller passes the button's label here instead of it being looked up by key, so it must
  // match the button shown below the text. The 15 minutes are written into the sentence, unlike
  // the payment_window in mark_as_paid_on_time.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      Ku danna <VText bold>{button_text}</VText> a ƙasa da zarar kun biya. Idan ba ku danna ba, za a soke cinikin kai
      tsaye bayan minti 15, kuma za ku iya rasa kuɗin da kuka tura.
    </VText>
  ),
  // For a buyer who paid before the trade closed. Reopening comes before marking as paid, and the
  // text forbids a second payment, since the first one has already gone out. Support is the way
  // out if reopening fails or the trouble is something else.
  trade_reopen_alert: () => (
    <VText>
      Kun riga kun biya? Ku danna <ButtonName of="trade_reopen" />, sannan <ButtonName of="trade_mark_as_paid" />. Kada
      ku sake biya. Idan cinikin ya ƙi sake buɗewa, ko kuma wani abu ne dabam, ku danna{' '}
      <ButtonName of="contact_support" />.
    </VText>
  ),
  trade_only_this_account:
    "Kada ku biya a ko'ina sai a account ɗin da aka nuna a wannan ciniki. Idan wani saƙo ko sharuɗɗan sun ambaci wani account dabam, kada ku biya a can.",
  // A transfer to another bank at night may land the next day, so the buyer is told to mark the
  // trade paid on sending, not on arrival. The receipt covers the gap, as the coin could otherwise
  // return to the seller before the money shows up.
  trade_banks_rest_at_night: () => (
    <VText>
      Transfer zuwa wani banki da dare zai iya kaiwa washegari kafin ya isa. Ku danna{' '}
      <ButtonName of="trade_mark_as_paid" /> da zarar kun tura kuɗin, sannan ku saka rasit: idan babu rasit, coin ɗin
      zai iya komawa wurin mai sayarwa kafin kuɗinku su isa.
    </VText>
  ),
  // The description must be copied unchanged because it is what lets the payment be recognised.
  trade_content_transfer_exactly: () => (
    <VText>
      Ku kwafa bayanin transfer <VText bold>daidai yadda yake</VText>, don a iya gano kuɗin da kuka biya.
    </VText>
  ),
  // The red label closes on its own line, so the {' '} after it is what keeps "Gargaɗi:" apart
  // from the sentence. The phone number identifies the account the money may come from.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        Gargaɗi:
      </VText>{' '}
      kada ku karɓi kuɗi sai daga account ɗin da aka haɗa da lambar waya {phone_number}. Duk wani abu dabam zai iya zama
      damfara.
    </VText>
  ),
  // Counting zeros catches a payment that looks right at a glance: 100,000 in place of 1,000,000
  // is one zero short and a tenth of the price. The check belongs before release, which cannot be
  // reversed.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>Ku kula da ƴan damfara.</VText> Ɗan damfara zai iya tura muku kuɗi ƙasa sosai da abin da kuka yarda.
      Kafin ku miƙa komai, ku duba adadin da ya shiga account ɗinku, ku ƙirga kowane "0".
    </VText>
  ),
  go_to_merchant_charge: 'Koma biyan kuɗinku',
  go_to_investments: 'Koma jarinku',

  // Buttons and their questions
  trade_mark_as_paid: 'Na biya mai sayarwa',
  trade_release: 'Na karɓi kuɗin',
  trade_cancel: 'Soke cinikin',
  remittance_trade_cancel: 'Soke tura kuɗin',
  trade_reopen: 'Sake buɗe cinikin',
  boolean_yes: 'Eh',
  boolean_no: "A'a",
  other_confirmation: 'Ku tabbatar',
  trade_confirm_fully_paid: 'Kun tura duk kuɗin?',
  trade_not_yet_received_payment: 'Ban karɓi kuɗin ba',
  view_your_balance: 'Duba balance ɗinku',
  back_to_your_investment: 'Koma jarinku',
  // The page name follows a colon, so any title fits without changing the grammar around it.
  back_to_page: ({ page }: Values<'page'>) => `Koma baya: ${page}`,
  complete_your_order: 'Gama odarku',
  trade_remind: 'Tunatar',
  // Asks how to send the reminder; remind_via_app and remind_via_phone at the end of the table are
  // worded as answers to it.
  trade_remind_username_via: ({ username }: Values<'username'>) => `Ta yaya za mu tunatar da ${username}?`,
  // Names the person being reported, and report_dialog_desc below takes the same username.
  report_a_user: ({ username }: Values<'username'>) => `Kai ƙarar ${username}`,
  reported: 'An kai ƙara',
  // Promises that just customer care will see the report, so the wording has to change if reports
  // are ever shown to the other trader.
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `Ku gaya mana abin da ya faru tsakaninku da ${username}. Customer care ne kawai za su ga wannan.`,
  DIALOGS_CLOSE: 'Rufe',
  DIALOGS_NOTIFICATION: 'Sanarwa',
  fiat_agency_registration: 'Zama agent',

  // Disputes
  dispute_trade_dispute: 'Yi ƙorafi',
  dispute_trade_confirm_have_problem: 'Wace matsala aka samu?',
  dispute_trade_confirm_dont_see_deposit: 'Ba a biya ni ba',
  dispute_trade_confirm_dont_see_depositor_name: 'Babu sunan wanda ya tura kuɗin, ko sunan dabam ne',
  dispute_trade_buyer_sent_incorrect_amount: 'Adadin da mai saye ya tura ba daidai ba ne',
  dispute_trade_send_money_from_suspicious_account: 'Kuɗin sun fito daga account mai sa shakka',
  dispute_trade_already_paid: 'Na biya, amma mai sayarwa bai miƙa coin ɗin ba',
  dispute_have_successful_remittance_receipt: 'Ina da rasit da yake nuna biyan ya tafi',
  dispute_trade_already_paid_with_successful_remittance_receipt:
    'Na biya kuma ina da rasit, amma mai sayarwa bai miƙa coin ɗin ba',
  dispute_trade_information_payment_is_incorrect: 'Bayanin biyan mai sayarwa ba daidai ba ne',
  dispute_trade_dispute_not_to_negotiate:
    'Ina yin wannan ƙorafi ne saboda matsala ta gaske, ba don a sake cinikin farashi ba',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `${coin} ɗin zai je wallet ɗin Vantorix da kuka zaɓa.`,
  // The key says btc, but the coin is an argument: "ETH" gives "An saka ETH ɗinku a wallet ɗinku."
  btc_credited: ({ coin }: Values<'coin'>) => `An saka ${coin} ɗinku a wallet ɗinku.`,
  // A label without a closing colon or full stop, meant to stand beside the address itself.
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `Adireshin ${coin} ɗinku`,
  // Also a label: the remaining time is not part of the text and has to be shown next to it.
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `Sauran lokaci kafin a tura ${coin} ɗinku`,
  // Past tense, for a coin already sent; the next two entries speak of a transfer that waits for
  // the trade to finish.
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `An tura ${coin} ɗinku zuwa wannan adireshi`,
  // For an address that is complete by itself. When a tag or memo goes with it, the next entry is
  // needed, as this one has nowhere to show it.
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      Idan an gama cinikin, za a tura {coin} ɗinku zuwa <VText bold>{address}</VText>.
    </VText>
  ),
  // Says "tag ko memo" so that one sentence serves whichever name the user's wallet gives the
  // field. The address and the tag are bold separately, which keeps the tag from being read as
  // part of the address.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      Idan an gama cinikin, za a tura {coin} ɗinku zuwa <VText bold>{address}</VText> da tag ko memo{' '}
      <VText bold>{destination_tag}</VText>.
    </VText>
  ),
  // The full stops are supplied here, so neither piece should end with one. receiveCoin needs to
  // hold the amount as well as the coin, for example "0.5 BTC", because the sentence says only
  // "you will get" before it.
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>Farashi yanzu:</VText> {currentPrice}. <VText>Za ku samu {receiveCoin}.</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'Inda coin ɗinku zai je',
  // Asks the user to compare the address after pasting, since a virus can swap it during copying.
  // The backticks also let the apostrophe in "na'urarku" stand unescaped.
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `Ku duba ko wannan adireshin ${COIN} ɗinku ne. Idan na'urarku tana da virus, zai iya canja adireshin lokacin da kuka kwafa shi.`,
  deposit_address: 'Adireshin saka coin',
  choose_network: 'Zaɓi network',
  // Both names are needed, because the coin is lost if it travels by another network. When the
  // network is not known, the entry below has no gaps to fill and tells the user to send nothing
  // yet.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `Ku tura ${coin} ta network ɗin ${network} kawai. Coin da aka tura ta wani network zai ɓace.`,
  trade_deposit_network_unknown:
    'Kada ku tura komai tukuna. Ba mu san a wane network wannan adireshin yake ba. Ku fara tuntuɓar customer care.',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `Ciniki ${ref}`,
  trade_ref_title: 'Lambar ciniki',
  trade_trade_with: 'Ciniki da',
  trade_deposit_code: 'Lambar saka kuɗi',
  // Carries its reference inside the text, as trade_ref does, so "A12" gives "Cire kuɗi A12".
  withdrawal_code: ({ ref }: Values<'ref'>) => `Cire kuɗi ${ref}`,
  quantity_sent: 'Za ku tura',
  quantity_received: 'Za ku samu',
  deposit_fee: 'Cajin saka kuɗi',
  estimated_transfer_fee: 'Kusan cajin transfer',
  transaction_tds_deduction_operation: 'Haraji (TDS)',
  p2p_trade_amount_before_tds_deduction: 'Kafin haraji',
  supported_fiat_point: 'Bonus ɗinku',
  copied_to_clipboard: 'An kwafa',
  live_chat: 'Chat',
  trade_to: 'zuwa',
  trade_to_fiat_token: 'zuwa wallet ɗinku',
  trade_fiat_amount_as_buyer: 'Za ku biya',
  trade_fiat_amount_as_seller: 'Za ku samu',
  trade_fiat_amount_as_maker_buyer: 'Za ku tura',
  trade_fiat_amount_as_taker_buyer: 'Za ku saka',
  trade_fiat_amount_as_taker_seller: 'Za ku cire',
  similar_vtxes: 'Kuɗin da suka shigo',
  transaction_amount: 'Adadi',
  transaction_description: 'Bayani',

  // Paying
  bank_payment_ref: 'Bayanin transfer (narration)',
  // Advice, not a requirement, despite the key: the buyer is asked to pay from the same bank if
  // they have an account there, as such transfers usually arrive at once.
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `Bankin mai sayarwa shi ne ${bank_name}. Idan kuna da account a can, ku biya daga can: kuɗin yawanci suna isa nan take.`,
  // The two banks must not be swapped. bank_name is the one with no account able to take this
  // payment, and suggested_bank_name is where the money should go instead.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `Babu account a ${bank_name} da zai iya karɓar wannan kuɗi. Ku tura shi zuwa ${suggested_bank_name}; zai iya ƙara daɗewa.`,
  // Addressed to the seller, and covers both outcomes: an instant finish if the buyer's balance is
  // enough, or no lock on the coin if it isn't, leaving it free to sell to someone else. The help
  // article is requested with 'en', so the link does not follow the language of this table.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Idan kuka sayar ta <ExternalLink href={helpArticle(2203411, 'en')}>Vantorix {currency} Wallet</ExternalLink>{' '}
      ɗinku, ana gama cinikin nan take idan balance ɗin mai saye ya isa. Idan bai isa ba, ba za mu kulle coin ɗinku ba,
      don haka za ku iya sayar wa wani.
    </VText>
  ),
  // The buyer's counterpart of the entry above, using the same article. Here the condition is that
  // the deposit arrives in time; late money is added to the balance and can make the next trade
  // instant.
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Idan kuka biya daga <ExternalLink href={helpArticle(2203411, 'en')}>Vantorix {currency} Wallet</ExternalLink>{' '}
      ɗinku, ana gama cinikinku nan take muddin kuɗin da kuka saka sun iso a kan lokaci. Idan sun makara, za mu ƙara{' '}
      {currency} ɗin a balance ɗinku, kuma cinikinku na gaba zai iya zama nan take.
    </VText>
  ),
  // Reassures a user whose trade ended before the deposit came in. The money is credited once it
  // arrives, so the text promises no time.
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `Wannan ciniki ya ƙare, amma ${currency} da kuka saka bai ɓace ba. Za mu saka shi a wallet ɗinku idan ya iso.`,
  ready_to_transfer: 'Na shirya in biya',
  i_will_input_amount: 'Zan tura daidai',
  i_will_input_memo: 'Zan yi amfani da wannan bayanin transfer',
  // The value is put straight after the verb, so it should be the exact text the user has to type.
  please_input: ({ value }: Values<'value'>) => `Ku rubuta ${value}`,
  // The memo shown must itself be free of crypto words, or the sentence would ask for the very
  // thing it forbids.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      Ku saka <VText bold>{memo}</VText> a matsayin bayanin transfer, kuma kada ku rubuta komai game da crypto, kamar
      Vantorix, BTC, USDT ko ETH.
    </VText>
  ),
  // The proof must show the amount, the date and both people's names, which are what tie a
  // transfer to one trade.
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>Ku ɗora shaidar transfer daga bankinku. Dole ta nuna adadin, ranar da sunayen mutanen biyu.</Li>
      </Ul>
    </VText>
  ),
  // The steps are numbered because their order counts: the words go on before the receipt is torn,
  // and the photo comes last so that it shows both the writing and the two halves. The quoted
  // phrase is repeated in cash_deposit_verification_instruction, and the two must stay alike.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          Ku rubuta a kan rasit ɗin: "Sin {COIN} daga {seller} {ref} a {siteName()} (BA A SOKEWA)"
        </Li>
        <Li>Ku yaga rasit ɗin gida biyu.</Li>
        <Li>Ku ɗauki hoton RABI BIYU ɗin, ya fita sosai, ku ɗora shi a nan.</Li>
      </Ol>
    </VText>
  ),
  // Lets the seller check what the entry above asked of the buyer. The words are accepted in any
  // language, since the buyer may have followed the instruction in another one. The fragment is
  // there because the sentence and the list are siblings and the function must return a single
  // root.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>Kada ku tabbatar da biyan kuɗin sai idan hoton rasit ɗin ya nuna:</VText>
      <Ol>
        <Li>
          kalmomin "Sin {COIN} daga {seller} {ref} a {siteName()} (BA A SOKEWA)", a kowane harshe
        </Li>
        <Li>rabi biyu na rasit ɗin da aka yaga, ana ganin su sosai</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'Rasit ɗin biya',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `Tura saƙo ga ${user}`,
  upload_proof: 'Rasit ɗin biya',
  chat_picture_seen_by: 'Mai saye yana ganin wannan hoto, haka ma customer care idan an yi ƙorafi.',
  upload_proof_desc:
    'Hoton rasit yana taimaka wa mai sayarwa ya duba biyan da kuka yi, kuma shaida ne idan an yi ƙorafi.',
  // Warns that pictures can be faked, so the seller must confirm the payment itself and not rely
  // on the receipt.
  trade_proofs_of: ({ partner }: Values<'partner'>) =>
    `Hotuna daga ${partner}. Ana iya yin hoton ƙarya, don haka ku duba ko da gaske an biya ku.`,
  // The empty case of the entry above, for a partner who has sent no receipt picture so far.
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `Babu hoton rasit daga ${partner} tukuna.`,
  check_receipt_proof: 'Wannan shi ne rasit ɗin kuɗin da na biya',
  other_proof: 'Wannan wani abu ne dabam',
  images_only: 'Hotuna kawai',
  card_code: 'Code ɗin gift card ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `Daga bakin ${user}`,
  // Says the user has not rated this trade yet. It names the person, while trade_feedback_unrated
  // is the short form without a name.
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `Babu ra'ayi daga ${user} kan wannan ciniki tukuna.`,
  trade_feedback_positive: 'Da kyau',
  trade_feedback_neutral: 'Ba laifi',
  trade_feedback_negative: 'Ba kyau',
  trade_feedback_unrated: "Babu ra'ayi",
  trade_feedback_approved: 'An buga',
  trade_feedback_rejected: 'Ba a karɓa ba',
  trade_feedback_pending: 'Ana dubawa',
  review_invitation_mobile_app: 'Kuna jin daɗin Vantorix? Ku ba app ɗin maki a store.',

  // Ways to remind
  remind_via_app: 'A cikin app',
  remind_via_phone: 'Ta kiran waya',
};
