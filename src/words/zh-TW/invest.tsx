/*
 * Holds the Traditional Chinese wording for investments, outside derivatives exchanges, the
 * lending pool, funds and fixed-time loans. Each entry is a string, a function returning a string,
 * or a function returning JSX where part of the sentence is bold or can be clicked. No entry
 * calculates anything: amounts, prices and percentages arrive ready for display, and the entries
 * differ in whether the text adds the unit. Several entries explain the same rule, that coins are
 * sold to repay a loan and the rest goes back to the owner, so they must stay consistent.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

/**
 * One label often serves several keys, as 幣別 does for lending_asset_list, asset_name and
 * lending_pool_coins. They are separate strings, so rewording one leaves the others as they were.
 */
export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `您正在投資 ${coinName}`,
  // Expects the missing part, not the full price, and with its unit, since the sentence adds none:
  // 25 USDT gives 您還需要 25 USDT。
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `要開始這筆投資，您還需要 ${formattedAmount}。`,
  // The percent sign is part of the text, so pass 45 and not 45%. The comma opens its own source
  // line, yet no space appears before it, because JSX drops a line break next to a tag.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        如果幣價下跌約 <VText bold>{liquidatedLossPercentage}%</VText>
        ，我們會結束您的投資來償還借款，如有剩餘，會退回您的錢包。
      </VText>
    </VText>
  ),
  // The explicit {' '} keeps the space before the bold amount, which JSX would otherwise trim at
  // the end of the line. USDT is fixed in the text, so the last amount is a bare number: 0.01, BTC
  // and 500 read 0.01 BTC and 500 USDT.
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        您正在為 <VText bold>{coinAmount}</VText> {coinName} 設定自動結束，這筆投資為{' '}
        <VText bold>{originalUsdtAmount}</VText> USDT
      </P>
    </VText>
  ),
  // Takes a node, not text, so the caller can put a clickable element inside the brackets.
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => <VText>進行中的投資（{downloadType}）</VText>,
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>已結束的投資（{downloadType}）</VText>
  ),
  // Tells the order in which the money is used: sale at the market price, then the loan, then the
  // wallet. If the sale brings 180 and 100 was borrowed, 80 reaches the wallet, before any costs.
  // The coin's name comes first and its code follows in brackets, as in Bitcoin（BTC）.
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `我們會以市價賣出您的 ${coinName}（${coinCurrency}）。如果您向我們借了款，會先償還借款。其餘進入您的錢包。`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      交易永續合約，最高 100 倍槓桿，流動性無限，滑價極低。請前往{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  // The caller supplies the click handler, so no address is kept here. The clickable part is the
  // VText with the primary colour, and {' '} keeps it apart from the Chinese text before it.
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      交易衍生性商品，最高 100 倍槓桿。請前往{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  // A shorter form of derivatives_delta_exchange_inform. Both state the limit of 100 times, so a
  // change of that limit has to be made in both.
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      最高 100 倍槓桿交易，請前往{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: '投資加密貨幣',
  invest_note: '選擇幣別和金額。您可以隨時結束投資。',
  invest_risk: '幣價漲得快，跌得也快。只投資您不急用的閒錢。',
  invest_coin_closed: '暫時關閉',
  invest_coin_unavailable: '目前無法投資此幣別。請選擇其他幣別。',
  invest_other_coin: '選擇其他幣別',
  invest_whose_money: '用誰的錢投資',
  invest_own_money: '只用您自己的錢',
  invest_with_loan: '2 倍：我們再借給您相同金額',
  invest_coins_for: '您買幣的金額',
  // Opens with 即, so it has to follow the statement it explains. Example: 100 USDT of one's own
  // plus 100 borrowed buys BTC at 60,000; a fall of 45% to 33,000 loses 90 of the 200. Pass 33,000
  // USDT as price, 90 USDT as loss and 100 USDT as amount, the reader's own money without the
  // loan.
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `即 1 ${coin} 跌到約 ${price} 時。屆時您投入的 ${amount} 會損失約 ${loss}；如果跌得很快，損失更多。`,
  invest_check: '核對您的投資',
  invest_now: ({ amount }: Values<'amount'>) => `投資 ${amount}`,
  invest_not_started: '您的投資沒有開始。請核對後重試。',

  // Articles about coins
  invest_articles: '大家寫的加密貨幣文章',
  invest_articles_about: ({ coin }: Values<'coin'>) => `關於 ${coin} 的文章`,
  invest_articles_all: '全部文章',
  invest_articles_none: '這裡還沒有文章',
  invest_article_whole: ({ source }: Values<'source'>) => `在 ${source} 閱讀全文`,

  // Starting an investment, and what became of it
  mangage_investments: '您的投資',
  investments_list_empty: '這裡沒有投資。',
  start_investment: '投資',
  starting_amount: '您投資',
  loan_capital: '我們借給您',
  confirm_starting_investment_message: '開始這筆投資？',
  confirm_starting_investment_margin2x_message: '用借來的錢開始這筆投資？價格下跌時，它可能在虧損中結束。',
  investment_created_successfully: '您的投資已建立。',
  investment_waiting_for_deposit: '等待您的錢到位',
  auto_cancel_after: '距離取消還剩：',
  investment_stopped_time: '結束時間',
  investment_aborted_by_user: '您取消了這筆投資。',
  investment_aborted_by_timeout_deposit: '已取消：錢沒有準時到位。',
  investment_aborted_by_cancelled_amm_order: '已取消：無法買到幣。',
  investment_aborted_by_liquidity: '已取消：市場上的幣不足以滿足此金額。',
  investment_nothing_taken: '沒有從您的錢包扣款。',
  take_profit_stop_loss: '結束投資',
  stop_instruction: '結束投資後會怎樣',
  setup_auto_close_current_profit: '目前獲利',
  setup_auto_close_current_loss: '目前虧損',
  investment_auto_close_setup_success: '您的停利停損已儲存。達到其中一個時，我們會結束投資。',
  investment_limits_removed: '您的停利停損已移除，不會再因此結束投資。',
  message_auto_send_csv_via_email_for_open_investments: '我們正在把您進行中的投資寄到您的信箱。',
  message_auto_send_csv_via_email_for_finalized_investments: '我們正在把您已結束的投資寄到您的信箱。',

  // What an investment is worth, and what ends it
  open_investments_list: '進行中',
  finalized_investments_list: '已結束',
  profit: '獲利',
  loss: '虧損',
  investment_status_awaiting: '等待您的錢到位',
  investment_status_starting: '正在買幣',
  investment_status_started: '進行中',
  investment_status_ending: '正在賣幣',
  investment_status_stopped: '已結束',
  investment_status_aborted: '已取消',
  investment_status_rejected: '未通過',
  investment_payout_now: '現在結束，您約得',
  investment_payout_coming: '您將約得',
  investment_paid_out: '您得到了',
  investment_loan_repaid: '借款（已還清）',
  // Promises only an estimate, since the sale happens at the market price of that moment.
  // investment_payout_then is the counterpart for a closing price already named.
  investment_payout_about: ({ amount }: Values<'amount'>) => `您約得 ${amount}，以屆時的市價為準。`,
  investment_price_now: '現價',
  investment_bought_at: '您的買入價',
  investment_closes_take_profit: '獲利結束價',
  investment_closes_stop_loss: '虧損結束價',
  investment_closes_liquidation: '償還借款的結束價',
  // The direction is in the word 低, so pass the size without a minus sign: a fall from 50,000 to
  // 45,000 is 10. The caller chooses between this entry and investment_price_higher.
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `比現在低 ${percentage}%`,
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `比現在高 ${percentage}%`,
  // 屆時 points back to a price or moment mentioned just before, so this line makes no sense alone.
  investment_payout_then: ({ amount }: Values<'amount'>) => `屆時您約得 ${amount}`,
  // States that a falling price does not end the investment, so it can't stand beside
  // investment_closes_for_loan, which says the opposite. The amount is everything that was put in.
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `價格下跌時，這筆投資不會自動結束。如果 ${coin} 變得一文不值，您會損失全部 ${amount}。`,
  // Names a closing price below the current one, and the percentage is measured from the current
  // price: now 50,000 and closing at 45,000 gives 10. Without such a price, investment_no_closing
  // is the matching text.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `跌到 ${price} 時虧損結束，比現在低 ${percentage}%`,
  investment_no_closing: '價格下跌時不會自動結束',
  investment_closes_for_loan: '如果價格跌得太多，我們會結束這筆投資來償還借款。',
  investment_risk: '借款風險',
  liquidity_risk_level_of_low: '低',
  liquidity_risk_level_of_medium: '中',
  liquidity_risk_level_of_high: '高',
  investment_closed_by_take_profit: '已達到您的停利，我們結束了這筆投資。',
  investment_closed_by_stop_loss: '已達到您的停損，我們結束了這筆投資。',
  investment_closed_by_liquidation: '價格跌幅過大，我們賣出了幣來償還借款。如有剩餘，已轉入您的錢包。',
  investment_started_time: '開始時間',
  investment_too_large: '單筆投資金額過大。請減少金額。',
  investment_covered: '您的錢包餘額足夠。投資馬上開始。',
  investment_money_late: '到得太晚的錢會留在您的錢包裡。',
  investment_waits_for_trade: '只要您在時間結束前開始一筆交易，這筆投資就會等它完成。',
  // Written in the user's voice: 我 is the person asking, whereas 我們 elsewhere in this table is the
  // platform.
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `我有關於 ${ref} 的問題。`,
  investment_set_limits: '設定停利停損',
  investment_take_profit: '停利：獲利達到此值時結束',
  investment_stop_loss: '停損：虧損達到此值時結束',
  // Translates a limit into a coin price and a payout. Coins bought for 100 USDT at 50,000 are
  // worth about 110 USDT at 55,000, so those two figures are passed as amount and price.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `即 1 ${coin} 為 ${price} 時。您約得 ${amount}。`,
  investment_limit_positive: '請輸入大於 0 的數，或留空。',
  investment_limit_passed: '價格已經超過此值。請輸入更大的數。',
  // 小於 leaves out the bound itself: with 50 passed, 50 is already too much.
  // investment_limit_passed covers the other end, where the number is too small.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `請輸入小於 ${percentage}% 的數。`,
  // Unlike investment_next_closing, this measures the fall from the purchase price: bought at
  // 50,000 with a fall of 45, the price passed is 27,500. It is shown before /BTC, so it has to
  // bring its own currency.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      如果幣價比您買入時低約 {liquidatedLossPercentage}％，跌到約 <VText bold>{liquidatedPrice}</VText> /{baseCoin}
      ，我們會結束您的投資來償還借款，如有剩餘，會退回您的錢包。
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: '借出您的幣，或抵押借款',
  lending_banner_subtitle: '每秒賺取利息。沒有用作抵押的部分，只要借貸池有餘額，隨時可以取回。',
  lending_asset_list: '幣別',
  asset_name: '幣別',
  lending_apy_header: '年利率',
  borrow: '借入',
  repay: '還款',
  lending_enter_value: '請輸入數量',
  earn_hero_title: '睡覺時也能賺錢',
  earn_hero_text: '享受更高槓桿，無需借款，不會強制平倉',
  // The value is the object of the verb and may be a coin or an amount with its coin: 5 ETH gives
  // 借出 5 ETH. The next three entries follow the same pattern for borrowing, taking back and
  // repaying.
  lending_supply_this: ({ what }: Values<'what'>) => `借出 ${what}`,
  lending_borrow_this: ({ what }: Values<'what'>) => `借入 ${what}`,
  lending_withdraw_this: ({ what }: Values<'what'>) => `取回 ${what}`,
  // Uses 歸還 where the plain label repay has 還款, because 還款 already contains its object and can't
  // take a coin after it.
  lending_repay_this: ({ what }: Values<'what'>) => `歸還 ${what}`,
  lending_insufficient_balance: '可用餘額不足',
  lending_exceed_supply_limit: '超過借貸池可接收的數量',
  lending_exceed_borrow_limit: '超過您可借入的數量',
  lending_exceed_withdraw_limit: '超過您可取回的數量',
  lending_login_to_continue: '登入後繼續',
  lending_borrow_limit: '您最多可借入',
  lending_withdraw_available: '您可取回',
  lending_borrowed: '您的欠款',
  lending_borrowed_coin: '借入的幣',
  lending_collateral_coin: '擔保品',
  lending_no_collateral_title: '您需要先有擔保品',
  lending_no_collateral_description: '把一種幣借給借貸池，然後就能以它抵押借款。',
  lending_balance_less_than_borrowed_amount: '您的可用餘額少於欠款。您可以先還一部分。',
  // For a borrower with none of the coin available. When there is some, but less than the debt,
  // lending_balance_less_than_borrowed_amount suggests paying a part.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `您沒有可用的 ${coin} 來還款。`,
  lending_status_good: '低風險',
  lending_status_normal: '中風險',
  lending_status_high: '高風險',
  lending_other_coin: '選擇其他幣別',
  lending_transaction_reference_id: '編號',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: '您的擔保品距離被賣出還有多遠',
  // A fall brings the sale closer when the coin is collateral, because the collateral is then
  // worth less. lending_risk_can_rise is for a borrowed coin, whose rise makes the debt larger.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `${coin} 再跌多少，您的擔保品就會被賣出`,
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `${coin} 再漲多少，您的擔保品就會被賣出`,
  // Puts the selling price first and the current one second. The wording names no direction, so it
  // reads correctly for a fall as well as a rise.
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `賣出價：${price} · 現在：${now}`,
  lending_risk_can_lose: '您的擔保品再貶值多少就會被賣出',
  lending_risk_sale: '到此賣出',
  lending_risk_now: '現在',
  // Ends without a price: the figure has to be shown right after it. The same holds for
  // lending_risk_price_rises.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `賣出條件：${coin} 跌到`,
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `賣出條件：${coin} 漲到`,
  lending_risk_price_now: ({ price }: Values<'price'>) => `現在：${price}`,
  lending_risk_no_single_price: '目前，單獨一種幣的價格變動不會導致賣出。',
  lending_risk_what_happens: '我們只賣出償還借款所需的部分，其餘仍歸您所有。賣出後無法復原。',
  lending_risk_what_happens_several:
    '我們只賣出償還借款所需的部分，其餘仍歸您所有。賣出後無法復原。每個價格都以其他價格不變為前提。',
  lending_risk_warning: '您的擔保品快要被賣出了。請現在歸還部分借款，或借出更多幣。',
  lending_risk_sold_now: '您的擔保品價值已不足以支撐借款，正在被賣出來償還借款。',
  lending_risk_no_loan: '您在借貸池中沒有欠款，任何價格變動都不會讓您在池中的幣被賣出。',
  lending_risk_no_loan_after: '之後您在借貸池中不再有欠款，任何價格變動都不會讓您在池中的幣被賣出。',
  lending_risk_unknown: '目前缺少部分價格，無法判斷您的擔保品距離被賣出還有多遠。',

  // The pool
  lending_pool_supplied: '已借給借貸池',
  lending_pool_borrowed: '已被借走',
  lending_pool_available: '目前可用',
  lending_pool_coins: '幣別',
  lending_sort_by_rate: '依年利率排序',
  lending_how_to_supply: '如何借出',
  lending_how_to_supply_step_1: '選擇幣別',
  lending_how_to_supply_step_1_text: '清單中您錢包裡有的任何幣別。',
  lending_how_to_supply_step_2: '借給借貸池',
  lending_how_to_supply_step_2_text: '幣離開您的錢包，每秒賺取利息。',
  lending_how_to_supply_step_3: '取回',
  lending_how_to_supply_step_3_text: '借貸池有足夠的這種幣，且您的借款不需要它抵押時，可連同利息一起取回。',
  lending_how_to_borrow: '如何借入',
  lending_how_to_borrow_step_1: '借出一種幣',
  lending_how_to_borrow_step_1_text: '它會成為您的擔保品，並繼續賺取利息。您的借款所需的部分，會留到您還款為止。',
  lending_how_to_borrow_step_2: '抵押借款',
  lending_how_to_borrow_step_2_text: '最多可借擔保品價值的一定比例。每種幣的比例不同。',
  lending_how_to_borrow_step_3: '隨時還款',
  lending_how_to_borrow_step_3_text: '還款之前，利息每秒增加。',
  lending_how_to_borrow_step_3_foot_note:
    '擔保品價值不足以支撐借款時，我們會賣出它來償還借款。您可以看到距離賣出還有多遠。',

  // What somebody has there
  lending_total_supplied: '您借出',
  lending_total_borrowed: '您的欠款',
  lending_average_rate: '您的平均年收益',
  lending_limit_use: '額度使用',
  lending_supply_empty: '您沒有借出任何幣。',
  lending_borrow_empty: '您在借貸池中沒有欠款。',
  lending_supply_assets: '開始借出',
  lending_borrow_assets: '開始借入',
  lending_take_back: '取回',
  // No percent sign is added here, unlike in investment_price_lower, so pass 3.2% and not 3.2.
  lending_rate_earned: ({ percent }: Values<'percent'>) => `您賺取的利息：每年 ${percent}`,
  lending_rate_paid: ({ percent }: Values<'percent'>) => `您支付的利息：每年 ${percent}`,
  lending_interest_earned: ({ amount }: Values<'amount'>) => `累計利息：${amount}`,

  // The form
  lending_amount: '數量',
  lending_choose_coin: '選擇幣別',
  lending_rate_supply: '您每年賺取',
  lending_rate_borrow: '您每年支付',
  lending_utilization: '已使用的借款額度',
  lending_limit_left: '剩餘借款額度',
  lending_pool_room: '借貸池還可接收',
  // For a coin the pool doesn't have at all. lending_supply_closed and lending_borrow_closed say
  // 目前 instead, because there the coin exists and only one action is unavailable for now.
  lending_coin_unknown: ({ coin }: Values<'coin'>) => `借貸池沒有 ${coin}。您無法在這裡借出或借入它。`,
  lending_see_coins: '查看借貸池的幣別',
  lending_supply_closed: ({ coin }: Values<'coin'>) => `目前無法借出 ${coin}。`,
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `目前無法借入 ${coin}。`,
  lending_withdraw_warning: '您有借款。只能取回借款不需要的部分，而且每次取回，都會讓擔保品離被賣出更近。',
  // Concerns what can be taken out of the pool, while lending_pool_full concerns what can still be
  // put in. Both need the coin in the amount, such as 12 ETH.
  lending_pool_short: ({ amount }: Values<'amount'>) => `借貸池目前只有 ${amount}。`,
  lending_pool_full: ({ amount }: Values<'amount'>) => `借貸池目前只能再接收 ${amount}。`,
  // Tells the user that there is no debt in this coin; debts in other coins may remain, so it
  // doesn't say that everything is repaid.
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `您沒有欠 ${coin}。`,
  lending_repay_with: '還款來源',
  lending_repay_from_wallet: '您的錢包',
  lending_repay_from_collateral: '您的擔保品',
  lending_repay_note: '包含接下來兩分鐘的利息。多出的部分會留在您的錢包裡。',
  lending_collateral_note: '以市價估算，含手續費。我們只賣出償還借款所需的部分。',
  lending_collateral_too_much: '您的擔保品少於此數量。',
  lending_collateral_none: '目前無法賣出此數量。請換個數量，或用錢包還款。',
  lending_after_supply: '幣會離開您的錢包。借貸池有足夠的這種幣時，您可以取回。',
  lending_request_pending: '您的請求正在等待處理。',
  lending_request_processing: '您的請求正在執行。',
  lending_request_processed: '已完成。',
  lending_request_cancelled: '已取消：借貸池已無法完成此操作。您的錢沒有變動。',
  lending_request_details: '查看詳情',

  // Its requests
  lending_transactions_empty: '這裡還沒有內容。借出或借入幣後，會顯示在這裡。',
  lending_transaction_status_pending: '等待中',
  lending_transaction_status_processing: '進行中',
  lending_transaction_status_processed: '已完成',
  lending_transaction_status_cancelled: '已取消',
  lending_type_supply: '已借出',
  lending_type_borrow: '已借入',
  lending_type_withdraw: '已取回',
  lending_type_repay: '已還款',
  lending_type_liquidation: '賣出擔保品',
  lending_detail_amount: '申請數量',
  lending_detail_processed: '已執行',
  lending_detail_fee: '手續費',
  lending_detail_ltv: '最多可借其價值的',
  lending_detail_sold: '被賣出的擔保品',
  lending_detail_price: '價格',
  lending_detail_time: '時間',
  lending_detail_liquidation: '您的擔保品價值已不足以支撐借款，我們賣出了一部分來償還借款。',
  lending_detail_liquidation_all: '您的擔保品價值已不足以支撐借款，我們賣出了全部擔保品來償還借款。',

  // Funds
  deposit_to_fund_success: '您的資金正在轉入基金。',
  withdraw_from_fund_success: '您的資金正在從基金轉出。',
  transactions_history: '轉入和轉出',
  Maximum: '最高',
  fund_you_have: '您有',
  fund_assets: '基金資產',
  fund_shares: '份額',
  fund_management_fee: '每日管理費',
  fund_performance_fee: '績效費',
  fund_can_lose: '基金也可能虧損。您取回的可能少於投入的。',
  fund_full: '此基金目前已滿。',
  fund_page: '進一步了解此基金',
  fund_rebalances: '再平衡紀錄',
  fund_deposits: '轉入',
  fund_withdrawals: '轉出',
  fund_put_in: '轉入',
  fund_take_out: '轉出',
  // The fund's name is bold and the amount is not, so the amount should come with its coin already
  // attached.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      請確認您要把 {amount} 轉入 <VText bold>{fund}</VText>
    </VText>
  ),
  // Not a copy of the deposit text with one word changed: 從 goes before the fund and 轉出 after it,
  // so the closing text has to stay behind the bold name.
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      請確認您要把 {amount} 從 <VText bold>{fund}</VText> 轉出
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: '未還清的借款',
  fixed_lending_borrow_amount: '您借入',
  fixed_lending_collateral_amount: '您的擔保品',
  fixed_lending_collateral: '擔保品',
  fixed_lending_total_debt: '欠款總額',
  fixed_lending_borrowed: '已借入',
  fixed_lending_was_sold_at: '擔保品賣出價',
  // Both ends belong to the allowed range, and each brings its own unit if it needs one: 0.1 BTC
  // and 2 BTC give 0.1 BTC 至 2 BTC.
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `${least} 至 ${most}`,
  fixed_lending_term: '借多少天',
  fixed_lending_rate: '年利率',
  fixed_lending_interest: '這筆借款的利息',
  fixed_lending_due: '還款截止',
  fixed_lending_time_left: '剩餘時間',
  fixed_lending_late: '到期未還的部分，我們會從您的擔保品中扣除。',
  // Same wording as lending_borrow_this, but for loans with a fixed time, so the two can be
  // reworded separately.
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `借入 ${amount}`,
  fixed_lending_risk: '擔保品何時被賣出',
  fixed_lending_risk_explained:
    '當擔保品價格跌到這裡顯示的價格，或借款沒有準時歸還時，我們會賣出擔保品。我們只賣出償還欠款所需的部分。如有剩餘，會退回您的錢包。',
  fixed_lending_near_sale: '您的擔保品快要被賣出了。請現在歸還部分借款，或追加擔保品。',
  // One form serves every count, since Chinese has no plural here: 1 gives 1 天 and 30 gives 30 天.
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} 天`,
  fixed_lending_created: '借款已到您的錢包。',
  fixed_lending_collateral_added: '您的借款已追加擔保品。',
  fixed_lending_repaid: '這筆借款已還清。您的擔保品已退回錢包。',
  fixed_lending_liquidated: '這筆借款已結束：我們賣出了擔保品來還款。如有剩餘，已轉入您的錢包。',
  fixed_lending_payment_arrived: '您的還款已入帳。',
};
