/*
 * Provides the Vietnamese wording of the home page, from the greeting and coin prices to product
 * cards, community figures, price alerts and the savings fund. Two entries at the top are
 * functions, because they name the visitor's currency and country; the rest are fixed strings that
 * can be used as they are. Nothing here decides which cards or prices are shown. The table is tied
 * to its English counterpart by type alone, so the two have to change together when an entry is
 * added, dropped or starts to need a value.
 */
import type { Translated } from '@/i18n/table';
import type { home as english } from '../en/home';

/**
 * Keys are lookup names and stay spelled as they are, even where the spelling is odd; only the
 * text on the right is for readers. The community titles and their descriptions read on as one
 * sentence, such as "Thành viên" and then "trò chuyện trong các nhóm", so the descriptions begin
 * in lower case and have no full stop. The news tab label also stands in forum.ts with the same
 * word, and a new wording belongs in both places. Product cards likewise come as a title and a
 * subtitle that should be reworded as a pair.
 */
export const home: Translated<typeof english> = {
  // The top of the page
  home_welcome: ({ currency }) => `Mua bán coin bằng ${currency}`,
  // Continues the greeting in home_welcome, which ends without a full stop. The country follows
  // "ở" directly, so it has to be a name that reads well in Vietnamese: "Việt Nam" gives "Với mọi
  // người ở Việt Nam".
  home_people: ({ country }) => `Với mọi người ở ${country}`,
  home_fact_locked: 'Coin được khóa cho đến khi hai bên hoàn tất',
  home_fact_fast: 'Hầu hết giao dịch chỉ mất vài phút',
  home_fact_support: 'Bộ phận hỗ trợ phân xử khi có sự cố',
  home_buy: 'Mua coin',
  home_sell: 'Bán coin',
  home_see_offers: 'Xem quảng cáo',

  // Coin prices
  swing_coin_list: 'Giá coin',
  popular_coin_list: 'Phổ biến',
  gainers_coin_list: 'Tăng giá',
  losers_coin_list: 'Giảm giá',
  coin_list_label_coin: 'Coin',
  coin_list_label_view_all_coins: 'Xem tất cả coin',
  twenty_four_hour: '24 giờ',
  coin_list_one_day_volume: 'Khối lượng 24 giờ',
  coin_list_seven_days: '7 ngày',
  coin_list_none: 'Hôm nay không có coin nào ở đây',

  // What Vantorix offers
  promoted_trade_title: 'Giao dịch',
  promoted_trade_subtitle: 'Mua, bán và swap',
  promoted_earn_title: 'Sinh lời',
  promoted_earn_subtitle: 'Để coin của bạn sinh lời',
  promoted_none: 'Hiện chưa có gì ở quốc gia của bạn',
  product_section_homepage_widget_lending_title: 'Vay bằng coin',
  product_section_homepage_widget_lending_subtitle: 'Thế chấp coin để vay, không cần bán',
  product_section_homepage_widget_gamehub_title: 'Trò chơi',
  product_section_homepage_widget_gamehub_subtitle: 'Chơi trò nhỏ, nhận coin',
  product_section_homepage_widget_landing_title: 'Mua bán với người dùng khác',
  product_section_homepage_widget_landing_subtitle:
    'Chúng tôi khóa coin của người bán cho đến khi thanh toán được xác nhận',
  product_section_homepage_widget_swap_title: 'Swap coin',
  product_section_homepage_widget_swap_subtitle: 'Đổi coin này sang coin khác trong vài giây',
  product_section_homepage_pool_list_title: 'Bể thanh khoản',
  product_section_homepage_pool_list_subtitle: 'Nhận một phần phí swap',
  product_section_homepage_artuvo_launchpad_title: 'Dự án sáng tạo',
  product_section_homepage_artuvo_launchpad_subtitle: 'Sở hữu một phần của phim, nhạc và nghệ thuật',
  product_section_homepage_reward_center_title: 'Phần thưởng',
  product_section_homepage_reward_center_subtitle: 'Làm nhiệm vụ nhỏ, nhận voucher',
  product_section_homepage_recurring_buy_title: 'Mua định kỳ',
  product_section_homepage_recurring_buy_subtitle: 'Mua một ít mỗi ngày, mỗi tuần hoặc mỗi tháng',
  product_section_homepage_widget_express_title: 'Mua bán nhanh',
  product_section_homepage_widget_express_subtitle: 'Nhập số tiền, nhấn một lần',
  product_section_homepage_widget_buy_sell_usd_title: 'Mua bán bằng đô la Mỹ',
  product_section_homepage_widget_buy_sell_usd_subtitle: 'Quảng cáo từ khắp thế giới',
  product_section_homepage_widget_gift_card_title: 'Thẻ quà tặng',
  product_section_homepage_widget_gift_card_subtitle: 'Đổi thẻ quà tặng lấy coin',
  product_section_homepage_promoted_trading_title: 'Giao dịch',
  product_section_homepage_promoted_trading_subtitle: 'Mọi cách để mua, bán và swap',
  product_section_homepage_promoted_earn_title: 'Sinh lời',
  product_section_homepage_promoted_earn_subtitle: 'Mọi cách để coin của bạn sinh lời',

  // News and community
  forum_news_tab: 'Tin tức',
  register_now: 'Tạo tài khoản',
  home_start_trading_title: 'Sẵn sàng cho giao dịch đầu tiên?',
  home_start_trading_cta: 'Bắt đầu giao dịch',
  mrv_community_join: 'Tham gia cộng đồng',
  mrv_comumutiy_channel: 'Chọn kênh bạn thích nhất',
  mrv_community_follower_title: 'Người theo dõi',
  mrv_community_follower_des: 'đọc tin của chúng tôi mỗi ngày',
  mrv_community_member_title: 'Thành viên',
  mrv_community_member_des: 'trò chuyện trong các nhóm',
  mrv_community_email_title: 'Người đăng ký',
  mrv_community_email_des: 'nhận email của chúng tôi',
  mrv_community_trustpilot_title: 'Đánh giá',
  mrv_community_trustpilot_des: 'từ những người giao dịch tại đây',

  // Price alerts
  button_create: 'Tạo',
  alert_price: 'Giá cảnh báo',
  name: 'Tên',

  // The savings fund
  fund_vantorix_cooperate_with_mirvalo: 'Vantorix và Mirvalo',
  fund_vantorix_investing_with_350_cryptocurrencies: 'Đầu tư vào 350 loại coin',
  fund_instant_usdt_transfer_zero_fee: 'Chuyển USDT ngay giữa hai ứng dụng, không mất phí',
  fund_join_mirvalo_community: 'Tham gia cộng đồng Mirvalo',
  fund_scan_to_download: 'Quét để tải về',
  fund_ios_and_android: 'Cho iPhone và Android',
};
