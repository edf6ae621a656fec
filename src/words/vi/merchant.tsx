import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, VText } from '@/ui/markup';
import { businessEmail, forumPost, helpArticle, helpCollection, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

export const merchant: Translated<typeof english> = {
  // Vantorix Pay for shops
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      <VText>
        Nhấp chuột {registerLink} để nhận thanh toán bằng coin tại cửa hàng. Xem thêm tại {landingPage}
      </VText>
    </VText>
  ),
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      Kết nối cửa hàng của bạn: <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  agree_with_merchant_terms_of_use: () => (
    <VText>
      Tôi đồng ý với{' '}
      <ExternalLink href="/merchant-terms-of-use">điều khoản sử dụng dành cho người bán hàng</ExternalLink>.
    </VText>
  ),
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      Cửa hàng trực tuyến: <VText bold>hàng hóa, dịch vụ, vé, trò chơi</VText>
    </VText>
  ),
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      Kinh doanh coin: <VText bold>sàn, ví, cho vay, NFT</VText>
    </VText>
  ),
  payments_and_invoices_description: () => (
    <VText>
      Các khoản thanh toán của khách hàng hiển thị ở đây. Mở cửa hàng
      <ExternalLink href="/vantorix_pay"> tại đây </ExternalLink>.
    </VText>
  ),
  payment_gateway_contact_support_via: () => (
    <VText>
      Hãy xem <ExternalLink href={helpCollection(1914, 'vi')}>Câu hỏi thường gặp</ExternalLink> hoặc liên hệ qua
    </VText>
  ),
  vantorix_payment_gateway_not_supported_message: () => (
    <VText>
      Vantorix Pay chưa có tại quốc gia của bạn. Hãy đọc{' '}
      <ExternalLink href={forumPost('vantorix_pay')}>bài viết này</ExternalLink> hoặc viết thư đến{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>.
    </VText>
  ),
  no_invoice: () => (
    <VText>
      You have no invoices yet.{'\n'}
      {'\n'}
      <ExternalLink href={forumPost('invoices')}>More information</ExternalLink>
    </VText>
  ),
  no_product: () => (
    <VText>
      You have no products yet.{'\n'}
      {'\n'}
      <ExternalLink href={forumPost('products')}>More information</ExternalLink>
    </VText>
  ),
  common_questions_description: () => (
    <VText>
      Answers to most questions are <ExternalLink href={helpCollection(1914, 'en')}>here</ExternalLink>. For anything
      else write to <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>.
    </VText>
  ),
  pg_faq_1_answer: () => (
    <VText>
      With Vantorix Pay your customers pay in coins and you get your own money. Read more in{' '}
      <ExternalLink href={forumPost('vantorix_pay')}>our series</ExternalLink>!
    </VText>
  ),
  pg_faq_2_answer: () => (
    <VText>
      Register your shop <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">here</ExternalLink>.
      We answer within two working days.
    </VText>
  ),
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>Ba cách thanh toán</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1. Ví Vantorix</VText>
      </P>
      {'\n'}
      <P>Coin được chuyển ngay và không mất phí.</P>
      {'\n\n'}
      <P>
        <VText bold>2. Ví coin bất kỳ</VText>
      </P>
      {'\n'}
      <P>Quét mã và gửi đúng số lượng qua mạng lưới hiển thị.</P>
      {'\n\n'}
      <P>
        <VText bold>3. Chuyển khoản ngân hàng</VText>
      </P>
      {'\n'}
      <P>Mua coin từ người bán; coin được chuyển thẳng đến cửa hàng.</P>
    </VText>
  ),
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      Thanh toán <VText bold>{coin_amount}</VText> {coin_currency} từ ví {coin_currency} của bạn?
    </VText>
  ),
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `Khoản thanh toán ${pendingChargeRef} chưa hoàn tất. Tiếp tục thanh toán?`,
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `Đây là tài khoản ${currencyName} của bạn trên Vantorix.`,
  common_questions_item_4_content: () => (
    <VText>
      Bạn có thể đầu tư số tiền chưa dùng đến: <ExternalLink href="/invest">{siteName()}/invest</ExternalLink>
    </VText>
  ),
  common_questions_item_5_content: ({ currency }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      Bạn nạp {currency} qua chuyển khoản, thanh toán bằng {currency} và rút {currency} về ngân hàng. Xem cách nạp và
      rút {currency} tại <ExternalLink href={helpArticle(2203411, 'vi')}>ĐÂY</ExternalLink>.
    </VText>
  ),
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Cách sử dụng:
      <Ol>
        <Li>Mở ví {coin} của bạn.</Li>
        <Li>Sao chép địa chỉ hoặc mở mã QR.</Li>
        <Li>Gửi cho người trả tiền cho bạn.</Li>
        <Li>{coin} sẽ đến sau vài phút.</Li>
      </Ol>
    </VText>
  ),
};
