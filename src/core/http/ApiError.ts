/** What every request throws when it fails. */
export class ApiError extends Error {
  /** Absent when no answer came. */
  readonly status?: number;
  /** The server's name for what went wrong, where it has one. */
  readonly error_code?: string;
  readonly error_message?: string;

  constructor(message: string, facts: { status?: number; error_code?: string; error_message?: string } = {}) {
    super(message);
    this.name = 'ApiError';
    this.status = facts.status;
    this.error_code = facts.error_code;
    this.error_message = facts.error_message;
  }
}
