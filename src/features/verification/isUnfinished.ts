const UNFINISHED = ['empty', 'not_uploaded', 'uploading', 'rejected'];

/** There is something left to show. */
export const isUnfinished = (status = 'empty') => UNFINISHED.includes(status);
