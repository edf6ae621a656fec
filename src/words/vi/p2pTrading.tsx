/*
 * Supplies the Vietnamese wording for person-to-person coin trading: opening a trade, requests to
 * trade in another country, quick trades, the trade list, chat, deposits, publishing an offer and
 * payment details. Fixed wording is a plain string, while wording that depends on data is a
 * function that receives named values and returns either a string or markup. A screen therefore
 * has to know from the type whether to use an entry as it is or to call it first. The table keeps
 * no state and does no formatting or rounding of its own, so amounts, rates and percentages appear
 * exactly as handed in. The English table is imported as a type alone and serves as the model for
 * this one.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * The annotation ties this table to the type of the English one, so a key or placeholder should be
 * renamed in both places together. Values are picked by name, which leaves a translation free to
 * reorder them within the sentence. Keep a function a function even if the new wording needs no
 * value, because callers will be calling it. In the template strings a value that is undefined
 * would be printed as the word "undefined".
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: 'Xác minh số điện thoại để mở giao dịch này.',
  account_verification_is_required_to_buy: 'Xác minh danh tính để mở giao dịch này.',
  trade_require_kyc_message: 'Xác minh danh tính để mở giao dịch này.',
  buyer_sending_bank_name_label: 'Bạn sẽ chuyển tiền từ ngân hàng nào?',
  buyer_sending_bank_name_confirming_label:
    'Ngân hàng của tôi khác ngân hàng của người bán. Tôi hiểu rằng có thể đến ngày làm việc tiếp theo tiền mới đến.',
  other_bank: 'Ngân hàng khác',
  choose_transfer_bank: 'Chọn ngân hàng của bạn',
  choose_transfer_bank_description:
    'Chúng tôi sẽ hiện tài khoản người bán phù hợp với ngân hàng của bạn để tiền đến nhanh hơn.',
  deposit_from_bank_name: 'Chuyển từ',
  // Uses Nodes rather than Values because the code is placed inside markup, not joined into a
  // string. The {' '} before the bold part is needed: JSX drops whitespace at a line break, and
  // without it the reference would stick to the colon. The full stop stays outside the bold
  // element so that it does not look like part of the number the user copies for support.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      Đã xảy ra lỗi khi tìm người giao dịch với bạn. Nếu lỗi lặp lại, hãy gửi số tham chiếu này cho bộ phận hỗ trợ:{' '}
      <VText bold>{errorCode}</VText>.
    </VText>
  ),

  trade_change_amount: 'Đổi số tiền',
  // Written from the buyer's side, with the seller as username: "lan88" gives "Mua từ lan88". The
  // next entry is the seller's counterpart, so the two must not be swapped when a screen picks by
  // side.
  trade_buying_from: ({ username }: Values<'username'>) => `Mua từ ${username}`,
  trade_selling_to: ({ username }: Values<'username'>) => `Bán cho ${username}`,
  trade_how_it_goes: 'Các bước tiếp theo',
  trade_ready_to_open: 'Sẵn sàng mở giao dịch',
  trade_open: 'Mở giao dịch',
  // Shown to a buyer who pays by transfer. It promises that the seller's coin is locked once the
  // trade starts and asks the buyer to hold the money until the trade calls for it. The gift card
  // version further down makes the same promise but speaks of sending a code, so a change to the
  // locking rule has to reach both.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Chúng tôi khóa ${coin} của người bán cho bạn khi giao dịch bắt đầu. Chỉ trả tiền khi giao dịch yêu cầu.`,
  // The seller's view of the same lock. It names two ways the coin can be released: the seller
  // confirms the payment, or support does so after a dispute. Keep both in the sentence, or a
  // seller could believe that nothing moves without their own confirmation.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `Chúng tôi khóa ${coin} của bạn trước khi người mua trả tiền. Người mua chỉ nhận được khi thanh toán được xác nhận: bởi bạn hoặc, nếu có khiếu nại, bởi bộ phận hỗ trợ.`,
  trade_pay_from_own_account:
    'Hãy chuyển từ tài khoản đứng tên bạn và đừng nhắc đến coin hay tiền mã hóa trong nội dung chuyển khoản.',
  trade_do_not_explain_again: 'Tôi đã biết. Không hiện lại.',
  // The amount opens the sentence and nothing is added to it, so it has to arrive with its
  // currency. The wording says the wallet is charged at the moment of opening, which sets this
  // case apart from a bank transfer, where the user pays later.
  trade_wallet_pays_now: ({ money }: Values<'money'>) =>
    `${money} sẽ được trừ khỏi ví của bạn ngay khi bạn mở giao dịch.`,
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) =>
    `Bạn nhận ${coin} ngay lập tức. Không phải chuyển thêm khoản nào.`,
  // Tells the buyer what happens when the wallet is short: the trade waits for a top-up, and the
  // coin is not yet locked during that time. That last part is the important one, since the other
  // buyer texts promise a lock at the start. With minutes 15 it reads "tối đa 15 phút", an upper
  // limit and not a fixed wait.
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `Nếu ví không đủ tiền, giao dịch sẽ chờ bạn nạp thêm trong tối đa ${minutes} phút. Trong lúc đó, coin chưa được khóa cho bạn.`,
  // Differs from the bank transfer case, where the seller confirms the payment. Here the coin goes
  // to the buyer by itself, so this text must not be shown for a trade that still needs the
  // seller's confirmation.
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) =>
    `${coin} của bạn tự động chuyển cho người mua. Bạn không phải xác nhận gì thêm.`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) => `${money} từ ví của người mua sẽ vào ví của bạn.`,
  // The seller's mirror of trade_wallet_can_wait. The same wait is described from the other side:
  // until the buyer's wallet is filled, the coin still belongs to the seller.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `Nếu ví của người mua không đủ tiền, giao dịch sẽ chờ tối đa ${minutes} phút. Trong lúc đó, ${coin} vẫn là của bạn.`,
  trade_wallet_pay: ({ money }: Values<'money'>) => `Trả ${money} ngay`,
  // Takes coins, not coin as most neighbours do. The name is matched exactly, so passing coin
  // would leave the button without its value.
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `Bán ${coins}`,
  trade_card_to_pay_with: 'Bạn sẽ trả bằng thẻ quà tặng nào?',
  trade_card_to_get: 'Bạn muốn nhận thẻ quà tặng nào?',
  // Same lock as in trade_coin_locked_for_you, but the closing advice concerns the gift card code.
  // A code can be used by whoever reads it, so the buyer is told to wait until the trade asks for
  // it.
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Chúng tôi khóa ${coin} của người bán cho bạn khi giao dịch bắt đầu. Chỉ gửi mã khi giao dịch yêu cầu.`,
  trade_card_send_code_there:
    'Hãy gửi mã thẻ quà tặng trên trang giao dịch. Bộ phận hỗ trợ cũng thấy mã ở đó và có thể giúp bạn.',
  // One time limit covers two steps, sending the code and confirming it. With minutes 30 and coin
  // "USDT" the buyer reads that both must be done within 30 minutes, after which the USDT goes
  // back to the seller.
  trade_card_time: ({ minutes, coin }: Values<'coin' | 'minutes'>) =>
    `Bạn có ${minutes} phút để gửi mã và xác nhận. Quá thời hạn này, ${coin} được trả lại cho người bán.`,
  // The order in this sentence matters: redeem the card, check that the full value arrived, then
  // release the coin. The seller cannot take the coin back afterwards, so the warning has to be
  // seen before the release.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `Hãy nạp thẻ trước và chỉ chuyển ${coin} cho người mua khi đã nhận đủ giá trị. Sau đó bạn không lấy lại được.`,
  trade_open_accepts_terms: 'Khi mở giao dịch, bạn đồng ý với các điều khoản này.',
  trade_terms_of: ({ username }: Values<'username'>) => `Điều khoản của ${username}`,
  trade_your_bank: 'Ngân hàng của bạn',
  trade_choose_bank: 'Chọn ngân hàng',
  trade_service_to_pay_with: 'Bạn sẽ thanh toán bằng dịch vụ nào?',
  trade_known_accounts: 'Tài khoản bạn đã lưu:',
  trade_where_you_are_paid: 'Bạn muốn nhận tiền ở đâu?',
  // A promise about who can see the payment details: the other trader and support. If that
  // visibility ever changes, this sentence has to change with it.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `Chỉ ${username} và bộ phận hỗ trợ thấy được thông tin này.`,
  offer_publish_needs_phone: 'Xác minh số điện thoại để đăng quảng cáo của bạn.',
  offer_publish_needs_documents:
    'Hãy xác minh danh tính để quảng cáo được đăng. Những gì bạn đã nhập vẫn được giữ nguyên.',
  trade_search: 'Tên, số tiền hoặc mã giao dịch',
  trade_verify_phone: 'Số điện thoại của bạn',
  trade_opening: 'Đang tạo giao dịch',
  trade_opening_description: 'Việc này mất vài giây. Đừng chuyển tiền lúc này.',
  trade_none_prepared: 'Chưa có giao dịch nào để mở. Hãy chọn người mua hoặc người bán trước.',
  trade_choose_offer: 'Xem giá mua bán',

  // Trading across countries
  document_type: 'Loại giấy tờ',
  note: 'Ghi chú',
  submit_cross_country_trade_request_success: 'Chúng tôi đã nhận được yêu cầu. Bạn sẽ xem kết quả tại đây.',
  document_photo: 'Ảnh giấy tờ',
  document_photo_required: 'Vui lòng thêm ảnh giấy tờ.',
  passport: 'Hộ chiếu',
  driving_license: 'Giấy phép lái xe',
  national_id: 'Căn cước (CCCD)',
  // Here and in the following entries country is the place where the user wants to trade, not the
  // one that issued their document.
  cross_country_request_title: ({ country }: Values<'country'>) => `Giao dịch tại ${country}`,
  // Two countries are involved, but one is passed in. The country that issued the papers is
  // described in words, and the value names the extra one being asked for. Filling in the issuing
  // country would turn the explanation round.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `Bạn có thể tạo quảng cáo mua tại quốc gia cấp giấy tờ của bạn. Để tạo cả tại ${country}, hãy gửi cho chúng tôi một giấy tờ. Chúng tôi sẽ kiểm tra và báo kết quả tại đây.`,
  // For a user who may already trade in the country in view. It sends them to another country's
  // market first, since the request applies to the market they are in.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `Bạn đã có thể giao dịch tại ${country}. Để xin giao dịch tại quốc gia khác, hãy chuyển sang thị trường của quốc gia đó trước.`,
  cross_country_request_send: 'Gửi yêu cầu',
  cross_country_request_pending: 'Đang xét duyệt',
  cross_country_request_pending_text:
    'Chúng tôi đang kiểm tra giấy tờ của bạn. Bạn có thể rời trang này, chúng tôi sẽ báo cho bạn.',
  cross_country_request_approved: 'Đã duyệt',
  cross_country_request_approved_text: ({ country }: Values<'country'>) =>
    `Bây giờ bạn có thể giao dịch tại ${country}.`,
  cross_country_request_rejected: 'Không được duyệt',
  cross_country_request_rejected_text: 'Chúng tôi không thể chấp nhận giấy tờ này. Bạn có thể gửi giấy tờ khác.',
  cross_country_request_again: 'Gửi giấy tờ khác',
  cross_country_request_sent_at: 'Đã gửi lúc',
  cross_country_request_none: ({ country }: Values<'country'>) => `Bạn chưa xin giao dịch tại ${country}.`,
  cross_country_request_ask: 'Gửi yêu cầu ngay',
  cross_country_request_not_loaded: 'Không tải được yêu cầu của bạn.',

  // Best offers for an amount
  noOffers: 'Hiện chưa có ai mua bán như vậy. Hãy tạo quảng cáo để người khác tìm đến bạn.',
  // Amount and currency are separate here and joined by a space: "500.000" and "VND" give "500.000
  // VND". An amount that already carries its currency would show it twice.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Hiện chưa có ai nhận giao dịch ${amount} ${currency}. Thử số tiền khác hoặc tự tạo quảng cáo.`,
  no_ads_text: 'Chưa có quảng cáo nào',
  create_advertisement: 'Tạo quảng cáo',
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `Ví ${currency}`,
  secure: 'tức thì',
  upgrade_kyc_guide_message: 'Xác minh danh tính để mua bán.',
  price_impact: 'Ảnh hưởng giá',
  price_impact_warning: 'Ảnh hưởng giá cao',
  price_impact_explanation: 'Lệnh lớn làm giá thay đổi. Con số này cho biết giá của bạn kém giá thị trường bao nhiêu.',
  // The value has to include its own percent sign, as none is added: "3%" gives "cao hơn giá thị
  // trường 3%". Pass the size without a minus sign, because the wording already states the
  // direction. For a buyer a worse price is a higher one; the sell version says lower.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Bạn sẽ trả cao hơn giá thị trường ${formattedPriceImpactPercentage}.`,
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Bạn sẽ nhận thấp hơn giá thị trường ${formattedPriceImpactPercentage}.`,
  agree_to_buy_with_worse_price: 'Tôi đồng ý mua với giá này',
  agree_to_sell_with_worse_price: 'Tôi đồng ý bán với giá này',
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `Hiện không có người dùng nào khác bán ${amount}.`,
  // Unlike noOffersWithAmountAndCurrency, this takes one amount with no separate currency, so the
  // unit must be part of the value. It suits the case where no nearby amount can be suggested; the
  // next two entries do suggest one.
  quick_no_offers: ({ amount }: Values<'amount'>) =>
    `Hiện không có ai nhận giao dịch ${amount}. Thử số lượng hoặc phương thức thanh toán khác.`,
  // Near is the lowest amount worth trying, and it is included in the range. With amount "10 USDT"
  // and near "50 USDT" the advice is to try from 50 USDT upwards.
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Hiện không có ai nhận giao dịch ${amount}. Hãy thử từ ${near} trở lên.`,
  // The opposite case: near is the highest amount worth trying, again included. Swapping this with
  // quick_try_more would send the user away from the offers that exist.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Hiện không có ai nhận giao dịch ${amount}. Hãy thử từ ${near} trở xuống.`,
  // Says that the order was placed, not that it was filled, so it makes no claim about the coin
  // having arrived.
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Đã đặt lệnh mua ${coinCurrency}.`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Đã đặt lệnh bán ${coinCurrency}.`,
  // Despite the key, the money has not arrived at this point. The text says that the deposit is
  // awaited and that the user still has to make the transfer.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `Chúng tôi đang chờ khoản nạp ${currency} của bạn. Hãy chuyển tiền để hoàn tất.`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Bạn mua khoảng ${formattedCoinAmount}, trả ${formattedFiatAmount}.`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `Mua ${coin}`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `Bán ${coin}`,
  // The word "khoảng" (about) marks the side that may still move. A seller fixes the coin and gets
  // an approximate sum of money; in the buying sentence above, the money is fixed and the coin is
  // approximate.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Bạn bán ${formattedCoinAmount}, nhận khoảng ${formattedFiatAmount}.`,
  quick_pool_fee: 'Phí (đã gồm)',
  quick_pool_explanation:
    'Bạn giao dịch với Vantorix, không phải với người dùng khác. Tiền được trừ và cộng vào ví ngay khi lệnh khớp.',
  quick_see_offer: 'Xem đầy đủ thông tin',
  // Names a person as the other side and has no "about", so the figures read as exact. The coin
  // amount and its currency are joined here, while the total is printed with nothing after it and
  // has to bring its own currency. The parameter type also lists offerCurrency, which this wording
  // does not place.
  quick_buy_confirmation: ({
    coinAmount,
    coinCurrency,
    user,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Mua ${coinAmount} ${coinCurrency} từ ${user}, trả ${totalAmountFormatted}?`,
  quick_sell_confirmation: ({
    coinAmount,
    coinCurrency,
    user,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Bán ${coinAmount} ${coinCurrency} cho ${user}, nhận ${totalAmountFormatted}?`,
  // Two amounts that are easy to mix up: fiatAmountFormatted is what the user sends to the other
  // person, and fiatTokenAmountFormatted is what lands in the wallet. If a fee applies they can
  // differ, so neither should stand in for the other.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Chuyển ${fiatAmountFormatted} cho ${user} và nhận ${fiatTokenAmountFormatted} vào ví?`,
  // The reverse of the deposit question: the token amount leaves the wallet and the fiat amount
  // arrives in a bank account. The bank account is part of the fixed wording, so other ways of
  // being paid need the next entry.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Chuyển ${fiatTokenAmountFormatted} từ ví cho ${user} và nhận ${fiatAmountFormatted} vào tài khoản ngân hàng?`,
  // The same withdrawal with the payment method named, for example "qua MoMo", in place of the
  // bank account.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `Chuyển ${fiatTokenAmountFormatted} từ ví cho ${user} và nhận ${fiatAmountFormatted} qua ${method}?`,
  // No user is named, in contrast to quick_buy_confirmation. The coin amount is marked as
  // approximate while the amount to pay is stated as fixed.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Mua khoảng ${formattedCoinAmount}, trả ${formattedFiatAmount}?`,
  // Here the approximate side is the money received, and the coin sold is exact. Keep "khoảng" on
  // the receiving side if this is reworded, or the question would promise a fixed return.
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Bán ${formattedCoinAmount}, nhận khoảng ${formattedFiatAmount}?`,
  // Takes no values yet is still a function, so the elements are built when it is called and not
  // when the module loads. The handler is passed without being called; writing openTradingPolicy()
  // would open the policy during rendering. The {' '} keeps the space before the link, which the
  // line break would otherwise remove.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      Tôi đã đọc và đồng ý với{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        Điều khoản dịch vụ P2P
      </VText>
    </VText>
  ),
  insufficient_balance: 'Số dư không đủ',
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `Bạn không có đủ ${coin} khả dụng`,
  // The coin is what the user wants to buy, not what they deposit; the deposit is totalAmount.
  // With "500.000 VND" and "USDT" it asks for 500.000 VND so that USDT can be bought. In
  // deposit_coin_title below, coin is the thing deposited.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `Nạp ${totalAmount}. Bạn có thể mua ${coin} khi ví có đủ tiền.`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `Nạp ${coin}`,
  kyc_required_notice: 'Xác minh danh tính để mở giao dịch này.',

  // My trades
  dashboard_escrow_active_trades: 'Giao dịch đang diễn ra',
  dashboard_escrow_disputed_trades: 'Giao dịch đang khiếu nại',
  dashboard_escrow_closed_trades: 'Giao dịch đã hủy',
  dashboard_escrow_completed_trades: 'Giao dịch hoàn tất',
  reference: 'Mã giao dịch',
  tradesNotFound: 'Chưa có giao dịch nào',
  download_csv_button: 'Gửi danh sách qua email',
  download_trade_history_notice: 'Chúng tôi đang chuẩn bị danh sách. Bạn sẽ nhận được qua email sau vài phút.',
  download_trade_history_error: 'Không chuẩn bị được danh sách. Vui lòng thử lại sau.',
  time_remaining: 'Thời gian còn lại',
  // The count follows a colon instead of standing inside a phrase, so the same wording fits 0, 1
  // or 12.
  trade_unread_messages: ({ count }: Values<'count'>) => `Tin nhắn mới: ${count}`,
  banker_open_trades: ({ count }: Values<'count'>) => `Giao dịch đang mở với vai trò đại lý: ${count}`,
  banker_commission_now: 'Hoa hồng của bạn',
  banker_commission_next: 'Hoa hồng khi có thêm giao dịch',
  value: 'Số lượng',
  tradeValue: 'Giá trị',
  time: 'Thời gian',
  tradePrefixBuyer: '(bạn mua)',
  tradePrefixSeller: '(bạn bán)',

  // Followed trades
  follow: 'Theo dõi',
  unfollow: 'Bỏ theo dõi',
  followed_trades: 'Giao dịch',
  // The button is given by its key, follow, and not by typed-out words, so the sentence does not
  // hold a second copy of the label that could drift from it. It is a function for the same reason
  // as the other entries that return elements.
  followed_none: () => (
    <VText>
      Chọn <ButtonName of="follow" /> ở một giao dịch đã hoàn tất để xem giá trị hiện tại của nó ở đây.
    </VText>
  ),
  followed_swaps: 'Swap',
  followed_bought: ({ value }: Values<'value'>) => `Đã mua: ${value}`,
  followed_sold: ({ value }: Values<'value'>) => `Đã bán: ${value}`,
  followed_worth_now: 'Giá trị hiện tại',
  followed_buys_now: 'Số tiền này hiện mua được',
  trade_back_now: 'Giao dịch ngược lại ngay',
  follow_trade_success: 'Bạn đang theo dõi giao dịch này.',
  follow_trade_not_success: 'Không theo dõi được giao dịch này. Vui lòng thử lại.',
  unfollow_trade_success: 'Bạn đã bỏ theo dõi giao dịch này.',
  unfollow_trade_not_success: 'Không thực hiện được, bạn vẫn đang theo dõi giao dịch này. Vui lòng thử lại.',

  // Where the money of a trade goes
  trade_where_to_pay: 'Chuyển tiền vào đây',
  trade_where_you_paid: 'Bạn đã chuyển tiền vào đây',
  trade_where_you_get_paid: 'Bạn nhận tiền tại đây',
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `${partner} nhận tiền tại đây`,
  trade_deposit_needs_details: 'Cho chúng tôi biết thêm để tìm được khoản tiền bạn đã chuyển',
  trade_faster_next_time: 'Giao dịch nhanh hơn vào lần tới',

  // Chat
  chat_with: 'Chat:',
  quick_our_offer: 'Giá của Vantorix',
  chat_system: 'Hệ thống',
  chat_auto_reply: '(trả lời tự động)',
  trade_status: 'Giao dịch',
  opening: 'đang diễn ra',
  trade_dispute: 'đang khiếu nại',
  unknown: 'không rõ',
  view_file: 'Mở tệp',
  live_chat_enable_placeholder: 'Viết tin nhắn',
  live_chat_disable_placeholder: 'Khung chat đã đóng',
  // The limit is printed before the actual length, the reverse of the order in the parameters.
  // With length 1200 and most 1000 it says that 1000 characters are allowed and this message has
  // 1200.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `Tin nhắn có tối đa ${most} ký tự. Tin của bạn có ${length}. Hãy rút ngắn hoặc gửi làm hai phần.`,
  chat_support_team: 'Bộ phận hỗ trợ',
  chat_message_unreadable: 'Không hiển thị được tin nhắn này.',
  chat_unreadable: 'Hiện không hiển thị được khung chat. Giao dịch không bị ảnh hưởng.',
  chat_empty: 'Chưa có tin nhắn nào',
  chat_new_messages: 'Tin nhắn mới',
  chat_earlier_messages: 'Tin nhắn trước đó',
  today: 'Hôm nay',
  yesterday: 'Hôm qua',
  chat_sending: 'Đang gửi…',
  chat_not_sent: 'Chưa gửi được',
  chat_send_again: 'Gửi lại',
  chat_picture: 'Ảnh trong khung chat',
  chat_open_picture: 'Xem toàn bộ ảnh',
  chat_add_picture: 'Thêm ảnh',
  chat_another_picture: 'Chọn ảnh khác',
  chat_contact_warning:
    'Đó có phải số điện thoại, email hay ứng dụng chat khác không? Chúng tôi chỉ giúp được với những gì hai bên thỏa thuận tại đây.',
  chat_no_contact: 'Không, đó là nội dung khác',

  // Paying for an offer
  deposit_at_partner: 'Trực tuyến, qua đối tác thanh toán',
  fiat_deposit_select_method: 'Bạn muốn thanh toán bằng cách nào?',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `Bạn nạp ${amount}.`,
  no_deposit_methods_available: 'Hiện chưa có cách nạp số tiền này. Thử số tiền khác hoặc quay lại sau.',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal:
    'Hoặc chuyển tiền cho người đang rút số tiền này hoặc ít hơn',
  // Suggests creating an offer when no deposit method fits the amount. The button label sits in
  // the middle of the sentence after "nhấn" (press), so the surrounding words must still read well
  // around it.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      Hiện chưa có cách nạp số tiền này. Hãy nhấn <ButtonName of="escrow_create_offer" /> để người khác tìm đến bạn.
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    'Hoặc chuyển tiền cho người đang rút số tiền này hoặc ít hơn',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus: 'Hoặc chuyển tiền cho người đang rút. Một số lệnh có thưởng cho bạn.',
  link_an_account: 'Liên kết tài khoản ngân hàng',
  // The amount is what the user transfers to someone who is withdrawing, and bankName is where it
  // goes. The bonus in the next entry is a separate sum and is not mentioned as part of this one.
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `Chuyển ${amount} đến ${bankName}`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `Bạn được thưởng ${amount}`,
  deposit_no_withdrawals: 'Hiện không có ai rút số tiền này hoặc ít hơn.',
  deposit_linked_accounts: 'Tài khoản đã liên kết',
  // Expects one ready-made list. An array put straight into the template would be printed with
  // bare commas and no spaces, so the names should be joined first.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `Bạn có thể liên kết tài khoản tại ${banks}.`,

  // Publishing an offer
  offer_offer_created_successfully: 'Quảng cáo của bạn đã được đăng.',
  offer_offer_created_successfully_and_adjusted:
    'Quảng cáo của bạn đã được đăng. Chúng tôi đã giảm số lượng cho phù hợp với hạn mức hiện tại của bạn.',
  offer_offer_created_successfully_and_disabled_due_to_aml:
    'Quảng cáo đã được lưu nhưng đang tắt vì bạn đã đạt hạn mức của cấp hiện tại.',
  offer_offer_updated_successfully: 'Đã lưu quảng cáo.',
  offer_offer_updated_successfully_and_adjusted:
    'Đã lưu quảng cáo. Chúng tôi đã giảm số lượng cho phù hợp với hạn mức hiện tại của bạn.',
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    'Quảng cáo đã được lưu nhưng đang tắt vì bạn đã đạt hạn mức của cấp hiện tại.',
  offer_title_sell: ({ coin }: Values<'coin'>) => `Quảng cáo bán ${coin}`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `Quảng cáo mua ${coin}`,
  offer_total_amount_sell: 'Số lượng bạn bán',
  offer_total_amount_buy: 'Số lượng bạn mua',
  offer_fee: 'Phí',
  // The sum assumes that the whole quantity is sold at today's price. For an offer that follows
  // the market it is a snapshot, which is why the wording says "giá hiện tại".
  offer_sells_for: ({ amount }: Values<'amount'>) => `Với giá hiện tại của quảng cáo, bạn nhận ${amount} khi bán hết.`,
  offer_buys_for: ({ amount }: Values<'amount'>) => `Với giá hiện tại của quảng cáo, bạn trả ${amount} khi mua đủ.`,
  // The placeholder is COIN in capitals, and property names are case-sensitive, so a value passed
  // as coin would not reach it. The minimum entries further down use the same spelling.
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `Giao dịch tối đa theo ${COIN}`,
  offer_largest_below_smallest: 'Mức tối đa đang thấp hơn mức tối thiểu. Hãy sửa một trong hai.',
  offer_total_below_smallest:
    'Số này thấp hơn giao dịch tối thiểu của bạn. Hãy nhập nhiều hơn hoặc giảm mức tối thiểu.',
  // This and the next three label one price from four positions. On a sell offer the person
  // answering it is the buyer, who pays, while the publisher receives; on a buy offer the roles
  // turn round. The coin is a value, so the labels serve any coin despite the btc in their keys.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `Người mua trả cho mỗi ${coin}`,
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `Người bán nhận cho mỗi ${coin}`,
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `Bạn nhận cho mỗi ${coin}`,
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `Bạn trả cho mỗi ${coin}`,
  offer_dollar_rate: 'Tỷ giá của bạn cho một đô la Mỹ',
  // The rate is the dollar price of one coin and is passed without a currency, since the sentence
  // adds "đô la Mỹ". With coin "BTC" and rate "60.000" it reads "Một BTC hiện có giá 60.000 đô la
  // Mỹ".
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `Một ${coin} hiện có giá ${rate} đô la Mỹ. Giá của bạn thay đổi theo mức này.`,
  offer_margin: 'Bằng bao nhiêu phần trăm giá thị trường',
  offer_market_price: ({ price }: Values<'price'>) => `Giá thị trường: ${price}`,
  offer_seen_by_buyers: 'Người mua sẽ thấy như sau',
  offer_seen_by_sellers: 'Người bán sẽ thấy như sau',
  offer_fee_included: 'đã gồm phí',
  offer_best_now: 'Quảng cáo tốt nhất hiện tại',
  offers_by_side: 'Loại',
  offers_by_state: 'Trạng thái',
  offer_column_offer: 'Quảng cáo',
  offer_column_price: 'Giá của bạn',
  offer_column_limits: 'Mỗi giao dịch',
  offer_column_payment: 'Thanh toán qua',
  offer_column_seen: 'Người khác thấy',
  // Place is the rank by price and count the number of offers compared: place 3 and count 12 give
  // "3 trong 12 quảng cáo".
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `Thứ hạng giá: ${place} trong ${count} quảng cáo`,
  offer_place_far: 'Nhiều quảng cáo đang có giá tốt hơn',
  // Warns that the offer is hidden from others until the user renews consent at the bank, so it
  // should not be shown merely as a reminder.
  offer_lacks_consent: ({ bank }: Values<'bank'>) =>
    `Chưa ai thấy quảng cáo này cho đến khi bạn gia hạn sự đồng ý tại ${bank}`,
  // The percent sign is part of the text, so pass a bare number, unlike the price impact warnings.
  // The question about an extra digit fits the arithmetic: with a market price of 25.000, typing
  // 250.000 is 900% above it.
  offer_price_far_above: ({ percent }: Values<'percent'>) =>
    `Cao hơn giá thị trường ${percent}%. Bạn có gõ thừa một chữ số không?`,
  // Pass the distance as a positive number, since the text already says lower. A dropped digit
  // turns 25.000 into 2.500, which is 90% below the market.
  offer_price_far_below: ({ percent }: Values<'percent'>) =>
    `Thấp hơn giá thị trường ${percent}%. Bạn có gõ thiếu một chữ số không?`,
  offer_look_again: 'Một vài mục ở trên cần được xem lại.',
  offer_publishing: 'Đang đăng quảng cáo của bạn',
  offer_publishing_description: 'Việc này chỉ mất vài giây.',
  offer_none_prepared: 'Chưa có quảng cáo nào để đăng. Hãy tạo một quảng cáo trước.',
  offer_step_1_description: 'Coin và thanh toán',
  offer_step_2_description: 'Giá và số lượng',
  offer_step_3_description: 'Điều khoản',
  offer_unit_price: 'Giá mỗi coin',
  offer_enter_your_price: 'Giá của bạn',
  offer_order_limit: 'Giao dịch nhỏ nhất và lớn nhất',
  offer_currency: 'Giá tính bằng',
  offer_unit_price_explain:
    'Số tiền bạn nhận hoặc trả cho mỗi coin. Nếu có phí, phí được cộng thêm cho người mua và trừ đi cho người bán, nên người khác có thể thấy giá hơi khác.',
  offer_payment_time_explain:
    'Đây là thời gian người mua có để trả tiền và báo đã trả tiền. Nếu quá hạn, giao dịch bị hủy và coin được trả lại cho người bán.',
  offer_payment_account: 'Nơi bạn nhận tiền',
  offer_choose_banks: 'Chọn ngân hàng',
  offer_bank_missing: 'Hãy chọn ít nhất một ngân hàng.',
  offer_choose_gift_cards: 'Chọn thẻ quà tặng',
  offer_gift_card_missing: 'Hãy chọn ít nhất một loại thẻ quà tặng.',
  offer_choose_services: 'Chọn dịch vụ',
  offer_service_missing: 'Hãy chọn ít nhất một dịch vụ thanh toán.',
  offer_payment_account_missing: 'Hãy chọn nơi bạn nhận tiền hoặc thêm tài khoản mới.',
  offer_payment_account_forget: 'Xóa tài khoản này khỏi danh sách? Các quảng cáo của bạn vẫn giữ tài khoản này.',
  offer_payment_account_new: 'Tài khoản mới',
  offer_tags: 'Nhãn',
  offer_auto_reply: 'Tin nhắn tự động',
  offer_auto_reply_explain: 'Người giao dịch với bạn nhận được ngay khi giao dịch mở.',
  // Concerns a shortage of coin, while the next entry concerns a shortage of money in the fiat
  // wallet. Choose between them by what the user lacks, as the text says, rather than by the side
  // named in the key.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `Bạn không có đủ ${coin} khả dụng. Hãy giảm số lượng hoặc nạp thêm.`,
  // The maximum is a quantity of coin, not a sum of money: it is how much the fiat wallet can pay
  // for. With fiat "VND", maxQuantity "20" and coin "USDT" the user learns that the VND wallet
  // covers 20 USDT.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `Ví ${fiat} của bạn đủ để mua ${maxQuantity} ${coin}. Hãy giảm số lượng hoặc nạp thêm ${fiat}.`,
  // Both limits are shares of the market price and must bring their percent signs: min "80%" and
  // max "120%" give "từ 80% đến 120% giá thị trường". Values are taken by name, so max coming
  // first in the parameters does not affect the sentence.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `Hãy chọn giá từ ${min} đến ${max} giá thị trường.`,
  preview: 'Xem trước',
  offer_form_preview_text: 'Xem quảng cáo đúng như người khác sẽ thấy.',
  offer_price_type_fixed: 'Giá cố định',
  offer_price_type_dynamic: 'Theo thị trường',
  offer_max_coin_price: 'Giá cao nhất bạn chấp nhận trả',
  offer_min_coin_price: 'Giá thấp nhất bạn chấp nhận bán',
  offer_reference_exchange: 'Giá thị trường từ',
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `Giao dịch tối thiểu theo ${COIN}`,
  // Amount and unit are joined here, so the amount comes without one: "0,001" and "BTC" give "Ít
  // nhất 0,001 BTC".
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `Ít nhất ${amount} ${COIN}`,
  payment_time_limit: 'Thời gian thanh toán',
  // The exchange appears twice, once as the source of the rate and once in the warning that the
  // price moves with it. The line breaks around the bold rate are dropped by JSX, so the brackets
  // close tightly around it. The type also accepts coin, which this wording does not place.
  offer_maker_btc_price_explanation: ({ exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      Đây là giá theo tỷ giá hiện tại của {exchange} (
      <VText bold color="primary">
        {rate}
      </VText>
      ). <VText color="base-light">Giá sẽ thay đổi khi tỷ giá của {exchange} thay đổi.</VText>
    </VText>
  ),
  offers_explain_terms: 'Cho người giao dịch với bạn biết bạn cần gì, ví dụ bạn nhận chuyển khoản từ ngân hàng nào.',
  terms_of_trade_invalid: 'Vui lòng viết điều khoản cho phương thức thanh toán này.',
  allow_user_level_from: 'Cấp tối thiểu của người giao dịch với bạn',
  not_set: 'Mọi cấp',
  advertisements: 'Quảng cáo',
  market_buy_price: 'Giá mua thị trường',
  market_sell_price: 'Giá bán thị trường',
  accept_bad_buy_price: 'Tôi đồng ý mua cao hơn giá thị trường',
  accept_bad_sell_price: 'Tôi đồng ý bán thấp hơn giá thị trường',

  // Payment details
  buy_more_than_missing: 'Bạn cũng có thể mua nhiều hơn. Phần thừa vẫn ở trong ví của bạn.',
  trade_payment_details: 'Thông tin thanh toán',
  vantorix_wallet: 'Ví Vantorix',
  bank_name: 'Ngân hàng',
  bank_account_number: 'Số tài khoản',
  bank_account_name: 'Tên chủ tài khoản',
  payment_method: 'Phương thức thanh toán',
  ifsc_code: 'Mã IFSC',
  document_id_number: 'Số giấy tờ tùy thân',
  phone_number: 'Số điện thoại',
  account_holder_looking: 'Đang tra cứu tên chủ tài khoản…',
  account_holder_unknown: 'Không tra cứu được tên chủ tài khoản. Hãy kiểm tra lại số tài khoản rồi tự nhập tên.',
  linked_account: 'Tài khoản ngân hàng liên kết',
  linked_accounts_none: 'Hiện bạn không có tài khoản ngân hàng liên kết nào dùng được.',
  // The sample number is passed in, so it can match the phone format expected from the user,
  // whereas the email hint below has its sample written into the text.
  account_check_phone: ({ example }: Values<'example'>) => `Nhập đủ số điện thoại, ví dụ ${example}.`,
  account_check_email: 'Nhập địa chỉ email, ví dụ linh@example.com.',
  trade_check_account_number: 'Thông tin này có vẻ chưa đúng. Hãy sao chép từ ứng dụng ngân hàng của bạn.',
  invalid_bank_account_number: 'Số tài khoản này có vẻ chưa đúng. Vui lòng kiểm tra lại.',
  add_new: 'Thêm mới',
  p2p_banking_notice_info:
    'Chọn tài khoản ngân hàng liên kết, chúng tôi sẽ mở khóa coin giúp bạn khi ngân hàng báo nhận được tiền.',
  alipay_email: 'Tài khoản Alipay',
  alipay_qr_url: 'Mã QR Alipay',
  wechat_qr_url: 'Mã QR WeChat',
  offer_alipay_email: 'Tài khoản Alipay',
  offer_alipay_email_explain: 'Email hoặc số điện thoại của tài khoản Alipay',
  offer_alipay_qr_url: 'Mã QR Alipay',
  offer_alipay_qr_url_explain: 'Ảnh mã để người khác quét và trả tiền cho bạn',
  offer_wechat_qr_url: 'Mã QR WeChat',
  offer_wechat_qr_url_explain: 'Ảnh mã để người khác quét và trả tiền cho bạn',
};
