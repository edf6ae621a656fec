const pictureTo = (trade_ref: string) =>
  ({
    helpText: 'images_only',
    submitPath: '/api/v1/messages',
    formData: { trade_ref },
    fileNameField: 'file',
  }) as const;

/** What a buyer's picture is asked and where it goes: with the answer, a receipt stands out among the messages. */
export const proofOf = (trade_ref: string) =>
  ({
    ...pictureTo(trade_ref),
    description: 'upload_proof_desc',
    confirmation: { text: 'check_receipt_proof', otherText: 'other_proof', field: 'is_receipt_proof' },
  }) as const;

/** Sellers haven't paid anything that they could prove. */
export const pictureOfSeller = (trade_ref: string) =>
  ({ ...pictureTo(trade_ref), description: 'chat_picture_seen_by' }) as const;
