import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';

export const identity = {
  // What a verification asks for
  account_verification_need_message: ({ level }: Values<'level'>) => `Verify to level ${level} to use this.`,
  conditions: () => (
    <>
      <P>Take a photo of yourself holding your ID and the sheet of paper. In the photo:</P>
      <Ul>
        <Li>your whole face can be seen, without glasses or a hat</Li>
        <Li>all four corners of the ID can be seen</Li>
        <Li>every word can be read</Li>
        <Li>the light is good and nothing is blurred</Li>
        <Li>nothing has been edited</Li>
      </Ul>
      <P>A photo that does not show all of this has to be taken again.</P>
    </>
  ),
  note_before_upload: ({ docType }: Values<'docType'>) => `Before you upload your ${docType}`,
  verify_front_voter_id_instruction: () => (
    <VText>
      Take a photo of the front of your <VText bold>voter ID</VText>. You can also use a <VText bold>passport</VText>, a{' '}
      <VText bold>driving licence</VText> or a <VText bold>national ID card</VText>.
    </VText>
  ),
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Record a short video holding your ID and say: "Today is {current_date}. I am on {siteName()} with {your_email}.{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      "
    </VText>
  ),
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Today is {current_date}. I am on {siteName()} with {your_email}.{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
    </VText>
  ),
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `Lay your ID on a sheet of paper on which you wrote: ${current_date}, ${your_email}, ${random_instruction}`,
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Your code for this verification is <VText bold>{randomInstruction}</VText>.
    </VText>
  ),
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Say the code <VText bold>{randomInstruction}</VText> in your video.
    </VText>
  ),
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      The code <VText bold>{randomInstruction}</VText> can be used for
    </VText>
  ),
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText>
      This takes about <VText bold>{minutes} minutes</VText>.
    </VText>
  ),
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      {quota} <ExternalLink onClick={onClick}>(See limits)</ExternalLink>
    </VText>
  ),
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      Send <VText bold>{message}</VText> from <VText bold>{userPhoneNumber}</VText> to{' '}
      <VText bold>{messengerPhoneNumber}</VText> on {messengerApp}.
    </VText>
  ),
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `${sender} has sent ${coin_amount} to ${phone_number}. Verify this number to get it.`,
};
