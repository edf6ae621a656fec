interface Refusal {
  status?: number;
  request?: string;
  isUnsent?: boolean;
  error_code?: string;
  error_message?: string;
  answer?: Record<string, unknown>;
}

/** What every request throws when it fails. */
export class ApiError extends Error {
  /** Absent when no answer came. */
  readonly status?: number;
  /** What was asked, for error reports: the method and the path, without its query. */
  readonly request?: string;
  /** It never left the device, which had no line: nothing has been done, and nothing will be. */
  readonly isUnsent: boolean;
  /** The server's name for what went wrong, where it has one. */
  readonly error_code?: string;
  readonly error_message?: string;
  /** All that the server said. Some refusals say more than why: what amount would do, or which answer was wrong. */
  readonly answer: Record<string, unknown>;

  constructor(message: string, facts: Refusal = {}) {
    super(message);
    this.name = 'ApiError';
    this.status = facts.status;
    this.request = facts.request;
    this.isUnsent = facts.isUnsent === true;
    this.error_code = facts.error_code;
    this.error_message = facts.error_message;
    this.answer = facts.answer ?? {};
  }
}
