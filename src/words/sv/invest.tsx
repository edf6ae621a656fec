/*
 * Holds the Swedish wording for investing in coins, lending and borrowing in a pool, funds, and
 * loans for a fixed time. Entries come in three shapes: plain strings, functions that return a
 * string, and functions that return markup where part of the sentence is bold or clickable.
 * Nothing is calculated or formatted here: amounts, prices and percentages are inserted as given,
 * and some entries add a unit or percent sign themselves while others expect it in the value. The
 * choice of entry is left to the caller, and several are true only in a particular situation.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

/**
 * The shape comes from the type of the English table, which is imported as a type only, so no
 * English text is loaded along with this one. Entries match by exact key, so renaming a key here
 * alone breaks the match.
 */
export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `Du investerar i ${coinName}`,
  // The amount is what is still missing, not the total, because "till" means "more". With 60 USDT
  // in the wallet and 100 needed, pass "40 USDT". The sentence adds no currency, so the value must
  // carry it.
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Du behöver ${formattedAmount} till för att starta investeringen.`,
  // The percent sign is part of the text, so pass the bare number: 45 shows as "45%". The no-break
  // space after the bold part keeps the number and the next word on one line.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        Om kryptovalutans pris faller med ungefär <VText bold>{liquidatedLossPercentage}%</VText>&nbsp;avslutar vi din
        investering för att betala tillbaka lånet, och det som blir över går tillbaka till din plånbok.
      </VText>
    </VText>
  ),
  // Unlike the message about a missing amount, this one writes USDT itself, so originalUsdtAmount
  // must be a bare number: 0.5, BTC and 1000 read "0.5 BTC, en investering på 1000 USDT". The
  // explicit {' '} is needed because JSX drops the whitespace at a line break next to a tag, which
  // would join "på" to the number.
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        Du ställer in automatisk avslutning för <VText bold>{coinAmount}</VText>&nbsp;{coinName}, en investering på{' '}
        <VText bold>{originalUsdtAmount}</VText>&nbsp;USDT
      </P>
    </VText>
  ),
  // The value closes the sentence after "som", so it should be just the name of a format, such as
  // CSV. It is placed as a child of the markup, so an element works here as well as text.
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Pågående investeringar som {downloadType}</VText>
  ),
  // Differs from the entry above only in the first word: "Avslutade" is for investments that have
  // ended, "Pågående" for those still running.
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Avslutade investeringar som {downloadType}</VText>
  ),
  // Both the name and the code are shown, as in "dina Bitcoin (BTC)". The order of the sentences
  // carries the rule: the sale comes first, then any loan is repaid, and only the rest reaches the
  // wallet.
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `Vi säljer dina ${coinName} (${coinCurrency}) till marknadspriset. Om vi har lånat ut pengar till dig betalas de tillbaka först. Resten går till din plånbok.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Handla eviga terminer med upp till 100x hävstång, obegränsad likviditet och mycket liten prisglidning. Besök{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  // The clickable name has no address of its own. The caller's onClick decides what happens, so a
  // changed destination needs no change in the translation. The {' '} keeps the space between
  // "Besök" and the name, which JSX would otherwise drop at the line break.
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Handla derivat med upp till 100x hävstång. Besök{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  // Says much the same as the entry above, but as one sentence that ends in the clickable name, so
  // the space before it again has to be explicit.
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Du kan handla med upp till 100x hävstång på{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: 'Investera i krypto',
  invest_note: 'Välj valuta och belopp. Du kan avsluta din investering när som helst.',
  invest_risk: 'Krypto kan falla lika snabbt som den stiger. Investera bara pengar du klarar dig utan.',
  invest_coin_closed: 'Stängd för tillfället',
  invest_coin_unavailable: 'Du kan inte investera i den här kryptovalutan just nu. Välj en annan.',
  invest_other_coin: 'Välj en annan valuta',
  invest_whose_money: 'Vems pengar som investeras',
  invest_own_money: 'Bara dina egna pengar',
  invest_with_loan: '2x: vi lånar ut lika mycket till dig',
  invest_coins_for: 'Du köper krypto för',
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `Det är när 1\u00a0${coin} kostar ungefär ${price}. Då förlorar du ungefär ${loss} av dina ${amount}, och mer om priset faller snabbt.`,
  invest_check: 'Kontrollera din investering',
  // Names the sum on the action itself, so pass it with its currency: "100 USDT" gives "Investera
  // 100 USDT".
  invest_now: ({ amount }: Values<'amount'>) => `Investera ${amount}`,
  invest_not_started: 'Din investering startades inte. Kontrollera den och försök igen.',

  // Articles about coins
  invest_articles: 'Vad andra skriver om krypto',
  invest_articles_about: ({ coin }: Values<'coin'>) => `Artiklar om ${coin}`,
  invest_articles_all: 'Alla artiklar',
  invest_articles_none: 'Inga artiklar här än',
  // The source follows "hos", which calls for the name of a publisher or site rather than an
  // article title.
  invest_article_whole: ({ source }: Values<'source'>) => `Läs hela hos ${source}`,

  // Starting an investment, and what became of it
  mangage_investments: 'Dina investeringar',
  investments_list_empty: 'Inga investeringar här.',
  start_investment: 'Investera',
  starting_amount: 'Du investerar',
  loan_capital: 'Vi lånar ut till dig',
  confirm_starting_investment_message: 'Vill du starta investeringen?',
  confirm_starting_investment_margin2x_message:
    'Vill du starta investeringen med lånade pengar? Den kan avslutas med förlust när priset faller.',
  investment_created_successfully: 'Din investering har skapats.',
  investment_waiting_for_deposit: 'Väntar på dina pengar',
  auto_cancel_after: 'Tid kvar tills den avbryts:',
  investment_stopped_time: 'Avslutad',
  investment_aborted_by_user: 'Du avbröt investeringen.',
  investment_aborted_by_timeout_deposit: 'Avbruten: pengarna kom inte i tid.',
  investment_aborted_by_cancelled_amm_order: 'Avbruten: det gick inte att köpa kryptovalutan.',
  investment_aborted_by_liquidity: 'Avbruten: det fanns för lite krypto på marknaden för det här beloppet.',
  investment_nothing_taken: 'Inget har dragits från din plånbok.',
  take_profit_stop_loss: 'Avsluta investeringen',
  stop_instruction: 'Vad som händer när du avslutar',
  setup_auto_close_current_profit: 'Vinst nu',
  setup_auto_close_current_loss: 'Förlust nu',
  investment_auto_close_setup_success: 'Dina gränser är sparade. Vi avslutar investeringen när en av dem nås.',
  investment_limits_removed: 'Dina gränser är borttagna. De avslutar inte längre investeringen.',
  message_auto_send_csv_via_email_for_open_investments: 'Vi skickar dina pågående investeringar till din e-postadress.',
  message_auto_send_csv_via_email_for_finalized_investments:
    'Vi skickar dina avslutade investeringar till din e-postadress.',

  // What an investment is worth, and what ends it
  open_investments_list: 'Pågående',
  finalized_investments_list: 'Avslutade',
  profit: 'Vinst',
  loss: 'Förlust',
  investment_status_awaiting: 'Väntar på dina pengar',
  investment_status_starting: 'Köper krypto',
  investment_status_started: 'Pågår',
  investment_status_ending: 'Säljer krypto',
  investment_status_stopped: 'Avslutad',
  investment_status_aborted: 'Avbruten',
  investment_status_rejected: 'Inte godkänd',
  investment_payout_now: 'Om du avslutar nu får du ungefär',
  investment_payout_coming: 'Du får ungefär',
  investment_paid_out: 'Du fick',
  investment_loan_repaid: 'Återbetalat lån',
  // A promise with a reservation: the sale happens at the market price, so the amount is an
  // estimate and both "ungefär" and the closing clause must survive rewording.
  investment_payout_about: ({ amount }: Values<'amount'>) =>
    `Du får ungefär ${amount}, beroende på marknadspriset just då.`,
  investment_price_now: 'Pris nu',
  investment_bought_at: 'Du köpte för',
  investment_closes_take_profit: 'Avslutas med vinst vid',
  investment_closes_stop_loss: 'Avslutas med förlust vid',
  investment_closes_liquidation: 'Avslutas för att betala lånet vid',
  // The word "under" carries the direction, so pass the distance without a sign. With a price now
  // of 100 and a limit at 88, pass 12 to get "12% under nu"; -12 would state the direction twice.
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `${percentage}% under nu`,
  // The counterpart for a price above the current one, also without a sign: 100 now and 115 later
  // is 15.
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `${percentage}% över nu`,
  // Conditional wording, for a payout at a price that has not been reached. The entry that starts
  // "Du får ungefär" speaks of what is actually paid.
  investment_payout_then: ({ amount }: Values<'amount'>) => `Du skulle få ungefär ${amount}`,
  // True only when neither a loss limit nor a loan can close the investment, since either of them
  // would end it on the way down. Choose it after ruling out both. The amount is the whole stake
  // with its currency, because it follows "alla".
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `Inget avslutar investeringen om priset faller. Om ${coin} blir värdelös förlorar du alla ${amount}.`,
  // The percentage is measured from the price now, not from the price paid: with 100 now and a
  // closing at 90, pass "90 USDT" and 10. The sign is added here, but the currency is not.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `Avslutas med förlust vid ${price}, ${percentage}% under nu`,
  investment_no_closing: 'Inget avslutar den om priset faller',
  investment_closes_for_loan: 'Om priset faller för mycket avslutar vi investeringen för att betala tillbaka lånet.',
  investment_risk: 'Lånets risk',
  liquidity_risk_level_of_low: 'Låg',
  liquidity_risk_level_of_medium: 'Medel',
  liquidity_risk_level_of_high: 'Hög',
  investment_closed_by_take_profit: 'Din vinstgräns nåddes, så vi avslutade investeringen.',
  investment_closed_by_stop_loss: 'Din förlustgräns nåddes, så vi avslutade investeringen.',
  investment_closed_by_liquidation:
    'Priset föll så mycket att vi sålde kryptovalutan för att betala tillbaka lånet. Om något blev över har det gått till din plånbok.',
  investment_started_time: 'Startad',
  investment_too_large: 'Det här är för mycket för en enskild investering. Ange mindre.',
  investment_covered: 'Saldot i din plånbok räcker. Investeringen startar strax.',
  investment_money_late: 'Pengar som kommer för sent stannar i din plånbok.',
  investment_waits_for_trade: 'Om du startar en affär innan tiden är slut väntar din investering på den.',
  // Written in the user's own voice, as a message from them to support, so it says "Jag" where the
  // other texts address the reader as "du". The reference lets support find what the question is
  // about.
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `Jag har en fråga om ${ref}.`,
  investment_set_limits: 'Ange gränser',
  investment_take_profit: 'Vinstgräns: avsluta när vinsten når',
  investment_stop_loss: 'Förlustgräns: avsluta när förlusten når',
  // Turns a limit into a price and a payout. BTC, "60 000 USDT" and "120 USDT" read "När 1 BTC
  // kostar 60 000 USDT. Du skulle få ungefär 120 USDT." Both values must be worked out from the
  // same limit, or the two sentences contradict each other.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `När 1\u00a0${coin} kostar ${price}. Du skulle få ungefär ${amount}.`,
  investment_limit_positive: 'Ange ett tal över 0, eller lämna fältet tomt.',
  investment_limit_passed: 'Priset har redan passerat det här. Ange mer.',
  // The bound is exclusive. With 50 the user is told to enter less than 50, so the check behind
  // this message has to refuse 50 itself too, or text and behaviour disagree at the edge.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `Ange mindre än ${percentage}%.`,
  // This percentage is counted from the price at purchase, unlike the entries that end in "under
  // nu". Bought at 100 with a closing price of 55, it is 45 whatever the price is today. JSX
  // removes the line break before the percent sign, so the result is "45% lägre" with no gap. The
  // price needs its own currency.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      Om 1&nbsp;{baseCoin} faller till ungefär <VText bold>{liquidatedPrice}</VText>, ungefär {liquidatedLossPercentage}
      % lägre än när du köpte, avslutar vi din investering för att betala tillbaka lånet, och det som blir över går
      tillbaka till din plånbok.
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'Låna ut din krypto, eller låna mot den',
  lending_banner_subtitle:
    'Få ränta varje sekund. Det som inte är säkerhet för ett lån kan du ta ut när det finns i poolen.',
  lending_asset_list: 'Valutor',
  asset_name: 'Valuta',
  lending_apy_header: 'Årsränta',
  borrow: 'Låna',
  repay: 'Betala tillbaka',
  lending_enter_value: 'Ange ett belopp',
  earn_hero_title: 'Tjäna pengar även när du sover',
  earn_hero_text: 'Högre hävstång, inga lån, inga tvångsförsäljningar',
  // In Swedish "låna ut" is to lend and "låna" is to borrow. The small word "ut" is the whole
  // difference, so losing it would turn this into the opposite action.
  lending_supply_this: ({ what }: Values<'what'>) => `Låna ut ${what}`,
  // Borrowing, so without "ut". The value can be a coin or a sum: both "Låna BTC" and "Låna 5 BTC"
  // read well.
  lending_borrow_this: ({ what }: Values<'what'>) => `Låna ${what}`,
  // Takes back what was lent to the pool. Here "ut" belongs to "ta ut", to withdraw, and has
  // nothing to do with lending.
  lending_withdraw_this: ({ what }: Values<'what'>) => `Ta ut ${what}`,
  lending_repay_this: ({ what }: Values<'what'>) => `Betala tillbaka ${what}`,
  lending_insufficient_balance: 'Ditt tillgängliga saldo räcker inte',
  lending_exceed_supply_limit: 'Mer än poolen tar emot',
  lending_exceed_borrow_limit: 'Mer än du kan låna',
  lending_exceed_withdraw_limit: 'Mer än du kan ta ut',
  lending_login_to_continue: 'Logga in för att fortsätta',
  lending_borrow_limit: 'Du kan låna upp till',
  lending_withdraw_available: 'Du kan ta ut',
  lending_borrowed: 'Din skuld',
  lending_borrowed_coin: 'Lånad valuta',
  lending_collateral_coin: 'Säkerhet',
  lending_no_collateral_title: 'Du behöver en säkerhet först',
  lending_no_collateral_description: 'Låna ut en kryptovaluta till poolen. Sedan kan du låna mot den.',
  lending_balance_less_than_borrowed_amount:
    'Ditt tillgängliga saldo är mindre än din skuld. Du kan betala tillbaka en del.',
  // For when nothing at all of the coin is available. If there is some, but less than the debt,
  // the entry before this one applies, because a partial repayment is still possible.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) =>
    `Du har inga tillgängliga ${coin} att betala tillbaka med.`,
  lending_status_good: 'Låg risk',
  lending_status_normal: 'Medelhög risk',
  lending_status_high: 'Hög risk',
  lending_other_coin: 'Välj en annan valuta',
  lending_transaction_reference_id: 'Referensnummer',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: 'Hur nära din säkerhet är att säljas',
  // For a coin used as collateral, where a falling price is the danger. The text says "so much"
  // without naming a figure, so the figure has to be shown beside it.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `Så mycket kan ${coin} falla innan din säkerhet säljs`,
  // For a borrowed coin. When its price rises the debt is worth more while the collateral is not,
  // so a rise can lead to a sale just as a fall in the collateral can.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `Så mycket kan ${coin} stiga innan din säkerhet säljs`,
  // The price of the sale comes first and today's price second; swapped values would still look
  // plausible. "Säljs vid" names no direction, so despite the key the text also holds for a coin
  // whose rise is the danger. Example: "Säljs vid: 1 500 USDT · Nu: 2 000 USDT".
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `Säljs vid: ${price} · Nu: ${now}`,
  lending_risk_can_lose: 'Så mycket i värde kan din säkerhet förlora innan den säljs',
  lending_risk_sale: 'Här säljer vi',
  lending_risk_now: 'Nu',
  // Ends in "till" and is incomplete alone: the price must follow it on the screen.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `Säljs när ${coin} faller till`,
  // The same open ending for a rise. Choose between the two by comparing the sale price with the
  // price now: above it is "stiger", below it is "faller".
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `Säljs när ${coin} stiger till`,
  lending_risk_price_now: ({ price }: Values<'price'>) => `Nu: ${price}`,
  lending_risk_no_single_price: 'Just nu kan inget enskilt pris ensamt leda till en försäljning.',
  lending_risk_what_happens:
    'Vi säljer bara så mycket som ditt lån kräver; resten är fortfarande ditt. En försäljning går inte att ångra.',
  lending_risk_what_happens_several:
    'Vi säljer bara så mycket som ditt lån kräver; resten är fortfarande ditt. En försäljning går inte att ångra. Varje pris gäller så länge de andra är oförändrade.',
  lending_risk_warning: 'Din säkerhet är nära att säljas. Betala tillbaka en del av lånet eller låna ut mer krypto nu.',
  lending_risk_sold_now:
    'Din säkerhet är inte längre värd tillräckligt för ditt lån. Den säljs nu för att betala tillbaka lånet.',
  lending_risk_no_loan:
    'Du har inga skulder till lånepoolen, så du kan inte förlora din krypto där på grund av priset.',
  lending_risk_no_loan_after:
    'Då har du inga skulder till lånepoolen, och du kan inte förlora din krypto där på grund av priset.',
  lending_risk_unknown:
    'Vi känner inte till alla priser just nu, så vi kan inte säga hur nära din säkerhet är att säljas.',

  // The pool
  lending_pool_supplied: 'Utlånat till poolen',
  lending_pool_borrowed: 'Lånat från den',
  lending_pool_available: 'Tillgängligt nu',
  lending_pool_coins: 'Valutor',
  lending_sort_by_rate: 'Sortera efter årsränta',
  lending_how_to_supply: 'Så fungerar det att låna ut',
  lending_how_to_supply_step_1: 'Välj valuta',
  lending_how_to_supply_step_1_text: 'Vilken som helst i listan som du har i din plånbok.',
  lending_how_to_supply_step_2: 'Låna ut den till poolen',
  lending_how_to_supply_step_2_text: 'Den lämnar din plånbok och ger ränta varje sekund.',
  lending_how_to_supply_step_3: 'Ta tillbaka den',
  lending_how_to_supply_step_3_text:
    'Med räntan, när poolen har tillräckligt av valutan och inget av dina lån behöver den.',
  lending_how_to_borrow: 'Så fungerar det att låna',
  lending_how_to_borrow_step_1: 'Låna ut en kryptovaluta',
  lending_how_to_borrow_step_1_text:
    'Den blir din säkerhet och fortsätter att ge ränta. Det som ditt lån kräver stannar där tills du har betalat tillbaka.',
  lending_how_to_borrow_step_2: 'Låna mot den',
  lending_how_to_borrow_step_2_text: 'Upp till en del av dess värde. Varje valuta har sin egen gräns.',
  lending_how_to_borrow_step_3: 'Betala tillbaka när du vill',
  lending_how_to_borrow_step_3_text: 'Räntan växer varje sekund till dess.',
  lending_how_to_borrow_step_3_foot_note:
    'När din säkerhet inte längre är värd tillräckligt för ditt lån säljer vi den för att betala tillbaka lånet. Du kan se hur nära det är.',

  // What somebody has there
  lending_total_supplied: 'Du lånar ut',
  lending_total_borrowed: 'Din skuld',
  lending_average_rate: 'Du får i genomsnitt, per år',
  lending_limit_use: 'Utnyttjad del av din gräns',
  lending_supply_empty: 'Du lånar inte ut någon krypto.',
  lending_borrow_empty: 'Du har inga skulder till lånepoolen.',
  lending_supply_assets: 'Låna ut krypto',
  lending_borrow_assets: 'Låna krypto',
  lending_take_back: 'Ta ut',
  // No percent sign is added here, unlike in the entries about investment prices. Pass it
  // formatted, such as "4,5 %", or the line reads "4,5 per år".
  lending_rate_earned: ({ percent }: Values<'percent'>) => `Ränta du får: ${percent} per år`,
  // The borrower's side of the same rate line, with the sign again expected in the value. "Får"
  // and "betalar" are all that tell income from cost.
  lending_rate_paid: ({ percent }: Values<'percent'>) => `Ränta du betalar: ${percent} per år`,
  // A sum accrued so far rather than a rate, so it needs a currency or coin and not a percent
  // sign.
  lending_interest_earned: ({ amount }: Values<'amount'>) => `Ränta hittills: ${amount}`,

  // The form
  lending_amount: 'Belopp',
  lending_choose_coin: 'Välj valuta',
  lending_rate_supply: 'Du får, per år',
  lending_rate_borrow: 'Du betalar, per år',
  lending_utilization: 'Utnyttjad del av din lånegräns',
  lending_limit_left: 'Kvar av din lånegräns',
  lending_pool_room: 'Plats kvar i poolen',
  // For a coin the pool does not hold at all, which is why it rules out both directions. A coin
  // that is merely closed one way has its own entries below.
  lending_coin_unknown: ({ coin }: Values<'coin'>) => `Poolen har inte ${coin}. Du kan varken låna ut eller låna här.`,
  lending_see_coins: 'Se poolens valutor',
  // Closes lending only; it says nothing about borrowing the same coin, which the next entry
  // covers. As before, "ut" is what separates the two.
  lending_supply_closed: ({ coin }: Values<'coin'>) => `Det går inte att låna ut ${coin} just nu.`,
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `Det går inte att låna ${coin} just nu.`,
  lending_withdraw_warning:
    'Du har ett lån. Du kan bara ta ut det som lånet inte kräver, och varje uttag för dig närmare att din säkerhet säljs.',
  // The limit is what the pool holds at the moment, so it concerns money leaving it, by borrowing
  // or withdrawal, and not the user's own limit.
  lending_pool_short: ({ amount }: Values<'amount'>) => `Poolen har bara ${amount} just nu.`,
  // "Till" makes this the room that is left, not the pool's ceiling. With a ceiling of 1000 and
  // 950 already lent, pass 50 with its coin.
  lending_pool_full: ({ amount }: Values<'amount'>) => `Poolen tar bara emot ${amount} till just nu.`,
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `Du är inte skyldig några ${coin}.`,
  lending_repay_with: 'Betala tillbaka med',
  lending_repay_from_wallet: 'Din plånbok',
  lending_repay_from_collateral: 'Din säkerhet',
  lending_repay_note: 'Inklusive räntan för de närmaste två minuterna. Det som blir för mycket stannar i din plånbok.',
  lending_collateral_note:
    'En uppskattning till marknadspriset, inklusive avgift. Vi säljer inte mer än vad som krävs för att betala tillbaka ditt lån.',
  lending_collateral_too_much: 'Du har mindre säkerhet än så.',
  lending_collateral_none:
    'Vi kan inte sälja det här beloppet just nu. Prova ett annat, eller betala tillbaka från din plånbok.',
  lending_after_supply: 'Kryptovalutan lämnar din plånbok. Du kan ta tillbaka den när poolen har tillräckligt av den.',
  lending_request_pending: 'Din begäran väntar.',
  lending_request_processing: 'Din begäran utförs.',
  lending_request_processed: 'Klart.',
  lending_request_cancelled: 'Avbrutet: poolen kunde inte längre göra det här. Dina pengar är kvar där de var.',
  lending_request_details: 'Se detaljer',

  // Its requests
  lending_transactions_empty: 'Inget här än. Låna eller låna ut en kryptovaluta, så ser du det här.',
  lending_transaction_status_pending: 'Väntar',
  lending_transaction_status_processing: 'Pågår',
  lending_transaction_status_processed: 'Klart',
  lending_transaction_status_cancelled: 'Avbrutet',
  lending_type_supply: 'Utlånat',
  lending_type_borrow: 'Lånat',
  lending_type_withdraw: 'Uttaget',
  lending_type_repay: 'Tillbakabetalt',
  lending_type_liquidation: 'Försäljning av säkerhet',
  lending_detail_amount: 'Begärt',
  lending_detail_processed: 'Utfört',
  lending_detail_fee: 'Avgift',
  lending_detail_ltv: 'Av dess värde kan du låna upp till',
  lending_detail_sold: 'Såld säkerhet',
  lending_detail_price: 'Pris',
  lending_detail_time: 'Tid',
  lending_detail_liquidation:
    'Din säkerhet var inte längre värd tillräckligt för ditt lån, så vi sålde en del av den och betalade tillbaka lånet.',
  lending_detail_liquidation_all:
    'Din säkerhet var inte längre värd tillräckligt för ditt lån, så vi sålde hela för att betala tillbaka lånet.',

  // Funds
  deposit_to_fund_success: 'Din insättning i fonden är på väg.',
  withdraw_from_fund_success: 'Ditt uttag från fonden är på väg.',
  transactions_history: 'Insättningar och uttag',
  Maximum: 'Högst',
  fund_you_have: 'Du har',
  fund_assets: 'I fonden',
  fund_shares: 'Andelar',
  fund_management_fee: 'Förvaltningsavgift per dag',
  fund_performance_fee: 'Avgift på det den tjänar',
  fund_can_lose: 'En fond kan också förlora i värde. Du kan få tillbaka mindre än du satte in.',
  fund_full: 'Fonden är full just nu.',
  fund_page: 'Mer om fonden',
  fund_rebalances: 'Tidigare ombalanseringar',
  fund_deposits: 'Insättningar',
  fund_withdrawals: 'Uttag',
  fund_put_in: 'Sätt in',
  fund_take_out: 'Ta ut',
  // Amount and fund are placed as markup children rather than in a template string, where an
  // element would turn into "[object Object]". Only the fund is bold, so emphasis on the amount
  // has to come with the value.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Bekräfta att du sätter in {amount} i <VText bold>{fund}</VText>
    </VText>
  ),
  // Mirrors the deposit, with "tar ut" and "från" in place of "sätter in" and "i". Verb and
  // preposition must change together to keep the direction clear.
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Bekräfta att du tar ut {amount} från <VText bold>{fund}</VText>
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'Pågående lån',
  fixed_lending_borrow_amount: 'Du lånar',
  fixed_lending_collateral_amount: 'Din säkerhet',
  fixed_lending_collateral: 'Säkerhet',
  fixed_lending_total_debt: 'Din skuld totalt',
  fixed_lending_borrowed: 'Lånat',
  fixed_lending_was_sold_at: 'Säkerheten såldes för',
  // Gives both ends of the permitted range, the smaller first, each with its own unit: "100 USDT"
  // and "5 000 USDT" read "Från 100 USDT till 5 000 USDT".
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `Från ${least} till ${most}`,
  fixed_lending_term: 'För hur många dagar',
  fixed_lending_rate: 'Ränta för ett år',
  fixed_lending_interest: 'Ränta för det här lånet',
  fixed_lending_due: 'Betala tillbaka senast',
  fixed_lending_time_left: 'Tid kvar',
  fixed_lending_late: 'Det som inte är tillbakabetalt då tar vi från din säkerhet.',
  // Names the sum to be borrowed, not the collateral, and needs its currency in the value.
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `Låna ${amount}`,
  fixed_lending_risk: 'När din säkerhet säljs',
  fixed_lending_risk_explained:
    'Vi säljer den när priset faller till det som visas här, eller när lånet inte betalas tillbaka i tid. Vi säljer bara så mycket som täcker din skuld. Det som blir över går tillbaka till din plånbok.',
  fixed_lending_near_sale:
    'Din säkerhet är nära att säljas. Betala tillbaka en del av lånet eller lägg till säkerhet nu.',
  // Adds the plural noun to a bare number, so 30 becomes "30 dagar". The value should not bring a
  // unit of its own.
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} dagar`,
  fixed_lending_created: 'Ditt lån finns i din plånbok.',
  fixed_lending_collateral_added: 'Ditt lån har mer säkerhet nu.',
  fixed_lending_repaid: 'Lånet är tillbakabetalt. Din säkerhet har gått tillbaka till din plånbok.',
  fixed_lending_liquidated:
    'Lånet är avslutat: vi sålde säkerhet för att betala tillbaka det. Om något blev över har det gått till din plånbok.',
  fixed_lending_payment_arrived: 'Din betalning har kommit.',
};
