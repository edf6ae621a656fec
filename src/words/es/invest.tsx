/*
 * Supplies the Spanish wording for investing in coins with or without a loan, for the lending
 * pool, for funds and for fixed-term loans. Entries are plain strings, functions that fill a
 * template string, or functions that return markup where part of a sentence is bold or clickable.
 * Callers hand over figures ready to show, and the entries only place them, at most adding a
 * percent sign or a unit. Nothing is calculated or remembered here, so choosing the entry that
 * fits an investment or a loan is up to the caller.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

/**
 * The type is derived from the English table, so a key or a parameter can't be renamed here alone.
 * In this table, parameters typed with Values go into template strings, and those typed with Nodes
 * go into markup. Whether a unit or percent sign belongs to the value or to the sentence differs
 * from entry to entry, so look at the wording before passing a figure: a sign given twice or left
 * out raises no type error.
 */
export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `Estás invirtiendo en ${coinName}`,
  // Takes the missing part, not the full price of the investment. The sentence adds no currency,
  // so the value must bring its own: with 100 USDT needed and 75 USDT there, pass "25 USDT" to get
  // "Te faltan 25 USDT para empezar esta inversión."
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Te faltan ${formattedAmount} para empezar esta inversión.`,
  // The percent sign is written here, inside the bold part, so pass the bare number: 45 shows as
  // "45%". The line break inside the sentence is harmless, because JSX joins wrapped lines of text
  // with a single space.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        Si el precio de la cripto baja cerca de un <VText bold>{liquidatedLossPercentage}%</VText>, cerraremos tu
        inversión para pagar el préstamo y devolveremos a tu cartera lo que sobre.
      </VText>
    </VText>
  ),
  // USDT is part of the wording, so originalUsdtAmount comes without a unit: 0.5, BTC and 100 read
  // "0.5 BTC, una inversión de 100 USDT". The explicit {' '} is needed because JSX drops a line
  // break next to an element together with its indentation; without it, "de" would run into the
  // bold amount.
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        Estás configurando el cierre automático de <VText bold>{coinAmount}</VText> {coinName}, una inversión de{' '}
        <VText bold>{originalUsdtAmount}</VText> USDT
      </P>
    </VText>
  ),
  // The value follows "en" and names the form of the download, as in "Inversiones abiertas en
  // CSV".
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Inversiones abiertas en {downloadType}</VText>
  ),
  // Uses "cerradas" for finished investments, the same word as finalized_investments_list. Change
  // both together, so that a download is still recognisable as the list it came from.
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Inversiones cerradas en {downloadType}</VText>
  ),
  // One text covers investments with and without a loan, because the loan is mentioned as a
  // condition ("Si te prestamos dinero"). The caller therefore needs no flag. The name comes first
  // and the code goes in brackets: "tus Bitcoin (BTC)".
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `Venderemos tus ${coinName} (${coinCurrency}) a precio de mercado. Si te prestamos dinero, primero se paga el préstamo. El resto va a tu cartera.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Opera futuros perpetuos con apalancamiento de hasta 100x, liquidez ilimitada y muy poco deslizamiento. Visita{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  // The clickable name carries no address of its own. The caller's onClick decides what happens,
  // so this entry is useless without a working handler. The parameter is typed inline because it
  // is a function to attach, not a value to show.
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Opera derivados con apalancamiento de hasta 100x. Visita{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  // Expects the same kind of handler as the entries above, but words the offer as a single
  // sentence that ends in the clickable name. The leverage figure is fixed text and is repeated in
  // those entries, so a change to it has to be made in each of them.
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Puedes operar con apalancamiento de hasta 100x en{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: 'Invierte en criptos',
  invest_note: 'Elige una cripto y un monto. Puedes cerrar tu inversión en cualquier momento.',
  invest_risk: 'Las criptos pueden bajar tan rápido como suben. Invierte solo dinero que no necesites.',
  invest_coin_closed: 'Cerrada por ahora',
  invest_coin_unavailable: 'No puedes invertir en esta cripto en este momento. Elige otra.',
  invest_other_coin: 'Elegir otra cripto',
  invest_whose_money: 'De quién es el dinero que se invierte',
  invest_own_money: 'Solo tu propio dinero',
  invest_with_loan: '2x: además te prestamos el mismo monto',
  invest_coins_for: 'Compras criptos por',
  // Opens with "Eso", so it must stand after a sentence that says what happens, such as the sale
  // that repays the loan. The loss is set against the user's own money, not against the loan. With
  // BTC, "55 000 USDT", "90 USDT" and "100 USDT" it says that about 90 of the 100 USDT are lost
  // near that price. The hedges matter: a fast fall can cost more than the figure given.
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `Eso pasa cuando 1 ${coin} cuesta cerca de ${price}. Entonces pierdes cerca de ${loss} de tus ${amount}, y más si el precio cae rápido.`,
  invest_check: 'Revisa tu inversión',
  // Amount and currency arrive as one value, so "50 USDT" gives "Invertir 50 USDT". A bare 50
  // would leave the currency open.
  invest_now: ({ amount }: Values<'amount'>) => `Invertir ${amount}`,
  invest_not_started: 'Tu inversión no empezó. Revísala e inténtalo de nuevo.',

  // Articles about coins
  invest_articles: 'Lo que otros escriben sobre criptos',
  invest_articles_about: ({ coin }: Values<'coin'>) => `Artículos sobre ${coin}`,
  invest_articles_all: 'Todos los artículos',
  invest_articles_none: 'Todavía no hay artículos aquí',
  // Takes the name of the publication, since it is read as part of the sentence after "en".
  invest_article_whole: ({ source }: Values<'source'>) => `Léelo completo en ${source}`,

  // Starting an investment, and what became of it
  mangage_investments: 'Tus inversiones',
  investments_list_empty: 'No hay inversiones aquí.',
  start_investment: 'Invertir',
  starting_amount: 'Inviertes',
  loan_capital: 'Te prestamos',
  confirm_starting_investment_message: '¿Empezar esta inversión?',
  confirm_starting_investment_margin2x_message:
    '¿Empezar esta inversión con dinero prestado? Puede cerrarse con pérdida si el precio baja.',
  investment_created_successfully: 'Tu inversión se creó.',
  investment_waiting_for_deposit: 'Esperando tu dinero',
  auto_cancel_after: 'Tiempo que queda antes de que se cancele:',
  investment_stopped_time: 'Cerrada',
  investment_aborted_by_user: 'Cancelaste esta inversión.',
  investment_aborted_by_timeout_deposit: 'Cancelada: el dinero no llegó a tiempo.',
  investment_aborted_by_cancelled_amm_order: 'Cancelada: no se pudieron comprar las criptos.',
  investment_aborted_by_liquidity: 'Cancelada: el mercado tenía muy pocas criptos para este monto.',
  investment_nothing_taken: 'No se tomó nada de tu cartera.',
  take_profit_stop_loss: 'Cerrar inversión',
  stop_instruction: 'Qué pasa al cerrar',
  setup_auto_close_current_profit: 'Ganancia ahora',
  setup_auto_close_current_loss: 'Pérdida ahora',
  investment_auto_close_setup_success: 'Tus límites están guardados. Cerramos la inversión cuando se alcance uno.',
  investment_limits_removed: 'Tus límites se eliminaron. Ya no cierran esta inversión.',
  message_auto_send_csv_via_email_for_open_investments: 'Te estamos enviando por correo tus inversiones abiertas.',
  message_auto_send_csv_via_email_for_finalized_investments: 'Te estamos enviando por correo tus inversiones cerradas.',

  // What an investment is worth, and what ends it
  open_investments_list: 'Abiertas',
  finalized_investments_list: 'Cerradas',
  profit: 'Ganancia',
  loss: 'Pérdida',
  investment_status_awaiting: 'Esperando tu dinero',
  investment_status_starting: 'Comprando las criptos',
  investment_status_started: 'Abierta',
  investment_status_ending: 'Vendiendo las criptos',
  investment_status_stopped: 'Cerrada',
  investment_status_aborted: 'Cancelada',
  investment_status_rejected: 'No aceptada',
  investment_payout_now: 'Si la cierras ahora, recibes aproximadamente',
  investment_payout_coming: 'Recibirás aproximadamente',
  investment_paid_out: 'Recibiste',
  investment_loan_repaid: 'Préstamo, ya pagado',
  // Stands for a sale that is still to come, which is why the amount is tied to the market price
  // at that moment. Don't use it for a finished investment; investment_paid_out has the past tense
  // for that.
  investment_payout_about: ({ amount }: Values<'amount'>) =>
    `Recibes cerca de ${amount}, según el precio de mercado en ese momento.`,
  investment_price_now: 'Precio ahora',
  investment_bought_at: 'Compraste a',
  investment_closes_take_profit: 'Se cierra con ganancia a',
  investment_closes_stop_loss: 'Se cierra con pérdida a',
  investment_closes_liquidation: 'Se cierra para pagar el préstamo a',
  // The direction is in the words, so the percentage must be passed without a sign. A price of 90
  // against 100 now is 10, shown as "10% por debajo del precio actual"; passing -10 would state
  // the direction twice.
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `${percentage}% por debajo del precio actual`,
  // Counterpart for a price above the current one, again unsigned: 120 against 100 now is 20. The
  // caller compares the two prices and picks the entry, because neither text can turn itself
  // round.
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `${percentage}% por encima del precio actual`,
  // Conditional on purpose: "Recibirías" belongs to a price that may never be reached, whereas
  // investment_payout_about speaks of a sale that will take place.
  investment_payout_then: ({ amount }: Values<'amount'>) => `Recibirías aproximadamente ${amount}`,
  // True only when neither a loss limit nor a loan can close the investment on a falling price, so
  // the caller has to rule out both before showing it. The amount is the whole sum put in: with
  // 100 USDT invested, a worthless coin means that all 100 USDT are gone.
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `Nada cierra esta inversión si el precio baja. Si ${coin} llega a no valer nada, pierdes los ${amount} completos.`,
  // For investments that do have a closing price below the current one. The percentage is the
  // unsigned distance from today's price, not from the price paid: bought at 100, now at 120 and
  // closing at 90, it is 25. When nothing closes the investment, investment_no_closing takes its
  // place.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `Se cierra con pérdida a ${price}, ${percentage}% por debajo del precio actual`,
  investment_no_closing: 'Nada la cierra si el precio baja',
  investment_closes_for_loan: 'Si el precio baja demasiado, cerraremos esta inversión para pagar el préstamo.',
  investment_risk: 'Riesgo del préstamo',
  liquidity_risk_level_of_low: 'Bajo',
  liquidity_risk_level_of_medium: 'Medio',
  liquidity_risk_level_of_high: 'Alto',
  investment_closed_by_take_profit: 'Se alcanzó tu límite de ganancia, así que cerramos esta inversión.',
  investment_closed_by_stop_loss: 'Se alcanzó tu límite de pérdida, así que cerramos esta inversión.',
  investment_closed_by_liquidation:
    'El precio bajó tanto que vendimos las criptos para pagar el préstamo. Si sobró algo, volvió a tu cartera.',
  investment_started_time: 'Empezó',
  investment_too_large: 'Esto es demasiado para una sola inversión. Escribe menos.',
  investment_covered: 'Tu cartera tiene saldo suficiente. La inversión empieza en un momento.',
  investment_money_late: 'El dinero que llega demasiado tarde se queda en tu cartera.',
  investment_waits_for_trade:
    'Si abres una operación antes de que se acabe el tiempo, tu inversión esperará a que la operación termine.',
  // Written in the first person because the user is the one speaking. The reference has to let the
  // reader of the message find the case, as nothing else in the sentence identifies it.
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `Tengo una pregunta sobre ${ref}.`,
  investment_set_limits: 'Poner límites',
  investment_take_profit: 'Límite de ganancia: cerrar cuando la ganancia llegue a',
  investment_stop_loss: 'Límite de pérdida: cerrar cuando la pérdida llegue a',
  // The first sentence has no main clause; it completes a limit label such as "cerrar cuando la
  // ganancia llegue a" and the figure entered there. It names neither profit nor loss, so it
  // serves both limits. BTC, "70 000 USDT" and "120 USDT" read "Cuando 1 BTC cueste 70 000 USDT.
  // Recibirías aproximadamente 120 USDT."
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `Cuando 1 ${coin} cueste ${price}. Recibirías aproximadamente ${amount}.`,
  investment_limit_positive: 'Escribe un número mayor que 0 o deja esto vacío.',
  investment_limit_passed: 'El precio ya pasó de ahí. Escribe más.',
  // The bound is exclusive: with 45, the text asks for less than 45, so a check that goes with it
  // should refuse 45 itself. The percent sign is added here.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `Escribe menos de ${percentage}%.`,
  // The percentage is measured from the purchase price, unlike investment_next_closing, which
  // measures from the current price. A coin bought at 100 USDT and sold near 55 USDT gives 45,
  // whatever it costs now. Only the price is bold. It needs its currency, while the percentage is
  // a bare number because the sign follows it in the text.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      Si 1 {baseCoin} baja a cerca de <VText bold>{liquidatedPrice}</VText> (aproximadamente un{' '}
      {liquidatedLossPercentage}% menos que cuando compraste), cerraremos tu inversión para pagar el préstamo y
      devolveremos a tu cartera lo que sobre.
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'Presta tus criptos o pide un préstamo con ellas como garantía',
  lending_banner_subtitle: 'Ganas intereses cada segundo. Retira lo que no respalda un préstamo si el fondo lo tiene.',
  lending_asset_list: 'Criptos',
  asset_name: 'Cripto',
  lending_apy_header: 'Tasa anual',
  borrow: 'Pedir prestado',
  repay: 'Pagar préstamo',
  lending_enter_value: 'Escribe un monto',
  earn_hero_title: 'Gana dinero incluso mientras duermes',
  earn_hero_text: 'Más apalancamiento, sin préstamos y sin liquidaciones',
  // The value comes straight after the verb, so a coin or an amount with its coin both work:
  // "Prestar USDT" or "Prestar 100 USDT". "Prestar" is the user lending to the pool.
  lending_supply_this: ({ what }: Values<'what'>) => `Prestar ${what}`,
  // Shares a root with "Prestar" but means the opposite: here the user receives coins and owes
  // them. Mixing up the two keys would reverse what the action promises.
  lending_borrow_this: ({ what }: Values<'what'>) => `Pedir prestado ${what}`,
  // Concerns coins the user has lent to the pool, so it is the way back from lending_supply_this
  // and has nothing to do with repaying a debt.
  lending_withdraw_this: ({ what }: Values<'what'>) => `Retirar ${what}`,
  // "Devolver" takes the borrowed coins as its object, so "50 USDT" fits directly. The fixed label
  // for repaying uses "Pagar préstamo", where the loan is the object and no amount could follow.
  lending_repay_this: ({ what }: Values<'what'>) => `Devolver ${what}`,
  lending_insufficient_balance: 'No tienes suficiente saldo disponible',
  lending_exceed_supply_limit: 'Más de lo que acepta el fondo',
  lending_exceed_borrow_limit: 'Más de lo que puedes pedir prestado',
  lending_exceed_withdraw_limit: 'Más de lo que puedes retirar',
  lending_login_to_continue: 'Inicia sesión para continuar',
  lending_borrow_limit: 'Puedes pedir prestado hasta',
  lending_withdraw_available: 'Puedes retirar',
  lending_borrowed: 'Debes',
  lending_borrowed_coin: 'Cripto prestada',
  lending_collateral_coin: 'Garantía',
  lending_no_collateral_title: 'Primero necesitas una garantía',
  lending_no_collateral_description:
    'Presta una cripto al fondo. Después podrás pedir un préstamo con ella como garantía.',
  lending_balance_less_than_borrowed_amount: 'Tu saldo disponible es menor que lo que debes. Puedes pagar una parte.',
  // "disponibles" is plural and follows the coin, so a code such as USDT reads naturally. It
  // speaks of one coin only; the user may well hold others.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `No tienes ${coin} disponibles para pagar.`,
  lending_status_good: 'Riesgo bajo',
  lending_status_normal: 'Riesgo medio',
  lending_status_high: 'Riesgo alto',
  lending_other_coin: 'Elegir otra cripto',
  lending_transaction_reference_id: 'Referencia',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: 'Qué tan lejos está tu garantía de venderse',
  // Meant for a coin that serves as collateral: a loan comes closer to a forced sale when what
  // backs it gets cheaper.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `Cuánto puede bajar ${coin} antes de que se venda tu garantía`,
  // The mirror case, for a borrowed coin. When it gets dearer the debt grows in value, so a rise
  // can also bring about the sale although the collateral has not moved.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `Cuánto puede subir ${coin} antes de que se venda tu garantía`,
  // Despite the key, the text names no direction, so it is also correct for a price that has to
  // rise. The sale price comes first and the current one second: "Se vende a: 1500 USDT · Ahora:
  // 2000 USDT".
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `Se vende a: ${price} · Ahora: ${now}`,
  lending_risk_can_lose: 'Cuánto valor puede perder tu garantía antes de venderse',
  lending_risk_sale: 'Vendemos aquí',
  lending_risk_now: 'Ahora',
  // Ends in "a" and is incomplete by itself: the sale price has to be shown right after it.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `Se vende si ${coin} baja a`,
  // Open-ended in the same way, for a coin whose rise is the danger. Take care to pair it with the
  // sale price and not with the current one, which has its own entry below.
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `Se vende si ${coin} sube a`,
  lending_risk_price_now: ({ price }: Values<'price'>) => `Ahora: ${price}`,
  lending_risk_no_single_price: 'En este momento, el precio de una sola cripto no puede llevar a una venta.',
  lending_risk_what_happens:
    'Vendemos solo lo que haga falta para pagar tu préstamo; el resto sigue siendo tuyo. Una venta no se puede deshacer.',
  lending_risk_what_happens_several:
    'Vendemos solo lo que haga falta para pagar tu préstamo; el resto sigue siendo tuyo. Una venta no se puede deshacer. Cada precio vale mientras los demás no cambien.',
  lending_risk_warning: 'Tu garantía está cerca de venderse. Paga ahora una parte de tu préstamo o presta más criptos.',
  lending_risk_sold_now: 'Tu garantía ya no vale lo suficiente para tu préstamo. Se está vendiendo para pagarlo.',
  lending_risk_no_loan:
    'No debes nada al fondo de préstamos, así que ningún precio puede hacerte perder las criptos que tienes en él.',
  lending_risk_no_loan_after:
    'Entonces no debes nada al fondo de préstamos y ningún precio puede hacerte perder las criptos que tienes en él.',
  lending_risk_unknown:
    'No conocemos todos los precios en este momento, así que no podemos decir qué tan lejos está tu garantía de venderse.',

  // The pool
  lending_pool_supplied: 'Aportado al fondo',
  lending_pool_borrowed: 'Prestado a usuarios',
  lending_pool_available: 'Disponible ahora',
  lending_pool_coins: 'Criptos',
  lending_sort_by_rate: 'Ordenar por tasa anual',
  lending_how_to_supply: 'Cómo funciona prestar',
  lending_how_to_supply_step_1: 'Elige una cripto',
  lending_how_to_supply_step_1_text: 'Cualquiera de la lista que tengas en tu cartera.',
  lending_how_to_supply_step_2: 'Préstala al fondo',
  lending_how_to_supply_step_2_text: 'Sale de tu cartera y gana intereses cada segundo.',
  lending_how_to_supply_step_3: 'Recupérala',
  lending_how_to_supply_step_3_text:
    'Con sus intereses, cuando el fondo tenga suficiente de esa cripto y ningún préstamo tuyo la necesite.',
  lending_how_to_borrow: 'Cómo funciona pedir prestado',
  lending_how_to_borrow_step_1: 'Presta una cripto',
  lending_how_to_borrow_step_1_text:
    'Se convierte en tu garantía y sigue ganando intereses. Lo que tu préstamo necesita se queda ahí hasta que pagues.',
  lending_how_to_borrow_step_2: 'Pide un préstamo con esa garantía',
  lending_how_to_borrow_step_2_text: 'Hasta una parte de su valor. Cada cripto tiene la suya.',
  lending_how_to_borrow_step_3: 'Paga cuando quieras',
  lending_how_to_borrow_step_3_text: 'Hasta entonces, los intereses crecen cada segundo.',
  lending_how_to_borrow_step_3_foot_note:
    'Si tu garantía ya no vale lo suficiente para tu préstamo, la vendemos para pagarlo. Puedes ver qué tan cerca está.',

  // What somebody has there
  lending_total_supplied: 'Prestas',
  lending_total_borrowed: 'Debes',
  lending_average_rate: 'Ganas en promedio, al año',
  lending_limit_use: 'Uso de tu límite',
  lending_supply_empty: 'No estás prestando ninguna cripto.',
  lending_borrow_empty: 'No debes nada al fondo de préstamos.',
  lending_supply_assets: 'Prestar criptos',
  lending_borrow_assets: 'Pedir criptos prestadas',
  lending_take_back: 'Retirar',
  // Unlike the closing texts for investments, this one adds no percent sign, so the value must
  // contain it: "3.5%" gives "Intereses que ganas: 3.5% al año".
  lending_rate_earned: ({ percent }: Values<'percent'>) => `Intereses que ganas: ${percent} al año`,
  // The same form for the cost of a loan, with the sign again supplied by the caller. Only the
  // verb tells earning from paying, so the two keys must not be swapped.
  lending_rate_paid: ({ percent }: Values<'percent'>) => `Intereses que pagas: ${percent} al año`,
  // An accumulated sum and not a rate, so it needs a coin or currency and no percent sign.
  lending_interest_earned: ({ amount }: Values<'amount'>) => `Intereses hasta ahora: ${amount}`,

  // The form
  lending_amount: 'Monto',
  lending_choose_coin: 'Elige una cripto',
  lending_rate_supply: 'Ganas, al año',
  lending_rate_borrow: 'Pagas, al año',
  lending_utilization: 'Parte usada de tu límite de préstamo',
  lending_limit_left: 'Lo que queda de tu límite de préstamo',
  lending_pool_room: 'Espacio que queda en el fondo',
  // For a coin the pool does not have at all, which rules out lending and borrowing alike. A coin
  // that is merely closed for one of the two has the softer texts below, which say "en este
  // momento".
  lending_coin_unknown: ({ coin }: Values<'coin'>) =>
    `El fondo no tiene ${coin}. Aquí no puedes prestar ni pedir prestada esa cripto.`,
  lending_see_coins: 'Ver las criptos del fondo',
  // Closes lending only. Borrowing the same coin may still be possible, so the two states have
  // separate texts and need separate checks.
  lending_supply_closed: ({ coin }: Values<'coin'>) => `En este momento no se puede prestar ${coin}.`,
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `En este momento no se puede pedir prestado ${coin}.`,
  lending_withdraw_warning:
    'Tienes un préstamo. Solo puedes retirar lo que el préstamo deja libre, y cada retiro acerca la venta de tu garantía.',
  // The limit here is what the pool holds, so it concerns actions that take coins out. If a user
  // may withdraw 80 USDT but the pool has 50 USDT, pass "50 USDT".
  lending_pool_short: ({ amount }: Values<'amount'>) => `El fondo tiene solo ${amount} en este momento.`,
  // The limit in the other direction, for coins going in. Pass the room that is left and not the
  // pool's full limit: with a limit of 1000 USDT and 900 USDT already in it, "100 USDT" is right
  // because the sentence says "más".
  lending_pool_full: ({ amount }: Values<'amount'>) => `El fondo acepta solo ${amount} más en este momento.`,
  // Speaks of one coin, so it can be true while the user still owes another. For no debt at all
  // there is lending_borrow_empty.
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `No debes ${coin}.`,
  lending_repay_with: 'Pagar con',
  lending_repay_from_wallet: 'Tu cartera',
  lending_repay_from_collateral: 'Tu garantía',
  lending_repay_note: 'Incluye los intereses de los próximos dos minutos. Lo que sobre se queda en tu cartera.',
  lending_collateral_note:
    'Estimación a precio de mercado, comisión incluida. No vendemos más de lo que haga falta para pagar tu préstamo.',
  lending_collateral_too_much: 'Tienes menos garantía que esto.',
  lending_collateral_none: 'No podemos vender este monto en este momento. Prueba con otro o paga desde tu cartera.',
  lending_after_supply: 'Las criptos salen de tu cartera. Puedes retirarlas cuando el fondo tenga suficientes.',
  lending_request_pending: 'Tu solicitud está en espera.',
  lending_request_processing: 'Tu solicitud se está realizando.',
  lending_request_processed: 'Completada.',
  lending_request_cancelled: 'Cancelada: el fondo ya no pudo hacerlo. Tu dinero se quedó donde estaba.',
  lending_request_details: 'Ver detalles',

  // Its requests
  lending_transactions_empty: 'Todavía no hay nada aquí. Presta o pide prestada una cripto y la verás aquí.',
  lending_transaction_status_pending: 'En espera',
  lending_transaction_status_processing: 'En curso',
  lending_transaction_status_processed: 'Completada',
  lending_transaction_status_cancelled: 'Cancelada',
  lending_type_supply: 'Prestado por ti',
  lending_type_borrow: 'Préstamo recibido',
  lending_type_withdraw: 'Retirado',
  lending_type_repay: 'Pago de préstamo',
  lending_type_liquidation: 'Venta de garantía',
  lending_detail_amount: 'Solicitado',
  lending_detail_processed: 'Realizado',
  lending_detail_fee: 'Comisión',
  lending_detail_ltv: 'De su valor, puedes pedir prestado hasta',
  lending_detail_sold: 'Garantía vendida',
  lending_detail_price: 'Precio',
  lending_detail_time: 'Hora',
  lending_detail_liquidation:
    'Tu garantía ya no valía lo suficiente para tu préstamo, así que vendimos una parte y lo pagamos.',
  lending_detail_liquidation_all:
    'Tu garantía ya no valía lo suficiente para tu préstamo, así que la vendimos toda para pagarlo.',

  // Funds
  deposit_to_fund_success: 'Tu depósito va en camino al fondo.',
  withdraw_from_fund_success: 'Tu retiro del fondo está en camino.',
  transactions_history: 'Depósitos y retiros',
  Maximum: 'Máximo',
  fund_you_have: 'Tienes',
  fund_assets: 'En el fondo',
  fund_shares: 'Participaciones',
  fund_management_fee: 'Comisión diaria de administración',
  fund_performance_fee: 'Comisión sobre lo que gana',
  fund_can_lose: 'Un fondo también puede perder valor. Puedes recibir menos de lo que pusiste.',
  fund_full: 'Este fondo está lleno en este momento.',
  fund_page: 'Más sobre este fondo',
  fund_rebalances: 'Historial de rebalanceos',
  fund_deposits: 'Depósitos',
  fund_withdrawals: 'Retiros',
  fund_put_in: 'Depositar',
  fund_take_out: 'Retirar',
  // Only the fund's name is bold; the amount is shown as handed over and must include its unit.
  // Both may be markup, which a template string could not hold.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Confirma que vas a depositar {amount} en <VText bold>{fund}</VText>
    </VText>
  ),
  // Differs from the deposit text in the verb and in "de" instead of "en", so the sentence can't
  // be shared by swapping one word.
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Confirma que vas a retirar {amount} de <VText bold>{fund}</VText>
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'Préstamos abiertos',
  fixed_lending_borrow_amount: 'Pides prestado',
  fixed_lending_collateral_amount: 'Tu garantía',
  fixed_lending_collateral: 'Garantía',
  fixed_lending_total_debt: 'Debes en total',
  fixed_lending_borrowed: 'Recibiste prestado',
  fixed_lending_was_sold_at: 'La garantía se vendió a',
  // The smaller value goes first. Neither value gets a unit here, so "100 USDT" and "5000 USDT"
  // read "De 100 USDT a 5000 USDT".
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `De ${least} a ${most}`,
  fixed_lending_term: 'Por cuántos días',
  fixed_lending_rate: 'Interés anual',
  fixed_lending_interest: 'Intereses de este préstamo',
  fixed_lending_due: 'Paga antes del',
  fixed_lending_time_left: 'Tiempo restante',
  fixed_lending_late: 'Lo que no hayas pagado para entonces, lo tomamos de tu garantía.',
  // Takes an amount with its coin. For these loans the coins arrive in the user's wallet and the
  // debt has a due date, unlike borrowing from the pool, where repayment is left open.
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `Pedir prestado ${amount}`,
  fixed_lending_risk: 'Cuándo se vende tu garantía',
  fixed_lending_risk_explained:
    'La vendemos cuando su precio baja al que ves aquí o cuando el préstamo no se paga a tiempo. Vendemos solo lo que haga falta para pagar tu deuda. Lo que sobre vuelve a tu cartera.',
  fixed_lending_near_sale: 'Tu garantía está cerca de venderse. Paga ahora una parte de tu préstamo o agrega garantía.',
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} días`,
  fixed_lending_created: 'Tu préstamo está en tu cartera.',
  fixed_lending_collateral_added: 'Ahora tu préstamo tiene más garantía.',
  fixed_lending_repaid: 'Este préstamo está pagado. Tu garantía volvió a tu cartera.',
  fixed_lending_liquidated:
    'Este préstamo se cerró: vendimos garantía para pagarlo. Si sobró algo, volvió a tu cartera.',
  fixed_lending_payment_arrived: 'Tu pago llegó.',
};
