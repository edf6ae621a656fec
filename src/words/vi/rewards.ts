import type { Translated } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: 'Mời bạn bè, cùng nhận thưởng',
  refer_friends_profit_text: 'Bạn nhận một phần phí mà bạn bè trả.',
  referral_join_now: 'Mời bạn bè',
  referees_invited: 'Bạn bè được mời',
  grab_your_reward: 'Nhận thưởng',
  remind_trade: 'Nhắc',
  invitation_expired: 'Hết hạn',
  referral_ebook_title: 'Hướng dẫn cho bạn bè của bạn',
  referral_ebook_desc: 'Giải thích về coin từ đầu.',
  referral_change_default_link_successfully: 'Đây là liên kết mặc định của bạn.',
  chat_with_them_now: 'Nhắn cho họ',
  referral_share_via_email: 'Mời qua email',
  enter_email: 'Địa chỉ email của bạn bè',

  // Money that is still locked
  amount_kovra_locked_on_blockchain: 'đang khóa trên chuỗi',
  kovra_frozen_description: 'Bạn bè của bạn cần xác minh danh tính trước.',
  pending_referrer_give_away_amount: 'Thuộc về bạn ngay khi bạn bè giao dịch',
  pending_fiat_withdrawal_amount: 'Đang chuyển về ngân hàng của bạn',

  // How to get a reward
  how_to_get_your_reward: 'Cách nhận thưởng',
  verify_your_document: 'Xác minh danh tính',
  verify_your_phone_number: 'Xác minh số điện thoại',
  successful_setup_profile: 'Đã xong.',
  please_verify_document: 'Chỉ mất vài phút và cần giấy tờ tùy thân.',
  please_verify_phone: 'Chúng tôi gửi cho bạn một mã.',
  buy_sell_swap_crypto_fiat: 'Mua hoặc bán coin bằng tiền',
  buy_sell_swap_cryptocurrency: 'Mua, bán hoặc swap coin',
  landing_buy_now: 'Mua',
  landing_sell_now: 'Bán',
  landing_swap_now: 'Swap',

  // Vouchers and games
  reward_center_description: 'Phiếu ưu đãi của bạn và những gì chúng mang lại.',
  reward_center_list: 'Phiếu ưu đãi của bạn',
  reward_center_valid: 'Còn hạn',
  reward_center_expired: 'Hết hạn',
  reward_center_placeholder: 'Mã phiếu ưu đãi',
  apply: 'Thêm',
  reward_center_use_now: 'Dùng',
  reward_center_exp: 'Có hiệu lực đến',
  valid_from: 'Có hiệu lực từ',
  ongoing: 'Đang diễn ra',
  upcoming: 'Sắp diễn ra',
  ended: 'Đã kết thúc',
  gamehub_none: 'Hiện chưa có trò chơi nào. Hãy quay lại sau.',
  gamehub_list: 'Trò chơi',
  cano_h1_gamehub: 'Khu trò chơi',
  gamehub_description: 'Trò chơi nhỏ ngay trên điện thoại.',
};
