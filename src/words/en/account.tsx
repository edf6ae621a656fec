import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Ul, VText } from '@/ui/markup';

export const account = {
  // Log in and sign up
  login_title: 'Log in or sign up',
  login_intro: 'We email you a link. There is no password to remember.',
  login_send_link: 'Email me a login link',
  login_with_company: ({ company }: Values<'company'>) => `Continue with ${company}`,
  login_google_needs_browser: 'To continue with Google, open this page in your browser.',
  login_promise: 'Buy and sell coins with other people, safely',
  login_promise_locked: 'The coin is locked first',
  login_promise_locked_text: 'When a trade opens, the seller can no longer take the coin away.',
  login_promise_fees: 'No hidden fees',
  login_promise_fees_text: 'You see every fee of ours before you confirm.',
  login_promise_support: 'Somebody is there for you',
  login_promise_support_text: 'If two traders disagree, our support team looks at the proofs and decides.',
  login_check_email: 'Check your email',
  login_link_sent: 'We sent you a login link. Open the email and tap the link.',
  login_link_late: 'It can take a minute. Nothing there? Look in your spam folder.',
  login_link_private: 'Keep the link to yourself: it opens your account. We never ask you for it.',
  login_send_again: 'Send the email again',
  login_link_sent_again: 'We sent you another email.',
  login_other_email: 'Use another email address',
  login_username_title: 'Choose your username',
  login_username_intro: 'This is how other traders see you.',
  login_referee_receive: ({ amount }: Values<'amount'>) => `You are invited: trade, and ${amount} is yours.`,
  login_create_account: 'Create my account',
  account_username_is_required: 'Enter a username.',
  account_invalid_username:
    'A username has 3 to 20 lower-case letters, digits or underscores, and begins with a letter.',
  account_policy_is_required: 'Accept the terms to create your account.',
  account_referral_is_required: 'Enter a referral code or a username.',
  account_ready: 'Your account is ready',
  account_ready_text: 'Go on where you left off.',
  account_email: 'Email',
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      We sent a login link to <VText bold>{email}</VText>. Open the email on this device and tap the link.
    </VText>
  ),
  account_username_required: 'Choose a username to finish signing up.',
  account_username_required_placeholder: 'For example linh_92',
  account_referrer_required_placeholder: 'Username of your friend',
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
  vantorix_term_agreement: () => (
    <VText>
      I have read and accept Vantorix's{' '}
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
  registration_complete_desc: () => (
    <VText>
      Your account is ready. <Link href="/kyc">Verify your identity</Link> to trade larger amounts and to withdraw
      money.
    </VText>
  ),
  register_complete_description: () => (
    <VText>
      Next, <Link href="/kyc">verify your account</Link>. It takes a few minutes.
    </VText>
  ),
  click_to_launch_desktop_app: () => (
    <VText>
      If nothing opens, press <VText bold>Open Vantorix Desktop</VText> in your browser's message.
    </VText>
  ),

  // Confirming an action with a code or a touch
  enter_authenticator_code: 'Code from your authenticator app',
  authenticator_code_placeholder: 'Enter the 6 digits that your authenticator app shows now.',
  authenticator_code_invalid: 'The code has 6 digits.',
  trust_this_device: 'Trust this device',
  use_touch_id_enabled_device_to_confirm_action: 'Confirm this on the phone where you turned on Touch ID or Face ID.',
  action_confirmation_not_found: 'There is nothing left to confirm here.',
  action_verification_cancelled_successfully: 'The request is cancelled.',
  action_verification_not_found_or_expired: 'This request has expired or is already done.',

  // Settings
  settings_page_info: 'Your account, its security and what we tell you about.',
  settings_section_account: 'Account',
  settings_section_security: 'Security',
  settings_section_other: 'More',
  settings_section_authenticator_auth: 'Authenticator app',
  settings_section_touch_id: 'Touch ID and Face ID',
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
  download_authenticator_application_title: 'Get an authenticator app',
  download_authenticator_application_guide: () => (
    <VText>
      It shows a new code every 30 seconds, so that nobody gets into your account with your email alone. If you have one
      already, press <VText bold>Next</VText>.
    </VText>
  ),
  scan_authenticator_qr_code_guide: () => (
    <VText>
      Open the authenticator app, choose <VText bold>Add account</VText> and scan this code.
    </VText>
  ),
  enter_authenticator_code_title: 'Enter the code',
  enter_authenticator_code_guide: () => (
    <VText>
      Type the <VText bold>6 digits</VText> that the app shows for Vantorix.
    </VText>
  ),
  settings_enable_authenticator_btn: 'Turn on',
  turn_on_authenticator_warning: 'Your account is protected by your email only. Turn on the authenticator app.',
  turn_on_now: 'Turn on now',
  enable_authenticator_now: 'Turn on the authenticator app',
  settings_profile_authenticator_action_verification_submitted:
    'We are checking your request to turn off the authenticator app. We will email you the result.',
  require_otp_on_trusted_device: 'Ask for a code on trusted devices too',
  change_setting: 'Enter your code to change this',
  change_setting_success_notice: 'Your setting is saved.',
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Take a photo of yourself holding your ID and a sheet of paper on which you wrote{' '}
      <VText bold>{handWrittenContent}</VText>. In the photo:
    </VText>
  ),
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Take a photo of yourself holding a sheet of paper on which you wrote <VText bold>{handWrittenContent}</VText>. In
      the photo:
    </VText>
  ),
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>your whole face can be seen, without glasses or a hat</Li>
        <Li>every word can be read</Li>
        <Li>the light is good and nothing is blurred</Li>
        <Li>nothing has been edited</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text:
    'Confirm withdrawals and other changes with your finger or your face instead of a code.',
  settings_profile_touch_id_enable: 'Turn on Touch ID or Face ID',
  enable_2fa_to_use_touch_id_face_id: 'To use Touch ID or Face ID, turn on the authenticator app first.',
  enable_2fa: 'Turn on the authenticator app',
  use_google_authenticator_to_disable_touch_id: 'Turn off Touch ID or Face ID with a code from your authenticator app.',
  submit_support_request: 'ask support to turn it off',
  settings_lost_touch_id_step_title_verify_account: 'Verify that it is you',
  settings_lost_touch_id_step_title_removal_verification: 'Ask to turn it off',
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      To turn off Touch ID or Face ID, take a photo of yourself holding your ID and a sheet of paper on which you wrote
      '<VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      To turn off Touch ID or Face ID, take a photo of yourself holding a sheet of paper on which you wrote '
      <VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),

  // Where the account can be opened from
  turn_on_vpn_access_allowance: 'You are using a VPN, and your account does not allow it yet.',
  allow_access_from_any_ips: 'Allow every address',
  allow_access_from_these_ips: 'Allow only these addresses',
  change_vpn_list_success_notice: 'Your VPN settings are saved.',
  no_trusted_devices: 'No trusted devices',
  trusted: 'Trusted',
  untrust: 'Stop trusting',
  current_device: 'This device',
  login_history: 'Login history',
  logout_device_confirmation: 'Log out on this device?',
  untrust_device_confirmation: 'Stop trusting this device? It will ask for a code again.',

  // Profile and codes
  updateSuccess: 'Your profile is saved.',
  uploadDocuments: 'Upload your documents',
  uploadOtherDocuments: 'Upload other documents',
  change_referral_code_success_notice: 'Your referral code is saved.',
  change_anti_phishing_code_success_notice:
    'Your anti-phishing code is saved. You will find it in every email from us.',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) => `Your account will be closed on ${time}.`,
  cancel_close_account_request: 'Keep my account',
  deactivation_reason_for_leaving: 'Why do you want to lock your account?',
  deactivation_reason_phone: 'I lost my phone',
  deactivation_reason_other: 'Something else',
  deactivation_reason_other_placeholder: 'Tell us what happened',

  // API keys and connected apps
  need_to_verify_for_using_api: 'Verify your identity to use the API.',
  verify_now_button: 'Verify now',
  not_generated_api_key_yet: () => (
    <VText>
      You have no API key yet. Read the <ExternalLink href="/policy">API terms of service</ExternalLink> before you make
      one.
    </VText>
  ),
  app_authorization_remove_app_successfully: 'The app can no longer use your account.',

  // Terms and policies
  cano_title_root_terms_of_service: 'Terms of Service',
  cano_title_root_privacy_policy: 'Privacy Policy',
  cano_title_root_trading_policy: 'P2P trading policy',
  cano_title_root_api_terms_of_service: 'API terms',
  cano_title_root_aml: 'Anti-money-laundering',
  version: ({ version }: Values<'version'>) => `Version ${version}`,
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `in effect since ${effectiveDate}`,
  site_country_policy_title: ({ country }: Values<'country'>) => `Trading in ${country}`,
  site_country_policy_agree: 'Accept',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <VText>
      Do you like Vantorix? <ExternalLink {...linkProps}>Rate us in the store</ExternalLink>.
    </VText>
  ),
  sell_order_verified: 'Your sell order is confirmed.',
};
