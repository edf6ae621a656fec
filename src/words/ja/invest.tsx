/*
 * Supplies the Japanese wording for investing in coins, the lending pool, funds and fixed-term
 * loans. Fixed labels are strings, and functions typed with Values return strings built from
 * ready-made text. Functions typed with Nodes, or taking an onClick handler, return markup so that
 * figures can be bold and names clickable inside the sentence. Amounts, prices and percentages are
 * inserted as passed, without formatting or calculation, so callers must supply them in display
 * form and follow each entry's choice of whether the unit or sign is already in the text.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `${coinName}に投資します`,
  // The amount is what is still missing, not the price of the investment: with 100 USDT needed and
  // 70 at hand, the caller passes '30 USDT'. The unit has to be included, since the sentence adds
  // none.
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `この投資を始めるには、あと${formattedAmount}必要です。`,
  // The percent sign is already in the text, so the argument is the bare number. It is the
  // approximate fall in the coin's price at which the investment is closed to repay the loan.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        コインの価格が約 <VText bold>{liquidatedLossPercentage}％</VText>{' '}
        下がると、ローンを返済するために投資を終了し、残りがあればウォレットに戻します。
      </VText>
    </VText>
  ),
  // USDT is written into the sentence after originalUsdtAmount, so that argument must be a figure
  // without a currency. coinAmount is likewise separate from coinName, which lets the figures be
  // bold while the names stay plain.
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        自動終了の設定：<VText bold>{coinAmount}</VText> {coinName}（投資額 <VText bold>{originalUsdtAmount}</VText>{' '}
        USDT）
      </P>
    </VText>
  ),
  // The format name sits in the middle of the sentence, before で, so it is passed in as an element
  // instead of being appended by the caller. 'CSV' gives '進行中の投資をCSVでダウンロード'.
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>進行中の投資を{downloadType}でダウンロード</VText>
  ),
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>終了した投資を{downloadType}でダウンロード</VText>
  ),
  // The coin is named twice, first by name and then by code in brackets, for example
  // 'Bitcoin（BTC）'. Swapping the two arguments would still compile if both are strings, so their
  // order has to be checked by eye.
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `${coinName}（${coinCurrency}）を市場価格で売却します。Vantorixからの借り入れがある場合は、先に返済します。残りはウォレットに入ります。`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      最大100倍のレバレッジ、無制限の流動性、ごくわずかな価格のずれで、無期限先物を取引できます。
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>{' '}
      へ
    </VText>
  ),
  // The argument type is spelled out because it is a handler to call, not a value to show. The
  // clickable name is part of the translation since Japanese needs the particle へ after it; the
  // caller supplies just what happens on a click.
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      最大100倍のレバレッジでデリバティブを取引できます。
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>{' '}
      へ
    </VText>
  ),
  // The name opens this sentence, whereas in derivatives_delta_exchange_inform it comes near the
  // end. Keeping the clickable element inside the entry allows that difference without the caller
  // knowing about word order.
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>{' '}
      では、最大100倍のレバレッジで取引できます
    </VText>
  ),

  // Choosing a coin
  invest_title: 'コインに投資',
  invest_note: 'コインと金額を選んでください。投資はいつでも終了できます。',
  invest_risk: 'コインは、上がるのと同じ速さで下がることがあります。なくなっても困らないお金だけを投資してください。',
  invest_coin_closed: '現在受付停止中',
  invest_coin_unavailable: '現在、このコインには投資できません。別のコインを選んでください。',
  invest_other_coin: '別のコインを選ぶ',
  invest_whose_money: '投資に使うお金',
  invest_own_money: '自己資金のみ',
  invest_with_loan: '2倍：同じ額をVantorixから借りる',
  invest_coins_for: 'コインの購入額',
  // The four values describe one scenario: when 1 coin costs about price, about loss is gone out
  // of amount. For example, coin 'BTC', price '30,000 USDT', loss '50 USDT' and amount '100 USDT'
  // say that half the stake is lost at that price. The figures must come from the same
  // calculation, because nothing here checks them against one another.
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `これは、1 ${coin}が約${price}になったときです。その場合、${amount}のうち約${loss}を失います。価格が急に下がると、損失はさらに大きくなります。`,
  invest_check: '投資内容の確認',
  invest_now: ({ amount }: Values<'amount'>) => `${amount}を投資`,
  invest_not_started: '投資は始まりませんでした。確認して、もう一度お試しください。',

  // Articles about coins
  invest_articles: 'コインについての記事',
  invest_articles_about: ({ coin }: Values<'coin'>) => `${coin}についての記事`,
  invest_articles_all: 'すべての記事',
  invest_articles_none: 'ここにはまだ記事がありません',
  invest_article_whole: ({ source }: Values<'source'>) => `全文は${source}で読めます`,

  // Starting an investment, and what became of it
  mangage_investments: '自分の投資',
  investments_list_empty: 'ここに投資はありません。',
  start_investment: '投資する',
  starting_amount: '投資する額',
  loan_capital: 'Vantorixが貸す額',
  confirm_starting_investment_message: 'この投資を始めますか？',
  confirm_starting_investment_margin2x_message:
    '借りたお金も使って投資を始めますか？価格が下がると、損失が出た状態で終了することがあります。',
  investment_created_successfully: '投資を作成しました。',
  investment_waiting_for_deposit: '入金を待っています',
  auto_cancel_after: 'キャンセルまでの残り時間：',
  investment_stopped_time: '終了',
  investment_aborted_by_user: 'この投資をキャンセルしました。',
  investment_aborted_by_timeout_deposit: 'キャンセル：時間内にお金が届きませんでした。',
  investment_aborted_by_cancelled_amm_order: 'キャンセル：コインを購入できませんでした。',
  investment_aborted_by_liquidity: 'キャンセル：この金額に対して、市場のコインが足りませんでした。',
  investment_nothing_taken: 'ウォレットからは何も引き落とされていません。',
  take_profit_stop_loss: '投資を終了',
  stop_instruction: '終了するとどうなるか',
  setup_auto_close_current_profit: '現在の利益',
  setup_auto_close_current_loss: '現在の損失',
  investment_auto_close_setup_success: '設定を保存しました。いずれかに達すると、投資を終了します。',
  investment_limits_removed: '設定を解除しました。この投資が自動で終了することはなくなりました。',
  message_auto_send_csv_via_email_for_open_investments: '進行中の投資の一覧を、メールでお送りしています。',
  message_auto_send_csv_via_email_for_finalized_investments: '終了した投資の一覧を、メールでお送りしています。',

  // What an investment is worth, and what ends it
  open_investments_list: '進行中',
  finalized_investments_list: '終了',
  profit: '利益',
  loss: '損失',
  investment_status_awaiting: '入金を待っています',
  investment_status_starting: 'コインを購入中',
  investment_status_started: '進行中',
  investment_status_ending: 'コインを売却中',
  investment_status_stopped: '終了',
  investment_status_aborted: 'キャンセル済み',
  investment_status_rejected: '受け付けられませんでした',
  investment_payout_now: '今終了した場合の受取額（約）',
  investment_payout_coming: '受け取る額（約）',
  investment_paid_out: '受け取った額',
  investment_loan_repaid: 'ローン（返済済み）',
  // The text calls the figure approximate (約) and says it depends on the market price at the time,
  // so an estimate belongs here. For a settled sum there is investment_paid_out.
  investment_payout_about: ({ amount }: Values<'amount'>) =>
    `受取額は約${amount}です。その時点の市場価格によって変わります。`,
  investment_price_now: '現在の価格',
  investment_bought_at: '購入時の価格',
  investment_closes_take_profit: '利益を確定して終了する価格',
  investment_closes_stop_loss: '損失を確定して終了する価格',
  investment_closes_liquidation: 'ローン返済のため終了する価格',
  // The direction is carried by the word 下, and by 上 in the next entry, so the percentage must be
  // passed without a minus sign. A price 12% under the current one uses this entry with 12, giving
  // '現在より12%下'; passing -12 would state the direction twice.
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `現在より${percentage}%下`,
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `現在より${percentage}%上`,
  investment_payout_then: ({ amount }: Values<'amount'>) => `その場合の受取額は約${amount}です`,
  // This describes an investment that no fall in price closes automatically, so the amount has to
  // be the entire sum at risk. Where a lower closing price does exist, investment_next_closing is
  // the matching text.
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `価格が下がっても、この投資は自動で終了しません。${coin}の価値がなくなると、${amount}をすべて失います。`,
  // The wording is fixed to 下, so it fits a closing price below the current one. Both arguments
  // describe the same point: with the coin at 200 and closing at 150, the price is 150 and the
  // percentage 25.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `損失を確定して終了する価格：${price}（現在より${percentage}%下）`,
  investment_no_closing: '価格が下がっても自動で終了しません',
  investment_closes_for_loan: '価格が下がりすぎると、ローンを返済するためにこの投資を終了します。',
  investment_risk: 'ローンのリスク',
  liquidity_risk_level_of_low: '低い',
  liquidity_risk_level_of_medium: '中程度',
  liquidity_risk_level_of_high: '高い',
  investment_closed_by_take_profit: '利益確定の設定に達したため、この投資を終了しました。',
  investment_closed_by_stop_loss: '損切りの設定に達したため、この投資を終了しました。',
  investment_closed_by_liquidation:
    '価格が大きく下がったため、ローンを返済するためにコインを売却しました。残りがあれば、ウォレットに戻りました。',
  investment_started_time: '開始',
  investment_too_large: '1回の投資には多すぎます。金額を減らしてください。',
  investment_covered: 'ウォレットの残高は足りています。まもなく投資が始まります。',
  investment_money_late: '遅れて届いたお金は、ウォレットに残ります。',
  investment_waits_for_trade: '時間切れになる前に取引を開始すれば、その取引が終わるまで投資の開始をお待ちします。',
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `${ref}について質問があります。`,
  investment_set_limits: '自動終了を設定',
  investment_take_profit: '利益確定：利益が次に達したら終了',
  investment_stop_loss: '損切り：損失が次に達したら終了',
  // This turns a profit or loss limit into the coin price at which it is reached, together with
  // the payout expected there. Price and amount are therefore different quantities: the first is
  // for 1 coin, the second for the whole investment.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `1 ${coin}が${price}になったときです。受取額は約${amount}です。`,
  investment_limit_positive: '0より大きい数を入力するか、空欄のままにしてください。',
  investment_limit_passed: '価格はすでにこれを過ぎています。もっと大きい数を入力してください。',
  // 未満 excludes the figure itself, so passing 50 tells the user that 50 is already too much and 49
  // is acceptable. The value must be the first one refused, not the last one allowed.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `${percentage}%未満を入力してください。`,
  // The percentage is measured from the purchase price, not from the current price. A coin bought
  // at 100 with a percentage of 45 goes with a price of 55. Both are passed in separately, so they
  // have to be worked out from the same purchase price to agree.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      1 {baseCoin}が約 <VText bold>{liquidatedPrice}</VText>（購入時より約{liquidatedLossPercentage}
      ％低い価格）まで下がると、ローンを返済するために投資を終了し、残りがあればウォレットに戻します。
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'コインを貸す、コインを担保に借りる',
  lending_banner_subtitle:
    '利息は毎秒増えます。ローンの担保になっていない分は、プールに残高があればいつでも引き出せます。',
  lending_asset_list: 'コイン',
  asset_name: 'コイン',
  lending_apy_header: '年率',
  borrow: '借りる',
  repay: '返済',
  lending_enter_value: '数量を入力してください',
  earn_hero_title: '眠っている間もお金を増やす',
  earn_hero_text: '高いレバレッジを、ローンなし、強制決済なしで',
  // The argument can be a coin or an amount with its coin, since the grammar holds for both:
  // 'USDTを貸す' and '10 USDTを貸す'. The same is true of the borrow, withdraw and repay entries that
  // follow.
  lending_supply_this: ({ what }: Values<'what'>) => `${what}を貸す`,
  lending_borrow_this: ({ what }: Values<'what'>) => `${what}を借りる`,
  lending_withdraw_this: ({ what }: Values<'what'>) => `${what}を引き出す`,
  lending_repay_this: ({ what }: Values<'what'>) => `${what}を返済`,
  lending_insufficient_balance: '利用可能な残高が足りません',
  lending_exceed_supply_limit: 'プールが受け付ける量を超えています',
  lending_exceed_borrow_limit: '借りられる量を超えています',
  lending_exceed_withdraw_limit: '引き出せる量を超えています',
  lending_login_to_continue: '続けるにはログイン',
  lending_borrow_limit: '借りられる上限',
  lending_withdraw_available: '引き出せる量',
  lending_borrowed: '借入残高',
  lending_borrowed_coin: '借りたコイン',
  lending_collateral_coin: '担保',
  lending_no_collateral_title: '先に担保が必要です',
  lending_no_collateral_description: 'コインをプールに貸すと、それを担保に借りられます。',
  lending_balance_less_than_borrowed_amount: '利用可能な残高が借入残高より少なくなっています。一部を返済できます。',
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `返済に利用可能な${coin}がありません。`,
  lending_status_good: 'リスク：低い',
  lending_status_normal: 'リスク：中程度',
  lending_status_high: 'リスク：高い',
  lending_other_coin: '別のコインを選ぶ',
  lending_transaction_reference_id: '番号',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: '担保が売却されるまでの余裕',
  // A falling price endangers a loan through the coin that was lent as collateral, because its
  // value shrinks against the debt.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `担保が売却されるまでの${coin}の値下がり幅`,
  // A rising price works the other way, through the borrowed coin: the debt grows in value while
  // the collateral does not. The coin passed here is therefore one that is owed, and mixing up the
  // two entries would reverse the warning.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `担保が売却されるまでの${coin}の値上がり幅`,
  // The selling price comes first and the current price second. The labels are fixed, so exchanged
  // arguments would produce a believable but false statement.
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `売却される価格：${price} · 現在：${now}`,
  lending_risk_can_lose: '担保が売却されるまでに、その価値が減ってもよい幅',
  lending_risk_sale: 'ここで売却',
  lending_risk_now: '現在',
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `${coin}がこの価格まで下がると売却`,
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `${coin}がこの価格まで上がると売却`,
  lending_risk_price_now: ({ price }: Values<'price'>) => `現在：${price}`,
  lending_risk_no_single_price: '現在、一つのコインの価格だけで売却になることはありません。',
  lending_risk_what_happens: '売却するのはローンの返済に必要な分だけで、残りはお客様のものです。売却は取り消せません。',
  lending_risk_what_happens_several:
    '売却するのはローンの返済に必要な分だけで、残りはお客様のものです。売却は取り消せません。どの価格も、ほかの価格が変わらない場合のものです。',
  lending_risk_warning: '担保の売却が近づいています。今すぐローンの一部を返済するか、コインをさらに貸してください。',
  lending_risk_sold_now: '担保の価値がローンに対して足りなくなりました。ローンを返済するために、担保を売却しています。',
  lending_risk_no_loan:
    '貸付プールからの借り入れはありません。価格が動いても、プール内のコインを失うことはありません。',
  lending_risk_no_loan_after:
    '貸付プールからの借り入れがなくなり、価格が動いてもプール内のコインを失うことはなくなります。',
  lending_risk_unknown: '現在、一部の価格がわからないため、担保の売却までの余裕を表示できません。',

  // The pool
  lending_pool_supplied: 'プールへの貸付総額',
  lending_pool_borrowed: 'プールからの借入総額',
  lending_pool_available: '現在利用できる量',
  lending_pool_coins: 'コイン',
  lending_sort_by_rate: '年率で並べ替え',
  lending_how_to_supply: '貸すしくみ',
  lending_how_to_supply_step_1: 'コインを選ぶ',
  lending_how_to_supply_step_1_text: '一覧にあり、ウォレットに残高があるコインなら、どれでも貸せます。',
  lending_how_to_supply_step_2: 'プールに貸す',
  lending_how_to_supply_step_2_text: 'コインはウォレットを離れ、毎秒利息が付きます。',
  lending_how_to_supply_step_3: '引き出す',
  lending_how_to_supply_step_3_text:
    'プールに十分なコインがあり、ご自身のローンの担保でなければ、利息と一緒に引き出せます。',
  lending_how_to_borrow: '借りるしくみ',
  lending_how_to_borrow_step_1: 'コインを貸す',
  lending_how_to_borrow_step_1_text:
    '貸したコインが担保になり、利息も付き続けます。ローンに必要な分は、返済するまで引き出せません。',
  lending_how_to_borrow_step_2: 'それを担保に借りる',
  lending_how_to_borrow_step_2_text: '担保の価値の一部まで借りられます。割合はコインによって異なります。',
  lending_how_to_borrow_step_3: '好きなときに返済',
  lending_how_to_borrow_step_3_text: '返済するまで、利息は毎秒増えます。',
  lending_how_to_borrow_step_3_foot_note:
    '担保の価値がローンに対して足りなくなると、ローンを返済するために担保を売却します。どのくらい近づいているかは確認できます。',

  // What somebody has there
  lending_total_supplied: '貸している額',
  lending_total_borrowed: '借入残高',
  lending_average_rate: '平均の年間収益率',
  lending_limit_use: '限度額の使用率',
  lending_supply_empty: '貸しているコインはありません。',
  lending_borrow_empty: '貸付プールからの借り入れはありません。',
  lending_supply_assets: 'コインを貸す',
  lending_borrow_assets: 'コインを借りる',
  lending_take_back: '引き出す',
  // No percent sign is added here, unlike in investment_price_lower, so the argument must bring
  // its own: '5%' gives '受け取る利息：年5%'. lending_rate_paid follows the same rule.
  lending_rate_earned: ({ percent }: Values<'percent'>) => `受け取る利息：年${percent}`,
  lending_rate_paid: ({ percent }: Values<'percent'>) => `支払う利息：年${percent}`,
  lending_interest_earned: ({ amount }: Values<'amount'>) => `これまでの利息：${amount}`,

  // The form
  lending_amount: '数量',
  lending_choose_coin: 'コインを選択',
  lending_rate_supply: '受け取る年率',
  lending_rate_borrow: '支払う年率',
  lending_utilization: '借入限度額の使用率',
  lending_limit_left: '借入限度額の残り',
  lending_pool_room: 'プールの空き',
  // This is for a coin the pool does not handle at all, so it rules out both lending and
  // borrowing. The two closed messages below concern a coin whose lending or borrowing is stopped
  // for now, one direction at a time.
  lending_coin_unknown: ({ coin }: Values<'coin'>) =>
    `プールは${coin}を扱っていません。ここでは貸すことも借りることもできません。`,
  lending_see_coins: 'プールのコインを見る',
  lending_supply_closed: ({ coin }: Values<'coin'>) => `現在、${coin}の貸し付けは受付を停止しています。`,
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `現在、${coin}の借り入れは受付を停止しています。`,
  lending_withdraw_warning:
    'ローンがあります。引き出せるのは担保に使っていない分だけで、引き出すたびに担保の売却が近づきます。',
  // This amount is what the pool currently holds, which limits taking coins out.
  lending_pool_short: ({ amount }: Values<'amount'>) => `現在、プールには${amount}しかありません。`,
  // This amount is the room left, not the pool's total limit: with a limit of 1,000 and 900
  // already supplied, pass 100 with its coin.
  lending_pool_full: ({ amount }: Values<'amount'>) => `現在、プールが受け付けるのはあと${amount}だけです。`,
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `${coin}の借り入れはありません。`,
  lending_repay_with: '返済に使うもの',
  lending_repay_from_wallet: 'ウォレット',
  lending_repay_from_collateral: '担保',
  lending_repay_note: '今後2分間の利息を含みます。余った分はウォレットに残ります。',
  lending_collateral_note: '市場価格による概算で、手数料込みです。売却するのは、ローンの返済に必要な分までです。',
  lending_collateral_too_much: '担保がこの量より少なくなっています。',
  lending_collateral_none: '現在、この量は売却できません。別の量を試すか、ウォレットから返済してください。',
  lending_after_supply: 'コインはウォレットを離れます。プールに十分なコインがあるときに引き出せます。',
  lending_request_pending: '申請は待機中です。',
  lending_request_processing: '申請を実行しています。',
  lending_request_processed: '完了しました。',
  lending_request_cancelled: 'キャンセル：プールで実行できなくなりました。お金は元の場所にあります。',
  lending_request_details: '詳細を見る',

  // Its requests
  lending_transactions_empty: 'まだ何もありません。コインを貸すか借りると、ここに表示されます。',
  lending_transaction_status_pending: '待機中',
  lending_transaction_status_processing: '進行中',
  lending_transaction_status_processed: '完了',
  lending_transaction_status_cancelled: 'キャンセル済み',
  lending_type_supply: '貸し付け',
  lending_type_borrow: '借り入れ',
  lending_type_withdraw: '引き出し',
  lending_type_repay: '返済',
  lending_type_liquidation: '担保の売却',
  lending_detail_amount: '申請した量',
  lending_detail_processed: '実行した量',
  lending_detail_fee: '手数料',
  lending_detail_ltv: '担保価値に対して借りられる上限',
  lending_detail_sold: '売却した担保',
  lending_detail_price: '価格',
  lending_detail_time: '時刻',
  lending_detail_liquidation: '担保の価値がローンに対して足りなくなったため、一部を売却してローンを返済しました。',
  lending_detail_liquidation_all:
    '担保の価値がローンに対して足りなくなったため、ローンを返済するためにすべて売却しました。',

  // Funds
  deposit_to_fund_success: 'ファンドへの入金を処理しています。',
  withdraw_from_fund_success: 'ファンドからの出金を処理しています。',
  transactions_history: '入金と出金',
  Maximum: '最大',
  fund_you_have: '保有額',
  fund_assets: 'ファンドの資産',
  fund_shares: '口数',
  fund_management_fee: '1日の管理手数料',
  fund_performance_fee: '収益に対する手数料',
  fund_can_lose: 'ファンドの価値は下がることもあります。戻る額が、入れた額より少なくなることがあります。',
  fund_full: 'このファンドは現在、満員です。',
  fund_page: 'このファンドについて詳しく',
  fund_rebalances: '資産配分の見直し履歴',
  fund_deposits: '入金',
  fund_withdrawals: '出金',
  fund_put_in: '入金',
  fund_take_out: '出金',
  // The amount must include its currency, because the sentence goes straight from it to the
  // particle を. Only the fund name is made bold here; an amount that should stand out has to
  // arrive already styled, which a Nodes argument permits.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      <VText bold>{fund}</VText> に{amount}を入金します。よろしければ確定してください
    </VText>
  ),
  // The particle から after the fund marks it as the source, where the deposit text uses に for the
  // destination. The two entries take the same arguments, so choosing the wrong one would compile
  // and state the opposite movement of money.
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      <VText bold>{fund}</VText> から{amount}を出金します。よろしければ確定してください
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: '返済中のローン',
  fixed_lending_borrow_amount: '借りる額',
  fixed_lending_collateral_amount: '担保にする額',
  fixed_lending_collateral: '担保',
  fixed_lending_total_debt: '借入残高の合計',
  fixed_lending_borrowed: '借りた額',
  fixed_lending_was_sold_at: '担保が売却された価格',
  // Both ends need their unit, and から…まで includes them: '10 USDT' and '500 USDT' give '10
  // USDTから500 USDTまで'.
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `${least}から${most}まで`,
  fixed_lending_term: '期間（日数）',
  fixed_lending_rate: '年利',
  fixed_lending_interest: 'このローンの利息',
  fixed_lending_due: '返済期限',
  fixed_lending_time_left: '残り時間',
  fixed_lending_late: '期限までに返済されない分は、担保から差し引きます。',
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `${amount}を借りる`,
  fixed_lending_risk: '担保が売却されるとき',
  fixed_lending_risk_explained:
    '担保の価格がここに表示された価格まで下がるか、ローンが期限までに返済されないと、担保を売却します。売却するのは返済に必要な分だけです。残りがあれば、ウォレットに戻ります。',
  fixed_lending_near_sale: '担保の売却が近づいています。今すぐローンの一部を返済するか、担保を追加してください。',
  // One form covers every count, since Japanese does not change the word for a plural: 1 gives
  // '1日' and 30 gives '30日'.
  fixed_lending_days: ({ count }: Values<'count'>) => `${count}日`,
  fixed_lending_created: '借りた額がウォレットに入りました。',
  fixed_lending_collateral_added: 'ローンの担保を追加しました。',
  fixed_lending_repaid: 'このローンは返済されました。担保はウォレットに戻りました。',
  fixed_lending_liquidated:
    'このローンは終了しました。返済のために担保を売却しました。残りがあれば、ウォレットに戻りました。',
  fixed_lending_payment_arrived: '返済を受け取りました。',
};
