/*
 * Supplies the Spanish wording for Vantorix Pay, both for shops that get paid and for the
 * customers who pay them. Each entry is a plain string, a function returning a string, or a
 * function returning markup. Parameters typed Nodes are placed only inside JSX, because an element
 * put into a template string would read "[object Object]"; those typed Values go into strings, and
 * once into markup. A payment's outcome is told twice: merchant_came_* speaks to the payer about
 * "tu cartera", merchant_got_* tells the shop about "el cliente". A change to one usually calls
 * for the same change in its partner.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * Typed against the English table through a type-only import, so the two share their keys and
 * nothing of the English text is loaded at run time. Each function takes one object and picks its
 * parameters by name, so their order in the braces does not matter.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      Presiona <VText>{registerLink}</VText> para registrarte como comercio y vender tus productos en línea.{' '}
      <VText>{landingPage}</VText>
    </VText>
  ),
  // Both links come in ready made, so their wording and targets are the caller's. Only the
  // sentence and the comma between them are set here, unlike entries that build an ExternalLink
  // with a fixed path.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      Recibe pagos en tu propio sitio web con <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  // The link text stands on its own line, and JSX trims the indentation around it, so no stray
  // spaces are underlined. The space before the link therefore has to be written out as {' '}.
  agree_with_merchant_terms_of_use: () => (
    <VText>
      Acepto los{' '}
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        términos de uso para comercios
      </ExternalLink>
    </VText>
  ),
  // Betting (Apuestas) and games (Juegos) are two different kinds of business, so they stay
  // separate entries.
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>Tienda en línea</Li>
        <Li>Servicios de internet</Li>
        <Li>Turismo, viajes y alquiler</Li>
        <Li>Servicios para empresas</Li>
        <Li>Apuestas</Li>
        <Li>Juegos</Li>
        <Li>Marketing y desarrollo web</Li>
        <Li>Otro</Li>
      </Ul>
    </VText>
  ),
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>Finanzas descentralizadas</Li>
        <Li>NFT</Li>
        <Li>Plataforma de criptomonedas</Li>
      </Ul>
    </VText>
  ),
  payments_and_invoices_description: () => (
    <VText>
      Recibe pagos con criptomonedas con todo lo que ofrece Vantorix Pay. Regístrate como comercio{' '}
      <ExternalLink href="/vantorix_pay">aquí</ExternalLink>.
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      Lee nuestras{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        preguntas frecuentes
      </ExternalLink>
      . Contacto:
    </VText>
  ),
  // The address helper is called twice, so the visible email and the mailto target stay the same.
  // This is the one link in the table that passes target="_blank", which leaves the current page
  // open while the article is read.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Vantorix Pay todavía no está disponible en {country}. Lee{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        este artículo
      </ExternalLink>{' '}
      para saber más, o escribe a <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink> si
      tienes preguntas.
    </VText>
  ),
  // The two {'\n'} make a blank line before the link. The source line break between them adds
  // nothing, since JSX drops whitespace that contains a newline, so removing one leaves the link
  // directly under the sentence.
  no_invoice: () => (
    <VText>
      Aprende a crear y enviar facturas con criptomonedas.{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">Más información</ExternalLink>
    </VText>
  ),
  no_product: () => (
    <VText>
      Aprende a recibir pagos con criptomonedas por tus productos.{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">
        Más información
      </ExternalLink>
    </VText>
  ),
  // The full stop starts its own source line, yet it still touches "aquí", because JSX trims the
  // line break and indentation before it. Adding a {' '} there would put a space in front of the
  // stop.
  common_questions_description: () => (
    <VText>
      Encontrarás respuestas a las preguntas más comunes{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        aquí
      </ExternalLink>
      . Para todo lo demás, escribe a <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>{' '}
      y te ayudaremos.
    </VText>
  ),
  pg_faq_1_answer: () => (
    <VText>
      Con Vantorix Pay, tu negocio puede recibir pagos con criptomonedas: en tu sitio web, con una página de pago para
      cada producto o por factura. Lee más en{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">este artículo</ExternalLink>.
    </VText>
  ),
  // Names the conditions together: approval, account level 1 or higher, the business certificate
  // and a permitted country. A verified phone number is given as the way to level 1, so this text
  // must change if the levels are redefined.
  pg_faq_2_answer: () => (
    <VText>
      Los negocios que hemos aprobado. Necesitas una cuenta de Vantorix en el nivel 1 o superior (verifica tu número de
      teléfono para llegar a él) y el certificado de tu negocio. Regístrate{' '}
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">aquí</ExternalLink> para ser comercio.
      Vantorix Pay solo está disponible en países donde los pagos con criptomonedas son legales.
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>Hay 3 formas de pagar. No todas las tiendas aceptan las 3.</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1: Comprar criptos</VText>
      </P>
      {'\n'}
      <P>Compra la cripto que pide la tienda. En cuanto la tengas, la usamos para hacer este pago.</P>
      {'\n\n'}
      <P>
        <VText bold>2: Cartera Vantorix</VText>
      </P>
      {'\n'}
      <P>
        Paga con criptos que ya tienes. Si la tienda pide otra cripto, cambiamos las tuyas y pagas la comisión del swap.
      </P>
      {'\n\n'}
      <P>
        <VText bold>3: Desde otra cartera</VText>
      </P>
      {'\n'}
      <P>
        Deposita criptos en tu cartera Vantorix para este pago. Si la tienda pide otra cripto, cambiamos las tuyas y
        pagas la comisión del swap.
      </P>
    </VText>
  ),
  // The currency is used twice, once after the amount and once to name the wallet. With 12 and
  // USDT it reads "Tomaremos 12 USDT de tu cartera de USDT"; only the amount is bold, so it must
  // not already contain the currency.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      Tomaremos <VText bold>{coin_amount}</VText> {coin_currency} de tu cartera de {coin_currency} para hacer este pago.
    </VText>
  ),
  // The reference is inserted as it is, so it should be in the form the customer knows. The
  // heading that goes with this text is the separate entry pending_payment_resume_title.
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `El pago ${pendingChargeRef} todavía no está terminado. Sigue donde lo dejaste.`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `Elige el anuncio de otro usuario y compra o vende Bitcoin por ${currencyName}. Vantorix bloquea el Bitcoin del vendedor hasta que se confirma el pago.`,
  // The visible text is built from siteName(), but the link itself is the path /invest, so a
  // different site name changes what is read and not where the link goes.
  common_questions_item_4_content: () => (
    <VText>
      Para invertir en altcoins, ve a{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>
      , elige una cripto, escribe un monto y crea tu inversión. Síguela en tu panel y ciérrala cuando quieras.
    </VText>
  ),
  // Takes two forms of the same currency: currency labels the wallet, while currencyName is the
  // word used in the sentences, three times. With MXN and pesos it speaks of a "cartera Vantorix
  // MXN" and of depositing and withdrawing "pesos". The answer begins with "Sí", so its question
  // has to be one that a yes fits.
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      Sí. Con una cartera Vantorix {currency} puedes depositar {currencyName} y retirar {currencyName} a tu cuenta
      bancaria local. Para depositar y retirar {currencyName}, sigue los pasos{' '}
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        aquí
      </ExternalLink>
      .
    </VText>
  ),
  // The coin appears in the first and last points, the second time after "tus", so a name that
  // also reads well as a plural is needed. The customer figure is fixed text and does not follow
  // any live count.
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Por qué esta es la cartera para ti:
      <Ol>
        <Li>Lista en 5 segundos: escribe tu correo y empieza a recibir {coin} de inmediato.</Li>
        <Li>Hecha para principiantes.</Li>
        <Li>Probada por 100,000 clientes de Vantorix.</Li>
        <Li>Segura: activa una app de autenticación para proteger aún mejor tus {coin}.</Li>
      </Ol>
    </VText>
  ),
  check_again: 'Revisar de nuevo',
  login_required_before_making_payment: 'Inicia sesión o crea una cuenta para hacer este pago.',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `Ir a ${url}`,
  'Stay here': 'Quedarme aquí',
  // The outer VText sets the colour and the inner one the weight. Both {' '} are needed because
  // the nested block sits on lines of its own; without them "Recibe", the amount and "de cashback"
  // would run together.
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      Recibe{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>{' '}
      de cashback si tu primera operación es para este pago.
    </VText>
  ),
  // No article stands before the coin, so the sentence works for a coin name of either gender.
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Depositar ${coin_currency}`,
  // "De arriba" only makes sense when the wallet's details are displayed above this message. It
  // asks the customer not to send again because a slow transfer may still arrive, and a second one
  // would then be an additional deposit.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `Todavía no ha llegado ningún depósito nuevo a la cartera de ${currency} de arriba. Una transferencia puede tardar un rato: no la envíes otra vez. Si sigue sin llegar, contacta a soporte.`,
  // Concerns payments too small to be made by deposit. If the minimum were 10 and the payment 6, a
  // deposit of just 6 would fall short, hence the advice to switch coin or method. The minimum
  // itself is not stated, only its currency.
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `Este pago es menor que el depósito mínimo de ${currency}. Elige otra cripto u otro método de pago.`,
  // The amount is the limit for one payment, not the price of the order. With a limit of 500, an
  // order of 1,200 has to be split by the shop into at least three payments.
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `Puedes pagar hasta ${amount} en un solo pago. Pide a la tienda que lo divida en varios pagos o escribe a nuestro equipo de soporte.`,
  // The word "nivel" is already in the sentence, so pass only the level: 2 gives "hasta el nivel
  // 2".
  account_verification_need_message: ({ level }: Values<'level'>) =>
    `Para continuar, verifica tu cuenta hasta el nivel ${level}.`,
  // The sentence names the source first although the destination comes first in the braces. With
  // source BTC and destination USDT it reads "cambiar BTC a USDT". It starts in lower case and has
  // no full stop, as a note set beside a price.
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `incluye la comisión por cambiar ${source_coin} a ${destination_coin}`,
  merchant_pay_to: ({ name }: Values<'name'>) => `Pagar a ${name}`,
  merchant_is_verified: 'Comercio verificado',
  merchant_is_not_verified: 'No hemos revisado este comercio. Paga solo si lo conoces.',
  // Adds no unit of its own, so the amount must arrive already formatted with its currency, for
  // example "20 USDT". The same goes for the other messages here that take an amount.
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `Pagar ${amount}`,
  merchant_vantorix_coin_wallet: 'Cartera Vantorix',
  merchant_buy_coin: 'Comprar criptos ahora',
  merchant_deposit_coin: 'Desde otra cartera',
  merchant_network_fee: 'Comisión de red, la paga quien recibe',
  merchant_receives: 'El destinatario recibe',
  // Promises that payment follows by itself once the coins are there, but also says what happens
  // to late ones: they stay in the customer's wallet and the shop gets nothing. The name is used
  // in both sentences.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `En cuanto tengas las criptos, las usamos para pagar a ${name}. No tienes que volver para eso. Las criptos que lleguen demasiado tarde se quedan en tu cartera y ${name} no recibe el pago.`,
  merchant_partner_offers: 'Comprar a un socio',
  merchant_send_exactly: 'Envía exactamente',
  // The amount is the new one, after the rate moved: if 10 became 10.2, pass 10.2. "No se tomó
  // nada" is true only while nothing has been debited, so this text must not be used after a
  // charge.
  merchant_price_changed: ({ amount }: Values<'amount'>) =>
    `La tasa cambió antes de que confirmaras. No se tomó nada. Ahora pagas ${amount}.`,
  // The unit is the abbreviation "s", which spares a singular and a plural form: 12 gives "12 s"
  // and 1 gives "1 s".
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `Nueva tasa en ${seconds} s`,
  // Covers two readers at once: one who has already sent coins and must wait instead of paying
  // twice, and one who has sent nothing and can go back for another method.
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `No se puede depositar ${coin} en este momento. Si enviaste algo que aún no ha llegado, espera a que llegue y no pagues de nuevo. Si no, vuelve atrás y elige otra forma de pagar.`,
  merchant_coin_sent: 'Ya envié las criptos',
  merchant_other_way: 'Pagar de otra forma',
  merchant_keep_way: 'Seguir esperando',
  // A warning for before the switch, as "si eliges otra forma ahora" shows. The coins are not
  // lost: they go to the wallet, but no longer count towards this shop's payment.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `Si eliges otra forma ahora, las criptos que aún lleguen irán a tu cartera y ya no servirán para pagar a ${name}.`,
  // The same consequence as merchant_other_way_note without the condition, for when the payment
  // can no longer use arriving coins.
  merchant_coins_on_way: ({ name }: Values<'name'>) =>
    `Las criptos que aún lleguen irán a tu cartera y ya no servirán para pagar a ${name}.`,
  // The second value is what remains, not the full price. For a payment of 50 where 30 arrived,
  // received is 30 and missing is 20; the 30 are already in the customer's wallet.
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `Llegaron ${received} y están en tu cartera. A este pago todavía le faltan ${missing}.`,
  // The amount is the excess alone, not everything that arrived. If 50 were due and 53 came, pass
  // 3; passing 53 would tell the customer that 53 too many had arrived.
  merchant_came_too_much: ({ amount }: Values<'amount'>) =>
    `Llegaron ${amount} más de lo necesario. El excedente fue a tu cartera.`,
  // The shop's view of merchant_came_too_little, with the same two values. It opens with "Aún no
  // está pagado" so that the 30 of 50 held ready by the customer are not mistaken for money
  // received.
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `Aún no está pagado: el cliente tiene listos ${received} y le faltan ${missing}.`,
  // As for the payer's text, the amount is only the surplus. It tells the shop that this part
  // stays with the customer, so it owes no refund for it.
  merchant_got_too_much: ({ amount }: Values<'amount'>) =>
    `Llegaron ${amount} más de lo necesario. El cliente los conserva.`,
  // Here the amount is all that arrived, unlike the surplus in merchant_got_too_much. If 30 of 50
  // had come when the payment closed, pass 30: the shop receives none of it.
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `El pago se cerró antes de que llegara el monto completo. El cliente conserva los ${amount} que llegaron.`,
  // The payer's version of merchant_got_too_late, taking the same total. The coins end up in the
  // payer's own wallet, which is why merchant_pay_after_all can offer them for a new payment.
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `El pago se cerró antes de que llegara el monto completo. Los ${amount} que llegaron fueron a tu cartera.`,
  merchant_payment_pending: 'Esperando tu pago',
  merchant_payment_confirmed: 'Esperando tu pago',
  merchant_payment_pre_processing: 'Tu pago está en camino',
  merchant_payment_processing: 'Tu pago está en camino',
  merchant_payment_completed: 'Pagado',
  merchant_payment_cancelled: 'Este pago se canceló',
  merchant_pay_after_all:
    '¿Todavía quieres pagar? Pide a la tienda un pago nuevo: puedes usar para él las criptos de tu cartera.',
  merchant_open_wallet: 'Abrir tu cartera',
  merchant_price: 'Precio',
  merchant_paid_with: 'Pagado con',
  merchant_payment_number: 'Número de pago',
  merchant_payment_time: 'Creado',
  merchant_time_left: 'Tiempo que te queda para pagar',
  select_payment_method: '¿Cómo quieres pagar?',
  select_coin_to_pay: '¿Con qué cripto pagas?',
  select_coin_to_deposit: '¿Qué cripto depositas?',
  kyc_now: 'Verificar ahora',
  account_verification_need: 'Primero verifica tu cuenta',
  swap_rate: 'Tasa',
  checking: 'Revisando',
  otherwise: 'O',
  payment_information: 'Datos del pago',
  order_information: 'Tu pedido',
  pending_payment_resume_title: 'Termina tu pago',
  receiver: 'Destinatario',
  merchant_pay: 'Pagar',
  merchant_amount_missing: 'Escribe un monto.',
  merchant_payment_message: 'Mensaje para quien recibe (opcional)',
  merchant_quantity_wrong: 'Escribe cuántos quieres, por ejemplo 2.',

  // Payments and invoices
  payments: 'Pagos',
  no_payment: 'Todavía no hay pagos aquí.',
  view_details: 'Ver detalles',
  download_charge_history_notice: 'Te enviaremos por correo los pagos completados de este periodo.',
  create_new_invoice: 'Nueva factura',
  create_invoice_successfully: 'Tu factura se envió.',
  merchant_invoices: 'Facturas',
  merchant_invoice: 'Factura',
  merchant_invoice_payer: '¿Quién tiene que pagar? Usuario o correo',
  merchant_invoice_payer_missing: 'Escribe un nombre de usuario o un correo.',
  merchant_invoice_description: '¿Por qué concepto? (opcional)',
  merchant_send_invoice: 'Enviar factura',
  merchant_check_amount:
    'Revisa el monto antes de entregar algo. Quien paga con un enlace puede cambiar lo que este pide.',
  merchant_payer: 'Quien paga',

  // A merchant's products and profile
  products: 'Productos',
  add_product_successfully: 'Tu producto se agregó.',
  update_product_successfully: 'Tus cambios se guardaron.',
  merchant_profile: 'Perfil del comercio',
  logo: 'Logo',
  uploaded_file: 'Tu archivo',
  preferred_payment_options_field_label: 'Formas de pago',
  preferred_payment_options_field_description:
    'Tus clientes pueden elegir entre estas. No elijas ninguna para ofrecerlas todas.',
  merchant_all_ways: 'Todas',
  vantorix_coin_wallet: 'Cartera Vantorix',
  deposit_coin: 'Desde otra cartera',
  merchant_your_shop: 'Tu tienda',
  merchant_settings: 'Ajustes de tu tienda',
  merchant_timeline_7d: '7 días',
  merchant_timeline_30d: '30 días',
  merchant_timeline_90d: '90 días',
  merchant_new_product: 'Nuevo producto',
  merchant_edit_product: 'Editar producto',
  merchant_add_product: 'Agregar producto',
  merchant_product: 'Producto',
  merchant_product_name: 'Nombre',
  merchant_product_name_missing: 'Escribe un nombre que tus clientes reconozcan.',
  merchant_product_price_missing: 'Escribe un precio mayor que 0.',
  merchant_product_description: 'Descripción (opcional)',
  merchant_product_since: 'Agregado',
  merchant_product_link: 'Para tus clientes',
  merchant_product_link_guide:
    'Envía este enlace o imprime el código. Tus clientes piden y pagan en la página que abre.',
  merchant_shop_link: 'Cobra con tu nombre',
  merchant_shop_link_guide:
    'Tus clientes escanean este código en tu caja o abren el enlace, y ellos mismos escriben el monto.',

  // Becoming a merchant
  website_url: 'Sitio web',
  website_url_field_description: 'Dónde te encuentran tus clientes',
  business_location: 'País de tu negocio',
  business_certificate: 'Registro del negocio',
  describe_further_about_your_business: '¿Qué vendes y a quién?',
  create_merchant_registration_request_successfully: 'Recibimos tu registro.',
  merchant_registration_title: 'Registrar tu comercio',
  merchant_registration_intro: 'Cuéntanos de tu negocio. Podrás recibir pagos en cuanto lo aprobemos.',
  merchant_registration_send: 'Enviar registro',
  merchant_website_missing: 'Escribe una dirección como tienda.com.',
  merchant_phone_missing: 'Escribe un número de teléfono donde podamos contactarte.',
  merchant_location_missing: 'Elige el país de tu negocio.',
  merchant_location_closed: 'Los negocios de este país todavía no pueden recibir pagos.',
  merchant_choose_country: 'Elige un país',
  merchant_certificate_missing: 'Sube el registro de tu negocio.',
  enterNumber: 'Número de teléfono',
  merchant_registration_result: 'Tu registro',
  merchant_registration_pending: 'Estamos revisando tu negocio. Te avisaremos en cuanto sepamos más.',
  merchant_registration_approved: 'Ya puedes recibir pagos.',
  merchant_registration_rejected:
    'Todavía no podemos permitir que tu negocio reciba pagos. Puedes cambiar tus datos y registrarte de nuevo.',
  merchant_open_dashboard: 'Abrir tu tienda',
  merchant_register_first: 'Esto es para tiendas que ya aprobamos. Registra la tuya o mira cómo va tu registro.',
  merchant_leave_form: 'Salir sin guardar',
  merchant_register_again: 'Registrarme de nuevo',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description:
    'Recibe pagos con criptomonedas de clientes de cualquier lugar y mira cómo llega cada uno.',
  payment_gateway_subheading: 'Una cuenta para todas tus formas de vender',
  payment_gateway_subheading_description: 'En tu sitio web, con una página de pago para cada producto o por factura.',
  vantorix_pay_supports_coins_section_heading: 'Tus clientes eligen la cripto',
  vantorix_pay_supports_coins_section_subheading: 'Recibes USDT, o la cripto en la que pusiste tu precio.',
  integration: 'Agrégalo a tu tienda',
  integration_description: 'Elige lo que va con tu forma de vender.',
  common_questions: 'Preguntas frecuentes',
  merchant_watch_video: 'Mira cómo funciona',
  merchant_gain_live: 'Mira llegar el dinero',
  merchant_gain_live_description:
    'Tu lista de pagos se actualiza al instante: sabes que te pagaron mientras el cliente sigue ahí.',
  merchant_gain_product: 'Vende sin sitio web',
  merchant_gain_product_description: 'Cada producto tiene su propia página. Envía su enlace o imprime su código.',
  merchant_gain_money: 'Pon precios en tu propia moneda',
  merchant_gain_money_description:
    'En tu sitio web, un precio en tu moneda se convierte en la cantidad correcta de criptos cuando el cliente paga.',
  merchant_gain_invoice: 'Envía facturas',
  merchant_gain_invoice_description: 'Para clientes con cuenta en Vantorix: basta su nombre de usuario o su correo.',
  merchant_integration_api: 'Conecta tu sitio web',
  merchant_integration_plugin: 'Agrega un botón de pago',
  pg_faq_1_question: '¿Qué es Vantorix Pay?',
  pg_faq_2_question: '¿Quién puede recibir pagos?',
  pg_faq_3_question: '¿Qué necesitan mis clientes?',
  pg_faq_3_answer:
    'Una cuenta de Vantorix y, para montos más altos, la identidad verificada. Pagan con criptos que tienen, las compran mientras pagan o las envían desde otra cartera.',
  pg_faq_4_question: '¿Cuándo tengo el dinero?',
  pg_faq_4_answer: 'En cuanto se completa un pago, sus criptos están en tu cartera Vantorix.',
};
