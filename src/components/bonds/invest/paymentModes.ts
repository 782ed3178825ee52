export type PaymentMode = 'upi' | 'nb' | 'neft';
