/*
 * Gives the Khmer words for accounts, from logging in and confirming actions to settings, API keys
 * and policies. An entry is a plain string where nothing varies, a function that returns a string
 * where values are put in, and a function that returns markup where part of the text is bold, a
 * link or a list. No entry reads another one, so sentences that belong together, such as a title
 * and its list, agree only as long as they are edited together. The English words come in as a
 * type, which costs nothing at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * The annotation measures this object against the English one when it compiles, so keys and the
 * names of values belong to the code that asks for them. Only the words may differ, and so may the
 * place of a value in its sentence, since values are taken by name and not by order.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: 'ចូល ឬបង្កើតគណនី',
  login_intro: 'យើងនឹងផ្ញើតំណតាមអ៊ីមែលទៅអ្នក។ មិនត្រូវការពាក្យសម្ងាត់ទេ។',
  login_send_link: 'ផ្ញើតំណចូលគណនីតាមអ៊ីមែល',
  // With company 'Google', this ends in "Google" after a space. A template literal turns whatever
  // it gets into text: a value left out at run time would be drawn as the word "undefined", and an
  // element as "[object Object]". That holds for the other string functions here too.
  login_with_company: ({ company }: Values<'company'>) => `បន្តដោយប្រើ ${company}`,
  login_google_needs_browser: 'ដើម្បីបន្តដោយប្រើ Google សូមបើកទំព័រនេះក្នុងកម្មវិធីរុករករបស់អ្នក។',
  login_promise: 'ទិញ និងលក់កាក់ជាមួយអ្នកដទៃ',
  login_promise_locked: 'កាក់ត្រូវបានចាក់សោជាមុន',
  login_promise_locked_text: 'ពេលការជួញដូរនៅបើក អ្នកលក់មិនអាចប៉ះពាល់កាក់បានទេ។',
  login_promise_fees: 'គ្មានថ្លៃសេវាលាក់បាំង',
  login_promise_fees_text: 'អ្នកឃើញថ្លៃសេវាទាំងអស់របស់យើង មុនពេលបញ្ជាក់។',
  login_promise_support: 'យើងនៅទីនេះដើម្បីជួយ',
  login_promise_support_text: 'បើការជួញដូរមានបញ្ហា ក្រុមជំនួយរបស់យើងពិនិត្យភស្តុតាងពីភាគីទាំងពីរ រួចសម្រេច។',
  login_check_email: 'សូមពិនិត្យអ៊ីមែលរបស់អ្នក',
  login_link_sent: 'យើងបានផ្ញើតំណចូលគណនីទៅអ្នកហើយ។ សូមបើកអ៊ីមែល ហើយចុចតំណនោះ។',
  login_link_late: 'អាចចំណាយពេលមួយនាទី។ នៅតែមិនឃើញ? សូមមើលក្នុងថតអ៊ីមែលឥតបានការ។',
  login_link_private: 'កុំចែករំលែកតំណនេះ៖ វាបើកគណនីរបស់អ្នក។ យើងមិនដែលសុំវាពីអ្នកទេ។',
  login_send_again: 'ផ្ញើអ៊ីមែលម្ដងទៀត',
  login_link_sent_again: 'យើងបានផ្ញើអ៊ីមែលមួយទៀតទៅអ្នក។ សូមប្រើតំណក្នុងអ៊ីមែលថ្មីបំផុត៖ តំណចាស់ៗលែងប្រើបានហើយ។',
  // The name comes last with no closing mark after it, so nothing can be taken for a part of the
  // name.
  login_already: ({ name }: Values<'name'>) => `អ្នកបានចូលគណនីជា ${name}`,
  login_stay: ({ name }: Values<'name'>) => `បន្តជា ${name}`,
  logout_question: 'ចេញពីគណនី?',
  logout_question_text: 'អ្នកបានបើកតំណដែលធ្វើឱ្យអ្នកចេញពីគណនី។',
  logout_yes: 'ចេញពីគណនី',
  logout_no: 'នៅក្នុងគណនីដដែល',
  // Here name is the account that the link would open. login_as_text then asks the reader to go on
  // only if that account is their own, so the two make sense only together.
  login_as: ({ name }: Values<'name'>) => `ចូលគណនីជា ${name}?`,
  login_as_text: 'តំណនេះមិនបានស្នើសុំពីទីនេះទេ។ បន្តតែពេលនេះជាគណនីរបស់អ្នកផ្ទាល់ប៉ុណ្ណោះ។',
  // Here name is the account that is open now, not the one the link leads to: the second sentence
  // says that the reader is logged out of it first. With the name given to login_as, the text
  // would announce a logout from the wrong account.
  login_as_instead: ({ name }: Values<'name'>) => `អ្នកបានចូលគណនីជា ${name}។ យើងនឹងឱ្យអ្នកចេញពីគណនីនោះជាមុនសិន។`,
  // These are the words of login_as without its question mark, and name is again the account to be
  // opened. Changed together, the answer keeps repeating its question.
  login_as_yes: ({ name }: Values<'name'>) => `ចូលគណនីជា ${name}`,
  login_as_no: 'នោះមិនមែនខ្ញុំទេ',
  login_other_email: 'ប្រើអាសយដ្ឋានអ៊ីមែលផ្សេង',
  login_username_title: 'ជ្រើសរើសឈ្មោះអ្នកប្រើរបស់អ្នក',
  login_username_intro: 'នេះជាឈ្មោះដែលអ្នកជួញដូរផ្សេងឃើញ។',
  login_invitation_unknown: 'តំណអញ្ជើញនេះប្រើមិនបានទេ។ អ្នកនៅតែអាចបង្កើតគណនីបាន ឬសុំតំណថ្មីពីមិត្តភក្ដិរបស់អ្នក។',
  login_invited_already: 'អ្នកមានគណនីរួចហើយ។ បើមិត្តភក្ដិបានអញ្ជើញអ្នក ហើយអ្នកមិនទាន់ជួញដូរ សូមបញ្ចូលកូដអញ្ជើញរបស់គេក្នុងការកំណត់។',
  // The sentence begins with the value. Khmer has no capital letters, so a username in small
  // letters, such as linh_92, can stand there just as it is.
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer} អញ្ជើញអ្នកមក Vantorix។`,
  // The first sentence is the one of login_invited, and the rest adds the amount. It says that the
  // reader can receive it by trading, not that it is already theirs, and a new wording has to keep
  // that difference. The text names no currency, so the amount has to bring its own.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} អញ្ជើញអ្នកមក Vantorix។ អ្នកអាចទទួលបាន ${amount} ពីការជួញដូរនៅទីនេះ៖ យើងនឹងបង្ហាញរបៀប ពេលគណនីរបស់អ្នករួចរាល់។`,
  login_invited_room: 'បើបន្ទប់ជីក KOVRA របស់គេនៅមានកន្លែងទំនេរ អ្នកអាចចូលរួមបាន។ ការជីកមិនអស់អ្វីទេ។',
  // This one has no name to show, so "someone" takes the place of the referrer. The closing ។
  // touches the amount, which therefore comes without a mark of its own.
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `មានអ្នកអញ្ជើញអ្នក៖ អ្នកអាចទទួលបាន ${amount}។ យើងនឹងបង្ហាញរបៀប ពេលគណនីរបស់អ្នករួចរាល់។`,
  login_create_account: 'បង្កើតគណនី',
  login_referral_title: 'តើអ្នកណាអញ្ជើញអ្នក?',
  login_referral_intro: 'មើលទៅអ្នកមកទីនេះតាមតំណអញ្ជើញ។ សូមពិនិត្យថាអ្នកណាផ្ញើវា ឬបន្តដោយមិនបញ្ចូលឈ្មោះ។',
  login_referral_nobody: 'គ្មានអ្នកណាអញ្ជើញខ្ញុំទេ',
  account_username_is_required: 'សូមបញ្ចូលឈ្មោះអ្នកប្រើ។',
  account_invalid_username: 'សូមប្រើអក្សរឡាតាំងតូច លេខ ឬសញ្ញា _ ចំនួន 3 ដល់ 20 តួ ដោយចាប់ផ្ដើមពីអក្សរ។',
  account_policy_is_required: 'សូមយល់ព្រមតាមលក្ខខណ្ឌ ដើម្បីបង្កើតគណនីរបស់អ្នក។',
  account_referral_is_required: 'សូមបញ្ចូលកូដអញ្ជើញ ឬឈ្មោះអ្នកប្រើ។',
  account_ready: 'គណនីរបស់អ្នករួចរាល់ហើយ',
  account_ready_phone: 'ផ្ទៀងផ្ទាត់លេខទូរសព្ទរបស់អ្នក ហើយអ្នកអាចដាក់ និងដកប្រាក់បាន។ ចំណាយពេលមួយនាទី។',
  account_ready_phone_coins: 'អ្នកត្រូវការលេខទូរសព្ទដែលផ្ទៀងផ្ទាត់រួច ដើម្បីដកកាក់។ ចំណាយពេលមួយនាទី។',
  account_phone_later: 'ពេលក្រោយ',
  account_email: 'អ៊ីមែល',
  // The address is a child of the markup and not part of a string, so it may be an element as well
  // as text. The closing ។ stands outside the bold part and touches it. JSX drops line breaks and
  // indentation around text but keeps a space within a line, which is why the space before the
  // address needs no help.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      យើងបានផ្ញើតំណចូលគណនីទៅ <VText bold>{email}</VText>។ សូមបើកអ៊ីមែលលើឧបករណ៍នេះ ហើយចុចតំណនោះ។
    </VText>
  ),
  account_username_required: 'សូមជ្រើសរើសឈ្មោះអ្នកប្រើ ដើម្បីបង្កើតគណនីរបស់អ្នក។',
  account_username_required_placeholder: 'ឧទាហរណ៍ linh_92',
  account_referrer_required_placeholder: 'ឈ្មោះអ្នកប្រើរបស់មិត្តភក្ដិអ្នក',
  referrer: 'អញ្ជើញដោយ',
  referral_code: 'កូដអញ្ជើញ',
  referral_code_or_username: 'កូដអញ្ជើញ ឬឈ្មោះអ្នកប្រើ',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      <ExternalLink href="/policy-terms" target="_blank">
        លក្ខខណ្ឌ​សេវា
      </ExternalLink>{' '}
      និង{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        គោលការណ៍​ឯកជនភាព
      </ExternalLink>{' '}
      របស់ Vantorix។
    </VText>
  ),
  vantorix_term_agreement: () => (
    <VText>
      ខ្ញុំបានអាន ហើយយល់ព្រមតាម{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        លក្ខខណ្ឌ​សេវា
      </ExternalLink>{' '}
      និង{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        គោលការណ៍​ឯកជនភាព
      </ExternalLink>{' '}
      របស់ Vantorix។
    </VText>
  ),
  // No space stands before the link because Khmer runs its words together, and the link is simply
  // the next word after "please". Breaking the line there would not add one either, as JSX drops
  // the break.
  registration_complete_desc: () => (
    <VText>
      គណនីរបស់អ្នករួចរាល់ហើយ។ ដើម្បីជួញដូរជាមួយអ្នកដទៃ សូម<Link href="/kyc">ផ្ទៀងផ្ទាត់អត្តសញ្ញាណ</Link>។
    </VText>
  ),
  // It leads to the same address as registration_complete_desc but doesn't say that the account is
  // ready; it says that the step takes a few minutes. A new address has to go into both entries.
  register_complete_description: () => (
    <VText>
      ដើម្បីជួញដូរជាមួយអ្នកដទៃ សូមចំណាយពេលប៉ុន្មាននាទី <ExternalLink href="/kyc">ផ្ទៀងផ្ទាត់អត្តសញ្ញាណ</ExternalLink>។
    </VText>
  ),
  // The browser asks this question in a window of its own, so the bold words can only resemble its
  // button and have no effect on it. The quotation marks are ordinary text in JSX and stay outside
  // the bold part.
  click_to_launch_desktop_app: () => (
    <VText>
      ពេលកម្មវិធីរុករករបស់អ្នកសួរ សូមជ្រើសរើស "<VText bold>បើក Vantorix Desktop</VText>"។
    </VText>
  ),
  login_launching_desktop: 'កំពុងបើក Vantorix Desktop',

  // Confirming an action with a code or a touch
  enter_authenticator_code: 'កូដផ្ទៀងផ្ទាត់',
  authenticator_code_placeholder: 'សូមបញ្ចូលកូដ 6 ខ្ទង់ពីកម្មវិធីផ្ទៀងផ្ទាត់របស់អ្នក។',
  authenticator_code_invalid: 'សូមបញ្ចូលទាំង 6 ខ្ទង់។',
  action_denied: 'យើងបានបោះបង់វា។ បើមានអ្នកផ្សេងនៅក្នុងគណនីរបស់អ្នក សូមចាក់សោវាឥឡូវ។',
  trust_this_device: 'ទុកចិត្តឧបករណ៍នេះ',
  trust_this_device_text:
    'ពេលនោះ ប្រាក់ចេញពីទីនេះបានដោយមិនត្រូវការកូដ រហូតដល់អ្នកចេញពីគណនី។ ក្នុង 24 ម៉ោងដំបូង អ្នកមិនអាចដក ឬបង់ប្រាក់បានទេ។ ក្នុងពេលនោះ អ្នកអាចលក់បានតែពេលទទួលប្រាក់ចូលគណនីធនាគារដែលអ្នកធ្លាប់ទទួលប្រាក់ពីអ្នកទិញ ហើយនៅតែត្រូវការកូដ។',
  use_touch_id_enabled_device_to_confirm_action: 'សូមបញ្ជាក់រឿងនេះលើទូរសព្ទ ដែលអ្នកប្រើស្នាមម្រាមដៃ ឬផ្ទៃមុខរបស់អ្នក។',
  confirm_on_touch_id_phone: 'អ្នកមិនអាចបញ្ជាក់រឿងនេះនៅទីនេះបានទេ។ សូមចាប់ផ្ដើមម្ដងទៀតលើទូរសព្ទ ដែលអ្នកប្រើស្នាមម្រាមដៃ ឬផ្ទៃមុខរបស់អ្នក។',
  confirm_it_is_you: 'បញ្ជាក់ថាជាអ្នកមែន',
  confirm_code_mailed: 'យើងបានផ្ញើកូដ 6 ខ្ទង់តាមអ៊ីមែលទៅអ្នកហើយ។',
  confirm_mailed_code: 'កូដពីអ៊ីមែលរបស់យើង',
  confirm_by_touch_id: 'សូមបញ្ជាក់ដោយប្រើស្នាមម្រាមដៃ ឬផ្ទៃមុខរបស់អ្នក។',
  confirm_coin_withdrawal: 'បញ្ជាក់ការដកកាក់របស់អ្នក',
  confirm_coin_gift: 'បញ្ជាក់កាដូរបស់អ្នក',
  confirm_fiat_withdrawal: 'បញ្ជាក់ការដកប្រាក់របស់អ្នក',
  confirm_payout_account: 'បញ្ជាក់គណនីទទួលប្រាក់ថ្មីរបស់អ្នក',
  confirm_api_key: 'បញ្ជាក់សោ API ថ្មីរបស់អ្នក',
  confirm_authorized_app: 'បញ្ជាក់ការចូលប្រើសម្រាប់កម្មវិធីនេះ',
  confirm_peer_certificate: 'បញ្ជាក់ថាអ្នកទុកចិត្តអ្នកជួញដូរនេះ',
  confirm_offer: 'បញ្ជាក់ប្រកាសរបស់អ្នក',
  action_confirmation_not_found: 'រកសំណើនេះមិនឃើញទេ។ វាអាចផុតកំណត់ហើយ។',
  confirm_take_back: 'កុំផ្ញើវា',
  action_confirmation_over:
    'សំណើនេះមិនបើកក្នុងគណនីនេះទេ។ តើអ្នកបានចាប់ផ្ដើមវាក្នុងគណនីផ្សេងឬ? សូមចូលគណនីនោះ។ បើមិនមែនទេ មិនបានផ្ញើ ឬកែអ្វីឡើយ ហើយអ្នកអាចចាប់ផ្ដើមម្ដងទៀត។',
  action_verification_not_cancelled: 'មិនអាចបោះបង់សំណើនេះបានទេ។ សូមបើកតំណក្នុងអ៊ីមែលរបស់យើងម្ដងទៀត។',
  action_verification_cancelled_successfully: 'យើងបានបោះបង់សំណើនេះហើយ។ បើមានអ្នកផ្សេងនៅក្នុងគណនីរបស់អ្នក សូមចាក់សោវាឥឡូវ។',
  action_verification_not_found_or_expired:
    'សំណើនេះលែងបើកហើយ។ បើវាមិនមែនជារបស់អ្នកទេ មានអ្នកផ្សេងបានចូលគណនីរបស់អ្នក។ សូមចាក់សោវាឥឡូវ។',

  // Settings
  settings_page_info: 'គ្រប់គ្រងគណនី សុវត្ថិភាព និងការជូនដំណឹងរបស់អ្នក។',
  setting_on: 'បើក',
  setting_off: 'បិទ',
  settings_section_account: 'គណនី',
  settings_section_security: 'សុវត្ថិភាព',
  settings_section_other: 'បន្ថែម',
  settings_section_authenticator_auth: 'កម្មវិធីផ្ទៀងផ្ទាត់',
  settings_section_touch_id: 'ស្នាមម្រាមដៃ ឬផ្ទៃមុខ',
  settings_section_notifications: 'ការជូនដំណឹង',
  settings_section_profile: 'ប្រវត្តិរូប',
  settings_section_other_blacklist: 'អ្នកជួញដូរដែលបានទប់ស្កាត់',
  settings_section_other_recent_used_ips: 'ការចូលគណនីថ្មីៗ',
  anti_phishing_code: 'កូដប្រឆាំងអ៊ីមែលក្លែង',
  saved_addresses: 'អាសយដ្ឋានដែលបានរក្សាទុក',
  vpn_access: 'ការប្រើ VPN',
  device_management: 'ឧបករណ៍',
  api_access: 'ការប្រើ API',
  deactivate_my_account: 'ចាក់សោគណនីខ្ញុំ',
  close_my_account: 'បិទគណនីខ្ញុំ',

  // Authenticator app
  authenticator_off_text: 'កូដពីកម្មវិធីលើទូរសព្ទរបស់អ្នកការពារប្រាក់របស់អ្នក សូម្បីមានអ្នកចូលអ៊ីមែលអ្នកបានក៏ដោយ។ ចំណាយពេលពីរនាទី។',
  authenticator_on_text: 'មុនប្រាក់ ឬកាក់របស់អ្នកទៅអ្នកដទៃ យើងសុំកូដពីកម្មវិធីផ្ទៀងផ្ទាត់របស់អ្នក។ លើឧបករណ៍ដែលទុកចិត្ត អ្នកជាអ្នកជ្រើសរើស។',
  authenticator_is_on: 'កម្មវិធីផ្ទៀងផ្ទាត់បើកហើយ។',
  authenticator_is_off: 'កម្មវិធីផ្ទៀងផ្ទាត់បិទហើយ។',
  authenticator_turn_off: 'បិទ',
  authenticator_leave_on: 'ទុកវាបើក',
  authenticator_mailed_guide: 'យើងក៏បានផ្ញើកូដ 6 ខ្ទង់តាមអ៊ីមែលទៅអ្នកដែរ។ វាបង្ហាញយើងថាជាអ្នកពិតមែន។',
  money_stops_then:
    'ក្នុងរយៈពេល 24 ម៉ោងក្រោយជំហាននេះ អ្នកមិនអាចដក ឬផ្ញើប្រាក់ ឬកាក់បានទេ។ ក្នុងពេលនោះ អ្នកអាចលក់បានតែពេលទទួលប្រាក់ចូលគណនីធនាគារដែលអ្នកធ្លាប់ទទួលប្រាក់ពីអ្នកទិញ។',
  authenticator_turn_off_guide: 'ក្រោយពីនេះ មានតែអ៊ីមែលរបស់អ្នកទេ ដែលការពារគណនីរបស់អ្នក។ សូមបញ្ចូលកូដពីកម្មវិធីផ្ទៀងផ្ទាត់ ដើម្បីបិទវា។',
  authenticator_turn_off_guide_touch_id:
    'ក្រោយពីនេះ អ្នកអាចបញ្ជាក់ការដក និងការកែប្រែផ្សេង តែលើទូរសព្ទដែលស្គាល់ស្នាមម្រាមដៃ ឬផ្ទៃមុខរបស់អ្នកប៉ុណ្ណោះ។ សូមបញ្ចូលកូដពីកម្មវិធីផ្ទៀងផ្ទាត់ ដើម្បីបិទវា។',
  scan_authenticator_qr_code_title: 'បន្ថែម Vantorix ទៅកម្មវិធី',
  authenticator_key_guide:
    'កម្មវិធីនៅលើទូរសព្ទនេះ ឬអ្នកមិនអាចស្កេនបាន? សូមចម្លងសោនេះដាក់ក្នុងវា។ យើងបង្ហាញវាតែពេលនេះទេ ដូច្នេះកុំចែករំលែកវាទៅអ្នកណា។',
  authenticator_key: 'សោ',
  authenticator_code_wrong: 'កូដនេះមិនត្រឹមត្រូវទេ។ សូមបញ្ចូលកូដថ្មីបំផុតពីកម្មវិធីផ្ទៀងផ្ទាត់របស់អ្នក។',
  download_authenticator_application_title: 'ទាញយកកម្មវិធីផ្ទៀងផ្ទាត់',
  // The two lines of text are one paragraph: JSX joins them with a single space, so "Already have
  // it?" follows the first sentence directly. Starting it on a new line on the screen would take
  // an element, not a line break here.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>កម្មវិធីផ្ទៀងផ្ទាត់</VText> បង្ហាញកូដថ្មីរាល់ 30 វិនាទី ដូច្នេះគ្មានអ្នកណាអាចយកប្រាក់របស់អ្នកដោយមានតែអ៊ីមែលរបស់អ្នកទេ។
      មានវារួចហើយ? សូមទៅជំហានបន្ទាប់។
    </VText>
  ),
  // The bold part is the instruction and the rest says with what and why. The space after the bold
  // part survives because the text goes on in the same line; moved to the next line, it would need
  // {' '}.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      <VText bold>ស្កេនកូដ QR នេះ</VText> ដោយប្រើកម្មវិធីផ្ទៀងផ្ទាត់របស់អ្នក ដើម្បីបន្ថែម Vantorix។
    </VText>
  ),
  enter_authenticator_code_title: 'បញ្ចូលកូដ',
  // The number of digits is written out here and also in authenticator_code_placeholder,
  // authenticator_code_invalid and confirm_code_mailed, among others. A code of another length
  // means changing the words in each of them.
  enter_authenticator_code_guide: () => (
    <VText>
      <VText bold>បញ្ចូលលេខ 6 ខ្ទង់</VText> ដែលកម្មវិធីផ្ទៀងផ្ទាត់របស់អ្នកបង្ហាញសម្រាប់ Vantorix។
    </VText>
  ),
  settings_enable_authenticator_btn: 'បើក',
  turn_on_authenticator_warning: 'មានតែអ៊ីមែលរបស់អ្នកទេ ដែលការពារគណនីរបស់អ្នក។ សូមបើកកម្មវិធីផ្ទៀងផ្ទាត់ផងដែរ។',
  turn_on_now: 'បើកឥឡូវ',
  enable_authenticator_now: 'បើកកម្មវិធីផ្ទៀងផ្ទាត់',
  settings_profile_authenticator_action_verification_submitted:
    'មានគេស្នើឱ្យយើងបិទកម្មវិធីផ្ទៀងផ្ទាត់របស់អ្នក ហើយយើងកំពុងពិនិត្យថាជាអ្នកមែន។ បើមិនមែនអ្នកទេ សូមបោះបង់សំណើនេះឥឡូវ។',
  require_otp_on_trusted_device: 'សុំកូដលើឧបករណ៍ដែលទុកចិត្តដែរ',
  require_otp_on_trusted_device_reason: 'សុវត្ថិភាពជាង ពេលអ្នកដទៃអាចប្រើកុំព្យូទ័រ ឬទូរសព្ទរបស់អ្នក។',
  require_otp_on_trusted_device_on: 'ពេលបើកវា ការដក ការលក់ និងការបង់ប្រាក់ ត្រូវការកូដលើឧបករណ៍ដែលទុកចិត្តដែរ។',
  require_otp_on_trusted_device_off: 'ពេលបិទវា ការដក ការលក់ និងការបង់ប្រាក់ មិនត្រូវការកូដលើឧបករណ៍ដែលទុកចិត្តទេ។',
  change_setting_delayed: 'ការកែប្រែមុនលើការកំណត់សុវត្ថិភាពរបស់អ្នកនៅកំពុងដំណើរការ។ សូមព្យាយាមម្ដងទៀត ពេលវាចប់។',
  change_setting: 'បញ្ជាក់ការកែប្រែនេះ',
  change_setting_success_notice: 'ការកែប្រែរបស់អ្នកបានរក្សាទុកហើយ។',
  // The text ends in ៖ because a list of conditions has to follow it, and that list is the entry
  // whose key ends in message_content. The reader copies handWrittenContent onto paper, so bold
  // type shows exactly where it begins and ends. The {' '} keeps it apart from the words before
  // it, which end their line.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      ដើម្បីបិទកម្មវិធីផ្ទៀងផ្ទាត់ សូមថតរូបសែលហ្វីកាន់ឯកសារអត្តសញ្ញាណ និងក្រដាសមួយសន្លឹកដែលអ្នកសរសេរថា{' '}
      <VText bold>{handWrittenContent}</VText>។ រូបថតរបស់អ្នកត្រូវបំពេញលក្ខខណ្ឌទាំងនេះ៖
    </VText>
  ),
  // This variant asks only for the sheet of paper and not for an identity document. The other
  // sentences match the entry before it, so a change to the conditions or their wording belongs in
  // both. The line break after ។ becomes one space between the sentences.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      ដើម្បីបិទកម្មវិធីផ្ទៀងផ្ទាត់ សូមថតរូបសែលហ្វីកាន់ក្រដាសមួយសន្លឹកដែលអ្នកសរសេរថា <VText bold>{handWrittenContent}</VText>។
      រូបថតរបស់អ្នកត្រូវបំពេញលក្ខខណ្ឌទាំងនេះ៖
    </VText>
  ),
  // This is the list that both titles before it announce with ៖. It speaks of the photo, the hand,
  // the paper and the handwriting but never of an identity document, and so it fits the variant
  // without one. A condition about the document would break that.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>វាមិនបានកែច្នៃទេ។</Li>
        <Li>វាច្បាស់ មិនព្រាល។</Li>
        <Li>ឃើញ​ដៃ​ដែល​កាន់​ក្រដាស​ច្បាស់។</Li>
        <Li>ពាក្យលើក្រដាសសរសេរដោយដៃ។</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text: 'បញ្ជាក់ការដក និងការកែប្រែផ្សេង ដោយប្រើស្នាមម្រាមដៃ ឬផ្ទៃមុខរបស់អ្នក ជំនួសកូដ។',
  touch_id_changed:
    'ស្នាមម្រាមដៃ ឬផ្ទៃមុខលើទូរសព្ទនេះបានប្ដូរ ដូច្នេះវាលែងបញ្ជាក់ជំនួសអ្នកហើយ។ ក្នុងការកំណត់ សូមបិទស្នាមម្រាមដៃ ឬផ្ទៃមុខ រួចបើកវាឡើងវិញ។',
  touch_id_is_on: 'ការបញ្ជាក់ដោយស្នាមម្រាមដៃ ឬផ្ទៃមុខ បើកហើយ។',
  touch_id_is_off: 'ការបញ្ជាក់ដោយស្នាមម្រាមដៃ ឬផ្ទៃមុខ បិទហើយ។',
  touch_id_turn_off: 'បិទស្នាមម្រាមដៃ ឬផ្ទៃមុខ',
  touch_id_turn_off_prompt: 'បិទស្នាមម្រាមដៃ ឬផ្ទៃមុខសម្រាប់ Vantorix',
  touch_id_on_here: 'អ្នកបញ្ជាក់ការដក និងការកែប្រែផ្សេង ដោយប្រើស្នាមម្រាមដៃ ឬផ្ទៃមុខរបស់អ្នកលើទូរសព្ទនេះ។',
  touch_id_on_elsewhere:
    'ស្នាមម្រាមដៃ ឬផ្ទៃមុខបើកហើយ តែឧបករណ៍នេះមិនអាចបញ្ជាក់ដោយវាបានទេ។ តើអ្នកបានបាត់ទូរសព្ទ ប្ដូរស្នាមម្រាមដៃ ឬផ្ទៃមុខលើវា ឬមានទូរសព្ទថ្មី? សូមបិទវានៅទីនេះ រួចបើកឡើងវិញលើទូរសព្ទដែលអ្នកប្រើ។',
  touch_id_not_available:
    'ឧបករណ៍នេះមិនអាចពិនិត្យស្នាមម្រាមដៃ ឬផ្ទៃមុខរបស់អ្នកបានទេ។ បើវាមានឧបករណ៍ស្កេន សូមរៀបចំវាក្នុងការកំណត់ឧបករណ៍ជាមុនសិន។',
  settings_profile_touch_id_enable: 'បើកស្នាមម្រាមដៃ ឬផ្ទៃមុខ',
  enable_2fa_to_use_touch_id_face_id: 'ដើម្បីបញ្ជាក់ដោយស្នាមម្រាមដៃ ឬផ្ទៃមុខរបស់អ្នក សូមបើកកម្មវិធីផ្ទៀងផ្ទាត់ជាមុនសិន។',
  enable_2fa: 'បើកកម្មវិធីផ្ទៀងផ្ទាត់',
  use_google_authenticator_to_disable_touch_id: 'បិទស្នាមម្រាមដៃ ឬផ្ទៃមុខ ដោយប្រើកូដពីកម្មវិធីផ្ទៀងផ្ទាត់របស់អ្នក។',
  submit_support_request: 'សុំឱ្យក្រុមជំនួយបិទវា',
  settings_lost_touch_id_step_title_verify_account: 'បញ្ជាក់ថាជាអ្នកមែន',
  settings_lost_touch_id_step_title_removal_verification: 'ស្នើសុំបិទវា',
  // The single quotes are inside the bold element, so they are drawn in bold around the value: ABC
  // appears as 'ABC'. The value therefore comes without quotes. The sentence closes with ។ and not
  // ៖, as it announces no list, unlike the entries for the authenticator app.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      ដើម្បីបិទស្នាមម្រាមដៃ ឬផ្ទៃមុខ សូមថតរូបសែលហ្វីកាន់ឯកសារអត្តសញ្ញាណ និងក្រដាសមួយសន្លឹកដែលអ្នកសរសេរថា{' '}
      <VText bold>'{handWrittenContent}'</VText>។
    </VText>
  ),
  // It asks for the paper alone, without the identity document. The quotes are again part of this
  // text, and a caller can switch between the two variants without changing the value.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      ដើម្បីបិទស្នាមម្រាមដៃ ឬផ្ទៃមុខ សូមថតរូបសែលហ្វីកាន់ក្រដាសមួយសន្លឹកដែលអ្នកសរសេរថា <VText bold>'{handWrittenContent}'</VText>។
    </VText>
  ),

  // Lost phones
  recovery_title: 'បាត់ទូរសព្ទ?',
  recovery_text:
    'យើងពិនិត្យថាជាអ្នកមែន រួចបិទកម្មវិធីផ្ទៀងផ្ទាត់។ ក្នុងរយៈពេល 24 ម៉ោងក្រោយពីនោះ អ្នកមិនអាចដក ឬផ្ញើប្រាក់ ឬកាក់បានទេ។ ក្នុងពេលនោះ អ្នកអាចលក់បានតែពេលទទួលប្រាក់ចូលគណនីធនាគារដែលអ្នកធ្លាប់ទទួលប្រាក់ពីអ្នកទិញ។',
  recovery_start: 'ចាប់ផ្ដើមការពិនិត្យ',
  recovery_verify_first: 'សូមផ្ទៀងផ្ទាត់អត្តសញ្ញាណជាមុនសិន។ ពេលនោះយើងអាចប្រាកដថាជាអ្នកមែនដែលស្នើ។',
  recovery_verify_now: 'ផ្ទៀងផ្ទាត់អត្តសញ្ញាណខ្ញុំ',
  recovery_we_check: 'យើងពិនិត្យ',
  recovery_send: 'ផ្ញើសំណើ',
  recovery_selfie_required: 'សូមបន្ថែមរូបសែលហ្វីរបស់អ្នក។',
  // The date is put in as it comes, directly before ។, so it has to be in its final form. The last
  // sentence tells the reader to cancel in the very words of recovery_cancel; if one of the two is
  // reworded, the reader no longer finds what the sentence names.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `យើងបានទទួលសំណើនេះនៅ ${date}។ យើងកំពុងពិនិត្យរូបសែលហ្វី ហើយនឹងផ្ញើលទ្ធផលតាមអ៊ីមែលទៅអ្នក។ បើមិនមែនអ្នកស្នើទេ សូមបោះបង់សំណើនេះ។`,
  recovery_cancel: 'បោះបង់សំណើនេះ',
  feedback_open: 'ប្រាប់យើងថាវាយ៉ាងណា',
  feedback_title: 'តើវាយ៉ាងណាដែរ?',
  feedback_easy: 'វាលឿន និងងាយស្រួល',
  feedback_slow: 'វាយូរពេក',
  feedback_unclear: 'ខ្ញុំមិនដឹងថាត្រូវធ្វើអ្វី',
  feedback_other: 'រឿងផ្សេង',
  feedback_comment: 'តើយើងគួរធ្វើអ្វីឱ្យល្អជាងនេះ?',
  feedback_comment_optional: 'តើយើងគួរធ្វើអ្វីឱ្យល្អជាងនេះ? (មិនចាំបាច់)',
  feedback_send: 'ផ្ញើ',
  feedback_thanks: 'សូមអរគុណ។ យើងនឹងយកវាទៅកែលម្អ។',
  feedback_not_sent: 'មិនអាចផ្ញើបានទេ។ សូមពិនិត្យអ៊ីនធឺណិត រួចព្យាយាមម្ដងទៀត។',

  // Codes that settings ask for
  setting_not_now: 'មិនមែនឥឡូវទេ',
  setting_needs_authenticator: 'វាត្រូវការកូដពីកម្មវិធីផ្ទៀងផ្ទាត់។ សូមបើកកម្មវិធីនោះជាមុនសិន។',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: 'អ្នកកំពុងប្រើ VPN តែគណនីរបស់អ្នកមិនទាន់អនុញ្ញាតឱ្យចូលតាម VPN ទេ។',
  allow_access_from_any_ips: 'អនុញ្ញាត VPN ណាក៏បាន',
  allow_access_from_these_ips: 'អនុញ្ញាតតែ VPN ដែលមានអាសយដ្ឋាន IP ទាំងនេះ',
  allowed_ips_example: 'ឧទាហរណ៍ 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: 'ការកំណត់ VPN របស់អ្នកបានរក្សាទុកហើយ។',
  vpn_access_text: 'VPN លាក់កន្លែងដែលអ្នកនៅ សូម្បីពីយើង។ អនុញ្ញាតវាតែពេលអ្នកប្រើ VPN ខ្លួនឯងប៉ុណ្ណោះ។',
  vpn_access_allow: 'បើកគណនីខ្ញុំតាម VPN',
  recent_logins_text: 'គណនីរបស់អ្នកត្រូវបានបើកពីអាសយដ្ឋាន IP ទាំងនេះ។ មានមួយដែលអ្នកមិនស្គាល់? សូមឱ្យឧបករណ៍នោះចេញពីគណនី។',
  recent_logins_to_devices: 'មើលឧបករណ៍របស់ខ្ញុំ',
  trusted_devices: 'ឧបករណ៍ដែលទុកចិត្ត',
  no_trusted_devices: 'គ្មានឧបករណ៍ដែលទុកចិត្តទេ',
  trusted: 'ទុកចិត្ត',
  untrust: 'ឈប់ទុកចិត្ត',
  current_device: 'ឧបករណ៍នេះ',
  devices_logged_out: 'ឧបករណ៍ផ្សេងទាំងអស់បានចេញពីគណនីហើយ។',
  logout_others: 'ចេញពីគណនីលើឧបករណ៍ផ្សេងទាំងអស់',
  logout_others_confirmation: 'ឱ្យឧបករណ៍ទាំងអស់ចេញពីគណនី លើកលែងតែឧបករណ៍នេះ?',
  login_history: 'ប្រវត្តិចូលគណនី',
  logout_device_confirmation: 'ចេញពីគណនីលើឧបករណ៍ខាងក្រោម?',
  untrust_device_confirmation: 'ឈប់ទុកចិត្តឧបករណ៍ខាងក្រោម? អ្នកនឹងត្រូវបញ្ចូលកូដលើវាម្ដងទៀត។',

  // Profile and codes
  updateSuccess: 'ប្រវត្តិរូបរបស់អ្នកបានរក្សាទុកហើយ។',
  profile_name: 'ឈ្មោះលើប្រវត្តិរូបរបស់អ្នក',
  profile_name_seen: 'អ្នកជួញដូរផ្សេងឃើញវាលើប្រវត្តិរូបរបស់អ្នក ពេលអ្នករក្សាទុក។',
  profile_name_short: 'សូមបញ្ចូល 2 តួអក្សរ ឬច្រើនជាងនេះ។',
  profile_volume: 'ទំហំដែលអ្នកបានជួញដូរ',
  profile_volume_exact: 'គ្រប់គ្នាអាចឃើញ',
  profile_volume_hidden: 'មានតែអ្នកទេដែលឃើញ',
  uploadDocuments: 'បង្ហោះឯកសាររបស់អ្នក',
  uploadOtherDocuments: 'បង្ហោះឯកសារផ្សេង',
  referral_code_text: 'មិត្តភក្ដិបានអញ្ជើញអ្នកឬ? សូមបញ្ចូលកូដអញ្ជើញ ឬឈ្មោះអ្នកប្រើរបស់គេ។ បើអ្នកបញ្ចូលក្រោយការជួញដូរលើកដំបូង នឹងគ្មានរង្វាន់ទេ។',
  change_referral_code_success_notice: 'យើងបានរក្សាទុកថាអ្នកណាអញ្ជើញអ្នក។ បើអ្នកធ្លាប់ជួញដូររួចហើយ ការអញ្ជើញនេះគ្មានរង្វាន់ទេ។',
  anti_phishing_text: 'សូមជ្រើសរើសកូដដែលមានតែអ្នក និងយើងដឹង។ វាមានក្នុងគ្រប់អ៊ីមែលពីយើង ដូច្នេះអ្នកអាចញែកវាពីអ៊ីមែលក្លែង។',
  // A label with what it names, not a sentence. The code consists of 4 to 20 letters or digits, as
  // anti_phishing_form says, and nothing follows it here, so no mark can be mistaken for its last
  // character.
  anti_phishing_current: ({ code }: Values<'code'>) => `កូដរបស់អ្នកឥឡូវ៖ ${code}`,
  anti_phishing_new: 'កូដថ្មី',
  anti_phishing_form: 'សូមប្រើអក្សរ ឬលេខ 4 ដល់ 20 តួ។',
  change_anti_phishing_code_success_notice: 'កូដប្រឆាំងអ៊ីមែលក្លែងរបស់អ្នកបានរក្សាទុកហើយ។ អ្នកនឹងឃើញវាក្នុងគ្រប់អ៊ីមែលពីយើង។',

  // Notifications
  notification_settings_text: 'ជ្រើសរើសអ្វីដែលយើងត្រូវប្រាប់អ្នក ពេលអ្នកកំពុងធ្វើអ្វីផ្សេង។',
  notification_settings_trades: 'ការជួញដូរឈានទៅមុខ',
  notification_settings_messages: 'អ្នកជួញដូរផ្ញើសារមកខ្ញុំ',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `គណនីរបស់អ្នកនឹងបិទនៅ ${time}។ នៅមានប្រាក់ ឬកាក់នៅទីនេះ? សូមរក្សាគណនីរបស់អ្នក រហូតដល់អ្នកដកវាអស់។`,
  cancel_close_account_request: 'រក្សាគណនីខ្ញុំ',
  close_account_text: 'ក្រោយ 30 ថ្ងៃ យើងបិទគណនីរបស់អ្នកជាស្ថាពរ។ រហូតដល់ពេលនោះ អ្នកអាចប្ដូរចិត្តបាន។',
  close_account_before: 'ជាដំបូង សូមបញ្ចប់ការជួញដូររបស់អ្នក ហើយដកប្រាក់ និងកាក់ទាំងអស់។',
  close_account_question: 'បិទគណនីរបស់អ្នក?',
  close_account_consequence:
    'តើអ្នកបានដកប្រាក់ និងកាក់ទាំងអស់ហើយឬ? ពេលអ្នកស្នើឱ្យយើងបិទគណនីហើយ អ្នកអាចនឹងដកមិនបាន។ វាបិទក្នុង 30 ថ្ងៃ ហើយរហូតដល់ពេលនោះ អ្នកអាចប្ដូរចិត្តបាន។',
  close_account_reason: 'ហេតុអ្វីអ្នកសម្រេចបែបនេះ? (មិនចាំបាច់)',
  deactivate_account_text:
    'បាត់ទូរសព្ទ ឬមានអ្នកផ្សេងនៅក្នុងគណនីរបស់អ្នក? សូមចាក់សោវា។ ឧបករណ៍ផ្សេងទាំងអស់ចេញពីគណនី ហើយគ្មានអ្នកណាអាចជួញដូរ ឬដកបានទេ រហូតដល់ក្រុមជំនួយរបស់យើងដោះសោវា។',
  deactivate_account_question: 'ចាក់សោគណនីរបស់អ្នក?',
  deactivate_account_consequence:
    'មានតែក្រុមជំនួយរបស់យើងទេ ដែលអាចដោះសោវាបាន។ បើអ្នកបានផ្ទេរប្រាក់សម្រាប់ការជួញដូរដែលនៅបើក សូមបើកការជួញដូរនោះបន្ទាប់ពីចាក់សោ ហើយប្រាប់យើងថាអ្នកបានបង់។',
  account_deactivated: 'គណនីរបស់អ្នកត្រូវបានចាក់សោ។ គ្មានអ្នកណាអាចជួញដូរ ឬដកបានទេ។ ដើម្បីដោះសោ សូមសរសេរទៅក្រុមជំនួយរបស់យើង។',
  deactivation_reason_for_leaving: 'ហេតុអ្វីអ្នកចង់ចាក់សោគណនីរបស់អ្នក?',
  deactivation_reason_phone: 'ខ្ញុំបានបាត់ទូរសព្ទ',
  deactivation_reason_other: 'រឿងផ្សេង',
  deactivation_reason_other_placeholder: 'ប្រាប់យើងថាមានអ្វីកើតឡើង',

  // API keys and connected apps
  need_to_verify_for_using_api: 'សូមផ្ទៀងផ្ទាត់អត្តសញ្ញាណ ដើម្បីប្រើ API។',
  // The &nbsp; becomes a no-break space, so the end of the link and the words after it stay in one
  // line. The space before the link is an ordinary one, where the line may still break.
  not_generated_api_key_yet: () => (
    <VText>
      អ្នកមិនទាន់មានសោ API ទេ។ សូមអាន <ExternalLink href="/policy-api">លក្ខខណ្ឌសេវា API</ExternalLink>&nbsp;មុនពេលបង្កើតសោ។
    </VText>
  ),
  api_keys_intro: 'កម្មវិធីដែលមានសោមួយក្នុងនេះ អាចប្រើគណនីរបស់អ្នក។ កុំចែករំលែកសោទៅអ្នកណាឡើយ។',
  api_key_create: 'បង្កើតសោ API',
  // An id of 7 gives "សោ 7". api_key_new calls the key by the same two parts, so a key just made
  // can be recognised under this name.
  api_key_name: ({ id }: Values<'id'>) => `សោ ${id}`,
  // Two labels with their values stand side by side, kept apart by " · ", so neither half is part
  // of the other's sentence. Both values are drawn as they come, and used has to hold something:
  // an empty one would leave its label with nothing after it. For that case there is
  // api_key_unused.
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `បានបង្កើត៖ ${created} · ប្រើចុងក្រោយ៖ ${used}`,
  // For a key without a last use. The first half is the same as in api_key_used, so the two kinds
  // line up in a list, and the second half says "not used yet" in words instead of leaving a label
  // empty.
  api_key_unused: ({ created }: Values<'created'>) => `បានបង្កើត៖ ${created} · មិនទាន់ប្រើ`,
  api_key_rename: 'ប្ដូរឈ្មោះ',
  // The words of api_key_rename with the key's name after them. Where several keys are listed, the
  // short text is the same for all of them, and only this one says which key is meant.
  api_key_rename_one: ({ name }: Values<'name'>) => `ប្ដូរឈ្មោះ៖ ${name}`,
  api_key_name_label: 'ឈ្មោះ',
  api_key_name_save: 'រក្សាទុក',
  api_key_revoke: 'ដកហូត',
  // The quotation marks show where the name ends and the question goes on. A name can hold spaces,
  // and bot 2 gives "bot 2"? at the end of the line.
  api_key_revoke_question: ({ name }: Values<'name'>) => `ដកហូត "${name}"?`,
  api_key_revoke_warning: 'កម្មវិធីដែលប្រើសោនេះនឹងឈប់ដំណើរការភ្លាមៗ។ មិនអាចត្រឡប់ក្រោយវិញបានទេ។',
  // The id stands inside the sentence, so it needs a space on both sides; in api_key_name it comes
  // last and needs only the one before it.
  api_key_new: ({ id }: Values<'id'>) => `សោ ${id} រួចរាល់ហើយ`,
  api_key_new_guide: 'សូមចម្លងវាឥឡូវ ហើយទុកវានៅកន្លែងមានសុវត្ថិភាព។ យើងបង្ហាញវាតែម្ដងនេះទេ ហើយអ្នកណាដែលមានវា អាចប្រើគណនីរបស់អ្នក។',
  api_key_secret: 'សោ API',
  api_key_saved: 'ខ្ញុំបានរក្សាទុកសោនេះហើយ',
  api_proceed_verify: 'ដោយមានសោ API កម្មវិធីផ្ទាល់ខ្លួនរបស់អ្នកអាចប្រើគណនីរបស់អ្នក។ ដូច្នេះយើងត្រូវដឹងជាមុនថាអ្នកជានរណា។',
  api_proceed_ready: 'ដោយមានសោ API កម្មវិធីផ្ទាល់ខ្លួនរបស់អ្នកអាចប្រើគណនីរបស់អ្នក។',
  app_authorization_remove_app_successfully: 'កម្មវិធីនេះលែងអាចចូលប្រើគណនីរបស់អ្នកហើយ។',
  app_authorization_access: 'កម្មវិធីដែលអាចប្រើគណនីរបស់អ្នក',
  app_authorization_none: 'គ្មានកម្មវិធីណាចូលប្រើគណនីរបស់អ្នកបានទេ។ សោ API មាននៅទំព័រផ្សេង។',
  app_authorization_remove: 'ដកចេញ',
  // The warning that belongs to this question speaks only of "this app", so the name has to be
  // given here for the reader to know what loses its access.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `ដកការចូលប្រើរបស់ ${app}?`,
  app_authorization_remove_warning: 'កម្មវិធីនេះនឹងលែងអាចប្រើគណនីរបស់អ្នក។ បើចង់ភ្ជាប់វាម្ដងទៀត សូមចាប់ផ្ដើមពីកម្មវិធីនោះ។',
  // The name opens the sentence as its subject. app_authorize_text goes on with "this app" and
  // never repeats the name, so it depends on this title standing before it.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} ចង់ប្រើគណនីរបស់អ្នក`,
  app_authorize_text: 'បើអ្នកអនុញ្ញាត កម្មវិធីនេះអាចប្រើគណនីរបស់អ្នក រហូតដល់អ្នកដកវាចេញក្នុងការកំណត់។ អនុញ្ញាតតែកម្មវិធីដែលអ្នកទុកចិត្តប៉ុណ្ណោះ។',
  app_authorize_site: 'គេហទំព័ររបស់កម្មវិធី',
  app_authorize_user: 'គណនីរបស់អ្នកនៅទីនោះ',
  app_authorize_back: 'បន្ទាប់ យើងនាំអ្នកទៅ',
  app_authorize_allow: 'អនុញ្ញាត',
  app_authorize_refuse: 'មិនអនុញ្ញាត',
  app_authorize_incomplete: 'តំណនេះមិនពេញលេញទេ។ សូមត្រឡប់ទៅកម្មវិធីវិញ ហើយចាប់ផ្ដើមម្ដងទៀតពីទីនោះ។',

  // Terms and policies
  cano_title_root_terms_of_service: 'លក្ខខណ្ឌសេវា',
  cano_title_root_privacy_policy: 'គោលការណ៍ឯកជនភាព',
  cano_title_root_trading_policy: 'គោលការណ៍ជួញដូរ P2P',
  cano_title_root_api_terms_of_service: 'លក្ខខណ្ឌ API',
  cano_title_root_aml: 'ការប្រឆាំងការសម្អាតប្រាក់',
  // The value has the same name as its key. That causes no clash, because a key of an object is
  // not a variable: inside the function, version is only the value handed in.
  version: ({ version }: Values<'version'>) => `កំណែ ${version}`,
  // The Khmer says "in force since", so the line reads correctly for a date that has already come,
  // not for one still ahead.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `ចូលជាធរមានតាំងពី ${effectiveDate}`,
  // The word for "in" is part of this text, so country is the bare name of the place.
  site_country_policy_title: ({ country }: Values<'country'>) => `ការជួញដូរនៅ ${country}`,
  site_country_policy_agree: 'យល់ព្រម',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      កំពុងនាំអ្នកទៅទំព័រវាយតម្លៃ។ បើគ្មានអ្វីកើតឡើង{' '}
      <Translator type="link" props={linkProps}>
        សូម​បើក​វា​ឥឡូវ
      </Translator>
      ។
    </Translator>
  ),
  sell_order_verified: 'ការបញ្ជាលក់របស់អ្នកបានបញ្ជាក់ហើយ។',
};
