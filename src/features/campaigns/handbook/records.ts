/** What somebody leaves for the handbook. */
export interface HandbookRequest {
  email: string;
  /** Digits only. */
  phone_number: string;
}

/** A refusal comes with `status` "error", also when the request itself went well. */
export interface HandbookAnswer {
  status?: string;
  message?: string;
}
