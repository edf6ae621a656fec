/*
 * Indonesian wording for the Artuvo pages: the project list, press pieces, the guide from account
 * to first NFT, and questions with their answers. Plain sentences are strings; those with bold
 * text, links or line breaks are functions that return markup, and the _details entries are
 * functions that return addresses. None of these functions takes an argument, so every number and
 * step is part of the wording itself. Related entries are tied together only by their keys, such
 * as a question and its answer by the number they share.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

/**
 * Entries are found by key, so their order here does not matter: step 3 of the deposit and step 1
 * of buying USDT stand far below their neighbours. In the header description, artuvoDomain()
 * supplies both the link and the visible text, so the two cannot drift apart.
 */
export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      Dapatkan bagian dari pendapatan film, musik, dan seni. Selengkapnya di{' '}
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  // Each guide step carries its number twice, in the key and in the bold label. Inserting or
  // moving a step means changing both, in every later step of the same guide too.
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>Langkah 1:</VText> Buka Vantorix dan masukkan alamat email Anda.
    </VText>
  ),
  // Depends on step 1: the link goes to the email address entered there. No password is mentioned,
  // because signing in happens through that link.
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>Langkah 2:</VText> Buka tautan masuk yang kami kirim ke email Anda.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>Langkah 3:</VText> Pilih nama pengguna, dan akun Anda siap.
    </VText>
  ),
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>Langkah 1:</VText> Buka pengaturan akun Anda dan pilih verifikasi identitas.
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>Langkah 2:</VText> Verifikasi nomor telepon Anda.
    </VText>
  ),
  // Three kinds of document are offered as alternatives; the reader needs one of them. The line
  // break before "halaman itu" turns into a single space, so the sentence stays whole.
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>Langkah 3:</VText> Siapkan kartu identitas, paspor, atau SIM Anda, lalu ikuti langkah-langkah di
      halaman itu.
    </VText>
  ),
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>Langkah 4:</VText> Tunggu selagi kami memeriksa data Anda. Kami akan mengabari Anda begitu Anda
      terverifikasi.
    </VText>
  ),
  // First of five deposit steps. The currency is chosen here, before the amount in step 2 and the
  // bank account in step 3, so the later texts can take it as settled.
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>Langkah 1:</VText> Buka dompet Anda dan pilih mata uang yang ingin Anda depositkan.
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>Langkah 2:</VText> Masukkan jumlah yang ingin Anda depositkan.
    </VText>
  ),
  // The order matters: transfer first, confirm afterwards. The confirmation states that the money
  // has already been sent, so the two halves of the sentence must not be swapped.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>Langkah 4:</VText> Lakukan transfer bank persis sesuai data yang diberikan Vantorix, lalu konfirmasi
      bahwa Anda sudah mengirim uangnya.
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>Langkah 5:</VText> Tunggu uangnya masuk ke dompet Anda.
    </VText>
  ),
  // Continues artuvo_how_to_buy_usdt_step_1 further down, where the money to pay with is chosen.
  // That is why only the amount and USDT are left to pick here.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>Langkah 2:</VText> Masukkan jumlah, pilih USDT, lalu konfirmasi. USDT Anda terbeli.
    </VText>
  ),
  // The link is a path within the site, not a full address. The sentence ends with the link and
  // has no full stop, so nothing trails behind it.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>Langkah 1:</VText> Buka <ExternalLink href="/nft/artuvo-projects">Launchpad</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>Langkah 2:</VText> Pilih proyek dan baca apa yang ditawarkannya.
    </VText>
  ),
  // Asks for a number of NFTs, not a sum of money. Only whole numbers fit, as artuvo_whole_nfts
  // tells the reader.
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>Langkah 3:</VText> Masukkan berapa NFT yang ingin Anda beli.
    </VText>
  ),
  // Describes buying from the project itself, where the NFT changes hands at once. It makes the
  // same promise as project.presale.paid-from-wallet in launchpadMarket, so keep the two in step.
  // Orders between people can wait instead, as artuvo_faq_3_answer explains.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>Langkah 4:</VText> Periksa harganya, lalu konfirmasi. Kami mengambilnya dari dompet USDT Anda, dan NFT
      itu langsung menjadi milik Anda.
    </VText>
  ),
  // JSX drops the line breaks of the source, so each step starts with an explicit {'\n'}. In HTML
  // such a character shows as a new line only where the styling preserves white space. The price
  // asked for in step 2 is per NFT: 3 NFTs at 20 are entered as 3 and 20, not 60. The last
  // sentence matches project.market.waits-for-price, where an order can be cancelled until someone
  // takes it.
  artuvo_faq_3_answer: () => (
    <VText>
      Setelah penjualan dari proyeknya berakhir, Anda bisa menjual NFT Anda kepada orang lain di halaman proyek itu:
      {'\n'}Langkah 1: Buka proyeknya dan pilih jual.{'\n'}Langkah 2: Masukkan berapa NFT yang Anda jual dan harga
      masing-masing.{'\n'}Langkah 3: Periksa yang Anda terima, lalu konfirmasi.{'\n'}Langkah 4: Pantau pesanan Anda di
      halaman yang sama. Anda bisa membatalkannya sampai ada yang mengambilnya.
    </VText>
  ),
  // The list is plain text: every point is a {'\n'} followed by a hyphen, so a point added without
  // the {'\n'} would run on in the line before. The total of 100,000,000 also stands in
  // artuvo_qelta_total, and both must name the same figure.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA adalah token ekosistem Artuvo.{'\n'}- Dengan QELTA, orang yang berinvestasi di Artuvo dan orang yang bekerja
      di sana bersama-sama menjalankan dan mengembangkannya.{'\n'}- QELTA bagi Artuvo seperti saham bagi perusahaan.
      {'\n'}Seluruhnya ada 100,000,000&nbsp;QELTA. Inilah kegunaan QELTA:{'\n'}- QELTA menjadi imbalan bagi semua
      pemilik NFT proyek.{'\n'}- QELTA memberi pemiliknya hak suara dalam pengelolaan ekosistem.{'\n'}- QELTA memberi
      pemiliknya bagian dari keuntungan.{'\n'}- Anda mendapat QELTA dengan memiliki NFT Artuvo, atau dengan menukar koin
      lain.
    </VText>
  ),
  // Walks through the outcomes so that nobody takes an NFT for savings. For someone who paid 50,
  // the share may come to 80, to 20 or to nothing. Keep the last case when shortening the text:
  // artuvo_faq_2_answer and artuvo_launchpad_note also say that money can be lost.
  artuvo_faq_18_answer: () => (
    <VText>
      Tidak. Tidak ada yang menjanjikan bunga, dan uang yang Anda bayar tidak disimpan untuk Anda:{'\n'}- Jika proyeknya
      menghasilkan banyak, bagian Anda bisa lebih besar daripada yang Anda bayar.{'\n'}- Jika hasilnya sedikit, yang
      Anda terima kembali lebih kecil daripada yang Anda bayar, atau tidak ada sama sekali.{'\n'}- Anda juga mendapat
      QELTA. Nilainya bisa naik dan turun.
    </VText>
  ),
  // artuvoDocs() is called for the target and again for the visible text, so the reader sees
  // exactly the address the link opens.
  artuvo_faq_20_answer: () => (
    <VText>
      Baca selengkapnya tentang Artuvo, proyek, dan tokennya di{' '}
      <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: 'Segera hadir',
  artuvo_demo_video: 'Video demo',
  artuvo_exclusive_sale: 'Penjualan eksklusif',
  artuvo_final_sale: 'Penjualan terakhir',
  artuvo_coming_soon_at: 'Penjualan dimulai:',
  artuvo_date_unknown: 'Belum ditentukan',
  artuvo_sale_begins_in: 'Sisa waktu',
  artuvo_dont_know_how_to_invest: 'Baru di sini?',
  artuvo_guide: 'Kami menjelaskan setiap langkah, dari akun sampai NFT pertama Anda.',
  artuvo_read_instructions: 'Baca panduan',
  artuvo_what_are_qelta_tokens: 'Apa itu QELTA?',
  artuvo_qelta_description:
    'Token Artuvo. Pemiliknya punya hak suara dalam pengelolaan Artuvo, dan bagian dari keuntungannya.',
  artuvo_swap_qelta_at_vantorix: 'Anda bisa menukar koin lain dengan QELTA di Vantorix.',
  artuvo_investment_guide: 'Cara berinvestasi',
  artuvo_live_and_detailed_support: 'Setiap langkah, dan jawaban untuk yang paling sering ditanyakan.',
  artuvo_step_details_link: 'Selengkapnya:',
  table_of_content: 'Di halaman ini',
  artuvo_buy_order_placed: 'Pesanan Anda sudah dibuat.',
  artuvo_bought: 'NFT sudah Anda beli.',
  artuvo_order_under_way:
    'Pesanan terakhir Anda masih dikirim, jadi pesanan ini belum dibuat. Lihat dulu hasil pesanan terakhir sebelum memesan lagi.',
  project: 'Proyek',
  total_price: 'Total',
  closed: 'Ditutup',
  artuvo_whole_nfts: 'NFT hanya diperdagangkan utuh. Masukkan bilangan bulat.',
  amount_exceeds_limit: 'Paling banyak yang bisa Anda masukkan',

  artuvo_launchpad_title: 'Dapatkan bagian dari pendapatan film',
  artuvo_launchpad_note:
    'Beli NFT proyek kreatif dan dapatkan bagian dari hasilnya. Uang yang Anda bayar juga bisa hilang: tidak ada yang tahu seberapa laku sebuah film.',
  artuvo_no_projects: 'Belum ada proyek saat ini. Proyek berikutnya akan muncul di sini.',
  artuvo_still_unsure: 'Masih ragu?',
  artuvo_ask_support: 'Tanyakan kepada layanan pelanggan kami sebelum membeli. Mereka menjawab setiap hari.',
  artuvo_qelta_shares: 'Cara QELTA dibagikan',
  artuvo_qelta_formula: 'QELTA Anda = QELTA bulan ini × NFT Anda ÷ semua NFT',
  artuvo_qelta_total: 'Ada 100,000,000\u00a0QELTA. Jumlahnya tidak akan ditambah.',

  // What newspapers write
  artuvo_in_the_press: 'Dalam berita',
  artuvo_news_ferry_title: 'Satu feri, satu sungai, dan 2,300 pemilik',
  artuvo_news_ferry_text:
    'Feri 41 direkam di atas feri yang tidak pernah berhenti beroperasi. Film ini dibiayai oleh para pemilik NFT-nya, kebanyakan dengan kurang dari 50 dolar. Wartawan kami menyeberangi sungai bersama beberapa dari mereka dan menanyakan harapan mereka. Kebanyakan menjawab: melihat nama mereka di akhir film.',
  artuvo_news_owners_title: 'Siapa pemilik sebuah lagu?',
  artuvo_news_owners_text:
    'Setiap kali album Radio Hujan diputar, pemiliknya dibayar. Betapa kecil hasilnya untuk satu lagu, dan berapa banyak untuk setahun penuh.',
  artuvo_news_risk_title: 'Baca ini sebelum Anda membeli bagian dari sebuah film',
  artuvo_news_risk_text:
    'Kebanyakan film menghasilkan lebih sedikit daripada biayanya. Lima pertanyaan yang seharusnya bisa dijawab setiap proyek, dan apa artinya jika tidak terjawab.',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: 'Dari akun sampai NFT pertama Anda',
  artuvo_questions: 'Tanya jawab',
  artuvo_register_an_account_in_vantorix: 'Buat akun',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: 'Verifikasi identitas Anda',
  // The same article that launchpadMining links for identity checks. Like the other _details
  // entries it returns only the address, with no markup, so the caller has to build the link
  // around it.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: 'Deposit uang',
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: 'Beli USDT',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: 'Beli NFT',
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  // Belongs between steps 2 and 4 of the deposit further up. It asks for the account the money
  // comes from, which must be known before the transfer in step 4.
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>Langkah 3:</VText> Pilih rekening bank asal transfer Anda.
    </VText>
  ),
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>Langkah 1:</VText> Buka halaman tukar dan pilih uang di dompet Anda.
    </VText>
  ),
  // Another way to get USDT than artuvo_how_to_buy_usdt: here the reader buys from a person
  // instead of swapping money already in the wallet. Its steps are therefore numbered from 1
  // again.
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>Langkah 1:</VText> Buka pasar USDT dan pilih penjual.
    </VText>
  ),
  // The USDT arrives only after the seller has confirmed the payment, not as soon as the buyer has
  // paid. Keep that condition in the sentence, or readers will expect the coins too early.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>Langkah 2:</VText> Bayar penjual sesuai petunjuk transaksi. Setelah penjual mengonfirmasi pembayaran
      Anda, USDT ada di dompet Anda.
    </VText>
  ),
  artuvo_faq_1_question: 'Apa yang saya miliki jika saya punya NFT sebuah proyek?',
  artuvo_faq_1_answer:
    'Bagian dari hasil proyek itu. Anda tidak memiliki filmnya sendiri: apa jadinya film itu ditentukan oleh pembuatnya.',
  artuvo_faq_2_question: 'Apakah saya bisa rugi?',
  artuvo_faq_2_answer:
    'Ya. Banyak proyek kreatif menghasilkan lebih sedikit daripada biayanya, dan hasil NFT Anda lalu lebih kecil daripada yang Anda bayar. Pakailah hanya uang dingin: uang yang tidak Anda butuhkan.',
  artuvo_faq_3_question: 'Bagaimana cara menjual NFT saya?',
  artuvo_faq_15_question: 'Apa gunanya QELTA?',
  artuvo_faq_18_question: 'Apakah ini seperti menabung di bank?',
  artuvo_faq_20_question: 'Di mana saya bisa membaca lebih banyak?',
};
