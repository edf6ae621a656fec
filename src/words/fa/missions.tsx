/*
 * Gives the Persian wording for offering missions, doing the work on them, and the jobs page. The
 * table is typed against the English one through a type-only import, which is erased when the code
 * is built, so the English words are not loaded from here. Entries without values are plain
 * strings. Those that name a person, number or address are functions that put the caller's values
 * into a sentence as given, with no formatting. One entry returns markup, because it shows another
 * button's name inside its text. The status sentences come in two sets, one speaking to the tasker
 * and one to the requester.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { missions as english } from '../en/missions';

/** Small jobs that people offer and take, and jobs with us. */
export const missions: Translated<typeof english> = {
  // What is asked for
  mission_offer_upload_proof: 'نشان دهید که از عهده‌اش برمی‌آیید',
  mission_offer_uploaded_files: 'کسی که این مأموریت را داده فایل شما را می‌بیند.',
  mission_offer_other_file: 'فایل اشتباه بود؟ تا وقتی پاسخی نگرفته‌اید می‌توانید فایل دیگری بفرستید.',
  action_verification_submitted: 'فرستادیم.',
  mission_offer_reviewing_application: 'درخواستتان دارد خوانده می‌شود.',
  mission_offer_approved_application: 'انتخاب شدید. زود شروع کنید: جا فقط وقتی مال شماست که شروع کرده باشید.',
  mission_offer_rejected_application: 'این بار انتخاب نشدید.',
  delete_mission_offer_confirmation:
    'این مأموریت حذف شود؟ این کار برگشت‌پذیر نیست. پولی که هنوز برای آن قفل است دوباره در کیف پولتان در دسترس می‌شود.',
  no_applicants: 'هنوز کسی اینجا نیست.',
  reject_applicant: 'رد کردن',
  approve_applicant: 'انتخاب',
  applicant_reject_confirmation: 'این درخواست رد شود؟',
  applicant_approve_confirmation: 'این متقاضی مأموریت را انجام دهد؟',
  started_mission: 'شروع کرده است',
  not_yet_started_mission: 'هنوز شروع نکرده است',
  view: 'دیدن',
  submitting: 'در حال ارسال',
  reminded: 'یادآوری شد',
  remind: 'یادآوری',
  mission_offer: 'مأموریت',
  mission_offer_needs_application: 'اول درخواست دهید',
  mission_offer_places_left: 'جاهای مانده',
  mission_offer_full: 'پر',
  mission_offer_full_text: 'همهٔ جاهای این مأموریت پر شده است.',
  // Speaks to someone who was chosen but has not started, since being chosen does not hold a
  // place: the approval text above says that only starting does. It also says that a place may
  // open again and go to whoever is quicker, so it should not be worded as a final refusal like
  // the one for a mission that is over.
  mission_offer_full_chosen: ({ requester }: Values<'requester'>) =>
    `${requester} شما را انتخاب کرد، اما دیگران زودتر رسیدند: همهٔ جاها پر شده است. اگر کسی کنار برود می‌توانید اینجا شروع کنید، مگر اینکه باز کسی زودتر برسد.`,
  mission_offer_over: 'تمام‌شده',
  mission_offer_over_text: 'این مأموریت تمام شده است. دیگر کسی نمی‌تواند آن را شروع کند.',
  mission_offer_for_you: 'وقتی کارتان پذیرفته شود، این را می‌گیرید',
  mission_offer_for_each: 'هر کس که آن را انجام دهد این را می‌گیرد',
  // Tells the worker that the money is already set aside, and that it becomes theirs when the work
  // is accepted, not when it is handed in. The amount is not in the sentence, so it has to be
  // shown beside it.
  mission_offer_money_locked: ({ requester }: Values<'requester'>) =>
    `${requester} این پول را از پیش نزد ما قفل کرده است. همین که کارتان پذیرفته شود، مال شماست.`,
  mission_offer_by: 'از طرف',
  mission_offer_time_for_work: 'مهلت کار',
  mission_offer_log_in: 'برای شرکت وارد شوید',
  mission_offer_start: 'شروع این مأموریت',
  mission_offer_own_mission: 'رفتن به مأموریت شما',
  mission_offer_applicants: 'چه کسانی می‌خواهند انجامش دهند',
  uploaded: 'بارگذاری شد',

  // A mission at work
  mission_requirements: 'چه باید کرد',
  mission_status: 'وضعیت',
  deadline_for_work_submission: 'تحویل تا',
  mission_cancel_confirmation: 'این مأموریت لغو شود؟ چیزی برای آن نمی‌گیرید و دیگر نمی‌توانید شروعش کنید.',
  confirm_mission_completion:
    'این کار را می‌پذیرید؟ آن وقت پول به کسی می‌رسد که انجامش داده است و نمی‌توانید آن را پس بگیرید.',
  in_progress: 'در جریان',
  changes_requested: 'نیاز به تغییر',
  status_reviewing: 'در حال بررسی',
  status_changes_requested: 'نیاز به تغییر',
  mission_done_by: 'مسئول انجام',
  mission_request_review: 'درخواست بررسی',
  // A function because it builds markup. ButtonName gets the key mission_request_review, not a
  // typed copy of the label, so the key here must change if that entry is renamed. The quotation
  // marks around the name belong to this text. The order matters to the reader: upload the proof
  // first, then press the button.
  mission_request_review_reminder_message: () => (
    <VText>
      پس از بارگذاری مدرک، دکمهٔ «<ButtonName of="mission_request_review" />» را بزنید تا کسی که مأموریت را داده باخبر
      شود، کارتان را بررسی کند و پولش را بپردازد.
    </VText>
  ),
  mission_request_changes: 'درخواست تغییر',
  mission_complete: 'پذیرش و پرداخت',
  mission_cancel: 'لغو مأموریت',
  mission_changes_which: 'چه چیزی باید تغییر کند؟',
  mission_accepted_at: 'پذیرفته به حساب می‌آید از',
  mission_report: 'گزارش مشکل',
  mission_report_reason: 'بنویسید چه شده است',
  mission_reported: 'تیم پشتیبانی این مأموریت را بررسی می‌کند و در پیام‌هایش پاسخ می‌دهد.',
  // Whose turn it is, for the one who does the work and for the one who pays
  mission_tasker_in_progress: ({ requester }: Values<'requester'>) =>
    `آنچه پایین نوشته شده انجام دهید و مدرکش را در پیام‌ها برای ${requester} بفرستید. بعد، پیش از تمام شدن مهلت درخواست بررسی کنید. وگرنه مأموریت لغو می‌شود و چیزی نمی‌گیرید.`,
  // The 7 days are typed into the sentence and appear again in mission_requester_reviewing. Both
  // sides must read the same term, so change the two together, along with whatever rule pays out
  // after that time.
  mission_tasker_reviewing: ({ requester }: Values<'requester'>) =>
    `${requester} دارد کارتان را بررسی می‌کند. پول نزد ما قفل می‌ماند و اگر کسی پاسخ ندهد، پس از 7 روز به شما پرداخت می‌شود.`,
  // Repeats the warning from mission_tasker_in_progress: a change request puts the worker back
  // under the deadline, and missing it cancels the mission without pay. Asking for a review again
  // is what the worker must do once the changes are made.
  mission_tasker_changes_requested: ({ requester }: Values<'requester'>) =>
    `${requester} تغییراتی خواسته است. آن‌ها را در پیام‌ها می‌بینید. وقتی انجامشان دادید، پیش از تمام شدن مهلت درخواست بررسی کنید. وگرنه مأموریت لغو می‌شود و چیزی نمی‌گیرید.`,
  mission_tasker_completed: 'کارتان پذیرفته شد. پول به کیف پول شما رسید.',
  // From here on the requester is the reader, so the value is the tasker's name. Passing the
  // requester's name would tell them that they are doing the work themselves.
  mission_requester_in_progress: ({ tasker }: Values<'tasker'>) =>
    `${tasker} دارد رویش کار می‌کند. مدرک را در پیام‌ها می‌بینید.`,
  // Uses the name twice, first for who finished and then for who will be paid. It gives the
  // requester both choices, paying or asking for changes, and says what silence does: after 7 days
  // the work counts as accepted. That is the same promise the worker reads in
  // mission_tasker_reviewing.
  mission_requester_reviewing: ({ tasker }: Values<'tasker'>) =>
    `${tasker} کار را تمام کرده است. مدرک را در پیام‌ها ببینید، بعد بپردازید یا تغییر بخواهید. پس از 7 روز، کار پذیرفته به حساب می‌آید و به ${tasker} پرداخت می‌شود.`,
  // Asks nothing of the requester, because the next step is the tasker's. It pairs with
  // mission_tasker_changes_requested, which tells the other side what to do.
  mission_requester_changes_requested: ({ tasker }: Values<'tasker'>) =>
    `${tasker} دارد روی تغییرهایی که خواسته‌اید کار می‌کند.`,
  // Names who was paid. The tasker's own version is a plain string, as it speaks to the person who
  // received the money and needs no name.
  mission_requester_completed: ({ tasker }: Values<'tasker'>) => `کار پذیرفته شد و به ${tasker} پرداخت شد.`,
  mission_cancelled: 'این مأموریت لغو شد. به کسی برای آن پرداخت نشد.',
  missions_offered: 'داده‌شده',
  missions_at_work: 'در حال کار',
  missions_none: 'مأموریتی اینجا نیست',
  missions_find: 'پیدا کردن مأموریت',
  missions_wip_tab: 'در جریان',
  missions_changes_requested_tab: 'نیاز به تغییر',
  missions_reviewing_tab: 'در حال بررسی',
  missions_completed_tab: 'انجام‌شده',
  missions_cancelled_tab: 'لغوشده',

  // Offering a mission
  missions: 'مأموریت‌ها',
  filters: 'فیلترها',
  no_mission_offers: 'هنوز مأموریتی اینجا نیست.',
  by_countries: 'بر پایهٔ کشور',
  mission_offers_show: 'نمایش',
  delete_mission_offer_successfully: 'مأموریت شما حذف شد.',
  title: 'عنوان',
  requirements: 'چه باید انجام شود',
  total_slots: 'چند نفر',
  work_submission_in_hour: 'چند ساعت برای انجام',
  require_application_uploading: 'برای درخواست باید فایل بفرستند؟',
  deadline_for_starting_mission: 'شروع تا',
  category: 'دسته',
  create_mission_offer: 'ساختن مأموریت',
  mission_offer_create_confirm_message:
    'مبلغ همهٔ جاها در کیف پولتان قفل می‌شود. هر چه برای کار پرداخت نشود، بعد از آن دوباره در دسترس است.',
  mission_offer_not_allowed: 'هنوز نمی‌توانید مأموریت بدهید.',
  create_mission_offer_successfully: 'مأموریت شما منتشر شد.',
  mission_offer_update_confirm_message: 'این تغییرها ذخیره شود؟ برای کسانی که شروع کرده‌اند همان شرایط قبلی می‌ماند.',
  update_mission_offer_successfully: 'تغییرها ذخیره شد.',
  offer_location: 'کشور',
  leave_blank_to_select_all_countries: 'برای همهٔ کشورها خالی بگذارید',
  mission_offer_title_missing: 'برای مأموریت عنوان بگذارید.',
  mission_offer_price_missing: 'وارد کنید هر نفر چقدر می‌گیرد: 0.01 USDT یا بیشتر.',
  mission_offer_slots_missing: 'وارد کنید چند نفر می‌توانند انجامش دهند، مثلاً 20.',
  // The one number serves as the lowest allowed entry and as the count of places already taken.
  // With count 3 it asks for 3 or more and says that 3 places are gone, so 3 itself must be
  // accepted. Passing 4 as the next free number would make the second sentence untrue.
  mission_offer_slots_taken: ({ count }: Values<'count'>) =>
    `${count} یا بیشتر وارد کنید. همین تعداد جا از پیش گرفته شده است.`,
  // Both ends are included, and the lower one is fixed in the words. With most 72 it reads "from 1
  // to 72 hours", so only the upper limit can change without editing the text.
  mission_offer_hours_missing: ({ most }: Values<'most'>) => `از 1 تا ${most} ساعت وارد کنید.`,
  mission_offer_deadline_wrong: 'زمانی در 6 ماه آینده انتخاب کنید.',
  mission_offer_category_missing: 'یک دسته انتخاب کنید.',
  mission_offer_check_fields: 'چیزی کم است. فیلدهای مشخص‌شدهٔ بالا را ببینید.',
  mission_offer_edit: 'ویرایش مأموریت',
  mission_offer_save: 'ذخیرهٔ تغییرها',
  mission_offer_total: 'قفل در کیف پول شما',

  // Jobs with us
  no_jobs_available: 'فعلاً دنبال کسی نیستیم.',
  full_time: 'تمام‌وقت',
  remote_working: 'از هر جا',
  apply_now: 'درخواست کار',
  we_are_also_looking_for: 'دنبال این همکارها هم هستیم',
  part_time: 'پاره‌وقت',
  office_working: 'در دفتر ما',
  careers_see_positions: 'دیدن فرصت‌های شغلی',
  careers_how_to_apply: 'شغلی را انتخاب کنید تا بخوانید کارتان چیست و چطور درخواست دهید.',
  careers_other_department: 'شغل‌های دیگر',
  // Puts the address in as plain text, with no link of its own. A caller that wants it to be
  // pressed has to wrap or add the link itself.
  careers_apply_by_email: ({ email }: Values<'email'>) => `درخواستتان با ایمیل به ${email} می‌رود.`,
};
