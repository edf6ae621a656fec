interface Refusal {
  status?: number;
  error_code?: string;
  error_message?: string;
  answer?: Record<string, unknown>;
}

/** What every request throws when it fails. */
export class ApiError extends Error {
  /** Absent when no answer came. */
  readonly status?: number;
  /** The server's name for what went wrong, where it has one. */
  readonly error_code?: string;
  readonly error_message?: string;
  /** All that the server said. Some refusals say more than why: what amount would do, or which answer was wrong. */
  readonly answer: Record<string, unknown>;

  constructor(message: string, facts: Refusal = {}) {
    super(message);
    this.name = 'ApiError';
    this.status = facts.status;
    this.error_code = facts.error_code;
    this.error_message = facts.error_message;
    this.answer = facts.answer ?? {};
  }
}
