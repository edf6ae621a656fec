/*
 * Supplies the English wording for verifying a phone number, identity documents, a face and a bank
 * account, with the notices, levels and results around these checks. Fixed wording is a plain
 * string; wording with a changing part or with markup is a function called with named values.
 * Functions typed with Nodes place their values inside elements, while those typed with Values
 * build strings, where an element would appear as "[object Object]". No entry decides which step
 * comes next or whether a check passed: the caller picks the key and passes the values.
 */
import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';

/**
 * Several fixed texts state rules of the process in words: 6 digits in phone_code_incomplete, 24
 * hours in phone_remove_consequence, three photos in three seconds in ekyc_face_by_hand. They are
 * not read from a setting, so they have to be changed by hand when the process changes.
 */
export const verification = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>Your photo must meet these conditions:</P>
      <Ul>
        <Li>It hasn't been edited.</Li>
        <Li>It's sharp, not blurred.</Li>
        <Li>It shows all four corners of the ID itself, not of a copy.</Li>
        <Li>The arm holding the paper is clearly visible.</Li>
        <Li>The words on the paper are handwritten.</Li>
      </Ul>
      <P>We can't accept a photo that doesn't meet them all.</P>
    </>
  ),
  // The value follows a colon, so it should be a phrase in lower case, such as the text of
  // id_photo: "Before you upload: photo of your ID".
  note_before_upload: ({ docType }: Values<'docType'>) => `Before you upload: ${docType}`,
  // It takes no values but is still a function, because it returns markup. The explicit space
  // after the first comma keeps "voter ID" and "Aadhaar card" apart, as JSX would drop the line
  // break between them.
  verify_front_voter_id_instruction: () => (
    <VText>
      Take one photo of the front and one of the back of your <VText bold>voter ID</VText>,{' '}
      <VText bold>Aadhaar card</VText>, <VText bold>passport</VText> or <VText bold>driving licence</VText>.
    </VText>
  ),
  // This is the whole task: what to hold, that it is filmed, and the words to say in quotation
  // marks. The closing full stop and quotation mark stand on a line of their own, but JSX trims
  // that line break, so they follow the code directly and no gap looks like part of it.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Hold your ID card or passport next to your face, record a video and say: "Today is {current_date}. I want to buy
      crypto on {siteName()} with the email address {your_email}. My code is{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ."
    </VText>
  ),
  // Only the words to be said, without the task around them. They repeat the quoted part of
  // verify_man_hold_id_video_instruction, so the two have to change together; otherwise people are
  // told to say one thing and shown another. siteName is asked at each call, not once when the
  // table is loaded.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Today is {current_date}. I want to buy crypto on {siteName()} with the email address {your_email}. My code is{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      .
    </VText>
  ),
  // The single quotes enclose exactly what has to be written: the email address, the date and the
  // code in this order, with one space between them. Because the result is a string, the code
  // cannot be highlighted here as it is in the video instructions.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `Lay your ID on a sheet of paper on which you've written '${your_email} ${current_date} ${random_instruction}'.`,
  // From here on the code is called randomInstruction, while the three instructions above call it
  // random_instruction. The names are not converted, so a caller that shows both kinds has to pass
  // the code under the name each one expects. The bold success colour is the same as in the video
  // instructions, so people recognise the code.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Your code for verifying these documents is{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      .
    </VText>
  ),
  // The code stands in the middle of the sentence, so it needs an explicit space on both sides.
  // Without them "code", the code itself and "in" would run together, and the code could be
  // misread.
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Say the code{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      in your video.
    </VText>
  ),
  // The sentence ends with a colon because the remaining time is not one of its values: the caller
  // shows it right after this text. The last part is a string in braces, as the space before the
  // dot would be lost if it were plain text at the start of a line.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        Your code{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · Time left:'}
    </VText>
  ),
  // The word "minutes" is fixed and stays plural, so the value should be a number above one or a
  // range: '5–10' gives "about 5–10 minutes".
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      We usually review documents in about{' '}
      <VText bold type="l2">
        {minutes} minutes
      </VText>
    </VText>
  ),
  // onClick is a function and not something to show, so its type is added next to Nodes instead of
  // being listed in it. The entry only hands it to the link; what the link opens is up to the
  // caller. The quota must include its currency, since the text adds none.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      You can now buy and sell coins with a daily limit of {quota}.{' '}
      <ExternalLink onClick={onClick}>(See limits)</ExternalLink>
    </VText>
  ),
  // The direction matters: the user sends from userPhoneNumber to messengerPhoneNumber. Swapping
  // the two numbers would still compile, as both have the same type, but would ask people to write
  // to themselves. The message is bold because it has to be sent as shown.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      To verify your number, send the message <VText bold>{message}</VText> from <VText bold>{userPhoneNumber}</VText>{' '}
      to <VText bold>{messengerPhoneNumber}</VText> on {messengerApp}.
    </VText>
  ),
  // coin_amount has to name the coin as well, because no separate value does: '0.001 BTC' and
  // 'Sam' make the sentence end in "to receive 0.001 BTC from Sam."
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `Verify ${phone_number} to receive ${coin_amount} from ${sender}.`,

  // Shared by several of these pages
  sure_phone_request_support_notice: 'No code yet? Press "Request customer support".',
  // The two size limits are bare numbers, as the text writes MB after each: 5 and 50 give "Images
  // up to 5 MB, videos up to 50 MB." The formats arrive as one finished list. The explicit space
  // before the last "MB" replaces the line break that JSX drops.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      Upload one of these documents:
      <Ul>
        <Li>A letter from your bank that confirms your account, or another proof of account</Li>
        <Li>A screen recording of your profile in your banking app, showing your name, ID number and phone number</Li>
      </Ul>
      File formats: {extensions}. Images up to {uploadImageSizeLimitInMB} MB, videos up to {uploadVideoSizeLimitInMB}{' '}
      MB.
    </VText>
  ),
  // Unlike the limits in bank_proof_description, max_size brings its own unit: '10 MB' gives "Up
  // to 10 MB per file". A bare 10 would leave people guessing.
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `Up to ${max_size} per file`,
  // The trading table has a key of the same name with slightly different words, "Verify to level".
  // They are separate entries, so changing this one leaves the other as it is.
  kyc_level: ({ level }: Values<'level'>) => `Verify to reach level ${level}`,
  ekyc_identity_verification: 'Verify your identity',
  // Names the level a check leads to, while kyc_at_level names the one the user already has.
  // Passing the current level here would promise nothing new.
  kyc_gives_level: ({ level }: Values<'level'>) => `Gives you level ${level}`,
  level_name: ({ level }: Values<'level'>) => `Level ${level}`,
  verify_now_button: 'Verify now',

  // Your phone number
  addPhone: 'Add your phone number',
  needAddPhone: 'Your account has no phone number yet.',
  phone_verification_transaction_purpose: "We'll text you a code. Other traders only see that your number is verified.",
  sure_phone_resend: 'Send another code',
  verify_phone: 'Verify your phone number',
  verify_phone_now: 'Verify phone number',
  verify_now_to_proceed_with_transaction: 'It takes a minute. You need it for withdrawals and trades.',
  phone_field: 'Phone number',
  phone_number_missing: 'Enter your phone number.',
  phone_code_request: 'Text me a code',
  // Written in the past tense, so it belongs after the message has gone out. For a code given by
  // voice there is phone_code_called, and phone_code_awaited fits both ways.
  phone_code_texted: ({ number }: Values<'number'>) => `We've texted a code to ${number}.`,
  // The present tense suits a call that is just starting. The number is shown so that people
  // notice a wrong one before they wait for the phone to ring.
  phone_code_called: ({ number }: Values<'number'>) => `We're calling ${number} to tell you a code.`,
  phone_code_incomplete: 'Enter all 6 digits of the code.',
  phone_code_check: 'Verify number',
  phone_use_other_number: 'Use another number',
  phone_support_request: 'Request customer support',
  phone_support_requested: "We've told our support team. They'll write to you by email.",
  phoneRequestRemoval: 'Remove your phone number',
  // Says only that a code was sent, not how, so it stays true whether it was texted or spoken.
  phone_code_awaited: ({ number }: Values<'number'>) => `Enter the code we sent to ${number}.`,
  phone_remove: 'Remove',
  phone_remove_consequence:
    "You can't trade or withdraw until you verify another number. After that, it takes another 24 hours before you can withdraw or send money or coins.",
  phone_remove_needs_authenticator:
    'To remove your number, we need a code from your authenticator app. Turn the app on in your settings first.',
  phone_authenticator_settings: 'Turn on the authenticator app',
  phone_authenticator_code: 'Code from your authenticator app',
  phone_wrong_authenticator_code: "This code isn't right. Enter the newest one from your authenticator app.",
  phone_removed: 'Your phone number is removed.',

  // What stands at the top of pages
  access_limited: 'Some things are switched off for your account.',
  you_need: 'To use everything again:',
  verify_now: 'Verify your identity',
  account_coin_transfer_temporarily_disabled:
    "To protect you, you can't withdraw or send money or coins for now. If a buyer has paid you, you can still release their coins. You can withdraw and send again from:",
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) =>
    `Your ${service} is waiting for approval. Time of approval:`,
  // The device name ends the sentence after a colon. When it is not known, new_device_unknown fits
  // in its place, which is why that text begins in lower case and has no full stop.
  new_device_signed_in: ({ device }: Values<'device'>) => `Your account was opened on a new device: ${device}.`,
  new_device_unknown: 'an unknown device',
  new_device_check: "Wasn't you? Check your devices",
  verify_phone_alert_message_0: 'Verify your phone number to trade and to send coins.',
  verify_phone_alert_message_1:
    'To trade and to send coins, you need a verified phone number. One text message verifies it.',
  verify_phone_alert_message_2: 'Protect your account: verify your phone number.',
  verify_phone_alert_message_3: "You can't trade with others until your phone number is verified.",
  verify_document_alert_message_0: 'Verify your identity to trade with other people.',
  verify_document_alert_message_1:
    'To trade with other people, verify your identity. You need your ID and a few minutes.',
  verify_document_alert_message_2: "Traders trust people whose identity we've checked. Verify yours.",
  verify_document_alert_message_3: 'Have your ID at hand? Verify your identity now.',
  verify_document_now: 'Verify identity',

  // Documents
  verify_document: 'Verify your ID',
  verify_document_description:
    'Have your ID card, passport or driving licence ready. It takes about 3 minutes, and only the people who check your documents see them.',
  verify_face_description: 'Now show your face. It takes less than a minute.',
  document_rejected: "We couldn't accept your documents",
  kyc_rejected_description:
    "We can't take new documents from you. If you think this is a mistake, our support team will look at it again with you.",
  rejected: 'Rejected',
  rejected_reason: 'Reason',
  portrait_photo: 'Photo of your face',
  // The step headings get their number from the caller, so a heading can stand at any place in the
  // sequence. The caller has to count only the steps it really shows, or the numbers will have
  // gaps.
  select_country_step: ({ number }: Values<'number'>) => `Step ${number}: Country of your ID`,
  // A PAN card is asked for in India, as document_pan_why explains. When this step is shown, the
  // ones after it move up by one: the kind of ID is then "Step 3" where it would otherwise be
  // "Step 2", if the country comes first.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `Step ${number}: Your PAN card`,
  select_id_type_step: ({ number }: Values<'number'>) => `Step ${number}: Kind of ID`,
  // This heading is for the picture of the ID; the one for the picture of the face is
  // upload_face_image_step. Both say "Photo of", so the object at the end is what tells the two
  // steps apart.
  upload_id_image_step: ({ number }: Values<'number'>) => `Step ${number}: Photo of your ID`,
  enter_personal_info_step: ({ number }: Values<'number'>) => `Step ${number}: About you`,
  // For the live check with the camera, not for an uploaded portrait: that one is headed by
  // upload_face_image_step, which says "Photo of your face".
  liveness_detection_step: ({ number }: Values<'number'>) => `Step ${number}: Your face`,
  // Meant for an ID that does not show when its holder was born, as document_dob_why tells the
  // user. It asks for a further document, not for a date to be typed in.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `Step ${number}: Your date of birth`,
  select_country_document: 'Which country is your ID from?',
  select_document_type: 'The ID you have with you',
  choose_upload_id_method: 'How do you want to add your ID?',
  upload_image_from_device: 'Send a photo',
  id_photo: 'photo of your ID',
  face_photo: 'photo of your face',
  id_acceptable_criteria_1: 'All four corners are in the photo.',
  id_acceptable_criteria_2: 'Every word can be read.',
  id_unacceptable_criteria_1: 'No copies, scans or screenshots.',
  id_unacceptable_criteria_2: 'No fingers or reflections on the text.',
  id_unacceptable_criteria_3: 'No documents that have expired.',
  face_acceptable_criteria_1: 'Your whole face is in the photo, in good light.',
  face_unacceptable_criteria_1: 'No hats, masks or sunglasses.',
  face_unacceptable_criteria_2: 'No filters or edited photos.',
  face_unacceptable_criteria_3: 'No photo of a photo or of an ID.',
  good_picture: 'Good',
  id_blurred: 'Blurred',
  id_covered: 'Covered',
  id_glare: 'Glare',
  face_wearing_accessories: 'Face covered',
  face_blurred: 'Blurred',
  face_id_captured: 'Photo of an ID',
  verify_id_header: 'Your ID',
  verify_face_header: 'Photo of your face',
  verify_pan_card_header: 'PAN card',
  verify_liveness_detection_face_header: 'Face check',
  verify_dob_proof_header: 'Proof of your date of birth',
  verify_id_over_paper_header: 'Your ID on a handwritten note',
  verify_front_voter_id_header: 'Front of your ID',
  verify_back_voter_id_header: 'Back of your ID',
  verify_man_hold_id_video_header: 'Video of you with your ID',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: 'Verify in another way',
  feedback_placeholder: 'What went wrong? (optional)',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `Step ${number}: Photo of your face`,
  document_country_why: 'Each country has its own documents, so we check yours by its rules.',
  document_kind_why: 'Choose one that is still valid and that you have with you.',
  document_pan_why: 'India asks for your PAN card when you trade coins. One photo is enough: it takes a minute.',
  document_id_why:
    "It shows us that it's really you, and only the people who check it see it. One photo is enough: it takes a minute.",
  document_face_why: 'We compare it with the photo on your ID, so that no one else can use it. It takes a few seconds.',
  document_about_you_why: 'Write everything exactly as it is on your ID. It takes a minute.',
  document_dob_why:
    "Your ID doesn't show when you were born. Add a document that does, such as your passport or birth certificate.",
  document_last_name: 'Last name',
  document_first_name: 'First name and middle names',
  document_date_of_birth: 'Date of birth',
  nin_slip: 'NIN slip',
  documents_hand_in: 'Send for checking',
  document_received: "We've received your document.",
  documents_not_loaded: "We couldn't load your documents. Check your connection and try again.",
  documents_to_next_level: 'Continue to the next level',

  // Documents for level 2
  verify_voter_id_header: 'Both sides of your ID',
  documents_asked_first: 'One check of your identity, and you can go on.',
  documents_once_more: 'Your ID is accepted. One more check, and you can continue.',
  document_paper_why:
    'It shows that your ID is real and in your hands today, and only the people who check it see it. Plan about 2 minutes.',
  document_paper_how: 'Write these words by hand on a sheet of paper. Lay your ID on it, and take one photo of both.',
  document_voter_id_why:
    'One photo of each side is enough: it takes a minute. Only the people who check them see them.',
  document_video_why:
    'It shows that no one else uses your ID, and only the people who check it see it. A few seconds are enough.',
  document_new_code: 'Get a new code',

  // Photos and videos of documents, before they are sent
  document_take_image: 'Take a photo',
  document_retake_image: 'Take another photo',
  document_choose_image: 'Choose a photo',
  document_choose_other_image: 'Choose another photo',
  document_take_video: 'Record a video',
  document_retake_video: 'Record another video',
  document_choose_video: 'Choose a video',
  document_choose_other_video: 'Choose another video',
  document_your_photo: 'Your photo',
  document_your_video: 'Your video',
  document_no_camera: "We can't use your camera. Allow it in your settings, or choose a photo.",
  document_no_camera_video: "We can't use your camera. Allow it in your settings, or choose a video.",
  document_too_dark: 'This photo looks too dark to read. Take it again in better light.',
  document_too_blurred: 'This photo looks blurred. Hold your phone still and take it again.',
  document_too_small: 'This photo looks too small to read. Move closer, or choose the original photo.',
  document_send_anyway: 'Use it anyway',
  document_send_again: 'Send again',
  document_sending: 'Sending',
  document_uploaded: 'Uploaded',

  // After the documents were handed in
  documents_checking: "We're checking your documents",
  documents_checking_leave: "You can leave this page. The check goes on, and we'll let you know.",
  documents_checking_go_on: "As soon as they're accepted, you can go on right here.",
  documents_checking_next: 'Once everything is accepted, you can trade with others.',
  documents_checking_one_more: "To trade with others, you'll also need to send more documents.",
  documents_phone_missing: 'Verify your phone number too: you need it to trade with others.',
  documents_accepted: 'Your documents are accepted',
  documents_accepted_next: 'You can trade with others now.',
  documents_accepted_one_more: 'One more check, and you can trade with others.',
  documents_refused: 'Some documents need another try',
  documents_refused_next: 'Only what we list here is needed again. Everything else stays accepted.',
  documents_send_again: 'Send again',
  documents_see_levels: 'See your levels',

  // A check of the face
  liveness_reason:
    "A look into the camera shows us that it's really you. It takes about 20 seconds, and only the people who check your documents see it.",
  liveness_start: 'Start the face check',
  liveness_done_here: "That's all on this device",
  liveness_go_back: 'Go back to the device where you started. You can continue there.',
  id_show_to_camera: 'Show your ID to the camera',
  id_waiting: "We're checking your ID.",
  liveness_verification_waiting_message: "We're checking your video.",
  liveness_verification_error_message: "The check didn't work. Try again, or send this reference to our support team:",
  liveness_verification_not_supported_media:
    "We can't use a camera here. Continue in another browser, or on a phone with a camera.",
  scan_qr_code_or_copy_link_on_another_device: 'Scan the code with your phone, or open this link there',
  ekyc_too_many_failed_message: "That didn't work after several tries. You can verify in another way.",
  verify_level_2_documents_guide_1: 'Have your ID with you: the real one, not a copy.',
  verify_level_2_documents_guide_2: 'Find a bright place without reflections.',
  verify_level_2_documents_guide_3: 'Take off hats, masks and sunglasses.',
  verify_level_2_documents_guide_4: "Plan about 3 minutes. Don't close the page meanwhile.",
  verify_level_2_click_verification_button: 'Press the button to take photos of your ID and your face.',
  sumsub_access_token_is_expired: 'Time ran out. Start the check again.',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `I agree that ${provider}, a company that checks documents for us, receives photos of my ID and my face.`,
  ekyc_provider_agreement_missed: 'Tick this box to continue.',
  // A notice addressed to the user, while ekyc_provider_agreement says the same in the first
  // person for a box to tick. Both list what the company receives, so they have to change together
  // if that list does. The provider opens the sentence and therefore needs its capital letter.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider}, a company that checks documents for us, receives photos of your ID and your face.`,
  ekyc_take_photos: 'Take your photos',
  ekyc_check_failed: "The check didn't work. Try it once more, in a bright place if you can.",

  // The app's own camera
  ekyc_face_verification: 'Your face',
  ekyc_result: 'Result',
  ekyc_step_not_support_on_current_version: 'Update the app for this step',
  ekyc_capture_side_description: 'Fit this side into the frame:',
  ekyc_frontside_of_identity: 'Front of your ID',
  ekyc_backside_of_identity: 'Back of your ID',
  ekyc_get_app: 'Get the app',
  ekyc_only_reviewers: 'Only the people who check your documents see this.',
  ekyc_choose_document: 'Which ID do you have with you?',
  ekyc_choose_document_help: 'Use the real one: a copy or a screenshot will be refused.',
  ekyc_photo_page: 'The page with your photo',
  ekyc_capture_help: 'Lay it on a dark surface in good light, and keep your fingers off the text.',
  ekyc_check_photo: 'Are all four corners in the photo, and can you read every word?',
  ekyc_retake: 'Take again',
  ekyc_use_photo: 'Use photo',
  ekyc_change: 'Change',
  ekyc_typed_help: 'We compare this with your ID. It takes a minute.',
  ekyc_document_ready: 'Your ID is ready',
  ekyc_hand_in: 'Send for review',
  ekyc_no_camera: "We can't use your camera",
  ekyc_no_camera_help:
    'Allow Vantorix to use the camera, and close other apps that use it. Then try again. You can also verify without the camera.',
  ekyc_open_settings: 'Open settings',
  ekyc_face_why: "This shows that the ID is yours. It takes about 5 seconds, and you don't have to press anything.",
  ekyc_face_by_hand:
    "This device can't find your face by itself. Check that it fills the circle, then start: we take three photos in three seconds.",
  ekyc_face_start: 'Take my photos',
  // The type is a plain number because the strict comparison with 1 chooses the singular: 1 gives
  // "1 second", while 0 and 3 give "0 seconds" and "3 seconds". The text '1' would fail that
  // comparison and read "1 seconds". Nothing is rounded, so 1.4 would appear as it is; a countdown
  // should pass whole numbers.
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => (seconds === 1 ? '1 second' : `${seconds} seconds`),
  ekyc_face_missing: 'Look into the circle',
  ekyc_face_not_alone: 'Only you should be in the picture',
  ekyc_face_cut_off: 'Move back a little',
  ekyc_face_found: 'Keep still',
  ekyc_face_recording: 'Keep looking here',
  ekyc_face_outside: 'Move your face into the circle',
  ekyc_face_ready: 'Your photos are ready',
  ekyc_face_too_dark: "It's too dark to see your face well. Turn on a light, or look towards a window.",
  ekyc_face_not_sent: "Your photos haven't been sent",
  mde_cannot_process_file: "We couldn't save this photo. Check your connection and try again.",
  wrong_orientation: 'Hold your phone upright.',
  vantorix_ekyc_not_supported: 'You verify with the camera of our phone app. Open Vantorix on your phone to continue.',
  vantorix_ekyc_only_support_newest_version: 'Update the app to verify your identity.',
  update: 'Update the app',
  upgrade_mobile_app_message: 'This works from the newest version of the app on. The update takes a minute.',

  // How far one is
  more_details: 'Details',
  learn_more: 'Learn more',
  kyc_verified_level_at: 'Reached so far:',
  kyc_market_quota_title: 'Creating offers',
  kyc_market_quota_desc1: 'Larger amounts:',
  and: 'and',
  kyc_market_quota_desc2: '(other levels: smaller amounts or none)',
  kyc_levels_open: 'What you can do',
  kyc_level_0_opens: 'Receive coins',
  kyc_level_1_opens: 'Deposit and withdraw',
  kyc_level_1b_opens: 'The same. One more check, and you can trade with others',
  kyc_level_2_opens: 'Trade with others',
  kyc_buying_limits: 'Buying coins from others',
  // The words "a day" are fixed, so the amount has to be a daily limit and include its currency:
  // '500 USD' gives "Up to 500 USD a day". Where there is no limit, kyc_no_limit takes its place.
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `Up to ${amount} a day`,
  // The level passed in is itself included: 2 gives "Level 2 and above", so it must be the lowest
  // level that qualifies and not the last one that does not.
  kyc_levels_from: ({ level }: Values<'level'>) => `Level ${level} and above`,
  kyc_no_limit: 'No daily limit',
  // States a level already reached. For one that can still be reached there are kyc_level and
  // kyc_gives_level.
  kyc_at_level: ({ level }: Values<'level'>) => `You are at level ${level}`,
  // The first number is the part and the second the whole: 2 and 5 give "2 of 5 done". Nothing is
  // checked here, so the caller has to count both over the same list, or the first could exceed
  // the second.
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `${done} of ${all} done`,
  kyc_item_phone: 'Phone number',
  kyc_item_documents: 'Your ID',
  kyc_item_full_documents: 'Your ID on a handwritten note',
  kyc_item_bank: 'Bank account',
  kyc_item_long_time_trader: 'Long-time trader',
  kyc_item_peers: 'Trusted by others',
  kyc_next_phone: 'Next comes your phone number. You need it to deposit and withdraw money.',
  kyc_next_phone_coins: 'Next comes your phone number. You need it to withdraw coins and to trade with others.',
  kyc_next_basic_documents: 'Next comes your ID, in two steps. You need both to trade with others.',
  kyc_next_documents: 'Next comes your ID. You need it to trade with others.',
  kyc_next_full_documents: 'Next comes one more check of your ID. You need it to trade with others.',
  kyc_next_bank: 'Next comes your bank account. Other traders then see that it has been checked.',
  kyc_refused: "We couldn't accept your documents. See what to change, then send them again.",
  kyc_refused_bank: "We couldn't verify your bank account. See why, then try again.",
  kyc_in_review: "We're checking what you sent. You can leave this page: you'll see the result here.",
  kyc_done_for_now: "That's all for now. Any further levels come as you trade.",
  kyc_verify_bank: 'Verify your bank account',
  kyc_time_phone: "About a minute. We'll text you a code.",
  kyc_time_documents: 'About 3 minutes. Have your ID card or passport ready.',
  kyc_time_documents_india: 'About 4 minutes. Have your PAN card ready, and your ID card or passport.',
  kyc_time_full_documents: 'About 3 minutes. Have your ID, a pen and paper ready.',
  kyc_time_bank: 'About a minute. Have your account number ready.',
  kyc_time_bank_proof: 'About 3 minutes. Have your account number ready, and proof that the account is yours.',
  kyc_privacy: 'Only the people who check your documents see them.',
  kyc_questions: 'Questions about verification',
  kyc_rating_open: 'Tell us how it went',
  kyc_rating_title: 'How was it to verify your identity?',
  // The top of the scale is fixed in the text, so the score has to be counted on a scale of five.
  // As "stars" belongs to the 5, no singular is needed: a score of 1 reads "1 of 5 stars".
  kyc_rating_score: ({ score }: Values<'score'>) => `${score} of 5 stars`,
  kyc_rating_comment: 'What should we do better? (optional)',
  kyc_rating_send: 'Send',
  kyc_rating_thanks: "Thank you. We'll use it to make this easier.",
  kyc_rating_not_sent: "We couldn't send this. Check your connection and try again.",

  // Your bank account
  bank_not_verifiable_explanation_1: "Your documents are accepted for now. We're still checking them.",
  bank_not_verifiable_explanation_2: "Once that's done, you can verify your bank account here.",
  bank_proof: 'Proof that the account is yours',
  bank_verification_mismatched_warn:
    "The name on this account isn't the name on your ID. Use an account in your own name.",
  bank_verification_mismatched_warns: "The names still don't match. You have one try left.",
  bank_verification_over_mismatched: "The names didn't match. Contact our support team to verify your bank account.",
  bank_verification_intro:
    'It has to be an account in your own name. We only check the name: nothing is taken from it.',
  // The name has to be the one from the verified ID, not the one typed for the account. It lets
  // people compare the two before they send, since bank_name_differs warns that only a few wrong
  // tries are allowed.
  bank_name_on_id: ({ name }: Values<'name'>) => `On your ID: ${name}`,
  bank_name_differs:
    "This isn't the name on your ID. After a few wrong tries, only our support team can verify your account.",
  bank_proof_remove: 'Remove this file',
  bank_documents_first:
    'The name on the account has to match your ID. You can add the account here once your ID is verified.',
  bank_verifying: "We're checking your account",
  bank_verifying_next: 'You can leave this page, the check goes on.',
  bank_verified: 'Your bank account is verified',
  bank_verified_next: 'Other traders now see that you have a bank account in your own name.',
  bank_refused: "We couldn't verify your bank account",

  // Sharing the result with another wallet
  share_kyc_title: 'Share your result',
  share_kyc_result: 'Agree and share',
  share_kyc_result_term_1:
    'Your wallet app asks whether your identity is verified. We tell it yes or no, never your documents.',
  share_phone_status_term:
    'Your wallet app asks whether your phone number is verified. We tell it yes or no, never the number.',
  share_kyc_wallet: 'The answer goes to this wallet:',
  share_kyc_later: 'Not now',
  share_kyc_done: 'Done. Your wallet app gets the answer as soon as we have it.',
  share_kyc_result_error: "We couldn't share your result. Check your connection and try again.",
};
