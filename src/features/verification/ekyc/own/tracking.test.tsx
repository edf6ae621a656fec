/*
 * A small screen that reports one action when its text is pressed is wrapped and rendered with and
 * without an event name, while a spy records what would be sent.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import * as analytics from '@/core/analytics/sendEventLog';
import { type Tracked, withTrackingConversion } from './withTrackingConversion';

const Screen = withTrackingConversion(({ trackActionOnPage }: Tracked) => (
  <Text onPress={() => trackActionOnPage('retake', { sub_step_name: 'backside_step', action_name: 'other' })}>
    Photo
  </Text>
));

test('a screen is counted once, and what is done there with its place; a screen without a name is not', () => {
  const send = jest.spyOn(analytics, 'sendEventLog').mockImplementation(() => {});
  const { unmount } = render(<Screen trackingEventName="ekyc" trackingEventProperties={{ step_name: 'id' }} />);
  fireEvent.press(screen.getByText('Photo'));
  // The action's own name is merged last, so "retake" wins over the "other" in the extras, while
  // step_name comes from the wrapper.
  expect(send.mock.calls).toEqual([
    ['ekyc', { step_name: 'id' }],
    ['ekyc', { step_name: 'id', sub_step_name: 'backside_step', action_name: 'retake' }],
  ]);
  unmount();
  // Forgets the recorded calls but keeps the empty implementation.
  send.mockClear();
  render(<Screen />);
  fireEvent.press(screen.getByText('Photo'));
  expect(send).not.toHaveBeenCalled();
});
