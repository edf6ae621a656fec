/*
 * Builds the Portuguese privacy policy page from a private, ordered list of sections that a
 * component without props passes to LongText. The text is fixed when the module loads and depends
 * on no user data or settings. LongText is needed at run time, while Section serves only type
 * checking.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * An entry can have several paragraphs: '3. Quem vê' has a title and three, while '8. Crianças'
 * has a title and one. Section 5 says payment and identity records are kept after an account ends
 * for as long as the law requires, and section 6 of amlText says the same, so a change to the
 * retention wording has to be made in both.
 */
const sections: Section[] = [
  [
    '1. O que coletamos',
    'O que você nos dá: seu e-mail, nome de usuário, celular, documentos de identidade, contas de pagamento e o que você escreve nos chats e para o suporte.',
    'O que vem do uso do Vantorix: suas negociações, depósitos e saques, os aparelhos e endereços IP de onde você entra e os erros no app.',
  ],
  [
    '2. Por que precisamos disso',
    'Para cuidar da sua conta e das suas negociações, proteger seu dinheiro, perceber fraudes, resolver disputas, ajudar você e fazer o que a lei exige de uma plataforma como a nossa.',
    'Só enviamos novidades e promoções se você aceitou recebê-las. Para parar, use o link em qualquer um desses e-mails.',
  ],
  [
    '3. Quem vê',
    'Todos podem ver seu perfil: seu nome de usuário, o nome que você adicionou, seu país, desde quando você está aqui, se está online, suas avaliações, quantas negociações concluiu, com quantas pessoas e em quanto tempo, e se seu celular, sua identidade e sua conta bancária foram verificados. Também veem quanto você já negociou, a menos que oculte isso.',
    'A pessoa com quem você negocia também vê o que você escreve e os dados de pagamento de que a negociação precisa.',
    'Empresas que trabalham para nós, como as que conferem documentos ou entregam mensagens, recebem só o que precisam para esse trabalho. Autoridades recebem dados quando a lei exige. Não vendemos seus dados.',
  ],
  [
    '4. Como protegemos',
    'Seus dados são criptografados no caminho até nós. Documentos e contas de pagamento também ficam guardados criptografados, e só quem precisa deles no trabalho pode abri-los.',
  ],
  [
    '5. Por quanto tempo guardamos',
    'Enquanto você tiver uma conta e, depois disso, pelo tempo que a lei nos obrigar a guardar registros de pagamentos e de verificações de identidade. Depois, apagamos.',
  ],
  [
    '6. Seus direitos',
    'Você pode ver e corrigir seus dados em Configurações. Fale com o suporte se quiser uma cópia ou se quiser que apaguemos algo que não somos obrigados a guardar.',
  ],
  [
    '7. Cookies',
    'O site guarda um pequeno arquivo no seu navegador para manter você na sua conta e lembrar seu idioma. Só usamos arquivos que contam visitas quando você ou a lei permitem.',
  ],
  ['8. Crianças', 'O Vantorix é para adultos. Encerramos as contas de menores de idade e apagamos os dados deles.'],
];

/**
 * The exported name is the handle importers use, while sections stays reachable only through this
 * component.
 */
export const privacy_policy = () => <LongText sections={sections} />;
