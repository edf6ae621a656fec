/*
 * Holds the Vietnamese text for investing in coins, borrowing and lending through the pool,
 * investment funds and fixed-term loans. Most entries are fixed strings; the others are functions
 * that place amounts, prices, percentages or coin names into a sentence, or return markup when
 * part of it is bold or clickable. No figure is worked out here: callers calculate, round and
 * format, then choose the entry that fits the case. Many sentences therefore come in pairs for
 * opposite cases, such as a price falling or rising, and picking the wrong one would tell people
 * the reverse of what is true.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

/**
 * Check the unit before passing a value, because entries differ. Some write the percent sign or
 * USDT themselves and want a bare number, while others print the value untouched and need it
 * complete with its coin or sign. Parameters without a written type get theirs from the Translated
 * annotation. The words for a state, such as "Đang mở" and "Đã đóng", recur in list titles, status
 * labels and download messages, so a new term should be carried through all of them.
 */
export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `Bạn đang đầu tư vào ${coinName}`,
  // No currency is written in the sentence, so formattedAmount must bring its own: "12 USDT" gives
  // "Bạn cần thêm 12 USDT".
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Bạn cần thêm ${formattedAmount} để bắt đầu khoản đầu tư này.`,
  // The percent sign is added here, so pass 45 and not "45%". The sentence calls the fall
  // approximate and promises a remainder only if there is one; keep both reservations, as a forced
  // sale may leave nothing.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        Nếu giá coin giảm khoảng <VText bold>{liquidatedLossPercentage}%</VText>, chúng tôi sẽ đóng khoản đầu tư để trả
        khoản vay, rồi hoàn phần còn lại, nếu có, vào ví của bạn.
      </VText>
    </VText>
  ),
  // USDT is written after originalUsdtAmount, and coinName after coinAmount, so both amounts come
  // without units. With 0.5, ETH and 100 the line reads "0.5 ETH, khoản đầu tư 100 USDT".
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        Bạn đang cài đặt tự động đóng cho <VText bold>{coinAmount}</VText> {coinName}, khoản đầu tư{' '}
        <VText bold>{originalUsdtAmount}</VText> USDT
      </P>
    </VText>
  ),
  // downloadType follows "dạng" (in the form of) and should be a short format name such as CSV.
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Các khoản đầu tư đang mở, dạng {downloadType}</VText>
  ),
  // Differs from download_open_investments only in "đã đóng", the same words used for the
  // finalized list.
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Các khoản đầu tư đã đóng, dạng {downloadType}</VText>
  ),
  // The order of the sentences is the order of payment: the coin is sold at market price, a loan
  // is repaid first, and what is left goes to the wallet. The name comes before the code in
  // brackets, as in "Bitcoin (BTC)".
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `Chúng tôi sẽ bán ${coinName} (${coinCurrency}) của bạn theo giá thị trường. Nếu bạn có khoản vay, khoản đó được trả trước. Phần còn lại vào ví của bạn.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Giao dịch hợp đồng tương lai vĩnh cửu với đòn bẩy đến 100x, thanh khoản không giới hạn và trượt giá rất thấp. Truy
      cập{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  // The coloured name acts as a link through onClick alone, so the destination is up to the
  // caller. The 100x figure is typed into this entry and two others for outside exchanges; when it
  // changes, all three need editing.
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Giao dịch phái sinh với đòn bẩy đến 100x. Truy cập{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  // Puts the same claim as derivatives_delta_exchange_inform into a single sentence that ends on
  // the clickable name. The explicit space before the name is needed because the line breaks
  // there.
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Bạn có thể giao dịch với đòn bẩy đến 100x trên{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: 'Đầu tư vào coin',
  invest_note: 'Chọn một coin và số tiền. Bạn có thể đóng khoản đầu tư bất cứ lúc nào.',
  invest_risk: 'Giá coin có thể giảm nhanh như khi tăng. Chỉ đầu tư số tiền bạn không cần dùng đến.',
  invest_coin_closed: 'Tạm đóng',
  invest_coin_unavailable: 'Hiện không thể đầu tư vào coin này. Hãy chọn coin khác.',
  invest_other_coin: 'Chọn coin khác',
  invest_whose_money: 'Đầu tư bằng tiền của ai',
  invest_own_money: 'Chỉ tiền của bạn',
  invest_with_loan: '2x: chúng tôi cho bạn vay thêm đúng số tiền đó',
  invest_coins_for: 'Tổng tiền mua coin',
  // Opens with "Đó là khi" (that is when), so it must follow text that has already named the
  // event. As an example without fees, 100 of your own plus 100 borrowed buys coins worth 200; a
  // fall of 45% takes 90, which is the loss out of your 100. The ending says a fast fall can cost
  // more, so the loss must not be presented as a ceiling.
  invest_loss_with_loan: ({ coin, price, loss, amount }) =>
    `Đó là khi 1 ${coin} có giá khoảng ${price}. Khi đó bạn mất khoảng ${loss} trong ${amount} của mình, và mất nhiều hơn nếu giá giảm nhanh.`,
  invest_check: 'Kiểm tra khoản đầu tư',
  // The amount needs its currency included: "100 USDT" gives "Đầu tư 100 USDT".
  invest_now: ({ amount }) => `Đầu tư ${amount}`,
  invest_not_started: 'Khoản đầu tư chưa được bắt đầu. Vui lòng kiểm tra rồi thử lại.',

  // Articles about coins
  invest_articles: 'Bài viết về coin',
  // Narrows the general heading invest_articles to one coin.
  invest_articles_about: ({ coin }) => `Bài viết về ${coin}`,
  invest_articles_all: 'Tất cả bài viết',
  invest_articles_none: 'Chưa có bài viết nào',
  // The source is where the full article is found, named after "tại", so pass a readable name.
  invest_article_whole: ({ source }) => `Đọc toàn bộ tại ${source}`,

  // Starting an investment, and what became of it
  mangage_investments: 'Khoản đầu tư của bạn',
  investments_list_empty: 'Không có khoản đầu tư nào.',
  start_investment: 'Đầu tư',
  starting_amount: 'Bạn đầu tư',
  loan_capital: 'Chúng tôi cho vay',
  confirm_starting_investment_message: 'Bắt đầu khoản đầu tư này?',
  confirm_starting_investment_margin2x_message:
    'Bắt đầu khoản đầu tư này bằng tiền vay? Khi giá giảm, khoản này có thể bị đóng lỗ.',
  investment_created_successfully: 'Đã tạo khoản đầu tư.',
  investment_waiting_for_deposit: 'Đang chờ tiền của bạn',
  auto_cancel_after: 'Thời gian còn lại trước khi hủy:',
  investment_stopped_time: 'Đóng lúc',
  investment_aborted_by_user: 'Bạn đã hủy khoản đầu tư này.',
  investment_aborted_by_timeout_deposit: 'Đã hủy: tiền không đến kịp.',
  investment_aborted_by_cancelled_amm_order: 'Đã hủy: không mua được coin.',
  investment_aborted_by_liquidity: 'Đã hủy: thị trường không đủ coin cho số tiền này.',
  investment_nothing_taken: 'Ví của bạn không bị trừ tiền.',
  take_profit_stop_loss: 'Đóng khoản đầu tư',
  stop_instruction: 'Khi đóng thì sao',
  setup_auto_close_current_profit: 'Lãi hiện tại',
  setup_auto_close_current_loss: 'Lỗ hiện tại',
  investment_auto_close_setup_success: 'Đã lưu giới hạn. Chúng tôi sẽ đóng khoản đầu tư khi chạm giới hạn.',
  investment_limits_removed: 'Đã xóa giới hạn. Khoản đầu tư này không còn tự đóng theo giới hạn nữa.',
  message_auto_send_csv_via_email_for_open_investments: 'Chúng tôi đang gửi các khoản đang mở đến email của bạn.',
  message_auto_send_csv_via_email_for_finalized_investments: 'Chúng tôi đang gửi các khoản đã đóng đến email của bạn.',

  // What an investment is worth, and what ends it
  open_investments_list: 'Đang mở',
  finalized_investments_list: 'Đã đóng',
  profit: 'Lãi',
  loss: 'Lỗ',
  investment_status_awaiting: 'Đang chờ tiền của bạn',
  investment_status_starting: 'Đang mua coin',
  investment_status_started: 'Đang mở',
  investment_status_ending: 'Đang bán coin',
  investment_status_stopped: 'Đã đóng',
  investment_status_aborted: 'Đã hủy',
  investment_status_rejected: 'Không được chấp nhận',
  investment_payout_now: 'Nếu đóng bây giờ, bạn nhận được khoảng',
  investment_payout_coming: 'Bạn sẽ nhận khoảng',
  investment_paid_out: 'Bạn đã nhận',
  investment_loan_repaid: 'Khoản vay (đã trả xong)',
  // Says "khoảng" (about) because the payout depends on the market price at the moment of closing.
  // An exact-looking amount must not lose that word.
  investment_payout_about: ({ amount }: Values<'amount'>) =>
    `Bạn nhận khoảng ${amount}, tính theo giá thị trường tại thời điểm đó.`,
  investment_price_now: 'Giá hiện tại',
  investment_bought_at: 'Giá bạn đã mua',
  investment_closes_take_profit: 'Đóng có lãi ở giá',
  investment_closes_stop_loss: 'Đóng lỗ ở giá',
  investment_closes_liquidation: 'Đóng để trả khoản vay ở giá',
  // The direction is in the words, so the percentage has to be positive. With a current price of
  // 100 and a level of 95, pass 5; passing -5 would read as "lower by minus 5%".
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `Thấp hơn hiện tại ${percentage}%`,
  // Counterpart for a level above the current price: 120 against 100 gives 20. The caller compares
  // the two prices and picks the entry.
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `Cao hơn hiện tại ${percentage}%`,
  // Speaks of a closing that has not happened, hence the future "sẽ" and the approximate amount.
  // Money already paid has its own label, investment_paid_out.
  investment_payout_then: ({ amount }: Values<'amount'>) => `Bạn sẽ nhận khoảng ${amount}`,
  // True only for an investment that nothing closes on the way down, neither a stop loss nor a
  // loan. In that case the whole amount is at stake, so pass the full sum and not an estimated
  // loss.
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `Khi giá giảm, khoản đầu tư này không tự đóng. Nếu ${coin} mất hết giá trị, bạn mất toàn bộ ${amount}.`,
  // Joins price and distance in one line: with a current price of 100 and a closing level of 95 it
  // reads "Đóng lỗ ở giá 95, thấp hơn hiện tại 5%". When there is no such level,
  // investment_no_closing is the matching text.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `Đóng lỗ ở giá ${price}, thấp hơn hiện tại ${percentage}%`,
  investment_no_closing: 'Không tự đóng khi giá giảm',
  investment_closes_for_loan: 'Nếu giá giảm quá sâu, chúng tôi sẽ đóng khoản đầu tư này để trả khoản vay.',
  investment_risk: 'Rủi ro khoản vay',
  liquidity_risk_level_of_low: 'Thấp',
  liquidity_risk_level_of_medium: 'Trung bình',
  liquidity_risk_level_of_high: 'Cao',
  investment_closed_by_take_profit: 'Giá đã đạt mức chốt lời của bạn nên chúng tôi đã đóng khoản đầu tư này.',
  investment_closed_by_stop_loss: 'Giá đã chạm mức cắt lỗ của bạn nên chúng tôi đã đóng khoản đầu tư này.',
  investment_closed_by_liquidation:
    'Giá giảm quá sâu nên chúng tôi đã bán coin để trả khoản vay. Nếu còn lại gì, số đó đã về ví của bạn.',
  investment_started_time: 'Bắt đầu lúc',
  investment_too_large: 'Số tiền vượt quá hạn mức của một khoản đầu tư. Hãy nhập ít hơn.',
  investment_covered: 'Ví của bạn có đủ tiền. Khoản đầu tư sẽ bắt đầu sau giây lát.',
  investment_money_late: 'Tiền đến muộn sẽ vẫn ở trong ví của bạn.',
  investment_waits_for_trade: 'Nếu bạn mở giao dịch trước khi hết giờ, khoản đầu tư sẽ chờ giao dịch đó hoàn tất.',
  // Written in the customer's own voice ("Tôi"), as a message they send. The reference tells
  // support which item is meant, so it must be one they can look up.
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `Tôi có câu hỏi về ${ref}.`,
  investment_set_limits: 'Đặt giới hạn',
  investment_take_profit: 'Chốt lời: đóng khi lãi đạt',
  investment_stop_loss: 'Cắt lỗ: đóng khi lỗ đến',
  // Turns a limit into a price and a payout, and both must belong to the same limit. Without loan
  // or fees, 100 invested at a price of 50 buys 2 coins; a limit at 60 would pay about 120.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `Khi 1 ${coin} có giá ${price}. Bạn sẽ nhận khoảng ${amount}.`,
  investment_limit_positive: 'Hãy nhập số lớn hơn 0, hoặc để trống.',
  investment_limit_passed: 'Giá đã vượt qua mức này. Hãy nhập số lớn hơn.',
  // The bound is exclusive: with 45 the text asks for a number below 45, so 45 itself should be
  // refused too. The percent sign is already written.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `Hãy nhập số nhỏ hơn ${percentage}%.`,
  // Gives the same warning as investment_liquidited_loss_warning, but adds the price at which it
  // happens. The two figures must agree and are measured from the purchase price, not today's:
  // bought at 100 with a percentage of 45, the price to pass is 55.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      Nếu 1 {baseCoin} chỉ còn khoảng <VText bold>{liquidatedPrice}</VText>, tức thấp hơn khoảng{' '}
      {liquidatedLossPercentage}% so với giá lúc bạn mua, chúng tôi sẽ đóng khoản đầu tư để trả khoản vay, rồi hoàn phần
      còn lại, nếu có, vào ví của bạn.
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'Cho vay coin, hoặc vay thế chấp bằng coin',
  lending_banner_subtitle: 'Bạn nhận lãi từng giây. Phần không thế chấp có thể rút khi quỹ cho vay còn đủ.',
  lending_asset_list: 'Danh sách coin',
  asset_name: 'Coin',
  lending_apy_header: 'Lãi suất năm',
  borrow: 'Vay',
  repay: 'Trả nợ',
  lending_enter_value: 'Nhập số tiền',
  earn_hero_title: 'Kiếm tiền ngay cả khi bạn ngủ',
  earn_hero_text: 'Đòn bẩy cao hơn, không vay nợ, không bị thanh lý',
  // The value is placed after the verb as it stands, so it may be a coin or an amount with its
  // coin: "USDT" gives "Cho vay USDT" and "50 USDT" gives "Cho vay 50 USDT".
  lending_supply_this: ({ what }: Values<'what'>) => `Cho vay ${what}`,
  // "Vay" is to borrow and "Cho vay" is to lend. The small difference reverses who owes whom, so
  // take care when editing either label.
  lending_borrow_this: ({ what }: Values<'what'>) => `Vay ${what}`,
  // Uses the same verb as lending_take_back and lending_type_withdraw, so a button and its entry
  // in the history read alike.
  lending_withdraw_this: ({ what }: Values<'what'>) => `Rút ${what}`,
  // "Trả nợ" also names this action in repay and lending_type_repay; keep the three the same.
  lending_repay_this: ({ what }: Values<'what'>) => `Trả nợ ${what}`,
  lending_insufficient_balance: 'Số dư khả dụng của bạn không đủ',
  lending_exceed_supply_limit: 'Vượt quá mức quỹ cho vay nhận',
  lending_exceed_borrow_limit: 'Vượt quá mức bạn có thể vay',
  lending_exceed_withdraw_limit: 'Vượt quá mức bạn có thể rút',
  lending_login_to_continue: 'Đăng nhập để tiếp tục',
  lending_borrow_limit: 'Bạn có thể vay tối đa',
  lending_withdraw_available: 'Bạn có thể rút',
  lending_borrowed: 'Bạn đang nợ',
  lending_borrowed_coin: 'Coin đã vay',
  lending_collateral_coin: 'Tài sản thế chấp',
  lending_no_collateral_title: 'Bạn cần tài sản thế chấp trước',
  lending_no_collateral_description:
    'Hãy góp một loại coin vào quỹ cho vay. Sau đó bạn có thể thế chấp coin đó để vay.',
  lending_balance_less_than_borrowed_amount: 'Số dư khả dụng của bạn ít hơn số nợ. Bạn có thể trả một phần.',
  // Speaks of available coin, so it stays true for someone whose coin is tied up elsewhere. When
  // part of the debt can be paid, lending_balance_less_than_borrowed_amount is the fitting
  // message.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `Bạn không có ${coin} khả dụng để trả nợ.`,
  lending_status_good: 'Rủi ro thấp',
  lending_status_normal: 'Rủi ro vừa',
  lending_status_high: 'Rủi ro cao',
  lending_other_coin: 'Chọn coin khác',
  lending_transaction_reference_id: 'Mã tham chiếu',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: 'Khoảng cách đến lúc tài sản thế chấp bị bán',
  // For a coin whose fall endangers the loan, normally one given as collateral, since a lower
  // price shrinks what backs the debt.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `Mức giảm của ${coin} trước khi tài sản thế chấp bị bán`,
  // For a borrowed coin the danger runs the other way: when its price rises, the debt grows in
  // value while the collateral does not.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `Mức tăng của ${coin} trước khi tài sản thế chấp bị bán`,
  // Shows the sale level first and today's price second. Swapping the arguments would still read
  // well and be wrong, so match them by name: price 70 and now 100 gives "Bị bán ở giá: 70 · Hiện
  // tại: 100".
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `Bị bán ở giá: ${price} · Hiện tại: ${now}`,
  lending_risk_can_lose: 'Mức mất giá của tài sản thế chấp trước khi bị bán',
  lending_risk_sale: 'Mức bị bán',
  lending_risk_now: 'Hiện tại',
  // Ends on "giảm xuống" (falls to) with no number, so the price has to be displayed directly
  // after it.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `Bị bán khi ${coin} giảm xuống`,
  // The rising counterpart, also left open for a price. Choose by the side of today's price on
  // which the sale level lies.
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `Bị bán khi ${coin} tăng lên`,
  // Uses the same "Hiện tại" as lending_risk_now, so the price reads as today's and not as the
  // sale level.
  lending_risk_price_now: ({ price }: Values<'price'>) => `Hiện tại: ${price}`,
  lending_risk_no_single_price: 'Hiện giá của riêng một coin không thể khiến tài sản thế chấp bị bán.',
  lending_risk_what_happens:
    'Chúng tôi chỉ bán vừa đủ để trả khoản vay, phần còn lại vẫn là của bạn. Tài sản đã bán không lấy lại được.',
  lending_risk_what_happens_several:
    'Chúng tôi chỉ bán vừa đủ để trả khoản vay, phần còn lại vẫn là của bạn. Tài sản đã bán không lấy lại được. Mỗi mức giá đúng khi các giá khác giữ nguyên.',
  lending_risk_warning: 'Tài sản thế chấp của bạn sắp bị bán. Hãy trả bớt nợ hoặc cho vay thêm coin ngay.',
  lending_risk_sold_now: 'Tài sản thế chấp không còn đủ giá trị cho khoản vay và đang được bán để trả khoản vay.',
  lending_risk_no_loan: 'Bạn không nợ quỹ cho vay, nên không mức giá nào khiến bạn mất coin trong quỹ.',
  lending_risk_no_loan_after: 'Khi đó bạn không còn nợ quỹ cho vay, và không mức giá nào khiến bạn mất coin trong quỹ.',
  lending_risk_unknown:
    'Hiện còn thiếu giá của một số coin nên chúng tôi chưa thể cho biết tài sản thế chấp của bạn còn cách mức bị bán bao xa.',

  // The pool
  lending_pool_supplied: 'Tổng cho vay',
  lending_pool_borrowed: 'Đang được vay',
  lending_pool_available: 'Còn sẵn',
  lending_pool_coins: 'Số coin',
  lending_sort_by_rate: 'Sắp xếp theo lãi suất năm',
  lending_how_to_supply: 'Cách cho vay',
  lending_how_to_supply_step_1: 'Chọn coin',
  lending_how_to_supply_step_1_text: 'Bất kỳ coin nào trong danh sách mà ví bạn có.',
  lending_how_to_supply_step_2: 'Góp vào quỹ cho vay',
  lending_how_to_supply_step_2_text: 'Coin rời ví và sinh lãi từng giây.',
  lending_how_to_supply_step_3: 'Rút về',
  lending_how_to_supply_step_3_text:
    'Cả gốc lẫn lãi, khi quỹ cho vay có đủ coin đó và khoản vay của bạn không cần đến nó.',
  lending_how_to_borrow: 'Cách vay',
  lending_how_to_borrow_step_1: 'Cho vay một loại coin',
  lending_how_to_borrow_step_1_text:
    'Coin đó thành tài sản thế chấp và vẫn sinh lãi. Phần bảo đảm cho khoản vay ở lại đó đến khi bạn trả nợ.',
  lending_how_to_borrow_step_2: 'Vay thế chấp',
  lending_how_to_borrow_step_2_text: 'Tối đa một phần giá trị của coin. Mỗi coin có mức riêng.',
  lending_how_to_borrow_step_3: 'Trả khi bạn muốn',
  lending_how_to_borrow_step_3_text: 'Lãi tăng từng giây cho đến lúc đó.',
  lending_how_to_borrow_step_3_foot_note:
    'Khi tài sản thế chấp không còn đủ giá trị cho khoản vay, chúng tôi bán để trả khoản vay. Bạn luôn xem được giá còn cách mức đó bao nhiêu.',

  // What somebody has there
  lending_total_supplied: 'Bạn cho vay',
  lending_total_borrowed: 'Bạn nợ',
  lending_average_rate: 'Lãi trung bình mỗi năm của bạn',
  lending_limit_use: 'Mức dùng hạn mức',
  lending_supply_empty: 'Bạn chưa cho vay coin nào.',
  lending_borrow_empty: 'Bạn không nợ quỹ cho vay.',
  lending_supply_assets: 'Cho vay coin',
  lending_borrow_assets: 'Vay coin',
  lending_take_back: 'Rút',
  // Unlike the investment entries, no percent sign is written here; percent must arrive as
  // finished text such as "3.2%".
  lending_rate_earned: ({ percent }: Values<'percent'>) => `Lãi nhận được: ${percent} mỗi năm`,
  // Same format as lending_rate_earned, but "phải trả" marks it as a cost. The two rates can
  // appear for the same coin, so the wording has to keep them distinct.
  lending_rate_paid: ({ percent }: Values<'percent'>) => `Lãi phải trả: ${percent} mỗi năm`,
  // A running total up to now and not a yearly rate; the amount needs its coin.
  lending_interest_earned: ({ amount }: Values<'amount'>) => `Tiền lãi đến nay: ${amount}`,

  // The form
  lending_amount: 'Số tiền',
  lending_choose_coin: 'Chọn coin',
  lending_rate_supply: 'Lãi bạn nhận mỗi năm',
  lending_rate_borrow: 'Lãi bạn trả mỗi năm',
  lending_utilization: 'Phần hạn mức vay đang dùng',
  lending_limit_left: 'Hạn mức vay còn lại',
  lending_pool_room: 'Quỹ cho vay còn nhận được',
  // For a coin the pool does not have at all, which rules out lending and borrowing alike. A coin
  // that is merely paused has the two closed messages instead.
  lending_coin_unknown: ({ coin }: Values<'coin'>) =>
    `Quỹ cho vay không có ${coin}. Bạn không thể cho vay hoặc vay coin này ở đây.`,
  lending_see_coins: 'Xem các coin của quỹ cho vay',
  // Concerns lending only. "Hiện tạm ngừng" says the stop is temporary and makes no promise about
  // when it ends.
  lending_supply_closed: ({ coin }: Values<'coin'>) => `Hiện tạm ngừng cho vay ${coin}.`,
  // Kept separate from lending_supply_closed, so one side can be reported as paused while the
  // other is still open.
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `Hiện tạm ngừng vay ${coin}.`,
  lending_withdraw_warning:
    'Bạn đang có khoản vay. Bạn chỉ rút được phần không bị giữ, và mỗi lần rút khiến tài sản thế chấp dễ bị bán hơn.',
  // The amount is what the pool has at hand, which can be less than the person's own limit would
  // allow.
  lending_pool_short: ({ amount }: Values<'amount'>) => `Hiện quỹ cho vay chỉ có ${amount}.`,
  // The opposite shortage: the amount is the room left for new deposits, not what the pool holds.
  // "Thêm" (more) carries that meaning.
  lending_pool_full: ({ amount }: Values<'amount'>) => `Hiện quỹ cho vay chỉ nhận thêm ${amount}.`,
  // About one coin only, so debts in other coins may remain. For someone with no debt at all there
  // is lending_borrow_empty.
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `Bạn không nợ ${coin}.`,
  lending_repay_with: 'Trả bằng',
  lending_repay_from_wallet: 'Ví của bạn',
  lending_repay_from_collateral: 'Tài sản thế chấp',
  lending_repay_note: 'Đã gồm lãi của hai phút tới. Phần thừa vẫn ở trong ví của bạn.',
  lending_collateral_note: 'Ước tính theo giá thị trường, đã gồm phí. Chúng tôi không bán nhiều hơn khoản vay cần.',
  lending_collateral_too_much: 'Tài sản thế chấp của bạn ít hơn số này.',
  lending_collateral_none: 'Hiện chưa bán được số lượng này. Hãy thử số lượng khác hoặc trả từ ví.',
  lending_after_supply: 'Coin rời ví của bạn. Bạn rút lại được khi quỹ cho vay có đủ coin đó.',
  lending_request_pending: 'Yêu cầu của bạn đang chờ.',
  lending_request_processing: 'Yêu cầu của bạn đang được thực hiện.',
  lending_request_processed: 'Đã xong.',
  lending_request_cancelled: 'Đã hủy: quỹ cho vay không thực hiện được nữa. Tiền của bạn vẫn ở nguyên chỗ cũ.',
  lending_request_details: 'Xem chi tiết',

  // Its requests
  lending_transactions_empty: 'Chưa có gì ở đây. Khi bạn cho vay hoặc vay coin, giao dịch sẽ hiện ở đây.',
  lending_transaction_status_pending: 'Đang chờ',
  lending_transaction_status_processing: 'Đang thực hiện',
  lending_transaction_status_processed: 'Đã xong',
  lending_transaction_status_cancelled: 'Đã hủy',
  lending_type_supply: 'Cho vay',
  lending_type_borrow: 'Vay',
  lending_type_withdraw: 'Rút',
  lending_type_repay: 'Trả nợ',
  lending_type_liquidation: 'Bán tài sản thế chấp',
  lending_detail_amount: 'Yêu cầu',
  lending_detail_processed: 'Đã thực hiện',
  lending_detail_fee: 'Phí',
  lending_detail_ltv: 'Trên giá trị này, bạn có thể vay tối đa',
  lending_detail_sold: 'Tài sản thế chấp đã bán',
  lending_detail_price: 'Giá',
  lending_detail_time: 'Thời gian',
  lending_detail_liquidation:
    'Tài sản thế chấp không còn đủ giá trị cho khoản vay, nên chúng tôi đã bán một phần để trả khoản vay.',
  lending_detail_liquidation_all:
    'Tài sản thế chấp không còn đủ giá trị cho khoản vay, nên chúng tôi đã bán toàn bộ để trả khoản vay.',

  // Funds
  deposit_to_fund_success: 'Tiền nạp vào quỹ đầu tư đang được xử lý.',
  withdraw_from_fund_success: 'Tiền rút từ quỹ đầu tư đang được xử lý.',
  transactions_history: 'Lịch sử nạp rút',
  Maximum: 'Tối đa',
  fund_you_have: 'Bạn có',
  fund_assets: 'Tổng tài sản của quỹ',
  fund_shares: 'Số chứng chỉ quỹ',
  fund_management_fee: 'Phí quản lý mỗi ngày',
  fund_performance_fee: 'Phí trên lợi nhuận',
  fund_can_lose: 'Giá trị quỹ cũng có thể giảm. Bạn có thể nhận lại ít hơn số đã nạp.',
  fund_full: 'Quỹ này hiện đã đầy.',
  fund_page: 'Xem thêm về quỹ này',
  fund_rebalances: 'Lịch sử tái cân bằng',
  fund_deposits: 'Nạp',
  fund_withdrawals: 'Rút',
  fund_put_in: 'Nạp',
  fund_take_out: 'Rút',
  // "Vào" (into) gives the direction, and the amount must include its currency. Fund names are
  // bold so that the choice can be checked before confirming.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Xác nhận nạp {amount} vào <VText bold>{fund}</VText>
    </VText>
  ),
  // Mirrors the deposit question with "khỏi" (out of). Check the verb and this word together when
  // rewording, since they alone tell the two confirmations apart.
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Xác nhận rút {amount} khỏi <VText bold>{fund}</VText>
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'Khoản vay đang mở',
  fixed_lending_borrow_amount: 'Bạn vay',
  fixed_lending_collateral_amount: 'Bạn thế chấp',
  fixed_lending_collateral: 'Tài sản thế chấp',
  fixed_lending_total_debt: 'Tổng nợ',
  fixed_lending_borrowed: 'Đã vay',
  fixed_lending_was_sold_at: 'Đã bán tài sản thế chấp ở giá',
  // Both ends need their units: "10 USDT" and "500 USDT" give "Từ 10 USDT đến 500 USDT". The
  // wording counts both ends as allowed.
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `Từ ${least} đến ${most}`,
  fixed_lending_term: 'Vay trong bao nhiêu ngày',
  fixed_lending_rate: 'Lãi suất năm',
  fixed_lending_interest: 'Tiền lãi của khoản vay',
  fixed_lending_due: 'Hạn trả',
  fixed_lending_time_left: 'Còn lại',
  fixed_lending_late: 'Phần chưa trả khi đến hạn sẽ được trừ vào tài sản thế chấp của bạn.',
  // Amount and coin arrive as one value, as they can in lending_borrow_this.
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `Vay ${amount}`,
  fixed_lending_risk: 'Khi nào tài sản thế chấp bị bán',
  fixed_lending_risk_explained:
    'Chúng tôi bán khi giá giảm đến mức ghi ở đây, hoặc khi khoản vay không được trả đúng hạn. Chúng tôi chỉ bán đủ để trả nợ. Phần còn lại, nếu có, về ví của bạn.',
  fixed_lending_near_sale:
    'Tài sản thế chấp của bạn sắp bị bán. Hãy trả bớt khoản vay hoặc thêm tài sản thế chấp ngay.',
  // One form serves any count, as "ngày" does not change: 1 gives "1 ngày" and 30 gives "30 ngày".
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} ngày`,
  fixed_lending_created: 'Khoản vay đã vào ví của bạn.',
  fixed_lending_collateral_added: 'Khoản vay đã có thêm tài sản thế chấp.',
  fixed_lending_repaid: 'Khoản vay đã trả xong. Tài sản thế chấp đã về ví của bạn.',
  fixed_lending_liquidated:
    'Khoản vay đã bị đóng: chúng tôi đã bán tài sản thế chấp để trả nợ. Phần còn lại, nếu có, đã về ví của bạn.',
  fixed_lending_payment_arrived: 'Đã nhận được khoản trả của bạn.',
};
