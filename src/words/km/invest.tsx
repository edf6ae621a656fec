/*
 * Supplies the Khmer wording for investing in coins, lending and borrowing in the pool, funds and
 * fixed-time loans. Plain strings are read directly; function entries fit amounts, prices and coin
 * names into a sentence, returning a string or, where bold type, a click or a node is needed,
 * markup. The prices, limits and payouts they mention are worked out by the caller, and nothing
 * here checks that they agree with one another. Several entries describe the same event from
 * different sides, such as a forced sale seen before, during and after it, so a change in the
 * rules usually touches more than one text.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

/**
 * Two habits for percentages live side by side. Arguments called percentage or
 * liquidatedLossPercentage get their % sign from the text, so pass 25. Those called percent, in
 * the lending rates, are inserted without a sign, so pass "4.2%". Arguments called amount or price
 * get no unit from the text either and need to carry their own currency.
 */
export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `អ្នកកំពុងវិនិយោគលើ ${coinName}`,
  // Takes the missing part, not the full price of the investment: with 100 needed and 88 in the
  // wallet, pass 12. The key mentions USDT but the text names no currency, so the formatted amount
  // must include it.
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `អ្នកនៅខ្វះ ${formattedAmount} ដើម្បីចាប់ផ្ដើមការវិនិយោគនេះ។`,
  // The sentence already says that the price falls, so pass the drop as a positive number: 45, not
  // -45. liquidity_risk_explanation tells the same rule and adds the price at which it happens.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        បើតម្លៃកាក់ធ្លាក់ប្រហែល <VText bold>{liquidatedLossPercentage}%</VText>យើងនឹងបិទការវិនិយោគរបស់អ្នក ដើម្បីសងកម្ចី
        ហើយប្រគល់អ្វីដែលនៅសល់ទៅកាបូបរបស់អ្នកវិញ។
      </VText>
    </VText>
  ),
  // USDT is written after the last value, so originalUsdtAmount has to be a bare number, while the
  // coin amount gets its unit from coinName. With 0.5, ETH and 1000 the sentence speaks of 0.5 ETH
  // from an investment of 1000 USDT. The explicit {' '} keeps the space before the bold amount,
  // which JSX would otherwise drop at the line break.
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        អ្នកកំពុងកំណត់ការបិទដោយស្វ័យប្រវត្តិ សម្រាប់ <VText bold>{coinAmount}</VText> {coinName} ដែលជាការវិនិយោគ{' '}
        <VText bold>{originalUsdtAmount}</VText> USDT
      </P>
    </VText>
  ),
  // The type ends the sentence as a node, so markup fits there as well as a plain word such as
  // CSV.
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>ការវិនិយោគដែលនៅបើក ជា {downloadType}</VText>
  ),
  // Counterpart of download_open_investments for closed investments. Each has its whole sentence,
  // so a translator can reorder one without disturbing the other.
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>ការវិនិយោគដែលបានបិទ ជា {downloadType}</VText>
  ),
  // Tells the order of settlement: sell at the market price, repay the loan, then pay out the
  // rest. If the sale brings 1500 and the loan was 1000, 500 reaches the wallet. The loan is
  // mentioned with an "if", so the text also suits an investment made without one.
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `យើងនឹងលក់ ${coinName} (${coinCurrency}) របស់អ្នកតាមតម្លៃទីផ្សារ។ បើយើងបានឱ្យអ្នកខ្ចីប្រាក់ យើងសងកម្ចីនោះជាមុន។ អ្វីដែលនៅសល់ចូលកាបូបរបស់អ្នក។`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      ជួញដូរកិច្ចសន្យាអនាគតគ្មានកាលកំណត់ ដោយមានអានុភាពរហូតដល់ 100 ដង សន្ទនីយភាពគ្មានដែនកំណត់ ហើយគម្លាតតម្លៃពេលជួញដូរតិចតួចណាស់។ ទៅកាន់{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  // The handler sits on the inner VText, so a click counts on the exchange's name and not on the
  // sentence around it. Where the click leads is up to the caller. The argument is typed by hand
  // because it is a function to run, not a value to show.
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      ជួញដូរឧបករណ៍និស្សន្ទ ដោយមានអានុភាពរហូតដល់ 100 ដង។ ទៅកាន់{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  // Shares its click arrangement with derivatives_delta_exchange_inform but has its own sentence,
  // so a changed leverage figure must be edited in both.
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      អ្នកអាចជួញដូរដោយមានអានុភាពរហូតដល់ 100 ដង នៅលើ{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: 'វិនិយោគលើកាក់',
  invest_note: 'ជ្រើសរើសកាក់ និងចំនួន។ អ្នកអាចបិទការវិនិយោគរបស់អ្នកបានគ្រប់ពេល។',
  invest_risk: 'កាក់អាចចុះថ្លៃលឿនដូចពេលវាឡើង។ សូមវិនិយោគតែប្រាក់ទំនេរប៉ុណ្ណោះ។',
  invest_coin_closed: 'បិទជាបណ្ដោះអាសន្ន',
  invest_coin_unavailable: 'ឥឡូវអ្នកមិនអាចវិនិយោគលើកាក់នេះបានទេ។ សូមជ្រើសរើសកាក់ផ្សេង។',
  invest_other_coin: 'ជ្រើសរើសកាក់ផ្សេង',
  invest_whose_money: 'វិនិយោគដោយប្រាក់របស់អ្នកណា',
  invest_own_money: 'តែប្រាក់របស់អ្នកផ្ទាល់',
  invest_with_loan: '2 ដង៖ យើងឱ្យអ្នកខ្ចីចំនួនដូចគ្នាបន្ថែម',
  invest_coins_for: 'ចំណាយទិញកាក់',
  // Begins with "that is when", so it needs a sentence before it that names the fall in price. The
  // amount is the user's own money, without the loan. Say 100 of their own and 100 borrowed buy 10
  // coins at 20: at a price of 11 the coins bring 110, the loan takes 100, and 10 is left. Fees
  // aside, the loss is then 90 out of 100.
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `នោះគឺពេលដែល 1 ${coin} មានតម្លៃប្រហែល ${price}។ ពេលនោះអ្នកខាតប្រហែល ${loss} ក្នុងចំណោម ${amount} របស់អ្នក ហើយអាចខាតច្រើនជាងនេះ បើតម្លៃធ្លាក់លឿន។`,
  invest_check: 'ពិនិត្យការវិនិយោគរបស់អ្នក',
  invest_now: ({ amount }: Values<'amount'>) => `វិនិយោគ ${amount}`,
  invest_not_started: 'ការវិនិយោគរបស់អ្នកមិនបានចាប់ផ្ដើមទេ។ សូមពិនិត្យ រួចព្យាយាមម្ដងទៀត។',

  // Articles about coins
  invest_articles: 'អ្វីដែលអ្នកដទៃសរសេរអំពីកាក់',
  // Names one coin; invest_articles_all is the wording when no coin has been picked.
  invest_articles_about: ({ coin }: Values<'coin'>) => `អត្ថបទអំពី ${coin}`,
  invest_articles_all: 'អត្ថបទទាំងអស់',
  invest_articles_none: 'មិនទាន់មានអត្ថបទនៅទីនេះទេ',
  // The source is the place where the full article can be read, not its title.
  invest_article_whole: ({ source }: Values<'source'>) => `អានទាំងស្រុងនៅ ${source}`,

  // Starting an investment, and what became of it
  mangage_investments: 'ការវិនិយោគរបស់អ្នក',
  investments_list_empty: 'គ្មានការវិនិយោគនៅទីនេះទេ។',
  start_investment: 'វិនិយោគ',
  starting_amount: 'ប្រាក់ដែលអ្នកវិនិយោគ',
  loan_capital: 'យើងឱ្យអ្នកខ្ចី',
  confirm_starting_investment_message: 'ចាប់ផ្ដើមការវិនិយោគនេះ?',
  confirm_starting_investment_margin2x_message: 'ចាប់ផ្ដើមការវិនិយោគនេះដោយប្រើប្រាក់ខ្ចី? ពេលតម្លៃធ្លាក់ វាអាចត្រូវបិទទាំងខាត។',
  investment_created_successfully: 'ការវិនិយោគរបស់អ្នកបានបង្កើតហើយ។',
  investment_waiting_for_deposit: 'កំពុងរង់ចាំប្រាក់របស់អ្នក',
  auto_cancel_after: 'ពេលនៅសល់មុនវាត្រូវបោះបង់៖',
  investment_stopped_time: 'បិទនៅ',
  investment_aborted_by_user: 'អ្នកបានបោះបង់ការវិនិយោគនេះ។',
  investment_aborted_by_timeout_deposit: 'បានបោះបង់៖ ប្រាក់មិនបានមកដល់ទាន់ពេល។',
  investment_aborted_by_cancelled_amm_order: 'បានបោះបង់៖ មិនអាចទិញកាក់បាន។',
  investment_aborted_by_liquidity: 'បានបោះបង់៖ ទីផ្សារមានកាក់តិចពេកសម្រាប់ចំនួននេះ។',
  investment_nothing_taken: 'គ្មានអ្វីត្រូវបានដកពីកាបូបរបស់អ្នកទេ។',
  take_profit_stop_loss: 'បិទការវិនិយោគ',
  stop_instruction: 'ការបិទធ្វើអ្វីខ្លះ',
  setup_auto_close_current_profit: 'ចំណេញឥឡូវ',
  setup_auto_close_current_loss: 'ខាតឥឡូវ',
  investment_auto_close_setup_success: 'បានរក្សាទុកដែនកំណត់របស់អ្នក។ យើងនឹងបិទការវិនិយោគ ពេលដល់ដែនកំណត់ណាមួយ។',
  investment_limits_removed: 'ដែនកំណត់របស់អ្នកត្រូវបានដកចេញ។ វាលែងបិទការវិនិយោគនេះទៀតហើយ។',
  message_auto_send_csv_via_email_for_open_investments: 'យើងកំពុងផ្ញើបញ្ជីការវិនិយោគដែលនៅបើក ទៅអ៊ីមែលរបស់អ្នក។',
  message_auto_send_csv_via_email_for_finalized_investments: 'យើងកំពុងផ្ញើបញ្ជីការវិនិយោគដែលបានបិទ ទៅអ៊ីមែលរបស់អ្នក។',

  // What an investment is worth, and what ends it
  open_investments_list: 'នៅបើក',
  finalized_investments_list: 'បានបិទ',
  profit: 'ចំណេញ',
  loss: 'ខាត',
  investment_status_awaiting: 'រង់ចាំប្រាក់របស់អ្នក',
  investment_status_starting: 'កំពុងទិញកាក់',
  investment_status_started: 'នៅបើក',
  investment_status_ending: 'កំពុងលក់កាក់',
  investment_status_stopped: 'បានបិទ',
  investment_status_aborted: 'បានបោះបង់',
  investment_status_rejected: 'មិនបានទទួលយក',
  investment_payout_now: 'បើអ្នកបិទវាឥឡូវ អ្នកទទួលបានប្រហែល',
  investment_payout_coming: 'អ្នកនឹងទទួលបានប្រហែល',
  investment_paid_out: 'អ្នកបានទទួល',
  investment_loan_repaid: 'កម្ចី (សងរួច)',
  // Promises an approximate sum, because the sale takes place at whatever the market price is at
  // that moment.
  investment_payout_about: ({ amount }: Values<'amount'>) => `អ្នកទទួលបានប្រហែល ${amount} អាស្រ័យលើតម្លៃទីផ្សារនៅពេលនោះ។`,
  investment_price_now: 'តម្លៃឥឡូវ',
  investment_bought_at: 'អ្នកបានទិញក្នុងតម្លៃ',
  investment_closes_take_profit: 'បិទដោយចំណេញ នៅតម្លៃ',
  investment_closes_stop_loss: 'បិទទាំងខាត នៅតម្លៃ',
  investment_closes_liquidation: 'បិទដើម្បីសងកម្ចី នៅតម្លៃ',
  // Measures the distance from the present price, not from the price paid: with the coin now at
  // 200, a closing price of 150 is 25% lower. The word for "lower" gives the direction, so leave
  // out the minus sign.
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `ទាបជាងឥឡូវ ${percentage}%`,
  // Used for a price above the present one: from 200 to 250 is 25% higher. The caller chooses
  // between this entry and investment_price_lower by comparing the two prices.
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `ខ្ពស់ជាងឥឡូវ ${percentage}%`,
  // Speaks of a payout still to come if a certain price is reached, whereas investment_payout_now
  // is about closing at this moment.
  investment_payout_then: ({ amount }: Values<'amount'>) => `អ្នកនឹងទទួលបានប្រហែល ${amount}`,
  // Says that nothing closes the investment when the price falls, so it holds just where there is
  // neither a loss limit nor a loan to be repaid by a sale. A profit limit doesn't change this, as
  // it works on the way up. The amount is everything the user stands to lose.
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `គ្មានអ្វីបិទការវិនិយោគនេះទេ បើតម្លៃធ្លាក់។ បើ ${coin} អស់តម្លៃ អ្នកបាត់បង់ទាំងអស់ ${amount}។`,
  // Both values describe one closing: at a present price of 200, closing at 170 is 15% lower.
  // Where a loss limit at 170 and a loan sale at 120 both exist, a falling price meets 170 first,
  // so that is the pair to pass.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `បិទទាំងខាតនៅតម្លៃ ${price} ទាបជាងឥឡូវ ${percentage}%`,
  investment_no_closing: 'គ្មានអ្វីបិទវាទេ បើតម្លៃធ្លាក់',
  investment_closes_for_loan: 'បើតម្លៃធ្លាក់ខ្លាំងពេក យើងនឹងបិទការវិនិយោគនេះ ដើម្បីសងកម្ចី។',
  investment_risk: 'ហានិភ័យនៃកម្ចី',
  liquidity_risk_level_of_low: 'ទាប',
  liquidity_risk_level_of_medium: 'មធ្យម',
  liquidity_risk_level_of_high: 'ខ្ពស់',
  investment_closed_by_take_profit: 'ចំណេញបានដល់ដែនកំណត់របស់អ្នក ដូច្នេះយើងបានបិទការវិនិយោគនេះ។',
  investment_closed_by_stop_loss: 'ការខាតបានដល់ដែនកំណត់របស់អ្នក ដូច្នេះយើងបានបិទការវិនិយោគនេះ។',
  investment_closed_by_liquidation: 'តម្លៃបានធ្លាក់ខ្លាំង រហូតយើងបានលក់កាក់ ដើម្បីសងកម្ចី។ បើមានអ្វីនៅសល់ វាបានចូលកាបូបរបស់អ្នកហើយ។',
  investment_started_time: 'ចាប់ផ្ដើមនៅ',
  investment_too_large: 'ចំនួននេះធំពេកសម្រាប់ការវិនិយោគមួយ។ សូមបញ្ចូលតិចជាងនេះ។',
  investment_covered: 'កាបូបរបស់អ្នកមានគ្រប់គ្រាន់ហើយ។ ការវិនិយោគនឹងចាប់ផ្ដើមបន្តិចទៀត។',
  investment_money_late: 'ប្រាក់ដែលមកយឺតពេល នៅក្នុងកាបូបរបស់អ្នក។',
  investment_waits_for_trade: 'បើអ្នកបើកការជួញដូរមុនអស់ពេល ការវិនិយោគរបស់អ្នកនឹងរង់ចាំការជួញដូរនោះ។',
  // Written in the user's voice, as the first message of a conversation. The reference is what
  // tells the reader which investment is meant, so it shouldn't be empty.
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `ខ្ញុំមានសំណួរអំពី ${ref}។`,
  investment_set_limits: 'ដាក់ដែនកំណត់',
  investment_take_profit: 'កំណត់ចំណេញ៖ បិទពេលចំណេញដល់',
  investment_stop_loss: 'កំណត់ខាត៖ បិទពេលខាតដល់',
  // The first part is a fragment that explains the number entered above it, in the profit or the
  // loss field. For 2 coins bought at 100 without a loan, a profit limit of 40 means a price of
  // 120 and a payout of about 240. Recalculate price and amount together whenever the entry
  // changes, or the hint contradicts itself.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `ពេល 1 ${coin} មានតម្លៃ ${price}។ អ្នកនឹងទទួលបានប្រហែល ${amount}។`,
  investment_limit_positive: 'សូមបញ្ចូលលេខធំជាង 0 ឬទុកឱ្យទទេ។',
  investment_limit_passed: 'តម្លៃបានហួសចំនួននេះហើយ។ សូមបញ្ចូលច្រើនជាងនេះ។',
  // The bound itself is excluded, since the text asks for less than it. With a bound of 45 the
  // user may enter 44.9 but not 45, so pass the first refused value and not the last accepted one.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `សូមបញ្ចូលតិចជាង ${percentage}%។`,
  // The percentage is counted from the buying price, unlike investment_price_lower, which counts
  // from the present one. For a coin bought at 200, a fall of 45% gives a liquidated price of 110,
  // and the two arguments must match in this way. The price stands for one unit of baseCoin and
  // needs its currency with it.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      បើតម្លៃកាក់ធ្លាក់ប្រហែល {liquidatedLossPercentage}% ពីតម្លៃដែលអ្នកបានទិញ (1 {baseCoin} នៅត្រឹមប្រហែល{' '}
      <VText bold>{liquidatedPrice}</VText>) យើងនឹងបិទការវិនិយោគរបស់អ្នក ដើម្បីសងកម្ចី ហើយប្រគល់អ្វីដែលនៅសល់ទៅកាបូបរបស់អ្នកវិញ។
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'ឱ្យខ្ចីកាក់របស់អ្នក ឬខ្ចីដោយយកវាធានា',
  lending_banner_subtitle: 'ទទួលការប្រាក់រៀងរាល់វិនាទី។ អ្វីដែលមិនធានាកម្ចីណា អ្នកអាចដកបានគ្រប់ពេលដែលឃ្លាំងកម្ចីមានវា។',
  lending_asset_list: 'កាក់',
  asset_name: 'កាក់',
  lending_apy_header: 'អត្រាប្រចាំឆ្នាំ',
  borrow: 'ខ្ចី',
  repay: 'សង',
  lending_enter_value: 'បញ្ចូលចំនួន',
  earn_hero_title: 'រកប្រាក់បាន ទោះពេលអ្នកកំពុងគេង',
  earn_hero_text: 'រីករាយជាមួយអានុភាពខ្ពស់ជាងមុន គ្មានកម្ចី គ្មានការបង្ខំលក់',
  // The argument may be a coin or an amount with its coin: "ETH" and "5 ETH" both read well after
  // the verb. The borrow, withdraw and repay labels below are built alike, so the four can be
  // given the same value.
  lending_supply_this: ({ what }: Values<'what'>) => `ឱ្យខ្ចី ${what}`,
  lending_borrow_this: ({ what }: Values<'what'>) => `ខ្ចី ${what}`,
  lending_withdraw_this: ({ what }: Values<'what'>) => `ដក ${what}`,
  lending_repay_this: ({ what }: Values<'what'>) => `សង ${what}`,
  lending_insufficient_balance: 'ចំនួនដែលអាចប្រើបាន មិនគ្រប់គ្រាន់ទេ',
  lending_exceed_supply_limit: 'លើសពីអ្វីដែលឃ្លាំងកម្ចីទទួល',
  lending_exceed_borrow_limit: 'លើសពីអ្វីដែលអ្នកអាចខ្ចី',
  lending_exceed_withdraw_limit: 'លើសពីអ្វីដែលអ្នកអាចដក',
  lending_login_to_continue: 'ចូលគណនី ដើម្បីបន្ត',
  lending_borrow_limit: 'អ្នកអាចខ្ចីបានរហូតដល់',
  lending_withdraw_available: 'អ្នកអាចដកបាន',
  lending_borrowed: 'បំណុលរបស់អ្នក',
  lending_borrowed_coin: 'កាក់ដែលបានខ្ចី',
  lending_collateral_coin: 'ទ្រព្យធានា',
  lending_no_collateral_title: 'អ្នកត្រូវមានទ្រព្យធានាជាមុនសិន',
  lending_no_collateral_description: 'សូមឱ្យឃ្លាំងកម្ចីខ្ចីកាក់មួយ។ បន្ទាប់មក អ្នកអាចខ្ចីដោយយកវាធានា។',
  lending_balance_less_than_borrowed_amount: 'ចំនួនដែលអ្នកអាចប្រើបាន តិចជាងអ្វីដែលអ្នកជំពាក់។ អ្នកអាចសងមួយផ្នែក។',
  // Concerns the spendable balance of the coin that is owed. Other coins in the wallet don't make
  // the sentence untrue.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `អ្នកគ្មាន ${coin} ដែលអាចប្រើបានសម្រាប់សងទេ។`,
  lending_status_good: 'ហានិភ័យទាប',
  lending_status_normal: 'ហានិភ័យមធ្យម',
  lending_status_high: 'ហានិភ័យខ្ពស់',
  lending_other_coin: 'ជ្រើសរើសកាក់ផ្សេង',
  lending_transaction_reference_id: 'លេខយោង',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: 'ទ្រព្យធានារបស់អ្នកនៅឆ្ងាយប៉ុណ្ណាពីការលក់',
  // Meant for a coin used as collateral, where a falling price brings the sale closer. The text
  // asks how much further it can fall, so the answer has to be shown beside it.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `${coin} អាចចុះថ្លៃប៉ុន្មានទៀត មុនពេលទ្រព្យធានារបស់អ្នកត្រូវលក់`,
  // The opposite case, a borrowed coin: its rise makes the debt larger while the collateral stays
  // the same. A debt worth 700 becomes 840 when the coin gains 20%, which brings the sale closer
  // just as a fall in the collateral does.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `${coin} អាចឡើងថ្លៃប៉ុន្មានទៀត មុនពេលទ្រព្យធានារបស់អ្នកត្រូវលក់`,
  // Puts the selling price first and the present price second. The key speaks of a fall, but the
  // wording names no direction, so it reads correctly for a rising price too.
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `លក់នៅតម្លៃ៖ ${price} · ឥឡូវ៖ ${now}`,
  lending_risk_can_lose: 'ទ្រព្យធានារបស់អ្នកអាចបាត់តម្លៃប៉ុន្មានទៀត មុនពេលត្រូវលក់',
  lending_risk_sale: 'យើងលក់នៅត្រង់នេះ',
  lending_risk_now: 'ឥឡូវ',
  // A label without the price, which is to be shown next to it. Choose it for a coin whose fall
  // leads to the sale, and lending_risk_price_rises for one whose rise does.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `លក់ពេល ${coin} ចុះដល់`,
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `លក់ពេល ${coin} ឡើងដល់`,
  lending_risk_price_now: ({ price }: Values<'price'>) => `ឥឡូវ៖ ${price}`,
  lending_risk_no_single_price: 'ឥឡូវគ្មានតម្លៃកាក់ណាមួយតែឯង ដែលអាចធ្វើឱ្យមានការលក់បានទេ។',
  lending_risk_what_happens: 'យើងលក់តែចំនួនដែលត្រូវការសម្រាប់សងកម្ចីរបស់អ្នក។ អ្វីដែលនៅសល់ជារបស់អ្នកដដែល។ ការលក់មិនអាចត្រឡប់ក្រោយវិញបានទេ។',
  lending_risk_what_happens_several:
    'យើងលក់តែចំនួនដែលត្រូវការសម្រាប់សងកម្ចីរបស់អ្នក។ អ្វីដែលនៅសល់ជារបស់អ្នកដដែល។ ការលក់មិនអាចត្រឡប់ក្រោយវិញបានទេ។ តម្លៃនីមួយៗគិតក្នុងករណីដែលតម្លៃផ្សេងៗនៅដដែល។',
  lending_risk_warning: 'ទ្រព្យធានារបស់អ្នកជិតត្រូវលក់ហើយ។ សូមសងកម្ចីមួយផ្នែក ឬឱ្យខ្ចីកាក់បន្ថែមឥឡូវនេះ។',
  lending_risk_sold_now: 'ទ្រព្យធានារបស់អ្នកលែងមានតម្លៃគ្រប់គ្រាន់សម្រាប់កម្ចីរបស់អ្នក។ វាកំពុងត្រូវលក់ ដើម្បីសងកម្ចី។',
  lending_risk_no_loan: 'អ្នកមិនជំពាក់ឃ្លាំងកម្ចីទេ ដូច្នេះទោះតម្លៃឡើង ឬចុះ ក៏អ្នកមិនបាត់កាក់ក្នុងឃ្លាំងនេះដែរ។',
  lending_risk_no_loan_after: 'ពេលនោះ អ្នកមិនជំពាក់ឃ្លាំងកម្ចីទេ ហើយទោះតម្លៃឡើង ឬចុះ ក៏អ្នកមិនបាត់កាក់ក្នុងឃ្លាំងនេះដែរ។',
  lending_risk_unknown: 'ឥឡូវយើងមិនដឹងតម្លៃទាំងអស់ទេ ដូច្នេះយើងមិនអាចប្រាប់បានថា ទ្រព្យធានារបស់អ្នកនៅឆ្ងាយប៉ុណ្ណាពីការលក់។',

  // The pool
  lending_pool_supplied: 'បានឱ្យឃ្លាំងកម្ចីខ្ចី',
  lending_pool_borrowed: 'បានខ្ចីពីវា',
  lending_pool_available: 'មានឥឡូវ',
  lending_pool_coins: 'កាក់',
  lending_sort_by_rate: 'តម្រៀបតាមអត្រាប្រចាំឆ្នាំ',
  lending_how_to_supply: 'របៀបឱ្យខ្ចី',
  lending_how_to_supply_step_1: 'ជ្រើសរើសកាក់',
  lending_how_to_supply_step_1_text: 'កាក់ណាមួយក្នុងបញ្ជី ដែលអ្នកមានក្នុងកាបូប។',
  lending_how_to_supply_step_2: 'ឱ្យឃ្លាំងកម្ចីខ្ចី',
  lending_how_to_supply_step_2_text: 'វាចេញពីកាបូបរបស់អ្នក ហើយបានការប្រាក់រៀងរាល់វិនាទី។',
  lending_how_to_supply_step_3: 'យកវាមកវិញ',
  lending_how_to_supply_step_3_text: 'ទាំងការប្រាក់ ពេលឃ្លាំងកម្ចីមានកាក់នោះគ្រប់គ្រាន់ ហើយគ្មានកម្ចីណារបស់អ្នកត្រូវការវា។',
  lending_how_to_borrow: 'របៀបខ្ចី',
  lending_how_to_borrow_step_1: 'ឱ្យខ្ចីកាក់មួយ',
  lending_how_to_borrow_step_1_text: 'វាក្លាយជាទ្រព្យធានារបស់អ្នក ហើយនៅតែបានការប្រាក់។ អ្វីដែលកម្ចីរបស់អ្នកត្រូវការ នៅទីនោះរហូតដល់អ្នកសង។',
  lending_how_to_borrow_step_2: 'ខ្ចីដោយយកវាធានា',
  lending_how_to_borrow_step_2_text: 'រហូតដល់មួយផ្នែកនៃតម្លៃរបស់វា។ កាក់នីមួយៗមានកម្រិតរៀងខ្លួន។',
  lending_how_to_borrow_step_3: 'សងពេលណាក៏បាន',
  lending_how_to_borrow_step_3_text: 'ការប្រាក់កើនរៀងរាល់វិនាទី រហូតដល់ពេលនោះ។',
  lending_how_to_borrow_step_3_foot_note:
    'ពេលទ្រព្យធានារបស់អ្នកលែងមានតម្លៃគ្រប់គ្រាន់សម្រាប់កម្ចីរបស់អ្នក យើងលក់វា ដើម្បីសងកម្ចី។ អ្នកអាចមើលថាវានៅជិតប៉ុណ្ណា។',

  // What somebody has there
  lending_total_supplied: 'អ្នកកំពុងឱ្យខ្ចី',
  lending_total_borrowed: 'បំណុលរបស់អ្នក',
  lending_average_rate: 'ជាមធ្យម អ្នករកបានក្នុងមួយឆ្នាំ',
  lending_limit_use: 'ដែនកំណត់ដែលបានប្រើ',
  lending_supply_empty: 'អ្នកមិនកំពុងឱ្យខ្ចីកាក់ណាទេ។',
  lending_borrow_empty: 'អ្នកមិនជំពាក់ឃ្លាំងកម្ចីទេ។',
  lending_supply_assets: 'ឱ្យខ្ចីកាក់',
  lending_borrow_assets: 'ខ្ចីកាក់',
  lending_take_back: 'ដកចេញ',
  // States what the user receives; lending_rate_paid states what they owe. The two rates differ in
  // meaning, so mixing up the keys would present a cost as income.
  lending_rate_earned: ({ percent }: Values<'percent'>) => `ការប្រាក់ដែលអ្នកបាន៖ ${percent} ក្នុងមួយឆ្នាំ`,
  lending_rate_paid: ({ percent }: Values<'percent'>) => `ការប្រាក់ដែលអ្នកបង់៖ ${percent} ក្នុងមួយឆ្នាំ`,
  // Interest gathered so far, as an amount of money and not a yearly rate.
  lending_interest_earned: ({ amount }: Values<'amount'>) => `ការប្រាក់មកដល់ឥឡូវ៖ ${amount}`,

  // The form
  lending_amount: 'ចំនួន',
  lending_choose_coin: 'ជ្រើសរើសកាក់',
  lending_rate_supply: 'អ្នករកបានក្នុងមួយឆ្នាំ',
  lending_rate_borrow: 'អ្នកបង់ក្នុងមួយឆ្នាំ',
  lending_utilization: 'ផ្នែកនៃដែនកំណត់ខ្ចីដែលបានប្រើ',
  lending_limit_left: 'ដែនកំណត់ខ្ចីដែលនៅសល់',
  lending_pool_room: 'ឃ្លាំងកម្ចីនៅអាចទទួល',
  // The coin named here is one the pool doesn't have, so its name can't be looked up in the pool's
  // own list and has to come from elsewhere.
  lending_coin_unknown: ({ coin }: Values<'coin'>) => `ឃ្លាំងកម្ចីគ្មាន ${coin} ទេ។ អ្នកមិនអាចឱ្យខ្ចី ឬខ្ចីវានៅទីនេះបានទេ។`,
  lending_see_coins: 'មើលកាក់ក្នុងឃ្លាំងកម្ចី',
  // Lending and borrowing have separate closing messages, so one can be reported as paused for a
  // coin while the other goes on.
  lending_supply_closed: ({ coin }: Values<'coin'>) => `ឥឡូវការឱ្យខ្ចី ${coin} បិទជាបណ្ដោះអាសន្ន។`,
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `ឥឡូវការខ្ចី ${coin} បិទជាបណ្ដោះអាសន្ន។`,
  lending_withdraw_warning: 'អ្នកមានកម្ចី។ អ្នកអាចដកតែអ្វីដែលកម្ចីនោះមិនត្រូវការ ហើយការដកម្ដងៗធ្វើឱ្យទ្រព្យធានារបស់អ្នកកាន់តែជិតត្រូវលក់។',
  // Pass what the pool holds at present, not what was asked for: a request for 50 when 30 is there
  // should show 30. The user's own limit is a separate matter, covered by
  // lending_exceed_withdraw_limit and lending_exceed_borrow_limit.
  lending_pool_short: ({ amount }: Values<'amount'>) => `ឥឡូវឃ្លាំងកម្ចីមានតែ ${amount} ប៉ុណ្ណោះ។`,
  // Pass the room that is left, not the ceiling: a pool that takes 1000 and already has 940 can
  // accept 60 more.
  lending_pool_full: ({ amount }: Values<'amount'>) => `ឥឡូវឃ្លាំងកម្ចីទទួលបានតែ ${amount} ទៀតប៉ុណ្ណោះ។`,
  // Speaks of a single coin, so it can be true while the user still owes the pool another one.
  // lending_borrow_empty is the text for having no debt at all.
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `អ្នកមិនជំពាក់ ${coin} ទេ។`,
  lending_repay_with: 'សងដោយប្រើ',
  lending_repay_from_wallet: 'កាបូបរបស់អ្នក',
  lending_repay_from_collateral: 'ទ្រព្យធានារបស់អ្នក',
  lending_repay_note: 'រួមទាំងការប្រាក់សម្រាប់ពីរនាទីបន្ទាប់។ អ្វីដែលលើស នៅក្នុងកាបូបរបស់អ្នកដដែល។',
  lending_collateral_note: 'ការប៉ាន់ស្មានតាមតម្លៃទីផ្សារ រួមទាំងថ្លៃសេវា។ យើងលក់មិនលើសពីអ្វីដែលត្រូវការសម្រាប់សងកម្ចីរបស់អ្នកទេ។',
  lending_collateral_too_much: 'អ្នកមានទ្រព្យធានាតិចជាងនេះ។',
  lending_collateral_none: 'ឥឡូវយើងមិនអាចលក់ចំនួននេះបានទេ។ សូមសាកចំនួនផ្សេង ឬសងពីកាបូបរបស់អ្នក។',
  lending_after_supply: 'កាក់ចេញពីកាបូបរបស់អ្នក។ អ្នកអាចយកវាមកវិញ ពេលឃ្លាំងកម្ចីមានកាក់នោះគ្រប់គ្រាន់។',
  lending_request_pending: 'សំណើរបស់អ្នកកំពុងរង់ចាំ។',
  lending_request_processing: 'សំណើរបស់អ្នកកំពុងដំណើរការ។',
  lending_request_processed: 'រួចរាល់។',
  lending_request_cancelled: 'បានបោះបង់៖ ឃ្លាំងកម្ចីលែងអាចធ្វើសំណើនេះបាន។ ប្រាក់របស់អ្នកនៅកន្លែងដដែល។',
  lending_request_details: 'មើលលម្អិត',

  // Its requests
  lending_transactions_empty: 'មិនទាន់មានអ្វីនៅទីនេះទេ។ ពេលអ្នកឱ្យខ្ចី ឬខ្ចីកាក់ អ្នកនឹងឃើញវានៅទីនេះ។',
  lending_transaction_status_pending: 'កំពុងរង់ចាំ',
  lending_transaction_status_processing: 'កំពុងដំណើរការ',
  lending_transaction_status_processed: 'រួចរាល់',
  lending_transaction_status_cancelled: 'បានបោះបង់',
  lending_type_supply: 'បានឱ្យខ្ចី',
  lending_type_borrow: 'បានខ្ចី',
  lending_type_withdraw: 'បានដក',
  lending_type_repay: 'បានសង',
  lending_type_liquidation: 'ការលក់ទ្រព្យធានា',
  lending_detail_amount: 'ចំនួនដែលបានស្នើ',
  lending_detail_processed: 'ចំនួនដែលបានធ្វើ',
  lending_detail_fee: 'ថ្លៃសេវា',
  lending_detail_ltv: 'ក្នុងចំណោមតម្លៃរបស់វា អ្នកអាចខ្ចីបានរហូតដល់',
  lending_detail_sold: 'ទ្រព្យធានាដែលបានលក់',
  lending_detail_price: 'តម្លៃ',
  lending_detail_time: 'ពេលវេលា',
  lending_detail_liquidation: 'ទ្រព្យធានារបស់អ្នកលែងមានតម្លៃគ្រប់គ្រាន់សម្រាប់កម្ចីរបស់អ្នក ដូច្នេះយើងបានលក់មួយផ្នែក ហើយសងកម្ចី។',
  lending_detail_liquidation_all: 'ទ្រព្យធានារបស់អ្នកលែងមានតម្លៃគ្រប់គ្រាន់សម្រាប់កម្ចីរបស់អ្នក ដូច្នេះយើងបានលក់វាទាំងអស់ ដើម្បីសងកម្ចី។',

  // Funds
  deposit_to_fund_success: 'ចំនួនដែលអ្នកដាក់ កំពុងចូលមូលនិធិ។',
  withdraw_from_fund_success: 'ចំនួនដែលអ្នកដកពីមូលនិធិ កំពុងចូលកាបូបរបស់អ្នក។',
  transactions_history: 'ការដាក់ និងការដក',
  Maximum: 'អតិបរមា',
  fund_you_have: 'អ្នកមាន',
  fund_assets: 'ក្នុងមូលនិធិ',
  fund_shares: 'ឯកតាមូលនិធិ',
  fund_management_fee: 'ថ្លៃគ្រប់គ្រងក្នុងមួយថ្ងៃ',
  fund_performance_fee: 'ថ្លៃសេវាលើចំណេញ',
  fund_can_lose: 'មូលនិធិក៏អាចបាត់តម្លៃដែរ។ អ្នកអាចបានមកវិញតិចជាងអ្វីដែលអ្នកបានដាក់ចូល។',
  fund_full: 'ឥឡូវមូលនិធិនេះពេញហើយ។',
  fund_page: 'ព័ត៌មានបន្ថែមអំពីមូលនិធិនេះ',
  fund_rebalances: 'ប្រវត្តិកែសមាមាត្រ',
  fund_deposits: 'ការដាក់',
  fund_withdrawals: 'ការដក',
  fund_put_in: 'ដាក់ចូល',
  fund_take_out: 'ដកចេញ',
  // The amount is inserted without a unit, so it should bring its currency along; being a node, it
  // may also bring its own emphasis. The fund's name is set in bold here and needs none.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      សូមបញ្ជាក់ថា អ្នកកំពុងដាក់ {amount} ចូលក្នុង <VText bold>{fund}</VText>
    </VText>
  ),
  // Differs from the deposit text in its verb and in "from" instead of "into". Confirming with the
  // wrong one would tell the user the opposite of what happens to their money.
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      សូមបញ្ជាក់ថា អ្នកកំពុងដក {amount} ពី <VText bold>{fund}</VText>
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'កម្ចីដែលនៅបើក',
  fixed_lending_borrow_amount: 'ចំនួនដែលអ្នកខ្ចី',
  fixed_lending_collateral_amount: 'ទ្រព្យធានារបស់អ្នក',
  fixed_lending_collateral: 'ទ្រព្យធានា',
  fixed_lending_total_debt: 'បំណុលសរុបរបស់អ្នក',
  fixed_lending_borrowed: 'បានខ្ចី',
  fixed_lending_was_sold_at: 'បានលក់ទ្រព្យធានានៅតម្លៃ',
  // The values are printed in the order given and not sorted, so least has to be the smaller one.
  // It serves amounts as well as days, provided the unit comes with the values.
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `ពី ${least} ដល់ ${most}`,
  fixed_lending_term: 'ខ្ចីប៉ុន្មានថ្ងៃ',
  fixed_lending_rate: 'ការប្រាក់ក្នុងមួយឆ្នាំ',
  fixed_lending_interest: 'ការប្រាក់សម្រាប់កម្ចីនេះ',
  fixed_lending_due: 'សងមុន',
  fixed_lending_time_left: 'ពេលនៅសល់',
  fixed_lending_late: 'អ្វីដែលមិនបានសងត្រឹមពេលនោះ យើងកាត់ពីទ្រព្យធានារបស់អ្នក។',
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `ខ្ចី ${amount}`,
  fixed_lending_risk: 'ពេលណាទ្រព្យធានារបស់អ្នកត្រូវលក់',
  fixed_lending_risk_explained:
    'យើងលក់វា ពេលតម្លៃរបស់វាធ្លាក់ដល់តម្លៃដែលបង្ហាញនៅទីនេះ ឬពេលកម្ចីមិនបានសងទាន់ពេល។ យើងលក់តែចំនួនដែលគ្រប់សម្រាប់សងបំណុលរបស់អ្នក។ អ្វីដែលនៅសល់ត្រឡប់ទៅកាបូបរបស់អ្នកវិញ។',
  fixed_lending_near_sale: 'ទ្រព្យធានារបស់អ្នកជិតត្រូវលក់ហើយ។ សូមសងកម្ចីមួយផ្នែក ឬបន្ថែមទ្រព្យធានាឥឡូវនេះ។',
  // One form covers every count, as the Khmer word for "day" has no plural: 1 and 30 differ just
  // in the number.
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} ថ្ងៃ`,
  fixed_lending_created: 'កម្ចីរបស់អ្នកនៅក្នុងកាបូបហើយ។',
  fixed_lending_collateral_added: 'ឥឡូវកម្ចីរបស់អ្នកមានទ្រព្យធានាច្រើនជាងមុន។',
  fixed_lending_repaid: 'កម្ចីនេះសងរួចហើយ។ ទ្រព្យធានារបស់អ្នកបានចូលកាបូបវិញហើយ។',
  fixed_lending_liquidated: 'កម្ចីនេះបានបិទ៖ យើងបានលក់ទ្រព្យធានា ដើម្បីសងវា។ បើមានអ្វីនៅសល់ វាបានចូលកាបូបរបស់អ្នកហើយ។',
  fixed_lending_payment_arrived: 'ប្រាក់សងរបស់អ្នកមកដល់ហើយ។',
};
