/*
 * Supplies the Spanish wording for the pages that present the business: who runs it, how a trade
 * is protected, the products, the apps, the press, contact, partners, and Bitcoin prices by
 * country. The table holds finished strings, plus small functions for sentences that need a coin
 * or currency put in. Such a function takes one object, reads its named values and returns the
 * whole sentence, so word order stays a matter for this language alone. Both imports are type-only
 * and vanish when compiled, so loading this table does not load the English one. Nothing here
 * keeps state or depends on call order.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/**
 * The type is derived from the English table, so keys are shared between languages and only the
 * values are Spanish. Two keys are whole English sentences; they are matched by exact text, so
 * even a changed full stop would make them different keys. Several entries describe the same trade
 * rules and must agree: the seller's crypto is locked before the buyer sees where to pay, it moves
 * once the seller confirms the money, it goes back if time runs out unpaid, and it stays locked
 * during a dispute. A change to that process touches the about, escrow and market texts together.
 */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: 'Personas que operan con personas',
  // The coin is named twice, the second time after the masculine article "el", so pass a name that
  // reads well there. With coin 'Bitcoin' the text speaks of "un mercado de Bitcoin" and later of
  // "el Bitcoin del vendedor". An article or plural inside the value would break the second
  // phrase.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix es un mercado de ${coin} entre personas: compran y venden directamente entre sí, y nosotros mantenemos bloqueado el ${coin} del vendedor hasta que se confirma el pago.`,
  vantorixGrowth:
    'Empezamos en 2014. Hoy operan aquí personas de Vietnam, Nigeria, Sudáfrica, India y otros países, cada quien con su propio dinero.',
  about_contact: 'Puedes escribirnos:',
  about_assistance: 'Si necesitas ayuda',
  about_law_enforcement: 'Para la policía y los tribunales',
  about_marketing: 'Para la prensa y los socios',
  about_us_title: 'Tu dinero, de persona a persona',
  about_us_text:
    'Vantorix es un mercado donde las personas se compran y venden criptos entre sí, con el dinero y el banco que ya usan.',
  about_us_between_title: 'Estamos entre el comprador y el vendedor',
  about_us_between_text:
    'Las criptos del vendedor se bloquean antes de que pague el comprador. Pasan al comprador cuando el vendedor confirma el pago. Si algo sale mal, nuestro equipo de soporte revisa las pruebas de ambas partes y decide.',
  our_story_in_number: 'Nuestra historia en cifras',
  years_in_business: 'Años de trayectoria',
  trading_volume: 'Operado hasta hoy',
  supported_countries: 'Países',
  our_core_values: 'Lo que defendemos',
  value_clear: 'Claridad',
  value_clear_text: 'Ves el precio, nuestra comisión y lo que recibes antes de confirmar.',
  value_fair: 'Justicia',
  value_fair_text: 'Las mismas reglas valen para todos, y en una disputa se escucha a ambas partes.',
  value_careful: 'Cuidado',
  value_careful_text: 'Confirmas cada retiro antes de que salga de tu cartera.',
  value_near: 'Cercanía',
  value_near_text: 'Tu propia moneda, métodos de pago de tu país y una app que funciona en un teléfono sencillo.',
  about_us_fees_title: 'Cómo ganamos nuestro dinero',
  about_us_fees_text:
    'Cobramos una comisión por algunas de las cosas que haces aquí. La ves antes de confirmar, y todas nuestras comisiones están en una sola página.',
  about_us_fees_link: 'Ver todas las comisiones',
  about_us_rules_title: 'Reglas que se pueden leer',
  about_us_rules_text:
    'Lo que prometemos, lo que te pedimos, lo que hacemos con tus datos y cómo dejamos fuera el dinero robado.',
  cano_h1_careers: 'Trabaja con nosotros',
  join_our_team: 'Únete a nuestro equipo',
  join_our_team_description:
    'Construimos una plataforma a la que la gente confía su propio dinero. Mira dónde podrías ayudar.',

  // How a trade is protected
  escrowedCanoTitle: 'Protección de las operaciones',
  escrow_intro: 'Mientras el comprador paga, guardamos las criptos y ninguna de las partes puede tocarlas.',
  escrow_lock: 'Las criptos se bloquean',
  escrow_lock_text:
    'Primero bloqueamos las criptos del vendedor, y solo después el comprador ve dónde pagar. El vendedor no puede gastarlas ni retirarlas.',
  escrow_pay: 'El comprador le paga al vendedor',
  escrow_pay_text:
    'El dinero va directamente de uno al otro, como dice el anuncio. La operación muestra la cuenta, el monto exacto y cuánto tiempo hay para pagar.',
  escrow_release: 'El vendedor entrega las criptos',
  escrow_release_text:
    'Cuando el dinero llegó, el vendedor lo confirma y las criptos están en la cartera del comprador.',
  escrow_trouble: 'Si algo sale mal',
  escrow_unpaid: 'El comprador no paga',
  escrow_unpaid_text:
    'La operación se cancela cuando se acaba el tiempo, y el vendedor recupera las criptos. Por eso, si compras, marca la operación como pagada en cuanto hayas enviado el dinero.',
  escrow_unreleased: 'El vendedor no entrega las criptos',
  escrow_unreleased_text:
    'Abre una disputa. Las criptos siguen bloqueadas mientras nuestro equipo de soporte revisa las pruebas de ambas partes y decide.',
  escrow_limits: 'Lo que no podemos proteger',
  escrow_limits_text:
    'Las criptos entregadas no se pueden recuperar. Por eso, revisa tu propia cuenta bancaria antes de entregarlas: una captura de pantalla o un mensaje no es una prueba. Y lo que acuerden fuera del chat de la operación no cuenta en una disputa.',
  escrow_rules: 'Leer las reglas de las operaciones',

  // What we offer
  product_market_title: 'Comprar y vender',
  product_market_tagline: 'A personas reales, con tu propio dinero',
  // The currency follows "en" directly, so a bare code or name fits: 'MXN' gives "Compara anuncios
  // en MXN". The sentence also promises that crypto arrives when the seller confirms the payment,
  // not when the buyer sends it, which matches the escrow texts above.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `Compara anuncios en ${currency}, paga como prefieras y recibe tus criptos cuando el vendedor confirme el pago.`,
  explore_now: 'Echar un vistazo',
  explore_more: 'Ver más',
  convert_everything_instantly: 'Cambia una cripto por otra',
  swap_product_description: 'Ves el precio y la comisión antes de confirmar.',
  liquidity: 'Pools',
  boost_your_passive_income: 'Gana una parte de las comisiones de swap',
  liquidity_product_description:
    'Pon criptos en un pool. Cuantas más personas hagan swaps en él, más ganas. Los precios también pueden moverse en tu contra.',
  borrow_and_lend_crypto_in_a_second: 'Presta criptos o pide un préstamo con ellas como garantía',
  lending_product_description: 'Presta lo que tienes y gana intereses, o úsalo como garantía de un préstamo.',
  wallet: 'Cartera',
  safely_store_your_crypto: 'Guarda todas tus criptos en un solo lugar',
  wallet_product_description: 'Deposita, retira y envía criptos, y mira cuánto valen.',

  // The apps
  vantorix_apps: 'Vantorix en tu teléfono',
  trade_anytime_anywhere: 'Opera donde estés',

  apps_scan: 'Escanea esto con tu teléfono',
  apps_google_play: 'Descárgala en Google Play',
  apps_app_store: 'Descárgala en App Store',
  apps_already_here: 'Ya estás usando la app.',

  // The press
  canoTitleMedia: 'Lo que la prensa escribe sobre Vantorix',
  exchangesListedOn: 'Dónde aparecen nuestros precios',
  press_none: 'Todavía no hay artículos. Cuando la prensa escriba sobre nosotros, podrás leerlo aquí.',
  media_contact: 'Para la prensa',
  media_contact_text: '¿Tienes una pregunta o quieres hablar con alguien del equipo? Escríbenos:',
  vantorix_in_the_news: 'Vantorix en las noticias',
  vantorix_in_media: 'Lo que escribe la prensa',
  vantorix_in_media_description: 'Lee lo que otros dicen de nosotros.',

  // Reaching us
  love_to_hear_from_you: 'Nos alegra saber de ti.',
  contact_address: 'Dirección',
  email: 'Correo electrónico',
  contact_phone_number: 'Teléfono',

  // Partners
  partners_intro: '¿Te gustaría trabajar con nosotros? Dinos quién eres y qué tienes en mente.',
  partners_name: 'Tu nombre',
  partners_name_missing: 'Escribe tu nombre.',
  partners_company: 'Empresa (opcional)',
  partners_message: 'Qué tienes en mente',
  partners_message_missing: 'Cuéntanos de qué se trata.',
  'Thanks for your message. We will contact you shortly for further discussion.':
    'Gracias por tu mensaje. Pronto te contactaremos para conversar.',
  'Internal server error': 'Algo falló de nuestro lado. Inténtalo de nuevo.',
  partner_program_title: 'Trae personas a Vantorix',
  partner_program_text:
    '¿Escribes, enseñas o llevas una comunidad? Únete al programa y nuestro equipo de socios te escribirá por correo sobre lo que podemos hacer juntos.',
  partner_program_join: 'Unirme al programa',
  partner_program_joined: 'Ya eres socio',
  partner_program_joined_text: 'Nuestro equipo de socios tiene tu correo y te escribirá.',

  // A country's own page
  register_enjoy_0_fees: 'Crear cuenta',
  country_pay_with: 'Compra con:',
  country_others: 'Otros países:',
  converter_note: 'A la tasa de hoy. Cada anuncio tiene su propio precio.',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `Bitcoin en ${currency}`,
  // One currency value fills three places, and the first stands after the plural "tus". A code
  // such as 'MXN' suits them all: "tus MXN en Bitcoin", "MXN a Bitcoin" and "Bitcoin a MXN". A
  // singular name such as 'peso' would read wrongly in the first.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `Mira cuánto valen tus ${currency} en Bitcoin. Nuestra calculadora convierte ${currency} a Bitcoin y Bitcoin a ${currency} a la tasa actual.`,
  // Heading for the price list that the next entry describes. Pass both the same currency, or the
  // title and its explanation will disagree.
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `Precios de Bitcoin en ${currency}`,
  // Speaks of today's rate and of the amounts people look up most, so it belongs beside a list of
  // chosen amounts rather than a history of prices.
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `Lo que vale Bitcoin en ${currency} a la tasa de hoy, para los montos que más se consultan.`,
  // The order of the two values carries the direction: from 'MXN' and to 'BTC' gives "MXN a BTC",
  // and exchanging them gives "BTC a MXN". One entry therefore serves either direction, with the
  // caller deciding which side comes first.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} a ${to}`,
  // The amount and the coin are fixed in the text, so the figures shown with it must be the price
  // of one whole bitcoin. Only the currency varies: 'MXN' gives "1 BTC en MXN, día a día", a
  // caption for daily values.
  converter_week: ({ currency }: Values<'currency'>) => `1 BTC en ${currency}, día a día`,
};
