/*
 * Words the Hausa screens for coin investments, the lending pool, investment funds and fixed-time
 * loans. Plain entries are strings, and entries taking `Values` build a string. Those that need
 * bold or clickable parts return JSX instead, since an element put into a template string would
 * turn into "[object Object]". No entry calls another or keeps state, and none calculates: prices,
 * losses and percentages are inserted as received, so values shown together must come from the
 * same calculation by the caller.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

/**
 * Several rules are spelled out inside the fixed sentences, not passed in: the 2x loan equals the
 * person's own amount, and the repayment note counts interest for the next two minutes. If such a
 * rule changes, its sentence has to be edited here as well.
 */
export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `Kuna zuba jari a ${coinName}`,
  // "Ƙarin" means "more", so the value is the shortfall and not the full price. For an investment
  // of 100 with 75 in the wallet, pass "25 USDT"; the unit isn't added here.
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Kuna buƙatar ƙarin ${formattedAmount} don fara wannan jari.`,
  // The percent sign is added here, inside the bold part, so pass 45 and not "45%". The sentence
  // already says that the price falls, so the number must be positive; -45 would state the fall
  // twice.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        Idan farashin coin ɗin ya sauka da kusan <VText bold>{liquidatedLossPercentage}%</VText>, za mu rufe jarinku don
        biyan bashin, mu mayar da duk abin da ya rage wallet ɗinku.
      </VText>
    </VText>
  ),
  // The unit USDT is written into the text, so `originalUsdtAmount` comes without it. With 0.5,
  // BTC and 100 the sentence ends "0.5 BTC, jarin 100 USDT". JSX drops a line break together with
  // the spaces around it next to a tag, so `{' '}` is what keeps "jarin" apart from the number.
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        Kuna saita rufewa kai tsaye na <VText bold>{coinAmount}</VText> {coinName}, jarin{' '}
        <VText bold>{originalUsdtAmount}</VText> USDT
      </P>
    </VText>
  ),
  // For investments still running. The type follows "a" (in), so `CSV` gives "Jarin da yake buɗe,
  // a CSV".
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Jarin da yake buɗe, a {downloadType}</VText>
  ),
  // Counterpart for closed investments. The state is part of the wording, so the caller picks the
  // entry that matches the list being downloaded.
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Jarin da aka rufe, a {downloadType}</VText>
  ),
  // The name comes first and the code goes in brackets, as in "Bitcoin (BTC)"; swapped values
  // would still compile if both are strings. The text also promises an order: the loan is repaid
  // first, and only the rest reaches the wallet.
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `Za mu sayar da ${coinName} (${coinCurrency}) ɗinku a farashin kasuwa. Idan mun ba ku bashi, za a fara biyan sa. Sauran za su shiga wallet ɗinku.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Ku yi cinikin perpetual futures da leverage har zuwa 100x, da liquidity marar iyaka da slippage kaɗan sosai. Ku
      ziyarci{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  // The exchange's name is fixed here and is the only clickable part. What a click does is left to
  // the caller through `onClick`, so no address is kept in the text.
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Ku yi cinikin derivatives da leverage har zuwa 100x. Ku ziyarci{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  // Shorter wording without the invitation to visit. The limit of 100x is written out in this
  // entry and in the two above it, so all three need the same edit if it changes.
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Za ku iya yin ciniki da leverage har zuwa 100x a{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: 'Zuba jari a coins',
  invest_note: 'Ku zaɓi coin da adadi. Za ku iya rufe jarinku a kowane lokaci.',
  invest_risk: 'Coins suna iya sauka da sauri kamar yadda suke hawa. Ku zuba kuɗin da za ku iya haƙura da su kawai.',
  invest_coin_closed: 'An rufe a yanzu',
  invest_coin_unavailable: 'Ba za ku iya zuba jari a wannan coin yanzu ba. Ku zaɓi wani.',
  invest_other_coin: 'Zaɓi wani coin',
  invest_whose_money: 'Kuɗin wa ake zubawa',
  invest_own_money: 'Kuɗinku kawai',
  invest_with_loan: '2x: za mu ƙara muku bashin daidai wannan adadi',
  invest_coins_for: 'Za ku sayi coin na',
  // Opens with "Wato" (that is), so it has to follow a statement it explains. `amount` is the
  // person's own money, without the loan. For example, 100 of their own plus 100 borrowed buys
  // coin worth 200; after a 45% fall it is worth 110, repaying 100 leaves 10, so `loss` is 90 and
  // `amount` 100, before any charges. `price` is for one whole coin, because the 1 is in the text.
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `Wato idan farashin 1 ${coin} ya kai kusan ${price}. Sannan za ku yi asarar kusan ${loss} daga ${amount} ɗinku, da ƙari idan farashin ya sauka da sauri.`,
  invest_check: 'Duba jarinku',
  // Puts the sum on the action itself, so the amount agreed to is visible; "100 USDT" gives "Zuba
  // 100 USDT". The unit must be included.
  invest_now: ({ amount }: Values<'amount'>) => `Zuba ${amount}`,
  invest_not_started: 'Ba a fara jarinku ba. Ku duba shi, sannan ku sake gwadawa.',

  // Articles about coins
  invest_articles: 'Abin da wasu suke rubutawa game da coins',
  // For a list narrowed to one coin. `invest_articles` is the general heading that needs no value.
  invest_articles_about: ({ coin }: Values<'coin'>) => `Rubuce-rubuce game da ${coin}`,
  invest_articles_all: 'Duk rubuce-rubuce',
  invest_articles_none: 'Babu rubutu a nan tukuna',
  // `source` follows "a" (at), so it should be a readable name of the publisher and not a full
  // address.
  invest_article_whole: ({ source }: Values<'source'>) => `Karanta duka a ${source}`,

  // Starting an investment, and what became of it
  mangage_investments: 'Jarinku',
  investments_list_empty: 'Babu jari a nan.',
  start_investment: 'Zuba jari',
  starting_amount: 'Za ku zuba',
  loan_capital: 'Bashin da za mu ba ku',
  confirm_starting_investment_message: 'Za ku fara wannan jari?',
  confirm_starting_investment_margin2x_message:
    'Za ku fara wannan jari da kuɗin bashi? Za a iya rufe shi da asara idan farashin ya sauka.',
  investment_created_successfully: 'An saka jarinku.',
  investment_waiting_for_deposit: 'Ana jiran kuɗinku',
  auto_cancel_after: 'Sauran lokaci kafin a soke:',
  investment_stopped_time: 'An rufe',
  investment_aborted_by_user: 'Kun soke wannan jari.',
  investment_aborted_by_timeout_deposit: 'An soke: kuɗin ba su iso a kan lokaci ba.',
  investment_aborted_by_cancelled_amm_order: 'An soke: ba a iya sayen coin ɗin ba.',
  investment_aborted_by_liquidity: 'An soke: coin ɗin da ke kasuwa bai isa wannan adadi ba.',
  investment_nothing_taken: 'Ba a cire komai daga wallet ɗinku ba.',
  take_profit_stop_loss: 'Rufe jari',
  stop_instruction: 'Abin da rufewa take yi',
  setup_auto_close_current_profit: 'Riba yanzu',
  setup_auto_close_current_loss: 'Asara yanzu',
  investment_auto_close_setup_success: 'An ajiye iyakokinku. Za mu rufe jarin idan an kai ɗaya daga cikinsu.',
  investment_limits_removed: 'An cire iyakokinku. Ba za su ƙara rufe wannan jari ba.',
  message_auto_send_csv_via_email_for_open_investments: 'Muna tura jarinku da yake buɗe zuwa email ɗinku.',
  message_auto_send_csv_via_email_for_finalized_investments: 'Muna tura jarinku da aka rufe zuwa email ɗinku.',

  // What an investment is worth, and what ends it
  open_investments_list: 'Suna buɗe',
  finalized_investments_list: 'An rufe',
  profit: 'Riba',
  loss: 'Asara',
  investment_status_awaiting: 'Ana jiran kuɗinku',
  investment_status_starting: 'Ana sayen coin ɗin',
  investment_status_started: 'Yana buɗe',
  investment_status_ending: 'Ana sayar da coin ɗin',
  investment_status_stopped: 'An rufe',
  investment_status_aborted: 'An soke',
  investment_status_rejected: 'Ba a karɓa ba',
  investment_payout_now: 'Idan kuka rufe shi yanzu, za ku samu kusan',
  investment_payout_coming: 'Za ku samu kusan',
  investment_paid_out: 'Kun samu',
  investment_loan_repaid: 'Bashin da aka biya',
  // Says both "kusan" (about) and that the sum depends on the market price at the time, so it
  // suits an estimate before closing. `investment_paid_out` is the wording for money already
  // received.
  investment_payout_about: ({ amount }: Values<'amount'>) =>
    `Za ku samu kusan ${amount}, ya danganta da farashin kasuwa a lokacin.`,
  investment_price_now: 'Farashi yanzu',
  investment_bought_at: 'Kun saya a',
  investment_closes_take_profit: 'Za a rufe da riba a',
  investment_closes_stop_loss: 'Za a rufe da asara a',
  investment_closes_liquidation: 'Za a rufe don biyan bashi a',
  // The word "ƙasa" (below) carries the direction, so pass a positive distance measured from the
  // current price. With a price of 50,000 now and a limit at 45,000, the difference of 5,000 is
  // 10% of 50,000, giving "10% ƙasa da na yanzu".
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `${percentage}% ƙasa da na yanzu`,
  // The same measure for a level above the current price: 60,000 against 50,000 now is 20.
  // Choosing between the two entries is up to the caller, as neither looks at the sign.
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `${percentage}% sama da na yanzu`,
  // Short estimate for one closing level, without the remark about the market price that the
  // longer entry carries.
  investment_payout_then: ({ amount }: Values<'amount'>) => `Za ku samu kusan ${amount}`,
  // For an investment that no falling price will close. "Duk" (all) comes before the amount, so it
  // has to be everything the person can lose, not an expected loss.
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `Babu abin da zai rufe wannan jari idan farashin ya sauka. Idan ${coin} ya rasa darajarsa gaba ɗaya, za ku rasa duk ${amount}.`,
  // Both values describe one level and must be worked out from the same current price: with 50,000
  // now, 45,000 goes with 10. The wording says "loss" and "below", so it fits only a level under
  // the current price; `investment_no_closing` covers having none.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `Za a rufe da asara a ${price}, ${percentage}% ƙasa da na yanzu`,
  investment_no_closing: 'Babu abin da zai rufe shi idan farashin ya sauka',
  investment_closes_for_loan: 'Idan farashin ya sauka da yawa, za mu rufe wannan jari don biyan bashin.',
  investment_risk: 'Haɗarin bashin',
  liquidity_risk_level_of_low: 'Kaɗan',
  liquidity_risk_level_of_medium: 'Matsakaici',
  liquidity_risk_level_of_high: 'Mai yawa',
  investment_closed_by_take_profit: 'An kai take-profit ɗinku, don haka mun rufe wannan jari.',
  investment_closed_by_stop_loss: 'An kai stop-loss ɗinku, don haka mun rufe wannan jari.',
  investment_closed_by_liquidation:
    'Farashin ya sauka har muka sayar da coin ɗin don biyan bashin. Duk abin da ya rage ya shiga wallet ɗinku.',
  investment_started_time: 'An fara',
  investment_too_large: 'Wannan ya yi yawa ga jari ɗaya. Ku rubuta ƙasa da haka.',
  investment_covered: 'Kuɗin wallet ɗinku sun isa. Jarin zai fara nan ba da daɗewa ba.',
  investment_money_late: 'Kuɗin da suka makara za su zauna a wallet ɗinku.',
  investment_waits_for_trade: 'Idan kun buɗe ciniki kafin lokaci ya ƙare, jarinku zai jira shi.',
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `Ina da tambaya game da ${ref}.`,
  investment_set_limits: 'Saka iyakoki',
  investment_take_profit: 'Take-profit: a rufe idan ribar ta kai',
  investment_stop_loss: 'Stop-loss: a rufe idan asarar ta kai',
  // "Ya kai" (reaches) gives no direction, so the hint reads correctly for a take-profit as well
  // as a stop-loss. `amount` is the whole payout and not the gain: 100 invested without a loan,
  // with the price up from 50,000 to 60,000, gives 120 before charges, not 20.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `Idan farashin 1 ${coin} ya kai ${price}. Za ku samu kusan ${amount}.`,
  investment_limit_positive: 'Ku rubuta lamba sama da 0, ko ku bar wannan babu komai.',
  investment_limit_passed: 'Farashin ya riga ya wuce wannan. Ku rubuta fiye da haka.',
  // "Ƙasa da" means strictly less than, so with 45 the reader understands that 44 is accepted and
  // 45 is not. The check that shows this message has to refuse the limit itself too.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `Ku rubuta ƙasa da ${percentage}%.`,
  // The percentage here counts from the price paid, while `investment_price_lower` counts from the
  // current price, so the two numbers can't be exchanged. Bought at 50,000 with a 45% fall,
  // `liquidatedPrice` is 27,500. `{' '}` keeps a space before the percentage, which starts a new
  // source line.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      Idan farashin 1 {baseCoin} ya sauka zuwa kusan <VText bold>{liquidatedPrice}</VText>, wato kusan{' '}
      {liquidatedLossPercentage}% ƙasa da farashin da kuka saya, za mu rufe jarinku don biyan bashin, mu mayar da duk
      abin da ya rage wallet ɗinku.
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'Ku ba da bashin coin ɗinku, ko ku karɓi bashi da jinginarsa',
  lending_banner_subtitle:
    'Ku samu kuɗin ruwa kowane sakan. Ku cire abin da ba jinginar bashi ba ne duk lokacin da pool yake da shi.',
  lending_asset_list: 'Coins',
  asset_name: 'Coin',
  lending_apy_header: 'Na shekara',
  borrow: 'Karɓi bashi',
  repay: 'Biya bashi',
  lending_enter_value: 'Rubuta adadi',
  earn_hero_title: 'Ku samu kuɗi ko kuna barci',
  earn_hero_text: 'Ku ji daɗin ƙarin leverage, ba bashi, ba sayar da jingina',
  // Reads correctly with a coin ("USDT") or with a sum ("50 USDT"), because the value simply
  // closes the phrase.
  lending_supply_this: ({ what }: Values<'what'>) => `Bayar da bashin ${what}`,
  // The "-n" in "bashin" links it to the word that follows, so an empty value leaves the phrase
  // unfinished. `borrow` has the unlinked form for use without a value.
  lending_borrow_this: ({ what }: Values<'what'>) => `Karɓi bashin ${what}`,
  // Taking out one's own coin, so the word for a loan is left out on purpose of meaning: what is
  // withdrawn was lent, not borrowed.
  lending_withdraw_this: ({ what }: Values<'what'>) => `Cire ${what}`,
  // Linked in the same way as the borrowing phrase; `repay` is the form that stands alone.
  lending_repay_this: ({ what }: Values<'what'>) => `Biya bashin ${what}`,
  lending_insufficient_balance: 'Abin da za ku iya amfani da shi yanzu bai isa ba',
  lending_exceed_supply_limit: 'Ya fi abin da pool yake karɓa',
  lending_exceed_borrow_limit: 'Ya fi bashin da za ku iya karɓa',
  lending_exceed_withdraw_limit: 'Ya fi abin da za ku iya cirewa',
  lending_login_to_continue: 'Ku shiga don ci gaba',
  lending_borrow_limit: 'Za ku iya karɓar bashi har zuwa',
  lending_withdraw_available: 'Za ku iya cire',
  lending_borrowed: 'Ana bin ku bashi',
  lending_borrowed_coin: 'Coin ɗin bashi',
  lending_collateral_coin: 'Jingina',
  lending_no_collateral_title: 'Da farko kuna buƙatar jingina',
  lending_no_collateral_description: 'Ku ba pool bashin coin. Sannan za ku iya karɓar bashi da jinginarsa.',
  lending_balance_less_than_borrowed_amount:
    'Abin da za ku iya amfani da shi yanzu bai kai bashin da ake bin ku ba. Za ku iya biyan wani ɓangare.',
  // For a usable balance of nothing in this coin. When there is some but less than the debt,
  // `lending_balance_less_than_borrowed_amount` fits instead, since it offers paying a part.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) =>
    `Babu ${coin} da za ku iya amfani da shi yanzu don biyan bashi.`,
  lending_status_good: 'Haɗari kaɗan',
  lending_status_normal: 'Matsakaicin haɗari',
  lending_status_high: 'Haɗari mai yawa',
  lending_other_coin: 'Zaɓi wani coin',
  lending_transaction_reference_id: 'Lambar bayani',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: 'Nisan jinginarku daga sayarwa',
  // Suits a coin given as collateral: when its price falls, it covers less of the debt. The text
  // is only the label, and the distance itself is shown separately.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `Nawa ${coin} zai iya sauka kafin a sayar da jinginarku`,
  // Suits a borrowed coin, where the danger runs the other way: a higher price makes the debt
  // larger against the same collateral.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `Nawa ${coin} zai iya hawa kafin a sayar da jinginarku`,
  // `price` is the level at which the sale happens and `now` the current one, for example "Za a
  // sayar a: 45,000 · Yanzu: 50,000". Mixing them up would show a loan as standing at its sale
  // price.
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `Za a sayar a: ${price} · Yanzu: ${now}`,
  lending_risk_can_lose: 'Nawa darajar jinginarku za ta iya sauka kafin a sayar da ita',
  lending_risk_sale: 'A nan muke sayarwa',
  lending_risk_now: 'Yanzu',
  // Ends with "zuwa" (to), so the price has to come directly after it on the screen.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `Za a sayar idan ${coin} ya sauka zuwa`,
  // The rising case, also left open for a price to follow. Using the wrong one of the pair would
  // tell a borrower to watch the wrong direction.
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `Za a sayar idan ${coin} ya hau zuwa`,
  // Repeats the second half of `lending_risk_fall_to` for places that show the current price
  // alone; `lending_risk_now` is the bare word without a value.
  lending_risk_price_now: ({ price }: Values<'price'>) => `Yanzu: ${price}`,
  lending_risk_no_single_price: 'Yanzu babu coin da farashinsa shi kaɗai zai iya sa a sayar da jinginarku.',
  lending_risk_what_happens:
    'Muna sayar da iya abin da bashinku yake buƙata kawai; sauran naku ne. Idan an sayar, ba za a iya sokewa ba.',
  lending_risk_what_happens_several:
    'Muna sayar da iya abin da bashinku yake buƙata kawai; sauran naku ne. Idan an sayar, ba za a iya sokewa ba. Kowane farashi yana aiki ne idan sauran ba su canja ba.',
  lending_risk_warning:
    'An kusa sayar da jinginarku. Ku biya wani ɓangare na bashinku ko ku ƙara ba pool bashin coin yanzu.',
  lending_risk_sold_now: 'Darajar jinginarku ba ta isa bashinku yanzu ba. Ana sayar da ita don biyan bashin.',
  lending_risk_no_loan:
    'Ba a bin ku bashi a pool na bashi, don haka duk yadda farashi ya canja, ba za ku rasa coin ɗinku da ke cikinsa ba.',
  lending_risk_no_loan_after:
    'Sannan ba za a bi ku bashi a pool na bashi ba, kuma duk yadda farashi ya canja, ba za ku rasa coin ɗinku da ke cikinsa ba.',
  lending_risk_unknown: 'Ba mu san duk farashi ba yanzu, don haka ba za mu iya faɗin nisan jinginarku daga sayarwa ba.',

  // The pool
  lending_pool_supplied: 'Bashin da aka ba pool',
  lending_pool_borrowed: 'Bashin da aka karɓa',
  lending_pool_available: 'Akwai yanzu',
  lending_pool_coins: 'Coins',
  lending_sort_by_rate: 'Jera bisa kuɗin ruwa na shekara',
  lending_how_to_supply: 'Yadda ake ba da bashi',
  lending_how_to_supply_step_1: 'Ku zaɓi coin',
  lending_how_to_supply_step_1_text: 'Kowane coin na jerin da kuke da shi a wallet ɗinku.',
  lending_how_to_supply_step_2: 'Ku ba pool bashinsa',
  lending_how_to_supply_step_2_text: 'Zai fita daga wallet ɗinku, ya riƙa samun kuɗin ruwa kowane sakan.',
  lending_how_to_supply_step_3: 'Ku karɓi abinku',
  lending_how_to_supply_step_3_text:
    'Tare da kuɗin ruwansa, da zarar pool yana da isasshen coin ɗin kuma babu bashinku da yake buƙatar sa.',
  lending_how_to_borrow: 'Yadda ake karɓar bashi',
  lending_how_to_borrow_step_1: 'Ku ba da bashin coin',
  lending_how_to_borrow_step_1_text:
    'Zai zama jinginarku, ya ci gaba da samun kuɗin ruwa. Abin da bashinku yake buƙata zai zauna a can har sai kun biya.',
  lending_how_to_borrow_step_2: 'Ku karɓi bashi da jinginarsa',
  lending_how_to_borrow_step_2_text: 'Har zuwa wani kaso na darajarsa. Kowane coin yana da nasa.',
  lending_how_to_borrow_step_3: 'Ku biya lokacin da kuke so',
  lending_how_to_borrow_step_3_text: 'Kuɗin ruwa yana ƙaruwa kowane sakan har zuwa lokacin.',
  lending_how_to_borrow_step_3_foot_note:
    'Idan darajar jinginarku ba ta isa bashinku ba, muna sayar da ita don biyan bashin. Kuna iya ganin nawa ya rage kafin haka ya faru.',

  // What somebody has there
  lending_total_supplied: 'Bashin da kuka bayar',
  lending_total_borrowed: 'Ana bin ku bashi',
  lending_average_rate: 'Matsakaicin ribarku a shekara',
  lending_limit_use: 'Iyakar da kuka yi amfani da ita',
  lending_supply_empty: 'Ba ku ba da bashin coin ba.',
  lending_borrow_empty: 'Ba a bin ku bashi a pool na bashi.',
  lending_supply_assets: 'Bayar da bashin coin',
  lending_borrow_assets: 'Karɓi bashin coin',
  lending_take_back: 'Cire',
  // No percent sign is added here, unlike the investment entries that take `percentage`, so
  // `percent` must bring its own: "4%" and not 4. The rate is per year.
  lending_rate_earned: ({ percent }: Values<'percent'>) => `Kuɗin ruwan da kuke samu: ${percent} a shekara`,
  // The same yearly form for interest the person pays, so it must be given the borrowing rate and
  // not the earning one.
  lending_rate_paid: ({ percent }: Values<'percent'>) => `Kuɗin ruwan da kuke biya: ${percent} a shekara`,
  // A sum gathered so far and not a rate, so it needs its unit, as in "1.2 USDT".
  lending_interest_earned: ({ amount }: Values<'amount'>) => `Kuɗin ruwa zuwa yanzu: ${amount}`,

  // The form
  lending_amount: 'Adadi',
  lending_choose_coin: 'Zaɓi coin',
  lending_rate_supply: 'Za ku samu, a shekara',
  lending_rate_borrow: 'Za ku biya, a shekara',
  lending_utilization: 'Iyakar bashinku da aka yi amfani da ita',
  lending_limit_left: 'Saura a iyakar bashinku',
  lending_pool_room: 'Wurin da ya rage a pool',
  // For a coin that the pool doesn't have at all, which rules out both lending and borrowing. A
  // coin that is listed but closed for now has its own messages below.
  lending_coin_unknown: ({ coin }: Values<'coin'>) =>
    `Babu ${coin} a wannan pool. Ba za ku iya ba da bashinsa ko karɓar bashinsa a nan ba.`,
  lending_see_coins: 'Duba coins na pool',
  // Speaks of lending only and says "yanzu" (now), so it makes no claim about borrowing the same
  // coin.
  lending_supply_closed: ({ coin }: Values<'coin'>) => `An rufe ba da bashin ${coin} yanzu.`,
  // Kept apart from the lending message so that one direction can be reported closed while the
  // other stays open.
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `An rufe karɓar bashin ${coin} yanzu.`,
  lending_withdraw_warning:
    'Kuna da bashi. Za ku iya cire abin da bai riƙe ba ne kawai, kuma kowace cirewa tana ƙara kusantar da sayar da jinginarku.',
  // `amount` is what the pool has at hand, not all that was ever lent to it: with 1,000 supplied
  // and 900 borrowed, that is 100.
  lending_pool_short: ({ amount }: Values<'amount'>) => `Yanzu ${amount} ne kawai a pool.`,
  // `amount` is the room left, since "ƙarin" means "more". With a limit of 1,000 and 950 already
  // in, pass 50; passing 1,000 would promise far too much.
  lending_pool_full: ({ amount }: Values<'amount'>) => `Yanzu pool zai iya karɓar ƙarin ${amount} ne kawai.`,
  // Concerns this coin alone, and there may still be debts in others. `lending_borrow_empty` is
  // the sentence for having no loan in the pool at all.
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `Ba a bin ku bashin ${coin}.`,
  lending_repay_with: 'Biya da',
  lending_repay_from_wallet: 'Wallet ɗinku',
  lending_repay_from_collateral: 'Jinginarku',
  lending_repay_note: 'Har da kuɗin ruwa na minti biyu masu zuwa. Abin da ya yi yawa zai zauna a wallet ɗinku.',
  lending_collateral_note:
    'Kiyasi ne a farashin kasuwa, har da caji. Ba ma sayar da fiye da abin da ake buƙata don biyan bashinku.',
  lending_collateral_too_much: 'Jinginarku ba ta kai haka ba.',
  lending_collateral_none: 'Ba ma iya sayar da wannan adadi yanzu. Ku gwada wani, ko ku biya daga wallet ɗinku.',
  lending_after_supply: 'Coin ɗin zai fita daga wallet ɗinku. Za ku iya karɓar abinku idan pool yana da isasshe.',
  lending_request_pending: 'Buƙatarku tana jira.',
  lending_request_processing: 'Ana aiwatar da buƙatarku.',
  lending_request_processed: 'An gama.',
  lending_request_cancelled: 'An soke: pool bai iya yin haka ba yanzu. Kuɗinku suna inda suke.',
  lending_request_details: 'Duba bayani',

  // Its requests
  lending_transactions_empty: 'Babu komai a nan tukuna. Ku ba da bashi ko ku karɓi bashi, za ku gan shi a nan.',
  lending_transaction_status_pending: 'Ana jira',
  lending_transaction_status_processing: 'Ana yi',
  lending_transaction_status_processed: 'An gama',
  lending_transaction_status_cancelled: 'An soke',
  lending_type_supply: 'An ba da bashi',
  lending_type_borrow: 'An karɓi bashi',
  lending_type_withdraw: 'An cire',
  lending_type_repay: 'Biyan bashi',
  lending_type_liquidation: 'Sayar da jingina',
  lending_detail_amount: 'An nema',
  lending_detail_processed: 'An aiwatar',
  lending_detail_fee: 'Caji',
  lending_detail_ltv: 'Daga darajarsa, za ku iya karɓar bashi har zuwa',
  lending_detail_sold: 'Jinginar da aka sayar',
  lending_detail_price: 'Farashi',
  lending_detail_time: 'Lokaci',
  lending_detail_liquidation:
    'Darajar jinginarku ba ta isa biyan bashinku ba, don haka mun sayar da wani ɓangare mun biya bashin.',
  lending_detail_liquidation_all:
    'Darajar jinginarku ba ta isa biyan bashinku ba, don haka mun sayar da ita duka don biyan bashin.',

  // Funds
  deposit_to_fund_success: 'Kuɗin da kuka saka suna hanyar zuwa asusun jari.',
  withdraw_from_fund_success: 'Kuɗin da kuka cire daga asusun jari suna hanya.',
  transactions_history: 'Saka da cire kuɗi',
  Maximum: 'Mafi yawa',
  fund_you_have: 'Kuna da',
  fund_assets: 'A cikin asusun',
  fund_shares: 'Hannun jari',
  fund_management_fee: 'Cajin kula da shi a rana',
  fund_performance_fee: 'Caji kan ribar da ya samu',
  fund_can_lose: 'Asusun jari zai iya rasa daraja ma. Za ku iya samun ƙasa da abin da kuka saka.',
  fund_full: 'Wannan asusun jari ya cika yanzu.',
  fund_page: 'Ƙarin bayani kan wannan asusun jari',
  fund_rebalances: 'Tarihin sake daidaitawa',
  fund_deposits: 'An saka',
  fund_withdrawals: 'An cire',
  fund_put_in: 'Saka',
  fund_take_out: 'Cire',
  // The fund's name is bold so that it stands out before the money moves. `amount` needs its unit.
  // Here the text and the bold tag share a line, so the space between them survives without `{'
  // '}`.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Ku tabbatar da cewa za ku saka {amount} a <VText bold>{fund}</VText>
    </VText>
  ),
  // Differs from the deposit question in its verb and in "daga" (from) instead of "a" (into).
  // Those few words tell the two directions apart, so they must not be merged into one text.
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Ku tabbatar da cewa za ku cire {amount} daga <VText bold>{fund}</VText>
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'Bashin da ake bin ku',
  fixed_lending_borrow_amount: 'Bashin da za ku karɓa',
  fixed_lending_collateral_amount: 'Jinginarku',
  fixed_lending_collateral: 'Jingina',
  fixed_lending_total_debt: 'Jimlar bashin da ake bin ku',
  fixed_lending_borrowed: 'An karɓi bashi',
  fixed_lending_was_sold_at: 'An sayar da jingina a',
  // Gives the smallest and largest allowed values, as in "Daga 10 zuwa 500". Both are passed by
  // name, so their order in the call doesn't matter, but a unit has to be part of each.
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `Daga ${least} zuwa ${most}`,
  fixed_lending_term: 'Na kwana nawa',
  fixed_lending_rate: 'Kuɗin ruwa na shekara',
  fixed_lending_interest: 'Kuɗin ruwa na wannan bashi',
  fixed_lending_due: 'Ku biya kafin',
  fixed_lending_time_left: 'Sauran lokaci',
  fixed_lending_late: 'Abin da ba a biya ba zuwa lokacin, za mu cire shi daga jinginarku.',
  // Names the sum to be borrowed, not the total to be repaid: 200 borrowed with 5 interest should
  // show 200 here, and 205 belongs with the debt.
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `Karɓi bashin ${amount}`,
  fixed_lending_risk: 'Lokacin da za a sayar da jinginarku',
  fixed_lending_risk_explained:
    'Muna sayar da ita idan farashinta ya sauka zuwa wanda aka nuna a nan, ko idan ba a biya bashin a kan lokaci ba. Muna sayar da iya abin da zai biya bashinku kawai. Duk abin da ya rage zai koma wallet ɗinku.',
  fixed_lending_near_sale: 'An kusa sayar da jinginarku. Ku biya wani ɓangare na bashinku ko ku ƙara jingina yanzu.',
  // Hausa keeps "kwana" unchanged after a number, so 1 and 30 give "kwana 1" and "kwana 30" and no
  // plural case is needed.
  fixed_lending_days: ({ count }: Values<'count'>) => `kwana ${count}`,
  fixed_lending_created: 'Kuɗin bashinku suna wallet ɗinku.',
  fixed_lending_collateral_added: 'Bashinku yana da ƙarin jingina yanzu.',
  fixed_lending_repaid: 'An biya wannan bashi. Jinginarku ta dawo wallet ɗinku.',
  fixed_lending_liquidated:
    'An rufe wannan bashi: mun sayar da jingina don biyan sa. Duk abin da ya rage ya shiga wallet ɗinku.',
  fixed_lending_payment_arrived: 'Kuɗin da kuka biya sun iso.',
};
