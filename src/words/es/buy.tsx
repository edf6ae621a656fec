/*
 * Holds the Spanish wording for buying with a card, instant trades against the wallet balance and
 * recurring buys. Plain strings serve fixed labels, template functions fill in values, and
 * functions returning markup add bold text or links. The links to the card partner get their
 * address from cardPartner when the entry is called, so no address is written into the
 * translations. Choosing an entry, formatting amounts and passing placeholders under the expected
 * names is left to the caller.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * Status words are repeated inside sentences: recurring_buy_none_ongoing quotes "En pausa", the
 * label in recurring_buy_paused, so renaming that status means editing both. In the first entry
 * the line break is an explicit {'\n'}, since JSX would fold a break in the source into a space or
 * drop it.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      Cuando confirmes, irás a{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>{' '}
      para pagar.{'\n'}Los pagos con tarjeta los ofrece <VText color="simplex">Simplex</VText>, una plataforma aparte
      que pertenece a un tercero.
    </VText>
  ),
  // Written for someone who may already have paid, hence the conditional opening. It passes
  // 'payment-status' to cardPartner, where the confirmation text passes nothing and the contact
  // text passes 'support', so the argument selects the destination and has to match the words of
  // the link.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      Si ya pagaste, recibirás un correo de <VText color="simplex">Simplex</VText> con los detalles. Consulta{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        el estado de tu pago
      </ExternalLink>
    </VText>
  ),
  you_can_contact_simplex: () => (
    <VText>
      ¿Tienes preguntas? Contacta a{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        atención al cliente de Simplex
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Comprar ${coin_currency}`,
  // The placeholder here is coin_currency, while other entries use coin, currency or coinCurrency
  // for similar values. These names are what callers pass, so unifying them means changing the
  // calls too.
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Vender ${coin_currency}`,
  // The sentence prints the money first and the coins second, the reverse of the parameter list.
  // That is harmless because the arguments are matched by name, not by position.
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      Deposita <VText bold>{fiat_amount}</VText> para completar tu orden de compra de <VText bold>{coin_amount}</VText>
    </VText>
  ),
  // Here the coins are what is missing, and the amount is an estimate of the proceeds. The words
  // "Al precio actual" and "cerca de" keep it from reading as a promise, so they should survive
  // any rewording.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      Deposita las criptos que faltan y vuelve aquí para venderlas. Al precio actual, recibirías cerca de{' '}
      <VText bold>{fiat_amount}</VText>.
    </VText>
  ),
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      Enviamos un código al <VText bold>{userPhoneNumber}</VText>. Escríbelo abajo para verificar tu número.
    </VText>
  ),
  // Bold covers "suficientes" together with the currency, so the shortage stands out and not just
  // the coin's name.
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      No tienes <VText bold>suficientes {currency}</VText> en tu cartera Vantorix.
    </VText>
  ),
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      Depositaste {formattedFiatAmount} para comprar {coinCurrency}.
    </VText>
  ),
  // The parameters list destination first, but the text goes from source to destination. Mixing up
  // the two values would still compile and would tell the user to move the money the wrong way.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      Transfiere el dinero de <VText bold>{source}</VText> a <VText bold>{destination}</VText> para completar tu compra.
    </VText>
  ),
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Envía solo <VText bold>{coin}</VText> para esta transacción.
    </VText>
  ),
  // States what happens when the wallet is short: nothing is bought, not even in part, and the
  // schedule pauses. Read with recurring_buy_resume_effect, this means that a buy missed for lack
  // of funds is not made up after resuming.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `Cada compra se paga desde tu cartera en ${sourceCoin}. Si no tiene saldo suficiente, no se compra nada y tu compra periódica queda en pausa.`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'Compra y vende criptos directamente con Vantorix',
  excellent_speed_secured_transaction: 'Listo en segundos, y primero revisas el precio',
  trade_directly_with_vantorix: 'Opera directamente con Vantorix.',
  vantorix_express_recent_orders: 'Órdenes recientes',
  no_orders: 'Todavía no hay órdenes.',
  express_note: 'Operas directamente con Vantorix, en segundos, con el saldo de tu cartera.',
  express_history: 'Historial',
  express_buy_at: ({ coin }: Values<'coin'>) => `Precio para comprar 1 ${coin}`,
  express_sell_at: ({ coin }: Values<'coin'>) => `Precio para vender 1 ${coin}`,
  express_pay: 'Quiero pagar',
  express_give: 'Quiero vender',
  express_get: 'Recibo aproximadamente',
  express_returned: ({ coin }: Values<'coin'>) => `Tus ${coin} están de vuelta en tu cartera.`,
  express_in_wallet: ({ amount }: Values<'amount'>) => `Disponible: ${amount}.`,
  express_deposit_rest: '¿No te alcanza? Deposita el resto en el siguiente paso.',
  // The price is only labelled here, not calculated, so the caller must pass one that already
  // includes the fee.
  express_price: ({ price }: Values<'price'>) => `${price}, comisión incluida`,
  // The amount after "por" is what the user pays, whereas in express_sell_amount it is what the
  // user gives up. Each has to carry its own unit.
  express_buy_for: ({ amount }: Values<'amount'>) => `Comprar por ${amount}`,
  express_sell_amount: ({ amount }: Values<'amount'>) => `Vender ${amount}`,
  express_before_confirm: 'Ves el precio otra vez antes de confirmar.',
  // The percent sign is in the text and the value is printed unscaled: 2 gives "un 2% peor", while
  // a fraction such as 0.02 would read as 0.02%. The sentence already says worse, so the number
  // goes in without a minus sign.
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `Este monto hace que el precio sea un ${percentage}% peor. Uno más pequeño consigue mejor precio.`,
  express_quota: 'Tus límites',
  express_quota_day: 'Cada 24 horas',
  express_quota_month: 'Cada 30 días',
  express_quota_verify:
    'Esto es más de lo que puedes operar antes de que sepamos quién eres. Verifica tu identidad para subir tus límites.',
  express_quota_waiting:
    'Esto es más de lo que puedes operar mientras revisamos tu documento. Elige un monto más pequeño o vuelve cuando esté verificado.',
  express_quota_reached: 'Esto es más de lo que permiten tus límites en este momento. Elige un monto más pequeño.',
  express_change_amount: 'Cambiar monto',
  express_price_with_fee: 'Precio, comisión incluida',
  qbs_document_verification: 'Verifica tu identidad',

  // The card partner's form
  simplex_form_info_title: 'Sobre esta compra',
  simplex_seller: 'Vendedor',
  // Destructured as max then min but printed the other way round: max '500' and min '50' give "50
  // a 500".
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `${min} a ${max}`,
  simplex_you_pay: 'Pagas',
  simplex_you_get: 'Recibes',
  simplex_confirm_title: 'Revisa tu compra',
  simplex_email: 'Tu correo',
  limit_amount: 'Límite',
  payment_methods: 'Métodos de pago',
  what_you_can_do_next: 'Qué pasa después',
  back_to_home: 'Volver al inicio',

  // Recurring buys
  create_recurring_buy: 'Crear compra periódica',
  edit_recurring_buy: 'Cambiar compra periódica',
  confirm_to_create_recurring_buy_schedule: '¿Crear esta compra periódica?',
  confirm_to_edit_recurring_buy_schedule: '¿Guardar estos cambios?',
  create_recurring_buy_schedule_success: 'Tu compra periódica está lista.',
  edit_recurring_buy_schedule_success: 'Tu compra periódica se cambió.',
  amount_per_period: 'Monto de cada compra',
  minimum: 'Mínimo:',
  frequency: 'Frecuencia',
  daily: 'Cada día',
  weekly: 'Cada semana',
  monthly: 'Cada mes',
  day_of_week: 'Día de la semana',
  monday: 'Lunes',
  tuesday: 'Martes',
  wednesday: 'Miércoles',
  thursday: 'Jueves',
  friday: 'Viernes',
  saturday: 'Sábado',
  sunday: 'Domingo',
  local_time: 'tu hora local',
  recurring_buy_time_warning: 'Tu compra puede hacerse unos minutos después de la hora.',
  recurring_buy_price_note:
    'Cada compra se hace al precio de mercado de ese momento. La comisión está incluida en el monto y para entonces puede haber cambiado.',
  buying_history: 'Compras anteriores',
  recurring_buy_schedule_history_empty: 'Todavía no se ha comprado nada. Cada compra aparece aquí cuando se hace.',

  // What a recurring buy does
  recurring_buy_intro: 'Compramos por ti cada día, semana o mes. Puedes pausarla o detenerla cuando quieras.',
  recurring_buy_none_ongoing: 'No hay ninguna compra periódica activa. Las pausadas están en "En pausa".',
  recurring_buy_none_paused: 'No hay ninguna compra periódica en pausa.',
  recurring_buy_none_cancelled: 'No has detenido ninguna compra periódica.',
  recurring_buy_coin: 'Cripto',
  recurring_buy_every_day: ({ time }: Values<'time'>) => `Cada día a las ${time}`,
  // Here day is the name of a weekday, set after a colon so that a label such as "Lunes" fits
  // without an article.
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `Cada semana: ${day}, ${time}`,
  // Here day is a number within the month, unlike in the weekly text: 15 and '09:00' give "El día
  // 15 de cada mes a las 09:00". Passing a weekday name would compile but make no sense.
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `El día ${day} de cada mes a las ${time}`,
  recurring_buy_next: 'Próxima compra',
  recurring_buy_spent: 'Gastado hasta ahora',
  recurring_buy_bought: 'Comprado hasta ahora',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: 'Activa',
  recurring_buy_paused: 'En pausa',
  recurring_buy_cancelled: 'Detenida',
  recurring_buy_pause: 'Pausar',
  recurring_buy_resume: 'Reanudar',
  recurring_buy_cancel: 'Detener',
  recurring_buy_leave: 'Dejarla como está',
  recurring_buy_pause_question: '¿Pausar esta compra periódica?',
  recurring_buy_resume_question: '¿Reanudar esta compra periódica?',
  recurring_buy_cancel_question: '¿Detener esta compra periódica?',
  recurring_buy_pause_effect: 'No se compra nada hasta que la reanudes.',
  recurring_buy_resume_effect:
    'Volvemos a comprar a partir de la próxima fecha. Lo que no se compró no se compra después.',
  recurring_buy_cancel_effect:
    'No se compra nada más. Lo que tienes se queda en tu cartera. Esto no se puede deshacer.',
  confirm_to_pause_recurring_buy_schedule_success: 'Tu compra periódica está en pausa',
  confirm_to_resume_recurring_buy_schedule_success: 'Tu compra periódica está activa otra vez',
  confirm_to_cancel_recurring_buy_schedule_success: 'Tu compra periódica está detenida',
};
