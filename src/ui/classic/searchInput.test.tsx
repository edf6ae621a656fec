/*
 * Renders a search field and an amount field side by side, submits each, and checks that only the
 * amount reaches the shared next-step handler.
 */
import { render, screen } from '@testing-library/react-native';
import { pressesNextStep } from '@/platform/enterKey';
import { Input } from '../kit/Input';
import { SearchInput } from './SearchInput';

// The handler is a `jest.fn()`, so its calls can be counted below.
jest.mock('@/platform/enterKey', () => ({ nextStepMark: {}, pressesNextStep: { onSubmitEditing: jest.fn() } }));

test('the enter key goes on from an amount, but not from a search beside it', () => {
  render(
    <>
      <SearchInput placeholder="Search coins" />
      <Input label="Amount" />
    </>,
  );
  // `?.` lets a field without a submit handler count as one that does nothing.
  const pressEnter = (name: string) => screen.getByLabelText(name).props.onSubmitEditing?.({});
  pressEnter('Search coins');
  expect(pressesNextStep.onSubmitEditing).not.toHaveBeenCalled();
  pressEnter('Amount');
  expect(pressesNextStep.onSubmitEditing).toHaveBeenCalledTimes(1);
});
