/*
 * Holds the Indonesian wording for linking a bank account, so that payments the bank reports can
 * release coins automatically. Fixed texts are plain strings; a text with a gap is a function that
 * takes the missing words by name and returns the finished sentence. Where part of a sentence is
 * bold, the function takes nodes and returns markup, otherwise it returns a string. The English
 * table is imported for its type alone, so it adds nothing at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

/** Bank accounts whose banks tell us of payments that come in. */
export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    'Di iklan Anda, pilih rekening bank yang sudah terhubung. Begitu banknya melaporkan pembayaran, kami menyerahkan koin Anda kepada pembeli. Untuk iklan Anda yang lain, Anda sendiri yang menyerahkan koinnya.',
  p2p_banking_none: 'Anda belum menghubungkan rekening bank.',
  p2p_banking_no_invitation_message: 'Anda belum bisa menghubungkan rekening bank.',
  p2p_banking_not_found_title: 'Rekening bank ini tidak ditemukan. Mungkin sudah tidak terhubung.',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice:
    'Pilih bank Anda. Bank akan meminta izin Anda di halamannya sendiri. Masuklah hanya di sana, jangan pernah di sini.',
  p2p_banking_we_see: 'Kami melihat pembayaran yang masuk: jumlah, waktu, berita, dan pengirim.',
  p2p_banking_we_cannot: 'Kami tidak bisa mengirim uang, mengubah apa pun, atau melihat saldo Anda.',
  p2p_banking_it_ends: 'Izin ini berakhir setelah 90 hari, atau kapan pun Anda mau.',
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `Lanjutkan di ${bankName}`,
  p2p_banking_all_linked: 'Saat ini tidak ada bank lain yang bisa dihubungkan.',

  // How an account stands
  p2p_banking_verification_status: 'Status',
  p2p_banking_account_being_verification: 'Sedang diperiksa',
  p2p_banking_account_pending_verification: 'Menunggu izin Anda',
  p2p_banking_account_succeed_verification: 'Terhubung',
  p2p_banking_account_failed_verification: 'Tidak terhubung',
  p2p_banking_consent_ended: 'Izin berakhir',
  p2p_banking_account_number: 'Nomor rekening',
  p2p_banking_account_holder: 'Pemilik rekening',
  p2p_banking_consent_until: 'Izin Anda berakhir',
  p2p_banking_not_answered:
    'Bank Anda belum memberi tahu kami bahwa Anda mengizinkannya. Lanjutkan di sana, atau mulai lagi.',
  p2p_banking_ended:
    'Izin Anda sudah berakhir. Iklan yang dibayar ke rekening ini ditutup sampai Anda memperpanjangnya.',
  // Expects a date already written out for the reader, without a closing full stop, because the
  // sentence adds one. The wording holds only while the consent still runs; p2p_banking_ended
  // speaks for afterwards.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `Izin Anda berakhir pada ${date}. Perpanjang, dan kami tetap menyerahkan koin Anda kepada pembeli secara otomatis.`,

  // What can be done with it
  p2p_banking_renew: 'Perpanjang izin',
  p2p_banking_withdraw: 'Cabut izin',
  p2p_banking_remove: 'Hapus rekening ini',
  p2p_banking_withdraw_effect:
    'Ini langsung berakhir. Iklan yang dibayar ke rekening ini ditutup, dan Anda sendiri yang menyerahkan koin untuk transaksi yang masih terbuka.',
  auto_bank_accounts_notice_deleting_success: 'Selesai. Bank Anda tidak lagi melaporkan pembayaran kepada kami.',
  // The four asterisks are fixed text and nothing here shortens the number: 1234 shows as
  // ****1234, a longer value would show in full. The hard spaces keep the next word on the same
  // line as the bold part.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      Rekening <VText bold>{bankName}</VText>&nbsp;Anda <VText bold>****{last4DigitAccountNumber}</VText>&nbsp;sudah
      terhubung.
    </VText>
  ),
  // The explanation stands after a full stop, so it has to be a whole sentence with its own
  // capital letter and end mark.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      Rekening <VText bold>{bankName}</VText>&nbsp;Anda gagal dihubungkan. {statusExplanation}
    </VText>
  ),
};
