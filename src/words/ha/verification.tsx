/*
 * Holds the Hausa wording for verifying an account: the phone number, identity documents, the face
 * check, the levels reached, the bank account and sharing the result with a wallet. One object
 * maps each key to a plain string, or to a function where a value or markup belongs in the
 * sentence. Functions that take Nodes return markup and set the values in it as children, while
 * those that take Values return a string built from a template. No state is kept and no key
 * depends on another having been read first, so callers decide what is shown and when. Sentences
 * that appear in two forms, such as the spoken video text, are written out twice and have to be
 * changed together.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * The annotation is derived from the English table, which is imported as a type and so adds
 * nothing at run time. A plain string is read directly and a function has to be called, so turning
 * one into the other also changes how callers use the key. Prompts address the reader with the
 * plural "ku", while many button labels use the short form, as in "Tura"; new text should follow
 * its neighbours. Keys such as verify_phone_alert_message_0 to _3 are alternative wordings of one
 * request, each complete by itself, whereas the numbered level 2 guides are separate points that
 * belong together.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>Dole hotonku ya cika waɗannan sharuɗɗa:</P>
      <Ul>
        <Li>Ba a gyara shi ba.</Li>
        <Li>Ya fita sosai, ba dishi-dishi ba.</Li>
        <Li>Yana nuna duk kusurwoyi huɗu na katin shaidar kansa, ba na kwafi ba.</Li>
        <Li>Ana ganin hannun da yake riƙe da takardar sosai.</Li>
        <Li>Da hannu aka rubuta kalmomin takardar.</Li>
      </Ul>
      <P>Ba za mu iya karɓar hoton da bai cika su duka ba.</P>
    </>
  ),
  // The document is named after a colon, so the sentence needs no agreement with its gender or
  // number. The lower-case id_photo and face_photo read well here: the first gives "Kafin ku ɗora:
  // hoton katin shaidarku".
  note_before_upload: ({ docType }: Values<'docType'>) => `Kafin ku ɗora: ${docType}`,
  // Takes no values but is still a function, because the document names are bold and the markup is
  // built when it is called. The explicit space after the second comma is needed: JSX drops a line
  // break together with the blanks around it, so "Aadhaar," and "fasfo" would otherwise touch. The
  // closing "ɗinku" belongs to the whole list, so a new document goes before it.
  verify_front_voter_id_instruction: () => (
    <VText>
      Ku ɗauki hoton gaba da hoton baya na <VText bold>katin zaɓe</VText>, <VText bold>katin Aadhaar</VText>,{' '}
      <VText bold>fasfo</VText> ko <VText bold>lasisin tuƙi</VText> ɗinku.
    </VText>
  ),
  // Tells the user how to film and then quotes the sentence to say. The words between the
  // quotation marks repeat man_hold_id_video_instruction, so a change to one belongs in the other,
  // or people would be shown two different sentences to speak. siteName() is called inside the
  // function, so the name is looked up each time the text is built and not once when the module
  // loads. The full stop and closing quotation mark sit on their own line, yet JSX trims that
  // break and they follow the code directly.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Ku riƙe katin shaidarku ko fasfo kusa da fuskarku, ku ɗauki bidiyo ku ce: "Yau {current_date} ne. Ina so in sayi
      crypto a {siteName()} da adireshin email {your_email}. Code ɗina shi ne{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ."
    </VText>
  ),
  // The spoken sentence alone, without the filming directions or quotation marks, for places where
  // it stands by itself. It is in the first person ("Ina so", "Code ɗina") because the user reads
  // it aloud, so it must not be changed to the "ku" used in the prompts. The explicit space before
  // the coloured code is kept on purpose, and the full stop after it gets none: with the code 4821
  // the end reads "shi ne 4821."
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Yau {current_date} ne. Ina so in sayi crypto a {siteName()} da adireshin email {your_email}. Code ɗina shi ne{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      .
    </VText>
  ),
  // Returns a string, unlike the two video texts that use the same three values, so these must be
  // plain text: a markup element put into the template would print as "[object Object]". The
  // straight quotation marks enclose exactly what is to be written by hand, in the order email,
  // date, code. The video sentence puts the date first, so the two orders should not be mixed up
  // when copying.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `Ku ɗora katin shaidarku a kan takarda wadda kuka rubuta "${your_email} ${current_date} ${random_instruction}" a kanta.`,
  // Shows the code within a sentence, with the success colour setting it apart from the words. The
  // explicit space before it prevents "shi ne" from running into the code, since the line break
  // there does not count as a blank. The value is a node, so a caller can pass markup, for
  // instance a placeholder while the code is loading.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Code ɗinku na tabbatar da waɗannan takardu shi ne{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      .
    </VText>
  ),
  // Here the sentence goes on after the code, so an explicit space is needed on both sides of the
  // bold part. Without the second one, the code 4821 would read "4821a bidiyonku".
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Ku faɗi code ɗin{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      a bidiyonku.
    </VText>
  ),
  // The outer bold part covers the label and the code, and the inner one adds the colour to the
  // code alone. The separator is a string in braces because its leading space has to survive: as
  // bare text on its own line it would lose that space and the dot would touch the code. The text
  // ends in a colon and the remaining time is not among its values, so the caller has to place the
  // time right after it.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        Code ɗinku{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · Sauran lokaci:'}
    </VText>
  ),
  // Hausa puts the number after the noun, so the unit and the value are bold together, as in
  // "minti 3". The noun keeps its form for any number, so no plural case is needed, and a range
  // such as "3-5" also fits. The unit is part of the text, so the value must come without one. The
  // type is set on the inner text as well as the outer, and both should be changed together to
  // keep one size.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      Yawanci muna duba takardu cikin kusan{' '}
      <VText bold type="l2">
        minti {minutes}
      </VText>
    </VText>
  ),
  // The callback is added to the Nodes type by an intersection because it is a handler and not
  // something to display. The link gets no address here, so what happens on a click is entirely up
  // to onClick. The brackets are inside the link and are therefore clickable too. "a rana" already
  // says that the limit is per day, so quota should hold just the amount with its currency.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      Yanzu za ku iya saye da sayar da coin har zuwa {quota} a rana.{' '}
      <ExternalLink onClick={onClick}>(Duba iyakoki)</ExternalLink>
    </VText>
  ),
  // The two numbers have opposite roles: "daga" introduces the user's own number, which sends the
  // message, and "zuwa" the number that receives it. Swapping them would still compile but would
  // tell people to write to themselves. The message, like both numbers, is bold because it has to
  // be copied or compared exactly; the app's name is not. The explicit space before the line break
  // keeps the sender's number apart from "zuwa".
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      Don tabbatar da lambarku, ku tura saƙon <VText bold>{message}</VText> daga <VText bold>{userPhoneNumber}</VText>{' '}
      zuwa <VText bold>{messengerPhoneNumber}</VText> ta {messengerApp}.
    </VText>
  ),
  // All three values go into a plain string, so they must be formatted beforehand. The text names
  // no coin, which means coin_amount has to bring its unit: "5" alone would read as receiving just
  // "5" from the sender.
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `Ku tabbatar da ${phone_number} don karɓar ${coin_amount} daga ${sender}.`,

  // Shared by several of these pages
  sure_phone_request_support_notice: 'Code bai zo ba tukuna? Ku danna "Nemi customer care".',
  // The size limits are followed by "MB" in the text, so they must be bare numbers: 10 and 50 give
  // "Hotuna har zuwa 10 MB, bidiyo har zuwa 50 MB". Passing "10 MB" would print the unit twice.
  // The extensions are set in as one piece with no separators added, so a list has to be joined
  // before it gets here. The explicit space after the second "har zuwa" keeps it apart from the
  // video limit on the next line.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      Ku ɗora ɗaya daga cikin waɗannan:
      <Ul>
        <Li>Takarda daga bankinku da take tabbatar da account ɗinku, ko wata shaidar account</Li>
        <Li>
          Bidiyon screen na profile ɗinku a app ɗin bankinku, mai nuna sunanku, lambar katin shaidarku da lambar wayarku
        </Li>
      </Ul>
      Irin fayil: {extensions}. Hotuna har zuwa {uploadImageSizeLimitInMB} MB, bidiyo har zuwa{' '}
      {uploadVideoSizeLimitInMB} MB.
    </VText>
  ),
  // Adds no unit, unlike bank_proof_description, so max_size must contain it: "5 MB" gives "Har
  // zuwa 5 MB kowane fayil".
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `Har zuwa ${max_size} kowane fayil`,
  // An invitation to reach a level, so the value is the level aimed at and not the present one;
  // kyc_at_level states the present one.
  kyc_level: ({ level }: Values<'level'>) => `Ku yi tabbatarwa don kai level ${level}`,
  ekyc_identity_verification: 'Tabbatar da shaidarku',
  // Says which level a check leads to. The value is set in as it comes, so an undefined level
  // would show up as the word "undefined".
  kyc_gives_level: ({ level }: Values<'level'>) => `Yana ba ku level ${level}`,
  // The bare name of a level, with a capital because it stands alone; inside sentences the
  // neighbouring texts write "level" in lower case.
  level_name: ({ level }: Values<'level'>) => `Level ${level}`,
  verify_now_button: 'Tabbatar yanzu',

  // Your phone number
  addPhone: 'Saka lambar wayarku',
  needAddPhone: 'Babu lambar waya a account ɗinku tukuna.',
  phone_verification_transaction_purpose:
    'Za mu turo muku code ta SMS. Sauran masu ciniki za su ga cewa an tabbatar da lambarku ne kawai.',
  sure_phone_resend: 'Turo wani code',
  verify_phone: 'Tabbatar da lambar wayarku',
  verify_phone_now: 'Tabbatar da lambar waya',
  verify_now_to_proceed_with_transaction: 'Yana ɗaukar minti ɗaya. Kuna buƙatar haka don cire kuɗi da ciniki.',
  phone_field: 'Lambar waya',
  phone_number_missing: 'Ku rubuta lambar wayarku.',
  phone_code_request: 'Turo min code ta SMS',
  // Claims that the SMS has gone out, so it fits after the request has succeeded and not while it
  // is still running. The full stop follows the number directly, so the number should not end in
  // punctuation of its own.
  phone_code_texted: ({ number }: Values<'number'>) => `Mun tura code ta SMS zuwa ${number}.`,
  // The counterpart for a code that is spoken in a call. It is in the present tense, since the
  // phone may still be ringing when this is read, whereas phone_code_texted reports something
  // finished.
  phone_code_called: ({ number }: Values<'number'>) => `Muna kiran ${number} don gaya muku code.`,
  phone_code_incomplete: 'Ku rubuta duk lambobi 6 na code ɗin.',
  phone_code_check: 'Tabbatar da lamba',
  phone_use_other_number: 'Yi amfani da wata lamba',
  phone_support_request: 'Nemi customer care',
  phone_support_requested: 'Mun gaya wa customer care. Za su rubuto muku ta email.',
  phoneRequestRemoval: 'Cire lambar wayarku',
  // Asks for the code without naming SMS or a call, so the wording does not tie it to one way of
  // sending. It has to get the same number the code went to, or the user would look for it on the
  // wrong phone.
  phone_code_awaited: ({ number }: Values<'number'>) => `Ku rubuta code ɗin da muka tura zuwa ${number}.`,
  phone_remove: 'Cire',
  phone_remove_consequence:
    'Ba za ku iya yin ciniki ko cirewa ba sai kun tabbatar da wata lamba. Bayan haka, sai wata awa 24 ta wuce kafin ku iya cirewa ko tura kuɗi ko coin.',
  phone_remove_needs_authenticator:
    'Don cire lambarku, muna buƙatar code daga app ɗinku na authenticator. Ku fara kunna app ɗin a saitunanku.',
  phone_authenticator_settings: 'Kunna app ɗin authenticator',
  phone_authenticator_code: 'Code daga app ɗinku na authenticator',
  phone_wrong_authenticator_code: 'Wannan code ba daidai ba ne. Ku rubuta na ƙarshe daga app ɗinku na authenticator.',
  phone_removed: 'An cire lambar wayarku.',

  // What stands at the top of pages
  access_limited: 'An kashe wasu abubuwa a account ɗinku.',
  you_need: 'Don sake amfani da komai:',
  verify_now: 'Tabbatar da shaidarku',
  account_coin_transfer_temporarily_disabled:
    'Don kare ku, ba za ku iya cirewa ko tura kuɗi ko coin a yanzu ba. Idan mai saye ya biya ku, za ku iya miƙa masa coin ɗinsa har yanzu. Za ku sake iya cirewa da turawa daga:',
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) =>
    `${service} ɗinku yana jiran amincewa. Lokacin amincewa:`,
  // The device comes last, after a colon, so its name needs no grammatical fitting. When no name
  // is known, new_device_unknown can take its place: it starts in lower case and reads on from the
  // colon. An empty string would leave the sentence ending in ": ." with nothing between.
  new_device_signed_in: ({ device }: Values<'device'>) => `An buɗe account ɗinku a sabuwar na'ura: ${device}.`,
  new_device_unknown: "na'urar da ba a sani ba",
  new_device_check: "Ba ku ba ne? Ku duba na'urorinku",
  verify_phone_alert_message_0: 'Ku tabbatar da lambar wayarku don yin ciniki da tura coin.',
  verify_phone_alert_message_1:
    'Don yin ciniki da tura coin, kuna buƙatar lambar waya da aka tabbatar. SMS ɗaya ya isa a tabbatar da ita.',
  verify_phone_alert_message_2: 'Ku kare account ɗinku: ku tabbatar da lambar wayarku.',
  verify_phone_alert_message_3: 'Ba za ku iya yin ciniki da mutane ba sai an tabbatar da lambar wayarku.',
  verify_document_alert_message_0: 'Ku tabbatar da shaidarku don yin ciniki da mutane.',
  verify_document_alert_message_1:
    'Don yin ciniki da mutane, ku tabbatar da shaidarku. Kuna buƙatar katin shaidarku da ƴan mintuna.',
  verify_document_alert_message_2:
    'Masu ciniki suna amincewa da mutanen da muka tabbatar da shaidarsu. Ku tabbatar da taku.',
  verify_document_alert_message_3: 'Katin shaidarku yana kusa? Ku tabbatar da shaidarku yanzu.',
  verify_document_now: 'Tabbatar da shaida',

  // Documents
  verify_document: 'Tabbatar da katin shaidarku',
  verify_document_description:
    'Ku shirya katin shaidarku, fasfo ko lasisin tuƙi. Yana ɗaukar kusan minti 3, kuma masu duba takardunku ne kawai suke ganinsu.',
  verify_face_description: 'Yanzu ku nuna fuskarku. Bai kai minti ɗaya ba.',
  document_rejected: 'Ba mu iya karɓar takardunku ba',
  kyc_rejected_description:
    'Ba za mu iya karɓar sababbin takardu daga gare ku ba. Idan kuna ganin kuskure ne, customer care za su sake dubawa tare da ku.',
  rejected: 'Ba a karɓa ba',
  rejected_reason: 'Dalili',
  portrait_photo: 'Hoton fuskarku',
  // The number is supplied by the caller in this and the following step titles, so steps can be
  // left out or reordered without touching the words. With 1 this gives "Mataki 1: Ƙasar katin
  // shaidarku". The titles do no counting themselves, so the caller must keep the numbers
  // consecutive.
  select_country_step: ({ number }: Values<'number'>) => `Mataki ${number}: Ƙasar katin shaidarku`,
  // document_pan_why ties this card to India, so the step does not concern everyone. Where it is
  // left out, the steps after it have to be given lower numbers.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `Mataki ${number}: Katinku na PAN`,
  // Asks for the kind of document, whereas select_country_step asks for the country that issued
  // it.
  select_id_type_step: ({ number }: Values<'number'>) => `Mataki ${number}: Irin katin shaida`,
  // Speaks of the identity document alone; the photo of the face has a title of its own in
  // upload_face_image_step.
  upload_id_image_step: ({ number }: Values<'number'>) => `Mataki ${number}: Hoton katin shaidarku`,
  enter_personal_info_step: ({ number }: Values<'number'>) => `Mataki ${number}: Game da ku`,
  // Names the face in general and not a photo, which suits a live check; upload_face_image_step is
  // the title that asks for a picture.
  liveness_detection_step: ({ number }: Values<'number'>) => `Mataki ${number}: Fuskarku`,
  // Meant for the case document_dob_why describes, where the identity document does not show the
  // date of birth. The number therefore depends on which steps came before it.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `Mataki ${number}: Ranar haihuwarku`,
  select_country_document: 'Katin shaidarku na wace ƙasa ne?',
  select_document_type: 'Katin shaidar da yake tare da ku',
  choose_upload_id_method: 'Ta yaya kuke so ku saka katin shaidarku?',
  upload_image_from_device: 'Tura hoto',
  id_photo: 'hoton katin shaidarku',
  face_photo: 'hoton fuskarku',
  id_acceptable_criteria_1: 'Duk kusurwoyi huɗu suna cikin hoton.',
  id_acceptable_criteria_2: 'Ana iya karanta kowace kalma.',
  id_unacceptable_criteria_1: 'Ba kwafi, scan ko screenshot ba.',
  id_unacceptable_criteria_2: 'Kada yatsa ko ƙyallin haske ya rufe rubutu.',
  id_unacceptable_criteria_3: 'Ba takardun da lokacinsu ya ƙare ba.',
  face_acceptable_criteria_1: 'Duk fuskarku tana cikin hoton, a haske mai kyau.',
  face_unacceptable_criteria_1: 'Ba hula, mask ko baƙin gilashi.',
  face_unacceptable_criteria_2: 'Ba filter ko hoton da aka gyara.',
  face_unacceptable_criteria_3: 'Ba hoton wani hoto ko na katin shaida ba.',
  good_picture: 'Ya yi kyau',
  id_blurred: 'Dishi-dishi',
  id_covered: 'An rufe',
  id_glare: 'Ƙyalli',
  face_wearing_accessories: 'An rufe fuska',
  face_blurred: 'Dishi-dishi',
  face_id_captured: 'Hoton katin shaida',
  verify_id_header: 'Katin shaidarku',
  verify_face_header: 'Hoton fuskarku',
  verify_pan_card_header: 'Katin PAN',
  verify_liveness_detection_face_header: 'Duba fuska',
  verify_dob_proof_header: 'Shaidar ranar haihuwarku',
  verify_id_over_paper_header: 'Katin shaidarku a kan rubutun hannu',
  verify_front_voter_id_header: 'Gaban katin shaidarku',
  verify_back_voter_id_header: 'Bayan katin shaidarku',
  verify_man_hold_id_video_header: 'Bidiyonku tare da katin shaidarku',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: 'Tabbatar ta wata hanya',
  feedback_placeholder: 'Wace matsala aka samu? (ba dole ba)',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `Mataki ${number}: Hoton fuskarku`,
  document_country_why: "Kowace ƙasa tana da takardunta, don haka muna duba naku bisa ƙa'idojinta.",
  document_kind_why: 'Ku zaɓi wanda har yanzu yake aiki kuma yake tare da ku.',
  document_pan_why:
    'Indiya tana neman katinku na PAN idan kuna cinikin coin. Hoto ɗaya ya isa: yana ɗaukar minti ɗaya.',
  document_id_why:
    'Yana nuna mana cewa da gaske ku ne, kuma masu duba shi ne kawai suke ganinsa. Hoto ɗaya ya isa: yana ɗaukar minti ɗaya.',
  document_face_why:
    'Muna kwatanta shi da hoton da ke katin shaidarku, don kada wani ya yi amfani da shi. Yana ɗaukar sakan kaɗan.',
  document_about_you_why: 'Ku rubuta komai daidai yadda yake a katin shaidarku. Yana ɗaukar minti ɗaya.',
  document_dob_why:
    'Katin shaidarku bai nuna ranar da aka haife ku ba. Ku saka takardar da ta nuna ta, kamar fasfo ko takardar haihuwarku.',
  document_last_name: 'Surname',
  document_first_name: 'First name da middle name',
  document_date_of_birth: 'Ranar haihuwa',
  nin_slip: 'Takardar NIN',
  documents_hand_in: 'Tura a duba',
  document_received: 'Mun karɓi takardarku.',
  documents_not_loaded: 'Mun kasa buɗe takardunku. Ku duba intanet ɗinku, sannan ku sake gwadawa.',
  documents_to_next_level: 'Ci gaba zuwa level na gaba',

  // Documents for level 2
  verify_voter_id_header: 'Gaba da bayan katin shaidarku',
  documents_asked_first: 'A duba shaidarku sau ɗaya, sannan za ku iya ci gaba.',
  documents_once_more: 'An karɓi katin shaidarku. Saura dubawa ɗaya, sannan za ku iya ci gaba.',
  document_paper_why:
    'Yana nuna cewa katin shaidarku na gaske ne kuma yana hannunku yau, kuma masu duba shi ne kawai suke ganinsa. Ku ware kusan minti 2.',
  document_paper_how:
    'Ku rubuta waɗannan kalmomi da hannu a kan takarda. Ku ɗora katin shaidarku a kanta, ku ɗauki hoto ɗaya na su biyun.',
  document_voter_id_why: 'Hoto ɗaya na kowane gefe ya isa: yana ɗaukar minti ɗaya. Masu duba su ne kawai suke ganinsu.',
  document_video_why:
    'Yana nuna cewa ba wani ne yake amfani da katin shaidarku ba, kuma masu duba shi ne kawai suke ganinsa. Sakan kaɗan sun isa.',
  document_new_code: 'Samu sabon code',

  // Photos and videos of documents, before they are sent
  document_take_image: 'Ɗauki hoto',
  document_retake_image: 'Ɗauki wani hoto',
  document_choose_image: 'Zaɓi hoto',
  document_choose_other_image: 'Zaɓi wani hoto',
  document_take_video: 'Ɗauki bidiyo',
  document_retake_video: 'Ɗauki wani bidiyo',
  document_choose_video: 'Zaɓi bidiyo',
  document_choose_other_video: 'Zaɓi wani bidiyo',
  document_your_photo: 'Hotonku',
  document_your_video: 'Bidiyonku',
  document_no_camera: 'Ba ma iya amfani da kyamararku. Ku ba da izini a saitunanku, ko ku zaɓi hoto.',
  document_no_camera_video: 'Ba ma iya amfani da kyamararku. Ku ba da izini a saitunanku, ko ku zaɓi bidiyo.',
  document_too_dark: 'Wannan hoto kamar ya yi duhu, ba a iya karantawa. Ku sake ɗauka a haske mai kyau.',
  document_too_blurred: 'Wannan hoto kamar ya yi dishi-dishi. Ku riƙe wayarku ba motsi, ku sake ɗauka.',
  document_too_small: 'Wannan hoto kamar ya yi ƙanƙanta, ba a iya karantawa. Ku matsa kusa, ko ku zaɓi ainihin hoton.',
  document_send_anyway: 'Yi amfani da shi haka',
  document_send_again: 'Sake turawa',
  document_sending: 'Ana turawa',
  document_uploaded: 'An ɗora',

  // After the documents were handed in
  documents_checking: 'Muna duba takardunku',
  documents_checking_leave: 'Za ku iya barin wannan shafi. Dubawar za ta ci gaba, kuma za mu sanar da ku.',
  documents_checking_go_on: 'Da zarar an karɓe su, za ku iya ci gaba a nan.',
  documents_checking_next: 'Da zarar an karɓi komai, za ku iya yin ciniki da mutane.',
  documents_checking_one_more: 'Don yin ciniki da mutane, kuna kuma buƙatar tura ƙarin takardu.',
  documents_phone_missing: 'Ku tabbatar da lambar wayarku ma: kuna buƙatar ta don yin ciniki da mutane.',
  documents_accepted: 'An karɓi takardunku',
  documents_accepted_next: 'Yanzu za ku iya yin ciniki da mutane.',
  documents_accepted_one_more: 'Saura dubawa ɗaya, sannan za ku iya yin ciniki da mutane.',
  documents_refused: 'Wasu takardu suna buƙatar sake gwadawa',
  documents_refused_next: 'Abin da muka lissafa a nan ne kawai za ku sake turawa. Sauran an riga an karɓe su.',
  documents_send_again: 'Sake turawa',
  documents_see_levels: 'Duba levels ɗinku',

  // A check of the face
  liveness_reason:
    'Idan kuka kalli kyamara, za mu ga cewa da gaske ku ne. Yana ɗaukar kusan sakan 20, kuma masu duba takardunku ne kawai suke gani.',
  liveness_start: 'Fara duba fuska',
  liveness_done_here: "An gama a wannan na'ura",
  liveness_go_back: "Ku koma na'urar da kuka fara da ita. Za ku iya ci gaba a can.",
  id_show_to_camera: 'Ku nuna wa kyamara katin shaidarku',
  id_waiting: 'Muna duba katin shaidarku.',
  liveness_verification_waiting_message: 'Muna duba bidiyonku.',
  liveness_verification_error_message:
    'Dubawar ba ta yi ba. Ku sake gwadawa, ko ku tura wa customer care wannan lambar bayani:',
  liveness_verification_not_supported_media:
    'Ba ma iya amfani da kyamara a nan. Ku ci gaba a wani browser, ko a waya mai kyamara.',
  scan_qr_code_or_copy_link_on_another_device: 'Ku yi scan ɗin code ɗin da wayarku, ko ku buɗe wannan link a can',
  ekyc_too_many_failed_message: 'An gwada sau da yawa, amma ba ta yi ba. Za ku iya tabbatarwa ta wata hanya.',
  verify_level_2_documents_guide_1: 'Ku kasance da katin shaidarku: na gaske, ba kwafi ba.',
  verify_level_2_documents_guide_2: 'Ku nemi wuri mai haske, wanda ba ya ƙyalli.',
  verify_level_2_documents_guide_3: 'Ku cire hula, mask da baƙin gilashi.',
  verify_level_2_documents_guide_4: 'Ku ware kusan minti 3. Kada ku rufe shafin kafin a gama.',
  verify_level_2_click_verification_button: 'Ku danna maɓallin don ɗaukar hoton katin shaidarku da na fuskarku.',
  sumsub_access_token_is_expired: 'Lokaci ya ƙare. Ku sake fara dubawar.',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `Na yarda cewa ${provider}, kamfanin da yake duba mana takardu, zai karɓi hoton katin shaidata da na fuskata.`,
  ekyc_provider_agreement_missed: 'Ku sa alama a wannan akwati don ci gaba.',
  // Tells the user what ekyc_provider_agreement has them agree to. That one is in the first person
  // ("Na yarda", "shaidata") because it is the user's own statement, and this one addresses them
  // with "ku". Both name the same recipient and the same two photos, so a change in what is passed
  // on has to be made in both.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider}, kamfanin da yake duba mana takardu, zai karɓi hoton katin shaidarku da na fuskarku.`,
  ekyc_take_photos: 'Ɗauki hotunanku',
  ekyc_check_failed: 'Dubawar ba ta yi ba. Ku sake gwadawa, a wuri mai haske idan za ku iya.',

  // The app's own camera
  ekyc_face_verification: 'Fuskarku',
  ekyc_result: 'Sakamako',
  ekyc_step_not_support_on_current_version: 'Ku sabunta app don wannan mataki',
  ekyc_capture_side_description: 'Ku saka wannan gefe a cikin firam:',
  ekyc_frontside_of_identity: 'Gaban katin shaidarku',
  ekyc_backside_of_identity: 'Bayan katin shaidarku',
  ekyc_get_app: 'Sauke app',
  ekyc_only_reviewers: 'Masu duba takardunku ne kawai suke ganin wannan.',
  ekyc_choose_document: 'Wane katin shaida yake tare da ku?',
  ekyc_choose_document_help: 'Ku yi amfani da na gaske: ba za a karɓi kwafi ko screenshot ba.',
  ekyc_photo_page: 'Shafin da yake da hotonku',
  ekyc_capture_help: 'Ku ajiye shi a kan abu mai duhu a haske mai kyau, kuma kada yatsunku su rufe rubutun.',
  ekyc_check_photo: 'Duk kusurwoyi huɗu suna cikin hoton, kuma kuna iya karanta kowace kalma?',
  ekyc_retake: 'Sake ɗauka',
  ekyc_use_photo: 'Yi amfani da hoton',
  ekyc_change: 'Canja',
  ekyc_typed_help: 'Muna kwatanta wannan da katin shaidarku. Yana ɗaukar minti ɗaya.',
  ekyc_document_ready: 'Katin shaidarku a shirye yake',
  ekyc_hand_in: 'Tura a duba',
  ekyc_no_camera: 'Ba ma iya amfani da kyamararku',
  ekyc_no_camera_help:
    'Ku ba Vantorix izinin amfani da kyamara, kuma ku rufe sauran apps da suke amfani da ita. Sannan ku sake gwadawa. Za ku kuma iya tabbatarwa ba tare da kyamara ba.',
  ekyc_open_settings: 'Buɗe saituna',
  ekyc_face_why: 'Wannan yana nuna cewa katin shaidar naku ne. Yana ɗaukar kusan sakan 5, ba sai kun danna komai ba.',
  ekyc_face_by_hand:
    "Wannan na'ura ba ta iya gano fuskarku da kanta. Ku duba ko fuskarku ta cika da'irar, sannan ku fara: za mu ɗauki hotuna uku cikin sakan uku.",
  ekyc_face_start: 'Ɗauki hotunana',
  // Takes a real number where most of the other texts take Values. "sakan" stays the same for one
  // or many, so 1 gives "sakan 1" and 3 gives "sakan 3" without a plural case. The number is not
  // rounded, so a fraction would be shown with its decimals.
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => `sakan ${seconds}`,
  ekyc_face_missing: "Ku kalli cikin da'irar",
  ekyc_face_not_alone: 'Ku kaɗai ya kamata ku kasance a hoton',
  ekyc_face_cut_off: 'Ku ja baya kaɗan',
  ekyc_face_found: 'Kada ku motsa',
  ekyc_face_recording: 'Ku ci gaba da kallon nan',
  ekyc_face_outside: "Ku kawo fuskarku cikin da'irar",
  ekyc_face_ready: 'Hotunanku a shirye suke',
  ekyc_face_too_dark: 'Duhu ya yi yawa, ba a ganin fuskarku sosai. Ku kunna fitila, ko ku kalli taga.',
  ekyc_face_not_sent: 'Hotunanku ba su tafi ba',
  mde_cannot_process_file: 'Mun kasa ajiye wannan hoto. Ku duba intanet ɗinku, sannan ku sake gwadawa.',
  wrong_orientation: 'Ku riƙe wayarku a tsaye.',
  vantorix_ekyc_not_supported: 'Ana tabbatarwa da kyamarar app ɗinmu na waya. Ku buɗe Vantorix a wayarku don ci gaba.',
  vantorix_ekyc_only_support_newest_version: 'Ku sabunta app don tabbatar da shaidarku.',
  update: 'Sabunta app',
  upgrade_mobile_app_message: 'Wannan yana aiki daga sabon version na app. Sabuntawar tana ɗaukar minti ɗaya.',

  // How far one is
  more_details: 'Bayani',
  learn_more: 'Ƙarin bayani',
  kyc_verified_level_at: 'An kai zuwa yanzu:',
  kyc_market_quota_title: 'Saka talla',
  kyc_market_quota_desc1: 'Manyan adadi:',
  and: 'da',
  kyc_market_quota_desc2: '(sauran levels: ƙananan adadi ko babu)',
  kyc_levels_open: 'Abin da za ku iya yi',
  kyc_level_0_opens: 'Karɓar coin',
  kyc_level_1_opens: 'Saka da cire kuɗi',
  kyc_level_1b_opens: 'Haka nan. Saura dubawa ɗaya, sannan ku iya yin ciniki da mutane',
  kyc_level_2_opens: 'Yin ciniki da mutane',
  kyc_buying_limits: 'Sayen coin daga mutane',
  // The period is in the text, so the amount should bring its currency but no "per day". Where
  // there is no limit, kyc_no_limit is the text to use, as a missing amount would be printed as a
  // word here.
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `Har zuwa ${amount} a rana`,
  // "zuwa sama" includes the level named: with 2 it means level 2 and those above it, so the value
  // is the lowest level that qualifies.
  kyc_levels_from: ({ level }: Values<'level'>) => `Daga level ${level} zuwa sama`,
  kyc_no_limit: 'Babu iyaka a rana',
  // States the level the user has now, in contrast to kyc_level, which names one still to be
  // reached.
  kyc_at_level: ({ level }: Values<'level'>) => `Kuna kan level ${level}`,
  // The finished count comes first and the total second, so 2 and 5 give "An gama 2 cikin 5".
  // Neither is checked, so the caller must count both over the same set of items; otherwise the
  // first could exceed the second.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `An gama ${done} cikin ${all}`,
  kyc_item_phone: 'Lambar waya',
  kyc_item_documents: 'Katin shaidarku',
  kyc_item_full_documents: 'Katin shaidarku a kan rubutun hannu',
  kyc_item_bank: 'Account ɗin banki',
  kyc_item_long_time_trader: 'Daɗaɗɗen mai ciniki',
  kyc_item_peers: 'Mutane sun amince',
  kyc_next_phone: 'Na gaba lambar wayarku ce. Kuna buƙatar ta don saka da cire kuɗi.',
  kyc_next_phone_coins: 'Na gaba lambar wayarku ce. Kuna buƙatar ta don cire coin da yin ciniki da mutane.',
  kyc_next_basic_documents:
    'Na gaba katin shaidarku ne, a matakai biyu. Kuna buƙatar su biyun don yin ciniki da mutane.',
  kyc_next_documents: 'Na gaba katin shaidarku ne. Kuna buƙatar sa don yin ciniki da mutane.',
  kyc_next_full_documents:
    'Na gaba za a sake duba katin shaidarku sau ɗaya. Kuna buƙatar haka don yin ciniki da mutane.',
  kyc_next_bank: 'Na gaba account ɗinku na banki ne. Sauran masu ciniki za su ga cewa an duba shi.',
  kyc_refused: 'Ba mu iya karɓar takardunku ba. Ku ga abin da za ku canja, sannan ku sake turawa.',
  kyc_refused_bank: 'Ba mu iya tabbatar da account ɗinku na banki ba. Ku ga dalili, sannan ku sake gwadawa.',
  kyc_in_review: 'Muna duba abin da kuka turo. Za ku iya barin wannan shafi: za ku ga sakamakon a nan.',
  kyc_done_for_now: 'Shi ke nan a yanzu. Idan akwai wasu levels, za su zo yayin da kuke ciniki.',
  kyc_verify_bank: 'Tabbatar da account ɗinku na banki',
  kyc_time_phone: 'Kusan minti ɗaya. Za mu turo muku code ta SMS.',
  kyc_time_documents: 'Kusan minti 3. Ku shirya katin shaidarku ko fasfo.',
  kyc_time_documents_india: 'Kusan minti 4. Ku shirya katinku na PAN, da katin shaidarku ko fasfo.',
  kyc_time_full_documents: 'Kusan minti 3. Ku shirya katin shaidarku, biro da takarda.',
  kyc_time_bank: 'Kusan minti ɗaya. Ku shirya lambar account ɗinku.',
  kyc_time_bank_proof: 'Kusan minti 3. Ku shirya lambar account ɗinku, da shaidar cewa account ɗin naku ne.',
  kyc_privacy: 'Masu duba takardunku ne kawai suke ganinsu.',
  kyc_questions: 'Tambayoyi kan tabbatar da shaida',
  kyc_rating_open: 'Ku gaya mana yadda ya kasance',
  kyc_rating_title: 'Yaya tabbatar da shaidarku ya kasance?',
  // The top of the scale is fixed in the words: a score of 4 gives "Taurari 4 cikin 5". A scale
  // with a different number of stars would need this text changed as well.
  kyc_rating_score: ({ score }: Values<'score'>) => `Taurari ${score} cikin 5`,
  kyc_rating_comment: 'Me ya kamata mu gyara? (ba dole ba)',
  kyc_rating_send: 'Tura',
  kyc_rating_thanks: 'Mun gode. Za mu yi amfani da shi don sauƙaƙa wannan.',
  kyc_rating_not_sent: 'Mun kasa tura wannan. Ku duba intanet ɗinku, sannan ku sake gwadawa.',

  // Your bank account
  bank_not_verifiable_explanation_1: 'An karɓi takardunku a yanzu. Har yanzu muna duba su.',
  bank_not_verifiable_explanation_2: 'Da zarar an gama, za ku iya tabbatar da account ɗinku na banki a nan.',
  bank_proof: 'Shaidar cewa account ɗin naku ne',
  bank_verification_mismatched_warn:
    'Sunan da ke wannan account ba shi ne sunan da ke katin shaidarku ba. Ku yi amfani da account mai sunanku.',
  bank_verification_mismatched_warns: 'Har yanzu sunayen ba su dace ba. Saura ku gwada sau ɗaya.',
  bank_verification_over_mismatched:
    'Sunayen ba su dace ba. Ku tuntuɓi customer care don tabbatar da account ɗinku na banki.',
  bank_verification_intro:
    'Dole ya zama account mai sunanku. Sunan kawai muke dubawa: ba za a cire komai daga cikinsa ba.',
  // Shows the name on the identity document so that the user can compare it with the one on the
  // bank account; bank_name_differs is the warning for when they do not match. The name follows a
  // colon and is inserted unchanged, so its spelling and capitals are those the caller passes.
  bank_name_on_id: ({ name }: Values<'name'>) => `A katin shaidarku: ${name}`,
  bank_name_differs:
    'Wannan ba shi ne sunan da ke katin shaidarku ba. Bayan kun yi kuskure sau kaɗan, customer care ne kawai za su iya tabbatar da account ɗinku.',
  bank_proof_remove: 'Cire wannan fayil',
  bank_documents_first:
    'Dole sunan da ke account ɗin ya dace da na katin shaidarku. Za ku iya saka account ɗin a nan da zarar an tabbatar da katin shaidarku.',
  bank_verifying: 'Muna duba account ɗinku',
  bank_verifying_next: 'Za ku iya barin wannan shafi, dubawar za ta ci gaba.',
  bank_verified: 'An tabbatar da account ɗinku na banki',
  bank_verified_next: 'Yanzu sauran masu ciniki suna ganin cewa kuna da account ɗin banki mai sunanku.',
  bank_refused: 'Ba mu iya tabbatar da account ɗinku na banki ba',

  // Sharing the result with another wallet
  share_kyc_title: 'Raba sakamakonku',
  share_kyc_result: 'Yarda ku raba',
  share_kyc_result_term_1:
    "App ɗin wallet ɗinku yana tambaya ko an tabbatar da shaidarku. Eh ko a'a kawai muke gaya masa, ba za mu taɓa ba shi takardunku ba.",
  share_phone_status_term:
    "App ɗin wallet ɗinku yana tambaya ko an tabbatar da lambar wayarku. Eh ko a'a kawai muke gaya masa, ba za mu taɓa ba shi lambar ba.",
  share_kyc_wallet: 'Amsar za ta je wannan wallet:',
  share_kyc_later: 'Ba yanzu ba',
  share_kyc_done: 'An gama. App ɗin wallet ɗinku zai samu amsar da zarar mun same ta.',
  share_kyc_result_error: 'Mun kasa raba sakamakonku. Ku duba intanet ɗinku, sannan ku sake gwadawa.',
};
