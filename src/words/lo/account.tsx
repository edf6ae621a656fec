/*
 * Gives the Lao wording for logging in, confirming actions, account settings, lost phones, closing
 * an account, API keys and policies. Fixed phrases are plain strings, while a phrase with a
 * changing part is a function that takes one object and reads its fields by name. Functions that
 * need only text return a string; those that need bold words, links or lists return nodes. Nothing
 * here looks at the state of the account, so the caller has to choose between sibling entries,
 * such as the one for a key that was used and the one for a key that never was.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * The type is derived from the English table, so keys and parameters are settled there and the Lao
 * text follows them. That table is imported as a type only, and such imports are erased on
 * compiling, so loading these words does not load the English ones too. Rename a key in both
 * tables together.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: 'ເຂົ້າສູ່ລະບົບ ຫຼື ສ້າງບັນຊີ',
  login_intro: 'ພວກເຮົາຈະສົ່ງລິ້ງເຂົ້າອີເມວຂອງທ່ານ. ບໍ່ຕ້ອງມີລະຫັດຜ່ານ.',
  login_send_link: 'ສົ່ງລິ້ງເຂົ້າສູ່ລະບົບໃຫ້ຂ້ອຍ',
  // The company goes in as it stands, at the end of the phrase, so pass the name as people should
  // read it. The phrase right below has its company written into the text instead and takes no
  // value.
  login_with_company: ({ company }: Values<'company'>) => `ສືບຕໍ່ດ້ວຍ ${company}`,
  login_google_needs_browser: 'ເພື່ອສືບຕໍ່ດ້ວຍ Google, ໃຫ້ເປີດໜ້ານີ້ໃນບຣາວເຊີຂອງທ່ານ.',
  login_promise: 'ຊື້ຂາຍຫຼຽນກັບຄົນອື່ນ',
  login_promise_locked: 'ລັອກຫຼຽນໄວ້ກ່ອນ',
  login_promise_locked_text: 'ໃນຂະນະທີ່ການຊື້ຂາຍຍັງເປີດຢູ່, ຜູ້ຂາຍເອົາຫຼຽນໄປບໍ່ໄດ້.',
  login_promise_fees: 'ບໍ່ມີຄ່າທຳນຽມແອບແຝງ',
  login_promise_fees_text: 'ທ່ານເຫັນຄ່າທຳນຽມທັງໝົດຂອງພວກເຮົາກ່ອນຢືນຢັນ.',
  login_promise_support: 'ພວກເຮົາພ້ອມຊ່ວຍ',
  login_promise_support_text: 'ຖ້າການຊື້ຂາຍມີບັນຫາ, ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຈະກວດຫຼັກຖານຂອງທັງສອງຝ່າຍ ແລ້ວຕັດສິນ.',
  login_check_email: 'ກວດອີເມວຂອງທ່ານ',
  login_link_sent: 'ພວກເຮົາສົ່ງລິ້ງເຂົ້າສູ່ລະບົບໃຫ້ທ່ານແລ້ວ. ເປີດອີເມວ ແລ້ວກົດລິ້ງ.',
  login_link_late: 'ອາດໃຊ້ເວລາໜຶ່ງນາທີ. ຍັງບໍ່ໄດ້ຮັບບໍ່? ກວດໃນກ່ອງອີເມວຂີ້ເຫຍື້ອ.',
  login_link_private: 'ຢ່າສົ່ງລິ້ງນີ້ໃຫ້ໃຜ: ລິ້ງນີ້ເປີດບັນຊີຂອງທ່ານໄດ້. ພວກເຮົາຈະບໍ່ຂໍລິ້ງນີ້ຈາກທ່ານຈັກເທື່ອ.',
  login_send_again: 'ສົ່ງອີເມວອີກ',
  login_link_sent_again: 'ພວກເຮົາສົ່ງອີເມວໃຫ້ທ່ານອີກແລ້ວ. ໃຊ້ລິ້ງໃນອີເມວຫຼ້າສຸດ: ລິ້ງເກົ່າໃຊ້ບໍ່ໄດ້ແລ້ວ.',
  // The name sits in the middle of the Lao sentence, with a closing word after it that says the
  // login is still going on. Keep that last word when editing, and keep a space on both sides of
  // the name.
  login_already: ({ name }: Values<'name'>) => `ທ່ານເຂົ້າສູ່ລະບົບເປັນ ${name} ຢູ່`,
  // Meant to go with login_already, so both should get the same name: with "an", one says that the
  // reader is logged in as an and the other offers to continue as an.
  login_stay: ({ name }: Values<'name'>) => `ສືບຕໍ່ເປັນ ${name}`,
  logout_question: 'ອອກຈາກລະບົບບໍ່?',
  logout_question_text: 'ທ່ານເປີດລິ້ງທີ່ຈະພາທ່ານອອກຈາກລະບົບ.',
  logout_yes: 'ອອກຈາກລະບົບ',
  logout_no: 'ບໍ່ອອກ',
  // Here the name is the account that the link would open, not the one now in use. It is asked as
  // a question because, as login_as_text says, the link was not requested from this device.
  login_as: ({ name }: Values<'name'>) => `ເຂົ້າສູ່ລະບົບເປັນ ${name} ບໍ່?`,
  login_as_text: 'ລິ້ງນີ້ບໍ່ໄດ້ຂໍຈາກອຸປະກອນນີ້. ສືບຕໍ່ສະເພາະເມື່ອນີ້ແມ່ນບັນຊີຂອງທ່ານເອງ.',
  // This name is the account already open, which will be logged out first. If "an" is logged in
  // and the link belongs to "binh", this entry takes "an" while login_as and login_as_yes take
  // "binh". Swapping them would tell the reader that the wrong account is being left.
  login_as_instead: ({ name }: Values<'name'>) => `ທ່ານເຂົ້າສູ່ລະບົບເປັນ ${name} ຢູ່. ພວກເຮົາຈະພາທ່ານອອກຈາກບັນຊີນັ້ນກ່ອນ.`,
  // The answer that agrees to login_as, so it takes the same name as that question. The refusal,
  // login_as_no, says only that this is not me and needs no name.
  login_as_yes: ({ name }: Values<'name'>) => `ເຂົ້າສູ່ລະບົບເປັນ ${name}`,
  login_as_no: 'ນັ້ນບໍ່ແມ່ນຂ້ອຍ',
  login_other_email: 'ໃຊ້ອີເມວອື່ນ',
  login_username_title: 'ເລືອກຊື່ຜູ້ໃຊ້ຂອງທ່ານ',
  login_username_intro: 'ນີ້ແມ່ນຊື່ທີ່ຜູ້ຊື້ຂາຍອື່ນເຫັນ.',
  login_invitation_unknown: 'ລິ້ງເຊີນນີ້ໃຊ້ບໍ່ໄດ້. ທ່ານຍັງສ້າງບັນຊີໄດ້ ຫຼື ຂໍລິ້ງໃໝ່ຈາກໝູ່ຂອງທ່ານ.',
  login_invited_already: 'ທ່ານມີບັນຊີແລ້ວ. ຖ້າມີໝູ່ຊວນທ່ານ ແລະ ທ່ານຍັງບໍ່ເຄີຍຊື້ຂາຍ, ໃຫ້ປ້ອນລະຫັດຊວນໝູ່ຂອງໝູ່ໃນການຕັ້ງຄ່າ.',
  // For an invitation where the inviter is known but there is no reward to mention. With a reward
  // as well, use login_invited_for; with a reward and no name, login_referee_receive.
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer} ຊວນທ່ານມາ Vantorix.`,
  // Says that the reader can receive the amount by trading and will be told how once the account
  // is ready, so it is no promise of money at sign-up. The sentence adds no currency: pass "5
  // USDT" rather than 5, or the reader sees a bare number.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} ຊວນທ່ານມາ Vantorix. ທ່ານສາມາດໄດ້ຮັບ ${amount} ຈາກການຊື້ຂາຍຢູ່ນີ້: ພວກເຮົາຈະບອກວິທີ ເມື່ອບັນຊີຂອງທ່ານພ້ອມ.`,
  login_invited_room: 'ຖ້າຫ້ອງຂຸດ KOVRA ຂອງຜູ້ຊວນຍັງມີບ່ອນວ່າງ, ທ່ານເຂົ້າຮ່ວມໄດ້. ການຂຸດບໍ່ເສຍຄ່າ.',
  // Leaves the inviter out and says only that someone invited the reader. The promise has the same
  // limits as in login_invited_for, so a change to the conditions in one belongs in the other too.
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `ມີຄົນຊວນທ່ານ: ທ່ານສາມາດໄດ້ຮັບ ${amount}. ພວກເຮົາຈະບອກວິທີ ເມື່ອບັນຊີຂອງທ່ານພ້ອມ.`,
  login_create_account: 'ສ້າງບັນຊີ',
  login_referral_title: 'ໃຜຊວນທ່ານ?',
  login_referral_intro: 'ເບິ່ງຄືວ່າທ່ານມາຈາກລິ້ງເຊີນ. ກວດວ່າໃຜເປັນຜູ້ສົ່ງ ຫຼື ສືບຕໍ່ໂດຍບໍ່ໃສ່ຊື່.',
  login_referral_nobody: 'ບໍ່ມີໃຜຊວນຂ້ອຍ',
  account_username_is_required: 'ປ້ອນຊື່ຜູ້ໃຊ້.',
  account_invalid_username: 'ໃຊ້ຕົວອັກສອນອັງກິດຕົວນ້ອຍ, ຕົວເລກ ຫຼື ຂີດກ້ອງ ຈຳນວນ 3 ຫາ 20 ຕົວ, ໂດຍຂຶ້ນຕົ້ນດ້ວຍຕົວອັກສອນ.',
  account_policy_is_required: 'ຍອມຮັບເງື່ອນໄຂ ເພື່ອສ້າງບັນຊີຂອງທ່ານ.',
  account_referral_is_required: 'ປ້ອນລະຫັດຊວນໝູ່ ຫຼື ຊື່ຜູ້ໃຊ້.',
  account_ready: 'ບັນຊີຂອງທ່ານພ້ອມແລ້ວ',
  account_ready_phone: 'ຢືນຢັນເບີໂທຂອງທ່ານ ແລ້ວທ່ານຈະຝາກ ແລະ ຖອນເງິນໄດ້. ໃຊ້ເວລາໜຶ່ງນາທີ.',
  account_ready_phone_coins: 'ທ່ານຕ້ອງມີເບີໂທທີ່ຢືນຢັນແລ້ວ ເພື່ອຖອນຫຼຽນ. ໃຊ້ເວລາໜຶ່ງນາທີ.',
  account_phone_later: 'ພາຍຫຼັງ',
  account_email: 'ອີເມວ',
  // The address is a node within bold text, not part of a template string, so it can stand out
  // from the sentence. The text asks for the mail to be opened on this same device; login_as_text
  // covers the case where a link was not requested there.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      ພວກເຮົາສົ່ງລິ້ງເຂົ້າສູ່ລະບົບໄປ <VText bold>{email}</VText> ແລ້ວ. ເປີດອີເມວໃນອຸປະກອນນີ້ ແລ້ວກົດລິ້ງ.
    </VText>
  ),
  account_username_required: 'ເລືອກຊື່ຜູ້ໃຊ້ ເພື່ອສ້າງບັນຊີຂອງທ່ານ.',
  account_username_required_placeholder: 'ເຊັ່ນ linh_92',
  account_referrer_required_placeholder: 'ຊື່ຜູ້ໃຊ້ຂອງໝູ່ທ່ານ',
  referrer: 'ຜູ້ຊວນ',
  referral_code: 'ລະຫັດຊວນໝູ່',
  referral_code_or_username: 'ລະຫັດຊວນໝູ່ ຫຼື ຊື່ຜູ້ໃຊ້',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      Vantorix:{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        ເງື່ອນໄຂການໃຫ້ບໍລິການ
      </ExternalLink>{' '}
      ແລະ{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        ນະໂຍບາຍຄວາມເປັນສ່ວນຕົວ
      </ExternalLink>
      .
    </VText>
  ),
  // Unlike vantorix_term, this is a full sentence in the first person, which the reader agrees to.
  // JSX drops the line breaks around the links, so the explicit spaces are what separates them
  // from the words before and between them. The words after the second link follow it with no
  // space. Both links open a new tab, which leaves the screen asking for consent in place.
  vantorix_term_agreement: () => (
    <VText>
      ຂ້ອຍໄດ້ອ່ານ ແລະ ຍອມຮັບ{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        ເງື່ອນໄຂການໃຫ້ບໍລິການ
      </ExternalLink>{' '}
      ແລະ{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        ນະໂຍບາຍຄວາມເປັນສ່ວນຕົວ
      </ExternalLink>
      ຂອງ Vantorix.
    </VText>
  ),
  // For a finished registration: it says that the account is ready and that trading with others
  // needs an identity check. The link starts right after the Lao word before it, on the same line,
  // so no space appears between them.
  registration_complete_desc: () => (
    <VText>
      ບັນຊີຂອງທ່ານພ້ອມແລ້ວ. ເພື່ອຊື້ຂາຍກັບຄົນອື່ນ, ໃຫ້<Link href="/kyc">ຢືນຢັນ​ຕົວຕົນ</Link>.
    </VText>
  ),
  // Sends the reader to the same page as registration_complete_desc, but through ExternalLink, and
  // says that the check takes a few minutes instead of that the account is ready. If the page
  // moves, both addresses must change.
  register_complete_description: () => (
    <VText>
      ເພື່ອຊື້ຂາຍກັບຄົນອື່ນ, ໃຫ້ໃຊ້ເວລາສອງສາມນາທີ<ExternalLink href="/kyc">ຢືນຢັນ​ຕົວຕົນ</ExternalLink>.
    </VText>
  ),
  // The bold words are the choice to pick in a prompt shown by the browser, not by this page. Only
  // they are bold; the full stop stays outside so that it does not look like part of the choice.
  click_to_launch_desktop_app: () => (
    <VText>
      ເມື່ອບຣາວເຊີຖາມ, ໃຫ້ເລືອກ <VText bold>ເປີດ Vantorix ໃນຄອມພິວເຕີ</VText>.
    </VText>
  ),
  login_launching_desktop: 'ກຳລັງເປີດ Vantorix ໃນຄອມພິວເຕີ',

  // Confirming an action with a code or a touch
  enter_authenticator_code: 'ລະຫັດ Authenticator',
  authenticator_code_placeholder: 'ປ້ອນລະຫັດ 6 ຕົວເລກ ຈາກແອັບ Authenticator ຂອງທ່ານ.',
  authenticator_code_invalid: 'ປ້ອນໃຫ້ຄົບ 6 ຕົວເລກ.',
  action_denied: 'ພວກເຮົາຍົກເລີກໃຫ້ແລ້ວ. ຖ້າມີຄົນອື່ນຢູ່ໃນບັນຊີຂອງທ່ານ, ໃຫ້ລັອກບັນຊີດຽວນີ້.',
  trust_this_device: 'ໄວ້ໃຈອຸປະກອນນີ້',
  trust_this_device_text:
    'ແລ້ວເງິນຈະອອກຈາກອຸປະກອນນີ້ໄດ້ໂດຍບໍ່ຕ້ອງມີລະຫັດ ຈົນກວ່າທ່ານຈະອອກຈາກລະບົບ. ໃນ 24 ຊົ່ວໂມງທຳອິດ, ທ່ານຖອນ ຫຼື ຈ່າຍເງິນບໍ່ໄດ້. ໃນຊ່ວງນັ້ນ, ທ່ານຂາຍໄດ້ສະເພາະເມື່ອຮັບເງິນເຂົ້າບັນຊີທະນາຄານທີ່ຜູ້ຊື້ເຄີຍໂອນເງິນໃຫ້ທ່ານ ແລະ ຍັງຕ້ອງໃຊ້ລະຫັດ.',
  use_touch_id_enabled_device_to_confirm_action: 'ຢືນຢັນໃນໂທລະສັບທີ່ທ່ານໃຊ້ລາຍນິ້ວມື ຫຼື ໃບໜ້າ.',
  confirm_on_touch_id_phone: 'ທ່ານຢືນຢັນຢູ່ນີ້ບໍ່ໄດ້. ເລີ່ມໃໝ່ໃນໂທລະສັບທີ່ທ່ານໃຊ້ລາຍນິ້ວມື ຫຼື ໃບໜ້າ.',
  confirm_it_is_you: 'ຢືນຢັນວ່າແມ່ນທ່ານ',
  confirm_code_mailed: 'ພວກເຮົາສົ່ງລະຫັດ 6 ຕົວເລກເຂົ້າອີເມວຂອງທ່ານແລ້ວ.',
  confirm_mailed_code: 'ລະຫັດຈາກອີເມວຂອງພວກເຮົາ',
  confirm_by_touch_id: 'ຢືນຢັນດ້ວຍລາຍນິ້ວມື ຫຼື ໃບໜ້າຂອງທ່ານ.',
  confirm_coin_withdrawal: 'ຢືນຢັນການຖອນຂອງທ່ານ',
  confirm_coin_gift: 'ຢືນຢັນຂອງຂວັນຂອງທ່ານ',
  confirm_fiat_withdrawal: 'ຢືນຢັນການຖອນຂອງທ່ານ',
  confirm_payout_account: 'ຢືນຢັນບັນຊີຮັບເງິນໃໝ່ຂອງທ່ານ',
  confirm_api_key: 'ຢືນຢັນກະແຈ API ໃໝ່ຂອງທ່ານ',
  confirm_authorized_app: 'ຢືນຢັນສິດເຂົ້າໃຊ້ຂອງແອັບນີ້',
  confirm_peer_certificate: 'ຢືນຢັນວ່າທ່ານໄວ້ໃຈຜູ້ຊື້ຂາຍນີ້',
  confirm_offer: 'ຢືນຢັນປະກາດຂອງທ່ານ',
  action_confirmation_not_found: 'ບໍ່ພົບຄຳຂໍນີ້. ມັນອາດໝົດອາຍຸແລ້ວ.',
  confirm_take_back: 'ບໍ່ສົ່ງແລ້ວ',
  action_confirmation_over:
    'ຄຳຂໍນີ້ບໍ່ໄດ້ເປີດຢູ່ໃນບັນຊີນີ້. ທ່ານເລີ່ມໃນບັນຊີອື່ນບໍ່? ໃຫ້ເຂົ້າສູ່ລະບົບຢູ່ບັນຊີນັ້ນ. ຖ້າບໍ່ແມ່ນ, ບໍ່ມີຫຍັງຖືກສົ່ງ ຫຼື ປ່ຽນ ແລະ ທ່ານເລີ່ມໃໝ່ໄດ້.',
  action_verification_cancelled_successfully: 'ພວກເຮົາຍົກເລີກຄຳຂໍນີ້ແລ້ວ. ຖ້າມີຄົນອື່ນຢູ່ໃນບັນຊີຂອງທ່ານ, ໃຫ້ລັອກບັນຊີດຽວນີ້.',
  action_verification_not_cancelled: 'ຍົກເລີກຄຳຂໍນີ້ບໍ່ໄດ້. ເປີດລິ້ງໃນອີເມວຂອງພວກເຮົາອີກ.',
  action_verification_not_found_or_expired: 'ຄຳຂໍນີ້ປິດແລ້ວ. ຖ້າມັນບໍ່ແມ່ນຂອງທ່ານ, ແປວ່າມີຄົນອື່ນເຂົ້າບັນຊີຂອງທ່ານ. ໃຫ້ລັອກບັນຊີດຽວນີ້.',

  // Settings
  settings_page_info: 'ຈັດການບັນຊີ, ຄວາມປອດໄພ ແລະ ການແຈ້ງເຕືອນຂອງທ່ານ.',
  setting_on: 'ເປີດ',
  setting_off: 'ປິດ',
  settings_section_account: 'ບັນຊີ',
  settings_section_security: 'ຄວາມປອດໄພ',
  settings_section_other: 'ເພີ່ມເຕີມ',
  settings_section_authenticator_auth: 'ແອັບ Authenticator',
  settings_section_touch_id: 'ລາຍນິ້ວມື ຫຼື ໃບໜ້າ',
  settings_section_notifications: 'ການແຈ້ງເຕືອນ',
  settings_section_profile: 'ໂປຣໄຟລ໌',
  settings_section_other_blacklist: 'ຜູ້ຊື້ຂາຍທີ່ບລັອກ',
  settings_section_other_recent_used_ips: 'ການເຂົ້າສູ່ລະບົບຫຼ້າສຸດ',
  anti_phishing_code: 'ລະຫັດກັນອີເມວປອມ',
  saved_addresses: 'ທີ່ຢູ່ທີ່ບັນທຶກໄວ້',
  vpn_access: 'ການເຂົ້າຜ່ານ VPN',
  device_management: 'ອຸປະກອນ',
  api_access: 'ການເຂົ້າໃຊ້ API',
  deactivate_my_account: 'ລັອກບັນຊີຂອງຂ້ອຍ',
  close_my_account: 'ປິດບັນຊີຂອງຂ້ອຍ',

  // Authenticator app
  authenticator_off_text: 'ລະຫັດຈາກແອັບໃນໂທລະສັບຂອງທ່ານປົກປ້ອງເງິນຂອງທ່ານ ເຖິງວ່າມີຄົນເຂົ້າອີເມວຂອງທ່ານໄດ້. ໃຊ້ເວລາສອງນາທີ.',
  authenticator_on_text:
    'ກ່ອນເງິນ ຫຼື ຫຼຽນຂອງທ່ານໄປຫາຄົນອື່ນ, ພວກເຮົາຈະຖາມລະຫັດຈາກແອັບ Authenticator ຂອງທ່ານ. ໃນອຸປະກອນທີ່ໄວ້ໃຈ, ທ່ານເປັນຜູ້ເລືອກ.',
  authenticator_is_on: 'ແອັບ Authenticator ເປີດໃຊ້ຢູ່.',
  authenticator_is_off: 'ແອັບ Authenticator ປິດຢູ່.',
  authenticator_turn_off: 'ປິດ',
  authenticator_leave_on: 'ເປີດໄວ້ຄືເກົ່າ',
  authenticator_mailed_guide: 'ພວກເຮົາຍັງສົ່ງລະຫັດ 6 ຕົວເລກເຂົ້າອີເມວຂອງທ່ານນຳ. ມັນບອກພວກເຮົາວ່າແມ່ນທ່ານແທ້.',
  money_stops_then:
    'ໃນ 24 ຊົ່ວໂມງຫຼັງຂັ້ນຕອນນີ້, ທ່ານຖອນ ຫຼື ສົ່ງເງິນ ຫຼື ຫຼຽນບໍ່ໄດ້. ໃນຊ່ວງນັ້ນ, ທ່ານຂາຍໄດ້ສະເພາະເມື່ອຮັບເງິນເຂົ້າບັນຊີທະນາຄານທີ່ຜູ້ຊື້ເຄີຍໂອນເງິນໃຫ້ທ່ານ.',
  authenticator_turn_off_guide: 'ຫຼັງຈາກນີ້ ຈະມີແຕ່ອີເມວຂອງທ່ານທີ່ປົກປ້ອງບັນຊີ. ປ້ອນລະຫັດຈາກແອັບ Authenticator ຂອງທ່ານ ເພື່ອປິດ.',
  authenticator_turn_off_guide_touch_id:
    'ຫຼັງຈາກນີ້ ທ່ານຢືນຢັນການຖອນ ແລະ ການປ່ຽນແປງອື່ນໆ ໄດ້ສະເພາະໃນໂທລະສັບທີ່ຈື່ລາຍນິ້ວມື ຫຼື ໃບໜ້າຂອງທ່ານ. ປ້ອນລະຫັດຈາກແອັບ Authenticator ຂອງທ່ານ ເພື່ອປິດ.',
  scan_authenticator_qr_code_title: 'ເພີ່ມ Vantorix ເຂົ້າແອັບ',
  authenticator_key_guide: 'ແອັບຢູ່ໃນໂທລະສັບເຄື່ອງນີ້ ຫຼື ສະແກນບໍ່ໄດ້ບໍ່? ສຳເນົາກະແຈນີ້ໃສ່ແອັບ. ພວກເຮົາສະແດງມັນສະເພາະຕອນນີ້, ຢ່າໃຫ້ໃຜເຫັນ.',
  authenticator_key: 'ກະແຈ',
  authenticator_code_wrong: 'ລະຫັດນີ້ບໍ່ຖືກຕ້ອງ. ປ້ອນລະຫັດຫຼ້າສຸດຈາກແອັບ Authenticator ຂອງທ່ານ.',
  download_authenticator_application_title: 'ດາວໂຫຼດແອັບ Authenticator',
  // First of three steps, followed by scanning and then entering a code. It ends by telling
  // readers who already have an app to go on to the next step. The line break inside the text
  // becomes a single space, so the two sentences do not run together.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>ແອັບ Authenticator</VText> ສະແດງລະຫັດໃໝ່ທຸກ 30 ວິນາທີ, ຈຶ່ງບໍ່ມີໃຜເອົາເງິນຂອງທ່ານໄປໄດ້ ດ້ວຍອີເມວຂອງທ່ານຢ່າງດຽວ. ມີແອັບແລ້ວບໍ່?
      ໄປຂັ້ນຕອນຕໍ່ໄປ.
    </VText>
  ),
  // Second step. It assumes that the app can scan the screen; for an app on this same phone, or
  // one that cannot scan, authenticator_key_guide offers the key to copy instead.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      <VText bold>ສະແກນລະຫັດ QR ນີ້</VText> ດ້ວຍແອັບ Authenticator ຂອງທ່ານ ເພື່ອເພີ່ມ Vantorix.
    </VText>
  ),
  enter_authenticator_code_title: 'ປ້ອນລະຫັດ',
  // Last step. Six digits are also what authenticator_code_placeholder and
  // authenticator_code_invalid ask for, so the number has to stay the same in all of them. The
  // service is named because one app can hold codes for several.
  enter_authenticator_code_guide: () => (
    <VText>
      <VText bold>ປ້ອນ 6 ຕົວເລກ</VText> ທີ່ແອັບ Authenticator ຂອງທ່ານສະແດງສຳລັບ Vantorix.
    </VText>
  ),
  settings_enable_authenticator_btn: 'ເປີດໃຊ້',
  turn_on_authenticator_warning: 'ຕອນນີ້ມີແຕ່ອີເມວຂອງທ່ານທີ່ປົກປ້ອງບັນຊີ. ເປີດໃຊ້ແອັບ Authenticator ນຳ.',
  turn_on_now: 'ເປີດໃຊ້ດຽວນີ້',
  enable_authenticator_now: 'ເປີດໃຊ້ແອັບ Authenticator',
  settings_profile_authenticator_action_verification_submitted:
    'ມີຄຳຂໍໃຫ້ປິດແອັບ Authenticator ຂອງທ່ານ ແລະ ພວກເຮົາກຳລັງກວດວ່າແມ່ນທ່ານ. ຖ້າບໍ່ແມ່ນທ່ານ, ໃຫ້ຍົກເລີກຄຳຂໍດຽວນີ້.',
  require_otp_on_trusted_device: 'ຖາມລະຫັດໃນອຸປະກອນທີ່ໄວ້ໃຈນຳ',
  require_otp_on_trusted_device_reason: 'ປອດໄພກວ່າ ເມື່ອຄົນອື່ນໃຊ້ຄອມພິວເຕີ ຫຼື ໂທລະສັບຂອງທ່ານໄດ້.',
  require_otp_on_trusted_device_on: 'ເມື່ອເປີດແລ້ວ, ການຖອນ, ການຂາຍ ແລະ ການຈ່າຍຕ້ອງໃຊ້ລະຫັດ ໃນອຸປະກອນທີ່ໄວ້ໃຈນຳ.',
  require_otp_on_trusted_device_off: 'ເມື່ອປິດແລ້ວ, ການຖອນ, ການຂາຍ ແລະ ການຈ່າຍບໍ່ຕ້ອງໃຊ້ລະຫັດ ໃນອຸປະກອນທີ່ໄວ້ໃຈ.',
  change_setting_delayed: 'ການປ່ຽນການຕັ້ງຄ່າຄວາມປອດໄພກ່ອນໜ້ານີ້ຍັງດຳເນີນຢູ່. ລອງໃໝ່ເມື່ອມັນສຳເລັດ.',
  change_setting: 'ຢືນຢັນການປ່ຽນນີ້',
  change_setting_success_notice: 'ບັນທຶກການປ່ຽນຂອງທ່ານແລ້ວ.',
  // Asks for a selfie with both an identity card and a sheet of paper bearing the given words. The
  // text ends with a colon that announces conditions, so
  // settings_lost_authenticator_disable_authenticator_message_content has to come right after it.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      ເພື່ອປິດແອັບ Authenticator, ໃຫ້ຖ່າຍຮູບເຊວຟີຖືບັດປະຈຳຕົວ ແລະ ເຈ້ຍແຜ່ນໜຶ່ງທີ່ທ່ານຂຽນວ່າ <VText bold>{handWrittenContent}</VText>.
      ຮູບຂອງທ່ານຕ້ອງເປັນຕາມເງື່ອນໄຂເຫຼົ່ານີ້:
    </VText>
  ),
  // The same request without the identity card: only the handwritten sheet is held up. It ends
  // with the same colon, so it needs the list of conditions after it as well. Keep the rest of the
  // wording in step with the entry above.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      ເພື່ອປິດແອັບ Authenticator, ໃຫ້ຖ່າຍຮູບເຊວຟີຖືເຈ້ຍແຜ່ນໜຶ່ງທີ່ທ່ານຂຽນວ່າ <VText bold>{handWrittenContent}</VText>.
      ຮູບຂອງທ່ານຕ້ອງເປັນຕາມເງື່ອນໄຂເຫຼົ່ານີ້:
    </VText>
  ),
  // The conditions announced by both entries above: not edited, sharp, the arm holding the paper
  // clearly visible, and the words written by hand. None of them mentions an identity card, which
  // is why one list serves both requests. A condition about the card would be wrong for the
  // variant that skips it.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>ບໍ່ໄດ້​ຕັດຕໍ່.​</Li>
        <Li>ຄົມຊັດ, ບໍ່ມົວ.</Li>
        <Li>ເຫັນແຂນທີ່ຖືເຈ້ຍຢ່າງຊັດເຈນ.</Li>
        <Li>ຂໍ້ຄວາມໃນເຈ້ຍຂຽນດ້ວຍມື.</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text: 'ຢືນຢັນການຖອນ ແລະ ການປ່ຽນແປງອື່ນໆ ດ້ວຍລາຍນິ້ວມື ຫຼື ໃບໜ້າຂອງທ່ານ ແທນລະຫັດ.',
  touch_id_changed: 'ລາຍນິ້ວມື ຫຼື ໃບໜ້າໃນໂທລະສັບນີ້ປ່ຽນໄປແລ້ວ, ມັນຈຶ່ງຢືນຢັນແທນທ່ານບໍ່ໄດ້ອີກ. ໃນການຕັ້ງຄ່າ, ໃຫ້ປິດລາຍນິ້ວມື ຫຼື ໃບໜ້າ ແລ້ວເປີດຄືນ.',
  touch_id_is_on: 'ການຢືນຢັນດ້ວຍລາຍນິ້ວມື ຫຼື ໃບໜ້າ ເປີດໃຊ້ຢູ່.',
  touch_id_is_off: 'ການຢືນຢັນດ້ວຍລາຍນິ້ວມື ຫຼື ໃບໜ້າ ປິດຢູ່.',
  touch_id_turn_off: 'ປິດລາຍນິ້ວມື ຫຼື ໃບໜ້າ',
  touch_id_turn_off_prompt: 'ປິດລາຍນິ້ວມື ຫຼື ໃບໜ້າ ສຳລັບ Vantorix',
  touch_id_on_here: 'ທ່ານຢືນຢັນການຖອນ ແລະ ການປ່ຽນແປງອື່ນໆ ດ້ວຍລາຍນິ້ວມື ຫຼື ໃບໜ້າຂອງທ່ານໃນໂທລະສັບນີ້.',
  touch_id_on_elsewhere:
    'ລາຍນິ້ວມື ຫຼື ໃບໜ້າ ເປີດໃຊ້ຢູ່ ແຕ່ອຸປະກອນນີ້ໃຊ້ຢືນຢັນບໍ່ໄດ້. ທ່ານເຮັດໂທລະສັບຫາຍ, ປ່ຽນລາຍນິ້ວມື ຫຼື ໃບໜ້າ ຫຼື ໄດ້ໂທລະສັບໃໝ່ບໍ່? ປິດຢູ່ນີ້ ແລ້ວເປີດຄືນໃນໂທລະສັບທີ່ທ່ານໃຊ້.',
  touch_id_not_available: 'ອຸປະກອນນີ້ກວດລາຍນິ້ວມື ຫຼື ໃບໜ້າຂອງທ່ານບໍ່ໄດ້. ຖ້າມີເຊັນເຊີ, ໃຫ້ຕັ້ງຄ່າໃນການຕັ້ງຄ່າຂອງອຸປະກອນກ່ອນ.',
  settings_profile_touch_id_enable: 'ເປີດໃຊ້ລາຍນິ້ວມື ຫຼື ໃບໜ້າ',
  enable_2fa_to_use_touch_id_face_id: 'ເພື່ອຢືນຢັນດ້ວຍລາຍນິ້ວມື ຫຼື ໃບໜ້າ, ໃຫ້ເປີດໃຊ້ແອັບ Authenticator ກ່ອນ.',
  enable_2fa: 'ເປີດໃຊ້ແອັບ Authenticator',
  use_google_authenticator_to_disable_touch_id: 'ປິດລາຍນິ້ວມື ຫຼື ໃບໜ້າ ດ້ວຍລະຫັດຈາກແອັບ Authenticator ຂອງທ່ານ.',
  submit_support_request: 'ຂໍໃຫ້ທີມຊ່ວຍເຫຼືອປິດໃຫ້',
  settings_lost_touch_id_step_title_verify_account: 'ຢືນຢັນວ່າແມ່ນທ່ານ',
  settings_lost_touch_id_step_title_removal_verification: 'ຂໍປິດ',
  // The request for turning off fingerprint or face confirmation, with card and paper. It ends
  // with a full stop and announces no list, unlike the authenticator request. The quotation marks
  // are outside the bold text, so the bold part is exactly what has to be written.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      ເພື່ອປິດລາຍນິ້ວມື ຫຼື ໃບໜ້າ, ໃຫ້ຖ່າຍຮູບເຊວຟີຖືບັດປະຈຳຕົວ ແລະ ເຈ້ຍແຜ່ນໜຶ່ງທີ່ທ່ານຂຽນວ່າ "<VText bold>{handWrittenContent}</VText>".
    </VText>
  ),
  // For a reader who is not asked to hold an identity card. Choosing between this and the entry
  // above is up to the caller, as neither looks at the account, and both take the same handwritten
  // words.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      ເພື່ອປິດລາຍນິ້ວມື ຫຼື ໃບໜ້າ, ໃຫ້ຖ່າຍຮູບເຊວຟີຖືເຈ້ຍແຜ່ນໜຶ່ງທີ່ທ່ານຂຽນວ່າ "<VText bold>{handWrittenContent}</VText>".
    </VText>
  ),

  // Lost phones
  recovery_title: 'ໂທລະສັບຫາຍບໍ່?',
  recovery_text:
    'ພວກເຮົາກວດວ່າແມ່ນທ່ານ ແລ້ວປິດແອັບ Authenticator. ໃນ 24 ຊົ່ວໂມງຫຼັງຈາກນັ້ນ, ທ່ານຖອນ ຫຼື ສົ່ງເງິນ ຫຼື ຫຼຽນບໍ່ໄດ້. ໃນຊ່ວງນັ້ນ, ທ່ານຂາຍໄດ້ສະເພາະເມື່ອຮັບເງິນເຂົ້າບັນຊີທະນາຄານທີ່ຜູ້ຊື້ເຄີຍໂອນເງິນໃຫ້ທ່ານ.',
  recovery_start: 'ເລີ່ມການກວດ',
  recovery_verify_first: 'ຢືນຢັນຕົວຕົນກ່ອນ. ແລ້ວພວກເຮົາຈະແນ່ໃຈວ່າແມ່ນທ່ານທີ່ຂໍ.',
  recovery_verify_now: 'ຢືນຢັນຕົວຕົນຂອງຂ້ອຍ',
  recovery_we_check: 'ພວກເຮົາກວດ',
  recovery_send: 'ສົ່ງຄຳຂໍ',
  recovery_selfie_required: 'ເພີ່ມຮູບເຊວຟີຂອງທ່ານ.',
  // The date follows the Lao words for "on the date", so pass it already formatted and without
  // such words of its own. A Date object would be printed in its long default English form. The
  // cancelling that the last sentence advises is worded in recovery_cancel.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `ພວກເຮົາໄດ້ຮັບຄຳຂໍນີ້ວັນທີ ${date}. ພວກເຮົາກຳລັງກວດຮູບເຊວຟີ ແລະ ຈະສົ່ງຜົນທາງອີເມວ. ຖ້າບໍ່ແມ່ນທ່ານ, ໃຫ້ຍົກເລີກຄຳຂໍ.`,
  recovery_cancel: 'ຍົກເລີກຄຳຂໍນີ້',
  feedback_open: 'ບອກພວກເຮົາວ່າເປັນແນວໃດ',
  feedback_title: 'ເປັນແນວໃດແດ່?',
  feedback_easy: 'ໄວ ແລະ ງ່າຍ',
  feedback_slow: 'ໃຊ້ເວລາດົນເກີນໄປ',
  feedback_unclear: 'ຂ້ອຍບໍ່ຮູ້ວ່າຕ້ອງເຮັດຫຍັງ',
  feedback_other: 'ຢ່າງອື່ນ',
  feedback_comment: 'ພວກເຮົາຄວນເຮັດຫຍັງໃຫ້ດີຂຶ້ນ?',
  feedback_comment_optional: 'ພວກເຮົາຄວນເຮັດຫຍັງໃຫ້ດີຂຶ້ນ? (ບໍ່ບັງຄັບ)',
  feedback_send: 'ສົ່ງ',
  feedback_thanks: 'ຂອບໃຈ. ພວກເຮົາຈະນຳໄປປັບປຸງ.',
  feedback_not_sent: 'ສົ່ງບໍ່ໄດ້. ກວດອິນເຕີເນັດ ແລ້ວລອງໃໝ່.',

  // Codes that settings ask for
  setting_not_now: 'ໄວ້ພາຍຫຼັງ',
  setting_needs_authenticator: 'ລາຍການນີ້ຕ້ອງໃຊ້ລະຫັດຈາກແອັບ Authenticator. ເປີດໃຊ້ແອັບກ່ອນ.',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: 'ທ່ານກຳລັງໃຊ້ VPN ແຕ່ບັນຊີຂອງທ່ານຍັງບໍ່ອະນຸຍາດໃຫ້ເຂົ້າຜ່ານ VPN.',
  allow_access_from_any_ips: 'ອະນຸຍາດທຸກ VPN',
  allow_access_from_these_ips: 'ອະນຸຍາດສະເພາະ VPN ທີ່ມີທີ່ຢູ່ IP ເຫຼົ່ານີ້',
  allowed_ips_example: 'ເຊັ່ນ 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: 'ບັນທຶກການຕັ້ງຄ່າ VPN ຂອງທ່ານແລ້ວ.',
  vpn_access_text: 'VPN ເຊື່ອງວ່າທ່ານຢູ່ໃສ, ພວກເຮົາກໍບໍ່ເຫັນ. ອະນຸຍາດສະເພາະເມື່ອທ່ານໃຊ້ VPN ເອງ.',
  vpn_access_allow: 'ເປີດບັນຊີຂອງຂ້ອຍຜ່ານ VPN ໄດ້',
  recent_logins_text: 'ບັນຊີຂອງທ່ານຖືກເປີດຈາກທີ່ຢູ່ IP ເຫຼົ່ານີ້. ບໍ່ຮູ້ຈັກອັນໃດບໍ່? ໃຫ້ເອົາອຸປະກອນນັ້ນອອກຈາກລະບົບ.',
  recent_logins_to_devices: 'ເບິ່ງອຸປະກອນຂອງຂ້ອຍ',
  trusted_devices: 'ອຸປະກອນທີ່ໄວ້ໃຈ',
  no_trusted_devices: 'ບໍ່ມີອຸປະກອນທີ່ໄວ້ໃຈ',
  trusted: 'ໄວ້ໃຈແລ້ວ',
  untrust: 'ເຊົາໄວ້ໃຈ',
  current_device: 'ອຸປະກອນນີ້',
  devices_logged_out: 'ອຸປະກອນອື່ນທັງໝົດອອກຈາກລະບົບແລ້ວ.',
  logout_others: 'ອອກຈາກລະບົບໃນອຸປະກອນອື່ນທັງໝົດ',
  logout_others_confirmation: 'ໃຫ້ທຸກອຸປະກອນອອກຈາກລະບົບ ຍົກເວັ້ນອຸປະກອນນີ້ບໍ່?',
  login_history: 'ປະຫວັດການເຂົ້າສູ່ລະບົບ',
  logout_device_confirmation: 'ໃຫ້ອຸປະກອນຂ້າງລຸ່ມນີ້ອອກຈາກລະບົບບໍ່?',
  untrust_device_confirmation: 'ເຊົາໄວ້ໃຈອຸປະກອນຂ້າງລຸ່ມນີ້ບໍ່? ທ່ານຈະຕ້ອງປ້ອນລະຫັດໃນອຸປະກອນນັ້ນອີກ.',

  // Profile and codes
  updateSuccess: 'ບັນທຶກໂປຣໄຟລ໌ຂອງທ່ານແລ້ວ.',
  profile_name: 'ຊື່ໃນໂປຣໄຟລ໌ຂອງທ່ານ',
  profile_name_seen: 'ຜູ້ຊື້ຂາຍອື່ນຈະເຫັນໃນໂປຣໄຟລ໌ຂອງທ່ານ ເມື່ອທ່ານບັນທຶກ.',
  profile_name_short: 'ປ້ອນ 2 ຕົວອັກສອນຂຶ້ນໄປ.',
  profile_volume: 'ທ່ານຊື້ຂາຍໄປເທົ່າໃດແລ້ວ',
  profile_volume_exact: 'ທຸກຄົນເຫັນໄດ້',
  profile_volume_hidden: 'ມີແຕ່ທ່ານທີ່ເຫັນໄດ້',
  uploadDocuments: 'ອັບໂຫຼດເອກະສານຂອງທ່ານ',
  uploadOtherDocuments: 'ອັບໂຫຼດເອກະສານອື່ນ',
  referral_code_text: 'ມີໝູ່ຊວນທ່ານບໍ່? ປ້ອນລະຫັດຊວນໝູ່ ຫຼື ຊື່ຜູ້ໃຊ້ຂອງໝູ່. ຖ້າປ້ອນຫຼັງຈາກຊື້ຂາຍຄັ້ງທຳອິດ, ຈະບໍ່ໄດ້ລາງວັນ.',
  change_referral_code_success_notice: 'ພວກເຮົາບັນທຶກຜູ້ທີ່ຊວນທ່ານແລ້ວ. ຖ້າທ່ານເຄີຍຊື້ຂາຍແລ້ວ, ຈະບໍ່ໄດ້ລາງວັນຈາກການຊວນນີ້.',
  anti_phishing_text: 'ເລືອກລະຫັດທີ່ມີແຕ່ທ່ານ ແລະ ພວກເຮົາຮູ້. ມັນຢູ່ໃນທຸກອີເມວຈາກພວກເຮົາ, ທ່ານຈຶ່ງແຍກອອກຈາກອີເມວປອມໄດ້.',
  // For an account that already has a code. A missing value would be printed as the word
  // "undefined", so show this line only when there is one. With "mango7" it reads as the label, a
  // colon and mango7.
  anti_phishing_current: ({ code }: Values<'code'>) => `ລະຫັດຂອງທ່ານຕອນນີ້: ${code}`,
  anti_phishing_new: 'ລະຫັດໃໝ່',
  anti_phishing_form: 'ໃຊ້ຕົວອັກສອນ ຫຼື ຕົວເລກ 4 ຫາ 20 ຕົວ.',
  change_anti_phishing_code_success_notice: 'ບັນທຶກລະຫັດກັນອີເມວປອມຂອງທ່ານແລ້ວ. ທ່ານຈະເຫັນມັນໃນທຸກອີເມວຈາກພວກເຮົາ.',

  // Notifications
  notification_settings_text: 'ເລືອກສິ່ງທີ່ໃຫ້ພວກເຮົາບອກທ່ານ ໃນຂະນະທີ່ທ່ານເຮັດຢ່າງອື່ນ.',
  notification_settings_trades: 'ການຊື້ຂາຍມີຄວາມຄືບໜ້າ',
  notification_settings_messages: 'ມີຜູ້ຊື້ຂາຍຂຽນຫາຂ້ອຍ',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `ບັນຊີຂອງທ່ານຈະປິດ ${time}. ຍັງມີເງິນ ຫຼື ຫຼຽນຢູ່ນີ້ບໍ່? ຖ້າມີ, ໃຫ້ຮັກສາບັນຊີໄວ້ຈົນກວ່າທ່ານຈະຖອນອອກໝົດ.`,
  cancel_close_account_request: 'ຮັກສາບັນຊີຂອງຂ້ອຍໄວ້',
  close_account_text: 'ຫຼັງ 30 ມື້ ພວກເຮົາຈະປິດບັນຊີຂອງທ່ານຖາວອນ. ກ່ອນຮອດຕອນນັ້ນ ທ່ານປ່ຽນໃຈໄດ້.',
  close_account_before: 'ກ່ອນອື່ນ ໃຫ້ເຮັດການຊື້ຂາຍຂອງທ່ານໃຫ້ສຳເລັດ ແລະ ຖອນເງິນ ແລະ ຫຼຽນທັງໝົດຂອງທ່ານ.',
  close_account_question: 'ປິດບັນຊີຂອງທ່ານບໍ່?',
  close_account_consequence:
    'ທ່ານຖອນເງິນ ແລະ ຫຼຽນທັງໝົດແລ້ວບໍ່? ຫຼັງຈາກທ່ານຂໍໃຫ້ປິດບັນຊີ, ທ່ານອາດຖອນບໍ່ໄດ້. ບັນຊີຈະປິດໃນ 30 ມື້ ແລະ ກ່ອນຮອດຕອນນັ້ນ ທ່ານປ່ຽນໃຈໄດ້.',
  close_account_reason: 'ຍ້ອນຫຍັງທ່ານຈຶ່ງຕັດສິນໃຈ? (ບໍ່ບັງຄັບ)',
  deactivate_account_text:
    'ໂທລະສັບຫາຍ ຫຼື ມີຄົນອື່ນຢູ່ໃນບັນຊີຂອງທ່ານບໍ່? ໃຫ້ລັອກບັນຊີ. ອຸປະກອນອື່ນທັງໝົດຈະອອກຈາກລະບົບ ແລະ ບໍ່ມີໃຜຊື້ຂາຍ ຫຼື ຖອນໄດ້ ຈົນກວ່າທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຈະປົດລັອກ.',
  deactivate_account_question: 'ລັອກບັນຊີຂອງທ່ານບໍ່?',
  deactivate_account_consequence:
    'ມີແຕ່ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາທີ່ປົດລັອກໄດ້. ຖ້າທ່ານໂອນເງິນສຳລັບການຊື້ຂາຍທີ່ຍັງເປີດຢູ່, ຫຼັງຈາກນີ້ໃຫ້ເປີດການຊື້ຂາຍນັ້ນ ແລ້ວບອກພວກເຮົາວ່າທ່ານຈ່າຍແລ້ວ.',
  account_deactivated: 'ບັນຊີຂອງທ່ານຖືກລັອກແລ້ວ. ບໍ່ມີໃຜຊື້ຂາຍ ຫຼື ຖອນໄດ້. ເພື່ອປົດລັອກ, ໃຫ້ຂຽນຫາທີມຊ່ວຍເຫຼືອ.',
  deactivation_reason_for_leaving: 'ເປັນຫຍັງທ່ານຈຶ່ງຢາກລັອກບັນຊີ?',
  deactivation_reason_phone: 'ຂ້ອຍເຮັດໂທລະສັບຫາຍ',
  deactivation_reason_other: 'ຢ່າງອື່ນ',
  deactivation_reason_other_placeholder: 'ບອກພວກເຮົາວ່າເກີດຫຍັງຂຶ້ນ',

  // API keys and connected apps
  need_to_verify_for_using_api: 'ຢືນຢັນຕົວຕົນ ເພື່ອໃຊ້ API.',
  // The non-breaking space after the link keeps a gap before the next words without letting the
  // line wrap there. Before the link there is no space at all. The address leads to the API terms,
  // which the reader is asked to read before creating a key.
  not_generated_api_key_yet: () => (
    <VText>
      ທ່ານຍັງບໍ່ມີກະແຈ API. ອ່ານ<ExternalLink href="/policy-api">ເງື່ອນໄຂການໃຫ້ບໍລິການ API</ExternalLink>&nbsp;ກ່ອນສ້າງ.
    </VText>
  ),
  api_keys_intro: 'ໂປຣແກຣມທີ່ມີກະແຈເຫຼົ່ານີ້ໃຊ້ບັນຊີຂອງທ່ານໄດ້. ຢ່າໃຫ້ກະແຈກັບໃຜ.',
  api_key_create: 'ສ້າງກະແຈ API',
  // Makes a readable label out of an id: 7 gives "ກະແຈ 7". The result is a plain string, so it can
  // be passed on as the name in api_key_rename_one or api_key_revoke_question.
  api_key_name: ({ id }: Values<'id'>) => `ກະແຈ ${id}`,
  // Needs both moments, already formatted. The order is fixed, creation first and last use second,
  // with a dot between them. For a key without a last use, take api_key_unused, or this would
  // print "undefined" or "null" as the time.
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `ສ້າງເມື່ອ: ${created} · ໃຊ້ຫຼ້າສຸດ: ${used}`,
  // The counterpart for a key that was never used: the creation part is worded as in api_key_used,
  // so the two look alike in a list, and the part after the dot says so in words.
  api_key_unused: ({ created }: Values<'created'>) => `ສ້າງເມື່ອ: ${created} · ຍັງບໍ່ເຄີຍໃຊ້`,
  api_key_rename: 'ປ່ຽນຊື່',
  // Names the key in the phrase itself, where api_key_rename says only that something is renamed.
  // With several keys in a list, this tells apart actions that would otherwise all read the same.
  api_key_rename_one: ({ name }: Values<'name'>) => `ປ່ຽນຊື່: ${name}`,
  api_key_name_label: 'ຊື່',
  api_key_name_save: 'ບັນທຶກ',
  api_key_revoke: 'ຍົກເລີກກະແຈ',
  // The quotation marks show where the name begins and ends, which matters because keys can be
  // renamed to something that reads like part of the question. "ກະແຈ 7" gives: ຍົກເລີກ "ກະແຈ 7"
  // ບໍ່? The warning below adds that a revoked key cannot be restored.
  api_key_revoke_question: ({ name }: Values<'name'>) => `ຍົກເລີກ "${name}" ບໍ່?`,
  api_key_revoke_warning: 'ໂປຣແກຣມທີ່ໃຊ້ກະແຈນີ້ຈະຢຸດເຮັດວຽກທັນທີ. ກະແຈນີ້ກູ້ຄືນບໍ່ໄດ້.',
  // Announces a key by its id, never by the secret. The secret has its own label, api_key_secret,
  // and the guide below says that it is shown only once.
  api_key_new: ({ id }: Values<'id'>) => `ກະແຈ ${id} ພ້ອມແລ້ວ`,
  api_key_new_guide: 'ສຳເນົາດຽວນີ້ ແລະ ເກັບໄວ້ໃນບ່ອນປອດໄພ. ພວກເຮົາສະແດງເທື່ອດຽວເທົ່ານັ້ນ ແລະ ໃຜທີ່ມີກະແຈນີ້ກໍໃຊ້ບັນຊີຂອງທ່ານໄດ້.',
  api_key_secret: 'ກະແຈ API',
  api_key_saved: 'ຂ້ອຍເກັບກະແຈນີ້ໄວ້ແລ້ວ',
  api_proceed_verify: 'ດ້ວຍກະແຈ API, ໂປຣແກຣມຂອງທ່ານເອງໃຊ້ບັນຊີຂອງທ່ານໄດ້. ພວກເຮົາຈຶ່ງຕ້ອງຮູ້ກ່ອນວ່າທ່ານແມ່ນໃຜ.',
  api_proceed_ready: 'ດ້ວຍກະແຈ API, ໂປຣແກຣມຂອງທ່ານເອງໃຊ້ບັນຊີຂອງທ່ານໄດ້.',
  app_authorization_remove_app_successfully: 'ແອັບນັ້ນເຂົ້າໃຊ້ບັນຊີຂອງທ່ານບໍ່ໄດ້ອີກແລ້ວ.',
  app_authorization_access: 'ແອັບທີ່ໃຊ້ບັນຊີຂອງທ່ານໄດ້',
  app_authorization_none: 'ບໍ່ມີແອັບໃດເຂົ້າໃຊ້ບັນຊີຂອງທ່ານໄດ້. ກະແຈ API ຢູ່ອີກໜ້າໜຶ່ງ.',
  app_authorization_remove: 'ເອົາອອກ',
  // Asks about taking away an app's access, not about uninstalling the app. What follows from it,
  // and that reconnecting starts from the app, is said in the warning below.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `ຖອນສິດເຂົ້າໃຊ້ຂອງ ${app} ບໍ່?`,
  app_authorization_remove_warning: 'ແອັບນັ້ນຈະໃຊ້ບັນຊີຂອງທ່ານບໍ່ໄດ້ອີກ. ຖ້າຢາກເຊື່ອມຕໍ່ຄືນ, ໃຫ້ເລີ່ມຈາກແອັບນັ້ນ.',
  // The app's name opens the sentence with nothing before it, so an empty name would leave a
  // sentence without a subject. It only states the request; app_authorize_text explains what
  // allowing it means.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} ຂໍໃຊ້ບັນຊີຂອງທ່ານ`,
  app_authorize_text: 'ຖ້າທ່ານອະນຸຍາດ, ແອັບນີ້ຈະໃຊ້ບັນຊີຂອງທ່ານໄດ້ ຈົນກວ່າທ່ານຈະເອົາອອກໃນການຕັ້ງຄ່າ. ອະນຸຍາດສະເພາະແອັບທີ່ທ່ານໄວ້ໃຈ.',
  app_authorize_site: 'ເວັບຂອງແອັບ',
  app_authorize_user: 'ບັນຊີຂອງທ່ານຢູ່ບ່ອນນັ້ນ',
  app_authorize_back: 'ຂັ້ນຕໍ່ໄປ ພວກເຮົາຈະພາທ່ານໄປ',
  app_authorize_allow: 'ອະນຸຍາດ',
  app_authorize_refuse: 'ບໍ່ອະນຸຍາດ',
  app_authorize_incomplete: 'ລິ້ງນີ້ບໍ່ຄົບຖ້ວນ. ກັບໄປແອັບ ແລ້ວເລີ່ມໃໝ່ຈາກບ່ອນນັ້ນ.',

  // Terms and policies
  cano_title_root_terms_of_service: 'ເງື່ອນໄຂການໃຫ້ບໍລິການ',
  cano_title_root_privacy_policy: 'ນະໂຍບາຍຄວາມເປັນສ່ວນຕົວ',
  cano_title_root_trading_policy: 'ນະໂຍບາຍການຊື້ຂາຍ P2P',
  cano_title_root_api_terms_of_service: 'ເງື່ອນໄຂ API',
  cano_title_root_aml: 'ການຕ້ານການຟອກເງິນ',
  // The Lao word for version is already here, so pass the bare number: 3 gives "ເວີຊັນ 3".
  version: ({ version }: Values<'version'>) => `ເວີຊັນ ${version}`,
  // Says from when a policy applies. The field is effectiveDate although the key is
  // effective_date, and the value is printed as given, so format it for the reader first.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `ມີຜົນຕັ້ງແຕ່ ${effectiveDate}`,
  // Takes the country's name as it should be read, not its code: passing "vn" would put those two
  // letters into the heading.
  site_country_policy_title: ({ country }: Values<'country'>) => `ການຊື້ຂາຍໃນ ${country}`,
  site_country_policy_agree: 'ຍອມຮັບ',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      ກຳລັງພາທ່ານໄປໜ້າຣີວິວ. ຖ້າບໍ່ມີຫຍັງເກີດຂຶ້ນ,{' '}
      <Translator type="link" props={linkProps}>
        ເປີດ​ດຽວນີ້
      </Translator>
      .
    </Translator>
  ),
  sell_order_verified: 'ຢືນຢັນຄຳສັ່ງຂາຍຂອງທ່ານແລ້ວ.',
};
