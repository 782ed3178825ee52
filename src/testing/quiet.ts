// Animation frames update state between a test's steps; no `act` could cover them.
const { error } = console;
console.error = (...args) => {
  const isFrame = /not wrapped in act/.test(String(args[0])) && /^Animated\(/.test(String(args[1]));
  if (!isFrame) error(...args);
};

export {};
