/*
 * Builds the articles that explain coins, wallets, offers and prices, each in English and
 * Vietnamese. The article about a first purchase is held in one constant and appears under four
 * ids: once as the pinned article, and three more times as unlisted entries at the end. The other
 * articles are written straight into the exported array. index.ts places this array in front of
 * the merchants' posts to form the knowledge group, so the unlisted entries here end up in the
 * middle of that group, not at its end.
 */
import type { WrittenPost } from '../writtenPost';

/**
 * The text shared by the entries 7001, 7557, 7666 and 7002. Spreading copies the references to en
 * and vi, not the texts themselves, so one edit here reaches the four entries, and changing a text
 * object at run time through one of them would change the others too. Fields that differ between
 * the entries, such as id, slug and isPinned, are kept out by Pick. The button named in step 4 is
 * quoted as plain text in each language, so new wording on that button has to be copied here by
 * hand.
 */
const firstPurchase: Pick<WrittenPost, 'cover' | 'en' | 'vi'> = {
  cover: 'star',
  en: {
    title: 'How to buy your first Bitcoin, step by step',
    description: 'From an empty wallet to your first coins: what you press, what you pay and when the coins are yours.',
    content: `You don't have to buy a whole Bitcoin. The smallest offers begin at the price of a lunch.

1. **Choose an offer.** The best price stands first. Look at the seller's reviews too.
2. **Enter an amount** in your own money. You see how much Bitcoin you get before anything happens.
3. **Pay the seller** with the details in the trade room. Copy the transfer message exactly: that's how the seller finds your money.
4. **Press "I have paid the seller".** The seller checks their bank and releases the coins.

From the first moment the coins are locked: the seller can't take them back while you pay.`,
  },
  vi: {
    title: 'Mua Bitcoin lần đầu, từng bước một',
    description: 'Từ ví trống đến những coin đầu tiên: bạn nhấn gì, trả gì và khi nào coin là của bạn.',
    content: `Bạn không cần mua cả một Bitcoin. Quảng cáo nhỏ nhất chỉ bằng giá một bữa trưa.

1. **Chọn quảng cáo.** Giá tốt nhất đứng đầu. Hãy xem cả đánh giá về người bán.
2. **Nhập số tiền** bằng tiền của bạn. Bạn thấy mình nhận được bao nhiêu Bitcoin trước khi làm gì.
3. **Trả tiền cho người bán** theo thông tin trong phòng giao dịch. Sao chép đúng nội dung chuyển khoản: nhờ đó người bán tìm ra tiền của bạn.
4. **Nhấn "Tôi đã trả tiền cho người bán".** Người bán kiểm tra ngân hàng rồi mở khóa coin.

Coin được khóa ngay từ đầu: người bán không thể lấy lại trong lúc bạn trả tiền.`,
  },
};

/**
 * The first two articles are pinned, and the first is the entry the others lead back to: movedTo
 * on 7002 repeats its id, 7001, as a plain number. Nothing in the types ties the two together, so
 * changing the id here means changing movedTo as well. For example, the entry 7002 has the slug
 * 'buy-bitcoin', the full text of the article and movedTo 7001, whereas 7557 and 7666 have the
 * text but no movedTo. The three leave out series and isPinned, so the article counts once in
 * 'fendara-basic' and is pinned once. The remaining articles have no id of their own.
 */
