/*
 * Gives the Vietnamese wording for the market, the quick amount form, single offers, the traders
 * behind them, publishing an offer and the ways to pay. Fixed wording is a plain string; the
 * functions take params by name and place them in the sentence as they come, without formatting
 * numbers, so callers pass values ready to show. Two entries return VText elements instead of
 * strings and therefore fit only where React can render a node, not in a title attribute or a
 * shared text.
 */
import { VText } from '@/i18n/markup';
import type { offers as english } from '../en/offers';
import type { Nodes, Translated, Values } from '../table';

/**
 * The annotation ties this table to the English one: leaving out a key, or giving a function where
 * English has a plain text, fails to compile. The param names must match as well, which is why
 * they keep mixed styles such as coin_currency, coinCurrency and COIN. Rename one in both
 * languages and at its callers together.
 */
export const offers: Translated<typeof english> = {
  // The market
  buyOffersHeader: ({ coinName }: Values<'coinName'>) => `Người mua ${coinName}`,
  // Names the people who sell, since a sell offer belongs to its seller; a reader who wants to buy
  // looks under this heading.
  sellOffersHeader: ({ coinName }: Values<'coinName'>) => `Người bán ${coinName}`,
  // For the offers of one trader, so the username is the subject of the sentence: a trader named
  // lan and BTC give "lan mua BTC".
  personalBuyOffersHeader: ({ coinCurrency, username }: Values<'coinCurrency' | 'username'>) =>
    `${username} mua ${coinCurrency}`,
  personalSellOffersHeader: ({ coinCurrency, username }: Values<'coinCurrency' | 'username'>) =>
    `${username} bán ${coinCurrency}`,
  myBuyOffersHeader: 'Quảng cáo mua của tôi',
  mySellOffersHeader: 'Quảng cáo bán của tôi',
  buy_from: 'Người giao dịch',
  payment: 'Thanh toán',
  lowest_to_highest: 'thấp nhất trước',
  highest_to_lowest: 'cao nhất trước',
  referal_ads_title_second: 'được bảo vệ',
  change_coin: 'Đổi coin',
  all_coin_list: 'Tất cả',
  offers_none: 'Hiện chưa có quảng cáo nào. Hãy thử phương thức thanh toán hoặc quốc gia khác.',
  // The linking word differs by direction: "bằng" names the money the reader pays with, while
  // market_sell uses "lấy" for the money they get. Swapping the two would turn the meaning around.
  market_buy: ({ coinName, currency }: Values<'coinName' | 'currency'>) => `Mua ${coinName} bằng ${currency}`,
  market_sell: ({ coinName, currency }: Values<'coinName' | 'currency'>) => `Bán ${coinName} lấy ${currency}`,
  // An empty or absent country reads as "mọi quốc gia" (all countries), so the caller can pass the
  // country filter on even when none is chosen. The coins locked here are the other person's,
  // until the reader has received them.
  market_buy_promise: ({ country }: Values<'country'>) =>
    `Mua từ người ở ${country || 'mọi quốc gia'}. Coin của họ bị khóa cho đến khi bạn nhận được.`,
  // Falls back to all countries in the same way, but the locked coins are the reader's own and
  // stay locked until the money has arrived. Keep the two promises apart, because each is made to
  // a different side of the trade.
  market_sell_promise: ({ country }: Values<'country'>) =>
    `Bán cho người ở ${country || 'mọi quốc gia'}. Coin của bạn vẫn bị khóa cho đến khi bạn nhận được tiền.`,
  // A single offer drops the remark that good prices come first, as there is nothing to sort: 1
  // gives "1 quảng cáo", 8 gives "8 quảng cáo, giá tốt trước". The comparison is strict, so count
  // has to be a number; the string "1" would take the longer form, and so does 0.
  market_offers: ({ count }: Values<'count'>) => (count === 1 ? '1 quảng cáo' : `${count} quảng cáo, giá tốt trước`),
  // Needs no case for one, as Vietnamese nouns do not change with the number. The amount must
  // bring its own currency.
  market_offers_for: ({ count, amount }: Values<'count' | 'amount'>) => `${count} quảng cáo cho ${amount}`,
  market_all_coins: 'Tất cả coin',
  market_buy_best: 'Mua với giá tốt nhất',
  market_sell_best: 'Bán với giá tốt nhất',
  // Adds "khoảng" (about) itself, so the time should come with its unit but without a word for
  // "roughly".
  market_usually: ({ time }: Values<'time'>) => `khoảng ${time}`,
  quick_amount_in: 'Tính bằng',
  quick_amount_pay: 'Tôi muốn trả',
  quick_amount_get: 'Tôi muốn nhận',
  quick_amount_sell: 'Tôi muốn bán',
  quick_result_pay: 'Tôi trả khoảng',
  quick_result_get: 'Tôi nhận khoảng',
  quick_result_sell: 'Tôi bán khoảng',
  // The amount stands alone in the sentence, so it has to include its currency: "500 USD" rather
  // than 500.
  quick_no_offers: ({ amount }: Values<'amount'>) =>
    `Hiện chưa có ai giao dịch ${amount}. Hãy thử số lượng hoặc cách thanh toán khác.`,
  filter: 'Bộ lọc',
  filter_country: 'Quốc gia',
  filter_methods: 'Cách thanh toán',
  filter_online: 'Chỉ người đang trực tuyến',
  filter_all_countries: 'Tất cả quốc gia',
  filter_all_methods: 'Mọi cách thanh toán',
  filter_any_gift_card: 'Không chọn loại nào để xem tất cả.',
  filter_show: 'Xem quảng cáo',
  offers_none_of_trader: 'Hiện chưa có quảng cáo nào',
  want_better_price: 'Muốn giá tốt hơn? Hãy tự đăng quảng cáo.',
  escrow_create_offer: 'Tạo Quảng cáo',
  escrow_create_buy_offer: 'Đăng quảng cáo mua',
  escrow_create_sell_offer: 'Đăng quảng cáo bán',
  simplex_supported_payment_methods: 'Visa, Mastercard',
  price_included_fee: 'Giá đã bao gồm phí.',
  maximum: 'Tối đa',
  unlimited: 'không giới hạn',
  cross_country_trade_notice_part1: 'Giao dịch với người ở quốc gia khác? Hãy dùng',
  cross_country_trade_notice_part2: 'này để cho chúng tôi biết nhu cầu của bạn.',
  // Says that the order was placed, not that the coins have arrived.
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Đã đặt lệnh mua ${coinCurrency}.`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Đã đặt lệnh bán ${coinCurrency}.`,
  // Only the deposit order exists at this point, so the text goes on to ask the reader to transfer
  // the money.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `Đã tạo lệnh nạp ${currency}. Giờ hãy chuyển tiền.`,

  // Above the market
  home_p2p: 'Chợ P2P',
  ads: 'Quảng cáo',
  landing_advertisement: 'Quảng cáo',
  new_ad: 'Đăng quảng cáo',
  history_transactions: 'Giao dịch của tôi',
  menu_profile: 'Hồ sơ',
  vantorix_express_instruction: 'Hướng dẫn',

  // An offer
  offer_title_v2: ({ currency, giftCardType }: Values<'currency' | 'giftCardType'>) =>
    `qua ${giftCardType}, bằng ${currency}`,
  // Stays a plain string because it is meant to be shared outside the page. offerType opens the
  // sentence as its verb, so pass a word fit to read, such as "Bán", and not an internal code.
  // With Bitcoin, BTC, 60000 and USD the text then starts "Bán Bitcoin (BTC)" and ends "với giá
  // 60000 USD".
  offer_sharing_text: ({
    coinCurrency,
    coinName,
    currency,
    offerType,
    pricePerCoin,
  }: Values<'coinCurrency' | 'coinName' | 'currency' | 'offerType' | 'pricePerCoin'>) =>
    `${offerType} ${coinName} (${coinCurrency}) trên Vantorix với giá ${pricePerCoin} ${currency}`,
  offer_trade_limit: 'Giới hạn',
  total_amount: 'Tổng cộng',
  // The percent sign is added here, so percent is passed bare: 98 and 120 give "98% · 120 nhận
  // xét".
  offer_reviews: ({ count, percent }: Values<'count' | 'percent'>) => `${percent}% · ${count} nhận xét`,
  trade_completion_time: 'Thường mất',
  can_deposit: 'đổi được',
  can_withdraw: 'đổi được',
  online: 'Đang hoạt động',
  offline: 'Không hoạt động',
  offer_terms: 'Điều khoản',
  trade_from: 'của',
  gift_card: 'Thẻ quà tặng',
  // Shown when what is left of the offer is below its own minimum, so no amount could fit; that is
  // why the reader is sent to another offer instead of being asked to change the number.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `Số ${coin_currency} còn lại của quảng cáo này thấp hơn mức tối thiểu. Hãy chọn quảng cáo khác.`,
  // percent is the size of the gap and has to be positive, since "thấp hơn" already says below: 10
  // reads as more than 10% under the market price. A value of -10 would say it twice.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Người mua này trả thấp hơn giá thị trường trên ${percent}%. Bạn vẫn muốn bán?`,
  // The mirror case for a reader who buys: percent is again a positive gap, this time above the
  // market price.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Người bán này đòi cao hơn giá thị trường trên ${percent}%. Bạn vẫn muốn mua?`,
  // Speaks to the person who sells to this buy offer and so receives the currency. It ends in a
  // colon because the list of banks has to follow right after it.
  buy_offer_item_fiat_wallet_info: ({ currency }: Values<'currency'>) =>
    `Bạn nhận ${currency} ngay vào ví ${currency} trên Vantorix. Từ ví, bạn có thể rút về các ngân hàng sau:`,
  // Speaks to the person who buys from this sell offer, so here the reader's wallet pays and the
  // seller receives.
  sell_offer_item_fiat_wallet_info: ({ currency }: Values<'currency'>) =>
    `Bạn thanh toán từ ví ${currency} trên Vantorix và người bán nhận tiền ngay.`,
  fiat_wallet_receive_deposit_from_all_banks: ({ currency }: Values<'currency'>) =>
    `Bạn có thể nạp ${currency} từ mọi ngân hàng`,

  // Paying for an offer
  fiat_deposit_select_method: 'Bạn muốn thanh toán bằng cách nào?',
  no_deposit_methods_available: 'Hiện chưa có cách nạp số tiền này. Hãy thử số tiền khác hoặc quay lại sau.',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal: 'Hoặc chuyển tiền cho người đang rút cùng số tiền',
  // A function even without params, because it gives an element and not a text; callers have to
  // call it. The spaces around the bold words sit inside the inner VText on purpose: JSX drops
  // line breaks next to text, and without those spaces the words would run together. The bold
  // words repeat the label in escrow_create_offer, so change both at once or the reader will look
  // for a button with another name.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      Hiện chưa có cách nạp số tiền này. Hãy nhấn<VText bold> Tạo Quảng cáo </VText>để người khác giao dịch với bạn.
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    'hoặc chuyển tiền cho người đang rút cùng số tiền',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus: 'Hoặc chuyển tiền cho người đang rút để nhận thưởng',
  link_an_account: 'Liên kết tài khoản ngân hàng',

  // The person behind an offer
  profile_block: 'Chặn',
  profile_blocked: 'Bạn đã chặn người này.',
  profile_block_explanation: 'Hai bên sẽ không còn thấy quảng cáo của nhau.',
  profile_unblock: 'Bỏ chặn',
  profile_unblock_explanation: 'Hai bên sẽ lại thấy quảng cáo của nhau.',
  profile_error_blocking: 'Chưa thực hiện được. Bạn vui lòng thử lại.',
  profileErrorBlocking: 'Chưa thực hiện được. Bạn vui lòng thử lại.',
  blockedAccounts: 'Người dùng đã chặn',
  block: 'Chặn',
  blocked: 'Đã chặn',
  unblock: 'Bỏ chặn',
  blockExplanation: 'Hai bên sẽ không còn thấy quảng cáo của nhau.',
  unblockExplanation: 'Hai bên sẽ lại thấy quảng cáo của nhau.',
  tradeVolume: 'Khối lượng giao dịch',
  tradeCount: 'Giao dịch thành công',
  partnerCount: 'Số đối tác',
  feedbackFor: ({ username }: Values<'username'>) => `Nhận xét về ${username}`,
  noFeedbacks: 'Chưa có nhận xét',
  certify_this_account: 'Tôi biết và tin tưởng người này',
  certified_this_account: 'Bạn tin tưởng người này',
  certify_explanation: 'Mọi người sẽ thấy bạn bảo đảm cho người này.',

  // My offers
  buyOfferMakerPrice: 'Bạn trả',
  sellOfferMakerPrice: 'Bạn nhận',
  edit_price: 'Đổi giá',
  offerStatus: 'Trạng thái',
  active: 'Đang bật',
  inactive: 'Đang tắt',
  pause: 'Tạm dừng',
  timer: 'Hẹn giờ',
  // The status follows a colon, so a short phrase fits best: the text of schedule_none gives "Hẹn
  // giờ: cả ngày".
  scheduleStatus: ({ status }: Values<'status'>) => `Hẹn giờ: ${status}`,
  schedule_none: 'cả ngày',
  schedule_switch: 'Chỉ bật trong khung giờ',
  schedule_from: 'Từ',
  schedule_to: 'Đến',
  schedule_whole_day: 'Quảng cáo bật cả ngày.',
  schedule_save: 'Lưu',
  offer_is_on: 'Cho người khác thấy quảng cáo này',
  offer_delete_explanation: 'Sẽ không ai thấy quảng cáo này nữa.',
  offer_deleted: 'Đã xóa quảng cáo.',
  offer_cant_delete: 'Chưa xóa được quảng cáo. Bạn vui lòng thử lại.',
  offer_not_found: 'Bạn chưa có quảng cáo nào ở đây',
  offer_post_an_ad: 'Đăng quảng cáo',
  dashboard_escrow_offers: 'Quảng cáo của tôi',
  pending: 'Đang diễn ra',
  disputed: 'Đang khiếu nại',
  cancelled: 'Đã hủy',
  completed: 'Hoàn tất',
  following: 'Đang theo dõi',
  number_of_uncompleted_trade_tooltip: 'Các giao dịch này chưa hoàn tất. Hãy hoàn tất để giữ điểm đánh giá.',

  // Publishing an offer
  offer_offer_created_successfully: 'Quảng cáo của bạn đã được đăng.',
  offer_offer_created_successfully_and_adjusted:
    'Quảng cáo đã được đăng. Chúng tôi đã giảm số lượng theo hạn mức hiện tại của bạn.',
  offer_offer_created_successfully_and_disabled_due_to_aml:
    'Quảng cáo đã được lưu nhưng đang tắt vì bạn đã đạt hạn mức. Hãy xác minh danh tính để nâng hạn mức.',
  offer_offer_updated_successfully: 'Đã lưu quảng cáo.',
  offer_offer_updated_successfully_and_adjusted:
    'Đã lưu quảng cáo. Chúng tôi đã giảm số lượng theo hạn mức hiện tại của bạn.',
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    'Quảng cáo đã được lưu nhưng đang tắt vì bạn đã đạt hạn mức. Hãy xác minh danh tính để nâng hạn mức.',
  offer_step_1_description: 'Loại và giá',
  offer_step_2_description: 'Số lượng và thanh toán',
  offer_step_3_description: 'Điều khoản',
  offer_unit_price: 'Giá mỗi coin',
  offer_enter_your_price: 'Giá của bạn',
  quantity: 'Số lượng',
  offer_order_limit: 'Giao dịch nhỏ nhất và lớn nhất',
  // The reader is short of the coin itself here, so the advice is to lower the quantity or deposit
  // more of that coin.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `Bạn không có đủ ${coin}. Hãy giảm số lượng hoặc nạp thêm.`,
  // Here the wallet money is the limit, and maxQuantity is counted in coin, not in money: VND, 0.5
  // and BTC say that the VND wallet covers 0.5 BTC. The advice to deposit therefore names the fiat
  // currency.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `Ví ${fiat} của bạn đủ để mua ${maxQuantity} ${coin}. Hãy giảm số lượng hoặc nạp thêm ${fiat}.`,
  // Both bounds are shares of the market price, and no percent sign is added, so they must bring
  // it: "80%" and "120%" give "từ 80% đến 120% giá thị trường". Bare numbers would read as
  // multiples of the price.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `Hãy chọn giá từ ${min} đến ${max} giá thị trường.`,
  preview: 'Xem trước',
  offer_form_preview_text: 'Xem quảng cáo như người khác sẽ thấy.',
  offer_price_type_fixed: 'Giá cố định',
  offer_price_type_dynamic: 'Theo thị trường',
  offer_max_coin_price: 'Giá cao nhất bạn trả',
  offer_min_coin_price: 'Giá thấp nhất bạn nhận',
  offer_reference_exchange: 'Giá thị trường từ',
  // COIN is only the unit of the field; the amount itself is in offers_explain_min_amount.
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `Giao dịch nhỏ nhất tính bằng ${COIN}`,
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `Ít nhất ${amount} ${COIN}`,
  offer_payment_method: 'Phương thức thanh toán',
  offer_payment_time: 'Thời gian thanh toán',
  payment_time_limit: 'Thời gian thanh toán',
  offers_minutes: 'phút',
  offer_location: 'Quốc gia',
  // Takes Nodes instead of Values because exchange and rate may be elements, which a template
  // string would turn into "[object Object]". The exchange appears twice, as the source of the
  // rate and as what the reader's price follows. The line breaks around the rate leave no gaps, so
  // it sits tight inside its brackets: "(rate). Giá của bạn…". The full stop belongs to the light
  // part, directly after the bracket. coin is accepted but has no place in this sentence.
  offer_maker_btc_price_explanation: ({ exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      Giá trên {exchange} (
      <VText bold color="primary">
        {rate}
      </VText>
      )<VText color="base-light">. Giá của bạn thay đổi theo {exchange}.</VText>
    </VText>
  ),
  offers_explain_terms: 'Cho bên kia biết điều quan trọng với bạn, ví dụ bạn nhận chuyển khoản từ ngân hàng nào.',
  terms_of_trade_invalid: 'Hãy viết điều khoản cho phương thức thanh toán này.',
  allow_user_level_from: 'Cấp độ tối thiểu của bên kia',
  not_set: 'Mọi cấp độ',
  // Puts the number after the word, so 3 gives "Cấp 3".
  level_name: ({ level }: Values<'level'>) => `Cấp ${level}`,
  bad_buy_price_warning: 'Bạn đang trả cao hơn nhiều so với giá thị trường.',
  bad_sell_price_warning: 'Bạn đang bán thấp hơn nhiều so với giá thị trường.',

  // How people pay each other
  trade_payment_details: 'Thông tin thanh toán',
  method: 'Phương thức',
  gift_card_type: 'Loại thẻ quà tặng',
  bank_transfer: 'Chuyển khoản ngân hàng',
  payment_service: 'Dịch vụ thanh toán',
  vantorix_wallet: 'Ví Vantorix',
  bank_name: 'Ngân hàng',
  bank_account_number: 'Số tài khoản',
  bank_account_name: 'Tên chủ tài khoản',
  document_id_number: 'Số giấy tờ tùy thân',
  phone_number: 'Số điện thoại',
  invalid_bank_account_number: 'Số tài khoản không khớp với ngân hàng. Bạn hãy kiểm tra lại.',
  // Only the number is inserted; the noun "ngân hàng" (bank) is fixed, so the wording stays the
  // same whatever type is passed. With 3 it reads "Chọn tối đa 3 ngân hàng".
  select_up_to_type: ({ number }: Values<'number' | 'type'>) => `Chọn tối đa ${number} ngân hàng`,
  add_new: 'Thêm mới',
  p2p_banking_notice_info:
    'Với tài khoản ngân hàng đã liên kết, Vantorix tự nhận biết tiền về và mở khóa coin giúp bạn.',
  alipay_email: 'Tài khoản Alipay',
  alipay_qr_url: 'Mã QR Alipay',
  wechat_qr_url: 'Mã QR WeChat',
  offer_alipay_email: 'Tài khoản Alipay',
  offer_alipay_email_explain: 'Email hoặc số điện thoại của tài khoản Alipay',
  offer_alipay_qr_url: 'Mã QR Alipay',
  offer_alipay_qr_url_explain: 'Ảnh mã để người khác quét và trả tiền cho bạn',
  offer_wechat_qr_url: 'Mã QR WeChat',
  offer_wechat_qr_url_explain: 'Ảnh mã để người khác quét và trả tiền cho bạn',
  // Names the wallet by its currency, so VND gives "Ví VND"; the other payment methods below have
  // fixed names.
  payment_method_fiat_wallet: ({ currency }: Values<'currency'>) => `Ví ${currency}`,
  payment_method_local_bank: 'Chuyển khoản ngân hàng',
  payment_method_p2p_banking: 'Tài khoản ngân hàng liên kết',
  payment_method_cash_deposit: 'Nộp tiền mặt',
  payment_method_pago_movil: 'Pago Móvil',

  // How traders are graded
  instant: 'Tức thì',
  safe: 'An toàn',
  danger: 'Rủi ro',
  quick: 'Nhanh',
  slow: 'Chậm',
};
