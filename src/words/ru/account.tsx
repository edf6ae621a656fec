/*
 * Holds the Russian wording around a user's account: signing in and up, confirming actions,
 * security and devices, lost phones, closing or blocking, API keys and policies. Screens use the
 * plain strings as they are and call the functions with one object of named values to get finished
 * text or JSX. Nothing here keeps state or checks input, so the caller decides, by choosing the
 * entry, who is signed in, whether a key has been used or whether a document must be held up. Some
 * entries make sense only together, such as a text ending in a colon and the list that follows.
 * Waiting times and code lengths are written into the words and must be kept in step with the
 * rules they describe.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * Russian words change their ending with their role, but inserted values go in exactly as passed.
 * Several entries therefore place a value after a colon, in quotation marks or as the subject of a
 * present-tense verb, where the basic form is right and no gender shows. Moving a value behind a
 * preposition can break this. The 24-hour limit on withdrawing is described in
 * trust_this_device_text, money_stops_then and recovery_text; the three have to change together.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: 'Войти или создать аккаунт',
  login_intro: 'Мы пришлём вам ссылку на почту. Пароль не нужен.',
  login_send_link: 'Прислать ссылку для входа',
  // The name follows "с", which calls for another case in Russian, so a name in Latin letters that
  // is left undeclined fits best: "Продолжить с Google". The entry after it spells out Google
  // itself and takes no value.
  login_with_company: ({ company }: Values<'company'>) => `Продолжить с ${company}`,
  login_google_needs_browser: 'Чтобы продолжить с Google, откройте эту страницу в браузере.',
  login_promise: 'Покупайте криптовалюту у других людей и продавайте им',
  login_promise_locked: 'Криптовалюта сразу в резерве',
  login_promise_locked_text: 'Пока сделка открыта, продавец не может распоряжаться криптовалютой.',
  login_promise_fees: 'Без скрытых комиссий',
  login_promise_fees_text: 'Все наши комиссии вы видите до подтверждения.',
  login_promise_support: 'Мы рядом и поможем',
  login_promise_support_text:
    'Если со сделкой что-то не так, служба поддержки изучает доказательства обеих сторон и принимает решение.',
  login_check_email: 'Проверьте почту',
  login_link_sent: 'Мы отправили вам ссылку для входа. Откройте письмо и нажмите на неё.',
  login_link_late: 'Письмо может идти минуту. Его всё нет? Проверьте папку «Спам».',
  login_link_private: 'Никому не передавайте ссылку: она открывает ваш аккаунт. Мы никогда её у вас не попросим.',
  login_send_again: 'Отправить письмо снова',
  login_link_sent_again:
    'Мы отправили вам ещё одно письмо. Нажмите ссылку в самом новом: прежние ссылки больше не работают.',
  // Reports the account that is already open; the entry after it offers to stay in it. Both must
  // get the same name, or the offer would seem to lead to another account.
  login_already: ({ name }: Values<'name'>) => `Вы вошли как ${name}`,
  login_stay: ({ name }: Values<'name'>) => `Продолжить как ${name}`,
  logout_question: 'Выйти из аккаунта?',
  logout_question_text: 'Вы открыли ссылку для выхода из аккаунта.',
  logout_yes: 'Выйти',
  logout_no: 'Остаться',
  // name is the account that the link would open, not the one open now. Together with
  // login_as_text it lets people notice a link that was requested by somebody else before they
  // enter a strange account.
  login_as: ({ name }: Values<'name'>) => `Войти как ${name}?`,
  login_as_text: 'Эту ссылку запросили не здесь. Продолжайте, только если это ваш собственный аккаунт.',
  // Here name is the account that is open at the moment, unlike in the question before and the
  // button after. If user_a is signed in and the link belongs to user_b, the question and the
  // button take user_b and this warning takes user_a. It is needed only when the two differ,
  // because it announces a sign-out.
  login_as_instead: ({ name }: Values<'name'>) => `Сейчас вы вошли как ${name}. Сначала мы выйдем из этого аккаунта.`,
  // The button that agrees to the question, so it has to receive the same name. It repeats the
  // name where a bare "yes" would not say which account is about to open.
  login_as_yes: ({ name }: Values<'name'>) => `Войти как ${name}`,
  login_as_no: 'Это не я',
  login_other_email: 'Указать другую почту',
  login_username_title: 'Выберите имя пользователя',
  login_username_intro: 'Это имя видят другие пользователи.',
  login_invitation_unknown:
    'Эта ссылка-приглашение не работает. Вы всё равно можете создать аккаунт или попросить у друга новую ссылку.',
  login_invited_already:
    'У вас уже есть аккаунт. Если вас пригласил друг и у вас ещё не было сделок, введите его код приглашения в настройках.',
  // For an invitation where the inviter is known but no reward is. The present-tense verb has the
  // same form for men and women, so any username can be its subject; a past tense would force a
  // choice of gender.
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer} приглашает вас в Vantorix.`,
  // Needs both the inviter and the amount. "Можете получить" makes the reward a possibility tied
  // to trading, not something already granted, and the way to get it is left for after sign-up. If
  // either value is missing, one of the two neighbouring forms fits; here the gap would print as
  // "undefined".
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} приглашает вас в Vantorix. Здесь вы можете получить ${amount} за сделки: мы покажем как, когда аккаунт будет готов.`,
  login_invited_room:
    'Если в комнате майнинга KOVRA у пригласившего вас ещё есть место, вы можете присоединиться. Майнинг ничего не стоит.',
  // The form for a known reward without a known inviter: it says "вас пригласили" and names
  // nobody. The closing promise is the same as in the text with both values, so a change to when
  // the steps are shown affects both.
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `Вас пригласили: вы можете получить ${amount}. Мы покажем как, когда аккаунт будет готов.`,
  login_create_account: 'Создать аккаунт',
  login_referral_title: 'Кто вас пригласил?',
  login_referral_intro: 'Похоже, вы пришли по ссылке-приглашению. Проверьте, кто её прислал, или продолжите без имени.',
  login_referral_nobody: 'Меня никто не приглашал',
  account_username_is_required: 'Введите имя пользователя.',
  account_invalid_username:
    'От 3 до 20 строчных латинских букв, цифр или знаков подчёркивания, первой должна быть буква.',
  account_policy_is_required: 'Примите условия, чтобы создать аккаунт.',
  account_referral_is_required: 'Введите код приглашения или имя пользователя.',
  account_ready: 'Ваш аккаунт готов',
  account_ready_phone: 'Подтвердите номер телефона, и вы сможете вносить и выводить деньги. Это займёт минуту.',
  account_ready_phone_coins: 'Чтобы выводить криптовалюту, нужен подтверждённый номер телефона. Это займёт минуту.',
  account_phone_later: 'Позже',
  account_email: 'Почта',
  // The address is a node because it stands in bold inside the sentence, where the user can spot a
  // typing mistake. The full stop is outside the bold part and so does not look like the end of
  // the address. The line break before "ссылку" is only source layout; JSX turns it into one
  // space.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      Мы отправили ссылку для входа на <VText bold>{email}</VText>. Откройте письмо на этом устройстве и нажмите на
      ссылку.
    </VText>
  ),
  account_username_required: 'Выберите имя пользователя, чтобы создать аккаунт.',
  account_username_required_placeholder: 'Например, linh_92',
  account_referrer_required_placeholder: 'Имя пользователя друга',
  referrer: 'Кто пригласил',
  referral_code: 'Код приглашения',
  referral_code_or_username: 'Код приглашения или имя пользователя',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      <ExternalLink href="/policy-terms" target="_blank">
        условия использования
      </ExternalLink>{' '}
      и{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        политику конфиденциальности
      </ExternalLink>{' '}
      Vantorix.
    </VText>
  ),
  // A whole sentence in the first person, unlike the entry before it, which only completes one
  // begun by the screen. Both use the same two paths, so a moved policy page has to be changed in
  // both. The links open in a new tab, which keeps a half-filled form in place. The explicit
  // spaces are needed because JSX drops blanks at a line break, and "принимаю" would run into the
  // first link.
  vantorix_term_agreement: () => (
    <VText>
      Я знаю и принимаю{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        условия использования
      </ExternalLink>{' '}
      и{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        политику конфиденциальности
      </ExternalLink>{' '}
      Vantorix.
    </VText>
  ),
  // Begins by confirming that the account is ready, while the next entry leaves that out and so
  // suits a screen whose heading already says it. No explicit space is needed before the link,
  // since text and tag share a line.
  registration_complete_desc: () => (
    <VText>
      Ваш аккаунт готов. Чтобы заключать сделки с другими людьми, <Link href="/kyc">подтвердите личность</Link>.
    </VText>
  ),
  // Leads to the same path as the text above but through the external link component, so a change
  // of path has to be made in both. Here the link starts a new source line, and the explicit space
  // keeps it apart from "и".
  register_complete_description: () => (
    <VText>
      Чтобы заключать сделки с другими людьми, найдите несколько минут и{' '}
      <ExternalLink href="/kyc">подтвердите личность</ExternalLink>.
    </VText>
  ),
  // The words in bold are what to look for in the browser's own question, which this page cannot
  // press for the user. The application's name appears again in the line shown while it starts,
  // and both should stay the same.
  click_to_launch_desktop_app: () => (
    <VText>
      Когда браузер спросит, выберите <VText bold>Открыть Vantorix Desktop</VText>.
    </VText>
  ),
  login_launching_desktop: 'Запускаем Vantorix Desktop',

  // Confirming an action with a code or a touch
  enter_authenticator_code: 'Код аутентификатора',
  authenticator_code_placeholder: 'Введите 6-значный код из приложения-аутентификатора.',
  authenticator_code_invalid: 'Введите все 6 цифр.',
  action_denied: 'Мы это отменили. Если в вашем аккаунте кто-то чужой, сейчас же заблокируйте его.',
  trust_this_device: 'Доверять этому устройству',
  trust_this_device_text:
    'Тогда до выхода из аккаунта деньги отсюда уходят без кода. Первые 24 часа выводить и платить нельзя. Продавать в это время можно, только если вам платят на банковский счёт, на который вам уже платили покупатели, и код для этого всё ещё нужен.',
  use_touch_id_enabled_device_to_confirm_action:
    'Подтвердите это на телефоне, где вы используете отпечаток пальца или лицо.',
  confirm_on_touch_id_phone:
    'Здесь это подтвердить нельзя. Начните заново на телефоне, где вы используете отпечаток пальца или лицо.',
  confirm_it_is_you: 'Подтвердите, что это вы',
  confirm_code_mailed: 'Мы отправили вам на почту 6-значный код.',
  confirm_mailed_code: 'Код из нашего письма',
  confirm_by_touch_id: 'Подтвердите отпечатком пальца или лицом.',
  confirm_coin_withdrawal: 'Подтвердите вывод',
  confirm_coin_gift: 'Подтвердите подарок',
  confirm_fiat_withdrawal: 'Подтвердите вывод',
  confirm_payout_account: 'Подтвердите новый счёт для выплат',
  confirm_api_key: 'Подтвердите новый API-ключ',
  confirm_authorized_app: 'Подтвердите доступ для этого приложения',
  confirm_peer_certificate: 'Подтвердите, что доверяете этому пользователю',
  confirm_offer: 'Подтвердите объявление',
  action_confirmation_not_found: 'Не удалось найти этот запрос. Возможно, его срок истёк.',
  confirm_take_back: 'Не отправлять',
  action_confirmation_over:
    'В этом аккаунте такой запрос не открыт. Вы начали его в другом? Войдите туда. Если нет, ничего не отправлено и не изменено, и можно начать заново.',
  action_verification_cancelled_successfully:
    'Мы отменили этот запрос. Если в вашем аккаунте кто-то чужой, сейчас же заблокируйте его.',
  action_verification_not_cancelled: 'Не удалось отменить этот запрос. Откройте ссылку в нашем письме ещё раз.',
  action_verification_not_found_or_expired:
    'Этот запрос больше не открыт. Если он был не от вас, в ваш аккаунт заходил кто-то чужой. Сейчас же заблокируйте аккаунт.',

  // Settings
  settings_page_info: 'Управляйте аккаунтом, безопасностью и уведомлениями.',
  setting_on: 'Вкл',
  setting_off: 'Выкл',
  settings_section_account: 'Аккаунт',
  settings_section_security: 'Безопасность',
  settings_section_other: 'Ещё',
  settings_section_authenticator_auth: 'Приложение-аутентификатор',
  settings_section_touch_id: 'Отпечаток пальца или лицо',
  settings_section_notifications: 'Уведомления',
  settings_section_profile: 'Профиль',
  settings_section_other_blacklist: 'Чёрный список',
  settings_section_other_recent_used_ips: 'Недавние входы',
  anti_phishing_code: 'Антифишинговый код',
  saved_addresses: 'Сохранённые адреса',
  vpn_access: 'Доступ через VPN',
  device_management: 'Устройства',
  api_access: 'Доступ к API',
  deactivate_my_account: 'Заблокировать мой аккаунт',
  close_my_account: 'Закрыть мой аккаунт',

  // Authenticator app
  authenticator_off_text:
    'Коды из приложения на телефоне защищают ваши деньги, даже если кто-то проникнет в вашу почту. Это займёт две минуты.',
  authenticator_on_text:
    'Прежде чем ваши деньги или криптовалюта уйдут кому-то другому, мы спросим код из приложения-аутентификатора. Для доверенных устройств решаете вы.',
  authenticator_is_on: 'Приложение-аутентификатор включено.',
  authenticator_is_off: 'Приложение-аутентификатор выключено.',
  authenticator_turn_off: 'Выключить',
  authenticator_leave_on: 'Не выключать',
  authenticator_mailed_guide: 'Мы также отправили вам на почту 6-значный код. Он показывает, что это действительно вы.',
  money_stops_then:
    'В течение 24 часов после этого шага нельзя выводить и отправлять деньги и криптовалюту. Продавать в это время можно, только если вам платят на банковский счёт, на который вам уже платили покупатели.',
  authenticator_turn_off_guide:
    'После этого ваш аккаунт будет защищать только почта. Чтобы выключить, введите код из приложения-аутентификатора.',
  authenticator_turn_off_guide_touch_id:
    'После этого подтверждать выводы и другие изменения можно будет только на телефоне, который знает ваш отпечаток пальца или лицо. Чтобы выключить, введите код из приложения-аутентификатора.',
  scan_authenticator_qr_code_title: 'Добавьте Vantorix в приложение',
  authenticator_key_guide:
    'Приложение на этом же телефоне или отсканировать не получается? Скопируйте в него этот ключ. Мы показываем его только сейчас, поэтому никому его не передавайте.',
  authenticator_key: 'Ключ',
  authenticator_code_wrong: 'Код неверный. Введите самый новый из приложения-аутентификатора.',
  download_authenticator_application_title: 'Установите приложение-аутентификатор',
  // First of three guides, each with a title in a plain string beside it: install, scan, enter the
  // code. It tells people who already have such an app to go on, so the step after it must be
  // reachable without any proof of installation. The 30 seconds are fixed in the text and have to
  // match how long a code lasts.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>Приложение-аутентификатор</VText> каждые 30 секунд показывает новый код, поэтому никто не заберёт ваши
      деньги, имея только доступ к почте. Уже есть такое приложение? Переходите к следующему шагу.
    </VText>
  ),
  // "Этот QR-код" assumes that the code is on screen next to the text. Somebody whose app is on
  // the same phone cannot scan it; authenticator_key_guide covers that case with a key to copy.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      <VText bold>Отсканируйте этот QR-код</VText> приложением-аутентификатором, чтобы добавить Vantorix.
    </VText>
  ),
  enter_authenticator_code_title: 'Введите код',
  // An authenticator app can list codes for several services, so the text says which one to read.
  // The length of 6 is also written into authenticator_code_placeholder and
  // authenticator_code_invalid, and a different length would have to be changed in each of them.
  enter_authenticator_code_guide: () => (
    <VText>
      <VText bold>Введите 6 цифр</VText>, которые приложение-аутентификатор показывает для Vantorix.
    </VText>
  ),
  settings_enable_authenticator_btn: 'Включить',
  turn_on_authenticator_warning: 'Ваш аккаунт защищает только почта. Включите и приложение-аутентификатор.',
  turn_on_now: 'Включить сейчас',
  enable_authenticator_now: 'Включить приложение-аутентификатор',
  settings_profile_authenticator_action_verification_submitted:
    'Нас попросили выключить ваше приложение-аутентификатор, и мы проверяем, вы ли это были. Если не вы, сейчас же отмените запрос.',
  require_otp_on_trusted_device: 'Спрашивать код и на доверенных устройствах',
  require_otp_on_trusted_device_reason: 'Надёжнее, если вашим компьютером или телефоном могут пользоваться другие.',
  require_otp_on_trusted_device_on:
    'Когда это включено, для вывода, продажи и оплаты нужен код и на доверенном устройстве.',
  require_otp_on_trusted_device_off:
    'Когда это выключено, для вывода, продажи и оплаты на доверенном устройстве код не нужен.',
  change_setting_delayed:
    'Предыдущее изменение настроек безопасности ещё выполняется. Попробуйте снова, когда оно завершится.',
  change_setting: 'Подтвердите это изменение',
  change_setting_success_notice: 'Изменение сохранено.',
  // Asks for a selfie with both a document and a handwritten sheet. It ends in a colon and is
  // incomplete without the list in
  // settings_lost_authenticator_disable_authenticator_message_content. The words to copy stand in
  // bold without quotation marks, so nothing is added that people might write down too. They have
  // to be the very words that the photo is later compared with.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Чтобы выключить приложение-аутентификатор, сделайте селфи с документом и листом бумаги, на котором вы от руки
      написали <VText bold>{handWrittenContent}</VText>. Фото должно соответствовать этим условиям:
    </VText>
  ),
  // The same request without the document, for cases where holding it up is not asked for. The
  // caller chooses between the two; nothing in the text itself tells the user that a document was
  // left out. It ends in the same colon and needs the same list.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Чтобы выключить приложение-аутентификатор, сделайте селфи с листом бумаги, на котором вы от руки написали{' '}
      <VText bold>{handWrittenContent}</VText>. Фото должно соответствовать этим условиям:
    </VText>
  ),
  // Follows either of the two requests above. None of its points mentions a document, and that is
  // why one list can serve both; adding a point about the document would make it wrong for the
  // shorter request. Each item is a full sentence about the photo, which the request names just
  // before its colon.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>Оно не обработано.</Li>
        <Li>Оно чёткое, не размытое.</Li>
        <Li>Хорошо видна рука, которая держит лист.</Li>
        <Li>Слова на листе написаны от руки.</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text:
    'Подтверждайте выводы и другие изменения отпечатком пальца или лицом вместо кода.',
  touch_id_changed:
    'Отпечатки пальцев или лица на этом телефоне изменились, поэтому он больше не подтверждает действия за вас. В настройках выключите отпечаток пальца или лицо, затем включите снова.',
  touch_id_is_on: 'Подтверждение отпечатком пальца или лицом включено.',
  touch_id_is_off: 'Подтверждение отпечатком пальца или лицом выключено.',
  touch_id_turn_off: 'Выключить отпечаток пальца или лицо',
  touch_id_turn_off_prompt: 'Выключить отпечаток пальца или лицо для Vantorix',
  touch_id_on_here: 'На этом телефоне вы подтверждаете выводы и другие изменения отпечатком пальца или лицом.',
  touch_id_on_elsewhere:
    'Отпечаток пальца или лицо включены, но это устройство не может ими подтверждать. Телефон потерян, новый, или на нём изменились отпечатки или лица? Выключите эту функцию здесь, затем включите снова на телефоне, которым пользуетесь.',
  touch_id_not_available:
    'Это устройство не может проверить отпечаток пальца или лицо. Если на нём есть датчик, сначала настройте его в настройках устройства.',
  settings_profile_touch_id_enable: 'Включить отпечаток пальца или лицо',
  enable_2fa_to_use_touch_id_face_id:
    'Чтобы подтверждать отпечатком пальца или лицом, сначала включите приложение-аутентификатор.',
  enable_2fa: 'Включить приложение-аутентификатор',
  use_google_authenticator_to_disable_touch_id:
    'Выключите отпечаток пальца или лицо кодом из приложения-аутентификатора.',
  submit_support_request: 'Попросить поддержку выключить',
  settings_lost_touch_id_step_title_verify_account: 'Подтвердите, что это вы',
  settings_lost_touch_id_step_title_removal_verification: 'Запрос на выключение',
  // The counterpart for switching off fingerprint or face. Unlike the authenticator requests it
  // ends in a full stop and announces no conditions, so the list of photo rules does not follow on
  // from it. The words to write stand in quotation marks inside the bold part.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Чтобы выключить отпечаток пальца или лицо, сделайте селфи с документом и листом бумаги, на котором вы от руки
      написали <VText bold>«{handWrittenContent}»</VText>.
    </VText>
  ),
  // Leaves out the document, as the shorter authenticator request does. The explicit space before
  // the bold part is needed because that part begins on a new source line; without it the opening
  // quotation mark would stick to "написали".
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Чтобы выключить отпечаток пальца или лицо, сделайте селфи с листом бумаги, на котором вы от руки написали{' '}
      <VText bold>«{handWrittenContent}»</VText>.
    </VText>
  ),

  // Lost phones
  recovery_title: 'Телефон потерян?',
  recovery_text:
    'Мы проверим, что это вы, и выключим приложение-аутентификатор. В течение 24 часов после этого нельзя выводить и отправлять деньги и криптовалюту. Продавать в это время можно, только если вам платят на банковский счёт, на который вам уже платили покупатели.',
  recovery_start: 'Начать проверку',
  recovery_verify_first: 'Сначала подтвердите личность. Тогда мы будем уверены, что просите именно вы.',
  recovery_verify_now: 'Подтвердить личность',
  recovery_we_check: 'Мы проверяем',
  recovery_send: 'Отправить запрос',
  recovery_selfie_required: 'Добавьте селфи.',
  // The colon lets the date stand in whatever form it was formatted, where a sentence such as
  // "received on" would need a certain case. The full stop is part of the text, so a date that
  // ends in one would show two. It also speaks to somebody who did not send the request, so
  // recovery_cancel should be within reach wherever this is shown.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `Мы получили этот запрос: ${date}. Мы проверяем селфи и пришлём результат на почту. Если это были не вы, отмените запрос.`,
  recovery_cancel: 'Отменить этот запрос',
  feedback_open: 'Рассказать, как всё прошло',
  feedback_title: 'Как всё прошло?',
  feedback_easy: 'Быстро и просто',
  feedback_slow: 'Слишком долго',
  feedback_unclear: 'Было непонятно, что делать',
  feedback_other: 'Другое',
  feedback_comment: 'Что нам улучшить?',
  feedback_comment_optional: 'Что нам улучшить? (необязательно)',
  feedback_send: 'Отправить',
  feedback_thanks: 'Спасибо. Это поможет нам стать лучше.',
  feedback_not_sent: 'Не удалось отправить. Проверьте соединение и попробуйте ещё раз.',

  // Codes that settings ask for
  setting_not_now: 'Не сейчас',
  setting_needs_authenticator: 'Для этого нужен код из приложения-аутентификатора. Сначала включите его.',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: 'Вы используете VPN, но для вашего аккаунта доступ через VPN пока не разрешён.',
  allow_access_from_any_ips: 'Разрешить любой VPN',
  allow_access_from_these_ips: 'Разрешить только VPN с этими IP-адресами',
  allowed_ips_example: 'Например, 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: 'Настройки VPN сохранены.',
  vpn_access_text:
    'VPN скрывает, где вы находитесь, в том числе от нас. Разрешайте его, только если сами им пользуетесь.',
  vpn_access_allow: 'Открывать мой аккаунт через VPN',
  recent_logins_text:
    'Ваш аккаунт открывали с этих IP-адресов. Какой-то вам незнаком? Выйдите из аккаунта на том устройстве.',
  recent_logins_to_devices: 'Мои устройства',
  trusted_devices: 'Доверенные устройства',
  no_trusted_devices: 'Доверенных устройств нет',
  trusted: 'Доверенное',
  untrust: 'Не доверять',
  current_device: 'Это устройство',
  devices_logged_out: 'На всех остальных устройствах выполнен выход.',
  logout_others: 'Выйти на других устройствах',
  logout_others_confirmation: 'Выйти из аккаунта на всех устройствах, кроме этого?',
  login_history: 'История входов',
  logout_device_confirmation: 'Выйти из аккаунта на этом устройстве?',
  untrust_device_confirmation: 'Больше не доверять этому устройству? На нём снова придётся вводить коды.',

  // Profile and codes
  updateSuccess: 'Профиль сохранён.',
  profile_name: 'Имя в профиле',
  profile_name_seen: 'Другие пользователи увидят его в профиле, когда вы его сохраните.',
  profile_name_short: 'Введите не меньше 2 знаков.',
  profile_volume: 'Объём ваших сделок',
  profile_volume_exact: 'Виден всем',
  profile_volume_hidden: 'Виден только вам',
  uploadDocuments: 'Загрузить документы',
  uploadOtherDocuments: 'Загрузить другие документы',
  referral_code_text:
    'Вас пригласил друг? Введите его код приглашения или имя пользователя. Если сделать это после первой сделки, награды за приглашение не будет.',
  change_referral_code_success_notice:
    'Мы сохранили, кто вас пригласил. Если у вас уже были сделки, награды за это приглашение не будет.',
  anti_phishing_text:
    'Придумайте код, который знаете только вы и мы. Он есть в каждом нашем письме, и по нему вы отличите настоящее от поддельного.',
  // Prints the code in full. anti_phishing_text tells users that only they and the service know it
  // and that it marks genuine mail, so this line belongs only where the owner of the account is
  // signed in. Without a code there is nothing to put after the colon, and the line should be left
  // out.
  anti_phishing_current: ({ code }: Values<'code'>) => `Ваш код сейчас: ${code}`,
  anti_phishing_new: 'Новый код',
  anti_phishing_form: 'От 4 до 20 букв или цифр.',
  change_anti_phishing_code_success_notice: 'Антифишинговый код сохранён. Вы увидите его в каждом нашем письме.',

  // Notifications
  notification_settings_text: 'Выберите, о чём сообщать вам, пока вы заняты другим.',
  notification_settings_trades: 'Новости по сделке',
  notification_settings_messages: 'Сообщения от пользователей',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `Ваш аккаунт закроется: ${time}. Здесь ещё есть деньги или криптовалюта? Тогда сохраните аккаунт, пока всё не выведете.`,
  cancel_close_account_request: 'Сохранить аккаунт',
  close_account_text: 'Через 30 дней мы закроем ваш аккаунт навсегда. До этого вы можете передумать.',
  close_account_before: 'Сначала завершите сделки и выведите все деньги и криптовалюту.',
  close_account_question: 'Закрыть аккаунт?',
  close_account_consequence:
    'Вы вывели все деньги и криптовалюту? После запроса на закрытие это может стать невозможным. Аккаунт закроется через 30 дней, и до этого вы можете передумать.',
  close_account_reason: 'Почему вы так решили? (необязательно)',
  deactivate_account_text:
    'Телефон потерян или в аккаунте кто-то чужой? Заблокируйте его. На всех остальных устройствах будет выполнен выход, и никто не сможет заключать сделки и выводить деньги, пока служба поддержки не разблокирует аккаунт.',
  deactivate_account_question: 'Заблокировать аккаунт?',
  deactivate_account_consequence:
    'Разблокировать его может только служба поддержки. Если вы перевели деньги по сделке, которая ещё открыта, откройте её после блокировки и сообщите нам об оплате.',
  account_deactivated:
    'Ваш аккаунт заблокирован. Никто не может заключать сделки и выводить деньги. Чтобы разблокировать его, напишите в службу поддержки.',
  deactivation_reason_for_leaving: 'Почему вы хотите заблокировать аккаунт?',
  deactivation_reason_phone: 'Телефон потерян',
  deactivation_reason_other: 'Другое',
  deactivation_reason_other_placeholder: 'Расскажите, что случилось',

  // API keys and connected apps
  need_to_verify_for_using_api: 'Подтвердите личность, чтобы пользоваться API.',
  // The non-breaking space at the start of the second line is what separates the link from
  // "перед": an ordinary space there would vanish together with the line break. Unlike a normal
  // space it also keeps the last word of the link and the next word on one line.
  not_generated_api_key_yet: () => (
    <VText>
      У вас ещё нет API-ключа. Прочитайте <ExternalLink href="/policy-api">условия использования API</ExternalLink>
      &nbsp;перед созданием ключа.
    </VText>
  ),
  api_keys_intro: 'Программы с одним из этих ключей могут пользоваться вашим аккаунтом. Никому не передавайте ключи.',
  api_key_create: 'Создать API-ключ',
  // Builds a label from the number of a key: 7 gives "Ключ 7". api_key_new uses the same pattern,
  // so a key that has just been made can be recognised in the list afterwards.
  api_key_name: ({ id }: Values<'id'>) => `Ключ ${id}`,
  // For a key that has been used at least once. Both times follow a colon and need no special
  // ending, so they can come straight from a formatter. The dot in the middle separates two facts
  // on one line.
  api_key_used: ({ created, used }: Values<'created' | 'used'>) =>
    `Создан: ${created} · Последнее использование: ${used}`,
  // The form for a key without any use so far. It takes no second time, and passing such a key to
  // the entry above would print an empty or undefined last use.
  api_key_unused: ({ created }: Values<'created'>) => `Создан: ${created} · Ещё не использовался`,
  api_key_rename: 'Переименовать',
  // Names the key in the label, so that several rename buttons in one list can be told apart, for
  // example by a screen reader; the plain entry before it is the same word without a name. The
  // label made by api_key_name also fits here: "Переименовать: Ключ 7".
  api_key_rename_one: ({ name }: Values<'name'>) => `Переименовать: ${name}`,
  api_key_name_label: 'Название',
  api_key_name_save: 'Сохранить',
  api_key_revoke: 'Отозвать',
  // The quotation marks show where a name chosen by the user begins and ends, which matters when
  // it contains spaces or a question mark. The name should be the one shown in the list, because
  // the warning after it says that programs stop at once and that this cannot be undone.
  api_key_revoke_question: ({ name }: Values<'name'>) => `Отозвать «${name}»?`,
  api_key_revoke_warning: 'Программы с этим ключом сразу перестанут работать. Отменить это нельзя.',
  // Takes the number, not a title, and confirms that the key exists. The secret itself is not part
  // of this text: api_key_new_guide says that it is shown only once, so closing this screen too
  // early costs the user the key.
  api_key_new: ({ id }: Values<'id'>) => `Ключ ${id} готов`,
  api_key_new_guide:
    'Скопируйте его сейчас и храните в надёжном месте. Мы показываем его только один раз, а любой, у кого он есть, может пользоваться вашим аккаунтом.',
  api_key_secret: 'API-ключ',
  api_key_saved: 'Ключ у меня сохранён',
  api_proceed_verify:
    'С API-ключом вашим аккаунтом могут пользоваться ваши программы. Поэтому сначала нам нужно знать, кто вы.',
  api_proceed_ready: 'С API-ключом вашим аккаунтом могут пользоваться ваши программы.',
  app_authorization_remove_app_successfully: 'У приложения больше нет доступа к вашему аккаунту.',
  app_authorization_access: 'Приложения, которым доступен ваш аккаунт',
  app_authorization_none: 'Ни у одного приложения нет доступа к вашему аккаунту. API-ключи – на отдельной странице.',
  app_authorization_remove: 'Убрать',
  // "Для" calls for the genitive, so a name left in its original Latin form reads best. Removal is
  // not final in the way that revoking a key is: the warning after it explains how to connect the
  // application again, starting from there.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `Убрать доступ для ${app}?`,
  app_authorization_remove_warning:
    'Приложение больше не сможет пользоваться вашим аккаунтом. Чтобы подключить его снова, начните из приложения.',
  // The application is the subject of a present-tense verb, so no gender has to match its name.
  // Nothing has been granted when this appears; access begins only after app_authorize_allow is
  // chosen, and it then lasts until it is removed in the settings.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} запрашивает доступ к вашему аккаунту`,
  app_authorize_text:
    'Если вы разрешите, приложение сможет пользоваться вашим аккаунтом, пока вы не уберёте доступ в настройках. Разрешайте только приложениям, которым доверяете.',
  app_authorize_site: 'Сайт приложения',
  app_authorize_user: 'Ваш аккаунт там',
  app_authorize_back: 'Дальше мы перейдём на',
  app_authorize_allow: 'Разрешить',
  app_authorize_refuse: 'Не разрешать',
  app_authorize_incomplete: 'Эта ссылка неполная. Вернитесь в приложение и начните оттуда снова.',

  // Terms and policies
  cano_title_root_terms_of_service: 'Условия использования',
  cano_title_root_privacy_policy: 'Политика конфиденциальности',
  cano_title_root_trading_policy: 'Правила сделок P2P',
  cano_title_root_api_terms_of_service: 'Условия API',
  cano_title_root_aml: 'Противодействие отмыванию денег',
  // The value has the same name as the entry. Inside the function, version means the destructured
  // parameter, so 3 gives "Версия 3" and there is no reference back to the table.
  version: ({ version }: Values<'version'>) => `Версия ${version}`,
  // Starts with a small letter because it continues a line, such as the version before it, and
  // does not open one. "С" needs the genitive, so the month must arrive as "мая" and not as "май".
  // The parameter is in camel case, unlike most names with several words in these tables, and must
  // be passed that way.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `действует с ${effectiveDate}`,
  // The colon allows the country's name in its basic form. Written as "в" plus the name, the title
  // would need the prepositional case, and some countries take "на" instead, which an inserted
  // value cannot provide.
  site_country_policy_title: ({ country }: Values<'country'>) => `Сделки в этой стране: ${country}`,
  site_country_policy_agree: 'Согласиться',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      Открываем страницу отзывов. Если ничего не происходит,{' '}
      <Translator type="link" props={linkProps}>
        откройте её сейчас
      </Translator>
      .
    </Translator>
  ),
  sell_order_verified: 'Ваша заявка на продажу подтверждена.',
};
