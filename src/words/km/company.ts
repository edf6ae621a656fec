/*
 * Holds the Khmer text for the pages about the business: its story, how trades are protected, the
 * products, the apps, the press, partners, and Bitcoin prices per currency. Most entries are fixed
 * strings; the functions only insert a coin or currency into a template string and return plain
 * text. Two partner entries are keyed by whole English sentences instead of short names, so a
 * lookup works only if the key matches character for character, final full stop included. The
 * locking of coins is described in several entries, which have to tell the same story whenever one
 * of them is edited.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/** Who we are, what we offer, and how to reach us. */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: 'មនុស្សជួញដូរជាមួយមនុស្ស',
  // The coin appears twice, first as what the market trades and then as what is locked for the
  // seller. With BTC, both places read BTC. The promise that coins stay locked until payment is
  // confirmed is repeated in about_us_between_text and the escrow entries, so a change to the rule
  // touches them all.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix ជាទីផ្សារ ${coin} រវាងមនុស្សនិងមនុស្ស៖ គេទិញ និងលក់ឱ្យគ្នាដោយផ្ទាល់ ហើយយើងចាក់សោ ${coin} របស់អ្នកលក់ រហូតដល់ការបង់ប្រាក់ត្រូវបានបញ្ជាក់។`,
  vantorixGrowth:
    'យើងចាប់ផ្ដើមនៅឆ្នាំ 2014។ សព្វថ្ងៃនេះ មនុស្សជួញដូរនៅទីនេះពីវៀតណាម នីហ្សេរីយ៉ា អាហ្វ្រិកខាងត្បូង ឥណ្ឌា និងប្រទេសផ្សេងទៀត ដោយប្រើប្រាក់ប្រទេសរៀងៗខ្លួន។',
  about_contact: 'អ្នកអាចសរសេរទៅយើង៖',
  about_assistance: 'ពេលអ្នកត្រូវការជំនួយ',
  about_law_enforcement: 'សម្រាប់ប៉ូលិស និងតុលាការ',
  about_marketing: 'សម្រាប់សារព័ត៌មាន និងដៃគូ',
  about_us_title: 'ប្រាក់របស់អ្នក ពីមនុស្សម្នាក់ទៅមនុស្សម្នាក់',
  about_us_text: 'Vantorix ជាទីផ្សារដែលមនុស្សទិញ និងលក់កាក់ឱ្យគ្នា ដោយប្រើប្រាក់ និងធនាគារដែលគេប្រើស្រាប់។',
  about_us_between_title: 'យើងឈរនៅចន្លោះអ្នកទិញ និងអ្នកលក់',
  about_us_between_text:
    'កាក់របស់អ្នកលក់ត្រូវបានចាក់សោ មុនពេលអ្នកទិញបង់ប្រាក់។ វាទៅដល់អ្នកទិញ ពេលអ្នកលក់បញ្ជាក់ថាបានទទួលប្រាក់។ បើមានបញ្ហា ក្រុមជំនួយរបស់យើងពិនិត្យភស្តុតាងពីភាគីទាំងពីរ រួចសម្រេច។',
  our_story_in_number: 'ដំណើររបស់យើងជាតួលេខ',
  years_in_business: 'ឆ្នាំនៃប្រតិបត្តិការ',
  trading_volume: 'បានជួញដូរមកដល់ឥឡូវ',
  supported_countries: 'ប្រទេស',
  our_core_values: 'អ្វីដែលយើងប្រកាន់',
  value_clear: 'ច្បាស់លាស់',
  value_clear_text: 'អ្នកឃើញតម្លៃ ថ្លៃសេវារបស់យើង និងអ្វីដែលអ្នកទទួលបាន មុនពេលបញ្ជាក់។',
  value_fair: 'យុត្តិធម៌',
  value_fair_text: 'ច្បាប់ដូចគ្នាសម្រាប់គ្រប់គ្នា ហើយពេលមានការតវ៉ា យើងស្ដាប់ភាគីទាំងពីរ។',
  value_careful: 'ប្រុងប្រយ័ត្ន',
  value_careful_text: 'អ្នកបញ្ជាក់ការដកម្ដងៗ មុនពេលវាចេញពីកាបូបរបស់អ្នក។',
  value_near: 'នៅជិតអ្នក',
  value_near_text: 'រូបិយប័ណ្ណរបស់អ្នកផ្ទាល់ វិធីបង់ប្រាក់ដែលមាននៅជុំវិញអ្នក និងកម្មវិធីដែលដំណើរការលើទូរសព្ទធម្មតា។',
  about_us_fees_title: 'របៀបដែលយើងរកចំណូល',
  about_us_fees_text: 'យើងគិតថ្លៃសេវាលើសកម្មភាពខ្លះរបស់អ្នកនៅទីនេះ។ អ្នកឃើញវាមុនពេលបញ្ជាក់ ហើយថ្លៃសេវាទាំងអស់នៅលើទំព័រតែមួយ។',
  about_us_fees_link: 'មើលថ្លៃសេវាទាំងអស់',
  about_us_rules_title: 'ច្បាប់ដែលអ្នកអាចអានបាន',
  about_us_rules_text: 'អ្វីដែលយើងសន្យា អ្វីដែលយើងសុំពីអ្នក អ្វីដែលយើងធ្វើជាមួយទិន្នន័យរបស់អ្នក និងរបៀបដែលយើងរារាំងប្រាក់លួច។',
  cano_h1_careers: 'មកធ្វើការជាមួយយើង',
  join_our_team: 'ចូលរួមក្រុមរបស់យើង',
  join_our_team_description: 'យើងបង្កើតទីផ្សារដែលមនុស្សទុកចិត្តដាក់ប្រាក់របស់ខ្លួន។ សូមមើលថា អ្នកអាចជួយផ្នែកណា។',

  // How a trade is protected
  escrowedCanoTitle: 'ការការពារការជួញដូរ',
  escrow_intro: 'ពេលអ្នកទិញកំពុងបង់ប្រាក់ យើងកាន់កាក់ទុក ហើយគ្មានភាគីណាអាចប៉ះវាបានទេ។',
  escrow_lock: 'កាក់ត្រូវបានចាក់សោ',
  escrow_lock_text: 'យើងចាក់សោកាក់របស់អ្នកលក់ជាមុន បន្ទាប់មកទើបអ្នកទិញឃើញកន្លែងត្រូវបង់ប្រាក់។ អ្នកលក់មិនអាចប្រើ ឬដកវាបានទេ។',
  escrow_pay: 'អ្នកទិញបង់ប្រាក់ឱ្យអ្នកលក់',
  escrow_pay_text: 'ប្រាក់ទៅផ្ទាល់ពីម្នាក់ទៅម្នាក់ តាមវិធីដែលមានក្នុងប្រកាស។ ការជួញដូរបង្ហាញគណនី ចំនួនគត់ និងពេលនៅសល់សម្រាប់បង់ប្រាក់។',
  escrow_release: 'អ្នកលក់ប្រគល់កាក់',
  escrow_release_text: 'ពេលប្រាក់មកដល់ហើយ អ្នកលក់បញ្ជាក់វា ហើយកាក់ចូលកាបូបរបស់អ្នកទិញ។',
  escrow_trouble: 'បើមានបញ្ហា',
  escrow_unpaid: 'អ្នកទិញមិនបង់ប្រាក់',
  escrow_unpaid_text:
    'ការជួញដូរនឹងត្រូវបោះបង់ ពេលអស់ពេលកំណត់ ហើយអ្នកលក់បានកាក់មកវិញ។ ដូច្នេះ បើអ្នកជាអ្នកទិញ សូមសម្គាល់ការជួញដូរថាបានបង់ហើយ ពេលអ្នកផ្ញើប្រាក់រួចភ្លាម។',
  escrow_unreleased: 'អ្នកលក់មិនប្រគល់កាក់',
  escrow_unreleased_text: 'សូមបើកការតវ៉ា។ កាក់នៅតែចាក់សោ ពេលក្រុមជំនួយរបស់យើងពិនិត្យភស្តុតាងពីភាគីទាំងពីរ រួចសម្រេច។',
  escrow_limits: 'អ្វីដែលយើងមិនអាចការពារបាន',
  escrow_limits_text:
    'កាក់ដែលប្រគល់ហើយ មិនអាចយកមកវិញបានទេ។ ដូច្នេះ សូមពិនិត្យគណនីធនាគាររបស់អ្នកផ្ទាល់ មុនពេលប្រគល់៖ រូបថតអេក្រង់ ឬសារ មិនមែនជាភស្តុតាងទេ។ ហើយអ្វីដែលអ្នកព្រមព្រៀងក្រៅឆាតនៃការជួញដូរ មិនយកជាការបានទេ ពេលមានការតវ៉ា។',
  escrow_rules: 'អានច្បាប់នៃការជួញដូរ',

  // What we offer
  product_market_title: 'ទិញ និងលក់',
  product_market_tagline: 'ពីមនុស្សពិត ដោយប្រើប្រាក់ប្រទេសរបស់អ្នក',
  // Only the currency of the ads varies; the coins are left general, so the sentence holds for
  // whichever coin is traded. It says that coins arrive once the seller confirms receiving the
  // money, not once the buyer has paid, which matches escrow_release_text below.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `ប្រៀបធៀបប្រកាសជា ${currency} បង់តាមវិធីដែលអ្នកចូលចិត្ត ហើយទទួលកាក់ ពេលអ្នកលក់បញ្ជាក់ថាបានទទួលប្រាក់។`,
  explore_now: 'ចូលមើល',
  explore_more: 'មើលបន្ថែម',
  convert_everything_instantly: 'ប្ដូរកាក់មួយទៅកាក់មួយទៀត',
  swap_product_description: 'អ្នកឃើញតម្លៃ និងថ្លៃសេវា មុនពេលបញ្ជាក់។',
  liquidity: 'ឃ្លាំងកាក់',
  boost_your_passive_income: 'ទទួលចំណែកពីថ្លៃសេវាប្ដូរកាក់',
  liquidity_product_description:
    'ដាក់កាក់ក្នុងឃ្លាំងកាក់។ មានគេប្ដូរក្នុងនោះកាន់តែច្រើន អ្នករកបានកាន់តែច្រើន។ តម្លៃក៏អាចប្រែប្រួលឱ្យអ្នកខាតដែរ។',
  borrow_and_lend_crypto_in_a_second: 'ឱ្យខ្ចីកាក់ ឬខ្ចីដោយយកវាធានា',
  lending_product_description: 'ឱ្យខ្ចីអ្វីដែលអ្នកមាន ហើយទទួលការប្រាក់ ឬប្រើវាជាទ្រព្យធានាសម្រាប់កម្ចី។',
  wallet: 'កាបូប',
  safely_store_your_crypto: 'ទុកកាក់ទាំងអស់របស់អ្នកនៅកន្លែងតែមួយ',
  wallet_product_description: 'ដាក់ ដក និងផ្ញើកាក់ ហើយតាមដានតម្លៃរបស់វា។',

  // The apps
  vantorix_apps: 'Vantorix លើទូរសព្ទរបស់អ្នក',
  trade_anytime_anywhere: 'ជួញដូរបានគ្រប់ទីកន្លែង',

  apps_scan: 'ស្កេនកូដនេះដោយទូរសព្ទរបស់អ្នក',
  apps_google_play: 'ទាញយកពី Google Play',
  apps_app_store: 'ទាញយកពី App Store',
  apps_already_here: 'អ្នកកំពុងប្រើកម្មវិធីនេះហើយ។',

  // The press
  canoTitleMedia: 'អ្វីដែលសារព័ត៌មានសរសេរអំពី Vantorix',
  exchangesListedOn: 'កន្លែងដែលតម្លៃរបស់យើងមានក្នុងបញ្ជី',
  press_none: 'មិនទាន់មានអត្ថបទទេ។ ពេលសារព័ត៌មានសរសេរអំពីយើង អ្នកអាចអាននៅទីនេះ។',
  media_contact: 'សម្រាប់សារព័ត៌មាន',
  media_contact_text: 'អ្នកមានសំណួរ ឬចង់និយាយជាមួយយើងម្នាក់? សូមសរសេរទៅយើង៖',
  vantorix_in_the_news: 'Vantorix ក្នុងព័ត៌មាន',
  vantorix_in_media: 'អ្វីដែលសារព័ត៌មានសរសេរ',
  vantorix_in_media_description: 'អានអ្វីដែលអ្នកដទៃនិយាយអំពីយើង។',

  // Reaching us
  love_to_hear_from_you: 'យើងរីករាយទទួលដំណឹងពីអ្នក។',
  contact_address: 'អាសយដ្ឋាន',
  email: 'អ៊ីមែល',
  contact_phone_number: 'លេខទូរសព្ទ',

  // Partners
  partners_intro: 'ចង់ធ្វើការជាមួយយើង? សូមប្រាប់យើងថាអ្នកជានរណា ហើយមានគំនិតអ្វី។',
  partners_name: 'ឈ្មោះរបស់អ្នក',
  partners_name_missing: 'សូមបញ្ចូលឈ្មោះរបស់អ្នក។',
  partners_company: 'ក្រុមហ៊ុន (មិនចាំបាច់)',
  partners_message: 'គំនិតរបស់អ្នក',
  partners_message_missing: 'សូមប្រាប់យើងថា វានិយាយអំពីអ្វី។',
  'Thanks for your message. We will contact you shortly for further discussion.':
    'សូមអរគុណសម្រាប់សាររបស់អ្នក។ យើងនឹងទាក់ទងអ្នកក្នុងពេលឆាប់ៗ ដើម្បីពិភាក្សាបន្ថែម។',
  'Internal server error': 'ម៉ាស៊ីនមេរបស់យើងមានបញ្ហា',
  partner_program_title: 'នាំមនុស្សមក Vantorix',
  partner_program_text:
    'តើអ្នកសរសេរអត្ថបទ បង្រៀន ឬដឹកនាំសហគមន៍? ចូលរួមកម្មវិធីនេះ ហើយក្រុមដៃគូរបស់យើងនឹងផ្ញើអ៊ីមែលប្រាប់ពីអ្វីដែលយើងអាចធ្វើជាមួយគ្នា។',
  partner_program_join: 'ចូលរួមកម្មវិធី',
  partner_program_joined: 'អ្នកជាដៃគូហើយ',
  partner_program_joined_text: 'ក្រុមដៃគូរបស់យើងមានអ៊ីមែលរបស់អ្នកហើយ ហើយនឹងសរសេរទៅអ្នក។',

  // A country's own page
  register_enjoy_0_fees: 'បង្កើតគណនី',
  country_pay_with: 'ទិញដោយប្រើ៖',
  country_others: 'ប្រទេសផ្សេងទៀត៖',
  converter_note: 'តាមអត្រាថ្ងៃនេះ។ ប្រកាសនីមួយៗមានតម្លៃរៀងខ្លួន។',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `Bitcoin គិតជា ${currency}`,
  // The currency is inserted three times: once for the reader's own money and once for each
  // direction of conversion. With VND, it offers VND to Bitcoin and Bitcoin to VND. Bitcoin itself
  // is written into the sentence, so this text can't serve a converter for another coin. A short
  // code fits better than a long name, given the repetition.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `មើលថា ${currency} របស់អ្នកស្មើនឹង Bitcoin ប៉ុន្មាន។ ម៉ាស៊ីនគណនារបស់យើងប្ដូរ ${currency} ទៅ Bitcoin និង Bitcoin ទៅ ${currency} តាមអត្រាបច្ចុប្បន្ន។`,
  // Close in wording to converter_head, but this one adds តម្លៃ, "price", because it heads the
  // list of ready-made amounts and not the calculator. Keep the two distinguishable if either is
  // reworded.
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `តម្លៃ Bitcoin គិតជា ${currency}`,
  // Speaks of today's rate, as converter_note does, while converter_desc speaks of the current
  // rate. The amounts are described as the ones people look at most, so the values listed with it
  // should be common sums and not arbitrary ones.
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `Bitcoin មានតម្លៃប៉ុន្មានជា ${currency} តាមអត្រាថ្ងៃនេះ សម្រាប់ចំនួនដែលគេមើលច្រើនបំផុត។`,
  // The order carries the meaning: from BTC and to VND give "BTC ទៅ VND", and swapping them
  // describes the opposite conversion. Neither side is fixed to Bitcoin, so one entry serves both
  // directions.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} ទៅ ${to}`,
  // The quantity is fixed at 1 BTC, so the figures shown under this heading must be prices for one
  // whole bitcoin. The text says "every day" and names no number of days; despite the key, the
  // length of the period is not stated to the reader.
  converter_week: ({ currency }: Values<'currency'>) => `1 BTC គិតជា ${currency} រាល់ថ្ងៃ`,
};
