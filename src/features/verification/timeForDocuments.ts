/** How long a page for documents takes, and what has to be at hand: countries ask for different things. */
export function timeForDocuments(page?: string, country?: string) {
  // The last documents show an ID beside what its owner has just written.
  if (page === 'root.verifyAdvancedDocuments') return 'kyc_time_full_documents';
  const takesPanCard = country?.toLowerCase() === 'in' && page !== 'root.verify_ekyc';
  return takesPanCard ? 'kyc_time_documents_india' : 'kyc_time_documents';
}
