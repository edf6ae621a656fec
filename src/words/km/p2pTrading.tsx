/*
 * Holds the Khmer wording for peer-to-peer trading: opening a trade, trading across countries,
 * quick trades, trade lists, chat, deposits, publishing offers and payment details. Fixed wording
 * is a plain string, and wording that needs data is a function taking one object of named values.
 * Functions that return template literals give back strings, while the few that need bold text, a
 * link or a button name return VText markup. The table keeps no state and its entries don't call
 * one another, so a caller picks a key, passes the values if it is a function, and shows the
 * result.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * The annotation ties this table to the type of the English one, which is imported as a type only,
 * so no English text is loaded at run time through that import. Keys and parameter names are the
 * contract with callers, and only the wording is free to change. Because values arrive by name, a
 * Khmer sentence can put them in whatever order its grammar needs.
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: 'សូមផ្ទៀងផ្ទាត់លេខទូរសព្ទរបស់អ្នក ដើម្បីបើកការជួញដូរនេះ។',
  account_verification_is_required_to_buy: 'សូមផ្ទៀងផ្ទាត់អត្តសញ្ញាណ ដើម្បីបើកការជួញដូរនេះ។',
  trade_require_kyc_message: 'សូមផ្ទៀងផ្ទាត់អត្តសញ្ញាណ ដើម្បីបើកការជួញដូរនេះ។',
  buyer_sending_bank_name_label: 'តើអ្នកនឹងបង់ពីធនាគារណា?',
  buyer_sending_bank_name_confirming_label: 'ធនាគាររបស់ខ្ញុំខុសពីធនាគាររបស់អ្នកលក់។ ខ្ញុំយល់ថា ប្រាក់អាចមកដល់ត្រឹមថ្ងៃធ្វើការបន្ទាប់។',
  other_bank: 'ធនាគារផ្សេង',
  choose_transfer_bank: 'ជ្រើសរើសធនាគាររបស់អ្នក',
  choose_transfer_bank_description: 'យើងនឹងបង្ហាញគណនីរបស់អ្នកលក់ ដែលត្រូវនឹងធនាគាររបស់អ្នកជាងគេ ដើម្បីឱ្យប្រាក់មកដល់ឆាប់ជាង។',
  deposit_from_bank_name: 'បង់ពី',
  // Takes Nodes rather than Values because errorCode is placed inside markup, not joined into a
  // string. The explicit {' '} is needed: JSX drops whitespace at a line break, so without it the
  // bold code would stick to the colon before it. The code is the reference the user is asked to
  // quote to support, so it must stay in the message.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      មានបញ្ហាកើតឡើង ពេលយើងកំពុងរកដៃគូជួញដូរឱ្យអ្នក។ បើវានៅតែកើតឡើង សូមប្រាប់លេខយោងនេះទៅក្រុមជំនួយរបស់យើង៖{' '}
      <VText bold>{errorCode}</VText>។
    </VText>
  ),

  trade_change_amount: 'ប្ដូរចំនួន',
  // Written from the reader's side: the reader buys and username is the seller. The next entry is
  // the reverse, where the reader sells and username is the buyer.
  trade_buying_from: ({ username }: Values<'username'>) => `ទិញពី ${username}`,
  trade_selling_to: ({ username }: Values<'username'>) => `លក់ឱ្យ ${username}`,
  trade_how_it_goes: 'អ្វីដែលនឹងកើតឡើងបន្ទាប់',
  trade_ready_to_open: 'ត្រៀមបើកការជួញដូរហើយ',
  trade_open: 'បើកការជួញដូរ',
  // Addressed to a buyer. It makes two promises that must survive rewording: the seller's coin is
  // locked when the trade starts, and the buyer should pay only once the trade says so. Dropping
  // the second half could lead someone to pay too early.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `យើងចាក់សោ ${coin} របស់អ្នកលក់ទុកឱ្យអ្នក ពេលការជួញដូរចាប់ផ្ដើម។ បង់ប្រាក់តែពេលការជួញដូរប្រាប់ឱ្យបង់ប៉ុណ្ណោះ។`,
  // The seller's counterpart of the entry above. The order matters here: the coin is locked before
  // the buyer pays, and it is released only after the payment is confirmed, either by the seller
  // or, in a dispute, by support.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `យើងចាក់សោ ${coin} របស់អ្នក មុនអ្នកទិញបង់ប្រាក់។ អ្នកទិញទទួលបានវា តែពេលការបង់ប្រាក់ត្រូវបានបញ្ជាក់៖ ដោយអ្នក ឬដោយក្រុមជំនួយរបស់យើង ពេលមានការតវ៉ា។`,
  trade_pay_from_own_account: 'សូមបង់ពីគណនីដែលជាឈ្មោះរបស់អ្នកផ្ទាល់ ហើយកុំសរសេរអំពីកាក់ ឬគ្រីបតូ ក្នុងកំណត់សម្គាល់ផ្ទេរប្រាក់។',
  trade_do_not_explain_again: 'ខ្ញុំដឹងហើយ។ កុំបង្ហាញទៀត។',
  // Starts the wallet wording, where money moves between wallets as the trade opens instead of by
  // an outside transfer. The value needs its own currency, as the sentence adds none: "500 USD"
  // gives "500 USD leaves your wallet as soon as you open the trade".
  trade_wallet_pays_now: ({ money }: Values<'money'>) => `${money} ចេញពីកាបូបរបស់អ្នកភ្លាម ពេលអ្នកបើកការជួញដូរ។`,
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) => `អ្នកទទួលបាន ${coin} ភ្លាមៗ។ មិនបាច់បង់អ្វីទៀតទេ។`,
  // Covers a buyer whose wallet is short. The trade waits, but the coin isn't locked during that
  // time, unlike in trade_coin_locked_for_you, so the two texts must not be swapped. minutes is a
  // bare number because the word for minutes is in the sentence: 15 reads "up to 15 minutes".
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `បើកាបូបរបស់អ្នកមានមិនគ្រប់ ការជួញដូររង់ចាំប្រាក់របស់អ្នករហូតដល់ ${minutes} នាទី។ រហូតដល់ប្រាក់គ្រប់ កាក់មិនត្រូវបានចាក់សោទុកឱ្យអ្នកទេ។`,
  // Tells the seller that the coin is handed over automatically. In the gift card wording below,
  // by contrast, the seller releases the coin personally.
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) => `${coin} របស់អ្នកទៅអ្នកទិញដោយស្វ័យប្រវត្តិ។ អ្នកមិនបាច់ប្រគល់វាដោយខ្លួនឯងទេ។`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) => `${money} ពីកាបូបរបស់អ្នកទិញ ចូលមកកាបូបរបស់អ្នក។`,
  // The seller's view of the same wait as trade_wallet_can_wait. It names the coin because the
  // point for the seller is that it stays theirs until the buyer's wallet holds enough.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `បើកាបូបរបស់អ្នកទិញមានមិនគ្រប់ ការជួញដូររង់ចាំប្រាក់រហូតដល់ ${minutes} នាទី។ រហូតដល់ប្រាក់គ្រប់ ${coin} នៅតែជារបស់អ្នក។`,
  trade_wallet_pay: ({ money }: Values<'money'>) => `បង់ ${money} ឥឡូវ`,
  // The parameter is coins, not coin as in most neighbouring entries. It follows the verb with
  // nothing added, so an amount has to arrive with its unit, for example "0.5 BTC".
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `លក់ ${coins}`,
  trade_card_to_pay_with: 'តើអ្នកនឹងបង់ដោយកាតកាដូណា?',
  trade_card_to_get: 'តើអ្នកចង់បានកាតកាដូណា?',
  // Same opening sentence as trade_coin_locked_for_you, but the buyer is told when to send the
  // card code instead of when to pay. A change to the locking promise has to be made in both
  // entries.
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `យើងចាក់សោ ${coin} របស់អ្នកលក់ទុកឱ្យអ្នក ពេលការជួញដូរចាប់ផ្ដើម។ ផ្ញើកូដតែពេលការជួញដូរប្រាប់ឱ្យផ្ញើប៉ុណ្ណោះ។`,
  trade_card_send_code_there: 'សូមផ្ញើកូដកាតកាដូនៅលើទំព័រនៃការជួញដូរ។ ក្រុមជំនួយរបស់យើងក៏ឃើញវានៅទីនោះ ហើយអាចជួយអ្នកបាន។',
  // The time limit covers two steps, sending the code and confirming it. With coin "BTC" and
  // minutes 30, the reader has 30 minutes for both, after which the BTC goes back to the seller.
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `អ្នកមានពេល ${minutes} នាទី ដើម្បីផ្ញើកូដ ហើយបញ្ជាក់វា។ ក្រោយពីនោះ ${coin} នឹងត្រូវប្រគល់ទៅអ្នកលក់វិញ។`,
  // Sets a strict order for the seller: redeem the card, see its full value arrive, and only then
  // release the coin. The closing sentence gives the reason, which is that a release can't be
  // undone.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `សូមប្រើកូដកាតកាដូជាមុនសិន ហើយប្រគល់ ${coin} របស់អ្នក តែពេលអ្នកទទួលបានតម្លៃពេញរបស់វា។ ប្រគល់ហើយ មិនអាចត្រឡប់ក្រោយវិញបានទេ។`,
  trade_open_accepts_terms: 'ពេលបើកការជួញដូរ អ្នកយល់ព្រមតាមលក្ខខណ្ឌទាំងនេះ។',
  trade_terms_of: ({ username }: Values<'username'>) => `លក្ខខណ្ឌរបស់ ${username}`,
  trade_your_bank: 'ធនាគាររបស់អ្នក',
  trade_choose_bank: 'ជ្រើសរើសធនាគារ',
  trade_service_to_pay_with: 'តើអ្នកនឹងបង់តាមមួយណា?',
  trade_known_accounts: 'គណនីដែលអ្នកបានរក្សាទុក៖',
  trade_where_you_are_paid: 'តើអ្នកចង់ទទួលប្រាក់នៅឯណា?',
  // A statement about privacy: only the named partner and the support team see the payment
  // details. Whoever widens access to those details has to change this sentence too.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `មានតែ ${username} និងក្រុមជំនួយរបស់យើងទេ ដែលឃើញព័ត៌មាននេះ។`,
  offer_publish_needs_phone: 'សូមផ្ទៀងផ្ទាត់លេខទូរសព្ទរបស់អ្នក ដើម្បីដាក់ប្រកាសបង្ហាញ។',
  offer_publish_needs_documents: 'មុនប្រកាសរបស់អ្នកបង្ហាញ សូមផ្ទៀងផ្ទាត់អត្តសញ្ញាណ។ អ្វីៗដែលអ្នកបានវាយបញ្ចូលនៅដដែល។',
  trade_search: 'ឈ្មោះ ចំនួន ឬលេខការជួញដូរ',
  trade_verify_phone: 'លេខទូរសព្ទរបស់អ្នក',
  trade_opening: 'កំពុងបើកការជួញដូរ',
  trade_opening_description: 'ចំណាយពេលប៉ុន្មានវិនាទី។ កុំទាន់បង់អ្វីទាំងអស់។',
  trade_none_prepared: 'មិនទាន់មានការជួញដូរត្រូវបើកទេ។ សូមជ្រើសរើសប្រកាសជាមុនសិន។',
  trade_choose_offer: 'មើលប្រកាស',

  // Trading across countries
  document_type: 'ឯកសារ',
  note: 'កំណត់ចំណាំ',
  submit_cross_country_trade_request_success: 'យើងបានទទួលសំណើរបស់អ្នកហើយ។ អ្នកនឹងឃើញលទ្ធផលនៅទីនេះ។',
  document_photo: 'រូបថតឯកសារ',
  document_photo_required: 'សូមបន្ថែមរូបថតឯកសារ។',
  passport: 'លិខិតឆ្លងដែន',
  driving_license: 'ប័ណ្ណបើកបរ',
  national_id: 'អត្តសញ្ញាណប័ណ្ណ',
  cross_country_request_title: ({ country }: Values<'country'>) => `ជួញដូរនៅ ${country}`,
  // Explains the rule behind the request: buy offers are already possible in the country that
  // issued the reader's identity document, and any further country needs a document to be checked.
  // country is the extra one being asked for, not the one that issued the document.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `អ្នកអាចបង្កើតប្រកាសទិញក្នុងប្រទេសដែលចេញឯកសារអត្តសញ្ញាណរបស់អ្នក។ ដើម្បីបង្កើតនៅ ${country} ដែរ សូមផ្ញើឯកសារមួយមកយើង។ យើងនឹងពិនិត្យ ហើយបង្ហាញលទ្ធផលនៅទីនេះ។`,
  // Used when the country in view needs no request. It sends the reader to another market first,
  // since the request concerns the country of the market currently open.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `អ្នកអាចជួញដូរនៅ ${country} បានហើយ។ ដើម្បីស្នើសុំប្រទេសផ្សេង សូមប្ដូរទៅទីផ្សាររបស់ប្រទេសនោះជាមុនសិន។`,
  cross_country_request_send: 'ផ្ញើសំណើ',
  cross_country_request_pending: 'កំពុងពិនិត្យ',
  cross_country_request_pending_text: 'យើងកំពុងពិនិត្យឯកសាររបស់អ្នក។ អ្នកអាចចាកចេញពីទំព័រនេះ៖ យើងនឹងប្រាប់អ្នក។',
  cross_country_request_approved: 'បានអនុម័ត',
  cross_country_request_approved_text: ({ country }: Values<'country'>) => `ឥឡូវអ្នកអាចជួញដូរនៅ ${country} បានហើយ។`,
  cross_country_request_rejected: 'មិនបានអនុម័ត',
  cross_country_request_rejected_text: 'យើងមិនអាចទទួលយកឯកសារនេះបានទេ។ អ្នកអាចផ្ញើឯកសារផ្សេង។',
  cross_country_request_again: 'ផ្ញើឯកសារផ្សេង',
  cross_country_request_sent_at: 'បានផ្ញើ',
  cross_country_request_none: ({ country }: Values<'country'>) => `អ្នកមិនទាន់បានស្នើសុំជួញដូរនៅ ${country} ទេ។`,
  cross_country_request_ask: 'ស្នើសុំឥឡូវ',
  cross_country_request_not_loaded: 'មិនអាចផ្ទុកសំណើរបស់អ្នកបានទេ។',

  // Best offers for an amount
  noOffers: 'ឥឡូវគ្មានប្រកាសទេ។ សូមបង្កើតប្រកាសផ្ទាល់ខ្លួន ហើយឱ្យអ្នកដទៃមករកអ្នកវិញ។',
  // amount and currency are separate values joined by a space, so amount must be a bare number
  // here: 100 and "USD" give "100 USD". An amount that already carries its currency would show it
  // twice.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `ឥឡូវគ្មានប្រកាសសម្រាប់ ${amount} ${currency} ទេ។ សូមសាកចំនួនផ្សេង ឬបង្កើតប្រកាសផ្ទាល់ខ្លួន។`,
  no_ads_text: 'មិនទាន់មានប្រកាសនៅទីនេះទេ',
  create_advertisement: 'បង្កើតប្រកាស',
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `កាបូប ${currency}`,
  secure: 'ភ្លាមៗ',
  upgrade_kyc_guide_message: 'សូមផ្ទៀងផ្ទាត់អត្តសញ្ញាណ ដើម្បីទិញ និងលក់។',
  price_impact: 'ផលប៉ះពាល់តម្លៃ',
  price_impact_warning: 'ផលប៉ះពាល់តម្លៃខ្ពស់',
  price_impact_explanation: 'ការបញ្ជាធំធ្វើឱ្យតម្លៃប្រែប្រួល។ នេះបង្ហាញថា តម្លៃរបស់អ្នកអន់ជាងតម្លៃទីផ្សារប៉ុណ្ណា។',
  // No percent sign is added, so the value must already include one: "3.2%" reads as paying 3.2%
  // more than the market price. The sentence also carries the direction, so the value should have
  // no minus sign.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `អ្នកនឹងបង់ថ្លៃជាងតម្លៃទីផ្សារ ${formattedPriceImpactPercentage}។`,
  // For a seller a bad price means receiving less, so the direction is reversed compared with the
  // buy warning. The value follows the same format.
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `អ្នកនឹងទទួលបានតិចជាងតម្លៃទីផ្សារ ${formattedPriceImpactPercentage}។`,
  agree_to_buy_with_worse_price: 'ខ្ញុំយល់ព្រមទិញតាមតម្លៃនេះ',
  agree_to_sell_with_worse_price: 'ខ្ញុំយល់ព្រមលក់តាមតម្លៃនេះ',
  // Says that no other user is selling this amount, while quick_no_offers says that nobody accepts
  // it and suggests another amount or payment method.
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `ឥឡូវគ្មានអ្នកប្រើផ្សេងណាលក់ ${amount} ទេ។`,
  quick_no_offers: ({ amount }: Values<'amount'>) => `ឥឡូវគ្មានអ្នកទទួល ${amount} ទេ។ សូមសាកចំនួន ឬវិធីបង់ប្រាក់ផ្សេង។`,
  // near is a suggested lower bound. If amount is "50 USD" and near is "100 USD", the reader is
  // told that nobody accepts 50 USD and to try 100 USD or more.
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) =>
    `ឥឡូវគ្មានអ្នកទទួល ${amount} ទេ។ សូមសាក ${near} ឬច្រើនជាងនេះ។`,
  // Mirror of quick_try_more, with near as an upper bound: for an amount of "900 USD" and a near
  // of "500 USD" the advice is 500 USD or less. Swapping the two entries would send the reader the
  // wrong way.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) =>
    `ឥឡូវគ្មានអ្នកទទួល ${amount} ទេ។ សូមសាក ${near} ឬតិចជាងនេះ។`,
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `ការបញ្ជាទិញ ${coinCurrency} របស់អ្នកបានដាក់ហើយ។`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `ការបញ្ជាលក់ ${coinCurrency} របស់អ្នកបានដាក់ហើយ។`,
  // Confirms only that the deposit was registered. The transfer is still to be made, so the text
  // must not sound as if the money had arrived. currency is just the name of the currency, with no
  // amount.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `យើងកំពុងរង់ចាំ ${currency} ដែលអ្នកដាក់។ សូមផ្ទេរប្រាក់ដើម្បីបញ្ចប់។`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `អ្នកនឹងទិញប្រហែល ${formattedCoinAmount} អស់ ${formattedFiatAmount}។`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `ទិញ ${coin}`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `លក់ ${coin}`,
  // "About" stands before the fiat amount here, but before the coin amount in you_buy_coin. The
  // side the reader gives is stated exactly and the side they receive is an estimate, so the word
  // has to stay with the received amount.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `អ្នកនឹងលក់ ${formattedCoinAmount} បានប្រហែល ${formattedFiatAmount}។`,
  quick_pool_fee: 'ថ្លៃសេវា (រួមបញ្ចូលហើយ)',
  quick_pool_explanation: 'អ្នកកំពុងជួញដូរជាមួយ Vantorix មិនមែនជាមួយអ្នកជួញដូរផ្សេងទេ។ កាបូបរបស់អ្នកបង់ និងទទួល ភ្លាមពេលការបញ្ជាសម្រេច។',
  quick_see_offer: 'មើលប្រកាសទាំងមូល',
  // Puts the amount before the coin, whatever the order of the parameters: coinAmount 0.1,
  // coinCurrency "BTC", user "an" and totalAmountFormatted "6,000 USD" give "Buy 0.1 BTC from an
  // for 6,000 USD?". The total is expected to carry its own currency, whereas the coin amount is a
  // bare number.
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `ទិញ ${coinAmount} ${coinCurrency} ពី ${user} អស់ ${totalAmountFormatted}?`,
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `លក់ ${coinAmount} ${coinCurrency} ឱ្យ ${user} យក ${totalAmountFormatted}?`,
  // Two similar amounts must be kept apart. fiatTokenAmountFormatted is what lands in the reader's
  // wallet, and fiatAmountFormatted is what they transfer to user.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `តើអ្នកចង់ទទួល ${fiatTokenAmountFormatted} ក្នុងកាបូបរបស់អ្នក ដោយផ្ទេរប្រាក់ឱ្យ ${user} ចំនួន ${fiatAmountFormatted} ទេ?`,
  // The reverse of the deposit question: the fiat amount is now what the reader receives in a bank
  // account, and the token amount is what leaves their wallet for user.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `តើអ្នកចង់ទទួល ${fiatAmountFormatted} ក្នុងគណនីធនាគាររបស់អ្នក ដោយផ្ញើឱ្យ ${user} ចំនួន ${fiatTokenAmountFormatted} ពីកាបូបរបស់អ្នកទេ?`,
  // Same exchange as the entry above, but it names the payment method instead of a bank account,
  // so it also suits payouts that don't go to a bank.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `តើអ្នកចង់ទទួល ${fiatAmountFormatted} តាម ${method} ដោយផ្ញើឱ្យ ${user} ចំនួន ${fiatTokenAmountFormatted} ពីកាបូបរបស់អ្នកទេ?`,
  // Names no user, unlike quick_buy_confirmation. As in the you_buy_coin and you_sell_coin pair,
  // only the side being received is marked as approximate.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `ទិញប្រហែល ${formattedCoinAmount} អស់ ${formattedFiatAmount}?`,
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `លក់ ${formattedCoinAmount} យកប្រហែល ${formattedFiatAmount}?`,
  // A function without parameters, because the label contains a link and so has to be markup.
  // openTradingPolicy is passed, not called, so it runs only when the inner text is pressed. The
  // {' '} keeps a space before the link, which the line break would otherwise swallow.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      ខ្ញុំបានអាន ហើយយល់ព្រមតាម{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        លក្ខខណ្ឌសេវា P2P
      </VText>
    </VText>
  ),
  insufficient_balance: 'សមតុល្យមិនគ្រប់គ្រាន់',
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `អ្នកមាន ${coin} ដែលអាចប្រើបាន មិនគ្រប់គ្រាន់ទេ`,
  // totalAmount is what to deposit and needs its own unit, while coin is what the reader wants to
  // buy. The two can be in different currencies, so neither should be derived from the other.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `សូមដាក់ ${totalAmount}។ អ្នកអាចទិញ ${coin} បាន ពេលកាបូបរបស់អ្នកមានគ្រប់។`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `ដាក់ ${coin}`,
  kyc_required_notice: 'សូមផ្ទៀងផ្ទាត់អត្តសញ្ញាណ ដើម្បីបើកការជួញដូរនេះ។',

  // My trades
  dashboard_escrow_active_trades: 'ការជួញដូរកំពុងដំណើរការ',
  dashboard_escrow_disputed_trades: 'ការជួញដូរកំពុងតវ៉ា',
  dashboard_escrow_closed_trades: 'ការជួញដូរដែលបានបោះបង់',
  dashboard_escrow_completed_trades: 'ការជួញដូរដែលរួចរាល់',
  reference: 'លេខការជួញដូរ',
  tradesNotFound: 'មិនទាន់មានការជួញដូរនៅទីនេះទេ',
  download_csv_button: 'ផ្ញើបញ្ជីនេះតាមអ៊ីមែល',
  download_trade_history_notice: 'យើងកំពុងរៀបចំបញ្ជីរបស់អ្នក។ អ្នកនឹងទទួលវាតាមអ៊ីមែល ក្នុងរយៈពេលប៉ុន្មាននាទី។',
  download_trade_history_error: 'មិនអាចរៀបចំបញ្ជីរបស់អ្នកបានទេ។ សូមព្យាយាមម្ដងទៀតនៅពេលក្រោយ។',
  time_remaining: 'ពេលនៅសល់',
  // The number follows a colon instead of sitting inside a phrase, so the same wording works for
  // any count, including 0 and 1.
  trade_unread_messages: ({ count }: Values<'count'>) => `សារថ្មី៖ ${count}`,
  banker_open_trades: ({ count }: Values<'count'>) => `ការជួញដូរបើកក្នុងនាមភ្នាក់ងារ៖ ${count}`,
  banker_commission_now: 'កម្រៃជើងសារបស់អ្នក',
  banker_commission_next: 'កម្រៃជើងសាពេលមានការជួញដូរច្រើនជាងនេះ',
  value: 'ចំនួន',
  tradeValue: 'ទឹកប្រាក់',
  time: 'ពេលវេលា',
  tradePrefixBuyer: '(ខ្ញុំទិញ)',
  tradePrefixSeller: '(ខ្ញុំលក់)',

  // Followed trades
  follow: 'តាមដាន',
  unfollow: 'ឈប់តាមដាន',
  followed_trades: 'ការជួញដូរ',
  // Refers to the button by its key, follow, which is also defined in this table, instead of
  // repeating its Khmer label. Renaming that key means changing it here as well.
  followed_none: () => (
    <VText>
      ជ្រើសរើស <ButtonName of="follow" /> លើការជួញដូរដែលចប់ហើយ អ្នកនឹងឃើញនៅទីនេះថា ថ្ងៃនេះវាមានតម្លៃប៉ុន្មាន។
    </VText>
  ),
  followed_swaps: 'ការប្ដូរកាក់',
  followed_bought: ({ value }: Values<'value'>) => `បានទិញ៖ ${value}`,
  followed_sold: ({ value }: Values<'value'>) => `បានលក់៖ ${value}`,
  followed_worth_now: 'តម្លៃឥឡូវ',
  followed_buys_now: 'ឥឡូវប្រាក់នេះទិញបាន',
  trade_back_now: 'ជួញដូរត្រឡប់វិញឥឡូវ',
  follow_trade_success: 'អ្នកកំពុងតាមដានការជួញដូរនេះ។',
  follow_trade_not_success: 'មិនអាចតាមដានការជួញដូរនេះឱ្យអ្នកបានទេ។ សូមព្យាយាមម្ដងទៀត។',
  unfollow_trade_success: 'អ្នកលែងតាមដានការជួញដូរនេះហើយ។',
  unfollow_trade_not_success: 'មិនបានសម្រេចទេ ដូច្នេះអ្នកនៅតែតាមដានការជួញដូរនេះ។ សូមព្យាយាមម្ដងទៀត។',

  // Where the money of a trade goes
  trade_where_to_pay: 'បង់នៅទីនេះ',
  trade_where_you_paid: 'អ្នកបានបង់នៅទីនេះ',
  trade_where_you_get_paid: 'កន្លែងដែលអ្នកទទួលប្រាក់',
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `${partner} ទទួលប្រាក់នៅទីនេះ`,
  trade_deposit_needs_details: 'សូមប្រាប់យើងបន្ថែមអំពីការផ្ទេររបស់អ្នក ដើម្បីឱ្យយើងរកឃើញវា',
  trade_faster_next_time: 'ធ្វើឱ្យការជួញដូរលើកក្រោយលឿនជាងមុន',

  // Chat
  chat_with: 'ឆាត៖',
  quick_our_offer: 'ប្រកាសរបស់ Vantorix',
  chat_system: 'ប្រព័ន្ធ',
  chat_auto_reply: '(ឆ្លើយស្វ័យប្រវត្តិ)',
  trade_status: 'ការជួញដូរ',
  opening: 'កំពុងដំណើរការ',
  trade_dispute: 'កំពុងតវ៉ា',
  unknown: 'មិនស្គាល់',
  view_file: 'បើកឯកសារ',
  live_chat_enable_placeholder: 'សរសេរសារ',
  live_chat_disable_placeholder: 'ឆាតនេះបិទហើយ',
  // Shows the limit first and the actual length second, the opposite of the parameter order. With
  // length 620 and most 500 it says that a message can have up to 500 characters and that this one
  // has 620. Mixing them up would make the advice to shorten the message meaningless.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `សារមួយអាចមានរហូតដល់ ${most} តួអក្សរ។ សាររបស់អ្នកមាន ${length}។ សូមកាត់ឱ្យខ្លី ឬផ្ញើជាពីរផ្នែក។`,
  chat_support_team: 'ក្រុមជំនួយ',
  chat_message_unreadable: 'មិនអាចបង្ហាញសារនេះបានទេ។',
  chat_unreadable: 'ឥឡូវមិនអាចបង្ហាញឆាតនេះបានទេ។ ការជួញដូរមិនរងផលប៉ះពាល់ទេ។',
  chat_empty: 'មិនទាន់មានសារទេ',
  chat_new_messages: 'សារថ្មី',
  chat_earlier_messages: 'សារមុនៗ',
  today: 'ថ្ងៃនេះ',
  yesterday: 'ម្សិលមិញ',
  chat_sending: 'កំពុងផ្ញើ…',
  chat_not_sent: 'មិនបានផ្ញើ',
  chat_send_again: 'ផ្ញើម្ដងទៀត',
  chat_picture: 'រូបភាពពីឆាត',
  chat_open_picture: 'មើលរូបភាពទាំងមូល',
  chat_add_picture: 'បន្ថែមរូបភាព',
  chat_another_picture: 'ជ្រើសរើសរូបភាពផ្សេង',
  chat_contact_warning: 'នេះជាលេខទូរសព្ទ អាសយដ្ឋានអ៊ីមែល ឬកម្មវិធីឆាតផ្សេងមែនទេ? យើងអាចជួយបានតែលើអ្វីដែលអ្នកព្រមព្រៀងគ្នានៅទីនេះ។',
  chat_no_contact: 'ទេ វាជារឿងផ្សេង',

  // Paying for an offer
  deposit_at_partner: 'អនឡាញ តាមដៃគូទូទាត់របស់យើង',
  fiat_deposit_select_method: 'តើអ្នកចង់បង់តាមណា?',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `អ្នកដាក់ ${amount}។`,
  no_deposit_methods_available: 'ឥឡូវគ្មានវិធីដាក់ប្រាក់ចំនួននេះទេ។ សូមសាកចំនួនផ្សេង ឬត្រឡប់មកវិញនៅពេលក្រោយ។',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal: 'ឬបង់ឱ្យអ្នកដែលកំពុងដកប្រាក់ចំនួននេះ ឬតិចជាងនេះ',
  // Markup is needed because a button is named in the middle of the sentence. The name
  // escrow_create_offer is a key that this table does not define, so it can't be checked by
  // looking here.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      ឥឡូវគ្មានវិធីដាក់ប្រាក់ចំនួននេះទេ។ ចុច <ButtonName of="escrow_create_offer" /> ហើយឱ្យអ្នកដទៃមករកអ្នកវិញ។
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    'ឬបង់ឱ្យអ្នកដែលកំពុងដកប្រាក់ចំនួននេះ ឬតិចជាងនេះ',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus: 'ឬបង់ឱ្យអ្នកដែលកំពុងដកប្រាក់។ ការបង់ខ្លះផ្ដល់រង្វាន់បន្ថែមដល់អ្នក។',
  link_an_account: 'ភ្ជាប់គណនីធនាគារ',
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `ផ្ទេរ ${amount} ទៅ ${bankName}`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `អ្នកទទួលបានរង្វាន់បន្ថែម ${amount}`,
  deposit_no_withdrawals: 'ឥឡូវគ្មានអ្នកកំពុងដកប្រាក់ចំនួននេះ ឬតិចជាងនេះទេ។',
  deposit_linked_accounts: 'គណនីដែលអ្នកបានភ្ជាប់',
  // banks is a single value placed before the full stop, so several names must be joined by the
  // caller first, for example "A, B".
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `អ្នកអាចភ្ជាប់គណនីនៅ ${banks}។`,

  // Publishing an offer
  offer_offer_created_successfully: 'ប្រកាសរបស់អ្នកបង្ហាញលើទីផ្សារហើយ។',
  offer_offer_created_successfully_and_adjusted:
    'ប្រកាសរបស់អ្នកបង្ហាញលើទីផ្សារហើយ។ យើងបានបន្ថយចំនួនរបស់វា ឱ្យត្រូវនឹងដែនកំណត់បច្ចុប្បន្នរបស់អ្នក។',
  offer_offer_created_successfully_and_disabled_due_to_aml:
    'ប្រកាសរបស់អ្នកបានរក្សាទុក តែបិទ ព្រោះអ្នកបានដល់ដែនកំណត់នៃកម្រិតរបស់អ្នកហើយ។',
  offer_offer_updated_successfully: 'ប្រកាសរបស់អ្នកបានរក្សាទុកហើយ។',
  offer_offer_updated_successfully_and_adjusted:
    'ប្រកាសរបស់អ្នកបានរក្សាទុកហើយ។ យើងបានបន្ថយចំនួនរបស់វា ឱ្យត្រូវនឹងដែនកំណត់បច្ចុប្បន្នរបស់អ្នក។',
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    'ប្រកាសរបស់អ្នកបានរក្សាទុក តែបិទ ព្រោះអ្នកបានដល់ដែនកំណត់នៃកម្រិតរបស់អ្នកហើយ។',
  offer_title_sell: ({ coin }: Values<'coin'>) => `ប្រកាសលក់ ${coin}`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `ប្រកាសទិញ ${coin}`,
  offer_total_amount_sell: 'ចំនួនត្រូវលក់',
  offer_total_amount_buy: 'ចំនួនត្រូវទិញ',
  offer_fee: 'ថ្លៃសេវា',
  // A projection at the reader's current price for selling the whole offer, not a sum already
  // earned. amount has to include its currency. The next entry is the same projection for buying,
  // where the sum is paid.
  offer_sells_for: ({ amount }: Values<'amount'>) => `តាមតម្លៃបច្ចុប្បន្នរបស់អ្នក អ្នកទទួលបាន ${amount} ពេលលក់អស់។`,
  offer_buys_for: ({ amount }: Values<'amount'>) => `តាមតម្លៃបច្ចុប្បន្នរបស់អ្នក អ្នកបង់ ${amount} ពេលទិញគ្រប់។`,
  // The parameter is spelled COIN in capitals, as in offer_minimum_amount and
  // offers_explain_min_amount, while other entries use coin. Names are case-sensitive, so passing
  // coin here would print "undefined".
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `ការជួញដូរធំបំផុតជា ${COIN}`,
  offer_largest_below_smallest: 'ចំនួនអតិបរមាទាបជាងចំនួនអប្បបរមា។ សូមប្ដូរមួយក្នុងចំណោមទាំងពីរ។',
  offer_total_below_smallest: 'ចំនួននេះតិចជាងការជួញដូរអប្បបរមារបស់អ្នក។ សូមបញ្ចូលច្រើនជាងនេះ ឬបន្ថយអប្បបរមា។',
  // These four labels give the price of one coin from different viewpoints. In the keys, sell or
  // buy is the side of the offer; the taker labels describe the other party and the maker labels
  // address the offer's owner. For a sell offer the taker label reads "Buyer pays per 1 BTC" and
  // the maker label reads "You receive per 1 BTC".
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `អ្នកទិញបង់ក្នុង 1 ${coin}`,
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `អ្នកលក់ទទួលបានក្នុង 1 ${coin}`,
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `អ្នកទទួលបានក្នុង 1 ${coin}`,
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `អ្នកបង់ក្នុង 1 ${coin}`,
  offer_dollar_rate: 'អត្រារបស់អ្នកសម្រាប់ 1 ដុល្លារអាមេរិក',
  // rate is a bare number, since the sentence itself says US dollars. The 1 is fixed in the text,
  // so the rate must be for exactly one coin.
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `ឥឡូវ 1 ${coin} មានតម្លៃ ${rate} ដុល្លារអាមេរិក។ តម្លៃរបស់អ្នកប្រែប្រួលតាមវា។`,
  offer_margin: 'ភាគរយនៃតម្លៃទីផ្សារ',
  offer_market_price: ({ price }: Values<'price'>) => `តម្លៃទីផ្សារ៖ ${price}`,
  offer_seen_by_buyers: 'អ្នកទិញឃើញដូចនេះ',
  offer_seen_by_sellers: 'អ្នកលក់ឃើញដូចនេះ',
  offer_fee_included: 'រួមទាំងថ្លៃសេវា',
  offer_best_now: 'ប្រកាសល្អបំផុតឥឡូវ',
  offers_by_side: 'ទិញ ឬលក់',
  offers_by_state: 'ស្ថានភាព',
  offer_column_offer: 'ប្រកាស',
  offer_column_price: 'តម្លៃរបស់អ្នក',
  offer_column_limits: 'ក្នុងមួយជួញដូរ',
  offer_column_payment: 'បង់តាម',
  offer_column_seen: 'អ្នកដទៃឃើញ',
  // place is the rank by price and count is the number of offers compared, so 3 and 40 read as
  // third among 40 offers.
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `លំដាប់តម្លៃ៖ ${place} ក្នុងចំណោមប្រកាស ${count}`,
  offer_place_far: 'ប្រកាសជាច្រើនមានតម្លៃល្អជាង',
  offer_lacks_consent: ({ bank }: Values<'bank'>) => `គ្មានអ្នកណាឃើញប្រកាសនេះទេ រហូតដល់អ្នកបន្តការយល់ព្រមនៅ ${bank}`,
  // Here the percent sign is in the text, so percent must be a bare number, unlike in the price
  // impact warnings. It asks about an extra digit because such a slip multiplies the price: ten
  // times the market price is 900% above it.
  offer_price_far_above: ({ percent }: Values<'percent'>) => `នេះខ្ពស់ជាងតម្លៃទីផ្សារ ${percent}%។ មានលេខលើសមួយខ្ទង់ឬ?`,
  // The opposite slip, a missing digit: a tenth of the market price is 90% below it. The sentence
  // already says "below", so percent should be passed without a minus sign.
  offer_price_far_below: ({ percent }: Values<'percent'>) => `នេះទាបជាងតម្លៃទីផ្សារ ${percent}%។ ខ្វះលេខមួយខ្ទង់ឬ?`,
  offer_look_again: 'ប្រអប់ខ្លះខាងលើត្រូវពិនិត្យម្ដងទៀត។',
  offer_publishing: 'កំពុងដាក់ប្រកាសរបស់អ្នក',
  offer_publishing_description: 'ចំណាយពេលប៉ុន្មានវិនាទី។',
  offer_none_prepared: 'មិនទាន់មានប្រកាសត្រូវដាក់ទេ។ សូមបង្កើតមួយជាមុនសិន។',
  offer_step_1_description: 'កាក់ និងការបង់ប្រាក់',
  offer_step_2_description: 'តម្លៃ និងចំនួន',
  offer_step_3_description: 'លក្ខខណ្ឌ',
  offer_unit_price: 'តម្លៃក្នុងកាក់មួយ',
  offer_enter_your_price: 'តម្លៃរបស់អ្នក',
  offer_order_limit: 'ការជួញដូរតូចបំផុត និងធំបំផុត',
  offer_currency: 'រូបិយប័ណ្ណនៃតម្លៃ',
  offer_unit_price_explain:
    'អ្វីដែលអ្នកទទួលបាន ឬបង់ សម្រាប់កាក់មួយ។ បើមានថ្លៃសេវា វាបូកបន្ថែមលើអ្នកទិញ ហើយកាត់ចេញពីអ្នកលក់ ដូច្នេះអ្នកដទៃអាចឃើញតម្លៃខុសគ្នាបន្តិច។',
  offer_payment_time_explain:
    'អ្នកទិញមានពេលប៉ុណ្ណេះ ដើម្បីបង់ប្រាក់ ហើយប្រាប់ថាបានបង់។ បើយូរជាងនេះ ការជួញដូរត្រូវបានបោះបង់ ហើយកាក់នឹងត្រូវប្រគល់ទៅអ្នកលក់វិញ។',
  offer_payment_account: 'កន្លែងដែលអ្នកទទួលប្រាក់',
  offer_choose_banks: 'ជ្រើសរើសធនាគារ',
  offer_bank_missing: 'សូមជ្រើសរើសធនាគារយ៉ាងតិចមួយ។',
  offer_choose_gift_cards: 'ជ្រើសរើសកាតកាដូ',
  offer_gift_card_missing: 'សូមជ្រើសរើសកាតកាដូយ៉ាងតិចមួយ។',
  offer_choose_services: 'ជ្រើសរើសសេវា',
  offer_service_missing: 'សូមជ្រើសរើសសេវាបង់ប្រាក់យ៉ាងតិចមួយ។',
  offer_payment_account_missing: 'សូមជ្រើសរើសកន្លែងដែលអ្នកទទួលប្រាក់ ឬបន្ថែមគណនីថ្មី។',
  offer_payment_account_forget: 'ដកគណនីនេះចេញពីបញ្ជីរបស់អ្នក? ប្រកាសរបស់អ្នកនៅតែប្រើវា។',
  offer_payment_account_new: 'គណនីថ្មី',
  offer_tags: 'ស្លាក',
  offer_auto_reply: 'សារស្វ័យប្រវត្តិ',
  offer_auto_reply_explain: 'ដៃគូជួញដូរទទួលសារនេះភ្លាម ពេលការជួញដូរបើក។',
  // Despite "buying" in the key, the sentence addresses someone who doesn't have enough available
  // coin, and suggests a smaller amount or a deposit. Go by the sentence, not the key, when
  // choosing between this entry and the next.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `អ្នកមិនមាន ${coin} ដែលអាចប្រើបានច្រើនប៉ុណ្ណឹងទេ។ សូមបន្ថយចំនួន ឬដាក់បន្ថែម។`,
  // Addresses someone whose fiat wallet limits how much coin they can pay for. With fiat "USD",
  // coin "BTC" and maxQuantity 0.2 it says the USD wallet covers 0.2 BTC. fiat appears twice, for
  // the wallet and for the suggested deposit.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `កាបូប ${fiat} របស់អ្នកគ្រប់សម្រាប់ ${maxQuantity} ${coin}។ សូមបន្ថយចំនួន ឬដាក់ ${fiat} បន្ថែម។`,
  // min and max are shares of the market price, and no unit is added, so they should arrive
  // already formatted, such as "80%" and "120%".
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `សូមជ្រើសរើសតម្លៃចន្លោះ ${min} និង ${max} នៃតម្លៃទីផ្សារ។`,
  preview: 'មើលជាមុន',
  offer_form_preview_text: 'មើលប្រកាសរបស់អ្នក ដូចដែលអ្នកដទៃនឹងឃើញ។',
  offer_price_type_fixed: 'តម្លៃថេរ',
  offer_price_type_dynamic: 'តាមទីផ្សារ',
  offer_max_coin_price: 'តម្លៃខ្ពស់បំផុតដែលអ្នកព្រមបង់',
  offer_min_coin_price: 'តម្លៃទាបបំផុតដែលអ្នកព្រមលក់',
  offer_reference_exchange: 'តម្លៃទីផ្សារពី',
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `ការជួញដូរតូចបំផុតជា ${COIN}`,
  // The unit is added from COIN, so amount is a bare number: 0.001 and "BTC" give "at least 0.001
  // BTC".
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `យ៉ាងតិច ${amount} ${COIN}`,
  payment_time_limit: 'ពេលសម្រាប់បង់ប្រាក់',
  // Uses Nodes because the values sit in styled markup, and exchange is placed twice, once for the
  // rate and once in the note that the price moves with it. The line breaks around the bold rate
  // add no space, so the brackets close tightly around it. Putting {' '} there would open a gap.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      នេះជាតម្លៃ {coin} តាមអត្រាបច្ចុប្បន្នរបស់ {exchange} (
      <VText bold color="primary">
        {rate}
      </VText>
      )។ <VText color="base-light">វាប្រែប្រួល រាល់ពេលអត្រារបស់ {exchange} ប្រែប្រួល។</VText>
    </VText>
  ),
  offers_explain_terms: 'ប្រាប់ដៃគូជួញដូរពីអ្វីដែលសំខាន់សម្រាប់អ្នក ឧទាហរណ៍ អ្នកទទួលធនាគារណាខ្លះ។',
  terms_of_trade_invalid: 'សូមសរសេរលក្ខខណ្ឌរបស់អ្នក សម្រាប់វិធីបង់ប្រាក់នេះ។',
  allow_user_level_from: 'កម្រិតអប្បបរមារបស់ដៃគូជួញដូរ',
  not_set: 'កម្រិតណាក៏បាន',
  advertisements: 'ប្រកាស',
  market_buy_price: 'តម្លៃទិញលើទីផ្សារ',
  market_sell_price: 'តម្លៃលក់លើទីផ្សារ',
  accept_bad_buy_price: 'ខ្ញុំយល់ព្រមទិញថ្លៃជាងតម្លៃទីផ្សារ',
  accept_bad_sell_price: 'ខ្ញុំយល់ព្រមលក់ថោកជាងតម្លៃទីផ្សារ',

  // Payment details
  buy_more_than_missing: 'អ្នកក៏អាចទិញច្រើនជាងនេះដែរ។ អ្វីដែលនៅសល់ ទុកក្នុងកាបូបរបស់អ្នក។',
  trade_payment_details: 'ព័ត៌មានបង់ប្រាក់',
  vantorix_wallet: 'កាបូប Vantorix',
  bank_name: 'ធនាគារ',
  bank_account_number: 'លេខគណនី',
  bank_account_name: 'ឈ្មោះគណនី',
  payment_method: 'វិធីបង់ប្រាក់',
  ifsc_code: 'កូដ IFSC',
  document_id_number: 'លេខឯកសារអត្តសញ្ញាណ',
  phone_number: 'លេខទូរសព្ទ',
  account_holder_looking: 'កំពុងសួរធនាគារថា នេះជាគណនីរបស់អ្នកណា…',
  account_holder_unknown: 'យើងរកមិនឃើញថា នេះជាគណនីរបស់អ្នកណាទេ។ សូមពិនិត្យលេខគណនី រួចបញ្ចូលឈ្មោះដោយខ្លួនឯង។',
  linked_account: 'គណនីធនាគារដែលបានភ្ជាប់',
  linked_accounts_none: 'ឥឡូវនេះ អ្នកគ្មានគណនីធនាគារដែលបានភ្ជាប់ ហើយអាចប្រើបានទេ។',
  // The sample number comes from the caller, so it can suit the country in question. The sentence
  // asks for the full number, so the example should be a complete one.
  account_check_phone: ({ example }: Values<'example'>) => `សូមបញ្ចូលលេខទូរសព្ទឱ្យពេញ ដូចជា ${example}។`,
  account_check_email: 'សូមបញ្ចូលអាសយដ្ឋានអ៊ីមែល ដូចជា linh@example.com។',
  trade_check_account_number: 'មើលទៅមិនត្រឹមត្រូវទេ។ សូមចម្លងពីកម្មវិធីធនាគាររបស់អ្នក។',
  invalid_bank_account_number: 'លេខគណនីនេះមើលទៅមិនត្រឹមត្រូវទេ។ សូមពិនិត្យ រួចព្យាយាមម្ដងទៀត។',
  add_new: 'បន្ថែមថ្មី',
  p2p_banking_notice_info: 'ជ្រើសរើសគណនីធនាគារដែលបានភ្ជាប់ ហើយយើងប្រគល់កាក់ជំនួសអ្នក ពេលធនាគាររបស់វាប្រាប់ថាប្រាក់ចូល។',
  alipay_email: 'គណនី Alipay',
  alipay_qr_url: 'កូដ QR របស់ Alipay',
  wechat_qr_url: 'កូដ QR របស់ WeChat',
  offer_alipay_email: 'គណនី Alipay',
  offer_alipay_email_explain: 'អ៊ីមែល ឬលេខទូរសព្ទនៃគណនី Alipay របស់អ្នក',
  offer_alipay_qr_url: 'កូដ QR របស់ Alipay',
  offer_alipay_qr_url_explain: 'រូបភាពកូដ ដែលគេស្កេនដើម្បីបង់ប្រាក់ឱ្យអ្នក',
  offer_wechat_qr_url: 'កូដ QR របស់ WeChat',
  offer_wechat_qr_url_explain: 'រូបភាពកូដ ដែលគេស្កេនដើម្បីបង់ប្រាក់ឱ្យអ្នក',
};
