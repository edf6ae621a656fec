import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      Nhấn <VText>{registerLink}</VText> để đăng ký làm nhà bán hàng và bán sản phẩm trực tuyến.{' '}
      <VText>{landingPage}</VText>
    </VText>
  ),
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      Nhận thanh toán ngay trên trang web của bạn với <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  agree_with_merchant_terms_of_use: () => (
    <VText>
      Tôi đồng ý với{' '}
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        điều khoản sử dụng dành cho nhà bán hàng
      </ExternalLink>
    </VText>
  ),
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>Cửa hàng trực tuyến</Li>
        <Li>Dịch vụ Internet</Li>
        <Li>Du lịch, đi lại và cho thuê</Li>
        <Li>Dịch vụ doanh nghiệp</Li>
        <Li>Cá cược</Li>
        <Li>Trò chơi</Li>
        <Li>Tiếp thị và phát triển web</Li>
        <Li>Khác</Li>
      </Ul>
    </VText>
  ),
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>Tài chính phi tập trung</Li>
        <Li>NFT</Li>
        <Li>Sàn giao dịch tiền mã hóa</Li>
      </Ul>
    </VText>
  ),
  payments_and_invoices_description: () => (
    <VText>
      Nhận thanh toán bằng tiền mã hóa với trọn bộ dịch vụ của Vantorix Pay. Đăng ký làm nhà bán hàng{' '}
      <ExternalLink href="/vantorix_pay">tại đây</ExternalLink>.
    </VText>
  ),
  payment_gateway_contact_support_via: () => (
    <VText>
      Xem{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        Câu hỏi thường gặp
      </ExternalLink>
      . Liên hệ:
    </VText>
  ),
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Vantorix Pay chưa có mặt tại {country}. Đọc{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">bài viết này</ExternalLink> để tìm hiểu thêm, hoặc viết
      cho <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink> nếu bạn có câu hỏi.
    </VText>
  ),
  no_invoice: () => (
    <VText>
      Tìm hiểu cách tạo và gửi hóa đơn bằng tiền mã hóa.{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">Xem thêm</ExternalLink>
    </VText>
  ),
  no_product: () => (
    <VText>
      Tìm hiểu cách nhận thanh toán bằng tiền mã hóa cho sản phẩm của bạn.{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">Xem thêm</ExternalLink>
    </VText>
  ),
  common_questions_description: () => (
    <VText>
      Câu trả lời cho những câu hỏi thường gặp có{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        tại đây
      </ExternalLink>{' '}
      (bằng tiếng Anh). Nếu có câu hỏi khác, hãy viết cho{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>.
    </VText>
  ),
  pg_faq_1_answer: () => (
    <VText>
      Với Vantorix Pay, doanh nghiệp của bạn nhận thanh toán bằng tiền mã hóa: trên trang web, bằng trang thanh toán cho
      từng sản phẩm, hoặc bằng hóa đơn. Xem thêm trong{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">bài viết này</ExternalLink>.
    </VText>
  ),
  pg_faq_2_answer: () => (
    <VText>
      Những doanh nghiệp đã được chúng tôi duyệt. Bạn cần một tài khoản Vantorix từ cấp 1 trở lên (hãy xác minh số điện
      thoại để đạt cấp này) và giấy chứng nhận kinh doanh. Đăng ký làm nhà bán hàng{' '}
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">tại đây</ExternalLink>. Vantorix Pay chỉ
      có tại những quốc gia cho phép thanh toán bằng tiền mã hóa.
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>Có 3 cách thanh toán. Không phải cửa hàng nào cũng nhận cả 3.</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1: Mua coin</VText>
      </P>
      {'\n'}
      <P>Mua loại coin mà cửa hàng yêu cầu. Ngay khi mua xong, chúng tôi dùng số coin đó để thanh toán.</P>
      {'\n\n'}
      <P>
        <VText bold>2: Ví Vantorix</VText>
      </P>
      {'\n'}
      <P>
        Thanh toán bằng số coin bạn đang có. Nếu cửa hàng yêu cầu coin khác, chúng tôi sẽ swap coin của bạn và bạn trả
        phí swap.
      </P>
      {'\n\n'}
      <P>
        <VText bold>3: Từ ví khác</VText>
      </P>
      {'\n'}
      <P>
        Nạp coin vào ví Vantorix để thanh toán khoản này. Nếu cửa hàng yêu cầu coin khác, chúng tôi sẽ swap coin của bạn
        và bạn trả phí swap.
      </P>
    </VText>
  ),
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      Chúng tôi sẽ trừ <VText bold>{coin_amount}</VText> {coin_currency} trong ví {coin_currency} của bạn để thanh toán
      khoản này.
    </VText>
  ),
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `Khoản thanh toán ${pendingChargeRef} chưa hoàn tất. Bạn có thể tiếp tục ngay từ bước đang dở.`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `Chọn một người bán hoặc người mua để giao dịch Bitcoin bằng ${currencyName}. Vantorix khóa Bitcoin của người bán cho đến khi thanh toán được xác nhận.`,
  common_questions_item_4_content: () => (
    <VText>
      Để đầu tư altcoin, vào{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>
      , chọn coin, nhập số tiền và tạo khoản đầu tư. Bạn theo dõi khoản đầu tư trên bảng điều khiển và đóng bất cứ lúc
      nào.
    </VText>
  ),
  common_questions_item_5_content: ({ currency }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      Có. Với ví {currency} Vantorix, bạn có thể nạp {currency} và rút {currency} về tài khoản ngân hàng trong nước. Để
      nạp và rút {currency}, hãy làm theo hướng dẫn tại{' '}
      <ExternalLink href={helpArticle(2203411, 'vi')} rel="noopener noreferrer">
        ĐÂY
      </ExternalLink>
      .
    </VText>
  ),
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Vì sao đây là chiếc ví dành cho bạn:
      <Ol>
        <Li>Sẵn sàng trong 5 giây: nhập địa chỉ email và nhận {coin} được ngay.</Li>
        <Li>Dành cho người mới.</Li>
        <Li>Đã được 100 nghìn khách hàng của Vantorix tin dùng.</Li>
        <Li>Bảo mật: bật ứng dụng xác thực để bảo vệ {coin} tốt hơn nữa.</Li>
      </Ol>
    </VText>
  ),
  check_again: 'Kiểm tra lại',
  login_required_before_making_payment: 'Đăng nhập hoặc tạo tài khoản để thanh toán.',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `Đến ${url}`,
  'Stay here': 'Ở lại đây',
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      Nhận hoàn tiền{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>{' '}
      nếu giao dịch đầu tiên của bạn là để trả khoản này.
    </VText>
  ),
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Nạp ${coin_currency}`,
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `Chưa có khoản nạp mới nào vào ví ${currency} ở trên. Việc chuyển coin có thể mất một lúc, nên đừng gửi lại. Nếu vẫn chưa thấy, hãy liên hệ hỗ trợ.`,
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `Khoản thanh toán này thấp hơn mức nạp ${currency} tối thiểu. Chọn coin hoặc phương thức thanh toán khác.`,
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `Mỗi lần bạn có thể trả tối đa ${amount}. Hãy nhờ cửa hàng chia thành nhiều lần thanh toán, hoặc liên hệ bộ phận hỗ trợ.`,
  account_verification_need_message: ({ level }: Values<'level'>) =>
    `Để tiếp tục, hãy xác minh tài khoản đến cấp ${level}.`,
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `đã gồm phí swap từ ${source_coin} sang ${destination_coin}`,
  merchant_pay_to: ({ name }: Values<'name'>) => `Thanh toán cho ${name}`,
  merchant_is_verified: 'Nhà bán hàng đã xác minh',
  merchant_is_not_verified: 'Chúng tôi chưa kiểm tra nhà bán hàng này. Chỉ thanh toán nếu bạn biết họ.',
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `Trả ${amount}`,
  merchant_vantorix_coin_wallet: 'Ví Vantorix',
  merchant_buy_coin: 'Mua coin ngay',
  merchant_deposit_coin: 'Từ ví khác',
  merchant_network_fee: 'Phí mạng, người nhận trả',
  merchant_receives: 'Người nhận được',
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `Ngay khi bạn có coin, chúng tôi dùng số coin đó để trả cho ${name}. Bạn không cần quay lại đây. Coin đến quá muộn sẽ ở trong ví của bạn và ${name} không được trả.`,
  merchant_partner_offers: 'Mua từ đối tác',
  merchant_send_exactly: 'Gửi đúng số này',
  merchant_price_changed: ({ amount }: Values<'amount'>) =>
    `Tỷ giá đã thay đổi trước khi bạn xác nhận. Chưa có khoản nào bị trừ. Số tiền mới là ${amount}.`,
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `Tỷ giá mới sau ${seconds} giây`,
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `Hiện không thể nạp ${coin}. Nếu coin bạn gửi còn đang trên đường đến, hãy chờ và đừng thanh toán lại. Nếu không, hãy quay lại và chọn cách thanh toán khác.`,
  merchant_coin_sent: 'Tôi đã gửi coin',
  merchant_other_way: 'Trả cách khác',
  merchant_keep_way: 'Tiếp tục chờ',
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `Nếu bạn chọn cách khác bây giờ, coin đến sau đó sẽ về ví của bạn và không trả cho ${name} nữa.`,
  merchant_coins_on_way: ({ name }: Values<'name'>) =>
    `Coin đến sau lúc này sẽ về ví của bạn và không trả cho ${name} nữa.`,
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `${received} đã đến và nằm trong ví của bạn. Khoản thanh toán này còn thiếu ${missing}.`,
  merchant_came_too_much: ({ amount }: Values<'amount'>) => `Đã đến thừa ${amount}. Số này đã vào ví của bạn.`,
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `Chưa thanh toán: khách hàng mới có ${received} và còn thiếu ${missing}.`,
  merchant_got_too_much: ({ amount }: Values<'amount'>) => `Đã đến thừa ${amount}. Khách hàng giữ lại số này.`,
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `Khoản thanh toán đã đóng trước khi số tiền đến đủ. Khách hàng giữ lại ${amount} đã đến.`,
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `Khoản thanh toán đã đóng trước khi số tiền đến đủ. Phần đã đến, ${amount}, đã vào ví của bạn.`,
  merchant_payment_pending: 'Đang chờ bạn thanh toán',
  merchant_payment_confirmed: 'Đang chờ bạn thanh toán',
  merchant_payment_pre_processing: 'Khoản thanh toán đang được chuyển',
  merchant_payment_processing: 'Khoản thanh toán đang được chuyển',
  merchant_payment_completed: 'Đã thanh toán',
  merchant_payment_cancelled: 'Khoản thanh toán này đã bị hủy',
  merchant_pay_after_all:
    'Bạn vẫn muốn trả? Hãy nhờ cửa hàng tạo khoản thanh toán mới: bạn có thể dùng số coin trong ví để trả.',
  merchant_open_wallet: 'Mở ví của bạn',
  merchant_price: 'Giá',
  merchant_paid_with: 'Trả bằng',
  merchant_payment_number: 'Mã thanh toán',
  merchant_payment_time: 'Thời gian tạo',
  merchant_time_left: 'Thời gian còn lại để thanh toán',
  select_payment_method: 'Bạn muốn thanh toán bằng cách nào?',
  select_coin_to_pay: 'Bạn trả bằng coin nào?',
  select_coin_to_deposit: 'Bạn nạp coin nào?',
  kyc_now: 'Xác minh ngay',
  account_verification_need: 'Cần xác minh tài khoản trước',
  swap_rate: 'Tỷ giá',
  checking: 'Đang kiểm tra',
  otherwise: 'Hoặc',
  payment_information: 'Thông tin thanh toán',
  order_information: 'Đơn hàng của bạn',
  pending_payment_resume_title: 'Hoàn tất thanh toán',
  receiver: 'Người nhận',
  merchant_pay: 'Thanh toán',
  merchant_amount_missing: 'Vui lòng nhập số tiền.',
  merchant_payment_message: 'Lời nhắn cho người nhận (không bắt buộc)',
  merchant_quantity_wrong: 'Nhập số lượng bạn muốn mua, ví dụ 2.',

  // Payments and invoices
  payments: 'Khoản thanh toán',
  no_payment: 'Chưa có khoản thanh toán nào.',
  view_details: 'Xem chi tiết',
  download_charge_history_notice: 'Chúng tôi sẽ gửi các khoản đã hoàn tất trong thời gian này đến email của bạn.',
  create_new_invoice: 'Hóa đơn mới',
  create_invoice_successfully: 'Đã gửi hóa đơn.',
  merchant_invoices: 'Hóa đơn',
  merchant_invoice: 'Hóa đơn',
  merchant_invoice_payer: 'Ai sẽ thanh toán? Tên người dùng hoặc địa chỉ email',
  merchant_invoice_payer_missing: 'Vui lòng nhập tên người dùng hoặc địa chỉ email.',
  merchant_invoice_description: 'Thanh toán cho việc gì? (không bắt buộc)',
  merchant_send_invoice: 'Gửi hóa đơn',
  merchant_check_amount:
    'Hãy kiểm tra số tiền trước khi giao hàng. Người trả qua liên kết có thể sửa số tiền trong đó.',
  merchant_payer: 'Người thanh toán',

  // A merchant's products and profile
  products: 'Sản phẩm',
  add_product_successfully: 'Đã thêm sản phẩm.',
  update_product_successfully: 'Đã lưu thay đổi.',
  merchant_profile: 'Hồ sơ nhà bán hàng',
  logo: 'Logo',
  uploaded_file: 'Tệp của bạn',
  preferred_payment_options_field_label: 'Cách thanh toán',
  preferred_payment_options_field_description:
    'Khách hàng chọn một trong những cách này. Không chọn cách nào nghĩa là nhận tất cả.',
  merchant_all_ways: 'Tất cả',
  vantorix_coin_wallet: 'Ví Vantorix',
  deposit_coin: 'Từ ví khác',
  merchant_your_shop: 'Cửa hàng của bạn',
  merchant_settings: 'Cài đặt cửa hàng',
  merchant_timeline_7d: '7 ngày',
  merchant_timeline_30d: '30 ngày',
  merchant_timeline_90d: '90 ngày',
  merchant_new_product: 'Sản phẩm mới',
  merchant_edit_product: 'Sửa sản phẩm',
  merchant_add_product: 'Thêm sản phẩm',
  merchant_product: 'Sản phẩm',
  merchant_product_name: 'Tên',
  merchant_product_name_missing: 'Nhập tên để khách hàng dễ nhận ra.',
  merchant_product_price_missing: 'Nhập giá lớn hơn 0.',
  merchant_product_description: 'Mô tả (không bắt buộc)',
  merchant_product_since: 'Ngày thêm',
  merchant_product_link: 'Dành cho khách hàng',
  merchant_product_link_guide:
    'Gửi liên kết này hoặc in mã QR. Khách hàng đặt hàng và thanh toán ngay trên trang được mở ra.',
  merchant_shop_link: 'Nhận thanh toán theo tên',
  merchant_shop_link_guide: 'Khách hàng quét mã này tại quầy hoặc mở liên kết, rồi tự nhập số tiền.',

  // Becoming a merchant
  website_url: 'Trang web',
  website_url_field_description: 'Nơi khách hàng tìm thấy bạn',
  business_location: 'Quốc gia nơi bạn kinh doanh',
  business_certificate: 'Giấy chứng nhận đăng ký kinh doanh',
  describe_further_about_your_business: 'Bạn bán gì và bán cho ai?',
  create_merchant_registration_request_successfully: 'Chúng tôi đã nhận được đăng ký của bạn.',
  merchant_registration_title: 'Trở thành nhà bán hàng',
  merchant_registration_intro:
    'Hãy cho chúng tôi biết về doanh nghiệp của bạn. Bạn có thể nhận thanh toán ngay khi được duyệt.',
  merchant_registration_send: 'Gửi đăng ký',
  merchant_website_missing: 'Nhập địa chỉ trang web, ví dụ shop.com.',
  merchant_phone_missing: 'Nhập số điện thoại để chúng tôi liên hệ với bạn.',
  merchant_location_missing: 'Chọn quốc gia nơi bạn kinh doanh.',
  merchant_location_closed: 'Doanh nghiệp tại quốc gia này chưa thể nhận thanh toán.',
  merchant_choose_country: 'Chọn quốc gia',
  merchant_certificate_missing: 'Tải lên giấy chứng nhận đăng ký kinh doanh.',
  enterNumber: 'Số điện thoại',
  merchant_registration_result: 'Đăng ký của bạn',
  merchant_registration_pending: 'Chúng tôi đang kiểm tra hồ sơ và sẽ thông báo ngay khi có kết quả.',
  merchant_registration_approved: 'Bạn đã có thể nhận thanh toán.',
  merchant_registration_rejected:
    'Doanh nghiệp của bạn chưa thể nhận thanh toán. Bạn có thể sửa thông tin và đăng ký lại.',
  merchant_open_dashboard: 'Mở cửa hàng của bạn',
  merchant_register_first:
    'Trang này dành cho cửa hàng đã được duyệt. Hãy đăng ký cửa hàng của bạn, hoặc xem tình trạng đăng ký.',
  merchant_leave_form: 'Thoát mà không lưu',
  merchant_register_again: 'Đăng ký lại',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description:
    'Nhận thanh toán bằng tiền mã hóa từ khách hàng ở mọi nơi và thấy ngay từng khoản tiền đến.',
  payment_gateway_subheading: 'Một tài khoản cho mọi cách bán hàng',
  payment_gateway_subheading_description: 'Trên trang web, bằng trang thanh toán cho từng sản phẩm, hoặc bằng hóa đơn.',
  vantorix_pay_supports_coins_section_heading: 'Khách hàng chọn coin',
  vantorix_pay_supports_coins_section_subheading: 'Bạn nhận USDT, hoặc coin mà bạn dùng để định giá.',
  integration: 'Thêm vào cửa hàng của bạn',
  integration_description: 'Chọn cách phù hợp với cửa hàng của bạn.',
  common_questions: 'Câu hỏi thường gặp',
  merchant_watch_video: 'Xem cách hoạt động',
  merchant_gain_live: 'Thấy ngay tiền đến',
  merchant_gain_live_description:
    'Danh sách khoản thanh toán được cập nhật trực tiếp: bạn biết mình đã nhận tiền khi khách vẫn còn ở đó.',
  merchant_gain_product: 'Bán hàng không cần trang web',
  merchant_gain_product_description: 'Mỗi sản phẩm có một trang riêng. Hãy gửi liên kết hoặc in mã QR của trang đó.',
  merchant_gain_money: 'Đặt giá bằng tiền của nước bạn',
  merchant_gain_money_description:
    'Trên trang web của bạn, giá tiền được đổi thành đúng lượng coin khi khách thanh toán.',
  merchant_gain_invoice: 'Gửi hóa đơn',
  merchant_gain_invoice_description:
    'Với khách hàng đã có tài khoản Vantorix, bạn chỉ cần tên người dùng hoặc email của họ.',
  merchant_integration_api: 'Kết nối trang web của bạn',
  merchant_integration_plugin: 'Thêm nút thanh toán',
  pg_faq_1_question: 'Vantorix Pay là gì?',
  pg_faq_2_question: 'Ai có thể nhận thanh toán?',
  pg_faq_3_question: 'Khách hàng của tôi cần gì?',
  pg_faq_3_answer:
    'Một tài khoản Vantorix. Nếu trả số tiền lớn, họ còn cần xác minh danh tính. Họ trả bằng coin đang có, mua coin ngay khi thanh toán, hoặc gửi coin từ ví khác.',
  pg_faq_4_question: 'Khi nào tôi có tiền?',
  pg_faq_4_answer: 'Ngay khi khoản thanh toán hoàn tất, coin đã nằm trong ví Vantorix của bạn.',
};
