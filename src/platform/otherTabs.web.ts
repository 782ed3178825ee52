/** Calls the listener when another tab of this browser has changed or removed a stored value. */
export function onOtherTabWrite(key: string, listener: () => void): void {
  window.addEventListener('storage', (event) => {
    // Without a key, the whole storage has been cleared.
    if (event.key === key || event.key === null) listener();
  });
}
