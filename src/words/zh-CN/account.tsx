/*
 * Supplies the Simplified Chinese wording for logging in, signing up, confirming actions, account
 * settings, lost phones, API keys and policies. An entry is either a finished string or a function
 * that the caller runs with one object of named values. Such a function returns a template string
 * or, where part of the sentence is bold, a link or a list, a markup element. The English table is
 * imported as a type only, so it sets the shape of this one without its text being loaded from
 * here. Entries hold no state and do not call each other, yet several are worded to be shown
 * together and have to be changed together.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * The declared type is computed from the English table, so importers see that type and not the
 * literal strings below. Keys and the names of inserted values are shared with English: when one
 * changes there, change it here too, and translate only the text.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: '登录或注册',
  login_intro: '我们会通过邮件把链接发给您。无需密码。',
  login_send_link: '把登录链接发到我的邮箱',
  // Values arrive by name, so a translation may place them wherever Chinese grammar wants them.
  // With company set to Google the result is 使用 Google 继续; the spaces around the slot set a Latin
  // name apart from the Chinese characters.
  login_with_company: ({ company }: Values<'company'>) => `使用 ${company} 继续`,
  login_google_needs_browser: '要使用 Google 继续，请在浏览器中打开此页面。',
  login_promise: '与其他用户买卖加密货币',
  login_promise_locked: '先锁定币',
  login_promise_locked_text: '交易进行期间，卖家无法动用这些币。',
  login_promise_fees: '没有隐藏费用',
  login_promise_fees_text: '确认之前，您能看到我们的所有手续费。',
  login_promise_support: '我们随时帮助您',
  login_promise_support_text: '如果交易出了问题，我们的客服会查看双方的证据并作出裁定。',
  login_check_email: '请查收邮件',
  login_link_sent: '我们已把登录链接发给您。请打开邮件，点击链接。',
  login_link_late: '可能需要一分钟。还没收到？请看看垃圾邮件。',
  login_link_private: '请勿分享此链接：它能打开您的账户。我们绝不会向您索要。',
  login_send_again: '重新发送邮件',
  login_link_sent_again: '我们又给您发了一封邮件。请使用最新邮件中的链接，旧链接已失效。',
  // Here the name is the account already open in this session, the same one that login_stay offers
  // to keep using.
  login_already: ({ name }: Values<'name'>) => `您当前以 ${name} 登录`,
  login_stay: ({ name }: Values<'name'>) => `以 ${name} 继续`,
  logout_question: '退出登录？',
  logout_question_text: '您打开的链接会让您退出登录。',
  logout_yes: '退出登录',
  logout_no: '保持登录',
  // The name is the account that the link would open, not the one in use now. Together with
  // login_as_text this guards a user who is about to enter an account that is not their own, so
  // the wording must stay a question.
  login_as: ({ name }: Values<'name'>) => `以 ${name} 登录？`,
  login_as_text: '此链接不是在这里申请的。如果这不是您自己的账户，请勿继续。',
  // Unlike in login_as and login_as_yes, the name here is the account being left. Passing the
  // link's account instead would tell users they are already logged in where they are about to go.
  login_as_instead: ({ name }: Values<'name'>) => `您当前以 ${name} 登录。我们会先让您退出登录。`,
  login_as_yes: ({ name }: Values<'name'>) => `以 ${name} 登录`,
  login_as_no: '这不是我',
  login_other_email: '使用其他邮箱',
  login_username_title: '选择您的用户名',
  login_username_intro: '这是其他用户看到的名字。',
  login_invitation_unknown: '此邀请链接无效。您仍然可以注册，也可以向好友索取新链接。',
  login_invited_already: '您已有账户。如果是好友邀请您的，而且您还没有交易过，请在设置中输入对方的邀请码。',
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer} 邀请您加入 Vantorix。`,
  // Used when both the inviter and a reward are known; login_invited covers an inviter without an
  // amount, and login_referee_receive an amount without an inviter. The amount is inserted as
  // given, so it must already carry its currency: linh_92 and 5 USDT give “linh_92 邀请您加入
  // Vantorix。在这里交易，您可以得到 5 USDT”.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} 邀请您加入 Vantorix。在这里交易，您可以得到 ${amount}：账户注册好后，我们会告诉您怎样领取。`,
  login_invited_room: '如果对方的 KOVRA 挖矿房间还有空位，您可以加入。挖矿不花钱。',
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `您已获邀请：可以得到 ${amount}。账户注册好后，我们会告诉您怎样领取。`,
  login_create_account: '注册',
  login_referral_title: '谁邀请了您？',
  login_referral_intro: '您似乎是通过邀请链接来到这里的。请核对是谁发的，或不填名字继续。',
  login_referral_nobody: '没有人邀请我',
  account_username_is_required: '请输入用户名。',
  account_invalid_username: '请使用 3 至 20 个小写字母、数字或下划线，以字母开头。',
  account_policy_is_required: '请先同意条款，再注册。',
  account_referral_is_required: '请输入邀请码或用户名。',
  account_ready: '您的账户已就绪',
  account_ready_phone: '验证手机号后，您就可以充值和提现。只需一分钟。',
  account_ready_phone_coins: '提币需要验证手机号。只需一分钟。',
  account_phone_later: '以后再说',
  account_email: '邮箱',
  // Takes a node and returns an element, because the address is set in bold inside the sentence.
  // The result therefore can't be joined to a string or used where plain text is required, such as
  // an attribute.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      我们已把登录链接发到 <VText bold>{email}</VText>。请在此设备上打开邮件，点击链接。
    </VText>
  ),
  account_username_required: '请选择用户名来注册。',
  account_username_required_placeholder: '例如 linh_92',
  account_referrer_required_placeholder: '您好友的用户名',
  referrer: '邀请人',
  referral_code: '邀请码',
  referral_code_or_username: '邀请码或用户名',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      Vantorix 的
      <ExternalLink href="/policy-terms" target="_blank">
        服务条款
      </ExternalLink>
      和
      <ExternalLink href="/policy-privacy" target="_blank">
        隐私政策
      </ExternalLink>
      .
    </VText>
  ),
  // A whole sentence spoken by the user, whereas vantorix_term gives only the part naming the two
  // documents. JSX drops a line break next to a tag, so 的 and the link text join without a space,
  // as Chinese needs. The links open in a new tab, which leaves a half-filled form in place.
  vantorix_term_agreement: () => (
    <VText>
      我已阅读并同意 Vantorix 的
      <ExternalLink href="/policy-terms" target="_blank">
        服务条款
      </ExternalLink>
      和
      <ExternalLink href="/policy-privacy" target="_blank">
        隐私政策
      </ExternalLink>
      .
    </VText>
  ),
  // Says that the account is ready and then what is still needed for trading. Only the words
  // inside the tag can be clicked, so the link text has to name the action by itself.
  registration_complete_desc: () => (
    <VText>
      您的账户已就绪。要与他人交易，请<Link href="/kyc">完成身份认证</Link>。
    </VText>
  ),
  // Leaves out the news that the account is ready, so it suits a screen where a heading such as
  // account_ready already says it.
  register_complete_description: () => (
    <VText>
      要与他人交易，请花几分钟<ExternalLink href="/kyc">完成身份认证</ExternalLink>。
    </VText>
  ),
  // The quoted words stand for the button in the browser's own prompt, which the page can't word
  // itself. Keep them close to what a Chinese browser shows, or users won't find the button.
  click_to_launch_desktop_app: () => (
    <VText>
      浏览器询问时，请选择“<VText bold>打开 Vantorix Desktop</VText>”。
    </VText>
  ),
  login_launching_desktop: '正在启动 Vantorix Desktop',

  // Confirming an action with a code or a touch
  enter_authenticator_code: '身份验证器验证码',
  authenticator_code_placeholder: '请输入身份验证器中的 6 位验证码。',
  authenticator_code_invalid: '请输入全部 6 位数字。',
  action_denied: '我们已取消该操作。如果有他人进入了您的账户，请立即锁定账户。',
  trust_this_device: '信任此设备',
  trust_this_device_text:
    '之后在此设备上转出款项不需要验证码，直到您退出登录。最初 24 小时内，您不能提现或付款；在此期间卖出，只能用以前收到过买家付款的银行账户收款，且仍需验证码。',
  use_touch_id_enabled_device_to_confirm_action: '请在您使用指纹或面容的手机上确认。',
  confirm_on_touch_id_phone: '您无法在此确认。请在您使用指纹或面容的手机上重新开始。',
  confirm_it_is_you: '确认是您本人',
  confirm_code_mailed: '我们已把 6 位验证码发到您的邮箱。',
  confirm_mailed_code: '邮件中的验证码',
  confirm_by_touch_id: '请用指纹或面容确认。',
  confirm_coin_withdrawal: '确认您的提现',
  confirm_coin_gift: '确认您的礼物',
  confirm_fiat_withdrawal: '确认您的提现',
  confirm_payout_account: '确认您的新收款账户',
  confirm_api_key: '确认您的新 API 密钥',
  confirm_authorized_app: '确认此应用的访问权限',
  confirm_peer_certificate: '确认您信任该用户',
  confirm_offer: '确认您的广告',
  action_confirmation_not_found: '找不到此请求。它可能已过期。',
  confirm_take_back: '不转出',
  action_confirmation_over:
    '此请求在这个账户中不是待确认状态。您是在另一个账户中发起的吗？请登录那个账户。如果不是，则没有任何转出或更改，您可以重新开始。',
  action_verification_cancelled_successfully: '我们已取消此请求。如果有他人进入了您的账户，请立即锁定账户。',
  action_verification_not_cancelled: '此请求取消失败。请重新打开邮件中的链接。',
  action_verification_not_found_or_expired:
    '此请求已不再有效。如果不是您发起的，说明有他人进入过您的账户。请立即锁定账户。',

  // Settings
  settings_page_info: '管理您的账户、安全和通知。',
  setting_on: '已开启',
  setting_off: '已关闭',
  settings_section_account: '账户',
  settings_section_security: '安全',
  settings_section_other: '更多',
  settings_section_authenticator_auth: '身份验证器',
  settings_section_touch_id: '指纹或面容',
  settings_section_notifications: '通知',
  settings_section_profile: '个人资料',
  settings_section_other_blacklist: '已屏蔽的用户',
  settings_section_other_recent_used_ips: '最近登录',
  anti_phishing_code: '防钓鱼码',
  saved_addresses: '已保存的地址',
  vpn_access: 'VPN 访问',
  device_management: '设备',
  api_access: 'API 访问',
  deactivate_my_account: '锁定我的账户',
  close_my_account: '注销我的账户',

  // Authenticator app
  authenticator_off_text: '手机应用中的验证码能保护您的钱，即使有人进入您的邮箱也不怕。设置只需两分钟。',
  authenticator_on_text: '您的钱或币转给任何人之前，我们都会要求输入身份验证器中的验证码。在受信任的设备上，由您决定。',
  authenticator_is_on: '身份验证器已开启。',
  authenticator_is_off: '身份验证器已关闭。',
  authenticator_turn_off: '关闭',
  authenticator_leave_on: '保持开启',
  authenticator_mailed_guide: '我们还把 6 位验证码发到了您的邮箱，用来确认确实是您本人。',
  money_stops_then:
    '完成此步骤后 24 小时内，您不能提现或转出钱和币。在此期间卖出，只能用以前收到过买家付款的银行账户收款。',
  authenticator_turn_off_guide: '关闭后，只有邮箱保护您的账户。请输入身份验证器中的验证码来关闭。',
  authenticator_turn_off_guide_touch_id:
    '关闭后，您只能在录有您指纹或面容的手机上确认提现和其他更改。请输入身份验证器中的验证码来关闭。',
  scan_authenticator_qr_code_title: '把 Vantorix 添加到身份验证器',
  authenticator_key_guide:
    '身份验证器就在这部手机上，或者无法扫码？请把此密钥复制进去。我们只显示这一次，请勿告诉任何人。',
  authenticator_key: '密钥',
  authenticator_code_wrong: '验证码不正确。请输入身份验证器中最新的验证码。',
  download_authenticator_application_title: '下载身份验证器',
  // The break after 30 falls between two pieces of text, and JSX turns such a break into one
  // space, giving 每 30 秒. A break beside a tag would vanish instead, so take care when rewrapping
  // these lines.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>身份验证器</VText>每 30
      秒显示一个新验证码，所以别人只凭您的邮箱，无法拿走您的钱。已经有了？请进入下一步。
    </VText>
  ),
  scan_authenticator_qr_code_guide: () => (
    <VText>
      请用您的身份验证器<VText bold>扫描此二维码</VText>，添加 Vantorix。
    </VText>
  ),
  enter_authenticator_code_title: '输入验证码',
  // The length of 6 is also written into authenticator_code_placeholder and
  // authenticator_code_invalid; the three must agree, or users are told to type a code that the
  // form's own message contradicts.
  enter_authenticator_code_guide: () => (
    <VText>
      请<VText bold>输入 6 位数字</VText>，即身份验证器为 Vantorix 显示的验证码。
    </VText>
  ),
  settings_enable_authenticator_btn: '开启',
  turn_on_authenticator_warning: '目前只有邮箱保护您的账户。请同时开启身份验证器。',
  turn_on_now: '立即开启',
  enable_authenticator_now: '开启身份验证器',
  settings_profile_authenticator_action_verification_submitted:
    '我们收到了关闭身份验证器的申请，正在核实是否为您本人。如果不是您，请立即取消申请。',
  require_otp_on_trusted_device: '在受信任的设备上也要求验证码',
  require_otp_on_trusted_device_reason: '如果别人能使用您的电脑或手机，这样更安全。',
  require_otp_on_trusted_device_on: '开启后，在受信任的设备上提现、卖出和付款也需要验证码。',
  require_otp_on_trusted_device_off: '关闭后，在受信任的设备上提现、卖出和付款不需要验证码。',
  change_setting_delayed: '您之前对安全设置的更改仍在处理中。请等它完成后再试。',
  change_setting: '确认此更改',
  change_setting_success_notice: '您的更改已保存。',
  // Ends in a colon that announces conditions, so
  // settings_lost_authenticator_disable_authenticator_message_content has to be shown right after
  // it. The bold value is what the user copies by hand onto the paper, so it must appear exactly
  // as supplied.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      要关闭身份验证器，请手持证件和一张纸自拍，纸上手写 <VText bold>{handWrittenContent}</VText>
      。照片必须符合以下条件：
    </VText>
  ),
  // Same request without the identity document: the user holds only the paper. Apart from that the
  // two sentences match, so carry a change in one over to the other.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      要关闭身份验证器，请手持一张纸自拍，纸上手写 <VText bold>{handWrittenContent}</VText>。照片必须符合以下条件：
    </VText>
  ),
  // None of the four conditions mentions an identity document, which lets the same list follow
  // either form of the title. A condition about the document would be wrong for the form that
  // skips it.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>照片未经编辑。</Li>
        <Li>画面清晰，不模糊。</Li>
        <Li>拿着纸的手臂清晰可见。</Li>
        <Li>纸上的字是手写的。</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text: '用指纹或面容代替验证码，确认提现和其他更改。',
  touch_id_changed: '这部手机上的指纹或面容有变动，因此不再能替您确认。请在“设置”中，先关闭指纹或面容，再重新开启。',
  touch_id_is_on: '指纹或面容确认已开启。',
  touch_id_is_off: '指纹或面容确认已关闭。',
  touch_id_turn_off: '关闭指纹或面容',
  touch_id_turn_off_prompt: '关闭 Vantorix 的指纹或面容',
  touch_id_on_here: '您在这部手机上用指纹或面容确认提现和其他更改。',
  touch_id_on_elsewhere:
    '指纹或面容已开启，但此设备无法用它确认。手机丢了、换了，或者更改了指纹或面容？请在这里关闭，再在您使用的手机上重新开启。',
  touch_id_not_available: '此设备无法识别您的指纹或面容。如果设备有传感器，请先在设备设置中录入。',
  settings_profile_touch_id_enable: '开启指纹或面容',
  enable_2fa_to_use_touch_id_face_id: '要用指纹或面容确认，请先开启身份验证器。',
  enable_2fa: '开启身份验证器',
  use_google_authenticator_to_disable_touch_id: '请用身份验证器的验证码关闭指纹或面容。',
  submit_support_request: '请客服关闭',
  settings_lost_touch_id_step_title_verify_account: '确认是您本人',
  settings_lost_touch_id_step_title_removal_verification: '申请关闭',
  // Here the quotation marks are inside the bold part and no list is announced, so the sentence is
  // complete by itself.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      要关闭指纹或面容，请手持证件和一张纸自拍，纸上手写<VText bold>“{handWrittenContent}”</VText>
    </VText>
  ),
  // For users who need not show a document; otherwise it should read the same as the entry above.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      要关闭指纹或面容，请手持一张纸自拍，纸上手写<VText bold>“{handWrittenContent}”</VText>
    </VText>
  ),

  // Lost phones
  recovery_title: '手机丢了？',
  recovery_text:
    '我们会先核实是您本人，再关闭身份验证器。此后 24 小时内，您不能提现或转出钱和币。在此期间卖出，只能用以前收到过买家付款的银行账户收款。',
  recovery_start: '开始核实',
  recovery_verify_first: '请先完成身份认证。这样我们才能确定申请人是您。',
  recovery_verify_now: '认证我的身份',
  recovery_we_check: '我们核实',
  recovery_send: '提交申请',
  recovery_selfie_required: '请添加自拍照。',
  // The date is when the request came in, not when an answer is due. It must arrive already
  // formatted for Chinese readers, since a raw Date in a template turns into a long English
  // string.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `我们于 ${date} 收到此申请，正在核对自拍照，结果会发到您的邮箱。如果不是您申请的，请取消。`,
  recovery_cancel: '取消此申请',
  feedback_open: '告诉我们您的感受',
  feedback_title: '感觉怎么样？',
  feedback_easy: '又快又简单',
  feedback_slow: '花的时间太长',
  feedback_unclear: '我不知道该怎么做',
  feedback_other: '其他',
  feedback_comment: '我们应该改进什么？',
  feedback_comment_optional: '我们应该改进什么？（选填）',
  feedback_send: '发送',
  feedback_thanks: '谢谢您。我们会据此改进。',
  feedback_not_sent: '发送失败。请检查网络后重试。',

  // Codes that settings ask for
  setting_not_now: '暂不',
  setting_needs_authenticator: '此操作需要身份验证器的验证码。请先开启。',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: '您正在使用 VPN，但您的账户尚未允许 VPN 访问。',
  allow_access_from_any_ips: '允许任何 VPN',
  allow_access_from_these_ips: '只允许使用以下 IP 地址的 VPN',
  allowed_ips_example: '例如 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: '您的 VPN 设置已保存。',
  vpn_access_text: 'VPN 会隐藏您的位置，我们也看不到。只有您自己使用 VPN 时，才应允许。',
  vpn_access_allow: '允许通过 VPN 打开我的账户',
  recent_logins_text: '您的账户曾从这些 IP 地址打开。有不认识的？请让那台设备退出登录。',
  recent_logins_to_devices: '查看我的设备',
  trusted_devices: '受信任的设备',
  no_trusted_devices: '没有受信任的设备',
  trusted: '受信任',
  untrust: '取消信任',
  current_device: '此设备',
  devices_logged_out: '其他设备均已退出登录。',
  logout_others: '退出其他所有设备',
  logout_others_confirmation: '让此设备以外的所有设备退出登录？',
  login_history: '登录记录',
  logout_device_confirmation: '让下方设备退出登录？',
  untrust_device_confirmation: '取消信任下方设备？之后在该设备上需要重新输入验证码。',

  // Profile and codes
  updateSuccess: '您的个人资料已保存。',
  profile_name: '主页上的名字',
  profile_name_seen: '保存后，其他用户会在您的主页上看到。',
  profile_name_short: '请输入 2 个或更多字符。',
  profile_volume: '您的累计交易量',
  profile_volume_exact: '所有人可见',
  profile_volume_hidden: '仅自己可见',
  uploadDocuments: '上传您的证件',
  uploadOtherDocuments: '上传其他证件',
  referral_code_text: '是好友邀请您的吗？请输入对方的邀请码或用户名。如果在第一笔交易之后才输入，就没有奖励。',
  change_referral_code_success_notice: '您的邀请人已保存。如果您已经交易过，这次邀请没有奖励。',
  anti_phishing_text: '请设置一个只有您和我们知道的码。我们的每封邮件里都有它，方便您识别假邮件。',
  // Meant for when a code exists: an empty one would leave the label ending at its colon. With
  // abcd12 the line reads 您当前的码：abcd12, and that fits the 4 to 20 letters or digits asked for in
  // anti_phishing_form.
  anti_phishing_current: ({ code }: Values<'code'>) => `您当前的码：${code}`,
  anti_phishing_new: '新的码',
  anti_phishing_form: '请使用 4 至 20 个字母或数字。',
  change_anti_phishing_code_success_notice: '您的防钓鱼码已保存。我们的每封邮件里都会有它。',

  // Notifications
  notification_settings_text: '选择您不在 Vantorix 页面时要收到的通知。',
  notification_settings_trades: '交易有进展',
  notification_settings_messages: '有用户给我发消息',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `您的账户将于 ${time} 注销。这里还有钱或币？请保留账户，直到全部提现。`,
  cancel_close_account_request: '保留我的账户',
  close_account_text: '30 天后，我们会永久注销您的账户。在此之前，您可以改变主意。',
  close_account_before: '请先完成您的交易，并提现全部的钱和币。',
  close_account_question: '注销您的账户？',
  close_account_consequence:
    '您已经提现全部的钱和币了吗？申请注销后，您可能无法再提现。账户会在 30 天后注销，在此之前您可以改变主意。',
  close_account_reason: '您为什么决定注销？（选填）',
  deactivate_account_text:
    '手机丢了，或者有他人进入您的账户？请锁定账户。其他设备都会退出登录，在我们的客服解锁之前，没有人能交易或提现。',
  deactivate_account_question: '锁定您的账户？',
  deactivate_account_consequence:
    '只有我们的客服能解锁。如果您已为进行中的交易转出款项，请在锁定后打开那笔交易，告诉我们您已付款。',
  account_deactivated: '您的账户已锁定。没有人能交易或提现。要解锁，请联系客服。',
  deactivation_reason_for_leaving: '您为什么要锁定账户？',
  deactivation_reason_phone: '我的手机丢了',
  deactivation_reason_other: '其他',
  deactivation_reason_other_placeholder: '告诉我们发生了什么',

  // API keys and connected apps
  need_to_verify_for_using_api: '请完成身份认证，再使用 API。',
  // The space before the link is on the same line as the tag, so JSX keeps it; it separates 请阅读
  // from a link text that starts with Latin letters.
  not_generated_api_key_yet: () => (
    <VText>
      您还没有 API 密钥。创建之前，请阅读 <ExternalLink href="/policy-api">API 服务条款</ExternalLink>。
    </VText>
  ),
  api_keys_intro: '持有这些密钥的程序可以使用您的账户。请勿把密钥告诉任何人。',
  api_key_create: '创建 API 密钥',
  // Labels a key by its id, so id 7 gives 密钥 7. That label can be passed on as the name in
  // api_key_rename_one and api_key_revoke_question, which accept any text.
  api_key_name: ({ id }: Values<'id'>) => `密钥 ${id}`,
  // Needs both times. A key without a last use belongs to api_key_unused, because a missing value
  // in a template would print as the word undefined.
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `创建：${created} · 上次使用：${used}`,
  api_key_unused: ({ created }: Values<'created'>) => `创建：${created} · 尚未使用`,
  api_key_rename: '重命名',
  api_key_rename_one: ({ name }: Values<'name'>) => `重命名：${name}`,
  api_key_name_label: '名称',
  api_key_name_save: '保存',
  api_key_revoke: '撤销',
  // The quotation marks show where a freely chosen name begins and ends; with bot the question is
  // 撤销“bot”？. Since revoking can't be undone, the name must be that of the very key being revoked.
  api_key_revoke_question: ({ name }: Values<'name'>) => `撤销“${name}”？`,
  api_key_revoke_warning: '使用此密钥的程序会立即停止工作。此操作无法恢复。',
  // Shown with api_key_new_guide, which warns that the key is displayed once, so the two belong on
  // the same screen.
  api_key_new: ({ id }: Values<'id'>) => `密钥 ${id} 已就绪`,
  api_key_new_guide: '请现在复制，并妥善保管。我们只显示这一次，任何人拿到它都能使用您的账户。',
  api_key_secret: 'API 密钥',
  api_key_saved: '我已保存此密钥',
  api_proceed_verify: '有了 API 密钥，您自己的程序就能使用您的账户。所以我们需要先知道您是谁。',
  api_proceed_ready: '有了 API 密钥，您自己的程序就能使用您的账户。',
  app_authorization_remove_app_successfully: '该应用不能再访问您的账户。',
  app_authorization_access: '可以使用您账户的应用',
  app_authorization_none: '没有应用可以访问您的账户。API 密钥另有页面。',
  app_authorization_remove: '移除',
  // Asks about access that was already granted; app_authorize_title uses the same app name before
  // it is granted. Using one form of the name in both lets users recognise the app they allowed.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `移除 ${app} 的访问权限？`,
  app_authorization_remove_warning: '该应用将不能再使用您的账户。要重新连接，请从该应用开始。',
  app_authorize_title: ({ app }: Values<'app'>) => `${app} 想使用您的账户`,
  app_authorize_text: '如果允许，该应用可以使用您的账户，直到您在设置中移除它。只允许您信任的应用。',
  app_authorize_site: '应用的网站',
  app_authorize_user: '您在该应用的账户',
  app_authorize_back: '接下来前往',
  app_authorize_allow: '允许',
  app_authorize_refuse: '不允许',
  app_authorize_incomplete: '此链接不完整。请返回该应用，从那里重新开始。',

  // Terms and policies
  cano_title_root_terms_of_service: '服务条款',
  cano_title_root_privacy_policy: '隐私政策',
  cano_title_root_trading_policy: 'P2P 交易政策',
  cano_title_root_api_terms_of_service: 'API 条款',
  cano_title_root_aml: '反洗钱',
  version: ({ version }: Values<'version'>) => `版本 ${version}`,
  // The date sits between 自 and 起生效, so it has to be a bare date without words of its own such as
  // “from”.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `自 ${effectiveDate} 起生效`,
  // No spaces surround the slot because a country name in Chinese is expected: 日本 gives 在日本交易. The
  // caller has to pass the localised name; a country code would run straight into the characters.
  site_country_policy_title: ({ country }: Values<'country'>) => `在${country}交易`,
  site_country_policy_agree: '同意',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      正在前往评分页面。如果没有反应，请
      <Translator type="link" props={linkProps}>
        立即打开
      </Translator>
      。
    </Translator>
  ),
  sell_order_verified: '您的卖出订单已确认。',
};
