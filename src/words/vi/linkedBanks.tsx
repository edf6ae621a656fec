import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { linkedBanks as english } from '../en/linkedBanks';

/** Bank accounts that we may use or watch, and the bank's codes for them. */
export const linkedBanks: Translated<typeof english> = {
  // Linked bank accounts
  auto_bank_accounts_notice_adding_success: ({ bankName }: Values<'bankName'>) => `Đã thêm tài khoản ${bankName}.`,
  auto_bank_accounts_notice_editting_success: ({ bankName }: Values<'bankName'>) =>
    `Đã cập nhật tài khoản ${bankName}.`,
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      Tài khoản ngân hàng <VText bold>{bankName}</VText>&nbsp;<VText bold>****{last4DigitAccountNumber}</VText>&nbsp;của
      bạn đã được xác minh thành công.
    </VText>
  ),
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    last4DigitAccountNumber,
    statusExplanation,
  }: Nodes<'bankName' | 'last4DigitAccountNumber' | 'statusExplanation'>) => (
    <VText>
      Không xác minh được tài khoản ngân hàng <VText bold>{bankName}</VText>&nbsp;
      <VText bold>****{last4DigitAccountNumber}</VText>&nbsp;của bạn: {statusExplanation}
    </VText>
  ),
  suggested_bank_warning: ({
    bankName,
    currency,
    suggestedBankNamesText,
  }: Values<'bankName' | 'currency' | 'suggestedBankNamesText'>) =>
    `Các đối tác ${currency} hỗ trợ ${bankName} hiện đều đang bận. Vui lòng thử ngân hàng khác: ${suggestedBankNamesText}. Cảm ơn bạn đã kiên nhẫn.`,
  mesh_banking_attention_dispute_report: () => (
    <VText>
      <VText bold>Chú ý: </VText>
      <VText>Nếu phát hiện khoản nạp gian lận vào tài khoản này, vui lòng báo cho chúng tôi.</VText>
    </VText>
  ),
  mesh_banking_increase_daily_transfer_limit_policy: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Yêu cầu ngân hàng nâng hạn mức chuyển khoản mỗi ngày của bạn lên ${formattedAmount}.`,

  // Codes from the bank
  access_bank_activate_smart_otp_intro: () => (
    <VText>
      <P>Cách bật Software OTP cho Access Bank</P>
      {'\n'}
      Bước 1: Gọi cho Access Bank để yêu cầu bật Software OTP cho tài khoản của bạn. Ngân hàng sẽ cung cấp{' '}
      <VText bold>số sê-ri</VText>&nbsp;và <VText bold>mã kích hoạt</VText>.{'\n'}
      Bước 2: Nhập cả hai vào mẫu bên dưới. Vantorix sẽ cấp cho bạn <VText bold>mã số đăng ký</VText>.{'\n'}
      Bước 3: Cung cấp <VText bold>mã số đăng ký</VText>&nbsp;cho ngân hàng.
    </VText>
  ),
  access_bank_activate_smart_otp_guide: () => (
    <VText>
      Cung cấp <VText bold>mã số đăng ký</VText>&nbsp;này cho Access Bank để hoàn tất.
    </VText>
  ),
  enter_otp_code_and_id_number: () => (
    <VText>
      Nhập <VText bold>Mã OTP</VText>&nbsp;và đầy đủ <VText bold>số ID</VText>&nbsp;của bạn vào mẫu bên dưới để bật
      Smart OTP.
    </VText>
  ),
  email_otp_activation_guide_step_1: ({ receiverEmail }: Nodes<'receiverEmail'>) => (
    <VText>
      <VText bold>Bước 1:</VText> Tại ngân hàng của bạn, đổi địa chỉ email nhận mã OTP thành{' '}
      <ExternalLink href={`mailto:${receiverEmail}`}>{receiverEmail}</ExternalLink>
    </VText>
  ),
  email_otp_activation_guide_step_2: ({ receiverEmail }: Nodes<'receiverEmail'>) => (
    <VText>
      <VText bold>Bước 2:</VText> Chuyển một khoản tiền từ tài khoản ngân hàng này. OTP qua email được bật ngay khi{' '}
      <ExternalLink href={`mailto:${receiverEmail}`}>{receiverEmail}</ExternalLink> nhận được email OTP của ngân hàng.
    </VText>
  ),
  sms_otp_activation_guide_step_2: () => (
    <VText>
      <VText bold>Bước 2:</VText>&nbsp;Nhập mã truy cập bên dưới vào ứng dụng Vantorix SMS Forwarder để hoàn tất.
    </VText>
  ),
  software_otp_semi_auto_guide: ({ fiat_token, portal_name }: Values<'fiat_token' | 'portal_name'>) =>
    `Khi tài khoản ${portal_name} đã được kích hoạt, hãy để ý điện thoại mỗi lần bạn mua ${fiat_token}: ngân hàng sẽ yêu cầu bạn phê duyệt từng khoản thanh toán.`,
  capitec_activate_remote_app_guide_step_1: ({
    smsActivationMessage,
    smsNumber,
  }: Nodes<'smsActivationMessage' | 'smsNumber'>) => (
    <VText>
      Bước 1: Nhắn tin <VText italic>{smsActivationMessage}</VText> đến số <VText bold>{smsNumber}</VText>
    </VText>
  ),
  techcombank_deactivate_smart_otp_by_sms_intro: () => (
    <VText>
      Để tắt Smart OTP trên điện thoại kia, gửi tin nhắn sau đến 8049:{'\n'}
      <VText bold>TCB HUY SMARTOTP</VText>
    </VText>
  ),
  dbs_enter_pin: () => (
    <VText>
      <VText bold>Bước 1:</VText> Cài ứng dụng DBS, đăng ký digital token và nhập mã PIN tại đây.
    </VText>
  ),
  dbs_install_automate_app: () => (
    <VText>
      <VText bold>Bước 2:</VText> Cài ứng dụng tự động hóa và nhập mã kích hoạt hiển thị bên dưới.
    </VText>
  ),
  dbs_start_otp_flow: () => (
    <VText>
      <VText bold>Bước 3:</VText> Bắt đầu quy trình OTP của DBS trong ứng dụng tự động hóa.
    </VText>
  ),

  // Accounts, and how they stand
  mesh_banking_title: 'Tài khoản ngân hàng chuyển tiền',
  mesh_banking_account_list: 'Tài khoản của bạn',
  mesh_banking_no_invitation_message:
    'Tính năng này chỉ dành cho người được mời. Khi bạn được mời, tài khoản sẽ hiện ở đây.',
  mesh_banking_verification_status: 'Xác minh',
  mesh_banking_account_pending_verification: 'Đang chờ kiểm tra',
  mesh_banking_account_being_verification: 'Đang kiểm tra',
  mesh_banking_account_succeed_verification: 'Đã xác minh',
  mesh_banking_account_failed_verification: 'Xác minh không thành công',
  auto_bank_account_label: 'Tài khoản',
  auto_bank_account_number: 'Số tài khoản',
  auto_bank_account_status_pending: 'Đang kiểm tra',
  auto_bank_account_status_pending_message:
    'Chúng tôi đăng nhập một lần vào ngân hàng để kiểm tra thông tin. Việc này mất khoảng một phút.',
  auto_bank_account_status_verified: 'Đã xác minh',
  auto_bank_account_status_verify_failed: 'Xác minh không thành công',
  auto_bank_account_button_edit: 'Đổi thông tin đăng nhập',
  auto_bank_account_button_delete: 'Xóa',
  auto_bank_accounts_notice_deleting_success: 'Đã xóa tài khoản của bạn.',
  auto_bank_accounts_notice_requesting_remove_success:
    'Tài khoản của bạn sẽ sớm được xóa. Trước lúc đó bạn vẫn có thể hoàn tác.',
  mesh_banking_undo_removal_request_success: 'Tài khoản của bạn được giữ lại.',
  verify_bank_account_again_success_message: 'Chúng tôi đang kiểm tra lại tài khoản của bạn.',

  // Adding an account, and what stands behind it
  mesh_banking_add_bank_account_title: 'Thêm tài khoản ngân hàng',
  mesh_banking_add_bank_notice: 'Chọn ngân hàng của bạn. Tài khoản phải đứng tên bạn.',
  mesh_banking_step_add_security_amount: 'Ký quỹ bằng coin',
  mesh_banking_add_secure_notice:
    'Bạn ký quỹ càng nhiều, tài khoản càng nhận được nhiều tiền chuyển. Bạn nhận lại coin khi xóa tài khoản.',
  mesh_banking_client_secure_successfully: 'Đã ký quỹ coin của bạn.',
  mesh_banking_top_commissions_intro: 'Xem mọi người kiếm được bao nhiêu từ tài khoản của họ.',
  button_show_top_commissions: 'Hoa hồng cao nhất',
  mesh_banking_update_security_question_policy: 'Tại ngân hàng, đổi câu hỏi bảo mật của bạn thành:',
  question: 'Câu hỏi',
  answer: 'Câu trả lời',
  report_fraudulent_deposit: 'Báo cáo khoản nạp gian lận',
  add_deposit_dispute_report_success: 'Cảm ơn bạn. Chúng tôi sẽ kiểm tra ngay.',

  // Accounts that see incoming payments
  p2p_banking_title: 'Tài khoản tự nhận biết thanh toán',
  p2p_banking_account_list: 'Tài khoản của bạn',
  p2p_banking_no_invitation_message:
    'Tính năng này chỉ dành cho người được mời. Khi bạn được mời, tài khoản sẽ hiện ở đây.',
  p2p_banking_not_found_title: 'Không tìm thấy tài khoản này.',
  p2p_banking_add_bank_account_title: 'Liên kết tài khoản ngân hàng',
  p2p_banking_add_bank_notice:
    'Chọn ngân hàng của bạn. Khi người mua trả tiền, chúng tôi nhận biết và mở khóa coin thay bạn.',
  p2p_banking_verification_status: 'Xác minh',
  p2p_banking_account_pending_verification: 'Đang chờ kiểm tra',
  p2p_banking_account_being_verification: 'Đang kiểm tra',
  p2p_banking_account_succeed_verification: 'Đã xác minh',
  p2p_banking_account_failed_verification: 'Xác minh không thành công',
  p2p_banking_activating_otp_explain:
    'Ngân hàng yêu cầu mã mỗi lần đăng nhập. Hãy bật mã tại đây để chúng tôi tiếp tục theo dõi thanh toán.',

  // Turning the bank's codes on and off
  activate: 'Bật',
  activated: 'Đang bật',
  activating: 'Đang bật mã',
  deactivate: 'Tắt',
  deactivating: 'Đang tắt',
  deactivate_failed: 'Chưa tắt được',
  activate_smart_otp: 'Bật Smart OTP',
  activate_software_otp: 'Bật Software OTP',
  deactivate_smart_otp: 'Tắt Smart OTP',
  deactivate_smart_otp_confirmation:
    'Tắt Smart OTP tại đây? Chúng tôi sẽ không dùng được tài khoản này cho đến khi bạn bật lại.',
  deactivate_software_otp: 'Tắt Software OTP',
  deactivate_software_otp_confirmation:
    'Tắt Software OTP tại đây? Chúng tôi sẽ không dùng được tài khoản này cho đến khi bạn bật lại.',
  deactivate_remote_app: 'Tắt ứng dụng ngân hàng',
  deactivate_remote_app_confirmation:
    'Tắt ứng dụng ngân hàng tại đây? Chúng tôi sẽ không dùng được tài khoản này cho đến khi bạn bật lại.',
  deactivate_by_sms: 'Tắt bằng SMS',
  deactivate_smart_otp_by_sms_confirm_button: 'Tôi đã gửi SMS',
  remote_app: 'Ứng dụng ngân hàng',
  mesh_banking_contact_us_to_activate: 'Nhắn bộ phận hỗ trợ để bật',
  software_otp_registered: 'Chúng tôi đã nhận thông tin. Hãy cung cấp mã đăng ký cho ngân hàng.',
  software_otp_registration_confirmed: 'Smart OTP đang được bật.',
  software_otp_deactivated: 'Đã tắt Smart OTP.',
  techcombank_pre_activating_smart_otp_intro: 'Techcombank đang gửi mã cho bạn qua SMS. Việc này có thể mất một phút.',
  techcombank_activating_smart_otp_intro: 'Smart OTP đang được bật. Việc này có thể mất một phút.',
  techcombank_activate_smart_otp_intro: 'Nhập mã Techcombank đã gửi cho bạn qua SMS.',
  pre_activating_software_otp_intro: 'Ngân hàng đang chuẩn bị mã. Việc này có thể mất một phút.',
  activating_software_otp_intro: 'Software OTP đang được bật. Việc này có thể mất một phút.',
  activate_software_otp_by_sms_code_intro: 'Nhập mã ngân hàng đã gửi cho bạn qua SMS.',
  cimb_my_activate_software_otp_intro: 'Nhập mã kích hoạt CIMB đã cấp cho bạn.',
  activation_code: 'Mã kích hoạt',
  serial_number: 'Số sê-ri',
  card_number: 'Số thẻ',
  card_pin: 'Mã PIN của thẻ',
  registration_token: 'Mã token đăng ký',
  registration_code: 'Mã đăng ký',

  // Codes by SMS and email
  sms_otp_activation_guide_step_1: 'Bước 1: Cài ứng dụng Vantorix SMS Forwarder trên điện thoại nhận mã ngân hàng.',
  download_sms_forwarder: 'Tải ứng dụng',
  only_for_android: 'Chỉ dành cho điện thoại Android.',
  your_access_code: 'Mã truy cập của bạn',
  show_access_code: 'Hiện mã truy cập',
  activating_your_sms_otp: 'Đang bật mã qua SMS',
  activating_your_email_otp: 'Đang bật mã qua email',
  cancel_activating_sms_otp: 'Dừng bật',
  cancel_activating_email_otp: 'Dừng bật',
  button_agree: 'Đồng ý',
  deactivate_sms_otp: 'Tắt mã qua SMS',
  deactivate_sms_otp_confirmation: 'Chúng tôi sẽ không còn nhận mã ngân hàng qua SMS và không dùng được tài khoản này.',
  deactivate_email_otp: 'Tắt mã qua email',
  deactivate_email_otp_confirmation:
    'Chúng tôi sẽ không còn nhận mã ngân hàng qua email và không dùng được tài khoản này. Bạn cũng cần đổi lại địa chỉ tại ngân hàng.',
};
