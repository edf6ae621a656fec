/*
 * Supplies the Portuguese wording for investing in coins, for lending and borrowing in a pool, for
 * funds and for loans over a fixed time. As a rule of the table, functions typed with Values
 * return strings and those typed with Nodes return markup. The notes on outside exchanges take a
 * click handler instead. Prices, percentages and amounts are worked out and formatted by the
 * caller. Whether a unit or a percent sign is already in the sentence differs from entry to entry,
 * so look at the text before passing a value.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

/**
 * The type is taken from the English table, so keys and argument names follow that table, unusual
 * spellings such as mangage_investments included. Correcting a key here alone would break its tie
 * to the English entry and to the callers that look it up.
 */
export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `Você está investindo em ${coinName}`,
  // Expects the shortfall, not the price of the investment. If 100 is needed and the wallet holds
  // 70, pass the missing 30. The sentence names no currency, so the formatted amount has to
  // include it.
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Faltam ${formattedAmount} para iniciar este investimento.`,
  // The percent sign is in the text, so pass 45, not "45%" or 0.45. The figure is the fall of the
  // coin's price, not the loss of the user's money. With 100 of one's own and 100 borrowed, a fall
  // of 45% leaves 110; the loan takes 100 and about 10 goes back, before any fees.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        Se o preço da cripto cair cerca de <VText bold>{liquidatedLossPercentage}%</VText>, encerramos seu investimento
        para pagar o empréstimo e devolvemos o que sobrar à sua carteira.
      </VText>
    </VText>
  ),
  // The unit USDT is written after originalUsdtAmount, so that value comes as a bare number, while
  // the unit of coinAmount is passed separately as coinName. The &nbsp; between number and unit
  // prevents a line break there.
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        Você está configurando o encerramento automático de <VText bold>{coinAmount}</VText>&nbsp;{coinName}, um
        investimento de <VText bold>{originalUsdtAmount}</VText>&nbsp;USDT
      </P>
    </VText>
  ),
  // Returns an element because downloadType may be one, so it does not fit where a plain string is
  // required, such as an HTML attribute.
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Investimentos abertos em {downloadType}</VText>
  ),
  // The counterpart for investments that have ended. The two titles differ in a single word, so
  // take care to pair each with its own list.
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Investimentos encerrados em {downloadType}</VText>
  ),
  // Tells the order in which the money is shared out: sale at market price, then the loan, then
  // the wallet. If the sale brings 230 and the loan was 100, the user gets 130. The sentence about
  // the loan begins with "Se", so the same text serves investments with and without one.
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `Vamos vender seus ${coinName} (${coinCurrency}) a preço de mercado. Se emprestamos dinheiro a você, ele é pago primeiro. O resto vai para sua carteira.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Negocie futuros perpétuos com alavancagem de até 100x, liquidez ilimitada e pouca variação de preço. Visite a{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  // The name of the exchange is clickable text with a handler, not a link with an address. What
  // happens on a click, such as opening a page or asking for confirmation first, is decided by the
  // caller.
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Negocie derivativos com alavancagem de até 100x. Visite a{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  // Says much the same as the entry above in a form that addresses the reader. The leverage figure
  // is written out in both, so a change must be made in each.
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Você pode negociar com alavancagem de até 100x na{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: 'Investir em criptos',
  invest_note: 'Escolha uma cripto e um valor. Você pode encerrar seu investimento a qualquer momento.',
  invest_risk: 'As criptos podem cair tão rápido quanto sobem. Invista só dinheiro que não vai fazer falta.',
  invest_coin_closed: 'Fechada por enquanto',
  invest_coin_unavailable: 'Não é possível investir nesta cripto no momento. Escolha outra.',
  invest_other_coin: 'Escolher outra cripto',
  invest_whose_money: 'De quem é o dinheiro investido',
  invest_own_money: 'Só seu próprio dinheiro',
  invest_with_loan: '2x: emprestamos a você o mesmo valor',
  invest_coins_for: 'Você compra criptos por',
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `Isso acontece se 1\u00a0${coin} passar a custar cerca de ${price}. Nesse caso, você perde cerca de ${loss} dos seus ${amount}, e mais se o preço cair rápido.`,
  invest_check: 'Conferir seu investimento',
  // The amount needs its currency, since the label adds none.
  invest_now: ({ amount }: Values<'amount'>) => `Investir ${amount}`,
  invest_not_started: 'Seu investimento não foi iniciado. Confira e tente de novo.',

  // Articles about coins
  invest_articles: 'O que outros escrevem sobre criptos',
  // The heading for a single coin; invest_articles_all is the one without a filter.
  invest_articles_about: ({ coin }: Values<'coin'>) => `Artigos sobre ${coin}`,
  invest_articles_all: 'Todos os artigos',
  invest_articles_none: 'Nenhum artigo aqui ainda',
  // The source follows a colon, so its name needs no article or preposition to agree with it.
  invest_article_whole: ({ source }: Values<'source'>) => `Leia o artigo completo: ${source}`,

  // Starting an investment, and what became of it
  mangage_investments: 'Seus investimentos',
  investments_list_empty: 'Nenhum investimento aqui.',
  start_investment: 'Investir',
  starting_amount: 'Você investe',
  loan_capital: 'Emprestamos a você',
  confirm_starting_investment_message: 'Iniciar este investimento?',
  confirm_starting_investment_margin2x_message:
    'Iniciar este investimento com dinheiro emprestado? Ele pode ser encerrado com prejuízo se o preço cair.',
  investment_created_successfully: 'Seu investimento foi criado.',
  investment_waiting_for_deposit: 'Aguardando seu dinheiro',
  auto_cancel_after: 'Tempo até ser cancelado:',
  investment_stopped_time: 'Encerrado em',
  investment_aborted_by_user: 'Você cancelou este investimento.',
  investment_aborted_by_timeout_deposit: 'Cancelado: o dinheiro não chegou a tempo.',
  investment_aborted_by_cancelled_amm_order: 'Cancelado: não foi possível comprar as criptos.',
  investment_aborted_by_liquidity: 'Cancelado: o mercado não tinha criptos suficientes para este valor.',
  investment_nothing_taken: 'Nada foi retirado da sua carteira.',
  take_profit_stop_loss: 'Encerrar investimento',
  stop_instruction: 'O que acontece ao encerrar',
  setup_auto_close_current_profit: 'Lucro agora',
  setup_auto_close_current_loss: 'Prejuízo agora',
  investment_auto_close_setup_success:
    'Seus limites foram salvos. Encerramos o investimento quando um deles for atingido.',
  investment_limits_removed: 'Seus limites foram removidos. Eles não encerram mais este investimento.',
  message_auto_send_csv_via_email_for_open_investments: 'Estamos enviando seus investimentos abertos para seu e-mail.',
  message_auto_send_csv_via_email_for_finalized_investments:
    'Estamos enviando seus investimentos encerrados para seu e-mail.',

  // What an investment is worth, and what ends it
  open_investments_list: 'Abertos',
  finalized_investments_list: 'Encerrados',
  profit: 'Lucro',
  loss: 'Prejuízo',
  investment_status_awaiting: 'Aguardando seu dinheiro',
  investment_status_starting: 'Comprando as criptos',
  investment_status_started: 'Aberto',
  investment_status_ending: 'Vendendo as criptos',
  investment_status_stopped: 'Encerrado',
  investment_status_aborted: 'Cancelado',
  investment_status_rejected: 'Não aceito',
  investment_payout_now: 'Se encerrar agora, você recebe cerca de',
  investment_payout_coming: 'Você vai receber cerca de',
  investment_paid_out: 'Você recebeu',
  investment_loan_repaid: 'Empréstimo, já pago',
  // The amount is an estimate, and the sentence says so twice: "cerca de" and the dependence on
  // the market price. Use investment_paid_out once the final figure is known.
  investment_payout_about: ({ amount }: Values<'amount'>) =>
    `Você recebe cerca de ${amount}, dependendo do preço de mercado naquele momento.`,
  investment_price_now: 'Preço agora',
  investment_bought_at: 'Você comprou a',
  investment_closes_take_profit: 'Encerra com lucro a',
  investment_closes_stop_loss: 'Encerra com prejuízo a',
  investment_closes_liquidation: 'Encerra para pagar o empréstimo a',
  // The direction is in the word "abaixo", so pass the distance without a minus sign. With the
  // price now at 100, a level of 80 gives 20.
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `${percentage}% abaixo de agora`,
  // The counterpart for levels above the current price: from 100 now, a level of 125 gives 25. The
  // caller chooses between the two entries by comparing the prices.
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `${percentage}% acima de agora`,
  // Uses the conditional "receberia" because it speaks of a price that has not been reached,
  // unlike investment_payout_about, which speaks of a closing that is going ahead.
  investment_payout_then: ({ amount }: Values<'amount'>) => `Você receberia cerca de ${amount}`,
  // Holds just for an investment without a loan and without a loss limit, as either of those would
  // close it on the way down. Then the whole amount is at stake, so pass everything the user put
  // in.
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `Nada encerra este investimento se o preço cair. Se ${coin} deixar de valer qualquer coisa, você perde todos os ${amount}.`,
  // The percentage is measured from the current price, not from the purchase. Bought at 100, now
  // at 120 and closing at 90, the distance is 30 of 120, so pass 25. investment_no_closing takes
  // its place when no fall would end the investment.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `Encerra com prejuízo a ${price}, ${percentage}% abaixo de agora`,
  investment_no_closing: 'Nada o encerra se o preço cair',
  investment_closes_for_loan: 'Se o preço cair demais, encerramos este investimento para pagar o empréstimo.',
  investment_risk: 'Risco do empréstimo',
  liquidity_risk_level_of_low: 'Baixo',
  liquidity_risk_level_of_medium: 'Médio',
  liquidity_risk_level_of_high: 'Alto',
  investment_closed_by_take_profit: 'Seu limite de lucro foi atingido, então encerramos este investimento.',
  investment_closed_by_stop_loss: 'Seu limite de prejuízo foi atingido, então encerramos este investimento.',
  investment_closed_by_liquidation:
    'O preço caiu tanto que vendemos as criptos para pagar o empréstimo. Se sobrou algo, voltou para a sua carteira.',
  investment_started_time: 'Iniciado em',
  investment_too_large: 'Isto é demais para um só investimento. Digite menos.',
  investment_covered: 'Sua carteira tem o suficiente. O investimento começa em instantes.',
  investment_money_late: 'O dinheiro que chegar tarde demais fica na sua carteira.',
  investment_waits_for_trade:
    'Se você abrir uma negociação antes que o tempo acabe, seu investimento espera até ela terminar.',
  // Written in the user's voice, as the opening of a message they send to support. The reference
  // is what lets the reader of that message find the investment.
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `Tenho uma dúvida sobre ${ref}.`,
  investment_set_limits: 'Definir limites',
  investment_take_profit: 'Limite de lucro: encerrar quando o lucro chegar a',
  investment_stop_loss: 'Limite de prejuízo: encerrar quando o prejuízo chegar a',
  // Translates a limit into a price and a payout, and fits a profit limit as well as a loss limit
  // because it names neither. For half a coin without a loan, a price of 300 goes with a payout of
  // about 150.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `Quando 1\u00a0${coin} custar ${price}. Você receberia cerca de ${amount}.`,
  investment_limit_positive: 'Digite um número acima de 0 ou deixe em branco.',
  investment_limit_passed: 'O preço já passou deste ponto. Digite mais.',
  // The bound itself is excluded by "menos que": with 45, an entry of 44 is fine and 45 is not.
  // The percent sign is already in the text.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `Digite menos que ${percentage}%.`,
  // Gives the same warning as investment_liquidited_loss_warning but adds the price at which it
  // happens. The percentage counts from the purchase price, unlike the one in
  // investment_next_closing: bought at 200 with 45%, the price to pass is 110. The two values
  // describe one point and must be calculated together, or the sentence contradicts itself.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      Se 1&nbsp;{baseCoin} cair para cerca de <VText bold>{liquidatedPrice}</VText>&nbsp;(aproximadamente{' '}
      {liquidatedLossPercentage}% a menos do que quando você comprou), encerramos seu investimento para pagar o
      empréstimo e devolvemos o que sobrar à sua carteira.
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'Empreste suas criptos ou pegue emprestado com elas em garantia',
  lending_banner_subtitle:
    'Ganhe juros a cada segundo. Retire o que não garante empréstimos quando o pool tiver saldo.',
  lending_asset_list: 'Criptos',
  asset_name: 'Cripto',
  lending_apy_header: 'Taxa anual',
  borrow: 'Pegar emprestado',
  repay: 'Pagar',
  lending_enter_value: 'Digite um valor',
  earn_hero_title: 'Ganhe dinheiro até dormindo',
  earn_hero_text: 'Aproveite mais alavancagem, sem empréstimos, sem liquidações',
  // In Portuguese "emprestar" is lending and "pegar emprestado" is borrowing, so the verb alone
  // tells the directions apart. This one puts coins into the pool. The argument may be a coin or
  // an amount with its coin, as both read well.
  lending_supply_this: ({ what }: Values<'what'>) => `Emprestar ${what}`,
  // Borrowing from the pool. The value stands between "Pegar" and "emprestado", so the label
  // cannot be built by adding a name at the end.
  lending_borrow_this: ({ what }: Values<'what'>) => `Pegar ${what} emprestado`,
  // Takes back what was lent to the pool, so it belongs with lending_supply_this and not with the
  // loan.
  lending_withdraw_this: ({ what }: Values<'what'>) => `Retirar ${what}`,
  // Settles a loan, whole or in part, and belongs with lending_borrow_this.
  lending_repay_this: ({ what }: Values<'what'>) => `Pagar ${what}`,
  lending_insufficient_balance: 'Saldo disponível insuficiente',
  lending_exceed_supply_limit: 'Mais do que o pool aceita',
  lending_exceed_borrow_limit: 'Mais do que você pode pegar emprestado',
  lending_exceed_withdraw_limit: 'Mais do que você pode retirar',
  lending_login_to_continue: 'Entre para continuar',
  lending_borrow_limit: 'Você pode pegar emprestado até',
  lending_withdraw_available: 'Você pode retirar',
  lending_borrowed: 'Você deve',
  lending_borrowed_coin: 'Cripto do empréstimo',
  lending_collateral_coin: 'Garantia',
  lending_no_collateral_title: 'Primeiro, você precisa de uma garantia',
  lending_no_collateral_description:
    'Empreste uma cripto ao pool. Depois, você pode pegar emprestado com ela em garantia.',
  lending_balance_less_than_borrowed_amount:
    'Seu saldo disponível é menor do que você deve. Você pode pagar uma parte.',
  // For a wallet with none of the coin that is owed. When there is some but less than the debt,
  // lending_balance_less_than_borrowed_amount applies instead, since a part can still be paid.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `Você não tem ${coin} disponível para pagar.`,
  lending_status_good: 'Risco baixo',
  lending_status_normal: 'Risco médio',
  lending_status_high: 'Risco alto',
  lending_other_coin: 'Escolher outra cripto',
  lending_transaction_reference_id: 'Referência',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: 'Quanto falta para sua garantia ser vendida',
  // For a coin whose fall brings the sale closer, as with one given as collateral: its value
  // shrinks while the debt stays.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `Quanto ${coin} pode cair antes de sua garantia ser vendida`,
  // For the opposite case, a coin that is owed: when its price rises, the debt grows against the
  // same collateral. Picking the wrong one of the two would turn the warning around.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `Quanto ${coin} pode subir antes de sua garantia ser vendida`,
  // Puts the selling price first and the current one second, for instance 1,500 and 2,000. Both
  // need their currency, and swapping them would suggest that the sale is already due.
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `Vendida a: ${price} · Agora: ${now}`,
  lending_risk_can_lose: 'Quanto valor sua garantia pode perder antes de ser vendida',
  lending_risk_sale: 'Vendemos aqui',
  lending_risk_now: 'Agora',
  // Ends on "para" without a price, so the caller has to show the price directly after it.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `Vendida quando ${coin} cair para`,
  // Likewise unfinished without a price after it, and meant for a coin whose rise leads to the
  // sale.
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `Vendida quando ${coin} subir para`,
  // The current price on its own, to be compared with the selling price shown by the entries
  // above.
  lending_risk_price_now: ({ price }: Values<'price'>) => `Agora: ${price}`,
  lending_risk_no_single_price: 'O preço de uma só cripto não pode levar a uma venda no momento.',
  lending_risk_what_happens:
    'Vendemos só o que o empréstimo exige; o resto continua seu. Uma venda não pode ser desfeita.',
  lending_risk_what_happens_several:
    'Vendemos só o que o empréstimo exige; o resto continua seu. Uma venda não pode ser desfeita. Cada preço vale enquanto os outros ficarem como estão.',
  lending_risk_warning:
    'Sua garantia está perto de ser vendida. Pague uma parte do empréstimo ou empreste mais criptos agora.',
  lending_risk_sold_now:
    'Sua garantia já não vale o suficiente para o seu empréstimo. Ela está sendo vendida para pagá-lo.',
  lending_risk_no_loan:
    'Você não deve nada ao pool de empréstimos, então nenhum preço pode fazer você perder as criptos que tem nele.',
  lending_risk_no_loan_after:
    'Assim você não deve nada ao pool de empréstimos, e nenhum preço pode fazer você perder as criptos que tem nele.',
  lending_risk_unknown:
    'Não temos todos os preços no momento, então não podemos dizer quanto falta para sua garantia ser vendida.',

  // The pool
  lending_pool_supplied: 'Emprestado ao pool',
  lending_pool_borrowed: 'Emprestado pelo pool',
  lending_pool_available: 'Disponível agora',
  lending_pool_coins: 'Criptos',
  lending_sort_by_rate: 'Ordenar por taxa anual',
  lending_how_to_supply: 'Como emprestar',
  lending_how_to_supply_step_1: 'Escolha uma cripto',
  lending_how_to_supply_step_1_text: 'Qualquer uma da lista que você tenha na carteira.',
  lending_how_to_supply_step_2: 'Empreste ao pool',
  lending_how_to_supply_step_2_text: 'Ela sai da sua carteira e rende juros a cada segundo.',
  lending_how_to_supply_step_3: 'Pegue de volta',
  lending_how_to_supply_step_3_text:
    'Com os juros, quando o pool tiver o suficiente dessa cripto e nenhum empréstimo seu precisar dela.',
  lending_how_to_borrow: 'Como pegar emprestado',
  lending_how_to_borrow_step_1: 'Empreste uma cripto',
  lending_how_to_borrow_step_1_text:
    'Ela vira sua garantia e continua rendendo juros. O que seu empréstimo exige fica lá até você pagar.',
  lending_how_to_borrow_step_2: 'Pegue emprestado com ela',
  lending_how_to_borrow_step_2_text: 'Até uma parte do valor dela. Cada cripto tem a sua.',
  lending_how_to_borrow_step_3: 'Pague quando quiser',
  lending_how_to_borrow_step_3_text: 'Até lá, os juros crescem a cada segundo.',
  lending_how_to_borrow_step_3_foot_note:
    'Quando sua garantia já não vale o suficiente para o seu empréstimo, nós a vendemos para pagá-lo. Você pode ver quanto falta para isso.',

  // What somebody has there
  lending_total_supplied: 'Você empresta',
  lending_total_borrowed: 'Você deve',
  lending_average_rate: 'Você ganha em média, ao ano',
  lending_limit_use: 'Uso do seu limite',
  lending_supply_empty: 'Você não está emprestando nenhuma cripto.',
  lending_borrow_empty: 'Você não deve nada ao pool de empréstimos.',
  lending_supply_assets: 'Emprestar criptos',
  lending_borrow_assets: 'Pegar criptos emprestadas',
  lending_take_back: 'Retirar',
  // Unlike the percentages of the investments, this text adds no percent sign, so percent must
  // contain it: "3,2%" gives "Juros que você ganha: 3,2% ao ano".
  lending_rate_earned: ({ percent }: Values<'percent'>) => `Juros que você ganha: ${percent} ao ano`,
  // The rate on a debt, again with the sign included in the value. It differs from the entry above
  // by one verb, so check which side of the pool the rate comes from.
  lending_rate_paid: ({ percent }: Values<'percent'>) => `Juros que você paga: ${percent} ao ano`,
  // A sum of money gathered so far, not a rate, so it needs a currency or coin in the value.
  lending_interest_earned: ({ amount }: Values<'amount'>) => `Juros até agora: ${amount}`,

  // The form
  lending_amount: 'Valor',
  lending_choose_coin: 'Escolha uma cripto',
  lending_rate_supply: 'Você ganha, por ano',
  lending_rate_borrow: 'Você paga, por ano',
  lending_utilization: 'Parte em uso do seu limite de empréstimo',
  lending_limit_left: 'Restante do seu limite de empréstimo',
  lending_pool_room: 'Espaço que resta no pool',
  // For a coin that the pool does not have, which rules out lending and borrowing alike. If the
  // pool has the coin and just one direction is shut, use one of the two entries that follow
  // lending_see_coins.
  lending_coin_unknown: ({ coin }: Values<'coin'>) =>
    `O pool não tem ${coin}. Você não pode emprestar nem pegar emprestado aqui.`,
  lending_see_coins: 'Ver as criptos do pool',
  // Closed for lending to the pool at the moment; it says nothing about borrowing the same coin.
  lending_supply_closed: ({ coin }: Values<'coin'>) => `Não é possível emprestar ${coin} no momento.`,
  // Closed for borrowing at the moment, with lending left open as a separate question.
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `Não é possível pegar ${coin} emprestado no momento.`,
  lending_withdraw_warning:
    'Você tem um empréstimo. Só pode retirar o que ele deixa livre, e cada retirada aproxima a venda da sua garantia.',
  // The amount is what the pool can still pay out, which limits loans and withdrawals even when
  // the user's own limit is higher.
  lending_pool_short: ({ amount }: Values<'amount'>) => `O pool tem só ${amount} no momento.`,
  // The amount is the room left, not the ceiling. If the pool takes 1,000 and holds 950, pass 50.
  lending_pool_full: ({ amount }: Values<'amount'>) => `O pool só aceita mais ${amount} no momento.`,
  // For an attempt to repay a coin without a debt in it. It speaks of that coin alone, so debts in
  // other coins may remain.
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `Você não deve ${coin}.`,
  lending_repay_with: 'Pagar com',
  lending_repay_from_wallet: 'Sua carteira',
  lending_repay_from_collateral: 'Sua garantia',
  lending_repay_note: 'Inclui os juros dos próximos dois minutos. O que passar fica na sua carteira.',
  lending_collateral_note:
    'Valor aproximado, a preço de mercado, com a taxa incluída. Não vendemos mais do que o necessário para pagar seu empréstimo.',
  lending_collateral_too_much: 'Você tem menos garantia do que isto.',
  lending_collateral_none: 'Não podemos vender esta quantidade no momento. Tente outra ou pague com sua carteira.',
  lending_after_supply:
    'As criptos saem da sua carteira. Você pode pegá-las de volta quando o pool tiver o suficiente.',
  lending_request_pending: 'Seu pedido está na fila.',
  lending_request_processing: 'Seu pedido está em andamento.',
  lending_request_processed: 'Concluído.',
  lending_request_cancelled: 'Cancelado: o pool não podia mais fazer isto. Seu dinheiro ficou onde estava.',
  lending_request_details: 'Ver detalhes',

  // Its requests
  lending_transactions_empty:
    'Ainda não há nada aqui. Empreste ou pegue uma cripto emprestada, e ela vai aparecer aqui.',
  lending_transaction_status_pending: 'Aguardando',
  lending_transaction_status_processing: 'Em andamento',
  lending_transaction_status_processed: 'Concluído',
  lending_transaction_status_cancelled: 'Cancelado',
  lending_type_supply: 'Emprestado ao pool',
  lending_type_borrow: 'Empréstimo recebido',
  lending_type_withdraw: 'Retirado',
  lending_type_repay: 'Pago',
  lending_type_liquidation: 'Venda de garantia',
  lending_detail_amount: 'Pedido',
  lending_detail_processed: 'Executado',
  lending_detail_fee: 'Taxa',
  lending_detail_ltv: 'Do valor dela, você pode pegar emprestado até',
  lending_detail_sold: 'Garantia vendida',
  lending_detail_price: 'Preço',
  lending_detail_time: 'Horário',
  lending_detail_liquidation:
    'Sua garantia já não valia o suficiente para o seu empréstimo, então vendemos uma parte dela para pagá-lo.',
  lending_detail_liquidation_all:
    'Sua garantia já não valia o suficiente para o seu empréstimo, então a vendemos inteira para pagá-lo.',

  // Funds
  deposit_to_fund_success: 'Seu depósito no fundo está a caminho.',
  withdraw_from_fund_success: 'Seu resgate do fundo está a caminho.',
  transactions_history: 'Depósitos e resgates',
  Maximum: 'Máximo',
  fund_you_have: 'Você tem',
  fund_assets: 'No fundo',
  fund_shares: 'Cotas',
  fund_management_fee: 'Taxa de administração por dia',
  fund_performance_fee: 'Taxa sobre o que ele render',
  fund_can_lose: 'Um fundo também pode perder valor. Você pode receber menos do que colocou.',
  fund_full: 'Este fundo está cheio no momento.',
  fund_page: 'Mais sobre este fundo',
  fund_rebalances: 'Histórico de rebalanceamentos',
  fund_deposits: 'Depósitos',
  fund_withdrawals: 'Resgates',
  fund_put_in: 'Depositar',
  fund_take_out: 'Resgatar',
  // The amount is printed as passed and needs its unit. Both arguments may be elements; the bold
  // type around the fund is added here, so the caller need not style the name.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Confirme que você está depositando {amount} em <VText bold>{fund}</VText>
    </VText>
  ),
  // The counterpart for taking money out. Besides the verb, the preposition changes from "em" to
  // "de", so the two sentences cannot share one text with a swapped word.
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Confirme que você está resgatando {amount} de <VText bold>{fund}</VText>
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'Empréstimos abertos',
  fixed_lending_borrow_amount: 'Você pega emprestado',
  fixed_lending_collateral_amount: 'Sua garantia',
  fixed_lending_collateral: 'Garantia',
  fixed_lending_total_debt: 'Você deve no total',
  fixed_lending_borrowed: 'Valor do empréstimo',
  fixed_lending_was_sold_at: 'A garantia foi vendida a',
  // Both ends belong to the range: "De 7 a 90" allows 7 and 90. The same wording fits amounts and
  // days, as the unit comes with the values.
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `De ${least} a ${most}`,
  fixed_lending_term: 'Por quantos dias',
  fixed_lending_rate: 'Juros por ano',
  fixed_lending_interest: 'Juros deste empréstimo',
  fixed_lending_due: 'Pagar até',
  fixed_lending_time_left: 'Tempo restante',
  fixed_lending_late: 'O que não for pago até lá, tiramos da sua garantia.',
  // Reads like lending_borrow_this, but belongs to loans with a fixed term, where the debt has a
  // date to be paid by. Pass the amount with its coin.
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `Pegar ${amount} emprestado`,
  fixed_lending_risk: 'Quando sua garantia é vendida',
  fixed_lending_risk_explained:
    'Vendemos quando o preço dela cair para o mostrado aqui ou quando o empréstimo não for pago no prazo. Vendemos só o que paga sua dívida. O que sobrar volta para sua carteira.',
  fixed_lending_near_sale:
    'Sua garantia está perto de ser vendida. Pague uma parte do empréstimo ou adicione garantia agora.',
  // Pass a bare number of days: 30 gives "30 dias".
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} dias`,
  fixed_lending_created: 'Seu empréstimo está na sua carteira.',
  fixed_lending_collateral_added: 'Seu empréstimo agora tem mais garantia.',
  fixed_lending_repaid: 'Este empréstimo foi pago. Sua garantia voltou para a sua carteira.',
  fixed_lending_liquidated:
    'Este empréstimo foi encerrado: vendemos a garantia para pagá-lo. Se sobrou algo, voltou para a sua carteira.',
  fixed_lending_payment_arrived: 'Seu pagamento chegou.',
};
