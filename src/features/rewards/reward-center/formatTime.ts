import dayjs from 'dayjs';

/** Unix seconds as local time; nothing for a time that isn't there. */
export const formatTime = (seconds?: number | null, format = 'DD/MM/YYYY HH:mm') =>
  seconds ? dayjs.unix(seconds).format(format) : '';
