/*
 * Supplies the Lao wording for coin investments, lending and borrowing in a pool, funds, and loans
 * for a fixed time. Strings cover fixed labels and states, functions returning strings fill in
 * names, prices and amounts, and functions returning markup handle bold figures and clickable
 * names. The amounts, percentages and closing prices are worked out elsewhere and arrive ready to
 * print. Watch the units: some sentences add the percent sign or USDT themselves, and others
 * expect it inside the value. Several sentences describe the same event from different sides, such
 * as a forced sale to repay a loan, and have to agree.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

/**
 * The long texts share a few promises that must stay alike: a loan is repaid first from what is
 * sold, and what remains, if anything, goes back to the reader's wallet. When one of these rules
 * changes, look through the investment, pool and fixed-loan sections, since each says it in its
 * own words.
 */
export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `ທ່ານກຳລັງລົງທຶນໃນ ${coinName}`,
  // The amount is what is still missing, not the price of the investment. It has no unit in the
  // text, so include it: needing 100 USDT and having 70 should give "30 USDT".
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `ຍັງຂາດ ${formattedAmount} ເພື່ອເລີ່ມການລົງທຶນນີ້.`,
  // The percentage is a fall in the coin's price, and the percent sign is already in the text, so
  // pass 40 and not "40%". The words "if any" matter: after a fast fall the sale may leave nothing
  // once the loan is repaid.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        ຖ້າລາຄາຫຼຽນຕົກປະມານ <VText bold>{liquidatedLossPercentage}%</VText>, ພວກເຮົາຈະປິດການລົງທຶນຂອງທ່ານເພື່ອໃຊ້ເງິນກູ້ຄືນ, ແລະ
        ສົ່ງສ່ວນທີ່ເຫຼືອ ຖ້າມີ, ຄືນກະເປົາເງິນຂອງທ່ານ.
      </VText>
    </VText>
  ),
  // USDT is written after the last figure, so originalUsdtAmount has to be a bare number, while
  // the coin's name comes from its own gap. The ' ' at the end of the line keeps a space before
  // the bold figure, because JSX would otherwise drop the line break there and join the two. The
  // amount invested is the original one, not today's value.
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        ທ່ານກຳລັງຕັ້ງການປິດອັດຕະໂນມັດສຳລັບ <VText bold>{coinAmount}</VText> {coinName}, ເຊິ່ງລົງທຶນໄປ{' '}
        <VText bold>{originalUsdtAmount}</VText> USDT
      </P>
    </VText>
  ),
  // The gap is the kind of file offered, so "CSV" gives open investments as CSV. It accepts an
  // element, so the name can be styled or made clickable.
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>ການລົງທຶນທີ່ເປີດຢູ່ ເປັນ {downloadType}</VText>
  ),
  // The counterpart for closed investments. Keep the two alike, so that the lists are told apart
  // by the one word that differs.
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>ການລົງທຶນທີ່ປິດແລ້ວ ເປັນ {downloadType}</VText>
  ),
  // Explains what closing does, in the order the money moves: the coins are sold at the market
  // price, the loan is repaid, and the rest goes to the wallet. If the sale brings 150 and the
  // loan was 100, 50 is left for the reader. The loan is worded as a condition, so the text also
  // fits an investment made without one. The coin's full name comes first and its symbol stands in
  // brackets, as in "Bitcoin (BTC)".
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `ພວກເຮົາຈະຂາຍ ${coinName} (${coinCurrency}) ຂອງທ່ານຕາມລາຄາຕະຫຼາດ. ຖ້າພວກເຮົາໃຫ້ທ່ານກູ້ເງິນ, ຈະໃຊ້ເງິນກູ້ຄືນກ່ອນ. ສ່ວນທີ່ເຫຼືອເຂົ້າກະເປົາເງິນຂອງທ່ານ.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      ຊື້ຂາຍສັນຍາຟິວເຈີແບບບໍ່ມີກຳນົດ ດ້ວຍເລເວີເຣຈບໍ່ເກີນ 100 ເທົ່າ, ສະພາບຄ່ອງບໍ່ຈຳກັດ ແລະ ລາຄາປ່ຽນໜ້ອຍຫຼາຍ. ໄປທີ່{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  // The exchange's name is clickable text with no address of its own; where it leads is decided by
  // the onClick the caller gives. The parameter is typed by hand because it is a callback, not
  // something printed in the sentence.
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      ຊື້ຂາຍອະນຸພັນດ້ວຍເລເວີເຣຈບໍ່ເກີນ 100 ເທົ່າ. ໄປທີ່{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  // A shorter form of the text above, without the opening phrase about derivatives. Both state the
  // same upper limit of 100 times, so a new limit has to be entered in each.
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      ທ່ານຊື້ຂາຍດ້ວຍເລເວີເຣຈບໍ່ເກີນ 100 ເທົ່າໄດ້ຢູ່{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: 'ລົງທຶນໃນຫຼຽນ',
  invest_note: 'ເລືອກຫຼຽນ ແລະ ຈຳນວນ. ທ່ານປິດການລົງທຶນໄດ້ທຸກເວລາ.',
  invest_risk: 'ຫຼຽນຂຶ້ນໄວເທົ່າໃດ ກໍຕົກໄວເທົ່ານັ້ນໄດ້. ລົງທຶນສະເພາະເງິນເຫຼືອໃຊ້ເທົ່ານັ້ນ.',
  invest_coin_closed: 'ປິດຊົ່ວຄາວ',
  invest_coin_unavailable: 'ຕອນນີ້ທ່ານລົງທຶນໃນຫຼຽນນີ້ບໍ່ໄດ້. ເລືອກຫຼຽນອື່ນ.',
  invest_other_coin: 'ເລືອກຫຼຽນອື່ນ',
  invest_whose_money: 'ລົງທຶນດ້ວຍເງິນຂອງໃຜ',
  invest_own_money: 'ເງິນຂອງທ່ານເທົ່ານັ້ນ',
  invest_with_loan: '2 ເທົ່າ: ພວກເຮົາໃຫ້ທ່ານກູ້ເພີ່ມອີກເທົ່າກັນ',
  invest_coins_for: 'ທ່ານຊື້ຫຼຽນເປັນເງິນ',
  // Opens with "that is when", so it has to follow a text that has already named the fall in
  // price; alone it points at nothing. price is the coin's price at closing, amount is the
  // reader's own money, and loss is the part of it that goes. With 100 of one's own and 100
  // borrowed, a 40% fall leaves 120; repaying 100 leaves 20, so the loss is 80 of 100, twice the
  // fall.
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `ນັ້ນແມ່ນຕອນທີ່ 1 ${coin} ລາຄາປະມານ ${price}. ຕອນນັ້ນທ່ານຈະເສຍປະມານ ${loss} ຈາກ ${amount} ຂອງທ່ານ, ແລະ ຈະເສຍຫຼາຍກວ່ານັ້ນຖ້າລາຄາຕົກໄວ.`,
  invest_check: 'ກວດການລົງທຶນຂອງທ່ານ',
  // Names the amount in the button itself, so it should carry its currency and match what will
  // really be taken.
  invest_now: ({ amount }: Values<'amount'>) => `ລົງທຶນ ${amount}`,
  invest_not_started: 'ຍັງບໍ່ໄດ້ເລີ່ມການລົງທຶນຂອງທ່ານ. ກວດຄືນ ແລ້ວລອງໃໝ່.',

  // Articles about coins
  invest_articles: 'ຄົນອື່ນຂຽນຫຍັງກ່ຽວກັບຫຼຽນ',
  // For one coin's articles; investment pages covering all coins have invest_articles_all.
  invest_articles_about: ({ coin }: Values<'coin'>) => `ບົດຄວາມກ່ຽວກັບ ${coin}`,
  invest_articles_all: 'ບົດຄວາມທັງໝົດ',
  invest_articles_none: 'ຍັງບໍ່ມີບົດຄວາມຢູ່ນີ້',
  // source is the name of the site where the full article stands, since the sentence sends the
  // reader there.
  invest_article_whole: ({ source }: Values<'source'>) => `ອ່ານທັງໝົດທີ່ ${source}`,

  // Starting an investment, and what became of it
  mangage_investments: 'ການລົງທຶນຂອງທ່ານ',
  investments_list_empty: 'ບໍ່ມີການລົງທຶນຢູ່ນີ້.',
  start_investment: 'ລົງທຶນ',
  starting_amount: 'ທ່ານລົງທຶນ',
  loan_capital: 'ພວກເຮົາໃຫ້ກູ້',
  confirm_starting_investment_message: 'ເລີ່ມການລົງທຶນນີ້ບໍ່?',
  confirm_starting_investment_margin2x_message: 'ເລີ່ມການລົງທຶນນີ້ດ້ວຍເງິນກູ້ບໍ່? ເມື່ອລາຄາຕົກ, ການລົງທຶນອາດຖືກປິດແບບຂາດທຶນ.',
  investment_created_successfully: 'ສ້າງການລົງທຶນຂອງທ່ານແລ້ວ.',
  investment_waiting_for_deposit: 'ລໍຖ້າເງິນຂອງທ່ານ',
  auto_cancel_after: 'ເວລາທີ່ເຫຼືອກ່ອນຖືກຍົກເລີກ:',
  investment_stopped_time: 'ປິດເມື່ອ',
  investment_aborted_by_user: 'ທ່ານຍົກເລີກການລົງທຶນນີ້.',
  investment_aborted_by_timeout_deposit: 'ຍົກເລີກແລ້ວ: ເງິນບໍ່ມາຮອດທັນເວລາ.',
  investment_aborted_by_cancelled_amm_order: 'ຍົກເລີກແລ້ວ: ຊື້ຫຼຽນບໍ່ໄດ້.',
  investment_aborted_by_liquidity: 'ຍົກເລີກແລ້ວ: ຕະຫຼາດມີຫຼຽນບໍ່ພໍສຳລັບຈຳນວນນີ້.',
  investment_nothing_taken: 'ບໍ່ໄດ້ຕັດຫຍັງຈາກກະເປົາເງິນຂອງທ່ານ.',
  take_profit_stop_loss: 'ປິດການລົງທຶນ',
  stop_instruction: 'ເມື່ອປິດແລ້ວຈະເປັນແນວໃດ',
  setup_auto_close_current_profit: 'ກຳໄລຕອນນີ້',
  setup_auto_close_current_loss: 'ຂາດທຶນຕອນນີ້',
  investment_auto_close_setup_success: 'ບັນທຶກຂີດຈຳກັດຂອງທ່ານແລ້ວ. ພວກເຮົາຈະປິດການລົງທຶນເມື່ອຮອດຂີດໃດຂີດໜຶ່ງ.',
  investment_limits_removed: 'ລຶບຂີດຈຳກັດຂອງທ່ານແລ້ວ. ມັນຈະບໍ່ປິດການລົງທຶນນີ້ອີກ.',
  message_auto_send_csv_via_email_for_open_investments: 'ພວກເຮົາກຳລັງສົ່ງລາຍການລົງທຶນທີ່ເປີດຢູ່ໄປຫາອີເມວຂອງທ່ານ.',
  message_auto_send_csv_via_email_for_finalized_investments: 'ພວກເຮົາກຳລັງສົ່ງລາຍການລົງທຶນທີ່ປິດແລ້ວໄປຫາອີເມວຂອງທ່ານ.',

  // What an investment is worth, and what ends it
  open_investments_list: 'ເປີດຢູ່',
  finalized_investments_list: 'ປິດແລ້ວ',
  profit: 'ກຳໄລ',
  loss: 'ຂາດທຶນ',
  investment_status_awaiting: 'ລໍຖ້າເງິນຂອງທ່ານ',
  investment_status_starting: 'ກຳລັງຊື້ຫຼຽນ',
  investment_status_started: 'ເປີດຢູ່',
  investment_status_ending: 'ກຳລັງຂາຍຫຼຽນ',
  investment_status_stopped: 'ປິດແລ້ວ',
  investment_status_aborted: 'ຍົກເລີກແລ້ວ',
  investment_status_rejected: 'ບໍ່ຜ່ານ',
  investment_payout_now: 'ຖ້າປິດຕອນນີ້, ທ່ານໄດ້ປະມານ',
  investment_payout_coming: 'ທ່ານຈະໄດ້ປະມານ',
  investment_paid_out: 'ທ່ານໄດ້ແລ້ວ',
  investment_loan_repaid: 'ເງິນກູ້ທີ່ໃຊ້ຄືນແລ້ວ',
  // Says "about" and adds that the market price at that moment decides, so it suits an estimate
  // before closing. Once the money has been paid, investment_paid_out is the fitting label.
  investment_payout_about: ({ amount }: Values<'amount'>) => `ທ່ານໄດ້ປະມານ ${amount}, ຂຶ້ນກັບລາຄາຕະຫຼາດໃນຕອນນັ້ນ.`,
  investment_price_now: 'ລາຄາຕອນນີ້',
  investment_bought_at: 'ທ່ານຊື້ມາໃນລາຄາ',
  investment_closes_take_profit: 'ປິດແບບໄດ້ກຳໄລທີ່',
  investment_closes_stop_loss: 'ປິດແບບຂາດທຶນທີ່',
  investment_closes_liquidation: 'ປິດເພື່ອໃຊ້ເງິນກູ້ຄືນທີ່',
  // The word "lower" carries the direction, so pass the distance without a minus sign. With a
  // price of 200 now and a limit at 180 the value is 10.
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `ຕ່ຳກວ່າຕອນນີ້ ${percentage}%`,
  // The same for a price above the present one: from 200 to 230 is 15. Choose between the two by
  // comparing the prices, as neither text checks the sign.
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `ສູງກວ່າຕອນນີ້ ${percentage}%`,
  // Speaks of a payout in the future, at a price not reached yet, where investment_payout_now
  // speaks of closing at once.
  investment_payout_then: ({ amount }: Values<'amount'>) => `ທ່ານຈະໄດ້ປະມານ ${amount}`,
  // Fits an investment that nothing will close on the way down, which means no stop loss and no
  // loan. With a loan it would be untrue, because investment_closes_for_loan says a deep fall ends
  // the investment. amount is everything the reader put in.
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `ບໍ່ມີຫຍັງປິດການລົງທຶນນີ້ໃຫ້ເມື່ອລາຄາຕົກ. ຖ້າ ${coin} ໝົດມູນຄ່າ, ທ່ານຈະເສຍທັງໝົດ ${amount}.`,
  // Joins the closing price and its distance from today's price in one line. The percentage is
  // measured from the current price, so it has to be worked out again when that moves: a limit of
  // 180 is 10% below 200, but only 4% below 187.50.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `ປິດແບບຂາດທຶນທີ່ ${price}, ຕ່ຳກວ່າຕອນນີ້ ${percentage}%`,
  investment_no_closing: 'ບໍ່ມີຫຍັງປິດໃຫ້ເມື່ອລາຄາຕົກ',
  investment_closes_for_loan: 'ຖ້າລາຄາຕົກຫຼາຍເກີນໄປ, ພວກເຮົາຈະປິດການລົງທຶນນີ້ເພື່ອໃຊ້ເງິນກູ້ຄືນ.',
  investment_risk: 'ຄວາມສ່ຽງຂອງເງິນກູ້',
  liquidity_risk_level_of_low: 'ຕ່ຳ',
  liquidity_risk_level_of_medium: 'ປານກາງ',
  liquidity_risk_level_of_high: 'ສູງ',
  investment_closed_by_take_profit: 'ກຳໄລຮອດຂີດທີ່ທ່ານຕັ້ງໄວ້, ພວກເຮົາຈຶ່ງປິດການລົງທຶນນີ້.',
  investment_closed_by_stop_loss: 'ການຂາດທຶນຮອດຂີດທີ່ທ່ານຕັ້ງໄວ້, ພວກເຮົາຈຶ່ງປິດການລົງທຶນນີ້.',
  investment_closed_by_liquidation: 'ລາຄາຕົກຫຼາຍຈົນພວກເຮົາຕ້ອງຂາຍຫຼຽນເພື່ອໃຊ້ເງິນກູ້ຄືນ. ສ່ວນທີ່ເຫຼືອ (ຖ້າມີ) ເຂົ້າກະເປົາເງິນຂອງທ່ານແລ້ວ.',
  investment_started_time: 'ເລີ່ມເມື່ອ',
  investment_too_large: 'ຈຳນວນນີ້ຫຼາຍເກີນໄປສຳລັບການລົງທຶນດຽວ. ປ້ອນໜ້ອຍກວ່ານີ້.',
  investment_covered: 'ກະເປົາເງິນຂອງທ່ານມີພໍແລ້ວ. ອີກຈັກໜ້ອຍການລົງທຶນຈະເລີ່ມ.',
  investment_money_late: 'ເງິນທີ່ມາຊ້າເກີນໄປຈະຢູ່ໃນກະເປົາເງິນຂອງທ່ານ.',
  investment_waits_for_trade: 'ຖ້າທ່ານເປີດການຊື້ຂາຍກ່ອນໝົດເວລາ, ການລົງທຶນຂອງທ່ານຈະລໍຖ້າການຊື້ຂາຍນັ້ນ.',
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `ຂ້ອຍມີຄຳຖາມກ່ຽວກັບ ${ref}.`,
  investment_set_limits: 'ຕັ້ງຂີດຈຳກັດ',
  investment_take_profit: 'ເອົາກຳໄລ: ປິດເມື່ອກຳໄລຮອດ',
  investment_stop_loss: 'ຕັດຂາດທຶນ: ປິດເມື່ອຂາດທຶນຮອດ',
  // Turns a limit into figures one can picture: the coin's price at which it takes effect, and the
  // payout then. For 100 invested without a loan at a price of 50, a take profit at 20% means a
  // price of 60 and a payout of about 120. Both values depend on the limit typed, so they need to
  // be worked out afresh when it changes.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `ເມື່ອ 1 ${coin} ລາຄາ ${price}. ທ່ານຈະໄດ້ປະມານ ${amount}.`,
  investment_limit_positive: 'ປ້ອນຕົວເລກທີ່ຫຼາຍກວ່າ 0, ຫຼື ປະວ່າງໄວ້.',
  investment_limit_passed: 'ລາຄາກາຍຂີດນີ້ໄປແລ້ວ. ປ້ອນຫຼາຍກວ່ານີ້.',
  // The bound is excluded: with 40, an entry of 39 fits the sentence and 40 doesn't. Together with
  // investment_limit_positive it describes a range above 0 and below this figure, with an empty
  // field meaning no limit.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `ປ້ອນໜ້ອຍກວ່າ ${percentage}%.`,
  // The percentage is measured from the price the reader bought at, not from today's price as in
  // investment_price_lower. Bought at 100 with a closing price of 60, it is 40, even when the coin
  // now stands at 80 and is only 25% away. Mixing the two bases would misstate the risk. The
  // percent sign is in the text, the currency of the price is not.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      ຖ້າລາຄາ 1 {baseCoin} ຫຼຸດລົງເຫຼືອປະມານ <VText bold>{liquidatedPrice}</VText>, ເຊິ່ງຕ່ຳກວ່າລາຄາທີ່ທ່ານຊື້ປະມານ{' '}
      {liquidatedLossPercentage}%, ພວກເຮົາຈະປິດການລົງທຶນຂອງທ່ານເພື່ອໃຊ້ເງິນກູ້ຄືນ, ແລະ ສົ່ງສ່ວນທີ່ເຫຼືອ ຖ້າມີ, ຄືນກະເປົາເງິນຂອງທ່ານ.
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'ປ່ອຍກູ້ຫຼຽນ, ຫຼື ໃຊ້ຫຼຽນຄ້ຳປະກັນເພື່ອກູ້',
  lending_banner_subtitle: 'ໄດ້ດອກເບ້ຍທຸກວິນາທີ. ສ່ວນທີ່ບໍ່ໄດ້ຄ້ຳປະກັນເງິນກູ້, ຖອນໄດ້ທຸກເມື່ອທີ່ກອງປ່ອຍກູ້ມີພໍ.',
  lending_asset_list: 'ຫຼຽນ',
  asset_name: 'ຫຼຽນ',
  lending_apy_header: 'ດອກເບ້ຍຕໍ່ປີ',
  borrow: 'ກູ້',
  repay: 'ໃຊ້ຄືນ',
  lending_enter_value: 'ປ້ອນຈຳນວນ',
  earn_hero_title: 'ມີລາຍໄດ້ເຖິງແມ່ນວ່າກຳລັງນອນ',
  earn_hero_text: 'ເລເວີເຣຈສູງຂຶ້ນ, ບໍ່ມີເງິນກູ້, ບໍ່ມີການບັງຄັບຂາຍ',
  // The four texts from here share one gap. It can be a coin, "BTC", or an amount, "0.5 BTC", and
  // the verb in front reads well with either.
  lending_supply_this: ({ what }: Values<'what'>) => `ປ່ອຍກູ້ ${what}`,
  // The opposite side of the pool: the reader takes a debt, where supplying earns interest.
  lending_borrow_this: ({ what }: Values<'what'>) => `ກູ້ ${what}`,
  // Takes back coins the reader supplied; it isn't a withdrawal out of their wallet.
  lending_withdraw_this: ({ what }: Values<'what'>) => `ຖອນ ${what}`,
  // Repaying concerns a debt, so what should name the borrowed coin even if collateral is used to
  // pay for it.
  lending_repay_this: ({ what }: Values<'what'>) => `ໃຊ້ຄືນ ${what}`,
  lending_insufficient_balance: 'ຈຳນວນທີ່ໃຊ້ໄດ້ບໍ່ພໍ',
  lending_exceed_supply_limit: 'ເກີນຈຳນວນທີ່ກອງປ່ອຍກູ້ຮັບ',
  lending_exceed_borrow_limit: 'ເກີນຈຳນວນທີ່ທ່ານກູ້ໄດ້',
  lending_exceed_withdraw_limit: 'ເກີນຈຳນວນທີ່ທ່ານຖອນໄດ້',
  lending_login_to_continue: 'ເຂົ້າສູ່ລະບົບເພື່ອສືບຕໍ່',
  lending_borrow_limit: 'ທ່ານກູ້ໄດ້ບໍ່ເກີນ',
  lending_withdraw_available: 'ທ່ານຖອນໄດ້',
  lending_borrowed: 'ທ່ານເປັນໜີ້',
  lending_borrowed_coin: 'ຫຼຽນທີ່ກູ້',
  lending_collateral_coin: 'ຫຼັກຊັບຄ້ຳປະກັນ',
  lending_no_collateral_title: 'ຕ້ອງມີຫຼັກຊັບຄ້ຳປະກັນກ່ອນ',
  lending_no_collateral_description: 'ປ່ອຍກູ້ຫຼຽນໃຫ້ກອງ. ຈາກນັ້ນທ່ານໃຊ້ຫຼຽນນັ້ນຄ້ຳປະກັນເພື່ອກູ້ໄດ້.',
  lending_balance_less_than_borrowed_amount: 'ຈຳນວນທີ່ທ່ານໃຊ້ໄດ້ມີໜ້ອຍກວ່າໜີ້. ທ່ານໃຊ້ຄືນບາງສ່ວນໄດ້.',
  // Meant for a usable balance of zero. When there is some, but less than the debt,
  // lending_balance_less_than_borrowed_amount fits better, because part can still be repaid.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `ທ່ານບໍ່ມີ ${coin} ທີ່ໃຊ້ໄດ້ ເພື່ອໃຊ້ຄືນ.`,
  lending_status_good: 'ຄວາມສ່ຽງຕ່ຳ',
  lending_status_normal: 'ຄວາມສ່ຽງປານກາງ',
  lending_status_high: 'ຄວາມສ່ຽງສູງ',
  lending_other_coin: 'ເລືອກຫຼຽນອື່ນ',
  lending_transaction_reference_id: 'ເລກອ້າງອີງ',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: 'ຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານຍັງໄກຈາກການຖືກຂາຍເທົ່າໃດ',
  // For a coin whose falling price brings the sale nearer, as with one that serves as collateral:
  // the lower it goes, the less it covers.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `${coin} ຕົກໄດ້ອີກເທົ່າໃດ ກ່ອນຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານຖືກຂາຍ`,
  // For the opposite case, a borrowed coin. When its price rises the debt is worth more while the
  // collateral stays the same, so a sale can come without any fall at all.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `${coin} ຂຶ້ນໄດ້ອີກເທົ່າໃດ ກ່ອນຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານຖືກຂາຍ`,
  // Two prices stand side by side, and price is the one at which collateral is sold while now is
  // the current one. Exchanging them would still give a readable line with the wrong meaning.
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `ຖືກຂາຍທີ່: ${price} · ຕອນນີ້: ${now}`,
  lending_risk_can_lose: 'ຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານເສຍມູນຄ່າໄດ້ອີກເທົ່າໃດ ກ່ອນຖືກຂາຍ',
  lending_risk_sale: 'ພວກເຮົາຂາຍຢູ່ຈຸດນີ້',
  lending_risk_now: 'ຕອນນີ້',
  // Ends on "falls to" with no price in it, so the price has to be shown right after this label.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `ຖືກຂາຍເມື່ອ ${coin} ຕົກຮອດ`,
  // The label for a rising coin, open at the end in the same way. The choice has to match the one
  // made between lending_risk_can_fall and lending_risk_can_rise.
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `ຖືກຂາຍເມື່ອ ${coin} ຂຶ້ນຮອດ`,
  // Here price is the current price, unlike in lending_risk_fall_to, where the same gap name holds
  // the price of the sale.
  lending_risk_price_now: ({ price }: Values<'price'>) => `ຕອນນີ້: ${price}`,
  lending_risk_no_single_price: 'ຕອນນີ້ ລາຄາຂອງຫຼຽນໃດໜຶ່ງຢ່າງດຽວ ບໍ່ພໍເຮັດໃຫ້ຫຼັກຊັບຄ້ຳປະກັນຖືກຂາຍ.',
  lending_risk_what_happens: 'ພວກເຮົາຂາຍພຽງເທົ່າທີ່ຈຳເປັນເພື່ອໃຊ້ເງິນກູ້ຄືນ; ສ່ວນທີ່ເຫຼືອຍັງເປັນຂອງທ່ານ. ຂາຍແລ້ວເອົາຄືນບໍ່ໄດ້.',
  lending_risk_what_happens_several:
    'ພວກເຮົາຂາຍພຽງເທົ່າທີ່ຈຳເປັນເພື່ອໃຊ້ເງິນກູ້ຄືນ; ສ່ວນທີ່ເຫຼືອຍັງເປັນຂອງທ່ານ. ຂາຍແລ້ວເອົາຄືນບໍ່ໄດ້. ແຕ່ລະລາຄານັບໃນກໍລະນີທີ່ລາຄາອື່ນບໍ່ປ່ຽນ.',
  lending_risk_warning: 'ຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານໃກ້ຈະຖືກຂາຍແລ້ວ. ໃຊ້ເງິນກູ້ຄືນບາງສ່ວນ ຫຼື ປ່ອຍກູ້ຫຼຽນເພີ່ມດຽວນີ້.',
  lending_risk_sold_now: 'ຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານມີມູນຄ່າບໍ່ພໍສຳລັບເງິນກູ້ແລ້ວ. ກຳລັງຂາຍເພື່ອໃຊ້ເງິນກູ້ຄືນ.',
  lending_risk_no_loan: 'ທ່ານບໍ່ເປັນໜີ້ກອງປ່ອຍກູ້, ສະນັ້ນບໍ່ວ່າລາຄາຈະຂຶ້ນ ຫຼື ລົງ, ທ່ານກໍບໍ່ເສຍຫຼຽນໃນກອງນີ້.',
  lending_risk_no_loan_after: 'ຈາກນັ້ນທ່ານບໍ່ເປັນໜີ້ກອງປ່ອຍກູ້, ແລະ ບໍ່ວ່າລາຄາຈະຂຶ້ນ ຫຼື ລົງ, ທ່ານກໍບໍ່ເສຍຫຼຽນໃນກອງນີ້.',
  lending_risk_unknown: 'ຕອນນີ້ພວກເຮົາບໍ່ຮູ້ລາຄາທັງໝົດ, ຈຶ່ງບອກບໍ່ໄດ້ວ່າຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານຍັງໄກຈາກການຖືກຂາຍເທົ່າໃດ.',

  // The pool
  lending_pool_supplied: 'ປ່ອຍກູ້ໃຫ້ກອງ',
  lending_pool_borrowed: 'ກູ້ຈາກກອງ',
  lending_pool_available: 'ມີຢູ່ຕອນນີ້',
  lending_pool_coins: 'ຫຼຽນ',
  lending_sort_by_rate: 'ລຽງຕາມດອກເບ້ຍຕໍ່ປີ',
  lending_how_to_supply: 'ການປ່ອຍກູ້ເຮັດແນວໃດ',
  lending_how_to_supply_step_1: 'ເລືອກຫຼຽນ',
  lending_how_to_supply_step_1_text: 'ຫຼຽນໃດກໍໄດ້ໃນລາຍການ ທີ່ທ່ານມີຢູ່ໃນກະເປົາເງິນ.',
  lending_how_to_supply_step_2: 'ປ່ອຍກູ້ໃຫ້ກອງ',
  lending_how_to_supply_step_2_text: 'ຫຼຽນອອກຈາກກະເປົາເງິນຂອງທ່ານ ແລະ ໄດ້ດອກເບ້ຍທຸກວິນາທີ.',
  lending_how_to_supply_step_3: 'ເອົາຄືນ',
  lending_how_to_supply_step_3_text: 'ພ້ອມດອກເບ້ຍ, ເມື່ອກອງມີຫຼຽນນັ້ນພໍ ແລະ ເງິນກູ້ຂອງທ່ານບໍ່ຕ້ອງໃຊ້ມັນຄ້ຳປະກັນ.',
  lending_how_to_borrow: 'ການກູ້ເຮັດແນວໃດ',
  lending_how_to_borrow_step_1: 'ປ່ອຍກູ້ຫຼຽນ',
  lending_how_to_borrow_step_1_text: 'ມັນຈະເປັນຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານ ແລະ ຍັງໄດ້ດອກເບ້ຍຕໍ່ໄປ. ສ່ວນທີ່ຄ້ຳປະກັນເງິນກູ້ຈະຢູ່ບ່ອນນັ້ນຈົນທ່ານໃຊ້ຄືນ.',
  lending_how_to_borrow_step_2: 'ໃຊ້ມັນຄ້ຳປະກັນເພື່ອກູ້',
  lending_how_to_borrow_step_2_text: 'ກູ້ໄດ້ບໍ່ເກີນສ່ວນໜຶ່ງຂອງມູນຄ່າ. ແຕ່ລະຫຼຽນກຳນົດບໍ່ຄືກັນ.',
  lending_how_to_borrow_step_3: 'ໃຊ້ຄືນເມື່ອໃດກໍໄດ້',
  lending_how_to_borrow_step_3_text: 'ດອກເບ້ຍເພີ່ມຂຶ້ນທຸກວິນາທີຈົນຮອດຕອນນັ້ນ.',
  lending_how_to_borrow_step_3_foot_note:
    'ເມື່ອຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານມີມູນຄ່າບໍ່ພໍສຳລັບເງິນກູ້ແລ້ວ, ພວກເຮົາຈະຂາຍມັນເພື່ອໃຊ້ເງິນກູ້ຄືນ. ທ່ານເບິ່ງໄດ້ວ່າໃກ້ຮອດຈຸດນັ້ນເທົ່າໃດ.',

  // What somebody has there
  lending_total_supplied: 'ທ່ານປ່ອຍກູ້',
  lending_total_borrowed: 'ທ່ານເປັນໜີ້',
  lending_average_rate: 'ທ່ານໄດ້ໂດຍສະເລ່ຍ, ຕໍ່ປີ',
  lending_limit_use: 'ວົງເງິນທີ່ໃຊ້ໄປ',
  lending_supply_empty: 'ທ່ານຍັງບໍ່ໄດ້ປ່ອຍກູ້ຫຼຽນໃດ.',
  lending_borrow_empty: 'ທ່ານບໍ່ເປັນໜີ້ກອງປ່ອຍກູ້.',
  lending_supply_assets: 'ປ່ອຍກູ້ຫຼຽນ',
  lending_borrow_assets: 'ກູ້ຫຼຽນ',
  lending_take_back: 'ຖອນ',
  // No percent sign is added here, so the value brings its own: "3.5%" and not 3.5. The investment
  // texts above work the other way round.
  lending_rate_earned: ({ percent }: Values<'percent'>) => `ດອກເບ້ຍທີ່ທ່ານໄດ້: ${percent} ຕໍ່ປີ`,
  // The rate on a debt, with the same need for a ready percent sign. Earned and paid differ by one
  // verb, so take care to pair each with its own rate.
  lending_rate_paid: ({ percent }: Values<'percent'>) => `ດອກເບ້ຍທີ່ທ່ານຈ່າຍ: ${percent} ຕໍ່ປີ`,
  // An amount of interest up to now, not a yearly rate, so it needs a coin or currency beside the
  // number.
  lending_interest_earned: ({ amount }: Values<'amount'>) => `ດອກເບ້ຍຮອດປັດຈຸບັນ: ${amount}`,

  // The form
  lending_amount: 'ຈຳນວນ',
  lending_choose_coin: 'ເລືອກຫຼຽນ',
  lending_rate_supply: 'ທ່ານໄດ້, ຕໍ່ປີ',
  lending_rate_borrow: 'ທ່ານຈ່າຍ, ຕໍ່ປີ',
  lending_utilization: 'ວົງເງິນກູ້ທີ່ໃຊ້ໄປ',
  lending_limit_left: 'ວົງເງິນກູ້ທີ່ເຫຼືອ',
  lending_pool_room: 'ກອງຍັງຮັບໄດ້ອີກ',
  // For a coin the pool doesn't have at all. One that is there but paused belongs to the two
  // "closed" texts below, which say "now" and so leave room for it to open again.
  lending_coin_unknown: ({ coin }: Values<'coin'>) => `ກອງນີ້ບໍ່ມີ ${coin}. ທ່ານປ່ອຍກູ້ ຫຼື ກູ້ຢູ່ນີ້ບໍ່ໄດ້.`,
  lending_see_coins: 'ເບິ່ງຫຼຽນໃນກອງ',
  // Speaks of supplying alone, since borrowing the same coin may still be open.
  lending_supply_closed: ({ coin }: Values<'coin'>) => `ຕອນນີ້ການປ່ອຍກູ້ ${coin} ປິດຢູ່.`,
  // The matching text for borrowing. If both are closed, each form shows its own.
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `ຕອນນີ້ການກູ້ ${coin} ປິດຢູ່.`,
  lending_withdraw_warning: 'ທ່ານມີເງິນກູ້. ທ່ານຖອນໄດ້ສະເພາະສ່ວນທີ່ບໍ່ໄດ້ຄ້ຳປະກັນ, ແລະ ການຖອນແຕ່ລະຄັ້ງເຮັດໃຫ້ຫຼັກຊັບຄ້ຳປະກັນໃກ້ຖືກຂາຍເຂົ້າໄປອີກ.',
  // The amount is what the pool can still pay out, which limits borrowing and withdrawing even
  // when the reader's own limit is higher.
  lending_pool_short: ({ amount }: Values<'amount'>) => `ຕອນນີ້ກອງມີພຽງ ${amount}.`,
  // The amount is the room left, not the ceiling. A pool that takes 1,000 and holds 950 should
  // give 50.
  lending_pool_full: ({ amount }: Values<'amount'>) => `ຕອນນີ້ກອງຮັບໄດ້ອີກພຽງ ${amount}.`,
  // Names one coin, so it stays true for somebody who owes the pool a different one;
  // lending_borrow_empty is for no debt at all.
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `ທ່ານບໍ່ເປັນໜີ້ ${coin}.`,
  lending_repay_with: 'ໃຊ້ຄືນດ້ວຍ',
  lending_repay_from_wallet: 'ກະເປົາເງິນຂອງທ່ານ',
  lending_repay_from_collateral: 'ຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານ',
  lending_repay_note: 'ລວມດອກເບ້ຍຂອງສອງນາທີຕໍ່ໄປແລ້ວ. ສ່ວນທີ່ເກີນຈະຢູ່ໃນກະເປົາເງິນຂອງທ່ານ.',
  lending_collateral_note: 'ຈຳນວນຄາດຄະເນຕາມລາຄາຕະຫຼາດ, ລວມຄ່າທຳນຽມແລ້ວ. ພວກເຮົາຂາຍບໍ່ເກີນຈຳນວນທີ່ຈຳເປັນເພື່ອໃຊ້ເງິນກູ້ຂອງທ່ານຄືນ.',
  lending_collateral_too_much: 'ຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານມີໜ້ອຍກວ່ານີ້.',
  lending_collateral_none: 'ຕອນນີ້ພວກເຮົາຂາຍຈຳນວນນີ້ບໍ່ໄດ້. ລອງຈຳນວນອື່ນ, ຫຼື ໃຊ້ຄືນຈາກກະເປົາເງິນຂອງທ່ານ.',
  lending_after_supply: 'ຫຼຽນຈະອອກຈາກກະເປົາເງິນຂອງທ່ານ. ທ່ານເອົາຄືນໄດ້ເມື່ອກອງມີຫຼຽນນັ້ນພໍ.',
  lending_request_pending: 'ຄຳຂໍຂອງທ່ານກຳລັງລໍຖ້າ.',
  lending_request_processing: 'ກຳລັງດຳເນີນການຕາມຄຳຂໍຂອງທ່ານ.',
  lending_request_processed: 'ສຳເລັດແລ້ວ.',
  lending_request_cancelled: 'ຍົກເລີກແລ້ວ: ກອງເຮັດລາຍການນີ້ບໍ່ໄດ້ແລ້ວ. ເງິນຂອງທ່ານຍັງຢູ່ບ່ອນເກົ່າ.',
  lending_request_details: 'ເບິ່ງລາຍລະອຽດ',

  // Its requests
  lending_transactions_empty: 'ຍັງບໍ່ມີຫຍັງຢູ່ນີ້. ປ່ອຍກູ້ ຫຼື ກູ້ຫຼຽນ, ແລ້ວທ່ານຈະເຫັນຢູ່ບ່ອນນີ້.',
  lending_transaction_status_pending: 'ລໍຖ້າ',
  lending_transaction_status_processing: 'ກຳລັງດຳເນີນການ',
  lending_transaction_status_processed: 'ສຳເລັດ',
  lending_transaction_status_cancelled: 'ຍົກເລີກແລ້ວ',
  lending_type_supply: 'ປ່ອຍກູ້ແລ້ວ',
  lending_type_borrow: 'ກູ້ແລ້ວ',
  lending_type_withdraw: 'ຖອນແລ້ວ',
  lending_type_repay: 'ໃຊ້ຄືນແລ້ວ',
  lending_type_liquidation: 'ການຂາຍຫຼັກຊັບຄ້ຳປະກັນ',
  lending_detail_amount: 'ຈຳນວນທີ່ຂໍ',
  lending_detail_processed: 'ຈຳນວນທີ່ເຮັດໄດ້',
  lending_detail_fee: 'ຄ່າທຳນຽມ',
  lending_detail_ltv: 'ຈາກມູນຄ່າຂອງມັນ, ທ່ານກູ້ໄດ້ບໍ່ເກີນ',
  lending_detail_sold: 'ຫຼັກຊັບຄ້ຳປະກັນທີ່ຂາຍໄປ',
  lending_detail_price: 'ລາຄາ',
  lending_detail_time: 'ເວລາ',
  lending_detail_liquidation: 'ຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານມີມູນຄ່າບໍ່ພໍສຳລັບເງິນກູ້ແລ້ວ, ພວກເຮົາຈຶ່ງຂາຍບາງສ່ວນ ແລະ ໃຊ້ເງິນກູ້ຄືນ.',
  lending_detail_liquidation_all: 'ຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານມີມູນຄ່າບໍ່ພໍສຳລັບເງິນກູ້ແລ້ວ, ພວກເຮົາຈຶ່ງຂາຍທັງໝົດເພື່ອໃຊ້ເງິນກູ້ຄືນ.',

  // Funds
  deposit_to_fund_success: 'ເງິນຝາກຂອງທ່ານກຳລັງເຂົ້າກອງທຶນ.',
  withdraw_from_fund_success: 'ເງິນທີ່ທ່ານຖອນກຳລັງອອກຈາກກອງທຶນ.',
  transactions_history: 'ການຝາກ ແລະ ການຖອນ',
  Maximum: 'ສູງສຸດ',
  fund_you_have: 'ທ່ານມີ',
  fund_assets: 'ໃນກອງທຶນ',
  fund_shares: 'ໜ່ວຍລົງທຶນ',
  fund_management_fee: 'ຄ່າບໍລິຫານຕໍ່ມື້',
  fund_performance_fee: 'ຄ່າທຳນຽມຈາກກຳໄລ',
  fund_can_lose: 'ກອງທຶນກໍເສຍມູນຄ່າໄດ້. ທ່ານອາດໄດ້ຄືນໜ້ອຍກວ່າທີ່ໃສ່ໄປ.',
  fund_full: 'ຕອນນີ້ກອງທຶນນີ້ເຕັມແລ້ວ.',
  fund_page: 'ເບິ່ງເພີ່ມກ່ຽວກັບກອງທຶນນີ້',
  fund_rebalances: 'ປະຫວັດການປັບສັດສ່ວນ',
  fund_deposits: 'ການຝາກ',
  fund_withdrawals: 'ການຖອນ',
  fund_put_in: 'ຝາກ',
  fund_take_out: 'ຖອນ',
  // The fund's name is bold in the text, but the amount isn't, so a caller that wants it to stand
  // out passes an element already styled. The amount carries its own unit.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      ຢືນຢັນວ່າທ່ານກຳລັງຝາກ {amount} ເຂົ້າ <VText bold>{fund}</VText>
    </VText>
  ),
  // Mirrors the deposit text with "from" in place of "into". The two look alike at a glance, so
  // the right one has to be chosen by what will really happen to the money.
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      ຢືນຢັນວ່າທ່ານກຳລັງຖອນ {amount} ຈາກ <VText bold>{fund}</VText>
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'ເງິນກູ້ທີ່ຍັງເປີດຢູ່',
  fixed_lending_borrow_amount: 'ທ່ານກູ້',
  fixed_lending_collateral_amount: 'ຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານ',
  fixed_lending_collateral: 'ຫຼັກຊັບຄ້ຳປະກັນ',
  fixed_lending_total_debt: 'ໜີ້ທັງໝົດຂອງທ່ານ',
  fixed_lending_borrowed: 'ກູ້ມາ',
  fixed_lending_was_sold_at: 'ຫຼັກຊັບຄ້ຳປະກັນຖືກຂາຍທີ່',
  // The smaller value goes first, and the text doesn't sort them. Only one unit is needed if it is
  // put with the second: "10" and "500 USDT".
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `ແຕ່ ${least} ຫາ ${most}`,
  fixed_lending_term: 'ກູ້ຈັກມື້',
  fixed_lending_rate: 'ດອກເບ້ຍຕໍ່ປີ',
  fixed_lending_interest: 'ດອກເບ້ຍຂອງເງິນກູ້ນີ້',
  fixed_lending_due: 'ກຳນົດໃຊ້ຄືນ',
  fixed_lending_time_left: 'ເວລາທີ່ເຫຼືອ',
  fixed_lending_late: 'ຮອດກຳນົດແລ້ວ ຖ້າຍັງໃຊ້ຄືນບໍ່ຄົບ, ພວກເຮົາຈະຕັດສ່ວນທີ່ຂາດຈາກຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານ.',
  // The amount is the loan the reader receives, without the interest or the collateral, which have
  // labels of their own.
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `ກູ້ ${amount}`,
  fixed_lending_risk: 'ຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານຖືກຂາຍເມື່ອໃດ',
  fixed_lending_risk_explained:
    'ພວກເຮົາຂາຍເມື່ອລາຄາຂອງມັນຕົກຮອດລາຄາທີ່ສະແດງຢູ່ນີ້, ຫຼື ເມື່ອບໍ່ໄດ້ໃຊ້ເງິນກູ້ຄືນຕາມກຳນົດ. ພວກເຮົາຂາຍພຽງເທົ່າທີ່ຈຳເປັນເພື່ອໃຊ້ໜີ້ຂອງທ່ານ. ສ່ວນທີ່ເຫຼືອ ຖ້າມີ, ກັບຄືນກະເປົາເງິນຂອງທ່ານ.',
  fixed_lending_near_sale: 'ຫຼັກຊັບຄ້ຳປະກັນຂອງທ່ານໃກ້ຈະຖືກຂາຍແລ້ວ. ໃຊ້ເງິນກູ້ຄືນບາງສ່ວນ ຫຼື ເພີ່ມຫຼັກຊັບຄ້ຳປະກັນດຽວນີ້.',
  // One form serves every count, because the Lao word for day doesn't change: 1 and 30 both read
  // correctly.
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} ມື້`,
  fixed_lending_created: 'ເງິນກູ້ຢູ່ໃນກະເປົາເງິນຂອງທ່ານແລ້ວ.',
  fixed_lending_collateral_added: 'ເພີ່ມຫຼັກຊັບຄ້ຳປະກັນໃຫ້ເງິນກູ້ຂອງທ່ານແລ້ວ.',
  fixed_lending_repaid: 'ໃຊ້ເງິນກູ້ນີ້ຄືນໝົດແລ້ວ. ຫຼັກຊັບຄ້ຳປະກັນກັບເຂົ້າກະເປົາເງິນຂອງທ່ານແລ້ວ.',
  fixed_lending_liquidated: 'ເງິນກູ້ນີ້ປິດແລ້ວ: ພວກເຮົາຂາຍຫຼັກຊັບຄ້ຳປະກັນເພື່ອໃຊ້ຄືນ. ສ່ວນທີ່ເຫຼືອ (ຖ້າມີ) ເຂົ້າກະເປົາເງິນຂອງທ່ານແລ້ວ.',
  fixed_lending_payment_arrived: 'ເງິນທີ່ທ່ານຈ່າຍມາຮອດແລ້ວ.',
};
