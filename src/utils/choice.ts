/** What a person can choose: a label to read, and the value it stands for. */
export interface Choice<Value> {
  label: string;
  value: Value;
}
