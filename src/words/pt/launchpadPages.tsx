/*
 * Supplies the Brazilian Portuguese wording for the Artuvo pages: a landing page, a step-by-step
 * guide from opening an account to owning an NFT, questions and answers, press pieces and notes on
 * the QELTA token. Entries are plain strings, functions that return VText markup, or functions
 * whose key ends in _details and which return an address. None of the functions takes an argument;
 * they exist so that markup and addresses are produced when called. Related entries are tied
 * together by key alone, with a heading, its steps and its further reading, or a question and its
 * answer, often far apart in the table.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

/**
 * Each step carries its number both in its key and in its visible text, so inserting or removing
 * one means renumbering both. Position in the object does not give the order: step 3 of the
 * deposit and step 1 of buying USDT stand near the end. The QELTA formula further down splits a
 * month's QELTA by share of NFTs: 1,000 QELTA, 5 NFTs held and 500 in total give 1,000 × 5 ÷ 500 =
 * 10.
 */
export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      Participe do que filmes, músicas e arte rendem. Saiba mais em{' '}
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  // The space after the bold label survives because text follows on the same source line. Moving
  // the sentence to a new line would drop it unless {' '} is added.
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>Passo 1:</VText> Vá ao Vantorix e digite seu e-mail.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>Passo 2:</VText> Abra o link de acesso que enviamos por e-mail.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>Passo 3:</VText> Escolha um nome de usuário, e sua conta está pronta.
    </VText>
  ),
  // First of four steps, all required before the identity counts as verified. The phone check
  // comes second, and the document is needed only at the third, so the wording of one step should
  // not ask for what a later one introduces.
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>Passo 1:</VText> Abra as configurações da sua conta e escolha verificar sua identidade.
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>Passo 2:</VText> Verifique seu celular.
    </VText>
  ),
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>Passo 3:</VText> Tenha em mãos sua carteira de identidade, seu passaporte ou sua carteira de motorista
      e siga os passos da página.
    </VText>
  ),
  // The source line break before "verificada" becomes a single space, so long sentences can be
  // wrapped here without changing what is shown.
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>Passo 4:</VText> Espere enquanto conferimos seus dados. Avisamos assim que sua identidade estiver
      verificada.
    </VText>
  ),
  // The deposit takes five steps. Those numbered 1, 2, 4 and 5 follow here; the third, choosing
  // the bank account, is defined after the _details entries.
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>Passo 1:</VText> Vá às suas carteiras e escolha a moeda que quer depositar.
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>Passo 2:</VText> Digite quanto quer depositar.
    </VText>
  ),
  // Builds on step 3, where the sending account is chosen. The order inside the sentence matters
  // too: the user transfers first and confirms afterwards, since the confirmation states that the
  // money has been sent.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>Passo 4:</VText> Faça a transferência bancária exatamente com os dados que o Vantorix mostrar e depois
      confirme que enviou o dinheiro.
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>Passo 5:</VText> Espere o dinheiro chegar à sua carteira.
    </VText>
  ),
  // Second half of the conversion route. Its first step, opening the conversion page and choosing
  // the money to spend, is defined near the end of the table.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>Passo 2:</VText> Digite um valor, escolha USDT e confirme. Seus USDT estão comprados.
    </VText>
  ),
  // The {' '} keeps "a" apart from the link that begins on the next source line. The target is a
  // path on the current site, not a full address.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>Passo 1:</VText> Abra a{' '}
      <ExternalLink href="/nft/artuvo-projects">Plataforma de lançamento</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>Passo 2:</VText> Escolha um projeto e leia o que ele oferece.
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>Passo 3:</VText> Digite quantos NFTs quer comprar.
    </VText>
  ),
  // Describes a purchase from the project's own sale, paid from the USDT wallet and completed at
  // once. Selling on to other people works through orders that may wait, which the answer to
  // question 3 explains.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>Passo 4:</VText> Confira o preço e confirme. Descontamos da sua carteira em USDT, e os NFTs são seus
      na hora.
    </VText>
  ),
  // Each {'\n'} is a line break the reader sees, while breaks in the source collapse into one
  // space. That is why "Passo" and "1:" may stand on different source lines and still appear
  // together. The steps are plain text inside one answer, so renumbering is done by hand. Its
  // question stands at the end of the table.
  artuvo_faq_3_answer: () => (
    <VText>
      Quando a venda do próprio projeto termina, você pode vender seus NFTs a outras pessoas na página dele:{'\n'}Passo
      1: Abra o projeto e escolha vender.{'\n'}Passo 2: Digite quantos NFTs você vende e o preço de cada um.{'\n'}Passo
      3: Confira quanto vai receber e confirme.{'\n'}Passo 4: Acompanhe sua ordem na mesma página. Você pode cancelá-la
      até alguém aceitá-la.
    </VText>
  ),
  // The list is made of {'\n'} followed by a hyphen, not of list elements, so every new point
  // needs both. Where a source line begins with {'\n'}, the break before it is dropped and leaves
  // no stray space. The total of 100,000,000 is repeated in artuvo_qelta_total and has to agree
  // with it.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA é o token do ecossistema Artuvo.{'\n'}- Com QELTA, quem investe na Artuvo e quem trabalha nela a administram
      e fazem crescer juntos.{'\n'}- QELTA é para a Artuvo o que as ações são para uma empresa.{'\n'}Há
      100,000,000&nbsp;QELTA no total. É isto que QELTA faz:{'\n'}- QELTA recompensa todos que têm NFTs dos projetos.
      {'\n'}- QELTA dá a quem o tem um voto na administração do ecossistema.{'\n'}- QELTA dá a quem o tem uma parte dos
      lucros.{'\n'}- Você recebe QELTA por ter NFTs da Artuvo ou converte outras criptos em QELTA.
    </VText>
  ),
  // Answers whether this is like a savings account, so it has to open with "Não". The points cover
  // both outcomes, a gain and a loss up to the whole amount, and artuvo_faq_2_answer says the same
  // about losing money; keep the two consistent.
  artuvo_faq_18_answer: () => (
    <VText>
      Não. Ninguém promete juros a você, e o que você pagou não fica guardado para você:{'\n'}- Se o projeto render bem,
      sua parte pode ser maior do que o que você pagou.{'\n'}- Se render pouco, você recebe menos do que pagou, ou nada.
      {'\n'}- Você também recebe QELTA. O valor pode subir e cair.
    </VText>
  ),
  artuvo_faq_20_answer: () => (
    <VText>
      Leia mais sobre a Artuvo, seus projetos e seu token em{' '}
      <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: 'Em breve',
  artuvo_demo_video: 'Vídeo de demonstração',
  artuvo_exclusive_sale: 'Venda exclusiva',
  artuvo_final_sale: 'Venda final',
  artuvo_coming_soon_at: 'Início da venda:',
  artuvo_date_unknown: 'A definir',
  artuvo_sale_begins_in: 'Tempo restante',
  artuvo_dont_know_how_to_invest: 'É sua primeira vez?',
  artuvo_guide: 'Explicamos cada passo, da sua conta ao seu primeiro NFT.',
  artuvo_read_instructions: 'Ler o guia',
  artuvo_what_are_qelta_tokens: 'O que é QELTA?',
  artuvo_qelta_description:
    'O token da Artuvo. Quem o tem pode votar na administração da Artuvo e recebe uma parte dos lucros.',
  artuvo_swap_qelta_at_vantorix: 'Você pode converter outras criptos em QELTA no Vantorix.',
  artuvo_investment_guide: 'Como investir',
  artuvo_live_and_detailed_support: 'Cada passo, e respostas ao que mais perguntam.',
  artuvo_step_details_link: 'Mais sobre isto:',
  table_of_content: 'Nesta página',
  artuvo_buy_order_placed: 'Sua ordem foi criada.',
  artuvo_bought: 'Você comprou os NFTs.',
  artuvo_order_under_way:
    'Sua última ordem ainda está sendo criada, então esta não foi. Veja o que aconteceu com a última antes de pedir de novo.',
  project: 'Projeto',
  total_price: 'Total',
  closed: 'Encerrado',
  artuvo_whole_nfts: 'Só se negociam NFTs inteiros. Digite um número inteiro.',
  amount_exceeds_limit: 'O máximo que você pode digitar',

  artuvo_launchpad_title: 'Participe do que um filme rende',
  artuvo_launchpad_note:
    'Compre NFTs de um projeto criativo e participe do que ele rende. Você também pode perder o que pagou: ninguém sabe como um filme vai se sair.',
  artuvo_no_projects: 'Nenhum projeto no momento. O próximo vai aparecer aqui.',
  artuvo_still_unsure: 'Ainda tem dúvidas?',
  artuvo_ask_support: 'Pergunte à nossa equipe de suporte antes de comprar. Ela atende todos os dias.',
  artuvo_qelta_shares: 'Como QELTA é distribuído',
  artuvo_qelta_formula: 'Seus QELTA = QELTA do mês × seus NFTs ÷ todos os NFTs',
  artuvo_qelta_total: 'Há 100,000,000\u00a0QELTA. Não serão criados mais.',

  // What newspapers write
  artuvo_in_the_press: 'Na imprensa',
  artuvo_news_ferry_title: 'Uma balsa, um rio e 2,300 donos',
  artuvo_news_ferry_text:
    'Balsa 41 foi filmado em uma balsa que nunca parou de trabalhar. Quem paga são as pessoas que têm seus NFTs, a maioria com menos de 50 dólares. Nossa repórter atravessou o rio com algumas delas e perguntou o que esperam. A maioria respondeu: ver o próprio nome no fim do filme.',
  artuvo_news_owners_title: 'De quem é uma música?',
  artuvo_news_owners_text:
    'Quando o álbum Rádio da Chuva toca, seus donos recebem. Como isso é pouco por uma música, e muito por um ano delas.',
  artuvo_news_risk_title: 'Leia isto antes de comprar uma parte de um filme',
  artuvo_news_risk_text:
    'A maioria dos filmes rende menos do que custa. Cinco perguntas que todo projeto deveria saber responder, e o que significa quando não sabe.',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: 'Da sua conta ao seu primeiro NFT',
  artuvo_questions: 'Perguntas e respostas',
  artuvo_register_an_account_in_vantorix: 'Crie uma conta',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: 'Verifique sua identidade',
  // Returns an address, not a sentence, so it belongs in a link target. It uses the same article
  // number as the verification links in launchpadMining.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: 'Deposite dinheiro',
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: 'Compre USDT',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: 'Compre NFTs',
  // As with the other _details entries, the language is fixed to 'en', so readers of this table
  // are sent to the English article.
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  // Completes the deposit sequence begun above, between entering the amount and making the
  // transfer.
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>Passo 3:</VText> Escolha a conta bancária de onde você vai enviar o dinheiro.
    </VText>
  ),
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>Passo 1:</VText> Abra a página de conversão e escolha o dinheiro da sua carteira.
    </VText>
  ),
  // Starts a second way to get USDT, buying from a person instead of converting one's own money.
  // It has its own two steps and numbering, so it must not be merged with artuvo_how_to_buy_usdt.
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>Passo 1:</VText> Abra o mercado de USDT e escolha um vendedor.
    </VText>
  ),
  // The USDT arrive only after the seller confirms the payment, not when the buyer pays. Keep that
  // condition in any rewording, because it explains the wait.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>Passo 2:</VText> Pague ao vendedor como a negociação indica. Assim que ele confirmar o pagamento, os
      USDT estarão na sua carteira.
    </VText>
  ),
  artuvo_faq_1_question: 'O que é meu quando tenho um NFT de um projeto?',
  artuvo_faq_1_answer: 'Uma parte do que o projeto rende. O filme em si não é seu: quem o faz decide o que será dele.',
  artuvo_faq_2_question: 'Posso perder dinheiro?',
  artuvo_faq_2_answer:
    'Sim. Muitos projetos criativos rendem menos do que custam, e então seus NFTs trazem menos do que você pagou. Só coloque o que não vai fazer falta.',
  artuvo_faq_3_question: 'Como vendo meus NFTs?',
  artuvo_faq_15_question: 'Para que serve QELTA?',
  artuvo_faq_18_question: 'É como uma poupança no banco?',
  artuvo_faq_20_question: 'Onde posso ler mais?',
};
