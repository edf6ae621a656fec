/*
 * Describes the fields for amounts, texts, selections, times and codes, and a whole form at the
 * end. Most examples keep the entered value in React state and pass it back with its setter, while
 * fields that are only to be looked at report through action. Settings that several fields share
 * are gathered in one object and spread, so a control changes them together. The form example
 * differs: its values live in Formik, inside SampleForm.
 */
import { useState } from 'react';
import { CountryFlag } from '@/ui/classic/CountryFlag';
import { IconWithText } from '@/ui/classic/IconWithText';
import { MultiSelect } from '@/ui/classic/MultiSelect';
import { PhoneNumber } from '@/ui/classic/PhoneNumber';
import { SearchInput } from '@/ui/classic/SearchInput';
import { TextareaInput } from '@/ui/classic/TextareaInput';
import { TimePicker } from '@/ui/classic/TimePicker';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VTextInput } from '@/ui/classic/VTextInput';
import { Dropdown } from '@/ui/kit/Dropdown';
import { Input } from '@/ui/kit/Input';
import { OTPInput } from '@/ui/kit/OTPInput';
import { DatePicker } from '@/ui/shared/DatePicker';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import type { CatalogueGroup } from '../page';
import { SampleForm } from './SampleForm';

/**
 * For the amount fields and the dropdown. The text fields below have a list of their own, which
 * begins with 'xs' instead of 'sm', so the two can't be exchanged.
 */
const SIZES = ['sm', 'md', 'lg'] as const;
const FORM_SIZES = ['xs', 'md', 'lg'] as const;

/**
 * The index becomes the value: Vietcombank is 0 and "Any bank transfer" is 5, so a changed order
 * changes what a value stands for. One long name and some with accents put the width and the
 * search to the test.
 */
const BANKS = [
  'Vietcombank',
  'Techcombank',
  'MoMo',
  'Ngân hàng Nông nghiệp và Phát triển Nông thôn Việt Nam',
  'Đông Á Bank',
  'Any bank transfer',
].map((label, value) => ({ label, value }));

/**
 * Each pair becomes an item: vn turns into { value: 'vn', label: 'Vietnam', country: 'vn' }. The
 * order written here is kept, because Object.entries follows insertion for keys like these.
 */
const COUNTRIES = Object.entries({
  vn: 'Vietnam',
  ng: 'Nigeria',
  za: 'South Africa',
  in: 'India',
  ph: 'Philippines',
  ke: 'Kenya',
  id: 'Indonesia',
  ci: 'Côte d’Ivoire',
  us: 'United States',
}).map(([value, name]) => ({ value, label: name, country: value }));

