/*
 * Gives the Portuguese titles and descriptions of the site's pages, among them the forum sections,
 * the converter and the landing pages. Fixed wording is stored as strings, while wording that
 * depends on a country, currency or coin is a function that takes one object of named values and
 * returns the finished text. The values enter template literals as they come, so callers have to
 * hand over names already fit for reading. No state is kept, and the entries do not call one
 * another.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationHeads as english } from '../en/navigationHeads';

/**
 * A title and its description are separate entries, matched by the shared end of their keys, as in
 * cano_title_pool and cano_desc_pool. Some pages have just one of the two, such as
 * cano_desc_contact_us, so code that builds a key from a page name cannot count on finding both.
 */
export const navigationHeads: Translated<typeof english> = {
  // With country_currency 'BRL' this reads 'Vantorix: compre e venda criptos com BRL'. No word
  // around the currency agrees with its gender or number, so a code and a written name both fit.
  cano_title_home: ({ country_currency }: Values<'country_currency'>) =>
    `Vantorix: compre e venda criptos com ${country_currency}`,
  // The country stands behind a colon as a label because Portuguese would otherwise need a
  // different preposition for different countries: no Brasil, na Argentina, em Portugal. After
  // 'Mercado: ' the bare name fits unchanged. Moving it into the sentence would break the grammar
  // for some of them.
  cano_desc_home: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Compre e venda Bitcoin e outras criptos com ${country_currency}. Mercado: ${country_name}. As criptos do vendedor ficam bloqueadas até o pagamento ser confirmado.`,
  // Coin 'Bitcoin' and country_currency 'BRL' give 'Comprar e vender Bitcoin com BRL'. The
  // description that belongs to it depends on neither value and is therefore a plain string, not a
  // function.
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `Comprar e vender ${coin} com ${country_currency}`,
  cano_desc_root_landing:
    'Compare anúncios de pessoas de verdade e pague como preferir. As criptos do vendedor ficam bloqueadas até o pagamento ser confirmado.',
  cano_title_gift_cards: 'Comprar e vender Bitcoin com cartões-presente',
  cano_desc_gift_cards: 'Troque seus cartões-presente por Bitcoin com pessoas cujas avaliações você pode ler.',
  // The colon does the same work here as in the home description: 'criptos: Brasil' needs no
  // preposition.
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) => `Comprar e vender criptos: ${country_name}`,
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `Compre e venda criptos com ${country_currency}. Mercado: ${country_name}.`,
  // The currency is the unit of the result here and not the means of payment, hence 'em' where the
  // buying texts say 'com'.
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Calculadora de criptos em ${country_currency}`,
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Veja quanto suas criptos valem em ${country_currency} agora.`,
  cano_title_forum_all: 'Fórum do Vantorix',
  cano_desc_forum_all: 'Notícias, guias e perguntas sobre criptos, da comunidade do Vantorix.',
  cano_title_forum_news: 'Notícias sobre criptos',
  cano_desc_forum_news: 'O que acontece no mercado de criptos, em palavras simples.',
  cano_title_forum_knowledge: 'Aprenda sobre criptos',
  cano_desc_forum_knowledge: 'Guias curtos que explicam criptos, carteiras e como negociar com segurança.',
  cano_title_forum_discussion: 'O que as pessoas perguntam sobre criptos',
  cano_desc_forum_discussion: 'Perguntas e histórias de quem compra, vende e usa criptos todos os dias.',
  cano_title_forum_blog: 'O blog do Vantorix',
  cano_desc_forum_blog: 'Como as coisas funcionam aqui, contado por quem as faz.',
  cano_title_forum_announcement: 'Comunicados do Vantorix',
  cano_desc_forum_announcement: 'O que há de novo, o que muda e quando respondemos.',
  cano_title_forum_game: 'Desafios sobre criptos',
  cano_desc_forum_game: 'Pequenos desafios sobre criptos, endereços e preços. Escreva seu palpite logo abaixo.',
  cano_title_forum_fendara: 'Fendara: criptos para iniciantes',
  cano_desc_forum_fendara: 'Lições curtas sobre criptos, da primeira compra à primeira conversão.',
  cano_title_forum_artuvo: 'Artuvo: entenda os projetos criativos',
  cano_desc_forum_artuvo: 'O que você recebe ao participar do que um filme, uma música ou uma imagem rende.',
  cano_title_forum_go_solvira: 'Solvira',
  cano_desc_forum_go_solvira: 'Notícias sobre Solvira.',
  cano_title_forum_go_spin_to_win: 'Gire e ganhe',
  cano_desc_forum_go_spin_to_win: 'Como a roleta funciona, e por que um prêmio nunca custa nada.',
  cano_title_forum_distributor: 'Para distribuidores',
  cano_desc_forum_distributor: 'Como explicar criptos a outras pessoas, e o que prometer.',
  cano_desc_kovra_ref_link: 'Minere KOVRA no celular, de graça. Convide amigos e ganhem mais juntos.',
  cano_title_invest_landing: 'Investir em criptos',
  cano_desc_invest_landing: 'Escolha uma cripto e um valor, e acompanhe seu investimento em um só lugar.',
  cano_title_swap_landing: 'Converter criptos',
  cano_desc_swap_landing: 'Converta uma cripto em outra em segundos. Você vê a taxa antes de confirmar.',
  cano_title_pool: 'Pools de liquidez',
  cano_desc_pool: 'Coloque suas criptos em um pool e ganhe uma parte das taxas de conversão.',
  // Title and description both take the currency under the name currency, not country_currency as
  // the entries above do. Passing the wrong name would print 'undefined' in the text.
  fiat_agency_title: ({ currency }: Values<'currency'>) => `Seja agente de ${currency}`,
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `Ajude pessoas a depositar e sacar ${currency}. Você escolhe seu preço e fica com a diferença.`,
  cano_title_root_lending: 'Empréstimos',
  cano_desc_root_lending: 'Pegue dinheiro emprestado sem vender suas criptos, ou empreste e ganhe juros.',
  cano_desc_root_careers: 'Vagas abertas no Vantorix. Venha construir com a gente.',
  cano_desc_root_press: 'Notícias, dados e imagens do Vantorix para a imprensa.',
  cano_desc_root_postDetails: 'Um artigo do fórum do Vantorix.',
  cano_seo_title_root_about: 'Sobre o Vantorix: quem está por trás da plataforma',
  // The country is put in brackets after the statement, again so that its name needs no article or
  // preposition: '(Brasil)' and '(Portugal)' both read correctly.
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `O Vantorix é um mercado onde as pessoas compram e vendem criptos entre si (${country_name}). Saiba quem está por trás e como falar com a gente.`,
  cano_title_root_quick_buy_sell: 'Compra e venda rápida',
  cano_desc_root_quick_buy_sell: 'Digite um valor, e encontramos o melhor anúncio para você.',
  cano_title_artuvo: 'Artuvo: invista em projetos criativos',
  cano_desc_artuvo: 'Participe do que filmes, músicas e arte rendem, com NFTs da Artuvo.',
  cano_title_gamehub: 'Jogos: jogue e ganhe',
  cano_desc_gamehub: 'Jogue e ganhe criptos.',
  cano_desc_contact_us: 'Como falar com o Vantorix: endereço, e-mail e telefone.',
  cano_desc_root_partners: 'Trabalhe com o Vantorix: conte quem você é e o que tem em mente.',
  cano_desc_root_apps_download: 'Baixe o app do Vantorix e negocie criptos onde você estiver.',
  cano_desc_root_escrowService:
    'As criptos do vendedor ficam bloqueadas até o pagamento ser confirmado. Veja como isso funciona e o que fazer se algo der errado.',
  vantorix_products_explain: 'O que você pode fazer com suas criptos e seu dinheiro no Vantorix.',
  cano_title_aml: 'Política de prevenção à lavagem de dinheiro',
  cano_desc_aml: 'Como o Vantorix mantém dinheiro roubado e ilegal do lado de fora.',
};
