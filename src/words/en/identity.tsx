/*
 * Words the steps of proving an identity: photos of an ID, a spoken or handwritten code, and a
 * phone number. Texts without styling return a string and take Values; texts with bold parts or
 * links return markup and take Nodes. The date, email address and code recur in several
 * instructions, and should be the same in all those shown for one verification, since the user is
 * told to say or write them.
 */
import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';

export const identity = {
  // What a verification asks for
  account_verification_need_message: ({ level }: Values<'level'>) =>
    `To continue, verify your identity up to level ${level}.`,
  // A function although it takes no values, so its elements are created when it is called and not
  // while the module loads.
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
  note_before_upload: ({ docType }: Values<'docType'>) => `Before you upload your ${docType}`,
  verify_front_voter_id_instruction: () => (
    <VText>
      Take a photo of the front of your <VText bold>voter ID</VText>, <VText bold>Aadhaar card</VText>,{' '}
      <VText bold>passport</VText> or <VText bold>driving licence</VText>.
    </VText>
  ),
  // The quotation marks belong to this text. The sentence between them matches
  // man_hold_id_video_instruction word for word, so change both together, or users get two
  // versions of what to say.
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
  // Only the words to be spoken, without directions or quotation marks. The {' '} before the code
  // keeps a space that JSX would drop at the line break.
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
  // Returns a string, so an element passed as the code would turn into '[object Object]'. The
  // order on the paper is email address, date, code.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `Lay your ID on a sheet of paper on which you've written '${your_email} ${current_date} ${random_instruction}'.`,
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Your code for verifying these documents is{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      .
    </VText>
  ),
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Say the code{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      in your video.
    </VText>
  ),
  // The sentence stops at 'expires in', so the remaining time has to be shown right after it.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        Your code{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>{' '}
      expires in
    </VText>
  ),
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2" align="center">
      We'll review your documents in about{' '}
      <VText bold type="l2">
        {minutes} minutes
      </VText>
    </VText>
  ),
  // ExternalLink gets no address here, so what a press does is up to onClick. The quota has to
  // bring its currency.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      You can now buy and sell coins with a daily limit of {quota}.{' '}
      <ExternalLink onClick={onClick}>(See limits)</ExternalLink>
    </VText>
  ),
  // The direction matters: exchanging the two phone numbers would tell users to send the message
  // to themselves.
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
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `Verify ${phone_number} to receive ${coin_amount} from ${sender}.`,
};
