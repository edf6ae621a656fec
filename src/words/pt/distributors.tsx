/*
 * Supplies the Portuguese wording for the distributor network and its courses, from lessons,
 * points and invitations to monthly levels and the chat. Fixed phrases are plain strings. A phrase
 * that needs a value is a function: those typed with Values return a string, while those typed
 * with Nodes return markup and can hold a link or other element from the caller. Nothing here
 * calculates, formats or keeps state, so amounts, dates and levels must arrive ready to print. The
 * table is typed from the English one, which is imported as a type and so adds nothing at run
 * time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { distributors as english } from '../en/distributors';

/** The distributor network: what one earns, learns and writes there. */
export const distributors: Translated<typeof english> = {
  // Courses and lessons
  need_verify_to_receive_reward: () => (
    <VText>
      Conclua o{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYC nível 2
      </ExternalLink>
      &nbsp;para receber sua recompensa depois do curso.
    </VText>
  ),
  // States the lower limit for a text, counted in characters. With 20 it reads "Escreva no mínimo
  // 20 caracteres."; the check itself belongs to the caller, which has to pass the same limit that
  // it enforces.
  sharing_minimum_words: ({ number }: Values<'number'>) => `Escreva no mínimo ${number} caracteres.`,
  progress: 'Progresso',
  learn_now: 'Aprender agora',
  estimate_lesson_duration: 'Tempo necessário',
  previous_question: 'Anterior',
  next_question: 'Próxima',
  learn_and_earn_subscribe_email: 'Receber um e-mail quando houver um curso novo',
  register: 'Inscrever-se',
  subscribe_lae_success: 'Você vai receber notícias nossas.',
  move_to_ostavel: 'Nossos cursos agora estão em Ostavel.',
  go_to_ostavel: 'Abrir Ostavel',
  course_reward: 'Recompensa',
  course_lessons: 'Lições',
  course_log_in: 'Entre para aprender',
  course_read_again: 'Ler de novo',
  course_feedback: 'O que você achou deste curso?',
  course_done: 'Você terminou o curso.',
  course_reward_paid: 'Sua recompensa está na sua carteira.',
  courses_none: 'Nenhum curso ainda. Volte em breve.',
  courses_more: 'Ver todos os cursos',
  lesson_to_questions: 'Responder às perguntas',
  lesson_log_in_to_answer: 'Entre para responder',
  lesson_back_to_text: 'Voltar à lição',
  lesson_read_again: 'Três respostas seguidas não estavam certas. Leia a lição mais uma vez e tente de novo.',
  lesson_see_answers: 'Ver as perguntas e respostas',
  lesson_finish: 'Terminar a lição',
  lesson_done: 'Você terminou esta lição.',
  lesson_next: 'Próxima lição',
  question_several_answers: 'Há mais de uma resposta certa.',
  question_right_answer: 'Resposta certa',
  question_check: 'Conferir minha resposta',
  question_wrong_answer: 'Ainda não está certo. Escolha de novo.',
  distributor_certified: 'Distribuidor certificado',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      Os distribuidores levam o Vantorix direto às pessoas, por uma rede com seus próprios ramos.{'\n'}
      {'\n'}Se você fizer sua rede crescer bem, ganha mais comissão do que no programa de convites.{'\n'}
      {'\n'}Atenção: este não é o <ExternalLink href="/referral">programa de convites</ExternalLink>. Como distribuidor,
      você pode ganhar comissão dos dois.
    </VText>
  ),
  // JSX drops the line breaks of the source, so the list is built from explicit '\n' strings, each
  // followed by a dash. The &nbsp; after a bold phrase ties it to the next word, and the {' '}
  // before the link keeps a space that would otherwise vanish at the end of the line.
  distributor_benefit_content: () => (
    <VText>
      Entre na rede de distribuidores do Vantorix para aumentar sua renda:{'\n'}- <VText bold>Comissão</VText>&nbsp;que
      cresce com seu nível{'\n'}- <VText bold>Uma parte do fundo de comissões</VText>&nbsp;em cada mês em que você se
      qualificar{'\n'}- <VText bold>Treinamento do Vantorix</VText>&nbsp;que ajuda você a fazer sua rede crescer.{' '}
      <ExternalLink href="/mission/mlm-training">Aprender agora!</ExternalLink>
    </VText>
  ),
  // The caller passes the link to the levels table as a ready element, and it lands inside the
  // parentheses. The rule told here compares two months and takes the higher level: level 3 last
  // month and level 2 this month means that level 3 counts.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Seu nível depende do total de PV que você ganha no mês (<VText>{linkToLevelsTable}</VText>). Vale o maior entre o
      nível deste mês e o do mês passado.
    </VText>
  ),
  // A variant of the entry above with a second condition: besides the month's PV, at least two
  // distributors must stand one level below. The PV total alone is therefore not enough under this
  // wording. The rule of the higher of two months stays, but here it is tied to the commission.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Seu nível mensal depende de duas condições:
      <Ul>
        <Li>
          O total de PV que você ganha no mês (<VText>{linkToLevelsTable}</VText>)
        </Li>
        <Li>No mínimo dois distribuidores um nível abaixo de você</Li>
      </Ul>
      Sua comissão se baseia no maior entre o nível deste mês e o do mês passado.
    </VText>
  ),
  // The closing date is part of the sentence and not an argument, so it reads the same whatever
  // the caller does. The {' '} keeps the date sentence apart from the link, since JSX removes
  // whitespace that contains a line break.
  stop_distributors_program: () => (
    <VText>
      O programa de distribuidores terminou em 1 de novembro de 2021.{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        Saiba mais
      </ExternalLink>
    </VText>
  ),
  // PV counts what the site earns, not what the user trades. If the site takes in $30 from
  // someone's own trades and $20 from those of the people they invited, that makes 50 PV, however
  // large the trades were.
  what_is_PV_content: () => (
    <VText>
      PV significa valor de lucro. 1&nbsp;PV equivale a $1 de receita do Vantorix: por cada $1 que ganhamos com suas
      negociações ou com as de quem você convidou, você recebe 1&nbsp;PV. Veja como o PV é calculado{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">aqui</ExternalLink>.
    </VText>
  ),
  // The threshold of 100 PV is written into this sentence, whereas mlm_qualified_condition_term
  // gets it as an argument; a new threshold has to be changed here by hand. Own and invited PV are
  // added together, so 60 and 40 are enough. siteName() runs when the entry is called, not when
  // the module loads, and serves just the visible text, as the link itself uses a relative path.
  receive_commissions_requirement_content: () => (
    <VText>
      Para receber comissão todo mês, cumpra estes 2 requisitos:{'\n'} - Conclua o treinamento de distribuidores em:{' '}
      <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'} - Ganhe no mínimo 100&nbsp;PV no mês, junto com quem você convidou. Veja como a comissão é calculada{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">aqui</ExternalLink>.
    </VText>
  ),
  // The call to action comes from the caller as an element, so this entry knows neither its
  // address nor its label. It stands after the full stop and should therefore read as a phrase of
  // its own.
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      Termine o treinamento de distribuidores para receber comissão. <VText>{learnNowLink}</VText>
    </VText>
  ),
  // Takes the monthly threshold as an argument, so this sentence follows the caller when the
  // threshold changes. The unit is in the text: pass 100, not "100 PV". The &nbsp; keeps number
  // and unit on one line.
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      Ganhe no mínimo <VText bold>{qualifiedMlmProfitValueAmount}&nbsp;PV</VText> no mês para se qualificar.
    </VText>
  ),
  // Expects the PV still missing, already subtracted by the caller. With a threshold of 100 and 35
  // earned, pass 65 to get "Faltam 65 PV". Nothing here guards against zero or a negative number,
  // so show it just while something is missing.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      Faltam <VText bold>{morePv}&nbsp;PV</VText> para você se qualificar.
    </VText>
  ),
  // The month goes in after "em" exactly as given, so the caller must pass a Portuguese name in
  // the form that suits the middle of a sentence.
  level_in_month: ({ month }: Values<'month'>) => `Nível em ${month}`,
  // The number follows a colon instead of standing before a noun, so the phrase reads correctly
  // with 0, 1 or 250 points.
  credit_user_have_points: ({ points }: Values<'points'>) => `Seus pontos: ${points}`,

  // The page of the distributors
  learn_and_earn: 'Aprender e ganhar',
  learning_announcements: 'Notícias',
  distributor_profile: 'Sua rede',
  distributor_points: 'Pontos',
  distributor_invite: 'Faça sua rede crescer',
  distributor_invite_explained: 'Quando negocia quem se cadastrou pelo seu link, você recebe PV.',
  lae_unfinished: 'Faltam algumas lições',
  lae_recent_stories: 'O que outros aprenderam',
  lae_other_stories: 'Outras histórias',
  distributor_not_yet: 'Você ainda não é distribuidor',
  distributor_only: 'Isto é só para distribuidores.',
  distributor_by_invitation:
    'Distribuidores convidam uns aos outros: peça um convite a um deles. Os cursos são abertos a todos.',
  distributor_see_courses: 'Ver os cursos',

  // Invitations
  distributor_invitation_title: 'Convite',
  // The name opens the sentence, so it is printed without an article or a preposition, which would
  // depend on the person's gender. The inviter is the one who sends; the receiver is addressed as
  // "você".
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} convida você a ser distribuidor`,
  // Here username is the person invited, not the inviter of the entry above. The date is the last
  // one on which the invitation can be accepted, and it must come formatted for display.
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `Este convite é para ${username}. Você pode aceitá-lo até ${date}.`,
  distributor_accept: 'Aceitar',
  distributor_decline: 'Recusar',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'MMMM YYYY',
  no_referrer: 'ninguém',
  change: 'Alterar',
  level: 'Nível',
  commission_percentage: 'Comissão',
  commission_percentage_detail: 'Níveis e comissão',
  estimated_pool_commission_if_qualified: 'Sua parte do fundo, se você se qualificar',
  referrals_in_month: 'Novos na sua rede',
  account_username: 'Nome de usuário',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: 'Ninguém nesta lista. Convide alguém para sua rede.',
  distributor_own_network: 'Pessoas que você trouxe',
  distributor_none_in_month: 'Ninguém novo neste mês.',
  distributor_levels_table: 'tabela de níveis',
  // Marks the reader's own level among others by adding "(você)" after it: level 4 becomes "4
  // (você)".
  distributor_own_level: ({ level }: Values<'level'>) => `${level} (você)`,
  distributor_qualified: 'Você recebe comissão',
  distributor_not_qualified: 'Sem comissão ainda',
  distributor_unpaid_month: 'Sem comissão neste mês',
  distributor_information: 'Distribuidor',
  own_profit_value: 'PV próprio',
  total_profit_value: 'PV total',
  final_level: 'Nível que vale',

  // What a distributor is
  footer_faq: 'Perguntas frequentes',
  what_is_distributor_title: 'O que é um distribuidor?',
  what_is_PV_title: 'O que é PV?',
  receive_commissions_requirement_title: 'Do que preciso para receber comissão?',
  when_receive_commissions_title: 'Quando recebo minha comissão?',
  when_receive_commissions_content: 'Todo mês, referente ao mês anterior. Ela vai para sua carteira.',
  distributor_benefit_title: 'O que os distribuidores ganham?',
  commissions_old_referral_title: 'O que acontece com minha comissão por convites?',
  commissions_old_referral_content: 'Você continua com ela. O que ganha como distribuidor é somado.',

  // Stories and questions about a lesson
  stories_of_enlightenment: 'Histórias',
  share_story_of_enlightenment_placeholder: 'O que esta lição ensinou a você?',
  submit_sharing: 'Enviar',
  require_content: 'Escreva algo primeiro.',
  sharing_stories: 'Histórias',
  sharing_questions: 'Perguntas',
  sharing_your_story: 'Sua história',
  sharing_your_question: 'Sua pergunta',
  sharing_log_in: 'Entre para ler e escrever sobre esta lição',
  sharing_finish_lesson_first: 'Termine esta lição para escrever sua própria história.',
  sharing_pending: 'Só você pode ver isto até nós lermos.',
  sharing_like: 'Curtir',
  sharing_liked: 'Você curtiu',
  sharing_reply: 'Responder',
  // Names the person being answered; sharing_reply is the short form without a name.
  sharing_reply_to: ({ username }: Values<'username'>) => `Responder a ${username}`,
  share_course: 'Compartilhar este curso',

  // Points
  credit_user_get_points: 'Como ganhar pontos',
  credit_user_received_points: 'Pontos que você ganhou',
  credit_user_points: 'Pontos',
  credit_user_available: 'Você tem',
  credit_user_accumulate: 'Termine lições e escreva sobre elas para ganhar mais pontos.',
  credit_user_how_to_get_points: 'O que você faz',
  credit_user_points_will_be_received: 'Você ganha',
  credit_user_complete_lession: 'Terminar uma lição',
  credit_user_complete_lession_approved_enlightenement: 'Terminar uma lição e escrever uma história que seja aprovada',
  credit_user_complete_lession_approved_question: 'Terminar uma lição e fazer uma pergunta que seja aprovada',
  credit_user_exchange_points_for_kovra: 'Trocar pontos por KOVRA',
  redeem: 'Trocar',
  request_successfully: 'Pronto. Os KOVRA estão na sua carteira.',
  credit_own_points: 'Seus pontos',
  credit_spent_points: 'Pontos que você trocou',
  credit_none_earned: 'Nenhum ponto ainda. Termine uma lição para ganhar os primeiros.',
  credit_none_spent: 'Você ainda não trocou pontos.',
  credit_points_to_swap: 'Pontos para trocar',
  credit_kovra_you_get: 'Você recebe',
  // Here points is the number about to be exchanged. The two messages that follow use the same
  // argument name for other quantities.
  credit_swap_points: ({ points }: Values<'points'>) => `Trocar ${points} pontos`,
  // Here points is what the user owns, not what they typed. Someone with 80 points who asks for
  // 100 should read "Seus pontos: 80", so pass the balance.
  credit_too_many_points: ({ points }: Values<'points'>) => `Você não tem tantos. Seus pontos: ${points}`,
  // Here points is the smallest exchange accepted. With a minimum of 50, an entry of 30 calls for
  // 50 to be passed, and 50 itself is enough according to the wording.
  credit_too_few_points: ({ points }: Values<'points'>) => `Troque no mínimo ${points} pontos.`,

  // Chat
  away: 'Ausente',
  search_user: 'Encontrar um distribuidor',
  search_user_nobody: 'Ninguém na sua rede tem este nome.',
  chat_choose: 'Escolha um chat ou encontre alguém para escrever.',
  chat_list_empty: 'Nenhuma mensagem ainda.',
};
