/*
 * Holds the Turkish wording for login, sign-up, security settings, recovery, API keys and policies
 * as one object, keyed like the English table it is typed against. Fixed texts are plain strings,
 * and texts with a gap are functions that the caller runs with the missing pieces. Pieces typed as
 * Values go into template strings and come back as text, while pieces typed as Nodes are placed
 * inside markup and come back as an element. rate_our_app_click_here differs: it takes a props
 * object and hands it to the link inside its sentence. Nothing here keeps state or depends on call
 * order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * The type is built from the English object, which is imported as a type and so leaves no runtime
 * dependency on that module. Treat a key as a contract with the screens: change the wording
 * freely, but rename a key or turn a string into a function only together with the English entry
 * and its callers. Some facts are repeated across strings, such as the 24-hour stop on withdrawals
 * in trust_this_device_text, money_stops_then and recovery_text, so a change of that rule has to
 * reach them all.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: 'Giriş yap veya hesap oluştur',
  login_intro: 'Size e-postayla bir bağlantı göndereceğiz. Şifre gerekmez.',
  login_send_link: 'Giriş bağlantısı gönder',
  // The word "ile" stands apart from the name, so no Turkish suffix has to agree with the
  // company's last vowel. With company "Google" the result is "Google ile devam et".
  login_with_company: ({ company }: Values<'company'>) => `${company} ile devam et`,
  login_google_needs_browser: 'Google ile devam etmek için bu sayfayı tarayıcınızda açın.',
  login_promise: 'Başkalarıyla coin alıp satın',
  login_promise_locked: 'Coinler önce kilitlenir',
  login_promise_locked_text: 'İşlem açıkken satıcı coinlere dokunamaz.',
  login_promise_fees: 'Gizli ücret yok',
  login_promise_fees_text: 'Onaylamadan önce tüm ücretlerimizi görürsünüz.',
  login_promise_support: 'Yardım için buradayız',
  login_promise_support_text: 'Bir işlemde sorun çıkarsa destek ekibimiz iki tarafın kanıtlarına bakar ve karar verir.',
  login_check_email: 'E-postanıza bakın',
  login_link_sent: 'Size bir giriş bağlantısı gönderdik. E-postayı açıp bağlantıya basın.',
  login_link_late: 'Bir dakika sürebilir. Hâlâ gelmedi mi? Spam klasörünüze bakın.',
  login_link_private: 'Bağlantıyı kimseyle paylaşmayın: Hesabınızı açar. Onu sizden asla istemeyiz.',
  login_send_again: 'E-postayı tekrar gönder',
  login_link_sent_again:
    'Size bir e-posta daha gönderdik. En yeni e-postadaki bağlantıyı kullanın: Eskileri artık çalışmaz.',
  // Here name is the account that is already logged in. "olarak" is a separate word, so any name
  // fits without a case ending: "linh_92" gives "linh_92 olarak giriş yaptınız".
  login_already: ({ name }: Values<'name'>) => `${name} olarak giriş yaptınız`,
  // Pairs with login_already and must receive the same name, since it offers to go on with the
  // account that text has just mentioned.
  login_stay: ({ name }: Values<'name'>) => `${name} olarak devam et`,
  logout_question: 'Çıkış yapılsın mı?',
  logout_question_text: 'Açtığınız bağlantı sizi hesabınızdan çıkarır.',
  logout_yes: 'Çıkış yap',
  logout_no: 'Oturumu açık tut',
  // Here name is the account that the opened link would log in to, not the one in use now. The
  // text is a question, answered by login_as_yes or login_as_no.
  login_as: ({ name }: Values<'name'>) => `${name} olarak giriş yapılsın mı?`,
  login_as_text: 'Bu bağlantı buradan istenmedi. Yalnızca bu sizin kendi hesabınızsa devam edin.',
  // In this entry name is the account currently logged in, which will be logged out first. It is
  // the opposite of the name in login_as and login_as_yes, so passing the same value to all three
  // would tell the user to leave the account they are about to enter.
  login_as_instead: ({ name }: Values<'name'>) =>
    `Şu anda ${name} olarak giriş yapmış durumdasınız. Önce o hesaptan çıkış yapacağız.`,
  // Takes the same name as login_as, the account being entered. For "linh_92" the answer reads
  // "linh_92 olarak giriş yap", echoing the question.
  login_as_yes: ({ name }: Values<'name'>) => `${name} olarak giriş yap`,
  login_as_no: 'Bu ben değilim',
  login_other_email: 'Başka bir e-posta adresi kullan',
  login_username_title: 'Kullanıcı adınızı seçin',
  login_username_intro: 'Diğer kullanıcılar bu adı görür.',
  login_invitation_unknown:
    'Bu davet bağlantısı çalışmıyor. Yine de hesap oluşturabilir veya arkadaşınızdan yeni bir bağlantı isteyebilirsiniz.',
  login_invited_already:
    'Zaten bir hesabınız var. Sizi bir arkadaşınız davet ettiyse ve henüz işlem yapmadıysanız, onun davet kodunu ayarlarda girin.',
  // The referrer is the subject of the sentence and needs no ending, so a username can be inserted
  // as it is. The ending after Vantorix is fixed text because that name doesn't vary. Use this
  // form when there is no reward amount to promise.
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer} sizi Vantorix'e davet ediyor.`,
  // Adds the reward to the plain invitation. The amount is inserted exactly as given, so the
  // caller has to format it with its currency first: "5 USD" yields "5 USD kazanabilirsiniz". Both
  // values are needed, because a template string prints an undefined one as the word "undefined".
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} sizi Vantorix'e davet ediyor. Burada işlem yaparak ${amount} kazanabilirsiniz: Nasıl olacağını hesabınız hazır olunca göstereceğiz.`,
  login_invited_room: 'KOVRA kazma odasında hâlâ boş yer varsa siz de katılabilirsiniz. Kazmak ücretsizdir.',
  // Covers the case where an amount is known but the inviter is not named. Its closing promise,
  // that the steps are shown once the account is ready, is the same as in login_invited_for, so
  // keep the two in step.
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `Davet edildiniz: ${amount} kazanabilirsiniz. Nasıl olacağını hesabınız hazır olunca göstereceğiz.`,
  login_create_account: 'Hesap oluştur',
  login_referral_title: 'Sizi kim davet etti?',
  login_referral_intro:
    'Buraya bir davet bağlantısıyla gelmiş görünüyorsunuz. Kimin gönderdiğini kontrol edin veya ad girmeden devam edin.',
  login_referral_nobody: 'Beni kimse davet etmedi',
  account_username_is_required: 'Bir kullanıcı adı girin.',
  account_invalid_username: '3 ile 20 karakter arasında küçük harf, rakam veya alt çizgi kullanın; harfle başlayın.',
  account_policy_is_required: 'Hesabınızı oluşturmak için şartları kabul edin.',
  account_referral_is_required: 'Bir davet kodu veya kullanıcı adı girin.',
  account_ready: 'Hesabınız hazır',
  account_ready_phone: 'Telefon numaranızı doğruladıktan sonra para yatırıp çekebilirsiniz. Bir dakika sürer.',
  account_ready_phone_coins: 'Coin çekmek için telefon numaranızı doğrulamanız gerekir. Bir dakika sürer.',
  account_phone_later: 'Sonra',
  account_email: 'E-posta',
  // The address is a node rather than a plain value because it sits in its own bold element in the
  // middle of the sentence. The space after the closing tag is on the same line as the text, so
  // JSX keeps it. Moving "adresine" to a new line would glue it to the address.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      <VText bold>{email}</VText> adresine bir giriş bağlantısı gönderdik. E-postayı bu cihazda açıp bağlantıya basın.
    </VText>
  ),
  account_username_required: 'Hesabınızı oluşturmak için bir kullanıcı adı seçin.',
  account_username_required_placeholder: 'Örneğin, linh_92',
  account_referrer_required_placeholder: 'Arkadaşınızın kullanıcı adı',
  referrer: 'Davet eden',
  referral_code: 'Davet kodu',
  referral_code_or_username: 'Davet kodu veya kullanıcı adı',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      Vantorix'in{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Hizmet Şartları
      </ExternalLink>
      &nbsp;ve{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Gizlilik Politikası
      </ExternalLink>
      .
    </VText>
  ),
  // A full first-person statement of consent, unlike vantorix_term, which is a fragment. The
  // document names therefore carry the object ending inside the links ("Şartlarını",
  // "Politikasını"), as the verbs at the end require, and the two entries can't share their link
  // texts. The links open in a new tab, so the form being filled in stays open. The no-break
  // spaces also matter: JSX drops ordinary spaces at the start of a line, but keeps these.
  vantorix_term_agreement: () => (
    <VText>
      Vantorix'in{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Hizmet Şartlarını
      </ExternalLink>
      &nbsp;ve{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Gizlilik Politikasını
      </ExternalLink>
      &nbsp;okudum ve kabul ediyorum.
    </VText>
  ),
  // The link covers the verb phrase alone, and the full stop follows the closing tag directly, so
  // it stays outside the link with no gap before it. This text also confirms that the account is
  // ready, which register_complete_description leaves out.
  registration_complete_desc: () => (
    <VText>
      Hesabınız hazır. Başkalarıyla işlem yapmak için <Link href="/kyc">kimliğinizi doğrulayın</Link>.
    </VText>
  ),
  // Leads to the same /kyc path as registration_complete_desc, but through ExternalLink instead of
  // Link. The explicit space before the link is needed because the line break there would
  // otherwise be removed and join "ayırıp" to the link text.
  register_complete_description: () => (
    <VText>
      Başkalarıyla işlem yapmak için birkaç dakika ayırıp{' '}
      <ExternalLink href="/kyc">kimliğinizi doğrulayın</ExternalLink>.
    </VText>
  ),
  // The bold words stand for the choice that the browser offers when it asks about opening the
  // app. They sit in the middle of the sentence, so the ending that Turkish needs is put on
  // "seçeneğini" and the bold label stays unchanged.
  click_to_launch_desktop_app: () => (
    <VText>
      Tarayıcınız sorunca <VText bold>Vantorix Desktop uygulamasını aç</VText> seçeneğini seçin.
    </VText>
  ),
  login_launching_desktop: 'Vantorix Desktop açılıyor',

  // Confirming an action with a code or a touch
  enter_authenticator_code: 'Doğrulama uygulamasının kodu',
  authenticator_code_placeholder: 'Doğrulama uygulamanızdaki 6 haneli kodu girin.',
  authenticator_code_invalid: '6 hanenin tümünü girin.',
  action_denied: 'Bunu iptal ettik. Hesabınızda başka biri varsa hesabınızı hemen kilitleyin.',
  trust_this_device: 'Bu cihaza güven',
  trust_this_device_text:
    'Böylece siz çıkış yapana kadar buradan kod sorulmadan para çıkabilir. İlk 24 saatte para çekemez ve ödeme yapamazsınız. Bu sürede ancak ödemeyi, daha önce alıcılardan para aldığınız bir banka hesabına alırsanız satış yapabilirsiniz; bunun için yine kod gerekir.',
  use_touch_id_enabled_device_to_confirm_action: 'Bunu parmak izinizi veya yüzünüzü kullandığınız telefonda onaylayın.',
  confirm_on_touch_id_phone:
    'Bunu burada onaylayamazsınız. Parmak izinizi veya yüzünüzü kullandığınız telefonda yeniden başlayın.',
  confirm_it_is_you: 'Siz olduğunuzu onaylayın',
  confirm_code_mailed: 'Size e-postayla 6 haneli bir kod gönderdik.',
  confirm_mailed_code: 'E-postamızdaki kod',
  confirm_by_touch_id: 'Parmak izinizle veya yüzünüzle onaylayın.',
  confirm_coin_withdrawal: 'Çekimi onaylayın',
  confirm_coin_gift: 'Hediyenizi onaylayın',
  confirm_fiat_withdrawal: 'Çekimi onaylayın',
  confirm_payout_account: 'Ödeme alacağınız yeni hesabı onaylayın',
  confirm_api_key: 'Yeni API anahtarınızı onaylayın',
  confirm_authorized_app: 'Bu uygulamanın erişimini onaylayın',
  confirm_peer_certificate: 'Bu kullanıcıya güvendiğinizi onaylayın',
  confirm_offer: 'İlanınızı onaylayın',
  action_confirmation_not_found: 'Bu talep bulunamadı. Süresi dolmuş olabilir.',
  confirm_take_back: 'Göndermekten vazgeç',
  action_confirmation_over:
    'Bu talep bu hesapta açık değil. Başka bir hesapta mı başlattınız? Oraya giriş yapın. Öyle değilse hiçbir şey gönderilmedi veya değişmedi, yeniden başlayabilirsiniz.',
  action_verification_cancelled_successfully:
    'Bu talebi iptal ettik. Hesabınızda başka biri varsa hesabınızı hemen kilitleyin.',
  action_verification_not_cancelled: 'Bu talep iptal edilemedi. E-postamızdaki bağlantıyı tekrar açın.',
  action_verification_not_found_or_expired:
    'Bu talep artık açık değil. Talebi siz yapmadıysanız hesabınıza başka biri girmiş. Hesabınızı hemen kilitleyin.',

  // Settings
  settings_page_info: 'Hesabınızı, güvenliğinizi ve bildirimlerinizi yönetin.',
  setting_on: 'Açık',
  setting_off: 'Kapalı',
  settings_section_account: 'Hesap',
  settings_section_security: 'Güvenlik',
  settings_section_other: 'Diğer',
  settings_section_authenticator_auth: 'Doğrulama uygulaması',
  settings_section_touch_id: 'Parmak izi veya yüz',
  settings_section_notifications: 'Bildirimler',
  settings_section_profile: 'Profil',
  settings_section_other_blacklist: 'Engellenen kullanıcılar',
  settings_section_other_recent_used_ips: 'Son girişler',
  anti_phishing_code: 'Sahte e-posta koruma kodu',
  saved_addresses: 'Kayıtlı adresler',
  vpn_access: 'VPN erişimi',
  device_management: 'Cihazlar',
  api_access: 'API erişimi',
  deactivate_my_account: 'Hesabımı kilitle',
  close_my_account: 'Hesabımı kapat',

  // Authenticator app
  authenticator_off_text:
    'Telefonunuzdaki bir uygulamanın kodları, biri e-postanıza girse bile paranızı korur. İki dakika sürer.',
  authenticator_on_text:
    'Paranız veya coinleriniz başkasına gitmeden önce doğrulama uygulamanızdaki kodu isteriz. Güvenilen cihazlarda siz karar verirsiniz.',
  authenticator_is_on: 'Doğrulama uygulaması açık.',
  authenticator_is_off: 'Doğrulama uygulaması kapalı.',
  authenticator_turn_off: 'Kapat',
  authenticator_leave_on: 'Açık kalsın',
  authenticator_mailed_guide:
    'Size e-postayla da 6 haneli bir kod gönderdik. Bu kod, gerçekten siz olduğunuzu gösterir.',
  money_stops_then:
    'Bu adımdan sonra 24 saat boyunca para veya coin çekemez ve gönderemezsiniz. Bu sürede ancak ödemeyi, daha önce alıcılardan para aldığınız bir banka hesabına alırsanız satış yapabilirsiniz.',
  authenticator_turn_off_guide:
    'Bundan sonra hesabınızı yalnızca e-postanız koruyacak. Kapatmak için doğrulama uygulamanızdaki kodu girin.',
  authenticator_turn_off_guide_touch_id:
    'Bundan sonra çekimleri ve diğer değişiklikleri yalnızca parmak izinizi veya yüzünüzü tanıyan telefonda onaylayabilirsiniz. Kapatmak için doğrulama uygulamanızdaki kodu girin.',
  scan_authenticator_qr_code_title: "Vantorix'i uygulamaya ekleyin",
  authenticator_key_guide:
    'Uygulama bu telefonda mı, yoksa tarayamıyor musunuz? Bu anahtarı uygulamaya kopyalayın. Onu yalnızca şimdi gösteriyoruz, kimseyle paylaşmayın.',
  authenticator_key: 'Anahtar',
  authenticator_code_wrong: 'Bu kod doğru değil. Doğrulama uygulamanızdaki en yeni kodu girin.',
  download_authenticator_application_title: 'Bir doğrulama uygulaması edinin',
  // The line break inside the running text becomes a single space when JSX joins the lines, so the
  // sentence may be rewrapped freely between words. That doesn't hold next to a tag, where a break
  // removes the space. The 30 seconds are fixed text and describe the authenticator's usual code
  // interval.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>Doğrulama uygulaması</VText> her 30 saniyede yeni bir kod gösterir; böylece yalnızca e-postanızla
      kimse paranızı alamaz. Zaten var mı? Sonraki adıma geçin.
    </VText>
  ),
  // The bold part names the action, so the step can be understood at a glance. Someone who can't
  // scan is helped by the separate authenticator_key_guide, which offers the key to copy instead.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      Vantorix'i eklemek için doğrulama uygulamanızla <VText bold>bu QR kodunu tarayın</VText>.
    </VText>
  ),
  enter_authenticator_code_title: 'Kodu girin',
  // The length of six is written into the wording here and again in authenticator_code_placeholder
  // and authenticator_code_invalid. A different code length would mean editing all three, since
  // none of them takes the number as a parameter.
  enter_authenticator_code_guide: () => (
    <VText>
      Doğrulama uygulamanızın Vantorix için gösterdiği <VText bold>6 haneyi girin</VText>.
    </VText>
  ),
  settings_enable_authenticator_btn: 'Aç',
  turn_on_authenticator_warning: 'Hesabınızı yalnızca e-postanız koruyor. Doğrulama uygulamasını da açın.',
  turn_on_now: 'Şimdi aç',
  enable_authenticator_now: 'Doğrulama uygulamasını aç',
  settings_profile_authenticator_action_verification_submitted:
    'Doğrulama uygulamanızı kapatmamız istendi, bunu isteyenin siz olduğunuzu kontrol ediyoruz. Siz istemediyseniz talebi hemen iptal edin.',
  require_otp_on_trusted_device: 'Güvenilen cihazlarda da kod iste',
  require_otp_on_trusted_device_reason:
    'Bilgisayarınızı veya telefonunuzu başkaları da kullanabiliyorsa daha güvenlidir.',
  require_otp_on_trusted_device_on:
    'Bunu açınca güvenilen cihazlarda da para çekmek, satmak ve ödemek için kod gerekir.',
  require_otp_on_trusted_device_off:
    'Bunu kapatınca güvenilen cihazlarda para çekmek, satmak ve ödemek için kod gerekmez.',
  change_setting_delayed: 'Güvenlik ayarlarınızdaki önceki bir değişiklik hâlâ sürüyor. Tamamlanınca tekrar deneyin.',
  change_setting: 'Bu değişikliği onaylayın',
  change_setting_success_notice: 'Değişikliğiniz kaydedildi.',
  // Version for users who must hold their ID document as well as the paper. The words to be
  // written by hand come from the caller and are shown in bold, so they must be exactly the words
  // that the photo is checked for. The no-break space opens a line, where an ordinary one would be
  // dropped. The text ends in a colon because the conditions follow from
  // settings_lost_authenticator_disable_authenticator_message_content.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Doğrulama uygulamasını kapatmak için kimliğinizi ve üzerine elle <VText bold>{handWrittenContent}</VText>
      &nbsp;yazdığınız bir kâğıdı tutarak selfie çekin. Fotoğrafınız şu koşulları karşılamalı:
    </VText>
  ),
  // Same request without the ID document: only the paper with the handwritten words is held. Apart
  // from that phrase the wording matches the previous entry, including the closing colon, so edit
  // both together and show the same list of conditions after either.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Doğrulama uygulamasını kapatmak için üzerine elle <VText bold>{handWrittenContent}</VText>&nbsp;yazdığınız bir
      kâğıdı tutarak selfie çekin. Fotoğrafınız şu koşulları karşılamalı:
    </VText>
  ),
  // The conditions announced by the colon in both preceding titles. It takes no values, so one
  // list serves the version with the ID and the one without. Each item is a complete sentence
  // ending in "olmalı" or "görünmeli", which fits the announcement "must meet these conditions"; a
  // new item should keep that form.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>Üzerinde oynanmamış olmalı.</Li>
        <Li>Bulanık değil, net olmalı.</Li>
        <Li>Kâğıdı tutan kol açıkça görünmeli.</Li>
        <Li>Kâğıttaki sözler elle yazılmış olmalı.</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text:
    'Çekimleri ve diğer değişiklikleri kod yerine parmak izinizle veya yüzünüzle onaylayın.',
  touch_id_changed:
    'Bu telefondaki parmak izleri veya yüzler değişti, bu yüzden artık onay için kullanılamıyor. Ayarlar bölümünde parmak izini veya yüzü kapatın, sonra tekrar açın.',
  touch_id_is_on: 'Parmak iziyle veya yüzle onaylama açık.',
  touch_id_is_off: 'Parmak iziyle veya yüzle onaylama kapalı.',
  touch_id_turn_off: 'Parmak izini veya yüzü kapat',
  touch_id_turn_off_prompt: 'Vantorix için parmak izini veya yüzü kapatın',
  touch_id_on_here: 'Çekimleri ve diğer değişiklikleri bu telefonda parmak izinizle veya yüzünüzle onaylıyorsunuz.',
  touch_id_on_elsewhere:
    'Parmak izi veya yüz açık ama bu cihaz onunla onay veremiyor. Telefonunuzu mu kaybettiniz, parmak izlerini veya yüzleri mi değiştirdiniz, yeni bir telefon mu aldınız? Burada kapatın, sonra kullandığınız telefonda tekrar açın.',
  touch_id_not_available:
    'Bu cihaz parmak izinizi veya yüzünüzü kontrol edemiyor. Sensörü varsa önce cihazın ayarlarından kurun.',
  settings_profile_touch_id_enable: 'Parmak izini veya yüzü aç',
  enable_2fa_to_use_touch_id_face_id: 'Parmak izinizle veya yüzünüzle onaylamak için önce doğrulama uygulamasını açın.',
  enable_2fa: 'Doğrulama uygulamasını aç',
  use_google_authenticator_to_disable_touch_id: 'Parmak izini veya yüzü doğrulama uygulamanızdaki kodla kapatın.',
  submit_support_request: 'Kapatmasını destekten iste',
  settings_lost_touch_id_step_title_verify_account: 'Siz olduğunuzu onaylayın',
  settings_lost_touch_id_step_title_removal_verification: 'Kapatma talebi',
  // Counterpart of the authenticator request for fingerprint or face confirmation, with the ID
  // document in hand. The quotation marks are plain text outside the bold element and touch its
  // tags, so they hug the words without being bold. Unlike the authenticator version it ends in a
  // full stop, so it announces no list of conditions.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Parmak izini veya yüzü kapatmak için kimliğinizi ve üzerine elle "<VText bold>{handWrittenContent}</VText>"
      yazdığınız bir kâğıdı tutarak selfie çekin.
    </VText>
  ),
  // The variant without the ID document. The caller picks between this and the preceding entry;
  // both take the same handWrittenContent, so the choice changes the instructions and not the
  // words to be written.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Parmak izini veya yüzü kapatmak için üzerine elle "<VText bold>{handWrittenContent}</VText>" yazdığınız bir kâğıdı
      tutarak selfie çekin.
    </VText>
  ),

  // Lost phones
  recovery_title: 'Telefonunuzu mu kaybettiniz?',
  recovery_text:
    'Siz olduğunuzu kontrol eder, sonra doğrulama uygulamasını kapatırız. Ardından 24 saat boyunca para veya coin çekemez ve gönderemezsiniz. Bu sürede ancak ödemeyi, daha önce alıcılardan para aldığınız bir banka hesabına alırsanız satış yapabilirsiniz.',
  recovery_start: 'Kontrolü başlat',
  recovery_verify_first: 'Önce kimliğinizi doğrulayın. Böylece isteyenin siz olduğunuzdan emin olabiliriz.',
  recovery_verify_now: 'Kimliğimi doğrula',
  recovery_we_check: 'Kontrol ederiz',
  recovery_send: 'Talebi gönder',
  recovery_selfie_required: 'Selfie ekleyin.',
  // The date comes after a colon instead of inside the sentence. Turkish would otherwise need a
  // case ending that depends on how the date is read aloud, which can't be known for an arbitrary
  // value. The caller supplies the date already formatted for display, because the template only
  // turns it into text.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `Bu talebi aldığımız tarih: ${date}. Selfie fotoğrafınızı kontrol ediyoruz, sonucu e-postayla bildireceğiz. Talep sizden gelmediyse iptal edin.`,
  recovery_cancel: 'Bu talebi iptal et',
  feedback_open: 'Nasıl geçtiğini anlatın',
  feedback_title: 'Nasıl geçti?',
  feedback_easy: 'Hızlı ve kolaydı',
  feedback_slow: 'Çok uzun sürdü',
  feedback_unclear: 'Ne yapacağımı bilemedim',
  feedback_other: 'Başka bir şey',
  feedback_comment: 'Neyi daha iyi yapalım?',
  feedback_comment_optional: 'Neyi daha iyi yapalım? (isteğe bağlı)',
  feedback_send: 'Gönder',
  feedback_thanks: 'Teşekkürler. Daha iyisini yapmak için kullanacağız.',
  feedback_not_sent: 'Gönderilemedi. Bağlantınızı kontrol edip tekrar deneyin.',

  // Codes that settings ask for
  setting_not_now: 'Şimdi değil',
  setting_needs_authenticator: 'Bunun için bir doğrulama uygulamasının kodu gerekir. Önce uygulamayı açın.',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: 'VPN kullanıyorsunuz ama hesabınız henüz VPN erişimine izin vermiyor.',
  allow_access_from_any_ips: 'Her VPN için izin ver',
  allow_access_from_these_ips: 'Yalnızca şu IP adreslerindeki VPN bağlantılarına izin ver',
  allowed_ips_example: 'Örneğin, 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: 'VPN ayarlarınız kaydedildi.',
  vpn_access_text: 'VPN nerede olduğunuzu gizler, bizden de. Yalnızca kendiniz kullanıyorsanız izin verin.',
  vpn_access_allow: 'Hesabım VPN üzerinden açılabilsin',
  recent_logins_text: 'Hesabınız bu IP adreslerinden açıldı. Birini tanımıyor musunuz? O cihazdan çıkış yapın.',
  recent_logins_to_devices: 'Cihazlarımı gör',
  trusted_devices: 'Güvenilen cihazlar',
  no_trusted_devices: 'Güvenilen cihaz yok',
  trusted: 'Güvenilen',
  untrust: 'Güvenmeyi bırak',
  current_device: 'Bu cihaz',
  devices_logged_out: 'Diğer tüm cihazlardan çıkış yapıldı.',
  logout_others: 'Diğer her yerden çıkış yap',
  logout_others_confirmation: 'Bunun dışındaki tüm cihazlardan çıkış yapılsın mı?',
  login_history: 'Giriş geçmişi',
  logout_device_confirmation: 'Aşağıdaki cihazdan çıkış yapılsın mı?',
  untrust_device_confirmation:
    'Aşağıdaki cihaza güvenmeyi bırakmak istiyor musunuz? O cihazda yeniden kod girmeniz gerekecek.',

  // Profile and codes
  updateSuccess: 'Profiliniz kaydedildi.',
  profile_name: 'Profilinizdeki ad',
  profile_name_seen: 'Kaydedince diğer kullanıcılar bu adı profilinizde görür.',
  profile_name_short: 'En az 2 karakter girin.',
  profile_volume: 'İşlem hacminiz',
  profile_volume_exact: 'Herkes görebilir',
  profile_volume_hidden: 'Yalnızca siz görebilirsiniz',
  uploadDocuments: 'Belgelerinizi yükleyin',
  uploadOtherDocuments: 'Başka belgeler yükleyin',
  referral_code_text:
    'Sizi bir arkadaşınız mı davet etti? Davet kodunu veya kullanıcı adını girin. İlk işleminizden sonra girerseniz ödül kazandırmaz.',
  change_referral_code_success_notice:
    'Sizi kimin davet ettiğini kaydettik. Daha önce işlem yaptıysanız bu davet ödül kazandırmaz.',
  anti_phishing_text:
    'Yalnızca sizin ve bizim bildiğimiz bir kod seçin. Bizden gelen her e-postada yer alır; böylece sahte e-postayı ayırt edersiniz.',
  // The code stands after a colon and unquoted, followed by nothing, so that no punctuation can be
  // mistaken for part of it. With "mavi7" the text is "Şu anki kodunuz: mavi7". Call it only when
  // a code has been set, as there is no wording for an empty one.
  anti_phishing_current: ({ code }: Values<'code'>) => `Şu anki kodunuz: ${code}`,
  anti_phishing_new: 'Yeni kod',
  anti_phishing_form: '4 ile 20 arasında harf veya rakam kullanın.',
  change_anti_phishing_code_success_notice:
    'Sahte e-posta koruma kodunuz kaydedildi. Onu bizden gelen her e-postada göreceksiniz.',

  // Notifications
  notification_settings_text: 'Siz başka bir şey yaparken neleri haber verelim, seçin.',
  notification_settings_trades: 'Bir işlem ilerleyince',
  notification_settings_messages: 'Bir kullanıcı bana yazınca',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `Hesabınızın kapanacağı zaman: ${time}. Burada hâlâ paranız veya coinleriniz var mı? O zaman onları çekene kadar hesabınızı kapatmayın.`,
  cancel_close_account_request: 'Hesabım kalsın',
  close_account_text: 'Hesabınızı 30 gün sonra kalıcı olarak kapatırız. O zamana kadar fikrinizi değiştirebilirsiniz.',
  close_account_before: 'Önce işlemlerinizi bitirin, tüm paranızı ve coinlerinizi çekin.',
  close_account_question: 'Hesabınız kapatılsın mı?',
  close_account_consequence:
    'Tüm paranızı ve coinlerinizi çektiniz mi? Hesabın kapatılmasını istedikten sonra çekemeyebilirsiniz. Hesap 30 gün içinde kapanır, o zamana kadar fikrinizi değiştirebilirsiniz.',
  close_account_reason: 'Buna neden karar verdiniz? (isteğe bağlı)',
  deactivate_account_text:
    'Telefonunuzu mu kaybettiniz, hesabınızda başka biri mi var? Hesabı kilitleyin. Diğer tüm cihazlardan çıkış yapılır; destek ekibimiz kilidi açana kadar kimse işlem yapamaz ve para çekemez.',
  deactivate_account_question: 'Hesabınız kilitlensin mi?',
  deactivate_account_consequence:
    'Kilidi yalnızca destek ekibimiz açabilir. Hâlâ açık olan bir işlem için para gönderdiyseniz, ardından o işlemi açıp ödediğinizi bildirin.',
  account_deactivated:
    'Hesabınız kilitli. Kimse işlem yapamaz ve para çekemez. Kilidi açtırmak için destek ekibimize yazın.',
  deactivation_reason_for_leaving: 'Hesabınızı neden kilitlemek istiyorsunuz?',
  deactivation_reason_phone: 'Telefonumu kaybettim',
  deactivation_reason_other: 'Başka bir şey',
  deactivation_reason_other_placeholder: 'Ne olduğunu yazın',

  // API keys and connected apps
  need_to_verify_for_using_api: 'API kullanmak için kimliğinizi doğrulayın.',
  // The link wraps the name of the document, and the word "belgesini" after it carries the object
  // ending, so the name itself stays in its basic form. That word starts a new source line, which
  // is why a no-break space separates it from the link.
  not_generated_api_key_yet: () => (
    <VText>
      Henüz API anahtarınız yok. Oluşturmadan önce <ExternalLink href="/policy-api">API Hizmet Şartları</ExternalLink>
      &nbsp;belgesini okuyun.
    </VText>
  ),
  api_keys_intro:
    'Bu anahtarlardan birine sahip olan programlar hesabınızı kullanabilir. Anahtarı kimseyle paylaşmayın.',
  api_key_create: 'API anahtarı oluştur',
  // Builds a label from the key's id: 7 becomes "Anahtar 7". api_key_new uses the same words, so a
  // user can match the announcement of a new key with this label.
  api_key_name: ({ id }: Values<'id'>) => `Anahtar ${id}`,
  // Shows both moments on one line, separated by a middle dot. Both are expected as finished
  // display text. It fits a key that has been used at least once; without a last use, the second
  // half would have nothing meaningful to print.
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `Oluşturulma: ${created} · Son kullanım: ${used}`,
  // Takes the place of api_key_used when there is no last use. It asks for created alone, so the
  // caller has to choose between the two entries rather than pass an empty used value.
  api_key_unused: ({ created }: Values<'created'>) => `Oluşturulma: ${created} · Henüz kullanılmadı`,
  api_key_rename: 'Adını değiştir',
  // Names the key to be renamed, where api_key_rename is the bare action. The name follows a colon
  // so that it needs no ending: "Adını değiştir: Bot".
  api_key_rename_one: ({ name }: Values<'name'>) => `Adını değiştir: ${name}`,
  api_key_name_label: 'Ad',
  api_key_name_save: 'Kaydet',
  api_key_revoke: 'Geçersiz kıl',
  // Quotation marks set the name off because it is free text chosen by the user and might
  // otherwise read as part of the question. For "Bot" the result is "\"Bot\" geçersiz kılınsın
  // mı?". The consequences are told separately in api_key_revoke_warning.
  api_key_revoke_question: ({ name }: Values<'name'>) => `"${name}" geçersiz kılınsın mı?`,
  api_key_revoke_warning: 'Bu anahtarı kullanan programlar hemen çalışmaz olur. Bunun geri dönüşü yok.',
  // Refers to the key by id, in the same form as api_key_name, so 7 gives "Anahtar 7 hazır". The
  // guide that follows warns that the secret is shown this one time, so the two belong on the same
  // screen.
  api_key_new: ({ id }: Values<'id'>) => `Anahtar ${id} hazır`,
  api_key_new_guide:
    'Şimdi kopyalayıp güvenli bir yerde saklayın. Onu yalnızca bu kez gösteriyoruz ve ona sahip olan herkes hesabınızı kullanabilir.',
  api_key_secret: 'API anahtarı',
  api_key_saved: 'Bu anahtarı kaydettim',
  api_proceed_verify:
    'API anahtarıyla kendi programlarınız hesabınızı kullanabilir. Bu yüzden önce kim olduğunuzu bilmemiz gerekir.',
  api_proceed_ready: 'API anahtarıyla kendi programlarınız hesabınızı kullanabilir.',
  app_authorization_remove_app_successfully: 'Uygulama artık hesabınıza erişemez.',
  app_authorization_access: 'Hesabınızı kullanabilen uygulamalar',
  app_authorization_none: 'Hesabınıza hiçbir uygulama erişemiyor. API anahtarları ayrı bir sayfada.',
  app_authorization_remove: 'Kaldır',
  // The app name stands in front of "erişimi" without an ending, so names of any spelling fit.
  // Removing access here is separate from revoking an API key, which has its own question and
  // warning.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `${app} erişimi kaldırılsın mı?`,
  app_authorization_remove_warning:
    'Uygulama artık hesabınızı kullanamayacak. Yeniden bağlamak için uygulamadan başlayın.',
  // The app is the subject of the sentence, so its name is inserted unchanged. The name is all
  // that this title tells; the site, the account there and the return address have their own
  // labels below.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} hesabınızı kullanmak istiyor`,
  app_authorize_text:
    'İzin verirseniz uygulama, siz ayarlarınızdan kaldırana kadar hesabınızı kullanabilir. Yalnızca güvendiğiniz uygulamalara izin verin.',
  app_authorize_site: 'Uygulamanın sitesi',
  app_authorize_user: 'Oradaki hesabınız',
  app_authorize_back: 'Sizi götüreceğimiz yer',
  app_authorize_allow: 'İzin ver',
  app_authorize_refuse: 'İzin verme',
  app_authorize_incomplete: 'Bu bağlantı eksik. Uygulamaya dönüp oradan yeniden başlayın.',

  // Terms and policies
  cano_title_root_terms_of_service: 'Hizmet Şartları',
  cano_title_root_privacy_policy: 'Gizlilik Politikası',
  cano_title_root_trading_policy: 'P2P işlem politikası',
  cano_title_root_api_terms_of_service: 'API şartları',
  cano_title_root_aml: 'Kara para aklamayı önleme',
  // The entry and its value share a name, but the parameter is local to the function. A version
  // "3" is shown as "Sürüm 3", so pass the bare number without a prefix.
  version: ({ version }: Values<'version'>) => `Sürüm ${version}`,
  // Begins in lower case, so it reads as the continuation of a line and not as its start. The date
  // follows a colon, which spares it a case ending, and is printed as the caller formatted it.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `yürürlük tarihi: ${effectiveDate}`,
  // The country is placed after a colon because a possessive form would need an ending that
  // differs from one country name to the next. Pass the Turkish name of the country, since nothing
  // here translates it.
  site_country_policy_title: ({ country }: Values<'country'>) => `İşlem kuralları: ${country}`,
  site_country_policy_agree: 'Kabul et',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      Değerlendirme sayfasına götürülüyorsunuz. Bir şey olmazsa{' '}
      <Translator type="link" props={linkProps}>
        şimdi açın
      </Translator>
      .
    </Translator>
  ),
  sell_order_verified: 'Satış emriniz onaylandı.',
};
