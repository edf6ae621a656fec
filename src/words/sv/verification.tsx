/*
 * Holds the Swedish wording for the pages that check a user's identity, phone number, documents,
 * face and bank account. Fixed sentences are plain strings; wording with inserted values is a
 * function that the caller runs with one object of named values. Functions typed with Values build
 * a string from a template, while those typed with Nodes return JSX, so an element can stand where
 * a value goes. The table keeps no state and does no rounding or date formatting: amounts, times
 * and names appear just as they are passed in. The order of keys has no effect on the result, so
 * the groups serve the reader alone.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * The English table comes in through a type-only import, so it takes part in type checking and
 * adds nothing to the running code. Because this object's type is derived from the English one, a
 * key or a parameter should be changed in both tables together. Turning a string entry into a
 * function, or the reverse, also changes how callers must use it: one is read, the other is
 * called.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>Fotot måste uppfylla de här villkoren:</P>
      <Ul>
        <Li>Det är inte redigerat.</Li>
        <Li>Det är skarpt, inte suddigt.</Li>
        <Li>Det visar alla fyra hörn av själva id-handlingen, inte av en kopia.</Li>
        <Li>Armen som håller papperet syns tydligt.</Li>
        <Li>Orden på papperet är skrivna för hand.</Li>
      </Ul>
      <P>Vi kan inte godkänna ett foto som inte uppfyller alla.</P>
    </>
  ),
  // The text after the colon comes entirely from docType, so it should be a ready Swedish phrase
  // that can end a line. With "pass" the result is "Innan du laddar upp: pass". No full stop is
  // added.
  note_before_upload: ({ docType }: Values<'docType'>) => `Innan du laddar upp: ${docType}`,
  // Takes no values but is still a function, so the elements are built when a page asks for them.
  // JSX drops a line break together with the spaces around it when it borders on a tag, which is
  // why the first comma is followed by an explicit space expression. Without it, the comma would
  // touch "Aadhaar-kort". The no-break space before "eller" keeps that word on the same line as
  // "pass".
  verify_front_voter_id_instruction: () => (
    <VText>
      Ta ett foto av framsidan och ett av baksidan av ditt <VText bold>väljarkort</VText>,{' '}
      <VText bold>Aadhaar-kort</VText>, <VText bold>pass</VText>&nbsp;eller <VText bold>körkort</VText>.
    </VText>
  ),
  // Gives the instruction and, inside quotation marks, the sentence to be spoken. The closing full
  // stop and quotation mark sit on their own source line, but JSX trims that break, so they follow
  // the code directly: with 4821 the end reads 'Min kod är 4821."'. The space before the code does
  // need its explicit expression. siteName() runs on each call, not when the module loads. The
  // spoken sentence is repeated in man_hold_id_video_instruction, so a change of wording belongs
  // in both.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Håll ditt id-kort eller pass bredvid ansiktet, spela in en video och säg: "I dag är det {current_date}. Jag vill
      köpa krypto på {siteName()} med e-postadressen {your_email}. Min kod är{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ."
    </VText>
  ),
  // The spoken sentence alone, without the instruction and quotation marks that
  // verify_man_hold_id_video_instruction puts around it. It takes the same three values, so one
  // object can serve both entries. The code is in bold and in the success colour, as in the longer
  // entry, which lets a reader match the two at a glance.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      I dag är det {current_date}. Jag vill köpa krypto på {siteName()} med e-postadressen {your_email}. Min kod är{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      .
    </VText>
  ),
  // Returns a plain string, unlike the video instructions that take the same three names, so the
  // values here must be text or numbers: an element put into a template literal would print as
  // "[object Object]". The words to copy stand between the quotation marks in a fixed order,
  // e-mail, date, code, with one space between them. The final full stop is outside the quotation
  // marks and so is not part of what is written by hand.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `Lägg din id-handling på ett papper där du har skrivit "${your_email} ${current_date} ${random_instruction}".`,
  // The full stop stands outside the coloured element, so it takes neither the bold nor the colour
  // and doesn't look like part of the code. JSX trims the line break before it: 4821 gives "Din
  // kod för att verifiera dokumenten är 4821." with no gap before the stop.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Din kod för att verifiera dokumenten är{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      .
    </VText>
  ),
  // The code stands in the middle of the sentence here, so an explicit space is needed on both
  // sides. If the one after the closing tag were dropped, the text would run together as "4821i
  // din video.", because the line break that follows it is removed by JSX.
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Säg koden{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      i din video.
    </VText>
  ),
  // Ends with a colon and leaves the remaining time to the caller, who has to place it right after
  // this element. The last piece is written as a string expression because its leading space would
  // be trimmed if it were ordinary text on a new line. The outer bold covers both "Din kod" and
  // the code, while the colour applies to the code alone. With 4821 the line reads "Din kod 4821 ·
  // Tid kvar:".
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        Din kod{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · Tid kvar:'}
    </VText>
  ),
  // The inner text repeats the type "l2" of the outer one, so the bold part states its own size
  // and does not rely on inheriting it. The number and its noun share one bold element: 5 gives "5
  // minuter" in bold after the plain beginning of the sentence. The noun is part of this wording,
  // so the caller passes the figure without a unit.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      Vi granskar oftast dokument inom ungefär{' '}
      <VText bold type="l2">
        {minutes} minuter
      </VText>
    </VText>
  ),
  // Besides the quota this takes a click handler, which is why the parameter type joins Nodes with
  // an object type. The handler is passed on to the link unchanged, and the entry itself decides
  // nothing about where the link leads. The quota needs its own currency, since the sentence adds
  // none, and the words "daglig gräns" already say that it counts per day. The brackets are inside
  // the link and so can be clicked too.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      Nu kan du köpa och sälja krypto med en daglig gräns på {quota}.{' '}
      <ExternalLink onClick={onClick}>(Se gränser)</ExternalLink>
    </VText>
  ),
  // Four values that are easy to mix up: the user sends message from userPhoneNumber to
  // messengerPhoneNumber, inside messengerApp. Swapping the two numbers would still compile, as
  // both have the same type. The ending "-appen." is on its own source line, but the trimmed break
  // makes it join the name, so an app called Chat becomes "i Chat-appen." The no-break spaces tie
  // "från", "till" and "i" to the bold text before them.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      Verifiera ditt nummer genom att skicka meddelandet <VText bold>{message}</VText>&nbsp;från{' '}
      <VText bold>{userPhoneNumber}</VText>&nbsp;till <VText bold>{messengerPhoneNumber}</VText>&nbsp;i {messengerApp}
      -appen.
    </VText>
  ),
  // The amount must include its coin, because the sentence adds no unit: "0,5 ETH" gives "för att
  // få 0,5 ETH från" and then the sender. The phone number is printed as passed, so any grouping
  // or masking of digits has to be done by the caller.
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `Verifiera ${phone_number} för att få ${coin_amount} från ${sender}.`,

  // Shared by several of these pages
  sure_phone_request_support_notice: 'Har du inte fått någon kod? Tryck på "Be kundtjänst om hjälp".',
  // The two size limits are bare numbers counted in megabytes, as the unit is written here.
  // Passing 5 and 50 gives "Bilder på högst 5 MB, videor på högst 50 MB."; passing "5 MB" would
  // print the unit twice. The second unit falls on a new source line, so the explicit space before
  // it keeps it apart from the number. The list of extensions arrives as one ready value and is
  // followed by a full stop, so it should not end with one.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      Ladda upp ett av de här dokumenten:
      <Ul>
        <Li>Ett brev från din bank som bekräftar ditt konto, eller ett annat kontobevis</Li>
        <Li>En skärminspelning av din profil i bankappen, där ditt namn, id-nummer och telefonnummer syns</Li>
      </Ul>
      Filformat: {extensions}. Bilder på högst {uploadImageSizeLimitInMB} MB, videor på högst {uploadVideoSizeLimitInMB}{' '}
      MB.
    </VText>
  ),
  // Unlike the limits in bank_proof_description, this value has to bring its unit: "10 MB" gives
  // "Högst 10 MB per fil", while a bare 10 would leave the reader without a measure.
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `Högst ${max_size} per fil`,
  // The level is inserted after the word "nivå", so it should be the bare number or short name: 2
  // gives "Verifiera för att nå nivå 2". This one is an invitation to act; kyc_gives_level tells
  // what a check leads to, and level_name is a label without a sentence.
  kyc_level: ({ level }: Values<'level'>) => `Verifiera för att nå nivå ${level}`,
  ekyc_identity_verification: 'Verifiera din identitet',
  kyc_gives_level: ({ level }: Values<'level'>) => `Ger dig nivå ${level}`,
  level_name: ({ level }: Values<'level'>) => `Nivå ${level}`,
  verify_now_button: 'Verifiera nu',

  // Your phone number
  addPhone: 'Lägg till ditt telefonnummer',
  needAddPhone: 'Ditt konto har inget telefonnummer än.',
  phone_verification_transaction_purpose:
    'Vi skickar en kod med sms. Andra användare ser bara att ditt nummer är verifierat.',
  sure_phone_resend: 'Skicka en ny kod',
  verify_phone: 'Verifiera ditt telefonnummer',
  verify_phone_now: 'Verifiera telefonnummer',
  verify_now_to_proceed_with_transaction: 'Det tar en minut. Du behöver det för uttag och affärer.',
  phone_field: 'Telefonnummer',
  phone_number_missing: 'Ange ditt telefonnummer.',
  phone_code_request: 'Skicka mig en kod',
  // Speaks of a code that has already been sent by text message, so it fits only after the request
  // has succeeded. A code read out in a call has its own wording in phone_code_called, and
  // phone_code_awaited names no channel.
  phone_code_texted: ({ number }: Values<'number'>) => `Vi har skickat en kod med sms till ${number}.`,
  // Uses the present tense, "Vi ringer", because the call may still be on its way when this is
  // read. The number follows the verb directly with no preposition, unlike in the text message
  // entry, where "till" comes first.
  phone_code_called: ({ number }: Values<'number'>) => `Vi ringer ${number} för att läsa upp en kod.`,
  phone_code_incomplete: 'Ange alla 6 siffror i koden.',
  phone_code_check: 'Verifiera numret',
  phone_use_other_number: 'Använd ett annat nummer',
  phone_support_request: 'Be kundtjänst om hjälp',
  phone_support_requested: 'Vi har sagt till kundtjänst. De skriver till dig med e-post.',
  phoneRequestRemoval: 'Ta bort ditt telefonnummer',
  phone_code_awaited: ({ number }: Values<'number'>) => `Ange koden som vi skickade till ${number}.`,
  phone_remove: 'Ta bort',
  phone_remove_consequence:
    'Du kan inte handla eller ta ut förrän du har verifierat ett annat nummer. Därefter dröjer det ytterligare 24 timmar innan du kan ta ut eller skicka pengar eller krypto.',
  phone_remove_needs_authenticator:
    'För att ta bort ditt nummer behöver vi en kod från din autentiseringsapp. Slå först på appen i inställningarna.',
  phone_authenticator_settings: 'Slå på autentiseringsappen',
  phone_authenticator_code: 'Kod från din autentiseringsapp',
  phone_wrong_authenticator_code: 'Koden är fel. Ange den senaste från din autentiseringsapp.',
  phone_removed: 'Ditt telefonnummer är borttaget.',

  // What stands at the top of pages
  access_limited: 'Vissa saker är avstängda för ditt konto.',
  you_need: 'För att kunna använda allt igen:',
  verify_now: 'Verifiera din identitet',
  account_coin_transfer_temporarily_disabled:
    'För att skydda dig kan du tills vidare inte ta ut eller skicka pengar eller krypto. Om en köpare har betalat dig kan du fortfarande lämna över köparens krypto. Du kan ta ut och skicka igen från:',
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) =>
    `${service} väntar på godkännande. Tid för godkännande:`,
  // The device name closes the sentence after a colon, so it may be a proper name or a phrase. The
  // entry new_device_unknown begins in lower case and fits this place: "Ditt konto öppnades på en
  // ny enhet: en okänd enhet." The full stop is added here.
  new_device_signed_in: ({ device }: Values<'device'>) => `Ditt konto öppnades på en ny enhet: ${device}.`,
  new_device_unknown: 'en okänd enhet',
  new_device_check: 'Var det inte du? Kontrollera dina enheter',
  verify_phone_alert_message_0: 'Verifiera ditt telefonnummer för att handla och skicka krypto.',
  verify_phone_alert_message_1:
    'För att handla och skicka krypto behöver du ett verifierat telefonnummer. Det räcker med ett sms.',
  verify_phone_alert_message_2: 'Skydda ditt konto: verifiera ditt telefonnummer.',
  verify_phone_alert_message_3: 'Du kan inte handla med andra förrän ditt telefonnummer är verifierat.',
  verify_document_alert_message_0: 'Verifiera din identitet för att handla med andra.',
  verify_document_alert_message_1:
    'Verifiera din identitet för att handla med andra. Du behöver din id-handling och några minuter.',
  verify_document_alert_message_2: 'Andra litar på den vars identitet vi har kontrollerat. Verifiera din.',
  verify_document_alert_message_3: 'Har du id-handlingen till hands? Verifiera din identitet nu.',
  verify_document_now: 'Verifiera identitet',

  // Documents
  verify_document: 'Verifiera din id-handling',
  verify_document_description:
    'Ha ditt id-kort, pass eller körkort redo. Det tar ungefär 3 minuter, och bara de som granskar dina dokument ser dem.',
  verify_face_description: 'Visa nu ditt ansikte. Det tar mindre än en minut.',
  document_rejected: 'Vi kunde inte godkänna dina dokument',
  kyc_rejected_description:
    'Vi kan inte ta emot nya dokument från dig. Om du tror att det är ett misstag går kundtjänst igenom det med dig igen.',
  rejected: 'Nekat',
  rejected_reason: 'Orsak',
  portrait_photo: 'Foto av ditt ansikte',
  // Here and in the similar step titles below, the number comes from the caller and is not fixed
  // to the kind of step. A flow that leaves out the PAN card can therefore still count 1, 2, 3
  // without a gap. Someone who adds or removes a step has to renumber where the flow is put
  // together, not in this table.
  select_country_step: ({ number }: Values<'number'>) => `Steg ${number}: Id-handlingens land`,
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `Steg ${number}: Ditt PAN-kort`,
  select_id_type_step: ({ number }: Values<'number'>) => `Steg ${number}: Typ av id-handling`,
  upload_id_image_step: ({ number }: Values<'number'>) => `Steg ${number}: Foto av din id-handling`,
  enter_personal_info_step: ({ number }: Values<'number'>) => `Steg ${number}: Om dig`,
  liveness_detection_step: ({ number }: Values<'number'>) => `Steg ${number}: Ditt ansikte`,
  // The proof of birth date is a separate step with a number of its own, and document_dob_why
  // holds the reason: the identity document does not show the date. It therefore has to work at
  // whatever position the caller gives it, so the wording does not refer to a step before or
  // after.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `Steg ${number}: Ditt födelsedatum`,
  select_country_document: 'Från vilket land är din id-handling?',
  select_document_type: 'Id-handlingen du har med dig',
  choose_upload_id_method: 'Hur vill du lägga till din id-handling?',
  upload_image_from_device: 'Skicka ett foto',
  id_photo: 'foto av din id-handling',
  face_photo: 'foto av ditt ansikte',
  id_acceptable_criteria_1: 'Alla fyra hörn syns på fotot.',
  id_acceptable_criteria_2: 'Varje ord går att läsa.',
  id_unacceptable_criteria_1: 'Inga kopior, inskanningar eller skärmbilder.',
  id_unacceptable_criteria_2: 'Inga fingrar eller reflexer på texten.',
  id_unacceptable_criteria_3: 'Inga dokument som har gått ut.',
  face_acceptable_criteria_1: 'Hela ansiktet syns på fotot, i bra ljus.',
  face_unacceptable_criteria_1: 'Inga hattar, masker eller solglasögon.',
  face_unacceptable_criteria_2: 'Inga filter eller redigerade foton.',
  face_unacceptable_criteria_3: 'Inget foto av ett foto eller av en id-handling.',
  good_picture: 'Bra',
  id_blurred: 'Suddig',
  id_covered: 'Täckt',
  id_glare: 'Reflexer',
  face_wearing_accessories: 'Ansiktet täckt',
  face_blurred: 'Suddigt',
  face_id_captured: 'Foto av en id-handling',
  verify_id_header: 'Din id-handling',
  verify_face_header: 'Foto av ditt ansikte',
  verify_pan_card_header: 'PAN-kort',
  verify_liveness_detection_face_header: 'Ansiktskontroll',
  verify_dob_proof_header: 'Bevis på ditt födelsedatum',
  verify_id_over_paper_header: 'Din id-handling på en handskriven lapp',
  verify_front_voter_id_header: 'Id-handlingens framsida',
  verify_back_voter_id_header: 'Id-handlingens baksida',
  verify_man_hold_id_video_header: 'Video av dig med din id-handling',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: 'Verifiera på ett annat sätt',
  feedback_placeholder: 'Vad gick fel? (valfritt)',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `Steg ${number}: Foto av ditt ansikte`,
  document_country_why: 'Varje land har sina egna dokument, så vi granskar ditt efter landets regler.',
  document_kind_why: 'Välj en som fortfarande gäller och som du har med dig.',
  document_pan_why: 'Indien kräver ditt PAN-kort när du handlar krypto. Ett foto räcker: det tar en minut.',
  document_id_why:
    'Den visar oss att det verkligen är du, och bara de som granskar den ser den. Ett foto räcker: det tar en minut.',
  document_face_why:
    'Vi jämför det med fotot på din id-handling, så att ingen annan kan använda den. Det tar några sekunder.',
  document_about_you_why: 'Skriv allt exakt som det står på din id-handling. Det tar en minut.',
  document_dob_why:
    'Din id-handling visar inte när du är född. Lägg till ett dokument som gör det, till exempel ditt pass eller födelsebevis.',
  document_last_name: 'Efternamn',
  document_first_name: 'Förnamn och mellannamn',
  document_date_of_birth: 'Födelsedatum',
  nin_slip: 'NIN-intyg',
  documents_hand_in: 'Skicka för granskning',
  document_received: 'Vi har fått ditt dokument.',
  documents_not_loaded: 'Det gick inte att läsa in dina dokument. Kontrollera anslutningen och försök igen.',
  documents_to_next_level: 'Fortsätt till nästa nivå',

  // Documents for level 2
  verify_voter_id_header: 'Båda sidor av din id-handling',
  documents_asked_first: 'En kontroll av din identitet, och du kan fortsätta.',
  documents_once_more: 'Din id-handling är godkänd. En kontroll till, och du kan fortsätta.',
  document_paper_why:
    'Det visar att din id-handling är äkta och i dina händer i dag, och bara de som granskar den ser den. Räkna med ungefär 2 minuter.',
  document_paper_how:
    'Skriv de här orden för hand på ett papper. Lägg din id-handling på det, och ta ett foto av båda.',
  document_voter_id_why: 'Ett foto av varje sida räcker: det tar en minut. Bara de som granskar dem ser dem.',
  document_video_why:
    'Den visar att ingen annan använder din id-handling, och bara de som granskar den ser den. Några sekunder räcker.',
  document_new_code: 'Hämta en ny kod',

  // Photos and videos of documents, before they are sent
  document_take_image: 'Ta ett foto',
  document_retake_image: 'Ta ett nytt foto',
  document_choose_image: 'Välj ett foto',
  document_choose_other_image: 'Välj ett annat foto',
  document_take_video: 'Spela in en video',
  document_retake_video: 'Spela in en ny video',
  document_choose_video: 'Välj en video',
  document_choose_other_video: 'Välj en annan video',
  document_your_photo: 'Ditt foto',
  document_your_video: 'Din video',
  document_no_camera: 'Vi kan inte använda kameran. Tillåt det i inställningarna, eller välj ett foto.',
  document_no_camera_video: 'Vi kan inte använda kameran. Tillåt det i inställningarna, eller välj en video.',
  document_too_dark: 'Fotot verkar för mörkt för att läsa. Ta om det i bättre ljus.',
  document_too_blurred: 'Fotot verkar suddigt. Håll telefonen stilla och ta om det.',
  document_too_small: 'Fotot verkar för litet för att läsa. Gå närmare, eller välj originalfotot.',
  document_send_anyway: 'Använd det ändå',
  document_send_again: 'Skicka igen',
  document_sending: 'Skickar',
  document_uploaded: 'Uppladdat',

  // After the documents were handed in
  documents_checking: 'Vi granskar dina dokument',
  documents_checking_leave: 'Du kan lämna sidan. Granskningen fortsätter, och vi hör av oss.',
  documents_checking_go_on: 'Så snart de är godkända kan du fortsätta här.',
  documents_checking_next: 'När allt är godkänt kan du handla med andra.',
  documents_checking_one_more: 'För att handla med andra behöver du också skicka fler dokument.',
  documents_phone_missing: 'Verifiera ditt telefonnummer också: du behöver det för att handla med andra.',
  documents_accepted: 'Dina dokument är godkända',
  documents_accepted_next: 'Nu kan du handla med andra.',
  documents_accepted_one_more: 'En kontroll till, så kan du handla med andra.',
  documents_refused: 'Några dokument behöver ett nytt försök',
  documents_refused_next: 'Bara det som står här behövs igen. Allt annat förblir godkänt.',
  documents_send_again: 'Skicka igen',
  documents_see_levels: 'Se dina nivåer',

  // A check of the face
  liveness_reason:
    'En blick in i kameran visar oss att det verkligen är du. Det tar ungefär 20 sekunder, och bara de som granskar dina dokument ser den.',
  liveness_start: 'Starta ansiktskontrollen',
  liveness_done_here: 'Det var allt på den här enheten',
  liveness_go_back: 'Gå tillbaka till enheten där du började. Där kan du fortsätta.',
  id_show_to_camera: 'Visa din id-handling för kameran',
  id_waiting: 'Vi granskar din id-handling.',
  liveness_verification_waiting_message: 'Vi granskar din video.',
  liveness_verification_error_message:
    'Kontrollen misslyckades. Försök igen, eller skicka det här referensnumret till kundtjänst:',
  liveness_verification_not_supported_media:
    'Vi kan inte använda någon kamera här. Fortsätt i en annan webbläsare, eller på en telefon med kamera.',
  scan_qr_code_or_copy_link_on_another_device: 'Skanna koden med telefonen, eller öppna länken där',
  ekyc_too_many_failed_message: 'Det gick inte efter flera försök. Du kan verifiera på ett annat sätt.',
  verify_level_2_documents_guide_1: 'Ha din id-handling med dig: originalet, inte en kopia.',
  verify_level_2_documents_guide_2: 'Välj en ljus plats utan reflexer.',
  verify_level_2_documents_guide_3: 'Ta av dig hatt, mask och solglasögon.',
  verify_level_2_documents_guide_4: 'Räkna med ungefär 3 minuter. Stäng inte sidan under tiden.',
  verify_level_2_click_verification_button: 'Tryck på knappen för att ta foton av din id-handling och ditt ansikte.',
  sumsub_access_token_is_expired: 'Tiden gick ut. Starta kontrollen igen.',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `Jag godkänner att ${provider}, ett företag som granskar dokument åt oss, får foton av min id-handling och mitt ansikte.`,
  ekyc_provider_agreement_missed: 'Markera rutan för att fortsätta.',
  // The same fact as in ekyc_provider_agreement, but told to the user ("din id-handling") instead
  // of spoken by the user ("min id-handling"). That one is worded as consent and goes with the
  // demand to tick a box; this one only informs. The two should name the same recipient and the
  // same photos, so a change to one calls for a look at the other.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider}, ett företag som granskar dokument åt oss, får foton av din id-handling och ditt ansikte.`,
  ekyc_take_photos: 'Ta dina foton',
  ekyc_check_failed: 'Kontrollen misslyckades. Försök en gång till, gärna på en ljus plats.',

  // The app's own camera
  ekyc_face_verification: 'Ditt ansikte',
  ekyc_result: 'Resultat',
  ekyc_step_not_support_on_current_version: 'Uppdatera appen för det här steget',
  ekyc_capture_side_description: 'Få in den här sidan i ramen:',
  ekyc_frontside_of_identity: 'Id-handlingens framsida',
  ekyc_backside_of_identity: 'Id-handlingens baksida',
  ekyc_get_app: 'Hämta appen',
  ekyc_only_reviewers: 'Bara de som granskar dina dokument ser det här.',
  ekyc_choose_document: 'Vilken id-handling har du med dig?',
  ekyc_choose_document_help: 'Använd originalet: en kopia eller en skärmbild godkänns inte.',
  ekyc_photo_page: 'Sidan med ditt foto',
  ekyc_capture_help: 'Lägg den på ett mörkt underlag i bra ljus, och håll fingrarna borta från texten.',
  ekyc_check_photo: 'Syns alla fyra hörn på fotot, och går varje ord att läsa?',
  ekyc_retake: 'Ta om',
  ekyc_use_photo: 'Använd fotot',
  ekyc_change: 'Ändra',
  ekyc_typed_help: 'Vi jämför det här med din id-handling. Det tar en minut.',
  ekyc_document_ready: 'Din id-handling är klar',
  ekyc_hand_in: 'Skicka för granskning',
  ekyc_no_camera: 'Vi kan inte använda kameran',
  ekyc_no_camera_help:
    'Tillåt Vantorix att använda kameran, och stäng andra appar som använder den. Försök sedan igen. Du kan också verifiera utan kamera.',
  ekyc_open_settings: 'Öppna inställningar',
  ekyc_face_why:
    'Det här visar att id-handlingen är din. Det tar ungefär 5 sekunder, och du behöver inte trycka på något.',
  ekyc_face_by_hand:
    'Enheten kan inte hitta ditt ansikte själv. Kontrollera att det fyller cirkeln och starta sedan: vi tar tre foton på tre sekunder.',
  ekyc_face_start: 'Ta mina foton',
  // Takes a real number, not the Values type, because the strict comparison with 1 picks between
  // singular and plural. 1 gives "1 sekund", 3 gives "3 sekunder" and 0 gives "0 sekunder", which
  // is right in Swedish. The string "1" would fail the comparison and get the plural, so a number
  // should not be turned into text before the call. A fraction is printed as it stands; a
  // countdown should be rounded first.
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => (seconds === 1 ? '1 sekund' : `${seconds} sekunder`),
  ekyc_face_missing: 'Titta in i cirkeln',
  ekyc_face_not_alone: 'Bara du ska vara med på bilden',
  ekyc_face_cut_off: 'Gå bakåt lite',
  ekyc_face_found: 'Håll dig stilla',
  ekyc_face_recording: 'Fortsätt titta hit',
  ekyc_face_outside: 'Flytta ansiktet in i cirkeln',
  ekyc_face_ready: 'Dina foton är klara',
  ekyc_face_too_dark: 'Det är för mörkt för att se ditt ansikte bra. Tänd en lampa, eller titta mot ett fönster.',
  ekyc_face_not_sent: 'Dina foton har inte skickats',
  mde_cannot_process_file: 'Det gick inte att spara fotot. Kontrollera anslutningen och försök igen.',
  wrong_orientation: 'Håll telefonen upprätt.',
  vantorix_ekyc_not_supported:
    'Du verifierar med kameran i vår mobilapp. Öppna Vantorix i telefonen för att fortsätta.',
  vantorix_ekyc_only_support_newest_version: 'Uppdatera appen för att verifiera din identitet.',
  update: 'Uppdatera appen',
  upgrade_mobile_app_message: 'Det här fungerar från och med appens senaste version. Uppdateringen tar en minut.',

  // How far one is
  more_details: 'Detaljer',
  learn_more: 'Läs mer',
  kyc_verified_level_at: 'Uppnått hittills:',
  kyc_market_quota_title: 'Skapa annonser',
  kyc_market_quota_desc1: 'Större belopp:',
  and: 'och',
  kyc_market_quota_desc2: '(andra nivåer: mindre belopp eller inga)',
  kyc_levels_open: 'Vad du kan göra',
  kyc_level_0_opens: 'Ta emot krypto',
  kyc_level_1_opens: 'Sätta in och ta ut',
  kyc_level_1b_opens: 'Detsamma. En kontroll till, så kan du handla med andra',
  kyc_level_2_opens: 'Handla med andra',
  kyc_buying_limits: 'Köpa krypto av andra',
  // The amount carries its own currency, and "per dag" is fixed in the wording, so a limit for
  // another period cannot be shown with this entry. Where there is no limit, kyc_no_limit is the
  // matching text; no special value of amount produces it.
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `Upp till ${amount} per dag`,
  // Means the given level and those above it, so the caller passes the lowest level that
  // qualifies: 2 gives "Nivå 2 och högre". For one level alone, level_name is the fitting label.
  kyc_levels_from: ({ level }: Values<'level'>) => `Nivå ${level} och högre`,
  kyc_no_limit: 'Ingen daglig gräns',
  kyc_at_level: ({ level }: Values<'level'>) => `Du är på nivå ${level}`,
  // The order matters: done comes first and the total second, so 2 and 5 give "2 av 5 klara".
  // Nothing is compared or counted here, and the caller must take both figures from the same list
  // for the line to make sense.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `${done} av ${all} klara`,
  kyc_item_phone: 'Telefonnummer',
  kyc_item_documents: 'Din id-handling',
  kyc_item_full_documents: 'Din id-handling på en handskriven lapp',
  kyc_item_bank: 'Bankkonto',
  kyc_item_long_time_trader: 'Har handlat länge',
  kyc_item_peers: 'Betrodd av andra',
  kyc_next_phone: 'Nu är det dags för ditt telefonnummer. Du behöver det för att sätta in och ta ut pengar.',
  kyc_next_phone_coins:
    'Nu är det dags för ditt telefonnummer. Du behöver det för att ta ut krypto och handla med andra.',
  kyc_next_basic_documents: 'Nu är det dags för din id-handling, i två steg. Du behöver båda för att handla med andra.',
  kyc_next_documents: 'Nu är det dags för din id-handling. Du behöver den för att handla med andra.',
  kyc_next_full_documents:
    'Nu är det dags för en kontroll till av din id-handling. Du behöver den för att handla med andra.',
  kyc_next_bank: 'Nu är det dags för ditt bankkonto. Då ser andra användare att det är kontrollerat.',
  kyc_refused: 'Vi kunde inte godkänna dina dokument. Se vad du behöver ändra och skicka dem igen.',
  kyc_refused_bank: 'Vi kunde inte verifiera ditt bankkonto. Se varför och försök igen.',
  kyc_in_review: 'Vi granskar det du skickade. Du kan lämna sidan: du ser resultatet här.',
  kyc_done_for_now: 'Det var allt för nu. Eventuella fler nivåer kommer när du handlar.',
  kyc_verify_bank: 'Verifiera ditt bankkonto',
  kyc_time_phone: 'Ungefär en minut. Vi skickar en kod med sms.',
  kyc_time_documents: 'Ungefär 3 minuter. Ha ditt id-kort eller pass redo.',
  kyc_time_documents_india: 'Ungefär 4 minuter. Ha ditt PAN-kort redo, och ditt id-kort eller pass.',
  kyc_time_full_documents: 'Ungefär 3 minuter. Ha id-handling, penna och papper redo.',
  kyc_time_bank: 'Ungefär en minut. Ha ditt kontonummer redo.',
  kyc_time_bank_proof: 'Ungefär 3 minuter. Ha ditt kontonummer redo, och ett bevis på att kontot är ditt.',
  kyc_privacy: 'Bara de som granskar dina dokument ser dem.',
  kyc_questions: 'Frågor om verifiering',
  kyc_rating_open: 'Berätta hur det gick',
  kyc_rating_title: 'Hur var det att verifiera din identitet?',
  // The top of the scale is written into the text, so score has to be on a scale that ends at 5: 4
  // gives "4 av 5 stjärnor". A rating with another number of stars would need a change here as
  // well as in the control that collects it.
  kyc_rating_score: ({ score }: Values<'score'>) => `${score} av 5 stjärnor`,
  kyc_rating_comment: 'Vad borde vi göra bättre? (valfritt)',
  kyc_rating_send: 'Skicka',
  kyc_rating_thanks: 'Tack. Vi använder det för att göra det här enklare.',
  kyc_rating_not_sent: 'Det gick inte att skicka. Kontrollera anslutningen och försök igen.',

  // Your bank account
  bank_not_verifiable_explanation_1: 'Dina dokument är godkända tills vidare. Vi granskar dem fortfarande.',
  bank_not_verifiable_explanation_2: 'När det är klart kan du verifiera ditt bankkonto här.',
  bank_proof: 'Bevis på att kontot är ditt',
  bank_verification_mismatched_warn:
    'Namnet på kontot är inte namnet på din id-handling. Använd ett konto i ditt eget namn.',
  bank_verification_mismatched_warns: 'Namnen stämmer fortfarande inte. Du har ett försök kvar.',
  bank_verification_over_mismatched: 'Namnen stämde inte. Kontakta kundtjänst för att verifiera ditt bankkonto.',
  bank_verification_intro: 'Kontot måste stå i ditt eget namn. Vi kontrollerar bara namnet: inget dras från kontot.',
  // Shows the name from the identity document as a line to compare with the name on the bank
  // account. It is printed exactly as passed, with no change of case or order, so a difference
  // that the user sees comes from the data. The warning that belongs to a difference is a separate
  // entry, bank_name_differs.
  bank_name_on_id: ({ name }: Values<'name'>) => `På din id-handling: ${name}`,
  bank_name_differs:
    'Det här är inte namnet på din id-handling. Efter några felaktiga försök kan bara kundtjänst verifiera ditt konto.',
  bank_proof_remove: 'Ta bort filen',
  bank_documents_first:
    'Namnet på kontot måste stämma med din id-handling. Du kan lägga till kontot här när din id-handling är verifierad.',
  bank_verifying: 'Vi kontrollerar ditt konto',
  bank_verifying_next: 'Du kan lämna sidan, kontrollen fortsätter.',
  bank_verified: 'Ditt bankkonto är verifierat',
  bank_verified_next: 'Nu ser andra användare att du har ett bankkonto i ditt eget namn.',
  bank_refused: 'Vi kunde inte verifiera ditt bankkonto',

  // Sharing the result with another wallet
  share_kyc_title: 'Dela ditt resultat',
  share_kyc_result: 'Godkänn och dela',
  share_kyc_result_term_1:
    'Din plånboksapp frågar om din identitet är verifierad. Vi svarar ja eller nej, aldrig med dina dokument.',
  share_phone_status_term:
    'Din plånboksapp frågar om ditt telefonnummer är verifierat. Vi svarar ja eller nej, aldrig med numret.',
  share_kyc_wallet: 'Svaret går till den här plånboken:',
  share_kyc_later: 'Inte nu',
  share_kyc_done: 'Klart. Din plånboksapp får svaret så snart vi har det.',
  share_kyc_result_error: 'Det gick inte att dela ditt resultat. Kontrollera anslutningen och försök igen.',
};
