/*
 * Holds the Indonesian wording for merchants and for the people who pay them, from registration
 * through checkout to invoices, products and the shop itself. Fixed texts are plain strings, while
 * texts with a changing part, a link or layout are functions that have to be called, with named
 * placeholders where they take any. The ones that return JSX build it on the call, so addresses
 * such as merchantHelp() and businessEmail() are read then and not when the module loads. Nothing
 * is calculated or remembered here: sums, coins and names arrive ready to show, and the caller
 * picks the text that fits the situation.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * The annotation ties this table to the shape of the English one, so a key or placeholder is
 * changed in both together. The English table is a type-only import and is not loaded by this
 * module at run time. Two keys may carry the same words, as merchant_payment_pending and
 * merchant_payment_confirmed do, because they stand for separate statuses; keep both. In the first
 * entry registerLink comes before landingPage although the parameters list them the other way
 * round: placeholders are matched by name, so a translation can order them as its grammar needs.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      Tekan <VText>{registerLink}</VText> untuk mendaftar sebagai merchant dan menjual produk Anda secara online.{' '}
      <VText>{landingPage}</VText>
    </VText>
  ),
  // Both links come in as finished nodes that bring their own words; this text adds just the
  // lead-in and the comma between them.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      Terima pembayaran di situs Anda sendiri dengan <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  // The {' '} before the link is needed because JSX drops a space that is followed by a line
  // break. Without it "menyetujui" and the link text would run together. The same trick is used
  // before links throughout this table.
  agree_with_merchant_terms_of_use: () => (
    <VText>
      Saya menyetujui{' '}
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        ketentuan penggunaan merchant
      </ExternalLink>
    </VText>
  ),
  // Examples of what counts as e-commerce, written as list items inside the text and not as
  // separate keys. Adding or removing one therefore means editing this function, and the list for
  // DeFi below has to stay distinct from it.
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>Toko online</Li>
        <Li>Layanan internet</Li>
        <Li>Wisata, perjalanan, dan persewaan</Li>
        <Li>Jasa untuk bisnis</Li>
        <Li>Perjudian</Li>
        <Li>Gim</Li>
        <Li>Pemasaran dan pengembangan web</Li>
        <Li>Lainnya</Li>
      </Ul>
    </VText>
  ),
  // The counterpart of the e-commerce list. NFTs and crypto exchanges are named here and not
  // there, so an applicant can tell which of the two types fits.
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>Keuangan terdesentralisasi</Li>
        <Li>NFT</Li>
        <Li>Bursa kripto</Li>
      </Ul>
    </VText>
  ),
  // The full stop sits directly against the closing tag so that no gap appears between the link
  // and the end of the sentence.
  payments_and_invoices_description: () => (
    <VText>
      Terima pembayaran kripto dengan semua yang tersedia di Vantorix Pay. Daftar sebagai merchant{' '}
      <ExternalLink href="/vantorix_pay">di sini</ExternalLink>.
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      Baca{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        FAQ
      </ExternalLink>
      &nbsp;kami. Hubungi:
    </VText>
  ),
  // The country is a plain value placed in JSX, which works because a string is a valid child. The
  // &nbsp; after each link does the job of {' '}: JSX trims ordinary spaces at the start of a line
  // but keeps this one, and it also holds the next word on the same line as the end of the link.
  // This link asks for a new tab, so the page the reader was on stays open.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Vantorix Pay belum tersedia di {country}. Baca{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        artikel ini
      </ExternalLink>
      &nbsp;untuk mengetahui lebih lanjut, atau tulis ke{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>&nbsp;jika ada pertanyaan.
    </VText>
  ),
  // Shown in place of an empty list. The line breaks are written as {'\n'} because JSX folds the
  // breaks in the source away; two of them leave a blank line before the link if the surrounding
  // text keeps line breaks.
  no_invoice: () => (
    <VText>
      Pelajari cara membuat dan mengirim tagihan kripto.{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">Informasi selengkapnya</ExternalLink>
    </VText>
  ),
  // Built like no_invoice, with the same blank line before the link, but it leads to the guide on
  // taking payments without a website.
  no_product: () => (
    <VText>
      Pelajari cara menerima pembayaran kripto untuk produk Anda.{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">
        Informasi selengkapnya
      </ExternalLink>
    </VText>
  ),
  // The address is used twice, once in the mailto: target and once as the visible words. Both come
  // from businessEmail(), so what people read and where their mail goes stay the same.
  common_questions_description: () => (
    <VText>
      Jawaban untuk pertanyaan umum ada{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        di sini
      </ExternalLink>
      . Untuk hal lain, tulis ke <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>, dan
      kami akan membantu.
    </VText>
  ),
  // Names the three ways to sell: on the merchant's site, through a payment page for a product, or
  // by invoice. payment_gateway_subheading_description lists the same three, so a change to one
  // belongs in both. The link leads to the same post as the message for countries where the
  // service is not available.
  pg_faq_1_answer: () => (
    <VText>
      Dengan Vantorix Pay, bisnis Anda bisa menerima pembayaran kripto: di situs Anda, lewat halaman pembayaran untuk
      setiap produk, atau dengan tagihan. Baca selengkapnya di{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">artikel ini</ExternalLink>.
    </VText>
  ),
  // States the conditions for applying: approval by us, account level 1 or higher, and a business
  // certificate. The level is written into the sentence and not passed in, so it has to be edited
  // here if the requirement changes.
  pg_faq_2_answer: () => (
    <VText>
      Bisnis yang sudah kami setujui. Anda perlu akun Vantorix level 1 atau lebih tinggi (verifikasi nomor telepon Anda
      untuk mencapainya) dan surat izin usaha Anda. Daftar{' '}
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">di sini</ExternalLink>&nbsp;untuk menjadi
      merchant. Vantorix Pay hanya tersedia di negara yang mengizinkan pembayaran kripto.
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>Ada 3 cara membayar. Tidak semua toko menerima semuanya.</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1: Beli koin</VText>
      </P>
      {'\n'}
      <P>Beli koin yang diminta toko. Begitu koin itu masuk, kami memakainya untuk pembayaran ini.</P>
      {'\n\n'}
      <P>
        <VText bold>2: Dompet Vantorix</VText>
      </P>
      {'\n'}
      <P>
        Bayar dengan koin yang sudah Anda punya. Jika toko meminta koin lain, kami menukar koin Anda, dan Anda membayar
        biaya tukarnya.
      </P>
      {'\n\n'}
      <P>
        <VText bold>3: Dari dompet lain</VText>
      </P>
      {'\n'}
      <P>
        Deposit koin ke dompet Vantorix Anda untuk pembayaran ini. Jika toko meminta koin lain, kami menukar koin Anda,
        dan Anda membayar biaya tukarnya.
      </P>
    </VText>
  ),
  // The amount comes without its coin, since the text adds coin_currency after it and uses it
  // again to name the wallet. With 0.002 and BTC it reads "0.002 BTC dari dompet BTC". Passing
  // "0.002 BTC" as the amount would print the coin twice. The &nbsp; keeps number and coin on one
  // line.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      Kami akan mengambil <VText bold>{coin_amount}</VText>&nbsp;{coin_currency} dari dompet {coin_currency} Anda untuk
      pembayaran ini.
    </VText>
  ),
  // Returns a string and not JSX, so the reference must be plain text or a number. A JSX element
  // put into a template string would come out as "[object Object]". That holds for the other
  // template texts in this table too.
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `Pembayaran ${pendingChargeRef} belum selesai. Lanjutkan dari langkah terakhir Anda.`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `Pilih iklan dari pengguna lain, lalu beli atau jual Bitcoin dengan ${currencyName}. Vantorix mengunci Bitcoin penjual sampai pembayaran dikonfirmasi.`,
  // The visible words join siteName() and "/invest", while the target is just the path, so the
  // link stays on the host the reader is using whatever name is shown. The comma starts its own
  // source line, but JSX trims that break and it lands right behind the link.
  common_questions_item_4_content: () => (
    <VText>
      Untuk berinvestasi di altcoin, buka{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>
      , pilih koin, masukkan jumlah, lalu buat investasi Anda. Pantau di dasbor Anda dan tutup kapan pun Anda mau.
    </VText>
  ),
  // The two placeholders are not interchangeable: currency labels the wallet once, and
  // currencyName is used three times for the money itself. With IDR and rupiah it reads "dompet
  // Vantorix IDR" and then "deposit rupiah". The article number and its language are fixed, so the
  // link is the same for whichever currency is passed.
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      Ya. Dengan dompet Vantorix {currency}, Anda bisa deposit {currencyName}, dan menarik {currencyName} ke rekening
      bank lokal Anda. Untuk deposit dan menarik {currencyName}, ikuti langkah-langkah{' '}
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        di sini
      </ExternalLink>
      .
    </VText>
  ),
  // The same coin node is placed in two list items, the first and the last, so it should be
  // something that can appear twice, such as a name, and not an element with an id of its own. The
  // customer count and the 5 seconds are fixed words in the text.
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Mengapa dompet ini cocok untuk Anda:
      <Ol>
        <Li>Siap dalam 5 detik: masukkan alamat email Anda dan langsung terima {coin}.</Li>
        <Li>Dibuat untuk pemula.</Li>
        <Li>Sudah dipakai dan teruji oleh 100,000 pelanggan Vantorix.</Li>
        <Li>Aman: aktifkan aplikasi autentikator untuk melindungi {coin} Anda dengan lebih baik.</Li>
      </Ol>
    </VText>
  ),
  check_again: 'Periksa lagi',
  login_required_before_making_payment: 'Masuk atau buat akun untuk melakukan pembayaran ini.',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `Buka ${url}`,
  'Stay here': 'Tetap di sini',
  // Colour and weight are set by two nested VText elements around the reward. The reward has to
  // come formatted, with its currency, because the sentence adds none.
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      Dapatkan cashback{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>
      &nbsp;jika transaksi pertama Anda untuk pembayaran ini.
    </VText>
  ),
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Deposit ${coin_currency}`,
  // The words "di atas" point to a wallet shown above, so this message belongs below it on the
  // page. It asks the payer not to send again because a slow transfer may still arrive, and a
  // second one would then be an extra deposit.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `Belum ada deposit baru yang masuk ke dompet ${currency} di atas. Transfer bisa memakan waktu, jadi jangan kirim lagi. Jika tetap tidak masuk, hubungi layanan pelanggan.`,
  // Names the coin but not its minimum, and offers a way on: another coin or another method.
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `Pembayaran ini di bawah deposit minimum ${currency}. Pilih koin atau metode pembayaran lain.`,
  // The amount is the most that can go through in one payment, not the sum the payer tried. With a
  // limit of 500 USDT, a bill of 800 USDT would have to be split by the shop, for example into 500
  // and 300.
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `Anda bisa membayar hingga ${amount} dalam satu pembayaran. Minta toko membaginya menjadi beberapa pembayaran, atau hubungi layanan pelanggan kami.`,
  // Takes the bare level, since the word "level" is in the text: 2 gives "sampai level 2". Pass
  // the level that is needed, not the one the account has now.
  account_verification_need_message: ({ level }: Values<'level'>) =>
    `Untuk melanjutkan, verifikasi akun Anda sampai level ${level}.`,
  // The text puts the source first, although the parameters list the destination first. Paying
  // with BTC where the shop wants USDT gives "termasuk biaya tukar BTC ke USDT"; swapping the two
  // values would describe the opposite exchange. It starts in lower case because it reads as a
  // note beside an amount.
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `termasuk biaya tukar ${source_coin} ke ${destination_coin}`,
  merchant_pay_to: ({ name }: Values<'name'>) => `Bayar ke ${name}`,
  merchant_is_verified: 'Merchant terverifikasi',
  merchant_is_not_verified: 'Merchant ini belum kami periksa. Bayar hanya jika Anda mengenalnya.',
  // The amount needs its coin or currency in it: "25 USDT" gives "Bayar 25 USDT", while a bare 25
  // would leave the unit out.
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `Bayar ${amount}`,
  merchant_vantorix_coin_wallet: 'Dompet Vantorix',
  merchant_buy_coin: 'Beli koin sekarang',
  merchant_deposit_coin: 'Dari dompet lain',
  merchant_network_fee: 'Biaya jaringan, ditanggung penerima',
  merchant_receives: 'Penerima mendapat',
  // The name is used twice, for the normal case and for the late one. Coins that come too late
  // stay with the buyer and do not pay the shop, which is also what merchant_came_too_late tells
  // the payer afterwards, so the two must keep agreeing.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `Begitu koinnya masuk, kami memakainya untuk membayar ${name}. Anda tidak perlu kembali ke sini. Koin yang masuk terlambat tetap di dompet Anda, dan ${name} tidak dibayar.`,
  merchant_partner_offers: 'Beli dari mitra',
  merchant_send_exactly: 'Kirim tepat',
  // Pass the new total, not the difference. If the price went from 25.00 to 25.40 USDT, the value
  // is 25.40 USDT. The sentence before it makes clear that nothing was taken at the old rate.
  merchant_price_changed: ({ amount }: Values<'amount'>) =>
    `Kurs berubah sebelum Anda mengonfirmasi. Belum ada yang diambil. Sekarang Anda membayar ${amount}.`,
  // The unit "dtk" is part of the text, so the value is a bare number of seconds: 12 gives "Kurs
  // baru dalam 12 dtk".
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `Kurs baru dalam ${seconds} dtk`,
  // Covers two readers at once. Someone who has already sent coins is told to wait and not pay
  // again; someone who has not is sent back to choose another way. Dropping the first half could
  // lead people to pay twice.
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `${coin} sedang tidak bisa didepositkan. Jika ada yang sudah Anda kirim tetapi belum masuk, tunggu dan jangan bayar lagi. Jika tidak, kembali dan pilih cara membayar yang lain.`,
  merchant_coin_sent: 'Saya sudah mengirim koinnya',
  merchant_other_way: 'Bayar dengan cara lain',
  merchant_keep_way: 'Tetap menunggu',
  // The warning before the choice is made, hence the opening "if". It tells the payer that coins
  // still on their way will no longer count towards this payment once another way is picked.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `Jika Anda memilih cara lain sekarang, koin yang baru masuk nanti tersimpan di dompet Anda dan tidak lagi dipakai untuk membayar ${name}.`,
  // The same consequence as merchant_other_way_note without the condition, for when it already
  // applies. Keep the two in step.
  merchant_coins_on_way: ({ name }: Values<'name'>) =>
    `Koin yang baru masuk nanti tersimpan di dompet Anda dan tidak lagi dipakai untuk membayar ${name}.`,
  // Addressed to the payer. For a payment of 50 USDT of which 30 arrived, received is 30 USDT and
  // missing is 20 USDT. Both need their coin, and the subtraction is left to the caller.
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `${received} sudah masuk ke dompet Anda. Pembayaran ini masih kurang ${missing}.`,
  // The amount is the surplus, not everything that came in: 55 USDT sent for a payment of 50 gives
  // 5 USDT. This wording is for the payer, whose wallet keeps it.
  merchant_came_too_much: ({ amount }: Values<'amount'>) =>
    `Koin yang masuk ${amount} lebih banyak dari yang diperlukan. Kelebihannya masuk ke dompet Anda.`,
  // The merchant's view of merchant_came_too_little, with the same two values. It opens with
  // "Belum dibayar" so that nobody hands over goods because part of the money is there.
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `Belum dibayar: pelanggan baru punya ${received} dan masih kurang ${missing}.`,
  // The merchant's view of merchant_came_too_much, again with just the surplus. It says that the
  // extra belongs to the customer, so the merchant does not count it as income.
  merchant_got_too_much: ({ amount }: Values<'amount'>) =>
    `Koin yang masuk ${amount} lebih banyak dari yang diperlukan. Kelebihannya tetap milik pelanggan.`,
  // For the merchant, when the payment closed before the full sum was in. The amount is what did
  // arrive, and it remains the customer's.
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `Pembayaran ditutup sebelum jumlah penuhnya masuk. ${amount} yang masuk tetap milik pelanggan.`,
  // The payer's version of the text above. The two differ in whose coins they speak of: "dompet
  // Anda" here means the payer's wallet, so showing this one to a merchant would tell them they
  // had received the money.
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `Pembayaran ditutup sebelum jumlah penuhnya masuk. ${amount} yang tiba masuk ke dompet Anda.`,
  merchant_payment_pending: 'Menunggu pembayaran Anda',
  merchant_payment_confirmed: 'Menunggu pembayaran Anda',
  merchant_payment_pre_processing: 'Pembayaran Anda sedang diproses',
  merchant_payment_processing: 'Pembayaran Anda sedang diproses',
  merchant_payment_completed: 'Lunas',
  merchant_payment_cancelled: 'Pembayaran ini dibatalkan',
  merchant_pay_after_all:
    'Masih ingin membayar? Minta pembayaran baru dari toko: Anda bisa memakai koin di dompet Anda.',
  merchant_open_wallet: 'Buka dompet Anda',
  merchant_price: 'Harga',
  merchant_paid_with: 'Dibayar dengan',
  merchant_payment_number: 'Nomor pembayaran',
  merchant_payment_time: 'Dibuat',
  merchant_time_left: 'Sisa waktu untuk membayar',
  select_payment_method: 'Anda ingin membayar dengan cara apa?',
  select_coin_to_pay: 'Anda membayar dengan koin apa?',
  select_coin_to_deposit: 'Koin apa yang Anda depositkan?',
  kyc_now: 'Verifikasi sekarang',
  account_verification_need: 'Verifikasi akun Anda dulu',
  swap_rate: 'Kurs',
  checking: 'Memeriksa',
  otherwise: 'Atau',
  payment_information: 'Detail pembayaran',
  order_information: 'Pesanan Anda',
  pending_payment_resume_title: 'Selesaikan pembayaran Anda',
  receiver: 'Penerima',
  merchant_pay: 'Bayar',
  merchant_amount_missing: 'Masukkan jumlah.',
  merchant_payment_message: 'Pesan untuk penerima (opsional)',
  merchant_quantity_wrong: 'Masukkan berapa yang Anda inginkan, misalnya 2.',

  // Payments and invoices
  payments: 'Pembayaran',
  no_payment: 'Belum ada pembayaran di sini.',
  view_details: 'Lihat detail',
  download_charge_history_notice: 'Kami akan mengirim daftar pembayaran yang selesai dalam periode ini lewat email.',
  create_new_invoice: 'Tagihan baru',
  create_invoice_successfully: 'Tagihan Anda sudah dikirim.',
  merchant_invoices: 'Tagihan',
  merchant_invoice: 'Tagihan',
  merchant_invoice_payer: 'Siapa yang harus membayar? Nama pengguna atau alamat email',
  merchant_invoice_payer_missing: 'Masukkan nama pengguna atau alamat email.',
  merchant_invoice_description: 'Untuk apa? (opsional)',
  merchant_send_invoice: 'Kirim tagihan',
  merchant_check_amount:
    'Periksa jumlahnya sebelum Anda menyerahkan barang. Orang yang membayar lewat tautan bisa mengubah jumlah yang ditagih.',
  merchant_payer: 'Pembayar',

  // A merchant's products and profile
  products: 'Produk',
  add_product_successfully: 'Produk Anda sudah ditambahkan.',
  update_product_successfully: 'Perubahan Anda sudah disimpan.',
  merchant_profile: 'Profil merchant',
  logo: 'Logo',
  uploaded_file: 'File Anda',
  preferred_payment_options_field_label: 'Cara membayar',
  preferred_payment_options_field_description:
    'Pelanggan Anda bisa memilih dari daftar ini. Kosongkan untuk menawarkan semuanya.',
  merchant_all_ways: 'Semua',
  vantorix_coin_wallet: 'Dompet Vantorix',
  deposit_coin: 'Dari dompet lain',
  merchant_your_shop: 'Toko Anda',
  merchant_settings: 'Pengaturan toko Anda',
  merchant_timeline_7d: '7 hari',
  merchant_timeline_30d: '30 hari',
  merchant_timeline_90d: '90 hari',
  merchant_new_product: 'Produk baru',
  merchant_edit_product: 'Ubah produk',
  merchant_add_product: 'Tambah produk',
  merchant_product: 'Produk',
  merchant_product_name: 'Nama',
  merchant_product_name_missing: 'Masukkan nama yang dikenali pelanggan Anda.',
  merchant_product_price_missing: 'Masukkan harga di atas 0.',
  merchant_product_description: 'Deskripsi (opsional)',
  merchant_product_since: 'Ditambahkan',
  merchant_product_link: 'Untuk pelanggan Anda',
  merchant_product_link_guide:
    'Kirim tautan ini atau cetak kodenya. Pelanggan Anda memesan dan membayar di halaman yang terbuka.',
  merchant_shop_link: 'Terima pembayaran dengan nama Anda',
  merchant_shop_link_guide:
    'Pelanggan Anda memindai kode ini di kasir, atau membuka tautannya, lalu memasukkan sendiri jumlahnya.',

  // Becoming a merchant
  website_url: 'Situs web',
  website_url_field_description: 'Tempat pelanggan menemukan Anda',
  business_location: 'Negara bisnis Anda',
  business_certificate: 'Surat izin usaha',
  describe_further_about_your_business: 'Apa yang Anda jual, dan kepada siapa?',
  create_merchant_registration_request_successfully: 'Pendaftaran Anda sudah kami terima.',
  merchant_registration_title: 'Jadi merchant',
  merchant_registration_intro: 'Ceritakan bisnis Anda. Anda bisa menerima pembayaran begitu kami menyetujuinya.',
  merchant_registration_send: 'Kirim pendaftaran',
  merchant_website_missing: 'Masukkan alamat, misalnya shop.com.',
  merchant_phone_missing: 'Masukkan nomor telepon yang bisa kami hubungi.',
  merchant_location_missing: 'Pilih negara bisnis Anda.',
  merchant_location_closed: 'Bisnis di negara ini belum bisa menerima pembayaran.',
  merchant_choose_country: 'Pilih negara',
  merchant_certificate_missing: 'Unggah surat izin usaha Anda.',
  enterNumber: 'Nomor telepon',
  merchant_registration_result: 'Pendaftaran Anda',
  merchant_registration_pending: 'Kami sedang memeriksa bisnis Anda. Kami akan mengabari Anda begitu ada hasilnya.',
  merchant_registration_approved: 'Anda sudah bisa menerima pembayaran.',
  merchant_registration_rejected:
    'Bisnis Anda belum bisa menerima pembayaran. Anda bisa mengubah data Anda dan mendaftar lagi.',
  merchant_open_dashboard: 'Buka toko Anda',
  merchant_register_first:
    'Halaman ini untuk toko yang sudah kami setujui. Daftarkan toko Anda, atau lihat status pendaftarannya.',
  merchant_leave_form: 'Keluar tanpa menyimpan',
  merchant_register_again: 'Daftar lagi',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description:
    'Terima pembayaran kripto dari pelanggan di mana pun, dan lihat setiap pembayaran masuk.',
  payment_gateway_subheading: 'Satu akun untuk semua cara Anda berjualan',
  payment_gateway_subheading_description:
    'Di situs Anda, lewat halaman pembayaran untuk setiap produk, atau dengan tagihan.',
  vantorix_pay_supports_coins_section_heading: 'Pelanggan Anda yang memilih koinnya',
  vantorix_pay_supports_coins_section_subheading:
    'Anda menerima USDT, atau koin yang Anda pakai untuk menetapkan harga.',
  integration: 'Pasang di toko Anda',
  integration_description: 'Pilih yang cocok dengan cara Anda berjualan.',
  common_questions: 'Pertanyaan umum',
  merchant_watch_video: 'Tonton cara kerjanya',
  merchant_gain_live: 'Lihat uangnya masuk',
  merchant_gain_live_description:
    'Daftar pembayaran Anda selalu terbaru: Anda tahu sudah dibayar selagi pelanggan masih di tempat.',
  merchant_gain_product: 'Berjualan tanpa situs web',
  merchant_gain_product_description: 'Setiap produk punya halaman sendiri. Kirim tautannya, atau cetak kodenya.',
  merchant_gain_money: 'Tetapkan harga dalam mata uang Anda',
  merchant_gain_money_description:
    'Di situs Anda, harga dalam mata uang Anda diubah menjadi jumlah koin yang tepat saat pelanggan membayar.',
  merchant_gain_invoice: 'Kirim tagihan',
  merchant_gain_invoice_description:
    'Untuk pelanggan yang punya akun Vantorix: cukup nama pengguna atau alamat emailnya.',
  merchant_integration_api: 'Hubungkan situs Anda',
  merchant_integration_plugin: 'Tambahkan tombol bayar',
  pg_faq_1_question: 'Apa itu Vantorix Pay?',
  pg_faq_2_question: 'Siapa yang bisa menerima pembayaran?',
  pg_faq_3_question: 'Apa yang dibutuhkan pelanggan saya?',
  pg_faq_3_answer:
    'Akun Vantorix dan, untuk jumlah yang lebih besar, identitas yang sudah diverifikasi. Mereka membayar dengan koin yang sudah mereka punya, membelinya saat membayar, atau mengirimnya dari dompet lain.',
  pg_faq_4_question: 'Kapan saya menerima uangnya?',
  pg_faq_4_answer: 'Begitu pembayaran selesai, koinnya sudah ada di dompet Vantorix Anda.',
};
