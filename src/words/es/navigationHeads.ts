/*
 * Provides Spanish page titles and descriptions for the landing pages, the forum sections, the
 * products and the company pages. Many entries come as a title and a description for the same
 * page, matched by the ending of their keys, though some pages have just one of the two. Texts
 * that depend on a currency, country or coin are functions returning a string, and the rest are
 * constants. No entry returns markup, so the results can go where plain text is required.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationHeads as english } from '../en/navigationHeads';

/**
 * The values here are named in snake case, such as country_currency and country_name, whereas the
 * landing page table for trading between people uses countryName and currency. A caller cannot
 * hand the same object to both: a name that does not match comes out as the word "undefined" in
 * the middle of a title.
 */
export const navigationHeads: Translated<typeof english> = {
  // Takes just the currency, although the description paired with it also needs the country. With
  // country_currency "PEN" the title ends in "compra y vende criptos con PEN".
  cano_title_home: ({ country_currency }: Values<'country_currency'>) =>
    `Vantorix: compra y vende criptos con ${country_currency}`,
  // Needs both values. With "PEN" and "Perú" the first sentence becomes "Compra y vende Bitcoin y
  // otras criptos con PEN en Perú." The promise about locking the seller's coins is repeated in
  // cano_desc_root_landing and cano_desc_root_escrowService, so a change to it concerns those
  // texts as well.
  cano_desc_home: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Compra y vende Bitcoin y otras criptos con ${country_currency} en ${country_name}. Bloqueamos las criptos del vendedor hasta que se confirma el pago.`,
  // Names one coin where the home title speaks of cryptocurrencies in general. Its description is
  // a constant, so the coin and currency appear in the title alone.
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `Compra y vende ${coin} con ${country_currency}`,
  cano_desc_root_landing:
    'Compara anuncios de personas reales y paga como prefieras. Bloqueamos las criptos del vendedor hasta que se confirma el pago.',
  cano_title_gift_cards: 'Compra y vende Bitcoin con tarjetas de regalo',
  cano_desc_gift_cards: 'Cambia tus tarjetas de regalo por Bitcoin con personas cuyas opiniones puedes leer.',
  // The country follows "en" directly, so the value has to be a name that reads well there, as in
  // "Compra y vende criptos en Chile", and not a country code.
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) => `Compra y vende criptos en ${country_name}`,
  // A shorter form of the home description, without the sentence about locked coins. It adds the
  // currency, which the matching title leaves out.
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Compra y vende criptos con ${country_currency} en ${country_name}.`,
  // The currency is the one amounts are converted into. With "CLP" the title reads "Calculadora de
  // criptos en CLP".
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Calculadora de criptos en ${country_currency}`,
  // Takes the same single value as its title, so one object can fill both. The text promises a
  // current value, which ties it to a page that shows live prices.
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Mira cuánto valen tus criptos en ${country_currency} ahora mismo.`,
  cano_title_forum_all: 'Foro de Vantorix',
  cano_desc_forum_all: 'Noticias, guías y preguntas sobre criptos, de la comunidad de Vantorix.',
  cano_title_forum_news: 'Noticias de criptos',
  cano_desc_forum_news: 'Lo que pasa en el mercado de criptos, en palabras sencillas.',
  cano_title_forum_knowledge: 'Aprende sobre criptos',
  cano_desc_forum_knowledge: 'Guías cortas que explican las criptos, las carteras y cómo operar con cuidado.',
  cano_title_forum_discussion: 'Lo que la gente pregunta sobre criptos',
  cano_desc_forum_discussion: 'Preguntas e historias de personas que compran, venden y usan criptos todos los días.',
  cano_title_forum_blog: 'El blog de Vantorix',
  cano_desc_forum_blog: 'Cómo funcionan las cosas aquí, contado por quienes las hacen.',
  cano_title_forum_announcement: 'Comunicados de Vantorix',
  cano_desc_forum_announcement: 'Qué hay de nuevo, qué cambia y cuándo respondemos.',
  cano_title_forum_game: 'Acertijos de criptos',
  cano_desc_forum_game: 'Acertijos cortos sobre criptos, direcciones y precios. Escribe tu respuesta debajo.',
  cano_title_forum_fendara: 'Fendara: criptos para principiantes',
  cano_desc_forum_fendara: 'Lecciones cortas sobre criptos, desde tu primera compra hasta tu primer swap.',
  cano_title_forum_artuvo: 'Artuvo: proyectos creativos explicados',
  cano_desc_forum_artuvo: 'Lo que recibes cuando participas en lo que gana una película, una canción o un cuadro.',
  cano_title_forum_go_solvira: 'Solvira',
  cano_desc_forum_go_solvira: 'Noticias sobre Solvira.',
  cano_title_forum_go_spin_to_win: 'Gira y gana',
  cano_desc_forum_go_spin_to_win: 'Cómo funciona la ruleta y lo que un premio nunca cuesta.',
  cano_title_forum_distributor: 'Para distribuidores',
  cano_desc_forum_distributor: 'Cómo explicar las criptos a otros y qué prometer.',
  cano_desc_kovra_ref_link: 'Mina KOVRA gratis en tu teléfono. Invita a tus amigos y ganen más juntos.',
  cano_title_invest_landing: 'Invierte en criptos',
  cano_desc_invest_landing: 'Elige una cripto, elige un monto y sigue tu inversión en un solo lugar.',
  cano_title_swap_landing: 'Cambia criptos',
  cano_desc_swap_landing: 'Cambia una cripto por otra en segundos. Ves la comisión antes de confirmar.',
  cano_title_pool: 'Pools de liquidez',
  cano_desc_pool: 'Agrega tus criptos a un pool y gana una parte de sus comisiones de swap.',
  // Stands outside the cano_ naming used by most entries here, so a search by that prefix misses
  // this text and its description. With currency "USD" it reads "Conviértete en agente de USD".
  fiat_agency_title: ({ currency }: Values<'currency'>) => `Conviértete en agente de ${currency}`,
  // The currency is placed before a full stop and reads as something to deposit and withdraw, so a
  // short code or a plain currency name fits the sentence.
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `Ayuda a otros a depositar y retirar ${currency}. Tú eliges tu precio y te quedas con la diferencia.`,
  cano_title_root_lending: 'Pedir y dar préstamos',
  cano_desc_root_lending: 'Pide un préstamo con tus criptos como garantía sin venderlas, o presta y gana intereses.',
  cano_desc_root_careers: 'Vacantes en Vantorix. Ven a construir con nosotros.',
  cano_desc_root_press: 'Noticias, datos e imágenes de Vantorix para la prensa.',
  cano_desc_root_postDetails: 'Un artículo del foro de Vantorix.',
  cano_seo_title_root_about: 'Acerca de Vantorix: quién dirige la plataforma',
  // Takes the country but no currency, unlike the home description. The country appears in the
  // middle of the sentence, so an empty value would leave "personas en" followed by a gap.
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `Vantorix es un mercado donde personas en ${country_name} se compran y venden criptos entre sí. Lee quién lo dirige y cómo contactarnos.`,
  cano_title_root_quick_buy_sell: 'Compra y venta rápida',
  cano_desc_root_quick_buy_sell: 'Escribe un monto y buscamos el mejor anuncio para ti.',
  cano_title_artuvo: 'Artuvo: invierte en proyectos creativos',
  cano_desc_artuvo: 'Participa en lo que ganan películas, música y arte, con NFT en Artuvo.',
  cano_title_gamehub: 'Juegos: juega y gana',
  cano_desc_gamehub: 'Juega juegos cortos y gana criptos.',
  cano_desc_contact_us: 'Cómo contactar a Vantorix: dirección, correo y teléfono.',
  cano_desc_root_partners: 'Trabaja con Vantorix: dinos quién eres y qué tienes en mente.',
  cano_desc_root_apps_download: 'Descarga la app de Vantorix en tu teléfono y opera con criptos donde estés.',
  cano_desc_root_escrowService:
    'Bloqueamos las criptos del vendedor hasta que se confirma el pago. Cómo funciona y qué hacer cuando algo sale mal.',
  vantorix_products_explain: 'Lo que puedes hacer con tus criptos y tu dinero en Vantorix.',
  cano_title_aml: 'Política contra el lavado de dinero',
  cano_desc_aml: 'Cómo Vantorix deja fuera el dinero robado e ilegal.',
};
