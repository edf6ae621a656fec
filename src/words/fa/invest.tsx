/*
 * Holds the Persian wording for investments, the lending pool, funds and fixed-time loans in one
 * constant object. A caller looks up a key and gets either a finished string or a function, which
 * it calls with one object of named values. Functions that take Values return plain text from a
 * template, while those that take Nodes, or a click handler, return markup built from VText and P.
 * Nothing is calculated, rounded or formatted here, so amounts, prices and percentages must arrive
 * ready to show. The entries share no state and can be used in any order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

/**
 * Callers find a sentence by its key, so a key renamed here has to be renamed in the English table
 * and at its callers too. Whether a unit belongs to the sentence or to the value differs from
 * entry to entry: read the text around a placeholder before passing a number, or the unit will
 * appear twice or not at all.
 */
export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `در ${coinName} سرمایه‌گذاری می‌کنید`,
  // The sentence names no currency, so formattedAmount has to bring its own. It is the part still
  // missing, not the whole price: with 100 USDT needed and 70 USDT in the wallet, pass «30 USDT».
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `برای شروع این سرمایه‌گذاری ${formattedAmount} کم دارید.`,
  // The percent sign is written here, so pass the bare number: 45 is shown as 45%. The text says
  // "about", which leaves room for a rounded value. It returns markup rather than a string because
  // the figure is bold.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        اگر قیمت رمزارز حدود <VText bold>{liquidatedLossPercentage}%</VText> پایین بیاید، سرمایه‌گذاری شما را می‌بندیم تا
        وام پس داده شود، و هر چه بماند به کیف پولتان برمی‌گردد.
      </VText>
    </VText>
  ),
  // USDT stands in the sentence after originalUsdtAmount, so that value comes without a unit;
  // coinAmount is likewise bare, as coinName follows it. The explicit space before the bold amount
  // is needed because JSX drops whitespace at a line break, and the amount would otherwise stick
  // to the word before it.
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        بسته شدن خودکار را برای <VText bold>{coinAmount}</VText> {coinName} تنظیم می‌کنید، سرمایه‌گذاری‌ای به مبلغ{' '}
        <VText bold>{originalUsdtAmount}</VText> USDT
      </P>
    </VText>
  ),
  // downloadType closes the sentence and is placed as a child of the markup, so an element fits
  // there as well as a word.
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>سرمایه‌گذاری‌های باز به صورت {downloadType}</VText>
  ),
  // Counterpart of download_open_investments for closed investments; only the word for their state
  // differs, so keep the two alike when rewording.
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>سرمایه‌گذاری‌های بسته به صورت {downloadType}</VText>
  ),
  // The ticker goes in brackets after the name, as in «Bitcoin (BTC)». The order of the sentences
  // carries a promise: the coins are sold at the market price, a loan is repaid first, and only
  // the remainder goes to the wallet. A change in how closing works has to be reflected here.
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `${coinName} (${coinCurrency}) شما را به قیمت بازار می‌فروشیم. اگر به شما وام داده باشیم، اول آن پس داده می‌شود. بقیه به کیف پولتان می‌رود.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
      : معاملهٔ قراردادهای آتی دائمی با اهرم تا 100 برابر، نقدینگی نامحدود و لغزش قیمت بسیار کم
    </VText>
  ),
  // Only the exchange's name reacts to a click; the words around it are plain text. The caller
  // decides what the click does. The explicit spaces on both sides of the name keep it apart from
  // its neighbours, since JSX would drop the line breaks there.
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      در{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>{' '}
      قراردادهای مشتقه را با اهرم تا 100 برابر معامله کنید
    </VText>
  ),
  // Built like derivatives_delta_exchange_inform, with a different ending. The leverage of 100 is
  // written into both, and into the Kine sentence as well, so a new limit at one exchange means
  // changing the text and not a parameter.
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      در{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>{' '}
      می‌توانید با اهرم تا 100 برابر معامله کنید
    </VText>
  ),

  // Choosing a coin
  invest_title: 'سرمایه‌گذاری در رمزارز',
  invest_note: 'رمزارز و مبلغ را انتخاب کنید. هر وقت بخواهید می‌توانید سرمایه‌گذاری را ببندید.',
  invest_risk:
    'رمزارز می‌تواند به همان سرعتی که بالا می‌رود پایین بیاید. فقط پولی را سرمایه‌گذاری کنید که به آن نیاز ندارید.',
  invest_coin_closed: 'فعلاً بسته',
  invest_coin_unavailable: 'فعلاً نمی‌توانید در این رمزارز سرمایه‌گذاری کنید. رمزارز دیگری انتخاب کنید.',
  invest_other_coin: 'انتخاب رمزارز دیگر',
  invest_whose_money: 'پول چه کسی سرمایه‌گذاری می‌شود',
  invest_own_money: 'فقط پول خودتان',
  invest_with_loan: '2 برابر: همان مبلغ را هم به شما وام می‌دهیم',
  invest_coins_for: 'رمزارز می‌خرید به مبلغ',
  // Opens with "that is", so it reads properly only after a line that has already named the fall
  // in price. price, loss and amount each need their currency. With BTC, 30,000 USDT, 50 USDT and
  // 100 USDT it says that at about 30,000 USDT for 1 BTC the customer loses about 50 USDT of their
  // 100 USDT. loss is therefore a part of amount, both counted in the customer's own money and
  // without the loan.
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `یعنی وقتی 1 ${coin} حدود ${price} باشد. آن وقت حدود ${loss} از ${amount} خود را از دست می‌دهید، و اگر قیمت سریع پایین بیاید بیشتر.`,
  invest_check: 'سرمایه‌گذاری خود را بررسی کنید',
  // amount needs its currency, as the label adds none.
  invest_now: ({ amount }: Values<'amount'>) => `سرمایه‌گذاری ${amount}`,
  invest_not_started: 'سرمایه‌گذاری شروع نشد. آن را بررسی کنید و دوباره تلاش کنید.',

  // Articles about coins
  invest_articles: 'دیگران دربارهٔ رمزارز چه می‌نویسند',
  // Heading for the articles on a single coin; invest_articles_all is the wording for the
  // unfiltered list.
  invest_articles_about: ({ coin }: Values<'coin'>) => `مقاله‌ها دربارهٔ ${coin}`,
  invest_articles_all: 'همهٔ مقاله‌ها',
  invest_articles_none: 'هنوز مقاله‌ای اینجا نیست',
  // source is the name of the place where the full article can be read, since the sentence says
  // "in" before it.
  invest_article_whole: ({ source }: Values<'source'>) => `متن کامل در ${source}`,

  // Starting an investment, and what became of it
  mangage_investments: 'سرمایه‌گذاری‌های شما',
  investments_list_empty: 'سرمایه‌گذاری‌ای اینجا نیست.',
  start_investment: 'سرمایه‌گذاری',
  starting_amount: 'سرمایهٔ شما',
  loan_capital: 'وام ما به شما',
  confirm_starting_investment_message: 'این سرمایه‌گذاری شروع شود؟',
  confirm_starting_investment_margin2x_message:
    'این سرمایه‌گذاری با پول وام‌گرفته شروع شود؟ وقتی قیمت پایین بیاید، ممکن است با ضرر بسته شود.',
  investment_created_successfully: 'سرمایه‌گذاری شما ثبت شد.',
  investment_waiting_for_deposit: 'در انتظار پول شما',
  auto_cancel_after: 'زمان مانده تا لغو:',
  investment_stopped_time: 'بسته شد',
  investment_aborted_by_user: 'این سرمایه‌گذاری را لغو کردید.',
  investment_aborted_by_timeout_deposit: 'لغو شد: پول به‌موقع نرسید.',
  investment_aborted_by_cancelled_amm_order: 'لغو شد: خرید رمزارز ممکن نشد.',
  investment_aborted_by_liquidity: 'لغو شد: بازار برای این مبلغ رمزارز کافی نداشت.',
  investment_nothing_taken: 'چیزی از کیف پولتان برداشته نشد.',
  take_profit_stop_loss: 'بستن سرمایه‌گذاری',
  stop_instruction: 'با بستن چه می‌شود',
  setup_auto_close_current_profit: 'سود الان',
  setup_auto_close_current_loss: 'ضرر الان',
  investment_auto_close_setup_success: 'حدهای شما ذخیره شد. وقتی قیمت به یکی برسد، سرمایه‌گذاری را می‌بندیم.',
  investment_limits_removed: 'حدهای شما حذف شد. دیگر این سرمایه‌گذاری را نمی‌بندند.',
  message_auto_send_csv_via_email_for_open_investments: 'سرمایه‌گذاری‌های باز شما را به ایمیلتان می‌فرستیم.',
  message_auto_send_csv_via_email_for_finalized_investments: 'سرمایه‌گذاری‌های بستهٔ شما را به ایمیلتان می‌فرستیم.',

  // What an investment is worth, and what ends it
  open_investments_list: 'باز',
  finalized_investments_list: 'بسته',
  profit: 'سود',
  loss: 'ضرر',
  investment_status_awaiting: 'در انتظار پول شما',
  investment_status_starting: 'در حال خرید رمزارز',
  investment_status_started: 'باز',
  investment_status_ending: 'در حال فروش رمزارز',
  investment_status_stopped: 'بسته',
  investment_status_aborted: 'لغوشده',
  investment_status_rejected: 'پذیرفته نشد',
  investment_payout_now: 'اگر حالا ببندید، حدوداً می‌گیرید',
  investment_payout_coming: 'حدوداً می‌گیرید',
  investment_paid_out: 'گرفتید',
  investment_loan_repaid: 'وام بازپرداخت‌شده',
  // States an estimate and says why: the market price at that moment decides. Pass the expected
  // payout, after any loan has been taken off, because the sentence promises this amount to the
  // customer.
  investment_payout_about: ({ amount }: Values<'amount'>) => `حدود ${amount} می‌گیرید، بسته به قیمت بازار در آن لحظه.`,
  investment_price_now: 'قیمت الان',
  investment_bought_at: 'قیمت خرید شما',
  investment_closes_take_profit: 'با سود بسته می‌شود در',
  investment_closes_stop_loss: 'با ضرر بسته می‌شود در',
  investment_closes_liquidation: 'برای بازپرداخت وام بسته می‌شود در',
  // percentage is a distance without a minus sign, because the word "lower" already gives the
  // direction. With the price now at 100 and the limit at 80, pass 20 for «20%»; passing -20 would
  // state the fall twice.
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `${percentage}% پایین‌تر از الان`,
  // The same distance for a price above the current one: from 100 to 130, pass 30. The caller has
  // to choose between this and investment_price_lower, as neither looks at the sign.
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `${percentage}% بالاتر از الان`,
  // Short form of investment_payout_about, without the remark on the market price; it speaks of
  // what is paid at a given limit and not of closing right now.
  investment_payout_then: ({ amount }: Values<'amount'>) => `حدود ${amount} می‌گیرید`,
  // True only when nothing would close the investment on the way down, so neither a loss limit nor
  // a loan may apply. amount is the whole stake, because the sentence describes the worst case, a
  // coin that becomes worthless.
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `اگر قیمت پایین بیاید، هیچ چیز این سرمایه‌گذاری را نمی‌بندد. اگر ${coin} بی‌ارزش شود، تمام ${amount} را از دست می‌دهید.`,
  // price carries its currency, while percentage is a bare distance from the price now. If the
  // coin stands at 50,000 USDT and the closing is set at 40,000 USDT, the values are «40,000 USDT»
  // and 20. Use investment_no_closing when there is no such price, since this sentence can't leave
  // it out.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `با ضرر بسته می‌شود در ${price}، ${percentage}% پایین‌تر از الان`,
  investment_no_closing: 'اگر قیمت پایین بیاید، چیزی آن را نمی‌بندد',
  investment_closes_for_loan: 'اگر قیمت بیش از حد پایین بیاید، این سرمایه‌گذاری را می‌بندیم تا وام پس داده شود.',
  investment_risk: 'خطر وام',
  liquidity_risk_level_of_low: 'کم',
  liquidity_risk_level_of_medium: 'متوسط',
  liquidity_risk_level_of_high: 'زیاد',
  investment_closed_by_take_profit: 'به حد سود شما رسید و این سرمایه‌گذاری را بستیم.',
  investment_closed_by_stop_loss: 'به حد ضرر شما رسید و این سرمایه‌گذاری را بستیم.',
  investment_closed_by_liquidation:
    'قیمت آن‌قدر پایین آمد که برای بازپرداخت وام رمزارز را فروختیم. اگر چیزی مانده بود، به کیف پولتان برگشت.',
  investment_started_time: 'شروع',
  investment_too_large: 'این برای یک سرمایه‌گذاری زیاد است. کمتر وارد کنید.',
  investment_covered: 'موجودی کیف پولتان کافی است. سرمایه‌گذاری تا لحظه‌ای دیگر شروع می‌شود.',
  investment_money_late: 'پولی که دیر برسد در کیف پولتان می‌ماند.',
  investment_waits_for_trade: 'اگر معامله‌ای را پیش از پایان مهلت باز کنید، سرمایه‌گذاری شما منتظر آن می‌ماند.',
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `پرسشی دربارهٔ ${ref} دارم.`,
  investment_set_limits: 'تعیین حد',
  investment_take_profit: 'حد سود: بسته شود وقتی سود برسد به',
  investment_stop_loss: 'حد ضرر: بسته شود وقتی ضرر برسد به',
  // Explains a limit as the price of exactly 1 coin, then the payout at that price. Nothing in it
  // mentions profit or loss, so it suits either kind of limit. price and amount need their
  // currency.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `وقتی 1 ${coin} برابر ${price} باشد. حدود ${amount} می‌گیرید.`,
  investment_limit_positive: 'عددی بیشتر از 0 وارد کنید یا این را خالی بگذارید.',
  investment_limit_passed: 'قیمت از این گذشته است. بیشتر وارد کنید.',
  // The wording asks for less than this percentage, so the bound itself is excluded. With 40 the
  // customer is told to stay under 40%, and a check that accepted 40 would contradict the message.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `کمتر از ${percentage}% وارد کنید.`,
  // The percentage here is measured from the purchase price, unlike investment_price_lower and
  // investment_next_closing, which count from the price now. Bought at 50,000 and closed at
  // 27,500, it is 45, even if the price has moved since. The percent sign is in the text;
  // liquidatedPrice has to bring its currency.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      اگر 1 {baseCoin} به حدود <VText bold>{liquidatedPrice}</VText> برسد، یعنی حدود {liquidatedLossPercentage}% پایین‌تر
      از قیمت خرید شما، سرمایه‌گذاری شما را می‌بندیم تا وام پس داده شود، و هر چه بماند به کیف پولتان برمی‌گردد.
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'رمزارز خود را وام بدهید یا با وثیقهٔ آن وام بگیرید',
  lending_banner_subtitle: 'هر ثانیه سود بگیرید. آنچه وثیقهٔ وامی نیست، هر وقت صندوق داشته باشد می‌توانید برداشت کنید.',
  lending_asset_list: 'رمزارزها',
  asset_name: 'رمزارز',
  lending_apy_header: 'نرخ سالانه',
  borrow: 'وام گرفتن',
  repay: 'بازپرداخت',
  lending_enter_value: 'مقدار را وارد کنید',
  earn_hero_title: 'حتی در خواب هم درآمد داشته باشید',
  earn_hero_text: 'اهرم بیشتر، بدون وام، بدون فروش اجباری',
  // what can be a coin or an amount with its coin, as both read well after the verb: «وام دادن
  // BTC» or «وام دادن 5 BTC».
  lending_supply_this: ({ what }: Values<'what'>) => `وام دادن ${what}`,
  // Lending and borrowing share the noun for a loan in Persian, and only the verb, give or take,
  // tells them apart. Swapping the verbs would turn the meaning of a button round.
  lending_borrow_this: ({ what }: Values<'what'>) => `وام گرفتن ${what}`,
  // Takes back what was lent to the pool; it is not the word for borrowing from it.
  lending_withdraw_this: ({ what }: Values<'what'>) => `برداشت ${what}`,
  // what names the debt being paid back, in the coin that was borrowed.
  lending_repay_this: ({ what }: Values<'what'>) => `بازپرداخت ${what}`,
  lending_insufficient_balance: 'موجودی در دسترس شما کافی نیست',
  lending_exceed_supply_limit: 'بیش از ظرفیت صندوق',
  lending_exceed_borrow_limit: 'بیش از سقف وام شما',
  lending_exceed_withdraw_limit: 'بیش از سقف برداشت شما',
  lending_login_to_continue: 'برای ادامه وارد شوید',
  lending_borrow_limit: 'می‌توانید وام بگیرید تا',
  lending_withdraw_available: 'می‌توانید برداشت کنید',
  lending_borrowed: 'بدهی شما',
  lending_borrowed_coin: 'رمزارز وام',
  lending_collateral_coin: 'وثیقه',
  lending_no_collateral_title: 'اول وثیقه لازم دارید',
  lending_no_collateral_description: 'رمزارزی به صندوق وام دهید. بعد می‌توانید با وثیقهٔ آن وام بگیرید.',
  lending_balance_less_than_borrowed_amount:
    'موجودی در دسترس شما از بدهی‌تان کمتر است. می‌توانید بخشی را بازپرداخت کنید.',
  // coin is the one that is owed, since the loan is repaid in it; holding other coins doesn't make
  // this message wrong.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `برای بازپرداخت ${coin} در دسترس ندارید.`,
  lending_status_good: 'خطر کم',
  lending_status_normal: 'خطر متوسط',
  lending_status_high: 'خطر زیاد',
  lending_other_coin: 'انتخاب رمزارز دیگر',
  lending_transaction_reference_id: 'شمارهٔ پیگیری',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: 'وثیقهٔ شما چقدر با فروش فاصله دارد',
  // For a coin whose fall brings the sale nearer, which is the case for collateral: it loses worth
  // while the debt stays.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `${coin} چقدر می‌تواند پایین بیاید تا وثیقهٔ شما فروخته شود`,
  // For a coin whose rise brings the sale nearer, which is the case for a borrowed coin: the debt
  // grows while the collateral stays. Choosing the wrong one of this pair would tell people to
  // watch the wrong direction.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `${coin} چقدر می‌تواند بالا برود تا وثیقهٔ شما فروخته شود`,
  // The sale price comes first and the current price second. The text names no direction, so the
  // two figures alone show it: 40,000 against 50,000 now means a fall, 60,000 against 50,000 a
  // rise. Both need their currency.
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `فروش در: ${price} · الان: ${now}`,
  lending_risk_can_lose: 'وثیقهٔ شما چقدر می‌تواند ارزش از دست بدهد تا فروخته شود',
  lending_risk_sale: 'اینجا می‌فروشیم',
  lending_risk_now: 'الان',
  // Ends with "to" and holds no price, so the figure has to be shown right after it.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `فروش، وقتی ${coin} پایین بیاید تا`,
  // Partner of lending_risk_price_falls for a coin whose rise leads to the sale; it too expects
  // the price to follow.
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `فروش، وقتی ${coin} بالا برود تا`,
  // Unlike the two labels before it, this one contains its price, so nothing needs to follow.
  lending_risk_price_now: ({ price }: Values<'price'>) => `الان: ${price}`,
  lending_risk_no_single_price: 'الان قیمت هیچ رمزارزی به‌تنهایی باعث فروش نمی‌شود.',
  lending_risk_what_happens: 'فقط به اندازه‌ای می‌فروشیم که وامتان لازم دارد؛ بقیه مال شما می‌ماند. فروش برگشت‌پذیر نیست.',
  lending_risk_what_happens_several:
    'فقط به اندازه‌ای می‌فروشیم که وامتان لازم دارد؛ بقیه مال شما می‌ماند. فروش برگشت‌پذیر نیست. هر قیمت وقتی درست است که بقیه همین‌طور بماند.',
  lending_risk_warning:
    'وثیقهٔ شما نزدیک است فروخته شود. همین حالا بخشی از وام را بازپرداخت کنید یا رمزارز بیشتری وام دهید.',
  lending_risk_sold_now: 'ارزش وثیقهٔ شما دیگر برای وامتان کافی نیست. دارد فروخته می‌شود تا وام پس داده شود.',
  lending_risk_no_loan: 'به صندوق وام بدهی ندارید، پس تغییر قیمت باعث نمی‌شود رمزارزتان را در این صندوق از دست بدهید.',
  lending_risk_no_loan_after:
    'آن وقت به صندوق وام بدهی ندارید و تغییر قیمت باعث نمی‌شود رمزارزتان را در این صندوق از دست بدهید.',
  lending_risk_unknown: 'الان همهٔ قیمت‌ها را نداریم، پس نمی‌توانیم بگوییم وثیقهٔ شما چقدر با فروش فاصله دارد.',

  // The pool
  lending_pool_supplied: 'وام به صندوق',
  lending_pool_borrowed: 'وام از صندوق',
  lending_pool_available: 'الان در دسترس',
  lending_pool_coins: 'رمزارزها',
  lending_sort_by_rate: 'مرتب‌سازی با نرخ سالانه',
  lending_how_to_supply: 'روش وام دادن',
  lending_how_to_supply_step_1: 'رمزارزی انتخاب کنید',
  lending_how_to_supply_step_1_text: 'هر رمزارز فهرست که در کیف پولتان دارید.',
  lending_how_to_supply_step_2: 'آن را به صندوق وام دهید',
  lending_how_to_supply_step_2_text: 'از کیف پولتان می‌رود و هر ثانیه سود می‌گیرد.',
  lending_how_to_supply_step_3: 'آن را پس بگیرید',
  lending_how_to_supply_step_3_text:
    'همراه سودش، وقتی صندوق از آن رمزارز کافی داشته باشد و هیچ وام شما به آن نیاز نداشته باشد.',
  lending_how_to_borrow: 'روش وام گرفتن',
  lending_how_to_borrow_step_1: 'رمزارزی وام دهید',
  lending_how_to_borrow_step_1_text:
    'وثیقهٔ شما می‌شود و همچنان سود می‌گیرد. آنچه وامتان لازم دارد تا بازپرداخت همان‌جا می‌ماند.',
  lending_how_to_borrow_step_2: 'با وثیقهٔ آن وام بگیرید',
  lending_how_to_borrow_step_2_text: 'تا بخشی از ارزش آن. هر رمزارز اندازهٔ خودش را دارد.',
  lending_how_to_borrow_step_3: 'هر وقت خواستید بازپرداخت کنید',
  lending_how_to_borrow_step_3_text: 'تا آن موقع سود وام هر ثانیه بیشتر می‌شود.',
  lending_how_to_borrow_step_3_foot_note:
    'وقتی ارزش وثیقهٔ شما دیگر برای وامتان کافی نباشد، برای بازپرداخت وام آن را می‌فروشیم. می‌توانید ببینید چقدر به آن نزدیک است.',

  // What somebody has there
  lending_total_supplied: 'وام داده‌اید',
  lending_total_borrowed: 'بدهی شما',
  lending_average_rate: 'درآمد میانگین شما در سال',
  lending_limit_use: 'استفاده از سقف شما',
  lending_supply_empty: 'رمزارزی وام نداده‌اید.',
  lending_borrow_empty: 'به صندوق وام بدهی ندارید.',
  lending_supply_assets: 'وام دادن رمزارز',
  lending_borrow_assets: 'وام گرفتن رمزارز',
  lending_take_back: 'برداشت',
  // percent has to include its sign, because the text adds none: pass «4%», not 4. The word for
  // yearly is already there.
  lending_rate_earned: ({ percent }: Values<'percent'>) => `سودی که می‌گیرید: سالی ${percent}`,
  // Rate on the debt, with the same rule for the sign. Earned and paid differ only in the verb, so
  // take care not to mix them up.
  lending_rate_paid: ({ percent }: Values<'percent'>) => `سودی که می‌پردازید: سالی ${percent}`,
  // A total up to now and not a rate, so amount is a sum with its coin.
  lending_interest_earned: ({ amount }: Values<'amount'>) => `سود تا الان: ${amount}`,

  // The form
  lending_amount: 'مقدار',
  lending_choose_coin: 'انتخاب رمزارز',
  lending_rate_supply: 'در سال می‌گیرید',
  lending_rate_borrow: 'در سال می‌پردازید',
  lending_utilization: 'بخش استفاده‌شده از سقف وام شما',
  lending_limit_left: 'مانده از سقف وام شما',
  lending_pool_room: 'ظرفیت ماندهٔ صندوق',
  // For a coin the pool doesn't have at all. A coin it has but has paused belongs to
  // lending_supply_closed or lending_borrow_closed, which say "for now" and so suggest that
  // waiting helps.
  lending_coin_unknown: ({ coin }: Values<'coin'>) =>
    `صندوق ${coin} ندارد. اینجا نمی‌توانید آن را وام بدهید یا وام بگیرید.`,
  lending_see_coins: 'دیدن رمزارزهای صندوق',
  // Concerns lending to the pool only; borrowing the same coin has a message of its own and may
  // still be open.
  lending_supply_closed: ({ coin }: Values<'coin'>) => `وام دادن ${coin} فعلاً بسته است.`,
  // Concerns borrowing only, for the same reason.
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `وام گرفتن ${coin} فعلاً بسته است.`,
  lending_withdraw_warning:
    'وام دارید. فقط آنچه وامتان لازم ندارد را می‌توانید برداشت کنید، و هر برداشت فروش وثیقهٔ شما را نزدیک‌تر می‌کند.',
  // amount is what the pool can pay out now, so this answers a request to take more than that,
  // whether as a loan or a withdrawal.
  lending_pool_short: ({ amount }: Values<'amount'>) => `صندوق الان فقط ${amount} دارد.`,
  // amount is the room left and not the limit, because the text says "more". With a limit of 1,000
  // and 900 already supplied, pass 100 with its coin.
  lending_pool_full: ({ amount }: Values<'amount'>) => `صندوق الان فقط ${amount} دیگر می‌پذیرد.`,
  // Speaks of one coin only; debts in other coins may remain.
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `بدهی ${coin} ندارید.`,
  lending_repay_with: 'بازپرداخت از',
  lending_repay_from_wallet: 'کیف پول شما',
  lending_repay_from_collateral: 'وثیقهٔ شما',
  lending_repay_note: 'سود دو دقیقهٔ بعد هم در آن حساب شده است. اضافه‌اش در کیف پولتان می‌ماند.',
  lending_collateral_note:
    'برآوردی به قیمت بازار، با احتساب کارمزد. بیش از آنچه برای بازپرداخت وام لازم است نمی‌فروشیم.',
  lending_collateral_too_much: 'وثیقهٔ شما از این کمتر است.',
  lending_collateral_none:
    'فعلاً نمی‌توانیم این مقدار را بفروشیم. مقدار دیگری را امتحان کنید یا از کیف پولتان بازپرداخت کنید.',
  lending_after_supply: 'رمزارز از کیف پولتان می‌رود. وقتی صندوق از آن کافی داشته باشد می‌توانید پسش بگیرید.',
  lending_request_pending: 'درخواستتان در انتظار است.',
  lending_request_processing: 'درخواستتان در حال انجام است.',
  lending_request_processed: 'انجام شد.',
  lending_request_cancelled: 'لغو شد: صندوق دیگر نتوانست آن را انجام دهد. پولتان همان‌جا که بود ماند.',
  lending_request_details: 'دیدن جزئیات',

  // Its requests
  lending_transactions_empty: 'هنوز چیزی اینجا نیست. رمزارزی وام بدهید یا بگیرید تا اینجا ببینید.',
  lending_transaction_status_pending: 'در انتظار',
  lending_transaction_status_processing: 'در جریان',
  lending_transaction_status_processed: 'انجام‌شده',
  lending_transaction_status_cancelled: 'لغوشده',
  lending_type_supply: 'وام دادن',
  lending_type_borrow: 'وام گرفتن',
  lending_type_withdraw: 'برداشت',
  lending_type_repay: 'بازپرداخت',
  lending_type_liquidation: 'فروش وثیقه',
  lending_detail_amount: 'درخواست‌شده',
  lending_detail_processed: 'انجام‌شده',
  lending_detail_fee: 'کارمزد',
  lending_detail_ltv: 'از ارزش آن می‌توانید وام بگیرید تا',
  lending_detail_sold: 'وثیقهٔ فروخته‌شده',
  lending_detail_price: 'قیمت',
  lending_detail_time: 'زمان',
  lending_detail_liquidation:
    'ارزش وثیقهٔ شما دیگر برای وامتان کافی نبود، پس بخشی از آن را فروختیم و وام را بازپرداخت کردیم.',
  lending_detail_liquidation_all:
    'ارزش وثیقهٔ شما دیگر برای وامتان کافی نبود، پس همهٔ آن را فروختیم تا وام بازپرداخت شود.',

  // Funds
  deposit_to_fund_success: 'واریز شما به صندوق در راه است.',
  withdraw_from_fund_success: 'برداشت شما از صندوق در راه است.',
  transactions_history: 'واریزها و برداشت‌ها',
  Maximum: 'حداکثر',
  fund_you_have: 'موجودی شما',
  fund_assets: 'در صندوق',
  fund_shares: 'سهم‌ها',
  fund_management_fee: 'کارمزد روزانهٔ مدیریت',
  fund_performance_fee: 'کارمزد از سود صندوق',
  fund_can_lose: 'صندوق هم ممکن است ارزش از دست بدهد. شاید کمتر از آنچه گذاشته‌اید پس بگیرید.',
  fund_full: 'این صندوق الان پر است.',
  fund_page: 'بیشتر دربارهٔ این صندوق',
  fund_rebalances: 'تاریخچهٔ تنظیم دارایی‌ها',
  fund_deposits: 'واریزها',
  fund_withdrawals: 'برداشت‌ها',
  fund_put_in: 'واریز',
  fund_take_out: 'برداشت',
  // The question names both the sum and the fund, so that the customer can check them before
  // agreeing. amount needs its currency, and only the fund's name is bold.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      واریز {amount} به <VText bold>{fund}</VText> را تأیید کنید
    </VText>
  ),
  // Mirrors the deposit question, with "from" in place of "to". Keep the layouts alike, so that
  // this one word and the verb stand out.
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      برداشت {amount} از <VText bold>{fund}</VText> را تأیید کنید
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'وام‌های باز',
  fixed_lending_borrow_amount: 'وام می‌گیرید',
  fixed_lending_collateral_amount: 'وثیقهٔ شما',
  fixed_lending_collateral: 'وثیقه',
  fixed_lending_total_debt: 'کل بدهی شما',
  fixed_lending_borrowed: 'مبلغ وام',
  fixed_lending_was_sold_at: 'وثیقه فروخته شد در',
  // The lower bound comes first. Both ends carry their own unit, as in «10 USDT» and «500 USDT»,
  // since the text adds none.
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `از ${least} تا ${most}`,
  fixed_lending_term: 'برای چند روز',
  fixed_lending_rate: 'سود یک سال',
  fixed_lending_interest: 'سود این وام',
  fixed_lending_due: 'بازپرداخت تا',
  fixed_lending_time_left: 'زمان مانده',
  fixed_lending_late: 'هر چه تا آن موقع بازپرداخت نشود، از وثیقهٔ شما برمی‌داریم.',
  // amount is what the borrower receives; interest is not mentioned, so a sum with interest would
  // mislead.
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `وام گرفتن ${amount}`,
  fixed_lending_risk: 'وثیقهٔ شما چه وقت فروخته می‌شود',
  fixed_lending_risk_explained:
    'آن را وقتی می‌فروشیم که قیمتش به آنچه اینجا آمده برسد، یا وام به‌موقع بازپرداخت نشود. فقط به اندازهٔ بدهی شما می‌فروشیم. هر چه بماند به کیف پولتان برمی‌گردد.',
  fixed_lending_near_sale:
    'وثیقهٔ شما نزدیک است فروخته شود. همین حالا بخشی از وام را بازپرداخت کنید یا وثیقه اضافه کنید.',
  // Persian keeps the noun singular after a number, so one form serves for 1 and for 30 and no
  // plural case is needed.
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} روز`,
  fixed_lending_created: 'وام در کیف پول شماست.',
  fixed_lending_collateral_added: 'وام شما حالا وثیقهٔ بیشتری دارد.',
  fixed_lending_repaid: 'این وام بازپرداخت شد. وثیقه به کیف پول شما برگشت.',
  fixed_lending_liquidated:
    'این وام بسته شد: برای بازپرداخت آن وثیقه را فروختیم. اگر چیزی مانده بود، به کیف پولتان برگشت.',
  fixed_lending_payment_arrived: 'پرداخت شما رسید.',
};
