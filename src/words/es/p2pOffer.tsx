/*
 * Holds the Spanish wording for an offer, for the limits and warnings around taking it, and for
 * the trader behind it. Fixed sentences are plain strings; sentences with changing parts are
 * functions that take one object of named values and return a finished string, with no markup
 * involved. Values go into the text just as they come, so amounts, dates and words have to be
 * formatted, and in Spanish, before the call. The English table is imported as a type only, so it
 * shapes the keys during type checking and brings no English text in at run time.
 */
import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `Precio por ${coin}, comisión incluida`,
  // The two values are treated differently: price must bring its own currency, while the percent
  // sign is written here. With price '500 MXN' and percent 1 this reads '500 MXN antes de la
  // comisión del 1%'.
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) =>
    `${price} antes de la comisión del ${percent}%`,
  // No sign is added, so the direction has to be in the value: -2 gives '-2% vs. mercado' and 2
  // gives '2% vs. mercado'. A price equal to the market has its own sentence in
  // offer_price_as_market.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `${percent}% vs. mercado`,
  offer_price_as_market: 'A precio de mercado',
  offer_you_pay_by: 'Pagas con',
  offer_you_are_paid_by: 'Te pagan con',
  offer_whole_trade_takes: 'Toda la operación suele tardar',
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} min`,
  offer_available: 'Disponible',
  offer_still_wanted: 'El comprador aún quiere',
  offer_see_profile: 'Perfil',
  explain: ({ coin }: Values<'coin'>) =>
    `Cuando empieza una operación, los ${coin} que compras pasan de la cartera del vendedor a la custodia de Vantorix. Ahí quedan bloqueados hasta que la operación se confirme o se cancele, así que el vendedor no puede recuperarlos mientras pagas.`,
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Bloqueamos el ${coin} del vendedor hasta que se confirma el pago. Paga solo cuando la operación te lo pida.`,
  // Differs from offer_buyer_protection in what frees the coin: here the report of the seller's
  // bank is enough, there the payment has to be confirmed. Showing the wrong one would promise the
  // buyer a release that does not come by itself.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Bloqueamos el ${coin} del vendedor. Lo recibes automáticamente cuando su banco informe tu pago. Paga solo cuando la operación te lo pida.`,
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `Tu ${coin} pasa al comprador solo en el momento en que su dinero llega a tu cartera.`,
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `El comprador solo recibirá tu ${coin} cuando tú o nuestro equipo de soporte confirmen el pago.`,

  // How much to trade
  offer_you_pay: 'Pagas',
  offer_you_send: 'Envías',
  offer_you_receive: 'Recibes',
  // The currency is written once, after both limits, so min and max must be in that same currency
  // and carry no code of their own: 100, 5000 and MXN give 'De 100 a 5000 MXN por operación'.
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `De ${min} a ${max} ${currency} por operación`,
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `Escribe un monto de ${min} a ${max} ${currency}.`,
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `A lo que recibes ya se le descontaron ${amount} ${currency} de impuestos.`,
  offer_agree: 'Acepto las condiciones',
  offer_agree_first: 'Acepta las condiciones para continuar.',
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Comprar por ${amount} ${currency}`,
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Vender por ${amount} ${currency}`,
  offer_login_keeps_amount: 'Ahora vas a iniciar sesión. No tendrás que escribir el monto otra vez.',
  offer_price_warning: 'Revisa el precio',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Te faltan ${amount} ${currency} en tu cartera en ${currency} para esta operación.`,
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `Depositar ${amount} ${currency}`,
  offer_finish_deposit: 'Terminar tu depósito',

  // Why an offer cannot be taken
  offer_gone: 'Este anuncio ya no existe.',
  offer_not_loaded: 'No pudimos cargar este anuncio. Revisa tu conexión e inténtalo de nuevo.',
  offer_see_others: 'Ver otros anuncios',
  offer_switched_off: 'Este anuncio está cerrado por ahora.',
  offer_user_barred: 'Tu cuenta no puede operar en este momento. Nuestro equipo de soporte puede decirte por qué.',
  offer_is_yours_off: 'Este es tu propio anuncio. Está inactivo, así que nadie puede operar con él.',
  offer_asks_for_documents:
    'Primero verificas tu identidad. Enviar tu documento toma unos minutos; luego lo revisamos.',
  offer_documents_in_review: 'Todavía estamos revisando tus documentos. Podrás operar en cuanto los aceptemos.',
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Pagas desde tu cartera y recibes el ${coin} en el mismo momento.`,
  offer_is_yours: 'Este es tu propio anuncio, así que tú no puedes operar con él.',
  offer_change: 'Editar anuncio',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `Acerca de ${username}`,
  trader_country: 'País',
  trader_phone: 'Número de teléfono',
  trader_documents: 'Documento de identidad',
  trader_bank: 'Cuenta bancaria',
  trader_peers: 'Con la confianza de otros usuarios',
  trader_bank_known: 'Registrada',
  trader_verified: 'Verificado',
  trader_not_verified: 'Sin verificar',
  trader_in_review: 'En revisión',
  trader_rejected: 'Rechazado',
  trader_vouched_for: 'Sí',
  trader_not_vouched_for: 'Todavía no',
  trader_good_reviews: 'Buenas opiniones',
  trader_positive: 'Buena',
  trader_neutral: 'Regular',
  trader_negative: 'Mala',
  trader_since: ({ date }: Values<'date'>) => `en Vantorix desde ${date}`,
  trader_no_volume: 'Sin operaciones todavía',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  // offerType goes inside the parentheses as it is, so it has to arrive as a Spanish word.
  // coinName and coinCurrency name the same coin, while currency belongs to the price: Bitcoin,
  // BTC, 900000 and MXN end up as 'Bitcoin (BTC)' and '900000 MXN'.
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `Anuncio de un usuario (${offerType}): ${coinName} (${coinCurrency}) en Vantorix, ${pricePerCoin} ${currency}`,
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `A este anuncio ya no le quedan suficientes ${coin_currency} para su operación mínima. Elige otro anuncio para operar con ${coin_currency}.`,
  // The percentage is counted from the buyer's price, not from the market: with a bid of 100 and a
  // market price of 110 the market is 10% higher, although the bid is only about 9% below it. The
  // words 'más de un' make the value a threshold that has been passed, not the exact gap.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `El precio de mercado está más de un ${percent}% por encima del precio de este comprador. ¿Quieres vender de todos modos?`,
  // Here the market is the base, the reverse of low_bid_rate_confirmation: an ask of 110 against a
  // market price of 100 is 10% higher.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `El precio de este vendedor está más de un ${percent}% por encima del precio de mercado. ¿Quieres comprar de todos modos?`,
  profile_block: 'Bloquear',
  profile_blocked: 'Bloqueaste a este usuario.',
  profile_block_explanation: 'Ya no verán los anuncios el uno del otro.',
  profile_unblock: 'Desbloquear',
  profile_unblock_explanation:
    'Volverán a ver los anuncios el uno del otro, a menos que este usuario también te haya bloqueado.',
  profile_error_blocking: 'No funcionó. Inténtalo de nuevo.',
  unblock: 'Desbloquear',
  blockExplanation: 'Ya no verán los anuncios el uno del otro.',
  unblockExplanation:
    'Volverán a ver los anuncios el uno del otro, a menos que este usuario también te haya bloqueado.',
  tradeVolume: 'Volumen operado',
  tradeCount: 'Operaciones completadas',
  partnerCount: 'Personas con las que operó',
  feedbackFor: ({ username }: Values<'username'>) => `Opiniones sobre ${username}`,
  certify_this_account: 'Conozco a este usuario y confío en él',
  certified_this_account: 'Confías en este usuario',
  certify_explanation: 'Otras personas se guían por esto. Hazlo solo si de verdad conoces a esta persona.',
  offer_payment_time: 'Tiempo para pagar',
  offers_out_of_sight: 'Nadie verá tus anuncios hasta que puedas volver a operar.',
  offers_all_paused: 'En este momento nadie puede operar con tus anuncios. Activa uno para recibir operaciones.',
  offer_more: 'Más opciones de este anuncio',
  number_of_uncompleted_trade_tooltip: 'Operaciones que ya empezaron y todavía no terminan.',

  price_included_fee: 'Los precios incluyen la comisión.',
  blockedAccounts: 'Usuarios bloqueados',
  profileErrorBlocking: 'No funcionó. Inténtalo de nuevo.',
};
