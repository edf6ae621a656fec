/*
 * Supplies the Vietnamese wording for proving who one is: phone number, identity documents, face
 * check, bank account, levels, and sharing the result with a wallet. Step titles, reasons, upload
 * hints and results are separate keys, so a page builds a flow by choosing among them; no order or
 * state is kept here. Some keys hold strings and others functions that return a string or markup,
 * and step numbers, limits and codes come in as values. The video texts get the site name from
 * siteName() when the entry is called, not when the module loads.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * Entries further down that leave their parameters untyped, such as ekyc_face_seconds, get the
 * type from the English table named here. The first entry returns a fragment because two
 * paragraphs and a list stand side by side and JSX needs a single parent. Its closing sentence
 * makes the list a set of joint conditions: a photo that meets four of the five is still turned
 * down, so an added item becomes a requirement too.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>Ảnh của bạn phải đáp ứng các điều kiện sau:</P>
      <Ul>
        <Li>Chưa qua chỉnh sửa.</Li>
        <Li>Rõ nét, không bị mờ.</Li>
        <Li>Thấy đủ bốn góc của giấy tờ gốc, không phải bản sao.</Li>
        <Li>Thấy rõ cánh tay cầm tờ giấy.</Li>
        <Li>Chữ trên giấy là chữ viết tay.</Li>
      </Ul>
      <P>Chúng tôi không thể chấp nhận ảnh thiếu bất kỳ điều kiện nào.</P>
    </>
  ),
  // docType follows a colon, so it should be a lower-case phrase. id_photo and face_photo are
  // written that way: the latter gives 'Trước khi tải lên: ảnh khuôn mặt'.
  note_before_upload: ({ docType }: Values<'docType'>) => `Trước khi tải lên: ${docType}`,
  // The key speaks of the front of one card, but the text asks for two photos, front and back, of
  // any one of four documents: voter card, Aadhaar card, passport or driving licence.
  verify_front_voter_id_instruction: () => (
    <VText>
      Chụp một ảnh mặt trước và một ảnh mặt sau của <VText bold>thẻ cử tri</VText>, <VText bold>thẻ Aadhaar</VText>,{' '}
      <VText bold>hộ chiếu</VText> hoặc <VText bold>giấy phép lái xe</VText> của bạn.
    </VText>
  ),
  // Combines how to hold the document with the exact words to say, set in quotation marks. Those
  // words repeat man_hold_id_video_instruction, so a change to one belongs in both, or users would
  // be given two different sentences. The closing quotation mark comes straight after the code,
  // since JSX trims the line breaks around it. The date is shown as passed, so it has to be in a
  // form the user can read aloud.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Cầm căn cước hoặc hộ chiếu cạnh khuôn mặt, quay video và nói: "Hôm nay là {current_date}, tôi muốn mua tiền mã hóa
      trên {siteName()} bằng địa chỉ email {your_email}, mã của tôi là{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ".
    </VText>
  ),
  // Only the sentence to be spoken, without quotation marks or the instruction around it. With
  // code 4821 it ends 'mã của tôi là 4821.', where the highlighting shows that the full stop is
  // not part of the code.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Hôm nay là {current_date}, tôi muốn mua tiền mã hóa trên {siteName()} bằng địa chỉ email {your_email}, mã của tôi
      là{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      .
    </VText>
  ),
  // Returns a plain string, so unlike the video texts it cannot highlight the code. The single
  // quotes mark where the handwritten text starts and ends; inside them email, date and code
  // follow in that order, one space apart. An empty value would leave a gap that the user then
  // copies onto paper, so all three must be known first.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `Đặt giấy tờ tùy thân lên một tờ giấy viết tay '${your_email} ${current_date} ${random_instruction}'.`,
  // The slot is spelled randomInstruction here and in the next two notices, but random_instruction
  // in the video and paper texts above. A caller that shows both kinds has to pass the code under
  // each name.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Mã xác minh giấy tờ lần này của bạn là{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      .
    </VText>
  ),
  // Asks for the code to be read out, so it belongs with the video check and not the paper photo.
  // Quoted spaces are needed on both sides of the code because the sentence goes on after it.
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Hãy đọc mã{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      trong video.
    </VText>
  ),
  // Ends in a colon and holds no time itself, so the caller places the remaining time right after
  // it. The last part is a quoted string because it starts with a space, which JSX would trim at
  // the beginning of a source line. The outer bold covers the word and the code, the colour the
  // code alone.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        Mã{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · Thời gian còn lại:'}
    </VText>
  ),
  // minutes is a bare number, since the unit is part of the bold text: 3 gives 'khoảng 3 phút'.
  // Type l2 is set on the inner text as well as the outer one, so change both together.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      Chúng tôi thường kiểm tra giấy tờ trong khoảng{' '}
      <VText bold type="l2">
        {minutes} phút
      </VText>
    </VText>
  ),
  // Besides the quota this takes a click handler, added to the type separately because it is
  // behaviour and not something to display. The link has no address of its own, so the handler has
  // to show the limits. The text already says per day, so quota is just the amount with its
  // currency.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      Giờ bạn có thể mua bán coin với hạn mức mỗi ngày là {quota}.{' '}
      <ExternalLink onClick={onClick}>(Xem hạn mức)</ExternalLink>
    </VText>
  ),
  // Here the user sends the message and the service receives it, the opposite of
  // phone_code_texted. userPhoneNumber is the sending number and messengerPhoneNumber the
  // receiving one; exchanging them passes the type check but reverses the instruction. message
  // must be the exact text to send, as the user will copy it.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      Để xác minh số điện thoại, hãy gửi tin nhắn <VText bold>{message}</VText> từ số{' '}
      <VText bold>{userPhoneNumber}</VText> đến <VText bold>{messengerPhoneNumber}</VText> qua {messengerApp}.
    </VText>
  ),
  // coin_amount includes the coin, as there is no slot for it: '5 USDT'. phone_number is the one
  // to be verified, so it belongs to the person receiving the gift, not to sender.
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `Xác minh số ${phone_number} để nhận ${coin_amount} từ ${sender}.`,

  // Shared by several of these pages
  sure_phone_request_support_notice: 'Chưa nhận được mã? Nhấn "Yêu cầu hỗ trợ khách hàng".',
  // Either of the two listed items is enough. The size limits are bare numbers because MB is
  // written here: 10 and 50 give 'Ảnh tối đa 10 MB, video tối đa 50 MB'. They only inform and
  // check nothing, so they must equal the limits the upload applies. extensions is one ready-made
  // list, shown as passed.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      Tải lên một trong các tài liệu sau:
      <Ul>
        <Li>Thư xác nhận tài khoản của ngân hàng hoặc giấy tờ chứng minh tài khoản khác</Li>
        <Li>Video quay màn hình hồ sơ của bạn trong ứng dụng ngân hàng, thấy rõ họ tên, số giấy tờ và số điện thoại</Li>
      </Ul>
      Định dạng tệp: {extensions}. Ảnh tối đa {uploadImageSizeLimitInMB} MB, video tối đa {uploadVideoSizeLimitInMB} MB.
    </VText>
  ),
  // Unlike bank_proof_description, this adds no unit, so max_size has to read '10 MB' and not 10.
  // The limit is per file, not for all files together.
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `Tối đa ${max_size} mỗi tệp`,
  // level is the one to be reached, not the one the user has: someone at level 1 going up sees 2.
  // The present level is told by kyc_at_level.
  kyc_level: ({ level }: Values<'level'>) => `Xác minh để lên cấp ${level}`,
  ekyc_identity_verification: 'Xác minh danh tính',
  kyc_gives_level: ({ level }: Values<'level'>) => `Lên cấp ${level}`,
  // The neutral name of a level, saying nothing about whether the user has reached it.
  level_name: ({ level }: Values<'level'>) => `Cấp ${level}`,
  verify_now_button: 'Xác minh ngay',

  // Your phone number
  addPhone: 'Thêm số điện thoại',
  needAddPhone: 'Tài khoản của bạn chưa có số điện thoại.',
  phone_verification_transaction_purpose:
    'Chúng tôi sẽ gửi mã qua tin nhắn. Người khác chỉ thấy rằng số của bạn đã được xác minh.',
  sure_phone_resend: 'Gửi lại mã',
  verify_phone: 'Xác minh số điện thoại',
  verify_phone_now: 'Xác minh số điện thoại',
  verify_now_to_proceed_with_transaction: 'Chỉ mất một phút. Bạn cần số điện thoại để rút tiền và giao dịch.',
  phone_field: 'Số điện thoại',
  phone_number_missing: 'Hãy nhập số điện thoại của bạn.',
  phone_code_request: 'Gửi mã cho tôi',
  // For a code sent as a text message. The number is repeated so that a mistyped one can be
  // noticed, and phone_use_other_number is the wording for correcting it.
  phone_code_texted: ({ number }: Values<'number'>) => `Chúng tôi đã nhắn mã đến số ${number}.`,
  // Worded as still going on, because the user has to pick up and listen, whereas
  // phone_code_texted reports something already done.
  phone_code_called: ({ number }: Values<'number'>) => `Chúng tôi đang gọi đến số ${number} để đọc mã cho bạn.`,
  phone_code_incomplete: 'Hãy nhập đủ 6 chữ số của mã.',
  phone_code_check: 'Xác minh số',
  phone_use_other_number: 'Dùng số khác',
  phone_support_request: 'Yêu cầu hỗ trợ khách hàng',
  phone_support_requested: 'Chúng tôi đã báo cho bộ phận hỗ trợ. Họ sẽ gửi email cho bạn.',
  phoneRequestRemoval: 'Gỡ số điện thoại',
  // Leaves open whether the code came by text or call, so it fits either way of sending. The code
  // has six digits, as phone_code_incomplete tells the user.
  phone_code_awaited: ({ number }: Values<'number'>) => `Hãy nhập mã đã gửi đến số ${number}.`,
  phone_remove: 'Gỡ',
  phone_remove_consequence:
    'Bạn không thể giao dịch hay rút tiền cho đến khi xác minh một số khác. Sau đó, phải thêm 24 giờ nữa bạn mới rút hay chuyển được tiền và coin.',
  phone_remove_needs_authenticator:
    'Để gỡ số điện thoại, cần có mã từ ứng dụng xác thực của bạn. Hãy bật ứng dụng này trong phần cài đặt trước.',
  phone_authenticator_settings: 'Bật ứng dụng xác thực',
  phone_authenticator_code: 'Mã từ ứng dụng xác thực',
  phone_wrong_authenticator_code: 'Mã không đúng. Hãy nhập mã mới nhất trong ứng dụng xác thực.',
  phone_removed: 'Đã gỡ số điện thoại của bạn.',

  // What stands at the top of pages
  access_limited: 'Tài khoản của bạn đang bị hạn chế một số tính năng.',
  you_need: 'Để dùng lại đầy đủ, bạn cần:',
  verify_now: 'Xác minh danh tính',
  account_coin_transfer_temporarily_disabled:
    'Để bảo vệ bạn, việc rút và chuyển tiền hay coin đang tạm khóa. Nếu người mua đã trả tiền, bạn vẫn chuyển coin cho họ được trong giao dịch. Rút và chuyển mở lại lúc:',
  // service sits inside the sentence, so it should be a lower-case noun such as 'rút tiền'. The
  // text stops at a colon, and the caller adds the approval time after it.
  service_delayed_approval_message: ({ service }: Values<'service'>) =>
    `Yêu cầu ${service} của bạn đang chờ duyệt. Thời gian duyệt:`,
  // An empty device would leave a colon followed by a full stop. new_device_unknown is a
  // lower-case phrase that fits the slot when the device has no name.
  new_device_signed_in: ({ device }: Values<'device'>) => `Tài khoản của bạn vừa được mở trên thiết bị mới: ${device}.`,
  new_device_unknown: 'thiết bị không xác định',
  new_device_check: 'Không phải bạn? Kiểm tra thiết bị',
  verify_phone_alert_message_0: 'Xác minh số điện thoại để giao dịch và gửi coin.',
  verify_phone_alert_message_1:
    'Để giao dịch và gửi coin, bạn cần số điện thoại đã xác minh. Chỉ cần một tin nhắn để xác minh.',
  verify_phone_alert_message_2: 'Bảo vệ tài khoản: hãy xác minh số điện thoại.',
  verify_phone_alert_message_3: 'Bạn chưa thể giao dịch với người khác khi số điện thoại chưa được xác minh.',
  verify_document_alert_message_0: 'Xác minh danh tính để giao dịch với người khác.',
  verify_document_alert_message_1:
    'Để giao dịch với người khác, hãy xác minh danh tính. Bạn cần giấy tờ tùy thân và vài phút.',
  verify_document_alert_message_2: 'Người giao dịch tin tưởng tài khoản đã xác minh. Hãy xác minh danh tính của bạn.',
  verify_document_alert_message_3: 'Có sẵn giấy tờ tùy thân? Hãy xác minh danh tính ngay.',
  verify_document_now: 'Xác minh danh tính',

  // Documents
  verify_document: 'Xác minh giấy tờ tùy thân',
  verify_document_description:
    'Hãy chuẩn bị căn cước, hộ chiếu hoặc giấy phép lái xe. Việc này mất khoảng 3 phút và chỉ người kiểm tra mới xem được giấy tờ của bạn.',
  verify_face_description: 'Tiếp theo là bước kiểm tra khuôn mặt. Mất chưa đến một phút.',
  document_rejected: 'Chúng tôi không thể chấp nhận giấy tờ của bạn',
  kyc_rejected_description:
    'Chúng tôi không thể nhận thêm giấy tờ của bạn. Nếu bạn cho rằng có nhầm lẫn, bộ phận hỗ trợ sẽ cùng bạn xem lại.',
  rejected: 'Bị từ chối',
  rejected_reason: 'Lý do',
  portrait_photo: 'Ảnh khuôn mặt của bạn',
  // Step numbers are passed in because not everyone gets the same steps. If the PAN card is asked
  // for right after the country, the document type becomes step 3; without it, step 2. The caller
  // has to count just the steps it shows, or the numbering would have gaps.
  select_country_step: ({ number }: Values<'number'>) => `Bước ${number}: Nơi cấp giấy tờ`,
  // For users who must hand in a PAN card; document_pan_why gives India as the case. Steps after
  // it move on by one when it is shown.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `Bước ${number}: Thẻ PAN của bạn`,
  select_id_type_step: ({ number }: Values<'number'>) => `Bước ${number}: Loại giấy tờ`,
  upload_id_image_step: ({ number }: Values<'number'>) => `Bước ${number}: Ảnh giấy tờ`,
  // Goes with document_about_you_why, which asks for the details exactly as they stand on the
  // document.
  enter_personal_info_step: ({ number }: Values<'number'>) => `Bước ${number}: Thông tin của bạn`,
  // For the camera check of the face. upload_face_image_step follows the same pattern but
  // announces a photo to be handed in, so the two are not interchangeable.
  liveness_detection_step: ({ number }: Values<'number'>) => `Bước ${number}: Khuôn mặt của bạn`,
  // An extra step for documents that carry no date of birth, as document_dob_why tells the user,
  // so the total number of steps cannot be read off this group of titles.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `Bước ${number}: Ngày sinh của bạn`,
  select_country_document: 'Giấy tờ của bạn do nước nào cấp?',
  select_document_type: 'Giấy tờ bạn đang có',
  choose_upload_id_method: 'Bạn muốn thêm giấy tờ bằng cách nào?',
  upload_image_from_device: 'Gửi ảnh',
  id_photo: 'ảnh giấy tờ tùy thân',
  face_photo: 'ảnh khuôn mặt',
  id_acceptable_criteria_1: 'Thấy đủ bốn góc giấy tờ.',
  id_acceptable_criteria_2: 'Đọc được mọi chữ.',
  id_unacceptable_criteria_1: 'Không dùng bản sao, bản quét hay ảnh chụp màn hình.',
  id_unacceptable_criteria_2: 'Không để ngón tay hay ánh sáng che chữ.',
  id_unacceptable_criteria_3: 'Không dùng giấy tờ đã hết hạn.',
  face_acceptable_criteria_1: 'Thấy rõ toàn bộ khuôn mặt, đủ sáng.',
  face_unacceptable_criteria_1: 'Không đội mũ, đeo khẩu trang hay kính râm.',
  face_unacceptable_criteria_2: 'Không dùng bộ lọc hay ảnh đã chỉnh sửa.',
  face_unacceptable_criteria_3: 'Không chụp lại từ ảnh khác hay từ giấy tờ.',
  good_picture: 'Đạt',
  id_blurred: 'Bị mờ',
  id_covered: 'Bị che',
  id_glare: 'Bị lóa',
  face_wearing_accessories: 'Bị che mặt',
  face_blurred: 'Bị mờ',
  face_id_captured: 'Chụp từ giấy tờ',
  verify_id_header: 'Giấy tờ tùy thân',
  verify_face_header: 'Ảnh khuôn mặt',
  verify_pan_card_header: 'Thẻ PAN',
  verify_liveness_detection_face_header: 'Kiểm tra khuôn mặt',
  verify_dob_proof_header: 'Giấy tờ chứng minh ngày sinh',
  verify_id_over_paper_header: 'Giấy tờ trên tờ giấy viết tay',
  verify_front_voter_id_header: 'Mặt trước giấy tờ',
  verify_back_voter_id_header: 'Mặt sau giấy tờ',
  verify_man_hold_id_video_header: 'Video bạn cầm giấy tờ',
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: 'Xác minh bằng cách khác',
  feedback_placeholder: 'Bạn gặp vấn đề gì? (không bắt buộc)',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `Bước ${number}: Ảnh khuôn mặt`,
  document_country_why: 'Mỗi quốc gia có giấy tờ riêng, nên chúng tôi kiểm tra theo quy định của quốc gia đó.',
  document_kind_why: 'Chọn loại giấy tờ còn hiệu lực mà bạn đang có bên mình.',
  document_pan_why: 'Ấn Độ yêu cầu thẻ PAN khi giao dịch coin. Chỉ cần một ảnh, mất khoảng một phút.',
  document_id_why:
    'Ảnh này cho biết đúng là bạn, và chỉ người kiểm tra giấy tờ mới xem được. Chỉ cần một ảnh, mất khoảng một phút.',
  document_face_why:
    'Chúng tôi so sánh với ảnh trên giấy tờ để không ai khác dùng được giấy tờ của bạn. Chỉ mất vài giây.',
  document_about_you_why: 'Nhập đúng như trên giấy tờ của bạn. Mất khoảng một phút.',
  document_dob_why:
    'Giấy tờ của bạn không ghi ngày sinh. Hãy thêm một giấy tờ có ngày sinh, ví dụ hộ chiếu hoặc giấy khai sinh.',
  document_last_name: 'Họ',
  document_first_name: 'Tên đệm và tên',
  document_date_of_birth: 'Ngày sinh',
  nin_slip: 'Phiếu NIN',
  documents_hand_in: 'Gửi để kiểm tra',
  document_received: 'Chúng tôi đã nhận được giấy tờ của bạn.',
  documents_not_loaded: 'Không tải được giấy tờ của bạn. Vui lòng kiểm tra kết nối rồi thử lại.',
  documents_to_next_level: 'Tiếp tục lên cấp sau',

  // Documents for level 2
  verify_voter_id_header: 'Hai mặt giấy tờ của bạn',
  documents_asked_first: 'Xác minh danh tính một lần là bạn có thể tiếp tục.',
  documents_once_more: 'Giấy tờ tùy thân của bạn đã được chấp nhận. Thêm một bước kiểm tra nữa là bạn có thể tiếp tục.',
  document_paper_why:
    'Ảnh này cho biết giấy tờ là thật và hôm nay đang ở trong tay bạn, và chỉ người kiểm tra mới xem được. Mất khoảng 2 phút.',
  document_paper_how: 'Viết tay những chữ này lên một tờ giấy. Đặt giấy tờ tùy thân lên đó rồi chụp chung một ảnh.',
  document_voter_id_why: 'Chỉ cần một ảnh cho mỗi mặt, mất khoảng một phút. Chỉ người kiểm tra mới xem được.',
  document_video_why:
    'Video cho biết không ai khác dùng giấy tờ của bạn, và chỉ người kiểm tra mới xem được. Chỉ cần vài giây.',
  document_new_code: 'Lấy mã mới',

  // Photos and videos of documents, before they are sent
  document_take_image: 'Chụp ảnh',
  document_retake_image: 'Chụp ảnh khác',
  document_choose_image: 'Chọn ảnh',
  document_choose_other_image: 'Chọn ảnh khác',
  document_take_video: 'Quay video',
  document_retake_video: 'Quay video khác',
  document_choose_video: 'Chọn video',
  document_choose_other_video: 'Chọn video khác',
  document_your_photo: 'Ảnh của bạn',
  document_your_video: 'Video của bạn',
  document_no_camera: 'Không dùng được camera. Hãy cho phép trong phần cài đặt của máy hoặc chọn ảnh có sẵn.',
  document_no_camera_video: 'Không dùng được camera. Hãy cho phép trong phần cài đặt của máy hoặc chọn video có sẵn.',
  document_too_dark: 'Ảnh có vẻ quá tối nên khó đọc. Hãy chụp lại ở nơi sáng hơn.',
  document_too_blurred: 'Ảnh có vẻ bị mờ. Hãy giữ yên điện thoại và chụp lại.',
  document_too_small: 'Ảnh có vẻ quá nhỏ nên khó đọc. Hãy chụp gần hơn hoặc chọn ảnh gốc.',
  document_send_anyway: 'Vẫn dùng ảnh này',
  document_send_again: 'Gửi lại',
  document_sending: 'Đang gửi',
  document_uploaded: 'Đã tải lên',

  // After the documents were handed in
  documents_checking: 'Chúng tôi đang kiểm tra giấy tờ của bạn',
  documents_checking_leave: 'Bạn có thể rời trang này. Việc kiểm tra vẫn tiếp tục và chúng tôi sẽ báo cho bạn.',
  documents_checking_go_on: 'Khi giấy tờ được chấp nhận, bạn có thể tiếp tục ngay tại đây.',
  documents_checking_next: 'Khi mọi giấy tờ được chấp nhận, bạn có thể giao dịch với người khác.',
  documents_checking_one_more: 'Để giao dịch với người khác, bạn còn cần gửi thêm giấy tờ.',
  documents_phone_missing: 'Hãy xác minh cả số điện thoại: bạn cần có để giao dịch với người khác.',
  documents_accepted: 'Giấy tờ của bạn đã được chấp nhận',
  documents_accepted_next: 'Giờ bạn có thể giao dịch với người khác.',
  documents_accepted_one_more: 'Còn một lần kiểm tra nữa là bạn có thể giao dịch với người khác.',
  documents_refused: 'Một số giấy tờ cần gửi lại',
  documents_refused_next: 'Bạn chỉ cần gửi lại những gì có trong danh sách này. Phần còn lại vẫn được chấp nhận.',
  documents_send_again: 'Gửi lại',
  documents_see_levels: 'Xem các cấp của bạn',

  // A check of the face
  liveness_reason:
    'Chỉ cần nhìn vào camera để chúng tôi biết đó đúng là bạn. Việc này mất khoảng 20 giây và chỉ người kiểm tra giấy tờ mới xem được.',
  liveness_start: 'Bắt đầu kiểm tra khuôn mặt',
  liveness_done_here: 'Đã xong trên thiết bị này',
  liveness_go_back: 'Hãy quay lại thiết bị ban đầu để tiếp tục.',
  id_show_to_camera: 'Đưa giấy tờ trước camera',
  id_waiting: 'Chúng tôi đang kiểm tra giấy tờ của bạn.',
  liveness_verification_waiting_message: 'Chúng tôi đang kiểm tra video của bạn.',
  liveness_verification_error_message:
    'Không kiểm tra được. Hãy thử lại hoặc gửi số tham chiếu này cho bộ phận hỗ trợ:',
  liveness_verification_not_supported_media:
    'Không dùng được camera ở đây. Hãy tiếp tục bằng trình duyệt khác hoặc trên điện thoại có camera.',
  scan_qr_code_or_copy_link_on_another_device: 'Quét mã bằng điện thoại hoặc mở liên kết này trên đó',
  ekyc_too_many_failed_message: 'Đã thử nhiều lần chưa được. Bạn có thể xác minh bằng cách khác.',
  verify_level_2_documents_guide_1: 'Chuẩn bị giấy tờ tùy thân bản gốc, không dùng bản sao.',
  verify_level_2_documents_guide_2: 'Chọn nơi đủ sáng, không bị lóa.',
  verify_level_2_documents_guide_3: 'Bỏ mũ, khẩu trang và kính râm.',
  verify_level_2_documents_guide_4: 'Dành khoảng 3 phút và đừng đóng trang trong lúc này.',
  verify_level_2_click_verification_button: 'Nhấn nút để chụp ảnh giấy tờ và khuôn mặt của bạn.',
  sumsub_access_token_is_expired: 'Đã hết thời gian. Hãy bắt đầu lại.',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `Tôi đồng ý để ${provider}, công ty kiểm tra giấy tờ cho Vantorix, nhận ảnh giấy tờ và khuôn mặt của tôi.`,
  ekyc_provider_agreement_missed: 'Đánh dấu vào ô này để tiếp tục.',
  // Informs, while ekyc_provider_agreement asks for consent in the first person, with a box to
  // tick. Where agreement is needed, that one applies. Both list the same data, photos of the
  // document and the face, so a change to that list belongs in both.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider}, công ty kiểm tra giấy tờ cho Vantorix, sẽ nhận ảnh giấy tờ và khuôn mặt của bạn.`,
  ekyc_take_photos: 'Chụp ảnh',
  ekyc_check_failed: 'Kiểm tra không thành công. Hãy thử lại, tốt nhất là ở nơi đủ sáng.',

  // The app's own camera
  ekyc_face_verification: 'Khuôn mặt của bạn',
  ekyc_result: 'Kết quả',
  ekyc_step_not_support_on_current_version: 'Cập nhật ứng dụng để thực hiện bước này',
  ekyc_capture_side_description: 'Đặt vừa khung hình:',
  ekyc_frontside_of_identity: 'Mặt trước giấy tờ',
  ekyc_backside_of_identity: 'Mặt sau giấy tờ',
  ekyc_get_app: 'Tải ứng dụng',
  ekyc_only_reviewers: 'Chỉ người kiểm tra giấy tờ của bạn mới thấy thông tin này.',
  ekyc_choose_document: 'Bạn đang có giấy tờ nào?',
  ekyc_choose_document_help: 'Dùng bản gốc: bản sao hoặc ảnh chụp màn hình sẽ bị từ chối.',
  ekyc_photo_page: 'Trang có ảnh của bạn',
  ekyc_capture_help: 'Đặt giấy tờ trên nền tối, nơi đủ sáng và không che chữ.',
  ekyc_check_photo: 'Ảnh có đủ bốn góc và đọc được mọi chữ không?',
  ekyc_retake: 'Chụp lại',
  ekyc_use_photo: 'Dùng ảnh này',
  ekyc_change: 'Sửa',
  ekyc_typed_help: 'Chúng tôi đối chiếu thông tin này với giấy tờ của bạn. Chỉ mất một phút.',
  ekyc_document_ready: 'Giấy tờ của bạn đã sẵn sàng',
  ekyc_hand_in: 'Gửi để kiểm tra',
  ekyc_no_camera: 'Không dùng được camera',
  ekyc_no_camera_help:
    'Cho phép Vantorix dùng camera và đóng các ứng dụng khác đang dùng camera, rồi thử lại. Bạn cũng có thể xác minh không cần camera.',
  ekyc_open_settings: 'Mở cài đặt',
  ekyc_face_why: 'Bước này cho thấy giấy tờ là của bạn. Chỉ mất khoảng 5 giây và bạn không cần nhấn gì.',
  ekyc_face_by_hand:
    'Thiết bị này không tự tìm được khuôn mặt. Hãy đưa khuôn mặt vào giữa vòng tròn rồi bắt đầu: chúng tôi chụp ba ảnh trong ba giây.',
  ekyc_face_start: 'Chụp ảnh của tôi',
  // Vietnamese nouns do not change with number, so 1 and 3 both use 'giây' and there is no plural
  // case to handle.
  ekyc_face_seconds: ({ seconds }) => `${seconds} giây`,
  ekyc_face_missing: 'Nhìn vào vòng tròn',
  ekyc_face_not_alone: 'Trong ảnh chỉ nên có mình bạn',
  ekyc_face_cut_off: 'Lùi lại một chút',
  ekyc_face_found: 'Giữ yên',
  ekyc_face_recording: 'Tiếp tục nhìn vào đây',
  ekyc_face_outside: 'Đưa khuôn mặt vào vòng tròn',
  ekyc_face_ready: 'Ảnh của bạn đã sẵn sàng',
  ekyc_face_too_dark: 'Tối quá, khó nhìn rõ khuôn mặt. Hãy bật đèn hoặc quay về phía cửa sổ.',
  ekyc_face_not_sent: 'Ảnh của bạn chưa được gửi',
  mde_cannot_process_file: 'Không lưu được ảnh này. Vui lòng kiểm tra kết nối rồi thử lại.',
  wrong_orientation: 'Hãy cầm điện thoại thẳng đứng.',
  vantorix_ekyc_not_supported:
    'Bạn xác minh bằng camera của ứng dụng điện thoại. Hãy mở Vantorix trên điện thoại để tiếp tục.',
  vantorix_ekyc_only_support_newest_version: 'Cập nhật ứng dụng để xác minh danh tính.',
  update: 'Cập nhật ứng dụng',
  upgrade_mobile_app_message: 'Tính năng này cần phiên bản ứng dụng mới nhất. Việc cập nhật chỉ mất một phút.',

  // How far one is
  more_details: 'Chi tiết',
  learn_more: 'Tìm hiểu thêm',
  kyc_verified_level_at: 'Đã đạt:',
  kyc_market_quota_title: 'Tạo quảng cáo',
  kyc_market_quota_desc1: 'Số tiền lớn hơn:',
  and: 'và',
  kyc_market_quota_desc2: '(các cấp khác: số tiền nhỏ hơn hoặc chưa tạo được)',
  kyc_levels_open: 'Bạn có thể làm gì',
  kyc_level_0_opens: 'Nhận coin',
  kyc_level_1_opens: 'Nạp và rút',
  kyc_level_1b_opens: 'Như trên. Thêm một lần kiểm tra là có thể giao dịch với người khác',
  kyc_level_2_opens: 'Giao dịch với người khác',
  kyc_buying_limits: 'Mua coin từ người khác',
  // amount brings its currency, and the day is added here. A level without a cap uses kyc_no_limit
  // instead; passing 0 to mean no cap would read 'Tối đa 0 mỗi ngày', which says the reverse.
  kyc_buying_limit: ({ amount }) => `Tối đa ${amount} mỗi ngày`,
  // Inclusive: 2 covers level 2 as well as those above, so pass the lowest level that qualifies.
  kyc_levels_from: ({ level }) => `Từ cấp ${level} trở lên`,
  kyc_no_limit: 'Không giới hạn theo ngày',
  // Level 0 exists, as kyc_level_0_opens shows, so a caller that hides this line for an unknown
  // level must test for a missing value, not a falsy one.
  kyc_at_level: ({ level }) => `Bạn đang ở cấp ${level}`,
  // The finished count comes first: 2 of 5 gives 'Đã xong 2/5'. Neither number is checked, so
  // count both over the same items, or the first could exceed the second.
  kyc_done_count: ({ done, all }) => `Đã xong ${done}/${all}`,
  kyc_item_phone: 'Số điện thoại',
  kyc_item_documents: 'Giấy tờ tùy thân',
  kyc_item_full_documents: 'Giấy tờ tùy thân kèm giấy viết tay',
  kyc_item_bank: 'Tài khoản ngân hàng',
  kyc_item_long_time_trader: 'Người giao dịch lâu năm',
  kyc_item_peers: 'Được người khác tin tưởng',
  kyc_next_phone: 'Tiếp theo là số điện thoại. Bạn cần xác minh số này để nạp và rút tiền.',
  kyc_next_phone_coins: 'Tiếp theo là số điện thoại. Bạn cần xác minh số này để rút coin và giao dịch với người khác.',
  kyc_next_basic_documents: 'Tiếp theo là giấy tờ tùy thân, gồm hai bước. Bạn cần cả hai để giao dịch với người khác.',
  kyc_next_documents: 'Tiếp theo là giấy tờ tùy thân. Bạn cần xác minh giấy tờ để giao dịch với người khác.',
  kyc_next_full_documents: 'Tiếp theo là thêm một lần kiểm tra giấy tờ. Bạn cần bước này để giao dịch với người khác.',
  kyc_next_bank:
    'Tiếp theo là tài khoản ngân hàng. Sau đó người giao dịch khác sẽ thấy tài khoản của bạn đã được kiểm tra.',
  kyc_refused: 'Giấy tờ của bạn chưa được chấp nhận. Xem điều cần sửa rồi gửi lại.',
  kyc_refused_bank: 'Chưa xác minh được tài khoản ngân hàng của bạn. Xem lý do rồi thử lại.',
  kyc_in_review: 'Chúng tôi đang kiểm tra những gì bạn đã gửi. Bạn có thể rời trang này, kết quả sẽ hiện ở đây.',
  kyc_done_for_now: 'Hiện tại bạn đã hoàn tất. Các cấp cao hơn, nếu còn, sẽ đạt được khi bạn giao dịch.',
  kyc_verify_bank: 'Xác minh tài khoản ngân hàng',
  kyc_time_phone: 'Khoảng một phút. Chúng tôi sẽ gửi mã qua SMS.',
  kyc_time_documents: 'Khoảng 3 phút. Chuẩn bị sẵn căn cước (CCCD) hoặc hộ chiếu.',
  kyc_time_documents_india: 'Khoảng 4 phút. Chuẩn bị sẵn thẻ PAN, cùng thẻ căn cước hoặc hộ chiếu.',
  kyc_time_full_documents: 'Khoảng 3 phút. Chuẩn bị sẵn giấy tờ tùy thân, bút và giấy.',
  kyc_time_bank: 'Khoảng một phút. Chuẩn bị sẵn số tài khoản.',
  kyc_time_bank_proof: 'Khoảng 3 phút. Chuẩn bị sẵn số tài khoản và bằng chứng tài khoản là của bạn.',
  kyc_privacy: 'Chỉ những người kiểm tra mới xem được giấy tờ của bạn.',
  kyc_questions: 'Câu hỏi về xác minh',
  kyc_rating_open: 'Cho chúng tôi biết trải nghiệm của bạn',
  kyc_rating_title: 'Bạn thấy việc xác minh danh tính thế nào?',
  // The five is part of the text, so a scale with a different number of stars needs this line
  // changed too. A score of 4 reads '4 trên 5 sao'.
  kyc_rating_score: ({ score }) => `${score} trên 5 sao`,
  kyc_rating_comment: 'Chúng tôi nên cải thiện điều gì? (không bắt buộc)',
  kyc_rating_send: 'Gửi',
  kyc_rating_thanks: 'Cảm ơn bạn. Chúng tôi sẽ dựa vào đó để việc này dễ dàng hơn.',
  kyc_rating_not_sent: 'Không gửi được. Vui lòng kiểm tra kết nối rồi thử lại.',

  // Your bank account
  bank_not_verifiable_explanation_1: 'Giấy tờ của bạn đang được chấp nhận tạm thời. Chúng tôi vẫn đang kiểm tra.',
  bank_not_verifiable_explanation_2: 'Khi kiểm tra xong, bạn có thể xác minh tài khoản ngân hàng tại đây.',
  bank_proof: 'Bằng chứng tài khoản là của bạn',
  bank_verification_mismatched_warn:
    'Tên tài khoản không khớp với tên trên giấy tờ của bạn. Hãy dùng tài khoản đứng tên bạn.',
  bank_verification_mismatched_warns: 'Tên vẫn không khớp. Bạn còn một lần thử.',
  bank_verification_over_mismatched: 'Tên không khớp. Hãy liên hệ bộ phận hỗ trợ để xác minh tài khoản ngân hàng.',
  bank_verification_intro: 'Tài khoản phải đứng tên bạn. Chúng tôi chỉ kiểm tra tên, không lấy tiền từ tài khoản.',
  // The name must come from the document, not from what the user typed for the account, since it
  // is there to be compared. bank_name_differs is the wording for a mismatch and warns that after
  // several misses only support can verify the account.
  bank_name_on_id: ({ name }) => `Tên trên giấy tờ: ${name}`,
  bank_name_differs:
    'Đây không phải tên trên giấy tờ của bạn. Sau vài lần sai, chỉ bộ phận hỗ trợ mới xác minh được tài khoản của bạn.',
  bank_proof_remove: 'Xóa tệp này',
  bank_documents_first:
    'Tên tài khoản phải khớp với giấy tờ của bạn. Bạn có thể thêm tài khoản tại đây khi giấy tờ đã được xác minh.',
  bank_verifying: 'Chúng tôi đang kiểm tra tài khoản của bạn',
  bank_verifying_next: 'Bạn có thể rời trang này, việc kiểm tra vẫn tiếp tục.',
  bank_verified: 'Tài khoản ngân hàng của bạn đã được xác minh',
  bank_verified_next: 'Người giao dịch khác giờ thấy bạn có tài khoản ngân hàng đứng tên mình.',
  bank_refused: 'Chúng tôi không xác minh được tài khoản ngân hàng của bạn',

  // Sharing the result with another wallet
  share_kyc_title: 'Chia sẻ kết quả',
  share_kyc_result: 'Đồng ý và chia sẻ',
  share_kyc_result_term_1:
    'Ứng dụng ví của bạn hỏi danh tính của bạn đã được xác minh chưa. Chúng tôi chỉ trả lời có hoặc không, không gửi giấy tờ của bạn.',
  share_phone_status_term:
    'Ứng dụng ví của bạn hỏi số điện thoại của bạn đã được xác minh chưa. Chúng tôi chỉ trả lời có hoặc không, không gửi số của bạn.',
  share_kyc_wallet: 'Câu trả lời được gửi đến ví này:',
  share_kyc_later: 'Để sau',
  share_kyc_done: 'Đã xong. Ứng dụng ví của bạn sẽ nhận câu trả lời ngay khi có.',
  share_kyc_result_error: 'Không chia sẻ được kết quả. Vui lòng kiểm tra kết nối rồi thử lại.',
};
