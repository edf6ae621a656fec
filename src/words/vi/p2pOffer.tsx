/*
 * Holds Vietnamese text for a single trade offer and the people around it: price and limits, how
 * each side is protected, paying from a wallet, reasons an offer cannot be taken, and a trader's
 * profile and blocking. Fixed wording is stored as strings, and wording with figures or names as
 * functions returning strings. The functions do no arithmetic, rounding or checking, so amounts,
 * percentages and dates must arrive computed and formatted.
 */
import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

/**
 * Several blocking texts exist twice under differently styled keys, such as profile_unblock and
 * unblock, or profile_error_blocking and profileErrorBlocking. An edit to one has to be repeated
 * in the other to keep screens consistent.
 */
export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `Giá mỗi ${coin}, đã gồm phí`,
  // The price is the figure before the fee and brings its own currency, while the percent sign is
  // supplied here.
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) => `${price} chưa gồm phí ${percent}%`,
  // The sentence does not say above or below, so the sign has to be in the value: '-1.5' gives
  // '-1.5% so với thị trường'. For a price equal to the market there is the separate text that
  // follows.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `${percent}% so với thị trường`,
  offer_price_as_market: 'Bằng giá thị trường',
  offer_you_pay_by: 'Bạn trả qua',
  offer_you_are_paid_by: 'Bạn nhận tiền qua',
  offer_whole_trade_takes: 'Cả giao dịch thường mất',
  // Vietnamese nouns do not change with number, so 1 and 15 both fit without a plural form.
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} phút`,
  offer_available: 'Còn lại',
  offer_still_wanted: 'Người mua còn cần',
  offer_see_profile: 'Hồ sơ',
  // Explains the holding of coins to a buyer: they leave the seller's wallet when the trade starts
  // and stay locked until it is confirmed or cancelled. The coin name is used twice, so a short
  // form reads best.
  explain: ({ coin }: Values<'coin'>) =>
    `Khi giao dịch bắt đầu, số ${coin} bạn mua được chuyển từ ví của người bán sang Vantorix giữ hộ. ${coin} được khóa tại đó cho đến khi giao dịch được xác nhận hoặc hủy, nên người bán không thể lấy lại trong lúc bạn trả tiền.`,
  // For a buyer whose payment has to be confirmed before the coins are released. It also warns
  // against paying before the trade asks for it.
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Chúng tôi khóa ${coin} của người bán cho đến khi thanh toán được xác nhận. Chỉ trả tiền khi giao dịch yêu cầu.`,
  // Differs from the entry above in what releases the coins: the report from the seller's bank,
  // with no manual confirmation. Use it just for trades that work that way.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Chúng tôi khóa ${coin} của người bán. Khi ngân hàng của họ báo nhận được tiền, bạn tự động nhận ${coin}. Chỉ trả tiền khi giao dịch yêu cầu.`,
  // The seller's side of a wallet trade, where coins and money change hands at the same moment.
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `${coin} của bạn chỉ chuyển cho người mua đúng lúc tiền của họ vào ví của bạn.`,
  // The seller's side when payment needs confirming: coins are released once the seller or support
  // confirms it.
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `Người mua chỉ nhận được ${coin} của bạn khi bạn hoặc bộ phận hỗ trợ xác nhận khoản thanh toán.`,

  // How much to trade
  offer_you_pay: 'Bạn trả',
  offer_you_send: 'Bạn gửi',
  offer_you_receive: 'Bạn nhận',
  // The currency is written once, after the upper limit, so pass both limits as bare numbers: 100,
  // 500 and 'VND' give 'Từ 100 đến 500 VND mỗi giao dịch'.
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `Từ ${min} đến ${max} ${currency} mỗi giao dịch`,
  // Shown with the same three values as the range above; using the same formatting for both keeps
  // the message in line with the stated limits.
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `Vui lòng nhập từ ${min} đến ${max} ${currency}.`,
  // The amount is the tax already taken off, not what the user receives. If 1000 is due and 10 is
  // withheld, pass 10.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Số tiền bạn nhận đã trừ ${amount} ${currency} tiền thuế.`,
  offer_agree: 'Tôi đồng ý với điều khoản',
  offer_agree_first: 'Đồng ý với điều khoản để tiếp tục.',
  // The amount is the money paid, in the currency given, and not the quantity of coin bought.
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Mua bằng ${amount} ${currency}`,
  // Counterpart for selling: the amount is the money the seller gets for the coin.
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Bán lấy ${amount} ${currency}`,
  offer_login_keeps_amount: 'Bước tiếp theo là đăng nhập. Bạn không phải nhập lại số tiền.',
  offer_price_warning: 'Hãy xem lại giá',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Ví ${currency} của bạn còn thiếu ${amount} ${currency} cho giao dịch này.`,
  // A short action label, so the amount is the sum to deposit, followed by its currency.
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `Nạp ${amount} ${currency}`,
  offer_finish_deposit: 'Hoàn tất lệnh nạp của bạn',

  // Why an offer cannot be taken
  offer_gone: 'Mức giá này không còn nữa.',
  offer_not_loaded: 'Không tải được trang này. Vui lòng kiểm tra kết nối rồi thử lại.',
  offer_see_others: 'Xem lựa chọn khác',
  offer_switched_off: 'Lựa chọn này hiện đang đóng.',
  offer_user_barred: 'Tài khoản của bạn hiện không thể giao dịch. Bộ phận hỗ trợ có thể cho bạn biết lý do.',
  offer_is_yours_off: 'Đây là quảng cáo của bạn. Quảng cáo đang tắt nên không ai giao dịch được.',
  offer_asks_for_documents:
    'Trước tiên, bạn cần xác minh danh tính. Gửi giấy tờ mất vài phút, sau đó chúng tôi kiểm tra.',
  offer_documents_in_review:
    'Chúng tôi đang kiểm tra giấy tờ của bạn. Bạn giao dịch được ngay khi giấy tờ được chấp nhận.',
  // The buyer's half of a wallet trade, pairing with offer_wallet_seller_protection. It promises
  // coins at the moment of payment, so it does not fit bank transfers.
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) => `Bạn trả từ ví và nhận ${coin} ngay cùng lúc.`,
  offer_is_yours: 'Đây là quảng cáo của bạn nên bạn không thể tự giao dịch theo quảng cáo này.',
  offer_change: 'Sửa quảng cáo',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `Về ${username}`,
  trader_country: 'Quốc gia',
  trader_phone: 'Số điện thoại',
  trader_documents: 'Danh tính',
  trader_bank: 'Tài khoản ngân hàng',
  trader_peers: 'Được người khác tin tưởng',
  trader_bank_known: 'Đã có',
  trader_verified: 'Đã xác minh',
  trader_not_verified: 'Chưa xác minh',
  trader_in_review: 'Đang xét duyệt',
  trader_rejected: 'Bị từ chối',
  trader_vouched_for: 'Có',
  trader_not_vouched_for: 'Chưa có',
  trader_good_reviews: 'Đánh giá tốt',
  trader_positive: 'Tốt',
  trader_neutral: 'Bình thường',
  trader_negative: 'Không tốt',
  // Starts in lower case so that it can follow other text on the same line. The date is inserted
  // as given, so format it for Vietnamese readers first.
  trader_since: ({ date }: Values<'date'>) => `tham gia từ ${date}`,
  trader_no_volume: 'Chưa có giao dịch',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  // Builds one line of plain text for sharing. The currency belongs to the price, while
  // coinCurrency is the coin's code in brackets, as in 'Bitcoin (BTC)'. Swapping the two would
  // quote the price in the wrong unit.
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `Quảng cáo của người dùng (${offerType}): ${coinName} (${coinCurrency}) trên Vantorix, ${pricePerCoin} ${currency}`,
  // Covers an offer whose remaining coins are worth less than its own minimum trade, so no
  // permitted amount could be filled. The key is coin_currency here, but coinCurrency in the
  // sharing text above.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `Số ${coin_currency} còn lại ít hơn mức giao dịch tối thiểu. Hãy chọn người khác để giao dịch ${coin_currency}.`,
  // Warns a seller about a low bid. The gap is measured from the buyer's price and worded as 'more
  // than': with a bid of 100 and a market price of 112, passing 10 is true, while passing 12 would
  // overstate it.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `So với giá người mua này trả, giá thị trường cao hơn trên ${percent}%. Bạn vẫn muốn bán?`,
  // Warns a buyer about a high asking price, this time measured from the market price: market 100
  // and ask 112 is more than 10% above. The base differs from the low bid text, so the two
  // percentages are not interchangeable.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Người bán này ra giá cao hơn giá thị trường trên ${percent}%. Bạn vẫn muốn mua?`,
  profile_block: 'Chặn',
  profile_blocked: 'Bạn đã chặn người này.',
  profile_block_explanation: 'Hai bên sẽ không còn thấy quảng cáo của nhau.',
  profile_unblock: 'Bỏ chặn',
  profile_unblock_explanation: 'Hai bên sẽ lại thấy quảng cáo của nhau, trừ khi người này cũng đã chặn bạn.',
  profile_error_blocking: 'Không thực hiện được. Vui lòng thử lại.',
  unblock: 'Bỏ chặn',
  blockExplanation: 'Hai bên sẽ không còn thấy quảng cáo của nhau.',
  unblockExplanation: 'Hai bên sẽ lại thấy quảng cáo của nhau, trừ khi người này cũng đã chặn bạn.',
  tradeVolume: 'Khối lượng giao dịch',
  tradeCount: 'Giao dịch thành công',
  partnerCount: 'Số đối tác',
  // Heading for reviews written about the named user, not reviews that user wrote.
  feedbackFor: ({ username }: Values<'username'>) => `Đánh giá về ${username}`,
  certify_this_account: 'Tôi biết và tin tưởng người này',
  certified_this_account: 'Bạn tin tưởng người này',
  certify_explanation: 'Người khác dựa vào điều này. Chỉ xác nhận nếu bạn thật sự biết người này.',
  offer_payment_time: 'Thời gian thanh toán',
  offers_out_of_sight: 'Không ai thấy quảng cáo của bạn cho đến khi bạn có thể giao dịch trở lại.',
  offers_all_paused: 'Hiện không ai giao dịch được theo quảng cáo nào của bạn. Hãy bật một quảng cáo để có giao dịch.',
  offer_more: 'Thao tác khác với quảng cáo này',
  number_of_uncompleted_trade_tooltip: 'Các giao dịch đã bắt đầu nhưng chưa hoàn tất.',

  price_included_fee: 'Giá đã bao gồm phí.',
  blockedAccounts: 'Người dùng đã chặn',
  profileErrorBlocking: 'Không thực hiện được. Vui lòng thử lại.',
};
