import { render, screen } from '@testing-library/react-native';
import { pressNextStep } from '@/platform/enterKey';
import { Input } from '../kit/Input';
import { SearchInput } from './SearchInput';

jest.mock('@/platform/enterKey', () => ({ nextStepMark: {}, pressNextStep: jest.fn() }));

test('the enter key goes on from an amount, but not from a search beside it', () => {
  render(
    <>
      <SearchInput placeholder="Search coins" />
      <Input label="Amount" />
    </>,
  );
  const pressEnter = (name: string) => screen.getByLabelText(name).props.onSubmitEditing?.({});
  pressEnter('Search coins');
  expect(pressNextStep).not.toHaveBeenCalled();
  pressEnter('Amount');
  expect(pressNextStep).toHaveBeenCalledTimes(1);
});
