import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs } from '@/ui/markup/addresses';
import type { artuvo as english } from '../en/artuvo';

export const artuvo: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      Sở hữu một phần phim, âm nhạc và nghệ thuật. Thanh toán bằng <VText bold>QELTA</VText> hoặc USDT.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>Bước 1:</VText> mở Vantorix và nhấn Đăng nhập hoặc đăng ký.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>Bước 2:</VText> nhập email và mở liên kết chúng tôi gửi cho bạn.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>Bước 3:</VText> chọn tên người dùng.
    </VText>
  ),
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>Bước 1:</VText> mở Cài đặt và nhấn Xác minh danh tính.
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>Bước 2:</VText> xác minh số điện thoại.
    </VText>
  ),
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>Bước 3:</VText> chụp ảnh giấy tờ tùy thân và khuôn mặt.
    </VText>
  ),
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>Bước 4:</VText> chờ kết quả, thường chỉ vài phút.
    </VText>
  ),
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>Bước 1:</VText> mở Ví và chọn tiền của quốc gia bạn.
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>Bước 2:</VText> nhấn Nạp và nhập số tiền.
    </VText>
  ),
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>Bước 4:</VText> chuyển tiền với nội dung chuyển khoản hiển thị.
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>Bước 5:</VText> chờ tiền vào ví.
    </VText>
  ),
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>Bước 2:</VText> chọn USDT, nhập số lượng và xác nhận.
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>Bước 1:</VText> mở <ExternalLink href="/artuvo">Launchpad</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>Bước 2:</VText> chọn dự án và đọc kỹ thông tin.
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>Bước 3:</VText> nhập số NFT bạn muốn mua.
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>Bước 4:</VText> kiểm tra giá và xác nhận.
    </VText>
  ),
  artuvo_faq_3_answer: () => (
    <VText>
      Bạn cần tài khoản đã xác minh và một ít USDT:{'\n'}Bước 1: đăng ký trên Vantorix.{'\n'}Bước 2: xác minh danh tính.
      {'\n'}Bước 3: mua USDT.{'\n'}Bước 4: chọn dự án trên Launchpad.
    </VText>
  ),
  artuvo_faq_15_answer: () => (
    <VText>
      Bạn có thể{'\n'}- giữ NFT và nhận phần thu nhập của nó{'\n'}- bán cho người khác bất cứ lúc nào{'\n'}- tặng cho
      người khác
    </VText>
  ),
  artuvo_faq_18_answer: () => (
    <VText>
      QELTA là token của Artuvo. Với QELTA, bạn có thể{'\n'}- mua NFT{'\n'}- bỏ phiếu cho dự án{'\n'}- được giảm phí
    </VText>
  ),
  artuvo_faq_20_answer: () => (
    <VText>
      Xem thêm tại <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),
};
