/*
 * Holds the Hausa wording for peer-to-peer trading: opening a trade, requests to trade in another
 * country, quick trades, followed trades, chat, deposits, publishing offers and payment details.
 * Fixed sentences are plain strings, while sentences with changing parts are functions that take
 * one object of named values and return a string. A few entries return markup instead, because
 * part of the sentence is bold, coloured, pressable or names a button. The functions keep no state
 * and do no formatting or rounding, so amounts, rates and times appear exactly as the caller
 * passes them.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * The annotation ties this table to the type of the English one, which is imported as a type only,
 * so no English text is loaded from here at run time. Whether an entry is a string or a function
 * matters to its callers: changing one form to the other, or renaming a value it takes, has to be
 * done together with the English entry.
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: 'Ku tabbatar da lambar wayarku don buɗe wannan ciniki.',
  account_verification_is_required_to_buy: 'Ku tabbatar da shaidarku don buɗe wannan ciniki.',
  trade_require_kyc_message: 'Ku tabbatar da shaidarku don buɗe wannan ciniki.',
  buyer_sending_bank_name_label: 'Daga wane banki za ku biya?',
  buyer_sending_bank_name_confirming_label:
    'Bankina ba ɗaya yake da na mai sayarwa ba. Na gane cewa kuɗin za su iya kaiwa ranar aiki ta gaba kafin su isa.',
  other_bank: 'Wani banki',
  choose_transfer_bank: 'Zaɓi bankinku',
  choose_transfer_bank_description:
    'Za mu nuna muku account ɗin mai sayarwa da ya fi dacewa da bankinku, don kuɗinku su isa da wuri.',
  deposit_from_bank_name: 'Biya daga',
  // Returns markup, so it can't stand where a plain string is required. The value is typed through
  // Nodes rather than Values because it is placed as a child element, not joined into text. The
  // explicit {' '} keeps a space before the bold code; JSX drops the line break there, and the
  // code would otherwise stick to the colon.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      An samu matsala yayin da muke neman abokin ciniki. Idan ta ci gaba, ku ba customer care wannan lambar bayani:{' '}
      <VText bold>{errorCode}</VText>.
    </VText>
  ),

  trade_change_amount: 'Canja adadi',
  // Speaks to the reader as buyer and names the seller; the next entry is the mirror image, for a
  // reader who sells. Choose by the reader's own side, not by the side of the offer's owner.
  trade_buying_from: ({ username }: Values<'username'>) => `Saye daga ${username}`,
  trade_selling_to: ({ username }: Values<'username'>) => `Sayar wa ${username}`,
  trade_how_it_goes: 'Abin da zai biyo baya',
  trade_ready_to_open: 'A shirye don buɗe cinikin',
  trade_open: 'Buɗe cinikin',
  // Tells the buyer two things in order: the seller's coin gets locked when the trade starts, and
  // payment must wait until the trade asks for it. Keep the second sentence when rewording, since
  // paying earlier would mean paying before the lock the first one describes.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Muna kulle muku ${coin} ɗin mai sayarwa idan cinikin ya fara. Kada ku biya sai cinikin ya ce ku biya.`,
  // The seller's counterpart of the entry above. It names who may confirm the payment, the seller
  // or customer care after a dispute, so a change to who can release the coin has to be reflected
  // here.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `Muna kulle ${coin} ɗinku kafin mai saye ya biya. Ba zai same shi ba sai an tabbatar da biyan kuɗin: ku ne za ku tabbatar, ko customer care idan an yi ƙorafi.`,
  trade_pay_from_own_account:
    'Ku biya daga account mai sunanku, kuma kada ku ambaci coin ko crypto a bayanin transfer.',
  trade_do_not_explain_again: 'Na san wannan. Kada a sake nunawa.',
  // The wallet entries from here on describe trades paid from a wallet balance, where money moves
  // as soon as the trade opens. `money` must arrive with its currency, because the sentence adds
  // none: "500 NGN" gives "500 NGN zai fita daga wallet ɗinku…".
  trade_wallet_pays_now: ({ money }: Values<'money'>) =>
    `${money} zai fita daga wallet ɗinku da zarar kun buɗe cinikin.`,
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) =>
    `Za ku samu ${coin} ɗin nan take. Babu wani abu kuma da za ku biya.`,
  // Covers a wallet that is short of money: the trade waits up to `minutes`, and no coin is locked
  // for the buyer meanwhile. The unit is written in the sentence, so pass a bare number; 15 gives
  // "minti 15".
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `Idan kuɗin wallet ɗinku ba su isa ba, cinikin zai jira kuɗinku har zuwa minti ${minutes}. Kafin nan, ba a kulle muku coin ɗin ba.`,
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) =>
    `${coin} ɗinku zai je wurin mai saye kai tsaye. Ba sai kun miƙa shi ba.`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) => `${money} daga wallet ɗin mai saye zai shigo naku.`,
  // The same wait seen by the seller, who is told that the coin remains theirs until the buyer's
  // money is there. It must agree with the buyer's version above about when the lock begins.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `Idan kuɗin wallet ɗin mai saye ba su isa ba, cinikin zai jira kuɗin har zuwa minti ${minutes}. Kafin nan, ${coin} ɗinku naku ne.`,
  trade_wallet_pay: ({ money }: Values<'money'>) => `Biya ${money} yanzu`,
  // `coins` is a quantity together with its coin, unlike `coin` elsewhere, which is just the name.
  // "0.5 BTC" gives "Sayar da 0.5 BTC"; passing only "BTC" would read like `offer_sell_coin` and
  // lose the amount.
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `Sayar da ${coins}`,
  trade_card_to_pay_with: 'Da wane gift card za ku biya?',
  trade_card_to_get: 'Wane gift card kuke so?',
  // Differs from `trade_coin_locked_for_you` only in its warning: with a gift card the thing to
  // hold back is the code, not a bank payment.
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Muna kulle muku ${coin} ɗin mai sayarwa idan cinikin ya fara. Kada ku tura code ɗin sai cinikin ya ce ku tura.`,
  trade_card_send_code_there:
    'Ku tura code ɗin gift card ɗin a shafin cinikin. Customer care ma suna ganinsa a can, kuma za su iya taimaka muku.',
  // The time covers both sending the code and having it confirmed, not sending alone. Once it runs
  // out the coin goes back to the seller, so `minutes` should be the limit for the two steps
  // together.
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `Kuna da minti ${minutes} don tura code ɗin da tabbatar da shi. Bayan haka, ${coin} ɗin zai koma wurin mai sayarwa.`,
  // For the seller who receives a gift card. The order is the point: redeem the card, check that
  // its full value arrived, and only then hand over the coin, because the last step can't be
  // undone.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `Ku fara yin redeem ɗin gift card ɗin, kuma kada ku miƙa ${coin} ɗinku sai kun samu cikakkiyar darajarsa. Idan an yi, ba za a iya sokewa ba.`,
  trade_open_accepts_terms: 'Idan kun buɗe cinikin, kun yarda da waɗannan sharuɗɗa.',
  trade_terms_of: ({ username }: Values<'username'>) => `Sharuɗɗan ${username}`,
  trade_your_bank: 'Bankinku',
  trade_choose_bank: 'Zaɓi banki',
  trade_service_to_pay_with: 'Da wanne za ku biya?',
  trade_known_accounts: 'Accounts ɗin da kuka ajiye:',
  trade_where_you_are_paid: 'A ina kuke so a biya ku?',
  // This is a promise about privacy: just the trading partner named here and customer care can see
  // the payment details. If anyone else gains access to them, this sentence has to change too.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `${username} da customer care ne kawai za su iya ganin wannan.`,
  offer_publish_needs_phone: 'Ku tabbatar da lambar wayarku don saka tallanku a kasuwa.',
  offer_publish_needs_documents: 'Kafin tallanku ya fito, ku tabbatar da shaidarku. Duk abin da kuka rubuta yana nan.',
  trade_search: 'Suna, adadi ko lambar ciniki',
  trade_verify_phone: 'Lambar wayarku',
  trade_opening: 'Ana buɗe cinikin',
  trade_opening_description: 'Wannan yana ɗaukar sakan kaɗan. Don Allah kada ku biya komai tukuna.',
  trade_none_prepared: 'Babu cinikin da za a buɗe tukuna. Ku fara zaɓar talla.',
  trade_choose_offer: 'Duba talla',

  // Trading across countries
  document_type: 'Takarda',
  note: 'Bayani',
  submit_cross_country_trade_request_success: 'Mun samu buƙatarku. Za ku ga sakamakon a nan.',
  document_photo: 'Hoton takardar',
  document_photo_required: 'Ku saka hoton takardar.',
  passport: 'Fasfo',
  driving_license: 'Lasisin tuƙi',
  national_id: 'Katin ɗan ƙasa',
  cross_country_request_title: ({ country }: Values<'country'>) => `Yi ciniki a ${country}`,
  // Explains that buy offers are already possible in the country that issued the reader's identity
  // card, and that a document is needed for another one. `country` is therefore the additional
  // country being asked for, not the reader's own.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `Za ku iya saka tallan saye a ƙasar da ta ba ku katin shaida. Don saka shi a ${country} ma, ku turo mana takarda. Za mu duba ta, mu nuna muku sakamakon a nan.`,
  // Replaces the request when the country shown is already open to the reader. It sends them to
  // another country's market first, since the request concerns whichever country they are
  // currently in.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `Kun riga kuna iya yin ciniki a ${country}. Don neman wata ƙasa, ku fara komawa kasuwarta.`,
  cross_country_request_send: 'Tura buƙata',
  cross_country_request_pending: 'Ana dubawa',
  cross_country_request_pending_text: 'Muna duba takardarku. Za ku iya barin wannan shafi: za mu sanar da ku.',
  cross_country_request_approved: 'An amince',
  cross_country_request_approved_text: ({ country }: Values<'country'>) => `Yanzu za ku iya yin ciniki a ${country}.`,
  cross_country_request_rejected: 'Ba a amince ba',
  cross_country_request_rejected_text: 'Ba mu iya karɓar wannan takarda ba. Za ku iya turo wata.',
  cross_country_request_again: 'Turo wata takarda',
  cross_country_request_sent_at: 'An tura',
  cross_country_request_none: ({ country }: Values<'country'>) => `Ba ku nemi yin ciniki a ${country} ba tukuna.`,
  cross_country_request_ask: 'Nema yanzu',
  cross_country_request_not_loaded: 'Mun kasa buɗe buƙatarku.',

  // Best offers for an amount
  noOffers: 'Babu talla yanzu. Ku saka naku, mutane su zo gare ku.',
  // Amount and currency come separately and the space between them is added here: 500 and "NGN"
  // give "Babu tallan 500 NGN yanzu." An amount that already carries its currency would show it
  // twice.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Babu tallan ${amount} ${currency} yanzu. Ku gwada wani adadi ko ku saka tallanku.`,
  no_ads_text: 'Babu talla a nan tukuna',
  create_advertisement: 'Saka talla',
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `Wallet na ${currency}`,
  secure: 'nan take',
  upgrade_kyc_guide_message: 'Ku tabbatar da shaidarku don saye da sayarwa.',
  price_impact: 'Tasirin farashi',
  price_impact_warning: 'Tasirin farashi mai yawa',
  price_impact_explanation: 'Manyan oda suna motsa farashi. Wannan shi ne yadda farashinku ya fi na kasuwa muni.',
  // The direction is in the words: this one says the buyer pays above the market price, the next
  // that the seller gets below it. Pass the size without a minus sign but with its percent sign,
  // as neither is handled here; "3.2%" ends the sentence with "da 3.2%."
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Za ku biya fiye da farashin kasuwa da ${formattedPriceImpactPercentage}.`,
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Za ku samu ƙasa da farashin kasuwa da ${formattedPriceImpactPercentage}.`,
  agree_to_buy_with_worse_price: 'Na yarda in saya a wannan farashi',
  agree_to_sell_with_worse_price: 'Na yarda in sayar a wannan farashi',
  // For a reader who wants to buy when no trader is selling. It offers no other amount to try,
  // unlike the three entries that follow.
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `Babu wani mai ciniki da ke sayar da ${amount} yanzu.`,
  // The general answer when no one takes the amount and no nearby amount can be suggested; it
  // proposes another amount or another payment method.
  quick_no_offers: ({ amount }: Values<'amount'>) =>
    `Babu mai karɓar ${amount} yanzu. Ku gwada wani adadi ko wata hanyar biya.`,
  // Used when the nearest workable amount lies above the one entered, with `near` as the lowest
  // amount worth trying. With `amount` "50 USD" and `near` "100 USD" it says no one takes 50 USD
  // and suggests "100 USD ko fiye", that is, 100 USD or more.
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Babu mai karɓar ${amount} yanzu. Ku gwada ${near} ko fiye.`,
  // The opposite case, where `near` is the upper bound: for "900 USD" entered and "600 USD"
  // available it suggests 600 USD or less. Exchanging these two entries would send the reader
  // further from an amount that works.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Babu mai karɓar ${amount} yanzu. Ku gwada ${near} ko ƙasa da haka.`,
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `An saka odarku ta sayen ${coinCurrency}.`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `An saka odarku ta sayar da ${coinCurrency}.`,
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `Muna jiran ${currency} da za ku saka. Ku tura kuɗin don gamawa.`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Za ku sayi kusan ${formattedCoinAmount} a kan ${formattedFiatAmount}.`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `Sayi ${coin}`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `Sayar da ${coin}`,
  // "kusan" (about) marks the estimated side, and it moves with the direction. When buying, the
  // money is exact and the coin approximate; when selling, as here, the coin is exact and the
  // money approximate. The two amm_swap confirmations below follow the same pattern, so keep the
  // word next to the right amount.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Za ku sayar da ${formattedCoinAmount} a kan kusan ${formattedFiatAmount}.`,
  quick_pool_fee: 'Caji (yana ciki)',
  quick_pool_explanation:
    'Kuna ciniki da Vantorix ne, ba da wani mai ciniki ba. Wallet ɗinku zai biya kuma a biya shi da zarar an cika odar.',
  quick_see_offer: 'Duba tallan gaba ɗaya',
  // Coin amount and coin name are separate and joined here, but the total is printed as it comes
  // and must already include its currency. With "0.01", "BTC" and "500 USD" it asks about buying
  // 0.01 BTC for 500 USD.
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Za ku sayi ${coinAmount} ${coinCurrency} daga ${user} a kan ${totalAmountFormatted}?`,
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Za ku sayar da ${coinAmount} ${coinCurrency} ga ${user} a kan ${totalAmountFormatted}?`,
  // The two amounts are different things: `fiatAmountFormatted` is the money sent to the other
  // person, and `fiatTokenAmountFormatted` is what arrives in the reader's wallet.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Za ku tura ${fiatAmountFormatted} ga ${user}, ku samu ${fiatTokenAmountFormatted} a wallet ɗinku?`,
  // The reverse of the deposit question: the wallet amount goes out to the other person and the
  // money arrives in a bank account. Swapping the two values would tell the reader they send what
  // they actually receive.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Za ku tura ${fiatTokenAmountFormatted} daga wallet ɗinku ga ${user}, ku samu ${fiatAmountFormatted} a account ɗinku na banki?`,
  // The same withdrawal when the money doesn't arrive in a bank account; `method` takes the place
  // of the bank in the sentence.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `Za ku tura ${fiatTokenAmountFormatted} daga wallet ɗinku ga ${user}, ku samu ${fiatAmountFormatted} ta ${method}?`,
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Za ku sayi kusan ${formattedCoinAmount} a kan ${formattedFiatAmount}?`,
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Za ku sayar da ${formattedCoinAmount} a kan kusan ${formattedFiatAmount}?`,
  // A function although it takes no values, so the markup is built when the entry is called, not
  // when the table loads. `openTradingPolicy` is handed over uncalled and runs on a press of the
  // coloured words alone, leaving the rest of the label without a handler of its own. The {' '} on
  // each side keep the link from running into its neighbours.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      Na karanta kuma na yarda da{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        Sharuɗɗan cinikin P2P
      </VText>{' '}
      na Vantorix
    </VText>
  ),
  insufficient_balance: 'Balance bai isa ba',
  // The sentence is about the part of the balance that can be used now, so it can be true even
  // when the wallet holds more in total.
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `${coin} da za ku iya amfani da shi yanzu bai isa ba`,
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `Ku saka ${totalAmount}. Za ku iya sayen ${coin} ɗinku da zarar kuɗin wallet ɗinku sun isa.`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `Saka ${coin}`,
  kyc_required_notice: 'Ku tabbatar da shaidarku don buɗe wannan ciniki.',

  // My trades
  dashboard_escrow_active_trades: 'Cinikin da ake yi',
  dashboard_escrow_disputed_trades: 'Cinikin da ake ƙorafi',
  dashboard_escrow_closed_trades: 'Cinikin da aka soke',
  dashboard_escrow_completed_trades: 'Cinikin da aka gama',
  reference: 'Lambar ciniki',
  tradesNotFound: 'Babu ciniki a nan tukuna',
  download_csv_button: 'Turo min jerin ta email',
  download_trade_history_notice: 'Muna shirya jerinku. Za ku same shi ta email cikin ƴan mintuna.',
  download_trade_history_error: 'Mun kasa shirya jerinku. Ku sake gwadawa anjima.',
  time_remaining: 'Sauran lokaci',
  // The number follows a colon, so one wording serves any count: 1 and 12 read equally well and no
  // plural form has to be chosen. `banker_open_trades` does the same.
  trade_unread_messages: ({ count }: Values<'count'>) => `Sababbin saƙonni: ${count}`,
  banker_open_trades: ({ count }: Values<'count'>) => `Cinikin da ake yi a matsayin agent: ${count}`,
  banker_commission_now: 'Kamashonku',
  banker_commission_next: 'Kamasho bayan ƙarin ciniki',
  value: 'Adadi',
  tradeValue: 'Daraja',
  time: 'Lokaci',
  tradePrefixBuyer: '(kuna saye)',
  tradePrefixSeller: '(kuna sayarwa)',

  // Followed trades
  follow: 'Bibiya',
  unfollow: 'Daina bibiya',
  followed_trades: 'Ciniki',
  // Names the button by the key `follow`, defined just above, instead of repeating its label in
  // the sentence. Renaming that key means changing the reference here as well.
  followed_none: () => (
    <VText>
      Ku zaɓi <ButtonName of="follow" /> a kan cinikin da aka gama, za ku ga a nan nawa darajarsa za ta kai yau.
    </VText>
  ),
  followed_swaps: 'Musaya',
  followed_bought: ({ value }: Values<'value'>) => `An saya: ${value}`,
  followed_sold: ({ value }: Values<'value'>) => `An sayar: ${value}`,
  followed_worth_now: 'Darajarsa yanzu',
  followed_buys_now: 'Yanzu kuɗin za su sayi',
  trade_back_now: 'Mayar da cinikin yanzu',
  follow_trade_success: 'Kuna bibiyar wannan ciniki.',
  follow_trade_not_success: 'Mun kasa saka ku ku bibiyi wannan ciniki. Ku sake gwadawa.',
  unfollow_trade_success: 'Kun daina bibiyar wannan ciniki.',
  unfollow_trade_not_success: 'Wannan bai yi ba, don haka har yanzu kuna bibiyar wannan ciniki. Ku sake gwadawa.',

  // Where the money of a trade goes
  trade_where_to_pay: 'Ku biya a nan',
  trade_where_you_paid: 'Kun biya a nan',
  trade_where_you_get_paid: 'A nan ake biyan ku',
  // The partner's name completes the heading; the plain strings above it cover the cases where the
  // reader pays, has paid or gets paid.
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `A nan ake biyan ${partner}`,
  trade_deposit_needs_details: 'Ku ƙara mana bayani kan transfer ɗinku don mu gano shi',
  trade_faster_next_time: 'Ku sa cinikinku na gaba ya fi sauri',

  // Chat
  chat_with: 'Chat:',
  quick_our_offer: 'Tallan Vantorix',
  chat_system: 'System',
  chat_auto_reply: '(amsa kai tsaye)',
  trade_status: 'Ciniki',
  opening: 'ana yi',
  trade_dispute: 'ana ƙorafi',
  unknown: 'ba a sani ba',
  view_file: 'Buɗe fayil ɗin',
  live_chat_enable_placeholder: 'Rubuta saƙo',
  live_chat_disable_placeholder: 'An rufe wannan chat',
  // `most` is the limit and `length` the size of what was typed, printed in that order. With a
  // limit of 500 and 620 characters typed, it says a message may have 500 and this one has 620.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `Saƙo zai iya kaiwa haruffa ${most}. Naku yana da ${length}. Ku taƙaita shi, ko ku raba shi saƙo biyu.`,
  chat_support_team: 'Customer care',
  chat_message_unreadable: 'Ba ma iya nuna wannan saƙo.',
  chat_unreadable: 'Ba ma iya nuna wannan chat yanzu. Wannan bai shafi cinikin ba.',
  chat_empty: 'Babu saƙo tukuna',
  chat_new_messages: 'Sababbin saƙonni',
  chat_earlier_messages: 'Saƙonnin baya',
  today: 'Yau',
  yesterday: 'Jiya',
  chat_sending: 'Ana turawa…',
  chat_not_sent: 'Bai tafi ba',
  chat_send_again: 'Sake turawa',
  chat_picture: 'Hoto daga chat',
  chat_open_picture: 'Duba hoton gaba ɗaya',
  chat_add_picture: 'Saka hoto',
  chat_another_picture: 'Zaɓi wani hoto',
  chat_contact_warning:
    'Wannan lambar waya ce, ko adireshin email, ko wani app na chat? Abin da kuka yarda a kai a nan ne kawai za mu iya taimaka muku a kansa.',
  chat_no_contact: "A'a, wani abu ne dabam",

  // Paying for an offer
  deposit_at_partner: 'Online, ta abokin hulɗarmu na biyan kuɗi',
  fiat_deposit_select_method: 'Ta yaya kuke son biya?',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `Za ku saka ${amount}.`,
  no_deposit_methods_available: 'Babu hanyar saka wannan adadi yanzu. Ku gwada wani adadi ko ku dawo anjima.',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal:
    'Ko ku biya wani da yake cire wannan adadi ko ƙasa da haka',
  // Suggests publishing an offer when no deposit method fits the amount. The button is named by
  // the key `escrow_create_offer`, which is not an entry of this table, so look for its label
  // elsewhere before changing the wording around it.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      Babu hanyar saka wannan adadi yanzu. Ku danna <ButtonName of="escrow_create_offer" />, mutane su zo gare ku.
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    'Ko ku biya wani da yake cire wannan adadi ko ƙasa da haka',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus: 'Ko ku biya wani da yake cire kuɗi. Wasu biyan suna ba ku bonus.',
  link_an_account: 'Haɗa account ɗin banki',
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `Ku tura ${amount} zuwa ${bankName}`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `Za ku samu bonus na ${amount}`,
  deposit_no_withdrawals: 'Babu mai cire wannan adadi ko ƙasa da haka yanzu.',
  deposit_linked_accounts: 'Accounts ɗinku da aka haɗa',
  // `banks` goes into the sentence as one piece, so join the names beforehand, with the Hausa word
  // for "and" if wanted. An array would be turned into text with bare commas and no spaces.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `Za ku iya haɗa accounts a ${banks}.`,

  // Publishing an offer
  offer_offer_created_successfully: 'Tallanku ya fito.',
  offer_offer_created_successfully_and_adjusted:
    'Tallanku ya fito. Mun rage adadinsa don ya dace da iyakarku ta yanzu.',
  offer_offer_created_successfully_and_disabled_due_to_aml:
    'An ajiye tallanku amma a kashe yake, saboda kun kai iyakar level ɗinku.',
  offer_offer_updated_successfully: 'An ajiye tallanku.',
  offer_offer_updated_successfully_and_adjusted:
    'An ajiye tallanku. Mun rage adadinsa don ya dace da iyakarku ta yanzu.',
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    'An ajiye tallanku amma a kashe yake, saboda kun kai iyakar level ɗinku.',
  offer_title_sell: ({ coin }: Values<'coin'>) => `Tallan sayar da ${coin}`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `Tallan sayen ${coin}`,
  offer_total_amount_sell: 'Nawa za ku sayar',
  offer_total_amount_buy: 'Nawa za ku saya',
  offer_fee: 'Caji',
  // A projection, not a result: it holds at the current price and only if the whole amount is
  // sold. The next entry states the same for buying the whole amount.
  offer_sells_for: ({ amount }: Values<'amount'>) =>
    `A farashinku na yanzu, za ku samu ${amount} idan an sayar da duka.`,
  offer_buys_for: ({ amount }: Values<'amount'>) => `A farashinku na yanzu, za ku biya ${amount} idan an saya duka.`,
  // The value is called `COIN` in capitals here and in the two minimum entries further down. Names
  // are case-sensitive, so passing `coin` would print "undefined".
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `Mafi yawan ciniki a ${COIN}`,
  offer_largest_below_smallest: 'Mafi yawa ya yi ƙasa da mafi ƙaranci. Ku canja ɗaya daga cikinsu.',
  offer_total_below_smallest:
    'Wannan bai kai mafi ƙarancin cinikinku ba. Ku rubuta fiye da haka, ko ku rage mafi ƙarancin.',
  // Four entries cover the offer's side and whose view is shown: the taker lines say what others
  // pay or get, the maker lines what the owner gets or pays. They can differ because a fee is
  // added for buyers and taken off for sellers. With a price of 100 and a fee of 1, buyers see 101
  // on a sell offer and sellers see 99 on a buy offer. Despite "btc" in the keys, the coin is
  // whatever is passed.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `Masu saye suna biya kan ${coin} ɗaya`,
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `Masu sayarwa suna samu kan ${coin} ɗaya`,
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `Za ku samu kan ${coin} ɗaya`,
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `Za ku biya kan ${coin} ɗaya`,
  offer_dollar_rate: 'Farashinku na dalar Amurka ɗaya',
  // `rate` is a bare number, since the sentence itself says US dollars. It explains why a price
  // given per dollar still shifts: the coin's own dollar value moves.
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `Darajar ${coin} ɗaya dalar Amurka ${rate} ce yanzu. Farashinku yana motsawa tare da ita.`,
  offer_margin: '% na farashin kasuwa',
  offer_market_price: ({ price }: Values<'price'>) => `Farashin kasuwa: ${price}`,
  offer_seen_by_buyers: 'Abin da masu saye suke gani ke nan',
  offer_seen_by_sellers: 'Abin da masu sayarwa suke gani ke nan',
  offer_fee_included: 'har da caji',
  offer_best_now: 'Mafi kyawun talla yanzu',
  offers_by_side: 'Saye/sayarwa',
  offers_by_state: 'Matsayi',
  offer_column_offer: 'Talla',
  offer_column_price: 'Farashinku',
  offer_column_limits: 'A kowane ciniki',
  offer_column_payment: 'Hanyar biya',
  offer_column_seen: 'Mutane suna gani',
  // `place` is the rank by price and `count` the number of offers compared: 3 and 12 give "na 3
  // cikin talla 12", third among 12 offers.
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `Matsayin farashi: na ${place} cikin talla ${count}`,
  offer_place_far: 'Talla da yawa suna da farashi mafi kyau',
  // Says the offer stays hidden from everyone until the owner renews consent at the named bank, so
  // it belongs to offers that depend on that consent.
  offer_lacks_consent: ({ bank }: Values<'bank'>) => `Ba mai ganin wannan talla sai kun sabunta izininku a ${bank}`,
  // `percent` is the distance from the market price, as a plain number, because the % sign is
  // added here: 40 gives "40%". It asks whether a digit too many was typed; the entry below asks
  // about a forgotten digit. Pass the size without a sign there too, as "below" is in the words.
  offer_price_far_above: ({ percent }: Values<'percent'>) =>
    `Wannan ya zarce farashin kasuwa da ${percent}%. Ko kun ƙara lamba ɗaya da yawa?`,
  offer_price_far_below: ({ percent }: Values<'percent'>) =>
    `Wannan ya yi ƙasa da farashin kasuwa da ${percent}%. Ko kun manta lamba ɗaya?`,
  offer_look_again: 'Ku sake duba wasu wurare a sama.',
  offer_publishing: 'Ana saka tallanku a kasuwa',
  offer_publishing_description: 'Wannan yana ɗaukar sakan kaɗan.',
  offer_none_prepared: 'Babu tallan da za a saka tukuna. Ku fara haɗa guda ɗaya.',
  offer_step_1_description: 'Coin da hanyar biya',
  offer_step_2_description: 'Farashi da adadi',
  offer_step_3_description: 'Sharuɗɗa',
  offer_unit_price: 'Farashin coin ɗaya',
  offer_enter_your_price: 'Farashinku',
  offer_order_limit: 'Mafi ƙaranci da mafi yawan ciniki',
  offer_currency: 'Kuɗin farashi',
  offer_unit_price_explain:
    'Abin da za ku samu ko ku biya kan coin ɗaya. Idan akwai caji, ana ƙara shi ga masu saye, ana cire shi ga masu sayarwa, don haka mutane za su iya ganin farashi ɗan dabam.',
  offer_payment_time_explain:
    'Masu saye suna da wannan lokaci don su biya kuma su ce sun biya. Idan suka wuce haka, za a soke cinikin, coin ɗin kuma zai koma wurin mai sayarwa.',
  offer_payment_account: 'Inda ake biyan ku',
  offer_choose_banks: 'Zaɓi bankuna',
  offer_bank_missing: 'Ku zaɓi aƙalla banki ɗaya.',
  offer_choose_gift_cards: 'Zaɓi gift cards',
  offer_gift_card_missing: 'Ku zaɓi aƙalla gift card ɗaya.',
  offer_choose_services: 'Zaɓi kamfanoni',
  offer_service_missing: 'Ku zaɓi aƙalla kamfanin biyan kuɗi ɗaya.',
  offer_payment_account_missing: 'Ku zaɓi inda ake biyan ku, ko ku saka sabon account.',
  offer_payment_account_forget: 'A cire wannan account daga jerinku? Zai ci gaba da kasancewa a tallanku.',
  offer_payment_account_new: 'Sabon account',
  offer_tags: 'Alamomi',
  offer_auto_reply: 'Saƙo kai tsaye',
  offer_auto_reply_explain: 'Abokin cinikinku zai same shi da zarar an buɗe ciniki.',
  // Follow the sentence rather than the key: it tells someone that they don't have that much
  // usable coin, which concerns a person giving coin away. The entry after it speaks of a money
  // wallet that covers just `maxQuantity` of the coin, which concerns a person paying for coin.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `Ba ku da ${coin} da yawa haka da za ku iya amfani da shi yanzu. Ku rage adadin ko ku ƙara sakawa.`,
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `Wallet ɗinku na ${fiat} zai isa sayen ${maxQuantity} ${coin}. Ku rage adadin ko ku ƙara saka ${fiat}.`,
  // The lower bound is printed first, whatever the order of the names in the braces. No % sign is
  // added here, unlike in the far-from-market warnings, so bounds should come as "90%" and "110%",
  // meaning shares of the market price.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `Ku zaɓi farashi tsakanin ${min} da ${max} na farashin kasuwa.`,
  preview: 'Duba kafin a saka',
  offer_form_preview_text: 'Ku ga tallanku yadda mutane za su gan shi.',
  offer_price_type_fixed: 'Tsayayyen farashi',
  offer_price_type_dynamic: 'Yana bin kasuwa',
  offer_max_coin_price: 'Mafi yawan farashin da za ku biya',
  offer_min_coin_price: 'Mafi ƙarancin farashin da za ku karɓa',
  offer_reference_exchange: 'Farashin kasuwa daga',
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `Mafi ƙarancin ciniki a ${COIN}`,
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `Aƙalla ${amount} ${COIN}`,
  payment_time_limit: 'Lokacin biya',
  // Takes nodes because the rate is shown bold and coloured inside the sentence. The bracket at
  // the end of its line touches the rate, since JSX drops the line breaks on both sides of the
  // inner element; adding {' '} there would open a gap inside the brackets. `exchange` appears
  // twice, so what is passed must read well in both places.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      Wannan shi ne farashin {coin} a rate na yanzu na {exchange} (
      <VText bold color="primary">
        {rate}
      </VText>
      ). <VText color="base-light">Yana canjawa duk lokacin da rate na {exchange} ya canja.</VText>
    </VText>
  ),
  offers_explain_terms: 'Ku gaya wa abokin cinikinku abin da kuke so, misali bankunan da kuke karɓa.',
  terms_of_trade_invalid: 'Ku rubuta sharuɗɗanku na wannan hanyar biya.',
  allow_user_level_from: 'Mafi ƙarancin level na abokin ciniki',
  not_set: 'Kowane level',
  advertisements: 'Talla',
  market_buy_price: 'Farashin saye a kasuwa',
  market_sell_price: 'Farashin sayarwa a kasuwa',
  accept_bad_buy_price: 'Na yarda in saya sama da farashin kasuwa',
  accept_bad_sell_price: 'Na yarda in sayar ƙasa da farashin kasuwa',

  // Payment details
  buy_more_than_missing: 'Za ku iya sayen fiye da haka ma. Abin da ya rage zai zauna a wallet ɗinku.',
  trade_payment_details: 'Bayanin biya',
  vantorix_wallet: 'Wallet ɗin Vantorix',
  bank_name: 'Banki',
  bank_account_number: 'Lambar account',
  bank_account_name: 'Sunan mai account',
  payment_method: 'Hanyar biya',
  ifsc_code: 'Lambar IFSC',
  document_id_number: 'Lambar katin shaida',
  phone_number: 'Lambar waya',
  account_holder_looking: 'Ana tambayar banki sunan mai account ɗin…',
  account_holder_unknown: 'Ba mu iya gano mai account ɗin ba. Ku duba lambar, sannan ku rubuta sunan da kanku.',
  linked_account: 'Account ɗin banki da aka haɗa',
  linked_accounts_none: 'Babu account ɗin banki da kuka haɗa da za a iya amfani da shi yanzu.',
  // The example comes from the caller, so the sentence isn't bound to one country's way of writing
  // numbers. It should be a complete number, as that is what the reader is asked to type.
  account_check_phone: ({ example }: Values<'example'>) => `Ku rubuta cikakkiyar lambar waya, kamar ${example}.`,
  account_check_email: 'Ku rubuta adireshin email, kamar linh@example.com.',
  trade_check_account_number: 'Wannan kamar ba daidai ba ne. Ku kwafa shi daga app ɗin bankinku.',
  invalid_bank_account_number: 'Wannan lambar account kamar ba daidai ba ce. Ku duba ta, sannan ku sake gwadawa.',
  add_new: 'Saka sabo',
  p2p_banking_notice_info:
    'Ku zaɓi account ɗin banki da aka haɗa, mu kuma za mu miƙa coin ɗinku a madadinku idan bankin ya sanar da biyan kuɗin.',
  alipay_email: 'Account ɗin Alipay',
  alipay_qr_url: 'QR code na Alipay',
  wechat_qr_url: 'QR code na WeChat',
  offer_alipay_email: 'Account ɗin Alipay',
  offer_alipay_email_explain: 'Email ko lambar waya ta account ɗinku na Alipay',
  offer_alipay_qr_url: 'QR code na Alipay',
  offer_alipay_qr_url_explain: 'Hoton code ɗin da mutane suke scan don biyan ku',
  offer_wechat_qr_url: 'QR code na WeChat',
  offer_wechat_qr_url_explain: 'Hoton code ɗin da mutane suke scan don biyan ku',
};
