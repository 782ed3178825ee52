/** An option of a picker or a radio group. */
export interface Choice<Value> {
  label: string;
  value: Value;
}
