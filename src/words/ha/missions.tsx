/*
 * Holds the Hausa wording for small paid jobs, from offering and applying to doing, checking and
 * paying, and for job openings with the platform itself. While a job runs, its status texts come
 * in two sets, one for the person who does the work and one for the person who pays, and each
 * names the other side. Together they describe one cycle: work, review, possibly changes and
 * review again, then payment. Time limits and payment promises are written into several texts, so
 * a changed rule has to be followed through all of them.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { missions as english } from '../en/missions';

/** Small jobs that people offer and take, and jobs with us. */
export const missions: Translated<typeof english> = {
  // What is asked for
  mission_offer_upload_proof: 'Ku nuna cewa za ku iya',
  mission_offer_uploaded_files: 'Duk wanda ya saka wannan aiki zai ga fayil ɗinku.',
  mission_offer_other_file: 'Kun tura fayil ɗin da ba shi ba? Za ku iya tura wani har sai kun ji amsa.',
  action_verification_submitted: 'Mun tura shi.',
  mission_offer_reviewing_application: 'Ana karanta buƙatarku.',
  mission_offer_approved_application: 'An zaɓe ku. Ku fara da wuri: wuri ba ya zama naku sai kun fara.',
  mission_offer_rejected_application: 'Ba a zaɓe ku a wannan karon ba.',
  delete_mission_offer_confirmation:
    'A goge wannan aiki? Idan an yi, ba za a iya sokewa ba. Duk kuɗin da suke kulle saboda shi za su koma wallet ɗinku, kuma za ku iya amfani da su.',
  no_applicants: 'Babu kowa a nan tukuna.',
  reject_applicant: 'Ƙi',
  approve_applicant: 'Zaɓa',
  applicant_reject_confirmation: 'A ƙi wannan mai nema?',
  applicant_approve_confirmation: 'A bar wannan mai nema ya yi aikin?',
  started_mission: 'Ya fara',
  not_yet_started_mission: 'Bai fara ba tukuna',
  view: 'Duba',
  submitting: 'Ana turawa',
  reminded: 'An tunatar',
  remind: 'Tunatar',
  mission_offer: 'Aiki',
  mission_offer_needs_application: 'Ku fara neman izini',
  mission_offer_places_left: 'Sauran wurare',
  mission_offer_full: 'Ya cika',
  mission_offer_full_text: 'An cike duk wuraren wannan aiki.',
  // For someone who was chosen but didn't start before the places ran out. Being chosen holds no
  // place, which is also what mission_offer_approved_application warns of, and a place that frees
  // up goes to whoever starts first. The requester's name follows 'a wurin' and is not the
  // subject, so no verb has to agree with that person's gender.
  mission_offer_full_chosen: ({ requester }: Values<'requester'>) =>
    `An zaɓe ku a wurin ${requester}, amma wasu sun fi ku sauri: an cike duk wurare. Idan wani ya bari, za ku iya farawa a nan, sai dai idan wani ya sake riga ku.`,
  mission_offer_over: 'Ya ƙare',
  mission_offer_over_text: 'Wannan aiki ya ƙare. Ba wanda zai iya fara shi yanzu.',
  mission_offer_for_you: 'Za ku samu wannan idan an karɓi aikinku',
  mission_offer_for_each: 'Kowane mutum da ya yi shi zai samu wannan',
  // Says two things that must both stay: the money is already set aside, and it becomes the
  // reader's only once the work is accepted. Dropping the second half would turn it into a promise
  // of payment for merely starting.
  mission_offer_money_locked: ({ requester }: Values<'requester'>) =>
    `An riga an kulle waɗannan kuɗin a wurinmu daga ${requester}. Za su zama naku da zarar an karɓi aikinku.`,
  mission_offer_by: 'Daga',
  mission_offer_time_for_work: 'Lokacin aiki',
  mission_offer_log_in: 'Ku shiga account ɗinku don yin aikin',
  mission_offer_start: 'Fara wannan aiki',
  mission_offer_own_mission: 'Je zuwa aikinku',
  mission_offer_applicants: 'Masu son yin sa',
  uploaded: 'An ɗora',

  // A mission at work
  mission_requirements: 'Abin da za a yi',
  mission_status: 'Matsayi',
  deadline_for_work_submission: 'A kawo kafin',
  mission_cancel_confirmation: 'A soke wannan aiki? Ba za ku samu komai ba, kuma ba za ku iya sake fara shi ba.',
  confirm_mission_completion:
    'Za ku karɓi wannan aiki? Kuɗin za su je wurin wanda ya yi shi, kuma ba za ku iya dawo da su ba.',
  in_progress: 'Ana yi',
  changes_requested: 'An nemi gyara',
  status_reviewing: 'Ana dubawa',
  status_changes_requested: 'An nemi gyara',
  mission_done_by: 'Mai yin aikin',
  mission_request_review: 'Nemi a duba',
  // An element and not a string, because it refers to a button inside the sentence. The button is
  // given by its message key, mission_request_review, whose wording stands just above, so renaming
  // that key means changing it here too.
  mission_request_review_reminder_message: () => (
    <VText>
      Bayan kun ɗora shaida, ku danna <ButtonName of="mission_request_review" /> don wanda ya saka aikin ya sani, ya
      duba aikinku ya biya ku.
    </VText>
  ),
  mission_request_changes: 'Nemi gyara',
  mission_complete: 'Karɓa da biya',
  mission_cancel: 'Soke aiki',
  mission_changes_which: 'Me ya kamata a gyara?',
  mission_accepted_at: 'Za a ɗauka an karɓa daga',
  mission_report: 'Faɗi matsala',
  mission_report_reason: 'Ku gaya mana abin da ya faru',
  mission_reported: 'Customer care za su duba wannan aiki su ba da amsa a saƙonninsa.',
  // Whose turn it is, for the one who does the work and for the one who pays
  mission_tasker_in_progress: ({ requester }: Values<'requester'>) =>
    `Ku yi abin da aka rubuta a ƙasa, ku tura wa ${requester} shaidarku a saƙonni. Sannan ku nemi a duba kafin lokacinku ya ƙare. Idan ba ku nema ba, za a soke aikin kuma ba za ku samu komai ba.`,
  // The 7 days are fixed wording and appear again in mission_requester_reviewing; both sides must
  // be told the same period. Silence counts in the worker's favour here, whereas during the work a
  // missed deadline means cancellation without pay.
  mission_tasker_reviewing: ({ requester }: Values<'requester'>) =>
    `Aikinku yana wurin ${requester}, ana dubawa. Kuɗin suna kulle a wurinmu, kuma za a biya ku bayan kwana 7 idan ba wanda ya amsa.`,
  // Puts the worker back under the deadline: after the changes, a new review has to be requested
  // in time or the job is cancelled unpaid. This is the same warning as in
  // mission_tasker_in_progress, so keep the two in step.
  mission_tasker_changes_requested: ({ requester }: Values<'requester'>) =>
    `An nemi gyara daga ${requester}. Za ku ga gyaran a saƙonni. Idan kun gama, ku nemi a duba kafin lokacinku ya ƙare. Idan ba ku nema ba, za a soke aikin kuma ba za ku samu komai ba.`,
  mission_tasker_completed: 'An karɓi aikinku. Kuɗin sun shiga wallet ɗinku.',
  // From here on the reader is the one who pays, and the name passed in is the worker's. Both
  // sides are pointed to the messages, since that is where the proof is sent.
  mission_requester_in_progress: ({ tasker }: Values<'tasker'>) =>
    `Aikin yana hannun ${tasker}. Za ku ga shaidar a saƙonni.`,
  // The name stands after a colon and later as the object of 'biya', so the sentence fits a worker
  // of either gender. It tells the payer that doing nothing for 7 days has the same effect as
  // accepting.
  mission_requester_reviewing: ({ tasker }: Values<'tasker'>) =>
    `An gama aikin: ${tasker}. Ku duba shaidar a saƙonni, sannan ku biya ko ku nemi gyara. Bayan kwana 7, za a ɗauka an karɓi aikin kuma za a biya ${tasker}.`,
  // Only says whose turn it is. The deadline and the risk of cancellation are left to the worker's
  // text, since the payer has nothing to do at this point.
  mission_requester_changes_requested: ({ tasker }: Values<'tasker'>) => `Gyaran da kuka nema yana hannun ${tasker}.`,
  // Needs the worker's name, while its counterpart mission_tasker_completed is a plain string
  // because it speaks only of the reader's own wallet.
  mission_requester_completed: ({ tasker }: Values<'tasker'>) => `An karɓi aikin, kuma an biya ${tasker}.`,
  mission_cancelled: 'An soke wannan aiki. Ba a biya kowa saboda shi ba.',
  missions_offered: 'An saka',
  missions_at_work: 'Ana aiki',
  missions_none: 'Babu aiki a nan',
  missions_find: 'Nemi aiki',
  missions_wip_tab: 'Ana yi',
  missions_changes_requested_tab: 'An nemi gyara',
  missions_reviewing_tab: 'Ana dubawa',
  missions_completed_tab: 'An gama',
  missions_cancelled_tab: 'An soke',

  // Offering a mission
  missions: 'Ayyuka',
  filters: 'Tace',
  no_mission_offers: 'Babu ayyuka a nan tukuna.',
  by_countries: 'Ta ƙasa',
  mission_offers_show: 'Nuna',
  delete_mission_offer_successfully: 'An goge aikinku.',
  title: 'Take',
  requirements: 'Abin da ya kamata a yi',
  total_slots: 'Mutane nawa',
  work_submission_in_hour: 'Awa nawa za a yi shi',
  require_application_uploading: 'Dole mutane su nema da fayil?',
  deadline_for_starting_mission: 'A fara kafin',
  category: 'Rukuni',
  create_mission_offer: 'Saka aiki',
  mission_offer_create_confirm_message:
    'Za a kulle kuɗin duk wurare a wallet ɗinku. Abin da ba a biya don aiki ba zai dawo muku bayan haka.',
  mission_offer_not_allowed: 'Ba za ku iya saka aiki ba tukuna.',
  create_mission_offer_successfully: 'Aikinku ya fito.',
  mission_offer_update_confirm_message:
    'A ajiye waɗannan canje-canje? Waɗanda suka riga suka fara za su ci gaba da tsofaffin sharuɗɗa.',
  update_mission_offer_successfully: 'An ajiye canje-canjenku.',
  offer_location: 'Ƙasa',
  leave_blank_to_select_all_countries: 'Ku bar shi babu komai don duk ƙasashe',
  mission_offer_title_missing: 'Ku ba aikinku take.',
  mission_offer_price_missing: 'Ku rubuta abin da kowane mutum zai samu: 0.01 USDT ko fiye.',
  mission_offer_slots_missing: 'Ku rubuta mutane nawa za su iya yin sa, kamar 20.',
  // The count is the number of places already filled, which is the lowest total the offer can
  // still have. With 3 filled the text asks for 3 or more, so exactly 3 is a valid answer and
  // leaves no place open.
  mission_offer_slots_taken: ({ count }: Values<'count'>) =>
    `Ku rubuta ${count} ko fiye. An riga an cike wurare haka nan.`,
  // The lower limit of 1 is fixed in the text and only the upper one is passed in. With 72 it
  // reads 'Ku rubuta awa 1 zuwa 72.', with both ends allowed.
  mission_offer_hours_missing: ({ most }: Values<'most'>) => `Ku rubuta awa 1 zuwa ${most}.`,
  mission_offer_deadline_wrong: 'Ku zaɓi lokaci cikin wata 6 masu zuwa.',
  mission_offer_category_missing: 'Ku zaɓi rukuni.',
  mission_offer_check_fields: 'Wani abu bai cika ba. Ku duba wuraren da aka yi wa alama a sama.',
  mission_offer_edit: 'Gyara aiki',
  mission_offer_save: 'Ajiye canje-canje',
  mission_offer_total: 'An kulle a wallet ɗinku',

  // Jobs with us
  no_jobs_available: 'Ba ma neman kowa yanzu.',
  full_time: 'Cikakken lokaci',
  remote_working: "Daga ko'ina",
  apply_now: 'Nemi aikin',
  we_are_also_looking_for: 'Muna kuma neman',
  part_time: 'Wani ɓangaren lokaci',
  office_working: 'A ofishinmu',
  careers_see_positions: 'Duba guraben aiki',
  careers_how_to_apply: 'Ku zaɓi aiki don karanta abin da za ku yi da yadda ake nema.',
  careers_other_department: 'Sauran ayyuka',
  // Shows the address as plain text, not as a link, so the result can be used wherever a string is
  // expected. The caller supplies the address.
  careers_apply_by_email: ({ email }: Values<'email'>) => `Takardar neman aikinku za ta je ${email} ta email.`,
};
