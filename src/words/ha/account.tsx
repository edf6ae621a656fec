/*
 * Supplies the Hausa wording for a person's account: logging in and signing up, confirming
 * actions, security settings, recovery after a lost phone, API keys, connected apps and policies.
 * Fixed text is a plain string, and text with a value inside is a function called with one object
 * of named values. A function typed with Values gives back a string, while one typed with Nodes
 * gives back markup with the value set in bold; functions without parameters also return markup.
 * Nothing is looked up, formatted or checked here, so the calling code picks the entry for the
 * situation and passes values ready to show.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * The type ties this object to the English table, so an entry or argument is renamed in both
 * together. The last entry with an argument, rate_our_app_click_here, declares its own shape
 * instead of using Values or Nodes, because it receives properties for a link and not something to
 * print.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: 'Shiga ko buɗe account',
  login_intro: 'Za mu turo muku link ta email. Ba a buƙatar password.',
  login_send_link: 'Turo min link ɗin shiga',
  // One wording serves each outside login service, with the name passed in.
  // login_google_needs_browser spells its service out, so it does not follow a change of this
  // value.
  login_with_company: ({ company }: Values<'company'>) => `Ci gaba da ${company}`,
  login_google_needs_browser: 'Don ci gaba da Google, ku buɗe wannan shafi a browser ɗinku.',
  login_promise: 'Ku saya ku sayar da coin tare da mutane',
  login_promise_locked: 'Ana fara kulle coin',
  login_promise_locked_text: 'Yayin da ciniki yake gudana, mai sayarwa ba zai iya taɓa coin ɗin ba.',
  login_promise_fees: 'Babu ɓoyayyen caji',
  login_promise_fees_text: 'Kuna ganin duk cajinmu kafin ku tabbatar.',
  login_promise_support: 'Muna nan don taimaka muku',
  login_promise_support_text:
    'Idan ciniki ya samu matsala, customer care suna duba shaidar ɓangarorin biyu su yanke hukunci.',
  login_check_email: 'Ku duba email ɗinku',
  login_link_sent: 'Mun turo muku link ɗin shiga. Ku buɗe email ɗin ku danna link ɗin.',
  login_link_late: 'Zai iya ɗaukar minti ɗaya. Har yanzu babu? Ku duba cikin spam.',
  login_link_private: 'Kada ku ba kowa link ɗin: yana buɗe account ɗinku. Ba za mu taɓa tambayar ku shi ba.',
  login_send_again: 'Sake turo email ɗin',
  login_link_sent_again:
    'Mun sake turo muku email. Ku yi amfani da link ɗin da ke cikin na ƙarshe: tsofaffin links ba sa aiki yanzu.',
  // States who is logged in now. The next entry offers to carry on under that name, so both have
  // to receive the same name when they are shown together.
  login_already: ({ name }: Values<'name'>) => `Kun shiga da sunan ${name}`,
  // An action, not a statement: choosing it keeps the account that is already open.
  login_stay: ({ name }: Values<'name'>) => `Ci gaba da sunan ${name}`,
  logout_question: 'Za ku fita?',
  logout_question_text: 'Kun buɗe link da yake fitar da ku daga account ɗinku.',
  logout_yes: 'Fita',
  logout_no: 'Zauna a ciki',
  // Here the name belongs to the account that the link would open. This entry goes with
  // login_as_text, which says that the link was not requested here and asks the reader to go on
  // only if the account is theirs.
  login_as: ({ name }: Values<'name'>) => `Za ku shiga da sunan ${name}?`,
  login_as_text: 'Ba a nan aka nemi wannan link ba. Ku ci gaba kawai idan wannan account ɗinku ne.',
  // Here the name is that of the account already open, which will be logged out first, and not the
  // one the link leads to. Passing the same name as in login_as would tell the reader they are
  // being logged out in order to log in as themselves.
  login_as_instead: ({ name }: Values<'name'>) => `Kun shiga da sunan ${name}. Za mu fara fitar da ku.`,
  // Confirms the question in login_as, so it takes the link's account name again. The refusal next
  // to it, login_as_no, needs no name.
  login_as_yes: ({ name }: Values<'name'>) => `Shiga da sunan ${name}`,
  login_as_no: 'Ba ni ba ne',
  login_other_email: 'Yi amfani da wani adireshin email',
  login_username_title: 'Ku zaɓi username ɗinku',
  login_username_intro: 'Wannan shi ne sunan da sauran masu ciniki suke gani.',
  login_invitation_unknown:
    'Wannan link na gayyata ba ya aiki. Za ku iya buɗe account duk da haka, ko ku nemi sabon link daga wanda ya gayyace ku.',
  login_invited_already:
    'Kun riga kuna da account. Idan aboki ne ya gayyace ku kuma ba ku yi ciniki ba tukuna, ku rubuta code na gayyatarsa a saituna.',
  // For an invitation where the inviter is known but no reward can be named. login_invited_for is
  // the choice when an amount is known too.
  login_invited: ({ referrer }: Values<'referrer'>) => `Gayyata daga ${referrer}: ku shigo Vantorix.`,
  // Begins with the same words as login_invited and then adds the reward, so a change to the
  // greeting belongs in both. The amount is offered on condition of a trade, and the text says the
  // steps are shown once the account is open. With "Ana" and "5 USD" it greets on behalf of Ana
  // and says that 5 USD can be earned.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `Gayyata daga ${referrer}: ku shigo Vantorix. Za ku iya samun ${amount} idan kuka yi ciniki a nan: za mu nuna muku yadda ake yi da zarar an buɗe account ɗinku.`,
  login_invited_room:
    'Idan har yanzu akwai wuri a room ɗin da ake mining ɗin KOVRA, za ku iya shiga. Mining kyauta ne.',
  // For an invitation with a known reward but no name to show. Together with the two entries above
  // it covers name only, name with amount, and amount only; passing an absent name to the others
  // would print "undefined".
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `An gayyace ku: za ku iya samun ${amount}. Za mu nuna muku yadda ake yi da zarar an buɗe account ɗinku.`,
  login_create_account: 'Buɗe account',
  login_referral_title: 'Wa ya gayyace ku?',
  login_referral_intro:
    'Kamar link na gayyata ne ya kawo ku nan. Ku duba wanda ya turo shi, ko ku ci gaba ba tare da suna ba.',
  login_referral_nobody: 'Ba wanda ya gayyace ni',
  account_username_is_required: 'Ku rubuta username.',
  account_invalid_username:
    'Ku yi amfani da ƙananan haruffa, lambobi ko alamar _, daga 3 zuwa 20, kuma ku fara da harafi.',
  account_policy_is_required: 'Ku yarda da sharuɗɗan don buɗe account ɗinku.',
  account_referral_is_required: 'Ku rubuta code na gayyata ko username.',
  account_ready: 'Account ɗinku a shirye yake',
  account_ready_phone: 'Ku tabbatar da lambar wayarku, za ku iya saka kuɗi da cirewa. Yana ɗaukar minti ɗaya.',
  account_ready_phone_coins: 'Kuna buƙatar lambar waya da aka tabbatar don cire coin. Yana ɗaukar minti ɗaya.',
  account_phone_later: 'Sai anjima',
  account_email: 'Email',
  // The address is set in bold so that a typing mistake stands out before the reader goes looking
  // for the email. The text asks them to open it on this same device. The full stop comes right
  // after the bold element, so the value should not end with one.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      Mun tura link ɗin shiga zuwa <VText bold>{email}</VText>. Ku buɗe email ɗin a wannan na'ura ku danna link ɗin.
    </VText>
  ),
  account_username_required: 'Ku zaɓi username don buɗe account ɗinku.',
  account_username_required_placeholder: 'Misali, linh_92',
  account_referrer_required_placeholder: 'Username na abokinku',
  referrer: 'Gayyata daga',
  referral_code: 'Code na gayyata',
  referral_code_or_username: 'Code na gayyata ko username',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      <ExternalLink href="/policy-terms" target="_blank">
        Sharuɗɗan amfani
      </ExternalLink>{' '}
      da{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Ƙa'idar sirri
      </ExternalLink>{' '}
      na Vantorix.
    </VText>
  ),
  // A full sentence of consent, whereas vantorix_term holds only the names of the two documents
  // for use inside another sentence. Both carry the same two paths, so a moved policy page has to
  // be changed in each. The explicit spaces around "da" are needed because JSX drops line breaks
  // next to an element, which would run the links and the word together.
  vantorix_term_agreement: () => (
    <VText>
      Na karanta kuma na yarda da{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Sharuɗɗan amfani
      </ExternalLink>{' '}
      da{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Ƙa'idar sirri
      </ExternalLink>{' '}
      na Vantorix.
    </VText>
  ),
  // Says that the account is ready and then points to the identity check at /kyc. It uses Link
  // where the next entry uses ExternalLink for the same path, so the two are not interchangeable
  // even though their texts overlap.
  registration_complete_desc: () => (
    <VText>
      Account ɗinku a shirye yake. Don yin ciniki da mutane, <Link href="/kyc">ku tabbatar da shaidarku</Link>.
    </VText>
  ),
  // Leaves out the news that the account is ready, so it suits a place where that has been said
  // already. The link text is the instruction itself, and the full stop stays outside the link.
  register_complete_description: () => (
    <VText>
      Don yin ciniki da mutane, ku ɗauki ƴan mintuna <ExternalLink href="/kyc">ku tabbatar da shaidarku</ExternalLink>.
    </VText>
  ),
  // Tells the reader what to choose if the browser asks, so it has to be visible while that
  // question is open. The bold words stand for the choice, and the condition at the start covers
  // browsers that do not ask.
  click_to_launch_desktop_app: () => (
    <VText>
      Idan browser ɗinku ya tambaya, ku zaɓi <VText bold>Buɗe Vantorix Desktop</VText>.
    </VText>
  ),
  login_launching_desktop: 'Ana buɗe Vantorix Desktop',

  // Confirming an action with a code or a touch
  enter_authenticator_code: 'Code na authenticator',
  authenticator_code_placeholder: 'Ku rubuta code mai lambobi 6 daga app ɗinku na authenticator.',
  authenticator_code_invalid: 'Ku rubuta duk lambobi 6.',
  action_denied: 'Mun soke shi. Idan wani yana cikin account ɗinku, ku kulle account ɗin yanzu.',
  trust_this_device: "Amince da wannan na'ura",
  trust_this_device_text:
    "Bayan haka, kuɗi za su iya fita ta wannan na'ura ba tare da code ba, har sai kun fita daga account ɗinku. A awa 24 na farko, ba za ku iya cirewa ko biya ba. A wannan lokacin, za ku iya sayarwa ne kawai idan za a biya ku a account na banki da masu saye suka taɓa biyan ku a ciki, kuma hakan zai ci gaba da buƙatar code.",
  use_touch_id_enabled_device_to_confirm_action: 'Ku tabbatar da wannan a wayar da kuke amfani da yatsa ko fuskarku.',
  confirm_on_touch_id_phone:
    'Ba za ku iya tabbatar da wannan a nan ba. Ku sake farawa a wayar da kuke amfani da yatsa ko fuskarku.',
  confirm_it_is_you: 'Ku tabbatar da cewa ku ne',
  confirm_code_mailed: 'Mun turo muku code mai lambobi 6 ta email.',
  confirm_mailed_code: 'Code daga email ɗinmu',
  confirm_by_touch_id: 'Ku tabbatar da yatsa ko fuskarku.',
  confirm_coin_withdrawal: 'Ku tabbatar da cire coin ɗinku',
  confirm_coin_gift: 'Ku tabbatar da kyautarku',
  confirm_fiat_withdrawal: 'Ku tabbatar da cire kuɗinku',
  confirm_payout_account: 'Ku tabbatar da sabon account ɗin da za a biya ku',
  confirm_api_key: 'Ku tabbatar da sabon API key ɗinku',
  confirm_authorized_app: 'Ku tabbatar da izinin wannan app',
  confirm_peer_certificate: 'Ku tabbatar da cewa kun amince da wannan mai ciniki',
  confirm_offer: 'Ku tabbatar da tallanku',
  action_confirmation_not_found: 'Ba mu ga wannan buƙata ba. Wataƙila lokacinta ya ƙare.',
  confirm_take_back: 'Kada a tura',
  action_confirmation_over:
    'Wannan buƙata ba ta cikin wannan account. A wani account kuka fara ta? Ku shiga can. Idan ba a wani account kuka fara ta ba, ba a tura ko canja komai ba, kuma za ku iya sake farawa.',
  action_verification_cancelled_successfully:
    'Mun soke wannan buƙata. Idan wani yana cikin account ɗinku, ku kulle account ɗin yanzu.',
  action_verification_not_cancelled: 'Mun kasa soke wannan buƙata. Ku sake buɗe link ɗin da ke cikin email ɗinmu.',
  action_verification_not_found_or_expired:
    'Wannan buƙata ta riga ta ƙare. Idan ba ku ne kuka yi ta ba, wani ya shiga account ɗinku. Ku kulle shi yanzu.',

  // Settings
  settings_page_info: 'Ku kula da account, tsaro da sanarwarku.',
  setting_on: 'An kunna',
  setting_off: 'An kashe',
  settings_section_account: 'Account',
  settings_section_security: 'Tsaro',
  settings_section_other: 'Ƙari',
  settings_section_authenticator_auth: 'App ɗin authenticator',
  settings_section_touch_id: 'Yatsa ko fuska',
  settings_section_notifications: 'Sanarwa',
  settings_section_profile: 'Profile',
  settings_section_other_blacklist: 'Masu ciniki da aka toshe',
  settings_section_other_recent_used_ips: 'Shigar kwanan nan',
  anti_phishing_code: 'Code na hana damfara',
  saved_addresses: 'Adiresoshin da aka ajiye',
  vpn_access: 'Shiga ta VPN',
  device_management: "Na'urori",
  api_access: 'Amfani da API',
  deactivate_my_account: 'Kulle account ɗina',
  close_my_account: 'Rufe account ɗina',

  // Authenticator app
  authenticator_off_text:
    'Codes daga wani app a wayarku suna kare kuɗinku, ko da wani ya shiga email ɗinku. Yana ɗaukar minti biyu.',
  authenticator_on_text:
    "Kafin kuɗinku ko coin ɗinku ya je wurin wani, muna neman code daga app ɗinku na authenticator. A na'urorin da kuka amince da su, ku ne kuke zaɓa.",
  authenticator_is_on: 'An kunna app ɗin authenticator.',
  authenticator_is_off: 'An kashe app ɗin authenticator.',
  authenticator_turn_off: 'Kashe',
  authenticator_leave_on: 'Bar shi a kunne',
  authenticator_mailed_guide: 'Mun kuma turo muku code mai lambobi 6 ta email. Yana nuna mana cewa da gaske ku ne.',
  money_stops_then:
    'Tsawon awa 24 bayan wannan mataki, ba za ku iya cirewa ko tura kuɗi ko coin ba. A wannan lokacin, za ku iya sayarwa ne kawai idan za a biya ku a account na banki da masu saye suka taɓa biyan ku a ciki.',
  authenticator_turn_off_guide:
    'Bayan wannan, email ɗinku kaɗai zai kare account ɗinku. Ku rubuta code daga app ɗinku na authenticator don kashe shi.',
  authenticator_turn_off_guide_touch_id:
    'Bayan wannan, wayar da ta san yatsa ko fuskarku ce kawai za ta iya tabbatar da cirewa da sauran canje-canje. Ku rubuta code daga app ɗinku na authenticator don kashe shi.',
  scan_authenticator_qr_code_title: 'Ku saka Vantorix a app ɗin',
  authenticator_key_guide:
    'App ɗin yana wannan waya, ko ba za ku iya yin scan ba? Ku kwafa wannan key zuwa cikinsa. Yanzu kawai muke nuna shi, don haka kada ku ba kowa.',
  authenticator_key: 'Key',
  authenticator_code_wrong: 'Wannan code ba daidai ba ne. Ku rubuta na ƙarshe daga app ɗinku na authenticator.',
  download_authenticator_application_title: 'Ku sauke app ɗin authenticator',
  // Gives the reason for the step, not just the instruction: codes change every 30 seconds, so
  // access to the email alone is not enough to take money. The closing question lets someone who
  // already has such an app go straight to the next step. The 30 seconds are fixed text and
  // describe how the reader's app behaves.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>App ɗin authenticator</VText> yana nuna sabon code kowane sakan 30, don haka ba wanda zai iya ɗaukar
      kuɗinku da email ɗinku kaɗai. Kuna da shi? Ku je mataki na gaba.
    </VText>
  ),
  // The bold part carries the action and the rest says what to do it with. The space after the
  // bold element is kept because the text goes on along the same line. Someone who cannot scan is
  // served by authenticator_key_guide, which offers a key to copy instead.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      <VText bold>Ku yi scan ɗin wannan QR code</VText> da app ɗinku na authenticator don saka Vantorix.
    </VText>
  ),
  enter_authenticator_code_title: 'Ku rubuta code ɗin',
  // The length of 6 digits is fixed here and also in authenticator_code_placeholder,
  // authenticator_code_invalid and the wording about mailed codes. A different length would mean
  // changing each of them. The text asks for the code shown for this service, since one app can
  // hold codes for several.
  enter_authenticator_code_guide: () => (
    <VText>
      <VText bold>Ku rubuta lambobi 6</VText> da app ɗinku na authenticator yake nunawa na Vantorix.
    </VText>
  ),
  settings_enable_authenticator_btn: 'Kunna',
  turn_on_authenticator_warning: 'Email ɗinku kaɗai yake kare account ɗinku. Ku kunna app ɗin authenticator ma.',
  turn_on_now: 'Kunna yanzu',
  enable_authenticator_now: 'Kunna app ɗin authenticator',
  settings_profile_authenticator_action_verification_submitted:
    'An nemi mu kashe app ɗinku na authenticator, kuma muna duba ko ku ne. Idan ba ku ba ne, ku soke buƙatar yanzu.',
  require_otp_on_trusted_device: "Nemi code a na'urorin da aka amince da su ma",
  require_otp_on_trusted_device_reason: 'Ya fi tsaro idan wasu suna iya amfani da kwamfutarku ko wayarku.',
  require_otp_on_trusted_device_on:
    "Idan aka kunna wannan, cirewa, sayarwa da biya za su buƙaci code ko a na'urar da aka amince da ita.",
  require_otp_on_trusted_device_off:
    "Idan aka kashe wannan, cirewa, sayarwa da biya ba za su buƙaci code a na'urar da aka amince da ita ba.",
  change_setting_delayed: 'Har yanzu ana kan wani canji na baya a saitunan tsaronku. Ku sake gwadawa idan an gama.',
  change_setting: 'Ku tabbatar da wannan canji',
  change_setting_success_notice: 'An ajiye canjinku.',
  // Asks for a selfie with both the identity card and a handwritten note. The value is what the
  // reader has to write on the note, so it has to be exactly what the photo will be compared with.
  // The sentence ends in a colon and is incomplete alone: the list in
  // settings_lost_authenticator_disable_authenticator_message_content has to follow it.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Don kashe app ɗin authenticator, ku ɗauki selfie kuna riƙe da katin shaidarku da takarda wadda kuka rubuta{' '}
      <VText bold>{handWrittenContent}</VText> a kanta. Dole hotonku ya cika waɗannan sharuɗɗa:
    </VText>
  ),
  // The same request without the identity card, so only the note is held up. It ends in the same
  // colon and leads into the same list, whose conditions mention the note and the hand but not the
  // card, which is why one list serves both versions.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Don kashe app ɗin authenticator, ku ɗauki selfie kuna riƙe da takarda wadda kuka rubuta{' '}
      <VText bold>{handWrittenContent}</VText> a kanta. Dole hotonku ya cika waɗannan sharuɗɗa:
    </VText>
  ),
  // The conditions that complete either of the two sentences above. The last one requires
  // handwriting, so the words given there as handWrittenContent have to be short and simple enough
  // to copy by hand. The list takes no values and names no card.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>Ba a gyara shi ba.</Li>
        <Li>Ya fita sosai, ba dishi-dishi ba.</Li>
        <Li>Ana ganin hannun da yake riƙe da takardar sosai.</Li>
        <Li>Da hannu aka rubuta kalmomin takardar.</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text:
    'Ku tabbatar da cirewa da sauran canje-canje da yatsa ko fuskarku maimakon code.',
  touch_id_changed:
    'Yatsu ko fuskokin da ke wannan waya sun canja, don haka ba ta ƙara tabbatarwa a madadinku. A Saituna, ku kashe tabbatarwa da yatsa ko fuska, sannan ku sake kunna ta.',
  touch_id_is_on: 'An kunna tabbatarwa da yatsa ko fuska.',
  touch_id_is_off: 'An kashe tabbatarwa da yatsa ko fuska.',
  touch_id_turn_off: 'Daina amfani da yatsa ko fuska',
  touch_id_turn_off_prompt: 'Daina amfani da yatsa ko fuska a Vantorix',
  touch_id_on_here: 'Kuna tabbatar da cirewa da sauran canje-canje da yatsa ko fuskarku a wannan waya.',
  touch_id_on_elsewhere:
    "An kunna tabbatarwa da yatsa ko fuska, amma wannan na'ura ba ta iya yin ta. Wayarku ta ɓace, ko kun canja yatsu ko fuskokinta, ko kun sayi sabuwa? Ku kashe tabbatarwar a nan, sannan ku sake kunna ta a wayar da kuke amfani da ita.",
  touch_id_not_available:
    "Wannan na'ura ba ta iya duba yatsa ko fuskarku. Idan tana da wurin taɓawa da yatsa, ku fara saita shi a saitunan na'urar.",
  settings_profile_touch_id_enable: 'Fara amfani da yatsa ko fuska',
  enable_2fa_to_use_touch_id_face_id: 'Don tabbatarwa da yatsa ko fuskarku, ku fara kunna app ɗin authenticator.',
  enable_2fa: 'Kunna app ɗin authenticator',
  use_google_authenticator_to_disable_touch_id:
    'Ku kashe tabbatarwa da yatsa ko fuska ta amfani da code daga app ɗinku na authenticator.',
  submit_support_request: 'Ce wa customer care su kashe',
  settings_lost_touch_id_step_title_verify_account: 'Ku tabbatar da cewa ku ne',
  settings_lost_touch_id_step_title_removal_verification: 'Buƙatar kashewa',
  // The note's words stand in quotation marks as well as bold, so the reader can see where they
  // begin and end. The line break after the opening mark adds no space, because JSX drops it: the
  // value AB7 appears as "AB7" with the marks tight around it. Unlike the authenticator wording,
  // this ends in a full stop and needs no list after it.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Don daina amfani da yatsa ko fuska, ku ɗauki selfie kuna riƙe da katin shaidarku da takarda wadda kuka rubuta "
      <VText bold>{handWrittenContent}</VText>" a kanta.
    </VText>
  ),
  // The version without the identity card. It differs from the one above only in what the reader
  // holds, so other changes to the wording belong in both. Choosing the wrong one would ask for a
  // card that is not needed, or leave out one that is.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Don daina amfani da yatsa ko fuska, ku ɗauki selfie kuna riƙe da takarda wadda kuka rubuta "
      <VText bold>{handWrittenContent}</VText>" a kanta.
    </VText>
  ),

  // Lost phones
  recovery_title: 'Wayarku ta ɓace?',
  recovery_text:
    'Za mu duba ko ku ne, sannan mu kashe app ɗin authenticator. Tsawon awa 24 bayan haka, ba za ku iya cirewa ko tura kuɗi ko coin ba. A wannan lokacin, za ku iya sayarwa ne kawai idan za a biya ku a account na banki da masu saye suka taɓa biyan ku a ciki.',
  recovery_start: 'Fara dubawar',
  recovery_verify_first: 'Ku fara tabbatar da shaidarku. Ta haka za mu tabbata cewa ku ne kuke nema.',
  recovery_verify_now: 'Tabbatar da shaidata',
  recovery_we_check: 'Muna dubawa',
  recovery_send: 'Tura buƙata',
  recovery_selfie_required: 'Ku saka selfie ɗinku.',
  // The date is the day the request was received, and the word before it already means "on the
  // day", so the value should be a plain date without a preposition. The same text tells a reader
  // who did not make the request to cancel it, which is why recovery_cancel should be within reach
  // wherever this is shown.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `Mun samu wannan buƙata ranar ${date}. Muna duba selfie ɗin, za mu turo muku sakamakon ta email. Idan ba ku ba ne, ku soke buƙatar.`,
  recovery_cancel: 'Soke wannan buƙata',
  feedback_open: 'Ku gaya mana yadda ya kasance',
  feedback_title: 'Yaya ya kasance?',
  feedback_easy: 'Ya yi sauri kuma da sauƙi',
  feedback_slow: 'Ya ɗauki lokaci da yawa',
  feedback_unclear: 'Ban san abin da zan yi ba',
  feedback_other: 'Wani abu dabam',
  feedback_comment: 'Me ya kamata mu gyara?',
  feedback_comment_optional: 'Me ya kamata mu gyara? (ba dole ba)',
  feedback_send: 'Tura',
  feedback_thanks: 'Mun gode. Za mu yi amfani da shi don gyara aikinmu.',
  feedback_not_sent: 'Mun kasa tura wannan. Ku duba intanet ɗinku, sannan ku sake gwadawa.',

  // Codes that settings ask for
  setting_not_now: 'Ba yanzu ba',
  setting_needs_authenticator: 'Wannan yana buƙatar code daga app ɗin authenticator. Ku fara kunna shi.',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: 'Kuna amfani da VPN, amma account ɗinku bai yarda da shiga ta VPN ba tukuna.',
  allow_access_from_any_ips: 'Yarda da kowane VPN',
  allow_access_from_these_ips: 'Yarda da VPN masu waɗannan adiresoshin IP kawai',
  allowed_ips_example: 'Misali, 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: 'An ajiye saitunanku na VPN.',
  vpn_access_text:
    'VPN yana ɓoye inda kuke, mu ma ba ma gani. Ku yarda da shi kawai idan ku da kanku kuna amfani da shi.',
  vpn_access_allow: 'Buɗe account ɗina ta VPN',
  recent_logins_text:
    "An buɗe account ɗinku daga waɗannan adiresoshin IP. Akwai wanda ba ku sani ba? Ku fitar da na'urar.",
  recent_logins_to_devices: "Duba na'urorina",
  trusted_devices: "Na'urorin da aka amince da su",
  no_trusted_devices: "Babu na'urar da aka amince da ita",
  trusted: 'An amince',
  untrust: 'Daina amincewa',
  current_device: "Wannan na'ura",
  devices_logged_out: "An fitar da duk sauran na'urori.",
  logout_others: "Fitar da sauran na'urori",
  logout_others_confirmation: "A fitar da duk na'urori ban da wannan?",
  login_history: 'Tarihin shiga',
  logout_device_confirmation: "A fitar da na'urar da ke ƙasa?",
  untrust_device_confirmation: "Za ku daina amincewa da na'urar da ke ƙasa? Dole ku sake rubuta codes a kanta.",

  // Profile and codes
  updateSuccess: 'An ajiye profile ɗinku.',
  profile_name: 'Suna a profile ɗinku',
  profile_name_seen: 'Sauran masu ciniki za su gan shi a profile ɗinku da zarar kun ajiye shi.',
  profile_name_short: 'Ku rubuta haruffa 2 ko fiye.',
  profile_volume: 'Yawan cinikin da kuka yi',
  profile_volume_exact: 'Kowa yana iya gani',
  profile_volume_hidden: 'Ku kaɗai kuke iya gani',
  uploadDocuments: 'Ɗora takardunku',
  uploadOtherDocuments: 'Ɗora wasu takardu',
  referral_code_text:
    'Aboki ne ya gayyace ku? Ku rubuta code na gayyatarsa ko username ɗinsa. Idan kun rubuta shi bayan cinikinku na farko, ba za a samu lada ba.',
  change_referral_code_success_notice:
    'Mun ajiye sunan wanda ya gayyace ku. Idan kun riga kun yi ciniki, ba za a samu lada kan wannan gayyatar ba.',
  anti_phishing_text:
    'Ku zaɓi code da mu da ku kaɗai muka sani. Yana cikin kowane email daga gare mu, don ku bambanta shi da na ƙarya.',
  // Shows the current code in full. It presumes that a code exists: an absent one would print as
  // "undefined", so this line has to be left out until the reader has chosen one.
  anti_phishing_current: ({ code }: Values<'code'>) => `Code ɗinku yanzu: ${code}`,
  anti_phishing_new: 'Sabon code',
  anti_phishing_form: 'Ku rubuta haruffa ko lambobi guda 4 zuwa 20.',
  change_anti_phishing_code_success_notice:
    'An ajiye code ɗinku na hana damfara. Za ku gan shi a kowane email daga gare mu.',

  // Notifications
  notification_settings_text: 'Ku zaɓi abin da za mu gaya muku yayin da kuke yin wani abu.',
  notification_settings_trades: 'Idan ciniki ya ci gaba',
  notification_settings_messages: 'Idan mai ciniki ya rubuto min',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `Za a rufe account ɗinku a ${time}. Har yanzu kuna da kuɗi ko coin a nan? To ku riƙe account ɗinku har sai kun cire su.`,
  cancel_close_account_request: 'Riƙe account ɗina',
  close_account_text: "Bayan kwana 30 za mu rufe account ɗinku gaba ɗaya. Kafin nan za ku iya canja ra'ayi.",
  close_account_before: 'Da farko ku gama cinikinku, kuma ku cire duk kuɗinku da coin ɗinku.',
  close_account_question: 'Za ku rufe account ɗinku?',
  close_account_consequence:
    "Kun cire duk kuɗinku da coin ɗinku? Idan kun ce mu rufe account ɗin, wataƙila ba za ku iya cirewa ba. Za a rufe shi bayan kwana 30, kuma kafin nan za ku iya canja ra'ayi.",
  close_account_reason: 'Me ya sa kuka yanke haka? (ba dole ba)',
  deactivate_account_text:
    "Wayarku ta ɓace, ko wani yana cikin account ɗinku? Ku kulle shi. Za a fitar da duk sauran na'urori, kuma ba wanda zai iya yin ciniki ko cirewa sai customer care sun buɗe shi.",
  deactivate_account_question: 'Za ku kulle account ɗinku?',
  deactivate_account_consequence:
    'Customer care ne kawai za su iya buɗe shi. Idan kun tura kuɗi don cinikin da har yanzu ake yi, ku buɗe cinikin bayan haka ku gaya mana cewa kun biya.',
  account_deactivated:
    'An kulle account ɗinku. Ba wanda zai iya yin ciniki ko cirewa. Don buɗe shi, ku rubuta wa customer care.',
  deactivation_reason_for_leaving: 'Me ya sa kuke so ku kulle account ɗinku?',
  deactivation_reason_phone: 'Wayata ta ɓace',
  deactivation_reason_other: 'Wani abu dabam',
  deactivation_reason_other_placeholder: 'Ku gaya mana abin da ya faru',

  // API keys and connected apps
  need_to_verify_for_using_api: 'Ku tabbatar da shaidarku don amfani da API.',
  // For someone with no keys yet, and so an alternative to the list of keys. The terms are linked
  // in the middle of the sentence because they are to be read before a key is made. The last
  // sentence wraps over two source lines, which JSX joins with a single space.
  not_generated_api_key_yet: () => (
    <VText>
      Ba ku da API key tukuna. Ku karanta <ExternalLink href="/policy-api">API Sharuɗɗan Sabis</ExternalLink> kafin ku
      yi guda ɗaya.
    </VText>
  ),
  api_keys_intro:
    'Programs da suke da ɗaya daga cikin waɗannan keys za su iya amfani da account ɗinku. Kada ku ba kowa key.',
  api_key_create: 'Yi API key',
  // A name made from the number alone, for a key that has none of its own: id 7 gives "Key 7". The
  // word "Key" is repeated in api_key_new, so the same key is recognised in both places.
  api_key_name: ({ id }: Values<'id'>) => `Key ${id}`,
  // For a key that has been used at least once, since both dates are printed as passed. With "1
  // Mayu" and "3 Mayu" it gives "An yi shi: 1 Mayu · Amfani na ƙarshe: 3 Mayu". The dot separates
  // two facts that stand on one line.
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `An yi shi: ${created} · Amfani na ƙarshe: ${used}`,
  // For a key that has never been used. Without this entry the one above would print "undefined"
  // or "null" as the date of last use, so the caller has to choose between them by whether that
  // date exists.
  api_key_unused: ({ created }: Values<'created'>) => `An yi shi: ${created} · Ba a yi amfani da shi ba tukuna`,
  api_key_rename: 'Canja suna',
  // Names the key as well as the action, unlike api_key_rename, so that several rename controls on
  // one page can be told apart when they are read out or seen without their row.
  api_key_rename_one: ({ name }: Values<'name'>) => `Canja suna: ${name}`,
  api_key_name_label: 'Suna',
  api_key_name_save: 'Ajiye',
  api_key_revoke: 'Soke key',
  // The name is put in quotation marks because people choose it themselves, and it might otherwise
  // read as part of the question. It goes in unchanged, so quotation marks inside a name also
  // appear. The warning that this cannot be undone is in api_key_revoke_warning, which belongs
  // beside it.
  api_key_revoke_question: ({ name }: Values<'name'>) => `A soke "${name}"?`,
  api_key_revoke_warning:
    'Programs da suke amfani da wannan key za su daina aiki nan take. Idan an yi, ba za a iya sokewa ba.',
  // Shown once the key has been made, with the number and not a chosen name. api_key_new_guide
  // should appear with it, because that text tells the reader the key is shown only this once and
  // has to be copied now.
  api_key_new: ({ id }: Values<'id'>) => `Key ${id} a shirye yake`,
  api_key_new_guide:
    'Ku kwafa shi yanzu ku ajiye shi a wuri mai tsaro. Sau ɗaya kawai muke nuna shi, kuma duk wanda yake da shi zai iya amfani da account ɗinku.',
  api_key_secret: 'API key',
  api_key_saved: 'Na ajiye wannan key',
  api_proceed_verify:
    'Da API key, programs ɗinku za su iya amfani da account ɗinku. Shi ya sa da farko muke buƙatar mu san ko su wane ne ku.',
  api_proceed_ready: 'Da API key, programs ɗinku za su iya amfani da account ɗinku.',
  app_authorization_remove_app_successfully: 'App ɗin ba zai ƙara iya amfani da account ɗinku ba.',
  app_authorization_access: 'Apps da za su iya amfani da account ɗinku',
  app_authorization_none: 'Babu app da yake da izinin amfani da account ɗinku. Key na API suna da shafinsu dabam.',
  app_authorization_remove: 'Cire',
  // Asks about removing an app's permission, not about deleting the app. The effect is explained
  // in app_authorization_remove_warning: to connect again, the reader has to start from the app.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `A cire izinin ${app}?`,
  app_authorization_remove_warning:
    'App ɗin ba zai ƙara iya amfani da account ɗinku ba. Don sake haɗa shi, ku fara daga app ɗin.',
  // The app's name opens the sentence, so it appears exactly as passed, including its first
  // letter. It is the only thing here that tells the reader who is asking, and app_authorize_text
  // asks them to allow only apps they trust, so the name has to be the one of the app that made
  // the request.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} yana so ya yi amfani da account ɗinku`,
  app_authorize_text:
    'Idan kuka ba da izini, app ɗin zai iya amfani da account ɗinku har sai kun cire shi a saitunanku. Ku ba da izini ga apps da kuka amince da su kawai.',
  app_authorize_site: 'Website ɗin app',
  app_authorize_user: 'Account ɗinku a can',
  app_authorize_back: 'Bayan haka, za mu kai ku',
  app_authorize_allow: 'Bayar da izini',
  app_authorize_refuse: 'Hana',
  app_authorize_incomplete: 'Wannan link bai cika ba. Ku koma app ɗin ku sake farawa daga can.',

  // Terms and policies
  cano_title_root_terms_of_service: 'Sharuɗɗan amfani',
  cano_title_root_privacy_policy: "Ƙa'idar sirri",
  cano_title_root_trading_policy: "Ƙa'idar cinikin P2P",
  cano_title_root_api_terms_of_service: 'Sharuɗɗan API',
  cano_title_root_aml: 'Hana halatta kuɗin haram',
  // Inside the function, version means the argument and not this entry. The word in front is
  // already part of the text, so the value should be only the number: "3" gives "Version 3", while
  // "v3" would give "Version v3".
  version: ({ version }: Values<'version'>) => `Version ${version}`,
  // Starts with a small letter because it continues a line, for example after the version:
  // "Version 3" and then "yana aiki tun" with the date. The wording says "since", so it fits a
  // date that has been reached and not one still to come. The argument is spelled effectiveDate
  // although the key uses underscores.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `yana aiki tun ${effectiveDate}`,
  // The title of a policy for one country. The name follows a preposition that does not change, so
  // any country fits, but it has to be passed in Hausa to match the rest of the line.
  // site_country_policy_agree, the agreement after it, names no country and relies on this title
  // for that.
  site_country_policy_title: ({ country }: Values<'country'>) => `Ciniki a ${country}`,
  site_country_policy_agree: 'Na yarda',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      Muna kai ku shafin ba da maki. Idan babu abin da ya faru,{' '}
      <Translator type="link" props={linkProps}>
        ku buɗe shi yanzu
      </Translator>
      .
    </Translator>
  ),
  sell_order_verified: 'An tabbatar da odarku ta sayarwa.',
};
