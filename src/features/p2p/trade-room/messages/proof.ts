/** What a picture in a trade is asked and where it goes: with the answer, a receipt stands out among the messages. */
export const proofOf = (trade_ref: string) =>
  ({
    description: 'upload_proof_desc',
    helpText: 'images_only',
    confirmation: { text: 'check_receipt_proof', otherText: 'other_proof', field: 'is_receipt_proof' },
    submitPath: '/api/v1/messages',
    formData: { trade_ref },
    fileNameField: 'file',
  }) as const;
