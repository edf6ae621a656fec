/*
 * Supplies the Simplified Chinese wording for putting money to work: investments with or without
 * borrowed money, the lending pool, funds, and loans for a fixed time. Template strings serve
 * plain sentences, and JSX serves those with bold figures or something to click. No entry
 * calculates anything, so losses, prices, remainders and payouts must be worked out and formatted
 * before the call. Percentages come in two forms: where the sentence writes the sign itself the
 * caller passes a bare number, and where it doesn't the value must carry its own.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

/**
 * Entries typed with Nodes accept what can stand as a child of VText; entries typed with Values
 * build a string. Turning one kind into the other changes what a caller gets back, so the places
 * that show the text are affected too.
 */
export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `您正在投资 ${coinName}`,
  // Expects the shortfall, with its unit: if 100 USDT is needed and 60 USDT is there, pass '40
  // USDT'. The key speaks of USDT, but the sentence itself names no currency.
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `要开始这笔投资，您还需要 ${formattedAmount}。`,
  // The figure is how far the coin's price may fall before the investment is closed, not how much
  // of the person's own money is lost. With borrowed money the two differ: a 40% fall on 200, half
  // of it lent, takes 80 from the 100 that was put in. The percent sign is already in the text.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        如果币价下跌约 <VText bold>{liquidatedLossPercentage}%</VText>
        ，我们会结束您的投资来偿还借款，如有剩余，会退回您的钱包。
      </VText>
    </VText>
  ),
  // The two amounts follow different rules. The coin's name is a separate argument placed after
  // coinAmount, and USDT is written after originalUsdtAmount, so both should come without a unit:
  // 0.01, 比特币 and 500 read "0.01 比特币" and "500 USDT".
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        您正在为 <VText bold>{coinAmount}</VText> {coinName} 设置自动结束，这笔投资为{' '}
        <VText bold>{originalUsdtAmount}</VText> USDT
      </P>
    </VText>
  ),
  // The download type is shown in full-width brackets after the title, so 'CSV' gives
  // '进行中的投资（CSV）'.
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => <VText>进行中的投资（{downloadType}）</VText>,
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>已结束的投资（{downloadType}）</VText>
  ),
  // Explains the order in which the money is shared out: the coins are sold at the market price, a
  // loan is repaid first, and the rest goes to the wallet. With 180 from the sale and 100 owed, 80
  // is left, before fees and interest. The loan is worded as a condition, so the text also suits
  // investments without one.
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `我们会按市场价卖出您的 ${coinName}（${coinCurrency}）。如果您向我们借了款，会先偿还借款。其余进入您的钱包。`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      交易永续合约，最高 100 倍杠杆，流动性无限，滑点极低。请访问{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  // The exchange's name is clickable text and not a link with an address. The caller supplies the
  // handler and so decides where a press leads; this table doesn't know the destination.
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      交易衍生品，最高 100 倍杠杆。请访问{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  // Ends in the same clickable name as the entry above but opens with the leverage, and takes its
  // own handler in the same way.
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      最高 100 倍杠杆交易，请前往{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: '投资加密货币',
  invest_note: '选择币种和金额。您可以随时结束投资。',
  invest_risk: '币价涨得快，跌得也快。只投资您不急用的闲钱。',
  invest_coin_closed: '暂时关闭',
  invest_coin_unavailable: '目前无法投资此币种。请选择其他币种。',
  invest_other_coin: '选择其他币种',
  invest_whose_money: '用谁的钱投资',
  invest_own_money: '只用您自己的钱',
  invest_with_loan: '2 倍：我们再借给您相同金额',
  invest_coins_for: '您买币的金额',
  // Describes the point where an investment with an equal loan is closed. Take 100 USDT of one's
  // own and 100 borrowed: after a 40% fall the coins are worth 120, repaying the loan leaves 20,
  // and the loss is about 80 of the 100. So amount is '100 USDT', loss is '80 USDT', and price is
  // that of one coin at that point. Fees and interest are left out of this sum.
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `即 1 ${coin} 跌到约 ${price} 时。届时您投入的 ${amount} 会损失约 ${loss}；如果跌得很快，损失更多。`,
  invest_check: '核对您的投资',
  // Serves as the label of the action, so the amount needs its unit: '100 USDT' gives '投资 100
  // USDT'.
  invest_now: ({ amount }: Values<'amount'>) => `投资 ${amount}`,
  invest_not_started: '您的投资没有开始。请核对后重试。',

  // Articles about coins
  invest_articles: '大家写的加密货币文章',
  invest_articles_about: ({ coin }: Values<'coin'>) => `关于 ${coin} 的文章`,
  invest_articles_all: '全部文章',
  invest_articles_none: '这里还没有文章',
  invest_article_whole: ({ source }: Values<'source'>) => `在 ${source} 阅读全文`,

  // Starting an investment, and what became of it
  mangage_investments: '您的投资',
  investments_list_empty: '这里没有投资。',
  start_investment: '投资',
  starting_amount: '您投资',
  loan_capital: '我们借给您',
  confirm_starting_investment_message: '开始这笔投资？',
  confirm_starting_investment_margin2x_message: '用借来的钱开始这笔投资？价格下跌时，它可能在亏损中结束。',
  investment_created_successfully: '您的投资已创建。',
  investment_waiting_for_deposit: '等待您的钱到位',
  auto_cancel_after: '距离取消还剩：',
  investment_stopped_time: '结束时间',
  investment_aborted_by_user: '您取消了这笔投资。',
  investment_aborted_by_timeout_deposit: '已取消：钱没有按时到位。',
  investment_aborted_by_cancelled_amm_order: '已取消：无法买到币。',
  investment_aborted_by_liquidity: '已取消：市场上的币不足以满足此金额。',
  investment_nothing_taken: '没有从您的钱包扣款。',
  take_profit_stop_loss: '结束投资',
  stop_instruction: '结束投资后会怎样',
  setup_auto_close_current_profit: '当前盈利',
  setup_auto_close_current_loss: '当前亏损',
  investment_auto_close_setup_success: '您的止盈止损已保存。达到其中一个时，我们会结束投资。',
  investment_limits_removed: '您的止盈止损已移除，不会再因此结束投资。',
  message_auto_send_csv_via_email_for_open_investments: '我们正在把您进行中的投资发到您的邮箱。',
  message_auto_send_csv_via_email_for_finalized_investments: '我们正在把您已结束的投资发到您的邮箱。',

  // What an investment is worth, and what ends it
  open_investments_list: '进行中',
  finalized_investments_list: '已结束',
  profit: '盈利',
  loss: '亏损',
  investment_status_awaiting: '等待您的钱到位',
  investment_status_starting: '正在买币',
  investment_status_started: '进行中',
  investment_status_ending: '正在卖币',
  investment_status_stopped: '已结束',
  investment_status_aborted: '已取消',
  investment_status_rejected: '未通过',
  investment_payout_now: '现在结束，您约得',
  investment_payout_coming: '您将约得',
  investment_paid_out: '您得到了',
  investment_loan_repaid: '借款（已还清）',
  // The amount is an estimate, as 约 and the closing words about the market price say. The final
  // figure has a separate fixed label, 您得到了.
  investment_payout_about: ({ amount }: Values<'amount'>) => `您约得 ${amount}，以届时的市场价为准。`,
  investment_price_now: '现价',
  investment_bought_at: '您的买入价',
  investment_closes_take_profit: '盈利结束价',
  investment_closes_stop_loss: '亏损结束价',
  investment_closes_liquidation: '偿还借款的结束价',
  // The direction is in the words, so pass the distance without a sign. With a price of 200 now
  // and a closing price of 180, the value is 10 and the text reads '比现在低 10%'.
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `比现在低 ${percentage}%`,
  // The counterpart for a price above the current one: 200 now and 220 at closing also give 10.
  // The caller must choose between the two entries by comparing the prices.
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `比现在高 ${percentage}%`,
  // The payout here belongs to a future closing price, so it should be worked out for that price
  // and not for the current one.
  investment_payout_then: ({ amount }: Values<'amount'>) => `届时您约得 ${amount}`,
  // For an investment that nothing closes when the price falls. The amount is the whole sum at
  // stake, because a coin that becomes worthless takes all of it. Using this text where a loan or
  // a loss limit would end the investment earlier would be false.
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `价格下跌时，这笔投资不会自动结束。如果 ${coin} 变得一文不值，您会损失全部 ${amount}。`,
  // Gives both the closing price and its distance below the current one, so the two must be taken
  // from the same current price: 200 now and 160 at closing mean 20. A stale price in either would
  // make the sentence contradict itself.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `跌到 ${price} 时亏损结束，比现在低 ${percentage}%`,
  investment_no_closing: '价格下跌时不会自动结束',
  investment_closes_for_loan: '如果价格跌得太多，我们会结束这笔投资来偿还借款。',
  investment_risk: '借款风险',
  liquidity_risk_level_of_low: '低',
  liquidity_risk_level_of_medium: '中',
  liquidity_risk_level_of_high: '高',
  investment_closed_by_take_profit: '已达到您的止盈，我们结束了这笔投资。',
  investment_closed_by_stop_loss: '已达到您的止损，我们结束了这笔投资。',
  investment_closed_by_liquidation: '价格跌幅过大，我们卖出了币来偿还借款。如有剩余，已转入您的钱包。',
  investment_started_time: '开始时间',
  investment_too_large: '单笔投资金额过大。请减少金额。',
  investment_covered: '您的钱包余额足够。投资马上开始。',
  investment_money_late: '到得太晚的钱会留在您的钱包里。',
  investment_waits_for_trade: '只要您在时间结束前开始一笔交易，这笔投资就会等它完成。',
  // The text is written in the first person because it is the reader's own message. The reference
  // goes in unchanged, so the question can be matched to its subject.
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `我有关于 ${ref} 的问题。`,
  investment_set_limits: '设置止盈止损',
  investment_take_profit: '止盈：盈利达到此值时结束',
  investment_stop_loss: '止损：亏损达到此值时结束',
  // Translates a chosen limit into a coin price and a payout. Both belong to the same moment: the
  // price of one coin when the limit is reached, and what is then paid out.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `即 1 ${coin} 为 ${price} 时。您约得 ${amount}。`,
  investment_limit_positive: '请输入大于 0 的数，或留空。',
  investment_limit_passed: '价格已经超过此值。请输入更大的数。',
  // The bound itself is excluded, as 小于 says: with 80 the message asks for less than 80%, so the
  // check behind it should refuse 80 as well.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `请输入小于 ${percentage}% 的数。`,
  // The percentage is measured from the purchase price, not the current one: bought at 100 with a
  // figure of 40, the closing price is about 60. A slash and the coin follow the price, so it
  // should carry its own currency, as in "60 USDT /BTC". The last sentence covers both outcomes,
  // since something may or may not be left after the loan is repaid.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      如果币价比您买入时低约 {liquidatedLossPercentage}％，跌到约 <VText bold>{liquidatedPrice}</VText> /{baseCoin}
      ，我们会结束您的投资来偿还借款，如有剩余，会退回您的钱包。
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: '借出您的币，或抵押借款',
  lending_banner_subtitle: '每秒赚取利息。没有用作抵押的部分，只要借贷池有余额，随时可以取回。',
  lending_asset_list: '币种',
  asset_name: '币种',
  lending_apy_header: '年利率',
  borrow: '借入',
  repay: '还款',
  lending_enter_value: '请输入数量',
  earn_hero_title: '睡觉时也能赚钱',
  earn_hero_text: '享受更高杠杆，无需借款，不会强制平仓',
  // This and the next three entries put one verb before whatever is passed, so a coin or an amount
  // with its unit both fit: 'USDT' gives '借出 USDT' and '5 USDT' gives '借出 5 USDT'. Here 借出 means
  // lending to the pool and 借入 means borrowing from it; one character separates opposite actions.
  lending_supply_this: ({ what }: Values<'what'>) => `借出 ${what}`,
  lending_borrow_this: ({ what }: Values<'what'>) => `借入 ${what}`,
  lending_withdraw_this: ({ what }: Values<'what'>) => `取回 ${what}`,
  lending_repay_this: ({ what }: Values<'what'>) => `归还 ${what}`,
  lending_insufficient_balance: '可用余额不足',
  lending_exceed_supply_limit: '超过借贷池可接收的数量',
  lending_exceed_borrow_limit: '超过您可借入的数量',
  lending_exceed_withdraw_limit: '超过您可取回的数量',
  lending_login_to_continue: '登录后继续',
  lending_borrow_limit: '您最多可借入',
  lending_withdraw_available: '您可取回',
  lending_borrowed: '您的欠款',
  lending_borrowed_coin: '借入的币',
  lending_collateral_coin: '抵押币',
  lending_no_collateral_title: '您需要先有抵押币',
  lending_no_collateral_description: '把一种币借给借贷池，然后就能以它抵押借款。',
  lending_balance_less_than_borrowed_amount: '您的可用余额少于欠款。您可以先还一部分。',
  // Speaks of the available balance of the coin that is owed. Other coins in the wallet don't make
  // the sentence wrong, because it names just this one.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `您没有可用的 ${coin} 来还款。`,
  lending_status_good: '低风险',
  lending_status_normal: '中风险',
  lending_status_high: '高风险',
  lending_other_coin: '选择其他币种',
  lending_transaction_reference_id: '编号',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: '您的抵押币距离被卖出还有多远',
  // Meant for a coin whose fall endangers the loan, which is the one serving as collateral. With
  // BTC as collateral for a loan in USDT, a falling BTC price shrinks the cover while the debt
  // stays the same.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `${coin} 再跌多少，您的抵押币就会被卖出`,
  // The opposite case, for a coin that is owed. With BTC borrowed against USDT, a rising BTC price
  // makes the debt grow while the collateral stays the same.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `${coin} 再涨多少，您的抵押币就会被卖出`,
  // Names no direction: it shows the price at which collateral is sold beside the current one.
  // Both need the same unit to be comparable, as in '卖出价：50000 USDT · 现在：65000 USDT'.
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `卖出价：${price} · 现在：${now}`,
  lending_risk_can_lose: '您的抵押币再贬值多少就会被卖出',
  lending_risk_sale: '到此卖出',
  lending_risk_now: '现在',
  // Stops after 跌到, so the price has to follow directly in the layout. The next entry does the
  // same for a rise.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `卖出条件：${coin} 跌到`,
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `卖出条件：${coin} 涨到`,
  lending_risk_price_now: ({ price }: Values<'price'>) => `现在：${price}`,
  lending_risk_no_single_price: '目前，单独一种币的价格变动不会导致卖出。',
  lending_risk_what_happens: '我们只卖出偿还借款所需的部分，其余仍归您所有。卖出后无法撤销。',
  lending_risk_what_happens_several:
    '我们只卖出偿还借款所需的部分，其余仍归您所有。卖出后无法撤销。每个价格都以其他价格不变为前提。',
  lending_risk_warning: '您的抵押币快要被卖出了。请现在归还部分借款，或借出更多币。',
  lending_risk_sold_now: '您的抵押币价值已不足以支撑借款，正在被卖出来偿还借款。',
  lending_risk_no_loan: '您在借贷池中没有欠款，任何价格变动都不会让您在池中的币被卖出。',
  lending_risk_no_loan_after: '之后您在借贷池中不再有欠款，任何价格变动都不会让您在池中的币被卖出。',
  lending_risk_unknown: '目前缺少部分价格，无法判断您的抵押币距离被卖出还有多远。',

  // The pool
  lending_pool_supplied: '已借给借贷池',
  lending_pool_borrowed: '已被借走',
  lending_pool_available: '目前可用',
  lending_pool_coins: '币种',
  lending_sort_by_rate: '按年利率排序',
  lending_how_to_supply: '怎样借出',
  lending_how_to_supply_step_1: '选择币种',
  lending_how_to_supply_step_1_text: '列表中您钱包里有的任何币种。',
  lending_how_to_supply_step_2: '借给借贷池',
  lending_how_to_supply_step_2_text: '币离开您的钱包，每秒赚取利息。',
  lending_how_to_supply_step_3: '取回',
  lending_how_to_supply_step_3_text: '借贷池有足够的这种币，且您的借款不需要它抵押时，可连同利息一起取回。',
  lending_how_to_borrow: '怎样借入',
  lending_how_to_borrow_step_1: '借出一种币',
  lending_how_to_borrow_step_1_text: '它会成为您的抵押币，并继续赚取利息。您的借款所需的部分，会留到您还款为止。',
  lending_how_to_borrow_step_2: '抵押借款',
  lending_how_to_borrow_step_2_text: '最多可借抵押币价值的一定比例。每种币的比例不同。',
  lending_how_to_borrow_step_3: '随时还款',
  lending_how_to_borrow_step_3_text: '还款之前，利息每秒增加。',
  lending_how_to_borrow_step_3_foot_note:
    '抵押币价值不足以支撑借款时，我们会卖出它来偿还借款。您可以看到距离卖出还有多远。',

  // What somebody has there
  lending_total_supplied: '您借出',
  lending_total_borrowed: '您的欠款',
  lending_average_rate: '您的平均年收益',
  lending_limit_use: '额度使用',
  lending_supply_empty: '您没有借出任何币。',
  lending_borrow_empty: '您在借贷池中没有欠款。',
  lending_supply_assets: '开始借出',
  lending_borrow_assets: '开始借入',
  lending_take_back: '取回',
  // No percent sign is written here, so the value must bring its own: '3.5%' gives '您赚取的利息：每年
  // 3.5%'. A bare number would read as an amount.
  lending_rate_earned: ({ percent }: Values<'percent'>) => `您赚取的利息：每年 ${percent}`,
  // Follows the same rule for the sign as the entry above, but for the interest that is paid. The
  // two rates aren't interchangeable, so take the lending rate there and the borrowing rate here.
  lending_rate_paid: ({ percent }: Values<'percent'>) => `您支付的利息：每年 ${percent}`,
  // A running total of interest, not a rate, so it takes an amount with its unit.
  lending_interest_earned: ({ amount }: Values<'amount'>) => `累计利息：${amount}`,

  // The form
  lending_amount: '数量',
  lending_choose_coin: '选择币种',
  lending_rate_supply: '您每年赚取',
  lending_rate_borrow: '您每年支付',
  lending_utilization: '已使用的借款额度',
  lending_limit_left: '剩余借款额度',
  lending_pool_room: '借贷池还可接收',
  // For a coin the pool doesn't have at all, in either direction. The two entries on closed
  // lending and borrowing are for a coin that is there but can't be used at the moment, which is
  // why they say 目前.
  lending_coin_unknown: ({ coin }: Values<'coin'>) => `借贷池没有 ${coin}。您无法在这里借出或借入它。`,
  lending_see_coins: '查看借贷池的币种',
  lending_supply_closed: ({ coin }: Values<'coin'>) => `目前无法借出 ${coin}。`,
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `目前无法借入 ${coin}。`,
  lending_withdraw_warning: '您有借款。只能取回借款不需要的部分，而且每次取回，都会让抵押币离被卖出更近。',
  // The amount is what the pool can still hand out, not what was asked for: if 500 was requested
  // and 120 is left, pass 120 with its unit.
  lending_pool_short: ({ amount }: Values<'amount'>) => `借贷池目前只有 ${amount}。`,
  // The amount is the remaining room, not the limit. A pool that takes at most 1000 and already
  // holds 950 can accept 50 more.
  lending_pool_full: ({ amount }: Values<'amount'>) => `借贷池目前只能再接收 ${amount}。`,
  // Covers a debt of zero in this one coin; other coins may still be owed.
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `您没有欠 ${coin}。`,
  lending_repay_with: '还款来源',
  lending_repay_from_wallet: '您的钱包',
  lending_repay_from_collateral: '您的抵押币',
  lending_repay_note: '包含接下来两分钟的利息。多出的部分会留在您的钱包里。',
  lending_collateral_note: '按市场价估算，含手续费。我们只卖出偿还借款所需的部分。',
  lending_collateral_too_much: '您的抵押币少于此数量。',
  lending_collateral_none: '目前无法卖出此数量。请换个数量，或用钱包还款。',
  lending_after_supply: '币会离开您的钱包。借贷池有足够的这种币时，您可以取回。',
  lending_request_pending: '您的请求正在等待处理。',
  lending_request_processing: '您的请求正在执行。',
  lending_request_processed: '已完成。',
  lending_request_cancelled: '已取消：借贷池已无法完成此操作。您的钱没有变动。',
  lending_request_details: '查看详情',

  // Its requests
  lending_transactions_empty: '这里还没有内容。借出或借入币后，会显示在这里。',
  lending_transaction_status_pending: '等待中',
  lending_transaction_status_processing: '进行中',
  lending_transaction_status_processed: '已完成',
  lending_transaction_status_cancelled: '已取消',
  lending_type_supply: '已借出',
  lending_type_borrow: '已借入',
  lending_type_withdraw: '已取回',
  lending_type_repay: '已还款',
  lending_type_liquidation: '卖出抵押币',
  lending_detail_amount: '申请数量',
  lending_detail_processed: '已执行',
  lending_detail_fee: '手续费',
  lending_detail_ltv: '最多可借其价值的',
  lending_detail_sold: '被卖出的抵押币',
  lending_detail_price: '价格',
  lending_detail_time: '时间',
  lending_detail_liquidation: '您的抵押币价值已不足以支撑借款，我们卖出了一部分来偿还借款。',
  lending_detail_liquidation_all: '您的抵押币价值已不足以支撑借款，我们卖出了全部抵押币来偿还借款。',

  // Funds
  deposit_to_fund_success: '您的资金正在转入基金。',
  withdraw_from_fund_success: '您的资金正在从基金转出。',
  transactions_history: '转入和转出',
  Maximum: '最高',
  fund_you_have: '您有',
  fund_assets: '基金资产',
  fund_shares: '份额',
  fund_management_fee: '每日管理费',
  fund_performance_fee: '业绩报酬',
  fund_can_lose: '基金也可能亏损。您取回的可能少于投入的。',
  fund_full: '此基金目前已满。',
  fund_page: '进一步了解此基金',
  fund_rebalances: '调仓记录',
  fund_deposits: '转入',
  fund_withdrawals: '转出',
  fund_put_in: '转入',
  fund_take_out: '转出',
  // The fund's name is bold and the amount isn't, and the amount needs its unit. The text says 转入,
  // into the fund.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      请确认您要把 {amount} 转入 <VText bold>{fund}</VText>
    </VText>
  ),
  // Confirms the opposite movement, out of the fund. The fund stands between 从 and 转出, so the word
  // order differs and the two entries can't share one sentence with a swapped verb.
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      请确认您要把 {amount} 从 <VText bold>{fund}</VText> 转出
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: '未还清的借款',
  fixed_lending_borrow_amount: '您借入',
  fixed_lending_collateral_amount: '您的抵押币',
  fixed_lending_collateral: '抵押币',
  fixed_lending_total_debt: '欠款总额',
  fixed_lending_borrowed: '已借入',
  fixed_lending_was_sold_at: '抵押币卖出价',
  // The smaller bound comes first and both are shown as given: '10 USDT' and '500 USDT' give '10
  // USDT 至 500 USDT'.
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `${least} 至 ${most}`,
  fixed_lending_term: '借多少天',
  fixed_lending_rate: '年利率',
  fixed_lending_interest: '这笔借款的利息',
  fixed_lending_due: '还款截止',
  fixed_lending_time_left: '剩余时间',
  fixed_lending_late: '到期未还的部分，我们会从您的抵押币中扣除。',
  // Takes the amount to be borrowed, not the total to be repaid with interest, which has a label
  // of its own above.
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `借入 ${amount}`,
  fixed_lending_risk: '抵押币何时被卖出',
  fixed_lending_risk_explained:
    '当抵押币价格跌到这里显示的价格，或借款没有按时归还时，我们会卖出抵押币。我们只卖出偿还欠款所需的部分。如有剩余，会退回您的钱包。',
  fixed_lending_near_sale: '您的抵押币快要被卖出了。请现在归还部分借款，或追加抵押币。',
  // One form serves every count, because 天 doesn't change in the plural: 1 gives '1 天' and 30
  // gives '30 天'.
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} 天`,
  fixed_lending_created: '借款已到您的钱包。',
  fixed_lending_collateral_added: '您的借款已追加抵押币。',
  fixed_lending_repaid: '这笔借款已还清。您的抵押币已退回钱包。',
  fixed_lending_liquidated: '这笔借款已结束：我们卖出了抵押币来还款。如有剩余，已转入您的钱包。',
  fixed_lending_payment_arrived: '您的还款已到账。',
};
