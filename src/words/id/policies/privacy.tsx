/*
 * Holds the Indonesian privacy policy as plain data and turns it into markup. The texts sit in one
 * module-level array, built once when the module loads, and the exported function hands that same
 * array to LongText whenever it is called. Nothing is fetched, formatted or filled in here, so a
 * change of policy wording is purely a change of this data.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * In each inner array the first string is the heading and the strings after it are paragraphs;
 * section 4 has one paragraph, section 3 has three. The number is typed into the heading, so
 * inserting or moving a section means renumbering the ones that follow.
 */
const sections: Section[] = [
  [
    '1. Yang kami kumpulkan',
    'Yang Anda berikan kepada kami: alamat email, nama pengguna, nomor telepon, dokumen identitas, rekening pembayaran, serta yang Anda tulis di chat dan kepada layanan pelanggan.',
    'Yang berasal dari pemakaian Vantorix: transaksi, deposit, dan penarikan Anda, perangkat dan alamat IP yang Anda pakai untuk masuk, serta galat di aplikasi.',
  ],
  [
    '2. Mengapa kami membutuhkannya',
    'Untuk menjalankan akun dan transaksi Anda, menjaga uang Anda, mengenali penipuan, menyelesaikan komplain, membantu Anda, dan memenuhi kewajiban hukum sebuah bursa.',
    'Kami mengirim berita dan penawaran khusus hanya jika Anda menyetujuinya. Untuk berhenti menerimanya, gunakan tautan di email tersebut.',
  ],
  [
    '3. Siapa yang melihatnya',
    'Semua orang bisa melihat profil Anda: nama pengguna, nama yang Anda tambahkan, negara, kapan Anda bergabung, apakah Anda sedang online, ulasan, berapa transaksi yang sudah Anda selesaikan, dengan berapa orang, dan seberapa cepat, serta apakah nomor telepon, identitas, dan rekening bank Anda terverifikasi. Mereka juga melihat volume transaksi Anda, kecuali Anda menyembunyikannya.',
    'Lawan transaksi Anda juga melihat yang Anda tulis dan data pembayaran yang diperlukan untuk transaksi.',
    'Perusahaan yang bekerja untuk kami, misalnya yang memeriksa dokumen atau mengirim pesan, hanya mendapat yang diperlukan untuk tugasnya. Pihak berwenang mendapat data jika diwajibkan hukum. Kami tidak menjual data Anda.',
  ],
  [
    '4. Cara kami melindunginya',
    'Data Anda dienkripsi dalam perjalanan ke kami. Dokumen dan rekening pembayaran juga disimpan dalam bentuk terenkripsi, dan hanya orang yang memerlukannya untuk pekerjaannya yang bisa membukanya.',
  ],
  [
    '5. Berapa lama kami menyimpannya',
    'Selama Anda punya akun, dan setelah itu selama hukum mewajibkan kami menyimpan catatan pembayaran dan pemeriksaan identitas. Lalu kami menghapusnya.',
  ],
  [
    '6. Hak Anda',
    'Anda bisa melihat dan memperbaiki data Anda di Pengaturan. Hubungi layanan pelanggan jika Anda ingin salinannya, atau ingin kami menghapus data yang tidak wajib kami simpan.',
  ],
  [
    '7. Cookie',
    'Situs web menyimpan file kecil di browser Anda agar Anda tetap masuk dan bahasa Anda diingat. Kami hanya memakai file yang menghitung kunjungan jika Anda atau hukum mengizinkannya.',
  ],
  ['8. Anak-anak', 'Vantorix untuk orang dewasa. Kami menutup akun anak di bawah umur dan menghapus datanya.'],
];

/**
 * JSX reads a lowercase tag as a built-in element, so this has to be called as a function or given
 * a capitalised alias before it can be used as a tag.
 */
export const privacy_policy = () => <LongText sections={sections} />;
