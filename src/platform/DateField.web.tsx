import type { DateFieldProps } from './dateFieldRecord';

/** Browsers read and write times of the place where the user is, without a zone. */
const local = (date: Date | undefined, withTime = false) =>
  date && new Date(date.getTime() - date.getTimezoneOffset() * 60000).toISOString().slice(0, withTime ? 16 : 10);

/** A day, and with it a time if asked for, chosen with the browser's own picker. */
export const DateField = ({ value, onChange, min, max, withTime, label, name, testID }: DateFieldProps) => (
  <input
    type={withTime ? 'datetime-local' : 'date'}
    aria-label={label}
    name={name}
    data-testid={testID}
    value={local(value, withTime) ?? ''}
    min={local(min, withTime)}
    max={local(max, withTime)}
    onChange={({ target }) => {
      const date = new Date(withTime ? target.value : `${target.value}T00:00`);
      if (!Number.isNaN(date.getTime())) onChange(date);
    }}
    style={{
      flex: 1,
      minWidth: 0,
      border: 0,
      background: 'none',
      font: '16px system-ui, sans-serif',
      color: '#2F2839',
    }}
  />
);
