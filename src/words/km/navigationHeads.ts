/*
 * Provides Khmer titles and descriptions for page heads, as plain text without markup. Most
 * entries form pairs, a title and a description for one page, though several pages have just a
 * description. Wording that is the same for every visitor is a plain string; where a currency,
 * country or coin belongs in the sentence, the entry is a function that inserts it. A caller
 * therefore has to know the shape of each half of a pair, because one may be a function and the
 * other a string.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationHeads as english } from '../en/navigationHeads';

/** What search engines and link previews are told. It is loaded with the code that tells them. */
export const navigationHeads: Translated<typeof english> = {
  // The currency ends the title, after the words for buying and selling coins with it. With KHR it
  // reads "Vantorix: buy and sell coins with KHR" in Khmer.
  cano_title_home: ({ country_currency }: Values<'country_currency'>) =>
    `Vantorix៖ ទិញ និងលក់កាក់ដោយប្រើ ${country_currency}`,
  // Needs the country as well as the currency, unlike the title of the same page. A caller that
  // shares one set of values between the two must include both. The country follows the word for
  // "in", so pass a bare name.
  cano_desc_home: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `ទិញ និងលក់ Bitcoin និងកាក់ផ្សេងទៀតដោយប្រើ ${country_currency} នៅ ${country_name}។ យើងចាក់សោកាក់របស់អ្នកលក់ រហូតដល់ការបង់ប្រាក់ត្រូវបានបញ្ជាក់។`,
  // The coin comes first and the currency second: BTC and KHR give "Buy and sell BTC with KHR".
  // Its partner, cano_desc_root_landing, takes no values and is read as a string, not called.
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `ទិញ និងលក់ ${coin} ដោយប្រើ ${country_currency}`,
  cano_desc_root_landing: 'ប្រៀបធៀបប្រកាសពីមនុស្សពិត ហើយបង់តាមវិធីដែលអ្នកចូលចិត្ត។ យើងចាក់សោកាក់របស់អ្នកលក់ រហូតដល់ការបង់ប្រាក់ត្រូវបានបញ្ជាក់។',
  cano_title_gift_cards: 'ទិញ និងលក់ Bitcoin ដោយប្រើកាតកាដូ',
  cano_desc_gift_cards: 'ដូរកាតកាដូរបស់អ្នកយក Bitcoin ជាមួយអ្នកដែលអ្នកអាចអានការវាយតម្លៃរបស់គេបាន។',
  // Takes the country alone, so no currency is mentioned until the description that goes with it.
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) => `ទិញ និងលក់កាក់នៅ ${country_name}`,
  // Repeats the country from the title and adds the currency, so both values have to describe the
  // same place. KHR with another country's name would still produce a fluent but false sentence.
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `ទិញ និងលក់កាក់ដោយប្រើ ${country_currency} នៅ ${country_name}។`,
  // Says that the page works out what coins are worth in the given currency. Title and description
  // take the same single value here, so one object serves both calls.
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `គណនាតម្លៃកាក់ជា ${country_currency}`,
  // Promises the worth "at this moment", which suits a page showing current prices. No price is
  // inserted, so the text does not go stale when rates move.
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `មើលថា កាក់របស់អ្នកមានតម្លៃប៉ុន្មានជា ${country_currency} នៅពេលនេះ។`,
  cano_title_forum_all: 'វេទិកា Vantorix',
  cano_desc_forum_all: 'ព័ត៌មាន ការណែនាំ និងសំណួរអំពីកាក់ ពីសហគមន៍ Vantorix។',
  cano_title_forum_news: 'ព័ត៌មានអំពីកាក់',
  cano_desc_forum_news: 'អ្វីដែលកំពុងកើតឡើងក្នុងទីផ្សារកាក់ ដោយពាក្យងាយយល់។',
  cano_title_forum_knowledge: 'រៀនអំពីកាក់',
  cano_desc_forum_knowledge: 'ការណែនាំខ្លីៗអំពីកាក់ កាបូប និងការជួញដូរដោយសុវត្ថិភាព។',
  cano_title_forum_discussion: 'អ្វីដែលគេសួរអំពីកាក់',
  cano_desc_forum_discussion: 'សំណួរ និងរឿងរ៉ាវពីអ្នកដែលទិញ លក់ និងប្រើកាក់រាល់ថ្ងៃ។',
  cano_title_forum_blog: 'កំណត់ហេតុ Vantorix',
  cano_desc_forum_blog: 'របៀបដែលអ្វីៗដំណើរការនៅទីនេះ និទានដោយអ្នកដែលបង្កើតវា។',
  cano_title_forum_announcement: 'សេចក្ដីជូនដំណឹងរបស់ Vantorix',
  cano_desc_forum_announcement: 'មានអ្វីថ្មី អ្វីផ្លាស់ប្ដូរ និងពេលណាដែលយើងឆ្លើយតប។',
  cano_title_forum_game: 'ល្បែងប្រាជ្ញាអំពីកាក់',
  cano_desc_forum_game: 'ល្បែងប្រាជ្ញាខ្លីៗអំពីកាក់ អាសយដ្ឋាន និងតម្លៃ។ សរសេរចម្លើយទស្សន៍ទាយរបស់អ្នកនៅខាងក្រោម។',
  cano_title_forum_fendara: 'Fendara៖ កាក់សម្រាប់អ្នកទើបចាប់ផ្ដើម',
  cano_desc_forum_fendara: 'មេរៀនខ្លីៗអំពីកាក់ ពីការទិញលើកដំបូង ដល់ការប្ដូរកាក់លើកដំបូង។',
  cano_title_forum_artuvo: 'Artuvo៖ ស្វែងយល់ពីគម្រោងច្នៃប្រឌិត',
  cano_desc_forum_artuvo: 'អ្វីដែលអ្នកទទួលបាន ពេលអ្នកចែកចំណូលពីភាពយន្ត ចម្រៀង ឬរូបភាព។',
  cano_title_forum_go_solvira: 'Solvira',
  cano_desc_forum_go_solvira: 'ព័ត៌មានអំពី Solvira។',
  cano_title_forum_go_spin_to_win: 'បង្វិលយករង្វាន់',
  cano_desc_forum_go_spin_to_win: 'របៀបដែលកង់ដំណើរការ និងអ្វីដែលអ្នកមិនដែលត្រូវបង់ ដើម្បីយករង្វាន់។',
  cano_title_forum_distributor: 'សម្រាប់អ្នកចែកចាយ',
  cano_desc_forum_distributor: 'របៀបពន្យល់អំពីកាក់ដល់អ្នកដទៃ និងអ្វីដែលអាចសន្យាបាន។',
  cano_desc_kovra_ref_link: 'ជីក KOVRA លើទូរសព្ទរបស់អ្នកដោយឥតគិតថ្លៃ។ អញ្ជើញមិត្តភក្ដិ ហើយរកបានកាន់តែច្រើនជាមួយគ្នា។',
  cano_title_invest_landing: 'វិនិយោគលើកាក់',
  cano_desc_invest_landing: 'ជ្រើសរើសកាក់ ជ្រើសរើសចំនួន ហើយតាមដានការវិនិយោគរបស់អ្នកនៅកន្លែងតែមួយ។',
  cano_title_swap_landing: 'ប្ដូរកាក់',
  cano_desc_swap_landing: 'ប្ដូរកាក់មួយទៅកាក់មួយទៀតក្នុងរយៈពេលប៉ុន្មានវិនាទី។ អ្នកឃើញថ្លៃសេវាមុនពេលបញ្ជាក់។',
  cano_title_pool: 'ឃ្លាំងកាក់',
  cano_desc_pool: 'ដាក់កាក់របស់អ្នកក្នុងឃ្លាំងកាក់ ហើយទទួលចំណែកពីថ្លៃសេវាប្ដូរកាក់។',
  // The parameter is currency here, while the entries above call theirs country_currency. Passing
  // the other name would leave the title ending in "undefined" wherever types are not checked.
  fiat_agency_title: ({ currency }: Values<'currency'>) => `ក្លាយជាភ្នាក់ងារ ${currency}`,
  // Names the currency once, as the money that agents help others to deposit and withdraw. The
  // rest of the sentence, that agents set their own price and keep the margin, holds for each
  // currency and so is fixed.
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `ជួយអ្នកដទៃដាក់ និងដក ${currency}។ អ្នកកំណត់តម្លៃខ្លួនឯង ហើយប្រាក់លើសជារបស់អ្នក។`,
  cano_title_root_lending: 'ខ្ចី និងឱ្យខ្ចី',
  cano_desc_root_lending: 'ខ្ចីដោយយកកាក់ធានា មិនបាច់លក់វា ឬឱ្យខ្ចីដើម្បីបានការប្រាក់។',
  cano_desc_root_careers: 'មុខតំណែងដែលកំពុងជ្រើសរើសនៅ Vantorix។ មកធ្វើការជាមួយយើង។',
  cano_desc_root_press: 'ព័ត៌មាន ទិន្នន័យ និងរូបភាពអំពី Vantorix សម្រាប់សារព័ត៌មាន។',
  cano_desc_root_postDetails: 'អត្ថបទមួយពីវេទិកា Vantorix។',
  cano_seo_title_root_about: 'អំពី Vantorix៖ អ្នកណាគ្រប់គ្រងទីផ្សារនេះ',
  // The country makes the description local, while the matching title is a plain string under a
  // differently formed key, cano_seo_title_root_about. Code that builds keys from a common prefix
  // would miss that title.
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `Vantorix ជាទីផ្សារដែលមនុស្សនៅ ${country_name} ទិញ និងលក់កាក់ឱ្យគ្នា។ អានអំពីអ្នកគ្រប់គ្រង និងរបៀបទាក់ទងយើង។`,
  cano_title_root_quick_buy_sell: 'ទិញលក់ងាយៗ',
  cano_desc_root_quick_buy_sell: 'បញ្ចូលចំនួន ហើយយើងរកប្រកាសល្អបំផុតឱ្យអ្នក។',
  cano_title_artuvo: 'Artuvo៖ វិនិយោគលើគម្រោងច្នៃប្រឌិត',
  cano_desc_artuvo: 'ចែកចំណូលពីភាពយន្ត តន្ត្រី និងសិល្បៈ តាមរយៈ NFT លើ Artuvo។',
  cano_title_gamehub: 'ហ្គេម៖ លេងបានរង្វាន់',
  cano_desc_gamehub: 'លេងហ្គេមតូចៗ ហើយឈ្នះកាក់។',
  cano_desc_contact_us: 'របៀបទាក់ទង Vantorix៖ អាសយដ្ឋាន អ៊ីមែល និងលេខទូរសព្ទ។',
  cano_desc_root_partners: 'ធ្វើការជាមួយ Vantorix៖ ប្រាប់យើងថាអ្នកជានរណា ហើយមានគំនិតអ្វី។',
  cano_desc_root_apps_download: 'ទាញយកកម្មវិធី Vantorix សម្រាប់ទូរសព្ទរបស់អ្នក ហើយជួញដូរកាក់បានគ្រប់ទីកន្លែង។',
  cano_desc_root_escrowService:
    'យើងចាក់សោកាក់របស់អ្នកលក់ រហូតដល់ការបង់ប្រាក់ត្រូវបានបញ្ជាក់។ របៀបដែលវាដំណើរការ និងអ្វីដែលត្រូវធ្វើពេលមានបញ្ហា។',
  vantorix_products_explain: 'អ្វីដែលអ្នកអាចធ្វើជាមួយកាក់ និងប្រាក់របស់អ្នកលើ Vantorix។',
  cano_title_aml: 'គោលការណ៍ប្រឆាំងការសម្អាតប្រាក់',
  cano_desc_aml: 'របៀបដែល Vantorix រារាំងប្រាក់លួច និងប្រាក់ខុសច្បាប់។',
};
