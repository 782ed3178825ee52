import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { type FormSetters, useForm } from '@/hooks/useForm';
import { Text } from '@/theme/typography';
import { upperAlphanumeric } from '@/utils/masks';
import { SimpleInputBase } from './SimpleInputBase';

const initialValues = { name: '', pan: '' };
type Values = typeof initialValues;

const validate = ({ name, pan }: Values) => ({
  name: !name && 'Name is required',
  pan: pan.length !== 10 && 'Invalid PAN',
});

function Form({ onSubmit }: { onSubmit(values: Values, form: FormSetters<Values>): unknown }) {
  const form = useForm({ initialValues, validate, onSubmit });
  return (
    <>
      <SimpleInputBase label="Name" {...form.field('name')} />
      <SimpleInputBase label="PAN" mask={upperAlphanumeric} maxLength={10} {...form.field('pan')} />
      <Text onPress={form.submit}>Verify</Text>
    </>
  );
}

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const submit = () => fireEvent.press(screen.getByText('Verify'));
const messages = () =>
  screen.queryAllByText(/required|Invalid|linked/).map((m) => m.props.children);

beforeEach(() => jest.useFakeTimers());

test('a message shows after leaving its field or submitting, and goes when the field is edited', () => {
  const onSubmit = jest.fn();
  render(<Form onSubmit={onSubmit} />);
  type('PAN', 'abc');
  expect(messages()).toEqual([]);
  fireEvent(screen.getByLabelText('PAN'), 'blur');
  expect(messages()).toEqual(['Invalid PAN']);
  submit();
  expect(messages()).toEqual(['Name is required', 'Invalid PAN']);
  type('PAN', 'abcp');
  expect(messages()).toEqual(['Name is required']);
  expect(onSubmit).not.toHaveBeenCalled();
});

test("valid values are sent once, and the server's message stays until its field is edited", async () => {
  const onSubmit = jest.fn(async (_: Values, { setErrors }: FormSetters<Values>) => {
    await Promise.resolve();
    setErrors({ pan: 'Already linked' });
  });
  render(<Form onSubmit={onSubmit} />);
  type('Name', 'Devika');
  type('PAN', 'abcpd 1234e 9');
  submit();
  submit();
  await act(async () => {});
  expect(onSubmit.mock.calls.map(([values]) => values)).toEqual([
    { name: 'Devika', pan: 'ABCPD1234E' },
  ]);
  type('Name', 'Devika D');
  expect(messages()).toEqual(['Already linked']);
  type('PAN', 'ABCPD1234F');
  expect(messages()).toEqual([]);
});

test('a value that is set just before the submit is validated and sent', async () => {
  const onSubmit = jest.fn();
  const { result } = renderHook(() =>
    useForm({ initialValues: { name: 'Devika', pan: '' }, validate, onSubmit }),
  );
  await act(async () => {
    result.current.setValue('pan', 'ABCPD1234E');
    result.current.submit();
  });
  expect(onSubmit.mock.calls[0]?.[0]).toEqual({ name: 'Devika', pan: 'ABCPD1234E' });
});
