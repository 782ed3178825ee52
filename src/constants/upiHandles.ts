interface UpiHandle {
  /** Sort position; ties keep the order of this list. */
  order: number;
  /** The app that issues the handle. */
  name: string;
  android: true;
  ios?: true;
  handle: `@${string}`;
}

/** The UPI handles that support IPO mandates. */
export const IPO_UPI_HANDLES: readonly UpiHandle[] = [
  { order: 1, name: 'PhonePe', android: true, ios: true, handle: '@ybl' },
  { order: 2, name: 'Google Pay', android: true, ios: true, handle: '@oksbi' },
  { order: 3, name: 'Google Pay', android: true, ios: true, handle: '@okaxis' },
  { order: 4, name: 'Google Pay', android: true, ios: true, handle: '@okicici' },
  { order: 5, name: 'Google Pay', android: true, ios: true, handle: '@okhdfcbank' },
  { order: 6, name: 'BHIM SBIPay', android: true, handle: '@sbi' },
  { order: 7, name: 'BHIM Axis Pay', android: true, handle: '@axisbank' },
  { order: 8, name: 'iMobile by ICICI Bank', android: true, handle: '@icici' },
  { order: 9, name: 'Kotak Mobile Banking App', android: true, handle: '@kotak' },
  { order: 10, name: 'BHIM PayWiz', android: true, handle: '@idbi' },
  { order: 10, name: 'IDBI Bank GO Mobile+', android: true, ios: true, handle: '@idbi' },
  { order: 11, name: 'Paytm', android: true, ios: true, handle: '@paytm' },
  { order: 12, name: 'BHIM', android: true, ios: true, handle: '@upi' },
  { order: 13, name: 'BHIM IndusPay', android: true, handle: '@indus' },
  { order: 14, name: 'BHIM YES PAY', android: true, handle: '@yesbank' },
  { order: 15, name: 'BHIM UCO UPI', android: true, ios: true, handle: '@uco' },
  { order: 16, name: 'BHIM AUPay', android: true, ios: true, handle: '@aubank' },
  { order: 17, name: 'BHIM Lotza UPI', android: true, handle: '@federal' },
  { order: 18, name: 'Citi Mobile', android: true, ios: true, handle: '@citi' },
  { order: 19, name: 'Citi Mobile', android: true, ios: true, handle: '@citigold' },
  { order: 20, name: 'BHIM BANDHAN UPI', android: true, ios: true, handle: '@bandhan' },
  { order: 21, name: 'DigiBank - DBS', android: true, ios: true, handle: '@dbs' },
  { order: 22, name: 'BHIM RBL Pay', android: true, ios: true, handle: '@rbl' },
  { order: 23, name: 'PhonePe', android: true, ios: true, handle: '@axl' },
  { order: 24, name: 'PhonePe', android: true, ios: true, handle: '@ibl' },
  {
    order: 25,
    name: 'Nxt - Union Bank of India',
    android: true,
    ios: true,
    handle: '@unionbankofindia',
  },
  { order: 26, name: 'Nxt - Union Bank of India', android: true, ios: true, handle: '@uboi' },
  { order: 27, name: 'Nxt - Union Bank of India', android: true, ios: true, handle: '@unionbank' },
  { order: 28, name: 'HSBC Simply Pay', android: true, ios: true, handle: '@hsbc' },
  { order: 29, name: 'BHIM Baroda Pay', android: true, handle: '@BARODAMPAY' },
  { order: 30, name: 'BHIM DLB UPI / DhanSmart', android: true, ios: true, handle: '@dlb' },
  { order: 31, name: 'BHIM KBL UPI', android: true, handle: '@kbl' },
  { order: 32, name: 'Freecharge', android: true, ios: true, handle: '@freecharge' },
  { order: 33, name: 'IndOASIS', android: true, ios: true, handle: '@indianbank' },
  { order: 34, name: 'IndOASIS', android: true, ios: true, handle: '@allbank' },
  { order: 35, name: 'MobiKwik', android: true, ios: true, handle: '@ikwik' },
  { order: 36, name: 'SIB Mirror+', android: true, handle: '@sib' },
];
