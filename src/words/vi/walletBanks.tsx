/*
 * Holds the Vietnamese texts for linking a bank account to P2P ads: what is asked before the user
 * goes to the bank, how the link stands, and how consent is renewed, withdrawn or removed. Most
 * entries are fixed strings, and the few that vary take named parts and place them unchanged. The
 * two results of a verification return markup so that the bank's name stands out in bold.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

/**
 * The 90 days of consent are written into the text, not passed in, so a different period has to be
 * entered here by hand.
 */
export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    'Khi quảng cáo của bạn dùng một tài khoản ngân hàng đã liên kết, chúng tôi mở khóa coin cho người mua giúp bạn khi ngân hàng đó báo đã nhận tiền. Với các quảng cáo khác, bạn tự mở khóa coin.',
  p2p_banking_none: 'Bạn chưa liên kết tài khoản ngân hàng nào.',
  p2p_banking_no_invitation_message: 'Bạn chưa thể liên kết tài khoản ngân hàng.',
  p2p_banking_not_found_title: 'Không tìm thấy tài khoản ngân hàng này. Có thể tài khoản không còn được liên kết.',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice:
    'Chọn ngân hàng của bạn. Ngân hàng sẽ hỏi bạn trên trang của họ. Bạn chỉ đăng nhập ở đó, không bao giờ ở đây.',
  p2p_banking_we_see: 'Chúng tôi thấy các khoản tiền đến: số tiền, thời gian, nội dung và người gửi.',
  p2p_banking_we_cannot: 'Chúng tôi không thể chuyển tiền, thay đổi bất cứ điều gì hay xem số dư của bạn.',
  p2p_banking_it_ends: 'Sự đồng ý hết hạn sau 90 ngày, hoặc kết thúc bất cứ lúc nào bạn muốn.',
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `Tiếp tục tại ${bankName}`,
  p2p_banking_all_linked: 'Hiện không còn ngân hàng nào khác để liên kết.',

  // How an account stands
  p2p_banking_verification_status: 'Trạng thái',
  p2p_banking_account_being_verification: 'Đang kiểm tra',
  p2p_banking_account_pending_verification: 'Đang chờ bạn đồng ý',
  p2p_banking_account_succeed_verification: 'Đã liên kết',
  p2p_banking_account_failed_verification: 'Chưa liên kết được',
  p2p_banking_consent_ended: 'Đã hết hạn đồng ý',
  p2p_banking_account_number: 'Số tài khoản',
  p2p_banking_account_holder: 'Chủ tài khoản',
  p2p_banking_consent_until: 'Hết hạn đồng ý',
  p2p_banking_not_answered: 'Ngân hàng chưa báo rằng bạn đã cho phép. Hãy tiếp tục ở đó hoặc bắt đầu lại.',
  p2p_banking_ended:
    'Sự đồng ý của bạn đã hết hạn. Quảng cáo nhận tiền vào tài khoản này tạm đóng đến khi bạn gia hạn.',
  // Takes a ready-formatted date after 'vào': '05/03' gives 'hết hạn vào 05/03.' It's a warning
  // ahead of time; once consent is over, p2p_banking_ended says so.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `Sự đồng ý của bạn hết hạn vào ${date}. Hãy gia hạn để chúng tôi tiếp tục tự động chuyển coin cho người mua.`,

  // What can be done with it
  p2p_banking_renew: 'Gia hạn',
  p2p_banking_withdraw: 'Rút lại sự đồng ý',
  p2p_banking_remove: 'Xóa tài khoản này',
  p2p_banking_withdraw_effect:
    'Có hiệu lực ngay. Quảng cáo nhận tiền vào tài khoản này sẽ đóng, và bạn tự xác nhận tiền đến trong các giao dịch đang mở.',
  auto_bank_accounts_notice_deleting_success: 'Xong. Ngân hàng không còn báo cho chúng tôi về tiền đến nữa.',
  // The four asterisks are fixed text and nothing is cut off here, so the caller must pass just
  // the last four digits; a whole number would be shown in full. '1234' appears as '****1234'. The
  // non-breaking space keeps the bank's name and the masked number from being split across two
  // lines.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      Đã liên kết tài khoản <VText bold>{bankName}</VText>&nbsp;<VText bold>****{last4DigitAccountNumber}</VText>.
    </VText>
  ),
  // The explanation follows a full stop, so it should be a sentence with its own capital and
  // ending. With nothing to explain, the first sentence still stands alone.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      Không liên kết được tài khoản <VText bold>{bankName}</VText>. {statusExplanation}
    </VText>
  ),
};
