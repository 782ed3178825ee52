import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { upperAlphanumeric } from '@/utils/masks';
import { Field, type FieldProps } from './Field';

jest.mock('@/platform/platformName', () => ({ platformName: 'android' }));

const onChange = jest.fn();

function Code(props: FieldProps) {
  const [value, setValue] = useState('');
  const change = (code: string) => {
    setValue(code);
    onChange(code);
  };
  return (
    <Field
      aria-label="Code"
      {...props}
      mask={upperAlphanumeric}
      maxLength={4}
      value={value}
      onChangeText={change}
    />
  );
}

const field = () => screen.getByLabelText('Code');
const type = (text: string) => fireEvent.changeText(field(), text);

test("Android's text keyboards keep what they compose until the field is left", () => {
  render(<Code />);
  for (const [typed, code] of [
    ['in 3', 'IN3'],
    ['in 3017', 'IN30'],
  ] as const) {
    type(typed);
    expect(onChange).toHaveBeenLastCalledWith(code);
    expect(field().props.value).toBe(typed);
  }
  fireEvent(field(), 'blur');
  expect(field().props.value).toBe('IN30');
});

test('Android itself refuses more once the masked text is full', () => {
  render(<Code />);
  const limitAfter = (typed: string) => {
    type(typed);
    return field().props.maxLength;
  };
  expect(['in3', 'in30', 'in 30'].map(limitAfter)).toEqual([undefined, 4, 5]);
});

test.each<FieldProps>([{ keyboardType: 'visible-password' }, { inputMode: 'numeric' }])(
  'keyboards that compose nothing get the masked text at once: %j',
  (props) => {
    render(<Code {...props} />);
    type('in 3');
    expect(field().props.value).toBe('IN3');
  },
);
