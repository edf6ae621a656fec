/*
 * Holds the Vietnamese wording for missions: applying for one and choosing an applicant, following
 * the work to completion, and creating or editing an offer. A last group serves a job listings
 * page. Every entry is a plain string, so a screen can show it as it stands, with no values to
 * pass in. The import is type-only, which means the English table shapes this one at compile time
 * and adds nothing at run time.
 */
import type { Translated } from '@/i18n/table';
import type { missions as english } from '../en/missions';

/**
 * Some wordings occur under two keys, such as 'Cần sửa' for changes_requested and
 * status_changes_requested, so editing one leaves the other as it was. The confirmation texts
 * state consequences: coins go to the worker on completion, and the pay for all participants stays
 * locked until the work is done. Keep them in step with what the actions do.
 */
export const missions: Translated<typeof english> = {
  // What is asked for
  mission_offer_upload_proof: 'Cho thấy bạn làm được việc này',
  mission_offer_uploaded_files: 'Người giao nhiệm vụ sẽ xem tệp của bạn.',
  action_verification_submitted: 'Đã gửi.',
  mission_offer_reviewing_application: 'Đơn của bạn đang được xem.',
  mission_offer_approved_application: 'Bạn đã được chọn. Bắt đầu khi bạn sẵn sàng.',
  mission_offer_rejected_application: 'Lần này người khác đã được chọn.',
  delete_mission_offer_confirmation: 'Xóa nhiệm vụ này? Bạn không thể hoàn tác.',
  no_applicants: 'Chưa có ai ứng tuyển.',
  reject_applicant: 'Từ chối',
  approve_applicant: 'Chọn',
  applicant_reject_confirmation: 'Từ chối người này?',
  applicant_approve_confirmation: 'Giao nhiệm vụ cho người này?',
  started_mission: 'Đã bắt đầu',
  not_yet_started_mission: 'Chưa bắt đầu',
  view: 'Xem',
  submitting: 'Đang gửi',
  reminded: 'Đã nhắc',
  remind: 'Nhắc',

  // A mission at work
  mission_requirements: 'Việc cần làm',
  mission_status: 'Trạng thái',
  deadline_for_work_submission: 'Hạn nộp',
  mission_cancel_confirmation: 'Hủy nhiệm vụ này? Bạn sẽ không nhận được tiền.',
  confirm_mission_completion: 'Việc đã xong chưa? Coin sẽ được chuyển cho người thực hiện.',
  in_progress: 'Đang làm',
  changes_requested: 'Cần sửa',
  status_reviewing: 'Chờ duyệt',
  status_changes_requested: 'Cần sửa',
  today: 'Hôm nay',
  yesterday: 'Hôm qua',

  // Offering a mission
  missions: 'Nhiệm vụ',
  filters: 'Bộ lọc',
  no_mission_offers: 'Chưa có nhiệm vụ nào.',
  delete_mission_offer_successfully: 'Đã xóa nhiệm vụ.',
  title: 'Tiêu đề',
  requirements: 'Việc cần làm',
  total_slots: 'Số người',
  work_submission_in_hour: 'Số giờ để làm',
  require_application_uploading: 'Người tham gia có phải nộp tệp ứng tuyển không?',
  deadline_for_starting_mission: 'Hạn bắt đầu',
  category: 'Danh mục',
  create_mission_offer: 'Tạo nhiệm vụ',
  mission_offer_create_confirm_message:
    'Tiền trả cho tất cả người tham gia được khóa trong ví của bạn cho đến khi việc hoàn thành.',
  create_mission_offer_successfully: 'Nhiệm vụ của bạn đã được đăng.',
  mission_offer_update_confirm_message: 'Lưu các thay đổi này? Người đã bắt đầu vẫn theo điều kiện cũ.',
  update_mission_offer_successfully: 'Đã lưu thay đổi.',

  // Jobs with us
  careers: 'Tuyển dụng',
  cano_h1_careers: 'Làm việc cùng chúng tôi',
  no_jobs_available: 'Hiện chúng tôi chưa tuyển vị trí nào.',
  full_time: 'Toàn thời gian',
  remote_working: 'Làm việc từ xa',
  apply_now: 'Ứng tuyển',
  we_are_also_looking_for: 'Chúng tôi cũng đang tìm',
};
