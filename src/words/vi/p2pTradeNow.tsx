/*
 * Holds the Vietnamese wording for a peer-to-peer trade in progress: titles, what each side has to
 * do next, the gift card and bank-reported variants, questions before a final step, and feedback.
 * Fixed wording is a plain string, wording that needs a partner, coin or amount is a function of a
 * values object, and wording that mentions a button returns JSX. The code has no conditions of its
 * own: the caller picks the key that fits the trade's state and passes the values in. Several
 * sentences name buttons whose labels sit in p2pTradeRoom, which spreads this object into its own
 * table, so the two have to stay in step.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * Parameter shared by the sentences about a trade; an entry destructures just the values it
 * prints. Anything outside these three, such as a card, a code or a memo, needs its own Values
 * type at that entry. Values go into the text as they come, so money has to arrive formatted with
 * its currency.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/**
 * Buyer and seller entries often describe the same moment from two sides, so a changed trade rule
 * usually means rewording both. The _fiat entries cover a buyer who pays from a wallet balance,
 * and the _to_bank and _arrived entries cover a bank that reports payments by itself.
 */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'Đừng chuyển tiền lúc này',
  trade_title_buyer_stopped: 'Đừng chuyển tiền',
  trade_title_buyer_aborted: 'Giao dịch không diễn ra',
  trade_title_buyer_awaiting_fiat: 'Hãy nạp tiền vào ví',
  trade_title_buyer_aborted_fiat: 'Giao dịch không diễn ra',
  // A function among plain strings, because this title names the coin: with BTC it reads "Hãy nạp
  // BTC cần bán". Turning it into a string would lose the coin and change how the entry has to be
  // used.
  trade_title_seller_awaiting: ({ coin }: Facts) => `Hãy nạp ${coin} cần bán`,
  trade_title_seller_aborted: 'Giao dịch không diễn ra',
  trade_title_seller_awaiting_fiat: 'Đang chờ tiền của người mua',
  trade_title_seller_paid: 'Hãy kiểm tra xem tiền đã đến chưa',
  trade_title_seller_card_given: 'Hãy nạp thẻ quà tặng',
  trade_title_seller_aborted_fiat: 'Giao dịch không diễn ra',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} còn phải nạp ${coin}. Ngay khi ${coin} được khóa cho bạn, chúng tôi sẽ cho biết cách thanh toán.`,
  // Here the buyer's wallet pays, so no payment instructions follow. Once the coin arrives, the
  // coin is credited and the money is deducted in one go, which is why the text asks for enough
  // available balance at that later moment and not just now.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner} còn phải nạp ${coin}. Ngay khi ${coin} đến, bạn nhận được số coin này và ${money} được trừ từ ví của bạn. Hãy đảm bảo khi đó ví có đủ số dư khả dụng.`,
  // Says the coin was not locked at any time, unlike the cancelled entries, where a locked coin
  // goes back to the seller. Keep the two apart: a buyer who reads this has nothing holding the
  // coin for them and must not send money.
  trade_now_buyer_aborted: ({ coin }: Facts) => `${coin} chưa từng được khóa cho bạn. Đừng chuyển tiền.`,
  // The closing condition matters: nothing is locked while the buyer tops up, so the trade goes
  // through just if the seller still has the coin by then. trade_now_seller_awaiting_fiat tells
  // the seller the same from the other side.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `Bạn đang trả ${money} từ ví, nhưng số dư khả dụng chưa đủ. Ngay khi đủ, bạn sẽ nhận ${coin}, nếu lúc đó ${partner} vẫn còn ${coin}.`,
  trade_now_buyer_aborted_fiat:
    'Chúng tôi không trừ khoản nào từ ví của bạn. Nếu bạn đã chuyển tiền để nạp, tiền sẽ vào ví.',
  // Takes no values, yet is a function because it returns JSX with a ButtonName inside. The button
  // is given by its key, trade_mark_as_paid, so the sentence does not repeat the label and cannot
  // drift from it when the label is reworded.
  trade_now_buyer_unpaid: () => (
    <VText>
      Chuyển đúng số tiền này vào tài khoản bên dưới, rồi nhấn <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // A reopened trade may already have been paid, so the warning against paying twice comes first
  // and the instruction to pay second. Swapping the two sentences could lead a buyer who has paid
  // to send the money again.
  trade_now_buyer_reopened: () => (
    <VText>
      Nếu bạn đã trả tiền, đừng trả lần nữa: chỉ cần nhấn <ButtonName of="trade_mark_as_paid" />. Nếu chưa, hãy trả đúng
      số tiền này trước.
    </VText>
  ),
  // Payment details are held back until the seller's terms have been read.
  // trade_now_buyer_to_confirm does the same for details the buyer still has to fill in; both
  // promise the instructions as the next step.
  trade_now_buyer_terms: ({ partner }: Facts) =>
    `Hãy đọc điều khoản của ${partner} trước. Sau đó chúng tôi sẽ cho biết cách thanh toán.`,
  trade_now_buyer_to_confirm: 'Hãy điền thông tin bên dưới trước. Sau đó chúng tôi sẽ cho biết cách thanh toán.',
  // Same words as trade_now_buyer_unpaid: once the buyer has taken the trade, what is left to do
  // is identical. A change to the payment instruction belongs in both entries.
  trade_now_buyer_picked: () => (
    <VText>
      Chuyển đúng số tiền này vào tài khoản bên dưới, rồi nhấn <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_pickable:
    'Chỉ nhận giao dịch nếu bạn chuyển được số tiền này ngay. Sau đó chúng tôi sẽ cho biết nơi chuyển tiền.',
  // The way out for a buyer who paid before the stop is the trade_paid_already button, and it
  // works just until the time runs out. The {' '} at the end of the line is needed because JSX
  // drops the line break, which would glue the button to the word before it.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      Chúng tôi đã dừng giao dịch này với {partner} nên bạn không phải trả gì cả. Bạn đã lỡ trả tiền? Nhấn{' '}
      <ButtonName of="trade_paid_already" /> trước khi hết thời gian, bộ phận hỗ trợ sẽ quyết định.
    </VText>
  ),
  trade_paid_already: 'Tôi đã chuyển tiền rồi',
  trade_now_buyer_unpicked: 'Coin không còn được khóa cho bạn. Đừng chuyển tiền.',
  // When the time runs out after the buyer has reported payment, support looks into the trade and
  // the coin is not simply returned. Compare trade_now_buyer_cancelled_automatically, where no
  // payment was confirmed in time and the coin goes back to the seller.
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} cần kiểm tra xem tiền đã đến chưa, rồi mở khóa ${coin} cho bạn. Hãy giữ biên lai cho đến lúc đó. Nếu hết thời gian trước đó, bộ phận hỗ trợ sẽ xem xét.`,
  // The coin stays locked for as long as support is deciding. Both sides are sent to the chat for
  // questions, and the seller's version adds that a missing payment should be reported there.
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `Bộ phận hỗ trợ đang xem xét giao dịch này và sẽ quyết định. Trong lúc đó, ${coin} vẫn được khóa. Nếu bộ phận hỗ trợ có câu hỏi, hãy trả lời trong khung chat.`,
  trade_now_buyer_released: ({ coin }: Facts) => `${coin} đã là của bạn.`,
  // Used when the coin was bought to pay a shop. The wording is conditional because that payment
  // may no longer be waiting when the coin arrives; in that case the coin is not spent on it. The
  // investment entry below follows the same pattern.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) =>
    `${coin} đã đến. Nếu khoản thanh toán cho cửa hàng vẫn đang chờ, chúng tôi dùng ${coin} để trả khoản đó.`,
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `${coin} đã đến. Nếu khoản đầu tư của bạn vẫn đang chờ, chúng tôi dùng ${coin} cho khoản đó.`,
  trade_now_buyer_decided_released: ({ coin }: Facts) =>
    `Bộ phận hỗ trợ đã tìm thấy khoản thanh toán của bạn. ${coin} đã là của bạn.`,
  // A decision by support can go against a buyer who did pay, so this text leaves a route open:
  // send the receipt. The plain cancelled entry has no such sentence, since it does not follow a
  // decision about a payment.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `Bộ phận hỗ trợ đã quyết định trả lại ${coin} cho ${partner}. Nếu bạn đã trả tiền mà chưa được hoàn lại, hãy gửi biên lai cho bộ phận hỗ trợ.`,
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) =>
    `Đừng thanh toán nữa. ${coin} đã được trả lại cho ${partner}.`,
  // Names the reason as well as the result: the time ended before the buyer confirmed payment. The
  // final warning is needed because the account details may still be at hand, and money sent now
  // would no longer have a locked coin against it.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `Đã hết thời gian trước khi bạn xác nhận thanh toán, nên ${coin} đã được trả lại cho ${partner}. Đừng thanh toán nữa.`,

  // The order in the sentence is the order of the trade: the seller sends the coin, it gets
  // locked, and then the partner pays. The address is not part of the text; it is expected below
  // it on the screen.
  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `Gửi số coin này đến địa chỉ bên dưới. Chúng tôi sẽ khóa lại, rồi ${partner} trả tiền cho bạn.`,
  // For a seller whose wallet already covers the trade. It has to replace the request to send
  // coin, or the seller would deposit a second time. trade_try_start is the manual push if the
  // start does not follow within moments.
  trade_now_seller_covered: () => (
    <VText>
      Ví của bạn đã có đủ coin, nên đừng gửi gì thêm. Nếu giao dịch chưa bắt đầu sau giây lát, hãy nhấn{' '}
      <ButtonName of="trade_try_start" />.
    </VText>
  ),
  // A deposit may still be on its way when the trade falls through. The second sentence covers
  // that case: coin sent to this trade's address ends up in the seller's own wallet.
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `${coin} vẫn là của bạn. Nếu bạn đã gửi ${coin} đến địa chỉ của giao dịch này, số coin đó sẽ vào ví của bạn.`,
  // In contrast to an ordinary sale, the coin is not locked during the wait. The seller stays free
  // to use it, and payment depends on the coin still being there when the buyer's money arrives.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} còn phải nạp tiền vào ví. Bạn sẽ được trả ngay khi tiền đến, nếu lúc đó bạn vẫn còn ${coin}. Trong lúc chờ, ${coin} vẫn là của bạn.`,
  trade_now_seller_aborted_fiat: ({ coin }: Facts) => `Bạn chưa được trả tiền, và chúng tôi không trừ ${coin} của bạn.`,
  // The second sentence, that the coin leaves just when the seller or support confirms, is
  // repeated in the reopened, picked and gift card entries. It does not fit the _to_bank entries,
  // where a bank report moves the coin without the seller acting.
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} phải chuyển cho bạn số tiền này. Người mua chỉ nhận được ${coin} của bạn khi bạn hoặc bộ phận hỗ trợ xác nhận khoản thanh toán.`,
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner} đã mở lại giao dịch này và có thể đã trả tiền rồi. Người mua chỉ nhận được ${coin} của bạn khi bạn hoặc bộ phận hỗ trợ xác nhận khoản thanh toán.`,
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} đã nhận giao dịch và đang chuyển số tiền này cho bạn. Người mua chỉ nhận được ${coin} của bạn khi bạn hoặc bộ phận hỗ trợ xác nhận khoản thanh toán.`,
  trade_now_seller_pickable: ({ partner }: Facts) =>
    `${partner} phải nhận giao dịch trước, rồi chuyển số tiền này cho bạn.`,
  // Counterpart of trade_now_buyer_stopped. The return of the coin is conditional, because the
  // buyer can still report a payment made before the stop; the seller must not read this as a
  // finished refund.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `Chúng tôi đã dừng giao dịch này và nhắn ${partner} không chuyển tiền. ${coin} sẽ về lại ví của bạn, trừ khi ${partner} đã trả tiền.`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `${coin} đã về lại ví của bạn.`,
  // Asks the seller to check the receiving account itself, since a reported payment is just the
  // buyer's word. The amount must match exactly before confirming, because confirming hands over
  // the coin.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} báo đã chuyển tiền. Hãy kiểm tra tài khoản nhận tiền của bạn và chỉ xác nhận khi thấy đúng số tiền này. Nếu hết thời gian trước đó, bộ phận hỗ trợ sẽ xem xét.`,
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `Bộ phận hỗ trợ đang xem xét giao dịch này và sẽ quyết định. Trong lúc đó, ${coin} của bạn vẫn được khóa. Nếu bạn chưa được trả tiền, hãy viết điều đó trong khung chat và trả lời câu hỏi của bộ phận hỗ trợ tại đó.`,
  trade_now_seller_released: ({ partner, coin }: Facts) => `Bạn đã có tiền, và ${partner} đã có ${coin}.`,
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `Bộ phận hỗ trợ đã tìm thấy khoản thanh toán, nên ${partner} đã nhận ${coin}. Nếu bạn chưa nhận được khoản này, hãy liên hệ bộ phận hỗ trợ.`,
  // Mirror of trade_now_buyer_decided_cancelled. The seller gets the coin back, and is asked to
  // tell support if the money came too, since otherwise they would hold both.
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `Bộ phận hỗ trợ đã quyết định trả ${coin} về ví của bạn. Nếu bạn đã nhận được tiền, hãy báo bộ phận hỗ trợ.`,
  trade_now_seller_cancelled: ({ coin }: Facts) =>
    `${coin} đã về lại ví của bạn. Nếu bạn vẫn nhận được tiền, hãy báo bộ phận hỗ trợ.`,
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} không xác nhận thanh toán kịp thời nên ${coin} đã về lại ví của bạn. Nếu bạn vẫn nhận được tiền, hãy báo bộ phận hỗ trợ.`,
  trade_now_withdrawer_unpaid:
    'Hãy xem lệnh rút để biết bước tiếp theo. Nếu bạn vẫn nhận được tiền từ giao dịch này, hãy báo bộ phận hỗ trợ.',
  // The seller here is somebody withdrawing money, so the text points to the withdrawal for the
  // next step and does not speak of coin returning to a wallet. trade_see_withdrawal, just below,
  // is the wording that leads there.
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `Chúng tôi đã dừng giao dịch này và nhắn ${partner} không chuyển tiền. Hãy xem lệnh rút để biết bước tiếp theo.`,
  trade_see_withdrawal: 'Xem lệnh rút',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: 'Tiền đã đến',
  trade_title_paid_to_bank: 'Đang chờ ngân hàng',
  // Adds two conditions the ordinary instruction lacks: the exact transfer description and an
  // account in the buyer's own name. With both met, the coin follows as soon as the seller's bank
  // reports the money, without the seller having to confirm.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      Chuyển đúng số tiền này vào tài khoản bên dưới, ghi đúng nội dung và chuyển từ tài khoản đứng tên bạn. Sau đó nhấn{' '}
      <ButtonName of="trade_mark_as_paid" />. Bạn nhận {coin} ngay khi ngân hàng của {partner} báo có tiền.
    </VText>
  ),
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `Bạn nhận ${coin} ngay khi ngân hàng của ${partner} báo khoản thanh toán của bạn. Hãy giữ biên lai cho đến lúc đó.`,
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `Ngân hàng của ${partner} đã báo nhận được tiền của bạn. Bạn sẽ có ${coin} trong vài giây nữa.`,
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} cần chuyển cho bạn số tiền này. Ngay khi ngân hàng của bạn báo có tiền, chúng tôi chuyển ${coin} cho ${partner} giúp bạn.`,
  // Two ways lead to the end here: the bank's report moves the coin automatically, or the seller
  // confirms by hand after seeing the exact amount first. The buyer's version,
  // trade_now_buyer_paid_to_bank, mentions just the first.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} báo đã chuyển tiền. Chúng tôi chuyển ${coin} cho ${partner} ngay khi ngân hàng của bạn báo có tiền. Nếu bạn thấy đúng số tiền này trong tài khoản trước, bạn có thể tự xác nhận.`,
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `Ngân hàng của bạn đã báo đúng số tiền này. ${partner} sẽ nhận ${coin} trong vài giây nữa.`,
  // For an open trade where a payment came in that may be this buyer's. The match is uncertain,
  // hence "có thể", and the buyer settles it by marking the trade as paid. The first half is
  // shared with trade_now_buyer_paid_after_end.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      {partner} đã nhận một khoản tiền có thể là của bạn. Nếu đúng vậy, đừng chuyển tiền lần nữa: hãy nhấn{' '}
      <ButtonName of="trade_mark_as_paid" /> và hỏi {partner} trong chat.
    </VText>
  ),
  // Same finding once the trade has ended. trade_mark_as_paid no longer fits at this point, so the
  // button named is trade_reopen, with support as the fallback when reopening does not work.
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      {partner} đã nhận một khoản tiền có thể là của bạn. Nếu đúng vậy, đừng chuyển tiền lần nữa: hãy nhấn{' '}
      <ButtonName of="trade_reopen" />. Nếu không mở lại được, hãy liên hệ bộ phận hỗ trợ.
    </VText>
  ),
  // The buyer has not yet said they paid, so the seller is told to ask in chat and wait for that
  // confirmation. trade_now_seller_may_be_paid instead sends the seller straight to the bank
  // account to check the amount.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `Ngân hàng của bạn đã báo một khoản tiền có thể là của ${partner}, hãy hỏi họ trong chat. Khi họ xác nhận tại đây là đã trả tiền, bạn quyết định có chuyển ${coin} cho họ hay không.`,
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `Ngân hàng của bạn đã báo một khoản tiền có thể là của ${partner}. Hãy kiểm tra tài khoản ngân hàng và chỉ xác nhận khi thấy đúng số tiền này. Nếu hết thời gian trước đó, bộ phận hỗ trợ sẽ xem xét.`,
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `Khoản này đã vào tài khoản của ${partner}. Chúng tôi không chắc đây là tiền của giao dịch này, nên ${partner} cần kiểm tra.`,
  similar_vtxes_seller: ({ partner }: Facts) =>
    `Có thể đây là tiền của ${partner}. Hãy đối chiếu với giao dịch này và kiểm tra trong tài khoản của bạn.`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `Người gửi: ${name}`,
  // States as fact that the sender's name is not the partner's, so it fits just when the two names
  // differ. It prints the partner's name, while similar_vtxes_sender prints the sender's.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `Đây không phải tên của ${partner} nên có thể là lừa đảo. Nếu không chắc, hãy hỏi bộ phận hỗ trợ trước khi chuyển coin.`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      Nếu bạn đã gửi mã, đừng gửi mã khác: chỉ cần nhấn <ButtonName of="trade_mark_as_paid" />. Nếu chưa, hãy nhập mã ở
      bên dưới trước.
    </VText>
  ),
  // The card takes the place of a bank transfer, but the closing step is the same
  // trade_mark_as_paid button. The value must equal the amount exactly, and the code is typed
  // below before pressing the button.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      Nhập mã thẻ quà tặng {card} của bạn ở bên dưới. Thẻ phải có giá trị đúng bằng số tiền này. Sau đó nhấn{' '}
      <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `Chỉ nhận giao dịch nếu bạn đã có thẻ quà tặng ${card} có mệnh giá bằng số tiền này. Sau đó bạn có thể nhập mã thẻ tại đây.`,
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner} phải gửi cho bạn mã của một thẻ quà tặng ${card} có mệnh giá bằng số tiền này. Người mua chỉ nhận được ${coin} của bạn khi bạn hoặc bộ phận hỗ trợ xác nhận khoản thanh toán.`,
  // Redeeming comes before confirming on purpose: a code proves nothing about the balance left on
  // the card, and confirming releases the coin.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner} báo đã gửi mã thẻ quà tặng ${card}. Hãy nạp thẻ trước và chỉ xác nhận khi đã nhận đủ giá trị.`,
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner} cần nạp thẻ quà tặng, rồi mở khóa ${coin} cho bạn. Hãy giữ thẻ và biên lai mua thẻ cho đến lúc đó. Nếu hết thời gian trước đó, bộ phận hỗ trợ sẽ xem xét.`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) =>
    `Thẻ quà tặng là của bạn, và ${partner} đã nhận ${coin}.`,
  // Repeats the code and the amount back to the buyer, so a mistyped code can be caught before it
  // is reported as sent. Code "AB12" and money "500.000 ₫" would end in "Thẻ quà tặng này có đủ
  // 500.000 ₫ không?".
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `Bạn đã gửi cho ${partner} mã ${code}. Thẻ quà tặng này có đủ ${money} không?`,
  trade_card_cancel_not_when_sent: 'Đừng hủy nếu bạn đã gửi mã.',
  // Cancelling does not make a sent code unusable: the partner could still redeem it while the
  // coin goes back to them. That is why the text steers towards a dispute.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `Nếu bạn đã gửi đúng mã, đừng hủy: sau khi hủy, ${partner} vẫn có thể nạp thẻ quà tặng. Hãy mở khiếu nại để bộ phận hỗ trợ giúp bạn.`,
  trade_card_why_unused: 'Thẻ quà tặng đã được dùng chưa?',
  trade_card_not_sent: 'Tôi chưa gửi đúng mã.',
  trade_card_not_redeemed: 'Mã chưa được nạp.',
  trade_card_still_full: ({ money }: Facts) => `Tôi đã kiểm tra và thẻ vẫn còn đủ ${money}`,
  trade_card_payment: 'Thanh toán bằng thẻ quà tặng',
  trade_card_send_code: 'Gửi mã',
  trade_card_code_sent: ({ code }: Values<'code'>) => `Đã gửi mã: ${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `Tôi đã nạp thẻ và nhận đủ ${money}`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `Khóa ${coin}`,
  trade_buyer_step_money: 'Có đủ tiền',
  trade_buyer_step_accept: 'Bạn đồng ý',
  trade_buyer_step_pay: 'Bạn trả tiền',
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `Bạn nhận ${coin}`,

  // Around the coin
  trade_locked_for_you: 'Đang khóa cho bạn',
  trade_buyer_is_safe: ({ partner, coin }: Facts) =>
    `Chúng tôi đã khóa ${coin}, nên ${partner} không thể lấy lại trong lúc bạn trả tiền.`,
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${partner} không thể lấy lại ${coin} trong lúc bộ phận hỗ trợ xem xét.`,
  // Once payment is reported, running out of time brings in support and leaves the coin locked. Do
  // not reuse this text for an unpaid trade, where the coin returns to the seller.
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `${coin} vẫn được khóa. Nếu khoản thanh toán không được xác nhận kịp thời, bộ phận hỗ trợ sẽ vào cuộc.`,
  trade_time_seller_deposits: ({ partner }: Facts) => `Thời gian còn lại để ${partner} nạp coin`,
  trade_time_bank_reports: ({ partner }: Facts) =>
    `Thời gian còn lại để ngân hàng của ${partner} báo khoản thanh toán của bạn`,
  trade_time_own_bank_reports: 'Thời gian còn lại để ngân hàng của bạn báo khoản thanh toán',
  trade_buyer_time_to_add_money: 'Người mua phải nạp tiền trong',
  trade_buyer_time_to_accept: 'Người mua phải nhận giao dịch trong',
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `${money} đã vào ví của bạn. Mua ${coin} ngay bây giờ?`,
  trade_add_money: 'Nạp tiền',
  trade_time_add_money: 'Thời gian còn lại để nạp tiền',
  // Both values go in ready to read: given needs its unit, and time is a finished duration. With
  // "500.000 ₫" and "12 phút" it reads "Bạn đã chuyển 500.000 ₫. Giao dịch mất 12 phút."
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `Bạn đã chuyển ${given}. Giao dịch mất ${time}.`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'Đã vào tài khoản ngân hàng',
  trade_payout_cancelled: 'Đã về lại ví',
  trade_payout_failed: 'Bị từ chối, đã về lại ví',
  trade_payout_on_its_way: 'Đang chuyển đến ngân hàng',

  // Depositing a coin for a trade
  trade_try_start: 'Kiểm tra ngay',

  // Questions before something final
  trade_something_wrong: 'Có vấn đề?',
  trade_do_not_accept: 'Tôi không trả được lúc này',
  trade_command_under_way: 'Thao tác này đang lâu hơn bình thường. Chúng tôi vẫn đang xử lý, bạn không cần nhấn lại.',
  trade_keep: 'Tiếp tục giao dịch',
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `Bạn đang mua ${coin} từ ${partner}`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `Bạn đang bán ${coin} cho ${partner}`,
  trade_next: ({ partner, money }: Facts) => `Tiếp theo: ${partner}, ${money}`,
  // For a release that did not go through. It names the coin twice, first to say that the buyer
  // has not received it and then to say that it is still locked, so the seller knows nothing has
  // left.
  trade_not_released: ({ coin }: Facts) => `Chưa chuyển được ${coin} cho người mua. ${coin} vẫn đang được khóa.`,
  // "cho" marks money going to the partner; the seller's entry below uses "từ" for money coming
  // from them. That one word carries the direction, so the two must not be swapped.
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} cho ${partner}`,
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} từ ${partner}`,
  // count is the number of trades left out, not the total: five trades with two shown needs count
  // 3 and gives "+3 nữa".
  trade_open_more: ({ count }: Values<'count'>) => `+${count} nữa`,
  trade_task_pay: 'Thanh toán ngay',
  trade_task_say_paid: 'Xác nhận bạn đã trả tiền',
  trade_task_release: 'Kiểm tra tiền đến rồi chuyển coin',
  trade_task_redeem: 'Nạp thẻ quà tặng rồi chuyển coin',
  trade_task_deposit: 'Nạp coin của bạn',
  trade_task_prove: 'Gửi ảnh biên lai thanh toán',
  trade_may_be_old: 'Chưa kết nối được với máy chủ nên thông tin này có thể đã cũ. Chúng tôi vẫn đang thử lại.',
  trade_not_found: 'Tài khoản của bạn không có giao dịch này. Vui lòng kiểm tra mã giao dịch.',
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) =>
    `Bạn đã chuyển ${money} đến ${account} chưa?`,
  // Written for the buyer, who loses the claim to the coin by cancelling. If nothing was locked
  // yet, trade_cancel_before_start is the fitting text, because there is then no coin to return.
  trade_cancel_explanation: ({ partner, coin }: Facts) =>
    `${coin} sẽ được trả lại cho ${partner}, và bạn không nhận được gì.`,
  trade_cancel_before_start: 'Chưa có gì bị khóa. Giao dịch kết thúc và không bên nào mất gì.',
  trade_cancel_not_when_paid: 'Đừng hủy nếu bạn đã chuyển tiền.',
  // Cancelling after a reported payment would return the coin while the partner may still hold the
  // money. The text therefore asks for a dispute; trade_cancel_in_dispute covers the case where
  // support is already involved.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `Giao dịch này đã được báo trả tiền. Nếu ${partner} đang giữ tiền của bạn, đừng hủy. Hãy mở khiếu nại để bộ phận hỗ trợ giúp bạn.`,
  trade_cancel_in_dispute: ({ partner }: Facts) =>
    `Nếu ${partner} đã được trả tiền, đừng hủy. Bộ phận hỗ trợ đang xem xét giao dịch này.`,
  trade_where_is_money: 'Tiền của bạn đang ở đâu?',
  trade_money_not_sent: 'Trong tài khoản của tôi. Tôi chưa chuyển.',
  trade_money_returned: 'Đã về lại tài khoản của tôi.',
  trade_see_full_amount: ({ money }: Facts) => `Tôi thấy đủ ${money} ở đó`,
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `Tôi đã tìm khoản chuyển có nội dung ${memo}`,
  trade_release_question: ({ coin }: Facts) => `Chuyển ${coin} cho người mua?`,
  trade_release_later: 'Chưa chuyển',
  trade_release_confirm: ({ coin }: Facts) => `Chuyển ${coin}`,
  // The release cannot be undone, so this warning belongs before the seller's last confirmation
  // and not after it.
  trade_release_is_final: ({ partner, coin }: Facts) => `${partner} sẽ nhận ${coin} ngay. Bạn không lấy lại được.`,
  trade_money_is_there: ({ money }: Facts) => `Tôi đã kiểm tra tài khoản nhận tiền và thấy ${money}`,
  trade_remind_partner: ({ username }: Values<'username'>) => `Nhắc ${username}`,
  trade_what_happened: 'Chuyện gì đã xảy ra?',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `Giao dịch với ${user} thế nào?`,
  trade_feedback_words: 'Nhận xét của bạn, mọi người đều đọc được (không bắt buộc)',
  trade_feedback_send: 'Gửi',
  survey: 'Khảo sát',
};
