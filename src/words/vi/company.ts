/*
 * Vietnamese wording for the pages that present the business: who runs it, how a trade is
 * protected, the products, the apps, press, partners, country pages and the Bitcoin converter. The
 * module builds one object and keeps no state. Fixed texts are plain strings, while texts with a
 * changing part are functions that take named values and return the finished sentence, so a caller
 * reads the first kind and calls the second. Both imports are type-only, so the English table
 * shapes this one at compile time and adds nothing at run time.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/**
 * Keys are the contract with the English table and stay untranslated; only the values are
 * Vietnamese. Some keys are whole English sentences, such as 'Internal server error', and must
 * keep their exact spelling and punctuation, because a changed character makes a different key.
 * Several values end in a colon, like about_contact and country_pay_with, and read as unfinished
 * unless something is shown after them. The escrow texts describe one sequence, lock, pay,
 * release, with a cancelled trade returning the coin and a dispute keeping it locked, so a change
 * to one step has to be carried through the others.
 */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: 'Mọi người giao dịch với nhau',
  // The coin appears twice, as the thing traded and as the thing locked, and both places must name
  // the same one. With coin 'BTC' the sentence speaks of a 'thị trường BTC ngang hàng' and of
  // locking 'BTC của người bán'. It makes the same promise as about_us_between_text and the escrow
  // entries: the seller's coin stays locked until payment is confirmed.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix là thị trường ${coin} ngang hàng: mọi người mua bán trực tiếp với nhau, còn chúng tôi khóa ${coin} của người bán cho đến khi thanh toán được xác nhận.`,
  vantorixGrowth:
    'Chúng tôi bắt đầu từ năm 2014. Ngày nay, mọi người giao dịch tại đây ở Việt Nam, Nigeria, Nam Phi, Ấn Độ và nhiều nước khác, bằng chính đồng tiền của mình.',
  about_contact: 'Bạn có thể viết thư cho chúng tôi:',
  about_assistance: 'Khi bạn cần trợ giúp',
  about_law_enforcement: 'Dành cho cơ quan pháp luật',
  about_marketing: 'Dành cho báo chí và đối tác',
  about_us_title: 'Mua bán trực tiếp, người với người',
  about_us_text:
    'Vantorix là thị trường nơi mọi người mua bán coin với nhau, bằng đồng tiền và ngân hàng mà họ vẫn dùng.',
  about_us_between_title: 'Chúng tôi đứng giữa người mua và người bán',
  about_us_between_text:
    'Coin của người bán được khóa trước khi người mua thanh toán. Coin về tay người mua khi người bán xác nhận đã nhận tiền. Nếu có vấn đề, bộ phận hỗ trợ xem bằng chứng của cả hai bên rồi quyết định.',
  our_story_in_number: 'Câu chuyện của chúng tôi qua những con số',
  years_in_business: 'Năm hoạt động',
  trading_volume: 'Khối lượng đã giao dịch',
  supported_countries: 'Quốc gia',
  our_core_values: 'Điều chúng tôi theo đuổi',
  value_clear: 'Rõ ràng',
  value_clear_text: 'Bạn thấy giá, phí và số tiền mình nhận trước khi xác nhận.',
  value_fair: 'Công bằng',
  value_fair_text: 'Mọi người theo cùng một quy định, và khi có khiếu nại cả hai bên đều được lắng nghe.',
  value_careful: 'Cẩn thận',
  value_careful_text: 'Mỗi lần rút chỉ rời ví của bạn sau khi bạn xác nhận.',
  value_near: 'Gần gũi',
  value_near_text:
    'Đồng tiền của bạn, phương thức thanh toán quen thuộc, và một ứng dụng chạy được trên điện thoại đơn giản.',
  about_us_fees_title: 'Chúng tôi có thu nhập từ đâu',
  about_us_fees_text:
    'Chúng tôi thu phí cho một số việc bạn làm ở đây. Bạn thấy phí trước khi xác nhận, và mọi loại phí đều nằm trên một trang.',
  about_us_fees_link: 'Xem các loại phí',
  about_us_rules_title: 'Quy định dễ đọc',
  about_us_rules_text: 'Chúng tôi cam kết gì, cần gì ở bạn, làm gì với dữ liệu của bạn và ngăn tiền trộm cắp ra sao.',
  cano_h1_careers: 'Làm việc cùng chúng tôi',
  join_our_team: 'Cùng làm việc với chúng tôi',
  join_our_team_description:
    'Chúng tôi xây dựng một sàn giao dịch mà mọi người tin tưởng gửi tiền của mình. Hãy xem bạn có thể góp sức ở đâu.',

  // How a trade is protected
  escrowedCanoTitle: 'Bảo vệ giao dịch',
  escrow_intro: 'Trong khi người mua thanh toán, chúng tôi giữ coin và không bên nào dùng được.',
  escrow_lock: 'Coin được khóa',
  escrow_lock_text:
    'Chúng tôi khóa coin của người bán trước, sau đó người mua mới thấy nơi thanh toán. Người bán không thể dùng hay rút số coin đó.',
  escrow_pay: 'Người mua trả tiền cho người bán',
  escrow_pay_text:
    'Tiền đi thẳng từ người này sang người kia theo phương thức đã chọn. Giao dịch cho biết tài khoản nhận, số tiền chính xác và thời hạn thanh toán.',
  escrow_release: 'Người bán mở khóa coin cho người mua',
  escrow_release_text: 'Khi tiền đã đến, người bán xác nhận và coin vào ví của người mua.',
  escrow_trouble: 'Nếu có vấn đề',
  escrow_unpaid: 'Người mua không trả tiền',
  escrow_unpaid_text:
    'Khi hết thời gian, giao dịch bị hủy và người bán nhận lại coin. Vì vậy khi mua, hãy báo đã trả tiền ngay sau khi chuyển tiền.',
  escrow_unreleased: 'Người bán không mở khóa coin cho người mua',
  escrow_unreleased_text:
    'Hãy mở khiếu nại. Coin vẫn được khóa trong lúc bộ phận hỗ trợ xem bằng chứng của cả hai bên rồi quyết định.',
  escrow_limits: 'Điều chúng tôi không bảo vệ được',
  escrow_limits_text:
    'Coin đã chuyển cho người mua thì không lấy lại được. Vì vậy, khi bán, hãy kiểm tra tài khoản ngân hàng của bạn trước khi xác nhận: ảnh chụp màn hình hay tin nhắn không phải là bằng chứng. Những gì thỏa thuận ngoài khung chat của giao dịch không được tính khi khiếu nại.',
  escrow_rules: 'Đọc quy định giao dịch',

  // What we offer
  product_market_title: 'Mua bán',
  product_market_tagline: 'Với người thật, bằng tiền của bạn',
  // The currency is the money prices are compared in, not the coin being bought, which the
  // sentence leaves as plain 'coin'. 'VND' gives 'So sánh giá bằng VND, …'.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `So sánh giá bằng ${currency}, thanh toán theo cách bạn muốn và nhận coin khi người bán xác nhận đã nhận tiền.`,
  explore_now: 'Xem ngay',
  explore_more: 'Xem thêm',
  convert_everything_instantly: 'Đổi coin này sang coin khác',
  swap_product_description: 'Bạn thấy giá và phí trước khi xác nhận.',
  liquidity: 'Pool thanh khoản',
  boost_your_passive_income: 'Nhận một phần phí swap',
  liquidity_product_description:
    'Góp coin vào pool thanh khoản. Càng nhiều người swap, bạn càng nhận nhiều phí. Giá cũng có thể biến động bất lợi cho bạn.',
  borrow_and_lend_crypto_in_a_second: 'Cho vay coin, hoặc thế chấp coin để vay',
  lending_product_description: 'Cho vay coin để nhận lãi, hoặc dùng coin làm tài sản thế chấp cho khoản vay.',
  wallet: 'Ví',
  safely_store_your_crypto: 'Giữ mọi coin ở một nơi',
  wallet_product_description: 'Nạp, rút, gửi coin và theo dõi giá trị của chúng.',

  // The apps
  vantorix_apps: 'Vantorix trên điện thoại',
  trade_anytime_anywhere: 'Giao dịch ở bất cứ đâu',

  apps_scan: 'Quét mã này bằng điện thoại',
  apps_google_play: 'Tải trên Google Play',
  apps_app_store: 'Tải trên App Store',
  apps_already_here: 'Bạn đang dùng ứng dụng rồi.',

  // The press
  canoTitleMedia: 'Báo chí viết gì về Vantorix',
  exchangesListedOn: 'Nơi hiển thị giá của chúng tôi',
  press_none: 'Chưa có bài viết nào. Khi báo chí viết về chúng tôi, bạn có thể đọc ở đây.',
  media_contact: 'Dành cho báo chí',
  media_contact_text: 'Bạn có câu hỏi hoặc muốn trò chuyện với chúng tôi? Hãy viết cho chúng tôi:',
  vantorix_in_the_news: 'Vantorix trên báo chí',
  vantorix_in_media: 'Báo chí viết gì',
  vantorix_in_media_description: 'Đọc những gì người khác nói về chúng tôi.',

  // Reaching us
  love_to_hear_from_you: 'Chúng tôi luôn sẵn sàng lắng nghe bạn.',
  contact_address: 'Địa chỉ',
  email: 'Email',
  contact_phone_number: 'Số điện thoại',

  // Partners
  partners_intro: 'Bạn muốn hợp tác với chúng tôi? Hãy cho biết bạn là ai và bạn có ý tưởng gì.',
  partners_name: 'Tên của bạn',
  partners_name_missing: 'Nhập tên của bạn.',
  partners_company: 'Công ty (không bắt buộc)',
  partners_message: 'Ý tưởng của bạn',
  partners_message_missing: 'Hãy cho biết bạn muốn trao đổi về điều gì.',
  'Thanks for your message. We will contact you shortly for further discussion.':
    'Cảm ơn bạn đã nhắn. Chúng tôi sẽ sớm liên hệ để trao đổi thêm.',
  'Internal server error': 'Hệ thống gặp lỗi. Vui lòng thử lại.',
  partner_program_title: 'Đưa mọi người đến với Vantorix',
  partner_program_text:
    'Bạn viết bài, giảng dạy hay quản lý một cộng đồng? Hãy tham gia chương trình, đội ngũ đối tác sẽ gửi email cho bạn để bàn cách hợp tác.',
  partner_program_join: 'Tham gia chương trình',
  partner_program_joined: 'Bạn đã là đối tác',
  partner_program_joined_text: 'Đội ngũ đối tác đã có địa chỉ email của bạn và sẽ viết cho bạn.',

  // A country's own page
  register_enjoy_0_fees: 'Tạo tài khoản',
  country_pay_with: 'Mua bằng:',
  country_others: 'Quốc gia khác:',
  converter_note: 'Theo tỷ giá hôm nay. Mỗi người bán có giá riêng.',

  // What Bitcoin costs
  converter_head: ({ currency }) => `Bitcoin theo ${currency}`,
  // The parameter has no annotation here or in the converter entries around it; its type comes
  // from Translated<typeof english>, so the names destructured must be ones the English entry
  // accepts. The currency is inserted three times, once for the reader's own money and once for
  // each direction of conversion, so a short code such as 'VND' reads better than a long name.
  converter_desc: ({ currency }) =>
    `Xem số ${currency} của bạn đổi được bao nhiêu Bitcoin. Công cụ của chúng tôi đổi ${currency} sang Bitcoin và Bitcoin sang ${currency} theo tỷ giá hiện tại.`,
  // Heading for a list of prices, with Bitcoin as the fixed side: 'VND' gives 'Giá Bitcoin theo
  // VND'. The description that belongs under it is the next entry.
  popular_price_conversions_head: ({ currency }) => `Giá Bitcoin theo ${currency}`,
  // The text promises today's rate and the most looked-up amounts, so it fits a list of chosen
  // amounts, not a full price history.
  popular_price_conversions_desc: ({ currency }) =>
    `Giá trị của Bitcoin theo ${currency} với tỷ giá hôm nay, cho các mức được tra cứu nhiều nhất.`,
  // Direction matters: from is what is given and to is what comes back. from 'BTC' and to 'VND'
  // give 'BTC sang VND', and exchanging the two values names the opposite conversion.
  popular_conversion_sub_head: ({ from, to }) => `${from} sang ${to}`,
  // The 1 is part of the text, so the figures shown with this heading must be prices of one whole
  // BTC, one for each day. 'VND' gives '1 BTC theo VND, từng ngày'.
  converter_week: ({ currency }) => `1 BTC theo ${currency}, từng ngày`,
};
