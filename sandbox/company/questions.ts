/*
 * Answers which questions and answers belong to a page of the app, from a table with one list for
 * each page. Each text is written in English and Vietnamese side by side and goes through `said`
 * as the table is built, once, when the module loads. Which of the two a reader gets is settled
 * only at the request, by `inLanguage`. A further page therefore needs a new key in the table and
 * no new route.
 */
import type { QuestionRecord } from '@/features/company/questions/records';
import { inLanguage, said } from '../core/languages';
import type { SandboxFeature } from '../core/sandbox';

/** What people ask, by the page on which it is answered. */
const questions: Record<string, QuestionRecord[]> = {
  kyc_faq: [
    {
      question: said('How long does it take?', 'Mất bao lâu?'),
      answer_html: said(
        '<p>About a minute for your phone number and about 3 minutes for your documents. Most documents are checked within minutes.</p><p>You can see how far you are under <a href="/kyc">Verify your identity</a>.</p>',
        '<p>Khoảng một phút cho số điện thoại và khoảng 3 phút cho giấy tờ. Phần lớn giấy tờ được kiểm tra trong vài phút.</p><p>Bạn có thể xem tiến độ tại <a href="/kyc">Xác minh danh tính</a>.</p>',
      ),
    },
    {
      question: said('Which documents can I use?', 'Tôi có thể dùng giấy tờ nào?'),
      answer_html: said(
        '<p>One of these, as long as it is valid:</p><ul><li>passport</li><li>ID card</li><li>driving licence</li></ul><p>We need a photo of the document itself, not of a copy.</p>',
        '<p>Một trong các giấy tờ sau, còn hiệu lực:</p><ul><li>hộ chiếu</li><li>căn cước công dân</li><li>giấy phép lái xe</li></ul><p>Chúng tôi cần ảnh chụp giấy tờ gốc, không phải bản sao.</p>',
      ),
    },
    {
      question: said('Who sees my documents?', 'Ai xem được giấy tờ của tôi?'),
      answer_html: said(
        '<p>Only the people who check them. Other traders see <b>that</b> you are verified, never your documents.</p>',
        '<p>Chỉ những người kiểm tra. Người giao dịch khác chỉ thấy bạn <b>đã</b> được xác minh, không bao giờ thấy giấy tờ của bạn.</p>',
      ),
    },
    {
      question: said('Why were my documents refused?', 'Vì sao giấy tờ của tôi bị từ chối?'),
      answer_html: said(
        '<p>Mostly because of the photo:</p><ul><li>it is blurred or too dark</li><li>a corner is cut off</li><li>light or a finger covers the text</li></ul><p>The reason stands on the <a href="/kyc">page where you verify</a>. Change what it says and send the photo again.</p>',
        '<p>Thường là do ảnh chụp:</p><ul><li>ảnh mờ hoặc quá tối</li><li>bị mất góc</li><li>chữ bị lóa hoặc bị ngón tay che</li></ul><p>Lý do được ghi tại <a href="/kyc">trang xác minh</a>. Hãy sửa theo hướng dẫn rồi gửi lại ảnh.</p>',
      ),
    },
    {
      question: said('What do I get for it?', 'Tôi được gì khi xác minh?'),
      answer_html: said(
        '<p>With a verified ID you can open trades and move money in and out. Your <a href="/kyc/quota">limits</a> grow with each level.</p>',
        '<p>Khi giấy tờ đã được xác minh, bạn có thể mở giao dịch, nạp và rút tiền. <a href="/kyc/quota">Hạn mức</a> của bạn tăng theo từng cấp.</p>',
      ),
    },
  ],
  p2p_fiat_landing: [
    {
      question: said('What does an agent earn?', 'Đại lý kiếm được bao nhiêu?'),
      answer_html: said(
        '<p>The difference between your price and the money itself. Sell 100,000 for 100,600, and 600 are yours. How much comes together depends on your price and on how many people take your offers.</p>',
        '<p>Phần chênh lệch giữa giá của bạn và số tiền. Nếu bạn bán 100.000 với giá 100.600, bạn hưởng 600. Tổng thu nhập tùy vào giá của bạn và số người nhận quảng cáo.</p>',
      ),
    },
    {
      question: said('What do I need to begin?', 'Tôi cần gì để bắt đầu?'),
      answer_html: said(
        '<p>A verified ID, a bank account in your own name and some money: in your wallet to help with deposits, in your bank account to help with withdrawals.</p>',
        '<p>Giấy tờ tùy thân đã xác minh, tài khoản ngân hàng đứng tên bạn và một ít tiền: trong ví để giúp người nạp, trong tài khoản ngân hàng để giúp người rút.</p>',
      ),
    },
    {
      question: said('How am I protected?', 'Tôi được bảo vệ như thế nào?'),
      answer_html: said(
        '<p>The tokens of a trade are locked until the seller has confirmed the payment. If you disagree, open a dispute and our support team looks at it.</p>',
        '<p>Token của giao dịch được khóa cho đến khi người bán xác nhận đã nhận tiền. Nếu có bất đồng, hãy mở khiếu nại để bộ phận hỗ trợ xem xét.</p>',
      ),
    },
  ],
};

/**
 * Needs nothing from the sandbox but its `api`: it keeps no state and reads no clock, so the same
 * request gets the same answer however far time was moved. The order in the table is the order in
 * the answer. Questions are plain text while answers are HTML, and whoever changes the markup or a
 * link in one language has to do it in the other as well, since nothing compares the two.
 */
export const pageQuestions: SandboxFeature = ({ api }) => {
  // The address `?page_id=kyc_faq&lang=vi` gives five entries in Vietnamese, and
  // `?page_id=p2p_fiat_landing` gives three in English. Only exactly "vi" chooses Vietnamese; a
  // missing `lang`, or another one such as "fr", falls back to English. Without a `page_id` the
  // key is an empty string, which the table doesn't have, so the answer is an empty list and no
  // error. `map` makes new objects for each request, which leaves the shared table as it was.
  api.get<{ Querystring: { page_id?: string; lang?: string } }>(
    '/api/v1/frequently_asked_questions',
    async ({ query: { page_id = '', lang } }) =>
      (questions[page_id] ?? []).map(({ question, answer_html }) => ({
        question: inLanguage(question, lang === 'vi' ? 'vi' : 'en'),
        answer_html: inLanguage(answer_html, lang === 'vi' ? 'vi' : 'en'),
      })),
  );
};
