import { useState } from 'react';
import { getCurrentLocale } from '@/i18n/locale';
import type { TimePickerProps } from './timePickerProps';

type Meridiem = 'am' | 'pm';

const MINUTES = { hour: 60, minute: 1 };
const DAY = 24 * 60;

/** Whether those who read the app's language count the hours to twelve, twice a day. */
export const countsToTwelve = () =>
  !!new Intl.DateTimeFormat(getCurrentLocale(), { hour: 'numeric' }).resolvedOptions().hour12;

/** The parts of a time as its readers count the hours, and what changes them. The day stays the same. */
export function useTimeOfDay({ value, onChange, stepValue = 1, stepUnit = 'hour' }: TimePickerProps) {
  const isEmpty = value === undefined || value === '';
  const time = isEmpty ? new Date() : new Date(value);
  const hour = time.getHours();
  const minute = time.getMinutes();
  const half: Meridiem = hour < 12 ? 'am' : 'pm';
  const isHalved = countsToTwelve();
  const shown = (number: number) => (isEmpty ? '' : String(number).padStart(2, '0'));
  // What somebody is typing stays as it is until the field is left.
  const [typed, setTyped] = useState<{ hour?: string; minute?: string }>({});

  const set = (minutes: number) => {
    const next = new Date(time);
    const inDay = (minutes + DAY) % DAY;
    next.setHours(Math.floor(inDay / 60), inDay % 60, 0, 0);
    onChange?.(next);
  };
  const setHour = (hour12: number, half: Meridiem) => set(((hour12 % 12) + (half === 'pm' ? 12 : 0)) * 60 + minute);
  const step = (direction: 1 | -1) => set(hour * 60 + minute + direction * stepValue * MINUTES[stepUnit]);

  return {
    /** Nothing where a day has 24 hours. */
    meridiem: isHalved ? half : undefined,
    hourString: typed.hour ?? shown(isHalved ? hour % 12 || 12 : hour),
    minuteString: typed.minute ?? shown(minute),
    handleChangeHour(text: string) {
      setTyped({ hour: text });
      if (!isHalved && isBetween(text, 0, 23)) set(Number(text) * 60 + minute);
      if (isHalved && isBetween(text, 1, 12)) setHour(Number(text), half);
    },
    handleChangeMinute(text: string) {
      setTyped({ minute: text });
      if (isBetween(text, 0, 59)) set(hour * 60 + Number(text));
    },
    handleBlurHour: () => setTyped({}),
    handleBlurMinute: () => setTyped({}),
    handleIncreaseTime: () => step(1),
    handleDecreaseTime: () => step(-1),
    handleSelectMeridiem: (half: Meridiem) => setHour(hour % 12, half),
  };
}

const isBetween = (text: string, least: number, most: number) =>
  /^\d{1,2}$/.test(text) && Number(text) >= least && Number(text) <= most;
