/*
 * Fills the table when it has no rooms, and offers to create one. The words depend on whether a
 * room was searched for or the whole list is empty. It is built as a table row, since it stands
 * among the rows of the rooms table.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { VTable } from '@/ui/classic/VTable';
import { VText } from '@/ui/kit/VText';
import { CreateButton } from '../CreateButton';
import { styles } from '../styles';

interface Props {
  /** One room was looked for, and there may well be others. */
  isSearch: boolean;
  onClickCreateRoom(): void;
}

export const NoRooms = ({ isSearch, onClickCreateRoom }: Props) => (
  <VTable.Row>
    <VTable.Data alignItems="center">
      <View style={own.place}>
        <View style={styles.line}>
          <Icon icon="empty" size={24} color="text500" />
          <VText color="text500">{translate(isSearch ? 'room_not_found' : 'no_room_active')}</VText>
        </View>
        <CreateButton onClick={onClickCreateRoom} />
      </View>
    </VTable.Data>
  </VTable.Row>
);

const own = StyleSheet.create({ place: { alignItems: 'center', gap: 12, paddingVertical: 16 } });
