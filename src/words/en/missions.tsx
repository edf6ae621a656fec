/*
 * Maps keys to the English words for missions and job openings. Plain strings serve where the
 * words are fixed; where they depend on a name, number or address, the entry is a function that
 * takes one object and returns the finished sentence. One entry returns JSX, because it names a
 * button inside its text. The status of a mission is not worked out here: the caller picks the
 * key, and there are separate sentences for the person who does the work and the one who pays.
 * Values go in as they are given, so formatting has to happen before the call.
 */
import type { Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';

/** Small jobs that people offer and take, and jobs with us. */
export const missions = {
  // What is asked for
  mission_offer_upload_proof: 'Show that you can do it',
  mission_offer_uploaded_files: 'Whoever offers this mission sees your file.',
  mission_offer_other_file: 'Was it the wrong file? You can send another until you hear back.',
  action_verification_submitted: "We've sent it.",
  mission_offer_reviewing_application: 'Your application is being read.',
  mission_offer_approved_application: "You've been chosen. Start soon: a place is only yours once you've started.",
  mission_offer_rejected_application: "You weren't chosen this time.",
  delete_mission_offer_confirmation:
    "Delete this mission? This can't be undone. Any money still locked for it is available in your wallet again.",
  no_applicants: 'No one here yet.',
  reject_applicant: 'Turn down',
  approve_applicant: 'Choose',
  applicant_reject_confirmation: 'Turn this applicant down?',
  applicant_approve_confirmation: 'Let this applicant do the mission?',
  started_mission: 'Has started',
  not_yet_started_mission: "Hasn't started yet",
  view: 'View',
  submitting: 'Sending',
  reminded: 'Reminded',
  remind: 'Remind',
  mission_offer: 'Mission',
  mission_offer_needs_application: 'Apply first',
  mission_offer_places_left: 'Places left',
  mission_offer_full: 'Full',
  mission_offer_full_text: 'All places in this mission are taken.',
  // For someone who was chosen but finds no place left, which mission_offer_full_text alone would
  // not explain. Being chosen reserves nothing: mission_offer_approved_application says that a
  // place is taken by starting. Keep the two in step, or a chosen person will think a place is
  // being held.
  mission_offer_full_chosen: ({ requester }: Values<'requester'>) =>
    `${requester} chose you, but others were faster: all places are taken. If somebody gives up, you can start here, unless someone is faster again.`,
  mission_offer_over: 'Over',
  mission_offer_over_text: 'This mission is over. No one can start it any more.',
  mission_offer_for_you: 'You get this once your work is accepted',
  mission_offer_for_each: 'Each person who does it gets this',
  // The worker's side of what mission_offer_create_confirm_message tells the requester: the price
  // is locked before anyone starts. If the moment of locking changes, both sentences change, and
  // so does delete_mission_offer_confirmation, which speaks of money still locked.
  mission_offer_money_locked: ({ requester }: Values<'requester'>) =>
    `${requester} has already locked this money with us. It's yours as soon as your work is accepted.`,
  mission_offer_by: 'Offered by',
  mission_offer_time_for_work: 'Time for the work',
  mission_offer_log_in: 'Log in to take part',
  mission_offer_start: 'Start this mission',
  mission_offer_own_mission: 'Go to your mission',
  mission_offer_applicants: 'Who wants to do it',
  uploaded: 'Uploaded',

  // A mission at work
  mission_requirements: 'What to do',
  mission_status: 'Status',
  deadline_for_work_submission: 'Hand in by',
  mission_cancel_confirmation: "Cancel this mission? You get nothing for it, and you can't start it again.",
  confirm_mission_completion:
    "Accept this work? The money then goes to the person who did it, and you can't get it back.",
  in_progress: 'In progress',
  changes_requested: 'Changes asked for',
  status_reviewing: 'In review',
  status_changes_requested: 'Changes asked for',
  mission_done_by: 'Taken on by',
  mission_request_review: 'Request review',
  // A function, so the element is built when the text is asked for and not when the module loads.
  // The button is named by its key, mission_request_review, so the label "Request review" is not
  // written out a second time. Renaming that key means changing it here too.
  mission_request_review_reminder_message: () => (
    <VText>
      Once you have uploaded your proof, press <ButtonName of="mission_request_review" />: the requester then checks
      your work and pays for it.
    </VText>
  ),
  mission_request_changes: 'Ask for changes',
  mission_complete: 'Accept and pay',
  mission_cancel: 'Cancel mission',
  mission_changes_which: 'What should be changed?',
  mission_accepted_at: 'Counts as accepted from',
  mission_report: 'Report a problem',
  mission_report_reason: 'Tell us what happened',
  mission_reported: 'Our support team will look at this mission and answer in its messages.',
  // Whose turn it is, for the one who does the work and for the one who pays
  mission_tasker_in_progress: ({ requester }: Values<'requester'>) =>
    `Do what's written below and send ${requester} your proof in the messages. Then request a review before your time is up. Otherwise, the mission is cancelled and you get nothing.`,
  // The 7 days are part of the words, not a value, and mission_requester_reviewing repeats them
  // for the other side. Change both together, or the two people will read different terms.
  mission_tasker_reviewing: ({ requester }: Values<'requester'>) =>
    `${requester} is looking at your work. The money stays locked with us, and you're paid after 7 days if no one answers.`,
  // Repeats the warning of mission_tasker_in_progress, because time counts against the worker
  // again until a new review is requested. During a review it is the other way round: silence from
  // the requester leads to payment.
  mission_tasker_changes_requested: ({ requester }: Values<'requester'>) =>
    `${requester} has asked for changes. You'll find them in the messages. Once you've made them, request a review before your time is up. Otherwise, the mission is cancelled and you get nothing.`,
  mission_tasker_completed: 'Your work was accepted. The money went to your wallet.',
  // From here on the requester is the reader, so the value is the worker's name. The
  // mission_tasker sentences above take the requester's name instead; each side reads the name of
  // the other.
  mission_requester_in_progress: ({ tasker }: Values<'tasker'>) =>
    `${tasker} is working on it. You'll find the proof in the messages.`,
  // The name is used twice, once as the one who has finished and once as the one who gets paid
  // after 7 days without an answer.
  mission_requester_reviewing: ({ tasker }: Values<'tasker'>) =>
    `${tasker} has finished. Look at the proof in the messages, then pay or ask for changes. After 7 days, the work counts as accepted and ${tasker} is paid.`,
  // Asks nothing of the requester, since the next step is the worker's: making the changes and
  // requesting another review.
  mission_requester_changes_requested: ({ tasker }: Values<'tasker'>) =>
    `${tasker} is working on the changes you asked for.`,
  // Says "the work was accepted" without saying by whom, so it also holds when 7 days passed and
  // the work merely counts as accepted.
  mission_requester_completed: ({ tasker }: Values<'tasker'>) => `The work was accepted, and ${tasker} has been paid.`,
  mission_cancelled: 'This mission was cancelled. No one was paid for it.',
  missions_offered: 'Offered',
  missions_at_work: 'At work',
  missions_none: 'No missions here',
  missions_find: 'Find a mission',
  missions_wip_tab: 'In progress',
  missions_changes_requested_tab: 'Changes asked for',
  missions_reviewing_tab: 'In review',
  missions_completed_tab: 'Done',
  missions_cancelled_tab: 'Cancelled',

  // Offering a mission
  missions: 'Missions',
  filters: 'Filters',
  no_mission_offers: 'No missions here yet.',
  by_countries: 'By country',
  mission_offers_show: 'Show',
  delete_mission_offer_successfully: 'Your mission has been deleted.',
  title: 'Title',
  requirements: 'What has to be done',
  total_slots: 'How many people',
  work_submission_in_hour: 'Hours to do it',
  require_application_uploading: 'Do people have to apply with a file?',
  deadline_for_starting_mission: 'Start by',
  category: 'Category',
  create_mission_offer: 'Create mission',
  mission_offer_create_confirm_message:
    "The price for all places will be locked in your wallet. Whatever isn't paid out for work is available again afterwards.",
  mission_offer_not_allowed: "You can't offer missions yet.",
  create_mission_offer_successfully: 'Your mission is online.',
  mission_offer_update_confirm_message: 'Save these changes? People who have started already keep the old terms.',
  update_mission_offer_successfully: 'Your changes have been saved.',
  offer_location: 'Country',
  leave_blank_to_select_all_countries: 'Leave blank for all countries',
  mission_offer_title_missing: 'Give your mission a title.',
  mission_offer_price_missing: 'Enter what each person gets: 0.01 USDT or more.',
  mission_offer_slots_missing: 'Enter how many people can do it, such as 20.',
  // count is the smallest number the wording admits, because places already taken can't be
  // withdrawn. With count 3 it reads "Enter 3 or more", so 3 itself is allowed and simply leaves
  // no place for newcomers.
  mission_offer_slots_taken: ({ count }: Values<'count'>) =>
    `Enter ${count} or more. That many places are already taken.`,
  // The lower bound of 1 is fixed in the words and the upper one is passed in. With most 72 it
  // reads "Enter 1 to 72 hours.", which includes both ends, so the check that shows this message
  // has to accept 1 and 72.
  mission_offer_hours_missing: ({ most }: Values<'most'>) => `Enter 1 to ${most} hours.`,
  mission_offer_deadline_wrong: 'Choose a time within the next 6 months.',
  mission_offer_category_missing: 'Choose a category.',
  mission_offer_check_fields: 'Something is missing. Look for the marked fields above.',
  mission_offer_edit: 'Edit mission',
  mission_offer_save: 'Save changes',
  mission_offer_total: 'Locked in your wallet',

  // Jobs with us
  no_jobs_available: "We aren't looking for anyone right now.",
  full_time: 'Full-time',
  remote_working: 'From anywhere',
  apply_now: 'Apply',
  we_are_also_looking_for: "We're also looking for",
  part_time: 'Part-time',
  office_working: 'In our office',
  careers_see_positions: 'See open positions',
  careers_how_to_apply: 'Choose a job to read what you would do and how to apply.',
  careers_other_department: 'Other jobs',
  // The address is passed in, so this table holds no copy of it that could go out of date.
  careers_apply_by_email: ({ email }: Values<'email'>) => `Your application goes by email to ${email}.`,
};
