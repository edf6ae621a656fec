import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/** The website's header: its menus, the bell, and the form for support. They open by a press and load with it. */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: 'ទិញកាក់',
  lending: 'ខ្ចី និងឱ្យខ្ចី',
  menu_learn: 'ស្វែងយល់ពីកាក់',
  menu_buy_with_usd: 'ទិញដោយប្រើ USD',
  dashboard_menu_title: 'កាបូប',
  menu_price_alerts: 'ការជូនដំណឹងតម្លៃ',
  dashboard_menu_total_value: 'តម្លៃសរុប',
  dashboard_menu_swap_history: 'ការប្ដូរកាក់',
  dashboard_menu_swing_history: 'ការវិនិយោគ',
  trading_history: 'ការជួញដូរ',
  view_profile: 'មើលប្រវត្តិរូប',
  menu_verify_account: 'ផ្ទៀងផ្ទាត់អត្តសញ្ញាណ',
  menu_referral: 'អញ្ជើញមិត្តភក្ដិ',
  header_settings: 'ការកំណត់',

  setting_notifications: 'ការកំណត់ការជូនដំណឹង',

  customer_support_request_submitted: 'យើងបានទទួលសាររបស់អ្នកហើយ។ ក្រុមជំនួយរបស់យើងនឹងឆ្លើយតាមអ៊ីមែល។',
  chat_request_name: 'ឈ្មោះរបស់អ្នក',
  chat_request_name_missing: 'សូមបញ្ចូលឈ្មោះរបស់អ្នក។',
  chat_request_email: 'អ៊ីមែលសម្រាប់ទទួលចម្លើយ',
  chat_request_content: 'តើយើងអាចជួយអ្វីបាន?',
  chat_request_content_missing: 'សូមប្រាប់យើងថា អ្នកចង់សួរអំពីអ្វី។',
  chat_request_another: 'សរសេរសារមួយទៀត',
  discover: 'ស្វែងយល់',
  loyalty_bronze: 'សំរិទ្ធ',
  loyalty_silver: 'ប្រាក់',
  loyalty_gold: 'មាស',
};