export const knowledge: WrittenPost[] = [
  { ...firstPurchase, id: 7001, isPinned: true, series: 'fendara-basic' },
  {
    cover: 'shield',
    isPinned: true,
    series: 'fendara-basic',
    en: {
      title: 'What is a wallet, if there is nothing in it?',
      description: 'Coins never leave their network. A wallet holds the right to move them.',
      content: `A coin is an entry in a list that thousands of computers keep. Your wallet holds the proof that an entry is yours.

On Vantorix we look after that proof, and you get to it with your login and your codes. In a wallet of your own you look after it yourself, as twelve or twenty-four words. Whoever has the words has the coins, so they belong on paper and never into a chat, a photo or a mail.`,
    },
    vi: {
      title: 'Ví là gì, nếu bên trong không có gì?',
      description: 'Coin không bao giờ rời khỏi mạng của nó. Ví giữ quyền chuyển những coin đó.',
      content: `Coin là một dòng trong danh sách do hàng nghìn máy tính cùng giữ. Ví của bạn giữ bằng chứng rằng dòng đó là của bạn.

Trên Vantorix, chúng tôi giữ bằng chứng ấy và bạn dùng nó bằng đăng nhập và mã của mình. Với ví riêng, bạn tự giữ dưới dạng mười hai hoặc hai mươi bốn từ. Ai có các từ đó là có coin, nên hãy viết ra giấy, đừng bao giờ gửi qua chat, ảnh hay email.`,
    },
  },
  {
    cover: 'swap',
    series: 'fendara-intermediate',
    en: {
      title: 'How to send coins without losing any',
      description: 'Address, network, tag: three things have to fit. Check them in this order.',
      content: `1. **Network.** Ask the receiver which one they use, and choose the same.
2. **Address.** Copy it whole, then compare the first and the last four characters.
3. **Destination tag.** Some coins, such as XRP, need a number beside the address. Without it the receiver can't tell whose coins arrived.

Then send a small amount first. When it has arrived, send the rest.`,
    },
    vi: {
      title: 'Gửi coin mà không mất đồng nào',
      description: 'Địa chỉ, mạng, thẻ đích: ba thứ phải khớp. Hãy kiểm tra theo thứ tự này.',
      content: `1. **Mạng.** Hỏi người nhận dùng mạng nào và chọn đúng mạng đó.
2. **Địa chỉ.** Sao chép cả địa chỉ rồi so bốn ký tự đầu và bốn ký tự cuối.
3. **Thẻ đích.** Một số coin như XRP cần thêm một con số bên cạnh địa chỉ. Thiếu nó, người nhận không biết coin vừa đến là của ai.

Sau đó hãy gửi thử một ít. Khi đã đến nơi, gửi phần còn lại.`,
    },
  },
  {
    cover: 'chart',
    series: 'fendara-intermediate',
    en: {
      title: 'What makes the price of Bitcoin go up and down?',
      description: 'More buyers than sellers, or the other way round. The rest is stories that people tell afterwards.',
      content: `The price is the last one on which a buyer and a seller agreed. If many want to buy and few want to sell, the next price is higher.

What makes people want to buy? Interest rates, new laws, a broken exchange, a rumour, the fear of missing something. After each big move somebody explains it. Before it, hardly anybody could.

So plan for both: what would you do if it halved tomorrow? If the answer is "panic", own less.`,
    },
    vi: {
      title: 'Điều gì làm giá Bitcoin lên xuống?',
      description: 'Người mua nhiều hơn người bán, hoặc ngược lại. Phần còn lại là những câu chuyện kể sau đó.',
      content: `Giá là mức gần nhất mà một người mua và một người bán đồng ý. Nếu nhiều người muốn mua mà ít người muốn bán, mức giá tiếp theo sẽ cao hơn.

Điều gì khiến người ta muốn mua? Lãi suất, luật mới, một sàn gặp sự cố, tin đồn, nỗi sợ bỏ lỡ. Sau mỗi đợt biến động lớn luôn có người giải thích. Trước đó thì hầu như không ai biết.

Hãy chuẩn bị cho cả hai: ngày mai giá giảm một nửa, bạn sẽ làm gì? Nếu câu trả lời là "hoảng loạn", hãy giữ ít hơn.`,
    },
  },
  {
    cover: 'star',
    series: 'fendara-advance',
    en: {
      title: 'How to write an offer that people answer',
      description: 'A fair price brings readers, short terms bring trades, and being awake brings good reviews.',
      content: `- **Price.** Look at the three best offers and decide whether you want to be among them.
- **Limits.** A low minimum brings newcomers, who ask more. A high one brings few, but large trades.
- **Terms.** Three sentences: how you want to be paid, how fast you release, what you don't accept.
- **Hours.** Switch the offer off when you sleep. A buyer who waits in vain writes it into your reviews.`,
    },
    vi: {
      title: 'Viết quảng cáo để có người hỏi mua',
      description: 'Giá hợp lý mang đến người đọc, điều khoản ngắn mang đến giao dịch, có mặt mang đến đánh giá tốt.',
      content: `- **Giá.** Xem ba quảng cáo tốt nhất và quyết định bạn có muốn đứng cạnh họ không.
- **Giới hạn.** Mức tối thiểu thấp thu hút người mới, họ hỏi nhiều hơn. Mức cao ít khách nhưng giao dịch lớn.
- **Điều khoản.** Ba câu: bạn muốn nhận tiền thế nào, chuyển coin nhanh đến đâu, không chấp nhận điều gì.
- **Giờ giấc.** Hãy tắt quảng cáo khi ngủ. Người mua chờ mãi sẽ ghi điều đó vào đánh giá.`,
    },
  },
  {
    cover: 'clock',
    series: 'fendara-zorv-feature',
    en: {
      title: 'Four things here that save you time',
      description: 'Alerts, recurring buys, saved addresses and swaps: what each is good for, in a sentence.',
      content: `- **Price alert:** tells you when a coin reaches your price.
- **Recurring buy:** buys for the same sum every week, until you pause it.
- **Saved address:** you choose a name instead of pasting letters.
- **Swap:** one coin into another, without waiting for a buyer.

All four stand in the menu, and none costs anything until you use it.`,
    },
    vi: {
      title: 'Bốn điều ở đây giúp bạn tiết kiệm thời gian',
      description: 'Cảnh báo, mua định kỳ, địa chỉ đã lưu và swap: mỗi thứ dùng để làm gì, gói trong một câu.',
      content: `- **Cảnh báo giá:** báo khi coin chạm mức giá của bạn.
- **Mua định kỳ:** mỗi tuần mua cùng số tiền, cho đến khi bạn tạm dừng.
- **Địa chỉ đã lưu:** bạn chọn tên thay vì dán ký tự.
- **Swap:** đổi coin này lấy coin khác mà không phải chờ người mua.

Cả bốn đều có trong menu, và không tốn gì cho đến khi bạn dùng.`,
    },
  },
  // The next three are opened by their old links only: two copies, and one that has moved.
  { ...firstPurchase, id: 7557, isUnlisted: true },
  { ...firstPurchase, id: 7666, isUnlisted: true },
  { ...firstPurchase, id: 7002, slug: 'buy-bitcoin', isUnlisted: true, movedTo: 7001 },
];
