import type { Translated } from '@/i18n/table';
import type { company as english } from '../en/company';

export const company: Translated<typeof english> = {
  // Who we are
  cano_title_root_about: 'Về Vantorix',
  cano_seo_title_root_about: 'Về Vantorix: ai vận hành sàn giao dịch',
  about_contact: 'Bạn có thể viết thư cho chúng tôi:',
  about_assistance: 'Khi bạn cần trợ giúp',
  about_law_enforcement: 'Dành cho cơ quan pháp luật',
  about_marketing: 'Dành cho báo chí và đối tác',
  our_story_in_number: 'Câu chuyện của chúng tôi qua những con số',
  years_in_business: 'Năm hoạt động',
  trading_volume: 'Khối lượng đã giao dịch',
  supported_countries: 'Quốc gia',
  join_our_team: 'Cùng làm việc với chúng tôi',
  join_our_team_description:
    'Chúng tôi xây dựng một sàn giao dịch mà mọi người tin tưởng gửi tiền của mình. Hãy xem bạn có thể góp sức ở đâu.',

  // What we offer
  explore_now: 'Xem ngay',
  explore_more: 'Xem thêm',
  convert_everything_instantly: 'Đổi coin này sang coin khác',
  swap_product_description: 'Bạn thấy mình nhận được bao nhiêu trước khi xác nhận.',
  liquidity: 'Bể thanh khoản',
  boost_your_passive_income: 'Nhận một phần phí swap',
  liquidity_product_description:
    'Góp coin vào bể thanh khoản. Càng nhiều người swap, bạn càng nhận nhiều phí. Giá cũng có thể biến động bất lợi cho bạn.',
  borrow_and_lend_crypto_in_a_second: 'Cho vay coin, hoặc thế chấp coin để vay',
  lending_product_description: 'Cho vay coin để nhận lãi, hoặc dùng coin làm tài sản thế chấp cho khoản vay.',
  safely_store_your_crypto: 'Giữ mọi coin ở một nơi',
  wallet_product_description: 'Nạp, rút, gửi coin và theo dõi giá trị của chúng.',
  vantorix_apps: 'Vantorix trên điện thoại',
  trade_anytime_anywhere: 'Giao dịch ở bất cứ đâu',

  // The press
  vantorix_in_the_news: 'Vantorix trên báo chí',
  vantorix_in_media: 'Báo chí viết gì',
  vantorix_in_media_description: 'Đọc những gì người khác nói về chúng tôi.',

  // Reaching us
  contact_us: 'Liên hệ',
  love_to_hear_from_you: 'Chúng tôi rất vui được nghe từ bạn.',
  email: 'Email',

  // A country's own page
  register_enjoy_0_fees: 'Tạo tài khoản và giao dịch không mất phí',
};
