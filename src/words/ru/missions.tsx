/*
 * Russian wording for small paid jobs, from the offer and the applications through the work to the
 * payout, and for openings on the team. Most entries are fixed strings; those that name a person,
 * a number or an address are functions that fill it into a string. While a job runs, its state is
 * described separately for the one who works and for the one who pays, so a change to a rule
 * usually touches both texts. Limits such as the 7 days for an answer are written into the
 * sentences and have to be kept in step by hand.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { missions as english } from '../en/missions';

/** Small jobs that people offer and take, and jobs with us. */
export const missions: Translated<typeof english> = {
  // What is asked for
  mission_offer_upload_proof: 'Покажите, что справитесь',
  mission_offer_uploaded_files: 'Ваш файл увидит тот, кто предлагает это задание.',
  mission_offer_other_file: 'Не тот файл? Пока вам не ответили, можно отправить другой.',
  action_verification_submitted: 'Мы это отправили.',
  mission_offer_reviewing_application: 'Вашу заявку читают.',
  mission_offer_approved_application: 'Вас выбрали. Начинайте скорее: место станет вашим, только когда вы начнёте.',
  mission_offer_rejected_application: 'В этот раз выбрали не вас.',
  delete_mission_offer_confirmation:
    'Удалить это задание? Отменить это нельзя. Деньги, которые ещё в резерве для него, снова станут доступны в вашем кошельке.',
  no_applicants: 'Здесь пока никого нет.',
  reject_applicant: 'Отказать',
  approve_applicant: 'Выбрать',
  applicant_reject_confirmation: 'Отказать этому кандидату?',
  applicant_approve_confirmation: 'Поручить задание этому кандидату?',
  started_mission: 'Задание начато',
  not_yet_started_mission: 'Задание ещё не начато',
  view: 'Смотреть',
  submitting: 'Отправляется',
  reminded: 'Напоминание отправлено',
  remind: 'Напомнить',
  mission_offer: 'Задание',
  mission_offer_needs_application: 'Сначала подайте заявку',
  mission_offer_places_left: 'Осталось мест',
  mission_offer_full: 'Мест нет',
  mission_offer_full_text: 'Все места в этом задании заняты.',
  // Being chosen doesn't hold a place; starting does, as mission_offer_approved_application also
  // says. With 3 places and 5 people chosen, the first 3 to start get them and the other 2 read
  // this. A place that is given up goes to whoever starts first, so the text promises no order.
  mission_offer_full_chosen: ({ requester }: Values<'requester'>) =>
    `Вас выбрали, но другие успели раньше: все места заняты. Заказчик: ${requester}. Если кто-то откажется, вы сможете начать здесь, но и это место может занять тот, кто успеет раньше.`,
  mission_offer_over: 'Закончено',
  mission_offer_over_text: 'Это задание закончилось. Начать его больше нельзя.',
  mission_offer_for_you: 'Вы получите это, когда вашу работу примут',
  mission_offer_for_each: 'Это получит каждый, кто выполнит задание',
  // Tells the worker that the price is already set aside and becomes theirs on acceptance. The
  // name follows a dash in the nominative, since "от" would call for the genitive.
  // mission_offer_create_confirm_message tells the one who pays about the same reserve.
  mission_offer_money_locked: ({ requester }: Values<'requester'>) =>
    `Эти деньги уже у нас в резерве, заказчик – ${requester}. Они станут вашими, как только вашу работу примут.`,
  mission_offer_by: 'Заказчик',
  mission_offer_time_for_work: 'Время на работу',
  mission_offer_log_in: 'Войти, чтобы участвовать',
  mission_offer_start: 'Начать это задание',
  mission_offer_own_mission: 'Перейти к моему заданию',
  mission_offer_applicants: 'Кто хочет его выполнить',
  uploaded: 'Загружено',

  // A mission at work
  mission_requirements: 'Что нужно сделать',
  mission_status: 'Статус',
  deadline_for_work_submission: 'Сдать до',
  mission_cancel_confirmation: 'Отменить это задание? Вы ничего за него не получите и не сможете начать его снова.',
  confirm_mission_completion: 'Принять эту работу? Тогда деньги получит исполнитель, и вернуть их будет нельзя.',
  in_progress: 'В процессе',
  changes_requested: 'Нужны правки',
  status_reviewing: 'На проверке',
  status_changes_requested: 'Нужны правки',
  mission_done_by: 'Исполнитель',
  mission_request_review: 'Отправить на проверку',
  // The button is named by the key of its label, mission_request_review, which stands just above.
  // If that key is renamed, change it here as well. This is the one entry in the table that
  // returns markup, because the button's name is an element inside the sentence.
  mission_request_review_reminder_message: () => (
    <VText>
      Загрузите подтверждение и нажмите кнопку <ButtonName of="mission_request_review" />, чтобы заказчик оценил и
      оплатил вашу работу.
    </VText>
  ),
  mission_request_changes: 'Попросить правки',
  mission_complete: 'Принять и заплатить',
  mission_cancel: 'Отменить задание',
  mission_changes_which: 'Что нужно изменить?',
  mission_accepted_at: 'Считается принятым с',
  mission_report: 'Сообщить о проблеме',
  mission_report_reason: 'Расскажите, что случилось',
  mission_reported: 'Служба поддержки посмотрит это задание и ответит в его сообщениях.',
  // Whose turn it is, for the one who does the work and for the one who pays
  mission_tasker_in_progress: ({ requester }: Values<'requester'>) =>
    `Сделайте то, что написано ниже, и отправьте подтверждение в сообщениях. Его получит ${requester}. Затем отправьте работу на проверку, пока не вышло время. Иначе задание отменится, и вы ничего не получите.`,
  // The present tense "смотрит" fits any name, while a past tense would have to show gender. The 7
  // days are the same term that mission_requester_reviewing gives to the other side; if one
  // changes, so must the other.
  mission_tasker_reviewing: ({ requester }: Values<'requester'>) =>
    `${requester} смотрит вашу работу. Деньги остаются у нас в резерве, и если ответа не будет, вы получите их через 7 дней.`,
  // The clock still runs while changes are made: the work has to be sent in again before the time
  // is up, or the job is cancelled without pay. The closing sentences match those of
  // mission_tasker_in_progress, so edit them together.
  mission_tasker_changes_requested: ({ requester }: Values<'requester'>) =>
    `${requester} просит правки. Они указаны в сообщениях. Когда всё исправите, отправьте работу на проверку, пока не вышло время. Иначе задание отменится, и вы ничего не получите.`,
  mission_tasker_completed: 'Вашу работу приняли. Деньги поступили в ваш кошелёк.',
  // The payer's side of mission_tasker_in_progress. The name opens the sentence as its subject, so
  // it needs no change of ending.
  mission_requester_in_progress: ({ tasker }: Values<'tasker'>) =>
    `${tasker} работает над заданием. Подтверждение появится в сообщениях.`,
  // Says what silence leads to: after 7 days the work counts as accepted and the money goes to the
  // worker. The name is used twice, after a dash and as a subject, both in the nominative.
  mission_requester_reviewing: ({ tasker }: Values<'tasker'>) =>
    `Работа готова, исполнитель – ${tasker}. Посмотрите подтверждение в сообщениях, затем заплатите или попросите правки. Через 7 дней работа считается принятой, и ${tasker} получает деньги.`,
  // The payer's side of mission_tasker_changes_requested. It leaves out the deadline, which only
  // the worker's text mentions.
  mission_requester_changes_requested: ({ tasker }: Values<'tasker'>) =>
    `${tasker} работает над правками, о которых вы просили.`,
  // The participles agree with "работа" and "деньги", not with the person, so the text fits a
  // worker of any gender. The worker reads mission_tasker_completed instead.
  mission_requester_completed: ({ tasker }: Values<'tasker'>) =>
    `Работа принята, деньги выплачены. Исполнитель: ${tasker}.`,
  mission_cancelled: 'Это задание отменено. Никому за него не заплатили.',
  missions_offered: 'Предложенные',
  missions_at_work: 'В работе',
  missions_none: 'Заданий здесь нет',
  missions_find: 'Найти задание',
  missions_wip_tab: 'В процессе',
  missions_changes_requested_tab: 'Нужны правки',
  missions_reviewing_tab: 'На проверке',
  missions_completed_tab: 'Готово',
  missions_cancelled_tab: 'Отменённые',

  // Offering a mission
  missions: 'Задания',
  filters: 'Фильтры',
  no_mission_offers: 'Заданий здесь пока нет.',
  by_countries: 'По странам',
  mission_offers_show: 'Показать',
  delete_mission_offer_successfully: 'Задание удалено.',
  title: 'Название',
  requirements: 'Что нужно сделать',
  total_slots: 'Сколько человек',
  work_submission_in_hour: 'Часов на выполнение',
  require_application_uploading: 'Нужно ли подавать заявку с файлом?',
  deadline_for_starting_mission: 'Начать до',
  category: 'Категория',
  create_mission_offer: 'Создать задание',
  mission_offer_create_confirm_message:
    'Цена за все места перейдёт в резерв в вашем кошельке. То, что не выплачено за работу, потом снова станет доступно.',
  mission_offer_not_allowed: 'Пока вы не можете предлагать задания.',
  create_mission_offer_successfully: 'Задание опубликовано.',
  mission_offer_update_confirm_message: 'Сохранить эти изменения? Для тех, кто уже начал, останутся прежние условия.',
  update_mission_offer_successfully: 'Изменения сохранены.',
  offer_location: 'Страна',
  leave_blank_to_select_all_countries: 'Оставьте пустым, чтобы выбрать все страны',
  mission_offer_title_missing: 'Дайте заданию название.',
  mission_offer_price_missing: 'Введите, сколько получит каждый: 0.01 USDT или больше.',
  mission_offer_slots_missing: 'Введите, сколько человек может его выполнить, например 20.',
  // The count is the number of places already taken, and it is itself allowed: with 4 taken, 4 is
  // accepted and 3 is not. Putting the number before "или больше" avoids the forms of "место",
  // which change with the number.
  mission_offer_slots_taken: ({ count }: Values<'count'>) => `Введите ${count} или больше. Столько мест уже занято.`,
  // Both ends of the range are allowed, so with most at 48 it reads "от 1 до 48 ч." The lower end
  // is fixed here and only the upper one is passed in. The abbreviation works after any number,
  // and its full stop also ends the sentence.
  mission_offer_hours_missing: ({ most }: Values<'most'>) => `Введите от 1 до ${most} ч.`,
  mission_offer_deadline_wrong: 'Выберите время в ближайшие 6 месяцев.',
  mission_offer_category_missing: 'Выберите категорию.',
  mission_offer_check_fields: 'Чего-то не хватает. Посмотрите отмеченные поля выше.',
  mission_offer_edit: 'Изменить задание',
  mission_offer_save: 'Сохранить изменения',
  mission_offer_total: 'В резерве в вашем кошельке',

  // Jobs with us
  no_jobs_available: 'Сейчас мы никого не ищем.',
  full_time: 'Полный день',
  remote_working: 'Из любого места',
  apply_now: 'Откликнуться',
  we_are_also_looking_for: 'Мы также ищем',
  part_time: 'Неполный день',
  office_working: 'В нашем офисе',
  careers_see_positions: 'Открытые вакансии',
  careers_how_to_apply: 'Выберите вакансию, чтобы узнать, чем предстоит заниматься и как откликнуться.',
  careers_other_department: 'Другие вакансии',
  // The address is filled in as plain text, so this entry by itself gives nothing to click.
  careers_apply_by_email: ({ email }: Values<'email'>) => `Ваш отклик уйдёт по почте на ${email}.`,
};
