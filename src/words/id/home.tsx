/*
 * Supplies the Indonesian wording for the home page: its greeting, coin price lists, product
 * tiles, community figures, price alerts and a savings fund. Entries are plain strings, apart from
 * a few functions that set a currency, country, coin or alert into a sentence and return a string.
 * Values arrive ready to show, since no number is rounded or formatted here and no currency sign
 * is added. The table is a constant without state, shaped by the type of the English one. Some
 * promises recur under several keys, such as the seller's coins staying locked until payment is
 * confirmed, so a change to one of them has to be carried to its twins.
 */
import type { Translated, Values } from '@/i18n/table';
import type { home as english } from '../en/home';

/** The front page, coin prices and price alerts. */
export const home: Translated<typeof english> = {
  // The top of the page
  home_welcome: ({ currency }: Values<'currency'>) => `Jual beli koin dengan ${currency}`,
  // The country follows the preposition "di", so it has to be a name that reads well inside a
  // sentence, not a code: Indonesia gives "Dengan pengguna di Indonesia". An empty value would
  // leave the sentence hanging on "di".
  home_people: ({ country }: Values<'country'>) => `Dengan pengguna di ${country}`,
  home_fact_locked: 'Kami mengunci koin penjual sampai pembayaran dikonfirmasi',
  home_fact_fast: 'Kebanyakan transaksi selesai dalam waktu kurang dari setengah jam',
  home_fact_support: 'Layanan pelanggan memutuskan jika ada masalah',
  home_buy: 'Beli koin',
  home_sell: 'Jual koin',
  home_see_offers: 'Lihat iklan',

  // Coin prices
  swing_coin_list: 'Harga koin',
  popular_coin_list: 'Populer',
  gainers_coin_list: 'Naik',
  losers_coin_list: 'Turun',
  coin_list_label_coin: 'Koin',
  coin_list_label_view_all_coins: 'Lihat semua koin',
  twenty_four_hour: '24 jam',
  coin_list_one_day_volume: 'Volume 24 jam',
  coin_list_seven_days: '7 hari',
  coin_list_none: 'Tidak ada koin di sini hari ini',
  coin_list_not_found: 'Koin tidak ditemukan',

  // What Vantorix offers
  promoted_trade_title: 'Transaksi',
  promoted_trade_subtitle: 'Beli, jual, dan tukar',
  promoted_earn_title: 'Penghasilan',
  promoted_earn_subtitle: 'Dapatkan hasil dari koin Anda',
  promoted_none: 'Belum ada apa-apa di sini untuk negara Anda',
  product_section_homepage_widget_lending_title: 'Pinjam dan pinjamkan',
  product_section_homepage_widget_lending_subtitle: 'Pinjam dengan jaminan koin Anda tanpa menjualnya',
  product_section_homepage_widget_gamehub_title: 'Pusat permainan',
  product_section_homepage_widget_gamehub_subtitle: 'Mainkan permainan kecil dan menangkan koin',
  product_section_homepage_widget_landing_title: 'Jual beli antarpengguna',
  product_section_homepage_widget_landing_subtitle: 'Kami mengunci koin penjual sampai pembayaran dikonfirmasi',
  product_section_homepage_widget_swap_title: 'Tukar koin',
  product_section_homepage_widget_swap_subtitle: 'Satu koin ke koin lain dalam hitungan detik',
  product_section_homepage_pool_list_title: 'Pool likuiditas',
  product_section_homepage_pool_list_subtitle: 'Dapatkan bagian dari biaya penukaran',
  product_section_homepage_artuvo_launchpad_title: 'Proyek kreatif',
  product_section_homepage_artuvo_launchpad_subtitle: 'Dapatkan bagian dari pendapatan film, musik, dan seni',
  product_section_homepage_reward_center_title: 'Hadiah',
  product_section_homepage_reward_center_subtitle: 'Voucher Anda dan apa yang Anda dapatkan',
  product_section_homepage_recurring_buy_title: 'Pembelian rutin',
  product_section_homepage_recurring_buy_subtitle: 'Beli sedikit demi sedikit setiap hari, minggu, atau bulan',
  product_section_homepage_widget_express_title: 'Jual beli instan',
  product_section_homepage_widget_express_subtitle:
    'Masukkan jumlah, dan bertransaksi dengan kami dalam hitungan detik',
  product_section_homepage_widget_buy_sell_usd_title: 'Jual beli dengan dolar AS',
  product_section_homepage_widget_buy_sell_usd_subtitle: 'Iklan dari orang di seluruh dunia',
  product_section_homepage_widget_gift_card_title: 'Kartu hadiah',
  product_section_homepage_widget_gift_card_subtitle: 'Tukar kartu hadiah Anda dengan koin',
  product_section_homepage_promoted_trading_title: 'Transaksi',
  product_section_homepage_promoted_trading_subtitle: 'Semua cara untuk membeli, menjual, dan menukar',
  product_section_homepage_promoted_earn_title: 'Penghasilan',
  product_section_homepage_promoted_earn_subtitle: 'Semua cara mendapat hasil dari koin Anda',

  // News and community
  register_now: 'Buat akun',
  home_start_trading_title: 'Siap untuk transaksi pertama Anda?',
  home_start_trading_cta: 'Mulai bertransaksi',
  mrv_community_join: 'Gabung dengan komunitas kami',
  mrv_comumutiy_channel: 'Pilih kanal yang paling Anda suka',
  mrv_community_follower_title: 'Pengikut',
  mrv_community_follower_des: 'membaca berita kami setiap hari',
  mrv_community_member_title: 'Anggota',
  mrv_community_member_des: 'mengobrol di grup kami',
  mrv_community_email_title: 'Pelanggan email',
  mrv_community_email_des: 'menerima email kami',
  mrv_community_trustpilot_title: 'Ulasan',
  mrv_community_trustpilot_des: 'dari orang yang bertransaksi di sini',

  // Price alerts
  button_create: 'Buat',
  price_alert_create: 'Buat notifikasi harga',
  alert_price: 'Harga notifikasi',
  name: 'Nama',
  // This is only the label: BTC gives "BTC sekarang", and the price itself has to be shown beside
  // it. That price should be the market price, because price_alert_which_price tells the reader
  // that alerts follow the market and that a trade may cost a little more or pay a little less.
  price_alert_now: ({ coin }: Values<'coin'>) => `${coin} sekarang`,
  price_alert_which_price:
    'Ini harga pasar, yang diikuti notifikasi. Saat bertransaksi, Anda mungkin membayar sedikit lebih banyak atau menerima sedikit lebih sedikit.',
  price_alert_rises: 'Saat naik ke',
  price_alert_drops: 'Saat turun ke',
  // The wording reports a finished deletion, so it fits only once the alert is gone. Pair and
  // price together tell the reader which alert it was, as one pair can have alerts at several
  // prices: BTC/USDT and 60.000 give "Dihapus: BTC/USDT di 60.000". The price comes already
  // formatted.
  price_alert_deleted: ({ pair, price }: Values<'pair' | 'price'>) => `Dihapus: ${pair} di ${price}`,
  price_alert_undo: 'Urungkan',
  price_alert_none:
    'Belum ada notifikasi harga. Masukkan harga di atas, dan kami beri tahu Anda saat harga itu tercapai.',

  // The savings fund
  fund_vantorix_cooperate_with_mirvalo: 'Vantorix dan Mirvalo',
  fund_vantorix_investing_with_350_cryptocurrencies: 'Investasi di 350 koin',
  fund_instant_usdt_transfer_zero_fee: 'Kirim USDT antara kedua aplikasi seketika, tanpa biaya',
  fund_join_mirvalo_community: 'Gabung dengan komunitas Mirvalo',
  fund_scan_to_download: 'Pindai untuk mengunduh',
  fund_ios_and_android: 'Untuk iPhone dan Android',
};
