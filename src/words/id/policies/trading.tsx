/*
 * Provides the Indonesian trading rules as practical advice, running from before a trade through
 * buying, selling, chat, cancelling and complaints to advertisements. The sections are constant
 * data passed unchanged to LongText by the exported function. Buyer and seller have separate
 * sections because their duties differ: one marks the payment, the other confirms it.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Sections 2 and 5 depend on each other: an unmarked trade is cancelled when its time runs out,
 * even if the money was sent, and once coins are locked the buyer alone may cancel by hand. Keep
 * both statements in step with each other and with the terms of service.
 */
const sections: Section[] = [
  [
    '1. Sebelum transaksi',
    'Baca ketentuan iklan, batas jumlahnya, dan batas waktu untuk membayar. Buka transaksi hanya jika Anda bisa membayar, atau menyerahkan koin, dalam waktu itu.',
  ],
  [
    '2. Jika Anda membeli',
    'Kirim jumlah yang tepat dalam satu pembayaran, dari rekening atas nama Anda sendiri, dengan berita transfer yang tertera di transaksi. Jangan menyebut koin di dalamnya jika transaksi meminta begitu.',
    'Tandai transaksi sebagai sudah dibayar begitu Anda membayar, dan simpan buktinya. Transaksi yang tidak ditandai tepat waktu akan dibatalkan, walaupun Anda sudah mengirim uangnya. Jika itu terjadi, jangan membayar lagi: segera buka lagi transaksinya. Jika tidak bisa, hubungi layanan pelanggan.',
  ],
  [
    '3. Jika Anda menjual',
    'Periksa rekening bank Anda sendiri sebelum mengonfirmasi. Tangkapan layar, email, atau SMS bukanlah bukti. Pastikan jumlah dan nama pengirimnya cocok dengan transaksi.',
    'Setelah uangnya masuk, segera serahkan koinnya. Jika pengirimnya orang lain, jangan serahkan koinnya. Ajukan komplain, dan layanan pelanggan akan membantu Anda mengembalikan pembayaran itu.',
  ],
  [
    '4. Chat',
    'Bicarakan transaksi hanya di chat transaksi itu sendiri. Kami tidak bisa memeriksa kesepakatan di tempat lain, dan kesepakatan itu tidak berlaku dalam komplain. Jangan pernah membagikan tautan masuk atau kode.',
  ],
  [
    '5. Pembatalan',
    'Setelah koin dikunci, hanya pembeli yang bisa membatalkan transaksi. Jangan pernah membatalkan setelah Anda membayar. Pengguna yang sering membatalkan lebih jarang ditampilkan, atau kehilangan hak memasang iklan.',
  ],
  [
    '6. Komplain',
    'Ajukan komplain jika lawan transaksi tidak menjawab, jumlahnya salah, atau pembayarannya mencurigakan. Siapkan bukti pembayaran dan catatan dari bank Anda, serta video singkat aplikasi bank Anda jika diminta layanan pelanggan.',
    'Siapa pun yang mengirim bukti palsu kalah dalam komplain dan kehilangan akunnya.',
  ],
  [
    '7. Iklan',
    'Pasang harga yang siap Anda bayar atau terima, dan rekening pembayaran milik Anda sendiri. Kami menonaktifkan iklan yang harganya jauh dari harga pasar atau yang ketentuannya melanggar aturan ini.',
  ],
];

/**
 * Needs no arguments or prior setup, since the sections already exist once the module has loaded.
 */
export const trading_policy = () => <LongText sections={sections} />;
