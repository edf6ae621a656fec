/*
 * Holds one beginners' course as plain data: three short lessons on what a coin is worth, on
 * sending coins and on a coin tied to the dollar, each followed by two questions. Nothing runs
 * here beyond the calls to said, which pair each English text with its Vietnamese one when the
 * module loads. Every question carries its own answer key, a list of positions in the answers
 * beside it. The questions ask for what the lesson text above them has said, so text, answers and
 * key have to be edited together, and in both languages.
 */
import { said } from '../../../core/languages';
import type { Course } from '../records';

/**
 * The numbers in correct count the answers from zero: [1] in the first question means "Buyers and
 * sellers", and [0, 2] in lesson 45 means the network and the address. Moving or inserting an
 * answer therefore means changing correct too, and a question that says "Choose two" needs two
 * positions there. The long texts are template literals, so their line breaks, and any
 * indentation, become part of the text; that is why their lines start at the margin. Figures are
 * written as each language does: 100,000,000 and 0.0001 in English, 100.000.000 and 0,0001 in
 * Vietnamese.
 */
export const knowCoins: Course = {
  id: 17,
  title: said('Know your coins', 'Hiểu về coin'),
  description: said(
    'What a coin is worth, how it travels, and why some hardly change their price.',
    'Coin có giá trị ra sao, di chuyển thế nào, và vì sao có loại hầu như không đổi giá.',
  ),
  reward: '10',
  lessons: [
    {
      id: 44,
      title: said('What a coin is worth', 'Giá trị của một đồng coin'),
      description: said('Where a price comes from.', 'Giá đến từ đâu.'),
      minutes: 2,
      content: said(
        `Nobody sets the price of a Bitcoin. It is what the last buyer and the last seller agreed on, and a moment later two others may agree on something else.

So a price can fall as quickly as it rises. Two habits help:

- Buy only with money that you won't need this month.
- Buy a little every week. Then you never have to guess the best day.

You don't have to buy a whole coin. A Bitcoin has 100,000,000 parts, and 0.0001 BTC is as real as 1 BTC.`,
        `Không ai ấn định giá Bitcoin. Đó là mức mà người mua và người bán gần nhất đã đồng ý, và chỉ lát sau hai người khác có thể đồng ý ở mức khác.

Vì thế giá có thể giảm nhanh như khi tăng. Hai thói quen sẽ giúp bạn:

- Chỉ mua bằng số tiền bạn không cần đến trong tháng này.
- Mỗi tuần mua một ít. Như vậy bạn không phải đoán ngày nào tốt nhất.

Bạn không cần mua cả một đồng. Một Bitcoin có 100.000.000 phần, và 0,0001 BTC cũng thật như 1 BTC.`,
      ),
      questions: [
        {
          ask: said('Who sets the price of a Bitcoin?', 'Ai ấn định giá Bitcoin?'),
          answers: [
            said('Vantorix', 'Vantorix'),
            said('Buyers and sellers', 'Người mua và người bán'),
            said('A central bank', 'Ngân hàng trung ương'),
          ],
          correct: [1],
        },
        {
          ask: said('Can you buy 0.0001 BTC?', 'Bạn có mua được 0,0001 BTC không?'),
          answers: [said('Yes', 'Có'), said('No, only whole coins', 'Không, chỉ mua được cả đồng')],
          correct: [0],
        },
      ],
    },
    {
      id: 45,
      title: said('Networks and addresses', 'Mạng và địa chỉ'),
      description: said('How to send coins so that they arrive.', 'Gửi coin thế nào để coin đến nơi.'),
      minutes: 3,
      content: said(
        `An address is like an account number, and a network is like the bank that it belongs to. **Both must match**: the same USDT can travel on several networks, and what is sent on the wrong one may be lost.

### Each time you send

1. Choose the network that the receiver names.
2. Copy the address. Compare its first and last four characters.
3. Some coins need a destination tag beside the address. Without it nobody knows whose coins they are.
4. Send a small amount first. When it has arrived, send the rest.

No one can call a transfer back, and neither can we.`,
        `Địa chỉ giống như số tài khoản, còn mạng giống như ngân hàng của tài khoản đó. **Cả hai phải khớp**: cùng là USDT nhưng có thể đi trên nhiều mạng, và coin gửi nhầm mạng có thể bị mất.

### Mỗi lần gửi

1. Chọn đúng mạng mà người nhận cho biết.
2. Sao chép địa chỉ. So bốn ký tự đầu và bốn ký tự cuối.
3. Một số coin cần thẻ đích bên cạnh địa chỉ. Thiếu thẻ đích thì không ai biết coin đó của ai.
4. Gửi thử một lượng nhỏ. Khi đã đến nơi, gửi phần còn lại.

Không ai gọi lại được một lệnh gửi coin, chúng tôi cũng vậy.`,
      ),
      questions: [
        {
          ask: said(
            'What must match when you send coins? Choose two.',
            'Khi gửi coin, những gì phải khớp? Chọn hai câu.',
          ),
          answers: [
            said('The network', 'Mạng'),
            said('The hour of the day', 'Giờ trong ngày'),
            said('The address', 'Địa chỉ'),
          ],
          correct: [0, 2],
        },
        {
          ask: said(
            'You send a large amount to a new address. How?',
            'Bạn gửi một lượng lớn đến địa chỉ mới. Làm thế nào?',
          ),
          answers: [
            said('All of it, to save fees', 'Gửi hết một lần cho đỡ phí'),
            said('A small amount first, then the rest', 'Gửi thử một lượng nhỏ rồi gửi phần còn lại'),
          ],
          correct: [1],
        },
      ],
    },
    {
      id: 46,
      title: said('Coins that stay at one dollar', 'Đồng coin giữ giá một đô la'),
      description: said('What USDT is good for, and what it is not.', 'USDT hợp với việc gì và không hợp với việc gì.'),
      minutes: 2,
      content: said(
        `A USDT is meant to be worth one US dollar. The company behind it keeps dollars and bonds for the coins that it gives out.

That makes it useful:

- to wait between two purchases without watching the price,
- to send money abroad in minutes,
- to agree on a price with somebody whose country has other money.

It isn't a savings account. It pays no interest by itself, and its worth rests on the company's word. Keep in it what you will use.`,
        `Một USDT được thiết kế để có giá bằng một đô la Mỹ. Công ty phát hành giữ đô la và trái phiếu tương ứng với số coin họ đưa ra.

Vì thế USDT hữu ích khi bạn muốn:

- chờ giữa hai lần mua mà không phải theo dõi giá,
- gửi tiền ra nước ngoài trong vài phút,
- thỏa thuận giá với người ở nước dùng đồng tiền khác.

USDT không phải là tài khoản tiết kiệm. Tự nó không sinh lãi, và giá trị của nó dựa vào lời hứa của công ty phát hành. Hãy chỉ giữ phần bạn sẽ dùng.`,
      ),
      questions: [
        {
          ask: said('What is one USDT meant to be worth?', 'Một USDT được thiết kế để có giá bao nhiêu?'),
          answers: [
            said('One Bitcoin', 'Một Bitcoin'),
            said('One US dollar', 'Một đô la Mỹ'),
            said('Whatever you paid for it', 'Bằng số tiền bạn đã mua'),
          ],
          correct: [1],
        },
        {
          ask: said('What is USDT good for? Choose two.', 'USDT hợp với việc gì? Chọn hai câu.'),
          answers: [
            said('Sending money abroad', 'Gửi tiền ra nước ngoài'),
            said('Earning interest by itself', 'Tự sinh lãi'),
            said('Waiting without watching the price', 'Chờ mà không phải theo dõi giá'),
          ],
          correct: [0, 2],
        },
      ],
    },
  ],
};
