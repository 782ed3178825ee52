/** A phone runs the app only once. */
export function onOtherTabWrite(_key: string, _listener: () => void): void {}
