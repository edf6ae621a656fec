/*
 * Swedish wording for the missions people offer and take, and for the job pages, held in one
 * object whose type is derived from the English table. That table is imported as a type only, so
 * none of its text is loaded from here at run time. Most entries are plain strings. Where a
 * sentence needs a name, a number or an address, the entry is a function that takes an object of
 * named values and returns the finished text, and one entry returns markup. No entry decides when
 * it is shown: the caller picks the key and supplies the values.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { missions as english } from '../en/missions';

/** Small jobs that people offer and take, and jobs with us. */
export const missions: Translated<typeof english> = {
  // What is asked for
  mission_offer_upload_proof: 'Visa att du kan göra det',
  mission_offer_uploaded_files: 'Den som erbjuder uppdraget ser din fil.',
  mission_offer_other_file: 'Blev det fel fil? Du kan skicka en annan tills du får svar.',
  action_verification_submitted: 'Vi har skickat det.',
  mission_offer_reviewing_application: 'Din ansökan läses.',
  mission_offer_approved_application: 'Du har blivit vald. Börja snart: en plats är din först när du har börjat.',
  mission_offer_rejected_application: 'Du blev inte vald den här gången.',
  delete_mission_offer_confirmation:
    'Vill du radera uppdraget? Det går inte att ångra. Pengar som fortfarande är låsta för det blir tillgängliga i din plånbok igen.',
  no_applicants: 'Ingen här än.',
  reject_applicant: 'Tacka nej',
  approve_applicant: 'Välj',
  applicant_reject_confirmation: 'Vill du tacka nej till den sökande?',
  applicant_approve_confirmation: 'Vill du låta den sökande göra uppdraget?',
  started_mission: 'Har börjat',
  not_yet_started_mission: 'Har inte börjat än',
  view: 'Visa',
  submitting: 'Skickar',
  reminded: 'Påmind',
  remind: 'Påminn',
  mission_offer: 'Uppdrag',
  mission_offer_needs_application: 'Ansök först',
  mission_offer_places_left: 'Platser kvar',
  mission_offer_full: 'Fullt',
  mission_offer_full_text: 'Alla platser i uppdraget är tagna.',
  // Being chosen reserves nothing, which mission_offer_approved_application also tells the
  // applicant. With 20 places and 21 people chosen, the last one to start reads this. The closing
  // clause keeps the text from promising a freed place, since that too goes to whoever starts
  // first.
  mission_offer_full_chosen: ({ requester }: Values<'requester'>) =>
    `${requester} valde dig, men andra hann före: alla platser är tagna. Om någon hoppar av kan du börja här, om inte någon hinner före igen.`,
  mission_offer_over: 'Avslutat',
  mission_offer_over_text: 'Uppdraget är avslutat. Ingen kan börja på det längre.',
  mission_offer_for_you: 'Det här får du när ditt arbete är godkänt',
  mission_offer_for_each: 'Det här får var och en som gör det',
  // Speaks of the money as already locked, so it holds only once that has happened. The payer
  // reads the other half in mission_offer_create_confirm_message, where the price of all places is
  // locked in the wallet.
  mission_offer_money_locked: ({ requester }: Values<'requester'>) =>
    `${requester} har redan låst pengarna hos oss. De är dina så snart ditt arbete är godkänt.`,
  mission_offer_by: 'Erbjuds av',
  mission_offer_time_for_work: 'Tid för arbetet',
  mission_offer_log_in: 'Logga in för att delta',
  mission_offer_start: 'Börja på uppdraget',
  mission_offer_own_mission: 'Gå till ditt uppdrag',
  mission_offer_applicants: 'Vilka som vill göra det',
  uploaded: 'Uppladdat',

  // A mission at work
  mission_requirements: 'Vad som ska göras',
  mission_status: 'Status',
  deadline_for_work_submission: 'Lämna in senast',
  mission_cancel_confirmation: 'Vill du avbryta uppdraget? Du får inget för det, och du kan inte börja på det igen.',
  confirm_mission_completion:
    'Vill du godkänna arbetet? Då går pengarna till den som har gjort det, och du kan inte få tillbaka dem.',
  in_progress: 'Pågår',
  changes_requested: 'Ändringar begärda',
  status_reviewing: 'Granskas',
  status_changes_requested: 'Ändringar begärda',
  mission_done_by: 'Antaget av',
  mission_request_review: 'Begär granskning',
  // ButtonName is given the key of the button's label, so the key must stay in step with the
  // mission_request_review entry. JSX drops the line break after it, which joins "-knappen" to the
  // label without a space; the space before ButtonName stays because it is on the same line.
  mission_request_review_reminder_message: () => (
    <VText>
      När du har laddat upp ditt bevis trycker du på <ButtonName of="mission_request_review" />
      -knappen. Då kontrollerar uppdragsgivaren ditt arbete och betalar för det.
    </VText>
  ),
  mission_request_changes: 'Be om ändringar',
  mission_complete: 'Godkänn och betala',
  mission_cancel: 'Avbryt uppdraget',
  mission_changes_which: 'Vad ska ändras?',
  mission_accepted_at: 'Räknas som godkänt från',
  mission_report: 'Anmäl ett problem',
  mission_report_reason: 'Berätta vad som hände',
  mission_reported: 'Kundtjänst tittar på uppdraget och svarar bland dess meddelanden.',
  // Whose turn it is, for the one who does the work and for the one who pays
  mission_tasker_in_progress: ({ requester }: Values<'requester'>) =>
    `Gör det som står nedan och skicka ditt bevis till ${requester} bland meddelandena. Begär sedan en granskning innan din tid är slut. Annars avbryts uppdraget, och du får ingenting.`,
  // The 7 days are written into the text here and again in mission_requester_reviewing, so a new
  // period means editing both. Silence at this stage ends in payment, while a missed deadline
  // during the work ends in nothing.
  mission_tasker_reviewing: ({ requester }: Values<'requester'>) =>
    `${requester} tittar på ditt arbete. Pengarna är fortsatt låsta hos oss, och du får betalt efter 7 dagar om ingen svarar.`,
  // A request for changes does not lift the time limit: the worker must ask for a review again
  // before it runs out or lose the pay. The last two sentences carry the same warning as
  // mission_tasker_in_progress and should change with it.
  mission_tasker_changes_requested: ({ requester }: Values<'requester'>) =>
    `${requester} har bett om ändringar. Du hittar dem bland meddelandena. När du har gjort dem, begär en granskning innan din tid är slut. Annars avbryts uppdraget, och du får ingenting.`,
  mission_tasker_completed: 'Ditt arbete är godkänt. Pengarna har kommit till din plånbok.',
  // From here the reader is the one who pays, so the value is tasker instead of requester: each
  // side reads the other's name. A value left out would show up as the word "undefined" in the
  // sentence.
  mission_requester_in_progress: ({ tasker }: Values<'tasker'>) =>
    `${tasker} arbetar med det. Du hittar beviset bland meddelandena.`,
  // The name goes in twice, so the payer sees both who has finished and who gets the money if 7
  // days pass without an answer.
  mission_requester_reviewing: ({ tasker }: Values<'tasker'>) =>
    `${tasker} är färdig. Titta på beviset bland meddelandena, och betala sedan eller be om ändringar. Efter 7 dagar räknas arbetet som godkänt, och ${tasker} får betalt.`,
  // Asks nothing of the payer, because the next step is the worker's: a new request for review,
  // after which the reviewing texts apply again.
  mission_requester_changes_requested: ({ tasker }: Values<'tasker'>) => `${tasker} arbetar med ändringarna du bad om.`,
  // Says that the work is approved without saying by whom, so it fits both a press on the button
  // and approval after 7 days. The payment is told as done, as in mission_tasker_completed.
  mission_requester_completed: ({ tasker }: Values<'tasker'>) => `Arbetet är godkänt, och ${tasker} har fått betalt.`,
  mission_cancelled: 'Uppdraget avbröts. Ingen fick betalt för det.',
  missions_offered: 'Erbjudna',
  missions_at_work: 'Påbörjade',
  missions_none: 'Inga uppdrag här',
  missions_find: 'Hitta ett uppdrag',
  missions_wip_tab: 'Pågår',
  missions_changes_requested_tab: 'Ändringar begärda',
  missions_reviewing_tab: 'Granskas',
  missions_completed_tab: 'Klara',
  missions_cancelled_tab: 'Avbrutna',

  // Offering a mission
  missions: 'Uppdrag',
  filters: 'Filter',
  no_mission_offers: 'Inga uppdrag här än.',
  by_countries: 'Efter land',
  mission_offers_show: 'Visa',
  delete_mission_offer_successfully: 'Ditt uppdrag har raderats.',
  title: 'Rubrik',
  requirements: 'Vad som ska göras',
  total_slots: 'Hur många personer',
  work_submission_in_hour: 'Timmar på sig',
  require_application_uploading: 'Måste man ansöka med en fil?',
  deadline_for_starting_mission: 'Börja senast',
  category: 'Kategori',
  create_mission_offer: 'Skapa uppdrag',
  mission_offer_create_confirm_message:
    'Priset för alla platser låses i din plånbok. Det som inte betalas ut för arbete blir tillgängligt igen efteråt.',
  mission_offer_not_allowed: 'Du kan inte erbjuda uppdrag än.',
  create_mission_offer_successfully: 'Ditt uppdrag är publicerat.',
  mission_offer_update_confirm_message:
    'Vill du spara ändringarna? För dem som redan har börjat gäller de gamla villkoren.',
  update_mission_offer_successfully: 'Dina ändringar har sparats.',
  offer_location: 'Land',
  leave_blank_to_select_all_countries: 'Lämna tomt för alla länder',
  mission_offer_title_missing: 'Ge ditt uppdrag en rubrik.',
  mission_offer_price_missing: 'Ange vad var och en får: 0.01\u00a0USDT eller mer.',
  mission_offer_slots_missing: 'Ange hur många som kan göra det, till exempel 20.',
  // Here count is the number of places already taken, not those left, and it is itself an accepted
  // answer: with 3 taken the text asks for 3 or more, so 2 is too few.
  mission_offer_slots_taken: ({ count }: Values<'count'>) =>
    `Ange ${count} eller fler. Så många platser är redan tagna.`,
  // The lower limit of 1 is fixed in the text and the upper one comes from the caller: a most of
  // 72 gives "Ange 1 till 72 timmar." The 6 months in the next entry are fixed text instead.
  mission_offer_hours_missing: ({ most }: Values<'most'>) => `Ange 1 till ${most} timmar.`,
  mission_offer_deadline_wrong: 'Välj en tid inom de närmaste 6 månaderna.',
  mission_offer_category_missing: 'Välj en kategori.',
  mission_offer_check_fields: 'Något saknas. Se de markerade fälten ovan.',
  mission_offer_edit: 'Ändra uppdrag',
  mission_offer_save: 'Spara ändringarna',
  mission_offer_total: 'Låses i din plånbok',

  // Jobs with us
  no_jobs_available: 'Vi söker ingen just nu.',
  full_time: 'Heltid',
  remote_working: 'Varifrån som helst',
  apply_now: 'Ansök',
  we_are_also_looking_for: 'Vi söker också',
  part_time: 'Deltid',
  office_working: 'På vårt kontor',
  careers_see_positions: 'Se lediga jobb',
  careers_how_to_apply: 'Välj ett jobb för att läsa vad du skulle göra och hur du ansöker.',
  careers_other_department: 'Andra jobb',
  // Returns a plain string, so the address is not a link in itself. The full stop follows it
  // directly and is not part of it.
  careers_apply_by_email: ({ email }: Values<'email'>) => `Din ansökan skickas med e-post till ${email}.`,
};
