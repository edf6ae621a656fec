/*
 * Supplies the Indonesian terms of service as twelve numbered sections and renders them through
 * LongText. The data flows one way: a constant array of headings and paragraphs goes into the
 * component, and the exported function returns the resulting element. The array is private to the
 * module, which is why the policy files next to it can use the same constant name without
 * clashing. The text takes no parameters, so figures and time limits in it are fixed wording.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Order inside a section matters: heading first, then paragraphs. Sections 4 and 5 state the life
 * of the coin lock: locked before the buyer pays, released when the seller confirms, returned on
 * cancellation, and decided by customer service in a complaint. The trading policy gives advice
 * built on that same sequence, so the two texts need to change together. The 30 days in section 10
 * is plain text with no link to a setting, so it has to be edited by hand if the closing period
 * changes.
 */
const sections: Section[] = [
  [
    '1. Cakupan ketentuan ini',
    'Ketentuan ini adalah perjanjian antara Anda dan Vantorix untuk situs web, aplikasi ponsel, dan semua yang Anda lakukan dengannya. Dengan membuka akun, Anda menyetujuinya.',
    'Vantorix adalah pasar. Anda membeli dan menjual koin dengan orang lain dan, di beberapa negara, dengan kami. Kami mengunci koin dalam setiap transaksi sampai pembayaran dikonfirmasi, menjaga dompet Anda, dan menyelesaikan komplain.',
  ],
  [
    '2. Siapa yang boleh memakai Vantorix',
    'Anda harus sudah dewasa menurut hukum di tempat tinggal Anda, dan di sana diizinkan memiliki serta memperdagangkan koin. Setiap orang boleh punya satu akun, atas namanya sendiri.',
    'Kami dapat meminta Anda memverifikasi identitas sebelum bertransaksi, deposit, atau menarik, dan sekali lagi nanti jika hukum atau keamanan akun Anda memerlukannya.',
  ],
  [
    '3. Akun Anda',
    'Jangan berikan akses ke email, aplikasi autentikator, dan perangkat Anda kepada siapa pun. Siapa pun yang memegangnya bisa memindahkan uang Anda. Jika salah satunya hilang atau mungkin dikuasai orang lain, segera kunci akun Anda di Pengaturan, lalu hubungi layanan pelanggan.',
    'Kami tidak pernah meminta tautan masuk atau kode Anda, baik lewat telepon maupun chat.',
  ],
  [
    '4. Transaksi',
    'Jika memasang iklan, Anda terikat padanya, sesuai batas dan ketentuannya. Koin penjual dikunci sebelum pembeli membayar. Koin itu diserahkan kepada pembeli saat penjual mengonfirmasi pembayaran, dan kembali kepada penjual jika transaksi dibatalkan.',
    'Bayar hanya dari rekening atas nama Anda sendiri, dan hanya ke rekening yang tertera di transaksi. Tandai transaksi sebagai sudah dibayar hanya setelah Anda membayar, dan konfirmasi pembayaran hanya setelah uangnya masuk.',
    'Setelah koin diserahkan, Anda tidak bisa mendapatkannya kembali.',
  ],
  [
    '5. Komplain',
    'Kedua pihak bisa mengajukan komplain. Layanan pelanggan kami lalu memeriksa catatan pembayaran, chat, dan bukti dari kedua pihak, dan memutuskan siapa yang mendapat koin yang terkunci. Mohon jawab sebelum batas waktu dari layanan pelanggan. Jika tidak, kami memutuskan berdasarkan yang ada.',
  ],
  [
    '6. Dompet, deposit, dan penarikan',
    'Kirim koin hanya lewat jaringan yang tertera bersama alamatnya. Koin yang dikirim lewat jaringan lain atau ke alamat yang salah akan hilang, dan kami tidak bisa mengembalikannya.',
    'Setelah dikirim ke jaringannya, penarikan tidak bisa dihentikan. Kami dapat menahan deposit atau penarikan selama kami memeriksa asal uangnya.',
  ],
  [
    '7. Biaya',
    'Anda melihat semua biaya kami sebelum mengonfirmasi. Jaringan dan bank mungkin mengenakan biaya sendiri.',
  ],
  [
    '8. Risiko',
    'Harga koin bergerak cepat, dan uang yang Anda masukkan bisa hilang. Apa pun yang ada di Vantorix bukan nasihat keuangan. Bertransaksilah hanya dengan uang yang siap Anda relakan jika hilang.',
  ],
  [
    '9. Yang tidak diperbolehkan',
    'Anda tidak boleh memakai Vantorix untuk hasil kejahatan, untuk penipuan, atas nama orang lain, untuk menyerang layanan, atau untuk menghindari batasnya. Kami menutup akun yang melakukannya, dan melaporkannya jika diwajibkan hukum.',
  ],
  [
    '10. Menutup akun',
    'Anda bisa menutup akun di Pengaturan. Selesaikan dulu transaksi Anda dan tarik semua uang dan koin: setelah meminta penutupan, Anda mungkin tidak bisa lagi melakukannya. Kami menutupnya 30 hari kemudian. Kami dapat mengunci atau menutup akun yang melanggar ketentuan ini. Yang menjadi milik Anda tetap milik Anda, kecuali pengadilan atau hukum memutuskan lain.',
  ],
  [
    '11. Tanggung jawab kami',
    'Kami berusaha sebaik mungkin menjaga layanan tetap berjalan dan uang Anda tetap aman. Kami tidak bertanggung jawab atas kerugian akibat perubahan harga, pengguna lain, bank, atau jaringan, atau akibat perangkat atau akun yang tidak Anda lindungi.',
  ],
  [
    '12. Perubahan',
    'Jika ada perubahan penting pada ketentuan ini, kami akan meminta Anda membaca dan menyetujuinya lagi. Versi dan tanggalnya tercantum di bagian atas halaman ini.',
  ],
];

/**
 * Each call creates a new element around the same array. Because the array is shared between
 * calls, it should be treated as read-only; a change made to it at run time would show up in later
 * renders.
 */
export const terms_of_service = () => <LongText sections={sections} />;
