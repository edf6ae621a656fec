/*
 * Words the landing pages in Indonesian: a general set that takes its currency and country as
 * values, a set written for South Africa, and two labels for a chain. The general sentences are
 * functions returning strings, so one wording serves many countries, while the South African
 * entries are fixed text.
 */
import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `Jual beli Bitcoin dengan ${currency}`,
  // The second sentence makes the same promise as home_fact_locked on the front page, so the two
  // have to change together.
  landing_hero_text: ({ country }: Values<'country'>) =>
    `Bertransaksi langsung dengan pengguna di ${country}. Kami mengunci koin penjual sampai pembayaran dikonfirmasi.`,
  landing_points_title: 'Mengapa orang bertransaksi di sini',
  landing_points_text: 'Anda melihat harganya dulu, dan tahu di mana uang Anda pada setiap langkah.',
  landing_locked_title: 'Koinnya tetap terkunci',
  landing_locked_text:
    'Saat Anda membeli, kami mengunci koin penjual. Koin itu diserahkan kepada Anda setelah penjual mengonfirmasi pembayaran Anda.',
  landing_payment_title: 'Bayar seperti biasa',
  // The currency is the one held in the reader's Vantorix wallet, offered as an alternative to a
  // bank transfer.
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `Gunakan transfer bank, atau bayar dengan ${currency} di dompet Vantorix Anda.`,
  landing_support_title: 'Selalu ada yang menjawab',
  landing_support_text:
    'Layanan pelanggan kami siap siang dan malam. Jika kedua pihak tidak sepakat, mereka memeriksa bukti dan memutuskan.',
  // Direction matters: currency is what is given and destination what is received, so USDT and BTC
  // read "USDT ke BTC". After the direction is turned, the caller passes the two values the other
  // way round.
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency} ke ${destination}`,
  landing_swap_text: 'Masukkan jumlah untuk melihat berapa yang Anda dapat sekarang.',
  landing_swap_give: 'Anda menukar',
  landing_swap_get: 'Anda menerima sekitar',
  landing_swap_turn: 'Balik arah',
  // Keeps the order of landing_swap_title, so that title and action name the same direction.
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `Tukar ${currency} ke ${destination}`,
  landing_buy: 'Beli Bitcoin dari pengguna lain',
  landing_reviews_title: 'Kata orang tentang kami',
  landing_reviews_text: 'Ditulis di situs lain, di luar kendali kami.',
  // The scale is fixed at 5, so a rating out of 10 must be halved first: 9 becomes 4,5.
  review_stars: ({ stars }: Values<'stars'>) => `${stars} dari 5 bintang`,
  landing_closing_text:
    'Alamat email sudah cukup untuk membuat akun. Sebelum bertransaksi dengan pengguna lain, Anda memverifikasi nomor telepon dan kartu identitas Anda.',

  // South Africa
  landing_za_support_title: 'Kami siap membantu 24/7!',
  landing_za_news_title: 'Ingin lebih banyak berita dan wawasan pasar?',
  landing_za_news_button: 'Blog Vantorix',
  landing_za_community_title: 'Ingin lebih banyak berinteraksi?',
  landing_za_community_button: 'Gabung dengan komunitas kami',
  landing_za_chat_title: 'Butuh bantuan lebih lanjut?',
  landing_za_chat_button: 'Chat langsung 24/7',
  landing_za_one_click: 'Cukup satu klik!',
  landing_za_join: 'Gabung dengan komunitas pengguna kami di Afrika Selatan',

  // Our own chain
  chain_introduction: 'Tentang KOVRA',
  chain_mine: 'Menambang KOVRA',
};
