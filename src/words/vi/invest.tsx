import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `Bạn đang đầu tư vào ${coinName}`,
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Bạn cần thêm ${formattedAmount} để bắt đầu khoản đầu tư này.`,
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        Nếu giá coin giảm khoảng <VText bold>{liquidatedLossPercentage}%</VText>, chúng tôi sẽ đóng khoản đầu tư để trả
        nợ và lãi, rồi hoàn phần còn lại vào ví của bạn.
      </VText>
    </VText>
  ),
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
  investment_contest_banner_program_describe: () => (
    <VText>
      <VText>
        Chinh phục các thử thách của cuộc thi giao dịch coin <VText bold>không cần vốn</VText>. Thi một mình hay theo
        đội, bạn đều có cơ hội nhận <VText bold>giải thưởng thật đến 100.000.000 đồng!</VText>
      </VText>
    </VText>
  ),
  investment_contest_banner_program_get_more: () => (
    <VText>
      <VText>
        Đầu tư <VText bold>0 đồng</VText>, nhận đến <VText bold>100.000.000 đồng</VText>
      </VText>
    </VText>
  ),
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Các khoản đầu tư đang mở, dạng {downloadType}</VText>
  ),
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Các khoản đầu tư đã đóng, dạng {downloadType}</VText>
  ),
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `Chúng tôi sẽ bán ${coinName} (${coinCurrency}) của bạn theo giá thị trường và trả tiền vào ví của bạn.`,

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
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Giao dịch phái sinh với đòn bẩy đến 100x. Truy cập{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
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

  // Starting an investment, and what became of it
  mangage_investments: 'Khoản đầu tư của bạn',
  investments_list_empty: 'Không có khoản đầu tư nào.',
  start_investment: 'Đầu tư',
  starting_amount: 'Bạn đầu tư',
  loan_capital: 'Chúng tôi cho vay',
  amount_exceeds_limit: 'Số tiền vượt quá hạn mức của một khoản đầu tư. Hãy nhập ít hơn.',
  confirm_starting_investment_message: 'Bắt đầu khoản đầu tư này?',
  confirm_starting_investment_margin2x_message:
    'Bắt đầu khoản đầu tư này bằng tiền vay? Khi giá giảm, khoản này có thể bị đóng lỗ.',
  investment_created_successfully: 'Đã tạo khoản đầu tư.',
  investment_waiting_for_deposit: 'Đang chờ tiền của bạn',
  auto_cancel_after: 'Sẽ hủy sau',
  investment_stopped_time: 'Đóng lúc',
  investment_aborted_by_user: 'Bạn đã hủy khoản đầu tư này.',
  investment_aborted_by_timeout_deposit: 'Đã hủy: tiền không đến kịp.',
  investment_aborted_by_cancelled_amm_order: 'Đã hủy: không mua được coin.',
  investment_aborted_by_liquidity: 'Đã hủy: thị trường không đủ coin cho số tiền này.',
  take_profit_stop_loss: 'Đóng khoản đầu tư',
  stop_instruction: 'Khi đóng thì sao',
  setup_auto_close_current_profit: 'Lãi hiện tại',
  setup_auto_close_current_loss: 'Lỗ hiện tại',
  investment_auto_close_setup_success: 'Đã lưu giới hạn. Chúng tôi sẽ đóng khoản đầu tư khi đạt một trong hai.',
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
  investment_back: 'Tất cả khoản đầu tư',
  investment_payout_now: 'Nếu đóng bây giờ, bạn nhận được',
  investment_paid_out: 'Bạn đã nhận',
  investment_payout_about: ({ amount }: Values<'amount'>) =>
    `Bạn nhận khoảng ${amount}, tính theo giá thị trường tại thời điểm đó.`,
  investment_price_now: 'Giá hiện tại',
  investment_bought_at: 'Giá bạn đã mua',
  investment_closes_take_profit: 'Đóng có lãi ở giá',
  investment_closes_stop_loss: 'Đóng lỗ ở giá',
  investment_closes_liquidation: 'Đóng để trả khoản vay ở giá',
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `Thấp hơn ${percentage}% so với hiện tại`,
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `Cao hơn ${percentage}% so với hiện tại`,
  investment_payout_then: ({ amount }: Values<'amount'>) => `Bạn sẽ nhận ${amount}`,
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `Khi giá giảm, khoản đầu tư này không tự đóng. Nếu ${coin} mất hết giá trị, bạn mất toàn bộ ${amount}.`,
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `Đóng lỗ ở giá ${price}, thấp hơn ${percentage}% so với hiện tại`,
  investment_no_closing: 'Không tự đóng khi giá giảm',
  investment_risk: 'Rủi ro bị đóng',
  liquidity_risk_level_of_low: 'Thấp',
  liquidity_risk_level_of_medium: 'Trung bình',
  liquidity_risk_level_of_high: 'Cao',
  investment_closed_by_take_profit: 'Giá đã đạt mức chốt lời của bạn nên chúng tôi đã đóng khoản đầu tư này.',
  investment_closed_by_stop_loss: 'Giá đã chạm mức cắt lỗ của bạn nên chúng tôi đã đóng khoản đầu tư này.',
  investment_closed_by_liquidation:
    'Giá giảm quá sâu nên chúng tôi đã bán coin để trả khoản vay. Phần còn lại đã về ví của bạn.',
  investment_started_time: 'Bắt đầu lúc',
  investment_covered: 'Ví của bạn có đủ tiền. Khoản đầu tư sẽ bắt đầu sau giây lát.',
  investment_set_limits: 'Tự động đóng',
  investment_take_profit: 'Chốt lời: đóng khi lãi đạt',
  investment_stop_loss: 'Cắt lỗ: đóng khi lỗ đến',
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `Khi 1 ${coin} có giá ${price}. Bạn sẽ nhận ${amount}.`,
  investment_limit_positive: 'Hãy nhập số lớn hơn 0, hoặc để trống.',
  investment_limit_passed: 'Giá đã vượt qua mức này. Hãy nhập số lớn hơn.',
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) =>
    `Khoản này không thể lỗ quá ${percentage}%. Hãy nhập số nhỏ hơn.`,
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      Nếu giá coin giảm khoảng <VText bold>{liquidatedLossPercentage}%</VText> (~{liquidatedPrice}/{baseCoin}), chúng
      tôi sẽ đóng khoản đầu tư để trả nợ và lãi, rồi hoàn phần còn lại vào ví của bạn.
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'Cho vay coin, hoặc vay thế chấp bằng coin',
  lending_banner_subtitle: 'Lãi tính mỗi ngày. Rút coin bất cứ khi nào quỹ còn đủ.',
  lending_asset_list: 'Danh sách coin',
  view_overview_asset: 'Vị thế của bạn',
  asset_name: 'Coin',
  lending_apy_header: 'Lãi suất năm',
  borrow: 'Vay',
  repay: 'Trả nợ',
  lending_enter_value: 'Nhập số tiền',
  lending_insufficient_balance: 'Ví của bạn không đủ',
  lending_exceed_supply_limit: 'Vượt quá mức quỹ nhận',
  lending_exceed_borrow_limit: 'Vượt quá mức bạn có thể vay',
  lending_exceed_withdraw_limit: 'Vượt quá mức bạn có thể rút',
  lending_login_to_continue: 'Đăng nhập để tiếp tục',
  lending_borrow_limit: 'Bạn có thể vay tối đa',
  lending_withdraw_available: 'Bạn có thể rút',
  lending_borrowed: 'Bạn đang nợ',
  lending_borrowed_coin: 'Coin đã vay',
  lending_collateral_coin: 'Tài sản thế chấp',
  lending_no_collateral_title: 'Bạn cần tài sản thế chấp trước',
  lending_no_collateral_description: 'Hãy cho quỹ vay một loại coin. Sau đó bạn có thể vay thế chấp bằng coin đó.',
  lending_balance_less_than_borrowed_amount: 'Ví của bạn có ít hơn số nợ. Bạn có thể trả một phần.',
  lending_status_good: 'Rủi ro thấp',
  lending_status_normal: 'Rủi ro vừa',
  lending_status_high: 'Rủi ro cao',
  lending_other_coin: 'Chọn coin khác',
  lending_transaction_reference_id: 'Mã tham chiếu',

  // Funds
  deposit_to_fund_success: 'Tiền nạp vào quỹ đang được xử lý.',
  withdraw_from_fund_success: 'Tiền rút từ quỹ đang được xử lý.',
  transactions_history: 'Lịch sử nạp rút',
  Maximum: 'Tối đa',
  fund_you_have: 'Bạn có',
  fund_assets: 'Tổng tài sản của quỹ',
  fund_shares: 'Số phần',
  fund_management_fee: 'Phí quản lý mỗi ngày',
  fund_performance_fee: 'Phí trên lợi nhuận',
  fund_can_lose: 'Giá trị quỹ cũng có thể giảm. Bạn có thể nhận lại ít hơn số đã nạp.',
  fund_page: 'Xem thêm về quỹ này',
  fund_rebalances: 'Lịch sử tái cân bằng',
  fund_deposits: 'Nạp',
  fund_withdrawals: 'Rút',
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Xác nhận nạp {amount} vào <VText bold>{fund}</VText>
    </VText>
  ),
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Xác nhận rút {amount} khỏi <VText bold>{fund}</VText>
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'Khoản vay đang mở',
  fixed_lending_borrow_amount: 'Bạn vay',
  fixed_lending_collateral_amount: 'Tài sản thế chấp của bạn',
  fixed_lending_collateral: 'Tài sản thế chấp',
  fixed_lending_total_debt: 'Tổng nợ',
};
