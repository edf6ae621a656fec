/*
 * Gives the Spanish wording for verifying a person: phone number, identity documents, handwritten
 * notes and videos, face checks, bank account, and the levels these lead to. Callers choose an
 * entry by the state they are in and pass ready-made values, so the order of the steps and the
 * result of each check are decided outside. Strings and template functions cover most labels and
 * messages; markup functions are used where a code or number must stand out, or where a list or
 * link is needed. Several entries describe the same step in different settings, so their facts,
 * such as times, limits and who sees the documents, have to agree.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * Some messages end in a colon and expect the caller to place something after them, such as a
 * time, a wallet or a support reference. Those values are not placeholders, so the text alone
 * looks incomplete; adding a period or moving the colon would break the joined sentence.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>Tu foto debe cumplir estas condiciones:</P>
      <Ul>
        <Li>No está editada.</Li>
        <Li>Se ve nítida, no borrosa.</Li>
        <Li>Muestra las cuatro esquinas del documento original, no de una copia.</Li>
        <Li>El brazo que sostiene el papel se ve claramente.</Li>
        <Li>Las palabras del papel están escritas a mano.</Li>
      </Ul>
      <P>No podemos aceptar una foto que no las cumpla todas.</P>
    </>
  ),
  // docType is inserted after a colon, in the middle of a line, so a lowercase noun phrase fits
  // best.
  note_before_upload: ({ docType }: Values<'docType'>) => `Antes de subir: ${docType}`,
  // Asks for two photos, front and back, although the key speaks only of the front. The explicit
  // space after the first comma is needed because the next bold name starts on a new source line,
  // and JSX would otherwise join them.
  verify_front_voter_id_instruction: () => (
    <VText>
      Toma una foto del frente y otra del reverso de tu <VText bold>credencial de elector</VText>,{' '}
      <VText bold>tarjeta Aadhaar</VText>, <VText bold>pasaporte</VText> o <VText bold>licencia de conducir</VText>.
    </VText>
  ),
  // Combines the instruction with the sentence to be spoken, which stands in quotation marks. The
  // date, email and code are all part of what the user says, so they must be the values the
  // recording will be compared with. The final period and closing quotation mark stand on their
  // own source line, but JSX trims the break and they follow the code directly.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Sostén tu documento de identidad o pasaporte junto a tu cara, graba un video y di: "Hoy es {current_date}. Quiero
      comprar criptomonedas en {siteName()} con el correo {your_email}. Mi código es{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ."
    </VText>
  ),
  // Contains only the spoken sentence, without the instruction or quotation marks, so it can be
  // shown as something to read aloud. Its words match the quoted part of
  // verify_man_hold_id_video_instruction; if one is reworded and the other is not, users are told
  // to say two different things.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Hoy es {current_date}. Quiero comprar criptomonedas en {siteName()} con el correo {your_email}. Mi código es{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      .
    </VText>
  ),
  // Spells out the exact note to write by hand: email, date and code, in that order, with one
  // space between them and single quotation marks around the whole. The user copies it literally,
  // so the date should be in the format that is expected on the paper. Being a template string, it
  // cannot highlight the code the way the video texts do.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `Pon tu documento de identidad sobre una hoja de papel en la que hayas escrito '${your_email} ${current_date} ${random_instruction}'.`,
  // Shows the code in bold with the success colour, the same look as in the video instructions, so
  // the user recognises it from one step to the next. The placeholder is randomInstruction here
  // but random_instruction in the texts above, so one values object does not serve both groups.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Tu código para verificar estos documentos es{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      .
    </VText>
  ),
  // An explicit space follows the highlighted code because more words come after it. The entry
  // above needs none, as only a period follows there, and a space would separate it from the code.
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Di el código{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      en tu video.
    </VText>
  ),
  // Ends in a colon without a value, so the caller has to render the remaining time straight after
  // it. The last part is written as a string expression to keep its leading space: as ordinary JSX
  // text after a line break the space would be trimmed, and the dot would touch the code.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        Tu código{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · Tiempo restante:'}
    </VText>
  ),
  // The inner element repeats the type of the outer one, so the bold part is given the same text
  // style as the rest of the sentence; change both together. The word "minutos" is fixed, so pass
  // only the number: 10 gives "unos 10 minutos".
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      Solemos revisar los documentos en unos{' '}
      <VText bold type="l2">
        {minutes} minutos
      </VText>
    </VText>
  ),
  // The click handler is added to the type by hand, since it is a function to run and not
  // something to display. The link has no address of its own, so it relies on onClick to show the
  // limits. quota needs its currency, while the text already says that the limit is daily.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      Ya puedes comprar y vender criptos con un límite diario de {quota}.{' '}
      <ExternalLink onClick={onClick}>(Ver límites)</ExternalLink>
    </VText>
  ),
  // The direction matters: the user sends the message from userPhoneNumber to
  // messengerPhoneNumber. Swapping them would ask people to write to themselves. The message is
  // shown for copying, so it must be passed exactly as it is expected to arrive, without added
  // punctuation.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      Para verificar tu número, envía el mensaje <VText bold>{message}</VText> desde el{' '}
      <VText bold>{userPhoneNumber}</VText> al <VText bold>{messengerPhoneNumber}</VText> por {messengerApp}.
    </VText>
  ),
  // coin_amount carries both figure and coin, because the sentence names no coin separately. The
  // sender closes the sentence and is followed directly by a period.
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `Verifica ${phone_number} para recibir ${coin_amount} de ${sender}.`,

  // Shared by several of these pages
  sure_phone_request_support_notice: '¿Todavía no llega el código? Presiona "Pedir ayuda a soporte".',
  // The size limits are bare numbers, as " MB" is written in the text, and extensions is one
  // ready-made list. With "JPG, PNG, MP4", 10 and 50 the last part reads "Formatos: JPG, PNG, MP4.
  // Imágenes de hasta 10 MB, videos de hasta 50 MB." The limits are only displayed here, so they
  // must be the same ones the upload checks.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      Sube uno de estos documentos:
      <Ul>
        <Li>Una carta de tu banco que confirme tu cuenta u otra constancia de la cuenta</Li>
        <Li>
          Una grabación de pantalla de tu perfil en la app de tu banco, donde se vean tu nombre, tu número de documento
          y tu teléfono
        </Li>
      </Ul>
      Formatos: {extensions}. Imágenes de hasta {uploadImageSizeLimitInMB} MB, videos de hasta{' '}
      {uploadVideoSizeLimitInMB} MB.
    </VText>
  ),
  // Here the unit belongs to the value, unlike in bank_proof_description: pass "10 MB", not 10.
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `Hasta ${max_size} por archivo`,
  // Names a level still to be reached, so it takes the target and not the current level;
  // kyc_at_level is the one for the current level.
  kyc_level: ({ level }: Values<'level'>) => `Verificar para llegar al nivel ${level}`,
  ekyc_identity_verification: 'Verifica tu identidad',
  // States what a single verification leads to, so the value depends on the item it stands next to
  // and not on the user's present level.
  kyc_gives_level: ({ level }: Values<'level'>) => `Te da el nivel ${level}`,
  // The bare name of a level, with no claim about whether it has been reached.
  level_name: ({ level }: Values<'level'>) => `Nivel ${level}`,
  verify_now_button: 'Verificar ahora',

  // Your phone number
  addPhone: 'Agrega tu número de teléfono',
  needAddPhone: 'Tu cuenta todavía no tiene un número de teléfono.',
  phone_verification_transaction_purpose:
    'Te enviaremos un código por SMS. Los demás usuarios solo ven que tu número está verificado.',
  sure_phone_resend: 'Enviar otro código',
  verify_phone: 'Verifica tu número de teléfono',
  verify_phone_now: 'Verificar número de teléfono',
  verify_now_to_proceed_with_transaction: 'Toma un minuto. Lo necesitas para retiros y operaciones.',
  phone_field: 'Número de teléfono',
  phone_number_missing: 'Escribe tu número de teléfono.',
  phone_code_request: 'Enviarme un código por SMS',
  // For a code sent as a text message. The number follows "al", so it should start with its digits
  // or plus sign and bring no article.
  phone_code_texted: ({ number }: Values<'number'>) => `Enviamos un código por SMS al ${number}.`,
  // For a code given by phone call. It is in the present tense because the call is still under
  // way, so it suits the moment right after the request rather than a later return to the page.
  phone_code_called: ({ number }: Values<'number'>) => `Estamos llamando al ${number} para darte un código.`,
  phone_code_incomplete: 'Escribe los 6 dígitos del código.',
  phone_code_check: 'Verificar número',
  phone_use_other_number: 'Usar otro número',
  phone_support_request: 'Pedir ayuda a soporte',
  phone_support_requested: 'Avisamos a nuestro equipo de soporte. Te escribirán por correo.',
  phoneRequestRemoval: 'Quita tu número de teléfono',
  // Names no channel, which makes it usable when the user comes back to a code that is still
  // awaited. The number should be the one the code went to, not one typed since, or the user looks
  // for the code on the wrong phone.
  phone_code_awaited: ({ number }: Values<'number'>) => `Escribe el código que enviamos al ${number}.`,
  phone_remove: 'Quitar',
  phone_remove_consequence:
    'No puedes operar ni retirar hasta que verifiques otro número. Después pasan otras 24 horas antes de que puedas retirar o enviar dinero o criptos.',
  phone_remove_needs_authenticator:
    'Para quitar tu número, necesitamos un código de tu app de autenticación. Activa primero la app en tus ajustes.',
  phone_authenticator_settings: 'Activar la app de autenticación',
  phone_authenticator_code: 'Código de tu app de autenticación',
  phone_wrong_authenticator_code: 'Este código no es correcto. Escribe el más reciente de tu app de autenticación.',
  phone_removed: 'Tu número de teléfono se quitó.',

  // What stands at the top of pages
  access_limited: 'Algunas funciones están desactivadas en tu cuenta.',
  you_need: 'Para volver a usar todo:',
  verify_now: 'Verifica tu identidad',
  account_coin_transfer_temporarily_disabled:
    'Para protegerte, por ahora no puedes retirar ni enviar dinero ni criptos. Si un comprador ya te pagó, sí puedes entregarle sus criptos. Podrás retirar y enviar otra vez desde:',
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) =>
    `Tu ${service} espera aprobación. Hora de aprobación:`,
  // The device name comes after a colon and before the final period. new_device_unknown is a
  // lowercase phrase that fits this slot, so a missing name need not leave it empty; undefined
  // would be printed as the word "undefined".
  new_device_signed_in: ({ device }: Values<'device'>) => `Tu cuenta se abrió en un dispositivo nuevo: ${device}.`,
  new_device_unknown: 'un dispositivo desconocido',
  new_device_check: '¿No fuiste tú? Revisa tus dispositivos',
  verify_phone_alert_message_0: 'Verifica tu número de teléfono para operar y enviar criptos.',
  verify_phone_alert_message_1:
    'Para operar y enviar criptos necesitas un número verificado. Basta un mensaje de texto para verificarlo.',
  verify_phone_alert_message_2: 'Protege tu cuenta: verifica tu número de teléfono.',
  verify_phone_alert_message_3: 'No puedes operar con otras personas hasta verificar tu número de teléfono.',
  verify_document_alert_message_0: 'Verifica tu identidad para operar con otras personas.',
  verify_document_alert_message_1:
    'Para operar con otras personas, verifica tu identidad. Necesitas tu documento y unos minutos.',
  verify_document_alert_message_2: 'Los usuarios confían en quienes tienen la identidad verificada. Verifica la tuya.',
  verify_document_alert_message_3: '¿Tienes a mano tu documento de identidad? Verifica tu identidad ahora.',
  verify_document_now: 'Verificar identidad',

  // Documents
  verify_document: 'Verifica tu documento',
  verify_document_description:
    'Ten listo tu documento de identidad, pasaporte o licencia de conducir. Toma unos 3 minutos, y solo lo ven las personas que revisan tus documentos.',
  verify_face_description: 'Ahora muestra tu rostro. Toma menos de un minuto.',
  document_rejected: 'No pudimos aceptar tus documentos',
  kyc_rejected_description:
    'No podemos recibir documentos nuevos de tu parte. Si crees que es un error, nuestro equipo de soporte lo revisará otra vez contigo.',
  rejected: 'Rechazado',
  rejected_reason: 'Motivo',
  portrait_photo: 'Foto de tu rostro',
  // The step number is passed in because the list of steps is not the same for everyone. With a
  // PAN card step the order might be country 1, PAN card 2, document type 3; without it the
  // document type moves up to 2. A number fixed in the text would leave a gap.
  select_country_step: ({ number }: Values<'number'>) => `Paso ${number}: País de tu documento`,
  // Applies only where a PAN card is asked for, which document_pan_why ties to India. When this
  // step is left out, the numbers of the later ones have to close up.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `Paso ${number}: Tu tarjeta PAN`,
  // Choosing the kind of document comes before photographing it, so this number should be lower
  // than the one given to upload_id_image_step.
  select_id_type_step: ({ number }: Values<'number'>) => `Paso ${number}: Tipo de documento`,
  // About the photo of the document itself. The photo of the face has its own label,
  // upload_face_image_step, with the same placeholder; if both appear in one flow, they need
  // different numbers.
  upload_id_image_step: ({ number }: Values<'number'>) => `Paso ${number}: Foto de tu documento`,
  // For the details typed by the user, which document_about_you_why asks to be written exactly as
  // on the document.
  enter_personal_info_step: ({ number }: Values<'number'>) => `Paso ${number}: Tus datos`,
  // Labels the live check in front of a camera, as opposed to uploading a photo of the face. The
  // wording "Tu rostro" is short enough to fit either, so the key decides which step is meant.
  liveness_detection_step: ({ number }: Values<'number'>) => `Paso ${number}: Tu rostro`,
  // Needed only when the identity document does not show a date of birth, as document_dob_why
  // explains. Whether it appears can depend on the document chosen earlier, so the total number of
  // steps may not be known at the start.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `Paso ${number}: Tu fecha de nacimiento`,
  select_country_document: '¿De qué país es tu documento de identidad?',
  select_document_type: 'El documento que tienes contigo',
  choose_upload_id_method: '¿Cómo quieres agregar tu documento?',
  upload_image_from_device: 'Enviar una foto',
  id_photo: 'foto de tu documento',
  face_photo: 'foto de tu rostro',
  id_acceptable_criteria_1: 'Las cuatro esquinas están en la foto.',
  id_acceptable_criteria_2: 'Se puede leer cada palabra.',
  id_unacceptable_criteria_1: 'Sin copias, escaneos ni capturas de pantalla.',
  id_unacceptable_criteria_2: 'Sin dedos ni reflejos sobre el texto.',
  id_unacceptable_criteria_3: 'Sin documentos vencidos.',
  face_acceptable_criteria_1: 'Todo tu rostro está en la foto, con buena luz.',
  face_unacceptable_criteria_1: 'Sin gorras, mascarillas ni lentes de sol.',
  face_unacceptable_criteria_2: 'Sin filtros ni fotos editadas.',
  face_unacceptable_criteria_3: 'Sin foto de otra foto ni de un documento.',
  good_picture: 'Bien',
  id_blurred: 'Borroso',
  id_covered: 'Tapado',
  id_glare: 'Con reflejo',
  face_wearing_accessories: 'Rostro tapado',
  face_blurred: 'Borroso',
  face_id_captured: 'Foto de un documento',
  verify_id_header: 'Tu documento de identidad',
  verify_face_header: 'Foto de tu rostro',
  verify_pan_card_header: 'Tarjeta PAN',
  verify_liveness_detection_face_header: 'Verificación facial',
  verify_dob_proof_header: 'Prueba de tu fecha de nacimiento',
  verify_id_over_paper_header: 'Tu documento sobre una nota escrita a mano',
  verify_front_voter_id_header: 'Frente de tu documento',
  verify_back_voter_id_header: 'Reverso de tu documento',
  verify_man_hold_id_video_header: 'Video tuyo con tu documento',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: 'Verificar de otra forma',
  feedback_placeholder: '¿Qué salió mal? (opcional)',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `Paso ${number}: Foto de tu rostro`,
  document_country_why: 'Cada país tiene sus propios documentos, así que revisamos el tuyo según sus reglas.',
  document_kind_why: 'Elige uno que siga vigente y que tengas contigo.',
  document_pan_why: 'India pide tu tarjeta PAN cuando operas con criptos. Basta una foto: toma un minuto.',
  document_id_why:
    'Tu documento nos muestra que de verdad eres tú, y solo lo ven las personas que lo revisan. Basta una foto: toma un minuto.',
  document_face_why: 'La comparamos con la foto de tu documento, para que nadie más pueda usarlo. Toma unos segundos.',
  document_about_you_why: 'Escribe todo exactamente como está en tu documento. Toma un minuto.',
  document_dob_why:
    'Tu documento no muestra cuándo naciste. Agrega uno que lo muestre, como tu pasaporte o tu partida de nacimiento.',
  document_last_name: 'Apellidos',
  document_first_name: 'Nombres',
  document_date_of_birth: 'Fecha de nacimiento',
  nin_slip: 'Constancia NIN',
  documents_hand_in: 'Enviar a revisión',
  document_received: 'Recibimos tu documento.',
  documents_not_loaded: 'No pudimos cargar tus documentos. Revisa tu conexión e inténtalo de nuevo.',
  documents_to_next_level: 'Continuar al siguiente nivel',

  // Documents for level 2
  verify_voter_id_header: 'Los dos lados de tu documento',
  documents_asked_first: 'Una verificación de tu identidad y podrás seguir.',
  documents_once_more: 'Tu documento está aceptado. Una verificación más y podrás seguir.',
  document_paper_why:
    'Muestra que tu documento es real y que lo tienes hoy en tus manos, y solo lo ven las personas que lo revisan. Calcula unos 2 minutos.',
  document_paper_how:
    'Escribe estas palabras a mano en una hoja de papel. Pon tu documento encima y toma una sola foto de ambos.',
  document_voter_id_why: 'Basta una foto de cada lado: toma un minuto. Solo las ven las personas que las revisan.',
  document_video_why:
    'Muestra que nadie más usa tu documento, y solo lo ven las personas que lo revisan. Bastan unos segundos.',
  document_new_code: 'Pedir un código nuevo',

  // Photos and videos of documents, before they are sent
  document_take_image: 'Tomar una foto',
  document_retake_image: 'Tomar otra foto',
  document_choose_image: 'Elegir una foto',
  document_choose_other_image: 'Elegir otra foto',
  document_take_video: 'Grabar un video',
  document_retake_video: 'Grabar otro video',
  document_choose_video: 'Elegir un video',
  document_choose_other_video: 'Elegir otro video',
  document_your_photo: 'Tu foto',
  document_your_video: 'Tu video',
  document_no_camera: 'No podemos usar tu cámara. Permítela en tus ajustes o elige una foto.',
  document_no_camera_video: 'No podemos usar tu cámara. Permítela en tus ajustes o elige un video.',
  document_too_dark: 'Esta foto se ve demasiado oscura para leerla. Tómala otra vez con mejor luz.',
  document_too_blurred: 'Esta foto se ve borrosa. Mantén quieto el teléfono y tómala otra vez.',
  document_too_small: 'Esta foto se ve demasiado pequeña para leerla. Acércate más o elige la foto original.',
  document_send_anyway: 'Usarla de todos modos',
  document_send_again: 'Enviar de nuevo',
  document_sending: 'Enviando',
  document_uploaded: 'Subido',

  // After the documents were handed in
  documents_checking: 'Estamos revisando tus documentos',
  documents_checking_leave: 'Puedes salir de esta página. La revisión continúa y te avisaremos.',
  documents_checking_go_on: 'En cuanto estén aceptados, podrás seguir aquí mismo.',
  documents_checking_next: 'Cuando todo esté aceptado, podrás operar con otras personas.',
  documents_checking_one_more: 'Para operar con otras personas, también tendrás que enviar más documentos.',
  documents_phone_missing: 'Verifica también tu número de teléfono: lo necesitas para operar con otras personas.',
  documents_accepted: 'Tus documentos están aceptados',
  documents_accepted_next: 'Ya puedes operar con otras personas.',
  documents_accepted_one_more: 'Una verificación más y podrás operar con otras personas.',
  documents_refused: 'Hay que enviar de nuevo algunos documentos',
  documents_refused_next: 'Solo necesitamos otra vez lo que aparece aquí. Todo lo demás sigue aceptado.',
  documents_send_again: 'Enviar de nuevo',
  documents_see_levels: 'Ver tus niveles',

  // A check of the face
  liveness_reason:
    'Mirar a la cámara nos muestra que de verdad eres tú. Toma unos 20 segundos, y solo lo ven las personas que revisan tus documentos.',
  liveness_start: 'Empezar la verificación facial',
  liveness_done_here: 'Eso es todo en este dispositivo',
  liveness_go_back: 'Vuelve al dispositivo donde empezaste. Puedes continuar allí.',
  id_show_to_camera: 'Mostrar tu documento a la cámara',
  id_waiting: 'Estamos revisando tu documento.',
  liveness_verification_waiting_message: 'Estamos revisando tu video.',
  liveness_verification_error_message:
    'La verificación no funcionó. Inténtalo de nuevo o envía esta referencia a nuestro equipo de soporte:',
  liveness_verification_not_supported_media:
    'Aquí no podemos usar una cámara. Continúa en otro navegador o en un teléfono con cámara.',
  scan_qr_code_or_copy_link_on_another_device: 'Escanea el código con tu teléfono o abre allí este enlace',
  ekyc_too_many_failed_message: 'No funcionó después de varios intentos. Puedes verificar de otra forma.',
  verify_level_2_documents_guide_1: 'Ten tu documento a la mano: el original, no una copia.',
  verify_level_2_documents_guide_2: 'Busca un lugar con buena luz y sin reflejos.',
  verify_level_2_documents_guide_3: 'Quítate gorras, mascarillas y lentes de sol.',
  verify_level_2_documents_guide_4: 'Calcula unos 3 minutos. No cierres la página mientras tanto.',
  verify_level_2_click_verification_button: 'Presiona el botón para tomar fotos de tu documento y de tu rostro.',
  sumsub_access_token_is_expired: 'Se acabó el tiempo. Empieza la verificación de nuevo.',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `Acepto que ${provider}, una empresa que revisa documentos para nosotros, reciba fotos de mi documento y de mi rostro.`,
  ekyc_provider_agreement_missed: 'Marca esta casilla para continuar.',
  // Gives the same facts as ekyc_provider_agreement, but as information instead of a consent in
  // the first person. Both must name the same provider and the same data, photos of the document
  // and of the face; if more is sent one day, the two texts have to change together.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider}, una empresa que revisa documentos para nosotros, recibe fotos de tu documento y de tu rostro.`,
  ekyc_take_photos: 'Tómate las fotos',
  ekyc_check_failed: 'La verificación no funcionó. Inténtalo una vez más, en un lugar con buena luz si puedes.',

  // The app's own camera
  ekyc_face_verification: 'Tu rostro',
  ekyc_result: 'Resultado',
  ekyc_step_not_support_on_current_version: 'Actualiza la app para este paso',
  ekyc_capture_side_description: 'Encuadra este lado en el marco:',
  ekyc_frontside_of_identity: 'Frente de tu documento',
  ekyc_backside_of_identity: 'Reverso de tu documento',
  ekyc_get_app: 'Descargar la app',
  ekyc_only_reviewers: 'Solo las personas que revisan tus documentos ven esto.',
  ekyc_choose_document: '¿Qué documento tienes contigo?',
  ekyc_choose_document_help: 'Usa el original: una copia o una captura de pantalla será rechazada.',
  ekyc_photo_page: 'La página con tu foto',
  ekyc_capture_help: 'Ponlo sobre una superficie oscura con buena luz y no tapes el texto con los dedos.',
  ekyc_check_photo: '¿Están las cuatro esquinas en la foto y puedes leer cada palabra?',
  ekyc_retake: 'Tomar otra vez',
  ekyc_use_photo: 'Usar foto',
  ekyc_change: 'Cambiar',
  ekyc_typed_help: 'Lo comparamos con tu documento. Toma un minuto.',
  ekyc_document_ready: 'Tu documento está listo',
  ekyc_hand_in: 'Enviar a revisión',
  ekyc_no_camera: 'No podemos usar tu cámara',
  ekyc_no_camera_help:
    'Permite que Vantorix use la cámara y cierra otras apps que la usen. Luego inténtalo de nuevo. También puedes verificar sin la cámara.',
  ekyc_open_settings: 'Abrir ajustes',
  ekyc_face_why: 'Esto muestra que el documento es tuyo. Toma unos 5 segundos y no tienes que presionar nada.',
  ekyc_face_by_hand:
    'Este dispositivo no puede encontrar tu rostro por sí solo. Revisa que llene el círculo y empieza: tomamos tres fotos en tres segundos.',
  ekyc_face_start: 'Tomar mis fotos',
  // Takes a real number instead of going through Values, because the strict comparison with 1
  // selects the singular. 1 gives "1 segundo", while 3 and 0 give "3 segundos" and "0 segundos".
  // The string "1" would fail the comparison and come out as "1 segundos". Fractions are printed
  // as they are, so a countdown should round first.
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => (seconds === 1 ? '1 segundo' : `${seconds} segundos`),
  ekyc_face_missing: 'Mira dentro del círculo',
  ekyc_face_not_alone: 'Solo tú debes estar en la imagen',
  ekyc_face_cut_off: 'Aléjate un poco',
  ekyc_face_found: 'No te muevas',
  ekyc_face_recording: 'Sigue mirando aquí',
  ekyc_face_outside: 'Pon tu rostro dentro del círculo',
  ekyc_face_ready: 'Tus fotos están listas',
  ekyc_face_too_dark: 'Está muy oscuro para ver bien tu rostro. Enciende una luz o mira hacia una ventana.',
  ekyc_face_not_sent: 'Tus fotos no se han enviado',
  mde_cannot_process_file: 'No pudimos guardar esta foto. Revisa tu conexión e inténtalo de nuevo.',
  wrong_orientation: 'Sostén el teléfono en vertical.',
  vantorix_ekyc_not_supported:
    'La verificación se hace con la cámara de nuestra app. Abre Vantorix en tu teléfono para continuar.',
  vantorix_ekyc_only_support_newest_version: 'Actualiza la app para verificar tu identidad.',
  update: 'Actualizar la app',
  upgrade_mobile_app_message:
    'Esto funciona a partir de la versión más reciente de la app. La actualización toma un minuto.',

  // How far one is
  more_details: 'Detalles',
  learn_more: 'Más información',
  kyc_verified_level_at: 'Nivel alcanzado:',
  kyc_market_quota_title: 'Crear anuncios',
  kyc_market_quota_desc1: 'Montos más altos:',
  and: 'y',
  kyc_market_quota_desc2: '(otros niveles: montos más bajos o ninguno)',
  kyc_levels_open: 'Lo que puedes hacer',
  kyc_level_0_opens: 'Recibir criptos',
  kyc_level_1_opens: 'Depositar y retirar',
  kyc_level_1b_opens: 'Lo mismo. Una verificación más y podrás operar con otras personas',
  kyc_level_2_opens: 'Operar con otras personas',
  kyc_buying_limits: 'Compra de criptos a otras personas',
  // The amount is a daily limit and needs its currency. When there is no limit, kyc_no_limit is
  // the text to use: null in this template would print "Hasta null al día".
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `Hasta ${amount} al día`,
  // The named level is included: with 1, the text covers users at level 1 as well as those above
  // it. Pass the lowest level that qualifies.
  kyc_levels_from: ({ level }: Values<'level'>) => `Nivel ${level} o superior`,
  kyc_no_limit: 'Sin límite diario',
  // Takes the level already reached. While documents are still being checked, the level they would
  // lead to does not belong here.
  kyc_at_level: ({ level }: Values<'level'>) => `Estás en el nivel ${level}`,
  // Both numbers should be counted over the same list of items, so done never exceeds all. With
  // two of three items finished it reads "2 de 3 listos". The text stays grammatical at 0, so no
  // separate wording for the start is needed.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `${done} de ${all} listos`,
  kyc_item_phone: 'Número de teléfono',
  kyc_item_documents: 'Tu documento de identidad',
  kyc_item_full_documents: 'Tu documento sobre una nota escrita a mano',
  kyc_item_bank: 'Cuenta bancaria',
  kyc_item_long_time_trader: 'Usuario de larga trayectoria',
  kyc_item_peers: 'Con la confianza de otros',
  kyc_next_phone: 'Lo siguiente es tu número de teléfono. Lo necesitas para depositar y retirar dinero.',
  kyc_next_phone_coins:
    'Lo siguiente es tu número de teléfono. Lo necesitas para retirar criptos y operar con otras personas.',
  kyc_next_basic_documents:
    'Lo siguiente es tu documento de identidad, en dos pasos. Necesitas los dos para operar con otras personas.',
  kyc_next_documents: 'Lo siguiente es tu documento de identidad. Lo necesitas para operar con otras personas.',
  kyc_next_full_documents:
    'Lo siguiente es una verificación más de tu documento. La necesitas para operar con otras personas.',
  kyc_next_bank: 'Lo siguiente es tu cuenta bancaria. Así los demás usuarios ven que está verificada.',
  kyc_refused: 'No pudimos aceptar tus documentos. Mira qué hay que cambiar y envíalos de nuevo.',
  kyc_refused_bank: 'No pudimos verificar tu cuenta bancaria. Mira el motivo e inténtalo de nuevo.',
  kyc_in_review: 'Estamos revisando lo que enviaste. Puedes salir de esta página: verás el resultado aquí.',
  kyc_done_for_now: 'Eso es todo por ahora. Si quedan más niveles, llegan a medida que operas.',
  kyc_verify_bank: 'Verifica tu cuenta bancaria',
  kyc_time_phone: 'Alrededor de un minuto. Te enviaremos un código por SMS.',
  kyc_time_documents: 'Unos 3 minutos. Ten listo tu documento de identidad o pasaporte.',
  kyc_time_documents_india: 'Unos 4 minutos. Ten listos tu tarjeta PAN y tu documento de identidad o pasaporte.',
  kyc_time_full_documents: 'Unos 3 minutos. Ten listos tu documento, un bolígrafo y papel.',
  kyc_time_bank: 'Alrededor de un minuto. Ten listo tu número de cuenta.',
  kyc_time_bank_proof: 'Unos 3 minutos. Ten listos tu número de cuenta y una prueba de que la cuenta es tuya.',
  kyc_privacy: 'Solo los ven las personas que revisan tus documentos.',
  kyc_questions: 'Preguntas sobre la verificación',
  kyc_rating_open: 'Cuéntanos cómo te fue',
  kyc_rating_title: '¿Cómo te fue al verificar tu identidad?',
  // The scale of five is fixed in the text, so score should run from 1 to 5; a control with
  // another number of stars would need this entry changed as well. "estrellas" belongs to the five
  // and not to the score, which is why "1 de 5 estrellas" needs no singular form.
  kyc_rating_score: ({ score }: Values<'score'>) => `${score} de 5 estrellas`,
  kyc_rating_comment: '¿Qué deberíamos mejorar? (opcional)',
  kyc_rating_send: 'Enviar',
  kyc_rating_thanks: 'Gracias. Nos ayudará a hacerlo más fácil.',
  kyc_rating_not_sent: 'No pudimos enviarlo. Revisa tu conexión e inténtalo de nuevo.',

  // Your bank account
  bank_not_verifiable_explanation_1: 'Tus documentos están aceptados por ahora. Todavía los estamos revisando.',
  bank_not_verifiable_explanation_2: 'Cuando terminemos, podrás verificar tu cuenta bancaria aquí.',
  bank_proof: 'Prueba de que la cuenta es tuya',
  bank_verification_mismatched_warn: 'El nombre de esta cuenta no es el de tu documento. Usa una cuenta a tu nombre.',
  bank_verification_mismatched_warns: 'Los nombres siguen sin coincidir. Te queda un intento.',
  bank_verification_over_mismatched:
    'Los nombres no coincidieron. Contacta a nuestro equipo de soporte para verificar tu cuenta bancaria.',
  bank_verification_intro:
    'Tiene que ser una cuenta a tu nombre. Solo revisamos el nombre: no se descuenta nada de ella.',
  // Shows the name from the user's accepted document, so it can be compared with the name on the
  // bank account. Passing the account holder's name instead would hide the very difference that
  // bank_name_differs and the mismatch messages are about.
  bank_name_on_id: ({ name }: Values<'name'>) => `En tu documento: ${name}`,
  bank_name_differs:
    'Este no es el nombre de tu documento. Después de varios intentos fallidos, solo nuestro equipo de soporte puede verificar tu cuenta.',
  bank_proof_remove: 'Quitar este archivo',
  bank_documents_first:
    'El nombre de la cuenta tiene que coincidir con tu documento. Podrás agregar la cuenta aquí cuando tu documento esté verificado.',
  bank_verifying: 'Estamos revisando tu cuenta',
  bank_verifying_next: 'Puedes salir de esta página, la revisión continúa.',
  bank_verified: 'Tu cuenta bancaria está verificada',
  bank_verified_next: 'Ahora los demás usuarios ven que tienes una cuenta bancaria a tu nombre.',
  bank_refused: 'No pudimos verificar tu cuenta bancaria',

  // Sharing the result with another wallet
  share_kyc_title: 'Comparte tu resultado',
  share_kyc_result: 'Aceptar y compartir',
  share_kyc_result_term_1:
    'Tu app de cartera pregunta si tu identidad está verificada. Le decimos sí o no, nunca le damos tus documentos.',
  share_phone_status_term:
    'Tu app de cartera pregunta si tu número de teléfono está verificado. Le decimos sí o no, nunca le damos el número.',
  share_kyc_wallet: 'La respuesta va a esta cartera:',
  share_kyc_later: 'Ahora no',
  share_kyc_done: 'Listo. Tu app de cartera recibe la respuesta en cuanto la tengamos.',
  share_kyc_result_error: 'No pudimos compartir tu resultado. Revisa tu conexión e inténtalo de nuevo.',
};
