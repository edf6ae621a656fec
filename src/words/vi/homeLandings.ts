/*
 * Gives landing pages their Vietnamese text: a general page that adapts to a country and currency,
 * a block worded for South Africa, and two labels for a chain. The general entries take their
 * country and currencies as arguments, so one set of sentences serves many places, whereas the
 * South African ones are fixed strings.
 */
import type { Translated } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }) => `Mua bán Bitcoin bằng ${currency}`,
  // Country appears mid-sentence after "tại", so pass a name and not a country code.
  landing_hero_text: ({ country }) =>
    `Giao dịch trực tiếp với mọi người tại ${country}. Chúng tôi khóa coin của người bán cho đến khi thanh toán được xác nhận.`,
  landing_points_title: 'Vì sao nhiều người giao dịch tại đây',
  landing_points_text: 'Bạn xem giá trước và luôn biết tiền của mình đang ở đâu.',
  landing_locked_title: 'Coin luôn được khóa',
  landing_locked_text:
    'Khi bạn mua, chúng tôi khóa coin của người bán. Coin được mở khóa cho bạn ngay khi người bán xác nhận đã nhận tiền.',
  landing_payment_title: 'Trả tiền theo cách quen thuộc',
  // Bank transfer is fixed wording; only the wallet currency varies.
  landing_payment_text: ({ currency }) => `Chuyển khoản ngân hàng hoặc dùng ${currency} trong ví Vantorix của bạn.`,
  landing_support_title: 'Luôn có người trả lời',
  landing_support_text:
    'Bộ phận hỗ trợ có mặt cả ngày lẫn đêm. Nếu hai bên không thống nhất, chúng tôi xem bằng chứng rồi quyết định.',
  // Argument order matters to the reader: currency is given up and destination is received, as in
  // "BTC sang ETH".
  landing_swap_title: ({ currency, destination }) => `${currency} sang ${destination}`,
  landing_swap_text: 'Nhập số tiền để xem bây giờ bạn nhận được bao nhiêu.',
  landing_swap_give: 'Bạn trả',
  landing_swap_get: 'Bạn nhận khoảng',
  landing_swap_turn: 'Đổi chiều',
  // Takes the same pair as landing_swap_title. After the direction is turned, both need the
  // exchanged values or heading and button will disagree.
  landing_swap_go: ({ currency, destination }) => `Swap ${currency} sang ${destination}`,
  landing_buy: 'Mua Bitcoin từ người khác',
  landing_reviews_title: 'Mọi người nói gì về chúng tôi',
  landing_reviews_text: 'Viết trên các trang khác, nơi chúng tôi không can thiệp được.',
  // The scale of five is part of the text, so 4.5 gives "4.5 trên 5 sao".
  review_stars: ({ stars }) => `${stars} trên 5 sao`,
  landing_closing_text:
    'Bạn chỉ cần một địa chỉ email để tạo tài khoản. Trước khi giao dịch với người khác, bạn xác minh số điện thoại và giấy tờ tùy thân.',

  // South Africa
  landing_za_support_title: 'Chúng tôi hỗ trợ bạn 24/7',
  landing_za_news_title: 'Muốn biết thêm về thị trường?',
  landing_za_news_button: 'Blog của Vantorix',
  landing_za_community_title: 'Muốn trò chuyện cùng mọi người?',
  landing_za_community_button: 'Tham gia cộng đồng',
  landing_za_chat_title: 'Cần được hỗ trợ thêm?',
  landing_za_chat_button: 'Chat 24/7',
  landing_za_one_click: 'Chỉ cần một lần nhấn',
  landing_za_join: 'Tham gia cộng đồng người giao dịch tại Nam Phi',

  // Our own chain
  chain_introduction: 'Giới thiệu KOVRA',
  chain_mine: 'Đào KOVRA',
};
