import type { DateFieldProps } from './dateFieldRecord';

/** Browsers read and write times of the place where the user is, without a zone. */
const local = (date: Date | undefined, withTime = false) =>
  date && new Date(date.getTime() - date.getTimezoneOffset() * 60000).toISOString().slice(0, withTime ? 16 : 10);

/** A day, and with it a time if asked for, chosen with the browser's own picker. */
export const DateField = ({
  value,
  onChange,
  min,
  max,
  withTime,
  label,
  name,
  onFocus,
  onBlur,
  testID,
}: DateFieldProps) => (
  <input
    type={withTime ? 'datetime-local' : 'date'}
    aria-label={label}
    name={name}
    data-testid={testID}
    value={local(value, withTime) ?? ''}
    min={local(min, withTime)}
    max={local(max, withTime)}
    onFocus={onFocus}
    onBlur={onBlur}
    onChange={({ target }) => {
      if (!target.value) return onChange(undefined);
      const date = new Date(withTime ? target.value : `${target.value}T00:00`);
      if (!Number.isNaN(date.getTime())) onChange(date);
    }}
    style={{
      flex: 1,
      minWidth: 0,
      border: 0,
      outline: 'none', // the frame shows the focus
      background: 'none',
      font: '16px -apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif',
      color: '#2F2839',
    }}
  />
);
