import type { Nodes, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';

export const invest = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `You're investing in ${coinName}`,
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `You need ${formattedAmount} more to start this investment.`,
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        If the coin's price drops by about <VText bold>{liquidatedLossPercentage}%</VText>, we'll close your investment
        to pay off the debt and interest, and return the rest to your wallet.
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
        You're setting up auto-close for <VText bold>{coinAmount}</VText> {coinName}, an investment of{' '}
        <VText bold>{originalUsdtAmount}</VText> USDT
      </P>
    </VText>
  ),
  investment_contest_banner_program_describe: () => (
    <VText>
      <VText>
        Take on the challenges of our coin trading contest <VText bold>without any capital</VText>. On your own or in a
        team, you can win <VText bold>a real prize of more than 4,000 USD!</VText>
      </VText>
    </VText>
  ),
  investment_contest_banner_program_get_more: () => (
    <VText>
      <VText>
        Invest <VText bold>0 USD</VText>, get more than <VText bold>4,000 USD</VText>
      </VText>
    </VText>
  ),
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Open investments as {downloadType}</VText>
  ),
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Closed investments as {downloadType}</VText>
  ),
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `We'll sell your ${coinName} (${coinCurrency}) at the market price and pay the money into your wallet.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Trade perpetual futures with up to 100x leverage, unlimited liquidity and very low slippage. Visit{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Trade derivatives with up to 100x leverage. Visit{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      You can trade with up to 100x leverage on{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: 'Invest in coins',
  invest_note: 'Choose a coin and an amount. You can close your investment at any time.',
  invest_risk: 'Coins can fall as fast as they rise. Invest only money that you can do without.',
  invest_coin_closed: 'Closed for now',

  // Starting an investment, and what became of it
  mangage_investments: 'Your investments',
  investments_list_empty: 'No investments here.',
  start_investment: 'Invest',
  starting_amount: 'You invest',
  loan_capital: 'We lend you',
  amount_exceeds_limit: 'This is more than one investment may be. Enter less.',
  confirm_starting_investment_message: 'Start this investment?',
  confirm_starting_investment_margin2x_message:
    'Start this investment with borrowed money? It can be closed at a loss when the price falls.',
  investment_created_successfully: 'Your investment has been created.',
  investment_waiting_for_deposit: 'Waiting for your money',
  auto_cancel_after: 'Cancelled in',
  investment_stopped_time: 'Closed',
  investment_aborted_by_user: 'You cancelled this investment.',
  investment_aborted_by_timeout_deposit: 'Cancelled: the money did not arrive in time.',
  investment_aborted_by_cancelled_amm_order: 'Cancelled: the coins could not be bought.',
  investment_aborted_by_liquidity: 'Cancelled: the market had too few coins for this amount.',
  take_profit_stop_loss: 'Close investment',
  stop_instruction: 'What closing does',
  setup_auto_close_current_profit: 'Profit now',
  setup_auto_close_current_loss: 'Loss now',
  investment_auto_close_setup_success: 'Your limits are saved. We close the investment when one is reached.',
  message_auto_send_csv_via_email_for_open_investments: 'We are sending your open investments to your email address.',
  message_auto_send_csv_via_email_for_finalized_investments:
    'We are sending your closed investments to your email address.',

  // What an investment is worth, and what ends it
  open_investments_list: 'Open',
  finalized_investments_list: 'Closed',
  profit: 'Profit',
  loss: 'Loss',
  investment_status_awaiting: 'Waiting for your money',
  investment_status_starting: 'Buying the coins',
  investment_status_started: 'Open',
  investment_status_ending: 'Selling the coins',
  investment_status_stopped: 'Closed',
  investment_status_aborted: 'Cancelled',
  investment_status_rejected: 'Not accepted',
  investment_back: 'All investments',
  investment_payout_now: 'If you close it now, you get',
  investment_paid_out: 'You got',
  investment_payout_about: ({ amount }: Values<'amount'>) =>
    `You get about ${amount}. The market price at that moment counts.`,
  investment_price_now: 'Price now',
  investment_bought_at: 'You bought at',
  investment_closes_take_profit: 'Closes with a profit at',
  investment_closes_stop_loss: 'Closes with a loss at',
  investment_closes_liquidation: 'Closes to repay the loan at',
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `${percentage}% below the price now`,
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `${percentage}% above the price now`,
  investment_payout_then: ({ amount }: Values<'amount'>) => `You'd get ${amount}`,
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `Nothing closes this investment if the price falls. If ${coin} becomes worthless, you lose all ${amount}.`,
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `Closes with a loss at ${price}, ${percentage}% below the price now`,
  investment_no_closing: 'Nothing closes it if the price falls',
  investment_risk: 'Risk of being closed',
  liquidity_risk_level_of_low: 'Low',
  liquidity_risk_level_of_medium: 'Medium',
  liquidity_risk_level_of_high: 'High',
  investment_closed_by_take_profit: 'Your take-profit was reached, so we closed this investment.',
  investment_closed_by_stop_loss: 'Your stop-loss was reached, so we closed this investment.',
  investment_closed_by_liquidation:
    'The price fell so far that we sold the coins to repay the loan. The rest is in your wallet.',
  investment_started_time: 'Started',
  investment_covered: 'Your wallet holds enough. The investment starts in a moment.',
  investment_set_limits: 'Close automatically',
  investment_take_profit: 'Take-profit: close when the profit reaches',
  investment_stop_loss: 'Stop-loss: close when the loss reaches',
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `When 1 ${coin} costs ${price}. You'd get ${amount}.`,
  investment_limit_positive: 'Enter a number above 0, or leave this empty.',
  investment_limit_passed: 'The price is past this already. Enter more.',
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) =>
    `It can't lose more than ${percentage}%. Enter less.`,
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      If the coin's price drops by about <VText bold>{liquidatedLossPercentage}%</VText> (~{liquidatedPrice}/{baseCoin}
      ), we'll close your investment to pay off the debt and interest, and return the rest to your wallet.
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'Lend your coins, or borrow against them',
  lending_banner_subtitle: 'Interest counts every day. Take your coins back whenever the pool has them.',
  lending_asset_list: 'Coins',
  view_overview_asset: 'Your position',
  asset_name: 'Coin',
  lending_apy_header: 'Yearly rate',
  borrow: 'Borrow',
  repay: 'Repay',
  lending_enter_value: 'Enter an amount',
  lending_insufficient_balance: 'Not enough in your wallet',
  lending_exceed_supply_limit: 'More than the pool takes',
  lending_exceed_borrow_limit: 'More than you can borrow',
  lending_exceed_withdraw_limit: 'More than you can withdraw',
  lending_login_to_continue: 'Log in to continue',
  lending_borrow_limit: 'You can borrow up to',
  lending_withdraw_available: 'You can withdraw',
  lending_borrowed: 'You owe',
  lending_borrowed_coin: 'Borrowed coin',
  lending_collateral_coin: 'Collateral',
  lending_no_collateral_title: 'You need collateral first',
  lending_no_collateral_description: 'Lend a coin to the pool. Then you can borrow against it.',
  lending_balance_less_than_borrowed_amount: 'Your wallet holds less than you owe. You can repay a part.',
  lending_status_good: 'Low risk',
  lending_status_normal: 'Medium risk',
  lending_status_high: 'High risk',
  lending_other_coin: 'Choose another coin',
  lending_transaction_reference_id: 'Reference',

  // Funds
  deposit_to_fund_success: 'Your deposit to the fund is on its way.',
  withdraw_from_fund_success: 'Your withdrawal from the fund is on its way.',
  transactions_history: 'Deposits and withdrawals',
  Maximum: 'Maximum',
  fund_you_have: 'You have',
  fund_assets: 'In the fund',
  fund_shares: 'Shares',
  fund_management_fee: 'Management fee per day',
  fund_performance_fee: 'Fee on what it earns',
  fund_can_lose: 'A fund can lose value too. You may get back less than you put in.',
  fund_page: 'More about this fund',
  fund_rebalances: 'Rebalance history',
  fund_deposits: 'Deposits',
  fund_withdrawals: 'Withdrawals',
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Confirm that you are depositing {amount} to <VText bold>{fund}</VText>
    </VText>
  ),
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Confirm that you are withdrawing {amount} from <VText bold>{fund}</VText>
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'Open loans',
  fixed_lending_borrow_amount: 'You borrow',
  fixed_lending_collateral_amount: 'Your collateral',
  fixed_lending_collateral: 'Collateral',
  fixed_lending_total_debt: 'You owe in total',
};
