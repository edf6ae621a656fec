/*
 * Supplies the Portuguese wording of the landing pages, both those for a country and those for a
 * product. Entries with a currency, a country or a rating are functions that return a finished
 * string, and the rest are fixed phrases. The inserted names come from the caller and are not
 * translated or inflected here.
 */
import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `Compre e venda Bitcoin com ${currency}`,
  // The country follows "Mercado:" instead of sitting in the sentence, because Portuguese would
  // need a preposition that varies with the name, as in "no Brasil" but "em Portugal".
  landing_hero_text: ({ country }: Values<'country'>) =>
    `Negocie direto com outras pessoas. Mercado: ${country}. As criptos do vendedor ficam bloqueadas até o pagamento ser confirmado.`,
  landing_points_title: 'Por que negociar aqui',
  landing_points_text: 'Você vê o preço antes e sabe onde seu dinheiro está em cada etapa.',
  landing_locked_title: 'As criptos ficam bloqueadas',
  landing_locked_text:
    'Quando você compra, bloqueamos as criptos do vendedor. Elas são entregues a você assim que o vendedor confirma seu pagamento.',
  landing_payment_title: 'Pague como você já paga',
  // The currency stands after the plural article "os", so the name passed has to read well there.
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `Faça uma transferência bancária ou pague com os ${currency} da sua carteira Vantorix.`,
  landing_support_title: 'Tem alguém para atender você',
  landing_support_text:
    'Nossa equipe de suporte atende dia e noite. Se os dois lados não se entenderem, ela analisa as provas e decide.',
  // The order gives the direction: currency is what is handed over, destination what comes back.
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency} para ${destination}`,
  landing_swap_text: 'Digite um valor para ver quanto você recebe agora.',
  landing_swap_give: 'Você converte',
  landing_swap_get: 'Você recebe cerca de',
  landing_swap_turn: 'Inverter',
  // Same direction as landing_swap_title; exchanging the arguments would announce the opposite
  // conversion.
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `Converter ${currency} em ${destination}`,
  landing_buy: 'Comprar Bitcoin de outras pessoas',
  landing_reviews_title: 'O que dizem sobre nós',
  landing_reviews_text: 'Opiniões em outros sites, onde não temos influência.',
  // The scale of five is fixed in the text, so a rating out of ten must be converted first: 9
  // becomes 4.5.
  review_stars: ({ stars }: Values<'stars'>) => `${stars} de 5 estrelas`,
  landing_closing_text:
    'Para criar uma conta, basta um e-mail. Antes de negociar com outras pessoas, você verifica seu celular e seu documento.',

  // South Africa. These stay English in every language.
  landing_za_support_title: 'Atendemos 24/7!',
  landing_za_news_title: 'Quer mais notícias e conhecimento do mercado?',
  landing_za_news_button: 'Blog do Vantorix',
  landing_za_community_title: 'Quer participar mais?',
  landing_za_community_button: 'Participe da nossa comunidade',
  landing_za_chat_title: 'Precisa de mais ajuda?',
  landing_za_chat_button: 'Chat ao vivo 24/7',
  landing_za_one_click: 'A um toque de distância!',
  landing_za_join: 'Participe da nossa comunidade da África do Sul',

  // Our own chain
  chain_introduction: 'Sobre KOVRA',
  chain_mine: 'Minerar KOVRA',
};
