/*
 * Holds the Portuguese wording for missions, paid tasks that one user offers and others carry out,
 * and for the job openings page. The texts follow a mission from offer and application through
 * work, review and payment or cancellation. At the working stages there are separate messages for
 * the one who does the work and the one who pays; the first kind takes the requester's name and
 * the second the tasker's. These pairs describe the same rules, such as the 7 days for an answer,
 * so a rule that changes has to be changed on both sides.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { missions as english } from '../en/missions';

export const missions: Translated<typeof english> = {
  // What is asked for
  mission_offer_upload_proof: 'Mostre que você sabe fazer',
  mission_offer_uploaded_files: 'Quem oferece esta missão vê seu arquivo.',
  mission_offer_other_file: 'Era o arquivo errado? Você pode enviar outro até receber uma resposta.',
  action_verification_submitted: 'Enviamos.',
  mission_offer_reviewing_application: 'Sua candidatura está sendo lida.',
  mission_offer_approved_application:
    'Sua candidatura foi escolhida. Comece logo: um lugar só é seu depois que você começar.',
  mission_offer_rejected_application: 'Desta vez, sua candidatura não foi escolhida.',
  delete_mission_offer_confirmation:
    'Excluir esta missão? Isso não pode ser desfeito. O dinheiro ainda bloqueado para ela volta a ficar disponível na sua carteira.',
  no_applicants: 'Ninguém aqui ainda.',
  reject_applicant: 'Recusar',
  approve_applicant: 'Escolher',
  applicant_reject_confirmation: 'Recusar este candidato?',
  applicant_approve_confirmation: 'Deixar este candidato fazer a missão?',
  started_mission: 'Já começou',
  not_yet_started_mission: 'Ainda não começou',
  view: 'Ver',
  submitting: 'Enviando',
  reminded: 'Lembrete enviado',
  remind: 'Enviar lembrete',
  mission_offer: 'Missão',
  mission_offer_needs_application: 'Candidate-se primeiro',
  mission_offer_places_left: 'Lugares restantes',
  mission_offer_full: 'Cheia',
  mission_offer_full_text: 'Todos os lugares desta missão estão ocupados.',
  // Being chosen doesn't reserve a place; starting does. With 3 places and 4 people chosen, the
  // one who starts last sees this. It leaves a way back in, since a place that is given up goes to
  // whoever starts first.
  mission_offer_full_chosen: ({ requester }: Values<'requester'>) =>
    `${requester} escolheu você, mas outras pessoas foram mais rápidas: todos os lugares estão ocupados. Se alguém desistir, você pode começar aqui, a menos que outra pessoa seja mais rápida de novo.`,
  mission_offer_over: 'Encerrada',
  mission_offer_over_text: 'Esta missão terminou. Ninguém mais pode começá-la.',
  mission_offer_for_you: 'Você recebe isto quando seu trabalho for aceito',
  mission_offer_for_each: 'Cada pessoa que fizer recebe isto',
  // Reassures the worker that the money was set aside beforehand. It agrees with the text for
  // creating a mission, which says that the sum for the places is locked in the requester's
  // wallet.
  mission_offer_money_locked: ({ requester }: Values<'requester'>) =>
    `${requester} já deixou este dinheiro bloqueado com a gente. Ele é seu assim que seu trabalho for aceito.`,
  mission_offer_by: 'Oferecida por',
  mission_offer_time_for_work: 'Prazo para o trabalho',
  mission_offer_log_in: 'Entre para participar',
  mission_offer_start: 'Começar esta missão',
  mission_offer_own_mission: 'Ir para sua missão',
  mission_offer_applicants: 'Quem quer fazer',
  uploaded: 'Enviado',

  // A mission at work
  mission_requirements: 'O que fazer',
  mission_status: 'Status',
  deadline_for_work_submission: 'Entregar até',
  mission_cancel_confirmation: 'Cancelar esta missão? Você não recebe nada por ela e não pode começá-la de novo.',
  confirm_mission_completion:
    'Aceitar este trabalho? O dinheiro vai para quem fez o trabalho, e você não pode recuperá-lo.',
  in_progress: 'Em andamento',
  changes_requested: 'Alterações pedidas',
  status_reviewing: 'Em análise',
  status_changes_requested: 'Alterações pedidas',
  mission_done_by: 'A cargo de',
  mission_request_review: 'Pedir análise',
  // The button is referred to by its key in this table, not by typed-out text, so renaming
  // mission_request_review means changing it here too. The non-breaking space opens the next line
  // because JSX would drop an ordinary space and line break there.
  mission_request_review_reminder_message: () => (
    <VText>
      Depois de enviar as provas, toque em <ButtonName of="mission_request_review" />
      &nbsp;para que o solicitante avalie e pague seu trabalho.
    </VText>
  ),
  mission_request_changes: 'Pedir alterações',
  mission_complete: 'Aceitar e pagar',
  mission_cancel: 'Cancelar missão',
  mission_changes_which: 'O que deve ser alterado?',
  mission_accepted_at: 'Conta como aceito a partir de',
  mission_report: 'Relatar um problema',
  mission_report_reason: 'Conte o que aconteceu',
  mission_reported: 'Nossa equipe de suporte vai olhar esta missão e responder nas mensagens dela.',
  // Whose turn it is, for the one who does the work and for the one who pays
  mission_tasker_in_progress: ({ requester }: Values<'requester'>) =>
    `Faça o que está escrito abaixo e envie as provas a ${requester} nas mensagens. Depois, peça uma análise antes de o prazo acabar. Caso contrário, a missão é cancelada e você não recebe nada.`,
  // The 7 days protect the worker from a requester who never answers: after that the money is paid
  // anyway. The requester reads the same number in mission_requester_reviewing, so keep the two
  // equal.
  mission_tasker_reviewing: ({ requester }: Values<'requester'>) =>
    `${requester} está olhando seu trabalho. O dinheiro continua bloqueado com a gente, e você recebe depois de 7 dias se ninguém responder.`,
  // The work goes back to the worker and the deadline counts again. As in the first round, missing
  // it cancels the mission without pay, so asking for another review is a required step and not a
  // courtesy.
  mission_tasker_changes_requested: ({ requester }: Values<'requester'>) =>
    `${requester} pediu alterações. Elas estão nas mensagens. Depois de fazê-las, peça uma análise antes de o prazo acabar. Caso contrário, a missão é cancelada e você não recebe nada.`,
  mission_tasker_completed: 'Seu trabalho foi aceito. O dinheiro entrou na sua carteira.',
  // Points the requester to the messages, which is where the worker is told to send proof.
  mission_requester_in_progress: ({ tasker }: Values<'tasker'>) =>
    `${tasker} está trabalhando nisso. As provas vão aparecer nas mensagens.`,
  // Offers the two possible answers, paying or asking for changes, and warns that silence counts
  // as acceptance after 7 days. The name is used twice, at the start and as the one who gets paid.
  mission_requester_reviewing: ({ tasker }: Values<'tasker'>) =>
    `${tasker} terminou. Veja as provas nas mensagens e depois pague ou peça alterações. Após 7 dias, o trabalho conta como aceito, e ${tasker} recebe o pagamento.`,
  // The requester's side of a round of changes. It asks for nothing, because the next move belongs
  // to the worker.
  mission_requester_changes_requested: ({ tasker }: Values<'tasker'>) =>
    `${tasker} está fazendo as alterações que você pediu.`,
  // Suits acceptance by the requester as well as acceptance after 7 days without an answer,
  // because it doesn't say who accepted.
  mission_requester_completed: ({ tasker }: Values<'tasker'>) =>
    `O trabalho foi aceito, e ${tasker} recebeu o pagamento.`,
  mission_cancelled: 'Esta missão foi cancelada. Ninguém recebeu por ela.',
  missions_offered: 'Oferecidas',
  missions_at_work: 'Em execução',
  missions_none: 'Nenhuma missão aqui',
  missions_find: 'Encontrar uma missão',
  missions_wip_tab: 'Em andamento',
  missions_changes_requested_tab: 'Alterações pedidas',
  missions_reviewing_tab: 'Em análise',
  missions_completed_tab: 'Concluídas',
  missions_cancelled_tab: 'Canceladas',

  // Offering a mission
  missions: 'Missões',
  filters: 'Filtros',
  no_mission_offers: 'Nenhuma missão aqui ainda.',
  by_countries: 'Por país',
  mission_offers_show: 'Mostrar',
  delete_mission_offer_successfully: 'Sua missão foi excluída.',
  title: 'Título',
  requirements: 'O que precisa ser feito',
  total_slots: 'Quantas pessoas',
  work_submission_in_hour: 'Horas para fazer',
  require_application_uploading: 'As pessoas precisam se candidatar com um arquivo?',
  deadline_for_starting_mission: 'Começar até',
  category: 'Categoria',
  create_mission_offer: 'Criar missão',
  mission_offer_create_confirm_message:
    'O valor de todos os lugares vai ficar bloqueado na sua carteira. O que não for pago por trabalhos volta a ficar disponível depois.',
  mission_offer_not_allowed: 'Você ainda não pode oferecer missões.',
  create_mission_offer_successfully: 'Sua missão está no ar.',
  mission_offer_update_confirm_message: 'Salvar estas alterações? Quem já começou mantém as condições antigas.',
  update_mission_offer_successfully: 'Suas alterações foram salvas.',
  offer_location: 'País',
  leave_blank_to_select_all_countries: 'Deixe em branco para todos os países',
  mission_offer_title_missing: 'Dê um título à sua missão.',
  mission_offer_price_missing: 'Digite quanto cada pessoa recebe: 0.01\u00a0USDT ou mais.',
  mission_offer_slots_missing: 'Digite quantas pessoas podem fazer, por exemplo 20.',
  // The count is the number of places already taken and also the lowest number allowed. With 5
  // taken, 5 is accepted and closes the mission to newcomers, while 4 would leave someone without
  // a place.
  mission_offer_slots_taken: ({ count }: Values<'count'>) =>
    `Digite ${count} ou mais. Esse número de lugares já está ocupado.`,
  // Both ends are included, and the lower one is fixed at 1. The upper one comes from the caller:
  // 72 gives "Digite de 1 a 72 horas."
  mission_offer_hours_missing: ({ most }: Values<'most'>) => `Digite de 1 a ${most} horas.`,
  mission_offer_deadline_wrong: 'Escolha um momento dentro dos próximos 6 meses.',
  mission_offer_category_missing: 'Escolha uma categoria.',
  mission_offer_check_fields: 'Falta alguma coisa. Veja os campos marcados acima.',
  mission_offer_edit: 'Editar missão',
  mission_offer_save: 'Salvar alterações',
  mission_offer_total: 'Bloqueado na sua carteira',

  // Jobs with us
  no_jobs_available: 'Não estamos procurando ninguém no momento.',
  full_time: 'Período integral',
  remote_working: 'De qualquer lugar',
  apply_now: 'Candidatar-se',
  we_are_also_looking_for: 'Também procuramos',
  part_time: 'Meio período',
  office_working: 'No nosso escritório',
  careers_see_positions: 'Ver vagas abertas',
  careers_how_to_apply: 'Escolha uma vaga para ler o que você faria e como se candidatar.',
  careers_other_department: 'Outras vagas',
  // The address is inserted as plain text, not as a link, and the full stop follows it directly.
  careers_apply_by_email: ({ email }: Values<'email'>) => `Sua candidatura vai por e-mail para ${email}.`,
};
