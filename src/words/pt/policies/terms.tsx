/*
 * Holds the Portuguese terms of use as plain data and hands them to a shared layout component. The
 * text sits in one constant array built when the module loads, and the exported component passes
 * that array on unchanged, so a render does no formatting, fetching or substitution here. The
 * wording takes no parameters, which means that a figure or rule quoted to the reader has to be
 * edited in the strings themselves.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Array order is reading order, and the section numbers are typed into the first string of each
 * entry, not computed. Inserting a section after '4.' therefore means renumbering the later
 * headings by hand, up to '12.'. After its heading an entry holds one string per paragraph:
 * section 4 has three, section 7 has one. Some strings promise concrete terms, such as the 30 days
 * between a closure request and the closure, and no value in this module feeds them.
 */
const sections: Section[] = [
  [
    '1. Do que tratam estes termos',
    'Estes termos são o acordo entre você e o Vantorix para o site, os apps de celular e tudo o que você faz com eles. Ao abrir uma conta, você os aceita.',
    'O Vantorix é um mercado. Você compra e vende criptos com outras pessoas e, em alguns países, com a gente. Bloqueamos as criptos de cada negociação até o pagamento ser confirmado, cuidamos das suas carteiras e resolvemos disputas.',
  ],
  [
    '2. Quem pode usar o Vantorix',
    'Você precisa ser maior de idade onde mora e ter permissão para possuir e negociar criptos lá. Cada pessoa pode ter uma conta, no próprio nome.',
    'Podemos pedir que você verifique sua identidade antes de negociar, depositar ou sacar, e de novo mais tarde, se a lei ou a segurança da sua conta exigir.',
  ],
  [
    '3. Sua conta',
    'Seu e-mail, seu app autenticador e seus aparelhos são só seus. Quem os tiver pode movimentar seu dinheiro. Se você perder um deles ou outra pessoa puder tê-lo, bloqueie sua conta imediatamente em Configurações e depois escreva para o suporte.',
    'Nunca vamos pedir um link de acesso ou um código, nem por telefone nem em um chat.',
  ],
  [
    '4. Negociações',
    'Se você publica um anúncio, fica obrigado a cumpri-lo, dentro dos limites e das condições dele. As criptos do vendedor são bloqueadas antes de o comprador pagar. Elas vão para o comprador quando o vendedor confirma o pagamento e voltam para o vendedor se a negociação for cancelada.',
    'Só pague de uma conta no seu nome e só para a conta mostrada na negociação. Só marque uma negociação como paga depois de pagar, e só confirme um pagamento quando o dinheiro tiver chegado.',
    'Depois que as criptos são entregues, você não pode recuperá-las.',
  ],
  [
    '5. Disputas',
    'Qualquer um dos lados pode abrir uma disputa. Nossa equipe de suporte analisa os registros do pagamento, o chat e as provas dos dois lados e decide quem recebe as criptos bloqueadas. Responda dentro do prazo que o suporte der. Se você não responder, decidimos com base no que temos.',
  ],
  [
    '6. Carteiras, depósitos e saques',
    'Só envie criptos pela rede mostrada com o endereço. Criptos enviadas por qualquer outra rede ou para um endereço errado serão perdidas, e não podemos recuperá-las.',
    'Depois que um saque é enviado à rede, não pode mais ser interrompido. Podemos reter um depósito ou saque enquanto conferimos de onde vem o dinheiro.',
  ],
  ['7. Taxas', 'Você vê todas as nossas taxas antes de confirmar. Redes e bancos podem cobrar as deles.'],
  [
    '8. Riscos',
    'Os preços das criptos mudam rápido, e você pode perder o que colocou. Nada no Vantorix é recomendação de investimento. Só negocie com dinheiro que você pode perder.',
  ],
  [
    '9. O que não é permitido',
    'Você não pode usar o Vantorix para movimentar dinheiro de crimes, para fraudes, em nome de outra pessoa, para atacar o serviço nem para contornar seus limites. Encerramos as contas que fazem isso e as denunciamos quando a lei manda.',
  ],
  [
    '10. Encerrar uma conta',
    'Você pode encerrar sua conta em Configurações. Primeiro, termine suas negociações e saque todo o seu dinheiro e suas criptos: depois de pedir o encerramento, talvez não consiga mais. A conta é encerrada 30 dias depois. Podemos bloquear ou encerrar uma conta que descumpra estes termos. O que é seu continua seu, a menos que um tribunal ou a lei decida de outra forma.',
  ],
  [
    '11. Pelo que respondemos',
    'Fazemos o possível para manter o serviço funcionando e seu dinheiro seguro. Não respondemos por perdas causadas por mudanças de preço, por outros usuários, bancos ou redes, nem por um aparelho ou uma conta que você não protegeu.',
  ],
  [
    '12. Mudanças',
    'Se estes termos mudarem em algo importante, pedimos que você os leia e aceite de novo. A versão e a data estão no alto desta página.',
  ],
];

/**
 * Takes no props. Because sections is created once outside the function, LongText receives the
 * same array reference on every render.
 */
export const terms_of_service = () => <LongText sections={sections} />;
