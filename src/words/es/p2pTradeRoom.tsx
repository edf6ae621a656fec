/*
 * Gathers the Spanish wording for the page of a trade: it starts from everything in p2pTradeNow
 * and adds status names, time limits, payment warnings, button labels, dispute reasons and proof
 * instructions. In this table, entries typed with Values build strings, while those typed with
 * Nodes place what they are given inside markup. Labels and instructions depend on each other
 * through keys: ButtonName in both tables names entries such as trade_mark_as_paid and
 * trade_reopen, so renaming one of them means changing the sentences that point to it.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The spread comes first, so an entry written below it wins over one of the same name from
 * p2pTradeNow, and without an error. Check that table before adding a key here, or a status
 * sentence could be replaced unnoticed.
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: 'Inicio',
  trade_seller_deposit: 'Criptos bloqueadas',
  trade_wait_for_buyer: 'El comprador acepta',
  trade_seller_wait_for_payment: 'El comprador paga',
  trade_seller_fiat_token_wait_for_payment: 'Recibes el pago',
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `Entregar ${COIN}`,
  status_aborted: 'No empezó',
  status_processing: 'En curso',
  trade_status_stopped: 'Detenida',
  status_delivered: 'Entregado',
  statusAwaiting: 'Esperando las criptos',
  statusAwaitingFiat: 'Esperando el depósito',
  statusUnpaid: 'Esperando el pago',
  statusPaid: 'Marcada como pagada',
  statusReleased: 'Completada',
  processing: 'Revisando el pago',
  money_transfer: 'Envía el dinero',
  buyer_notices_payment: 'El comprador dice que ya pagó',
  trade_decided_by_support: 'Decidida por nuestro equipo de soporte',
  the_buyer_canceled: 'El comprador canceló',
  trade_canceled_automatically: 'Cancelada automáticamente',
  trade_cancelled_title: 'Esta operación terminó',
  trade_cancelled_automatically_title: 'Se acabó el tiempo y esta operación se canceló',
  invalid_recipient: 'la cuenta del destinatario no existe',
  trade_disputed_title: 'En disputa',
  trade_seller_unpaid: 'Esperando el pago',
  trade_seller_unpaid_fiat_token: 'Esperando a que el comprador te pague',
  fiat_deposit_step_complete_title: 'Completado',
  // Four outcomes need four verbs: buying or selling a fiat token reads as a deposit or a
  // withdrawal, while a coin is bought or sold. The four titles after these say the same with the
  // amount, so 0.5 and BTC give 'Compraste 0.5 BTC'.
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Depositaste ${coin}`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `Compraste ${coin}`,
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Retiraste ${coin}`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `Vendiste ${coin}`,
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Depositaste ${amount} ${coin}`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Compraste ${amount} ${coin}`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Retiraste ${amount} ${coin}`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Vendiste ${amount} ${coin}`,
  transaction_successful: 'Completada',
  transaction_failed: 'Cancelada',
  transaction_processing: 'En curso',
  pickingBuyerStatusUnpaid: 'Acepta la operación',
  pickingBuyerStatusPicked: 'Envía el dinero',
  pickingBuyerStatusUnpicked: 'No aceptaste la operación',
  pickingSellerStatusUnpaid: 'Esperando a que el comprador acepte',
  pickingSellerStatusPicked: 'El comprador está pagando',
  pickingSellerStatusUnpicked: 'El comprador no aceptó la operación',

  // What has to happen now, and how long there is
  trade_time_left: 'Tiempo que te queda para pagar',
  time_left_to_transfer: 'Tiempo que te queda para enviar el dinero',
  time_left_to_pick: 'Tiempo que te queda para aceptar',
  trade_receiving_time_left: 'Tiempo que tiene el comprador para pagar',
  trade_receiving_time_left_fiat_token: 'Tiempo que tiene el comprador para pagarte',
  trade_confirm_in_time: 'Tiempo que te queda para revisar el pago',
  trade_deposit_seller_message: 'Tiempo que te queda para depositar tus criptos',
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      <VText bold>Tiempo que queda</VText> para que el vendedor confirme tu pago
    </VText>
  ),
  trade_disputed_buyer_title_message: 'Nuestro equipo de soporte está revisando esta operación.',
  trade_disputed_seller_title_message: 'Nuestro equipo de soporte está revisando esta operación.',
  trade_disputed_buyer_warning:
    'Si ya pagaste, envía ahora una foto de tu comprobante de pago en el chat. Sin ella, las criptos pueden volver al vendedor. No acuerdes nada fuera de este chat.',
  trade_disputed_only_here: 'No acuerdes nada fuera de este chat.',
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `${seller} no puede operar en este momento, así que nuestro equipo de soporte está revisando esta operación. Las criptos siguen bloqueadas.`,
  // Two currencies meet here: CURRENCY is the money the buyer is still depositing, coin is what
  // the seller gives for it. Swapping them would still pass the type check and tell the seller the
  // opposite.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      El comprador está depositando los {CURRENCY} por tus {coin}. En cuanto lleguen,{' '}
      <VText bold>recibes el pago automáticamente</VText>. No tienes que hacer nada.
    </VText>
  ),
  // coin_amount is the bare number and coin is written after it, as in '0.5 BTC', so the amount
  // must not bring its own code. The trade starts when the network confirms the deposit, not when
  // it is sent, which the last sentence makes clear to the seller.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Envía <VText bold>{coin_amount}</VText> {coin} a la dirección de abajo y los guardaremos para la operación. Tu
      operación con <VText bold>{buyer_username}</VText> empieza en cuanto la red confirme el depósito.
    </VText>
  ),
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Envía <VText bold>{coin_amount}</VText> {coin} a la dirección de abajo para que podamos iniciar la operación. Tu
      operación con <VText bold>{buyer_username}</VText> empieza en cuanto la red confirme el depósito.
    </VText>
  ),
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `Deposita tus ${CURRENCY} como se indica abajo. Si llegan tarde, la operación se cancela y el dinero va a tu cartera en ${CURRENCY}.`,
  // payment_window is a bare number of minutes and appears twice: 30 gives 'Tienes 30 minutos' and
  // later 'en 30 minutos'. Paying and pressing the button both have to happen within it, because
  // an unmarked payment does not stop the coins from going back to the seller.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      Tienes {payment_window} minutos para pagarle al vendedor y presionar <ButtonName of="trade_mark_as_paid" />. Si
      pagas pero no presionas <ButtonName of="trade_mark_as_paid" /> en {payment_window} minutos, los {coin} vuelven al
      vendedor y podrías perder tu dinero.
    </VText>
  ),
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Presiona <ButtonName of="trade_release" /> solo cuando el dinero esté en tu cuenta. Así entregas tus {coin} al
      comprador, y esto no se puede deshacer.
    </VText>
  ),
  // Fixes the order of three steps: send, attach the proof, press the button. The two entries
  // below split the last two steps into separate sentences, and trade_unpaid_buyer_warning_submit
  // opens with 'Después', so it only makes sense after the proof sentence.
  trade_unpaid_buyer_warning: () => (
    <VText>
      Primero envía el monto completo. Después agrega tu <ButtonName of="upload_proof" /> y presiona{' '}
      <ButtonName of="trade_mark_as_paid" /> para que la operación se complete a tiempo.
    </VText>
  ),
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      Agrega tu <ButtonName of="upload_proof" /> cuando hayas pagado.
    </VText>
  ),
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      Después presiona <ButtonName of="trade_mark_as_paid" /> para que el vendedor lo sepa.
    </VText>
  ),
  // Unlike its neighbours this takes the button's words from the caller, so they have to equal the
  // label on the screen. The 15 minutes are part of the text; mark_as_paid_on_time is the version
  // that takes the length of the window as a value.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      Presiona <VText bold>{button_text}</VText> abajo cuando hayas pagado. De lo contrario, la operación se cancela
      automáticamente después de 15 minutos y podrías perder el dinero que enviaste.
    </VText>
  ),
  // The order of the two buttons matters: the trade has to be open again before it can be marked
  // as paid. Both names come from their label keys, so the sentence does not repeat the labels'
  // words.
  trade_reopen_alert: () => (
    <VText>
      ¿Ya pagaste? Presiona <ButtonName of="trade_reopen" /> y luego <ButtonName of="trade_mark_as_paid" />. No pagues
      de nuevo. Si ya no se puede reabrir, o para cualquier otra cosa, presiona <ButtonName of="contact_support" />.
    </VText>
  ),
  trade_only_this_account:
    'Paga solo a la cuenta que aparece en esta operación. Si un mensaje o las condiciones indican otra, no pagues ahí.',
  // Joins two actions that protect a late transfer: marking the payment as sent and adding the
  // receipt. Waiting for the money to arrive before pressing could let the time run out, because
  // the transfer may take until morning.
  trade_banks_rest_at_night: () => (
    <VText>
      Una transferencia a otro banco tarde en la noche puede no llegar hasta la mañana siguiente. Presiona{' '}
      <ButtonName of="trade_mark_as_paid" /> en cuanto hayas enviado el dinero y agrega el comprobante: sin él, las
      criptos pueden volver al vendedor antes de que llegue tu dinero.
    </VText>
  ),
  trade_content_transfer_exactly: () => (
    <VText>
      Copia el concepto de la transferencia <VText bold>tal como está</VText> para que se pueda encontrar tu pago.
    </VText>
  ),
  // The explicit space after the bold word is needed because JSX drops a line break between an
  // element and the text that follows. Without it 'Advertencia:' and 'acepta' would run together.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        Advertencia:
      </VText>{' '}
      acepta dinero solo de la cuenta vinculada al número de teléfono {phone_number}. Cualquier otra cosa puede ser una
      estafa.
    </VText>
  ),
  // One zero is a tenfold difference: 50000 can pass for 500000 at a glance. That is why the
  // seller is asked to count the zeros in the account itself before handing anything over.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>Cuidado con las estafas.</VText> Un estafador puede enviarte mucho menos de lo acordado. Antes de
      entregar nada, revisa el monto en tu cuenta y cuenta cada "0".
    </VText>
  ),
  go_to_merchant_charge: 'Volver a tu pago',
  go_to_investments: 'Volver a tus inversiones',

  // Buttons and their questions
  trade_mark_as_paid: 'Ya le pagué al vendedor',
  trade_release: 'Ya recibí el pago',
  trade_cancel: 'Cancelar la operación',
  remittance_trade_cancel: 'Cancelar la transferencia',
  trade_reopen: 'Reabrir la operación',
  boolean_yes: 'Sí',
  boolean_no: 'No',
  other_confirmation: 'Confirma, por favor',
  trade_confirm_fully_paid: '¿Enviaste el monto completo?',
  trade_not_yet_received_payment: 'No he recibido el pago',
  view_your_balance: 'Ver tu saldo',
  back_to_your_investment: 'Volver a tu inversión',
  // The colon avoids an article or a contraction, which Spanish would have to fit to the gender of
  // the page name: 'Volver: Cartera' and 'Volver: Perfil' both work.
  back_to_page: ({ page }: Values<'page'>) => `Volver: ${page}`,
  complete_your_order: 'Termina tu orden',
  trade_remind: 'Recordar',
  trade_remind_username_via: ({ username }: Values<'username'>) => `¿Cómo le recordamos a ${username}?`,
  report_a_user: ({ username }: Values<'username'>) => `Reportar a ${username}`,
  reported: 'Reportado',
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `Cuéntanos qué hizo ${username}. Solo lo verá nuestro equipo de soporte.`,
  DIALOGS_CLOSE: 'Cerrar',
  DIALOGS_NOTIFICATION: 'Aviso',
  fiat_agency_registration: 'Conviértete en agente',

  // Disputes
  dispute_trade_dispute: 'Abrir una disputa',
  dispute_trade_confirm_have_problem: '¿Qué salió mal?',
  dispute_trade_confirm_dont_see_deposit: 'No he recibido el pago',
  dispute_trade_confirm_dont_see_depositor_name: 'El nombre de quien envió falta o es distinto',
  dispute_trade_buyer_sent_incorrect_amount: 'El comprador envió un monto incorrecto',
  dispute_trade_send_money_from_suspicious_account: 'El dinero vino de una cuenta sospechosa',
  dispute_trade_already_paid: 'Ya pagué, pero el vendedor no ha entregado las criptos',
  dispute_have_successful_remittance_receipt: 'Tengo un comprobante que muestra que el pago se realizó',
  dispute_trade_already_paid_with_successful_remittance_receipt:
    'Ya pagué y tengo el comprobante, pero el vendedor no ha entregado las criptos',
  dispute_trade_information_payment_is_incorrect: 'Los datos de pago del vendedor están mal',
  dispute_trade_dispute_not_to_negotiate: 'Abro esta disputa por un problema real, no para renegociar el precio',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `Los ${coin} van a la cartera Vantorix que elegiste.`,
  btc_credited: ({ coin }: Values<'coin'>) => `Tus ${coin} llegaron a tu cartera.`,
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `Dirección para tus ${coin}`,
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `Tiempo hasta que se envíen tus ${coin}`,
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `Tus ${coin} se enviaron a esta dirección`,
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      Cuando se complete la operación, tus {coin} se enviarán a <VText bold>{address}</VText>.
    </VText>
  ),
  // For coins whose address needs a second part. Both have to be shown, since an address shared by
  // many accounts does not tell whose deposit it is without the tag; coins without one use the
  // entry above.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      Cuando se complete la operación, tus {coin} se enviarán a <VText bold>{address}</VText> con el Memo/Tag{' '}
      <VText bold>{destination_tag}</VText>.
    </VText>
  ),
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>Precio actual:</VText> {currentPrice}. <VText>Recibirás {receiveCoin}.</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'A dónde llegarán tus criptos',
  // A virus that swaps the copied address can leave one that looks just as valid, so only a
  // comparison with the real address reveals it.
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `Revisa que esta sea tu dirección de ${COIN}. Si tu dispositivo tiene un virus, puede haber cambiado la dirección cuando la copiaste.`,
  deposit_address: 'Dirección de depósito',
  choose_network: 'Elige la red',
  // coin and network are both needed because one coin can exist on several networks: USDT and
  // TRC20 give 'Envía solo USDT por la red TRC20'. When the network is not known, the entry below
  // tells the seller to send nothing.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `Envía solo ${coin} por la red ${network}. Las criptos enviadas por cualquier otra red se perderán.`,
  trade_deposit_network_unknown:
    'No envíes nada todavía. No podemos saber de qué red es esta dirección. Contacta primero a nuestro equipo de soporte.',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `Operación ${ref}`,
  trade_ref_title: 'Número de operación',
  trade_trade_with: 'Operación con',
  trade_deposit_code: 'Número de depósito',
  withdrawal_code: ({ ref }: Values<'ref'>) => `Retiro ${ref}`,
  quantity_sent: 'Envías',
  quantity_received: 'Recibes',
  deposit_fee: 'Comisión de depósito',
  estimated_transfer_fee: 'Comisión estimada de transferencia',
  transaction_tds_deduction_operation: 'Impuesto (TDS)',
  p2p_trade_amount_before_tds_deduction: 'Antes de impuestos',
  supported_fiat_point: 'Tu bono',
  copied_to_clipboard: 'Copiado',
  live_chat: 'Chat',
  trade_to: 'a',
  trade_to_fiat_token: 'a tu cartera',
  trade_fiat_amount_as_buyer: 'Pagas',
  trade_fiat_amount_as_seller: 'Recibes',
  trade_fiat_amount_as_maker_buyer: 'Envías',
  trade_fiat_amount_as_taker_buyer: 'Depositas',
  trade_fiat_amount_as_taker_seller: 'Retiras',
  similar_vtxes: 'Pagos que llegaron',
  transaction_amount: 'Monto',
  transaction_description: 'Concepto',

  // Paying
  bank_payment_ref: 'Concepto de la transferencia',
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `El vendedor tiene cuenta en ${bank_name}. Si tú también, paga desde ahí: el dinero suele llegar de inmediato.`,
  // The first bank is the one that cannot receive the payment, the second the one to use. Both are
  // plain names of the same type, so mixing them up would pass the type check and send the buyer
  // to the wrong bank.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `Ninguna cuenta en ${bank_name} puede recibir este pago. Envíalo a ${suggested_bank_name}; puede tardar más.`,
  // Tells the seller what happens in both cases: an instant trade if the buyer's balance is
  // enough, and coins left unlocked if it is not. The help article number and its 'en' argument
  // are repeated in the buyer's version below, so a change of article has to be made in both.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Cuando vendes a través de tu{' '}
      <ExternalLink href={helpArticle(2203411, 'en')}>Cartera Vantorix {currency}</ExternalLink>, la operación se
      completa al instante si el comprador tiene saldo suficiente. Si no lo tiene, no bloqueamos tus criptos, para que
      puedas venderlas a otra persona.
    </VText>
  ),
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Cuando pagas desde tu <ExternalLink href={helpArticle(2203411, 'en')}>Cartera Vantorix {currency}</ExternalLink>,
      tu operación se completa al instante siempre que tu depósito llegue a tiempo. Si llega tarde, agregamos los{' '}
      {currency} a tu saldo y tu próxima operación puede ser al instante.
    </VText>
  ),
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `Esta operación terminó, pero tu depósito en ${currency} no está perdido. Lo agregaremos a tu cartera cuando llegue.`,
  ready_to_transfer: 'Puedo pagar ahora',
  i_will_input_amount: 'Voy a enviar exactamente',
  i_will_input_memo: 'Voy a usar este concepto',
  please_input: ({ value }: Values<'value'>) => `Escribe ${value}`,
  // The memo is set in bold to stand out as the exact words to use. It must itself be free of the
  // terms that the sentence tells the buyer to avoid.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      Usa <VText bold>{memo}</VText> como concepto de la transferencia y no escribas nada sobre criptomonedas, como
      Vantorix, BTC, USDT o ETH.
    </VText>
  ),
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>
          Sube la confirmación de la transferencia de tu banco. Tiene que mostrar el monto, la fecha y los dos nombres.
        </Li>
      </Ul>
    </VText>
  ),
  // The quoted sentence is a fixed formula that the buyer writes on the receipt, tying it to this
  // coin, seller and trade. The seller is told to look for the same words in
  // cash_deposit_verification_instruction, so the two texts must change together. The list is
  // numbered because the note has to be written before the receipt is torn and photographed.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          Escribe en el comprobante: "Comprando {COIN} de {seller} {ref} en {siteName()} (IRREVERSIBLE)"
        </Li>
        <Li>Rompe el comprobante por la mitad.</Li>
        <Li>Toma una foto clara de AMBAS mitades y súbela aquí.</Li>
      </Ol>
    </VText>
  ),
  // Accepts the formula in any language, since the buyer may have read the instruction in a
  // different one. The fragment joins the opening line and the list into the single value that the
  // function returns.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>Confirma el pago solo si la foto del comprobante muestra:</VText>
      <Ol>
        <Li>
          las palabras "Comprando {COIN} de {seller} {ref} en {siteName()} (IRREVERSIBLE)", en cualquier idioma
        </Li>
        <Li>las dos mitades del comprobante roto, bien visibles</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'Comprobante de pago',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `Escribir a ${user}`,
  upload_proof: 'Comprobante de pago',
  chat_picture_seen_by: 'El comprador ve esta foto, y también nuestro equipo de soporte si hay una disputa.',
  upload_proof_desc:
    'Una foto del comprobante le ayuda al vendedor a verificar tu pago y sirve de prueba en una disputa.',
  // Says outright that a picture can be faked, so the proof is a hint and not a reason to release.
  // trade_no_proofs_of covers the case where there is nothing to show.
  trade_proofs_of: ({ partner }: Values<'partner'>) =>
    `Fotos de ${partner}. Una foto se puede falsificar, así que comprueba que de verdad te pagaron.`,
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `${partner} todavía no ha agregado una foto del comprobante.`,
  check_receipt_proof: 'Este es el comprobante de mi pago',
  other_proof: 'Esto es otra cosa',
  images_only: 'Solo fotos',
  card_code: 'Código de la tarjeta de regalo ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `${user} dice`,
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} todavía no ha calificado esta operación.`,
  trade_feedback_positive: 'Buena',
  trade_feedback_neutral: 'Regular',
  trade_feedback_negative: 'Mala',
  trade_feedback_unrated: 'Sin calificar',
  trade_feedback_approved: 'Publicada',
  trade_feedback_rejected: 'No aceptada',
  trade_feedback_pending: 'En revisión',
  review_invitation_mobile_app: '¿Te gusta Vantorix? Califica la app en la tienda.',

  // Ways to remind
  remind_via_app: 'En la app',
  remind_via_phone: 'Por llamada telefónica',
};
