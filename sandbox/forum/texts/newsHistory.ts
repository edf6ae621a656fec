import type { WrittenPost } from '../writtenPost';

/** How coins came to be what they are. */
export const history: WrittenPost[] = [
  {
    cover: 'chart',
    en: {
      title: 'Why new Bitcoin becomes rarer every four years',
      description: 'Every 210,000 blocks the reward for a new block is cut in half. The last time was in April 2024.',
      content: `Whoever adds a block to the Bitcoin chain is paid in new coins. It began with 50 a block in 2009. After every 210,000 blocks, which takes about four years, the number is halved. Since April 2024 it's 3.125.

There will never be more than 21 million. Nineteen of every twenty exist already.

What this means for the price, nobody can say. It has been followed by rising years, and by falling ones.`,
    },
    vi: {
      title: 'Vì sao cứ bốn năm Bitcoin mới lại hiếm hơn',
      description: 'Cứ 210.000 khối, phần thưởng cho một khối mới giảm một nửa. Lần gần nhất là tháng 4 năm 2024.',
      content: `Người thêm được một khối vào chuỗi Bitcoin được trả bằng coin mới. Năm 2009 là 50 coin mỗi khối. Cứ 210.000 khối, tức khoảng bốn năm, con số này giảm một nửa. Từ tháng 4 năm 2024 là 3,125.

Sẽ không bao giờ có quá 21 triệu Bitcoin. Mười chín trên hai mươi phần đã ra đời.

Điều này có nghĩa gì với giá thì không ai nói trước được. Sau đó từng có năm tăng và cả năm giảm.`,
    },
  },
  {
    cover: 'star',
    en: {
      title: 'Two pizzas for 10,000 Bitcoin: the first purchase',
      description: 'On 22 May 2010 somebody in Florida paid for dinner with coins. It is still celebrated every year.',
      content: `Laszlo Hanyecz wanted to know whether one can buy something real with Bitcoin. He offered 10,000 of them in a forum for two large pizzas. Four days later somebody ordered them for him.

The coins were worth about 41 dollars then. People laugh about it every May, but somebody had to be the first: a coin that nobody spends is only a number.`,
    },
    vi: {
      title: 'Hai chiếc pizza giá 10.000 Bitcoin: lần mua hàng đầu tiên',
      description:
        'Ngày 22 tháng 5 năm 2010, một người ở Florida trả tiền bữa tối bằng coin. Đến nay người ta vẫn kỷ niệm.',
      content: `Laszlo Hanyecz muốn biết có thể mua đồ thật bằng Bitcoin không. Anh đề nghị 10.000 coin trên một diễn đàn để đổi hai chiếc pizza lớn. Bốn ngày sau có người đặt giúp anh.

Khi đó số coin ấy đáng giá khoảng 41 đô la. Tháng 5 nào người ta cũng cười chuyện này, nhưng phải có người đầu tiên: coin không ai tiêu thì chỉ là con số.`,
    },
  },
  {
    cover: 'landmark',
    en: {
      title: 'Nine pages that started it all',
      description: 'In October 2008 an unknown writer described Bitcoin, money that needs no bank. The paper is short.',
      content: `The paper was signed "Satoshi Nakamoto". To this day nobody knows who that is. It answers one question: how can people who don't trust each other agree on who owns what, without somebody in the middle?

The answer is a list that everybody keeps, and that is very expensive to forge. The first page of that list was written on 3 January 2009.`,
    },
    vi: {
      title: 'Chín trang giấy khởi đầu tất cả',
      description:
        'Tháng 10 năm 2008, một tác giả vô danh mô tả Bitcoin, loại tiền không cần ngân hàng. Bài viết rất ngắn.',
      content: `Bài viết ký tên "Satoshi Nakamoto". Đến nay không ai biết đó là ai. Bài trả lời một câu hỏi: làm sao những người không tin nhau có thể thống nhất ai sở hữu gì mà không cần người đứng giữa?

Câu trả lời là một danh sách ai cũng giữ, và làm giả thì vô cùng tốn kém. Trang đầu của danh sách đó được viết ngày 3 tháng 1 năm 2009.`,
    },
  },
  {
    cover: 'chart',
    en: {
      title: 'Ethereum uses 99% less power than before. What changed?',
      description: 'Since September 2022 it is kept safe by deposits instead of computers that run hot.',
      content: `Until then thousands of computers raced each other for every new block, and most of their work was thrown away. Since "the Merge" on 15 September 2022, blocks are made by people who have put up a deposit. Whoever cheats loses it.

For somebody who owns or sends ETH nothing changed on that day: same coins, same addresses.`,
    },
    vi: {
      title: 'Ethereum dùng ít điện hơn 99%. Điều gì đã thay đổi?',
      description: 'Từ tháng 9 năm 2022, mạng được bảo vệ bằng tiền đặt cọc thay cho những máy tính chạy nóng rực.',
      content: `Trước đó, hàng nghìn máy tính đua nhau giành từng khối mới, và phần lớn công sức bị bỏ đi. Từ "The Merge" ngày 15 tháng 9 năm 2022, khối do những người đã đặt cọc tạo ra. Ai gian lận sẽ mất tiền cọc.

Với người giữ hoặc gửi ETH, ngày hôm đó không có gì thay đổi: vẫn coin đó, địa chỉ đó.`,
    },
  },
  {
    cover: 'landmark',
    en: {
      title: 'You can own a hundred-millionth of a Bitcoin',
      description:
        'The smallest part is called a satoshi. Most people here own some thousands of them and no whole coin.',
      content: `One Bitcoin has eight decimals: 0.00000001 BTC is one satoshi. So the price of a whole coin keeps nobody out, just as nobody has to buy a whole cow for a glass of milk.

What does set a lower limit are fees. Sending a very small sum can cost more than it's worth, so collect a little before you move it.`,
    },
    vi: {
      title: 'Bạn có thể sở hữu một phần trăm triệu Bitcoin',
      description:
        'Phần nhỏ nhất gọi là satoshi. Phần lớn mọi người ở đây có vài nghìn satoshi chứ không có cả một coin.',
      content: `Một Bitcoin có tám chữ số thập phân: 0,00000001 BTC là một satoshi. Vì vậy giá của cả một coin không ngăn cản ai, cũng như không ai phải mua cả con bò để uống một ly sữa.

Điều đặt ra giới hạn dưới là phí. Gửi một khoản quá nhỏ có thể tốn hơn giá trị của nó, nên hãy gom lại một ít rồi hãy chuyển.`,
    },
  },
  {
    cover: 'clock',
    en: {
      title: 'Why a Bitcoin payment takes ten minutes, and sometimes an hour',
      description: 'A payment waits for a block, and a block comes about every ten minutes. Luck and fees do the rest.',
      content: `Blocks don't keep to a timetable. Ten minutes is the average: now and then two come within a minute, now and then none for an hour.

Payments with a higher fee are taken first. Large sums are usually counted only after several blocks, because each one makes it harder to undo what lies below.

If your deposit shows "confirming", nothing is lost. It's standing in a queue.`,
    },
    vi: {
      title: 'Vì sao một khoản Bitcoin mất mười phút, có khi cả giờ',
      description:
        'Khoản thanh toán phải chờ khối, và khoảng mười phút mới có một khối. Phần còn lại là may rủi và phí.',
      content: `Khối không chạy theo lịch. Mười phút là trung bình: có lúc hai khối đến trong một phút, có lúc cả giờ không có khối nào.

Khoản có phí cao hơn được lấy trước. Số tiền lớn thường chỉ được tính sau vài khối, vì mỗi khối mới làm cho việc đảo ngược những khối bên dưới khó hơn.

Nếu khoản nạp của bạn đang "xác nhận", không có gì bị mất. Nó chỉ đang xếp hàng.`,
    },
  },
  {
    cover: 'swap',
    en: {
      title: 'One coin, several networks: where USDT gets lost',
      description: 'The same USDT travels on different networks. Sender and receiver have to choose the same one.',
      content: `USDT exists on Tron, Ethereum and other networks. To the eye it's the same coin; to the networks they are strangers to each other.

Addresses give a hint: on Tron they begin with **T**, on Ethereum and its relatives with **0x**. If the address doesn't fit the network that you chose, stop.

Our deposit page names the network above the address. Copy both.`,
    },
    vi: {
      title: 'Một coin, nhiều mạng: USDT thất lạc ở đâu',
      description: 'Cùng là USDT nhưng đi trên nhiều mạng khác nhau. Người gửi và người nhận phải chọn cùng một mạng.',
      content: `USDT có trên Tron, Ethereum và các mạng khác. Nhìn thì là cùng một coin; với các mạng thì chúng không hề biết nhau.

Địa chỉ cho bạn gợi ý: trên Tron bắt đầu bằng **T**, trên Ethereum và các mạng họ hàng bắt đầu bằng **0x**. Nếu địa chỉ không hợp với mạng đã chọn, hãy dừng lại.

Trang nạp của chúng tôi ghi tên mạng phía trên địa chỉ. Hãy sao chép cả hai.`,
    },
  },
  {
    cover: 'clock',
    en: {
      title: 'The market never closes. You may',
      description: 'Coins are traded at night, on Sundays and at New Year. Nobody has to be there for it.',
      content: `A stock exchange rings a bell in the evening. Coins have no evening: when Hanoi sleeps, Lagos has lunch.

That makes many people look at prices at three in the morning, when nobody decides well. Set an alert, switch off your offers for the night, and look again after breakfast.`,
    },
    vi: {
      title: 'Thị trường không bao giờ đóng cửa. Bạn thì có thể',
      description: 'Coin được giao dịch cả ban đêm, Chủ nhật và giao thừa. Không ai bắt buộc phải có mặt.',
      content: `Sàn chứng khoán rung chuông vào buổi chiều. Coin thì không có buổi chiều: khi Hà Nội ngủ, Lagos đang ăn trưa.

Vì thế nhiều người xem giá lúc ba giờ sáng, khi chẳng ai quyết định sáng suốt. Hãy đặt cảnh báo, tắt quảng cáo qua đêm và xem lại sau bữa sáng.`,
    },
  },
  {
    cover: 'shield',
    en: {
      title: 'What "locked" means in a trade',
      description: 'From the first second the coins belong to nobody alone: neither side can run away with them.',
      content: `Before the buyer pays, the seller's coins move into a locked place. The seller can't spend them, the buyer can't take them yet.

They leave it in one of three ways: the seller releases them after the money has arrived, the trade ends unpaid and they go back, or our support team decides a dispute after reading what both sides sent.

That's why we ask you to talk in the trade room. What was said there can be read later.`,
    },
    vi: {
      title: '"Được khóa" trong giao dịch nghĩa là gì',
      description: 'Ngay từ giây đầu, coin không thuộc riêng ai: không bên nào có thể ôm coin bỏ chạy.',
      content: `Trước khi người mua thanh toán, coin của người bán chuyển vào một nơi được khóa. Người bán không tiêu được, người mua chưa lấy được.

Coin rời khỏi đó theo một trong ba cách: người bán mở khóa sau khi tiền đến, giao dịch kết thúc mà chưa trả tiền nên coin quay về, hoặc bộ phận hỗ trợ quyết định khiếu nại sau khi đọc những gì hai bên gửi.

Vì thế chúng tôi khuyên bạn nói chuyện trong phòng giao dịch. Những gì đã nói ở đó có thể đọc lại.`,
    },
  },
  {
    cover: 'star',
    en: {
      // As long as titles get.
      title:
        'Everything that people asked us this year about wallets, fees, banks, networks, lost codes and sellers who vanish',
      description:
        'Short answers to the questions that our support team heard most, with the pages where you can do it yourself.',
      content: `- **"I sent the wrong amount."** Write to the seller in the trade room before you send anything more.
- **"I have a new phone number."** Change it in the settings while you still have the old one.
- **"My seller doesn't answer."** Wait until the time of the trade is over, then open a dispute. Your payment isn't forgotten.
- **"My code doesn't work."** Check that your phone sets its time by itself: codes live for thirty seconds.`,
    },
    vi: {
      title:
        'Tất cả những điều mọi người hỏi chúng tôi năm nay về ví, phí, ngân hàng, mạng, mã bị mất và người bán biến mất',
      description: 'Câu trả lời ngắn cho những điều bộ phận hỗ trợ được hỏi nhiều nhất, kèm nơi bạn có thể tự làm.',
      content: `- **"Tôi gửi sai số tiền."** Hãy nhắn cho người bán trong phòng giao dịch trước khi gửi thêm gì.
- **"Tôi có số điện thoại mới."** Hãy đổi số trong phần cài đặt khi vẫn còn số cũ.
- **"Người bán không trả lời."** Chờ hết giờ giao dịch rồi mở khiếu nại. Khoản bạn trả không bị bỏ quên.
- **"Mã của tôi không đúng."** Kiểm tra xem điện thoại có tự đặt giờ không: mỗi mã chỉ sống ba mươi giây.`,
    },
  },
];
