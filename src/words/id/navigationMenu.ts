/*
 * Supplies Indonesian labels and short messages for menu entries, quick actions, device details
 * and QR codes. They are fixed strings, except for one function that puts an amount into its text.
 * Some keys are English phrases such as 'App Version'; they are lookup keys, so only the
 * right-hand side may be translated.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationMenu as english } from '../en/navigationMenu';

/** The phone's menu, the panel above its tabs, and the pages that only they lead to. */
export const navigationMenu: Translated<typeof english> = {
  menu_nfts: 'Proyek kreatif',
  menu_invest: 'Investasi',
  menu_news: 'Berita',
  menu_blog: 'Blog',
  menu_mining: 'Menambang KOVRA',
  menu_pools: 'Pool likuiditas',
  menu_public_profile: 'Profil publik Anda',
  menu_welcome: 'Masuk untuk bertransaksi dan melihat dompet Anda.',
  menu_new: 'Baru',
  // Adds no unit to the amount, so the caller includes it: "5 KOVRA" gives "5 KOVRA terkunci",
  // while a bare 5 would not say which coin is locked.
  menu_locked: ({ amount }: Values<'amount'>) => `${amount} terkunci`,
  menu_more: 'Lainnya',
  menu_get_the_app: 'Unduh aplikasi',
  menu_loyalty: 'Program loyalitas',
  'App Version': 'Versi aplikasi',
  'Unique ID': 'ID unik',
  Device: 'Perangkat',
  System: 'Sistem',
  'FCM Token': 'Token FCM',
  'Available Features': 'Fitur yang tersedia',
  'Install Source': 'Sumber pemasangan',

  panel_new_offer: 'Buat Iklan',
  panel_chart: 'Grafik harga',
  panel_qr_code: 'Kode QR',
  panel_invite: 'Undang',
  panel_verify: 'Verifikasi',

  qr_your_code: 'Biarkan orang lain memindai kode ini untuk mengirim USDT kepada Anda.',
  qr_show: 'Kode saya',
  qr_scan: 'Pindai',
  qr_point_at_code: 'Arahkan kamera ke kode QR Vantorix.',
  qr_no_camera: 'Kamera Anda tidak bisa dipakai. Izinkan aksesnya di pengaturan, lalu coba lagi.',
  invalid_qr_code: 'Kode QR ini tidak berfungsi di sini',
  invalid_qr_code_description: 'Ini bukan kode Vantorix. Minta kode lain, lalu pindai lagi.',
  qr_share: 'Bagikan tautan',
};
