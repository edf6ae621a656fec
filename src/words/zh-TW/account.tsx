/*
 * Supplies the Traditional Chinese wording for logging in, signing up, confirming actions,
 * settings, API keys and policies as one lookup table keyed by message name. Plain sentences are
 * strings; wording that needs run-time values is a function that the caller runs with one object
 * of named values. Functions typed with Values build strings through template literals, while
 * those typed with Nodes, or those that need bold text, lists or links, return markup. The table
 * keeps no state and formats nothing: amounts, dates and names appear exactly as they are handed
 * in, so callers must prepare them first.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * The annotation ties this table to the type of the English one, which is imported as a type only
 * and so adds no English text at run time. Keys are the contract with the screens: translate the
 * values, but leave keys and placeholder names alone. A sentence may place its placeholders in a
 * different order from the English, because they are passed by name.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: '登入或註冊',
  login_intro: '我們會以電子郵件把連結寄給您。無需密碼。',
  login_send_link: '把登入連結寄到我的信箱',
  // The spaces around the placeholder set a Latin name apart from the Chinese text: a company of
  // Google gives "使用 Google 繼續".
  login_with_company: ({ company }: Values<'company'>) => `使用 ${company} 繼續`,
  login_google_needs_browser: '要使用 Google 繼續，請在瀏覽器中開啟此頁面。',
  login_promise: '與其他用戶買賣加密貨幣',
  login_promise_locked: '先鎖定幣',
  login_promise_locked_text: '交易進行期間，賣家無法動用這些幣。',
  login_promise_fees: '沒有隱藏費用',
  login_promise_fees_text: '確認之前，您能看到我們的所有手續費。',
  login_promise_support: '我們隨時幫助您',
  login_promise_support_text: '如果交易出了問題，我們的客服會查看雙方的證據並作出裁決。',
  login_check_email: '請查收郵件',
  login_link_sent: '我們已把登入連結寄給您。請開啟郵件，點選連結。',
  login_link_late: '可能需要一分鐘。還沒收到？請查看垃圾郵件匣。',
  login_link_private: '請勿分享此連結：它能開啟您的帳戶。我們絕不會向您索要。',
  login_send_again: '重新寄送郵件',
  login_link_sent_again: '我們又寄了一封郵件給您。請使用最新郵件中的連結，舊連結已失效。',
  // States who is logged in now. The entry after it offers to carry on as that same person, so
  // both need the same name.
  login_already: ({ name }: Values<'name'>) => `您目前以 ${name} 登入`,
  // Reads as a button label, so it has no full stop. With linh_92 it becomes "以 linh_92 繼續".
  login_stay: ({ name }: Values<'name'>) => `以 ${name} 繼續`,
  logout_question: '登出？',
  logout_question_text: '您開啟的連結會讓您登出。',
  logout_yes: '登出',
  logout_no: '保持登入',
  // Asks about the account the opened link belongs to, which need not be the one in use. The
  // full-width question mark is what separates this from the otherwise equal wording of
  // login_as_yes.
  login_as: ({ name }: Values<'name'>) => `以 ${name} 登入？`,
  login_as_text: '此連結不是在這裡申請的。如果這不是您自己的帳戶，請勿繼續。',
  // Here the name is the account currently logged in, not the one the link opens. Passing the
  // link's name would tell users they are about to be logged out of the wrong account.
  login_as_instead: ({ name }: Values<'name'>) => `您目前以 ${name} 登入。我們會先讓您登出。`,
  // Answers login_as, so it takes the same name as that question; login_as_no is the refusal
  // beside it.
  login_as_yes: ({ name }: Values<'name'>) => `以 ${name} 登入`,
  login_as_no: '這不是我',
  login_other_email: '使用其他電子郵件',
  login_username_title: '選擇您的使用者名稱',
  login_username_intro: '這是其他用戶看到的名字。',
  login_invitation_unknown: '此邀請連結無效。您仍然可以註冊，也可以向好友索取新連結。',
  login_invited_already: '您已有帳戶。如果是好友邀請您的，而且您還沒有交易過，請在設定中輸入對方的邀請碼。',
  // The form for an invitation with a known referrer but no reward to mention. When there is an
  // amount, login_invited_for carries the same opening sentence and adds the reward.
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer} 邀請您加入 Vantorix。`,
  // Needs both values, since neither has a fallback: a missing amount would be printed as
  // "undefined" in the middle of the promise. The amount must already include its currency,
  // because the sentence adds none.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} 邀請您加入 Vantorix。在這裡交易，您可以得到 ${amount}：帳戶註冊好後，我們會告訴您如何領取。`,
  login_invited_room: '如果對方的 KOVRA 挖礦房間還有空位，您可以加入。挖礦不花錢。',
  // Mentions the reward without naming the referrer, so it also works where only the amount is
  // known. The claiming instructions match those in login_invited_for and should change together
  // with them.
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `您已獲邀請：可以得到 ${amount}。帳戶註冊好後，我們會告訴您如何領取。`,
  login_create_account: '註冊',
  login_referral_title: '誰邀請了您？',
  login_referral_intro: '您似乎是透過邀請連結來到這裡的。請核對是誰發的，或不填名字繼續。',
  login_referral_nobody: '沒有人邀請我',
  account_username_is_required: '請輸入使用者名稱。',
  account_invalid_username: '請使用 3 至 20 個小寫字母、數字或底線，以字母開頭。',
  account_policy_is_required: '請先同意條款，再註冊。',
  account_referral_is_required: '請輸入邀請碼或使用者名稱。',
  account_ready: '您的帳戶已準備好',
  account_ready_phone: '驗證手機號碼後，您就可以儲值和提領。只需一分鐘。',
  account_ready_phone_coins: '提領加密貨幣需要驗證手機號碼。只需一分鐘。',
  account_phone_later: '以後再說',
  account_email: '電子郵件',
  // Takes a node rather than a string so that the address can sit in its own bold element inside
  // the sentence. The spaces next to the bold tag are on the same line as text, so JSX keeps them;
  // moving the tag to a new line would drop them.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      我們已把登入連結寄到 <VText bold>{email}</VText>。請在此裝置上開啟郵件，點選連結。
    </VText>
  ),
  account_username_required: '請選擇使用者名稱來註冊。',
  account_username_required_placeholder: '例如 linh_92',
  account_referrer_required_placeholder: '您好友的使用者名稱',
  referrer: '邀請人',
  referral_code: '邀請碼',
  referral_code_or_username: '邀請碼或使用者名稱',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      Vantorix 的
      <ExternalLink href="/policy-terms" target="_blank">
        服務條款
      </ExternalLink>
      和
      <ExternalLink href="/policy-privacy" target="_blank">
        隱私權政策
      </ExternalLink>
      。
    </VText>
  ),
  // A full sentence of consent, unlike vantorix_term, which holds only the ending and relies on
  // the screen for its beginning. JSX drops the line breaks around the links, so the parts join
  // without gaps as "Vantorix 的服務條款和隱私權政策。". Both entries point to the same two policy addresses,
  // so a changed path has to be updated in each.
  vantorix_term_agreement: () => (
    <VText>
      我已閱讀並同意 Vantorix 的
      <ExternalLink href="/policy-terms" target="_blank">
        服務條款
      </ExternalLink>
      和
      <ExternalLink href="/policy-privacy" target="_blank">
        隱私權政策
      </ExternalLink>
      。
    </VText>
  ),
  // Uses Link for the identity check, while the next entry reaches the same /kyc path through
  // ExternalLink. The two components are separate imports, so keep each one as it is when editing
  // the wording.
  registration_complete_desc: () => (
    <VText>
      您的帳戶已準備好。要與他人交易，請<Link href="/kyc">完成身分驗證</Link>。
    </VText>
  ),
  // The link covers only the words for completing the check; the full stop stays outside it. The
  // path is repeated from the entry above, so a moved page means changing both.
  register_complete_description: () => (
    <VText>
      要與他人交易，請花幾分鐘<ExternalLink href="/kyc">完成身分驗證</ExternalLink>。
    </VText>
  ),
  // The corner brackets stay outside the bold element, so only the words to look for in the
  // browser's question are emphasised.
  click_to_launch_desktop_app: () => (
    <VText>
      瀏覽器詢問時，請選擇「<VText bold>開啟 Vantorix Desktop</VText>」。
    </VText>
  ),
  login_launching_desktop: '正在啟動 Vantorix Desktop',

  // Confirming an action with a code or a touch
  enter_authenticator_code: '驗證器驗證碼',
  authenticator_code_placeholder: '請輸入驗證器中的 6 位驗證碼。',
  authenticator_code_invalid: '請輸入全部 6 位數字。',
  action_denied: '我們已取消該操作。如果有他人進入了您的帳戶，請立即鎖定帳戶。',
  trust_this_device: '信任此裝置',
  trust_this_device_text:
    '之後在此裝置上轉出款項不需要驗證碼，直到您登出。最初 24 小時內，您不能提領或付款；在此期間賣出，只能用以前收到過買家付款的銀行帳戶收款，且仍需驗證碼。',
  use_touch_id_enabled_device_to_confirm_action: '請在您使用指紋或臉部的手機上確認。',
  confirm_on_touch_id_phone: '您無法在此確認。請在您使用指紋或臉部的手機上重新開始。',
  confirm_it_is_you: '確認是您本人',
  confirm_code_mailed: '我們已把 6 位驗證碼寄到您的信箱。',
  confirm_mailed_code: '郵件中的驗證碼',
  confirm_by_touch_id: '請用指紋或臉部確認。',
  confirm_coin_withdrawal: '確認您的提領',
  confirm_coin_gift: '確認您的禮物',
  confirm_fiat_withdrawal: '確認您的提領',
  confirm_payout_account: '確認您的新收款帳戶',
  confirm_api_key: '確認您的新 API 金鑰',
  confirm_authorized_app: '確認此 App 的存取權限',
  confirm_peer_certificate: '確認您信任這位用戶',
  confirm_offer: '確認您的廣告',
  action_confirmation_not_found: '找不到此請求。它可能已過期。',
  confirm_take_back: '不轉出',
  action_confirmation_over:
    '這個帳戶裡沒有這項待確認的請求。是從另一個帳戶發起的嗎？請登入那個帳戶。如果不是，就表示沒有任何轉出或變更，您可以重新開始。',
  action_verification_cancelled_successfully: '我們已取消此請求。如果有他人進入了您的帳戶，請立即鎖定帳戶。',
  action_verification_not_cancelled: '此請求取消失敗。請重新開啟郵件中的連結。',
  action_verification_not_found_or_expired:
    '此請求已不再有效。如果不是您發起的，說明有他人進入過您的帳戶。請立即鎖定帳戶。',

  // Settings
  settings_page_info: '管理您的帳戶、安全和通知。',
  setting_on: '已開啟',
  setting_off: '已關閉',
  settings_section_account: '帳戶',
  settings_section_security: '安全性',
  settings_section_other: '更多',
  settings_section_authenticator_auth: '驗證器',
  settings_section_touch_id: '指紋或臉部',
  settings_section_notifications: '通知',
  settings_section_profile: '個人資料',
  settings_section_other_blacklist: '已封鎖的用戶',
  settings_section_other_recent_used_ips: '最近登入',
  anti_phishing_code: '防釣魚碼',
  saved_addresses: '已儲存的地址',
  vpn_access: 'VPN 存取',
  device_management: '裝置',
  api_access: 'API 存取',
  deactivate_my_account: '鎖定我的帳戶',
  close_my_account: '關閉我的帳戶',

  // Authenticator app
  authenticator_off_text: '手機 App 中的驗證碼能保護您的錢，即使有人進入您的電子郵件也不怕。設定只需兩分鐘。',
  authenticator_on_text: '您的錢或幣轉給任何人之前，我們都會要求輸入驗證器中的驗證碼。在受信任的裝置上，由您決定。',
  authenticator_is_on: '驗證器已開啟。',
  authenticator_is_off: '驗證器已關閉。',
  authenticator_turn_off: '關閉',
  authenticator_leave_on: '保持開啟',
  authenticator_mailed_guide: '我們還把 6 位驗證碼寄到了您的信箱，用來確認確實是您本人。',
  money_stops_then:
    '完成此步驟後 24 小時內，您不能提領或轉出錢和幣。在此期間賣出，只能用以前收到過買家付款的銀行帳戶收款。',
  authenticator_turn_off_guide: '關閉後，只有電子郵件保護您的帳戶。請輸入驗證器中的驗證碼來關閉。',
  authenticator_turn_off_guide_touch_id:
    '關閉後，您只能在錄有您指紋或臉部的手機上確認提領和其他變更。請輸入驗證器中的驗證碼來關閉。',
  scan_authenticator_qr_code_title: '把 Vantorix 新增到驗證器',
  authenticator_key_guide: '驗證器就在這部手機上，或者無法掃描？請把此金鑰複製進去。我們只顯示這一次，請勿告訴任何人。',
  authenticator_key: '金鑰',
  authenticator_code_wrong: '驗證碼不正確。請輸入驗證器中最新的驗證碼。',
  download_authenticator_application_title: '下載驗證器',
  // First of three guides, for downloading, scanning and entering a code, each paired with a plain
  // string title. The line break after "每 30" falls inside running text, where JSX turns it into a
  // single space, so the result reads "每 30 秒顯示". Joining those lines without a space would close
  // that gap.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>驗證器</VText>每 30
      秒顯示一個新驗證碼，所以別人只憑您的電子郵件，無法拿走您的錢。已經有了？請進入下一步。
    </VText>
  ),
  // Covers scanning only. Users who cannot scan are served by authenticator_key_guide, which tells
  // them to copy the key instead, so the two texts should keep describing the same step.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      請用您的驗證器<VText bold>掃描此 QR 碼</VText>，新增 Vantorix。
    </VText>
  ),
  enter_authenticator_code_title: '輸入驗證碼',
  // The length of six digits is also stated in authenticator_code_placeholder and
  // authenticator_code_invalid. All of them have to agree if the length ever changes.
  enter_authenticator_code_guide: () => (
    <VText>
      請<VText bold>輸入 6 位數字</VText>，即驗證器為 Vantorix 顯示的驗證碼。
    </VText>
  ),
  settings_enable_authenticator_btn: '開啟',
  turn_on_authenticator_warning: '目前只有電子郵件保護您的帳戶。請同時開啟驗證器。',
  turn_on_now: '立即開啟',
  enable_authenticator_now: '開啟驗證器',
  settings_profile_authenticator_action_verification_submitted:
    '我們收到了關閉驗證器的申請，正在確認是否為您本人。如果不是您，請立即取消申請。',
  require_otp_on_trusted_device: '在受信任的裝置上也要求驗證碼',
  require_otp_on_trusted_device_reason: '如果別人能使用您的電腦或手機，這樣更安全。',
  require_otp_on_trusted_device_on: '開啟後，在受信任的裝置上提領、賣出和付款也需要驗證碼。',
  require_otp_on_trusted_device_off: '關閉後，在受信任的裝置上提領、賣出和付款不需要驗證碼。',
  change_setting_delayed: '您之前對安全設定的變更仍在處理中。請等它完成後再試。',
  change_setting: '確認此變更',
  change_setting_success_notice: '您的變更已儲存。',
  // Used when the selfie must show an identity document as well as the paper. The function
  // receives the text to be written by hand and shows it in bold, unchanged, since the user has to
  // copy it exactly. It ends with a colon because the list of photo conditions is meant to follow.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      要關閉驗證器，請手持證件和一張紙自拍，紙上手寫 <VText bold>{handWrittenContent}</VText>。照片必須符合以下條件：
    </VText>
  ),
  // Same request without the identity document. Only the phrase about holding it differs from the
  // entry above, so edits to the rest belong in both.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      要關閉驗證器，請手持一張紙自拍，紙上手寫 <VText bold>{handWrittenContent}</VText>。照片必須符合以下條件：
    </VText>
  ),
  // Continues either of the two titles above. The conditions speak of the photo, the arm and the
  // paper but never of an identity document, which is why one list fits both cases. A condition
  // about the document would be wrong after the title that skips it.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>照片未經編輯。</Li>
        <Li>畫面清晰，不模糊。</Li>
        <Li>拿著紙的手臂清晰可見。</Li>
        <Li>紙上的字是手寫的。</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text: '用指紋或臉部代替驗證碼，確認提領和其他變更。',
  touch_id_changed: '這部手機上的指紋或臉部有變動，因此不再能替您確認。請在「設定」中，先關閉指紋或臉部，再重新開啟。',
  touch_id_is_on: '指紋或臉部確認已開啟。',
  touch_id_is_off: '指紋或臉部確認已關閉。',
  touch_id_turn_off: '關閉指紋或臉部',
  touch_id_turn_off_prompt: '關閉 Vantorix 的指紋或臉部',
  touch_id_on_here: '您在這部手機上用指紋或臉部確認提領和其他變更。',
  touch_id_on_elsewhere:
    '指紋或臉部已開啟，但此裝置無法用它確認。手機不見了、換了，或者變更了指紋或臉部？請在這裡關閉，再在您使用的手機上重新開啟。',
  touch_id_not_available: '此裝置無法辨識您的指紋或臉部。如果裝置有感應器，請先在裝置設定中設定。',
  settings_profile_touch_id_enable: '開啟指紋或臉部',
  enable_2fa_to_use_touch_id_face_id: '要用指紋或臉部確認，請先開啟驗證器。',
  enable_2fa: '開啟驗證器',
  use_google_authenticator_to_disable_touch_id: '請用驗證器的驗證碼關閉指紋或臉部。',
  submit_support_request: '請客服關閉',
  settings_lost_touch_id_step_title_verify_account: '確認是您本人',
  settings_lost_touch_id_step_title_removal_verification: '申請關閉',
  // Here the corner brackets are inside the bold element, around the handwritten text, unlike the
  // authenticator version, which has no brackets. There is no closing punctuation and no
  // announcement of photo conditions, so this text can stand by itself.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      要關閉指紋或臉部，請手持證件和一張紙自拍，紙上手寫<VText bold>「{handWrittenContent}」</VText>
    </VText>
  ),
  // The variant for a selfie with the paper alone. Choosing between this and the entry above is up
  // to the caller; nothing here checks whether a document is needed.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      要關閉指紋或臉部，請手持一張紙自拍，紙上手寫<VText bold>「{handWrittenContent}」</VText>
    </VText>
  ),

  // Lost phones
  recovery_title: '手機不見了？',
  recovery_text:
    '我們會先確認是您本人，再關閉驗證器。此後 24 小時內，您不能提領或轉出錢和幣。在此期間賣出，只能用以前收到過買家付款的銀行帳戶收款。',
  recovery_start: '開始確認',
  recovery_verify_first: '請先完成身分驗證。這樣我們才能確定申請人是您。',
  recovery_verify_now: '驗證我的身分',
  recovery_we_check: '我們確認',
  recovery_send: '送出申請',
  recovery_selfie_required: '請新增自拍照。',
  // The date is placed as given, between spaces, so it must already be formatted for Chinese
  // readers. The text says the result will be mailed and points to cancelling, which
  // recovery_cancel labels.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `我們於 ${date} 收到此申請，正在核對自拍照，結果會寄到您的信箱。如果不是您申請的，請取消。`,
  recovery_cancel: '取消此申請',
  feedback_open: '告訴我們您的感受',
  feedback_title: '感覺如何？',
  feedback_easy: '又快又簡單',
  feedback_slow: '花的時間太長',
  feedback_unclear: '我不知道該怎麼做',
  feedback_other: '其他',
  feedback_comment: '我們應該改進什麼？',
  feedback_comment_optional: '我們應該改進什麼？（選填）',
  feedback_send: '傳送',
  feedback_thanks: '謝謝您。我們會依此改進。',
  feedback_not_sent: '傳送失敗。請檢查網路後重試。',

  // Codes that settings ask for
  setting_not_now: '稍後再說',
  setting_needs_authenticator: '此操作需要驗證器的驗證碼。請先開啟。',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: '您正在使用 VPN，但您的帳戶尚未允許 VPN 存取。',
  allow_access_from_any_ips: '允許任何 VPN',
  allow_access_from_these_ips: '只允許使用以下 IP 位址的 VPN',
  allowed_ips_example: '例如 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: '您的 VPN 設定已儲存。',
  vpn_access_text: 'VPN 會隱藏您的位置，我們也看不到。只有您自己使用 VPN 時，才應允許。',
  vpn_access_allow: '允許透過 VPN 開啟我的帳戶',
  recent_logins_text: '您的帳戶曾從這些 IP 位址開啟。有不認識的？請讓那台裝置登出。',
  recent_logins_to_devices: '查看我的裝置',
  trusted_devices: '受信任的裝置',
  no_trusted_devices: '沒有受信任的裝置',
  trusted: '受信任',
  untrust: '取消信任',
  current_device: '此裝置',
  devices_logged_out: '其他裝置均已登出。',
  logout_others: '登出其他所有裝置',
  logout_others_confirmation: '讓此裝置以外的所有裝置登出？',
  login_history: '登入紀錄',
  logout_device_confirmation: '讓下方裝置登出？',
  untrust_device_confirmation: '取消信任下方裝置？之後在該裝置上需要重新輸入驗證碼。',

  // Profile and codes
  updateSuccess: '您的個人資料已儲存。',
  profile_name: '個人頁面上的名字',
  profile_name_seen: '儲存後，其他用戶會在您的個人頁面上看到。',
  profile_name_short: '請輸入 2 個或更多字元。',
  profile_volume: '您的累計交易量',
  profile_volume_exact: '所有人都看得到',
  profile_volume_hidden: '只有您看得到',
  uploadDocuments: '上傳您的證件',
  uploadOtherDocuments: '上傳其他證件',
  referral_code_text: '是好友邀請您的嗎？請輸入對方的邀請碼或使用者名稱。如果在第一筆交易之後才輸入，就沒有獎勵。',
  change_referral_code_success_notice: '您的邀請人已儲存。如果您已經交易過，這次邀請沒有獎勵。',
  anti_phishing_text: '請設定一個只有您和我們知道的代碼。我們的每封郵件裡都有它，方便您辨識假郵件。',
  // Shows the code after a full-width colon with nothing following it, so no punctuation can be
  // mistaken for part of the code.
  anti_phishing_current: ({ code }: Values<'code'>) => `您目前的代碼：${code}`,
  anti_phishing_new: '新的代碼',
  anti_phishing_form: '請使用 4 至 20 個字母或數字。',
  change_anti_phishing_code_success_notice: '您的防釣魚碼已儲存。我們的每封郵件裡都會有它。',

  // Notifications
  notification_settings_text: '選擇您不在 Vantorix 頁面時要收到的通知。',
  notification_settings_trades: '交易有進展',
  notification_settings_messages: '有用戶傳訊息給我',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `您的帳戶將於 ${time} 關閉。這裡還有錢或幣？請保留帳戶，直到全部提領。`,
  cancel_close_account_request: '保留我的帳戶',
  close_account_text: '30 天後，我們會永久關閉您的帳戶。在此之前，您可以改變主意。',
  close_account_before: '請先完成您的交易，並提領全部的錢和幣。',
  close_account_question: '關閉您的帳戶？',
  close_account_consequence:
    '您已經提領全部的錢和幣了嗎？申請關閉後，您可能無法再提領。帳戶會在 30 天後關閉，在此之前您可以改變主意。',
  close_account_reason: '您為什麼決定關閉？（選填）',
  deactivate_account_text:
    '手機不見了，或者有他人進入您的帳戶？請鎖定帳戶。其他裝置都會登出，在我們的客服解鎖之前，沒有人能交易或提領。',
  deactivate_account_question: '鎖定您的帳戶？',
  deactivate_account_consequence:
    '只有我們的客服能解鎖。如果您已為進行中的交易轉出款項，請在鎖定後開啟那筆交易，告訴我們您已付款。',
  account_deactivated: '您的帳戶已鎖定。沒有人能交易或提領。要解鎖，請聯絡客服。',
  deactivation_reason_for_leaving: '您為什麼要鎖定帳戶？',
  deactivation_reason_phone: '我的手機不見了',
  deactivation_reason_other: '其他',
  deactivation_reason_other_placeholder: '告訴我們發生了什麼',

  // API keys and connected apps
  need_to_verify_for_using_api: '請完成身分驗證，再使用 API。',
  // The space before the link is on the same line as the text and is therefore kept, separating
  // the Chinese verb from the Latin "API" that opens the link.
  not_generated_api_key_yet: () => (
    <VText>
      您還沒有 API 金鑰。建立之前，請閱讀 <ExternalLink href="/policy-api">API 服務條款</ExternalLink>。
    </VText>
  ),
  api_keys_intro: '持有這些金鑰的程式可以使用您的帳戶。請勿把金鑰告訴任何人。',
  api_key_create: '建立 API 金鑰',
  // Builds a label from the key's id: an id of 7 gives "金鑰 7". The rename and revoke texts take a
  // name instead, so a caller can pass them this label or a chosen name.
  api_key_name: ({ id }: Values<'id'>) => `金鑰 ${id}`,
  // For a key that has been used; both times must be ready to display. Created 昨天 and used 今天
  // gives "建立：昨天 · 上次使用：今天".
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `建立：${created} · 上次使用：${used}`,
  // Chosen when there is no last use. It leaves that value out entirely, because the entry above
  // would otherwise print an empty or undefined time.
  api_key_unused: ({ created }: Values<'created'>) => `建立：${created} · 尚未使用`,
  api_key_rename: '重新命名',
  // Puts the name last, after a colon, so a name of any length or script fits without altering the
  // sentence.
  api_key_rename_one: ({ name }: Values<'name'>) => `重新命名：${name}`,
  api_key_name_label: '名稱',
  api_key_name_save: '儲存',
  api_key_revoke: '撤銷',
  // The corner brackets mark where the name begins and ends, which matters when the name itself
  // contains spaces or ordinary words: "金鑰 7" gives "撤銷「金鑰 7」？".
  api_key_revoke_question: ({ name }: Values<'name'>) => `撤銷「${name}」？`,
  api_key_revoke_warning: '使用此金鑰的程式會立即停止運作。此操作無法復原。',
  // Takes the id like api_key_name, so the announcement and the default-style label both say "金鑰
  // 7" for the same key.
  api_key_new: ({ id }: Values<'id'>) => `金鑰 ${id} 已準備好`,
  api_key_new_guide: '請現在複製，並妥善保管。我們只顯示這一次，任何人拿到它都能使用您的帳戶。',
  api_key_secret: 'API 金鑰',
  api_key_saved: '我已儲存此金鑰',
  api_proceed_verify: '有了 API 金鑰，您自己的程式就能使用您的帳戶。所以我們需要先知道您是誰。',
  api_proceed_ready: '有了 API 金鑰，您自己的程式就能使用您的帳戶。',
  app_authorization_remove_app_successfully: '這個 App 不能再存取您的帳戶。',
  app_authorization_access: '可以使用您帳戶的 App',
  app_authorization_none: '沒有 App 可以存取您的帳戶。API 金鑰另有頁面。',
  app_authorization_remove: '移除',
  // Takes the app's display name, and should receive the same one as app_authorize_title so that
  // users recognise what they once allowed.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `移除 ${app} 的存取權限？`,
  app_authorization_remove_warning: '這個 App 將不能再使用您的帳戶。要重新連線，請從這個 App 開始。',
  // The app is the subject of the sentence, so an empty name would leave a request with nobody
  // making it.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} 想使用您的帳戶`,
  app_authorize_text: '如果允許，這個 App 可以使用您的帳戶，直到您在設定中移除它。只允許您信任的 App。',
  app_authorize_site: 'App 的網站',
  app_authorize_user: '您在這個 App 的帳戶',
  app_authorize_back: '接下來前往',
  app_authorize_allow: '允許',
  app_authorize_refuse: '不允許',
  app_authorize_incomplete: '此連結不完整。請返回這個 App，從那裡重新開始。',

  // Terms and policies
  cano_title_root_terms_of_service: '服務條款',
  cano_title_root_privacy_policy: '隱私權政策',
  cano_title_root_trading_policy: 'P2P 交易政策',
  cano_title_root_api_terms_of_service: 'API 條款',
  cano_title_root_aml: '洗錢防制',
  // The placeholder has the same name as its key without any clash, since an object key is not a
  // variable in scope.
  version: ({ version }: Values<'version'>) => `版本 ${version}`,
  // The date sits between "自" and "起生效", so pass the bare date; one that already carries either
  // word would repeat it.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `自 ${effectiveDate} 起生效`,
  // No spaces surround the country, unlike the other placeholders here, because a Chinese name
  // should run on: 台灣 gives "在台灣交易". A name in Latin letters would touch the characters on both
  // sides.
  site_country_policy_title: ({ country }: Values<'country'>) => `在${country}交易`,
  site_country_policy_agree: '同意',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      正在前往評分頁面。如果沒有反應，請
      <Translator type="link" props={linkProps}>
        立即開啟
      </Translator>
      。
    </Translator>
  ),
  sell_order_verified: '您的賣出訂單已確認。',
};
