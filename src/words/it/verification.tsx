/*
 * Holds the Italian wording for proving who one is: phone number, identity documents, face check,
 * account levels, bank account and sharing the result. Fixed wording is a string, and wording with
 * gaps is a function returning a string or JSX, with values printed as they are passed. Many
 * messages depend on each other, because instructions repeat button labels, scripts to be read
 * aloud appear twice, and step titles get their number from the caller. The English table is
 * imported as a type, while siteName is a real import, called when a message is built.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * Some entries quote others, so search for the words before changing them. For example,
 * sure_phone_request_support_notice names the button whose label is phone_support_request; if only
 * one changes, users are told to press something that isn't there. That notice is in backticks
 * without a gap because its text contains both an apostrophe and double quotes, which would need
 * escaping in either ordinary kind of string.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>La foto deve rispettare queste condizioni:</P>
      <Ul>
        <Li>Non è stata modificata.</Li>
        <Li>È nitida, non sfocata.</Li>
        <Li>Mostra tutti e quattro gli angoli del documento vero, non di una copia.</Li>
        <Li>Il braccio che tiene il foglio si vede bene.</Li>
        <Li>Le parole sul foglio sono scritte a mano.</Li>
      </Ul>
      <P>Non possiamo accettare una foto che non le rispetta tutte.</P>
    </>
  ),
  // docType lands in the middle of a line, after a colon, so it should start in lower case. The
  // entries id_photo and face_photo are written that way and fit: "Prima di caricare: foto del tuo
  // documento".
  note_before_upload: ({ docType }: Values<'docType'>) => `Prima di caricare: ${docType}`,
  // Grammar decides the order of the documents. "Della tua" covers the three feminine nouns,
  // tessera, carta and patente, and the masculine passaporto needs its own "del tuo". A further
  // document has to join the group of its gender, or the article will be wrong. The explicit {' '}
  // at the line ends keeps words apart, since JSX removes spaces next to a line break.
  verify_front_voter_id_instruction: () => (
    <VText>
      Scatta una foto del fronte e una del retro della tua <VText bold>tessera elettorale</VText>,{' '}
      <VText bold>carta Aadhaar</VText>, <VText bold>patente</VText>&nbsp;o del tuo <VText bold>passaporto</VText>.
    </VText>
  ),
  // Tells the user what to do and then quotes what to say. The quotation opens after "di':" and
  // closes in the last line, where the full stop and quote mark follow the code without a space
  // because JSX drops the line break before them. The quoted words equal
  // man_hold_id_video_instruction and have to stay equal, or the user would see two different
  // scripts.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Tieni la carta d'identità o il passaporto accanto al viso, registra un video e di': "Data di oggi: {current_date}.
      Voglio comprare criptovalute su {siteName()} con l'indirizzo email {your_email}. Il mio codice è{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ."
    </VText>
  ),
  // The script alone, without the advice on holding the document and without quote marks. Date,
  // email address and code are spoken in that order, though the arguments are listed
  // alphabetically. siteName() is called inside the function, so the name is fetched when the
  // message is built and not once when the module loads.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Data di oggi: {current_date}. Voglio comprare criptovalute su {siteName()} con l'indirizzo email {your_email}. Il
      mio codice è{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      .
    </VText>
  ),
  // What stands between the quote marks is what the user copies by hand: email address, date,
  // code, with one space between them. Changing the order or adding punctuation changes what
  // people write on their paper. It takes Values and returns a plain string, so the code can't be
  // coloured here as it is in the video messages.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `Appoggia il tuo documento su un foglio su cui hai scritto "${your_email} ${current_date} ${random_instruction}".`,
  // The argument is randomInstruction in camel case, while the three messages above take
  // random_instruction. The two spellings aren't interchangeable, so check which one a message
  // expects before moving a call from one to the other.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Il tuo codice per la verifica di questi documenti è{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      .
    </VText>
  ),
  // The sentence goes on after the code, so a {' '} follows the closing tag; without it the code
  // would run into "nel". In the message above the code ends the sentence, and there the full stop
  // has to touch it, so no space is given.
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Di' il codice{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      nel tuo video.
    </VText>
  ),
  // Ends with a colon because the remaining time is meant to follow; it is not an argument and has
  // to be shown by the caller right after this text. The last piece is a string in braces so that
  // its leading space survives, as JSX would trim it at the start of a line. The outer bold covers
  // the label and the code, and the inner one adds the colour.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        Il tuo codice{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · Tempo rimasto:'}
    </VText>
  ),
  // The noun "minuti" is fixed in the plural, so this suits counts other than 1. Pass the bare
  // number, or a span such as "5-10", because the unit is already in the text. Outer and inner
  // text name the same type, so change both together to keep the line even.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      Di solito controlliamo i documenti in circa{' '}
      <VText bold type="l2">
        {minutes} minuti
      </VText>
    </VText>
  ),
  // Besides the text value it takes a callback, which is why its type joins Nodes with an onClick
  // field. The link has no address of its own: what opens when it is pressed is up to the caller.
  // quota is a limit per day and needs its currency, since none is added.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      Ora puoi comprare e vendere cripto con un limite giornaliero di {quota}.{' '}
      <ExternalLink onClick={onClick}>(Vedi i limiti)</ExternalLink>
    </VText>
  ),
  // Here the user sends the message, the reverse of phone_code_texted, where a code is sent to
  // them. The sentence gives the text, then the sending number, then the receiving one and last
  // the app. Mixing up the two numbers would still read well but tell people to write to
  // themselves.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      Per verificare il tuo numero, invia il messaggio <VText bold>{message}</VText>&nbsp;da{' '}
      <VText bold>{userPhoneNumber}</VText>&nbsp;a <VText bold>{messengerPhoneNumber}</VText>&nbsp;su {messengerApp}.
    </VText>
  ),
  // phone_number is the receiver's own number, which has to be verified before the gift arrives,
  // and sender is the person giving it. coin_amount needs its coin name: "Verifica" and the
  // number, then "per ricevere 5 USDT da" and the sender.
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `Verifica ${phone_number} per ricevere ${coin_amount} da ${sender}.`,

  // Shared by several of these pages
  sure_phone_request_support_notice: `Ancora nessun codice? Premi "Chiedi all'assistenza".`,
  // The unit MB is part of the text, so both size limits are bare numbers: 10 and 50 read
  // "Immagini fino a 10 MB, video fino a 50 MB". extensions is a ready-made list, already joined
  // with commas. The two list items are alternatives, as the opening line asks for one of them, so
  // a further item has to be enough proof by itself.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      Carica uno di questi documenti:
      <Ul>
        <Li>Una lettera della tua banca che conferma il tuo conto, o un'altra prova del conto</Li>
        <Li>
          Una registrazione dello schermo con il tuo profilo nell'app della banca, in cui si vedono nome, numero del
          documento e numero di telefono
        </Li>
      </Ul>
      Formati dei file: {extensions}. Immagini fino a {uploadImageSizeLimitInMB} MB, video fino a{' '}
      {uploadVideoSizeLimitInMB} MB.
    </VText>
  ),
  // Unlike in bank_proof_description, no unit is added, so max_size has to bring it: "10 MB" gives
  // "Fino a 10 MB per file".
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `Fino a ${max_size} per file`,
  // level is the goal, the level the user would reach by verifying, not the one they have now.
  // kyc_at_level is the message for the present level.
  kyc_level: ({ level }: Values<'level'>) => `Verifica per raggiungere il livello ${level}`,
  ekyc_identity_verification: 'Verifica la tua identità',
  // Says what a single check leads to, so it belongs next to that check. Like kyc_level, it takes
  // the level reached afterwards.
  kyc_gives_level: ({ level }: Values<'level'>) => `Ti porta al livello ${level}`,
  // Treat level as text and not as a whole number. The entries kyc_level_0_opens,
  // kyc_level_1_opens, kyc_level_1b_opens and kyc_level_2_opens show a step between 1 and 2, so
  // adding 1 to a level doesn't always give the next one.
  level_name: ({ level }: Values<'level'>) => `Livello ${level}`,
  verify_now_button: 'Verifica ora',

  // Your phone number
  addPhone: 'Aggiungi il tuo numero di telefono',
  needAddPhone: 'Il tuo account non ha ancora un numero di telefono.',
  phone_verification_transaction_purpose:
    'Ti inviamo un codice per SMS. Gli altri utenti vedono solo che il tuo numero è verificato.',
  sure_phone_resend: 'Invia un altro codice',
  verify_phone: 'Verifica il tuo numero di telefono',
  verify_phone_now: 'Verifica numero di telefono',
  verify_now_to_proceed_with_transaction: 'Ci vuole un minuto. Ti serve per prelievi e scambi.',
  phone_field: 'Numero di telefono',
  phone_number_missing: 'Inserisci il tuo numero di telefono.',
  phone_code_request: 'Inviami un codice per SMS',
  // For a code sent as a text message, in the past tense because it is already on its way. The
  // related hint phone_code_incomplete states a length of 6 digits, so a change in code length has
  // to reach that string as well.
  phone_code_texted: ({ number }: Values<'number'>) => `Abbiamo inviato un codice per SMS a ${number}.`,
  // For a code read out in a call, in the present tense because the phone is about to ring.
  // Choosing the wrong one of these two would leave people waiting for a text that doesn't come.
  phone_code_called: ({ number }: Values<'number'>) => `Stiamo chiamando ${number} per dirti un codice.`,
  phone_code_incomplete: 'Inserisci tutte le 6 cifre del codice.',
  phone_code_check: 'Verifica numero',
  phone_use_other_number: 'Usa un altro numero',
  phone_support_request: "Chiedi all'assistenza",
  phone_support_requested: "Abbiamo avvisato la nostra assistenza. Ti scriverà un'email.",
  phoneRequestRemoval: 'Rimuovi il tuo numero di telefono',
  // Asks for the code, where phone_code_texted reports that it was sent. It says "inviato", so it
  // fits a text message better than a call.
  phone_code_awaited: ({ number }: Values<'number'>) => `Inserisci il codice che abbiamo inviato a ${number}.`,
  phone_remove: 'Rimuovi',
  phone_remove_consequence:
    'Non puoi fare scambi né prelevare finché non verifichi un altro numero. Dopo, ci vogliono altre 24 ore prima che tu possa prelevare o inviare soldi o cripto.',
  phone_remove_needs_authenticator:
    "Per rimuovere il tuo numero, ci serve un codice della tua app di autenticazione. Prima attiva l'app nelle impostazioni.",
  phone_authenticator_settings: "Attiva l'app di autenticazione",
  phone_authenticator_code: 'Codice della tua app di autenticazione',
  phone_wrong_authenticator_code:
    'Questo codice non è giusto. Inserisci il più recente della tua app di autenticazione.',
  phone_removed: 'Il tuo numero di telefono è stato rimosso.',

  // What stands at the top of pages
  access_limited: 'Alcune funzioni sono disattivate per il tuo account.',
  you_need: 'Per usare di nuovo tutto:',
  verify_now: 'Verifica la tua identità',
  account_coin_transfer_temporarily_disabled:
    'Per proteggerti, per ora non puoi prelevare né inviare soldi o cripto. Se un acquirente ti ha pagato, puoi comunque consegnare le cripto a chi ha pagato. Potrai di nuovo prelevare e inviare da:',
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) =>
    `In attesa di approvazione: ${service}. Ora dell'approvazione:`,
  // device follows a colon and is closed with a full stop, so a bare name is enough. When the
  // device can't be named, new_device_unknown fits the gap: it starts in lower case and has its
  // own article, giving "nuovo dispositivo: un dispositivo sconosciuto."
  new_device_signed_in: ({ device }: Values<'device'>) =>
    `Il tuo account è stato aperto su un nuovo dispositivo: ${device}.`,
  new_device_unknown: 'un dispositivo sconosciuto',
  new_device_check: 'Non eri tu? Controlla i tuoi dispositivi',
  verify_phone_alert_message_0: 'Verifica il tuo numero di telefono per fare scambi e inviare cripto.',
  verify_phone_alert_message_1:
    'Per fare scambi e inviare cripto ti serve un numero di telefono verificato. Basta un SMS.',
  verify_phone_alert_message_2: 'Proteggi il tuo account: verifica il tuo numero di telefono.',
  verify_phone_alert_message_3: 'Non puoi fare scambi con altri finché il tuo numero di telefono non è verificato.',
  verify_document_alert_message_0: 'Verifica la tua identità per fare scambi con altre persone.',
  verify_document_alert_message_1:
    'Per fare scambi con altre persone, verifica la tua identità. Ti servono il tuo documento e qualche minuto.',
  verify_document_alert_message_2: "Gli utenti si fidano di chi ha l'identità verificata. Verifica la tua.",
  verify_document_alert_message_3: 'Hai il documento a portata di mano? Verifica ora la tua identità.',
  verify_document_now: 'Verifica identità',

  // Documents
  verify_document: 'Verifica il tuo documento',
  verify_document_description:
    "Tieni pronta la carta d'identità, il passaporto o la patente. Ci vogliono circa 3 minuti, e i tuoi documenti li vede solo chi li controlla.",
  verify_face_description: 'Ora mostra il tuo viso. Ci vuole meno di un minuto.',
  document_rejected: 'Non abbiamo potuto accettare i tuoi documenti',
  kyc_rejected_description:
    'Non possiamo ricevere altri documenti da te. Se pensi che sia un errore, la nostra assistenza ricontrollerà tutto con te.',
  rejected: 'Rifiutato',
  rejected_reason: 'Motivo',
  portrait_photo: 'Foto del tuo viso',
  // The step number comes from the caller because the list of steps varies: the PAN card is asked
  // for in India, and proof of the birth date when the document doesn't show it. Writing fixed
  // numbers into these titles would leave gaps or repeats for everyone who skips a step.
  select_country_step: ({ number }: Values<'number'>) => `Passo ${number}: Paese del tuo documento`,
  // An example of a step that shifts the others: if it comes second, the document type is step 3,
  // and without it the document type is step 2. The reason shown to users is in document_pan_why.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `Passo ${number}: La tua carta PAN`,
  // Asks for the kind of document, which has to be known before its photo can be judged. The
  // country comes from a separate step, because each country has its own documents, as
  // document_country_why tells the user.
  select_id_type_step: ({ number }: Values<'number'>) => `Passo ${number}: Tipo di documento`,
  upload_id_image_step: ({ number }: Values<'number'>) => `Passo ${number}: Foto del tuo documento`,
  enter_personal_info_step: ({ number }: Values<'number'>) => `Passo ${number}: I tuoi dati`,
  // The live check in front of the camera. Don't confuse it with upload_face_image_step further
  // down, which asks for a photo of the face and has a slightly different title.
  liveness_detection_step: ({ number }: Values<'number'>) => `Passo ${number}: Il tuo viso`,
  // Needed when the identity document lacks the date of birth; document_dob_why explains this and
  // suggests which papers show it.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `Passo ${number}: La tua data di nascita`,
  select_country_document: 'Di quale paese è il tuo documento?',
  select_document_type: 'Il documento che hai con te',
  choose_upload_id_method: 'Come vuoi aggiungere il tuo documento?',
  upload_image_from_device: 'Invia una foto',
  id_photo: 'foto del tuo documento',
  face_photo: 'foto del tuo viso',
  id_acceptable_criteria_1: 'Nella foto ci sono tutti e quattro gli angoli.',
  id_acceptable_criteria_2: 'Si legge ogni parola.',
  id_unacceptable_criteria_1: 'Niente copie, scansioni o schermate.',
  id_unacceptable_criteria_2: 'Niente dita o riflessi sul testo.',
  id_unacceptable_criteria_3: 'Niente documenti scaduti.',
  face_acceptable_criteria_1: 'Il tuo viso è tutto nella foto, con una buona luce.',
  face_unacceptable_criteria_1: 'Niente cappelli, mascherine o occhiali da sole.',
  face_unacceptable_criteria_2: 'Niente filtri o foto modificate.',
  face_unacceptable_criteria_3: 'Niente foto di una foto o di un documento.',
  good_picture: 'Va bene',
  id_blurred: 'Sfocato',
  id_covered: 'Coperto',
  id_glare: 'Con riflessi',
  face_wearing_accessories: 'Viso coperto',
  face_blurred: 'Sfocato',
  face_id_captured: 'Foto di un documento',
  verify_id_header: 'Il tuo documento',
  verify_face_header: 'Foto del tuo viso',
  verify_pan_card_header: 'Carta PAN',
  verify_liveness_detection_face_header: 'Controllo del viso',
  verify_dob_proof_header: 'Prova della tua data di nascita',
  verify_id_over_paper_header: 'Il tuo documento su un foglio scritto a mano',
  verify_front_voter_id_header: 'Fronte del tuo documento',
  verify_back_voter_id_header: 'Retro del tuo documento',
  verify_man_hold_id_video_header: 'Video di te con il documento',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: 'Verifica in un altro modo',
  feedback_placeholder: "Cos'è andato storto? (facoltativo)",

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `Passo ${number}: Foto del tuo viso`,
  document_country_why: 'Ogni paese ha i suoi documenti, quindi controlliamo il tuo secondo le regole del suo paese.',
  document_kind_why: 'Scegline uno ancora valido e che hai con te.',
  document_pan_why: "L'India richiede la carta PAN per gli scambi di cripto. Basta una foto: ci vuole un minuto.",
  document_id_why:
    'Ci dimostra che sei davvero tu, e lo vede solo chi lo controlla. Basta una foto: ci vuole un minuto.',
  document_face_why:
    'La confrontiamo con la foto sul tuo documento, così nessun altro può usarlo. Ci vogliono pochi secondi.',
  document_about_you_why: "Scrivi tutto esattamente com'è sul tuo documento. Ci vuole un minuto.",
  document_dob_why:
    'Il tuo documento non mostra la tua data di nascita. Aggiungine uno che la mostri, come il passaporto o il certificato di nascita.',
  document_last_name: 'Cognome',
  document_first_name: 'Nome e secondi nomi',
  document_date_of_birth: 'Data di nascita',
  nin_slip: 'Certificato NIN',
  documents_hand_in: 'Invia per il controllo',
  document_received: 'Abbiamo ricevuto il tuo documento.',
  documents_not_loaded: 'Non siamo riusciti a caricare i tuoi documenti. Controlla la connessione e riprova.',
  documents_to_next_level: 'Continua al livello successivo',

  // Documents for level 2
  verify_voter_id_header: 'I due lati del tuo documento',
  documents_asked_first: 'Un controllo della tua identità, e puoi proseguire.',
  documents_once_more: 'Il tuo documento è accettato. Ancora un controllo, e puoi continuare.',
  document_paper_why:
    'Dimostra che il tuo documento è vero e che oggi è nelle tue mani, e lo vede solo chi lo controlla. Calcola circa 2 minuti.',
  document_paper_how:
    'Scrivi a mano queste parole su un foglio. Appoggiaci sopra il tuo documento, e scatta una sola foto di entrambi.',
  document_voter_id_why: 'Basta una foto per lato: ci vuole un minuto. Le vede solo chi le controlla.',
  document_video_why:
    'Dimostra che nessun altro usa il tuo documento, e lo vede solo chi lo controlla. Bastano pochi secondi.',
  document_new_code: 'Ottieni un nuovo codice',

  // Photos and videos of documents, before they are sent
  document_take_image: 'Scatta una foto',
  document_retake_image: "Scatta un'altra foto",
  document_choose_image: 'Scegli una foto',
  document_choose_other_image: "Scegli un'altra foto",
  document_take_video: 'Registra un video',
  document_retake_video: 'Registra un altro video',
  document_choose_video: 'Scegli un video',
  document_choose_other_video: 'Scegli un altro video',
  document_your_photo: 'La tua foto',
  document_your_video: 'Il tuo video',
  document_no_camera: 'Non possiamo usare la fotocamera. Consentila nelle impostazioni, o scegli una foto.',
  document_no_camera_video: 'Non possiamo usare la fotocamera. Consentila nelle impostazioni, o scegli un video.',
  document_too_dark: 'Questa foto sembra troppo scura da leggere. Scattala di nuovo con più luce.',
  document_too_blurred: 'Questa foto sembra sfocata. Tieni fermo il telefono e scattala di nuovo.',
  document_too_small: 'Questa foto sembra troppo piccola da leggere. Avvicinati, o scegli la foto originale.',
  document_send_anyway: 'Usala lo stesso',
  document_send_again: 'Invia di nuovo',
  document_sending: 'Invio in corso',
  document_uploaded: 'Caricato',

  // After the documents were handed in
  documents_checking: 'Stiamo controllando i tuoi documenti',
  documents_checking_leave: 'Puoi uscire da questa pagina. Il controllo continua, e ti avviseremo.',
  documents_checking_go_on: 'Appena saranno accettati, puoi proseguire da qui.',
  documents_checking_next: 'Quando tutto sarà accettato, potrai fare scambi con altri.',
  documents_checking_one_more: 'Per fare scambi con altri dovrai inviare anche altri documenti.',
  documents_phone_missing: 'Verifica anche il tuo numero di telefono: ti serve per fare scambi con altri.',
  documents_accepted: 'I tuoi documenti sono accettati',
  documents_accepted_next: 'Ora puoi fare scambi con altri.',
  documents_accepted_one_more: 'Ancora un controllo, e puoi fare scambi con altri.',
  documents_refused: 'Alcuni documenti vanno inviati di nuovo',
  documents_refused_next: 'Serve di nuovo solo quello che elenchiamo qui. Tutto il resto rimane accettato.',
  documents_send_again: 'Invia di nuovo',
  documents_see_levels: 'Vedi i tuoi livelli',

  // A check of the face
  liveness_reason:
    'Uno sguardo alla fotocamera ci dimostra che sei davvero tu. Ci vogliono circa 20 secondi, e lo vede solo chi controlla i tuoi documenti.',
  liveness_start: 'Inizia il controllo del viso',
  liveness_done_here: 'Su questo dispositivo è tutto',
  liveness_go_back: 'Torna al dispositivo da cui hai iniziato. Puoi continuare lì.',
  id_show_to_camera: 'Inquadra il documento',
  id_waiting: 'Stiamo controllando il tuo documento.',
  liveness_verification_waiting_message: 'Stiamo controllando il tuo video.',
  liveness_verification_error_message:
    'Il controllo non ha funzionato. Riprova, o invia questo riferimento alla nostra assistenza:',
  liveness_verification_not_supported_media:
    'Qui non possiamo usare una fotocamera. Continua in un altro browser, o su un telefono con fotocamera.',
  scan_qr_code_or_copy_link_on_another_device: 'Scansiona il codice con il telefono, o apri lì questo link',
  ekyc_too_many_failed_message: 'Non ha funzionato dopo vari tentativi. Puoi verificare in un altro modo.',
  verify_level_2_documents_guide_1: 'Tieni con te il tuo documento: quello vero, non una copia.',
  verify_level_2_documents_guide_2: 'Trova un posto luminoso e senza riflessi.',
  verify_level_2_documents_guide_3: 'Togli cappelli, mascherine e occhiali da sole.',
  verify_level_2_documents_guide_4: 'Calcola circa 3 minuti. Nel frattempo non chiudere la pagina.',
  verify_level_2_click_verification_button: 'Premi il pulsante per fotografare il tuo documento e il tuo viso.',
  sumsub_access_token_is_expired: 'Il tempo è finito. Inizia di nuovo il controllo.',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `Accetto che ${provider}, un'azienda che controlla documenti per noi, riceva foto del mio documento e del mio viso.`,
  ekyc_provider_agreement_missed: 'Seleziona questa casella per continuare.',
  // States the same facts as ekyc_provider_agreement, but as information in the second person,
  // while that one is the user's own consent in the first person. Who receives the photos, and
  // which photos, should stay the same in both, or people would agree to something other than what
  // they are told. provider is followed by a comma and a description, so pass a bare name.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider}, un'azienda che controlla documenti per noi, riceve foto del tuo documento e del tuo viso.`,
  ekyc_take_photos: 'Scatta le tue foto',
  ekyc_check_failed: 'Il controllo non ha funzionato. Riprova ancora una volta, se puoi in un posto luminoso.',

  // The app's own camera
  ekyc_face_verification: 'Il tuo viso',
  ekyc_result: 'Esito',
  ekyc_step_not_support_on_current_version: "Aggiorna l'app per questo passo",
  ekyc_capture_side_description: 'Inquadra questo lato nella cornice:',
  ekyc_frontside_of_identity: 'Fronte del tuo documento',
  ekyc_backside_of_identity: 'Retro del tuo documento',
  ekyc_get_app: "Scarica l'app",
  ekyc_only_reviewers: 'Lo vede solo chi controlla i tuoi documenti.',
  ekyc_choose_document: 'Quale documento hai con te?',
  ekyc_choose_document_help: 'Usa quello vero: una copia o una schermata verrà rifiutata.',
  ekyc_photo_page: 'La pagina con la tua foto',
  ekyc_capture_help: 'Appoggialo su una superficie scura, con una buona luce, e tieni le dita lontane dal testo.',
  ekyc_check_photo: 'Nella foto ci sono tutti e quattro gli angoli, e riesci a leggere ogni parola?',
  ekyc_retake: 'Scatta di nuovo',
  ekyc_use_photo: 'Usa la foto',
  ekyc_change: 'Cambia',
  ekyc_typed_help: 'Lo confrontiamo con il tuo documento. Ci vuole un minuto.',
  ekyc_document_ready: 'Il tuo documento è pronto',
  ekyc_hand_in: 'Invia per la verifica',
  ekyc_no_camera: 'Non possiamo usare la fotocamera',
  ekyc_no_camera_help:
    'Consenti a Vantorix di usare la fotocamera, e chiudi le altre app che la usano. Poi riprova. Puoi anche verificare senza fotocamera.',
  ekyc_open_settings: 'Apri le impostazioni',
  ekyc_face_why: 'Dimostra che il documento è tuo. Ci vogliono circa 5 secondi, e non devi premere nulla.',
  ekyc_face_by_hand:
    'Questo dispositivo non riesce a trovare il tuo viso da solo. Controlla che riempia il cerchio, poi inizia: scattiamo tre foto in tre secondi.',
  ekyc_face_start: 'Scatta le mie foto',
  // Compares strictly with the number 1, so seconds has to be a real number, which is why it has
  // its own type instead of Values. 1 gives "1 secondo", 3 gives "3 secondi", and 0 takes the
  // plural too, as Italian requires. A text "1" would fail the comparison and get the plural.
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => (seconds === 1 ? '1 secondo' : `${seconds} secondi`),
  ekyc_face_missing: 'Guarda nel cerchio',
  ekyc_face_not_alone: "Nell'immagine devi esserci solo tu",
  ekyc_face_cut_off: "Allontanati un po'",
  ekyc_face_found: 'Non muoverti',
  ekyc_face_recording: 'Continua a guardare qui',
  ekyc_face_outside: 'Porta il viso nel cerchio',
  ekyc_face_ready: 'Le tue foto sono pronte',
  ekyc_face_too_dark: 'È troppo buio per vedere bene il tuo viso. Accendi una luce, o guarda verso una finestra.',
  ekyc_face_not_sent: 'Le tue foto non sono state inviate',
  mde_cannot_process_file: 'Non siamo riusciti a salvare questa foto. Controlla la connessione e riprova.',
  wrong_orientation: 'Tieni il telefono in verticale.',
  vantorix_ekyc_not_supported:
    'La verifica si fa con la fotocamera della nostra app. Per continuare, apri Vantorix sul telefono.',
  vantorix_ekyc_only_support_newest_version: "Aggiorna l'app per verificare la tua identità.",
  update: "Aggiorna l'app",
  upgrade_mobile_app_message: "Funziona a partire dall'ultima versione dell'app. L'aggiornamento richiede un minuto.",

  // How far one is
  more_details: 'Dettagli',
  learn_more: 'Scopri di più',
  kyc_verified_level_at: 'Raggiunto finora:',
  kyc_market_quota_title: 'Creare annunci',
  kyc_market_quota_desc1: 'Importi più alti:',
  and: 'e',
  kyc_market_quota_desc2: '(altri livelli: importi più bassi o nessuno)',
  kyc_levels_open: 'Cosa puoi fare',
  kyc_level_0_opens: 'Ricevere cripto',
  kyc_level_1_opens: 'Depositare e prelevare',
  kyc_level_1b_opens: 'Lo stesso. Ancora un controllo, e puoi fare scambi con altri',
  kyc_level_2_opens: 'Fare scambi con altri',
  kyc_buying_limits: 'Comprare cripto da altri',
  // A limit per day, with the currency included in amount. Where there is no limit, use
  // kyc_no_limit instead of passing a very large figure or a word, because "Fino a" needs a sum
  // after it.
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `Fino a ${amount} al giorno`,
  // Includes the level named: with 2, a user on level 2 is covered as well. Pass the lowest level
  // that qualifies, not the one below it.
  kyc_levels_from: ({ level }: Values<'level'>) => `Livello ${level} e superiori`,
  kyc_no_limit: 'Nessun limite giornaliero',
  // The level the user has now, in contrast to kyc_level and kyc_gives_level, which speak of one
  // still to be reached.
  kyc_at_level: ({ level }: Values<'level'>) => `Il tuo livello: ${level}`,
  // done counts finished items and all the total, so done shouldn't exceed all. The wording avoids
  // a noun and so needs no plural: "Fatto: 0 su 4", "Fatto: 1 su 4" and "Fatto: 4 su 4" all read
  // correctly.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `Fatto: ${done} su ${all}`,
  kyc_item_phone: 'Numero di telefono',
  kyc_item_documents: 'Il tuo documento',
  kyc_item_full_documents: 'Il tuo documento su un foglio scritto a mano',
  kyc_item_bank: 'Conto bancario',
  kyc_item_long_time_trader: 'Utente di lunga data',
  kyc_item_peers: 'Altri si fidano di te',
  kyc_next_phone: 'Ora tocca al tuo numero di telefono. Ti serve per depositare e prelevare soldi.',
  kyc_next_phone_coins: 'Ora tocca al tuo numero di telefono. Ti serve per prelevare cripto e fare scambi con altri.',
  kyc_next_basic_documents: 'Ora tocca al tuo documento, in due passi. Ti servono entrambi per fare scambi con altri.',
  kyc_next_documents: 'Ora tocca al tuo documento. Ti serve per fare scambi con altri.',
  kyc_next_full_documents: 'Ora manca un altro controllo del tuo documento. Ti serve per fare scambi con altri.',
  kyc_next_bank: 'Ora tocca al tuo conto bancario. Gli altri utenti vedranno che è stato controllato.',
  kyc_refused: 'Non abbiamo potuto accettare i tuoi documenti. Guarda cosa cambiare, poi inviali di nuovo.',
  kyc_refused_bank: 'Non abbiamo potuto verificare il tuo conto bancario. Guarda il motivo, poi riprova.',
  kyc_in_review: "Stiamo controllando quello che hai inviato. Puoi uscire da questa pagina: vedrai qui l'esito.",
  kyc_done_for_now: 'Per ora è tutto. Altri livelli arrivano man mano che fai scambi.',
  kyc_verify_bank: 'Verifica il tuo conto bancario',
  kyc_time_phone: 'Circa un minuto. Ti inviamo un codice per SMS.',
  kyc_time_documents: "Circa 3 minuti. Tieni pronta la carta d'identità o il passaporto.",
  kyc_time_documents_india: "Circa 4 minuti. Tieni pronta la carta PAN, e la carta d'identità o il passaporto.",
  kyc_time_full_documents: 'Circa 3 minuti. Tieni pronti il documento, una penna e un foglio.',
  kyc_time_bank: 'Circa un minuto. Tieni pronto il numero di conto.',
  kyc_time_bank_proof: 'Circa 3 minuti. Tieni pronti il numero di conto e una prova che il conto è tuo.',
  kyc_privacy: 'I tuoi documenti li vede solo chi li controlla.',
  kyc_questions: 'Domande sulla verifica',
  kyc_rating_open: "Raccontaci com'è andata",
  kyc_rating_title: "Com'è stato verificare la tua identità?",
  // The scale of 5 is written into the sentence and isn't an argument, so a rating with another
  // number of stars needs new wording here. A score of 4 reads "4 stelle su 5".
  kyc_rating_score: ({ score }: Values<'score'>) => `${score} stelle su 5`,
  kyc_rating_comment: 'Cosa dovremmo fare meglio? (facoltativo)',
  kyc_rating_send: 'Invia',
  kyc_rating_thanks: 'Grazie. Ci servirà per rendere tutto più semplice.',
  kyc_rating_not_sent: 'Non siamo riusciti a inviarlo. Controlla la connessione e riprova.',

  // Your bank account
  bank_not_verifiable_explanation_1: 'I tuoi documenti per ora sono accettati. Li stiamo ancora controllando.',
  bank_not_verifiable_explanation_2: 'Quando avremo finito, potrai verificare qui il tuo conto bancario.',
  bank_proof: 'Prova che il conto è tuo',
  bank_verification_mismatched_warn:
    "L'intestatario di questo conto non corrisponde al nome sul tuo documento. Usa un conto intestato a te.",
  bank_verification_mismatched_warns: 'I nomi non corrispondono ancora. Ti resta un tentativo.',
  bank_verification_over_mismatched:
    'I nomi non corrispondevano. Contatta la nostra assistenza per verificare il tuo conto bancario.',
  bank_verification_intro: 'Deve essere un conto intestato a te. Controlliamo solo il nome: non preleviamo nulla.',
  // Shows the name from the identity document, so users can compare it with the account holder's
  // name before they try. That matters because attempts are limited:
  // bank_verification_mismatched_warns announces the last one, and
  // bank_verification_over_mismatched sends people to support afterwards. It also needs a document
  // to exist, and bank_documents_first covers the time before one is verified.
  bank_name_on_id: ({ name }: Values<'name'>) => `Sul tuo documento: ${name}`,
  bank_name_differs:
    'Non è il nome sul tuo documento. Dopo alcuni tentativi sbagliati, solo la nostra assistenza può verificare il tuo conto.',
  bank_proof_remove: 'Rimuovi questo file',
  bank_documents_first:
    "L'intestatario del conto deve corrispondere al tuo documento. Puoi aggiungere qui il conto quando il documento sarà verificato.",
  bank_verifying: 'Stiamo controllando il tuo conto',
  bank_verifying_next: 'Puoi uscire da questa pagina, il controllo continua.',
  bank_verified: 'Il tuo conto bancario è verificato',
  bank_verified_next: 'Gli altri utenti ora vedono che hai un conto bancario intestato a te.',
  bank_refused: 'Non abbiamo potuto verificare il tuo conto bancario',

  // Sharing the result with another wallet
  share_kyc_title: "Condividi l'esito",
  share_kyc_result: 'Accetta e condividi',
  share_kyc_result_term_1:
    'La tua app wallet chiede se la tua identità è verificata. Le diciamo sì o no, mai i tuoi documenti.',
  share_phone_status_term:
    'La tua app wallet chiede se il tuo numero di telefono è verificato. Le diciamo sì o no, mai il numero.',
  share_kyc_wallet: 'La risposta va a questo wallet:',
  share_kyc_later: 'Non ora',
  share_kyc_done: "Fatto. La tua app wallet riceve la risposta appena l'abbiamo.",
  share_kyc_result_error: "Non siamo riusciti a condividere l'esito. Controlla la connessione e riprova.",
};
