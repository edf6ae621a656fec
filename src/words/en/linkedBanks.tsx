import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';

/** Bank accounts that we may use or watch, and the bank's codes for them. */
export const linkedBanks = {
  // Linked bank accounts
  auto_bank_accounts_notice_adding_success: ({ bankName }: Values<'bankName'>) =>
    `Your ${bankName} account has been added.`,
  auto_bank_accounts_notice_editting_success: ({ bankName }: Values<'bankName'>) =>
    `Your ${bankName} account has been updated.`,
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      Your <VText bold>{bankName}</VText> bank account <VText bold>****{last4DigitAccountNumber}</VText> has been
      verified successfully.
    </VText>
  ),
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    last4DigitAccountNumber,
    statusExplanation,
  }: Nodes<'bankName' | 'last4DigitAccountNumber' | 'statusExplanation'>) => (
    <VText>
      We couldn't verify your <VText bold>{bankName}</VText> bank account{' '}
      <VText bold>****{last4DigitAccountNumber}</VText>: {statusExplanation}
    </VText>
  ),
  suggested_bank_warning: ({
    bankName,
    currency,
    suggestedBankNamesText,
  }: Values<'bankName' | 'currency' | 'suggestedBankNamesText'>) =>
    `All ${currency} partners for ${bankName} are busy right now. Please try another bank: ${suggestedBankNamesText}. Thank you for your patience.`,
  mesh_banking_attention_dispute_report: () => (
    <VText>
      <VText bold>Attention: </VText>
      <VText>If you learn of a fraudulent deposit to this account, please report it to us.</VText>
    </VText>
  ),
  mesh_banking_increase_daily_transfer_limit_policy: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Ask your bank to raise your daily transfer limit to ${formattedAmount}.`,

  // Codes from the bank
  access_bank_activate_smart_otp_intro: () => (
    <VText>
      <P>How to turn on Software OTP for Access Bank</P>
      {'\n'}
      Step 1: Call Access Bank and ask to turn on Software OTP for your account. The bank gives you a{' '}
      <VText bold>serial number</VText> and an <VText bold>activation code</VText>.{'\n'}
      Step 2: Enter both in the form below. Vantorix then gives you a <VText bold>registration code</VText>.{'\n'}
      Step 3: Give the <VText bold>registration code</VText> to the bank.
    </VText>
  ),
  access_bank_activate_smart_otp_guide: () => (
    <VText>
      Give this <VText bold>registration code</VText> to Access Bank to finish.
    </VText>
  ),
  enter_otp_code_and_id_number: () => (
    <VText>
      Enter your <VText bold>OTP code</VText> and your full <VText bold>ID number</VText> below to turn on Smart OTP.
    </VText>
  ),
  email_otp_activation_guide_step_1: ({ receiverEmail }: Nodes<'receiverEmail'>) => (
    <VText>
      <VText bold>Step 1:</VText> At your bank, change the email address that receives your OTP codes to{' '}
      <ExternalLink href={`mailto:${receiverEmail}`}>{receiverEmail}</ExternalLink>
    </VText>
  ),
  email_otp_activation_guide_step_2: ({ receiverEmail }: Nodes<'receiverEmail'>) => (
    <VText>
      <VText bold>Step 2:</VText> Make a transfer from this bank account. Email OTP is on as soon as{' '}
      <ExternalLink href={`mailto:${receiverEmail}`}>{receiverEmail}</ExternalLink> receives the bank's OTP email.
    </VText>
  ),
  sms_otp_activation_guide_step_2: () => (
    <VText>
      <VText bold>Step 2:</VText> Enter the access code below in the Vantorix SMS Forwarder app to finish.
    </VText>
  ),
  software_otp_semi_auto_guide: ({ fiat_token, portal_name }: Values<'fiat_token' | 'portal_name'>) =>
    `Once your ${portal_name} account is active, keep an eye on your phone whenever you buy ${fiat_token}: your bank asks you to approve each payment.`,
  capitec_activate_remote_app_guide_step_1: ({
    smsActivationMessage,
    smsNumber,
  }: Nodes<'smsActivationMessage' | 'smsNumber'>) => (
    <VText>
      Step 1: Text <VText italic>{smsActivationMessage}</VText> to <VText bold>{smsNumber}</VText>
    </VText>
  ),
  techcombank_deactivate_smart_otp_by_sms_intro: () => (
    <VText>
      To turn off Smart OTP on your other phone, send this SMS to 8049:{'\n'}
      <VText bold>TCB HUY SMARTOTP</VText>
    </VText>
  ),
  dbs_enter_pin: () => (
    <VText>
      <VText bold>Step 1:</VText> Install the DBS app, register its digital token and enter your PIN here.
    </VText>
  ),
  dbs_install_automate_app: () => (
    <VText>
      <VText bold>Step 2:</VText> Install the automation app and enter the activation code shown below.
    </VText>
  ),
  dbs_start_otp_flow: () => (
    <VText>
      <VText bold>Step 3:</VText> Start the DBS OTP flow in the automation app.
    </VText>
  ),

  // Accounts, and how they stand
  mesh_banking_title: 'Bank accounts for transfers',
  mesh_banking_account_list: 'Your accounts',
  mesh_banking_no_invitation_message: "This is by invitation only. If you're invited, your accounts show here.",
  mesh_banking_verification_status: 'Verification',
  mesh_banking_account_pending_verification: 'Waiting to be checked',
  mesh_banking_account_being_verification: 'Being checked',
  mesh_banking_account_succeed_verification: 'Verified',
  mesh_banking_account_failed_verification: 'Check failed',
  auto_bank_account_label: 'Account',
  auto_bank_account_number: 'Account number',
  auto_bank_account_status_pending: 'Being checked',
  auto_bank_account_status_pending_message:
    'We log in to your bank once to check the details. This takes about a minute.',
  auto_bank_account_status_verified: 'Verified',
  auto_bank_account_status_verify_failed: 'Check failed',
  auto_bank_account_button_edit: 'Change login details',
  auto_bank_account_button_delete: 'Remove',
  auto_bank_accounts_notice_deleting_success: 'Your account has been removed.',
  auto_bank_accounts_notice_requesting_remove_success:
    'Your account will be removed soon. Until then you can undo this.',
  mesh_banking_undo_removal_request_success: 'Your account stays.',
  verify_bank_account_again_success_message: "We're checking your account again.",

  // Adding an account, and what stands behind it
  mesh_banking_add_bank_account_title: 'Add a bank account',
  mesh_banking_add_bank_notice: 'Choose your bank. The account has to be in your own name.',
  mesh_banking_step_add_security_amount: 'Set coins aside as security',
  mesh_banking_add_secure_notice:
    'The more you set aside, the more money can pass through your account. You get the coins back when you remove the account.',
  mesh_banking_client_secure_successfully: 'Your coins are set aside.',
  mesh_banking_top_commissions_intro: 'See what people earn with their accounts.',
  button_show_top_commissions: 'Top commissions',
  mesh_banking_update_security_question_policy: 'At your bank, change your security questions to these:',
  question: 'Question',
  answer: 'Answer',
  report_fraudulent_deposit: 'Report a fraudulent deposit',
  add_deposit_dispute_report_success: 'Thank you. We look into it right away.',

  // Accounts that see incoming payments
  p2p_banking_title: 'Bank accounts that see payments',
  p2p_banking_account_list: 'Your accounts',
  p2p_banking_no_invitation_message: "This is by invitation only. If you're invited, your accounts show here.",
  p2p_banking_not_found_title: "We can't find this account.",
  p2p_banking_add_bank_account_title: 'Link a bank account',
  p2p_banking_add_bank_notice:
    'Choose your bank. We then see when a buyer has paid you, and release the coins for you.',
  p2p_banking_verification_status: 'Verification',
  p2p_banking_account_pending_verification: 'Waiting to be checked',
  p2p_banking_account_being_verification: 'Being checked',
  p2p_banking_account_succeed_verification: 'Verified',
  p2p_banking_account_failed_verification: 'Check failed',
  p2p_banking_activating_otp_explain:
    'Your bank asks for a code at each login. Turn the codes on here, and we can keep watching for payments.',

  // Turning the bank's codes on and off
  activate: 'Turn on',
  activated: 'On',
  activating: 'Being turned on',
  deactivate: 'Turn off',
  deactivating: 'Being turned off',
  deactivate_failed: "Couldn't be turned off",
  activate_smart_otp: 'Turn on Smart OTP',
  activate_software_otp: 'Turn on Software OTP',
  deactivate_smart_otp: 'Turn off Smart OTP',
  deactivate_smart_otp_confirmation:
    "Turn off Smart OTP here? We then can't use this account until you turn it on again.",
  deactivate_software_otp: 'Turn off Software OTP',
  deactivate_software_otp_confirmation:
    "Turn off Software OTP here? We then can't use this account until you turn it on again.",
  deactivate_remote_app: "Turn off the bank's app",
  deactivate_remote_app_confirmation:
    "Turn off the bank's app here? We then can't use this account until you turn it on again.",
  deactivate_by_sms: 'Turn off by SMS',
  deactivate_smart_otp_by_sms_confirm_button: "I've sent the SMS",
  remote_app: "The bank's app",
  mesh_banking_contact_us_to_activate: 'Write to support to turn it on',
  software_otp_registered: 'We have your details. Now give the registration code to your bank.',
  software_otp_registration_confirmed: 'Smart OTP is being turned on.',
  software_otp_deactivated: 'Smart OTP is off.',
  techcombank_pre_activating_smart_otp_intro: 'Techcombank is sending you a code by SMS. This can take a minute.',
  techcombank_activating_smart_otp_intro: 'Smart OTP is being turned on. This can take a minute.',
  techcombank_activate_smart_otp_intro: 'Enter the code that Techcombank sent you by SMS.',
  pre_activating_software_otp_intro: 'Your bank is preparing a code. This can take a minute.',
  activating_software_otp_intro: 'Software OTP is being turned on. This can take a minute.',
  activate_software_otp_by_sms_code_intro: 'Enter the code that your bank sent you by SMS.',
  cimb_my_activate_software_otp_intro: 'Enter the activation code that CIMB gave you.',
  activation_code: 'Activation code',
  serial_number: 'Serial number',
  card_number: 'Card number',
  card_pin: 'Card PIN',
  registration_token: 'Registration token',
  registration_code: 'Registration code',

  // Codes by SMS and email
  sms_otp_activation_guide_step_1:
    'Step 1: Install the Vantorix SMS Forwarder app on the phone that gets your bank codes.',
  download_sms_forwarder: 'Get the app',
  only_for_android: 'Only for Android phones.',
  your_access_code: 'Your access code',
  show_access_code: 'Show access code',
  activating_your_sms_otp: 'Turning on codes by SMS',
  activating_your_email_otp: 'Turning on codes by email',
  cancel_activating_sms_otp: 'Stop turning it on',
  cancel_activating_email_otp: 'Stop turning it on',
  button_agree: 'OK',
  deactivate_sms_otp: 'Turn off codes by SMS',
  deactivate_sms_otp_confirmation: "We then no longer get your bank's codes by SMS, and can't use this account.",
  deactivate_email_otp: 'Turn off codes by email',
  deactivate_email_otp_confirmation:
    "We then no longer get your bank's codes by email, and can't use this account. Change the address at your bank too.",
};
