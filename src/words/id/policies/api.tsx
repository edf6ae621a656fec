/*
 * Renders the terms for using the API in Indonesian as one long text. The wording sits in a
 * constant list, and the exported function passes that list to LongText, so changing the terms
 * means editing the list alone.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Each entry opens with its heading, followed by one or more paragraphs. The number is typed into
 * the heading, so inserting an entry means renumbering those after it by hand.
 */
const sections: Section[] = [
  [
    '1. Kegunaan API',
    'Dengan kunci API, program Anda sendiri bisa membaca akun Anda, memasang iklan, dan bertransaksi untuk Anda. Apa pun yang dilakukan sebuah program dengan kunci Anda dianggap dilakukan oleh Anda.',
  ],
  [
    '2. Kunci Anda',
    'Jangan taruh kunci di kode yang bisa dibaca orang lain. Beri setiap program kuncinya sendiri, dan cabut kunci yang tidak Anda pakai lagi. Sebuah kunci bisa melakukan semua yang bisa Anda lakukan.',
    'Jika sebuah kunci mungkin sudah bocor, segera cabut di Pengaturan.',
  ],
  [
    '3. Pemakaian wajar',
    'Patuhi batas yang tercantum di dokumentasi. Program yang mengirim terlalu banyak permintaan akan diperlambat, dan diblokir jika terus berlanjut.',
  ],
  [
    '4. Yang tidak diperbolehkan',
    'Anda tidak boleh memakai API untuk menyalin data orang lain, menggerakkan harga dengan pesanan yang tidak ingin Anda penuhi, menghindari pemeriksaan identitas atau batas, atau menjual akses ke kunci Anda.',
  ],
  [
    '5. Perubahan dan gangguan',
    'API dapat berubah. Jika memungkinkan, kami memberi tahu Anda lebih dulu tentang perubahan yang bisa mengganggu program Anda. API juga bisa berhenti sementara untuk pemeliharaan, dan program Anda harus bisa menghadapinya.',
  ],
  ['6. Ketentuan lain', 'Ketentuan Layanan dan kebijakan transaksi P2P berlaku untuk semua yang dilakukan lewat API.'],
];

/**
 * Takes no values; the list is built once when the module loads and shared by each call.
 */
export const api_terms_of_service = () => <LongText sections={sections} />;
