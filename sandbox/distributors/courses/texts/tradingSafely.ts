/*
 * Holds the course on trading with strangers as plain data, from the course of a trade, through
 * the checks before paying and releasing, to the usual tricks. The lessons build on one rule: the
 * coins are locked from the start of a trade until the seller releases them, the time runs out
 * unpaid, or support decides. The first lesson explains that rule, and the last one leans on it
 * when it tells the reader to wait or to open a dispute. A change in how trades run therefore
 * touches several texts and the questions about them, in both languages.
 */
import { said } from '../../../core/languages';
import type { Course } from '../records';

/**
 * The answer keys are positions from zero. "What proves that you were paid?" has [2], the bank
 * balance, last of three; "You buy" has four answers and [0, 2], copying the message and paying
 * from one's own account. An answer put in front of these would shift the key to a wrong one
 * without any type error. Only the first lesson has a film, so that field must stay optional in
 * Course. The reward is a string, not a number. The second lesson quotes the label of the button
 * that reports a payment, so both language texts depend on that wording.
 */
export const tradingSafely: Course = {
  id: 15,
  title: said('Trade safely', 'Giao dịch an toàn'),
  description: said(
    'How coins and money change hands between two people who have never met, and how to notice when something is wrong.',
    'Cách coin và tiền được trao đổi giữa hai người chưa từng gặp nhau, và cách nhận ra khi có điều bất thường.',
  ),
  reward: '15',
  lessons: [
    {
      id: 37,
      title: said('Why the coins are locked', 'Vì sao coin được khóa'),
      description: said('What happens between "Buy" and "Done".', 'Điều gì xảy ra từ lúc nhấn "Mua" đến khi hoàn tất.'),
      minutes: 2,
      film: 1,
      content: said(
        `Linh wants to sell 0.01 BTC. Chidi wants to buy it. One of them has to go first, and neither knows the other.

That is why Vantorix locks the coins **as soon as the trade begins**. From then on Linh can't spend them elsewhere, and Chidi can't take them without paying.

### The order of things

1. The trade begins. The coins are locked.
2. The buyer sends the money, from their own bank to the seller's.
3. The seller sees the money in their account and releases the coins.

If the buyer never pays, the time runs out and the coins go back to the seller. If the buyer has paid and the seller doesn't answer, the coins stay locked until our support team has decided.`,
        `Linh muốn bán 0,01 BTC. Chidi muốn mua. Một trong hai người phải làm trước, mà họ không quen biết nhau.

Vì vậy Vantorix khóa số coin **ngay khi giao dịch bắt đầu**. Từ lúc đó, Linh không thể dùng số coin này vào việc khác, và Chidi không thể lấy coin nếu chưa trả tiền.

### Trình tự

1. Giao dịch bắt đầu. Coin được khóa.
2. Người mua chuyển tiền từ tài khoản ngân hàng của mình đến tài khoản của người bán.
3. Người bán thấy tiền trong tài khoản rồi mở khóa coin.

Nếu người mua không trả tiền, khi hết giờ coin trở về ví người bán. Nếu người mua đã trả tiền mà người bán không trả lời, coin vẫn được khóa cho đến khi bộ phận hỗ trợ ra quyết định.`,
      ),
      questions: [
        {
          ask: said('When are the coins of a trade locked?', 'Coin của một giao dịch được khóa khi nào?'),
          answers: [
            said('When the buyer has paid', 'Khi người mua đã trả tiền'),
            said('As soon as the trade begins', 'Ngay khi giao dịch bắt đầu'),
            said('When the seller agrees', 'Khi người bán đồng ý'),
          ],
          correct: [1],
        },
        {
          ask: said(
            'The buyer never pays and the time runs out. Where do the coins go?',
            'Người mua không trả tiền và đã hết giờ. Coin đi đâu?',
          ),
          answers: [
            said('Back to the seller', 'Trở về ví người bán'),
            said('To the buyer', 'Đến ví người mua'),
            said('They stay locked for ever', 'Bị khóa mãi mãi'),
          ],
          correct: [0],
        },
      ],
    },
    {
      id: 38,
      title: said('Before you pay, before you release', 'Trước khi trả tiền, trước khi mở khóa'),
      description: said('Three looks that save your money.', 'Ba điều cần xem để giữ tiền của bạn.'),
      minutes: 3,
      content: said(
        `Most money is lost in a hurry. These looks take half a minute.

### When you buy

- Pay from **your own** bank account. The seller may send back what comes from somebody else.
- Copy the account number and the transfer message from the trade. Don't type them.
- Press "I have paid the seller" only after you have paid.

### When you sell

- Open your bank's app and look at your **balance**. A message or a screenshot proves nothing.
- Compare the sender's name with the buyer's name in the trade.
- Then release the coins. What is released can't be brought back.`,
        `Phần lớn tiền bị mất vì vội vàng. Những bước kiểm tra này chỉ mất nửa phút.

### Khi bạn mua

- Trả tiền từ tài khoản ngân hàng **của chính bạn**. Người bán có thể trả lại tiền đến từ người khác.
- Sao chép số tài khoản và nội dung chuyển khoản từ giao dịch, đừng tự gõ.
- Chỉ nhấn "Tôi đã trả tiền cho người bán" sau khi bạn đã trả tiền.

### Khi bạn bán

- Mở ứng dụng ngân hàng và xem **số dư**. Tin nhắn hay ảnh chụp màn hình không chứng minh được gì.
- So tên người gửi với tên người mua trong giao dịch.
- Sau đó mới mở khóa coin. Coin đã mở khóa thì không lấy lại được.`,
      ),
      questions: [
        {
          ask: said('You sell. What proves that you were paid?', 'Bạn bán. Điều gì chứng minh bạn đã nhận được tiền?'),
          answers: [
            said("A screenshot of the buyer's transfer", 'Ảnh chụp màn hình chuyển khoản của người mua'),
            said('A text message that looks like one of your bank', 'Tin nhắn trông giống của ngân hàng bạn'),
            said("The balance in your bank's app", 'Số dư trong ứng dụng ngân hàng của bạn'),
          ],
          correct: [2],
        },
        {
          ask: said('You buy. What do you do? Choose two.', 'Bạn mua. Bạn làm gì? Chọn hai câu.'),
          answers: [
            said('Copy the transfer message from the trade', 'Sao chép nội dung chuyển khoản từ giao dịch'),
            said("Pay from a friend's account", 'Trả tiền từ tài khoản của bạn bè'),
            said('Pay from your own account', 'Trả tiền từ tài khoản của mình'),
            said('Say that you have paid, and pay later', 'Báo đã trả tiền rồi trả sau'),
          ],
          correct: [0, 2],
        },
        {
          ask: said('Can released coins be brought back?', 'Coin đã mở khóa có lấy lại được không?'),
          answers: [said('Yes, within a day', 'Có, trong vòng một ngày'), said('No', 'Không')],
          correct: [1],
        },
      ],
    },
    {
      id: 39,
      title: said('How swindlers work', 'Kẻ lừa đảo làm như thế nào'),
      description: said('Four old tricks, and what to do.', 'Bốn chiêu cũ và cách xử lý.'),
      minutes: 3,
      content: said(
        `Swindlers want two things from you: haste, and a place where nobody is watching.

- **"Let's talk on another app."** Stay in the trade's chat. Our support team can read it when you need help, and no other.
- **"I'm from support. Send me the code."** Nobody at Vantorix asks for your login link or a code, ever.
- **"I sent too much by mistake."** Look at your bank account first. Money that really came can go back only the way it came.
- **"Release now, the bank is slow today."** Then you wait together. The coins are locked and go nowhere.

If something feels wrong, stop and open a dispute. The coins stay locked while our support team looks at what both of you show.`,
        `Kẻ lừa đảo cần hai thứ ở bạn: sự vội vàng và một nơi không ai theo dõi.

- **"Mình nói chuyện qua ứng dụng khác nhé."** Hãy ở lại khung chat của giao dịch. Khi bạn cần giúp, bộ phận hỗ trợ chỉ đọc được khung chat này.
- **"Tôi là nhân viên hỗ trợ. Gửi mã cho tôi."** Không ai ở Vantorix hỏi liên kết đăng nhập hay mã của bạn, dù bất cứ lúc nào.
- **"Tôi chuyển nhầm nhiều quá."** Xem tài khoản ngân hàng trước. Tiền thật sự đã đến chỉ nên trả lại theo đúng đường nó đến.
- **"Mở khóa đi, hôm nay ngân hàng chậm."** Vậy thì cả hai cùng đợi. Coin đang được khóa và không đi đâu cả.

Nếu thấy bất thường, hãy dừng lại và mở khiếu nại. Coin vẫn được khóa trong lúc bộ phận hỗ trợ xem những gì hai bên đưa ra.`,
      ),
      questions: [
        {
          ask: said(
            'Somebody from "support" asks for the code that you just got. What do you do?',
            'Một người "bên hỗ trợ" hỏi mã bạn vừa nhận. Bạn làm gì?',
          ),
          answers: [
            said('Send it, they need it to help', 'Gửi mã, họ cần mã để giúp'),
            said('Send only half of it', 'Chỉ gửi một nửa mã'),
            said("Give it to no one: it isn't support", 'Không đưa cho ai: đó không phải bộ phận hỗ trợ'),
          ],
          correct: [2],
        },
        {
          ask: said('What happens to the coins during a dispute?', 'Trong lúc khiếu nại, coin ra sao?'),
          answers: [
            said('They stay locked', 'Vẫn được khóa'),
            said('The buyer gets them', 'Người mua nhận được'),
            said('The seller gets them back', 'Trở về ví người bán'),
          ],
          correct: [0],
        },
      ],
    },
  ],
};
