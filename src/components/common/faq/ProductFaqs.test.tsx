import { render, screen, waitFor } from '@testing-library/react-native';
import { startSandbox } from '@/testing/sandbox';
import { ProductFaqs } from './ProductFaqs';

test("loads the product's questions", async () => {
  startSandbox();
  render(<ProductFaqs productId="generic" productType="fd" />);
  expect(await screen.findByText('About fixed deposits')).toBeOnTheScreen();
});

test.each([
  ['fails', { status: 500 }],
  ['is empty', { body: { success: true, data: { questions: [] } } }],
])('leaves no heading or placeholder when the response %s', async (_, fault) => {
  await startSandbox().control('next', { path: 'faqs/generic', ...fault });
  render(<ProductFaqs productId="generic" productType="fd" />);
  expect(screen.toJSON()).not.toBeNull();
  await waitFor(() => expect(screen.toJSON()).toBeNull());
});
