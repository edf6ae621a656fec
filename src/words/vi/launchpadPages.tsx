/*
 * Supplies the Vietnamese wording of the Artuvo pages: projects on sale, a guide to investing,
 * questions and answers, and press pieces. The guide is spread over related keys, where a base key
 * holds the title, numbered keys hold the steps and a details key returns the address of a longer
 * article. Steps and link-bearing answers are functions returning VText elements; titles and
 * simple answers are strings. None of the functions takes a value, because addresses come from
 * shared helpers and the remaining facts are part of the text.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

/**
 * The order of entries does not give the order of steps: some first and middle steps stand near
 * the end. The QELTA formula multiplies before dividing, so 1000 QELTA in a month with 5 of 200
 * NFTs gives 1000 × 5 ÷ 200 = 25. The text of amount_exceeds_limit stops where the limit belongs,
 * so the number has to follow it.
 */
export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      Cùng hưởng thu nhập của phim, âm nhạc và nghệ thuật. Tìm hiểu thêm tại{' '}
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  // The step number appears both in the key and in the visible text. Inserting or moving a step
  // means changing both, or the page will count wrongly.
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>Bước 1:</VText> Vào Vantorix và nhập địa chỉ email của bạn.
    </VText>
  ),
  // Sign-in here goes through an emailed link and no password is mentioned, so step 1 has to ask
  // for the email address first.
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>Bước 2:</VText> Mở liên kết đăng nhập trong email chúng tôi gửi.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>Bước 3:</VText> Chọn tên người dùng là xong.
    </VText>
  ),
  // Starts a sequence of four that runs from the account settings through phone and document to
  // waiting for the result.
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>Bước 1:</VText> Mở cài đặt tài khoản và chọn xác minh danh tính.
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>Bước 2:</VText> Xác minh số điện thoại.
    </VText>
  ),
  // The documents named are alternatives; the sentence asks for one of them, not all.
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>Bước 3:</VText> Chuẩn bị căn cước, hộ chiếu hoặc giấy phép lái xe, rồi làm theo các bước trên trang.
    </VText>
  ),
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>Bước 4:</VText> Chờ chúng tôi kiểm tra. Bạn sẽ nhận được thông báo ngay khi xác minh xong.
    </VText>
  ),
  // Starts the five deposit steps. Step 3, choosing the bank account, is defined near the end of
  // the table.
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>Bước 1:</VText> Mở ví và chọn loại tiền muốn nạp.
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>Bước 2:</VText> Nhập số tiền muốn nạp.
    </VText>
  ),
  // Relies on step 3: the user has already chosen the sending account when the transfer details
  // are followed. Confirming comes after transferring, and the sentence keeps that order.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>Bước 4:</VText> Chuyển khoản theo đúng thông tin Vantorix cung cấp, rồi xác nhận bạn đã chuyển tiền.
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>Bước 5:</VText> Chờ tiền vào ví.
    </VText>
  ),
  // Completes the swap route to USDT. Its first step, opening the swap page and choosing a
  // currency, is defined further down.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>Bước 2:</VText> Nhập số tiền, chọn USDT và xác nhận. Vậy là bạn đã mua xong USDT.
    </VText>
  ),
  // The link text is the product word 'Launchpad', left untranslated, and the path stays on the
  // current host.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>Bước 1:</VText> Mở <ExternalLink href="/nft/artuvo-projects">Launchpad</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>Bước 2:</VText> Chọn dự án và đọc kỹ thông tin.
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>Bước 3:</VText> Nhập số NFT bạn muốn mua.
    </VText>
  ),
  // Promises that the wallet is charged and the NFT owned at once, as
  // project.presale.paid-from-wallet does in the market table. Keep the two in agreement.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>Bước 4:</VText> Kiểm tra giá rồi xác nhận. Chúng tôi trừ tiền từ ví USDT của bạn và NFT thuộc về bạn
      ngay.
    </VText>
  ),
  // All four steps live in one element, so their numbers are plain text with no keys behind them.
  // JSX folds line breaks in the source into spaces, which is why each step begins after an
  // explicit '\n' string.
  artuvo_faq_3_answer: () => (
    <VText>
      Khi dự án đã kết thúc đợt bán, bạn có thể bán NFT của mình cho người khác ngay trên trang dự án:{'\n'}Bước 1: Mở
      dự án và chọn bán.{'\n'}Bước 2: Nhập số lượng NFT và giá của mỗi NFT.{'\n'}Bước 3: Kiểm tra số tiền bạn nhận được
      rồi xác nhận.{'\n'}Bước 4: Theo dõi lệnh trên cùng trang đó. Bạn có thể hủy lệnh khi chưa có ai mua.
    </VText>
  ),
  // The dashes and '\n' strings imitate a list inside a single text element. The supply of 100
  // million is stated again in artuvo_qelta_total, so a change must reach both.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA là token của hệ sinh thái Artuvo.{'\n'}- Với QELTA, nhà đầu tư và đội ngũ Artuvo cùng nhau điều hành và phát
      triển hệ sinh thái.{'\n'}- QELTA giống như cổ phiếu của Artuvo.{'\n'}Tổng cung là 100 triệu QELTA. QELTA có các
      vai trò sau:{'\n'}- QELTA là phần thưởng cho người giữ NFT của các dự án.{'\n'}- QELTA cho người giữ quyền biểu
      quyết về cách điều hành hệ sinh thái.{'\n'}- QELTA cho người giữ được chia lợi nhuận.{'\n'}- Bạn nhận QELTA khi sở
      hữu NFT của Artuvo, hoặc swap từ coin khác.
    </VText>
  ),
  // The answer opens with a plain no, because the question asks whether this is like a bank
  // deposit. The cases that follow cover a higher return, a lower one and none at all; removing
  // one would turn the answer into a promise.
  artuvo_faq_18_answer: () => (
    <VText>
      Không. Không ai hứa trả lãi, và số tiền bạn đã trả không được giữ lại cho bạn:{'\n'}- Nếu dự án thu về nhiều, phần
      của bạn có thể lớn hơn số tiền đã trả.{'\n'}- Nếu dự án thu về ít, bạn nhận lại ít hơn số tiền đã trả, hoặc không
      nhận được gì.{'\n'}- Bạn còn nhận được QELTA. Giá trị của QELTA có thể tăng hoặc giảm.
    </VText>
  ),
  artuvo_faq_20_answer: () => (
    <VText>
      Xem thêm về Artuvo, các dự án và token của Artuvo tại{' '}
      <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: 'Sắp mở bán',
  artuvo_demo_video: 'Video giới thiệu',
  artuvo_exclusive_sale: 'Đợt bán riêng',
  artuvo_final_sale: 'Đợt bán cuối',
  artuvo_coming_soon_at: 'Mở bán:',
  artuvo_date_unknown: 'Sẽ thông báo sau',
  artuvo_sale_begins_in: 'Thời gian còn lại',
  artuvo_dont_know_how_to_invest: 'Bạn mới tham gia?',
  artuvo_guide: 'Chúng tôi hướng dẫn từng bước, từ lúc tạo tài khoản đến NFT đầu tiên.',
  artuvo_read_instructions: 'Đọc hướng dẫn',
  artuvo_what_are_qelta_tokens: 'QELTA là gì?',
  artuvo_qelta_description: 'Token của Artuvo. Người nắm giữ có quyền biểu quyết và được chia lợi nhuận của Artuvo.',
  artuvo_swap_qelta_at_vantorix: 'Bạn có thể swap coin khác lấy QELTA trên Vantorix.',
  artuvo_investment_guide: 'Hướng dẫn đầu tư',
  artuvo_live_and_detailed_support: 'Từng bước một, cùng giải đáp các câu hỏi thường gặp.',
  artuvo_step_details_link: 'Xem thêm:',
  table_of_content: 'Nội dung',
  artuvo_buy_order_placed: 'Đã đặt lệnh của bạn.',
  artuvo_bought: 'Bạn đã mua NFT.',
  artuvo_order_under_way:
    'Lệnh trước của bạn vẫn đang được gửi nên lệnh này chưa được đặt. Hãy xem kết quả của lệnh trước rồi mới đặt tiếp.',
  project: 'Dự án',
  total_price: 'Tổng cộng',
  closed: 'Đã đóng',
  artuvo_whole_nfts: 'Chỉ giao dịch NFT nguyên. Vui lòng nhập số nguyên.',
  amount_exceeds_limit: 'Bạn có thể nhập tối đa',

  artuvo_launchpad_title: 'Cùng hưởng thu nhập của một bộ phim',
  artuvo_launchpad_note:
    'Mua NFT của một dự án sáng tạo và cùng hưởng doanh thu. Bạn cũng có thể mất số tiền đã trả: không ai biết trước một bộ phim sẽ ra sao.',
  artuvo_no_projects: 'Hiện chưa có dự án nào. Dự án tiếp theo sẽ xuất hiện tại đây.',
  artuvo_still_unsure: 'Bạn còn băn khoăn?',
  artuvo_ask_support: 'Hãy hỏi bộ phận hỗ trợ trước khi mua. Chúng tôi trả lời mỗi ngày.',
  artuvo_qelta_shares: 'QELTA được chia thế nào',
  artuvo_qelta_formula: 'QELTA của bạn = QELTA trong tháng × số NFT của bạn ÷ tổng số NFT',
  artuvo_qelta_total: 'Tổng cộng có 100 triệu QELTA và sẽ không tạo thêm.',

  // What newspapers write
  artuvo_in_the_press: 'Báo chí viết về dự án',
  artuvo_news_ferry_title: 'Một chuyến phà, một dòng sông và hơn hai nghìn chủ sở hữu',
  artuvo_news_ferry_text:
    'Chuyến phà 41 được quay trên một chiếc phà chưa ngày nào nghỉ chở khách. Tiền làm phim đến từ những người sở hữu NFT, phần lớn góp chưa đến 50 đô la. Phóng viên của chúng tôi qua sông cùng vài người và hỏi họ mong đợi gì. Đa số trả lời: được thấy tên mình ở cuối phim.',
  artuvo_news_owners_title: 'Ai sở hữu một bài hát?',
  artuvo_news_owners_text:
    'Mỗi khi album Radio ngày mưa được phát, người sở hữu nhận tiền. Một bài mang lại ít đến đâu, và cả năm thì được bao nhiêu.',
  artuvo_news_risk_title: 'Đọc bài này trước khi mua một phần bộ phim',
  artuvo_news_risk_text:
    'Phần lớn phim thu về ít hơn chi phí. Năm câu hỏi mà dự án nào cũng nên trả lời được, và điều gì đang xảy ra nếu họ không trả lời.',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: 'Từ lúc tạo tài khoản đến NFT đầu tiên',
  artuvo_questions: 'Câu hỏi thường gặp',
  artuvo_register_an_account_in_vantorix: 'Tạo tài khoản',
  // Returns an address and not wording, so the result belongs in a link target. The 'vi' argument
  // goes with the article number and has to be changed if this table is copied for another
  // language.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'vi'),
  artuvo_kyc_process: 'Xác minh danh tính',
  // Shares its article number with the verification links in the mining table.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'vi'),
  artuvo_fiat_deposit: 'Nạp tiền',
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'vi'),
  artuvo_how_to_buy_usdt: 'Mua USDT',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'vi'),
  artuvo_buy_nft_from_launchpad: 'Mua NFT',
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'vi'),
  // Fills the place between entering the amount and making the transfer. The position in the
  // object has no effect, since entries are found by key.
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>Bước 3:</VText> Chọn tài khoản ngân hàng bạn dùng để chuyển tiền.
    </VText>
  ),
  // Assumes the wallet already holds money, which is what the deposit steps provide.
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>Bước 1:</VText> Mở trang swap và chọn loại tiền có trong ví của bạn.
    </VText>
  ),
  // Describes the other way to get USDT, buying from a person. It has its own numbering from 1, so
  // these steps must not be mixed with those of the swap route.
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>Bước 1:</VText> Mở thị trường USDT và chọn một người bán.
    </VText>
  ),
  // The order protects the meaning: the buyer pays first, the seller confirms receipt, and then
  // the USDT appears in the wallet. Unlike the swap, completion depends on another person.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>Bước 2:</VText> Trả tiền cho người bán theo hướng dẫn trong giao dịch. Khi người bán xác nhận đã nhận
      tiền, USDT sẽ có trong ví của bạn.
    </VText>
  ),
  artuvo_faq_1_question: 'Tôi sở hữu gì khi có NFT của một dự án?',
  artuvo_faq_1_answer:
    'Một phần doanh thu của dự án. Bạn không sở hữu chính bộ phim: làm phim thế nào là quyền của đội ngũ làm phim.',
  artuvo_faq_2_question: 'Tôi có thể mất tiền không?',
  artuvo_faq_2_answer:
    'Có. Nhiều dự án sáng tạo thu về ít hơn chi phí, khi đó NFT mang lại ít hơn số tiền bạn đã trả. Chỉ nên góp số tiền bạn không cần dùng đến.',
  artuvo_faq_3_question: 'Bán NFT của tôi thế nào?',
  artuvo_faq_15_question: 'QELTA dùng để làm gì?',
  artuvo_faq_18_question: 'Có giống gửi tiết kiệm ngân hàng không?',
  artuvo_faq_20_question: 'Tìm hiểu thêm ở đâu?',
};
