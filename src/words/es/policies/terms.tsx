/*
 * Holds the Spanish agreement between the user and the service, from opening an account to closing
 * it, and shows it through one component. The sections are an ordered list: the array order is the
 * reading order. The numbers are typed into the headings, so adding or moving a section means
 * renumbering the ones after it by hand, and checking that no other text points to an old number.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Several rules here depend on each other. Section 4 says the seller's crypto is locked before the
 * buyer pays, goes to the buyer once the seller confirms, and returns to the seller on
 * cancellation; section 5 lets support decide over that same locked crypto. The trading policy
 * repeats the rules on paying from an account in your own name and on disputes, so keep both in
 * step. Section 10 has an order too: finish trades, withdraw, then ask to close. The account
 * closes 30 days later, so a request on 1 March ends on 31 March.
 */
const sections: Section[] = [
  [
    '1. Qué cubren estos términos',
    'Estos términos son el acuerdo entre tú y Vantorix para el sitio web, las apps y todo lo que haces con ellos. Al abrir una cuenta, los aceptas.',
    'Vantorix es un mercado. Compras y vendes criptos con otras personas y, en algunos países, con nosotros. Bloqueamos las criptos de cada operación hasta que se confirma el pago, cuidamos tus carteras y resolvemos disputas.',
  ],
  [
    '2. Quién puede usar Vantorix',
    'Debes ser mayor de edad donde vives y tener permitido allí tener criptos y operar con ellas. Cada persona puede tener una sola cuenta, a su propio nombre.',
    'Podemos pedirte que verifiques tu identidad antes de operar, depositar o retirar, y otra vez más adelante si la ley o la seguridad de tu cuenta lo requieren.',
  ],
  [
    '3. Tu cuenta',
    'No compartas tu correo, tu app de autenticación ni tus dispositivos. Cualquiera que los tenga puede mover tu dinero. Si pierdes uno de ellos o puede tenerlo otra persona, bloquea tu cuenta de inmediato en Ajustes y luego escribe a soporte.',
    'Nunca te pediremos un enlace de acceso ni un código, ni por teléfono ni en un chat.',
  ],
  [
    '4. Operaciones',
    'Si publicas un anuncio, te comprometes a cumplirlo, dentro de sus límites y condiciones. Las criptos del vendedor se bloquean antes de que pague el comprador. Pasan al comprador cuando el vendedor confirma el pago, y vuelven al vendedor si la operación se cancela.',
    'Paga solo desde una cuenta a tu nombre y solo a la cuenta que aparece en la operación. Marca una operación como pagada solo cuando hayas pagado, y confirma un pago solo cuando el dinero haya llegado.',
    'Cuando las criptos se entregaron, no puedes recuperarlas.',
  ],
  [
    '5. Disputas',
    'Cualquiera de las dos partes puede abrir una disputa. Nuestro equipo de soporte revisa entonces los registros de pago, el chat y las pruebas de ambas partes, y decide quién recibe las criptos bloqueadas. Responde dentro del plazo que te dé soporte. Si no respondes, decidiremos con lo que tengamos.',
  ],
  [
    '6. Carteras, depósitos y retiros',
    'Envía criptos solo por la red que aparece con la dirección. Las criptos enviadas por cualquier otra red o a una dirección equivocada se perderán, y no podemos recuperarlas.',
    'Cuando un retiro ya se envió a su red, no se puede detener. Podemos retener un depósito o un retiro mientras revisamos de dónde viene el dinero.',
  ],
  [
    '7. Comisiones',
    'Verás todas nuestras comisiones antes de confirmar. Las redes y los bancos pueden cobrar las suyas.',
  ],
  [
    '8. Riesgos',
    'Los precios de las criptos se mueven rápido, y puedes perder lo que pongas. Nada en Vantorix es asesoría financiera. Opera solo con dinero que puedas permitirte perder.',
  ],
  [
    '9. Lo que no está permitido',
    'No puedes usar Vantorix para las ganancias de un delito, para fraudes, en nombre de otra persona, para atacar el servicio ni para evadir sus límites. Cerramos las cuentas que lo hacen y las denunciamos cuando la ley lo indica.',
  ],
  [
    '10. Cierre de una cuenta',
    'Puedes cerrar tu cuenta en Ajustes. Primero termina tus operaciones y retira todo tu dinero y tus criptos: después de pedir el cierre, es posible que ya no puedas hacerlo. La cerramos 30 días después. Podemos bloquear o cerrar una cuenta que incumpla estos términos. Lo que es tuyo sigue siendo tuyo, salvo que un tribunal o la ley decidan otra cosa.',
  ],
  [
    '11. De qué somos responsables',
    'Hacemos todo lo posible por mantener el servicio en marcha y tu dinero protegido. No somos responsables de pérdidas causadas por cambios de precio, por otros usuarios, bancos o redes, ni por un dispositivo o una cuenta que no protegiste.',
  ],
  [
    '12. Cambios',
    'Si estos términos cambian de forma importante, te pediremos que los leas y los aceptes de nuevo. Encuentras la versión y su fecha al comienzo de esta página.',
  ],
];

/**
 * Every call passes the same array object, because it is created outside the function. Treat it as
 * read-only: a change made to it at run time would show up in each later render.
 */
export const terms_of_service = () => <LongText sections={sections} />;
