/*
 * Supplies the French wording for identity, phone, document, face and bank checks as one object
 * typed against the English table. Fixed sentences are plain strings, and wording that needs a
 * value is a function the caller runs with named arguments. Functions taking Nodes return markup
 * elements, so an argument can itself be an element; functions taking Values build a plain string,
 * which also suits places that accept only text. Nothing here formats, counts or checks what it
 * receives: dates, amounts, units and step numbers must arrive ready to show. The object holds no
 * state, and the only outside call is siteName(), made when a video instruction is rendered.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * The type is derived from the English object through a type-only import, so the compiler compares
 * this table with that one while no English text is loaded at run time by this module. A key or
 * placeholder therefore has to be changed in both places together. Several entries end in a colon,
 * such as you_need or service_delayed_approval_message, because the page puts a list, time or link
 * right after them; rewording one into a closed sentence would leave that following piece hanging.
 * Markup entries are functions even without arguments, so their elements are created on each call
 * and not at import.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>Votre photo doit remplir ces conditions :</P>
      <Ul>
        <Li>Elle n'a pas été retouchée.</Li>
        <Li>Elle est nette, pas floue.</Li>
        <Li>Elle montre les quatre coins de la vraie pièce d'identité, pas d'une copie.</Li>
        <Li>Le bras qui tient la feuille est bien visible.</Li>
        <Li>Les mots sur la feuille sont écrits à la main.</Li>
      </Ul>
      <P>Nous ne pouvons pas accepter une photo qui ne les remplit pas toutes.</P>
    </>
  ),
  // The document label goes after a colon, so the sentence needs no article or gender agreement
  // with it. A docType of "Carte PAN" gives "Avant l'envoi : Carte PAN".
  note_before_upload: ({ docType }: Values<'docType'>) => `Avant l'envoi : ${docType}`,
  // Asks for both sides of the document, although the key speaks only of the front. The no-break
  // space before "ou" keeps that word on the same line as "passeport", while the ordinary space
  // after it still lets the line wrap before the last document name.
  verify_front_voter_id_instruction: () => (
    <VText>
      Prenez une photo du recto et une du verso de votre <VText bold>carte d'électeur</VText>,{' '}
      <VText bold>carte Aadhaar</VText>, <VText bold>passeport</VText>&nbsp;ou <VText bold>permis de conduire</VText>.
    </VText>
  ),
  // Gives the whole task: hold the document, film yourself, and say the quoted sentence. That
  // sentence is repeated without the quotes in man_hold_id_video_instruction, so a change to the
  // spoken words belongs in both, or the user reads two different scripts. JSX drops white space
  // that contains a line break, which is why each needed space at a line end is written as {' '}.
  // The same rule lets the full stop and closing quote sit directly against the code, although
  // they stand on their own line.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Tenez votre carte d'identité ou votre passeport à côté de votre visage, filmez-vous et dites : "Nous sommes le{' '}
      {current_date}. Je veux acheter des cryptomonnaies sur {siteName()} avec l'adresse e-mail {your_email}. Mon code
      est{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ."
    </VText>
  ),
  // Holds only the words to be spoken, without the filming directions or quotation marks of
  // verify_man_hold_id_video_instruction. The date is placed after "Nous sommes le", so it must be
  // passed in a form that reads on from there, such as "3 mai 2030", and not with its own article.
  // The code is the one part set in bold and in the success colour, which makes it stand out from
  // the fixed sentence.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Nous sommes le {current_date}. Je veux acheter des cryptomonnaies sur {siteName()} avec l'adresse e-mail{' '}
      {your_email}. Mon code est{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      .
    </VText>
  ),
  // Returns a string, unlike the two video instructions that take the same three names, so
  // elements cannot be passed: a template literal would print an object as "[object Object]". The
  // user copies what is between the guillemets by hand, in the order e-mail, date, code, with one
  // space between them. Changing that order or adding words changes what ends up on the paper.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `Posez votre pièce d'identité sur une feuille où vous avez écrit « ${your_email} ${current_date} ${random_instruction} ».`,
  // Presents the code as belonging to the documents being checked, with no instruction on how to
  // use it; notice_mention_verification_code adds that for videos. The argument is
  // randomInstruction here, while the longer instructions above call theirs random_instruction, so
  // an argument object built for one does not fit the other.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Votre code pour la vérification de ces documents est{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      .
    </VText>
  ),
  // The code stands in the middle of the sentence, so a space is needed on both sides of the
  // coloured element. Both are written as {' '} because they fall next to line breaks, where JSX
  // would otherwise join the code to "code" or "dans".
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Dites le code{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      dans votre vidéo.
    </VText>
  ),
  // The outer bold element covers both the label and the code, and the inner one adds the success
  // colour to the code alone. The ending is a string expression because its leading space follows
  // a line break and would be lost as ordinary JSX text. It stops at a colon, outside the bold
  // part, so the remaining time has to be rendered by the caller directly after this element.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        Votre code{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · Temps restant :'}
    </VText>
  ),
  // The word "minutes" is part of the bold text, so the argument is the bare figure: 5 gives "5
  // minutes environ" after the introduction. Both the outer and the inner VText name type l2; a
  // change of text style has to be made on both to keep the sentence uniform. The sentence has no
  // full stop.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      Nous vérifions généralement les documents en{' '}
      <VText bold type="l2">
        {minutes} minutes
      </VText>{' '}
      environ
    </VText>
  ),
  // The click handler is added to the type separately because it is behaviour passed on to the
  // link, not something displayed in the sentence. The link receives no address here, so what
  // happens on a click is up to the caller's function. The text adds "par jour" itself, which
  // means quota should be the amount with its currency and without a period: "500 €" reads "une
  // limite de 500 € par jour".
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      Vous pouvez maintenant acheter et vendre des cryptos, avec une limite de {quota} par jour.{' '}
      <ExternalLink onClick={onClick}>(Voir les limites)</ExternalLink>
    </VText>
  ),
  // Two phone numbers appear, and their places carry the meaning: userPhoneNumber follows "depuis
  // le" as the sender, messengerPhoneNumber follows "au" as the recipient. Swapping them would
  // still compile, since both have the same type, but would tell the user to write to their own
  // number. The message is bold because it has to be sent as shown. No-break spaces after the bold
  // parts tie the following short word to them when the line wraps.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      Pour vérifier votre numéro, envoyez le message <VText bold>{message}</VText>&nbsp;depuis le{' '}
      <VText bold>{userPhoneNumber}</VText>&nbsp;au <VText bold>{messengerPhoneNumber}</VText>&nbsp;sur {messengerApp}.
    </VText>
  ),
  // The number comes right after "Vérifiez le", so no noun such as "numéro" is supplied by the
  // caller. coin_amount has to include the coin as well as the figure, because the sentence adds
  // no unit: "0,01 BTC" gives "pour recevoir 0,01 BTC de" followed by the sender.
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `Vérifiez le ${phone_number} pour recevoir ${coin_amount} de ${sender}.`,

  // Shared by several of these pages
  sure_phone_request_support_notice: 'Toujours pas de code ? Appuyez sur "Demander au service client".',
  // Both size limits are bare figures, since "Mo" is written in the text: 10 and 50 give "Images
  // jusqu'à 10 Mo, vidéos jusqu'à 50 Mo." Passing "10 Mo" would show the unit twice. The
  // extensions arrive as one ready-made piece, with their separators already in place, because
  // nothing here joins a list. The list of documents sits inside the VText, between the opening
  // line and the formats, so all three are rendered as one block.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      Envoyez l'un de ces documents :
      <Ul>
        <Li>Une lettre de votre banque qui confirme votre compte, ou un autre justificatif de compte</Li>
        <Li>
          Une vidéo de l'écran qui montre votre profil dans l'application de votre banque, avec votre nom, le numéro de
          votre pièce d'identité et votre numéro de téléphone
        </Li>
      </Ul>
      Formats acceptés : {extensions}. Images jusqu'à {uploadImageSizeLimitInMB} Mo, vidéos jusqu'à{' '}
      {uploadVideoSizeLimitInMB} Mo.
    </VText>
  ),
  // Here the unit belongs to the argument, unlike the limits in bank_proof_description: "10 Mo"
  // gives "10 Mo au maximum par fichier", while a bare 10 would be shown without any unit.
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `${max_size} au maximum par fichier`,
  // Names the level as a goal, where kyc_gives_level names it as a reward and kyc_at_level as the
  // present state. The level is inserted unchanged, so it must be the label users see on the other
  // pages.
  kyc_level: ({ level }: Values<'level'>) => `Vérifier votre compte jusqu'au niveau ${level}`,
  ekyc_identity_verification: 'Vérifier votre identité',
  // Has no subject, so it reads as a note beside the check that leads to the level, not as a
  // sentence on its own.
  kyc_gives_level: ({ level }: Values<'level'>) => `Vous donne le niveau ${level}`,
  // Bare label for one level. kyc_levels_from repeats the same "Niveau" wording for a range, so
  // the term should stay the same in both.
  level_name: ({ level }: Values<'level'>) => `Niveau ${level}`,
  verify_now_button: 'Vérifier maintenant',

  // Your phone number
  addPhone: 'Ajouter votre numéro',
  needAddPhone: "Votre compte n'a pas encore de numéro de téléphone.",
  phone_verification_transaction_purpose:
    'Nous vous enverrons un code par SMS. Les autres utilisateurs voient seulement que votre numéro est vérifié.',
  sure_phone_resend: 'Envoyer un autre code',
  verify_phone: 'Vérifier votre numéro',
  verify_phone_now: 'Vérifier mon numéro',
  verify_now_to_proceed_with_transaction:
    'Cela prend une minute. Il vous le faut pour les retraits et les transactions.',
  phone_field: 'Numéro de téléphone',
  phone_number_missing: 'Saisissez votre numéro de téléphone.',
  phone_code_request: 'Recevoir un code par SMS',
  // Says outright that the code went by SMS, so it fits only that route; phone_code_called covers
  // a voice call. The number is shown exactly as passed, including any spacing or country prefix.
  phone_code_texted: ({ number }: Values<'number'>) => `Nous avons envoyé un code par SMS au ${number}.`,
  // Written in the present tense because the call is under way when this is read, whereas
  // phone_code_texted reports something already done. The number follows "le" and needs no article
  // of its own.
  phone_code_called: ({ number }: Values<'number'>) => `Nous appelons le ${number} pour vous dicter un code.`,
  phone_code_incomplete: 'Saisissez les 6 chiffres du code.',
  phone_code_check: 'Vérifier le numéro',
  phone_use_other_number: 'Utiliser un autre numéro',
  phone_support_request: 'Demander au service client',
  phone_support_requested: 'Nous avons prévenu notre service client. Il vous écrira par e-mail.',
  phoneRequestRemoval: 'Retirer votre numéro de téléphone',
  // Asks for the code without saying by which route it came, unlike phone_code_texted and
  // phone_code_called. The length of the code is not mentioned here; phone_code_incomplete is
  // where six digits are stated.
  phone_code_awaited: ({ number }: Values<'number'>) => `Saisissez le code que nous avons envoyé au ${number}.`,
  phone_remove: 'Retirer',
  phone_remove_consequence:
    "Vous ne pourrez ni acheter, ni vendre, ni retirer tant que vous n'aurez pas vérifié un autre numéro. Il faudra ensuite encore 24 heures avant de pouvoir retirer ou envoyer de l'argent ou des cryptos.",
  phone_remove_needs_authenticator:
    "Pour retirer votre numéro, il nous faut un code de votre application d'authentification. Activez-la d'abord dans vos paramètres.",
  phone_authenticator_settings: "Activer l'application d'authentification",
  phone_authenticator_code: "Code de votre application d'authentification",
  phone_wrong_authenticator_code:
    "Ce code n'est pas le bon. Saisissez le plus récent de votre application d'authentification.",
  phone_removed: 'Votre numéro de téléphone est retiré.',

  // What stands at the top of pages
  access_limited: 'Certaines fonctions sont désactivées pour votre compte.',
  you_need: 'Pour tout utiliser à nouveau :',
  verify_now: 'Vérifier votre identité',
  account_coin_transfer_temporarily_disabled:
    "Pour vous protéger, vous ne pouvez ni retirer ni envoyer d'argent ou de cryptos pour le moment. Si un acheteur vous a payé, vous pouvez toujours lui remettre ses cryptos. Retraits et envois de nouveau possibles à partir du :",
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) =>
    `En attente d'approbation : ${service}. Heure d'approbation :`,
  // The device follows a colon and closes the sentence, so a name or a short phrase both work.
  // new_device_unknown fits this place as it stands: "un nouvel appareil : un appareil inconnu."
  new_device_signed_in: ({ device }: Values<'device'>) =>
    `Votre compte a été ouvert sur un nouvel appareil : ${device}.`,
  new_device_unknown: 'un appareil inconnu',
  new_device_check: "Ce n'était pas vous ? Vérifiez vos appareils",
  verify_phone_alert_message_0: 'Vérifiez votre numéro de téléphone pour acheter, vendre et envoyer des cryptos.',
  verify_phone_alert_message_1:
    'Pour acheter, vendre et envoyer des cryptos, il vous faut un numéro vérifié. Un SMS suffit pour le vérifier.',
  verify_phone_alert_message_2: 'Protégez votre compte : vérifiez votre numéro de téléphone.',
  verify_phone_alert_message_3:
    "Vous ne pouvez ni acheter ni vendre entre particuliers tant que votre numéro n'est pas vérifié.",
  verify_document_alert_message_0: 'Vérifiez votre identité pour acheter et vendre entre particuliers.',
  verify_document_alert_message_1:
    "Pour acheter et vendre entre particuliers, vérifiez votre identité. Il vous faut votre pièce d'identité et quelques minutes.",
  verify_document_alert_message_2:
    "On fait confiance aux personnes dont nous avons vérifié l'identité. Vérifiez la vôtre.",
  verify_document_alert_message_3: "Votre pièce d'identité est à portée de main ? Vérifiez votre identité maintenant.",
  verify_document_now: 'Vérifier mon identité',

  // Documents
  verify_document: "Vérifier votre pièce d'identité",
  verify_document_description:
    "Préparez votre carte d'identité, votre passeport ou votre permis de conduire. Cela prend environ 3 minutes, et seules les personnes qui vérifient vos documents les voient.",
  verify_face_description: "Montrez maintenant votre visage. Cela prend moins d'une minute.",
  document_rejected: "Nous n'avons pas pu accepter vos documents",
  kyc_rejected_description:
    "Nous ne pouvons plus recevoir de nouveaux documents de votre part. Si vous pensez que c'est une erreur, notre service client reverra le dossier avec vous.",
  rejected: 'Refusé',
  rejected_reason: 'Raison',
  portrait_photo: 'Photo de votre visage',
  // The step titles take their number from the caller instead of having it written in, so the same
  // titles serve sequences of different length. If the country is step 1 and no PAN card is asked
  // for, the type of document can be step 2; with the PAN card in between it becomes step 3.
  select_country_step: ({ number }: Values<'number'>) => `Étape ${number}: Pays de votre pièce d'identité`,
  // PAN is the name of an Indian tax card and stays untranslated. document_pan_why gives the
  // matching reason, that India asks for it when cryptos are bought or sold.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `Étape ${number}: Votre carte PAN`,
  // Title for choosing which kind of document to use. The order of the entries in this object does
  // not set the order of the steps; only the number passed in does.
  select_id_type_step: ({ number }: Values<'number'>) => `Étape ${number}: Type de pièce d'identité`,
  // Announces a photo of the document itself, in contrast to upload_face_image_step, which uses
  // the same pattern for a photo of the face.
  upload_id_image_step: ({ number }: Values<'number'>) => `Étape ${number}: Photo de votre pièce d'identité`,
  // Covers the typed details. document_about_you_why carries the rule that goes with this step:
  // everything must be written exactly as on the document.
  enter_personal_info_step: ({ number }: Values<'number'>) => `Étape ${number}: Vos informations`,
  // The title speaks simply of the face and not of a liveness check, so users meet no technical
  // term here.
  liveness_detection_step: ({ number }: Values<'number'>) => `Étape ${number}: Votre visage`,
  // Concerns a document that proves the date of birth. According to document_dob_why, it is needed
  // when the identity document does not state that date, so the numbering has to work both with
  // and without this step.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `Étape ${number}: Votre date de naissance`,
  select_country_document: "De quel pays est votre pièce d'identité ?",
  select_document_type: "La pièce d'identité que vous avez avec vous",
  choose_upload_id_method: "Comment voulez-vous ajouter votre pièce d'identité ?",
  upload_image_from_device: 'Envoyer une photo',
  id_photo: "photo de votre pièce d'identité",
  face_photo: 'photo de votre visage',
  id_acceptable_criteria_1: 'Les quatre coins sont sur la photo.',
  id_acceptable_criteria_2: 'Tous les mots sont lisibles.',
  id_unacceptable_criteria_1: "Pas de copie, de scan ni de capture d'écran.",
  id_unacceptable_criteria_2: 'Pas de doigt ni de reflet sur le texte.',
  id_unacceptable_criteria_3: 'Pas de document expiré.',
  face_acceptable_criteria_1: 'Tout votre visage est sur la photo, bien éclairé.',
  face_unacceptable_criteria_1: 'Pas de chapeau, de masque ni de lunettes de soleil.',
  face_unacceptable_criteria_2: 'Pas de filtre ni de photo retouchée.',
  face_unacceptable_criteria_3: "Pas de photo d'une photo ou d'une pièce d'identité.",
  good_picture: 'Bonne photo',
  id_blurred: 'Floue',
  id_covered: 'Cachée',
  id_glare: 'Reflets',
  face_wearing_accessories: 'Visage caché',
  face_blurred: 'Floue',
  face_id_captured: "Photo d'une pièce d'identité",
  verify_id_header: "Votre pièce d'identité",
  verify_face_header: 'Photo de votre visage',
  verify_pan_card_header: 'Carte PAN',
  verify_liveness_detection_face_header: 'Vérification du visage',
  verify_dob_proof_header: 'Justificatif de votre date de naissance',
  verify_id_over_paper_header: "Votre pièce d'identité sur un mot écrit à la main",
  verify_front_voter_id_header: "Recto de votre pièce d'identité",
  verify_back_voter_id_header: "Verso de votre pièce d'identité",
  verify_man_hold_id_video_header: "Vidéo de vous avec votre pièce d'identité",
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: 'Vérifier autrement',
  feedback_placeholder: "Qu'est-ce qui n'a pas marché ? (facultatif)",

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `Étape ${number}: Photo de votre visage`,
  document_country_why:
    'Chaque pays a ses propres documents : nous vérifions les vôtres selon les règles de leur pays.',
  document_kind_why: 'Choisissez une pièce encore valable que vous avez avec vous.',
  document_pan_why:
    "L'Inde demande votre carte PAN quand vous achetez ou vendez des cryptos. Une photo suffit : cela prend une minute.",
  document_id_why:
    "Elle nous montre que c'est bien vous, et seules les personnes qui la vérifient la voient. Une photo suffit : cela prend une minute.",
  document_face_why:
    "Nous la comparons à la photo de votre pièce d'identité, pour que personne d'autre ne puisse s'en servir. Cela prend quelques secondes.",
  document_about_you_why: "Écrivez tout exactement comme sur votre pièce d'identité. Cela prend une minute.",
  document_dob_why:
    "Votre pièce d'identité n'indique pas votre date de naissance. Ajoutez un document qui l'indique, comme votre passeport ou votre acte de naissance.",
  document_last_name: 'Nom de famille',
  document_first_name: 'Prénoms',
  document_date_of_birth: 'Date de naissance',
  nin_slip: 'Attestation NIN',
  documents_hand_in: 'Envoyer pour vérification',
  document_received: 'Nous avons reçu votre document.',
  documents_not_loaded: 'Impossible de charger vos documents. Vérifiez votre connexion et réessayez.',
  documents_to_next_level: 'Passer au niveau suivant',

  // Documents for level 2
  verify_voter_id_header: "Les deux côtés de votre pièce d'identité",
  documents_asked_first: 'Une vérification de votre identité, et vous pourrez continuer.',
  documents_once_more: "Votre pièce d'identité est acceptée. Encore une vérification, et vous pourrez continuer.",
  document_paper_why:
    "Elle montre que votre pièce d'identité est vraie et que vous l'avez en main aujourd'hui. Seules les personnes qui la vérifient la voient. Comptez environ 2 minutes.",
  document_paper_how:
    "Écrivez ces mots à la main sur une feuille. Posez votre pièce d'identité dessus et prenez les deux en une seule photo.",
  document_voter_id_why:
    'Une photo de chaque côté suffit : cela prend une minute. Seules les personnes qui les vérifient les voient.',
  document_video_why:
    "Elle montre que personne d'autre n'utilise votre pièce d'identité, et seules les personnes qui la vérifient la voient. Quelques secondes suffisent.",
  document_new_code: 'Recevoir un nouveau code',

  // Photos and videos of documents, before they are sent
  document_take_image: 'Prendre une photo',
  document_retake_image: 'Reprendre une photo',
  document_choose_image: 'Choisir une photo',
  document_choose_other_image: 'Choisir une autre photo',
  document_take_video: 'Filmer une vidéo',
  document_retake_video: 'Filmer une autre vidéo',
  document_choose_video: 'Choisir une vidéo',
  document_choose_other_video: 'Choisir une autre vidéo',
  document_your_photo: 'Votre photo',
  document_your_video: 'Votre vidéo',
  document_no_camera:
    'Nous ne pouvons pas utiliser votre appareil photo. Autorisez-le dans vos réglages, ou choisissez une photo.',
  document_no_camera_video:
    'Nous ne pouvons pas utiliser votre appareil photo. Autorisez-le dans vos réglages, ou choisissez une vidéo.',
  document_too_dark: 'Cette photo semble trop sombre pour être lue. Reprenez-la avec plus de lumière.',
  document_too_blurred: 'Cette photo semble floue. Tenez votre téléphone immobile et reprenez-la.',
  document_too_small:
    "Cette photo semble trop petite pour être lue. Rapprochez-vous, ou choisissez la photo d'origine.",
  document_send_anyway: "L'utiliser quand même",
  document_send_again: 'Renvoyer',
  document_sending: 'Envoi en cours',
  document_uploaded: 'Envoyé',

  // After the documents were handed in
  documents_checking: 'Nous vérifions vos documents',
  documents_checking_leave: 'Vous pouvez quitter cette page. La vérification continue, et nous vous préviendrons.',
  documents_checking_go_on: "Dès qu'ils seront acceptés, vous pourrez continuer ici même.",
  documents_checking_next: 'Une fois tout accepté, vous pourrez acheter et vendre entre particuliers.',
  documents_checking_one_more:
    "Pour acheter et vendre entre particuliers, vous devrez aussi envoyer d'autres documents.",
  documents_phone_missing:
    'Vérifiez aussi votre numéro de téléphone : il vous le faut pour acheter et vendre entre particuliers.',
  documents_accepted: 'Vos documents sont acceptés',
  documents_accepted_next: 'Vous pouvez maintenant acheter et vendre entre particuliers.',
  documents_accepted_one_more: 'Encore une vérification, et vous pourrez acheter et vendre entre particuliers.',
  documents_refused: 'Certains documents sont à renvoyer',
  documents_refused_next: 'Seul ce qui figure ici est à refaire. Tout le reste est toujours accepté.',
  documents_send_again: 'Renvoyer',
  documents_see_levels: 'Voir vos niveaux',

  // A check of the face
  liveness_reason:
    "Un regard vers l'appareil photo nous montre que c'est bien vous. Cela prend environ 20 secondes, et seules les personnes qui vérifient vos documents le voient.",
  liveness_start: 'Commencer la vérification du visage',
  liveness_done_here: "C'est terminé sur cet appareil",
  liveness_go_back: "Retournez à l'appareil où vous avez commencé. Vous pourrez y continuer.",
  id_show_to_camera: "Montrer votre pièce d'identité à l'appareil photo",
  id_waiting: "Nous vérifions votre pièce d'identité.",
  liveness_verification_waiting_message: 'Nous vérifions votre vidéo.',
  liveness_verification_error_message:
    "La vérification n'a pas fonctionné. Réessayez, ou envoyez cette référence à notre service client :",
  liveness_verification_not_supported_media:
    "Nous ne pouvons pas utiliser d'appareil photo ici. Continuez dans un autre navigateur, ou sur un téléphone avec appareil photo.",
  scan_qr_code_or_copy_link_on_another_device: 'Scannez le code avec votre téléphone, ou ouvrez-y ce lien',
  ekyc_too_many_failed_message:
    "Cela n'a pas fonctionné après plusieurs essais. Vous pouvez faire cette vérification autrement.",
  verify_level_2_documents_guide_1: "Ayez votre pièce d'identité sous la main : l'original, pas une copie.",
  verify_level_2_documents_guide_2: 'Trouvez un endroit bien éclairé, sans reflets.',
  verify_level_2_documents_guide_3: 'Retirez chapeau, masque et lunettes de soleil.',
  verify_level_2_documents_guide_4: 'Comptez environ 3 minutes. Ne fermez pas la page pendant ce temps.',
  verify_level_2_click_verification_button:
    "Appuyez sur le bouton pour prendre en photo votre pièce d'identité et votre visage.",
  sumsub_access_token_is_expired: 'Le temps est écoulé. Recommencez la vérification.',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `J'accepte que ${provider}, une société qui vérifie des documents pour nous, reçoive des photos de ma pièce d'identité et de mon visage.`,
  ekyc_provider_agreement_missed: 'Cochez cette case pour continuer.',
  // States the same fact as ekyc_provider_agreement, but as information in the third person
  // instead of consent in the first. The agreement goes with a box to tick, as
  // ekyc_provider_agreement_missed shows. Both name the same two things the company receives,
  // photos of the document and of the face, so they have to change together if that ever differs.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider}, une société qui vérifie des documents pour nous, reçoit des photos de votre pièce d'identité et de votre visage.`,
  ekyc_take_photos: 'Prendre vos photos',
  ekyc_check_failed: "La vérification n'a pas fonctionné. Réessayez, si possible dans un endroit bien éclairé.",

  // The app's own camera
  ekyc_face_verification: 'Votre visage',
  ekyc_result: 'Résultat',
  ekyc_step_not_support_on_current_version: "Mettez l'application à jour pour cette étape",
  ekyc_capture_side_description: 'Placez ce côté dans le cadre :',
  ekyc_frontside_of_identity: "Recto de votre pièce d'identité",
  ekyc_backside_of_identity: "Verso de votre pièce d'identité",
  ekyc_get_app: "Télécharger l'application",
  ekyc_only_reviewers: 'Seules les personnes qui vérifient vos documents voient ceci.',
  ekyc_choose_document: "Quelle pièce d'identité avez-vous avec vous ?",
  ekyc_choose_document_help: "Utilisez l'original : une copie ou une capture d'écran sera refusée.",
  ekyc_photo_page: 'La page avec votre photo',
  ekyc_capture_help: 'Posez-la sur une surface sombre, bien éclairée, et ne mettez pas les doigts sur le texte.',
  ekyc_check_photo: 'Les quatre coins sont-ils sur la photo, et pouvez-vous lire tous les mots ?',
  ekyc_retake: 'Reprendre',
  ekyc_use_photo: 'Utiliser la photo',
  ekyc_change: 'Modifier',
  ekyc_typed_help: "Nous comparons ceci avec votre pièce d'identité. Cela prend une minute.",
  ekyc_document_ready: "Votre pièce d'identité est prête",
  ekyc_hand_in: 'Envoyer pour vérification',
  ekyc_no_camera: 'Nous ne pouvons pas utiliser votre appareil photo',
  ekyc_no_camera_help:
    "Autorisez Vantorix à utiliser l'appareil photo, et fermez les autres applications qui s'en servent. Réessayez ensuite. Vous pouvez aussi faire cette vérification sans appareil photo.",
  ekyc_open_settings: 'Ouvrir les réglages',
  ekyc_face_why:
    "Cela montre que la pièce d'identité est à vous. Cela prend environ 5 secondes, et vous n'avez à appuyer sur rien.",
  ekyc_face_by_hand:
    "Cet appareil ne trouve pas votre visage tout seul. Vérifiez qu'il remplit le cercle, puis commencez : nous prenons trois photos en trois secondes.",
  ekyc_face_start: 'Prendre mes photos',
  // Picks the singular for exactly 1 and the plural otherwise: 1 gives "1 seconde", 3 gives "3
  // secondes". The argument is typed as a plain number instead of through Values because the
  // strict comparison depends on it; the text "1" would not equal 1 and would fall into the
  // plural. The value is printed as received, so a fraction has to be rounded before the call.
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => (seconds === 1 ? '1 seconde' : `${seconds} secondes`),
  ekyc_face_missing: 'Regardez dans le cercle',
  ekyc_face_not_alone: "Une seule personne sur l'image",
  ekyc_face_cut_off: 'Reculez un peu',
  ekyc_face_found: 'Ne bougez plus',
  ekyc_face_recording: 'Continuez à regarder ici',
  ekyc_face_outside: 'Placez votre visage dans le cercle',
  ekyc_face_ready: 'Vos photos sont prêtes',
  ekyc_face_too_dark:
    'Il fait trop sombre pour bien voir votre visage. Allumez une lampe, ou tournez-vous vers une fenêtre.',
  ekyc_face_not_sent: "Vos photos n'ont pas été envoyées",
  mde_cannot_process_file: "Cette photo n'a pas été enregistrée. Vérifiez votre connexion et réessayez.",
  wrong_orientation: 'Tenez votre téléphone droit.',
  vantorix_ekyc_not_supported:
    "La vérification se fait avec l'appareil photo, dans notre application. Ouvrez Vantorix sur votre téléphone pour continuer.",
  vantorix_ekyc_only_support_newest_version: "Mettez l'application à jour pour vérifier votre identité.",
  update: "Mettre l'application à jour",
  upgrade_mobile_app_message:
    "Cela fonctionne à partir de la dernière version de l'application. La mise à jour prend une minute.",

  // How far one is
  more_details: 'Détails',
  learn_more: 'En savoir plus',
  kyc_verified_level_at: 'Déjà atteint :',
  kyc_market_quota_title: 'Création des annonces',
  kyc_market_quota_desc1: 'Montants plus élevés :',
  and: 'et',
  kyc_market_quota_desc2: '(autres niveaux : montants plus petits ou aucun)',
  kyc_levels_open: 'Ce que vous pouvez faire',
  kyc_level_0_opens: 'Recevoir des cryptos',
  kyc_level_1_opens: 'Déposer et retirer',
  kyc_level_1b_opens: 'La même chose. Encore une vérification, et vous pourrez acheter et vendre entre particuliers',
  kyc_level_2_opens: 'Acheter et vendre entre particuliers',
  kyc_buying_limits: 'Achat de cryptos entre particuliers',
  // The amount must carry its currency but not the period, which is added here: "500 €" gives
  // "Jusqu'à 500 € par jour". A level without a ceiling has its own text, kyc_no_limit, because a
  // missing amount would be printed as the word "undefined".
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `Jusqu'à ${amount} par jour`,
  // Describes a lower bound: 2 gives "Niveau 2 et plus", meaning that level and those above it.
  // Pass the lowest level to which the shown limit applies.
  kyc_levels_from: ({ level }: Values<'level'>) => `Niveau ${level} et plus`,
  kyc_no_limit: 'Pas de limite par jour',
  // Tells users where they stand now. Since the level is inserted into fixed words, it should be
  // the bare label; passing the result of level_name would repeat the word "niveau".
  kyc_at_level: ({ level }: Values<'level'>) => `Vous êtes au niveau ${level}`,
  // Both counts come from the caller and are neither computed nor compared here. done goes first,
  // so 2 and 5 give "2 sur 5 faits"; the two should be counted over the same set of items for the
  // text to make sense.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `${done} sur ${all} faits`,
  kyc_item_phone: 'Numéro de téléphone',
  kyc_item_documents: "Votre pièce d'identité",
  kyc_item_full_documents: "Votre pièce d'identité sur un mot écrit à la main",
  kyc_item_bank: 'Compte bancaire',
  kyc_item_long_time_trader: 'Utilisateur de longue date',
  kyc_item_peers: "Confiance d'autres utilisateurs",
  kyc_next_phone: "Ensuite, votre numéro de téléphone. Vous en avez besoin pour déposer et retirer de l'argent.",
  kyc_next_phone_coins:
    'Ensuite, votre numéro de téléphone. Vous en avez besoin pour retirer des cryptos, et pour acheter et vendre entre particuliers.',
  kyc_next_basic_documents:
    "Ensuite, votre pièce d'identité, en deux étapes. Il vous faut les deux pour acheter et vendre entre particuliers.",
  kyc_next_documents: "Ensuite, votre pièce d'identité. Vous en avez besoin pour acheter et vendre entre particuliers.",
  kyc_next_full_documents:
    "Ensuite, encore une vérification de votre pièce d'identité. Vous en avez besoin pour acheter et vendre entre particuliers.",
  kyc_next_bank: "Ensuite, votre compte bancaire. Les autres utilisateurs verront qu'il a été vérifié.",
  kyc_refused: "Nous n'avons pas pu accepter vos documents. Voyez ce qu'il faut changer, puis renvoyez-les.",
  kyc_refused_bank: "Nous n'avons pas pu vérifier votre compte bancaire. Voyez pourquoi, puis réessayez.",
  kyc_in_review:
    'Nous vérifions ce que vous avez envoyé. Vous pouvez quitter cette page : vous verrez le résultat ici.',
  kyc_done_for_now: "C'est tout pour le moment. S'il reste des niveaux, ils viendront au fil de vos transactions.",
  kyc_verify_bank: 'Vérifier votre compte bancaire',
  kyc_time_phone: 'Environ une minute. Nous vous enverrons un code par SMS.',
  kyc_time_documents: "Environ 3 minutes. Préparez votre carte d'identité ou votre passeport.",
  kyc_time_documents_india:
    "Environ 4 minutes. Préparez votre carte PAN, et votre carte d'identité ou votre passeport.",
  kyc_time_full_documents: "Environ 3 minutes. Préparez votre pièce d'identité, un stylo et du papier.",
  kyc_time_bank: 'Environ une minute. Préparez votre numéro de compte.',
  kyc_time_bank_proof:
    'Environ 3 minutes. Préparez votre numéro de compte et un justificatif prouvant que le compte est à vous.',
  kyc_privacy: 'Seules les personnes qui vérifient vos documents les voient.',
  kyc_questions: 'Questions sur la vérification',
  kyc_rating_open: "Dites-nous comment ça s'est passé",
  kyc_rating_title: "Comment s'est passée la vérification de votre identité ?",
  // The scale of five is fixed in the sentence, so only the chosen score varies: 4 gives "4
  // étoiles sur 5". A rating control with another number of stars would need this text changed
  // too.
  kyc_rating_score: ({ score }: Values<'score'>) => `${score} étoiles sur 5`,
  kyc_rating_comment: 'Que devrions-nous améliorer ? (facultatif)',
  kyc_rating_send: 'Envoyer',
  kyc_rating_thanks: 'Merci. Cela nous aidera à rendre les choses plus simples.',
  kyc_rating_not_sent: "L'envoi a échoué. Vérifiez votre connexion et réessayez.",

  // Your bank account
  bank_not_verifiable_explanation_1: 'Vos documents sont acceptés provisoirement. Nous les vérifions encore.',
  bank_not_verifiable_explanation_2: 'Ensuite, vous pourrez vérifier votre compte bancaire ici.',
  bank_proof: 'Justificatif que le compte est à vous',
  bank_verification_mismatched_warn:
    "Le nom de ce compte n'est pas celui de votre pièce d'identité. Utilisez un compte à votre nom.",
  bank_verification_mismatched_warns: 'Les noms ne correspondent toujours pas. Il vous reste un essai.',
  bank_verification_over_mismatched:
    'Les noms ne correspondaient pas. Contactez notre service client pour vérifier votre compte bancaire.',
  bank_verification_intro: "Ce doit être un compte à votre nom. Nous vérifions seulement le nom : rien n'est prélevé.",
  // Shows the name from the identity document so that users can compare it with the account
  // holder's name before they submit. bank_name_differs is the warning for when the two do not
  // match, and it explains that repeated wrong attempts leave only customer support able to verify
  // the account.
  bank_name_on_id: ({ name }: Values<'name'>) => `Sur votre pièce d'identité : ${name}`,
  bank_name_differs:
    "Ce n'est pas le nom de votre pièce d'identité. Après plusieurs essais incorrects, seul notre service client pourra vérifier votre compte.",
  bank_proof_remove: 'Retirer ce fichier',
  bank_documents_first:
    "Le nom du compte doit correspondre à votre pièce d'identité. Vous pourrez ajouter le compte ici une fois votre pièce d'identité vérifiée.",
  bank_verifying: 'Nous vérifions votre compte',
  bank_verifying_next: 'Vous pouvez quitter cette page, la vérification continue.',
  bank_verified: 'Votre compte bancaire est vérifié',
  bank_verified_next: 'Les autres utilisateurs voient maintenant que vous avez un compte bancaire à votre nom.',
  bank_refused: "Nous n'avons pas pu vérifier votre compte bancaire",

  // Sharing the result with another wallet
  share_kyc_title: 'Partager votre résultat',
  share_kyc_result: 'Accepter et partager',
  share_kyc_result_term_1:
    'Votre application de portefeuille demande si votre identité est vérifiée. Nous lui répondons oui ou non, sans jamais montrer vos documents.',
  share_phone_status_term:
    'Votre application de portefeuille demande si votre numéro de téléphone est vérifié. Nous lui répondons oui ou non, sans jamais donner le numéro.',
  share_kyc_wallet: 'La réponse est envoyée à ce portefeuille :',
  share_kyc_later: 'Pas maintenant',
  share_kyc_done: "C'est fait. Votre application de portefeuille recevra la réponse dès que nous l'aurons.",
  share_kyc_result_error: 'Le partage a échoué. Vérifiez votre connexion et réessayez.',
};
