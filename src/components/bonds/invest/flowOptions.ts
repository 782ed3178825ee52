/** Where the purchase of a bond and that of a market-linked debenture differ. */
export interface FlowOptions {
  logsEvents: boolean;
  /** Shows the server's reason for refusing a bank transfer. */
  explainsNeftRefusal: boolean;
  /** The close icon of the bank details leads back to the payment modes. */
  returnsFromNeft: boolean;
  /** The report of a failed checkout on iOS includes the order's id. */
  namesOrderOnIos: boolean;
}

export const BOND_FLOW: FlowOptions = {
  logsEvents: true,
  explainsNeftRefusal: false,
  returnsFromNeft: true,
  namesOrderOnIos: true,
};

export const MLD_FLOW: FlowOptions = {
  logsEvents: false,
  explainsNeftRefusal: true,
  returnsFromNeft: false,
  namesOrderOnIos: false,
};
