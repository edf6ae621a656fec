/*
 * Holds the Indonesian wording for trading between users, from the questions before a trade opens
 * to publishing an offer and its payment details. Fixed sentences are plain strings, sentences
 * with changing parts are functions that place the caller's values by name, and a few return JSX
 * because part of the sentence is bold, pressable or a button name. Nothing here formats or checks
 * a value: amounts, percentages and rates appear as passed, so the caller must settle currency,
 * separators and rounding first. There is no shared state and no order of calls.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * The type is derived from the English table, so the keys and the value names in each function are
 * a contract between the two languages. That table comes in through a type-only import, which is
 * erased on build, so this module does not load the English text at run time.
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: 'Verifikasi nomor telepon Anda untuk membuka transaksi ini.',
  account_verification_is_required_to_buy: 'Verifikasi identitas Anda untuk membuka transaksi ini.',
  trade_require_kyc_message: 'Verifikasi identitas Anda untuk membuka transaksi ini.',
  buyer_sending_bank_name_label: 'Anda akan membayar dari bank mana?',
  buyer_sending_bank_name_confirming_label:
    'Bank saya berbeda dari bank penjual. Saya mengerti bahwa uangnya mungkin baru masuk pada hari kerja berikutnya.',
  other_bank: 'Bank lain',
  choose_transfer_bank: 'Pilih bank Anda',
  choose_transfer_bank_description:
    'Kami tunjukkan rekening penjual yang paling cocok dengan bank Anda, agar uang Anda lebih cepat masuk.',
  deposit_from_bank_name: 'Bayar dari',
  // Returns JSX because the reference number is bold inside the sentence. The full stop stays
  // outside the bold part, so it does not look like a piece of the number the user has to pass on.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      Terjadi kesalahan saat kami mencari lawan transaksi. Jika terus berulang, sampaikan nomor referensi ini kepada
      layanan pelanggan kami: <VText bold>{errorCode}</VText>.
    </VText>
  ),

  trade_change_amount: 'Ubah jumlah',
  // The reader is the buyer here and username is the other side; the next entry is the same title
  // for a seller.
  trade_buying_from: ({ username }: Values<'username'>) => `Membeli dari ${username}`,
  // Selling takes "kepada" (to) where buying takes "dari" (from), so the two titles cannot share
  // one template with a swapped verb.
  trade_selling_to: ({ username }: Values<'username'>) => `Menjual kepada ${username}`,
  trade_how_it_goes: 'Langkah berikutnya',
  trade_ready_to_open: 'Siap membuka transaksi',
  trade_open: 'Buka transaksi',
  // Read by the buyer. In Indonesian the owner follows the thing owned, so the coin comes before
  // "penjual": BTC gives "Kami mengunci BTC penjual untuk Anda".
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Kami mengunci ${coin} penjual untuk Anda saat transaksi dimulai. Bayar hanya setelah diminta di halaman transaksi.`,
  // The seller's counterpart of the entry above: the locked coin is now "Anda" (yours). It names
  // both ways the coin can be released, by the seller or by customer service after a complaint, so
  // a change to that rule has to reach this sentence too.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `Kami mengunci ${coin} Anda sebelum pembeli membayar. Koin itu baru diserahkan kepada pembeli setelah pembayaran dikonfirmasi: oleh Anda atau, jika ada komplain, oleh layanan pelanggan kami.`,
  trade_pay_from_own_account:
    'Bayar dari rekening atas nama Anda sendiri, dan jangan menyebut koin atau kripto di berita transfer.',
  trade_do_not_explain_again: 'Saya sudah tahu. Jangan tampilkan lagi.',
  // The sentence opens with the value and adds no currency, so money must arrive complete, for
  // example "Rp50.000".
  trade_wallet_pays_now: ({ money }: Values<'money'>) =>
    `${money} keluar dari dompet Anda begitu Anda membuka transaksi.`,
  // For a buyer paying from the wallet: the coin arrives at once, which is why the text adds that
  // nothing is left to pay.
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) =>
    `Anda langsung menerima ${coin}. Tidak ada lagi yang perlu dibayar.`,
  // Indonesian nouns do not change with number, so no plural case is needed: 1 gives "1 menit" and
  // 30 gives "30 menit". The last sentence matters to the buyer, because during the wait the coin
  // is not yet locked.
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `Jika saldo dompet Anda tidak cukup, transaksi menunggu uang Anda hingga ${minutes} menit. Sampai saat itu, koinnya belum terkunci untuk Anda.`,
  // The seller's side of a wallet trade. It tells the seller that the handover is automatic,
  // unlike the wording of trade_your_coin_locked, where a payment has to be confirmed first.
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) =>
    `${coin} Anda otomatis berpindah ke pembeli. Anda tidak perlu menyerahkannya sendiri.`,
  // Here the money comes from the buyer's wallet and lands in the reader's; trade_wallet_pays_now
  // describes the same movement to the one who pays.
  trade_wallet_gets_money: ({ money }: Values<'money'>) => `${money} dari dompet pembeli masuk ke dompet Anda.`,
  // The same waiting rule as trade_wallet_can_wait, told to the seller. What the seller needs to
  // know is ownership, so it ends by saying that the coin stays theirs until the money is there.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `Jika saldo dompet pembeli tidak cukup, transaksi menunggu uangnya hingga ${minutes} menit. Sampai saat itu, ${coin} tetap milik Anda.`,
  // The sum is repeated in the wording itself, so the user sees what leaves the wallet at the
  // moment of paying.
  trade_wallet_pay: ({ money }: Values<'money'>) => `Bayar ${money} sekarang`,
  // The value is named coins, not coin as in most entries, and no unit is added here. Passing "0,5
  // BTC" gives "Jual 0,5 BTC".
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `Jual ${coins}`,
  trade_card_to_pay_with: 'Anda akan membayar dengan kartu hadiah yang mana?',
  trade_card_to_get: 'Kartu hadiah mana yang Anda inginkan?',
  // The gift card version of trade_coin_locked_for_you. The first sentence is identical; the
  // second speaks of sending the code instead of paying, so a change to the locking rule belongs
  // in both.
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Kami mengunci ${coin} penjual untuk Anda saat transaksi dimulai. Kirim kodenya hanya setelah diminta di halaman transaksi.`,
  trade_card_send_code_there:
    'Kirim kode kartu hadiah di halaman transaksi. Di sana layanan pelanggan kami juga melihatnya dan bisa membantu Anda.',
  // The minutes cover sending and confirming the code together, not sending alone. With 30 and BTC
  // it reads "30 menit" and then says that BTC goes back to the seller.
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `Anda punya waktu ${minutes} menit untuk mengirim dan mengonfirmasi kodenya. Setelah itu, ${coin} dikembalikan ke penjual.`,
  // The order of the two steps is the point of this warning: redeem the card first, hand over the
  // coin second. The handover cannot be undone, so the sentence must not be reordered for style.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `Tukarkan kartu hadiahnya dulu, dan serahkan ${coin} Anda hanya setelah Anda menerima nilai penuhnya. Ini tidak bisa dibatalkan.`,
  trade_open_accepts_terms: 'Dengan membuka transaksi, Anda menyetujui ketentuan ini.',
  // Username is the person whose terms are shown, not the reader.
  trade_terms_of: ({ username }: Values<'username'>) => `Ketentuan dari ${username}`,
  trade_your_bank: 'Bank Anda',
  trade_choose_bank: 'Pilih bank',
  trade_service_to_pay_with: 'Anda akan membayar dengan yang mana?',
  trade_known_accounts: 'Rekening tersimpan Anda:',
  trade_where_you_are_paid: 'Ke mana Anda ingin dibayar?',
  // Promises who can see the payment details: the other trader and customer service. Showing those
  // details to anybody else would make this sentence untrue.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `Hanya ${username} dan layanan pelanggan kami yang bisa melihat ini.`,
  offer_publish_needs_phone: 'Verifikasi nomor telepon Anda untuk menayangkan iklan.',
  offer_publish_needs_documents:
    'Sebelum iklan Anda tayang, verifikasi identitas Anda. Semua yang sudah Anda isi tetap tersimpan.',
  trade_search: 'Nama, jumlah, atau nomor transaksi',
  trade_verify_phone: 'Nomor telepon Anda',
  trade_opening: 'Transaksi sedang dibuka',
  trade_opening_description: 'Ini butuh beberapa detik. Jangan bayar apa pun dulu.',
  trade_none_prepared: 'Belum ada transaksi untuk dibuka. Pilih iklan dulu.',
  trade_choose_offer: 'Lihat iklan',

  // Trading across countries
  document_type: 'Dokumen',
  note: 'Catatan',
  submit_cross_country_trade_request_success: 'Permintaan Anda sudah kami terima. Hasilnya akan Anda lihat di sini.',
  document_photo: 'Foto dokumen',
  document_photo_required: 'Tambahkan foto dokumennya.',
  passport: 'Paspor',
  driving_license: 'SIM',
  national_id: 'Kartu identitas nasional',
  // Country goes after "di" (in), so it has to be a readable name, not a country code.
  cross_country_request_title: ({ country }: Values<'country'>) => `Bertransaksi di ${country}`,
  // States the rule behind the request: buy offers are open in the country that issued the
  // identity card, and one document is needed for another country. The same country value should
  // be used here and in the title above.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `Anda bisa membuat iklan beli di negara yang menerbitkan kartu identitas Anda. Untuk membuatnya juga di ${country}, kirimkan satu dokumen. Kami akan memeriksanya dan menampilkan hasilnya di sini.`,
  // Replaces the request when the country is already open to the user. A request concerns the
  // market the user is in, hence the advice to switch market first.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `Anda sudah bisa bertransaksi di ${country}. Untuk meminta negara lain, pindah dulu ke pasarnya.`,
  cross_country_request_send: 'Kirim permintaan',
  cross_country_request_pending: 'Sedang diperiksa',
  cross_country_request_pending_text:
    'Kami sedang memeriksa dokumen Anda. Anda boleh meninggalkan halaman ini: kami akan memberi tahu Anda.',
  cross_country_request_approved: 'Disetujui',
  // The outcome of an approved request, worded like cross_country_already_allowed but with
  // "sekarang" (now), because the permission is new.
  cross_country_request_approved_text: ({ country }: Values<'country'>) =>
    `Anda sekarang bisa bertransaksi di ${country}.`,
  cross_country_request_rejected: 'Tidak disetujui',
  cross_country_request_rejected_text: 'Dokumen ini tidak bisa kami terima. Anda bisa mengirim dokumen lain.',
  cross_country_request_again: 'Kirim dokumen lain',
  cross_country_request_sent_at: 'Dikirim',
  // Describes the state before any request exists for this country, which differs from a pending
  // or rejected one.
  cross_country_request_none: ({ country }: Values<'country'>) =>
    `Anda belum meminta izin untuk bertransaksi di ${country}.`,
  cross_country_request_ask: 'Minta sekarang',
  cross_country_request_not_loaded: 'Permintaan Anda gagal dimuat.',

  // Best offers for an amount
  noOffers: 'Belum ada iklan saat ini. Buat iklan sendiri dan biarkan orang lain menghubungi Anda.',
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Belum ada iklan untuk ${amount}\u00a0${currency} saat ini. Coba jumlah lain atau buat iklan sendiri.`,
  no_ads_text: 'Belum ada iklan di sini',
  create_advertisement: 'Buat Iklan',
  // The currency follows the noun, so IDR gives "Dompet IDR".
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `Dompet ${currency}`,
  secure: 'instan',
  upgrade_kyc_guide_message: 'Verifikasi identitas Anda untuk membeli dan menjual.',
  price_impact: 'Dampak harga',
  price_impact_warning: 'Dampak harga tinggi',
  price_impact_explanation:
    'Pesanan besar menggerakkan harga. Angka ini menunjukkan seberapa jauh harga Anda lebih buruk daripada harga pasar.',
  // The percentage must bring its own sign: "2,5%" gives "Anda akan membayar 2,5% lebih mahal dari
  // harga pasar". Compare offer_price_far_above, where the template adds the percent sign itself.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Anda akan membayar ${formattedPriceImpactPercentage} lebih mahal dari harga pasar.`,
  // A worse price means receiving less when selling, where it means paying more when buying.
  // "Lebih sedikit" already carries the direction, so a value with a minus sign would say it
  // twice.
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Anda akan menerima ${formattedPriceImpactPercentage} lebih sedikit dari harga pasar.`,
  agree_to_buy_with_worse_price: 'Saya setuju membeli dengan harga ini',
  agree_to_sell_with_worse_price: 'Saya setuju menjual dengan harga ini',
  // Names a lack of sellers, whereas quick_no_offers says that nobody accepts the amount and
  // suggests another amount or payment method.
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `Belum ada pengguna lain yang menjual ${amount} saat ini.`,
  // The general answer when no nearby amount can be suggested; the two entries below are more
  // helpful because they name one.
  quick_no_offers: ({ amount }: Values<'amount'>) =>
    `Belum ada yang menerima ${amount} saat ini. Coba jumlah atau metode pembayaran lain.`,
  // For an amount that is too small: near has to be the larger of the two. With Rp10.000 asked and
  // Rp50.000 near, it suggests "Rp50.000 atau lebih".
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Belum ada yang menerima ${amount} saat ini. Coba ${near} atau lebih.`,
  // The mirror case, for an amount that is too large, so near has to lie below amount. Swapping
  // this entry with the one above would send the user the wrong way.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Belum ada yang menerima ${amount} saat ini. Coba ${near} atau kurang.`,
  // Says that the order was created, not that it has been filled; quick_pool_explanation tells the
  // user that payment follows once it is filled.
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Pesanan beli ${coinCurrency} Anda sudah dibuat.`,
  // The sell twin of the entry above, with the same limit to what it promises.
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Pesanan jual ${coinCurrency} Anda sudah dibuat.`,
  // Created does not mean received: the text says the money is still awaited and asks the user to
  // send it.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `Kami menunggu deposit ${currency} Anda. Kirim uangnya untuk menyelesaikan.`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Anda membeli sekitar ${formattedCoinAmount} seharga ${formattedFiatAmount}.`,
  // Coin alone, without an amount; a sentence with both sums is in you_buy_coin.
  offer_buy_coin: ({ coin }: Values<'coin'>) => `Beli ${coin}`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `Jual ${coin}`,
  // "Sekitar" (about) stands before the money, because a seller fixes the coins and the proceeds
  // are the estimate. In you_buy_coin it stands before the coins instead.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Anda menjual ${formattedCoinAmount} seharga sekitar ${formattedFiatAmount}.`,
  quick_pool_fee: 'Biaya, sudah termasuk',
  quick_pool_explanation:
    'Anda bertransaksi dengan Vantorix, bukan dengan pengguna lain. Dompet Anda membayar dan dibayar begitu pesanan terpenuhi.',
  quick_see_offer: 'Lihat iklan lengkapnya',
  // The coin amount and its unit arrive separately and are joined by a non-breaking space, while
  // the total arrives with its currency already in it. So 0,5, BTC and Rp500.000.000 give "Beli
  // 0,5 BTC dari … seharga Rp500.000.000?".
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Beli ${coinAmount}\u00a0${coinCurrency} dari ${user} seharga ${totalAmountFormatted}?`,
  // The same parts as the buy question, but the user comes after "kepada" (to) because the coins
  // now go to them.
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Jual ${coinAmount}\u00a0${coinCurrency} kepada ${user} seharga ${totalAmountFormatted}?`,
  // Two sums move in opposite directions: fiatAmountFormatted is what the reader sends to the
  // user, fiatTokenAmountFormatted is what reaches the reader's wallet. Mixing them up would
  // compile, since both are passed the same way.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Kirim ${fiatAmountFormatted} kepada ${user} dan terima ${fiatTokenAmountFormatted} di dompet Anda?`,
  // The reverse of the deposit question: the wallet sum leaves first and the fiat sum arrives in a
  // bank account, so the two values change places in the sentence.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Kirim ${fiatTokenAmountFormatted} dari dompet Anda kepada ${user} dan terima ${fiatAmountFormatted} di rekening bank Anda?`,
  // Used where the money does not go to a bank account: method takes the place of "di rekening
  // bank Anda", as in "melalui Alipay".
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `Kirim ${fiatTokenAmountFormatted} dari dompet Anda kepada ${user} dan terima ${fiatAmountFormatted} melalui ${method}?`,
  // No user appears, unlike quick_buy_confirmation. The coins carry "sekitar" because their number
  // is the estimate here, and the price is given as firm.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Beli sekitar ${formattedCoinAmount} seharga ${formattedFiatAmount}?`,
  // The estimate moves to the money when selling, matching you_sell_coin.
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Jual ${formattedCoinAmount} seharga sekitar ${formattedFiatAmount}?`,
  // Only the policy name is pressable, and openTradingPolicy is handed over as the handler, not
  // called while rendering. JSX drops a line break with its indentation, so the {' '} before the
  // link and the &nbsp; after it supply the spaces; without them the words would run together.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      Saya sudah membaca dan menyetujui{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        Ketentuan Layanan P2P
      </VText>
      &nbsp;Vantorix
    </VText>
  ),
  insufficient_balance: 'Saldo tidak cukup',
  // Speaks of the available coin, which can be less than what the user owns in total, for instance
  // while some of it is locked in a trade.
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `${coin} Anda yang tersedia tidak cukup`,
  // The two values play different parts: totalAmount is what has to be deposited, coin is what can
  // be bought afterwards.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `Deposit ${totalAmount}. Anda bisa membeli ${coin} setelah saldo dompet Anda cukup.`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `Deposit ${coin}`,
  kyc_required_notice: 'Verifikasi identitas Anda untuk membuka transaksi ini.',

  // My trades
  dashboard_escrow_active_trades: 'Transaksi aktif',
  dashboard_escrow_disputed_trades: 'Transaksi dalam komplain',
  dashboard_escrow_closed_trades: 'Transaksi dibatalkan',
  dashboard_escrow_completed_trades: 'Transaksi selesai',
  reference: 'Nomor transaksi',
  tradesNotFound: 'Belum ada transaksi di sini',
  download_csv_button: 'Kirim daftar ini ke email saya',
  download_trade_history_notice:
    'Kami sedang menyiapkan daftar Anda. Anda akan menerimanya lewat email dalam beberapa menit.',
  download_trade_history_error: 'Daftar Anda gagal disiapkan. Coba lagi nanti.',
  time_remaining: 'Sisa waktu',
  // The number stands after a colon, so the wording reads the same for 0, 1 or 25.
  trade_unread_messages: ({ count }: Values<'count'>) => `Pesan baru: ${count}`,
  // The same count-after-colon form, limited to trades the reader handles as an agent.
  banker_open_trades: ({ count }: Values<'count'>) => `Transaksi terbuka sebagai agen: ${count}`,
  banker_commission_now: 'Komisi Anda',
  banker_commission_next: 'Komisi setelah transaksi bertambah',
  value: 'Jumlah',
  tradeValue: 'Nilai',
  time: 'Waktu',
  tradePrefixBuyer: '(Anda membeli)',
  tradePrefixSeller: '(Anda menjual)',

  // Followed trades
  follow: 'Ikuti',
  unfollow: 'Berhenti ikuti',
  followed_trades: 'Transaksi',
  // The button is referred to by the key follow, not by typing its wording into the sentence, so
  // the text need not be edited when the label changes. The line break before "ini" becomes one
  // space when rendered.
  followed_none: () => (
    <VText>
      Pilih <ButtonName of="follow" /> pada transaksi yang sudah selesai, dan di sini Anda melihat berapa nilainya hari
      ini.
    </VText>
  ),
  followed_swaps: 'Penukaran',
  // The value is what was bought in the followed trade, at the time of that trade;
  // followed_worth_now labels the figure for today.
  followed_bought: ({ value }: Values<'value'>) => `Dibeli: ${value}`,
  followed_sold: ({ value }: Values<'value'>) => `Dijual: ${value}`,
  followed_worth_now: 'Nilai sekarang',
  followed_buys_now: 'Uang itu sekarang bisa membeli',
  trade_back_now: 'Transaksi balik sekarang',
  follow_trade_success: 'Anda mengikuti transaksi ini.',
  follow_trade_not_success: 'Transaksi ini gagal diikuti. Coba lagi.',
  unfollow_trade_success: 'Anda tidak lagi mengikuti transaksi ini.',
  unfollow_trade_not_success: 'Tidak berhasil, jadi Anda masih mengikuti transaksi ini. Coba lagi.',

  // Where the money of a trade goes
  trade_where_to_pay: 'Bayar ke sini',
  trade_where_you_paid: 'Anda membayar ke sini',
  trade_where_you_get_paid: 'Anda dibayar ke sini',
  // The other trader is named because this place is theirs; the entry above speaks to the reader
  // as the one being paid.
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `${partner} dibayar ke sini`,
  trade_deposit_needs_details: 'Beri tahu kami lebih banyak tentang transfer Anda agar kami bisa menemukannya',
  trade_faster_next_time: 'Percepat transaksi Anda berikutnya',

  // Chat
  chat_with: 'Chat:',
  quick_our_offer: 'Iklan Vantorix',
  chat_system: 'Sistem',
  chat_auto_reply: '(balasan otomatis)',
  trade_status: 'Transaksi',
  opening: 'berlangsung',
  trade_dispute: 'dalam komplain',
  unknown: 'tidak diketahui',
  view_file: 'Buka file',
  live_chat_enable_placeholder: 'Tulis pesan',
  live_chat_disable_placeholder: 'Chat ini sudah ditutup',
  // Most is the limit and length is what the user typed. With 1000 and 1200 it says "paling banyak
  // 1000 karakter" and then "Pesan Anda 1200 karakter", so the user can see how much to cut.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `Satu pesan paling banyak ${most} karakter. Pesan Anda ${length} karakter. Persingkat, atau kirim dalam dua bagian.`,
  chat_support_team: 'Layanan pelanggan',
  chat_message_unreadable: 'Pesan ini tidak bisa ditampilkan.',
  chat_unreadable: 'Chat ini sedang tidak bisa ditampilkan. Transaksi Anda tidak terpengaruh.',
  chat_empty: 'Belum ada pesan',
  chat_new_messages: 'Pesan baru',
  chat_earlier_messages: 'Pesan sebelumnya',
  today: 'Hari ini',
  yesterday: 'Kemarin',
  chat_sending: 'Mengirim…',
  chat_not_sent: 'Tidak terkirim',
  chat_send_again: 'Kirim lagi',
  chat_picture: 'Foto dari chat',
  chat_open_picture: 'Lihat foto utuh',
  chat_add_picture: 'Tambah foto',
  chat_another_picture: 'Pilih foto lain',
  chat_contact_warning:
    'Apakah itu nomor telepon, alamat email, atau aplikasi chat lain? Kami hanya bisa membantu untuk hal yang Anda sepakati di sini.',
  chat_no_contact: 'Bukan, itu hal lain',

  // Paying for an offer
  deposit_at_partner: 'Online, lewat mitra pembayaran kami',
  fiat_deposit_select_method: 'Bagaimana Anda ingin membayar?',
  // Confirms the sum entered before a payment method is chosen; the amount must include its
  // currency.
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `Anda deposit ${amount}.`,
  no_deposit_methods_available:
    'Saat ini belum ada cara untuk deposit jumlah ini. Coba jumlah lain atau kembali nanti.',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal:
    'Atau bayar kepada pengguna yang sedang menarik jumlah ini atau kurang',
  // A function returning JSX, since the sentence names a button by key. The &nbsp; replaces the
  // space that JSX would drop at the line break, and it also keeps the button name and "dan" on
  // the same line.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      Saat ini belum ada cara untuk deposit jumlah ini. Tekan <ButtonName of="escrow_create_offer" />
      &nbsp;dan biarkan orang lain menghubungi Anda.
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    'Atau bayar kepada pengguna yang sedang menarik jumlah ini atau kurang',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus:
    'Atau bayar kepada pengguna yang sedang menarik uang. Beberapa pembayaran memberi Anda bonus.',
  link_an_account: 'Hubungkan rekening bank',
  // This payment goes to another user's withdrawal, so bankName is the receiving bank, not the one
  // the reader pays from.
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `Kirim ${amount} ke ${bankName}`,
  // Amount is the bonus alone, not the sum of the payment it belongs to.
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `Anda mendapat bonus ${amount}`,
  deposit_no_withdrawals: 'Belum ada yang menarik jumlah ini atau kurang saat ini.',
  deposit_linked_accounts: 'Rekening Anda yang terhubung',
  // Banks is one ready-made piece of text: the caller joins the names, including any "dan" before
  // the last.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `Anda bisa menghubungkan rekening di ${banks}.`,

  // Publishing an offer
  offer_offer_created_successfully: 'Iklan Anda sudah tayang.',
  offer_offer_created_successfully_and_adjusted:
    'Iklan Anda sudah tayang. Jumlahnya kami turunkan sesuai limit Anda saat ini.',
  offer_offer_created_successfully_and_disabled_due_to_aml:
    'Iklan Anda tersimpan tetapi nonaktif, karena Anda sudah mencapai limit level Anda.',
  offer_offer_updated_successfully: 'Iklan Anda tersimpan.',
  offer_offer_updated_successfully_and_adjusted:
    'Iklan Anda tersimpan. Jumlahnya kami turunkan sesuai limit Anda saat ini.',
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    'Iklan Anda tersimpan tetapi nonaktif, karena Anda sudah mencapai limit level Anda.',
  // Sell and buy are meant from the side of the person who owns the offer.
  offer_title_sell: ({ coin }: Values<'coin'>) => `Iklan jual ${coin}`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `Iklan beli ${coin}`,
  offer_total_amount_sell: 'Jumlah yang Anda jual',
  offer_total_amount_buy: 'Jumlah yang Anda beli',
  offer_fee: 'Biaya',
  // The figure is for the whole offer sold at the price now set. Selling 2 coins at Rp100 each
  // gives Rp200, before anything the caller takes off.
  offer_sells_for: ({ amount }: Values<'amount'>) =>
    `Dengan harga Anda saat ini, Anda menerima ${amount} jika semuanya terjual.`,
  // The same whole-offer figure for a buy offer, where it is the sum the owner pays.
  offer_buys_for: ({ amount }: Values<'amount'>) =>
    `Dengan harga Anda saat ini, Anda membayar ${amount} jika semuanya terbeli.`,
  // The value is named COIN in capitals here and in offer_minimum_amount; names are
  // case-sensitive, so passing coin would not fill it.
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `Transaksi maksimum dalam ${COIN}`,
  offer_largest_below_smallest: 'Maksimumnya lebih kecil dari minimumnya. Ubah salah satunya.',
  offer_total_below_smallest:
    'Ini kurang dari transaksi minimum Anda. Masukkan jumlah yang lebih besar, atau turunkan minimumnya.',
  // These four entries cross two choices: sell or buy offer, and the price as seen by the other
  // side (taker) or by the owner (maker). On a sell offer the other side is the buyer, who pays.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `Pembeli membayar per ${coin}`,
  // On a buy offer the other side sells, so the price is what they receive.
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `Penjual menerima per ${coin}`,
  // The owner of a sell offer receives this price; it can differ from the buyer's because of the
  // fee described in offer_unit_price_explain.
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `Anda menerima per ${coin}`,
  // The owner of a buy offer pays, which completes the four cases.
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `Anda membayar per ${coin}`,
  offer_dollar_rate: 'Kurs Anda untuk satu dolar AS',
  // Rate is the coin's present value in US dollars, not the user's own rate for a dollar, which is
  // the field this help belongs beside.
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `Satu ${coin} sekarang bernilai ${rate} dolar AS. Harga Anda ikut bergerak.`,
  offer_margin: 'Persen dari harga pasar',
  offer_market_price: ({ price }: Values<'price'>) => `Harga pasar: ${price}`,
  offer_seen_by_buyers: 'Ini yang dilihat pembeli',
  offer_seen_by_sellers: 'Ini yang dilihat penjual',
  offer_fee_included: 'termasuk biaya',
  offer_best_now: 'Iklan terbaik saat ini',
  offers_by_side: 'Jenis',
  offers_by_state: 'Status',
  offer_column_offer: 'Iklan',
  offer_column_price: 'Harga Anda',
  offer_column_limits: 'Per transaksi',
  offer_column_payment: 'Dibayar lewat',
  offer_column_seen: 'Terlihat orang lain',
  // Place counts from the best price and count is the number of offers compared: 3 and 12 give "3
  // dari 12 iklan".
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `Peringkat harga: ${place} dari ${count} iklan`,
  offer_place_far: 'Banyak iklan punya harga lebih baik',
  // Tells the owner that the offer stays hidden until the consent at that bank is renewed, so bank
  // must be the one whose consent ran out.
  offer_lacks_consent: ({ bank }: Values<'bank'>) =>
    `Tidak ada yang melihat iklan ini sampai Anda memperpanjang izin di ${bank}`,
  // Percent is a bare number, as the template adds the sign. The hint about an extra digit fits
  // large values: a price ten times the market is 900% above it.
  offer_price_far_above: ({ percent }: Values<'percent'>) =>
    `Ini ${percent}% di atas harga pasar. Apakah ada kelebihan angka?`,
  // Pass the distance without a minus, since "di bawah" gives the direction. One digit too few
  // leaves about a tenth of the price, which shows as 90% below the market.
  offer_price_far_below: ({ percent }: Values<'percent'>) =>
    `Ini ${percent}% di bawah harga pasar. Apakah ada angka yang kurang?`,
  offer_look_again: 'Beberapa isian di atas perlu diperiksa lagi.',
  offer_publishing: 'Iklan Anda sedang ditayangkan',
  offer_publishing_description: 'Ini butuh beberapa detik.',
  offer_none_prepared: 'Belum ada iklan untuk ditayangkan. Buat satu terlebih dahulu.',
  offer_step_1_description: 'Koin dan pembayaran',
  offer_step_2_description: 'Harga dan jumlah',
  offer_step_3_description: 'Ketentuan',
  offer_unit_price: 'Harga per koin',
  offer_enter_your_price: 'Harga Anda',
  offer_order_limit: 'Transaksi terkecil dan terbesar',
  offer_currency: 'Mata uang harga',
  offer_unit_price_explain:
    'Yang Anda terima atau bayar untuk satu koin. Jika ada biaya, biaya itu ditambahkan bagi pembeli dan dipotong bagi penjual, jadi harga yang dilihat orang lain bisa sedikit berbeda.',
  offer_payment_time_explain:
    'Pembeli punya waktu selama ini untuk membayar dan menyatakan bahwa mereka sudah membayar. Jika lebih lama, transaksi dibatalkan dan koinnya dikembalikan ke penjual.',
  offer_payment_account: 'Tujuan pembayaran untuk Anda',
  offer_choose_banks: 'Pilih bank',
  offer_bank_missing: 'Pilih setidaknya satu bank.',
  offer_choose_gift_cards: 'Pilih kartu hadiah',
  offer_gift_card_missing: 'Pilih setidaknya satu kartu hadiah.',
  offer_choose_services: 'Pilih layanan',
  offer_service_missing: 'Pilih setidaknya satu layanan pembayaran.',
  offer_payment_account_missing: 'Pilih ke mana Anda dibayar, atau tambahkan rekening baru.',
  offer_payment_account_forget: 'Hapus rekening ini dari daftar Anda? Iklan Anda tetap memakainya.',
  offer_payment_account_new: 'Rekening baru',
  offer_tags: 'Label',
  offer_auto_reply: 'Pesan otomatis',
  offer_auto_reply_explain: 'Lawan transaksi menerimanya begitu transaksi dibuka.',
  // The key speaks of buying, but the sentence is about the reader's own coin balance being too
  // small. Choose it by that meaning.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `${coin} Anda yang tersedia tidak sebanyak itu. Turunkan jumlahnya atau deposit lagi.`,
  // Here the wallet's fiat balance is the limit, and maxQuantity is how many coins it covers. With
  // Rp200 and a price of Rp100 per coin, that is 2. Fiat appears twice, for the balance and for
  // the advice to deposit more.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `Saldo dompet ${fiat} Anda cukup untuk ${maxQuantity}\u00a0${coin}. Turunkan jumlahnya atau deposit ${fiat} lagi.`,
  // The limits are shares of the market price and need their percent signs: 90% and 110% give
  // "antara 90% dan 110% dari harga pasar". Values go in by name, so max standing first in the
  // signature does not affect the text.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `Pilih harga antara ${min} dan ${max} dari harga pasar.`,
  preview: 'Pratinjau',
  offer_form_preview_text: 'Lihat iklan Anda seperti yang akan dilihat orang lain.',
  offer_price_type_fixed: 'Harga tetap',
  offer_price_type_dynamic: 'Mengikuti pasar',
  offer_max_coin_price: 'Harga tertinggi yang mau Anda bayar',
  offer_min_coin_price: 'Harga terendah yang Anda terima',
  offer_reference_exchange: 'Harga pasar dari',
  // The lower end of the range whose upper end is offer_maximum_amount, so both should be shown in
  // the same unit.
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `Transaksi minimum dalam ${COIN}`,
  // The non-breaking space keeps the number beside its unit when the hint wraps.
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `Setidaknya ${amount}\u00a0${COIN}`,
  payment_time_limit: 'Batas waktu bayar',
  // The rate is bold inside brackets. JSX drops the line breaks next to the tag, so the brackets
  // close tightly around it; a space put there would show. Exchange is used twice, once for the
  // present rate and once to explain that the price moves with it.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      Ini harga {coin} dengan kurs {exchange} saat ini (
      <VText bold color="primary">
        {rate}
      </VText>
      ). <VText color="base-light">Harganya berubah setiap kali kurs {exchange} berubah.</VText>
    </VText>
  ),
  offers_explain_terms:
    'Beri tahu lawan transaksi hal yang penting bagi Anda, misalnya bank mana saja yang Anda terima.',
  terms_of_trade_invalid: 'Tulis ketentuan Anda untuk metode pembayaran ini.',
  allow_user_level_from: 'Level minimum lawan transaksi',
  not_set: 'Semua level',
  advertisements: 'Iklan',
  market_buy_price: 'Harga beli pasar',
  market_sell_price: 'Harga jual pasar',
  accept_bad_buy_price: 'Saya setuju membeli di atas harga pasar',
  accept_bad_sell_price: 'Saya setuju menjual di bawah harga pasar',

  // Payment details
  buy_more_than_missing: 'Anda juga bisa membeli lebih dari itu. Sisanya tetap di dompet Anda.',
  trade_payment_details: 'Data pembayaran',
  vantorix_wallet: 'Dompet Vantorix',
  bank_name: 'Bank',
  bank_account_number: 'Nomor rekening',
  bank_account_name: 'Nama pemilik rekening',
  payment_method: 'Metode pembayaran',
  ifsc_code: 'Kode IFSC',
  document_id_number: 'Nomor identitas',
  phone_number: 'Nomor telepon',
  account_holder_looking: 'Menanyakan nama pemilik rekening ke bank…',
  account_holder_unknown: 'Nama pemilik rekening ini tidak ditemukan. Periksa nomornya, lalu isi namanya sendiri.',
  linked_account: 'Rekening bank terhubung',
  linked_accounts_none: 'Saat ini tidak ada rekening bank terhubung yang bisa dipakai.',
  // The example comes from the caller, so it can match the phone number format of the user's
  // country.
  account_check_phone: ({ example }: Values<'example'>) => `Masukkan nomor telepon lengkap, misalnya ${example}.`,
  account_check_email: 'Masukkan alamat email, misalnya linh@example.com.',
  trade_check_account_number: 'Sepertinya ini salah. Salin dari aplikasi bank Anda.',
  invalid_bank_account_number: 'Nomor rekening ini sepertinya salah. Periksa, lalu coba lagi.',
  add_new: 'Tambah baru',
  p2p_banking_notice_info:
    'Pilih rekening bank yang terhubung, dan kami menyerahkan koin Anda kepada pembeli begitu banknya melaporkan pembayaran.',
  alipay_email: 'Akun Alipay',
  alipay_qr_url: 'Kode QR Alipay',
  wechat_qr_url: 'Kode QR WeChat',
  offer_alipay_email: 'Akun Alipay',
  offer_alipay_email_explain: 'Email atau nomor telepon akun Alipay Anda',
  offer_alipay_qr_url: 'Kode QR Alipay',
  offer_alipay_qr_url_explain: 'Foto kode yang dipindai orang untuk membayar Anda',
  offer_wechat_qr_url: 'Kode QR WeChat',
  offer_wechat_qr_url_explain: 'Foto kode yang dipindai orang untuk membayar Anda',
};
