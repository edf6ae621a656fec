/*
 * Holds the Italian wording a person reads when logging in, signing up, confirming actions and
 * managing settings, security, API keys and account closure. A lookup by key gives either a ready
 * string or a function that the caller must call with named values. Functions typed with Values
 * put plain values into a template and return a string, while those typed with Nodes place what
 * they get inside markup and return an element. Nothing here is computed, stored or validated:
 * amounts, dates and names arrive already formatted, and the texts only describe rules that other
 * code has to enforce.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * The type is derived from the English table through a type-only import, so this module loads no
 * English text at run time. Some limits are written out in several strings and have to change
 * together: the 24-hour stop on withdrawals appears in trust_this_device_text, money_stops_then
 * and recovery_text, and the 30 days before closure in close_account_text and
 * close_account_consequence. Strings that contain an apostrophe are in double quotes, so the
 * apostrophe needs no escape.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: 'Accedi o crea un account',
  login_intro: 'Ti inviamo un link per email. Non serve una password.',
  login_send_link: 'Inviami il link di accesso',
  // The name follows "con" without an article, so it should be a bare brand name: "Google" gives
  // "Continua con Google". A missing value would not fail at run time but print the word
  // "undefined", as in the other templates of this table.
  login_with_company: ({ company }: Values<'company'>) => `Continua con ${company}`,
  login_google_needs_browser: 'Per continuare con Google, apri questa pagina nel tuo browser.',
  login_promise: 'Compra e vendi cripto con altre persone',
  login_promise_locked: 'Prima blocchiamo le cripto',
  login_promise_locked_text: 'Mentre uno scambio è aperto, il venditore non può toccare le cripto.',
  login_promise_fees: 'Nessuna commissione nascosta',
  login_promise_fees_text: 'Vedi tutte le nostre commissioni prima di confermare.',
  login_promise_support: 'Siamo qui per aiutarti',
  login_promise_support_text:
    'Se uno scambio va storto, la nostra assistenza esamina le prove di entrambe le parti e decide.',
  login_check_email: 'Controlla la tua email',
  login_link_sent: "Ti abbiamo inviato un link di accesso. Apri l'email e premi il link.",
  login_link_late: 'Può volerci un minuto. Ancora niente? Controlla la cartella dello spam.',
  login_link_private: 'Non condividere il link: apre il tuo account. Non te lo chiederemo mai.',
  login_send_again: "Invia di nuovo l'email",
  login_link_sent_again:
    "Ti abbiamo inviato un'altra email. Usa il link della più recente: i link precedenti non funzionano più.",
  // Here the name is that of the account already logged in. The wording makes "accesso" the
  // subject, so no participle has to agree with the gender of the reader, as "connesso" or
  // "connessa" would.
  login_already: ({ name }: Values<'name'>) => `Il tuo accesso è attivo come ${name}`,
  // Belongs with login_already and needs the same name, since it offers to keep the current
  // session rather than start another.
  login_stay: ({ name }: Values<'name'>) => `Continua come ${name}`,
  logout_question: 'Vuoi uscire?',
  logout_question_text: 'Hai aperto un link che ti fa uscire dal tuo account.',
  logout_yes: 'Esci',
  logout_no: 'Resta',
  // The name is the account that the link would open, not the one in use now. With user_a logged
  // in and a link for user_b, this must get user_b and gives "Vuoi accedere come user_b?".
  login_as: ({ name }: Values<'name'>) => `Vuoi accedere come ${name}?`,
  login_as_text: 'Questo link non è stato richiesto da qui. Continua solo se questo account è tuo.',
  // Takes the account that is active now, although the parameter is called name just as in
  // login_as. In the case of user_a logged in and a link for user_b, this one gets user_a, because
  // the second sentence says the person will first be logged out of "quell'account". Passing
  // user_b would announce a logout from the wrong account.
  login_as_instead: ({ name }: Values<'name'>) =>
    `Il tuo accesso è attivo come ${name}. Prima ti faremo uscire da quell'account.`,
  // Back to the account of the link, so it takes the same name as login_as: user_b gives "Accedi
  // come user_b". Together with login_as_no it answers the question asked there.
  login_as_yes: ({ name }: Values<'name'>) => `Accedi come ${name}`,
  login_as_no: 'Non sono io',
  login_other_email: 'Usa un altro indirizzo email',
  login_username_title: 'Scegli il tuo nome utente',
  login_username_intro: 'È il nome che vedono gli altri utenti.',
  login_invitation_unknown:
    'Questo link di invito non funziona. Puoi creare un account lo stesso, o chiedere un nuovo link a chi ti ha invitato.',
  login_invited_already:
    'Hai già un account. Se ti ha invitato qualcuno e non hai ancora fatto scambi, inserisci il suo codice di invito nelle impostazioni.',
  // For an invitation with no amount to announce. The referrer opens the sentence, so the value
  // appears exactly as passed, with no capital letter added.
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer} ti invita su Vantorix.`,
  // Use this one only when there is an amount, because an absent one would be printed as
  // "undefined"; login_invited covers that case. The amount needs its currency already attached:
  // "10 €" gives "puoi ricevere 10 €". The wording says "puoi", a possibility that depends on
  // trading, and should not turn into a promise.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} ti invita su Vantorix. Facendo scambi qui puoi ricevere ${amount}: ti mostreremo come quando il tuo account sarà pronto.`,
  login_invited_room:
    'Se nella stanza di mining KOVRA di chi ti ha invitato resta un posto libero, puoi entrarci. Minare non costa nulla.',
  // Names no inviter, so it also fits where only the amount is known. It closes with the same
  // sentence about showing how once the account is ready, so a change to that wording in
  // login_invited_for belongs here too.
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `Hai ricevuto un invito: puoi ottenere ${amount}. Ti mostreremo come quando il tuo account sarà pronto.`,
  login_create_account: 'Crea account',
  login_referral_title: 'Chi ti ha invitato?',
  login_referral_intro:
    "Sembra che tu sia qui grazie a un link di invito. Controlla chi te l'ha mandato, o continua senza un nome.",
  login_referral_nobody: 'Non mi ha invitato nessuno',
  account_username_is_required: 'Inserisci un nome utente.',
  account_invalid_username:
    'Usa da 3 a 20 caratteri tra lettere minuscole, cifre e trattini bassi, iniziando con una lettera.',
  account_policy_is_required: 'Accetta i termini per creare il tuo account.',
  account_referral_is_required: 'Inserisci un codice di invito o un nome utente.',
  account_ready: 'Il tuo account è pronto',
  account_ready_phone: 'Verifica il tuo numero di telefono, e puoi depositare e prelevare soldi. Ci vuole un minuto.',
  account_ready_phone_coins: 'Per prelevare cripto ti serve un numero di telefono verificato. Ci vuole un minuto.',
  account_phone_later: 'Più tardi',
  account_email: 'Email',
  // The address is a node because it sits inside a bold element; in a template string an element
  // would come out as "[object Object]". The full stop follows the closing tag directly, which
  // keeps it outside the bold text without a gap. Asking to open the mail on this device fits
  // login_as_text, which warns when a link was not requested from where it is opened.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      Abbiamo inviato un link di accesso a <VText bold>{email}</VText>. Apri l'email su questo dispositivo e premi il
      link.
    </VText>
  ),
  account_username_required: 'Scegli un nome utente per creare il tuo account.',
  account_username_required_placeholder: 'Per esempio, linh_92',
  account_referrer_required_placeholder: 'Il suo nome utente',
  referrer: 'Invito di',
  referral_code: 'Codice di invito',
  referral_code_or_username: 'Codice di invito o nome utente',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      i{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Termini di servizio
      </ExternalLink>
      &nbsp;e l'
      <ExternalLink href="/policy-privacy" target="_blank">
        Informativa sulla privacy
      </ExternalLink>
      &nbsp;di Vantorix.
    </VText>
  ),
  // A whole sentence, whereas vantorix_term holds only its end and needs a beginning from the
  // screen. JSX drops a line break together with its indentation, which matters twice here: the
  // explicit space after "accetto i" keeps the article apart from the link, while nothing is added
  // after "e l'" so that it joins up as "l'Informativa". The &nbsp; is not trimmed like ordinary
  // white space, so the words after each link stay separated from it.
  vantorix_term_agreement: () => (
    <VText>
      Ho letto e accetto i{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Termini di servizio
      </ExternalLink>
      &nbsp;e l'
      <ExternalLink href="/policy-privacy" target="_blank">
        Informativa sulla privacy
      </ExternalLink>
      &nbsp;di Vantorix.
    </VText>
  ),
  // Announces that the account is ready and then points to identity checks, so it can stand alone.
  // The address is fixed in the text, so moving the /kyc page means changing it here and in
  // register_complete_description.
  registration_complete_desc: () => (
    <VText>
      Il tuo account è pronto. Per fare scambi con altre persone, <Link href="/kyc">verifica la tua identità</Link>.
    </VText>
  ),
  // Leaves out the news that the account is ready, so it suits a place where something else, such
  // as account_ready, already says it. The explicit space before the link is needed because the
  // line ends there and JSX would otherwise join "e" to "verifica".
  register_complete_description: () => (
    <VText>
      Per fare scambi con altre persone, prenditi qualche minuto e{' '}
      <ExternalLink href="/kyc">verifica la tua identità</ExternalLink>.
    </VText>
  ),
  // The bold words name a button in the browser's own prompt, which this table does not control.
  // They contain the app's name, so renaming the app means changing them along with
  // login_launching_desktop.
  click_to_launch_desktop_app: () => (
    <VText>
      Quando il browser te lo chiede, scegli <VText bold>Apri Vantorix Desktop</VText>.
    </VText>
  ),
  login_launching_desktop: 'Apertura di Vantorix Desktop',

  // Confirming an action with a code or a touch
  enter_authenticator_code: "Codice dell'app di autenticazione",
  authenticator_code_placeholder: 'Inserisci il codice di 6 cifre della tua app di autenticazione.',
  authenticator_code_invalid: 'Inserisci tutte le 6 cifre.',
  action_denied: "L'abbiamo annullato. Se qualcun altro è nel tuo account, bloccalo subito.",
  trust_this_device: 'Considera affidabile questo dispositivo',
  trust_this_device_text:
    'Così da qui i soldi partono senza un codice, finché non esci dal tuo account. Per le prime 24 ore non puoi prelevare né pagare. Puoi vendere solo se ti pagano su un conto bancario dove un acquirente ti ha già pagato, e serve ancora un codice.',
  use_touch_id_enabled_device_to_confirm_action: "Conferma sul telefono dove usi l'impronta o il viso.",
  confirm_on_touch_id_phone: "Qui non puoi confermare. Ricomincia sul telefono dove usi l'impronta o il viso.",
  confirm_it_is_you: 'Conferma che sei tu',
  confirm_code_mailed: 'Ti abbiamo inviato per email un codice di 6 cifre.',
  confirm_mailed_code: 'Codice della nostra email',
  confirm_by_touch_id: "Conferma con l'impronta o il viso.",
  confirm_coin_withdrawal: 'Conferma il tuo prelievo',
  confirm_coin_gift: 'Conferma il tuo regalo',
  confirm_fiat_withdrawal: 'Conferma il tuo prelievo',
  confirm_payout_account: 'Conferma il tuo nuovo conto per i prelievi',
  confirm_api_key: 'Conferma la tua nuova chiave API',
  confirm_authorized_app: "Conferma l'accesso per questa app",
  confirm_peer_certificate: 'Conferma che ti fidi di questo utente',
  confirm_offer: 'Conferma il tuo annuncio',
  action_confirmation_not_found: 'Non abbiamo trovato questa richiesta. Forse è scaduta.',
  confirm_take_back: 'Non inviare',
  action_confirmation_over:
    "Questa richiesta non è aperta in questo account. L'hai iniziata in un altro? Accedi lì. Se no, nulla è stato inviato né cambiato, e puoi ricominciare.",
  action_verification_cancelled_successfully:
    'Abbiamo annullato questa richiesta. Se qualcun altro è nel tuo account, bloccalo subito.',
  action_verification_not_cancelled:
    'Non siamo riusciti ad annullare questa richiesta. Apri di nuovo il link nella nostra email.',
  action_verification_not_found_or_expired:
    'Questa richiesta non è più aperta. Se non era tua, qualcun altro è entrato nel tuo account. Bloccalo subito.',

  // Settings
  settings_page_info: 'Gestisci account, sicurezza e notifiche.',
  setting_on: 'Attivo',
  setting_off: 'Disattivato',
  settings_section_account: 'Il tuo account',
  settings_section_security: 'Sicurezza',
  settings_section_other: 'Altro',
  settings_section_authenticator_auth: 'App di autenticazione',
  settings_section_touch_id: 'Impronta o viso',
  settings_section_notifications: 'Notifiche',
  settings_section_profile: 'Profilo',
  settings_section_other_blacklist: 'Utenti bloccati',
  settings_section_other_recent_used_ips: 'Accessi recenti',
  anti_phishing_code: 'Codice antiphishing',
  saved_addresses: 'Indirizzi salvati',
  vpn_access: 'Accesso via VPN',
  device_management: 'Dispositivi',
  api_access: 'Accesso API',
  deactivate_my_account: 'Blocca il mio account',
  close_my_account: 'Chiudi il mio account',

  // Authenticator app
  authenticator_off_text:
    "I codici di un'app sul telefono proteggono i tuoi soldi, anche se qualcuno entra nella tua email. Bastano due minuti.",
  authenticator_on_text:
    'Prima che i tuoi soldi o le tue cripto vadano a qualcun altro, ti chiediamo un codice della tua app di autenticazione. Sui dispositivi affidabili, decidi tu.',
  authenticator_is_on: "L'app di autenticazione è attiva.",
  authenticator_is_off: "L'app di autenticazione è disattivata.",
  authenticator_turn_off: 'Disattiva',
  authenticator_leave_on: 'Lascia attiva',
  authenticator_mailed_guide:
    'Ti abbiamo anche inviato per email un codice di 6 cifre. Ci dimostra che sei davvero tu.',
  money_stops_then:
    'Per 24 ore dopo questo passo, non puoi prelevare né inviare soldi o cripto. Puoi vendere solo se ti pagano su un conto bancario dove un acquirente ti ha già pagato.',
  authenticator_turn_off_guide:
    'Dopo, solo la tua email proteggerà il tuo account. Per disattivare, inserisci un codice della tua app di autenticazione.',
  authenticator_turn_off_guide_touch_id:
    'Dopo, potrai confermare prelievi e altre modifiche solo sul telefono che conosce la tua impronta o il tuo viso. Per disattivare, inserisci un codice della tua app di autenticazione.',
  scan_authenticator_qr_code_title: "Aggiungi Vantorix all'app",
  authenticator_key_guide:
    "L'app è su questo telefono, o non riesci a scansionare? Copia questa chiave nell'app. La mostriamo solo adesso: non condividerla con nessuno.",
  authenticator_key: 'Chiave',
  authenticator_code_wrong: 'Questo codice non è giusto. Inserisci il più recente della tua app di autenticazione.',
  download_authenticator_application_title: "Scarica un'app di autenticazione",
  // First of three setup steps, followed by the QR code and then the code entry; the closing
  // sentence sends people who already have an app to the next step, so this order has to hold. The
  // 30 seconds are the usual period of time-based codes and are plain text here: a different
  // period in the setup would make the sentence untrue without any error.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>Un'app di autenticazione</VText> mostra un nuovo codice ogni 30 secondi, così nessuno può prendere i
      tuoi soldi con la sola email. Ne hai già una? Vai al passo successivo.
    </VText>
  ),
  // Second step, shown with the QR code it mentions. People who cannot scan, for instance because
  // the app is on the same phone, are served by authenticator_key_guide, which offers the key to
  // copy instead.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      <VText bold>Scansiona questo codice QR</VText> con la tua app di autenticazione per aggiungere Vantorix.
    </VText>
  ),
  enter_authenticator_code_title: 'Inserisci il codice',
  // Last step, where a code from the app shows that the scan worked. The length of 6 is also
  // written in authenticator_code_placeholder and authenticator_code_invalid, so all three have to
  // agree with the codes that are accepted.
  enter_authenticator_code_guide: () => (
    <VText>
      <VText bold>Inserisci le 6 cifre</VText> che la tua app di autenticazione mostra per Vantorix.
    </VText>
  ),
  settings_enable_authenticator_btn: 'Attiva',
  turn_on_authenticator_warning: "Solo la tua email protegge il tuo account. Attiva anche l'app di autenticazione.",
  turn_on_now: 'Attiva ora',
  enable_authenticator_now: "Attiva l'app di autenticazione",
  settings_profile_authenticator_action_verification_submitted:
    'Ci è stato chiesto di disattivare la tua app di autenticazione, e stiamo controllando che la richiesta sia tua. Se non lo è, annullala subito.',
  require_otp_on_trusted_device: 'Chiedi un codice anche sui dispositivi affidabili',
  require_otp_on_trusted_device_reason: 'Più sicuro se altri possono usare il tuo computer o telefono.',
  require_otp_on_trusted_device_on:
    'Quando è attivo, prelevare, vendere e pagare richiedono un codice anche su un dispositivo affidabile.',
  require_otp_on_trusted_device_off:
    'Quando è disattivato, prelevare, vendere e pagare non richiedono un codice su un dispositivo affidabile.',
  change_setting_delayed:
    'Una modifica precedente alle tue impostazioni di sicurezza è ancora in corso. Riprova quando sarà conclusa.',
  change_setting: 'Conferma questa modifica',
  change_setting_success_notice: 'La tua modifica è stata salvata.',
  // Asks for a selfie with both the identity document and the handwritten sheet. It ends with a
  // colon, so the list from settings_lost_authenticator_disable_authenticator_message_content has
  // to come straight after it. The words to write are a node, shown in bold so that they stand out
  // as the text to copy.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Per disattivare l'app di autenticazione, scatta un selfie tenendo in mano il tuo documento e un foglio su cui hai
      scritto <VText bold>{handWrittenContent}</VText>. La foto deve rispettare queste condizioni:
    </VText>
  ),
  // The same request without the identity document, for cases where holding it is not asked for.
  // The caller chooses between the two, and showing the wrong one would lead people to send a
  // photo that lacks something or shows more than needed. It ends with a colon too, so the same
  // list follows. The explicit space after "scritto" survives the line break before the bold
  // element.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Per disattivare l'app di autenticazione, scatta un selfie tenendo in mano un foglio su cui hai scritto{' '}
      <VText bold>{handWrittenContent}</VText>. La foto deve rispettare queste condizioni:
    </VText>
  ),
  // Completes either of the two selfie messages above, which is why it takes no values and
  // mentions no document. Each item is a full sentence with its own full stop, so one can be added
  // or removed without touching the others. "Foglio" is the sheet introduced in those messages and
  // should keep the same word here.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>Non è stata modificata.</Li>
        <Li>È nitida, non sfocata.</Li>
        <Li>Il braccio che tiene il foglio si vede bene.</Li>
        <Li>Le parole sul foglio sono scritte a mano.</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text:
    "Conferma prelievi e altre modifiche con l'impronta o il viso, invece che con un codice.",
  touch_id_changed:
    'Le impronte o i visi su questo telefono sono cambiati, quindi non conferma più per te. In Impostazioni, disattiva impronta o viso, poi riattivali.',
  touch_id_is_on: 'La conferma con impronta o viso è attiva.',
  touch_id_is_off: 'La conferma con impronta o viso è disattivata.',
  touch_id_turn_off: 'Disattiva impronta o viso',
  touch_id_turn_off_prompt: 'Disattiva impronta o viso per Vantorix',
  touch_id_on_here: "Confermi prelievi e altre modifiche con l'impronta o il viso su questo telefono.",
  touch_id_on_elsewhere:
    'Impronta o viso sono attivi, ma questo dispositivo non può usarli per confermare. Hai perso il telefono, ne hai cambiato le impronte o i visi, o ne hai uno nuovo? Disattiva qui, poi riattiva sul telefono che usi.',
  touch_id_not_available:
    'Questo dispositivo non può controllare la tua impronta o il tuo viso. Se ha un sensore, prima configuralo nelle impostazioni del dispositivo.',
  settings_profile_touch_id_enable: 'Attiva impronta o viso',
  enable_2fa_to_use_touch_id_face_id: "Per confermare con l'impronta o il viso, prima attiva l'app di autenticazione.",
  enable_2fa: "Attiva l'app di autenticazione",
  use_google_authenticator_to_disable_touch_id:
    'Disattiva impronta o viso con un codice della tua app di autenticazione.',
  submit_support_request: "Chiedi all'assistenza di disattivare",
  settings_lost_touch_id_step_title_verify_account: 'Conferma che sei tu',
  settings_lost_touch_id_step_title_removal_verification: 'Richiesta di disattivazione',
  // Counterpart for turning off fingerprint or face, with the identity document in the photo.
  // Unlike the authenticator messages it closes with a full stop and announces no conditions, so
  // it reads as complete without a list. The quotation marks are literal text inside the bold
  // element, so the value should be passed without its own.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Per disattivare impronta o viso, scatta un selfie tenendo in mano il tuo documento e un foglio su cui hai scritto
      <VText bold>"{handWrittenContent}"</VText>.
    </VText>
  ),
  // Variant that asks only for the handwritten sheet. The quotation marks come from the text here
  // as well: a value of ABC 12 is shown as "ABC 12", and one passed with quotes would show them
  // twice. Changes to the shared wording should be made in both variants.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Per disattivare impronta o viso, scatta un selfie tenendo in mano un foglio su cui hai scritto{' '}
      <VText bold>"{handWrittenContent}"</VText>.
    </VText>
  ),

  // Lost phones
  recovery_title: 'Hai perso il telefono?',
  recovery_text:
    "Controlliamo che sia davvero tu, poi disattiviamo l'app di autenticazione. Per le 24 ore successive non puoi prelevare né inviare soldi o cripto. Puoi vendere solo se ti pagano su un conto bancario dove un acquirente ti ha già pagato.",
  recovery_start: 'Inizia il controllo',
  recovery_verify_first: 'Prima verifica la tua identità. Così possiamo essere certi che la richiesta sia tua.',
  recovery_verify_now: 'Verifica la mia identità',
  recovery_we_check: 'Controlliamo noi',
  recovery_send: 'Invia richiesta',
  recovery_selfie_required: 'Aggiungi il tuo selfie.',
  // The date stands after a colon instead of inside the sentence, so it needs no article; Italian
  // would want "il 3 maggio" but "l'8 maggio", which a fixed template cannot choose. The last
  // sentence tells people to cancel a request that is not theirs, so recovery_cancel should be
  // within reach where this is shown.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `Richiesta ricevuta: ${date}. Stiamo controllando il selfie e ti comunicheremo l'esito per email. Se la richiesta non è tua, annullala.`,
  recovery_cancel: 'Annulla questa richiesta',
  feedback_open: "Raccontaci com'è andata",
  feedback_title: "Com'è andata?",
  feedback_easy: 'È stato veloce e facile',
  feedback_slow: 'Ci è voluto troppo tempo',
  feedback_unclear: 'Non sapevo cosa fare',
  feedback_other: 'Altro',
  feedback_comment: 'Cosa dovremmo fare meglio?',
  feedback_comment_optional: 'Cosa dovremmo fare meglio? (facoltativo)',
  feedback_send: 'Invia',
  feedback_thanks: 'Grazie. Ci servirà per migliorare.',
  feedback_not_sent: 'Non siamo riusciti a inviarlo. Controlla la connessione e riprova.',

  // Codes that settings ask for
  setting_not_now: 'Non ora',
  setting_needs_authenticator: "Per questo serve un codice di un'app di autenticazione. Prima attivala.",

  // Where the account can be opened from
  turn_on_vpn_access_allowance: "Stai usando una VPN, ma il tuo account non consente ancora l'accesso via VPN.",
  allow_access_from_any_ips: 'Consenti qualsiasi VPN',
  allow_access_from_these_ips: 'Consenti solo le VPN con questi indirizzi IP',
  allowed_ips_example: 'Per esempio, 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: 'Le tue impostazioni VPN sono state salvate.',
  vpn_access_text: 'Una VPN nasconde dove ti trovi, anche a noi. Consentila solo se ne usi una tu.',
  vpn_access_allow: 'Apri il mio account tramite una VPN',
  recent_logins_text:
    'Il tuo account è stato aperto da questi indirizzi IP. Non ne riconosci uno? Fai uscire quel dispositivo.',
  recent_logins_to_devices: 'Vedi i miei dispositivi',
  trusted_devices: 'Dispositivi affidabili',
  no_trusted_devices: 'Nessun dispositivo affidabile',
  trusted: 'Affidabile',
  untrust: 'Non fidarti più',
  current_device: 'Questo dispositivo',
  devices_logged_out: 'Tutti gli altri dispositivi sono usciti dal tuo account.',
  logout_others: 'Esci da tutti gli altri',
  logout_others_confirmation: 'Vuoi uscire da tutti i dispositivi tranne questo?',
  login_history: 'Cronologia degli accessi',
  logout_device_confirmation: 'Vuoi uscire dal dispositivo qui sotto?',
  untrust_device_confirmation:
    'Vuoi che il dispositivo qui sotto non sia più affidabile? Lì dovrai inserire di nuovo i codici.',

  // Profile and codes
  updateSuccess: 'Il tuo profilo è stato salvato.',
  profile_name: 'Nome sul tuo profilo',
  profile_name_seen: 'Quando lo salvi, gli altri utenti lo vedono sul tuo profilo.',
  profile_name_short: 'Inserisci 2 caratteri o più.',
  profile_volume: 'Quanto hai scambiato',
  profile_volume_exact: 'Lo vedono tutti',
  profile_volume_hidden: 'Lo vedi solo tu',
  uploadDocuments: 'Carica i tuoi documenti',
  uploadOtherDocuments: 'Carica altri documenti',
  referral_code_text:
    'Ti ha invitato qualcuno? Inserisci il suo codice di invito o nome utente. Se lo inserisci dopo il tuo primo scambio, non è previsto nessun premio.',
  change_referral_code_success_notice:
    'Abbiamo salvato chi ti ha invitato. Se hai già fatto uno scambio, per questo invito non è previsto nessun premio.',
  anti_phishing_text:
    "Scegli un codice che conosciamo solo tu e noi. È in ogni nostra email, così la distingui da un'email falsa.",
  // Shows the code exactly as passed, since people compare it letter by letter with the one in
  // their mail. It assumes that a code exists: with none set, the line would end after the colon
  // or print "undefined", so the caller has to leave it out then.
  anti_phishing_current: ({ code }: Values<'code'>) => `Il tuo codice attuale: ${code}`,
  anti_phishing_new: 'Nuovo codice',
  anti_phishing_form: 'Usa da 4 a 20 lettere o cifre.',
  change_anti_phishing_code_success_notice:
    'Il tuo codice antiphishing è stato salvato. Lo vedrai in ogni nostra email.',

  // Notifications
  notification_settings_text: 'Scegli di cosa dobbiamo avvisarti mentre fai altro.',
  notification_settings_trades: 'Uno scambio va avanti',
  notification_settings_messages: 'Un utente mi scrive',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `Chiusura del tuo account: ${time}. Hai ancora soldi o cripto qui? Allora tieni l'account finché non li hai prelevati.`,
  cancel_close_account_request: 'Tieni il mio account',
  close_account_text: 'Dopo 30 giorni chiudiamo il tuo account definitivamente. Fino ad allora puoi cambiare idea.',
  close_account_before: 'Prima concludi i tuoi scambi, e preleva tutti i tuoi soldi e le tue cripto.',
  close_account_question: 'Vuoi chiudere il tuo account?',
  close_account_consequence:
    "Hai prelevato tutti i tuoi soldi e le tue cripto? Dopo averci chiesto di chiudere l'account, potresti non riuscirci più. Si chiude tra 30 giorni, e fino ad allora puoi cambiare idea.",
  close_account_reason: 'Perché hai deciso così? (facoltativo)',
  deactivate_account_text:
    'Hai perso il telefono, o qualcun altro è nel tuo account? Bloccalo. Tutti gli altri dispositivi vengono fatti uscire, e nessuno può fare scambi o prelevare finché la nostra assistenza non lo sblocca.',
  deactivate_account_question: 'Vuoi bloccare il tuo account?',
  deactivate_account_consequence:
    'Solo la nostra assistenza può sbloccarlo. Se hai inviato soldi per uno scambio ancora aperto, dopo apri quello scambio e dicci che hai pagato.',
  account_deactivated:
    'Il tuo account è bloccato. Nessuno può fare scambi o prelevare. Per sbloccarlo, scrivi alla nostra assistenza.',
  deactivation_reason_for_leaving: 'Perché vuoi bloccare il tuo account?',
  deactivation_reason_phone: 'Ho perso il telefono',
  deactivation_reason_other: 'Altro',
  deactivation_reason_other_placeholder: "Raccontaci cos'è successo",

  // API keys and connected apps
  need_to_verify_for_using_api: "Verifica la tua identità per usare l'API.",
  // For an account with no keys yet. The link stands in the middle of the sentence, so both sides
  // need a separator that JSX keeps: an explicit space after the article "i", and a &nbsp; before
  // "prima", which begins a new line in the source.
  not_generated_api_key_yet: () => (
    <VText>
      Non hai ancora una chiave API. Leggi i{' '}
      <ExternalLink href="/policy-api">Termini di servizio dell'API</ExternalLink>
      &nbsp;prima di crearne una.
    </VText>
  ),
  api_keys_intro:
    'I programmi che hanno una di queste chiavi possono usare il tuo account. Non condividere una chiave con nessuno.',
  api_key_create: 'Crea chiave API',
  // Builds a label from the id alone, so a key can be shown even without a name of its own: id 7
  // gives "Chiave 7".
  api_key_name: ({ id }: Values<'id'>) => `Chiave ${id}`,
  // Needs both dates, already formatted. For a key that was never used there is no second date,
  // and the caller has to switch to api_key_unused or the line would end in "undefined".
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `Creata: ${created} · Ultimo uso: ${used}`,
  // Takes only the creation date and says in words that the key is unused. The first half matches
  // api_key_used, so used and unused keys line up when listed together.
  api_key_unused: ({ created }: Values<'created'>) => `Creata: ${created} · Non ancora usata`,
  api_key_rename: 'Rinomina',
  // Carries the key's name, unlike the plain api_key_rename, so that several rename controls can
  // be told apart. The colon lets any name follow without an article or agreement.
  api_key_rename_one: ({ name }: Values<'name'>) => `Rinomina: ${name}`,
  api_key_name_label: 'Nome',
  api_key_name_save: 'Salva',
  api_key_revoke: 'Revoca',
  // The quotation marks show where the name begins and ends, which helps because names can be
  // changed freely and may contain spaces: a key called test server gives "Vuoi revocare "test
  // server"?". Revoking cannot be undone, as api_key_revoke_warning says, so the name must belong
  // to the very key about to be revoked.
  api_key_revoke_question: ({ name }: Values<'name'>) => `Vuoi revocare "${name}"?`,
  api_key_revoke_warning: 'I programmi che usano questa chiave smetteranno subito di funzionare. Non si può annullare.',
  // Uses the id rather than a name, and matches the label from api_key_name: id 7 is announced as
  // "La chiave 7 è pronta". It goes with api_key_new_guide, which tells people to copy the key now
  // because it is shown only this once.
  api_key_new: ({ id }: Values<'id'>) => `La chiave ${id} è pronta`,
  api_key_new_guide:
    'Copiala ora e conservala in un posto sicuro. La mostriamo solo questa volta, e chi la possiede può usare il tuo account.',
  api_key_secret: 'Chiave API',
  api_key_saved: 'Ho salvato questa chiave',
  api_proceed_verify:
    'Con una chiave API, i tuoi programmi possono usare il tuo account. Per questo dobbiamo prima sapere chi sei.',
  api_proceed_ready: 'Con una chiave API, i tuoi programmi possono usare il tuo account.',
  app_authorization_remove_app_successfully: "L'app non può più accedere al tuo account.",
  app_authorization_access: 'App che possono usare il tuo account',
  app_authorization_none: 'Nessuna app ha accesso al tuo account. Le chiavi API hanno una pagina a parte.',
  app_authorization_remove: 'Rimuovi',
  // "Per" stays the same before any name, while "di" or "a" would often call for an article that
  // depends on the app. The value should be the app's display name, as in app_authorize_title, so
  // that people recognise what they allowed.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `Vuoi rimuovere l'accesso per ${app}?`,
  app_authorization_remove_warning: "L'app non potrà più usare il tuo account. Per ricollegarla, riparti dall'app.",
  // The name opens the sentence and is the subject of a singular verb, so it has to be one app's
  // name and not a list. The consent it asks for lasts until the app is removed in the settings,
  // as app_authorize_text explains.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} vuole usare il tuo account`,
  app_authorize_text:
    "Se lo consenti, l'app può usare il tuo account finché non la rimuovi nelle impostazioni. Consenti solo app di cui ti fidi.",
  app_authorize_site: "Sito dell'app",
  app_authorize_user: 'Il tuo account lì',
  app_authorize_back: 'Poi ti portiamo a',
  app_authorize_allow: 'Consenti',
  app_authorize_refuse: 'Non consentire',
  app_authorize_incomplete: "Questo link è incompleto. Torna all'app e ricomincia da lì.",

  // Terms and policies
  cano_title_root_terms_of_service: 'Termini di servizio',
  cano_title_root_privacy_policy: 'Informativa sulla privacy',
  cano_title_root_trading_policy: 'Regole degli scambi P2P',
  cano_title_root_api_terms_of_service: "Termini dell'API",
  cano_title_root_aml: 'Antiriciclaggio',
  // The parameter has the same name as the key but is only the value passed in: "2.1" gives
  // "Versione 2.1". The word is added here, so the value should not bring its own prefix.
  version: ({ version }: Values<'version'>) => `Versione ${version}`,
  // Starts in lower case, so it reads as a continuation of other text rather than as a sentence.
  // The colon again spares the date an article: "1 gennaio" gives "decorrenza: 1 gennaio".
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `decorrenza: ${effectiveDate}`,
  // The country follows a colon because Italian prepositions change with the name, as in "in
  // Italia", "negli Stati Uniti" and "a Malta". Any country name can therefore be passed as it is.
  site_country_policy_title: ({ country }: Values<'country'>) => `Scambi in questo paese: ${country}`,
  site_country_policy_agree: 'Accetta',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      Ti portiamo alla pagina delle recensioni. Se non succede nulla,{' '}
      <Translator type="link" props={linkProps}>
        aprila ora
      </Translator>
      .
    </Translator>
  ),
  sell_order_verified: 'Il tuo ordine di vendita è stato confermato.',
};
