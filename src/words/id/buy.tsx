/*
 * Holds the Indonesian texts for buying and selling: card payments through a partner, quick and
 * one-step trades, and recurring buys. Fixed wording is a plain string, wording with values is a
 * function that takes them by name, and wording with links or bold parts is a function that
 * returns markup. Values go into the sentence as they arrive, so amounts, dates and times must be
 * formatted by the caller. Nothing here keeps state, and the entries can be read or called in any
 * order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * The English table is imported as a type only, so it shapes the check on this object without
 * being loaded by this import. A key's kind matters as well as its name: a caller that reads a
 * string can't use a function in its place.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      Setelah mengonfirmasi, Anda akan diarahkan ke{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>
      &nbsp;untuk membayar.{'\n'}Pembayaran dengan kartu disediakan oleh <VText color="simplex">Simplex</VText>,
      platform terpisah milik pihak ketiga.
    </VText>
  ),
  // JSX drops whitespace around a line break next to a tag, so the explicit space after "Periksa"
  // keeps it from running into the link. The link target differs from the first one only by the
  // argument to cardPartner.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      Jika sudah membayar, Anda akan menerima email dari <VText color="simplex">Simplex</VText> tentang rinciannya.
      Periksa{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        status pembayaran Anda
      </ExternalLink>
    </VText>
  ),
  // The link text names the support desk itself, so the sentence ends inside the link and needs no
  // text after it.
  you_can_contact_simplex: () => (
    <VText>
      Ada pertanyaan? Hubungi{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        layanan pelanggan Simplex
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Beli ${coin_currency}`,
  // The value closes the sentence with no unit added: "BTC" gives "Jual BTC".
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Jual ${coin_currency}`,
  // The money to deposit comes before the coins to buy, the reverse of the parameter order. With
  // "R500" and "0,01 BTC" it reads "Deposit R500 untuk menyelesaikan pesanan beli 0,01 BTC".
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      Deposit <VText bold>{fiat_amount}</VText>&nbsp;untuk menyelesaikan pesanan beli <VText bold>{coin_amount}</VText>
    </VText>
  ),
  // The amount is worded as approximate ("sekitar") because it follows the current price. The full
  // stop stays outside the bold part.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      Deposit koin yang kurang, lalu kembali ke sini untuk menjual. Dengan harga saat ini, Anda akan menerima sekitar{' '}
      <VText bold>{fiat_amount}</VText>.
    </VText>
  ),
  // The number is shown exactly as passed, so any spacing or masking has to happen before the
  // call.
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      Kami sudah mengirim kode ke <VText bold>{userPhoneNumber}</VText>. Masukkan di bawah untuk memverifikasi nomor
      Anda.
    </VText>
  ),
  // The bold part covers "Saldo" and the currency together, so the two read as one name.
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      <VText bold>Saldo {currency}</VText> di dompet Vantorix Anda tidak cukup.
    </VText>
  ),
  // Both values are inserted without bold, unlike the neighbouring texts. A caller that wants
  // emphasis has to pass nodes that carry it.
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      Anda telah deposit {formattedFiatAmount} untuk membeli {coinCurrency}.
    </VText>
  ),
  // Source is named before destination in the sentence, though the parameters list them the other
  // way round. Matching by name keeps the direction of the transfer right.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      Transfer uangnya dari <VText bold>{source}</VText> ke <VText bold>{destination}</VText> untuk menyelesaikan
      pembelian Anda.
    </VText>
  ),
  // "hanya" limits the transfer to one coin, so pass the single coin this transaction accepts.
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Kirim hanya <VText bold>{coin}</VText> untuk transaksi ini.
    </VText>
  ),
  // Promises that a short balance buys nothing and pauses the plan. If the scheduler's behaviour
  // changes, this sentence has to change with it.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `Setiap pembelian dibayar dari dompet ${sourceCoin} Anda. Jika saldonya tidak cukup, tidak ada yang dibeli dan pembelian rutin Anda dijeda.`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'Jual beli koin langsung dengan Vantorix',
  excellent_speed_secured_transaction: 'Selesai dalam hitungan detik, dan Anda memeriksa harganya dulu',
  trade_directly_with_vantorix: 'Bertransaksi langsung dengan Vantorix.',
  vantorix_express_recent_orders: 'Pesanan terakhir',
  no_orders: 'Belum ada pesanan.',
  express_note: 'Anda bertransaksi langsung dengan Vantorix, dalam hitungan detik, dengan saldo di dompet Anda.',
  express_history: 'Riwayat',
  // The no-break space keeps "1" and the coin on one line, as in "Harga beli 1 BTC".
  express_buy_at: ({ coin }: Values<'coin'>) => `Harga beli 1\u00a0${coin}`,
  express_sell_at: ({ coin }: Values<'coin'>) => `Harga jual 1\u00a0${coin}`,
  express_pay: 'Saya mau membayar',
  express_give: 'Saya mau menjual',
  express_get: 'Saya menerima sekitar',
  // The value opens the sentence, so "BTC" gives "BTC Anda sudah kembali ke dompet."
  express_returned: ({ coin }: Values<'coin'>) => `${coin} Anda sudah kembali ke dompet.`,
  // The full stop is added here; pass the amount with its unit but without closing punctuation.
  express_in_wallet: ({ amount }: Values<'amount'>) => `Tersedia: ${amount}.`,
  express_deposit_rest: 'Tidak cukup? Deposit kekurangannya di langkah berikutnya.',
  // The text says the fee is included, so the price passed in must already contain it. Nothing is
  // added here.
  express_price: ({ price }: Values<'price'>) => `${price}, termasuk biaya`,
  // Here the amount is what the buyer spends, as in "Beli seharga R500". The selling text below
  // uses the same parameter name for what is sold, as in "Jual 0,5 BTC".
  express_buy_for: ({ amount }: Values<'amount'>) => `Beli seharga ${amount}`,
  express_sell_amount: ({ amount }: Values<'amount'>) => `Jual ${amount}`,
  express_before_confirm: 'Anda melihat harganya lagi sebelum mengonfirmasi.',
  // Pass a bare, positive number: the percent sign and the words "lebih buruk" are already in the
  // text. 1,5 gives "1,5% lebih buruk", while "1,5%" would show the sign twice.
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `Jumlah ini membuat harganya ${percentage}% lebih buruk. Jumlah yang lebih kecil mendapat harga lebih baik.`,
  express_quota: 'Limit Anda',
  express_quota_day: 'Per 24 jam',
  express_quota_month: 'Per 30 hari',
  express_quota_verify:
    'Ini melebihi jumlah yang bisa Anda transaksikan sebelum kami tahu siapa Anda. Verifikasi identitas Anda untuk menaikkan limit.',
  express_quota_waiting:
    'Ini melebihi jumlah yang bisa Anda transaksikan selama kartu identitas Anda kami periksa. Pilih jumlah yang lebih kecil, atau kembali setelah terverifikasi.',
  express_quota_reached: 'Ini melebihi limit Anda saat ini. Pilih jumlah yang lebih kecil.',
  express_change_amount: 'Ubah jumlah',
  express_price_with_fee: 'Harga, termasuk biaya',
  qbs_document_verification: 'Verifikasi identitas Anda',

  // The card partner's form
  simplex_form_info_title: 'Tentang pembelian ini',
  simplex_seller: 'Penjual',
  // Values are matched by name, so the lower bound comes first although max is listed first: min
  // "R50" and max "R900" give "R50 sampai R900". Nothing checks that min is the smaller.
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `${min} sampai ${max}`,
  simplex_you_pay: 'Anda membayar',
  simplex_you_get: 'Anda menerima',
  simplex_confirm_title: 'Periksa pembelian Anda',
  simplex_email: 'Email Anda',
  limit_amount: 'Limit',
  payment_methods: 'Metode pembayaran',
  what_you_can_do_next: 'Langkah berikutnya',
  back_to_home: 'Kembali ke beranda',

  // Recurring buys
  create_recurring_buy: 'Atur pembelian rutin',
  edit_recurring_buy: 'Ubah pembelian rutin',
  confirm_to_create_recurring_buy_schedule: 'Atur pembelian rutin ini?',
  confirm_to_edit_recurring_buy_schedule: 'Simpan perubahan ini?',
  create_recurring_buy_schedule_success: 'Pembelian rutin Anda sudah diatur.',
  edit_recurring_buy_schedule_success: 'Pembelian rutin Anda sudah diubah.',
  amount_per_period: 'Jumlah setiap kali',
  minimum: 'Minimum:',
  frequency: 'Seberapa sering',
  daily: 'Setiap hari',
  weekly: 'Setiap minggu',
  monthly: 'Setiap bulan',
  day_of_week: 'Hari',
  monday: 'Senin',
  tuesday: 'Selasa',
  wednesday: 'Rabu',
  thursday: 'Kamis',
  friday: 'Jumat',
  saturday: 'Sabtu',
  sunday: 'Minggu',
  local_time: 'waktu setempat Anda',
  recurring_buy_time_warning: 'Pembelian Anda bisa berjalan beberapa menit lewat dari jam itu.',
  recurring_buy_price_note:
    'Setiap pembelian memakai harga pasar pada saat itu. Biaya sudah termasuk dalam jumlahnya dan bisa saja sudah berubah saat itu.',
  buying_history: 'Pembelian sebelumnya',
  recurring_buy_schedule_history_empty: 'Belum ada yang dibeli. Setiap pembelian muncul di sini setelah berjalan.',

  // What a recurring buy does
  recurring_buy_intro:
    'Kami membeli untuk Anda setiap hari, minggu, atau bulan. Anda bisa menjeda atau menghentikannya kapan saja.',
  recurring_buy_none_ongoing: 'Tidak ada pembelian rutin yang berjalan. Yang dijeda ada di "Dijeda".',
  recurring_buy_none_paused: 'Tidak ada pembelian rutin yang dijeda.',
  recurring_buy_none_cancelled: 'Belum ada pembelian rutin yang dihentikan.',
  recurring_buy_coin: 'Koin',
  // A daily plan needs no day, so the time is the only value.
  recurring_buy_every_day: ({ time }: Values<'time'>) => `Setiap hari pukul ${time}`,
  // The day is meant as a weekday name, such as the ones in this table: "Senin" and "09.00" give
  // "Setiap minggu: Senin, 09.00".
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `Setiap minggu: ${day}, ${time}`,
  // Takes the same parameter names as the weekly text, but "tanggal" calls for a day of the month:
  // 15 and "09.00" give "Setiap bulan tanggal 15 pukul 09.00". A weekday name would read wrongly
  // here.
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `Setiap bulan tanggal ${day} pukul ${time}`,
  recurring_buy_next: 'Pembelian berikutnya',
  recurring_buy_spent: 'Dibelanjakan sejauh ini',
  recurring_buy_bought: 'Dibeli sejauh ini',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: 'Berjalan',
  recurring_buy_paused: 'Dijeda',
  recurring_buy_cancelled: 'Dihentikan',
  recurring_buy_pause: 'Jeda',
  recurring_buy_resume: 'Lanjutkan',
  recurring_buy_cancel: 'Hentikan',
  recurring_buy_leave: 'Biarkan saja',
  recurring_buy_pause_question: 'Jeda pembelian rutin ini?',
  recurring_buy_resume_question: 'Lanjutkan pembelian rutin ini?',
  recurring_buy_cancel_question: 'Hentikan pembelian rutin ini?',
  recurring_buy_pause_effect: 'Tidak ada yang dibeli sampai Anda melanjutkannya.',
  recurring_buy_resume_effect: 'Kami membeli lagi mulai tanggal berikutnya. Yang terlewat tidak dibeli belakangan.',
  recurring_buy_cancel_effect:
    'Tidak ada lagi yang dibeli. Yang Anda punya tetap di dompet Anda. Ini tidak bisa dibatalkan.',
  confirm_to_pause_recurring_buy_schedule_success: 'Pembelian rutin Anda dijeda',
  confirm_to_resume_recurring_buy_schedule_success: 'Pembelian rutin Anda berjalan lagi',
  confirm_to_cancel_recurring_buy_schedule_success: 'Pembelian rutin Anda dihentikan',
};
