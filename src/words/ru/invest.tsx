/*
 * Holds the Russian wording for putting money into a coin, lending and borrowing in the pool,
 * funds, and loans for a fixed time. Entries come in three shapes: fixed strings, functions that
 * build a string, and functions that build markup where a part must be bold or clickable. The
 * markup pieces are the only import that exists at run time. Nothing is calculated, rounded or
 * formatted here, so amounts, prices and percentages must arrive ready to show. Whether a unit or
 * percent sign is already in the sentence differs between entries, so read the wording before
 * passing a value.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

/**
 * The declared type is derived from the English table, which ties this one to it: add, rename or
 * remove an entry in both. A string function needs values that read well as text, because a
 * template literal would turn an element into «[object Object]». The functions that return markup
 * can place elements as well as text.
 */
export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `Вы инвестируете в ${coinName}`,
  // No currency is added, so the amount must bring its own: «12 USDT» gives «не хватает 12 USDT».
  // A bare 12 would leave the reader without a unit.
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Чтобы начать эту инвестицию, не хватает ${formattedAmount}.`,
  // The percent sign is part of the sentence, so pass 45 and not «45%». This wording is only true
  // of an investment made partly with borrowed money, since it says that the closing repays a loan
  // and that what is left goes back to the wallet.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        Если цена монеты упадёт примерно на <VText bold>{liquidatedLossPercentage}%</VText>, мы закроем инвестицию,
        чтобы погасить заём, а остаток вернём в ваш кошелёк.
      </VText>
    </VText>
  ),
  // JSX drops white space that contains a line break, so the explicit space after «на» is what
  // keeps the word apart from the bold amount on the next line. «USDT» is written into the
  // sentence, so originalUsdtAmount must come without a unit, while the coin's name follows its
  // amount as a separate value.
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        Вы настраиваете автозакрытие для <VText bold>{coinAmount}</VText> {coinName}, инвестиции на{' '}
        <VText bold>{originalUsdtAmount}</VText> USDT
      </P>
    </VText>
  ),
  // Returns an element and not a string, so it can be shown as a label but can't be joined to
  // other text or used where a plain string is required.
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Открытые инвестиции в {downloadType}</VText>
  ),
  // The counterpart for investments that have ended. «Закрытые» matches the name of that list in
  // finalized_investments_list, so rename the two together.
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Закрытые инвестиции в {downloadType}</VText>
  ),
  // One text serves investments with and without a loan, because the repayment is put as a
  // condition: «Если мы давали вам деньги в долг». The name comes first and the code in brackets,
  // as in «ваши Bitcoin (BTC)». Swapping the two values would still compile if both are strings,
  // but would read wrongly.
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `Мы продадим ваши ${coinName} (${coinCurrency}) по рыночной цене. Если мы давали вам деньги в долг, сначала погасится заём. Остальное поступит в ваш кошелёк.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Торгуйте бессрочными фьючерсами с плечом до 100×, неограниченной ликвидностью и очень низким проскальзыванием.
      Перейдите на{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  // The sentence holds no address: the caller decides where the link goes by passing onClick, and
  // only the exchange's name is clickable. The explicit space before the link is needed because
  // the line break there would otherwise be dropped and «на» would touch the name.
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Торгуйте деривативами с плечом до 100×. Перейдите на{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  // Takes the same kind of handler as the entry above but is worded to stand as one item among
  // other notes. The two texts are separate, so a change to the stated leverage has to be made in
  // both.
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Торговать с плечом до 100× можно на{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: 'Инвестиции в криптовалюту',
  invest_note: 'Выберите монету и сумму. Закрыть инвестицию можно в любой момент.',
  invest_risk: 'Криптовалюта может падать так же быстро, как растёт. Инвестируйте только свободные деньги.',
  invest_coin_closed: 'Сейчас закрыто',
  invest_coin_unavailable: 'Сейчас инвестировать в эту монету нельзя. Выберите другую.',
  invest_other_coin: 'Выбрать другую монету',
  invest_whose_money: 'Чьи деньги инвестируются',
  invest_own_money: 'Только ваши деньги',
  invest_with_loan: '2×: мы даём вам в долг ещё столько же',
  invest_coins_for: 'Вы покупаете на сумму',
  // «Это» points back to an earlier sentence about the investment being closed, so this can't
  // stand alone. As an example, 100 USDT of one's own plus 100 borrowed buys coins for 200; a 40%
  // fall takes 80 off their value, and all of it comes out of the person's own money. The text
  // then says «около 80 USDT из ваших 100 USDT». Loss and amount should be in the same currency to
  // be comparable.
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `Это произойдёт, когда 1 ${coin} будет стоить около ${price}. Вы потеряете около ${loss} из ваших ${amount}, а при быстром падении цены – больше.`,
  invest_check: 'Проверьте инвестицию',
  // The amount needs its currency, as in «Вложить 100 USDT». The verb is the same as in
  // start_investment, which is the form without an amount.
  invest_now: ({ amount }: Values<'amount'>) => `Вложить ${amount}`,
  invest_not_started: 'Инвестиция не началась. Проверьте её и попробуйте ещё раз.',

  // Articles about coins
  invest_articles: 'Что другие пишут о криптовалюте',
  invest_articles_about: ({ coin }: Values<'coin'>) => `Статьи о ${coin}`,
  invest_articles_all: 'Все статьи',
  invest_articles_none: 'Статей здесь пока нет',
  // The colon lets the name of the source stay in its dictionary form, whatever its gender or
  // language.
  invest_article_whole: ({ source }: Values<'source'>) => `Читать полностью: ${source}`,

  // Starting an investment, and what became of it
  mangage_investments: 'Ваши инвестиции',
  investments_list_empty: 'Здесь нет инвестиций.',
  start_investment: 'Вложить',
  starting_amount: 'Вы инвестируете',
  loan_capital: 'Мы даём вам в долг',
  confirm_starting_investment_message: 'Начать эту инвестицию?',
  confirm_starting_investment_margin2x_message:
    'Начать эту инвестицию с заёмными деньгами? При падении цены она может закрыться с убытком.',
  investment_created_successfully: 'Инвестиция создана.',
  investment_waiting_for_deposit: 'Ждём ваши деньги',
  auto_cancel_after: 'До отмены осталось:',
  investment_stopped_time: 'Закрыта',
  investment_aborted_by_user: 'Вы отменили эту инвестицию.',
  investment_aborted_by_timeout_deposit: 'Отменена: деньги не поступили вовремя.',
  investment_aborted_by_cancelled_amm_order: 'Отменена: купить криптовалюту не удалось.',
  investment_aborted_by_liquidity: 'Отменена: на рынке было слишком мало криптовалюты для этой суммы.',
  investment_nothing_taken: 'Из вашего кошелька ничего не списано.',
  take_profit_stop_loss: 'Закрыть инвестицию',
  stop_instruction: 'Что произойдёт при закрытии',
  setup_auto_close_current_profit: 'Прибыль сейчас',
  setup_auto_close_current_loss: 'Убыток сейчас',
  investment_auto_close_setup_success:
    'Ваши пределы сохранены. Мы закроем инвестицию, когда один из них будет достигнут.',
  investment_limits_removed: 'Ваши пределы убраны. Они больше не закроют эту инвестицию.',
  message_auto_send_csv_via_email_for_open_investments: 'Мы отправляем список открытых инвестиций вам на почту.',
  message_auto_send_csv_via_email_for_finalized_investments: 'Мы отправляем список закрытых инвестиций вам на почту.',

  // What an investment is worth, and what ends it
  open_investments_list: 'Открытые',
  finalized_investments_list: 'Закрытые',
  profit: 'Прибыль',
  loss: 'Убыток',
  investment_status_awaiting: 'Ждём ваши деньги',
  investment_status_starting: 'Покупаем криптовалюту',
  investment_status_started: 'Открыта',
  investment_status_ending: 'Продаём криптовалюту',
  investment_status_stopped: 'Закрыта',
  investment_status_aborted: 'Отменена',
  investment_status_rejected: 'Не принята',
  investment_payout_now: 'Если закрыть сейчас, вы получите около',
  investment_payout_coming: 'Вы получите около',
  investment_paid_out: 'Вы получили',
  investment_loan_repaid: 'Погашенный заём',
  // A full sentence with the warning that the result depends on the market price at that moment.
  // The amount is an estimate, so «около» should survive any rewording.
  investment_payout_about: ({ amount }: Values<'amount'>) =>
    `Вы получите около ${amount}, в зависимости от рыночной цены в этот момент.`,
  investment_price_now: 'Цена сейчас',
  investment_bought_at: 'Цена покупки',
  investment_closes_take_profit: 'Закроется с прибылью при',
  investment_closes_stop_loss: 'Закроется с убытком при',
  investment_closes_liquidation: 'Закроется для погашения займа при',
  // The direction is in the word «ниже», so pass the size of the gap without a minus sign. With
  // the price at 200 and the level at 190, the gap is 10 out of 200, which gives «На 5% ниже
  // текущей».
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `На ${percentage}% ниже текущей`,
  // The same for a level above the current price: from 200 to 230 is 30 out of 200, so 15 is
  // passed. Choosing between the two entries is up to the caller.
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `На ${percentage}% выше текущей`,
  // The short form of the estimate, with no full stop and no warning about the market, for use
  // beside a price that already says when it applies.
  investment_payout_then: ({ amount }: Values<'amount'>) => `Вы получите около ${amount}`,
  // Fits only an investment with neither a loan nor a loss limit, since either of those would
  // close it when the price falls. With nothing to stop the fall, the possible loss is the whole
  // amount put in. The verb «обесценятся» is plural, so the coin is treated as a plural noun.
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `Если цена упадёт, эту инвестицию ничто не закроет. Если ${coin} обесценятся, вы потеряете все ${amount}.`,
  // The percentage is measured from the current price, not from the price paid. With the price now
  // at 200 and the closing level at 150, the fall is 50 out of 200, so the text reads «на 25% ниже
  // текущей». Price carries its currency, percentage comes without its sign.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `Закроется с убытком при ${price}, на ${percentage}% ниже текущей`,
  investment_no_closing: 'При падении цены ничто её не закроет',
  investment_closes_for_loan: 'Если цена упадёт слишком сильно, мы закроем эту инвестицию, чтобы погасить заём.',
  investment_risk: 'Риск займа',
  liquidity_risk_level_of_low: 'Низкий',
  liquidity_risk_level_of_medium: 'Средний',
  liquidity_risk_level_of_high: 'Высокий',
  investment_closed_by_take_profit: 'Ваш предел прибыли достигнут, поэтому мы закрыли эту инвестицию.',
  investment_closed_by_stop_loss: 'Ваш предел убытка достигнут, поэтому мы закрыли эту инвестицию.',
  investment_closed_by_liquidation:
    'Цена упала настолько, что мы продали криптовалюту, чтобы погасить заём. Остаток, если он был, вернулся в ваш кошелёк.',
  investment_started_time: 'Начата',
  investment_too_large: 'Для одной инвестиции это слишком много. Введите меньше.',
  investment_covered: 'В вашем кошельке достаточно денег. Инвестиция сейчас начнётся.',
  investment_money_late: 'Деньги, которые поступят слишком поздно, останутся в вашем кошельке.',
  investment_waits_for_trade: 'Если вы откроете сделку, пока время не вышло, инвестиция её дождётся.',
  // Written in the customer's own voice, unlike the entries around it, where «мы» is the service.
  // The full stop comes straight after the reference, so the value should not end in punctuation.
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `У меня вопрос о ${ref}.`,
  investment_set_limits: 'Задать пределы',
  investment_take_profit: 'Предел прибыли: закрыть, когда прибыль достигнет',
  investment_stop_loss: 'Предел убытка: закрыть, когда убыток достигнет',
  // Turns a limit typed as a profit or loss into the price that triggers it and the money that
  // comes back. Say 100 USDT bought half a coin at 200: a profit limit of 20 is reached at 240,
  // when the half is worth 120, leaving fees aside. The hint then names 240 USDT as the price and
  // 120 USDT as the payout.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `Когда 1 ${coin} будет стоить ${price}. Вы получите около ${amount}.`,
  investment_limit_positive: 'Введите число больше 0 или оставьте поле пустым.',
  investment_limit_passed: 'Цена уже прошла этот уровень. Введите больше.',
  // The bound itself is excluded: 45 gives «Введите меньше 45%», so 45 is already too much. The
  // lower end is covered by investment_limit_positive, which asks for more than 0.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `Введите меньше ${percentage}%.`,
  // Here the fall is counted from the purchase price («чем при покупке»), while the entries about
  // the next closing count from the current one, so the percentages are not interchangeable. A
  // coin bought at 200 that closes after a 45% fall needs 110 as the price. The price must bring
  // its currency, but the percent sign is already written. The explicit space after «примерно на»
  // keeps the number from sticking to the word.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      Если 1 {baseCoin} подешевеет примерно до <VText bold>{liquidatedPrice}</VText>, то есть будет стоить примерно на{' '}
      {liquidatedLossPercentage}% меньше, чем при покупке, мы закроем инвестицию, чтобы погасить заём, а остаток вернём
      в ваш кошелёк.
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'Давайте криптовалюту в долг или занимайте под её залог',
  lending_banner_subtitle:
    'Получайте проценты каждую секунду. Выводите то, что не обеспечивает заём, когда это есть в пуле.',
  lending_asset_list: 'Монеты',
  asset_name: 'Монета',
  lending_apy_header: 'Ставка за год',
  borrow: 'Занять',
  repay: 'Погасить',
  lending_enter_value: 'Введите сумму',
  earn_hero_title: 'Зарабатывайте, даже пока спите',
  earn_hero_text: 'Более высокое плечо, без займов и ликвидаций',
  // This and the next three share one placeholder, so a caller can switch the action and pass the
  // same value. Each verb takes a direct object, and a code such as USDT, with or without an
  // amount before it, fits all four unchanged.
  lending_supply_this: ({ what }: Values<'what'>) => `Дать в долг ${what}`,
  lending_borrow_this: ({ what }: Values<'what'>) => `Занять ${what}`,
  lending_withdraw_this: ({ what }: Values<'what'>) => `Вывести ${what}`,
  lending_repay_this: ({ what }: Values<'what'>) => `Погасить ${what}`,
  lending_insufficient_balance: 'Доступных средств не хватает',
  lending_exceed_supply_limit: 'Больше, чем принимает пул',
  lending_exceed_borrow_limit: 'Больше, чем вы можете занять',
  lending_exceed_withdraw_limit: 'Больше, чем вы можете вывести',
  lending_login_to_continue: 'Войдите, чтобы продолжить',
  lending_borrow_limit: 'Вы можете занять до',
  lending_withdraw_available: 'Вы можете вывести',
  lending_borrowed: 'Ваш долг',
  lending_borrowed_coin: 'Монета займа',
  lending_collateral_coin: 'Залог',
  lending_no_collateral_title: 'Сначала нужен залог',
  lending_no_collateral_description: 'Дайте пулу монету в долг. Тогда вы сможете занимать под её залог.',
  lending_balance_less_than_borrowed_amount: 'Доступный баланс меньше вашего долга. Можно погасить часть.',
  // «доступных» is plural, so the coin is read as a plural noun: «нет доступных USDT». It concerns
  // the wallet being empty of that coin, not the absence of a debt, which lending_nothing_owed
  // covers.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `У вас нет доступных ${coin} для погашения.`,
  lending_status_good: 'Низкий риск',
  lending_status_normal: 'Средний риск',
  lending_status_high: 'Высокий риск',
  lending_other_coin: 'Выбрать другую монету',
  lending_transaction_reference_id: 'Номер',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: 'Насколько далеко до продажи вашего залога',
  // Meant for a coin that serves as collateral, because a lower price shrinks what backs the loan.
  // It is a heading for a figure shown separately, hence no number and no full stop.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) =>
    `Насколько может упасть цена ${coin}, прежде чем залог будет продан`,
  // Meant for a borrowed coin, where the danger runs the other way. Someone who owes 100 coins
  // priced at 1 owes a value of 100; at 1.2 the same coins are worth 120, and the collateral has
  // to cover more.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) =>
    `Насколько может вырасти цена ${coin}, прежде чем залог будет продан`,
  // Names no direction, so it works both for a price that must fall and for one that must rise to
  // cause a sale. The sale price comes first and the current one second.
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `Продажа при: ${price} · Сейчас: ${now}`,
  lending_risk_can_lose: 'Сколько стоимости может потерять залог до продажи',
  lending_risk_sale: 'Здесь мы продаём',
  lending_risk_now: 'Сейчас',
  // Ends on «до» because the price is shown after it; a full stop here would cut the sentence in
  // two.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `Продажа, если цена ${coin} упадёт до`,
  // The counterpart for a price that has to rise, left open at the end in the same way.
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `Продажа, если цена ${coin} вырастет до`,
  // Repeats the «Сейчас:» wording of lending_risk_fall_to, for places where the current price
  // stands on its own.
  lending_risk_price_now: ({ price }: Values<'price'>) => `Сейчас: ${price}`,
  lending_risk_no_single_price: 'Сейчас цена ни одной монеты сама по себе не может привести к продаже.',
  lending_risk_what_happens:
    'Мы продаём ровно столько, сколько нужно для займа; остальное ваше. Отменить продажу нельзя.',
  lending_risk_what_happens_several:
    'Мы продаём ровно столько, сколько нужно для займа; остальное ваше. Отменить продажу нельзя. Каждая цена верна, пока остальные не меняются.',
  lending_risk_warning:
    'До продажи вашего залога осталось мало. Погасите часть займа или дайте пулу больше криптовалюты сейчас.',
  lending_risk_sold_now: 'Залога больше не хватает для вашего займа. Он продаётся, чтобы погасить заём.',
  lending_risk_no_loan: 'Кредитному пулу вы ничего не должны, поэтому никакая цена не лишит вас криптовалюты в нём.',
  lending_risk_no_loan_after:
    'Тогда вы ничего не будете должны кредитному пулу, и никакая цена не лишит вас криптовалюты в нём.',
  lending_risk_unknown:
    'Сейчас нам известны не все цены, поэтому мы не можем сказать, насколько далеко до продажи вашего залога.',

  // The pool
  lending_pool_supplied: 'Дано пулу в долг',
  lending_pool_borrowed: 'Занято у пула',
  lending_pool_available: 'Сейчас доступно',
  lending_pool_coins: 'Монеты',
  lending_sort_by_rate: 'По ставке за год',
  lending_how_to_supply: 'Как дать в долг',
  lending_how_to_supply_step_1: 'Выберите монету',
  lending_how_to_supply_step_1_text: 'Любую из списка, которая есть в вашем кошельке.',
  lending_how_to_supply_step_2: 'Дайте её пулу в долг',
  lending_how_to_supply_step_2_text: 'Она уходит из кошелька и каждую секунду приносит проценты.',
  lending_how_to_supply_step_3: 'Заберите её обратно',
  lending_how_to_supply_step_3_text: 'С процентами, когда в пуле достаточно этой монеты и она не нужна вашему займу.',
  lending_how_to_borrow: 'Как занять',
  lending_how_to_borrow_step_1: 'Дайте монету в долг',
  lending_how_to_borrow_step_1_text:
    'Она станет вашим залогом и продолжит приносить проценты. То, что нужно займу, останется там до погашения.',
  lending_how_to_borrow_step_2: 'Займите под её залог',
  lending_how_to_borrow_step_2_text: 'До определённой части её стоимости. У каждой монеты она своя.',
  lending_how_to_borrow_step_3: 'Погасите, когда удобно',
  lending_how_to_borrow_step_3_text: 'До этого проценты растут каждую секунду.',
  lending_how_to_borrow_step_3_foot_note:
    'Если залога больше не хватает для вашего займа, мы продаём его, чтобы погасить заём. Вам видно, насколько это близко.',

  // What somebody has there
  lending_total_supplied: 'Вы дали в долг',
  lending_total_borrowed: 'Ваш долг',
  lending_average_rate: 'Ваш средний доход за год',
  lending_limit_use: 'Использование лимита',
  lending_supply_empty: 'Вы не даёте криптовалюту в долг.',
  lending_borrow_empty: 'Кредитному пулу вы ничего не должны.',
  lending_supply_assets: 'Дать в долг',
  lending_borrow_assets: 'Занять',
  lending_take_back: 'Вывести',
  // No percent sign is written here, unlike in the investment texts above, so the value must
  // include it: «5%» gives «Вы получаете: 5% за год», while a bare 5 would read as an amount.
  lending_rate_earned: ({ percent }: Values<'percent'>) => `Вы получаете: ${percent} за год`,
  // The borrower's side of the same rate line, and it also expects the sign inside the value.
  // Mixing up the two entries would tell a borrower that the debt earns money.
  lending_rate_paid: ({ percent }: Values<'percent'>) => `Вы платите: ${percent} за год`,
  // The figure follows a colon, so «процентов» doesn't have to agree with it. Give the amount with
  // its coin, since the sentence names none.
  lending_interest_earned: ({ amount }: Values<'amount'>) => `Уже накоплено процентов: ${amount}`,

  // The form
  lending_amount: 'Сумма',
  lending_choose_coin: 'Выберите монету',
  lending_rate_supply: 'Ваш доход за год',
  lending_rate_borrow: 'Вы платите за год',
  lending_utilization: 'Использованная часть лимита займа',
  lending_limit_left: 'Осталось от лимита займа',
  lending_pool_room: 'Свободное место в пуле',
  // For a coin the pool doesn't have at all, so both lending and borrowing are ruled out. «их»
  // refers back to the coin as a plural, which suits a code such as BTC.
  lending_coin_unknown: ({ coin }: Values<'coin'>) => `В пуле нет ${coin}. Здесь их нельзя ни дать в долг, ни занять.`,
  lending_see_coins: 'Смотреть монеты пула',
  // Only lending is refused here, and only for now. Borrowing the same coin may still be open,
  // which is why each direction has a message of its own.
  lending_supply_closed: ({ coin }: Values<'coin'>) => `Давать ${coin} в долг сейчас нельзя.`,
  // The mirror case, where borrowing is refused and nothing is said about lending.
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `Занимать ${coin} сейчас нельзя.`,
  lending_withdraw_warning:
    'У вас есть заём. Вывести можно только то, что ему не нужно, и каждый вывод приближает продажу залога.',
  // Concerns what can leave the pool. If 1,000 coins were lent to it and 900 are out on loan, 100
  // remain, and that is the figure to pass, with its coin.
  lending_pool_short: ({ amount }: Values<'amount'>) => `В пуле сейчас только ${amount}.`,
  // Concerns what can still come in. With a ceiling of 1,000 and 950 already supplied, the figure
  // is the 50 of room left, not the ceiling. «ещё» would be misleading with the total.
  lending_pool_full: ({ amount }: Values<'amount'>) => `Пул сейчас примет ещё только ${amount}.`,
  // Says only that nothing is owed in this coin; a debt in another one may still exist, so it
  // shouldn't stand in for lending_borrow_empty.
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `У вас нет долга в ${coin}.`,
  lending_repay_with: 'Чем погасить',
  lending_repay_from_wallet: 'Ваш кошелёк',
  lending_repay_from_collateral: 'Ваш залог',
  lending_repay_note: 'Включает проценты за следующие две минуты. Лишнее останется в кошельке.',
  lending_collateral_note:
    'Оценка по рыночной цене, с комиссией. Мы продадим не больше, чем нужно для погашения займа.',
  lending_collateral_too_much: 'Вашего залога меньше.',
  lending_collateral_none: 'Сейчас продать эту сумму нельзя. Попробуйте другую или погасите из кошелька.',
  lending_after_supply: 'Криптовалюта уйдёт из кошелька. Забрать её можно, когда в пуле её достаточно.',
  lending_request_pending: 'Ваш запрос ожидает.',
  lending_request_processing: 'Ваш запрос выполняется.',
  lending_request_processed: 'Готово.',
  lending_request_cancelled: 'Отменено: пул уже не смог это выполнить. Ваши деньги остались на месте.',
  lending_request_details: 'Подробности',

  // Its requests
  lending_transactions_empty: 'Здесь пока ничего нет. Дайте монету в долг или займите, и это появится здесь.',
  lending_transaction_status_pending: 'Ожидает',
  lending_transaction_status_processing: 'В процессе',
  lending_transaction_status_processed: 'Готово',
  lending_transaction_status_cancelled: 'Отменено',
  lending_type_supply: 'Дано в долг',
  lending_type_borrow: 'Занято',
  lending_type_withdraw: 'Выведено',
  lending_type_repay: 'Погашено',
  lending_type_liquidation: 'Продажа залога',
  lending_detail_amount: 'Запрошено',
  lending_detail_processed: 'Выполнено',
  lending_detail_fee: 'Комиссия',
  lending_detail_ltv: 'Сколько от её стоимости можно занять',
  lending_detail_sold: 'Проданный залог',
  lending_detail_price: 'Цена',
  lending_detail_time: 'Время',
  lending_detail_liquidation:
    'Залога перестало хватать для вашего займа, поэтому мы продали его часть и погасили заём.',
  lending_detail_liquidation_all:
    'Залога перестало хватать для вашего займа, поэтому мы продали его весь, чтобы погасить заём.',

  // Funds
  deposit_to_fund_success: 'Ваш взнос на пути в фонд.',
  withdraw_from_fund_success: 'Ваш вывод из фонда в пути.',
  transactions_history: 'Взносы и выводы',
  Maximum: 'Максимум',
  fund_you_have: 'У вас',
  fund_assets: 'В фонде',
  fund_shares: 'Доли',
  fund_management_fee: 'Комиссия за управление в день',
  fund_performance_fee: 'Комиссия с дохода',
  fund_can_lose: 'Фонд может и подешеветь. Вы можете получить обратно меньше, чем внесли.',
  fund_full: 'Этот фонд сейчас заполнен.',
  fund_page: 'Подробнее об этом фонде',
  fund_rebalances: 'История ребалансировок',
  fund_deposits: 'Взносы',
  fund_withdrawals: 'Выводы',
  fund_put_in: 'Пополнить',
  fund_take_out: 'Вывести',
  // Both parts can be elements, so the amount may arrive already styled, while the fund's name is
  // made bold here. The amount has to include its currency, since the sentence adds none.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Подтвердите, что вносите {amount} в <VText bold>{fund}</VText>
    </VText>
  ),
  // The pair to the entry above, with «из» in place of «в». The two differ by little more than the
  // verb and the preposition, so take care to edit the right one.
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Подтвердите, что выводите {amount} из <VText bold>{fund}</VText>
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'Открытые займы',
  fixed_lending_borrow_amount: 'Вы занимаете',
  fixed_lending_collateral_amount: 'Ваш залог',
  fixed_lending_collateral: 'Залог',
  fixed_lending_total_debt: 'Весь ваш долг',
  fixed_lending_borrowed: 'Занято',
  fixed_lending_was_sold_at: 'Цена продажи залога',
  // Each end is inserted as given, so a unit passed with only one of them appears only there: «От
  // 10 USDT до 5 000 USDT» needs it in both.
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `От ${least} до ${most}`,
  fixed_lending_term: 'На сколько дней',
  fixed_lending_rate: 'Проценты за год',
  fixed_lending_interest: 'Проценты за этот заём',
  fixed_lending_due: 'Погасить до',
  fixed_lending_time_left: 'Осталось времени',
  fixed_lending_late: 'То, что не погашено к этому сроку, мы возьмём из залога.',
  // Does for a fixed-term loan what lending_borrow_this does for the pool, but the placeholder is
  // called amount and not what. A value passed under the wrong name would come out as «undefined».
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `Занять ${amount}`,
  fixed_lending_risk: 'Когда залог продаётся',
  fixed_lending_risk_explained:
    'Мы продаём его, если его цена падает до указанной здесь или заём не погашен вовремя. Продаём ровно столько, сколько нужно для долга. Остаток вернётся в ваш кошелёк.',
  fixed_lending_near_sale: 'До продажи вашего залога осталось мало. Погасите часть займа или добавьте залог сейчас.',
  // The shortened «дн» stays the same for every count, where the full word would change: 1 день, 3
  // дня, 7 дней. So 1, 3 and 7 give «1 дн», «3 дн» and «7 дн» with no plural rule needed.
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} дн`,
  fixed_lending_created: 'Ваш заём в кошельке.',
  fixed_lending_collateral_added: 'Залог по займу увеличен.',
  fixed_lending_repaid: 'Этот заём погашен. Ваш залог вернулся в кошелёк.',
  fixed_lending_liquidated:
    'Этот заём закрыт: мы продали залог, чтобы его погасить. Остаток, если он был, вернулся в ваш кошелёк.',
  fixed_lending_payment_arrived: 'Ваш платёж поступил.',
};
