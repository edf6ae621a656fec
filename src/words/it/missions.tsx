/*
 * Italian wording for small jobs that people offer or take and for open positions. Entries are
 * either plain strings or functions that put a value such as a name, a count or an email address
 * into a sentence, so a caller must know which form a key has. The English table is imported as a
 * type, which shapes the annotation below and brings nothing into the running code. One entry
 * contains a button's name and therefore returns markup instead of text. Values are printed as
 * given, so rounding and formatting have to happen before the call.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { missions as english } from '../en/missions';

/** Small jobs that people offer and take, and jobs with us. */
export const missions: Translated<typeof english> = {
  // What is asked for
  mission_offer_upload_proof: 'Mostra che sai farlo',
  mission_offer_uploaded_files: 'Chi offre questa missione vede il tuo file.',
  mission_offer_other_file: 'Era il file sbagliato? Puoi inviarne un altro finché non ricevi risposta.',
  action_verification_submitted: "L'abbiamo inviato.",
  mission_offer_reviewing_application: 'La tua candidatura è in esame.',
  mission_offer_approved_application: 'Hanno scelto te. Inizia presto: un posto è tuo solo quando hai iniziato.',
  mission_offer_rejected_application: 'Questa volta la scelta è caduta su altri.',
  delete_mission_offer_confirmation:
    'Vuoi eliminare questa missione? Non si può annullare. I soldi ancora bloccati tornano disponibili nel tuo wallet.',
  no_applicants: 'Ancora nessuno qui.',
  reject_applicant: 'Rifiuta',
  approve_applicant: 'Scegli',
  applicant_reject_confirmation: 'Vuoi rifiutare questa candidatura?',
  applicant_approve_confirmation: 'Vuoi affidare la missione a questa persona?',
  started_mission: 'Ha iniziato',
  not_yet_started_mission: 'Non ha ancora iniziato',
  view: 'Vedi',
  submitting: 'Invio in corso',
  reminded: 'Promemoria inviato',
  remind: 'Manda un promemoria',
  mission_offer: 'Missione',
  mission_offer_needs_application: 'Prima candidati',
  mission_offer_places_left: 'Posti rimasti',
  mission_offer_full: 'Al completo',
  mission_offer_full_text: 'Tutti i posti di questa missione sono occupati.',
  // Being chosen reserves nothing, and mission_offer_approved_application says so beforehand: a
  // place belongs to whoever starts. This text is for the person who was chosen and then came too
  // late, and it keeps the chance open if somebody gives up. Keep the two texts in agreement when
  // the rule about places changes.
  mission_offer_full_chosen: ({ requester }: Values<'requester'>) =>
    `${requester} ha scelto te, ma altri hanno fatto prima: tutti i posti sono occupati. Se qualcuno rinuncia puoi iniziare qui, a meno che qualcuno non faccia di nuovo prima.`,
  mission_offer_over: 'Finita',
  mission_offer_over_text: 'Questa missione è finita. Nessuno può più iniziarla.',
  mission_offer_for_you: 'Lo ricevi quando il tuo lavoro è accettato',
  mission_offer_for_each: 'Lo riceve ogni persona che la svolge',
  // The sentence says the money is already locked, so it fits only an offer whose price has been
  // set aside. That agrees with mission_offer_create_confirm_message, which announces the lock for
  // all places before the offer is made.
  mission_offer_money_locked: ({ requester }: Values<'requester'>) =>
    `${requester} ha già bloccato questi soldi presso di noi. Sono tuoi appena il tuo lavoro è accettato.`,
  mission_offer_by: 'Offerta da',
  mission_offer_time_for_work: 'Tempo per il lavoro',
  mission_offer_log_in: 'Accedi per partecipare',
  mission_offer_start: 'Inizia questa missione',
  mission_offer_own_mission: 'Vai alla tua missione',
  mission_offer_applicants: 'Chi vuole farla',
  uploaded: 'Caricato',

  // A mission at work
  mission_requirements: 'Cosa fare',
  mission_status: 'Stato',
  deadline_for_work_submission: 'Consegna entro',
  mission_cancel_confirmation: 'Vuoi annullare questa missione? Non ricevi nulla, e non puoi iniziarla di nuovo.',
  confirm_mission_completion:
    'Vuoi accettare questo lavoro? I soldi vanno allora a chi lo ha svolto, e non puoi riaverli.',
  in_progress: 'In corso',
  changes_requested: 'Modifiche richieste',
  status_reviewing: 'In esame',
  status_changes_requested: 'Modifiche richieste',
  mission_done_by: 'Affidata a',
  mission_request_review: 'Chiedi di esaminare',
  // A function without parameters, because the text contains an element and is built when called.
  // The button is named by the key mission_request_review and not by its Italian words, so
  // renaming that key means changing it here too.
  mission_request_review_reminder_message: () => (
    <VText>
      Dopo aver caricato la prova, premi <ButtonName of="mission_request_review" />: chi ha offerto la missione
      controlla il tuo lavoro e lo paga.
    </VText>
  ),
  mission_request_changes: 'Chiedi modifiche',
  mission_complete: 'Accetta e paga',
  mission_cancel: 'Annulla missione',
  mission_changes_which: 'Cosa va cambiato?',
  mission_accepted_at: 'Accettazione automatica',
  mission_report: 'Segnala un problema',
  mission_report_reason: "Raccontaci cos'è successo",
  mission_reported: 'La nostra assistenza esaminerà questa missione e risponderà nei suoi messaggi.',
  // Whose turn it is, for the one who does the work and for the one who pays
  mission_tasker_in_progress: ({ requester }: Values<'requester'>) =>
    `Fai quello che è scritto qui sotto e invia a ${requester} la prova nei messaggi. Poi chiedi di esaminarla prima che il tempo finisca. Altrimenti la missione viene annullata e non ricevi nulla.`,
  // The 7 days are part of the wording and do not arrive as a value. mission_requester_reviewing
  // promises the same period to the one who pays, so both sentences, in each language, have to
  // change together with the period.
  mission_tasker_reviewing: ({ requester }: Values<'requester'>) =>
    `${requester} sta esaminando il tuo lavoro. I soldi restano bloccati presso di noi, e se nessuno risponde li ricevi dopo 7 giorni.`,
  // Time runs against the worker again here, as in mission_tasker_in_progress: when it ends before
  // a new request for review, the mission is cancelled without pay. During review it is the other
  // way round, and silence leads to payment.
  mission_tasker_changes_requested: ({ requester }: Values<'requester'>) =>
    `${requester} ha chiesto modifiche. Le trovi nei messaggi. Quando le hai fatte, chiedi di esaminarle prima che il tempo finisca. Altrimenti la missione viene annullata e non ricevi nulla.`,
  mission_tasker_completed: 'Il tuo lavoro è stato accettato. I soldi sono arrivati nel tuo wallet.',
  // Texts for the payer take the worker's name as tasker, and texts for the worker take the
  // payer's as requester. Passing the reader's own name, or the value under the other key, would
  // give a wrong sentence or print "undefined".
  mission_requester_in_progress: ({ tasker }: Values<'tasker'>) =>
    `${tasker} ci sta lavorando. Trovi la prova nei messaggi.`,
  // The name appears twice instead of a pronoun, since Italian would have to choose between "lui"
  // and "lei". With tasker "user7" the last part reads "e user7 riceve i soldi".
  mission_requester_reviewing: ({ tasker }: Values<'tasker'>) =>
    `${tasker} ha finito. Guarda la prova nei messaggi, poi paga o chiedi modifiche. Dopo 7 giorni il lavoro si considera accettato e ${tasker} riceve i soldi.`,
  // Asks nothing of the reader, because the next move belongs to the worker. The changes
  // themselves are not repeated here; mission_tasker_changes_requested sends the worker to the
  // messages for them.
  mission_requester_changes_requested: ({ tasker }: Values<'tasker'>) =>
    `${tasker} sta lavorando alle modifiche che hai chiesto.`,
  // "Ha ricevuto" keeps one form whatever the person's gender. A passive such as "è stato pagato"
  // would need an ending that fits a person of whom only the name is known.
  mission_requester_completed: ({ tasker }: Values<'tasker'>) =>
    `Il lavoro è stato accettato, e ${tasker} ha ricevuto i soldi.`,
  mission_cancelled: 'Questa missione è stata annullata. Nessuno ha ricevuto soldi.',
  missions_offered: 'Offerte',
  missions_at_work: 'In lavorazione',
  missions_none: 'Nessuna missione qui',
  missions_find: 'Trova una missione',
  missions_wip_tab: 'In corso',
  missions_changes_requested_tab: 'Modifiche richieste',
  missions_reviewing_tab: 'In esame',
  missions_completed_tab: 'Concluse',
  missions_cancelled_tab: 'Annullate',

  // Offering a mission
  missions: 'Missioni',
  filters: 'Filtri',
  no_mission_offers: 'Ancora nessuna missione qui.',
  by_countries: 'Per paese',
  mission_offers_show: 'Mostra',
  delete_mission_offer_successfully: 'La tua missione è stata eliminata.',
  title: 'Titolo',
  requirements: 'Cosa va fatto',
  total_slots: 'Quante persone',
  work_submission_in_hour: 'Ore per svolgerla',
  require_application_uploading: 'Bisogna candidarsi con un file?',
  deadline_for_starting_mission: 'Inizio entro',
  category: 'Categoria',
  create_mission_offer: 'Crea missione',
  mission_offer_create_confirm_message:
    'Il prezzo per tutti i posti verrà bloccato nel tuo wallet. Quello che non viene pagato per il lavoro torna poi disponibile.',
  mission_offer_not_allowed: 'Non puoi ancora offrire missioni.',
  create_mission_offer_successfully: 'La tua missione è online.',
  mission_offer_update_confirm_message:
    'Vuoi salvare queste modifiche? Per chi ha già iniziato restano le vecchie condizioni.',
  update_mission_offer_successfully: 'Le tue modifiche sono state salvate.',
  offer_location: 'Paese',
  leave_blank_to_select_all_countries: 'Lascia vuoto per tutti i paesi',
  mission_offer_title_missing: 'Dai un titolo alla tua missione.',
  mission_offer_price_missing: 'Inserisci quanto riceve ogni persona: 0.01\u00a0USDT o più.',
  mission_offer_slots_missing: 'Inserisci quante persone possono svolgerla, per esempio 20.',
  // count is the lowest number that is accepted, not the number to add: with 3 it reads "Inserisci
  // 3 o più". Lowering the places to exactly those already taken is therefore fine, and going
  // below them is not.
  mission_offer_slots_taken: ({ count }: Values<'count'>) =>
    `Inserisci ${count} o più. Questi posti sono già occupati.`,
  // Both ends belong to the range. The lower one, 1, is written into the sentence, while the upper
  // one comes from the caller: most = 72 gives "Inserisci da 1 a 72 ore." A different minimum
  // needs a new wording, a different maximum does not.
  mission_offer_hours_missing: ({ most }: Values<'most'>) => `Inserisci da 1 a ${most} ore.`,
  mission_offer_deadline_wrong: 'Scegli un momento entro i prossimi 6 mesi.',
  mission_offer_category_missing: 'Scegli una categoria.',
  mission_offer_check_fields: 'Manca qualcosa. Guarda i campi segnalati qui sopra.',
  mission_offer_edit: 'Modifica missione',
  mission_offer_save: 'Salva modifiche',
  mission_offer_total: 'Bloccato nel tuo wallet',

  // Jobs with us
  no_jobs_available: 'Al momento non cerchiamo nessuno.',
  full_time: 'Tempo pieno',
  remote_working: 'Da qualsiasi luogo',
  apply_now: 'Candidati',
  we_are_also_looking_for: 'Cerchiamo anche',
  part_time: 'Tempo parziale',
  office_working: 'Nel nostro ufficio',
  careers_see_positions: 'Vedi le posizioni aperte',
  careers_how_to_apply: 'Scegli un lavoro per leggere cosa faresti e come candidarti.',
  careers_other_department: 'Altri lavori',
  // Gives plain text, so the address is readable but is no link by itself. The full stop directly
  // after it belongs to the sentence; code that turns the address into a link must leave it out.
  careers_apply_by_email: ({ email }: Values<'email'>) => `Invia la tua candidatura per email a ${email}.`,
};
