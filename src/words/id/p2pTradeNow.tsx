/*
 * Puts into Indonesian what buyer and seller read while a trade runs: titles, the next step,
 * warnings, time limits, and the questions before a final action. The table decides nothing; the
 * caller picks the key for the reader's side and the trade's state, then passes the values.
 * Payments from a wallet, to a bank that reports them, and by gift card have variants of their
 * own, because what the reader must do differs. Functions whose text names a button return JSX
 * with a ButtonName and the other texts are strings, so the caller must be able to show both.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * Values shared by the status texts, of which an entry takes out just those it uses. The partner
 * is the other side as the reader sees it: the seller in a buyer's text, the buyer in a seller's.
 * Entries that need a card, a code or a name declare their own Values.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/** What goes on in a trade at this moment, by who reads it and where the trade stands. */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'Jangan bayar dulu',
  trade_title_buyer_stopped: 'Jangan bayar',
  trade_title_buyer_aborted: 'Transaksi ini tidak jadi dimulai',
  trade_title_buyer_awaiting_fiat: 'Tambah saldo dompet Anda',
  trade_title_buyer_aborted_fiat: 'Transaksi ini tidak jadi dimulai',
  // The only function among the trade_title_ entries, so code that shows titles has to cope with
  // both forms. With "0.01 BTC" it reads "Deposit 0.01 BTC yang Anda jual".
  trade_title_seller_awaiting: ({ coin }: Facts) => `Deposit ${coin} yang Anda jual`,
  trade_title_seller_aborted: 'Transaksi ini tidak jadi dimulai',
  trade_title_seller_awaiting_fiat: 'Menunggu uang dari pembeli',
  trade_title_seller_paid: 'Periksa apakah Anda sudah dibayar',
  trade_title_seller_card_given: 'Tukarkan kartu hadiahnya',
  trade_title_seller_aborted_fiat: 'Transaksi ini tidak jadi dimulai',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} masih harus mendepositkan ${coin}. Begitu koinnya terkunci untuk Anda, kami tunjukkan cara membayarnya.`,
  // There is no separate step to pay here: once the seller's deposit is in, the coin arrives and
  // the money leaves the wallet at once. That is why the buyer is told to keep enough available
  // until then.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner} masih harus mendepositkan ${coin}. Begitu masuk, Anda langsung menerimanya, dan ${money} dipotong dari dompet Anda. Pastikan saldo yang tersedia cukup saat itu.`,
  // The coin was never locked, so nothing is held against a payment. The text gives that as the
  // reason not to pay.
  trade_now_buyer_aborted: ({ coin }: Facts) => `${coin} belum pernah terkunci untuk Anda, jadi jangan bayar apa pun.`,
  // Two things must hold when the money arrives: the balance covers the price and the seller still
  // has the coin. The coin is not promised to the buyer before that, hence "asalkan" (provided
  // that).
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `Anda membayar ${money} dari dompet, tetapi saldo yang tersedia belum cukup. Begitu cukup, Anda menerima ${coin}, asalkan ${partner} masih memilikinya saat itu.`,
  trade_now_buyer_aborted_fiat:
    'Kami tidak mengambil apa pun dari dompet Anda. Jika Anda sudah mengirim deposit, uangnya akan masuk ke dompet itu.',
  // Takes no values. "Jumlah ini" (this amount) and "di bawah" (below) point at an amount and an
  // account that the page has to show around the text.
  trade_now_buyer_unpaid: () => (
    <VText>
      Kirim tepat sejumlah ini ke rekening di bawah, lalu tekan <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // A reopened trade may already have been paid, so the text first tells a buyer who has paid not
  // to pay again and only then speaks to one who has not. Keep that order, or someone may pay
  // twice.
  trade_now_buyer_reopened: () => (
    <VText>
      Jika Anda sudah membayar, jangan bayar lagi: cukup tekan <ButtonName of="trade_mark_as_paid" />. Jika belum, bayar
      dulu tepat sejumlah ini.
    </VText>
  ),
  // The terms come before the payment details, so this belongs to a state in which the account is
  // not yet shown.
  trade_now_buyer_terms: ({ partner }: Facts) =>
    `Baca dulu ketentuan dari ${partner}. Setelah itu, kami tunjukkan cara membayarnya.`,
  trade_now_buyer_to_confirm: 'Isi dulu formulir di bawah. Setelah itu, kami tunjukkan cara membayarnya.',
  // Word for word the same as trade_now_buyer_unpaid under a second key. Edit both if they are to
  // stay alike.
  trade_now_buyer_picked: () => (
    <VText>
      Kirim tepat sejumlah ini ke rekening di bawah, lalu tekan <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_pickable:
    'Setujui hanya jika Anda bisa mengirim jumlah ini sekarang juga. Setelah itu, kami tunjukkan ke mana Anda harus membayar.',
  // Covers the buyer who paid before the stop as well as the one who did not. The button is
  // trade_paid_already, labelled by the next entry, not the usual trade_mark_as_paid, and it has
  // to be pressed before the time runs out.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      Kami telah menghentikan transaksi ini dengan {partner}, jadi Anda tidak perlu membayar apa pun. Sudah telanjur
      membayar? Tekan <ButtonName of="trade_paid_already" /> sebelum waktu habis, dan layanan pelanggan kami akan
      memutuskan.
    </VText>
  ),
  trade_paid_already: 'Saya sudah telanjur membayar',
  trade_now_buyer_unpicked: 'Koinnya tidak lagi terkunci untuk Anda, jadi jangan bayar apa pun.',
  // The wait ends in one of two ways: the seller finds the money and hands over the coin, or the
  // time runs out and customer support looks into it. The buyer should keep the receipt until
  // then.
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} perlu memeriksa apakah uangnya sudah masuk, lalu menyerahkan ${coin} kepada Anda. Simpan bukti transfer Anda sampai saat itu. Jika waktu habis lebih dulu, layanan pelanggan kami akan memeriksanya.`,
  // While support is deciding, the coin goes to neither side. The chat is where its questions are
  // asked and answered.
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `Layanan pelanggan kami sedang memeriksa transaksi ini dan akan memutuskan. Sampai saat itu, ${coin} tetap terkunci. Jika ada pertanyaan dari mereka, jawab di chat.`,
  trade_now_buyer_released: ({ coin }: Facts) => `${coin} sudah menjadi milik Anda.`,
  // The coin goes on to the shop only if that payment is still open. The "Jika" (if) keeps the
  // sentence true when the payment has closed in the meantime.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) =>
    `${coin} sudah masuk. Jika pembayaran Anda ke toko masih terbuka, kami memakainya untuk itu.`,
  // Same pattern as for a shop, with an investment that still waits for the coin as the condition.
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `${coin} sudah masuk. Jika investasi Anda masih menunggunya, kami memakainya untuk itu.`,
  // Says that support found the payment, so the buyer can tell this ending from an ordinary
  // release by the seller.
  trade_now_buyer_decided_released: ({ coin }: Facts) =>
    `Layanan pelanggan kami menemukan pembayaran Anda. ${coin} sudah menjadi milik Anda.`,
  // A decision against the buyer does not rule out that money was sent, so the text still gives a
  // way to claim it: send the receipt to support.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `Layanan pelanggan kami memutuskan untuk mengembalikan ${coin} ke ${partner}. Jika Anda sudah membayar dan uang Anda belum kembali, kirim bukti transfernya ke layanan pelanggan kami.`,
  // Not paying comes first, because the coin is already back with the seller and a late payment
  // would have nothing held against it.
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) =>
    `Jangan bayar apa pun untuk transaksi ini. ${coin} sudah dikembalikan ke ${partner}.`,
  // What came too late is the buyer's confirmation, not necessarily the payment. A buyer who paid
  // but did not say so can end up here too.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `Waktu habis sebelum Anda mengonfirmasi pembayaran, jadi ${coin} dikembalikan ke ${partner}. Jangan bayar apa pun untuk transaksi ini.`,

  // Gives the order that protects the seller's partner: deposit, lock, then payment. The amount
  // and the address are expected on the page beside the text.
  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `Kirim jumlah ini ke alamat di bawah. Kami akan menguncinya, lalu ${partner} membayar Anda.`,
  // The opposite of the entry above: the wallet already covers the sale, so sending more is ruled
  // out first. The button is a fallback for when the start is slow.
  trade_now_seller_covered: () => (
    <VText>
      Saldo di dompet Anda sekarang cukup, jadi jangan kirim apa pun. Jika transaksi tidak segera dimulai, tekan{' '}
      <ButtonName of="trade_try_start" />.
    </VText>
  ),
  // Also covers coins still on their way when the trade ends: they arrive in the seller's wallet,
  // not in the trade.
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `${coin} tetap milik Anda. Jika Anda sudah mengirimnya ke alamat transaksi ini, koinnya akan masuk ke dompet Anda.`,
  // The seller's view of trade_now_buyer_awaiting_fiat. The coin stays the seller's while the
  // buyer tops up, and the trade goes through only if it is still there then.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} masih harus menambah saldo dompetnya. Anda dibayar begitu saldonya ada, asalkan Anda masih memiliki ${coin} saat itu. Sampai saat itu, ${coin} tetap milik Anda.`,
  trade_now_seller_aborted_fiat: ({ coin }: Facts) =>
    `Anda tidak menerima pembayaran, dan kami tidak mengambil ${coin} dari Anda.`,
  // The coin waits for a confirmation by the seller or by support. The same sentence returns in
  // the reopened, picked and gift card entries for the seller, so change them together.
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} harus mengirim jumlah ini kepada Anda. ${coin} Anda baru diserahkan kepadanya setelah Anda atau layanan pelanggan kami mengonfirmasi pembayarannya.`,
  // Says "mungkin" (perhaps), since reopening a trade does not show that money was sent.
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner} membuka lagi transaksi ini dan mungkin sudah membayar. ${coin} Anda baru diserahkan kepadanya setelah Anda atau layanan pelanggan kami mengonfirmasi pembayarannya.`,
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} sudah setuju dan sedang mengirim jumlah ini kepada Anda. ${coin} Anda baru diserahkan kepadanya setelah Anda atau layanan pelanggan kami mengonfirmasi pembayarannya.`,
  // The buyer has not agreed yet, so both steps lie ahead: agree, then pay. Once they have agreed,
  // trade_now_seller_picked fits instead.
  trade_now_seller_pickable: ({ partner }: Facts) =>
    `${partner} harus menyetujui transaksi dulu, lalu mengirim jumlah ini kepada Anda.`,
  // The return of the coin has one exception, a buyer who has already paid. Do not shorten this to
  // a plain promise that it comes back.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `Kami telah menghentikan transaksi ini dan meminta ${partner} untuk tidak membayar. ${coin} Anda kembali ke dompet Anda, kecuali jika ${partner} sudah membayar.`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `${coin} Anda sudah kembali ke dompet.`,
  // The buyer's statement is not proof. The seller should see exactly this amount before
  // confirming: if 1,000,000 is due, 990,000 does not count. "Rekening atau akun" covers bank
  // accounts and other kinds.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} menyatakan sudah mengirim uangnya. Periksa rekening atau akun tempat Anda dibayar, dan konfirmasi hanya setelah Anda melihat tepat jumlah ini di sana. Jika waktu habis lebih dulu, layanan pelanggan kami akan memeriksanya.`,
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `Layanan pelanggan kami sedang memeriksa transaksi ini dan akan memutuskan. Sampai saat itu, ${coin} Anda tetap terkunci. Jika Anda belum dibayar, tulis di chat, dan jawab pertanyaan tim kami di sana.`,
  trade_now_seller_released: ({ partner, coin }: Facts) =>
    `Uangnya sudah Anda terima, dan ${coin} sudah diterima ${partner}.`,
  // Support's finding settles the trade even when the seller has seen no money, so the last
  // sentence tells the seller where to object.
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `Layanan pelanggan kami menemukan pembayarannya, jadi ${coin} sudah diterima ${partner}. Jika pembayaran itu belum Anda terima, hubungi layanan pelanggan kami.`,
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `Layanan pelanggan kami memutuskan untuk mengembalikan ${coin} Anda ke dompet. Jika Anda sudah dibayar, beri tahu layanan pelanggan kami.`,
  // The coin is back, yet a payment may still have come in. The seller is asked to report it, so
  // that the buyer's money is not simply kept.
  trade_now_seller_cancelled: ({ coin }: Facts) =>
    `${coin} Anda sudah kembali ke dompet. Jika ternyata Anda sudah dibayar, beri tahu layanan pelanggan kami.`,
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} tidak mengonfirmasi pembayaran tepat waktu, jadi ${coin} Anda sudah kembali ke dompet. Jika ternyata Anda sudah dibayar, beri tahu layanan pelanggan kami.`,
  trade_now_withdrawer_unpaid:
    'Lihat penarikan Anda untuk langkah berikutnya. Jika ternyata Anda sudah dibayar lewat transaksi ini, beri tahu layanan pelanggan kami.',
  // The reader is selling as part of a withdrawal, so the next step is found there and not in this
  // trade. The label for the way there is trade_see_withdrawal.
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `Kami sudah menghentikan transaksi ini dan meminta ${partner} untuk tidak membayar. Lihat penarikan Anda untuk langkah berikutnya.`,
  trade_see_withdrawal: 'Lihat penarikan Anda',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: 'Uangnya sudah masuk',
  trade_title_paid_to_bank: 'Menunggu kabar dari bank',
  // Adds two demands to the usual instruction: the given transfer message and an account in the
  // buyer's own name. The bank's report then brings the coin, without a check by the seller. The
  // {' '} after the partner is needed because JSX drops the line break that follows.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      Kirim tepat sejumlah ini ke rekening di bawah, dengan berita transfer yang tertera dan dari rekening atas nama
      Anda sendiri. Lalu tekan <ButtonName of="trade_mark_as_paid" />. Anda menerima {coin} begitu bank {partner}{' '}
      memberi tahu kami tentang pembayaran Anda.
    </VText>
  ),
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `Anda menerima ${coin} begitu bank ${partner} memberi tahu kami tentang pembayaran Anda. Simpan bukti transfer Anda sampai saat itu.`,
  // The payment is reported but the coin is not there yet, so the text promises it within seconds
  // and does not call it received.
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `Bank ${partner} sudah memberi tahu kami tentang pembayaran Anda. ${coin} menjadi milik Anda dalam beberapa detik.`,
  // Nothing is asked of the seller: the bank's report alone leads to the release.
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} harus mengirim jumlah ini kepada Anda. Begitu bank Anda melaporkannya, kami menyerahkan ${coin} kepada pembeli untuk Anda.`,
  // Leaves two ways to the release, the bank's report or the seller's own hand once exactly this
  // amount is in the account. The second helps when the report is slow.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} menyatakan sudah mengirim uangnya. Kami menyerahkan ${coin} kepada pembeli begitu bank Anda melaporkannya. Jika sebelum itu Anda sudah melihat tepat jumlah ini di rekening, Anda bisa menyerahkannya sendiri.`,
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `Bank Anda sudah melaporkan tepat jumlah ini. ${partner} menerima ${coin} dalam beberapa detik.`,
  // The match is uncertain, so "Jika benar" (if so) limits the advice to a buyer who did send
  // money. Its main point is to prevent a second payment.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      {partner} sudah menerima pembayaran yang mungkin dari Anda. Jika benar, jangan kirim uang lagi: tekan{' '}
      <ButtonName of="trade_mark_as_paid" />, dan tanyakan kepada {partner} di chat.
    </VText>
  ),
  // The same uncertain match after the trade has ended. The button is therefore trade_reopen, and
  // support is the way out when reopening is no longer possible.
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      {partner} sudah menerima pembayaran yang mungkin dari Anda. Jika benar, jangan kirim uang lagi: tekan{' '}
      <ButtonName of="trade_reopen" />. Jika sudah tidak bisa, hubungi layanan pelanggan kami.
    </VText>
  ),
  // The order counts: the seller asks, the buyer confirms here, and then the seller decides. An
  // uncertain report does not release the coin by itself.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `Bank Anda melaporkan pembayaran yang mungkin dari ${partner}, jadi tanyakan kepadanya di chat. Setelah ia mengonfirmasi di sini bahwa ia sudah membayar, Anda memutuskan apakah ia mendapat ${coin}.`,
  // Unlike the entry above, the seller can confirm now, but still has to see the exact amount, as
  // the report only may concern this buyer.
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `Bank Anda melaporkan pembayaran yang mungkin dari ${partner}. Periksa rekening bank Anda, dan konfirmasi hanya setelah Anda melihat tepat jumlah ini di sana. Jika waktu habis lebih dulu, layanan pelanggan kami akan memeriksanya.`,
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `Uang ini sudah masuk ke rekening ${partner}. Kami belum yakin bahwa ini pembayaran untuk transaksi ini, jadi ${partner} harus memeriksanya.`,
  similar_vtxes_seller: ({ partner }: Facts) =>
    `Ini mungkin pembayaran dari ${partner}. Cocokkan dengan transaksi ini, dan periksa di rekening Anda.`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `Dari: ${name}`,
  // Compares nothing itself, so show it only when the sender's name differs from the partner's.
  // Shown on a match, it would warn of fraud without cause.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `Ini bukan nama ${partner}, jadi mungkin penipuan. Jika ragu, tanyakan kepada layanan pelanggan kami sebelum menyerahkan koin.`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      Jika Anda sudah mengirim kodenya, jangan kirim kode lain: cukup tekan <ButtonName of="trade_mark_as_paid" />. Jika
      belum, masukkan dulu kodenya di bawah.
    </VText>
  ),
  // The card must be worth the amount shown on the page; neither figure appears in the text
  // itself.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      Masukkan kode kartu hadiah {card} Anda di bawah. Nilai kartunya harus sebesar jumlah ini. Lalu tekan{' '}
      <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // Asks the buyer to agree only with the card already in hand, because the field for the code
  // comes after agreeing.
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `Setujui hanya jika Anda sudah punya kartu hadiah ${card} senilai jumlah ini. Setelah itu, Anda bisa memasukkan kodenya di sini.`,
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner} harus mengirim kode kartu hadiah ${card} senilai jumlah ini kepada Anda. ${coin} Anda baru diserahkan kepadanya setelah Anda atau layanan pelanggan kami mengonfirmasi pembayarannya.`,
  // Redeeming comes before confirming, since a code that was sent is not yet value received. A
  // card due at 500,000 that yields 400,000 should not be confirmed.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner} menyatakan sudah mengirim kode kartu hadiah ${card}. Tukarkan dulu, dan konfirmasi hanya setelah Anda menerima nilai penuhnya.`,
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner} perlu menukarkan kartu hadiahnya, lalu menyerahkan ${coin} kepada Anda. Simpan kartu dan bukti pembeliannya sampai saat itu. Jika waktu habis lebih dulu, layanan pelanggan kami akan memeriksanya.`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) =>
    `Kartu hadiahnya milik Anda, dan ${coin} sudah diterima ${partner}.`,
  // Repeats the code so that the buyer can spot a typing error, and asks about its full value
  // before it goes to the seller.
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `Anda mengirim kode ${code} kepada ${partner}. Apakah nilai kartu hadiah ini penuh ${money}?`,
  trade_card_cancel_not_when_sent: 'Jangan batalkan jika Anda sudah mengirim kodenya.',
  // A code cannot be taken back once it is known: the seller could redeem the card even after a
  // cancellation. The buyer is therefore pointed to a complaint instead.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `Jika Anda sudah mengirim kode yang benar, jangan batalkan: ${partner} masih bisa menukarkan kartu hadiahnya setelah itu. Ajukan komplain, dan layanan pelanggan kami akan membantu Anda.`,
  trade_card_why_unused: 'Apa yang terjadi dengan kartu hadiahnya?',
  trade_card_not_sent: 'Saya tidak pernah mengirim kode yang benar.',
  trade_card_not_redeemed: 'Kodenya belum ditukarkan.',
  // Spoken by the buyer, as a statement to agree to. The money is the full value still on the
  // card, not what the trade may have used.
  trade_card_still_full: ({ money }: Facts) => `Saya sudah memeriksa bahwa nilai kartu hadiahnya masih penuh ${money}`,
  trade_card_payment: 'Pembayaran dengan kartu hadiah',
  trade_card_send_code: 'Kirim kode',
  trade_card_code_sent: ({ code }: Values<'code'>) => `Kode terkirim: ${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `Saya sudah menukarkan kartunya, dan nilainya ${money}`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `${coin} dikunci`,
  trade_buyer_step_money: 'Uang siap',
  trade_buyer_step_accept: 'Anda setuju',
  trade_buyer_step_pay: 'Anda membayar',
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `Anda menerima ${coin}`,

  // Around the coin
  trade_locked_for_you: 'Terkunci untuk Anda',
  // True only once the coin is locked, so it must not appear while the seller still has to
  // deposit.
  trade_buyer_is_safe: ({ partner, coin }: Facts) =>
    `Kami telah mengunci ${coin}, jadi ${partner} tidak bisa mengambilnya kembali saat Anda membayar.`,
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${partner} tidak bisa mengambil kembali ${coin} selama layanan pelanggan kami belum memutuskan.`,
  // When time runs out in this state, support steps in. Before the buyer has confirmed a payment,
  // the coin goes back to the seller instead.
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `${coin} tetap terkunci. Jika pembayaran tidak dikonfirmasi tepat waktu, layanan pelanggan kami turun tangan.`,
  // Just the label: the remaining time is not in the text and has to be shown beside it.
  trade_time_seller_deposits: ({ partner }: Facts) => `Sisa waktu ${partner} untuk mendepositkan koin`,
  trade_time_bank_reports: ({ partner }: Facts) =>
    `Sisa waktu bank ${partner} untuk memberi tahu kami tentang pembayaran Anda`,
  trade_time_own_bank_reports: 'Sisa waktu bank Anda untuk memberi tahu kami tentang pembayaran',
  trade_buyer_time_to_add_money: 'Sisa waktu pembeli untuk menambah saldo',
  trade_buyer_time_to_accept: 'Sisa waktu pembeli untuk menyetujui',
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `${money} sudah ada di dompet Anda. Beli ${coin} dengan uang itu sekarang?`,
  trade_add_money: 'Tambah saldo',
  trade_time_add_money: 'Sisa waktu untuk menambah saldo',
  // Both values arrive ready to read, unit included: "500 USD" and "5 menit" give "Anda mengirim
  // 500 USD. Transaksi selesai dalam 5 menit."
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) =>
    `Anda mengirim ${given}. Transaksi selesai dalam ${time}.`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'Sudah di rekening bank Anda',
  trade_payout_cancelled: 'Kembali ke dompet Anda',
  trade_payout_failed: 'Ditolak, kembali ke dompet Anda',
  trade_payout_on_its_way: 'Dalam perjalanan ke bank Anda',

  // Depositing a coin for a trade
  trade_try_start: 'Periksa sekarang',

  // Questions before something final
  trade_something_wrong: 'Ada masalah?',
  trade_do_not_accept: 'Saya tidak bisa membayar sekarang',
  trade_command_under_way:
    'Ini butuh waktu lebih lama dari biasanya. Kami masih memprosesnya, jadi Anda tidak perlu menekan lagi.',
  trade_keep: 'Jangan batalkan',
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `Anda membeli ${coin} dari ${partner}`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `Anda menjual ${coin} kepada ${partner}`,
  trade_next: ({ partner, money }: Facts) => `Berikutnya: ${partner}, ${money}`,
  trade_not_released: ({ coin }: Facts) => `${coin} belum diserahkan dan masih terkunci.`,
  // The preposition carries the direction: "untuk" for money going to the partner, while the
  // seller's entry below has "dari" for money coming from them.
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} untuk ${partner}`,
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} dari ${partner}`,
  // The count is the number left out, not the total: with 5 trades and 3 shown, pass 2 for "+2
  // lainnya". Zero would read "+0 lainnya".
  trade_open_more: ({ count }: Values<'count'>) => `+${count} lainnya`,
  trade_task_pay: 'Bayar sekarang',
  trade_task_say_paid: 'Konfirmasi bahwa Anda sudah membayar',
  trade_task_release: 'Periksa uang masuk, lalu serahkan koin',
  trade_task_redeem: 'Tukarkan kartu hadiahnya, lalu serahkan koin',
  trade_task_deposit: 'Deposit koin Anda',
  trade_task_prove: 'Tambahkan bukti transfer Anda',
  trade_may_be_old: 'Server kami sedang tidak terhubung, jadi keadaannya mungkin sudah berubah. Kami terus mencoba.',
  trade_not_found: 'Transaksi ini tidak ada di akun Anda. Periksa nomornya.',
  // Names the sum and the account together, so that the buyer checks both before confirming.
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) =>
    `Apakah Anda sudah mengirim ${money} ke ${account}?`,
  trade_cancel_explanation: ({ partner, coin }: Facts) =>
    `${coin} akan dikembalikan ke ${partner}, dan Anda tidak menerima apa pun.`,
  trade_cancel_before_start:
    'Belum ada yang dikunci. Transaksi akan berakhir, dan milik Anda berdua tetap seperti semula.',
  trade_cancel_not_when_paid: 'Jangan batalkan jika Anda sudah mengirim uangnya.',
  // The trade is marked as paid, so cancelling could cost the buyer both money and coin. If the
  // seller has the money, a complaint is the way to go.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `Transaksi ini ditandai sudah dibayar. Jika uang Anda ada pada ${partner}, jangan batalkan. Ajukan komplain, dan layanan pelanggan kami akan membantu Anda.`,
  trade_cancel_in_dispute: ({ partner }: Facts) =>
    `Jika ${partner} sudah dibayar, jangan batalkan. Layanan pelanggan kami sedang memeriksa transaksi ini.`,
  trade_where_is_money: 'Di mana uang Anda sekarang?',
  trade_money_not_sent: 'Di rekening saya. Saya tidak pernah mengirimnya.',
  trade_money_returned: 'Sudah kembali ke rekening saya.',
  trade_see_full_amount: ({ money }: Facts) => `Saya melihat ${money} utuh di sana`,
  // Spoken by the seller, who confirms having searched by the transfer message. The memo must
  // match the one given to the buyer, or the search proves nothing.
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `Saya sudah mencari transfer dengan berita ${memo}`,
  trade_release_question: ({ coin }: Facts) => `Serahkan ${coin} kepada pembeli?`,
  trade_release_later: 'Belum',
  trade_release_confirm: ({ coin }: Facts) => `Serahkan ${coin}`,
  // Belongs before the release, as the last warning: once the coin is with the buyer it cannot be
  // called back.
  trade_release_is_final: ({ partner, coin }: Facts) =>
    `${partner} akan langsung menerima ${coin}. Ini tidak bisa dibatalkan.`,
  // Pairs with the release question: the seller states that the money has been seen in the
  // account, not merely announced by the buyer.
  trade_money_is_there: ({ money }: Facts) =>
    `Saya sudah memeriksa rekening atau akun tempat saya dibayar, dan ${money} sudah masuk`,
  trade_remind_partner: ({ username }: Values<'username'>) => `Ingatkan ${username}`,
  trade_what_happened: 'Apa yang terjadi?',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `Bagaimana transaksi Anda dengan ${user}?`,
  trade_feedback_words: 'Komentar Anda, bisa dibaca semua orang (opsional)',
  trade_feedback_send: 'Kirim',
  survey: 'Survei',
};
