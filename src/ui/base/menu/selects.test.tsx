/*
 * Drives the select components as a user would, by pressing the field and then an entry, and
 * checks what is reported and shown. It covers single choices, menus of actions, menus with
 * columns, selects bound to a form, and the search in a long list. The selects get no new value
 * from outside after a choice, so what they show next comes from themselves.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { InlineSelect } from '../../classic/InlineSelect';
import { SelectDropdownButton } from '../../classic/SelectDropdownButton';
import { SelectDropdownIcon } from '../../classic/SelectDropdownIcon';
import { SelectDropdownText } from '../../classic/SelectDropdownText';
import { Dropdown } from '../../kit/Dropdown';

const LEVELS = [0, 1, 2].map(value => ({ value, label: `Level ${value}` }));
/**
 * `useOpener` gives this role only in a field with a label, so the tests that use this helper pass
 * a `label`.
 */
const field = () => screen.getByRole('combobox');
const choose = (name: string) => {
  fireEvent.press(field());
  fireEvent.press(screen.getByText(name));
};

test('a choice is reported, shown and marked, and closes the menu', () => {
  const onSelect = jest.fn();
  render(<SelectDropdownButton label="Least level" placeholder="Any" items={LEVELS} onSelect={onSelect} />);
  expect(field()).toHaveTextContent('Any');
  // The value 0 is falsy, so this would fail if a choice were tested for truth instead of for null
  // and undefined.
  choose('Level 0');
  expect(onSelect).toHaveBeenCalledWith(0);
  expect(screen.queryByTestId(/menu-item/)).toBeNull();
  expect(field()).toHaveTextContent('Level 0');

  fireEvent.press(field());
  expect(screen.getAllByTestId(/selected$/)).toHaveLength(1);
});

test('a menu of things to do does them', () => {
  const onClick = jest.fn();
  render(<SelectDropdownIcon items={[{ label: 'Report' }, { label: 'Block', onClick }]} />);
  fireEvent.press(screen.getByRole('button', { name: 'More' }));
  fireEvent.press(screen.getByRole('menuitem', { name: 'Block' }));
  expect(onClick).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('menuitem')).toBeNull();
});

test('each column of a menu has a choice of its own', () => {
  const onSelect = jest.fn();
  // The second column has its own `onSelect`, which hears of the choices in that column.
  const columns = [{ items: LEVELS }, { items: [{ value: 'vn', label: 'Vietnam' }], onSelect }];
  render(<SelectDropdownText label="Filter" hasMultiCols items={columns} />);
  choose('Vietnam');
  expect(onSelect).toHaveBeenCalledWith('vn');
  // Nothing is chosen in the first column yet, so the place before the slash is empty.
  expect(field()).toHaveTextContent('/Vietnam');
  choose('Level 2');
  expect(field()).toHaveTextContent('Level 2/Vietnam');
});

describe('in a form', () => {
  const setFieldValue = jest.fn();
  // The form is only a mock, so a written value doesn't come back through `field`.
  const bound = { isFormControl: true, form: { setFieldValue }, label: 'Level', items: LEVELS };
  // The mock is shared by the tests of this block, and calls left over from one would break the
  // counts of the next.
  beforeEach(() => setFieldValue.mockClear());

  test('a select writes its value at once, and every choice', () => {
    render(<SelectDropdownButton {...bound} field={{ name: 'level' }} value={1} />);
    // Comparing the whole list of calls also rules out a second write on mounting.
    expect(setFieldValue.mock.calls).toEqual([['level', 1]]);
    choose('Level 2');
    expect(setFieldValue).toHaveBeenLastCalledWith('level', 2);
  });

  test('a select without a value shows what the form holds, and leaves it there', () => {
    render(<InlineSelect {...bound} field={{ name: 'level', value: 2 }} />);
    expect(screen.getByRole('radio', { name: 'Level 2' })).toBeChecked();
    // Writing on mounting is for a select with a `value` of its own; here it would touch a form
    // that already holds 2.
    expect(setFieldValue).not.toHaveBeenCalled();
  });

  test('a select that has only a name still works', () => {
    // There is neither a `form` nor a `field` to write to, so the choice must show without them.
    render(<SelectDropdownButton isFormControl name="level" label="Level" items={LEVELS} value={1} />);
    choose('Level 2');
    expect(field()).toHaveTextContent('Level 2');
  });
});

test('a long list can be searched without accents', () => {
  const onSelect = jest.fn();
  const banks = ['Vietcombank', 'Đông Á Bank'].map(label => ({ label, value: label }));
  render(<Dropdown label="Bank" options={banks} showSearch onSelect={onSelect} />);
  fireEvent.press(field());
  // In `matches`, "Đông Á Bank" becomes "dong a bank": the accents fall away as separate marks,
  // and "đ", which has no such mark, is replaced by itself.
  fireEvent.changeText(screen.getByLabelText('Search'), 'dong a');
  expect(screen.queryByText('Vietcombank')).toBeNull();
  fireEvent.press(screen.getByText('Đông Á Bank'));
  expect(onSelect).toHaveBeenCalledWith('Đông Á Bank');
});
