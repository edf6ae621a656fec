/*
 * Supplies the Spanish wording for the landing pages: wording that fits any country, lines for
 * South Africa and two labels for the KOVRA chain. Fixed wording is a plain string, while an entry
 * that needs a value is a function that takes one object and returns the finished sentence. The
 * English table is imported as a type only, so it shapes the check on this object without being
 * loaded from here.
 */
import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `Compra y vende Bitcoin por ${currency}`,
  landing_hero_text: ({ country }: Values<'country'>) =>
    `Opera directamente con personas en ${country}. Bloqueamos las criptos del vendedor hasta que se confirma el pago.`,
  landing_points_title: 'Por qué la gente opera aquí',
  landing_points_text: 'Primero ves el precio, y en cada paso sabes dónde está tu dinero.',
  landing_locked_title: 'Las criptos quedan bloqueadas',
  landing_locked_text:
    'Cuando compras, bloqueamos las criptos del vendedor. Las recibes cuando el vendedor confirma tu pago.',
  landing_payment_title: 'Paga como siempre',
  // The currency follows the masculine plural "los", so pass a form that reads well there, such as
  // ZAR in "los ZAR de tu cartera".
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `Usa una transferencia bancaria o paga con los ${currency} de tu cartera Vantorix.`,
  landing_support_title: 'Alguien te responde',
  landing_support_text:
    'Nuestro equipo de soporte está aquí de día y de noche. Si las dos partes no están de acuerdo, revisa las pruebas y decide.',
  // Order carries the meaning: what is given comes first. USDT and BTC give "USDT a BTC".
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) => `${currency} a ${destination}`,
  landing_swap_text: 'Escribe un monto para ver cuánto recibes por él ahora.',
  landing_swap_give: 'Das',
  landing_swap_get: 'Recibes aproximadamente',
  landing_swap_turn: 'Al revés',
  // Must keep the same direction as landing_swap_title, or the title and the action would
  // contradict each other.
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `Cambiar ${currency} a ${destination}`,
  landing_buy: 'Comprar Bitcoin a otras personas',
  landing_reviews_title: 'Lo que dicen de nosotros',
  landing_reviews_text: 'Escrito en otros sitios, donde no decidimos nada.',
  // The scale of five is part of the wording, so a rating on another scale has to be converted
  // first: 8 out of 10 is passed as 4.
  review_stars: ({ stars }: Values<'stars'>) => `${stars} de 5 estrellas`,
  landing_closing_text:
    'Basta un correo para crear una cuenta. Antes de operar con otras personas, verificas tu número de teléfono y tu documento de identidad.',

  // South Africa
  landing_za_support_title: 'Estamos aquí para ayudarte 24/7',
  landing_za_news_title: '¿Quieres saber más del mercado?',
  landing_za_news_button: 'Blog de Vantorix',
  landing_za_community_title: '¿Quieres conversar con otros?',
  landing_za_community_button: 'Unirme a la comunidad',
  landing_za_chat_title: '¿Necesitas más ayuda?',
  landing_za_chat_button: 'Chat 24/7',
  landing_za_one_click: 'A un solo toque',
  landing_za_join: 'Únete a la comunidad de usuarios de Sudáfrica',

  // Our own chain
  chain_introduction: 'Acerca de KOVRA',
  chain_mine: 'Minar KOVRA',
};
