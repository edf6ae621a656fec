/*
 * Provides the Portuguese wording for the pages about the company, the protection of trades, the
 * products, the apps, the press, partners and single countries, along with the Bitcoin price
 * pages. Fixed texts are strings, and texts that depend on a coin or a currency are functions that
 * place the given name into the sentence. They neither calculate nor format anything, so a rate or
 * an amount has to be shown beside them by the caller. The account of how a seller's coins are
 * locked is told in several entries, so a change to that process touches more than one group.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/**
 * Two keys in the partners group are whole English sentences, the thank-you reply and the internal
 * error. Such a key matches only character for character: changing its full stop or a capital
 * letter makes it a different key, and a lookup with the old sentence no longer finds the
 * translation. Their Portuguese values can be reworded freely. The rest are short names, in mixed
 * styles, which are just as fixed once other code refers to them.
 */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: 'Pessoas negociam com pessoas',
  // The coin name is used twice, first for the market and then for the locked value: "Bitcoin"
  // gives "um mercado de Bitcoin" and later "o valor em Bitcoin". Neither place has an article, so
  // the name needs no agreement in gender. The promise that the value stays locked until payment
  // is confirmed also appears in about_us_between_text and in the escrow texts, and these should
  // keep saying the same thing.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `O Vantorix é um mercado de ${coin} entre pessoas: elas compram e vendem direto entre si, e nós mantemos o valor em ${coin} do vendedor bloqueado até o pagamento ser confirmado.`,
  vantorixGrowth:
    'Começamos em 2014. Hoje, pessoas do Vietnã, da Nigéria, da África do Sul, da Índia e de outros países negociam aqui, cada uma com o dinheiro do seu país.',
  about_contact: 'Você pode escrever para nós:',
  about_assistance: 'Quando precisar de ajuda',
  about_law_enforcement: 'Para polícia e justiça',
  about_marketing: 'Para imprensa e parceiros',
  about_us_title: 'Seu dinheiro, de pessoa para pessoa',
  about_us_text:
    'O Vantorix é um mercado onde as pessoas compram e vendem criptos entre si, com o dinheiro e o banco que já usam.',
  about_us_between_title: 'Ficamos entre o comprador e o vendedor',
  about_us_between_text:
    'As criptos do vendedor são bloqueadas antes de o comprador pagar. Elas vão para o comprador quando o vendedor confirma o pagamento. Se algo der errado, nossa equipe de suporte analisa as provas dos dois lados e decide.',
  our_story_in_number: 'Nossa história em números',
  years_in_business: 'Anos de atividade',
  trading_volume: 'Negociado até hoje',
  supported_countries: 'Países',
  our_core_values: 'O que defendemos',
  value_clear: 'Clareza',
  value_clear_text: 'Você vê o preço, nossa taxa e o que recebe antes de confirmar.',
  value_fair: 'Justiça',
  value_fair_text: 'As mesmas regras valem para todos, e em uma disputa os dois lados são ouvidos.',
  value_careful: 'Cuidado',
  value_careful_text: 'Você confirma cada saque antes de ele sair da sua carteira.',
  value_near: 'Perto de você',
  value_near_text: 'Sua própria moeda, formas de pagamento da sua região e um app que funciona em um celular simples.',
  about_us_fees_title: 'Como ganhamos nosso dinheiro',
  about_us_fees_text:
    'Cobramos uma taxa por algumas coisas que você faz aqui. Você a vê antes de confirmar, e todas as nossas taxas estão em uma só página.',
  about_us_fees_link: 'Ver todas as taxas',
  about_us_rules_title: 'Regras fáceis de ler',
  about_us_rules_text:
    'O que prometemos, o que pedimos a você, o que fazemos com seus dados e como mantemos dinheiro roubado do lado de fora.',
  cano_h1_careers: 'Trabalhe com a gente',
  join_our_team: 'Faça parte da equipe',
  join_our_team_description:
    'Construímos uma plataforma à qual as pessoas confiam o próprio dinheiro. Veja onde você pode ajudar.',

  // How a trade is protected
  escrowedCanoTitle: 'Proteção das negociações',
  escrow_intro: 'Enquanto o comprador paga, guardamos as criptos, e nenhum dos lados pode mexer nelas.',
  escrow_lock: 'As criptos são bloqueadas',
  escrow_lock_text:
    'Primeiro bloqueamos as criptos do vendedor, e só então o comprador vê onde pagar. O vendedor não pode gastá-las nem sacá-las.',
  escrow_pay: 'O comprador paga ao vendedor',
  escrow_pay_text:
    'O dinheiro vai direto de um para o outro, da forma indicada no anúncio. A negociação mostra a conta, o valor exato e o prazo para pagar.',
  escrow_release: 'O vendedor entrega as criptos',
  escrow_release_text: 'Quando o dinheiro chega, o vendedor confirma, e as criptos entram na carteira do comprador.',
  escrow_trouble: 'Se algo der errado',
  escrow_unpaid: 'O comprador não paga',
  escrow_unpaid_text:
    'A negociação é cancelada quando o tempo acaba, e o vendedor recebe as criptos de volta. Por isso, se você está comprando, marque a negociação como paga assim que enviar o dinheiro.',
  escrow_unreleased: 'O vendedor não entrega as criptos',
  escrow_unreleased_text:
    'Abra uma disputa. As criptos continuam bloqueadas enquanto nossa equipe de suporte analisa as provas dos dois lados e decide.',
  escrow_limits: 'O que não podemos proteger',
  escrow_limits_text:
    'Criptos entregues não voltam. Por isso, confira sua própria conta bancária antes de entregá-las: uma captura de tela ou uma mensagem não prova nada. E o que vocês combinarem fora do chat da negociação não conta em uma disputa.',
  escrow_rules: 'Ler as regras de negociação',

  // What we offer
  product_market_title: 'Comprar e vender',
  product_market_tagline: 'De pessoas de verdade, com seu próprio dinheiro',
  // Works with a code or with a plural name, since "em" comes without an article: "ZAR" gives
  // "Compare anúncios em ZAR" and "rands" gives "Compare anúncios em rands". The closing words tie
  // delivery to the seller's confirmation, the same order of steps that escrow_pay and
  // escrow_release describe.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `Compare anúncios em ${currency}, pague como preferir e receba suas criptos quando o vendedor confirmar o pagamento.`,
  explore_now: 'Dar uma olhada',
  explore_more: 'Ver mais',
  convert_everything_instantly: 'Transforme uma cripto em outra',
  swap_product_description: 'Você vê o preço e a taxa antes de confirmar.',
  liquidity: 'Pools',
  boost_your_passive_income: 'Ganhe uma parte das taxas de conversão',
  liquidity_product_description:
    'Coloque criptos em um pool. Quanto mais gente converte nele, mais você ganha. Os preços também podem ir contra você.',
  borrow_and_lend_crypto_in_a_second: 'Empreste criptos ou pegue emprestado com elas em garantia',
  lending_product_description: 'Empreste o que você tem e ganhe juros, ou use como garantia de um empréstimo.',
  wallet: 'Carteira',
  safely_store_your_crypto: 'Guarde todas as suas criptos em um só lugar',
  wallet_product_description: 'Deposite, saque e envie criptos, e acompanhe quanto elas valem.',

  // The apps
  vantorix_apps: 'O Vantorix no seu celular',
  trade_anytime_anywhere: 'Negocie onde você estiver',

  apps_scan: 'Leia este código com seu celular',
  apps_google_play: 'Baixar no Google Play',
  apps_app_store: 'Baixar na App Store',
  apps_already_here: 'Você já está usando o app.',

  // The press
  canoTitleMedia: 'O que a imprensa escreve sobre o Vantorix',
  exchangesListedOn: 'Onde nossos preços aparecem',
  press_none: 'Nenhum artigo ainda. Quando a imprensa escrever sobre nós, você poderá ler aqui.',
  media_contact: 'Para a imprensa',
  media_contact_text: 'Tem uma pergunta ou gostaria de falar com um de nós? Escreva para:',
  vantorix_in_the_news: 'O Vantorix nas notícias',
  vantorix_in_media: 'O que a imprensa escreve',
  vantorix_in_media_description: 'Leia o que dizem sobre nós.',

  // Reaching us
  love_to_hear_from_you: 'Será um prazer falar com você.',
  contact_address: 'Endereço',
  email: 'E-mail',
  contact_phone_number: 'Telefone',

  // Partners
  partners_intro: 'Gostaria de trabalhar com a gente? Conte quem você é e o que tem em mente.',
  partners_name: 'Seu nome',
  partners_name_missing: 'Digite seu nome.',
  partners_company: 'Empresa (opcional)',
  partners_message: 'O que você tem em mente',
  partners_message_missing: 'Conte do que se trata.',
  'Thanks for your message. We will contact you shortly for further discussion.':
    'Obrigado pela mensagem. Em breve entraremos em contato para conversar.',
  'Internal server error': 'Algo deu errado do nosso lado. Tente de novo.',
  partner_program_title: 'Traga pessoas para o Vantorix',
  partner_program_text:
    'Você escreve, ensina ou cuida de uma comunidade? Entre no programa, e nossa equipe de parcerias vai escrever para seu e-mail sobre o que podemos fazer juntos.',
  partner_program_join: 'Entrar no programa',
  partner_program_joined: 'Agora somos parceiros',
  partner_program_joined_text: 'Nossa equipe de parcerias tem seu e-mail e vai escrever para você.',

  // A country's own page
  register_enjoy_0_fees: 'Criar conta',
  country_pay_with: 'Comprar com:',
  country_others: 'Outros países:',
  converter_note: 'Pela cotação de hoje. Cada anúncio tem seu próprio preço.',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `Bitcoin em ${currency}`,
  // Inserts the currency three times, once after the masculine "seus". A code such as ZAR fits all
  // three places, while a feminine name such as "rúpias" would clash with "seus". The last two
  // uses cover both directions of the calculator, into Bitcoin and back, so the text belongs
  // beside a converter that offers both.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `Veja quanto seus ${currency} valem em Bitcoin. Nossa calculadora converte ${currency} em Bitcoin e Bitcoin em ${currency} pela cotação atual.`,
  // Heading for the list that popular_price_conversions_desc introduces. Give both the same
  // currency form; with "ZAR" here and "rands" there, one block would name its currency in two
  // ways.
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `Preços do Bitcoin em ${currency}`,
  // Speaks of today's rate and of the most wanted amounts but contains no figures itself. Those
  // come from whatever is listed under it, so the sentence stays true only while that list is
  // priced at the current rate.
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `Quanto o Bitcoin vale em ${currency} pela cotação de hoje, para os valores mais procurados.`,
  // Direction depends on the names, not on the order in the call: from "BTC" and to "ZAR" gives
  // "BTC para ZAR", and exchanging the two values gives the heading for the opposite conversion.
  // Nothing ties it to Bitcoin, so either side can be any currency.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} para ${to}`,
  // The leading 1 is fixed, so the figures shown under this title must be the price of one whole
  // bitcoin. The escape is a non-breaking space, which keeps "1" and "BTC" together when a narrow
  // screen wraps the title. The wording says day by day and gives no number of days, so it does
  // not depend on how long the series is.
  converter_week: ({ currency }: Values<'currency'>) => `1\u00a0BTC em ${currency}, dia a dia`,
};
