/*
 * Holds the Indonesian titles and descriptions that pages hand to search engines and link
 * previews. Entries with fixed wording are plain strings; those that mention a currency, coin or
 * country are functions that take their values as one object and return the finished string.
 * Nothing is formatted or looked up here, so a value appears in the text just as the caller passes
 * it. The imports are type-only and vanish when compiled, so the English table serves here as a
 * type and its text is not loaded through them.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationHeads as english } from '../en/navigationHeads';

/** What search engines and link previews are told. It is loaded with the code that tells them. */
export const navigationHeads: Translated<typeof english> = {
  // The currency closes the title after "dengan" (with), so IDR gives "Vantorix: jual beli koin
  // dengan IDR". An empty value would leave the title hanging on that preposition.
  cano_title_home: ({ country_currency }: Values<'country_currency'>) =>
    `Vantorix: jual beli koin dengan ${country_currency}`,
  // Needs the country as well, while the home title takes the currency alone. With IDR and
  // Indonesia it opens "Jual beli Bitcoin dan koin lain dengan IDR di Indonesia." The promise
  // about locked coins recurs in the landing and escrow descriptions below, so reword them
  // together.
  cano_desc_home: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Jual beli Bitcoin dan koin lain dengan ${country_currency} di ${country_name}. Kami mengunci koin penjual sampai pembayaran dikonfirmasi.`,
  // Just the title varies here; the description that goes with it is a fixed string naming no coin
  // or currency. BTC and IDR give "Jual beli BTC dengan IDR".
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `Jual beli ${coin} dengan ${country_currency}`,
  cano_desc_root_landing:
    'Bandingkan iklan dari pengguna sungguhan dan bayar dengan cara yang Anda suka. Kami mengunci koin penjual sampai pembayaran dikonfirmasi.',
  cano_title_gift_cards: 'Jual beli Bitcoin dengan kartu hadiah',
  cano_desc_gift_cards: 'Tukar kartu hadiah Anda dengan Bitcoin bersama pengguna yang ulasannya bisa Anda baca.',
  // The preposition "di" (in) is part of the template, so the country is passed bare, as
  // "Indonesia".
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) => `Jual beli koin di ${country_name}`,
  // Takes one value more than its title, so a caller filling both must have the currency at hand
  // too. The full stop belongs to the template.
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Jual beli koin dengan ${country_currency} di ${country_name}.`,
  // The value is the currency that coins are converted into, not a coin: IDR gives "Kalkulator
  // koin untuk IDR".
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Kalkulator koin untuk ${country_currency}`,
  // Speaks of the value "saat ini" (right now) without quoting a rate, so the text does not go
  // stale when prices move.
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Lihat nilai koin Anda dalam ${country_currency} saat ini.`,
  cano_title_forum_all: 'Forum Vantorix',
  cano_desc_forum_all: 'Berita, panduan, dan pertanyaan tentang koin, dari komunitas Vantorix.',
  cano_title_forum_news: 'Berita koin',
  cano_desc_forum_news: 'Apa yang terjadi di pasar koin, dalam bahasa yang mudah.',
  cano_title_forum_knowledge: 'Belajar tentang koin',
  cano_desc_forum_knowledge: 'Panduan singkat tentang koin, dompet, dan transaksi yang aman.',
  cano_title_forum_discussion: 'Pertanyaan tentang koin',
  cano_desc_forum_discussion: 'Pertanyaan dan cerita dari orang yang membeli, menjual, dan memakai koin setiap hari.',
  cano_title_forum_blog: 'Blog Vantorix',
  cano_desc_forum_blog: 'Cara kerja di sini, diceritakan oleh orang-orang yang membuatnya.',
  cano_title_forum_announcement: 'Pengumuman Vantorix',
  cano_desc_forum_announcement: 'Apa yang baru, apa yang berubah, dan kapan kami menjawab.',
  cano_title_forum_game: 'Teka-teki koin',
  cano_desc_forum_game: 'Teka-teki singkat tentang koin, alamat, dan harga. Tulis tebakan Anda di bawahnya.',
  cano_title_forum_fendara: 'Fendara: koin untuk pemula',
  cano_desc_forum_fendara: 'Pelajaran singkat tentang koin, dari pembelian pertama sampai penukaran pertama Anda.',
  cano_title_forum_artuvo: 'Artuvo: mengenal proyek kreatif',
  cano_desc_forum_artuvo: 'Yang Anda dapat saat ikut memiliki hasil sebuah film, lagu, atau gambar.',
  cano_title_forum_go_solvira: 'Solvira',
  cano_desc_forum_go_solvira: 'Berita tentang Solvira.',
  cano_title_forum_go_spin_to_win: 'Putar dan menang',
  cano_desc_forum_go_spin_to_win: 'Cara kerja rodanya, dan apa yang tidak pernah diminta untuk sebuah hadiah.',
  cano_title_forum_distributor: 'Untuk distributor',
  cano_desc_forum_distributor: 'Cara menjelaskan koin kepada orang lain, dan apa yang boleh dijanjikan.',
  cano_desc_kovra_ref_link: 'Menambang KOVRA di ponsel Anda, gratis. Undang teman dan dapatkan lebih banyak bersama.',
  cano_title_invest_landing: 'Investasi koin',
  cano_desc_invest_landing: 'Pilih koin, pilih jumlah, dan pantau investasi Anda di satu tempat.',
  cano_title_swap_landing: 'Tukar koin',
  cano_desc_swap_landing:
    'Tukar satu koin dengan koin lain dalam hitungan detik. Anda melihat biayanya sebelum mengonfirmasi.',
  cano_title_pool: 'Pool likuiditas',
  cano_desc_pool: 'Tambahkan koin Anda ke pool dan dapatkan bagian dari biaya penukarannya.',
  // The parameter is called currency here, not country_currency as in the entries above. Passing
  // the other name would produce "Jadi agen undefined".
  fiat_agency_title: ({ currency }: Values<'currency'>) => `Jadi agen ${currency}`,
  // Names the currency once for both deposits and withdrawals. The second sentence tells agents
  // that they set their own price and keep the difference, a statement about earnings that a
  // rewording must not change.
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `Bantu orang deposit dan menarik ${currency}. Anda menentukan harga sendiri, dan selisihnya milik Anda.`,
  cano_title_root_lending: 'Pinjam dan pinjamkan',
  cano_desc_root_lending: 'Pinjam dengan jaminan koin Anda tanpa menjualnya, atau pinjamkan dan dapatkan bunga.',
  cano_desc_root_careers: 'Lowongan di Vantorix. Mari membangun bersama kami.',
  cano_desc_root_press: 'Berita, fakta, dan gambar tentang Vantorix untuk pers.',
  cano_desc_root_postDetails: 'Artikel dari forum Vantorix.',
  cano_seo_title_root_about: 'Tentang Vantorix: siapa yang menjalankan bursa ini',
  // The country is where the people who trade are, not where the company sits: "pasar tempat orang
  // di Indonesia saling membeli dan menjual koin". Keep that sense when rewording. The title
  // before it is fixed and takes no value.
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `Vantorix adalah pasar tempat orang di ${country_name} saling membeli dan menjual koin. Baca siapa yang menjalankannya dan cara menghubungi kami.`,
  cano_title_root_quick_buy_sell: 'Jual beli cepat',
  cano_desc_root_quick_buy_sell: 'Masukkan jumlah, dan kami mencarikan iklan terbaik untuk Anda.',
  cano_title_artuvo: 'Artuvo: investasi di proyek kreatif',
  cano_desc_artuvo: 'Dapatkan bagian dari pendapatan film, musik, dan seni, dengan NFT di Artuvo.',
  cano_title_gamehub: 'Pusat permainan: main dan dapatkan hadiah',
  cano_desc_gamehub: 'Mainkan permainan kecil dan menangkan koin.',
  cano_desc_contact_us: 'Cara menghubungi Vantorix: alamat, email, dan nomor telepon.',
  cano_desc_root_partners: 'Bekerja sama dengan Vantorix: ceritakan siapa Anda dan apa rencana Anda.',
  cano_desc_root_apps_download: 'Unduh aplikasi Vantorix di ponsel Anda, dan jual beli koin di mana pun Anda berada.',
  cano_desc_root_escrowService:
    'Kami mengunci koin penjual sampai pembayaran dikonfirmasi. Begini cara kerjanya, dan apa yang harus dilakukan jika ada masalah.',
  vantorix_products_explain: 'Yang bisa Anda lakukan dengan koin dan uang Anda di Vantorix.',
  cano_title_aml: 'Kebijakan anti pencucian uang',
  cano_desc_aml: 'Cara Vantorix mencegah masuknya uang curian dan uang ilegal.',
};
