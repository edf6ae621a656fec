/*
 * Runs a form with one required field through four steps: a send that fails, one that passes, an
 * emptied field and another failing send. The count of scroll calls tells which of them led the
 * user to the fault.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Formik } from 'formik';
import { renderApp } from '@/testing/renderApp';
import { Button } from '@/ui/kit/Button';
import { FormFields } from './FormFields';
import { WordsField } from './WordsField';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use an outer variable only if the
 * name begins with "mock".
 */
const mockScrollTo = jest.fn();
jest.mock('@/ui/base/useScrollTo', () => ({ useScrollTo: () => mockScrollTo }));

test('each try with a fault leads to its field; a fault that is typed after a good try leads nowhere', async () => {
  renderApp(
    <Formik
      initialValues={{ name: '' }}
      validate={({ name }) => (name ? {} : { name: 'Enter a name.' })}
      onSubmit={async () => {}}
    >
      {({ submitForm }) => (
        <FormFields>
          <WordsField name="name" label="Name" />
          <Button title="Send" onPress={() => void submitForm()} />
        </FormFields>
      )}
    </Formik>,
  );
  const send = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Send' })));
  const type = (name: string) => act(async () => fireEvent.changeText(screen.getByLabelText(/^Name/), name));

  await send();
  expect(mockScrollTo).toHaveBeenCalledTimes(1);
  await type('linh');
  await send();
  // The error shows at once, but without a new send the count must stay at 1.
  await type('');
  expect(screen.getByText('Enter a name.')).toBeOnTheScreen();
  expect(mockScrollTo).toHaveBeenCalledTimes(1);
  await send();
  expect(mockScrollTo).toHaveBeenCalledTimes(2);
});
