/*
 * Gives the Indonesian wording for a wallet that holds a country's money, from ordering a deposit
 * or withdrawal to the agents who trade the wallet's token for bank transfers. An entry is a
 * finished string or a function that fills named gaps; functions with markup return elements, the
 * others strings. Nothing is computed or formatted here, so amounts, rates and durations must
 * arrive ready to read, unit included. The caller picks the entry that fits, and some belong
 * together, such as a deposit's title and the text on what happens next. Renaming a gap only here
 * would leave "undefined" in its sentence.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/** The wallet for a country's money: what goes in, what comes out, and who helps with both. */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `Deposit ${currency}`,
  // Names the bank it rules out: "Bank selain Bank A" means a bank other than Bank A.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `Bank selain ${bankName}`,
  // The closing "saja" means this much and no other sum, so the gap wants one single amount, not a
  // range.
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) =>
    `Silakan deposit ${suggest_amount} saja.`,
  // Holds only for a currency whose deposits carry no charge, as it says so outright; fee_limit
  // and fee_limit_and_more word the charges where there are some. The last sentence keeps a
  // possible charge by the reader's own bank apart from that promise.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `Deposit ${currency} gratis: Vantorix tidak mengenakan biaya deposit ${currency}. Bank Anda mungkin mengenakan biaya kecil untuk transfernya.`,
  // Says the opposite of fiat_withdrawal_costs, so one withdrawal should show one of the two and
  // not both: this one when nothing is charged, that one when there is a fee.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `Penarikan ${currency} gratis: Vantorix tidak mengenakan biaya penarikan ${currency}. Bank Anda mungkin mengenakan biaya kecil untuk transfernya.`,
  // The fee comes out of the sum withdrawn and is not added on top: by this wording, 100 with a
  // fee of 2 leaves 98 to arrive.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `Biaya penarikan ${fee}, dipotong dari jumlahnya.`,
  // JSX folds the line breaks of the source into single spaces, so the one break that belongs to
  // the text is written as a string in braces. The promise to return unverified money after 2
  // months also stands in in_virtual_deposit_warning; change both together.
  fiat_deposit_recommendation: () => (
    <VText>
      Kami menerima ribuan deposit setiap hari. Kirim tepat jumlah yang tertera dengan berita transfer yang persis sama,
      agar deposit Anda bisa kami masukkan ke saldo. Kesalahan bisa membuat Anda kehilangan uang.{'\n'}Uang dari
      rekening bank yang bukan milik Anda perlu pemeriksaan tambahan. Jika sebuah deposit tidak bisa kami verifikasi,
      uangnya kami kembalikan setelah 2 bulan.
    </VText>
  ),
  exactly_transfer_displaying_amount: 'Transfer tepat sejumlah yang tertera',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) =>
    `sampai ${number_of_digits} angka terakhir`,
  transaction_not_success_due_to_not_exact_fiat_amount:
    'Transfer jumlah yang tepat, termasuk angka kecil di belakangnya, agar deposit Anda bisa kami proses tepat waktu.',
  // Takes no values but is still a function, so its elements are made when the text is asked for
  // and not when the table loads.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      Transaksi Anda selesai secara <VText bold>OTOMATIS</VText>&nbsp;begitu uangnya masuk ke rekening bank dalam waktu
      yang ditentukan.
    </VText>
  ),
  // The transfer types, the minimum of 200 INR and the charge of Rs 10 are fixed in the words, not
  // passed in, so a change to those terms needs an edit here. The hard spaces keep each figure on
  // one line with its currency.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>Bayar ke rekening bank di bawah hanya lewat IMPS, NEFT, atau RTGS.</Li>
        <Li>
          Jangan deposit dari rekening bank orang lain. Jika sebuah deposit tidak bisa kami verifikasi, uangnya kami
          kembalikan setelah 2 bulan.
        </Li>
        <Li>Deposit atau tarik setidaknya 200&nbsp;INR.</Li>
        <Li>Setiap deposit atau penarikan dikenai biaya Rs&nbsp;10.</Li>
      </Ul>
    </VText>
  ),
  // The quoted space in braces is needed because JSX drops a line break between text and an
  // element, which would glue the memo to the comma before it. The comma after the memo stays
  // outside the bold part, which sets it apart from the words the reader has to copy exactly.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      Transfer ke nomor rekening <VText bold>{address}</VText>&nbsp;dengan berita yang persis sama,{' '}
      <VText bold>{content}</VText>, dan kami otomatis mengonfirmasi deposit Anda.
    </VText>
  ),
  // Returns a fragment with two separate blocks, not one text, so the place that shows it has to
  // take two siblings. The space after each colon sits inside the bold element on the same line,
  // where JSX keeps it.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>Langkah 1: </VText>Buka aplikasi bank Anda
      </VText>
      <VText>
        <VText bold>Langkah 2: </VText>Pindai kode ini atau tangkapan layarnya. Semua data langsung terisi.
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `Kirim ${amount}`,
  // The currency fills two gaps, first naming the wallet and then the money paid into it: "Dompet
  // VND" and "deposit VND".
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `Dompet ${currency} menyimpan uang Anda di Vantorix. Cukup deposit ${currency} sekali, dan Anda bisa membayar dan dibayar seketika.`,
  // Answers both cases in one text, so the caller need not look at the balance first: with enough
  // in the wallet the coin comes at once, otherwise after a transfer has been credited there. With
  // BTC and VND, the wallet is the VND one and BTC is what the reader receives.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Jika saldo di dompet ${currency} Anda sudah cukup, Anda langsung menerima ${coin}. Jika belum, transfer dulu ke dompet ${currency} Anda. Begitu saldonya masuk ke dompet ${currency}, Anda menerima ${coin}.`,
  // Written for the buyer: the coin is the seller's and the currency is the reader's. It opens
  // with "Ya.", so it has to stand under a yes-or-no question.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Ya. ${coin} penjual dan ${currency} Anda sama-sama terkunci di Vantorix selama transaksi. Kami mengonfirmasi pembayaran Anda dan mengirim koinnya ke dompet Anda.`,
  // The seller's side, with ownership turned round: the coin is the reader's, the currency the
  // buyer's. The coin must come first in the trade's telling, as the text says it is handed over
  // only once the buyer's money is there.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `${coin} Anda baru diserahkan setelah ${currency} pembeli ada di Vantorix. ${currency} itu lalu langsung masuk ke dompet Anda.`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `Anda dibayar dari dompet Vantorix pembeli ke dompet Anda: seketika, jika saldo ${currency} pembeli cukup. Setelah itu, Anda bisa menariknya ke rekening di bank berikut:`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Deposit ${currency} Anda sedang disiapkan`,
  // The one title in this group that asks the reader to act; the others report a state. Until the
  // account to pay into is ready, initializing_fiat_deposit_title is the fitting one.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Kirim ${currency} Anda sekarang`,
  // Says that the deposit is being checked and does not promise that the money has come in.
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Deposit ${currency} Anda sedang kami periksa`,
  // The currency opens the sentence here and in the completed, refunding and refunded titles, so a
  // code in capitals such as VND reads well where a lower-case word would not.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} Anda dalam perjalanan`,
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} Anda sudah masuk`,
  // Held is not refused: fiat_deposit_next_locked adds that the money has come in and that the
  // team has to check it first. A refusal has its own title below.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Deposit ${currency} Anda sedang ditahan`,
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Deposit ${currency} Anda ditolak`,
  // Belongs with fiat_deposit_next_cancelled, which tells the reader not to send money for this
  // deposit and whom to ask if it has already gone out.
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Deposit ${currency} Anda dibatalkan`,
  // Differs from the next title in "sedang" against "sudah", under way against done. Even when
  // done, the money may need some days to arrive, as fiat_deposit_next_refunded says.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} Anda sedang kami kembalikan`,
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} Anda sudah kami kembalikan`,
  successful: 'Selesai',
  creation_time: 'Dibuat',
  investment_ref: 'Nomor referensi',
  reason: 'Alasan',
  trade_you_received: 'Anda telah menerima',
  go_to_swap: 'Buka penukaran',

  // Ordering a deposit
  fiat_deposit_how_much: 'Berapa yang ingin Anda tambahkan ke dompet?',
  fiat_deposit_fee: 'Biaya deposit',
  fiat_deposit_you_send: 'Anda mengirim',
  fiat_deposit_step_pay: 'Bayar',
  // The amount brings its own currency, and the currency is passed again to name the wallet:
  // "Rp50.000" and "IDR" give "cara membayar Rp50.000" and "dompet IDR Anda".
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Berikutnya kami tunjukkan cara membayar ${amount}. Setelah itu, uangnya biasanya masuk ke dompet ${currency} Anda dalam beberapa menit.`,
  // For an account number that is the reader's alone. It therefore names no amount and no
  // deadline, unlike fiat_deposit_next_ready with its 10 minutes.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `Nomor rekening ini khusus untuk Anda. Uang yang Anda kirim ke sana biasanya masuk ke dompet ${currency} Anda dalam beberapa menit.`,
  // Asks which account the money leaves, not where it goes. The bank has to be settled beforehand,
  // because the question names it.
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `Anda membayar dari rekening ${bankName} yang mana?`,
  fiat_deposit_choose_account: 'Pilih rekening Anda',
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `Rekening Anda di ${bankName}`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: 'Kami sedang menyiapkan rekening untuk pembayaran Anda.',
  fiat_deposit_unfinished:
    'Deposit ini masih terbuka. Jika belum membayar, bayar atau batalkan dulu sebelum memulai yang lain.',
  fiat_deposit_next_ready:
    'Kirim dalam satu pembayaran dan beri tahu kami di sini bahwa Anda sudah membayar, dalam 10 menit sejak memulai atau mencoba lagi. Biasanya uangnya ada di dompet Anda beberapa menit kemudian.',
  fiat_deposit_next_ready_online:
    'Bayar dalam 10 menit sejak memulai atau mencoba lagi. Biasanya uangnya ada di dompet Anda beberapa menit kemudian.',
  fiat_deposit_next_informed:
    'Kami sedang mencari pembayaran Anda di bank kami. Biasanya uangnya ada di dompet Anda dalam beberapa menit.',
  fiat_deposit_next_verifying:
    'Kami sedang memeriksa pembayaran Anda. Biasanya uangnya ada di dompet Anda dalam beberapa menit.',
  fiat_deposit_next_longer: 'Uangnya sudah kami terima dan masih kami periksa. Anda tidak perlu melakukan apa-apa.',
  fiat_next_unknown:
    'Versi Vantorix ini tidak bisa menampilkan statusnya. Buka versi terbaru, atau tanya layanan pelanggan.',
  fiat_deposit_next_ownership:
    'Uangnya sudah kami terima. Kami sedang memeriksa bukti dari Anda; jika diterima, uangnya masuk ke dompet Anda.',
  fiat_deposit_next_locked:
    'Uangnya sudah kami terima. Tim kami harus memeriksanya sebelum uangnya bisa masuk ke dompet Anda. Anda tidak perlu melakukan apa-apa.',
  fiat_deposit_next_unproven:
    'Uangnya sudah kami terima. Tunjukkan bahwa rekening asal pembayaran adalah milik Anda. Setelah bukti Anda diterima, uangnya masuk ke dompet Anda.',
  fiat_deposit_next_arriving: 'Uangnya sudah kami terima dan sedang kami masukkan ke dompet Anda.',
  fiat_deposit_next_cancelled:
    'Jangan kirim uang untuk deposit ini. Jika sudah telanjur dikirim, hubungi layanan pelanggan.',
  fiat_deposit_next_failed:
    'Tidak ada pembayaran yang kami terima. Jika Anda sudah membayar, hubungi layanan pelanggan sebelum mencoba lagi.',
  fiat_deposit_next_illegal: 'Pembayaran ini tidak bisa kami terima. Hubungi layanan pelanggan tentang uang Anda.',
  fiat_deposit_next_refunding:
    'Uangnya sedang dikembalikan lewat cara yang sama seperti saat Anda membayar. Mungkin perlu beberapa hari sampai uangnya tiba.',
  fiat_deposit_next_refunded:
    'Uangnya sudah dikembalikan lewat cara yang sama seperti saat Anda membayar. Mungkin perlu beberapa hari sampai uangnya tiba.',
  fiat_deposit_step_check: 'Pemeriksaan kami',
  fiat_deposit_step_wallet: 'Di dompet Anda',
  fiat_deposit_time: 'Waktu sejak Anda memulai',
  fiat_deposit_over_at: 'Berakhir',
  fiat_deposit_try_less: 'Bank Anda mungkin punya limit per pembayaran. Anda juga bisa mencoba lebih sedikit:',
  fiat_deposit_not_found: 'Deposit ini tidak ditemukan. Semua deposit Anda bisa dilihat di dompet.',

  // Where a deposit has to go
  fiat_deposit_details: 'Tujuan pengiriman uang',
  fiat_deposit_instruction: 'Bayar dari rekening atas nama Anda sendiri.',
  deposit_stanbic_notice_message: 'Transfer ke Stanbic Bank dari bank lain bisa makan waktu hingga satu hari.',
  account_managed_by_vantorix: 'Rekening milik Vantorix',
  certified_bank_account: 'Rekening bank terverifikasi',
  fiat_deposit_pre_credit_message:
    'Rekening ini milik Vantorix. Pakai hanya untuk deposit ini. Mulai deposit baru setiap kali Anda membayar, agar kami tahu bahwa itu uang Anda.',
  fiat_deposit_amount: 'Jumlah',
  amount_must_be_exact: 'Harus tepat jumlah ini',
  fiat_deposit_memo: 'Berita transfer',
  transfer_with_this_content: 'Hanya ini, tanpa tambahan',
  fiat_deposit_confirm_amount_and_memo_instruction:
    'Periksa dulu jumlah dan berita transfernya. Jika salah satunya berbeda, uang Anda bisa baru masuk setelah berhari-hari, atau dikembalikan ke rekening asalnya.',
  fiat_deposit_confirm_amount_instruction:
    'Periksa dulu jumlahnya. Jika Anda mengirim jumlah lain, uangnya bisa dikembalikan ke rekening asalnya.',
  fiat_deposit_banks_rest: 'Transfer ke bank lain pada malam hari bisa jadi baru masuk keesokan paginya.',
  fiat_deposit_scan: 'Atau pindai',
  fiat_deposit_show_code: 'Tampilkan kode',
  fiat_deposit_hide_code: 'Sembunyikan kode',
  pago_movil: 'Pago móvil',
  fee_details: 'Biaya deposit',
  // Words a fee band with both ends known: 0, 100 and a fee of 1 give "Dari 0 sampai 100: 1". A
  // missing end would print as "undefined", so a band without an upper end needs the next entry.
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `Dari ${from} sampai ${to}: ${fee}`,
  // For the band that is open at the top: from 100 with a fee of 2 gives "Mulai 100: 2".
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `Mulai ${from}: ${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: 'Saya sudah membayar',
  waiting_for_approval: 'Pembayaran Anda sedang kami periksa',
  deposit_informed: 'Kami sudah tahu tentang pembayaran Anda dan sedang memeriksanya.',
  fiat_deposit_pay_at_partner: 'Bayar di halaman mitra kami',
  fiat_deposit_cancel_now: 'Batalkan deposit',
  deposit_cancelled_successfully: 'Deposit Anda sudah dibatalkan.',
  fiat_deposit_cancel_warning:
    'Uangnya sudah Anda kirim? Kalau begitu, jangan batalkan: uangnya lebih cepat masuk jika deposit tetap terbuka.',
  fiat_deposit_cancel_reason: 'Mengapa Anda ingin membatalkan?',
  // Despite its name the gap takes words for a step, not a sum: with the text of sent_money it
  // reads "Kirim uangnya: hanya dari rekening atas nama Anda sendiri". The colon comes from here,
  // so the words must not bring one.
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) =>
    `${send_money}: hanya dari rekening atas nama Anda sendiri`,
  // Here take_of_payment_proof is a gap, while below it is also a key of this table. Filled with
  // that text, the line reads "Foto bukti transfernya: kami mungkin memintanya".
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}: kami mungkin memintanya`,
  take_of_payment_proof: 'Foto bukti transfernya',
  sent_money: 'Kirim uangnya',

  // The proof of a payment
  trade_submit_appendix: 'Bukti transfer',
  fiat_deposit_proof_helps: 'Beri tahu kami cara Anda membayar, agar uang Anda lebih cepat kami temukan.',
  pay_via: 'Cara Anda membayar',
  deposit_mobile_banking: 'Aplikasi mobile banking',
  deposit_ibank: 'Internet banking',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'Kode USSD',
  offer_payment_method_cash_deposit: 'Tunai di kantor cabang',
  sending_account_number: 'Nomor rekening asal pembayaran',
  sending_phone_number: 'Nomor telepon asal pembayaran',
  image_need_to_be_crystal: 'Semua yang ada di foto harus mudah dibaca.',

  // Paying through the bank itself
  stitch_payment_authorization: 'Bayar lewat bank Anda',
  fiat_deposit_bank_asks: 'Bank Anda meminta Anda menyetujui pembayaran ini. Setelah itu Anda kembali ke sini.',
  payment_authorization_has_been_successful: 'Bank Anda sudah menyetujui pembayarannya.',
  payment_authorization_has_failed:
    'Bank Anda belum melaporkan pembayaran yang disetujui. Sebelum membayar lagi, pastikan tidak ada uang yang keluar dari rekening Anda.',

  // Withdrawals
  select_withdrawal_type: 'Bagaimana kami membayar Anda?',
  fiat_withdrawal_add_new_account: 'Tambah rekening bank',
  fiat_withdrawal_order_title: 'Penarikan Anda',
  fiat_withdrawal_awaiting_title: 'Menunggu dibayarkan',
  sub_payments: 'Dibayar bertahap',
  fiat_withdrawal_how_much: 'Berapa yang ingin Anda tarik?',
  fiat_withdrawal_to_account: 'Ke rekening mana kami membayar?',
  fiat_withdrawal_choose_account: 'Pilih atau tambahkan rekening tujuan pembayaran kami.',
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `Tersedia: ${amount}`,
  fiat_withdrawal_check_note: 'Anda bisa memeriksa semuanya sekali lagi sebelum uangnya dikirim.',
  fiat_withdrawal_own_name: 'Kami hanya membayar ke rekening atas nama Anda sendiri.',
  // Takes the names as one finished string, such as "Bank A, Bank B". An array put into a template
  // would be joined by bare commas, as "Bank A,Bank B".
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `Tercepat saat ini: ${banks}`,
  fiat_withdrawal_more_accounts: 'Rekening lainnya',
  fiat_withdrawal_confirm_account: 'Konfirmasi rekening ini untuk memakainya',
  fiat_withdrawal_delete_account: 'Hapus rekening ini?',
  fiat_withdrawal_check: 'Periksa penarikan Anda',
  fiat_withdrawal_you_get: 'Anda menerima',
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `Tarik ${amount}`,
  fiat_withdrawal_by_user: 'Minta pengguna lain membayar saya',
  fiat_withdrawal_by_user_explained:
    'Pengguna lain mengirim uangnya kepada Anda dari banknya sendiri. Anda memeriksa rekening bank Anda, lalu mengonfirmasi, dan pengguna itu menerima jumlah yang sama dari dompet Anda.',
  fiat_withdrawal_next_unconfirmed:
    'Uangnya sudah disisihkan di dompet Anda. Setelah Anda mengonfirmasi penarikan, kami mencari pengguna yang akan membayar Anda.',
  fiat_withdrawal_next_awaiting:
    'Uangnya sudah disisihkan di dompet Anda. Kami sedang mencari pengguna yang akan membayar Anda; ini bisa makan waktu beberapa menit.',
  fiat_withdrawal_next_trade:
    'Pengguna lain sedang membayar Anda. Periksa rekening bank Anda: setelah uangnya masuk, konfirmasi di halaman transaksi.',
  fiat_withdrawal_next_processing:
    'Uangnya sudah disisihkan di dompet Anda. Kami sedang menyiapkan transfer ke bank Anda.',
  fiat_withdrawal_next_pending: 'Uangnya dalam perjalanan ke bank Anda.',
  fiat_withdrawal_next_delivered:
    'Uangnya sudah kami kirim ke rekening Anda. Bank Anda mungkin butuh waktu sebentar untuk menampilkannya.',
  fiat_withdrawal_next_paid_by_user: 'Pengguna lain sudah mengirim uangnya ke rekening Anda.',
  fiat_withdrawal_next_cancelled: 'Tidak ada yang dikirim. Uangnya sudah kembali ke dompet Anda.',
  fiat_withdrawal_next_error:
    'Kami tidak bisa membayar ke rekening ini. Uangnya sudah kembali ke dompet Anda. Ganti rekeningnya untuk mencoba lagi.',
  fiat_withdrawal_next_partly:
    'Sebagian uangnya sudah dikirim, seperti terlihat di bawah. Sisanya sudah kembali ke dompet Anda.',
  fiat_withdrawal_next_rest:
    'Sebagian uangnya sudah dikirim, seperti terlihat di bawah. Sisanya sudah kembali ke dompet Anda. Ganti rekeningnya untuk mengirim ulang sisanya saja.',
  fiat_withdrawal_next_rest_prepared:
    'Sebagian uangnya sudah dikirim, seperti terlihat di bawah. Kami sedang menyiapkan transfer sisanya.',
  fiat_withdrawal_next_rest_pending:
    'Sebagian uangnya sudah dikirim, seperti terlihat di bawah. Sisanya dalam perjalanan ke bank Anda.',
  // The duration has to bring its unit in Indonesian but no full stop, since one follows: "10
  // menit" gives "Waktu biasanya ke bank Anda: 10 menit."
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `Waktu biasanya ke bank Anda: ${duration}.`,
  fiat_withdrawal_takes_longer: 'Ini lebih lama dari biasanya. Hubungi layanan pelanggan jika Anda khawatir.',
  fiat_withdrawal_step_prepare: 'Disiapkan',
  fiat_withdrawal_step_send: 'Dikirim',
  fiat_withdrawal_step_bank: 'Di bank Anda',
  fiat_withdrawal_time: 'Waktu sejak Anda memulai',
  fiat_withdrawal_open_trade: 'Buka transaksinya',
  fiat_withdrawal_not_found: 'Penarikan ini tidak ditemukan. Semua penarikan ada di dompet Anda.',

  // Agents
  deposit_ads: 'Deposit',
  withdrawal_ads: 'Penarikan',
  total_bonus: 'Total bonus',
  include: 'Termasuk:',
  volume_of_deposits: 'Deposit, menurut jumlah uang',
  volume_of_withdrawals: 'Penarikan, menurut jumlah uang',
  number_of_deposits: 'Deposit, menurut banyaknya',
  number_of_withdrawals: 'Penarikan, menurut banyaknya',
  transactions: 'pembayaran',
  // Deposit is meant from the customer's side: the agent behind such an ad sells the token, as
  // agency_help_deposit_how puts it.
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `Iklan deposit ${currency}`,
  // The mirror case, in which the agent buys the token and pays out the currency.
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `Iklan penarikan ${currency}`,
  // Wants the name of the token, not of the currency. agency_landing_text uses both and sets one
  // token equal to one unit of the currency.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `Untuk menjadi agen, buat iklan ${fiat_token}`,
  // True only when your_rate is below avg_rate, because the words say the reader cancels less
  // often, and nothing here compares the two. With rates of 2% and 5% it ends "2%, dibanding
  // rata-rata 5%". The gaps are matched by name, so their order in the parameter list does not
  // matter.
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `Tambahan ${bonus} karena Anda lebih jarang membatalkan transaksi: ${your_rate}, dibanding rata-rata ${avg_rate}`,
  // Opens with the same words as the reason above, so the two read alike in one list. It has no
  // rates, since it credits the team and not the reader's own figures.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `Tambahan ${bonus} dari tim Vantorix`,
  agency_about: 'Tentang',
  agency_offers: 'Iklan saya',
  agency_today: 'Hari ini',
  agency_income: 'Pendapatan',
  agency_banks: 'Bank saya',
  agency_help_deposit: 'Bantu orang deposit',
  // Helping with a deposit means selling: the token goes to the buyer and the currency comes to
  // the agent's bank. Swapping the two values would describe a different trade.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Jual ${fiat_token} dengan harga Anda sendiri. Pembeli membayar ${currency} kepada Anda lewat transfer bank.`,
  agency_help_withdraw: 'Bantu orang menarik uang',
  // The reverse of the deposit case: the agent pays the currency by bank transfer and receives the
  // token.
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Beli ${fiat_token} dengan harga Anda sendiri. Anda membayar ${currency} kepada penjual lewat transfer bank.`,
  agency_create_deposit_offer: 'Buat iklan deposit',
  agency_create_withdrawal_offer: 'Buat iklan penarikan',
  agency_landing_title: ({ currency }: Values<'currency'>) => `Bantu orang lain deposit dan menarik ${currency}`,
  // The hard spaces are written as escapes because this is a template string; the entity used in
  // the markup entries would show up letter by letter here. They keep each 1 on the same line as
  // its unit.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `Agen membeli dan menjual ${fiat_token}. 1\u00a0${fiat_token} adalah 1\u00a0${currency} di dompet Vantorix. Anda menentukan harganya, dan selisihnya milik Anda.`,
  agency_agents: 'Agen',
  agency_deposits: 'Deposit lewat agen',
  agency_withdrawals: 'Penarikan lewat agen',
  // Brings the word, the number and the colon. The step texts below leave the number out, so the
  // caller has to pair each with the right one.
  agency_step: ({ number }: Values<'number'>) => `Langkah ${number}:`,
  // The bank account meant here is the agent's own, the one the buyer will pay into.
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Buat iklan jual ${fiat_token}, dengan harga Anda dan rekening bank tempat Anda ingin dibayar.`,
  // The locked token belongs to the agent, who is the seller here; in agency_withdrawal_step_2 it
  // belongs to the other person.
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Seseorang memilih iklan Anda. ${fiat_token} Anda terkunci selama ia mengirim uangnya kepada Anda.`,
  // The order in the sentence is the rule for the agent: first see the money in the bank account,
  // then hand over the token.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Pastikan uangnya ada di rekening bank Anda, lalu serahkan ${fiat_token} kepada pembeli.`,
  // Asks for banks the agent can pay to, where the deposit steps ask for an account to be paid
  // into, because the money flows the other way.
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Buat iklan beli ${fiat_token}, dengan harga Anda dan bank tujuan yang bisa Anda bayar.`,
  // "miliknya" makes the token the other person's. With "Anda" in its place, as in the deposit
  // step, the agent would read that their own token is locked.
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Seseorang memilih iklan Anda. ${fiat_token} miliknya terkunci untuk Anda.`,
  // The agent pays first and owns the token only after the seller confirms, so the confirmation is
  // named as the moment it changes hands.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Kirim uangnya kepada penjual dari rekening bank Anda sendiri. Setelah penjual mengonfirmasi, ${fiat_token} itu milik Anda.`,
  agency_what_you_get: 'Yang Anda dapat',
  // The gain is measured against a price of 1 for each token: sold at 1.02 or bought at 0.98, a
  // token leaves 0.02 of the currency.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Selisih dari 1\u00a0${currency}, untuk setiap ${fiat_token} yang Anda jual lebih mahal atau beli lebih murah.`,
  agency_get_points: 'Poin untuk setiap deposit dan penarikan. Poin menentukan peringkat Anda di antara para agen.',
  agency_get_bonus:
    'Bonus tambahan pada bulan tertentu, misalnya karena Anda lebih jarang membatalkan transaksi daripada yang lain.',
  agency_read_more: 'Baca selengkapnya',
  agency_bonus_this_month: 'Bonus tambahan bulan ini',
  agency_no_bonus_yet: 'Belum ada bonus tambahan.',
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `Bulan lalu: ${bonus}`,
  agency_apr: 'Perkiraan hasil per tahun (APR)',
  agency_apr_needs_capital: 'Masukkan modal Anda untuk melihat perkiraannya.',
  agency_apr_meaning:
    'Inilah hasil Anda dalam setahun jika setiap hari seperti hari-hari di bawah ini. Hasilnya bisa lebih atau kurang.',
  agency_capital: 'Modal Anda',
  agency_earned: 'Hasil dari iklan Anda',
  agency_days: 'Hari',
  agency_earned_today: 'Hasil hari ini',
  agency_nothing_today: 'Belum ada transaksi selesai hari ini.',
  // The rank goes in bare after the colon, and the wording ties it to today, so a rank for another
  // period would need other words.
  agency_rank: ({ rank }: Values<'rank'>) => `Peringkat Anda di antara para agen hari ini: ${rank}`,
  // States a number of points held, while the next two entries state what earns them.
  agency_points: ({ points }: Values<'points'>) => `Poin: ${points}`,
  // Words the part of the points that depends on the sum; agency_points_for_one words the part for
  // the payment itself. If every 100 brings 2 points and a payment brings 5, one payment of 300
  // comes to 3 × 2 + 5 = 11.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `Poin untuk setiap ${amount}: ${points}`,
  // Counts a payment whatever its size, so there is no amount to pass.
  agency_points_for_one: ({ points }: Values<'points'>) => `Poin untuk setiap pembayaran: ${points}`,
  agency_what_are_points: 'Apa itu poin?',
  agency_points_meaning:
    'Anda mendapat poin untuk setiap deposit dan penarikan yang Anda bantu: sebagian untuk jumlahnya, sebagian untuk pembayarannya. Poin menentukan peringkat Anda di antara para agen.',
  agency_by_day: 'Hari',
  agency_by_week: 'Minggu',
  agency_by_month: 'Bulan',
  agency_no_income: 'Belum ada pendapatan. Pendapatan dimulai dengan transaksi pertama Anda yang selesai.',
  // Withdrawing through another user means selling the token, so what is lacking is a buyer, and
  // the advice is to put up a sell ad of one's own. agency_withdrawal_step_1 shows the same trade
  // from the buying side.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `Belum ada yang membeli ${fiat_token} saat ini. Coba lagi nanti, atau buat sendiri iklan jual ${fiat_token}.`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: 'Verifikasi nomor telepon Anda',
  // Gives the reason for fiat_wallet_verify_phone. It promises that one SMS is enough for this
  // wallet, so it fits only where nothing more is asked for.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) =>
    `Cukup satu SMS, dan Anda bisa memakai dompet ${currency}.`,
  fiat_wallet_verify_documents: 'Verifikasi dengan kartu identitas saja',
};
