/*
 * Holds the Lao wording for linking a bank account and letting incoming payments release coins to
 * buyers. Plain entries are strings, while entries with changing parts are functions that receive
 * one object of named values and return a string or markup. The entries share no state and call
 * nothing in one another. The English table is imported as a type only, so it shapes the keys
 * without being loaded when this module runs.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

/** Bank accounts whose banks tell us of payments that come in. */
export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    'ເລືອກບັນຊີທະນາຄານທີ່ເຊື່ອມຕໍ່ໃນປະກາດຂອງທ່ານ, ແລ້ວພວກເຮົາຈະມອບຫຼຽນໃຫ້ຜູ້ຊື້ແທນທ່ານ ເມື່ອທະນາຄານແຈ້ງວ່າເງິນເຂົ້າ. ສຳລັບປະກາດອື່ນ, ທ່ານຕ້ອງມອບຫຼຽນດ້ວຍຕົນເອງ.',
  p2p_banking_none: 'ທ່ານຍັງບໍ່ໄດ້ເຊື່ອມຕໍ່ບັນຊີທະນາຄານ.',
  p2p_banking_no_invitation_message: 'ທ່ານຍັງເຊື່ອມຕໍ່ບັນຊີທະນາຄານບໍ່ໄດ້.',
  p2p_banking_not_found_title: 'ບໍ່ພົບບັນຊີທະນາຄານນີ້. ມັນອາດບໍ່ໄດ້ເຊື່ອມຕໍ່ແລ້ວ.',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice:
    'ເລືອກທະນາຄານຂອງທ່ານ. ທະນາຄານຈະຂໍອະນຸຍາດຈາກທ່ານໃນໜ້າຂອງທະນາຄານເອງ. ເຂົ້າສູ່ລະບົບຂອງທະນາຄານຢູ່ບ່ອນນັ້ນເທົ່ານັ້ນ, ບໍ່ແມ່ນຢູ່ນີ້.',
  p2p_banking_we_see: 'ພວກເຮົາເຫັນເງິນທີ່ເຂົ້າ: ຈຳນວນ, ເວລາ, ເນື້ອໃນ ແລະ ຜູ້ໂອນ.',
  p2p_banking_we_cannot: 'ພວກເຮົາໂອນເງິນບໍ່ໄດ້, ປ່ຽນຫຍັງບໍ່ໄດ້ ແລະ ເບິ່ງຍອດເງິນຂອງທ່ານບໍ່ໄດ້.',
  p2p_banking_it_ends: 'ມັນຈະສິ້ນສຸດຫຼັງ 90 ມື້ ຫຼື ເມື່ອໃດກໍໄດ້ທີ່ທ່ານຕ້ອງການ.',
  // The bank's name goes in exactly as given, after the words for "continue at".
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `ສືບຕໍ່ຢູ່ ${bankName}`,
  p2p_banking_all_linked: 'ຕອນນີ້ບໍ່ມີທະນາຄານອື່ນທີ່ທ່ານເຊື່ອມຕໍ່ໄດ້.',

  // How an account stands
  p2p_banking_verification_status: 'ສະຖານະ',
  p2p_banking_account_being_verification: 'ກຳລັງກວດ',
  p2p_banking_account_pending_verification: 'ລໍຖ້າການອະນຸຍາດຂອງທ່ານ',
  p2p_banking_account_succeed_verification: 'ເຊື່ອມຕໍ່ແລ້ວ',
  p2p_banking_account_failed_verification: 'ບໍ່ໄດ້ເຊື່ອມຕໍ່',
  p2p_banking_consent_ended: 'ການອະນຸຍາດສິ້ນສຸດແລ້ວ',
  p2p_banking_account_number: 'ເລກບັນຊີ',
  p2p_banking_account_holder: 'ເຈົ້າຂອງບັນຊີ',
  p2p_banking_consent_until: 'ການອະນຸຍາດສິ້ນສຸດ',
  p2p_banking_not_answered: 'ທະນາຄານຍັງບໍ່ໄດ້ບອກພວກເຮົາວ່າທ່ານອະນຸຍາດ. ສືບຕໍ່ຢູ່ບ່ອນນັ້ນ ຫຼື ເລີ່ມໃໝ່.',
  p2p_banking_ended: 'ການອະນຸຍາດຂອງທ່ານສິ້ນສຸດແລ້ວ. ປະກາດທີ່ຮັບເງິນເຂົ້າບັນຊີນີ້ຈະປິດໄວ້ ຈົນກວ່າທ່ານຈະຕໍ່ອາຍຸ.',
  // The date lands inside a sentence, after the Lao word for a calendar date, so it must arrive
  // already formatted for the reader.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `ການອະນຸຍາດຂອງທ່ານສິ້ນສຸດວັນທີ ${date}. ຕໍ່ອາຍຸ ແລ້ວພວກເຮົາຈະມອບຫຼຽນໃຫ້ຜູ້ຊື້ແທນທ່ານອັດຕະໂນມັດຕໍ່ໄປ.`,

  // What can be done with it
  p2p_banking_renew: 'ຕໍ່ອາຍຸການອະນຸຍາດ',
  p2p_banking_withdraw: 'ຍົກເລີກການອະນຸຍາດ',
  p2p_banking_remove: 'ເອົາບັນຊີນີ້ອອກ',
  p2p_banking_withdraw_effect: 'ຈະສິ້ນສຸດທັນທີ. ປະກາດທີ່ຮັບເງິນເຂົ້າບັນຊີນີ້ຈະປິດ ແລະ ທ່ານຕ້ອງມອບຫຼຽນຂອງການຊື້ຂາຍທີ່ເປີດຢູ່ດ້ວຍຕົນເອງ.',
  auto_bank_accounts_notice_deleting_success: 'ສຳເລັດ. ທະນາຄານຂອງທ່ານຈະບໍ່ແຈ້ງເງິນເຂົ້າໃຫ້ພວກເຮົາອີກ.',
  // The four stars are written here, so pass just the last digits: 6789 shows as ****6789. The
  // &nbsp; that starts the last text line keeps a gap there, because JSX drops ordinary spaces at
  // a line's start.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      ບັນຊີ <VText bold>{bankName}</VText>&nbsp;ເລກທີ <VText bold>****{last4DigitAccountNumber}</VText>
      &nbsp;ຂອງທ່ານເຊື່ອມຕໍ່ແລ້ວ.
    </VText>
  ),
  // The explanation follows a full stop, so it should read as a sentence of its own.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      ເຊື່ອມຕໍ່​ບັນຊີ <VText bold>{bankName}</VText> ຂອງທ່ານ​ບໍ່ໄດ້. {statusExplanation}
    </VText>
  ),
};
