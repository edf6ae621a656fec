import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/** The website's header: its menus, the bell, and the form for support. They open by a press and load with it. */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: 'Beli koin',
  lending: 'Pinjam dan pinjamkan',
  menu_learn: 'Mengenal koin',
  menu_buy_with_usd: 'Beli dengan USD',
  dashboard_menu_title: 'Dompet',
  menu_price_alerts: 'Notifikasi harga',
  dashboard_menu_total_value: 'Nilai total',
  dashboard_menu_swap_history: 'Penukaran',
  dashboard_menu_swing_history: 'Investasi',
  trading_history: 'Transaksi',
  view_profile: 'Lihat profil',
  menu_verify_account: 'Verifikasi identitas Anda',
  menu_referral: 'Undang teman',
  header_settings: 'Pengaturan',

  setting_notifications: 'Pengaturan notifikasi',

  customer_support_request_submitted: 'Pesan Anda sudah kami terima. Layanan pelanggan kami akan menjawab lewat email.',
  chat_request_name: 'Nama Anda',
  chat_request_name_missing: 'Masukkan nama Anda.',
  chat_request_email: 'Email untuk jawaban kami',
  chat_request_content: 'Apa yang bisa kami bantu?',
  chat_request_content_missing: 'Ceritakan apa masalahnya.',
  chat_request_another: 'Tulis pesan lain',
  discover: 'Jelajahi',
  loyalty_bronze: 'Perunggu',
  loyalty_silver: 'Perak',
  loyalty_gold: 'Emas',
};
