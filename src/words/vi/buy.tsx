/*
 * Supplies the Vietnamese wording for buying and selling coins: card payments through a partner,
 * quick orders, one-step trades and recurring buys. An entry is a plain string, a function that
 * builds a string from named values, or a function that returns VText markup. Functions take one
 * object and destructure it by name, so each sentence can place its arguments in Vietnamese word
 * order whatever order the caller wrote them in. The English table is imported as a type only: it
 * shapes the declared type and adds no run-time import. Entries keep no state and do not call one
 * another.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * The declared type is computed from the English table, so keys and argument names belong to both
 * languages and have to be renamed in both. Only the wording is free to change here.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      Sau khi xác nhận, bạn sẽ được chuyển đến{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>{' '}
      để thanh toán.{'\n'}Dịch vụ thanh toán bằng thẻ do <VText color="simplex">Simplex</VText> cung cấp, một nền tảng
      riêng thuộc sở hữu của bên thứ ba.
    </VText>
  ),
  // The visible words and the target are separate: the words are translated here, while
  // cardPartner turns 'payment-status' into the address. Translate the link text, but leave the
  // argument as it is.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      Nếu đã thanh toán, bạn sẽ nhận được email từ <VText color="simplex">Simplex</VText> với thông tin chi tiết. Xem{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        trạng thái thanh toán
      </ExternalLink>
    </VText>
  ),
  // The explicit space before the link matters. JSX drops a line break together with its indent,
  // so without it the word before the link would run into the link text.
  you_can_contact_simplex: () => (
    <VText>
      Có câu hỏi? Liên hệ{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        bộ phận hỗ trợ của Simplex
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Mua ${coin_currency}`,
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Bán ${coin_currency}`,
  // The fiat amount is read first and the coin amount second, the reverse of the parameter list.
  // Neither gets a unit here, so 500.000 VND and 0,01 BTC must arrive complete.
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      Nạp <VText bold>{fiat_amount}</VText> để hoàn tất lệnh mua <VText bold>{coin_amount}</VText>
    </VText>
  ),
  // Only the estimated proceeds are passed in; the sentence speaks of the missing coin without
  // giving its amount. It also says the figure is approximate and follows the current price, so it
  // should not be worded as a promise.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      Hãy nạp phần coin còn thiếu rồi quay lại đây để bán. Theo giá hiện tại, bạn sẽ nhận khoảng{' '}
      <VText bold>{fiat_amount}</VText>.
    </VText>
  ),
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      Chúng tôi vừa gửi mã đến số <VText bold>{userPhoneNumber}</VText>. Nhập mã vào ô bên dưới để xác minh số điện
      thoại.
    </VText>
  ),
  // The bold run covers the words for "not enough" as well as the currency, so the whole reason
  // stands out. The full stop stays outside it.
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Ví Vantorix của bạn <VText bold>không đủ {currency}</VText>.
    </VText>
  ),
  // Argument names are in camel case here, unlike the snake case of the deposit entries above.
  // They are part of the call, so copy them exactly.
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      Bạn đã nạp {formattedFiatAmount} để mua {coinCurrency}.
    </VText>
  ),
  // The source is printed before the destination, though the parameters list them the other way
  // round. Mixing up the two would tell the user to move money in the wrong direction.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      Chuyển tiền từ <VText bold>{source}</VText> đến <VText bold>{destination}</VText> để hoàn tất việc mua.
    </VText>
  ),
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Chỉ gửi <VText bold>{coin}</VText> cho giao dịch này.
    </VText>
  ),
  // This text states a rule of the schedule: when the wallet is short, that purchase buys nothing
  // and the schedule pauses. Change it together with that behaviour.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `Mỗi lần mua được thanh toán từ ví ${sourceCoin} của bạn. Nếu ví không đủ, lần đó không mua gì và lịch mua sẽ tạm dừng.`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'Mua bán coin trực tiếp với Vantorix',
  excellent_speed_secured_transaction: 'Xong trong vài giây, và bạn xem giá trước',
  trade_directly_with_vantorix: 'Giao dịch trực tiếp với Vantorix.',
  vantorix_express_recent_orders: 'Lệnh gần đây',
  no_orders: 'Chưa có lệnh nào.',
  express_note: 'Bạn giao dịch trực tiếp với Vantorix, chỉ trong vài giây, bằng số dư trong ví.',
  express_history: 'Lịch sử',
  // The quantity 1 is fixed in the text, so pass just the coin's symbol: BTC gives "Giá bạn mua 1
  // BTC". The price shown with it has to be per whole coin.
  express_buy_at: ({ coin }: Values<'coin'>) => `Giá bạn mua 1 ${coin}`,
  express_sell_at: ({ coin }: Values<'coin'>) => `Giá bạn bán 1 ${coin}`,
  express_pay: 'Tôi muốn trả',
  express_give: 'Tôi muốn bán',
  express_get: 'Tôi nhận khoảng',
  express_returned: ({ coin }: Values<'coin'>) => `${coin} đã được trả về ví của bạn.`,
  // The full stop is added here and the unit is not, so pass 0,5 BTC without punctuation.
  express_in_wallet: ({ amount }: Values<'amount'>) => `Khả dụng: ${amount}.`,
  express_deposit_rest: 'Chưa đủ? Bạn nạp phần còn thiếu ở bước sau.',
  // The text says the fee is included, so the price passed in must already contain it.
  express_price: ({ price }: Values<'price'>) => `${price}, đã gồm phí`,
  // Here amount is what the user pays, while in express_sell_amount below it is what the user
  // sells. The same argument name stands for opposite sides of a trade.
  express_buy_for: ({ amount }: Values<'amount'>) => `Mua bằng ${amount}`,
  express_sell_amount: ({ amount }: Values<'amount'>) => `Bán ${amount}`,
  express_before_confirm: 'Bạn xem lại giá trước khi xác nhận.',
  // Pass a bare positive number. The wording already says the price gets worse and adds the
  // percent sign, so 2 gives "giá kém đi 2%", while -2 would read as a double negative.
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `Với số tiền này, giá kém đi ${percentage}%. Số tiền nhỏ hơn sẽ được giá tốt hơn.`,
  express_quota: 'Hạn mức của bạn',
  express_quota_day: 'Mỗi 24 giờ',
  express_quota_month: 'Mỗi 30 ngày',
  express_quota_verify: 'Số tiền này vượt hạn mức khi bạn chưa xác minh danh tính. Hãy xác minh để nâng hạn mức.',
  express_quota_waiting:
    'Số tiền này vượt hạn mức trong lúc chúng tôi kiểm tra giấy tờ của bạn. Hãy chọn số tiền nhỏ hơn, hoặc quay lại khi giấy tờ được xác minh.',
  express_quota_reached: 'Số tiền này vượt hạn mức hiện tại của bạn. Hãy chọn số tiền nhỏ hơn.',
  express_change_amount: 'Đổi số tiền',
  express_price_with_fee: 'Giá đã gồm phí',
  qbs_document_verification: 'Xác minh danh tính',

  // The card partner's form
  simplex_form_info_title: 'Thông tin lệnh mua',
  simplex_seller: 'Bên bán',
  // Lower bound first: min 50 and max 20000 give "50 đến 20000".
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `${min} đến ${max}`,
  simplex_you_pay: 'Bạn trả',
  simplex_you_get: 'Bạn nhận',
  simplex_confirm_title: 'Kiểm tra lệnh mua',
  simplex_email: 'Email của bạn',
  limit_amount: 'Hạn mức',
  payment_methods: 'Phương thức thanh toán',
  what_you_can_do_next: 'Các bước tiếp theo',
  back_to_home: 'Về trang chủ',

  // Recurring buys
  create_recurring_buy: 'Tạo lệnh mua định kỳ',
  edit_recurring_buy: 'Sửa lệnh mua định kỳ',
  confirm_to_create_recurring_buy_schedule: 'Tạo lệnh mua định kỳ này?',
  confirm_to_edit_recurring_buy_schedule: 'Lưu các thay đổi này?',
  create_recurring_buy_schedule_success: 'Đã tạo lệnh mua định kỳ.',
  edit_recurring_buy_schedule_success: 'Đã sửa lệnh mua định kỳ.',
  amount_per_period: 'Số tiền mỗi lần',
  minimum: 'Tối thiểu:',
  frequency: 'Tần suất',
  daily: 'Hằng ngày',
  weekly: 'Hằng tuần',
  monthly: 'Hằng tháng',
  day_of_week: 'Ngày trong tuần',
  monday: 'Thứ Hai',
  tuesday: 'Thứ Ba',
  wednesday: 'Thứ Tư',
  thursday: 'Thứ Năm',
  friday: 'Thứ Sáu',
  saturday: 'Thứ Bảy',
  sunday: 'Chủ Nhật',
  local_time: 'giờ địa phương của bạn',
  recurring_buy_time_warning: 'Lệnh mua có thể chạy sau giờ đã chọn vài phút.',
  recurring_buy_price_note:
    'Mỗi lần mua theo giá thị trường tại thời điểm đó. Phí đã gồm trong số tiền và có thể thay đổi đến lúc mua.',
  buying_history: 'Các lần đã mua',
  recurring_buy_schedule_history_empty: 'Chưa mua lần nào. Mỗi lần mua sẽ hiện ở đây.',

  // What a recurring buy does
  recurring_buy_intro:
    'Chúng tôi mua giúp bạn mỗi ngày, mỗi tuần hoặc mỗi tháng. Bạn có thể tạm dừng hoặc kết thúc bất cứ lúc nào.',
  recurring_buy_none_ongoing: 'Không có lệnh mua định kỳ nào đang chạy. Lệnh đã tạm dừng nằm trong mục "Tạm dừng".',
  recurring_buy_none_paused: 'Không có lệnh mua định kỳ nào đang tạm dừng.',
  recurring_buy_none_cancelled: 'Chưa có lệnh mua định kỳ nào bị dừng hẳn.',
  recurring_buy_coin: 'Coin',
  recurring_buy_every_day: ({ time }: Values<'time'>) => `Mỗi ngày lúc ${time}`,
  // Here day is a weekday name, such as the text of the monday entry: with 09:00 it gives "Hằng
  // tuần: Thứ Hai, 09:00".
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `Hằng tuần: ${day}, ${time}`,
  // Here day is a day of the month, not a weekday: 15 and 09:00 give "Ngày 15 hằng tháng lúc
  // 09:00".
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `Ngày ${day} hằng tháng lúc ${time}`,
  recurring_buy_next: 'Lần mua tới',
  recurring_buy_spent: 'Đã chi',
  recurring_buy_bought: 'Đã mua',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: 'Đang chạy',
  recurring_buy_paused: 'Tạm dừng',
  recurring_buy_cancelled: 'Đã kết thúc',
  recurring_buy_pause: 'Tạm dừng',
  recurring_buy_resume: 'Chạy tiếp',
  recurring_buy_cancel: 'Kết thúc',
  recurring_buy_leave: 'Để nguyên',
  recurring_buy_pause_question: 'Tạm dừng lệnh mua định kỳ này?',
  recurring_buy_resume_question: 'Chạy tiếp lệnh mua định kỳ này?',
  recurring_buy_cancel_question: 'Kết thúc lệnh mua định kỳ này?',
  recurring_buy_pause_effect: 'Sẽ không mua gì cho đến khi bạn cho chạy tiếp.',
  recurring_buy_resume_effect: 'Chúng tôi tiếp tục mua từ lần tới. Những lần đã lỡ sẽ không được mua bù.',
  recurring_buy_cancel_effect:
    'Sẽ không mua thêm. Coin đã mua vẫn ở trong ví của bạn. Lệnh đã kết thúc không khôi phục được.',
  confirm_to_pause_recurring_buy_schedule_success: 'Lệnh mua định kỳ đã tạm dừng',
  confirm_to_resume_recurring_buy_schedule_success: 'Lệnh mua định kỳ đang chạy tiếp',
  confirm_to_cancel_recurring_buy_schedule_success: 'Lệnh mua định kỳ đã kết thúc',
};
