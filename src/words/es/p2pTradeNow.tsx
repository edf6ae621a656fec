/*
 * Tells the buyer and the seller of a trade, in Spanish, where it stands, what happens next and
 * who has to act. Many entries come in pairs, one worded for each side of the same status, so a
 * change to a promise on one side has to be matched on the other. Sentences that mention a button
 * return markup and place ButtonName with the key of that button's label; the rest are strings or
 * functions that return strings. p2pTradeRoom spreads this table into its own, and some of the
 * named labels, such as trade_mark_as_paid and trade_reopen, are written there.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * The three values the status sentences share. A sentence picks what it needs from the same
 * object, so one set of facts can be passed whichever status applies. Sentences that need
 * something else, such as card, code or memo, spell out their own Values.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'No pagues todavía',
  trade_title_buyer_stopped: 'No pagues',
  trade_title_buyer_aborted: 'Esta operación no empezó',
  trade_title_buyer_awaiting_fiat: 'Agrega dinero a tu cartera',
  trade_title_buyer_aborted_fiat: 'Esta operación no empezó',
  trade_title_seller_awaiting: ({ coin }: Facts) => `Deposita los ${coin} que vendes`,
  trade_title_seller_aborted: 'Esta operación no empezó',
  trade_title_seller_awaiting_fiat: 'Esperando el dinero del comprador',
  trade_title_seller_paid: 'Revisa si ya te pagaron',
  trade_title_seller_card_given: 'Canjea la tarjeta de regalo',
  trade_title_seller_aborted_fiat: 'Esta operación no empezó',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} todavía tiene que depositar los ${coin}. En cuanto estén bloqueados para ti, te mostraremos cómo pagar.`,
  // The buyer does nothing by hand in this case: the arrival of the coins triggers both the
  // handover and the charge to the wallet. That is why the sentence asks for the balance to be
  // there beforehand, which trade_now_buyer_awaiting does not.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner} todavía tiene que depositar los ${coin}. En cuanto lleguen, los recibes y se descuentan ${money} de tu cartera. Asegúrate de tener ese saldo disponible para entonces.`,
  trade_now_buyer_aborted: ({ coin }: Facts) => `Los ${coin} nunca se bloquearon para ti, así que no pagues nada.`,
  // The reverse wait: the buyer's wallet is short and no coin is locked yet. The closing condition
  // matters, because the seller may no longer have the coins when the money arrives;
  // trade_now_seller_awaiting_fiat gives the seller the matching condition.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `Vas a pagar ${money} desde tu cartera, pero todavía no tiene ese saldo disponible. En cuanto lo tenga, recibirás los ${coin}, si ${partner} aún los tiene en ese momento.`,
  trade_now_buyer_aborted_fiat: 'No tomamos nada de tu cartera. Si ya enviaste un depósito, llegará ahí.',
  // ButtonName takes the key of the label instead of its words, so the label is not typed a second
  // time here. 'Este monto' names no figure, so the amount has to be visible next to this text.
  trade_now_buyer_unpaid: () => (
    <VText>
      Envía exactamente este monto a la cuenta de abajo y luego presiona <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // The warning for those who have paid comes first, since paying again is the costlier mistake in
  // a reopened trade. Only then does it tell the others to pay.
  trade_now_buyer_reopened: () => (
    <VText>
      Si ya pagaste, no pagues otra vez: solo presiona <ButtonName of="trade_mark_as_paid" />. Si no, paga primero
      exactamente este monto.
    </VText>
  ),
  trade_now_buyer_terms: ({ partner }: Facts) =>
    `Primero lee las condiciones de ${partner}. Después te mostraremos cómo pagar.`,
  trade_now_buyer_to_confirm: 'Primero completa el formulario de abajo. Después te mostraremos cómo pagar.',
  // Same words as trade_now_buyer_unpaid, under a key for the status after the buyer has accepted.
  // A change to the payment instruction has to be made in both.
  trade_now_buyer_picked: () => (
    <VText>
      Envía exactamente este monto a la cuenta de abajo y luego presiona <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_pickable: 'Acepta solo si puedes enviar este monto ahora mismo. Después te mostraremos dónde pagar.',
  // JSX drops the line break and indentation at the end of a text line, so the explicit space
  // string is what keeps 'Presiona' apart from the button name. The button, trade_paid_already, is
  // the way out for a buyer who paid before the stop, and the text ties it to the time that is
  // left.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      Detuvimos esta operación con {partner}, así que no debes nada. ¿Ya pagaste? Presiona{' '}
      <ButtonName of="trade_paid_already" /> antes de que se acabe el tiempo y nuestro equipo de soporte decidirá.
    </VText>
  ),
  trade_paid_already: 'Ya pagué',
  trade_now_buyer_unpicked: 'Las criptos ya no están bloqueadas para ti, así que no pagues nada.',
  // Running out of time means something different once the payment is marked: support looks into
  // it. Before that, as trade_now_buyer_cancelled_automatically says, the coins go back to the
  // seller.
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} tiene que revisar que el dinero haya llegado y después entregarte los ${coin}. Guarda tu comprobante hasta entonces. Si antes se acaba el tiempo, nuestro equipo de soporte lo revisará.`,
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `Nuestro equipo de soporte está revisando esta operación y decidirá. Mientras tanto, los ${coin} siguen bloqueados. Si te hacen preguntas, respóndelas en el chat.`,
  trade_now_buyer_released: ({ coin }: Facts) => `Los ${coin} son tuyos.`,
  trade_now_buyer_released_for_shop: ({ coin }: Facts) =>
    `Ya llegaron los ${coin}. Si tu pago a la tienda sigue abierto, los usamos para eso.`,
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `Ya llegaron los ${coin}. Si tu inversión todavía los espera, los usamos para eso.`,
  trade_now_buyer_decided_released: ({ coin }: Facts) =>
    `Nuestro equipo de soporte encontró tu pago. Los ${coin} son tuyos.`,
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `Nuestro equipo de soporte decidió devolver los ${coin} a ${partner}. Si pagaste y no te han devuelto el dinero, envía tu comprobante a nuestro equipo de soporte.`,
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) => `No pagues nada ahora. Los ${coin} volvieron a ${partner}.`,
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `Se acabó el tiempo antes de que confirmaras tu pago, así que los ${coin} volvieron a ${partner}. No pagues nada ahora.`,

  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `Envía este monto a la dirección de abajo. Lo bloquearemos y después ${partner} te pagará.`,
  // Tells the seller not to send anything, since the wallet balance already covers the amount. The
  // button is a fallback for a trade that does not start by itself; its label is trade_try_start
  // further down, 'Revisar ahora'.
  trade_now_seller_covered: () => (
    <VText>
      Tu cartera ya tiene saldo suficiente, así que no envíes nada. Si la operación no empieza en un momento, presiona{' '}
      <ButtonName of="trade_try_start" />.
    </VText>
  ),
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `Tus ${coin} siguen siendo tuyos. Si ya los enviaste a la dirección de esta operación, llegarán a tu cartera.`,
  // Unlike trade_now_seller_awaiting, nothing is asked of the seller and nothing is locked. The
  // coins stay with the seller, which is why the payment depends on still having them when the
  // buyer's money arrives.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} todavía tiene que agregar dinero a su cartera. Recibirás tu pago en cuanto esté ahí, si aún tienes los ${coin} en ese momento. Mientras tanto, los ${coin} siguen siendo tuyos.`,
  trade_now_seller_aborted_fiat: ({ coin }: Facts) => `No recibiste ningún pago, y no tomamos nada de tus ${coin}.`,
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} tiene que enviarte este monto. Solo recibirá tus ${coin} cuando tú o nuestro equipo de soporte confirmen el pago.`,
  // The last sentence is shared word for word with the unpaid, picked and gift card versions. It
  // states the rule for these trades: the coins move on a confirmation by the seller or by
  // support, not on the buyer's word alone.
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner} reabrió esta operación y quizá ya pagó. Solo recibirá tus ${coin} cuando tú o nuestro equipo de soporte confirmen el pago.`,
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} aceptó y te está enviando este monto. Solo recibirá tus ${coin} cuando tú o nuestro equipo de soporte confirmen el pago.`,
  trade_now_seller_pickable: ({ partner }: Facts) =>
    `${partner} primero tiene que aceptar la operación y después te enviará este monto.`,
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `Detuvimos esta operación y le pedimos a ${partner} que no pague. Tus ${coin} vuelven a tu cartera, salvo que ${partner} ya haya pagado.`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `Tus ${coin} están de vuelta en tu cartera.`,
  // The text reports the payment only as the buyer's claim. The seller has to find exactly this
  // amount in the account before confirming, because the release that follows cannot be undone, as
  // trade_release_is_final says.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} dice que ya envió el dinero. Revisa la cuenta donde recibes el pago y confirma solo cuando veas ahí exactamente este monto. Si antes se acaba el tiempo, nuestro equipo de soporte lo revisará.`,
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `Nuestro equipo de soporte está revisando esta operación y decidirá. Mientras tanto, tus ${coin} siguen bloqueados. Si no has recibido el pago, escríbelo en el chat y responde ahí las preguntas del equipo.`,
  trade_now_seller_released: ({ partner, coin }: Facts) => `Tú tienes el dinero y ${partner} tiene los ${coin}.`,
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `Nuestro equipo de soporte encontró el pago, así que ${partner} tiene los ${coin}. Si el pago no te ha llegado, contacta a nuestro equipo de soporte.`,
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `Nuestro equipo de soporte decidió devolver tus ${coin} a tu cartera. Si recibiste el dinero, avisa a nuestro equipo de soporte.`,
  trade_now_seller_cancelled: ({ coin }: Facts) =>
    `Tus ${coin} están de vuelta en tu cartera. Si aun así recibiste el dinero, avisa a nuestro equipo de soporte.`,
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} no confirmó un pago a tiempo, así que tus ${coin} están de vuelta en tu cartera. Si aun así recibiste el dinero, avisa a nuestro equipo de soporte.`,
  trade_now_withdrawer_unpaid:
    'En tu retiro puedes ver qué sigue. Si aun así recibiste el dinero de esta operación, avisa a nuestro equipo de soporte.',
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `Detuvimos esta operación y le pedimos a ${partner} que no pague. En tu retiro puedes ver qué sigue.`,
  trade_see_withdrawal: 'Ver tu retiro',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: 'Llegó el dinero',
  trade_title_paid_to_bank: 'Esperando al banco',
  // Asks for more than trade_now_buyer_unpaid does: besides the exact amount, the given reference
  // and an account in the buyer's own name. Here the bank's report releases the coins, so the
  // buyer waits for the seller's bank and not for the seller.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      Envía exactamente este monto a la cuenta de abajo, con el concepto indicado y desde una cuenta a tu nombre. Luego
      presiona <ButtonName of="trade_mark_as_paid" />. Recibes los {coin} en cuanto el banco de {partner} informe tu
      pago.
    </VText>
  ),
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `Recibes los ${coin} en cuanto el banco de ${partner} informe tu pago. Guarda tu comprobante hasta entonces.`,
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `El banco de ${partner} ya informó tu pago. Los ${coin} serán tuyos en unos segundos.`,
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} tiene que enviarte este monto. En cuanto tu banco lo informe, entregaremos los ${coin} por ti.`,
  // The release happens on the bank's report, but the seller may act earlier after seeing the
  // exact amount. That permission is missing from trade_now_seller_unpaid_to_bank, where the buyer
  // has not yet said that the money was sent.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} dice que ya envió el dinero. Entregaremos los ${coin} en cuanto tu banco lo informe. Si antes ves exactamente este monto en tu cuenta, puedes entregarlos tú.`,
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `Tu banco informó exactamente este monto. ${partner} recibe los ${coin} en unos segundos.`,
  // For a payment that may belong to this trade but is not certain to. The buyer is told not to
  // send the money twice and to mark the trade as paid, which fits a trade that is still open;
  // once it has ended, trade_now_buyer_paid_after_end names the reopen button instead.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      {partner} recibió un pago que puede ser el tuyo. Si lo es, no vuelvas a enviar el dinero: presiona{' '}
      <ButtonName of="trade_mark_as_paid" /> y pregúntale a {partner} en el chat.
    </VText>
  ),
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      {partner} recibió un pago que puede ser el tuyo. Si lo es, no vuelvas a enviar el dinero: presiona{' '}
      <ButtonName of="trade_reopen" />. Si ya no es posible, escribe a nuestro equipo de soporte.
    </VText>
  ),
  // Here the buyer has not said that the payment was made, so the seller is told to ask first and
  // to decide only after that. trade_now_seller_may_be_paid skips the question and relies on the
  // seller finding the exact amount in the account.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `Tu banco informó un pago que puede ser de ${partner}, así que pregúntale en el chat. Cuando confirme aquí que ya pagó, tú decides si recibe los ${coin}.`,
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `Tu banco informó un pago que puede ser de ${partner}. Revisa tu cuenta bancaria y confirma solo cuando veas ahí exactamente este monto. Si antes se acaba el tiempo, nuestro equipo de soporte lo revisará.`,
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `Esto llegó a la cuenta de ${partner}. No podemos asegurar que sea el pago de esta operación, así que ${partner} tiene que revisarlo.`,
  similar_vtxes_seller: ({ partner }: Facts) =>
    `Este puede ser el pago de ${partner}. Compáralo con esta operación y revísalo en tu cuenta.`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `De: ${name}`,
  // Refers to a sender's name that it does not show, so similar_vtxes_sender has to stand nearby.
  // It speaks of a possible scam only, because a different name does not prove one.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `No es el nombre de ${partner}, así que puede ser una estafa. Si tienes dudas, pregunta a nuestro equipo de soporte antes de entregar nada.`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      Si ya enviaste el código, no envíes otro: solo presiona <ButtonName of="trade_mark_as_paid" />. Si no, escríbelo
      abajo primero.
    </VText>
  ),
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      Escribe abajo el código de tu tarjeta de regalo de {card}. La tarjeta tiene que valer este monto. Luego presiona{' '}
      <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `Acepta solo si ya tienes una tarjeta de regalo de ${card} que valga este monto. Después podrás escribir su código aquí.`,
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner} tiene que enviarte el código de una tarjeta de regalo de ${card} que valga este monto. Solo recibirá tus ${coin} cuando tú o nuestro equipo de soporte confirmen el pago.`,
  // Redeeming comes before confirming, since a code by itself does not prove that the card holds
  // the full value. Confirming first would hand over the coins for a card that might be worth
  // less.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner} dice que ya envió el código de la tarjeta de regalo de ${card}. Canjéala primero y confirma solo cuando tengas todo su valor.`,
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner} tiene que canjear la tarjeta de regalo y después entregarte los ${coin}. Guarda la tarjeta y su comprobante hasta entonces. Si antes se acaba el tiempo, nuestro equipo de soporte lo revisará.`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) =>
    `La tarjeta de regalo es tuya y ${partner} tiene los ${coin}.`,
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `Le enviaste a ${partner} el código ${code}. ¿Esta tarjeta de regalo vale los ${money} completos?`,
  trade_card_cancel_not_when_sent: 'No canceles si ya enviaste el código.',
  // Cancelling does not take the code back: the seller has it and could redeem the card after the
  // coins have returned. In a dispute the coins stay locked while support decides.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `Si enviaste el código correcto, no canceles: ${partner} todavía podría canjear la tarjeta de regalo después. Abre una disputa y nuestro equipo de soporte te ayudará.`,
  trade_card_why_unused: '¿Qué pasó con la tarjeta de regalo?',
  trade_card_not_sent: 'Nunca envié el código correcto.',
  trade_card_not_redeemed: 'El código no se canjeó.',
  trade_card_still_full: ({ money }: Facts) => `Revisé que la tarjeta de regalo todavía tiene los ${money} completos`,
  trade_card_payment: 'Pago con tarjeta de regalo',
  trade_card_send_code: 'Enviar el código',
  trade_card_code_sent: ({ code }: Values<'code'>) => `Código enviado: ${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `Canjeé la tarjeta y valía ${money}`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `${coin} bloqueados`,
  trade_buyer_step_money: 'Dinero listo',
  trade_buyer_step_accept: 'Aceptas',
  trade_buyer_step_pay: 'Pagas',
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `Recibes ${coin}`,

  // Around the coin
  trade_locked_for_you: 'Bloqueado para ti',
  trade_buyer_is_safe: ({ partner, coin }: Facts) =>
    `Bloqueamos los ${coin}, así que ${partner} no puede recuperarlos mientras pagas.`,
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${partner} no puede recuperar los ${coin} mientras nuestro equipo de soporte decide.`,
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `Los ${coin} siguen bloqueados. Si el pago no se confirma a tiempo, interviene nuestro equipo de soporte.`,
  trade_time_seller_deposits: ({ partner }: Facts) => `Tiempo que le queda a ${partner} para depositar las criptos`,
  trade_time_bank_reports: ({ partner }: Facts) => `Tiempo que le queda al banco de ${partner} para informar tu pago`,
  trade_time_own_bank_reports: 'Tiempo que le queda a tu banco para informar el pago',
  trade_buyer_time_to_add_money: 'Tiempo que tiene el comprador para agregar el dinero',
  trade_buyer_time_to_accept: 'Tiempo que tiene el comprador para aceptar',
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `Tus ${money} están en tu cartera. ¿Quieres comprar ${coin} con ellos ahora?`,
  trade_add_money: 'Agregar dinero',
  trade_time_add_money: 'Tiempo que te queda para agregar el dinero',
  // Both values arrive ready to read, time with its unit: '500 MXN' and '12 min' give 'Enviaste
  // 500 MXN. Tardó 12 min.'
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `Enviaste ${given}. Tardó ${time}.`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'En tu cuenta bancaria',
  trade_payout_cancelled: 'De vuelta en tu cartera',
  trade_payout_failed: 'Rechazado, de vuelta en tu cartera',
  trade_payout_on_its_way: 'En camino a tu banco',

  // Depositing a coin for a trade
  trade_try_start: 'Revisar ahora',

  // Questions before something final
  trade_something_wrong: '¿Algún problema?',
  trade_do_not_accept: 'No puedo pagar ahora',
  trade_command_under_way:
    'Esto está tardando más de lo habitual. Seguimos en eso, así que no necesitas presionar de nuevo.',
  trade_keep: 'Mantener la operación',
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `Le compras ${coin} a ${partner}`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `Le vendes ${coin} a ${partner}`,
  trade_next: ({ partner, money }: Facts) => `Siguiente: ${partner}, ${money}`,
  trade_not_released: ({ coin }: Facts) => `Los ${coin} no se entregaron y siguen bloqueados.`,
  // The preposition carries the direction of the money: 'para' when the buyer owes it to the
  // partner, 'de' in the seller's version when it is expected from the partner.
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} para ${partner}`,
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} de ${partner}`,
  // There is no case for zero: 3 gives '+3 más', but 0 would give '+0 más', so this is for a list
  // that really has more entries to show.
  trade_open_more: ({ count }: Values<'count'>) => `+${count} más`,
  trade_task_pay: 'Paga ahora',
  trade_task_say_paid: 'Confirma que ya pagaste',
  trade_task_release: 'Revisa si llegó el pago y luego entrega las criptos',
  trade_task_redeem: 'Canjea la tarjeta de regalo y luego entrega las criptos',
  trade_task_deposit: 'Deposita tus criptos',
  trade_task_prove: 'Agrega tu comprobante de pago',
  trade_may_be_old:
    'En este momento no logramos conectarnos con nuestros servidores, así que esto puede haber cambiado. Seguimos intentando.',
  trade_not_found: 'Esta operación no está en tu cuenta. Revisa el número.',
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) => `¿Ya enviaste ${money} a ${account}?`,
  trade_cancel_explanation: ({ partner, coin }: Facts) => `Los ${coin} volverán a ${partner} y no recibirás nada.`,
  trade_cancel_before_start:
    'Todavía no hay nada bloqueado. La operación terminará y cada quien conservará lo que tiene.',
  trade_cancel_not_when_paid: 'No canceles si ya enviaste el dinero.',
  // For a trade already marked as paid. The condition is whether the partner has the money,
  // because cancelling returns the coins and would leave the buyer with neither, as
  // trade_cancel_explanation spells out.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `Esta operación está marcada como pagada. Si ${partner} tiene tu dinero, no canceles. Abre una disputa y nuestro equipo de soporte te ayudará.`,
  trade_cancel_in_dispute: ({ partner }: Facts) =>
    `Si ${partner} ya recibió el pago, no canceles. Nuestro equipo de soporte ya está revisando esta operación.`,
  trade_where_is_money: '¿Dónde está tu dinero ahora?',
  trade_money_not_sent: 'En mi cuenta. Nunca lo envié.',
  trade_money_returned: 'Volvió a mi cuenta.',
  trade_see_full_amount: ({ money }: Facts) => `Veo ahí los ${money} completos`,
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `Busqué una transferencia con el concepto ${memo}`,
  trade_release_question: ({ coin }: Facts) => `¿Entregar los ${coin} al comprador?`,
  trade_release_later: 'Todavía no',
  trade_release_confirm: ({ coin }: Facts) => `Entregar los ${coin}`,
  trade_release_is_final: ({ partner, coin }: Facts) =>
    `${partner} recibirá los ${coin} de inmediato. Esto no se puede deshacer.`,
  trade_money_is_there: ({ money }: Facts) => `Revisé la cuenta donde recibo el pago y ahí están los ${money}`,
  trade_remind_partner: ({ username }: Values<'username'>) => `Recordarle a ${username}`,
  trade_what_happened: '¿Qué pasó?',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `¿Cómo te fue en la operación con ${user}?`,
  trade_feedback_words: 'Tu comentario, visible para todos (opcional)',
  trade_feedback_send: 'Enviar',
  survey: 'Encuesta',
};
