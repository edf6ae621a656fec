/*
 * Supplies the Spanish wording for the distributor network and its courses, covering lessons,
 * invitations, monthly levels, commission, points, stories and chat. Short texts are strings or
 * functions that return strings. Texts with links, bold words or lists are functions that return
 * markup, built anew at each call. Where a caller must place its own link or element inside a
 * sentence, it passes a node, which goes in as a child. PV ties much of it together: trades earn
 * PV, the month's PV sets the level and decides who qualifies, and the level sets the commission.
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
      Completa el{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        nivel 2 de KYC
      </ExternalLink>{' '}
      para recibir tu recompensa después del curso.
    </VText>
  ),
  // The sentence counts characters, so the value must be a minimum in characters and not in words.
  // A limit of 50 gives "Escribe al menos 50 caracteres."
  sharing_minimum_words: ({ number }: Values<'number'>) => `Escribe al menos ${number} caracteres.`,
  progress: 'Avance',
  learn_now: 'Aprender ahora',
  estimate_lesson_duration: 'Tiempo necesario',
  previous_question: 'Anterior',
  next_question: 'Siguiente',
  learn_and_earn_subscribe_email: 'Recibe un correo cuando haya un curso nuevo',
  register: 'Suscribirme',
  subscribe_lae_success: 'Te escribiremos.',
  move_to_ostavel: 'Nuestros cursos se mudaron a Ostavel.',
  go_to_ostavel: 'Abrir Ostavel',
  course_reward: 'Recompensa',
  course_lessons: 'Lecciones',
  course_log_in: 'Iniciar sesión para aprender',
  course_read_again: 'Leer otra vez',
  course_feedback: '¿Qué te parece este curso?',
  course_done: 'Terminaste el curso.',
  course_reward_paid: 'Tu recompensa está en tu cartera.',
  courses_none: 'Todavía no hay cursos. Vuelve pronto.',
  courses_more: 'Ver todos los cursos',
  lesson_to_questions: 'Responder las preguntas',
  lesson_log_in_to_answer: 'Iniciar sesión para responder',
  lesson_back_to_text: 'Volver a la lección',
  lesson_read_again: 'Tres respuestas seguidas no fueron correctas. Lee la lección una vez más e inténtalo de nuevo.',
  lesson_see_answers: 'Ver las preguntas y respuestas',
  lesson_finish: 'Terminar la lección',
  lesson_done: 'Terminaste esta lección.',
  lesson_next: 'Siguiente lección',
  question_several_answers: 'Hay más de una respuesta correcta.',
  question_right_answer: 'Respuesta correcta',
  question_check: 'Revisar mi respuesta',
  question_wrong_answer: 'Todavía no es correcta. Elige otra vez.',
  distributor_certified: 'Distribuidor certificado',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      Los distribuidores llevan Vantorix directamente a las personas, a través de una red con sus propias ramas.{'\n'}
      {'\n'}Si haces crecer bien tu red, ganas más comisión que en el programa de referidos.{'\n'}
      {'\n'}Nota: esto no es el <ExternalLink href="/referral">programa de referidos</ExternalLink>. Como distribuidor,
      puedes ganar comisión de los dos.
    </VText>
  ),
  // JSX drops the line breaks and indentation of the source, so each break the reader should see
  // is written as {'\n'}, and the dashes of the list are plain text. The {' '} before the link
  // keeps it from sticking to the full stop.
  distributor_benefit_content: () => (
    <VText>
      Únete a la red de distribuidores de Vantorix para aumentar tus ingresos:{'\n'}- <VText bold>Comisión</VText> que
      crece con tu nivel{'\n'}- <VText bold>Una parte del fondo de comisiones</VText> por cada mes en el que calificas
      {'\n'}- <VText bold>Capacitación de Vantorix</VText> que te ayuda a hacer crecer tu red.{' '}
      <ExternalLink href="/mission/mlm-training">¡Aprende ahora!</ExternalLink>
    </VText>
  ),
  // The link to the table of levels comes from the caller as a node and is set between the
  // parentheses. The level that counts is the higher of two months: level 3 last month and level 2
  // this month leaves the reader at 3.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Tu nivel depende del total de PV que ganas en el mes (<VText>{linkToLevelsTable}</VText>). Cuenta el más alto
      entre el nivel de este mes y el del mes pasado.
    </VText>
  ),
  // Variant for a level with two conditions: the month's PV, and at least two distributors one
  // level below the reader. Meeting just one is not enough. The rule of the higher of two months
  // still applies, here worded for the commission, so keep that sentence in step with
  // distributor_level_explanation.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Tu nivel mensual depende de dos condiciones:
      <Ul>
        <Li>
          El total de PV que ganas en el mes (<VText>{linkToLevelsTable}</VText>)
        </Li>
        <Li>Al menos dos distribuidores un nivel por debajo de ti</Li>
      </Ul>
      Tu comisión se calcula con el más alto entre el nivel de este mes y el del mes pasado.
    </VText>
  ),
  // Takes no values: the closing date and the path of the announcement are both written into the
  // text. If the post moves, this path has to be edited by hand.
  stop_distributors_program: () => (
    <VText>
      El programa de distribuidores terminó el 1 de noviembre de 2021.{' '}
      <ExternalLink href="/forum/post/14063-anuncio-el-programa-de-distribuidores-esta-oficialmente-cerrado-pero-se-abre-una-nueva-oportunidad?target=_blank">
        Más información
      </ExternalLink>
    </VText>
  ),
  // PV follows what the business earns, not the size of the trade. If trades by the reader and
  // their referrals bring in $12, the reader receives 12 PV. The dollar signs are ordinary JSX
  // text and insert nothing. The lesson link is repeated in
  // receive_commissions_requirement_content, so change both together.
  what_is_PV_content: () => (
    <VText>
      PV significa valor de ganancia. 1 PV equivale a $1 de ingresos de Vantorix: por cada $1 que ganamos con tus
      operaciones o las de tus referidos, recibes 1 PV. Mira cómo se calcula el PV{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">aquí</ExternalLink>.
    </VText>
  ),
  // The reader must meet both conditions, and the PV of referrals counts towards the second: 60 of
  // one's own plus 40 from referrals reaches 100. That 100 is written into the text, while
  // mlm_qualified_condition_term receives its amount, so a new threshold needs an edit here too.
  // siteName() runs when the text is built, and its result only forms the visible link words; the
  // link itself uses a relative path.
  receive_commissions_requirement_content: () => (
    <VText>
      Para recibir comisión cada mes, cumple estos 2 requisitos:{'\n'} - Completa la capacitación para distribuidores
      en: <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'} - Gana al menos 100 PV en el mes, junto con tus referidos. Mira cómo se calcula la comisión{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">aquí</ExternalLink>.
    </VText>
  ),
  // The caller supplies the whole link, words included, and it is placed after the full stop. The
  // sentence is complete without it.
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      Termina la capacitación para distribuidores y podrás recibir comisión. <VText>{learnNowLink}</VText>
    </VText>
  ),
  // Pass the amount alone, because "PV" is already part of the bold text: 100 gives "Gana al menos
  // 100 PV en el mes para calificar." Being a JSX child, the amount may also be an element.
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      Gana al menos <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> en el mes para calificar.
    </VText>
  ),
  // Expects the gap still to be filled, not the total earned; no subtraction happens here. With a
  // threshold of 100 and 65 earned, pass 35. It suits only a reader who has not qualified yet, as
  // 0 would still say that PV are lacking.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      Te faltan <VText bold>{morePv} PV</VText> para calificar.
    </VText>
  ),
  // The month arrives as finished text and is not formatted or translated here: 'marzo' gives
  // "Nivel en marzo".
  level_in_month: ({ month }: Values<'month'>) => `Nivel en ${month}`,
  // Putting the number after a label avoids a choice between singular and plural: "Tus puntos: 1"
  // reads as well as "Tus puntos: 250".
  credit_user_have_points: ({ points }: Values<'points'>) => `Tus puntos: ${points}`,

  // The page of the distributors
  learn_and_earn: 'Aprende y gana',
  learning_announcements: 'Novedades',
  distributor_profile: 'Tu red',
  distributor_points: 'Puntos',
  distributor_invite: 'Haz crecer tu red',
  distributor_invite_explained: 'Cuando operan las personas que se unen con tu enlace, recibes PV.',
  lae_unfinished: 'Faltan algunas lecciones',
  lae_recent_stories: 'Lo que otros aprendieron',
  lae_other_stories: 'Otras historias',
  distributor_not_yet: 'Todavía no eres distribuidor',
  distributor_only: 'Esto es solo para distribuidores.',
  distributor_by_invitation:
    'Los distribuidores se invitan entre sí: pídele una invitación a uno. Los cursos están abiertos para todos.',
  distributor_see_courses: 'Ver los cursos',

  // Invitations
  distributor_invitation_title: 'Invitación',
  // The inviter's name opens the sentence and is inserted as received, so an empty name would
  // leave it without a subject.
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} te invita a ser distribuidor`,
  // Names the invited account, which tells a reader signed in under another one that the
  // invitation is not theirs. The date follows "hasta el", so it should arrive formatted and
  // without an article: '5 de mayo' gives "hasta el 5 de mayo".
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `Esta invitación es para ${username}. Puedes aceptarla hasta el ${date}.`,
  distributor_accept: 'Aceptar',
  distributor_decline: 'Rechazar',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'MMMM YYYY',
  no_referrer: 'nadie',
  change: 'Cambiar',
  level: 'Nivel',
  commission_percentage: 'Comisión',
  commission_percentage_detail: 'Niveles y comisión',
  estimated_pool_commission_if_qualified: 'Tu parte del fondo, si calificas',
  referrals_in_month: 'Nuevos en tu red',
  account_username: 'Usuario',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: 'No hay nadie en esta lista. Invita a alguien a tu red.',
  distributor_own_network: 'Personas que trajiste',
  distributor_none_in_month: 'No hay personas nuevas en este mes.',
  distributor_levels_table: 'tabla de niveles',
  // Adds "(tú)" to mark the reader's own level among others, so level 4 becomes "4 (tú)". Use the
  // bare level for anybody else.
  distributor_own_level: ({ level }: Values<'level'>) => `${level} (tú)`,
  distributor_qualified: 'Recibes comisión',
  distributor_not_qualified: 'Todavía sin comisión',
  distributor_unpaid_month: 'Sin comisión por este mes',
  distributor_information: 'Distribuidor',
  own_profit_value: 'PV propio',
  total_profit_value: 'PV total',
  final_level: 'Nivel que cuenta',

  // What a distributor is
  footer_faq: 'Preguntas frecuentes',
  what_is_distributor_title: '¿Qué es un distribuidor?',
  what_is_PV_title: '¿Qué es el PV?',
  receive_commissions_requirement_title: '¿Qué necesito para recibir comisión?',
  when_receive_commissions_title: '¿Cuándo recibo mi comisión?',
  when_receive_commissions_content: 'Cada mes, por el mes anterior. Llega a tu cartera.',
  distributor_benefit_title: '¿Qué reciben los distribuidores?',
  commissions_old_referral_title: '¿Qué pasa con mi comisión por referidos?',
  commissions_old_referral_content: 'La conservas. Lo que ganas como distribuidor se suma.',

  // Stories and questions about a lesson
  stories_of_enlightenment: 'Historias',
  share_story_of_enlightenment_placeholder: '¿Qué te enseñó esta lección?',
  submit_sharing: 'Enviar',
  require_content: 'Primero escribe algo.',
  sharing_stories: 'Historias',
  sharing_questions: 'Preguntas',
  sharing_your_story: 'Tu historia',
  sharing_your_question: 'Tu pregunta',
  sharing_log_in: 'Iniciar sesión para leer y escribir sobre esta lección',
  sharing_finish_lesson_first: 'Termina esta lección para escribir tu propia historia.',
  sharing_pending: 'Solo tú puedes ver esto hasta que lo hayamos leído.',
  sharing_like: 'Me gusta',
  sharing_liked: 'Te gusta',
  sharing_reply: 'Responder',
  // Pass the name of the person being answered, not of the one writing. The forum table has the
  // same wording under comment_answer_to.
  sharing_reply_to: ({ username }: Values<'username'>) => `Responder a ${username}`,
  share_course: 'Compartir este curso',

  // Points
  credit_user_get_points: 'Cómo conseguir puntos',
  credit_user_received_points: 'Puntos que recibiste',
  credit_user_points: 'Puntos',
  credit_user_available: 'Tienes',
  credit_user_accumulate: 'Termina lecciones y escribe sobre ellas para conseguir más puntos.',
  credit_user_how_to_get_points: 'Lo que haces',
  credit_user_points_will_be_received: 'Recibes',
  credit_user_complete_lession: 'Terminar una lección',
  credit_user_complete_lession_approved_enlightenement: 'Terminar una lección y escribir una historia que se apruebe',
  credit_user_complete_lession_approved_question: 'Terminar una lección y hacer una pregunta que se apruebe',
  credit_user_exchange_points_for_kovra: 'Cambiar puntos por KOVRA',
  redeem: 'Cambiar',
  request_successfully: 'Listo. Los KOVRA están en tu cartera.',
  credit_own_points: 'Tus puntos',
  credit_spent_points: 'Puntos que cambiaste',
  credit_none_earned: 'Todavía no tienes puntos. Termina una lección para conseguir los primeros.',
  credit_none_spent: 'Todavía no has cambiado puntos.',
  credit_points_to_swap: 'Puntos por cambiar',
  credit_kovra_you_get: 'Recibes',
  // Here points is the amount about to be exchanged, so it should follow what the reader enters:
  // 500 gives "Cambiar 500 puntos".
  credit_swap_points: ({ points }: Values<'points'>) => `Cambiar ${points} puntos`,
  // Here points is the balance, not the amount asked for. Someone who holds 300 and enters 500
  // should read "No tienes tantos. Tus puntos: 300".
  credit_too_many_points: ({ points }: Values<'points'>) => `No tienes tantos. Tus puntos: ${points}`,
  // Here points is the smallest amount that can be exchanged. With a minimum of 100, an entry of
  // 40 calls for "Cambia al menos 100 puntos."
  credit_too_few_points: ({ points }: Values<'points'>) => `Cambia al menos ${points} puntos.`,

  // Chat
  away: 'Ausente',
  search_user: 'Buscar un distribuidor',
  search_user_nobody: 'Nadie en tu red tiene este nombre.',
  chat_choose: 'Elige un chat o busca a alguien para escribirle.',
  chat_list_empty: 'Todavía no hay mensajes.',
};
