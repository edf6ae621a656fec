import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { identity as english } from '../en/identity';

export const identity: Translated<typeof english> = {
  // What a verification asks for
  account_verification_need_message: ({ level }: Values<'level'>) => `Hãy xác minh cấp ${level} để sử dụng.`,
  conditions: () => (
    <>
      <P>Chụp ảnh bạn cầm giấy tờ tùy thân và tờ giấy viết tay. Ảnh phải đáp ứng:</P>
      <Ul>
        <Li>thấy rõ toàn bộ khuôn mặt, không đeo kính hay đội mũ</Li>
        <Li>thấy đủ bốn góc của giấy tờ</Li>
        <Li>đọc được mọi chữ</Li>
        <Li>đủ sáng, không bị mờ</Li>
        <Li>ảnh chưa qua chỉnh sửa</Li>
      </Ul>
      <P>Ảnh chưa đạt sẽ phải chụp lại.</P>
    </>
  ),
  note_before_upload: ({ docType }: Values<'docType'>) => `Trước khi tải ${docType} lên`,
  verify_front_voter_id_instruction: () => (
    <VText>
      Chụp mặt trước <VText bold>thẻ cử tri</VText>. Bạn cũng có thể dùng <VText bold>hộ chiếu</VText>,{' '}
      <VText bold>giấy phép lái xe</VText> hoặc <VText bold>căn cước công dân</VText>.
    </VText>
  ),
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Quay một video ngắn, cầm giấy tờ tùy thân và nói: "Hôm nay là {current_date}, {siteName()}, {your_email},{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ".
    </VText>
  ),
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Hôm nay là {current_date}, {siteName()}, {your_email},{' '}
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
    `Đặt giấy tờ tùy thân lên tờ giấy viết tay: ${current_date}, ${your_email}, ${random_instruction}`,
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Mã cho lần xác minh này là <VText bold>{randomInstruction}</VText>.
    </VText>
  ),
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Hãy đọc mã <VText bold>{randomInstruction}</VText> trong video.
    </VText>
  ),
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Mã <VText bold>{randomInstruction}</VText> còn dùng được trong
    </VText>
  ),
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText>
      Việc này mất khoảng <VText bold>{minutes} phút</VText>.
    </VText>
  ),
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      {quota} <ExternalLink onClick={onClick}>(Xem hạn mức)</ExternalLink>
    </VText>
  ),
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      Gửi <VText bold>{message}</VText> từ số <VText bold>{userPhoneNumber}</VText> đến{' '}
      <VText bold>{messengerPhoneNumber}</VText> qua {messengerApp}.
    </VText>
  ),
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `${sender} đã gửi ${coin_amount} đến ${phone_number}. Hãy xác minh số này để nhận.`,
};
