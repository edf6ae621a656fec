/*
 * Supplies the Spanish wording for moving a country's money in and out of a wallet, from ordering
 * a deposit and proving its payment to withdrawals and the agents who trade for others. Texts are
 * grouped by the stage at which they are shown, and the caller decides which state applies;
 * nothing here checks a status, an amount or a deadline. Function entries take named values and
 * return either a finished string or markup, without keeping anything between calls. Several texts
 * state the same rule or exclude one another, so a change to one often has to be carried to its
 * neighbours.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/**
 * Amounts, fees and durations are expected ready to show, since no entry rounds, converts or
 * formats a number. Entries typed with Values build strings, while the one typed with Nodes builds
 * markup. That split matters: an element placed in a template string would come out as "[object
 * Object]".
 */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `Depositar ${currency}`,
  // The sentence needs the name of the bank being ruled out, not of the one being offered.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `Un banco distinto de ${bankName}`,
  // The suggestion is followed by a full stop, so the amount should come with its currency and
  // without closing punctuation.
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) => `Mejor deposita ${suggest_amount}.`,
  // This says outright that depositing is free, so it fits a currency without a deposit fee. It
  // contradicts fee tables built from fee_limit and the fixed charge in
  // in_virtual_deposit_warning, and should not appear beside them.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `Depositar ${currency} es gratis: Vantorix no cobra comisión por depositar ${currency}. Tu banco puede cobrarte una pequeña comisión por la transferencia.`,
  // Excludes fiat_withdrawal_costs: one promises a free withdrawal, the other names a charge. The
  // caller has to pick by whether a fee applies, because a zero fee is not detected here.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `Retirar ${currency} es gratis: Vantorix no cobra comisión por retirar ${currency}. Tu banco puede cobrarte una pequeña comisión por la transferencia.`,
  // Tells the user that the fee comes out of the amount and is not added to it. With an amount of
  // 100 and a fee of 2, the text means that 98 is paid out.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `Un retiro cuesta ${fee}. Lo descontamos del monto.`,
  // Being a function, it builds fresh markup per call even though it takes no values. The explicit
  // '\n' is what starts a new line on screen, because JSX folds the line breaks of the source into
  // spaces. The 2-month return period is plain text here and again in in_virtual_deposit_warning,
  // so both have to change together.
  fiat_deposit_recommendation: () => (
    <VText>
      Recibimos miles de depósitos cada día. Envía el monto exacto con el concepto exacto que te mostramos, para que
      podamos acreditar el tuyo. Un error puede costarte tu dinero.{'\n'}El dinero de una cuenta bancaria que no es tuya
      necesita una revisión adicional. Si no podemos verificar un depósito, lo devolvemos después de 2 meses.
    </VText>
  ),
  exactly_transfer_displaying_amount: 'Transfiere exactamente el monto que ves',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) =>
    `hasta los últimos ${number_of_digits} dígitos`,
  transaction_not_success_due_to_not_exact_fiat_amount:
    'Transfiere el monto exacto, incluidos los céntimos, para que podamos procesar tu depósito a tiempo.',
  // "The time allowed" is left without a number, so this text stays true whatever limit the trade
  // has. The capitals are part of the wording itself; bold is added separately by the markup.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      Tu operación se completa <VText bold>AUTOMÁTICAMENTE</VText> cuando el dinero llega a la cuenta bancaria dentro
      del tiempo permitido.
    </VText>
  ),
  // The transfer methods, the 200 INR minimum and the Rs 10 charge are literal text and take no
  // values. If such a limit changes elsewhere, this list keeps showing the old one until it is
  // edited. It also fits accounts in this one currency and no other.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>Paga a la cuenta bancaria de abajo solo por IMPS, NEFT o RTGS.</Li>
        <Li>
          No deposites desde la cuenta bancaria de otra persona. Si no podemos verificar un depósito, lo devolvemos
          después de 2 meses.
        </Li>
        <Li>Deposita o retira al menos 200 INR.</Li>
        <Li>Cada depósito o retiro cuesta Rs 10.</Li>
      </Ul>
    </VText>
  ),
  // The {' '} after "concepto" keeps a space before the bold memo; JSX drops whitespace around a
  // line break, so without it the word and the memo would run together. Both values are placed as
  // children, so the caller may pass elements as well as text. The memo must be the exact string
  // to be entered, since the sentence promises automatic confirmation on that condition.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      Transfiere a la cuenta número <VText bold>{address}</VText> exactamente con el concepto{' '}
      <VText bold>{content}</VText> y confirmaremos tu depósito automáticamente.
    </VText>
  ),
  // A fragment holds two separate text blocks, so each step is its own element for the parent to
  // lay out. The space after each colon sits inside the bold part on the same source line, which
  // is why it survives; moved next to a line break it would vanish and the number would touch the
  // instruction.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>Paso 1: </VText>Abre la app de tu banco
      </VText>
      <VText>
        <VText bold>Paso 2: </VText>Escanea este código o una captura de él. Los datos se completan solos.
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `Envía ${amount}`,
  // The currency appears twice, as the wallet's name and as the thing deposited, so a short code
  // such as MXN reads well in both places where a phrase with an article would not.
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `Tu cartera en ${currency} guarda tu dinero en Vantorix. Deposita ${currency} una vez y podrás pagar y cobrar al instante.`,
  // Covers both cases in one text: with enough balance the coins come at once, otherwise they come
  // when the deposit arrives. The caller therefore doesn't need to check the balance before
  // showing it.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Si ya tienes suficientes ${currency} en Vantorix, recibes tus ${coin} de inmediato. Si no, deposita en tu cartera Vantorix en ${currency}: recibes tus ${coin} en cuanto llegue el dinero.`,
  // Starts with "Sí", so the heading above it has to be a yes-or-no question. Articles and
  // possessives are already in the sentence: BTC and MXN give "Los BTC del vendedor y tus MXN",
  // and values that carry their own article would double it.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Sí. Los ${coin} del vendedor y tus ${currency} quedan bloqueados en Vantorix durante la operación. Confirmamos tu pago y pasamos las criptos a tu cartera.`,
  // Describes the seller's side, so the possessives are the reverse of the buyer's answer above:
  // "tus" goes with the coin and "sus" with the currency. The order told is the rule to preserve,
  // with the buyer's money in first and the coins handed over after it.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Tus ${coin} se entregan al comprador solo cuando sus ${currency} están en Vantorix. Entonces los ${currency} van directo a tu cartera.`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `Te pagan desde la cartera Vantorix del comprador a la tuya: al instante, si tiene saldo suficiente en ${currency}. Después puedes retirar a una cuenta en estos bancos:`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Preparando tu depósito en ${currency}`,
  // From here the titles speak about one deposit in different states. This is the one that asks
  // the user to act; the 10-minute limit is told in the fiat_deposit_next_ready texts, not in the
  // title.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Envía tus ${currency} ahora`,
  // Claims a check in progress, not that money was found, so it also holds while the payment is
  // still being looked for.
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Estamos revisando tu depósito en ${currency}`,
  // Says the money is on its way, so it must not stand over a deposit that the user has yet to
  // pay.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Tus ${currency} están en camino`,
  // States arrival as a fact; showing it before the wallet is credited would tell the user to
  // expect a balance that isn't there.
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Tus ${currency} llegaron`,
  // Held is not refused: the matching explanations say the money has been received and may still
  // reach the wallet. One of them asks for proof of ownership and another asks for nothing, so the
  // title leaves the next step open.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Tu depósito en ${currency} está retenido`,
  // The user reads "rechazado" (refused), a milder word than the key. The explanation
  // fiat_deposit_next_illegal sends them to support, because this title doesn't say where the
  // money is.
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Tu depósito en ${currency} fue rechazado`,
  // Gives no cause and doesn't say who cancelled, so it holds for either side. Whether money was
  // already sent is dealt with in fiat_deposit_next_cancelled.
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Tu depósito en ${currency} está cancelado`,
  // Present tense, for a return still under way; the next title is the finished form. Swapping the
  // two would change what the user believes about their money.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Te estamos devolviendo tus ${currency}`,
  // "Returned" means sent back, not yet visible at the user's bank: fiat_deposit_next_refunded
  // still allows a few days for it to arrive.
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Te devolvimos tus ${currency}`,
  successful: 'Completado',
  creation_time: 'Creado',
  investment_ref: 'Referencia',
  reason: 'Motivo',
  trade_you_received: 'Recibiste',
  go_to_swap: 'Ir al swap',

  // Ordering a deposit
  fiat_deposit_how_much: '¿Cuánto quieres agregar a tu cartera?',
  fiat_deposit_fee: 'Comisión de depósito',
  fiat_deposit_you_send: 'Envías',
  fiat_deposit_step_pay: 'Paga',
  // The amount must carry its own currency, because the currency value is used for the wallet's
  // name alone. "500 MXN" and "MXN" give "cómo pagar 500 MXN" and "tu cartera en MXN".
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Ahora te mostraremos cómo pagar ${amount}. Después, el dinero suele estar en tu cartera en ${currency} en unos minutos.`,
  // Promises an account number that belongs to this user and can be paid again.
  // fiat_deposit_pre_credit_message says the opposite, one account for one deposit, so the two
  // must not be shown for the same account.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `Este número de cuenta es solo tuyo. Lo que envíes ahí suele estar en tu cartera en ${currency} en unos minutos.`,
  // The name falls inside the question, between "de" and "pagas", so a bare bank name is needed
  // with no article or punctuation.
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `¿Desde qué cuenta de ${bankName} pagas?`,
  fiat_deposit_choose_account: 'Elige tu cuenta',
  // A label without a final stop, unlike the question above, so it can head a field or a form.
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `Tu cuenta en ${bankName}`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: 'Estamos preparando una cuenta para tu pago.',
  fiat_deposit_unfinished:
    'Este depósito sigue abierto. Si todavía no lo pagaste, págalo o cancélalo antes de empezar otro.',
  fiat_deposit_next_ready:
    'Envía el dinero en un solo pago y avísanos aquí que pagaste. Tienes 10 minutos desde que empezaste o lo intentaste de nuevo. El dinero suele estar en tu cartera unos minutos después.',
  fiat_deposit_next_ready_online:
    'Tienes 10 minutos para pagar desde que empezaste o lo intentaste de nuevo. El dinero suele estar en tu cartera unos minutos después.',
  fiat_deposit_next_informed: 'Estamos buscando tu pago en nuestro banco. Suele estar en tu cartera en unos minutos.',
  fiat_deposit_next_verifying: 'Estamos revisando tu pago. Suele estar en tu cartera en unos minutos.',
  fiat_deposit_next_longer: 'Ya tenemos el dinero y todavía lo estamos revisando. No tienes que hacer nada.',
  fiat_next_unknown:
    'Esta versión de Vantorix no puede mostrar cómo va esto. Abre la más reciente o pregunta a soporte.',
  fiat_deposit_next_ownership:
    'Ya tenemos el dinero. Estamos revisando tu prueba; si podemos aceptarla, el dinero va a tu cartera.',
  fiat_deposit_next_locked:
    'Ya tenemos el dinero. Nuestro equipo tiene que revisarlo antes de que pueda pasar a tu cartera. No tienes que hacer nada.',
  fiat_deposit_next_unproven:
    'Ya tenemos el dinero. Demuéstranos que la cuenta desde la que pagaste es tuya. Cuando aceptemos tu prueba, el dinero va a tu cartera.',
  fiat_deposit_next_arriving: 'Ya tenemos el dinero y lo estamos pasando a tu cartera.',
  fiat_deposit_next_cancelled: 'Ya no envíes este pago. Si ya lo enviaste, contacta a soporte.',
  fiat_deposit_next_failed: 'No nos llegó ningún pago. Si ya pagaste, contacta a soporte antes de intentarlo de nuevo.',
  fiat_deposit_next_illegal: 'No pudimos aceptar este pago. Contacta a soporte para saber de tu dinero.',
  fiat_deposit_next_refunding:
    'El dinero va de regreso por el mismo medio con el que pagaste. Puede tardar unos días en llegar.',
  fiat_deposit_next_refunded:
    'El dinero se devolvió por el mismo medio con el que pagaste. Puede tardar unos días en llegar.',
  fiat_deposit_step_check: 'Nuestra revisión',
  fiat_deposit_step_wallet: 'En tu cartera',
  fiat_deposit_time: 'Tiempo desde que empezaste',
  fiat_deposit_over_at: 'Terminó',
  fiat_deposit_try_less: 'Tu banco puede tener un límite por pago. También puedes probar con menos:',
  fiat_deposit_not_found: 'No encontramos este depósito. Tu cartera los muestra todos.',

  // Where a deposit has to go
  fiat_deposit_details: 'A dónde enviar el dinero',
  fiat_deposit_instruction: 'Paga desde una cuenta a tu nombre.',
  deposit_stanbic_notice_message: 'Las transferencias a Stanbic Bank desde otro banco pueden tardar hasta un día.',
  account_managed_by_vantorix: 'Cuenta de Vantorix',
  certified_bank_account: 'Cuenta bancaria verificada',
  fiat_deposit_pre_credit_message:
    'Esta cuenta es de Vantorix. Úsala solo para este depósito. Empieza uno nuevo cada vez que deposites, para que sepamos que el dinero es tuyo.',
  fiat_deposit_amount: 'Monto',
  amount_must_be_exact: 'Exactamente este monto',
  fiat_deposit_memo: 'Concepto de la transferencia',
  transfer_with_this_content: 'Esto y nada más',
  fiat_deposit_confirm_amount_and_memo_instruction:
    'Revisa primero el monto y el concepto de la transferencia. Si alguno es distinto, tu dinero puede tardar días en llegar, o puede volver a la cuenta de la que vino.',
  fiat_deposit_confirm_amount_instruction:
    'Revisa primero el monto. Si envías otro, el dinero puede volver a la cuenta de la que vino.',
  fiat_deposit_banks_rest:
    'Una transferencia a otro banco tarde en la noche puede no llegar hasta la mañana siguiente.',
  fiat_deposit_scan: 'O escanea el código',
  fiat_deposit_show_code: 'Mostrar el código',
  fiat_deposit_hide_code: 'Ocultar el código',
  pago_movil: 'Pago móvil',
  fee_details: 'Comisiones de depósito',
  // One band of a fee table, closed at both ends. From "0 EUR", to "100 EUR" and fee "1 EUR" give
  // "De 0 EUR a 100 EUR: 1 EUR". Whether the upper edge belongs to this band or the next is not
  // said in the text.
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `De ${from} a ${to}: ${fee}`,
  // The open-ended band, for when there is no upper limit. Using fee_limit with a missing "to"
  // would print the word "undefined" in its place.
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `Desde ${from}: ${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: 'Ya pagué',
  waiting_for_approval: 'Estamos revisando tu pago',
  deposit_informed: 'Sabemos de tu pago y lo estamos revisando.',
  fiat_deposit_pay_at_partner: 'Pagar en la página de nuestro socio',
  fiat_deposit_cancel_now: 'Cancelar depósito',
  deposit_cancelled_successfully: 'Tu depósito fue cancelado.',
  fiat_deposit_cancel_warning:
    '¿Ya enviaste el dinero? Entonces no canceles: llega más rápido si el depósito sigue abierto.',
  fiat_deposit_cancel_reason: '¿Por qué quieres cancelar?',
  // The value is a phrase that starts the line, not an amount. With the wording of sent_money it
  // reads "Envía el dinero: solo desde una cuenta a tu nombre".
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) =>
    `${send_money}: solo desde una cuenta a tu nombre`,
  // The pronoun "la" agrees with "foto" in take_of_payment_proof, giving "Toma una foto del
  // comprobante: puede que te la pidamos". Rewording that phrase around a masculine noun means
  // changing this line too.
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}: puede que te la pidamos`,
  take_of_payment_proof: 'Toma una foto del comprobante',
  sent_money: 'Envía el dinero',

  // The proof of a payment
  trade_submit_appendix: 'Comprobante de pago',
  fiat_deposit_proof_helps: 'Dinos cómo pagaste para que encontremos tu dinero más rápido.',
  pay_via: 'Cómo pagaste',
  deposit_mobile_banking: 'App del banco',
  deposit_ibank: 'Banca en línea',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'Código USSD',
  offer_payment_method_cash_deposit: 'Efectivo en una agencia',
  sending_account_number: 'Cuenta desde la que pagaste',
  sending_phone_number: 'Teléfono desde el que pagaste',
  image_need_to_be_crystal: 'Todo lo que aparece en la foto debe leerse bien.',

  // Paying through the bank itself
  stitch_payment_authorization: 'Pagar con tu banco',
  fiat_deposit_bank_asks: 'Tu banco te pide aprobar este pago. Después vuelves aquí.',
  payment_authorization_has_been_successful: 'Tu banco aprobó el pago.',
  payment_authorization_has_failed:
    'Tu banco no nos ha informado de un pago aprobado. Antes de volver a pagar, comprueba que no haya salido dinero de tu cuenta.',

  // Withdrawals
  select_withdrawal_type: '¿Cómo te pagamos?',
  fiat_withdrawal_add_new_account: 'Agregar una cuenta bancaria',
  fiat_withdrawal_order_title: 'Tu retiro',
  fiat_withdrawal_awaiting_title: 'Pendiente de pago',
  sub_payments: 'Pagado en partes',
  fiat_withdrawal_how_much: '¿Cuánto quieres retirar?',
  fiat_withdrawal_to_account: '¿A qué cuenta te pagamos?',
  fiat_withdrawal_choose_account: 'Elige o agrega la cuenta a la que te pagamos.',
  // Shows what can be withdrawn as given; whether a fee or held money is already taken off depends
  // on the figure the caller passes.
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `Disponible: ${amount}`,
  fiat_withdrawal_check_note: 'Podrás revisar todo una vez más antes de que salga el dinero.',
  fiat_withdrawal_own_name: 'Solo pagamos a cuentas a tu nombre.',
  // Takes one ready-made list as text. An array would be joined with commas and no spaces, and an
  // empty list would leave the label hanging after its colon.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `Más rápidos ahora: ${banks}`,
  fiat_withdrawal_more_accounts: 'Más cuentas',
  fiat_withdrawal_confirm_account: 'Confirma esta cuenta para usarla',
  fiat_withdrawal_delete_account: '¿Quitar esta cuenta?',
  fiat_withdrawal_check: 'Revisa tu retiro',
  fiat_withdrawal_you_get: 'Recibes',
  // Names the amount on the action itself. fiat_withdrawal_you_get is the separate label for what
  // the user receives, which is lower when a fee is deducted.
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `Retirar ${amount}`,
  fiat_withdrawal_by_user: 'Que me pague otro usuario',
  fiat_withdrawal_by_user_explained:
    'Te envía el dinero desde su propio banco. Revisas tu cuenta bancaria, luego lo confirmas, y esa persona recibe el mismo monto de tu cartera.',
  fiat_withdrawal_next_unconfirmed:
    'El dinero está apartado en tu cartera. Cuando confirmes el retiro, buscaremos quién te pague.',
  fiat_withdrawal_next_awaiting:
    'El dinero está apartado en tu cartera. Estamos buscando quién te pague; puede tardar unos minutos.',
  fiat_withdrawal_next_trade:
    'Otro usuario te está pagando. Revisa tu cuenta bancaria: cuando el dinero esté ahí, confírmalo en la operación.',
  fiat_withdrawal_next_processing:
    'El dinero está apartado en tu cartera. Estamos preparando la transferencia a tu banco.',
  fiat_withdrawal_next_pending: 'El dinero va en camino a tu banco.',
  fiat_withdrawal_next_delivered: 'Enviamos el dinero a tu cuenta. Tu banco puede tardar un momento en mostrarlo.',
  fiat_withdrawal_next_paid_by_user: 'Otro usuario envió el dinero a tu cuenta.',
  fiat_withdrawal_next_cancelled: 'No se envió nada. El dinero está de vuelta en tu cartera.',
  fiat_withdrawal_next_error:
    'No pudimos pagar a esta cuenta. El dinero está de vuelta en tu cartera. Cambia la cuenta para intentarlo de nuevo.',
  fiat_withdrawal_next_partly: 'Se envió una parte del dinero, como ves abajo. El resto está de vuelta en tu cartera.',
  fiat_withdrawal_next_rest:
    'Se envió una parte del dinero, como ves abajo. El resto está de vuelta en tu cartera. Cambia la cuenta para volver a enviar solo el resto.',
  fiat_withdrawal_next_rest_prepared:
    'Se envió una parte del dinero, como ves abajo. Estamos preparando la transferencia del resto.',
  fiat_withdrawal_next_rest_pending: 'Se envió una parte del dinero, como ves abajo. El resto va en camino a tu banco.',
  // The duration needs its unit, as in "10 minutos", and no final stop, because one follows here.
  // fiat_withdrawal_takes_longer refers back to this usual time once it has passed.
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `Tiempo habitual hasta tu banco: ${duration}.`,
  fiat_withdrawal_takes_longer: 'Esto está tardando más de lo habitual. Contacta a soporte si te preocupa.',
  fiat_withdrawal_step_prepare: 'En preparación',
  fiat_withdrawal_step_send: 'En camino',
  fiat_withdrawal_step_bank: 'En tu banco',
  fiat_withdrawal_time: 'Tiempo desde que empezaste',
  fiat_withdrawal_open_trade: 'Abrir la operación',
  fiat_withdrawal_not_found: 'No encontramos este retiro. Tu cartera los muestra todos.',

  // Agents
  deposit_ads: 'Depósitos',
  withdrawal_ads: 'Retiros',
  total_bonus: 'Bono total',
  include: 'Esto incluye:',
  volume_of_deposits: 'Depósitos, por monto',
  volume_of_withdrawals: 'Retiros, por monto',
  number_of_deposits: 'Depósitos, por cantidad',
  number_of_withdrawals: 'Retiros, por cantidad',
  transactions: 'pagos',
  // Takes the currency, while the next but one takes the token. For agents the two are different
  // things: the token is what is traded, the currency is what moves between banks.
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `Anuncios de depósito en ${currency}`,
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `Anuncios de retiro en ${currency}`,
  // Needs the token's name, since the ad an agent creates buys or sells the token.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `Para ser agente, crea un anuncio de ${fiat_token}`,
  // The wording claims fewer cancellations than average, so it is true just when your_rate is
  // below avg_rate; nothing compares them here. Bonus "5 USD", your_rate "2 %" and avg_rate "6 %"
  // end in "2 %, frente a un promedio de 6 %". Rates need their percent sign.
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `${bonus} extra porque cancelas menos operaciones: ${your_rate}, frente a un promedio de ${avg_rate}`,
  // The other reason for a bonus, given by the team and not earned by a rate, so it has no figures
  // to justify it.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `${bonus} extra del equipo de Vantorix`,
  agency_about: 'Información',
  agency_offers: 'Mis anuncios',
  agency_today: 'Hoy',
  agency_income: 'Ingresos',
  agency_banks: 'Mis bancos',
  agency_help_deposit: 'Ayuda a otros a depositar',
  // Helping with a deposit means selling: the other person pays currency by bank and ends up with
  // the token in their wallet.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Vende ${fiat_token} a tu propio precio. El comprador te paga ${currency} por transferencia bancaria.`,
  agency_help_withdraw: 'Ayuda a otros a retirar',
  // The reverse of the deposit case. Somebody who withdraws gives up the token, so the agent buys
  // it and sends currency from a bank. Mixing up the two values would reverse who pays what.
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Compra ${fiat_token} a tu propio precio. Le pagas ${currency} al vendedor por transferencia bancaria.`,
  agency_create_deposit_offer: 'Crear anuncio de depósito',
  agency_create_withdrawal_offer: 'Crear anuncio de retiro',
  agency_landing_title: ({ currency }: Values<'currency'>) => `Ayuda a otros a depositar y retirar ${currency}`,
  // The one-to-one rate between token and currency is written into the sentence, so it must not be
  // shown for a token with another value. It is also the base from which agency_get_difference
  // counts the agent's gain.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `Los agentes compran y venden ${fiat_token}. 1 ${fiat_token} es 1 ${currency} en una cartera Vantorix. Tú eliges tu precio y la diferencia es tuya.`,
  agency_agents: 'Agentes',
  agency_deposits: 'Depositado a través de agentes',
  agency_withdrawals: 'Retirado a través de agentes',
  // Ends in a colon because a step text follows. The number isn't derived from the keys, so the
  // caller must keep it in line with the _1, _2 and _3 endings.
  agency_step: ({ number }: Values<'number'>) => `Paso ${number}:`,
  // First of three steps for an agent who sells. The bank account named here is where the buyer's
  // payment will arrive in step 3.
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Crea un anuncio para vender ${fiat_token}, con tu precio y la cuenta bancaria donde quieres recibir el pago.`,
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Alguien toma tu anuncio. Tus ${fiat_token} quedan bloqueados mientras te envía el dinero.`,
  // Checking the bank comes before handing over, and the order carries the meaning: the tokens
  // locked in step 2 are what protects the agent until the money is there.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Revisa que el dinero esté en tu cuenta bancaria y luego entrega los ${fiat_token} al comprador.`,
  // The buying agent names banks they can pay to, where the selling agent names an account to be
  // paid at, because the bank transfer now goes the other way.
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Crea un anuncio para comprar ${fiat_token}, con tu precio y los bancos a los que puedes pagar.`,
  // "Sus", not "tus": the locked tokens belong to the person withdrawing, so the agent sends money
  // in step 3 with the tokens already set aside.
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Alguien toma tu anuncio. Sus ${fiat_token} quedan bloqueados para ti.`,
  // The tokens pass to the agent when the seller confirms, not when the transfer is sent.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Envía el dinero al vendedor desde tu propia cuenta bancaria. Cuando lo confirme, los ${fiat_token} son tuyos.`,
  agency_what_you_get: 'Lo que recibes',
  // The gain is counted per token from a value of 1. Selling at 1.02 earns 0.02 on each token and
  // buying at 0.99 earns 0.01, before any costs, which the text leaves out.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `La diferencia con 1 ${currency}, por cada ${fiat_token} que vendas más caro o compres más barato.`,
  agency_get_points: 'Puntos por cada depósito y retiro. Deciden tu puesto entre los agentes.',
  agency_get_bonus: 'Un bono extra en algunos meses, por ejemplo, por cancelar menos operaciones que otros.',
  agency_read_more: 'Leer más',
  agency_bonus_this_month: 'Bono extra de este mes',
  agency_no_bonus_yet: 'Sin bono extra hasta ahora.',
  // Printed for whatever value arrives, so a month without a bonus needs a readable zero or no
  // line at all.
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `Mes pasado: ${bonus}`,
  agency_apr: 'Rendimiento anual estimado (APR)',
  agency_apr_needs_capital: 'Escribe el dinero con el que trabajas para ver tu estimado.',
  agency_apr_meaning: 'Es lo que ganarías en un año si todos los días fueran como los de abajo. Puede ser más o menos.',
  agency_capital: 'Dinero con el que trabajas',
  agency_earned: 'Ganado con tus anuncios',
  agency_days: 'Días',
  agency_earned_today: 'Ganado hoy',
  agency_nothing_today: 'Hoy todavía no hay operaciones terminadas.',
  // The rank is put in bare, without an ordinal ending: 3 reads "hoy: 3".
  agency_rank: ({ rank }: Values<'rank'>) => `Tu puesto entre los agentes hoy: ${rank}`,
  agency_points: ({ points }: Values<'points'>) => `Puntos: ${points}`,
  // The rate for the amount, to be read together with the rate per payment below. At 2 points for
  // each 100 and 5 for each payment, one payment of 300 comes to 6 + 5 = 11 points.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `Puntos por cada ${amount}: ${points}`,
  agency_points_for_one: ({ points }: Values<'points'>) => `Puntos por cada pago: ${points}`,
  agency_what_are_points: '¿Qué son los puntos?',
  agency_points_meaning:
    'Recibes puntos por cada depósito y retiro en el que ayudas: unos por el monto y otros por el pago en sí. Deciden tu puesto entre los agentes.',
  agency_by_day: 'Días',
  agency_by_week: 'Semanas',
  agency_by_month: 'Meses',
  agency_no_income: 'Todavía no hay ingresos. Empiezan con tu primera operación terminada.',
  // Withdrawing this way means selling the token to somebody, so the lack of buyers is what blocks
  // it. The way out offered is a selling ad of one's own, which is why the token is named twice.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `Nadie está comprando ${fiat_token} en este momento. Inténtalo más tarde o crea tu propio anuncio para vender ${fiat_token}.`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: 'Verificar tu número de teléfono',
  // Promises that one text message is enough, so it suits a user for whom the phone is the last
  // thing left to verify. If documents are needed as well, fiat_wallet_verify_documents names that
  // step and this promise would not hold.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) =>
    `Un mensaje de texto y ya puedes usar tu cartera en ${currency}.`,
  fiat_wallet_verify_documents: 'Verificar con tu documento de identidad',
};
