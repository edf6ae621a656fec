/*
 * Words investing, pool lending, funds and fixed-term loans, from the choice of a coin to what
 * became of the money. Fixed wording is a string and the rest are functions: those that return a
 * string take Values, those that return markup take Nodes or a click handler. No function
 * calculates or rounds; amounts, prices and percentages arrive finished and are only set into a
 * sentence. Some sentences contain the '%' or 'USDT' and others expect it within the value, so
 * look at the sentence before passing a number.
 */
import type { Nodes, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';

/**
 * The loader in index.ts picks this export by its name, and texts are found by their keys. Even an
 * odd key such as mangage_investments can change only together with the code that uses it.
 */
export const invest = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `You're investing in ${coinName}`,
  // The amount is the gap, not the size of the investment: with 30 USDT in hand and 50 needed,
  // pass '20 USDT'. The sentence names no currency, so the value has to bring it.
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `You need ${formattedAmount} more to start this investment.`,
  // The percentage is a fall in the coin's price, not the share of the user's own money that is
  // lost. With 100 of their own and 100 borrowed, a 45% fall takes 90 from coins worth 200; the
  // remaining 110 repays the loan and leaves about 10 before fees. The '%' is in the text, so pass
  // 45.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        If the coin's price drops by about <VText bold>{liquidatedLossPercentage}%</VText>, we'll close your investment
        to repay the loan, and return anything left to your wallet.
      </VText>
    </VText>
  ),
  // Both amounts go in without a unit: 'USDT' follows one of them in the text, and coinName
  // follows the other. The {' '} keeps the space before the bold amount, which JSX would drop at
  // the line break.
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
  // The value ends the phrase, so it should be the short name of a format: 'CSV' gives 'Open
  // investments as CSV'.
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Open investments as {downloadType}</VText>
  ),
  // The key says finalized, but users read 'Closed', as they do in finalized_investments_list and
  // investment_status_stopped. Keep the three alike, or one state gets two names.
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Closed investments as {downloadType}</VText>
  ),
  // Gives the order of payment: the coins are sold, a loan is repaid from the proceeds, and the
  // user gets the rest. The loan sentence begins with 'If', so the text also holds for investments
  // made with the user's own money alone.
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `We'll sell your ${coinName} (${coinCurrency}) at the market price. If we lent you money, it is repaid first. The rest goes into your wallet.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Trade perpetual futures with up to 100x leverage, unlimited liquidity and very low slippage. Visit{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  // The name of the exchange can be pressed, but the text holds no address: the caller's onClick
  // decides where the press leads.
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Trade derivatives with up to 100x leverage. Visit{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  // Links the same name as derivatives_delta_exchange_inform, so both need an onClick that leads
  // to the same place.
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
  invest_coin_unavailable: "You can't invest in this coin right now. Choose another one.",
  invest_other_coin: 'Choose another coin',
  invest_whose_money: 'Whose money is invested',
  invest_own_money: 'Only your own money',
  invest_with_loan: '2x: we lend you the same amount again',
  invest_coins_for: 'You buy coins for',
  // Starts with 'That is when', so it has to follow a sentence that names the event, such as
  // investment_liquidited_loss_warning. The loss and the amount need the same currency, for
  // instance '90 USDT' of '100 USDT', where the amount is the user's own stake without the loan.
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `That is when 1 ${coin} costs about ${price}. You then lose about ${loss} of your ${amount}, and more if the price falls fast.`,
  invest_check: 'Check your investment',
  // The amount has to bring its currency: '50 USDT' gives 'Invest 50 USDT'.
  invest_now: ({ amount }: Values<'amount'>) => `Invest ${amount}`,
  invest_not_started: "Your investment wasn't started. Check it and try again.",

  // Articles about coins
  invest_articles: 'What others write about coins',
  invest_articles_about: ({ coin }: Values<'coin'>) => `Articles about ${coin}`,
  invest_articles_all: 'All articles',
  invest_articles_none: 'No articles here yet',
  // The source stands after 'at', so pass a name that readers recognise and not the full address
  // of the article.
  invest_article_whole: ({ source }: Values<'source'>) => `Read it all at ${source}`,

  // Starting an investment, and what became of it
  mangage_investments: 'Your investments',
  investments_list_empty: 'No investments here.',
  start_investment: 'Invest',
  starting_amount: 'You invest',
  loan_capital: 'We lend you',
  confirm_starting_investment_message: 'Start this investment?',
  confirm_starting_investment_margin2x_message:
    'Start this investment with borrowed money? It can be closed at a loss when the price falls.',
  investment_created_successfully: 'Your investment has been created.',
  investment_waiting_for_deposit: 'Waiting for your money',
  auto_cancel_after: "Time left until it's cancelled:",
  investment_stopped_time: 'Closed',
  investment_aborted_by_user: 'You cancelled this investment.',
  investment_aborted_by_timeout_deposit: "Cancelled: the money didn't arrive in time.",
  investment_aborted_by_cancelled_amm_order: "Cancelled: the coins couldn't be bought.",
  investment_aborted_by_liquidity: 'Cancelled: the market had too few coins for this amount.',
  investment_nothing_taken: 'Nothing was taken from your wallet.',
  take_profit_stop_loss: 'Close investment',
  stop_instruction: 'What closing does',
  setup_auto_close_current_profit: 'Profit now',
  setup_auto_close_current_loss: 'Loss now',
  investment_auto_close_setup_success: 'Your limits are saved. We close the investment when one is reached.',
  investment_limits_removed: 'Your limits have been removed. They no longer close this investment.',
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
  investment_payout_now: 'If you close it now, you get about',
  investment_payout_coming: "You'll get about",
  investment_paid_out: 'You got',
  investment_loan_repaid: 'Loan, repaid',
  // Worded as an estimate because the coins are sold at the market price, so the sum paid out can
  // differ from the amount passed in here.
  investment_payout_about: ({ amount }: Values<'amount'>) =>
    `You get about ${amount}, depending on the market price at that moment.`,
  investment_price_now: 'Price now',
  investment_bought_at: 'You bought at',
  investment_closes_take_profit: 'Closes with a profit at',
  investment_closes_stop_loss: 'Closes with a loss at',
  investment_closes_liquidation: 'Closes to repay the loan at',
  // Pass the distance as a positive number without '%'. A price of 90 against 100 now is 10 and
  // gives '10% below now'; with -10 the sentence would state the direction twice.
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `${percentage}% below now`,
  // The counterpart for a price above the present one: 115 against 100 now is 15. Neither text
  // checks the direction, so the caller has to choose the right one.
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `${percentage}% above now`,
  // 'You'd' marks a payout that depends on a price being reached, while investment_payout_about
  // speaks of closing the investment now.
  investment_payout_then: ({ amount }: Values<'amount'>) => `You'd get about ${amount}`,
  // Fits only an investment that has neither a loan nor a stop-loss. With either of them, a
  // falling price does close it, and the first sentence would be untrue.
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `Nothing closes this investment if the price falls. If ${coin} becomes worthless, you lose all ${amount}.`,
  // Takes one price, so the caller has to pick it when both a stop-loss and the loan could end the
  // investment. A falling price meets the higher one first: of 85 and 60, with the price at 100
  // now, that is 85, which is 15% below.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `Closes with a loss at ${price}, ${percentage}% below now`,
  investment_no_closing: 'Nothing closes it if the price falls',
  investment_closes_for_loan: "If the price falls too far, we'll close this investment to repay the loan.",
  investment_risk: 'Risk of the loan',
  liquidity_risk_level_of_low: 'Low',
  liquidity_risk_level_of_medium: 'Medium',
  liquidity_risk_level_of_high: 'High',
  investment_closed_by_take_profit: 'Your take-profit was reached, so we closed this investment.',
  investment_closed_by_stop_loss: 'Your stop-loss was reached, so we closed this investment.',
  investment_closed_by_liquidation:
    'The price fell so far that we sold the coins to repay the loan. Anything left went to your wallet.',
  investment_started_time: 'Started',
  investment_too_large: 'This is too much for one investment. Enter less.',
  investment_covered: 'Your wallet holds enough. The investment starts in a moment.',
  investment_money_late: 'Money that comes too late stays in your wallet.',
  investment_waits_for_trade: 'If you open a trade before the time is up, your investment waits for it.',
  // The reference goes in as it is, right before the full stop, so it should bring no punctuation
  // of its own.
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `I have a question about ${ref}.`,
  investment_set_limits: 'Set limits',
  investment_take_profit: 'Take-profit: close when the profit reaches',
  investment_stop_loss: 'Stop-loss: close when the loss reaches',
  // The price is for one coin, the amount for the whole investment. With 2 coins, no loan and a
  // limit at 120, the price is 120 and the amount about 240 before fees.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `When 1 ${coin} costs ${price}. You'd get about ${amount}.`,
  investment_limit_positive: 'Enter a number above 0, or leave this empty.',
  investment_limit_passed: 'The price is past this already. Enter more.',
  // The bound itself is already too much: given 45, the text asks for less than 45%, so a check
  // that goes with it has to refuse 45 too. The '%' is in the text.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `Enter less than ${percentage}%.`,
  // Here the percentage counts from the price at purchase, not from the present one. For a coin
  // bought at 200, 45% less means a sale at about 110, even if the price has since risen to 300.
  // liquidatedPrice has to bring its currency, because the sentence names none.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      If 1 {baseCoin} costs only about <VText bold>{liquidatedPrice}</VText>, about {liquidatedLossPercentage}% less
      than when you bought, we'll close your investment to repay the loan, and return anything left to your wallet.
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'Lend your coins, or borrow against them',
  lending_banner_subtitle: 'Earn interest every second. Withdraw what secures no loan whenever the pool has it.',
  lending_asset_list: 'Coins',
  asset_name: 'Coin',
  lending_apy_header: 'Yearly rate',
  borrow: 'Borrow',
  repay: 'Repay',
  lending_enter_value: 'Enter an amount',
  earn_hero_title: 'Earn money even while you sleep',
  earn_hero_text: 'Enjoy increased leverage, no loans, no liquidations',
  // The value may be a coin or an amount with its coin, as in 'Lend BTC' or 'Lend 2 BTC'. The
  // three texts after this one are built the same way, so one value can fill all four.
  lending_supply_this: ({ what }: Values<'what'>) => `Lend ${what}`,
  lending_borrow_this: ({ what }: Values<'what'>) => `Borrow ${what}`,
  // Withdrawing takes back coins that the user lent, while borrowing takes coins that have to be
  // repaid. Both bring coins into the wallet, so the verb is what tells the user whether a debt
  // arises.
  lending_withdraw_this: ({ what }: Values<'what'>) => `Withdraw ${what}`,
  lending_repay_this: ({ what }: Values<'what'>) => `Repay ${what}`,
  lending_insufficient_balance: 'Not enough available',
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
  lending_balance_less_than_borrowed_amount: 'Your available balance is less than you owe. You can repay a part.',
  // Means that something is owed but none of the coin is there to pay it with. When there is no
  // debt in the coin, lending_nothing_owed is the text that fits.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `You have no ${coin} available to repay with.`,
  lending_status_good: 'Low risk',
  lending_status_normal: 'Medium risk',
  lending_status_high: 'High risk',
  lending_other_coin: 'Choose another coin',
  lending_transaction_reference_id: 'Reference',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: 'How far your collateral is from being sold',
  // For a coin that serves as collateral, where a lower price makes it cover less of the loan.
  // With collateral worth 100 and a debt of 60, a fall of 30% leaves only 70 to secure the same
  // 60.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `How far ${coin} can fall before your collateral is sold`,
  // For a borrowed coin, where the danger lies the other way. A debt of 2 coins grows from 60 to
  // 80 when the price of one goes from 30 to 40, while the collateral is worth no more than
  // before.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `How far ${coin} can rise before your collateral is sold`,
  // Although the key speaks of a fall, the sentence names no direction, so it is also true of a
  // coin whose rise leads to the sale. Give both prices in the same currency, or they can't be
  // compared.
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `Sold at: ${price} · Now: ${now}`,
  lending_risk_can_lose: "How much value your collateral can lose before it's sold",
  lending_risk_sale: 'We sell here',
  lending_risk_now: 'Now',
  // Ends with 'to', so the price has to be shown right after it. It fits a threshold below the
  // present price.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `Sold when ${coin} falls to`,
  // Fits a threshold above the present price. If this text and lending_risk_price_falls were
  // exchanged, they would describe a sale that should already have taken place: a coin at 100
  // can't still fall to 120.
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `Sold when ${coin} rises to`,
  // Shows the present price beside a threshold, so it needs the same currency and the same
  // rounding as that one.
  lending_risk_price_now: ({ price }: Values<'price'>) => `Now: ${price}`,
  lending_risk_no_single_price: "No coin's price alone can lead to a sale right now.",
  lending_risk_what_happens: "We sell only as much as your loan takes; the rest stays yours. A sale can't be undone.",
  lending_risk_what_happens_several:
    "We sell only as much as your loan takes; the rest stays yours. A sale can't be undone. Each price counts while the others stay as they are.",
  lending_risk_warning: 'Your collateral is close to being sold. Repay a part of your loan or lend more coins now.',
  lending_risk_sold_now: "Your collateral is no longer worth enough for your loan. It's being sold to repay the loan.",
  lending_risk_no_loan: 'You owe nothing to the lending pool, so no price can cost you your coins in it.',
  lending_risk_no_loan_after: 'Then you owe nothing to the lending pool, and no price can cost you your coins in it.',
  lending_risk_unknown:
    "We don't know all prices right now, so we can't say how far your collateral is from being sold.",

  // The pool
  lending_pool_supplied: 'Lent to the pool',
  lending_pool_borrowed: 'Borrowed from it',
  lending_pool_available: 'Available now',
  lending_pool_coins: 'Coins',
  lending_sort_by_rate: 'Sort by yearly rate',
  lending_how_to_supply: 'How lending works',
  lending_how_to_supply_step_1: 'Choose a coin',
  lending_how_to_supply_step_1_text: 'Any coin of the list that you have in your wallet.',
  lending_how_to_supply_step_2: 'Lend it to the pool',
  lending_how_to_supply_step_2_text: 'It leaves your wallet and earns interest every second.',
  lending_how_to_supply_step_3: 'Take it back',
  lending_how_to_supply_step_3_text:
    'With its interest, once the pool has enough of the coin and no loan of yours needs it.',
  lending_how_to_borrow: 'How borrowing works',
  lending_how_to_borrow_step_1: 'Lend a coin',
  lending_how_to_borrow_step_1_text:
    'It becomes your collateral and keeps earning interest. What your loan needs stays there until you repay.',
  lending_how_to_borrow_step_2: 'Borrow against it',
  lending_how_to_borrow_step_2_text: 'Up to a part of its value. Each coin has its own.',
  lending_how_to_borrow_step_3: 'Repay when you like',
  lending_how_to_borrow_step_3_text: 'Interest grows every second until then.',
  lending_how_to_borrow_step_3_foot_note:
    'When your collateral is no longer worth enough for your loan, we sell it to repay the loan. You can see how close that is.',

  // What somebody has there
  lending_total_supplied: 'You lend',
  lending_total_borrowed: 'You owe',
  lending_average_rate: 'You earn on average, per year',
  lending_limit_use: 'Use of your limit',
  lending_supply_empty: "You aren't lending any coins.",
  lending_borrow_empty: 'You owe nothing to the lending pool.',
  lending_supply_assets: 'Lend coins',
  lending_borrow_assets: 'Borrow coins',
  lending_take_back: 'Withdraw',
  // Here percent includes its sign, unlike percentage in the investment texts: '3%' gives
  // 'Interest you earn: 3% a year', while a bare 3 would lose the unit.
  lending_rate_earned: ({ percent }: Values<'percent'>) => `Interest you earn: ${percent} a year`,
  // Needs the rate for borrowers, which is a different value from the one that lenders earn. Like
  // that one, it has to be a yearly rate, because the text says 'a year'.
  lending_rate_paid: ({ percent }: Values<'percent'>) => `Interest you pay: ${percent} a year`,
  // A sum that has built up until now and not a rate, so it needs its currency and no '%'.
  lending_interest_earned: ({ amount }: Values<'amount'>) => `Interest so far: ${amount}`,

  // The form
  lending_amount: 'Amount',
  lending_choose_coin: 'Choose a coin',
  lending_rate_supply: 'You earn, per year',
  lending_rate_borrow: 'You pay, per year',
  lending_utilization: 'Part of your borrowing limit in use',
  lending_limit_left: 'Left of your borrowing limit',
  lending_pool_room: 'Room left in the pool',
  // For a coin that the pool doesn't have at all. A coin that it has, but doesn't take or lend at
  // the moment, gets lending_supply_closed or lending_borrow_closed.
  lending_coin_unknown: ({ coin }: Values<'coin'>) =>
    `The pool doesn't have ${coin}. You can't lend or borrow it here.`,
  lending_see_coins: 'See the coins of the pool',
  // Lending and borrowing have separate texts, so a coin can be shown as closed for one while the
  // other stays open.
  lending_supply_closed: ({ coin }: Values<'coin'>) => `Lending ${coin} is closed right now.`,
  // Speaks of borrowing alone, so it doesn't tell someone who already owes the coin that repaying
  // is closed too.
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `Borrowing ${coin} is closed right now.`,
  lending_withdraw_warning:
    'You have a loan. You can withdraw only what it leaves free, and each withdrawal brings the sale of your collateral closer.',
  // The limit is what lies in the pool, not what belongs to the user. If 500 were lent to it and
  // 420 borrowed from it, 80 are left, even for someone who lent 200.
  lending_pool_short: ({ amount }: Values<'amount'>) => `The pool has only ${amount} right now.`,
  // The limit is the room for more: a pool that takes 1,000 and has 950 can take 50.
  // lending_pool_short is about coins going out, this text about coins coming in.
  lending_pool_full: ({ amount }: Values<'amount'>) => `The pool takes only ${amount} more right now.`,
  // Concerns this coin only. The user may still owe another one, so it can't replace
  // lending_borrow_empty, which speaks of the whole pool.
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `You owe no ${coin}.`,
  lending_repay_with: 'Repay with',
  lending_repay_from_wallet: 'Your wallet',
  lending_repay_from_collateral: 'Your collateral',
  lending_repay_note: 'Includes the interest of the next two minutes. What is too much stays in your wallet.',
  lending_collateral_note:
    'An estimate at the market price, fee included. We sell no more than it takes to repay your loan.',
  lending_collateral_too_much: 'You have less collateral than this.',
  lending_collateral_none: "We can't sell this amount right now. Try another one, or repay from your wallet.",
  lending_after_supply: 'The coins leave your wallet. You can take them back when the pool has enough of them.',
  lending_request_pending: 'Your request is waiting.',
  lending_request_processing: 'Your request is being carried out.',
  lending_request_processed: 'Done.',
  lending_request_cancelled: "Cancelled: the pool couldn't do this any more. Your money stayed where it was.",
  lending_request_details: 'See details',

  // Its requests
  lending_transactions_empty: "Nothing here yet. Lend or borrow a coin, and you'll see it here.",
  lending_transaction_status_pending: 'Waiting',
  lending_transaction_status_processing: 'In progress',
  lending_transaction_status_processed: 'Done',
  lending_transaction_status_cancelled: 'Cancelled',
  lending_type_supply: 'Lent',
  lending_type_borrow: 'Borrowed',
  lending_type_withdraw: 'Withdrawn',
  lending_type_repay: 'Repaid',
  lending_type_liquidation: 'Sale of collateral',
  lending_detail_amount: 'Asked for',
  lending_detail_processed: 'Carried out',
  lending_detail_fee: 'Fee',
  lending_detail_ltv: 'Of its value, you can borrow up to',
  lending_detail_sold: 'Collateral sold',
  lending_detail_price: 'Price',
  lending_detail_time: 'Time',
  lending_detail_liquidation:
    'Your collateral was no longer worth enough for your loan, so we sold a part of it and repaid the loan.',
  lending_detail_liquidation_all:
    'Your collateral was no longer worth enough for your loan, so we sold all of it to repay the loan.',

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
  fund_full: 'This fund is full right now.',
  fund_page: 'More about this fund',
  fund_rebalances: 'Rebalance history',
  fund_deposits: 'Deposits',
  fund_withdrawals: 'Withdrawals',
  fund_put_in: 'Deposit',
  fund_take_out: 'Withdraw',
  // The amount has to bring its currency, as the sentence names none: '50 USDT' gives 'Confirm
  // that you are depositing 50 USDT to' and then the fund's name in bold.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Confirm that you are depositing {amount} to <VText bold>{fund}</VText>
    </VText>
  ),
  // The verb and the preposition both change with the direction of the money, 'depositing to' and
  // 'withdrawing from', so changing one word of the deposit text wouldn't give this one.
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
  fixed_lending_borrowed: 'Borrowed',
  fixed_lending_was_sold_at: 'Collateral was sold at',
  // The two ends aren't compared or put in order here, so the caller has to pass the smaller one
  // as least. With '100 USDT' and '5,000 USDT' it gives 'From 100 USDT to 5,000 USDT'.
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `From ${least} to ${most}`,
  fixed_lending_term: 'For how many days',
  fixed_lending_rate: 'Interest for a year',
  fixed_lending_interest: 'Interest for this loan',
  fixed_lending_due: 'Pay back by',
  fixed_lending_time_left: 'Time left',
  fixed_lending_late: "What isn't paid back by then, we take from your collateral.",
  // The amount is what is borrowed, with its currency, as in 'Borrow 500 USDT'. Interest comes on
  // top of it and belongs under fixed_lending_total_debt.
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `Borrow ${amount}`,
  fixed_lending_risk: 'When your collateral is sold',
  fixed_lending_risk_explained:
    "We sell it when its price falls to the one shown here, or when the loan isn't paid back on time. We sell only as much as pays your debt. Anything left goes back to your wallet.",
  fixed_lending_near_sale: 'Your collateral is close to being sold. Repay a part of your loan or add collateral now.',
  // The unit is in the text, so pass a number of days and not a date or a number of seconds: a
  // term of 30 gives '30 days'.
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} days`,
  fixed_lending_created: 'Your loan is in your wallet.',
  fixed_lending_collateral_added: 'Your loan has more collateral now.',
  fixed_lending_repaid: 'This loan is paid back. Your collateral went back to your wallet.',
  fixed_lending_liquidated:
    'This loan was closed: we sold collateral to pay it back. Anything left went to your wallet.',
  fixed_lending_payment_arrived: 'Your payment has arrived.',
};
