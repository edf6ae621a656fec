import type { Section } from '@/ui/markup/LongText';

/** On its own, so that a server can read it too. */
export const amlText: Section[] = [
  [
    '1. Tujuan kami',
    'Uang curian, suap, hasil kejahatan lain, dan uang untuk terorisme tidak punya tempat di Vantorix. Kebijakan ini menjelaskan cara kami mencegahnya masuk.',
  ],
  [
    '2. Kami mengenal pelanggan kami',
    'Setiap orang memverifikasi identitasnya sebelum bertransaksi dengan orang lain: nama, tanggal lahir, dokumen resmi, dan foto wajah. Tanpa itu, ada batas untuk membeli dari kami atau menjual kepada kami. Perusahaan juga menyebutkan pemiliknya.',
    'Kami memeriksa pelanggan dalam daftar sanksi resmi, dan memeriksa lebih teliti orang yang memegang jabatan publik tinggi.',
  ],
  [
    '3. Kami memantau pembayaran',
    'Sistem kami menandai jumlah yang tidak biasa, banyak pembayaran kecil berturut-turut, akun yang dipakai lebih dari satu orang, dan koin yang terkait dengan kejahatan yang diketahui. Tim kami lalu memeriksa temuan sistem.',
    'Kami dapat menanyakan asal uang dan menahan pembayaran selama menunggu jawaban Anda. Jika tidak ada jawaban, kami menolak pembayaran itu.',
  ],
  [
    '4. Batas',
    'Berapa banyak Anda bisa bertransaksi, deposit, dan menarik tergantung pada level verifikasi Anda. Batas Anda tercantum di aplikasi.',
  ],
  [
    '5. Kami melaporkan kejahatan',
    'Jika mencurigai adanya kejahatan, kami melaporkannya kepada pihak berwenang. Hukum tidak mengizinkan kami memberi tahu orang yang bersangkutan.',
  ],
  [
    '6. Kami menyimpan catatan',
    'Kami menyimpan catatan pemeriksaan identitas dan pembayaran selama diwajibkan hukum, juga setelah akun ditutup.',
  ],
  [
    '7. Orang-orang kami',
    'Semua orang yang menangani pelanggan atau pembayaran dilatih tentang hal ini setiap tahun. Penanggung jawab kebijakan ini melapor langsung kepada manajemen dan dapat menghentikan pembayaran apa pun.',
  ],
];
