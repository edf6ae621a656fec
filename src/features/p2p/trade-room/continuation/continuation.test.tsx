import { fireEvent, screen } from '@testing-library/react-native';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { ConfirmTradeComplete } from './ConfirmTradeComplete';

const none = () => {};

test.each([
  [{ priceImpact: 0.09, submitting: true }, true],
  [{ priceImpact: 0.1 }, false],
  [{ priceImpact: 0.1, acceptBadPrice: true }, true],
  [{ priceImpact: 0.1, acceptBadPrice: true, submitting: true }, false],
])('an order of %j can be confirmed: %s, but never twice', (facts, isEnabled) => {
  const onConfirm = jest.fn();
  renderApp(
    <ConfirmTradeComplete
      {...facts}
      isOpened
      confirmationMessage=""
      handleClose={none}
      handleCancel={none}
      onConfirm={onConfirm}
    />,
    sessionFeature,
  );
  const yes = screen.getByTestId('dialog-confirm');
  if (isEnabled) expect(yes).toBeEnabled();
  else expect(yes).toBeDisabled();
  fireEvent.press(yes);
  expect(onConfirm).toHaveBeenCalledTimes(isEnabled && !('submitting' in facts) ? 1 : 0);
});
