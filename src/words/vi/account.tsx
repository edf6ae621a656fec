/*
 * Vietnamese wording for everything around a user's account: signing in and up, confirming
 * actions, security settings, lost phones, locking or closing the account, API keys and connected
 * apps, and the names of the policies. Fixed texts are strings; texts with values are functions,
 * which return JSX when part of the sentence is bold or a link. Callers choose between
 * near-identical texts according to the situation, for instance whether an identity document has
 * to be in the photo, so the differences between such pairs carry meaning. Values are inserted
 * unchanged and have to arrive ready to read.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * Some rules are repeated across texts and must stay in step: the 24 hours without withdrawals in
 * trust_this_device_text, money_stops_then and recovery_text, the 30 days until closing in
 * close_account_text and close_account_consequence, and the six digits of a code in several
 * prompts. The type comes from the English table, but the compiler compares only types, so it will
 * not notice when such a number differs.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: 'Đăng nhập hoặc tạo tài khoản',
  login_intro: 'Chúng tôi sẽ gửi liên kết qua email. Không cần mật khẩu.',
  login_send_link: 'Gửi liên kết đăng nhập cho tôi',
  // The value is the service that the user signs in with. Vietnamese words don't change their
  // form, so a name can be put in without any ending.
  login_with_company: ({ company }: Values<'company'>) => `Tiếp tục với ${company}`,
  login_google_needs_browser: 'Để tiếp tục với Google, hãy mở trang này trong trình duyệt.',
  login_promise: 'Mua bán coin với người khác',
  login_promise_locked: 'Coin được khóa trước',
  login_promise_locked_text: 'Khi giao dịch đang mở, người bán không thể động đến số coin đó.',
  login_promise_fees: 'Không có phí ẩn',
  login_promise_fees_text: 'Bạn thấy mọi khoản phí của chúng tôi trước khi xác nhận.',
  login_promise_support: 'Chúng tôi luôn sẵn sàng hỗ trợ',
  login_promise_support_text:
    'Nếu giao dịch gặp trục trặc, bộ phận hỗ trợ sẽ xem bằng chứng của hai bên rồi quyết định.',
  login_check_email: 'Kiểm tra email của bạn',
  login_link_sent: 'Chúng tôi đã gửi liên kết đăng nhập. Hãy mở email và nhấn vào liên kết.',
  login_link_late: 'Có thể mất một phút. Vẫn chưa thấy? Hãy xem trong thư rác.',
  login_link_private:
    'Đừng chia sẻ liên kết này: ai có nó đều vào được tài khoản của bạn. Chúng tôi không bao giờ hỏi bạn liên kết.',
  login_send_again: 'Gửi lại email',
  login_link_sent_again:
    'Chúng tôi đã gửi cho bạn một email khác. Hãy dùng liên kết trong email mới nhất: các liên kết cũ không còn dùng được.',
  // States who is signed in at the moment; login_stay is the matching choice to remain so.
  login_already: ({ name }: Values<'name'>) => `Bạn đang đăng nhập bằng tài khoản ${name}`,
  // Begins like login_with_company, but the value here is the user's own account name and not a
  // sign-in service.
  login_stay: ({ name }: Values<'name'>) => `Tiếp tục với ${name}`,
  logout_question: 'Đăng xuất?',
  logout_question_text: 'Bạn vừa mở một liên kết đăng xuất tài khoản.',
  logout_yes: 'Đăng xuất',
  logout_no: 'Không đăng xuất',
  // The name is the account that the opened link leads to, which may differ from the one now in
  // use. login_as_text gives the reason for asking: the link was not requested on this device.
  login_as: ({ name }: Values<'name'>) => `Đăng nhập bằng tài khoản ${name}?`,
  login_as_text: 'Liên kết này không phải do thiết bị này yêu cầu. Chỉ tiếp tục nếu đây là tài khoản của chính bạn.',
  // Mind which name goes in here: it is the account signed in now, the one that will be signed
  // out, whereas login_as and login_as_yes take the account of the link. Passing the same name to
  // all of them would tell the user the wrong thing.
  login_as_instead: ({ name }: Values<'name'>) =>
    `Bạn đang đăng nhập bằng tài khoản ${name}. Tài khoản này sẽ được đăng xuất trước.`,
  // The consent to login_as, with the same account name as in that question, so that the button
  // itself says which account will be opened.
  login_as_yes: ({ name }: Values<'name'>) => `Đăng nhập bằng ${name}`,
  login_as_no: 'Không phải tôi',
  login_other_email: 'Dùng địa chỉ email khác',
  login_username_title: 'Chọn tên người dùng',
  login_username_intro: 'Người giao dịch khác sẽ thấy tên này.',
  login_invitation_unknown:
    'Liên kết mời này không dùng được. Bạn vẫn có thể tạo tài khoản, hoặc xin bạn bè liên kết mới.',
  login_invited_already:
    'Bạn đã có tài khoản. Nếu bạn được bạn bè mời và chưa giao dịch lần nào, hãy nhập mã giới thiệu của họ trong phần cài đặt.',
  // The parameter has no annotation of its own; TypeScript infers it from the type of the table.
  // This is the wording without a reward, so use it when there is no amount to show.
  login_invited: ({ referrer }) => `${referrer} mời bạn tham gia Vantorix.`,
  // Says that the user "can" receive the amount when they trade, and that the steps follow once
  // the account is ready. Keep that condition when rewording, or the text would promise the money
  // just for signing up.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} mời bạn tham gia Vantorix. Bạn có thể nhận ${amount} khi giao dịch tại đây: chúng tôi sẽ hướng dẫn khi tài khoản của bạn sẵn sàng.`,
  login_invited_room: 'Nếu phòng đào KOVRA của người mời còn chỗ, bạn có thể tham gia. Đào KOVRA không mất phí.',
  // For an invitation with an amount but no name to show. Leaving the name out of
  // login_invited_for instead would print "undefined" at the start of the sentence.
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `Bạn được mời tham gia: bạn có thể nhận ${amount}. Chúng tôi sẽ hướng dẫn khi tài khoản của bạn sẵn sàng.`,
  login_create_account: 'Tạo tài khoản',
  login_referral_title: 'Ai đã giới thiệu bạn?',
  login_referral_intro:
    'Có vẻ bạn đến đây từ một liên kết mời. Hãy kiểm tra tên người gửi, hoặc tiếp tục mà không cần tên.',
  login_referral_nobody: 'Không ai giới thiệu tôi',
  account_username_is_required: 'Nhập tên người dùng.',
  account_invalid_username: 'Dùng 3 đến 20 chữ thường không dấu, chữ số hoặc dấu gạch dưới, bắt đầu bằng chữ cái.',
  account_policy_is_required: 'Bạn cần đồng ý với điều khoản để tạo tài khoản.',
  account_referral_is_required: 'Nhập mã giới thiệu hoặc tên người dùng.',
  account_ready: 'Tài khoản của bạn đã sẵn sàng',
  account_ready_phone: 'Xác minh số điện thoại để nạp và rút tiền. Chỉ mất một phút.',
  account_ready_phone_coins: 'Bạn cần xác minh số điện thoại để rút coin. Chỉ mất một phút.',
  account_phone_later: 'Để sau',
  account_email: 'Email',
  // Names the address, so that a typing mistake is noticed, and asks for the email to be opened on
  // this same device; login_link_sent does neither. The address is a node because it is set in
  // bold inside the sentence. The line break in the middle of the last sentence becomes one
  // ordinary space.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      Chúng tôi đã gửi liên kết đăng nhập đến <VText bold>{email}</VText>. Hãy mở email trên thiết bị này và nhấn vào
      liên kết.
    </VText>
  ),
  account_username_required: 'Chọn tên người dùng để tạo tài khoản.',
  account_username_required_placeholder: 'Ví dụ: linh_92',
  account_referrer_required_placeholder: 'Tên người dùng của người giới thiệu',
  referrer: 'Người giới thiệu',
  referral_code: 'Mã giới thiệu',
  referral_code_or_username: 'Mã giới thiệu hoặc tên người dùng',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      của Vantorix{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Điều khoản dịch vụ
      </ExternalLink>{' '}
      và{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Chính sách bảo mật
      </ExternalLink>
      .
    </VText>
  ),
  // A whole sentence in the first person, for a place where the user declares consent, whereas
  // vantorix_term is just the end of a sentence begun elsewhere. The {' '} pieces are needed: JSX
  // drops white space that contains a line break, so without them the links would stick to the
  // words around them. Both links open in a new tab, which leaves the form that is being filled in
  // as it is. The same two addresses stand in vantorix_term and should change together.
  vantorix_term_agreement: () => (
    <VText>
      Tôi đã đọc và đồng ý với{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Điều khoản dịch vụ
      </ExternalLink>{' '}
      và{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Chính sách bảo mật
      </ExternalLink>{' '}
      của Vantorix.
    </VText>
  ),
  // Announces that the account is ready and then points to the identity check. The link is part of
  // the sentence, and the full stop follows its closing tag directly, so that no gap appears
  // before it.
  registration_complete_desc: () => (
    <VText>
      Tài khoản của bạn đã sẵn sàng. Để giao dịch với người khác, hãy <Link href="/kyc">xác minh danh tính</Link>.
    </VText>
  ),
  // Leaves out the announcement and mentions the few minutes it takes, for a place that has
  // already said the account is ready. It leads to the same page as registration_complete_desc,
  // through ExternalLink and not Link, so a change of that address has to be made in both.
  register_complete_description: () => (
    <VText>
      Để giao dịch với người khác, hãy dành vài phút <ExternalLink href="/kyc">xác minh danh tính</ExternalLink>.
    </VText>
  ),
  // The bold words stand for the choice in the browser's own prompt. They help only as long as
  // they match what the browser shows, so they depend on the name under which the desktop app is
  // registered.
  click_to_launch_desktop_app: () => (
    <VText>
      Khi trình duyệt hỏi, hãy chọn <VText bold>Mở Vantorix Desktop</VText>.
    </VText>
  ),
  login_launching_desktop: 'Đang mở Vantorix trên máy tính',

  // Confirming an action with a code or a touch
  enter_authenticator_code: 'Mã xác thực',
  authenticator_code_placeholder: 'Nhập mã 6 chữ số trong ứng dụng xác thực.',
  authenticator_code_invalid: 'Nhập đủ 6 chữ số.',
  trust_this_device_text:
    'Sau đó có thể rút và chuyển tiền từ đây mà không cần mã, cho đến khi bạn đăng xuất. Trong 24 giờ đầu, bạn chưa thể rút, chuyển tiền hay thanh toán. Trong thời gian này, bạn chỉ bán được coin nếu nhận tiền vào tài khoản ngân hàng mà người mua từng trả tiền cho bạn, và vẫn cần mã.',
  action_denied: 'Chúng tôi đã hủy yêu cầu. Nếu có người khác vào tài khoản của bạn, hãy khóa lại ngay.',
  trust_this_device: 'Tin cậy thiết bị này',
  use_touch_id_enabled_device_to_confirm_action: 'Xác nhận trên điện thoại mà bạn dùng vân tay hoặc khuôn mặt.',
  confirm_on_touch_id_phone:
    'Bạn không thể xác nhận ở đây. Hãy thực hiện lại từ đầu trên điện thoại mà bạn dùng vân tay hoặc khuôn mặt.',
  confirm_it_is_you: 'Xác nhận chính chủ',
  confirm_code_mailed: 'Chúng tôi đã gửi mã 6 chữ số qua email cho bạn.',
  confirm_mailed_code: 'Mã trong email của chúng tôi',
  confirm_by_touch_id: 'Xác nhận bằng vân tay hoặc khuôn mặt của bạn.',
  confirm_coin_withdrawal: 'Xác nhận lệnh rút',
  confirm_coin_gift: 'Xác nhận quà tặng',
  confirm_fiat_withdrawal: 'Xác nhận lệnh rút',
  confirm_payout_account: 'Xác nhận tài khoản nhận tiền mới',
  confirm_api_key: 'Xác nhận khóa API mới',
  confirm_authorized_app: 'Xác nhận quyền truy cập của ứng dụng này',
  confirm_peer_certificate: 'Xác nhận bạn tin tưởng người này',
  confirm_offer: 'Xác nhận quảng cáo của bạn',
  action_confirmation_not_found: 'Không tìm thấy yêu cầu này. Có thể yêu cầu đã hết hạn.',
  confirm_take_back: 'Không gửi nữa',
  action_confirmation_over:
    'Tài khoản này không có yêu cầu như vậy đang chờ. Nếu bạn đã tạo yêu cầu ở tài khoản khác, hãy đăng nhập vào tài khoản đó. Nếu không, chưa có gì được gửi hay thay đổi, và bạn có thể thực hiện lại từ đầu.',
  action_verification_cancelled_successfully:
    'Chúng tôi đã hủy yêu cầu này. Nếu có người khác vào tài khoản của bạn, hãy khóa lại ngay.',
  action_verification_not_cancelled: 'Không hủy được yêu cầu này. Hãy mở lại liên kết trong email của chúng tôi.',
  action_verification_not_found_or_expired:
    'Yêu cầu này không còn hiệu lực. Nếu không phải bạn gửi thì đã có người khác vào tài khoản của bạn, hãy khóa lại ngay.',

  // Settings
  settings_page_info: 'Quản lý tài khoản, bảo mật và thông báo của bạn.',
  setting_on: 'Đang bật',
  setting_off: 'Đang tắt',
  settings_section_account: 'Tài khoản',
  settings_section_security: 'Bảo mật',
  settings_section_other: 'Khác',
  settings_section_authenticator_auth: 'Ứng dụng xác thực',
  settings_section_touch_id: 'Vân tay hoặc khuôn mặt',
  settings_section_notifications: 'Thông báo',
  settings_section_profile: 'Hồ sơ',
  settings_section_other_blacklist: 'Người dùng đã chặn',
  settings_section_other_recent_used_ips: 'Đăng nhập gần đây',
  anti_phishing_code: 'Mã chống lừa đảo',
  saved_addresses: 'Địa chỉ đã lưu',
  vpn_access: 'Truy cập qua VPN',
  device_management: 'Thiết bị',
  api_access: 'Truy cập API',
  deactivate_my_account: 'Khóa tài khoản',
  close_my_account: 'Đóng tài khoản',

  // Authenticator app
  authenticator_off_text:
    'Mã từ ứng dụng trên điện thoại bảo vệ tiền của bạn, kể cả khi có người vào được email của bạn. Chỉ mất hai phút.',
  authenticator_on_text:
    'Trước khi tiền hoặc coin của bạn đến tay người khác, chúng tôi sẽ hỏi mã từ ứng dụng xác thực của bạn. Trên thiết bị tin cậy, bạn tự chọn.',
  authenticator_is_on: 'Đã bật ứng dụng xác thực.',
  authenticator_is_off: 'Đã tắt ứng dụng xác thực.',
  authenticator_turn_off: 'Tắt',
  authenticator_leave_on: 'Giữ nguyên',
  authenticator_mailed_guide: 'Chúng tôi cũng đã gửi cho bạn một mã 6 chữ số qua email để biết chắc đó là bạn.',
  money_stops_then:
    'Trong 24 giờ sau bước này, bạn không thể rút hay chuyển tiền và coin. Trong thời gian này, bạn chỉ bán được coin nếu nhận tiền vào tài khoản ngân hàng mà người mua từng trả tiền cho bạn.',
  authenticator_turn_off_guide:
    'Sau khi tắt, tài khoản của bạn chỉ còn được bảo vệ bằng email. Nhập mã từ ứng dụng xác thực để tắt.',
  authenticator_turn_off_guide_touch_id:
    'Sau khi tắt, bạn chỉ còn xác nhận lệnh rút và các thay đổi khác được trên điện thoại có vân tay hoặc khuôn mặt của bạn. Nhập mã từ ứng dụng xác thực để tắt.',
  scan_authenticator_qr_code_title: 'Thêm Vantorix vào ứng dụng',
  authenticator_key_guide:
    'Ứng dụng nằm trên chính điện thoại này hoặc bạn không quét được? Hãy sao chép mã khóa này vào ứng dụng. Mã chỉ hiện lần này, đừng chia sẻ với bất kỳ ai.',
  authenticator_key: 'Mã khóa',
  authenticator_code_wrong: 'Mã không đúng. Hãy nhập mã mới nhất trong ứng dụng xác thực.',
  download_authenticator_application_title: 'Tải ứng dụng xác thực',
  // Goes with download_authenticator_application_title and explains why an app is needed at all.
  // Somebody who already has one is told to go on to the next step, so this text has to come
  // before the one about the QR code. The 30 seconds are the usual interval of time-based one-time
  // codes.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>Ứng dụng xác thực</VText> hiện mã mới sau mỗi 30 giây, nhờ đó không ai lấy được tiền của bạn chỉ với
      email của bạn. Bạn đã có ứng dụng? Hãy sang bước tiếp theo.
    </VText>
  ),
  // The step after installing the app. It covers scanning only; authenticator_key_guide is for a
  // user whose app is on this same phone, where the screen can't be scanned, and who copies the
  // key instead.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      <VText bold>Quét mã QR này</VText> bằng ứng dụng xác thực để thêm Vantorix.
    </VText>
  ),
  enter_authenticator_code_title: 'Nhập mã',
  // The last step of turning it on: the code shows that the app has taken over the key. The app
  // lists a code for each account it holds, so the text says which one to enter. The number of
  // digits is also stated in authenticator_code_placeholder and authenticator_code_invalid.
  enter_authenticator_code_guide: () => (
    <VText>
      <VText bold>Nhập 6 chữ số</VText> mà ứng dụng xác thực hiện cho Vantorix.
    </VText>
  ),
  settings_enable_authenticator_btn: 'Bật',
  turn_on_authenticator_warning: 'Tài khoản của bạn mới chỉ được bảo vệ bằng email. Hãy bật thêm ứng dụng xác thực.',
  turn_on_now: 'Bật ngay',
  enable_authenticator_now: 'Bật ứng dụng xác thực',
  settings_profile_authenticator_action_verification_submitted:
    'Có yêu cầu tắt ứng dụng xác thực của bạn, và chúng tôi đang kiểm tra xem có đúng là bạn không. Nếu không phải bạn, hãy hủy yêu cầu ngay.',
  require_otp_on_trusted_device: 'Yêu cầu mã cả trên thiết bị tin cậy',
  require_otp_on_trusted_device_reason: 'An toàn hơn khi người khác có thể dùng máy tính hoặc điện thoại của bạn.',
  require_otp_on_trusted_device_on: 'Khi bật, rút tiền, bán coin và thanh toán từ thiết bị tin cậy cũng cần mã.',
  require_otp_on_trusted_device_off: 'Khi tắt, rút tiền, bán coin và thanh toán từ thiết bị tin cậy không cần mã.',
  change_setting_delayed: 'Một thay đổi bảo mật trước đó vẫn đang được xử lý. Hãy thử lại khi hoàn tất.',
  change_setting: 'Xác nhận thay đổi',
  change_setting_success_notice: 'Đã lưu thay đổi của bạn.',
  // The version for users who have to hold their identity document as well as the handwritten
  // note. It ends in a colon, so
  // settings_lost_authenticator_disable_authenticator_message_content, with the conditions for the
  // photo, has to follow it. The value is what the user must write by hand, set in bold so that it
  // can be copied exactly. The {' '} keeps the space before it, which the line break would
  // otherwise swallow.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Để tắt ứng dụng xác thực, hãy chụp ảnh bạn cầm giấy tờ tùy thân và một tờ giấy viết tay{' '}
      <VText bold>{handWrittenContent}</VText>. Ảnh phải đáp ứng các điều kiện sau:
    </VText>
  ),
  // The same request without the identity document. Choosing the wrong version would either ask
  // for a document that isn't needed or lead to a photo without one that is. No {' '} is needed
  // here, since the bold part follows on the same line and the ordinary space is kept.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Để tắt ứng dụng xác thực, hãy chụp ảnh bạn cầm một tờ giấy viết tay <VText bold>{handWrittenContent}</VText>. Ảnh
      phải đáp ứng các điều kiện sau:
    </VText>
  ),
  // The conditions announced by either of the two texts above. They are about the note and the arm
  // that holds it and don't mention the document, which is why one list serves both versions.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>Chưa qua chỉnh sửa.</Li>
        <Li>Rõ nét, không bị mờ.</Li>
        <Li>Thấy rõ cánh tay cầm tờ giấy.</Li>
        <Li>Chữ trên giấy là chữ viết tay.</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text:
    'Xác nhận lệnh rút và các thay đổi khác bằng vân tay hoặc khuôn mặt thay cho mã.',
  touch_id_changed:
    'Vân tay hoặc khuôn mặt trên điện thoại này đã thay đổi nên không còn dùng để xác nhận được. Trong Cài đặt, hãy tắt xác nhận bằng vân tay hoặc khuôn mặt, rồi bật lại.',
  touch_id_is_on: 'Đã bật xác nhận bằng vân tay hoặc khuôn mặt.',
  touch_id_is_off: 'Đã tắt xác nhận bằng vân tay hoặc khuôn mặt.',
  touch_id_turn_off: 'Tắt xác nhận bằng vân tay hoặc khuôn mặt',
  touch_id_turn_off_prompt: 'Tắt xác nhận bằng vân tay hoặc khuôn mặt cho Vantorix',
  touch_id_on_here: 'Bạn xác nhận lệnh rút và các thay đổi khác bằng vân tay hoặc khuôn mặt trên điện thoại này.',
  touch_id_on_elsewhere:
    'Xác nhận bằng vân tay hoặc khuôn mặt đang bật, nhưng thiết bị này không xác nhận được. Nếu bạn bị mất điện thoại, đã đổi vân tay hay khuôn mặt trên máy, hoặc dùng máy mới, hãy tắt ở đây rồi bật lại trên điện thoại bạn đang dùng.',
  touch_id_not_available:
    'Thiết bị này không kiểm tra được vân tay hoặc khuôn mặt. Nếu thiết bị có cảm biến, hãy thiết lập trong cài đặt của thiết bị trước.',
  settings_profile_touch_id_enable: 'Bật xác nhận bằng vân tay hoặc khuôn mặt',
  enable_2fa_to_use_touch_id_face_id: 'Để xác nhận bằng vân tay hoặc khuôn mặt, hãy bật ứng dụng xác thực trước.',
  enable_2fa: 'Bật ứng dụng xác thực',
  use_google_authenticator_to_disable_touch_id:
    'Dùng mã từ ứng dụng xác thực để tắt xác nhận bằng vân tay hoặc khuôn mặt.',
  submit_support_request: 'Nhờ bộ phận hỗ trợ tắt giúp',
  settings_lost_touch_id_step_title_verify_account: 'Xác nhận chính chủ',
  settings_lost_touch_id_step_title_removal_verification: 'Gửi yêu cầu tắt',
  // The handwritten words are set in quotation marks here. The opening mark ends a source line,
  // and JSX removes the break and the indentation after it, so the mark touches the bold words;
  // for the value "ABC" the user reads 'ABC' with no gap inside. Adding {' '} there would put a
  // space inside the quotation marks. This text ends in a full stop and announces no list.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Để tắt xác nhận bằng vân tay hoặc khuôn mặt, hãy chụp ảnh bạn cầm giấy tờ tùy thân và một tờ giấy viết tay '
      <VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),
  // The version without an identity document. The closing mark is on a line of its own, yet it
  // still touches the bold words, because JSX drops white space with a line break in it. The
  // result has the same form as in the version above.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Để tắt xác nhận bằng vân tay hoặc khuôn mặt, hãy chụp ảnh bạn cầm một tờ giấy viết tay '
      <VText bold>{handWrittenContent}</VText>
      '.
    </VText>
  ),

  // Lost phones
  recovery_title: 'Bạn bị mất điện thoại?',
  recovery_text:
    'Chúng tôi kiểm tra để biết chắc đó là bạn, rồi tắt ứng dụng xác thực. Trong 24 giờ sau đó, bạn không thể rút hay chuyển tiền và coin. Trong thời gian này, bạn chỉ bán được coin nếu nhận tiền vào tài khoản ngân hàng mà người mua từng trả tiền cho bạn.',
  recovery_start: 'Bắt đầu kiểm tra',
  recovery_verify_first: 'Hãy xác minh danh tính trước để chúng tôi biết chắc người yêu cầu là bạn.',
  recovery_verify_now: 'Xác minh danh tính',
  recovery_we_check: 'Chúng tôi kiểm tra',
  recovery_send: 'Gửi yêu cầu',
  recovery_selfie_required: 'Hãy thêm ảnh chân dung của bạn.',
  // Shown while a request is being looked at. The date is the day the request came in, not the day
  // of an answer, and no time for the answer is promised. It ends by telling the user to cancel if
  // the request isn't theirs; recovery_cancel is the label for that.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `Chúng tôi nhận được yêu cầu này ngày ${date}. Chúng tôi đang xem ảnh và sẽ báo kết quả qua email. Nếu không phải bạn yêu cầu, hãy hủy.`,
  recovery_cancel: 'Hủy yêu cầu này',
  feedback_open: 'Cho chúng tôi biết trải nghiệm của bạn',
  feedback_title: 'Trải nghiệm của bạn thế nào?',
  feedback_easy: 'Nhanh và dễ',
  feedback_slow: 'Mất quá nhiều thời gian',
  feedback_unclear: 'Tôi không biết phải làm gì',
  feedback_other: 'Lý do khác',
  feedback_comment: 'Chúng tôi nên cải thiện điều gì?',
  feedback_comment_optional: 'Chúng tôi nên cải thiện điều gì? (không bắt buộc)',
  feedback_send: 'Gửi',
  feedback_thanks: 'Cảm ơn bạn. Chúng tôi sẽ dựa vào đó để làm tốt hơn.',
  feedback_not_sent: 'Không gửi được. Vui lòng kiểm tra kết nối rồi thử lại.',

  // Codes that settings ask for
  setting_not_now: 'Để sau',
  setting_needs_authenticator: 'Cài đặt này cần mã từ ứng dụng xác thực. Hãy bật ứng dụng xác thực trước.',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: 'Bạn đang dùng VPN, nhưng tài khoản chưa cho phép truy cập qua VPN.',
  allow_access_from_any_ips: 'Cho phép mọi VPN',
  allow_access_from_these_ips: 'Chỉ cho phép VPN có các địa chỉ IP này',
  allowed_ips_example: 'Ví dụ: 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: 'Đã lưu cài đặt VPN của bạn.',
  vpn_access_text: 'VPN che vị trí của bạn, kể cả với chúng tôi. Chỉ cho phép nếu bạn đang dùng VPN.',
  vpn_access_allow: 'Mở tài khoản của tôi qua VPN',
  recent_logins_text:
    'Tài khoản của bạn đã được mở từ các địa chỉ IP này. Có địa chỉ lạ? Hãy đăng xuất khỏi thiết bị đó.',
  recent_logins_to_devices: 'Xem thiết bị của tôi',
  trusted_devices: 'Thiết bị tin cậy',
  no_trusted_devices: 'Chưa có thiết bị tin cậy',
  trusted: 'Tin cậy',
  untrust: 'Bỏ tin cậy',
  current_device: 'Thiết bị này',
  devices_logged_out: 'Đã đăng xuất mọi thiết bị khác.',
  logout_others: 'Đăng xuất khỏi mọi nơi khác',
  logout_others_confirmation: 'Đăng xuất mọi thiết bị trừ thiết bị này?',
  login_history: 'Lịch sử đăng nhập',
  logout_device_confirmation: 'Đăng xuất trên thiết bị dưới đây?',
  untrust_device_confirmation: 'Bỏ tin cậy thiết bị dưới đây? Bạn sẽ lại phải nhập mã trên thiết bị đó.',

  // Profile and codes
  updateSuccess: 'Đã lưu hồ sơ của bạn.',
  profile_name: 'Tên trên hồ sơ',
  profile_name_seen: 'Người giao dịch khác sẽ thấy tên này trên hồ sơ của bạn sau khi bạn lưu.',
  profile_name_short: 'Nhập từ 2 ký tự trở lên.',
  profile_volume: 'Khối lượng bạn đã giao dịch',
  profile_volume_exact: 'Mọi người đều xem được',
  profile_volume_hidden: 'Chỉ mình bạn xem được',
  uploadDocuments: 'Tải giấy tờ lên',
  uploadOtherDocuments: 'Tải giấy tờ khác lên',
  referral_code_text:
    'Bạn được bạn bè mời? Nhập mã giới thiệu hoặc tên người dùng của họ. Nếu bạn nhập sau giao dịch đầu tiên thì sẽ không có thưởng.',
  change_referral_code_success_notice:
    'Đã lưu người giới thiệu của bạn. Nếu bạn đã từng giao dịch thì lời mời này không có thưởng.',
  anti_phishing_text:
    'Chọn một mã chỉ bạn và chúng tôi biết. Mọi email của chúng tôi đều có mã này, nhờ đó bạn nhận ra email giả mạo.',
  // Shows the code now in force, which the user compares with the one in our emails. It needs a
  // code: with an empty value the line would end after the colon, so leave it out when none has
  // been chosen.
  anti_phishing_current: ({ code }: Values<'code'>) => `Mã hiện tại: ${code}`,
  anti_phishing_new: 'Mã mới',
  anti_phishing_form: 'Dùng từ 4 đến 20 chữ cái không dấu hoặc chữ số.',
  change_anti_phishing_code_success_notice: 'Đã lưu mã chống lừa đảo của bạn. Mọi email của chúng tôi sẽ có mã này.',

  // Notifications
  notification_settings_text: 'Chọn điều bạn muốn được báo khi đang làm việc khác.',
  notification_settings_trades: 'Giao dịch có tiến triển',
  notification_settings_messages: 'Người giao dịch nhắn cho tôi',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `Tài khoản của bạn sẽ đóng vào ${time}. Bạn còn tiền hoặc coin ở đây? Hãy giữ lại tài khoản cho đến khi rút hết.`,
  cancel_close_account_request: 'Giữ lại tài khoản',
  close_account_text: 'Sau 30 ngày, tài khoản của bạn sẽ đóng vĩnh viễn. Trước đó, bạn vẫn có thể đổi ý.',
  close_account_before: 'Trước tiên, hãy hoàn tất giao dịch và rút hết tiền cùng coin của bạn.',
  close_account_question: 'Đóng tài khoản của bạn?',
  close_account_consequence:
    'Bạn đã rút hết tiền và coin chưa? Sau khi yêu cầu đóng tài khoản, có thể bạn không rút được nữa. Tài khoản sẽ đóng sau 30 ngày, và cho đến lúc đó bạn vẫn có thể đổi ý.',
  close_account_reason: 'Vì sao bạn muốn đóng? (không bắt buộc)',
  deactivate_account_text:
    'Bạn mất điện thoại hoặc có người khác vào tài khoản? Hãy khóa lại. Mọi thiết bị khác sẽ bị đăng xuất, và không ai giao dịch hay rút tiền được cho đến khi bộ phận hỗ trợ mở khóa.',
  deactivate_account_question: 'Khóa tài khoản của bạn?',
  deactivate_account_consequence:
    'Chỉ bộ phận hỗ trợ mới mở khóa được. Nếu bạn đã chuyển tiền cho một giao dịch còn mở, sau khi khóa hãy vào giao dịch đó và báo rằng bạn đã trả tiền.',
  account_deactivated:
    'Tài khoản của bạn đang bị khóa. Không ai giao dịch hay rút tiền được. Để mở khóa, hãy liên hệ bộ phận hỗ trợ.',
  deactivation_reason_for_leaving: 'Vì sao bạn muốn khóa tài khoản?',
  deactivation_reason_phone: 'Tôi bị mất điện thoại',
  deactivation_reason_other: 'Lý do khác',
  deactivation_reason_other_placeholder: 'Cho chúng tôi biết chuyện gì đã xảy ra',

  // API keys and connected apps
  need_to_verify_for_using_api: 'Xác minh danh tính để dùng API.',
  // For a user without any keys. The &nbsp; after the link is a space that doesn't break, so the
  // word after the link stays on the same line as the link's end.
  not_generated_api_key_yet: () => (
    <VText>
      Bạn chưa có khóa API. Hãy đọc <ExternalLink href="/policy-api">điều khoản dịch vụ API</ExternalLink>&nbsp;trước
      khi tạo khóa.
    </VText>
  ),
  api_keys_intro:
    'Chương trình có một trong các khóa này dùng được tài khoản của bạn. Không chia sẻ khóa với bất kỳ ai.',
  api_key_create: 'Tạo khóa API',
  // Makes a name out of the number of a key: 7 gives "Khóa API 7". That result can serve as the
  // name in the texts for renaming and revoking.
  api_key_name: ({ id }: Values<'id'>) => `Khóa API ${id}`,
  // Two dates in a fixed order, first created and then last used, parted by a dot. Both have to
  // exist: without a last use the line would end in an empty label, and api_key_unused is the text
  // for that case.
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `Ngày tạo: ${created} · Dùng lần cuối: ${used}`,
  // Says plainly that the key was never used, which helps in deciding which one to revoke. The
  // first half matches api_key_used, so lines of both kinds look alike in a list.
  api_key_unused: ({ created }: Values<'created'>) => `Ngày tạo: ${created} · Chưa sử dụng`,
  api_key_rename: 'Đổi tên',
  // The label api_key_rename with the key's name added, so that it is clear which of several keys
  // is meant even away from its row.
  api_key_rename_one: ({ name }: Values<'name'>) => `Đổi tên: ${name}`,
  api_key_name_label: 'Tên',
  api_key_name_save: 'Lưu',
  api_key_revoke: 'Thu hồi',
  // The name is put in quotation marks because users can choose it freely, and without them a name
  // made of ordinary words would run into the question. api_key_revoke_warning adds that this
  // can't be undone.
  api_key_revoke_question: ({ name }: Values<'name'>) => `Thu hồi "${name}"?`,
  api_key_revoke_warning:
    'Các chương trình đang dùng khóa này sẽ ngừng hoạt động ngay. Khóa đã thu hồi không khôi phục được.',
  // Takes the number and not a name, in the same form as api_key_name, so the user finds the key
  // again in the list. api_key_new_guide belongs with it, since the key itself is shown just once.
  api_key_new: ({ id }: Values<'id'>) => `Khóa API ${id} đã sẵn sàng`,
  api_key_new_guide:
    'Sao chép khóa ngay và cất ở nơi an toàn. Chúng tôi chỉ hiển thị khóa một lần, và ai có khóa đều dùng được tài khoản của bạn.',
  api_key_secret: 'Khóa API',
  api_key_saved: 'Tôi đã lưu khóa này',
  api_proceed_verify:
    'Với khóa API, chương trình của riêng bạn có thể dùng tài khoản của bạn. Vì vậy, trước tiên chúng tôi cần biết bạn là ai.',
  api_proceed_ready: 'Với khóa API, chương trình của riêng bạn có thể dùng tài khoản của bạn.',
  app_authorization_remove_app_successfully: 'Ứng dụng này không còn truy cập được tài khoản của bạn.',
  app_authorization_access: 'Ứng dụng được dùng tài khoản của bạn',
  app_authorization_none: 'Không có ứng dụng nào truy cập được tài khoản của bạn. Khóa API nằm ở trang riêng.',
  app_authorization_remove: 'Gỡ',
  // Asks about the access and not about the app: what ends is its use of this account. By the
  // warning that goes with it, connecting again has to start from the app.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `Gỡ quyền truy cập của ${app}?`,
  app_authorization_remove_warning:
    'Ứng dụng sẽ không dùng được tài khoản của bạn nữa. Để kết nối lại, hãy bắt đầu từ ứng dụng.',
  // The app's name opens the sentence as the one who is asking. The user decides on the strength
  // of that name, so it should be shown together with app_authorize_site and app_authorize_user,
  // which label further details about the app.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} muốn dùng tài khoản của bạn`,
  app_authorize_text:
    'Nếu bạn cho phép, ứng dụng dùng được tài khoản của bạn cho đến khi bạn gỡ ứng dụng trong phần cài đặt. Chỉ cho phép ứng dụng mà bạn tin cậy.',
  app_authorize_site: 'Trang web của ứng dụng',
  app_authorize_user: 'Tài khoản của bạn ở đó',
  app_authorize_back: 'Sau đó chuyển bạn đến',
  app_authorize_allow: 'Cho phép',
  app_authorize_refuse: 'Không cho phép',
  app_authorize_incomplete: 'Liên kết này thiếu thông tin. Hãy quay lại ứng dụng và bắt đầu lại từ đó.',

  // Terms and policies
  cano_title_root_terms_of_service: 'Điều khoản dịch vụ',
  cano_title_root_privacy_policy: 'Chính sách bảo mật',
  cano_title_root_trading_policy: 'Chính sách giao dịch P2P',
  cano_title_root_api_terms_of_service: 'Điều khoản API',
  cano_title_root_aml: 'Phòng chống rửa tiền',
  // The key and its parameter share a name, but they are separate: inside the function, version is
  // the value passed in. The word for "version" is already in the text, so pass "3" and not "v3".
  version: ({ version }: Values<'version'>) => `Phiên bản ${version}`,
  // Starts in lower case because it carries on a line already begun, for example after version:
  // "Phiên bản 3", then "có hiệu lực từ" and the date. On its own it would look like a fragment.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `có hiệu lực từ ${effectiveDate}`,
  // Takes the name of the country as it should be read, not its code: "VN" would be printed as
  // just that. site_country_policy_agree is the consent that goes with the page.
  site_country_policy_title: ({ country }: Values<'country'>) => `Giao dịch tại ${country}`,
  site_country_policy_agree: 'Đồng ý',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      Đang chuyển đến trang đánh giá. Nếu không thấy gì, hãy{' '}
      <Translator type="link" props={linkProps}>
        mở trang ngay
      </Translator>
      .
    </Translator>
  ),
  sell_order_verified: 'Lệnh bán của bạn đã được xác nhận.',
};
