import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { banking as english } from '../en/banking';

export const banking: Translated<typeof english> = {
  // Linked bank accounts
  auto_bank_accounts_notice_adding_success: ({ bankName }: Values<'bankName'>) => `Đã thêm tài khoản ${bankName}.`,
  auto_bank_accounts_notice_editting_success: ({ bankName }: Values<'bankName'>) => `Đã lưu tài khoản ${bankName}.`,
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
      Tài khoản ngân hàng <VText bold>{bankName}</VText>&nbsp;<VText bold>****{last4DigitAccountNumber}</VText>
      &nbsp;chưa được xác minh. {statusExplanation}
    </VText>
  ),
  suggested_bank_warning: ({
    bankName,
    currency,
    suggestedBankNamesText,
  }: Values<'bankName' | 'currency' | 'suggestedBankNamesText'>) =>
    `Chuyển ${currency} đến ${bankName} có thể chậm. Các ngân hàng nhanh hơn: ${suggestedBankNamesText}.`,
  mesh_banking_attention_dispute_report: () => (
    <VText>
      <VText bold>Chú ý: </VText>
      <VText>hãy trả lời khiếu nại trong vòng một ngày, nếu không tài khoản liên kết sẽ bị tạm dừng.</VText>
    </VText>
  ),
  mesh_banking_increase_daily_transfer_limit_policy: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Hạn mức mỗi ngày tăng thêm ${formattedAmount} sau mỗi ngày không có khiếu nại.`,
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `Quảng cáo nạp ${currency}`,
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `Quảng cáo rút ${currency}`,
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `Hãy đăng quảng cáo ${fiat_token} để trở thành đại lý.`,
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `Hiện bạn chưa thể rút ${fiat_token} theo cách này. Bạn vui lòng thử lại sau.`,

  // Codes from the bank
  access_bank_activate_smart_otp_intro: () => (
    <VText>
      <P>Bật mã OTP trong ứng dụng Access Bank</P>
      {'\n'}
      <VText bold>Bước 1:</VText>&nbsp;tìm <VText bold>số sê-ri</VText> trong ứng dụng.{'\n'}
      <VText bold>Bước 2:</VText>&nbsp;nhập <VText bold>mã kích hoạt</VText> ngân hàng gửi cho bạn.{'\n'}
      <VText bold>Bước 3:</VText>&nbsp;nhập <VText bold>mã số đăng ký</VText> tại đây.
    </VText>
  ),
  access_bank_activate_smart_otp_guide: () => (
    <VText>
      Ứng dụng hiện <VText bold>mã số đăng ký</VText>&nbsp;sau khi bạn bật mã OTP.
    </VText>
  ),
  enter_otp_code_and_id_number: () => (
    <VText>
      Hãy nhập <VText bold>Mã OTP</VText>&nbsp;và các chữ số cuối của <VText bold>số ID</VText>.
    </VText>
  ),
  email_otp_activation_guide_step_1: ({ receiverEmail }: Nodes<'receiverEmail'>) => (
    <VText>
      <VText bold>Bước 1:</VText> trong cài đặt của ngân hàng, chọn gửi mã OTP đến{' '}
      <ExternalLink href={`mailto:${receiverEmail}`}>{receiverEmail}</ExternalLink>
    </VText>
  ),
  email_otp_activation_guide_step_2: ({ receiverEmail }: Nodes<'receiverEmail'>) => (
    <VText>
      <VText bold>Bước 2:</VText> yêu cầu ngân hàng gửi mã thử đến{' '}
      <ExternalLink href={`mailto:${receiverEmail}`}>{receiverEmail}</ExternalLink> và chờ chúng tôi nhận được.
    </VText>
  ),
  sms_otp_activation_guide_step_2: () => (
    <VText>
      <VText bold>Bước 2:</VText>&nbsp;mở ứng dụng <VText bold>Vantorix SMS Forwarder</VText> và cho phép đọc tin nhắn
      từ ngân hàng.
    </VText>
  ),
  software_otp_semi_auto_guide: ({ fiat_token, portal_name }: Values<'fiat_token' | 'portal_name'>) =>
    `Hãy mở sẵn ${portal_name} khi giao dịch ${fiat_token}: ứng dụng sẽ hỏi mã cho từng khoản thanh toán.`,
  capitec_activate_remote_app_guide_step_1: ({
    smsActivationMessage,
    smsNumber,
  }: Nodes<'smsActivationMessage' | 'smsNumber'>) => (
    <VText>
      <VText bold>Bước 1:</VText> gửi tin nhắn <VText bold>{smsActivationMessage}</VText> đến số{' '}
      <VText bold>{smsNumber}</VText>.
    </VText>
  ),
  techcombank_deactivate_smart_otp_by_sms_intro: () => (
    <VText>
      Để tắt Smart OTP, hãy soạn <VText bold>tin nhắn gửi ngân hàng</VText> theo hướng dẫn bên dưới.
    </VText>
  ),
  dbs_install_automate_app: () => (
    <VText>
      Cài <VText bold>ứng dụng tự động hóa</VText> trên điện thoại nhận mã của ngân hàng.
    </VText>
  ),
  dbs_start_otp_flow: () => (
    <VText>
      Mở ứng dụng và nhấn <VText bold>Start</VText>.
    </VText>
  ),
  dbs_enter_pin: () => (
    <VText>
      Nhập <VText bold>mã PIN</VText> của ứng dụng ngân hàng khi được hỏi.
    </VText>
  ),
  sure_phone_request_support_notice: 'Chưa nhận được OTP? Hãy nhấn nút "Yêu cầu hỗ trợ khách hàng".',

  // Depositing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `Nạp ${currency}`,
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Nạp ${coin_currency}`,
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `Ngân hàng khác ${bankName}`,
  cannot_find_deposit: ({ currency }: Values<'currency'>) => `Không tìm thấy lệnh nạp ${currency} này.`,
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) =>
    `Hãy chuyển ${suggest_amount} để lệnh nạp được nhận ra ngay.`,
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) => `Phí được trừ vào số ${currency} nhận được.`,
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) => `Phí được trừ vào số ${currency} bạn rút.`,
  fiat_deposit_recommendation: () => (
    <VText>Chuyển đúng số tiền trong một lần.{'\n'}Dùng tài khoản đứng tên bạn.</VText>
  ),
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      Khi tiền đến, giao dịch sẽ <VText bold>TỰ ĐỘNG</VText> hoàn tất.
    </VText>
  ),
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>Chuyển qua IMPS, NEFT hoặc RTGS.</Li>
        <Li>
          Không chuyển từ tài khoản ngân hàng của người khác. Khoản nạp không xác minh được sẽ được hoàn lại sau 2
          tháng.
        </Li>
        <Li>Nạp tối thiểu 200 INR.</Li>
        <Li>Phí 10 Rs cho mỗi lần nạp hoặc rút.</Li>
      </Ul>
    </VText>
  ),
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      Chuyển đến <VText bold>{address}</VText> với nội dung <VText bold>{content}</VText>. Đừng thay đổi hai thông tin
      này.
    </VText>
  ),
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>Bước 1: </VText>Mở ứng dụng Mobile Banking
      </VText>
      <VText>
        <VText bold>Bước 2: </VText>Quét mã QR
      </VText>
    </>
  ),
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      Hãy tải lên một trong các tài liệu sau:
      <Ul>
        <Li>sao kê ngân hàng có tên và số tài khoản của bạn</Li>
        <Li>ảnh hoặc video ứng dụng ngân hàng hiển thị cả hai thông tin trên</Li>
      </Ul>
      Định dạng: {extensions}. Ảnh tối đa {uploadImageSizeLimitInMB} MB, video tối đa {uploadVideoSizeLimitInMB} MB.
    </VText>
  ),
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `Số tiền này thấp hơn mức nạp ${currency} tối thiểu.`,
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `Hôm nay bạn còn có thể thanh toán ${amount}. Hãy xác minh danh tính để nâng hạn mức.`,
  service_delayed_approval_message: ({ service }: Values<'service'>) =>
    `${service} đang chậm. Khoản thanh toán của bạn có thể mất thêm thời gian.`,
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `Tối đa ${max_size} mỗi tệp`,
  sending_this_amount: ({ amount }: Values<'amount'>) => `Đang gửi ${amount}`,
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `Đây là tài khoản ${currency} của bạn trên Vantorix. Bạn chỉ cần nạp ${currency} một lần, sau đó thanh toán và nhận tiền ngay.`,
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Bạn nhận ${coin} ngay khi ${currency} được chuyển khỏi ví, thường trong một phút. Không ngân hàng nào làm chậm ${coin} hay ${currency} của bạn.`,
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Có. ${coin} của người bán được khóa trước khi ${currency} của bạn được chuyển, và hai bên nhận cùng lúc.`,
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `${coin} chỉ rời ví của bạn khi ${currency} của người mua đã vào ví.`,
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `Bạn nhận ${currency} vào ví ngay lập tức. Bạn có thể rút ${currency} về các ngân hàng sau:`,

  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      Bạn thanh toán bằng thẻ trên{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>
      .{'\n'}Coin được <VText color="simplex">Simplex</VText> gửi vào ví Vantorix của bạn.
    </VText>
  ),
  you_will_receive_detail_simplex_email: () => (
    <VText>
      <VText color="simplex">Simplex</VText> sẽ gửi email về khoản thanh toán này. Bạn cũng có thể theo dõi tại{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        trang trạng thái thanh toán
      </ExternalLink>
      .
    </VText>
  ),
  you_can_contact_simplex: () => (
    <VText>
      Có câu hỏi về thanh toán bằng thẻ? Hãy liên hệ{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        bộ phận hỗ trợ của Simplex
      </ExternalLink>
      .
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Mua ${coin_currency}`,
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      Hãy chuyển <VText bold>{fiat_amount}</VText> để nhận <VText bold>{coin_amount}</VText>.
    </VText>
  ),
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      Hãy gửi coin để nhận <VText bold>{fiat_amount}</VText>.
    </VText>
  ),
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      Nhập mã chúng tôi vừa gửi đến <VText bold>{userPhoneNumber}</VText>.
    </VText>
  ),
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Ví của bạn <VText bold>không đủ {currency}</VText>. Hãy nạp thêm hoặc thanh toán từ ngân hàng.
    </VText>
  ),
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      Bạn đã chuyển <VText bold>{formattedFiatAmount}</VText> để mua <VText bold>{coinCurrency}</VText>.
    </VText>
  ),
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      Hãy chuyển tiền từ <VText bold>{source}</VText> đến <VText bold>{destination}</VText> để hoàn tất đơn mua.
    </VText>
  ),
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Ở đây chỉ nhận <VText bold>{coin}</VText>.
    </VText>
  ),
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `Mỗi lần mua, chúng tôi trừ vào ví ${sourceCoin} của bạn.`,
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `Tổng: ${value}`,
  buy_or_sell_total_value_with_fiat: ({ fiat, value }: Values<'fiat' | 'value'>) => `Tổng: ${value} ${fiat}`,
};
