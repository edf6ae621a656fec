/*
 * Supplies the Japanese wording for posting missions, applying to them, doing the work and paying
 * for it, with the words for job openings at the end. Most entries are fixed strings; the rest are
 * functions that put named values into a sentence, and one returns markup because a button's name
 * stands inside it. The English table is imported as a type only, so it shapes this one without
 * its wording being loaded here. The status sentences come in pairs, one for the worker and one
 * for the payer, and both must state the same terms.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { missions as english } from '../en/missions';

/** Small jobs that people offer and take, and jobs with us. */
export const missions: Translated<typeof english> = {
  // What is asked for
  mission_offer_upload_proof: 'できることを示してください',
  mission_offer_uploaded_files: 'ファイルは、このミッションの依頼者に見えます。',
  mission_offer_other_file: 'ファイルを間違えましたか？返事があるまで、別のファイルを送れます。',
  action_verification_submitted: '送信しました。',
  mission_offer_reviewing_application: '応募内容を確認しています。',
  mission_offer_approved_application: '選ばれました。早めに始めてください。始めるまで、枠は確保されません。',
  mission_offer_rejected_application: '今回は選ばれませんでした。',
  delete_mission_offer_confirmation:
    'このミッションを削除しますか？元に戻せません。ミッションのためにロックされているお金は、ウォレットでまた使えるようになります。',
  no_applicants: 'まだ誰もいません。',
  reject_applicant: '断る',
  approve_applicant: '選ぶ',
  applicant_reject_confirmation: 'この応募者を断りますか？',
  applicant_approve_confirmation: 'この応募者にミッションを任せますか？',
  started_mission: '開始済み',
  not_yet_started_mission: 'まだ開始していません',
  view: '見る',
  submitting: '送信中',
  reminded: '催促済み',
  remind: '催促する',
  mission_offer: 'ミッション',
  mission_offer_needs_application: '先に応募が必要です',
  mission_offer_places_left: '残りの枠',
  mission_offer_full: '満員',
  mission_offer_full_text: 'このミッションの枠はすべて埋まりました。',
  // Being chosen doesn't hold a place; starting does. This reader was chosen but others started
  // first, so the sentence says that a place opens again if somebody quits, and that it can be
  // lost in the same way. mission_offer_approved_application gives the matching warning
  // beforehand.
  mission_offer_full_chosen: ({ requester }: Values<'requester'>) =>
    `${requester}さんに選ばれましたが、ほかの人が先に始めたため、枠はすべて埋まりました。誰かがやめると始められますが、また先を越されることもあります。`,
  mission_offer_over: '終了',
  mission_offer_over_text: 'このミッションは終了しました。もう始めることはできません。',
  mission_offer_for_you: '仕事が承認されると受け取れます',
  mission_offer_for_each: '一人ごとの報酬',
  // The name comes in bare, because the sentence adds さん itself: requester 'aki' gives
  // 'akiさんのお金は'. A name that already had an honorific would get two.
  mission_offer_money_locked: ({ requester }: Values<'requester'>) =>
    `${requester}さんのお金は、すでにVantorixがロックしています。仕事が承認され次第、お客様のものになります。`,
  mission_offer_by: '依頼者',
  mission_offer_time_for_work: '作業時間',
  mission_offer_log_in: '参加するにはログイン',
  mission_offer_start: 'このミッションを始める',
  mission_offer_own_mission: '自分のミッションへ',
  mission_offer_applicants: '応募者',
  uploaded: 'アップロード済み',

  // A mission at work
  mission_requirements: 'すること',
  mission_status: '状況',
  deadline_for_work_submission: '提出期限',
  mission_cancel_confirmation: 'このミッションをキャンセルしますか？報酬はなく、もう一度始めることもできません。',
  confirm_mission_completion: 'この仕事を承認しますか？お金は作業した人に渡り、取り戻せません。',
  in_progress: '進行中',
  changes_requested: '修正の依頼あり',
  status_reviewing: '審査中',
  status_changes_requested: '修正の依頼あり',
  mission_done_by: '担当者',
  mission_request_review: '確認を依頼',
  // Returns markup instead of a string so that the button can be named by its key inside the
  // sentence, rather than by a second copy of its label. JSX drops the line breaks around
  // ButtonName, so the brackets 「」 close directly around it.
  mission_request_review_reminder_message: () => (
    <VText>
      証明をアップロードした後、「
      <ButtonName of="mission_request_review" />
      」を押してください。依頼者が仕事を確認し、報酬を支払います。
    </VText>
  ),
  mission_request_changes: '修正を依頼',
  mission_complete: '承認して支払う',
  mission_cancel: 'ミッションをキャンセル',
  mission_changes_which: '何を修正しますか？',
  mission_accepted_at: '承認とみなされる日時',
  mission_report: '問題を報告',
  mission_report_reason: '何があったか教えてください',
  mission_reported: 'サポートチームがこのミッションを確認し、ミッションのメッセージで回答します。',
  // Whose turn it is, for the one who does the work and for the one who pays
  mission_tasker_in_progress: ({ requester }: Values<'requester'>) =>
    `下に書かれていることを行い、メッセージで${requester}さんに証明を送ってください。その後、時間内に確認を依頼してください。依頼しないと、ミッションはキャンセルされ、報酬はありません。`,
  // Tells the worker that silence ends in payment after 7 days. The number is written into the
  // sentence, not passed in, and mission_requester_reviewing states it again to the payer, so the
  // two have to change together.
  mission_tasker_reviewing: ({ requester }: Values<'requester'>) =>
    `${requester}さんが仕事を確認しています。お金はVantorixがロックしたままで、回答がなければ7日後に支払われます。`,
  mission_tasker_changes_requested: ({ requester }: Values<'requester'>) =>
    `${requester}さんから修正の依頼がありました。内容はメッセージにあります。修正したら、時間内に確認を依頼してください。依頼しないと、ミッションはキャンセルされ、報酬はありません。`,
  mission_tasker_completed: '仕事が承認されました。お金はウォレットに入りました。',
  mission_requester_in_progress: ({ tasker }: Values<'tasker'>) =>
    `${tasker}さんが作業しています。証明はメッセージにあります。`,
  mission_requester_reviewing: ({ tasker }: Values<'tasker'>) =>
    `${tasker}さんの作業が終わりました。メッセージの証明を確認し、支払うか、修正を依頼してください。7日を過ぎると、仕事は承認されたものとみなされ、${tasker}さんに支払われます。`,
  mission_requester_changes_requested: ({ tasker }: Values<'tasker'>) =>
    `${tasker}さんが、依頼された修正を行っています。`,
  mission_requester_completed: ({ tasker }: Values<'tasker'>) => `仕事が承認され、${tasker}さんに支払われました。`,
  mission_cancelled: 'このミッションはキャンセルされました。支払いはありませんでした。',
  missions_offered: '募集中',
  missions_at_work: '作業中',
  missions_none: 'ここにミッションはありません',
  missions_find: 'ミッションを探す',
  missions_wip_tab: '進行中',
  missions_changes_requested_tab: '修正の依頼あり',
  missions_reviewing_tab: '審査中',
  missions_completed_tab: '完了',
  missions_cancelled_tab: 'キャンセル済み',

  // Offering a mission
  missions: 'ミッション',
  filters: '絞り込み',
  no_mission_offers: 'ここにはまだミッションがありません。',
  by_countries: '国別',
  mission_offers_show: '表示',
  delete_mission_offer_successfully: 'ミッションを削除しました。',
  title: 'タイトル',
  requirements: '必要な作業',
  total_slots: '募集人数',
  work_submission_in_hour: '作業時間（時間）',
  require_application_uploading: '応募にファイルが必要ですか？',
  deadline_for_starting_mission: '開始期限',
  category: 'カテゴリー',
  create_mission_offer: 'ミッションを作成',
  mission_offer_create_confirm_message:
    '全員分の報酬が、ウォレットでロックされます。仕事に支払われなかった分は、後でまた使えるようになります。',
  mission_offer_not_allowed: 'まだミッションを依頼できません。',
  create_mission_offer_successfully: 'ミッションを公開しました。',
  mission_offer_update_confirm_message: '変更を保存しますか？すでに始めた人には、以前の条件が適用されます。',
  update_mission_offer_successfully: '変更を保存しました。',
  offer_location: '国',
  leave_blank_to_select_all_countries: 'すべての国を対象にするには、空欄のままにしてください',
  mission_offer_title_missing: 'ミッションのタイトルを入力してください。',
  mission_offer_price_missing: '一人が受け取る額を入力してください。0.01 USDT以上です。',
  mission_offer_slots_missing: '募集人数を入力してください（例：20）。',
  // count is the number of places already taken, and so the lowest number the reader may enter.
  // With count 3 the text asks for 3 or more, and 3 itself is allowed, since 以上 includes its
  // bound.
  mission_offer_slots_taken: ({ count }: Values<'count'>) =>
    `${count}以上を入力してください。その数の枠はすでに埋まっています。`,
  // Only the upper bound is passed in; the lower bound of 1 is fixed in the text. With most 72 it
  // reads '1〜72時間', both ends included.
  mission_offer_hours_missing: ({ most }: Values<'most'>) => `1〜${most}時間を入力してください。`,
  mission_offer_deadline_wrong: '今後6か月以内の日時を選んでください。',
  mission_offer_category_missing: 'カテゴリーを選んでください。',
  mission_offer_check_fields: '入力が足りません。上の印が付いた項目をご確認ください。',
  mission_offer_edit: 'ミッションを編集',
  mission_offer_save: '変更を保存',
  mission_offer_total: 'ウォレットでロックされる額',

  // Jobs with us
  no_jobs_available: '現在、募集はありません。',
  full_time: 'フルタイム',
  remote_working: 'どこからでも',
  apply_now: '応募する',
  we_are_also_looking_for: 'ほかにも募集しています',
  part_time: 'パートタイム',
  office_working: 'オフィス勤務',
  careers_see_positions: '募集職種を見る',
  careers_how_to_apply: '職種を選ぶと、仕事内容と応募方法が表示されます。',
  careers_other_department: 'その他の職種',
  careers_apply_by_email: ({ email }: Values<'email'>) => `応募はメールで${email}に送られます。`,
};
