/*
 * Shows the open rooms with a search field, and keeps them live while on screen. The search text
 * becomes the filter for the table, which loads through the fetch callback. The live subscription
 * can reload too, and asks for the same page and room that the user is looking at.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDebounce } from '@/core/hooks';
import { translate } from '@/i18n';
import { useOpenPage } from '@/navigation';
import { useLiveList } from '@/navigation/location/useLiveList';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { SearchInput } from '@/ui/classic/SearchInput';
import { VText } from '@/ui/kit/VText';
import { miningRooms } from '../actions';
import type { MiningRoom } from '../records';
import { styles } from '../styles';
import { RoomsList } from './RoomsList';
import type { miningRoomsListSlice } from './slice';

/**
 * Takes the list's state as the slice has it, but with the rooms under a shorter name.
 */
interface Props extends Omit<ReturnType<typeof miningRoomsListSlice.select>, 'miningRoomsList'> {
  rooms: MiningRoom[];
  /** The room that somebody wants the user to join, if any. */
  invitedTo: string;
  isLgScreen: boolean;
  onFetchMiningRooms(wanted: NonNullable<Parameters<typeof miningRooms.request>[0]>): void;
  onClickCreateRoom(): void;
  onClickJoinRoom(roomId: MiningRoom['id']): void;
}

/**
 * Shared by the table and `useOpenPage`; were they to differ, a live reload would ask for another
 * page than the one shown.
 */
const PAGE = 'rooms-page';

export function RoomsListView({ invitedTo, onFetchMiningRooms, ...list }: Props) {
  // Starts from the invitation, so that the first list is already the search for that room. When
  // empty, there is no filter.
  const [roomId, setRoomId] = useState(invitedTo);
  const search = useDebounce(setRoomId, 500);
  const page = useOpenPage(PAGE);
  useLiveList({
    subscribe: miningRooms.subscribe,
    unsubscribe: miningRooms.unsubscribe,
    reload: () => onFetchMiningRooms({ page, roomId }),
  });
  return (
    <View style={styles.block}>
      <Row alignItems="center" verticalSpacing="sm">
        <Col md={8}>
          <VText type="h4" heading={3}>
            {translate('room_list')}
          </VText>
          {/* Else whoever joins expects all of what the table says. */}
          <VText type="l4" color="text600">
            {translate('room_reward_shared')}
          </VText>
        </Col>
        <Col md={4}>
          <SearchInput
            sm
            testID="search-mining-room"
            placeholder={translate('room_search')}
            controlledValue={invitedTo}
            onChangeText={text => search(text.trim())}
          />
        </Col>
      </Row>
      <RoomsList {...list} pageKey={PAGE} filters={roomId ? { roomId } : undefined} onLoad={onFetchMiningRooms} />
    </View>
  );
}
