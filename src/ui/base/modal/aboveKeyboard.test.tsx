import { render, screen } from '@testing-library/react-native';
import { act, createRef } from 'react';
import { Dimensions, View } from 'react-native';
import { layoutOf } from '@/testing/layout';
import { BottomSheet } from '../../kit/BottomSheet';
import type { OpenHandle } from '../props';

const { width, height } = Dimensions.get('window');
const KEYBOARD = 500;

test('a tall sheet keeps its title in sight while somebody types in it', async () => {
  const sheet = createRef<OpenHandle>();
  render(
    <BottomSheet ref={sheet} title="Choose a coin" testID="sheet">
      <View style={{ height: 1500 }} />
    </BottomSheet>,
  );
  act(() => sheet.current?.open());
  const drawn = screen.toJSON() as unknown as Parameters<typeof layoutOf>[0];
  const before = await layoutOf(drawn, width, height);
  expect(before.sheet?.height).toBeGreaterThan(height - KEYBOARD);
  const typing = await layoutOf(drawn, width, height - KEYBOARD);
  expect(typing.sheet?.top).toBeGreaterThanOrEqual(0);
});
