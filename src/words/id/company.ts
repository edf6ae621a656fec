/*
 * Holds the Indonesian wording for the pages that present the marketplace: the company, trade
 * protection, products, apps, press, partners and Bitcoin prices. An entry is either a finished
 * string or an arrow function that takes an object of named values and returns the finished
 * sentence, so a caller reads the first kind and calls the second. The English table is imported
 * as a type, so it shapes the keys here at compile time and adds nothing at run time. Nothing is
 * computed or remembered: values land in the text exactly as they are passed, and any formatting
 * has to happen before the call.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/** Who we are, what we offer, and how to reach us. */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: 'Transaksi antarorang',
  // The coin appears twice, once for the kind of market and once for what gets locked, so the
  // value must read well in both spots: with 'BTC' the sentence speaks of 'pasar BTC
  // antarpengguna' and of 'mengunci BTC penjual'. It also states the rule that the seller's coin
  // stays locked until the payment is confirmed. The about_us_between and escrow entries promise
  // the same in more detail, so a change to how trades are held has to reach all of them together.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix adalah pasar ${coin} antarpengguna: orang membeli dan menjual langsung satu sama lain, dan kami mengunci ${coin} penjual sampai pembayaran dikonfirmasi.`,
  vantorixGrowth:
    'Kami mulai pada 2014. Kini orang bertransaksi di sini dari Vietnam, Nigeria, Afrika Selatan, India, dan negara lain, masing-masing dengan mata uangnya sendiri.',
  about_contact: 'Anda bisa menulis kepada kami:',
  about_assistance: 'Jika Anda butuh bantuan',
  about_law_enforcement: 'Untuk polisi dan pengadilan',
  about_marketing: 'Untuk pers dan mitra',
  about_us_title: 'Uang Anda, dari orang ke orang',
  about_us_text:
    'Vantorix adalah pasar tempat orang saling membeli dan menjual koin, dengan uang dan bank yang sudah mereka pakai.',
  about_us_between_title: 'Kami berada di antara pembeli dan penjual',
  about_us_between_text:
    'Koin penjual dikunci sebelum pembeli membayar. Koin itu diserahkan kepada pembeli saat penjual mengonfirmasi pembayaran. Jika ada masalah, layanan pelanggan kami memeriksa bukti dari kedua pihak dan memutuskan.',
  our_story_in_number: 'Kisah kami dalam angka',
  years_in_business: 'Tahun berdiri',
  trading_volume: 'Total transaksi',
  supported_countries: 'Negara',
  our_core_values: 'Yang kami pegang',
  value_clear: 'Jelas',
  value_clear_text: 'Anda melihat harga, biaya kami, dan yang Anda terima sebelum mengonfirmasi.',
  value_fair: 'Adil',
  value_fair_text: 'Aturannya sama untuk semua orang, dan dalam komplain kedua pihak didengar.',
  value_careful: 'Cermat',
  value_careful_text: 'Anda mengonfirmasi setiap penarikan sebelum keluar dari dompet Anda.',
  value_near: 'Dekat dengan Anda',
  value_near_text:
    'Mata uang Anda sendiri, metode pembayaran di sekitar Anda, dan aplikasi yang lancar di ponsel sederhana.',
  about_us_fees_title: 'Dari mana pendapatan kami',
  about_us_fees_text:
    'Kami mengenakan biaya untuk sebagian layanan di sini. Anda melihatnya sebelum mengonfirmasi, dan semua biaya kami ada di satu halaman.',
  about_us_fees_link: 'Lihat semua biaya',
  about_us_rules_title: 'Aturan yang mudah dibaca',
  about_us_rules_text:
    'Yang kami janjikan, yang kami minta dari Anda, yang kami lakukan dengan data Anda, dan cara kami mencegah uang curian masuk.',
  cano_h1_careers: 'Bekerja bersama kami',
  join_our_team: 'Gabung dengan tim kami',
  join_our_team_description:
    'Kami membangun bursa yang dipercaya orang untuk uang mereka sendiri. Lihat di mana Anda bisa membantu.',

  // How a trade is protected
  escrowedCanoTitle: 'Perlindungan transaksi',
  escrow_intro: 'Selama pembeli membayar, kami memegang koinnya, dan kedua pihak tidak bisa menyentuhnya.',
  escrow_lock: 'Koinnya dikunci',
  escrow_lock_text:
    'Kami mengunci koin penjual lebih dulu, baru kemudian pembeli melihat ke mana harus membayar. Penjual tidak bisa memakai atau menariknya.',
  escrow_pay: 'Pembeli membayar penjual',
  escrow_pay_text:
    'Uangnya langsung dari pembeli ke penjual, dengan cara yang tertulis di iklan. Halaman transaksi menampilkan rekening, jumlah yang tepat, dan batas waktu untuk membayar.',
  escrow_release: 'Penjual menyerahkan koin',
  escrow_release_text: 'Setelah uangnya masuk, penjual mengonfirmasinya, dan koinnya ada di dompet pembeli.',
  escrow_trouble: 'Jika ada masalah',
  escrow_unpaid: 'Pembeli tidak membayar',
  escrow_unpaid_text:
    'Transaksi dibatalkan saat waktunya habis, dan koinnya kembali kepada penjual. Jadi, jika Anda membeli, tandai transaksi sebagai sudah dibayar begitu Anda mengirim uangnya.',
  escrow_unreleased: 'Penjual tidak menyerahkan koin',
  escrow_unreleased_text:
    'Ajukan komplain. Koinnya tetap terkunci selama layanan pelanggan kami memeriksa bukti dari kedua pihak dan memutuskan.',
  escrow_limits: 'Yang tidak bisa kami lindungi',
  escrow_limits_text:
    'Koin yang sudah diserahkan tidak bisa ditarik kembali. Jadi, periksa rekening bank Anda sendiri sebelum menyerahkannya: tangkapan layar atau pesan bukanlah bukti. Kesepakatan di luar chat transaksi juga tidak berlaku dalam komplain.',
  escrow_rules: 'Baca aturan transaksi',

  // What we offer
  product_market_title: 'Jual beli',
  product_market_tagline: 'Dari orang sungguhan, dengan uang Anda sendiri',
  // The currency follows 'iklan dalam', so a code or a plain name fits: 'IDR' gives 'Bandingkan
  // iklan dalam IDR'. The closing words keep the order told in the escrow entries, where coins
  // reach the buyer after the seller confirms the payment, not as soon as the buyer pays.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `Bandingkan iklan dalam ${currency}, bayar dengan cara yang Anda suka, dan terima koin Anda setelah penjual mengonfirmasi pembayaran.`,
  explore_now: 'Lihat-lihat',
  explore_more: 'Lihat lainnya',
  convert_everything_instantly: 'Tukar satu koin dengan koin lain',
  swap_product_description: 'Anda melihat harga dan biayanya sebelum mengonfirmasi.',
  liquidity: 'Pool',
  boost_your_passive_income: 'Dapatkan bagian dari biaya penukaran',
  liquidity_product_description:
    'Masukkan koin ke pool. Makin banyak orang menukar di sana, makin banyak yang Anda dapat. Harga juga bisa bergerak merugikan Anda.',
  borrow_and_lend_crypto_in_a_second: 'Pinjamkan koin, atau jadikan jaminan pinjaman',
  lending_product_description: 'Pinjamkan yang Anda punya dan dapatkan bunga, atau jadikan jaminan untuk pinjaman.',
  wallet: 'Dompet',
  safely_store_your_crypto: 'Semua koin Anda di satu tempat',
  wallet_product_description: 'Deposit, tarik, dan kirim koin, serta pantau nilainya.',

  // The apps
  vantorix_apps: 'Vantorix di ponsel Anda',
  trade_anytime_anywhere: 'Bertransaksi di mana pun Anda berada',

  apps_scan: 'Pindai dengan ponsel Anda',
  apps_google_play: 'Unduh di Google Play',
  apps_app_store: 'Unduh di App Store',
  apps_already_here: 'Anda sudah memakai aplikasinya.',

  // The press
  canoTitleMedia: 'Yang ditulis pers tentang Vantorix',
  exchangesListedOn: 'Tempat harga kami ditampilkan',
  press_none: 'Belum ada artikel. Saat pers menulis tentang kami, Anda bisa membacanya di sini.',
  media_contact: 'Untuk pers',
  media_contact_text: 'Punya pertanyaan, atau ingin berbicara dengan salah satu dari kami? Tulis kepada kami:',
  vantorix_in_the_news: 'Vantorix dalam berita',
  vantorix_in_media: 'Yang ditulis pers',
  vantorix_in_media_description: 'Baca kata orang lain tentang kami.',

  // Reaching us
  love_to_hear_from_you: 'Kami senang mendengar dari Anda.',
  contact_address: 'Alamat',
  email: 'Email',
  contact_phone_number: 'Nomor telepon',

  // Partners
  partners_intro: 'Ingin bekerja sama dengan kami? Ceritakan siapa Anda dan apa rencana Anda.',
  partners_name: 'Nama Anda',
  partners_name_missing: 'Masukkan nama Anda.',
  partners_company: 'Perusahaan (opsional)',
  partners_message: 'Rencana Anda',
  partners_message_missing: 'Ceritakan rencana Anda.',
  'Thanks for your message. We will contact you shortly for further discussion.':
    'Terima kasih atas pesan Anda. Kami akan segera menghubungi Anda untuk membicarakannya lebih lanjut.',
  'Internal server error': 'Ada gangguan di server kami. Coba lagi nanti.',
  partner_program_title: 'Ajak orang ke Vantorix',
  partner_program_text:
    'Apakah Anda menulis, mengajar, atau mengelola komunitas? Ikuti programnya, dan tim kemitraan kami akan menghubungi Anda lewat email tentang apa yang bisa kita lakukan bersama.',
  partner_program_join: 'Ikuti program',
  partner_program_joined: 'Anda sudah menjadi mitra',
  partner_program_joined_text: 'Tim kemitraan kami punya alamat email Anda dan akan menghubungi Anda.',

  // A country's own page
  register_enjoy_0_fees: 'Buat akun',
  country_pay_with: 'Beli dengan:',
  country_others: 'Negara lain:',
  converter_note: 'Dengan kurs hari ini. Setiap iklan punya harga sendiri.',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `Bitcoin dalam ${currency}`,
  // One value fills three places and covers both directions of the calculator: with 'IDR' the text
  // names 'IDR ke Bitcoin' and then 'Bitcoin ke IDR'. Bitcoin is written into the sentence, so
  // this entry suits a Bitcoin page and no other coin. A long currency name would be repeated
  // three times, which makes a short code the easier fit.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `Lihat nilai ${currency} Anda dalam Bitcoin. Kalkulator kami menghitung ${currency} ke Bitcoin dan Bitcoin ke ${currency} dengan kurs saat ini.`,
  // Heads the list that popular_price_conversions_desc explains; pass the same currency to both,
  // or the heading and its text will speak of different money.
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `Harga Bitcoin dalam ${currency}`,
  // The wording ties the amounts to today's rate and to those people look up most often. Both are
  // claims about the figures shown beside it, so the text must change if the choice of amounts or
  // the rate behind them does.
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `Nilai Bitcoin dalam ${currency} dengan kurs hari ini, untuk jumlah yang paling sering dicari.`,
  // Neither side is fixed here, unlike the entries around it, so one template serves both
  // directions. Order carries the meaning: from 'BTC' and to 'IDR' gives 'BTC ke IDR', and
  // swapping the two gives 'IDR ke BTC'. Because the values are named, a caller can't mix them up
  // by position, only by name.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} ke ${to}`,
  converter_week: ({ currency }: Values<'currency'>) => `1\u00a0BTC dalam ${currency}, hari demi hari`,
};
