/*
 * Lists three translated details about private rooms, shown by the switch once it is on.
 */
import { translate } from '@/i18n';
import { Li, Ul } from '@/ui/markup';

export const PrivateRoomInfoBody = () => (
  <Ul>
    <Li>{translate('private_room_info_detail1')}</Li>
    <Li>{translate('private_room_info_detail2')}</Li>
    <Li>{translate('private_room_info_detail3')}</Li>
  </Ul>
);
