/*
 * Words the identity checks in Vietnamese: what photos must show, what to say on video, the
 * one-time code and the phone confirmation. Entries that return plain text take Values and build a
 * template string, while those that need bold type, colour or a link return markup and mostly take
 * Nodes. Callers supply the codes, dates and numbers; the site's name is read through siteName()
 * when an entry is called.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { identity as english } from '../en/identity';

/**
 * Keep the two kinds of entry apart when editing: a React element placed in a template string
 * would come out as "[object Object]".
 */
export const identity: Translated<typeof english> = {
  // What a verification asks for
  account_verification_need_message: ({ level }: Values<'level'>) =>
    `Để tiếp tục, hãy xác minh danh tính đến cấp ${level}.`,
  // A fragment holds the paragraphs and the list together without adding an element around them.
  conditions: () => (
    <>
      <P>Ảnh của bạn phải đáp ứng các điều kiện sau:</P>
      <Ul>
        <Li>Chưa qua chỉnh sửa.</Li>
        <Li>Rõ nét, không bị mờ.</Li>
        <Li>Thấy đủ bốn góc của giấy tờ gốc, không phải bản sao.</Li>
        <Li>Thấy rõ cánh tay cầm tờ giấy.</Li>
        <Li>Chữ trên giấy là chữ viết tay.</Li>
      </Ul>
      <P>Chúng tôi không thể chấp nhận ảnh thiếu bất kỳ điều kiện nào.</P>
    </>
  ),
  // The verb "tải ... lên" wraps around the document's name, so docType must be a noun that fits
  // mid-sentence.
  note_before_upload: ({ docType }: Values<'docType'>) => `Trước khi tải ${docType} lên`,
  // JSX drops a space at a line break, hence the explicit one after "hoặc".
  verify_front_voter_id_instruction: () => (
    <VText>
      Chụp mặt trước <VText bold>thẻ cử tri</VText>, <VText bold>thẻ Aadhaar</VText>, <VText bold>hộ chiếu</VText> hoặc{' '}
      <VText bold>giấy phép lái xe</VText> của bạn.
    </VText>
  ),
  // The quoted words are what the person must say aloud. They match man_hold_id_video_instruction,
  // so change both together.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Cầm căn cước hoặc hộ chiếu cạnh khuôn mặt, quay video và nói: "Hôm nay là {current_date}, tôi muốn mua tiền mã hóa
      trên {siteName()} bằng địa chỉ email {your_email}, mã của tôi là{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ".
    </VText>
  ),
  // Only the sentence to be spoken, without the directions or quotation marks.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Hôm nay là {current_date}, tôi muốn mua tiền mã hóa trên {siteName()} bằng địa chỉ email {your_email}, mã của tôi
      là{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      .
    </VText>
  ),
  // The quotes enclose what to write by hand, in this order: email, date, code.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `Đặt giấy tờ tùy thân lên một tờ giấy viết tay '${your_email} ${current_date} ${random_instruction}'.`,
  // Here the code arrives as randomInstruction, not random_instruction as in the video entries; a
  // wrong name would show an empty gap.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Mã xác minh giấy tờ lần này của bạn là{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      .
    </VText>
  ),
  // The explicit space after the code keeps it apart from "trong video".
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Hãy đọc mã{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      trong video.
    </VText>
  ),
  // Stops at "hết hạn sau" (expires after), so the remaining time has to be shown right behind it.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        Mã{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>{' '}
      hết hạn sau
    </VText>
  ),
  // The unit is inside the bold part; pass only the number.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2" align="center">
      Chúng tôi sẽ kiểm tra giấy tờ của bạn trong khoảng{' '}
      <VText bold type="l2">
        {minutes} phút
      </VText>
    </VText>
  ),
  // The link has no address of its own: a click just runs onClick.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      Giờ bạn có thể mua bán coin với hạn mức mỗi ngày là {quota}.{' '}
      <ExternalLink onClick={onClick}>(Xem hạn mức)</ExternalLink>
    </VText>
  ),
  // Both phone numbers are bold, and "từ số" and "đến" tell sender from receiver, so mixing up the
  // two arguments would reverse the instruction.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      Để xác minh số điện thoại, hãy gửi tin nhắn <VText bold>{message}</VText> từ số{' '}
      <VText bold>{userPhoneNumber}</VText> đến <VText bold>{messengerPhoneNumber}</VText> qua {messengerApp}.
    </VText>
  ),
  // coin_amount needs its coin included, since the sentence adds none.
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `Xác minh số ${phone_number} để nhận ${coin_amount} từ ${sender}.`,
};
