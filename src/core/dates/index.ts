/** Dates, durations and the small operations on lists that are shown in pages. */
export { formatDate, formatDateString, formatDateTime, parseMoment } from './dateTimes';
export { formatDurationInSymbols, formatDurationInWords, formatTime } from './durations';
export { isArrayEqual, paginateArray, shuffleArray, updatePaginationDataWithNewObject } from './lists';
export { timeAgo } from './timeAgo';