export const fields: CatalogueGroup = {
  name: 'Fields',
  pages: [
    {
      name: 'NumberFormatInput',
      description: 'An amount: grouped while it is typed, cut and never rounded, and reported as a plain decimal.',
      props: {
        name: 'String',
        value: 'String|Number',
        maxPrecision: 'Number',
        size: ['String', SIZES],
        label: 'Node',
        info: 'Node',
        error: 'Node',
        right: 'Node',
        onChange: 'Function',
        onChangeText: 'Function',
      },
      useExample({ select, number, text, toggle, action }) {
        // Starts as a number but may become a string, since the field reports text; the type has
        // to allow both.
        const [amount, setAmount] = useState<string | number>(5000000);
        // Spread into both amount fields, which otherwise differ in precision: none after the
        // point for VND, and 8 places by default for BTC.
        const common = { size: select('size', SIZES, 'md'), disabled: toggle('disabled') };
        // The limit itself is allowed: 80000000 gives no error, 80000001 does. Number() is needed
        // because the amount may be a string, and an empty one counts as 0, so a cleared field
        // shows no error. When numbers are asked for, an empty value is still stored as it is;
        // converted, it would come back as 0 and the field couldn't be emptied. The second field
        // gets no value, so nothing typed there is held here.
        return (
          <VerticalLayout itemSpacing="xl">
            <NumberFormatInput
              {...common}
              name="pay"
              label="You pay"
              value={amount}
              maxPrecision={0}
              right="VND"
              info="500,000 to 80,000,000 ₫"
              error={Number(amount) > 80000000 && 'Enter 80,000,000 ₫ or less.'}
              onChange={value => setAmount(toggle('value is a number') && value ? Number(value) : value)}
            />
            <NumberFormatInput
              {...common}
              name="receive"
              label={text('label', 'You receive')}
              maxPrecision={number('maxPrecision', 8)}
              right="BTC"
              onPressInfo={action('onPressInfo')}
              info="How the price is made"
              onChange={action('onChange')}
            />
          </VerticalLayout>
        );
      },
    },
    {
      name: 'VTextInput',
      props: {
        VTextInput: {
          name: 'String',
          label: 'Node',
          size: ['String', FORM_SIZES],
          hasError: 'Boolean',
          message: 'Node',
          help: 'Node',
          support: 'Object',
          type: 'String',
          onChange: 'Function',
          setFieldValue: 'Function',
        },
        TextareaInput: { rows: 'Number', label: 'Node', hasError: 'Boolean', message: 'Node' },
        SearchInput: { onChangeText: 'Function', onClear: 'Function', controlledValue: 'String', sm: 'Boolean' },
      },
      useExample({ select, toggle, number }) {
        // Goes to the two text inputs and the textarea. The search field stays out of it and has
        // only its own toggle for sm.
        const common = {
          size: select('size', FORM_SIZES, 'lg'),
          hasError: toggle('hasError'),
          disabled: toggle('disabled'),
          readOnly: toggle('readOnly'),
          required: toggle('required'),
        };
        // The messages are passed at all times, and hasError is what changes, so a message needs
        // no condition of its own. The two text inputs show the forms that props can take: a label
        // as an object or a plain string, and support with an icon or a currency.
        return (
          <VerticalLayout itemSpacing="xl">
            <VTextInput
              {...common}
              name="email"
              type="email-address"
              label={{ label: 'E-mail', colon: true }}
              placeholder="name@example.com"
              support={{ icon: { symbol: 'mail' } }}
              message="This is no e-mail address."
            />
            <VTextInput
              {...common}
              name="note"
              label="Note for the transfer"
              help="No words about coins, please."
              support={{ currency: 'VND/USD' }}
              message="Please fill this in."
            />
            <TextareaInput
              {...common}
              name="terms"
              label="Terms of your offer"
              rows={number('rows', 4)}
              message="Please fill this in."
            />
            <SearchInput id="offers" sm={toggle('sm')} />
          </VerticalLayout>
        );
      },
    },
    {
      name: 'Dropdown and MultiSelect',
      description: 'Long lists open in a sheet; with a search they find "Đông Á" by "dong a".',
      props: {
        Dropdown: {
          options: 'ArrayOfObject',
          value: 'String',
          onSelect: 'Function',
          showSearch: 'Boolean',
          error: 'Node',
          fluid: 'Boolean',
        },
        MultiSelect: { items: 'ArrayOfObject', value: 'Array', onSelect: 'Function', placeholder: 'String' },
      },
      useExample({ toggle, select, text }) {
        // Holds the value of an option. Here 0 is a real choice, Vietcombank, so it must not be
        // tested for truth as if it meant nothing chosen.
        const [bank, setBank] = useState(0);
        // A list of values, not of labels or items; it starts with Vietnam and Nigeria chosen.
        const [countries, setCountries] = useState(['vn', 'ng']);
        // The setters are passed as they are, so the components have to call them with the new
        // value and the whole new list. For MultiSelect the labels are rebuilt as elements with a
        // flag, whose icon name is the code in capitals: 'vn' becomes 'VN'. The flag beside the
        // last input takes the small letters.
        return (
          <VerticalLayout itemSpacing="xl">
            <Dropdown
              label="Bank"
              options={BANKS}
              value={bank}
              onSelect={setBank}
              size={select('size', SIZES, 'md')}
              showSearch={toggle('showSearch', true)}
              fluid={toggle('fluid', true)}
              disabled={toggle('disabled')}
              error={text('error', '')}
            />
            <MultiSelect
              label="Countries"
              placeholder="All countries"
              items={COUNTRIES.map(({ value, label }) => ({
                value,
                label: (
                  <IconWithText icon={value.toUpperCase()} iconProps={{ size: 20 }}>
                    {label}
                  </IconWithText>
                ),
              }))}
              value={countries}
              onSelect={setCountries}
            />
            <Input label="Beside them, a text" placeholder="Name of the account" left={<CountryFlag country="vn" />} />
          </VerticalLayout>
        );
      },
    },
    {
      name: 'Times, numbers and codes',
      props: {
        TimePicker: { value: 'Object', onChange: 'Function', stepValue: 'Number', minuteEditable: 'Boolean' },
        DatePicker: { value: 'Object', onChange: 'Function', showTimeSelect: 'Boolean', fullWidth: 'Boolean' },
        PhoneNumber: { value: 'String', onChange: 'Function', countries: 'ArrayOfString', size: 'String' },
        OTPInput: { onComplete: 'Function' },
      },
      useExample({ toggle, action }) {
        // Months count from 0, so this is the first of January at 9:30 in local time. A fixed
        // moment makes the page look the same at each start.
        const [time, setTime] = useState(new Date(2027, 0, 1, 9, 30));
        // Both pickers share one Date, so a time set in the first is also the time of the second.
        // A picked day is stored only if there is one: null would break the TimePicker's value, so
        // clearing keeps the old date. The phone number is fixed, and its changes are only
        // reported.
        return (
          <VerticalLayout itemSpacing="xl">
            <TimePicker value={time} onChange={setTime} minuteEditable={toggle('minuteEditable')} />
            <VTextInput label="Ends on" size="lg">
              <DatePicker
                value={time}
                onChange={day => day && setTime(day)}
                showTimeSelect={toggle('showTimeSelect')}
              />
            </VTextInput>
            <PhoneNumber label="Phone number" size="lg" value="+84912345678" onChange={action('onChange')} />
            <OTPInput onComplete={action('onComplete')} />
          </VerticalLayout>
        );
      },
    },
    {
      name: 'Form',
      element: null,
      description: 'Fields say what is wrong when they are left, and selects write into the form.',
      props: {},
      // The values are passed to the action as separate arguments, in the order of the form's
      // initial values: for example 'buy', '0.5', 'momo'. As element is null and props is empty,
      // partsOf returns an empty list and the page documents no component; leaving element out
      // would make it list one called Form.
      useExample: ({ action }) => <SampleForm onSubmit={values => action('onSubmit')(...Object.values(values))} />,
    },
  ],
};
