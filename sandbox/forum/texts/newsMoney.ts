import type { WrittenPost } from '../writtenPost';

/** Prices, fees and banks. */
export const money: WrittenPost[] = [
  {
    cover: 'clock',
    en: {
      title: 'Bank transfers on holidays: why some arrive and others wait',
      description: 'Instant transfers work on every day of the year. Ordinary ones wait for the next working day.',
      content: `Banks know two kinds of transfer. **Instant** ones arrive within a minute, also at night and on holidays. **Ordinary** ones are collected and carried out on working days only.

Before a long weekend, choose offers whose payment method is instant, and keep your amount below your bank's limit for instant transfers: above it, many banks send the money the ordinary way without asking.

If a transfer is on its way and the time of the trade runs out, write to the seller in the trade room. Don't cancel a trade that you have paid for.`,
    },
    vi: {
      title: 'Chuyển khoản ngày lễ: vì sao có lệnh đến ngay, có lệnh phải chờ',
      description: 'Chuyển nhanh hoạt động mọi ngày trong năm. Chuyển thường phải chờ đến ngày làm việc tiếp theo.',
      content: `Ngân hàng có hai kiểu chuyển khoản. **Chuyển nhanh** đến trong vòng một phút, kể cả ban đêm và ngày lễ. **Chuyển thường** được gom lại và chỉ xử lý vào ngày làm việc.

Trước kỳ nghỉ dài, hãy chọn quảng cáo có phương thức thanh toán nhanh và giữ số tiền dưới hạn mức chuyển nhanh của ngân hàng: vượt hạn mức, nhiều ngân hàng sẽ tự chuyển theo cách thường.

Nếu tiền đang trên đường mà giao dịch sắp hết giờ, hãy nhắn cho người bán trong phòng giao dịch. Đừng hủy giao dịch mà bạn đã trả tiền.`,
    },
  },
  {
    cover: 'chart',
    series: 'fendara-advance',
    en: {
      title: 'Why Bitcoin costs more here than on the news',
      description:
        'The price on television is in dollars. Between it and your offer stand a currency, a bank and a person.',
      content: `The news names the price at which large exchanges trade Bitcoin for dollars. To pay with local money, somebody has to change that money, wait for bank transfers and carry the risk meanwhile. Offers include this, usually one to three percent.

Compare offers with each other, not with the television. If one is much cheaper than all others, read its terms twice.`,
    },
    vi: {
      title: 'Vì sao Bitcoin ở đây đắt hơn trên bản tin',
      description:
        'Giá trên truyền hình tính bằng đô la. Giữa giá đó và quảng cáo còn có tỷ giá, ngân hàng và một con người.',
      content: `Bản tin nêu giá các sàn lớn đổi Bitcoin lấy đô la. Để trả bằng tiền trong nước, phải có người đổi tiền, chờ chuyển khoản và chịu rủi ro trong lúc đó. Quảng cáo đã gồm phần này, thường từ một đến ba phần trăm.

Hãy so các quảng cáo với nhau, đừng so với truyền hình. Nếu một quảng cáo rẻ hơn hẳn, hãy đọc điều khoản hai lần.`,
    },
  },
  {
    cover: 'chart',
    series: 'fendara-intermediate',
    en: {
      title: 'What a network fee pays for',
      description:
        "It goes to the people who run the coin's network, and depends on how busy that is, not on your amount.",
      content: `Whoever sends coins competes for room with everybody else who does so at that moment. On a busy evening room is dear, on a Sunday morning it's cheap.

That's why sending 10 USDT can cost as much as sending 10,000. Collect small sums and send them together, or choose a cheaper network if the receiver supports it.

Sending coins from one Vantorix user to another needs no network, and no network fee.`,
    },
    vi: {
      title: 'Phí mạng dùng để làm gì',
      description:
        'Phí trả cho những người vận hành mạng của coin, tùy mạng bận đến đâu chứ không theo số tiền bạn gửi.',
      content: `Người gửi coin phải cạnh tranh chỗ với mọi người khác đang gửi cùng lúc. Buổi tối đông thì đắt, sáng Chủ nhật thì rẻ.

Vì thế gửi 10 USDT có thể tốn phí bằng gửi 10.000. Hãy gom các khoản nhỏ rồi gửi một lần, hoặc chọn mạng rẻ hơn nếu người nhận có hỗ trợ.

Gửi coin giữa hai người dùng Vantorix không cần đến mạng và không mất phí mạng.`,
    },
  },
  {
    cover: 'chart',
    series: 'fendara-zorv-feature',
    en: {
      title: 'Price alerts: let your phone watch the market',
      description: 'Name a price, put the phone away, and hear from us when the market gets there.',
      content: `Looking at a price twenty times a day changes your mood and nothing else. Choose a coin and a price at which you'd want to do something, and leave the rest to an alert.

It fires once and then switches itself off. You can have up to ten of them.

An alert is no order: nothing is bought or sold until you do it.`,
    },
    vi: {
      title: 'Cảnh báo giá: để điện thoại canh thị trường giúp bạn',
      description: 'Đặt một mức giá, cất điện thoại đi, và chúng tôi báo khi thị trường chạm mức đó.',
      content: `Xem giá hai mươi lần một ngày chỉ làm tâm trạng bạn thay đổi. Hãy chọn một coin và mức giá mà bạn sẽ muốn làm gì đó, phần còn lại để cảnh báo lo.

Cảnh báo kêu một lần rồi tự tắt. Bạn có thể đặt tối đa mười cảnh báo.

Cảnh báo không phải là lệnh: không có gì được mua hay bán cho đến khi bạn tự làm.`,
    },
  },
  {
    cover: 'swap',
    series: 'fendara-zorv-feature',
    en: {
      title: 'Your first swap, step by step',
      description:
        'Turn one coin into another without a buyer or a seller: choose two coins, check the amount, confirm.',
      content: `1. Open **Swap** and choose what you give and what you want.
2. Enter an amount. You see what you get, fee included, before anything happens.
3. Check your swap and confirm it.

The price can move while you read. If it gets worse by more than you allow, the swap stops, and you keep the coins that haven't been swapped.`,
    },
    vi: {
      title: 'Lần swap đầu tiên, từng bước một',
      description: 'Đổi coin này lấy coin khác mà không cần người mua hay bán: chọn hai coin, xem số lượng, xác nhận.',
      content: `1. Mở **Swap**, chọn coin bạn đưa và coin bạn muốn.
2. Nhập số lượng. Bạn thấy mình nhận được bao nhiêu, đã gồm phí, trước khi làm gì.
3. Kiểm tra lần swap và xác nhận.

Giá có thể thay đổi trong lúc bạn đọc. Nếu giá kém đi quá mức bạn cho phép, lệnh sẽ dừng lại và phần coin chưa swap vẫn là của bạn.`,
    },
  },
  {
    cover: 'clock',
    en: {
      title: 'A little every week: what recurring buys do, and what they do not',
      description: 'The same sum on the same day, whatever the price. It spares you decisions, not losses.',
      content: `Nobody knows whether a price is low today. Whoever buys for the same sum every week gets more coins when they are cheap and fewer when they are dear, without having to guess.

That doesn't protect you from a price that falls for a year. Only choose a sum that you won't miss, and pause whenever you like.`,
    },
    vi: {
      title: 'Mỗi tuần một ít: mua định kỳ làm được gì và không làm được gì',
      description: 'Cùng số tiền, cùng một ngày, giá nào cũng mua. Bạn đỡ phải quyết định, nhưng vẫn có thể lỗ.',
      content: `Không ai biết hôm nay giá có thấp không. Người mua cùng số tiền mỗi tuần sẽ được nhiều coin hơn khi giá rẻ và ít hơn khi giá đắt, không cần đoán.

Cách này không bảo vệ bạn trước một năm giá giảm. Chỉ chọn số tiền bạn không thấy thiếu, và tạm dừng bất cứ khi nào bạn muốn.`,
    },
  },
  {
    cover: 'chart',
    en: {
      title: 'Does a "stable" coin always stay at one dollar?',
      description:
        'Mostly. What holds the price in place differs from coin to coin, and in 2022 one of them fell to nothing.',
      content: `Companies behind coins such as USDT say that they keep a dollar, or something worth one, for every coin. As long as people can change coins back, the price stays close to one dollar.

Others rely on a formula alone. In May 2022 the coin UST, which did so, lost nearly all its value within days.

Before you keep savings in any coin, find out who holds what behind it.`,
    },
    vi: {
      title: 'Coin "ổn định" có luôn giữ giá một đô la không?',
      description:
        'Phần lớn thời gian là có. Thứ giữ giá ở mỗi coin mỗi khác, và năm 2022 có coin đã mất gần hết giá trị.',
      content: `Công ty đứng sau các coin như USDT cho biết họ giữ một đô la, hoặc tài sản tương đương, cho mỗi coin. Chừng nào mọi người còn đổi lại được, giá vẫn sát một đô la.

Có coin chỉ dựa vào công thức. Tháng 5 năm 2022, coin UST làm như vậy đã mất gần hết giá trị chỉ trong vài ngày.

Trước khi để tiền tiết kiệm vào một coin, hãy tìm hiểu ai đang giữ gì phía sau nó.`,
    },
  },
  {
    cover: 'landmark',
    en: {
      title: 'Keep a note of what you paid',
      description: 'Date, amount, price: three numbers today save an evening of searching when somebody asks.',
      content: `Rules for taxes differ from country to country, and they change. What every office and every adviser asks for is the same: when did you buy, how much, and at what price?

Your wallet shows every deposit, trade and swap. Write the larger ones down as they happen, with the price in your own money.`,
    },
    vi: {
      title: 'Ghi lại số tiền bạn đã trả',
      description: 'Ngày, số lượng, giá: ba con số hôm nay giúp bạn đỡ một buổi tối tìm kiếm khi có người hỏi.',
      content: `Quy định thuế mỗi nước mỗi khác và có thể thay đổi. Điều mọi cơ quan và người tư vấn hỏi thì giống nhau: bạn mua khi nào, bao nhiêu, với giá nào?

Ví của bạn hiện mọi lần nạp, giao dịch và swap. Hãy ghi lại các khoản lớn ngay khi phát sinh, kèm giá bằng tiền của bạn.`,
    },
  },
];
