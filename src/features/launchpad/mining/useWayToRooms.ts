import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useLocationQuery } from '@/navigation';
import { useScrollView } from '@/ui/base/ScrollViewContext';
import { scrollToId } from '@/ui/base/scrollToId';

const ROOMS = 'mining-rooms';

/** Whoever logged in to join a room, or was invited into one, comes to the rooms. Their place needs what this gives. */
export function useWayToRooms(isWanted?: boolean) {
  const scrollView = useScrollView();
  const { room_id } = useLocationQuery();
  const isShown = useRef(false);
  return {
    id: ROOMS,
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      if ((!isWanted && !room_id) || isShown.current) return;
      isShown.current = true;
      if (scrollView) scrollView.current?.scrollTo({ y: nativeEvent.layout.y, animated: false });
      else scrollToId(ROOMS);
    },
  };
}
