export const showToast = jest.fn();
export const showResultToast = jest.fn(async () => {});
export const holdResultToasts = () => () => {};
export const ToastHost = () => null;
