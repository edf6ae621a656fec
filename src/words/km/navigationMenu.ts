/*
 * Holds short Khmer labels for the phone menu, its shortcut panel, the device details and the QR
 * code screens. Nearly all are plain strings to be read directly by key. Some keys are themselves
 * English phrases, such as 'App Version', and must be kept letter for letter, because they are
 * what the text is looked up by.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationMenu as english } from '../en/navigationMenu';

/** The phone's menu, the panel above its tabs, and the pages that only they lead to. */
export const navigationMenu: Translated<typeof english> = {
  menu_nfts: 'គម្រោងច្នៃប្រឌិត',
  menu_invest: 'វិនិយោគ',
  menu_news: 'ព័ត៌មាន',
  menu_blog: 'កំណត់ហេតុ',
  menu_mining: 'ជីក KOVRA',
  menu_pools: 'ឃ្លាំងកាក់',
  menu_public_profile: 'ប្រវត្តិរូបសាធារណៈរបស់អ្នក',
  menu_welcome: 'ចូលគណនី ដើម្បីជួញដូរ និងមើលកាបូបរបស់អ្នក។',
  menu_new: 'ថ្មី',
  // The one entry here that must be called, not read as a string. The amount follows the word for
  // "locked" unchanged, so it needs its unit already attached: "5 USDT" gives "Locked 5 USDT" in
  // Khmer.
  menu_locked: ({ amount }: Values<'amount'>) => `ចាក់សោ ${amount}`,
  menu_more: 'បន្ថែម',
  menu_get_the_app: 'ទាញយកកម្មវិធី',
  menu_loyalty: 'កម្មវិធីភក្ដីភាព',
  'App Version': 'កំណែកម្មវិធី',
  'Unique ID': 'លេខសម្គាល់ឧបករណ៍',
  Device: 'ឧបករណ៍',
  System: 'ប្រព័ន្ធ',
  'FCM Token': 'កូដទទួលការជូនដំណឹង (FCM)',
  'Available Features': 'មុខងារដែលមាន',
  'Install Source': 'ប្រភពដំឡើង',

  panel_new_offer: 'បង្កើតប្រកាស',
  panel_chart: 'ក្រាហ្វតម្លៃ',
  panel_qr_code: 'កូដ QR',
  panel_invite: 'អញ្ជើញ',
  panel_verify: 'ផ្ទៀងផ្ទាត់',

  qr_your_code: 'ឱ្យអ្នកដទៃស្កេនកូដនេះ ដើម្បីផ្ញើ USDT មកអ្នក។',
  qr_show: 'កូដរបស់ខ្ញុំ',
  qr_scan: 'ស្កេន',
  qr_point_at_code: 'តម្រង់កាមេរ៉ាទៅកូដ QR របស់ Vantorix។',
  qr_no_camera: 'មិនអាចប្រើកាមេរ៉ារបស់អ្នកបានទេ។ សូមអនុញ្ញាតក្នុងការកំណត់ រួចព្យាយាមម្ដងទៀត។',
  invalid_qr_code: 'កូដ QR នេះប្រើនៅទីនេះមិនបានទេ',
  invalid_qr_code_description: 'វាមិនមែនជាកូដរបស់ Vantorix ទេ។ សូមសុំកូដផ្សេង រួចស្កេនម្ដងទៀត។',
  qr_share: 'ចែករំលែកតំណ',
};
