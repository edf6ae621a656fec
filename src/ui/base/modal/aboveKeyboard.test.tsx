/*
 * Lays out an open sheet twice, in the full window and in one shortened by a keyboard, and
 * compares the positions. The content is 1500 high, so the sheet has to shrink to keep its edges
 * in sight.
 */
import { render, screen } from '@testing-library/react-native';
import { act, createRef } from 'react';
import { Dimensions, View } from 'react-native';
import { layoutOf } from '@/testing/layout';
import { BottomSheet } from '../../kit/BottomSheet';
import type { OpenHandle } from '../props';

const { width, height } = Dimensions.get('window');
const KEYBOARD = 500;

test.each([undefined, '100%'] as const)(
  'a tall sheet of the height %s keeps its title and its button in sight while somebody types in it',
  async sheetHeight => {
    const sheet = createRef<OpenHandle>();
    const actionButtons = [{ title: 'Choose', testID: 'button' }];
    render(
      <BottomSheet ref={sheet} title="Choose a coin" testID="sheet" height={sheetHeight} {...{ actionButtons }}>
        <View style={{ height: 1500 }} />
      </BottomSheet>,
    );
    act(() => sheet.current?.open());
    const drawn = screen.toJSON() as unknown as Parameters<typeof layoutOf>[0];
    const before = await layoutOf(drawn, width, height);
    // Without this the test could pass with a sheet that was small enough from the start.
    expect(before.sheet?.height).toBeGreaterThan(height - KEYBOARD);
    // The same drawn tree is used again, so its `maxHeight` still belongs to the full window and
    // only shrinking can help.
    const { sheet: panel, button } = await layoutOf(drawn, width, height - KEYBOARD);
    expect(panel?.top).toBeGreaterThanOrEqual(0);
    expect(button && button.top + button.height).toBeLessThanOrEqual(height - KEYBOARD);
  },
);
