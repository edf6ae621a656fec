/*
 * Holds the French wording for paid missions, from applying and doing the work to review and
 * payment, and for job openings. The texts follow a mission through its states: in progress, under
 * review, changes requested, then completed or cancelled. For most of these states there is one
 * message for the person who does the work and one for the person who pays, each naming the other
 * by a value passed in. The rules on money are spread over several entries: it is blocked when the
 * mission is created, goes to the worker on acceptance or after 7 days without an answer, and
 * otherwise becomes available again.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { missions as english } from '../en/missions';

/**
 * Typed from the English table, like the other word lists, so keys and parameters follow it.
 * Several states appear under more than one key, such as a status, a tab and a list heading, some
 * with the same French words and some without; changing one does not change the others.
 */
export const missions: Translated<typeof english> = {
  // What is asked for
  mission_offer_upload_proof: 'Montrez que vous savez le faire',
  mission_offer_uploaded_files: 'La personne qui propose cette mission voit votre fichier.',
  mission_offer_other_file: "Ce n'était pas le bon fichier ? Vous pouvez en envoyer un autre jusqu'à la réponse.",
  action_verification_submitted: "C'est envoyé.",
  mission_offer_reviewing_application: 'Votre candidature est en cours de lecture.',
  mission_offer_approved_application:
    "Votre candidature est acceptée. Commencez vite : la place n'est à vous qu'une fois la mission commencée.",
  mission_offer_rejected_application: "Votre candidature n'a pas été retenue cette fois.",
  delete_mission_offer_confirmation:
    "Supprimer cette mission ? C'est définitif. L'argent encore bloqué pour elle redevient disponible dans votre portefeuille.",
  no_applicants: 'Personne ici pour le moment.',
  reject_applicant: 'Refuser',
  approve_applicant: 'Choisir',
  applicant_reject_confirmation: 'Refuser cette candidature ?',
  applicant_approve_confirmation: 'Confier la mission à cette personne ?',
  started_mission: 'A commencé',
  not_yet_started_mission: "N'a pas encore commencé",
  view: 'Voir',
  submitting: 'Envoi en cours',
  reminded: 'Relancé',
  remind: 'Relancer',
  mission_offer: 'Mission',
  mission_offer_needs_application: "Candidature d'abord",
  mission_offer_places_left: 'Places restantes',
  mission_offer_full: 'Complet',
  mission_offer_full_text: 'Toutes les places de cette mission sont prises.',
  // Being chosen does not reserve a place; only starting does. With 3 places and 5 chosen
  // applicants, the first 3 to start get in and the other 2 see this text. It promises no place if
  // someone drops out, as others may again be quicker. The message for an accepted application
  // gives the same warning earlier.
  mission_offer_full_chosen: ({ requester }: Values<'requester'>) =>
    `${requester} a retenu votre candidature, mais d'autres ont été plus rapides : toutes les places sont prises. Si quelqu'un abandonne, vous pourrez commencer ici, sauf si d'autres sont encore plus rapides.`,
  mission_offer_over: 'Terminée',
  mission_offer_over_text: 'Cette mission est terminée. Personne ne peut plus la commencer.',
  mission_offer_for_you: 'Vous recevez ceci une fois votre travail accepté',
  mission_offer_for_each: 'Chaque personne qui la réalise reçoit ceci',
  // Assures the worker that the money is already set aside. It becomes theirs on acceptance, not
  // on handing in the work.
  mission_offer_money_locked: ({ requester }: Values<'requester'>) =>
    `${requester} a déjà bloqué cet argent chez nous. Il est à vous dès que votre travail est accepté.`,
  mission_offer_by: 'Proposée par',
  mission_offer_time_for_work: 'Temps pour le travail',
  mission_offer_log_in: 'Se connecter pour participer',
  mission_offer_start: 'Commencer cette mission',
  mission_offer_own_mission: 'Aller à votre mission',
  mission_offer_applicants: 'Qui veut la faire',
  uploaded: 'Envoyé',

  // A mission at work
  mission_requirements: "Ce qu'il faut faire",
  mission_status: 'État',
  deadline_for_work_submission: 'À rendre avant le',
  mission_cancel_confirmation:
    'Annuler cette mission ? Vous ne recevrez rien pour elle, et vous ne pourrez pas la recommencer.',
  confirm_mission_completion:
    "Accepter ce travail ? L'argent va alors à la personne qui l'a fait, et vous ne pourrez pas le récupérer.",
  in_progress: 'En cours',
  changes_requested: 'Changements demandés',
  status_reviewing: "En cours d'examen",
  status_changes_requested: 'Changements demandés',
  mission_done_by: 'Confiée à',
  mission_request_review: 'Demander un examen',
  // The button is referred to by its key, not by a typed label, so a renamed key has to be changed
  // here as well. The non-breaking space opening the next line separates the button from "pour";
  // an ordinary space there would be trimmed by JSX.
  mission_request_review_reminder_message: () => (
    <VText>
      Après avoir envoyé vos preuves, appuyez sur le bouton <ButtonName of="mission_request_review" />
      &nbsp;pour que la personne qui a demandé le travail l'examine et vous paie.
    </VText>
  ),
  mission_request_changes: 'Demander des changements',
  mission_complete: 'Accepter et payer',
  mission_cancel: 'Annuler la mission',
  mission_changes_which: 'Que faut-il changer ?',
  mission_accepted_at: 'Considéré comme accepté à partir du',
  mission_report: 'Signaler un problème',
  mission_report_reason: "Dites-nous ce qui s'est passé",
  mission_reported: 'Notre service client examinera cette mission et répondra dans ses messages.',
  // Whose turn it is, for the one who does the work and for the one who pays
  mission_tasker_in_progress: ({ requester }: Values<'requester'>) =>
    `Faites ce qui est écrit ci-dessous et envoyez vos preuves à ${requester} dans les messages. Demandez ensuite un examen avant la fin du temps. Sinon, la mission est annulée et vous ne recevez rien.`,
  // The worker's side of a review. The 7 days are written into the sentence and also stand in the
  // requester's text for this state, so both have to be edited if the period changes.
  mission_tasker_reviewing: ({ requester }: Values<'requester'>) =>
    `${requester} examine votre travail. L'argent reste bloqué chez nous, et vous le recevez après 7 jours si personne ne répond.`,
  // Sends the worker round the loop again: make the changes, then ask for another review before
  // the time is up. Missing that has the same result as during the first attempt: the mission is
  // cancelled and nothing is paid.
  mission_tasker_changes_requested: ({ requester }: Values<'requester'>) =>
    `${requester} a demandé des changements. Vous les trouverez dans les messages. Une fois qu'ils sont faits, demandez un examen avant la fin du temps. Sinon, la mission est annulée et vous ne recevez rien.`,
  mission_tasker_completed: "Votre travail est accepté. L'argent est arrivé dans votre portefeuille.",
  // The requester's counterpart of the in-progress text. The name opens the sentence, so it
  // appears exactly as passed in, without a capital being added.
  mission_requester_in_progress: ({ tasker }: Values<'tasker'>) =>
    `${tasker} y travaille. Vous trouverez les preuves dans les messages.`,
  // Tells the requester that silence counts as consent: after 7 days the work is treated as
  // accepted and the worker is paid. This is the other half of what the worker is told during a
  // review.
  mission_requester_reviewing: ({ tasker }: Values<'tasker'>) =>
    `${tasker} a terminé. Regardez les preuves dans les messages, puis payez ou demandez des changements. Après 7 jours, le travail est considéré comme accepté et ${tasker} reçoit l'argent.`,
  // The requester has nothing to do in this state, so the text only says whose turn it is. The
  // next review request comes from the worker.
  mission_requester_changes_requested: ({ tasker }: Values<'tasker'>) =>
    `${tasker} travaille aux changements que vous avez demandés.`,
  // Final for the requester: the confirmation shown before accepting already says that the money
  // cannot be taken back.
  mission_requester_completed: ({ tasker }: Values<'tasker'>) =>
    `Le travail est accepté, et ${tasker} a reçu l'argent.`,
  mission_cancelled: "Cette mission a été annulée. Personne n'a été payé pour elle.",
  missions_offered: 'Proposées',
  missions_at_work: 'En cours',
  missions_none: 'Aucune mission ici',
  missions_find: 'Trouver une mission',
  missions_wip_tab: 'En cours',
  missions_changes_requested_tab: 'Changements demandés',
  missions_reviewing_tab: "En cours d'examen",
  missions_completed_tab: 'Terminées',
  missions_cancelled_tab: 'Annulées',

  // Offering a mission
  missions: 'Missions',
  filters: 'Filtres',
  no_mission_offers: 'Pas encore de mission ici.',
  by_countries: 'Par pays',
  mission_offers_show: 'Afficher',
  delete_mission_offer_successfully: 'Votre mission est supprimée.',
  title: 'Titre',
  requirements: "Ce qu'il faut faire",
  total_slots: 'Nombre de personnes',
  work_submission_in_hour: 'Heures pour le faire',
  require_application_uploading: 'Faut-il envoyer un fichier pour être candidat ?',
  deadline_for_starting_mission: 'À commencer avant le',
  category: 'Catégorie',
  create_mission_offer: 'Créer une mission',
  mission_offer_create_confirm_message:
    "Le prix de toutes les places sera bloqué dans votre portefeuille. Ce qui n'est pas versé pour le travail redevient disponible ensuite.",
  mission_offer_not_allowed: 'Vous ne pouvez pas encore proposer de missions.',
  create_mission_offer_successfully: 'Votre mission est en ligne.',
  mission_offer_update_confirm_message:
    'Enregistrer ces changements ? Les personnes qui ont déjà commencé gardent les anciennes conditions.',
  update_mission_offer_successfully: 'Vos changements sont enregistrés.',
  offer_location: 'Pays',
  leave_blank_to_select_all_countries: 'Laissez vide pour tous les pays',
  mission_offer_title_missing: 'Donnez un titre à votre mission.',
  mission_offer_price_missing: 'Saisissez ce que reçoit chaque personne : 0.01 USDT ou plus.',
  mission_offer_slots_missing: 'Saisissez combien de personnes peuvent la faire, par exemple 20.',
  // The count is both the number of places already taken and the lowest total allowed. With 4
  // taken the text asks for 4 or more, so a total equal to the count is accepted and simply leaves
  // no place free.
  mission_offer_slots_taken: ({ count }: Values<'count'>) =>
    `Saisissez ${count} ou plus : c'est le nombre de places déjà prises.`,
  // The lower bound of 1 is fixed in the wording, while the upper bound is supplied by the caller,
  // so the text can follow the limit the form applies. A limit of 72 gives "de 1 à 72 heures".
  mission_offer_hours_missing: ({ most }: Values<'most'>) => `Saisissez de 1 à ${most} heures.`,
  mission_offer_deadline_wrong: 'Choisissez un moment dans les 6 prochains mois.',
  mission_offer_category_missing: 'Choisissez une catégorie.',
  mission_offer_check_fields: 'Il manque quelque chose. Regardez les champs marqués ci-dessus.',
  mission_offer_edit: 'Modifier la mission',
  mission_offer_save: 'Enregistrer les changements',
  mission_offer_total: 'Bloqué dans votre portefeuille',

  // Jobs with us
  no_jobs_available: 'Nous ne recherchons personne en ce moment.',
  full_time: 'Temps plein',
  remote_working: "De n'importe où",
  apply_now: 'Postuler',
  we_are_also_looking_for: 'Nous recherchons aussi',
  part_time: 'Temps partiel',
  office_working: 'Dans nos bureaux',
  careers_see_positions: 'Voir les postes ouverts',
  careers_how_to_apply: 'Choisissez un poste pour lire ce que vous feriez et comment postuler.',
  careers_other_department: 'Autres postes',
  // Returns plain text, so the address is shown but is not a link by itself, unlike the mail links
  // in the merchant texts.
  careers_apply_by_email: ({ email }: Values<'email'>) => `Envoyez votre candidature par e-mail à ${email}.`,
};
