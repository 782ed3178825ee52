import { shareMessage } from './shareMessage';

test.each([
  ['https://parvel.example/i/7', 'get started:\nhttps://parvel.example/i/7\n\n#InvestSmart'],
  [undefined, 'get started:\n\n\n#InvestSmart'],
])('with the link %s', (link, end) => {
  const message = shareMessage('Early bird', link);
  expect(message).toMatch(
    /^🎉 \*I just unlocked the Early bird badge on Parvel Money!\* 🚀\n\nJoin/u,
  );
  expect(message).toContain(end);
});
