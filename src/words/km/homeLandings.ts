/*
 * Supplies the Khmer wording for landing pages aimed at one country or one product. Callers read
 * plain strings directly and call the function entries with a currency, country or star count,
 * which are inserted unchanged.
 */
import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `ទិញ និងលក់ Bitcoin ដោយប្រើ ${currency}`,
  // The country follows the Khmer word for "at", so pass a bare name without a preposition.
  landing_hero_text: ({ country }: Values<'country'>) =>
    `ជួញដូរផ្ទាល់ជាមួយមនុស្សនៅ ${country}។ យើងចាក់សោកាក់របស់អ្នកលក់ រហូតដល់ការបង់ប្រាក់ត្រូវបានបញ្ជាក់។`,
  landing_points_title: 'ហេតុអ្វីគេជួញដូរនៅទីនេះ',
  landing_points_text: 'អ្នកឃើញតម្លៃជាមុន ហើយដឹងថាប្រាក់របស់អ្នកនៅឯណា គ្រប់ជំហាន។',
  landing_locked_title: 'កាក់ត្រូវបានចាក់សោទុក',
  landing_locked_text: 'ពេលអ្នកកំពុងទិញ យើងចាក់សោកាក់របស់អ្នកលក់។ កាក់ត្រូវបានប្រគល់ឱ្យអ្នក ពេលអ្នកលក់បញ្ជាក់ថាបានទទួលប្រាក់ពីអ្នក។',
  landing_payment_title: 'បង់ប្រាក់ដូចរាល់ដង',
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `ផ្ទេរតាមធនាគារ ឬបង់ដោយប្រើ ${currency} ក្នុងកាបូប Vantorix របស់អ្នក។`,
  landing_support_title: 'មានអ្នកឆ្លើយជានិច្ច',
  landing_support_text: 'ក្រុមជំនួយរបស់យើងនៅទីនេះទាំងយប់ទាំងថ្ងៃ។ បើភាគីទាំងពីរមិនយល់ស្របគ្នា ក្រុមជំនួយពិនិត្យភស្តុតាង រួចសម្រេច។',
  // The first name is what the visitor gives, the second what they get. When the direction is
  // turned, exchange both arguments here and in landing_swap_go, or heading and button will
  // disagree.
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency} ទៅ ${destination}`,
  landing_swap_text: 'បញ្ចូលចំនួន ដើម្បីមើលថាឥឡូវអ្នកទទួលបានប៉ុន្មាន។',
  landing_swap_give: 'អ្នកឱ្យ',
  landing_swap_get: 'អ្នកទទួលបានប្រហែល',
  landing_swap_turn: 'ប្ដូរទិស',
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `ប្ដូរ ${currency} ទៅ ${destination}`,
  landing_buy: 'ទិញ Bitcoin ពីអ្នកដទៃ',
  landing_reviews_title: 'អ្វីដែលគេនិយាយអំពីយើង',
  landing_reviews_text: 'សរសេរនៅលើគេហទំព័រផ្សេង ដែលយើងគ្មានសិទ្ធិកែ។',
  // The scale of 5 is fixed in the text: 4 reads as 4 stars out of 5, so convert ratings on
  // another scale first.
  review_stars: ({ stars }: Values<'stars'>) => `${stars} ផ្កាយ ក្នុងចំណោម 5`,
  landing_closing_text:
    'មានអាសយដ្ឋានអ៊ីមែលមួយ ក៏អាចបង្កើតគណនីបាន។ មុនពេលជួញដូរជាមួយអ្នកដទៃ អ្នកត្រូវផ្ទៀងផ្ទាត់លេខទូរសព្ទ និងឯកសារអត្តសញ្ញាណរបស់អ្នក។',

  // South Africa
  landing_za_support_title: 'យើងជួយអ្នក 24/7!',
  landing_za_news_title: 'ចង់ដឹងព័ត៌មានទីផ្សារបន្ថែមទេ?',
  landing_za_news_button: 'កំណត់ហេតុ Vantorix',
  landing_za_community_title: 'ចង់ជជែកជាមួយអ្នកដទៃទេ?',
  landing_za_community_button: 'ចូលរួមសហគមន៍របស់យើង',
  landing_za_chat_title: 'ត្រូវការជំនួយបន្ថែមទេ?',
  landing_za_chat_button: 'ឆាតផ្ទាល់ 24/7',
  landing_za_one_click: 'ចុចតែម្ដងប៉ុណ្ណោះ!',
  landing_za_join: 'ចូលរួមសហគមន៍អ្នកជួញដូរនៅអាហ្វ្រិកខាងត្បូង',

  // Our own chain
  chain_introduction: 'អំពី KOVRA',
  chain_mine: 'ជីក KOVRA',
};
