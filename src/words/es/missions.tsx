/*
 * Holds the Spanish wording for paid missions, from offering one and choosing applicants through
 * the work, its checking and the payment, and ends with the texts for job openings. Fixed messages
 * are plain strings. Messages that need a name, a number or an address are functions that take one
 * object of named values and return the finished sentence, and one message returns markup because
 * it mentions a button. The English table is imported as a type, so it shapes this object during
 * type checking and adds no import at run time.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { missions as english } from '../en/missions';

/**
 * The type is derived from the English table, so keys and argument names belong to a shared
 * contract and renaming one here alone breaks the match. Some limits are written straight into the
 * wording, such as 7 days, 6 months and 0.01 USDT, while others arrive as arguments. When a
 * written limit changes, the sentences that mention it must be edited by hand.
 */
export const missions: Translated<typeof english> = {
  // What is asked for
  mission_offer_upload_proof: 'Demuestra que puedes hacerlo',
  mission_offer_uploaded_files: 'Quien ofrece esta misión ve tu archivo.',
  mission_offer_other_file: '¿Era el archivo equivocado? Puedes enviar otro hasta que te respondan.',
  action_verification_submitted: 'Ya lo enviamos.',
  mission_offer_reviewing_application: 'Están leyendo tu postulación.',
  mission_offer_approved_application: 'Te eligieron. Empieza pronto: el lugar solo es tuyo cuando hayas empezado.',
  mission_offer_rejected_application: 'Esta vez no te eligieron.',
  delete_mission_offer_confirmation:
    '¿Eliminar esta misión? Esto no se puede deshacer. El dinero que todavía esté bloqueado para ella vuelve a estar disponible en tu cartera.',
  no_applicants: 'Todavía no hay nadie aquí.',
  reject_applicant: 'Rechazar',
  approve_applicant: 'Elegir',
  applicant_reject_confirmation: '¿Rechazar a esta persona?',
  applicant_approve_confirmation: '¿Dejar que esta persona haga la misión?',
  started_mission: 'Ya empezó',
  not_yet_started_mission: 'Todavía no ha empezado',
  view: 'Ver',
  submitting: 'Enviando',
  reminded: 'Recordado',
  remind: 'Recordar',
  mission_offer: 'Misión',
  mission_offer_needs_application: 'Primero postúlate',
  mission_offer_places_left: 'Lugares disponibles',
  mission_offer_full: 'Llena',
  mission_offer_full_text: 'Todos los lugares de esta misión están ocupados.',
  // Addresses someone who was chosen but had not started before the places ran out, which is why
  // it differs from the plain text for a full mission. Being chosen reserves nothing: a place is
  // taken by starting, so even a place that becomes free again can go to someone faster.
  mission_offer_full_chosen: ({ requester }: Values<'requester'>) =>
    `${requester} te eligió, pero otros fueron más rápidos: todos los lugares están ocupados. Si alguien se retira, podrás empezar aquí, salvo que alguien se adelante otra vez.`,
  mission_offer_over: 'Terminada',
  mission_offer_over_text: 'Esta misión terminó. Ya nadie puede empezarla.',
  mission_offer_for_you: 'Recibes esto cuando acepten tu trabajo',
  mission_offer_for_each: 'Cada persona que la haga recibe esto',
  // Tells the worker that the money is already set aside before the work begins. With requester
  // "Ana" the sentence opens "Ana ya bloqueó este dinero con nosotros".
  mission_offer_money_locked: ({ requester }: Values<'requester'>) =>
    `${requester} ya bloqueó este dinero con nosotros. Es tuyo en cuanto acepten tu trabajo.`,
  mission_offer_by: 'Ofrecida por',
  mission_offer_time_for_work: 'Tiempo para el trabajo',
  mission_offer_log_in: 'Iniciar sesión para participar',
  mission_offer_start: 'Empezar esta misión',
  mission_offer_own_mission: 'Ir a tu misión',
  mission_offer_applicants: 'Quién quiere hacerla',
  uploaded: 'Subido',

  // A mission at work
  mission_requirements: 'Qué hay que hacer',
  mission_status: 'Estado',
  deadline_for_work_submission: 'Entregar antes del',
  mission_cancel_confirmation: '¿Cancelar esta misión? No recibes nada por ella y no puedes empezarla de nuevo.',
  confirm_mission_completion: '¿Aceptar este trabajo? El dinero pasa a quien lo hizo y no puedes recuperarlo.',
  in_progress: 'En curso',
  changes_requested: 'Cambios pedidos',
  status_reviewing: 'En revisión',
  status_changes_requested: 'Cambios pedidos',
  mission_done_by: 'A cargo de',
  mission_request_review: 'Pedir revisión',
  // Returns markup instead of a string because the button's name sits inside the sentence. The
  // button is given by its key, mission_request_review, and not by its Spanish words, so a renamed
  // key has to be changed here too. JSX joins the two text lines with one space, so the line break
  // after "lo" does not show.
  mission_request_review_reminder_message: () => (
    <VText>
      Cuando hayas subido la prueba, presiona <ButtonName of="mission_request_review" />: quien pidió el trabajo lo
      revisa y te lo paga.
    </VText>
  ),
  mission_request_changes: 'Pedir cambios',
  mission_complete: 'Aceptar y pagar',
  mission_cancel: 'Cancelar misión',
  mission_changes_which: '¿Qué hay que cambiar?',
  mission_accepted_at: 'Se da por aceptado desde',
  mission_report: 'Informar un problema',
  mission_report_reason: 'Cuéntanos qué pasó',
  mission_reported: 'Nuestro equipo de soporte revisará esta misión y responderá en sus mensajes.',
  // Whose turn it is, for the one who does the work and for the one who pays
  mission_tasker_in_progress: ({ requester }: Values<'requester'>) =>
    `Haz lo que se indica abajo y envía tu prueba a ${requester} en los mensajes. Luego pide una revisión antes de que se acabe tu tiempo. De lo contrario, la misión se cancela y no recibes nada.`,
  // Seen by the worker while the requester checks the proof. The 7 days are part of the text and
  // also appear in mission_requester_reviewing, so both sides read the same term only while the
  // two sentences are changed together.
  mission_tasker_reviewing: ({ requester }: Values<'requester'>) =>
    `${requester} está revisando tu trabajo. El dinero sigue bloqueado con nosotros, y te pagamos a los 7 días si nadie responde.`,
  // Repeats the warning from mission_tasker_in_progress, because asking for changes does not lift
  // the time limit: without a new request for review in time, the mission is cancelled and nothing
  // is paid.
  mission_tasker_changes_requested: ({ requester }: Values<'requester'>) =>
    `${requester} pidió cambios. Los encuentras en los mensajes. Cuando los hayas hecho, pide una revisión antes de que se acabe tu tiempo. De lo contrario, la misión se cancela y no recibes nada.`,
  mission_tasker_completed: 'Aceptaron tu trabajo. El dinero llegó a tu cartera.',
  // From here on the reader is the one who pays, so the value passed in is the worker's name,
  // tasker, where the messages above take requester. Passing the wrong one would leave "undefined"
  // in the sentence.
  mission_requester_in_progress: ({ tasker }: Values<'tasker'>) =>
    `${tasker} está trabajando en ella. Encontrarás la prueba en los mensajes.`,
  // Uses the name twice, first for who finished and then for who gets paid. It has to say that
  // silence counts as acceptance, since after 7 days the payment goes out without an answer from
  // the reader.
  mission_requester_reviewing: ({ tasker }: Values<'tasker'>) =>
    `${tasker} terminó. Mira la prueba en los mensajes y luego paga o pide cambios. Después de 7 días, el trabajo se da por aceptado y ${tasker} recibe el pago.`,
  // Asks nothing of the reader, because the next step is the worker's. With tasker "Luis" it reads
  // "Luis está haciendo los cambios que pediste."
  mission_requester_changes_requested: ({ tasker }: Values<'tasker'>) =>
    `${tasker} está haciendo los cambios que pediste.`,
  // The requester's counterpart to mission_tasker_completed, which needs no name because it speaks
  // to the person who was paid.
  mission_requester_completed: ({ tasker }: Values<'tasker'>) => `El trabajo se aceptó y ${tasker} recibió el pago.`,
  mission_cancelled: 'Esta misión se canceló. Nadie recibió un pago por ella.',
  missions_offered: 'Ofrecidas',
  missions_at_work: 'En marcha',
  missions_none: 'No hay misiones aquí',
  missions_find: 'Buscar una misión',
  missions_wip_tab: 'En curso',
  missions_changes_requested_tab: 'Cambios pedidos',
  missions_reviewing_tab: 'En revisión',
  missions_completed_tab: 'Completadas',
  missions_cancelled_tab: 'Canceladas',

  // Offering a mission
  missions: 'Misiones',
  filters: 'Filtros',
  no_mission_offers: 'Todavía no hay misiones aquí.',
  by_countries: 'Por país',
  mission_offers_show: 'Mostrar',
  delete_mission_offer_successfully: 'Tu misión se eliminó.',
  title: 'Título',
  requirements: 'Qué hay que hacer',
  total_slots: 'Cuántas personas',
  work_submission_in_hour: 'Horas para hacerla',
  require_application_uploading: '¿Hay que postularse con un archivo?',
  deadline_for_starting_mission: 'Empezar antes del',
  category: 'Categoría',
  create_mission_offer: 'Crear misión',
  mission_offer_create_confirm_message:
    'El precio de todos los lugares quedará bloqueado en tu cartera. Lo que no se pague por el trabajo vuelve a estar disponible después.',
  mission_offer_not_allowed: 'Todavía no puedes ofrecer misiones.',
  create_mission_offer_successfully: 'Tu misión está publicada.',
  mission_offer_update_confirm_message:
    '¿Guardar estos cambios? Quienes ya empezaron conservan las condiciones anteriores.',
  update_mission_offer_successfully: 'Tus cambios se guardaron.',
  offer_location: 'País',
  leave_blank_to_select_all_countries: 'Déjalo vacío para todos los países',
  mission_offer_title_missing: 'Ponle un título a tu misión.',
  mission_offer_price_missing: 'Escribe lo que recibe cada persona: 0.01 USDT o más.',
  mission_offer_slots_missing: 'Escribe cuántas personas pueden hacerla, por ejemplo 20.',
  // The count is the smallest number accepted, because places already taken cannot be removed from
  // the mission. With count 5 the text begins "Escribe 5 o más." The second sentence says "esa
  // cantidad" instead of repeating the number, so the wording also stays correct when the count is
  // 1.
  mission_offer_slots_taken: ({ count }: Values<'count'>) =>
    `Escribe ${count} o más. Ya hay esa cantidad de lugares ocupados.`,
  // The lower bound of 1 is fixed in the text and the upper one comes from the caller, so the
  // message follows the limit it is given. With most 72 it reads "Escribe de 1 a 72 horas."
  mission_offer_hours_missing: ({ most }: Values<'most'>) => `Escribe de 1 a ${most} horas.`,
  mission_offer_deadline_wrong: 'Elige una fecha dentro de los próximos 6 meses.',
  mission_offer_category_missing: 'Elige una categoría.',
  mission_offer_check_fields: 'Falta algo. Busca los campos marcados arriba.',
  mission_offer_edit: 'Editar misión',
  mission_offer_save: 'Guardar cambios',
  mission_offer_total: 'Bloqueado en tu cartera',

  // Jobs with us
  no_jobs_available: 'No estamos buscando a nadie en este momento.',
  full_time: 'Tiempo completo',
  remote_working: 'Desde cualquier lugar',
  apply_now: 'Postularme',
  we_are_also_looking_for: 'También buscamos',
  part_time: 'Medio tiempo',
  office_working: 'En nuestra oficina',
  careers_see_positions: 'Ver vacantes',
  careers_how_to_apply: 'Elige un empleo para leer qué harías y cómo postularte.',
  careers_other_department: 'Otros empleos',
  // Returns plain text, so the address appears as words and not as a link. The full stop follows
  // it directly, which matters if the address is ever picked out of the finished sentence.
  careers_apply_by_email: ({ email }: Values<'email'>) => `Tu postulación se envía por correo a ${email}.`,
};
