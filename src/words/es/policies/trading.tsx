/*
 * Gives buyers and sellers in Spanish the step-by-step rules for a trade, from reading the ad to a
 * dispute. It is fixed text with a thin component around it, and nothing here enforces the rules.
 * A change in how trades work has to be written here by hand.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Sections 2 and 3 are the two sides of one trade: the buyer pays and marks it, then the seller
 * checks the bank and releases. Section 2 also covers money sent but not marked in time: the trade
 * is cancelled, and the buyer reopens it rather than paying twice.
 */
const sections: Section[] = [
  [
    '1. Antes de una operación',
    'Lee las condiciones del anuncio, sus límites y cuánto tiempo tienes para pagar. Abre una operación solo si puedes pagar, o entregar las criptos, en ese tiempo.',
  ],
  [
    '2. Si compras',
    'Envía el monto exacto en un solo pago, desde una cuenta a tu nombre y con el concepto de transferencia que aparece en la operación. No menciones criptomonedas en él si la operación te pide que no lo hagas.',
    'Marca la operación como pagada en cuanto hayas pagado y guarda el comprobante. Una operación que no se marca como pagada a tiempo se cancela, aunque hayas enviado el dinero. Si eso pasa, no pagues de nuevo: reabre la operación de inmediato. Si no puedes, escribe a soporte.',
  ],
  [
    '3. Si vendes',
    'Revisa tu propia cuenta bancaria antes de confirmar. Una captura de pantalla, un correo o un mensaje de texto no es una prueba. Asegúrate de que el monto y el nombre de quien envía coincidan con la operación.',
    'Cuando el dinero esté ahí, entrega las criptos sin demora. Si lo envió otra persona, no las entregues. Abre una disputa y soporte te ayudará a devolver el pago.',
  ],
  [
    '4. El chat',
    'Habla de una operación solo en su propio chat. No podemos comprobar lo que acuerden en otro lugar, y no cuenta en una disputa. Nunca compartas enlaces de acceso ni códigos.',
  ],
  [
    '5. Cancelaciones',
    'Cuando las criptos están bloqueadas, solo el comprador puede cancelar una operación. Nunca canceles después de haber pagado. Los usuarios que cancelan a menudo aparecen menos o pierden el derecho a publicar anuncios.',
  ],
  [
    '6. Disputas',
    'Abre una disputa si la otra parte no responde, si el monto es incorrecto o si un pago parece sospechoso. Ten listos el comprobante y un movimiento de tu banco, y un video corto de la app de tu banco si soporte lo pide.',
    'Quien envía pruebas falsas pierde la disputa y su cuenta.',
  ],
  [
    '7. Anuncios',
    'Publica un precio que estés dispuesto a pagar o aceptar, y cuentas de pago que sean tuyas. Desactivamos los anuncios que están lejos del precio de mercado o cuyas condiciones incumplen estas reglas.',
  ],
];

/**
 * The sections are not exported, so code that needs the bare text without JSX can't take it from
 * here.
 */
export const trading_policy = () => <LongText sections={sections} />;
