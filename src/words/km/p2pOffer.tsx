/*
 * Holds the Khmer wording for a single offer: its price, limits and tax, the promises made to
 * buyer and seller, the reasons it cannot be taken, and the trader behind it. Fixed sentences are
 * plain strings; a sentence with a changing part is a function that takes an object of named
 * values and returns the finished string. Nothing here calculates, formats numbers or picks
 * between sentences, so the caller chooses the key and passes values ready to be read. The English
 * table is imported as a type, which adds no code at run time.
 */
import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

/**
 * Typed from the English table, so keys and value names are agreed there. The words can change
 * freely here, but a renamed key or value has to change in the English table too.
 */
export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `តម្លៃក្នុង 1 ${coin} រួមទាំងថ្លៃសេវា`,
  // The percent sign is written here, so percent comes as a bare number. The price is printed as
  // given, with no currency added: '25,000' and 1 read as 25,000 before a fee of 1%.
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) => `${price} មុនគិតថ្លៃសេវា ${percent}%`,
  // No word here says above or below the market, so the direction rests on the sign in percent: -2
  // reads as -2% compared with the market. A price equal to the market has its own sentence, the
  // next key.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `${percent}% ធៀបនឹងទីផ្សារ`,
  offer_price_as_market: 'ស្មើតម្លៃទីផ្សារ',
  offer_you_pay_by: 'អ្នកបង់តាម',
  offer_you_are_paid_by: 'អ្នកទទួលបានប្រាក់តាម',
  offer_whole_trade_takes: 'ការជួញដូរទាំងមូល ជាធម្មតាចំណាយពេល',
  // Khmer nouns do not change with number, so 1 and 15 fit the same sentence and no plural form is
  // needed.
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} នាទី`,
  offer_available: 'អាចទិញបាន',
  offer_still_wanted: 'អ្នកទិញនៅចង់បាន',
  offer_see_profile: 'ប្រវត្តិរូប',
  explain: ({ coin }: Values<'coin'>) =>
    `ពេលការជួញដូរចាប់ផ្ដើម ${coin} ដែលអ្នកកំពុងទិញ ត្រូវផ្ទេរពីកាបូបរបស់អ្នកលក់ មកឱ្យ Vantorix កាន់ទុក។ វាត្រូវបានចាក់សោនៅទីនោះ រហូតដល់ការជួញដូរត្រូវបានបញ្ជាក់ ឬបោះបង់ ដូច្នេះអ្នកលក់មិនអាចយកវាទៅវិញបានទេ ពេលអ្នកកំពុងបង់ប្រាក់។`,
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `យើងចាក់សោ ${coin} របស់អ្នកលក់ រហូតដល់ការបង់ប្រាក់ត្រូវបានបញ្ជាក់។ បង់ប្រាក់តែពេលការជួញដូរប្រាប់ឱ្យបង់ប៉ុណ្ណោះ។`,
  // Differs from offer_buyer_protection in what ends the wait: here the report of the seller's
  // bank brings the coin to the buyer, not a confirmation by the seller. It suits offers where
  // such a report can be expected.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `យើងចាក់សោ ${coin} របស់អ្នកលក់។ ពេលធនាគាររបស់អ្នកលក់ប្រាប់ថាបានទទួលប្រាក់ពីអ្នក អ្នកទទួលបានវាដោយស្វ័យប្រវត្តិ។ បង់ប្រាក់តែពេលការជួញដូរប្រាប់ឱ្យបង់ប៉ុណ្ណោះ។`,
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `${coin} របស់អ្នកទៅដល់អ្នកទិញ តែនៅពេលដែលប្រាក់របស់គេចូលកាបូបអ្នកប៉ុណ្ណោះ។`,
  // Names two parties who can confirm the payment, the seller or the support team, because a
  // dispute can be settled without the seller. Dropping the second would promise the seller a
  // veto.
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `អ្នកទិញទទួលបាន ${coin} របស់អ្នក តែពេលអ្នក ឬក្រុមជំនួយរបស់យើង បញ្ជាក់ថាបានទទួលការបង់ប្រាក់ហើយ។`,

  // How much to trade
  offer_you_pay: 'អ្នកបង់',
  offer_you_send: 'អ្នកផ្ញើចេញ',
  offer_you_receive: 'អ្នកទទួលបាន',
  // The currency is written once, after the upper limit: 100, 500 and USD read as from 100 to 500
  // USD in one trade.
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `ពី ${min} ដល់ ${max} ${currency} ក្នុងការជួញដូរមួយ`,
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `សូមបញ្ចូលចំនួនពី ${min} ដល់ ${max} ${currency}។`,
  // Says the tax has already come off what the reader receives, so an amount shown beside it has
  // to be the one after tax.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `ពន្ធ ${amount} ${currency} ត្រូវបានកាត់រួចហើយ ពីចំនួនដែលអ្នកទទួលបាន។`,
  offer_agree: 'ខ្ញុំយល់ព្រមតាមលក្ខខណ្ឌ',
  offer_agree_first: 'សូមយល់ព្រមតាមលក្ខខណ្ឌ ដើម្បីបន្ត។',
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `ទិញដោយបង់ ${amount} ${currency}`,
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `លក់យក ${amount} ${currency}`,
  offer_login_keeps_amount: 'បន្ទាប់ អ្នកនឹងចូលគណនី។ អ្នកមិនចាំបាច់បញ្ចូលចំនួនម្ដងទៀតទេ។',
  offer_price_warning: 'សូមពិនិត្យតម្លៃ',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `កាបូប ${currency} របស់អ្នកនៅខ្វះ ${amount} ${currency} សម្រាប់ការជួញដូរនេះ។`,
  // Pairs with the sentence above, whose amount is what the wallet still lacks, not the price of
  // the trade. Given the same amount, the two agree.
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `ដាក់ ${amount} ${currency}`,
  offer_finish_deposit: 'បញ្ចប់ការដាក់ប្រាក់',

  // Why an offer cannot be taken
  offer_gone: 'ប្រកាសនេះលែងមានទៀតហើយ។',
  offer_not_loaded: 'មិនអាចផ្ទុកប្រកាសនេះបានទេ។ សូមពិនិត្យអ៊ីនធឺណិត រួចព្យាយាមម្ដងទៀត។',
  offer_see_others: 'មើលប្រកាសផ្សេង',
  offer_switched_off: 'ប្រកាសនេះបិទជាបណ្ដោះអាសន្ន។',
  offer_user_barred: 'ឥឡូវគណនីរបស់អ្នកមិនអាចជួញដូរបានទេ។ ក្រុមជំនួយរបស់យើងអាចប្រាប់មូលហេតុ។',
  offer_is_yours_off: 'នេះជាប្រកាសរបស់អ្នកផ្ទាល់។ វាបិទ ដូច្នេះគ្មានអ្នកណាអាចជួញដូរតាមវាបានទេ។',
  offer_asks_for_documents: 'មុនដំបូង អ្នកត្រូវផ្ទៀងផ្ទាត់អត្តសញ្ញាណ។ ការផ្ញើឯកសារចំណាយពេលប៉ុន្មាននាទី បន្ទាប់មកយើងពិនិត្យវា។',
  offer_documents_in_review: 'យើងនៅតែកំពុងពិនិត្យឯកសាររបស់អ្នក។ ពេលយើងទទួលយកហើយ អ្នកអាចជួញដូរបានភ្លាម។',
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) => `អ្នកបង់ពីកាបូបរបស់អ្នក ហើយទទួលបាន ${coin} ក្នុងពេលតែមួយ។`,
  offer_is_yours: 'នេះជាប្រកាសរបស់អ្នកផ្ទាល់ ដូច្នេះអ្នកមិនអាចជួញដូរតាមវាដោយខ្លួនឯងបានទេ។',
  offer_change: 'កែប្រកាស',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `អំពី ${username}`,
  trader_country: 'ប្រទេស',
  trader_phone: 'លេខទូរសព្ទ',
  trader_documents: 'អត្តសញ្ញាណ',
  trader_bank: 'គណនីធនាគារ',
  trader_peers: 'អ្នកជួញដូរទុកចិត្ត',
  trader_bank_known: 'មានកត់ត្រា',
  trader_verified: 'បានផ្ទៀងផ្ទាត់',
  trader_not_verified: 'មិនទាន់ផ្ទៀងផ្ទាត់',
  trader_in_review: 'កំពុងពិនិត្យ',
  trader_rejected: 'បានបដិសេធ',
  trader_vouched_for: 'មាន',
  trader_not_vouched_for: 'មិនទាន់',
  trader_good_reviews: 'ការវាយតម្លៃល្អ',
  trader_positive: 'ល្អ',
  trader_neutral: 'ធម្មតា',
  trader_negative: 'មិនល្អ',
  trader_since: ({ date }: Values<'date'>) => `ចូលរួម ${date}`,
  trader_no_volume: 'មិនទាន់មានការជួញដូរ',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  // Meant to be read away from the offer, so it names the site and repeats coin, code and price.
  // The offer type stands in brackets, where a word fits without changing the grammar around it.
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `ប្រកាសរបស់អ្នកជួញដូរ (${offerType})៖ ${coinName} (${coinCurrency}) នៅលើ Vantorix តម្លៃ ${pricePerCoin} ${currency}`,
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `ប្រកាសនេះនៅសល់ ${coin_currency} មិនគ្រប់សម្រាប់ការជួញដូរតូចបំផុតរបស់វាទេ។ សូមជ្រើសរើសប្រកាសផ្សេង ដើម្បីជួញដូរ ${coin_currency}។`,
  // Asked of a seller about a low-paying buyer. The words already say the market is higher, so
  // percent comes without a sign: 10 reads as more than 10%. The next question mirrors it for a
  // buyer facing a dear seller.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `តម្លៃទីផ្សារខ្ពស់ជាងតម្លៃរបស់អ្នកទិញនេះលើសពី ${percent}%។ នៅតែលក់ឬ?`,
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) => `អ្នកលក់នេះយកថ្លៃជាងតម្លៃទីផ្សារលើសពី ${percent}%។ នៅតែទិញឬ?`,
  profile_block: 'ទប់ស្កាត់',
  profile_blocked: 'អ្នកបានទប់ស្កាត់អ្នកជួញដូរនេះ។',
  profile_block_explanation: 'អ្នកទាំងពីរនឹងលែងឃើញប្រកាសរបស់គ្នាទៀត។',
  profile_unblock: 'ឈប់ទប់ស្កាត់',
  profile_unblock_explanation: 'អ្នកទាំងពីរនឹងឃើញប្រកាសរបស់គ្នាឡើងវិញ លើកលែងតែអ្នកជួញដូរនេះក៏បានទប់ស្កាត់អ្នកដែរ។',
  profile_error_blocking: 'មិនបានសម្រេចទេ។ សូមព្យាយាមម្ដងទៀត។',
  unblock: 'ឈប់ទប់ស្កាត់',
  blockExplanation: 'អ្នកទាំងពីរនឹងលែងឃើញប្រកាសរបស់គ្នាទៀត។',
  unblockExplanation: 'អ្នកទាំងពីរនឹងឃើញប្រកាសរបស់គ្នាឡើងវិញ លើកលែងតែអ្នកជួញដូរនេះក៏បានទប់ស្កាត់អ្នកដែរ។',
  tradeVolume: 'ទំហំជួញដូរ',
  tradeCount: 'ការជួញដូរដែលរួចរាល់',
  partnerCount: 'ដៃគូជួញដូរ',
  feedbackFor: ({ username }: Values<'username'>) => `ការវាយតម្លៃលើ ${username}`,
  certify_this_account: 'ខ្ញុំស្គាល់ ហើយទុកចិត្តអ្នកជួញដូរនេះ',
  certified_this_account: 'អ្នកទុកចិត្តអ្នកជួញដូរនេះ',
  certify_explanation: 'អ្នកដទៃពឹងលើចម្លើយនេះ។ សូមបញ្ជាក់តែពេលអ្នកស្គាល់អ្នកជួញដូរនេះពិតប្រាកដ។',
  offer_payment_time: 'ពេលសម្រាប់បង់ប្រាក់',
  offers_out_of_sight: 'គ្មានអ្នកណាឃើញប្រកាសរបស់អ្នកទេ រហូតដល់អ្នកអាចជួញដូរឡើងវិញ។',
  offers_all_paused: 'ឥឡូវគ្មានអ្នកណាអាចជួញដូរតាមប្រកាសណាមួយរបស់អ្នកបានទេ។ សូមបើកមួយ ដើម្បីមានអ្នកមកជួញដូរ។',
  offer_more: 'សកម្មភាពផ្សេងសម្រាប់ប្រកាសនេះ',
  number_of_uncompleted_trade_tooltip: 'ការជួញដូរដែលបានចាប់ផ្ដើម តែមិនទាន់ចប់។',

  price_included_fee: 'តម្លៃរួមទាំងថ្លៃសេវាហើយ។',
  blockedAccounts: 'អ្នកជួញដូរដែលបានទប់ស្កាត់',
  profileErrorBlocking: 'មិនបានសម្រេចទេ។ សូមព្យាយាមម្ដងទៀត។',
};
