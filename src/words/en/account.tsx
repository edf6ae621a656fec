/*
 * Holds the English texts around an account, from logging in to closing it, as one object that is
 * read by key. A plain string is shown as it stands; a text that depends on something is a
 * function, which gets its values by name and returns a string or, where it needs bold words,
 * links or lists, React elements. Nothing is computed, formatted or kept here, so amounts, dates
 * and names must arrive the way they should read. Some of the keys also stand in WRITING in
 * src/words/alike.test.tsx and have to be renamed there too.
 */
import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';

/**
 * Several texts state the same rule and have to change together. The 24 hours without withdrawals
 * are in trust_this_device_text, money_stops_then and recovery_text; the 30 days before an account
 * closes are in close_account_text and close_account_consequence. Limits such as 3 to 20
 * characters for a username or 4 to 20 for the anti-phishing code are merely told here, not
 * enforced, so a text goes wrong if the check behind it changes alone. Functions that build a
 * string take Values and those that build elements take Nodes: an element put into a template
 * string would read "[object Object]".
 */
export const account = {
  // Log in and sign up
  login_title: 'Log in or create account',
  login_intro: "We'll email you a link. No password needed.",
  login_send_link: 'Email me a login link',
  // The company's name is a value, so one text serves each login provider: "Google" gives
  // "Continue with Google". login_google_needs_browser, in contrast, names Google itself and fits
  // no other company.
  login_with_company: ({ company }: Values<'company'>) => `Continue with ${company}`,
  login_google_needs_browser: 'To continue with Google, open this page in your browser.',
  login_promise: 'Buy and sell coins with other people',
  login_promise_locked: 'Coins are locked first',
  login_promise_locked_text: "While a trade is open, the seller can't touch the coins.",
  login_promise_fees: 'No hidden fees',
  login_promise_fees_text: 'You see all our fees before you confirm.',
  login_promise_support: "We're here to help",
  login_promise_support_text: 'If a trade goes wrong, our support team looks at the proof from both sides and decides.',
  login_check_email: 'Check your email',
  login_link_sent: "We've sent you a login link. Open the email and press the link.",
  login_link_late: 'It can take a minute. Still nothing? Check your spam folder.',
  login_link_private: "Don't share the link: it opens your account. We'll never ask you for it.",
  login_send_again: 'Send the email again',
  login_link_sent_again: "We've sent you another email. Use the link in the newest one: older links no longer work.",
  // Tells who is logged in now; login_stay is worded as the matching way on, so both need the same
  // name.
  login_already: ({ name }: Values<'name'>) => `You're logged in as ${name}`,
  // Differs from login_with_company in one word: "as" goes with a person's account, "with" goes
  // with a company that vouches for them.
  login_stay: ({ name }: Values<'name'>) => `Continue as ${name}`,
  logout_question: 'Log out?',
  logout_question_text: 'You opened a link that logs you out.',
  logout_yes: 'Log out',
  logout_no: 'Stay logged in',
  // Here name is the account that the link would open, not the one that may be open already.
  // login_as_text goes on from this question with a warning about links that weren't asked for.
  login_as: ({ name }: Values<'name'>) => `Log in as ${name}?`,
  login_as_text: 'This link was not asked for here. Continue only if this is your own account.',
  // Here name is the account that is open now, unlike in login_as and login_as_yes. If linh_92 is
  // logged in and a link is for minh_88, the question names minh_88 and this text names linh_92;
  // with the two swapped, people would be told that the wrong account is about to be logged out.
  login_as_instead: ({ name }: Values<'name'>) => `You're logged in as ${name}. We'll log you out first.`,
  // Repeats the name from the question in login_as, so that the button can be understood without
  // it. It takes the account to be opened, never the one being left.
  login_as_yes: ({ name }: Values<'name'>) => `Log in as ${name}`,
  login_as_no: "That's not me",
  login_other_email: 'Use a different email address',
  login_username_title: 'Choose your username',
  login_username_intro: 'This is the name other traders see.',
  login_invitation_unknown:
    "This invitation link doesn't work. You can create an account all the same, or ask your friend for a new link.",
  login_invited_already:
    "You already have an account. If a friend invited you and you haven't traded yet, enter their referral code in your settings.",
  // The invitation for when the referrer is known but there is no amount to promise.
  // login_invited_for has both, and login_referee_receive has the amount alone. They are separate
  // texts because a missing value would be printed as "undefined".
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer} invites you to Vantorix.`,
  // The amount goes in as it is, so it must bring its currency along: a bare 5 would read "You can
  // get 5 for trading here". The promise is tied to trading, and how it works is left for later,
  // as in login_referee_receive.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} invites you to Vantorix. You can get ${amount} for trading here: we'll show you how once your account is ready.`,
  login_invited_room: 'If their KOVRA mining room still has a free place, you can join it. Mining costs nothing.',
  // Names no one, so it also fits where the amount is known and the referrer isn't. It makes the
  // same promise as login_invited_for; a change to the terms of the reward belongs in both.
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `You've been invited: you can get ${amount}. We'll show you how once your account is ready.`,
  login_create_account: 'Create account',
  login_referral_title: 'Who invited you?',
  login_referral_intro:
    'It looks like an invitation link brought you here. Check who sent it, or continue without a name.',
  login_referral_nobody: 'No one invited me',
  account_username_is_required: 'Enter a username.',
  account_invalid_username: 'Use 3 to 20 lower-case letters, digits or underscores, starting with a letter.',
  account_policy_is_required: 'Agree to the terms to create your account.',
  account_referral_is_required: 'Enter a referral code or username.',
  account_ready: 'Your account is ready',
  account_ready_phone: 'Verify your phone number, and you can deposit and withdraw money. It takes a minute.',
  account_ready_phone_coins: 'You need a verified phone number to withdraw coins. It takes a minute.',
  account_phone_later: 'Later',
  account_email: 'Email',
  // The address is set in bold so that a typing mistake in it stands out. It takes a node, not
  // just a string, because it is placed between tags. The sentence stands on one line of the
  // source, which keeps the spaces around the address; a break right before or after a tag would
  // remove them.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      We've sent a login link to <VText bold>{email}</VText>. Open the email on this device and press the link.
    </VText>
  ),
  account_username_required: 'Choose a username to create your account.',
  account_username_required_placeholder: 'For example, linh_92',
  account_referrer_required_placeholder: "Your friend's username",
  referrer: 'Invited by',
  referral_code: 'Referral code',
  referral_code_or_username: 'Referral code or username',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      Vantorix's{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Terms of Service
      </ExternalLink>{' '}
      and{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Privacy Policy
      </ExternalLink>
      .
    </VText>
  ),
  // A whole sentence, unlike vantorix_term, which holds the names of the two documents alone and
  // completes a sentence given elsewhere. The links are the same in both, so a changed address
  // belongs in both. JSX drops a line break next to a tag together with the indentation, hence the
  // explicit spaces: without them this would read "Vantorix'sTerms of Service". The full stop on
  // its own line relies on the same rule and ends up directly behind "Privacy Policy".
  vantorix_term_agreement: () => (
    <VText>
      I've read and agree to Vantorix's{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Terms of Service
      </ExternalLink>{' '}
      and{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Privacy Policy
      </ExternalLink>
      .
    </VText>
  ),
  // Says that the account is ready before it asks for the identity check, so it can stand alone.
  // The link is part of the sentence, and the full stop after it stays outside the link.
  registration_complete_desc: () => (
    <VText>
      Your account is ready. To trade with other people, <Link href="/kyc">verify your identity</Link>.
    </VText>
  ),
  // Leads to the same page as registration_complete_desc but doesn't say that the account is
  // ready, so it suits a place where that has been said. It goes through ExternalLink, the other
  // through Link; the two are not interchangeable by their words alone.
  register_complete_description: () => (
    <VText>
      To trade with other people, take a few minutes to <ExternalLink href="/kyc">verify your identity</ExternalLink>.
    </VText>
  ),
  // The bold words quote what the browser offers to open, so they have to match the name of the
  // desktop app, which login_launching_desktop uses as well.
  click_to_launch_desktop_app: () => (
    <VText>
      When your browser asks, choose <VText bold>Open Vantorix Desktop</VText>.
    </VText>
  ),
  login_launching_desktop: 'Launching Vantorix Desktop',

  // Confirming an action with a code or a touch
  enter_authenticator_code: 'Authenticator code',
  authenticator_code_placeholder: 'Enter the 6-digit code from your authenticator app.',
  authenticator_code_invalid: 'Enter all 6 digits.',
  action_denied: "We've cancelled it. If someone else is in your account, lock it now.",
  trust_this_device: 'Trust this device',
  trust_this_device_text:
    "Then money leaves from here without a code, until you log out. For the first 24 hours, you can't withdraw or pay, and you can only sell, with a code, if you're paid into a bank account where buyers have paid you before.",
  use_touch_id_enabled_device_to_confirm_action: 'Confirm this on the phone where you use your fingerprint or face.',
  confirm_on_touch_id_phone:
    "You can't confirm this here. Start again on the phone where you use your fingerprint or face.",
  confirm_it_is_you: "Confirm that it's you",
  confirm_code_mailed: "We've emailed you a 6-digit code.",
  confirm_mailed_code: 'Code from our email',
  confirm_by_touch_id: 'Confirm with your fingerprint or face.',
  confirm_coin_withdrawal: 'Confirm your withdrawal',
  confirm_coin_gift: 'Confirm your gift',
  confirm_fiat_withdrawal: 'Confirm your withdrawal',
  confirm_payout_account: 'Confirm your new payout account',
  confirm_api_key: 'Confirm your new API key',
  confirm_authorized_app: 'Confirm access for this app',
  confirm_peer_certificate: 'Confirm that you trust this trader',
  confirm_offer: 'Confirm your offer',
  action_confirmation_not_found: "We couldn't find this request. It may have expired.",
  confirm_take_back: "Don't send it",
  action_confirmation_over:
    "This request isn't open in this account. Did you start it in another one? Log in there. If not, nothing was sent or changed, and you can start again.",
  action_verification_cancelled_successfully:
    "We've cancelled this request. If someone else is in your account, lock it now.",
  action_verification_not_cancelled: "We couldn't cancel this request. Open the link in our email again.",
  action_verification_not_found_or_expired:
    "This request is no longer open. If it wasn't yours, someone else has been in your account. Lock it now.",

  // Settings
  settings_page_info: 'Manage your account, security and notifications.',
  setting_on: 'On',
  setting_off: 'Off',
  settings_section_account: 'Account',
  settings_section_security: 'Security',
  settings_section_other: 'More',
  settings_section_authenticator_auth: 'Authenticator app',
  settings_section_touch_id: 'Fingerprint or face',
  settings_section_notifications: 'Notifications',
  settings_section_profile: 'Profile',
  settings_section_other_blacklist: 'Blocked traders',
  settings_section_other_recent_used_ips: 'Recent logins',
  anti_phishing_code: 'Anti-phishing code',
  saved_addresses: 'Saved addresses',
  vpn_access: 'VPN access',
  device_management: 'Devices',
  api_access: 'API access',
  deactivate_my_account: 'Lock my account',
  close_my_account: 'Close my account',

  // Authenticator app
  authenticator_off_text:
    'Codes from an app on your phone protect your money, even if someone gets into your email. It takes two minutes.',
  authenticator_on_text:
    'Before your money or coins go to anyone else, we ask for a code from your authenticator app. On trusted devices, you choose.',
  authenticator_is_on: 'The authenticator app is on.',
  authenticator_is_off: 'The authenticator app is off.',
  authenticator_turn_off: 'Turn off',
  authenticator_leave_on: 'Leave it on',
  authenticator_mailed_guide: "We've also emailed you a 6-digit code. It shows us that it's really you.",
  money_stops_then:
    "For 24 hours after this step, you can't withdraw or send money or coins, and you can only sell if you're paid into a bank account where buyers have paid you before.",
  authenticator_turn_off_guide:
    'Only your email will protect your account after this. Enter a code from your authenticator app to turn it off.',
  authenticator_turn_off_guide_touch_id:
    'After this, you can confirm withdrawals and other changes only on the phone that knows your fingerprint or face. Enter a code from your authenticator app to turn it off.',
  scan_authenticator_qr_code_title: 'Add Vantorix to the app',
  authenticator_key_guide:
    "Is the app on this phone, or can't you scan? Copy this key into it. We show it only now, so don't share it with anyone.",
  authenticator_key: 'Key',
  authenticator_code_wrong: "This code isn't right. Enter the newest one from your authenticator app.",
  download_authenticator_application_title: 'Get an authenticator app',
  // The text is wrapped between "with" and "just" without an explicit space, because JSX joins
  // wrapped lines of plain text with one space. It is a break beside a tag that needs the space
  // written out.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>An authenticator app</VText> shows a new code every 30 seconds, so no one can take your money with
      just your email. Already have one? Go to the next step.
    </VText>
  ),
  // The bold words carry the instruction, and the rest says what it is for. The space after the
  // closing tag survives because text follows it on the same line. Whoever can't scan is served by
  // authenticator_key_guide instead.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      <VText bold>Scan this QR code</VText> with your authenticator app to add Vantorix.
    </VText>
  ),
  enter_authenticator_code_title: 'Enter the code',
  // The number of digits is also told in authenticator_code_placeholder and
  // authenticator_code_invalid. If codes ever get another length, the three have to change
  // together, and so do their translations.
  enter_authenticator_code_guide: () => (
    <VText>
      <VText bold>Enter the 6 digits</VText> your authenticator app shows for Vantorix.
    </VText>
  ),
  settings_enable_authenticator_btn: 'Turn on',
  turn_on_authenticator_warning: 'Only your email protects your account. Turn on the authenticator app too.',
  turn_on_now: 'Turn on now',
  enable_authenticator_now: 'Turn on the authenticator app',
  settings_profile_authenticator_action_verification_submitted:
    "We've been asked to turn off your authenticator app, and we're checking that it was you. If it wasn't, cancel the request now.",
  require_otp_on_trusted_device: 'Ask for a code on trusted devices too',
  require_otp_on_trusted_device_reason: 'Safer when others can use your computer or phone.',
  require_otp_on_trusted_device_on:
    'Once this is on, withdrawing, selling and paying need a code on a trusted device too.',
  require_otp_on_trusted_device_off:
    'Once this is off, withdrawing, selling and paying need no code on a trusted device.',
  change_setting_delayed: 'An earlier change to your security settings is still under way. Try again when it is done.',
  change_setting: 'Confirm this change',
  change_setting_success_notice: 'Your change has been saved.',
  // Ends with a colon because the conditions follow from
  // settings_lost_authenticator_disable_authenticator_message_content; shown without that list,
  // the sentence would lead nowhere. The words to be written by hand arrive as a value and are set
  // in bold, without quotes, after an explicit space that the line break would otherwise swallow.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      To turn off the authenticator app, take a selfie holding your ID and a sheet of paper on which you've written{' '}
      <VText bold>{handWrittenContent}</VText>. Your photo must meet these conditions:
    </VText>
  ),
  // The same request without the ID: just the sheet of paper is asked for. It leads into the same
  // list of conditions, which mentions the paper but no ID and therefore fits both versions. Keep
  // it that way when a condition is added.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      To turn off the authenticator app, take a selfie holding a sheet of paper on which you've written{' '}
      <VText bold>{handWrittenContent}</VText>. Your photo must meet these conditions:
    </VText>
  ),
  // Completes either of the two titles above, which end with "Your photo must meet these
  // conditions:". Each condition is a full sentence with its own full stop. The elements have no
  // props, so when wordsIn in src/words/alike.test.tsx flattens this, each Li closes with a line
  // break and the text becomes four lines, the last of which supplies the closing mark that
  // translations are compared with.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>It hasn't been edited.</Li>
        <Li>It's sharp, not blurred.</Li>
        <Li>The arm holding the paper is clearly visible.</Li>
        <Li>The words on the paper are handwritten.</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text:
    'Confirm withdrawals and other changes with your fingerprint or face instead of a code.',
  touch_id_changed:
    'The fingerprints or faces on this phone have changed, so it no longer confirms for you. In Settings, turn fingerprint or face off, then on again.',
  touch_id_is_on: 'Confirming by fingerprint or face is on.',
  touch_id_is_off: 'Confirming by fingerprint or face is off.',
  touch_id_turn_off: 'Turn off fingerprint or face',
  touch_id_turn_off_prompt: 'Turn off fingerprint or face for Vantorix',
  touch_id_on_here: 'You confirm withdrawals and other changes with your fingerprint or face on this phone.',
  touch_id_on_elsewhere:
    "Fingerprint or face is on, but this device can't confirm with it. Have you lost your phone, changed its fingerprints or faces, or got a new one? Turn it off here, then on again on the phone you use.",
  touch_id_not_available:
    "This device can't check your fingerprint or face. If it has a sensor, set it up in the device's settings first.",
  settings_profile_touch_id_enable: 'Turn on fingerprint or face',
  enable_2fa_to_use_touch_id_face_id: 'To confirm with your fingerprint or face, turn on the authenticator app first.',
  enable_2fa: 'Turn on the authenticator app',
  use_google_authenticator_to_disable_touch_id: 'Turn off fingerprint or face with a code from your authenticator app.',
  submit_support_request: 'Ask support to turn it off',
  settings_lost_touch_id_step_title_verify_account: "Confirm it's you",
  settings_lost_touch_id_step_title_removal_verification: 'Request to turn it off',
  // Quotes surround the words to be written, and the line break after the opening one adds no
  // space because JSX drops it. An explicit space here would end up inside the quotes and look
  // like part of what has to be copied. WRITING in src/words/alike.test.tsx excepts this key for
  // both Chinese versions, which end with the words themselves, so the key has to be renamed there
  // as well.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      To turn off fingerprint or face, take a selfie holding your ID and a sheet of paper on which you've written '
      <VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),
  // The version for people who needn't hold their ID. Quotes and spacing work as in the text
  // above, and this key too is among the exceptions for both Chinese versions. A new wording for
  // what must be written belongs in both texts.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      To turn off fingerprint or face, take a selfie holding a sheet of paper on which you've written '
      <VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),

  // Lost phones
  recovery_title: 'Lost your phone?',
  recovery_text:
    "We check that it's you, then turn the authenticator app off. For 24 hours after that, you can't withdraw or send money or coins, and you can only sell if you're paid into a bank account where buyers have paid you before.",
  recovery_start: 'Start the check',
  recovery_verify_first: "Verify your identity first. Then we can be sure that it's you who asks.",
  recovery_verify_now: 'Verify my identity',
  recovery_we_check: 'We check',
  recovery_send: 'Send request',
  recovery_selfie_required: 'Add your selfie.',
  // The date follows "on", so it has to be a calendar date: "on 3 May" reads well, "on yesterday"
  // doesn't. The offer to cancel at the end goes with recovery_cancel, the label for doing so.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `We got this request on ${date}. We're checking the selfie and will email you the result. If it wasn't you, cancel the request.`,
  recovery_cancel: 'Cancel this request',
  feedback_open: 'Tell us how it went',
  feedback_title: 'How did it go?',
  feedback_easy: 'It was quick and easy',
  feedback_slow: 'It took too long',
  feedback_unclear: "I didn't know what to do",
  feedback_other: 'Something else',
  feedback_comment: 'What should we do better?',
  feedback_comment_optional: 'What should we do better? (optional)',
  feedback_send: 'Send',
  feedback_thanks: "Thank you. We'll use it to do better.",
  feedback_not_sent: "We couldn't send this. Check your connection and try again.",

  // Codes that settings ask for
  setting_not_now: 'Not now',
  setting_needs_authenticator: 'This needs a code from an authenticator app. Turn it on first.',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: "You're using a VPN, but your account doesn't allow VPN access yet.",
  allow_access_from_any_ips: 'Allow any VPN',
  allow_access_from_these_ips: 'Allow only VPNs with these IP addresses',
  allowed_ips_example: 'For example, 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: 'Your VPN settings have been saved.',
  vpn_access_text: 'A VPN hides where you are, also from us. Allow it only if you use one yourself.',
  vpn_access_allow: 'Open my account through a VPN',
  recent_logins_text: "Your account was opened from these IP addresses. Don't know one? Log that device out.",
  recent_logins_to_devices: 'See my devices',
  trusted_devices: 'Trusted devices',
  no_trusted_devices: 'No trusted devices',
  trusted: 'Trusted',
  untrust: 'Stop trusting',
  current_device: 'This device',
  devices_logged_out: 'All other devices are logged out.',
  logout_others: 'Log out everywhere else',
  logout_others_confirmation: 'Log out all devices but this one?',
  login_history: 'Login history',
  logout_device_confirmation: 'Log out on the device below?',
  untrust_device_confirmation: "Stop trusting the device below? You'll have to enter codes on it again.",

  // Profile and codes
  updateSuccess: 'Your profile has been saved.',
  profile_name: 'Name on your profile',
  profile_name_seen: 'Other traders see it on your profile once you save it.',
  profile_name_short: 'Enter 2 characters or more.',
  profile_volume: 'How much you have traded',
  profile_volume_exact: 'Everyone can see it',
  profile_volume_hidden: 'Only you can see it',
  uploadDocuments: 'Upload your documents',
  uploadOtherDocuments: 'Upload other documents',
  referral_code_text:
    'Did a friend invite you? Enter their referral code or username. If you enter it after your first trade, it brings no reward.',
  change_referral_code_success_notice: "We've saved who invited you. If you've already traded, this brings no reward.",
  anti_phishing_text:
    "Choose a code that only you and we know. It's in every email from us, so you can tell it from a fake one.",
  // Shows the saved code as it is, with no full stop after it, since a mark there could be taken
  // for a part of the code.
  anti_phishing_current: ({ code }: Values<'code'>) => `Your code now: ${code}`,
  anti_phishing_new: 'New code',
  anti_phishing_form: 'Use 4 to 20 letters or digits.',
  change_anti_phishing_code_success_notice:
    "Your anti-phishing code has been saved. You'll see it in every email from us.",

  // Notifications
  notification_settings_text: 'Choose what we tell you about while you do something else.',
  notification_settings_trades: 'A trade moves on',
  notification_settings_messages: 'A trader writes to me',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `Your account will close on ${time}. Still have money or coins here? Then keep your account until you've withdrawn them.`,
  cancel_close_account_request: 'Keep my account',
  close_account_text: 'After 30 days we close your account for good. Until then you can change your mind.',
  close_account_before: 'First finish your trades, and withdraw all your money and coins.',
  close_account_question: 'Close your account?',
  close_account_consequence:
    'Have you withdrawn all your money and coins? Once you ask us to close the account, you may not be able to. It closes in 30 days, and until then you can change your mind.',
  close_account_reason: 'What made you decide? (optional)',
  deactivate_account_text:
    'Lost your phone, or is someone else in your account? Lock it. All other devices are logged out, and no one can trade or withdraw until our support team unlocks it.',
  deactivate_account_question: 'Lock your account?',
  deactivate_account_consequence:
    "Only our support team can unlock it. If you've sent money for a trade that's still open, open that trade afterwards and tell us you've paid.",
  account_deactivated: 'Your account is locked. No one can trade or withdraw. To unlock it, write to our support team.',
  deactivation_reason_for_leaving: 'Why do you want to lock your account?',
  deactivation_reason_phone: 'I lost my phone',
  deactivation_reason_other: 'Something else',
  deactivation_reason_other_placeholder: 'Tell us what happened',

  // API keys and connected apps
  need_to_verify_for_using_api: 'Verify your identity to use the API.',
  // The explicit space after the link keeps "service" and "before" apart, because the line breaks
  // right behind it. The advice to read the terms comes before the key exists, so this text suits
  // an empty list, not one with keys in it.
  not_generated_api_key_yet: () => (
    <VText>
      You don't have an API key yet. Read the <ExternalLink href="/policy-api">API terms of service</ExternalLink>{' '}
      before you create one.
    </VText>
  ),
  api_keys_intro: 'Programs that have one of these keys can use your account. Share a key with no one.',
  api_key_create: 'Create API key',
  // A name made from the id, for a key that has none of its own: id 7 gives "Key 7". api_key_new
  // uses the same words, so that a new key can be found again in the list.
  api_key_name: ({ id }: Values<'id'>) => `Key ${id}`,
  // Both dates are put in as they come. For a key that was never used there is no second date, and
  // this text would then print "Last used: undefined"; api_key_unused is there for that case.
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `Created: ${created} · Last used: ${used}`,
  // Starts exactly like api_key_used, so that used and unused keys line up in a list. Change the
  // first half in both.
  api_key_unused: ({ created }: Values<'created'>) => `Created: ${created} · Not used yet`,
  api_key_rename: 'Rename',
  // Takes a name, not an id. With the text of api_key_name passed in, it reads "Rename: Key 7";
  // the colon keeps the command apart from a name that could be a phrase itself.
  api_key_rename_one: ({ name }: Values<'name'>) => `Rename: ${name}`,
  api_key_name_label: 'Name',
  api_key_name_save: 'Save',
  api_key_revoke: 'Revoke',
  // The quotes show where the name begins and ends, which matters for names of several words:
  // Revoke "Price bot"? The question mark stays outside them, as it isn't part of the name.
  // api_key_revoke_warning adds what can't be undone.
  api_key_revoke_question: ({ name }: Values<'name'>) => `Revoke "${name}"?`,
  api_key_revoke_warning: "Programs that use this key will stop working right away. This can't be undone.",
  // Uses the id, in the words of api_key_name. The guide that follows tells people to copy the key
  // now, since it is shown just this once.
  api_key_new: ({ id }: Values<'id'>) => `Key ${id} is ready`,
  api_key_new_guide:
    'Copy it now and keep it in a safe place. We show it only this once, and anyone who has it can use your account.',
  api_key_secret: 'API key',
  api_key_saved: 'I have saved this key',
  api_proceed_verify:
    "With an API key, your own programs can use your account. That's why we need to know who you are first.",
  api_proceed_ready: 'With an API key, your own programs can use your account.',
  app_authorization_remove_app_successfully: 'The app can no longer access your account.',
  app_authorization_access: 'Apps that can use your account',
  app_authorization_none: 'No app has access to your account. API keys have a page of their own.',
  app_authorization_remove: 'Remove',
  // Asks about access, not about the app itself: removing it here deletes nothing on the app's
  // side. The warning below says how to connect it again.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `Remove access for ${app}?`,
  app_authorization_remove_warning:
    'The app will no longer be able to use your account. To connect it again, start from the app.',
  // The app's name opens the sentence, so it is shown with whatever capitals it has. It is a claim
  // by the app; app_authorize_site and app_authorize_user label further details by which people
  // can judge it.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} wants to use your account`,
  app_authorize_text:
    'If you allow this, the app can use your account until you remove it in your settings. Allow only apps you trust.',
  app_authorize_site: 'Website of the app',
  app_authorize_user: 'Your account there',
  app_authorize_back: 'Next, we take you to',
  app_authorize_allow: 'Allow',
  app_authorize_refuse: "Don't allow",
  app_authorize_incomplete: 'This link is incomplete. Go back to the app and start again from there.',

  // Terms and policies
  cano_title_root_terms_of_service: 'Terms of Service',
  cano_title_root_privacy_policy: 'Privacy Policy',
  cano_title_root_trading_policy: 'P2P trading policy',
  cano_title_root_api_terms_of_service: 'API terms',
  cano_title_root_aml: 'Anti-money laundering',
  // The parameter has the same name as the key. It holds the number alone: 3 gives "Version 3",
  // while "v3" would give "Version v3".
  version: ({ version }: Values<'version'>) => `Version ${version}`,
  // Starts in lower case and has no full stop, so it reads as part of a longer line, for instance
  // after a version: "Version 3, in effect since 1 March". A capital letter here would break such
  // a line in two.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `in effect since ${effectiveDate}`,
  // The country's name follows "in" directly, so a name that needs an article must bring it along:
  // "the Philippines" gives "Trading in the Philippines".
  site_country_policy_title: ({ country }: Values<'country'>) => `Trading in ${country}`,
  site_country_policy_agree: 'Agree',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      Taking you to the review page. If nothing happens,{' '}
      <Translator type="link" props={linkProps}>
        open it now
      </Translator>
      .
    </Translator>
  ),
  sell_order_verified: 'Your sell order has been confirmed.',
};
