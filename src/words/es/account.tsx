/*
 * Holds the Spanish wording for logging in, confirming actions, security settings, account
 * recovery, closing an account, API keys and policy titles. An entry is either a plain string or a
 * function that the caller runs with named placeholders. Functions that return a template string
 * take Values, while those that place their arguments inside markup take Nodes and return
 * elements. The table keeps no state and decides nothing: the calling screen picks the entry that
 * fits its situation. The English table is imported as a type only, so it shapes this object at
 * compile time and adds nothing to the running bundle.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * Several rules are written out in more than one entry, so a change to one has to reach the
 * others. The 24-hour stop on moving money appears in trust_this_device_text, money_stops_then and
 * recovery_text. The 30 days before an account closes appear in close_account_text and
 * close_account_consequence. The annotation compares the object with a type derived from the
 * English table, but it can't tell whether the sentences still say the same thing as each other.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: 'Inicia sesión o crea una cuenta',
  login_intro: 'Te enviaremos un enlace por correo. No necesitas contraseña.',
  login_send_link: 'Enviarme un enlace de acceso',
  // The provider's name comes from the caller, so one entry serves different login buttons:
  // 'Google' gives "Continuar con Google". The name follows "con" directly and needs no article.
  login_with_company: ({ company }: Values<'company'>) => `Continuar con ${company}`,
  login_google_needs_browser: 'Para continuar con Google, abre esta página en tu navegador.',
  login_promise: 'Compra y vende criptos con otras personas',
  login_promise_locked: 'Primero se bloquean las criptos',
  login_promise_locked_text: 'Mientras una operación está abierta, el vendedor no puede tocar las criptos.',
  login_promise_fees: 'Sin comisiones ocultas',
  login_promise_fees_text: 'Ves todas nuestras comisiones antes de confirmar.',
  login_promise_support: 'Estamos aquí para ayudarte',
  login_promise_support_text:
    'Si algo sale mal en una operación, nuestro equipo de soporte revisa las pruebas de ambas partes y decide.',
  login_check_email: 'Revisa tu correo',
  login_link_sent: 'Te enviamos un enlace de acceso. Abre el correo y presiona el enlace.',
  login_link_late: 'Puede tardar un minuto. ¿Aún no llega? Revisa la carpeta de correo no deseado.',
  login_link_private: 'No compartas el enlace: da acceso a tu cuenta. Nunca te lo pediremos.',
  login_send_again: 'Enviar el correo de nuevo',
  login_link_sent_again: 'Te enviamos otro correo. Usa el enlace del más reciente: los anteriores ya no funcionan.',
  // Pairs with login_stay, which labels the way to carry on with the session described here. Both
  // need the name of the account that is open now, or the sentence and its button would speak of
  // different people.
  login_already: ({ name }: Values<'name'>) => `Tu sesión está abierta como ${name}`,
  // Takes the same name as login_already. For 'ana' the pair reads "Tu sesión está abierta como
  // ana" and "Continuar como ana".
  login_stay: ({ name }: Values<'name'>) => `Continuar como ${name}`,
  logout_question: '¿Cerrar sesión?',
  logout_question_text: 'Abriste un enlace que cierra tu sesión.',
  logout_yes: 'Cerrar sesión',
  logout_no: 'Mantener la sesión abierta',
  // Here name is the account that the login link would open, not the one that may already be open.
  // The question marks are part of the text, so the name is passed bare: 'ana' gives "¿Iniciar
  // sesión como ana?".
  login_as: ({ name }: Values<'name'>) => `¿Iniciar sesión como ${name}?`,
  login_as_text: 'Este enlace no se pidió desde aquí. Continúa solo si esta es tu propia cuenta.',
  // Here name means the opposite of what it means in login_as and login_as_yes: it is the account
  // that is open now and will be closed first. Moving from 'ana' to 'leo', this entry takes 'ana'
  // and the other two take 'leo'. Passing the same value to all three would tell the user that the
  // wrong session is ending.
  login_as_instead: ({ name }: Values<'name'>) => `Tu sesión está abierta como ${name}. Primero la cerraremos.`,
  // The affirmative answer to login_as, so it takes the same name as that question. Its
  // counterpart, login_as_no, has no placeholder because it refuses whichever account the link was
  // for.
  login_as_yes: ({ name }: Values<'name'>) => `Iniciar sesión como ${name}`,
  login_as_no: 'No soy yo',
  login_other_email: 'Usar otro correo',
  login_username_title: 'Elige tu nombre de usuario',
  login_username_intro: 'Es el nombre que ven los demás usuarios.',
  login_invitation_unknown:
    'Este enlace de invitación no funciona. Puedes crear una cuenta de todos modos o pedirle a tu amigo un enlace nuevo.',
  login_invited_already:
    'Ya tienes una cuenta. Si te invitó un amigo y todavía no has hecho ninguna operación, escribe su código de invitación en tus ajustes.',
  // The invitation texts split by what is known. This one needs only the person who invites,
  // login_invited_for needs that person and a reward, and login_referee_receive needs only the
  // reward. A template string prints a missing value as the word "undefined", so the entry has to
  // match the data at hand.
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer} te invita a Vantorix.`,
  // Both placeholders have to be present. The amount must carry its own currency, since the
  // sentence adds none: 'ana' and '5 USDT' give "ana te invita a Vantorix. Puedes recibir 5 USDT
  // por operar aquí", followed by the promise to explain how once the account is ready.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} te invita a Vantorix. Puedes recibir ${amount} por operar aquí: te mostraremos cómo cuando tu cuenta esté lista.`,
  login_invited_room: 'Si todavía queda lugar en su sala de minería de KOVRA, puedes unirte. Minar no cuesta nada.',
  // Covers a reward without naming who sent the invitation. It makes the same promise as
  // login_invited_for, to show how once the account is ready, so the two need to stay in agreement
  // if that moment changes.
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `Te invitaron: puedes recibir ${amount}. Te mostraremos cómo cuando tu cuenta esté lista.`,
  login_create_account: 'Crear cuenta',
  login_referral_title: '¿Quién te invitó?',
  login_referral_intro:
    'Parece que llegaste por un enlace de invitación. Revisa quién lo envió o continúa sin un nombre.',
  login_referral_nobody: 'Nadie me invitó',
  account_username_is_required: 'Escribe un nombre de usuario.',
  account_invalid_username: 'Usa de 3 a 20 letras minúsculas, dígitos o guiones bajos, empezando con una letra.',
  account_policy_is_required: 'Acepta los términos para crear tu cuenta.',
  account_referral_is_required: 'Escribe un código de invitación o un nombre de usuario.',
  account_ready: 'Tu cuenta está lista',
  account_ready_phone: 'Verifica tu número de teléfono y podrás depositar y retirar dinero. Toma un minuto.',
  account_ready_phone_coins: 'Necesitas un número de teléfono verificado para retirar criptos. Toma un minuto.',
  account_phone_later: 'Más tarde',
  account_email: 'Correo electrónico',
  // The address is set in bold, which a template string could not do, so this entry returns markup
  // and takes a node. JSX joins the wrapped source lines with one space, so "presiona el" and
  // "enlace" stay separate words. The full stop sits outside the bold part and is not read as the
  // end of the address.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      Enviamos un enlace de acceso a <VText bold>{email}</VText>. Abre el correo en este dispositivo y presiona el
      enlace.
    </VText>
  ),
  account_username_required: 'Elige un nombre de usuario para crear tu cuenta.',
  account_username_required_placeholder: 'Por ejemplo, linh_92',
  account_referrer_required_placeholder: 'Usuario de tu amigo',
  referrer: 'Invitado por',
  referral_code: 'Código de invitación',
  referral_code_or_username: 'Código de invitación o usuario',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      los{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Términos de servicio
      </ExternalLink>{' '}
      y la{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Política de privacidad
      </ExternalLink>{' '}
      de Vantorix.
    </VText>
  ),
  // A whole sentence in the first person, fit to stand beside a control the user accepts with,
  // whereas vantorix_term is a fragment that starts in lower case and needs words before it. Both
  // link to the same two policies, so a changed path has to be changed in both. JSX drops the
  // white space at a line break next to a tag, and without the explicit {' '} pieces the links
  // would run into the words around them.
  vantorix_term_agreement: () => (
    <VText>
      Leí y acepto los{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Términos de servicio
      </ExternalLink>{' '}
      y la{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Política de privacidad
      </ExternalLink>{' '}
      de Vantorix.
    </VText>
  ),
  // The spaces around this link survive without {' '} because they share a source line with the
  // tag. Rewrapping the sentence so that the link begins or ends a line would need the explicit
  // spaces back.
  registration_complete_desc: () => (
    <VText>
      Tu cuenta está lista. Para operar con otras personas, <Link href="/kyc">verifica tu identidad</Link>.
    </VText>
  ),
  // Says nearly the same as registration_complete_desc but leaves out that the account is ready,
  // and it reaches the same /kyc path through ExternalLink instead of Link. The two are therefore
  // not interchangeable: swapping them changes the link component as well as the words.
  register_complete_description: () => (
    <VText>
      Para operar con otras personas, tómate unos minutos y{' '}
      <ExternalLink href="/kyc">verifica tu identidad</ExternalLink>.
    </VText>
  ),
  // The bold words tell the user what to choose in the browser's own prompt, which this page can't
  // translate or restyle. The application name is also written out in login_launching_desktop, so
  // a new name has to be changed in both places.
  click_to_launch_desktop_app: () => (
    <VText>
      Cuando tu navegador pregunte, elige <VText bold>Abrir Vantorix Desktop</VText>.
    </VText>
  ),
  login_launching_desktop: 'Abriendo Vantorix Desktop',

  // Confirming an action with a code or a touch
  enter_authenticator_code: 'Código de autenticación',
  authenticator_code_placeholder: 'Escribe el código de 6 dígitos de tu app de autenticación.',
  authenticator_code_invalid: 'Escribe los 6 dígitos.',
  action_denied: 'Lo cancelamos. Si hay alguien más en tu cuenta, bloquéala ahora.',
  trust_this_device: 'Confiar en este dispositivo',
  trust_this_device_text:
    'Así el dinero sale desde aquí sin código, hasta que cierres sesión. Durante las primeras 24 horas no puedes retirar ni pagar, y solo puedes vender, con un código, si te pagan en una cuenta bancaria donde ya te pagó un comprador.',
  use_touch_id_enabled_device_to_confirm_action: 'Confírmalo en el teléfono donde usas tu huella o tu rostro.',
  confirm_on_touch_id_phone:
    'No puedes confirmarlo aquí. Empieza de nuevo en el teléfono donde usas tu huella o tu rostro.',
  confirm_it_is_you: 'Confirma que eres tú',
  confirm_code_mailed: 'Te enviamos por correo un código de 6 dígitos.',
  confirm_mailed_code: 'Código que te enviamos por correo',
  confirm_by_touch_id: 'Confirma con tu huella o tu rostro.',
  confirm_coin_withdrawal: 'Confirma tu retiro',
  confirm_coin_gift: 'Confirma tu regalo',
  confirm_fiat_withdrawal: 'Confirma tu retiro',
  confirm_payout_account: 'Confirma tu nueva cuenta de cobro',
  confirm_api_key: 'Confirma tu nueva clave de API',
  confirm_authorized_app: 'Confirma el acceso de esta app',
  confirm_peer_certificate: 'Confirma que confías en este usuario',
  confirm_offer: 'Confirma tu anuncio',
  action_confirmation_not_found: 'No encontramos esta solicitud. Puede haber vencido.',
  confirm_take_back: 'No enviarlo',
  action_confirmation_over:
    'Esta solicitud no está abierta en esta cuenta. ¿La empezaste en otra? Inicia sesión en ella. Si no, no se envió ni se cambió nada, y puedes empezar de nuevo.',
  action_verification_cancelled_successfully:
    'Cancelamos esta solicitud. Si hay alguien más en tu cuenta, bloquéala ahora.',
  action_verification_not_cancelled: 'No pudimos cancelar esta solicitud. Vuelve a abrir el enlace de nuestro correo.',
  action_verification_not_found_or_expired:
    'Esta solicitud ya no está abierta. Si no era tuya, alguien más entró en tu cuenta: bloquéala ahora.',

  // Settings
  settings_page_info: 'Administra tu cuenta, tu seguridad y tus notificaciones.',
  setting_on: 'Activado',
  setting_off: 'Desactivado',
  settings_section_account: 'Cuenta',
  settings_section_security: 'Seguridad',
  settings_section_other: 'Más',
  settings_section_authenticator_auth: 'App de autenticación',
  settings_section_touch_id: 'Huella o rostro',
  settings_section_notifications: 'Notificaciones',
  settings_section_profile: 'Perfil',
  settings_section_other_blacklist: 'Usuarios bloqueados',
  settings_section_other_recent_used_ips: 'Inicios de sesión recientes',
  anti_phishing_code: 'Código antiphishing',
  saved_addresses: 'Direcciones guardadas',
  vpn_access: 'Acceso por VPN',
  device_management: 'Dispositivos',
  api_access: 'Acceso por API',
  deactivate_my_account: 'Bloquear mi cuenta',
  close_my_account: 'Cerrar mi cuenta',

  // Authenticator app
  authenticator_off_text:
    'Los códigos de una app en tu teléfono protegen tu dinero, aunque alguien entre en tu correo. Toma dos minutos.',
  authenticator_on_text:
    'Antes de que tu dinero o tus criptos vayan a otra persona, te pedimos un código de tu app de autenticación. En los dispositivos de confianza, tú eliges.',
  authenticator_is_on: 'La app de autenticación está activada.',
  authenticator_is_off: 'La app de autenticación está desactivada.',
  authenticator_turn_off: 'Desactivar',
  authenticator_leave_on: 'Dejarla activada',
  authenticator_mailed_guide:
    'También te enviamos por correo un código de 6 dígitos. Nos muestra que de verdad eres tú.',
  money_stops_then:
    'Durante las 24 horas siguientes a este paso, no puedes retirar ni enviar dinero ni criptos, y solo puedes vender si te pagan en una cuenta bancaria donde ya te pagó un comprador.',
  authenticator_turn_off_guide:
    'Después de esto, solo tu correo protegerá tu cuenta. Escribe un código de tu app de autenticación para desactivarla.',
  authenticator_turn_off_guide_touch_id:
    'Después de esto, solo podrás confirmar retiros y otros cambios en el teléfono que reconoce tu huella o tu rostro. Escribe un código de tu app de autenticación para desactivarla.',
  scan_authenticator_qr_code_title: 'Agrega Vantorix a la app',
  authenticator_key_guide:
    '¿La app está en este teléfono o no puedes escanear? Copia esta clave en ella. La mostramos solo ahora, así que no la compartas con nadie.',
  authenticator_key: 'Clave',
  authenticator_code_wrong: 'Este código no es correcto. Escribe el más reciente de tu app de autenticación.',
  download_authenticator_application_title: 'Descarga una app de autenticación',
  // First of three guides that follow one another: get an app, scan the QR code, type the code.
  // The last sentence sends people who already have an app to the next step, so it holds only
  // while the scanning guide comes straight after. The 30 seconds are the usual period of
  // time-based codes and are fixed in the text, not read from a setting.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>Una app de autenticación</VText> muestra un código nuevo cada 30 segundos, así nadie puede llevarse tu
      dinero solo con tu correo. ¿Ya tienes una? Ve al siguiente paso.
    </VText>
  ),
  // Second guide, which works only once an app is installed. Someone reading on the same phone
  // can't scan its own screen, and authenticator_key_guide covers that case by offering the key to
  // copy, so the two belong on the same step.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      <VText bold>Escanea este código QR</VText> con tu app de autenticación para agregar Vantorix.
    </VText>
  ),
  enter_authenticator_code_title: 'Escribe el código',
  // Last guide of the setup: the code typed here shows that the app took over the key. The length
  // of 6 digits is repeated in authenticator_code_placeholder and authenticator_code_invalid, so a
  // different length would have to be changed in all of them.
  enter_authenticator_code_guide: () => (
    <VText>
      <VText bold>Escribe los 6 dígitos</VText> que tu app de autenticación muestra para Vantorix.
    </VText>
  ),
  settings_enable_authenticator_btn: 'Activar',
  turn_on_authenticator_warning: 'Solo tu correo protege tu cuenta. Activa también la app de autenticación.',
  turn_on_now: 'Activar ahora',
  enable_authenticator_now: 'Activar la app de autenticación',
  settings_profile_authenticator_action_verification_submitted:
    'Nos pidieron desactivar tu app de autenticación y estamos comprobando que fuiste tú. Si no fuiste tú, cancela la solicitud ahora.',
  require_otp_on_trusted_device: 'Pedir un código también en dispositivos de confianza',
  require_otp_on_trusted_device_reason: 'Más seguro si otros pueden usar tu computadora o tu teléfono.',
  require_otp_on_trusted_device_on:
    'Con esto activado, para retirar, vender y pagar necesitas un código también en un dispositivo de confianza.',
  require_otp_on_trusted_device_off:
    'Con esto desactivado, para retirar, vender y pagar no necesitas código en un dispositivo de confianza.',
  change_setting_delayed:
    'Un cambio anterior en tus ajustes de seguridad sigue en proceso. Inténtalo de nuevo cuando termine.',
  change_setting: 'Confirma este cambio',
  change_setting_success_notice: 'Tu cambio se guardó.',
  // For users who must show their identity document as well as the handwritten sheet. The
  // placeholder holds the exact words to copy by hand, and bold sets them apart from the
  // instructions. The sentence ends with a colon, so
  // settings_lost_authenticator_disable_authenticator_message_content has to follow it; shown
  // alone it would announce conditions that never come.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Para desactivar la app de autenticación, tómate una selfie con tu documento de identidad y una hoja de papel en la
      que hayas escrito <VText bold>{handWrittenContent}</VText>. Tu foto debe cumplir estas condiciones:
    </VText>
  ),
  // Same request without the identity document, chosen by the caller through the key and not
  // through an argument. Apart from that phrase the wording matches the entry above, so edits
  // belong in both. The explicit space after "escrito" is needed because the bold words begin on
  // the next source line.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Para desactivar la app de autenticación, tómate una selfie con una hoja de papel en la que hayas escrito{' '}
      <VText bold>{handWrittenContent}</VText>. Tu foto debe cumplir estas condiciones:
    </VText>
  ),
  // Completes either of the two sentences above that end in a colon. Its conditions speak of the
  // photo, the arm and the paper but not of an identity document, which is why one list fits both
  // variants. A condition about the document would be wrong for users who were told they need not
  // hold one.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>No está editada.</Li>
        <Li>Se ve nítida, no borrosa.</Li>
        <Li>El brazo que sostiene el papel se ve claramente.</Li>
        <Li>Las palabras del papel están escritas a mano.</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text:
    'Confirma retiros y otros cambios con tu huella o tu rostro en lugar de un código.',
  touch_id_changed:
    'Las huellas o los rostros de este teléfono cambiaron, así que ya no confirma por ti. En Ajustes, desactiva la huella o el rostro y vuelve a activarlo.',
  touch_id_is_on: 'La confirmación con huella o rostro está activada.',
  touch_id_is_off: 'La confirmación con huella o rostro está desactivada.',
  touch_id_turn_off: 'Desactivar huella o rostro',
  touch_id_turn_off_prompt: 'Desactivar huella o rostro para Vantorix',
  touch_id_on_here: 'Confirmas retiros y otros cambios con tu huella o tu rostro en este teléfono.',
  touch_id_on_elsewhere:
    'La huella o el rostro están activados, pero este dispositivo no puede confirmar con ellos. ¿Perdiste tu teléfono, cambiaste sus huellas o rostros, o tienes uno nuevo? Desactívalos aquí y vuelve a activarlos en el teléfono que usas.',
  touch_id_not_available:
    'Este dispositivo no puede revisar tu huella ni tu rostro. Si tiene un sensor, configúralo primero en los ajustes del dispositivo.',
  settings_profile_touch_id_enable: 'Activar huella o rostro',
  enable_2fa_to_use_touch_id_face_id:
    'Para confirmar con tu huella o tu rostro, activa primero la app de autenticación.',
  enable_2fa: 'Activar la app de autenticación',
  use_google_authenticator_to_disable_touch_id:
    'Desactiva la huella o el rostro con un código de tu app de autenticación.',
  submit_support_request: 'Pedir a soporte que lo desactive',
  settings_lost_touch_id_step_title_verify_account: 'Confirma que eres tú',
  settings_lost_touch_id_step_title_removal_verification: 'Solicitud para desactivarlo',
  // The fingerprint and face counterpart of the authenticator request, for users who hold an
  // identity document. It ends with a full stop instead of a colon, so it stands alone and no list
  // of conditions has to follow. The quotes lie outside the bold part: for 'hola' the user sees
  // 'hola' with only the word in bold, and the marks are not part of what is to be written.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Para desactivar la huella o el rostro, tómate una selfie con tu documento de identidad y una hoja de papel en la
      que hayas escrito '<VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),
  // The variant without the identity document. The opening quote ends one source line and the bold
  // words begin the next, yet no gap appears between them, since JSX removes the line break and
  // the indentation there. Adding {' '} at that point, as other entries do, would put an unwanted
  // space inside the quotes.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Para desactivar la huella o el rostro, tómate una selfie con una hoja de papel en la que hayas escrito '
      <VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),

  // Lost phones
  recovery_title: '¿Perdiste tu teléfono?',
  recovery_text:
    'Comprobamos que eres tú y luego desactivamos la app de autenticación. Durante las 24 horas siguientes, no puedes retirar ni enviar dinero ni criptos, y solo puedes vender si te pagan en una cuenta bancaria donde ya te pagó un comprador.',
  recovery_start: 'Empezar la verificación',
  recovery_verify_first: 'Verifica primero tu identidad. Así podremos estar seguros de que eres tú quien lo pide.',
  recovery_verify_now: 'Verificar mi identidad',
  recovery_we_check: 'Revisamos',
  recovery_send: 'Enviar solicitud',
  recovery_selfie_required: 'Agrega tu selfie.',
  // The date follows the article "el", so it has to arrive already formatted in Spanish and
  // without an article of its own. The text shows while the selfie is being checked and tells
  // users who did not ask for this to cancel, so it needs recovery_cancel within reach.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `Recibimos esta solicitud el ${date}. Estamos revisando la selfie y te enviaremos el resultado por correo. Si no fuiste tú, cancélala.`,
  recovery_cancel: 'Cancelar esta solicitud',
  feedback_open: 'Cuéntanos cómo te fue',
  feedback_title: '¿Cómo te fue?',
  feedback_easy: 'Fue rápido y fácil',
  feedback_slow: 'Tardó demasiado',
  feedback_unclear: 'No sabía qué hacer',
  feedback_other: 'Otra cosa',
  feedback_comment: '¿Qué deberíamos mejorar?',
  feedback_comment_optional: '¿Qué deberíamos mejorar? (opcional)',
  feedback_send: 'Enviar',
  feedback_thanks: 'Gracias. Nos ayudará a mejorar.',
  feedback_not_sent: 'No pudimos enviarlo. Revisa tu conexión e inténtalo de nuevo.',

  // Codes that settings ask for
  setting_not_now: 'Ahora no',
  setting_needs_authenticator: 'Para esto necesitas un código de una app de autenticación. Actívala primero.',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: 'Estás usando una VPN, pero tu cuenta todavía no permite el acceso por VPN.',
  allow_access_from_any_ips: 'Permitir cualquier VPN',
  allow_access_from_these_ips: 'Permitir solo VPN con estas direcciones IP',
  allowed_ips_example: 'Por ejemplo, 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: 'Tus ajustes de VPN se guardaron.',
  vpn_access_text: 'Una VPN oculta dónde estás, también para nosotros. Permítela solo si tú usas una.',
  vpn_access_allow: 'Abrir mi cuenta a través de una VPN',
  recent_logins_text:
    'Tu cuenta se abrió desde estas direcciones IP. ¿No reconoces alguna? Cierra la sesión de ese dispositivo.',
  recent_logins_to_devices: 'Ver mis dispositivos',
  trusted_devices: 'Dispositivos de confianza',
  no_trusted_devices: 'No hay dispositivos de confianza',
  trusted: 'De confianza',
  untrust: 'Dejar de confiar',
  current_device: 'Este dispositivo',
  devices_logged_out: 'Se cerró la sesión en todos los demás dispositivos.',
  logout_others: 'Cerrar sesión en los demás dispositivos',
  logout_others_confirmation: '¿Cerrar la sesión en todos los dispositivos menos este?',
  login_history: 'Historial de inicios de sesión',
  logout_device_confirmation: '¿Cerrar la sesión en el dispositivo de abajo?',
  untrust_device_confirmation:
    '¿Dejar de confiar en el dispositivo de abajo? Tendrás que volver a escribir códigos en él.',

  // Profile and codes
  updateSuccess: 'Tu perfil se guardó.',
  profile_name: 'Nombre en tu perfil',
  profile_name_seen: 'Los demás usuarios lo ven en tu perfil cuando lo guardas.',
  profile_name_short: 'Escribe 2 caracteres o más.',
  profile_volume: 'Cuánto has operado',
  profile_volume_exact: 'Todos pueden verlo',
  profile_volume_hidden: 'Solo tú puedes verlo',
  uploadDocuments: 'Sube tus documentos',
  uploadOtherDocuments: 'Subir otros documentos',
  referral_code_text:
    '¿Te invitó un amigo? Escribe su código de invitación o su nombre de usuario. Si lo escribes después de tu primera operación, no habrá recompensa.',
  change_referral_code_success_notice:
    'Ya guardamos quién te invitó. Si ya hiciste alguna operación, no habrá recompensa por esta invitación.',
  anti_phishing_text:
    'Elige un código que solo tú y nosotros conozcamos. Está en cada correo nuestro, para que puedas distinguirlo de uno falso.',
  // Shows the user's present code so that it can be compared with the one in an email. It suits
  // only an account that has a code: an empty value would leave the sentence hanging after its
  // colon. The accepted form, 4 to 20 letters or digits, is described separately in
  // anti_phishing_form.
  anti_phishing_current: ({ code }: Values<'code'>) => `Tu código actual: ${code}`,
  anti_phishing_new: 'Código nuevo',
  anti_phishing_form: 'Usa de 4 a 20 letras o dígitos.',
  change_anti_phishing_code_success_notice: 'Tu código antiphishing se guardó. Lo verás en cada correo nuestro.',

  // Notifications
  notification_settings_text: 'Elige de qué te avisamos mientras haces otra cosa.',
  notification_settings_trades: 'Una operación avanza',
  notification_settings_messages: 'Un usuario me escribe',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `Tu cuenta se cerrará el ${time}. ¿Todavía tienes dinero o criptos aquí? Consérvala hasta que los hayas retirado.`,
  cancel_close_account_request: 'Conservar mi cuenta',
  close_account_text: 'Después de 30 días cerramos tu cuenta para siempre. Hasta entonces puedes cambiar de opinión.',
  close_account_before: 'Primero termina tus operaciones y retira todo tu dinero y tus criptos.',
  close_account_question: '¿Cerrar tu cuenta?',
  close_account_consequence:
    '¿Ya retiraste todo tu dinero y tus criptos? Cuando nos pidas cerrar la cuenta, puede que ya no puedas retirarlos. Se cierra en 30 días, y hasta entonces puedes cambiar de opinión.',
  close_account_reason: '¿Qué te hizo decidirte? (opcional)',
  deactivate_account_text:
    '¿Perdiste tu teléfono o hay alguien más en tu cuenta? Bloquéala. Se cierra la sesión en todos los demás dispositivos y nadie puede operar ni retirar hasta que nuestro equipo de soporte la desbloquee.',
  deactivate_account_question: '¿Bloquear tu cuenta?',
  deactivate_account_consequence:
    'Solo nuestro equipo de soporte puede desbloquearla. Si enviaste dinero para una operación que sigue abierta, abre esa operación después y avísanos que pagaste.',
  account_deactivated:
    'Tu cuenta está bloqueada. Nadie puede operar ni retirar. Para desbloquearla, escribe a nuestro equipo de soporte.',
  deactivation_reason_for_leaving: '¿Por qué quieres bloquear tu cuenta?',
  deactivation_reason_phone: 'Perdí mi teléfono',
  deactivation_reason_other: 'Otra cosa',
  deactivation_reason_other_placeholder: 'Cuéntanos qué pasó',

  // API keys and connected apps
  need_to_verify_for_using_api: 'Verifica tu identidad para usar la API.',
  // For an account with no key yet; once one exists, the entries below that take a key's id, name
  // or dates apply. The link to the API terms sits in the middle of the sentence, with {' '}
  // before it because it starts a new source line, while the space after it is kept by the text on
  // the same line.
  not_generated_api_key_yet: () => (
    <VText>
      Todavía no tienes una clave de API. Lee los{' '}
      <ExternalLink href="/policy-api">Términos de servicio de API</ExternalLink> antes de crear una.
    </VText>
  ),
  api_keys_intro:
    'Los programas que tienen una de estas claves pueden usar tu cuenta. No compartas una clave con nadie.',
  api_key_create: 'Crear clave de API',
  // Builds a label from the id alone, so a key can be told apart without a name chosen by the
  // user: id 7 gives "Clave 7".
  api_key_name: ({ id }: Values<'id'>) => `Clave ${id}`,
  // Both values are printed as they come, so they have to be formatted as readable dates
  // beforehand. It suits a key that has been used at least once; with no last use to print, the
  // template would show the word "undefined".
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `Creada: ${created} · Último uso: ${used}`,
  // Replaces the last-use part with fixed words for a key that has never been used, so the caller
  // chooses between this and api_key_used by whether a last use exists. The creation half is the
  // same in both, which keeps rows in a list looking alike.
  api_key_unused: ({ created }: Values<'created'>) => `Creada: ${created} · Sin usar todavía`,
  api_key_rename: 'Cambiar nombre',
  // Unlike the bare api_key_rename, this label says which key it acts on, which matters where
  // several keys are listed and the same short label would repeat.
  api_key_rename_one: ({ name }: Values<'name'>) => `Cambiar nombre: ${name}`,
  api_key_name_label: 'Nombre',
  api_key_name_save: 'Guardar',
  api_key_revoke: 'Revocar',
  // The name is put between straight double quotes exactly as given, so one that holds quotes
  // itself shows them nested. Showing the name matters because api_key_revoke_warning, the text
  // that goes with this question, says the step can't be undone and does not name the key.
  api_key_revoke_question: ({ name }: Values<'name'>) => `¿Revocar "${name}"?`,
  api_key_revoke_warning:
    'Los programas que usan esta clave dejarán de funcionar de inmediato. Esto no se puede deshacer.',
  // Uses the id, as api_key_name does, so key 7 is announced as "La clave 7 está lista" and can be
  // matched with "Clave 7". It belongs with api_key_new_guide, which warns that the key is shown
  // this one time, so both have to appear while the key itself is still on screen.
  api_key_new: ({ id }: Values<'id'>) => `La clave ${id} está lista`,
  api_key_new_guide:
    'Cópiala ahora y guárdala en un lugar seguro. La mostramos solo esta vez, y cualquiera que la tenga puede usar tu cuenta.',
  api_key_secret: 'Clave de API',
  api_key_saved: 'Ya guardé esta clave',
  api_proceed_verify:
    'Con una clave de API, tus propios programas pueden usar tu cuenta. Por eso primero necesitamos saber quién eres.',
  api_proceed_ready: 'Con una clave de API, tus propios programas pueden usar tu cuenta.',
  app_authorization_remove_app_successfully: 'La app ya no puede acceder a tu cuenta.',
  app_authorization_access: 'Apps que pueden usar tu cuenta',
  app_authorization_none: 'Ninguna app tiene acceso a tu cuenta. Las claves de API tienen su propia página.',
  app_authorization_remove: 'Quitar',
  // The app's name follows "de" and is inserted unchanged. The question covers access only, and
  // app_authorization_remove_warning adds that connecting again has to start from the app.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `¿Quitar el acceso de ${app}?`,
  app_authorization_remove_warning:
    'La app ya no podrá usar tu cuenta. Para conectarla de nuevo, empieza desde la app.',
  // The app's name opens the sentence, so its capital letters are whatever the caller passes. The
  // user decides here whether to let the app in, so the name has to be the one
  // app_authorization_remove_question will use later, or the user may not recognise the app when
  // removing it.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} quiere usar tu cuenta`,
  app_authorize_text:
    'Si lo permites, la app puede usar tu cuenta hasta que la quites en tus ajustes. Permite solo apps en las que confíes.',
  app_authorize_site: 'Sitio web de la app',
  app_authorize_user: 'Tu cuenta allí',
  app_authorize_back: 'Después te llevamos a',
  app_authorize_allow: 'Permitir',
  app_authorize_refuse: 'No permitir',
  app_authorize_incomplete: 'Este enlace está incompleto. Vuelve a la app y empieza de nuevo desde ahí.',

  // Terms and policies
  cano_title_root_terms_of_service: 'Términos de servicio',
  cano_title_root_privacy_policy: 'Política de privacidad',
  cano_title_root_trading_policy: 'Política de operaciones P2P',
  cano_title_root_api_terms_of_service: 'Términos de API',
  cano_title_root_aml: 'Prevención del lavado de dinero',
  // The placeholder has the same name as its key, so a call reads version({ version: '2' }) and
  // gives "Versión 2". The word is already in the text, and passing 'v2' would give "Versión v2".
  version: ({ version }: Values<'version'>) => `Versión ${version}`,
  // Starts in lower case because it reads as the continuation of a line, for instance after the
  // text from version, and not as a sentence of its own. The date comes in ready to print and
  // directly follows "desde".
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `vigente desde ${effectiveDate}`,
  // The country goes in as a display name in Spanish, not as a code: 'Colombia' gives "Operar en
  // Colombia", whereas 'CO' would be printed as it stands.
  site_country_policy_title: ({ country }: Values<'country'>) => `Operar en ${country}`,
  site_country_policy_agree: 'Aceptar',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      Te llevamos a la página de opiniones. Si no pasa nada,{' '}
      <Translator type="link" props={linkProps}>
        ábrela ahora
      </Translator>
      .
    </Translator>
  ),
  sell_order_verified: 'Tu orden de venta fue confirmada.',
};
