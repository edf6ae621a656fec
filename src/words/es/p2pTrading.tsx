/*
 * Supplies the Spanish wording for peer-to-peer trading, from opening and paying a trade to quick
 * trades, chat, publishing offers and payment details. One object holds three kinds of entry:
 * plain strings, functions that put values into a template string, and functions that build VText
 * elements. A caller reads an entry by key and, for the function kinds, passes a single object of
 * named values. Those values go into the sentence as received: nothing here formats, rounds,
 * translates or checks them, so an empty one leaves a gap. The table keeps no state, and its
 * entries can be used in any order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * The expected shape comes from the type of the English table, through Translated, so keys and
 * placeholder names should change in both places together. The English import is type-only, so no
 * English text is loaded at run time through it. Word order is free: a placeholder may stand
 * wherever Spanish grammar needs it.
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: 'Verifica tu número de teléfono para abrir esta operación.',
  account_verification_is_required_to_buy: 'Verifica tu identidad para abrir esta operación.',
  trade_require_kyc_message: 'Verifica tu identidad para abrir esta operación.',
  buyer_sending_bank_name_label: '¿Desde qué banco vas a pagar?',
  buyer_sending_bank_name_confirming_label:
    'Mi banco no es el mismo del vendedor. Entiendo que el dinero puede no llegar hasta el siguiente día hábil.',
  other_bank: 'Otro banco',
  choose_transfer_bank: 'Elige tu banco',
  choose_transfer_bank_description:
    'Te mostraremos la cuenta del vendedor que mejor funciona con tu banco, para que tu dinero llegue antes.',
  deposit_from_bank_name: 'Pagar desde',
  // Takes Nodes where the string entries take Values, because errorCode is placed inside JSX and
  // can be an element; in a template string an element would print as "[object Object]". The space
  // after "soporte:" survives because the nested VText starts on the same line.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      Algo falló mientras buscábamos con quién hacer la operación. Si sigue pasando, dale esta referencia a nuestro
      equipo de soporte: <VText bold>{errorCode}</VText>.
    </VText>
  ),

  trade_change_amount: 'Cambiar el monto',
  // This title and the selling one below both join the username with "a", so the noun alone tells
  // the sides apart: "Compra a user1" means buying from user1, "Venta a user1" means selling to
  // them.
  trade_buying_from: ({ username }: Values<'username'>) => `Compra a ${username}`,
  trade_selling_to: ({ username }: Values<'username'>) => `Venta a ${username}`,
  trade_how_it_goes: 'Qué pasa después',
  trade_ready_to_open: 'Todo listo para abrir la operación',
  trade_open: 'Abrir la operación',
  // Speaks to the buyer about the seller's coins. The value follows the plural masculine "los",
  // which reads well with a code such as USDT and badly with a singular or feminine name.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Bloqueamos los ${coin} del vendedor para ti cuando empieza la operación. Paga solo cuando la operación te lo pida.`,
  // The seller's view of the same lock. It names two ways the coins are released, the reader's own
  // confirmation or a support decision in a dispute, so a change to the release rules has to be
  // reflected here.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `Bloqueamos tus ${coin} antes de que el comprador pague. El comprador los recibe solo cuando se confirma el pago: lo confirmas tú o, en una disputa, nuestro equipo de soporte.`,
  trade_pay_from_own_account:
    'Paga desde una cuenta a tu nombre y no menciones criptomonedas en el concepto de la transferencia.',
  trade_do_not_explain_again: 'Ya lo sé. No mostrar de nuevo.',
  // For a buyer whose wallet pays at the moment of opening. The sentence adds no currency, so
  // money must bring its own: "200 MXN" gives "Salen 200 MXN de tu cartera en cuanto abres la
  // operación."
  trade_wallet_pays_now: ({ money }: Values<'money'>) => `Salen ${money} de tu cartera en cuanto abres la operación.`,
  // Pairs with the entry above: one tells the buyer what leaves the wallet, this one what comes
  // in. It rules out any further payment, so it doesn't fit trades paid by bank transfer or gift
  // card.
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) => `Recibes los ${coin} de inmediato. No hay que pagar nada más.`,
  // The exception to immediate payment: with too little balance the trade waits, and the buyer is
  // told that the coins are not reserved meanwhile. The word "minutos" is fixed, so pass a bare
  // number greater than one, such as 15.
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `Si tu cartera no tiene saldo suficiente, la operación espera tu dinero hasta ${minutes} minutos. Mientras tanto, las criptos no están bloqueadas para ti.`,
  // Tells the seller that release needs no action, the opposite of trade_card_redeem_first, where
  // the seller hands the coins over personally. Mixing up the two would mislead the seller about
  // who releases the coins.
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) =>
    `Tus ${coin} pasan al comprador automáticamente. No tienes que entregarlos tú.`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) => `${money} de la cartera del comprador llegan a la tuya.`,
  // The seller's side of trade_wallet_can_wait. Both describe the same waiting period, so their
  // minutes should agree; here the point is that the coins stay the seller's until the money
  // arrives.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `Si la cartera del comprador no tiene saldo suficiente, la operación espera el dinero hasta ${minutes} minutos. Mientras tanto, tus ${coin} siguen siendo tuyos.`,
  trade_wallet_pay: ({ money }: Values<'money'>) => `Pagar ${money} ahora`,
  // The placeholder is coins, not coin as in the neighbouring entries. A caller that passed coin
  // instead would get "Vender undefined".
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `Vender ${coins}`,
  trade_card_to_pay_with: '¿Con qué tarjeta de regalo vas a pagar?',
  trade_card_to_get: '¿Qué tarjeta de regalo quieres?',
  // Differs from trade_coin_locked_for_you in its second sentence: the buyer is told to hold back
  // the gift card code rather than a payment.
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Bloqueamos los ${coin} del vendedor para ti cuando empieza la operación. Envía el código solo cuando la operación te lo pida.`,
  trade_card_send_code_there:
    'Envía el código de la tarjeta de regalo en la página de la operación. Ahí también lo ve nuestro equipo de soporte y puede ayudarte.',
  // The time limit covers two steps, sending the code and confirming it. With minutes 30 and coin
  // USDT the buyer reads that they have 30 minutes and that the USDT then go back to the seller.
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `Tienes ${minutes} minutos para enviar el código y confirmarlo. Después, los ${coin} vuelven al vendedor.`,
  // The order in this warning matters: redeem the card first, then hand over the coins. Handing
  // over can't be undone, so a seller who did it first would have nothing left to hold back if the
  // card turned out to be worth less.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `Canjea primero la tarjeta de regalo y entrega tus ${coin} solo cuando tengas todo su valor. Esto no se puede deshacer.`,
  trade_open_accepts_terms: 'Al abrir la operación aceptas estas condiciones.',
  trade_terms_of: ({ username }: Values<'username'>) => `Condiciones de ${username}`,
  trade_your_bank: 'Tu banco',
  trade_choose_bank: 'Elige un banco',
  trade_service_to_pay_with: '¿Con cuál vas a pagar?',
  trade_known_accounts: 'Tus cuentas guardadas:',
  trade_where_you_are_paid: '¿Dónde quieres recibir el pago?',
  // This is a promise about who can see the payment account, so username must be the other party
  // of this trade. If more people could see the account, the sentence would become untrue.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `Solo ${username} y nuestro equipo de soporte pueden verlo.`,
  offer_publish_needs_phone: 'Verifica tu número de teléfono para publicar tu anuncio.',
  offer_publish_needs_documents:
    'Antes de publicar tu anuncio, verifica tu identidad. Todo lo que escribiste se conserva.',
  trade_search: 'Nombre, monto o número de operación',
  trade_verify_phone: 'Tu número de teléfono',
  trade_opening: 'Abriendo la operación',
  trade_opening_description: 'Esto tarda unos segundos. No pagues nada todavía.',
  trade_none_prepared: 'Todavía no hay ninguna operación por abrir. Elige primero un anuncio.',
  trade_choose_offer: 'Ver anuncios',

  // Trading across countries
  document_type: 'Documento',
  note: 'Nota',
  submit_cross_country_trade_request_success: 'Recibimos tu solicitud. Verás el resultado aquí.',
  document_photo: 'Foto del documento',
  document_photo_required: 'Agrega una foto del documento.',
  passport: 'Pasaporte',
  driving_license: 'Licencia de conducir',
  national_id: 'Cédula o documento de identidad',
  cross_country_request_title: ({ country }: Values<'country'>) => `Operar en ${country}`,
  // Two countries are involved. The one that issued the identity document is described only in
  // words; the placeholder is the further market being applied for, which needs a document of its
  // own.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `Puedes crear anuncios de compra en el país que emitió tu documento de identidad. Para crearlos también en ${country}, envíanos un documento. Lo revisaremos y te mostraremos el resultado aquí.`,
  // Shown in place of an application when the market is already open to the reader. A request
  // concerns one market at a time, which is why the text sends the reader to switch market before
  // asking for another.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `Ya puedes operar en ${country}. Para pedir otro país, cambia primero a su mercado.`,
  cross_country_request_send: 'Enviar solicitud',
  cross_country_request_pending: 'En revisión',
  cross_country_request_pending_text: 'Estamos revisando tu documento. Puedes salir de esta página: te avisaremos.',
  cross_country_request_approved: 'Aprobada',
  // Repeats the first sentence of cross_country_already_allowed but leaves out the advice about
  // other countries, since it reports the outcome of a request.
  cross_country_request_approved_text: ({ country }: Values<'country'>) => `Ya puedes operar en ${country}.`,
  cross_country_request_rejected: 'No aprobada',
  cross_country_request_rejected_text: 'No pudimos aceptar este documento. Puedes enviar otro.',
  cross_country_request_again: 'Enviar otro documento',
  cross_country_request_sent_at: 'Enviada',
  // The empty state: no request exists for this country yet. This differs from
  // cross_country_request_not_loaded, where it is unknown whether there is one.
  cross_country_request_none: ({ country }: Values<'country'>) => `Todavía no has pedido operar en ${country}.`,
  cross_country_request_ask: 'Pedirlo ahora',
  cross_country_request_not_loaded: 'No pudimos cargar tu solicitud.',

  // Best offers for an amount
  noOffers: 'No hay anuncios por ahora. Crea el tuyo y deja que otros te busquen.',
  // Amount and currency arrive separately and are joined with a space, so amount should be bare:
  // 500 and MXN give "500 MXN". An amount that already carried its currency would show it twice.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `No hay anuncios para ${amount} ${currency} por ahora. Prueba con otro monto o crea tu propio anuncio.`,
  no_ads_text: 'Todavía no hay anuncios aquí',
  create_advertisement: 'Crear anuncio',
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `Cartera en ${currency}`,
  secure: 'al instante',
  upgrade_kyc_guide_message: 'Verifica tu identidad para comprar y vender.',
  price_impact: 'Impacto en el precio',
  price_impact_warning: 'Gran impacto en el precio',
  price_impact_explanation:
    'Las órdenes grandes mueven el precio. Esto indica cuánto peor es tu precio que el de mercado.',
  // No percent sign is written here, so the value must include one: "3%" gives "Pagarías un 3% más
  // que el precio de mercado." The word "más" carries the direction, so the value should have no
  // minus sign.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Pagarías un ${formattedPriceImpactPercentage} más que el precio de mercado.`,
  // The seller's loss is receiving less, hence "menos" where the buying text has "más". Here too
  // the value is a positive size with its own percent sign.
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Recibirías un ${formattedPriceImpactPercentage} menos que el precio de mercado.`,
  agree_to_buy_with_worse_price: 'Acepto comprar a este precio',
  agree_to_sell_with_worse_price: 'Acepto vender a este precio',
  // Says "ningún otro usuario", so the claim covers other users and not the exchange itself. The
  // amount needs its unit included, because the sentence supplies none.
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `Ningún otro usuario vende ${amount} en este momento.`,
  // The general fallback, when there is no nearby amount to suggest. If one is known,
  // quick_try_more or quick_try_less gives more useful advice.
  quick_no_offers: ({ amount }: Values<'amount'>) =>
    `Nadie acepta ${amount} en este momento. Prueba con otro monto u otro método de pago.`,
  // Fits when the nearest accepted amount lies above the one entered: amount "50 MXN" and near
  // "100 MXN" suggest trying 100 MXN or more.
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Nadie acepta ${amount} en este momento. Prueba con ${near} o más.`,
  // The mirror case, for a near below the entered amount: "9000 MXN" with near "5000 MXN" suggests
  // 5000 MXN or less. Choosing the wrong one of the pair would send the reader further from an
  // accepted amount.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Nadie acepta ${amount} en este momento. Prueba con ${near} o menos.`,
  // Says that the order is recorded, not that it has been filled, so it shouldn't be used to
  // announce coins received.
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Tu orden de compra de ${coinCurrency} está registrada.`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Tu orden de venta de ${coinCurrency} está registrada.`,
  // Despite the success in its key, no money has arrived at this point: the reader still has to
  // send it before the deposit is complete.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `Esperamos tu depósito en ${currency}. Envía el dinero para completarlo.`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Compras aproximadamente ${formattedCoinAmount} por ${formattedFiatAmount}.`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `Comprar ${coin}`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `Vender ${coin}`,
  // "Aproximadamente" marks the side that can still move. When selling, the coin amount is fixed
  // and the money is an estimate; in you_buy_coin it is the other way round. Moving the word would
  // promise the wrong figure.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Vendes ${formattedCoinAmount} por aproximadamente ${formattedFiatAmount}.`,
  quick_pool_fee: 'Comisión, incluida',
  quick_pool_explanation:
    'Operas con Vantorix, no con otro usuario. Tu cartera paga y cobra en cuanto se ejecuta la orden.',
  quick_see_offer: 'Ver el anuncio completo',
  // Coin amount and coin code are separate, while the total comes already formatted with its
  // currency: 0.5, ETH, user1 and "900 USD" give "¿Comprarle 0.5 ETH a user1 por 900 USD?".
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `¿Comprarle ${coinAmount} ${coinCurrency} a ${user} por ${totalAmountFormatted}?`,
  // Has the same values as the buying question, so the verb is the one sign of direction. In
  // Spanish "a" follows both verbs, meaning from the user after "Comprarle" and to the user after
  // "Venderle".
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `¿Venderle ${coinAmount} ${coinCurrency} a ${user} por ${totalAmountFormatted}?`,
  // The two amounts are not interchangeable: fiatAmountFormatted is the money the reader sends to
  // the user, and fiatTokenAmountFormatted is what the wallet receives in return. They can differ,
  // so both are shown before the reader agrees.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `¿Enviar ${fiatAmountFormatted} a ${user} y recibir ${fiatTokenAmountFormatted} en tu cartera?`,
  // Reverses the deposit question: the token amount now leaves the wallet and the fiat amount
  // arrives in the bank. Swapping the two placeholders would still compile but would misstate what
  // the reader gives up.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `¿Enviar ${fiatTokenAmountFormatted} de tu cartera a ${user} y recibir ${fiatAmountFormatted} en tu cuenta bancaria?`,
  // A withdrawal paid by a named method instead of into a bank account. The method follows "por",
  // so it must be a display name rather than an internal key.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `¿Enviar ${fiatTokenAmountFormatted} de tu cartera a ${user} y recibir ${fiatAmountFormatted} por ${method}?`,
  // Asks the question that you_buy_coin states, with the same split: the coin amount is
  // approximate and the money is exact. Keep the two consistent if either changes.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `¿Comprar aproximadamente ${formattedCoinAmount} por ${formattedFiatAmount}?`,
  // For a sale the estimate moves to the money received, matching you_sell_coin. Formatted amounts
  // must carry their units, for example "0.5 ETH" and "900 USD".
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `¿Vender ${formattedCoinAmount} por aproximadamente ${formattedFiatAmount}?`,
  // The explicit {' '} pieces are needed because JSX drops whitespace next to a line break;
  // without them the words would run together as "losTérminos". Just the inner text carries the
  // press handler, so pressing the rest of the label doesn't open the policy. The handler is
  // passed, not called, so it runs on press and not while rendering.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      Leí y acepto los{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        Términos de servicio P2P
      </VText>{' '}
      de Vantorix
    </VText>
  ),
  insufficient_balance: 'Saldo insuficiente',
  // "Suficientes" is plural, so the value should be a coin code such as USDT, as with the entries
  // that use "los".
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `No tienes suficientes ${coin} disponibles`,
  // Here totalAmount is what to deposit and coin is what the reader wants to buy, so the total
  // must name its own currency. The purchase is described as possible later, not as happening by
  // itself once the deposit arrives.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `Deposita ${totalAmount}. Podrás comprar tus ${coin} cuando tu cartera tenga suficiente.`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `Depositar ${coin}`,
  kyc_required_notice: 'Verifica tu identidad para abrir esta operación.',

  // My trades
  dashboard_escrow_active_trades: 'Operaciones activas',
  dashboard_escrow_disputed_trades: 'Operaciones en disputa',
  dashboard_escrow_closed_trades: 'Operaciones canceladas',
  dashboard_escrow_completed_trades: 'Operaciones completadas',
  reference: 'Número de operación',
  tradesNotFound: 'Todavía no hay operaciones aquí',
  download_csv_button: 'Enviarme esta lista por correo',
  download_trade_history_notice: 'Estamos preparando tu lista. La recibirás por correo en unos minutos.',
  download_trade_history_error: 'No pudimos preparar tu lista. Inténtalo más tarde.',
  time_remaining: 'Tiempo restante',
  // Putting the number after a colon avoids plural agreement: "Mensajes nuevos: 1" reads as well
  // as "Mensajes nuevos: 5", with no separate singular form.
  trade_unread_messages: ({ count }: Values<'count'>) => `Mensajes nuevos: ${count}`,
  banker_open_trades: ({ count }: Values<'count'>) => `Operaciones abiertas como agente: ${count}`,
  banker_commission_now: 'Tu comisión',
  banker_commission_next: 'Tu comisión con más operaciones',
  value: 'Monto',
  tradeValue: 'Valor',
  time: 'Hora',
  tradePrefixBuyer: '(compras)',
  tradePrefixSeller: '(vendes)',

  // Followed trades
  follow: 'Seguir',
  unfollow: 'Dejar de seguir',
  followed_trades: 'Operaciones',
  // The button is named by its key, follow, rather than by a typed copy of "Seguir". If that key
  // is renamed, the of value has to change with it. As a function, it builds its elements on each
  // call instead of once at module load.
  followed_none: () => (
    <VText>
      Elige <ButtonName of="follow" /> en una operación terminada y aquí verás cuánto valdría hoy.
    </VText>
  ),
  followed_swaps: 'Swaps',
  followed_bought: ({ value }: Values<'value'>) => `Compraste: ${value}`,
  followed_sold: ({ value }: Values<'value'>) => `Vendiste: ${value}`,
  followed_worth_now: 'Vale ahora',
  followed_buys_now: 'Con el dinero hoy comprarías',
  trade_back_now: 'Hacer la operación inversa',
  follow_trade_success: 'Ahora sigues esta operación.',
  follow_trade_not_success: 'No pudimos agregar esta operación a las que sigues. Inténtalo de nuevo.',
  unfollow_trade_success: 'Ya no sigues esta operación.',
  unfollow_trade_not_success: 'No funcionó, así que todavía sigues esta operación. Inténtalo de nuevo.',

  // Where the money of a trade goes
  trade_where_to_pay: 'Paga aquí',
  trade_where_you_paid: 'Pagaste aquí',
  trade_where_you_get_paid: 'Aquí recibes el pago',
  // The third view of one payment account: trade_where_to_pay is for the payer,
  // trade_where_you_get_paid for the reader as receiver, and this one for the partner as receiver.
  // The name comes after the verb, as Spanish allows.
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `Aquí recibe el pago ${partner}`,
  trade_deposit_needs_details: 'Danos más datos de tu transferencia para que podamos encontrarla',
  trade_faster_next_time: 'Haz más rápida tu próxima operación',

  // Chat
  chat_with: 'Chat:',
  quick_our_offer: 'Anuncio de Vantorix',
  chat_system: 'Sistema',
  chat_auto_reply: '(respuesta automática)',
  trade_status: 'Operación',
  opening: 'en curso',
  trade_dispute: 'en disputa',
  unknown: 'desconocido',
  view_file: 'Abrir el archivo',
  live_chat_enable_placeholder: 'Escribe un mensaje',
  live_chat_disable_placeholder: 'Este chat está cerrado',
  // The limit is printed before the actual length, the reverse of the parameter order. With length
  // 1200 and most 1000 it says that a message can have up to 1000 characters and that this one has
  // 1200.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `Un mensaje puede tener hasta ${most} caracteres. El tuyo tiene ${length}. Acórtalo o envíalo en dos partes.`,
  chat_support_team: 'Equipo de soporte',
  chat_message_unreadable: 'No podemos mostrar este mensaje.',
  chat_unreadable: 'No podemos mostrar este chat en este momento. La operación no se ve afectada.',
  chat_empty: 'Todavía no hay mensajes',
  chat_new_messages: 'Mensajes nuevos',
  chat_earlier_messages: 'Mensajes anteriores',
  today: 'Hoy',
  yesterday: 'Ayer',
  chat_sending: 'Enviando…',
  chat_not_sent: 'No enviado',
  chat_send_again: 'Enviar de nuevo',
  chat_picture: 'Foto del chat',
  chat_open_picture: 'Ver la foto completa',
  chat_add_picture: 'Agregar una foto',
  chat_another_picture: 'Elegir otra foto',
  chat_contact_warning:
    '¿Eso es un número de teléfono, un correo u otra app de chat? Solo podemos ayudarte con lo que acuerden aquí.',
  chat_no_contact: 'No, es otra cosa',

  // Paying for an offer
  deposit_at_partner: 'En línea, con nuestro socio de pagos',
  fiat_deposit_select_method: '¿Cómo quieres pagar?',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `Depositas ${amount}.`,
  no_deposit_methods_available:
    'No hay forma de depositar este monto en este momento. Prueba con otro monto o vuelve más tarde.',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal:
    'O págale a alguien que está retirando este monto o menos',
  // Returns elements because the sentence refers to a button by its key, escrow_create_offer. The
  // line break between "que" and "otras" collapses to a single space when rendered.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      No hay forma de depositar este monto en este momento. Presiona <ButtonName of="escrow_create_offer" /> y deja que
      otras personas te busquen.
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    'O págale a alguien que está retirando este monto o menos',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus: 'O págale a alguien que está retirando. Algunos pagos te dan un bono.',
  link_an_account: 'Vincular una cuenta bancaria',
  // Needs the name of the bank that receives the transfer, not the person withdrawing. The amount
  // must include its currency.
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `Enviar ${amount} a ${bankName}`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `Recibes un bono de ${amount}`,
  deposit_no_withdrawals: 'Nadie está retirando este monto o menos en este momento.',
  deposit_linked_accounts: 'Tus cuentas vinculadas',
  // The banks are inserted as one piece, so a list should already be joined for reading, as in "A,
  // B y C". An empty list would leave "cuentas de ." and is better not shown.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `Puedes vincular cuentas de ${banks}.`,

  // Publishing an offer
  offer_offer_created_successfully: 'Tu anuncio está publicado.',
  offer_offer_created_successfully_and_adjusted:
    'Tu anuncio está publicado. Bajamos su monto para ajustarlo a tu límite actual.',
  offer_offer_created_successfully_and_disabled_due_to_aml:
    'Tu anuncio está guardado pero inactivo, porque llegaste al límite de tu nivel.',
  offer_offer_updated_successfully: 'Tu anuncio está guardado.',
  offer_offer_updated_successfully_and_adjusted:
    'Tu anuncio está guardado. Bajamos su monto para ajustarlo a tu límite actual.',
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    'Tu anuncio está guardado pero inactivo, porque llegaste al límite de tu nivel.',
  // The side is that of the offer's owner: a selling offer is one that buyers answer.
  offer_title_sell: ({ coin }: Values<'coin'>) => `Anuncio de venta de ${coin}`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `Anuncio de compra de ${coin}`,
  offer_total_amount_sell: 'Cuánto vendes',
  offer_total_amount_buy: 'Cuánto compras',
  offer_fee: 'Comisión',
  // Gives the proceeds of the whole offer, not of one trade, and holds for the current price; if
  // the price changes, the amount has to be worked out again.
  offer_sells_for: ({ amount }: Values<'amount'>) => `A tu precio actual, recibes ${amount} cuando se venda todo.`,
  offer_buys_for: ({ amount }: Values<'amount'>) => `A tu precio actual, pagas ${amount} cuando se compre todo.`,
  // The placeholder is COIN in capitals, as in offer_minimum_amount and offers_explain_min_amount.
  // Property names are case-sensitive, so passing coin would print "undefined".
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `Operación máxima en ${COIN}`,
  offer_largest_below_smallest: 'El máximo es menor que el mínimo. Cambia uno de los dos.',
  offer_total_below_smallest: 'Esto es menos que tu operación mínima. Escribe más o baja el mínimo.',
  // In this group of four labels, sell or buy is the side of the offer, and taker or maker is
  // whose price is shown. This one is a selling offer seen from outside: what the buyers pay. The
  // coin is a parameter, so the btc in the keys doesn't limit the label to one coin.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `Los compradores pagan por ${coin}`,
  // For a buying offer the outside party is the seller, so the verb changes from paying to
  // receiving.
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `Los vendedores reciben por ${coin}`,
  // The owner of a selling offer receives money. With a fee this can be lower than the price the
  // buyers see, which is why the two labels are separate.
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `Recibes por ${coin}`,
  // The owner of a buying offer pays; the matching outside label is offer_buy_taker_btc_price.
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `Pagas por ${coin}`,
  offer_dollar_rate: 'Tu tasa por un dólar estadounidense',
  // The rate is a bare number, since "dólares estadounidenses" is already written out: coin USDT
  // and rate 1.001 read "Un USDT vale ahora 1.001 dólares estadounidenses." It explains why a
  // price set as a dollar rate still moves.
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `Un ${coin} vale ahora ${rate} dólares estadounidenses. Tu precio se mueve con él.`,
  offer_margin: 'Porcentaje del precio de mercado',
  offer_market_price: ({ price }: Values<'price'>) => `Precio de mercado: ${price}`,
  offer_seen_by_buyers: 'Esto es lo que ven los compradores',
  offer_seen_by_sellers: 'Esto es lo que ven los vendedores',
  offer_fee_included: 'comisión incluida',
  offer_best_now: 'Mejor anuncio ahora',
  offers_by_side: 'Tipo',
  offers_by_state: 'Estado',
  offer_column_offer: 'Anuncio',
  offer_column_price: 'Tu precio',
  offer_column_limits: 'Por operación',
  offer_column_payment: 'Se paga con',
  offer_column_seen: 'Visible para otros',
  // A rank within a total, so place should run from 1 to count: 3 and 40 give "Precio: puesto 3 de
  // 40 anuncios". For a poor rank, offer_place_far says so without numbers.
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `Precio: puesto ${place} de ${count} anuncios`,
  offer_place_far: 'Muchos anuncios tienen mejor precio',
  // The offer still exists but is hidden from others until the bank authorization is renewed, so
  // the text names the bank where the reader has to act.
  offer_lacks_consent: ({ bank }: Values<'bank'>) =>
    `Nadie ve este anuncio hasta que renueves tu autorización en ${bank}`,
  // The percent sign is part of this sentence, unlike in the price impact texts, so pass a bare
  // number. The hint about an extra digit fits the arithmetic: typing 1000 for a market price of
  // 100 is 900% above it.
  offer_price_far_above: ({ percent }: Values<'percent'>) =>
    `Esto está un ${percent}% por encima del precio de mercado. ¿Sobra un dígito?`,
  // A lost digit gives 10 instead of 100, which is 90% below market. Pass 90, not -90, because
  // "por debajo" already states the direction.
  offer_price_far_below: ({ percent }: Values<'percent'>) =>
    `Esto está un ${percent}% por debajo del precio de mercado. ¿Falta un dígito?`,
  offer_look_again: 'Revisa otra vez algunos de los campos de arriba.',
  offer_publishing: 'Publicando tu anuncio',
  offer_publishing_description: 'Esto tarda unos segundos.',
  offer_none_prepared: 'Todavía no hay ningún anuncio por publicar. Primero crea uno.',
  offer_step_1_description: 'Cripto y pago',
  offer_step_2_description: 'Precio y monto',
  offer_step_3_description: 'Condiciones',
  offer_unit_price: 'Precio por unidad',
  offer_enter_your_price: 'Tu precio',
  offer_order_limit: 'Operación mínima y máxima',
  offer_currency: 'Moneda del precio',
  offer_unit_price_explain:
    'Lo que recibes o pagas por una unidad de la cripto. Si hay comisión, se suma para quien compra y se descuenta a quien vende, así que los demás pueden ver un precio un poco distinto.',
  offer_payment_time_explain:
    'Los compradores tienen este tiempo para pagar y avisar que pagaron. Si tardan más, la operación se cancela y las criptos vuelven al vendedor.',
  offer_payment_account: 'Dónde recibes el pago',
  offer_choose_banks: 'Elegir bancos',
  offer_bank_missing: 'Elige al menos un banco.',
  offer_choose_gift_cards: 'Elegir tarjetas de regalo',
  offer_gift_card_missing: 'Elige al menos una tarjeta de regalo.',
  offer_choose_services: 'Elegir servicios',
  offer_service_missing: 'Elige al menos un servicio de pago.',
  offer_payment_account_missing: 'Elige dónde recibes el pago o agrega una cuenta nueva.',
  offer_payment_account_forget: '¿Quitar esta cuenta de tu lista? Tus anuncios la conservan.',
  offer_payment_account_new: 'Cuenta nueva',
  offer_tags: 'Etiquetas',
  offer_auto_reply: 'Mensaje automático',
  offer_auto_reply_explain: 'La otra persona lo recibe en cuanto se abre una operación.',
  // Although the key speaks of buying, the text is for a reader who is short of the coin itself,
  // as someone offering coins would be. Choose between this and the next entry by which balance
  // falls short.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `No tienes tantos ${coin} disponibles. Baja el monto o deposita más.`,
  // Here the money wallet is the limit, and maxQuantity is counted in coin, not in money: fiat
  // MXN, maxQuantity 25 and coin USDT give "Tu cartera en MXN alcanza para 25 USDT."
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `Tu cartera en ${fiat} alcanza para ${maxQuantity} ${coin}. Baja el monto o deposita más ${fiat}.`,
  // Both bounds are shares of the market price and need their own percent signs, as in "entre 80%
  // y 120% del precio de mercado". The lower one is printed first although max is listed first.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `Elige un precio entre ${min} y ${max} del precio de mercado.`,
  preview: 'Vista previa',
  offer_form_preview_text: 'Mira tu anuncio como lo verán los demás.',
  offer_price_type_fixed: 'Precio fijo',
  offer_price_type_dynamic: 'Sigue al mercado',
  offer_max_coin_price: 'El precio más alto que pagas',
  offer_min_coin_price: 'El precio más bajo que aceptas',
  offer_reference_exchange: 'Precio de mercado según',
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `Operación mínima en ${COIN}`,
  // The amount is printed before the coin, so it should be a bare number: 0.01 and ETH give "Al
  // menos 0.01 ETH".
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `Al menos ${amount} ${COIN}`,
  payment_time_limit: 'Tiempo para pagar',
  // Each placeholder is a node, so a value may be styled or be a component. The line breaks inside
  // the parentheses add no spaces, so a rate of 1800 renders as "(1800)", while the space after
  // the closing parenthesis and period is kept because the next VText starts on that line. The
  // exchange appears twice, once as the source of the rate and once in the note that the price
  // follows it.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      Este es el precio de {coin} según la tasa actual de {exchange} (
      <VText bold color="primary">
        {rate}
      </VText>
      ). <VText color="base-light">Cambia cada vez que cambia la tasa de {exchange}.</VText>
    </VText>
  ),
  offers_explain_terms: 'Dile a la otra persona lo que te importa, por ejemplo, qué bancos aceptas.',
  terms_of_trade_invalid: 'Escribe tus condiciones para este método de pago.',
  allow_user_level_from: 'Nivel mínimo de la otra persona',
  not_set: 'Cualquier nivel',
  advertisements: 'Anuncios',
  market_buy_price: 'Precio de compra del mercado',
  market_sell_price: 'Precio de venta del mercado',
  accept_bad_buy_price: 'Acepto comprar por encima del precio de mercado',
  accept_bad_sell_price: 'Acepto vender por debajo del precio de mercado',

  // Payment details
  buy_more_than_missing: 'También puedes comprar más. Lo que sobre se queda en tu cartera.',
  trade_payment_details: 'Datos de pago',
  vantorix_wallet: 'Cartera Vantorix',
  bank_name: 'Banco',
  bank_account_number: 'Número de cuenta',
  bank_account_name: 'Titular de la cuenta',
  payment_method: 'Método de pago',
  ifsc_code: 'Código IFSC',
  document_id_number: 'Número de documento',
  phone_number: 'Número de teléfono',
  account_holder_looking: 'Preguntando al banco de quién es esta cuenta…',
  account_holder_unknown:
    'No pudimos averiguar de quién es esta cuenta. Revisa el número y luego escribe tú el nombre.',
  linked_account: 'Cuenta bancaria vinculada',
  linked_accounts_none: 'Ahora no tienes ninguna cuenta bancaria vinculada que se pueda usar.',
  // The example shows the expected format, so it should be a complete number in the form the
  // reader must type. It is followed directly by the closing period.
  account_check_phone: ({ example }: Values<'example'>) => `Escribe el número de teléfono completo, como ${example}.`,
  account_check_email: 'Escribe un correo electrónico, como linh@example.com.',
  trade_check_account_number: 'Esto no parece correcto. Cópialo de la app de tu banco.',
  invalid_bank_account_number: 'Este número de cuenta no parece correcto. Revísalo e inténtalo de nuevo.',
  add_new: 'Agregar',
  p2p_banking_notice_info:
    'Elige una cuenta bancaria vinculada y entregaremos tus criptos por ti cuando el banco informe el pago.',
  alipay_email: 'Cuenta de Alipay',
  alipay_qr_url: 'Código QR de Alipay',
  wechat_qr_url: 'Código QR de WeChat',
  offer_alipay_email: 'Cuenta de Alipay',
  offer_alipay_email_explain: 'El correo o número de teléfono de tu cuenta de Alipay',
  offer_alipay_qr_url: 'Código QR de Alipay',
  offer_alipay_qr_url_explain: 'Una foto del código que otros escanean para pagarte',
  offer_wechat_qr_url: 'Código QR de WeChat',
  offer_wechat_qr_url_explain: 'Una foto del código que otros escanean para pagarte',
};
