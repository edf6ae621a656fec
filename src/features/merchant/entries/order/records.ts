export interface MerchantOrderRequest {
  quantity: number;
  merchant_product_ref: string;
}

/** The order is paid as a charge. */
export interface MerchantOrderAnswer {
  merchant_charge_ref: string;
}
