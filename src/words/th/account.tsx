/*
 * Supplies the Thai wording for sign-in, account security, settings, API keys and policy screens
 * as one lookup object. An entry takes one of three forms: a plain string, a function that puts
 * named values into a string, or a function that returns markup when the wording needs bold text,
 * links or a list. The object holds no state and makes no choices, so the calling screen picks the
 * key, supplies the values and renders what comes back. The English table is imported as a type
 * alone, so it shapes the checking here without adding its text at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * Keys are the names that screens look up, so translate the values and leave the keys alone.
 * Several rules are spelled out in more than one string and have to change together: the 24-hour
 * stop on withdrawals appears under trusted devices, turning off the authenticator and lost
 * phones, and the 30-day wait appears twice under closing an account. Length limits such as 3 to
 * 20 characters for a username are just words here; nothing in this table enforces them.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: 'เข้าสู่ระบบหรือสร้างบัญชี',
  login_intro: 'เราจะส่งลิงก์ให้คุณทางอีเมล ไม่ต้องใช้รหัสผ่าน',
  login_send_link: 'ส่งลิงก์เข้าสู่ระบบทางอีเมล',
  // The name goes in exactly as passed, so 'Google' gives "ดำเนินการต่อด้วย Google". A template
  // prints undefined or null as that word, so callers need a real value for this and the other
  // string functions below.
  login_with_company: ({ company }: Values<'company'>) => `ดำเนินการต่อด้วย ${company}`,
  login_google_needs_browser: 'หากต้องการดำเนินการต่อด้วย Google ให้เปิดหน้านี้ในเบราว์เซอร์',
  login_promise: 'ซื้อขายเหรียญกับคนอื่น',
  login_promise_locked: 'ล็อกเหรียญไว้ก่อน',
  login_promise_locked_text: 'ระหว่างที่รายการซื้อขายเปิดอยู่ ผู้ขายแตะต้องเหรียญไม่ได้',
  login_promise_fees: 'ไม่มีค่าธรรมเนียมแอบแฝง',
  login_promise_fees_text: 'คุณเห็นค่าธรรมเนียมทั้งหมดของเราก่อนยืนยัน',
  login_promise_support: 'เราพร้อมช่วย',
  login_promise_support_text: 'ถ้ารายการมีปัญหา ทีมช่วยเหลือของเราจะดูหลักฐานจากทั้งสองฝ่ายแล้วตัดสิน',
  login_check_email: 'ตรวจอีเมลของคุณ',
  login_link_sent: 'เราส่งลิงก์เข้าสู่ระบบให้คุณแล้ว เปิดอีเมลแล้วกดลิงก์',
  login_link_late: 'อาจใช้เวลาสักครู่ ยังไม่ได้รับ? ดูในโฟลเดอร์สแปม',
  login_link_private: 'อย่าส่งต่อลิงก์นี้: ลิงก์นี้เปิดบัญชีของคุณได้ เราจะไม่ขอลิงก์นี้จากคุณเด็ดขาด',
  login_send_again: 'ส่งอีเมลอีกครั้ง',
  login_link_sent_again: 'เราส่งอีเมลให้คุณอีกฉบับแล้ว ใช้ลิงก์ในฉบับล่าสุด: ลิงก์เก่าใช้ไม่ได้แล้ว',
  // Here name is the account that is already open in this session. This line states the fact, and
  // the next one words the choice to carry on with that account.
  login_already: ({ name }: Values<'name'>) => `คุณเข้าสู่ระบบเป็น ${name}`,
  // Takes the same account name as the line above; passing two different names would make the
  // notice and the choice contradict each other.
  login_stay: ({ name }: Values<'name'>) => `ดำเนินการต่อเป็น ${name}`,
  logout_question: 'ออกจากระบบหรือไม่?',
  logout_question_text: 'คุณเปิดลิงก์ที่จะพาคุณออกจากระบบ',
  logout_yes: 'ออกจากระบบ',
  logout_no: 'อยู่ในระบบต่อ',
  // Asks before a login link takes effect, and name is the account the link would open. The text
  // that follows tells people to go on only if the account is their own, so the name has to be one
  // they can recognise.
  login_as: ({ name }: Values<'name'>) => `เข้าสู่ระบบเป็น ${name} หรือไม่?`,
  login_as_text: 'ไม่มีใครขอลิงก์นี้จากที่นี่ ดำเนินการต่อเมื่อนี่เป็นบัญชีของคุณเองเท่านั้น',
  // Here name is the account being left, not the one the link opens. With A signed in and a link
  // for B, this line takes A, while the question above and the button below take B. Swapping them
  // would tell the user that the wrong account is about to be logged out.
  login_as_instead: ({ name }: Values<'name'>) => `ตอนนี้คุณเข้าสู่ระบบเป็น ${name} เราจะพาคุณออกจากระบบของบัญชีนั้นก่อน`,
  // Repeats the name from the question, so the button itself says which account will be opened. It
  // takes the link's account, as login_as does.
  login_as_yes: ({ name }: Values<'name'>) => `เข้าสู่ระบบเป็น ${name}`,
  login_as_no: 'ไม่ใช่ฉัน',
  login_other_email: 'ใช้อีเมลอื่น',
  login_username_title: 'เลือกชื่อผู้ใช้ของคุณ',
  login_username_intro: 'ผู้ซื้อขายคนอื่นจะเห็นชื่อนี้',
  login_invitation_unknown: 'ลิงก์ชวนนี้ใช้ไม่ได้ คุณยังสร้างบัญชีได้เหมือนเดิม หรือขอลิงก์ใหม่จากเพื่อน',
  login_invited_already: 'คุณมีบัญชีอยู่แล้ว ถ้ามีเพื่อนชวนคุณมาและคุณยังไม่เคยซื้อขาย ให้กรอกรหัสผู้ชวนของเพื่อนในการตั้งค่า',
  // Covers an invitation where the inviter is known and no reward is mentioned. The next entry
  // adds an amount, and login_referee_receive has an amount but no inviter, so the caller chooses
  // by which values it holds.
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer} ชวนคุณมาใช้ Vantorix`,
  // Needs both values, which is why the type lists the two names as a union. The amount is
  // described as something the user can earn from trading here, with the steps explained once the
  // account is ready, so it must not be reworded as money already paid.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} ชวนคุณมาใช้ Vantorix คุณมีสิทธิ์ได้รับ ${amount} จากการซื้อขายที่นี่: เราจะบอกวิธีเมื่อบัญชีของคุณพร้อม`,
  login_invited_room: 'ถ้าห้องขุด KOVRA ของเพื่อนยังมีที่ว่าง คุณเข้าร่วมได้ การขุดไม่มีค่าใช้จ่าย',
  // Used when there is an amount but no name to show: it says "someone invited you" in place of
  // the inviter. As above, the user is told how to get the amount after the account is ready.
  login_referee_receive: ({ amount }: Values<'amount'>) => `มีคนชวนคุณมา: คุณมีสิทธิ์ได้รับ ${amount} เราจะบอกวิธีเมื่อบัญชีของคุณพร้อม`,
  login_create_account: 'สร้างบัญชี',
  login_referral_title: 'ใครชวนคุณมา?',
  login_referral_intro: 'ดูเหมือนคุณมาจากลิงก์ชวน ตรวจดูว่าใครส่งมา หรือดำเนินการต่อโดยไม่ใส่ชื่อ',
  login_referral_nobody: 'ไม่มีใครชวนฉัน',
  account_username_is_required: 'กรอกชื่อผู้ใช้',
  account_invalid_username: 'ใช้ตัวอักษรอังกฤษพิมพ์เล็ก ตัวเลข หรือขีดล่าง 3 ถึง 20 ตัว โดยขึ้นต้นด้วยตัวอักษร',
  account_policy_is_required: 'ยอมรับข้อกำหนดเพื่อสร้างบัญชีของคุณ',
  account_referral_is_required: 'กรอกรหัสผู้ชวนหรือชื่อผู้ใช้',
  account_ready: 'บัญชีของคุณพร้อมแล้ว',
  account_ready_phone: 'ยืนยันเบอร์โทรศัพท์ แล้วคุณจะฝากและถอนเงินได้ ใช้เวลาหนึ่งนาที',
  account_ready_phone_coins: 'คุณต้องยืนยันเบอร์โทรศัพท์ก่อนจึงจะถอนเหรียญได้ ใช้เวลาหนึ่งนาที',
  account_phone_later: 'ไว้ทีหลัง',
  account_email: 'อีเมล',
  // Takes a node and returns markup, because the email is set in bold in the middle of the
  // sentence. The result has to be rendered as an element and cannot serve as a placeholder or any
  // other plain string attribute. The spaces around the bold part are on the same source line, so
  // JSX keeps them.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      เราส่งลิงก์เข้าสู่ระบบไปที่ <VText bold>{email}</VText> แล้ว เปิดอีเมลบนอุปกรณ์นี้แล้วกดลิงก์
    </VText>
  ),
  account_username_required: 'เลือกชื่อผู้ใช้เพื่อสร้างบัญชีของคุณ',
  account_username_required_placeholder: 'เช่น linh_92',
  account_referrer_required_placeholder: 'ชื่อผู้ใช้ของเพื่อน',
  referrer: 'ผู้ชวน',
  referral_code: 'รหัสผู้ชวน',
  referral_code_or_username: 'รหัสผู้ชวนหรือชื่อผู้ใช้',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      Vantorix:{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        ข้อกำหนดการให้บริการ
      </ExternalLink>{' '}
      และ{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        นโยบายความเป็นส่วนตัว
      </ExternalLink>
      .
    </VText>
  ),
  vantorix_term_agreement: () => (
    <VText>
      ฉันอ่านแล้วและยอมรับ{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        ข้อกำหนดการให้บริการของ Vantorix
      </ExternalLink>{' '}
      และ{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        นโยบายความเป็นส่วนตัว
      </ExternalLink>
      .
    </VText>
  ),
  // Says that the account is ready and then gives the condition for trading with other people,
  // which is identity verification at /kyc. It takes no values but is still a function, so the
  // markup is built when a screen calls it and not when the table loads.
  registration_complete_desc: () => (
    <VText>
      บัญชีของคุณพร้อมแล้ว หากต้องการซื้อขายกับคนอื่น ให้ <Link href="/kyc">ยืนยันตัวตน</Link>.
    </VText>
  ),
  // Gives just the verification step and a rough time for it, without saying that the account is
  // ready. It points to the same /kyc path as the entry above, so a change of route has to be made
  // in both.
  register_complete_description: () => (
    <VText>
      หากต้องการซื้อขายกับคนอื่น ใช้เวลาไม่กี่นาทีเพื่อ <ExternalLink href="/kyc">ยืนยันตัวตน</ExternalLink>
    </VText>
  ),
  // The bold words stand for the choice in the browser's own prompt, which this page does not
  // draw. They help the user only as long as they match what that prompt offers.
  click_to_launch_desktop_app: () => (
    <VText>
      เมื่อเบราว์เซอร์ถาม ให้เลือก <VText bold>เปิด Vantorix Desktop</VText>
    </VText>
  ),
  login_launching_desktop: 'กำลังเปิด Vantorix Desktop',

  // Confirming an action with a code or a touch
  enter_authenticator_code: 'รหัสจากแอป Authenticator',
  authenticator_code_placeholder: 'กรอกรหัส 6 หลักจากแอป Authenticator ของคุณ',
  authenticator_code_invalid: 'กรอกให้ครบ 6 หลัก',
  action_denied: 'เรายกเลิกให้แล้ว ถ้ามีคนอื่นอยู่ในบัญชีของคุณ ให้ล็อกบัญชีเดี๋ยวนี้',
  trust_this_device: 'ไว้วางใจอุปกรณ์นี้',
  trust_this_device_text:
    'จากนั้นเงินจะออกจากอุปกรณ์นี้ได้โดยไม่ต้องใช้รหัส จนกว่าคุณจะออกจากระบบ ใน 24 ชั่วโมงแรก คุณยังถอนหรือจ่ายเงินไม่ได้ และจะขายได้เฉพาะเมื่อรับเงินเข้าบัญชีธนาคารที่เคยรับเงินจากผู้ซื้อ โดยยังต้องใช้รหัส',
  use_touch_id_enabled_device_to_confirm_action: 'ยืนยันบนโทรศัพท์ที่คุณใช้ลายนิ้วมือหรือใบหน้า',
  confirm_on_touch_id_phone: 'คุณยืนยันที่นี่ไม่ได้ ให้เริ่มใหม่บนโทรศัพท์ที่คุณใช้ลายนิ้วมือหรือใบหน้า',
  confirm_it_is_you: 'ยืนยันว่าเป็นคุณ',
  confirm_code_mailed: 'เราส่งรหัส 6 หลักให้คุณทางอีเมลแล้ว',
  confirm_mailed_code: 'รหัสจากอีเมลของเรา',
  confirm_by_touch_id: 'ยืนยันด้วยลายนิ้วมือหรือใบหน้าของคุณ',
  confirm_coin_withdrawal: 'ยืนยันการถอนของคุณ',
  confirm_coin_gift: 'ยืนยันของขวัญของคุณ',
  confirm_fiat_withdrawal: 'ยืนยันการถอนของคุณ',
  confirm_payout_account: 'ยืนยันบัญชีรับเงินใหม่ของคุณ',
  confirm_api_key: 'ยืนยันคีย์ API ใหม่ของคุณ',
  confirm_authorized_app: 'ยืนยันการเข้าถึงของแอปนี้',
  confirm_peer_certificate: 'ยืนยันว่าคุณไว้วางใจผู้ซื้อขายรายนี้',
  confirm_offer: 'ยืนยันประกาศของคุณ',
  action_confirmation_not_found: 'ไม่พบคำขอนี้ อาจหมดอายุแล้ว',
  confirm_take_back: 'ไม่ส่งแล้ว',
  action_confirmation_over:
    'คำขอนี้ไม่ได้เปิดอยู่ในบัญชีนี้ คุณเริ่มจากอีกบัญชีหรือเปล่า? ถ้าใช่ ให้เข้าสู่ระบบบัญชีนั้น แต่ถ้าไม่ใช่ ไม่มีอะไรถูกส่งหรือเปลี่ยนแปลง และคุณเริ่มใหม่ได้',
  action_verification_cancelled_successfully: 'เรายกเลิกคำขอนี้แล้ว ถ้ามีคนอื่นอยู่ในบัญชีของคุณ ให้ล็อกบัญชีเดี๋ยวนี้',
  action_verification_not_cancelled: 'ยกเลิกคำขอนี้ไม่สำเร็จ กรุณาเปิดลิงก์ในอีเมลของเราอีกครั้ง',
  action_verification_not_found_or_expired: 'คำขอนี้ไม่ได้เปิดอยู่แล้ว ถ้าไม่ใช่คำขอของคุณ แปลว่ามีคนอื่นเข้าบัญชีของคุณ ให้ล็อกบัญชีเดี๋ยวนี้',

  // Settings
  settings_page_info: 'จัดการบัญชี ความปลอดภัย และการแจ้งเตือนของคุณ',
  setting_on: 'เปิด',
  setting_off: 'ปิด',
  settings_section_account: 'บัญชี',
  settings_section_security: 'ความปลอดภัย',
  settings_section_other: 'เพิ่มเติม',
  settings_section_authenticator_auth: 'แอป Authenticator',
  settings_section_touch_id: 'ลายนิ้วมือหรือใบหน้า',
  settings_section_notifications: 'การแจ้งเตือน',
  settings_section_profile: 'โปรไฟล์',
  settings_section_other_blacklist: 'ผู้ซื้อขายที่บล็อกไว้',
  settings_section_other_recent_used_ips: 'การเข้าสู่ระบบล่าสุด',
  anti_phishing_code: 'รหัสป้องกันอีเมลปลอม',
  saved_addresses: 'ที่อยู่ที่บันทึกไว้',
  vpn_access: 'การเข้าผ่าน VPN',
  device_management: 'อุปกรณ์',
  api_access: 'การเข้าถึงผ่าน API',
  deactivate_my_account: 'ล็อกบัญชีของฉัน',
  close_my_account: 'ปิดบัญชีของฉัน',

  // Authenticator app
  authenticator_off_text: 'รหัสจากแอปบนโทรศัพท์ช่วยปกป้องเงินของคุณ แม้มีคนเข้าอีเมลของคุณได้ ใช้เวลาสองนาที',
  authenticator_on_text:
    'ก่อนที่เงินหรือเหรียญของคุณจะไปถึงคนอื่น เราจะขอรหัสจากแอป Authenticator ของคุณ สำหรับอุปกรณ์ที่ไว้วางใจ คุณเลือกได้',
  authenticator_is_on: 'แอป Authenticator เปิดใช้อยู่',
  authenticator_is_off: 'แอป Authenticator ปิดอยู่',
  authenticator_turn_off: 'ปิดใช้',
  authenticator_leave_on: 'เปิดไว้ต่อ',
  authenticator_mailed_guide: 'เราส่งรหัส 6 หลักให้คุณทางอีเมลด้วย เพื่อให้แน่ใจว่าเป็นคุณจริงๆ',
  money_stops_then:
    'หลังขั้นตอนนี้ คุณจะถอนหรือส่งเงินและเหรียญไม่ได้เป็นเวลา 24 ชั่วโมง และจะขายได้เฉพาะเมื่อรับเงินเข้าบัญชีธนาคารที่เคยรับเงินจากผู้ซื้อ',
  authenticator_turn_off_guide: 'หลังจากนี้จะมีแค่อีเมลที่ปกป้องบัญชีของคุณ กรอกรหัสจากแอป Authenticator เพื่อปิดใช้',
  authenticator_turn_off_guide_touch_id:
    'หลังจากนี้ คุณจะยืนยันการถอนและการเปลี่ยนแปลงอื่นได้เฉพาะบนโทรศัพท์ที่จำลายนิ้วมือหรือใบหน้าของคุณ กรอกรหัสจากแอป Authenticator เพื่อปิดใช้',
  scan_authenticator_qr_code_title: 'เพิ่ม Vantorix ในแอป',
  authenticator_key_guide: 'แอปอยู่บนโทรศัพท์เครื่องนี้ หรือสแกนไม่ได้? คัดลอกคีย์นี้ไปใส่ในแอป เราแสดงคีย์แค่ตอนนี้ อย่าให้ใครเห็น',
  authenticator_key: 'คีย์',
  authenticator_code_wrong: 'รหัสนี้ไม่ถูกต้อง กรอกรหัสล่าสุดจากแอป Authenticator ของคุณ',
  download_authenticator_application_title: 'ติดตั้งแอป Authenticator',
  // First of three setup steps: install the app, scan the QR code, enter a code. The 30 seconds is
  // the usual lifetime of a time-based one-time code. The sentence runs over two source lines, and
  // JSX joins them with a single space, so the wrap does not show. People who already have an app
  // are sent straight to the next step.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>แอป Authenticator</VText> แสดงรหัสใหม่ทุก 30 วินาที คนที่มีแค่อีเมลของคุณจึงเอาเงินของคุณไปไม่ได้ มีแอปอยู่แล้ว?
      ไปขั้นตอนถัดไปได้เลย
    </VText>
  ),
  // Second setup step. It assumes the screen with the QR code can be scanned from another device;
  // authenticator_key_guide covers the case where the app is on this same phone, by having the
  // user copy the key instead.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      <VText bold>สแกน QR นี้</VText> ด้วยแอป Authenticator ของคุณเพื่อเพิ่ม Vantorix
    </VText>
  ),
  enter_authenticator_code_title: 'กรอกรหัส',
  // Last setup step, where a code from the app is entered. The six digits are also stated in
  // authenticator_code_placeholder and authenticator_code_invalid, so a different code length
  // would mean changing all three.
  enter_authenticator_code_guide: () => (
    <VText>
      <VText bold>กรอกรหัส 6 หลัก</VText> ที่แอป Authenticator แสดงสำหรับ Vantorix
    </VText>
  ),
  settings_enable_authenticator_btn: 'เปิดใช้',
  turn_on_authenticator_warning: 'ตอนนี้มีแค่อีเมลที่ปกป้องบัญชีของคุณ เปิดใช้แอป Authenticator ด้วย',
  turn_on_now: 'เปิดใช้เลย',
  enable_authenticator_now: 'เปิดใช้แอป Authenticator',
  settings_profile_authenticator_action_verification_submitted:
    'มีคำขอให้ปิดแอป Authenticator ของคุณ เรากำลังตรวจสอบว่าเป็นคุณหรือไม่ ถ้าไม่ใช่คุณ ให้ยกเลิกคำขอเดี๋ยวนี้',
  require_otp_on_trusted_device: 'ขอรหัสบนอุปกรณ์ที่ไว้วางใจด้วย',
  require_otp_on_trusted_device_reason: 'ปลอดภัยกว่าเมื่อคนอื่นใช้คอมพิวเตอร์หรือโทรศัพท์ของคุณได้',
  require_otp_on_trusted_device_on: 'เมื่อเปิดแล้ว การถอน ขาย และจ่ายเงินบนอุปกรณ์ที่ไว้วางใจจะต้องใช้รหัสด้วย',
  require_otp_on_trusted_device_off: 'เมื่อปิดแล้ว การถอน ขาย และจ่ายเงินบนอุปกรณ์ที่ไว้วางใจจะไม่ต้องใช้รหัส',
  change_setting_delayed: 'การเปลี่ยนการตั้งค่าความปลอดภัยครั้งก่อนยังไม่เสร็จ กรุณาลองอีกครั้งเมื่อเสร็จแล้ว',
  change_setting: 'ยืนยันการเปลี่ยนแปลงนี้',
  change_setting_success_notice: 'บันทึกการเปลี่ยนแปลงของคุณแล้ว',
  // The user has to copy handWrittenContent by hand onto paper and hold it up with an ID card, so
  // the phrase must reach the screen unchanged. It is bold to set it apart from the instructions,
  // since Thai is written without spaces between words and the next word follows directly. The
  // text ends with a colon because the list of photo conditions is meant to come right after it.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      หากต้องการปิดแอป Authenticator ให้ถ่ายเซลฟี่โดยถือบัตรประจำตัวและกระดาษที่คุณเขียนข้อความ{' '}
      <VText bold>{handWrittenContent}</VText>ด้วยลายมือของคุณ รูปต้องเป็นไปตามเงื่อนไขเหล่านี้:
    </VText>
  ),
  // The same request without the ID card: the selfie shows just the handwritten paper. Choose this
  // one when no card is to be held, or the user is asked for something that does not apply. The
  // line break after the bold phrase adds no space, so it reads the same as in the version above.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      หากต้องการปิดแอป Authenticator ให้ถ่ายเซลฟี่โดยถือกระดาษที่คุณเขียนข้อความ <VText bold>{handWrittenContent}</VText>
      ด้วยลายมือของคุณ รูปต้องเป็นไปตามเงื่อนไขเหล่านี้:
    </VText>
  ),
  // Completes either of the two messages above, which both end with a colon. The four conditions
  // are about the picture, the arm and the paper and do not mention the ID card, so the one list
  // fits both versions. A condition that applies to the card alone would break that.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>ไม่ผ่านการตัดต่อ</Li>
        <Li>คมชัด ไม่เบลอ</Li>
        <Li>เห็นแขนที่ถือกระดาษชัดเจน</Li>
        <Li>ข้อความบนกระดาษเขียนด้วยมือ</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text: 'ยืนยันการถอนและการเปลี่ยนแปลงอื่นด้วยลายนิ้วมือหรือใบหน้าแทนรหัส',
  touch_id_changed:
    'ลายนิ้วมือหรือใบหน้าบนโทรศัพท์เครื่องนี้เปลี่ยนไป เครื่องนี้จึงยืนยันแทนคุณไม่ได้แล้ว ในการตั้งค่า ให้ปิดลายนิ้วมือหรือใบหน้า แล้วเปิดใหม่',
  touch_id_is_on: 'การยืนยันด้วยลายนิ้วมือหรือใบหน้าเปิดใช้อยู่',
  touch_id_is_off: 'การยืนยันด้วยลายนิ้วมือหรือใบหน้าปิดอยู่',
  touch_id_turn_off: 'ปิดลายนิ้วมือหรือใบหน้า',
  touch_id_turn_off_prompt: 'ปิดลายนิ้วมือหรือใบหน้าสำหรับ Vantorix',
  touch_id_on_here: 'คุณยืนยันการถอนและการเปลี่ยนแปลงอื่นด้วยลายนิ้วมือหรือใบหน้าบนโทรศัพท์เครื่องนี้',
  touch_id_on_elsewhere:
    'ลายนิ้วมือหรือใบหน้าเปิดใช้อยู่ แต่อุปกรณ์นี้ใช้ยืนยันไม่ได้ โทรศัพท์หาย เปลี่ยนลายนิ้วมือหรือใบหน้า หรือเปลี่ยนเครื่องใหม่? ให้ปิดที่นี่ แล้วเปิดใหม่บนโทรศัพท์ที่คุณใช้',
  touch_id_not_available: 'อุปกรณ์นี้ตรวจลายนิ้วมือหรือใบหน้าของคุณไม่ได้ ถ้ามีเซ็นเซอร์ ให้ตั้งค่าในการตั้งค่าของอุปกรณ์ก่อน',
  settings_profile_touch_id_enable: 'เปิดใช้ลายนิ้วมือหรือใบหน้า',
  enable_2fa_to_use_touch_id_face_id: 'หากต้องการยืนยันด้วยลายนิ้วมือหรือใบหน้า ให้เปิดใช้แอป Authenticator ก่อน',
  enable_2fa: 'เปิดใช้แอป Authenticator',
  use_google_authenticator_to_disable_touch_id: 'ปิดลายนิ้วมือหรือใบหน้าด้วยรหัสจากแอป Authenticator ของคุณ',
  submit_support_request: 'ขอให้ทีมช่วยเหลือปิดให้',
  settings_lost_touch_id_step_title_verify_account: 'ยืนยันว่าเป็นคุณ',
  settings_lost_touch_id_step_title_removal_verification: 'คำขอให้ปิด',
  // Counterpart for turning off fingerprint or face confirmation, with the ID card in the photo.
  // The phrase closes the sentence and stands in quotes that show where it begins and ends; the
  // quotes are inside the bold part. There is no colon here, so the text stands without a list
  // after it.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      หากต้องการปิดลายนิ้วมือหรือใบหน้า ให้ถ่ายเซลฟี่โดยถือบัตรประจำตัวและกระดาษที่คุณเขียนด้วยมือว่า{' '}
      <VText bold>'{handWrittenContent}'</VText>
    </VText>
  ),
  // The version without the ID card. The quotes are outside the bold part here, so just the phrase
  // itself is bold. For a phrase X both versions read 'X', and they differ in weight alone.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      หากต้องการปิดลายนิ้วมือหรือใบหน้า ให้ถ่ายเซลฟี่โดยถือกระดาษที่คุณเขียนด้วยมือว่า '<VText bold>{handWrittenContent}</VText>'
    </VText>
  ),

  // Lost phones
  recovery_title: 'โทรศัพท์หาย?',
  recovery_text:
    'เราตรวจสอบว่าเป็นคุณ แล้วปิดแอป Authenticator ให้ หลังจากนั้นคุณจะถอนหรือส่งเงินและเหรียญไม่ได้เป็นเวลา 24 ชั่วโมง และจะขายได้เฉพาะเมื่อรับเงินเข้าบัญชีธนาคารที่เคยรับเงินจากผู้ซื้อ',
  recovery_start: 'เริ่มการตรวจสอบ',
  recovery_verify_first: 'ยืนยันตัวตนก่อน เราจึงจะมั่นใจได้ว่าคุณเป็นคนขอ',
  recovery_verify_now: 'ยืนยันตัวตน',
  recovery_we_check: 'เราตรวจสอบ',
  recovery_send: 'ส่งคำขอ',
  recovery_selfie_required: 'เพิ่มเซลฟี่ของคุณ',
  // Shown while a recovery request is open. The date is printed as given, so it has to be
  // formatted for Thai readers before the call. The text also tells anyone who did not make the
  // request to cancel it, so it belongs next to the recovery_cancel action.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `เราได้รับคำขอนี้เมื่อ ${date} เรากำลังตรวจเซลฟี่และจะแจ้งผลทางอีเมล ถ้าไม่ใช่คุณ ให้ยกเลิกคำขอ`,
  recovery_cancel: 'ยกเลิกคำขอนี้',
  feedback_open: 'บอกเราว่าเป็นอย่างไร',
  feedback_title: 'เป็นอย่างไรบ้าง?',
  feedback_easy: 'เร็วและง่าย',
  feedback_slow: 'ใช้เวลานานเกินไป',
  feedback_unclear: 'ฉันไม่รู้ว่าต้องทำอะไร',
  feedback_other: 'อย่างอื่น',
  feedback_comment: 'เราควรปรับปรุงอะไร?',
  feedback_comment_optional: 'เราควรปรับปรุงอะไร? (ไม่บังคับ)',
  feedback_send: 'ส่ง',
  feedback_thanks: 'ขอบคุณ เราจะนำไปปรับปรุงให้ดีขึ้น',
  feedback_not_sent: 'ส่งไม่สำเร็จ กรุณาตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',

  // Codes that settings ask for
  setting_not_now: 'ไว้ทีหลัง',
  setting_needs_authenticator: 'ต้องใช้รหัสจากแอป Authenticator กรุณาเปิดใช้ก่อน',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: 'คุณกำลังใช้ VPN แต่บัญชีของคุณยังไม่อนุญาตให้เข้าผ่าน VPN',
  allow_access_from_any_ips: 'อนุญาต VPN ทุกตัว',
  allow_access_from_these_ips: 'อนุญาตเฉพาะ VPN ที่มีที่อยู่ IP เหล่านี้',
  allowed_ips_example: 'เช่น 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: 'บันทึกการตั้งค่า VPN ของคุณแล้ว',
  vpn_access_text: 'VPN ซ่อนว่าคุณอยู่ที่ไหน แม้แต่เราก็ไม่เห็น อนุญาตเมื่อคุณใช้ VPN เองเท่านั้น',
  vpn_access_allow: 'เปิดบัญชีของฉันผ่าน VPN ได้',
  recent_logins_text: 'มีการเปิดบัญชีของคุณจากที่อยู่ IP เหล่านี้ มีที่ไม่รู้จัก? ให้ออกจากระบบบนอุปกรณ์นั้น',
  recent_logins_to_devices: 'ดูอุปกรณ์ของฉัน',
  trusted_devices: 'อุปกรณ์ที่ไว้วางใจ',
  no_trusted_devices: 'ไม่มีอุปกรณ์ที่ไว้วางใจ',
  trusted: 'ไว้วางใจ',
  untrust: 'เลิกไว้วางใจ',
  current_device: 'อุปกรณ์นี้',
  devices_logged_out: 'อุปกรณ์อื่นทั้งหมดออกจากระบบแล้ว',
  logout_others: 'ออกจากระบบบนอุปกรณ์อื่นทั้งหมด',
  logout_others_confirmation: 'ออกจากระบบบนทุกอุปกรณ์ยกเว้นเครื่องนี้หรือไม่?',
  login_history: 'ประวัติการเข้าสู่ระบบ',
  logout_device_confirmation: 'ออกจากระบบบนอุปกรณ์ด้านล่างหรือไม่?',
  untrust_device_confirmation: 'เลิกไว้วางใจอุปกรณ์ด้านล่างหรือไม่? คุณจะต้องกรอกรหัสบนอุปกรณ์นั้นอีก',

  // Profile and codes
  updateSuccess: 'บันทึกโปรไฟล์ของคุณแล้ว',
  profile_name: 'ชื่อบนโปรไฟล์ของคุณ',
  profile_name_seen: 'ผู้ซื้อขายคนอื่นจะเห็นบนโปรไฟล์ของคุณเมื่อคุณบันทึกแล้ว',
  profile_name_short: 'กรอก 2 ตัวอักษรขึ้นไป',
  profile_volume: 'มูลค่าที่คุณซื้อขายไปแล้ว',
  profile_volume_exact: 'ทุกคนเห็นได้',
  profile_volume_hidden: 'เห็นได้เฉพาะคุณ',
  uploadDocuments: 'อัปโหลดเอกสารของคุณ',
  uploadOtherDocuments: 'อัปโหลดเอกสารอื่น',
  referral_code_text: 'มีเพื่อนชวนคุณมาหรือเปล่า? กรอกรหัสผู้ชวนหรือชื่อผู้ใช้ของเพื่อน ถ้ากรอกหลังซื้อขายครั้งแรก จะไม่ได้รางวัล',
  change_referral_code_success_notice: 'บันทึกแล้วว่าใครชวนคุณมา ถ้าคุณเคยซื้อขายแล้ว จะไม่ได้รางวัลจากการชวนนี้',
  anti_phishing_text: 'เลือกรหัสที่มีแค่คุณกับเรารู้ รหัสนี้อยู่ในอีเมลทุกฉบับจากเรา คุณจึงแยกอีเมลจริงออกจากอีเมลปลอมได้',
  // Meant for an account that already has a code: an empty value would leave the line ending at
  // the colon. The code is shown in full so the user can compare it with the one in an email.
  anti_phishing_current: ({ code }: Values<'code'>) => `รหัสปัจจุบันของคุณ: ${code}`,
  anti_phishing_new: 'รหัสใหม่',
  anti_phishing_form: 'ใช้ตัวอักษรหรือตัวเลข 4 ถึง 20 ตัว',
  change_anti_phishing_code_success_notice: 'บันทึกรหัสป้องกันอีเมลปลอมแล้ว คุณจะเห็นรหัสนี้ในอีเมลทุกฉบับจากเรา',

  // Notifications
  notification_settings_text: 'เลือกเรื่องที่ให้เราแจ้งคุณระหว่างที่คุณทำอย่างอื่น',
  notification_settings_trades: 'รายการซื้อขายคืบหน้า',
  notification_settings_messages: 'คู่ค้าส่งข้อความถึงฉัน',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `บัญชีของคุณจะปิดเมื่อ ${time} ยังมีเงินหรือเหรียญอยู่ที่นี่? ให้เก็บบัญชีไว้จนกว่าจะถอนออกหมด`,
  cancel_close_account_request: 'เก็บบัญชีของฉันไว้',
  close_account_text: 'หลัง 30 วัน เราจะปิดบัญชีของคุณถาวร ก่อนถึงเวลานั้นคุณเปลี่ยนใจได้',
  close_account_before: 'ทำรายการซื้อขายของคุณให้เสร็จ และถอนเงินและเหรียญทั้งหมดก่อน',
  close_account_question: 'ปิดบัญชีของคุณหรือไม่?',
  close_account_consequence:
    'ถอนเงินและเหรียญทั้งหมดแล้วหรือยัง? เมื่อขอปิดบัญชีแล้ว คุณอาจถอนไม่ได้อีก บัญชีจะปิดใน 30 วัน ก่อนถึงเวลานั้นคุณเปลี่ยนใจได้',
  close_account_reason: 'อะไรทำให้คุณตัดสินใจ? (ไม่บังคับ)',
  deactivate_account_text:
    'โทรศัพท์หาย หรือมีคนอื่นอยู่ในบัญชีของคุณ? ให้ล็อกบัญชี อุปกรณ์อื่นทั้งหมดจะออกจากระบบ และไม่มีใครซื้อขายหรือถอนได้จนกว่าทีมช่วยเหลือของเราจะปลดล็อก',
  deactivate_account_question: 'ล็อกบัญชีของคุณหรือไม่?',
  deactivate_account_consequence:
    'มีแค่ทีมช่วยเหลือของเราที่ปลดล็อกได้ ถ้าคุณโอนเงินให้รายการที่ยังเปิดอยู่ ให้เปิดรายการนั้นหลังจากนี้แล้วแจ้งเราว่าจ่ายแล้ว',
  account_deactivated: 'บัญชีของคุณล็อกแล้ว ไม่มีใครซื้อขายหรือถอนได้ หากต้องการปลดล็อก ให้เขียนถึงทีมช่วยเหลือของเรา',
  deactivation_reason_for_leaving: 'ทำไมคุณจึงต้องการล็อกบัญชี?',
  deactivation_reason_phone: 'โทรศัพท์ของฉันหาย',
  deactivation_reason_other: 'อย่างอื่น',
  deactivation_reason_other_placeholder: 'บอกเราว่าเกิดอะไรขึ้น',

  // API keys and connected apps
  need_to_verify_for_using_api: 'ยืนยันตัวตนเพื่อใช้ API',
  // The link sits inside the sentence because the terms are to be read before a key is created.
  // The &nbsp; puts a space after the link that the browser will not break or collapse, so the
  // next words stay beside it.
  not_generated_api_key_yet: () => (
    <VText>
      คุณยังไม่มีคีย์ API อ่าน <ExternalLink href="/policy-api">ข้อกำหนดการใช้ API</ExternalLink>&nbsp;ก่อนสร้างคีย์
    </VText>
  ),
  api_keys_intro: 'โปรแกรมที่มีคีย์เหล่านี้ใช้บัญชีของคุณได้ อย่าให้คีย์กับใคร',
  api_key_create: 'สร้างคีย์ API',
  // Builds a label from the key's id, so id 7 gives "คีย์ 7". The entries for renaming and
  // revoking take a name instead, so the two are not interchangeable.
  api_key_name: ({ id }: Values<'id'>) => `คีย์ ${id}`,
  // For a key that has been used at least once. Both times are inserted as passed, already
  // formatted, with a middle dot between the two facts.
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `สร้างเมื่อ: ${created} · ใช้ล่าสุด: ${used}`,
  // The case with no last use. It asks for the creation time alone, so the caller picks this entry
  // instead of passing an empty used value to the one above, which would leave its second label
  // with nothing after it.
  api_key_unused: ({ created }: Values<'created'>) => `สร้างเมื่อ: ${created} · ยังไม่เคยใช้`,
  api_key_rename: 'เปลี่ยนชื่อ',
  // Names the key being renamed, so the action can be told apart from the same action on other
  // keys in a list. Pass the present name, not the one being typed.
  api_key_rename_one: ({ name }: Values<'name'>) => `เปลี่ยนชื่อ: ${name}`,
  api_key_name_label: 'ชื่อ',
  api_key_name_save: 'บันทึก',
  api_key_revoke: 'เพิกถอน',
  // The quotes mark off the name, which the user can edit and which may contain ordinary words.
  // With the name "test" the question reads: เพิกถอน "test" หรือไม่? The warning after it says
  // that revoking works at once and cannot be undone, so ask this before acting.
  api_key_revoke_question: ({ name }: Values<'name'>) => `เพิกถอน "${name}" หรือไม่?`,
  api_key_revoke_warning: 'โปรแกรมที่ใช้คีย์นี้จะหยุดทำงานทันที และย้อนกลับไม่ได้',
  // Announces a key that has just been created and identifies it by id. The guide that follows
  // says the key is shown this one time, so the announcement and the key itself belong on the same
  // screen.
  api_key_new: ({ id }: Values<'id'>) => `คีย์ ${id} พร้อมแล้ว`,
  api_key_new_guide: 'คัดลอกตอนนี้และเก็บไว้ในที่ปลอดภัย เราแสดงคีย์แค่ครั้งนี้ครั้งเดียว และใครก็ตามที่มีคีย์นี้จะใช้บัญชีของคุณได้',
  api_key_secret: 'คีย์ API',
  api_key_saved: 'ฉันเก็บคีย์นี้ไว้แล้ว',
  api_proceed_verify: 'คีย์ API ทำให้โปรแกรมของคุณเองใช้บัญชีของคุณได้ เราจึงต้องรู้ก่อนว่าคุณเป็นใคร',
  api_proceed_ready: 'คีย์ API ทำให้โปรแกรมของคุณเองใช้บัญชีของคุณได้',
  app_authorization_remove_app_successfully: 'แอปนี้เข้าถึงบัญชีของคุณไม่ได้แล้ว',
  app_authorization_access: 'แอปที่ใช้บัญชีของคุณได้',
  app_authorization_none: 'ไม่มีแอปใดเข้าถึงบัญชีของคุณ คีย์ API อยู่ในหน้าแยกต่างหาก',
  app_authorization_remove: 'นำออก',
  // Asks about ending one app's access, so app must be the entry the user picked. The warning
  // below it says that reconnecting starts from the app, which means this page offers no way to
  // undo the step.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `ยกเลิกการเข้าถึงของ ${app} หรือไม่?`,
  app_authorization_remove_warning: 'แอปนี้จะใช้บัญชีของคุณไม่ได้อีก หากต้องการเชื่อมใหม่ ให้เริ่มจากแอปนั้น',
  // Puts the app's name first, as the one asking for access. app_authorize_text then explains that
  // access lasts until the user removes it in settings, so the heading and that text together tell
  // the user what is being allowed.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} ต้องการใช้บัญชีของคุณ`,
  app_authorize_text: 'ถ้าคุณอนุญาต แอปจะใช้บัญชีของคุณได้จนกว่าคุณจะนำออกในการตั้งค่า อนุญาตเฉพาะแอปที่คุณไว้วางใจ',
  app_authorize_site: 'เว็บไซต์ของแอป',
  app_authorize_user: 'บัญชีของคุณที่นั่น',
  app_authorize_back: 'ต่อไปเราจะพาคุณไปที่',
  app_authorize_allow: 'อนุญาต',
  app_authorize_refuse: 'ไม่อนุญาต',
  app_authorize_incomplete: 'ลิงก์นี้ไม่ครบ กรุณากลับไปที่แอปแล้วเริ่มใหม่จากที่นั่น',

  // Terms and policies
  cano_title_root_terms_of_service: 'ข้อกำหนดการให้บริการ',
  cano_title_root_privacy_policy: 'นโยบายความเป็นส่วนตัว',
  cano_title_root_trading_policy: 'นโยบายการซื้อขาย P2P',
  cano_title_root_api_terms_of_service: 'ข้อกำหนด API',
  cano_title_root_aml: 'การป้องกันการฟอกเงิน',
  // The key and its parameter share a name, but inside the function version means the value passed
  // in: '2' gives "เวอร์ชัน 2".
  version: ({ version }: Values<'version'>) => `เวอร์ชัน ${version}`,
  // Expects a date that is already written out for the reader. A raw Date object placed in a
  // template would print in JavaScript's own English form.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `มีผลตั้งแต่ ${effectiveDate}`,
  // The country follows ใน with no space, as Thai is written, so 'ไทย' gives "การซื้อขายในไทย".
  // Pass the country's Thai name and not a country code, or the title will not read as a phrase.
  site_country_policy_title: ({ country }: Values<'country'>) => `การซื้อขายใน${country}`,
  site_country_policy_agree: 'ยอมรับ',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      กำลังพาคุณไปที่หน้ารีวิว ถ้าไม่มีอะไรเกิดขึ้น ให้{' '}
      <Translator type="link" props={linkProps}>
        กดที่นี่
      </Translator>{' '}
      เพื่อเปิดหน้านั้น
    </Translator>
  ),
  sell_order_verified: 'คำสั่งขายของคุณได้รับการยืนยันแล้ว',
};
