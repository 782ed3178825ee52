/** Where the purchase of a bond and that of a market-linked debenture differ. */
export interface FlowOptions {
  logsEvents: boolean;
  /** Shows the server's reason for refusing a bank transfer. */
  explainsNeftRefusal: boolean;
  /** The close icon of the bank details leads back to the payment modes. */
  returnsFromNeft: boolean;
}

export const BOND_FLOW: FlowOptions = {
  logsEvents: true,
  explainsNeftRefusal: false,
  returnsFromNeft: true,
};

export const MLD_FLOW: FlowOptions = {
  logsEvents: false,
  explainsNeftRefusal: true,
  returnsFromNeft: false,
};
