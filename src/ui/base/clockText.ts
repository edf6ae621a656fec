const twoDigits = (count: number) => String(count).padStart(2, '0');

/** 75 seconds are "01:15"; hours stand before them when there are any, or always `withHour`. */
export function clockText(seconds: number, withHour = false) {
  const hours = Math.floor(seconds / 3600);
  const rest = [Math.floor((seconds % 3600) / 60), seconds % 60];
  return (hours > 0 || withHour ? [hours, ...rest] : rest).map(twoDigits).join(':');
}
