/*
 * Gives the Thai wording for linking a bank account, from the choice of a bank to the end of the
 * consent. The table is typed against the English one, which is imported as a type and so adds
 * nothing at run time. Fixed texts are plain strings. Texts with a gap are functions that the
 * caller runs with named values, and the two with bold parts return elements instead of a string.
 * No entry reads another, so the caller picks the one that fits the state of the account.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

/** Bank accounts whose banks tell us of payments that come in. */
export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    'เลือกบัญชีธนาคารที่เชื่อมไว้ในประกาศของคุณ แล้วเราจะส่งมอบเหรียญแทนคุณเมื่อธนาคารของบัญชีนั้นแจ้งว่าเงินเข้า ส่วนประกาศอื่น คุณต้องส่งมอบเหรียญเอง',
  p2p_banking_none: 'คุณยังไม่ได้เชื่อมบัญชีธนาคาร',
  p2p_banking_no_invitation_message: 'คุณยังเชื่อมบัญชีธนาคารไม่ได้',
  p2p_banking_not_found_title: 'ไม่พบบัญชีธนาคารนี้ อาจไม่ได้เชื่อมไว้แล้ว',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice: 'เลือกธนาคารของคุณ ธนาคารจะถามคุณบนหน้าของธนาคารเอง ให้เข้าสู่ระบบธนาคารที่นั่นเท่านั้น อย่าทำที่นี่',
  p2p_banking_we_see: 'เราเห็นเงินที่เข้ามา: จำนวน เวลา บันทึกช่วยจำ และผู้โอน',
  p2p_banking_we_cannot: 'เราโอนเงิน เปลี่ยนแปลงอะไร หรือดูยอดคงเหลือของคุณไม่ได้',
  p2p_banking_it_ends: 'สิ้นสุดหลัง 90 วัน หรือเมื่อใดก็ได้ที่คุณต้องการ',
  // The name ends the sentence and goes in as given: "ABC Bank" gives "ไปต่อที่ ABC Bank".
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `ไปต่อที่ ${bankName}`,
  p2p_banking_all_linked: 'ยังไม่มีธนาคารอื่นให้คุณเชื่อมในขณะนี้',

  // How an account stands
  p2p_banking_verification_status: 'สถานะ',
  p2p_banking_account_being_verification: 'กำลังตรวจสอบ',
  p2p_banking_account_pending_verification: 'กำลังรอความยินยอมของคุณ',
  p2p_banking_account_succeed_verification: 'เชื่อมแล้ว',
  p2p_banking_account_failed_verification: 'ไม่ได้เชื่อม',
  p2p_banking_consent_ended: 'ความยินยอมหมดอายุ',
  p2p_banking_account_number: 'เลขที่บัญชี',
  p2p_banking_account_holder: 'ชื่อเจ้าของบัญชี',
  p2p_banking_consent_until: 'ความยินยอมของคุณหมดอายุ',
  p2p_banking_not_answered: 'ธนาคารยังไม่ได้แจ้งเราว่าคุณอนุญาต ให้ไปทำต่อที่ธนาคารหรือเริ่มใหม่',
  p2p_banking_ended: 'ความยินยอมของคุณหมดอายุแล้ว ประกาศที่รับเงินเข้าบัญชีนี้จะปิดอยู่จนกว่าคุณจะต่ออายุ',
  // For a consent that still runs; p2p_banking_ended is the text once it is over. The date must
  // arrive already written for a Thai reader, since nothing here formats it. The space after it
  // also parts the two sentences, as there is no full stop.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `ความยินยอมของคุณจะหมดอายุวันที่ ${date} ต่ออายุเพื่อให้เราส่งมอบเหรียญของคุณโดยอัตโนมัติต่อไป`,

  // What can be done with it
  p2p_banking_renew: 'ต่ออายุความยินยอม',
  p2p_banking_withdraw: 'เพิกถอนความยินยอม',
  p2p_banking_remove: 'นำบัญชีนี้ออก',
  p2p_banking_withdraw_effect: 'มีผลทันที ประกาศที่รับเงินเข้าบัญชีนี้จะปิด และคุณต้องส่งมอบเหรียญของรายการที่เปิดอยู่เอง',
  auto_bank_accounts_notice_deleting_success: 'เสร็จแล้ว ธนาคารของคุณจะไม่แจ้งเงินเข้าให้เราอีก',
  // The four asterisks are fixed text, so the caller must cut the number first: 1234 shows as
  // ****1234, while a whole number would be shown whole. The non-breaking spaces keep the words
  // after each bold part on the same line as it.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      เชื่อมบัญชี <VText bold>{bankName}</VText>&nbsp;เลขที่ <VText bold>****{last4DigitAccountNumber}</VText>&nbsp;ของคุณแล้ว
    </VText>
  ),
  // The explanation follows as a sentence of its own, so it should be worded to stand alone.
  // Without one, the first sentence is still complete.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      เชื่อมบัญชี <VText bold>{bankName}</VText> ของคุณไม่สำเร็จ {statusExplanation}
    </VText>
  ),
};
