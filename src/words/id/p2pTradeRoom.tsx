/*
 * Supplies the Indonesian wording for a peer-to-peer trade, from its statuses and deadlines
 * through payment, disputes and coin delivery to proofs and ratings. The result is one flat table
 * that starts from the entries of p2pTradeNow and adds its own. An entry is either a fixed string
 * or a function that a screen calls with named values. Functions typed with Values build plain
 * text by interpolation, while those typed with Nodes, and those without arguments, return markup
 * that can hold bold parts, links and button names. The table keeps no state, so entries can be
 * read or called in any order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The spread comes first, so a key written below replaces an entry of the same name from
 * p2pTradeNow; moving the spread to the end would reverse that. The English table is imported as a
 * type only: it shapes the check on this object but adds nothing at run time, so English text
 * can't be picked up from that import.
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: 'Mulai',
  trade_seller_deposit: 'Koin dikunci',
  trade_wait_for_buyer: 'Pembeli setuju',
  trade_seller_wait_for_payment: 'Pembeli membayar',
  trade_seller_fiat_token_wait_for_payment: 'Anda dibayar',
  // Placeholder names are case-sensitive, and this table uses both COIN and coin. A caller passing
  // coin here would leave COIN undefined, and the template would print that word. With COIN =
  // "BTC" the label reads "Serahkan BTC".
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `Serahkan ${COIN}`,
  status_aborted: 'Tidak jadi dimulai',
  status_processing: 'Berlangsung',
  trade_status_stopped: 'Dihentikan',
  status_delivered: 'Terkirim',
  statusAwaiting: 'Menunggu koin',
  statusAwaitingFiat: 'Menunggu deposit',
  statusUnpaid: 'Menunggu pembayaran',
  statusPaid: 'Ditandai sudah dibayar',
  statusReleased: 'Selesai',
  processing: 'Memeriksa pembayaran',
  money_transfer: 'Kirim uangnya',
  buyer_notices_payment: 'Pembeli menyatakan sudah membayar',
  trade_decided_by_support: 'Diputuskan oleh layanan pelanggan kami',
  the_buyer_canceled: 'Pembeli membatalkan',
  trade_canceled_automatically: 'Dibatalkan otomatis',
  trade_cancelled_title: 'Transaksi ini sudah berakhir',
  trade_cancelled_automatically_title: 'Waktu habis, jadi transaksi ini dibatalkan',
  invalid_recipient: 'rekening penerima tidak ada',
  trade_disputed_title: 'Dalam komplain',
  trade_seller_unpaid: 'Menunggu pembayaran',
  trade_seller_unpaid_fiat_token: 'Menunggu pembeli membayar Anda',
  fiat_deposit_step_complete_title: 'Selesai',
  // Four finished-trade titles follow, for when no amount is given. The verb depends on the
  // direction and on whether fiat money or a coin moved: deposit, buy, withdraw, sell.
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Anda telah deposit ${coin}`,
  // Second person, so it is meant for the buyer's own screen; the seller of the same coin needs
  // trade_sell_coin_released_title.
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `Anda telah membeli ${coin}`,
  // The key speaks of selling a fiat token, but the reader is told they withdrew ("menarik").
  // trade_fiat_amount_as_taker_seller uses the same verb, so keep the two in step.
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Anda telah menarik ${coin}`,
  // Says "menjual" (sold), unlike the fiat case above, which is worded as a withdrawal.
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `Anda telah menjual ${coin}`,
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `Anda telah deposit ${amount}\u00a0${coin}`,
  // Counterpart of trade_buy_coin_released_title; pick this one only when an amount is at hand,
  // since an undefined value would be printed as a word.
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `Anda telah membeli ${amount}\u00a0${coin}`,
  // Counterpart of trade_sell_fiat_token_released_title, with the same withdrawal verb.
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `Anda telah menarik ${amount}\u00a0${coin}`,
  // Counterpart of trade_sell_coin_released_title.
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `Anda telah menjual ${amount}\u00a0${coin}`,
  transaction_successful: 'Selesai',
  transaction_failed: 'Dibatalkan',
  transaction_processing: 'Berlangsung',
  pickingBuyerStatusUnpaid: 'Setujui transaksi',
  pickingBuyerStatusPicked: 'Kirim uangnya',
  pickingBuyerStatusUnpicked: 'Anda tidak menyetujui transaksi',
  pickingSellerStatusUnpaid: 'Menunggu persetujuan pembeli',
  pickingSellerStatusPicked: 'Pembeli sedang membayar',
  pickingSellerStatusUnpicked: 'Pembeli tidak menyetujui transaksi',

  // What has to happen now, and how long there is
  trade_time_left: 'Sisa waktu untuk membayar',
  time_left_to_transfer: 'Sisa waktu untuk mengirim uang',
  time_left_to_pick: 'Sisa waktu untuk menyetujui',
  trade_receiving_time_left: 'Sisa waktu pembeli untuk membayar',
  trade_receiving_time_left_fiat_token: 'Sisa waktu pembeli untuk membayar Anda',
  trade_confirm_in_time: 'Sisa waktu untuk memeriksa pembayaran',
  trade_deposit_seller_message: 'Sisa waktu untuk deposit koin Anda',
  // Only the words "Sisa waktu" are bold. No time is passed in, so the remaining time itself has
  // to be displayed next to this sentence.
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      <VText bold>Sisa waktu</VText> penjual untuk mengonfirmasi pembayaran Anda
    </VText>
  ),
  trade_disputed_buyer_title_message: 'Layanan pelanggan kami sedang memeriksa transaksi ini.',
  trade_disputed_seller_title_message: 'Layanan pelanggan kami sedang memeriksa transaksi ini.',
  trade_disputed_buyer_warning:
    'Jika Anda sudah membayar, kirim foto bukti transfer di chat sekarang. Tanpa bukti itu, koinnya bisa dikembalikan ke penjual. Jangan membuat kesepakatan apa pun di luar chat ini.',
  trade_disputed_only_here: 'Jangan membuat kesepakatan apa pun di luar chat ini.',
  // The sentence states that the coin stays locked and that support is looking into the trade, so
  // it fits only while both hold. The seller's name opens the sentence and appears exactly as
  // passed.
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `${seller} sedang tidak bisa bertransaksi, jadi layanan pelanggan kami memeriksa transaksi ini. Koinnya tetap terkunci.`,
  // JSX discards whitespace that contains a line break, so the {' '} at the line's end is what
  // separates "masuk," from the bold words. Without it they would run together.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      Pembeli sedang mendepositkan {CURRENCY} untuk {coin} Anda. Begitu uangnya masuk,{' '}
      <VText bold>Anda otomatis dibayar</VText>. Anda tidak perlu melakukan apa-apa.
    </VText>
  ),
  // The &nbsp; after each closing bold tag is both the gap and a no-wrap joint, holding for
  // instance "0.5" and "BTC" together. The text refers to an address "below", so the deposit
  // address must be placed under it.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Kirim <VText bold>{coin_amount}</VText>&nbsp;{coin} ke alamat di bawah, dan kami akan menyimpannya untuk transaksi
      ini. Transaksi Anda dengan <VText bold>{buyer_username}</VText>&nbsp;dimulai begitu jaringan mengonfirmasi
      depositnya.
    </VText>
  ),
  // Takes the same three values as trade_deposit, so a caller can switch between them without
  // changing arguments. Despite its key, the sentence contains no remaining time.
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Kirim <VText bold>{coin_amount}</VText>&nbsp;{coin} ke alamat di bawah agar kami bisa memulai transaksi. Transaksi
      Anda dengan <VText bold>{buyer_username}</VText>&nbsp;dimulai begitu jaringan mengonfirmasi depositnya.
    </VText>
  ),
  // CURRENCY is used twice, for the deposit and for the wallet that receives a late one: "IDR"
  // gives "Deposit IDR Anda" and "dompet IDR Anda". The promise that late money lands in the
  // wallet is repeated in suggest_buyer_use_fiat_wallet and deposit_will_be_post_processed, so
  // change them together.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `Deposit ${CURRENCY} Anda seperti ditunjukkan di bawah. Jika terlambat, transaksi dibatalkan dan uangnya masuk ke dompet ${CURRENCY} Anda.`,
  // Buttons are referred to by table key instead of by typed-out label, so rewording
  // trade_mark_as_paid needs no edit in this sentence. payment_window must be a bare number of
  // minutes because "menit" follows it: 30 reads "30 menit". The &nbsp; that starts a line
  // survives JSX trimming and is the only gap after the button name.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      Anda punya waktu {payment_window} menit untuk membayar penjual dan menekan <ButtonName of="trade_mark_as_paid" />.
      Jika Anda membayar tetapi tidak menekan <ButtonName of="trade_mark_as_paid" />
      &nbsp;dalam {payment_window} menit, {coin} dikembalikan ke penjual dan Anda bisa kehilangan uang Anda.
    </VText>
  ),
  // Warns that releasing can't be undone, so it has to be visible before the seller presses
  // trade_release, not after.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Tekan <ButtonName of="trade_release" />
      &nbsp;hanya setelah uangnya ada di rekening Anda. Dengan itu, {coin} Anda diserahkan kepada pembeli, dan ini tidak
      bisa dibatalkan.
    </VText>
  ),
  // Gives the whole sequence in one paragraph: send the full amount, add the proof, press the
  // button. The two entries below split the later steps for a step-by-step layout.
  trade_unpaid_buyer_warning: () => (
    <VText>
      Kirim dulu seluruh jumlahnya. Lalu tambahkan <ButtonName of="upload_proof" />
      &nbsp;dan tekan <ButtonName of="trade_mark_as_paid" />
      &nbsp;agar transaksi diproses tepat waktu.
    </VText>
  ),
  // First of the split steps; it can stand alone because it names its own condition, "setelah Anda
  // membayar".
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      Tambahkan <ButtonName of="upload_proof" /> setelah Anda membayar.
    </VText>
  ),
  // Opens with "Lalu" (then), so it reads properly only after a preceding step such as
  // trade_unpaid_buyer_warning_proof.
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      Lalu tekan <ButtonName of="trade_mark_as_paid" /> agar penjual tahu.
    </VText>
  ),
  // Here the button's label comes from the caller as button_text, unlike the neighbours that name
  // a key. It must match the label on the button actually shown below the text.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      Tekan <VText bold>{button_text}</VText>&nbsp;di bawah setelah Anda membayar. Jika tidak, transaksi otomatis
      dibatalkan setelah 15 menit, dan Anda bisa kehilangan uang yang sudah dikirim.
    </VText>
  ),
  // Addresses a buyer who paid for a trade that has since ended. The buttons are named in pressing
  // order, reopen first and then mark as paid, and the warning against paying twice stands between
  // them and the fallback to support.
  trade_reopen_alert: () => (
    <VText>
      Sudah telanjur membayar? Tekan <ButtonName of="trade_reopen" />, lalu <ButtonName of="trade_mark_as_paid" />.
      Jangan membayar dua kali. Jika transaksi tidak bisa dibuka lagi, atau untuk hal lain, tekan{' '}
      <ButtonName of="contact_support" />.
    </VText>
  ),
  trade_only_this_account:
    'Bayar hanya ke rekening yang tertera di transaksi ini. Jika pesan atau ketentuan menyebut rekening lain, jangan bayar ke sana.',
  // The {' '} is needed because the button name begins a new source line; the space after the
  // button sits within a line and is kept without help.
  trade_banks_rest_at_night: () => (
    <VText>
      Transfer ke bank lain pada malam hari bisa jadi baru masuk keesokan paginya. Tekan{' '}
      <ButtonName of="trade_mark_as_paid" /> begitu uangnya Anda kirim, lalu tambahkan bukti transfernya: tanpa bukti
      itu, koinnya bisa kembali ke penjual sebelum uang Anda masuk.
    </VText>
  ),
  // The reason is part of the message: the transfer text is how the payment gets found. The text
  // to copy is not included, so it must be shown nearby.
  trade_content_transfer_exactly: () => (
    <VText>
      Salin berita transfer <VText bold>persis seperti aslinya</VText>, agar pembayaran Anda bisa ditemukan.
    </VText>
  ),
  // The bold tag spans several source lines, but JSX trims those breaks, leaving just
  // "Peringatan:" in the danger colour. The &nbsp; after it supplies the gap.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        Peringatan:
      </VText>
      &nbsp;terima uang hanya dari rekening yang terhubung dengan nomor telepon {phone_number}. Uang dari rekening lain
      bisa jadi penipuan.
    </VText>
  ),
  // Counting zeros matters because rupiah-sized amounts are easy to misread: 1.000.000 has six
  // zeros and 100.000 has five, yet the second is a tenth of the first.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>Waspada penipuan.</VText>&nbsp;Penipu bisa mengirim uang jauh lebih sedikit daripada yang disepakati.
      Sebelum menyerahkan apa pun, periksa jumlahnya di rekening atau akun Anda dan hitung setiap angka "0".
    </VText>
  ),
  go_to_merchant_charge: 'Kembali ke pembayaran Anda',
  go_to_investments: 'Kembali ke investasi Anda',

  // Buttons and their questions
  trade_mark_as_paid: 'Saya sudah membayar penjual',
  trade_release: 'Saya sudah menerima pembayaran',
  trade_cancel: 'Batalkan transaksi',
  remittance_trade_cancel: 'Batalkan transfer',
  trade_reopen: 'Buka lagi transaksi',
  boolean_yes: 'Ya',
  boolean_no: 'Tidak',
  other_confirmation: 'Konfirmasi',
  trade_confirm_fully_paid: 'Apakah Anda sudah mengirim seluruh jumlahnya?',
  trade_not_yet_received_payment: 'Saya belum menerima pembayaran',
  view_your_balance: 'Lihat saldo Anda',
  back_to_your_investment: 'Kembali ke investasi Anda',
  // The colon lets any page title follow unchanged, with no preposition to fit: "Kembali: Dompet".
  back_to_page: ({ page }: Values<'page'>) => `Kembali: ${page}`,
  complete_your_order: 'Selesaikan pesanan Anda',
  trade_remind: 'Ingatkan',
  // Asks for a channel, so the answers must be phrased to fit; remind_via_app and remind_via_phone
  // at the end of the table do.
  trade_remind_username_via: ({ username }: Values<'username'>) => `Lewat apa kami mengingatkan ${username}?`,
  // Worded as a command for a button or heading; the explanation is in report_dialog_desc.
  report_a_user: ({ username }: Values<'username'>) => `Laporkan ${username}`,
  reported: 'Dilaporkan',
  // Promises that only customer support will see the report. Code that handles the text must keep
  // it from the reported user, or this sentence has to change.
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `Ceritakan apa yang dilakukan ${username}. Hanya layanan pelanggan kami yang akan melihatnya.`,
  DIALOGS_CLOSE: 'Tutup',
  DIALOGS_NOTIFICATION: 'Pemberitahuan',
  fiat_agency_registration: 'Jadi agen',

  // Disputes
  dispute_trade_dispute: 'Ajukan komplain',
  dispute_trade_confirm_have_problem: 'Apa masalahnya?',
  dispute_trade_confirm_dont_see_deposit: 'Saya belum dibayar',
  dispute_trade_confirm_dont_see_depositor_name: 'Nama pengirim tidak ada atau berbeda',
  dispute_trade_buyer_sent_incorrect_amount: 'Pembeli mengirim jumlah yang salah',
  dispute_trade_send_money_from_suspicious_account: 'Uangnya datang dari rekening yang mencurigakan',
  dispute_trade_already_paid: 'Saya sudah membayar, tetapi penjual belum menyerahkan koinnya',
  dispute_have_successful_remittance_receipt: 'Saya punya bukti bahwa pembayaran berhasil',
  dispute_trade_already_paid_with_successful_remittance_receipt:
    'Saya sudah membayar dan punya buktinya, tetapi penjual belum menyerahkan koinnya',
  dispute_trade_information_payment_is_incorrect: 'Data pembayaran dari penjual salah',
  dispute_trade_dispute_not_to_negotiate:
    'Saya mengajukan komplain ini karena ada masalah nyata, bukan untuk menawar ulang harga',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `${coin} dikirim ke dompet Vantorix yang Anda pilih.`,
  // States that the coin has already arrived in the wallet, so it must not appear while a transfer
  // is still pending.
  btc_credited: ({ coin }: Values<'coin'>) => `${coin} Anda sudah masuk ke dompet.`,
  // A label only: the address is not among the values and has to be displayed beside it.
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `Alamat untuk ${coin} Anda`,
  // Also a label, to be followed by the time; the phrase means "time until your coin is sent".
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `Waktu sampai ${coin} Anda dikirim`,
  // Past tense, for a completed transfer, and "alamat ini" needs the address in view. Before
  // completion, use the "will be withdrawn" entries below.
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `${coin} Anda sudah dikirim ke alamat ini`,
  // Has no place for a memo or tag. When the destination needs one, choose the next entry so that
  // the reader can check it too.
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      Setelah transaksi selesai, {coin} Anda akan dikirim ke <VText bold>{address}</VText>.
    </VText>
  ),
  // Adds the tag to the sentence above. The {' '} keeps "memo/tag" apart from the bold value,
  // which starts on the next source line.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      Setelah transaksi selesai, {coin} Anda akan dikirim ke <VText bold>{address}</VText> dengan memo/tag{' '}
      <VText bold>{destination_tag}</VText>.
    </VText>
  ),
  // Both values are Nodes, so a caller may pass a live price element or an amount with its own
  // styling. receiveCoin must already include number and unit, since the sentence adds neither.
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>Harga sekarang:</VText> {currentPrice}. <VText>Anda akan menerima {receiveCoin}.</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'Tujuan koin Anda',
  // Asks the reader to compare the address after pasting, because malware can swap it in the
  // clipboard; the address should be visible alongside.
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `Pastikan ini alamat ${COIN} Anda. Jika perangkat Anda terkena virus, alamatnya bisa saja sudah diganti saat Anda menyalinnya.`,
  deposit_address: 'Alamat deposit',
  choose_network: 'Pilih jaringan',
  // Needs a known network name, since a missing one would be printed as "undefined" within a
  // warning about losing coins. trade_deposit_network_unknown covers that case and tells the
  // reader to send nothing yet.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `Kirim ${coin} hanya lewat jaringan ${network}. Koin yang dikirim lewat jaringan lain akan hilang.`,
  trade_deposit_network_unknown:
    'Jangan kirim apa pun dulu. Kami tidak bisa memastikan alamat ini ada di jaringan mana. Hubungi layanan pelanggan kami dulu.',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `Transaksi ${ref}`,
  trade_ref_title: 'Nomor transaksi',
  trade_trade_with: 'Transaksi dengan',
  trade_deposit_code: 'Nomor deposit',
  // Turns a bare reference into a title: ref "A12" gives "Penarikan A12". The reference should not
  // carry the word itself.
  withdrawal_code: ({ ref }: Values<'ref'>) => `Penarikan ${ref}`,
  quantity_sent: 'Anda mengirim',
  quantity_received: 'Anda menerima',
  deposit_fee: 'Biaya deposit',
  estimated_transfer_fee: 'Perkiraan biaya transfer',
  transaction_tds_deduction_operation: 'Pajak (TDS)',
  p2p_trade_amount_before_tds_deduction: 'Sebelum pajak',
  supported_fiat_point: 'Bonus Anda',
  copied_to_clipboard: 'Tersalin',
  live_chat: 'Chat',
  trade_to: 'ke',
  trade_to_fiat_token: 'ke dompet Anda',
  trade_fiat_amount_as_buyer: 'Anda membayar',
  trade_fiat_amount_as_seller: 'Anda menerima',
  trade_fiat_amount_as_maker_buyer: 'Anda mengirim',
  trade_fiat_amount_as_taker_buyer: 'Anda deposit',
  trade_fiat_amount_as_taker_seller: 'Anda menarik',
  similar_vtxes: 'Pembayaran yang masuk',
  transaction_amount: 'Jumlah',
  transaction_description: 'Berita',

  // Paying
  bank_payment_ref: 'Berita transfer',
  // The advice is conditional ("Jika Anda juga"), so it can be shown without knowing the buyer's
  // bank.
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `Penjual memakai ${bank_name}. Jika Anda juga, bayar dari sana: uangnya biasanya langsung masuk.`,
  // bank_name is the bank that can't receive this payment and suggested_bank_name the replacement.
  // Both are plain text, so swapping them would still read well while sending the money to the
  // wrong bank.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `Tidak ada rekening ${bank_name} yang bisa menerima pembayaran ini. Kirim ke ${suggested_bank_name}; prosesnya bisa lebih lama.`,
  // The closing tag and the comma share a line, so no space slips in between link and comma. The
  // article number and 'en' are repeated in suggest_buyer_use_fiat_wallet; a new article has to be
  // set in both.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Jika Anda menjual lewat <ExternalLink href={helpArticle(2203411, 'en')}>Dompet {currency} Vantorix</ExternalLink>,
      transaksi langsung selesai jika saldo pembeli cukup. Jika tidak cukup, koin Anda tidak kami kunci, jadi Anda bisa
      menjualnya kepada orang lain.
    </VText>
  ),
  // currency appears inside the link and again in the sentence about late deposits, so the passed
  // node is placed twice and should be fit for repeated display.
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Jika Anda membayar dari <ExternalLink href={helpArticle(2203411, 'en')}>Dompet {currency} Vantorix</ExternalLink>,
      transaksi langsung selesai asalkan deposit Anda masuk tepat waktu. Jika terlambat, {currency} itu kami tambahkan
      ke saldo Anda, dan transaksi berikutnya bisa langsung selesai.
    </VText>
  ),
  // For a deposit that is still under way after the trade ended: the text says it will be credited
  // on arrival, not that it has been.
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `Transaksi ini sudah berakhir, tetapi deposit ${currency} Anda tidak hilang. Kami akan menambahkannya ke dompet Anda begitu masuk.`,
  ready_to_transfer: 'Saya siap membayar',
  i_will_input_amount: 'Saya akan mengirim tepat',
  i_will_input_memo: 'Saya akan memakai berita transfer ini',
  // The value lands mid-sentence, so pass it in lower case: "jumlah" gives "Masukkan jumlah".
  please_input: ({ value }: Values<'value'>) => `Masukkan ${value}`,
  // Shows the exact memo in bold, to be copied as it stands in line with
  // trade_content_transfer_exactly. The names after "misalnya" are examples, not a complete list.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      Gunakan <VText bold>{memo}</VText>&nbsp;sebagai berita transfer, dan jangan menulis apa pun tentang kripto,
      misalnya Vantorix, BTC, USDT, atau ETH.
    </VText>
  ),
  // A single list item carries all the requirements: amount, date and both parties' names must be
  // readable.
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>Unggah bukti transfer dari bank Anda. Jumlah, tanggal, dan nama kedua pihak harus terlihat.</Li>
      </Ul>
    </VText>
  ),
  // The buyer copies the quoted sentence onto the slip, and the seller later checks the photo
  // against the same sentence in cash_deposit_verification_instruction. Edit both together,
  // including the order of COIN, seller and ref. The list is ordered because the slip must be
  // written on before it is torn and photographed.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          Tulis di slip setoran: "Membeli {COIN} dari {seller} {ref} di {siteName()} (TIDAK DAPAT DITARIK)"
        </Li>
        <Li>Sobek slip itu menjadi dua.</Li>
        <Li>Ambil foto yang jelas dari KEDUA bagian dan unggah di sini.</Li>
      </Ol>
    </VText>
  ),
  // The seller's half of the slip check. It accepts the sentence in any language, since the buyer
  // may have followed the instruction in another one. siteName() is called when the entry is used,
  // so the name isn't fixed when the table is created.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>Konfirmasi pembayaran hanya jika foto slip setoran menunjukkan:</VText>
      <Ol>
        <Li>
          tulisan "Membeli {COIN} dari {seller} {ref} di {siteName()} (TIDAK DAPAT DITARIK)", dalam bahasa apa pun
        </Li>
        <Li>kedua bagian slip yang disobek, terlihat jelas</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'Bukti transfer',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `Kirim pesan ke ${user}`,
  upload_proof: 'Bukti transfer',
  chat_picture_seen_by: 'Pembeli melihat foto ini, begitu juga layanan pelanggan kami jika ada komplain.',
  upload_proof_desc:
    'Foto bukti transfer membantu penjual memeriksa pembayaran Anda, dan menjadi bukti jika ada komplain.',
  // Heads the photos with a reminder that they can be forged: the reader should rely on money
  // received, not on the picture.
  trade_proofs_of: ({ partner }: Values<'partner'>) =>
    `Foto dari ${partner}. Foto bisa dipalsukan, jadi pastikan Anda benar-benar sudah dibayar.`,
  // Replaces the heading above when the partner has added no photos.
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `${partner} belum menambahkan foto bukti transfer.`,
  check_receipt_proof: 'Ini bukti transfer saya',
  other_proof: 'Ini sesuatu yang lain',
  images_only: 'Hanya foto',
  card_code: 'Kode kartu hadiah ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `Kata ${user}`,
  // A full sentence for a missing rating, naming the user; trade_feedback_unrated is the short
  // label for the same state.
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} belum menilai transaksi ini.`,
  trade_feedback_positive: 'Bagus',
  trade_feedback_neutral: 'Cukup',
  trade_feedback_negative: 'Buruk',
  trade_feedback_unrated: 'Belum dinilai',
  trade_feedback_approved: 'Ditayangkan',
  trade_feedback_rejected: 'Tidak diterima',
  trade_feedback_pending: 'Sedang diperiksa',
  review_invitation_mobile_app: 'Suka memakai Vantorix? Beri nilai aplikasi ini di toko aplikasi.',

  // Ways to remind
  remind_via_app: 'Di aplikasi',
  remind_via_phone: 'Lewat telepon',
};
